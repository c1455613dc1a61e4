import { chromium } from 'playwright';
import { findBrowser } from '../tools/browser.mjs';
import { robot } from './robot';
import { findMemory, trace } from './trace';

/** So many times faster passes the time of play. */
const HURRY = 30;

/**
 * How much a page holds after so many minutes of play, in MB, without what the browser gives back when the phone needs it.
 * Playwright notes all that its pages fetch, and the notes would count as theirs, so this page is one that it doesn't know.
 */
export async function measureMemory(address: string, minutes: number): Promise<number> {
  const args = ['--autoplay-policy=no-user-gesture-required'];
  const browser = await chromium.launch({ executablePath: findBrowser(), args });
  const devtools = await browser.newBrowserCDPSession();
  const { browserContextId } = await devtools.send('Target.createBrowserContext');
  const page = { url: 'about:blank', width: 844, height: 390, browserContextId };
  const { targetId } = await devtools.send('Target.createTarget', page);
  const { sessionId } = await devtools.send('Target.attachToTarget', { targetId });
  const send = (method: string, params = {}) =>
    devtools.send('Target.sendMessageToTarget', { sessionId, message: JSON.stringify({ id: 1, method, params }) });

  await send('Page.enable');
  await send('Animation.enable');
  await send('Animation.setPlaybackRate', { playbackRate: HURRY });
  await send('Page.addScriptToEvaluateOnNewDocument', { source: robot(HURRY) });
  await send('Page.navigate', { url: address });
  await sleep((minutes * 60_000) / HURRY);
  await send('HeapProfiler.collectGarbage');
  await send('Memory.simulatePressureNotification', { level: 'critical' });
  await sleep(1000);

  const events = await trace(browser, ['disabled-by-default-memory-infra'], async () => {
    await send('Runtime.evaluate', { expression: "performance.mark('here')" });
    await devtools.send('Tracing.requestMemoryDump', { levelOfDetail: 'light' });
  });
  await browser.close();
  return findMemory(events, 'here');
}

const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
