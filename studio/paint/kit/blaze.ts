import type { Colour } from './colour';
import { cut, oval } from './cut';
import { Dice } from './dice';
import { glow, lamp } from './light';
import { type Piece, group, print, sheet } from './sheet';

/** From the outside in. */
export const FLAMES: readonly Colour[] = ['#8f1f24', '#d2431f', '#f5862a', '#ffc654'];

/** One tongue of fire that stands on "x, 0" and bends to the side at its tip. */
export function tongue(x: number, wide: number, high: number, lean: number): string {
  return cut(
    `${x - wide * 0.5},6! ${x - wide * 0.62},${-high * 0.2} ${x - wide * 0.26 + lean * 0.1},${-high * 0.5} ${x - wide * 0.16 + lean * 0.5},${-high * 0.78} ${x + lean},${-high}! ` +
      `${x + wide * 0.2 + lean * 0.6},${-high * 0.68} ${x + wide * 0.42 + lean * 0.1},${-high * 0.4} ${x + wide * 0.64},${-high * 0.16} ${x + wide * 0.5},6!`,
    0.95,
  );
}

/** A tall flame that stands on "x, 0" and winds upwards. */
export function flame(x: number, wide: number, high: number, lean: number): string {
  const w = wide / 2;
  return cut(
    `${x - w},6! ${x - w * 1.35},${-high * 0.16} ${x - w * 0.75},${-high * 0.36} ${x - w * 0.95 + lean * 0.2},${-high * 0.52} ${x - w * 0.2 + lean * 0.4},${-high * 0.74} ${x + lean},${-high}! ` +
      `${x + w * 0.75 + lean * 0.6},${-high * 0.74} ${x + w * 0.35 + lean * 0.2},${-high * 0.56} ${x + w * 0.95},${-high * 0.4} ${x + w * 0.7},${-high * 0.26} ${x + w * 1.3},${-high * 0.12} ${x + w},6!`,
    0.95,
  );
}

/** Fire as sheets of paper, one behind the other, standing on 0: lowest at its ends. */
export function blaze(seed: number, width: number, height: number, colours = FLAMES, reach = width * 1.6): Piece {
  const dice = new Dice(seed);
  return group(
    glow(0, -height * 0.4, reach * 0.7, '#ff7a3a', 0.5),
    lamp(0, -height * 0.45, reach * 1.5, '#ffa068', 1),
    colours.map((colour, layer) => {
      const [part, count] = [1 - layer * 0.2, Math.max(3, Math.round(width / 62) - layer)];
      const tongues = Array.from({ length: count }, (_, i) => {
        const at = (i + 0.5) / count - 0.5;
        const high = height * part * (1 - Math.abs(at) ** 1.5 * 1.7) * dice.roll(0.6, 1);
        const x = at * width * (1 - layer * 0.09) + dice.roll(-0.2, 0.2) * (width / count);
        return tongue(x, (width / count) * dice.roll(1.1, 1.5), high, dice.roll(-0.16, 0.2) * high);
      });
      return sheet(tongues.join(''), colour, { lift: 5, edge: 0.3 });
    }),
  );
}

/** Embers that rise from "x, y", thinner the higher they are. */
export function embers(seed: number, x: number, y: number, width: number, height: number, count = 60): Piece {
  const dice = new Dice(seed);
  return group(
    Array.from({ length: count }, () => {
      const up = dice.roll() ** 1.4;
      const at = x + dice.roll(-0.5, 0.5) * width * (0.5 + up);
      return print(
        oval(at, y - up * height, dice.roll(1.4, 4.4) * (1.2 - up)),
        dice.pick(FLAMES.slice(2)),
        dice.roll(0.4, 1),
      );
    }),
  );
}
