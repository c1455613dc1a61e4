/*
 * Checks that `Clock.pass` moves CSS transitions in step with the faked timers.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Clock } from './clock';

beforeEach(Clock.start);
afterEach(Clock.stop);

test('a fade that a timer starts is seen from that moment on', () => {
  document.body.innerHTML = '<p style="opacity: 1; transition: opacity 1s linear 0.2s"></p>';
  const p = document.querySelector('p')!;
  setTimeout(() => (p.style.opacity = '0'), 300);
  // The fade starts at 300; the next 200 use up its delay, 500 more bring it to half, and the last
  // 500 end it.
  const seen = [300, 200, 500, 500].map((ms) => {
    Clock.pass(ms);
    return Number(getComputedStyle(p).opacity);
  });
  expect(seen).toEqual([1, 1, 0.5, 0]);
});
