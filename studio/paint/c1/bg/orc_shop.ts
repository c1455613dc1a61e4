/*
 * Paints the shop in three versions from one set of furniture: by day, by night with a frightened
 * cat and a shadow, and by night without either. Everything goes through room, which returns the
 * pieces in painting order and takes the cat, whether the candles burn, and whatever belongs on
 * the wall. The day scene calls it directly and adds its own lamps; the two night scenes go
 * through night, which puts out the candles, tints the window blue and brings its own light.
 */
import { hissingCat, sleepingCat } from '../../kit/cat';
import { type Colour, lighter } from '../../kit/colour';
import { cut, oval, poly, rect } from '../../kit/cut';
import { shelves } from '../../kit/furniture';
import { beam, planks } from '../../kit/house';
import { dust, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { books, bottles, candle, herbs, mortar, sack } from '../../kit/things';

// Orchid's shop: plum and honey, remedies up to the ceiling, and more candles than anybody needs. Whoever stands in
// the middle wears the orchid window like a halo.

const honey = '#a8664f';
const wood = '#7a4a3a';
/**
 * Shared by the bottles in both cupboards, so the shelves keep one range of colours whatever their
 * seeds.
 */
const remedies = ['#a34f8a', '#d9963f', '#5f8a6a', '#b8473f', '#7a5fb0', '#c9b060'] as const;

/**
 * The window is centred on 960,262 with a pane of radius 154, and the bars are worked out from
 * that: 960 - 154 = 806 and 960 + 154 = 1114 for the level one, about 109 each way for the
 * diagonals. night lays its blue over the same circle with the numbers written out again, so the
 * two have to move together.
 */
const rose = group(
  sheet(oval(960, 262, 176), wood, { lift: 14 }),
  print(oval(960, 262, 154), { colours: ['#f2c98a', '#c9787a', '#7c4a86'] }),
  within(
    oval(960, 262, 154),
    glow(920, 220, 210, '#ffe6b0', 0.7),
    put(
      { x: 960, y: 268, scale: 1.5 },
      [0, 120, 240].map((turn) =>
        put({ turn }, sheet(cut('0,8! -24,-24 -20,-70 0,-94! 20,-70 24,-24'), '#b565a8', { lift: 4 })),
      ),
      [62, -62].map((turn) =>
        put({ turn }, sheet(cut('0,6! -40,-22 -38,-66 -6,-84! 30,-74 38,-26'), '#cf8cc0', { lift: 5 })),
      ),
      sheet(cut('0,-14! -26,-4 -30,26 -8,54! 0,44! 8,54! 30,26 26,-4'), '#8a3a86', { lift: 5 }),
      sheet(oval(0, 2, 10), '#f0c050', { lift: 4 }),
    ),
    pen('M806 262H1114M960 108V416M851 153L1069 371M1069 153L851 371', '#4a2a34', 6, 0.85),
  ),
);

/**
 * Sixteen stripes, 124 apart; the last begins at 1870 and ends at 1916, just inside the width of
 * 1920. The panelling overlaps the paper, and the rail comes last because it hides the upper edge
 * of the planks at 560.
 */
const wallpaper = (paper: Colour) => [
  print(rect(0, 0, 1920, 700), paper),
  Array.from({ length: 16 }, (_, i) => print(rect(i * 124 + 10, 0, 46, 700), lighter(paper, 0.14), 0.5)),
  planks(4, rect(-20, 560, 1960, 180), '#5f3a36', { from: -20, to: 1940, width: 92 }),
  sheet(rect(-20, 546, 1960, 22), wood, { lift: 9 }),
];

/** Those that have burnt down for tonight keep their places. */
const candles = (heights: number[], gap: number, lit = true): Pieces =>
  heights.map((height, i) =>
    put(
      { x: i * gap },
      lit
        ? candle(height, 120)
        : [pen(`M0 ${-height}v-10`, '#2a1a1a', 3), sheet(rect(-12, -height, 24, height), '#b8a890', { lift: 4 })],
    ),
  );
/**
 * Uses the five numbers from seed to seed + 4, one for each row of bottles or books. The calls
 * with 11 and 31 are far enough apart to share none. If lit is left out, it reaches candles as
 * undefined and the default there, burning, applies.
 */
const cupboard = (seed: number, x: number, lit?: boolean): Pieces =>
  shelves(
    { x, y: 120, width: 420, height: 520 },
    wood,
    [
      [bottles(seed, 300, remedies, 0.95), put({ x: 330 }, candles([44, 62, 36], 32, lit))],
      [
        put({ x: 12 }, books(seed + 1, 150, ['#8a3a3a', '#4f5f74', '#b98a4a', '#5a4a6a'], 92)),
        put({ x: 180 }, bottles(seed + 2, 240, remedies, 0.95)),
      ],
      bottles(seed + 3, 420, remedies, 1),
      [put({ x: 60, scale: 0.95 }, sack('#a3805a')), put({ x: 110 }, bottles(seed + 4, 320, remedies, 1.05))],
    ],
    '#3d2233',
  );

/**
 * Seven panels, 272 apart, the last from 1668 + 4 = 1672 to 1900. Each inner panel is set in by 26
 * on all sides. The top and its edge come afterwards, so they lie over the front.
 */
const counter = group(
  sheet(rect(-20, 690, 1960, 420), '#5d3530', { lift: 26 }),
  [0, 1, 2, 3, 4, 5, 6].map((i) => [
    sheet(rect(40 + i * 272, 760, 228, 260), '#6c4036', { lift: 5 }),
    sheet(rect(66 + i * 272, 786, 176, 208), '#57312e', { lift: 4 }),
  ]),
  sheet(poly('-20,640 1940,640 1940,690 -20,690'), '#a36c48', { lift: 12 }),
  sheet(rect(-20, 686, 1960, 26), '#875239', { lift: 10 }),
);
/**
 * The origin is the foot. The pairs repeat the two ends of the beam, so a change to the curve
 * needs the same change there. The pans hang 72 below, at -54 and -66, which leaves the right one
 * 12 higher.
 */
const scales = group(
  pen('M0 0V-150M-86-126Q0-164 86-138', '#d9a45f', 9),
  [
    [-86, -126],
    [86, -138],
  ].map(([x, y]) => [
    pen(`M${x} ${y}l-30 72M${x} ${y}l30 72`, '#d9a45f', 3),
    sheet(cut(`${x - 42},${y + 72}! ${x + 42},${y + 72}! ${x + 20},${y + 94} ${x - 20},${y + 94}`), '#c98f4a', {
      lift: 7,
    }),
  ]),
  sheet(cut('-40,0! -22,-16 22,-16 40,0!'), '#b57c40', { lift: 7 }),
);

/**
 * onWall stands after cupboards and beam but before the counter: a shadow falls across the
 * shelves, yet the counter and what is on it stay in front. The cat is last and covers all of it.
 * Without lit the herbs are left out, because their list of places is then empty.
 */
const room = (cat: Pieces, lit = true, onWall: Pieces = []) => [
  // By night the paper is plum, like everything else.
  wallpaper(lit ? honey : '#a86c9e'),
  rose,
  cupboard(11, 130, lit),
  cupboard(31, 1370, lit),
  beam(-20, 40, 1940, 52, 54, '#54302e', 26),
  (lit ? [640, 712, 1196, 1272] : []).map((x, i) =>
    put({ x, y: 96, scale: 1.05 }, herbs(i + 3, ['#7d8a5a', '#a3703f', '#8a6a94', '#6f8a62'][i])),
  ),
  onWall,
  counter,
  put({ x: 640, y: 672 }, candles([66, 96, 50], 40, lit)),
  put({ x: 1236, y: 674 }, scales),
  put({ x: 1430, y: 676, scale: 1.1 }, mortar('#8f8794')),
  put({ x: 1560, y: 674 }, candles([90, 58, 110, 44], 42, lit)),
  put({ x: 70, y: 674 }, candles([74, 110], 44, lit)),
  cat,
];

/**
 * Board and cat go in together as the one cat that room accepts, which also paints them after the
 * wall and the counter.
 */
export const orc_shop = backdrop({
  dark: '#7a5e76',
  stage: [
    room(
      group(
        // He sleeps wherever the sun is, and where no customer stands before him.
        sheet(rect(796, 410, 526, 22), wood, { lift: 16, edge: 0.7 }),
        put({ x: 1188, y: 412, scale: 1.16 }, sleepingCat()),
      ),
    ),
    lamp(930, 300, 1000, '#ffdcae', 0.85),
    lamp(390, 560, 420, '#ffd09a', 0.7),
    dust(8, 900, 420, 480, 80, '#ffdca0'),
  ],
});

/** The door stands open, and what comes through it lies on the wall as hard as paper. */
const doorlight = print(poly('616,-20 1336,-20 1366,546 558,546'), { colours: ['#ffd8a8', '#fff0c8'] });

/** The shadow that Mr. Edgardo throws. It is higher than he is, has more on its back, and looks at us. */
const shadow = group(
  print(
    cut(
      '1236,660! 1292,560 1296,420! 1336,330 1342,230 1306,150! 1300,220 1282,290 1246,330! 1232,280! 1232,196! 1188,236! 1176,124! 1118,188! 1092,84! 1044,164! 1004,70! 964,166! 912,92! 894,190! 846,214! 836,108! 780,176 742,184! 700,112! 690,206 650,240 604,262! 588,284! 600,300! 612,336! 632,308! 690,318! 664,346! 646,330! 640,366! 668,392 730,396! 770,430 776,540 752,660! 836,660! 858,520 910,440! 1010,410 1100,430! 1150,500 1158,660!',
      0.6,
    ),
    '#1c0a2a',
    0.95,
  ),
  print(cut('670,252! 690,230 722,226! 712,250 694,260!'), '#ffd27a'),
  print(cut('694,230! 702,229! 700,259! 695,260!'), '#1c0a2a'),
);

// That night the only light comes from behind her, through the door of the dining room.
const night = (cat: Pieces, onWall: Pieces, light: Pieces = []) =>
  backdrop({
    dark: '#39345a',
    stage: [
      room(cat, false, [
        light,
        print(oval(960, 262, 154), '#4a5cb0', 0.62),
        glow(940, 240, 260, '#8fa4f8', 0.4),
        onWall,
      ]),
      lamp(960, 262, 420, '#a8b8f0', 0.6),
      lamp(960, 460, 1250, '#ffb878', 0.95),
      lamp(960, 700, 900, '#ffb870', 0.6),
      dust(8, 960, 420, 420, 50, '#ffdca0'),
    ],
  });
/**
 * The light from the door is a solid shape right across the middle of the wall and would bury the
 * window that room has already painted. That is why rose follows it a second time, before night
 * adds the blue and then the shadow.
 */
export const orc_shop_scared = night(put({ x: 950, y: 680, scale: 1.22 }, hissingCat()), shadow, [doorlight, rose]);
/**
 * With no light given there is nothing over the window, so the blue falls on the one that room
 * painted.
 */
export const orc_shop_nocat_b = night([], []);
