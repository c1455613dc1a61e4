import { orderOfPlay } from '../src/chapters/chapters';
import { menuScene } from '../src/data/menu_scene';
import { everyTelling } from './story/tellings';

/**
 * The story's pictures and sounds that the game shows and plays so far, in the order of play, each with the chapters
 * that need it. What the main menu needs comes first and belongs to no chapter.
 */
export const needs = new Map<string, number[]>(pathsIn(menuScene).map((path) => [path, []]));

const stories = new Map((await everyTelling()).map(({ name, story }) => [name, story]));
const inMenu = new Set(needs.keys());
for (const [i, modules] of orderOfPlay.entries()) {
  const chapter = i + 1;
  const paths = new Set(modules.flatMap((name) => picturesFirst(pathsIn(stories.get(name), chapter))));
  for (const path of paths) if (!inMenu.has(path)) needs.set(path, [...(needs.get(path) ?? []), chapter]);
}

/** A scene begins when its figures are there, while its music may set in later. */
function picturesFirst(paths: string[]): string[] {
  const kinds = [/\/moc\//, /\/bg\//, /\.ogg$/];
  return kinds.flatMap((kind) => paths.filter((path) => kind.test(path)));
}

/** Everything below a record that names a picture or a sound. Voices and effects lie in their chapter's folder. */
function pathsIn(record: unknown, chapter?: number): string[] {
  if (typeof record === 'string') {
    if (/^(voice|effect)\/\S+\.ogg$/.test(record)) return [`chapters/c${chapter}/ogg/${record}`];
    return /^chapters\/\S+\.\w+$/.test(record) ? [record] : [];
  }
  return record && typeof record === 'object' ? Object.values(record).flatMap((part) => pathsIn(part, chapter)) : [];
}
