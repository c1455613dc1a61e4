import type { Colour } from './colour';
import { type Point, poly, rect } from './cut';
import { Dice } from './dice';
import { arch } from './house';
import { glow } from './light';
import { veil } from './magic';
import { type Piece, group, pen, put, sheet, within } from './sheet';

interface Gateway {
  /** The middle of its threshold. */
  x: number;
  y: number;
  width: number;
  height: number;
  light: Colour;
  /** How far it lights the room. */
  reach: number;
}

/** A doorway of worn stones that is full of humming light; it stands on the wall that is there. */
export function gateway(seed: number, { x, y, width, height, light, reach }: Gateway): Piece {
  const way = arch(x, y, width, height, 0.1);
  const half = width / 2;
  const [spring, stone] = [y - height + width * 0.6, width * 0.13];
  const count = 13;
  const block = (i: number) => (i % 2 ? '#a58ca2' : '#94798f');
  return group(
    sheet(way, '#2a4a70', { lift: 1, edge: 0 }),
    within(way, veil(seed, { x: x - half, y: y - height, width, height }, light, reach)),
    pen(way, '#e8f8ff', 7, 0.8),
    Array.from({ length: count }, (_, i) => {
      const angle = Math.PI * (1.03 + (i * 0.94) / (count - 1));
      const at = {
        x: x + Math.cos(angle) * (half + stone * 0.7),
        y: spring + Math.sin(angle) * (half * 1.2 + stone * 0.6),
      };
      const wide = ((half + stone) * Math.PI) / count / 2;
      return put(
        { ...at, turn: (angle * 180) / Math.PI + 90 },
        sheet(
          poly([
            [-wide * 1.06, -stone * 0.8],
            [wide * 1.06, -stone * 0.8],
            [wide * 0.84, stone * 0.8],
            [-wide * 0.84, stone * 0.8],
          ]),
          block(i),
          { lift: 8, edge: 0.6 },
        ),
      );
    }),
    [-1, 1].map((side) => {
      const high = (y - spring) / 5;
      return [0, 1, 2, 3, 4].map((i) =>
        sheet(
          rect(x + side * (half + stone * 0.7) - stone * 0.8, spring + 8 + i * high, stone * 1.6, high - 3),
          block(i),
          { lift: 8, edge: 0.6 },
        ),
      );
    }),
  );
}

/** Shafts of light that fan out from a place through the air of a room. */
export function fan(seed: number, x: number, y: number, reach: number, colour: Colour, strength = 0.5): Piece {
  const dice = new Dice(seed);
  const shafts = Array.from({ length: 15 }, (_, i) => {
    const [angle, wide] = [((i + dice.roll(-0.25, 0.25)) / 15) * Math.PI * 2, dice.roll(0.05, 0.13)];
    const tip = (turn: number): Point => [x + Math.cos(turn) * reach * 1.2, y + Math.sin(turn) * reach * 1.2];
    return (part: number) => poly([[x, y], tip(angle - wide * part), tip(angle + wide * part)]);
  });
  // Each in several widths, so that it has no edge.
  return group(
    [1.7, 1.4, 1.1, 0.8, 0.5].map((part) =>
      within(shafts.map((shaft) => shaft(part)).join(''), glow(x, y, reach, colour, strength / 6)),
    ),
  );
}
