import { type Colour, darker, lighter, mix } from './colour';
import { cut, oval, poly, rect } from './cut';
import { Dice } from './dice';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from './sheet';

/** Walls and what opens them. A wall is a path, so that it can have any shape. */

/** Boards that run upright or lie, no two of quite the same brown. */
export function planks(
  seed: number,
  path: string,
  wood: Colour,
  { from = 0, to = 1920, width = 90, lying = false } = {},
): Piece {
  const dice = new Dice(seed);
  const boards: Piece[] = [];
  for (let at = from; at < to;) {
    const wide = width * dice.roll(0.75, 1.25);
    const tone = dice.roll() < 0.5 ? darker(wood, dice.roll(0, 0.16)) : lighter(wood, dice.roll(0, 0.07));
    const board = lying ? rect(-20, at, 1960, wide) : rect(at, -20, wide, 1120);
    const [x, y] = [dice.roll(0, 1920), dice.roll(0, 1080)];
    const knot = lying
      ? pen(`M${x - 60} ${at + wide / 2}q60 ${dice.roll(-9, 9)} 150 0`, darker(tone, 0.3), 2.5, 0.5)
      : pen(`M${at + wide / 2} ${y - 60}q${dice.roll(-9, 9)} 60 0 150`, darker(tone, 0.3), 2.5, 0.5);
    boards.push(sheet(board, tone, { lift: 2, edge: 0.18 }), knot);
    at += wide;
  }
  return group(sheet(path, wood), within(path, boards));
}

/** Plaster with patches where it has come off, and a course of stones showing there. */
export function plaster(
  seed: number,
  path: string,
  colour: Colour,
  patches: [x: number, y: number, size: number][] = [],
): Piece {
  const dice = new Dice(seed);
  return group(
    sheet(path, colour),
    within(
      path,
      patches.map(([x, y, size]) => {
        const edge = Array.from({ length: 9 }, (_, i) => {
          const away = size * dice.roll(0.6, 1.1);
          return `${x + Math.cos(i * 0.7) * away * 1.5},${y + Math.sin(i * 0.7) * away}${dice.roll() < 0.5 ? '!' : ''}`;
        });
        const hole = cut(edge.join(' '), 0.7);
        return group(
          print(hole, darker(colour, 0.42)),
          within(
            hole,
            stones(
              seed + x,
              { x: x - size * 2, y: y - size * 1.3, width: size * 4, height: size * 2.6 },
              mix(colour, '#7a5a4c', 0.55),
              size * 0.36,
            ),
          ),
        );
      }),
    ),
  );
}

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Courses of cut stones, a joint wide apart; put them on a darker sheet, or within a path. */
export function stones(seed: number, { x, y, width, height }: Box, colour: Colour, course = 60, lift = 3): Piece {
  const dice = new Dice(seed);
  const laid: Piece[] = [];
  for (let top = y, row = 0; top < y + height; row++) {
    const high = course * dice.roll(0.85, 1.15);
    for (let left = x - (row % 2) * course; left < x + width;) {
      const wide = course * dice.roll(1.2, 2.4);
      const nick = () => dice.roll(0, course * 0.09);
      const stone = poly([
        [left + 2 + nick(), top + 2 + nick()],
        [left + wide - 2 - nick(), top + 2 + nick()],
        [left + wide - 2 - nick(), top + high - 2 - nick()],
        [left + 2 + nick(), top + high - 2 - nick()],
      ]);
      const tone = dice.roll() < 0.6 ? darker(colour, dice.roll(0, 0.22)) : lighter(colour, dice.roll(0, 0.1));
      laid.push(sheet(stone, tone, { lift, edge: 0.22 }));
      left += wide;
    }
    top += high;
  }
  return group(...laid);
}

/**
 * A pointed or round arch as a path: its foot at `y`, its crown at `y - height`. One with a width below 0 runs the other
 * way round, so that it cuts a hole into another.
 */
export function arch(x: number, y: number, width: number, height: number, point = 0.2): string {
  const wide = Math.abs(width);
  const [left, right, spring] = [x - width / 2, x + width / 2, y - height + wide * (0.5 + point)];
  const top = y - height;
  return (
    `M${left} ${y}V${spring}C${left} ${spring - wide * 0.36} ${x - width * (0.28 - point * 0.6)} ${top + wide * point * 0.35} ${x} ${top}` +
    `C${x + width * (0.28 - point * 0.6)} ${top + wide * point * 0.35} ${right} ${spring - wide * 0.36} ${right} ${spring}V${y}Z`
  );
}

/** The stone frame of an arch, `thick` wide. */
export function moulding(x: number, y: number, width: number, height: number, point: number, thick: number): string {
  return arch(x, y, width + thick * 2, height + thick, point) + arch(x, y, -width, height, point);
}

/** A wall across the picture with a way through it, down to `low`, so that walls can stand one behind the other. */
export function archedWall(x: number, y: number, width: number, height: number, point = 0.2, low = 1100): string {
  return `M-20-20V${low}H1940V-20Z${arch(x, y, width, height, point)}`;
}

/** A hole in a wall with what is seen through it; `frame` is the thickness of its reveal, lit on the right. */
export function opening(path: string, wall: Colour, behind: Pieces, frame = 14): Piece {
  return group(
    print(path, darker(wall, 0.6)),
    within(path, put({ x: frame * 0.7, y: frame }, print(path, darker(wall, 0.75)), within(path, behind))),
    pen(path, darker(wall, 0.5), 3, 0.8),
  );
}

/** Bars of a window, as many across and down; lead or wood. */
export function lattice({ x, y, width, height }: Box, across: number, down: number, colour: Colour, thick = 8): Piece {
  return group(
    Array.from({ length: across - 1 }, (_, i) =>
      sheet(rect(x + (width * (i + 1)) / across - thick / 2, y, thick, height), colour, { lift: 4 }),
    ),
    Array.from({ length: down - 1 }, (_, i) =>
      sheet(rect(x, y + (height * (i + 1)) / down - thick / 2, width, thick), colour, { lift: 4 }),
    ),
  );
}

/** A door of boards with two hinges and a ring, standing on `y`, within a path if it has an arched top. */
export function door(
  seed: number,
  { x, y, width, height }: Box,
  wood: Colour,
  iron: Colour = '#2c2530',
  path = rect(x, y, width, height),
): Piece {
  return group(
    planks(seed, path, wood, { from: x - 4, to: x + width, width: width / 4.5 }),
    within(
      path,
      [0.2, 0.74].map((part) => {
        const at = y + height * part;
        return sheet(
          cut(
            `${x - 5},${at - 9}! ${x + width * 0.6},${at - 6} ${x + width * 0.74},${at - 14}! ${x + width * 0.8},${at}! ${x + width * 0.74},${at + 14}! ${x + width * 0.6},${at + 6} ${x - 5},${at + 9}!`,
            0.6,
          ),
          iron,
          { lift: 4 },
        );
      }),
    ),
    pen(oval(x + width * 0.84, y + height * 0.52, width * 0.055), iron, width * 0.03),
  );
}

/** A beam from one point to another, hewn, not sawn. */
export function beam(
  fromX: number,
  fromY: number,
  toX: number,
  toY: number,
  thick: number,
  wood: Colour,
  lift = 18,
): Piece {
  const length = Math.hypot(toX - fromX, toY - fromY);
  const turn = (Math.atan2(toY - fromY, toX - fromX) * 180) / Math.PI;
  const half = thick / 2;
  const path = cut(
    `0,${-half}! ${length * 0.3},${-half * 0.88} ${length * 0.7},${-half * 1.06} ${length},${-half * 0.94}! ${length},${half}! ${length * 0.6},${half * 0.9} ${length * 0.25},${half * 1.04} 0,${half * 0.95}!`,
  );
  return put(
    { x: fromX, y: fromY, turn },
    sheet(path, wood, { lift }),
    within(
      path,
      print(rect(0, half * 0.2, length, half), darker(wood, 0.35), 0.7),
      pen(
        `M${length * 0.1} ${-half * 0.3}H${length * 0.45}M${length * 0.55} ${-half * 0.5}H${length * 0.9}`,
        darker(wood, 0.4),
        2.5,
        0.45,
      ),
    ),
  );
}
