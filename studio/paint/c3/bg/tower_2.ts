import { darker, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { type Room, boards, masonry, room, side, standing } from '../../kit/depth';
import { cloth } from '../../kit/figure/cloth';
import { openHand } from '../../kit/figure/hands';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { blades, glint, starEarring } from '../../kit/tower';

// One bed of straw, one door, and a man whose shadow doesn't fit under the ceiling.

const stone = '#a89c92';
const hay = '#d8ae5c';

/** Walls, floor and ceiling of the side room, `deep` metres to the wall with the door. */
function cell(of: Room, deep: number, high: number, seed: number): Piece {
  const wall = (corners: string, rows: number, long: number, tone = 0) => [
    print(poly(standing(of, corners)), darker(stone, 0.5)),
    masonry(seed + rows, side(of, corners), { colour: darker(stone, tone), rows, long }),
  ];
  return group(
    wall(`-1.9,${high},0.9 -1.9,${high},${deep} -1.9,0,${deep} -1.9,0,0.9`, 8, 0.16, 0.14),
    wall(`2.1,${high},${deep} 2.1,${high},0.9 2.1,0,0.9 2.1,0,${deep}`, 8, 0.17, 0.06),
    wall(`-1.9,${high},${deep} 2.1,${high},${deep} 2.1,0,${deep} -1.9,0,${deep}`, 8, 0.13),
    wall(`-1.9,0,${deep} 2.1,0,${deep} 2.1,0,0.9 -1.9,0,0.9`, 6, 0.2, 0.1),
    print(poly(standing(of, `-1.9,${high},${deep} 2.1,${high},${deep} 2.1,${high},0.9 -1.9,${high},0.9`)), '#4a3a34'),
    boards(seed, side(of, `-1.9,${high},${deep} 2.1,${high},${deep} 2.1,${high},0.9 -1.9,${high},0.9`), {
      colour: '#8c6f58',
      rows: 9,
      long: 0.7,
    }),
  );
}

/** A heavy door in the far wall, its left edge `left` metres from the middle. It stands open as far as he allows. */
function door(of: Room, left: number, deep: number, high: number): Piece {
  const at = (points: string) =>
    poly(
      standing(
        of,
        points.replaceAll(/(\S+),(\S+)/g, (_, x, y) => `${left + Number(x)},${y},${deep}`),
      ),
    );
  const wood = '#94694a';
  const swing = (65 * Math.PI) / 180;
  const leaf = (along: number, up: number, out = 0) =>
    of(left + 0.9 - along * Math.cos(swing) - out, up, deep - along * Math.sin(swing));
  const strip = (from: number, to: number, low: number, top: number) =>
    poly([leaf(from, top), leaf(to, top), leaf(to, low), leaf(from, low)]);
  const opening = at(`0,0 0,${high} 0.9,${high} 0.9,0`);
  return group(
    sheet(at(`-0.14,0 -0.14,${high + 0.13} 1.04,${high + 0.13} 1.04,0`), lighter(stone, 0.1), { lift: 10, edge: 0.6 }),
    print(opening, { colours: ['#35406a', '#56658c', '#3c4468'] }),
    within(
      opening,
      // The others, or their fire.
      glow(...of(left + 0.1, 0.3, deep), 120, '#f0a060', 0.5),
    ),
    sheet(strip(0, 0.9, 0, high), darker(wood, 0.6), { lift: 14, edge: 0.4 }),
    [0, 1, 2, 3, 4].map((i) =>
      sheet(strip(i * 0.18 + 0.006, i * 0.18 + 0.172, 0.01, high - 0.01), i % 2 ? wood : lighter(wood, 0.1), {
        lift: 4,
        edge: 0.5,
      }),
    ),
    [0.3, high - 0.36].map((up) => [
      sheet(strip(0, 0.76, up - 0.06, up + 0.06), '#545968', { lift: 6, edge: 0.7 }),
      [0.1, 0.32, 0.54, 0.7].map((along) => sheet(oval(...leaf(along, up), 5, 7), '#a4abb8', { lift: 3, edge: 0.8 })),
    ]),
    pen(oval(...leaf(0.78, high * 0.5), 9, 17), '#3a3c48', 7),
    // The edge of the leaf, as thick as a wrist.
    sheet(poly([leaf(0.9, high), leaf(0.9, high, 0.07), leaf(0.9, 0, 0.07), leaf(0.9, 0)]), lighter(wood, 0.34), {
      lift: 5,
      edge: 0.8,
    }),
  );
}

/** A slit in a wall, with the night in it. */
function nightSlit(x: number, y: number, tall: number): Piece {
  const half = tall / 2;
  return put(
    { x, y },
    sheet(
      cut(`-46,${half + 22}! -46,${-half} 0,${-half - 34} 46,${-half}! 46,${half + 22}!`, 0.8),
      darker(stone, 0.3),
      { lift: 8, edge: 0.5 },
    ),
    print(poly(`-46,${half + 22} 46,${half + 22} 15,${half} -15,${half}`), mix(stone, '#a8c8ff', 0.5)),
    print(poly(`46,${half + 22} 46,${-half} 15,${-half} 15,${half}`), mix(stone, '#8cb0f0', 0.4)),
    print(rect(-15, -half, 30, tall), { colours: ['#7ea6e4', '#bcd8ff'] }),
    glow(0, 0, 150, '#9cc0ff', 0.5),
    print(oval(3, -half * 0.4, 3.4), '#ffffff'),
  );
}

/** A small lamp of clay, with its light, standing on 0. */
const oilLamp = group(
  glow(30, -52, 300, '#ffb45e', 0.6),
  sheet(cut('-52,-34! -30,-40 20,-38 56,-46! 58,-34 34,-10 10,0! -26,0! -46,-14', 0.9), '#b0643c', {
    lift: 8,
    edge: 0.8,
  }),
  pen('M-48-30q-34-8-30 10t34 8', '#8c4c30', 8),
  print(cut('42,-46 46,-72 56,-104! 68,-74 64,-48 54,-42', 0.9), '#ffae3c'),
  print(cut('49,-48 52,-68 57,-84! 61,-64 58,-46', 0.9), '#fff6cc'),
);

const block = (x: number, y: number, wide: number, tall: number) =>
  group(
    sheet(
      poly(`${x - wide},${y} ${x + wide},${y} ${x + wide * 0.94},${y - 26} ${x - wide * 0.9},${y - 26}`),
      lighter(stone, 0.1),
      { lift: 6, edge: 0.8 },
    ),
    sheet(
      poly(`${x - wide},${y} ${x + wide},${y} ${x + wide * 0.97},${y + tall} ${x - wide * 0.98},${y + tall}`),
      darker(stone, 0.2),
      { lift: 12, edge: 0.6 },
    ),
  );

const of = room([960, 345], 1.45, 1130);

/** He looks down at the straw. There is a hand's breadth between him and the ceiling, and he has used it up. */
const shadow = [
  cut(
    '940,1200! 980,900 1010,700 1040,560! 1022,534! 1056,516! 1054,482! 1092,480! 1106,448! 1144,452! 1176,426! 1210,410 1300,408 1340,424! 1364,452! 1400,446! 1414,478! 1450,480! 1450,512! 1484,528! 1466,558! 1500,720 1520,900 1540,1200!',
    0.7,
  ),
  // His mane, and a nose that was broken twice.
  cut(
    '1196,450! 1158,430! 1176,398! 1136,384! 1158,352! 1118,330! 1150,304! 1120,270! 1156,262! 1142,222! 1180,232! 1190,194! 1222,214! 1250,192! 1278,206! 1318,194! 1324,216! 1344,232! 1346,252 1348,268! 1362,284 1384,306! 1386,318 1364,322! 1370,334 1362,342! 1368,356 1356,364! 1362,388 1336,402 1304,402! 1300,430 1312,450!',
    0.5,
  ),
].join('');

const bedOfStraw = group(
  put({ x: 1220, y: 800, turn: -24 }, blades(5, [300, 110], 200, hay, 90, 0.6)),
  put({ x: 1130, y: 930, turn: -56 }, blades(8, [190, 50], 110, hay, 90, 0.7)),
  sheet(
    cut('1090,1100! 1120,860 1180,720 1270,620 1360,550 1470,512 1600,500 1730,508 1850,480 1960,460! 1960,1100!', 0.9),
    darker(hay, 0.24),
    { lift: 20, edge: 0.5 },
  ),
  put({ x: 1640, y: 820, turn: -8 }, blades(3, [620, 330], 1000, hay, 96, 0.5)),
  put({ x: 1270, y: 650, turn: -44 }, blades(9, [160, 30], 100, hay, 88, 0.6)),
  put({ x: 1590, y: 524, turn: -4 }, blades(4, [330, 30], 200, lighter(hay, 0.16), 88, 0.5)),
);

const greatsword = group(
  sheet(poly('-15,0 -17,-420 17,-420 15,0 0,34'), '#c4ccd8', { lift: 16, edge: 0.9 }),
  print(poly('1,-420 17,-420 15,0 0,34'), '#77809a', 0.9),
  sheet(cut('-74,-420! -70,-440! 0,-446 70,-440! 74,-420! 0,-428'), '#e8c878', { lift: 8, edge: 0.9 }),
  sheet(rect(-8, -540, 16, 100), '#6b4438', { lift: 6, edge: 0.6 }),
  sheet(oval(0, -548, 17), '#e8c878', { lift: 7, edge: 0.9 }),
);

export const tower_2 = backdrop({
  dark: '#707aa2',
  stage: [
    cell(of, 4.2, 2.02, 5),
    door(of, -1.02, 4.2, 1.62),
    nightSlit(1650, 330, 190),
    put({ x: 536, y: 730, turn: 4, scale: 0.94 }, greatsword),
    print(shadow, '#3a2038', 0.6),
    block(380, 566, 96, 190),
    put({ x: 370, y: 552 }, oilLamp),
    bedOfStraw,
    fallOfLight(shadow, '#6c5c80', 0.4),
    lamp(430, 480, 1500, '#ffc890', 1),
    lamp(430, 480, 800, '#ffe0b4', 0.9),
    lamp(1250, 560, 800, '#ffc890', 0.7),
    lamp(1650, 340, 420, '#a8c4ff', 0.6),
    dust(5, 640, 380, 300, 40, '#ffe0b0'),
  ],
});

const low = room([960, 640], 0.4, 1130);

/** He keeps watch, or keeps her: from behind it looks the same. 800 high, his heels on 0. */
const watchman = group(
  sheet(
    cut('-196,10! -206,-240 -214,-470 -166,-590 0,-640 166,-590 214,-470 206,-240 200,10! 60,24 -60,24', 0.8),
    '#d8d0cc',
    {
      lift: 18,
      edge: 0.8,
    },
  ),
  [
    ['-60,-560 -120,-330 -150,20', '#b4a8b4'],
    ['-20,-560 -40,-300 -62,20', '#bcb0ba'],
    ['40,-560 46,-280 30,20', '#9a8fa6'],
    ['80,-560 130,-340 122,20', '#8c829c'],
  ].map(([fold, tone]) => sheet(ribbon(fold!, '0 16 30 22'), tone!, { lift: 4, edge: 0.3 })),
  [0, 1, 2, 3].map((row) =>
    Array.from({ length: 11 - row }, (_, i) => {
      const x = (i - (10 - row) / 2) * (43 - row * 5);
      return put(
        { x, y: -452 - row * 42 + x * x * 0.0012, turn: -x * 0.14 + ((i * 7 + row * 5) % 9) * 2 - 8, scale: 1.05 },
        sheet(
          cut('-32,-30! -36,10 -22,44! -8,26! 4,54! 16,26! 28,40! 36,4 30,-30!', 0.9),
          x > 70 ? '#a89eb2' : (i + row) % 2 ? '#f4ece2' : '#e2d8d2',
          { lift: 7, edge: 0.8 },
        ),
      );
    }),
  ),
  // What one sees of a cheek, a jaw and a broken nose when somebody looks the other way.
  sheet(
    cut('20,-740! 58,-738 68,-716! 72,-700 90,-684! 88,-672 72,-668! 74,-648 66,-624 40,-604! 10,-620', 0.6),
    '#b98362',
    {
      lift: 8,
      edge: 0.7,
    },
  ),
  print(cut('30,-650! 70,-658! 74,-648 66,-624 40,-604! 16,-616!', 0.6), '#6f4a34', 0.6),
  sheet(
    cut(
      '-58,-580! -74,-616! -100,-604! -88,-648! -112,-662! -84,-692! -98,-724! -68,-734! -62,-768! -26,-760! 4,-784! 26,-760! 58,-764! 62,-736 50,-714! 52,-680 40,-650! 52,-616! 34,-612! 36,-566! 10,-590! -8,-548! -28,-590!',
      0.6,
    ),
    '#9c7a44',
    { lift: 12, edge: 0.8 },
  ),
  [
    ['10,-768 -50,-740 -78,-660', '#c8a25c'],
    ['12,-768 -30,-710 -46,-600', '#dcb878'],
    ['14,-768 0,-690 -8,-568', '#b8924e'],
    ['20,-764 34,-700 26,-590', '#d0ac68'],
  ].map(([strand, tone]) => sheet(ribbon(strand!, '6 26 20 0'), tone!, { lift: 4, edge: 0.6 })),
);

const skin = '#e6b896';
const hand = group(
  put({ x: 860, y: 640, scale: 2.75, turn: 4 }, openHand(skin)),
  cloth(cut('770,660! 860,628 952,668! 1000,860 1040,1120! 640,1120! 700,860', 0.8), '#d8ccba', {
    folds: ['820,680 780,860 750,1110', '900,680 920,880 940,1110'],
    lights: ['790,690 740,880 690,1100'],
    lift: 18,
    edge: 0.8,
  }),
  sheet(cut('762,664! 860,616 960,670! 966,724! 860,680 752,718!', 0.8), '#f0e6d4', { lift: 8, edge: 0.8 }),
  put({ x: 884, y: 358, scale: 0.82, turn: 10 }, starEarring()),
);

export const tower_2_earring = backdrop({
  dark: '#707aa2',
  back: [
    cell(low, 3.4, 2.0, 5),
    door(low, -0.9, 3.4, 1.62),
    nightSlit(1585, 330, 230),
    put({ x: 1180, y: 780, turn: 4, scale: 1.05 }, greatsword),
    put({ x: 1400, y: 830, scale: 0.92 }, watchman),
  ],
  stage: [
    put({ x: 960, y: 1010 }, blades(6, [1150, 150], 420, hay, 170, 0.7)),
    put({ x: 1640, y: 800, turn: -16 }, blades(7, [420, 60], 70, darker(hay, 0.1), 170, 0.7)),
    glow(870, 480, 320, '#ffd070', 0.45),
    hand,
    put({ x: 800, y: 474 }, glint(64)),
    lamp(420, 480, 1500, '#ffcf98', 1),
    lamp(860, 460, 800, '#ffecd0', 1),
    lamp(1420, 300, 500, '#a8c4ff', 0.7),
  ],
});
