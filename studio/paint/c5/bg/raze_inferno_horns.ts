/*
 * Paints one crowded living room, full of horns, red and black, with a single violet chest of
 * drawers in it. The pieces of furniture are drawn about origins of their own, many of them with
 * the foot on 0, and are then set into the room by one long list at the end. That list runs from
 * the wall to the floor, to what stands at the back, to what stands in front, and closes with the
 * light. Its order decides what covers what, so a new piece belongs at its depth and not simply at
 * the end.
 */
import { skull } from '../../kit/bones';
import { darker, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { boards, plane } from '../../kit/depth';
import { damask } from '../../kit/drapery';
import { fold } from '../../kit/flesh';
import { chest } from '../../kit/furniture';
import { ORCHID, blossom } from '../../kit/garden';
import { chandelier } from '../../kit/library';
import { glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { books, bottle, candle } from '../../kit/things';

// He has made himself a home. Everything in it is red or black, but for one chest of drawers, which is somebody else's.

const wall = '#5a2140';
/**
 * Shelf, wardrobe, tables and the knife rail are this wood made lighter or darker, so one change
 * here shifts them together and keeps their shading.
 */
const wood = '#9c5a42';
/**
 * For the fittings of the chest, the shackle of its lock and the brackets of the long table.
 */
const iron = '#3a2838';
/**
 * The one metal that shines: it joins things far apart, from the chandelier to the goblets, the
 * cage and the border of the carpet.
 */
const brass = '#e0a050';
/**
 * Shelf and staff share it, horns, ribs and skulls alike.
 */
const bone = '#ecd4b0';
/**
 * Kept to the chest of drawers, which is how that piece stands out as somebody else's.
 */
const plum = '#9a5aa0';
/**
 * Knobs and a bottle on the chest of drawers, and also the sign on the cover of the novel, which
 * ties the book to the same owner.
 */
const honey = '#f0b850';

/** A horn that grows out of the floor and bends over the room. */
const tusk = (x: number, side: 1 | -1, size: number, tone: string) => {
  // The middle line of the horn, from the floor upwards. `side` mirrors it, and `size` scales the
  // sideways bend and the thickness but not the heights, so horns of different size still reach
  // from 640 to -70. For x 560, side 1 and size 0.9 the line goes 560, 506, 533, 668, 830: first a
  // little away from the room, then far over it. At x 1360 with side -1 it ends at 1090. The last
  // width, 10, is not scaled either, which keeps the tip fine.
  const way = `${x},640 ${x - side * 60 * size},420 ${x - side * 30 * size},190 ${x + side * 120 * size},10 ${x + side * 300 * size},-70`;
  return [
    sheet(ribbon(way, `${96 * size} ${84 * size} ${66 * size} ${44 * size} 10`), tone, { lift: 14, edge: 0.7 }),
    [0, 1, 2, 3].map((i) =>
      pen(
        `M${x - side * 20 * size - 44 * size} ${590 - i * 44}q${44 * size} 16 ${84 * size} 0`,
        lighter(tone, 0.14),
        5,
        0.6,
      ),
    ),
  ];
};

/**
 * Drawn from its upper left corner, unlike the furniture that stands on 0. Both rows of books are
 * set on 92 and 188, exactly the upper edges of the two boards, so a board cannot be moved without
 * its books. The lower row is given 150 where the upper one has 214; that leaves the skull at 216
 * its place. Boards and posts come after the contents and cover their edges, and the left post is
 * lighter than the right one.
 */
const shelf = put(
  { x: 186, y: 128 },
  sheet(rect(0, 0, 262, 196), darker(wood, 0.6), { lift: 12 }),
  put({ x: 16, y: 92 }, books(31, 214, ['#c87c48', '#8c3c3c', '#d8b070', '#5c4858'], 78)),
  put({ x: 16, y: 188 }, books(44, 150, ['#d8b070', '#a84c3c', '#6c5060', '#c87c48'], 80)),
  put({ x: 216, y: 188, scale: 0.42 }, skull(bone)),
  [92, 188].map((y) => sheet(rect(-8, y, 278, 13), wood, { lift: 8, edge: 0.7 })),
  sheet(rect(-10, -14, 20, 218), lighter(wood, 0.06), { lift: 10, edge: 0.6 }),
  sheet(rect(252, -14, 20, 218), darker(wood, 0.16), { lift: 10, edge: 0.6 }),
  sheet(ribbon('-24,-10 -52,-40 -44,-84', '24 17 2') + ribbon('286,-10 314,-40 306,-84', '24 17 2'), bone, {
    lift: 9,
    edge: 0.8,
  }),
  sheet(rect(-26, -22, 314, 18), lighter(wood, 0.12), { lift: 10, edge: 0.7 }),
);

/** Old men lean on such a thing, and hit people with it. It has a spine. */
const staff = group(
  sheet(ribbon('-190,0 170,0', '9 11'), bone, { lift: 8, edge: 0.8 }),
  Array.from({ length: 12 }, (_, i) => sheet(oval(-176 + i * 27, 0, 8, 11), bone, { lift: 4, edge: 0.8 })),
  [0, 1, 2, 3].map((i) =>
    [-1, 1].map((side) =>
      sheet(ribbon(`${28 + i * 25},0 ${20 + i * 25},${side * 28} ${40 + i * 25},${side * 44}`, '8 7 3'), bone, {
        lift: 6,
        edge: 0.8,
      }),
    ),
  ),
  sheet(ribbon('136,0 126,-40 90,-58', '9 8 5') + ribbon('136,0 126,40 90,58', '9 8 5'), bone, { lift: 6, edge: 0.8 }),
  put({ x: 160, y: 0, turn: 90, scale: 0.52 }, skull(bone)),
);

/** They hang from the rail of the table as in a kitchen. */
const blade = (i: number) =>
  [
    '-12,0! -13,70 0,132! 13,70 12,0!',
    '-18,0! -22,96! 24,110! 14,0!',
    '-9,0! -24,50 -10,104 20,140! 12,80 10,0!',
    '-7,0! -8,120 0,150! 8,120 7,0!',
    '-14,0! -26,36 -14,64 -24,96 0,128! 24,96 14,64 26,36 14,0!',
  ][i % 5]!;
/**
 * Seven knives, 50 apart, from -150 to 150. Each hangs from 0 on the rail and turns about that
 * point, so a tilt swings the blade and leaves the hook in place. Stepping through the five shapes
 * by 3 gives 0, 3, 1, 4, 2, 0, 3: neighbours differ, and a shape comes back only after five
 * knives. Blades start at 60 and are scaled by 0.74, so the longest, 150, ends at 171. More knives
 * would need more entries in the list of turns.
 */
const knives = group(
  sheet(rect(-178, -24, 356, 20), lighter(wood, 0.04), { lift: 12, edge: 0.7 }),
  Array.from({ length: 7 }, (_, i) =>
    put(
      { x: -150 + i * 50, y: 0, turn: [2, -3, 1, 4, -2, 0, 3][i] },
      pen('M0-12V14', brass, 4),
      sheet(rect(-8, 12, 16, 44), i % 2 ? '#8c2c34' : '#2c1820', { lift: 7, edge: 0.8 }),
      sheet(rect(-17, 52, 34, 8), brass, { lift: 6, edge: 0.8 }),
      put({ y: 60, scale: 0.74 }, sheet(cut(blade(i * 3), 0.7), '#d8ccd8', { lift: 8, edge: 0.9 })),
    ),
  ),
);

/** Where the servants come in. */
const hole = group(
  sheet(cut('-104,126! -124,40 -100,-60 -50,-112 20,-120 84,-92 116,-20 110,70 118,126!', 0.9), '#d05444', {
    lift: 10,
    edge: 0.8,
  }),
  sheet(cut('-84,128! -98,40 -80,-44 -36,-86 20,-94 66,-70 90,-10 84,70 90,128!', 0.9), '#8c2430', {
    lift: 6,
    edge: 0.7,
  }),
  print(cut('-64,128! -76,44 -60,-28 -26,-62 18,-70 50,-50 68,0 64,70 70,128!', 0.9), '#12060e'),
  sheet(
    ribbon('-40,-62 -42,-20 -38,6', '14 7 11') +
      ribbon('14,-74 16,-10 12,44', '16 8 13') +
      ribbon('48,-52 48,-28', '11 9'),
    '#1c0c1c',
    { lift: 5, edge: 0.7 },
  ),
);

/** Hand in hand, in bronze. One of the two has wings. */
const statue = group(
  sheet(cut('-78,0! -70,-24! -54,-24! -54,-86! -66,-104! 66,-104! 54,-86! 54,-24! 70,-24! 78,0!', 0.3), '#4c3440', {
    lift: 14,
    edge: 0.7,
  }),
  sheet(rect(-30, -72, 60, 26), brass, { lift: 4, edge: 0.8 }),
  put(
    { y: -104 },
    sheet(
      cut('-44,-126! -110,-206 -132,-150! -112,-146 -116,-96! -92,-106 -84,-62! -62,-84 -36,-76!', 0.8),
      '#a87040',
      { lift: 8, edge: 0.8 },
    ),
    sheet(cut('-46,0! -40,-46 -56,-94 -44,-140 -16,-140 -8,-94 -20,-46 -10,0!', 0.8), brass, { lift: 9, edge: 0.9 }),
    sheet(oval(-30, -160, 17, 20), brass, { lift: 7, edge: 0.9 }),
    sheet(ribbon('-40,-172 -60,-188 -60,-210', '9 8 1') + ribbon('-20,-172 0,-188 0,-210', '9 8 1'), brass, {
      lift: 6,
      edge: 0.9,
    }),
    sheet(cut('14,0! 22,-60 20,-100 30,-122 50,-122 60,-100 56,-60 74,0!', 0.8), lighter(brass, 0.2), {
      lift: 9,
      edge: 0.9,
    }),
    sheet(oval(40, -140, 15, 18), lighter(brass, 0.2), { lift: 7, edge: 0.9 }),
    sheet(ribbon('-16,-126 4,-84 26,-112', '13 12 11'), lighter(brass, 0.1), { lift: 8, edge: 0.9 }),
  ),
);

/** He has tidied up: an end of a chain has stayed outside. */
const armoire = group(
  sheet(rect(-190, -330, 380, 330), darker(wood, 0.1), { lift: 16, edge: 0.7 }),
  sheet(poly('-212,-362 212,-362 196,-326 -196,-326'), lighter(wood, 0.14), { lift: 12, edge: 0.8 }),
  [-96, 96].map((x) => [
    sheet(rect(x - 86, -308, 172, 292), lighter(wood, 0.08), { lift: 6, edge: 0.7 }),
    sheet(cut(`${x - 62},-30! ${x - 62},-236 ${x},-286 ${x + 62},-236 ${x + 62},-30!`, 0.8), darker(wood, 0.3), {
      lift: 3,
    }),
  ]),
  sheet(oval(-18, -160, 9, 11) + oval(18, -160, 9, 11), brass, { lift: 6, edge: 0.9 }),
  sheet(cut('-10,-130! 10,-136! 30,-40 44,30! 14,18 -4,34! -14,-40', 0.8), '#e03c3c', { lift: 8, edge: 0.9 }),
);

/** Big enough for somebody who weighs as much as a cushion. Its door is open. */
const cage = group(
  [-46, -16, 16, 46].map((x) => pen(`M0-150Q${x} -144 ${x * 1.1} -104V-4`, darker(brass, 0.45), 5)),
  sheet(oval(0, 0, 74, 12), darker(brass, 0.3), { lift: 8, edge: 0.7 }),
  sheet(cut('-52,-2! -44,-18 0,-24 44,-18 52,-2!', 0.9), '#c83c48', { lift: 6, edge: 0.9 }),
  [-70, -38, 0, 38, 70].map((x) => pen(`M0-152Q${x} -144 ${x} -100V0`, brass, 6)),
  pen('M-70-100Q0-84 70-100M-70-50Q0-36 70-50', brass, 6),
  pen(oval(0, -166, 11, 13), brass, 6),
  sheet(cut('-62,12! 0,16 62,12! 62,0 0,8 -62,0', 0.9), brass, { lift: 5, edge: 0.9 }),
);

/** They are all of one shape, as if they had grown on one head. */
const goblets = group(
  sheet(cut('-190,12! 190,12! 176,46! -176,46!', 0.3), lighter(wood, 0.1), { lift: 14, edge: 0.8 }),
  sheet(rect(-150, 46, 30, 250), darker(wood, 0.1), { lift: 10, edge: 0.6 }),
  sheet(rect(120, 46, 30, 250), darker(wood, 0.3), { lift: 10, edge: 0.5 }),
  [-136, -66, 4, 74].map((x, i) =>
    put(
      { x, y: 14, scale: [1, 0.94, 1.04, 0.97][i] },
      pen('M-20 0L-6-34L-20-66M20 0L6-34L20-66', brass, 5),
      sheet(cut('-27,-128! 27,-128! 22,-80 6,-34 -26,-12! -12,-50 -20,-84', 0.9), '#1a0e1a', { lift: 8, edge: 1 }),
      print(ribbon('-17,-116 -12,-80 -6,-48', '0 7 0'), '#f0c0a8', 0.8),
      sheet(oval(0, -128, 28, 8), '#c8a070', { lift: 4, edge: 0.9 }),
      print(oval(0, -128, 21, 5), '#5c0c1c'),
    ),
  ),
  put({ x: 144, y: 14, scale: 1.5 }, bottle('tall', '#b8202c', 0.5)),
);

/** Everything on it is violet or honey, and dusted every day. */
const drawers = group(
  sheet(rect(-176, -190, 352, 190), plum, { lift: 16, edge: 0.8 }),
  [0, 1].map((row) =>
    [-86, 86].map((x) => [
      sheet(rect(x - 78, -172 + row * 86, 156, 72), lighter(plum, 0.14), { lift: 6, edge: 0.7 }),
      put({ x, y: -136 + row * 86, scale: 0.36 }, print(ORCHID, darker(plum, 0.25))),
      sheet(oval(x, -122 + row * 86, 9), honey, { lift: 6, edge: 0.9 }),
    ]),
  ),
  sheet(poly('-196,-190 196,-190 176,-222 -176,-222'), lighter(plum, 0.22), { lift: 12, edge: 0.9 }),
  put({ x: -116, y: -204, scale: 0.74 }, bottle('round', honey, 0.7)),
  put({ x: -66, y: -204, scale: 0.66 }, bottle('flask', '#b060c0', 0.6)),
  // Her recipes, open where somebody reads.
  sheet(cut('-24,-208! 30,-214 84,-208! 96,-238! 34,-246 -20,-238!', 0.7), '#f6ead0', { lift: 7, edge: 0.9 }),
  pen('M34-214V-244M-8-228L22-232M46-232L80-228M-6-220L22-223', '#7a4468', 3),
  put({ x: 134, y: -204 }, candle(46, 170, '#f4dca0')),
  put({ x: 150, y: -202, scale: 0.7 }, blossom('#c878c8')),
);

/**
 * A small round table with a book on it. The pages are laid down before the cover, and both are
 * tilted together with the sign, so the book stays in one piece while the table stands straight.
 * It is listed before the chest of drawers, whose left edge at 516 overlaps the table's leg at
 * 520.
 */
const novel = group(
  sheet(oval(0, 16, 74, 15), lighter(wood, 0.12), { lift: 12, edge: 0.8 }),
  sheet(ribbon('0,24 0,170', '17 22'), darker(wood, 0.1), { lift: 8, edge: 0.6 }),
  put(
    { y: -8, turn: -4 },
    sheet(poly('-50,16 52,16 56,-2 -46,-2'), '#f0e0c0', { lift: 5, edge: 0.9 }),
    sheet(cut('-54,-2! 58,-2! 46,-56! -42,-56!', 0.3), '#2c8474', { lift: 8, edge: 0.9 }),
    put(
      { x: 3, y: -30, scale: 0.34, stretch: 1.4 },
      print(
        cut('-20,40! -16,0 -40,-20 -46,-50! -24,-34 -10,-30! 0,-54 10,-30! 24,-34 46,-50! 40,-20 16,0 20,40 0,56', 0.8),
        honey,
      ),
    ),
  ),
);

/**
 * The far edge is 2040 wide and the near one 4680, so the boards spread to more than twice their
 * width on the way to us. The corners lie well outside the picture, which keeps the slanting sides
 * of the floor out of sight.
 */
const floor = plane('-60,628 1980,628 3300,1120 -1380,1120');
/**
 * Several numbers here depend on each other. The servants' hole, put at 506 with its foot at 128,
 * ends at 634, just where the skirting ends. The wardrobe stands on 640 and its lid slopes from
 * 278 to 314, so the cage at 292 rests on the lid. Glow and main lamp share the chandelier's x of
 * 1010. The carpet is cut off at 634 so that it cannot climb the wall. The lamps stand last,
 * because they are meant to light what is already there.
 */
export const raze_inferno_horns = backdrop({
  dark: '#a46c74',
  stage: [
    damask({ x: -20, y: -20, width: 1960, height: 660 }, wall, cut('50,4! 70,34 62,58 50,70 38,58 30,34', 0.9), 96),
    print(rect(-20, -20, 1960, 660), { colours: ['#1c0818cc', '#1c081800', '#1c081800'] }),
    tusk(560, 1, 0.9, '#3c1c30'),
    tusk(1360, -1, 0.9, '#341828'),
    sheet(rect(-20, 608, 1960, 26), '#3c1824', { lift: 6, edge: 0.5 }),
    boards(6, floor, { colour: '#743a38', rows: 8, long: 0.14 }),
    within(
      poly('-20,634 1940,634 1940,1100 -20,1100'),
      sheet(cut('700,850 960,800 1300,830 1400,930 1200,1020 820,1020 640,940', 1), '#a82c38', { lift: 4, edge: 0.6 }),
      pen(cut('730,856 960,816 1280,842 1364,928 1184,1002 832,1004 676,936', 1), brass, 6, 0.8),
    ),
    put({ x: 826, y: 506 }, hole),
    put({ x: 1266, y: 640, scale: 0.92 }, statue),
    put({ x: 1556, y: 640 }, armoire),
    put({ x: 1594, y: 292, scale: 0.9 }, cage),
    shelf,
    fold(12, '40,-40 30,120 60,300 20,520 60,700 30,900 60,1120', -1, mix('#c8483e', '#5c1c30', 0.5), 30),
    put({ x: 520, y: 610 }, novel),
    put({ x: 692, y: 880 }, drawers),
    chest({ x: 1075, y: 838, width: 232, height: 150, wood: '#a8603c' }, iron),
    pen('M1052 766V750Q1075 724 1098 750V766', iron, 9),
    sheet(cut('1040,764! 1110,764! 1106,806 1075,820 1044,806!', 0.7), brass, { lift: 8, edge: 0.9 }),
    print(oval(1075, 782, 7) + poly('1071,784 1079,784 1083,802 1067,802'), '#2c1018'),
    put({ x: 1556, y: 712 }, goblets),
    put(
      { x: 330, y: 0 },
      sheet(ribbon('-120,800 -126,740 -112,716', '15 12 9') + ribbon('90,800 96,740 82,716', '15 12 9'), iron, {
        lift: 8,
        edge: 0.7,
      }),
      put({ x: -20, y: 712, turn: -3, scale: 0.94 }, staff),
      sheet(poly('-196,800 196,800 184,776 -184,776'), lighter(wood, 0.16), { lift: 12, edge: 0.8 }),
      sheet(rect(-196, 800, 392, 22), wood, { lift: 12, edge: 0.7 }),
      [-176, 176].map((x) => sheet(rect(x - 12, 822, 24, 300), darker(wood, 0.2), { lift: 10, edge: 0.6 })),
      put({ x: 0, y: 850 }, knives),
    ),
    put({ x: 1010, y: -40 }, chandelier(330, 8, brass, 170)),
    glow(1010, 170, 460, '#ffb060', 0.4),
    lamp(1010, 240, 1150, '#ffdca8', 1),
    lamp(360, 820, 460, '#ffd8b0', 0.7),
    lamp(1600, 620, 520, '#ffd8b0', 0.8),
    lamp(700, 800, 420, '#ffe4c8', 0.6),
  ],
});
