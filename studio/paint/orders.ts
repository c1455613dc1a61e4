import { Bg } from '../../src/data/bg';
import { CharModel } from '../../src/data/char_model';
import { JournalEntry } from '../../src/data/journal_entry';
import type { ModelChange, ModelRecord } from '../../src/data/records';
import type { Order } from '../order';
import { recipesBelow } from '../recipes';
import { interfacePictures } from './interface_pictures';

// A picture of the story is painted by the export of its own name: "chapters/c1/moc/mother_st_smile.png" by
// `mother_st_smile` in one of the files of c1/moc/. Until somebody paints it, a plain stand-in takes its place.
// So is one of the interface: "resources/images/ui-back.png" by `ui_back` in one of the files of interface/.

export const STAND_IN = 'paint/stand_in.ts';

export const painted = recipesBelow('paint', /^(c\d\/(bg|moc)|interface(\/\w+)?)\/\w+\.ts$/);

const figures = Object.values(CharModel).filter((model) => model !== null);

export const orders: Order[] = [...storyPictures(), ...interfacePictures].map((out) => {
  const name = nameOf(out);
  const [recipe] = painted.get(name) ?? [];
  if (recipe) return { out, recipe, part: name.replace(/.*\//, '') };
  return { out, recipe: STAND_IN, args: figures.find((figure) => picturesOf(figure).includes(out)) };
});

/** The key of a picture in `painted`; a grey achievement has the recipe of the coloured one. */
export function nameOf(out: string): string {
  const name = out.replace(/(-g)?\.\w+$/, '').replace(/^resources\/(images|icons)\//, 'interface/');
  return name.replace('chapters/', '').toLowerCase().replaceAll('-', '_');
}

/** A figure's own picture, and those of its expressions. */
function picturesOf(figure: ModelRecord): (string | undefined)[] {
  return [figure, ...Object.values(figure)].map(({ staticImage }: ModelChange) => staticImage);
}

/** Every picture that the catalogues and the heroine's notes name, each once. */
function storyPictures(): string[] {
  const layers = Object.values(Bg).flatMap(({ baseLayer, topLayer, translated = {} }) => [
    baseLayer,
    topLayer,
    ...Object.values(translated.baseLayer ?? {}),
    ...Object.values(translated.topLayer ?? {}),
  ]);
  const notes = Object.values(JournalEntry).flatMap(({ nodes }) => nodes.flatMap(({ text }) => Object.values(text)));
  const drawings = notes.flatMap((note) => [...note.matchAll(/<img src="([^"]+)"/g)].map(([, path]) => path));
  const paths = [...layers, ...drawings, ...figures.flatMap(picturesOf)].filter((path) =>
    path?.startsWith('chapters/'),
  );
  return [...new Set(paths as string[])];
}
