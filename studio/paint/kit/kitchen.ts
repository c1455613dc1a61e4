import { type Colour, darker, lighter } from './colour';
import { cut, oval } from './cut';
import { type Piece, group, pen, print, sheet, within } from './sheet';

/** Pots and pans that stand on 0, their middle at 0. */

/** A round cauldron on three feet, 230 wide and 190 high, with a look into its empty belly. */
export function cauldron(iron: Colour, inside: Colour = darker(iron, 0.6)): Piece {
  const belly = cut('-100,-160! -120,-110 -112,-50 -64,-16 0,-8 64,-16 112,-50 120,-110 100,-160!', 0.9);
  return group(
    [-70, 66].map((x) =>
      sheet(cut(`${x - 12},-34! ${x + 12},-34! ${x * 1.18 + 9},0! ${x * 1.18 - 9},0!`), darker(iron, 0.3), { lift: 6 }),
    ),
    sheet(belly, iron, { lift: 14, edge: 0.5 }),
    within(
      belly,
      print(cut('20,-170! 60,-100 30,-6! 130,0! 130,-170!'), darker(iron, 0.5), 0.55),
      print(cut('-92,-130! -70,-140 -74,-70 -58,-40! -88,-66'), lighter(iron, 0.35), 0.4),
      pen('M-124-104Q0-78 124-104', darker(iron, 0.45), 4, 0.7),
    ),
    sheet(oval(0, -162, 112, 26), lighter(iron, 0.14), { lift: 8, edge: 0.7 }),
    print(oval(0, -161, 97, 19), inside),
    print(cut('-92,-158! -40,-176 50,-176 94,-158! 40,-168 -40,-168'), darker(inside, 0.5), 0.7),
    [-1, 1].map((side) => pen(`M${side * 108} -150q${side * 34} 4 ${side * 12} 40`, darker(iron, 0.25), 9)),
  );
}

/** A pan with its handle to the right, 120 wide and 66 high. */
export function pan(metal: Colour): Piece {
  return group(
    sheet(cut('52,-54! 150,-72 156,-60 56,-38!', 0.4), darker(metal, 0.3), { lift: 6 }),
    sheet(cut('-60,-60! 60,-60! 56,-10 48,0! -48,0! -56,-10'), metal, { lift: 9, edge: 0.6 }),
    print(cut('14,-60! 60,-60! 56,-10 48,0! 20,0! 26,-30'), darker(metal, 0.45), 0.5),
    sheet(oval(0, -60, 62, 11), lighter(metal, 0.2), { lift: 3, edge: 0.6 }),
    print(oval(0, -59, 53, 7), darker(metal, 0.6)),
  );
}
