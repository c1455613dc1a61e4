import { setTimeout as sleep } from 'node:timers/promises';
import { afterEach, expect, test } from 'vitest';
import { Player } from '../player';
import { times } from './times';

/** From the tap to the notice that the game is saved, and a little more. */
const TIME_TO_SAVE = 60;
const ROUNDS = times(3, 100);

let player: Player;
afterEach(async () => {
  await player.leaves();
  expect(player.alerts).toEqual([]);
});

const inABook = { module: 4, node: 93 };

test(
  'what the game reported saved is there after the phone has ended the browser in the middle of a save',
  async () => {
    player = await Player.create({ '1000000000000.json': inABook });
    await player.continues();
    const line = await player.line();
    let reported = 1;
    for (let round = 1; round <= ROUNDS; round++) {
      await player.taps('#options-link');
      const delay = Math.random() * TIME_TO_SAVE;
      if (await savesAndLosesBrowser(delay)) reported++;

      await player.opensGame();
      const saves = await player.files('/Documents/');
      const moment = `round ${round}, ended ${delay} ms after the tap`;
      expect(saves.length, moment).toBeGreaterThanOrEqual(reported);
      expect(
        saves.map((save) => JSON.parse(save).node),
        moment,
      ).toEqual(saves.map(() => inABook.node));
      await player.continues();
      expect(await player.line(), moment).toBe(line);
    }
    console.log(
      `${reported - 1} of ${ROUNDS} saves were reported, ${(await player.files('/Documents/')).length - 1} kept.`,
    );
  },
  ROUNDS * 20_000,
);

/** Tells whether the player had read by then that the game is saved. */
async function savesAndLosesBrowser(delay: number): Promise<boolean> {
  let isReported = false;
  const notice = player.page.evaluate(noticeAppears).then(() => (isReported = true));
  const tap = player.page.locator('#save-link').tap();
  await sleep(delay);
  const wasReported = isReported;
  await player.losesBrowser();
  await Promise.allSettled([notice, tap]);
  return wasReported;
}

/** Runs in the page. */
function noticeAppears() {
  const notices = document.getElementById('in-game-message')!;
  return new Promise<void>((resolve) => {
    new MutationObserver(() => resolve()).observe(notices, { childList: true });
  });
}
