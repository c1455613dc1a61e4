import { cleanupOutdatedCaches, matchPrecache, type PrecacheEntry, precacheAndRoute } from 'workbox-precaching';
import { createPartialResponse } from 'workbox-range-requests';
import { registerRoute } from 'workbox-routing';

// Keeps the whole game on the device, so that it starts without a network. A new version is fetched beside the running
// one and takes its place, all at once, when the game has been closed. The visit that fetches the game plays on from the
// network: music that has begun there would stop if this worker took over in the middle.

declare const self: { __WB_MANIFEST: (PrecacheEntry | string)[] };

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
