import { createServer } from 'node:http';
import { join } from 'node:path';
import sirv from 'sirv';
import { root } from './steps.mjs';

const TIME_BETWEEN_LOOKS = 200;

/**
 * Serves the finished game, as any static host would.
 * @param {number} port 0 picks a free one
 * @param {object} [options]
 * @param {string} [options.host] who may play: this machine alone, unless said
 * @param {string} [options.folder] where the game lies
 * @param {(path: string) => boolean} [options.isBeingMade] hears what somebody asks for; as long as it says so, a missing file is waited for
 * @returns {Promise<import('node:http').Server>} once it listens
 */
export function serve(port, { host = 'localhost', folder = join(root, 'dist'), isBeingMade = () => false } = {}) {
  const built = filesOf(folder);
  const made = filesOf(join(root, 'made'));

  /** @type {import('node:http').RequestListener} */
  const answer = (request, response) => {
    const path = (request.url ?? '').replace(/^\/|[?#].*/g, '');
    if (!isBeingMade(path)) return built(request, response);
    const later = () => void setTimeout(answer, TIME_BETWEEN_LOOKS, request, response);
    // Put on a device, the game would lack what isn't made yet.
    if (path.includes('offline_worker')) return later();
    // What has been made since the game was built is newer: the lights of its places, for one.
    made(request, response, () => built(request, response, later));
  };
  const server = createServer(answer);
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, () => resolve(server));
  });
}

/** Files come and go while the game is built anew. @param {string} folder */
const filesOf = (folder) => sirv(folder, { dev: true, etag: true });
