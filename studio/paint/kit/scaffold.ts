import { type Colour, darker, lighter } from './colour';
import { cut, oval, poly, rect, ribbon } from './cut';
import { type Piece, group, pen, print, sheet, within } from './sheet';

/** Its blade as a path, the upper edge on 0 and 150 wide; the lower one is what cuts. */
const BLADE = poly('-75,0 75,0 75,52 -75,118');

/** What stands on the scaffold, on 0: 600 high, 210 wide. `up` is how high the blade hangs, 0 to 1. */
export function guillotine(wood: Colour, steel: Colour = '#b9c2cc', up = 1): Piece {
  const top = -180 - up * 300;
  const post = (x: number, dark: number) =>
    group(
      sheet(rect(x - 15, -600, 30, 600), darker(wood, dark), { lift: 12, edge: 0.5 }),
      print(rect(x - 3, -590, 6, 590), darker(wood, dark + 0.35), 0.8),
    );
  return group(
    // The rope runs over the beam and down to a hook.
    pen(`M0 -588V${top - 66}`, '#8a7452', 5),
    pen('M0-588Q60-640 92-588V-150', '#8a7452', 5),
    sheet(
      BLADE.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, x, y) => `${x} ${Number(y) + top}`),
      steel,
      { lift: 8, edge: 0.9 },
    ),
    print(poly(`-75,${top + 104} 75,${top + 38} 75,${top + 52} -75,${top + 118}`), lighter(steel, 0.5)),
    sheet(rect(-80, top - 66, 160, 72), darker('#4a4650', 0.1), { lift: 9, edge: 0.5 }),
    post(-92, 0),
    post(92, 0.2),
    sheet(cut('-128,-626! 128,-632! 132,-586! -130,-582!'), lighter(wood, 0.05), { lift: 14, edge: 0.5 }),
    sheet(oval(0, -606, 20), darker(wood, 0.35), { lift: 6 }),
    // The board with the hole, and the bench before it.
    within(
      rect(-90, -160, 180, 120),
      sheet(`${rect(-90, -160, 180, 96)}M-26 -112a26 26 0 1 0 52 0a26 26 0 1 0 -52 0Z`, darker(wood, 0.1), {
        lift: 8,
        edge: 0.5,
      }),
      pen('M-90-112H-26M26-112H90', darker(wood, 0.6), 4),
    ),
    [-1, 1].map((side) => sheet(ribbon(`${side * 150},0 ${side * 98},-150`, '20'), darker(wood, 0.25), { lift: 8 })),
    sheet(rect(-170, -18, 340, 22), darker(wood, 0.15), { lift: 10, edge: 0.4 }),
  );
}
