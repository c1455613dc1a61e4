/*
 * Paints the parts of a swamp: a hazy background with a sun and two rows of dead trees, rushes,
 * hanging moss and a frog. The functions share no state: each makes its own Dice from a seed, so
 * one can be changed without disturbing the others, while adding or moving a roll inside one
 * changes what it draws after that. Pieces are listed from back to front, which is how the mist
 * comes to lie over the feet of the trees.
 */
import { type Colour, darker, lighter } from './colour';
import { type Point, cut, oval, poly, rect, ribbon } from './cut';
import { Dice } from './dice';
import { glow, mist } from './light';
import { type Piece, group, pen, print, put, sheet } from './sheet';
import { bareTree } from './trees';

// The swamp in the north: dead wood in green air, and a sun that gives no warmth.

/** Green air, a low white sun, and drowned trees to the horizon at `y`. */
export function greenAir(seed: number, [x, y]: Point, horizon: number): Piece {
  // Joins a whole row of trees into one path, so that the row becomes a single sheet with one
  // colour and one lift.
  const row = (from: number, gap: number, foot: number, height: number, thick: number) => {
    const dice = new Dice(from);
    let path = '';
    // Tree `i` gets the seed `from + i`. In the far row the smallest step is 130 * 0.55 = 71.5, so
    // at most 29 trees fit between -60 and 1980, and their seeds stay clear of the near row, which
    // begins 50 higher.
    for (let at = -60 + dice.roll(0, gap), i = 0; at < 1980; at += gap * dice.roll(0.55, 1.5), i++)
      path += bareTree(from + i, {
        x: at,
        y: foot,
        height: height * dice.roll(0.7, 1.2),
        thick,
        lean: dice.roll(-9, 9),
        forks: 3,
        spread: 0.7,
      });
    return path;
  };
  return group(
    print(rect(-400, -300, 2720, 1700), { colours: ['#a2a866', '#bfc07a', '#dfdf9e', '#cdce88', '#b0b26c'] }),
    glow(x, y, 620, '#fbffdc', 0.85),
    print(oval(x, y, 50), '#ffffee', 0.95),
    sheet(row(seed * 100, 130, horizon, 420, 13), '#bdc084', { lift: 3, edge: 0.2 }),
    mist(horizon - 40, 150, '#e4e4ac', 0.7),
    sheet(row(seed * 100 + 50, 250, horizon + 10, 620, 26), '#a2a96c', { lift: 5, edge: 0.3 }),
    mist(horizon, 90, '#dcdc9c', 0.7),
  );
}

/** Rushes with their brown clubs, on `y`, from `x` over `width`. */
export function rushes(
  seed: number,
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
  count: number,
  colour: Colour,
): Piece {
  const dice = new Dice(seed);
  return group(
    Array.from({ length: count }, () => {
      // `way` is the lean as a share of the height: a rush 100 high with a `way` of 0.2 ends 20 to
      // the right of its foot.
      const [at, high, way] = [x + dice.roll() * width, height * dice.roll(0.5, 1.1), dice.roll(-0.22, 0.22)];
      const foot = y + dice.roll(0, 0.14) * height;
      const tip = [at + way * high, foot - high] as const;
      // At 0.55 of its height the blade has made only 0.3 of its sideways way, so it bends more
      // towards the tip. `tip` is a pair, which the template writes as "x,y".
      const blade = ribbon(
        `${at},${foot} ${at + way * high * 0.3},${foot - high * 0.55} ${tip}`,
        `${height * 0.07} ${height * 0.055} 0`,
      );
      // Rolled for every rush, with or without a club, so each rush uses six rolls and a different
      // chance here leaves the places of the others alone.
      const club = dice.roll() < 0.36;
      return group(
        sheet(blade, dice.roll() < 0.5 ? colour : lighter(colour, 0.13), { lift: 4, edge: 0.4 }),
        club &&
          put(
            { x: at + way * high * 0.62, y: foot - high * 0.78, turn: way * 40, scale: height / 150 },
            sheet(ribbon('0,34 0,-44', '3 3'), darker(colour, 0.2), { lift: 2 }),
            sheet(cut('-7,-20 0,-27 7,-20 7,18 0,25 -7,18', 0.9), '#7a4c2c', { lift: 4, edge: 0.7 }),
          ),
      );
    }),
  );
}

/** Moss that hangs from boughs above the picture: `long` at its middle. */
export function beards(seed: number, from: number, to: number, long: number, colour: Colour): Piece {
  const dice = new Dice(seed);
  const strands: Piece[] = [];
  for (let x = from; x < to; x += dice.roll(14, 30)) {
    // Rises from 0 at `from` to 1 halfway and falls back towards 0 at `to`.
    const part = Math.sin((Math.PI * (x - from)) / (to - from));
    // For a `long` of 200, a strand at the edge ends between 33 and 66, and one in the middle
    // between 110 and 220.
    const end = long * (0.3 + part * 0.7) * dice.roll(0.55, 1.1);
    strands.push(
      sheet(
        ribbon(`${x},-80 ${x + dice.roll(-8, 8)},${end * 0.5} ${x + dice.roll(-14, 14)},${end}`, '34 26 14 0'),
        dice.roll() < 0.5 ? colour : darker(colour, 0.12),
        { lift: 6, edge: 0.4 },
      ),
    );
  }
  return group(strands);
}

/** A frog, sitting on 0 and looking at us: 110 wide and 84 high. Nothing has ever hurried it. */
export const frog = group(
  sheet(cut('-30,-2! -58,-8 -60,-34 -36,-44!', 0.9) + cut('30,-2! 58,-8 60,-34 36,-44!', 0.9), '#5f8a2c', {
    lift: 5,
    edge: 0.7,
  }),
  sheet(poly('-64,2 -58,-8 -26,-8 -20,2') + poly('64,2 58,-8 26,-8 20,2'), '#4c7426', { lift: 3 }),
  sheet(cut('-34,0! -40,-30 -26,-52 0,-56 26,-52 40,-30 34,0! 0,4', 0.9), '#7cab38', { lift: 6, edge: 0.8 }),
  print(cut('-24,0! -28,-26 0,-36 28,-26 24,0!', 0.9), '#e4e69a'),
  sheet(ribbon('-20,-26 -24,-10 -20,2', '13 10 9') + ribbon('20,-26 24,-10 20,2', '13 10 9'), '#6b9a32', { lift: 4 }),
  sheet(cut('-46,-46 -34,-68 0,-72 34,-68 46,-46 26,-32 0,-28 -26,-32', 0.9), '#8bbb40', { lift: 6, edge: 0.9 }),
  [-25, 25].map((x) =>
    group(
      sheet(oval(x, -72, 14, 13), '#8bbb40', { lift: 4, edge: 0.9 }),
      print(oval(x, -72, 9.5), '#f6e27a'),
      print(oval(x, -71, 7.5, 3), '#1c1a20'),
      print(cut(`${x - 14},-73! ${x},-86 ${x + 14},-73! ${x},-77`, 0.9), '#74a234'),
    ),
  ),
  pen('M-40-47Q0-34 40-47', '#3c5a1e', 3.6),
);
