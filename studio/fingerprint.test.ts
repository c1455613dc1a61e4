/*
 * Checks which changes alter the fingerprint of a picture and which leave it alone. The tables of
 * cases go through printOf, which writes three small modules, where recipe imports kit and kit
 * imports veins, and returns the print of one order; a changed set is compared with the plain one.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { fingerprints, packagesIn } from './fingerprint';

const folder = mkdtempSync(join(tmpdir(), 'recipes-'));
afterAll(() => rmSync(folder, { recursive: true }));

/**
 * Only leaf is taken from the kit, and with it green and veins; candle is never reached, so a
 * change to it mustn't count.
 */
const recipe = `
  import { leaf, type Leaf } from './kit';
  const tree: Leaf[] = [leaf(3), leaf(4)];
  export const oak = () => tree.join();`;
const kit = `
  import { veins } from './veins';
  export type Leaf = string;
  const green = 'green';
  export function leaf(size: number): Leaf { return green + veins(size); }
  export function candle() { return 'candle'; }`;
const veins = 'export const veins = (size: number) => size * 2;';
const files = { recipe, kit, veins };

async function printOf(changes: Partial<typeof files> = {}, args?: string): Promise<string> {
  // All three files are written anew at each call, so a change is gone with the next one. Calls
  // must therefore be awaited one after the other.
  for (const [name, text] of Object.entries({ ...files, ...changes })) writeFileSync(join(folder, `${name}.ts`), text);
  const order = { out: 'oak.jpg', recipe: relative(import.meta.dirname, join(folder, 'recipe.ts')), args };
  return (await fingerprints([order])).get('oak.jpg')!;
}

// The last case also adds a green to veins that has nothing to do with the kit's: equal names in
// two files mustn't be mixed up.
test.each<[string, Partial<typeof files>]>([
  ['nothing', {}],
  ['a comment and the layout', { kit: `// How leaves are cut.\n${kit.replaceAll('{', '{\n\n')}` }],
  ['a type', { kit: kit.replace('Leaf = string', 'Leaf = string | number') }],
  ['what another picture uses', { kit: kit.replace("'candle'", "'lamp'") }],
  [
    'what nobody uses yet',
    { kit: `${kit}\nexport function green2() { return green; }`, veins: `${veins}\nlet green;` },
  ],
])('a picture stays when %s changes', async (_, changes) => {
  expect(await printOf(changes)).toBe(await printOf());
});

// The line added to the kit runs on import, so it counts although oak never mentions it. The last
// case changes no file, only the args.
test.each<[string, Partial<typeof files>, string?]>([
  ['its own file', { recipe: recipe.replace('leaf(4)', 'leaf(5)') }],
  ['a function of the kit', { kit: kit.replace('green + veins', 'green + 2 * veins') }],
  ['a colour of the kit', { kit: kit.replace("'green'", "'red'") }],
  ['what the kit uses itself', { veins: veins.replace('2', '3') }],
  ['what is done once, before anything is painted', { kit: `${kit}\nglobalThis.name = 'autumn';` }],
  ['its order', {}, 'autumn'],
])('a picture is painted anew when %s changes', async (_, changes, args) => {
  expect(await printOf(changes, args)).not.toBe(await printOf());
});

test('a recipe that nobody can read is due, and keeps no other from being known', async () => {
  const good = { out: 'ui-back.png', recipe: 'paint/interface/buttons.ts', part: 'ui_back' };
  const known = await fingerprints([good]);
  writeFileSync(join(folder, 'broken.ts'), 'export const oak = (');
  const broken = { out: 'oak.jpg', recipe: relative(import.meta.dirname, join(folder, 'broken.ts')) };
  const first = await fingerprints([good, broken]);
  expect(first.get(good.out)).toBe(known.get(good.out));
  // Both calls see the same broken text, yet their prints must differ, or the recipe would pass
  // for known. The pause puts time between them.
  await new Promise((resolve) => setTimeout(resolve, 2));
  expect((await fingerprints([good, broken])).get(broken.out)).not.toBe(first.get(broken.out));
});

test('a new font or another press makes due what was painted with it', async () => {
  const { words } = await import('./paint/kit/words');
  expect(words('a', { x: 0, y: 0, size: 10 })).toContain('M');
  // The text names sharp and a font, whose versions may come in either order; the libvips package
  // isn't named in it and must be found all the same.
  const found = packagesIn(`import press from"sharp";const font='@fontsource/almendra/files/one.woff'`).join();
  expect(found).toMatch(/sharp \d.*@fontsource\/almendra \d|@fontsource\/almendra \d.*sharp \d/);
  expect(found).toContain('@img/sharp-libvips-linux-x64');
  expect(found).not.toContain('vite');
});
