/*
 * Draws a jewelled brush, a knife and a shut notebook, each around its own origin so that a scene
 * can place and scale it. Every object is a group from back to front, in which later sheets hide
 * the rough ends of earlier ones, such as the roots of the bristles or the inner parts of the
 * pages. Outlines needed twice are kept as constants, since the same path is cut as a sheet and
 * then bounds the shading within it.
 */
import { demonMask } from './armoury';
import { type Colour, darker, lighter } from './colour';
import { cut, oval, poly, rect, ribbon } from './cut';
import { Dice } from './dice';
import { group, pen, print, put, sheet, within } from './sheet';

// What Bright carries through the forest, and finds again.

const gold = '#eeb43c';
const leather = '#6a3048';
const brass = '#c49a58';
const paper = '#f6ead0';

/** A cut stone, 2 across. */
const gem = (x: number, y: number, size: number, colour: Colour) => {
  // Corner `i` of an octagon, `part` away from the middle. The added half step gives it flat sides
  // at top, bottom, left and right: at(0, 52) is about 48,20. Corner 8 falls on corner 0 again,
  // which closes the last facet.
  const at = (i: number, part: number) =>
    [Math.cos((i + 0.5) * (Math.PI / 4)) * part, Math.sin((i + 0.5) * (Math.PI / 4)) * part] as const;
  const ring = Array.from({ length: 8 }, (_, i) => i);
  // Everything is drawn for a size of 50 and then scaled, setting included: a size of 56 gives a
  // setting with a radius of about 69. Facets 3 to 5 face left, upper left and top and grow
  // lighter in that order, while 0 and 1 at the lower right are darkest, so the light seems to
  // fall from above.
  return put(
    { x, y, scale: size / 50 },
    sheet(oval(0, 0, 62), darker(gold, 0.3), { lift: 5, edge: 0.9 }),
    sheet(poly(ring.map((i) => at(i, 52))), colour, { lift: 6, edge: 0.9 }),
    ring.map((i) =>
      print(
        poly([at(i, 52), at(i + 1, 52), at(i + 1, 28), at(i, 28)]),
        i > 2 && i < 6 ? lighter(colour, 0.2 + (i - 2) * 0.12) : darker(colour, i < 2 ? 0.35 : 0.14),
      ),
    ),
    print(poly('-22,-12 -8,-24 6,-22 -16,2'), '#ffffff', 0.85),
  );
};

/**
 * Every bristle takes two rolls from these, in order, so adding one in the middle changes all that
 * follow.
 */
const bristles = new Dice(4);
const brushBack = cut(
  '-470,0 -440,-92 -330,-142 -210,-142 -96,-106 -20,-46! 60,-30 240,-24 360,-36 440,-60 500,-40 520,0 500,40 440,60 360,36 240,24 60,30 -20,46! -96,106 -210,142 -330,142 -440,92',
  0.9,
);
/** Gold and stones, around 0 and 1000 long. Whoever it belongs to is fair. */
export const goldenBrush = group(
  Array.from({ length: 44 }, (_, i) => {
    const x = -432 + i * 8.6;
    // Half an ellipse around x = -256 follows the belly of the brush: 142 there, about 89 at the
    // first bristle. The maximum keeps the root from becoming NaN if the row is ever extended past
    // the ellipse.
    const edge = 142 * Math.sqrt(Math.max(0, 1 - ((x + 256) / 226) ** 2));
    // A bristle starts 30 inside the edge, where the back will cover it, and ends 44 to 58 beyond.
    return sheet(
      ribbon(`${x},${edge - 30} ${x + bristles.roll(-5, 5)},${edge + bristles.roll(44, 58)}`, '7 5'),
      i % 3 ? '#3a2a30' : '#5c4440',
      { lift: 3 },
    );
  }),
  pen('M-330 180Q-280 230-200 186T-60 200Q20 150 60 210T190 216', '#fff0a8', 5),
  sheet(brushBack, gold, { lift: 26, edge: 0.95 }),
  within(
    brushBack,
    print(cut('-470,10! -300,60 -100,40 0,10 300,4 530,10! 500,60 -20,60 -200,160 -460,130!', 0.9), '#a8641c', 0.4),
    print(ribbon('-440,-60 -330,-122 -200,-124 -100,-92', '0 16 12 0'), '#fff6cc', 0.9),
    print(ribbon('40,-16 240,-12 400,-26', '0 9 0'), '#fff6cc', 0.9),
  ),
  print(
    cut('-430,0 -396,-72 -310,-106 -200,-106 -104,-70 -66,0 -104,70 -200,106 -310,106 -396,72', 0.9),
    '#b4741c',
    0.6,
  ),
  sheet(cut('-416,0 -386,-62 -304,-94 -204,-94 -116,-60 -82,0 -116,60 -204,94 -304,94 -386,62', 0.9), '#f8cc5c', {
    lift: 4,
    edge: 0.9,
  }),
  pen(
    'M-330-70Q-380-40-372 0Q-380 40-330 70M-170-70Q-120-40-128 0Q-120 40-170 70M-300-78q50 20 100 0M-300 78q50-20 100 0',
    '#b4741c',
    5,
  ),
  gem(-250, 0, 56, '#d42a3c'),
  gem(-352, 0, 22, '#2c9c6c'),
  gem(-148, 0, 22, '#2c9c6c'),
  gem(-250, -82, 17, '#3468d0'),
  gem(-250, 82, 17, '#3468d0'),
  gem(-36, 0, 20, '#3468d0'),
  [60, 130, 200, 270].map((x) => pen(`M${x}-26Q${x + 14} 0 ${x} 26`, '#b4741c', 5)),
  gem(456, 0, 32, '#d42a3c'),
);

/** The one that Rose gave her: its guard on 0, 350 long. */
export const roseKnife = group(
  sheet(cut('-10,0! -14,-150 0,-230! 14,-150 10,0!', 0.5), '#d8e0ec', { lift: 9, edge: 0.9 }),
  print(poly('0,-226 13,-150 10,0 0,0'), '#8c9ab4', 0.8),
  sheet(ribbon('-34,0 0,6 34,0', '14'), '#7c8698', { lift: 7, edge: 0.8 }),
  sheet(cut('-11,8! 11,8! 14,70 10,120 -10,120 -14,70', 0.8), '#3c4a68', { lift: 8, edge: 0.7 }),
  pen('M-12 34L12 46M-13 56L13 68M-12 78L12 90', '#8c9ab4', 4),
);

/**
 * Drawn for a top left corner. The notebook uses it only on the right, turned by 90 and 180, since
 * its left side is the spine.
 */
const corner = (x: number, y: number, turn: number) =>
  put(
    { x, y, turn },
    sheet(cut('-8,-8! 112,-6! 84,22 62,34 34,62 22,84 -6,112!', 0.7), brass, { lift: 8, edge: 0.7 }),
    sheet(oval(20, 20, 8), lighter(brass, 0.3), { lift: 4, edge: 0.8 }),
  );

/**
 * Serves as the sheet and as the bounds of its ornaments. The pages below are shifted right and
 * down by up to 26, so the farthest reaches x = 322 against about 304 here and they peep out only
 * on those two sides.
 */
const cover = cut('-300,-330! 0,-338 296,-326! 304,40 300,400! 0,408 -304,398! -298,40', 0.3);
/** Her notebook, shut: around 0, 610 wide and 740 high. */
export const closedJournal = group(
  [26, 18, 10].map((out, i) =>
    sheet(
      poly(
        `${-288 + out},${-318 + out} ${296 + out},${-316 + out} ${298 + out},${396 + out} ${-292 + out},${392 + out}`,
      ),
      i % 2 ? darker(paper, 0.3) : paper,
      { lift: 4 },
    ),
  ),
  sheet(ribbon('120,390 132,440 118,500', '22 22 24'), '#c8443c', { lift: 8, edge: 0.6 }),
  sheet(cover, leather, { lift: 26, edge: 0.7 }),
  within(
    cover,
    print(rect(-310, -340, 60, 760), darker(leather, 0.35), 0.8),
    pen('M-246-340V410M-236-340V410', darker(leather, 0.55), 4, 0.8),
    pen('M-206-290H262V362H-206Z', brass, 4, 0.7),
    print(cover, { colours: ['#ffd8a030', '#1a0a2028'], to: [1, 1] }),
  ),
  corner(300, -328, 90),
  corner(302, 400, 180),
  put({ x: 18, y: -72, scale: 1.36 }, demonMask(brass, '#d8402c')),
);
