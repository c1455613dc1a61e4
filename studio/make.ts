import { type ChildProcess, fork } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import { orders as soundOrders } from './band/orders';
import { fingerprint } from './fingerprint';
import type { Order } from './order';
import { STAND_IN, orders as pictureOrders } from './paint/orders';

// Makes every picture and sound that the game names and that is missing or out of date, into made/.
// `npm run make -- c1/bg mother` makes only what has "c1/bg" or "mother" in its path.

const root = join(import.meta.dirname, '..', 'made');
const ledgerPath = join(root, '..', '.cache', 'studio.json');
const wanted = process.argv.slice(2);

const ledger: Record<string, string> = existsSync(ledgerPath) ? JSON.parse(readFileSync(ledgerPath, 'utf8')) : {};
const due = [...pictureOrders, ...soundOrders].filter(
  (order) =>
    (!wanted.length || wanted.some((part) => order.out.includes(part))) &&
    (ledger[order.out] !== fingerprint(order) || !existsSync(join(root, order.out))),
);

for (const folder of [root, dirname(ledgerPath)]) mkdirSync(folder, { recursive: true });
const failures: string[] = [];
const started = Date.now();
let done = 0;
if (due.length) await makeAll([...due]);
writeLedger();
if (due.length)
  console.log(`\rMade ${done} pictures and sounds in ${((Date.now() - started) / 1000).toFixed(1)} s.   `);
const plain = pictureOrders.filter(({ recipe }) => recipe === STAND_IN).length;
if (plain) console.log(`${plain} of ${pictureOrders.length} pictures are still plain stand-ins.`);
if (failures.length) {
  console.error(failures.join('\n'));
  process.exitCode = 1;
}

async function makeAll(queue: Order[]) {
  const benches = Math.min(availableParallelism(), queue.length);
  await Promise.all(Array.from({ length: benches }, () => workThrough(queue)));
}

function workThrough(queue: Order[]): Promise<void> {
  const bench: ChildProcess = fork(join(import.meta.dirname, 'bench.ts'), { execArgv: ['--import', 'tsx'] });
  return new Promise((resolve, reject) => {
    const next = () => {
      const order = queue.shift();
      if (order) bench.send({ order, root });
      else bench.kill();
    };
    bench.on('message', ({ order, error }: { order: Order; error?: string }) => {
      if (error) failures.push(`${order.out}: ${error}`);
      else record(order);
      next();
    });
    bench.on('exit', (code, signal) =>
      bench.killed ? resolve() : reject(new Error(`A workbench broke (${code ?? signal}).`)),
    );
    next();
  });
}

function record(order: Order) {
  ledger[order.out] = fingerprint(order);
  done++;
  if (done % 20 === 0) writeLedger(); // an interrupted run keeps what it has made
  if (process.stdout.isTTY) process.stdout.write(`\rMaking pictures and sounds: ${done} of ${due.length}`);
}

function writeLedger() {
  writeFileSync(ledgerPath, JSON.stringify(ledger, null, 1));
}
