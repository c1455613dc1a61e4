import { expect, test, vi } from 'vitest';
import { Bg } from '../../data/bg';
import { CharModel } from '../../data/char_model';
import type { ModelRecord } from '../../data/records';
import { buildPage } from '../../screens/page';
import { Clock } from '../testing/clock';
import { Background } from './background';
import { BgTransition } from './bg_transition';
import { CharDisplay } from './char_display';
import { CharModelChanges } from './char_model_changes';

const ROUNDS = 3;
const models = Object.values(CharModel).filter((model): model is NonNullable<typeof model> => model !== null);

test('going through all scenes, figures and faces again and again leaves nothing behind', () => {
  buildPage();
  BgTransition.init();
  CharDisplay.init();
  Clock.start();
  playRound();
  const elements = document.querySelectorAll('*').length;
  for (let i = 0; i < ROUNDS; i++) playRound();
  expect(document.querySelectorAll('*')).toHaveLength(elements);
  expect(vi.getTimerCount()).toBe(0);
  Clock.stop();
});

function playRound() {
  for (const bg of Object.values(Bg)) Background.set(bg);
  for (const model of models) {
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
  return Object.entries(model).flatMap(([name, value]) => (typeof value === 'object' ? name : []));
}
