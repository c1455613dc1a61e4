/*
 * Plays the back key through the browser's own history. One released press fills the stock from 0
 * to 5; going back takes one entry and calls the step, going forward only returns one.
 */
import { expect, test, vi } from 'vitest';
import { BackKey } from './back_key';

test('after a press in the game each press of the back key reaches it, and going forward does not', async () => {
  const step = vi.fn();
  BackKey.onPress(step);
  window.dispatchEvent(new PointerEvent('pointerup'));
  for (const [move, presses, left] of [
    ['back', 1, 4],
    ['back', 2, 3],
    ['forward', 2, 4],
    ['back', 3, 3],
  ] as const) {
    history[move]();
    // `popstate` arrives some time after the move, so both values are polled until they fit.
    await expect.poll(() => [step.mock.calls.length, BackKey.left]).toEqual([presses, left]);
  }
  window.dispatchEvent(new PointerEvent('pointerup'));
  expect(BackKey.left).toBe(5);
});
