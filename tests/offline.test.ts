import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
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

test('a new version takes the place of the old one at the next start, and saves survive it', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'kestrune-'));
  cpSync(join(import.meta.dirname, '../dist'), folder, { recursive: true });
  player = await Player.create({ '1000000000000.json': { module: 0, node: 10 } }, folder);
  await player.hasFetchedGame();
  await player.closesGame();

  change(join(folder, 'index.html'), '<title>Kestrune', '<title>Kestrune the Second');
  change(join(folder, 'offline_worker.js'), /"revision":"\w+","url":"index.html"/, '"revision":"2","url":"index.html"');
  await player.opensGame();
  expect(await player.page.title()).toBe('Kestrune');
  await expect.poll(() => player.hasNewVersion(), { timeout: 30_000 }).toBe(true);
  await player.closesGame();

  await player.opensGame();
  expect(await player.page.title()).toBe('Kestrune the Second');
  await player.taps('#main-menu-buttons .button:has-text("Play")');
  await player.sees('#main-menu-buttons .button:has-text("Continue")');
  rmSync(folder, { recursive: true });
});

function change(path: string, from: string | RegExp, to: string) {
  const text = readFileSync(path, 'utf8');
  expect(text).toMatch(from);
  writeFileSync(path, text.replace(from, to));
}
