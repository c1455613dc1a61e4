import { darker, lighter, mix } from '../colour';
import { cut, ribbon } from '../cut';
import { arm } from '../figure/arm';
import { cloth } from '../figure/cloth';
import type { Features, Mood } from '../figure/face';
import { type Figure, ear, neck } from '../figure/figure';
import { group, pen, print, put, sheet } from '../sheet';

/** Fisher: wool, wood and a face like a warm kitchen. The fur on his collar once lived on those who trusted it. */

const skin = '#cf9872';
const grey = '#b9b3aa';
const silver = '#dcd6ca';
const wool = '#a8814e';
const moss = '#66704a';
const fur = '#4a3026';
const yew = '#9a5c30';

const features: Features = {
  skin,
  long: 1.08,
  // Lean, with cheeks that life has hollowed out and laughter has lifted.
  outline: cut(
    '-70,-62 -75,-24 -71,0! -77,22 -70,44! -58,76 -46,106! -24,126 -6,130 14,128! 36,112 52,82! 64,46 73,22! 72,2 76,-40 62,-96 0,-118 -52,-100',
    0.6,
  ),
  noseCut: cut('-10,-22! -19,-4 -25,10! -36,38! -42,50 -34,59 -22,60! -4,60 6,49! -3,32 -7,6', 0.6),
  noseLight: cut('-13,-18! -22,0 -27,12! -38,40! -39,48 -31,47! -16,16', 0.6),
  eyes: 1.02,
  round: 0.92,
  slant: -7,
  heavy: 0.6,
  lid: 15,
  lids: '#bd8466',
  lashes: -0.4,
  iris: '#6d94a4',
  brow: '#d3ccc0',
  bushy: 1.7,
  arch: 9,
  mouth: 1.1,
  full: 0.7,
  lips: '#ab6250',
  age: 0.7,
};

const nape = group(
  sheet(
    cut('-70,40 -86,-40 -62,-110 0,-136 62,-118 94,-60 98,30 112,96! 92,90! 88,132! 60,100! 0,60'),
    darker(grey, 0.24),
    {
      lift: 7,
    },
  ),
  ear(skin),
);
const brushed = group(
  // What there is left has moved to the back.
  sheet(
    cut(
      '-54,-84! -76,-50 -78,-6! -90,-24 -92,-66 -66,-118 -14,-142 44,-134 88,-98 100,-40 98,20! 84,-10 74,-24! 66,-64 40,-92 0,-104',
      0.8,
    ),
    grey,
    {
      lift: 8,
    },
  ),
  sheet(ribbon('-50,-88 -20,-120 40,-116 92,-50', '0 18 22 0'), silver, { lift: 4 }),
  sheet(ribbon('-30,-100 20,-136 74,-106 98,-30', '0 16 18 0'), mix(grey, silver, 0.6), { lift: 4 }),
  sheet(ribbon('40,-88 70,-66 84,-30 96,26 88,70', '0 16 18 14 0'), silver, { lift: 4 }),
  sheet(ribbon('-40,-94 -66,-110 -88,-72 -86,-30', '0 16 15 0'), silver, { lift: 4 }),
  // One lock gets up whenever he does.
  sheet(ribbon('-20,-108 -34,-142 -70,-150', '14 11 0'), silver, { lift: 4 }),
);
const shortBeard = group(
  sheet(
    cut(
      '-73,30! -66,62 -58,84! -52,110! -40,116! -30,136! -16,132! -4,146! 8,134! 24,138! 32,122! 48,112! 54,88 66,50! 72,20! 56,52 46,66! 34,60 24,68! 20,92 8,102! -16,98 -40,100! -54,88 -56,66!',
      0.6,
    ),
    silver,
    { lift: 5 },
  ),
  print(cut('14,104! 8,134! 24,138! 32,122! 48,112! 54,88 66,50! 72,20! 50,70 34,98'), '#8b8390', 0.6),
  print(ribbon('-44,96 -38,112 -28,122', '0 7 0') + ribbon('-14,108 -10,122 -6,134', '0 7 0'), '#9a929a', 0.7),
  // A moustache that leaves his mouth alone.
  sheet(ribbon('-18,62 -36,60 -56,65 -70,82', '5 12 10 0'), silver, { lift: 3 }),
  sheet(ribbon('-17,62 6,60 30,65 46,84', '5 13 11 0'), mix(silver, grey, 0.6), { lift: 3 }),
);
/** Where he has laughed: drawn by forty summers without a hat. */
const rays = pen(
  'M56 -4Q64 -8 70 -14M57 3Q66 4 73 2M55 9Q62 14 68 18M-66 -2L-71 -6M-66 6L-72 9M-30 -70Q0 -78 34 -68M-26 -84Q4 -90 30 -82',
  mix(skin, '#3a1430', 0.5),
  2.4,
  0.6,
);

/** Taller than he is: 950 high, held at 0. */
const longbow = group(
  pen('M86 -328L86 560', '#efe3c6', 3.5),
  sheet(ribbon('88,560 30,400 -8,190 -18,0 -8,-110 22,-220 74,-306 112,-348', '10 22 27 29 27 22 15 6'), yew, {
    lift: 9,
    edge: 0.6,
  }),
  print(ribbon('-4,180 -13,0 -3,-110 26,-216 74,-298', '5 8 9 7 2'), lighter(yew, 0.45), 0.8),
  sheet(ribbon('80,-312 98,-334 122,-346', '15 12 4'), '#4a3026', { lift: 4, edge: 0.8 }),
  sheet(ribbon('-18,56 -19,0 -17,-60', '31 33 31'), '#5a3424', { lift: 4 }),
  pen('M-32 40L-4 30M-33 20L-4 10M-33 -40L-3 -50', '#8f6040', 3),
);
const arrows = put(
  { x: 140, y: 196, turn: 17 },
  [-26, -2, 22].map((x, i) =>
    put(
      { x, y: [-6, -26, 2][i]!, turn: [-5, 1, 6][i]! },
      pen('M0 0L0 -120', '#c9a878', 5),
      sheet(cut('0,-132! -15,-112 -15,-62! 0,-46!', 0.5), ['#e8e0d0', '#a8543a', '#e8e0d0'][i]!, { lift: 4 }),
      sheet(cut('0,-132! 15,-112 15,-62! 0,-46!', 0.5), ['#c4bcb4', '#8a3c2c', '#c4bcb4'][i]!, { lift: 4 }),
    ),
  ),
  sheet(cut('-44,-20! 42,-20! 40,200! -38,200!'), '#6a4630', { lift: 8 }),
  sheet(cut('-47,-26! 45,-26! 44,0! -46,0!'), '#8a6040', { lift: 5 }),
);

const body = group(
  neck(skin, 236, 0.94),
  pen('M-20 120Q-22 150 -12 176M18 112Q18 150 4 180', mix(skin, '#3a1430', 0.5), 4, 0.45),
  cloth(
    cut(
      '-70,160! -140,196 -166,260 -150,400 -128,480 -146,760! 150,760! 130,480 152,400 170,256 144,192 76,158! 8,260',
    ),
    wool,
    {
      folds: ['-60,280 -70,380 -60,470', '70,270 84,380 70,470', '-50,520 -70,620 -74,760', '50,520 66,620 74,760'],
      lights: ['-120,220 -130,330 -112,450'],
    },
  ),
  sheet(cut('-132,470! 0,490 132,468! 134,506! 0,528 -134,508!'), '#4f3526', { lift: 6 }),
  pen('M-116 196L116 470', '#5a3a28', 20),
  pen('M-116 192L116 466', '#80563a', 4),
);
/** The pelt of a fisher, tail and all. */
const collar = group(
  sheet(
    cut(
      '-60,128! -110,160 -156,206! -148,232! -116,228! -106,252! -74,236! -54,264! -24,250! 2,286! 26,250! 58,262! 76,234! 110,250! 118,224! 156,226! 158,200! 116,158 66,124! 48,186 4,220 -40,188',
      0.6,
    ),
    fur,
    { lift: 10 },
  ),
  sheet(ribbon('-60,142 -96,180 -60,222 -10,250', '0 26 24 0'), lighter(fur, 0.16), { lift: 4 }),
  sheet(ribbon('66,140 104,182 66,224 20,246', '0 24 22 0'), darker(fur, 0.25), { lift: 4 }),
  sheet(ribbon('86,196 118,260 112,340 130,410', '30 44 40 0'), fur, { lift: 9 }),
  print(ribbon('90,210 110,270 104,330', '0 11 0'), lighter(fur, 0.25), 0.7),
);
const coatSleeve = { skin, sleeve: moss, covers: 0.9 };
/** His elbow is out: so one sees the whole arm above the words. */
const bowArm = arm('-136,214 -284,330 -226,142', 'hold', { ...coatSleeve, holds: longbow });
/** He lays a hand on his heart. It is hers that he thinks of. */
const heartArm = arm('144,218 230,410 106,322', 'lay', coatSleeve);

/** Across his back, and still taller than he. */
export const slungBow = put(
  { x: -118, y: 196, turn: -7, scale: 0.96 },
  pen('M34 -372L34 560', '#efe3c6', 3.5),
  sheet(ribbon('34,560 0,380 -16,180 -18,0 -14,-140 4,-270 36,-376', '10 22 27 29 27 20 8'), yew, {
    lift: 9,
    edge: 0.6,
  }),
  print(ribbon('-10,180 -11,0 -7,-140 10,-270 35,-360', '5 8 9 7 2'), lighter(yew, 0.45), 0.8),
  sheet(ribbon('25,-338 40,-392', '13 5'), '#efe0c0', { lift: 4, edge: 0.8 }),
);

const red = '#b8422e';
/** One for each of them. */
const apple = group(
  sheet(cut('0,-34 26,-42 46,-16 38,24 14,42! 0,36! -14,42 -38,24 -46,-16 -26,-42', 0.9), red, { lift: 8 }),
  print(ribbon('-28,-26 -36,-4 -26,18', '0 10 0'), lighter(red, 0.45), 0.8),
  print(cut('8,40! 40,24 46,-16! 36,-30 34,4 20,26'), darker(red, 0.35), 0.7),
  sheet(ribbon('0,-30 4,-48 12,-58', '6 5 5'), '#4a3026', { lift: 3 }),
  sheet(cut('8,-46! 24,-64 46,-58! 34,-44'), '#6f8f42', { lift: 3 }),
);
const giving = arm('136,206 268,262 178,190', 'hold', {
  skin,
  sleeve: wool,
  covers: 0.9,
  holds: put({ y: -44 }, apple),
  lean: 6,
});
/** He holds out what he has brought. */
export const sharing: Partial<Figure> = { tilt: 9, behind: slungBow, before: giving };
/** What he has to say isn't for everybody. */
export const confiding: Partial<Figure> = {
  at: [594, 266],
  scale: 1.07,
  tilt: -3,
  behind: [slungBow, arrows],
  before: undefined,
};

/** Its blade is 196 long and stands on 0, its grip hangs down. */
export const knife = group(
  sheet(cut('-13,0! -16,-90 -2,-196! 14,-130 13,0!'), '#d6dde0', { lift: 8, edge: 0.9 }),
  print(cut('2,0! 3,-90 -1,-186! 14,-130 13,0!'), '#8698a0', 0.8),
  sheet(cut('-26,-6! 26,-6! 24,10! -24,10!'), '#b58a4a', { lift: 5, edge: 0.8 }),
  sheet(cut('-12,8! 12,8! 13,104! -13,104!'), '#4a2c20', { lift: 5 }),
);

export const fisherMoods = {
  /** He has counted everybody who went out, and not everybody who came back. */
  calm: { brows: [14, -4], smile: -0.05, eyes: 1.02, squint: 0.1, gaze: [-0.85, 0] },
  smile: { brows: [13, 2], smile: 1.15, open: 0.45, eyes: 0.8, squint: 0.95, wide: 1.3, blush: 0.8, gaze: [-0.8, 0] },
} satisfies Record<string, Mood>;

export const fisher = (more: Partial<Figure> = {}): Figure => ({
  at: [600, 244],
  scale: 0.98,
  tilt: 5,
  face: features,
  behind: arrows,
  hair: { behind: nape, before: [rays, shortBeard, brushed] },
  body: [body, collar],
  before: [bowArm, heartArm],
  ...more,
});
