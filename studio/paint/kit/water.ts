/*
 * Builds water row by row from the far edge to the near one. Each wave is a sheet reaching below
 * the picture, so the next covers its lower part, and its glints follow it directly.
 */
import { type Colour, darker, lighter } from './colour';
import { cut, ribbon } from './cut';
import { Dice } from './dice';
import { type Piece, group, print, sheet } from './sheet';

/** Water from `y` down to the lower edge: waves as sheets, one before the other, and glints where light lies on it. */
export function water(seed: number, y: number, colour: Colour, glint: Colour, glintX = 960): Piece {
  const dice = new Dice(seed);
  const waves: Piece[] = [];
  // The step uses `high` before it grows: rows start at y, y + 26.6, then about y + 61.2, so they
  // widen towards the viewer. A `y` of 1080 or more gives no waves.
  for (let top = y, high = 14, row = 0; top < 1080; top += high * 1.9, high *= 1.3, row++) {
    const edge: string[] = [];
    for (let x = -60 - dice.roll(0, high * 6); x < 1990; x += high * dice.roll(5, 8)) {
      edge.push(`${x},${top + dice.roll(0, high * 0.3)}`, `${x + high * 2.6},${top - high * dice.roll(0.2, 0.55)}!`);
    }
    const tone = row % 2 ? darker(colour, 0.05 + row * 0.05) : lighter(darker(colour, row * 0.05), 0.05);
    waves.push(sheet(cut(`${edge.join(' ')} 2050,1120! -200,1120!`, 1), tone, { lift: 4 + row, edge: 0.25 }));
    for (let i = 0; i < 5; i++) {
      const x = glintX + dice.roll(-1, 1) * (90 + row * 34);
      const long = high * dice.roll(1.2, 4);
      waves.push(
        print(
          ribbon(
            `${x - long},${top + high * 0.8} ${x},${top + high * 0.72} ${x + long},${top + high * 0.84}`,
            `0 ${high * 0.2} 0`,
          ),
          glint,
          dice.roll(0.3, 0.8),
        ),
      );
    }
  }
  return group(...waves);
}
