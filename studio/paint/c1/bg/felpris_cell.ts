import { darker, lighter } from '../../kit/colour';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { laid, masonry, plane } from '../../kit/depth';
import { chain } from '../../kit/figure/jewels';
import { arch, moulding } from '../../kit/house';
import { dust, fallOfLight, lamp } from '../../kit/light';
import { band, bar, keys, lock, pitchTorch, shackle, straw } from '../../kit/prison';
import { backdrop, toplayer } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { signs } from '../../kit/signs';
import { bowl } from '../../kit/things';

// What she sees from the floor of her cell: the keys, a stair that goes up without her, and irons for bigger wrists.

const slate = '#85807c';
const iron = '#39404c';
const flame = [430, 300] as const;

const wall = plane('-160,-150 2080,-30 2080,664 -160,776');
const floor = plane('-160,776 2080,664 3300,1180 -900,1500');

const stair = arch(1478, 690, 330, 520, 0.16);
const way = group(
  print(stair, '#0f131b'),
  within(
    stair,
    // Steps that wind up to the left, into the dark.
    [0, 1, 2, 3, 4, 5, 6, 7]
      .map((i) => {
        const [x, y] = [1700 - i * 46, 700 - i * 52];
        return sheet(
          cut(`1260,${y + 8 - i * 5}! ${x - 120},${y + 2} ${x},${y - 22}! ${x + 8},${y + 50}! 1260,${y + 80}!`, 0.6),
          darker('#7a7674', i * 0.11),
          {
            lift: 9,
            edge: 0.5,
          },
        );
      })
      .toReversed(),
    print(stair, { colours: ['#0a0d14', '#0a0d1400'], from: [0.6, 0.1], to: [0.3, 0.9] }),
  ),
  sheet(moulding(1478, 690, 330, 520, 0.16, 54), darker(slate, 0.1), { lift: 12, edge: 0.35 }),
  // The jailer touches each of these when he comes.
  [
    [1300, 330, -46, 2],
    [1362, 232, -24, 6],
    [1478, 172, 0, 4],
    [1594, 232, 24, 1],
    [1656, 330, 46, 7],
  ].map(([x, y, turn, sign]) =>
    put(
      { x, y, turn, scale: 0.44 },
      print(signs[sign!]!, '#1a1f28'),
      put({ x: 3, y: 3 }, pen(signs[sign!]!, lighter(slate, 0.4), 2.5, 0.5)),
    ),
  ),
);

const passage = group(
  print(rect(-20, -20, 1960, 1120), '#63605f'),
  masonry(5, wall, {
    colour: slate,
    rows: 9,
    long: 0.085,
    spots: [
      [900, 330, 620],
      [1500, 120, 300],
      [200, 640, 330],
    ],
  }),
  way,
  // Water that has run down the wall for a hundred years.
  [
    [300, 60, 640],
    [1150, 0, 420],
    [1808, 40, 560],
  ].map(([x, y, long]) => [
    print(
      cut(`${x! - 20},${y}! ${x! + 26},${y}! ${x! + 12},${long! * 0.5} ${x! + 18},${long}! ${x! - 6},${long! * 0.7}`),
      '#141a22',
      0.4,
    ),
    print(ribbon(`${x! + 8},${y} ${x! + 3},${long! * 0.5} ${x! + 9},${long! - 20}`, '3 5 0'), '#c8c8b8', 0.3),
  ]),
  print(poly(laid(floor, '0,0 1,0 1,1 0,1')), { colours: ['#55524f', '#5c5a5a'] }),
  masonry(8, floor, { colour: '#7c7976', rows: 7, long: 0.11, lift: 2, spots: [[900, 760, 900]] }),
  chain('700,-20 706,110 698,226', iron, 24),
  put({ x: 698, y: 238, turn: 5, scale: 1.3 }, shackle(lighter(iron, 0.05))),
  pen('M1046 278v18', iron, 9),
  put({ x: 1046, y: 292, turn: -3, scale: 1.15 }, keys('#a98a54')),
);

/** Shadows of the bars, which reach for her across the floor. */
const BARS = [96, 296, 512, 770, 1150, 1392, 1604, 1826];
const reach = BARS.map((x) => {
  const away = (x - flame[0]) * 1.25;
  return fallOfLight(
    poly([
      [x - 12, 842],
      [x + 12, 842],
      [x + away + 44, 1110],
      [x + away - 44, 1110],
    ]),
    '#232b48',
    0.85,
  );
});

export const felpris_cell = backdrop({
  dark: '#263256',
  stage: [
    passage,
    put({ x: flame[0], y: flame[1], scale: 1.1 }, pitchTorch(560)),
    lamp(flame[0], 290, 1000, '#ffa45c', 0.9),
    reach,
    dust(6, 920, 380, 420, 80, '#ffc890'),
  ],
});

const ownWall = group(
  sheet(
    cut(
      '-20,-20! 1940,-20! 1940,1100! 1862,1100! 1878,760! 1846,420! 1864,190! 1790,104! 1480,66! 1120,92! 790,58! 430,84! 140,112! 62,206! 80,440! 46,720! 64,1100! -20,1100!',
      0.5,
    ),
    '#1b202b',
    { lift: 30 },
  ),
);
/** Her bed, and what the jailer left. */
const furniture = group(
  straw(4, [60, 1030], [620, 1060], 34, '#a08a58'),
  put({ x: 1330, y: 1030, scale: 1.7 }, bowl('#6a5342')),
);
const gate = (...pieces: Pieces[]) =>
  toplayer({ dark: '#8088a0', stage: [...pieces, furniture, ownWall, lamp(flame[0], 360, 1100, '#ffd2a0', 0.8)] });

const upright = (x: number) => {
  const top = 960 + (x - 960) * 0.965;
  return bar([top, -20], [x, 1100], 36, iron, '#ff9d55');
};
const rail = (from: number, to: number, y: number, bars: readonly number[]) =>
  band([from, y], [to, y], 38, lighter(iron, 0.03), bars);

export const felpris_cell_bars = gate(
  BARS.map(upright),
  rail(-20, 1940, 812, BARS),
  put({ x: 1158, y: 640 }, lock(iron)),
);
/** The door has swung inwards, and its bars stand close together beside the way out. */
export const felpris_cell_bars_open = gate(
  [...BARS.slice(0, 3), ...BARS.slice(5)].map(upright),
  rail(-20, 520, 812, BARS.slice(0, 3)),
  rail(1384, 1940, 812, BARS.slice(5)),
  [560, 590, 628, 676].map((x, i) => bar([x - 6, -20], [x + i * 3, 1100], 30 + i * 5, iron, '#ff9d55')),
  band([548, 806], [706, 824], 44, lighter(iron, 0.03), [590, 676]),
  put({ x: 690, y: 640, stretch: 0.5 }, lock(iron)),
);
