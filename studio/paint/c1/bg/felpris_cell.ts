import { cut, poly, rect } from '../../kit/cut';
import { arch, opening, stones } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop, toplayer } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { chain } from '../../kit/figure/jewels';
import { torch } from '../../kit/things';

// What she sees from the floor of her cell: a passage of wet slate, one torch, and a stair that goes up without her.

const slate = '#5b6a76';
const iron = '#39404c';

const stair = arch(1420, 800, 330, 560, 0.1);
const passage = group(
  print(rect(0, 0, 1920, 1080), '#2c3540'),
  stones(5, { x: -20, y: -20, width: 1960, height: 840 }, slate, 92, 5),
  opening(
    stair,
    slate,
    [
      print(rect(1240, 200, 380, 640), '#141a24'),
      [0, 1, 2, 3, 4, 5, 6]
        .map((i) =>
          sheet(
            cut(
              `${1236 + i * 26},${798 - i * 54}! ${1440 + i * 12},${782 - i * 56} 1620,${744 - i * 50}! 1620,860! 1236,860!`,
              0.5,
            ),
            ['#56636e', '#4b5762', '#414c57', '#37414c', '#2d3641', '#242c36', '#1b222c'][i],
            { lift: 8 },
          ),
        )
        .toReversed(),
    ],
    26,
  ),
  pen(stair, '#717f8a', 16, 0.55),
  sheet(
    poly([
      [-20, 800],
      [1940, 800],
      [1940, 1100],
      [-20, 1100],
    ]),
    '#3f4a56',
    { lift: 4 },
  ),
  within(
    poly([
      [-20, 800],
      [1940, 800],
      [1940, 1100],
      [-20, 1100],
    ]),
    stones(8, { x: -20, y: 806, width: 1960, height: 300 }, '#46525e', 84, 4),
  ),
  // Water that has run down the wall for a hundred years.
  [
    [250, 0, 330],
    [760, 0, 210],
    [1010, 0, 420],
    [1730, 0, 500],
  ].map(([x, y, long]) =>
    print(
      cut(`${x - 14},${y}! ${x + 18},${y}! ${x + 8},${long * 0.5} ${x + 14},${long}! ${x - 4},${long * 0.7}`),
      '#8fa3a8',
      0.16,
    ),
  ),
  print(cut('500,880 640,858 820,872 900,900 760,928 560,922'), '#ffb066', 0.28),
  chain(
    [
      [960, -10],
      [966, 120],
      [950, 236],
    ],
    iron,
    17,
  ),
  chain(
    [
      [1090, -10],
      [1082, 90],
    ],
    iron,
    17,
  ),
);

const bars = (columns: number[]): Piece =>
  group(
    columns.map((x) => [
      sheet(rect(x - 13, -20, 26, 1120), iron, { lift: 30, edge: 0.3 }),
      print(rect(x - 9, -20, 5, 1120), '#ff9d55', 0.35),
    ]),
    sheet(rect(-20, 66, 1960, 30), iron, { lift: 24, edge: 0.3 }),
    sheet(rect(-20, 786, 1960, 34), iron, { lift: 24, edge: 0.3 }),
    columns.map((x) => [81, 803].map((y) => sheet(rect(x - 20, y - 20, 40, 40), '#454d5a', { lift: 6, edge: 0.3 }))),
  );
const lock = group(
  sheet(rect(1046, 560, 76, 116), '#4c5562', { lift: 14, edge: 0.4 }),
  print(cut('1084,596 1094,606 1088,618! 1094,642! 1074,642! 1080,618! 1074,606'), '#12141c'),
);
const ownWall = group(
  sheet(
    poly([
      [-20, -20],
      [92, -20],
      [72, 300],
      [88, 640],
      [64, 1100],
      [-20, 1100],
    ]),
    '#20262f',
    { lift: 30 },
  ),
  sheet(
    poly([
      [1940, -20],
      [1838, -20],
      [1852, 340],
      [1832, 700],
      [1858, 1100],
      [1940, 1100],
    ]),
    '#1a1f28',
    { lift: 30 },
  ),
);
const GRID = [134, 370, 606, 842, 1078, 1314, 1550, 1786];
const gate = (...pieces: Pieces[]) =>
  toplayer({ dark: '#8a90a0', stage: [...pieces, ownWall, lamp(520, 360, 1100, '#ffd2a0', 0.8)] });

export const felpris_cell = backdrop({
  dark: '#39435a',
  back: [],
  stage: [
    passage,
    put({ x: 520, y: 350, scale: 1.25 }, torch(3, 620)),
    glow(520, 320, 620, '#ff8a3a', 0.3),
    lamp(520, 340, 1150, '#ffb478', 0.9),
    fallOfLight(rect(-20, 980, 1960, 120), '#1a1f30', 0.5),
    dust(6, 620, 380, 380, 70, '#ffc890'),
  ],
});
export const felpris_cell_bars = gate(bars(GRID), lock);
/** The door has swung inwards: its bars stand close together beside the way out. */
export const felpris_cell_bars_open = gate(bars(GRID.filter((x) => x < 700 || x > 1200)), print('M0 0', iron));
