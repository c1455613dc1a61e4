import { chapters } from '../../src/chapters/chapters';
import { numbered, type Wording } from '../../src/chapters/registration';
import type { Story } from '../../src/chapters/words';
import { labels } from '../../src/data/labels';
import type { Tongue } from '../../src/data/records';

export type Language = 'en' | Tongue;
export const tongues: Tongue[] = ['de', 'ru', 'pt', 'it'];
export const languages: Language[] = ['en', ...tongues];

/** A module as its files tell it: the graph with the English words, and the wordings that there are. */
export interface Telling {
  name: string;
  story: Story;
  wordings: Partial<Record<Tongue, Wording>>;
}

/** Every module that is written, in the order of play. */
export async function everyTelling(): Promise<Telling[]> {
  const perChapter = await Promise.all(
    chapters.map(async (files) => {
      const stories = await files.en();
      const wordings = await Promise.all(tongues.map((tongue) => files[tongue]()));
      return Object.keys(stories).map((name) => ({
        name,
        story: stories[name]!,
        wordings: Object.fromEntries(tongues.map((tongue, i) => [tongue, wordings[i]![name]])),
      }));
    }),
  );
  return perChapter.flat().toSorted((a, b) => (a.name < b.name ? -1 : 1));
}

export interface Words {
  /** "n12" for a line, "a12" for an answer. */
  place: string;
  speaker?: string;
  lines: string[];
}

/** What a module says in one language, line by line and answer by answer. */
export function wordsOf({ story, wordings }: Telling, language: Language): Words[] {
  const wording = language === 'en' ? undefined : wordings[language];
  if (language !== 'en' && !wording) return [];
  const lines = numbered(story.npc).map(([num, line]): Words => {
    const own = wording?.npc[num] ?? {};
    const told = Array.isArray(own) ? { text: own } : own;
    const label = line.speaker && (language === 'en' ? line.speaker : labels[line.speaker][language]);
    return { place: `n${num}`, speaker: told.speaker ?? label, lines: told.text ?? line.text };
  });
  const answers = numbered(story.pc).flatMap(([num, answer]): Words[] => {
    const text = wording ? wording.pc[num] : answer.text;
    return text == null ? [] : [{ place: `a${num}`, lines: [text] }];
  });
  return [...lines, ...answers];
}
