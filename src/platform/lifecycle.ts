/** The life of the game as the device tells it. */
export const Lifecycle = {
  /** A browser is ready for everything as soon as the page is. */
  onDeviceReady(step: () => void) {
    setTimeout(step);
  },

  /** The game goes to the background; closing its tab counts, too. */
  onPause(step: () => void) {
    document.addEventListener('visibilitychange', () => document.hidden && step());
  },

  onResume(step: () => void) {
    document.addEventListener('visibilitychange', () => {
      if (document.hidden) return;
      startForgottenAnimations();
      step();
    });
  },
};

/**
 * Chromium may never start what was about to move when the game went to the background, and a picture that should fade in
 * would stay unseen.
 */
function startForgottenAnimations() {
  for (const animation of document.getAnimations()) {
    if (animation.pending) animation.startTime = document.timeline.currentTime;
  }
}
