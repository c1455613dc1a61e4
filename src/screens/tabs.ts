import { GameMode } from '../engine/utils/game_mode';

/** The column of icons beside the conversation. An element of class "tab-link" opens the screen of its mode. */
export const tabBar = /* html */ `
  <div id="tab-links-wrapper" class="hidden">
    <div id="tab-links">
      <div id="journal-link" class="tab-link" data-mode="${GameMode.JOURNAL}"></div>
      <div id="alignment-link" class="tab-link" data-mode="${GameMode.ALIGNMENT}"></div>
      <div id="log-link" class="tab-link" data-mode="${GameMode.LOG}"></div>
      <div id="achiev-link" class="tab-link" data-mode="${GameMode.ACHIEVEMENTS_INGAME}"></div>
      <div id="options-link" class="tab-link" data-mode="${GameMode.OPTIONS}"></div>
    </div>
  </div>`;

export const returnLink = /* html */ `
  <div id="tabs-return-wrapper" class="hidden"><div id="tabs-return-link"></div></div>`;
