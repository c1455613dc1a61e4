import { type Sustained, sustained } from './sustained';

/** A hill around a frequency: how a tube, a bell or a mouth favours some overtones. */
const hill = (frequency: number, centre: number, width: number) =>
  Math.exp(-((Math.log2(frequency / centre) / width) ** 2 / 2));
/** Overtones above the edge fade the faster, the steeper it is. */
const below = (frequency: number, edge: number, steep: number) => 1 / (1 + (frequency / edge) ** steep);

/** A low note stands on its overtones, for a phone plays nearly nothing below 350 hertz: how much of each one is left. */
const lifted = (k: number, frequency: number, by = 0.65) => (k === 1 ? 1 - by * below(frequency, 420, 4) : 1);

/** A closed tube: the odd overtones carry the low notes, the even ones join higher up. */
export const clarinet = sustained({
  range: [50, 91],
  overtone(k, frequency, strength, pitch) {
    const even = 0.05 + 0.45 * Math.min(1, Math.max(0, (pitch - 62) / 16)) + 0.06 * k;
    const level = k ** -(1.5 - 0.75 * strength) * below(frequency, 1300 + 2200 * strength, 2.4);
    return lifted(k, frequency) * level * (k % 2 ? 1 : Math.min(0.9, even)) * (1 + 0.5 * hill(frequency, 1500, 0.4));
  },
  attack: 0.055,
  release: 0.07,
  vibrato: { width: 5, rate: 4.8, loudness: 0.03 },
  air: { gain: 0.034, frequency: 2300, chiff: 1 },
  glide: 0.035,
});

export const oboe = sustained({
  range: [58, 89],
  overtone: (k, frequency, strength) =>
    k ** -(0.9 - 0.3 * strength) *
    (0.35 + 1.6 * hill(frequency, 1150, 0.35) + 1.1 * hill(frequency, 2900, 0.25)) *
    below(frequency, 3800 + 2500 * strength, 4),
  attack: 0.04,
  release: 0.06,
  vibrato: { width: 12, rate: 5.4, loudness: 0.08 },
  air: { gain: 0.024, frequency: 3000, chiff: 1.2 },
  glide: 0.035,
});

export const bassoon = sustained({
  range: [34, 72],
  overtone: (k, frequency, strength) =>
    k ** -(0.8 - 0.3 * strength) *
    (0.3 + 1.9 * hill(frequency, 470, 0.4) + 0.7 * hill(frequency, 1150, 0.35)) *
    below(frequency, 1700 + 2300 * strength, 3),
  attack: 0.04,
  release: 0.07,
  vibrato: { width: 8, rate: 5 },
  air: { gain: 0.03, frequency: 1500, chiff: 1.5 },
  glide: 0.04,
});

export const flute = sustained({
  range: [55, 96],
  overtone: (k, frequency, strength) =>
    lifted(k, frequency) *
    ([0, 1, 0.5 + 0.4 * strength, 0.16 + 0.3 * strength, 0.05 + 0.16 * strength, 0.03, 0.015][k] ??
      0.008 * below(frequency, 4000, 3)),
  attack: 0.07,
  release: 0.1,
  vibrato: { width: 9, rate: 4.9, loudness: 0.14 },
  air: { gain: 0.08, frequency: 2300, chiff: 1.6 },
  glide: 0.04,
});

export const recorder = sustained({
  range: [60, 98],
  overtone: (k, frequency, strength) =>
    lifted(k, frequency, 0.85) * ([0, 1, 0.06 + 0.1 * strength, 0.22, 0.03, 0.07, 0.01, 0.02][k] ?? 0),
  attack: 0.03,
  release: 0.045,
  vibrato: { width: 5, rate: 5.2, loudness: 0.05 },
  air: { gain: 0.06, frequency: 2600, chiff: 3 },
  glide: 0.03,
});

/** Brass grows brighter the harder it is blown; the mute pinches it. */
const brass = (edge: number, mute?: number) => (k: number, frequency: number, strength: number) =>
  k ** -0.45 *
  below(frequency, edge * (0.5 + 2.6 * strength * strength), 3.2) *
  (mute ? 0.12 + hill(frequency, mute, 0.45) : 1 + 0.5 * hill(frequency, edge * 1.1, 0.4));

export const trumpet = sustained({
  range: [54, 84],
  overtone: brass(1300),
  attack: 0.035,
  release: 0.06,
  vibrato: { width: 10, rate: 5.6, loudness: 0.05 },
  air: { gain: 0.02, frequency: 2800, chiff: 1.5 },
  glide: 0.03,
  scoop: 25,
});

export const trombone = sustained({
  range: [38, 70],
  overtone: brass(620),
  attack: 0.05,
  release: 0.08,
  vibrato: { width: 9, rate: 5.1, loudness: 0.04 },
  air: { gain: 0.025, frequency: 1200, chiff: 1.5 },
  slide: 1,
  glide: 0.09,
  scoop: 30,
});

export const mutedHorn = sustained({
  range: [38, 74],
  overtone: brass(900, 1500),
  attack: 0.03,
  release: 0.05,
  vibrato: { width: 6, rate: 5.3 },
  air: { gain: 0.015, frequency: 2000, chiff: 2 },
  glide: 0.04,
  scoop: 35,
});

const harmoniumMake: Sustained = {
  range: [36, 84],
  overtone: (k, frequency, strength) =>
    k ** -(1.05 - 0.25 * strength) * (0.6 + hill(frequency, 700, 0.6)) * below(frequency, 1900 + 1800 * strength, 2.6),
  attack: 0.09,
  release: 0.12,
  vibrato: { width: 2, rate: 2.3, loudness: 0.05 },
  air: { gain: 0.012, frequency: 1500 },
  glide: 0.06,
  apart: true,
  unison: { players: 2, cents: 2.5 },
};

/** Free reeds, two for each key and not quite in tune, under a hand that pumps the bellows. */
export const harmonium = sustained(harmoniumMake);

/** The same after forty years in a damp chapel. */
export const leakingHarmonium = sustained({
  ...harmoniumMake,
  attack: 0.06,
  vibrato: { width: 14, rate: 6.3, loudness: 0.2 },
  air: { gain: 0.11, frequency: 1900 },
  unison: { players: 2, cents: 11 },
  scoop: 40,
});

/** A reed without a pipe: thin, dry, cracked. */
export const dryReed = sustained({
  range: [52, 84],
  overtone: (k, frequency) => k ** -0.35 * (0.15 + hill(frequency, 1900, 0.4)) * below(frequency, 5200, 4),
  attack: 0.015,
  release: 0.03,
  vibrato: { width: 6, rate: 7 },
  air: { gain: 0.09, frequency: 3300, chiff: 2 },
  glide: 0.02,
  rough: { depth: 0.55, rate: 43 },
});

/** Wet fingers on the rims of glasses. */
export const glasses = sustained({
  range: [60, 96],
  overtone: (k, _frequency, strength) => [0, 1, 0.07 + 0.15 * strength, 0.12, 0.02, 0.04][k] ?? 0,
  attack: 0.11,
  release: 0.35,
  vibrato: { width: 4, rate: 4.2, loudness: 0.12 },
  air: { gain: 0.035, frequency: 4200 },
  glide: 0.09,
  apart: true,
});
