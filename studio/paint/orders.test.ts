import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { nameOf, orders, painted } from './orders';

test('every painted picture is one that the game names, so that no misspelt one stays unseen', () => {
  const wanted = orders.map(({ out }) => nameOf(out));
  expect([...painted.keys()].filter((name) => !wanted.includes(name))).toEqual([]);
});

test('every picture that the screens name is made', () => {
  const screens = join(import.meta.dirname, '../../src/screens');
  const named = readdirSync(screens).flatMap((file) =>
    /\.(css|ts)$/.test(file)
      ? (readFileSync(join(screens, file), 'utf8').match(/resources\/images\/[\w/-]+\.\w+/g) ?? [])
      : [],
  );
  expect(named.length).toBeGreaterThan(20);
  expect(named.filter((path) => !orders.some(({ out }) => out === path))).toEqual([]);
});
