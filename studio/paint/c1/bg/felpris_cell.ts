import { cut, poly, rect, ribbon } from '../../kit/cut';
import { arch, opening, stones } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop, toplayer } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { bars, lock } from '../../kit/prison';
import { chain } from '../../kit/figure/jewels';
import { torch } from '../../kit/things';
import { cobbles } from '../../kit/town';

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
  cobbles(8, 800, '#4c5965'),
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
  print(cut('372,846! 470,836 600,840 700,852! 640,868 520,872 420,862'), '#1a222c', 0.8),
  [0, 1, 2].map((i) =>
    print(
      ribbon(`${450 + i * 9},${845 + i * 7} 525,${843 + i * 7} ${606 - i * 12},${846 + i * 7}`, '0 5 0'),
      '#ffae60',
      0.75,
    ),
  ),
  chain('1196,-10 1200,120 1188,236', iron, 17),
  chain('1250,-10 1244,90', iron, 17),
);

const ownWall = group(
  sheet(poly('-20,-20 92,-20 72,300 88,640 64,1100 -20,1100'), '#20262f', { lift: 30 }),
  sheet(poly('1940,-20 1838,-20 1852,340 1832,700 1858,1100 1940,1100'), '#1a1f28', { lift: 30 }),
);
const GRID = [134, 370, 606, 842, 1078, 1314, 1550, 1786];
const gate = (...pieces: Pieces[]) =>
  toplayer({ dark: '#8a90a0', stage: [...pieces, ownWall, lamp(520, 360, 1100, '#ffd2a0', 0.8)] });

export const felpris_cell = backdrop({
  dark: '#39435a',
  stage: [
    passage,
    put({ x: 520, y: 350, scale: 1.25 }, torch(3, 620)),
    glow(520, 320, 620, '#ff8a3a', 0.3),
    lamp(520, 340, 1150, '#ffb478', 0.9),
    fallOfLight(rect(-20, 980, 1960, 120), '#1a1f30', 0.5),
    dust(6, 620, 380, 380, 70, '#ffc890'),
  ],
});
export const felpris_cell_bars = gate(bars(GRID, iron, [80, 802], '#ff9d55'), put({ x: 1084, y: 618 }, lock(iron)));
/** The door has swung inwards, and its bars stand close together beside the way out. */
export const felpris_cell_bars_open = gate(
  bars(GRID.slice(0, 3), iron, [], '#ff9d55'),
  bars(GRID.slice(5), iron, [], '#ff9d55'),
  sheet(rect(-20, 64, 1960, 32), iron, { lift: 24, edge: 0.3 }),
  put({ x: 606, stretch: 0.32 }, bars([20, 190, 360], iron, [])),
  put({ x: 660, y: 618, stretch: 0.4 }, lock(iron)),
);
