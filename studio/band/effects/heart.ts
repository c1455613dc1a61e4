import { filter, mix, seconds } from '../sound/filters';
import type { Random } from '../sound/random';
import { rooms } from '../sound/room';
import { burst, effect, hit, hump, type Scene, sweep } from './words';

// Bright's heart. It keeps its two notes wherever it is, so that one knows it again.

/** One half of a beat. A phone plays nothing below 200 hertz, so the chest around it has to answer. */
function valve(random: Random, pitch: number): Float32Array {
  const sound = hit(
    random,
    [
      [pitch, 0.6, 0.2],
      [pitch * 2, 0.5, 0.17],
      [pitch * 3.1, 0.8, 0.14],
      [pitch * 4.3, 1.1, 0.13],
      [pitch * 5.7, 0.9, 0.1],
    ],
    0,
  );
  const touch = seconds(0.012);
  for (let i = 0; i < touch; i++) sound[i]! *= Math.sin((Math.PI / 2) * (i / touch)) ** 2;
  return sound;
}
const first = (random: Random) => valve(random, 82);
const second = (random: Random) => valve(random, 110);

/** Both halves, the second lower. */
function beat({ put, random }: Scene, at: number, loud = 1) {
  put(first(random), at, loud);
  put(second(random), at + 0.18, 0.7 * loud);
}

/** What is between her and it: a door that answers every blow, and lets nothing high through. */
function behindDoor({ sound }: Scene) {
  const wood = filter(sound.slice(), 'band', 420, 2.5);
  filter(sound, 'low', 520);
  mix(sound, wood, 0, 1.8);
}

/** At rest, in her chest. */
export const heartbeat_1 = effect(3, (scene) => {
  for (const at of [0.02, 0.92, 1.82]) beat(scene, at);
});

/** Behind the wall, and faster. It doesn't end with the recording, but fades. */
export const heartbeat_2 = effect(
  3,
  (scene) => {
    [0.6, 0.85, 1, 0.8, 0.45].forEach((loud, i) => beat(scene, 0.02 + i * 0.56, loud));
    behindDoor(scene);
  },
  rooms.parlour,
  0.8,
);

/** Ever faster, until it stops after half a beat. */
export const heartbeat_3 = effect(
  3.2,
  (scene) => {
    [0.02, 0.56, 1.07, 1.55, 2].forEach((at, i) => beat(scene, at, 0.65 + i * 0.09));
    scene.put(first(scene.random), 2.43, 1.1);
    behindDoor(scene);
  },
  rooms.parlour,
  0.8,
);

/** It flies up, beating, strikes her chest, and beats calmly there. */
export const heart_hit = effect(
  2.6,
  (scene) => {
    const { put, random } = scene;
    for (const [at, loud] of [
      [0.02, 0.25],
      [0.27, 0.45],
    ] as const)
      put(first(random), at, loud);
    put(
      sweep(
        random,
        0.6,
        (x) => 500 + 2300 * x ** 2,
        (x) => x ** 2 * Math.min(1, 12 * (1 - x)),
        2.5,
      ),
      0.02,
      1.3,
    );
    put(burst(random, 190, 0.07, { width: 1.5 }), 0.6, 4);
    put(burst(random, 640, 0.035, { width: 1.5 }), 0.6, 3);
    put(
      sweep(random, 0.45, (x) => 1300 + 900 * x, hump(0.2), 1.4),
      0.68,
      0.6,
    );
    beat(scene, 1.3, 1.1);
    beat(scene, 2, 0.7);
  },
  rooms.hall,
  0.5,
);
