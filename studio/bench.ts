import { mkdirSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { Order, Recipe } from './order';

// A workbench: a process that makes the orders it is sent, one at a time.
process.on('message', async ({ order, root }: { order: Order; root: string }) => {
  try {
    const recipes = (await import(`./${order.recipe}`)) as Record<string, Recipe>;
    const path = join(root, order.out);
    mkdirSync(dirname(path), { recursive: true });
    writeFileSync(`${path}.part`, await recipes[order.part ?? 'default']!(order.args, order));
    renameSync(`${path}.part`, path); // a file is there whole or not at all
    process.send!({ order });
  } catch (error) {
    process.send!({ order, error: error instanceof Error ? (error.stack ?? error.message) : String(error) });
  }
});
