import { expect, test } from 'vitest';
import { orders, painted } from './orders';

test('every painted picture is one that the game names, so that no misspelt one stays unseen', () => {
  const wanted = orders.map(({ out }) => out.replace(/^chapters\/|\.\w+$/g, ''));
  expect([...painted.keys()].filter((name) => !wanted.includes(name))).toEqual([]);
});
