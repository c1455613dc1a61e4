import sharp from 'sharp';
import type { Recipe } from '../../order';
import type { Point } from './cut';
import { Dice } from './dice';

const MOST_BYTES = 250_000;
const STEPS = 18;

/** Who runs as fast as we do stays sharp: `wide` and `high` to each side of a point. */
interface Companion {
  at: Point;
  wide: number;
  high: number;
}

/** What somebody sees whose eyes are full of tears or smoke. */
export function swimming(picture: Recipe, blur: number): Recipe {
  return async (args, order) =>
    await sharp(await picture(args, order))
      .blur(blur)
      .jpeg({ quality: 84 })
      .toBuffer();
}

/** What somebody sees who runs towards a point: sharp within `calm` pixels of it, and drawn out from there on. */
export function rush(picture: Recipe, [x, y]: Point, calm: number, beside?: Companion, speed = 0.2): Recipe {
  return async (args, order) => {
    const still = await picture(args, order);
    const { data, info } = await sharp(still).removeAlpha().raw().toBuffer({ resolveWithObject: true });
    const { width, height } = info;
    const moved = Buffer.alloc(data.length);
    const dice = new Dice(1);
    for (let row = 0, p = 0; row < height; row++) {
      for (let column = 0; column < width; column++, p += 3) {
        const [dx, dy] = [column - x, row - y];
        const apart = beside
          ? Math.hypot((column - beside.at[0]) / beside.wide, (row - beside.at[1]) / beside.high) * 2 - 2
          : 1;
        const drawn =
          speed * Math.min(1, Math.max(0, Math.hypot(dx, dy * 1.5) / calm - 1)) * Math.min(1, Math.max(0, apart));
        // Without it, the steps would be seen as ripples.
        const luck = dice.roll();
        let [r, g, b] = [0, 0, 0];
        for (let i = 0; i < STEPS; i++) {
          const back = 1 - (drawn * (i + luck)) / STEPS;
          const from = (Math.round(y + dy * back) * width + Math.round(x + dx * back)) * 3;
          r += data[from]!;
          g += data[from + 1]!;
          b += data[from + 2]!;
        }
        moved[p] = r / STEPS;
        moved[p + 1] = g / STEPS;
        moved[p + 2] = b / STEPS;
      }
    }
    for (const quality of [84, 76, 68]) {
      const file = await sharp(moved, { raw: { width, height, channels: 3 } })
        .jpeg({ quality })
        .toBuffer();
      if (file.length < MOST_BYTES) return file;
    }
    throw new Error('The picture is too busy to fit its file.');
  };
}
