import { expect, test } from 'vitest';
import { laid, plane, room, side } from './depth';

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
  expect(hall(1, 1.5, 2)).toEqual([1400, 400]);
  expect(hall(1, 0, 4)).toEqual([1150, 775]);
  const [x, y] = side(hall, '-2,0,8 2,0,8 2,0,2 -2,0,2')(0.75, 0.5);
  expect([x, y].map(Math.round)).toEqual(hall(1, 0, 5).map(Math.round));
});
