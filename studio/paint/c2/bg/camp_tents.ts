/*
 * One camp is described here and painted twice, in full colour and as seen through an amulet. The
 * scene is a function of the way its pieces are bundled: it gets either a plain group or one that
 * drains the colours, and wraps nearly everything in it. What should stay coloured is left outside
 * the wrapping, which is why the stage is cut into several runs instead of one. Those runs follow
 * each other from far to near, so a new piece has to go into the run that fits both its depth and
 * its colour.
 */
import { cut, oval, poly, ribbon } from '../../kit/cut';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import {
  barrel,
  bivouac,
  boot,
  boulder,
  coldMorning,
  drained,
  fir,
  kettle,
  pelt,
  smoke,
  tracks,
  turf,
  woodenShield,
  woodenSword,
} from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';

// Dinner on the left, and on the right what came for it last night.

const claws = (x: number, y: number, side: number, down: number) =>
  [0, 1, 2].map((i) =>
    sheet(
      poly(
        `${x - side * i * 9},${y + i * 9 * down} ${x + side * (24 - i * 9)},${y + (16 + i * 11) * down} ${x - side * (i * 9 + 8)},${y + (i * 9 + 11) * down}`,
      ),
      '#efe6cc',
      { lift: 3 },
    ),
  );

/** The hide of one worg, laced into a frame that is taller than the tents. */
const stretched = group(
  [
    ['-222,-262 -214,330', 20],
    ['216,-266 228,330', 20],
    ['-262,-226 258,-234', 18],
    ['-258,214 262,206', 18],
  ].map(([points, wide]) => sheet(ribbon(points as string, `${wide}`), '#7b5a3e', { lift: 10, edge: 0.5 })),
  pen(
    'M-178-200L-216-228M176-204L216-230M-40-214L-50-228M46-216L52-230M-196-160L-220-150M192-164L218-150M-112-76L-218-60M112-76L218-70M-100 0L-216 16M104 0L218 10M-112 84L-216 100M118 84L222 96M-184 182L-214 212M200 176L222 206M10 300L10 212',
    '#d8c49a',
    4,
  ),
  sheet(pelt, '#4d5a68', { lift: 12, edge: 0.8 }),
  within(
    pelt,
    print(cut('20,-230! 200,-210! 200,190! 40,160! 60,0', 0.9), '#363f50', 0.5),
    print(ribbon('2,-210 10,-60 4,120 8,290', '30 66 50 14'), '#2f3748', 0.75),
    [-150, -110, -60, -10, 40, 90, 130].map((y, i) => [
      print(poly(`${-74 + i * 3},${y} ${-60 + i * 3},${y + 34} ${-48 + i * 3},${y + 2}`), '#74828c', 0.8),
      print(poly(`${58 - i * 2},${y + 12} ${68 - i * 2},${y + 44} ${80 - i * 2},${y + 12}`), '#5d6a78', 0.8),
    ]),
  ),
  claws(-190, -186, -1, -1),
  claws(188, -188, 1, -1),
  claws(-178, 190, -1, 1),
  claws(188, 186, 1, 1),
  pen('M-42-70l26 14M-40-54l22-16M50 40l22 14M52 56l18-18', '#c9553c', 6),
);

/** Somebody sleeps through all of it. By daylight the tent hides him; the amulet finds whatever is warm. */
const soles = [-24, 26].map((x, i) =>
  put(
    { x, y: -6, turn: i ? 14 : -16 },
    sheet(cut('-13,2 -10,-24 -19,-46 -12,-60 12,-60 19,-46 11,-24 13,2', 0.9), '#e8bd98', { lift: 5, edge: 0.7 }),
    sheet(
      [-15, -6, 3, 11, 18]
        .map((toe, k) => oval((i ? 1 : -1) * toe, -66 + Math.abs(k - 1) * 2, k ? 4.5 : 7, k ? 6 : 8))
        .join(''),
      '#e8bd98',
      { lift: 3 },
    ),
  ),
);

/**
 * A row of tents at one distance, and therefore at one scale: the first call sets four at 0.42
 * with their feet between 532 and 540, the second a single one at 0.62 on 586, with mist laid in
 * between to push the first row back. The tuple type keeps x and y as numbers and the canvas as a
 * string, so no casts are needed here. Tents that want a blanket, other patches or a size of their
 * own are written out in the scene instead.
 */
const tents = (scale: number, list: readonly (readonly [number, number, string])[]) =>
  list.map(([x, y, canvas]) => put({ x, y, scale }, bivouac({ canvas, patches: ['#c08a4c', '#6f8f62'] })));

/** `fade` takes the colours from everything but the fire and whoever is asleep. */
const camp = (fade: (...pieces: Pieces[]) => Piece) =>
  backdrop({
    dark: fade === drained ? '#b2b2b2' : '#a9b4b4',
    // Heads stand before the middle: there the wood is hardly more than mist.
    back: [fade(coldMorning(41, [400, 190], 520), glow(940, 300, 760, '#e6ead2', 0.75, 420))],
    stage: [
      fade(
        sheet(fir(7, 236, 560, 470) + fir(8, 1530, 556, 500) + fir(9, 1800, 560, 570), '#7d9c86', { lift: 8 }),
        mist(500, 110, '#e6e4c8', 0.65),
        sheet(ground(4, 512, 7), '#a9b283', { lift: 8 }),
        tents(0.42, [
          [590, 540, '#b5b992'],
          [880, 532, '#cdbf94'],
          [1010, 538, '#a5ad86'],
          [1380, 540, '#cdbf94'],
        ]),
        mist(548, 50, '#ece6c8', 0.5),
        tents(0.62, [[660, 586, '#d2c69c']]),
        sheet(ground(6, 596, 7), '#98a56c', { lift: 8 }),
        put({ x: 1096, y: 600, scale: 0.95 }, bivouac({ canvas: '#b08e62', patches: ['#c08a4c', '#6f8f62'] })),
      ),
      fade === drained && put({ x: 1096, y: 612, scale: 1.15 }, soles),
      fade(
        sheet(cut('800,598! 900,590 980,598! 1040,700 1200,860 1330,1100! 520,1100! 700,860 810,700', 0.9), '#c8b78c', {
          lift: 3,
        }),
        turf(3, { x: -20, y: 640, width: 760, height: 270 }, 34, '#7d8f56'),
        turf(5, { x: 1090, y: 620, width: 850, height: 290 }, 40, '#7d8f56'),
        put({ x: 1606, y: 384, scale: 0.75, turn: 1 }, stretched),
        put(
          { x: 84, y: 668, scale: 1.5 },
          bivouac({ canvas: '#c9bf96', patches: ['#6f8f62', '#b5793c', '#dcd6ba'], blanket: '#6f8796' }),
        ),
        put({ x: 440, y: 610 }, smoke(560, '#f6f1de', 0.55)),
      ),
      put({ x: 440, y: 616, scale: 1.02 }, kettle(4, 210, fade)),
      fade(
        put({ x: 596, y: 626, scale: 0.8 }, barrel('#8f6a48')),
        put({ x: 1200, y: 720, turn: -12 }, woodenSword),
        put({ x: 980, y: 780 }, boot),
        put({ x: 1330, y: 800 }, woodenShield),
        boulder(3, 280, 790, 180, 90, '#a3a698'),
        tracks('#8f7d58', [
          [870, 640, 0.4],
          [920, 680, 0.5],
          [850, 734, 0.62],
          [930, 800, 0.74],
          [820, 880, 0.9],
        ]),
        sheet(ground(9, 930, 18), '#7f9058', { lift: 12 }),
        turf(6, { x: -20, y: 950, width: 1960, height: 120 }, 40, '#6f8250'),
        lamp(400, 240, 1700, '#fff4dc', 1),
        lamp(1100, 700, 900, '#fff0d4', 0.4),
        dust(2, 900, 420, 600, 60, '#fffbe6'),
      ),
    ],
    front: [fade(print(fir(31, 1930, 1240, 1400, 150), '#4a6a58'))],
  });

/**
 * With a plain group nothing loses its colour, and the test against the draining function fails,
 * so the sleeper's soles are left out and the tinted dark tone is used. The other version passes
 * that test and gets the soles and a neutral grey. The test compares the function itself: a
 * wrapper around it would still drain the colours, but the soles would be gone. The kettle isn't
 * wrapped either; it receives the function as an argument, and so can treat its own parts
 * differently.
 */
export const camp_tents = camp(group);

/** The same through the amulet: only what is warm has kept its colour. */
export const camp_tents_grey = camp(drained);
