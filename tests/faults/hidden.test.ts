/*
 * Plays journeys with pairs of players, one who keeps watching and one who turns to another tab
 * during each step, and compares what both show. First come the steps: the watcher's scene at rest
 * is what the other has to reach. Then the scenes noted on the way serve again, to check that
 * autosaves written meanwhile lead back to them. The delays and absences come from the seeded
 * chance, so the seed printed at the start brings them back.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { Player } from '../player';
import { chance } from './chance';
import { type Journey, journeys } from './journeys';
import { times } from './times';

const ROUNDS = times(1, 8);
/** After the longer one, the scene of every step stands. */
const LONGEST_STEP = times(1200, 2500);
const LONGEST_ABSENCE = times(500, 3000);
/** So that the story and its portraits take their time. */
const slowNetwork = { offline: false, latency: 100, downloadThroughput: 1_000_000, uploadThroughput: 1_000_000 };

test(
  'whoever looks away at any moment comes back to the scene as it would have been, and can load it from the autosave',
  async () => {
    for (let round = 0; round < ROUNDS; round++) await Promise.all(journeys.map(goAndLookAway));
  },
  ROUNDS * 120_000,
);

/** Two players go the same way. One looks away during every step, and sees what the other one sees. */
async function goAndLookAway({ save, steps }: Journey) {
  const files = { '1000000000000.json': save };
  const [steady, restless] = await Promise.all([Player.create(files), Player.create(files)]);
  for (const { devtools } of [steady, restless]) await devtools.send('Network.emulateNetworkConditions', slowNetwork);
  const seenAt: { moment: string; scene: object; saves: string[] }[] = [];
  for (const [what, step] of Object.entries(steps)) {
    // The wait runs from when both steps have returned, so the absence can fall into a fade, into
    // loading or into stillness.
    const delay = chance() * LONGEST_STEP;
    const absences = Array.from({ length: times(1, 2) }, () => chance() * LONGEST_ABSENCE);
    const moment = `${what}, hidden after ${delay} ms for ${absences.join(' and ')} ms`;
    const [liftSteady, liftRestless] = await Promise.all([step(steady), step(restless)]);
    await sleep(delay);
    for (const absence of absences) await restless.looksAway(absence);
    // A finger that was put down stays on the glass through the absence. Plain taps give nothing
    // to lift, hence the optional calls.
    await Promise.all([liftSteady?.(), liftRestless?.()]);
    const expected = await steady.everythingAtRest();
    await expect.poll(() => restless.everything(), { timeout: 20_000, message: moment }).toEqual(expected);
    seenAt.push({ moment, scene: await steady.scene(), saves: await restless.files('/Documents/') });
  }

  // Keeps the steps after which more saves lay there than after the step before; the first is
  // measured against the one save at the start. Counts of 1, 2, 2, 3 keep the second and the
  // fourth step.
  const withAutosave = seenAt.filter(({ saves }, i) => saves.length > (seenAt[i - 1]?.saves.length ?? 1));
  for (const { moment, scene, saves } of shuffled(withAutosave).slice(0, times(1, 100))) {
    // The last save is the newest, as files come back in the order of their names. It is put there
    // alone, so going on cannot pick another.
    await restless.findsFiles({ '/Documents/9999999999999.json': saves.at(-1)! });
    await restless.continues();
    await expect
      .poll(() => restless.scene(), { timeout: 20_000, message: `the autosave of: ${moment}` })
      .toEqual(scene);
  }
  await Promise.all([steady.leaves(), restless.leaves()]);
  expect([...steady.alerts, ...restless.alerts]).toEqual([]);
}

const shuffled = <T>(list: T[]) => list.toSorted(() => chance() - 0.5);
