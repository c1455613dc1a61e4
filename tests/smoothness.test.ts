/*
 * Plays a showcase page in a slowed-down Chromium and counts the frames it drops. One Vite server,
 * browser and page serve all tries. Each try loads the showcase afresh, records a trace and hands
 * it to countDroppedFrames.
 */
import { type Browser, chromium, type Page } from 'playwright';
import { createServer, type ViteDevServer } from 'vite';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { findBrowser } from '../tools/browser.mjs';
import { countDroppedFrames, trace } from './trace';

const SLOWDOWN = 4;
const TRIES = 8;
const TIME_TO_PLAY = 2000;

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
  // Ends at the first try with two drops or fewer: 5, 3, 2 takes three of the eight.
  for (let i = 0; i < TRIES && fewest > 2; i++) fewest = Math.min(fewest, await playShowcase());
  expect(fewest).toBeLessThanOrEqual(2);
});

async function playShowcase(): Promise<number> {
  // Without this detour, going to the same address with its #0 again would not load the page anew.
  await page.goto('about:blank');
  await page.goto(showcase, { waitUntil: 'commit' });
  const events = await trace(browser, ['viz'], async () => {
    await page.waitForSelector('body.playing');
    // Two seconds at 60 frames each make about 120, well over the 60 that countDroppedFrames
    // demands.
    await page.waitForTimeout(TIME_TO_PLAY);
  });
  return countDroppedFrames(events, 'playing');
}
