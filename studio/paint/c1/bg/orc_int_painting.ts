import { darker, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { curtain, damask } from '../../kit/drapery';
import { face, moods } from '../../kit/figure/face';
import { ORCHID, orchid } from '../../kit/garden';
import { planks } from '../../kit/house';
import { dust, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';

// The woman in the portrait has more candles than a saint. Nobody says who she is, and she looks as if she knew.

const plum = '#54294a';
const wood = '#6b3c38';
const gold = '#c8924a';

/** Around her eyes, on a canvas 300 wide and 390 high. */
const canvas = rect(-150, -170, 300, 390);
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

const shrine = group(
  sheet(poly('410,524 862,524 880,548 392,548'), lighter(wood, 0.08), { lift: 14, edge: 0.6 }),
  sheet(rect(408, 546, 456, 250), wood, { lift: 12 }),
  [0, 1, 2].map((i) => [
    sheet(rect(424 + i * 146, 568, 132, 96), lighter(wood, 0.06), { lift: 4 }),
    sheet(oval(490 + i * 146, 616, 8), gold, { lift: 5, edge: 0.7 }),
  ]),
  [
    [430, 64],
    [468, 92],
    [508, 44],
    [566, 34],
    [696, 38],
    [752, 52],
    [796, 86],
    [838, 58],
  ].map(([x, high]) => put({ x, y: 536 }, candle(high, 170))),
  put(
    { x: 630, y: 536 },
    sheet(cut('-16,0! -24,-30 -10,-50! 10,-50! 24,-30 16,0!'), '#8f8794', { lift: 6 }),
    pen('M0-48Q-14-80 6-104', '#5f7d4d', 4),
    put({ x: 10, y: -112, scale: 0.3 }, orchid('#b565a8')),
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
const letters = (): Pieces => {
  const dice = new Dice(9);
  const heap = (x: number, count: number) =>
    Array.from({ length: count }, (_, i) =>
      letter(dice.roll(-9, 9), x + dice.roll(-9, 9), 590 - i * 9, mix('#e6d6b8', '#a89a98', dice.roll(0, 0.4))),
    );
  return [heap(1360, 16), heap(1480, 24), heap(1592, 11), letter(-16, 1250, 606), letter(24, 1690, 612)];
};

const table = group(
  // Her chair, drawn up to the side from which one sees the portrait.
  sheet(cut('1700,250! 1740,210 1820,204 1868,240! 1880,700! 1690,700!', 0.7), darker(wood, 0.1), {
    lift: 16,
    edge: 0.5,
  }),
  sheet(cut('1722,274! 1756,244 1812,240 1846,266! 1854,560! 1716,560!', 0.7), '#7a3058', { lift: 5 }),
  put({ x: 1784, y: 330, scale: 1.3 }, print(ORCHID, gold, 0.8)),
  sheet(poly('1190,560 1940,556 1940,640 1130,640'), lighter(wood, 0.1), { lift: 18, edge: 0.5 }),
  sheet(poly('1130,638 1940,638 1940,676 1134,676'), wood, { lift: 12 }),
  sheet(rect(1180, 674, 44, 420), darker(wood, 0.15), { lift: 12 }),
  letters(),
  put({ x: 1240, y: 590 }, candle(70, 260)),
  put(
    { x: 1660, y: 594 },
    sheet(cut('-24,0! -22,-26 -10,-34! 10,-34! 22,-26 24,0!'), '#3a3a54', { lift: 6, edge: 0.5 }),
    sheet(ribbon('0,-30 16,-100 56,-176', '3 20 0'), '#e8dcd0', { lift: 6, edge: 0.6 }),
    pen('M0-28Q14-100 52-168', '#a89a98', 2),
  ),
);

export const orc_int_painting = backdrop({
  dark: '#55406a',
  stage: [
    damask({ x: -20, y: -20, width: 1960, height: 600 }, plum, ORCHID, 110),
    planks(4, rect(-20, 500, 1960, 140), '#5a3433', { from: -20, to: 1940, width: 110 }),
    sheet(rect(-20, 488, 1960, 18), wood, { lift: 9 }),
    planks(9, rect(-20, 638, 1960, 480), '#63403e', { from: 638, to: 1110, width: 84, lying: true }),
    curtain(4, { x: -30, y: -20, width: 300, height: 760 }, '#6a2444', 18),
    put({ x: 636, y: 262 }, frame),
    shrine,
    table,
    lamp(640, 440, 760, '#ffc98a', 0.9),
    glow(640, 500, 420, '#ffb45e', 0.25, 200),
    dust(6, 820, 380, 480, 70, '#ffdcb0'),
  ],
});
