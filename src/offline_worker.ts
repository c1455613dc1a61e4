import { createPartialResponse } from 'workbox-range-requests';

// Keeps the game on the device, so that it plays without a network: first what every player needs, with the words of
// the whole story, then the pictures and sounds of chapter after chapter. A new version is fetched beside the running
// one, with all chapters that are there, and takes its place when the game has been closed.

interface GameFile {
  url: string;
  /** Changes with the contents; null where the name does. */
  revision: string | null;
  /** Whose pictures and sounds it belongs to; none for what every player needs. */
  chapters?: number[];
  /** The chapter whose words it holds. */
  tells?: number;
}
interface WorkEvent extends Event {
  waitUntil(work: Promise<unknown>): void;
}
interface FetchEvent extends Event {
  request: Request;
  respondWith(response: Promise<Response>): void;
}
declare const self: {
  __WB_MANIFEST: GameFile[];
  clients: { claim(): Promise<void> };
  registration: { scope: string };
  addEventListener(type: 'install' | 'activate', listener: (event: WorkEvent) => void): void;
  addEventListener(type: 'message', listener: (event: WorkEvent & MessageEvent<number | undefined>) => void): void;
  addEventListener(type: 'fetch', listener: (event: FetchEvent) => void): void;
};

/** Other games may lie on the same host, and so may this one, in another folder. */
const CACHE = `kestrune ${self.registration.scope}`;
/** Every copy of the game on a host once shared this one. */
const FORMER_CACHE = 'kestrune';
const REST_AFTER_FAILURE = 60_000;

// The build puts the list of the game's files here.
// oxlint-disable-next-line no-underscore-dangle
const files = self.__WB_MANIFEST;
const fileAt = new Map(files.map((file) => [absolute(file.url), file]));
const chapters = [...new Set(files.flatMap((file) => file.chapters ?? []))].toSorted();
/** All that may lie in the cache. */
const keys = new Set([...files.map(keyOf), ...chapters.map(seal)].map(absolute));

/** The chapter that is played; none before the first one is. */
let running: number | undefined;
let fetching: Promise<void> | undefined;
let restsUntil = 0;

self.addEventListener('install', (event) => event.waitUntil(install()));
self.addEventListener('activate', (event) => event.waitUntil(takeOver()));
self.addEventListener('message', (event) => {
  running = event.data;
  fetching ??= fetchChapters().finally(() => (fetching = undefined));
  event.waitUntil(fetching);
});
self.addEventListener('fetch', (event) => {
  const file = fileAt.get(event.request.url.replace(/[?#].*/, ''));
  if (file) event.respondWith(answer(event.request, file));
});

async function install() {
  await inherit();
  const held = await Promise.all(chapters.map(async (chapter) => ((await isWhole(chapter)) ? chapter : 0)));
  for (const file of files) {
    if (!file.chapters || file.chapters.some((chapter) => held.includes(chapter))) await keep(file);
  }
}

async function takeOver() {
  await inherit(); // the version before may have fetched more since
  await clearFormerCache();
  const cache = await caches.open(CACHE);
  for (const { url } of await cache.keys()) if (!keys.has(url)) await cache.delete(url);
  // The version before may have completed a chapter after this one was installed.
  const kept = new Set((await cache.keys()).map(({ url }) => url));
  const missing = files.filter((file) => !kept.has(absolute(keyOf(file))));
  for (const chapter of missing.flatMap((file) => file.chapters ?? [])) await cache.delete(seal(chapter));
  await self.clients.claim();
}

/** What the former cache holds need not be fetched again. The version that runs still plays from there. */
async function inherit() {
  if (!(await caches.has(FORMER_CACHE))) return;
  const cache = await caches.open(CACHE);
  for (const key of keys) {
    const kept = await caches.match(key, { cacheName: FORMER_CACHE });
    if (kept && !(await cache.match(key))) await cache.put(key, kept);
  }
}

/** Leaves what belongs to a copy of the game in a folder beside or below this one. */
async function clearFormerCache() {
  if (!(await caches.has(FORMER_CACHE))) return;
  const former = await caches.open(FORMER_CACHE);
  const { scope } = self.registration;
  const isOwn = ({ url }: Request) =>
    url.startsWith(scope) && /^((assets|chapters|resources)\/.*|[^/]*)$/.test(url.slice(scope.length));
  for (const request of (await former.keys()).filter(isOwn)) await former.delete(request);
  if ((await former.keys()).length === 0) await caches.delete(FORMER_CACHE);
}

async function answer(request: Request, file: GameFile): Promise<Response> {
  const kept = await find(keyOf(file));
  if (!kept) return fetch(request);
  // Without a network, no chapter begins whose pictures and sounds are not all there.
  if (file.tells && !(await isWhole(file.tells))) {
    const fresh = await fetch(request);
    return fresh.ok ? fresh : kept;
  }
  return request.headers.has('range') ? createPartialResponse(request, kept) : kept; // players of sound ask for parts
}

async function fetchChapters() {
  if (Date.now() < restsUntil) return;
  try {
    for (let next = await nextChapter(); next; next = await nextChapter()) await fetchChapter(next);
  } catch (error) {
    const isFull = (error as DOMException).name === 'QuotaExceededError';
    restsUntil = isFull ? Infinity : Date.now() + REST_AFTER_FAILURE;
  }
}

/** The running chapter comes first, then those after it, then those before. */
async function nextChapter(): Promise<number | undefined> {
  const later = chapters.filter((chapter) => chapter >= (running ?? 1));
  for (const chapter of isLineMetered() ? later.filter((each) => each === running) : [...later, ...chapters]) {
    if (!(await isWhole(chapter))) return chapter;
  }
  return undefined;
}

async function fetchChapter(chapter: number) {
  const before = running;
  for (const file of files.filter((each) => each.chapters?.includes(chapter))) {
    await keep(file);
    if (running !== before) return; // another chapter may be needed sooner
  }
  await (await caches.open(CACHE)).put(seal(chapter), new Response());
}

/** Where the player pays for what he fetches, he gets only the chapter that he plays. */
function isLineMetered(): boolean {
  const { connection } = navigator as { connection?: { saveData?: boolean; type?: string } };
  return connection?.saveData === true || connection?.type === 'cellular';
}

async function keep(file: GameFile) {
  if (await find(keyOf(file))) return;
  let response = await fetch(file.url, { cache: 'no-cache', priority: 'low' });
  // Of music that plays, the browser may hold a part, and ask whether that is still right.
  if (response.status === 206) response = await fetch(file.url, { cache: 'no-store', priority: 'low' });
  if (response.status !== 200) throw new Error(`${file.url} cannot be had: ${response.status}`);
  await (await caches.open(CACHE)).put(keyOf(file), response);
}

const find = async (key: string) => (await caches.open(CACHE)).match(key);
const isWhole = async (chapter: number) => !!(await find(seal(chapter)));

/** Two versions share the files that are the same in both. */
function keyOf({ url, revision }: GameFile): string {
  return revision ? `${url}?${revision}` : url;
}

/** Lies among the files once a chapter is all there. */
function seal(chapter: number): string {
  return `whole-chapter-${chapter}`;
}

function absolute(url: string): string {
  return new URL(url, location.href).href;
}
