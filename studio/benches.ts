import { fork } from 'node:child_process';
import { availableParallelism, totalmem } from 'node:os';
import { join } from 'node:path';
import type { Order } from './order';

/** What a workbench is sent. */
export interface Task {
  order: Order;
  /** The folder that the file goes to. */
  made: string;
  /** Where the old file goes if the new one differs. */
  before: string;
}

/** What comes back from it. */
export interface Result {
  order: Order;
  /** Another file lay there before. */
  changed?: boolean;
  error?: string;
}

/** What a bench takes of the memory at most; half of the machine's is theirs. */
const ROOM = 500 * 2 ** 20;

const SOON = 30;

/** Has all orders made, side by side, and tells of each how it went. */
export async function makeAll(queue: Task[], tell: (result: Result) => void) {
  const dropped = new Set<Task>();
  const places = Math.max(1, Math.min(availableParallelism(), Math.floor(totalmem() / 2 / ROOM), queue.length));
  const drop = (task: Task, reason: string) => {
    if (dropped.has(task)) tell({ order: task.order, error: `Its workbench broke twice (${reason}).` });
    else queue.push(task);
    dropped.add(task);
  };
  await Promise.all(
    Array.from({ length: places }, async () => {
      while (queue.length) await workThrough(queue, tell, drop);
    }),
  );
}

/** Moves what somebody waits for to the front, unless it comes soon anyway: the queue knows better what is needed first. */
export function hurry(queue: Task[], out: string) {
  const place = queue.findIndex(({ order }) => order.out === out);
  if (place > SOON) queue.unshift(...queue.splice(place, 1));
}

/** Ends when the queue is empty or the bench breaks. */
async function workThrough(queue: Task[], tell: (result: Result) => void, drop: (task: Task, reason: string) => void) {
  const bench = fork(join(import.meta.dirname, 'bench.ts'), {
    execArgv: ['--import', 'tsx'],
    // Otherwise every thread of the painter's hoards memory that it has used once, while the band gives back what it needs again
    // a moment later: a fresh sheet for minutes of music takes longer to fetch than to fill.
    env: { ...process.env, MALLOC_ARENA_MAX: '1', MALLOC_MMAP_MAX_: '0', MALLOC_TRIM_THRESHOLD_: '1000000000' },
  });
  let task: Task | undefined;
  const next = () => {
    task = queue.shift();
    if (task)
      bench.send(task, () => {}); // a bench that can't be reached any more has ended, which is told below
    else bench.kill();
  };
  bench.on('message', (result: Result) => {
    tell(result);
    next();
  });
  next();
  await new Promise<void>((resolve) =>
    bench.on('exit', (code, signal) => {
      if (task) drop(task, String(signal ?? code));
      resolve();
    }),
  );
}
