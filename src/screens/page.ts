/*
 * Joins the strings of all screens into one page and puts it into the document. The screens are
 * finished strings by the time this module runs, so buildPage only inserts them and can be called
 * again for a fresh page. It must run before anything looks up an element by id.
 */
import './fonts.css';
import './main.css';
import './convo.css';
import './graphics.css';
import './exploration.css';
import './anagram.css';
import './main_menu.css';
import './tabs.css';
import './options.css';
import './journal.css';
import './load_game.css';
import './buttons.css';
import { achievements } from './achievements';
import { alignment } from './alignment';
import { convo } from './convo';
import { credits } from './credits';
import { dialogs } from './dialogs';
import { exploration } from './exploration';
import { graphics } from './graphics';
import { journal } from './journal';
import { loadGame } from './load_game';
import { loading } from './loading';
import { log } from './log';
import { mainMenu } from './main_menu';
import { options } from './options';
import { settings } from './settings';
import { returnLink, tabBar } from './tabs';

// The regions of the frame, a later one drawn over an earlier one.
const regions = [
  '<div id="img-loader"></div>',
  graphics,
  '<div id="exploration-overlay"></div>',
  convo,
  exploration,
  tabBar,
  mainMenu,
  journal,
  alignment,
  log,
  achievements,
  options,
  returnLink,
  credits,
  loadGame,
  settings,
  dialogs,
  '<div id="main-menu-dim"></div>',
  loading,
  '<div id="in-game-message"></div>',
];

/**
 * The players stand beside the frame, not in it. Only the music loops.
 */
const players = `
  <audio id="music" loop></audio>
  <audio id="voice"></audio>
  <audio id="effectSound"></audio>
  <audio id="uiSound"></audio>`;

/** Builds the page: every screen of the game, in one frame. The splash screen stays over it. */
export function buildPage() {
  // Clearing first keeps a second call from doubling the ids. Listeners on the removed elements
  // are lost with them.
  document.querySelectorAll('body > :not(#splash)').forEach((element) => element.remove());
  // Inserted at the start of the body, so that the splash screen follows it in document order.
  const page = `<div id="frame" class="language-specific">${regions.join('')}</div>${players}`;
  document.body.insertAdjacentHTML('afterbegin', page);
}
