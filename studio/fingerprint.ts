import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { dirname, join, resolve } from 'node:path';
import type { Order } from './order';

const studio = import.meta.dirname;
const closures = new Map<string, string>();

/** Changes whenever the order, its recipe or anything that the recipe imports by a relative path changes. */
export function fingerprint(order: Order): string {
  const hash = createHash('sha256');
  hash.update(sourcesHash(join(studio, order.recipe)));
  hash.update(JSON.stringify([order.out, order.part ?? null, order.args ?? null]));
  return hash.digest('hex').slice(0, 20);
}

function sourcesHash(entry: string): string {
  const known = closures.get(entry);
  if (known) return known;
  const hash = createHash('sha256');
  const files = new Set([entry]);
  for (const file of files) {
    const source = readFileSync(file, 'utf8');
    hash.update(source);
    for (const [, path] of source.matchAll(/^\s*(?:import|export)\b[^'"]*?['"](\.\.?\/[^'"]+)['"]/gm)) {
      files.add(sourceFile(resolve(dirname(file), path!)));
    }
  }
  closures.set(entry, hash.digest('hex'));
  return closures.get(entry)!;
}

function sourceFile(path: string): string {
  const found = [path, `${path}.ts`, join(path, 'index.ts')].find((p) => /\.\w+$/.test(p) && existsSync(p));
  if (!found) throw new Error(`The studio cannot find ${path}`);
  return found;
}
