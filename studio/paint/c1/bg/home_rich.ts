import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { curtain, tiedCurtain } from '../../kit/drapery';
import { bed, table } from '../../kit/furniture';
import { beam, lattice, planks, plaster } from '../../kit/house';
import { dust, fallOfLight, glow, lamp, shaft } from '../../kit/light';
import { sparks } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle, hangingCoat } from '../../kit/things';
import { skyline } from '../../kit/town';

// The new house is no bigger than the old one. But it has curtains: there was cloth left over from Mother's dress.

const burgundy = '#85213c';
const gold = '#d8a04c';
const wood = '#7d5a42';
const wall = '#cdb48a';

const rain = (seed: number, x: number, y: number, width: number, height: number): Piece => {
  const dice = new Dice(seed);
  const drops = Array.from({ length: Math.round((width * height) / 900) }, () => {
    const [left, top, long] = [dice.roll(x, x + width), dice.roll(y, y + height), dice.roll(14, 40)];
    return `M${left} ${top}l${-long * 0.22} ${long}`;
  });
  return pen(drops.join(''), '#c8d8f0', 2, 0.5);
};

const pane = { x: 478, y: 196, width: 186, height: 196 };
const hole = rect(pane.x, pane.y, pane.width, pane.height);
const tinyWindow = (outside: Pieces) =>
  group(
    print(hole, { colours: ['#1c2648', '#34406a'] }),
    within(hole, outside),
    sheet(
      `M${pane.x - 18} ${pane.y - 18}V${pane.y + pane.height + 18}H${pane.x + pane.width + 18}V${pane.y - 18}Z${hole}`,
      wood,
      { lift: 8, edge: 0.5 },
    ),
    lattice(pane, 2, 2, wood, 9),
  );
const valance = group(
  sheet(
    cut(
      '312,92! 832,92! 836,150! 800,190 752,158! 706,204 650,162! 610,210 552,164! 506,204 446,160! 398,194 346,156! 306,150!',
      0.9,
    ),
    lighter(burgundy, 0.06),
    { lift: 20, edge: 0.5 },
  ),
  [346, 446, 552, 650, 752].map((x) => [
    sheet(oval(x, 158, 8), gold, { lift: 5, edge: 0.7 }),
    sheet(cut(`${x - 8},164! ${x + 8},164! ${x + 12},200! ${x - 12},200!`), gold, { lift: 6, edge: 0.6 }),
  ]),
  sheet(rect(286, 80, 572, 18), gold, { lift: 12, edge: 0.7 }),
  [282, 862].map((x) => sheet(oval(x, 89, 19), gold, { lift: 10, edge: 0.7 })),
);
const finery = (drawn: boolean) =>
  group(
    drawn
      ? [
          curtain(3, { x: 316, y: 96, width: 248, height: 560 }, burgundy, 18),
          curtain(4, { x: 586, y: 96, width: 244, height: 566 }, darker(burgundy, 0.08), 18),
        ]
      : [
          tiedCurtain(3, { x: 312, y: 96, width: 226, height: 560 }, burgundy, 'left', gold),
          tiedCurtain(4, { x: 606, y: 96, width: 226, height: 566 }, darker(burgundy, 0.08), 'right', gold),
        ],
    valance,
  );

/** One hat for the street and one for being seen in. */
const hats = group(
  sheet(rect(-20, 0, 330, 14), wood, { lift: 12, edge: 0.5 }),
  [40, 240].map((x) => sheet(rect(x - 4, -50, 8, 50), darker(wood, 0.2), { lift: 4 })),
  put(
    { x: 40, y: -40 },
    sheet(cut('-66,0! -30,-14 30,-14 66,0! 30,12 -30,12'), '#55627a', { lift: 8, edge: 0.5 }),
    sheet(cut('-34,-6! -36,-44 0,-58 36,-44 34,-6!'), '#6a7a94', { lift: 8 }),
    sheet(ribbon('24,-30 62,-70 104,-66', '4 22 0'), '#e8dcc8', { lift: 6 }),
  ),
  put(
    { x: 240, y: -40 },
    sheet(cut('-84,4! -40,-20 40,-20 84,4! 40,18 -40,18'), darker(burgundy, 0.1), { lift: 8, edge: 0.5 }),
    sheet(cut('-40,-8! -30,-60 34,-56 40,-8!'), burgundy, { lift: 8 }),
    sheet(ribbon('-20,-40 -50,-100 -10,-140 34,-128', '5 26 22 0'), gold, { lift: 6, edge: 0.6 }),
    sheet(ribbon('-10,-40 -20,-90 20,-108', '4 20 0'), '#e8dcc8', { lift: 6 }),
  ),
);

/** They have onions now. */
const onions = group(
  pen('M0-26V4', '#3a2c26', 5),
  [0, 1, 2, 3, 4, 5].map((row) =>
    [-1, 1, 0].map((side) =>
      put(
        { x: side * (24 - row * 1.5), y: 20 + row * 42 + (side ? 0 : 20), turn: side * -22, scale: 0.9 - row * 0.03 },
        sheet(
          cut('-4,-26! -8,-14 -26,0 -18,22 0,28 18,22 26,0 8,-14 4,-26!', 0.9),
          ['#d8935a', '#c8804a', '#e0a468'][(row + side + 3) % 3] as Colour,
          { lift: 6, edge: 0.6 },
        ),
        pen('M-10-10Q-18 6-8 24M8-10Q16 6 8 24M0-14V26', '#9a5a30', 1.6, 0.6),
      ),
    ),
  ),
);

/** It has a gold rim, and only one chip. */
const goodCup = group(
  pen('M18-34Q42-34 36-16Q30-4 14-8', '#e8e4e8', 6),
  sheet(cut('-24,-48! 24,-48! 20,-14 10,0! -10,0! -20,-14'), '#eee8ea', { lift: 7, edge: 0.8 }),
  print(cut('6,-48! 24,-48! 20,-14 10,0! 4,0!'), '#a8a0b8', 0.6),
  print(rect(-23, -48, 46, 6), gold),
  print(cut('-10,-26! -4,-34 2,-26! -4,-18'), '#7a8ac0'),
);
const plates = (count: number) =>
  Array.from({ length: count }, (_, i) =>
    sheet(cut(`-46,${-i * 8 - 8}! 46,${-i * 8 - 8}! 30,${-i * 8} -30,${-i * 8}`), i % 2 ? '#d8d0cc' : '#c4bcc0', {
      lift: 3,
      edge: 0.7,
    }),
  );

const shell = (floor: Colour, chipped = true) => [
  plaster(14, poly('-20,60 1940,60 1940,606 -20,606'), wall, chipped ? [[1090, 170, 26]] : []),
  planks(4, rect(-20, 470, 1960, 140), '#66728a', { from: -20, to: 1940, width: 90 }),
  sheet(rect(-20, 458, 1960, 16), lighter('#66728a', 0.12), { lift: 7 }),
  planks(3, rect(-20, 604, 1960, 500), floor, { from: 604, to: 1100, width: 74, lying: true }),
  planks(5, poly('-20,-20 1940,-20 1940,58 -20,66'), '#6b5443', { from: -20, to: 80, width: 40, lying: true }),
  beam(-20, 66, 1940, 60, 34, '#7a5f48', 22),
];

const wet = (x: number, y: number, wide: number): Piece =>
  group(
    print(
      oval(x, y, wide, wide * 0.15) +
        oval(x + wide * 0.7, y + wide * 0.12, wide * 0.5, wide * 0.09) +
        oval(x - wide * 1.2, y + wide * 0.06, wide * 0.14, wide * 0.03),
      '#33344e',
      0.6,
    ),
    print(
      ribbon(
        `${x - wide * 0.1},${y - wide * 0.07} ${x + wide * 0.4},${y - wide * 0.08} ${x + wide * 0.8},${y - wide * 0.02}`,
        '0 6 0',
      ),
      '#ffd8a0',
      0.7,
    ),
  );

export const home_rich = backdrop({
  dark: '#5a4a62',
  stage: [
    shell('#8f6d50'),
    tinyWindow([sheet(skyline(5, 384, 40, 440, 700), '#141a34', { lift: 2 }), rain(4, 470, 180, 210, 230)]),
    finery(false),
    bed({ x: 170, y: 800, width: 430, height: 130, wood: '#6b543f' }, '#8d6a4a'),
    put({ x: 1180, y: 292 }, hats),
    put({ x: 1600, y: 160 }, onions),
    put({ x: 1756, y: 250, scale: 0.94 }, hangingCoat('#5f6b7a')),
    table(
      { x: 1390, y: 800, width: 500, height: 240, wood: '#8b6c49' },
      put({ x: -180 }, plates(9)),
      put({ x: -64, y: 4 }, goodCup),
      put({ x: 40 }, candle(70, 260)),
      put({ x: 150 }, plates(4), put({ x: 6, y: -34, turn: -8 }, plates(1))),
    ),
    wet(760, 700, 90),
    wet(930, 780, 120),
    wet(1080, 880, 100),
    lamp(1430, 440, 1300, '#ffd49a', 1),
    lamp(600, 300, 620, '#ffd8a8', 0.5),
    glow(1430, 470, 340, '#ffc070', 0.25),
    dust(6, 1200, 380, 420, 60, '#ffe2b4'),
  ],
  front: [print(cut('1870,-20! 1940,-20! 1940,1100! 1850,1100! 1884,600'), '#1d1620')],
});

// She lies awake. Somewhere beyond the curtains a chimney is busier than it should be at this hour, and what comes out of
// it stands on the wall for a moment, with its hair up.

/** Where the fire on the sky throws the four panes of the window. */
const thrown = [
  '1030,112 1208,98 1216,262 1038,270',
  '1228,96 1412,82 1420,250 1236,260',
  '1040,290 1218,282 1226,446 1048,446',
  '1238,280 1422,270 1430,440 1246,444',
];
const smokeOnTheWall = [
  cut('-32,-62 -37,-20 -24,20 0,42 24,20 37,-20 34,-62 0,-82', 0.95),
  cut('-26,-56! -44,-100 -24,-140 14,-146 44,-116 26,-56!', 0.95),
  ribbon('-62,-88 58,-136', '6'),
  ribbon('30,-50 50,-4 38,44 56,84', '12 11 8 0'),
  ribbon('-30,-40 -46,4 -38,50', '12 9 0'),
  cut(
    '-13,24! -15,62 -64,84 -112,128 -126,200 -196,236! -120,244 -70,330! 60,330 120,270! 190,290 146,220 122,160 98,112 60,82 15,62 13,24!',
    0.95,
  ),
].map((path) => print(path, '#2e1a3a'));
const sleeper = group(
  sheet(cut('1128,440! 1152,400 1180,440! 1184,660! 1130,660!', 0.8), '#5a4638', { lift: 12, edge: 0.5 }),
  sheet(cut('1176,520! 1210,486 1300,484 1344,512 1340,560! 1180,566!', 0.9), '#c8bcc8', { lift: 9, edge: 0.6 }),
  // Mother sleeps in her good cap.
  sheet(cut('1236,516! 1240,474 1284,452 1330,470 1340,520!', 0.9), '#a8606a', { lift: 8, edge: 0.6 }),
  sheet(cut('1232,506! 1236,490 1262,482 1300,490 1342,506! 1340,526 1234,526!', 0.8), '#d8cfd4', {
    lift: 5,
    edge: 0.6,
  }),
  sheet(cut('1190,560! 1260,520 1380,508 1470,486 1570,500 1640,540 1720,548! 1734,660! 1186,660!', 0.9), '#6f7d8e', {
    lift: 12,
    edge: 0.5,
  }),
  sheet(poly('1420,520 1500,512 1508,580 1426,586'), '#8d6a5a', { lift: 3 }),
  sheet(poly('1580,540 1640,548 1640,600 1578,594'), '#55627a', { lift: 3 }),
  sheet(cut('1712,470! 1738,440 1764,470! 1766,660! 1712,660!', 0.8), '#4c3a30', { lift: 12, edge: 0.5 }),
);
export const home_rich_dark = backdrop({
  dark: '#3c4070',
  stage: [
    shell('#6f5a58', false),
    tinyWindow([
      print(hole, { colours: ['#28305c', '#4a4068', '#a8504a'] }),
      glow(604, 360, 130, '#ff8a50', 0.9),
      print(ribbon('606,334 596,300 622,268 600,236 616,190', '18 32 40 54 70'), { colours: ['#54406a', '#d8785a'] }),
      print(
        ribbon('610,330 606,300 632,268 614,236 634,190', '4 12 14 20 24'),
        { colours: ['#7a5a7a', '#ffa070'] },
        0.7,
      ),
      sheet(skyline(5, 396, 36, 440, 700) + rect(592, 326, 28, 80), '#141228', { lift: 2 }),
    ]),
    curtain(3, { x: 316, y: 96, width: 180, height: 560 }, burgundy, 18),
    curtain(4, { x: 656, y: 96, width: 176, height: 566 }, darker(burgundy, 0.08), 18),
    valance,
    put({ x: 1600, y: 120 }, onions),
    put({ x: 1756, y: 190, scale: 0.94 }, hangingCoat('#5f6b7a')),
    thrown.map((square) => print(poly(square), '#d8787a', 0.4)),
    within(poly('1030,112 1412,82 1430,440 1048,446'), put({ x: 1292, y: 232, scale: 0.84, turn: 4 }, smokeOnTheWall)),
    thrown.map((square) => fallOfLight(poly(square), '#f09080', 0.62)),
    sleeper,
    // Hers: a stool, the good cup, and the end of the blanket.
    sheet(cut('786,570! 840,556 960,556 1010,570! 1004,592 792,592'), lighter(wood, 0.08), { lift: 12, edge: 0.6 }),
    [818, 976].map((x) =>
      sheet(poly(`${x - 9},590 ${x + 9},590 ${x + 13},900 ${x - 13},900`), darker(wood, 0.2), { lift: 8 }),
    ),
    put({ x: 900, y: 572, scale: 1.9 }, goodCup),
    sheet(cut('-20,700! 300,650 700,690 1100,640 1500,680 1940,640! 1940,1100! -20,1100!', 0.9), '#7a5a58', {
      lift: 26,
      edge: 0.4,
    }),
    [
      '240,660 200,820 260,1100',
      '620,684 700,860 640,1100',
      '1040,650 980,860 1060,1100',
      '1440,676 1520,880 1460,1100',
    ].map((fold) => print(ribbon(fold, '0 34 60'), '#3a2c44', 0.5)),
    lamp(574, 300, 460, '#ffb088', 0.8),
    shaft(poly('500,196 656,196 1420,90 1046,446'), '#ffb890', 0.26, [0.7, 1]),
    lamp(900, 520, 330, '#ffd8c0', 1),
    dust(6, 760, 440, 260, 50, '#ffd8c0'),
  ],
});

/** A guard as a shadow, his halberd beside him; feet at 0, 300 high. */
const guard = (halberd: number) =>
  cut('-78,0! -84,-110 -70,-176 -28,-198! -26,-214! -30,-240! 30,-240! 26,-214! 28,-198! 70,-176 84,-110 78,0!', 0.7) +
  cut('-58,-232! -34,-246 -30,-282 0,-300! 30,-282 34,-246 58,-232! 0,-240', 0.8) +
  ribbon(`${halberd * 1.1},0 ${halberd},-350`, '10 9') +
  cut(`${halberd - 6},-345! ${halberd},-404! ${halberd + 7},-345!`) +
  cut(
    `${halberd},-338! ${halberd + Math.sign(halberd) * 40},-352! ${halberd + Math.sign(halberd) * 50},-316 ${halberd + Math.sign(halberd) * 36},-284! ${halberd},-302!`,
    0.7,
  );

const doorway = poly('834,150 1150,156 1148,606 836,606');
const cloth = (seed: number, x: number, wide: number) =>
  curtain(seed, { x, y: 160, width: wide, height: 346 }, '#c85a4a', 10);
const lit = rect(368, 170, 380, 330);
export const home_rich_door = backdrop({
  dark: '#3a3454',
  stage: [
    shell('#6f5a58'),
    // The curtains are thin enough, it turns out.
    print(lit, '#ffb060'),
    cloth(5, 356, 204),
    cloth(6, 556, 204),
    within(
      rect(356, 160, 404, 360),
      put({ x: 466, y: 566, scale: 0.94 }, print(guard(88), '#3a0f22', 0.85)),
      put({ x: 640, y: 590 }, print(guard(80), '#3a0f22', 0.85)),
    ),
    sheet(rect(330, 146, 456, 16), gold, { lift: 12, edge: 0.7 }),
    sheet(poly('360,516 756,520 758,544 356,540'), lighter(wood, 0.06), { lift: 14 }),
    sheet(poly('806,122 1178,130 1176,608 808,608'), lighter(wood, 0.04), { lift: 10, edge: 0.5 }),
    print(doorway, { colours: ['#2a2048', '#a84a3a', '#ffa050'] }),
    within(
      doorway,
      glow(1010, 420, 260, '#ffc070', 0.9),
      sparks(5, 990, 440, 280, 280, '#ffd8a0'),
      put({ x: 1000, y: 556, scale: 0.88 }, print(guard(88) + rect(-70, -20, 140, 90), '#4a1c2c')),
      put({ x: 902, y: 640, scale: 0.98 }, print(guard(-40), '#1c0e20')),
      put({ x: 1096, y: 650 }, print(guard(-74), '#1c0e20')),
    ),
    // The door has hit the wall.
    sheet(poly('1150,156 1296,96 1304,690 1148,606'), darker(wood, 0.1), { lift: 18, edge: 0.6 }),
    [0.3, 0.62].map((part) =>
      pen(
        `M${1150 + 146 * part} ${156 - 60 * part}L${1148 + 156 * part} ${606 + 84 * part}`,
        darker(wood, 0.5),
        4,
        0.7,
      ),
    ),
    sheet(poly('1152,240 1270,206 1270,236 1152,268'), '#3a3038', { lift: 5 }),
    sheet(poly('1152,500 1272,530 1272,562 1152,528'), '#3a3038', { lift: 5 }),
    pen('M1300 330l26-14l10-26l30-10M1302 352l34 6l20-8l34 14M1302 376l20 20l8 26', '#6a5a50', 4, 0.8),
    put({ x: 1470, y: 250, scale: 0.98, turn: 5 }, hangingCoat('#5f6b7a')),
    put({ x: 1660, y: 160 }, onions),
    // What was left of the good cup.
    put(
      { x: 1260, y: 760 },
      sheet(cut('-30,0! -20,-30! 4,-14! 10,2!'), '#eee8ea', { lift: 5 }),
      sheet(cut('24,6! 40,-18! 62,0! 50,12!'), '#d8d0dc', { lift: 5 }),
      sheet(cut('-70,14! -52,4! -44,18!'), gold, { lift: 3 }),
    ),
    lamp(990, 420, 900, '#ffb070', 1),
    lamp(560, 330, 520, '#ff9a60', 0.7),
    fallOfLight(poly('836,606 1148,606 1500,1100 560,1100'), '#ffb070', 0.6),
    dust(6, 980, 400, 420, 60, '#ffc890'),
  ],
  front: [print(cut('-20,-20! 90,-20! 60,300 84,700 40,1100! -20,1100!'), '#140f1c')],
});
