/*
 * Gives a child's head as loose parts: two body colours, a record of features and a finished group
 * of horns and hair. The group is placed around the same origin as the face outline, so
 * raze_trapped.ts can draw the face, then the crown, inside one turned put and they stay together.
 */
import { cut, ribbon } from '../cut';
import { horn } from '../figure/demon';
import type { Features } from '../figure/face';
import { group, put, sheet } from '../sheet';

// Orchid's son: in the dreams, and later out of them.

export const skin = '#b8483c';
/**
 * Laid at 0.55 over one half of the body in raze_trapped.ts, so it darkens skin instead of
 * replacing it.
 */
export const shade = '#7c2a30';

export const face: Features = {
  skin,
  lips: '#7a262e',
  brow: '#3a1420',
  bushy: 0.55,
  iris: '#e89a14',
  white: '#f8e08a',
  eyes: 1.34,
  lashes: -1.3,
  outline: cut('-76,-62 -86,-24 -84,16! -78,48 -56,76 -24,96! 6,97! 38,76 64,46 80,14! 86,-40 68,-100 0,-126 -58,-106'),
  noseCut: cut('-12,20! -18,28 -28,38! -30,44 -20,50! -8,49 -2,42! -8,34'),
  long: 0.88,
};

/** Two buds of horns and a few dark strands, still wet. */
export const crown = group(
  put({ x: -44, y: -88, stretch: -1, turn: -18, scale: 0.4 }, horn('#ecd6ac')),
  put({ x: 48, y: -92, turn: 16, scale: 0.4 }, horn('#d6bd92')),
  sheet(
    cut('-20,-112! -48,-84 -66,-52! -84,-22 -94,-40 -84,-96 -24,-134 30,-136 80,-102 92,-44! 84,-20! 66,-56 30,-92!'),
    '#2a121e',
    {
      lift: 6,
    },
  ),
  sheet(ribbon('-24,-118 -30,-86 -18,-58', '24 15 0'), '#2a121e', { lift: 4 }),
  sheet(ribbon('4,-120 14,-88 6,-66', '24 14 0'), '#3a1a28', { lift: 4 }),
  sheet(ribbon('-60,-90 -80,-40 -88,6', '20 14 0'), '#3a1a28', { lift: 4 }),
);
