import { SystemAlert } from './system_alert';

/** How many times the key can be pressed between two presses in the game. */
const STOCK = 5;

/**
 * The phone's back key, which a browser answers by going back in its history. So the game keeps a small stock of
 * entries there, and topping it up takes a press in the game: the browser skips entries that were added without one.
 */
export const BackKey = {
  left: 0,
  leaving: false,

  onPress(step: () => void) {
    BackKey.left = stockAt(history.state);
    window.addEventListener('pointerup', topUp);
    window.addEventListener('popstate', ({ state }) => {
      const isBack = stockAt(state) < BackKey.left;
      BackKey.left = stockAt(state);
      if (isBack && !BackKey.leaving) step();
    });
    window.addEventListener('pageshow', () => (BackKey.leaving = false));
    // In full screen Android's browser takes the key for itself, to leave it. An alert or another app end it as well.
    if (!navigator.userAgent.includes('Android')) return;
    document.addEventListener('fullscreenchange', () => {
      if (!document.fullscreenElement) setTimeout(() => document.hidden || SystemAlert.justShown() || step(), 100);
    });
  },

  /** Leaves the game for whatever was there before it. */
  leaveGame() {
    BackKey.leaving = true;
    history.go(-BackKey.left - 1);
    // With nothing before it, as in a window of its own, the next press of the key leaves.
    setTimeout(() => {
      if (BackKey.left) history.go(-BackKey.left);
      setTimeout(() => (BackKey.leaving = false), 100);
    }, 500);
  },
};

function topUp() {
  while (BackKey.left < STOCK) history.pushState({ backKey: ++BackKey.left }, '');
}

function stockAt(state: unknown): number {
  return (state as { backKey?: number } | null)?.backKey ?? 0;
}
