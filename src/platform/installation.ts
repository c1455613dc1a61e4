/** Puts the whole game on the device, so that it can be played without a network. */
export const Installation = {
  /** Fetches everything that is not there yet; called when the player has something to look at. */
  begin() {
    if (!import.meta.env.PROD) return;
    navigator.serviceWorker?.register('./offline_worker.js').catch((error) => {
      console.warn('The game could not be put on the device.', error);
    });
  },
};
