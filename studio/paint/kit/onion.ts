/*
 * Builds an onion as one group of paper pieces, listed from back to front. The outline chosen
 * first, whole or bitten, is both the sheet and the bound for the marks on it. Uneaten, the last
 * entry is just `false`.
 */
import { darker, lighter } from './colour';
import { cut, oval, ribbon } from './cut';
import { type Piece, group, pen, print, sheet, within } from './sheet';

const peel = '#d9963c';

const bulb = cut('-10,-62! -20,-44 -52,-26 -64,8 -48,42 -14,60! 14,60! 48,42 64,8 52,-26 20,-44 10,-62!', 0.9);

/**
 * The left side repeats `bulb`. The bite runs from 44,42 to 24,-36, and the pale stroke in `onion`
 * passes through the same points, so change them together.
 */
const bitten = cut(
  '-10,-62! -20,-44 -52,-26 -64,8 -48,42 -14,60! 14,60! 30,54 44,42! 26,34 24,16! 6,10 10,-10! 22,-14 24,-36! 18,-44 10,-62!',
  0.8,
);

/** An onion, 120 across, its middle on 0. Somebody may have taken it for an apple. */
export function onion(eaten = false): Piece {
  const shape = eaten ? bitten : bulb;
  return group(
    sheet(ribbon('-2,-50 -14,-86 -36,-112', '16 12 0'), '#7fa04a', { lift: 4 }),
    sheet(ribbon('4,-50 8,-92 30,-126', '16 13 0'), '#9abc5c', { lift: 4 }),
    sheet(shape, peel, { lift: 9, edge: 0.7 }),
    within(
      shape,
      print(cut('20,-60! 40,-10 30,40 0,64! 80,64! 80,-60!', 0.9), darker(peel, 0.4), 0.6),
      [-46, -24, 0, 24, 46].map((x) => pen(`M${x * 0.2}-58Q${x * 1.35} 0 ${x * 0.25} 60`, darker(peel, 0.35), 3, 0.7)),
      print(oval(-30, -6, 9, 18), lighter(peel, 0.6), 0.8),
    ),
    sheet(ribbon('-8,58 -16,72', '4 0') + ribbon('0,58 2,76', '4 0') + ribbon('8,58 18,70', '4 0'), '#c8a878', {
      lift: 2,
    }),
    eaten &&
      within(
        shape,
        pen('M44 42Q26 34 24 16Q6 10 10-10Q22-14 24-36', '#fbf4dc', 34),
        pen('M30 46Q16 38 15 22Q-3 14 1-14Q12-20 14-40', '#b8c890', 3),
      ),
  );
}
