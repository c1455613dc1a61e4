import { tenor } from '../instruments/singers';
import { bassoon, trombone } from '../instruments/winds';
import { filter, mix, seconds } from '../sound/filters';
import { either, type Random } from '../sound/random';
import { rooms } from '../sound/room';
import { away, burst, effect, hit, hump, iron, type Scene, step, sweep } from './words';

// Steps. Everybody has his own, since one often hears them before one sees him.

/** So many steps, this far apart; `near` is their loudness over the way. */
function walk(
  { put, between }: Scene,
  steps: number,
  gap: number,
  near: (place: number) => number,
  foot: () => Float32Array,
) {
  for (let i = 0; i < steps; i++) put(foot(), 0.02 + i * gap + between(0, 0.02), near(i / (steps - 1)));
}
const comes = (place: number) => 0.25 + 0.75 * place;
const goes = (place: number) => 1 - 0.75 * place;

/** A goat's foot on stone: two toes, hollow, one a moment after the other. */
function hoof(random: Random, size = 1): Float32Array {
  const toe = (pitch: number) =>
    hit(
      random,
      [
        [pitch, 1, 0.07],
        [pitch * 1.87, 0.8, 0.05],
        [pitch * 3.25, 0.4, 0.03],
        [pitch * 0.44, 0.5, 0.08],
      ],
      0.7,
    );
  const sound = new Float32Array(seconds(0.25));
  mix(sound, toe(610 / size), 0, 0.9);
  mix(sound, toe(690 / size), seconds(0.016), 0.85);
  return sound;
}

/** Three links of a chain, a little apart. */
function links({ put, random, between }: Scene, at: number, loud: number) {
  for (let i = 0; i < 3; i++) put(iron(random, between(2300, 3600), 0.09), at + i * between(0.03, 0.06), loud);
}

/** Slow hooves, one of them dragged, and the clink of his shackles. */
export const footsteps_raze = effect(
  2.5,
  (scene) => {
    const { put, random } = scene;
    [0.02, 0.6, 1.12, 1.7].forEach((at, i) => {
      const near = 1 - 0.12 * i;
      put(hoof(random, 1.25), at, near);
      links(scene, at + 0.05, 0.14 * near);
      if (i % 2 === 0)
        put(
          sweep(random, 0.24, (x) => 1500 + 700 * x, hump(0.6), 1.6),
          at + 0.27,
          0.3 * near,
        );
    });
  },
  rooms.cellar,
  0.9,
);

/** The same hooves, running a few steps. */
export const footsteps_raze_run = effect(
  1.7,
  (scene) => {
    for (let i = 0; i < 8; i++) {
      const at = 0.02 + i * 0.165 + (i % 2) * 0.03;
      scene.put(hoof(scene.random, i % 2 ? 1.15 : 1.3), at, away(at));
      links(scene, at + 0.03, 0.2 * away(at));
    }
  },
  rooms.hall,
  0.8,
);

/** Small, uneven hooves that hurry, stop and hurry on. */
export const footsteps_razey = effect(
  1.8,
  ({ put, random }) => {
    [0.02, 0.2, 0.37, 0.56, 0.98, 1.15, 1.31].forEach((at, i) => put(hoof(random, 0.72), at, 1 - 0.1 * i));
  },
  rooms.hall,
  0.7,
);

/** Slow heels; the wet floor freezes after each step. */
export const footsteps_riv = effect(
  2.6,
  (scene) => {
    const { random, between } = scene;
    walk(scene, 5, 0.46, comes, () => {
      const sound = new Float32Array(seconds(0.5));
      const heel = hit(random, [
        [1480, 1, 0.05],
        [2350, 0.6, 0.035],
        [520, 0.7, 0.06],
      ]);
      mix(sound, heel, 0);
      mix(sound, burst(random, 1900, 0.014, { width: 1.6 }), seconds(0.085), 0.6);
      for (let i = 0; i < 7; i++)
        mix(sound, burst(random, between(4500, 8500), 0.003), seconds(0.12 + between(0, 0.22)), between(0.1, 0.5));
      return sound;
    });
  },
  rooms.cellar,
);

/** A boot, and the armour that moves with it. */
function armed({ random, between }: Scene, plates: number): Float32Array {
  const sound = new Float32Array(seconds(0.45));
  mix(sound, step(random, 1.5, 850, 0.035), 0);
  for (let i = 0; i < plates; i++)
    mix(sound, iron(random, between(1100, 2600), 0.07), seconds(between(0.02, 0.13)), between(0.08, 0.25));
  return sound;
}

/** Heavy boots that walk away. */
export const footsteps_brash = effect(
  2.4,
  (scene) => walk(scene, 5, 0.44, goes, () => armed(scene, 4)),
  rooms.hall,
  0.8,
);

/** Two dozen soldiers march past in a stone corridor. */
export const footsteps_soldiers = effect(
  2.6,
  (scene) => {
    const { random } = scene;
    walk(
      scene,
      5,
      0.48,
      (place) => 0.5 + 0.5 * hump(0.5)(place),
      () => {
        const sound = new Float32Array(seconds(0.6));
        for (let man = 0; man < 9; man++)
          mix(sound, armed(scene, 2), seconds(0.04 + 0.022 * either(random)), man ? 0.45 : 0.8);
        return sound;
      },
    );
  },
  rooms.hall,
  1,
);

/** Soldiers cheer twice, and beat their shields between. */
export const soldiers = effect(
  2.4,
  (scene) => {
    const { sound, put, random, between } = scene;
    const throats = [tenor, trombone, tenor, bassoon];
    const cheers = new Float32Array(sound.length);
    for (const cheer of [0.05, 1.05])
      for (let man = 0; man < 12; man++) {
        const at = cheer + between(0, 0.09);
        const low = 47 + between(0, 8);
        throats[man % throats.length]!.play(
          [
            { at, length: 0.14, pitch: low, to: low + 4, loud: 0.6, leads: true },
            { at: at + 0.14, length: between(0.4, 0.6), pitch: low + 9, from: low + 4, to: low + 4, loud: 0.8 },
          ],
          cheers,
        );
        const mouth = between(800, 1300);
        put(
          sweep(random, 0.65, (x) => mouth * (0.7 + 0.6 * hump(0.4)(x)), hump(0.35), 1.4),
          at,
          0.5,
        );
      }
    mix(sound, filter(cheers, 'peak', 1000, 0.7, 6), 0, 0.5);
    for (const at of [0.74, 0.89, 1.74, 1.89])
      for (let shield = 0; shield < 4; shield++) put(iron(random, between(380, 760), 0.16), at + between(0, 0.03), 0.8);
  },
  rooms.hall,
  0.7,
);

/** Running on dry stone; halfway she stumbles, and something rolls away. */
export const run_ruin = effect(
  2.2,
  ({ put, random, between }) => {
    [0.02, 0.25, 0.48, 0.69, 1.06, 1.17, 1.42, 1.66].forEach((at, i) => {
      put(step(random, i % 2 ? 1 : 0.85, 2300, 0.02), at, away(at));
      put(hit(random, [[930, 0.5, 0.03]], 0.6), at, 0.6 * away(at));
      if (i % 2) put(burst(random, 1300, 0.06, { width: 0.8, swell: 0.07 }), at + 0.07, 0.4);
    });
    put(
      sweep(random, 0.24, (x) => 1700 - 600 * x, hump(0.2), 1.3),
      0.78,
      0.9,
    );
    for (let at = 0.82, gap = 0.04; at < 1.5; at += gap, gap *= 1.18)
      put(hit(random, [[between(1300, 2100), 0.6, 0.03]], 0.5), at, 0.7 * (1.6 - at));
  },
  rooms.cellar,
  0.9,
);

/** Bright's speed: the steps come closer together until they are one sound, with a rush of air. */
export const run_riv = effect(
  1.1,
  ({ put, random }) => {
    for (let at = 0.02, gap = 0.13; at < 0.62; at += gap, gap = Math.max(0.014, gap * 0.82))
      put(step(random, 0.8, 1700, 0.015), at, 0.9);
    put(
      sweep(
        random,
        0.85,
        (x) => 500 + 4200 * x ** 2,
        (x) => x ** 1.6 * Math.min(1, 6 * (1 - x)),
        2.2,
      ),
      0.05,
      1.9,
    );
  },
  rooms.cellar,
);
