import { type Colour, lighter } from './colour';
import { cut, oval, ribbon } from './cut';
import { Dice } from './dice';
import type { Box } from './house';
import { glow, lamp } from './light';
import { type Piece, group, print, sheet } from './sheet';

/** A curtain of humming light that hangs in a doorway: show it `within` the opening, and it lights the room too. */
export function veil(seed: number, { x, y, width, height }: Box, colour: Colour, reach = width * 3): Piece {
  const dice = new Dice(seed);
  const white = lighter(colour, 0.75);
  const strips = Array.from({ length: Math.round(width / 9) }, () => {
    const [at, sway] = [x + dice.roll(-0.02, 1.02) * width, dice.roll(-1, 1) * width * 0.045];
    const thick = width * dice.roll(0.015, 0.1);
    return print(
      ribbon(
        `${at},${y - 20} ${at + sway},${y + height * 0.3} ${at - sway},${y + height * 0.65} ${at + sway * 0.6},${y + height + 20}`,
        `${thick * dice.roll(0.3, 1)} ${thick} ${thick * dice.roll(0.4, 1)} ${thick * 0.6}`,
      ),
      dice.roll() < 0.35 ? white : colour,
      dice.roll(0.1, 0.42),
    );
  });
  const [middle, half] = [x + width / 2, y + height / 2];
  return group(
    print(`M${x - 20} ${y - 20}h${width + 40}v${height + 40}h${-width - 40}Z`, colour, 0.55),
    strips,
    glow(middle, half + height * 0.06, width * 0.7, white, 0.95, height * 0.7),
    lamp(middle, half, reach, lighter(colour, 0.45), 1),
  );
}

/** Sparks that rise from a place, fewer and smaller the higher they are. */
export function sparks(seed: number, x: number, y: number, width: number, height: number, colour: Colour): Piece {
  const dice = new Dice(seed);
  return group(
    Array.from({ length: 46 }, () => {
      const up = dice.roll() ** 1.6;
      const spread = dice.roll(-0.5, 0.5) * width * (1 - up * 0.4);
      return print(
        oval(x + spread, y - up * height, dice.roll(1.2, 4.6) * (1 - up * 0.6)),
        colour,
        dice.roll(0.3, 0.9),
      );
    }),
  );
}

/** A scroll of mist: a tail `long` that runs up to 0 and rolls itself in, `size` across; below 0 it rolls the other way. */
export function curl(x: number, y: number, size: number, long: number): string {
  const side = Math.sign(long);
  const roll = Array.from({ length: 9 }, (_, i) => {
    const [angle, away] = [Math.PI * (0.5 - i * 0.25), (size / 2) * (1 - i * 0.085)];
    return `${x + side * Math.cos(angle) * away},${y - size / 2 + Math.sin(angle) * away}`;
  });
  const thick = size * 0.24;
  return ribbon(
    `${x - long},${y + size * 0.1} ${x - long * 0.5},${y - size * 0.12} ${roll.join(' ')}`,
    `0 ${thick * 0.9} ${thick * 1.25} ${thick} ${thick * 0.9} ${thick * 0.6} 0`,
  );
}

/** Mist as paper cuts it: scrolls in layers, the farthest in the first colour. */
export function scrolls(seed: number, { x, y, width, height }: Box, colours: readonly Colour[], size = 110): Piece {
  const dice = new Dice(seed);
  return group(
    colours.map((colour, layer) => {
      let path = '';
      for (let row = 0; row < height / size; row++) {
        for (let at = x - dice.roll(0, size * 2); at < x + width + size; at += size * dice.roll(1.9, 3.1)) {
          const wide = size * dice.roll(0.6, 1.15);
          path += curl(
            at,
            y + (row + dice.roll(0.4, 1.1)) * size,
            wide,
            wide * dice.roll(1.6, 2.6) * (dice.roll() < 0.3 ? -1 : 1),
          );
        }
      }
      return sheet(path, colour, { lift: 5 + layer, edge: 0.45 });
    }),
  );
}

/** Fine dust that runs out of joints, "from x, y, as far as it falls", and hangs about before it lies down. */
export function runningDust(
  seed: number,
  joints: readonly (readonly [x: number, y: number, fall: number])[],
  colour: Colour,
): Piece {
  const dice = new Dice(seed);
  return group(
    joints.map(([x, y, fall]) => {
      const line = `${x},${y} ${x + dice.roll(-3, 3)},${y + fall * 0.4} ${x + dice.roll(-5, 5)},${y + fall}`;
      return [
        glow(x, y + fall, 110, colour, 0.35, 60),
        print(ribbon(line, '4 14 30 52'), colour, 0.13),
        print(ribbon(line, '2 6 12 20'), colour, 0.22),
        print(ribbon(line, '1 3 4 3'), colour, 0.5),
        // The heap: wide, uneven and in three tones, or it looks like the foot of a stand.
        [1, 0.72, 0.4].map((part, i) =>
          print(
            cut(
              `${x - 92 * part},${y + fall + 14}! ${x - 58 * part},${y + fall + 2} ${x - 22 * part},${y + fall - 20 * part} ${x + 8 * part},${y + fall - 34 * part} ${x + 34 * part},${y + fall - 14 * part} ${x + 70 * part},${y + fall + 4} ${x + 104 * part},${y + fall + 14}!`,
              0.9,
            ),
            lighter(colour, i * 0.2),
            0.45,
          ),
        ),
        Array.from({ length: 34 }, () => {
          const down = dice.roll() ** 0.7;
          return print(
            oval(x + dice.roll(-1, 1) * (8 + 80 * down * down), y + fall * down - dice.roll(0, 20), dice.roll(1, 3.2)),
            colour,
            dice.roll(0.3, 0.9),
          );
        }),
      ];
    }),
  );
}
