import { type Colour, darker, lighter, mix } from './colour';
import { type Point, cut, oval, places, ribbon } from './cut';
import { type Piece, group, pen, print, put, sheet } from './sheet';

// What is left of those who stayed too long.

/** Somebody's head, 130 high on 0, that is sorry to see us here. */
export function skull(bone: Colour, shade: Colour = darker(bone, 0.55), hollow: Colour = darker(bone, 0.93)): Piece {
  return group(
    sheet(cut('-28,-34! -50,-46 -58,-84 -34,-122 2,-130 38,-120 58,-84 50,-46 30,-34! 28,-4! 0,2 -26,-4!', 0.9), bone, {
      lift: 9,
      edge: 0.9,
    }),
    print(cut('30,-116! 58,-84 50,-46 30,-34! 28,-4! 6,0! 20,-40 38,-70', 0.9), shade, 0.5),
    print(cut('-8,-74! -12,-50 -30,-44 -46,-52! -48,-62 -28,-76', 0.9), hollow),
    print(cut('8,-74! 12,-50 30,-44 46,-52! 48,-62 28,-76', 0.9), hollow),
    pen('M-50-70Q-32-88-10-90M50-70Q32-88 10-90', shade, 4, 0.7),
    print(cut('0,-52! -9,-34 -2,-32! 0,-36 2,-32! 9,-34'), hollow),
    pen('M-20-18Q0-27 21-18M-12-22V-6M-4-24V-4M4-24V-4M12-22V-6', mix(shade, hollow, 0.6), 2.6),
  );
}

interface Pose {
  /** Elbow and hand, "x,y x,y": shoulders are at ±46,-142. */
  left: string;
  right: string;
  /** Knee and foot: the hips are at ±20,0. */
  legs: readonly [string, string];
  /** How far the head has sunk to the right, in degrees. */
  nod?: number;
}

/** A whole skeleton from the front, its hips on 0 and its crown at -236. */
export function skeleton(bone: Colour, { left, right, legs, nod = 0 }: Pose): Piece {
  const limb = (from: Point, way: string, thick: number) => {
    const [joint, end] = places(way) as [Point, Point];
    const one = (a: Point, b: Point, wide: number) => ribbon(`${a} ${b}`, `${wide} ${wide * 0.62} ${wide}`);
    return sheet(
      one(from, joint, thick) +
        one(joint, end, thick * 0.86) +
        [from, joint].map((at) => oval(...at, thick * 0.66)).join('') +
        oval(...end, thick * 0.72, thick * 0.9),
      bone,
      { lift: 6, edge: 0.7 },
    );
  };
  return group(
    limb([-20, 0], legs[0], 17),
    limb([20, 0], legs[1], 17),
    sheet(ribbon('0,8 0,-80 2,-168', '15 13 11'), darker(bone, 0.14), { lift: 5, edge: 0.6 }),
    sheet(cut('-40,-24 -24,-30 0,-14 24,-30 40,-24 34,4 14,18 0,10 -14,18 -34,4', 0.9), bone, { lift: 6, edge: 0.7 }),
    [0, 1, 2, 3, 4].map((i) => {
      const [top, wide] = [-138 + i * 18, [34, 42, 45, 42, 33][i]!];
      return [-1, 1].map((side) =>
        sheet(
          ribbon(
            `0,${top} ${side * wide * 0.7},${top - 3} ${side * wide},${top + 14} ${side * wide * 0.5},${top + 25}`,
            '8 9 8 4',
          ),
          side < 0 ? lighter(bone, 0.06) : darker(bone, 0.16),
          { lift: 5, edge: 0.7 },
        ),
      );
    }),
    sheet(ribbon('-50,-144 0,-150 50,-144', '10 8 10'), bone, { lift: 6, edge: 0.7 }),
    limb([-48, -142], left, 13),
    limb([48, -142], right, 13),
    put({ x: nod * 0.3, y: -160, scale: 0.62, turn: nod }, skull(bone)),
  );
}
