/*
 * Runs backgrounds, portraits, expressions and light together on a real page, where the other
 * tests look at one part. It checks that repeated play leaves no elements or timers behind, that
 * the light on a figure follows the background, and that failed pictures are caught up on. Time is
 * moved on by hand, so each wait has to cover pauses, loading and fades.
 */
import { expect, test, vi } from 'vitest';
import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import type { ModelRecord } from '../../data/records';
import { buildPage } from '../../screens/page';
import { Clock } from '../testing/clock';
import { allOfClass, byId } from '../utils/utils';
import { Background } from './background';
import { BgTransition } from './bg_transition';
import { CharDisplay } from './char_display';
import { CharModelChanges } from './char_model_changes';
import { StageLight } from './stage_light';

const ROUNDS = 3;
const models = Object.values(CharModel).filter((model): model is NonNullable<typeof model> => model !== null);

test('going through all scenes, figures and faces again and again leaves nothing behind', () => {
  buildPage();
  BgTransition.init();
  CharDisplay.init();
  Clock.start();
  // One round goes before the count, so that what is created once and kept isn't taken for a leak.
  playRound();
  const elements = document.querySelectorAll('*').length;
  for (let i = 0; i < ROUNDS; i++) playRound();
  expect(document.querySelectorAll('*')).toHaveLength(elements);
  expect(vi.getTimerCount()).toBe(0);
  Clock.stop();
});

test('a figure has the light of the place in sight on it, and takes on that of the next one', async () => {
  StageLight.place = Bg.ORC_BAS_BAR.baseLayer;
  // Awaited before the clock is started, so the lights are known by the time the figure is drawn.
  await StageLight.learn();
  buildPage();
  BgTransition.init();
  CharDisplay.init();
  Clock.start();
  Background.set(Bg.ORC_BAS_BAR);
  CharDisplay.update([[CharModel.ARI_HOOD, 'L']]);
  Clock.pass(3000);
  const [red, , blue] = lightOnEdge();
  expect(blue, 'a blue door').toBeGreaterThan(red! + 50);

  Background.set(Bg.FELPRIS_CELL);
  Clock.pass(3000);
  const [redByTorch, , blueByTorch] = lightOnEdge();
  expect(redByTorch, 'a torch').toBeGreaterThan(blueByTorch! + 50);

  Background.set(Bg.NONE);
  Clock.pass(3000);
  // The fourth number is the opacity: the edge is transparent, not merely black.
  expect(lightOnEdge(), 'darkness').toEqual([0, 0, 0, 0]);
  Clock.stop();
});

test('whoever loses the network sees the scene that he has come to, and who is there, once it is back', () => {
  buildPage();
  BgTransition.init();
  CharDisplay.init();
  Clock.start();
  const asked: HTMLImageElement[] = [];
  // No picture counts as loaded and none is requested; the images are collected until `answerAll`
  // decides their fate.
  vi.spyOn(HTMLImageElement.prototype, 'complete', 'get').mockReturnValue(false);
  vi.spyOn(HTMLImageElement.prototype, 'src', 'set').mockImplementation(function (this: HTMLImageElement) {
    asked.push(this);
  });
  const answerAll = (type: 'load' | 'error') => {
    // `splice` empties the list first, so images asked for during the answers wait for the next
    // call.
    for (const image of asked.splice(0)) image.dispatchEvent(new Event(type));
    Clock.pass(3000);
  };
  // Names without folder and ending. A layer without a picture adds an empty entry, so an empty
  // stage gives ''.
  const scene = () =>
    [byId('bg-img-layer-back'), ...allOfClass('char-picture', byId('char-model-space'))]
      .map(({ style }) => /(\w+)\.\w+"/.exec(style.backgroundImage)?.[1])
      .join();

  Background.set(Bg.ORC_EXT);
  CharDisplay.update([[CharModel.MOTHER, 'L']]);
  Clock.pass(3000);
  answerAll('error');
  Background.set(Bg.HOME_POOR);
  CharDisplay.update([[CharModel.ORCHID, 'L']]);
  Clock.pass(3000);
  answerAll('error');
  expect(scene()).toBe('');
  // The list was emptied by the last errors, so this answers pictures that were asked for again
  // since. The first background and portrait have been replaced by then and must not turn up.
  answerAll('load');
  expect(scene()).toBe('home_poor,orchid_st');
  Clock.stop();
  vi.restoreAllMocks();
});

/** Red, green and blue of the light along the edge of the only portrait on the stage. */
function lightOnEdge(): number[] {
  const portraits = document.querySelectorAll('#char-model-space .char-picture');
  expect(portraits).toHaveLength(1);
  return getComputedStyle(portraits[0]!, '::after')
    .backgroundColor.match(/[\d.]+/g)!
    .map(Number);
}

function playRound() {
  for (const bg of Object.values(Bg)) Background.set(bg);
  for (const model of models) {
    // Each figure takes the side of the one before, so this also covers leaving and waiting for a
    // box.
    CharDisplay.update([[model, 'L']]);
    vi.advanceTimersByTime(1000);
    for (const change of changesOf(model)) CharModelChanges.changeModelParams(model, change);
    vi.advanceTimersByTime(1000);
  }
  CharDisplay.clearAll();
  CharModelChanges.clear();
  vi.advanceTimersByTime(1000);
}

function changesOf(model: ModelRecord): string[] {
  // A property that holds an object is taken for a change, so new expressions are played without
  // being listed here.
  return Object.entries(model).flatMap(([name, value]) => (typeof value === 'object' ? name : []));
}
