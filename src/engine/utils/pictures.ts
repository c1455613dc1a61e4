/** Pictures appear as a whole, however slowly they arrive. */
export const Pictures = {
  RETRY_TIME: 2000,

  /**
   * Takes the step when the picture is there; at once where it lies ready. Without a network it is asked for again and
   * again, as long as it is wanted.
   */
  whenWhole(path: string, step: () => void, isWanted = () => true) {
    const picture = new Image();
    picture.fetchPriority = 'high';
    picture.src = path;
    if (picture.complete) return step();
    picture.addEventListener('load', () => isWanted() && step());
    picture.addEventListener('error', () => {
      setTimeout(() => isWanted() && Pictures.whenWhole(path, step, isWanted), Pictures.RETRY_TIME);
    });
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
