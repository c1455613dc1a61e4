/*
 * Compares names in both directions: what the painters export against what is ordered, and what
 * the screens' files mention against the same orders. It also tries the search for double names on
 * a small folder of its own.
 */
import { mkdtempSync, readFileSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { expect, test } from 'vitest';
import { effects } from '../band/orders';
import { clashes, recipesBelow } from '../recipes';
import { nameOf, orders, painted } from './orders';

const studio = join(import.meta.dirname, '..');

test('every painted picture is one that the game names, so that no misspelt one stays unseen', () => {
  const wanted = orders.map(({ out }) => nameOf(out));
  expect([...painted.keys()].filter((name) => !wanted.includes(name))).toEqual([]);
});

test('nobody paints a picture or plays a sound that somebody else has made under the same name', () => {
  expect([...clashes(painted), ...clashes(effects)]).toEqual([]);
  const folder = mkdtempSync(join(tmpdir(), 'painters-'));
  for (const file of ['harbour.ts', 'port.ts']) writeFileSync(join(folder, file), 'export const jetty = 1;');
  writeFileSync(join(folder, 'sea.ts'), 'export const sea = 1;');
  // `recipesBelow` starts from the studio's folder, hence the relative path. It sorts the files,
  // so harbour.ts is named before port.ts.
  const [clash, ...rest] = clashes(recipesBelow(relative(studio, folder), /\.ts$/));
  // Removed before the checks, so that a failing one leaves no folder behind.
  rmSync(folder, { recursive: true });
  expect(clash).toMatch(/^jetty is made by .*harbour\.ts and by .*port\.ts/);
  expect(rest).toEqual([]);
});

test('every picture that the screens name is made', () => {
  const screens = join(import.meta.dirname, '../../src/screens');
  const named = readdirSync(screens).flatMap((file) =>
    /\.(css|ts)$/.test(file)
      ? (readFileSync(join(screens, file), 'utf8').match(/resources\/images\/[\w/-]+\.\w+/g) ?? [])
      : [],
  );
  // Without this, a pattern that no longer matches would find nothing and let the next check pass.
  expect(named.length).toBeGreaterThan(20);
  expect(named.filter((path) => !orders.some(({ out }) => out === path))).toEqual([]);
});
