import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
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
      put({ x: 4, y: 4 }, print(signs[sign!]!, '#12151d')),
      print(signs[sign!]!, '#c9a064'),
    ),
  ),
);

const stones = (colour: string) =>
  masonry(5, wall, {
    colour,
    rows: 9,
    long: 0.085,
    spots: [
      [860, 330, 900],
      [1500, 120, 500],
      [200, 640, 520],
    ],
  });

// Whoever wore these irons burnt his shadow into the wall: horns, wings, and the arm that got free and reached for the
// keys. They still hang where he didn't get them.
const shadow = [
  ribbon('766,334 732,312 716,270 734,222', '24 19 12 0'),
  ribbon('796,322 822,296 830,258 812,218', '24 19 12 0'),
  cut('754,342 762,318 786,312 808,326 816,352! 806,374 812,388! 790,394 768,382', 0.9),
  ribbon('780,376 782,424', '30 40'),
  ribbon('752,434 700,398 682,340 674,256', '50 32 24 22'),
  ribbon('806,432 880,432 958,362', '52 32 20'),
  ...['952,370 980,350 1010,346', '954,364 980,336 1008,324', '950,360 966,330 988,308', '948,366 960,384 980,388'].map(
    (finger) => ribbon(finger, '13 9 0'),
  ),
  cut('736,426! 780,400 822,420! 824,480 806,530 816,590! 748,592! 756,532 738,478', 0.8),
  ribbon('766,570 738,620 762,664 748,708', '56 42 19 26'),
  ribbon('798,570 830,618 808,664 824,708', '56 42 19 26'),
  cut(
    '746,430! 700,404 640,376 586,372! 566,430 556,520 570,650! 588,590 606,572 630,664! 648,590 672,570 700,640! 712,580 744,540!',
    0.8,
  ),
  cut(
    '812,436! 868,400 920,396 966,420! 992,500 996,570 978,668! 964,604 944,590 918,676! 902,604 880,588 856,648! 842,590 814,548!',
    0.8,
  ),
];
const burnt = group(
  shadow.map((part) => within(part, print(part, '#1c1a22'), stones(darker(slate, 0.66)))),
  pen('M1008 358l18-2M1012 336l20-5M996 314l14-11', lighter(slate, 0.2), 3, 0.6),
);

/** He had counted, too, on every stone that his chain let him touch. */
const tallies = [
  [470, 470, 4],
  [486, 506, 3],
  [462, 560, 4],
  [520, 592, 2],
].map(([x, y, fives], row) =>
  Array.from({ length: fives! }, (_, i) => {
    const left = x! + i * 38;
    const strokes = [0, 7, 14, 21].map((at, k) => `M${left + at} ${y! + ((k * 5 + i + row) % 4)}l${(i % 3) - 1} 21`);
    return [
      put({ x: 1.5, y: 1.5 }, pen(strokes.join(''), '#17121c', 2.4, 0.6)),
      pen(`${strokes.join('')}M${left - 5} ${y! + 17}l32-11`, '#e6d8c0', 2.2, 0.5),
    ];
  }),
);

const passage = group(
  print(rect(-20, -20, 1960, 1120), '#63605f'),
  stones(slate),
  burnt,
  tallies,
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
  chain('682,-20 678,90 674,196', iron, 24),
  put({ x: 674, y: 206, turn: 5, scale: 1.05 }, shackle(lighter(iron, 0.05))),
  // The other chain has been torn off the wall.
  chain('872,-20 876,40 868,92', iron, 24),
  pen('M1046 278v18', iron, 9),
  put({ x: 1046, y: 292, turn: -3, scale: 1.15 }, keys('#a98a54')),
);

/** Shadows of the bars, which reach for her across the floor. */
const BARS = [96, 296, 512, 706, 1150, 1392, 1604, 1826];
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
  dark: '#475684',
  stage: [
    passage,
    put({ x: flame[0], y: flame[1], scale: 1.1 }, pitchTorch(560)),
    lamp(flame[0], 290, 1150, '#ffb474', 1),
    lamp(1440, 260, 520, '#d8946a', 0.34),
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
/** Eleven years of spiders, in the corner where nobody was ever let out. */
const web = put(
  { x: 1592, y: 84 },
  pen('M0 0L168-6M0 0L152 62M0 0L104 122M0 0L46 168M0 0L-2 186', '#d8c4b0', 2, 0.5),
  [0.3, 0.5, 0.72, 0.92].map((part) =>
    pen(
      `M${168 * part} ${-6 * part}Q${138 * part} ${30 * part} ${152 * part} ${62 * part}Q${112 * part} ${82 * part} ${104 * part} ${122 * part}Q${66 * part} ${132 * part} ${46 * part} ${168 * part}Q${20 * part} ${168 * part} ${-2 * part} ${186 * part}`,
      '#d8c4b0',
      1.6,
      0.45,
    ),
  ),
  pen('M46 168V236', '#d8c4b0', 1.4, 0.5),
  pen('M46 244l-14-12v-10M46 244l-15 2-5 11M46 244l14-12v-10M46 244l15 2 5 11', '#17121a', 2.4),
  print(oval(46, 246, 8, 10), '#17121a'),
);
const gate = (...pieces: Pieces[]) =>
  toplayer({ dark: '#8088a0', stage: [web, ...pieces, furniture, ownWall, lamp(flame[0], 360, 1100, '#ffd2a0', 0.8)] });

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
