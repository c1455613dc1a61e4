import { type IDBPDatabase, type IDBPObjectStore, openDB } from 'idb';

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
    const paths = await (await connect()).getAllKeys(FILES, IDBKeyRange.bound(folder, `${folder}\uffff`));
    return paths.map((path) => entryOf(String(path)));
  },

  async read(entry: FileEntry): Promise<string> {
    const text: unknown = await (await connect()).get(FILES, entry.fullPath);
    if (text === undefined) throw new DOMException(`There is no file ${entry.fullPath}.`, 'NotFoundError');
    return String(text);
  },

  /** Puts the text in place of whatever the file held; folder and file come into being as needed. */
  async write(dirPath: string, fileName: string, text: string): Promise<FileEntry> {
    const entry = entryOf(`/${dirPath}${fileName}`);
    await change((files) => files.put(text, entry.fullPath));
    askToKeepFiles();
    return entry;
  },

  async remove(entry: FileEntry): Promise<void> {
    await change((files) => files.delete(entry.fullPath));
  },
};

function entryOf(fullPath: string): FileEntry {
  return { name: fullPath.slice(fullPath.lastIndexOf('/') + 1), fullPath };
}

/** A full disk lets the request succeed and then aborts the transaction, so only its end tells that a change is kept. */
async function change(request: (files: Store) => Promise<unknown>) {
  const transaction = (await connect()).transaction(FILES, 'readwrite', { durability: 'strict' });
  await Promise.all([request(transaction.store), transaction.done]);
}

function connect(): Promise<IDBPDatabase> {
  if (!connection) {
    connection = openDB('kestrune', 1, {
      upgrade: (database) => void database.createObjectStore(FILES),
      blocking: (_current, _wanted, event) => (event.target as IDBDatabase).close(),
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
