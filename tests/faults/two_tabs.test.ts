/*
 * Runs the game in two tabs of one browser and changes something in one while the other still
 * holds what it knew before. Turning to a tab swaps the page that the player acts on and gives
 * back the one left behind, which is how the tests move to and fro.
 */
import { afterEach, expect, test } from 'vitest';
import { menuButton, Player } from '../player';

/** The next line is the last page of the book about demonspawn, which is an achievement. */
const inABook = { module: 4, node: 75 };

let player: Player;
afterEach(async () => {
  await player.leaves();
  expect(player.alerts).toEqual([]);
});

test('what is earned, chosen and saved in either of two tabs is there in the other one and at the next start', async () => {
  player = await Player.create({ '1000000000000.json': inABook });
  // From here the player acts in the new tab, and the first one lies hidden.
  const first = await player.opensTab();
  await player.taps('#main-menu-easter-egg');
  await player.sees('text=Achievement unlocked: Touchy Fingers');
  await player.taps(menuButton('settings'));
  await player.taps('#language-select label:has-text("Deutsch")');
  await player.taps('#settings-screen .close-x');

  const second = await player.turnsTo(first);
  await player.continues();
  await player.readsOn();
  await player.sees('text=Achievement unlocked: Demonspawn Lore');
  await player.taps('#options-link');
  // Opening and closing the settings here gives this tab the chance to write back an old language.
  // The German menu at the end shows that it did not.
  await player.taps('#settings-link');
  await player.taps('#settings-screen .close-x');
  await player.saves();
  await player.sees('text=Game saved.');
  const saved = await player.scene();

  await player.turnsTo(second);
  await player.continues();
  // The second tab was opened before this save existed, and still has to go on from it.
  await expect.poll(() => player.scene()).toMatchObject({ pictures: saved.pictures, music: saved.music });

  await player.closesGame();
  await player.opensGame();
  await player.sees('text=Spielen');
  // One achievement was earned in each tab. Both are there only if neither tab overwrote the
  // other's; their order does not matter.
  expect(JSON.parse((await player.files('/files/game_data.json')).join()).achievements.toSorted()).toEqual([
    'ACH_DSLORE1',
    'ACH_MAINMENU',
  ]);
});

test('a save that is deleted in one tab is no longer offered in the other', async () => {
  player = await Player.create({ '1000000000000.json': inABook });
  await player.taps(menuButton('playButtonClick'));
  await player.taps(menuButton('loadGame'));
  await player.sees('.load-slot .save-date');
  // The first tab keeps its list of saves open while the save is deleted in the other.
  const first = await player.opensTab();
  await player.taps(menuButton('playButtonClick'));
  await player.taps(menuButton('loadGame'));
  await player.taps('.load-slot .close-x');
  await player.taps('#modal-confirm .ok');
  await player.sees('text=Save deleted.');

  await player.turnsTo(first);
  await expect.poll(() => player.page.locator('.load-slot .save-date').count()).toBe(0);
  await player.taps('#loadgame-screen .close-x');
  // With no save left there is nothing to go on with, so the button leads straight to the
  // chapters.
  await player.taps(menuButton('playButtonClick'));
  await player.sees('#c1-slot .chapter-picture');
});
