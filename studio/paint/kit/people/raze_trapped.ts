import { darker } from '../colour';
import { cut, poly } from '../cut';
import { arm } from '../figure/arm';
import { wing } from '../figure/demon';
import { face } from '../figure/face';
import { limb } from '../figure/limb';
import { moods } from '../figure/mood';
import { rimmed } from '../light';
import { group, print, put, sheet } from '../sheet';
import { crown, face as features, shade, skin } from './raze_child';

// A child in a light that never goes out.

const wet = '#8a3548';
const thin = { skin, thick: 0.66 };
/** It has not stopped for months. */
const scream = group(
  print(cut('-40,34! -36,-10 -14,-26 10,-26 34,-12 42,32! 30,50 4,58 -24,52', 0.9), '#8a2c34'),
  print(cut('-32,32! -28,-6 -10,-18 8,-18 26,-8 34,30! 22,42 2,48 -20,44', 0.9), '#25060f'),
  print(cut('-22,-8! -10,-16 8,-16 21,-8! 0,-2', 0.7), '#f4e0c4'),
  print(cut('-20,38! -8,22 12,22 24,36! 2,46', 0.9), '#a83c44'),
);

/** He holds his ears against his own voice. His eyes are at 0, his hooves at 470. */
export const screamingBoy = group(
  [-1, 1].map((side) =>
    put(
      { x: side * 40, y: 190, stretch: side * 0.62, turn: side * 34, scale: 0.98 },
      wing(side < 0 ? wet : darker(wet, 0.2), 0.1),
    ),
  ),
  sheet(cut('-40,60! -56,120 -104,150 -120,230 -90,400! 96,400! 124,230 108,150 60,120 44,60!'), skin, { lift: 7 }),
  print(cut('-30,96! 10,124 44,80! 60,120 108,150 124,230 96,400! 20,400! 40,230 10,160', 0.8), shade, 0.55),
  // Knees up, as far as they go, and hooves that find no floor.
  sheet(
    limb(
      [
        [70, 400],
        [128, 250],
        [74, 470],
      ],
      1,
      [120, 92, 42],
    ),
    '#4c222c',
    { lift: 8 },
  ),
  sheet(
    limb(
      [
        [-50, 410],
        [-96, 240],
        [-60, 490],
      ],
      1,
      [124, 96, 44],
    ),
    '#6c3036',
    { lift: 9 },
  ),
  sheet(poly('50,458 100,462 108,514 36,510') + poly('-84,478 -34,480 -26,534 -98,530'), '#241018', { lift: 5 }),
  put(
    { y: 6, turn: -13 },
    face(features, { ...moods.terror, eyes: 1.35, gaze: [0.2, -0.9], open: 1.9, wide: 1.1, weep: 1, tilt: 0 }),
    put({ x: -16, y: 66 }, scream),
    crown,
  ),
  arm('-96,180 -230,250 -142,92', 'lay', { ...thin, bend: -14, turned: true }),
  arm('98,180 240,236 136,74', 'lay', { ...thin, bend: 16, turned: true }),
);

/** The same against the light, as he fits into the trap. */
export const trappedBoy = put({ y: -400, scale: 0.8 }, rimmed('#d9c6ff', { x: -3, y: -4 }, screamingBoy));
