/*
 * Plays short made-up modules on a controlled clock and follows what happens between them:
 * autosaves, endings, changes of chapter, clearing and the loading screen. Taps end a module,
 * ModuleFlow picks what comes next, and ModuleLoading starts it, at once if the preloader has
 * finished and behind the loading screen if not. Much of this hangs on polls and delays, so the
 * amounts of time passed are part of each test.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { CharModel } from '../../data/char_model';
import { conversation } from '../../chapters/words';
import { GameVars } from '../convo/game_vars';
import { VariableAction } from '../convo/variable_action';
import { SaveObject, type SaveRecord } from '../save_load/save_object';
import { Clock } from '../testing/clock';
import { Stage } from '../testing/stage';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { Modal } from '../utils/modal';
import { Modules } from '../utils/modules';
import { byId } from '../utils/utils';
import { Chapter } from './chapter';
import { ModuleFlow } from './module_flow';
import { ModuleLoading } from './module_loading';

/**
 * Its single line links to a node that is not there, so one tap after it ends the module.
 */
const scene = (charList: (typeof CharModel.MOTHER)[] = []) =>
  conversation({ charList, npc: { 0: { text: ['A line'], npcLinks: [9] } }, pc: {} });
const calls: string[] = [];

beforeEach(() => {
  Clock.start();
  calls.length = 0;
  // Each call is noted with the module index at that moment, which shows whether it came before or
  // after the step to the next module.
  for (const name of ['autosave', 'endBadly', 'endWell'] as const) {
    vi.spyOn(ModuleFlow, name).mockImplementation(() => void calls.push(`${name} at ${Modules.currentIndex}`));
  }
  vi.spyOn(Chapter, 'hideMenu').mockReturnValue();
  Stage.open(scene(), scene(), scene(), scene());
  // Indexed by chapter number, so the first 0 is only a filler: chapter 1 begins at module 0,
  // chapter 2 at module 2.
  Modules.startingIndex = [0, 0, 2];
  Modules.modulesToAutosave = ['module 1'];
});

afterEach(() => {
  // Lets polls and timers still pending run out while the mocks are in place, so that none reaches
  // into the next test.
  Clock.pass(10_000);
  Clock.stop();
  vi.restoreAllMocks();
});

describe('when a module ends', () => {
  test('the next one follows without a loading screen; a checkpoint is saved, and so is a new chapter', () => {
    Chapter.startFromMenu(1);
    Clock.pass(3000);
    Stage.tap();
    expect([Modules.currentIndex, GameMode.current, calls]).toEqual([1, GameMode.CONVO, ['autosave at 1']]);
    expect(byId('loading-screen').classList).toContain('hidden');
    Clock.pass(3000);
    Stage.tap();
    // A new chapter is entered from a poll, even if the module plays at once. The first check
    // comes after 50 ms; until then the old chapter stands.
    expect(Chapter.getCurrent()).toBe(1);
    Clock.pass(50);
    expect([Modules.currentIndex, Chapter.getCurrent(), calls.at(-1)]).toEqual([2, 2, 'autosave at 2']);
  });

  test('a bad ending wins over everything, and the true one comes once, however often the player taps', () => {
    Stage.play(3);
    VariableAction.setVar('GAME_OVER', 'G', 1);
    Stage.tap();
    // The index is still 3: a bad ending is taken before the step to the next module.
    expect([Modules.currentIndex, calls]).toEqual([3, ['endBadly at 3']]);
    Stage.play(3);
    // The first tap moves the index to 4, where no module exists, and leaves the game in loading
    // mode, so the others find nothing to end.
    for (let tap = 0; tap < 5; tap++) {
      Stage.tap();
      Clock.pass(500);
    }
    expect(calls.slice(1)).toEqual(['endWell at 4']);
  });
});

test('whoever leaves the loading screen between two chapters goes on where the next one begins, and what he did counts once', () => {
  const question = conversation({
    npc: { 0: { text: ['A question'], actions: ['G asked ++', 'L asked ++'], pcLinks: [0] } },
    pc: { 0: { text: 'An answer', npcLink: null, actions: ['G answered ++'] } },
  });
  Stage.open(scene(), question, scene());
  const saves: SaveRecord[] = [];
  vi.spyOn(ModuleFlow, 'autosave').mockImplementation(() => {
    if (GameMode.isGameInProgress()) saves.push(structuredClone(SaveObject.getSavegameObject()));
  });
  Chapter.startFromMenu(1);
  Stage.play(1);
  Stage.tap();
  Clock.pass(1000);
  // Makes the next module look unfinished, so that its beginning is saved and the loading screen
  // comes up.
  ModuleLoading.preloader!.finished = false;
  Stage.tapAnswer('An answer');
  Clock.pass(200);
  expect(ModuleLoading.isWaiting()).toBe(true);

  GameMode.setMainMenu();
  ModuleLoading.unloadAllModules();
  // Time enough for the chapter poll to fire. It must stop at the main menu; otherwise there would
  // be a second save and chapter 2.
  Clock.pass(2000);
  expect([GameMode.isMainMenu(), byId('loading-screen').classList.contains('hidden')]).toEqual([true, true]);
  expect([saves.length, Chapter.getCurrent()]).toEqual([1, 1]);

  SaveObject.setLoadgameData(saves[0]!);
  Clock.pass(5000);
  // Resuming at the question would run its actions again and make asked 2. The save points at the
  // next module's first line instead, with the locals emptied.
  const counted = ['asked', 'answered'].map((name) => ({ name, value: 1 }));
  expect([Stage.line(), Chapter.getCurrent(), GameVars.globals, GameVars.locals]).toEqual(['A line', 2, counted, []]);
});

test('a later chapter goes on from its own save, or begins without a past', () => {
  GameVars.globals = [{ name: 'past', value: 1 }];
  const load = vi.spyOn(Chapter, 'loadStartSave').mockReturnValue(true);
  Chapter.startFromMenu(2);
  expect([load.mock.calls, GameMode.isLoading()]).toEqual([[[2]], false]);
  load.mockReturnValue(false);
  Chapter.startFromMenu(2);
  Clock.pass(1000);
  expect([Modules.currentIndex, Stage.line(), GameVars.globals]).toEqual([2, 'A line', []]);
});

test('modules in a row keep what the story remembers, but neither notices nor what was known only there', () => {
  Stage.play();
  VariableAction.setVar('a', 'G', 1);
  VariableAction.setVar('b', 'L', 1);
  InGameMessage.display('A notice');
  Stage.tap();
  expect([GameVars.globals.length, GameVars.locals.length]).toEqual([1, 0]);
  expect(byId('in-game-message').childElementCount).toBe(0);

  // Asked for twice within 400 ms, a clear runs once; a save's own variables stay.
  ModuleLoading.unloadAllModules();
  expect(GameVars.globals).toHaveLength(1);
  // The ignored clear did not restart the count, and exactly 400 ms is no longer too soon.
  Clock.pass(400);
  ModuleLoading.unloadAllModules();
  expect(GameVars.globals).toHaveLength(0);
});

test('a module waits for its portraits, tells how far it is, and starts also when one cannot be had', async () => {
  const sources: string[] = [];
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(HTMLImageElement.prototype, 'src', 'set').mockImplementation((path) => void sources.push(path));
  Stage.open(
    scene([
      { ID: 'T', staticImage: 'a.png', smile: { staticImage: 'b.png' }, nod: {} } as never,
      CharModel.NONE as never,
    ]),
    scene(),
  );
  ModuleLoading.startModule(0, 0, false);
  Clock.pass(1000);
  expect(sources).toEqual(['a.png', 'b.png']);
  // The bar is read before each event, so the values show the state with none, one and both images
  // settled; the error counts like a load.
  const seen = [...byId('img-loader').querySelectorAll('img')].map((image, i) => {
    const before = byId('loading-progress-bar').textContent;
    image.dispatchEvent(new Event(i ? 'error' : 'load'));
    return before;
  });
  expect([...seen, byId('loading-progress-bar').textContent]).toEqual(['0%', '50%', '100%']);
  // The module already plays underneath while the loading screen stays until 250 ms after the last
  // image.
  Clock.pass(249);
  expect([GameMode.isConvo(), byId('loading-screen').className]).toEqual([true, 'language-specific']);
  Clock.pass(1);
  expect(byId('loading-screen').classList).toContain('hidden');

  // The preloader waits a second after the running module's images before it fetches anything, so
  // it is taken over with nothing loaded.
  ModuleLoading.startModule(1, 0, true);
  expect([ModuleLoading.isWaiting(), byId('loading-progress-bar').textContent]).toEqual([true, '0%']);
});

test('an alert that comes up while a module loads does not keep it from starting', () => {
  ModuleLoading.startModule(0, 0, false);
  Modal.alert('A record is missing.');
  // Long enough for the module to come due behind the open alert; closing that must not bring back
  // the loading mode in which it appeared.
  Clock.pass(1000);
  Modal.close();
  Clock.pass(1000);
  expect([Stage.line(), GameMode.current]).toEqual(['A line', GameMode.CONVO]);
});
