import type { Recipe } from '../../order';
import { type Colour, channels } from './colour';
import { type Size, enlarge, ink, shadows } from './press';
import { keep, press, shine } from './scene';
import type { Pieces } from './sheet';

interface Cutting {
  /** What is left of white where no lamp reaches. */
  dark?: Colour;
  /** A portrait's unless said: 1200 x 900. */
  size?: Size;
  /** Drawn larger than it is kept, so that small pictures are sharp: 0.5 is half as wide. */
  kept?: number;
  /** How rough the paper is: 0.04, as for figures. */
  grain?: number;
  /** 0 to 100: less makes large calm sheets much smaller. */
  quality?: number;
  /** Throws no shadow on what will stand behind it. */
  flat?: boolean;
  /** The colour of a light behind it, which comes round the edge away from the lamps. */
  backlight?: Colour;
}

const PORTRAIT = { width: 1200, height: 900 };

/** Something cut out, such as a figure, with a lit rim and a soft shadow of its own, to stand on any stage. */
export function cutout(
  figure: Pieces,
  { dark, size = PORTRAIT, kept, grain = 0.04, quality = 92, flat, backlight }: Cutting = {},
): Recipe {
  return async (_, { recipe }) => {
    const [colour, relief] = await Promise.all([ink('colour', figure, size, 1), ink('relief', figure, size, 0.5)]);
    const picture = colour.data;
    const light = dark ? await enlarge(await ink('light', figure, size, 0.25, dark), size, 3) : undefined;
    shine(picture, await enlarge(shadows(relief), size, 1), light);
    lightRim(picture, size, [255, 214, 160], 1, [0.4]);
    if (backlight) lightRim(picture, size, channels(backlight), -1, [0.45, 0.25, 0.2]);
    press(picture, size, recipe, 1, grain);
    if (!flat) await standOff(picture, size);
    return await keep(picture, size, kept).png({ palette: true, quality, dither: 0.4, effort: 7 }).toBuffer();
  };
}

/** Light, dark and dust alone, with nothing of paper. */
export function sheer(pieces: Pieces, size: Size): Recipe {
  return async () =>
    await keep((await ink('colour', pieces, size, 1)).data, size)
      .png()
      .toBuffer();
}

/**
 * Where the figure ends, light comes round its edge: from the left, which is 1, or from the right, -1. It fades in steps of
 * two pixels. The first is as wide as the edge of a sheet, so that both are one line.
 */
function lightRim(picture: Uint8Array, { width }: Size, colour: number[], side: number, steps: number[]) {
  const ways = steps.map((_, i) => (2 * i + 2) * (width + side) * 4);
  for (let i = 0; i < picture.length; i += 4) {
    if (!picture[i + 3]) continue;
    let rim = 0;
    for (let k = 0; k < ways.length; k++) rim += steps[k] * (1 - (picture[i + 3 - ways[k]] ?? 0) / 255);
    if (rim) for (let k = 0; k < 3; k++) picture[i + k] = picture[i + k] + (colour[k] - picture[i + k]) * rim;
  }
}

/** Throws the figure's shadow on whatever will stand behind it. */
async function standOff(picture: Uint8Array, size: Size) {
  const [width, height] = [Math.floor(size.width / 4), Math.floor(size.height / 4)];
  const cover = new Uint8Array(width * height);
  for (let y = 3; y < height; y++) {
    for (let x = 4; x < width; x++) cover[y * width + x] = picture[((y - 3) * 4 * size.width + (x - 4) * 4) * 4 + 3];
  }
  const shadow = await enlarge({ data: cover, width, height, channels: 1 }, size, 4);
  for (let p = 0, i = 0; p < shadow.length; p++, i += 4) {
    const own = picture[i + 3] / 255;
    const under = own === 1 ? 0 : Math.floor((shadow[p] * 0.4) / 5) / 51;
    const all = own + under * (1 - own);
    if (!all || own === 1) continue;
    for (let k = 0; k < 3; k++) picture[i + k] = (picture[i + k] * own + [14, 6, 18][k] * under * (1 - own)) / all;
    picture[i + 3] = all * 255;
  }
}
