import { cleanupOutdatedCaches, matchPrecache, type PrecacheEntry, precacheAndRoute } from 'workbox-precaching';
import { createPartialResponse } from 'workbox-range-requests';
import { registerRoute } from 'workbox-routing';

// Keeps the whole game on the device, so that it starts without a network. A new version is fetched beside the running
// one and takes its place, all at once, when the game has been closed.

declare const self: {
  __WB_MANIFEST: (PrecacheEntry | string)[];
  clients: { claim(): void };
  addEventListener(type: 'activate', step: () => void): void;
};

// Also the visit that fetched the game plays on from it, whatever becomes of the network or the game there.
self.addEventListener('activate', () => self.clients.claim());

// Players of sound ask for parts of a file.
registerRoute(
  ({ request, sameOrigin }) => sameOrigin && request.headers.has('range'),
  async ({ request }) => {
    const whole = await matchPrecache(request.url);
    return whole ? createPartialResponse(request, whole) : fetch(request);
  },
);
// The build puts the list of the game's files here.
// oxlint-disable-next-line no-underscore-dangle
precacheAndRoute(self.__WB_MANIFEST);
cleanupOutdatedCaches();
