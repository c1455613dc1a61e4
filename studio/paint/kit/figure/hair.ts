/*
 * Draws plaits and ribbons as layered pieces, with lights and shades derived from the colours
 * passed in. A plait reads its string of points as a line of stretches, sets strands along them
 * that lean to either side in turn, and closes with a tassel; the two ribbons are fixed shapes
 * around 0. What stands later in a group lies over what stands earlier, so the order of the pieces
 * matters.
 */
import { type Colour, darker, lighter } from '../colour';
import { cut, places, ribbon } from '../cut';
import { type Piece, group, print, put, sheet } from '../sheet';

/** A plait along "x,y x,y", from the head to the tassel. */
export function plait(points: string, width: number, colour: Colour, tie: Colour): Piece {
  const line = places(points);
  const strands: Piece[] = [];
  line.slice(1).forEach(([x, y], i) => {
    const [fromX, fromY] = line[i]!;
    // Strands stand about 0.56 of the width apart: at width 50, a stretch of 140 gets 140 / 28 =
    // 5. Two equal points still get one.
    const count = Math.max(1, Math.round(Math.hypot(x - fromX, y - fromY) / (width * 0.56)));
    // A strand is drawn running downwards, so 90 is taken off: a stretch straight down has the
    // angle 90 and needs no turn.
    const turn = (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI - 90;
    for (let k = 0; k < count; k++) {
      // Counted over the whole plait and not per stretch, so that the sides go on alternating
      // across a joint.
      const side = strands.length % 2 ? 1 : -1;
      const at = { x: fromX + ((x - fromX) * k) / count, y: fromY + ((y - fromY) * k) / count, turn };
      // Tapers from 1 at the head towards 0.7 at the tassel; halfway along a line of two points it
      // is 0.85.
      const thick = 1 - (0.3 * (i + k / count)) / (line.length - 1);
      strands.push(put({ ...at, scale: (width / 100) * thick, stretch: side }, strand(colour, side)));
    }
  });
  // The tassel follows the last stretch, so the line needs two points or more.
  const [[x, y], [beforeX, beforeY]] = [line.at(-1)!, line.at(-2)!];
  const turn = (Math.atan2(y - beforeY, x - beforeX) * 180) / Math.PI - 90;
  const tassel = put(
    { x, y, turn, scale: (width / 100) * 0.78 },
    sheet(cut('-20,0! -36,50 -26,110! -8,92! 4,120! 14,90! 30,104! 34,46 20,0!'), colour, { lift: 5 }),
    sheet(cut('-26,-12! 26,-12! 24,16! -24,16!', 0.4), tie, { lift: 6 }),
  );
  return group(...strands, tassel);
}

function strand(colour: Colour, side: number): Piece {
  const tone = side < 0 ? lighter(colour, 0.06) : darker(colour, 0.14);
  return group(
    sheet(cut('30,-34! -10,-36 -44,-12 -50,24 -30,58! 10,50 38,24!', 0.9), tone, { lift: 5 }),
    print(ribbon('10,-24 -28,-6 -36,24', '0 9 0'), lighter(colour, 0.3), 0.6),
  );
}

/** A ribbon tied into a bow around 0, 200 wide. */
export function bow(colour: Colour): Piece {
  const loop = (side: number) => [
    sheet(
      cut(
        `${side * 8},-6! ${side * 50},-58 ${side * 104},-60! ${side * 112},-10 ${side * 98},40! ${side * 50},34 ${side * 8},12!`,
      ),
      colour,
      {
        lift: 8,
      },
    ),
    print(
      cut(`${side * 14},0! ${side * 54},-22 ${side * 92},-20! ${side * 88},14 ${side * 52},14`),
      darker(colour, 0.42),
    ),
    print(ribbon(`${side * 16},-10 ${side * 54},-46 ${side * 98},-50`, '0 8 0'), lighter(colour, 0.3), 0.8),
  ];
  // Tails first, then the loops, then the knot, which hides where both loops begin: they start 8
  // from the middle, and it reaches about 20.
  return group(
    sheet(cut('-6,6! -50,54 -62,96! -40,88! -28,104! -2,50!'), darker(colour, 0.2), { lift: 5 }),
    sheet(cut('4,6! 44,46 66,84! 42,82! 34,102! 2,52!'), darker(colour, 0.26), { lift: 5 }),
    loop(-1),
    loop(1),
    sheet(cut('-20,-20! 0,-26 20,-18! 22,16! 0,22 -20,18!'), lighter(colour, 0.08), { lift: 7 }),
  );
}

/** The same ribbon, come undone: it falls from 0 to both sides like a hound's ears. */
export function undoneBow(colour: Colour): Piece {
  return group(
    sheet(ribbon('-8,0 -76,8 -124,70 -128,160 -158,226', '30 38 44 42 34'), colour, { lift: 7 }),
    print(ribbon('-30,-2 -86,18 -116,80', '0 9 0'), lighter(colour, 0.3), 0.8),
    sheet(ribbon('8,0 70,4 112,50 122,130 104,200 128,262', '30 38 44 42 40 32'), darker(colour, 0.2), { lift: 7 }),
  );
}
