import { basename } from 'node:path';
import { resourcesOf } from '../../src/chapters/registration';
import { Music } from '../../src/data/music';
import { everyTelling, type Telling } from '../../tools/story/tellings';
import type { Order } from '../order';
import { recipesBelow } from '../recipes';

/** Each track is made by the piece that has its name. */
export const tracks = Object.values(Music)
  .filter((record) => record !== null)
  .map(({ filePath }): Order => ({ out: filePath, recipe: `band/music/${basename(filePath, '.ogg')}.ts` }));

/** Each effect is made by the export of its name in one of the files of effects/. */
export const effects = recipesBelow('band/effects', /^(?!words)\w+\.ts$/);

const signals = ['achievement', 'journal', 'ana_success', 'exploration', 'dspawn_egg'].map((name): Order => ({
  out: `resources/sound/${name}.ogg`,
  recipe: 'band/effects/interface.ts',
  part: name,
}));

/** The voices and effects that a chapter's modules name. */
function soundsOf(chapter: string, tellings: Telling[]): Order[] {
  const stories = tellings.filter(({ name }) => name.startsWith(chapter)).map(({ story }) => story);
  const lines = stories.flatMap(({ npc }) => Object.values(npc));
  const names = new Set(
    stories.flatMap((story) => resourcesOf(story).sounds.filter((name) => typeof name === 'string')),
  );
  return [...names].flatMap((name) => {
    const out = `chapters/${chapter}/ogg/${name}`;
    const part = basename(name, '.ogg');
    // A voice that several lines share is played from the first of them.
    if (name.startsWith('voice/'))
      return {
        out,
        recipe: 'band/voices/voice.ts',
        args: lines.find(({ voice }) => voice === name)?.text.join(' ') ?? '',
      };
    const [recipe] = effects.get(part) ?? [];
    return recipe ? { out, recipe, part } : [];
  });
}

const tellings = await everyTelling();
const chapters = new Set(tellings.map(({ name }) => name.slice(0, 2)));
export const orders: Order[] = [
  ...tracks,
  ...signals,
  ...[...chapters].flatMap((chapter) => soundsOf(chapter, tellings)),
];
