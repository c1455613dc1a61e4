const TIME_BETWEEN_REPORTS = 10_000;
const REST_AFTER_FAILURE = 20_000;

/** Puts the game on the device, so that it can be played without a network. */
export const Installation = {
  /** Fetches everything that is not there yet, the running chapter first; called when the player has something to look at. */
  begin(getChapter: () => number | undefined) {
    if (!import.meta.env.PROD || !navigator.serviceWorker) return;
    void install();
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

async function install() {
  try {
    const registration = await navigator.serviceWorker.register('./offline_worker.js');
    registration.addEventListener('updatefound', () => retryAfterFailure(registration));
  } catch (error) {
    console.warn('The game could not be put on the device.', error);
    setTimeout(install, REST_AFTER_FAILURE);
  }
}

/** A single file that can't be had ends an installation. The next one goes on with what is there by then. */
function retryAfterFailure(registration: ServiceWorkerRegistration) {
  const worker = registration.installing!;
  const retry = () => (registration.active ? registration.update().catch(() => {}) : install());
  worker.addEventListener('statechange', () => {
    if (worker.state === 'redundant') setTimeout(retry, REST_AFTER_FAILURE);
  });
}
