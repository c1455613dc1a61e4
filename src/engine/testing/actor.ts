/*
 * Drives the real page through a recorded `Play` with pointer events and clicks, notes lines and
 * answers on the way, and compares these notes with the recording. Each round notes the line, may
 * save and load, then presses on or takes an option, while `wait` moves the faked timers. At the
 * end the game's own save must hold the next module and the variables that the rehearsal left.
 * That save is kept in `beginnings`, from which a later play can load. All this holds only while
 * `findOptions` offers the same options as `Rehearsal`.
 */
import { expect, vi } from 'vitest';
import { GameVars } from '../convo/game_vars';
import { NpcDisplay } from '../convo/npc_display';
import { PcDisplay } from '../convo/pc_display';
import { ModuleLoading } from '../loader/module_loading';
import { Anagram } from '../minigames/anagram';
import { Exploration } from '../minigames/exploration';
import { SaveObject, type SaveRecord } from '../save_load/save_object';
import { GameMode } from '../utils/game_mode';
import { Modules } from '../utils/modules';
import { allOfClass, byId } from '../utils/utils';
import { type Play, Rehearsal } from './rehearsal';
import { Stage } from './stage';

const A_MOMENT = 450;

/** Plays on the stage what was rehearsed, and finds out whether all goes as it did then. Needs the clock of the tests. */
export const Actor = {
  /** Each module's beginning as it was found when play last came there. */
  beginnings: new Map<number, SaveRecord>(),

  /** Once, when the stage stands. */
  prepare() {
    // Time stands still for the browser, so no fade would ever end.
    document.head.insertAdjacentHTML(
      'beforeend',
      '<style>* { transition: none !important; animation: none !important }',
    );
    Element.prototype.setPointerCapture = () => {}; // which knows only real fingers
  },

  /** Goes on from where the last play ended, or from a save. Every now and then the actor saves and loads. */
  perform({ module, choices, words, before, after }: Play, isCautious: () => boolean) {
    // Plays of successive modules run on without a load, because one ends at node 0 of the next.
    // The rehearsed variables replace those of the kept beginning, which may stem from another way
    // through the story.
    if (!isAtBeginning(module, before)) load({ ...beginningOf(module), vars: before });
    // A copy, because `take` removes what it uses and the play must stay as recorded.
    const ahead = [...choices];
    const heard: string[] = [];
    // The length limit ends a performance that strays into a loop; `isOver` is then false and the
    // comparison below fails.
    while (isRunning(module) && heard.length < words.length) {
      heard.push(`n${NpcDisplay.currentNodeIndex}`);
      if (GameMode.isConvo() && isCautious()) saveAndLoad();
      // What is taken in a minigame is not noted, since the rehearsal's words hold just lines and
      // answers.
      if (GameMode.isConvo()) press();
      else take(ahead);
      if (PcDisplay.started) heard.push(take(ahead));
    }
    expect({ heard, isOver: !isRunning(module) }, Modules.names[module]).toEqual({ heard: words, isOver: true });
    if (GameMode.isLoading()) return; // the story is over
    const save = structuredClone(SaveObject.getSavegameObject());
    expect(save, Modules.names[module]).toMatchObject({ module: module + 1, node: 0, vars: after });
    Actor.beginnings.set(save.module, save);
  },
};

const isRunning = (module: number) => Modules.currentIndex === module && !GameMode.isLoading();

/**
 * Compares the variables as text, so the same values in another order of keys count as different
 * and merely cause a load.
 */
function isAtBeginning(module: number, past: SaveRecord['vars']): boolean {
  const isThere = isRunning(module) && NpcDisplay.currentNodeIndex === 0;
  return isThere && JSON.stringify(GameVars.saved) === JSON.stringify(past);
}

const beginningOf = (module: number) =>
  Actor.beginnings.get(module) ?? SaveObject.parse(JSON.stringify({ module, node: 0 }));

function load(save: SaveRecord) {
  ModuleLoading.unloadAllModules();
  SaveObject.setLoadgameData(structuredClone(save));
  wait();
}

/**
 * Loading must restore not just the save but also the visible line, the locals and the alignment.
 */
function saveAndLoad() {
  const before = state();
  load(before.save);
  expect(state(), `${Modules.names[before.save.module]} n${before.save.node}`).toEqual(before);
}

const state = () =>
  structuredClone({
    line: Stage.line(),
    save: SaveObject.getSavegameObject(),
    globals: GameVars.globals,
    locals: GameVars.locals,
    alignment: [GameVars.alignmentGood, GameVars.alignmentNice],
  });

function press() {
  byId('convo-space').dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
  wait();
}

/** Does what was chosen, or the only thing that can be done. */
function take(ahead: string[]): string {
  // The rehearsal records a choice only where there are two or more options, so a single option
  // must not use up an entry of `ahead`.
  const options = findOptions();
  const option = options.size > 1 ? ahead.shift()! : [...options.keys()][0]!;
  expect([...options.keys()], `${Modules.names[Modules.currentIndex]} n${NpcDisplay.currentNodeIndex}`).toContain(
    option,
  );
  options.get(option)!();
  wait();
  return option;
}

function findOptions(): Map<string, () => void> {
  if (GameMode.needsDraggableLetters()) {
    const canGiveUp = !byId('anagram-giveup-button').classList.contains('hidden');
    return new Map([[Rehearsal.SOLVE, solve], ...(canGiveUp ? [[Rehearsal.GIVE_UP, giveUp] as const] : [])]);
  }
  if (GameMode.is(GameMode.EXPLORATION)) {
    const things = [...allOfClass('exploration-object', Exploration.map), byId('exploration-tip')];
    // An element without a variable stands for looking at nothing; if several share a key, the
    // last one is clicked.
    return new Map(things.map((thing) => [thing.dataset.var ?? Rehearsal.LOOK_AT_NOTHING, () => thing.click()]));
  }
  return new Map(Stage.slots().map((slot) => [`a${slot.dataset.pcNode}`, () => answer(slot)]));
}

function answer(slot: HTMLElement) {
  slot.scrollIntoView({ block: 'nearest' });
  slot.click();
}

function giveUp() {
  Anagram.giveUpClick();
  byId('modal-confirm').querySelector<HTMLElement>('.ok')!.click();
}

function solve() {
  const slots = allOfClass('anagram-solution')[0]!.children;
  for (const [i, character] of [...Anagram.solution].entries()) {
    // Skips letters already placed: for "hello" the second "l" takes the other tile. A character
    // without a free letter is passed over, but still counts in `i`, so later letters keep their
    // slots.
    const letter = Anagram.letters.find((each) => each.character === character && each.place === undefined);
    if (letter) drag(letter.element, slots[i]!);
  }
  vi.advanceTimersByTime(Anagram.SUCCESS_TIME);
}

/**
 * Both corners are measured before the letter moves, and all three events go to the letter itself,
 * as they would with a captured pointer.
 */
function drag(letter: HTMLElement, slot: Element) {
  const [from, to] = [letter.getBoundingClientRect(), slot.getBoundingClientRect()];
  const move = (type: string, { x, y }: DOMRect) =>
    letter.dispatchEvent(new PointerEvent(type, { clientX: x, clientY: y }));
  move('pointerdown', from);
  move('pointermove', to);
  move('pointerup', to);
}

/** Until the next press counts. */
function wait() {
  do vi.advanceTimersByTime(A_MOMENT);
  while (NpcDisplay.isFading());
}
