/*
 * Draws swollen flesh and the house door it grows around, as Pieces stacked from back to front, so
 * that the order of the arguments to `group` decides what covers what. `fold` and `torn` both clip
 * their work to their own outline and lay `veins` over it. `gums` and `frontDoor` read the same
 * Front, so one object places the door and the growth around its frame. Where chance plays a part,
 * a Dice is made from the seed on each call and used up in a fixed sequence; a roll put in earlier
 * changes the shapes that follow it.
 */
import { type Colour, darker, lighter, mix } from './colour';
import { cut, oval, places, poly, rect, ribbon } from './cut';
import { Dice } from './dice';
import { glow, lamp } from './light';
import { type Piece, group, pen, print, put, sheet, within } from './sheet';

// Inferno from the inside: it is warm, it is wet, and it heals.

export const FLESH = '#c8483e';

/** Rivera's wallpaper there, and the lily on it. */
export const PARLOUR = '#46305c';
/**
 * Its points lie between 20 and 84 across and 6 and 86 down, not around 0, so whoever places it
 * has to allow for that offset.
 */
export const LILY = cut('48,6! 64,26 60,46 80,40 84,56 62,64 52,86! 42,64 20,56 24,40 42,46 38,26', 0.9);

/** Veins that branch from "x,y x,y ..." ways, on what is there. */
function veins(seed: number, ways: readonly string[], colour: Colour, thick = 9): Piece {
  const dice = new Dice(seed);
  return group(
    ways.map((way) => {
      // The knots serve twice: the whole way becomes the main vein, and each knot after the first
      // sends out one branch. A way with a single knot therefore has no branches.
      const knots = places(way);
      return [
        print(ribbon(way, `${thick} ${thick * 0.7} ${thick * 0.3}`), colour, 0.7),
        knots.slice(1).map(([x, y], i) => {
          // Branches alternate, the first to the left. At a `thick` of 9 they first swing 36 to 72
          // pixels out, then run on downwards to 63 to 108 below the knot.
          const side = (i % 2 ? 1 : -1) * thick * dice.roll(4, 8);
          return print(
            ribbon(
              `${x},${y} ${x + side},${y + thick * dice.roll(2, 5)} ${x + side * 1.4},${y + thick * dice.roll(7, 12)}`,
              `${thick * 0.6} ${thick * 0.4} 0`,
            ),
            colour,
            0.7,
          );
        }),
      ];
    }),
  );
}

/** Living flesh between "x,y x,y" from above to below and the edge of the picture on that side, in three layers. */
export function fold(seed: number, edge: string, side: -1 | 1, colour: Colour = FLESH, deep = 62): Piece {
  const dice = new Dice(seed);
  const rim = places(edge);
  // Only the heights of these two are used, to close the sheet at the picture's edge. The edge
  // needs at least one point and has to run from above to below, or the outline crosses itself.
  const [first, last] = [rim[0]!, rim.at(-1)!];
  const far = side < 0 ? -60 : 1980;
  return group(
    [0, 1, 2].map((layer) => {
      // Layer 0 is multiplied by 0 and keeps the given edge exactly. The others draw back towards
      // the side of the picture: at a `deep` of 62, layer 1 by 47 to 78 pixels and layer 2 by 93
      // to 155. Being drawn later, they lie on top and leave a strip of the one before in view.
      const shifted = rim.map(([x, y]) => `${x + side * layer * deep * dice.roll(0.75, 1.25)},${y}`);
      const path = cut(`${far},${first[1]}! ${shifted.join(' ')} ${far},${last[1]}!`, 0.9);
      const tone = [lighter(colour, 0.1), darker(colour, 0.12), darker(colour, 0.3)][layer]!;
      // The veins run `deep * (layer + 0.6)` in from the original edge, which is 37, 99 and 161
      // pixels at 62. That is just beyond the furthest each layer can draw back, so they stay on
      // its own flesh; a larger roll above would need a larger offset here.
      return [
        sheet(path, tone, { lift: 16, edge: 0.6 }),
        within(
          path,
          put(
            { x: side * 15 },
            print(ribbon(shifted.join(' '), '0 0 9 0 0 0 8 0 0 0 0 7 0 0'), lighter(tone, 0.6), 0.7),
          ),
        ),
        within(
          path,
          veins(
            seed + layer,
            [rim.map(([x, y]) => `${x + side * deep * (layer + 0.6)},${y + 40}`).join(' ')],
            '#7c1c40',
            7 + layer * 3,
          ),
        ),
      ];
    }),
  );
}

/** A torn place: what is under it swells, "x,y x,y" by "x,y x,y", and has veins. `rim` is the colour of what was torn. */
export function torn(
  seed: number,
  hole: string,
  swellings: readonly string[],
  ways: readonly string[],
  rim: Colour,
): Piece {
  // The first two prints are the same hole, shifted up left and down right. The dark one covers
  // all but a thin crescent of each, which reads as a lit and a shaded torn edge, so it has to
  // come third. `hole` is a finished path, while the swellings are still points and are cut here.
  return group(
    put({ x: -5, y: -5 }, print(hole, rim)),
    put({ x: 5, y: 4 }, print(hole, darker(rim, 0.3))),
    print(hole, darker(FLESH, 0.8)),
    within(
      hole,
      swellings.map((path, i) =>
        sheet(cut(path, 1), ['#b83c3c', '#d85848', '#ec7c60'][i % 3]!, { lift: 11, edge: 0.6 }),
      ),
      veins(seed, ways, '#7c1c40', 9),
    ),
  );
}

interface Front {
  /** The middle of its threshold. */
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Flesh that closes around a door, as a gum does around a tooth, and has begun to grow across it; `swollen` by so much of its width. */
export function gums(seed: number, { x, y, width, height }: Front, swollen = 0.4): Piece {
  const dice = new Dice(seed);
  // y grows downwards, so the top of the door is the smaller number.
  const [half, top] = [width / 2, y - height];
  /** Along the frame, from its lower left to its lower right, and where outwards is. */
  const frame: [x: number, y: number, outX: number, outY: number][] = [
    ...[0, 0.08, 0.17, 0.27, 0.35, 0.46, 0.54, 0.64, 0.74, 0.82, 0.92].map((up): [number, number, number, number] => [
      x - half,
      y - height * up,
      -1,
      0,
    ]),
    [x - half * 0.96, top, -0.7, -0.7],
    ...[-0.62, -0.3, 0.05, 0.36, 0.66].map((at): [number, number, number, number] => [x + half * at, top, 0, -1]),
    [x + half * 0.96, top, 0.7, -0.7],
    ...[0.92, 0.83, 0.75, 0.63, 0.55, 0.44, 0.36, 0.26, 0.16, 0.08, 0].map((up): [number, number, number, number] => [
      x + half,
      y - height * up,
      1,
      0,
    ]),
  ];
  // Moves every point of the frame outwards by a share of the door's width, give or take `rough`;
  // a negative `out` reaches into the doorway. Each call rolls afresh, so two lines are never
  // meant to match. Down the sides outY is 0, which keeps both ends exactly on the threshold.
  const line = (out: number, rough: number) =>
    frame.map(([atX, atY, outX, outY]) => {
      const far = width * (out + dice.roll(-rough, rough));
      return `${atX + outX * far},${atY + outY * far}`;
    });
  // Door coordinates for the strands: `across` is -1 and 1 at the frame, `up` is 0 at the
  // threshold and 1 at the top.
  const at = (across: number, up: number) => `${x + half * across},${y - height * up}`;
  const strand = (points: string, thick: number) => [
    sheet(ribbon(points, `${thick * 2.6} ${thick * 1.2} ${thick * 0.8} ${thick * 0.5} 0`), '#e06450', {
      lift: 9,
      edge: 0.8,
    }),
    put({ x: -thick * 0.16, y: -thick * 0.2 }, print(ribbon(points, `0 0 0 ${thick * 0.22} 0 0`), '#fff0dc', 0.8)),
  ];
  const layer = (i: number) => {
    // With `swollen` at 0.4 and a door 200 wide, the three layers reach about 80, 54 and 29 pixels
    // out, so each leaves a rim of the one behind it.
    const out = swollen * [1, 0.68, 0.36][i]!;
    // The first two layers end near the frame. The last has its inner line at -0.03, give or take
    // 0.03, and so overlaps the door by up to 6% of its width.
    const [outer, inner] = [line(out, out * 0.26), line(i === 2 ? -0.03 : 0.02, 0.03)];
    // A horseshoe: out along the outer line, back along the inner one. Without the reversal the
    // outline would cross over itself between the two ends.
    const path = cut(
      `${outer[0]}! ${outer.slice(1, -1).join(' ')} ${outer.at(-1)}! ${inner.at(-1)}! ${inner.slice(1, -1).toReversed().join(' ')} ${inner[0]}!`,
      1,
    );
    // The highlight is the outer line moved right and down. On the left and the top that brings it
    // into the band; on the right it moves out and is clipped away, so the light seems to come
    // from the upper left.
    return [
      sheet(path, [darker(FLESH, 0.34), FLESH, '#ee7a60'][i]!, { lift: 12, edge: 0.7 }),
      within(
        path,
        put(
          { x: width * 0.03, y: width * 0.03 },
          print(ribbon(outer.join(' '), '0 0 6 0 0 0 0 7 0 0 0 5 0 0 0 0 6 0 0 0 0'), '#ffe4cc', 0.8),
        ),
      ),
    ];
  };
  // The strands start at 1.1, a twentieth of the width outside the frame, and layer 2 comes last
  // to hide their roots. It reaches far enough at the default; a `swollen` well below 0.2 would
  // leave them showing.
  return group(
    layer(0),
    layer(1),
    // It tries the corners first.
    strand(`${at(-1.1, 0.34)} ${at(-0.86, 0.24)} ${at(-0.6, 0.2)} ${at(-0.36, 0.21)} ${at(-0.2, 0.17)}`, width * 0.06),
    strand(`${at(-1.1, 0.2)} ${at(-0.9, 0.12)} ${at(-0.72, 0.08)} ${at(-0.5, 0.09)}`, width * 0.05),
    strand(`${at(1.1, 0.7)} ${at(0.84, 0.74)} ${at(0.56, 0.75)} ${at(0.34, 0.71)} ${at(0.2, 0.72)}`, width * 0.05),
    strand(`${at(1.1, 0.84)} ${at(0.88, 0.86)} ${at(0.6, 0.87)} ${at(0.36, 0.83)}`, width * 0.06),
    layer(2),
  );
}

/** The front door of a respectable house, with a window above it. `lit` is what burns behind it. */
export function frontDoor({ x, y, width, height }: Front, paint: Colour, bone: Colour, lit?: Colour): Piece {
  const half = width / 2;
  const top = y - height;
  // The window takes the top fifth and the leaf the rest: a door 240 by 500 has its sill 100 below
  // the top and a gap of 6.
  const [sill, gap] = [top + height * 0.2, width * 0.025];
  // `left` counts in half widths from the middle and `up` in fact runs downwards from the sill,
  // while `wide` is a share of the full width. At 240 wide, -0.8 and 0.36 give a panel from 96 to
  // 9.6 left of the middle, and 0.08 gives its mirror image.
  const panel = (left: number, up: number, wide: number, high: number) => {
    const at = [x + half * left, sill + (y - sill) * up, width * wide, (y - sill) * high] as const;
    return [
      sheet(rect(...at), darker(paint, 0.28), { lift: 3, edge: 0.2 }),
      sheet(
        rect(at[0] + width * 0.035, at[1] + width * 0.035, at[2] - width * 0.07, at[3] - width * 0.07),
        lighter(paint, 0.06),
        {
          lift: 7,
          edge: 0.7,
        },
      ),
    ];
  };
  const fan = cut(
    `${x - half * 0.86},${sill - gap * 2}! ${x - half * 0.78},${top + height * 0.08} ${x},${top + height * 0.015} ${x + half * 0.78},${top + height * 0.08} ${x + half * 0.86},${sill - gap * 2}!`,
    0.9,
  );
  // The backing goes first, since it is what shows through the gaps around the leaf. With `lit`
  // the leaf also ends higher, 1.6 gaps above the threshold instead of 0.4, so that light falls
  // out below it. Knocker and keyhole are drawn for a door 240 wide and scaled from there.
  return group(
    sheet(rect(x - half, top, width, height), lit ?? darker(bone, 0.8), { lift: 1, edge: 0 }),
    sheet(rect(x - half + gap, top, width - gap * 2, height * 0.2), bone, { lift: 5, edge: 0.6 }),
    print(fan, lit ? { colours: [lighter(lit, 0.6), lit] } : '#20141c'),
    [-0.62, -0.32, 0, 0.32, 0.62].map((part) =>
      pen(`M${x} ${sill - gap}L${x + half * part * 1.5} ${top + height * 0.03}`, bone, width * 0.022),
    ),
    sheet(rect(x - half + gap, sill, width - gap * 2, y - sill - gap * (lit ? 1.6 : 0.4)), paint, {
      lift: 8,
      edge: 0.6,
    }),
    panel(-0.8, 0.06, 0.36, 0.36),
    panel(0.08, 0.06, 0.36, 0.36),
    panel(-0.8, 0.56, 0.36, 0.36),
    panel(0.08, 0.56, 0.36, 0.36),
    // A knocker, for visitors; a keyhole.
    put(
      { x, y: sill + (y - sill) * 0.17, scale: width / 240 },
      sheet(oval(0, 0, 15), '#e8b850', { lift: 6, edge: 0.9 }),
      pen('M-13 4Q-26 44 0 50Q26 44 13 4', '#e8b850', 8),
      sheet(oval(0, 50, 10), '#f4cc6c', { lift: 5, edge: 0.9 }),
    ),
    put(
      { x: x + half * 0.76, y: sill + (y - sill) * 0.5, scale: width / 240 },
      sheet(cut('-13,-26 0,-32 13,-26 14,26 0,34 -14,26', 0.8), '#e8b850', { lift: 6, edge: 0.9 }),
      print(`${oval(0, -4, 6)}${poly('-3,-2 3,-2 6,16 -6,16')}`, lit ? lighter(lit, 0.6) : '#20141c'),
      lit && glow(0, 0, 46, lit, 0.9),
    ),
  );
}

/** A bud of the flesh that hangs from 0 on its stalk, `long` down, and shines. */
export function bud(long: number, reach: number, light: Colour = '#ffb46a'): Piece {
  // The light sits at `long + 40`, near the middle of the bulb, and is drawn before it so that the
  // bulb stays crisp. The three petals come last and end at `long + 50`, which leaves the lower
  // half of the bulb bare.
  return group(
    sheet(ribbon(`0,-40 10,${long * 0.4} 0,${long}`, '26 12 10'), darker(FLESH, 0.2), { lift: 9, edge: 0.6 }),
    glow(0, long + 40, reach * 0.6, light, 0.7),
    lamp(0, long + 40, reach * 1.7, lighter(light, 0.3), 1),
    sheet(
      cut(`0,${long - 8}! 34,${long + 22} 30,${long + 66} 0,${long + 92}! -30,${long + 66} -34,${long + 22}`, 0.9),
      mix(light, '#fff4d0', 0.5),
      {
        lift: 6,
        edge: 0.9,
      },
    ),
    [-1, 0, 1].map((side) =>
      sheet(
        cut(
          `0,${long - 14}! ${side * 30 + 14},${long + 8} ${side * 34 + 3},${long + 50}! ${side * 30 - 14},${long + 10}`,
          0.9,
        ),
        side ? FLESH : darker(FLESH, 0.14),
        {
          lift: 5,
          edge: 0.7,
        },
      ),
    ),
  );
}
