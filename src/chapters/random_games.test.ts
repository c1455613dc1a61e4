import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { GameVars } from '../engine/convo/game_vars';
import { NpcDisplay } from '../engine/convo/npc_display';
import { PcDisplay } from '../engine/convo/pc_display';
import { VariableAction } from '../engine/convo/variable_action';
import { Chapter } from '../engine/loader/chapter';
import { ModuleFlow } from '../engine/loader/module_flow';
import { ModuleLoading } from '../engine/loader/module_loading';
import { Anagram } from '../engine/minigames/anagram';
import { Exploration } from '../engine/minigames/exploration';
import { SaveObject } from '../engine/save_load/save_object';
import { Clock } from '../engine/testing/clock';
import { randomNumbers } from '../engine/testing/random_numbers';
import { Stage } from '../engine/testing/stage';
import { Debug } from '../engine/utils/debug';
import { GameMode } from '../engine/utils/game_mode';
import { Language } from '../engine/utils/language';
import { Modules } from '../engine/utils/modules';
import { allOfClass, byId } from '../engine/utils/utils';

const GAMES = 100;
const LANGUAGES = [Language.EN, Language.DE, Language.RU, Language.PT, Language.IT];
/** How often each answer was taken, and the lines that were read, over all games. */
const taken: Record<string, number> = {};
const read = new Set<string>();
/** Every road shows the recipe first. */
const UNREACHABLE = ['c1_040 n28'];
const A_MOMENT = 450;
const MOST_STEPS = 3000;

beforeAll(async () => {
  Stage.open();
  Anagram.init();
  Exploration.init();
  Modules.appendChapters();
  for (const language of LANGUAGES) {
    Modules.setLanguage(language);
    for (let i = 0; Modules.exists(i); i++) {
      await Modules.load(i, language);
      Modules.getModuleByIndex(i)!.charList = []; // nobody waits for pictures here
    }
  }
  Clock.start();
});

afterAll(Clock.stop);

test(`${GAMES} games in five languages come to their end on every road, and a save made anywhere leads back to the same place`, async () => {
  const random = randomNumbers(5);
  const fault = vi.spyOn(Debug, 'errorMsg').mockReturnValue();
  const ending = vi.spyOn(ModuleFlow, 'endWell').mockReturnValue();
  for (let game = 1; game <= GAMES; game++) {
    await vi.advanceTimersByTimeAsync(0); // lets the files be written
    const temper = (game % 3) - 1; // cruel, curious, kind
    Language.CURRENT = LANGUAGES[game % LANGUAGES.length]!;
    Modules.setLanguage(Language.CURRENT);
    Chapter.setFromModuleIndex(0);
    ModuleLoading.startModule(0, 0, false);
    wait();
    for (let steps = 0; ending.mock.calls.length < game; steps++) {
      expect(steps, `steps of a game that got stuck at ${place()}`).toBeLessThan(MOST_STEPS);
      if (GameMode.isConvo() && random() < 0.02) saveAndLoad();
      read.add(place());
      step(random, temper);
      expect(fault.mock.calls, place()).toEqual([]);
    }
  }
  const words = Modules.names.flatMap((name) => {
    const { npc, pc } = Modules.getModuleByName(name)!;
    return [...Object.keys(npc).map((num) => `${name} n${num}`), ...Object.keys(pc).map((num) => `${name} a${num}`)];
  });
  expect(words.filter((name) => !read.has(name) && !taken[name])).toEqual(UNREACHABLE);
}, 300_000);

function saveAndLoad() {
  const before = state();
  const save = structuredClone(SaveObject.getSavegameObject());
  ModuleLoading.unloadAllModules();
  SaveObject.setLoadgameData(save);
  wait();
  expect(state(), place()).toEqual(before);
}

const state = () =>
  structuredClone({
    line: Stage.line(),
    save: SaveObject.getSavegameObject(),
    globals: GameVars.globals,
    locals: GameVars.locals,
    alignment: [GameVars.alignmentGood, GameVars.alignmentNice],
  });

const place = () => {
  const { module, node } = SaveObject.getSavegameObject();
  return `${Modules.names[module]} n${node}`;
};

/** One press of somebody who takes whatever comes. */
function step(random: () => number, temper: number) {
  const oneOf = (elements: HTMLElement[]) => elements[Math.floor(random() * elements.length)]!;
  if (GameMode.is(GameMode.ANAGRAM)) {
    if (random() < 0.5) VariableAction.setVar('AnagramSolved', 'L', 1); // dragging has tests of its own
    Anagram.giveUpClick();
    byId('modal-confirm').querySelector<HTMLElement>('.ok')!.click();
  } else if (GameMode.is(GameMode.EXPLORATION)) {
    oneOf([...allOfClass('exploration-object', Exploration.map), byId('exploration-tip')]).click();
  } else if (PcDisplay.started) answer(random, temper);
  else byId('convo-space').dispatchEvent(new PointerEvent('pointerdown', { bubbles: true }));
  wait();
}

/** Of the answers that suit the player's temper, the one that was taken least often, so that every road is walked. */
function answer(random: () => number, temper: number) {
  const nameOf = (slot: HTMLElement) => `${Modules.names[Modules.currentIndex]} a${slot.dataset.pcNode}`;
  const mood = random() < 0.8 ? temper : 0;
  const weigh = (slot: HTMLElement) => (taken[nameOf(slot)] ?? 0) + random() * 3 - 1000 * mood * kindness(slot);
  const slot = Stage.slots().reduce((a, b) => (weigh(a) < weigh(b) ? a : b));
  taken[nameOf(slot)] = (taken[nameOf(slot)] ?? 0) + 1;
  slot.scrollIntoView({ block: 'nearest' });
  slot.click();
}

function kindness(slot: HTMLElement): number {
  const actions = PcDisplay.module!.getPcNode(Number(slot.dataset.pcNode))!.actions ?? [];
  const signs = actions.map((action) => {
    if (!('varName' in action) || !/^(good|evil)$/.test(action.varName)) return 0;
    return (action.varName === 'good' ? 1 : -1) * (action.op.startsWith('+') ? 1 : -1);
  });
  return signs.reduce((sum, sign) => sum + sign, 0);
}

/** Until the next press counts. */
function wait() {
  do vi.advanceTimersByTime(A_MOMENT);
  while (NpcDisplay.isFading());
  if (!PcDisplay.started) return;
  for (const animation of document.getAnimations()) {
    if (Number.isFinite(animation.effect!.getComputedTiming().endTime)) animation.finish();
  }
}
