import { expect, test, vi } from 'vitest';
import { BackKey } from './back_key';

const arrived = () => new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }));

test('after a press in the game each press of the back key reaches it, and going forward does not', async () => {
  const step = vi.fn();
  BackKey.onPress(step);
  window.dispatchEvent(new PointerEvent('pointerup'));
  for (const [move, presses] of [
    ['back', 1],
    ['back', 2],
    ['forward', 2],
    ['back', 3],
  ] as const) {
    const arrival = arrived();
    history[move]();
    await arrival;
    expect(step).toHaveBeenCalledTimes(presses);
  }
  expect(BackKey.left).toBe(3);
  window.dispatchEvent(new PointerEvent('pointerup'));
  expect(BackKey.left).toBe(5);
});
