/*
 * Saves the game again and again and kills the browser around the moment of saving, then opens it
 * on the same phone and counts the saves. The number that the game reported is carried from round
 * to round, so a loss in an early round still shows in a later one.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { afterEach, expect, test } from 'vitest';
import { inABook, Player } from '../player';
import { chance } from './chance';
import { times } from './times';

const ROUNDS = times(4, 100);
/** From the press to the notice that the game is saved. */
const TIME_TO_SAVE = 20;

let player: Player;
afterEach(async () => {
  await player.leaves();
  expect(player.alerts).toEqual([]);
});

test(
  'what the game reported saved is there after the phone has ended the browser in the middle of a save',
  async () => {
    player = await Player.create({ '1000000000000.json': inABook });
    await player.continues();
    const line = await player.line();
    // The save that the player starts with counts as the first.
    let reported = 1;
    for (let round = 1; round <= ROUNDS; round++) {
      await player.taps('#options-link');
      // Odd rounds end the browser at a random moment within the time to save. Even rounds give no
      // delay, so the default of ten seconds leaves the notice time to come first.
      const delay = round % 2 ? chance() * TIME_TO_SAVE : undefined;
      if (await savesAndLosesBrowser(delay)) reported++;

      await player.opensGame();
      const saves = await player.files('/Documents/');
      const moment = `round ${round}, ended ${delay ?? 'when told so or'} ms after the press`;
      // There may be more than reported, for the browser can end after the file was written and
      // before the notice appeared.
      expect(saves.length, moment).toBeGreaterThanOrEqual(reported);
      // A save cut off in the middle would fail to parse here.
      expect(
        saves.map((save) => JSON.parse(save).node),
        moment,
      ).toEqual(saves.map(() => inABook.node));
      await player.continues();
      expect(await player.line(), moment).toBe(line);
    }
    // With 4 rounds, the first save and the two even rounds make 3, which is more than 2. Without
    // this, a game that never reported anything would pass.
    expect(reported, 'the saves were reported that had the time').toBeGreaterThan(ROUNDS / 2);
  },
  ROUNDS * 40_000,
);

/** The browser ends so many ms after the press, or as soon as the game says that it is saved. Tells whether it had. */
async function savesAndLosesBrowser(delay = 10_000): Promise<boolean> {
  let isReported = false;
  // Both watchers are set up before the tap, or a quick notice could be missed.
  const notice = player.page.evaluate(noticeAppears).then(() => (isReported = true));
  const press = player.page.evaluate(saveIsPressed);
  const tap = player.taps('#save-link');
  // The delay is counted from the click itself, as the tap first waits for fades to end.
  await press;
  await Promise.race([notice, sleep(delay)]);
  // Read before the kill, so that a notice arriving during it does not count.
  const wasReported = isReported;
  await player.losesBrowser();
  // Whatever was still waiting in the page fails when the browser ends, and that is expected here.
  await Promise.allSettled([notice, tap]);
  return wasReported;
}

/** These two run in the page. */
function saveIsPressed() {
  const button = document.getElementById('save-link')!;
  return new Promise<void>((resolve) => {
    button.addEventListener('click', () => resolve());
  });
}

function noticeAppears() {
  const notices = document.getElementById('in-game-message')!;
  return new Promise<void>((resolve) => {
    new MutationObserver(() => resolve()).observe(notices, { childList: true });
  });
}
