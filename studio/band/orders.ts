import { readFileSync, readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { chapters } from '../../src/chapters/chapters';
import { Music } from '../../src/data/music';
import type { Order } from '../order';

/** Each track is made by the piece that has its name. */
const tracks = Object.values(Music)
  .filter((record) => record !== null)
  .map(({ filePath }): Order => ({ out: filePath, recipe: `band/music/${basename(filePath, '.ogg')}.ts` }));

/** Each effect is made by the export of its name in one of the files of effects/. */
const effects = new Map(
  readdirSync(join(import.meta.dirname, 'effects')).flatMap((file) => {
    const source = readFileSync(join(import.meta.dirname, 'effects', file), 'utf8');
    return [...source.matchAll(/^export const (\w+) =/gm)].map(([, name]) => [name!, `band/effects/${file}`] as const);
  }),
);

const signals = ['achievement', 'journal', 'ana_success', 'exploration', 'dspawn_egg'].map((name): Order => ({
  out: `resources/sound/${name}.ogg`,
  recipe: 'band/effects/interface.ts',
  part: name,
}));

/** The voices and effects that a chapter's modules name; a voice is played from the first line that it belongs to. */
async function soundsOf(chapter: number): Promise<Order[]> {
  const lines = new Map<string, string>();
  for (const { audioList, npc } of Object.values(await chapters[chapter - 1]!.en())) {
    for (const { voice, text } of Object.values(npc)) if (voice && !lines.has(voice)) lines.set(voice, text.join(' '));
    for (const name of audioList) if (typeof name === 'string' && !lines.has(name)) lines.set(name, '...');
  }
  return [...lines].map(([name, text]) => {
    const out = `chapters/c${chapter}/ogg/${name}`;
    if (name.startsWith('voice/')) return { out, recipe: 'band/voices/voice.ts', args: text };
    const part = basename(name, '.ogg');
    const recipe = effects.get(part);
    if (!recipe) throw new Error(`No effect is called "${part}": studio/band/effects has none of that name.`);
    return { out, recipe, part };
  });
}

const story = await Promise.all(chapters.map((_, index) => soundsOf(index + 1)));
export const orders: Order[] = [...tracks, ...signals, ...story.flat()];
export { tracks };
