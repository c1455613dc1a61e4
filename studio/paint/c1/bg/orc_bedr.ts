import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { curtain, damask, tiedCurtain } from '../../kit/drapery';
import { amulet } from '../../kit/figure/jewels';
import { table } from '../../kit/furniture';
import { ORCHID } from '../../kit/garden';
import { planks } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { sparks } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';

// Orchid's bedroom: a box that breathes, and in the corner something with a sheet over it that has rockers.

const plum = '#5c2f4e';
const velvet = '#5a1f3a';
const honey = '#d99a4a';
const wood = '#6b3c38';
const glim = '#e08ae8';

/** An open box 210 wide, on 0, its lid leaning back; what lies in it is drawn around the middle of the cushion. */
const box = (...inside: Pieces[]): Pieces => [
  sheet(cut('-98,-74! -104,-196! -60,-210 60,-210 104,-196! 98,-74!', 0.5), wood, { lift: 10, edge: 0.6 }),
  sheet(cut('-84,-76! -90,-186! -50,-196 50,-196 90,-186! 84,-76!', 0.5), darker(velvet, 0.2), { lift: 2 }),
  pen('M-60-180L60-90M60-180L-60-90M0-192V-84', darker(velvet, 0.5), 3, 0.7),
  sheet(poly('-98,-76 98,-76 106,-44 -106,-44'), lighter(velvet, 0.08), { lift: 3 }),
  inside,
  sheet(poly('-108,-46 108,-46 102,0 -102,0'), wood, { lift: 9, edge: 0.6 }),
  sheet(poly('-108,-46 108,-46 107,-38 -107,-38'), honey, { lift: 2 }),
  put({ y: -20, scale: 0.5 }, print(ORCHID, honey)),
];
const jewel = group(
  glow(0, -96, 190, glim, 0.8),
  lamp(0, -100, 620, '#f4a8ff', 1),
  pen('M-36-62Q-60-120-4-150Q58-122 38-62', honey, 6),
  put({ y: -158, scale: 0.92 }, amulet()),
);

const bed = group(
  sheet(rect(1296, 66, 34, 760), wood, { lift: 14, edge: 0.5 }),
  sheet(oval(1313, 54, 26, 30), honey, { lift: 8 }),
  curtain(5, { x: 1420, y: 90, width: 560, height: 480 }, darker(velvet, 0.28), 8),
  sheet(cut('1330,470! 1420,430 1560,424 1700,436 1940,420! 1940,900! 1330,880!', 0.6), '#c9a46a', {
    lift: 16,
    edge: 0.5,
  }),
  sheet(cut('1640,360! 1690,300 1800,286 1900,304 1940,296! 1940,420! 1660,420!', 0.8), '#c8a8c0', {
    lift: 12,
    edge: 0.5,
  }),
  sheet(cut('1560,404! 1600,356 1740,338 1880,360 1940,344! 1940,470! 1720,480 1580,468!', 0.8), '#e6d3b4', {
    lift: 12,
    edge: 0.5,
  }),
  sheet(cut('1320,500! 1460,470 1640,496 1800,480 1940,500! 1940,940! 1600,900 1320,930!', 0.8), '#8a4a78', {
    lift: 14,
    edge: 0.5,
  }),
  [1400, 1500, 1640, 1780].map((x, i) =>
    print(ribbon(`${x},490 ${x - 30 + i * 8},640 ${x + 10},920`, '0 22 34'), darker('#8a4a78', 0.35), 0.6),
  ),
  print(ribbon('1320,530 1460,500 1640,526 1800,510 1940,530', '12'), honey, 0.9),
  [1470, 1610, 1750, 1890].map((x, i) =>
    put({ x, y: 640 - (i % 2) * 26, scale: 1.2, turn: i * 9 - 12 }, print(ORCHID, '#b87aa8', 0.7)),
  ),
  tiedCurtain(8, { x: 1322, y: 84, width: 210, height: 620 }, velvet, 'left', honey),
  sheet(
    cut(
      '1270,36! 1940,36! 1940,120! 1880,146 1820,116! 1750,146 1690,116! 1620,146 1560,116! 1490,146 1430,116! 1370,146 1310,112! 1270,112!',
      0.8,
    ),
    lighter(velvet, 0.08),
    { lift: 20, edge: 0.5 },
  ),
  [1340, 1460, 1590, 1720, 1850].map((x) => [
    sheet(oval(x, 130, 7), honey, { lift: 5, edge: 0.7 }),
    sheet(poly(`${x - 7},136 ${x + 7},136 ${x + 10},166 ${x - 10},166`), honey, { lift: 5, edge: 0.6 }),
  ]),
  sheet(rect(1262, 24, 700, 20), honey, { lift: 10, edge: 0.6 }),
);

/** Under its sheet nobody can tell what it is, unless the draught moves the hem. */
const cradle = group(
  sheet(ribbon('-150,-10 -80,16 0,24 80,16 150,-10', '16 16 18 16 16'), wood, { lift: 9, edge: 0.5 }),
  [-92, 92].map((x) =>
    sheet(poly(`${x - 9},10 ${x + 9},10 ${x + 12},-60 ${x - 12},-60`), darker(wood, 0.2), { lift: 5 }),
  ),
  sheet(
    cut(
      '-134,-20! -142,-110 -122,-200! -96,-236 -40,-226 -10,-172! 50,-158 126,-150! 146,-90 132,-24! 90,-6 50,-26 0,-8 -50,-28 -96,-6',
      0.8,
    ),
    '#d8c8b8',
    { lift: 14, edge: 0.6 },
  ),
  ['-90,-226 -112,-120 -100,-10', '-20,-170 -30,-90 -44,-24', '60,-152 56,-90 64,-14', '112,-146 122,-80 110,-20'].map(
    (fold) => print(ribbon(fold, '0 17 9'), '#8a7488', 0.5),
  ),
);

/** Where the tiny hammer tapped. */
const bench = table(
  { x: 330, y: 800, width: 430, height: 260, wood },
  put({ x: -150 }, candle(84, 200)),
  put({ x: -118 }, candle(50, 200)),
  put({ x: -184, y: 4 }, candle(38, 200)),
  put({ x: 186, y: 4 }, candle(64, 200)),
  put({ x: -70, y: 4 }, sheet(cut('-20,-30! 22,-30! 14,-18 26,0! -24,0! -12,-18'), '#8a8494', { lift: 6, edge: 0.6 })),
  put(
    { x: -52, y: -34, turn: 24 },
    sheet(ribbon('0,0 0,-70', '7 6'), '#a3754a', { lift: 5 }),
    sheet(rect(-18, -82, 36, 16), '#b8b4c4', { lift: 5, edge: 0.7 }),
  ),
  put({ x: 40 }, pen('M-6-2C30-24 60 4 88-16S130-10 146 2', honey, 5)),
  [18, 34, 62, 80].map((x, i) => put({ x, y: 2 + (i % 2) * 6 }, sheet(oval(0, 0, 5, 3), honey, { lift: 2 }))),
  put(
    { x: 150, scale: 0.8 },
    pen(oval(0, -64, 30, 32), honey, 8),
    print(oval(0, -64, 27, 29), '#c8d8e8', 0.4),
    sheet(ribbon('0,-32 0,0', '9 14'), wood, { lift: 4 }),
  ),
);

const room = (inBox: Pieces) => [
  damask({ x: -20, y: -20, width: 1960, height: 640 }, plum, ORCHID, 104),
  planks(4, rect(-20, 474, 1960, 110), '#5f3a36', { from: -20, to: 1940, width: 120 }),
  sheet(rect(-20, 462, 1960, 18), wood, { lift: 9 }),
  planks(7, rect(-20, 580, 1960, 540), '#6f4a44', { from: 580, to: 1110, width: 80, lying: true }),
  // The last of the evening behind drawn curtains.
  print(rect(318, 110, 250, 320), { colours: ['#c86a6a', '#f0a868'] }),
  sheet(`M300 92H586V448H300ZM318 110V430H568V110Z`, wood, { lift: 8, edge: 0.5 }),
  curtain(12, { x: 288, y: 86, width: 138, height: 400 }, velvet),
  curtain(13, { x: 452, y: 86, width: 146, height: 400 }, darker(velvet, 0.08)),
  sheet(rect(266, 70, 354, 16), honey, { lift: 10, edge: 0.6 }),
  lamp(440, 270, 380, '#ffb088', 0.5),
  put({ x: 842, y: 592, scale: 0.98 }, cradle),
  bed,
  bench,
  sheet(oval(1160, 800, 330, 56), '#7a3a54', { lift: 3 }),
  table({ x: 1150, y: 770, width: 250, height: 190, wood }, put({ y: 6, scale: 0.94 }, box(inBox))),
];

export const orc_bedr = backdrop({
  dark: '#624a70',
  stage: [
    room(jewel),
    lamp(1150, 470, 900, '#f0a0f0', 0.7),
    fallOfLight(poly('1060,580 1240,580 1420,1100 900,1100'), '#f0a0f0', 0.2),
    sparks(4, 1150, 490, 200, 260, '#ffd8ff'),
    dust(6, 1080, 380, 420, 60, '#ffd8f0'),
  ],
  front: [print(cut('-20,-20! 110,-20! 70,400 96,1100! -20,1100!'), '#160b1a')],
});
export const orc_bedr_noamu = backdrop({
  dark: '#624a68',
  stage: [
    room(print(cut('0,-74! 22,-66 26,-56! 0,-48 -26,-56!'), darker(velvet, 0.6))),
    lamp(1000, 400, 900, '#ffcf98', 0.5),
    dust(6, 1080, 380, 420, 40, '#ffdcb0'),
  ],
  front: [print(cut('-20,-20! 110,-20! 70,400 96,1100! -20,1100!'), '#160b1a')],
});

const lining = cut('486,590! 410,100 420,-40! 1500,-40! 1510,100 1434,590!', 0.4);
/** Near enough to see the hollow in the cushion, and that it is still warm. */
export const orc_bedr_noamu_b = backdrop({
  dark: '#5a4068',
  back: [
    damask({ x: -20, y: -20, width: 1960, height: 1140 }, darker(plum, 0.2), ORCHID, 230),
    glow(960, 420, 900, glim, 0.5),
  ],
  stage: [
    put(
      { y: -150 },
      sheet(cut('430,590! 340,80 360,-40! 1560,-40! 1580,80 1490,590!', 0.4), wood, { lift: 30, edge: 0.6 }),
      sheet(lining, velvet, { lift: 6 }),
      // The lid is quilted.
      within(
        lining,
        Array.from({ length: 9 }, (_, i) =>
          pen(
            `M${300 + i * 150} -20L${620 + i * 150} 590M${900 + i * 150} -20L${-20 + i * 150} 590`,
            darker(velvet, 0.45),
            4,
            0.45,
          ),
        ),
      ),
      sheet(poly('430,586 1490,586 1610,800 310,800'), lighter(velvet, 0.06), { lift: 10, edge: 0.5 }),
      [0, 1, 2, 3, 4].map((i) =>
        print(
          ribbon(`${430 + i * 250},600 ${400 + i * 280},690 ${350 + i * 310},800`, '0 22 34'),
          darker(velvet, 0.4),
          0.5,
        ),
      ),
      put(
        { x: 960, y: 608, scale: 1.5, stretch: 1.7 },
        sheet(cut('0,0! 16,12 44,20 58,44! 40,74 0,98! -40,74 -58,44! -44,20 -16,12'), darker(velvet, 0.55), {
          lift: 0,
        }),
        print(cut('0,10! 14,20 38,28 48,46! 34,70 0,88! -34,70 -48,46! -38,28 -14,20'), '#f0a0ff', 0.55),
      ),
      sheet(poly('290,796 1630,796 1590,1280 330,1280'), wood, { lift: 24, edge: 0.6 }),
      sheet(poly('290,796 1630,796 1626,826 294,826'), honey, { lift: 4 }),
      put({ x: 960, y: 960, scale: 3.2 }, print(ORCHID, honey)),
      [-1, 1].map((side) =>
        sheet(
          cut(`${960 + side * 560},830! ${960 + side * 640},830! ${960 + side * 600},960 ${960 + side * 560},1010!`),
          honey,
          { lift: 8, edge: 0.6 },
        ),
      ),
      // Where it rose, the air still shows it.
      [-260, -150, -60, 40, 130, 250].map((x, i) =>
        print(
          poly([
            [950 + x * 0.16, 680],
            [970 + x * 0.16, 680],
            [970 + x * 1.5 + 50, -20],
            [930 + x * 1.5 - 30, -20],
          ]),
          { colours: ['#ffd0ff00', i % 2 ? '#ffd0ff40' : '#ffd0ff60'] },
        ),
      ),
    ),
    glow(960, 520, 330, glim, 0.9, 150),
    glow(960, 260, 420, '#ffd8ff', 0.4),
    lamp(960, 360, 1200, '#f8b8ff', 1),
    sparks(7, 960, 540, 420, 560, '#ffe8ff'),
  ],
});
