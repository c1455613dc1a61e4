import { leatherArmour, vial } from '../../kit/armoury';
import { darker, mix } from '../../kit/colour';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { masonry, plane } from '../../kit/depth';
import { chain } from '../../kit/figure/jewels';
import { pinchingHand, restingHand } from '../../kit/figure/hands';
import { planks } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { hook, pincers, pitchTorch, torchFlame } from '../../kit/prison';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// Rose has been lucky in it. There is one patch, between the shoulders, and something under the belt.

const linen = '#f2e6d0';
/** Hers, after an hour in cold water. */
const cold = '#e6e0ea';
const iron = '#3d434f';

const wall = group(
  print(rect(-20, -20, 1960, 1120), '#4e4c54'),
  masonry(21, plane('-60,-80 1980,-40 1980,720 -60,760'), { colour: '#6e6a70', rows: 6, long: 0.15 }),
);

/** She reaches for it. */
const arm = put(
  { x: 1310, y: 356, turn: -74, scale: 1.8 },
  sheet(cut('-24,0! 24,0! 34,120 44,420! -40,420! -32,120', 0.7), cold, { lift: 14, edge: 0.5 }),
  print(cut('6,4! 24,0! 34,120 44,420! 14,420! 12,120', 0.7), mix(cold, '#2a2a5a', 0.4), 0.7),
  restingHand(cold),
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
    // Its collar, with a lace that is still white.
    sheet(cut('1120,640! 1180,634 1250,636! 1214,700 1186,742! 1150,690', 0.6), darker(linen, 0.3), {
      lift: 6,
      edge: 0.6,
    }),
    pen(
      'M1148 660L1222 676M1226 658L1158 684M1164 700L1208 704M1186 742Q1200 790 1240 800M1186 742Q1180 790 1150 812',
      '#fffaf0',
      6,
    ),
    put(
      { x: 930, y: 378, scale: 1.82, turn: -5 },
      leatherArmour('#a05e3e', '#c89a50', put({ x: 40, y: 78, scale: 0.32, turn: 12 }, vial())),
    ),
    arm,
    lamp(640, 200, 1300, '#ffc890', 1),
    lamp(960, 680, 700, '#ffe0bc', 0.6),
    glow(520, 60, 700, '#ff9a4a', 0.24),
    fallOfLight(poly('1300,1100 1940,500 1940,1100'), '#2a3458', 0.6),
    dust(3, 800, 300, 460, 50, '#ffdcae'),
  ],
});

const skin = '#efe2dc';
const hand = { x: 1030, y: 850, turn: 8, scale: 2.5 };

/** As clear as water: the torch stands in it on its head. */
export const item_poison = backdrop({
  dark: '#38446c',
  back: [
    wall,
    print(rect(-20, -20, 1960, 1120), '#0e1428', 0.5),
    put({ x: 1420, y: -110, scale: 1.8, turn: 3 }, hook('#161c30')),
    put({ x: 320, y: -160, scale: 1.7, turn: -3 }, pincers('#161c30')),
    put({ x: 1640, y: -60, scale: 1.7, turn: -3 }, pincers('#161c30')),
  ],
  stage: [
    put({ x: 590, y: 420, scale: 1.5 }, pitchTorch(620)),
    put(
      hand,
      sheet(cut('-22,0! 24,0! 34,120 44,420! -40,420! -32,120', 0.7), skin, { lift: 14, edge: 0.5 }),
      print(cut('8,0! 24,0! 34,120 44,420! 14,420! 12,120', 0.7), mix(skin, '#2a2050', 0.4), 0.6),
      pinchingHand(skin),
    ),
    put(
      { x: 1000, y: 566, scale: 2.1, turn: 5 },
      vial('#b4d6d8', put({ y: -84, scale: 0.3, turn: 180 }, torchFlame())),
    ),
    // Her thumb lies before the glass.
    put(
      hand,
      sheet(cut('-26,-14! -46,-50 -46,-88 -34,-126! -20,-128 -18,-114! -26,-86 -22,-60 -8,-34!', 0.7), skin, {
        lift: 14,
        edge: 0.6,
      }),
      print(cut('-40,-108! -33,-124 -22,-125 -21,-112! -27,-100', 0.8), '#fff6f4', 0.8),
    ),
    lamp(1000, 400, 420, '#fff0dc', 0.8),
    glow(1000, 440, 200, '#ffd8a0', 0.22),
    dust(6, 760, 320, 420, 50, '#ffdcae'),
  ],
});
