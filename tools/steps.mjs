import { spawn, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { setPriority } from 'node:os';
import { dirname, join } from 'node:path';

// What `npm start`, `npm test` and `npm run dev` have in common. Runs before anything is installed.

export const root = join(import.meta.dirname, '..');
const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
const makeArgs = ['--import', 'tsx', 'studio/make.ts'];
const REST_AFTER_KILL = 1000;

/** Installs the packages that the lock file names, unless they are there. */
export async function install() {
  const lock = readFileSync(join(root, 'package-lock.json'));
  await unlessSame('node_modules/.installed', [lock], () => run('Installing packages', npm, ['ci']));
}

/** Makes the pictures and sounds that are missing or out of date. One that can't be made ends everything. */
export async function make() {
  await run('', process.execPath, makeArgs);
}

/**
 * The same for whoever wants to play or write: what somebody else's recipe can't make stays as it was.
 * @param {string[]} wanted parts of the paths that are made; all of them unless said
 */
export function makeWhatWorks(...wanted) {
  tellOfFaults(spawnSync(process.execPath, [...makeArgs, ...wanted], { cwd: root, stdio: 'inherit' }).status);
}

/** @param {number | null} status */
function tellOfFaults(status) {
  if (status === 2) console.error('What could not be made stays as it was. `npm test` fails until it is mended.');
  else if (status !== 0) process.exit(status ?? 1);
}

/**
 * The same beside whatever else is done: whoever builds or plays comes first. It ends when this process does. If it is
 * killed, as where memory is short, it goes on where it was.
 */
export function makeMeanwhile() {
  /** @type {import('node:child_process').ChildProcess} */
  let maker;
  /** @param {(status: number) => void} resolve */
  const begin = (resolve) => {
    maker = spawn(process.execPath, makeArgs, { cwd: root, stdio: ['ignore', 'ignore', 'inherit', 'ipc'] });
    if (maker.pid) setPriority(maker.pid, 10);
    maker.on('close', (status) => (status === null ? setTimeout(begin, REST_AFTER_KILL, resolve) : resolve(status)));
  };
  return {
    done: new Promise(begin).then(tellOfFaults),
    /** @param {string} path somebody waits for it */
    makeNext: (path) => void (maker.connected && maker.send(path, () => {})), // it may be gone at any moment
  };
}

/** Builds the game into dist/, unless nothing has changed since. Whoever plays the old one isn't disturbed. */
export async function build() {
  const sources = [
    'index.html',
    'vite.config.ts',
    'tools/needs.ts',
    'tools/publishing.ts',
    'package-lock.json',
    'src',
    'made',
  ].flatMap(filesBelow);
  const stamps = sources.map((path) => `${path} ${stamp(path)}`);
  await unlessSame('dist/.built', stamps, async () => {
    await run('Building the game', process.execPath, [
      bin('vite'),
      'build',
      '--outDir',
      '.cache/dist',
      '--emptyOutDir',
    ]);
    const old = join(root, '.cache/old');
    rmSync(old, { recursive: true, force: true }); // an interrupted start may have left it
    if (existsSync(join(root, 'dist'))) renameSync(join(root, 'dist'), old);
    renameSync(join(root, '.cache/dist'), join(root, 'dist'));
    rmSync(old, { recursive: true, force: true });
  });
}

/**
 * A package's command, to be run by Node itself so that it works on every system.
 * @param {string} name
 * @param {string} command
 */
export function bin(name, command = name) {
  const folder = join(root, 'node_modules', name);
  const { bin: commands } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  return join(folder, typeof commands === 'string' ? commands : commands[command]);
}

/**
 * Runs a command that has to succeed. One with a title shows a line while it runs and its output only if it fails.
 * @param {string} title
 * @param {string} command
 * @param {string[]} args
 */
export async function run(title, command, args) {
  const started = Date.now();
  const child = spawn(command, args, { cwd: root, stdio: title ? 'pipe' : 'inherit', shell: command.endsWith('.cmd') });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream?.on('data', (text) => (output += text));
  const seconds = () => `${Math.round((Date.now() - started) / 1000)} s`;
  const ticker =
    title && process.stdout.isTTY
      ? setInterval(() => process.stdout.write(`\r${title} ... ${seconds()}`), 500)
      : undefined;
  if (title && !ticker) console.log(`${title} ...`);
  const code = await new Promise((resolve) => child.on('close', resolve));
  clearInterval(ticker);
  if (ticker) process.stdout.write(`\r${title}: ${seconds()}.    \n`);
  if (code === 0) return;
  console.error(output);
  process.exit(typeof code === 'number' ? code : 1);
}

/**
 * Does the work only if the inputs differ from those of the last time that it succeeded.
 * @param {string} record where the inputs' fingerprint is kept, below the project
 * @param {(string | Buffer)[]} inputs
 * @param {() => Promise<void>} work
 */
async function unlessSame(record, inputs, work) {
  const path = join(root, record);
  const hash = createHash('sha256');
  for (const input of inputs) hash.update(input);
  const fingerprint = hash.digest('hex');
  if (existsSync(path) && readFileSync(path, 'utf8') === fingerprint) return;
  await work();
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, fingerprint);
}

/** @param {string} path @returns {string[]} */
function filesBelow(path) {
  const full = join(root, path);
  if (!existsSync(full)) return [];
  if (!statSync(full).isDirectory()) return [path];
  return readdirSync(full, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name).slice(root.length + 1))
    .toSorted();
}

/** @param {string} path */
function stamp(path) {
  const { mtimeMs, size } = statSync(join(root, path));
  return `${mtimeMs} ${size}`;
}

/** @param {string} command @param {string[]} args */
export function succeeds(command, ...args) {
  return spawnSync(command, args, { stdio: 'ignore' }).status === 0;
}
