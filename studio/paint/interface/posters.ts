/*
 * Builds five tall pictures, each from a gradient sky, a scene and four colours for the sheets in
 * front of it. The poster function lays down sky, scene and holed sheets in that order, and hole
 * gives each sheet its ragged opening around 600,800. A scene is itself a list from back to front,
 * so moving a piece within its list changes what it covers. Scenes that should sit in the middle
 * of the opening place their main motif at or near that same centre.
 */
import type { Colour } from '../kit/colour';
import { cut, poly } from '../kit/cut';
import { Dice } from '../kit/dice';
import { ground } from '../kit/land';
import { dust, glow, lamp, mist } from '../kit/light';
import { littleBright } from '../kit/little';
import { heartLamp, mirror, reaching, ribs, shadowWithWings } from '../kit/motifs';
import { board } from '../kit/scene';
import { type Fill, type Pieces, pen, print, put, sheet } from '../kit/sheet';
import { bareTree } from '../kit/trees';

// A poster for each chapter: what its title card shows, seen through a tall hole in many sheets. On narrow screens only the
// middle is left, and a label covers the lowest fifth.

const ALL = 'M0 0h1200v1800H0Z';

/**
 * The colours in `frames` run from the nearest sheet to the farthest. They are reversed so that
 * the farthest is laid first with the smallest hole, 410 by 700, and the later ones, each 66 wider
 * and 84 higher, leave a rim of it showing. With four colours the nearest hole measures 608 by 952
 * and passes the picture's sides, so that sheet shows mainly in the corners.
 */
function poster(sky: Fill, frames: readonly Colour[], heart: Pieces) {
  return board({
    size: { width: 1200, height: 1800 },
    kept: 0.5,
    dark: '#8a7a94',
    stage: [
      print(ALL, sky),
      heart,
      frames
        .toReversed()
        .map((colour, i) => sheet(hole(21 + i, 410 + i * 66, 700 + i * 84), colour, { lift: 34, edge: 0.3 })),
    ],
  });
}

function hole(seed: number, rx: number, ry: number): string {
  const dice = new Dice(seed);
  // Fifteen steps of 0.419 make 6.285, just about a full turn, so another number of points needs
  // another step.
  const edge = Array.from({ length: 15 }, (_, i) => {
    // One roll serves both x and y, so a point moves along its own ray from the centre: for rx 410
    // it lies between 377 and 443 out at the side.
    const away = dice.roll(0.92, 1.08);
    // The minus turns the edge against the direction of the outer rectangle, which is what leaves
    // a hole when the two are filled as one path.
    const [x, y] = [600 + Math.cos(-i * 0.419) * rx * away, 800 + Math.sin(-i * 0.419) * ry * away];
    return `${x},${y}${dice.roll() < 0.35 ? '!' : ''}`;
  });
  return `M-40-40H1240V1840H-40Z${cut(edge.join(' '), 1)}`;
}

/**
 * All trees of a row are joined into one path, so they become a single sheet with one colour. Each
 * tree takes the next seed, so a row of four from 20 uses 20 to 23.
 */
const trees = (seed: number, at: number[], y: number, height: number, thick: number) =>
  at.map((x, i) => bareTree(seed + i, { x, y, height, thick, spread: 0.8 })).join('');

export const chapters_c1 = poster(
  { colours: ['#4a1b38', '#8c3443', '#eda45a', '#ffd890'] },
  ['#1c0f20', '#30152e', '#4a1b38', '#6b2540'],
  [
    glow(760, 1380, 900, '#ffe2a0', 0.9),
    lamp(700, 1200, 1700, '#ffe2b8'),
    Array.from({ length: 11 }, (_, i) => {
      // Stairs that go down to the right, from 150,700 to 1030,1520. A step is 116 wide but the
      // next begins after 88, so each covers the last 28 of the one before. The fourth has its top
      // at 414,946, which is where the small figure is put.
      const [x, y] = [150 + i * 88, 700 + i * 82];
      // One colour for each of the eleven steps, brighter towards the glow; a longer staircase
      // needs more of them.
      const colour = [
        '#6a2a3c',
        '#742d3e',
        '#803242',
        '#8f3842',
        '#a24342',
        '#b55240',
        '#c7633f',
        '#d67a45',
        '#e29350',
        '#ecab62',
        '#f6c67c',
      ][i];
      // Even the highest step reaches down to 1900, below the picture's edge at 1800.
      return sheet(poly(`${x},${y} ${x + 116},${y} ${x + 128},${y + 1200} ${x},${y + 1200}`), colour, { lift: 18 });
    }),
    put({ x: 470, y: 948, scale: 1.9 }, littleBright),
    dust(3, 700, 1100, 560, 110, '#ffe6b0'),
  ],
);

/**
 * The far trees come before the mist and the ground, which therefore veil and cover their feet;
 * the near ones come after both. Both rows leave the middle free for the path and the shadow.
 */
export const chapters_c2 = poster(
  { colours: ['#7a4048', '#d88a48', '#ffe09a', '#e8a050'] },
  ['#1d1024', '#3a1c34', '#5f2b3c', '#8a4340'],
  [
    glow(600, 800, 700, '#fff0b8', 0.9),
    lamp(600, 800, 1500, '#ffe8c0'),
    sheet(trees(20, [190, 330, 860, 1010], 880, 820, 24), '#d08a48', { lift: 5 }),
    mist(860, 130, '#ffe0a0', 0.8, 1200),
    sheet(ground(5, 880, 14, -60, 1300, 1900), '#c07a40', { lift: 8 }),
    sheet(trees(40, [150, 1060], 960, 1100, 56), '#8f4c38', { lift: 14 }),
    sheet(cut('560,880! 640,880! 800,1200 900,1800! 300,1800! 400,1200'), '#f0c078', { lift: 4 }),
    put({ x: 600, y: 960, scale: 1.3 }, shadowWithWings),
    dust(3, 600, 760, 500, 110, '#fff2c8'),
  ],
);

export const chapters_c3 = poster(
  { colours: ['#243c3e', '#5f8458', '#c8cc8a'] },
  ['#0d1418', '#16262a', '#1f3a38', '#2e5144'],
  [
    glow(700, 620, 640, '#eef0b0', 0.8),
    lamp(680, 640, 1500, '#eef4cc'),
    sheet(trees(61, [180, 400, 880, 1040], 900, 900, 34), '#4f6e52', { lift: 6 }),
    mist(860, 170, '#dfe6a8', 0.7, 1200),
    print('M0 930h1200v900H0Z', { colours: ['#9aa868', '#3c5a48'] }),
    sheet(ground(3, 924, 5, -60, 1300, 950), '#2c4034', { lift: 5 }),
    put({ x: 600, y: 944, scale: 1.08 }, mirror('#7c965e')),
  ],
);

export const chapters_c4 = poster(
  { colours: ['#2c0e1c', '#8a2c2a', '#d05a30'] },
  ['#120a16', '#24101e', '#3e1626', '#5c1e2a'],
  [
    glow(600, 860, 760, '#ff9a4a', 0.7),
    lamp(600, 860, 1500, '#ffd0a0'),
    put({ x: 600, y: 800, scale: 1.55 }, ribs('#d88a62', 4)),
    sheet(ground(8, 1290, 10, -60, 1300, 1900), '#4a1822', { lift: 12 }),
    pen('M600 0V700', '#2a1020', 9),
    put({ x: 600, y: 800, scale: 1.7 }, heartLamp),
    put({ x: 735, y: 1320, scale: 1.35 }, littleBright),
    dust(3, 600, 860, 480, 90, '#ffc890'),
  ],
);

export const chapters_c5 = poster(
  { colours: ['#4a1a44', '#b04a52', '#f0a868', '#c8605a'] },
  ['#160c1e', '#2a1430', '#4a1c3e', '#742a48'],
  [
    glow(600, 820, 760, '#ffe2a0', 0.8),
    lamp(600, 820, 1600, '#ffe8c8'),
    put({ x: 600, y: 800, scale: 1.34 }, reaching(0.84)),
    put({ x: 600, y: 1150, scale: 1.5 }, littleBright),
    dust(9, 600, 820, 500, 120, '#fff0c0'),
  ],
);
