/*
 * Makes four bowed instruments from one formula and a set of body resonances for each. The formula
 * weighs the overtones that `sustained` builds its waves from; the resonances then colour the
 * mixed sound of all notes at once, beside a share of the dry one.
 */
import { type Sustained, sustained } from './sustained';

/**
 * The sine nearly vanishes around overtones 9 and 17, and the 0.25 keeps them from dropping out.
 * Strength flattens the fall over the overtones and raises the frequency at which the last factor
 * is a half: with an edge of 2400, from 1440 hertz at 0 to 4080 at 1.
 */
const bowed = (edge: number) => (k: number, frequency: number, strength: number) =>
  (Math.abs(Math.sin(Math.PI * k * 0.115)) + 0.25) *
  k ** -(1.15 - 0.25 * strength) *
  (1 / (1 + (frequency / (edge * (0.6 + 1.1 * strength))) ** 2.5));

/**
 * Two instruments share these settings, so a change here reaches `growlingCello` too unless it
 * sets its own. Its `air` replaces this one whole, which is why it repeats `chiff`.
 */
const celloMake: Sustained = {
  range: [36, 76],
  overtone: bowed(2400),
  attack: 0.085,
  release: 0.13,
  vibrato: { width: 16, rate: 5.1, loudness: 0.05 },
  air: { gain: 0.05, frequency: 2100, chiff: 0.8 },
  slide: 0.2,
  glide: 0.055,
  scoop: 8,
  body: {
    dry: 0.45,
    resonances: [
      [104, 8, 0.35],
      [178, 9, 0.4],
      [226, 8, 0.45],
      [312, 9, 0.4],
      [418, 9, 0.45],
      [590, 8, 0.5],
      [835, 7, 0.4],
      [1240, 6, 0.45],
      [1780, 5, 0.4],
      [2350, 4, 0.45],
      [3300, 4, 0.25],
    ],
  },
};

export const cello = sustained(celloMake);

/** The bow is pressed until the string complains. */
export const growlingCello = sustained({
  ...celloMake,
  rough: { depth: 0.38, rate: 31 },
  air: { gain: 0.08, frequency: 1600, chiff: 1.2 },
  slide: 1,
  glide: 0.08,
  scoop: 35,
});

export const viola = sustained({
  range: [48, 84],
  overtone: bowed(2900),
  attack: 0.07,
  release: 0.1,
  vibrato: { width: 17, rate: 5.5, loudness: 0.06 },
  air: { gain: 0.05, frequency: 2500, chiff: 0.8 },
  slide: 0.25,
  glide: 0.05,
  scoop: 10,
  body: {
    dry: 0.45,
    resonances: [
      [225, 8, 0.45],
      [350, 9, 0.45],
      [440, 8, 0.4],
      [640, 8, 0.5],
      [950, 7, 0.5],
      [1350, 6, 0.35],
      [2100, 5, 0.5],
      [3000, 4, 0.3],
    ],
  },
});

export const fiddle = sustained({
  range: [55, 96],
  overtone: bowed(3600),
  attack: 0.05,
  release: 0.08,
  vibrato: { width: 15, rate: 5.8, loudness: 0.06 },
  air: { gain: 0.05, frequency: 3100, chiff: 1 },
  slide: 0.3,
  glide: 0.045,
  scoop: 14,
  body: {
    dry: 0.45,
    resonances: [
      [280, 8, 0.45],
      [460, 9, 0.5],
      [550, 8, 0.45],
      [850, 8, 0.4],
      [1250, 6, 0.4],
      [2500, 4, 0.6],
      [3800, 4, 0.3],
    ],
  },
});
