import { type Point, cut, oval } from './cut';
import type { Room } from './depth';
import { type Piece, group, pen, print, sheet } from './sheet';

// What Bright's family takes along wherever it moves.

/** Mended once, with three rivets, and never since: nobody dares to drop it. */
export const goodCup = group(
  pen('M21-44q26-2 22 16t-26 14', '#e9dfc8', 8),
  sheet(cut('-26,-58! 26,-58! 25,-26 13,-4! 16,2! -16,2! -13,-4! -25,-26', 0.7), '#f6ecd6', { lift: 7, edge: 0.8 }),
  print(cut('8,-58! 26,-58! 25,-26 13,-4! 4,-4! 12,-28'), '#b59f8c', 0.55),
  print(oval(0, -58, 26, 6), '#c9b8a0'),
  pen('M-25-36Q0-28 25-36', '#5b79a8', 4),
  pen('M-9-56l7 15-6 13 8 24', '#7a5a48', 2.4),
  [-44, -27, -12].map((y, i) => pen(`M${-9 + i * 2} ${y}h11`, '#8f7038', 3)),
);

/** A rug made of everything that could no longer be mended. */
export function ragRug(of: Room, [x, away]: Point): Piece {
  return group(
    [1, 0.88, 0.8, 0.66, 0.58, 0.42, 0.34, 0.16].map((size, i) => {
      const ring = Array.from({ length: 18 }, (_, k) => {
        const turn = (k / 18) * Math.PI * 2;
        const worn = size + ((k * 7 + i * 5) % 6) * 0.012;
        return of(x + Math.cos(turn) * 0.78 * worn, 0, away + Math.sin(turn) * 0.44 * worn).join(',');
      });
      return sheet(
        cut(ring.join(' ')),
        ['#6f4f44', '#8f7450', '#71564a', '#66707a', '#8a6c4c', '#735248', '#94805c', '#62566a'][i]!,
        { lift: i ? 1 : 5, edge: 0.15 },
      );
    }),
  );
}
