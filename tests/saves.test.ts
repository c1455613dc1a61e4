/*
 * Plays the game in a browser through a Player and checks that what was saved brings the same
 * scene back. Each test creates its own player, some with save files already in place, and keeps
 * it in the shared variable, so that afterEach can make it leave and then fail the test if there
 * were alerts. The tests compare scenes before and after an interruption, delete saves one by one,
 * or play the last module through to the credits.
 */
import { afterEach, expect, test } from 'vitest';
import { c1_010 } from '../src/chapters/c1/c1_010';
import { Modules } from '../src/engine/utils/modules';
import { Player } from './player';

let player: Player;
afterEach(async () => {
  await player.leaves();
  expect(player.alerts).toEqual([]);
});

/**
 * Goes by the words on the button, so they must be in the language of the moment: "Play" before
 * the change to German, "Spielen" after it.
 */
const button = (text: string) => `#main-menu-buttons .button:has-text("${text}")`;

/** Orchid's shop, as Bright remembers it. */
const memory = {
  module: 0,
  node: 33,
  vars: { g: [], l: [], good: 1, nice: 0 },
  bg: '1',
  music: 'TB',
  char: [['CB', 'O']],
  cmc: [],
  ve: 'gray',
  journal: [],
};

test('a new game is saved, left and gone on with after its tab was closed, in the language chosen meanwhile', async () => {
  player = await Player.create();
  await player.taps(button('Play'));
  await player.taps('#c1-slot .chapter-picture');
  await player.readsOn();
  await player.taps('#options-link');
  await player.taps('#settings-link');
  await player.taps('#language-select label:has-text("Deutsch")');
  await player.taps('#settings-screen .close-x');
  await player.readsOn();
  await player.taps('#options-link');
  await player.taps('#save-link');
  await player.sees('text=Spiel gespeichert.');
  const saved = await player.scene();
  await player.closesGame();

  await player.opensGame();
  await player.taps(button('Spielen'));
  await player.taps(button('Fortfahren'));
  await expect.poll(() => player.scene()).toEqual(saved);
});

test('a scene comes back with its picture, music, figures and journal', async () => {
  player = await Player.create({ '1000000000000.json': memory });
  await player.taps(button('Play'));
  await player.taps(button('Load'));
  await player.taps('.load-slot .button');
  // Node 33 of module 0 in the save must bring up the first text of node 33 in c1_010.
  await expect.poll(() => player.line()).toContain(c1_010.npc[33].text[0]);
  await player.readsOn();
  const left = await player.scene();
  expect(left).toMatchObject({ isGray: true, journal: ['Feline'] });
  // Joined into one string, since toContain on an array wants a whole element, not a part of one.
  expect(left.figures.join()).toContain('orchid');
  expect(left.music.join()).toContain('thunderbird');

  await player.taps('#options-link');
  await player.taps('#quit-link');
  await player.taps('#modal-confirm .ok');
  await player.sees('text=Autosave: Game saved.');
  await player.taps(button('Play'));
  await player.taps(button('Continue'));
  await expect.poll(() => player.scene()).toEqual(left);
});

test('saves are deleted on several pages, and without one there is nothing to continue', async () => {
  const saves = [1, 2, 3, 4, 5].map((i) => [`${i}000000000000.json`, memory]);
  player = await Player.create(Object.fromEntries(saves));
  await player.taps(button('Play'));
  await player.taps(button('Load'));
  for (const left of [4, 3, 2, 1, 0]) {
    await player.taps('.load-slot .close-x');
    await player.taps('#modal-confirm .ok');
    // The dialog must be gone before the next round taps a slot that it may still cover.
    await player.page.locator('#modal-confirm').waitFor({ state: 'hidden' });
    await expect.poll(() => player.page.locator('.load-slot .save-date').count()).toBe(left);
  }
  await player.taps('#loadgame-screen .close-x');
  await player.taps(button('Chapters'));
});

test('the story ends in the credits, and they in the menu', async () => {
  // Must come before the names are counted, as the last module is found from their number.
  Modules.appendChapters();
  const end = { ...memory, module: Modules.names.length - 1, node: 0 };
  player = await Player.create({ '1000000000000.json': end });
  await player.taps(button('Play'));
  await player.taps(button('Continue'));
  await player.sees('#convo-text-bg');
  // isVisible answers without waiting, so the page is asked anew after each tap and pause. If the
  // credits never come, only the test's time limit ends this.
  while (!(await player.page.locator('#credits-screen').isVisible())) {
    await player.page.touchscreen.tap(300, 100);
    await player.page.waitForTimeout(500);
  }
  await player.taps('#credits-screen .close-x');
  await player.taps(button('Extras'));
});
