/*
 * Draws one woman in four portraits, three in a day dress and one dressed for dinner. Face, hair,
 * skin and the honey trim come from a shared module, while dress, sleeves and hands are cut here.
 * The arms are interchangeable groups laid over one dress, and a small builder joins them to the
 * head. Portraits adjust its result by spreading it and overriding keys, so whatever follows the
 * spread wins. The dinner portrait replaces the whole body that way and adds petals, blossoms and
 * candlelight.
 */
import { hand } from '../../kit/figure/arm';
import { cut, ribbon } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import { type Figure, neck, portrait } from '../../kit/figure/figure';
import { orchid as flower } from '../../kit/garden';
import { lamp } from '../../kit/light';
import { face, honey, knot, skin, strands } from '../../kit/people/orchid';
import { group, pen, print, put, sheet } from '../../kit/sheet';

/**
 * Used for the dress, the shaded sleeve and the dinner bodice. The sleeves on the lit side carry
 * their own lighter purples, which have to be adjusted separately.
 */
const dress = '#5f3467';

/**
 * The honey facing follows the neckline, whose lowest point is 22,300, and begins just under it at
 * 24,304. The belt runs 8 units past the waist on both sides, from -116 to 122 where the dress at
 * y 470 goes from -108 to 114, so the dress edge does not show beside it.
 */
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
/**
 * The side turned from the light: shade is 0.55 against 0.15 on the other sleeve, and it has no
 * lights. Two of the arm groups use it, so a new shape changes both.
 */
const rightSleeve = cloth(
  cut('98,176! 150,204 182,290 214,410 232,520! 170,650 70,676! 26,500! 96,408! 110,300'),
  dress,
  {
    folds: ['128,220 150,330 178,470', '60,500 110,560 130,660', '100,420 160,500 200,580'],
    shade: 0.55,
  },
);
/**
 * Nearly the other sleeve with x negated, though not computed from it, so a change of shape must
 * be made in both by hand.
 */
const leftSleeve = cloth(
  cut('-94,178! -148,206 -180,292 -212,412 -232,524! -176,650 -84,672! -26,500! -92,408! -106,300'),
  '#6d3f76',
  {
    folds: ['-122,230 -136,340 -160,470', '-54,500 -104,560 -130,660', '-96,420 -150,500 -190,590'],
    lights: ['-150,230 -176,330 -200,440'],
    shade: 0.15,
  },
);
/**
 * The hands come after the sleeves and lie at the inner cuffs, near 26,500 and -26,500. They are
 * the same hand turned by -98 and 98.
 */
const resting = group(
  rightSleeve,
  leftSleeve,
  put({ x: 52, y: 500, turn: -98, scale: 0.82 }, hand('rest', skin)),
  put({ x: -50, y: 496, turn: 98, scale: 0.82, stretch: -1 }, hand('rest', skin)),
);
/** One arm carries the elbow of the other. */
const folded = group(
  leftSleeve,
  cloth(cut('92,166! 150,180 210,214 262,280! 236,380 170,400 110,330!'), dress, {
    folds: ['120,190 170,240 224,320'],
    shade: 0.3,
  }),
  put({ x: 30, y: 500, turn: 92, scale: 0.82, stretch: -1 }, hand('rest', skin)),
);
/** A finger along her cheek, as somebody who guesses your weight. */
const weighing = group(
  sheet(ribbon('160,236 116,220 86,186', '56 44 38'), '#cf9066', { lift: 8 }),
  put({ x: 88, y: 192, turn: 2, scale: 0.78 }, hand('point', '#dca178')),
  cloth(cut('88,236! 128,184! 204,204 272,272! 272,410 222,540 160,600! 120,500 96,380!'), '#7a4984', {
    folds: ['112,224 170,290 176,560', '130,210 214,270 216,500', '104,260 128,380 140,520'],
    lights: ['132,200 200,222 256,276'],
    shade: 0.25,
  }),
  sheet(cut('82,236! 126,176! 146,188! 100,252!', 0.3), honey, { lift: 5 }),
);
/**
 * The raised hand is drawn at 1.2 against 0.82 for the resting one, which brings it towards the
 * viewer. It is listed before its sleeve and cuff, so that they cover the wrist. The lifted arm
 * needs a sleeve of its own; the other side reuses the shared one.
 */
const giving = group(
  rightSleeve,
  put({ x: 48, y: 506, turn: -98, scale: 0.82 }, hand('rest', skin)),
  put({ x: -196, y: 150, turn: -96, scale: 1.2, stretch: -1 }, hand('ward', '#dca178')),
  cloth(
    cut(
      '-94,172! -126,150 -172,92! -206,110 -222,160 -214,206! -250,330 -256,470 -230,600! -170,560 -116,430! -90,320',
    ),
    '#6d3f76',
    {
      folds: ['-110,190 -150,320 -170,470', '-176,120 -190,300 -206,560', '-140,160 -166,330 -190,540'],
      lights: ['-200,130 -226,320 -240,460'],
      shade: 0.15,
    },
  ),
  sheet(cut('-180,82! -158,92! -196,214! -222,210! -232,150 -212,104', 0.5), honey, { lift: 4 }),
);

/**
 * Arms come after the dress because they cross it. A call without an argument gets the folded
 * pair. The garden's orchid is imported as flower since this name is taken here.
 */
const orchid = (arms = folded): Figure => ({
  at: [600, 226],
  tilt: -3,
  face,
  hair: { behind: knot, before: strands },
  body: [dressed, arms],
});

// At rest she could be about to comfort you, or to ask for something.
export const orchid_st = portrait(
  { ...orchid(), before: put({ x: 14 }, weighing) },
  { brows: [9, -3], eyes: 0.9, smile: 0.32, skew: 0.6, press: 0.2 },
);
/**
 * Here the head is posed through the expression too, with tilt and bow, on top of the slight tilt
 * the figure already has.
 */
export const orchid_st_frown = portrait(orchid(resting), {
  tilt: 6,
  bow: 4,
  brows: [21, 0],
  knit: 0.8,
  eyes: 1.2,
  lids: [0, 3],
  smile: -0.3,
  open: 0.35,
  wide: 0.86,
});
/**
 * The raised hand stays clear of the face, so it can travel with the body. The finger at the cheek
 * in the first portrait has to go into before, in front of the head.
 */
export const orchid_st_hand = portrait(orchid(giving), {
  brows: [13, 3],
  eyes: 0.66,
  squint: 0.8,
  smile: 1.35,
  wide: 1.15,
  blush: 0.5,
});

// For the dinner she is the flower that she is named after.
const petal = (turn: number, long: number, colour: string) =>
  put(
    { x: 4, y: 176, turn, scale: long / 220 },
    sheet(cut('-8,0! -54,-62 -66,-140 -26,-204 4,-222! 30,-200 64,-140 50,-60 8,0!'), colour, { lift: 10, edge: 0.6 }),
    print(ribbon('0,-10 -4,-110 2,-206', '4 9 0'), '#7a3a86', 0.55),
    print(ribbon('-4,-10 -28,-90 -38,-160', '3 6 0') + ribbon('4,-10 26,-90 40,-156', '3 6 0'), '#7a3a86', 0.4),
  );
/**
 * Petals grow from one point at the throat, and length becomes a scale: 286 / 220 = 1.3. The
 * sideways pair is listed last and so overlaps the pairs above and below it. In each pair the left
 * petal is the lighter one.
 */
const collar = group(
  petal(-100, 214, '#9a5aa6'),
  petal(102, 214, '#7f4690'),
  petal(-40, 286, '#c08ac4'),
  petal(44, 286, '#a86fb2'),
  petal(-72, 262, '#d9aed6'),
  petal(74, 262, '#bd88c2'),
);
/**
 * Bare skin first, then neck, bodice and trim. The trim starts 4 units above the bodice edge, at
 * 326 against 330 in the middle, and ends below it at 350, so it hides the seam. The pen stroke
 * round the throat passes about 3,150 halfway, and the jewel, placed at 4,158 with its tip 10
 * higher, hangs right there.
 */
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
/**
 * Each hand takes the colour of the cloth on its side, so the two read as one glove. The gloves
 * start near y 352 while the bare arms go on to 470, which leaves no gap. Joining two ribbons with
 * + puts both bands into a single sheet.
 */
const gloves = group(
  put({ x: 56, y: 520, turn: -98, scale: 0.8 }, hand('rest', '#4a2a58')),
  put({ x: -52, y: 516, turn: 98, scale: 0.8, stretch: -1 }, hand('rest', '#553064')),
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
/**
 * Both sit left of the parting, and they follow the strands in the list so that the hair does not
 * cover them.
 */
const blossoms = group(
  put({ x: -62, y: -146, scale: 0.84, turn: -24 }, flower('#e6b8dc')),
  put({ x: -22, y: -170, scale: 0.62, turn: 14 }, flower('#c985c6')),
);
/**
 * Takes the place of a gesture in before, because the gloved hands are already part of the body.
 */
const candlelight = [lamp(-260, 420, 1050, '#ffd9a0'), lamp(-20, 40, 460, '#ffe2c0', 0.9)];

/** Happy, and waiting for the last bite. */
export const orchid_st_dinner = portrait(
  {
    ...orchid(),
    at: [600, 246],
    scale: 0.96,
    behind: collar,
    hair: { behind: knot, before: [strands, blossoms] },
    body: [shoulders, gloves],
    before: candlelight,
    dark: '#94788c',
    backlight: '#ff9a50',
  },
  { brows: [13, -2], eyes: 1.1, squint: 0.3, smile: 1.2, skew: 0.15, wide: 1.16 },
);
