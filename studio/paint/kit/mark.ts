/*
 * Draws the game's name and its emblem, both sliced by a slanting stroke. Neither is really
 * divided: the same whole shape is painted again for each part, and a mask shows only one side of
 * it. The parts are then pushed away from each other, and a bright strip painted beforehand fills
 * the opening.
 */
import type { Colour } from './colour';
import { cut, poly } from './cut';
import { horn } from './figure/demon';
import { glow } from './light';
import { group, print, put, sheet, within } from './sheet';
import { words } from './words';

/** The game's name, cut through with one stroke and whole all the same; 1800 x 540. */
const name = words('Kestrune', { x: 896, y: 404, size: 434, hand: 'quill', space: 0.004 });
/**
 * All masks share one slope, a rise of 182 over 1920, so the cut stays even. The upper part moves
 * 10 right and 5 up, the lower 8 left and 2 down, which opens a gap of some 18. The red strip is
 * 45 high and reaches under both edges.
 */
export const title = group(
  within(poly('-60,340 1860,158 1860,203 -60,385'), put({ x: 2, y: -2 }, sheet(name, '#d0302a', { lift: 8 }))),
  put(
    { x: -8, y: 2 },
    within(
      poly('-60,369 1860,187 1860,700 -60,700'),
      sheet(name, { colours: ['#fbe6bd', '#f0c78c', '#d27e48'] }, { lift: 14, edge: 0.7 }),
    ),
  ),
  put(
    { x: 10, y: -5 },
    within(
      poly('-60,-200 1860,-200 1860,174 -60,356'),
      sheet(name, { colours: ['#fff3d6', '#f9e5bb', '#ecbd80'] }, { lift: 14, edge: 0.7 }),
    ),
  ),
);

const HEART = cut(
  '0,-58! -30,-104 -96,-104 -132,-46 -108,32! -60,84 -4,136! 66,78 120,20 134,-42! 104,-104 38,-106',
  0.85,
);
/**
 * One side of the heart, moved after masking so that the cut edge travels with it. The inner mask
 * keeps the dark shading from spilling over the heart's outline.
 */
const half = (path: string, x: number, y: number, colours: Colour[]) =>
  put(
    { x, y },
    within(
      path,
      sheet(HEART, { colours, to: [0.5, 1] }, { lift: 16, edge: 0.65 }),
      within(HEART, print(cut('-4,136! 66,78 120,20 134,-42! 104,-104 56,-110! 78,-40 30,50', 0.8), '#4a1024', 0.5)),
    ),
  );

/** Its mark, where the name has no room: a heart that has grown horns and been cut through. Around 0, some 330 wide and high. */
export const hornedHeart = group(
  put({ x: -66, y: -82, stretch: -1, turn: -6, scale: 0.74 }, horn('#f0dcb0')),
  put({ x: 74, y: -86, turn: 10, scale: 0.7 }, horn('#dcc290')),
  glow(0, 14, 190, '#ffd070', 0.8, 90),
  within(
    poly('-160,30 160,-40 160,26 -160,90'),
    put({ x: 5, y: 4, scale: 0.92 }, sheet(HEART, '#ffd98a', { lift: 0 })),
  ),
  half(poly('-180,62 180,-6 180,240 -180,240'), -7, 4, ['#d8452f', '#a82a2e', '#74192a']),
  half(poly('-180,50 180,-18 180,-240 -180,-240'), 9, -5, ['#f06a44', '#cf3b32', '#a82a2e']),
);
