/*
 * Lays out the character screen as a string built once at loading: a canvas of 256 by 256 pixels,
 * then an empty image and label. It starts hidden and carries its game mode in `data-mode`.
 */
import { GameMode } from '../engine/utils/game_mode';
import { say } from './say';

export const alignment = /* html */ `
  <div id="alignment-screen" class="menu-screens hidden" data-mode="${GameMode.ALIGNMENT}">
    <div id="alignment-content" class="narrow-frame">
      <div id="alignment-canvas-container">
        <canvas id="alignment-shift-canvas" width="256" height="256"></canvas>
      </div>
      <div id="alignment-image" class="language-specific"></div>
      <div id="alignment-label" class="language-specific"></div>
    </div>
    <h2>${say('Character', 'Charaktereigenschaften', 'Персонаж', 'Personagem', 'Personaggio')}</h2>
  </div>`;
