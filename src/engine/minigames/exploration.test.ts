/*
 * Lets a player look around a place in a real browser page and checks what a finger would hit at
 * given moments. The page is built anew for each test; a test then starts a map, moves Clock on by
 * hand and may tap an object or the tip. The call that carries the conversation on is replaced by
 * one that does nothing but count, so the tests see control go back without a conversation
 * running. The last two tests stop Clock and resize the viewport instead.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { buildPage } from '../../screens/page';
import { ConvoDisplay } from '../convo/convo_display';
import { GameVars } from '../convo/game_vars';
import { StyleSettings } from '../layout/style_settings';
import { Clock } from '../testing/clock';
import { GameMode } from '../utils/game_mode';
import { byId } from '../utils/utils';
import { Exploration } from './exploration';

const advanceConvo = vi.spyOn(ConvoDisplay, 'advanceConvo').mockReturnValue();

beforeEach(async () => {
  await page.viewport(844, 390);
  buildPage();
  byId('main-menu-dim').remove();
  Exploration.init();
  StyleSettings.init();
  // The list of places already announced lives in the module, not in the page. Unless it is
  // emptied here, a place visited in one test would be known in the next.
  Exploration.unload();
  GameVars.locals = [];
  GameMode.setConvo();
  advanceConvo.mockClear();
  Clock.start();
});

afterEach(() => {
  Clock.stop();
  window.removeEventListener('resize', StyleSettings.resizeAll);
});

const spot = (map: string, name: string) => document.querySelector<HTMLElement>(`#${map} [data-var="${name}"]`)!;

const darkSheet = () => getComputedStyle(byId('convo-text-bg'), '::before');

/** What takes a tap in the middle of an element. */
function underFinger(element: Element): Element | null {
  const { x, y, width, height } = element.getBoundingClientRect();
  return document.elementFromPoint(x + width / 2, y + height / 2);
}

test('a tap on an object sets its variable and leads on; a tap on the tip only leads on', () => {
  const beds = spot('brights-home', 'exploreBeds');
  Exploration.start('brights-home');
  Clock.pass(2000);
  expect(underFinger(beds)).toBe(beds);
  expect(darkSheet().opacity, 'things lie under the dark sheet').toBe('0');
  beds.click();
  expect(GameVars.locals).toEqual([{ name: 'exploreBeds', value: 1 }]);
  expect([GameMode.isConvo(), advanceConvo.mock.calls.length]).toEqual([true, 1]);
  expect(underFinger(beds), 'no second tap while it fades').not.toBe(beds);
  Clock.pass(600);
  expect(darkSheet().opacity, 'what she says about them stands on the sheet again').toBe('1');
  // compareDocumentPosition tells where its argument stands: FOLLOWING means that the words come
  // later in the document than the overlay.
  const shadow = byId('exploration-overlay').compareDocumentPosition(byId('convo-space'));
  expect(shadow, 'the shadow that lingers lies under her words').toBe(Node.DOCUMENT_POSITION_FOLLOWING);

  GameVars.locals = [];
  Exploration.start('brights-home');
  Clock.pass(2000);
  const tip = byId('exploration-tip');
  expect(tip.contains(underFinger(tip))).toBe(true);
  tip.click();
  expect(GameVars.locals).toEqual([]);
  expect([GameMode.isConvo(), advanceConvo.mock.calls.length]).toEqual([true, 2]);
});

test('who taps his way through the text does not tap a place away that he has not seen', () => {
  const tip = byId('exploration-tip');
  const leavesAfter = (ms: number) => {
    Clock.pass(ms);
    return tip.contains(underFinger(tip));
  };
  Exploration.start('camp');
  // The waits add up: the tip is out of reach 800 and 2400 ms after the start and can be tapped at
  // 3100. At a known place it can be tapped at 1100.
  expect([800, 1600, 700].map(leavesAfter)).toEqual([false, false, true]);
  tip.click();
  Clock.pass(1000);
  Exploration.start('camp');
  expect([800, 300].map(leavesAfter), 'he knows it by now').toEqual([false, true]);
});

test('a place is announced at its first visit, and again in another game', () => {
  const notices = () => byId('in-game-message').childElementCount;
  for (const expected of [1, 1]) {
    Exploration.start('camp');
    Exploration.stop();
    expect(notices()).toBe(expected);
  }
  Exploration.unload();
  Exploration.start('camp');
  expect(notices()).toBe(2);
});

test('hot spots that a narrow screen cuts off are gone until it is wide again', async () => {
  const missing = () => document.querySelectorAll('#riv-inferno .hidden').length;
  const chest = spot('riv-inferno', 'exploreChest');
  // That far to the right, the chest is cut off at 1024 by 768, a ratio of 1.33, but not at 2 or
  // 1.78.
  chest.style.left = '90%';
  Clock.stop();
  for (const [width, height, cutOff] of [
    [1024, 768, 1],
    [800, 400, 0],
    [1280, 720, 0],
  ] as const) {
    await page.viewport(width, height);
    // The counts below are read once, without waiting, so the resize has to have reached
    // StyleSettings first.
    await expect.poll(() => StyleSettings.frameW).toBe(width);
    expect(missing()).toBe(cutOff);
    expect(chest.classList.contains('hidden')).toBe(cutOff > 0);
  }
});

test('on a tablet, every object can be looked at', async () => {
  Clock.stop();
  await page.viewport(1024, 768);
  await expect.poll(() => StyleSettings.frameW).toBe(1024);
  const maps = [...document.querySelectorAll('.exploration-wrapper:has(.hidden)')];
  expect(maps.map(({ id }) => id)).toEqual([]);
});
