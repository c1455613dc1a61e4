/** The picture that bridges the start; `index.html` brings it, so that it is there before the game's code. */
export const Splash = {
  hide() {
    const splash = document.getElementById('splash');
    splash?.classList.add('gone');
    setTimeout(() => splash?.remove(), 500);
  },
};
