import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';

/** The files that export a recipe, by its folder and its name: "c1/bg/home_poor". Two of them are one too many. */
type Recipes = Map<string, string[]>;

export function recipesBelow(folder: string, files: RegExp): Recipes {
  const recipes: Recipes = new Map();
  const below = readdirSync(join(import.meta.dirname, folder), { recursive: true, encoding: 'utf8' });
  for (const file of below.filter((path) => files.test(path)).toSorted()) {
    const source = readFileSync(join(import.meta.dirname, folder, file), 'utf8');
    for (const [, name] of source.matchAll(/^export const (\w+)/gm)) {
      const key = file.replace(/\w+\.ts$/, name!);
      recipes.set(key, [...(recipes.get(key) ?? []), `${folder}/${file}`]);
    }
  }
  return recipes;
}

/** Who uses a name that somebody else uses, in words. */
export function clashes(recipes: Recipes): string[] {
  return [...recipes].flatMap(([name, files]) =>
    files.length > 1 ? `${name} is made by ${files.join(' and by ')}: one of them needs another name.` : [],
  );
}
