/*
 * Taps at random through two sample modules and checks that the story moves along its permitted
 * paths. The table of followers says which line may come after which, while the story variable
 * 'lines' shows whether a line's action ran exactly once. Both are compared with the last accepted
 * step.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ModuleFlow } from '../loader/module_flow';
import { ModuleLoading } from '../loader/module_loading';
import { Clock } from '../testing/clock';
import { randomNumbers } from '../testing/random_numbers';
import { first, second } from '../testing/sample';
import { Stage } from '../testing/stage';
import { GameVars } from './game_vars';

const TAPS = 10_000;
const followers: Record<string, string[]> = {
  '': ['Line 0'],
  'Line 0': ['Line 1'],
  'Line 1': ['Line 2', 'Line 3'],
  'Line 2': ['Line 10'],
  'Line 3': ['Line 1', 'Line 10'],
  'Line 10': ['Line 11', 'Line 0'],
  'Line 11': ['Line 10'],
};

beforeEach(Clock.start);
afterEach(Clock.stop);

test('10,000 taps anywhere and at any moment skip no line, repeat no action and never get stuck', () => {
  const random = randomNumbers(7);
  // The end of the story leads back to its start, so the taps don't run out of lines.
  vi.spyOn(ModuleFlow, 'endWell').mockImplementation(() => ModuleLoading.startModule(0, 0, false));
  Stage.open(first, second);
  Stage.play();
  let shown = Stage.line();
  let lines = linesCounted();
  let idle = 0;
  let steps = 0;
  for (let tap = 0; tap < TAPS; tap++) {
    Stage.tap(random() * innerWidth, random() * innerHeight);
    // Half of the pauses stay below 100 ms, so many taps fall before a picked answer is acted on.
    Clock.pass(random() * (random() < 0.5 ? 100 : 400));
    const line = Stage.line();
    idle = line === shown ? idle + 1 : 0;
    expect(idle, `taps in vain on ${shown}`).toBeLessThan(100);
    if (!line || !linesCounted() || linesCounted() === lines) continue;
    expect(followers[shown]).toContain(line);
    expect(linesCounted()).toBe(line === 'Line 0' ? 1 : lines + 1);
    shown = line;
    lines = linesCounted();
    steps++;
  }
  expect(steps).toBeGreaterThan(500);
}, 120_000);

function linesCounted(): number {
  return GameVars.globals.find(({ name }) => name === 'lines')?.value ?? 0;
}
