import { type Point, oval, ribbon } from './cut';
import { Dice } from './dice';

export interface Tree {
  /** Where the trunk meets the ground. */
  x: number;
  y: number;
  height: number;
  /** Width of the trunk. */
  thick: number;
  /** To the right, in degrees. */
  lean?: number;
  /** 1 is an old tree in the open, 0.5 one among many. */
  spread?: number;
  /** How often a bough forks. */
  forks?: number;
}

/** A dead tree: trunk, roots and crooked boughs in one sheet. */
export function bareTree(seed: number, tree: Tree): string {
  const { x, y, height, thick, lean = 0, spread = 1, forks = 5 } = tree;
  const dice = new Dice(seed);
  const roots = [-1, -0.45, 0.5, 1].map((side) => {
    const out = side * thick * dice.roll(1, 1.7);
    return ribbon(
      `${x + side * thick * 0.04},${y - thick * 1.7} ${x + side * thick * 0.4},${y - thick * 0.35} ${x + out},${y + thick * dice.roll(0.1, 0.4)}`,
      `0 ${thick * 0.5} 0`,
    );
  });
  return roots.join('') + bough(dice, [x, y + thick * 0.2], lean - 90, height * 0.42, thick, forks, spread);
}

function bough(
  dice: Dice,
  from: Point,
  angle: number,
  length: number,
  thick: number,
  forks: number,
  spread: number,
): string {
  const bend = dice.roll(-16, 16);
  const half = step(from, angle + bend, length * 0.5);
  const end = step(half, angle - bend * 0.7, length * 0.5);
  const tip = forks === 0 ? 0 : thick * 0.62;
  const own = ribbon([from, half, end].map((point) => point.join()).join(' '), `${thick} ${thick * 0.74} ${tip}`);
  if (forks === 0) return own;
  const joint = oval(...end, tip / 2);
  const side = dice.roll() < 0.5 ? -1 : 1;
  const wide = spread * (forks > 3 ? 0.85 : 1);
  const strong = bough(
    dice,
    end,
    upward(angle + side * dice.roll(8, 26) * wide),
    length * dice.roll(0.68, 0.86),
    tip,
    forks - 1,
    spread,
  );
  const weak = bough(
    dice,
    end,
    upward(angle - side * dice.roll(28, 58) * wide),
    length * dice.roll(0.52, 0.78),
    tip * 0.72,
    forks - 1,
    spread,
  );
  const twig =
    dice.roll() < 0.6
      ? bough(
          dice,
          half,
          upward(angle + side * dice.roll(35, 75) * wide),
          length * dice.roll(0.3, 0.5),
          thick * 0.3,
          Math.max(0, forks - 3),
          spread,
        )
      : '';
  return own + joint + strong + weak + twig;
}

function step([x, y]: Point, angle: number, length: number): Point {
  return [x + Math.cos((angle * Math.PI) / 180) * length, y + Math.sin((angle * Math.PI) / 180) * length];
}

/** Boughs strive for the light, however far they lean. */
function upward(angle: number): number {
  return angle + (-90 - angle) * 0.12;
}
