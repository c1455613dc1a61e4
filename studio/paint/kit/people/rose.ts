/*
 * Assembles a woman with a knife from pieces made once at load, and offers ready arms and props
 * beside the figure. A scene picks what goes behind and before her and hands it to rose, which
 * adds face, hair, jacket and mantle. Further Figure fields are spread last, so a face or body
 * given there replaces the whole default and is not merged with it. Turning her also moves the
 * spot by her mouth, from x 31 to x -53.
 */
import { cut, oval, ribbon } from '../cut';
import { arm } from '../figure/arm';
import { cloth } from '../figure/cloth';
import type { Features, Mood } from '../figure/face';
import { type Figure, neck } from '../figure/figure';
import { torchFlame } from '../prison';
import { type Pieces, group, pen, print, put, sheet } from '../sheet';
import { torch } from '../things';

// White, steel blue and one red mouth. Her hair is cut with the knife that she signs with.

const skin = '#e6bd9f';
/**
 * Also the colour of her brows, so a change here reaches the face.
 */
const hair = '#191822';
const white = '#e8e6e2';
const blue = '#4c7690';
const steel = '#c3ccd6';

const bob = sheet(
  cut('-96,104! -122,70 -112,-30 -88,-104 -30,-146 44,-146 96,-104 116,-30 126,78 104,116! 60,60 -50,60'),
  '#100f18',
  { lift: 7 },
);
/**
 * The two side locks come first and the cut fringe crosses them, its lower edge between -34 and
 * -44, just above the eyes at 0.
 */
const fringe = group(
  sheet(cut('-72,-42! -68,20 -78,112! -110,96 -118,60 -112,-40 -84,-104 -30,-148 8,-146! 0,-90'), hair, { lift: 8 }),
  sheet(cut('70,-44! 70,30 86,124! 116,100 124,60 116,-40 90,-104 40,-148 0,-148! 20,-90'), '#22212e', { lift: 8 }),
  sheet(cut('-4,-150! -58,-120 -84,-60 -80,-34! -36,-42 10,-44 78,-36! 82,-80 56,-124'), hair, { lift: 6 }),
  print(ribbon('-14,-136 -58,-104 -74,-50', '0 15 10'), '#3f4560', 0.9),
  print(ribbon('16,-138 46,-104 54,-48', '0 11 8'), '#343a52', 0.8),
  print(ribbon('-98,-60 -106,10 -94,80', '0 9 0'), '#3f4560', 0.8),
);

/**
 * The origin lies at the guard: the blade rises to -176, the grip runs down to 96 and the pommel
 * is centred on 104. Whoever places the knife places the guard.
 */
const knife = group(
  sheet(cut('-7,0! -11,-90 0,-176! 12,-90 8,0!'), steel, { lift: 5, edge: 0.9 }),
  print(cut('1,-4! 2,-90 0,-168! 11,-90 7,-4!'), '#7d8ca0', 0.8),
  sheet(cut('-26,2! 0,-6 26,2! 24,12! 0,6 -24,12!'), '#8fa0b2', { lift: 4, edge: 0.8 }),
  sheet(cut('-8,10! 8,10! 7,96! -7,96!'), '#26384a', { lift: 4 }),
  pen('M-8 26L8 34M-8 44L8 52M-8 62L8 70M-8 80L8 88', '#56738c', 3),
  sheet(oval(0, 104, 12), steel, { lift: 4, edge: 0.9 }),
  print(oval(0, 104, 6), '#a8324a'),
);

export const scabbard = sheet(cut('98,250! 126,262! 152,184! 122,174!'), '#1f2a36', { lift: 6 });
/**
 * A turn of 203 points the blade down and inward along the scabbard. From 142,176 the pommel ends
 * up near 183,80, above the shoulder.
 */
export const onHerBack = put({ x: 142, y: 176, turn: 203 }, knife);

/**
 * Five petals, 72 degrees apart, fill the circle. It is drawn around 0,0 because the mantle sets
 * it down twice.
 */
const clasp = group(
  sheet(oval(0, 0, 25), '#7f90a4', { lift: 6, edge: 0.9 }),
  [0, 72, 144, 216, 288].map((turn) =>
    put({ turn }, sheet(cut('-3,-2! -12,-14 0,-21 12,-13!'), steel, { lift: 2, edge: 0.9 })),
  ),
  sheet(oval(0, 0, 8), '#a8324a', { lift: 3, edge: 0.7 }),
);

/**
 * Order matters: the neck goes under the jacket, the belt over its waist, and the collar last,
 * over the neckline. Each strap rises a little to one side; at y 206 its upper edge goes from 202
 * to 199.
 */
const jacket = group(
  neck(skin, 150, 0.84),
  cloth(cut('-78,150! -128,184 -124,330 -104,480 -132,760! 140,760! 112,480 130,330 134,184 84,150! 0,176'), blue, {
    folds: ['-80,260 -60,380 -84,470', '90,260 70,380 92,470', '-60,500 -80,620 -84,760', '60,500 80,620 84,760'],
    lights: ['-100,210 -90,320 -96,440'],
  }),
  pen('M6 150L6 480', '#294a60', 5),
  [206, 246, 286, 326, 366, 406].map((y) => [
    sheet(cut(`-22,${y - 4}! 34,${y - 7}! 34,${y + 3}! -22,${y + 5}!`), steel, { lift: 3, edge: 0.8 }),
  ]),
  sheet(cut('-114,470! 0,492 118,468! 120,508! 0,526 -116,510!'), '#22303e', { lift: 6 }),
  cloth(cut('-46,112! 0,138 48,108! 66,158 80,182! 6,204 -76,184! -62,158'), '#5a879f', { shade: 0.4, edge: 0.6 }),
);

/**
 * The side only chooses colours and depth of shade, lighter for -1. Nothing is mirrored, so each
 * half needs its own path. The folds are separate ribbons with four widths, so each fold needs
 * four points.
 */
const cloak = (side: number, path: string, folds: string[]) => [
  cloth(cut(path), side < 0 ? white : '#d5d6da', { folds: [], shade: side < 0 ? 0.12 : 0.42, edge: 0.7, lift: 14 }),
  folds.map((fold) => sheet(ribbon(fold, '0 14 22 24'), side < 0 ? '#b4bcc8' : '#98a2b4', { lift: 3, edge: 0.2 })),
];
/**
 * The halves leave the middle open for the jacket. The chain comes before the clasps, which hide
 * its ends.
 */
const mantle = group(
  cloak(-1, '-66,150! -128,166 -196,196! -218,330 -224,520 -232,760! -96,760! -110,520 -122,330 -104,220!', [
    '-120,190 -164,330 -170,520 -180,780',
    '-100,230 -136,380 -134,560 -130,780',
    '-176,210 -200,350 -204,540 -210,780',
  ]),
  cloak(1, '72,148! 136,164 206,194! 226,330 234,520 242,760! 104,760! 118,520 130,330 110,220!', [
    '126,188 170,330 178,520 186,780',
    '108,230 142,380 142,560 138,780',
    '186,208 208,350 214,540 220,780',
  ]),
  pen('M-98 196Q0 236 106 194', '#8fa0b2', 5),
  put({ x: -100, y: 194 }, clasp),
  put({ x: 108, y: 192 }, clasp),
);

const sleeved = { skin, sleeve: blue, covers: 0.92, thick: 0.9 };
/**
 * The grip runs from 10 to 96, so moving the knife by -52 brings its middle close to 0, where the
 * hand closes on it.
 */
export const writing = arm('140,214 296,300 234,186', 'pinch', { ...sleeved, holds: put({ y: -52 }, knife), lean: 12 });
/**
 * The flame is listed before the torch, so the torch head covers its foot.
 */
export const lighting = arm('-134,214 -262,384 -194,262', 'hold', {
  ...sleeved,
  holds: [put({ y: -190, scale: 1.25 }, torchFlame()), put({ y: -194, scale: 1.3 }, torch(4, 200))],
  lean: -4,
});

/** A secret, and it is yours before you have asked. */
export const confiding = arm('140,214 300,286 236,140', 'open', { ...sleeved, bend: 10 });

/** What is behind her and what her hands do is up to the scene. */
export const rose = (
  behind: Pieces,
  before: Pieces = [],
  { dark, turned = 'right', ...more }: Partial<Figure> & Pick<Features, 'turned'> = {},
): Figure => ({
  at: [600, 240],
  scale: 0.95,
  tilt: 3,
  face: {
    turned,
    skin,
    lamp: dark ? 'left' : undefined,
    // High cheekbones and a chin like the point of a letter opener.
    outline: cut(
      '-72,-62 -76,-24 -72,0! -79,20 -74,38! -58,74 -34,106 -20,123! -6,124! 16,106 42,70 64,34! 74,4 76,-40 62,-96 0,-118 -52,-100',
      0.6,
    ),
    noseCut: cut('-12,-20! -15,6 -30,38! -35,47 -26,52! -12,51 -4,44! -11,30 -9,4', 0.6),
    noseLight: cut('-14,-16! -18,10 -33,42! -32,47 -28,46! -14,12', 0.6),
    nose: 1.04,
    iris: '#7fb4cc',
    lips: '#a8304a',
    full: 0.74,
    mouth: 1.16,
    brow: hair,
    bushy: 0.62,
    arch: 2,
    browLong: 1.08,
    lashes: 0.4,
    lid: 16,
    age: 0.3,
    round: 0.78,
    slant: 11,
    heavy: 0.45,
    lids: '#b58a7c',
    // Whatever happens, half of her finds it funny.
    manner: { lifted: 10, skew: 0.6 },
  },
  behind,
  // A full stop beside her mouth, on the right.
  hair: { behind: bob, before: [print(oval(turned === 'right' ? 31 : -53, 62, 3.6), '#5a2a2c'), fringe] },
  body: [jacket, mantle],
  before,
  dark,
  ...more,
});
/**
 * Kept apart from rose, whose face has a manner of its own. The two brow values differ, so the
 * brows sit unevenly.
 */
export const amused: Mood = { smile: 0.6, eyes: 0.88, squint: 0.4, brows: [-3, 2] };
