/*
 * Draws a fleshy chamber with its floor, door and chains, and the fingers that hold a prisoner in
 * light. trapChamber lists the scene from back to front and passes `lit` and the prisoner on to
 * trap, which works around its own middle; TRAP then places and shrinks the result. `lit` sets the
 * strength of the trap's light and, above 0.5, adds sparks. `open` goes to heavyDoor alone, so
 * door and trap change independently.
 */
import { darker, lighter, mix } from './colour';
import { type Point, cut, oval, rect, ribbon } from './cut';
import { boards, plane } from './depth';
import { Dice } from './dice';
import { chain } from './figure/jewels';
import { fold, gums } from './flesh';
import { glow, lamp } from './light';
import { type Piece, type Pieces, group, pen, print, put, sheet } from './sheet';
import { between } from './steps';

// The chamber behind the heavy door, and what stands in it. It holds exactly one.

const bone = '#d8bca8';
const palm = '#5c3a54';
export const SHOCK = '#d9c8ff';

/** Small lightning between two places. */
function spark(dice: Dice, from: Point, to: Point): Piece {
  const points = Array.from({ length: 6 }, (_, i) => {
    // i % 5 is 0 for the first and last point, so both ends stay exactly where they were asked
    // for. The four between move square to the line by up to 0.16 of its length: from 0,0 to 100,0
    // an `off` of 0.1 lifts a point by 10.
    const off = i % 5 ? dice.roll(-0.16, 0.16) : 0;
    const [x, y] = between(from, to, i / 5);
    return [x + (to[1] - from[1]) * off, y - (to[0] - from[0]) * off] as const;
  });
  const path = `M${points.map((point) => point.join(' ')).join('L')}`;
  // The thin white stroke must follow the wide violet one to lie on it as a core. Only `to` gets a
  // lamp, so swapping the ends moves the light.
  return group(pen(path, '#c8b0ff', 15, 0.6), pen(path, '#ffffff', 7), lamp(...to, 200, '#ffffff', 0.8));
}

/** Two rows of fingers that close around a light, its middle at 0, 300 to each side. `lit` is how hard it works. */
export function trap(lit: number, prisoner: Pieces): Piece {
  const dice = new Dice(5);
  const finger = (x: number, side: 1 | -1, tone: string) => {
    // Fingers bow away from the middle, the inner ones more: x 90 gives 337.5, x 220 gives 305. At
    // 90 the finger starts at 45, swells to about 205 and returns to about 115 at its tip. `x ||
    // 1` lets a finger at 0 bow to the right, where a sign of 0 would leave it straight.
    const bend = Math.sign(x || 1) * (360 - Math.abs(x) * 0.25);
    const line = `${x * 0.5},${side * 400} ${x * 0.86 + bend * 0.28},${side * 300} ${x + bend * 0.34},${side * 150} ${x * 0.9 + bend * 0.1},${side * 24}`;
    return sheet(ribbon(line, '62 46 50 32 34 0'), tone, { lift: 12, edge: 0.8 });
  };
  const both = (xs: readonly number[], tone: string) =>
    xs.map((x) => [finger(x, -1, tone), finger(x, 1, darker(tone, 0.15))]);
  // Order is depth here: the dim inner fingers lie behind the prisoner, the sparks and the pale
  // outer fingers before him. Moving `prisoner` in this list takes him out of the grip.
  return group(
    glow(0, 0, 620, '#a888f0', lit * 0.9),
    print(oval(0, 0, 292), mix('#3a2450', '#b49af0', lit)),
    glow(0, 0, 330, '#ffffff', lit),
    both([-90, 90], mix(bone, '#5a3c70', 0.55)),
    prisoner,
    lit > 0.5 && [
      spark(dice, [-214, -30], [-70, -120]),
      spark(dice, [216, 26], [84, 110]),
      spark(dice, [206, -34], [96, -150]),
    ],
    both([-220, 220], bone),
    // The wrists of whatever is holding it.
    sheet(
      cut(
        '-250,330! -170,420 -110,470 -120,600 -280,740! -90,706 0,740 90,706 280,740! 120,600 110,470 170,420 250,330! 130,372 0,360 -130,372',
        0.8,
      ),
      palm,
      {
        lift: 14,
        edge: 0.7,
      },
    ),
    sheet(
      cut(
        '-250,-330! -130,-366 0,-356 130,-366 250,-330! 180,-430 120,-480 130,-900! -130,-900! -120,-480 -180,-430',
        0.8,
      ),
      palm,
      {
        lift: 14,
        edge: 0.7,
      },
    ),
    [-60, 0, 60].map((x) => [
      sheet(ribbon(`${x * 2.4},350 ${x * 1.1},440 ${x * 0.9},700`, '0 22 20'), lighter(palm, 0.12), { lift: 5 }),
      sheet(ribbon(`${x * 2.4},-350 ${x * 1.1},-440 ${x * 0.9},-900`, '0 22 20'), lighter(palm, 0.12), { lift: 5 }),
    ]),
    lamp(0, 0, 1500, '#e4d8ff', lit),
    lamp(0, 0, 700, '#ffffff', lit * 0.8),
  );
}

/** A door of black wood, from the middle of its threshold. `open` shows the fire behind it. */
export function heavyDoor(x: number, y: number, width: number, height: number, open = false): Piece {
  const half = width / 2;
  const [left, top] = [x - half, y - height];
  // This dark sheet shows through as the seams between the planks: at a width of 200 each plank is
  // 46 wide, with 4 between neighbours.
  return group(
    sheet(rect(left, top, width, height), '#160a14', { lift: 2 }),
    open
      ? [
          print(rect(left, top, width, height), { colours: ['#ff9a48', '#ffe09a', '#ffb050'] }),
          glow(x, y - height / 2, width * 1.6, '#ffb060', 0.9),
          lamp(x, y - height / 2, width * 3, '#ffc080', 1),
        ]
      : [
          [0, 1, 2, 3].map((i) =>
            sheet(
              rect(left + (i * width) / 4 + 2, top + 4, width / 4 - 4, height - 14),
              i % 2 ? '#4c2c34' : '#58343a',
              {
                lift: 5,
                edge: 0.5,
              },
            ),
          ),
          [0.16, 0.5, 0.82].map((part) =>
            sheet(rect(left - 4, top + height * part, width + 8, height * 0.06), '#a08890', { lift: 6, edge: 0.7 }),
          ),
          sheet(oval(left + width * 0.8, top + height * 0.62, 13), '#c8a890', { lift: 5, edge: 0.9 }),
          glow(x, y, width, '#ff8a40', 0.9, 40),
          lamp(x, y, width * 1.3, '#ff9050', 0.8),
        ],
    gums(5, { x, y, width, height }, 0.3),
  );
}

/** Where the trap stands, and how large. */
export const TRAP = { x: 1290, y: 350, scale: 0.72 };

/** The whole chamber: the door on the left leads on, `open` or not. */
export function trapChamber(lit: number, prisoner: Pieces, open = false): Pieces {
  // The ribs of the wall run down to 700 and the floor begins at 650, so the boards must come
  // later to cover their ends. The door stands at 652, just on the floor, and follows the boards.
  return [
    print(rect(-20, -20, 1960, 1120), { colours: ['#3c1426', '#6c2434', '#5c1e30'] }),
    // Walls that breathe out.
    [0, 1, 2, 3, 4, 5, 6].map((i) =>
      sheet(
        ribbon(`${130 + i * 290},-60 ${100 + i * 284},300 ${150 + i * 276},700`, '120 74 110'),
        i % 2 ? '#7c2c3a' : '#6a2434',
        { lift: 12, edge: 0.5 },
      ),
    ),
    boards(6, plane('-300,650 2220,650 3200,1120 -1280,1120'), { colour: '#5c3444', rows: 6, long: 0.2 }),
    heavyDoor(470, 652, 200, 400, open),
    chain('800,-40 806,250', '#8a6a78', 20),
    chain('890,-40 884,150', '#7a5a6a', 18),
    put(TRAP, trap(lit, prisoner)),
    fold(4, '130,-40 90,160 150,330 70,560 130,800 60,1120', -1, '#9c3440'),
    fold(7, '1800,-40 1850,160 1790,360 1870,560 1800,800 1860,1120', 1, lighter('#8c2c3c', 0.05)),
  ];
}
