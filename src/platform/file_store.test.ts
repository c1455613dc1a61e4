/*
 * Checks saving, listing, reading and deleting against IndexedDB and local storage, mostly through
 * the engine's `Files` with `FileStore` beneath it. Alerts are caught in a shared list instead of
 * being shown, so a test can compare their exact texts. Failures are brought about by spies on
 * `FileStore` or on the database itself. Every test begins with no alerts and ends by emptying
 * both folders.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Files } from '../engine/utils/files';
import { FileStore } from './file_store';
import { SystemAlert } from './system_alert';
import { UnfinishedFiles } from './unfinished_files';

const alerts: string[] = [];

beforeEach(() => {
  alerts.length = 0;
  vi.spyOn(SystemAlert, 'show').mockImplementation((text) => void alerts.push(text));
});

afterEach(async () => {
  // The spies have to go first: a `remove` or `put` that still fails would break the clearing
  // below. Listing also moves unfinished files into the database, so they are cleared as well.
  vi.restoreAllMocks();
  for (const entry of [...(await FileStore.list('Documents/')), ...(await FileStore.list('files/'))]) {
    await FileStore.remove(entry);
  }
});

/**
 * Gives what the read callback received last, or undefined if it was never called.
 */
async function recordIn(dirPath: string, fileName: string): Promise<unknown> {
  const read = vi.fn();
  await Files.readRecord(dirPath, fileName, read);
  return read.mock.lastCall?.[0];
}

test('what was saved is there again, the folder lists it by name, and a deleted file is gone', async () => {
  const saved = vi.fn();
  // Saved in the wrong order on purpose, so that the listing has to sort; the file in the other
  // folder must not turn up in it.
  await Files.writeToFile('Documents/', '2.json', { node: 2 }, false, saved);
  await Files.writeToFile('Documents/', '1.json', { node: 1 }, false);
  await Files.writeToFile('files/', 'user_prefs.json', {}, false);
  const entries = await FileStore.list('Documents/');
  expect(entries).toEqual([
    { name: '1.json', fullPath: '/Documents/1.json' },
    { name: '2.json', fullPath: '/Documents/2.json' },
  ]);
  expect(saved).toHaveBeenCalledWith(entries[1], { node: 2 });
  expect(await FileStore.read(entries[1]!)).toBe('{"node":2}');
  await Files.deleteFile(entries[1]!);
  expect(await FileStore.list('Documents/')).toHaveLength(1);
  expect(alerts).toEqual([]);
});

test('two writes in a row leave the later text, as it was when it was handed over', async () => {
  const record = { node: 1 };
  const first = Files.writeToFile('files/', 'a.json', record, false);
  record.node = 2;
  await Promise.all([first, Files.writeToFile('files/', 'a.json', record, false)]);
  expect(await recordIn('files/', 'a.json')).toEqual({ node: 2 });
});

test('a save that was begun when its tab was closed is finished once, in however many tabs, and can be deleted', async () => {
  await Files.writeToFile('Documents/', '1.json', { node: 1 }, false);
  UnfinishedFiles.add('/Documents/1.json', '{"node":2}');
  UnfinishedFiles.add('/Documents/4.json', '{"node":4}');
  // Both listings pick up the two unfinished files before either has finished one, as two tabs
  // would. `1.json` is held by another text, so its number counts on to `2.json`; `4.json` is
  // free. Whoever comes second finds its own text already there and stops at that name, so no
  // `3.json` appears.
  const lists = await Promise.all([FileStore.list('Documents/'), FileStore.list('Documents/')]);
  expect(lists.map((list) => list.map(({ name }) => name))).toEqual([
    ['1.json', '2.json', '4.json'],
    ['1.json', '2.json', '4.json'],
  ]);
  expect(await recordIn('Documents/', '2.json')).toEqual({ node: 2 });
  // This is `4.json`. Were its text still in local storage, the next listing would bring it back.
  await Files.deleteFile(lists[0]![2]!);
  expect(await FileStore.list('Documents/')).toHaveLength(2);
});

test('a game whose storage is deleted under it can be saved again', async () => {
  await Files.writeToFile('Documents/', '1.json', {}, false);
  // The open connection must close itself when the deletion asks for it, otherwise `success` would
  // not come and the test would hang here.
  await new Promise((resolve) => indexedDB.deleteDatabase('kestrune').addEventListener('success', resolve));
  await Files.writeToFile('Documents/', '2.json', {}, false);
  expect((await FileStore.list('Documents/')).map(({ name }) => name)).toEqual(['2.json']);
  expect(alerts).toEqual([]);
});

test('a write that the disk takes back at the last moment says so, and the old save is still whole', async () => {
  await Files.writeToFile('Documents/', '1.json', { node: 1 }, false);
  const put = IDBObjectStore.prototype.put;
  vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function (this: IDBObjectStore, value, key) {
    const request = put.call(this, value, key);
    // The request itself succeeds and only then is its transaction aborted, which is how a full
    // disk behaves. Code that waited for the request alone would report a save.
    request.addEventListener('success', () => this.transaction.abort());
    return request;
  });
  const saved = vi.fn();
  await Files.writeToFile('Documents/', '1.json', { node: 2 }, false, saved);
  // A transaction aborted by a call carries no error of its own, so idb supplies one with
  // `AbortError` as both name and message.
  expect(alerts).toEqual(['File write failed: AbortError: AbortError']);
  expect(saved).not.toHaveBeenCalled();
  expect(await recordIn('Documents/', '1.json')).toEqual({ node: 1 });
});

test.each([
  ['resolve', 'QuotaExceededError', 'File writing error (1.json): Storage quota exceeded'],
  ['resolve', 'UnknownError', 'Failed to access/create directory: Documents/(error code 0)'],
  ['write', 'NotFoundError', 'File writing error (1.json): File not found'],
  ['write', 'UnknownError', 'File write failed: UnknownError: why'],
] as const)('a save that fails in %s with %s says so', async (step, kind, text) => {
  // The failure stays in place for both writes below, the loud one and the quiet one.
  vi.spyOn(FileStore, step).mockRejectedValue(new DOMException('why', kind));
  const saved = vi.fn();
  await Files.writeToFile('Documents/', '1.json', {}, false, saved);
  expect(alerts).toEqual([text]);
  await Files.writeToFile('Documents/', '1.json', {}, true, saved);
  expect(alerts).toHaveLength(step === 'resolve' ? 2 : 1); // a directory that cannot be had is never kept quiet
  expect(saved).not.toHaveBeenCalled();
});

test('a file that cannot be read or removed says so; one that is gone gives no text at all', async () => {
  const entry = { name: '1.json', fullPath: '/Documents/1.json' };
  const done = vi.fn();
  await Files.readFileFromEntry(entry, false, done);
  // The file was never written, so the read fails with `NotFoundError` and the callback is left
  // out. Any other failure, such as the `DataError` below, hands it null.
  expect(done).not.toHaveBeenCalled();
  vi.spyOn(FileStore, 'read').mockRejectedValue(new DOMException('', 'DataError'));
  await Files.readFileFromEntry(entry, false, done);
  expect(done).toHaveBeenCalledExactlyOnceWith(null);
  vi.spyOn(FileStore, 'remove').mockRejectedValue(new DOMException('', 'SecurityError'));
  await Files.deleteFile(entry, done);
  expect(done).toHaveBeenCalledOnce();
  // The numbers are the legacy codes of `DOMException`: 8 for `NotFoundError`, 18 for
  // `SecurityError`, and 0 for `DataError`, which has none.
  expect(alerts).toEqual(['Error reading file /Documents/1.json: 8', 'Failed file read: 0', 'Error removing file: 18']);
  await Files.readFileFromEntry(entry, true, done);
  expect(alerts).toHaveLength(3);
});
