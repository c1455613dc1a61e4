/*
 * Puts broken, hostile and misplaced values into the files that the game reads at its start, and
 * plays a little with each. One player and one page serve for the whole run, with a single list of
 * requests. Four wholly spoiled sets come first, then a sample of files in which one part was
 * replaced. After each try nothing may have run, nothing foreign may have been asked for, and no
 * alert but a failed reading may have come up.
 */
import { afterEach, expect, test } from 'vitest';
import { menuButton, Player } from '../player';
import { chance } from './chance';
import { times } from './times';

type Files = Record<string, string>;

/** A heroine who has seen something of everything that a file keeps. */
const files = {
  '/Documents/1000000000000.json': {
    module: 0,
    node: 33,
    vars: { g: [['ORCHID', 1]], l: [['shy', 1]], good: 1, nice: 0 },
    bg: '1',
    music: 'TB',
    char: [['CB', 'O']],
    cmc: [['O', ['sad']]],
    ve: 'gray',
    journal: [[1, [0], true]],
  },
  '/files/game_data.json': { achievements: ['ACH_CATS'], endings: ['good'] },
  '/files/user_prefs.json': { musicVolume: 50, voiceVolume: 75, effectVolume: 75, language: 0 },
  '/files/skip.json': [{ module: 0, nodes: [1, 2] }],
};

/**
 * The remainder stays below 0xd800, where surrogates begin, so each code is a character of its
 * own. For i = 3, 9 * 7919 = 71271 leaves 15975.
 */
const noise = String.fromCharCode(...Array.from({ length: 500 }, (_, i) => (i * i * 7919) % 0xd800));
const spoiled = [noise, '', '{"module":0,"node":3', '[1,"two",null,{"achievements":3}]'].map((text): Files =>
  Object.fromEntries(Object.keys(files).map((path) => [path, text])),
);

/**
 * Either way of running leaves a mark on the window, and the picture alone would show among the
 * requests.
 */
const markup = '<img src="stranger.png" onerror="window.stranger = 1"><script>window.stranger = 1</script>';
const oddParts = [markup, '../../stranger.png', null, -1, 1e99, [], {}, [[null]]];
const odd = oddParts.flatMap((part) =>
  Object.entries(files).flatMap(([path, file]) =>
    [...replaceParts(file, part)].map((other): Files => ({ [path]: JSON.stringify(other) })),
  ),
);

let player: Player;
afterEach(() => player.leaves());

test(
  'whatever stands in the files, nothing of it is run or fetched, and the story can be played',
  async () => {
    // Every try starts from these whole files, so what went wrong before does not carry over and
    // just the changed ones differ.
    const untouched = Object.fromEntries(Object.entries(files).map(([path, file]) => [path, JSON.stringify(file)]));
    const tries = [...spoiled, ...pick(odd, times(2, 100))];
    player = await Player.create();
    const fetched: string[] = [];
    player.page.on('request', (request) => fetched.push(request.url()));

    for (const changed of tries) {
      const what = JSON.stringify(changed);
      await player.findsFiles({ ...untouched, ...changed });
      await playsOn().catch((error) => expect.fail(`${what}\n${error}`));
      expect(await player.page.evaluate(() => 'stranger' in window), what).toBe(false);
      const strange = fetched.filter((url) => !url.startsWith(player.address) || url.includes('stranger'));
      expect(strange, what).toEqual([]);
      // Taking the alerts out lets the next try begin with none. Complaints about unreadable files
      // are allowed, as the files are indeed unreadable.
      const faults = player.alerts.splice(0).filter((text) => !/^(Failed reading|Error: )/.test(text));
      expect(faults, what).toEqual([]);
    }
  },
  times(120_000, 3_600_000),
);

async function playsOn() {
  await player.taps(menuButton('playButtonClick'));
  await player.taps(menuButton('loadContinueSave'));
  await player.page.waitForTimeout(500);
  // If the menu still stands, the save could not be gone on with, and the story is begun from its
  // first chapter instead.
  if (await player.page.locator('#main-menu-screen:not(.hidden)').count()) {
    await player.taps(menuButton('chapters'));
    await player.taps('#c1-slot .chapter-picture');
  }
  // Several alerts may come one after another, and each would cover the scene.
  while (await player.page.locator('#modal-alert:not(.hidden)').count()) {
    await player.taps('#modal-alert .ok');
    await player.page.waitForTimeout(100);
  }
  await player.sees('#convo-space:not(.hidden)');
  await player.readsOn();
}

/** So many of the list, spread over it from a place that is another each time. */
function pick<T>(list: T[], count: number): T[] {
  // From a list of 10 with a count of 2 and a start of 7, it takes places 7 and 2: the steps are 0
  // and 5, and the remainder leads round the end.
  const start = Math.floor(chance() * list.length);
  return Array.from({ length: count }, (_, i) => list[(start + Math.floor((i * list.length) / count)) % list.length]!);
}

/** The value with one part of it replaced, for every part, itself included. */
function* replaceParts(value: unknown, by: unknown): Generator<unknown> {
  // For [['CB', 'O']] this gives four values: the whole, the inner list, 'CB' and 'O', each
  // replaced once.
  yield by;
  if (typeof value !== 'object' || value === null) return;
  for (const [key, part] of Object.entries(value)) {
    for (const other of replaceParts(part, by)) {
      // Both ways make a copy, so the original stays whole for the next replacement.
      yield Array.isArray(value) ? value.with(Number(key), other) : { ...value, [key]: other };
    }
  }
}
