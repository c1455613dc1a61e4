import { filter, mix, RATE, seconds } from '../sound/filters';
import { either, randomFrom, type Random } from '../sound/random';
import type { Instrument } from './instrument';
import { ringing } from './struck';

/** Strokes of the hand drum, written as pitches: the middle of the skin, its edge, a fingertip, a scrape. */
export const STROKES = { D: 1, T: 2, k: 3, s: 4 } as const;

/** Where a round skin swings, against its lowest note. */
const skin = [1, 1.593, 2.135, 2.295, 2.653, 2.917, 3.155, 3.5];

interface Stroke {
  /** Of the skin's lowest note. */
  hertz: number;
  /** How much of each of its notes one hears, from the lowest up. */
  gains: number[];
  /** Seconds until it has died away. */
  ring: number;
  /** How much of the palm one hears, and at which pitch. */
  slap: number;
  colour: number;
  /** Seconds that the hand stays on the skin: without it all its notes begin at once, which is a click. */
  touch: number;
}

const middle: Stroke = {
  hertz: 92,
  gains: [0.7, 0.65, 0.5, 0.5, 0.45, 0.4, 0.35, 0.35],
  ring: 0.45,
  slap: 0.5,
  colour: 700,
  touch: 0.0035,
};
/** The small skin at the other end answers the middle. It is all of that stroke that a phone plays. */
const otherEnd: Stroke = { hertz: 370, gains: [0.8, 0.5, 0.35, 0.25], ring: 0.14, slap: 0, colour: 700, touch: 0.002 };
const edge: Stroke = {
  hertz: 190,
  gains: [0.2, 0.7, 0.6, 0.7, 0.5, 0.5, 0.3, 0.3],
  ring: 0.16,
  slap: 0.4,
  colour: 3200,
  touch: 0.0015,
};
const fingertip: Stroke = {
  hertz: 235,
  gains: [0.1, 0.3, 0.5, 0.4, 0.4, 0.3],
  ring: 0.07,
  slap: 0.35,
  colour: 4200,
  touch: 0.0015,
};

export const drum: Instrument = {
  range: [1, 4],
  play(notes, into) {
    const random = randomFrom(`drum ${notes.length}`);
    for (const note of notes) {
      const gain = note.loud ** 1.4;
      const at = seconds(note.at);
      if (note.pitch === STROKES.D) {
        mix(into, stroke(middle, random), at, gain);
        mix(into, stroke(otherEnd, random), at, gain * 1.8);
      }
      if (note.pitch === STROKES.T) mix(into, stroke(edge, random), at, gain);
      if (note.pitch === STROKES.k) mix(into, stroke(fingertip, random), at, gain * 1.2);
      if (note.pitch === STROKES.s) mix(into, scrape(random), at, gain * 0.25);
    }
  },
};

function stroke({ hertz, gains, ring, slap, colour, touch }: Stroke, random: Random) {
  const result = new Float32Array(seconds(ring * 1.3 + 0.05));
  gains.forEach((gain, i) => {
    const place = hertz * skin[i]! * (1 + 0.012 * either(random));
    mix(result, ringing(place, gain, ring / (1 + i * 0.25), ring * 1.2), 0, 0.8);
    // A struck skin is tighter for a moment: a second, higher tone hides in the first milliseconds.
    mix(result, ringing(place * 1.09, gain * 0.6, ring * 0.18, ring), 0, 0.8);
  });
  const noise = new Float32Array(seconds(0.05)).map((_, i) => either(random) * Math.exp(-i / (0.006 * RATE)));
  mix(result, filter(noise, 'band', colour, 0.7), 0, slap * 2.5);
  const touching = seconds(touch);
  for (let i = 0; i < touching; i++) result[i]! *= Math.sin((Math.PI / 2) * (i / touching)) ** 2;
  return result;
}

function scrape(random: Random) {
  const noise = new Float32Array(seconds(0.22)).map(
    (_, i, all) => either(random) * Math.sin((Math.PI * i) / all.length) ** 2 * (0.6 + 0.4 * Math.sin(i / 90)),
  );
  return filter(noise, 'band', 2600, 0.8);
}
