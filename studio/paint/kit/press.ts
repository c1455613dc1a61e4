/*
 * Rasterises pieces through sharp and works on the raw bytes that come back. `ink` draws one pass
 * at a given share of the picture's size, `shadows` reads such pixels as packed heights and
 * returns a mask, and `enlarge` scales pixels to a size, blurred first by `soften` if asked.
 * `paperGrain` stands apart: its tile is computed on the first call, and later callers share the
 * same array.
 */
import sharp from 'sharp';
import { Dice } from './dice';
import { Pass, type Pieces, draw } from './sheet';

sharp.concurrency(1); // every core has a workbench of its own

/** Turns pieces into pixels: colours in full size, shadows in half of it, light in a quarter. */

export interface Size {
  width: number;
  height: number;
}

export interface Pixels extends Size {
  data: Uint8Array;
  channels: number;
}

/**
 * The viewBox keeps the full size whatever `part` is, so pieces need no other coordinates: at 0.5,
 * x 800 lands on pixel 400.
 */
export async function ink(
  kind: Pass['kind'],
  pieces: Pieces,
  size: Size,
  part: number,
  ground?: string,
): Promise<Pixels> {
  const pass = new Pass(kind);
  const inside = draw(pass, pieces);
  const [width, height] = [size.width * part, size.height * part];
  // Relief gets hard edges because its colours are numbers: a softened edge would blend bytes into
  // heights of no sheet.
  const svg =
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${size.width} ${size.height}"` +
    `${kind === 'relief' ? ' shape-rendering="crispEdges"' : ''}><defs>${pass.defs}</defs>` +
    `${ground ? `<rect width="100%" height="100%" fill="${ground}"/>` : ''}${inside}</svg>`;
  const { data, info } = await sharp(Buffer.from(svg), { unlimited: true })
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return { data, width: info.width, height: info.height, channels: info.channels };
}

/** Steps towards the light, in three directions; the reach of a shadow is four times the step, as in `nextHeight`. */
const RAYS = [0.35, 0.75, 1.25].map((slope) =>
  [1, 2, 3, 4.5, 6.5, 9, 13, 19, 27].map((far) => {
    // At slope 0.75, 27 becomes 27 / 1.25 = 21.6: 22 across and 16 down.
    const length = far / Math.hypot(1, slope);
    return { dx: Math.round(length), dy: Math.round(length * slope), far: far * 8 };
  }),
);

/** Where the pile of sheets keeps the light of the upper left away: 0 to 255, one channel. */
export function shadows({ data, width, height }: Pixels): Pixels {
  // No step is longer than this, so looking up and left from the first row or column finds zeros,
  // not the row before.
  const margin = 27;
  const wide = width + margin;
  const pile = new Uint16Array(wide * (height + margin));
  const lift = new Uint8Array(pile.length);
  for (let y = 0, i = 0; y < height; y++) {
    for (let x = 0; x < width; x++, i += 4) {
      const here = (y + margin) * wide + x + margin;
      // Red and green are the high and low byte of a height: 2 and 10 make 522. Blue is the lift.
      pile[here] = data[i + 3] ? (data[i] << 8) | data[i + 1] : 0;
      lift[here] = data[i + 2];
    }
  }
  const shade = new Uint8Array(width * height);
  for (const ray of RAYS) {
    const steps = Int32Array.from(ray, ({ dx, dy }) => dy * wide + dx);
    const fars = Int32Array.from(ray, ({ far }) => far);
    for (let y = 0; y < height; y++) {
      for (let x = 0; x < width; x++) {
        const here = (y + margin) * wide + x + margin;
        const own = pile[here];
        let dark = 0;
        for (let r = 0; r < steps.length; r++) {
          const there = here - steps[r];
          // Equal heights cast nothing, so a sheet doesn't shade itself. A higher one with lift
          // 48, met at 16, gives 1 - 16 / 48 = 0.67.
          if (pile[there] > own && lift[there] > fars[r]) dark = Math.max(dark, 1 - fars[r] / lift[there]);
        }
        // Three rays of at most 85 can't overflow the byte.
        shade[y * width + x] += dark * 85;
      }
    }
  }
  return { data: shade, width, height, channels: 1 };
}

/** Softens and stretches pixels to a size. */
export async function enlarge(pixels: Pixels, size: Size, blur = 0): Promise<Uint8Array> {
  const { width, height, channels } = pixels;
  const data = blur ? await soften(pixels, blur) : pixels.data;
  const large = new Uint8Array(size.width * size.height * channels);
  // The extra pixel repeats the last one, for blending at the right edge.
  const row = new Int32Array((width + 1) * channels);
  // Pixel centres are matched: from 4 wide to 8, x 3 falls on 1.25, which is pixel 1 and 64 of 256
  // towards the next.
  const across = Float32Array.from({ length: size.width }, (_, x) =>
    Math.max(0, ((x + 0.5) * width) / size.width - 0.5),
  );
  const left = Int32Array.from(across, (at) => Math.floor(at) * channels);
  const part = Int32Array.from(across, (at) => (at % 1) * 256);
  for (let y = 0, i = 0; y < size.height; y++) {
    const at = Math.max(0, Math.min(height - 1, ((y + 0.5) * height) / size.height - 0.5));
    const top = Math.floor(at) * width * channels;
    const below = Math.min(height - 1, Math.ceil(at)) * width * channels;
    const down = Math.round((at % 1) * 256);
    for (let k = 0; k < width * channels; k++) row[k] = data[top + k] * (256 - down) + data[below + k] * down;
    row.copyWithin(width * channels, (width - 1) * channels, width * channels);
    for (let x = 0; x < size.width; x++) {
      const from = left[x];
      for (let k = from; k < from + channels; k++, i++) {
        // Both weights are in 256ths, hence the shift by 16.
        large[i] = (row[k] * 256 + (row[k + channels] - row[k]) * part[x]) >> 16;
      }
    }
  }
  return large;
}

/**
 * One channel must stay one, since `enlarge` strides by the count it was given.
 */
async function soften({ data, width, height, channels }: Pixels, blur: number): Promise<Uint8Array> {
  const raw = { width, height, channels: channels as 1 | 3 | 4 };
  return await sharp(data, { raw })
    .blur(blur)
    .toColourspace(channels === 1 ? 'b-w' : 'srgb')
    .raw()
    .toBuffer();
}

/**
 * Must stay a power of two: the masks wrap coordinates round the tile, -1 to 511.
 */
const GRAIN = 512;
let grain: Int8Array | undefined;

/** A seamless tile of pressed fibres, lit from the left; -127 to 127. */
export function paperGrain(): { tile: Int8Array; side: number } {
  grain ??= pressFibres();
  return { tile: grain, side: GRAIN };
}

function pressFibres(): Int8Array {
  const dice = new Dice(7);
  const bumps = new Float32Array(GRAIN * GRAIN);
  const lay = (x: number, y: number, weight: number) => {
    bumps[(Math.round(y) & (GRAIN - 1)) * GRAIN + (Math.round(x) & (GRAIN - 1))] += weight;
  };
  for (let fibre = 0; fibre < 5200; fibre++) {
    let [x, y, angle] = [dice.roll(0, GRAIN), dice.roll(0, GRAIN), dice.roll(0, 6.3)];
    const weight = dice.roll(-1, 1);
    for (let step = dice.roll(8, 34); step > 0; step--) {
      lay(x, y, weight);
      angle += dice.roll(-0.2, 0.2);
      x += Math.cos(angle);
      y += Math.sin(angle);
    }
  }
  const soft = blurTile(blurTile(bumps, 1), 2);
  const slopes = soft.map((value, i) => value - soft[(i + GRAIN + 2) % soft.length]);
  // Slopes beyond 55% of the steepest are clamped; unclamped, the steepest would reach 231 and
  // wrap round in an Int8Array.
  const top = slopes.reduce((most, value) => Math.max(most, Math.abs(value)), 0) * 0.55;
  return Int8Array.from(slopes, (value) => Math.max(-127, Math.min(127, (value / top) * 127)));
}

/**
 * Averages a square, 25 points for reach 2, into a new array, so that no sum reads values already
 * blurred.
 */
function blurTile(from: Float32Array, reach: number): Float32Array {
  const to = new Float32Array(from.length);
  for (let y = 0; y < GRAIN; y++) {
    for (let x = 0; x < GRAIN; x++) {
      let sum = 0;
      for (let v = -reach; v <= reach; v++) {
        for (let u = -reach; u <= reach; u++) sum += from[((y + v) & (GRAIN - 1)) * GRAIN + ((x + u) & (GRAIN - 1))];
      }
      to[y * GRAIN + x] = sum / (2 * reach + 1) ** 2;
    }
  }
  return to;
}
