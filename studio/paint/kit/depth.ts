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

function seen([x, y]: Point, spots: Courses['spots']): number {
  if (!spots) return 1;
  return Math.max(...spots.map(([atX, atY, reach]) => 1.5 * (1 - Math.hypot(x - atX, y - atY) / reach)));
}
