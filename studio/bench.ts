import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Task } from './benches';
import type { Recipe } from './order';

// A workbench: a process that makes the orders it is sent, one at a time.
process.on('message', async ({ order, made, before }: Task) => {
  try {
    const recipes = (await import(`./${order.recipe}`)) as Record<string, Recipe>;
    const file = await recipes[order.part ?? 'default']!(order.args, order);
    process.send!({ order, changed: deliver(file, join(made, order.out), join(before, order.out)) });
  } catch (error) {
    process.send!({ order, error: error instanceof Error ? (error.stack ?? error.message) : String(error) });
  }
});

/** Lays a file where it belongs, and another one that lay there aside. The same one stays, so that nothing is built anew. */
function deliver(file: Uint8Array, path: string, aside: string): boolean {
  const old = existsSync(path) && readFileSync(path);
  if (old && old.equals(file)) return false;
  if (old) write(old, aside);
  write(file, path);
  return Boolean(old);
}

/** A file is there whole or not at all. */
function write(file: Uint8Array, path: string) {
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(`${path}.part`, file);
  renameSync(`${path}.part`, path);
}
