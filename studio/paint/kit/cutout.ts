import sharp from 'sharp';
import type { Recipe } from '../../order';
import type { Colour } from './colour';
import { enlarge, ink, shadows } from './press';
import { press, shine } from './scene';
import type { Pieces } from './sheet';

const SIZE = { width: 1200, height: 900 };

/** A portrait: a figure cut out, with a lit rim and a soft shadow of its own, to stand on any stage. */
export function cutout(figure: Pieces, dark?: Colour): Recipe {
  return () => paintFigure(figure, dark);
}

async function paintFigure(figure: Pieces, dark?: Colour): Promise<Uint8Array> {
  const [colour, relief] = await Promise.all([ink('colour', figure, SIZE, 1), ink('relief', figure, SIZE, 0.5)]);
  const picture = colour.data;
  const light = dark ? await enlarge(await ink('light', figure, SIZE, 0.25, dark), SIZE, 3) : undefined;
  shine(picture, await enlarge(shadows(relief), SIZE, 1), light);
  lightRim(picture);
  press(picture, SIZE, 1, 0.04);
  await standOff(picture);
  return await sharp(picture, { raw: { ...SIZE, channels: 4 } })
    .png({ palette: true, quality: 92, dither: 0.4, effort: 4 })
    .toBuffer();
}

/** Where the figure ends towards the light, light comes round the edge. */
function lightRim(picture: Uint8Array) {
  const warm = [255, 214, 160];
  const [close, away] = [2 * SIZE.width + 3, 5 * SIZE.width + 6].map((pixels) => pixels * 4);
  for (let i = 0; i < picture.length; i += 4) {
    if (!picture[i + 3]) continue;
    const near = picture[i + 3 - close] ?? 0;
    const far = picture[i + 3 - away] ?? 0;
    const rim = 0.34 * (1 - near / 255) + 0.16 * (1 - far / 255);
    if (rim) for (let k = 0; k < 3; k++) picture[i + k] = picture[i + k] + (warm[k] - picture[i + k]) * rim;
  }
}

/** Throws the figure's shadow on whatever will stand behind it. */
async function standOff(picture: Uint8Array) {
  const [width, height] = [SIZE.width / 4, SIZE.height / 4];
  const cover = new Uint8Array(width * height);
  for (let y = 3; y < height; y++) {
    for (let x = 4; x < width; x++) cover[y * width + x] = picture[((y - 3) * 4 * SIZE.width + (x - 4) * 4) * 4 + 3];
  }
  const shadow = await enlarge({ data: cover, width, height, channels: 1 }, SIZE, 4);
  for (let p = 0, i = 0; p < shadow.length; p++, i += 4) {
    const own = picture[i + 3] / 255;
    const under = own === 1 ? 0 : Math.floor((shadow[p] * 0.4) / 5) / 51;
    const all = own + under * (1 - own);
    if (!all || own === 1) continue;
    for (let k = 0; k < 3; k++) picture[i + k] = (picture[i + k] * own + [14, 6, 18][k] * under * (1 - own)) / all;
    picture[i + 3] = all * 255;
  }
}
