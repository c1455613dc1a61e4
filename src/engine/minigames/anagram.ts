/*
 * Runs a puzzle in which letters are dragged from a start row into the slots of a solution row.
 * Opening waits until the game mode is a playing one, then sets the puzzle's mode, builds both
 * rows and shows them a tick later. Each drop updates the places and checks the whole row; a
 * solved row sets a variable for the story, pauses, and hands control back to the conversation.
 * The texts, the current letters and one timer are shared by all steps, so only one puzzle can be
 * open at a time.
 */
import { letterSheets } from '../../data/letter_sheets';
import { portalWheels } from '../../data/portal_wheels';
import { Audio } from '../audio/audio';
import { ConvoDisplay } from '../convo/convo_display';
import { VariableAction } from '../convo/variable_action';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { Language } from '../utils/language';
import { Modal } from '../utils/modal';
import { allOfClass, byId, nextTick } from '../utils/utils';
import { makeDraggable } from './drag';

/**
 * No two letters share a place, because a drop first moves away whoever holds it. Rebuilding the
 * rows replaces these objects altogether.
 */
interface Letter {
  element: HTMLElement;
  character: string;
  /** Its cell in the start row. */
  home: number;
  /** The cell of the solution row that it has been put into. */
  place?: number;
}

/**
 * These characters cannot be dragged and stand in the solution row from the start. Any other sign,
 * such as a hyphen, becomes a letter that has to be placed.
 */
const FIXED = /[ !?,.]/;
const COVER_TIME = 50;

/**
 * Serves both the wait before opening and the pause after success, so clear() can call off either.
 */
let waiting: ReturnType<typeof setTimeout> | undefined;

/** Scrambled demon speech, to be put in order letter by letter; and the portal's symbols, which work the same. */
export const Anagram = {
  SKIN_BLUE: 'skin-blue',
  SKIN_RED: 'skin-red',
  SUCCESS_TIME: 500,
  RESET_TIME: 150,
  RESET_PAUSE: 225,

  scrambled: '',
  solution: '',
  letters: [] as Letter[],

  init() {
    byId('anagram-reset-button').addEventListener('click', Anagram.reset);
    byId('anagram-giveup-button').addEventListener('click', Anagram.giveUpClick);
  },

  start(scrambled: string, solution: string, skin: string | null, skippable: boolean) {
    whenUncovered(() => {
      GameMode.setAnagram();
      open(scrambled, solution, skin ?? Anagram.SKIN_RED, skippable, 'anagram');
      // Giving up writes nothing more, so the story finds 0 here unless the puzzle was solved.
      VariableAction.setVar('AnagramSolved', 'L', 0);
      InGameMessage.display(Language.text('ANA1'));
    });
  },

  startPortalGame() {
    whenUncovered(() => {
      GameMode.setPortal();
      open(portalWheels.offered, portalWheels.right, Anagram.SKIN_BLUE, false, 'portal');
      InGameMessage.display(Language.text('PORTAL'));
    });
  },

  // The letters go home by being built anew, without places. This happens 150 ms into the fade,
  // and the row returns 225 ms later. The row element itself survives, since only its children are
  // exchanged.
  reset() {
    const row = startRow();
    row.classList.add('leaving');
    setTimeout(() => {
      buildRows();
      setTimeout(() => row.classList.remove('leaving'), Anagram.RESET_PAUSE);
    }, Anagram.RESET_TIME);
  },

  giveUpClick() {
    Modal.confirm(end, Language.text('ANA2'), Language.text('ANA3'));
  },

  clear() {
    clearTimeout(waiting);
    nextTick(() => {
      byId('anagram-main').classList.add('hidden');
      byId('convo-space').classList.remove('anagram');
      byId('tab-links').classList.remove('anagram', 'portal');
    });
  },
};

/** A dialog or a screen that covers the game keeps the mode to return to, so it goes first. */
function whenUncovered(step: () => void) {
  // A new step replaces one that is still waiting. While the game is covered, the mode is looked
  // at again every 50 ms.
  clearTimeout(waiting);
  if (GameMode.isPlaying()) step();
  else waiting = setTimeout(() => whenUncovered(step), COVER_TIME);
}

function open(scrambled: string, solution: string, skin: string, skippable: boolean, mark: 'anagram' | 'portal') {
  Object.assign(Anagram, { scrambled, solution });
  const area = byId('anagram-main');
  area.classList.remove('solved', Anagram.SKIN_BLUE, Anagram.SKIN_RED);
  // Must come before buildRows(), which picks the letter sheet by the skin's class on this
  // element.
  area.classList.add(skin);
  buildRows();
  nextTick(() => {
    byId('anagram-giveup-button').classList.toggle('hidden', !skippable);
    area.classList.remove('hidden');
    byId('convo-space').classList.add('anagram');
    byId('tab-links').classList.add(mark);
  });
}

function startRow(): HTMLElement {
  return allOfClass('anagram-start')[0]!;
}

function solutionRow(): HTMLElement {
  return allOfClass('anagram-solution')[0]!;
}

function buildRows() {
  const { scrambled, solution } = Anagram;
  const cells = [...scrambled].map(draw);
  startRow().replaceChildren(...cells);
  solutionRow().replaceChildren(...[...solution].map((character) => (isFixed(character) ? draw(character) : slot())));
  // The longer row sets the measure: 'er bed!' over 'beder' gives 7.
  byId('anagram-letters-wrapper').style.setProperty('--cells', `${Math.max(scrambled.length, solution.length)}`);
  Anagram.letters = cells
    .map((element, home) => ({ element, home, character: scrambled[home]! }))
    .filter(({ character }) => !isFixed(character));
  for (const letter of Anagram.letters) {
    makeDraggable(letter.element, {
      targets: () => allOfClass('slot', solutionRow()),
      // The index is taken among all cells, fixed ones included, so it matches the character's
      // index in the solution.
      onDrop: (target) => drop(letter, [...solutionRow().children].indexOf(target)),
    });
  }
}

const isFixed = (character: string) => FIXED.test(character);

function slot(): HTMLElement {
  const cell = document.createElement('div');
  cell.className = 'anagram-letter slot';
  return cell;
}

function draw(character: string): HTMLElement {
  const cell = document.createElement('div');
  cell.className = character === ' ' ? 'anagram-space' : 'anagram-letter';
  cell.textContent = character;
  const letter = character.toLowerCase();
  if (/[1-8]/.test(letter)) {
    cell.classList.add('symbol');
    setPicture(cell, `portal-${letter}`);
  } else if (letter in letterSheets.latin) setPicture(cell, sheetName(), letterSheets.latin[letter]);
  else if (letter in letterSheets.russian) setPicture(cell, `${sheetName()}_ru`, letterSheets.russian[letter]);
  return cell;
}

function sheetName(): string {
  return byId('anagram-main').classList.contains(Anagram.SKIN_BLUE) ? 'ana-blue' : 'ana-red';
}

/** A letter is written out until its picture is there, and for good if no sheet has it. */
function setPicture(cell: HTMLElement, name: string, position: number[] = []) {
  const picture = new Image();
  // The image serves only to tell when the file has arrived; the cell shows it as its background.
  // If it fails, 'drawn' is never set and the written letter stays.
  picture.onload = () => cell.classList.add('drawn');
  picture.src = `resources/images/${name}.png`;
  cell.style.backgroundImage = `url("${picture.src}")`;
  cell.style.backgroundPosition = position.map((part) => `${part}%`).join(' ');
}

/** Whoever was there changes places with the letter, or goes home if it came from there. */
function drop(letter: Letter, place: number) {
  if (!GameMode.needsDraggableLetters()) return;
  const other = Anagram.letters.find((candidate) => candidate !== letter && candidate.place === place);
  // The other letter goes first, while letter.place still holds the old slot. Dragging from slot 1
  // to an occupied slot 2 thus puts the other into 1; from the start row, the place is undefined
  // and the other goes home.
  if (other) put(other, letter.place);
  put(letter, place);
  if (isSolved()) succeed();
}

function put(letter: Letter, place: number | undefined) {
  const { element, home } = letter;
  letter.place = place;
  element.classList.toggle('placed', place !== undefined);
  // Going home only takes off 'placed'; the old --columns stays on the element until it is placed
  // again.
  if (place === undefined) return;
  // Half the difference in length makes up for the shorter row starting further in. With 'er bed!'
  // and 'beder' it is 1, so 'b' from cell 3 to slot 1 moves 1 - 3 + 1 = -1 columns. Counting in
  // cells keeps this right when the window changes size.
  const rowsDiffer = (Anagram.scrambled.length - Anagram.solution.length) / 2;
  element.style.setProperty('--columns', `${place - home + rowsDiffer}`);
}

/**
 * Compares characters, not particular letters, so either 'e' of 'beder' fits both of its slots. An
 * empty slot counts as wrong.
 */
function isSolved(): boolean {
  return [...Anagram.solution].every(
    (character, i) => isFixed(character) || Anagram.letters.find(({ place }) => place === i)?.character === character,
  );
}

function succeed() {
  const isPortal = GameMode.isPortal();
  // Set at the drop itself, so the result stands even while the celebration waits for a covering
  // screen to close.
  VariableAction.setVar(isPortal ? 'PortalSolved' : 'AnagramSolved', 'L', 1);
  byId('anagram-main').classList.add('solved');
  const celebrate = () => {
    Audio.playUISound('resources/sound/ana_success.ogg');
    if (!isPortal) InGameMessage.display(Language.text('ANA4'));
    end();
  };
  waiting = setTimeout(() => whenUncovered(celebrate), Anagram.SUCCESS_TIME);
}

/**
 * The mode is back to conversation before the next line is called up.
 */
function end() {
  Anagram.clear();
  GameMode.setConvo();
  ConvoDisplay.advanceConvo();
}
