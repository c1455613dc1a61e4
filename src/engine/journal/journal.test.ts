/*
 * Runs the journal against the built page and reads the outcome from the DOM: headings, unread
 * marks, notices and the glow of the journal's link. The table at the top checks getNewNodeSet
 * alone; the tests after it go through Journal's own calls. The last two load a save and wait for
 * the import of the entries, because until then Journal holds only the saved rows.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { JournalEntry } from '../../data/journal_entry';
import type { EntryNode, EntryRecord } from '../../data/records';
import { buildPage } from '../../screens/page';
import { Language } from '../utils/language';
import { SystemAlert } from '../../platform/system_alert';
import { byId } from '../utils/utils';
import { Journal } from './journal';
import { JournalEntries } from './journal_entries';

const words = (text: string) => ({ en: text, de: `${text} de`, ru: `${text} ru`, pt: `${text} pt`, it: `${text} it` });
const entry = (ID: number, heading: string, ...extras: Partial<EntryNode>[]): EntryRecord => ({
  ID,
  heading: words(heading),
  nodes: extras.map((extra, i) => ({ text: words(`<p>${heading} ${i}</p>`), ...extra })),
});
/**
 * Notes 0 to 4. replaces names a note by its index, but deletes names positions in the list as
 * shown: with [1, 0] on the page, note 2 strikes out position 0, which is note 1, and [0, 2]
 * remains. There is no note 9, so note 4 finds nothing to replace.
 */
const home = entry(1, 'Home', {}, { replaces: 0 }, { deletes: [0] }, { deletes: [0, 1] }, { replaces: 9 });

const headings = () => [...byId('journal-links').children].map((line) => line.textContent);
const unread = () => [...document.querySelectorAll('.new-entry')].map((line) => line.textContent);
const notices = () => [...byId('in-game-message').children].map((notice) => notice.textContent);
const glows = () => byId('journal-link').classList.contains('glowing');
const press = (heading: string) =>
  [...byId('journal-links').children].find((line) => line.textContent === heading)!.dispatchEvent(new Event('click'));

beforeEach(() => {
  buildPage();
  Language.CURRENT = Language.EN;
  Journal.clear();
});

test.each([
  ['adds what is new, in order', [0], [2, 0, 3], [3]],
  ['puts a correction in the place of what it corrects', [0], [1], [1]],
  ['strikes out the notes at the given places', [1, 0], [2], [0, 2]],
  ['strikes out several at once', [0, 1, 2], [3], [2, 3]],
  ['leaves out a correction of what was never written', [0], [4], [0]],
  ['writes nothing twice, numbers written as text included', ['0'], [0], ['0']],
])('the journal %s', (_, shown, requested, expected) => {
  // updateEntry compares the old list with the new one to see whether anything was added; a list
  // changed in place would equal itself, and no notice would come.
  const before = [...shown];
  expect(JournalEntries.getNewNodeSet(home, shown as number[], requested)).toEqual(expected);
  expect(shown).toEqual(before);
});

test('a new entry is announced, glows until it is read, and stays quiet when nothing is added', () => {
  Journal.setEntry(home, [0]);
  Journal.setEntry(entry(2, 'Ari', {}), [0]);
  expect(notices()).toEqual(['Journal updated: Home.', 'Journal updated: Ari.']);
  expect([headings(), unread(), glows()]).toEqual([['Ari', 'Home'], ['Ari', 'Home'], true]);

  press('Home');
  expect([byId('journal-page-R').innerHTML, unread(), glows()]).toEqual(['<p>Home 0</p>', ['Ari'], true]);
  press('Ari');
  expect([unread(), glows()]).toEqual([[], false]);

  // Note 0 is on the page already, so Journal returns before the notice. Note 1 then takes its
  // place: [0] becomes [1], no longer but different, and the entry is unread again.
  Journal.setEntry(home, [0]);
  expect([notices().length, unread()]).toEqual([2, []]);
  Journal.setEntry(home, [1]);
  expect([notices().length, unread(), glows()]).toEqual([3, ['Home'], true]);
});

test('headings are sorted by their letters and keep their places when the language changes', () => {
  // Headings are compared in lower case by character code, so ä comes after z.
  for (const [i, heading] of ['Äpfel', 'zoo', 'Bread'].entries()) Journal.setEntry(entry(i, heading, {}), [0]);
  expect(headings()).toEqual(['Bread', 'zoo', 'Äpfel']);
  Language.CURRENT = Language.DE;
  Journal.setLanguage();
  expect(headings()).toEqual(['Bread de', 'zoo de', 'Äpfel de']);
});

test('a save brings back the notes, their order and what was unread; an entry that is no more is left out', async () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  const saved = [
    [104, [0], true],
    [999, [0], false],
    [101, [0], false],
  ] as const;
  Journal.setLoadgameData(saved.map(([ID, nodes, bRead]) => [ID, [...nodes], bRead]));
  expect(Journal.getSavegameData(), 'before the entries have come').toEqual(saved);
  await expect.poll(headings).not.toEqual([]);
  expect(alert).toHaveBeenCalledOnce();
  expect([headings(), unread(), glows(), notices()]).toEqual([['Feline', 'Southern Names'], ['Feline'], true, []]);
  expect(Journal.getSavegameData()).toEqual([saved[0], saved[2]]);
});

test('a note that the story reveals before the entries of a loaded game have come is kept, and told once', async () => {
  // An earlier test may have imported the entries already; this keeps the load on the waiting
  // path, where new notes go into the saved rows.
  vi.spyOn(JournalEntries, 'areThere').mockReturnValue(false);
  const [known, fresh] = [JournalEntry.KESTRUNES, JournalEntry.SOUTH_NAMES];
  Journal.setLoadgameData([[known.ID, [0], true]]);
  for (let times = 0; times < 2; times++) {
    Journal.setEntry(known, [0, 1]);
    Journal.setEntry(fresh, [0]);
  }
  const expected = [
    [known.ID, [0, 1], false],
    [fresh.ID, [0], false],
  ];
  expect(Journal.getSavegameData()).toEqual(expected);
  await expect.poll(headings).toEqual(['Kestrunes', 'Southern Names']);
  // Opening has sorted the entries by heading from last to first, which turns these two rows
  // round; sorting makes them comparable again.
  expect(Journal.getSavegameData().toSorted()).toEqual(expected);
  expect(notices()).toEqual(['Journal updated: Kestrunes.', 'Journal updated: Southern Names.']);
});
