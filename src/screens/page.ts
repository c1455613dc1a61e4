import './main.css';
import './convo.css';
import './graphics.css';
import './buttons.css';
import { convo } from './convo';
import { dialogs } from './dialogs';
import { graphics } from './graphics';
import { loading } from './loading';

// The regions of the frame, a later one drawn over an earlier one.
const regions = [
  '<div id="img-loader"></div>',
  graphics,
  convo,
  dialogs,
  '<div id="main-menu-dim" class="hidden"></div>',
  loading,
  '<div id="in-game-message"></div>',
];

const players = `
  <audio id="music" loop></audio>
  <audio id="voice"></audio>
  <audio id="effectSound"></audio>
  <audio id="uiSound"></audio>`;

/** Builds the page: every screen of the game, in one frame. */
export function buildPage() {
  document.body.innerHTML = `<div id="frame" class="language-specific">${regions.join('')}</div>${players}`;
}
