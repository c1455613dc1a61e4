import { createServer } from 'node:http';
import { networkInterfaces } from 'node:os';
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

/**
 * Where to listen for whoever wants to play. Some shells and tools set HOST to a name of their own: only an address of this
 * machine opens the game to others.
 * @param {string} [wanted]
 */
export function hostFrom(wanted = '') {
  const own = Object.values(networkInterfaces()).flatMap((addresses = []) => addresses.map(({ address }) => address));
  return ['0.0.0.0', '::', ...own].includes(wanted) ? wanted : 'localhost';
}

/** Files come and go while the game is built anew. @param {string} folder */
const filesOf = (folder) => sirv(folder, { dev: true, etag: true, setHeaders: mendRange });

/**
 * A range that ends before it begins would end the server, and one that counts from the end would be read as the beginning.
 * @param {import('node:http').ServerResponse} response
 * @param {string} _
 * @param {import('node:fs').Stats} file
 */
function mendRange({ req: { headers } }, _, { size }) {
  if (headers.range === undefined) return;
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(headers.range) ?? [];
  if (!from && !to) return void delete headers.range; // whoever asks for what we don't know gets the whole file
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  headers.range = start > end ? `bytes=${size}-` : `bytes=${start}-${end}`;
}
