/*
 * Draws wooden furniture from flat sheets, shaded by darkening or lightening one wood colour.
 * Apart from the shelves, each piece is built around its middle with the floor at 0, so heights
 * are negative, and a single `put` then moves it to `x` and `y`. Depth comes from order and tone:
 * far legs are darker, end higher up and are drawn first, and the parts that hide joints come
 * later. Tables and shelves also take other pieces and place them on their own surfaces.
 */
import { type Colour, darker, lighter } from './colour';
import { cut, poly, rect } from './cut';
import type { Box } from './house';
import { type Piece, type Pieces, pen, print, put, sheet, within } from './sheet';

/** Furniture stands on `y`, seen from the front and a little from above. Its middle is at `x`. */

interface Stand {
  x: number;
  y: number;
  width: number;
  /**
   * Up to the surface of a table or stool and to the lid of a chest. A bed is taller than this:
   * its headboard rises to 1.5 times the height.
   */
  height: number;
  wood: Colour;
}

/** What stands on the table is drawn around its middle, on 0. */
export function table({ x, y, width, height, wood }: Stand, ...onTop: Pieces[]): Piece {
  // All proportions follow the width: at 400, the top is 40 deep, its front board 18 thick, and
  // its far edge 320 long.
  const [half, deep, thick] = [width / 2, width * 0.1, width * 0.045];
  const top = poly([
    [-half + deep, -height - deep],
    [half - deep, -height - deep],
    [half, -height],
    [-half, -height],
  ]);
  // Legs start below the surface, at `thick`, and the rail drawn after them covers that end. They
  // narrow to 70% at the foot; a negative `foot` ends higher in the picture, which sets a leg
  // further back.
  const leg = (at: number, foot: number, tone: Colour, thin: number) =>
    sheet(
      poly([
        [at - thin, -height + thick],
        [at + thin, -height + thick],
        [at + thin * 0.7, foot],
        [at - thin * 0.7, foot],
      ]),
      tone,
      { lift: 10 },
    );
  // The order matters: far legs, near legs, rail, top, front board. `onTop` comes last, a little
  // behind the front edge, so things stand on the surface and can overlap it.
  return put(
    { x, y },
    leg(-half + deep * 1.6, -deep * 0.8, darker(wood, 0.5), thick * 0.6),
    leg(half - deep * 1.6, -deep * 0.8, darker(wood, 0.55), thick * 0.6),
    leg(-half + thick * 1.5, 0, darker(wood, 0.12), thick * 0.75),
    leg(half - thick * 1.5, 0, darker(wood, 0.3), thick * 0.75),
    sheet(rect(-half + thick * 1.2, -height + thick * 0.6, width - thick * 2.4, thick * 1.6), darker(wood, 0.28), {
      lift: 5,
    }),
    sheet(top, lighter(wood, 0.12), { lift: 10 }),
    within(
      top,
      pen(
        `M${-half} ${-height - deep * 0.34}H${half}M${-half} ${-height - deep * 0.7}H${half}`,
        darker(wood, 0.2),
        2,
        0.6,
      ),
    ),
    sheet(rect(-half, -height, width, thick), wood, { lift: 8 }),
    put({ y: -height - deep * 0.45 }, ...onTop),
  );
}

export function stool({ x, y, width, height, wood }: Stand): Piece {
  const half = width / 2;
  // Each row is how far out in half widths, the foot in heights, and how dark. The far pair comes
  // first, with feet above the floor. Legs start at 0.8 of their spread, so they splay: on a stool
  // 100 wide, -0.78 runs from -31 at the seat to -39 at the floor. The seat goes on last and
  // covers their upper ends.
  return put(
    { x, y },
    [
      [-0.3, -0.18, 0.45],
      [0.34, -0.16, 0.5],
      [-0.78, 0, 0.15],
      [0.8, 0, 0.3],
    ].map(([out, foot, dark]) =>
      sheet(
        poly([
          [half * out * 0.8 - 5, -height + 8],
          [half * out * 0.8 + 7, -height + 8],
          [half * out + 5, height * foot],
          [half * out - 5, height * foot],
        ]),
        darker(wood, dark),
        { lift: 6 },
      ),
    ),
    sheet(
      cut(
        `${-half},${-height}! ${-half * 0.7},${-height - width * 0.13} ${half * 0.7},${-height - width * 0.13} ${half},${-height}! ${half * 0.9},${-height + 13} ${-half * 0.9},${-height + 13}`,
      ),
      lighter(wood, 0.08),
      { lift: 8 },
    ),
  );
}

/** A bed along the picture, its head on the left. */
export function bed({ x, y, width, height, wood }: Stand, blanket: Colour, pillow: Colour = '#cfc3b0'): Piece {
  const half = width / 2;
  // Kept as a path because it is used twice, as the blanket itself and as the clip for its patches
  // and creases.
  const cover = cut(
    `${-half * 0.5},${-height * 0.78}! ${-half * 0.1},${-height * 0.9} ${half * 0.5},${-height * 0.84} ${half * 0.93},${-height * 0.72}! ${half * 0.95},${-height * 0.2}! ` +
      `${half * 0.6},${-height * 0.26} ${half * 0.2},${-height * 0.14} ${-half * 0.2},${-height * 0.25} ${-half * 0.56},${-height * 0.16}!`,
  );
  // From the headboard to the footboard, which has to come last to cover the blanket's right end.
  // The creases run from the full height down to 0, past the blanket on both ends, and rely on the
  // clip. The patches are sized by the height, so a longer bed does not stretch them.
  return put(
    { x, y },
    sheet(
      poly([
        [-half - 12, -height * 1.45],
        [-half + 12, -height * 1.5],
        [-half + 12, 0],
        [-half - 8, 0],
      ]),
      darker(wood, 0.1),
      { lift: 12 },
    ),
    sheet(rect(-half, -height * 0.42, width, height * 0.26), wood, { lift: 8 }),
    sheet(
      cut(
        `${-half * 0.94},${-height * 0.5}! ${-half * 0.9},${-height * 0.74} ${half * 0.9},${-height * 0.7}! ${half * 0.94},${-height * 0.4}!`,
      ),
      darker(pillow, 0.25),
      { lift: 5 },
    ),
    sheet(
      cut(
        `${-half * 0.92},${-height * 0.7}! ${-half * 0.9},${-height * 1.04} ${-half * 0.66},${-height * 1.12} ${-half * 0.44},${-height * 0.98} ${-half * 0.44},${-height * 0.72}! ${-half * 0.7},${-height * 0.66}`,
      ),
      pillow,
      { lift: 8 },
    ),
    sheet(cover, blanket, { lift: 8 }),
    within(
      cover,
      sheet(rect(-half * 0.02, -height * 0.66, height * 0.42, height * 0.34), lighter(blanket, 0.22), { lift: 2 }),
      sheet(rect(half * 0.5, -height * 0.55, height * 0.34, height * 0.3), darker(blanket, 0.25), { lift: 2 }),
      print(
        cut(
          `${-half * 0.4},${-height}! ${-half * 0.2},${-height * 0.5} ${-half * 0.3},0! ${-half * 0.34},${-height * 0.5}`,
        ),
        darker(blanket, 0.35),
        0.7,
      ),
      print(
        cut(
          `${half * 0.36},${-height}! ${half * 0.42},${-height * 0.5} ${half * 0.3},0! ${half * 0.34},${-height * 0.5}`,
        ),
        darker(blanket, 0.35),
        0.7,
      ),
    ),
    sheet(
      poly([
        [half - 12, -height * 1.02],
        [half + 10, -height],
        [half + 8, 0],
        [half - 12, 0],
      ]),
      darker(wood, 0.25),
      { lift: 12 },
    ),
  );
}

/** Boards on a wall or in a frame. Each board holds its own things, drawn from its left end, on 0. */
export function shelves({ x, y, width, height }: Box, wood: Colour, boards: Pieces[], back?: Colour): Piece {
  // Without boards this is Infinity, but then nothing reads it and only the frame is drawn, if
  // `back` is given.
  const gap = height / boards.length;
  // Boards are never thinner than 8; the width only counts from about 286 pixels on.
  const thick = Math.max(8, width * 0.028);
  // Here `x` and `y` are the upper left corner, not the middle of the foot. Three boards in a
  // height of 300, at a `thick` of 8, hold their things at 92, 192 and 292, the last board ending
  // at the bottom. Things are drawn before their own board, so its edge covers whatever hangs
  // below 0. `back` brings sides and a top with it; without it the boards hang alone.
  return put(
    { x, y },
    back && sheet(rect(0, 0, width, height), back, { lift: 12 }),
    boards.map((things, i) => [
      put({ y: gap * (i + 1) - thick }, things),
      sheet(rect(-thick, gap * (i + 1) - thick, width + thick * 2, thick), wood, { lift: 12 }),
    ]),
    back &&
      [0, width].map((at) =>
        sheet(rect(at - thick, -thick, thick * 1.5, height + thick * 2), at ? darker(wood, 0.25) : wood, { lift: 10 }),
      ),
    back && sheet(rect(-thick * 1.5, -thick * 2, width + thick * 3.5, thick * 1.6), lighter(wood, 0.05), { lift: 12 }),
  );
}

export function chest({ x, y, width, height, wood }: Stand, iron: Colour = '#3a3038'): Piece {
  const half = width / 2;
  // The lid starts at 0.58 of the height and the body ends at 0.62, so they overlap and no gap can
  // show. The lid also juts out 5 pixels on either side. The lock runs from 0.66 down to 0.42 and
  // so spans the seam, which is why it follows both.
  return put(
    { x, y },
    sheet(rect(-half, -height * 0.62, width, height * 0.62), wood, { lift: 12 }),
    print(rect(-half, -height * 0.3, width, height * 0.3), darker(wood, 0.25), 0.6),
    sheet(
      cut(
        `${-half - 5},${-height * 0.58}! ${-half},${-height * 0.86} ${-half * 0.7},${-height}! ${half * 0.7},${-height}! ${half},${-height * 0.86} ${half + 5},${-height * 0.58}!`,
        0.6,
      ),
      lighter(wood, 0.08),
      { lift: 10 },
    ),
    [-0.62, 0.62].map((part) =>
      sheet(rect(half * part - width * 0.035, -height * 0.98, width * 0.07, height * 0.98), iron, { lift: 4 }),
    ),
    sheet(rect(-width * 0.07, -height * 0.66, width * 0.14, height * 0.24), iron, { lift: 5 }),
  );
}
