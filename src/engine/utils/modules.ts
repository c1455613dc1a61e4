import { chapters, fetchChapter } from '../../chapters/chapters';
import { languageCodes } from '../../data/languages';
import type { Module } from '../../data/module';

type Registry = Record<string, Module | undefined>;

const english: Registry = {};

/** The story's modules in every language, and the order in which they are played. */
export const Modules = {
  english,
  german: {} as Registry,
  russian: {} as Registry,
  portuguese: {} as Registry,
  italian: {} as Registry,
  currentLanguage: english,

  /** The order of play over all chapters. A module's index is its place here; saves keep it. */
  names: [] as string[],
  /** The index of each chapter's first module, from place 1 on; a chapter that is not there yet has none. */
  startingIndex: [0, 0],
  currentIndex: 0,
  /** Modules whose start is saved. */
  // prettier-ignore
  modulesToAutosave: [
    'c1_050', 'c1_080', 'c1_120', 'c2_030', 'c2_050', 'c3_030', 'c3_050', 'c3_080', 'c4_030', 'c4_060', 'c4_070',
    'c4_100', 'c5_016', 'c5_030', 'c5_050', 'c5_080', 'c5_095',
  ],

  /** Filled by main.ts: ends the module being played. */
  startNext: (): void => {},

  /** Puts the order of play together, once, before anything is played. */
  appendChapters() {
    for (const [i, { modules }] of chapters.entries()) Modules.appendChapter(i + 1, modules);
  },

  /** The last name of a chapter's list is its closing card, which gives way to the next chapter. */
  appendChapter(chapter: number, names: string[]) {
    if (chapter > 1) Modules.names.pop();
    Modules.names.push(...names);
    Modules.startingIndex[chapter + 1] = Modules.startingIndex[chapter]! + names.length - 1;
  },

  /** The chapter that a module index belongs to; none for a negative index or one that is no number. */
  chapterOf: (index: number): number | undefined =>
    [5, 4, 3, 2, 1].find((chapter) => Modules.startingIndex[chapter]! <= index),

  /** Fetches the story file that holds a module, in a language. Until then `getModuleByIndex` finds nothing. */
  async load(index: number, languageCode: number) {
    if (Modules.exists(index)) await loadChapter(chapterIn(Modules.names[index]!), languageCode);
  },

  /** Fetches in another language all that was fetched so far, since the log may reach back into an earlier chapter. */
  async loadLanguage(languageCode: number) {
    const chaptersBefore = loadedChapters.size;
    await Promise.all([...loadedChapters].map((chapter) => loadChapter(chapter, languageCode)));
    if (loadedChapters.size > chaptersBefore) await Modules.loadLanguage(languageCode); // play went on meanwhile
  },

  setLanguage(languageCode: number) {
    Modules.currentLanguage = registryOf(languageCode);
  },

  setCurrentIndex(index: number) {
    Modules.currentIndex = index;
  },

  exists: (index: number): boolean => index in Modules.names,
  getModuleByIndex: (index: number): Module | undefined => Modules.getModuleByName(Modules.names[index]!),
  getModuleByName: (name: string): Module | undefined => Modules.currentLanguage[name],
};

/** A name such as "c1_010" begins with its chapter. */
const chapterIn = (name: string) => Number(name[1]);

const loadedChapters = new Set<number>();
const fetches = new Map<string, Promise<Registry>>();

async function loadChapter(chapter: number, languageCode: number) {
  const key = `${chapter} ${languageCode}`;
  if (!fetches.has(key)) fetches.set(key, fetchChapter(chapter, languageCodes[languageCode] ?? 'en'));
  try {
    Object.assign(registryOf(languageCode), await fetches.get(key));
    loadedChapters.add(chapter);
  } catch (error) {
    fetches.delete(key); // so that the next try asks again
    throw error;
  }
}

function registryOf(languageCode: number): Registry {
  const { german, russian, portuguese, italian } = Modules;
  return [english, german, russian, portuguese, italian][languageCode] ?? english;
}
