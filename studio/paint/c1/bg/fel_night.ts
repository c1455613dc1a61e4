import { CAT } from '../../kit/cat';
import { lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { laid, masonry, plane } from '../../kit/depth';
import { foliage } from '../../kit/garden';
import { arch, moulding } from '../../kit/house';
import { glow, lamp, mist } from '../../kit/light';
import { runner } from '../../kit/run';
import { facades } from '../../kit/lane';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { lightning, rain } from '../../kit/storm';
import { cobbles, shingles, skyline } from '../../kit/town';

// The gate has fallen to behind her. One window is still lit, and somebody stands in it with a hand on her belly.

const slate = '#868299';

const sky = group(
  print(rect(0, 0, 1920, 1080), { colours: ['#181a38', '#30325e', '#5f5e8c', '#8d839c'], from: [0, 0], to: [0, 0.55] }),
  lightning(5, [1560, 60], [1466, 356], '#e8e6ff', 1500),
  [
    ['-40,40! 200,10 420,70 700,30 980,96 1240,40 1500,120 1960,60! 1960,-40! -40,-40!', '#24264e'],
    ['-40,-10! 260,60 520,20 800,96! 1060,36 1330,30 1600,70 1960,-10! 1960,-60! -40,-60!', '#191a3a'],
  ].map(([path, colour]) => sheet(cut(path!, 0.9), colour!, { lift: 9 })),
  sheet(skyline(5, 500, 96, 800, 1960), '#52557e', { lift: 6 }),
  mist(520, 80, '#8682a4', 0.45),
  sheet(skyline(18, 566, 120, 900, 1960), '#383a62', { lift: 8 }),
  // Most of Feline sleeps. Somebody has a house with curtains.
  [
    [1330, 540, 1],
    [1548, 556, 0.8],
    [1712, 566, 1.1],
    [1190, 566, 0.7],
  ].map(([x, y, size]) => [
    glow(x!, y!, 34 * size!, '#ffb45e', 0.6),
    print(rect(x! - 5 * size!, y! - 8 * size!, 10 * size!, 15 * size!), '#ffd890'),
  ]),
  mist(600, 70, '#615f8a', 0.4),
);

/** The window, and she who lives here. */
const window = group(
  print(arch(0, 0, 108, 146, 0.12), { colours: ['#ffe7a6', '#ffb45e'] }),
  within(
    arch(0, 0, 108, 146, 0.12),
    print(
      cut(
        '-2,-104! -12,-112 -10,-128 2,-134 12,-126 12,-112 8,-104! 20,-92 22,-74 16,-60! 34,-44 34,-26 20,-14! 24,10! -26,10! -22,-40 -26,-66 -18,-92!',
        0.9,
      ) + cut('-2,-130! -10,-142 2,-150 12,-142 8,-130!'),
      '#3a1838',
    ),
    print(ribbon('-18,-84 -8,-50 20,-36', '13 11 8'), '#4c2148'),
  ),
  pen('M0-146V0M-54-74H54', '#3a2038', 6),
);

const manor = group(
  sheet(poly('216,376 740,376 740,800 216,800'), '#8a7f92', { lift: 14 }),
  print(rect(216, 376, 524, 60), '#1a1236', 0.5),
  [372, 624].map((x) => [
    print(arch(x, 530, 92, 128, 0.12), '#252a52'),
    pen(`M${x} 402V530M${x - 46} 466H${x + 46}`, '#4a3c60', 5),
  ]),
  sheet(moulding(498, 546, 112, 152, 0.12, 12), '#5c4058', { lift: 8 }),
  glow(498, 460, 300, '#ffb45e', 0.5),
  put({ x: 498, y: 546, scale: 1.04 }, window),
  sheet(rect(424, 544, 150, 14), '#5c4058', { lift: 9 }),
  shingles(
    6,
    cut('168,392! 270,250 372,104! 500,72 640,84! 760,236 790,394! 740,380 216,380', 0.35),
    { x: 150, y: 60, width: 660, height: 336 },
    '#5b4a80',
    44,
  ),
  sheet(rect(640, 40, 56, 150), '#6c6484', { lift: 8 }),
);

const wallTop = plane('-20,572 760,572 760,760 -20,760');
const fence = group(
  sheet(rect(-20, 572, 790, 560), slate, { lift: 14 }),
  masonry(4, wallTop, { colour: slate, rows: 4, long: 0.13, lift: 3 }),
  sheet(rect(-20, 556, 790, 22), lighter(slate, 0.08), { lift: 10, edge: 0.6 }),
  [742, 1050].map((x) => [
    sheet(rect(x - 38, 424, 76, 700), slate, { lift: 16 }),
    masonry(x, plane(`${x - 38},430 ${x + 38},430 ${x + 38},800 ${x - 38},800`), { colour: slate, rows: 7, long: 0.8 }),
    sheet(
      poly([
        [x - 52, 404],
        [x + 52, 404],
        [x + 42, 430],
        [x - 42, 430],
      ]),
      lighter(slate, 0.1),
      { lift: 12, edge: 0.7 },
    ),
  ]),
  // The gate, with the flower that everybody in Feline knows.
  [0, 1, 2, 3, 4, 5, 6].map((i) => {
    const x = 796 + i * 33.5;
    return sheet(ribbon(`${x},900 ${x},${456 - Math.sin((i / 6) * 3.14) * 66}`, '8'), '#23243f', {
      lift: 9,
      edge: 0.8,
    });
  }),
  sheet(ribbon('780,470 830,418 896,396 962,418 1012,470', '11'), '#23243f', { lift: 10, edge: 0.8 }),
  sheet(rect(780, 640, 234, 11), '#23243f', { lift: 10, edge: 0.8 }),
  put(
    { x: 897, y: 520 },
    [0, 72, 144, 216, 288].map((turn) =>
      put(
        { turn: turn + 8 },
        sheet(cut('0,0! -15,-16 -11,-38 1,-44! 15,-32 12,-14'), turn % 144 ? '#7a4f9a' : '#9a68b8', {
          lift: 7,
          edge: 0.7,
        }),
      ),
    ),
    sheet(oval(0, 0, 8), '#d8a860', { lift: 4 }),
  ),
);

/** He sees her off. */
const cat = put(
  { x: 1052, y: 408, scale: 1 },
  sheet(CAT, '#1a1932', { lift: 10, edge: 0.9 }),
  print(cut('-62,-146! -54,-152 -44,-148! -52,-141'), '#ffd24a'),
  print(ribbon('-52,-151 -52,-142', '3 4 2'), '#1a1932'),
);

export const fel_night = backdrop({
  dark: '#484c7c',
  back: sky,
  stage: [
    manor,
    sheet(foliage(12, 60, 420, 190, 260, 30), '#2b2e52', { lift: 14 }),
    sheet(foliage(13, 700, 560, 110, 90, 24), '#2e3054', { lift: 12 }),
    print(rect(-20, 660, 1960, 460), { colours: ['#4c4e78', '#2e3056'] }),
    fence,
    cat,
    cobbles(3, 870, '#6a6a8c'),
    [0, 1, 2, 3, 4, 5].map((i) =>
      print(
        ribbon(`${430 - i * 12},${892 + i * 32} 498,${888 + i * 32} ${566 + i * 16},${893 + i * 32}`, '0 9 0'),
        '#ffb868',
        0.5 - i * 0.06,
      ),
    ),
    [0, 1, 2, 3, 4].map((i) =>
      print(
        ribbon(`${1400 - i * 12},${890 + i * 36} 1470,${886 + i * 36} ${1550 + i * 16},${891 + i * 36}`, '0 9 0'),
        '#dfe0ff',
        0.5 - i * 0.07,
      ),
    ),
    lamp(498, 460, 420, '#ffb868', 1),
    rain(3, 420, 130, '#cfd8ff'),
  ],
});

// A lane, and a flash behind her. What runs along the wall is hers; the spark at its throat is not.

const left = plane('-80,-420 800,176 800,640 -80,1230');
const right = plane('1150,210 2010,-420 2010,1230 1150,640');
const lane = plane('800,640 1150,640 2010,1230 -80,1230');

export const fel_night_running = backdrop({
  dark: '#3e4274',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#34366a', '#5f5e8c', '#8d839c'], from: [0, 0], to: [0, 0.5] }),
    sheet(cut('600,150! 760,196 900,120 1040,170 1200,110 1400,150! 1400,-40! 600,-40!', 0.9), '#2c2e5a', { lift: 8 }),
    sheet(cut('600,80! 800,110 980,60 1160,90 1400,40! 1400,-40! 600,-40!', 0.9), '#1f2148', { lift: 8 }),
    sheet(skyline(18, 470, 110, 700, 1300), '#42446e', { lift: 6 }),
  ],
  stage: [
    // Home: no bigger than the old one, but it has curtains.
    sheet(poly('846,430 1104,430 1104,660 846,660'), '#7a7490', { lift: 8 }),
    sheet(poly('816,444 972,296 1134,444'), '#4c3e66', { lift: 12 }),
    glow(974, 530, 300, '#ffb45e', 0.6),
    print(rect(924, 480, 100, 84), { colours: ['#fff0c0', '#ffbf6a'] }),
    sheet(
      cut('918,474! 960,474! 950,520 926,566! 918,566!') + cut('1030,474! 988,474! 998,520 1022,566! 1030,566!'),
      '#9a2a48',
      { lift: 3 },
    ),
    pen('M974 480V564M924 520H1024', '#4a2c48', 5),
    facades(5, right, { wall: '#565682', timber: '#34335a', glass: '#1c1d3c', lit: [[1, 0, 0]] }),
    facades(9, left, { wall: '#aeacc8', timber: '#7d7b9e', glass: '#8583a8' }),
    print(poly(laid(lane, '0,0 1,0 1,1 0,1')), { colours: ['#5a5a80', '#34365e'] }),
    masonry(4, lane, { colour: '#6a6a90', rows: 11, long: 0.14, lift: 2 }),
    [0, 1, 2, 3, 4, 5].map((i) =>
      print(
        ribbon(`${930 - i * 18},${668 + i * 34} 974,${664 + i * 34} ${1020 + i * 20},${669 + i * 34}`, '0 9 0'),
        '#ffc070',
        0.6 - i * 0.07,
      ),
    ),
    within(
      poly(laid(left, '0,0 1,0 1,1 0,1')),
      put({ x: 446, y: 696, scale: 1.95, turn: 3 }, runner('girl', '#0d0e26', 'print')),
      glow(472, 336, 64, '#d070ff', 0.95),
      print(oval(472, 336, 8, 11), '#f4c8ff'),
    ),
    lamp(360, 240, 1000, '#e6e6ff', 1),
    lamp(974, 540, 460, '#ffb868', 0.9),
    rain(7, 520, 190, '#d6dcff', 0.5),
  ],
  front: [print(cut('1960,-40! 1760,-40 1830,300 1790,700 1960,900!'), '#0d0e24')],
});
