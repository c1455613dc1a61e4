import type { Point } from './cut';

/** Steps from one point to another, for what is bent at joints. */

export function between(from: Point, to: Point, part: number): Point {
  return [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part];
}

/** The way from one point to another, 1 long. */
export function way([x, y]: Point, [u, v]: Point): Point {
  const length = Math.hypot(u - x, v - y) || 1;
  return [(u - x) / length, (v - y) / length];
}

/** A point to the right of another, for whoever walks that way, and further on. */
export function beside([x, y]: Point, [u, v]: Point, right: number, on = 0): Point {
  return [x - v * right + u * on, y + u * right + v * on];
}

/** How sharply the second way turns off the first: 1 is a right angle to the right. */
export function turning([x, y]: Point, [u, v]: Point): number {
  return x * v - y * u;
}

/** In degrees clockwise from straight up. */
export function angle([x, y]: Point, [u, v]: Point): number {
  return (Math.atan2(u - x, y - v) * 180) / Math.PI;
}
