/*
 * Builds the sounds of open-air scenes by layering short noise bursts, noise sweeps and instrument
 * notes in one buffer per effect. The painters add to the scene's `sound`, at times given in
 * seconds, and `effect` takes the result together with its length and, mostly, a room. A `filter`
 * on `sound` works in place on whatever is already there, so the order of calls decides which
 * layers it colours. The fire and the crowd are painters of their own that take a scene, so an
 * effect can lay more on top of them.
 */
import { alto, tenor } from '../instruments/singers';
import { growlingCello } from '../instruments/strings_bowed';
import { flute, oboe, trombone } from '../instruments/winds';
import { filter, mix } from '../sound/filters';
import { rooms } from '../sound/room';
import { speak } from '../voices/speech';
import { away, burst, effect, hump, iron, type Scene, step, sweep, whistle } from './words';

// Weather, fire, feet and crowds.

export const thunder = effect(
  2.4,
  ({ put, random, between }) => {
    // The crack: five bursts 35 ms apart, falling from 1.4 to 0.6.
    for (let i = 0; i < 5; i++)
      put(burst(random, between(700, 2400), 0.03, { width: 2 }), 0.02 + i * 0.035, 1.4 - i * 0.2);
    // The rumble rolls at uneven intervals. Its loudness would reach zero at 2 seconds, so the
    // loop has to end before that; at 1.7 it is still about 0.5.
    for (let at = 0.05; at < 1.7; at += between(0.08, 0.3))
      put(filter(burst(random, between(45, 130), 0.14, { width: 2, swell: 0.03 }), 'low', 260), at, 3.4 * (1 - at / 2));
  },
  rooms.field,
  1.4,
);

/** Burning logs: a soft roar, and sparks at random. */
export function flames({ put, random, between }: Scene, time: number, size = 1) {
  // The roar rises over the first ninth of the time and falls over the last fifth. `size` scales
  // the roar alone, not the sparks.
  put(
    sweep(
      random,
      time,
      (x) => 240 + 90 * Math.sin(21 * x) * Math.sin(8 * x),
      (x) => size * 0.9 * Math.min(1, 9 * x, 5 * (1 - x)),
      0.7,
    ),
    0,
  );
  for (let at = 0.02; at < time - 0.2; at += between(0.004, 0.09)) {
    // The fourth power keeps most sparks tiny: a draw of 0.5 gives 0.06 and a loudness of 0.56, a
    // draw of 0.9 gives 0.66 and 2.1. The same value lengthens the burst, so loud sparks also last
    // longer.
    const spark = random() ** 4;
    put(burst(random, between(1200, 6500), 0.0015 + 0.006 * spark), at, 0.4 + 2.6 * spark);
  }
}
export const fire = effect(2.2, (scene) => flames(scene, 2.2), rooms.field);

/** Running on wet cobbles, out of breath. */
export const running = effect(
  1.9,
  ({ put, random, between }) => {
    for (let i = 0; i < 6; i++) {
      const at = 0.02 + i * 0.265 + between(0, 0.02);
      put(step(random, i % 2 ? 1 : 0.9, 1900, 0.03), at, 0.9 * away(at));
      put(burst(random, 4200, 0.05, { width: 2, swell: 0.015 }), at + 0.02, 0.4 * away(at));
      // A breath on every second step, just after the foot.
      if (i % 2) put(burst(random, 1300, 0.07, { width: 0.8, swell: 0.07 }), at + 0.08, 0.35);
    }
    put(
      sweep(
        random,
        1.8,
        () => 5600,
        (x) => 0.1 * hump(0.5)(x),
        0.5,
      ),
      0,
    );
  },
  rooms.field,
);

/** A shouting crowd; `throat` is how much of their voices comes through the breath. */
export function crowd({ sound, put, random, between }: Scene, time: number, voices: number, throat = 1) {
  const cries = ['Justice!', 'Burn her!', 'My son! My brother!', 'Murderess!', 'Let her burn!'];
  const throats = [tenor, trombone, alto, growlingCello];
  const sung = new Float32Array(sound.length);
  // Four throats and five cries go round at different rates, so a pair comes back only after
  // twenty voices.
  for (let i = 0; i < voices; i++) {
    const singer = throats[i % throats.length]!;
    const low = Math.round(Math.max(singer.range[0], 46) + between(0, 5));
    // Leaves 1.1 seconds for the cry to finish, so `time` has to be longer than that.
    const at = between(0, time - 1.1);
    const pace = between(5, 8);
    // The starts of the notes are squeezed to 0.8 but their lengths are not, which runs the
    // syllables together. Voice, breath and consonant all use the same shifted start; change it in
    // one and they drift apart.
    for (const note of speak(`${i}`, cries[i % cries.length]!, { range: [low, low + 16], pace, lively: 1.3 })) {
      // Shouts slide, and begin with teeth and lips.
      singer.play(
        [
          {
            ...note,
            at: note.at * 0.8 + at,
            from: note.pitch - between(4, 9),
            to: note.pitch - between(1, 6),
            loud: between(0.4, 0.75),
          },
        ],
        sung,
      );
      const mouth = between(600, 1500);
      put(
        sweep(random, note.length + 0.12, (x) => mouth * (1.25 - 0.5 * x), hump(0.3), 1.6),
        note.at * 0.8 + at,
        between(0.5, 1),
      );
      put(burst(random, between(1400, 3800), 0.025, { width: 2, swell: 0.01 }), note.at * 0.8 + at, between(0.2, 0.9));
    }
  }
  // The voices were kept in a buffer of their own so that `throat` can scale them without touching
  // the breath.
  mix(sound, sung, 0, throat);
  // This also colours anything the caller put into the scene earlier, so call `crowd` first and
  // add the rest afterwards.
  filter(sound, 'peak', 900, 0.7, 6);
}
/** An angry crowd, and one woman who is heard above it. */
export const mob = effect(
  2.5,
  (scene) => {
    crowd(scene, 2.3, 26, 0.3);
    scene.put(
      sweep(scene.random, 2.3, (x) => 620 + 120 * Math.sin(17 * x), hump(0.4), 0.6),
      0,
      0.9,
    );
    // Her own buffer, so that the peak lifts her cry and not the crowd already in `sound`.
    const cry = new Float32Array(scene.sound.length);
    alto.play(
      [
        { at: 0.75, length: 0.26, pitch: 69, to: 74, loud: 0.9, leads: true },
        { at: 1.01, length: 0.55, pitch: 76, from: 74, to: 67, loud: 1 },
      ],
      cry,
    );
    scene.put(filter(cry, 'peak', 1500, 0.8, 6), 0);
  },
  rooms.field,
  1,
);

/** An old tomcat complains: a growl that turns into a hiss. */
export const edgardo = effect(1.5, ({ sound, put, random }) => {
  oboe.play(
    [
      { at: 0.02, length: 0.22, pitch: 62, to: 69, loud: 0.7, leads: true },
      { at: 0.24, length: 0.42, pitch: 69, from: 69, to: 58, loud: 0.85 },
    ],
    sound,
  );
  // Has to come before the hiss, which would otherwise be boosted with the growl.
  filter(sound, 'peak', 1500, 1.2, 8);
  put(
    sweep(
      random,
      0.8,
      (x) => 2600 + 1400 * hump(0.2)(x),
      (x) => hump(0.12)(x) ** 0.7,
      1.1,
    ),
    0.55,
    0.45,
  );
});

/** The same tomcat when he is thrown: a short screech. */
export const cat = effect(
  1.2,
  ({ sound, put, random, between }) => {
    oboe.play(
      [
        { at: 0.02, length: 0.12, pitch: 70, to: 79, loud: 0.9, leads: true },
        { at: 0.14, length: 0.38, pitch: 81, from: 79, to: 72, loud: 1 },
      ],
      sound,
    );
    filter(sound, 'peak', 1900, 1.2, 9);
    put(
      sweep(random, 0.55, (x) => 3400 + 1500 * hump(0.2)(x), hump(0.15), 1.1),
      0.12,
      0.8,
    );
    // Three swipes, each of four claws 12 ms apart.
    for (const swipe of [0.3, 0.42, 0.56])
      for (let claw = 0; claw < 4; claw++)
        put(burst(random, between(2400, 4200), 0.014, { width: 1.2 }), swipe + claw * 0.012, 1);
  },
  rooms.hall,
  0.4,
);

/** Early morning: two birds answer each other. */
export const birds = effect(
  1.9,
  ({ sound, put, random, between }) => {
    const call = (at: number, pitches: number[], pace: number) =>
      flute.play(
        pitches.map((pitch, i) => ({
          at: at + i * pace,
          length: pace * 0.7,
          pitch,
          to: pitch + between(-3, 2),
          loud: 0.5,
        })),
        sound,
      );
    call(0.05, [95, 91, 95, 93], 0.11);
    call(0.85, [88, 88, 90], 0.16);
    put(
      sweep(
        random,
        1.8,
        (x) => 900 + 300 * Math.sin(9 * x),
        (x) => 0.12 * hump(0.5)(x),
        0.6,
      ),
      0,
    );
  },
  rooms.field,
  0.9,
);

/** One bird, close by: two long notes, a trill, and the notes again. */
export const bird = effect(
  1.6,
  ({ put }) => {
    const chirp = (at: number, time: number, from: number, to: number, loud = 1) =>
      put(
        whistle(time, (x) => from + (to - from) * x, hump(0.25)),
        at,
        loud,
      );
    chirp(0.02, 0.13, 2350, 3500);
    chirp(0.19, 0.17, 3700, 2640);
    // Each chirp starts 55 ms after the last and lasts 45, so they stay separate; all the while
    // they sink and grow quieter, down to 0.32.
    for (let i = 0; i < 7; i++) chirp(0.42 + i * 0.055, 0.045, 4200 - i * 90, 3300 - i * 90, 0.8 - i * 0.07);
    chirp(1.05, 0.12, 2350, 3500, 0.35);
  },
  rooms.field,
  0.9,
);

/** Leaves, and twigs that break under somebody at these seconds. */
const undergrowth = (time: number, steps: number[]) =>
  effect(
    time,
    ({ put, random, between }) => {
      // The leaves of one step spread over 0.3 seconds. Steps closer than that blur into one
      // rustle, as in `bushes`; wider ones leave pauses, as in `bushes_2`.
      for (const at of steps) {
        for (let i = 0; i < 16; i++)
          put(
            burst(random, between(2200, 6200), between(0.006, 0.03), { width: 1.6, swell: 0.01 }),
            at + between(0, 0.3),
            between(0.2, 0.7),
          );
        put(burst(random, between(1100, 1700), 0.012, { width: 0.8 }), at + 0.12, 1.1);
        put(step(random, 0.5, 900, 0.04), at + 0.1, 0.7);
      }
    },
    rooms.field,
  );

/** Close by, all at once. */
export const bushes = undergrowth(1.3, [0.02, 0.3, 0.62]);
/** Steps in the leaves, behind her. */
export const bushes_2 = undergrowth(1.9, [0.05, 0.8, 1.2]);

/** Beyond the tents: iron on claws, a few voices, and something that howls when it is hit. */
export const battle = effect(
  2.4,
  (scene) => {
    const { sound, put, random, between } = scene;
    crowd(scene, 2.2, 8);
    for (let at = 0.05; at < 1.9; at += between(0.12, 0.4))
      put(iron(random, between(900, 1900), 0.16), at, between(0.2, 0.55));
    growlingCello.play(
      [
        { at: 0.5, length: 0.7, pitch: 57, to: 69, loud: 0.9 },
        { at: 1.35, length: 0.7, pitch: 62, to: 50, loud: 0.9 },
      ],
      sound,
    );
  },
  rooms.field,
  1.2,
);
