/*
 * Paints a bent old man with a patched coat, a beard and a stick hung with beads, and exports him
 * as a single portrait. Coat, stick and hand share the portrait's coordinates, so the fist lands
 * on the shaft only because their numbers agree. What lies behind the head, over the face, on the
 * body and in front of it is sorted out in the last call.
 */
import type { Colour } from '../../kit/colour';
import { cut, oval, ribbon } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import { ear, limelight, portrait } from '../../kit/figure/figure';
import { grippingHand } from '../../kit/figure/hands';
import { beard } from '../../kit/figure/marks';
import { pentagram } from '../../kit/people/ari';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';

// Time has folded him over. His coat has had more lives than he; the four beads on his stick are for the Four.

const skin = '#cf9474';
const white = '#ece4d6';
const brick = '#a3483a';

/**
 * Mirrors one ragged tuft through side: 134 becomes -134. The tone is separate so that the side
 * away from the light can be duller.
 */
const fluff = (side: number, tone: string) =>
  sheet(
    cut(
      `${side * 56},-66! ${side * 88},-92! ${side * 90},-74! ${side * 118},-76! ${side * 108},-56! ${side * 134},-44! ${side * 114},-32! ${side * 130},-8! ${side * 108},-4! ${side * 114},22! ${side * 92},20! ${side * 86},42! ${side * 62},34!`,
      0.9,
    ),
    tone,
    { lift: 6 },
  );
const wisps = group(fluff(-1, white), fluff(1, '#d6ccbc'), ear(skin));
/**
 * Not the face itself but what is laid over it: wrinkles, beard, moustache and red cheeks. The
 * features are set in the portrait's own face entry, and this group goes in with the hair.
 */
const face = group(
  print(cut('-44,-92! -6,-104 40,-92! 4,-98', 0.8), '#9a5f4c', 0.5),
  print(cut('-40,-74! -4,-84 40,-74! 2,-79', 0.8), '#9a5f4c', 0.5),
  beard(white, 92),
  sheet(ribbon('-16,56 -44,60 -66,84 -84,80', '6 22 16 0'), '#f6f0e4', { lift: 5 }),
  sheet(ribbon('-20,56 10,58 30,82 52,78', '6 22 16 0'), white, { lift: 5 }),
  print(oval(-52, 34, 13, 9), '#c0604c', 0.4),
  print(oval(34, 36, 15, 9), '#c0604c', 0.4),
);

/**
 * Outline, colour and stitches for each patch, in the coat's coordinates. The stitches are a path
 * of their own and don't follow the outline, so a patch that is moved needs both strings changed.
 */
const rags: [string, Colour, string][] = [
  [
    '-216,250! -130,230! -110,330! -204,350!',
    '#7a6a8a',
    'M-206 246l2 12M-180 240l2 12M-154 235l2 12M-112 330l-12-2M-118 296l-12 2',
  ],
  ['60,40! 140,60! 150,140! 70,130!', '#c08a4a', 'M70 42l-3 12M96 48l-3 12M122 55l-3 12M150 130l-12 1M148 100l-12 1'],
  [
    '130,130! 220,150! 236,250! 140,240!',
    '#5f7466',
    'M140 132l-2 12M166 137l-2 12M192 143l-2 12M140 236l12-1M138 200l12-1',
  ],
  ['-120,350! -40,370! -50,470! -130,450!', '#b98a56', 'M-112 352l-2 12M-86 358l-2 12M-60 364l-2 12'],
  ['60,250! 150,270! 140,370! 50,350!', '#8a5a72', 'M70 252l-2 12M96 258l-2 12M122 264l-2 12M52 340l12 1'],
  ['-190,430! -110,460! -120,560! -210,550!', '#6d7f5c', 'M-180 433l-3 12M-154 443l-3 12'],
  ['90,420! 190,410! 200,520! 100,530!', '#7a6a8a', 'M100 419l1 12M130 416l1 12M160 413l1 12'],
  ['-60,520! 40,510! 50,610! -50,620!', '#c08a4a', 'M-50 519l1 12M-20 516l1 12M10 513l1 12'],
];
/**
 * Used as the cloth, as the clip for patches and folds, and as the shape of the shade, so nothing
 * sticks out when the cut changes.
 */
const coatCut = cut(
  '-46,118! -116,132 -178,196 -206,320 -214,500 -224,760! 250,760! 250,500 248,300 222,150 160,44 84,2! 70,70 50,130! 10,300',
);
/**
 * The shade comes last inside the clip and darkens patches and folds along with the cloth. Its
 * first two colours are transparent, so one side keeps its full colour. Shirt and scarf lie
 * outside the clip and are not darkened.
 */
const coat = group(
  cloth(coatCut, brick, { shade: 0, lift: 12 }),
  within(
    coatCut,
    rags.map(([path, colour, stitches]) => [
      sheet(cut(path, 0.3), colour, { lift: 4 }),
      pen(stitches, '#2e1a1e', 3.5, 0.8),
    ]),
    ['-90,160 -130,300 -130,460', '100,60 170,200 180,400', '-20,330 -30,500 -40,760', '170,90 226,220 226,400'].map(
      (fold) => print(ribbon(fold, '0 13 20 14 0'), '#4a1c26', 0.42),
    ),
    print(coatCut, { colours: ['#1a0a2000', '#1a0a2000', '#1a0a2088'], from: [0, 0.3], to: [1, 0.55] }),
  ),
  sheet(cut('-60,150! 70,150! 60,330! 4,360 -60,330!'), '#5c4a52', { lift: 5 }),
  cloth(cut('-70,90! -110,120 -96,170 -30,226! 20,232! 90,170 108,96 86,44! 70,110 20,170 -40,150'), '#c9a06a', {
    folds: ['-84,120 -50,170 0,216', '96,80 70,150 20,216'],
    lights: ['-90,116 -60,160 -10,204'],
  }),
);

const beads = ['#7fa3b8', '#c9553f', '#d8ab4c', '#7c9a5a'].map((colour, i) => {
  // The second list needs one drop for each colour. For i = 1 the bead's string ends at -241,50.
  const [x, y] = [-262 + i * 21, 10 + [14, 40, 22, 46][i]!];
  // The threads start 16 apart but end 21 apart, so they fan out. The bead sits 8 below the end of
  // its thread and covers it.
  return group(
    pen(`M${-250 + i * 16} -6L${x} ${y}`, '#3a2a24', 3),
    sheet(oval(x, y + 8, 11), colour, { lift: 4, edge: 0.8 }),
  );
});
/**
 * The beads are painted between shaft and crook: they hang before the one, and wherever they meet
 * the other it covers them.
 */
const stick = group(
  sheet(ribbon('-176,800 -170,500 -182,300 -172,120', '25 23 26 27'), '#6d4a34', { lift: 10 }),
  print(ribbon('-180,760 -175,500 -187,300 -178,130', '3 6 6 4'), '#94694a', 0.8),
  beads,
  sheet(ribbon('-172,130 -158,40 -172,-20 -208,-42 -248,-24 -256,0', '29 31 30 27 22 13'), '#6d4a34', { lift: 8 }),
  print(ribbon('-178,110 -167,44 -180,-12 -210,-32', '3 7 7 3'), '#94694a', 0.8),
);
/**
 * The star is placed inside the same put as the fist, so it moves, turns and shrinks with the skin
 * it is on. The pale line at the end repeats the edge of the cuff, from about -112,212 to -70,146.
 */
const hand = group(
  put(
    { x: -174, y: 146, turn: -8, scale: 0.94 },
    grippingHand(skin),
    // The ink has spread with the years.
    put({ x: 74, y: 24, turn: 30 }, pentagram(19, '#4a2c50', 5)),
  ),
  cloth(cut('-112,212! -70,146! -14,176 16,240 -10,300! -70,290 -108,250!'), brick, {
    folds: ['-90,190 -50,220 -20,270'],
    shade: 0.2,
  }),
  pen('M-114 212L-70 144', '#d8ab78', 7),
);

/**
 * The stick comes before the hand, or the fingers would vanish behind the wood. The light is last
 * and falls on both.
 */
export const aristo_st = portrait(
  {
    at: [596, 284],
    scale: 0.9,
    tilt: -9,
    face: {
      skin,
      turned: 'right',
      age: 1,
      brow: white,
      bushy: 1.7,
      eyes: 0.94,
      heavy: 0.5,
      lashes: -0.7,
      iris: '#6f97ab',
      lips: '#a8604f',
      jaw: 1.1,
      noseCut: cut('-12,-14! -20,10 -42,28 -44,46 -26,56! -6,56 6,42! -6,26 -10,6'),
    },
    hair: { behind: wisps, before: face },
    body: [coat],
    before: [stick, hand, limelight('#ffdcb0')],
    dark: '#74526c',
    backlight: '#ffa868',
  },
  { smile: 0.5, eyes: 0.88, squint: 0.4, brows: [9, -4] },
);
