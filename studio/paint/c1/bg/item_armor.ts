/*
 * Paints two backdrops, item_armor and item_poison, both built once when the module loads. They
 * share one stone wall, so a change to it shows in both pictures. Within a list the pieces go from
 * far to near: what comes later lies over what came before, and that is how an arm crosses the
 * armour and a thumb crosses the glass. Lamps, glows and dust close each stage, after the things
 * they fall on.
 */
import { arm } from '../../kit/figure/arm';
import { leatherArmour, vial } from '../../kit/armoury';
import { darker, mix } from '../../kit/colour';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { masonry, plane } from '../../kit/depth';
import { chain } from '../../kit/figure/jewels';
import { pinchingHand } from '../../kit/figure/hands';
import { planks } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { hook, pincers, pitchTorch, torchFlame } from '../../kit/prison';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// Rose has been lucky in it. There is one patch, between the shoulders, and something under the belt.

const linen = '#f2e6d0';
/** Hers, after an hour in cold water. */
const cold = '#e2b4a6';
/**
 * The tools, the chain and the ribbon the shirt hangs from share this tone. The tools in
 * item_poison take a darker one instead, to go with a wall that is printed over in night blue at
 * half strength.
 */
const iron = '#3d434f';

/**
 * The flat grey runs down to y 1100, but the masonry stops between 720 on the right and 760 on the
 * left. In item_armor the floor planks begin at 690 and cover that edge; raise the masonry above
 * 690 and a grey strip opens between wall and floor.
 */
const wall = group(
  print(rect(-20, -20, 1960, 1120), '#4e4c54'),
  masonry(21, plane('-60,-80 1980,-40 1980,720 -60,760'), { colour: '#6e6a70', rows: 6, long: 0.15 }),
);

/** A clean one, with a lace that is still white. Rose has hung it up so that it doesn't crease. */
const shirt = put(
  { x: 452, y: 116, scale: 1.3, turn: 2 },
  sheet(ribbon('0,-36 2,4 16,22 30,12', '11 11 10 6'), iron, { lift: 14, edge: 0.6 }),
  sheet(cut('-60,22! -112,70 -142,210 -138,262! -98,268! -84,190 -62,130!', 0.8), darker(linen, 0.12), {
    lift: 12,
    edge: 0.8,
  }),
  sheet(cut('62,18! 114,66 138,170 120,240! 82,232! 84,170 66,130!', 0.8), darker(linen, 0.3), { lift: 12, edge: 0.5 }),
  sheet(cut('-62,20! -26,6 0,16 28,4 64,16! 72,130 84,330! 40,350 0,338 -44,352 -86,334! -70,130', 0.7), linen, {
    lift: 16,
    edge: 0.9,
  }),
  print(cut('-24,8! 0,16 26,6! 10,60 2,96! -12,56'), '#8a7a80'),
  pen('M-16 34L14 46M16 32L-10 50M-8 60L8 66M2 96Q-10 130-22 140M2 96Q16 126 14 150', '#fffaf0', 4.5),
  ['-40,60 -52,180 -46,340', '30,110 24,220 36,340', '56,50 58,170 66,330'].map((fold) =>
    print(ribbon(fold, '0 13 9'), '#9a8a92', 0.65),
  ),
  print(cut('30,20! 64,16! 72,130 84,330! 56,344 50,160'), '#4a3a5a', 0.3),
);

/** She takes it by the shoulder, as one takes a friend. Her fingertips are still blue. */
const reaching = put({ scale: 1.6 }, arm('1120,560 930,390 752,212', 'rest', { skin: cold, bend: -14 }));

/**
 * The arm has a scale of 1.6 and no offset, so its last point, 752,212, comes out near 1203,339,
 * at the shoulder of the armour and not at the shirt. It follows the armour in the list so that
 * the hand lies on top. The vial is handed to the armour as a part of it and shrinks twice: 0.32
 * times 1.82 is about 0.58.
 */
export const item_armor = backdrop({
  dark: '#3a4670',
  back: [
    wall,
    put({ x: 190, y: -110, scale: 1.5, turn: -3 }, pincers(iron)),
    put({ x: 1420, y: -150, scale: 1.5, turn: 3 }, hook(iron)),
    chain('1580,-20 1584,60 1576,150', iron, 20),
  ],
  stage: [
    planks(6, rect(-20, 690, 1960, 420), '#75563f', { from: 690, to: 1100, width: 140, lying: true }),
    sheet(cut('560,690! 960,672 1300,688! 1326,760 1316,800! 960,814 540,800! 532,744', 0.4), darker(linen, 0.35), {
      lift: 16,
      edge: 0.7,
    }),
    shirt,
    put(
      { x: 930, y: 378, scale: 1.82, turn: -5 },
      leatherArmour('#a05e3e', '#c89a50', put({ x: 40, y: 78, scale: 0.32, turn: 12 }, vial())),
    ),
    reaching,
    lamp(640, 200, 1400, '#ffc890', 1),
    lamp(1120, 400, 520, '#ffe0bc', 0.9),
    lamp(960, 680, 700, '#ffe0bc', 0.6),
    glow(520, 60, 700, '#ff9a4a', 0.24),
    fallOfLight(poly('1300,1100 1940,500 1940,1100'), '#2a3458', 0.6),
    dust(3, 800, 300, 460, 50, '#ffdcae'),
  ],
});

const skin = '#efe2dc';
/**
 * Used twice in item_poison, for the finger and hand behind the vial and again for the thumb in
 * front of it. Both need the same placing, or the thumb would come away from its hand when one of
 * them is moved. The paths are enlarged by 2.5, so the thumb's top at y -128 lies 320 above this
 * point before the turn.
 */
const spot = { x: 1030, y: 850, turn: 8, scale: 2.5 };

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
      spot,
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
      spot,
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
