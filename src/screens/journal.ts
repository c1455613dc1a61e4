/*
 * Lays out the journal screen, hidden at first, with an empty list of links on its left page and
 * nothing on its right.
 */
import { GameMode } from '../engine/utils/game_mode';
import { say } from './say';

export const journal = /* html */ `
  <div id="journal-screen" class="menu-screens hidden" data-mode="${GameMode.JOURNAL}">
    <h2>${say('Journal', 'Tagebuch', 'Журнал', 'Diário', 'Diario')}</h2>
    <div id="journal" class="narrow-frame">
      <div id="journal-page-L"><ul id="journal-links"></ul></div>
      <div id="journal-page-R"></div>
    </div>
  </div>`;
