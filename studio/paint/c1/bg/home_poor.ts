import { darker } from '../../kit/colour';
import { cut, oval, poly, rect } from '../../kit/cut';
import { bed, shelves, stool, table } from '../../kit/furniture';
import { beam, lattice, opening, planks, plaster } from '../../kit/house';
import { dust, fallOfLight, glow, lamp, shaft } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { bottle, bowl, hangingCoat, loaf, sack } from '../../kit/things';

// One room under a leaking roof: grey daylight falls through the gable window and the holes between the boards.

const wood = '#7a6248';
const gable = poly('800,90 1640,345 1640,660 250,660 250,420');
const leftRoof = poly('760,-160 800,90 250,420 250,460 -20,620 -20,-160');
const rightRoof = poly('740,-160 1940,-160 1940,480 1640,380 1640,345 800,90');
const pane = { x: 868, y: 250, width: 150, height: 170 };

const shell = group(
  plaster(4, gable, '#b39c74', [
    [520, 470, 52],
    [1240, 560, 60],
    [1500, 430, 40],
  ]),
  opening(poly('868,250 1018,250 1018,420 868,420'), '#b39c74', [
    print('M0 0h1920v1080H0Z', { colours: ['#cfdae0', '#e8e6d6'] }),
    sheet(
      cut('860,400! 890,372 920,380! 930,350! 960,340! 985,356! 990,384 1040,372! 1040,440! 860,440!', 0.5),
      '#93a3ad',
      { lift: 3 },
    ),
  ]),
  lattice(pane, 2, 2, '#5d4a38', 11),
  sheet(poly('852,418 1036,418 1040,438 848,438'), wood, { lift: 10 }),
  planks(8, poly('-20,560 250,440 250,660 -20,900'), '#6e5a48', { from: -20, to: 260, width: 56 }),
  planks(9, poly('1640,360 1940,440 1940,880 1640,660'), '#5d4c40', { from: 1640, to: 1940, width: 62 }),
  planks(3, poly('250,660 1640,660 1940,870 1940,1100 -20,1100 -20,890'), '#8a6f50', {
    from: 655,
    to: 1100,
    width: 62,
    lying: true,
  }),
);

const roof = group(
  planks(6, leftRoof, '#5b4a40', { from: -20, to: 820, width: 74 }),
  planks(7, rightRoof, '#6b5643', { from: 740, to: 1940, width: 84 }),
  // The hole that father never mended, and what he nailed over the other one.
  sheet(cut('1262,150! 1300,140 1352,158! 1346,190 1356,222! 1310,214 1268,206! 1276,180', 0.4), '#dfe8e6', {
    lift: 0,
  }),
  sheet(cut('960,62! 990,54 1012,70! 1006,96 988,104! 966,96', 0.4), '#d2dfe4', { lift: 0 }),
  glow(988, 80, 90, '#dfeaf0', 0.6),
  glow(1308, 180, 150, '#dfeaf0', 0.7),
  sheet(poly('1236,196 1400,232 1396,262 1232,224'), '#8d7352', { lift: 8 }),
  sheet(poly('1330,128 1352,130 1336,262 1312,258'), '#7d6547', { lift: 8 }),
  beam(800, 84, 1690, 352, 34, '#6a523c'),
  beam(812, 84, 215, 444, 34, '#57453a'),
);

/** What the roof lets in, it keeps in pots; what the pots keep, it dries on a line. */
const washing = group(
  pen('M478 292Q660 360 866 256', '#4a382c', 4),
  // A shirt that is mostly patches,
  put(
    { x: 592, y: 330, turn: 2, scale: 0.98 },
    sheet(
      cut('-62,-6! -20,0 20,2 58,-4! 92,70! 62,84! 48,52! 50,130! -50,126! -50,50! -66,82! -96,66!', 0.6),
      '#c9bda2',
      { lift: 12, edge: 0.6 },
    ),
    sheet(poly('-30,62 2,60 4,94 -28,96'), '#7f8b96', { lift: 3 }),
    sheet(poly('14,16 40,18 38,44 12,42'), '#a5795a', { lift: 3 }),
    pen('M-30 62l34-2M14 16l26 2M-34 70h-6M8 76h6', '#5a4438', 3),
  ),
  // two socks that have never met before,
  put(
    { x: 730, y: 322, turn: -8 },
    sheet(cut('-14,-4! 12,-6! 14,44 40,66 36,82! 4,84 -14,64!', 0.7), '#8d5f58', { lift: 10, edge: 0.6 }),
  ),
  put(
    { x: 786, y: 302, turn: -12 },
    sheet(cut('-12,-4! 12,-6! 12,36 32,54 28,70! 2,72 -12,54!', 0.7), '#6f7d8e', { lift: 10, edge: 0.6 }),
    print(oval(20, 60, 6), '#3a2c26'),
  ),
  [538, 648, 724, 738, 780, 793].map((x, i) =>
    sheet(rect(x - 3, [311, 319, 307, 304, 288, 284][i]!, 7, 20), '#b08f5e', { lift: 5 }),
  ),
);
const drops = (x: number, from: number, to: number) =>
  [0.2, 0.52, 0.86].map((part) =>
    print(
      cut(
        `${x},${from + (to - from) * part - 20}! ${x + 6},${from + (to - from) * part} ${x},${from + (to - from) * part + 7} ${x - 6},${from + (to - from) * part}`,
      ),
      '#e4f0f4',
      0.9,
    ),
  );
const pot = (tone: string) =>
  group(
    sheet(cut('-44,-52! 44,-52! 40,-6 26,4! -26,4! -40,-6', 0.7), tone, { lift: 10, edge: 0.6 }),
    sheet(oval(0, -52, 46, 10), darker(tone, 0.4), { lift: 4, edge: 0.7 }),
    print(oval(0, -50, 36, 6), '#a9c0ca', 0.8),
  );

const living = group(
  beam(1180, 205, 1184, 668, 30, '#6f573f', 12),
  shelves(
    { x: 560, y: 520, width: 158, height: 140 },
    '#7d6346',
    [
      [put({ x: 36, scale: 0.62 }, bottle('jar', '#a4894e', 0.25)), put({ x: 112, scale: 0.62 }, loaf())],
      [put({ x: 110, scale: 0.66 }, sack('#a3906c'))],
    ],
    '#4e3f35',
  ),
  bed({ x: 330, y: 722, width: 330, height: 92, wood: '#6b543f' }, '#6f7d8e'),
  bed({ x: 428, y: 808, width: 430, height: 112, wood: '#7a6148' }, '#8d6a4a'),
  table(
    { x: 998, y: 770, width: 380, height: 168, wood: '#8b6c49' },
    put({ x: -60, scale: 0.95 }, bowl('#7f8b96')),
    put({ x: 40, scale: 0.9 }, bowl('#a5795a')),
    put({ x: 116, scale: 0.7 }, bottle('tall', '#6d7f86', 0.2)),
  ),
  stool({ x: 780, y: 800, width: 96, height: 82, wood }),
  stool({ x: 1220, y: 826, width: 100, height: 84, wood }),
  washing,
  put({ x: 1386, y: 318, scale: 0.94 }, hangingCoat('#5f6b7a')),
  put({ x: 1560, y: 800 }, pot('#8a5f48')),
  drops(1560, 330, 740),
  put({ x: 700, y: 930, scale: 1.1 }, pot('#6a7078')),
);

export const home_poor = backdrop({
  dark: '#4c4664',
  stage: [
    shell,
    roof,
    living,
    lamp(943, 335, 1150, '#fff0cc', 1),
    lamp(1308, 190, 420, '#e4eef2', 0.8),
    lamp(900, 700, 1000, '#f2dcb4', 0.75),
    fallOfLight(poly('900,680 1080,680 1240,900 960,900'), '#fff0d0', 0.35),
    shaft(poly('868,250 1018,250 1330,900 960,900'), '#fff0cf', 0.42),
    shaft(poly('1270,150 1350,165 1480,760 1340,760'), '#e6f0f4', 0.44),
    dust(5, 1040, 520, 330, 90, '#fff2d4'),
  ],
  front: [
    print(poly('-20,-20 96,-20 52,1100 -20,1100'), '#1d1620'),
    print(poly('1858,-20 1940,-20 1940,1100 1890,1100'), '#1d1620'),
  ],
});
