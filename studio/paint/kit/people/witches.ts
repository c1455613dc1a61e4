import { type Colour, darker, lighter, mix } from '../colour';
import { cut, oval } from '../cut';
import { glow, lamp } from '../light';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../sheet';

/** What is left of S'yke and Rynn: two skulls that nobody would mix up. */
export interface Skull {
  bone: Colour;
  /** The light in the sockets. */
  soul: Colour;
  /** Crown at about -120, teeth at about 90. */
  cranium: string;
  /** The near socket, its inner corner on the left, and the far one. */
  sockets: readonly [near: string, far: string];
  /** Where the two lights hang, and how large they are. */
  lights: readonly (readonly [x: number, y: number, size: number])[];
  nose: string;
  jaw: string;
  /** How far the jaw hangs. */
  open?: number;
  teeth: readonly [from: number, to: number, y: number];
  marks?: Pieces;
}

export function livingSkull({ bone, soul, cranium, sockets, lights, nose, jaw, open = 0, teeth, marks }: Skull): Piece {
  const shade = mix(bone, '#4a2a4a', 0.42);
  const hollow = mix(darker(soul, 0.86), '#140a1a', 0.5);
  const [from, to, y] = teeth;
  const gaps = Array.from({ length: 7 }, (_, i) => from + ((i + 0.5) * (to - from)) / 7);
  return group(
    put({ y: open }, sheet(jaw, mix(bone, shade, 0.35), { lift: 6, edge: 0.7 })),
    put({ y: open }, pen(gaps.map((x) => `M${x} ${y + 3}V${y + 17}`).join(''), shade, 3)),
    sheet(cranium, bone, { lift: 9, edge: 0.8 }),
    within(cranium, print(cut('30,-130! 60,-60 58,0! 40,40 30,110! 130,110! 130,-130!', 0.7), shade, 0.6)),
    sockets.map((socket) => [print(socket, hollow), pen(socket, lighter(bone, 0.3), 2, 0.4)]),
    print(nose, hollow),
    pen(gaps.map((x) => `M${x} ${y - 20}V${y - 2}`).join(''), shade, 3),
    marks,
    lights.map(([x, at, size]) => [
      glow(x, at, size * 4.4, soul, 0.85),
      print(oval(x, at, size), lighter(soul, 0.25)),
      print(oval(x - size * 0.2, at - size * 0.2, size * 0.5), '#ffffff', 0.9),
      lamp(x, at, size * 12, soul, 0.8),
    ]),
  );
}
