/*
 * Builds a seated-at-one-spot figure from flat cut shapes and exports it as four portraits and one
 * scene figure. Pieces are made once, while the module loads, and from top to bottom, so a piece
 * must stand above the group that uses it. There are two outfits, an everyday one and a red one,
 * each with gestures kept apart from the body. A single builder joins outfit, gesture, face and
 * hair, and a flag switches it to the red look. The portraits then add an expression; the scene
 * figure is built on request and goes without the spotlight.
 */
import { arm, hand } from '../../kit/figure/arm';
import { cut, oval, ribbon } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import type { Features } from '../../kit/figure/face';
import { type Figure, limelight, neck, portrait } from '../../kit/figure/figure';
import { type Piece, group, pen, print, put, sheet } from '../../kit/sheet';

// Mother is small and stoops: her shoulders stand high beside a head that hangs forward.

const skin = '#dfb39c';
/**
 * Colours one half of the combed hair and one sheet of the bun; the neighbouring sheets use darker
 * browns, so a change here has to be matched there by hand.
 */
const hair = '#5b4338';
/**
 * Three thin streaks in the combed hair share this.
 */
const grey = '#9d8c80';
const shawl = '#93463a';
/**
 * Gown, sleeves, both red gestures and the hat are separate pieces, and this one value is what
 * makes them look cut from the same cloth.
 */
const burgundy = '#6d1730';

/**
 * Shared by both looks. The red look copies it and replaces skin and lips in the copy, so this
 * object must stay complete and is not altered. Y grows downwards here: the top of the head is at
 * -118 and the chin near 107.
 */
const face: Features = {
  skin,
  turned: 'right',
  // Round once, and come down a little since.
  outline: cut(
    '-72,-62 -80,-24 -82,6! -88,34 -86,64! -72,90 -44,104 -16,107! 14,107 46,102 74,86! 88,62 88,32 82,4 79,-40 62,-96 0,-118 -52,-100',
    0.9,
  ),
  noseCut: cut('-14,10! -20,20 -30,26! -39,32 -38,44 -25,48! -6,48 4,40! 2,30 -8,22', 0.9),
  noseLight: cut('-18,14! -25,24 -33,29! -34,37 -26,38! -18,26', 0.9),
  lips: '#b07a6c',
  full: 0.62,
  mouth: 0.84,
  iris: '#6c8a94',
  brow: '#8d7a6c',
  bushy: 0.62,
  arch: 8,
  browLong: 0.78,
  eyes: 0.9,
  round: 1.12,
  apart: 4,
  slant: -13,
  heavy: 0.5,
  lid: 17,
  lids: '#c49384',
  lashes: -0.6,
  age: 1,
  long: 0.9,
};

/**
 * Goes behind the head in both looks, so what shows is the part that reaches past the face
 * outline, such as the knot out to x 132.
 */
const bun = group(
  sheet(cut('-84,10 -94,-50 -70,-108 -6,-138 58,-124 92,-76 96,-10 86,60 50,92! 10,60 -50,60'), '#46322a', { lift: 6 }),
  sheet(cut('70,34! 110,24 132,58 122,98 88,110 62,88!'), hair, { lift: 8 }),
  sheet(ribbon('72,50 112,44 118,84 84,98', '0 18 18 0'), '#6d5347', { lift: 3 }),
);
/**
 * The two halves meet at a parting near x 0 and overlap there: the left one runs on to x 10, the
 * right one back to x -10. Moving either inwards would open a gap. The streaks have width 0 at
 * both ends, so they taper into the hair.
 */
const combed = group(
  sheet(cut('-6,-108! -40,-84 -66,-44 -74,6! -94,14 -100,-50 -72,-112 -8,-140 10,-130!'), hair, { lift: 8 }),
  sheet(cut('-10,-110! 34,-90 62,-50 70,10 80,50! 100,30 102,-40 78,-104 30,-136 -10,-140!'), '#4f3930', { lift: 8 }),
  sheet(ribbon('-6,-128 -46,-100 -78,-50 -84,4', '0 16 15 0'), grey, { lift: 3, edge: 0.2 }),
  sheet(ribbon('0,-130 44,-112 76,-66 86,10', '0 13 12 0'), grey, { lift: 3, edge: 0.2 }),
  sheet(ribbon('10,-126 46,-94 68,-44 78,24', '0 12 10 0'), '#6d5347', { lift: 3 }),
  sheet(ribbon('-76,-30 -96,20 -88,62 -100,88', '0 9 6 0'), grey, { lift: 4 }),
  sheet(ribbon('-34,-92 -52,-62 -50,-40', '0 7 0'), hair, { lift: 3 }),
);

/**
 * Both outfits include this same piece, so moving it for one moves it for the other as well.
 */
const farHand = put({ x: -52, y: 470, turn: 84, scale: 0.84, stretch: -1 }, hand('rest', skin));

/** A hand at her cheek, whatever the news: it goes there by itself. */
const atHerCheek = put(
  { x: 2, y: -6 },
  put({ x: 130, y: 178, turn: -21, scale: 0.76 }, hand('lay', skin)),
  cloth(cut('98,168! 150,146! 186,214 222,330 236,430! 150,440 134,330 116,240!', 0.7), '#8d8a98', {
    folds: ['140,170 170,270 190,420', '120,190 140,290 160,410'],
    lights: ['112,180 136,270 156,380'],
    shade: 0.35,
  }),
  sheet(cut('92,168! 150,142! 160,164! 102,192!', 0.5), '#b3aebb', { lift: 5 }),
);

const shabby = group(
  neck(skin, 220, 0.95),
  cloth(cut('-120,190! -176,250 -190,380 -160,470 -186,720! 200,720! 170,470 204,380 184,250 130,190!'), '#7d7a86', {
    folds: ['-150,300 -130,400 -60,450', '160,300 140,400 70,450'],
  }),
  cloth(cut('-104,430! 0,446 112,428! 150,720! -140,720!'), '#b59a6b', {
    folds: ['-50,450 -66,540 -80,660', '40,450 56,550 60,660'],
  }),
  farHand,
  cloth(cut('34,150! 96,160 168,206 206,300 214,404! 150,380 96,350 30,300! -30,240!'), '#7d3a33', {
    folds: ['80,170 130,250 170,380', '50,190 80,270 110,350'],
    shade: 0.5,
  }),
  cloth(
    cut(
      '-44,144! -104,158 -166,204 -202,300 -212,410! -146,392 -76,372 0,402 46,430! 66,350 40,250 62,190! 16,206 -22,186',
    ),
    shawl,
    {
      folds: ['-60,160 -120,250 -170,400', '-36,180 -66,280 -80,370', '-10,200 -10,300 10,400', '30,214 20,300 40,420'],
      lights: ['-90,170 -150,250 -190,370', '0,215 6,300 30,390'],
      shade: 0.25,
    },
  ),
);

/** A plate of pleats, on which her head is served. */
const ruff = put(
  { x: 4, y: 164, turn: -3 },
  Array.from({ length: 19 }, (_, i) => {
    // Seven and 19 share no factor, so i * 7 % 19 visits each of the 19 places on the ring once,
    // in the order 0, 7, 14, 2, 9 and so on. Neighbouring pleats are thus laid at different times
    // and overlap unevenly, not like a fanned deck. With another count, keep the step free of
    // common factors, or some places repeat and others stay empty.
    const angle = ((i * 7) % 19) * ((2 * Math.PI) / 19);
    // The ring is squashed to 96 by 30, as a circle seen almost from the side. For i = 1 the place
    // is 7, the angle about 133 degrees, and the pleat sits near -65, 22.
    const [x, y] = [Math.cos(angle) * 96, Math.sin(angle) * 30];
    // Far pleats, with y below 0, are darkest; near ones are mid-toned right of x 30 and palest
    // elsewhere. Place 0 has y exactly 0 and x 96, so it counts as near and gets the middle tone.
    return sheet(oval(x, y, 27, 17), y < 0 ? '#b9a184' : x > 30 ? '#d3bd9c' : '#eadabd', { lift: 4 });
  }),
  sheet(oval(0, -4, 92, 26), '#cbb390', { lift: 3 }),
  Array.from({ length: 13 }, (_, i) => {
    // Runs from 0.04 to 0.964 of a half turn, so the sine stays positive and the creases keep to
    // the near side of the ring. The seventh, at 0.502, points almost straight down.
    const angle = (0.04 + i * 0.077) * Math.PI;
    // Left as a unit direction, unlike the pleats, because the next line scales it twice.
    const [x, y] = [Math.cos(angle), Math.sin(angle)];
    // Each crease runs from an inner ellipse of 46 by 8 to an outer one of 112 by 40. The pleats
    // reach 96 + 27 = 123 by 30 + 17 = 47, so the creases stop short of their rim.
    return print(ribbon(`${x * 46},${y * 8} ${x * 112},${y * 40}`, '2 6 3'), '#8d6f5c', 0.6);
  }),
);

/**
 * Listed from back to front: the ruff comes last to cover the top of the gown, and the small red
 * oval follows the larger gold one on the same centre, or it would be hidden.
 */
const tooGrand = group(
  // Sleeves like lanterns, and she somewhere in between.
  neck(skin, 220, 0.95),
  cloth(
    cut('-90,176! -130,240 -118,380 -96,450 -142,720! 156,720! 104,450 128,380 142,240 100,174! 40,196 4,270 -34,200'),
    burgundy,
    {
      folds: ['-80,200 -50,320 -20,440', '90,200 60,320 30,440', '-50,460 -70,560 -90,660', '50,460 74,560 90,660'],
    },
  ),
  cloth(cut('-88,172! -150,170 -216,216 -236,290 -214,350 -160,372! -120,300'), burgundy, {
    folds: ['-110,190 -170,250 -178,360', '-104,200 -140,280 -150,366'],
    lights: ['-130,184 -200,240 -214,320'],
    shade: 0.1,
  }),
  cloth(cut('98,170! 164,170 228,214 248,290 226,350 170,374! 128,300'), burgundy, {
    folds: ['120,190 180,250 190,360', '114,200 150,280 160,366'],
    shade: 0.55,
  }),
  cloth(cut('-206,352! -158,372! -120,440 -40,470! -60,540 -150,520 -200,440'), burgundy, { shade: 0.1 }),
  farHand,
  sheet(cut('-60,200! 4,240 70,200! 60,240 6,304! -50,240', 0.6), '#c99a4d', { lift: 5 }),
  sheet(oval(6, 322, 17, 21), '#e0b45f', { lift: 5 }),
  sheet(oval(6, 322, 9, 12), '#8f1d2c', { lift: 3 }),
  ruff,
);

/** She makes sure that the feather is still there, and that nobody has missed it. */
const atHerFeather = put(
  { x: 14, y: -22 },
  put({ x: 154, y: 30, turn: -34, scale: 0.86 }, hand('lay', '#e6ab94')),
  cloth(cut('128,34! 176,12! 226,90 268,190 262,262! 224,290 168,270! 196,212 170,130!', 0.7), burgundy, {
    folds: ['160,50 210,140 236,250', '176,40 236,150 252,230'],
    lights: ['140,44 190,140 206,220'],
    shade: 0.4,
  }),
  sheet(cut('120,34! 176,4! 188,26! 132,58!', 0.5), '#d9c3a0', { lift: 5 }),
);

/** The news is such that she lets go of it. */
const overTheNews = arm('140,214 276,198 150,168', 'lay', {
  skin: '#e6ab94',
  sleeve: burgundy,
  covers: 0.9,
  flare: 1.2,
  thick: 0.8,
  bend: 58,
});

/** The hat came with the feather, and the feather with a bill. */
const hat = group(
  cloth(cut('-98,-78! -118,-122 -84,-170 -10,-190 74,-182 124,-146 118,-84! 60,-112 0,-118 -56,-106!', 0.9), burgundy, {
    folds: ['-60,-110 -70,-146 -40,-182', '0,-118 6,-156 30,-186', '60,-112 80,-144 84,-176'],
    lights: ['-84,-104 -92,-136 -62,-166'],
    shade: 0.3,
  }),
  sheet(ribbon('-102,-76 -56,-104 4,-114 66,-107 120,-80', '17 19 20 19 17'), '#c99a4d', { lift: 6 }),
  sheet(
    cut(
      '-58,-112! -66,-160 -40,-204 20,-232 96,-232 158,-200 184,-146! 164,-168 146,-170! 152,-150 148,-136! 128,-166 104,-180! 108,-164 102,-152! 78,-182 44,-190! 46,-176 40,-166! 14,-184 -16,-172 -36,-146!',
      0.9,
    ),
    '#ecdcbc',
    { lift: 9, edge: 0.6 },
  ),
  pen('M-50-116Q-46-196 40-210Q120-214 170-164', '#a08763', 4),
  sheet(oval(-50, -110, 17, 19), '#e0b45f', { lift: 6, edge: 0.8 }),
  sheet(oval(-50, -110, 9, 11), '#a8243a', { lift: 3 }),
);

/**
 * The flag changes tilt, skin, lips, hat, spotlight and dark tone together, but not the outfit or
 * gesture, so a caller must pass the red ones along with true. Without it, the hat entry is simply
 * false.
 */
const mother = (body: Figure['body'], gesture: Piece, flushed = false): Figure => ({
  at: [600, 300],
  scale: 0.95,
  tilt: flushed ? -5 : 6,
  face: flushed ? { ...face, skin: '#e6ab94', lips: '#b0393f' } : face,
  hair: { behind: bun, before: [combed, flushed && hat] },
  body: put({ x: 14, y: -26 }, body),
  before: [gesture, limelight(flushed ? '#ffdcae' : '#fff0da')],
  dark: flushed ? '#a3888c' : '#aaa2a6',
});
/** For a scene, in her apron, without the lamp that follows whoever speaks. */
export function motherAtHome(): Figure {
  // The later key wins over the spread, so before is the gesture alone and the spotlight is
  // dropped. Swapping the two would bring it back.
  return { ...mother(shabby, atHerCheek), before: atHerCheek };
}
export const mother_st = portrait(mother(shabby, atHerCheek), {
  brows: [14, -8],
  knit: 0.7,
  eyes: 0.95,
  smile: -0.45,
  press: 0.4,
});
/** It is the onions. */
export const mother_st_smile = portrait(mother(shabby, atHerCheek), {
  brows: [17, -3],
  eyes: 0.6,
  squint: 1,
  smile: 1.35,
  wide: 1.25,
  blush: 0.6,
  tear: true,
});
/**
 * The true here must go with the red gown, since it brings the hat and the warmer skin that the
 * gesture's hand is already coloured for.
 */
export const mother_st_red = portrait(mother(tooGrand, atHerFeather, true), {
  brows: [13, 9],
  eyes: 0.78,
  squint: 0.7,
  smile: 1.3,
  wide: 1.2,
  open: 0.3,
  blush: 0.7,
});
/**
 * Same outfit as the portrait above, but the raised arm is exchanged for one made by arm(),
 * coloured with the same skin and burgundy so that it still belongs to her.
 */
export const mother_st_red_frown = portrait(mother(tooGrand, overTheNews, true), {
  tilt: -4,
  bow: -5,
  brows: [12, 7],
  knit: 0.5,
  eyes: 1.25,
  smile: -1,
  wide: 0.8,
  press: 0.2,
});
