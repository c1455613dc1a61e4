import { readdirSync } from 'node:fs';
import { join } from 'node:path';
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

const chapters = join(import.meta.dirname, '../../src/chapters');

/** Every module that has a file, by name, whether or not the game plays it already. */
export async function everyTelling(): Promise<Telling[]> {
  const files = readdirSync(chapters, { recursive: true, encoding: 'utf8' });
  const names = files.flatMap((file) => /^c\d.(c\d_\w+)\.ts$/.exec(file)?.[1] ?? []);
  return Promise.all(names.toSorted().map((name) => readTelling(name, files)));
}

async function readTelling(name: string, files: string[]): Promise<Telling> {
  const chapter = name.slice(0, 2);
  const { [name]: story } = await import(/* @vite-ignore */ join(chapters, chapter, `${name}.ts`));
  if (!story) throw new Error(`${name}.ts has no export named ${name}.`);
  const wordings: Telling['wordings'] = {};
  for (const tongue of tongues) {
    const file = join(chapter, `${name}.${tongue}.ts`);
    if (files.includes(file)) wordings[tongue] = (await import(/* @vite-ignore */ join(chapters, file))).default;
  }
  return { name, story, wordings };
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
