import './page.css';
import { dialogs } from './dialogs';

// The regions of the frame, a later one drawn over an earlier one.
const regions = [
  '<div id="img-loader"></div>',
  '<div id="in-game-message"></div>',
  dialogs,
  '<div id="main-menu-dim"></div>',
];

/** Builds the page: every screen of the game, in one frame. */
export function buildPage() {
  document.body.innerHTML = `<div id="frame" class="language-specific">${regions.join('')}</div>`;
}
