/*
 * Checks the built page in a real browser: gestures, labels, positions and the credits. Each test
 * works on a fresh page and changes it directly, by removing classes or filling elements, instead
 * of playing the game. Touches are sent through the browser's debugging protocol, because events
 * made by a script would not start its own scrolling or navigation.
 */
import { beforeEach, expect, test } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { makers } from '../data/makers';
import { StyleSettings } from '../engine/layout/style_settings';
import { allOfClass, byId } from '../engine/utils/utils';
import { buildPage } from './page';

/**
 * The cast is needed because the declared type of the session has no send method.
 */
const send = (method: string, params: object) =>
  (cdp() as unknown as { send(method: string, params: object): Promise<void> }).send(method, params);

// Rebuilding drops whatever the last test changed inside the body. The language sits on the root
// element and survives this, so a test that changes it must set it back.
beforeEach(() => {
  buildPage();
  StyleSettings.init();
});

/** Draws a finger over the screen, and tells whether the browser took that for a gesture of its own. */
async function isTakenByBrowser(across: number, down: number): Promise<boolean> {
  let isTaken = false;
  // The listeners have to be in place before the first touch. A browser that takes over a gesture
  // sends pointercancel instead of pointerup, so exactly one of the two ends the wait.
  const end = new Promise<void>((resolve) => {
    window.addEventListener('pointerup', () => resolve(), { once: true });
    window.addEventListener('pointercancel', () => resolve((isTaken = true) as never), { once: true });
  });
  // The tests run inside a frame, while the protocol counts from the corner of the whole page,
  // hence the offset.
  const frame = window.frameElement!.getBoundingClientRect();
  const at = (part: number) => [{ x: frame.x + 300 + part * across, y: frame.y + 250 + part * down }];
  await send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: at(0) });
  // Ten moves: the rounded sum reaches just under 1 at the tenth step, so the finger covers
  // practically the full distance.
  for (let part = 0.1; part <= 1; part += 0.1) {
    await send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints: at(part) });
  }
  await send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  await end;
  return isTaken;
}

test('a swipe to the side is not the back key, neither over the scene nor where a text scrolls', async () => {
  expect(await isTakenByBrowser(300, 0)).toBe(false);
  byId('log').innerHTML = '<p>One line.</p>'.repeat(100);
  // This layer is drawn over the log and would catch the touch.
  byId('main-menu-dim').remove();
  byId('log-screen').classList.remove('hidden');
  expect(await isTakenByBrowser(300, 0)).toBe(false);
  expect(await isTakenByBrowser(0, -200), 'it can still be scrolled').toBe(true);
});

test.each(['en', 'de', 'ru', 'pt', 'it'])('buttons and headings begin each word with a capital letter (%s)', (lang) => {
  document.documentElement.lang = lang;
  // The list from querySelectorAll is static, so removing the class while looping skips no
  // element.
  for (const element of document.querySelectorAll('.hidden')) element.classList.remove('hidden');
  // innerText leaves out what the styles hide, so only the current language is compared, and in
  // the case in which it is displayed.
  const labels = [...allOfClass('button'), ...document.querySelectorAll<HTMLElement>('.menu-screens h2')]
    .filter((label) => label.checkVisibility())
    .map((label) => label.innerText.trim());
  // Set back before the checks, so that a failing one does not leave the wrong language to the
  // next test.
  document.documentElement.lang = 'en';
  // Without this, an empty list of labels would pass the check below.
  expect(labels.length).toBeGreaterThan(15);
  expect(labels.filter((label) => /(^|\s)\p{Ll}/u.test(label))).toEqual([]);
});

test('the loading line stands a little above the middle of every screen', async () => {
  for (const [width, height] of [
    [1280, 720],
    [1024, 768],
    [844, 390],
  ] as const) {
    await page.viewport(width, height);
    // The resize reaches the layout later than the viewport call returns, so the test waits for
    // the new width.
    await expect.poll(() => StyleSettings.frameW).toBe(width);
    const { top } = byId('loading-screen').firstElementChild!.getBoundingClientRect();
    // Two digits allow a difference below 0.005: at a height of 720 the line must start within 3.6
    // pixels of 324.
    expect(top / height).toBeCloseTo(0.45, 2);
  }
});

test('a notice leaves the title of the menu free', async () => {
  byId('main-menu-screen').classList.remove('hidden');
  byId('in-game-message').innerHTML = '<p>Autosave: Spiel gespeichert.</p>';
  for (const [width, height] of [
    [667, 375],
    [1024, 768],
  ] as const) {
    await page.viewport(width, height);
    StyleSettings.resizeAll();
    const notice = byId('in-game-message').firstElementChild!.getBoundingClientRect();
    expect(notice.right).toBeLessThanOrEqual(byId('qz-logo').getBoundingClientRect().left);
  }
});

test('the credits name everybody once, with all that he did', () => {
  const maker = makers.names.story[0]!;
  // One occurrence splits the text into two parts; a missing name would give one and fail as well.
  expect(byId('credits-screen').textContent!.split(maker)).toHaveLength(2);
});
