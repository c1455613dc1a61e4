/*
 * Paints the dining room as two exported layers: a backdrop with walls, door, window and stove,
 * and a top layer with the laid table. The constants are built once, when the module loads, so
 * each piece has to be declared above the list that uses it. Apron, calendar, dish and cutlery are
 * drawn around their own origin and then placed with put, whereas stove and door are already in
 * picture coordinates and go in as they are. In both stage lists the order is the order of
 * painting: what comes later covers what came before, and the lamps come last, or nearly so, to
 * fall on everything.
 */
import { chamber, drapedWindow } from '../../kit/chamber';
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { room, side, standing } from '../../kit/depth';
import { ORCHID, blossom } from '../../kit/garden';
import { arch, moulding, stones } from '../../kit/house';
import { dust, glow, lamp } from '../../kit/light';
import { backdrop, toplayer } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle, fire } from '../../kit/things';

// Dinner for one. Whoever sits across the table has the stove behind her, and it has been fed as well.

const wood = '#6b3c38';
/**
 * The rest of the stove's ironwork is mixed from this tone with lighter and darker, so one change
 * here recolours plates, dampers, rivets and grate together.
 */
const iron = '#3d3242';
const gold = '#c8924a';

/**
 * The opening is used twice, as the printed glow at the back and as the edge that clips the fires
 * and the grate. The moulding around it repeats almost the same numbers by hand, so whoever moves
 * one has to move the other.
 */
const mouth = arch(960, 556, 500, 306, 0.02);
/**
 * Built from back to front: plates, dampers, frame, then the fire with the grate before it. The
 * bars stand 66 apart and take their height from the list. For i = 3 and high = 84 the bar runs
 * from 926,570 up to 924,476. The strips on the dampers are centred on their origin, so the three
 * turns cross in the middle and make a star of six arms.
 */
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

/**
 * One perspective for chamber, door and window. Change it and all three move together; the stove
 * and the things beside it have fixed picture coordinates and stay where they are.
 */
const home = room([960, 330], 1.2, 800);
/**
 * Each point is a triple of x, height and depth. The door frame keeps x at -3.2, the same value as
 * the chamber's left wall, and only the open leaf leaves it, reaching -2.86.
 */
const surface = (points: string) => poly(standing(home, points));

/** Twice round and a bow. */
const apron = group(
  sheet(oval(0, -6, 9), gold, { lift: 8, edge: 0.7 }),
  pen('M-30 50Q-26 0 0-4Q26 0 30 50', '#cfa6bc', 6),
  sheet(cut('-32,44! 0,54 32,44! 36,112 62,126! 68,288! 20,298 -24,294 -64,290! -60,126! -36,112', 0.7), '#cfa6bc', {
    lift: 12,
    edge: 0.6,
  }),
  ['-30,130 -36,220 -44,296', '6,120 10,210 4,294', '40,130 44,220 52,292'].map((fold) =>
    print(ribbon(fold, '0 13 8'), '#7a5474', 0.5),
  ),
  sheet(rect(-30, 176, 60, 44), '#b98aa4', { lift: 3 }),
  pen('M58 132Q72 190 64 250M-56 132Q-70 180-62 232', '#b98aa4', 6),
);

/** She has counted the days. There is one more, with a ring around it, and then only paper. */
const days = group(
  sheet(oval(0, -14, 8), gold, { lift: 8, edge: 0.7 }),
  pen('M-50 10L0-14L50 10', gold, 3),
  sheet(cut('-68,8! 68,8! 70,160! 40,164 10,158 -30,165 -68,160!', 0.6), '#ecd8b4', { lift: 12, edge: 0.6 }),
  sheet(rect(-68, 8, 136, 24), '#8a4a78', { lift: 3 }),
  put({ y: 21, scale: 0.34 }, print(ORCHID, gold)),
  Array.from({ length: 18 }, (_, i) => {
    // Five to a row, 25 apart, with 27 between the rows. The last one, i = 17, falls in column 2
    // of row 3, at 0,131.
    const [x, y] = [-50 + (i % 5) * 25, 50 + Math.floor(i / 5) * 27];
    // The first seventeen are crossed out by two strokes, and the eighteenth gets a dot and a ring
    // instead. If the length changes, this 17 has to change too, or the ring lands on the wrong
    // day or on several.
    return i < 17
      ? pen(`M${x - 7} ${y - 8}l14 16M${x + 7} ${y - 7}l-13 14`, '#7a4468', 4, 0.9)
      : [print(oval(x, y, 4), '#7a4468'), pen(oval(x, y, 12, 11), '#c02c34', 5)];
  }),
);

/** The door to the shop doesn't shut. On the counter somebody sits and disapproves. */
const door = group(
  sheet(surface('-3.2,2.16,2.9 -3.2,2.16,3.96 -3.2,0,3.96 -3.2,0,2.9'), lighter(wood, 0.14), { lift: 8 }),
  print(surface('-3.2,2.08,2.98 -3.2,2.08,3.88 -3.2,0,3.88 -3.2,0,2.98'), '#160c1c'),
  sheet(surface('-3.2,2.08,3.46 -2.86,2.08,3.88 -2.86,0,3.88 -3.2,0,3.46'), lighter(wood, 0.04), { lift: 8 }),
  [142, 176].map((x) => [
    glow(x, 398, 26, '#ffd040', 0.5),
    print(cut(`${x - 11},398! ${x},389 ${x + 11},398! ${x},407`), '#ffd848'),
    print(oval(x, 398, 2.4, 8), '#160c1c'),
  ]),
);

/**
 * The window lies flat in the right wall, so x is 3.2 throughout, as in the chamber. Its height of
 * 2.2 and depth of 3.8 stay inside the wall, which ends at 2.5 and 4.2.
 */
const night = side(home, '3.2,2.2,3.8 3.2,2.2,2.95 3.2,0.98,2.95 3.2,0.98,3.8');
/**
 * The chimney breast has to follow the room and precede the stove. Its rectangle is written out
 * for the sheet, for the clip and again for the stones, and all three must agree. It spans 560 to
 * 1360, which leaves apron and calendar hanging free on either side, at 452 and 1464.
 */
export const orc_int_table_bg = backdrop({
  dark: '#6a4c70',
  stage: [
    chamber(home, {
      left: -3.2,
      right: 3.2,
      back: 4.2,
      high: 2.5,
      paper: '#74426c',
      flower: ORCHID,
      wood,
      floor: '#855648',
    }),
    door,
    drapedWindow(night, {
      sky: ['#26305e', '#4a4a86', '#8a6a98'],
      town: '#2a2448',
      wood,
      cloth: '#74304e',
      rod: gold,
    }),
    // The chimney breast, as broad as the stove needs it.
    sheet(rect(560, -40, 800, 700), '#4a2c38', { lift: 20 }),
    within(rect(560, -40, 800, 700), stones(6, { x: 560, y: -40, width: 800, height: 700 }, '#8a5a58', 56, 4)),
    stove,
    put({ x: 452, y: 128, scale: 0.92 }, apron),
    put({ x: 1464, y: 128 }, days),
    lamp(960, 440, 1150, '#ffa868', 1),
    lamp(430, 300, 520, '#ffc090', 0.5),
    lamp(1500, 300, 520, '#ffc090', 0.5),
    dust(6, 960, 300, 520, 80, '#ffc890'),
  ],
});

/**
 * Serves as the cover itself and as the clip for its reflections. These may therefore overrun it:
 * the dark one goes out to 230, though the metal ends at 214.
 */
const dome = cut('-214,6! -206,-34 -160,-78 -84,-102 0,-108 84,-102 160,-78 206,-34 214,6!', 0.9);
/** Whatever lies or lay under it, the cover is on. */
const dish = group(
  sheet(oval(0, 6, 292, 60), '#d8d0d8', { lift: 14, edge: 0.8 }),
  print(oval(0, 4, 272, 52), '#a898ac'),
  // Honey has found its way out.
  sheet(cut('-216,10! -232,24 -206,40 -176,34 -150,48 -110,42 -60,52! 20,44 60,50 90,34! 0,0', 0.9), '#e89a2c', {
    lift: 3,
    edge: 0.8,
  }),
  sheet(oval(0, -112, 17, 13), '#c8924a', { lift: 8, edge: 0.9 }),
  sheet(dome, '#b4a4bc', { lift: 18, edge: 0.9 }),
  within(
    dome,
    print(cut('60,-160! 130,-90 150,10! 230,10! 230,-160!'), '#5c4470', 0.6),
    print(cut('-190,10! -180,-40 -136,-80! -152,-34 -150,10!'), '#fff4dc', 0.75),
    [-104, -84, -62].map((x, i) => print(oval(x, -58 - i * 7, 5, 12), '#ffe0a0', 0.9)),
    // The stove looks at itself in it.
    print(cut('-70,10! -84,-30 -50,-56 10,-62 66,-54 92,-28 80,10!', 0.9), { colours: ['#f08a40', '#c8503a'] }, 0.55),
    print(cut('-34,10! -40,-20! -24,-8 -12,-40! 4,-14 18,-34! 30,-8 44,-24! 40,10!', 0.7), '#ffd890', 0.75),
    print(ribbon('-150,-30 -70,-88 40,-96', '0 7 0'), '#fff8ec', 0.9),
  ),
  sheet(cut('-216,-4! 0,8 216,-4! 216,12! 0,24 -216,12!', 0.6), '#d0c2d4', { lift: 4, edge: 0.9 }),
);

/**
 * The origin sits on the handle just below the head, and lean turns the fork around that point.
 * The three on the table get 7, 5.5 and 4, so they straighten towards the plate.
 */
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

/**
 * The cloth's outline appears twice, once as paper and once as a shade whose colours begin fully
 * transparent and grow denser. The candles are sorted by their y, so that nearer ones cover those
 * behind; toSorted returns a new array and leaves the list as written. The flowers run through
 * three colours with i % 3, and the turn of 50 for each keeps repeats from looking alike: the
 * fourth has the first one's colour but is turned by 150.
 */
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
    put({ x: 960, y: 628, scale: 0.92 }, dish),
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
