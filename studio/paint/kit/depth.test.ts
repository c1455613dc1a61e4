import { expect, test } from 'vitest';
import { laid, plane } from './depth';

test('what lies on a floor shrinks towards the far end, and straight lines stay straight', () => {
  const floor = plane('400,100 600,100 1000,500 0,500');
  expect(laid(floor, '0,0! 1,0 1,1 0,1!')).toBe('400.0,100.0! 600.0,100.0 1000.0,500.0 0.0,500.0!');
  // The diagonals cross in the middle of the floor, which lies beyond the middle of the picture.
  const [x, y] = floor(0.5, 0.5);
  expect(x).toBeCloseTo(500);
  expect(y).toBeCloseTo(100 + 400 / 6);
});
