/*
 * Takes the phone's storage away from a running game, once by leaving no room and once by clearing
 * it, and checks that play goes on. Both tests end by saving and then starting the browser anew,
 * which shows that the save really lies on the phone.
 */
import { afterEach, expect, test } from 'vitest';
import { inABook, Player } from '../player';

let player: Player;
afterEach(async () => {
  await player.leaves();
  expect(player.alerts).toEqual([]);
});

test('on a full phone the game says that it could not save, goes on even after a reload, and saves again once there is room', async () => {
  player = await Player.create({ '1000000000000.json': inABook });
  // These two have to be written while there is room, so that the failed save is the one thing to
  // complain about later.
  await expect.poll(() => player.files('/files/')).toHaveLength(2); // preferences and achievements
  await player.closesGame();
  await player.opensGame({ isFull: true });
  await player.continues();
  await player.readsOn();
  await player.saves();
  // Taking the alert out keeps it from failing the check after the test.
  await expect
    .poll(() => player.alerts.splice(0))
    .toEqual([expect.stringMatching(/^File writing error .*quota exceeded$/)]);
  await player.readsOn();
  const line = await player.line();
  await player.page.reload();
  await player.continues();
  expect(await player.line()).toBe(line);
  await player.readsOn();
  // The one file is the save from the beginning; the failed one left nothing behind.
  expect(await player.files('/Documents/')).toHaveLength(1);

  // Without a number, the limit is lifted.
  await player.hasRoomFor();
  await player.saves();
  await player.sees('text=Game saved.');
  await goesOnAtNextStart(await player.line());
});

test('a game whose storage is cleared while it is played can be saved and gone on with', async () => {
  player = await Player.create({ '1000000000000.json': inABook });
  await player.continues();
  await player.devtools.send('Storage.clearDataForOrigin', { origin: player.address, storageTypes: 'all' });
  await player.readsOn();
  await player.saves();
  await player.sees('text=Game saved.');
  await goesOnAtNextStart(await player.line());
});

async function goesOnAtNextStart(line: string) {
  await player.closesGame();
  await player.opensGame();
  await player.continues();
  expect(await player.line()).toBe(line);
}
