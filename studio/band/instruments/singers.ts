/*
 * Builds two sung instruments whose overtones are weighed by the resonances of a mouth that opens
 * as the tone grows stronger. `sustained` asks for these weights at a few fixed strengths and
 * blends the resulting waves while a note sounds.
 */
import { sustained } from './sustained';

/**
 * One width away from its centre, a peak still adds half its gain.
 */
type Vowel = [frequency: number, width: number, gain: number][];

// A soft note is sung on "oo", a strong one opens to "ah".
const vowels: Record<'alto' | 'tenor', [Vowel, Vowel]> = {
  alto: [
    [
      [350, 90, 1],
      [760, 110, 0.32],
      [2700, 220, 0.04],
      [3400, 300, 0.03],
    ],
    [
      [770, 110, 1],
      [1170, 130, 0.6],
      [2830, 200, 0.18],
      [3600, 260, 0.12],
    ],
  ],
  tenor: [
    [
      [340, 80, 1],
      [680, 100, 0.35],
      [2400, 200, 0.05],
      [3000, 250, 0.04],
    ],
    [
      [640, 100, 1],
      [1080, 120, 0.6],
      [2500, 180, 0.25],
      [2950, 220, 0.2],
    ],
  ],
};

const singer = (voice: 'alto' | 'tenor', range: [number, number]) =>
  sustained({
    range,
    overtone(k, frequency, strength) {
      const mouth = (vowel: Vowel) =>
        vowel.reduce((sum, [centre, width, gain]) => sum + gain / (1 + ((frequency - centre) / width) ** 2), 0.012);
      // Stays 0 up to a strength of 0.25 and reaches 1 at 0.875; 0.5 gives 0.4, so 60% of the
      // first vowel and 40% of the second.
      const open = Math.min(1, Math.max(0, (strength - 0.25) * 1.6));
      return k ** -(0.95 - 0.3 * strength) * (mouth(vowels[voice][0]) * (1 - open) + mouth(vowels[voice][1]) * open);
    },
    attack: 0.13,
    release: 0.2,
    vibrato: { width: 26, rate: 5.2, loudness: 0.07 },
    air: { gain: 0.045, frequency: 2600 },
    slide: 0.5,
    glide: 0.09,
    scoop: 22,
    unison: { players: 2, cents: 5 },
  });

export const alto = singer('alto', [53, 77]);
export const tenor = singer('tenor', [45, 69]);
