/*
 * Builds the game, then runs each chosen measure in a slowed browser and prints its median as a
 * row of a table. An entry of `measures` may name saves to start with and a step that runs once,
 * and has a `tryOnce` that returns one number; `findMedian` gives it a player of its own and
 * repeats it. The functions for the menu and the empty page open a new tab for each try, while
 * those for a line, a scene and the longest task use the player's own page. Marks in the page's
 * timeline tell where measuring begins or ends.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright';
import { build, make, root } from '../tools/steps.mjs';
import { measureMemory } from './memory';
import { inABook, Player } from './player';
import { robot } from './robot';
import { countDroppedFrames, findLongestTask, trace } from './trace';

// `npm run bench` measures what players feel on a slow phone, and prints it as a table for CONTRIBUTING.md. Whatever else
// the machine does makes everything slower, the empty page as well: compare with that. `npm run bench -- menu` measures
// only what has "menu" in its name.

interface Measure {
  what: string;
  unit: string;
  aim?: string;
  saves?: Record<string, object>;
  tries?: number;
  prepare?(player: Player): Promise<void>;
  /**
   * Called again and again with the same player, so it has to leave things fit for the next try.
   */
  tryOnce(player: Player): Promise<number>;
}

const SLOWDOWN = 4;
const TRIES = 9;
const LINE_FADE = 400;
const SCENE_CHANGE = 2500;
const TIME_TO_PLAY = 10_000;

const atTheDoor = { module: 0, node: 34 }; // the next line brings another place and a figure
const manySaves = Array.from({ length: 2000 }, (_, i) => [`${1_700_000_000_000 + i}.json`, inABook]);

/**
 * The functions named here are declared further down and hoisted. Constants are not, so those that
 * the measures use must be set before the first measure runs.
 */
const measures: Measure[] = [
  { what: 'an empty page', unit: 'ms', tryOnce: openEmptyPage },
  { what: 'the menu shows, nothing cached', unit: 'ms', aim: 'below 800', tryOnce: openMenu },
  { what: 'code fetched until then, compressed', unit: 'kB', aim: 'below 300', tryOnce: countCode },
  { what: 'the menu shows, with 2,000 saves', unit: 'ms', saves: Object.fromEntries(manySaves), tryOnce: openMenu },
  {
    what: 'from a tap to the next line, beyond its fade',
    unit: 'ms',
    saves: { '1.json': inABook },
    prepare: continueGame,
    tryOnce: readLine,
  },
  { what: 'frames dropped in a change of scene', unit: '', saves: { '1.json': atTheDoor }, tryOnce: changeScene },
  {
    what: 'memory held after ten minutes of play',
    unit: 'MB',
    tries: 1,
    tryOnce: (player) => measureMemory(player.address, 10),
  },
  {
    what: 'memory held after an hour of play',
    unit: 'MB',
    tries: 1,
    tryOnce: (player) => measureMemory(player.address, 60),
  },
  {
    what: 'the longest task in ten seconds of play',
    unit: 'ms',
    aim: 'below 50',
    prepare: letPlayAlone,
    tryOnce: findLongestTaskOfPlay,
  },
];

await make();
await build();
console.log(`\nMedians of ${TRIES}, on a processor slowed ${SLOWDOWN} times:\n`);
console.log('| what | measured | aim |\n| --- | --- | --- |');
const wanted = process.argv[2] ?? '';
for (const measure of measures.filter(({ what }) => what.includes(wanted))) {
  const median = Math.round(await findMedian(measure));
  console.log(`| ${measure.what} | ${median} ${measure.unit} | ${measure.aim ?? ''} |`);
}

async function findMedian({ saves, prepare, tryOnce, tries = TRIES }: Measure) {
  const player = await Player.create(saves);
  await player.devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await prepare?.(player);
  const results: number[] = [];
  // One after another, since tries at the same time would slow each other down.
  while (results.length < tries) results.push(await tryOnce(player));
  await player.leaves();
  if (player.alerts.length) throw new Error(player.alerts.join('\n'));
  // Index 4 of 9 results, or 0 where there is a single try. An even number of tries would give the
  // upper of the two in the middle.
  return results.toSorted((a, b) => a - b)[tries >> 1]!;
}

async function openEmptyPage(player: Player): Promise<number> {
  const page = await openSlowTab(player, 'data:text/html,<title>Empty</title>');
  const time = await page.evaluate(() => performance.getEntriesByType('navigation')[0]!.duration);
  await page.close();
  return time;
}

async function openMenu(player: Player): Promise<number> {
  const { time, page } = await openUntilMenu(player);
  await page.close();
  return time;
}

async function countCode(player: Player): Promise<number> {
  const { time, page } = await openUntilMenu(player);
  const resources = await page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name, startTime }) => ({ name, startTime })),
  );
  await page.close();
  // Both times count from the start of the same page load, so this keeps what was requested before
  // the menu showed. The page itself is not among the 'resource' entries, which is why index.html
  // is added by hand.
  const fetched = resources.filter(({ startTime }) => startTime < time).map(({ name }) => new URL(name).pathname);
  const code = ['index.html', ...fetched.filter((path) => /\.(js|css)$/.test(path))];
  // The sizes come from compressing the built files here, not from what was transferred, and a kB
  // is 1000 bytes.
  return code.reduce((sum, path) => sum + gzipSync(readFileSync(join(root, 'dist', path))).length, 0) / 1000;
}

async function openUntilMenu(player: Player) {
  await player.page.goto('about:blank'); // where the game stays open, it installs itself
  await player.devtools.send('Network.clearBrowserCache');
  const page = await openSlowTab(player, player.address);
  const menu = await page.waitForFunction(() => performance.getEntriesByName('menu')[0]?.startTime);
  return { time: (await menu.jsonValue())!, page };
}

async function openSlowTab(player: Player, address: string): Promise<Page> {
  const page = await player.page.context().newPage();
  const devtools = await page.context().newCDPSession(page);
  // The rate set in `findMedian` is for the player's own page, so a new tab has to be slowed as
  // well. This and the script must come before `goto`, or the start of the load would be missed.
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(noteMenu);
  await page.goto(address, { waitUntil: 'commit' });
  return page;
}

/** Runs in the page before the game does. */
function noteMenu() {
  // Watches the whole document, because the menu does not have to exist yet when this runs. It
  // looks at added nodes and at changed classes, since the menu can be inserted visible or be
  // shown later.
  new MutationObserver((_, observer) => {
    const menu = document.getElementById('main-menu-screen');
    if (!menu || menu.classList.contains('hidden')) return;
    observer.disconnect();
    performance.mark('menu');
  }).observe(document, { subtree: true, childList: true, attributeFilter: ['class'] });
}

async function continueGame(player: Player) {
  await player.continues();
  await player.page.waitForTimeout(1000);
}

async function readLine({ page }: Player): Promise<number> {
  // Not awaited here: the promise waits for a touch, so the tap below would not be reached.
  const time = page.evaluate(timeLine);
  await page.touchscreen.tap(300, 100);
  const beyondFade = (await time) - LINE_FADE;
  await page.waitForTimeout(1000);
  return beyondFade;
}

/** Runs in the page: from the next touch until the frame in which another line begins to show. */
function timeLine() {
  const space = document.getElementById('convo-space')!;
  return new Promise<number>((resolve) => {
    window.addEventListener(
      'pointerdown',
      ({ timeStamp }) => {
        // Set up by the touch itself, so that earlier changes of class do not count. `now` and
        // `timeStamp` are on the same clock, and their difference is the wait in ms.
        new MutationObserver((_, observer) => {
          if (space.classList.contains('hidden')) return;
          observer.disconnect();
          requestAnimationFrame((now) => resolve(now - timeStamp));
        }).observe(space, { attributeFilter: ['class'] });
      },
      { capture: true, once: true },
    );
  });
}

async function changeScene(player: Player): Promise<number> {
  const { page } = player;
  // The tap of the last try has already used up the change of scene, so each try loads the game
  // and continues it anew.
  await page.reload();
  await continueGame(player);
  const events = await trace(page.context().browser()!, ['viz'], async () => {
    await page.evaluate(() => performance.mark('tap'));
    await page.touchscreen.tap(300, 100);
    await page.waitForTimeout(SCENE_CHANGE);
  });
  return countDroppedFrames(events, 'tap');
}

async function letPlayAlone({ page }: Player) {
  // An init script takes effect from the next load, hence the reload. This happens once for all
  // tries, which then measure one stretch of play after another.
  await page.addInitScript(robot(1));
  await page.reload();
}

async function findLongestTaskOfPlay({ page }: Player): Promise<number> {
  const events = await trace(page.context().browser()!, ['disabled-by-default-devtools.timeline'], async () => {
    await page.evaluate(() => performance.mark('play'));
    await page.waitForTimeout(TIME_TO_PLAY);
  });
  return findLongestTask(events, 'play');
}
