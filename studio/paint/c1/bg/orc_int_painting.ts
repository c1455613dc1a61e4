/*
 * Paints a room at night, with a veiled portrait above a row of candles, a case of letters, a high
 * chair and a writing table. Walls, window and heavy furniture are given in room measures and
 * projected through one shared view; frame, candles, letters and chairs are placed by hand in flat
 * picture units. The two do not follow each other, so a moved box leaves its candles and letters
 * behind. Far things are listed first, and light comes last.
 */
import { sittingCat } from '../../kit/cat';
import { chamber, drapedWindow } from '../../kit/chamber';
import { darker, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { box, laid, room, side } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { face, moods } from '../../kit/figure/face';
import { ORCHID, orchid } from '../../kit/garden';
import { dust, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';

// The woman in the portrait has more candles than a saint. Nobody says who she is, and she looks as if she knew.

const wood = '#6b3c38';
const gold = '#c8924a';

/**
 * The one view for chamber, window, chest and table. A second one would set them at odds with the
 * walls.
 */
const home = room([960, 300], 1.6, 800);

/** Around her eyes, on a canvas 300 wide and 390 high. */
const canvas = rect(-150, -170, 300, 390);
/**
 * The hair is laid in two parts, one before the face and one after, so that the head sits inside
 * it. Shoulders and veil run past the canvas, the dress down to about 296 where the canvas ends at
 * 220, and the cut trims them. In the mood, the later keys win over those spread from calm.
 */
const unknown = group(
  print(canvas, { colours: ['#2c3a3a', '#1e2428'] }),
  within(
    canvas,
    glow(-40, -60, 190, '#7a8a78', 0.4),
    put(
      { x: 8, y: -6, scale: 0.72 },
      sheet(
        cut('-118,40! -120,-70 -60,-150 10,-160 84,-136 124,-60 130,60! 170,230 120,330! -120,330! -160,210'),
        '#15121c',
        { lift: 6 },
      ),
      sheet(cut('-50,60! 50,60! 60,160! 0,210 -64,160!'), '#a8785c', { lift: 2 }),
      sheet(cut('-240,420! -200,230 -90,176 -40,130! 0,170 44,130! 96,176 200,226 250,420!'), '#1f3a36', {
        lift: 8,
        edge: 0.5,
      }),
      sheet(cut('-56,112! -74,190 0,214 74,190 60,112! 30,160 -30,160'), '#d8d0bc', { lift: 5 }),
      face(
        { skin: '#c08c6c', iris: '#5a7a6a', brow: '#1a1218', heavy: 0.4, lips: '#7a2a34', lashes: 0.5 },
        { ...moods.calm, smile: 0.35, skew: 0.5, gaze: [0.25, 0] },
      ),
      sheet(
        cut(
          '0,-126! -50,-110 -82,-60 -86,10! -116,30 -122,-70 -60,-156 10,-164 86,-138 126,-60 128,50! 98,30 88,-50 56,-108!',
        ),
        '#1d1822',
        { lift: 6, edge: 0.25 },
      ),
      sheet(
        cut(
          '8,-118! -26,-100 -56,-64 -72,-6! -100,10 -98,-80 -52,-138 8,-148 64,-132 100,-70 98,10! 76,-6 62,-62 34,-100!',
          0.9,
        ),
        '#1d1822',
        { lift: 5, edge: 0.3 },
      ),
      // A veil, put back so that one half of the face remains its own business.
      sheet(cut('4,-168! 90,-146 138,-60 146,80 190,300! 90,330! 60,180 84,60 60,-50 16,-128!', 0.9), '#3a3444', {
        lift: 5,
        edge: 0.3,
      }),
      print(cut('16,-128! 60,-50 84,60 60,150! 26,70 30,-20 6,-110!', 0.9), '#1d1822', 0.45),
      put({ x: 0, y: 196, scale: 0.26 }, orchid('#8a4fa3')),
    ),
    // Old varnish, cracked.
    pen(
      'M-150-90Q-90-76-60-110M-150 60Q-110 80-90 130T-96 220M150-30Q110-16 96 30M60-170Q70-130 110-120M20 220Q40 180 100 176',
      '#0e0c10',
      1.5,
      0.45,
    ),
  ),
);
/**
 * Three rectangles, one inside the other, step in by 14 and by 18 and leave 10 around the canvas.
 * The corner blossoms get 90 added to their turn: 45 becomes 135.
 */
const frame = group(
  sheet(rect(-192, -212, 384, 474), darker(gold, 0.15), { lift: 20, edge: 0.6 }),
  sheet(rect(-178, -198, 356, 446), gold, { lift: 5, edge: 0.7 }),
  sheet(rect(-160, -180, 320, 410), darker(gold, 0.4), { lift: 4 }),
  unknown,
  [
    [-184, -204, 45],
    [184, -204, 135],
    [184, 254, 225],
    [-184, 254, 315],
  ].map(([x, y, turn]) =>
    put({ x, y, turn: turn! + 90, scale: 0.98 }, sheet(ORCHID, lighter(gold, 0.1), { lift: 7, edge: 0.7 })),
  ),
  put({ y: -226, scale: 1.7 }, sheet(ORCHID, lighter(gold, 0.1), { lift: 9, edge: 0.7 })),
);

/**
 * The chest is in room measures, the rest in picture units. Drawers are 106 wide at steps of 118,
 * so 12 lies between them. The candles leave a gap from 562 to 668 for the vase at 615, right
 * under the middle of the portrait.
 */
const shrine = group(
  box(home, [-2.62, 0, 3.85], [-0.82, 0.72, 4.28], lighter(wood, 0.08), 12),
  [0, 1, 2].map((i) => [
    sheet(rect(430 + i * 118, 500, 106, 66), lighter(wood, 0.04), { lift: 4 }),
    sheet(oval(483 + i * 118, 533, 7), gold, { lift: 5, edge: 0.7 }),
  ]),
  [
    [440, 60],
    [474, 84],
    [512, 40],
    [562, 30],
    [668, 34],
    [712, 46],
    [744, 78],
    [772, 52],
  ].map(([x, high]) => put({ x, y: 476 }, candle(high, 150))),
  put(
    { x: 615, y: 478, scale: 0.8 },
    sheet(cut('-16,0! -24,-30 -10,-50! 10,-50! 24,-30 16,0!'), '#a8a0ac', { lift: 6 }),
    pen('M0-48Q-14-70 6-84', '#5f7d4d', 4),
    put({ x: 10, y: -92, scale: 0.3 }, orchid('#b565a8')),
  ),
);

/** A letter, folded and sealed and never sent. */
const letter = (turn: number, x: number, y: number, tone = '#e6d6b8'): Piece =>
  put(
    { x, y, turn },
    sheet(poly('-46,-14 46,-14 52,14 -52,14'), tone, { lift: 4, edge: 0.6 }),
    pen('M-46-14L0 6L46-14', darker(tone, 0.35), 2, 0.7),
    sheet(oval(0, 4, 9, 6), '#8a3a94', { lift: 2 }),
  );
/**
 * Builds from the bottom up, 9 higher for each letter, so that later ones lie on top. With six
 * letters the last sits at -45 before scaling; a count of 0 gives an empty heap.
 */
const heap = (seed: number, count: number): Pieces => {
  // Made once for the whole heap. A new one inside the loop would start from the same seed for
  // each letter.
  const dice = new Dice(seed);
  return Array.from({ length: count }, (_, i) =>
    letter(dice.roll(-9, 9), dice.roll(-9, 9), -i * 9, mix('#e6d6b8', '#a89a98', dice.roll(0, 0.4))),
  );
};

/** Eighteen holes, and a notch more on each. She has come as far as the fourteenth. */
const pigeonholes = group(
  sheet(rect(1212, 122, 396, 316), lighter(wood, 0.1), { lift: 16, edge: 0.5 }),
  sheet(rect(1200, 108, 420, 18), lighter(wood, 0.2), { lift: 10, edge: 0.6 }),
  Array.from({ length: 18 }, (_, i) => {
    // Six to a row: i = 13 falls in column 1 of row 2, which gives 1285, 336.
    const [x, y] = [1222 + (i % 6) * 63, 136 + Math.floor(i / 6) * 100];
    const dice = new Dice(i + 3);
    // Counted from 0, so 13 is the fourteenth hole. The thirteen before it get 4 to 8 letters, it
    // gets one, and those after it get none, as Number(false) is 0.
    const count = i < 13 ? Math.round(dice.roll(4, 8)) : Number(i === 13);
    // Letters are 7 high at steps of 8, so eight of them reach up to y + 8 and still fit the hole.
    // The ribbon needs at least two to tie. With eighteen notches the last stands at x + 49.2,
    // inside the plate that ends at x + 54.
    return [
      print(rect(x, y, 56, 72), '#2a1424'),
      Array.from({ length: count }, (_letter, k) =>
        sheet(rect(x + 5 + dice.roll(0, 4), y + 64 - k * 8, 42, 7), mix('#f0e0c0', '#b8a49c', dice.roll(0, 0.5)), {
          lift: 2,
          edge: 0.5,
        }),
      ),
      count > 1 && sheet(rect(x + 23, y + 72 - count * 8, 8, count * 8), '#b565c0', { lift: 2 }),
      sheet(rect(x + 2, y + 76, 52, 15), gold, { lift: 2 }),
      Array.from({ length: i + 1 }, (_notch, k) => pen(`M${x + 5 + k * 2.6} ${y + 79}v9`, '#3a2028', 1.3)),
    ];
  }),
);

/** Nobody in this house needs so high a chair. So far it is the cat's. */
const pine = '#c79a62';
/**
 * Drawn with the floor at 0 and height as negative y. The cat is listed after back and seat but
 * before arms and tray, and so sits between them. The rear legs stop at -28, which sets them
 * further off.
 */
const highChair = group(
  [-1, 1].map((s) => sheet(ribbon(`${s * 36},-150 ${s * 50},-28`, '10 9'), darker(pine, 0.45), { lift: 5 })),
  sheet(cut('-44,-146! -50,-262 -34,-288 0,-300 34,-288 50,-262 44,-146!'), pine, { lift: 10, edge: 0.6 }),
  put({ y: -268, scale: 0.62 }, print(ORCHID, '#8a4a78')),
  sheet(poly('-48,-158 48,-158 56,-140 -56,-140'), lighter(pine, 0.1), { lift: 6 }),
  put({ y: -152, scale: 0.5 }, sittingCat()),
  [-1, 1].map((s) => [
    sheet(ribbon(`${s * 48},-144 ${s * 72},0`, '12 11'), pine, { lift: 8, edge: 0.6 }),
    sheet(ribbon(`${s * 50},-146 ${s * 56},-192`, '9'), pine, { lift: 6, edge: 0.6 }),
  ]),
  sheet(poly('-60,-64 60,-64 62,-52 -62,-52'), lighter(pine, 0.06), { lift: 7 }),
  sheet(cut('-62,-198! 62,-198! 72,-180 64,-174! -64,-174! -72,-180'), lighter(pine, 0.16), { lift: 9, edge: 0.6 }),
  sheet(ribbon('14,-188 44,-186', '3'), '#e4e0ec', { lift: 2, edge: 0.8 }),
  sheet(oval(12, -188, 8, 4), '#e4e0ec', { lift: 2, edge: 0.8 }),
);

/**
 * In room measures, shared by the top, the legs and the slab.
 */
const TABLE = { left: 0.95, right: 2.6, near: 1.9, far: 3.6, high: 0.76 };
/**
 * Corners go far left, far right, near right, near left. The cloth is laid by fractions of this
 * shape, 0.3 to 0.7 one way and the full length the other, so a changed order would turn it.
 */
const top = side(
  home,
  `${TABLE.left},${TABLE.high},${TABLE.far} ${TABLE.right},${TABLE.high},${TABLE.far} ${TABLE.right},${TABLE.high},${TABLE.near} ${TABLE.left},${TABLE.high},${TABLE.near}`,
);
/**
 * The chair comes first and the table hides its lower part. The legs rise to the full 0.76 and the
 * slab, from 0.68 to 0.76, is laid over their tops.
 */
const table = group(
  // Her chair, drawn up to the side from which one sees the portrait.
  put(
    { x: 106, y: 166, scale: 0.85 },
    [1712, 1858].map((x) => sheet(ribbon(`${x},540 ${x},700`, '16 13'), darker(wood, 0.35), { lift: 6 })),
    sheet(cut('1700,250! 1740,210 1820,204 1868,240! 1874,560! 1694,560!', 0.7), wood, { lift: 16, edge: 0.5 }),
    sheet(cut('1722,274! 1756,244 1812,240 1846,266! 1854,540! 1716,540!', 0.7), '#8f4070', { lift: 5 }),
    put({ x: 1784, y: 330, scale: 1.3 }, print(ORCHID, gold, 0.8)),
  ),
  [TABLE.far - 0.2, TABLE.near + 0.1].map((away) =>
    box(home, [TABLE.left + 0.08, 0, away], [TABLE.left + 0.18, TABLE.high, away + 0.1], wood, 10),
  ),
  box(home, [TABLE.left, TABLE.high - 0.08, TABLE.near], [TABLE.right, TABLE.high, TABLE.far], lighter(wood, 0.14), 14),
  sheet(poly(laid(top, '0.3,0 0.7,0 0.7,1 0.3,1')), '#8a4a78', { lift: 3 }),
  put({ x: 1262, y: 520 }, candle(64, 240)),
  put({ x: 1350, y: 532, scale: 0.8 }, heap(9, 6)),
  put({ x: 1456, y: 536, scale: 0.84 }, heap(4, 10)),
  put({ x: 1310, y: 584, scale: 0.9 }, letter(-14, 0, 0)),
  put(
    { x: 1560, y: 560 },
    sheet(cut('-24,0! -22,-26 -10,-34! 10,-34! 22,-26 24,0!'), '#4a4a6c', { lift: 6, edge: 0.5 }),
    sheet(ribbon('0,-30 16,-100 56,-176', '3 20 0'), '#f0e4d8', { lift: 6, edge: 0.6 }),
    pen('M0-28Q14-100 52-168', '#a89a98', 2),
  ),
);

/**
 * The first number, -3, is the chamber's left wall; if that wall moves, the window must move with
 * it.
 */
const night = side(home, '-3,2.4,2.7 -3,2.4,3.7 -3,0.98,3.7 -3,0.98,2.7');

/**
 * The portrait is listed before the shrine, so the candles stand in front of its lower edge, which
 * hangs at about 452.
 */
export const orc_int_painting = backdrop({
  dark: '#7a6290',
  stage: [
    chamber(home, {
      left: -3,
      right: 3.7,
      back: 4.3,
      high: 2.85,
      paper: '#a86e88',
      flower: ORCHID,
      wood,
      floor: '#855648',
    }),
    drapedWindow(night, {
      sky: ['#26305e', '#4a4a86', '#8a6a98'],
      town: '#2a2448',
      wood,
      cloth: '#74304e',
      rod: gold,
    }),
    // Whoever comes home late finds a light.
    put({ x: 196, y: 470, scale: 0.9 }, candle(58, 170)),
    put({ x: 615, y: 258, scale: 0.74 }, frame),
    shrine,
    pigeonholes,
    put({ x: 1002, y: 676 }, highChair),
    table,
    lamp(610, 400, 900, '#ffc98a', 1),
    lamp(1350, 420, 700, '#ffcf98', 0.75),
    glow(615, 450, 420, '#ffb45e', 0.25, 200),
    dust(6, 820, 380, 480, 70, '#ffdcb0'),
  ],
});
