/*
 * Clicks through the game's tabs on a built page and checks which screens are visible and which
 * mode is in force. Every test starts in a conversation whose space is shown. Time is moved on
 * through Clock, and press lets a little of it pass so that work put off by a tick is done before
 * the checks.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { JournalEntry } from '../../data/journal_entry';
import { buildPage } from '../../screens/page';
import { Journal } from '../journal/journal';
import { JournalEntries } from '../journal/journal_entries';
import { StyleSettings } from '../layout/style_settings';
import { Clock } from '../testing/clock';
import { GameMode } from '../utils/game_mode';
import { InGameMessage } from '../utils/in_game_message';
import { allOfClass, byId } from '../utils/utils';
import { GameTabs } from './game_tabs';

const shown = () => {
  const screens = [...allOfClass('menu-screens'), byId('tabs-return-wrapper'), byId('convo-space')];
  return screens.filter(({ classList }) => !classList.contains('hidden')).map(({ id }) => id);
};
const press = (selector: string) => {
  document.querySelector<HTMLElement>(selector)!.click();
  Clock.pass(10);
};

beforeEach(() => {
  Clock.start();
  buildPage();
  GameTabs.init();
  GameMode.setConvo();
  byId('convo-space').classList.remove('hidden');
});
afterEach(Clock.stop);

test('a tab covers the conversation and stops the notices; its return link brings both back', () => {
  InGameMessage.display('Game saved.');
  press('#log-link');
  expect([GameMode.isInGameTab(), shown()]).toEqual([true, ['log-screen', 'tabs-return-wrapper']]);
  // This is longer than the notice lasts in the conversation. If its time ran on under the tab, it
  // would be gone on return; instead it is still there 5000 later and gone after another 5000.
  Clock.pass(20_000);
  press('#tabs-return-link');
  Clock.pass(5000);
  expect([GameMode.isConvo(), shown()]).toEqual([true, ['convo-space']]);
  expect(byId('in-game-message').textContent).toBe('Game saved.');
  Clock.pass(5000);
  expect(byId('in-game-message').textContent).toBe('');
});

test('options lead to the settings, and the settings straight back to the game', () => {
  press('#options-link');
  // Unlike the log, the options leave the conversation in view. The settings then drop the shared
  // return link, and their own closing control skips the options.
  expect(shown()).toEqual(['options-screen', 'tabs-return-wrapper', 'convo-space']);
  press('#settings-link');
  expect([GameMode.is(GameMode.SETTINGS), shown()]).toEqual([true, ['settings-screen', 'convo-space']]);
  press('#settings-screen .close-x');
  expect([GameMode.isConvo(), shown()]).toEqual([true, ['convo-space']]);
});

test('a notice and a heading are not written across each other', () => {
  // The heading is faded, not taken out, so its computed opacity is read instead of the hidden
  // class that shown goes by.
  const heading = () => Number(getComputedStyle(document.querySelector('#loadgame-screen h2')!).opacity);
  InGameMessage.display('Game saved.');
  press('#load-link');
  Clock.pass(2000);
  expect(heading()).toBe(0);
  Clock.pass(8000);
  expect(heading()).toBe(1);
});

test.each(['#journal-link', '#options-link'])('%s pressed while a line fades does not bring that line back', (link) => {
  // This stands for the moment when the space is already hidden as the tab opens. Returning must
  // restore that state, not show the space regardless, both for the journal and for the options,
  // which do not cover it.
  byId('convo-space').classList.add('hidden');
  press(link);
  press('#tabs-return-link');
  expect(shown()).toEqual([]);
});

test('the journal opens where a note is new, however many entries stand above it', async () => {
  await JournalEntries.fetch();
  // The test measures rectangles, so the page needs its real sizes before the journal opens.
  StyleSettings.resizeAll();
  const entries = Object.values(JournalEntry);
  // Only the second entry gets false and is therefore the new one; all the others count as seen.
  Journal.setLoadgameData(entries.map(({ ID }, i) => [ID, [0], i !== 1]));
  press('#journal-link');

  const note = document.querySelector('.new-entry')!.getBoundingClientRect();
  const page = byId('journal-page-L').getBoundingClientRect();
  // The whole note must lie within the left page: its top below the page's top and its bottom
  // above the page's bottom.
  expect(note.top).toBeGreaterThan(page.top);
  expect(note.bottom).toBeLessThan(page.bottom);
});
