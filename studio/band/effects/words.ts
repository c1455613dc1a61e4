import type { Recipe } from '../../order';
import { coefficients, fadeOut, filter, mix, RATE, seconds } from '../sound/filters';
import { finish, type Kind } from '../sound/finish';
import { either, type Random, randomFrom } from '../sound/random';
import { reverberate, type Room, rooms } from '../sound/room';
import { ringing } from '../instruments/struck';

// What effects are made of: bursts of noise, things that ring, things that pass by.

/** A recording in the making: sounds are put into it at a second. */
export class Scene {
  readonly sound: Float32Array;
  constructor(
    time: number,
    readonly random: Random,
  ) {
    this.sound = new Float32Array(seconds(time));
  }
  put = (sound: Float32Array, at: number, gain = 1) => mix(this.sound, sound, seconds(at), gain);
  /** A number somewhere between two, never the same twice. */
  between = (low: number, high: number) => low + (high - low) * this.random();
}

const recorder =
  (kind: Kind) =>
  (time: number, build: (scene: Scene) => void, room: Room = rooms.parlour, wet = 0.5): Recipe =>
  (_, { out }) => {
    const scene = new Scene(time, randomFrom(out.replace(/.*\//, '')));
    build(scene);
    const [left, right] = reverberate([scene.sound], room);
    const sides = [left, right].map((side) => {
      const sound = scene.sound.slice();
      mix(sound, side, 0, wet);
      return fadeOut(sound, 0.25);
    });
    return finish(sides, kind);
  };
/** An effect: how long it lasts, what happens in it, where, and how much of the place is heard. */
export const effect = recorder('effect');
export const signal = recorder('interface');

/** Noise of one colour that is there at once and dies away: a slap, a splash, a breath. */
export function burst(random: Random, colour: number, fade: number, { width = 1, swell = 0.002 } = {}): Float32Array {
  const sound = new Float32Array(seconds(swell + fade * 5));
  for (let i = 0; i < sound.length; i++) {
    const t = i / RATE;
    sound[i] = either(random) * Math.min(1, t / swell) * Math.exp(-Math.max(0, t - swell) / fade);
  }
  return filter(sound, 'band', colour, 1 / width);
}

/**
 * Noise whose colour moves, as when something flies past: hertz over time, loudness over time (0 to 1).
 * `source` gives other samples than noise, for a throat whose mouth moves.
 */
export function sweep(
  random: Random,
  time: number,
  colour: (place: number) => number,
  loud: (place: number) => number,
  sharp = 2,
  source = () => either(random),
): Float32Array {
  const sound = new Float32Array(seconds(time));
  let [s1, s2] = [0, 0];
  for (let start = 0; start < sound.length; start += 64) {
    const place = start / sound.length;
    const [b0, , b2, a1, a2] = coefficients('band', colour(place), sharp);
    const gain = loud(place) * Math.sqrt(sharp);
    for (let i = start; i < Math.min(start + 64, sound.length); i++) {
      const x = source();
      const y = b0 * x + s1;
      s1 = -a1 * y + s2;
      s2 = b2 * x - a2 * y;
      sound[i] = y * gain;
    }
  }
  return sound;
}

/** A tone that glides: hertz over time, loudness over time (0 to 1). */
export function whistle(time: number, pitch: (place: number) => number, loud: (place: number) => number): Float32Array {
  let phase = 0;
  return new Float32Array(seconds(time)).map((_, i, { length }) => {
    phase += (2 * Math.PI * pitch(i / length)) / RATE;
    return Math.sin(phase) * loud(i / length);
  });
}

/** An animal's throat: hertz of its voice and of the open mouth over time. */
export function snarl(
  { random }: Scene,
  time: number,
  voice: (place: number) => number,
  mouth: (place: number) => number,
  loud: (place: number) => number,
): Float32Array {
  const throat = () => {
    let [i, phase, pace, push] = [0, 0, 1, 1];
    return () => {
      phase += (voice(i++ / seconds(time)) * pace) / RATE;
      if (phase >= 1) {
        // No two pushes are alike, and every other one is half swallowed.
        phase -= 1;
        pace = 1 + 0.12 * either(random);
        push = push > 0.7 ? 0.3 + 0.3 * random() : 1;
      }
      return push * (1 - phase) ** 3 * (1 + 0.7 * either(random));
    };
  };
  const sound = sweep(random, time, mouth, loud, 2.5, throat());
  mix(
    sound,
    sweep(random, time, (x) => mouth(x) * 2.7, loud, 3, throat()),
    0,
    0.7,
  );
  return sound;
}

/** Air under water: a small tone that rises as the bubble shrinks. */
export function bubble({ between }: Scene): Float32Array {
  const [low, time] = [between(270, 780), between(0.04, 0.1)];
  return whistle(time, (x) => low * (1 + 1.3 * x ** 2), hump(0.15));
}

/** Something solid that was hit: its tones [hertz, strength, seconds], each a little off every time. */
export function hit(random: Random, tones: [number, number, number][], knock = 0.3): Float32Array {
  const sound = new Float32Array(seconds(Math.max(...tones.map(([, , ring]) => ring)) * 1.2));
  for (const [frequency, gain, ring] of tones)
    mix(sound, ringing(frequency * (1 + 0.02 * either(random)), gain, ring, ring * 1.2), 0);
  mix(sound, burst(random, tones[0]![0] * 4, 0.004, { width: 2 }), 0, knock);
  return sound;
}

/** Rises to 1 and falls again: `peak` says where, from 0 to 1. */
export const hump = (peak: number) => (place: number) =>
  Math.sin((Math.PI / 2) * (place < peak ? place / peak : (1 - place) / (1 - peak))) ** 2;

export const door = (random: Random, size = 1) =>
  hit(
    random,
    [
      [96 / size, 0.4, 0.16],
      [178 / size, 0.45, 0.13],
      [312 / size, 0.55, 0.09],
      [505 / size, 0.9, 0.08],
      [890 / size, 1.15, 0.06],
      [1400 / size, 0.9, 0.04],
    ],
    0.9,
  );

export const iron = (random: Random, pitch: number, ring = 0.5) =>
  hit(
    random,
    [1, 1.47, 2.09, 2.56, 3.39, 4.08, 5.21].map((ratio, i) => [
      pitch * ratio,
      0.5 / (1 + i * 0.35),
      ring / (1 + i * 0.3),
    ]),
    0.8,
  );

/** How loud a runner's feet are at a second: softer before the first one is over, for then somebody may speak. */
export const away = (at: number) => Math.min(1, Math.max(0.25, 1 - (at - 0.6) * 1.7));

/** A foot on the ground: its weight first, then what lies under it. */
export function step(random: Random, weight: number, ground: number, loose = 0.03): Float32Array {
  const sound = new Float32Array(seconds(0.3));
  mix(sound, burst(random, 75 + 50 / weight, 0.03, { width: 1.5, swell: 0.006 }), 0, 2.2 * weight);
  mix(sound, burst(random, ground, loose, { width: 1.6, swell: 0.004 }), seconds(0.008), 0.7);
  mix(sound, burst(random, ground * 1.3, loose * 0.6, { width: 1.6 }), seconds(0.06 + 0.02 * random()), 0.35);
  return sound;
}
