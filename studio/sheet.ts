import { existsSync, mkdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import sharp from 'sharp';
import type { Order } from './order';
import { words } from './paint/kit/words';
import { STAND_IN, orders } from './paint/orders';

// `npm run sheet` lays all pictures out on contact sheets, a page a chapter, each with its name: in colour what is
// painted, in grey what still has a stand-in. They lie in .cache/, since everything in made/ goes into the game.

const root = join(import.meta.dirname, '..');
const folder = join(root, '.cache/sheets');
const [WIDE, HIGH, LABEL, ACROSS] = [380, 214, 34, 5];

const pages = new Map<string, Order[]>();
for (const order of orders) {
  const page = /^chapters\/(c\d)/.exec(order.out)?.[1] ?? 'interface';
  pages.set(page, [...(pages.get(page) ?? []), order]);
}

mkdirSync(folder, { recursive: true });
await Promise.all([...pages].map(layOut));

async function layOut([page, pictures]: [string, Order[]]) {
  const cells = await Promise.all(pictures.map(cell));
  const rows = Math.ceil(pictures.length / ACROSS);
  const size = { width: ACROSS * WIDE + 20, height: rows * (HIGH + LABEL) + 20 };
  const path = join(folder, `${page}.jpg`);
  await sharp({ create: { ...size, channels: 3, background: '#4a4550' } })
    .composite(
      cells.map((input, i) => ({
        input,
        left: 15 + (i % ACROSS) * WIDE,
        top: 10 + Math.floor(i / ACROSS) * (HIGH + LABEL),
      })),
    )
    .jpeg({ quality: 86 })
    .toFile(path);
  console.log(`${path}: ${pictures.length} pictures`);
}

async function cell({ out, recipe }: Order): Promise<Buffer> {
  const name = words(basename(out), { x: 4, y: HIGH + 22, size: 19, align: 'left' });
  const label = `<svg width="${WIDE - 10}" height="${HIGH + LABEL}"><path d="${name}" fill="#f6e6c8"/></svg>`;
  const file = join(root, 'made', out);
  const picture =
    existsSync(file) &&
    (await sharp(file)
      .resize(WIDE - 10, HIGH, { fit: 'contain', background: '#8a8290' })
      .flatten({ background: '#8a8290' })
      .greyscale(recipe === STAND_IN)
      .toColourspace('srgb')
      .toBuffer());
  return await sharp(Buffer.from(label))
    .composite(picture ? [{ input: picture, left: 0, top: 0 }] : [])
    .png()
    .toBuffer();
}
