/** Full screen and landscape on devices that are held in the hand, as far as their browser allows it. */
export const FullScreen = {
  /** A browser grants it only when a press is released, and the player may have left it since the last one. */
  keep() {
    if (matchMedia('(pointer: coarse)').matches) window.addEventListener('pointerup', enter);
  },
};

async function enter() {
  if (matchMedia('(display-mode: fullscreen)').matches) return;
  try {
    await document.documentElement.requestFullscreen({ navigationUI: 'hide' });
    await (screen.orientation as unknown as { lock(side: string): Promise<void> }).lock('landscape');
  } catch {
    // Some phones have neither; the game then plays in the browser's window.
  }
}
