import type { Browser } from 'playwright';

const FRAME = 1000 / 60;

interface TraceEvent {
  name: string;
  /** In microseconds, as is the duration. */
  ts: number;
  dur?: number;
  pid: number;
  tid: number;
  args?: { dumps?: { process_totals?: { private_footprint_bytes: string } } };
}

/** What the browser itself notes while something happens in its pages. */
export async function trace(browser: Browser, categories: string[], step: () => Promise<void>): Promise<TraceEvent[]> {
  await browser.startTracing(undefined, { categories: [...categories, 'blink.user_timing'] });
  await step();
  return JSON.parse((await browser.stopTracing()).toString()).traceEvents;
}

/** How many frames were left out once the page had set the mark. Needs the category "viz". */
export function countDroppedFrames(events: TraceEvent[], mark: string): number {
  const start = events.find(({ name }) => name === mark)!.ts;
  const frames = events
    .filter(({ name, ts }) => name === 'DirectRenderer::DrawFrame' && ts > start)
    .map(({ ts }) => ts / 1000)
    .toSorted((a, b) => a - b);
  if (frames.length < 60) throw new Error(`Only ${frames.length} frames were drawn, so nothing moved.`);
  return frames.slice(1).reduce((sum, time, i) => sum + Math.max(0, Math.round((time - frames[i]!) / FRAME) - 1), 0);
}

/** The longest time, in ms, for which the page that set the mark answered nothing. */
export function findLongestTask(events: TraceEvent[], mark: string): number {
  const { pid, tid, ts } = events.find(({ name }) => name === mark)!;
  const tasks = events.filter((event) => event.name === 'RunTask' && event.pid === pid && event.tid === tid);
  return Math.max(...tasks.map((task) => (task.ts > ts ? (task.dur ?? 0) : 0))) / 1000;
}

/** The memory, in MB, of the page that set the mark. Needs a dump in the category "disabled-by-default-memory-infra". */
export function findMemory(events: TraceEvent[], mark: string): number {
  const { pid } = events.find(({ name }) => name === mark)!;
  const dump = events.find((event) => event.pid === pid && event.args?.dumps?.process_totals)!;
  return Math.round(parseInt(dump.args!.dumps!.process_totals!.private_footprint_bytes, 16) / 1e6);
}
