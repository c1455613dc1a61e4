import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, expect, test } from 'vitest';
import { Player } from './player';

let player: Player;
afterEach(async () => {
  await player.leaves();
  expect(player.alerts).toEqual([]);
});

test('installed, the game has a window of its own and plays without a network, pictures and sounds included', async () => {
  player = await Player.create();
  await player.hasFetchedGame();
  await player.installs();
  await player.closesGame();
  player.unplugs();

  await player.opensGame();
  expect(await player.page.evaluate(() => matchMedia('(display-mode: browser)').matches)).toBe(false);
  await player.taps('#main-menu-buttons .button:has-text("Play")');
  await player.taps('#c1-slot .chapter-picture');
  await player.readsOn();
  await player.readsOn();
  const { pictures, music } = await player.scene();
  expect(pictures.join()).toContain('dream_trees');
  const loaded = await player.page.evaluate(
    (paths) =>
      Promise.all(
        paths.map(async (path) => {
          const [whole, part] = [await fetch(path), await fetch(path, { headers: { Range: 'bytes=0-99' } })];
          return [whole.status, part.status, (await part.blob()).size];
        }),
      ),
    [...music, 'chapters/c1/bg/felpris_bath.jpg', 'chapters/c1/ogg/voice/orchid_080_01.ogg'],
  );
  expect(loaded).toEqual(loaded.map(() => [200, 206, 100]));
});

test('a new version is fetched while the old one plays on, and takes its place at the next start', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'kestrune-'));
  cpSync(join(import.meta.dirname, '../dist'), folder, { recursive: true });
  player = await Player.create({ '1000000000000.json': { module: 4, node: 75 } }, folder);
  await player.hasFetchedGame();
  await player.closesGame();
  await player.opensGame();

  change(join(folder, 'index.html'), '<title>Kestrune', '<title>Kestrune the Second');
  change(join(folder, 'offline_worker.js'), /"revision":"\w+","url":"index.html"/, '"revision":"2","url":"index.html"');
  // The new one has its German story in a file of another name.
  const german = readdirSync(join(folder, 'assets')).find((file) => file.startsWith('c1.de-'))!;
  rmSync(join(folder, 'assets', german));
  change(join(folder, 'offline_worker.js'), `{"revision":null,"url":"assets/${german}"},`, '');
  const first = await player.opensTab();
  await expect.poll(() => player.hasNewVersion(), { timeout: 30_000 }).toBe(true);
  await player.turnsTo(first);
  await player.continues();
  await player.taps('#options-link');
  await player.taps('#settings-link');
  await player.taps('#language-select label:has-text("Deutsch")');
  await player.taps('#settings-screen .close-x');
  await expect.poll(() => player.line()).toContain('Die nächste Seite');
  expect(await player.page.title()).toBe('Kestrune');
  await player.closesGame();

  await player.opensGame();
  expect(await player.page.title()).toBe('Kestrune the Second');
  await player.taps('#main-menu-buttons .button:has-text("Spielen")');
  await player.sees('#main-menu-buttons .button:has-text("Fortfahren")');
  rmSync(folder, { recursive: true });
});

function change(path: string, from: string | RegExp, to: string) {
  const text = readFileSync(path, 'utf8');
  expect(text).toMatch(from);
  writeFileSync(path, text.replace(from, to));
}
