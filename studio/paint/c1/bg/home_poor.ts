/*
 * Paints a poor family's attic with the sun coming through a hole in the roof. A small model of
 * the room in metres, given as across, up and away from us, is projected onto the picture; walls,
 * rafters, beds, larder, table and post are built in it. Smaller things, such as the window, the
 * hole, the washing and the jars, are placed directly in pixels and don't follow when the model
 * changes. The stage then lays everything down roughly from back to front, with the light after
 * the furniture and two dark rafters in front.
 */
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { boards, box, laid, room, side, standing } from '../../kit/depth';
import { stool } from '../../kit/furniture';
import { lattice, plaster } from '../../kit/house';
import { goodCup, ragRug } from '../../kit/keepsakes';
import { dust, fallOfLight, glow, lamp, shaft } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { bowl, hangingCoat, sack } from '../../kit/things';

// All that they own, under a roof that let the rain in last night and lets the sun in now. It falls on the good cup.

const wood = '#86694a';
const ochre = '#bfa273';
/**
 * Shared by the sunlit patches and the shaft between hole and floor, so that they read as one
 * beam.
 */
const sun = '#fff0c8';

/**
 * The pixel numbers further down fit a plain perspective: across becomes 900 + 990 * x / z, and
 * height becomes 390 + (1.55 - y) * 990 / z. The table's near edge, 0.78 high and 4.25 away, so
 * comes to y 569. Change a value here and whatever was placed by eye has to be placed again.
 */
const attic = room([900, 390], 1.55, 990);
/**
 * The first three are positions across the room, the last two are distances from us. The ridge
 * isn't quite in the middle, so the slopes differ a little in width.
 */
const [LEFT, RIDGE, RIGHT, BACK, NEAR] = [-2.6, -0.1, 2.5, 6.6, 1.2];
const [KNEE, TOP] = [1.35, 3.35];
/**
 * Height of the roof above a place on the floor, falling in a straight line from the ridge to the
 * knee wall on either side. At 1.5 it is 3.35 - 1.6 / 2.6 * 2, about 2.12, and the post stops 0.1
 * below that. Outside the walls the line just goes on falling.
 */
const roof = (x: number) =>
  TOP - (x < RIDGE ? (RIDGE - x) / (RIDGE - LEFT) : (x - RIDGE) / (RIGHT - RIDGE)) * (TOP - KNEE);
/**
 * Takes corners as across, height, distance, in order round the outline.
 */
const surface = (points: string) => poly(standing(attic, points));

/**
 * The order of the corners sets the directions for whatever is laid on the surface: the first to
 * the second is one axis, the second to the third the other. Here that means away from us, then
 * left to right.
 */
const floor = side(attic, `${LEFT},0,${NEAR} ${LEFT},0,${BACK} ${RIGHT},0,${BACK} ${RIGHT},0,${NEAR}`);
const leftSlope = side(
  attic,
  `${RIDGE},${TOP},${NEAR} ${RIDGE},${TOP},${BACK} ${LEFT},${KNEE},${BACK} ${LEFT},${KNEE},${NEAR}`,
);
/**
 * Starts at the far end, so its first axis runs towards us, against that of the left slope. The
 * second still goes from the ridge down to the knee wall.
 */
const rightSlope = side(
  attic,
  `${RIDGE},${TOP},${BACK} ${RIDGE},${TOP},${NEAR} ${RIGHT},${KNEE},${NEAR} ${RIGHT},${KNEE},${BACK}`,
);
const knee = (x: number) => surface(`${x},${KNEE},${NEAR} ${x},${KNEE},${BACK} ${x},0,${BACK} ${x},0,${NEAR}`);
/**
 * Built from the same constants as slopes, knee walls and floor, so the end wall meets them
 * without gaps.
 */
const gable = surface(
  `${LEFT},0,${BACK} ${LEFT},${KNEE},${BACK} ${RIDGE},${TOP},${BACK} ${RIGHT},${KNEE},${BACK} ${RIGHT},0,${BACK}`,
);

/**
 * The plain dark sheet lies under everything, so that any place the surfaces leave open is dark.
 * The two spots in the plaster are in pixels, not metres.
 */
const shell = group(
  print(rect(-20, -20, 1960, 1120), '#2c2226'),
  boards(3, leftSlope, { colour: '#8b7152', rows: 11, long: 0.6 }),
  boards(7, rightSlope, { colour: '#6b5646', rows: 11, long: 0.6 }),
  sheet(knee(LEFT), '#8d7a5e', { lift: 2 }),
  sheet(knee(RIGHT), '#7d6a56', { lift: 2 }),
  plaster(4, gable, ochre, [
    [1216, 470, 34],
    [590, 440, 34],
  ]),
  boards(11, floor, { colour: '#96774f', rows: 19, long: 0.5 }),
);

/** The window looks at the neighbours' roofs; one of its panes is a rag. */
const pane = { x: 742, y: 284, width: 112, height: 138 };
/**
 * The roofs outside are drawn larger than the pane and clipped to it. The rag fills the upper
 * right of the four lights, which begins at x 798 and ends at y 353; the lattice comes after it
 * and covers its edges. Moving the pane moves frame and bars, but not roofs, smoke or rag.
 */
const window = group(
  sheet(rect(pane.x - 12, pane.y - 12, pane.width + 24, pane.height + 24), wood, { lift: 7 }),
  print(rect(pane.x, pane.y, pane.width, pane.height), { colours: ['#b9c8d2', '#e8dfc6'] }),
  within(
    rect(pane.x, pane.y, pane.width, pane.height),
    print(poly('730,400 762,366 790,392 790,430 730,430'), '#8ea0ae'),
    print(poly('782,410 820,352 834,366 834,344 846,344 846,380 870,404 870,430 782,430'), '#74879a'),
    pen('M840 342q-8-14 4-26t-2-26', '#dfe0d8', 6, 0.7),
    sheet(cut('798,284! 856,284! 856,350! 836,344 820,356 798,348!'), '#a3785a', { lift: 3 }),
  ),
  lattice(pane, 2, 2, '#5d4a38', 8),
  sheet(rect(pane.x - 22, pane.y + pane.height + 8, pane.width + 44, 13), lighter(wood, 0.08), { lift: 9 }),
);

/** A pair of rafters, with a tie between them where the roof is high enough. */
const frame = (away: number, tone: string, tie?: number): Piece => {
  const [deep, thick] = [0.15, 0.12];
  // One rafter from the knee wall up to the ridge, with s as -1 for left and 1 for right. The sign
  // pulls the lower corner at the foot inwards on both sides. Dividing the lift by the distance
  // makes near rafters stand out more: about 23 at 3.1, but 12.5 at 5.6.
  const half = (x: number, s: number) =>
    sheet(
      surface(
        `${x},${KNEE},${away} ${RIDGE},${TOP},${away} ${RIDGE},${TOP - deep * 1.25},${away} ${x - s * deep * 0.4},${KNEE - deep},${away}`,
      ),
      s > 0 ? darker(tone, 0.2) : tone,
      { lift: 70 / away },
    );
  // The reverse of roof: it finds where a slope has a given height. For a tie at 2.55 the part is
  // 0.8 / 2 = 0.4, which gives -1.1 on the left and 0.94 on the right. The height should lie
  // between KNEE and TOP.
  const at = (up: number, s: number) => {
    const part = (TOP - up) / (TOP - KNEE);
    return RIDGE + part * (s < 0 ? LEFT - RIDGE : RIGHT - RIDGE);
  };
  // The tie goes on last and reaches a little past the slopes at both ends, so no gap shows at the
  // joints. The double negation turns a missing tie into a plain false.
  return group(
    half(LEFT, -1),
    half(RIGHT, 1),
    !!tie &&
      sheet(
        surface(
          `${at(tie, -1) - 0.1},${tie},${away} ${at(tie, 1) + 0.1},${tie},${away} ${at(tie - thick, 1) + 0.06},${tie - thick},${away} ${at(tie - thick, -1) - 0.06},${tie - thick},${away}`,
        ),
        lighter(tone, 0.04),
        { lift: 60 / away },
      ),
  );
};

// The hole, with the ends of its boards. A sparrow has moved in.
const gap = cut(
  '1192,182! 1222,174! 1224,152! 1268,146 1302,156! 1332,182! 1354,186! 1410,246! 1396,268! 1364,264! 1352,290! 1318,276 1298,286! 1262,244! 1238,244! 1222,208!',
  0.3,
);
/**
 * The legs come first, so that the body hides their upper ends.
 */
const sparrow = group(
  pen('M-4 12v12M5 12v12', '#3a2c26', 2.5),
  print(cut('-34,18! -14,-2 -2,-12 4,-24 14,-28 22,-22! 32,-18! 22,-14! 18,4 6,14 -10,12!', 0.9), '#4c3a34'),
  print(cut('-20,8! -4,-4 8,0 -2,8!'), '#7a5f4c'),
);
/**
 * The sky is the hole's own shape moved by 7 and 7 and clipped to the hole. What stays dark along
 * the upper left reads as the thickness of the boards.
 */
const hole = group(
  print(gap, darker(wood, 0.45)),
  within(
    gap,
    put({ x: 7, y: 7 }, print(gap, { colours: ['#9fc0d8', '#fff3d2'], from: [0.9, 0], to: [0.1, 1] })),
    print(cut('1270,216! 1310,196 1350,208 1400,200! 1430,250! 1290,262!'), '#ffffff', 0.7),
    put({ x: 1284, y: 246, scale: 1.15 }, sparrow),
  ),
);

/** A bed that runs away from us along the left wall, `right` metres wide, with as many pillows as sleepers. */
const bedstead = (
  [left, right]: [number, number],
  [near, far]: [number, number],
  blanket: string,
  patches: [points: string, colour: string][],
  sleepers: number,
): Piece => {
  // Top of the mattress: the first axis goes from left to right, the second from the pillows at
  // the far end to the foot. The patches are given in these fractions, so they shrink with the
  // bed.
  const top = side(attic, `${left},0.5,${far} ${right},0.5,${far} ${right},0.5,${near} ${left},0.5,${near}`);
  // The side that faces the room: the first axis goes from far to near, the second from the
  // mattress down to the floor.
  const flank = side(attic, `${right},0.5,${far} ${right},0.5,${near} ${right},0,${near} ${right},0,${far}`);
  // The right edge starts at 0.3, just where the drape starts on the flank. Both axes run along
  // the same edge of the bed there, so the two pieces meet; change one 0.3 and the other must
  // follow.
  const cover = poly(laid(top, '0,0.34 1,0.3 1,1 0,1'));
  const drape = cut(
    laid(flank, '0.3,0! 1,0! 1,0.62! 0.93,0.54 0.86,0.66 0.76,0.56 0.66,0.68 0.55,0.54 0.44,0.66 0.36,0.56 0.3,0.62!'),
    0.8,
  );
  // A wedge that widens from 0.02 at the top to 0.08 at the bottom. It can reach below the uneven
  // hem, which is why the folds are clipped to the drape.
  const fold = (at: number) =>
    print(poly(laid(flank, `${at},0 ${at + 0.02},0 ${at + 0.05},0.6 ${at - 0.03},0.6`)), darker(blanket, 0.5), 0.6);
  // The headboard comes first, and the near posts and footboard last, over the end of the blanket.
  // The blanket's top follows the drape and hides its upper edge, and the pale strip then covers
  // the place where the blanket begins.
  return group(
    box(attic, [left, 0, far - 0.06], [right, 0.6, far], '#7d6044', 6),
    box(attic, [left, 0.16, near], [right, 0.36, far], '#765a40', 6),
    sheet(poly(laid(top, '0,0 1,0 1,1 0,1')), '#c9bda4', { lift: 5 }),
    sheet(poly(laid(flank, '0,0 1,0 1,0.3 0,0.3')), '#a89b88', { lift: 3 }),
    Array.from({ length: sleepers }, (_, i) => {
      // Each sleeper gets an equal share of the width, less 0.08 of a share on either side. For
      // two that is 0.04 to 0.46 and 0.54 to 0.96; for none, no pillow is drawn.
      const [a, b] = [(i + 0.08) / sleepers, (i + 0.92) / sleepers];
      const [[x, y], [wide]] = [top(a, 0.24), top(b, 0.24)];
      // The width in pixels after projection. The pillow's height is taken from it too, so it
      // keeps its shape at any distance.
      const w = wide - x;
      return sheet(
        cut(
          `${x},${y}! ${x + w * 0.04},${y - w * 0.3} ${x + w * 0.5},${y - w * 0.4} ${x + w * 0.96},${y - w * 0.28} ${x + w},${y}! ${x + w * 0.5},${y + w * 0.07}`,
        ),
        lighter('#cfc3b0', i * 0.2),
        { lift: 7 },
      );
    }),
    sheet(drape, darker(blanket, 0.3), { lift: 8 }),
    within(drape, [0.44, 0.6, 0.78].map(fold)),
    sheet(cover, blanket, { lift: 6 }),
    within(
      cover,
      patches.map(([points, colour]) => [
        sheet(poly(laid(top, points)), colour, { lift: 2 }),
        pen(poly(laid(top, points)), lighter(colour, 0.35), 2, 0.4),
      ]),
    ),
    sheet(poly(laid(top, '0,0.34 1,0.3 1,0.39 0,0.43')), lighter(blanket, 0.3), { lift: 4 }),
    [left, right - 0.07].map((x) => box(attic, [x, 0, near - 0.07], [x + 0.07, 0.66, near], '#86694a', 10)),
    box(attic, [left, 0.22, near - 0.05], [right, 0.46, near], '#7d6044', 8),
  );
};

/**
 * The far bed is painted before the big one. Its blanket and pillow are in pixels while its boards
 * are in metres, so they have to be moved together. Its footboard comes after the blanket to cover
 * the end.
 */
const beds = group(
  // Hers stands across, under the window.
  box(attic, [-2.55, 0, 5.7], [-2.47, 0.98, 6.5], '#7d6044'),
  box(attic, [-2.5, 0.2, 5.75], [-0.62, 0.52, 6.5], '#a89b88', 5),
  sheet(cut('528,560! 534,534 560,526 600,532 606,560! 570,566'), '#ded3c0', { lift: 6 }),
  sheet(
    cut('604,548! 640,538 720,542 804,546! 806,596! 780,604 750,594 720,606 690,594 660,604 630,594 604,602!', 0.8),
    '#71869c',
    { lift: 7 },
  ),
  sheet(poly('734,554 772,556 772,584 734,582'), '#a5795a', { lift: 2 }),
  box(attic, [-0.64, 0, 5.7], [-0.57, 0.74, 6.5], '#86694a'),
  bedstead(
    [-2.5, -1.08],
    [2.62, 4.4],
    '#9a7452',
    [
      ['0.08,0.46 0.36,0.46 0.36,0.6 0.08,0.6', '#7f8b96'],
      ['0.58,0.5 0.8,0.5 0.8,0.64 0.58,0.64', '#b89a62'],
      ['0.34,0.68 0.6,0.68 0.6,0.84 0.34,0.84', '#84584c'],
      ['0.74,0.72 0.96,0.72 0.96,0.9 0.74,0.9', '#75808e'],
      ['0.02,0.76 0.24,0.76 0.24,0.94 0.02,0.94', '#a9946e'],
    ],
    2,
  ),
);

/** Barley for two days, and salt for a lifetime, in a larder that was a crate. */
const larder = group(
  box(attic, [-1.5, 0, 4.7], [-0.86, 0.62, 5.15], '#83684a', 9),
  print(surface('-1.45,0.57,4.7 -0.91,0.57,4.7 -0.91,0.06,4.7 -1.45,0.06,4.7'), '#2e2328'),
  put({ x: 632, y: 697, scale: 0.66 }, sack('#b7a076')),
  put({ x: 676, y: 699, scale: 0.6 }, bowl('#8a5f48')),
  [598, 634, 670].map((x, i) =>
    put({ x, y: 588 + i * 2, scale: [0.8, 0.9, 0.74][i]! }, jar(['#8f9aa2', '#a38a70', '#8f9aa2'][i]!)),
  ),
);

/** A stoneware jar, heaped with salt. */
function jar(tone: string): Piece {
  // The larder calls this further up while the module is still loading. That works because a
  // function declaration is hoisted; as a const it would throw there.
  return group(
    sheet(cut('-17,-38! 17,-38! 21,-24 19,0! -19,0! -21,-24', 0.8), tone, { lift: 5, edge: 0.6 }),
    print(cut('6,-38! 17,-38! 21,-24 19,0! 6,0!'), darker(tone, 0.5), 0.5),
    sheet(cut('-16,-37! -6,-50 6,-50 16,-37! 0,-33'), '#f4efe6', { lift: 2 }),
  );
}

/**
 * In metres. The legs, the board and the top of the cloth follow these numbers, but the hanging
 * hem and the bowls don't, nor does the patch of sun.
 */
const TABLE = { left: -0.2, right: 1.2, near: 4.25, far: 5.05, high: 0.78 };
/**
 * Far legs first, then near ones, then the board over their tops. The hem starts at 928,568
 * because the cloth's near left corner projects to about there.
 */
const table = group(
  [
    [TABLE.left + 0.08, TABLE.far - 0.12],
    [TABLE.right - 0.14, TABLE.far - 0.12],
    [TABLE.left + 0.04, TABLE.near + 0.04],
    [TABLE.right - 0.12, TABLE.near + 0.04],
  ].map(([x, z]) => box(attic, [x!, 0, z!], [x! + 0.08, TABLE.high, z! + 0.08], '#7d6044', 8)),
  box(attic, [TABLE.left, TABLE.high - 0.07, TABLE.near], [TABLE.right, TABLE.high, TABLE.far], '#a07c52', 10),
  // A cloth for the occasion, darned, and too short.
  sheet(
    surface(
      `0.12,${TABLE.high},${TABLE.far} 0.9,${TABLE.high},${TABLE.far} 0.9,${TABLE.high},${TABLE.near} 0.12,${TABLE.high},${TABLE.near}`,
    ),
    '#d9c8a4',
    { lift: 3 },
  ),
  sheet(
    cut('928,568! 1110,568! 1108,602! 1086,610 1064,600 1040,612 1016,602 990,612 966,601 944,611 929,602!', 0.8),
    '#b9a684',
    { lift: 6 },
  ),
  put({ x: 940, y: 552, scale: 0.66 }, bowl('#7f8b96')),
  put({ x: 1086, y: 556, scale: 0.7 }, bowl('#a5795a')),
  put({ x: 1014, y: 556, scale: 0.84 }, goodCup),
);

/** The post that holds the roof, or the other way round. Somebody has grown up beside it. */
const post = group(
  box(attic, [1.5, 0, 3.1], [1.66, roof(1.5) - 0.1, 3.24], '#8a6c4c', 14),
  [690, 716, 748, 776, 796].map((y, i) => [
    pen(`M1382 ${y}h${[26, 22, 28, 20, 24][i]}`, '#3a2a24', 3),
    pen(`M1382 ${y + 3}h20`, '#d0ad7c', 1.5, 0.6),
  ]),
);
/**
 * Hangs on the front of the post, which covers about 1379 to 1430 across, so it has to come after
 * the post on the stage.
 */
const coat = put({ x: 1398, y: 304, scale: 1.08 }, hangingCoat('#66748a'));

/**
 * The stage puts both drops at x 1226, straight above the pot; move the three together.
 */
const drop = (x: number, y: number) =>
  print(cut(`${x},${y - 16}! ${x + 5},${y} ${x},${y + 6} ${x - 5},${y}`), '#eef6f6', 0.9);
/**
 * The water's oval is smaller than the mouth, which leaves a dark rim around it.
 */
const pot = (tone: string) =>
  group(
    sheet(cut('-44,-52! 44,-52! 40,-6 26,4! -26,4! -40,-6', 0.7), tone, { lift: 10, edge: 0.6 }),
    print(cut('12,-50! 44,-52! 40,-6 26,4! 8,4!'), darker(tone, 0.5), 0.5),
    sheet(oval(0, -52, 46, 12), darker(tone, 0.4), { lift: 4, edge: 0.7 }),
    print(oval(0, -50, 37, 8), '#bcd2da', 0.9),
    pen('M-16-50q16 5 32 0', '#ffffff', 2, 0.8),
  );

/** What the roof lets in, it has to dry, too. */
const washing = group(
  pen('M262 236Q480 330 742 196', '#4a382c', 4),
  put(
    { x: 512, y: 292, turn: -3, scale: 0.8 },
    sheet(
      cut('-62,-6! -20,0 20,2 58,-4! 92,70! 62,84! 48,52! 50,130! -50,126! -50,50! -66,82! -96,66!', 0.6),
      '#d6caae',
      { lift: 14, edge: 0.6 },
    ),
    print(cut('10,0! 58,-4! 92,70! 62,84! 48,52! 50,130! 18,128! 26,60'), '#8f8578', 0.4),
    sheet(poly('-30,62 2,60 4,94 -28,96'), '#7f8b96', { lift: 3 }),
    sheet(poly('14,16 40,18 38,44 12,42'), '#a5795a', { lift: 3 }),
    pen('M-30 62l34-2M14 16l26 2M-34 70h-6M8 76h6', '#5a4438', 3),
  ),
  // Two socks that have never met before.
  put(
    { x: 372, y: 280, turn: 6, scale: 0.86 },
    sheet(cut('-14,-4! 12,-6! 14,44 40,66 36,82! 4,84 -14,64!', 0.7), '#a0665c', { lift: 12, edge: 0.6 }),
  ),
  put(
    { x: 416, y: 288, turn: 3, scale: 0.86 },
    sheet(cut('-12,-4! 12,-6! 12,36 32,54 28,70! 2,72 -12,54!', 0.7), '#7888a0', { lift: 12, edge: 0.6 }),
    print(oval(20, 60, 6), '#3a2c26'),
  ),
  [367, 378, 411, 421, 468, 556].map((x, i) =>
    sheet(rect(x - 3, [268, 270, 275, 276, 280, 274][i]!, 7, 20), '#c29f6a', { lift: 5 }),
  ),
);

/** Chalk on the wall: three people, one roof, and what comes through it. */
const drawing = group(
  pen('M-58 0L4-52L70-2M-44-6V60M56-8V58', '#f4ecd8', 3, 0.6),
  [-24, 6, 32].map((x, i) => {
    const high = [46, 40, 26][i]!;
    // Everyone stands on the line y 60 and grows upwards from it. The tallest, at 46, has a body
    // from 14 to 37, legs down to 60, and a head of radius 6 centred at 8, just touching the
    // shoulders.
    return pen(
      `M${x} ${60 - high}v${high * 0.5}l-7 ${high * 0.5}M${x} ${60 - high * 0.5}l7 ${high * 0.5}M${x - 10} ${60 - high * 0.7}h20${oval(x, 54 - high, 6)}`,
      ['#e8dcc4', '#f4ecd8', '#ffb48a'][i]!,
      2.6,
      0.7,
    );
  }),
  pen('M-8-30v8M14-26v8M-2-14v7', '#9fc0d8', 3, 0.8),
);

/**
 * The origin is where stick and bristles meet, and the binding comes last to hide the join.
 */
const broom = group(
  sheet(ribbon('0,0 20,-200 34,-400', '13 12 11'), '#a3835a', { lift: 12 }),
  sheet(cut('-20,-30! 20,-28! 34,40 44,104! 14,98 -8,106 -30,96 -52,102! -36,30'), '#b9924e', { lift: 10 }),
  [-30, -12, 6, 24].map((x) => pen(`M${x * 0.5} -10L${x} 96`, '#7a5a30', 3, 0.7)),
  sheet(poly('-22,-32 22,-30 24,-12 -24,-14'), '#7a4a34', { lift: 4 }),
);

/** Where the sun lands: on the table, and beside it on the floor. */
const sunlit = (points: string, strength: number): Piece => fallOfLight(surface(points), sun, strength);
/**
 * A flat dark shape for the rafters nearest to us. Their corners repeat the values of the walls
 * and ridge as plain numbers, so they won't follow if those change.
 */
const near = (points: string) => print(surface(points), '#171018');

/**
 * Sunlit patches are in metres and must lie on a real surface: 0.78 is the table top, 0 the floor.
 * The shaft is in pixels and ends at about 690 to 1010, where the near edge of the floor patch
 * projects to, so shift both when the sun moves.
 */
export const home_poor = backdrop({
  dark: '#726c8c',
  stage: [
    shell,
    window,
    put({ x: 1068, y: 372, scale: 0.9 }, drawing),
    glow(1296, 216, 230, '#fff2d0', 0.55),
    hole,
    frame(5.6, '#7a5f45', 2.55),
    beds,
    ragRug(attic, [-0.05, 3.5]),
    larder,
    frame(4.3, '#7d6248', 2.6),
    washing,
    put({ x: 1180, y: 700 }, stool({ x: 0, y: 0, width: 78, height: 78, wood })),
    table,
    put({ x: 800, y: 762 }, stool({ x: 0, y: 0, width: 96, height: 92, wood })),
    post,
    frame(3.1, '#80644a'),
    coat,
    put({ x: 1600, y: 800, turn: 5, scale: 1.05 }, broom),
    put({ x: 1226, y: 900, scale: 1.15 }, pot('#8a5f48')),
    drop(1226, 600),
    drop(1226, 740),
    lamp(1300, 220, 700, '#fff0d0', 1),
    lamp(1000, 540, 1000, '#ffe6b4', 1),
    lamp(780, 350, 620, '#dfe8ee', 0.55),
    lamp(300, 680, 900, '#e8d2b4', 0.75),
    sunlit('0,0.78,4.3 0.8,0.78,4.3 0.95,0.78,5 0.2,0.78,5', 0.9),
    sunlit('-0.7,0,3.2 0.3,0,3.1 0.5,0,4 -0.4,0,4.1', 0.5),
    shaft(poly('1232,236 1380,284 1010,850 690,800'), sun, 0.44, [0.1, 1]),
    dust(5, 1120, 430, 260, 110, '#fff2d4'),
  ],
  front: [
    near('-2.6,1.35,1.85 -0.1,3.35,1.85 -0.1,3.1,1.85 -2.5,1.12,1.85'),
    near('2.5,1.35,1.85 -0.1,3.35,1.85 -0.1,3.1,1.85 2.4,1.12,1.85'),
  ],
});
