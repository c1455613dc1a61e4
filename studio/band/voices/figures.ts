import { carrying } from '../instruments/carrying';
import type { Instrument } from '../instruments/instrument';
import { cello, fiddle, growlingCello, viola } from '../instruments/strings_bowed';
import { bass, lute, mandolin } from '../instruments/strings_plucked';
import { celesta, jewsHarp, talkingDrum, wood } from '../instruments/struck';
import {
  bassoon,
  clarinet,
  dryReed,
  flute,
  glasses,
  leakingHarmonium,
  mutedHorn,
  oboe,
  recorder,
  trombone,
  trumpet,
} from '../instruments/winds';
import type { Manner } from './speech';

export interface Figure extends Manner {
  plays: Instrument;
}

/** The string complains an octave higher, too. */
const razesCello = carrying(growlingCello, { above: [[12, 0.5]], low: -8 });
/** A skin over a small bowl: what it says is in its overtones. */
const jarlansDrum = carrying(talkingDrum, {
  above: [
    [12, 0.9],
    [19, 0.6],
    [28, 0.35],
  ],
  low: -8,
});
/** He tiptoes on the lowest strings, and is plucked rather than bowed: whoever knocks at his door outranks him. */
const jailersBass = carrying(bass, {
  above: [
    [12, 0.7],
    [24, 0.3],
  ],
  low: -8,
});

/** Who speaks with which instrument, by the name that a voice file begins with. */
export const figures: Record<string, Figure> = {
  raze: {
    plays: razesCello,
    range: [40, 60],
    pace: 5.3,
    talks: 1.2,
    clipped: 0.1,
    lively: 0.9,
    // He bows, as in "Vanishing".
    motto: [
      [52, 2],
      [48, 1],
      [47, 0.5],
      [48, 0.8],
    ],
  },
  razey: { plays: recorder, range: [69, 86], pace: 4.2, lively: 0.6 },
  pebble: { plays: recorder, range: [67, 91], pace: 7.5, clipped: 0.6, lively: 1.2 },
  orchid: {
    plays: carrying(clarinet, { above: [], low: -7 }),
    range: [57, 76],
    pace: 5,
    clipped: 0.1,
    lively: 0.9,
    motto: [
      [64, 1],
      [67, 1.3],
      [65, 1],
    ],
  },
  brash: {
    plays: carrying(bassoon, { above: [[12, 0.45]], low: -7 }),
    range: [43, 64],
    pace: 6.6,
    talks: 1.25,
    clipped: 0.6,
    lively: 1.1,
    // A fanfare for himself.
    motto: [
      [43, 0.7],
      [48, 0.7],
      [55, 1.8],
    ],
  },
  ari: { plays: celesta, range: [74, 91], pace: 5.6, talks: 0.85, lively: 0.7 },
  mother: {
    plays: viola,
    range: [57, 72],
    pace: 6.4,
    clipped: 0.2,
    lively: 0.8,
    // The first steps of home, as in "Thunderbird".
    motto: [
      [60, 1],
      [62, 0.7],
      [64, 1.4],
    ],
  },
  mark: { plays: carrying(lute, { above: [], low: -6 }), range: [50, 69], pace: 6.2, talks: 0.8, lively: 1 },
  flora: { plays: oboe, range: [64, 81], pace: 5.4, clipped: 0.3, lively: 0.7 },
  chance: { plays: trumpet, range: [60, 79], pace: 7, talks: 1.1, clipped: 0.5, lively: 1.3 },
  rose: { plays: mandolin, range: [64, 84], pace: 6.8, talks: 1.2, lively: 1 },
  oldcult: {
    plays: carrying(leakingHarmonium, { above: [], low: -6 }),
    range: [50, 67],
    pace: 4.6,
    talks: 1.2,
    clipped: 0.1,
    lively: 0.7,
  },
  lordsecond: {
    plays: carrying(trombone, { above: [[12, 0.55]], low: -8 }),
    range: [50, 69],
    pace: 4.6,
    talks: 1.25,
    clipped: 0.4,
    lively: 0.8,
  },
  fisher: {
    plays: carrying(flute, { above: [[12, 0.5]], low: -7 }),
    range: [55, 72],
    pace: 4.6,
    talks: 1.2,
    clipped: 0.1,
    lively: 0.7,
  },
  jasper: { plays: fiddle, range: [60, 79], pace: 6.8, talks: 0.9, clipped: 0.3, lively: 1 },
  tunes: { plays: jewsHarp, range: [74, 93], pace: 6, talks: 0.9, lively: 1 },
  jarlan: { plays: jarlansDrum, range: [45, 64], pace: 7.2, lively: 1.2 },
  rivera: { plays: glasses, range: [67, 86], pace: 4.8, clipped: 0.2, lively: 0.9 },
  syke: { plays: wood, range: [57, 76], pace: 6, talks: 0.9, lively: 0.9 },
  rynn: { plays: dryReed, range: [60, 76], pace: 6.4, talks: 0.7, clipped: 0.8, lively: 0.5 },
  guarda: { plays: mutedHorn, range: [48, 67], pace: 6.4, talks: 0.75, clipped: 0.5, lively: 0.9 },
  guardb: { plays: jailersBass, range: [43, 62], pace: 5.6, talks: 1.1, clipped: 0.6, lively: 1 },
  cry: { plays: clarinet, range: [60, 79], pace: 3 },
};

/** Who nobody knows yet is played by a plain cello. */
export const stranger: Figure = { plays: cello, range: [45, 64], pace: 5.5 };
