import { Links } from './links';

/** The store's reviews of the game. */
export const Reviews = {
  /** The address of the game's page in the store; empty where the build names none. */
  storePage: '',

  isSupported: () => Reviews.storePage !== '',

  /** Browsers have no prompt of their own, so the page itself opens; it may be stopped as an unasked-for window. */
  request(success: () => void, failure: () => void) {
    const page = window.open(Reviews.storePage, '_blank');
    if (page) success();
    else failure();
  },

  openRatingPage() {
    if (Reviews.isSupported()) Links.open(Reviews.storePage);
  },
};
