export const graphics = /* html */ `
  <div id="game-graphics-frame">
    <div id="convo-text-bg"></div>
  </div>`;
