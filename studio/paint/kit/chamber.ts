/*
 * Draws a papered room and a curtained window in perspective. A Room turns metres into picture
 * points, and a Plane does the same for parts of a flat surface, where 0,0 and 1,1 are opposite
 * corners. `chamber` describes each wall by its corners in metres, makes a plane of them and hands
 * it to `wallpaper` or `boards`, and `wallpaper` in turn bends every flower onto the plane through
 * `lying`. `drapedWindow` works on a plane that its caller supplies.
 */
import { type Colour, darker, lighter, mix } from './colour';
import { cut, poly, rect, ribbon } from './cut';
import { type Plane, type Room, boards, laid, side, standing } from './depth';
import { type Piece, group, print, sheet, within } from './sheet';

/** A path of `cut`, lying on a plane: `x`, `y` is where its 0 comes to lie, `wide` and `high` the plane's part for 100. */
export function lying(on: Plane, path: string, x: number, y: number, wide: number, high: number): string {
  // Each pair of numbers is taken as a point, so the path may hold absolute coordinates only, as
  // `cut` and `poly` write them; the relative steps of `rect` or `oval` would go wrong. With `x`
  // 0.5 and `wide` 0.1, a 50 in the path becomes 0.55 on the plane.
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
        // Odd rows are shifted by half a flower. With 4 across and 5 down, flower 7 is in row 1 at
        // place 2, so it sits at 0.625, 0.3. The extra flower in each row fills the right edge,
        // and `within` trims what hangs over. `across` has to be at least 1, as it divides.
        const [row, at] = [Math.floor(i / (across + 1)), i % (across + 1)];
        const x = (at + (row % 2) / 2) / across;
        return print(lying(on, flower, x, (row + 0.5) / down, 0.95 / across, 1.05 / down), tones[row % 2]!);
      }),
    ),
  );
}

/**
 * `flower` is a path around 0, about 100 in size. The beams hang at fixed distances of up to 4.6,
 * so `back` has to lie beyond that for all of them to be inside the room.
 */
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
  // The paper's corners start along the depth and the boards' corners run from rail to floor,
  // which turns the planks upright. The strip that comes last hides the seam between the two.
  const flank = (x: number, seed: number) => {
    const tone = x === left ? paper : darker(paper, 0.12);
    // Flowers along the depth: a `back` of 5.1 gives 4 * 2.4, rounded to 10, and twice as many
    // planks.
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
  // The back wall faces us squarely, so two opposite corners are enough to place its rail and
  // skirting as plain rectangles.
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

interface Draped {
  sky: Colour[];
  town: Colour;
  wood: Colour;
  cloth: Colour;
  rod: Colour;
}

/** A window in a wall that runs away from us, over the roofs, with its curtains drawn aside. */
export function drapedWindow(on: Plane, { sky, town, wood, cloth, rod }: Draped): Piece {
  // Parts below 0 or above 1 lie outside the pane, as the frame, curtains and rod do, so `on` has
  // to accept them. Only the town is held inside. The rod comes last to cover the tops of the
  // curtains.
  const pane = poly(laid(on, '0,0 1,0 1,1 0,1'));
  return group(
    sheet(poly(laid(on, '-0.07,-0.06 1.07,-0.06 1.07,1.06 -0.07,1.06')), lighter(wood, 0.12), { lift: 8 }),
    print(pane, { colours: sky }),
    within(
      pane,
      print(
        poly(laid(on, '0,0.8 0.2,0.62 0.36,0.78 0.5,0.7 0.5,0.56 0.56,0.56 0.56,0.7 0.8,0.84 1,0.7 1,1 0,1')),
        town,
      ),
    ),
    ['0.31,0 0.35,0 0.35,1 0.31,1', '0.65,0 0.69,0 0.69,1 0.65,1', '0,0.4 1,0.4 1,0.43 0,0.43'].map((bar) =>
      sheet(poly(laid(on, bar)), wood, { lift: 3 }),
    ),
    [
      '-0.2,-0.1! 0.2,-0.1! 0.14,0.4 0.02,0.7! 0.1,1.3! -0.22,1.3!',
      '0.84,-0.1! 1.2,-0.1! 1.22,1.3! 0.94,1.3! 1,0.7! 0.9,0.4',
    ].map((path) => sheet(cut(laid(on, path), 0.7), cloth, { lift: 12, edge: 0.5 })),
    ['-0.08,-0.1 -0.1,0.6 -0.12,1.3', '0.06,-0.1 0,0.5 0,1.3', '1.08,-0.1 1.1,0.6 1.1,1.3'].map((fold) =>
      print(ribbon(laid(on, fold), '8 10 14'), darker(cloth, 0.4), 0.7),
    ),
    sheet(poly(laid(on, '-0.28,-0.14 1.26,-0.14 1.26,-0.09 -0.28,-0.09')), rod, { lift: 10 }),
  );
}
