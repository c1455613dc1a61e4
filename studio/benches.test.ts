/*
 * Runs makeAll with real child processes on small recipes written to a temporary folder, then
 * looks at the results it tells and at the files left in made and before. The last two tests go
 * through make, which turns names of files and recipes into tasks. Since the tests share the
 * folder, each uses file names of its own.
 */
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, statSync, utimesSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { afterAll, expect, test } from 'vitest';
import { type Result, hurry, makeAll } from './benches';

const folder = mkdtempSync(join(tmpdir(), 'benches-'));
const [made, before] = [join(folder, 'made'), join(folder, 'before')];
afterAll(() => rmSync(folder, { recursive: true }));

const recipes = join(folder, 'recipes.ts');
// Benches import a recipe by its path from their own folder, so this has to be a real file.
// killedOnce leaves a mark before it dies; the second bench finds it and delivers.
writeFileSync(
  recipes,
  `import { existsSync, writeFileSync } from 'node:fs';
  export const sound = () => Buffer.from('new');
  export const torn = () => { throw new Error('The paper is torn.'); };
  export const killed = () => process.kill(process.pid, 'SIGKILL');
  export const killedOnce = (mark: string) => {
    if (existsSync(mark)) return Buffer.from('new');
    writeFileSync(mark, '');
    process.kill(process.pid, 'SIGKILL');
  };`,
);

async function make(parts: Record<string, string>): Promise<Record<string, Result>> {
  const results: Record<string, Result> = {};
  const tasks = Object.entries(parts).map(([out, part]) => ({
    order: { out, part, recipe: relative(import.meta.dirname, recipes), args: join(folder, 'mark') },
    made,
    before,
  }));
  await makeAll(tasks, (result) => (results[result.order.out] = result));
  return results;
}

test('a picture that somebody waits for is made next', async () => {
  const recipe = relative(import.meta.dirname, recipes);
  const outs = Array.from({ length: 60 }, (_, i) => `queue/${i}`);
  const queue = outs.map((out) => ({ order: { out, part: 'sound', recipe }, made, before }));
  const done: string[] = [];
  await makeAll(queue, ({ order }) => {
    // A result is told before its bench takes another task. With one bench, queue/59 then stands
    // at 58, beyond the 30 that hurry leaves alone, so it moves to the front and is done second.
    if (!done.length) hurry(queue, 'queue/59');
    done.push(order.out);
  });
  expect(done.indexOf('queue/59')).toBeLessThan(30);
  expect(done.toSorted()).toEqual(outs.toSorted());
});

test('a recipe that fails or kills its bench is named, and everything else is made', { timeout: 120_000 }, async () => {
  const results = await make({ a: 'torn', b: 'killed', c: 'killedOnce', d: 'sound', e: 'sound', f: 'missing' });
  expect(results.a!.error).toContain('The paper is torn.');
  // The first death puts the task back into the queue, the second is told with its signal.
  expect(results.b!.error).toContain('broke twice (SIGKILL)');
  expect(results.f!.error).toContain('not a function');
  for (const out of 'cde')
    expect([results[out]!.error, readFileSync(join(made, out), 'utf8')]).toEqual([undefined, 'new']);
  for (const out of 'abf') expect(existsSync(join(made, out))).toBe(false);
});

test('what changed is told apart from what came out the same, and can be compared', { timeout: 120_000 }, async () => {
  mkdirSync(made, { recursive: true });
  for (const [out, text] of Object.entries({ same: 'new', other: 'old', torn: 'old' }))
    writeFileSync(join(made, out), text);
  utimesSync(join(made, 'same'), 1, 1);
  const results = await make({ same: 'sound', other: 'sound', torn: 'torn', first: 'sound' });
  // A first file is no change, as nothing lay there before; torn throws before anything is
  // delivered, so its old file stays.
  expect(Object.keys(results).filter((out) => results[out]!.changed)).toEqual(['other']);
  expect(readFileSync(join(before, 'other'), 'utf8')).toBe('old');
  expect(readFileSync(join(made, 'torn'), 'utf8')).toBe('old');
  expect(statSync(join(made, 'same')).mtimeMs).toBe(1000); // or the game would be built anew
});
