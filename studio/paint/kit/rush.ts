import sharp from 'sharp';
import type { Recipe } from '../../order';
import type { Point } from './cut';
import { Dice } from './dice';

const MOST_BYTES = 250_000;
/** How many strips the picture is torn into, all around. */
const STRIPS = 52;

/** Who runs as fast as we do stays whole: `wide` and `high` to each side of a point. */
interface Companion {
  at: Point;
  wide: number;
  high: number;
}

/**
 * What somebody sees who runs towards a point: whole within `calm` pixels of it, and torn from there on into strips that
 * fly past us.
 */
export function rush(picture: Recipe, [x, y]: Point, calm: number, beside?: Companion, speed = 0.2): Recipe {
  const dice = new Dice(1);
  const strips = Array.from({ length: STRIPS }, (_, i) => ({
    middle: i + dice.roll(0.3, 0.7),
    half: dice.roll(0.16, 0.46),
    from: calm * dice.roll(1.05, 1.9) + 60,
    pulled: 1 + speed * dice.roll(0.2, 0.7),
    tone: dice.roll(-0.05, 0.09),
  }));
  return torn(picture, (column, row) => {
    const [dx, dy] = [column - x, row - y];
    const away = Math.hypot(dx, dy * 1.3);
    if (beside && Math.hypot((column - beside.at[0]) / beside.wide, (row - beside.at[1]) / beside.high) < 1) return;
    const turn = (Math.atan2(dy, dx) / (2 * Math.PI) + 0.5) * STRIPS;
    const strip = strips[Math.floor(turn) % STRIPS]!;
    // It begins as a point, and its edges are torn.
    const ragged = 0.03 * Math.sin(away / 23 + strip.middle * 9) + 0.02 * Math.sin(away / 9);
    const half = strip.half * Math.min(1, (away - strip.from) / 260) + ragged;
    const off = turn - strip.middle;
    const inside = ((half - Math.abs(off)) / STRIPS) * 2 * Math.PI * away;
    if (away < strip.from || inside < -9) return;
    if (inside < 0) return off > 0 ? { x: column, y: row, light: -0.2 * (1 + inside / 9) } : undefined;
    const lit = off < 0 ? 0.3 * Math.max(0, 1 - Math.abs(inside - 2) / 2) : 0;
    return {
      x: x + dx / strip.pulled,
      y: y + dy / strip.pulled,
      light: lit || strip.tone,
      part: Math.min(1, inside / 1.5),
    };
  });
}

/**
 * Where the paper that one sees at a place comes from, how much lighter it is there, and how much of the place it covers;
 * nothing where it lies still.
 */
type Tear = (x: number, y: number) => { x: number; y: number; light: number; part?: number } | undefined;

function torn(picture: Recipe, tear: Tear): Recipe {
  return async (args, order) => {
    const still = await picture(args, order);
    const { data, info } = await sharp(still).removeAlpha().raw().toBuffer({ resolveWithObject: true });
    const { width, height } = info;
    const moved = Buffer.from(data);
    for (let row = 0, p = 0; row < height; row++) {
      for (let column = 0; column < width; column++, p += 3) {
        const from = tear(column, row);
        if (!from) continue;
        const [x, y] = [Math.max(0, Math.min(width - 2, from.x)), Math.max(0, Math.min(height - 2, from.y))];
        const at = (Math.floor(y) * width + Math.floor(x)) * 3;
        const [right, down] = [x % 1, y % 1];
        for (let k = at, to = p; k < at + 3; k++, to++) {
          const upper = data[k]! * (1 - right) + data[k + 3]! * right;
          const lower = data[k + width * 3]! * (1 - right) + data[k + width * 3 + 3]! * right;
          const tone = upper * (1 - down) + lower * down;
          const seen = from.light > 0 ? tone + (255 - tone) * from.light : tone * (1 + from.light);
          moved[to] = data[to]! + (seen - data[to]!) * (from.part ?? 1);
        }
      }
    }
    for (const quality of [84, 76, 68, 58]) {
      const file = await sharp(moved, { raw: { width, height, channels: 3 } })
        .jpeg({ quality })
        .toBuffer();
      if (file.length < MOST_BYTES) return file;
    }
    throw new Error('The picture is too busy to fit its file.');
  };
}
