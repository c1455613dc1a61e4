/*
 * Drives the main menu through its buttons and its back key on a freshly built page, with time
 * passed by hand. Each test starts from a menu that has settled, with no save. Presses go to real
 * button elements, so the check on how well a button can be seen takes part, and the tests then
 * read the button texts, the section or the calls to the platform. Saves and review counters are
 * set directly on SaveGame and RateApp.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { BackKey } from '../../platform/back_key';
import { Reviews } from '../../platform/reviews';
import { buildPage } from '../../screens/page';
import { SaveGame } from '../save_load/save_game';
import { GameTabs } from '../tabs/game_tabs';
import { Clock } from '../testing/clock';
import { allOfClass, byId } from '../utils/utils';
import { GameVersion } from './game_version';
import { MainMenu } from './main_menu';
import { RateApp } from './rate_app';

/**
 * Looked up afresh on each call, because the menu replaces its buttons through innerHTML.
 */
const buttons = () => allOfClass('button', byId('main-menu-buttons')).map(({ innerText }) => innerText);
const press = (text: string) =>
  allOfClass('button', byId('main-menu-buttons'))
    .find(({ innerText }) => innerText === text)!
    .click();
const haveSaves = (count: number) => {
  SaveGame.fileEntries = Array.from({ length: count }, (_, i) => ({
    name: `${i}.json`,
    fullPath: `/Documents/${i}.json`,
  }));
};

beforeEach(() => {
  Clock.start();
  buildPage();
  haveSaves(0);
  GameTabs.init();
  MainMenu.init();
  // Outlasts the 50 ms curtain and the 1500 ms wait for a review request, so neither timer is left
  // to fire within a test.
  Clock.pass(2500);
});

afterEach(() => {
  Clock.stop();
  vi.restoreAllMocks();
  // These counters live in the module, not in the page, so a new page would not reset them.
  Object.assign(RateApp, { npcNodesSeen: 0, bBadEnding: false, timesAttempted: 0 });
});

test('with no save, Play leads to the chapters; with one, to the choice of going on', () => {
  press('Play');
  expect(MainMenu.currentSection).toBe(MainMenu.SECTION_CHAPTERS);
  MainMenu.onBackButton();
  Clock.pass(2500);
  haveSaves(1);
  press('Play');
  Clock.pass(800);
  expect(buttons()).toEqual(['Continue', 'Load', 'New Chapter', 'Back']);
});

test('buttons take a press once they can be seen well, and the back key leads out step by step', () => {
  const leave = vi.spyOn(BackKey, 'leaveGame').mockReturnValue();
  press('Extras');
  Clock.pass(400);
  // The new buttons came in at 250 ms, so this press at 400 ms is too early and gets dropped.
  press('Back');
  Clock.pass(400);
  expect(buttons()).toEqual(['Achievements', 'Credits', 'Back']);
  MainMenu.onBackButton();
  Clock.pass(800);
  expect([buttons()[0], leave.mock.calls.length]).toEqual(['Play', 0]);
  MainMenu.onBackButton();
  expect(leave).toHaveBeenCalledOnce();
});

test('when the last save was deleted, the menu no longer offers to go on', () => {
  haveSaves(1);
  press('Play');
  Clock.pass(800);
  press('Load');
  Clock.pass(300);
  haveSaves(0);
  GameTabs.closeAll();
  Clock.pass(800);
  expect(buttons()[0]).toBe('Play');
});

test.each([
  ['199 lines', { npcNodesSeen: 199 }, 0],
  ['200 lines', { npcNodesSeen: 200 }, 1],
  ['200 lines that ended badly', { npcNodesSeen: 200, bBadEnding: true }, 0],
  ['200 lines and one request before', { npcNodesSeen: 200, timesAttempted: 1 }, 1],
  ['200 lines and two requests before', { npcNodesSeen: 200, timesAttempted: 2 }, 0],
])('a player of %s is asked for a review as often as is fair', (_, played, times) => {
  vi.spyOn(Reviews, 'isSupported').mockReturnValue(true);
  const request = vi.spyOn(Reviews, 'request').mockReturnValue();
  Object.assign(RateApp, played);
  MainMenu.show();
  Clock.pass(1000);
  MainMenu.show();
  // The second show() restarted the 1500 ms wait, so two visits lead to one request.
  Clock.pass(2000);
  expect(request).toHaveBeenCalledTimes(times);
  MainMenu.show();
  Clock.pass(1000);
  MainMenu.extras();
  // After 1600 ms the main menu's wait would be over, but extras() has replaced it with its own of
  // 1000 ms, which still has 400 ms to run.
  Clock.pass(600);
  expect(request).toHaveBeenCalledTimes(times);
});

test.each([
  [10100, 'v1.01.00'],
  [10036, 'v1.00.36'],
  [20051, 'v2.00.51'],
])('version %i reads %s', (version, label) => expect(GameVersion.getLabel(version)).toBe(label));
