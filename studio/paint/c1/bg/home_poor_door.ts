/*
 * Builds one backdrop, a poor room by day, out of pieces cut in advance and then laid in order in
 * the stage list. Floor and sloping roof are given in room measures and projected through one
 * shared room, while the window, the door and the lamps are placed straight on the picture. Door,
 * braid and broom are drawn in coordinates of their own and moved into place at the end. The stage
 * goes from wall to furniture to light, so a piece placed earlier is covered by what follows it.
 */
import { CAT } from '../../kit/cat';
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { boards, room, side } from '../../kit/depth';
import { beam, planks, plaster } from '../../kit/house';
import { dust, fallOfLight, glow, lamp, shaft } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';

// An old sack hangs in the window. What light there is outside, of the sun or of the lantern, draws on it Mother's
// wedding dress, which hangs on the line and waves. There is nobody in it.

const wood = '#6f573f';
const house = room([900, 390], 1.55, 990);
/**
 * Corners are x, height, depth. The slope below has the same depths, 1.6 to 7.1, and ends over the
 * same right edge, 7.6, so a change to one has to be made in the other.
 */
const floor = side(house, '-7.4,0,1.6 -7.4,0,7.1 7.6,0,7.1 7.6,0,1.6');
/** Here the roof comes down to the floor, as it does over the beds. */
const slope = side(house, '3.7,3.8,7.1 3.7,3.8,1.6 7.6,1.2,1.6 7.6,1.2,7.1');
const day = '#fae3b4';

/**
 * This is both the bright ground behind the sack and the shape that clips it. Its top corners are
 * typed again in the shaft of light on the stage, which has to move with it.
 */
const pane = poly('392,168 724,176 718,500 396,494');
const shade = '#5f3a2c';
/**
 * The folds fan out from the waist at 560: the one for 520 starts at 544, passes 520 and ends at
 * 500, while the one for 562 hangs almost straight. Pegs, seam and folds come after the dress
 * because they are darker marks on top of it.
 */
const dress = group(
  pen('M380 186Q560 214 740 196', shade, 4),
  print(ribbon('514,214 486,262 470,330 474,388', '26 34 30 44'), shade),
  print(ribbon('610,216 648,270 676,262 694,208', '28 36 30 40'), shade),
  print(
    cut(
      '504,204! 530,204! 544,232 562,240 580,232! 594,206! 620,206! 624,252 604,300 594,334! 622,392 664,470 690,530! 452,530! 478,470 514,392 530,334! 520,300 500,252',
      0.8,
    ),
    shade,
  ),
  // Pegs, and a seam that somebody has let out.
  [514, 608, 682, 706].map((x, i) =>
    print(poly(`${x - 4},${184 + i} ${x + 5},${184 + i} ${x + 4},214 ${x - 3},214`), darker(shade, 0.5)),
  ),
  print(ribbon('530,338 562,346 594,338', '6 8 6'), darker(shade, 0.4)),
  [520, 562, 606].map((x, i) =>
    print(
      ribbon(`${560 + (x - 560) * 0.4},350 ${x},430 ${x + (x - 560) * 0.5},520`, '0 8 12'),
      darker(shade, 0.3),
      0.6 + i * 0.1,
    ),
  ),
  put({ x: 428, y: 500, scale: 0.66, stretch: -1 }, print(CAT, darker(shade, 0.35))),
);
/**
 * Top and sides reach past the pane and are clipped there, so no light shows round them. The
 * bottom points stay above the pane's lower edge, which leaves a strip of day under the hem.
 */
const sackcloth = cut(
  '384,160! 470,168 560,162 650,172 732,166! 726,260 734,340 722,420 728,470! 700,462 676,486 640,470! 596,492 560,474 520,490! 470,470 430,488 388,470! 396,360 386,260',
  0.7,
);
/**
 * Threads and dress are clipped to the sack, and the sack to the pane. The small shape in the day
 * colour comes after them and outside the sack's clip, so it covers weave and cloth alike and
 * looks like a hole.
 */
const window = group(
  sheet(poly('372,148 744,156 738,522 376,516'), wood, { lift: 10 }),
  print(pane, day),
  within(
    pane,
    print(sackcloth, { colours: ['#c98f4e', '#e8b972', '#f0cd8c'], to: [0.3, 1] }),
    within(
      sackcloth,
      Array.from({ length: 30 }, (_, i) =>
        pen(`M380 ${166 + i * 11}q170 ${(i % 5) * 3 - 6} 360 4`, '#9a6a3a', 1.6, 0.3),
      ),
      Array.from({ length: 30 }, (_, i) =>
        pen(`M${386 + i * 12} 150q${(i % 4) * 3 - 5} 170 2 350`, '#9a6a3a', 1.6, 0.26),
      ),
      dress,
      print(ribbon('430,160 424,300 440,490', '0 12 20'), '#8a5a34', 0.4),
      print(ribbon('690,160 700,300 684,490', '0 14 22'), '#8a5a34', 0.45),
    ),
    print(cut('432,236! 444,232 450,250! 438,268 430,254!'), day),
  ),
  [400, 556, 716].map((x) => sheet(oval(x, 170, 7), '#3a2c26', { lift: 4 })),
  sheet(poly('360,512 752,520 754,544 356,536'), lighter(wood, 0.06), { lift: 14 }),
);

/** The door is this far right of where it was cut: whoever answers it stands before the bare wall. */
const BESIDE = 292;
/**
 * Six edges bound five boards. The stage takes the four inner ones again for its shafts, so the
 * light moves along with the gaps it falls through.
 */
const edges = [836, 902, 956, 1026, 1082, 1146];
const door = group(
  sheet(poly('812,126 1172,134 1170,606 814,606'), darker(wood, 0.12), { lift: 8 }),
  print(poly('834,150 1150,156 1148,606 836,606'), day),
  edges.slice(1).map((right, i) => {
    // The slice starts one edge later, so the same index finds the left edge here: board 0 runs
    // from 836 to 902.
    const left = edges[i]!;
    // The insets open the gaps. At the top board 0 ends at 899 and board 1 begins at 907, which
    // leaves 8 of day between them. Each table has five entries; a sixth board without a sixth
    // entry would get NaN for a corner.
    const board = poly([
      [left + [4, 5, 3, 6, 3][i]!, 158 + i],
      [right - [3, 2, 5, 3, 5][i]!, 160 + i],
      [right - [5, 4, 3, 5, 4][i]!, [584, 592, 580, 590, 586][i]!],
      [left + [3, 4, 6, 3, 5][i]!, [590, 584, 590, 580, 590][i]!],
    ]);
    return [
      sheet(board, darker(wood, [0.3, 0.42, 0.26, 0.36, 0.32][i]!), { lift: 4 }),
      within(
        board,
        pen(`M${left + 24} 190q${i * 3 - 6} 120 3 260M${left + 38} 330q6 80-4 190`, darker(wood, 0.6), 2.5, 0.5),
      ),
    ];
  }),
  [214, 496].map((y, i) =>
    sheet(poly(`842,${y} 1142,${y - 6 + i * 10} 1142,${y + 36 + i * 8} 842,${y + 42}`), darker(wood, 0.36), {
      lift: 8,
    }),
  ),
  sheet(ribbon('866,490 990,372 1118,262', '38'), darker(wood, 0.3), { lift: 8 }),
  print(oval(930, 300, 8, 11), day),
  sheet(poly('1092,372 1176,368 1176,392 1092,394'), '#8d7352', { lift: 9 }),
  pen('M1112 392q-8 34 5 66', '#b9a58a', 5),
);

/** What is left of a string of onions: the string. */
const braid = group(
  pen('M0-26V4', '#3a2c26', 5),
  sheet(ribbon('0,0 4,50 -5,100 5,150 -3,200 4,236', '15 11 14 9 12 5'), '#c0a26c', { lift: 8 }),
  [24, 58, 96, 134, 172, 206].map((y, i) =>
    sheet(ribbon(`0,${y} ${i % 2 ? 22 : -22},${y + 8} ${i % 2 ? 36 : -34},${y + 30}`, '8 6 0'), '#d0b27a', { lift: 5 }),
  ),
);

const broom = group(
  sheet(ribbon('0,0 20,-200 34,-400', '13 12 11'), '#a3835a', { lift: 12 }),
  sheet(cut('-20,-30! 20,-28! 34,40 44,104! 14,98 -8,106 -30,96 -52,102! -36,30'), '#b9924e', { lift: 10 }),
  [-30, -12, 6, 24].map((x) => pen(`M${x * 0.5} -10L${x} 96`, '#7a5a30', 3, 0.7)),
  sheet(poly('-22,-32 22,-30 24,-12 -24,-14'), '#7a4a34', { lift: 4 }),
);

/**
 * The second number is the y where the stain ends, not its length: 420 gives a stain from 90 down
 * to 420, with side points at 252 and 336. Keep it well above 150, where the 0.6 point would reach
 * the top edge.
 */
const leaks = (x: number, long: number): Piece =>
  print(
    cut(`${x - 16},90! ${x + 20},90! ${x + 8},${long * 0.6} ${x + 15},${long}! ${x - 6},${long * 0.8}`),
    '#5d5448',
    0.32,
  );

/**
 * The door's lamp, glow and shafts each add BESIDE themselves, since moving the door doesn't carry
 * them along. The overhead beams draw together towards x 900, the room's own centre: the one
 * ending at 120 starts at -270.
 */
export const home_poor_door = backdrop({
  dark: '#6c6684',
  stage: [
    plaster(14, poly('-20,60 1940,60 1940,606 -20,606'), '#b39c74', [
      [230, 500, 56],
      [1660, 480, 50],
    ]),
    leaks(1500, 420),
    leaks(200, 330),
    boards(3, floor, { colour: '#94764f', rows: 52, long: 0.5 }),
    window,
    put({ x: BESIDE }, door),
    put({ x: 1530, y: 262, scale: 0.9 }, braid),
    [170, 232, 300].map((x) => sheet(rect(x, 268, 9, 26), '#3a2c26', { lift: 7 })),
    boards(7, slope, { colour: '#7a6049', rows: 7, long: 0.4, lift: 6 }),
    beam(1404, 72, 1990, 472, 40, '#6a523c', 20),
    put({ x: 1590, y: 604, turn: 3 }, broom),
    planks(5, poly('-20,-20 1560,-20 1424,90 -20,96'), '#5b4a40', { from: -20, to: 100, width: 40, lying: true }),
    [120, 560, 1010].map((x) => beam(900 + (x - 900) * 1.5, -30, x, 98, 60, '#6a523c', 20)),
    beam(-20, 100, 1470, 94, 36, '#5e4937', 22),
    lamp(556, 330, 1150, '#ffe0ac', 1),
    lamp(990 + BESIDE, 400, 700, '#ffe2b0', 0.5),
    // The sack in the window warms the wall beside it.
    lamp(860, 330, 420, '#ffc888', 0.7),
    lamp(1560, 260, 620, '#c2b2b4', 0.42),
    shaft(poly('392,168 724,176 1360,1080 560,1080'), '#ffe2ac', 0.2),
    edges
      .slice(1, 5)
      .map((x, i) =>
        put(
          { x: BESIDE },
          shaft(poly(`${x - 4},170 ${x + 4},170 ${x + 130 + i * 46},1080 ${x + 76 + i * 40},1080`), day, 0.3),
        ),
      ),
    fallOfLight(poly('470,640 800,640 1120,1000 620,1000'), '#ffe0ac', 0.45),
    glow(990 + BESIDE, 598, 250, day, 0.4, 60),
    dust(5, 900, 480, 360, 80, '#fff2d4'),
  ],
  front: [
    print(cut('-20,-20! 90,-20! 60,300 84,700 40,1100! -20,1100!'), '#1d1620'),
    print(cut('1850,-20! 1940,-20! 1940,1100! 1830,1100! 1868,600'), '#1d1620'),
  ],
});
