/*
 * Checks the perspective sums against points worked out by hand, then draws boards from twenty
 * seeds and reads their corners back out of the drawn text.
 */
import { expect, test } from 'vitest';
import { boards, laid, plane, room, side } from './depth';
import { Pass } from './sheet';

test('what lies on a floor shrinks towards the far end, and straight lines stay straight', () => {
  const floor = plane('400,100 600,100 1000,500 0,500');
  expect(laid(floor, '0,0! 1,0 1,1 0,1!')).toBe('400.0,100.0! 600.0,100.0 1000.0,500.0 0.0,500.0!');
  // The diagonals cross in the middle of the floor, which lies beyond the middle of the picture.
  const [x, y] = floor(0.5, 0.5);
  expect(x).toBeCloseTo(500);
  expect(y).toBeCloseTo(100 + 400 / 6);
});

test('things in a room shrink towards the point where the floorboards meet, and lie on its floor', () => {
  const hall = room([900, 400], 1.5, 1000);
  // At eye height, 1.5, a point stays on the horizon at 400; on the floor, 4 away, it drops by 1.5
  // * 1000 / 4 = 375.
  expect(hall(1, 1.5, 2)).toEqual([1400, 400]);
  expect(hall(1, 0, 4)).toEqual([1150, 775]);
  // 0.75 of the way from -2 to 2 is 1, and halfway from 8 to 2 is 5.
  const [x, y] = side(hall, '-2,0,8 2,0,8 2,0,2 -2,0,2')(0.75, 0.5);
  expect([x, y].map(Math.round)).toEqual(hall(1, 0, 5).map(Math.round));
});

test('boards end where their floor ends, also those that are longer than it', () => {
  const floor = plane('100,100 300,100 300,200 100,200');
  for (let seed = 1; seed <= 20; seed++) {
    const drawn = boards(seed, floor, { colour: '#806040', rows: 4, long: 4 })(new Pass('colour'));
    const corners = [...drawn.matchAll(/[ML](-?[\d.]+) (-?[\d.]+)/g)].map(([, x, y]) => [Number(x), Number(y)]);
    // Without this, a pattern that matched nothing would pass the next check.
    expect(corners.length).toBeGreaterThan(15);
    expect(corners.filter(([x, y]) => x! < 100 || x! > 300 || y! < 100 || y! > 200)).toEqual([]);
  }
});
