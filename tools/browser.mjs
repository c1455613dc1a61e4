import { spawnSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'microsoft-edge'];

/**
 * The Chromium that tests run in: the one that KESTRUNE_BROWSER names, one on the PATH, or Playwright's own.
 * @returns {string | undefined} undefined where there is none
 */
export function findBrowser() {
  const { KESTRUNE_BROWSER, PATH = '' } = process.env;
  if (KESTRUNE_BROWSER) return KESTRUNE_BROWSER;
  const folders = PATH.split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(isRunnable) ?? playwrightsOwn();
}

/** @param {string} path */
function isRunnable(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function playwrightsOwn() {
  const ask = "import('playwright').then((p) => console.log(p.chromium.executablePath()))";
  const path = spawnSync(process.execPath, ['-e', ask], { encoding: 'utf8' }).stdout.trim();
  return path && isRunnable(path) ? path : undefined;
}
