import { type Colour, darker, lighter } from './colour';
import { cut, oval, poly, rect, ribbon } from './cut';
import { Dice } from './dice';
import { glow, lamp } from './light';
import { type Piece, type Pieces, group, pen, print, put, sheet } from './sheet';

/**
 * A forged bar from `top` to `foot`, each "x,y", as thick as said at its foot and thinner above, as seen from below.
 * A torch on the side of `glint` catches it.
 */
export function bar(
  top: readonly [number, number],
  foot: readonly [number, number],
  thick: number,
  iron: Colour,
  glint?: Colour,
): Piece {
  const [half, thin] = [thick / 2, thick * 0.42];
  const at = (part: number, out: number) => {
    const wide = thin + (half - thin) * part;
    return `${top[0] + (foot[0] - top[0]) * part + out * wide},${top[1] + (foot[1] - top[1]) * part}`;
  };
  return group(
    sheet(
      cut(
        `${at(0, -1)}! ${at(0.31, -1.12)} ${at(0.62, -0.9)} ${at(1, -1)}! ${at(1, 1)}! ${at(0.7, 1.1)} ${at(0.36, 0.9)} ${at(0, 1)}!`,
        0.7,
      ),
      iron,
      { lift: 30, edge: 0.25 },
    ),
    print(
      cut(`${at(0, 0.25)}! ${at(0.5, 0.2)} ${at(1, 0.25)}! ${at(1, 1)}! ${at(0, 1)}!`, 0.6),
      darker(iron, 0.45),
      0.8,
    ),
    glint &&
      print(
        cut(`${at(0, -0.8)}! ${at(0.4, -0.72)} ${at(1, -0.8)}! ${at(1, -0.4)}! ${at(0.6, -0.5)} ${at(0, -0.4)}!`, 0.6),
        glint,
        0.5,
      ),
  );
}

/** A flat band across bars, from "x,y" to "x,y", with a rivet at each of these places. */
export function band(
  from: readonly [number, number],
  to: readonly [number, number],
  high: number,
  iron: Colour,
  rivets: readonly number[] = [],
): Piece {
  const at = (x: number) => from[1] + ((to[1] - from[1]) * (x - from[0])) / (to[0] - from[0]);
  const half = high / 2;
  return group(
    sheet(
      poly([
        [from[0], from[1] - half],
        [to[0], to[1] - half],
        [to[0], to[1] + half],
        [from[0], from[1] + half],
      ]),
      iron,
      { lift: 20, edge: 0.35 },
    ),
    print(
      poly([
        [from[0], from[1] + half * 0.2],
        [to[0], to[1] + half * 0.2],
        [to[0], to[1] + half],
        [from[0], from[1] + half],
      ]),
      darker(iron, 0.4),
      0.7,
    ),
    rivets.map((x) => sheet(oval(x, at(x), high * 0.2), lighter(iron, 0.12), { lift: 5, edge: 0.6 })),
  );
}

/** The lock of a cell door around 0, 116 high. */
export function lock(iron: Colour): Piece {
  return group(
    sheet(poly('-40,-60 36,-64 40,54 -36,60'), lighter(iron, 0.06), { lift: 14, edge: 0.4 }),
    [
      [-28, -48],
      [25, -51],
      [28, 43],
      [-25, 48],
    ].map(([x, y]) => sheet(oval(x!, y!, 5), lighter(iron, 0.2), { lift: 3 })),
    print(cut('0,-22 10,-12 4,0! 10,24! -10,24! -4,0! -10,-12'), '#0c0e14'),
  );
}

/** A ring of keys that hangs from 0, 130 long. */
export function keys(iron: Colour): Piece {
  const key = (turn: number, long: number) =>
    put(
      { y: 44, turn },
      sheet(rect(-4, 0, 8, long), iron, { lift: 4, edge: 0.6 }),
      sheet(`${rect(4, long - 22, 13, 8)}${rect(4, long - 9, 16, 9)}`, iron, { lift: 4, edge: 0.6 }),
      pen(oval(0, -6, 9, 11), iron, 6),
    );
  return group(pen(oval(0, 26, 25, 27), darker(iron, 0.3), 6), key(24, 60), key(-19, 74), key(3, 84));
}

/** A shackle that hangs open from 0, 120 across, for a wrist like a trunk: for others, make it smaller. */
export function shackle(iron: Colour): Piece {
  return group(
    sheet(
      cut(
        '-14,-8! 14,-8! 18,14! 52,32 62,72 50,112! 34,104! 42,72 32,46 0,36 -32,46 -42,74 -38,98! -56,106! -62,70 -50,32 -18,14!',
        0.9,
      ),
      iron,
      { lift: 12, edge: 0.5 },
    ),
    sheet(cut('-56,104! -40,98! -30,126 0,142! 2,158! -38,144'), darker(iron, 0.12), { lift: 9, edge: 0.5 }),
    [
      [-46, 52],
      [46, 54],
    ].map(([x, y]) => sheet(oval(x!, y!, 5), lighter(iron, 0.25), { lift: 3 })),
  );
}

/** The fire of a pitch torch alone, on 0 and 165 high. */
export function torchFlame(): Piece {
  const tongue = (points: string, colour: Colour) => print(cut(points, 0.95), colour);
  return group(
    tongue(
      '-36,8! -44,-22 -30,-50 -34,-84! -14,-66 -8,-104 6,-158! 20,-112 14,-84 34,-104! 40,-60 46,-26 34,8!',
      '#c23a1a',
    ),
    tongue('-29,8! -34,-18 -20,-42 -18,-64! -6,-52 2,-82 6,-124! 16,-82 18,-58 28,-66! 32,-34 34,-12 26,8!', '#f0701f'),
    tongue('-20,8! -24,-12 -10,-32 -6,-48! 2,-42 6,-62 8,-88! 16,-52 22,-30 24,-10 18,8!', '#ffb43c'),
    tongue('-11,8! -14,-6 -3,-20 4,-48! 12,-20 14,-4 10,8!', '#fff0b8'),
  );
}

/** A pitch torch in an iron basket on the wall, its fire on 0 and 150 high; the smoke has blackened the stones. */
export function pitchTorch(reach = 600): Piece {
  return group(
    print(cut('-30,-60! -50,-190 -14,-330 20,-460! 50,-330 42,-180 34,-60!'), { colours: ['#0e0a1000', '#0e0a1055'] }),
    glow(2, -50, reach * 0.62, '#ff8a3a', 0.55),
    lamp(0, -50, reach * 2, '#ffb070', 1),
    torchFlame(),
    [
      [-40, -130, 3.4],
      [28, -176, 2.6],
      [-8, -206, 2],
      [46, -128, 2],
    ].map(([x, y, r]) => print(oval(x!, y!, r!), '#ffb45a', 0.9)),
    sheet(cut('-8,40! 8,40! 7,170 2,196! -6,170'), '#4b3328', { lift: 12 }),
    sheet(poly('-44,-8 -36,-8 -22,46 -30,46'), '#2b2730', { lift: 7 }),
    sheet(poly('36,-8 44,-8 30,46 22,46'), '#221e28', { lift: 7 }),
    sheet(poly('-5,0 5,0 4,46 -4,46'), '#2b2730', { lift: 7 }),
    sheet(poly('-46,-4 46,-4 44,10 -44,10'), '#35303c', { lift: 8, edge: 0.6 }),
    sheet(cut('-34,38! 34,38! 16,62 -16,62'), '#2b2730', { lift: 8 }),
    sheet(poly('-24,112 24,112 24,126 -24,126'), '#1d1a22', { lift: 10, edge: 0.5 }),
  );
}

/** Straw on the floor around a line "x,y x,y", as wide as `reach`. */
export function straw(
  seed: number,
  from: readonly [number, number],
  to: readonly [number, number],
  reach: number,
  colour: Colour,
): Piece {
  const dice = new Dice(seed);
  return group(
    Array.from({ length: Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / 5) }, () => {
      const part = dice.roll();
      const [x, y] = [
        from[0] + (to[0] - from[0]) * part,
        from[1] + (to[1] - from[1]) * part + dice.roll(-1, 1) * reach,
      ];
      const [long, turn] = [dice.roll(30, 90), dice.roll(-0.5, 0.5)];
      return sheet(
        poly([
          [x, y],
          [x + long * Math.cos(turn), y + long * Math.sin(turn)],
          [x + long * Math.cos(turn), y + 4 + long * Math.sin(turn)],
          [x, y + 5],
        ]),
        dice.roll() < 0.5 ? darker(colour, dice.roll(0, 0.5)) : colour,
        { lift: 3, edge: 0.3 },
      );
    }),
  );
}

/** A round cage that hangs from 0 on its ring, 260 high and 170 wide, with somebody inside, who stands on 0. */
export function hangingCage(iron: Colour, ...inside: Pieces[]): Piece {
  const rod = (x: number, bow: number, far: boolean) =>
    pen(`M0 34Q${x * 0.8} 44 ${x} ${96 + bow}V${232 + bow}`, far ? darker(iron, 0.45) : iron, far ? 5 : 7);
  return group(
    [-58, -22, 22, 58].map((x) => rod(x, -8, true)),
    sheet(oval(0, 236, 88, 16), darker(iron, 0.35), { lift: 6 }),
    put({ y: 240 }, inside),
    [-82, -46, 0, 46, 82].map((x) => rod(x, 6 - Math.abs(x) * 0.1, false)),
    pen('M-82 104Q0 132 82 104M-82 176Q0 204 82 176', iron, 6),
    sheet(cut('-90,232! 0,258 90,232! 88,252 0,278 -88,252'), lighter(iron, 0.06), { lift: 6 }),
    sheet(cut('-26,44! -18,22 0,14 18,22 26,44! 0,50'), iron, { lift: 5 }),
    pen(oval(0, 6, 9, 11), iron, 6),
  );
}

/** A hook on its rod, hanging from 0, 230 long. */
export function hook(iron: Colour): Piece {
  return group(
    sheet(ribbon('0,0 0,70 -3,140', '9 9 12'), iron, { lift: 10, edge: 0.7 }),
    sheet(ribbon('-3,132 -2,176 20,214 52,206 62,172 48,146', '13 15 16 14 10 0'), iron, { lift: 10, edge: 0.7 }),
    sheet(oval(-2, 138, 10), lighter(iron, 0.1), { lift: 5, edge: 0.7 }),
  );
}

/** Pincers that hang from 0 with their jaws down, 240 long. */
export function pincers(iron: Colour): Piece {
  return group(
    sheet(ribbon('-26,0 -30,60 -6,136 30,168 32,206 4,234', '9 10 15 18 15 3'), darker(iron, 0.2), {
      lift: 8,
      edge: 0.6,
    }),
    sheet(ribbon('26,4 30,60 6,136 -30,168 -32,206 -4,234', '9 10 15 18 15 3'), iron, { lift: 10, edge: 0.7 }),
    sheet(oval(0, 142, 9), lighter(iron, 0.25), { lift: 5, edge: 0.7 }),
  );
}
