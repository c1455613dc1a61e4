/*
 * Runs the stage without the game, one station at a time. After the page is built and the engine
 * parts are initialised, show empties the stage, lets the station prepare it, and later starts
 * what is to be seen. The buttons, the list and the address all lead to a station number, and show
 * writes the current one back to the list and the address.
 */
import { EffectAction } from '../engine/convo/effect_action';
import { Background } from '../engine/graphics/background';
import { BgTransition } from '../engine/graphics/bg_transition';
import { CharDisplay } from '../engine/graphics/char_display';
import { CharModelChanges } from '../engine/graphics/char_model_changes';
import { StyleSettings } from '../engine/layout/style_settings';
import { Anagram } from '../engine/minigames/anagram';
import { Exploration } from '../engine/minigames/exploration';
import { GameMode } from '../engine/utils/game_mode';
import { InGameMessage } from '../engine/utils/in_game_message';
import { Modal } from '../engine/utils/modal';
import { byId } from '../engine/utils/utils';
import { buildPage } from '../screens/page';
import { stations } from './stations';

// Everything that can happen on the stage, one after the other. The address ends with the number of what is shown.

const TIME_TO_CLEAR = 600;
const TIME_TO_PREPARE = 2500;

// The page comes first, since the lines below look up its elements.
buildPage();
BgTransition.init();
CharDisplay.init();
Modal.init();
Anagram.init();
Exploration.init();
StyleSettings.init();
byId('main-menu-dim').remove();
document.body.insertAdjacentHTML(
  'beforeend',
  /* html */ `
  <div id="showcase">
    <button value="-1">◀</button>
    <select>${stations.map(({ name }, i) => `<option value="${i}">${name}</option>`).join('')}</select>
    <button value="0">↻</button>
    <button value="1">▶</button>
  </div>`,
);

const select = document.querySelector<HTMLSelectElement>('#showcase select')!;
select.addEventListener('change', () => show(Number(select.value)));
for (const button of document.querySelectorAll<HTMLButtonElement>('#showcase button')) {
  // The values -1, 0 and 1 are added to the current number, so the middle button plays the same
  // station again.
  button.addEventListener('click', () => show(Number(select.value) + Number(button.value)));
}

/**
 * Declared before the first call of show, which reads it.
 */
let timers: ReturnType<typeof setTimeout>[] = [];
// Without a hash this is Number(''), which is 0, the first station.
show(Number(location.hash.slice(1)));

function show(wanted: number) {
  // Wraps around at both ends: with 50 stations, -1 becomes 49 and 50 becomes 0.
  const i = (wanted + stations.length) % stations.length;
  // Setting the value from a script fires no change event, so show does not call itself.
  location.hash = select.value = String(i);
  // Stops what the previous station still had waiting; otherwise quick clicks would play it on the
  // new stage.
  timers.forEach(clearTimeout);
  document.body.classList.remove('playing');
  clear();
  const { before, play } = stations[i]!;
  // Preparation starts after 600 ms and the play after 3100 ms, which gives the prepared scene
  // time to settle.
  timers = [
    setTimeout(() => before?.(), TIME_TO_CLEAR),
    setTimeout(() => begin(play), TIME_TO_CLEAR + TIME_TO_PREPARE),
  ];
}

/** Both marks tell whoever takes screenshots or counts frames. */
function begin(play: () => void) {
  document.body.classList.add('playing');
  performance.mark('playing');
  play();
}

function clear() {
  GameMode.setConvo();
  Background.clear();
  CharDisplay.clearAll();
  CharModelChanges.clear();
  Exploration.unload();
  Anagram.clear();
  EffectAction.removeAll();
  InGameMessage.clearAllInstantly();
}
