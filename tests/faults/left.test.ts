/*
 * Leaves a running game in several ways, comes back and expects the same line. A second tab with
 * the menu is open throughout, so the game is never alone in its browser. The player reads on past
 * the initial save first, so going on from that old save would show a different line.
 */
import { afterEach, expect, test } from 'vitest';
import { inABook, Player } from '../player';
import { times } from './times';

const ROUNDS = times(1, 10);

let player: Player;
afterEach(async () => {
  await player.leaves();
  expect(player.alerts).toEqual([]);
});

/** The menu of the game is open in another tab, too. */
const ways: Record<string, (otherTab: Player['page']) => Promise<unknown>> = {
  'reloads the page': () => player.page.reload(),
  'goes to another address': async () => {
    await player.page.goto('about:blank');
    await player.page.goto(player.address);
  },
  'turns to another tab and loses the browser': async (otherTab) => {
    // Hiding the game makes it save. The kill has to wait for that second file, since a killed
    // browser can write nothing more.
    await player.turnsTo(otherTab);
    await expect.poll(() => player.files('/Documents/')).toHaveLength(2);
    await player.losesBrowser();
    await player.opensGame();
  },
  'closes the tab': async (otherTab) => {
    await player.page.close();
    // The closed page can take no more taps, so the other tab becomes the player's page before he
    // goes on.
    await player.turnsTo(otherTab);
  },
};

test.each(Object.keys(ways))(
  'whoever %s goes on from the line that he had come to',
  async (way) => {
    for (let round = 0; round < ROUNDS; round++) {
      player = await Player.create({ '1000000000000.json': inABook });
      const otherTab = await player.opensTab();
      await player.continues();
      await player.readsOn();
      await player.everythingAtRest();
      const line = await player.line();
      await ways[way]!(otherTab);
      await player.continues();
      expect(await player.line()).toBe(line);
      // The last player is left to the hook after the test.
      if (round < ROUNDS - 1) await player.leaves();
    }
  },
  ROUNDS * 120_000,
);
