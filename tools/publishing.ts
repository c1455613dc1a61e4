import { cpSync, existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Plugin, runnerImport } from 'vite';

const root = join(import.meta.dirname, '..');
const made = join(root, 'made');
let needs = new Map<string, number[]>();
/** The chapter whose words a built file holds. */
const tells = new Map<string, number>();

/** Publishes what the menus and the told chapters need, and nothing else that has been made. */
export const publishing: Plugin = {
  name: 'publishing',
  apply: 'build',
  async buildStart() {
    ({ needs } = (await runnerImport<typeof import('./needs')>(join(root, 'tools/needs.ts'))).module);
  },
  generateBundle(_, bundle) {
    for (const file of Object.values(bundle)) {
      const source = (file.type === 'chunk' && file.facadeModuleId) || '';
      const [, chapter] = /\/chapters\/bundles\/c(\d)\./.exec(source) ?? [];
      if (chapter) tells.set(file.fileName, Number(chapter));
    }
  },
  writeBundle({ dir }) {
    // Somebody may still be making pictures and sounds: "x.png.part" is gone in a moment.
    const files = readdirSync(made, { recursive: true, encoding: 'utf8' });
    const resources = files.filter((path) => /^resources\b.*\.(?!part$)\w+$/.test(path));
    for (const path of [...resources, ...needs.keys()]) {
      if (existsSync(join(made, path))) cpSync(join(made, path), join(dir!, path));
      else this.warn(`${path} has not been made.`);
    }
  },
};

/** Tells the offline worker what belongs to which chapter, and puts first what is needed soonest. */
export function sortFiles(files: { url: string; revision: string | null; size: number }[]) {
  const order = [...needs.keys()];
  const manifest = files
    .toSorted((a, b) => order.indexOf(a.url) - order.indexOf(b.url))
    .map((file) => ({
      ...file,
      url: file.url === 'index.html' ? './' : file.url,
      ...(needs.get(file.url)?.length && { chapters: needs.get(file.url) }),
      ...(tells.has(file.url) && { tells: tells.get(file.url) }),
    }));
  return { manifest };
}
