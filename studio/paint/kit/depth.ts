import { type Colour, darker, lighter } from './colour';
import { type Point, places, poly } from './cut';
import { Dice } from './dice';
import { type Piece, group, print, sheet } from './sheet';

/** Where a point of a wall, a floor or a ceiling lies on the picture: it runs from 0 to 1 across and from 0 to 1 down. */
export type Plane = (across: number, down: number) => Point;

/** A plane by the corners of a rectangle on it, "x,y x,y x,y x,y": upper left, upper right, lower right, lower left. */
export function plane(corners: string): Plane {
  const [[ax, ay], [bx, by], [cx, cy], [dx, dy]] = places(corners) as [Point, Point, Point, Point];
  const [ux, uy, vx, vy] = [bx - cx, by - cy, dx - cx, dy - cy];
  const [wx, wy] = [ax - bx + cx - dx, ay - by + cy - dy];
  const det = ux * vy - vx * uy;
  const [g, h] = [(wx * vy - vx * wy) / det, (ux * wy - wx * uy) / det];
  return (u, v) => {
    const far = g * u + h * v + 1;
    return [
      ((bx - ax + g * bx) * u + (dx - ax + h * dx) * v + ax) / far,
      ((by - ay + g * by) * u + (dy - ay + h * dy) * v + ay) / far,
    ];
  };
}

/** Points that are given on a plane, for `cut`, `poly` and `ribbon`. */
export function laid(on: Plane, points: string): string {
  return points
    .trim()
    .split(/\s+/)
    .map((knot) => {
      const [[u, v]] = places(knot) as [Point];
      return `${on(u, v).map((value) => value.toFixed(1))}${knot.endsWith('!') ? '!' : ''}`;
    })
    .join(' ');
}

/** Where a point of a room lies on the picture: so many metres to the right of us, above the floor and away. */
export type Room = (right: number, up: number, away: number) => Point;

/** A room by the point where its floorboards would meet, the height of our eyes, and how large a metre is a metre away. */
export function room([x, y]: Point, eyes: number, metre: number): Room {
  return (right, up, away) => [x + (right * metre) / away, y - ((up - eyes) * metre) / away];
}

/** The plane between four points of a room, "right,up,away ...": upper left, upper right, lower right, lower left. */
export function side(of: Room, corners: string): Plane {
  return plane(standing(of, corners).join(' '));
}

/** Points of a room, "right,up,away ...", for `poly`. */
export function standing(of: Room, points: string): Point[] {
  return points
    .trim()
    .split(/\s+/)
    .map((point) => of(...(point.split(',').map(Number) as [number, number, number])));
}

/** What one sees of a box between two corners of a room: its near side, its top if we look down on it, and one flank. */
export function box(
  of: Room,
  [left, low, near]: readonly [number, number, number],
  [right, high, far]: readonly [number, number, number],
  colour: Colour,
  lift = 8,
): Piece {
  const face = (points: string) => poly(standing(of, points));
  const flank = of(left, low, near)[0] > of(left, low, far)[0] ? left : right;
  const above = of(left, high, near)[1] > of(left, high, far)[1];
  return group(
    sheet(
      face(`${flank},${high},${near} ${flank},${high},${far} ${flank},${low},${far} ${flank},${low},${near}`),
      darker(colour, flank === left ? 0.12 : 0.42),
      { lift },
    ),
    above &&
      sheet(
        face(`${left},${high},${far} ${right},${high},${far} ${right},${high},${near} ${left},${high},${near}`),
        lighter(colour, 0.14),
        { lift },
      ),
    sheet(
      face(`${left},${high},${near} ${right},${high},${near} ${right},${low},${near} ${left},${low},${near}`),
      darker(colour, 0.2),
      { lift },
    ),
  );
}

interface Courses {
  colour: Colour;
  rows: number;
  /** Length of a stone across the plane, on average. */
  long: number;
  /** Where stones show, with the reach of each spot on the picture; elsewhere the wall stays calm. Everywhere unless said. */
  spots?: readonly (readonly [x: number, y: number, reach: number])[];
  lift?: number;
}

/** Stones laid in rows on a plane. */
export function masonry(seed: number, on: Plane, { colour, rows, long, spots, lift = 3 }: Courses): Piece {
  const dice = new Dice(seed);
  const stones: Piece[] = [];
  for (let row = 0; row < rows; row++) {
    const [top, low] = [row / rows, (row + 1) / rows];
    const joint = 0.05 / rows;
    for (let at = -dice.roll() * long; at < 1;) {
      const wide = long * dice.roll(0.6, 1.5);
      const [left, right] = [Math.max(0, at + long * 0.02), Math.min(1, at + wide - long * 0.02)];
      at += wide;
      const nick = () => dice.roll(0, 0.09 / rows);
      const corners = [
        on(left, top + joint + nick()),
        on(right, top + joint + nick()),
        on(right, low - joint - nick()),
        on(left, low - joint - nick()),
      ];
      const [shade, luck, flat] = [dice.roll(-0.1, 0.2), dice.roll(), dice.roll()];
      if (right <= left || luck > seen(on((left + right) / 2, (top + low) / 2), spots)) continue;
      const tone = shade > 0 ? darker(colour, shade) : lighter(colour, -shade);
      stones.push(flat < 0.2 ? print(poly(corners), tone, 0.6) : sheet(poly(corners), tone, { lift, edge: 0.25 }));
    }
  }
  return group(...stones);
}

/** Boards that run across a plane, no two of one width or colour. They are butted `long` apart, on average. */
export function boards(seed: number, on: Plane, { colour, rows, long, lift = 2 }: Omit<Courses, 'spots'>): Piece {
  const dice = new Dice(seed);
  const planks: Piece[] = [];
  const widths = Array.from({ length: rows }, () => dice.roll(0.7, 1.3));
  const sum = widths.reduce((a, b) => a + b);
  let top = 0;
  for (const wide of widths) {
    const low = top + wide / sum;
    const joint = (low - top) * 0.025;
    for (let left = -dice.roll() * long; left < 1;) {
      const right = left + long * dice.roll(0.7, 1.4);
      const [from, to] = [Math.max(0, left + 0.002), Math.min(1, right - 0.002)];
      const shade = dice.roll(-0.1, 0.24);
      const tone = shade > 0 ? darker(colour, shade) : lighter(colour, -shade);
      const strip = (a: number, b: number, above: number, below: number) =>
        poly([on(a, above), on(b, above), on(b, below), on(a, below)]);
      const plank = [sheet(strip(from, to, top + joint, low - joint), tone, { lift, edge: 0.22 })];
      for (let i = 0; i < 3; i++) {
        const [at, start] = [top + (low - top) * dice.roll(0.15, 0.85), from + (to - from) * dice.roll(0, 0.5)];
        const thin = (low - top) * dice.roll(0.02, 0.05);
        const end = start + (to - start) * dice.roll(0.3, 0.9);
        plank.push(print(strip(start, end, at, at + thin), darker(tone, 0.35), 0.5));
      }
      // The first of a row can end before the plane begins.
      if (to > from) planks.push(...plank);
      left = right;
    }
    top = low;
  }
  return group(...planks);
}

function seen([x, y]: Point, spots: Courses['spots']): number {
  if (!spots) return 1;
  return Math.max(...spots.map(([atX, atY, reach]) => 1.5 * (1 - Math.hypot(x - atX, y - atY) / reach)));
}
