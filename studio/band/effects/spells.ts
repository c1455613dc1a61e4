/*
 * Layers short synthesized sounds into one scene buffer per effect, placed by start second, before
 * the recorder adds the room's echo. Noise, strikes and glides go through `put`, while instruments
 * write their notes straight into `scene.sound`, so both kinds mix in the same samples. The random
 * source is seeded from the output's file name and shared by all steps of a scene: a repeated
 * build sounds the same, but adding, removing or reordering a draw changes what follows it.
 */
import type { Note } from '../instruments/instrument';
import { bells, celesta } from '../instruments/struck';
import { glasses, harmonium } from '../instruments/winds';
import { RATE, seconds } from '../sound/filters';
import { either } from '../sound/random';
import { rooms } from '../sound/room';
import { flames } from './outdoors';
import { burst, effect, hit, hump, iron, type Scene, sweep, whistle } from './words';

// What witches throw, and the gates that they go through.

const chord = (pitches: number[], at: number, length: number, loud: number, gap = 0) =>
  pitches.map((pitch, i): Note => ({ at: at + i * gap, length, pitch, loud }));

/** Lightning from a hand: a crack, and a buzz that jumps about while it looks for the ground. */
function lightning({ put, random, between }: Scene, at: number, time: number, loud = 1) {
  put(burst(random, 3200, 0.012, { width: 2 }), at, 2.4 * loud);
  put(burst(random, 900, 0.03, { width: 2 }), at, 2 * loud);
  const buzz = new Float32Array(seconds(time));
  // `phase` runs from 0 to 1 once per pulse, at `pace` hertz: 110 gives a pulse about every 9 ms.
  let [phase, pace, push] = [0, 110, 1];
  for (let i = 0; i < buzz.length; i++) {
    phase += pace / RATE;
    if (phase >= 1) {
      // Subtracting 1 instead of resetting to 0 keeps the overshoot, so the pitch stays true
      // between samples.
      phase -= 1;
      // About a quarter of the pulses nearly drop out, and about one in eight changes the pace,
      // which makes the buzz stutter and jump.
      push = random() < 0.25 ? 0.1 : between(0.5, 1);
      if (random() < 0.12) pace = between(85, 190);
    }
    const place = i / buzz.length;
    // The ninth power squeezes each pulse into a click: at phase 0.1 some 39% is left, at 0.5 only
    // 0.2%. The last factor brings the whole buzz down to nothing by its end.
    buzz[i] = push * either(random) * (1 - phase) ** 9 * (1 - place) ** 0.8;
  }
  put(buzz, at, 1.4 * loud);
  for (let spark = 0; spark < time * 30; spark++)
    put(burst(random, between(2500, 7500), 0.003), at + time * random(), between(0.3, 1.2) * loud);
}

/** A short bolt. */
export const zap = effect(1, (scene) => lightning(scene, 0.02, 0.7), rooms.hall, 0.6);

/** Lightning that takes hold, and a tone that stays. */
export const magic_zap = effect(
  1.9,
  (scene) => {
    lightning(scene, 0.02, 0.35, 0.8);
    glasses.play(chord([64, 69, 71, 76], 0.1, 1, 0.6, 0.03), scene.sound);
    celesta.play(chord([88, 86, 83, 81], 0.06, 0.4, 0.5, 0.07), scene.sound);
  },
  rooms.cellar,
  0.8,
);

/** She is paralysed: arms, knees and tongue are notes that slow down one after the other. */
export const para = effect(
  1.9,
  (scene) => {
    const { put, sound } = scene;
    lightning(scene, 0.02, 0.2, 0.6);
    // Each tone sinks an octave, fastest at first: 1760 is already at about 990 halfway and ends
    // at 880. The wobble slows to a halt in the middle, then quickens again.
    for (const [at, from] of [
      [0.08, 1760],
      [0.24, 1320],
      [0.4, 990],
    ] as const)
      put(
        whistle(
          0.9,
          (x) => from * (0.5 + 0.5 * (1 - x) ** 3) * (1 + 0.02 * Math.sin(150 * x * (1 - x))),
          (x) => hump(0.06)(x),
        ),
        at,
        0.35,
      );
    // Two notes a semitone apart rub against each other, and stop at 1.3 seconds, when the last
    // glide ends.
    glasses.play(chord([64, 65], 0.6, 0.7, 0.6), sound);
  },
  rooms.hall,
  0.7,
);

/** A greatsword hits a spell, which rings on. */
export const sword_spell = effect(
  1.9,
  ({ put, random, sound }) => {
    // The swing is loudest at its very end, 0.26, so the iron at 0.25 must stay there to cover the
    // abrupt stop.
    put(
      sweep(
        random,
        0.24,
        (x) => 600 + 1700 * x,
        (x) => x ** 1.5,
        3,
      ),
      0.02,
      0.8,
    );
    put(iron(random, 587, 0.9), 0.25, 1.3);
    put(iron(random, 1180, 0.5), 0.26, 0.8);
    bells.play(chord([76, 81, 83], 0.26, 0.8, 0.5), sound);
    glasses.play(chord([76, 81, 83], 0.3, 0.8, 0.7), sound);
  },
  rooms.cellar,
  0.7,
);

/** A jet of fire. */
export const fire_spell = effect(
  2.2,
  (scene) => {
    const { put, random, sound } = scene;
    put(burst(random, 260, 0.1, { width: 1.5, swell: 0.02 }), 0.12, 3.5);
    put(
      sweep(random, 1, (x) => 350 + 2200 * hump(0.25)(x), hump(0.2), 0.9),
      0.02,
      2.2,
    );
    // Both notes start a semitone apart, and the upper one bends down until they meet.
    glasses.play(
      [
        { at: 0.15, length: 1.1, pitch: 77, to: 76, loud: 0.6 },
        { at: 0.15, length: 1.1, pitch: 76, loud: 0.6 },
      ],
      sound,
    );
    flames(scene, 2.1, 0.8);
  },
  rooms.hall,
  0.5,
);

/** Somebody falls into the burning lake, which flares up. */
export const fire_kill = effect(
  2.6,
  (scene) => {
    const { put, random, between } = scene;
    put(
      sweep(
        random,
        0.75,
        (x) => 2100 - 1500 * x,
        (x) => (1 - 0.6 * x) * Math.min(1, 9 * x, 9 * (1 - x)),
        4,
      ),
      0.02,
      0.8,
    );
    put(burst(random, 170, 0.14, { width: 1.5, swell: 0.02 }), 0.78, 4);
    put(burst(random, 520, 0.12, { width: 1.5, swell: 0.02 }), 0.78, 3);
    put(
      sweep(random, 1.5, (x) => 350 + 1900 * hump(0.18)(x), hump(0.15), 0.8),
      0.76,
      2,
    );
    for (let i = 0; i < 70; i++) {
      // Cubing keeps most sparks small: a draw of 0.5 gives 0.125, so gain 0.75 out of at most
      // 2.5. The power on the start time crowds them towards the flare.
      const spark = random() ** 3;
      put(burst(random, between(1300, 6500), 0.002 + 0.006 * spark), 0.85 + 1.3 * random() ** 1.3, 0.5 + 2 * spark);
    }
  },
  rooms.hall,
  0.6,
);

/** A gate opens: a chord that grows from its middle outwards. */
export const portal = effect(
  2.6,
  ({ put, random, sound }) => {
    [[64], [62, 69], [57, 71], [52, 76]].forEach((pitches, i) => {
      const at = 0.03 + i * 0.24;
      // Later pairs get shorter notes, so that all of them let go together at 1.9 seconds.
      harmonium.play(chord(pitches, at, 1.9 - at, 0.55 + 0.1 * i), sound);
      glasses.play(
        chord(
          pitches.map((pitch) => Math.max(60, pitch) + 12),
          at,
          1.8 - at,
          0.4,
        ),
        sound,
      );
    });
    put(
      sweep(random, 2.2, (x) => 300 + 1900 * x ** 1.5, hump(0.6), 1.6),
      0,
      0.9,
    );
    put(hit(random, [[165, 1, 0.8]], 0.2), 0.76, 0.8);
  },
  rooms.cave,
  0.6,
);

/** He vanishes: the air claps shut, and a little soot falls. */
export const poof = effect(
  1.3,
  ({ put, random, between }) => {
    put(burst(random, 210, 0.06, { width: 1.6, swell: 0.006 }), 0.02, 4);
    put(burst(random, 750, 0.05, { width: 1.6, swell: 0.006 }), 0.02, 2.6);
    // The rush swells until shortly before 0.46 and is then cut off, just as the knock at 0.45
    // lands.
    put(
      sweep(
        random,
        0.34,
        (x) => 700 + 2800 * x,
        (x) => x ** 1.4 * Math.min(1, 14 * (1 - x)),
        2,
      ),
      0.12,
      1,
    );
    put(hit(random, [[520, 1, 0.05]], 0.6), 0.45, 0.7);
    for (let i = 0; i < 16; i++)
      put(burst(random, between(3000, 7500), 0.004), 0.5 + between(0, 0.5), between(0.1, 0.4));
  },
  rooms.hall,
  0.5,
);
