/*
 * Checks the order of play and the fetching of chapters by language, all against the one shared
 * Modules object. Names and starting indexes are reset before each test, while fetched chapters
 * and the current language carry over from one test to the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { chapters } from '../../chapters/chapters';
import { first } from '../testing/sample';
import { Language } from './language';
import { Modules } from './modules';

beforeEach(() => {
  Modules.names.length = 0;
  Modules.startingIndex = [0, 0];
});

test('a chapter takes the place of the card that closed the one before', () => {
  Modules.appendChapter(1, ['a', 'b', 'closing card']);
  expect(Modules.names).toEqual(['a', 'b', 'closing card']);
  // Chapter 2 starts at 0 + 3 - 1 = 2, the closing card's own index, so index 2 already counts as
  // chapter 2. Both -1 and NaN fail every comparison.
  expect([-1, NaN, 0, 1, 2].map(Modules.chapterOf)).toEqual([undefined, undefined, 1, 1, 2]);

  Modules.appendChapter(2, ['c', 'd', 'closing card']);
  expect(Modules.names).toEqual(['a', 'b', 'c', 'd', 'closing card']);
  expect([1, 2, 3, 4].map(Modules.chapterOf)).toEqual([1, 2, 2, 3]);
  expect([4, 5].map(Modules.exists)).toEqual([true, false]);
});

test('a chapter is there in the languages it was fetched in', async () => {
  Modules.appendChapters();
  const last = Modules.names.length - 1;
  expect(Modules.getModuleByIndex(last)).toBeUndefined();
  await Modules.load(last, Language.EN);
  expect(Modules.getModuleByIndex(last)?.getNpcNode(0)).toBeDefined();

  Modules.setLanguage(Language.DE);
  expect(Modules.getModuleByIndex(last)).toBeUndefined();
  await Modules.loadLanguage(Language.DE);
  expect(Modules.getModuleByIndex(last)).toBe(Modules.german[Modules.names[last]!]);
  // No registry has place 7, so English is taken, and the next test starts from it.
  Modules.setLanguage(7);
  expect(Modules.currentLanguage).toBe(Modules.english);
});

test('a chapter that arrives while the language changes is there in the new one, too', async () => {
  const told = chapters.splice(1, 1, {
    modules: ['c2_010', 'c2_tbc'],
    stories: async () => ({ '../c2/c2_010.ts': { c2_010: first } }),
    wordings: async () => ({}),
  });
  Modules.appendChapters();
  const second = Modules.names.indexOf('c2_010');
  await Modules.load(0, Language.EN);
  // Not awaited: the chapters to fetch are listed before chapter 2 is loaded, so it takes the
  // later check of the set's size to bring it in Russian.
  const change = Modules.loadLanguage(Language.RU);
  await Modules.load(second, Language.EN);
  await change;
  Modules.setLanguage(Language.RU);
  expect(Modules.getModuleByIndex(second)).toBeDefined();
  chapters.splice(1, 1, ...told);
});
