import { cut, oval, ribbon } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import { type Figure, limelight, neck, portrait } from '../../kit/figure/figure';
import { moods } from '../../kit/figure/face';
import { openHand, pinchingHand, restingHand } from '../../kit/figure/hands';
import { orchid as flower } from '../../kit/garden';
import { lamp } from '../../kit/light';
import { group, pen, print, put, sheet } from '../../kit/sheet';

const skin = '#dfa27c';
const hair = '#43202f';
const dress = '#5f3467';
const honey = '#d99a4a';

const knot = group(
  sheet(cut('-86,-10 -92,-60 -66,-112 -10,-142 50,-132 88,-88 94,-20 84,52 58,96! 20,60 -40,40'), '#2f1524', {
    lift: 6,
  }),
  sheet(cut('-40,-128! -66,-190 -34,-232 24,-242 66,-218 70,-174 46,-126!'), hair, { lift: 10 }),
  sheet(ribbon('-34,-128 -52,-186 -14,-226 38,-222 66,-190', '0 34 44 30 0'), '#5b2d3f', { lift: 6 }),
  sheet(ribbon('50,-128 56,-180 14,-204 -20,-180', '0 30 36 0'), '#4d2536', { lift: 6 }),
  sheet(ribbon('-10,-124 8,-164 44,-180 70,-204 80,-232', '0 28 24 12 0'), '#6a374a', { lift: 5 }),
  sheet(ribbon('-30,-216 -62,-232 -88,-220', '0 9 0'), hair, { lift: 4 }),
  pen('M-62-150L82-206', honey, 6),
  sheet(oval(86, -208, 10), honey, { lift: 4 }),
);
const strands = group(
  sheet(cut('14,-112! -14,-88 -52,-62 -74,-14! -96,-20 -98,-74 -60,-126 6,-146 34,-138!'), hair, { lift: 8 }),
  sheet(cut('8,-114! 36,-84 66,-52 76,6! 90,30 100,-30 92,-92 50,-138 10,-146!'), '#4d2536', { lift: 8 }),
  sheet(ribbon('16,-128 -30,-104 -66,-70 -82,-22', '0 18 18 0'), '#5f3042', { lift: 3 }),
  sheet(ribbon('12,-128 52,-104 78,-66 86,-4', '0 20 18 0'), '#653447', { lift: 3 }),
  sheet(ribbon('-78,-40 -94,10 -82,58 -98,112', '0 13 9 0'), hair, { lift: 5 }),
  sheet(ribbon('84,-20 100,36 86,92 108,146', '0 15 10 0'), hair, { lift: 5 }),
  sheet(cut('79,54! 88,70 80,88! 71,70'), honey, { lift: 4 }),
);

const dressed = group(
  neck(skin, 300),
  cloth(
    cut(
      '-56,160! -112,184 -150,232 -128,350 -108,470 -126,590 -150,700! 160,700! 134,590 114,470 134,350 154,232 116,182 58,156! 22,300!',
    ),
    dress,
    {
      folds: ['-96,210 -60,330 -10,450', '60,470 86,560 96,700', '-30,480 -50,580 -64,700', '120,230 70,340 20,450'],
      lights: ['-110,230 -84,330 -50,430', '-80,480 -106,590 -120,700'],
    },
  ),
  sheet(cut('-60,158! -34,170 24,304! 62,154! 82,164 32,344! -82,166!', 0.5), honey, { lift: 5 }),
  sheet(cut('-112,452! 0,474 118,450! 122,500 0,524 -116,502!'), '#3d1d4b', { lift: 6 }),
);
const rightSleeve = cloth(
  cut('98,176! 150,204 182,290 214,410 232,520! 170,650 70,676! 26,500! 96,408! 110,300'),
  dress,
  {
    folds: ['128,220 150,330 178,470', '60,500 110,560 130,660', '100,420 160,500 200,580'],
    shade: 0.55,
  },
);
const resting = group(
  rightSleeve,
  cloth(cut('-94,178! -148,206 -180,292 -212,412 -232,524! -176,650 -84,672! -26,500! -92,408! -106,300'), '#6d3f76', {
    folds: ['-122,230 -136,340 -160,470', '-54,500 -104,560 -130,660', '-96,420 -150,500 -190,590'],
    lights: ['-150,230 -176,330 -200,440'],
    shade: 0.15,
  }),
  put({ x: 52, y: 500, turn: -98, scale: 0.82 }, restingHand(skin)),
  put({ x: -50, y: 496, turn: 98, scale: 0.82, stretch: -1 }, restingHand(skin)),
);
/** She carries her name about on a stem, except when she forgets to be charming. */
const withFlower = group(
  rightSleeve,
  put({ x: 48, y: 506, turn: -98, scale: 0.82 }, restingHand(skin)),
  sheet(ribbon('-150,250 -186,150 -196,96 -188,40', '7 7 6 5'), '#6f7f4a', { lift: 4 }),
  put({ x: -188, y: 46, turn: -16, scale: 0.76 }, flower('#eec4e2')),
  put({ x: -172, y: 222, turn: 2, scale: 0.86 }, pinchingHand(skin)),
  cloth(
    cut(
      '-94,178! -130,198 -144,240 -140,222! -204,210! -240,280 -264,380 -272,480 -240,612! -172,580 -120,440! -100,320',
    ),
    '#6d3f76',
    {
      folds: ['-118,220 -130,330 -160,470', '-160,224 -190,360 -200,560', '-190,220 -230,380 -240,560'],
      lights: ['-200,230 -240,340 -258,470'],
      shade: 0.15,
    },
  ),
  sheet(cut('-206,206! -138,216! -140,232! -210,222!', 0.5), honey, { lift: 4 }),
);
const giving = group(
  rightSleeve,
  put({ x: 48, y: 506, turn: -98, scale: 0.82 }, restingHand(skin)),
  put({ x: -230, y: 276, turn: -72, scale: 0.95, stretch: -1 }, openHand(skin)),
  cloth(
    cut('-94,178! -146,204 -176,262 -206,246! -262,290! -270,380 -292,470 -270,600! -190,560 -120,430! -100,320'),
    '#6d3f76',
    {
      folds: ['-120,240 -140,330 -170,470', '-212,270 -228,380 -236,560', '-160,290 -190,400 -200,540'],
      lights: ['-246,300 -256,400 -272,500'],
      shade: 0.15,
    },
  ),
);

const orchid = (arms = withFlower): Figure => ({
  at: [600, 262],
  tilt: -3,
  face: {
    skin,
    // Cheeks that have tasted everything she cooks.
    outline: cut(
      '-72,-62 -76,-24 -72,4! -79,28 -74,58 -54,88 -28,111 -7,121 9,121 30,108 54,80 71,44 75,4 78,-40 62,-96 0,-118 -52,-100',
      0.8,
    ),
    noseCut: cut('-9,-16! -12,6 -27,24! -37,38 -34,49 -22,53! -4,52 5,41! -4,28 -7,6', 0.8),
    noseLight: cut('-11,-10! -16,10 -31,29! -34,39 -27,40! -15,14', 0.8),
    iris: '#5a3450',
    lips: '#a83a4e',
    full: 1.35,
    mouth: 1.04,
    brow: '#3a1a28',
    bushy: 0.78,
    arch: 10,
    eyes: 1.1,
    round: 1.02,
    slant: -2,
    apart: 3,
    heavy: 0.9,
    lashes: 0.75,
    lids: '#9a5574',
    age: 0.4,
  },
  hair: { behind: knot, before: strands },
  body: [dressed, arms],
  before: limelight('#ffe0b4'),
  dark: '#735284',
  backlight: '#e8a0c8',
});

export const orchid_st = portrait(orchid(), { ...moods.kind, brows: [7, 1] });
export const orchid_st_frown = portrait(orchid(resting), { ...moods.frown, brows: [-7, 4] });
export const orchid_st_hand = portrait(orchid(giving), { ...moods.smile, brows: [9, 3] });

// For the dinner she is the flower that she is named after.
const petal = (turn: number, long: number, colour: string) =>
  put(
    { x: 4, y: 176, turn, scale: long / 220 },
    sheet(cut('-8,0! -54,-62 -66,-140 -26,-204 4,-222! 30,-200 64,-140 50,-60 8,0!'), colour, { lift: 10, edge: 0.6 }),
    print(ribbon('0,-10 -4,-110 2,-206', '4 9 0'), '#7a3a86', 0.55),
    print(ribbon('-4,-10 -28,-90 -38,-160', '3 6 0') + ribbon('4,-10 26,-90 40,-156', '3 6 0'), '#7a3a86', 0.4),
  );
const collar = group(
  petal(-100, 214, '#9a5aa6'),
  petal(102, 214, '#7f4690'),
  petal(-40, 286, '#c08ac4'),
  petal(44, 286, '#a86fb2'),
  petal(-72, 262, '#d9aed6'),
  petal(74, 262, '#bd88c2'),
);
const shoulders = group(
  sheet(
    cut(
      '-46,110! -66,156 -126,178 -168,206 -192,276 -204,380 -190,470! -130,470! -116,330! 116,330! 130,470! 194,470! 208,380 196,276 172,206 130,178 68,156 46,110!',
    ),
    skin,
    { lift: 8 },
  ),
  print(cut('60,150! 130,178 172,206 196,276 208,380 194,470! 150,470! 150,360 120,250 40,210!'), '#a8666a', 0.5),
  neck(skin, 214),
  cloth(
    cut('-132,300! -80,276 -30,296 4,330! 40,294 90,274 138,300! 128,400 112,480 160,760! -152,760! -108,480 -124,400'),
    dress,
    {
      folds: ['-90,300 -60,390 -20,470', '96,300 64,390 30,470', '-50,490 -76,620 -84,780', '56,490 82,620 90,780'],
      lights: ['-110,320 -96,400 -80,470'],
    },
  ),
  sheet(
    cut(
      '-134,296! -80,270 -30,290 4,326! 40,288 90,268 140,296! 138,316 90,290 44,310 4,350! -34,312 -80,292 -132,316',
    ),
    honey,
    { lift: 5 },
  ),
  pen('M-44 136Q4 164 50 134', honey, 7),
  put({ x: 4, y: 158 }, sheet(cut('0,-10! 11,4 0,24! -11,4'), '#b0479a', { lift: 4, edge: 0.8 })),
);
const gloves = group(
  put({ x: 56, y: 520, turn: -98, scale: 0.8 }, restingHand('#4a2a58')),
  put({ x: -52, y: 516, turn: 98, scale: 0.8, stretch: -1 }, restingHand('#553064')),
  cloth(cut('-210,356! -128,352! -118,450 -34,486! -46,548! -150,548 -200,480'), '#553064', {
    folds: ['-180,380 -170,450 -120,520', '-190,440 -150,500 -70,530'],
    lights: ['-200,370 -194,440 -170,490'],
    shade: 0.1,
  }),
  cloth(cut('214,356! 130,352! 122,450 40,490! 50,552! 154,548 204,480'), '#4a2a58', {
    folds: ['184,380 174,450 124,520', '194,440 154,500 74,530'],
  }),
  sheet(ribbon('-212,358 -170,366 -126,352', '9 9 9') + ribbon('216,358 172,366 128,352', '9 9 9'), honey, { lift: 4 }),
);
const blossoms = group(
  put({ x: -62, y: -146, scale: 0.84, turn: -24 }, flower('#e6b8dc')),
  put({ x: -22, y: -170, scale: 0.62, turn: 14 }, flower('#c985c6')),
);
const candlelight = [lamp(-260, 420, 1050, '#ffd9a0'), lamp(0, 0, 460, '#ffe2c0', 0.6)];

export const orchid_st_dinner = portrait(
  {
    ...orchid(),
    at: [600, 238],
    scale: 0.88,
    behind: collar,
    hair: { behind: knot, before: [strands, blossoms] },
    body: [shoulders, gloves],
    before: candlelight,
    dark: '#a78ca2',
  },
  { ...moods.smile, smile: 0.75, brows: [9, 3] },
);
