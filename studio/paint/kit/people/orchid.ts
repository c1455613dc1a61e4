/*
 * Holds what stays the same about this woman from one picture to the next: her skin, her hair and
 * her features. The hair comes in two exported groups, knot and strands, which share one set of
 * tones and which a picture has to layer itself. Nothing is computed from arguments, so a change
 * here shows wherever these constants are used.
 */
import { cut, oval, ribbon } from '../cut';
import type { Features } from '../figure/face';
import { group, pen, sheet } from '../sheet';

// Orchid, whatever she wears.

export const skin = '#d29468';
/**
 * Base tone of both hair groups; the ribbons laid over it are redder and lighter, so a new base
 * needs new ribbon colours too, as they are written out and not mixed from it.
 */
const hair = '#43202f';
export const honey = '#d99a4a';
/**
 * Used for one thin strand in knot and one in strands, so her grey shows from either group.
 */
const silver = '#b9a3a6';

/**
 * Dark mass first, then the knot, then its ribbons. The pin comes last to lie over the hair, and
 * ends at 96,-184, just under the bead centred on 100,-186.
 */
export const knot = group(
  sheet(cut('-88,-10 -94,-60 -68,-112 -10,-142 52,-132 90,-88 96,-20 86,52 60,96! 20,60 -40,40'), '#2f1524', {
    lift: 6,
  }),
  sheet(cut('-44,-122! -80,-160 -62,-198 8,-210 70,-196 88,-158 52,-118!'), hair, { lift: 10 }),
  sheet(ribbon('-38,-124 -68,-164 -24,-198 36,-196 74,-170', '0 32 40 28 0'), '#5b2d3f', { lift: 6 }),
  sheet(ribbon('56,-122 70,-160 18,-182 -22,-164', '0 28 32 0'), '#4d2536', { lift: 6 }),
  sheet(ribbon('-12,-122 8,-150 44,-160 76,-176 90,-200', '0 24 22 12 0'), '#6a374a', { lift: 5 }),
  sheet(ribbon('-8,-124 -30,-152 -14,-184 20,-196', '0 9 8 0'), silver, { lift: 3 }),
  sheet(ribbon('-40,-188 -72,-200 -96,-186', '0 9 0'), hair, { lift: 4 }),
  pen('M-82-132L96-184', honey, 6),
  sheet(oval(100, -186, 10), honey, { lift: 4 }),
);
// She is forty, and the lock over her brow has known it longest.
export const strands = group(
  sheet(cut('14,-112! -14,-88 -52,-62 -74,-14! -96,-20 -98,-74 -60,-126 6,-146 34,-138!'), hair, { lift: 8 }),
  sheet(cut('8,-114! 36,-84 66,-52 76,6! 90,30 100,-30 92,-92 50,-138 10,-146!'), '#4d2536', { lift: 8 }),
  sheet(ribbon('16,-128 -30,-104 -66,-70 -82,-22', '0 18 18 0'), '#5f3042', { lift: 3 }),
  sheet(ribbon('12,-132 -22,-112 -56,-84 -78,-40', '0 10 9 0'), silver, { lift: 3 }),
  sheet(ribbon('12,-128 52,-104 78,-66 86,-4', '0 20 18 0'), '#653447', { lift: 3 }),
  sheet(ribbon('-78,-40 -94,10 -86,58 -100,104', '0 13 9 0'), hair, { lift: 5 }),
  sheet(ribbon('84,-20 100,36 90,92 108,140', '0 15 10 0'), hair, { lift: 5 }),
  sheet(cut('81,54! 90,70 82,88! 73,70'), honey, { lift: 4 }),
);

export const face: Features = {
  skin,
  turned: 'right',
  // Cheekbones that candles like, and a chin that has never asked for anything twice.
  outline: cut(
    '-72,-62 -77,-24 -77,0! -85,22 -76,54! -58,86 -32,116! -12,127 8,127! 32,114 56,84 74,50! 83,16 79,-40 62,-96 0,-118 -52,-100',
    0.7,
  ),
  long: 1.07,
  noseCut: cut('-9,-26! -22,-8 -33,14! -41,36 -42,47 -32,53! -10,55 2,46! -5,28 -8,4', 0.7),
  noseLight: cut('-13,-20! -25,-2 -36,20! -41,38 -34,40! -18,12', 0.7),
  iris: '#8a5a1c',
  lips: '#9c2b45',
  full: 1.45,
  mouth: 1.24,
  brow: '#3a1a28',
  bushy: 1.15,
  arch: 10,
  browLong: 1.16,
  eyes: 1.14,
  round: 0.84,
  slant: 5,
  apart: 3,
  heavy: 0.9,
  lid: 19,
  lashes: 0.7,
  lids: '#8f5a78',
  age: 0.35,
};
