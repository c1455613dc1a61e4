/*
 * Checks what the game keeps on the phone: that it plays without a network, and what happens when
 * a new version replaces the old one on the host. Pulling the plug means closing the player's own
 * server, after which whatever still loads must come from the phone. The tests about new versions
 * work on a copy of the built game, which they change while a player has it open. Most of them
 * tell the versions apart by the page's title.
 */
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { Music } from '../src/data/music';
import { menuButton, Player } from './player';

let player: Player;
afterEach(async () => {
  await player.leaves();
  expect(player.alerts).toEqual([]);
});

test('installed, the game has a window of its own and plays without a network, pictures and sounds included', async () => {
  player = await Player.create();
  // The order matters: once the server is closed, nothing that is lacking can be fetched any more.
  await player.hasFetchedGame();
  await player.installs();
  await player.closesGame();
  player.unplugs();

  await player.opensGame();
  // The game was started from its icon, so it must not find itself in an ordinary browser tab.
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
          // Sound players ask for parts of a file. Bytes 0 to 99 are 100 bytes, and without a
          // network the part has to be cut from the copy on the phone, with the status 206 that
          // belongs to it.
          const [whole, part] = [await fetch(path), await fetch(path, { headers: { Range: 'bytes=0-99' } })];
          return [whole.status, part.status, (await part.blob()).size];
        }),
      ),
    [...music, 'chapters/c1/bg/felpris_bath.jpg', 'chapters/c1/ogg/voice/orchid_080_01.ogg'],
  );
  expect(loaded).toEqual(loaded.map(() => [200, 206, 100]));
});

describe('a new version is published', () => {
  let folder: string;
  beforeEach(() => {
    // A copy for each test, as they rename, rewrite and delete files in it.
    folder = mkdtempSync(join(tmpdir(), 'kestrune-'));
    cpSync(join(import.meta.dirname, '../dist'), folder, { recursive: true });
  });
  afterEach(() => rmSync(folder, { recursive: true }));

  test('music that plays while its file is published anew is fetched whole, and plays without a network', async () => {
    const { filePath } = Music.VANISHING;
    const file = join(folder, filePath);
    utimesSync(file, 0, 0); // a browser keeps no parts of a file that has just changed
    player = await Player.create({}, folder);
    await player.taps(menuButton('playButtonClick')); // no sound without a touch
    await expect.poll(async () => (await player.everything()).volume).toBeGreaterThan(0);
    expect((await player.scene()).music).toEqual([filePath]);
    // Just the time changes and the bytes stay the same, so the size can still be compared below.
    utimesSync(file, new Date(), new Date());
    await player.hasFetchedGame();
    await player.closesGame();
    player.unplugs();
    await player.opensGame();
    const fetched = await player.page.evaluate(async (path) => (await (await fetch(path)).blob()).size, filePath);
    // Had a part of the music been kept in place of the whole, the size would be smaller.
    expect(fetched).toBe(statSync(file).size);
  });

  test('a file that cannot be had at first is fetched during the same visit', async () => {
    const font = join(
      folder,
      'assets',
      readdirSync(join(folder, 'assets')).find((file) => file.endsWith('.woff2'))!,
    );
    // Moved away before the player comes, so that the first attempt has to fail. The page is not
    // loaded again after the file returns, so the game has to try again by itself.
    renameSync(font, `${font}.late`);
    player = await Player.create({}, folder);
    await player.page.waitForTimeout(8000);
    renameSync(`${font}.late`, font);
    await player.hasFetchedGame();
  });

  test('it takes over what lies where every copy of the game on the host once kept its files', async () => {
    player = await Player.create({}, folder);
    await player.hasFetchedGame();
    // Puts the phone into the state that this test starts from, with the files in one cache that
    // other copies share.
    await player.page.evaluate(movesToFormerCache);
    await player.closesGame();
    publishSecondVersion(folder);
    // The chapters can now come just from the old cache, so the check for the whole game below
    // passes only if they were taken over.
    rmSync(join(folder, 'chapters'), { recursive: true }); // nothing of it can be fetched again
    await player.opensGame();
    await expect.poll(() => player.hasNewVersion(), { timeout: 30_000 }).toBe(true);
    await player.closesGame();

    player.unplugs();
    await player.opensGame();
    expect(await player.page.title()).toBe('Kestrune the Second');
    await player.hasFetchedGame();
    const left = await player.page.evaluate(async () =>
      (await (await caches.open('kestrune')).keys()).map(({ url }) => url),
    );
    // The game's own entries have moved out, and the one that belongs to a copy in another folder
    // is left alone.
    expect(left).toEqual([`${player.address}another-folder/assets/index.js`]);
  });

  test('it is fetched while the old one plays on, and takes its place at the next start', async () => {
    player = await Player.create({ '1000000000000.json': { module: 4, node: 75 } }, folder);
    await player.hasFetchedGame();
    // Caches belong to the whole host, so clearing up after the old version must spare those of
    // others. The end of the test looks for this one.
    await player.page.evaluate(() => caches.open('another game on the same host'));
    await player.closesGame();
    await player.opensGame();

    publishSecondVersion(folder);
    const first = await player.opensTab();
    // The new version waits as long as a tab with the old one is open, and the first tab still is.
    await expect.poll(() => player.hasNewVersion(), { timeout: 30_000 }).toBe(true);
    await player.turnsTo(first);
    await player.continues();
    await player.taps('#options-link');
    await player.taps('#settings-link');
    // The scripts of the old version are gone from the host by now, so whatever it still loads for
    // the change of language has to come from the phone.
    await player.taps('#language-select label:has-text("Deutsch")');
    await player.taps('#settings-screen .close-x');
    await expect.poll(() => player.line()).toContain('Die nächste Seite');
    expect(await player.page.title()).toBe('Kestrune');
    await player.closesGame();

    // With the server closed, the new title shows that the new version was already whole on the
    // phone.
    player.unplugs();
    await player.opensGame();
    expect(await player.page.title()).toBe('Kestrune the Second');
    expect(await player.page.evaluate(() => caches.keys())).toContain('another game on the same host');
    await player.taps(menuButton('playButtonClick'));
    await player.taps('#main-menu-buttons .button:has-text("Fortfahren")');
    await player.sees('#convo-space:not(.hidden)');
  });

  test('whoever has just opened the game for the first time finds himself in the new one', async () => {
    // Without the worker, the page depends on the host for whatever it loads later.
    rmSync(join(folder, 'offline_worker.js')); // nothing of the old one comes to the phone
    player = await Player.create({}, folder);
    publishSecondVersion(folder);
    await player.taps(menuButton('playButtonClick'));
    await player.taps('#c1-slot .chapter-picture');
    // The old page asks for scripts that no longer exist, and has to end up in the new version
    // rather than stand still.
    await expect.poll(() => player.page.title()).toBe('Kestrune the Second');
    // The new version starts at its menu, so the chapter is chosen once more.
    await player.taps(menuButton('playButtonClick'));
    await player.taps('#c1-slot .chapter-picture');
    await player.readsOn();
  });

  test('on a first visit that has lasted a little, the old one plays on from the phone', async () => {
    player = await Player.create({}, folder);
    // From here the worker answers for the page, so the scripts vanishing from the host do no
    // harm.
    await player.hasFetchedWords();
    publishSecondVersion(folder);
    await player.taps(menuButton('playButtonClick'));
    await player.taps('#c1-slot .chapter-picture');
    await player.readsOn();
    expect(await player.page.title()).toBe('Kestrune');
  });
});

test('whoever loses the network before a chapter is there leaves the loading screen, with or without a back key', async () => {
  player = await Player.create();
  await player.hasFetchedWords();
  // The words are there but the chapter may not be, which is what keeps the loading screen up.
  player.unplugs();
  await player.taps(menuButton('playButtonClick'));
  await player.taps('#c1-slot .chapter-picture');
  await player.sees('#loading-screen');
  await player.pressesBack();
  await player.taps(menuButton('extras'));
  await player.page.waitForTimeout(3000); // the story is asked for every two seconds
  // This button can be tapped only if the menu has stayed, so the loading that was given up must
  // not have pulled the player away meanwhile.
  await player.taps(menuButton('back'));

  await player.taps(menuButton('playButtonClick'));
  await player.taps('#c1-slot .chapter-picture');
  // The same way out for those who have no back key.
  await player.taps('#loading-screen .close-x');
  await player.taps(menuButton('extras'));
});

/** Runs in the page. */
async function movesToFormerCache() {
  const former = await caches.open('kestrune');
  for (const name of await caches.keys()) {
    // The target is itself among the names; without this it would be copied onto itself and then
    // deleted.
    if (name === 'kestrune') continue;
    const cache = await caches.open(name);
    for (const request of await cache.keys()) await former.put(request, (await cache.match(request))!);
    await caches.delete(name);
  }
  // Stands for a file of another copy of the game, which is not this one's to take.
  await former.put('another-folder/assets/index.js', new Response());
}

/** Every script has a name of its own in each version, and those of the old one are gone. */
function publishSecondVersion(folder: string) {
  // Only the first hyphen is replaced: index-a-b.js becomes index-2a-b.js.
  const renamed = (script: string) => script.replace('-', '-2');
  const scripts = readdirSync(join(folder, 'assets')).filter((file) => file.endsWith('.js'));
  const texts = ['index.html', 'offline_worker.js', ...scripts.map((file) => join('assets', file))];
  // The worker may have been removed by the test, so what is not there is passed over.
  for (const path of texts.filter((text) => existsSync(join(folder, text)))) {
    let text = readFileSync(join(folder, path), 'utf8').replace('<title>Kestrune', '<title>Kestrune the Second');
    // The worker's list names the start page with a revision, which has to change along with the
    // page for the new one to be noticed.
    text = text.replace(/"revision":"\w+","url":"\.\/"/, '"revision":"2","url":"./"');
    // Pages and scripts call each other by file name, so each text is searched for every script's
    // name.
    for (const script of scripts) text = text.replaceAll(script, renamed(script));
    writeFileSync(join(folder, path), text);
  }
  // Renamed last, since the loop above still reads and writes the scripts under their old names.
  for (const script of scripts) renameSync(join(folder, 'assets', script), join(folder, 'assets', renamed(script)));
}
