import { ringing } from '../instruments/struck';
import { filter, mix, seconds } from '../sound/filters';
import { either } from '../sound/random';
import { rooms } from '../sound/room';
import { away, bubble, burst, door, effect, hit, hump, iron, type Scene, snarl, step, sweep } from './words';

// The swamp, what lives in it, and the fights there.

/** A frog's throat rattles: each push of air rings in its cheeks, and the cheeks fill. */
function croak({ random }: Scene, time: number, cheeks: number, rattle: number): Float32Array {
  const sound = new Float32Array(seconds(time + 0.06));
  for (let at = 0; at < time; at += (1 + 0.06 * either(random)) / rattle) {
    const place = at / time;
    const push = 0.25 + 0.75 * hump(0.6)(place);
    mix(sound, ringing(cheeks * (0.85 + 0.3 * place), push, 0.05, 0.05), seconds(at));
    mix(sound, ringing(cheeks * 2.3, push * 0.45, 0.025, 0.025), seconds(at));
  }
  return sound;
}

/** One frog begins, close by, and the others join in. */
export const frogs = effect(
  2,
  (scene) => {
    const { put, between } = scene;
    put(croak(scene, 0.2, 620, 62), 0.02, 1);
    put(croak(scene, 0.16, 800, 70), 0.27, 1);
    for (let at = 0.5; at < 1.55; at += between(0.07, 0.17))
      put(croak(scene, between(0.1, 0.24), between(430, 1250), between(40, 85)), at, between(0.12, 0.4));
  },
  rooms.field,
  1.1,
);

/** Something heavy comes through twigs, over a growl. */
export const worgs_1 = effect(
  1.6,
  (scene) => {
    const { put, random, between } = scene;
    put(
      snarl(
        scene,
        1.3,
        (x) => 66 + 34 * hump(0.3)(x),
        (x) => 420 + 420 * hump(0.3)(x),
        (x) => hump(0.14)(x) ** 0.7,
      ),
      0.02,
      5,
    );
    for (let i = 0; i < 26; i++)
      put(burst(random, between(900, 3200), between(0.008, 0.03), { width: 1.6 }), 0.02 + 0.3 * random() ** 1.5, 0.8);
    for (const at of [0.02, 0.08, 0.17]) put(hit(random, [[between(600, 1000), 1.4, 0.05]], 1.8), at, 1.5);
    put(step(random, 1.5, 700, 0.05), 0.3, 1.1);
    put(step(random, 1.3, 800, 0.05), 0.38, 0.8);
  },
  rooms.field,
);

/** Three worgs growl, one after the other, and snap. */
export const worgs_2 = effect(
  1.5,
  (scene) => {
    for (const [at, size, loud] of [
      [0.02, 1, 1],
      [0.26, 1.3, 0.8],
      [0.5, 0.85, 0.9],
    ] as const) {
      const bark = snarl(
        scene,
        0.36,
        (x) => size * (150 + 190 * hump(0.3)(x)),
        (x) => size * (480 + 620 * hump(0.35)(x)),
        hump(0.08),
      );
      scene.put(bark, at, 4.5 * loud);
      scene.put(hit(scene.random, [[1250 * size, 1.2, 0.03]], 2), at + 0.3, 1.2);
    }
  },
  rooms.field,
);

/** A bowstring lets go: its note, and the wood that it slaps. */
function bowstring({ random }: Scene, pitch: number): Float32Array {
  const sound = hit(
    random,
    [1, 2.01, 3.03, 4.07, 5.1].map((ratio, i) => [pitch * ratio, 0.8 / (1 + i * 0.4), 0.3 / (1 + i * 0.35)]),
    0.9,
  );
  mix(sound, burst(random, 1100, 0.012, { width: 1.5 }), 0, 1.2);
  return sound;
}

/** Somebody else's bow. The arrow flies past, a long way, and isn't heard to arrive. */
export const arrow_1 = effect(
  1,
  (scene) => {
    scene.put(bowstring(scene, 294), 0.02, 1.4);
    scene.put(
      sweep(
        scene.random,
        0.5,
        (x) => 4400 - 2600 * x,
        (x) => hump(0.2)(x) ** 1.3,
        6,
      ),
      0.05,
      0.75,
    );
  },
  rooms.field,
);

/** One's own, beside the ear; the arrow stands in something that lives, and trembles. */
export const arrow_2 = effect(
  1.2,
  (scene) => {
    const { put, random } = scene;
    put(bowstring(scene, 165), 0.02, 0.7);
    put(burst(random, 480, 0.035, { width: 1.5 }), 0.15, 3);
    put(burst(random, 170, 0.04, { width: 1.5 }), 0.15, 2.2);
    put(hit(random, [[760, 0.8, 0.06]], 0.6), 0.15, 1);
    for (let i = 0; i < 12; i++) put(hit(random, [[430, 0.5, 0.05]], 0.1), 0.19 + i * 0.027, 0.7 * 0.8 ** i);
    put(
      snarl(
        scene,
        0.4,
        (x) => 210 - 90 * x,
        (x) => 900 - 350 * x,
        hump(0.2),
      ),
      0.3,
      1.6,
    );
  },
  rooms.field,
);

/** Soft ground, reeds that close behind one, and after a while only one's own breath. */
export const run_forest = effect(
  2.2,
  ({ put, random, between }) => {
    for (let i = 0; i < 8; i++) {
      const at = 0.02 + i * 0.25 + between(0, 0.02);
      put(step(random, i % 2 ? 1.2 : 1, 620, 0.05), at, away(at));
      put(
        sweep(random, 0.22, (x) => 2300 + 2600 * x, hump(0.35), 1.2),
        at + 0.03,
        0.9 * away(at),
      );
      for (let leaf = 0; leaf < 5; leaf++)
        put(burst(random, between(2600, 6000), 0.008, { width: 1.6 }), at + between(0.02, 0.2), 0.5 * away(at));
      if (i % 2) put(burst(random, 1250, 0.07, { width: 0.8, swell: 0.08 }), at + 0.06, 0.4);
    }
  },
  rooms.field,
);

/** Running over loose planks, between creaking ropes. */
export const run_bridge = effect(
  2.1,
  ({ put, random, between }) => {
    for (let i = 0; i < 8; i++) {
      const at = 0.02 + i * 0.24 + between(0, 0.02);
      const size = between(0.8, 1.35);
      const plank = () =>
        hit(
          random,
          [
            [265 / size, 0.6, 0.14],
            [540 / size, 1, 0.13],
            [905 / size, 0.9, 0.09],
            [1460 / size, 0.5, 0.05],
          ],
          0.5,
        );
      put(plank(), at, away(at));
      put(plank(), at + between(0.07, 0.1), 0.4 * away(at));
      if (i % 3 === 0)
        for (let creak = 0, gap = 0.022; creak < 12; creak++, gap *= 0.95)
          put(hit(random, [[520 + creak * 22, 0.4, 0.03]], 0.3), at + 0.06 + creak * gap, 0.5 * away(at));
    }
  },
  rooms.field,
  0.7,
);

/** A sword is drawn, slowly. */
export const sword_draw = effect(1.6, ({ put, random }) => {
  put(
    sweep(
      random,
      0.34,
      (x) => 1000 + 4200 * x ** 1.3,
      (x) => Math.min(1, 12 * x, 8 * (1 - x)) * (0.5 + 0.5 * x),
      9,
    ),
    0.02,
    1,
  );
  put(iron(random, 1560, 1.3), 0.33, 0.8);
});

/** A quiet stab through a coat, and a breath that is cut short. */
export const sword_stab = effect(0.9, ({ put, random }) => {
  put(filter(burst(random, 420, 0.035, { width: 1.3, swell: 0.008 }), 'low', 900), 0.02, 3);
  put(filter(burst(random, 210, 0.05, { width: 1.3, swell: 0.008 }), 'low', 900), 0.03, 1.4);
  put(
    sweep(
      random,
      0.26,
      (x) => 900 + 900 * x,
      (x) => (x < 0.85 ? x ** 1.5 : (1 - x) * 5),
      1.6,
    ),
    0.2,
    0.7,
  );
});

/** The blade comes down, something heavy falls into the water, and rings spread. */
export const sword_death = effect(
  2.1,
  (scene) => {
    const { put, random } = scene;
    put(
      sweep(
        random,
        0.2,
        (x) => 2600 - 1700 * x,
        (x) => x ** 0.7 * Math.min(1, 8 * (1 - x)),
        3,
      ),
      0.02,
      1.1,
    );
    put(door(random, 1.8), 0.2, 1.1);
    put(burst(random, 360, 0.04, { width: 1.5 }), 0.2, 2.6);
    for (const [colour, fade, at] of [
      [420, 0.12, 0.5],
      [1100, 0.11, 0.52],
      [2600, 0.08, 0.56],
    ] as const)
      put(burst(random, colour, fade, { width: 1.6, swell: 0.02 }), at, 1.2);
    // Rings on the water reach the reeds, each later and softer, and a few drops fall.
    for (const [at, loud] of [
      [0.85, 0.5],
      [1.3, 0.34],
    ] as const)
      put(
        sweep(random, 0.6, (x) => 480 + 520 * hump(0.4)(x), hump(0.35), 2.5),
        at,
        loud,
      );
    for (const at of [0.78, 0.98, 1.36]) put(bubble(scene), at, 0.5 - at * 0.18);
  },
  rooms.field,
  0.9,
);
