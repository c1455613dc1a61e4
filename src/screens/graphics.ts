import { anagram } from './anagram';

/** The scene, from back to front: the background, the portraits, what stands before them, the words' stage, an anagram. */
export const graphics = /* html */ `
  <div id="game-graphics-frame">
    <div id="bg-img-layer-back" class="bg-layer"></div>
    <div class="bg-layer bg-tran-clone"></div>
    <div id="char-model-space" class="narrow-frame">
      ${'<div class="char-model"></div>'.repeat(4)}
      <div id="bg-img-layer-front" class="bg-layer"></div>
      <div id="bg-img-layer-front-clone" class="bg-layer bg-tran-clone"></div>
    </div>
    <div id="convo-text-bg"></div>
    ${anagram}
  </div>`;
