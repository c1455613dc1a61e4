/*
 * Makes the pictures that screens are laid out on: an open book, a chart with words in five
 * languages, four puffs of light and a faint grain. The book and the chart are stacked from back
 * to front, and both hide joins and loose ends under whatever is laid later. The chart's parts
 * share the centre 800,660 and the half-width 470 as plain numbers, so resizing the window means
 * changing the frame, the labels and the stones together. The grain is computed pixel by pixel
 * instead of being cut from sheets.
 */
import sharp from 'sharp';
import { Tra } from '../../../src/data/tra';
import type { Recipe } from '../../order';
import { type Colour, darker, lighter } from '../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../kit/cut';
import { cutout, sheer } from '../kit/cutout';
import { Dice } from '../kit/dice';
import { glow } from '../kit/light';
import { paperGrain } from '../kit/press';
import { type Piece, group, pen, print, put, sheet, within } from '../kit/sheet';
import { words } from '../kit/words';

// What the screens lie on: the heroine's notebook, the chart of her character, and the grain of all paper.

/** The right half of the open book; the left one is its mirror. */
function half(seed: number, side: 1 | -1): Piece {
  // The same dice shape the leaves first and place the stains afterwards, so one more roll for a
  // leaf also moves every stain on that half. The two halves have different seeds and so are not
  // exact mirrors.
  const dice = new Dice(seed);
  // The lowest leaf sticks out 26 farther than the top one, and each leaf after it less, so that
  // their edges show as a stack.
  const pages = [26, 18, 9, 0].map((more, i) => {
    const rough = () => dice.roll(-3, 3);
    const leaf = cut(
      `0,${54 - i * 2}! 60,${30 + rough()} 400,${26 + rough()} ${742 + more},${34 + rough()}! ${744 + more},${520 + rough()} ${740 + more},${996 + rough()}! 400,${1002 + rough()} 70,${1000 + rough()} 0,1016!`,
      0.7,
    );
    return sheet(leaf, i === 3 ? '#ecd6ab' : darker('#dcc192', i % 2 ? 0.1 : 0.2), {
      lift: i === 3 ? 6 : 3,
      edge: 0.5,
    });
  });
  const face = rect(0, 0, 770, 1040);
  // Drawn from the spine at 0 outwards and then moved to the middle of the 1600 wide picture; a
  // `side` of -1 flips it to the left.
  return put(
    { x: 800, stretch: side },
    sheet(
      cut('0,12! 400,4 776,10! 794,24! 796,520 792,1016! 776,1032! 400,1030 0,1034!'),
      side > 0 ? '#5a2430' : '#6e2f38',
      { lift: 10 },
    ),
    pen('M20 24H770V1016H20', '#a8623f', 5, 0.8),
    pages,
    within(
      face,
      print(rect(0, 30, 150, 980), { colours: ['#4a281866', '#4a281822', '#4a281800'], from: [0, 0], to: [1, 0] }),
      print(rect(600, 30, 150, 980), { colours: ['#8a5a3000', '#8a5a3033'], from: [0, 0], to: [1, 0] }),
      stains(dice),
    ),
  );
}

/** Where somebody wrote by candlelight. */
function stains(dice: Dice): Piece {
  return group(
    Array.from({ length: 5 }, () => {
      // Stains keep to the top and bottom of a page: with the largest radius of 46, flattened to
      // 0.8, they leave about 157 to 863 clear. Both heights are rolled before one is picked, so
      // each stain uses up the same number of rolls.
      const [x, y, r] = [dice.roll(80, 720), dice.pick([dice.roll(40, 120), dice.roll(900, 990)]), dice.roll(12, 46)];
      return [print(oval(x, y, r, r * 0.8), '#a87a48', 0.12), pen(oval(x, y, r, r * 0.8), '#8a5a30', 3, 0.14)];
    }),
  );
}

/**
 * Drawn for the top left; quarter turns fit it to the other three.
 */
const corner = (x: number, y: number, turn: number) =>
  put(
    { x, y, turn },
    sheet(cut('-6,-6! 96,-6! 84,20 40,40! 20,84 -6,96!', 0.8), '#b98a4e', { lift: 8, edge: 0.6 }),
    print(oval(20, 20, 8), '#6a4428'),
  );

/**
 * The dark line on 800 comes after both halves because it covers their join.
 */
export const journal_open = cutout(
  [
    half(3, -1),
    half(8, 1),
    print(ribbon('800,44 801,500 800,1018', '6 9 6'), '#4a2418', 0.75),
    sheet(ribbon('828,20 836,300 830,620 838,1010', '20 19 20 20'), '#a8392f', { lift: 5 }),
    [corner(8, 10, 0), corner(1592, 10, 90), corner(1592, 1030, 180), corner(8, 1030, 270)],
  ],
  { size: { width: 1600, height: 1040 }, kept: 0.75, grain: 0.02, quality: 86, flat: true },
);

/** The chart: a diamond-shaped window into the light that she is made of, and its four ends. */
const frame = (by: number) => {
  // Only the outer diamond grows with `by`; the window always reaches 470 from the centre. It runs
  // the other way round from the outer diamond, so it stays open when filled.
  const [r, x, y] = [470 + by, 800, 660];
  return `${poly([
    [x, y - r],
    [x + r, y],
    [x, y + r],
    [x - r, y],
  ])}M800 190L330 660L800 1130L1270 660Z`;
};

const stone = (x: number, y: number, colour: Colour) =>
  put(
    { x, y },
    sheet(poly('0,-46 46,0 0,46 -46,0'), '#d8a45c', { lift: 12, edge: 0.7 }),
    sheet(poly('0,-32 32,0 0,32 -32,0'), colour, { lift: 4, edge: 0.6 }),
    print(poly('0,-32 32,0 0,0'), lighter(colour, 0.5), 0.7),
    print(poly('0,32 32,0 0,0'), darker(colour, 0.4), 0.6),
  );

/** A word on a slip of paper whose inner end lies behind the frame. */
function label(text: string, x: number, y: number): Piece {
  const [side, down] = [Math.sign(x - 800), Math.sign(y - 660)];
  const path = words(text, { x, y: y + 25, size: 76, space: 0.01 });
  // The slip's length is reckoned from the letter count and not measured: 7 letters end 213 beyond
  // x. From x = 330 or 1270, more than 12 letters would run off the picture.
  const far = x + side * (text.length * 21 + 66);
  // The inner end follows the slant of the diamond, 30 outside the window and so still beneath the
  // wide frame. For y = 330 its corners lie 110 and 230 from the middle.
  const near = (at: number) => 800 + side * (500 - Math.abs(at - 660));
  // The last point is pulled in by 24 and notches the outer end like a pennant.
  const slip = cut(
    `${far},${y - 60}! ${near(y - 60)},${y - 62}! ${near(y + 60)},${y + 62}! ${far},${y + 56}! ${far - side * 24},${y + down * 4}!`,
    0.5,
  );
  return group(
    sheet(slip, { colours: ['#5c3350', '#39203f'] }, { lift: 12, edge: 0.5 }),
    sheet(path, '#f6e3bf', { lift: 5, edge: 0.5 }),
  );
}

/**
 * Labels come first so that the frames cover their inner ends. The stones sit 492 from the centre,
 * on the tips of the narrower frame (470 + 22), and have to move if that frame changes.
 */
const chart = (language: number) =>
  cutout(
    [
      label(Tra.ALIGN_TACTFUL[language], 330, 330),
      label(Tra.ALIGN_GOOD[language], 1270, 330),
      label(Tra.ALIGN_EVIL[language], 330, 1000),
      label(Tra.ALIGN_DEFIANT[language], 1270, 1000),
      sheet(frame(64), { colours: ['#7b4350', '#3d2440'] }, { lift: 18, edge: 0.6 }),
      sheet(frame(22), { colours: ['#e2b06a', '#9a6240'] }, { lift: 6, edge: 0.7 }),
      stone(800, 168, '#4aa06a'),
      stone(1292, 660, '#e0b23a'),
      stone(800, 1152, '#c23a32'),
      stone(308, 660, '#8a4ab0'),
    ],
    { size: { width: 1600, height: 1200 }, flat: true },
  );
/**
 * The number picks the entry in each Tra list, so these five have to follow the order of the
 * languages there.
 */
export const alignment_pane = chart(0);
export const alignment_pane_de = chart(1);
export const alignment_pane_ru = chart(2);
export const alignment_pane_pt = chart(3);
export const alignment_pane_it = chart(4);

/** A puff of light: four soft spots that nearly cover each other. */
const puff = (colour: Colour) =>
  sheer(
    [
      glow(64, 64, 56, colour, 0.5),
      glow(54, 58, 40, lighter(colour, 0.3), 0.4),
      glow(74, 70, 38, colour, 0.4, 30),
      glow(66, 52, 26, lighter(colour, 0.6), 0.35),
    ],
    { width: 128, height: 128 },
  );
/**
 * The widest spot reaches from 8 to 120 of 128, so the light fades out before the picture's edge.
 */
export const al_green = puff('#3ddc6e');
export const al_yellow = puff('#ffd23a');
export const al_purple = puff('#b24dff');
export const al_red = puff('#ff3a2a');

/** Fibres in black and white, hardly there, for whatever the styles draw themselves. */
export const paper: Recipe = async () => {
  const { tile, side } = paperGrain();
  // The whole tile is sampled down to 256 pixels a side. The step has to be a whole number, or the
  // index falls between entries and the pixel stays clear.
  const [width, step] = [256, side / 256];
  const pixels = new Uint8Array(width * width * 4);
  for (let i = 0; i < width * width; i++) {
    const bump = tile[Math.floor(i / width) * step * side + (i % width) * step];
    // White where the grain rises and black elsewhere; the fill stops before the fourth byte,
    // which is the alpha set next.
    pixels.fill(bump > 0 ? 255 : 0, i * 4, i * 4 + 3);
    // The byte array drops fractions: a bump of 12 gives an alpha of 2, and anything weaker than 5
    // vanishes.
    pixels[i * 4 + 3] = Math.abs(bump) * 0.2;
  }
  return await sharp(pixels, { raw: { width, height: width, channels: 4 } })
    .png()
    .toBuffer();
};

/** Nothing at all, for a stage without a picture. */
export const blank: Recipe = () => Buffer.from('R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7', 'base64');
