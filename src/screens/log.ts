/*
 * Lays out the log screen, whose entries go into the innermost of three nested boxes, empty at
 * first.
 */
import { GameMode } from '../engine/utils/game_mode';
import { say } from './say';

export const log = /* html */ `
  <div id="log-screen" class="menu-screens hidden" data-mode="${GameMode.LOG}">
    <h2>${say('Log', 'Protokoll', 'События', 'Registo', 'Log')}</h2>
    <div id="log-wrapper">
      <div id="log-pane"><div id="log"></div></div>
    </div>
  </div>`;
