/*
 * Keeps a list of the changes in force for each portrait and derives its picture from them. A
 * change is first entered in the list and then drawn, because the drawing asks `getStaticImage`
 * for the result. The list doesn't depend on the stage, so a portrait that enters later comes with
 * its expression.
 */
import { CharModel } from '../../data/char_model';
import type { ModelChange, ModelRecord } from '../../data/records';
import { Debug } from '../utils/debug';
import { Lists } from '../utils/lists';
import { ResourceFinder } from '../utils/resource_finder';
import { CharDisplayStatic } from './char_display_static';

interface Changes {
  model: ModelRecord;
  names: string[];
}

/** The expressions of every portrait, kept also while it is not on the stage. */
export const CharModelChanges = {
  list: [] as Changes[],

  changeModelParams(model: ModelRecord | null | undefined, name: string) {
    if (!model) return Debug.errorMsg(`changeModelParams: the char model is missing for the change "${name}".`);
    const change = getChange(model, name);
    if (!change) return Debug.errorMsg(`There is no ''${name}'' property in the char model ''${model.ID}''`);
    apply(model, name, change);
    CharDisplayStatic.applyChangeToModel(model);
  },

  /** The picture of the newest change that has one. */
  getStaticImage(model: ModelRecord): string {
    const names = findNames(model) ?? [];
    // Changes without a picture are passed over: if the newest has none, the one before it
    // decides, and at last the model's own picture.
    const images = names.map((name) => getChange(model, name)?.staticImage).filter(Boolean);
    return images.at(-1) ?? model.staticImage;
  },

  clear() {
    CharModelChanges.list = [];
  },

  // Copies the names, since `apply` alters the lists in place.
  getSavegameData: (): [ID: string, names: string[]][] =>
    CharModelChanges.list.map(({ model, names }) => [model.ID, [...names]]),

  // Draws nothing, so it has to run before the portraits are put on the stage.
  setLoadgameData(saved: [ID: string, names: string[]][]) {
    CharModelChanges.list = saved.flatMap(([ID, names]) => {
      const model = ResourceFinder.getResourceByID<ModelRecord>(CharModel, ID);
      return model && names.length ? { model, names: [...names] } : [];
    });
  },
};

function apply(model: ModelRecord, name: string, { undoes = [] }: ModelChange) {
  const names = findNames(model);
  if (!names) {
    CharModelChanges.list.push({ model, names: [name] });
    return;
  }
  // A repeated name keeps its old place. With [a, b], a new c that undoes a leaves [b, c].
  Lists.pushIfNotContained(names, name);
  for (const undone of undoes) Lists.remove(names, undone);
}

function findNames(model: ModelRecord): string[] | undefined {
  return CharModelChanges.list.find((entry) => entry.model === model)?.names;
}

function getChange(model: ModelRecord, name: string): ModelChange | undefined {
  return (model as ModelRecord & Record<string, ModelChange | undefined>)[name];
}
