const PREFIX = 'unfinished:';

/**
 * New files that are not safely in the data directory yet. Whoever leaves the page ends all writing there; this storage
 * has its text before the next line runs. It may be full or forbidden: then the data directory alone has to do.
 */
export const UnfinishedFiles = {
  add(fullPath: string, text: string) {
    attempt(() => localStorage.setItem(PREFIX + fullPath, text));
  },

  remove(fullPath: string) {
    attempt(() => localStorage.removeItem(PREFIX + fullPath));
  },

  read: (fullPath: string): string | undefined => attempt(() => localStorage.getItem(PREFIX + fullPath)) ?? undefined,

  /** The paths of those that belong to the folder. */
  list(folder: string): string[] {
    const keys = attempt(() => Object.keys(localStorage)) ?? [];
    return keys.filter((key) => key.startsWith(PREFIX + folder)).map((key) => key.slice(PREFIX.length));
  },
};

function attempt<T>(step: () => T): T | undefined {
  try {
    return step();
  } catch {
    return undefined;
  }
}
