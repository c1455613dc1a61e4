import sharp, { type Sharp } from 'sharp';
import type { Colour } from './colour';
import { Dice } from './dice';
import { type Pixels, type Size, enlarge, ink, paperGrain, shadows } from './press';
import type { Recipe } from '../../order';
import type { Pieces } from './sheet';

const STAGE: Size = { width: 1920, height: 1080 };
const MOST_BYTES = 250_000;

export interface Scene {
  /** 1920 x 1080 unless said. */
  size?: Size;
  /** Drawn larger than it is kept, so that small pictures are sharp: 0.5 is half as wide. */
  kept?: number;
  /** What is left of white where no lamp reaches. */
  dark: Colour;
  /** Far away and a little out of focus; fills the whole picture. */
  back?: Pieces;
  stage?: Pieces;
  /** So near that no light reaches it: cut without an edge. */
  front?: Pieces;
  /** How much the brightest spots bleed into their surroundings. */
  bloom?: number;
  /** What is left of the colours: 0 is grey. */
  vivid?: number;
}

/** A background: what stands on the stage, lit by the lamps among it. */
export function backdrop(scene: Scene): Recipe {
  return async (_, { recipe }) => await asJpeg(await paintScene(scene, recipe));
}

/** The same as a file without losses, for what must be a PNG. */
export function board(scene: Scene): Recipe {
  return async (_, { recipe }) =>
    await (await paintScene(scene, recipe)).png({ palette: true, quality: 90, effort: 7 }).toBuffer();
}

async function paintScene(scene: Scene, recipe: string): Promise<Sharp> {
  const { size = STAGE, kept = 1, back = [], stage = [], front = [], dark, bloom = 0.5, vivid = 1 } = scene;
  const [far, near, nearest, relief, light] = await Promise.all([
    ink('colour', back, size, 0.5, '#000000'),
    ink('colour', stage, size, 1),
    ink('colour', front, size, 0.5),
    ink('relief', [back, stage], size, 0.5),
    ink('light', [back, stage, front], size, 0.25, dark),
  ]);
  const picture = await enlarge(far, size, 0.6);
  layOver(picture, near.data);
  const [shade, lit] = await Promise.all([enlarge(shadows(relief), size, 1.2), enlarge(light, size, 3)]);
  shine(picture, shade, lit);
  await layNearestOver(picture, nearest, size);
  await bleed(picture, bloom, size);
  press(picture, size, recipe, vivid);
  return keep(picture, size, kept).removeAlpha();
}

/** What stands before the figures: see-through where nothing stands. */
export function toplayer({ stage = [], dark, size = STAGE }: Pick<Scene, 'stage' | 'dark' | 'size'>): Recipe {
  return async (_, { recipe }) => {
    const [{ data: picture }, relief, light] = await Promise.all([
      ink('colour', stage, size, 1),
      ink('relief', stage, size, 0.5),
      ink('light', stage, size, 0.25, dark),
    ]);
    const [shade, lit] = await Promise.all([enlarge(shadows(relief), size, 1.2), enlarge(light, size, 3)]);
    shine(picture, shade, lit);
    press(picture, size, recipe);
    return await asPng(keep(picture, size));
  };
}

/** Colour and cover are softened apart, or dark edges would turn violet. */
async function layNearestOver(picture: Uint8Array, { data, ...own }: Pixels, size: Size) {
  if (!data.some((value) => value > 0)) return;
  const cover = new Uint8Array(data.length / 4).map((_, i) => data[i * 4 + 3]);
  const colour = new Uint8Array(cover.length * 3).map(
    (_, i) => (data[i + Math.floor(i / 3)] * cover[Math.floor(i / 3)]) / 255,
  );
  const [covers, colours] = await Promise.all([
    enlarge({ ...own, data: cover, channels: 1 }, size, 0.5),
    enlarge({ ...own, data: colour, channels: 3 }, size, 0.5),
  ]);
  for (let p = 0; p < covers.length; p++) {
    if (!covers[p]) continue;
    for (let k = 0; k < 3; k++)
      picture[p * 4 + k] = (picture[p * 4 + k] * (255 - covers[p])) / 255 + colours[p * 3 + k];
  }
}

function layOver(picture: Uint8Array, sheet: Uint8Array) {
  for (let i = 0; i < picture.length; i += 4) {
    const part = sheet[i + 3] / 255;
    if (!part) continue;
    for (let k = i; k < i + 3; k++) picture[k] = picture[k] + (sheet[k] - picture[k]) * part;
  }
}

/** Colours times light, with shadows that keep some violet. */
export function shine(picture: Uint8Array, shade: Uint8Array, light?: Uint8Array) {
  const depth = [0.74, 0.8, 0.68];
  for (let i = 0, p = 0; i < picture.length; i += 4, p++) {
    const dark = shade[p] / 255;
    for (let k = 0; k < 3; k++) {
      picture[i + k] = (picture[i + k] * (light ? light[i + k] : 255) * (1 - dark * depth[k])) / 255;
    }
  }
}

async function bleed(picture: Uint8Array, strength: number, size: Size) {
  if (!strength) return;
  const [width, height] = [Math.ceil(size.width / 8), Math.ceil(size.height / 8)];
  const small = await sharp(picture, { raw: { ...size, channels: 4 } })
    .resize(width, height, { kernel: 'linear', fastShrinkOnLoad: true })
    .raw()
    .toBuffer();
  for (let i = 0; i < small.length; i++) small[i] = Math.max(0, small[i] - 110) * 1.4;
  const soft = await enlarge({ data: small, width, height, channels: 4 }, size, 7);
  for (let i = 0; i < picture.length; i++) {
    if ((i & 3) === 3) continue;
    picture[i] = picture[i] + (255 - picture[i]) * (soft[i] / 255) * strength;
  }
}

/** Presses the grain of the paper into the picture: one paper for all pictures of a recipe file, which fade into each other. */
export function press(picture: Uint8Array, { width }: Size, recipe: string, vivid = 1, depth = 0.05) {
  const { tile, side } = paperGrain();
  const dice = new Dice([...recipe].reduce((sum, letter) => Math.imul(sum, 31) + letter.charCodeAt(0), 0));
  const [left, top] = [Math.floor(dice.roll(0, side)), Math.floor(dice.roll(0, side))];
  for (let i = 0, p = 0; i < picture.length; i += 4, p++) {
    const x = p % width;
    const y = (p - x) / width;
    const bump = 1 + (tile[((y + top) & (side - 1)) * side + ((x + left) & (side - 1))] / 127) * depth;
    const [r, g, b] = [picture[i], picture[i + 1], picture[i + 2]];
    const grey = vivid === 1 ? 0 : r * 0.3 + g * 0.59 + b * 0.11;
    picture[i] = Math.min(255, (grey + (r - grey) * vivid) * bump);
    picture[i + 1] = Math.min(255, (grey + (g - grey) * vivid) * bump);
    picture[i + 2] = Math.min(255, (grey + (b - grey) * vivid) * bump);
  }
}

/** The pixels as a picture, `part` as large as they were drawn. */
export function keep(picture: Uint8Array, size: Size, part = 1): Sharp {
  const image = sharp(picture, { raw: { ...size, channels: 4 } });
  return part === 1 ? image : image.resize(Math.round(size.width * part), Math.round(size.height * part));
}

async function asPng(image: Sharp): Promise<Uint8Array> {
  for (const quality of [90, 80, 70]) {
    const less = quality < 90 && { dither: 0.4, effort: 7 };
    const file = await image
      .clone()
      .png({ palette: true, quality, effort: 4, ...less })
      .toBuffer();
    if (file.length < MOST_BYTES) return file;
  }
  throw new Error('The layer is too busy to fit its file.');
}

async function asJpeg(image: Sharp): Promise<Uint8Array> {
  for (const quality of [84, 76, 68, 58]) {
    const file = await image.clone().jpeg({ quality, chromaSubsampling: '4:2:0' }).toBuffer();
    if (file.length < MOST_BYTES) return file;
  }
  throw new Error('The picture is too busy to fit its file.');
}
