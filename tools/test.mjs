/*
 * Runs the steps one after another: packages and browser first, then the checks of types, style
 * and layout, then making and building, and the tests last, since some of them play the built
 * game. Arguments given to this script are handed on to vitest.
 */
import { spawnSync } from 'node:child_process';
import { findBrowser } from './browser.mjs';
import { bin, build, install, make, run, succeeds } from './steps.mjs';

// `npm test`: proves the game on a machine that has only Node and git.

await install();
if (!findBrowser()) await installBrowser();
await run('Checking types', process.execPath, [bin('typescript', 'tsc')]);
await run('Checking types in the paint room', process.execPath, [bin('typescript', 'tsc'), '-p', 'studio/paint']);
await run('Checking style', process.execPath, [bin('oxlint'), '--deny-warnings']);
await run('Checking layout', process.execPath, [bin('prettier'), '--check', '--log-level', 'warn', '.']);
await make();
await build();
const { status } = spawnSync(process.execPath, [bin('vitest'), 'run', ...process.argv.slice(2)], { stdio: 'inherit' });
// A test run ended by a signal has no status and counts as failed.
process.exitCode = status ?? 1;

async function installBrowser() {
  const isDebianRoot = process.getuid?.() === 0 && succeeds('apt-get', '--version');
  if (isDebianRoot) {
    await run('Looking for a browser', 'apt-get', ['update', '-qq']);
    await run('Installing Chromium', 'apt-get', ['install', '-y', '-qq', 'chromium']);
  }
  // Looks again, because the installation above may have been skipped or may have brought no
  // browser that can be found.
  if (findBrowser()) return;
  console.error(
    'The tests need Chromium: install it, or run `npx playwright install chromium`, or set KESTRUNE_BROWSER.',
  );
  process.exit(1);
}
