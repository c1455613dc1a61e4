import { createReadStream, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { root } from './steps.mjs';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.webmanifest': 'application/manifest+json',
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.gif': 'image/gif',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ogg': 'audio/ogg',
  '.woff2': 'font/woff2',
};

const TIME_BETWEEN_LOOKS = 200;

/**
 * Serves the finished game, as any static host would.
 * @param {number} port 0 picks a free one
 * @param {string} folder where it lies
 * @param {(path: string) => boolean} isBeingMade hears what somebody asks for; as long as it says so, a missing file is waited for
 * @returns {Promise<import('node:http').Server>} once it listens
 */
export function serve(port, folder = join(root, 'dist'), isBeingMade = () => false) {
  const server = createServer(async (request, response) => {
    const path = await whenThere(folder, request.url ?? '/', isBeingMade);
    const size = path === undefined ? undefined : fileSize(path);
    if (path === undefined || size === undefined) return response.writeHead(404).end('Not found');
    const headers = {
      'Content-Type': types[/** @type {keyof typeof types} */ (extname(path))] ?? 'application/octet-stream',
      'Cache-Control': 'no-cache',
      'Accept-Ranges': 'bytes',
    };
    const range = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '');
    if (!range) {
      response.writeHead(200, { ...headers, 'Content-Length': size });
      return send(path, response);
    }
    const start = Number(range[1]);
    const end = Math.min(range[2] ? Number(range[2]) : size - 1, size - 1);
    if (start > end) return response.writeHead(416, { 'Content-Range': `bytes */${size}` }).end();
    response.writeHead(206, {
      ...headers,
      'Content-Length': end - start + 1,
      'Content-Range': `bytes ${start}-${end}/${size}`,
    });
    send(path, response, { start, end });
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, () => resolve(server));
  });
}

/** @param {string} folder @param {string} url @param {(path: string) => boolean} isBeingMade */
async function whenThere(folder, url, isBeingMade) {
  for (;;) {
    const isLast = !isBeingMade(url.replace(/^\/|[?#].*/g, ''));
    // Put on a device, the game would lack what isn't made yet.
    const isEarly = !isLast && url.includes('offline_worker');
    // What has been made since the game was built is newer: the lights of its places, for one.
    const paths = [...(isLast ? [] : [join(root, 'made')]), folder].map((place) => fileBehind(place, url));
    const path = isEarly ? undefined : paths.find((each) => each !== undefined && fileSize(each) !== undefined);
    if (path !== undefined || isLast) return path;
    await new Promise((resolve) => setTimeout(resolve, TIME_BETWEEN_LOOKS));
  }
}

/** @param {string} folder @param {string} url */
function fileBehind(folder, url) {
  try {
    const path = normalize(join(folder, decodeURIComponent(url.split(/[?#]/)[0] ?? '')));
    if (path !== folder && !path.startsWith(folder + sep)) return undefined;
    return path.endsWith(sep) || path === folder ? join(path, 'index.html') : path;
  } catch {
    return undefined; // a malformed address
  }
}

/** @param {string} path */
function fileSize(path) {
  const stats = statSync(path, { throwIfNoEntry: false });
  return stats?.isFile() ? stats.size : undefined;
}

/** @param {string} path @param {import('node:http').ServerResponse} response @param {{start?: number, end?: number}} [part] */
function send(path, response, part) {
  createReadStream(path, part)
    .on('error', () => response.destroy())
    .pipe(response);
}
