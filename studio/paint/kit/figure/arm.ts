import { type Colour, darker } from '../colour';
import { type Point, cut, places, ribbon } from '../cut';
import { type Piece, type Pieces, group, pen, put, sheet, within } from '../sheet';
import { angle, beside, between, way } from '../steps';
import { cloth } from './cloth';
import { type Gesture, type Hand, gestures, upright } from './gestures';
import { type Joints, type Placing, flesh, handSize, limb, skeleton } from './limb';

interface Look {
  skin: Colour;
  sleeve?: Colour;
  /** How much of the arm the sleeve covers: 0.94, all but the wrist; 0.5 ends at the elbow. */
  covers?: number;
  /** How wide the sleeve opens: 1 is tight, 2.5 a witch's. */
  flare?: number;
  glove?: Colour;
  claws?: Colour;
  /** Nothing but bones, in the colour of `skin`. */
  bones?: boolean;
  /** 1 for most, 0.8 for a girl, 1.4 for a knight. */
  thick?: number;
  /** What the hand holds, upright and with its grip at 0, and how that leans in the picture. */
  holds?: Pieces;
  lean?: number;
  /** How far the hand is bent at the wrist, in degrees clockwise. */
  bend?: number;
  /** The thumb is above, or towards the body. Not so here. */
  turned?: boolean;
  /** A rope, a bracelet, an iron: it lies across an arm that points up, its middle at 0. */
  wrist?: Pieces;
}

/**
 * An arm that does something, through the points "shoulder elbow wrist", in the measures of a figure. Without an elbow
 * it bends by itself, downwards.
 */
export function arm(points: string, gesture: Gesture, look: Look): Piece {
  const given = places(points);
  const [shoulder, wrist] = [given[0], given[given.length - 1]];
  const joints: Joints = [shoulder, given.length > 2 ? given[1] : bentElbow(shoulder, wrist), wrist];
  const { skin, sleeve, glove, thick = 1, holds, lean = 0, bend = 0 } = look;
  const along = angle(joints[1], wrist);
  const [pose, turn]: [Hand, number] =
    holds && gesture === 'hold' ? gripping(along + bend, lean) : [gestures[gesture], along + bend];
  const side = thumbSide(shoulder, wrist, turn) * (look.turned ? -1 : 1);
  const at = placing(wrist, turn, side, handSize(thick));
  const { fingers, rest, thumb } = look.bones
    ? skeleton(joints, pose, at, skin)
    : flesh(limb(joints, thick), pose, at, look);
  return group(
    pose.lie !== 'before' && fingers,
    rest,
    sleeve && cladding(joints, sleeve, look),
    glove && gauntlet(joints, glove, thick),
    look.wrist && put({ x: wrist[0], y: wrist[1], turn: along }, look.wrist),
    holds && held(holds, at(pose.grip ?? [0, -80]), lean),
    pose.lie === 'before' && fingers,
    thumb,
  );
}

/** A hand alone, for what is near us: its wrist is at 0, it points up, and its thumb is on the left. */
export function hand(gesture: Gesture, skin: Colour): Piece {
  const { fingers, rest, thumb } = flesh('', gestures[gesture], (point) => point, { skin });
  return gestures[gesture].lie === 'before' ? group(rest, fingers, thumb) : group(fingers, rest, thumb);
}

function held(thing: Pieces, [x, y]: Point, lean: number): Piece {
  return put({ x, y, turn: lean }, thing);
}

/** The hold that suits what is held: across the hand, or up along it. */
function gripping(turn: number, lean: number): [Hand, number] {
  const across = nearest(lean + 90, turn);
  return Math.abs(across - turn) < 56 ? [gestures.hold, across] : [upright, nearest(lean, turn)];
}

/** A line has two directions: the one that is closer. */
function nearest(line: number, to: number): number {
  return line + 180 * Math.round((to - line) / 180);
}

function bentElbow(shoulder: Point, wrist: Point): Point {
  const [upper, lower] = [220, 205];
  const far = Math.hypot(wrist[0] - shoulder[0], wrist[1] - shoulder[1]);
  const on = Math.min((far + (upper ** 2 - lower ** 2) / far) / 2, (far * upper) / (upper + lower));
  const out = Math.sqrt(Math.max(0, upper ** 2 - on ** 2)) * (far < upper + lower ? 1 : 0);
  return beside(shoulder, way(shoulder, wrist), wrist[0] < shoulder[0] ? -out : out, on);
}

/** The thumb is above, or towards the body. */
function thumbSide(shoulder: Point, wrist: Point, turn: number): number {
  const radians = (turn * Math.PI) / 180;
  return Math.sin(radians) - Math.cos(radians) * 0.5 * Math.sign(shoulder[0] - wrist[0]) < 0 ? -1 : 1;
}

function placing([x, y]: Point, turn: number, side: number, size: number): Placing {
  const [sin, cos] = [Math.sin((turn * Math.PI) / 180) * size, Math.cos((turn * Math.PI) / 180) * size];
  return ([u, v]) => [x + u * side * cos - v * sin, y + u * side * sin + v * cos];
}

function cladding(
  [shoulder, elbow, wrist]: Joints,
  colour: Colour,
  { thick = 1, covers = 0.94, flare = 1 }: Look,
): Piece {
  const long = covers > 0.5;
  const end = long ? between(elbow, wrist, covers * 2 - 1) : between(shoulder, elbow, covers * 2);
  const joints: Joints = [shoulder, long ? elbow : between(shoulder, end, 0.5), end];
  const [open, low] = [25 * flare * handSize(thick), way(joints[1], end)];
  const path = limb(joints, thick, [86, 74, 50 * flare]);
  const rim = [
    beside(end, low, open),
    beside(end, low, 0, open * 0.36),
    beside(end, low, -open),
    beside(end, low, 0, -9),
  ];
  return group(
    sheet(cut(rim.join(' '), 1), darker(colour, 0.55), { lift: 4, edge: 0 }),
    cloth(path, colour, { shade: 0.2, lift: 8, edge: 0.2 }),
    long && within(path, creases(joints, thick, darker(colour, 0.28))),
    pen(
      `M${beside(end, low, open, -13).join(' ')}L${beside(end, low, -open, -13).join(' ')}`,
      darker(colour, 0.4),
      3,
      0.7,
    ),
  );
}

/** Two, from the inside of the elbow to where the bone pulls. */
function creases([shoulder, elbow, end]: Joints, thick: number, colour: Colour): Pieces {
  const [back, on] = [way(elbow, shoulder), way(elbow, end)];
  const open = Math.hypot(back[0] + on[0], back[1] + on[1]) / 2;
  if (open < 0.1) return false;
  const inwards = way([0, 0], [back[0] + on[0], back[1] + on[1]]);
  const deep = (38 * thick) / Math.max(0.5, Math.sqrt(1 - open ** 2));
  const inside: Point = [elbow[0] + inwards[0] * deep, elbow[1] + inwards[1] * deep];
  return [back, on].map(([x, y], i) => {
    const from: Point = [inside[0] + x * 16, inside[1] + y * 16];
    const to: Point = [elbow[0] + x * 34 - inwards[0] * 8, elbow[1] + y * 34 - inwards[1] * 8];
    return sheet(ribbon(`${from} ${between(from, to, 0.5)} ${to}`, i ? '0 9 5 0' : '0 11 6 0'), colour, {
      lift: 3,
      edge: 0.1,
    });
  });
}

/** The stiff end of a glove. */
function gauntlet([, elbow, wrist]: Joints, colour: Colour, thick: number): Piece {
  const [low, end] = [way(elbow, wrist), between(wrist, elbow, 0.36)];
  const corners = [
    beside(wrist, low, 21 * thick, 8),
    beside(wrist, low, -21 * thick, 8),
    beside(end, low, -42 * thick),
    beside(end, low, 42 * thick),
  ];
  return sheet(cut(`${corners.join('! ')}!`, 0.4), darker(colour, 0.15), { lift: 8, edge: 0.2 });
}
