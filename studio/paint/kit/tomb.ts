import { type Colour, darker, lighter, mix } from './colour';
import { cut, oval, poly, rect, ribbon } from './cut';
import { masonry, plane } from './depth';
import { hand } from './figure/arm';
import { dust, glow, lamp, mist } from './light';
import { torchFlame } from './prison';
import { mourner } from './ruin';
import { type Piece, type Pieces, group, pen, print, put, sheet } from './sheet';

// A tomb of Alliran: mourners of stone around a stand for a coffin. There is no coffin, and one of them has a light.

const stone = '#7f9a92';
const slab = '#dfe0c6';

/** A torch in both hands, and nobody who has lit it. */
const light = (reach: number) => [
  sheet(ribbon('-20,-180 112,-360', '13 20'), '#4b3328', { lift: 8 }),
  put({ x: 112, y: -360, scale: 0.74 }, glow(0, -50, reach, '#ff9a4a', 0.75), torchFlame()),
];

/** One of them can't look. */
const hidden = (tone: Colour) =>
  [1, -1].map((side) =>
    put(
      { stretch: side },
      put({ x: 20, y: -346, turn: -7, scale: 0.62 }, hand('rest', lighter(tone, 0.22))),
      sheet(cut('112,-262! 112,-330 84,-352 44,-366! 2,-352! 6,-318 44,-276 74,-226!', 0.7), lighter(tone, 0.04), {
        lift: 8,
        edge: 0.6,
      }),
    ),
  );
/** One has brought something to drink, one a wreath, and one has been waiting for so long that it has cracked. */
const bowl = sheet(cut('-50,-276! 50,-276! 36,-226 -36,-226!', 0.7), '#b8c4a8', { lift: 7, edge: 0.8 });
const wreath = group(pen(oval(0, -236, 44, 50), '#2c4034', 24), pen(oval(0, -236, 44, 50), '#6c8458', 10));
const cracked = group(
  pen('M-40-452L-8-470L10-440L36-452M84-340L40-300L52-240L20-190L34-120', '#0e181c', 6),
  sheet(ribbon('-96,0 -104,-110 -70,-200 -84,-300 -48,-372', '16 14 11 8 0'), '#3c5c44', { lift: 6, edge: 0.5 }),
);

/** Where the mourners stand, from the farthest to the nearest, how large they are, how they lean, and what is theirs. */
const MOURNERS: {
  x: number;
  size: number;
  turn: number;
  stretch?: number;
  held?: Pieces;
  more?: (tone: Colour) => Pieces;
}[] = [
  { x: 606, size: 0.76, turn: 3, more: hidden },
  { x: 778, size: 0.66, turn: -2, stretch: 1.1, held: bowl },
  { x: 1142, size: 0.7, turn: -4, stretch: 0.9, held: wreath },
  { x: 1314, size: 0.74, turn: 0 },
  { x: 404, size: 0.96, turn: 2, stretch: 0.94, more: () => cracked },
  { x: 1516, size: 0.88, turn: -3, stretch: 1.08 },
];
const BEARER = 3;

/** The whole room; what lies on the steps before the stand is drawn last, around 0. */
export function tombRoom(...onSteps: Pieces[]): Piece {
  return group(
    print(rect(-40, -40, 2000, 1160), { colours: ['#1c2c34', '#3c5c5c', '#86aa9c', '#587870'], to: [0, 0.62] }),
    glow(1314, 230, 620, '#ffb868', 0.6, 420),
    // Boughs of stone, lost in the mist.
    [
      ['300,620 330,260 480,60 760,-60', '70 56 44 20'],
      ['330,300 210,110 20,-20', '44 30 12'],
      ['1620,620 1590,260 1440,60 1160,-60', '70 56 44 20'],
      ['1590,300 1710,110 1900,-20', '44 30 12'],
      ['960,620 956,260 1040,60 1200,-60', '54 44 30 12'],
      ['958,280 860,80 700,-50', '36 26 10'],
    ].map(([way, wide]) => sheet(ribbon(way!, wide!), '#4f7470', { lift: 5, edge: 0.4 })),
    mist(400, 280, '#c0dcc8', 0.75),
    MOURNERS.map(({ x, size, turn, stretch, held, more }, i) => {
      const tone = i > 3 ? darker(stone, 0.62) : mix(stone, '#14282f', 0.62);
      return [
        put(
          { x, y: i > 3 ? 640 : 596, scale: size, turn, stretch },
          mourner(tone, i === BEARER ? light(330) : held),
          more?.(lighter(tone, 0.05)),
        ),
        i === 3 && mist(590, 100, '#a8c8b8', 0.6),
      ];
    }),
    print(rect(-40, 640, 2000, 520), { colours: ['#5c746c', '#26343a'] }),
    masonry(6, plane('300,640 1620,640 2700,1180 -780,1180'), { colour: '#627a70', rows: 6, long: 0.12, lift: 2 }),
    // Three steps, and the stand.
    [2, 1, 0].map((i) => [
      sheet(rect(600 - i * 90, 640 + i * 74, 720 + i * 180, 80), darker(slab, 0.42 + i * 0.06), {
        lift: 14,
        edge: 0.5,
      }),
      sheet(
        poly([
          [640 - i * 90, 616 + i * 74],
          [1280 + i * 90, 616 + i * 74],
          [1320 + i * 90, 644 + i * 74],
          [600 - i * 90, 644 + i * 74],
        ]),
        darker(slab, 0.18 + i * 0.1),
        { lift: 6, edge: 0.6 },
      ),
    ]),
    sheet(cut('700,628! 716,520! 1204,520! 1220,628!'), darker(slab, 0.4), { lift: 12, edge: 0.5 }),
    [776, 868, 960, 1052, 1144].map((x) =>
      pen(`M${x} 620V556Q${x} 536 ${x - 26} 530M${x} 560Q${x} 540 ${x + 26} 530`, darker(slab, 0.66), 6, 0.8),
    ),
    sheet(poly('700,468 1220,468 1276,512 644,512'), lighter(slab, 0.2), { lift: 12, edge: 0.9 }),
    sheet(rect(644, 510, 632, 26), darker(slab, 0.12), { lift: 12, edge: 0.7 }),
    put({ x: 960, y: 700 }, ...onSteps),
    lamp(1314, 230, 900, '#ffc888', 1),
    lamp(960, 460, 620, '#f0f8e0', 0.7),
    lamp(500, 200, 800, '#b8dcd0', 0.4),
    dust(6, 1100, 330, 460, 60, '#ffe4b8'),
  );
}

/** A face of stone, worn smooth: lids that are down, and lips that know something. */
const grin = (pale: Colour) => [
  print(cut('0,-446 -30,-424 -37,-386 -26,-348 0,-328 26,-348 37,-386 30,-424', 0.9), pale),
  print(cut('0,-446! 30,-424 37,-386 26,-348 0,-328! 8,-352 2,-366 12,-374! 4,-404', 0.8), darker(pale, 0.34)),
  print(
    cut('-30,-402! -18,-408 -5,-400! -8,-388 -24,-388', 0.8) + cut('30,-402! 18,-408 5,-400! 8,-388 24,-388', 0.8),
    darker(pale, 0.55),
  ),
  pen('M-27-390Q-17-384-7-390M27-390Q17-384 7-390', darker(pale, 0.82), 3.5),
  print(cut('-24,-360! -8,-355 0,-357 8,-355 24,-360! 12,-343 -12,-343', 0.7), darker(pale, 0.74)),
];

/** The same from the stand, on one's back. Only so does one see that the mourners smile. */
export function tombCeiling(): Piece {
  const [x, y] = [960, 310];
  const around = [-154, -116, -62, 62, 116, 154];
  return group(
    print(rect(-40, -40, 2000, 1160), '#2c4850'),
    glow(x, y, 760, '#a8ccbc', 0.9, 560),
    // Boughs that meet over the dead.
    Array.from({ length: 16 }, (_, i) => {
      const angle = ((i + 0.5) / 16) * Math.PI * 2;
      const at = (out: number, turn = 0) =>
        `${x + Math.cos(angle + turn) * out * 1.25},${y + Math.sin(angle + turn) * out}`;
      return [
        sheet(ribbon(`${at(40)} ${at(260, 0.04)} ${at(560, -0.03)} ${at(1200)}`, '9 20 40 110'), '#4c706c', {
          lift: 7,
          edge: 0.5,
        }),
        sheet(ribbon(`${at(210, 0.02)} ${at(330, 0.14)} ${at(430, 0.2)}`, '16 12 2'), '#4c706c', {
          lift: 5,
          edge: 0.5,
        }),
      ];
    }),
    sheet(oval(x, y, 58, 48), '#86a498', { lift: 9, edge: 0.8 }),
    print(
      cut(
        `${x},${y - 38}! ${x + 12},${y - 8} ${x + 42},${y}! ${x + 12},${y + 8} ${x},${y + 38}! ${x - 12},${y + 8} ${x - 42},${y}! ${x - 12},${y - 8}`,
        0.5,
      ),
      '#2c4850',
    ),
    around.map((degrees, i) => {
      const angle = ((degrees - 90) * Math.PI) / 180;
      const [far, wide] = [910, 1.25];
      return put(
        { x: x + Math.cos(angle) * far * wide, y: y + Math.sin(angle) * far, turn: degrees + 180, scale: 1.4 },
        mourner(i % 2 ? '#64807c' : '#587470', i === 2 && light(360), grin('#c4d0bc')),
      );
    }),
    lamp(x, y, 1100, '#e4f4e4', 1),
    lamp(400, 240, 700, '#ffc888', 0.8),
  );
}
