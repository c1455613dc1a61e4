/*
 * Draws weather as ribbon paths printed without edge or shadow. Both functions take their chance
 * from one `Dice` made from the seed, so an extra or moved roll shifts all that is rolled after
 * it. Rain gathers its drops by nearness into a few paths; lightning grows one path by recursion
 * and lays lights around its middle.
 */
import { type Colour, lighter } from './colour';
import { type Point, ribbon } from './cut';
import { Dice } from './dice';
import { glow, lamp } from './light';
import { type Piece, group, print } from './sheet';

/** Rain that falls to the left, in front of all that is painted earlier: `count` drops, each up to `long`. */
export function rain(seed: number, count: number, long: number, colour: Colour, slant = 0.24): Piece {
  const dice = new Dice(seed);
  const strokes = ['', '', ''];
  for (let i = 0; i < count; i++) {
    const [x, y, near] = [dice.roll(-60, 2100), dice.roll(-120, 1080), dice.roll(0.4, 1)];
    const fall = long * near;
    const thick = (1 + near * 1.6).toFixed(1);
    // 2.99 instead of 3 keeps the index at 2 even for a `near` of 1. Nearer drops land in the path
    // that is printed more strongly.
    strokes[Math.floor(near * 2.99)] += ribbon(`${x},${y} ${x - fall * slant},${y + fall}`, `0 ${thick} 0`);
  }
  return group(strokes.map((path, i) => path && print(path, colour, 0.16 + i * 0.16)));
}

/** A flash from "x, y" down to "x, y", with its branches and the light that it throws on everything. */
export function lightning(seed: number, from: Point, to: Point, colour: Colour = '#dfe6ff', reach = 1500): Piece {
  const dice = new Dice(seed);
  const fork = ([x, y]: Point, [toX, toY]: Point, thick: number, branches: number): string => {
    const steps = Math.max(3, Math.round(Math.hypot(toX - x, toY - y) / 46));
    const knots = Array.from({ length: steps + 1 }, (_, i): Point => {
      // Both ends stay exact, so the bolt meets its target and a branch starts on its parent's
      // knot.
      const loose = i === 0 || i === steps ? 0 : 1;
      return [
        x + ((toX - x) * i) / steps + dice.roll(-24, 24) * loose,
        y + ((toY - y) * i) / steps + dice.roll(-12, 12) * loose,
      ];
    });
    let path = knots
      .slice(1)
      .map((knot, i) => {
        // Each piece ends as wide as the next begins: with 3 steps and `thick` 15, 16 to 12.25 to
        // 8.5 to 4.75.
        const [thin, wide] = [thick * (1 - (i + 1) / (steps + 1)) + 1, thick * (1 - i / (steps + 1)) + 1];
        return ribbon(`${knots[i]!} ${knot}`, `${wide} ${thin}`);
      })
      .join('');
    for (let i = 0; i < branches; i++) {
      const [startX, startY] = knots[Math.floor(((i + 0.6) / (branches + 0.6)) * steps)]!;
      const out = (i % 2 ? 1 : -1) * dice.roll(0.25, 0.6) * (toY - startY);
      // Depth is bounded by `branches`: 3 gives each branch one twig, and twigs get none.
      path += fork(
        [startX, startY],
        [startX + out, startY + dice.roll(0.5, 0.8) * (toY - startY)],
        thick * 0.4,
        branches > 2 ? 1 : 0,
      );
    }
    return path;
  };
  const bolt = fork(from, to, 15, 3);
  const middle: Point = [(from[0] + to[0]) / 2, (from[1] + to[1]) / 2];
  return group(
    glow(...middle, reach * 0.5, colour, 0.5),
    glow(...middle, reach * 0.16, colour, 0.6, reach * 0.3),
    print(bolt, lighter(colour, 0.2)),
    lamp(...middle, reach, colour, 0.9),
  );
}
