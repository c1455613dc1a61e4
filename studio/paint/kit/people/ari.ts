import type { Colour } from '../colour';
import { cut, poly, ribbon } from '../cut';
import type { Features } from '../figure/face';
import { type Piece, group, pen, print, put, sheet } from '../sheet';

// Ari, with her hood and later without it.

export const skin = '#f4c6a6';
export const hair = '#2b1c2c';

export const face: Features = {
  skin,
  // Small and pointed, like a face that is mostly eyes.
  outline: cut(
    '-74,-62 -80,-24 -76,4! -77,26 -66,54 -44,84 -24,104 -12,108 2,107 22,94 46,66 64,36 76,4 78,-40 62,-96 0,-118 -52,-100',
    0.8,
  ),
  noseCut: cut('-14,6! -20,18 -29,28! -32,36 -22,41! -8,40 -2,33! -10,26 -10,16', 0.8),
  noseLight: cut('-17,8! -24,22 -31,30! -29,34 -24,32! -18,20', 0.8),
  nose: 0.74,
  long: 0.9,
  lips: '#b8646a',
  full: 0.86,
  mouth: 0.8,
  iris: '#3c2438',
  brow: '#2b1c2c',
  bushy: 0.6,
  arch: 0,
  browLong: 0.8,
  eyes: 1.22,
  round: 1.04,
  apart: 5,
  slant: -3,
  heavy: 0.25,
  lid: 15,
  lids: '#c08f86',
  lashes: 0.1,
  white: '#fbf0e6',
  // She looks at everybody from below, and smiles with one corner first.
  manner: { bow: 4, brows: [-2, -2], eyes: 0.05, skew: 0.3 },
};

/** Short and dark, and longer on the far side, where she hides behind it. */
export const fringe = group(
  sheet(cut('12,-118! -30,-92 -62,-54 -72,-8 -66,50 -74,96! -102,60 -104,-30 -84,-104 -20,-138 20,-134!'), hair, {
    lift: 8,
  }),
  sheet(cut('4,-120! 36,-92 62,-64 74,-22 72,10! 92,0 98,-50 76,-110 30,-138 0,-136!'), '#382539', { lift: 7 }),
  sheet(ribbon('20,-126 -10,-84 -46,-52 -62,-18', '0 26 20 0'), '#3e2a40', { lift: 4 }),
  sheet(ribbon('-56,-70 -84,-20 -78,40 -86,84', '0 15 15 0'), '#452f47', { lift: 3 }),
);

/** The sign of the demons, `size` pixels from the middle to a point. */
export function pentagram(size: number, colour: Colour, width = size / 6): Piece {
  const points = [0, 2, 4, 1, 3].map((i) => {
    const angle = (i * 2 * Math.PI) / 5 - Math.PI / 2;
    return [Math.cos(angle) * size, Math.sin(angle) * size] as const;
  });
  return pen(poly(points), colour, width);
}

/** A small golden star in a ring, hanging from 0. One day there is only one of them. */
export const earring = group(
  pen('M0 0V12', '#e8b860', 3),
  put(
    { y: 28 },
    sheet('M-18 0a18 18 0 1 1 36 0a18 18 0 1 1 -36 0Z', '#f0c468', { lift: 4, edge: 0.8 }),
    print('M-12.5 0a12.5 12.5 0 1 1 25 0a12.5 12.5 0 1 1 -25 0Z', '#6a3a4c'),
    pentagram(14, '#ffe6a4', 3),
  ),
);
