import { bassoon, clarinet } from '../instruments/winds';
import { celesta } from '../instruments/struck';
import type { Random } from '../sound/random';
import { rooms } from '../sound/room';
import { bubble, burst, door, effect, hit, hump, iron, type Scene, step, sweep } from './words';

// Blows, stabs and falls: cloth, bone and breath, and no screams.

/** A breath that is driven out or cut short. */
const gasp = (random: Random, time: number, mouth: number) =>
  sweep(
    random,
    time,
    (x) => mouth * (1 + 0.5 * x),
    (x) => (x < 0.8 ? x ** 0.8 : (1 - x) * 4),
    1.6,
  );

/** A body that is struck: a low note for its weight, and noise for its skin. */
function thud({ put, random }: Scene, at: number, weight: number, skin = 900) {
  put(burst(random, 150 / weight ** 0.5, 0.05, { width: 1.5, swell: 0.004 }), at, 2.6 * weight);
  put(burst(random, 430, 0.035, { width: 1.5, swell: 0.003 }), at, 2.2 * weight);
  put(burst(random, skin, 0.014, { width: 1.5 }), at, 1.2);
}

/** Drops and smears, for so many seconds. */
function wet({ put, random, between }: Scene, at: number, time: number, loud: number) {
  for (let i = 0; i < time * 40; i++)
    put(
      burst(random, between(500, 2300), between(0.006, 0.025), { width: 0.8, swell: 0.006 }),
      at + time * random() ** 1.5,
      loud * between(0.3, 1),
    );
}

/** A neck breaks: a dry snap, muffled. */
export const crack = effect(0.9, (scene) => {
  const { put, random } = scene;
  put(
    sweep(random, 0.12, (x) => 700 + 500 * x, hump(0.8), 1.5),
    0.02,
    0.5,
  );
  for (const [at, pitch, loud] of [
    [0.13, 1250, 1.1],
    [0.148, 1900, 0.9],
    [0.185, 840, 1.4],
    [0.2, 1500, 0.5],
  ] as const)
    put(
      hit(
        random,
        [
          [pitch, 1, 0.035],
          [pitch * 1.7, 0.7, 0.02],
        ],
        1.6,
      ),
      at,
      loud,
    );
  thud(scene, 0.2, 0.4, 600);
});

/** A gloved fist hits, after the rush of air before it. */
export const punch = effect(0.8, (scene) => {
  scene.put(
    sweep(
      scene.random,
      0.12,
      (x) => 600 + 900 * x,
      (x) => x ** 2,
      1.8,
    ),
    0.01,
    0.5,
  );
  thud(scene, 0.12, 1.2, 1500);
  scene.put(gasp(scene.random, 0.28, 900), 0.17, 0.8);
});

/** A man is thrown against a wall, and sand trickles down. */
export const slam = effect(
  1.7,
  (scene) => {
    const { put, random, between } = scene;
    for (const at of [0.02, 0.1]) put(step(random, 0.9, 1400), at, 0.6);
    thud(scene, 0.2, 1.8, 700);
    put(door(random, 1.6), 0.2, 0.9);
    put(hit(random, [[780, 1, 0.05]], 1), 0.235, 1.1);
    put(gasp(random, 0.25, 800), 0.27, 0.6);
    for (let i = 0; i < 34; i++)
      put(burst(random, between(2200, 6500), 0.004), 0.4 + 0.9 * random() ** 1.4, between(0.15, 0.6));
  },
  rooms.cellar,
  0.8,
);

/** A stab up to the handle, and a breath that is cut short. */
export const stab_1 = effect(1.1, (scene) => {
  const { put, random } = scene;
  put(burst(random, 3000, 0.014, { width: 1.5 }), 0.02, 0.7);
  thud(scene, 0.05, 0.9, 700);
  wet(scene, 0.07, 0.15, 0.5);
  put(gasp(random, 0.2, 1100), 0.13, 0.9);
  put(
    sweep(random, 0.4, (x) => 900 - 350 * x, hump(0.15), 1.6),
    0.5,
    0.4,
  );
});

/** A blade scrapes past a rib; a thud, and drops. */
export const stab_2 = effect(1.3, (scene) => {
  const { put, random, between } = scene;
  thud(scene, 0.03, 1.1, 1100);
  for (const [at, pitch] of [
    [0.035, 980],
    [0.06, 1350],
  ] as const)
    put(hit(random, [[pitch, 1, 0.03]], 1.2), at, 1);
  wet(scene, 0.08, 0.25, 0.6);
  for (const at of [0.3, 0.42, 0.51]) put(door(random, 0.9), at, 0.8 * (1 - at));
  for (let i = 0; i < 8; i++) put(burst(random, between(1700, 3600), 0.007), 0.25 + between(0, 0.6), between(0.2, 0.7));
});

/** A knife goes into Rivera: her ice cracks before she is hit. */
export const stab_riv = effect(1.6, (scene) => {
  const { put, random, between, sound } = scene;
  for (let i = 0; i < 9; i++)
    put(hit(random, [[between(2600, 5200), 0.6, 0.06]], 0.8), 0.02 + 0.12 * random(), between(0.3, 0.8));
  thud(scene, 0.1, 1, 800);
  wet(scene, 0.12, 0.15, 0.5);
  celesta.play(
    [93, 88, 83, 81, 76].map((pitch, i) => ({ at: 0.16 + i * 0.09, length: 0.3, pitch, loud: 0.5 - i * 0.07 })),
    sound,
  );
  put(gasp(random, 0.22, 1500), 0.2, 0.7);
});

/** A greatsword swings, hits, and swings on. */
export const sword_hit = effect(
  1.4,
  (scene) => {
    const { put, random } = scene;
    put(
      sweep(
        random,
        0.3,
        (x) => 500 + 1500 * x,
        (x) => x ** 1.3 * Math.min(1, 9 * (1 - x)),
        3,
      ),
      0.02,
      1.3,
    );
    thud(scene, 0.3, 1.8, 1200);
    put(hit(random, [[880, 1, 0.04]], 1.4), 0.31, 1.3);
    put(iron(random, 640, 0.7), 0.31, 0.4);
    wet(scene, 0.34, 0.3, 0.5);
  },
  rooms.cellar,
);

/** A body arrives: `parts` are its knees, its shoulder, its head and its hands, as [second, weight]. */
function fall(scene: Scene, parts: [number, number][]) {
  const { put, random } = scene;
  for (const [at, weight] of parts) {
    thud(scene, at, weight, 500);
    put(
      sweep(random, 0.2, (x) => 1800 - 700 * x, hump(0.2), 1.2),
      at + 0.01,
      0.35 * weight,
    );
  }
}

/** Somebody heavy falls, on his knees first. */
export const body_fall = effect(
  1.4,
  (scene) => {
    fall(scene, [
      [0.02, 0.7],
      [0.11, 0.5],
      [0.44, 1.3],
      [0.53, 0.6],
      [0.78, 0.25],
    ]);
  },
  rooms.cellar,
);

/** Somebody light falls: cloth, a heel, and the head last. */
export const body_fall_light = effect(
  1.1,
  (scene) => {
    fall(scene, [
      [0.02, 0.5],
      [0.1, 0.7],
    ]);
    scene.put(hit(scene.random, [[690, 1, 0.05]], 0.5), 0.2, 1);
    scene.put(hit(scene.random, [[1250, 0.6, 0.03]], 0.5), 0.46, 0.4);
  },
  rooms.hall,
  0.4,
);

/** Two fall together, and his shackles hit the floor last. */
export const body_fall_two = effect(
  1.8,
  (scene) => {
    const { put, random, between } = scene;
    put(
      sweep(random, 0.3, (x) => 1900 - 900 * x, hump(0.3), 1.3),
      0.02,
      0.9,
    );
    fall(scene, [
      [0.25, 1.4],
      [0.36, 0.8],
      [0.55, 1.1],
      [0.64, 0.5],
      [0.95, 0.4],
    ]);
    for (const at of [0.28, 0.4, 0.58, 0.72, 0.99]) put(iron(random, between(1500, 2600), 0.12), at, 0.3);
  },
  rooms.hall,
);

/** Three coughs in smoke, the last one without air. */
export const cough = effect(
  1.9,
  ({ sound, put, random }) => {
    for (const [at, loud, pitch] of [
      [0.02, 0.9, 48],
      [0.33, 1, 50],
      [0.95, 0.7, 46],
    ] as const) {
      bassoon.play([{ at: at + 0.015, length: 0.09, pitch, to: pitch - 5, loud: 0.5 * loud }], sound);
      put(burst(random, 1000, 0.05, { width: 1.3, swell: 0.004 }), at, 2.6 * loud);
      put(burst(random, 2300, 0.035, { width: 1.3, swell: 0.004 }), at, 1.3 * loud);
      put(burst(random, 520, 0.06, { width: 1, swell: 0.01 }), at + 0.01, 1.6 * loud);
    }
    for (const [at, time] of [
      [0.6, 0.3],
      [1.2, 0.5],
    ] as const)
      put(
        sweep(random, time, (x) => 1500 + 900 * x, hump(0.6), 3),
        at,
        0.6,
      );
  },
  rooms.cellar,
  0.6,
);

/** A gush of blood, then drops. */
export const bloody = effect(
  2,
  (scene) => {
    const { put, random } = scene;
    for (const [colour, fade, at] of [
      [380, 0.12, 0.02],
      [900, 0.1, 0.04],
      [2100, 0.07, 0.07],
    ] as const)
      put(burst(random, colour, fade, { width: 1.5, swell: 0.025 }), at, 1.5);
    wet(scene, 0.06, 0.7, 0.7);
    for (const at of [0.75, 1.02, 1.23, 1.6]) put(bubble(scene), at, 0.9 - at * 0.3);
  },
  rooms.cellar,
);

/** Orchid's murder: she begins a word, and a cup rolls to the table's edge. */
export const murder = effect(
  2.5,
  (scene) => {
    const { sound, put, random } = scene;
    clarinet.play([{ at: 0.02, length: 0.24, pitch: 67, to: 70, loud: 0.45 }], sound);
    for (const at of [0.26, 0.62, 0.92]) {
      thud(scene, at, 1.7, 900);
      put(door(random, 1.2), at, 0.8);
      wet(scene, at + 0.03, 0.12, 0.5);
    }
    clarinet.play([{ at: 0.3, length: 0.2, pitch: 62, to: 55, loud: 0.25 }], sound);
    for (let at = 1.1, gap = 0.085; at < 1.75; at += gap, gap *= 0.95)
      put(hit(random, [[1750, 0.5, 0.03]], 0.2), at, 0.5);
    for (const [at, pitch] of [
      [1.95, 2300],
      [1.97, 3400],
      [2.02, 2750],
      [2.1, 4100],
    ] as const)
      put(hit(random, [[pitch, 1, 0.14]], 1), at, 0.8);
  },
  rooms.shop,
);
