import { filter } from '../sound/filters';
import { rooms } from '../sound/room';
import { burst, door, effect, hit, hump, iron, sweep } from './words';

// Doors and what happens at them.

/** A phone plays next to nothing of a door's depth: its panel has to carry the knock. */
const panel = (sound: Float32Array) => filter(filter(sound, 'peak', 900, 0.8, 5), 'shelfLow', 350, 0.7, -7);

/** Two knocks, and a third, impatient one on another board. */
export const knocking = effect(1.3, ({ sound, put, random }) => {
  put(door(random), 0.02, 0.85);
  put(door(random), 0.23, 1);
  put(door(random, 0.82), 0.69, 0.6);
  panel(sound);
});

/** A fist, in the rain, with uneven blows. */
export const knocking_2 = effect(1.5, ({ sound, put, random, between }) => {
  for (const at of [0.02, 0.19, 0.41, 0.78, 0.91, 1.13]) put(door(random, between(1, 1.3)), at, between(0.7, 1));
  panel(sound);
  put(
    sweep(
      random,
      1.5,
      () => 5200,
      () => 0.05,
      0.5,
    ),
    0,
  );
});

/** The barred door of a cell: a key, a bolt, a rusty hinge. */
export const cell = effect(
  2.2,
  ({ put, random }) => {
    put(iron(random, 1900, 0.08), 0.02, 0.35);
    put(iron(random, 2300, 0.07), 0.16, 0.4);
    put(iron(random, 520, 0.5), 0.42, 1);
    put(hit(random, [[240, 1, 0.2]]), 0.43, 0.6);
    // The hinge sticks and slips faster and faster.
    for (let at = 0.78, gap = 0.05; at < 1.4; at += gap, gap = Math.max(0.011, gap * 0.94))
      put(iron(random, 640 + 600 * (at - 0.78), 0.035), at, 0.22);
    put(iron(random, 390, 0.9), 1.47, 0.9);
    put(iron(random, 420, 0.7), 1.61, 0.4);
  },
  rooms.cellar,
  0.9,
);

/** The blade is released, slides down its rails, and hits. */
export const guillo = effect(
  2,
  ({ put, random }) => {
    put(door(random, 0.7), 0.02, 0.5);
    put(
      sweep(
        random,
        0.42,
        (x) => 900 + 3800 * x * x,
        (x) => x ** 1.5,
        5,
      ),
      0.16,
      0.8,
    );
    put(iron(random, 1450, 0.5), 0.56, 0.5);
    put(door(random, 1.9), 0.57, 1.6);
    put(burst(random, 130, 0.05, { width: 2 }), 0.57, 2.5);
    put(door(random, 1.5), 0.74, 0.25);
  },
  rooms.field,
  0.7,
);

/** A blade goes through leather, and a breath stops. */
export const stab = effect(0.9, ({ put, random }) => {
  put(burst(random, 2600, 0.012, { width: 1.4 }), 0.02, 0.6);
  put(burst(random, 620, 0.03, { width: 1.6, swell: 0.006 }), 0.05, 1.6);
  put(burst(random, 240, 0.05, { width: 1.5, swell: 0.004 }), 0.06, 1.4);
  put(
    sweep(
      random,
      0.4,
      (x) => 1500 + 900 * x,
      (x) => 0.5 * hump(0.15)(x),
      1.4,
    ),
    0.14,
  );
});
