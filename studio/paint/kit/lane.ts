import { type Colour, darker } from './colour';
import { poly } from './cut';
import { type Plane, laid } from './depth';
import { Dice } from './dice';
import { glow } from './light';
import { type Piece, group, print, sheet } from './sheet';

interface Facades {
  wall: Colour;
  timber: Colour;
  glass: Colour;
  /** Which windows have light: of which house, on which floor from above, the first or the second. */
  lit?: readonly (readonly [house: number, floor: number, window: number])[];
  light?: Colour;
}

/** Four houses side by side along a lane, on a plane that runs away from us. */
export function facades(seed: number, on: Plane, { wall, timber, glass, lit = [], light = '#ffd890' }: Facades): Piece {
  const dice = new Dice(seed);
  const box = (u: number, v: number, wide: number, high: number) =>
    poly(laid(on, `${u},${v} ${u + wide},${v} ${u + wide},${v + high} ${u},${v + high}`));
  const windowAt = (u: number, v: number, wide: number, isLit: boolean) => [
    isLit && glow(...on(u + wide * 0.1, v + 0.1), 150, light, 0.45),
    sheet(box(u - 0.008, v + 0.01, wide * 0.26, 0.17), timber, { lift: 6, edge: 0.5 }),
    print(box(u, v + 0.025, wide * 0.2, 0.14), isLit ? light : glass),
  ];
  return group(
    sheet(box(0, 0, 1, 1), wall, { lift: 4 }),
    (
      [
        [0.02, 0.28],
        [0.3, 0.26],
        [0.56, 0.24],
        [0.8, 0.2],
      ] as const
    ).map(([u, wide], house) => [
      print(box(u, 0, wide, 1), darker(wall, dice.roll(0, 0.25))),
      [0.14, 0.42].map((v, floor) => [
        sheet(box(u, v + 0.24, wide, 0.025), timber, { lift: 8, edge: 0.5 }),
        [0.22, 0.6].map((part, i) =>
          windowAt(
            u + wide * part,
            v,
            wide,
            lit.some((one) => one[0] === house && one[1] === floor && one[2] === i),
          ),
        ),
      ]),
      sheet(box(u, 0, 0.014, 1), timber, { lift: 10, edge: 0.6 }),
      sheet(box(u + wide * 0.38, 0.74, wide * 0.26, 0.26), darker(timber, 0.2), { lift: 6, edge: 0.5 }),
    ]),
  );
}
