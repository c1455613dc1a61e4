/*
 * Sends real requests to a server that is started on a free port before each test, with a
 * temporary folder of its own. The callback given to serve notes each path in asked and answers
 * with isBeingMade, which starts out true, so that missing files are waited for. Tests set it to
 * false to have requests answered at once. hostFrom is called directly.
 */
import { mkdtempSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import type { AddressInfo, Server } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { hostFrom, serve } from './serve.mjs';

let folder: string;
let server: Server;
let isBeingMade: boolean;
let asked: string[];
const ask = (name: string, headers = {}) =>
  fetch(`http://localhost:${(server.address() as AddressInfo).port}/${name}`, { headers });

beforeEach(async () => {
  folder = mkdtempSync(join(tmpdir(), 'kestrune-'));
  isBeingMade = true;
  asked = [];
  server = await serve(0, {
    folder,
    isBeingMade: (path) => {
      asked.push(path);
      return isBeingMade;
    },
  });
});
afterEach(() => {
  server.close();
  rmSync(folder, { recursive: true });
});

test('whoever comes to a scene before its picture is made waits for it, and for nothing that nobody makes', async () => {
  const [picture, typo] = [ask('late_scene.jpg'), ask('lost_scene.jpg')];
  setTimeout(() => {
    // Written under another name and then renamed, so the server can't find half a picture at one
    // of its looks.
    writeFileSync(join(folder, 'late_scene.part'), 'paper');
    renameSync(join(folder, 'late_scene.part'), join(folder, 'late_scene.jpg'));
  }, 50);
  expect(await (await picture).text()).toBe('paper');
  expect(asked, 'so that it can be made next').toContain('late_scene.jpg');
  // The request for the typo is still open; at the next look the server hears false and answers
  // 404.
  isBeingMade = false;
  expect((await typo).status).toBe(404);
});

test('the game puts itself on a device only when everything has been made', async () => {
  writeFileSync(join(folder, 'offline_worker.js'), '');
  let isThere = false;
  const worker = ask('offline_worker.js').then(() => (isThere = true));
  // Longer than the 200 ms between two looks, so the worker is held back twice although its file
  // is there.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(isThere).toBe(false);
  isBeingMade = false;
  await worker;
});

test.each([
  ['a name that no file can have', '%00'],
  ['a name that is far too long', 'a'.repeat(5000)],
  ['a malformed name', '%E0%A4%A'],
  ['a file beside the game', '..%2f..%2fetc%2fpasswd'],
])('%s is not found, and the game goes on', async (_, name) => {
  isBeingMade = false;
  writeFileSync(join(folder, 'index.html'), 'Kestrune');
  expect((await ask(name)).status).toBe(404);
  expect(await (await ask('')).text()).toBe('Kestrune');
});

// The file has 8 bytes. "-3" starts at 8 - 3 = 5 and gives "une"; "-100" stops at 0 and gives
// everything; the long number is cut to 7. Where the start passes the end, as in "10-5", the range
// becomes "bytes=8-", which begins after the last byte and gets 416.
test.each([
  ['bytes=10-5', 416, ''],
  ['bytes=8-', 416, ''],
  ['bytes=-3', 206, 'une'],
  ['bytes=-100', 206, 'Kestrune'],
  [`bytes=4-${'9'.repeat(30)}`, 206, 'rune'],
  ['bytes=1-3', 206, 'est'],
  ['bytes=-', 200, 'Kestrune'],
  ['lines=1-2', 200, 'Kestrune'],
])('whoever asks for %s of a file gets what is right, and the game goes on', async (Range, status, text) => {
  isBeingMade = false;
  writeFileSync(join(folder, 'index.html'), 'Kestrune');
  const part = await ask('', { Range });
  expect([part.status, await part.text()]).toEqual([status, text]);
  expect(await (await ask('')).text()).toBe('Kestrune');
});

test.each([
  ['0.0.0.0', '0.0.0.0'],
  ['127.0.0.1', '127.0.0.1'],
  ['', 'localhost'],
  [undefined, 'localhost'],
  ['x86_64-linux-gnu', 'localhost'],
  ['192.0.2.1', 'localhost'],
])('where HOST is %o the game listens on %s', (wanted, host) => {
  expect(hostFrom(wanted)).toBe(host);
});
