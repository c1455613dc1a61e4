import { type Colour, lighter } from './colour';
import { cut, rect } from './cut';
import { type Piece, group, print, sheet } from './sheet';

/** Bars from top to bottom at these places, held by two rails; a torch on the left catches them if `glint` says so. */
export function bars(columns: readonly number[], iron: Colour, rails = [80, 802], glint?: Colour): Piece {
  return group(
    columns.map((x) => [
      sheet(rect(x - 13, -20, 26, 1120), iron, { lift: 30, edge: 0.3 }),
      glint && print(rect(x - 9, -20, 5, 1120), glint, 0.35),
    ]),
    rails.map((y) => sheet(rect(-20, y - 16, 1960, 32), iron, { lift: 24, edge: 0.3 })),
    columns.map((x) =>
      rails.map((y) => sheet(rect(x - 20, y - 20, 40, 40), lighter(iron, 0.07), { lift: 6, edge: 0.3 })),
    ),
  );
}

/** The lock of a cell door around 0, 116 high. */
export function lock(iron: Colour): Piece {
  return group(
    sheet(rect(-38, -58, 76, 116), lighter(iron, 0.1), { lift: 14, edge: 0.4 }),
    print(cut('0,-22 10,-12 4,0! 10,24! -10,24! -4,0! -10,-12'), '#12141c'),
  );
}
