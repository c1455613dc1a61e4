/*
 * Draws an army tent and a crowd of onlookers in picture units, with y growing downwards, so
 * higher things have smaller numbers. The tent comes back as a finished group of coloured sheets,
 * the crowd as a bare path string for its caller to colour. A loop walks from left to right and
 * appends shoulders, head, headgear and now and then a raised arm for each person. One Dice
 * supplies the chance values throughout, so the order of the draws is part of the picture.
 */
import { type Colour, darker, lighter } from './colour';
import { cut, poly, ribbon } from './cut';
import { Dice } from './dice';
import { type Piece, group, pen, print, sheet, within } from './sheet';

/** An army tent around 0, standing on 0 and 300 wide, 260 high; `open` shows the dark inside. */
export function tent(colour: Colour, open = true, pennant?: Colour): Piece {
  // Roof and wall each serve twice, as a sheet and as the bounds of their own shading. The roof
  // ends 6 below the top of the wall and sticks out 8 on either side, so no gap shows between
  // them.
  const roof = cut('0,-250! 40,-196 92,-150 158,-118! -158,-118! -92,-150 -40,-196', 0.8);
  const wall = poly('-150,-124 150,-124 166,0 -166,0');
  const stripes = [-2, 0, 2].map((i) =>
    poly(`${i * 42 - 21},-126 ${i * 42 + 21},-126 ${i * 46 + 23},2 ${i * 46 - 23},2`),
  );
  // Listed from back to front, so the flaps cover the edges of the dark doorway and the roof
  // covers their tops. The six scallops at the end alternate in colour: a remainder keeps its
  // sign, so -3 is asked for beside 1, and -3, 1 and 5 get the plain tone.
  return group(
    pen('M-156-116L-232 4M156-116L232 4', darker(colour, 0.5), 3),
    pen('M0-244V-290', '#4a3428', 7),
    pennant && sheet(cut('2,-292! 40,-286 74,-276! 40,-266 2,-262!', 0.8), pennant, { lift: 5 }),
    sheet(wall, colour, { lift: 14 }),
    within(
      wall,
      stripes.map((stripe) => print(stripe, lighter(colour, 0.2), 0.7)),
      print(wall, { colours: ['#1a0a2000', '#1a0a2070'], from: [0.3, 0], to: [1, 0.2] }),
    ),
    open && print(cut('-4,-122! 16,-60 40,0! -46,0! -26,-60'), darker(colour, 0.85)),
    open && sheet(cut('-4,-124! -30,-66 -74,-20! -50,0! -20,-60'), lighter(colour, 0.1), { lift: 6 }),
    open && sheet(cut('-2,-124! 22,-66 62,-16! 38,0! 14,-60'), darker(colour, 0.18), { lift: 6 }),
    sheet(roof, darker(colour, 0.1), { lift: 12 }),
    within(
      roof,
      print(poly('0,-250 30,-118 170,-118'), darker(colour, 0.4), 0.6),
      print(ribbon('-4,-240 -40,-170 -100,-120', '0 16 26'), lighter(colour, 0.2), 0.6),
    ),
    [-5, -3, -1, 1, 3, 5].map((i) =>
      sheet(
        cut(`${i * 26 - 26},-122! ${i * 26 + 26},-122! ${i * 26 + 20},-102 ${i * 26},-94 ${i * 26 - 20},-102`),
        i % 4 === 1 || i % 4 === -3 ? colour : darker(colour, 0.22),
        { lift: 4 },
      ),
    ),
  );
}

export type Held = 'fist' | 'fork' | 'torch' | 'spear';

/** People from behind or far away, as one sheet: heads along `y`, `size` high each, their shoulders down to the edge. */
export function crowd(
  seed: number,
  y: number,
  size: number,
  held: readonly Held[] = [],
  from = -40,
  to = 1960,
): string {
  const dice = new Dice(seed);
  // All outlines run clockwise, so under SVG's usual nonzero fill they merge where they overlap.
  // One that ran the other way would cut a hole.
  let people = '';
  // `size` has to be above 0, or `x` would never reach `to`.
  for (let x = from; x < to; x += size * dice.roll(1.1, 1.9)) {
    const top = y + dice.roll(-0.35, 0.45) * size;
    const [w, lean] = [size * dice.roll(0.4, 0.5), dice.roll(-0.12, 0.12) * size];
    const head = dice.pick(['bare', 'bare', 'hood', 'hat', 'bun'] as const);
    // At 1120 a body reaches at least 0.96 of `size` to either side, 1.92 for two neighbours, and
    // the widest step is 1.9, so the bottom edge has no gaps.
    people += cut(
      `${x - w * 2.2},${top + size * 1.9} ${x - w * 1.7},${top + size * 1.28} ${x - w * 0.5},${top + size * 1.02}! ${x + w * 0.5},${top + size * 1.02}! ${x + w * 1.7},${top + size * 1.3} ${x + w * 2.2},${top + size * 1.9} ${x + w * 2.4},1120! ${x - w * 2.4},1120!`,
    );
    people += cut(
      `${x + lean},${top} ${x + w + lean},${top + size * 0.36} ${x + w * 0.7},${top + size * 0.85} ${x + w * 0.4},${top + size * 1.15}! ${x - w * 0.4},${top + size * 1.15}! ${x - w * 0.8},${top + size * 0.8} ${x - w + lean},${top + size * 0.36}`,
    );
    if (head === 'hood')
      people += cut(
        `${x + lean},${top - size * 0.16}! ${x + w * 1.25},${top + size * 0.4} ${x + w * 1.3},${top + size * 1.2}! ${x - w * 1.3},${top + size * 1.2}! ${x - w * 1.25},${top + size * 0.4}`,
      );
    if (head === 'hat')
      people += cut(
        `${x - w * 1.7},${top + size * 0.34}! ${x - w * 0.8},${top + size * 0.1} ${x - w * 0.6},${top - size * 0.2}! ${x + w * 0.7},${top - size * 0.16}! ${x + w * 0.9},${top + size * 0.12} ${x + w * 1.7},${top + size * 0.3}!`,
      );
    if (head === 'bun')
      people += cut(`${x - size * 0.16},${top + 4} ${x},${top - size * 0.24} ${x + size * 0.2},${top + 4}`);
    // With an empty `held` neither draw is made, so the same seed gives other people from the
    // second one on than it does with a filled list.
    if (held.length && dice.roll() < 0.34) people += raised(dice, dice.pick(held), x + w * 1.6, top, size);
  }
  return people;
}

function raised(dice: Dice, held: Held, x: number, top: number, size: number): string {
  const hand = [x + dice.roll(-0.1, 0.35) * size, top - size * dice.roll(0.2, 0.6)] as const;
  // `hand` is written into the string as "x,y", which is just the form that `ribbon` reads.
  const arm = ribbon(
    `${x},${top + size * 1.6} ${x + size * 0.3},${top + size * 0.6} ${hand}`,
    `${size * 0.4} ${size * 0.28} ${size * 0.2}`,
  );
  const fist = cut(
    `${hand[0] - size * 0.14},${hand[1]}! ${hand[0] - size * 0.12},${hand[1] - size * 0.26} ${hand[0] + size * 0.14},${hand[1] - size * 0.26} ${hand[0] + size * 0.16},${hand[1]}!`,
  );
  if (held === 'fist') return arm + fist;
  const end = hand[1] - size * 1.5;
  const pole = ribbon(`${hand[0] - size * 0.1},${hand[1] + size} ${hand[0] + size * 0.1},${end}`, `${size * 0.08}`);
  const tip = [hand[0] + size * 0.1, end] as const;
  const prong = (dx: number) =>
    ribbon(
      `${tip[0]},${tip[1]} ${tip[0] + dx * size},${tip[1] - size * 0.1} ${tip[0] + dx * size},${tip[1] - size * 0.5}`,
      `${size * 0.08} ${size * 0.07} 0`,
    );
  if (held === 'fork') return arm + fist + pole + prong(-0.2) + prong(0) + prong(0.2);
  return (
    arm +
    fist +
    pole +
    cut(`${tip[0] - size * 0.1},${tip[1]}! ${tip[0]},${tip[1] - size * 0.5}! ${tip[0] + size * 0.1},${tip[1]}!`)
  );
}
