import type { Note } from '../instruments/instrument';
import { lute } from '../instruments/strings_plucked';
import { bells, celesta } from '../instruments/struck';
import { rooms } from '../sound/room';
import { figures } from '../voices/figures';
import { burst, hump, type Scene, signal, sweep } from './words';

// Signals of the game itself: paper, a seal, little bells.

const notes = (pitches: number[], at: number, gap: number, loud: number) =>
  pitches.map((pitch, i): Note => ({ at: at + i * gap, length: 0.9, pitch, loud }));

/** A page: it is lifted, bends, and lies down on the others. */
function page({ put, random, between }: Scene, at: number, loud = 1) {
  put(
    sweep(
      random,
      0.34,
      (x) => 1500 + 3300 * x,
      (x) => hump(0.7)(x) ** 1.3,
      0.8,
    ),
    at,
    0.8 * loud,
  );
  for (let i = 0; i < 14; i++)
    put(burst(random, between(2500, 7000), 0.003), at + between(0.05, 0.36), between(0.1, 0.7) * loud);
  put(burst(random, 900, 0.02, { width: 2, swell: 0.01 }), at + 0.36, 0.9 * loud);
}

export const journal = signal(1.1, (scene) => {
  page(scene, 0.01);
  // The pen: two strokes and a dot.
  for (const [at, time] of [
    [0.52, 0.13],
    [0.68, 0.16],
  ] as const)
    scene.put(
      sweep(scene.random, time, (x) => 3600 + 1500 * Math.sin(9 * x), hump(0.4), 3),
      at,
      0.45,
    );
  scene.put(burst(scene.random, 2200, 0.004), 0.9, 0.9);
});

/** A seal breaks, and a little bell rings. */
export const achievement = signal(
  2.2,
  (scene) => {
    scene.put(burst(scene.random, 1500, 0.006, { width: 2 }), 0.01, 1.4);
    scene.put(burst(scene.random, 2600, 0.012, { width: 2 }), 0.035, 0.8);
    bells.play(notes([76, 81, 88], 0.14, 0.13, 0.5), scene.sound);
  },
  rooms.shop,
);

/** The letters fall into place. */
export const ana_success = signal(
  1.8,
  (scene) => {
    celesta.play([...notes([81, 79, 84, 86, 88], 0.02, 0.085, 0.45), ...notes([76, 84], 0.46, 0, 0.5)], scene.sound);
    for (let i = 0; i < 5; i++) scene.put(burst(scene.random, 1800, 0.005), 0.02 + i * 0.085, 0.5);
  },
  rooms.shop,
);

/** A map is unfolded, and somebody plucks a string: look around. */
export const exploration = signal(1.6, (scene) => {
  page(scene, 0.01, 0.8);
  page(scene, 0.24, 0.6);
  lute.play(notes([57, 64, 69, 74], 0.5, 0.07, 0.6), scene.sound);
});

/** The figure on the menu laughs when it is touched. */
export const dspawn_egg = signal(1.6, ({ sound }) => {
  const chuckle = [50, 53, 52, 48, 45].map((pitch, i): Note => ({
    at: 0.02 + i * 0.14,
    length: 0.09,
    pitch,
    loud: 0.8 - i * 0.07,
  }));
  figures.raze!.plays.play([...chuckle, { at: 0.86, length: 0.35, pitch: 40, loud: 0.6 }], sound);
});
