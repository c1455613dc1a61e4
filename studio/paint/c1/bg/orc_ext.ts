/*
 * Paints the outside of a manor and its garden as layers of cut paper, on a sheet of 1920 by 1080
 * units. Small helpers draw the windows, larger groups put together sky, house, cellar, signboard
 * and garden, and the exported backdrop stacks those groups from far to near. The order of the
 * lists gives the depth: what comes later lies over what came before, and light follows the things
 * it falls on.
 */
import { sittingCat } from '../../kit/cat';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { climber, flowers, foliage, grass, hedge, leafyTree } from '../../kit/garden';
import { arch, beam, door, lattice, opening, planks, plaster, stones } from '../../kit/house';
import { ground } from '../../kit/land';
import { dust, fallOfLight, glow, lamp, mist } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { bottle, candle } from '../../kit/things';
import { shingles } from '../../kit/town';

// Noon in Orchid's garden, and evening under her trees: the candles are lit, and somebody counts who comes.

const honey = '#9a6256';
const plum = '#5f3456';
const timber = '#5a3340';
const leaf = '#6c8a55';
const petals = ['#b65a9a', '#e0a3c4', '#8a4fa3', '#f0dfe6'] as const;

/**
 * The mist is listed between the two hedges, so it pales the far one only. The near hedge is
 * joined to a rectangle that runs down to 1120, past the lower edge at 1080, and leaves no bare
 * strip.
 */
const sky = group(
  print('M0 0h1920v1080H0Z', { colours: ['#5c9cac', '#c4d8c0', '#f8e6b8', '#f0dcae'] }),
  glow(1400, 330, 560, '#fff2c8', 0.7),
  sheet(cut('1250,236! 1330,206 1390,214 1440,186 1520,196 1570,222 1700,238! 1500,250', 0.8), '#f6e7c9', { lift: 5 }),
  sheet(cut('1560,130! 1640,108 1700,112 1760,92 1830,112 1940,128! 1760,142', 0.8), '#f3e6cf', { lift: 5 }),
  sheet(hedge(21, -20, 1940, 520, 80, 18), '#9db894', { lift: 5 }),
  mist(560, 110, '#f0dcae', 0.6),
  sheet(hedge(22, -20, 1940, 640, 90, 18) + rect(-20, 700, 1960, 420), '#7b9870', { lift: 8 }),
);

/**
 * Serves as the plastered wall and as the cutter for the shadow under the eaves. That shadow would
 * run from 560 to 1330; the wall ends it at 1244.
 */
const front = poly('560,372 1244,372 1244,800 560,800');
/**
 * Here x is the middle of the window and y the line of its sill: for 694, 552 the lattice spans
 * 636 to 752 and 402 to 552. The dark room behind is drawn larger than the hole, so that no gap
 * shows at the rim.
 */
const candleWindow = (x: number, y: number) => {
  const hole = arch(x, y, 116, 150, 0.12);
  return group(
    opening(hole, honey, [
      print(rect(x - 90, y - 200, 190, 220), { colours: ['#3a1c34', '#7a3a3a'] }),
      put({ x: x - 22, y: y - 4, scale: 0.9 }, candle(40, 90)),
      put({ x: x + 16, y: y - 4, scale: 0.9 }, candle(62, 90)),
    ]),
    within(hole, lattice({ x: x - 58, y: y - 150, width: 116, height: 150 }, 2, 2, timber, 6)),
    sheet(rect(x - 74, y, 148, 14), timber, { lift: 9 }),
  );
};
/** One that nobody may look into. */
const shuttered = (x: number, y: number) => {
  const hole = arch(x, y, 116, 150, 0.12);
  // The shutters cover x - 55 to x - 3 and x + 3 to x + 55, so the timber beneath shows as a seam
  // of 6. Their square tops need the cut to follow the arch.
  return group(
    sheet(hole, timber, { lift: 6 }),
    within(
      hole,
      [-1, 1].map((side) => [
        sheet(rect(x + side * 29 - 26, y - 150, 52, 150), '#7a4468', { lift: 6, edge: 0.6 }),
        [0, 1, 2, 3, 4, 5].map((i) => pen(`M${x + side * 29 - 17} ${y - 14 - i * 20}h34`, '#4a2440', 4, 0.7)),
      ]),
    ),
    sheet(rect(x - 74, y, 148, 14), timber, { lift: 9 }),
  );
};
/**
 * Reaches from 570 to 740 and so bites into the beam at 580, which must be listed before the
 * opening. The sill at 738 hides the cat's feet.
 */
const catWindow = arch(710, 740, 170, 170, 0.05);

/** Whoever it is has a high knot of hair, and holds the curtain aside with two fingers. */
const watcher = group(
  print(
    cut(
      '-34,6! -40,-30 -30,-46 -10,-54! -11,-62! -20,-72 -19,-92 -6,-104! -12,-112 -8,-126 6,-129 16,-120 13,-107! 22,-96 22,-76 12,-62! 12,-54! 32,-45 42,-26 42,6!',
    ),
    '#3a1838',
  ),
  print(ribbon('-26,-34 -44,-54 -36,-84', '13 10 7'), '#3a1838'),
  sheet(cut('-70,10! -70,-150! -22,-150! -30,-110 -38,-84! -44,-40 -42,10!'), '#a34d5e', { lift: 4, edge: 0.5 }),
);

/**
 * The shingles come after the chimney and hide its foot; the dormer comes after the shingles. Keep
 * the door's arch in step with its rectangle: 886 plus half of 136 gives the middle, 954, and 616
 * plus 186 the foot, 802.
 */
const manor = group(
  [
    cut('1200,30! 1180,-10 1220,-60 1200,-110! 1250,-70 1236,-20 1226,30!'),
    cut('1216,26! 1240,-20 1300,-40 1330,-100! 1340,-40 1280,0 1236,28!'),
  ].map((smoke) => put({ x: -112 }, print(smoke, '#8d6a9c', 0.5))),
  sheet(rect(1064, 40, 70, 210), '#a07a66', { lift: 10 }),
  sheet(rect(1054, 30, 90, 26), '#86604f', { lift: 8 }),
  plaster(3, front, honey, [[1190, 640, 40]]),
  within(front, print(rect(560, 372, 770, 70), '#3a1838', 0.35)),
  beam(556, 580, 1250, 580, 24, timber, 8),
  beam(572, 372, 572, 800, 26, timber, 8),
  beam(1232, 372, 1232, 800, 26, timber, 8),
  candleWindow(694, 552),
  candleWindow(930, 552),
  shuttered(1150, 552),
  // Mr. Edgardo keeps an eye on whoever comes.
  opening(catWindow, honey, [
    print(rect(600, 500, 240, 280), { colours: ['#40203a', '#8a4a3c'] }),
    glow(680, 640, 150, '#ffb45e', 0.5),
  ]),
  within(catWindow, put({ x: 712, y: 742, scale: 0.78 }, sittingCat())),
  sheet(rect(612, 738, 200, 18), timber, { lift: 10 }),
  door(5, { x: 886, y: 616, width: 136, height: 186 }, '#7a3f54', '#d9a45f', arch(954, 802, 136, 186, 0.14)),
  shingles(
    6,
    cut('520,392! 640,250 760,70! 900,40 1020,52! 1160,230 1290,394! 1244,378 560,378', 0.35),
    { x: 500, y: 20, width: 900, height: 376 },
    plum,
    46,
  ),
  // She has been standing there for some time.
  glow(852, 200, 230, '#ffc878', 0.4),
  sheet(poly('774,112 930,112 930,290 774,290'), '#472642', { lift: 14 }),
  sheet(arch(852, 270, 124, 156, 0.14), '#c98a4e', { lift: 5, edge: 0.8 }),
  within(
    arch(852, 264, 106, 142, 0.14),
    print(rect(790, 110, 130, 170), { colours: ['#ffe9ac', '#ffd27c', '#f5a552'] }),
    put({ x: 862, y: 268 }, watcher),
  ),
  sheet(rect(780, 262, 146, 14), timber, { lift: 9 }),
  shingles(8, poly('852,22 966,126 738,126'), { x: 730, y: 20, width: 250, height: 110 }, '#6d3d62', 30),
);

/**
 * The stones fill a plain box wider than the slope, so they are cut to its outline. The same
 * points are written twice and must change together.
 */
const cellar = group(
  sheet(poly('1276,800 1300,690 1470,690 1500,800'), '#8d7a78', { lift: 12 }),
  within(
    poly('1276,800 1300,690 1470,690 1500,800'),
    stones(4, { x: 1260, y: 690, width: 260, height: 120 }, '#93807c', 34),
  ),
  door(9, { x: 1316, y: 704, width: 68, height: 96 }, '#5f3a40'),
  door(10, { x: 1386, y: 704, width: 68, height: 96 }, '#56343c'),
);
/**
 * Posts first, then the board that crosses them. The pale note is listed after the writing and
 * covers the ends of some lines.
 */
const sign = group(
  beam(1116, 836, 1116, 660, 15, timber, 10),
  beam(1228, 836, 1228, 660, 15, timber, 10),
  planks(11, cut('1092,690! 1170,676 1252,690! 1250,800! 1172,806 1094,798!', 0.5), '#b98850', {
    from: 690,
    to: 810,
    width: 40,
    lying: true,
  }),
  put({ x: 1128, y: 786, scale: 0.72 }, bottle('round', '#8a4fa3')),
  pen('M1160 712q14-7 30 0t40-2M1164 734h60M1162 754h48M1166 774h30', '#4a2a30', 5, 0.85),
  sheet(poly('1196,742 1262,736 1268,792 1200,798'), '#f2e6cc', { lift: 5 }),
  pen('M1208 756h42M1209 768h38M1210 780h24', '#6a4a50', 3, 0.8),
);

/**
 * Comes after the house on the stage, because the climber and the flower rows at 586 belong on its
 * wall. The path begins at 802 between 900 and 1010, around the door's middle at 954.
 */
const garden = group(
  sheet(ground(4, 800, 8), '#8a9c5c', { lift: 10 }),
  sheet(cut('900,802! 1010,802! 1060,880 1010,960 1120,1090! 720,1090! 800,960 880,880', 0.8), '#d8c096', { lift: 3 }),
  climber(
    31,
    [
      [566, 700, 46],
      [548, 620, 58],
      [590, 540, 74],
      [560, 456, 60],
      [618, 392, 56],
      [690, 360, 40],
      [640, 480, 44],
    ],
    leaf,
    petals,
  ),
  flowers(5, { x: 640, y: 586, width: 240, height: 40, colours: petals, size: 0.6 }),
  flowers(6, { x: 890, y: 586, width: 330, height: 40, colours: petals, size: 0.6 }),
  flowers(8, { x: 400, y: 850, width: 470, height: 110, colours: petals, leaf }),
  cellar,
  sign,
  flowers(9, { x: 1290, y: 900, width: 560, height: 110, colours: petals, leaf }),
  grass(3, 240, 880, 880, 46, '#6f8a4e'),
  grass(4, 1080, 1940, 930, 50, '#64804a'),
);

/**
 * Three trees are listed before the house and stand behind it, the fourth after the garden and
 * stands in front. The lamp at 852, 200 shares its point with the dormer's glow, so move them
 * together.
 */
export const orc_ext = backdrop({
  dark: '#b3a6b6',
  back: sky,
  stage: [
    leafyTree(12, { x: 1660, y: 800, height: 520, colour: '#5a8058' }),
    leafyTree(13, { x: 1850, y: 830, height: 760, colour: '#6d9160' }),
    leafyTree(14, { x: 520, y: 790, height: 760, colour: '#557b56' }),
    manor,
    garden,
    leafyTree(17, { x: 330, y: 880, height: 920, colour: '#4f7654' }),
    fallOfLight(poly('560,480 780,372 700,800 560,800'), '#5a4a78', 0.3),
    lamp(1440, 260, 1000, '#fff6de', 1),
    lamp(852, 200, 420, '#ffd08a', 0.7),
    lamp(900, 900, 900, '#fff0d0', 0.7),
    dust(2, 820, 420, 500, 60, '#fff6d8'),
  ],
  front: [
    sheet(foliage(25, -60, 120, 250, 190, 60), '#26352f'),
    sheet(foliage(26, -90, 420, 200, 230, 60), '#1f2c2a'),
    sheet(hedge(24, 1560, 1960, 1000, 120, 40), '#2b3a34'),
  ],
});
