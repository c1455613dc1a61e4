import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import type { Light } from '../src/engine/graphics/stage_light';

const [WIDTH, HEIGHT] = [64, 36];
export const LIGHTS = 'resources/lights.json';

/** Tells the game what light each picture of a place throws on the figures before it. */
export async function writeLights(made: string) {
  const files = readdirSync(made, { recursive: true, encoding: 'utf8' }).map((path) => path.replaceAll('\\', '/'));
  const places = files.filter((path) => /\/bg\/\w+\.jpg$/.test(path)).toSorted();
  const table = await Promise.all(places.map(async (path) => [path, await measureLight(join(made, path))]));
  const path = join(made, LIGHTS);
  const text = JSON.stringify(Object.fromEntries(table));
  if (existsSync(path) && readFileSync(path, 'utf8') === text) return; // so that nothing is built anew
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, text);
}

export async function measureLight(picture: string | Uint8Array): Promise<Light> {
  const pixels = await sharp(picture).resize(WIDTH, HEIGHT, { fit: 'fill' }).removeAlpha().raw().toBuffer();
  const [left, right] = [gather(pixels, 3, 30), gather(pixels, 34, 61)];
  const [weaker, stronger] = left.strength < right.strength ? [left, right] : [right, left];
  const oneSided = Math.min(1, (2 * (stronger.strength - weaker.strength)) / (stronger.strength || 1));
  const vivid = Math.min(1, 2 * (Math.max(...stronger.hue) - Math.min(...stronger.hue)));
  const air = left.air.map((value, k) => (value + right.air[k]!) / 2);
  return [
    toneOf(left, right.strength),
    toneOf(right, left.strength),
    colour(air, 1, 0.5),
    colour(stronger.hue, 1, 1.1 * stronger.strength * oneSided * vivid),
    stronger === left ? 1 : -1,
  ];
}

/**
 * Portraits are painted in full, plain light, and this is what remains of it. The side of the lamp is brighter than the
 * place and has the lamp's colour; the other one lies in shade and has that of the air.
 */
function toneOf({ hue, air, strength }: ReturnType<typeof gather>, other: number): string {
  const lit = Math.max(0, Math.min(1, 0.5 + 2.5 * (strength - other)));
  const tint = hue.map((value, k) => value * lit + air[k]! * (1 - lit));
  return colour(tint, 0.5, Math.max(0.62, 0.76 + 0.5 * strength + 0.95 * (strength - other)));
}

/** What comes from the columns between two, as far down as the words leave them free. The brightest spots are the lamps. */
function gather(pixels: Uint8Array, from: number, to: number) {
  const sum = [0, 0, 0];
  const mean = [0, 0, 0];
  let [squares, count] = [0, 0];
  for (let y = 2; y < 22; y++) {
    for (let x = from; x < to; x++, count++) {
      const rgb = [0, 1, 2].map((k) => pixels[(y * WIDTH + x) * 3 + k]! / 255);
      const brightness = (Math.max(...rgb) + luminance(rgb)) / 2;
      const weight = brightness ** 4;
      squares += brightness ** 2;
      for (const k of [0, 1, 2]) {
        sum[k]! += rgb[k]! * weight;
        mean[k]! += rgb[k]!;
      }
    }
  }
  return { hue: hueOf(sum), air: hueOf(mean), strength: Math.sqrt(squares / count) };
}

const hueOf = (sum: number[]) => (luminance(sum) ? sum.map((value) => value / luminance(sum)) : [1, 1, 1]);

const luminance = ([red = 0, green = 0, blue = 0]: number[]) => red * 0.3 + green * 0.59 + blue * 0.11;

function colour(hue: number[], vivid: number, brightness: number): string {
  const channels = hue.map((value) => Math.min(255, Math.round(255 * brightness * (1 + vivid * (value - 1)))));
  return `#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}
