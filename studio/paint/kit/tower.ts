import { type Colour, darker, lighter } from './colour';
import { type Point, cut, oval, places, poly, rect, ribbon } from './cut';
import { type Plane, type Room, masonry } from './depth';
import { Dice } from './dice';
import { type Piece, group, pen, print, put, sheet, within } from './sheet';

// A watchtower that nobody has kept watch in for years, and who slept there.

/** The inside of a round wall: where a point lies that is so many degrees to the right and so many metres up. */
export type Round = (degrees: number, up: number) => Point;

/** A wall around a point `away` from us. */
export function roundWall(of: Room, away: number, radius: number): Round {
  return (degrees, up) => {
    const angle = (degrees * Math.PI) / 180;
    return of(radius * Math.sin(angle), up, away + radius * Math.cos(angle));
  };
}

/** Points "degrees,up ..." of a round wall, for `cut` and `poly`. */
export function curved(wall: Round, points: string): string {
  return points
    .trim()
    .split(/\s+/)
    .map((knot) => {
      const [[degrees, up]] = places(knot) as [Point];
      return `${wall(degrees, up).map((value) => value.toFixed(1))}${knot.endsWith('!') ? '!' : ''}`;
    })
    .join(' ');
}

/** A part of a round wall as a plane that is bent. */
export function bent(wall: Round, from: number, to: number, low: number, high: number): Plane {
  return (across, down) => wall(from + (to - from) * across, high + (low - high) * down);
}

/**
 * A cobweb from its middle to the points that hold it, in order; `veil` is how much of a sail it is. An open one hangs in
 * a corner: its last point and its first have nothing between them.
 */
export function cobweb(
  middle: Point,
  corners: string,
  colour: Colour,
  { veil = 0.2, rings = 7, open = false, thread = 2.2 } = {},
): Piece {
  const ends = places(corners);
  const dice = new Dice(Math.round(middle[0]));
  const at = ([x, y]: Point, part: number): Point => [
    middle[0] + (x - middle[0]) * part,
    middle[1] + (y - middle[1]) * part,
  ];
  const sag = (a: Point, b: Point, part: number): string => {
    const [from, to] = [at(a, part), at(b, part)];
    const inward = at([(a[0] + b[0]) / 2, (a[1] + b[1]) / 2], part * 0.8);
    return `${from.join(' ')}Q${inward.map((value) => value.toFixed(1)).join(' ')} ${to.join(' ')}`;
  };
  const pairs = ends.slice(0, open ? -1 : undefined).map((end, i) => [end, ends[(i + 1) % ends.length]!] as const);
  return group(
    pairs.map(([a, b]) => print(`M${middle.join(' ')}L${sag(a, b, 0.9)}Z`, colour, veil * dice.roll(0.5, 1.4))),
    ends.map((end) => pen(`M${middle.join(' ')}L${end.join(' ')}`, colour, thread * 1.3, 0.85)),
    Array.from({ length: rings }, (_, ring) => {
      const part = ((ring + 1) / rings) ** 0.85 * 0.9;
      return pairs.map(([a, b]) => {
        // Here and there it has given way.
        if (ring > 1 && dice.roll() < 0.12) return false;
        return pen(`M${sag(a, b, part * dice.roll(0.97, 1.02))}`, colour, thread, 0.7);
      });
    }),
  );
}

/** Blades of straw in a box around 0, each some `long`, the later ones lighter. */
export function blades(seed: number, [wide, high]: Point, count: number, colour: Colour, long = 70, lean = 0.6): Piece {
  const dice = new Dice(seed);
  return group(
    Array.from({ length: count }, (_, i) => {
      const [turn, out] = [dice.roll(0, 6.3), Math.sqrt(dice.roll())];
      const [x, y] = [Math.cos(turn) * out * wide, Math.sin(turn) * out * high];
      const [angle, reach] = [dice.roll(-lean, lean) + (dice.roll() < 0.5 ? Math.PI : 0), long * dice.roll(0.6, 1.4)];
      const [dx, dy] = [Math.cos(angle) * reach, Math.sin(angle) * reach];
      const tone = dice.roll(-0.3, 0.34) - (i / count) * 0.12;
      return sheet(
        ribbon(
          `${x},${y} ${x + dx * 0.5},${y + dy * 0.5 - reach * 0.05} ${x + dx},${y + dy}`,
          `${long * 0.08} ${long * 0.07} 1`,
        ),
        tone > 0 ? darker(colour, tone) : lighter(colour, -tone),
        { lift: 3, edge: 0.5 },
      );
    }),
  );
}

/** A heap of hay on 0, 640 wide and 170 high, pressed down by somebody who lay in it with her head to the left. */
export function sleptInHay(seed: number, hay: Colour): Piece {
  const heap = cut(
    '-300,20! -290,-34 -262,-104 -206,-150 -150,-138 -96,-116 0,-110 96,-112 186,-116 250,-80 290,-30 300,20! 160,34 -150,34',
    0.9,
  );
  const hollow = (down: number) =>
    cut(
      `-190,${-100 + down} -160,${-116 + down} -120,${-98 + down} -60,${-104 + down} 40,${-98 + down} 130,${-92 + down} 206,${-70 + down} 196,${-48 + down} 110,${-36 + down} 0,${-32 + down} -100,${-40 + down} -170,${-70 + down}`,
      0.95,
    );
  return group(
    put({ y: 12 }, blades(seed + 7, [390, 44], 90, darker(hay, 0.16), 64, 0.5)),
    sheet(heap, darker(hay, 0.2), { lift: 14, edge: 0.5 }),
    put({ y: -44 }, blades(seed, [282, 76], 380, hay, 60, 0.5)),
    put({ x: -196, y: -128, turn: -14 }, blades(seed + 3, [70, 26], 70, lighter(hay, 0.16), 52, 0.5)),
    put({ x: 176, y: -104, turn: 12 }, blades(seed + 4, [110, 14], 60, hay, 56, 0.45)),
    print(hollow(0), darker(hay, 0.66), 0.8),
    within(
      hollow(0),
      print(hollow(26), darker(hay, 0.46)),
      put({ y: -50 }, blades(seed + 1, [220, 32], 80, darker(hay, 0.4), 62, 0.16)),
    ),
    put({ y: 2 }, blades(seed + 2, [310, 30], 230, lighter(hay, 0.12), 62, 0.35)),
  );
}

const gold = '#f0bc54';

/** A golden star in a ring around 0, its eyelet at 0,-104. */
export function starInRing(): Piece {
  const tips = [0, 2, 4, 1, 3].map((i): Point => {
    const angle = (i * 2 * Math.PI) / 5 - Math.PI / 2;
    return [Math.cos(angle) * 90, Math.sin(angle) * 90];
  });
  const band = (i: number, width: number, colour: Colour, lift: number) =>
    sheet(ribbon(`${tips[i]!.join(',')} ${tips[(i + 1) % 5]!.join(',')}`, `${width}`), colour, { lift, edge: 0.9 });
  const ring = `${oval(0, 0, 104)}M-88 0a88 88 0 1 0 176 0a88 88 0 1 0-176 0Z`;
  return group(
    sheet(oval(0, 0, 94), '#4a1c3c', { lift: 8 }),
    [0, 1, 2, 3, 4].map((i) => band(i, 17, i % 2 ? lighter(gold, 0.3) : lighter(gold, 0.55), 5)),
    sheet(ring, gold, { lift: 12, edge: 0.9 }),
    print(ring, { colours: ['#7a3c1c00', '#7a3c1c00', '#7a3c1cb0'], from: [0.1, 0.1], to: [0.9, 0.9] }),
    sheet(oval(0, -104, 14), lighter(gold, 0.2), { lift: 6, edge: 0.9 }),
  );
}

/** The same, hanging from 0 by its hook: 300 high. */
export function starEarring(): Piece {
  return group(
    pen('M0 84C-22 52-20 10 10-14S70-20 78 22S60 84 40 70', darker(gold, 0.5), 9),
    pen('M-1 82C-23 50-21 8 9-16S69-22 77 20S59 82 39 68', lighter(gold, 0.4), 4.5),
    put({ y: 188 }, starInRing()),
  );
}

/** Where light breaks on metal, `size` from the middle to a point. */
export function glint(size: number, colour: Colour = '#fffdf0'): Piece {
  const thin = size * 0.09;
  return print(
    poly([
      [0, -size],
      [thin, -thin],
      [size * 0.8, 0],
      [thin, thin],
      [0, size],
      [-thin, thin],
      [-size * 0.8, 0],
      [-thin, -thin],
    ]),
    colour,
  );
}

/** Half a candle that nobody has lit again, on 0 and 60 high. */
export const deadCandle = group(
  sheet(cut('-17,0! -17,-44 -10,-52 4,-46 17,-54! 17,0! 0,5', 0.7), '#efe3c6', { lift: 7, edge: 0.8 }),
  print(cut('5,-48! 17,-54! 17,0! 5,3!'), '#b9a58c', 0.7),
  sheet(ribbon('-16,-42 -22,-20 -20,-4', '7 10 8'), '#f8efd8', { lift: 3 }),
  pen('M2-48Q4-58-3-64', '#2a2024', 4),
);

/** What a comb is without its teeth: it lies around 0, 130 wide. */
export const toothlessComb = group(
  [-50, -41, -32, -23, -14, -5, 4, 13, 22, 31, 40, 49].map((x, i) =>
    sheet(rect(x, 2, 5, [30, 7, 9, 6, 8, 28, 6, 9, 7, 8, 6, 30][i]!), '#e2c894', { lift: 3, edge: 0.7 }),
  ),
  sheet(cut('-64,-12! -30,-22 30,-22 64,-12! 62,8! -62,8!', 0.6), '#ecd6a8', { lift: 6, edge: 0.8 }),
  pen('M-46-6h92', '#9c7448', 3),
);

/** A striped stocking that somebody dropped: its heel on 0, 130 long. */
export const stocking = group(
  sheet(cut('-24,-104! 14,-110! 12,-60 20,-22 52,-8 84,-2 90,20 74,32! 20,34 -14,26 -28,0 -22,-50', 0.9), '#8a93a8', {
    lift: 7,
    edge: 0.7,
  }),
  pen('M-22-84l36-5M-23-62l35-4M-25-40l38-4M-26-18l44-6', '#4c5874', 7),
  print(oval(-10, 12, 10, 8), '#5a3c3c'),
);

/** A door of heavy boards on a round wall, from one angle to another and `high` metres up to the top of its arch. */
export function towerDoor(wall: Round, from: number, to: number, high: number, wood: Colour, stone: Colour): Piece {
  const middle = (from + to) / 2;
  const arch = (more: number) =>
    cut(
      curved(
        wall,
        `${from - more},0! ${from - more},${high - 0.36} ${from + 3.4 - more * 0.7},${high - 0.1 + more * 0.03} ${middle},${high + more * 0.045} ${to - 3.4 + more * 0.7},${high - 0.1 + more * 0.03} ${to + more},${high - 0.36} ${to + more},0!`,
      ),
      0.9,
    );
  const count = 5;
  return group(
    sheet(arch(2.6), lighter(stone, 0.08), { lift: 10, edge: 0.6 }),
    [0.3, 0.62, 0.94, 1.26].map((up) =>
      pen(
        `M${wall(from - 2.6, up).join(' ')}L${wall(from, up).join(' ')}M${wall(to, up).join(' ')}L${wall(to + 2.6, up).join(' ')}`,
        darker(stone, 0.5),
        4,
      ),
    ),
    print(arch(0), darker(wood, 0.7)),
    within(
      arch(0),
      Array.from({ length: count }, (_, i) => {
        const [left, right] = [from + ((to - from) * i) / count + 0.25, from + ((to - from) * (i + 1)) / count - 0.1];
        return sheet(
          poly([wall(left, high + 0.1), wall(right, high + 0.1), wall(right, 0), wall(left, 0)]),
          i % 2 ? wood : lighter(wood, 0.08),
          { lift: 6, edge: 0.5 },
        );
      }),
      [0.42, 1.22].map((up) => [
        sheet(
          poly([
            wall(from, up + 0.06),
            wall(to - 2, up + 0.06),
            wall(to - 1, up),
            wall(to - 2, up - 0.06),
            wall(from, up - 0.06),
          ]),
          '#4a505a',
          { lift: 6, edge: 0.6 },
        ),
        [0.12, 0.37, 0.62, 0.87].map((part) =>
          sheet(oval(...wall(from + (to - from) * part, up), 6), '#8d97a2', { lift: 3, edge: 0.8 }),
        ),
      ]),
    ),
    pen(oval(...wall(to - 3, 0.82), 13, 17), '#2f343e', 7),
  );
}

/** Stones of a round wall, and what the damp has done to them. */
export function dampWall(seed: number, wall: Round, high: number, stone: Colour, rows = 9): Piece {
  const dice = new Dice(seed);
  return group(
    masonry(seed, bent(wall, -102, 102, 0, high), { colour: stone, rows, long: 0.047, lift: 3 }),
    [-74, -31, 24, 48, 83].map((at) => {
      const [low, wide] = [high * dice.roll(0.1, 0.5), dice.roll(1, 2.6)];
      return print(
        cut(
          curved(
            wall,
            `${at - wide},${high}! ${at + wide},${high}! ${at + wide * 0.6},${low + 0.7} ${at},${low}! ${at - wide * 0.5},${low + 0.9}`,
          ),
        ),
        '#4c6650',
        0.32,
      );
    }),
  );
}
