/*
 * Lays out the load screen with four identical empty slots, which carry no number and so differ
 * only by their order in the row.
 */
import { GameMode } from '../engine/utils/game_mode';
import { say } from './say';

export const loadGame = /* html */ `
  <div id="loadgame-screen" class="menu-screens hidden" data-mode="${GameMode.LOAD}">
    <div id="loadgame-pane">
      <h2>${say('Load Game', 'Spiel Laden', 'Загрузить игру', 'Carregar Jogo', 'Carica Partita')}</h2>
      <div id="load-slots">${'<div class="load-slot"></div>'.repeat(4)}</div>
      <div id="load-page-links"></div>
    </div>
    <div class="close-x">×</div>
  </div>`;
