import { leatherArmour, vial } from '../../kit/armoury';
import { darker, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { masonry, plane } from '../../kit/depth';
import { chain } from '../../kit/figure/jewels';
import { restingHand } from '../../kit/figure/hands';
import { planks } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { hook, pincers } from '../../kit/prison';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet } from '../../kit/sheet';

// Rose has been lucky in it. There is one patch, between the shoulders, and something under the belt.

const linen = '#f2e6d0';
/** Hers, after an hour in cold water. */
const cold = '#dfdce8';
const iron = '#3d434f';

const wall = group(
  print(rect(-20, -20, 1960, 1120), '#4e4c54'),
  masonry(21, plane('-60,-80 1980,-40 1980,720 -60,760'), { colour: '#6e6a70', rows: 6, long: 0.15 }),
);

/** She reaches for it. */
const arm = put(
  { x: 1338, y: 330, turn: -74, scale: 1.9 },
  sheet(cut('-24,0! 24,0! 34,120 44,420! -40,420! -32,120', 0.7), cold, { lift: 14, edge: 0.5 }),
  print(cut('6,4! 24,0! 34,120 44,420! 14,420! 12,120', 0.7), mix(cold, '#2a2a5a', 0.4), 0.7),
  restingHand(cold),
  // Not quite dry.
  [
    [-12, 60],
    [6, 118],
    [-18, 170],
    [2, 230],
  ].map(([x, y]) => [print(oval(x!, y!, 4, 7), '#8fa4cc', 0.9), print(oval(x! - 1, y! - 2, 1.4, 2.4), '#ffffff')]),
);

export const item_armor = backdrop({
  dark: '#3a4670',
  back: [
    wall,
    put({ x: 300, y: -90, scale: 1.5, turn: 3 }, hook(iron)),
    put({ x: 452, y: -150, scale: 1.5, turn: -3 }, pincers(iron)),
    chain('1580,-20 1584,60 1576,150', iron, 20),
  ],
  stage: [
    planks(6, rect(-20, 690, 1960, 420), '#75563f', { from: 690, to: 1100, width: 140, lying: true }),
    // A clean shirt, folded by somebody who has been taught to, and its sleeve, which has not.
    sheet(cut('520,716! 980,690 1330,706! 1370,800 1360,846! 960,860 500,846! 490,780', 0.4), darker(linen, 0.2), {
      lift: 16,
      edge: 0.7,
    }),
    sheet(cut('540,650! 960,626 1316,642! 1350,730 1340,770! 960,786 520,772! 512,704', 0.4), linen, {
      lift: 16,
      edge: 0.8,
    }),
    print(ribbon('520,716 940,726 1344,712', '3 6 3'), '#a89a90', 0.8),
    sheet(cut('600,650! 740,640 780,700 760,800! 800,930 780,1100! 620,1100! 610,930 580,800! 570,700', 0.6), linen, {
      lift: 14,
      edge: 0.8,
    }),
    ['640,680 660,800 640,980', '720,690 716,820 740,1000'].map((fold) =>
      print(ribbon(fold, '0 14 10 0'), '#a89a90', 0.7),
    ),
    put(
      { x: 930, y: 360, scale: 2.04, turn: -5 },
      leatherArmour('#a05e3e', '#c89a50', put({ x: 40, y: 78, scale: 0.32, turn: 12 }, vial())),
    ),
    arm,
    lamp(640, 200, 1300, '#ffc890', 1),
    glow(520, 60, 700, '#ff9a4a', 0.24),
    fallOfLight(poly('1300,1100 1940,500 1940,1100'), '#2a3458', 0.6),
    dust(3, 800, 300, 460, 50, '#ffdcae'),
  ],
});

/** A flame, as large as one likes, upright on 0. */
const flame = group(
  print(cut('-40,20! -62,-40 -30,-100 0,-190! 34,-110 60,-40 40,20!'), '#e8641c'),
  print(cut('-26,18! -38,-30 -14,-80 4,-136! 24,-70 36,-30 24,18!'), '#ffb43c'),
  print(cut('-12,16! -16,-16 4,-70! 16,-16 12,16!'), '#fff0b8'),
);

const nail = (x: number, y: number, turn: number): Piece =>
  put({ x, y, turn }, sheet(cut('-19,-22! 0,-30 19,-22! 20,10 0,20 -20,10', 0.8), '#f0eefa', { lift: 2, edge: 0.8 }));

/** As clear as water: the torch stands in it on its head. */
export const item_poison = backdrop({
  dark: '#38446c',
  back: [
    wall,
    print(rect(-20, -20, 1960, 1120), '#0e1428', 0.62),
    glow(640, 330, 760, '#ff8a3a', 0.75),
    glow(640, 330, 330, '#ffc070', 0.8),
    put({ x: 640, y: 430, scale: 1.5 }, flame),
    put({ x: 1500, y: -60, scale: 1.8, turn: 3 }, hook('#161c30')),
    put({ x: 330, y: -160, scale: 1.7, turn: -3 }, pincers('#161c30')),
  ],
  stage: [
    // The hand comes out of the dark, and shuts around it like pincers.
    sheet(
      cut(
        '1180,330! 1290,300 1420,330 1560,470! 1800,640 1960,760! 1960,1120! 1400,1120! 1260,900 1150,720 1130,560!',
        0.8,
      ),
      cold,
      {
        lift: 20,
        edge: 0.4,
      },
    ),
    print(
      cut('1420,330! 1560,470 1800,640 1960,760! 1960,1120! 1640,1120! 1500,800 1400,560', 0.8),
      mix(cold, '#1c1c4a', 0.5),
      0.6,
    ),
    [
      ['1400,560 1280,680 1180,700 1120,660', 0.4],
      ['1380,480 1270,590 1170,620 1110,580', 0.26],
    ].map(([line, shade]) =>
      sheet(ribbon(line as string, '100 92 82 50'), mix(cold, '#2a2050', shade as number), { lift: 16, edge: 0.4 }),
    ),
    put({ x: 960, y: 560, scale: 2.1 }, vial('#a8ccd0', put({ y: -74, scale: 0.32, turn: 180 }, flame))),
    sheet(ribbon('1400,420 1310,220 1170,110 1030,112 966,134', '120 104 92 78 44'), cold, { lift: 20, edge: 0.5 }),
    pen('M1180 74q14 30 4 66M1196 78q14 28 4 62', mix(cold, '#2a2050', 0.6), 4, 0.5),
    nail(1000, 96, -74),
    sheet(ribbon('1330,640 1230,690 1110,660 1010,596 950,574', '130 108 92 80 46'), mix(cold, '#2a2050', 0.12), {
      lift: 20,
      edge: 0.5,
    }),
    lamp(660, 330, 1100, '#ffc890', 1),
    lamp(960, 430, 300, '#fff4e0', 0.6),
    dust(6, 760, 320, 420, 50, '#ffdcae'),
  ],
});
