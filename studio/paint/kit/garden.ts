/*
 * Grows plants from a seed. `foliage` is the base for trees, climbers and hedges: it returns a
 * bare path, which the caller colours or joins to others, while most of the rest return finished
 * Pieces. Overlap is settled by drawing order, so masses and stems are sorted or grouped before
 * they are stacked. Each seeded function makes its own Dice and hands derived seeds on, so that
 * neighbouring lumps differ while the same arguments ask for the same plant.
 */
import { type Colour, darker, lighter, mix } from './colour';
import { cut, oval, ribbon } from './cut';
import { Dice } from './dice';
import { type Piece, group, put, sheet } from './sheet';
import { bareTree } from './trees';

/** Leaves as one sheet: a lump whose edge is cut in tips, `leaf` pixels long. */
export function foliage(seed: number, x: number, y: number, rx: number, ry = rx, leaf = 18): string {
  const dice = new Dice(seed);
  // Random phases for the two waves below, so that lumps of the same size bulge in different
  // places.
  const [three, five] = [dice.roll(0, 6), dice.roll(0, 6)];
  const edge: string[] = [];
  const at = (angle: number, more: number) => {
    // The radius swings by at most 21%. The waves have 3 and 5 whole periods in a turn, so the
    // outline meets itself where it closes; a broken number would leave a jump there.
    const lump = 1 + 0.13 * Math.sin(angle * 3 + three) + 0.08 * Math.sin(angle * 5 + five);
    return `${x + Math.cos(angle) * (rx * lump + more)},${y + Math.sin(angle) * (ry * lump + more)}`;
  };
  // The angle that covers about half a leaf: with a leaf of 18 and both radii 60 it is 0.15, or 9
  // pixels of edge. It drives the loop, so `leaf` has to be above 0.
  const step = leaf / (rx + ry);
  // Each round adds a notch cut inwards, a shoulder and a tip pushed outwards. Rounds are 1.3 to
  // 2.9 steps apart, some 20 tips in the example above, and they stop a step short of the full
  // turn so as not to run far over the first tip.
  for (let angle = 0; angle < 6.28 - step; angle += step * dice.roll(1.3, 2.9)) {
    const out = leaf * dice.roll(0.2, 1);
    edge.push(
      `${at(angle, -out * 0.4)}!`,
      at(angle + step * 0.5, out * 0.5),
      `${at(angle + step * dice.roll(0.9, 1.6), out)}!`,
    );
  }
  return cut(edge.join(' '), 0.9);
}

interface Crown {
  x: number;
  /** Where the trunk meets the ground. */
  y: number;
  height: number;
  colour: Colour;
  wood?: Colour;
  leaf?: number;
}

/** A tree in leaf: masses of foliage, dark in the depth, lit on the left and on top. */
export function leafyTree(seed: number, { x, y, height, colour, wood = '#4a3430', leaf = 18 }: Crown): Piece {
  const dice = new Dice(seed);
  const wide = height * 0.3;
  // For a height of 500 the crown's centre lies 320 above the ground and the bare tree is 330
  // high, so its branches end inside the leaves.
  const middle = y - height * 0.64;
  const masses = Array.from({ length: 15 }, (_, i) => {
    // Turning by 2.4 radians each time spreads the masses like the seeds of a sunflower, without
    // rows. The square root keeps them evenly dense; without it they would crowd in the middle.
    const [angle, away] = [i * 2.4, Math.sqrt((i + 0.5) / 15) * 0.86];
    const [dx, dy] = [Math.cos(angle) * away, Math.sin(angle) * away * 0.95];
    return {
      dx,
      dy,
      shade: dx * 0.42 + dy * 0.58 + dice.roll(-0.12, 0.12),
      size: dice.roll(0.34, 0.5) * (1.15 - away * 0.4),
    };
  });
  // Shade grows to the right and downwards. The darkest go first and the lit ones end up on top,
  // which gives the crown its depth.
  masses.sort((a, b) => b.shade - a.shade);
  return group(
    sheet(bareTree(seed, { x, y, height: height * 0.66, thick: height * 0.055, forks: 4 }), wood, { lift: 8 }),
    masses.map(({ dx, dy, shade, size }, i) => {
      // Both branches meet at `darker(colour, 0.2)` when shade is 0, so there is no visible step.
      // A shade of 0.5 darkens by 0.45; one of -0.3 goes about halfway to the light tone, which is
      // reached in full near -0.59.
      const tone =
        shade > 0
          ? darker(colour, 0.2 + shade * 0.5)
          : mix(darker(colour, 0.2), lighter(colour, 0.14), Math.min(1, -shade * 1.7));
      // Times 20 leaves room for the 15 masses, so trees with neighbouring whole seeds share no
      // lump.
      return sheet(
        foliage(seed * 20 + i, x + dx * wide, middle + dy * wide, wide * size, wide * size * 0.8, leaf),
        tone,
        { lift: 9, edge: 0.2 },
      );
    }),
  );
}

/** A blossom around 0, 40 across. */
export function blossom(colour: Colour, petals = 5): Piece {
  // Petals alternate between two tones; with an odd number the first and last are neighbours and
  // both light. The heart goes on last to cover where they meet.
  return group(
    Array.from({ length: petals }, (_, i) =>
      put(
        { turn: (i * 360) / petals + 12 },
        sheet(cut('0,0! -9,-9 -7,-21 1,-24! 9,-18 8,-8'), i % 2 ? colour : lighter(colour, 0.12), { lift: 3 }),
      ),
    ),
    sheet(oval(0, 0, 4.5), mix(colour, '#ffcf5a', 0.75), { lift: 2 }),
  );
}

interface Bed {
  x: number;
  y: number;
  width: number;
  height: number;
  colours: readonly Colour[];
  leaf?: Colour;
  /**
   * Scales the flowers and the room each one takes, so larger ones are fewer; the height stays as
   * given.
   */
  size?: number;
}

/** Flowers in a bed or a box: stems of up to `height`, standing on `y`. */
export function flowers(seed: number, { x, y, width, height, colours, leaf = '#56704a', size = 1 }: Bed): Piece {
  const dice = new Dice(seed);
  // One plant per 26 pixels at size 1, so a width of 260 holds 10, or 5 at size 2. A bed narrower
  // than half a slot stays empty.
  const plants = Array.from({ length: Math.round(width / (26 * size)) }, (_, i) => {
    const foot = x + (i + dice.roll()) * 26 * size;
    const top = y - height * dice.roll(0.45, 1);
    const bend = foot + dice.roll(-14, 14) * size;
    return {
      top,
      draw: group(
        sheet(
          ribbon(`${foot},${y} ${foot},${(y + top) / 2} ${bend},${top}`, `${5 * size} ${3 * size}`),
          darker(leaf, dice.roll(0, 0.3)),
          { lift: 2 },
        ),
        sheet(
          ribbon(
            `${foot},${y} ${foot - dice.roll(-26, 26) * size},${y - height * 0.35} ${foot - dice.roll(-40, 40) * size},${y - height * 0.55}`,
            `2 ${13 * size} 0`,
          ),
          mix(leaf, '#c8d08a', dice.roll(0, 0.3)),
          { lift: 3 },
        ),
        put(
          { x: bend, y: top, scale: size * dice.roll(0.65, 1.1), turn: dice.roll(-30, 30) },
          blossom(dice.pick(colours), dice.pick([4, 5, 6])),
        ),
      ),
    };
  });
  // The smallest `top` is the tallest plant. Those go to the back, so that short flowers are not
  // hidden behind long stems.
  return group(...plants.toSorted((a, b) => a.top - b.top).map(({ draw }) => draw));
}

/** Blossoms and leaves that climb along a line "x,y x,y", up to `reach` to its sides. */
export function climber(
  seed: number,
  stops: readonly (readonly [x: number, y: number, reach: number])[],
  leaf: Colour,
  colours: readonly Colour[],
): Piece {
  const dice = new Dice(seed);
  const masses = stops.map(([x, y, reach], i) =>
    sheet(foliage(seed + i, x, y, reach, reach * 0.8, 20), i % 3 ? darker(leaf, (i % 3) * 0.14) : leaf, { lift: 7 }),
  );
  // One blossom per 9 pixels of reach, 5 for a reach of 45, kept a little inside the mass they sit
  // on. A turn of up to 70 is enough, since five petals repeat every 72 degrees.
  const blossoms = stops.flatMap(([x, y, reach]) =>
    Array.from({ length: Math.round(reach / 9) }, () =>
      put(
        {
          x: x + dice.roll(-0.9, 0.9) * reach,
          y: y + dice.roll(-0.75, 0.75) * reach,
          scale: dice.roll(0.45, 0.85),
          turn: dice.roll(0, 70),
        },
        blossom(dice.pick(colours)),
      ),
    ),
  );
  // All leaves come before all blossoms; stop by stop, the next mass would cover flowers of the
  // one before.
  return group(...masses, ...blossoms);
}

/** A strip of grass along `y`, its blades up to `height` long. */
export function grass(seed: number, from: number, to: number, y: number, height: number, colour: Colour): Piece {
  const dice = new Dice(seed);
  let blades = '';
  // The blades are joined into one path and so make one sheet with a single colour. They root 6
  // pixels below `y`, which lets the ground or an edge in front hide their feet.
  for (let x = from; x < to; x += dice.roll(5, 15)) {
    const lean = dice.roll(-0.4, 0.5) * height;
    blades += ribbon(
      `${x},${y + 6} ${x + lean * 0.3},${y - height * 0.5} ${x + lean},${y - height * dice.roll(0.5, 1.05)}`,
      `${height * 0.16} ${height * 0.1} 0`,
    );
  }
  return sheet(blades, colour, { lift: 4 });
}

/** For hedges and far woods: foliage side by side along `y`, as one sheet. */
export function hedge(seed: number, from: number, to: number, y: number, height: number, leaf = 22): string {
  const dice = new Dice(seed);
  // A plain strip from `y` down to `y + height` fills the body, so the lumps only have to shape
  // the upper edge. They rise well above `y`, which is therefore not the top of the hedge.
  let path = `M${from} ${y}h${to - from}v${height}H${from}Z`;
  // Runs on past `to` by up to one height, so the right end is as full as the left, where the
  // first lump is centred on `from`. The step comes from `height`, which has to be above 0.
  for (let x = from, i = 0; x < to + height; x += height * dice.roll(0.5, 1), i++) {
    path += foliage(
      seed + i,
      x,
      y + height * dice.roll(-0.1, 0.3),
      height * dice.roll(0.5, 0.85),
      height * dice.roll(0.5, 0.8),
      leaf,
    );
  }
  return path;
}

/** An orchid around 0, some 190 high: three narrow petals, two wide ones and a lip. */
export function orchid(colour: Colour, heart = '#f0c050'): Piece {
  // The narrow petals go first and the wide ones, at 62 degrees to either side, fall into the gaps
  // between them. The lip and then the heart cover the place where all of them meet.
  return group(
    [0, 120, 240].map((turn) =>
      put({ turn }, sheet(cut('0,8! -24,-24 -20,-70 0,-94! 20,-70 24,-24'), colour, { lift: 5 })),
    ),
    [62, -62].map((turn) =>
      put({ turn }, sheet(cut('0,6! -40,-22 -38,-66 -6,-84! 30,-74 38,-26'), lighter(colour, 0.25), { lift: 6 })),
    ),
    sheet(cut('0,-14! -26,-4 -30,26 -8,54! 0,44! 8,54! 30,26 26,-4'), darker(colour, 0.35), { lift: 6 }),
    sheet(oval(0, 2, 10), heart, { lift: 4 }),
  );
}

/** The same flower as one path, 64 high: for seals and badges. */
export const ORCHID =
  cut('0,0! -7,-12 -6,-26 0,-34! 6,-26 7,-12') +
  cut('-2,1! -14,8 -20,18 -21,28! -10,24 -4,14') +
  cut('2,1! 4,14 10,24 21,28! 20,18 14,8') +
  cut('-3,-2! -10,-17 -24,-22 -33,-14! -32,-2 -22,5 -10,4') +
  cut('3,-2! 10,4 22,5 32,-2 33,-14! 24,-22 10,-17') +
  cut('0,4! 8,12 9,22 3,32! 0,27! -3,32! -9,22 -8,12');
