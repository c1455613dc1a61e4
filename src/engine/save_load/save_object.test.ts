/*
 * Checks SaveObject.parse on written-out records: one damaged part makes the whole save unusable,
 * while a missing line number is filled in. The chapters are appended before the tests run,
 * because parse asks Modules whether the saved module exists.
 */
import { beforeAll, expect, test } from 'vitest';
import { Modules } from '../utils/modules';
import { SaveObject } from './save_object';

beforeAll(Modules.appendChapters);

test.each([
  { node: '<img src=x onerror=alert(1)>' },
  { node: null },
  { node: 1.5 },
  { module: '0' },
  { vars: { g: [['HasPoison', 1]], l: [], good: 'very', nice: 0 } },
  { vars: { g: [['HasPoison']], l: [], good: 0, nice: 0 } },
  { bg: { ID: '1' } },
  { char: { CB: 'O' } },
  { char: [['a place of its own', 'O']] },
  { char: [null] },
  { cmc: [['O', 'sad']] },
  { journal: [[1, ['0'], true]] },
])('a save that holds %o is refused as a whole', (part) => {
  // This record must parse before a part is laid over it; otherwise a refusal could come from the
  // rest of it.
  const record = { module: 0, node: 0, char: [['CB', 'O']], cmc: [['O', ['sad']]], journal: [[1, [0], true]] };
  expect(SaveObject.parse(JSON.stringify(record))).toMatchObject(record);
  expect(() => SaveObject.parse(JSON.stringify({ ...record, ...part }))).toThrow('The file holds no save.');
});

test('a save without a line begins at the start of its module', () => {
  expect(SaveObject.parse('{"module":0}')).toMatchObject({ module: 0, node: 0 });
});
