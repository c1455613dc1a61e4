import { rooms } from '../sound/room';
import { burst, door, effect, hit, hump, iron, type Scene, snarl, sweep, whistle } from './words';

// Old stone, what moves in it, and what is kept behind it.

/** Wind in a hole: `tones` in hertz, and each rises and falls in its own time. */
function moan({ put, random }: Scene, time: number, tones: number[], loud: (place: number) => number) {
  tones.forEach((tone, i) =>
    put(
      sweep(random, time, (x) => tone * (1 + 0.14 * Math.sin(5 * x + 2 * i)), loud, 22 - 3 * i),
      0,
      1 / (1 + 0.4 * i),
    ),
  );
}

/** Wind at night, in two voices that take turns. */
export const wind = effect(
  2.8,
  (scene) => {
    moan(scene, 2.7, [440, 659], (x) => hump(0.45)(x) * (0.8 + 0.2 * Math.sin(19 * x)));
    scene.put(
      sweep(scene.random, 2.7, (x) => 700 + 900 * hump(0.5)(x), hump(0.5), 0.8),
      0,
      0.3,
    );
  },
  rooms.field,
);

/** A door flies open, and the wind rushes in. */
export const door_wind = effect(
  2.4,
  (scene) => {
    const { put, random } = scene;
    put(door(random, 1.9), 0.02, 1.3);
    put(iron(random, 330, 0.6), 0.04, 0.4);
    const pull = (x: number) => Math.min(1, 4 * x) * x ** 0.7 * Math.min(1, 7 * (1 - x));
    moan(scene, 2.2, [330, 494, 988], pull);
    put(
      sweep(random, 2.1, (x) => 400 + 3400 * x ** 2, pull, 1.2),
      0.1,
      1.2,
    );
  },
  rooms.hall,
);

/** Stone on stone, for so long: it sticks and slips, and has sand between its teeth. */
function grind({ put, random, between }: Scene, from: number, time: number, weight: number) {
  for (let at = from; at < from + time; at += between(0.012, 0.045)) {
    const size = between(0.7, 1.4) * weight;
    put(hit(random, [[340 / size, 0.8, 0.06]], 0.5), at, between(0.3, 0.9));
    put(burst(random, between(500, 1500) / weight, 0.02, { width: 1.5 }), at, between(0.3, 1));
  }
  put(
    sweep(
      random,
      time,
      (x) => 300 + 90 * Math.sin(23 * x),
      (x) => Math.min(1, 9 * x, 9 * (1 - x)),
      1,
    ),
    from,
    0.8,
  );
}

/** A stone door that was shut for years, and the air that hisses out. */
export const stone_door_1 = effect(
  2.7,
  (scene) => {
    scene.put(door(scene.random, 2), 0.02, 1);
    grind(scene, 0.1, 1.3, 1.3);
    scene.put(
      sweep(scene.random, 1.7, (x) => 4200 - 2200 * x, hump(0.3), 0.9),
      0.85,
      0.75,
    );
  },
  rooms.cellar,
);

/** A stone button is pressed, and a stone door glides aside. */
export const stone_door_2 = effect(
  2,
  (scene) => {
    scene.put(hit(scene.random, [[820, 1, 0.04]], 0.8), 0.02, 0.9);
    grind(scene, 0.25, 0.95, 0.95);
    scene.put(door(scene.random, 1.7), 1.24, 1.2);
  },
  rooms.cellar,
);

/** A stone lever, then three teeth of a wheel behind the wall. */
export const stone_lever = effect(
  1.7,
  (scene) => {
    const { put, random } = scene;
    grind(scene, 0.02, 0.3, 0.7);
    put(door(random, 1.1), 0.34, 1.1);
    for (const [at, size] of [
      [0.78, 1.2],
      [0.96, 1.3],
      [1.14, 1.6],
    ] as const) {
      put(door(random, size), at, 0.7);
      put(iron(random, 700 / size, 0.12), at, 0.3);
    }
  },
  rooms.cellar,
);

/** Two ropes tear, strand by strand, and somebody is caught. */
export const rope = effect(
  1.6,
  ({ put, random }) => {
    for (let at = 0.02, gap = 0.06; at < 0.62; at += gap, gap = Math.max(0.012, gap * 0.93))
      put(hit(random, [[430 + 520 * at, 0.6, 0.035]], 0.5), at, 0.5);
    for (const [at, pitch] of [
      [0.66, 165],
      [0.82, 147],
    ] as const) {
      put(burst(random, 2100, 0.012, { width: 1.6 }), at, 2);
      put(
        hit(
          random,
          [1, 2.02, 3.05, 4.1].map((ratio, i) => [pitch * ratio, 0.9 / (1 + i * 0.3), 0.16]),
          0.9,
        ),
        at,
        0.9,
      );
    }
    put(burst(random, 260, 0.06, { width: 1.5, swell: 0.01 }), 1.08, 2.2);
    put(
      sweep(random, 0.3, (x) => 1600 - 500 * x, hump(0.2), 1.2),
      1.07,
      0.8,
    );
  },
  rooms.cellar,
);

/** The boy in the trap screams, takes a breath, and screams again. */
export const screams = effect(
  2.6,
  (scene) => {
    const { put, random } = scene;
    for (const [at, time, height] of [
      [0.02, 0.85, 880],
      [1.1, 1.2, 980],
    ] as const) {
      const voice = (x: number) => height * (0.7 + 0.45 * hump(0.3)(x) + 0.03 * Math.sin(31 * x));
      const hoarse = (x: number) => hump(0.2)(x) ** 0.6 * (0.65 + 0.35 * Math.sin(2 * Math.PI * 67 * time * x));
      for (const overtone of [1, 2, 3])
        put(
          whistle(time, (x) => overtone * voice(x), hoarse),
          at,
          0.3 / overtone,
        );
      put(
        snarl(scene, time, voice, (x) => 1500 + 500 * hump(0.3)(x), hoarse),
        at,
        1.6,
      );
    }
    put(
      sweep(random, 0.2, (x) => 1500 + 1200 * x, hump(0.7), 1.6),
      0.9,
      0.3,
    );
  },
  rooms.hall,
  0.9,
);
