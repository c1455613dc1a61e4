/*
 * Turns the joints of an arm and the description of a hand into outlines and pieces, either as
 * flesh or as bones. Hand points are first carried into the picture by `at`, then widened around
 * their line into fingers, palm, nails or claws. Outlines of flesh all pass through `outline`,
 * which gives them one direction, so that arm, palm and spread fingers can be joined into a single
 * sheet. Both ways of drawing return the same three parts, which leaves their layering to the
 * caller.
 */
import { type Colour, mix } from '../colour';
import { type Point, cut, places, ribbon, stroke } from '../cut';
import { type Piece, type Pieces, group, pen, print, sheet, within } from '../sheet';
import { beside, between, turning, way } from '../steps';
import type { Hand } from './gestures';

/** What `arm` is made of: flesh or bones. */

export type Joints = [shoulder: Point, elbow: Point, wrist: Point];
/** From a point of the hand to one of the picture. */
export type Placing = (point: Point) => Point;

/**
 * Kept apart so that something held can be laid between them. For flesh, `thumb` is filled only
 * when it is tucked; otherwise the thumb belongs to the outline in `rest`.
 */
interface Parts {
  fingers: Piece;
  rest: Piece;
  thumb: Pieces;
}

interface Skin {
  skin: Colour;
  glove?: Colour;
  claws?: Colour;
}

const THUMB = 22;
/**
 * Widths in the order of `Hand.fingers`, from the little one to the first.
 */
const FINGERS = [17, 19, 20, 19.5];

/** `bare` is the outline of the arm, so that it is one sheet with the hand. */
export function flesh(bare: string, hand: Hand, at: Placing, { skin, glove, claws }: Skin): Parts {
  const tone = glove ?? skin;
  // The scale of `at`, measured on a step of 1 along the hand; if it doubles everything, the thumb
  // becomes 44 wide. This supposes that `at` scales alike in all directions.
  const size = Math.hypot(at([0, 1])[0] - at([0, 0])[0], at([0, 1])[1] - at([0, 0])[1]);
  const fingers = hand.fingers.map((points, i) => ({ line: moved(points, at), width: FINGERS[i] * size }));
  const thumb = digit(moved(hand.thumb, at), THUMB * size);
  // Fingers that lie apart join the palm's outline; the `fingers` part then holds claws at most.
  const apart = hand.lie === 'apart' ? fingers.map(({ line, width }) => digit(line, width)).join('') : '';
  const palm = outline(moved(hand.palm, at)) + apart + (hand.tucked ? '' : thumb);
  // Nails show on the back of a bare hand without claws. On fingers that lie apart they are
  // printed after the palm, which would cover them otherwise.
  const nails = hand.back && !glove && !claws && mix(skin, '#ffffff', 0.42);
  const smooth = { lift: 5, edge: 0.15 };
  return {
    fingers: group(
      fingers.map(({ line, width }, i) => [
        claws && sheet(claw(line, width), claws, { lift: 3 }),
        !apart && sheet(digit(line, width), mix(tone, shadeOf(tone), 0.3 - i * 0.1), { lift: 3, edge: 0.15 }),
        !apart && nails && print(nail(line, width), nails, 0.7),
      ]),
    ),
    rest: group(
      claws && sheet(claw(moved(hand.thumb, at), THUMB * size), claws, { lift: 3 }),
      glove ? [sheet(bare, skin, smooth), sheet(palm, glove, smooth)] : sheet(bare + palm, skin, smooth),
      hand.lie !== 'before' && [
        within(palm, farEdge(at, shadeOf(tone))),
        pen(lines(hand, at), shadeOf(tone), 2.4, 0.6),
      ],
      apart && nails && print(fingers.map(({ line, width }) => nail(line, width)).join(''), nails, 0.7),
    ),
    thumb: hand.tucked && sheet(thumb, tone, { lift: 4, edge: 0.15 }),
  };
}

export function skeleton([shoulder, elbow, wrist]: Joints, hand: Hand, at: Placing, colour: Colour): Parts {
  const low = way(elbow, wrist);
  const dim = (part: number) => mix(colour, shadeOf(colour), part);
  const phalanges = (points: string, width: number, tone: Colour) => {
    // Each finger gets an extra point near the wrist, at 9, 3, -3 and -9, so that its first bone
    // runs through the palm. Bones thin by 1 from joint to joint.
    const joints = places(moved(points, at));
    return joints.slice(1).map((joint, i) => bone(joints[i], joint, width - i, tone));
  };
  return {
    fingers: group(hand.fingers.map((points, i) => phalanges(`${9 - i * 6},-10 ${points}`, 12, dim(0.3 - i * 0.1)))),
    rest: group(
      bone(shoulder, elbow, 24, colour),
      bone(beside(elbow, low, 9), beside(wrist, low, 7), 15, dim(0.25)),
      bone(beside(elbow, low, -9), beside(wrist, low, -7), 16, colour),
    ),
    thumb: group(phalanges(hand.thumb, 14, colour)),
  };
}

/** Hands differ less than arms. */
export function handSize(thick: number): number {
  // A `thick` of 1.5 gives 1.1. The wrist in `limb` uses the same factor, so that arm and hand
  // meet.
  return 0.8 + 0.2 * thick;
}

/** An arm, full below the shoulder and below the elbow. `widths` are those of shoulder, elbow and wrist. */
export function limb([shoulder, elbow, wrist]: Joints, thick = 1, widths = [66, 52, 34]): string {
  const [a, b, c] = widths.map((width, i) => (width / 2) * (i < 2 ? thick : handSize(thick)));
  const [up, low] = [way(shoulder, elbow), way(elbow, wrist)];
  const bent = turning(up, low);
  // 1 for a straight arm, 0 for a right angle, below 0 when it folds back. At a right angle the
  // crease lies b / 0.71 from the elbow, about 1.41 b; the floor of 0.5 keeps it within 2 b.
  const straight = up[0] * low[0] + up[1] * low[1];
  const bow = way([0, 0], [up[0] + low[0], up[1] + low[1]]);
  const corner = (side: number) => {
    // An arm folded back onto itself also has a small `bent`, so `straight` has to tell the two
    // apart.
    if (Math.abs(bent) < 0.25 && straight > 0) return [beside(elbow, bow, b * side).join()];
    // Inside, the two halves meet in a crease; outside, the bone has two corners.
    if (side * bent > 0)
      return [`${beside(elbow, bow, (b * side) / Math.max(0.5, Math.sqrt((1 + straight) / 2))).join()}!`];
    // Grows with the bend: at a right angle it equals b, and the corners lie 0.3 b beyond the
    // elbow and 0.2 b before it.
    const out = b * (1 - straight);
    return [beside(elbow, up, b * side, out * 0.3).join(), beside(elbow, low, b * side, out * -0.2).join()];
  };
  const edge = (side: number) => [
    beside(shoulder, up, a * side).join(),
    beside(between(shoulder, elbow, 0.45), up, a * 0.98 * side).join(),
    ...corner(side),
    beside(between(elbow, wrist, 0.3), low, b * (side * bent > 0 ? 1.08 : 1) * side).join(),
    beside(between(elbow, wrist, 0.7), low, (b * 0.34 + c * 0.66) * side).join(),
    `${beside(wrist, low, c * side).join()}!`,
  ];
  // Down one side and back up the other, hence the reversal; without it the outline would cross
  // itself. The first point rounds off the shoulder.
  return outline([beside(shoulder, up, 0, -a * 0.9).join(), ...edge(1), ...edge(-1).toReversed()].join(' '));
}

/** A finger, angular at its joints. */
function digit(line: string, width: number): string {
  const joints = places(line);
  const last = joints.length - 1;
  const tip = way(joints[last - 1], joints[last]);
  const edge = (side: number) => [
    // Round where it begins: a folded finger shows its knuckle.
    beside(joints[0], way(joints[0], joints[1]), width * 0.3 * side, width * -0.34).join(),
    ...joints.map((joint, i) => {
      // The direction at a joint runs from the one before to the one after, which shares the bend
      // between both bones. The four widths below allow for no more than four joints.
      const along = way(joints[Math.max(0, i - 1)], joints[Math.min(last, i + 1)]);
      return beside(joint, along, width * [0.52, 0.55, 0.49, 0.41][i] * side).join();
    }),
    beside(joints[last], tip, width * 0.2 * side, width * 0.36).join(),
  ];
  return outline([...edge(1), ...edge(-1).toReversed()].join(' '));
}

function claw(line: string, width: number): string {
  const [from, to] = places(line).slice(-2);
  const along = way(from, to);
  // Straight on from the fingertip, then off to one side, narrowing to nothing.
  const hook = [to, beside(to, along, 0, width * 0.9), beside(to, along, width * 0.3, width * 1.9)];
  return ribbon(hook.join(' '), `${width * 0.8} ${width * 0.55} 0`);
}

function bone(from: Point, to: Point, width: number, colour: Colour): Piece {
  // Stops 4% short of both joints, so that neighbouring bones show a gap. The widths swell to 1.25
  // near the ends and shrink to 0.6 between them.
  const line = [between(from, to, 0.04), between(from, to, 0.5), between(from, to, 0.96)];
  const widths = [0.7, 1.25, 0.7, 0.6, 0.6, 0.7, 1.25, 0.7].map((part) => part * width);
  return sheet(ribbon(line.join(' '), widths.join(' ')), colour, { lift: 4 });
}

function nail(line: string, width: number): string {
  const [from, to] = places(line).slice(-2);
  const along = way(from, to);
  const corner = (side: number, on: number) => beside(to, along, width * side, width * on).join();
  return cut(
    `${corner(-0.24, -0.2)}! ${corner(-0.22, 0.16)} ${corner(0, 0.32)} ${corner(0.22, 0.16)} ${corner(0.24, -0.2)}!`,
  );
}

/** The edge of the hand lies in the shade, if it is turned away from the upper left. */
function farEdge(at: Placing, shade: Colour): Piece {
  const [[x, y], [u, v]] = [at([0, 0]), at([1, 0])];
  const edge = print(cut(moved('9,8! 14,-30 24,-72! 36,-66! 35,-30 17,8!', at), 0.7), shade, 0.5);
  // Decided while drawing, because only then is the matrix of everything around the hand known.
  // The sum is above 0 when the side away from the thumb points to the lower right: an upright,
  // unturned hand gets the shade, one turned upside down does not.
  return (pass) => {
    const [xx, xy, yx, yy] = pass.matrix;
    const away = (xx + yx) * (u - x) + (xy + yy) * (v - y);
    return away > 0 ? edge(pass) : '';
  };
}

/** Those of a palm, or the hollows between the knuckles. */
function lines({ back, fingers }: Hand, at: Placing): string {
  const knuckles = fingers.map((finger) => places(finger)[0]);
  const hollows = knuckles.slice(1).map((knuckle, i) => {
    // Halfway between neighbours: knuckles at 26,-52 and 13,-62 give 19.5,-57.
    const [x, y] = between(knuckle, knuckles[i], 0.5);
    return `${x},${y - 10} ${x - 1},${y + 4}`;
  });
  const strokes = back ? hollows : ['-30,-62 -8,-54 12,-52 30,-58', '-17,-10 -4,-24 0,-38 -8,-50'];
  return strokes.map((line) => stroke(moved(line, at))).join('');
}

/** Points in the way that `cut` reads them, moved with their corners. */
function moved(points: string, at: Placing): string {
  // Only the pairs of numbers are replaced, so each `!` stays with its point.
  return points.replace(/(-?[\d.]+),(-?[\d.]+)/g, (_, x, y) => at([Number(x), Number(y)]).join());
}

/** Always cut the same way round, so that outlines that overlap are one sheet. */
function outline(points: string): string {
  const corners = places(points);
  const area = corners.reduce((sum, corner, i) => sum + turning(corner, corners[(i + 1) % corners.length]), 0);
  // The sign of the area tells the direction. A mirrored `at` reverses it, and the points are then
  // read backwards, each keeping its `!`; they must be separated by single spaces.
  return cut(area > 0 ? points : points.split(' ').toReversed().join(' '), 0.75);
}

function shadeOf(skin: Colour): Colour {
  return mix(skin, '#4a1d3a', 0.45);
}
