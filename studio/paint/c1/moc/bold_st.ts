/*
 * Builds one portrait from layered paper shapes. The pieces are sorted by depth when they reach
 * portrait: ears behind the head, marks over it, then the body, then the raised hand with its keys
 * in front. They share one coordinate space with the head around the origin, so keys and belt are
 * placed in the same units as the face. Within a group, later entries lie over earlier ones.
 */
import { cut, oval, ribbon } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import { portrait } from '../../kit/figure/figure';
import { raisedFist } from '../../kit/figure/hands';
import { lamp } from '../../kit/light';
import { signs } from '../../kit/signs';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// A barrel with a bunch of keys. He holds them up before him as others hold up a lamp, or a charm.

const skin = '#c98a68';
const jerkin = '#7a4a2c';
const shirt = '#a3947c';
const iron = '#8c93a0';

const ears = group(
  sheet(cut('-80,-18! -112,-30 -118,4 -104,34 -80,40!'), '#b97a5a', { lift: 5 }),
  sheet(cut('84,-18! 116,-32 122,2 108,34 84,40!'), '#a46a4e', { lift: 5 }),
  print(cut('92,-6! 106,-16 110,4 98,22!'), '#6d3a30', 0.8),
);
/**
 * No within clips these marks, so the shaved patch stays inside the face by its own numbers: its
 * jaw point -62,124 sits just inside the outline's -66,128.
 */
const marks = group(
  // Three hairs, and he combs them.
  pen('M-6 -112Q30 -150 74 -104M-14 -111Q20 -160 80 -116M-20 -108Q10 -168 84 -130', '#4a2c22', 4.5),
  // He shaves for feast days.
  print(cut('-86,44! -64,70 -40,62 -14,56 14,62 44,70 84,40! 90,80 62,124 0,142 -62,124 -92,84'), '#4a3434', 0.3),
  pen('M-56 -38Q-10 -50 40 -38M-40 -54Q0 -62 34 -54', '#7a4236', 3, 0.6),
  // Drops of fear.
  print(cut('64,-66! 76,-44 64,-34 54,-44') + cut('-78,-30! -68,-12 -78,-4 -87,-12'), '#dff0f6', 0.75),
);

/**
 * Wider than the jerkin that goes over it, -240 to 270 against -160 to 196 at the hem, so the
 * shirt shows on both sides.
 */
const torso = cut(
  '-70,70! -150,112 -236,170 -284,290 -296,450 -270,600 -240,760! 270,760! 300,600 322,450 306,290 252,170 160,112 78,70! 0,150',
);
/**
 * The charms sit at y = 196 - x²/110, so the row sags with its cord: x -58 gives about 165, x -20
 * about 192. Their sign indexes are 1, 4, 7 and 10, wrapped by the length of signs, so that list
 * must not be empty.
 */
const body = group(
  cloth(torso, shirt, {
    folds: ['-200,200 -250,330 -250,460', '220,200 270,330 270,460'],
    lights: ['-226,220 -264,330 -272,440'],
  }),
  cloth(
    cut(
      '-90,110! -150,140 -176,260 -204,420 -180,600 -160,760! 196,760! 214,600 236,420 200,260 166,140 100,110! 70,230 4,270 -62,226',
    ),
    jerkin,
    {
      folds: [
        '-110,160 -140,300 -130,460',
        '120,160 154,300 146,460',
        '-60,520 -80,620 -70,760',
        '70,520 90,620 90,760',
      ],
    },
  ),
  [300, 366, 432].map((y) => [
    pen(`M-30 ${y}L42 ${y - 4}`, '#2e1a18', 7),
    sheet(oval(-34, y, 10), '#c9924e', { lift: 4, edge: 0.7 }),
    sheet(oval(46, y - 4, 10), '#c9924e', { lift: 4, edge: 0.7 }),
  ]),
  sheet(cut('-206,484! 16,520 240,480! 240,530! 16,570 -204,534!'), '#33211d', { lift: 7 }),
  sheet(cut('-26,506! 46,508! 46,570! -26,570!', 0.2), iron, { lift: 6, edge: 0.8 }),
  // Against demons: one sign for each day of the week, to be safe.
  pen('M-84 128Q0 214 94 126', '#2e1a18', 4),
  [-58, -20, 22, 64].map((x, i) =>
    put(
      { x, y: 186 - (x * x) / 110 + 10, turn: x / 6 },
      sheet(oval(0, 0, 19), '#b9a06a', { lift: 5, edge: 0.8 }),
      put({ scale: 0.36 }, print(signs[(i * 3 + 1) % signs.length]!, '#4a2c22')),
    ),
  ),
);

/**
 * The bow is centred on the origin, so a key swings about its ring end. With long 128 and teeth 34
 * the bit runs from y 94 to 128, notched back to x 14 between 108 and 114. Keep teeth above 19, or
 * the lower tooth no longer reaches past the notch. The bow's two circles run in opposite
 * directions, which leaves its middle open.
 */
const key = (turn: number, long: number, teeth: number) =>
  put(
    { turn },
    sheet(cut(`-6,0! 6,0! 6,${long}! -6,${long}!`), iron, { lift: 6, edge: 0.8 }),
    sheet(
      cut(
        `4,${long - 34}! ${teeth},${long - 34}! ${teeth},${long - 20}! 14,${long - 20}! 14,${long - 14}! ${teeth - 5},${long - 14}! ${teeth - 5},${long}! 4,${long}!`,
        0.2,
      ),
      iron,
      {
        lift: 4,
        edge: 0.8,
      },
    ),
    sheet('M-17 0a17 17 0 1 1 34 0a17 17 0 1 1 -34 0ZM-9 0a9 9 0 1 0 18 0a9 9 0 1 0 -18 0Z', iron, {
      lift: 6,
      edge: 0.8,
    }),
  );
const keys = group(
  put({ x: -262, y: 96, turn: 26 }, key(0, 128, 34)),
  put({ x: -206, y: 104, turn: -14 }, key(0, 118, 28)),
  put({ x: -236, y: 108, turn: 6 }, key(0, 146, 32)),
  pen(oval(-232, 40, 62), '#5d6470', 12),
  pen(oval(-234, 38, 62), iron, 6),
);
/**
 * The fist follows the keys so that it closes over their ring, and the ribbon comes last to cover
 * the join of wrist and sleeve.
 */
const warding = group(
  cloth(cut('-160,160! -262,176 -318,120 -312,30! -236,24! -232,80 -170,90!'), shirt, {
    folds: ['-180,140 -250,140 -280,70'],
    shade: 0.05,
  }),
  keys,
  put({ x: -272, y: 36, turn: 6, scale: 1.12 }, raisedFist(skin)),
  sheet(ribbon('-320,48 -272,40 -226,44', '26 26 26'), jerkin, { lift: 6 }),
);

/**
 * The face's lamp: 'left' has to agree with the stronger lamp at x -420; move one without the
 * other and the face is shaded against the light.
 */
export const bold_st = portrait(
  {
    at: [560, 270],
    scale: 0.95,
    tilt: 7,
    face: {
      skin,
      turned: 'right',
      lamp: 'left',
      brow: '#3f241c',
      bushy: 1.7,
      eyes: 0.82,
      lashes: -0.6,
      iris: '#5a4a38',
      lips: '#a35c4c',
      outline: cut(
        '-70,-62 -80,-24 -84,10! -102,52 -98,92 -66,128 -20,144! 14,144! 66,130 100,92 102,50 86,8! 82,-40 64,-92 0,-118 -52,-100',
      ),
      // It was broken twice, the second time to put it straight.
      noseCut: cut('-10,-18! -4,0 -26,10! -20,22 -44,40 -46,54 -28,62! -4,62 10,48! 2,30 8,18! -8,8', 0.7),
    },
    hair: { behind: ears, before: marks },
    body,
    before: [warding, lamp(-420, -60, 1100, '#ffcf96'), lamp(-60, 20, 420, '#ffd9ac', 0.5)],
    dark: '#76809c',
  },
  { smile: -0.55, eyes: 1.15, brows: [4, -8], open: 0.35, wide: 1.2, squint: 0 },
);
