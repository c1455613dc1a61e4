/*
 * Paints a hooded girl as a bust in two moods and offers the same figure for scenes in which she
 * stands. Her clothes are drawn as separate groups, and figure says which go behind the face and
 * which before it. The smiling version does not draw anything anew: it copies the figure, brings
 * it closer and leans the clothes.
 */
import { cut, ribbon } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import type { Mood } from '../../kit/figure/face';
import { type Figure, neck, portrait, standing } from '../../kit/figure/figure';
import { grippingHand } from '../../kit/figure/hands';
import { earring, face, fringe, pentagram, skin } from '../../kit/people/ari';
import { type Pieces, group, print, put, sheet } from '../../kit/sheet';

// She looks out of her hood as out of a window at night.

const velvet = '#98648a';
const band = '#5c3a60';
const dark = '#2a1730';
const silver = '#f0dcec';

/**
 * Only the inside of the hood, seen around the face. It belongs behind her, while hood itself
 * comes in front and leaves the opening free.
 */
const lining = group(
  sheet(cut('-140,236! -138,60 -118,-80 -60,-170 20,-190 92,-160 136,-60 150,80 156,236! 0,300'), dark, { lift: 0 }),
  print(cut('40,-190! 92,-160 136,-60 150,80 156,236! 90,236 104,60 90,-70'), '#180c1e', 0.7),
);

/**
 * Each star turns with its distance from the middle: x = -32 gives -4 degrees, x = 120 gives 15.
 * Stars on either side therefore tip opposite ways, as the band does.
 */
const stars = (places: readonly (readonly [number, number])[]) =>
  places.map(([x, y]) => put({ x, y, turn: x / 8 }, pentagram(13, silver, 3.2)));

/**
 * The earring comes first, so the cloth can cover it. Each half then gets its band and its stars,
 * whose places follow the ribbon's points by hand; bend the band and they have to be moved as
 * well. The right half is darker and has the higher shade, which keeps the light on the left.
 */
const hood = group(
  put({ x: 87, y: 30 }, earring),
  cloth(
    cut(
      '124,-238! 70,-232 4,-214 -76,-178 -134,-104 -158,-10 -160,90 -182,170 -214,244! -176,282 -90,300 8,268! 16,206! -60,176 -96,112! -108,60 -108,10 -96,-70 -52,-138 28,-172!',
    ),
    velvet,
    {
      folds: [
        '100,-232 -20,-200 -116,-110 -136,40',
        '-132,30 -136,130 -186,236',
        '-110,150 -130,220 -170,284',
        '0,214 -60,226 -120,290',
        '-4,232 -40,256 -66,296',
      ],
      lights: ['40,-220 -80,-170 -146,-40'],
      shade: 0.05,
      lift: 14,
    },
  ),
  sheet(ribbon('34,-160 -56,-126 -98,-50 -108,40 -84,134 14,212', '32 33 33 33 33 26'), band, { lift: 3 }),
  stars([
    [-32, -142],
    [-84, -80],
    [-107, 0],
    [-103, 82],
    [-66, 152],
  ]),
  cloth(
    cut(
      '124,-238! 170,-170 182,-70 176,40 180,130 204,190 232,250! 190,290 110,304 10,270! 18,206! 84,176 114,112! 124,60 124,10 110,-76 74,-140 14,-176!',
    ),
    '#855478',
    {
      folds: [
        '118,-226 136,-120 146,20 142,130',
        '140,100 156,180 200,256',
        '36,214 90,232 150,294',
        '30,236 60,262 84,300',
      ],
      lights: ['60,-190 120,-110 132,-10'],
      shade: 0.45,
      lift: 16,
    },
  ),
  sheet(ribbon('18,-164 76,-128 116,-50 127,40 104,134 22,212', '32 33 33 33 33 26'), '#51325a', { lift: 3 }),
  stars([
    [60, -142],
    [106, -78],
    [125, 0],
    [121, 82],
    [84, 152],
  ]),
);

/**
 * The right side is laid first and the left one over it, so the cloak closes from the left, with
 * the band running down that edge.
 */
const cloak = group(
  put({ y: -10 }, neck(skin, 230, 0.84)),
  sheet(cut('-40,236! 10,262 90,228! 80,360! 0,360!'), '#633c60', { lift: 5 }),
  cloth(cut('60,206! 120,214 166,262 190,400 204,560 214,760! 10,760! 20,300'), '#7f5076', {
    folds: ['110,240 140,400 150,760', '60,280 80,460 80,760'],
    shade: 0.5,
  }),
  cloth(cut('-56,206! -116,214 -162,262 -188,400 -202,560 -212,760! 34,760! 40,420 16,284!'), velvet, {
    folds: ['-120,240 -150,400 -160,760', '-70,260 -90,440 -100,760', '-20,290 -24,480 -30,760'],
    lights: ['-150,290 -174,460 -184,700'],
    shade: 0.15,
  }),
  sheet(ribbon('12,280 34,400 36,560 26,780', '34 34 34 34'), band, { lift: 4 }),
  stars([
    [24, 350],
    [36, 440],
    [37, 530],
    [34, 620],
  ]),
);

/** She holds it shut as others hold a door. */
const hand = group(
  put({ x: 22, y: 216, turn: -16, scale: 0.86 }, grippingHand(skin)),
  cloth(cut('112,212! 190,222 272,292! 284,340 262,384 208,384! 140,330 88,276!', 0.7), velvet, {
    folds: ['120,250 180,290 240,370', '130,232 200,260 262,320', '106,274 150,320 200,392'],
    lights: ['130,224 196,240 262,304'],
    shade: 0.25,
  }),
  sheet(cut('108,206! 130,214! 106,286! 82,276!', 0.5), band, { lift: 5 }),
);

/**
 * The hand follows the hood in before, because it grips the cloth from outside and has to lie on
 * top.
 */
const figure: Figure = {
  // A step out of her place, away from whoever stands in the middle.
  at: [568, 264],
  scale: 0.87,
  face,
  behind: lining,
  hair: { before: fringe },
  body: cloak,
  before: [hood, hand],
};
const ari = (mood: Mood) => portrait(figure, mood);
/** A little nearer, and to one side, as one leans over somebody else's book. */
const leaning = (...pieces: Pieces[]) => put({ turn: -7 }, ...pieces);
/**
 * Face and hair come from figure unchanged; the rest is replaced. Lining, cloak, hood and hand all
 * pass through leaning, so they share one turn of -7 and stay joined at the seams. Leave one out
 * and it would come away from the others. The hand gets a further -8 and a small shift inside that
 * turn.
 */
const nearer: Figure = {
  ...figure,
  at: [556, 276],
  scale: 0.92,
  tilt: -5,
  behind: leaning(lining),
  body: leaning(cloak),
  before: leaning(hood, put({ x: 8, y: -34, turn: -8 }, hand)),
};

/** For scenes that she stands in. */
export function hoodedAri(mood: Mood) {
  // Uses the upright figure and not nearer, so the lean never reaches these scenes.
  return standing(figure, mood);
}

// At rest she is listening for something behind you.
export const ari_st = ari({
  brows: [-5, -2],
  knit: 0.3,
  eyes: 0.96,
  squint: 0.2,
  smile: -0.04,
  wide: 1.15,
  press: 0.3,
});
export const ari_st_smile = portrait(nearer, {
  brows: [5, -3],
  lifted: 7,
  eyes: 0.78,
  squint: 0.75,
  smile: 0.95,
  skew: 0.3,
  wide: 1.16,
  press: 0.2,
  blush: 0.45,
});
