/*
 * Draws one leaning house from its foot to its roof. The heights and overhangs of the storeys are
 * rolled first; each floor then becomes a skewed four-sided front with a function `at` that turns
 * shares of it into points, and door, braces and windows are placed through that function, so they
 * lean along. One Dice is handed through all of this, so an extra roll anywhere changes what comes
 * after it.
 */
import { type Colour, darker, lighter, mix } from './colour';
import { type Point, poly, ribbon } from './cut';
import { Dice } from './dice';
import { glow } from './light';
import { type Piece, group, pen, print, sheet, within } from './sheet';
import { shingles } from './town';

/**
 * `height` ends at the eaves; the roof rises above it by another 0.62 to 0.86 of `width`.
 */
export interface Crooked {
  width: number;
  height: number;
  wall: Colour;
  roof: Colour;
  timber: Colour;
  glass: Colour;
  light?: Colour;
  /** How many of its windows are lit: 0 to 1. */
  lit?: number;
}

/**
 * A house of three storeys, each of which leans out farther than the one below, as if to listen. Its edge on the lane is
 * at 0, where it stands; the lane is on the left: mirror it for the other side.
 */
export function crookedHouse(seed: number, house: Crooked): Piece {
  const { width, height, wall, roof, timber, glass, light = '#ffd07a', lit = 0 } = house;
  const dice = new Dice(seed);
  // Four levels bound three floors. `i % 3` is 0 for the first and the last, so the foot stays at
  // 0 and the eaves at exactly `-height`; only the two between shift, by up to 2% of the height.
  const storeys = [0, 0.36, 0.7, 1].map((part, i) => ({
    y: -height * (part + (i % 3 ? dice.roll(-0.02, 0.02) : 0)),
    out: width * [0, 0.06, 0.13, 0.15][i]! * dice.roll(0.8, 1.3),
    sag: dice.roll(-0.02, 0.02) * width,
  }));
  const beam = width * 0.035;
  const floors = storeys.slice(0, 3).map((low, i) => {
    const top = storeys[i + 1]!;
    // A wall takes only a quarter of the way out to the next level, and the floor above juts over
    // the rest. From 0 to 20 out, the wall ends at 5 and the next one starts 15 farther out.
    const lean = (top.out - low.out) * 0.25;
    // Clockwise from the top left; `at` relies on this order.
    const corners: Point[] = [
      [-low.out - lean, top.y + top.sag],
      [width, top.y - top.sag],
      [width, low.y],
      [-low.out, low.y + low.sag],
    ];
    // Blends the corners: first along the top and bottom edges by `u`, then between them by `v`.
    // `at(0.5, 0)` is the middle of the top edge. Shares outside 0 to 1 are not held back, which
    // the beams use to stick out.
    const at = (u: number, v: number): Point => {
      const [a, b, c, d] = corners as [Point, Point, Point, Point];
      const mid = (k: 0 | 1) => (a[k] * (1 - u) + b[k] * u) * (1 - v) + (d[k] * (1 - u) + c[k] * u) * v;
      return [mid(0), mid(1)];
    };
    const front = poly(corners);
    const tone = darker(wall, dice.roll(0, 0.16));
    // Floors are laid from the ground up, so the beam and joists at the foot of an upper one, down
    // to 1.09, cover the wall below. The wall's rolled tone goes to the windows too, so their
    // frames match it.
    return group(
      sheet(front, tone, { lift: 12, edge: 0.5 }),
      within(front, print(poly([at(0, 0), at(1, 0), at(1, 0.16), at(0, 0.12)]), '#120a20', 0.4)),
      i > 0 && brace(at, beam, timber, dice),
      i === 0 && doorway(at, timber, dice),
      windows(i, at, dice, { wall: tone, timber, glass, light, lit }),
      i > 0 && [
        sheet(ribbon(`${at(-0.05, 1.01)} ${at(1, 1)}`, `${beam * 1.6}`), timber, { lift: 10, edge: 0.6 }),
        [0.04, 0.22, 0.4, 0.58, 0.76].map((u) =>
          sheet(ribbon(`${at(u, 1)} ${at(u, 1.09)}`, `${beam * 1.3}`), darker(timber, 0.2), { lift: 7 }),
        ),
      ],
    );
  });
  const [eaves, over] = [storeys[3]!, width * 0.09];
  const peak: Point = [width * dice.roll(0.3, 0.5), eaves.y - width * dice.roll(0.62, 0.86)];
  const pitch = poly([[-eaves.out - over * 1.2, eaves.y + over * 0.7], peak, [width + over, eaves.y + over * 0.5]]);
  // The chimney comes first, so that floors and roof can hide its foot; the board along the eaves
  // comes last, over the lower edge of the shingles.
  return group(
    sheet(
      poly([
        [peak[0] + width * 0.2, eaves.y],
        [peak[0] + width * 0.22, peak[1] - width * 0.04],
        [peak[0] + width * 0.35, peak[1] - width * 0.02],
        [peak[0] + width * 0.34, eaves.y],
      ]),
      darker(wall, 0.4),
      { lift: 9 },
    ),
    floors,
    shingles(
      seed,
      pitch,
      { x: -width * 0.3, y: peak[1], width: width * 1.5, height: eaves.y - peak[1] + over },
      roof,
      width * 0.1,
    ),
    sheet(
      ribbon(
        `${-eaves.out - over * 1.3},${eaves.y + over * 0.7} ${width + over},${eaves.y + over * 0.5}`,
        `${beam * 1.4}`,
      ),
      darker(roof, 0.3),
      { lift: 9, edge: 0.6 },
    ),
  );
}

/**
 * `u` runs from left to right and `v` from the top down, so a floor's foot is at 1.
 */
type At = (u: number, v: number) => Point;

/**
 * The inner ends of the first two slanting bars, at 0.14 and 0.62, keep clear of the window
 * frames, which start at 0.148 and 0.628 at the earliest.
 */
function brace(at: At, beam: number, timber: Colour, dice: Dice): Piece {
  // A point put into a string becomes `x,y`, which is the form the ribbon is given elsewhere.
  const bar = (from: Point, to: Point) => sheet(ribbon(`${from} ${to}`, `${beam}`), timber, { lift: 4, edge: 0.5 });
  return group(
    bar(at(0.01, 0), at(0.01, 1)),
    bar(at(0.5, 0), at(0.5, 1)),
    bar(at(0, 0.06), at(1, 0.06)),
    dice.roll() < 0.6 ? bar(at(0.03, 0.95), at(0.14, 0.1)) : bar(at(0.14, 0.95), at(0.03, 0.1)),
    bar(at(0.52, 0.1), at(0.62, 0.95)),
    bar(at(0.98, 0.1), at(0.88, 0.95)),
  );
}

function doorway(at: At, timber: Colour, dice: Dice): Piece {
  // The door is 0.24 wide, so it ends at 0.88 at most.
  const u = dice.roll(0.52, 0.64);
  const path = poly([
    at(u, 0.34),
    at(u + 0.07, 0.24),
    at(u + 0.17, 0.24),
    at(u + 0.24, 0.34),
    at(u + 0.24, 1),
    at(u, 1),
  ]);
  return group(
    sheet(path, darker(timber, 0.35), { lift: 5, edge: 0.5 }),
    pen(`M${at(u + 0.08, 0.3).join(' ')}L${at(u + 0.08, 1).join(' ')}`, darker(timber, 0.6), 3, 0.7),
    pen(`M${at(u + 0.16, 0.3).join(' ')}L${at(u + 0.16, 1).join(' ')}`, darker(timber, 0.6), 3, 0.7),
  );
}

/**
 * Light and `lit` are required here, as `crookedHouse` has already filled in their defaults.
 */
type Panes = Pick<Crooked, 'wall' | 'timber' | 'glass'> & { light: Colour; lit: number };

/** Two on every floor, no two of them alike. */
function windows(floor: number, at: At, dice: Dice, { wall, timber, glass, light, lit }: Panes): Piece {
  // The ground floor has a single window, to leave room for the door: with its shutter it ends at
  // 0.14 + 0.03 + 0.21 + 0.1 = 0.48, and the door starts at 0.52 or later.
  const places = floor === 0 ? [0.14] : [0.2, 0.68];
  return group(
    places.map((from) => {
      const [u, v] = [from + dice.roll(-0.03, 0.03), dice.roll(0.24, 0.34)];
      const [wide, high] = [dice.roll(0.16, 0.21), dice.roll(0.4, 0.5)];
      // Both rolls are made whatever `lit` is, so lighting more windows leaves the shape of the
      // house as it was.
      const [shines, hangs] = [dice.roll() < lit, dice.roll() < 0.4];
      const box = (more: number) =>
        poly([
          at(u - more, v - more * 1.6),
          at(u + wide + more, v - more * 1.6),
          at(u + wide + more, v + high + more),
          at(u - more, v + high + more),
        ]);
      const [x, y] = at(u + wide / 2, v + high / 2);
      // The front's width along its top edge; at 300 the glow reaches 126 and the bars are 3.6
      // thick.
      const size = Math.abs(at(1, 0)[0] - at(0, 0)[0]);
      return [
        shines && glow(x, y, size * 0.42, light, 0.55),
        sheet(box(0.022), mix(timber, wall, 0.3), { lift: 4, edge: 0.6 }),
        print(
          box(0),
          shines ? { colours: [lighter(light, 0.5), light] } : { colours: [lighter(glass, 0.1), darker(glass, 0.35)] },
        ),
        pen(
          `M${at(u + wide / 2, v).join(' ')}L${at(u + wide / 2, v + high).join(' ')}M${at(u, v + high * 0.45).join(' ')}L${at(u + wide, v + high * 0.45).join(' ')}`,
          darker(timber, 0.2),
          size * 0.012,
        ),
        hangs &&
          sheet(
            poly([
              at(u + wide + 0.02, v - 0.02),
              at(u + wide + 0.1, v + 0.03),
              at(u + wide + 0.1, v + high + 0.05),
              at(u + wide + 0.02, v + high),
            ]),
            darker(timber, 0.1),
            { lift: 8, edge: 0.6 },
          ),
      ];
    }),
  );
}
