import type { Module } from '../data/module';
import type { Tongue } from '../data/records';
import { modules as c1 } from './c1/modules';
import { register, type Wording } from './registration';
import type { Story } from './words';

type File<T> = () => Promise<Record<string, T>>;
type Chapter = { modules: string[]; en: File<Story> } & Record<Tongue, File<Wording>>;

/** The chapters whose story is written, from the first on. Their files are fetched when play needs them. */
export const chapters: Chapter[] = [
  {
    modules: c1,
    en: () => import('./c1/en'),
    de: () => import('./c1/de'),
    ru: () => import('./c1/ru'),
    pt: () => import('./c1/pt'),
    it: () => import('./c1/it'),
  },
];

/** A chapter's modules in one language. Where a translation is still missing, the English words stand in for it. */
export async function fetchChapter(chapter: number, language: 'en' | Tongue): Promise<Record<string, Module>> {
  const files = chapters[chapter - 1]!;
  const tongue = language === 'en' ? undefined : language;
  const [stories, wordings] = await Promise.all([files.en(), tongue && files[tongue]()]);
  const modules = Object.entries(stories).map(([name, story]) => [name, register(story, tongue, wordings?.[name])]);
  return Object.fromEntries(modules);
}
