/*
 * Runs the checker on the real content, which must be free of faults except for journal
 * translations, and then on a small module with faults put in on purpose. Both ways of reporting
 * are redirected into one array, whose texts are compared word for word.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { anagram } from '../chapters/vocab';
import { Bg } from '../data/bg';
import { Module } from '../data/module';
import { DataChecker } from './data_checker';
import { Debug } from './utils/debug';
import { Modules } from './utils/modules';

const printed: string[] = [];

beforeEach(() => {
  printed.length = 0;
  // A list given as a second argument is flattened, so each of its entries becomes a line of its
  // own.
  const print = (...parts: unknown[]) => void printed.push(parts.flat().join('\n'));
  vi.spyOn(console, 'error').mockImplementation(print);
  vi.spyOn(Debug, 'errorMsg').mockImplementation(print);
});

afterEach(() => {
  vi.restoreAllMocks();
  // The names are shared between tests; left in place, the real chapters would be checked along
  // with the faulty module.
  Modules.names.length = 0;
  DataChecker.bAvailable = true;
});

test('the content that players get has records for every name, an ID for every record, and every letter', async () => {
  Modules.appendChapters();
  await DataChecker.run();
  expect(printed.filter((line) => !line.includes('Journal translation'))).toEqual([]);
});

test('the checker names what is missing or doubled, and is silent in a release', async () => {
  const module = new Module([Bg.NONE, undefined!]);
  // The first anagram differs only in its spaces and passes; the second differs in a capital
  // letter and is reported.
  module.npc[3] = { text: [0], actions: [anagram('ba C', 'a bC'), anagram('aB', 'ab')], npcLinks: [{ numRef: 9 }] };
  Modules.names.push('c9_010', 'c9_020');
  Modules.english.c9_010 = module;

  // The text '12' and the number 12 count as the same ID, an empty one counts as missing, and a
  // null record is passed over.
  DataChecker.checkUniqueIDs({ A: { ID: '12' }, B: { ID: 12 }, C: { ID: '' }, NONE: null }, 'Bg.');
  DataChecker.checkAllResourcesDefined();
  DataChecker.checkAnagramsMatch();
  const text = { en: 'x', de: 'x', ru: 'x', pt: 'x', it: 'x' };
  DataChecker.checkJournalAllLanguages({
    END: { ID: 1, heading: text, nodes: [{ text }, { text: { ...text, it: '' } }] },
  });
  // Four strings for five languages: index 1 is empty and index 4 is absent, which gives two
  // different messages.
  DataChecker.checkTraStringsAllLanguages({ OK1: ['a', '', 'c', 'd'] });
  expect(printed).toEqual([
    "Bg.B has a non-unique 'ID' property: 12",
    "Bg.C doesn't have an 'ID' property!",
    'DataChecker ERROR in module c9_010, in *bckList* - object #2 is not defined!',
    'DataChecker ERROR: Cannot check resources for module c9_020 - module not defined!',
    "\nLetters don't match! Anagram:\naB -> ab\nBa, ab",
    'DataChecker ERROR: Journal translation(s) missing:\nEND entry 1 missing text (it).',
    'DataChecker ERROR: Strings of interface texts are missing:\n' +
      "Empty string in Tra object OK1 for language 1.\nTra object OK1 doesn't have language 4 defined.",
  ]);

  printed.length = 0;
  DataChecker.bAvailable = false;
  await DataChecker.run();
  expect(printed).toEqual([]);
});
