import { type Browser, chromium, type Page } from 'playwright';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { findBrowser } from '../tools/browser.mjs';

const SLOWDOWN = 4;
const FRAME = 1000 / 60;
const TRIES = 8;
const TIME_TO_PLAY = 2000;

type Trace = { traceEvents: { name: string; ts: number }[] };

let server: ViteDevServer;
let browser: Browser;
let page: Page;
let showcase: string;

beforeAll(async () => {
  server = await createServer({ server: { port: 0, hmr: false }, logLevel: 'error' });
  await server.listen();
  browser = await chromium.launch({ executablePath: findBrowser()! });
  page = await browser.newPage({ viewport: { width: 844, height: 390 } });
  showcase = `${server.resolvedUrls!.local[0]}src/showcase/index.html#0`;
  const cdp = await page.context().newCDPSession(page);
  await cdp.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
});

afterAll(async () => {
  await browser?.close();
  await server?.close();
});

// Other work on the machine costs frames, too, so the best try counts; what is wrong with the styles spoils them all.
test('a change of scene, figures and faces drops no more than two frames on a slow phone', async () => {
  let fewest = Infinity;
  for (let i = 0; i < TRIES && fewest > 2; i++) fewest = Math.min(fewest, await countDroppedFrames());
  expect(fewest).toBeLessThanOrEqual(2);
});

async function countDroppedFrames(): Promise<number> {
  await page.goto('about:blank');
  await page.goto(showcase, { waitUntil: 'commit' });
  await browser.startTracing(page, { categories: ['viz', 'blink.user_timing'] });
  await page.waitForSelector('body.playing');
  await page.waitForTimeout(TIME_TO_PLAY);
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as Trace;
  const start = traceEvents.find(({ name }) => name === 'playing')!.ts;
  const frames = traceEvents
    .filter(({ name, ts }) => name === 'DirectRenderer::DrawFrame' && ts > start)
    .map(({ ts }) => ts / 1000)
    .toSorted((a, b) => a - b);
  expect(frames.length, 'frames drawn').toBeGreaterThan(60);
  return frames.slice(1).reduce((sum, time, i) => sum + Math.max(0, Math.round((time - frames[i]!) / FRAME) - 1), 0);
}
