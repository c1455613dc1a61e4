/*
 * Builds two rainy night backdrops from layered shapes: a house behind a gate with one lit window,
 * and a street where the heroine runs past a small lit house. The fixed pieces are made once, when
 * the module loads, and the two exported scenes list them from far to near, so that later pieces
 * cover earlier ones. A lit window is spread over several entries, its panes, a glow, streaks on
 * the wet stones and a lamp, and these agree only because their coordinates are repeated by hand.
 */
import { CAT } from '../../kit/cat';
import { type Colour, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { masonry, plane } from '../../kit/depth';
import { foliage } from '../../kit/garden';
import { arch, moulding } from '../../kit/house';
import { glow, lamp, mist } from '../../kit/light';
import { crookedHouse } from '../../kit/lane';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { lightning, rain } from '../../kit/storm';
import { cobbles, shingles, skyline } from '../../kit/town';

// The gate has fallen to behind her. One window is still lit, and somebody stands in it with a hand on her belly.

const slate = '#868299';

/**
 * The bolt is listed before the clouds, so its upper end at y 60 disappears behind them. The town
 * windows are rows of x, y and size, and size scales halo and pane together: 0.8 gives a halo of
 * 27.2 and a pane 8 wide and 12 high.
 */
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

/**
 * The lit window is drawn around the middle of its sill, so put can stand it at 498, 546; scaled
 * by 1.04, its 108 by 146 arch becomes about 112 by 152 and fits the moulding. The glow goes in
 * before it and stays behind the silhouette. The roof follows the walls and hides their upper
 * edge.
 */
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

/**
 * Corners run clockwise from the top left, as on the pillars. Stones are laid only down to y 760,
 * though the sheet under them reaches 1132.
 */
const wallTop = plane('-20,572 760,572 760,760 -20,760');
/**
 * The wall ends at x 770, and the left pillar, from 704 to 780, hides the cut end. The flower is
 * one petal turned in steps of 72 degrees, plus 8 to set it askew; turn % 144 is 0 for 0, 144 and
 * 288, which get the lighter violet.
 */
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
    // Seven bars from x 796 to 997, about 15 units clear of the pillar on either side.
    const x = 796 + i * 33.5;
    // Half a sine wave lifts the tops into an arch: the outer bars end at about y 456, the middle
    // one at 456 - 66 = 390.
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

/**
 * The streaks have to follow the cobbles they shine on. The warm ones lie below the window at x
 * 498, the pale ones below the foot of the lightning. They widen and fade towards the viewer: the
 * first warm one runs from 430 to 566 at 0.5, the sixth from 370 to 646 at 0.2.
 */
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

// The houses lean together to see who is out in this. Only one of them has a light on, and that is for her.

/** The heroine from behind, 200 high: she runs. */
const running = group(
  sheet(ribbon('10,-78 22,-40 16,-2', '22 18 12') + poly('6,-8 30,-6 32,4 4,4'), '#14122a', { lift: 4 }),
  sheet(ribbon('-12,-78 -24,-50 -16,-20', '22 19 14') + cut('-30,-30! -6,-26! -2,-6 -12,0 -26,-6!'), '#1c1a36', {
    lift: 5,
  }),
  sheet(ribbon('-20,-146 -52,-128 -62,-96', '15 13 9'), '#2a3052', { lift: 4 }),
  sheet(ribbon('22,-146 50,-130 44,-166', '15 13 9'), '#20264a', { lift: 4 }),
  sheet(
    cut(
      '-22,-152! 0,-158 24,-152! 20,-112! 34,-74 62,-50! 38,-44 20,-34! 0,-44 -20,-34! -40,-46 -54,-40! -36,-76 -19,-112!',
      0.8,
    ),
    '#3a446c',
    { lift: 7, edge: 0.7 },
  ),
  print(cut('4,-112! 20,-112! 34,-74 62,-50! 38,-44 24,-38! 16,-76'), '#1c2246', 0.8),
  sheet(
    cut(
      '-18,-178 -15,-200 2,-210 20,-200 23,-178! 34,-160 62,-166! 48,-146 66,-134! 40,-134 34,-116! 18,-130 6,-112! -6,-128 -20,-118! -16,-140 -26,-150!',
      0.9,
    ),
    '#8e3a34',
    { lift: 7, edge: 0.8 },
  ),
  print(ribbon('0,-206 12,-178 30,-152 50,-150', '0 8 6 0'), '#d8705a', 0.9),
);

/** What the rain leaves of a light on the stones. */
const shimmer = (x: number, y: number, wide: number, colour: Colour, count = 6) =>
  Array.from({ length: count }, (_, i) =>
    print(
      ribbon(
        `${x - wide * (1 + i * 0.4)},${y + i * i * 5 + i * 18} ${x + ((i * 37) % 20) - 10},${y - 4 + i * i * 5 + i * 18} ${x + wide * (1 + i * 0.5)},${y + 1 + i * i * 5 + i * 18}`,
        `0 ${7 + i * 2} 0`,
      ),
      colour,
      0.7 - i * 0.09,
    ),
  );

/**
 * A part near 0 keeps the hazy first colours, a part near 1 gives the almost black second ones.
 * The light is not mixed, so a lit pane keeps its colour at any distance.
 */
const night = (part: number) => ({
  wall: mix('#9a98bc', '#23244a', part),
  roof: mix('#6a5c8e', '#1c1a3a', part),
  timber: mix('#4c4874', '#12122c', part),
  glass: mix('#6a6c9c', '#12142e', part),
  light: '#ffc46a',
});
/**
 * Order matters here. Near houses must come later to cover far ones, and right and left alternate
 * because the scene lays mist after rows 1, 3 and 5, when a pair is complete. The index also goes
 * into the first argument of crookedHouse, so a row put in the middle changes it for the rows
 * after.
 */
const row = [
  // from far to near: x, y, width, height, side, how dark, how many are awake
  [1142, 606, 150, 250, 1, 0.2, 0],
  [852, 606, 150, 262, -1, 0.1, 0],
  [1216, 634, 220, 366, 1, 0.42, 0],
  [764, 636, 230, 396, -1, 0.25, 0.2],
  [1340, 690, 340, 520, 1, 0.64, 0],
  [616, 700, 350, 560, -1, 0.42, 0],
  [1560, 820, 560, 800, 1, 0.84, 0],
  [384, 840, 560, 840, -1, 0.62, 0],
] as const;

/**
 * Shimmer lays seven streaks below the lit house, from y 622 to 910, with growing gaps and an
 * opacity falling from 0.7 to 0.16. The runner is mirrored: otherwise her hair would reach x 958,
 * almost touching the panes that begin at 960. Her violet glow is listed before her and so shines
 * from behind.
 */
export const fel_night_running = backdrop({
  dark: '#41457a',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#24264e', '#55568a', '#9a8fb0'], from: [0, 0], to: [0, 0.55] }),
    sheet(
      cut('-40,60! 300,130 600,80 820,150! 1040,96 1280,150 1600,70 1960,130! 1960,-40! -40,-40!', 0.9),
      '#2c2e5c',
      { lift: 8 },
    ),
    sheet(cut('-40,10! 400,60 760,30 1000,70! 1300,30 1960,60! 1960,-40! -40,-40!', 0.9), '#1d1f46', { lift: 8 }),
    lightning(9, [872, -60], [846, 380], '#e8e6ff', 1300),
    sheet(skyline(18, 520, 90, 700, 1300), '#4c4e7c', { lift: 6 }),
    mist(560, 90, '#9a93ba', 0.5),
  ],
  stage: [
    // Home: no bigger than the old one, but it has curtains.
    sheet(poly('908,470 1094,462 1098,610 904,610'), '#8a7a92', { lift: 8 }),
    sheet(poly('880,480 990,318 1124,470'), '#5a4672', { lift: 12, edge: 0.6 }),
    sheet(rect(1040, 330, 26, 80), '#4a3c60', { lift: 6 }),
    glow(1008, 528, 330, '#ffb45e', 0.85),
    print(rect(960, 488, 96, 78), { colours: ['#fff2c8', '#ffbf6a'] }),
    sheet(
      cut('954,482! 992,482! 984,524 964,568! 954,568!') + cut('1062,482! 1024,482! 1034,524 1054,568! 1062,568!'),
      '#b02c48',
      { lift: 3 },
    ),
    pen('M1008 488V566M960 524H1056', '#4a2c48', 5),
    cobbles(8, 602, '#74739c'),
    row.map(([x, y, width, height, side, part, lit], i) => [
      put({ x, y, stretch: side }, crookedHouse(90 + i, { width, height, ...night(part), lit })),
      i % 2 === 1 && i < 6 && mist(y - 40, 90, '#8a86b4', 0.22),
    ]),
    shimmer(1004, 622, 40, '#ffc070', 7),
    lamp(860, 160, 1150, '#dcdcff', 0.85),
    lamp(1006, 540, 560, '#ffb868', 1),
    // Her hair flies to the dark side: the window stays whole.
    glow(872, 430, 210, '#c860ff', 0.95),
    lamp(872, 450, 280, '#c890ff', 0.8),
    put({ x: 872, y: 614, scale: 1.3, stretch: -1 }, running),
    rain(7, 420, 170, '#d6dcff', 0.3),
  ],
});
