import { filter, mix, RATE, seconds } from '../sound/filters';
import { either, randomFrom, type Random } from '../sound/random';
import type { Instrument } from './instrument';
import { ringing } from './struck';

/** Strokes of the hand drum, written as pitches: the middle of the skin, its edge, a fingertip, a scrape. */
export const STROKES = { D: 1, T: 2, k: 3, s: 4 } as const;

/** Where a round skin swings, against its lowest note. */
const skin = [1, 1.593, 2.135, 2.295, 2.653, 2.917, 3.155, 3.5];

export const drum: Instrument = {
  range: [1, 4],
  play(notes, into) {
    const random = randomFrom(`drum ${notes.length}`);
    for (const note of notes) {
      const gain = note.loud ** 1.4;
      const at = seconds(note.at);
      if (note.pitch === STROKES.D) {
        mix(into, stroke(92, [0.7, 0.65, 0.5, 0.5, 0.45, 0.4, 0.35, 0.35], 0.45, 0.5, 700, random), at, gain);
        // The small skin at the other end answers. It is all of the stroke that a phone plays.
        mix(into, stroke(370, [0.8, 0.5, 0.35, 0.25], 0.14, 0, 700, random), at, gain * 0.55);
      }
      if (note.pitch === STROKES.T)
        mix(into, stroke(190, [0.2, 0.7, 0.6, 0.7, 0.5, 0.5, 0.3, 0.3], 0.16, 0.4, 3200, random), at, gain);
      if (note.pitch === STROKES.k)
        mix(into, stroke(235, [0.1, 0.3, 0.5, 0.4, 0.4, 0.3], 0.07, 0.35, 4200, random), at, gain * 1.6);
      if (note.pitch === STROKES.s) mix(into, scrape(random), at, gain * 0.25);
    }
  },
};

function stroke(frequency: number, gains: number[], ring: number, slap: number, colour: number, random: Random) {
  const result = new Float32Array(seconds(ring * 1.3 + 0.05));
  gains.forEach((gain, i) => {
    const place = frequency * skin[i]! * (1 + 0.012 * either(random));
    mix(result, ringing(place, gain, ring / (1 + i * 0.25), ring * 1.2), 0, 0.8);
    // A struck skin is tighter for a moment: a second, higher tone hides in the first milliseconds.
    mix(result, ringing(place * 1.09, gain * 0.6, ring * 0.18, ring), 0, 0.8);
  });
  const noise = new Float32Array(seconds(0.05)).map((_, i) => either(random) * Math.exp(-i / (0.006 * RATE)));
  mix(result, filter(noise, 'band', colour, 0.7), 0, slap * 2.5);
  for (let i = 0; i < 40; i++) result[i]! *= i / 40;
  return result;
}

function scrape(random: Random) {
  const noise = new Float32Array(seconds(0.22)).map(
    (_, i, all) => either(random) * Math.sin((Math.PI * i) / all.length) ** 2 * (0.6 + 0.4 * Math.sin(i / 90)),
  );
  return filter(noise, 'band', 2600, 0.8);
}
