import { type Colour, darker, lighter } from './colour';
import { cut, oval, rect } from './cut';
import { type Piece, type Pieces, group, pen, print, put, sheet } from './sheet';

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

/** A round cage that hangs from 0 on its ring, 260 high and 170 wide, with somebody inside, who stands on 0. */
export function hangingCage(iron: Colour, ...inside: Pieces[]): Piece {
  const bar = (x: number, bow: number, far: boolean) =>
    pen(`M0 34Q${x * 0.8} 44 ${x} ${96 + bow}V${232 + bow}`, far ? darker(iron, 0.45) : iron, far ? 5 : 7);
  return group(
    [-58, -22, 22, 58].map((x) => bar(x, -8, true)),
    sheet(oval(0, 236, 88, 16), darker(iron, 0.35), { lift: 6 }),
    put({ y: 240 }, inside),
    [-82, -46, 0, 46, 82].map((x) => bar(x, 6 - Math.abs(x) * 0.1, false)),
    pen('M-82 104Q0 132 82 104M-82 176Q0 204 82 176', iron, 6),
    sheet(cut('-90,232! 0,258 90,232! 88,252 0,278 -88,252'), lighter(iron, 0.06), { lift: 6 }),
    sheet(cut('-26,44! -18,22 0,14 18,22 26,44! 0,50'), iron, { lift: 5 }),
    pen(oval(0, 6, 9, 11), iron, 6),
  );
}
