/*
 * Compares a phone that is turned in the middle of a step with one that was held that way from the
 * start. Both players take the same steps, and after each the turned one has to show the same
 * things in the same places. It is turned back before the next step, so every step meets the
 * change anew.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { Player } from '../player';
import { chance } from './chance';
import { type Journey, journeys } from './journeys';
import { times } from './times';

const ROUNDS = times(1, 6);
const LONGEST_STEP = 1500;

interface Size {
  width: number;
  height: number;
}

const lying = { width: 844, height: 390 };
const upright = { width: 390, height: 844 };
const underAddressBar = { width: 844, height: 334 };
/**
 * Taken in turn by round: a single round tries just the first, six rounds try each twice. The last
 * one keeps the width and loses 56 pixels of height.
 */
const turns: [Size, Size][] = [
  [lying, upright],
  [upright, lying],
  [lying, underAddressBar],
];

test(
  'whoever turns the phone at any moment sees everything where it stands on a phone that was always held so',
  async () => {
    for (let round = 0; round < ROUNDS; round++) {
      const [before, after] = turns[round % turns.length]!;
      await Promise.all(journeys.map((journey) => goAndTurn(journey, before, after)));
    }
  },
  ROUNDS * 120_000,
);

/**
 * Two players go the same way. One turns the phone during every step to how the other one always holds it, and has the
 * phone's letters grow.
 */
async function goAndTurn({ save, steps }: Journey, before: Size, after: Size) {
  const files = { '1000000000000.json': save };
  const [steady, restless] = await Promise.all([Player.create(files), Player.create(files)]);
  await steady.page.setViewportSize(after);
  // Loaded again at its final size, so that nothing on the steady phone is left over from another
  // layout.
  await steady.page.reload();
  for (const [what, step] of Object.entries(steps)) {
    await restless.page.setViewportSize(before);
    const delay = chance() * LONGEST_STEP;
    const [liftSteady, liftRestless] = await Promise.all([step(steady), step(restless)]);
    await sleep(delay);
    await restless.page.setViewportSize(after);
    // The letters grow to between one and two times their size, on the restless phone alone. As
    // the places have to match, the game's layout must not follow this setting.
    await restless.devtools.send('Emulation.setEmulatedOSTextScale', { scale: 1 + chance() });
    // A finger still holding something lifts after the turn, so letting go is tried in the new
    // layout.
    await Promise.all([liftSteady?.(), liftRestless?.()]);
    const expected = await steady.everythingAtRest();
    const message = `${what}, turned to ${after.width} x ${after.height} after ${delay} ms`;
    await expect.poll(() => restless.everything(), { timeout: 8000, message }).toEqual(expected);
  }
  await Promise.all([steady.leaves(), restless.leaves()]);
  expect([...steady.alerts, ...restless.alerts]).toEqual([]);
}
