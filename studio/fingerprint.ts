import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { build } from 'esbuild';
import type { Order } from './order';

interface Package {
  version: string;
  dependencies?: Record<string, string>;
  devDependencies?: Record<string, string>;
  optionalDependencies?: Record<string, string>;
}

const lock = JSON.parse(readFileSync(join(import.meta.dirname, '../package-lock.json'), 'utf8')) as {
  packages: Record<string, Package>;
};

/**
 * What every order depends on, by its path: itself, the code that its recipe runs, and the packages that this code
 * names. Comments, layout, types and functions that the recipe never calls leave it as it is.
 */
export async function fingerprints(orders: Order[]): Promise<Map<string, string>> {
  const codes = await codesOf([...new Set(orders.map(({ recipe }) => recipe))]);
  return new Map(
    orders.map(({ out, recipe, part, args }) => [out, hash(JSON.stringify([out, part, args]), codes.get(recipe)!)]),
  );
}

/** A recipe that can't be read is never up to date, so that the bench tries it and says what is wrong. */
async function codesOf(recipes: string[]): Promise<Map<string, string>> {
  try {
    return await bundle(recipes);
  } catch {
    const each = recipes.map((recipe) => bundle([recipe]).catch(() => new Map([[recipe, `unreadable ${Date.now()}`]])));
    return new Map((await Promise.all(each)).flatMap((codes) => [...codes]));
  }
}

async function bundle(recipes: string[]): Promise<Map<string, string>> {
  const { outputFiles } = await build({
    entryPoints: recipes.map((recipe, i) => ({ in: join(import.meta.dirname, recipe), out: String(i) })),
    outdir: '.',
    write: false,
    bundle: true,
    minifySyntax: true,
    minifyWhitespace: true,
    format: 'esm',
    platform: 'node',
    packages: 'external',
    legalComments: 'none',
    logLevel: 'silent',
  });
  return new Map(
    outputFiles.map(({ path, text }) => [recipes[parseInt(basename(path))]!, hash(text, ...packagesIn(text))]),
  );
}

/** The packages whose names stand in the code, and what these need themselves, each with its version. */
export function packagesIn(code: string): string[] {
  const { dependencies, devDependencies } = lock.packages['']!;
  const names = new Set(
    Object.keys({ ...dependencies, ...devDependencies }).filter((name) => RegExp(`["'\`]${name}["'\`/]`).test(code)),
  );
  const found: string[] = [];
  for (const name of names) {
    for (const [path, one] of Object.entries(lock.packages)) {
      if (!path.endsWith(`node_modules/${name}`)) continue;
      found.push(`${name} ${one.version}`);
      for (const needed of Object.keys({ ...one.dependencies, ...one.optionalDependencies })) names.add(needed);
    }
  }
  return found;
}

function hash(...texts: string[]): string {
  const sum = createHash('sha256');
  for (const text of texts) sum.update(text).update('\0');
  return sum.digest('hex').slice(0, 20);
}
