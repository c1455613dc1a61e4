import { mkdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { layOut } from './contact_sheet';
import type { Order } from './order';
import { STAND_IN, orders } from './paint/orders';

// `npm run sheet` lays all pictures out on contact sheets, a page a chapter, each with its name: in colour what is
// painted, in grey what still has a stand-in. They lie in .cache/, since everything in made/ goes into the game.

const root = join(import.meta.dirname, '..');
const folder = join(root, '.cache/sheets');

const pages = new Map<string, Order[]>();
for (const order of orders) {
  const page = /^chapters\/(c\d)/.exec(order.out)?.[1] ?? 'interface';
  pages.set(page, [...(pages.get(page) ?? []), order]);
}

mkdirSync(folder, { recursive: true });
for (const [page, pictures] of pages) {
  const path = join(folder, `${page}.jpg`);
  const prints = pictures.map(({ out, recipe }) => ({
    file: join(root, 'made', out),
    label: basename(out),
    grey: recipe === STAND_IN,
  }));
  await layOut(path, prints, 5);
  console.log(`${path}: ${pictures.length} pictures`);
}
