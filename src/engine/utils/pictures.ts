/** Pictures appear as a whole, however slowly they arrive. */
export const Pictures = {
  /** Takes the step when the picture is there or cannot be had; at once where it lies ready. */
  whenWhole(path: string, step: () => void) {
    const picture = new Image();
    picture.fetchPriority = 'high';
    picture.src = path;
    if (picture.complete) return step();
    picture.addEventListener('load', step);
    picture.addEventListener('error', step);
  },

  /** Leaves elements plain until the pictures are there that their styles put behind them. */
  hold(elements: Iterable<HTMLElement>) {
    for (const element of elements) {
      const [, path] = /url\("(.+?)"\)/.exec(getComputedStyle(element).backgroundImage) ?? [];
      if (!path) continue;
      element.classList.add('unpainted');
      Pictures.whenWhole(path, () => element.classList.remove('unpainted'));
    }
  },
};
