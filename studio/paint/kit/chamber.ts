import { type Colour, darker, lighter, mix } from './colour';
import { poly, rect } from './cut';
import { type Plane, type Room, boards, side, standing } from './depth';
import { type Piece, group, print, sheet, within } from './sheet';

/** A path of `cut`, lying on a plane: `x`, `y` is where its 0 comes to lie, `wide` and `high` the plane's part for 100. */
export function lying(on: Plane, path: string, x: number, y: number, wide: number, high: number): string {
  return path.replace(/(-?[\d.]+) (-?[\d.]+)/g, (_, a: string, b: string) =>
    on(x + (Number(a) / 100) * wide, y + (Number(b) / 100) * high)
      .map((value) => value.toFixed(1))
      .join(' '),
  );
}

/** Wallpaper on a plane, with `across` flowers in each of `down` rows. */
export function wallpaper(on: Plane, colour: Colour, flower: string, across: number, down: number): Piece {
  const wall = poly([on(0, 0), on(1, 0), on(1, 1), on(0, 1)]);
  const tones = [mix(colour, '#ffd9a0', 0.1), mix(colour, '#1a0a20', 0.2)];
  return group(
    sheet(wall, colour, { lift: 2 }),
    within(
      wall,
      Array.from({ length: (across + 1) * down }, (_, i) => {
        const [row, at] = [Math.floor(i / (across + 1)), i % (across + 1)];
        const x = (at + (row % 2) / 2) / across;
        return print(lying(on, flower, x, (row + 0.5) / down, 0.95 / across, 1.05 / down), tones[row % 2]!);
      }),
    ),
  );
}

interface Chamber {
  left: number;
  right: number;
  back: number;
  high: number;
  paper: Colour;
  flower: string;
  wood: Colour;
  floor: Colour;
}

/** A papered room with wainscot, floorboards and beams, in metres. */
export function chamber(of: Room, { left, right, back, high, paper, flower, wood, floor }: Chamber): Piece {
  const [near, rail] = [1.1, 0.85];
  const face = (points: string) => poly(standing(of, points));
  const flank = (x: number, seed: number) => {
    const tone = x === left ? paper : darker(paper, 0.12);
    const deep = Math.round((back - near) * 2.4);
    return [
      wallpaper(
        side(of, `${x},${high},${near} ${x},${high},${back} ${x},${rail},${back} ${x},${rail},${near}`),
        tone,
        flower,
        deep,
        5,
      ),
      boards(seed, side(of, `${x},${rail},${back} ${x},0,${back} ${x},0,${near} ${x},${rail},${near}`), {
        colour: wood,
        rows: deep * 2,
        long: 4,
      }),
      sheet(
        face(
          `${x},${rail + 0.07},${near} ${x},${rail + 0.07},${back} ${x},${rail - 0.02},${back} ${x},${rail - 0.02},${near}`,
        ),
        lighter(wood, 0.16),
        { lift: 6 },
      ),
    ];
  };
  const [[x, y], [end, foot]] = [of(left, rail, back), of(right, 0, back)];
  return group(
    print(rect(-20, -20, 1960, 1120), darker(paper, 0.6)),
    boards(
      5,
      side(of, `${left},${high},${near} ${left},${high},${back} ${right},${high},${back} ${right},${high},${near}`),
      {
        colour: darker(wood, 0.25),
        rows: 13,
        long: 0.7,
      },
    ),
    [4.6, 3.4, 2.3].map((away) => [
      sheet(
        face(
          `${left},${high},${away} ${right},${high},${away} ${right},${high - 0.16},${away} ${left},${high - 0.16},${away}`,
        ),
        darker(wood, 0.1),
        { lift: 10 },
      ),
    ]),
    flank(left, 3),
    flank(right, 4),
    wallpaper(
      side(of, `${left},${high},${back} ${right},${high},${back} ${right},${rail},${back} ${left},${rail},${back}`),
      lighter(paper, 0.05),
      flower,
      Math.round((right - left) * 2.1),
      5,
    ),
    boards(8, side(of, `${left},${rail},${back} ${left},0,${back} ${right},0,${back} ${right},${rail},${back}`), {
      colour: lighter(wood, 0.04),
      rows: Math.round((right - left) * 4),
      long: 4,
    }),
    sheet(rect(x, y - 9, end - x, 13), lighter(wood, 0.18), { lift: 6 }),
    sheet(rect(x, foot - 13, end - x, 13), lighter(wood, 0.08), { lift: 4 }),
    boards(11, side(of, `${left},0,${near} ${left},0,${back} ${right},0,${back} ${right},0,${near}`), {
      colour: floor,
      rows: 21,
      long: 0.45,
    }),
  );
}
