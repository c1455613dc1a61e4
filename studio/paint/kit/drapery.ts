/*
 * Builds hangings from cut shapes: a straight curtain, a curtain tied to one side, and a patterned
 * wall. Both curtains cut one outline, lay it down as a sheet, then pass that same path to
 * `within` together with the folds, whose lines start above the box and end below it. Sway and
 * fold widths come from a Dice made from the seed, so the order of rolls is part of the picture;
 * the wallpaper uses no chance.
 */
import { type Colour, darker, lighter, mix } from './colour';
import { cut, oval, rect, ribbon } from './cut';
import { Dice } from './dice';
import type { Box } from './house';
import { type Piece, group, print, sheet, within } from './sheet';

/** A curtain that hangs straight down in folds. */
export function curtain(seed: number, { x, y, width, height }: Box, colour: Colour, lift = 14): Piece {
  const dice = new Dice(seed);
  // Roughly one fold for every 46 of width, but at least two: 230 gives 5 folds, 60 still gives 2.
  const folds = Math.max(2, Math.round(width / 46));
  const step = width / folds;
  // Runs from right to left, because the outline arrives here from the top right corner. Points
  // stand half a fold apart, odd ones 10 below the box, even ones 6 above its foot.
  const hem = Array.from(
    { length: folds * 2 + 1 },
    (_, i) => `${x + width - (i * step) / 2},${y + height + (i % 2 ? 10 : -6)}`,
  );
  const path = cut(`${x},${y}! ${x + width},${y}! ${hem.join(' ')} ${x},${y + height}!`, 0.8);
  return group(
    sheet(path, colour, { lift, edge: 0.5 }),
    within(
      path,
      Array.from({ length: folds }, (_, i) => {
        const at = x + (i + 0.62) * step;
        const [sway, wide] = [dice.roll(-0.16, 0.16) * step, step * dice.roll(0.3, 0.5)];
        return [
          sheet(
            ribbon(
              `${at},${y - 10} ${at + sway},${y + height * 0.5} ${at + sway * 1.6},${y + height + 20}`,
              `${wide * 0.5} ${wide} ${wide * 1.3}`,
            ),
            darker(colour, 0.3),
            { lift: 3, edge: 0.1 },
          ),
          print(
            ribbon(
              `${at - step * 0.42},${y} ${at - step * 0.42 + sway},${y + height * 0.5} ${at - step * 0.42 + sway},${y + height}`,
              `4 ${step * 0.16} 5`,
            ),
            lighter(colour, 0.16),
            0.8,
          ),
        ];
      }),
      print(path, { colours: ['#1a0a2000', '#1a0a2044'], from: [0.2, 0], to: [1, 0.2] }),
    ),
  );
}

/** A curtain drawn aside and tied: it hangs from the whole width of its box and is held at its left or right edge. */
export function tiedCurtain(
  seed: number,
  { x, y, width, height }: Box,
  colour: Colour,
  to: 'left' | 'right',
  cord: Colour = '#d8a04c',
): Piece {
  const dice = new Dice(seed);
  // With `s` as the sign, every offset from `held` points into the box. For x 100, width 200 and
  // `to` right, `held` is 300, and a quarter of the width inwards is 250.
  const [held, free, s] = to === 'left' ? [x, x + width, 1] : [x + width, x, -1];
  const knot = y + height * 0.62;
  const path = cut(
    `${held},${y}! ${free},${y}! ${free - s * width * 0.08},${y + height * 0.2} ${held + s * width * 0.62},${y + height * 0.44} ${held + s * width * 0.26},${knot}! ` +
      `${held + s * width * 0.34},${y + height * 0.78} ${held + s * width * 0.42},${y + height}! ${held + s * width * 0.2},${y + height + 12} ${held - s * 6},${y + height}!`,
    0.9,
  );
  // Each fold starts at its own part of the top edge, and all are squeezed together at the knot:
  // parts 0.2 and 0.85 pass it at 0.09 and 0.22 of the width, inside the outline's 0.26 there.
  const folds = [0.2, 0.42, 0.64, 0.85].map((part) => {
    const top = held + s * width * part;
    return `${top},${y - 10} ${top - s * width * part * 0.16},${y + height * (0.3 - part * 0.08)} ${held + s * width * (0.05 + part * 0.2)},${knot} ${held + s * width * (0.04 + part * 0.34)},${y + height + 20}`;
  });
  return group(
    sheet(path, colour, { lift: 16, edge: 0.5 }),
    within(
      path,
      folds.map((fold) => [
        sheet(ribbon(fold, `10 ${dice.roll(16, 28)} 7 ${dice.roll(12, 22)}`), darker(colour, 0.3), {
          lift: 3,
          edge: 0.1,
        }),
      ]),
      print(ribbon(folds[2]!, '6 12 3 8'), lighter(colour, 0.18), 0.8),
    ),
    sheet(
      cut(
        `${held - s * 8},${knot - 13}! ${held + s * width * 0.3},${knot - 8}! ${held + s * width * 0.3},${knot + 9}! ${held - s * 8},${knot + 13}!`,
      ),
      cord,
      { lift: 8, edge: 0.6 },
    ),
    sheet(oval(held + s * width * 0.2, knot + 20, 7, 15), cord, { lift: 5 }),
  );
}

/** Wallpaper with a flower in every other field, scarcely darker than its ground. */
export function damask({ x, y, width, height }: Box, colour: Colour, flower: string, size = 90): Piece {
  const tone = mix(colour, '#1a0a20', 0.22);
  const shade = mix(colour, '#ffd9a0', 0.07);
  const fields: Piece[] = [print(rect(x, y, width, height), colour)];
  // Rows overlap, each 0.8 of a field below the last. `size` must be above 0, or the loops would
  // not end.
  for (let row = 0; row * size * 0.8 < height + size; row++) {
    for (let i = 0; i * size < width + size; i++) {
      // Odd rows start half a field further right: 45 for a size of 90.
      const [left, top] = [x + (i + (row % 2) / 2) * size, y + row * size * 0.8];
      fields.push((pass) => {
        const piece = print(flower, row % 2 ? tone : shade);
        const inside = piece(pass);
        return inside && `<g transform="translate(${left} ${top}) scale(${size / 96})">${inside}</g>`;
      });
    }
  }
  return within(rect(x, y, width, height), fields);
}
