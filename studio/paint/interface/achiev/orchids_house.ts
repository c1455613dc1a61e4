/*
 * Composes five emblems out of cut paper, each one call to `emblem` with three colours and then
 * its pieces, listed from back to front. Everything is measured from a middle at 0,0 with y
 * growing downwards, and the grounds run from -300 to 300 so that no gap shows at the sides.
 * Borrowed figures such as the cat, the orchid and the candle are drawn around a 0 of their own,
 * and `put` moves, turns and scales them into the scene. The calls run while the module loads, so
 * a shape held in a constant has to stand above the emblem that uses it.
 */
import { sittingCat } from '../../kit/cat';
import { cut, poly, ribbon } from '../../kit/cut';
import { emblem, rays } from '../../kit/emblem';
import { amulet as jewel } from '../../kit/figure/jewels';
import { orchid } from '../../kit/garden';
import { glow } from '../../kit/light';
import { littleBright } from '../../kit/little';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { candle } from '../../kit/things';

/**
 * His feet end at y 0, so the `y` given to `put` is the height he stands at: with 216 and a scale
 * of 0.74 he reaches from 216 up to 31, since his highest point is -250. The legs come first and
 * start at -60, so the body, whose hem is at -46, hides their upper ends. The dark shapes at his
 * sides lie over the body because we see his back. Left and right repeat the same numbers with x
 * negated, so a change on one side has to be made on the other too.
 */
const boyFromBehind = group(
  sheet(ribbon('-14,-60 -20,-30 -10,0', '18 14 10') + ribbon('14,-60 20,-30 10,0', '18 14 10'), '#7a2c2c', { lift: 4 }),
  sheet(cut('-26,-150! 26,-150! 30,-90 28,-46! -28,-46! -30,-90'), '#a8443a', { lift: 6 }),
  sheet(ribbon('-22,-142 -44,-104 -36,-62', '14 12 9') + ribbon('22,-142 44,-104 36,-62', '14 12 9'), '#b9523f', {
    lift: 5,
  }),
  sheet(cut('-8,-140! -60,-160 -84,-116! -62,-104 -56,-70! -38,-84 -8,-96!'), '#5c2230', { lift: 5 }),
  sheet(cut('8,-140! 60,-160 84,-116! 62,-104 56,-70! 38,-84 8,-96!'), '#481a2a', { lift: 5 }),
  sheet(cut('-32,-176 -26,-206 0,-216 26,-206 32,-176 20,-150 -20,-150'), '#2a1622', { lift: 6 }),
  sheet(ribbon('-18,-206 -32,-226 -26,-250', '12 9 0') + ribbon('18,-206 32,-226 26,-250', '12 9 0'), '#e2cda0', {
    lift: 4,
  }),
);

// What can be found out in the house of a healer, and what can be promised there.

/** Demonspawn lore: a book that looks back. */
const cover = cut('-126,-200! 130,-206! 140,190! -118,200!', 0.4);
/**
 * One `put` tilts the whole book, while the glow stays outside it and does not turn. The pages are
 * laid down before the cover and stand out about 20 units past its right and lower edges, which is
 * what makes the book look thick. The dark strip down the left repeats the cover's two left
 * corners and has to move with them. Each clasp is built from one y: -110 gives a band from about
 * -126 to -94, running from x 96 on the cover to 168, past the edge of the pages.
 */
export const ds_lore = emblem(
  ['#1e2440', '#3c3a64', '#6a4a6a'],
  glow(0, 0, 280, '#c8a0ff', 0.4),
  put(
    { turn: -8 },
    sheet(cut('-110,-186! 150,-190! 160,214! -100,220!', 0.4), '#e6d2a8', { lift: 12, edge: 0.6 }),
    sheet(cover, { colours: ['#7a2430', '#4a1424'], to: [1, 1] }, { lift: 14, edge: 0.6 }),
    print(poly('-126,-200 -92,-201 -84,199 -118,200'), '#2a0c18', 0.6),
    sheet(cut('0,-70! 60,-50 66,10 40,70 10,110! -20,70 -46,10 -40,-50!'), '#d8a45c', { lift: 8, edge: 0.7 }),
    sheet(ribbon('-30,-50 -70,-90 -60,-150', '34 22 0') + ribbon('50,-50 88,-92 80,-152', '34 22 0'), '#d8a45c', {
      lift: 8,
      edge: 0.7,
    }),
    print(cut('-30,-14! -10,-26 4,-10! -12,-2') + cut('52,-14! 32,-26 18,-10! 34,-2'), '#2a0c18'),
    print(cut('-16,46! 10,56 36,46! 10,70'), '#2a0c18'),
    [-110, 110].map((y) =>
      sheet(poly(`96,${y - 16} 168,${y - 14} 168,${y + 14} 96,${y + 16}`), '#d8a45c', { lift: 7, edge: 0.7 }),
    ),
  ),
);

/** Demoncat: his shadow knows more than he lets on. */
export const d_cat = emblem(
  ['#8a4a34', '#c8804a', '#e8b070'],
  glow(-190, 60, 380, '#ffe0a0', 0.7),
  put(
    { x: 66, y: 206 },
    print(
      cut(
        '-100,0! -116,-90 -70,-190 -60,-230! -96,-262 -92,-320! -70,-300 -50,-312! -96,-350 -96,-430! -60,-384 -26,-350! -2,-356 20,-350! 56,-384 92,-430! 92,-350 46,-312! 66,-300 88,-320! 92,-262 56,-230! 70,-190 116,-90 100,0!',
        0.8,
      ) +
        cut('-60,-170! -130,-300 -250,-340! -236,-270 -262,-200! -204,-210 -184,-130! -150,-160 -96,-90!', 0.7) +
        cut('60,-170! 120,-290 216,-340! 196,-270 220,-200! 176,-210 164,-130! 140,-160 96,-90!', 0.7),
      '#4a1c28',
      0.62,
    ),
  ),
  sheet(poly('-300,200 300,200 300,300 -300,300'), '#5a2c2c', { lift: 10, edge: 0.5 }),
  put({ x: -28, y: 214, scale: 1.2 }, sittingCat()),
  put({ x: -204, y: 206 }, candle(70, 150)),
);

/** Touchy fingers: it was warmer than it should have been. */
export const amulet = emblem(
  ['#3a1020', '#8a2430', '#c8503a'],
  rays(16, 110, 360, '#ffb070', 0.25),
  glow(-40, 0, 230, '#d890ff', 0.8),
  pen('M-300-256Q-130-190-44-130M220-256Q60-190-36-130', '#d8a044', 10),
  put({ x: -40, y: -136, scale: 2.5 }, jewel()),
  put(
    { x: 24, y: 22, turn: -38 },
    sheet(cut('40,-60! 40,70! 320,110! 320,-110!'), '#5c6a84', { lift: 14 }),
    sheet(cut('54,-50 130,-66 176,-50! 180,56! 120,70 60,56 40,16'), '#e8b892', { lift: 12, edge: 0.5 }),
    [20, 42].map((y) => pen(`M64 ${y}Q96 ${y + 6} 130 ${y}`, '#a8645a', 5)),
    sheet(ribbon('-4,-14 50,-30 120,-34', '26 33 40'), '#f2c49e', { lift: 8, edge: 0.5 }),
    print(cut('-12,-20 6,-28 18,-22! 12,-10 -6,-8'), '#fbe0c6'),
    sheet(poly('168,-72 196,-76 200,80 172,76'), '#e8dcc8', { lift: 6 }),
  ),
);

/** Oath breaker: it was a strong stem. */
export const oath_break = emblem(
  ['#3a2440', '#6a3a58', '#a86a70'],
  glow(-30, -40, 240, '#d8a0d8', 0.3),
  sheet(poly('-300,170 300,150 300,300 -300,300'), '#4a2438', { lift: 12, edge: 0.5 }),
  sheet(ribbon('110,190 96,90 76,10 60,-30', '20 18 16 14'), '#5c7a4a', { lift: 8 }),
  sheet(ribbon('104,150 170,90 214,100', '10 44 0') + ribbon('100,160 40,120 10,150', '10 34 0'), '#4a6a40', {
    lift: 8,
  }),
  sheet(poly('48,-24 56,-58 62,-36 70,-62 74,-28'), '#a8b87a', { lift: 4 }),
  sheet(ribbon('40,-40 6,-30 -30,10', '12 13 12'), '#5c7a4a', { lift: 8 }),
  put({ x: -64, y: 62, turn: 152, scale: 1.5 }, orchid('#b565a8')),
  [
    [-180, 196, 30],
    [-60, 226, 80],
    [30, 204, -20],
  ].map(([x, y, turn]) => put({ x, y, turn }, sheet(cut('0,0! 30,-16 60,0! 30,14'), '#8a4a86', { lift: 5 }))),
);

/** Oath keeper: three of them, and one that looks on. */
export const oath_keep = emblem(
  ['#2a3a6a', '#7a6a9a', '#f0b890'],
  put({ y: -110, scale: 1.5 }, glow(0, 0, 150, '#ffd8f0', 0.6), orchid('#d8a0d0')),
  sheet(cut('-300,170! -100,140 120,146 300,176! 300,300! -300,300!'), '#4a5a4a', { lift: 12, edge: 0.5 }),
  put({ x: -52, y: 214, scale: 1.1 }, littleBright),
  put({ x: 66, y: 216, scale: 0.74 }, boyFromBehind),
  sheet(ribbon('-14,120 14,136 40,132', '14 12 10'), '#3d485e', { lift: 4 }),
);
