/**
 * Lays out the conversation, hidden at first: twelve empty answer slots, each hidden as well,
 * stand before the speaker's name and line.
 */
const ANSWER_SLOTS = 12;

export const convo = /* html */ `
  <div id="convo-space" class="hidden">
    <div id="pc-responses-space" class="language-specific hidden">
      <div id="pc-responses-list">${'<div class="pc-response hidden"></div>'.repeat(ANSWER_SLOTS)}</div>
    </div>
    <div id="convo-npc-area" class="language-specific">
      <div id="speaker-name"></div>
      <div id="npc-line-space"><div id="npc-line-content"></div></div>
    </div>
  </div>`;
