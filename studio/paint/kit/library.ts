/*
 * Furnishes a library with a bookcase, a ladder, a ring of candles and heaps of books. Sizes that
 * the caller gives are divided into whole rows, rungs or candles, and each thing is then layered
 * from back to front. That order carries the depth: parts drawn later hide the ends of those
 * before them. Where something is uneven, it comes from seeded dice or from plain arithmetic on
 * the index.
 */
import { type Colour, darker, lighter } from './colour';
import { cut, poly, rect, ribbon } from './cut';
import { Dice } from './dice';
import type { Box } from './house';
import { type Piece, type Pieces, group, pen, print, put, sheet } from './sheet';
import { books, candle } from './things';

/** A bookcase full to the last row, with posts and a cornice; its shelves stand some 100 apart. */
export function bookcase(seed: number, { x, y, width, height }: Box, wood: Colour, covers: readonly Colour[]): Piece {
  const dice = new Dice(seed);
  // A height of 460 gives 5 rows with a gap of 92. The lower bound of 1 keeps a very low case from
  // dividing by zero in the next line.
  const rows = Math.max(1, Math.round(height / 100));
  const gap = height / rows;
  // Books stand on the top edge of their board, both at 10 above the end of the row. The posts
  // come after the rows because they cover the ends of the boards, and the cornice and foot then
  // cover the ends of the posts.
  return put(
    { x, y },
    sheet(rect(0, 0, width, height), darker(wood, 0.62), { lift: 14 }),
    Array.from({ length: rows }, (_, row) => [
      put({ x: 10, y: gap * (row + 1) - 10 }, books(seed * 31 + row, width - dice.roll(12, 70), covers, gap * 0.84)),
      sheet(rect(0, gap * (row + 1) - 10, width, 11), darker(wood, 0.1), { lift: 7 }),
    ]),
    sheet(rect(-12, -10, 24, height + 14), wood, { lift: 12, edge: 0.5 }),
    sheet(rect(width - 12, -10, 24, height + 14), darker(wood, 0.25), { lift: 12 }),
    sheet(poly(`-24,-34 ${width + 24},-34 ${width + 14},-8 -14,-8`), lighter(wood, 0.1), { lift: 14 }),
    sheet(rect(-18, height - 4, width + 36, 22), darker(wood, 0.15), { lift: 10 }),
  );
}

/** A ladder from its foot up to its top, `wide` across. */
export function ladder(
  from: readonly [number, number],
  to: readonly [number, number],
  wide: number,
  wood: Colour,
): Piece {
  // The gap between rungs is about 0.62 of the width: 400 long and 50 wide gives 400 / 31, so 13
  // rungs.
  const rungs = Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / (wide * 0.62));
  // The top end takes only 0.9 of the shift, so the rails draw together by a tenth towards the
  // top.
  const rail = (shift: number, tone: Colour) =>
    sheet(
      ribbon(`${from[0] + shift},${from[1]} ${to[0] + shift * 0.9},${to[1]}`, `${wide * 0.15} ${wide * 0.13}`),
      tone,
      { lift: 14 },
    );
  return group(
    rail(wide / 2, darker(wood, 0.25)),
    Array.from({ length: rungs }, (_, i) => {
      // Counting from the middle of each step leaves half a gap free at the foot and at the top.
      const part = (i + 0.5) / rungs;
      const [x, y] = [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
      return sheet(rect(x - wide / 2, y - wide * 0.04, wide, wide * 0.09), darker(wood, 0.1), { lift: 8 });
    }),
    rail(-wide / 2, wood),
  );
}

/** A hoop of candles that hangs from 0, `wide` across. */
export function chandelier(wide: number, count: number, metal: Colour, reach = 200): Piece {
  const half = wide / 2;
  const drop = wide * 0.62;
  // Goes once along half of a flattened hoop as `part` runs from 0 to 1. The front half lies below
  // `drop` and the back half above it, as y grows downwards.
  const ring = (part: number, front: boolean) => {
    const angle = Math.PI * (front ? part : 1 + part);
    return [Math.cos(angle) * half, drop + Math.sin(angle) * half * 0.2] as const;
  };
  // Each half gets half of the count, rounded, so 9 asks for 5 and 5 and shows 10. The different
  // offsets, 0.5 and 0.25, keep the back candles from standing straight behind the front ones.
  const lights = (front: boolean): Pieces =>
    Array.from({ length: Math.round(count / 2) }, (_, i) => {
      const [x, y] = ring((i + (front ? 0.5 : 0.25)) / Math.round(count / 2), front);
      // The remainder makes neighbouring candles unequal without dice: 40, 69, 64, 59 and so on.
      // Those at the back are drawn a little smaller.
      return put({ x, y: y + 2, scale: wide / (front ? 520 : 580) }, candle(40 + ((i * 29) % 34), reach));
    });
  // The metal band has to come between the two calls of `lights`, so that it hides the feet of the
  // back candles and the front ones stand before it.
  return group(
    [-1, -0.3, 0.42, 1].map((side) => pen(`M0 -10L${half * side} ${drop + (side * side < 0.9 ? -8 : 0)}`, metal, 4)),
    pen(`M0 -400V0`, metal, 7),
    lights(false),
    sheet(
      cut(
        `${-half},${drop}! ${-half * 0.6},${drop + half * 0.17} 0,${drop + half * 0.22} ${half * 0.6},${drop + half * 0.17} ${half},${drop}! ${half},${drop + 22}! ${half * 0.6},${drop + half * 0.17 + 22} 0,${drop + half * 0.22 + 22} ${-half * 0.6},${drop + half * 0.17 + 22} ${-half},${drop + 22}!`,
        0.9,
      ),
      metal,
      { lift: 10, edge: 0.7 },
    ),
    lights(true),
  );
}

/** A pile of books that lie on 0, as they were put down. */
export function pile(seed: number, count: number, covers: readonly Colour[]): Piece {
  const dice = new Dice(seed);
  // The top of the pile so far. It is raised by a book's height before that book is placed, so
  // heights of 20 and 16 put the books at -20 and -36, each resting on the last.
  let y = 0;
  return group(
    Array.from({ length: count }, () => {
      const [wide, high, colour] = [dice.roll(76, 116), dice.roll(14, 26), dice.pick(covers)];
      const shift = dice.roll(-10, 10);
      y -= high;
      return put(
        { x: shift, y, turn: dice.roll(-1.5, 1.5) },
        sheet(rect(-wide / 2, 0, wide, high), colour, { lift: 6, edge: 0.4 }),
        print(rect(wide / 2 - 16, 3, 16, high - 6), '#d8c4a0'),
        print(rect(-wide / 2 + 10, 0, 5, high), lighter(colour, 0.4), 0.8),
      );
    }),
  );
}
