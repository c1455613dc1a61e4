import { type IDBPDatabase, type IDBPObjectStore, openDB } from 'idb';
import { UnfinishedFiles } from './unfinished_files';

export interface FileEntry {
  name: string;
  /** From the data directory, e.g. "/Documents/1617317232505.json". */
  fullPath: string;
}

type Store = IDBPObjectStore<unknown, ['files'], 'files', 'readwrite'>;

const FILES = 'files';
let connection: Promise<IDBPDatabase> | undefined;

/**
 * The game's private data directory. A file is always its old or its new whole, also after a crash. What fails rejects
 * with the browser's own error, whose name tells the kind.
 */
export const FileStore = {
  /** Makes sure that the data directory can be had. */
  async resolve(): Promise<void> {
    await connect();
  },

  /** The files of a folder such as "Documents/", sorted by name. */
  async list(dirPath: string): Promise<FileEntry[]> {
    const folder = `/${dirPath}`;
    await Promise.allSettled(UnfinishedFiles.list(folder).map(finish));
    const paths = await (await connect()).getAllKeys(FILES, IDBKeyRange.bound(folder, `${folder}\uffff`));
    const pathsOnFullDisk = UnfinishedFiles.list(folder);
    return [...new Set([...paths.map(String), ...pathsOnFullDisk])].toSorted().map(entryOf);
  },

  async read(entry: FileEntry): Promise<string> {
    const text: unknown = (await (await connect()).get(FILES, entry.fullPath)) ?? UnfinishedFiles.read(entry.fullPath);
    if (text === undefined) throw new DOMException(`There is no file ${entry.fullPath}.`, 'NotFoundError');
    return String(text);
  },

  /** Puts the text in place of whatever the file held; folder and file come into being as needed. */
  async write(dirPath: string, fileName: string, text: string): Promise<FileEntry> {
    const entry = entryOf(`/${dirPath}${fileName}`);
    await change((files) => files.put(text, entry.fullPath));
    return entry;
  },

  /** Like `write`, with a text that is made from the one in the file. No other tab can write in between. */
  async revise(dirPath: string, fileName: string, step: (text: unknown) => string): Promise<FileEntry> {
    const entry = entryOf(`/${dirPath}${fileName}`);
    await change(async (files) => files.put(step(await files.get(entry.fullPath)), entry.fullPath));
    return entry;
  },

  /**
   * Puts the text into a file of its own. Where its name is taken, the number that it begins with counts on. The file is
   * there at the next listing even if the page is left at once.
   */
  async create(dirPath: string, fileName: string, text: string): Promise<FileEntry> {
    const fullPath = `/${dirPath}${fileName}`;
    UnfinishedFiles.add(fullPath, text);
    return putIntoNewFile(fullPath, text);
  },

  async remove(entry: FileEntry): Promise<void> {
    await change((files) => files.delete(entry.fullPath));
    UnfinishedFiles.remove(entry.fullPath);
  },
};

async function finish(fullPath: string) {
  const text = UnfinishedFiles.read(fullPath);
  if (text !== undefined) await putIntoNewFile(fullPath, text);
}

/** Another tab may have finished the same file already: then it stays the only one. */
async function putIntoNewFile(fullPath: string, text: string): Promise<FileEntry> {
  let path = fullPath;
  await change(async (files) => {
    for (let held = await files.get(path); held !== undefined && held !== text; held = await files.get(path)) {
      path = path.replace(/\d+/, (number) => `${Number(number) + 1}`);
    }
    return files.put(text, path);
  });
  UnfinishedFiles.remove(fullPath);
  return entryOf(path);
}

function entryOf(fullPath: string): FileEntry {
  return { name: fullPath.slice(fullPath.lastIndexOf('/') + 1), fullPath };
}

/** A full disk lets the request succeed and then aborts the transaction, so only its end tells that a change is kept. */
async function change(request: (files: Store) => Promise<unknown>) {
  const transaction = (await connect()).transaction(FILES, 'readwrite', { durability: 'strict' });
  await Promise.all([request(transaction.store), transaction.done]);
  askToKeepFiles();
}

function connect(): Promise<IDBPDatabase> {
  if (!connection) {
    connection = openDB('kestrune', 1, {
      upgrade: (database) => void database.createObjectStore(FILES),
      blocking: (_current, _wanted, event) => {
        (event.target as IDBDatabase).close();
        forget();
      },
      terminated: forget,
    });
    connection.catch(forget);
  }
  return connection;
}

/** The next operation opens the directory anew, for instance after the player has cleared the browser's storage. */
function forget() {
  connection = undefined;
}

let asked = false;
function askToKeepFiles() {
  if (asked) return;
  asked = true;
  void navigator.storage?.persist?.();
}
