import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { effects, orders as soundOrders } from './band/orders';
import { type Result, hurry, makeAll } from './benches';
import { fingerprints } from './fingerprint';
import { LIGHTS, writeLights } from './lights';
import { STAND_IN, painted, orders as pictureOrders } from './paint/orders';
import { clashes } from './recipes';
import { needs } from '../tools/needs';

// Makes every picture and sound that the game names and that is missing or out of date, into made/.
// `npm run make -- c1/bg mother` makes only what has "c1/bg" or "mother" in its path.
// Ends with 2 if something can't be made, but everything else is.

process.on('disconnect', () => process.exit()); // whoever asked for it has gone
process.channel?.unref();

const made = join(import.meta.dirname, '../made');
const cache = join(import.meta.dirname, '../.cache');
const before = join(cache, 'before');
const ledgerPath = join(cache, 'studio.json');
const wanted = process.argv.slice(2);

const ledger: Record<string, string> = existsSync(ledgerPath) ? JSON.parse(readFileSync(ledgerPath, 'utf8')) : {};
/** The menus first, then the story in the order of play: somebody may be playing already. */
const soonest = ['resources/', ...needs.keys()];
const orders = [...pictureOrders, ...soundOrders].toSorted((a, b) => turnOf(a.out) - turnOf(b.out));
const prints = await fingerprints(orders);
const due = orders.filter(
  ({ out }) =>
    (!wanted.length || wanted.some((part) => out.includes(part))) &&
    (ledger[out] !== prints.get(out) || !existsSync(join(made, out))),
);

const changed: string[] = [];
/** What went wrong, and the files that it keeps from being made. */
const faults = new Map<string, string[]>();
let done = 0;
/** After how many files the lights are measured: soon, and then ever more seldom. */
let nextLook = 40;

for (const folder of [made, cache]) mkdirSync(folder, { recursive: true });
if (due.length) await makeDue();
clearAway();
await writeLights(made);
const plain = pictureOrders.filter(({ recipe }) => recipe === STAND_IN).length;
if (plain) console.log(`${plain} of ${pictureOrders.length} pictures are still plain stand-ins.`);
const complaints = [
  ...clashes(painted),
  ...clashes(effects),
  ...[...faults].map(([fault, files]) => `Can't make ${files.join(', ')}: ${fault}`),
];
if (complaints.length) {
  console.error(complaints.join('\n'));
  process.exitCode = 2;
}

function turnOf(out: string): number {
  const turn = soonest.indexOf(out.startsWith('resources/') && !out.includes('/achiev/') ? 'resources/' : out);
  return turn < 0 ? soonest.length : turn;
}

async function makeDue() {
  const started = Date.now();
  rmSync(before, { recursive: true, force: true });
  const queue = due.map((order) => ({ order, made, before }));
  process.on('message', (path: string) => hurry(queue, path));
  await makeAll(queue, record);
  writeLedger();
  console.log(`\rMade ${done} pictures and sounds in ${((Date.now() - started) / 1000).toFixed(1)} s.   `);
  if (changed.length) await showChanges();
}

function record({ order: { out }, changed: isNew, error }: Result) {
  if (error) {
    faults.set(error, [...(faults.get(error) ?? []), out]);
    return;
  }
  ledger[out] = prints.get(out)!;
  done++;
  if (isNew) changed.push(out);
  if (done % 20 === 0) writeLedger(); // an interrupted run keeps what it has made
  if (done === nextLook) {
    nextLook *= 2;
    void writeLights(made);
  }
  if (process.stdout.isTTY) process.stdout.write(`\rMaking pictures and sounds: ${done} of ${due.length}`);
}

/** What no order names any more would be published for ever. */
function clearAway() {
  const ordered = new Set([LIGHTS, ...orders.map(({ out }) => out)].map((out) => join(made, out)));
  for (const entry of readdirSync(made, { recursive: true, withFileTypes: true })) {
    const path = join(entry.parentPath, entry.name);
    if (entry.isFile() && !ordered.has(path)) rmSync(path);
  }
}

function writeLedger() {
  writeFileSync(ledgerPath, JSON.stringify(ledger, null, 1));
}

/** Names what differs from what lay there, and shows the pictures among it as they were and as they are. */
async function showChanges() {
  const shown = 20;
  const rest = changed.length > shown ? [`and ${changed.length - shown} more`] : [];
  const names = [...changed.toSorted().slice(0, shown), ...rest].map((name) => `  ${name}`);
  console.log(`${changed.length} of them changed:\n${names.join('\n')}`);
  const pictures = changed.filter((out) => !out.endsWith('.ogg')).toSorted();
  if (!pictures.length) return;
  const { layOut } = await import('./contact_sheet');
  const path = join(cache, 'changed.jpg');
  await layOut(
    path,
    pictures.slice(0, 200).flatMap((out) => [
      { file: join(before, out), label: 'before' },
      { file: join(made, out), label: out.replace(/.*\//, '') },
    ]),
    4,
  );
  console.log(`Before and after: ${path}`);
}
