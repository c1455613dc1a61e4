import type { Module } from '../data/module';
import type { Tongue } from '../data/records';
import { modules as c1 } from './c1/modules';
import { modules as c2 } from './c2/modules';
import { modules as c3 } from './c3/modules';
import { modules as c4 } from './c4/modules';
import { modules as c5 } from './c5/modules';
import { register, type Wording } from './registration';
import type { Story } from './words';

interface Chapter {
  modules: string[];
  /** The files of the scenes by their paths, with their exports. */
  stories: () => Promise<Record<string, Record<string, Story>>>;
  wordings: (tongue: Tongue) => Promise<Record<string, Wording>>;
}

/** A phone fetches each chapter in each language as one file: bundles/ puts them together. */
const scenesOf = async (chapter: number, language: string) =>
  (await import(`./bundles/c${chapter}.${language}.ts`)).scenes;

export const orderOfPlay = [c1, c2, c3, c4, c5];
const firstEmpty = [...orderOfPlay, []].findIndex((modules) => modules.length === 0);

/** The chapters that can be played: those before the first without scenes. Their files are fetched when play needs them. */
export const chapters = orderOfPlay.slice(0, firstEmpty).map((modules, i): Chapter => ({
  modules,
  stories: () => scenesOf(i + 1, 'en'),
  wordings: (tongue) => scenesOf(i + 1, tongue),
}));

/** A chapter's modules in one language. Where a translation is still missing, the English words stand in for it. */
export async function fetchChapter(chapter: number, language: 'en' | Tongue): Promise<Record<string, Module>> {
  const { stories, wordings } = chapters[chapter - 1]!;
  const tongue = language === 'en' ? undefined : language;
  const [files, translations] = await Promise.all([stories(), tongue && wordings(tongue)]);
  const modules = Object.entries(files).map(([path, file]) => {
    const name = /c\d_\w+/.exec(path)![0];
    return [name, register(file[name]!, tongue, translations?.[path.replace('.ts', `.${tongue}.ts`)])];
  });
  return Object.fromEntries(modules);
}
