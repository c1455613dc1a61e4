/*
 * Checks the merged catalogues against the chapter files they are built from, and the coloured
 * speaker names against each other and the raw text of the style sheet.
 */
import { expect, test } from 'vitest';
import styles from '../screens/convo.css?raw';
import { Bg } from './bg';
import { CharModel } from './char_model';
import { JournalEntry } from './journal_entry';
import { NAMES_AND_CLASSES } from './labels';
import { Music } from './music';

const chapters = import.meta.glob<object>('../chapters/c*/{backgrounds,portraits,music,journal}.ts', { eager: true });

test.each([
  ['backgrounds', Bg],
  ['portraits', CharModel],
  ['music', Music],
  ['journal', JournalEntry],
])('the %s of all chapters are there, and none takes the name of another', (file, family) => {
  // Spreading lets a later chapter overwrite a record of the same name, so a clash appears twice
  // here but once in the family, and the lists differ.
  const names = Object.entries(chapters).flatMap(([path, records]) =>
    path.includes(file) ? Object.keys(records) : [],
  );
  expect(names.toSorted()).toEqual(Object.keys(family).toSorted());
});

test('a speaker has his colour under each of his names, and shares none of them with somebody of another colour', () => {
  const names = NAMES_AND_CLASSES.map(({ name }) => name);
  // Each label's own repeats are merged beforehand, so a name found here belongs to two labels,
  // even if both have the same class.
  expect(names.filter((name, i) => names.indexOf(name) < i)).toEqual([]);
  // The text must match to the space: `.sn-mom {` counts, `.sn-mom,` doesn't.
  expect(NAMES_AND_CLASSES.filter(({ cssClass }) => !styles.includes(`.${cssClass} {`))).toEqual([]);
});
