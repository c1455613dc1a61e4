import { beforeAll, expect, test } from 'vitest';
import { Modules } from '../utils/modules';
import { SaveObject } from './save_object';

beforeAll(Modules.appendChapters);

test.each(['<img src=x onerror=alert(1)>', null, 1.5, {}])('a save that names %o as its line is refused', (node) => {
  expect(() => SaveObject.parse(JSON.stringify({ module: 0, node }))).toThrow('There is no line');
});

test('a save without a line begins at the start of its module', () => {
  expect(SaveObject.parse('{"module":0}')).toMatchObject({ module: 0, node: 0 });
});
