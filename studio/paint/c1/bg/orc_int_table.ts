import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { curtain, damask } from '../../kit/drapery';
import { ORCHID, blossom } from '../../kit/garden';
import { arch, archedWall, moulding, planks, stones } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { pan } from '../../kit/kitchen';
import { backdrop, toplayer } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle, fire, herbs } from '../../kit/things';

// Dinner for one. Whoever sits across the table has the stove behind her, and it has been fed as well.

const plum = '#54294a';
const wood = '#6b3c38';
const iron = '#3d3242';
const gold = '#c8924a';

const mouth = arch(960, 556, 500, 306, 0.02);
const stove = group(
  sheet(rect(620, -40, 680, 680), iron, { lift: 22, edge: 0.4 }),
  sheet(rect(596, 210, 728, 24), lighter(iron, 0.08), { lift: 12, edge: 0.5 }),
  // Two dampers above the fire door, so that it can see what it gets.
  [736, 1188].map((x) => [
    sheet(oval(x, 154, 42, 40), lighter(iron, 0.1), { lift: 8, edge: 0.6 }),
    print(oval(x, 154, 30, 28), '#f07a30'),
    glow(x, 154, 66, '#ffb060', 0.7),
    [30, 90, 150].map((turn) => put({ x, y: 154, turn }, sheet(rect(-34, -4, 68, 8), iron, { lift: 2 }))),
  ]),
  sheet(moulding(960, 560, 500, 306, 0.02, 28), lighter(iron, 0.12), { lift: 12, edge: 0.6 }),
  print(mouth, { colours: ['#2c0a10', '#7a1c14', '#e0602a'] }),
  within(
    mouth,
    glow(960, 540, 330, '#ff9a48', 0.7, 150),
    put({ x: 800, y: 552, scale: 1.5 }, fire(4, 110, 150)),
    put({ x: 1100, y: 556, scale: 1.7 }, fire(9, 110, 150)),
    put({ x: 950, y: 556, scale: 1.6 }, fire(6, 120, 150)),
    [46, 70, 52, 84, 60, 76, 44, 66].map((high, i) =>
      sheet(ribbon(`${728 + i * 66},570 ${726 + i * 66 + (i % 3) * 4},${560 - high}`, '15 12 3'), darker(iron, 0.35), {
        lift: 8,
      }),
    ),
  ),
  [648, 1272].map((x) => [270, 360, 450].map((y) => sheet(oval(x, y, 8), lighter(iron, 0.2), { lift: 4, edge: 0.7 }))),
);

const kitchen = arch(960, 640, 960, 800, 0.05);
export const orc_int_table_bg = backdrop({
  dark: '#4f3a60',
  stage: [
    within(
      kitchen,
      print(rect(400, -40, 1120, 700), '#3a2230'),
      stones(6, { x: 440, y: -40, width: 1040, height: 700 }, '#7a5050', 56, 4),
      stove,
      put({ x: 548, y: 330, turn: 96, scale: 0.8 }, pan('#b9704a')),
      put({ x: 1408, y: 300, turn: 84, scale: 0.9 }, pan('#a5694a')),
    ),
    within(
      archedWall(960, 640, 960, 800, 0.05, 700),
      damask({ x: -20, y: -20, width: 1960, height: 700 }, plum, ORCHID, 110),
    ),
    planks(4, poly('-20,500 480,500 480,660 -20,660'), '#5a3433', { from: -20, to: 480, width: 110 }),
    planks(5, poly('1440,500 1940,500 1940,660 1440,660'), '#5a3433', { from: 1440, to: 1940, width: 110 }),
    [-1, 1].map((side) =>
      sheet(rect(960 + side * 500 - 24, -20, 48, 700), lighter(wood, 0.06), { lift: 16, edge: 0.5 }),
    ),
    [410, 1512].map((x, i) => put({ x, y: 40, scale: 1.1 }, herbs(i + 5, ['#7d6a4a', '#8a5a64'][i]!))),
    curtain(4, { x: -30, y: -20, width: 250, height: 760 }, '#6a2444', 18),
    curtain(5, { x: 1710, y: -20, width: 250, height: 760 }, '#5c1f3c', 18),
    print(rect(-20, 640, 1960, 500), '#2a1626'),
    lamp(960, 420, 1000, '#ffa060', 1),
    fallOfLight(poly('700,600 1220,600 1500,1100 420,1100'), '#ff9a50', 0.3),
    dust(6, 960, 300, 520, 80, '#ffc890'),
  ],
});

const steak = group(
  sheet(oval(0, 0, 286, 84), '#d8d0d8', { lift: 12, edge: 0.8 }),
  print(oval(0, -2, 268, 76), '#b8a8b8'),
  sheet(oval(0, 2, 214, 56), '#eae2e4', { lift: 2 }),
  // It is darker than beef, and the honey doesn't quite cover it.
  print(cut('-176,6! -150,-40 -60,-66 60,-62 140,-40 170,4! 120,40 -30,50 -130,38'), '#c87a1c', 0.9),
  sheet(cut('-150,0! -140,-50 -70,-78 20,-70 70,-80 130,-46 146,-4! 90,26 -20,32 -110,24'), '#5a1420', {
    lift: 14,
    edge: 0.6,
  }),
  print(cut('-130,-10! -110,-52 -50,-68 20,-60 70,-68 116,-40! 60,-50 10,-40 -50,-46 -90,-34'), '#8a2a2c'),
  pen('M-80-46L-40-2M-30-56L14-2M24-54L66-6', '#2a0a14', 8, 0.8),
  print(
    cut('-104,-60! -50,-80 30,-72! 60,-60 20,-52 24,-20 10,4! 2,-24 -10,-46 -50,-44 -56,-20 -66,-16! -70,-40'),
    '#f0a83a',
    0.85,
  ),
  print(cut('-90,-60! -40,-72 20,-66! -30,-62'), '#ffe9a8', 0.8),
);

const fork = (x: number, lean: number): Piece =>
  put(
    { x, y: 640, turn: lean },
    sheet(ribbon('0,90 0,0 0,-44', '15 9 8'), '#cfc8d8', { lift: 6, edge: 0.9 }),
    sheet(
      cut(
        '-15,-42! -17,-104! -11,-104! -9,-62! -3,-62! -3,-106! 3,-106! 3,-62! 9,-62! 11,-104! 17,-104! 15,-42! 0,-30',
        0.4,
      ),
      '#cfc8d8',
      { lift: 6, edge: 0.9 },
    ),
  );

/** A dozen, and no two of a height. */
const candles: [x: number, y: number, height: number][] = [
  [296, 560, 190],
  [356, 592, 120],
  [416, 556, 240],
  [470, 602, 84],
  [528, 566, 160],
  [586, 606, 110],
  [1330, 604, 96],
  [1386, 566, 176],
  [1446, 600, 128],
  [1504, 556, 250],
  [1564, 594, 88],
  [1624, 560, 180],
];

export const orc_int_table = toplayer({
  dark: '#7c6480',
  stage: [
    sheet(cut('60,540! 960,528 1860,540! 1960,1120! -40,1120!', 0.3), '#ead9c6', { lift: 24, edge: 0.7 }),
    print(cut('60,540! 960,528 1860,540! 1960,1120! -40,1120!', 0.3), {
      colours: ['#5a1f3a00', '#5a1f3a66', '#5a1f3aaa'],
    }),
    sheet(cut('610,534! 960,530 1310,534! 1480,1120! 440,1120!', 0.3), '#7a2f52', { lift: 3 }),
    pen('M632 536L470 1110M1288 536L1450 1110', gold, 7),
    candles
      .toSorted((a, b) => a[1] - b[1])
      .map(([x, y, height]) =>
        put({ x, y }, sheet(oval(0, 2, 32, 10), gold, { lift: 5, edge: 0.7 }), candle(height, 150)),
      ),
    put({ x: 960, y: 620 }, steak),
    [588, 626, 664].map((x, i) => fork(x, 7 - i * 1.5)),
    put(
      { x: 1286, y: 640, turn: -5 },
      sheet(ribbon('0,90 0,0', '16 13'), wood, { lift: 6 }),
      sheet(cut('-8,2! -10,-60 -2,-112! 12,-70 9,2!'), '#d8d4e0', { lift: 6, edge: 0.9 }),
    ),
    [
      [720, 552],
      [1180, 548],
      [1234, 560],
      [820, 540],
      [180, 640],
      [1760, 640],
    ].map(([x, y], i) => put({ x, y, scale: 0.8, turn: i * 50 }, blossom(['#b565a8', '#e0a3c4', '#8a4fa3'][i % 3]!))),
    lamp(960, 600, 900, '#ffe0b0', 0.7),
  ],
});
