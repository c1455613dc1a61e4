import { vi } from 'vitest';

let timeOfLastTest = 0;

/**
 * The time of a test: timers, dates and every animation of the page move together, and only when told to. No picture
 * takes any time to arrive.
 */
export const Clock = {
  start() {
    vi.useFakeTimers({
      toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date', 'performance'],
    });
    vi.spyOn(HTMLImageElement.prototype, 'complete', 'get').mockReturnValue(true);
    vi.advanceTimersByTime(timeOfLastTest); // time stamps that the last test left must lie in the past
  },

  stop() {
    timeOfLastTest = performance.now() + 10_000;
    vi.useRealTimers();
  },

  /** Goes from timer to timer, so that a fade which one of them starts runs from that moment on. */
  pass(ms: number) {
    const end = Date.now() + Math.ceil(ms);
    setTimeout(() => {}, end - Date.now());
    while (Date.now() < end) {
      const running = holdAnimations();
      const before = Date.now();
      vi.advanceTimersToNextTimer();
      for (const animation of running) move(animation, Date.now() - before);
    }
    vi.advanceTimersByTime(0);
    holdAnimations();
  },
};

function holdAnimations(): Animation[] {
  const animations = document.getAnimations();
  for (const animation of animations) animation.pause();
  return animations;
}

function move(animation: Animation, ms: number) {
  const time = Number(animation.currentTime ?? 0) + ms;
  if (time < Number(animation.effect!.getComputedTiming().endTime)) animation.currentTime = time;
  else animation.finish();
}
