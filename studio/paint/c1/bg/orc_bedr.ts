/*
 * Paints a bedroom twice, with a jewel in the box and with the empty hollow it leaves, and then
 * the empty box from close by. The first two views share one function, bedroom, which takes the
 * contents of the box and sets them into an otherwise equal room. Walls, bed, tables and rug are
 * given in room coordinates and projected through home, while smaller things such as the shoes,
 * the cradle and the candles are placed directly in the picture. Those have to be moved by hand
 * when home changes. The close view is drawn flat and uses none of the room, only its colours and
 * the orchid.
 */
import { darker, lighter } from '../../kit/colour';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { chamber, drapedWindow, lying } from '../../kit/chamber';
import { box, laid, room, side, standing } from '../../kit/depth';
import { curtain, damask, tiedCurtain } from '../../kit/drapery';
import { amulet } from '../../kit/figure/jewels';
import { ORCHID } from '../../kit/garden';
import { dust, fallOfLight, glow, lamp, shaft } from '../../kit/light';
import { sparks } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';

// Orchid's bedroom: a box that breathes, and in the corner something with a sheet over it that has rockers.

const plum = '#5c2f4e';
/**
 * Bed curtains, window cloth and the lining of the box are all shades of this, in the room as well
 * as in the close view.
 */
const velvet = '#5a1f3a';
const honey = '#d99a4a';
const wood = '#6b3c38';
/**
 * The glow of the jewel and the glow left in the empty cushion use the same colour.
 */
const glim = '#e08ae8';

/** An open box 210 wide, on 0, its lid leaning back; what lies in it is drawn around the middle of the cushion. */
const casket = (...inside: Pieces[]): Pieces => [
  sheet(cut('-98,-74! -104,-196! -60,-210 60,-210 104,-196! 98,-74!', 0.5), wood, { lift: 10, edge: 0.6 }),
  sheet(cut('-84,-76! -90,-186! -50,-196 50,-196 90,-186! 84,-76!', 0.5), darker(velvet, 0.2), { lift: 2 }),
  pen('M-60-180L60-90M60-180L-60-90M0-192V-84', darker(velvet, 0.5), 3, 0.7),
  sheet(poly('-98,-76 98,-76 106,-44 -106,-44'), lighter(velvet, 0.08), { lift: 3 }),
  inside,
  sheet(poly('-108,-46 108,-46 102,0 -102,0'), wood, { lift: 9, edge: 0.6 }),
  sheet(poly('-108,-46 108,-46 107,-38 -107,-38'), honey, { lift: 2 }),
  put({ y: -20, scale: 0.5 }, print(ORCHID, honey)),
];
/**
 * Drawn in the measure of the casket, whose cushion lies between -76 and -44. The chain is laid
 * down before the amulet, so the amulet covers its top.
 */
const jewel = group(
  glow(0, -96, 190, glim, 0.8),
  lamp(0, -100, 620, '#f4a8ff', 1),
  pen('M-36-62Q-60-120-4-150Q58-122 38-62', honey, 6),
  put({ y: -158, scale: 0.92 }, amulet()),
);

// By the evening sun one sees what she has been busy with: shoes for every year, and a board to measure him on.
const home = room([900, 310], 1.6, 800);
/**
 * Left wall, right wall and depth of the back wall, in the units of home.
 */
const [LEFT, RIGHT, BACK] = [-3.3, 3.4, 5.5];
/**
 * Takes corners as across, height and depth, separated by spaces, and returns the flat shape as it
 * appears in the picture.
 */
const surface = (points: string) => poly(standing(home, points));

/**
 * The bed must stay within the room: right is just inside RIGHT, far just before BACK, and top
 * below the ceiling at 2.8. high is where one lies, top where the canopy hangs.
 */
const BED = { left: 1.62, right: 3.3, near: 2.9, far: 5.2, high: 0.66, top: 2.35 };
/**
 * Built once when the module loads, and used by both views of the room.
 */
const bed = ((): Piece => {
  const { left, right, near, far, high, top } = BED;
  // The lying surface, with 0 down at the head and 1 at the foot. Pillows, sheet and cover are
  // placed on it in fractions.
  const lies = side(
    home,
    `${left},${high},${far} ${right},${high},${far} ${right},${high},${near} ${left},${high},${near}`,
  );
  // The side of the bed that faces the room. Across runs from head to foot, and down from the
  // mattress to the floor.
  const hangs = side(home, `${left},${high},${far} ${left},${high},${near} ${left},0,${near} ${left},0,${far}`);
  // The same direction as the hanging side, but a strip only 0.4 high under the canopy.
  const valance = side(
    home,
    `${left},${top},${far} ${left},${top},${near} ${left},${top - 0.4},${near} ${left},${top - 0.4},${far}`,
  );
  // Starts a third of the way down and leaves the head free for the pillows, which lie at 0.24 and
  // 0.28.
  const cover = poly(laid(lies, '0,0.34 1,0.34 1,1 0,1'));
  // Ends at 0.86, so the hem hangs about 0.09 above the floor, and begins at 0.22, away from the
  // head.
  const drape = poly(laid(hangs, '0.22,0 1,0 1,0.86 0.22,0.86'));
  // from, to and down are fractions of the lying surface, but puff is a height in the picture and
  // does not shrink with distance.
  const pillow = (from: number, to: number, down: number, puff: number, colour: string) => {
    // Both ends have the same depth and height in the room, so one y is enough for the pair.
    const [[x, y], [end]] = [lies(from, down), lies(to, down)];
    // The outline is given in parts of this width, so a small pillow keeps the shape of the large
    // one.
    const w = end - x;
    return sheet(
      cut(
        `${x},${y}! ${x - w * 0.02},${y - puff * 0.6} ${x + w * 0.14},${y - puff} ${x + w * 0.5},${y - puff * 0.86} ${x + w * 0.88},${y - puff} ${end + w * 0.03},${y - puff * 0.5} ${end},${y}! ${x + w * 0.5},${y + puff * 0.16}`,
      ),
      colour,
      { lift: 8, edge: 0.5 },
    );
  };
  // x is the left edge of the post and away its near face. For the right-hand post the caller
  // therefore takes off the thickness of 0.09, which makes it end flush with the bed.
  const post = (x: number, away: number) =>
    box(home, [x, 0, away], [x + 0.09, top, away + 0.09], lighter(wood, 0.1), 10);
  // Both are upper corners at the far end, left and right. Their distance in the picture is the
  // width of the curtain at the head.
  const [[farX, farY], [nearX]] = [home(left, top, far), home(right, top, far)];
  // Ordered from the head toward us: curtain, canopy and far post, then bedding, then footboard
  // and near posts, and the valances last because they hang in front. The folds and flowers are
  // cut to the drape and the cover by within, so they can't run over the edge. The honey strip on
  // the footboard lies 0.01 nearer than the board itself.
  return group(
    // The curtain at her head, and the sky of the bed.
    curtain(5, { x: farX, y: farY, width: nearX - farX, height: 300 }, darker(velvet, 0.1), 8),
    sheet(
      surface(`${left},${top},${far} ${right},${top},${far} ${right},${top},${near} ${left},${top},${near}`),
      darker(velvet, 0.35),
      { lift: 4 },
    ),
    post(left, far - 0.1),
    sheet(poly(laid(lies, '0,0 1,0 1,1 0,1')), '#d8bfa8', { lift: 6 }),
    // One pillow for her, and a very small one.
    pillow(0.56, 0.98, 0.24, 46, '#ecd9c0'),
    pillow(0.3, 0.5, 0.28, 25, '#f4e6cc'),
    sheet(drape, '#7c4270', { lift: 8 }),
    within(
      drape,
      [0.3, 0.42, 0.55, 0.68, 0.8, 0.92].map((at) =>
        print(poly(laid(hangs, `${at},0 ${at + 0.02},0 ${at + 0.06},1 ${at - 0.02},1`)), '#3c1c3c', 0.6),
      ),
      print(poly(laid(hangs, '0,0.76 1,0.76 1,0.82 0,0.82')), honey, 0.9),
    ),
    sheet(cover, '#9c5a92', { lift: 6 }),
    within(
      cover,
      [0.2, 0.5, 0.8].map((x, i) =>
        [0.58, 0.84].map((y) =>
          print(lying(lies, ORCHID, x + (y > 0.7 ? 0.14 : 0), y, 0.3, 0.3), i % 2 ? '#c58abb' : '#7c4270', 0.75),
        ),
      ),
    ),
    sheet(poly(laid(lies, '0,0.33 1,0.33 1,0.42 0,0.42')), '#e0c8b0', { lift: 4 }),
    tiedCurtain(8, { x: farX - 6, y: farY + 8, width: 96, height: 330 }, lighter(velvet, 0.06), 'left', honey),
    box(home, [left, 0.12, near - 0.07], [right, 0.8, near], lighter(wood, 0.1), 12),
    sheet(
      surface(
        `${left},0.83,${near - 0.08} ${right},0.83,${near - 0.08} ${right},0.76,${near - 0.08} ${left},0.76,${near - 0.08}`,
      ),
      honey,
      { lift: 5 },
    ),
    [1470, 1600, 1730].map((x) => put({ x, y: 626, scale: 1.1 }, print(ORCHID, honey, 0.75))),
    post(left, near - 0.08),
    post(right - 0.09, near - 0.08),
    sheet(
      cut(
        laid(
          valance,
          '0,0! 1,0! 1,0.7! 0.94,1 0.87,0.66! 0.8,0.98 0.73,0.66! 0.66,0.98 0.58,0.66! 0.5,0.98 0.42,0.66! 0.34,0.98 0.26,0.66! 0.18,0.98 0.1,0.66! 0.04,0.96 0,0.7!',
        ),
      ),
      lighter(velvet, 0.12),
      { lift: 14, edge: 0.5 },
    ),
    sheet(poly(laid(valance, '0,0 1,0 1,0.1 0,0.1')), honey, { lift: 4 }),
    sheet(
      surface(
        `${left},${top},${near} ${right + 1},${top},${near} ${right + 1},${top - 0.3},${near} ${left},${top - 0.3},${near}`,
      ),
      lighter(velvet, 0.04),
      { lift: 16, edge: 0.5 },
    ),
    sheet(
      surface(
        `${left},${top},${near} ${right + 1},${top},${near} ${right + 1},${top - 0.05},${near} ${left},${top - 0.05},${near}`,
      ),
      honey,
      { lift: 5 },
    ),
  );
})();

/** Under its sheet nobody can tell what it is, unless the draught moves the hem. */
const cradle = group(
  sheet(ribbon('-150,-10 -80,16 0,24 80,16 150,-10', '16 16 18 16 16'), lighter(wood, 0.1), { lift: 9, edge: 0.5 }),
  [-92, 92].map((x) =>
    sheet(poly(`${x - 9},10 ${x + 9},10 ${x + 12},-60 ${x - 12},-60`), darker(wood, 0.2), { lift: 5 }),
  ),
  sheet(
    cut(
      '-134,-20! -142,-110 -122,-200! -96,-236 -40,-226 -10,-172! 50,-158 126,-150! 146,-90 132,-24! 90,-6 50,-26 0,-8 -50,-28 -96,-6',
      0.8,
    ),
    '#6c4276',
    { lift: 14, edge: 0.6 },
  ),
  ['-90,-226 -112,-120 -100,-10', '-20,-170 -30,-90 -44,-24', '60,-152 56,-90 64,-14', '112,-146 122,-80 110,-20'].map(
    (fold) => print(ribbon(fold, '0 17 9'), '#3c2048', 0.6),
  ),
);

/** A pair of boots, 40 high. */
const boots = (colour: string): Piece =>
  group(
    [13, 0].map((x, i) =>
      put(
        { x, y: i * 2 },
        sheet(cut('2,0! 3,-20 0,-40! 17,-42! 17,-20 24,-15 38,-12 42,-2!', 0.9), i ? colour : darker(colour, 0.35), {
          lift: 4,
          edge: 0.6,
        }),
        print(poly('1,-3 42,-4 43,0 1,0'), '#3a2028'),
        pen('M9-34h8M8-27h9M8-20h9', '#f0dcc0', 2),
      ),
    ),
  );
/**
 * Sizes, places and colours are three lists read by the same index, so another pair needs an entry
 * in each. The steps between the pairs grow from 34 to 72 along with the boots. All of them stand
 * at 330, the top of the shelf, and the smallest comes out about 17 high, the largest about 58.
 */
const shoes = group(
  [0.42, 0.56, 0.74, 0.94, 1.18, 1.46].map((scale, i) =>
    put(
      { x: [606, 640, 680, 730, 790, 862][i], y: 330, scale },
      boots(['#d89ac8', '#c0606c', '#d0a058', '#8f7cc0', '#b0566a', '#a5764c'][i]!),
    ),
  ),
  sheet(rect(590, 330, 350, 11), lighter(wood, 0.2), { lift: 10, edge: 0.6 }),
  [620, 900].map((x) => sheet(poly(`${x},341 ${x + 12},341 ${x + 4},366 ${x},366`), wood, { lift: 5 })),
);

/** Somebody has already marked how tall he will be, year by year, and tied a bow to each. */
const measure = group(
  sheet(rect(992, 214, 42, 326), '#c99a5c', { lift: 8, edge: 0.6 }),
  sheet(cut('986,218! 990,196 1013,182 1036,196 1040,218!'), '#c99a5c', { lift: 8, edge: 0.6 }),
  Array.from({ length: 32 }, (_, i) => pen(`M992 ${530 - i * 10}h${i % 5 ? 9 : 16}`, '#5a3430', 2, 0.8)),
  [464, 426, 392, 361, 333, 308, 286, 266, 248].map((y) => [
    pen(`M992 ${y}h42`, '#7a3a84', 4),
    sheet(cut(`1034,${y}! 1046,${y - 9} 1050,${y}! 1046,${y + 9}`), '#c47ad0', { lift: 3, edge: 0.5 }),
    sheet(cut(`1034,${y}! 1022,${y - 9} 1018,${y}! 1022,${y + 9}`), '#c47ad0', { lift: 3, edge: 0.5 }),
  ]),
);

/**
 * Window beam, lamps and the patch on the floor share this colour, so they read as one sun.
 */
const evening = '#ffc07c';
/**
 * The window opening in the left wall, as a plane. The window is built on it and the beam starts
 * from points on it, so the two stay together when it is moved.
 */
const light = side(home, `${LEFT},2.35,3.45 ${LEFT},2.35,4.75 ${LEFT},0.98,4.75 ${LEFT},0.98,3.45`);
/**
 * Receives the plane and not finished corners, so frame and cloth follow the slant of the wall.
 */
const window = drapedWindow(light, {
  sky: ['#d8788a', '#ffb870', '#ffe4a8'],
  town: '#8a4a6c',
  wood,
  cloth: lighter(velvet, 0.12),
  rod: honey,
});

/** Where the tiny hammer tapped. */
const bench = group(
  [
    [-3.2, 4.5],
    [-2.42, 4.5],
    [-3.2, 3.4],
    [-2.42, 3.4],
  ].map(([x, away]) => box(home, [x!, 0, away!], [x! + 0.08, 0.76, away! + 0.08], wood, 8)),
  box(home, [-3.25, 0.74, 3.36], [-2.3, 0.82, 4.62], lighter(wood, 0.1), 10),
  put({ x: 414, y: 462, scale: 0.75 }, candle(64, 150)),
  put({ x: 442, y: 470, scale: 0.75 }, candle(36, 150)),
  put(
    { x: 318, y: 488, scale: 0.9 },
    sheet(cut('-20,-30! 22,-30! 14,-18 26,0! -24,0! -12,-18'), '#9a94a4', { lift: 6, edge: 0.6 }),
    put(
      { x: 18, y: -34, turn: 24 },
      sheet(ribbon('0,0 0,-70', '7 6'), '#a3754a', { lift: 5 }),
      sheet(rect(-18, -82, 36, 16), '#c8c4d4', { lift: 5, edge: 0.7 }),
    ),
  ),
  put({ x: 350, y: 490, scale: 0.6 }, pen('M-6-2C30-24 60 4 88-16S130-10 146 2', honey, 6)),
);

/**
 * Three ovals, each laid on the one before, so that the larger ones remain as borders. The first
 * has the higher lift, since it is the one that lies on the floor.
 */
const rug = [1, 0.9, 0.82].map((size, i) =>
  sheet(
    cut(
      Array.from({ length: 20 }, (_, k) => {
        // Twenty points around an oval centred on 0.1 across and 3.2 deep. Each is projected by
        // itself, which flattens the far half more than the near one. The first point of the full
        // size is at 1.25, 3.2 and the sixth at 0.1, 3.94; the twenty-first would repeat the first
        // and is left out.
        const turn = (k / 20) * Math.PI * 2;
        return home(0.1 + Math.cos(turn) * 1.15 * size, 0, 3.2 + Math.sin(turn) * 0.74 * size).join(',');
      }).join(' '),
    ),
    ['#b98a4a', '#7a3a64', '#8f4c7c'][i]!,
    { lift: i ? 1 : 4, edge: 0.2 },
  ),
);
/**
 * Has the same centre as the rug, 0.1 across and 3.2 deep, so a flower at 0.5, 0.5 falls in the
 * middle of it. Whoever moves the rug must move this too.
 */
const woven = side(home, '-0.9,0,3.9 1.1,0,3.9 1.1,0,2.5 -0.9,0,2.5');

/**
 * Lists the room from back to front. The legs of the small table come before its top, and the
 * casket after both, so that it stands on it. The lamps and the beam follow all the furniture
 * because they are meant to fall on it. Only the contents of the casket differ between calls.
 */
const bedroom = (inBox: Pieces) => [
  chamber(home, {
    left: LEFT,
    right: RIGHT,
    back: BACK,
    high: 2.8,
    paper: '#b87c92',
    flower: ORCHID,
    wood,
    floor: '#8a5c4c',
  }),
  window,
  shoes,
  measure,
  rug,
  print(lying(woven, ORCHID, 0.5, 0.5, 1.1, 1.1), '#c58abb', 0.6),
  put({ x: 925, y: 600, scale: 0.86 }, cradle),
  bench,
  bed,
  [
    [0.8, 3.98],
    [1.42, 3.98],
    [0.8, 3.56],
    [1.42, 3.56],
  ].map(([x, away]) => box(home, [x!, 0, away!], [x! + 0.06, 0.68, away! + 0.06], wood, 8)),
  box(home, [0.74, 0.66, 3.5], [1.54, 0.73, 4.06], lighter(wood, 0.12), 10),
  put({ x: 1156, y: 500, scale: 0.76 }, casket(inBox)),
  // The last of the evening. It reaches as far as the cradle.
  lamp(240, 240, 900, evening, 1),
  lamp(860, 460, 620, evening, 0.9),
  lamp(1500, 480, 700, '#d8a0d8', 0.6),
  fallOfLight(surface('-1.3,0,3.5 0.2,0,3.6 0,0,4.7 -1.2,0,4.7'), evening, 0.45),
  shaft(poly(`${light(0.24, 0.04)} ${light(0.86, 0.04)} 900,600 610,640`), evening, 0.34, [1, 1]),
];
/** We stand in the door. */
const ajar = print(poly('-20,-20 90,-20 78,1100 -20,1100'), '#1c0f20');

/**
 * The casket stands at 1156,500 with a scale of 0.76, which puts the middle of the jewel's glow at
 * about 427. The added lamp at 430 and the sparks at 420 are set to that by hand and have to move
 * with the casket.
 */
export const orc_bedr = backdrop({
  dark: '#82668c',
  stage: [
    bedroom(jewel),
    lamp(1156, 430, 560, '#f0a0f0', 0.8),
    sparks(4, 1156, 420, 150, 200, '#ffd8ff'),
    dust(6, 640, 380, 300, 90, '#ffe0b8'),
  ],
  front: [ajar],
});
/**
 * In place of the jewel there is a dark hollow within the cushion, from -74 to -48. Lamp and
 * sparks go with the jewel, but dust, darkness and door are given the same values as above, so the
 * two pictures differ in nothing but the box and its light.
 */
export const orc_bedr_noamu = backdrop({
  dark: '#82668c',
  stage: [
    bedroom(print(cut('0,-74! 22,-66 26,-56! 0,-48 -26,-56!'), darker(velvet, 0.6))),
    dust(6, 640, 380, 300, 90, '#ffe0b8'),
  ],
  front: [ajar],
});

/**
 * Serves both as the velvet sheet and as the edge to which the quilting is cut. The cut is needed
 * because the crossing lines run well past it, the last of them as far as 1820, while the lining
 * ends near 1510.
 */
const lining = cut('486,590! 410,100 420,-40! 1500,-40! 1510,100 1434,590!', 0.4);
/** Near enough to see the hollow in the cushion, and that it is still warm. */
export const orc_bedr_noamu_b = backdrop({
  dark: '#5a4068',
  back: [
    damask({ x: -20, y: -20, width: 1960, height: 1140 }, darker(plum, 0.2), ORCHID, 230),
    glow(960, 420, 900, glim, 0.5),
  ],
  stage: [
    put(
      { y: -150 },
      sheet(cut('430,590! 340,80 360,-40! 1560,-40! 1580,80 1490,590!', 0.4), wood, { lift: 30, edge: 0.6 }),
      sheet(lining, velvet, { lift: 6 }),
      // The lid is quilted.
      within(
        lining,
        Array.from({ length: 9 }, (_, i) =>
          pen(
            `M${300 + i * 150} -20L${620 + i * 150} 590M${900 + i * 150} -20L${-20 + i * 150} 590`,
            darker(velvet, 0.45),
            4,
            0.45,
          ),
        ),
      ),
      sheet(poly('430,586 1490,586 1610,800 310,800'), lighter(velvet, 0.06), { lift: 10, edge: 0.5 }),
      [0, 1, 2, 3, 4].map((i) =>
        print(
          ribbon(`${430 + i * 250},600 ${400 + i * 280},690 ${350 + i * 310},800`, '0 22 34'),
          darker(velvet, 0.4),
          0.5,
        ),
      ),
      put(
        { x: 960, y: 608, scale: 1.5, stretch: 1.7 },
        sheet(cut('0,0! 16,12 44,20 58,44! 40,74 0,98! -40,74 -58,44! -44,20 -16,12'), darker(velvet, 0.55), {
          lift: 0,
        }),
        print(cut('0,10! 14,20 38,28 48,46! 34,70 0,88! -34,70 -48,46! -38,28 -14,20'), '#f0a0ff', 0.55),
      ),
      sheet(poly('290,796 1630,796 1590,1280 330,1280'), wood, { lift: 24, edge: 0.6 }),
      sheet(poly('290,796 1630,796 1626,826 294,826'), honey, { lift: 4 }),
      put({ x: 960, y: 960, scale: 3.2 }, print(ORCHID, honey)),
      [-1, 1].map((end) =>
        sheet(
          cut(`${960 + end * 560},830! ${960 + end * 640},830! ${960 + end * 600},960 ${960 + end * 560},1010!`),
          honey,
          { lift: 8, edge: 0.6 },
        ),
      ),
      // Where it rose, the air still shows it.
      [-260, -150, -60, 40, 130, 250].map((x, i) =>
        print(
          poly([
            [950 + x * 0.16, 680],
            [970 + x * 0.16, 680],
            [970 + x * 1.5 + 50, -20],
            [930 + x * 1.5 - 30, -20],
          ]),
          { colours: ['#ffd0ff00', i % 2 ? '#ffd0ff40' : '#ffd0ff60'] },
        ),
      ),
    ),
    glow(960, 520, 330, glim, 0.9, 150),
    glow(960, 260, 420, '#ffd8ff', 0.4),
    lamp(960, 360, 1200, '#f8b8ff', 1),
    sparks(7, 960, 540, 420, 560, '#ffe8ff'),
  ],
});
