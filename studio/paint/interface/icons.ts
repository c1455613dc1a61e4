/*
 * Draws the signs of the interface and sets them on chips in every state a button needs. A `Sign`
 * is a function of the paper's colour, so one drawing serves all states: `chip` looks up the
 * colours in `LOOKS`, lays down the chip and calls the sign last, and `strip` lines up the chips
 * in one picture. Everything is drawn at twice its size and halved by `kept`. The arrow and the
 * padlock at the end have no chip and go to `cutout` directly.
 */
import { type Colour, darker } from '../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../kit/cut';
import { cutout } from '../kit/cutout';
import { glow } from '../kit/light';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../kit/sheet';

// Signs on chips of dark paper, told apart by their outline at 24 pixels. A sign is drawn around 0, up to 200 wide.

type Sign = (paper: Colour) => Pieces;
type State = 'rest' | 'pressed' | 'glowing';

/**
 * Serves as the paper, as the bright rim behind it and as the mask for its light. It reaches 138
 * from the middle, and the rim at 1.075 reaches about 148, which still fits the 156 between a
 * chip's middle and the left and upper edges of its cell.
 */
const CHIP = cut(
  '-136,-112! -108,-138! 4,-132 112,-138! 138,-108! 132,6 138,112! 110,138! -4,132 -110,138! -138,110! -132,-4',
  0.6,
);
const LOOKS: Record<State, { chip: [Colour, Colour]; paper: Colour }> = {
  rest: { chip: ['#4a2c4c', '#241430'], paper: '#f3dcb4' },
  pressed: { chip: ['#c0693f', '#78323a'], paper: '#fff4dc' },
  glowing: { chip: ['#7a3a3c', '#3c1a34'], paper: '#ffc866' },
};

function chip(sign: Sign, state: State): Piece {
  const { chip: colours, paper } = LOOKS[state];
  // The rim goes under the chip, so only the part that sticks out shows, and the light goes over
  // the chip but under the sign. In the other states both are `false`, which `group` has to take
  // as nothing.
  return group(
    state === 'glowing' && put({ scale: 1.075 }, print(CHIP, '#ffc45e')),
    sheet(CHIP, { colours }, { lift: state === 'pressed' ? 5 : 12, edge: 0.5 }),
    state === 'glowing' && within(CHIP, glow(0, 0, 150, '#ff9a3a', 0.55)),
    sign(paper),
  );
}

/** Chips of 160 pixels side by side or one below the other. */
function strip(chips: readonly (readonly [Sign, State])[], down = false) {
  // Cells are 320 drawn pixels apart: the middles of three chips lie at 156, 476 and 796, and the
  // strip comes out 480 by 160.
  const place = (i: number) => (down ? { x: 156, y: 156 + i * 320 } : { x: 156 + i * 320, y: 156 });
  const long = chips.length * 320;
  return cutout(
    chips.map(([sign, state], i) => put(place(i), chip(sign, state))),
    { size: { width: down ? 320 : long, height: down ? long : 320 }, kept: 0.5 },
  );
}

/**
 * The order is the layout: rest at 0, pressed at 160 and glowing at 320 pixels in the finished
 * strip.
 */
const states = (sign: Sign) =>
  strip([
    [sign, 'rest'],
    [sign, 'pressed'],
    [sign, 'glowing'],
  ]);

const book: Sign = (paper) => [
  sheet(cut('0,-56! -34,-80 -98,-76! -98,62! -36,58 0,84!', 0.9), paper, { lift: 8, edge: 0.6 }),
  sheet(cut('0,-56! 34,-80 98,-76! 98,62! 36,58 0,84!', 0.9), darker(paper, 0.16), { lift: 8, edge: 0.6 }),
  pen('M0-54V82', darker(paper, 0.75), 9),
  pen('M-74-40Q-46-42-24-28M-74-8Q-46-10-24 4M-74 24Q-46 22-24 36', darker(paper, 0.55), 9),
  sheet(poly('40,-74 68,-78 68,-8 54,-24 40,-8'), '#b8402f', { lift: 5 }),
];

/**
 * The beam drops by 24 to the left, and both pans hang from points that differ by the same 24.
 * Tilt the beam and these two points have to follow.
 */
const scales: Sign = (paper) => [
  pen('M-78-46L78-70', paper, 15),
  sheet(poly('-9,-84 9,-84 9,72 -9,72'), paper, { lift: 6, edge: 0.6 }),
  sheet(cut('-52,92! -40,70 40,70 52,92!'), paper, { lift: 6, edge: 0.6 }),
  [
    [-76, -42],
    [76, -66],
  ].map(([x, y]) => [
    pen(`M${x} ${y}L${x - 32} ${y + 66}M${x} ${y}L${x + 32} ${y + 66}`, paper, 6),
    sheet(cut(`${x - 42},${y + 64}! ${x + 42},${y + 64}! ${x + 24},${y + 94} ${x - 24},${y + 94}`), paper, {
      lift: 6,
      edge: 0.6,
    }),
  ]),
];

const scroll: Sign = (paper) => [
  sheet(cut('-62,-70! 66,-70! 62,0 66,70! -62,70! -58,0'), paper, { lift: 8, edge: 0.6 }),
  pen('M-34-34H38M-34-6H38M-34 22H12', darker(paper, 0.55), 11),
  [-72, 72].map((y) => [
    sheet(cut(`-84,${y - 17}! 84,${y - 17}! 94,${y} 84,${y + 17}! -84,${y + 17}! -94,${y}`), darker(paper, 0.14), {
      lift: 8,
      edge: 0.6,
    }),
    print(oval(74, y, 9, 9), darker(paper, 0.6)),
  ]),
];

const cup: Sign = (paper) => [
  pen('M-52-52Q-100-54-88-14Q-78 14-38 14M52-52Q100-54 88-14Q78 14 38 14', paper, 14),
  sheet(
    cut('-60,-84! 60,-84! 54,-10 22,30 10,38! 10,64! 46,74 50,94! -50,94! -46,74 -10,64! -10,38! -22,30 -54,-10'),
    paper,
    {
      lift: 8,
      edge: 0.6,
    },
  ),
  print(cut('14,-84! 60,-84! 54,-10 22,30 10,38! 4,10 16,-30'), darker(paper, 0.3), 0.7),
  sheet(poly('0,-62 9,-42 30,-40 14,-26 19,-5 0,-17 -19,-5 -14,-26 -30,-40 -9,-42'), '#a8392f', { lift: 3 }),
];

/** A wheel with teeth and a hole, around `x`, `y`. */
const gear = (x: number, y: number, r: number, teeth: number, turn: number) => {
  // Four corners make a tooth: two outer ones at `r` between two inner ones at 0.74 of it.
  const corners = Array.from({ length: teeth * 4 }, (_, i) => {
    // The inner corners move a quarter step outwards, so a tooth is wider at its foot than at its
    // tip. With 8 teeth a step is 11.25 degrees, and the first tooth has its corners at about
    // -2.8, 11.25, 22.5 and 36.6.
    const angle = ((i + (i % 4 === 1 || i % 4 === 2 ? 0 : i % 4 ? 0.25 : -0.25)) / (teeth * 4)) * 6.2832 + turn;
    const away = i % 4 === 1 || i % 4 === 2 ? r : r * 0.74;
    return [x + Math.cos(angle) * away, y + Math.sin(angle) * away] as const;
  });
  const hole = r * 0.3;
  // The hole takes two half circles, because an SVG arc that ends where it starts draws nothing.
  // They run against the direction of the teeth, so the middle stays open under either fill rule.
  return `${poly(corners)}M${x - hole} ${y}a${hole} ${hole} 0 1 0 ${2 * hole} 0a${hole} ${hole} 0 1 0 ${-2 * hole} 0Z`;
};
const gears: Sign = (paper) => [
  sheet(gear(50, 48, 52, 7, 0.2), darker(paper, 0.2), { lift: 6, edge: 0.6 }),
  sheet(gear(-26, -22, 78, 8, 0), paper, { lift: 10, edge: 0.6 }),
];

/**
 * Bow and arrowhead are joined into one path, so they make a single sheet and no edge shows where
 * they overlap.
 */
const turnBack: Sign = (paper) =>
  sheet(
    `${ribbon('-58,-34 24,-40 68,-4 58,46 4,66 -50,66', '25 26 27 27 26 23')}${poly('-98,-34 -38,-88 -38,18')}`,
    paper,
    {
      lift: 9,
      edge: 0.6,
    },
  );

export const ui_journal = states(book);
export const ui_alignment = states(scales);
export const ui_log = states(scroll);
export const ui_achiev = states(cup);
export const ui_menu = states(gears);
/**
 * Only two cells, 320 by 160 in the end: there is no glowing one to show.
 */
export const ui_back = strip([
  [turnBack, 'rest'],
  [turnBack, 'pressed'],
]);

const star: Sign = (paper) =>
  sheet(cut('0,-92! 24,-32 88,-28! 38,14 54,78! 0,42 -54,78! -38,14 -88,-28! -24,-32', 0.35), paper, {
    lift: 9,
    edge: 0.6,
  });

const quill: Sign = (paper) => [
  sheet(
    cut('-66,88! -58,40 -34,-20 20,-66 84,-92! 80,-40 62,-4! 50,0! 52,14 20,44 -8,48! -2,56 -34,62 -52,88!', 0.9),
    paper,
    {
      lift: 9,
      edge: 0.6,
    },
  ),
  pen('M-58 84Q-30 10 46-54', darker(paper, 0.6), 8),
];

const friends: Sign = (paper) => [
  sheet(`${oval(38, -34, 32, 35)}${cut('-8,74! -4,26 24,8 54,8 86,28 92,74!')}`, darker(paper, 0.28), {
    lift: 6,
    edge: 0.6,
  }),
  sheet(`${oval(-30, -40, 36, 40)}${cut('-92,84! -88,30 -56,8 -4,8 28,32 32,84!')}`, paper, { lift: 10, edge: 0.6 }),
];

const talk: Sign = (paper) => [
  sheet(cut('-92,-10 -82,-56 0,-76 82,-56 92,-10 82,32 16,48! -34,90! -28,48! -82,32', 0.9), paper, {
    lift: 9,
    edge: 0.6,
  }),
  [-42, 0, 42].map((x) => print(oval(x, -12, 12), darker(paper, 0.7))),
];

/**
 * The shade repeats the points of the heart's right side, so both have to change together.
 */
const heart: Sign = (paper) => [
  sheet(cut('0,-42! -26,-78 -78,-70 -90,-20 -58,30 0,86! 58,30 90,-20 78,-70 26,-78', 0.95), paper, {
    lift: 9,
    edge: 0.6,
  }),
  print(cut('0,86! 58,30 90,-20 78,-70! 66,-10 40,30', 0.9), darker(paper, 0.3), 0.7),
];

/**
 * Both social strips follow this order, so a sign keeps its place from one to the other; a new one
 * in between shifts those below it by 160 pixels.
 */
const links = [star, quill, friends, talk, heart];
export const social_icons = strip(
  links.map((sign) => [sign, 'rest'] as const),
  true,
);
export const social_icons_a = strip(
  links.map((sign) => [sign, 'pressed'] as const),
  true,
);

export const button_arrow = cutout(
  put(
    { x: 116, y: 116 },
    sheet(
      `${rect(-24, -19, 112, 38)}${poly('-98,0 -8,-80 -8,80')}`,
      { colours: ['#ffdca0', '#e2a05c'] },
      { lift: 12, edge: 0.7 },
    ),
  ),
  { size: { width: 240, height: 240 }, kept: 0.5 },
);

/**
 * The shackle is drawn first and ends at y -8, below the top of the body at -14, so the body hides
 * its ends.
 */
export const padlock = cutout(
  put(
    { x: 92, y: 100 },
    pen('M-42-8V-40Q-42-82 0-82Q42-82 42-40V-8', '#cdb69a', 20),
    sheet(
      cut('-70,-14! 70,-14! 66,40 70,78! -70,78! -66,40'),
      { colours: ['#f0d9b0', '#b98f62'] },
      { lift: 10, edge: 0.7 },
    ),
    print(`${oval(0, 22, 14)}${poly('-7,26 7,26 13,58 -13,58')}`, '#2a1626'),
  ),
  { size: { width: 192, height: 192 }, kept: 0.5 },
);
