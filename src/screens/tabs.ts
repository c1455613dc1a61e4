/** The column of icons beside the conversation. An element of class "tab-link" opens the screen of its mode. */
export const tabBar = /* html */ `
  <div id="tab-links-wrapper" class="hidden">
    <div id="tab-links">
      <div id="journal-link" class="tab-link" data-mode="20"></div>
      <div id="alignment-link" class="tab-link" data-mode="21"></div>
      <div id="log-link" class="tab-link" data-mode="22"></div>
      <div id="achiev-link" class="tab-link" data-mode="23"></div>
      <div id="options-link" class="tab-link" data-mode="30"></div>
    </div>
  </div>`;

export const returnLink = /* html */ `
  <div id="tabs-return-wrapper" class="hidden"><div id="tabs-return-link"></div></div>`;
