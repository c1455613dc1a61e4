import { type FileEntry, FileStore } from '../../platform/file_store';
import { SystemAlert } from '../../platform/system_alert';

const kinds: Record<string, string> = {
  QuotaExceededError: 'Storage quota exceeded',
  NotFoundError: 'File not found',
  SecurityError: 'Security error',
  InvalidModificationError: 'Invalid modification',
  InvalidStateError: 'Invalid state',
};

/** What the game keeps: JSON texts in its data directory. The callbacks run later; nothing waits for them. */
export const Files = {
  /** Writes the object as it is now. Only a file that is safely there reaches the callback. */
  async writeToFile<T>(
    dirPath: string,
    fileName: string,
    dataObj: T,
    bSuppressErrorMsg: boolean,
    successCallback?: (entry: FileEntry, dataObj: T) => void,
  ) {
    const text = JSON.stringify(dataObj);
    const entry = await attempt(dirPath, fileName, bSuppressErrorMsg, () => FileStore.write(dirPath, fileName, text));
    if (entry) successCallback?.(entry, dataObj);
  },

  /** Like `writeToFile`, but never in place of another file: the entry tells which name was free. */
  async writeToNewFile(
    dirPath: string,
    fileName: string,
    dataObj: unknown,
    successCallback: (entry: FileEntry) => void,
  ) {
    const text = JSON.stringify(dataObj);
    const entry = await attempt(dirPath, fileName, false, () => FileStore.create(dirPath, fileName, text));
    if (entry) successCallback(entry);
  },

  /** Writes what the step makes of the record in the file, to which another tab may have added something. */
  async reviseRecord(
    dirPath: string,
    fileName: string,
    step: (record: unknown) => unknown,
    bSuppressErrorMsg: boolean,
    successCallback?: () => void,
  ) {
    const revise = (text: unknown) => JSON.stringify(step(parse(text)));
    const entry = await attempt(dirPath, fileName, bSuppressErrorMsg, () =>
      FileStore.revise(dirPath, fileName, revise),
    );
    if (entry) successCallback?.();
  },

  /** Gives the file's text, or null when it cannot be read; a file that is not there gives no call at all. */
  async readFileFromEntry(
    entry: FileEntry,
    bSuppressErrorMsg: boolean,
    successCallback: (text: string | null) => void,
  ) {
    const report = (message: string) => bSuppressErrorMsg || SystemAlert.show(message);
    let text: string | null = null;
    try {
      text = await FileStore.read(entry);
    } catch (error) {
      if (nameOf(error) === 'NotFoundError') {
        report(`Error reading file ${entry.fullPath}: ${codeOf(error)}`);
        return;
      }
      report(`Failed file read: ${codeOf(error)}`);
    }
    successCallback(text);
  },

  async deleteFile(fileEntry: FileEntry, successCallback?: () => void) {
    try {
      await FileStore.remove(fileEntry);
    } catch (error) {
      SystemAlert.show(`Error removing file: ${codeOf(error)}`);
      return;
    }
    successCallback?.();
  },

  /**
   * Gives what a file of the game's own records holds; undefined when it is missing, as on the first start, when it is no
   * JSON, and when it cannot be read just now. So its user revises the file, and never writes defaults over it.
   */
  async readRecord(dirPath: string, fileName: string, callback: (record: unknown) => void) {
    const text = await FileStore.read({ name: fileName, fullPath: `/${dirPath}${fileName}` }).catch(() => undefined);
    callback(parse(text));
  },
};

function parse(text: unknown): unknown {
  try {
    return JSON.parse(String(text));
  } catch {
    return undefined;
  }
}

async function attempt(dirPath: string, fileName: string, bSuppressErrorMsg: boolean, write: () => Promise<FileEntry>) {
  try {
    await FileStore.resolve();
  } catch (error) {
    const message = `Failed to access/create directory: ${dirPath}(error code ${codeOf(error)})`;
    SystemAlert.show(textOfKind(fileName, error) ?? message);
    return;
  }
  try {
    return await write();
  } catch (error) {
    if (!bSuppressErrorMsg) SystemAlert.show(textOfKind(fileName, error) ?? `File write failed: ${String(error)}`);
  }
}

function textOfKind(fileName: string, error: unknown): string | undefined {
  const kind = kinds[nameOf(error)];
  return kind && `File writing error (${fileName}): ${kind}`;
}

const nameOf = (error: unknown) => (error as DOMException).name;
const codeOf = (error: unknown) => (error as DOMException).code;
