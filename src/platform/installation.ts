const TIME_BETWEEN_REPORTS = 10_000;

/** Puts the game on the device, so that it can be played without a network. */
export const Installation = {
  /** Fetches everything that is not there yet, the running chapter first; called when the player has something to look at. */
  begin(getChapter: () => number | undefined) {
    if (!import.meta.env.PROD || !navigator.serviceWorker) return;
    navigator.serviceWorker.register('./offline_worker.js').catch((error) => {
      console.warn('The game could not be put on the device.', error);
    });
    const report = () => navigator.serviceWorker.controller?.postMessage(getChapter());
    report();
    navigator.serviceWorker.addEventListener('controllerchange', report);
    setInterval(report, TIME_BETWEEN_REPORTS); // a browser ends a worker that nobody speaks to
  },

  /** Starts the game anew where another version has taken the place of this one, and of its files. */
  async restartIfReplaced() {
    if (!import.meta.env.PROD) return;
    const page = await fetch('./', { cache: 'no-store' });
    const ownScript = import.meta.url.replace(/.*\//, '');
    if (page.ok && !(await page.text()).includes(ownScript)) location.reload();
  },
};
