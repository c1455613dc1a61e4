/*
 * Paints a sunny street with a walled gate, a fountain, two guards and houses on both sides.
 * Fountain, guards, halberd and awning are drawn around their own origin and moved into place with
 * put, while sky and gate already use scene coordinates. Small builders make what repeats or
 * varies, such as bunting and flower boxes. The exported backdrop puts everything in order, far
 * things first, light and shadow near the end.
 */
import { CAT } from '../../kit/cat';
import { type Point, cut, oval, poly, rect, ribbon, stroke } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { leafyTree } from '../../kit/garden';
import { arch, opening } from '../../kit/house';
import { dust, fallOfLight, glow, lamp, mist } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { cobbles, house, skyline } from '../../kit/town';

// The nobles' street of Feline at noon: chalk, terracotta and a cat over every gate.

const chalk = '#e4d5bd';
/**
 * Shared by two roofs, the disc over the gate, the guards' plumes and one pennant in four.
 */
const terracotta = '#b4573a';

/**
 * A mist follows each skyline, so the farther one lies under both and looks paler. The last
 * gradient colour is given twice to keep the lower sky even.
 */
const sky = group(
  print('M0 0h1920v1080H0Z', { colours: ['#5f97a8', '#a3c4bd', '#f3dfb6', '#f3dfb6'] }),
  glow(760, 250, 700, '#fff0c4', 0.8),
  sheet(cut('1130,150! 1200,124 1260,132 1310,108 1390,118 1500,148! 1300,160', 0.8), '#f6e9d0', { lift: 4 }),
  sheet(cut('420,110! 470,92 540,98 600,112 680,116! 540,126', 0.8), '#f6e9d0', { lift: 4 }),
  sheet(skyline(5, 520, 60), '#c9b49c', { lift: 6 }),
  mist(520, 100, '#f3dfb6', 0.7),
  sheet(skyline(8, 590, 90), '#b98d72', { lift: 6 }),
  mist(640, 80, '#f3dfb6', 0.5),
);

/**
 * The garden behind the arch is painted larger than the hole, from x 1460 to 1720 against 1467 to
 * 1677, so no gap shows at its edges.
 */
const wall = '#d9c4a6';
/** Whoever lives behind it has two men to open it. */
const gate = group(
  [0, 1, 2, 3, 4, 5].map((i) => sheet(rect(1394 + i * 72, 104, 42, 60), wall, { lift: 8 })),
  sheet(rect(1400, 150, 420, 640), wall, { lift: 16 }),
  sheet(poly('1380,148 1840,148 1824,180 1396,180'), chalk, { lift: 10 }),
  opening(
    arch(1572, 790, 210, 440, 0.04),
    wall,
    [
      print(rect(1460, 330, 260, 470), { colours: ['#b9d0c6', '#f6e6c0', '#e8c996'] }),
      leafyTree(9, { x: 1580, y: 700, height: 230, colour: '#8aa068' }),
      mist(640, 60, '#f3dfb6', 0.6),
    ],
    22,
  ),
  sheet(oval(1572, 270, 54), terracotta, { lift: 7 }),
  put({ x: 1566, y: 306, scale: 0.42 }, sheet(CAT, chalk, { lift: 3 })),
);

/**
 * The origin lies on the ground in the middle, and up is negative. Side mirrors the jet: it leaves
 * the upper bowl at 56 and lands at 92, within the water below.
 */
const fountain = group(
  sheet(cut('-130,0! -150,-50! 150,-50! 130,0! 60,14 -60,14', 0.5), '#cbb79c', { lift: 12 }),
  print(cut('-140,-50! 0,-66 140,-50! 0,-38'), '#6f9fa6'),
  sheet(poly('-20,-52 20,-52 14,-150 -14,-150'), '#d8c5a8', { lift: 8 }),
  sheet(cut('-64,-150! 64,-150! 40,-124 -40,-124'), '#cbb79c', { lift: 8 }),
  put({ y: -154, scale: 0.72 }, sheet(CAT, '#8a6a5c', { lift: 8 })),
  [-1, 1].map((side) => pen(`M${side * 56} -146Q${side * 86} -130 ${side * 92} -58`, '#d9ecec', 4, 0.8)),
);

const awning = (colour: string) => {
  // One outline serves twice, as the sheet and as the clip for stripes that run on to y 100, past
  // its edge at 84.
  const cloth = poly('0,0 230,0 256,84 -26,84');
  // Five bands, 46 wide at the top and 56 at the foot; 0, 2 and 4 are coloured and the chalk shows
  // between them. The scallops use the same i and the same foot, so band 1, from 30 to 86, ends in
  // a chalk scallop.
  return group(
    sheet(cloth, chalk, { lift: 16 }),
    within(
      cloth,
      [0, 2, 4].map((i) =>
        print(
          poly([
            [i * 46, 0],
            [i * 46 + 46, 0],
            [i * 56 + 30, 100],
            [i * 56 - 26, 100],
          ]),
          colour,
        ),
      ),
    ),
    [0, 1, 2, 3, 4].map((i) =>
      sheet(
        cut(`${i * 56 - 26},82! ${i * 56 + 30},82! ${i * 56 + 24},104 ${i * 56 + 2},112 ${i * 56 - 20},104`),
        i % 2 ? chalk : colour,
        { lift: 6 },
      ),
    ),
  );
};

/** Bunting from one house to another, for whatever the nobles are pleased about today. */
const bunting = (from: Point, to: Point, sag: number, size: number) => {
  // A straight line plus a parabola that is 0 at both ends and equals sag in the middle. From 520,
  // 176 to 1420, 150 with sag 30, the middle lies at 970, 193.
  const at = (part: number): Point => [
    from[0] + (to[0] - from[0]) * part,
    from[1] + (to[1] - from[1]) * part + sag * 4 * part * (1 - part),
  ];
  // 900 units at size 44 give 900 / 59.4, rounded to 15 pennants. The ends must run from left to
  // right: a negative count leaves only the string.
  const count = Math.round((to[0] - from[0]) / (size * 1.35));
  return group(
    pen(stroke([0, 0.25, 0.5, 0.75, 1].map((part) => at(part).join(',')).join(' '), 1), '#5a3f42', 3),
    Array.from({ length: count }, (_, i) => {
      // The middle of its own section, so the first of 15 hangs at 550, 179 and not on the knot.
      const [x, y] = at((i + 0.5) / count);
      // The slope of the string across this section, in radians, times 50. Full degrees would need
      // about 57.3, so a pennant tilts slightly less than its string: about 4.8 instead of 5.5 for
      // the first.
      const turn = Math.atan2(at((i + 1) / count)[1] - at(i / count)[1], (to[0] - from[0]) / count) * 50;
      return put(
        { x, y, turn },
        sheet(
          cut(`${-size / 2},-2! ${size / 2},-2! ${size * 0.1},${size * 1.2}!`, 0.6),
          [terracotta, '#f2e4c8', '#4f7f88', '#d8a04c'][i % 4]!,
          { lift: 9, edge: 0.6 },
        ),
      );
    }),
  );
};

/** Flowers on a sill that nobody may pick. */
const flowerBox = (seed: number, x: number, y: number, wide: number) => {
  // One dice is rolled in sequence for heights, colours and blossoms, so an extra roll changes
  // what the later plants get.
  const dice = new Dice(seed);
  // The box comes last and hides the feet of the plants.
  return group(
    Array.from({ length: Math.round(wide / 13) }, (_, i) => {
      const [left, up] = [x + 8 + i * 13, y - dice.roll(6, 24)];
      return [
        sheet(
          cut(`${left - 9},${y}! ${left - 12},${up + 6} ${left},${up - 6} ${left + 12},${up + 8} ${left + 9},${y}!`),
          dice.pick(['#6a8450', '#7f9a5a', '#56704a']),
          { lift: 4 },
        ),
        dice.roll() < 0.7 &&
          sheet(oval(left, up, dice.roll(6, 9)), dice.pick(['#d8503c', '#f0a04c', '#f2e4c8', '#c8405a']), {
            lift: 4,
            edge: 0.7,
          }),
      ];
    }),
    sheet(rect(x, y - 4, wide, 20), '#8a5440', { lift: 9, edge: 0.6 }),
  );
};

/**
 * It shares the guard's origin: at the height of his hand, 102 up, the shaft passes x 48, where
 * the hand is. Listed before him, it ends up in his grip.
 */
const halberd = group(
  sheet(ribbon('50,0 46,-250', '7'), '#5a3a34', { lift: 6 }),
  sheet(cut('36,-240! 46,-300! 56,-240! 82,-226 72,-192! 46,-204!', 0.6), '#77838f', { lift: 6, edge: 0.8 }),
);
/** One of the polished guards, 200 high. He has been told not to blink. */
const polished = group(
  [-14, 14].map((x) => sheet(ribbon(`${x},-84 ${x * 1.1},0`, '24 17'), '#3c2c40', { lift: 5 })),
  sheet(cut('-36,-166! -14,-178 14,-178 36,-166! 42,-120 34,-64! -34,-64! -42,-120'), '#8f3c30', {
    lift: 8,
    edge: 0.6,
  }),
  sheet(cut('-25,-166! 25,-166! 29,-116 0,-96 -29,-116'), '#94a2b0', { lift: 6, edge: 0.9 }),
  print(cut('4,-166! 25,-166! 29,-116 0,-96!'), '#566478', 0.8),
  put({ x: 0, y: -118, scale: 0.13 }, print(CAT, '#e8c070')),
  sheet(ribbon('31,-160 56,-130 48,-104', '19 15 11'), '#7f8d9c', { lift: 6, edge: 0.9 }),
  sheet(oval(48, -102, 7), '#c08a68', { lift: 4 }),
  sheet(ribbon('-31,-160 -47,-124 -38,-84', '19 15 11'), '#94a2b0', { lift: 6, edge: 0.9 }),
  sheet(cut('-17,-180! -19,-206 0,-216 19,-206 17,-180! 10,-166 -10,-166'), '#d09a78', { lift: 5 }),
  print(cut('4,-212! 19,-206 17,-180! 10,-166 2,-166!'), '#8a5448', 0.5),
  // Eyes front, and a moustache that has passed inspection.
  [-8, 8].map((x) => [print(oval(x, -191, 4, 2.8), '#f4e8d8'), print(oval(x + 0.6, -191, 2), '#2a1a24')]),
  sheet(cut('-3,-192! 3,-192! 5,-182! -4,-182!'), '#d8a684', { lift: 2 }),
  print(cut('0,-182! 10,-181 18,-186! 12,-174 0,-177! -12,-174 -18,-186! -10,-181'), '#4a2a24'),
  sheet(cut('-27,-195! -22,-222 0,-234 22,-222 27,-195! 0,-203'), '#94a2b0', { lift: 6, edge: 0.9 }),
  print(cut('5,-233! 22,-222 27,-195! 8,-202!'), '#566478', 0.8),
  sheet(ribbon('0,-230 -10,-256 -36,-252', '6 14 0'), terracotta, { lift: 5 }),
);

/**
 * The two nearest houses run off the frame on either side and come after the first bunting. The
 * second is strung between them, so it has to follow both. The orange cat sits on the upper edge
 * of the awning at y 520 and must be listed after it.
 */
export const fel_street = backdrop({
  dark: '#b4a8b4',
  back: sky,
  stage: [
    cobbles(3, 650, '#c9b497'),
    put({ x: 1240, y: 752, scale: 0.95 }, fountain),
    house(11, {
      x: 470,
      y: 300,
      width: 260,
      height: 385,
      wall: '#dcc7a8',
      roof: terracotta,
      gable: 190,
      windows: [2, 3],
      door: '#6a4038',
    }),
    house(13, {
      x: 170,
      y: 190,
      width: 370,
      height: 560,
      wall: chalk,
      roof: '#9c4a34',
      gable: 300,
      windows: [3, 3],
      door: '#4c5d6c',
      timber: '#8d6a54',
    }),
    gate,
    put({ x: 246, y: 520, scale: 0.95 }, awning('#9d3f34')),
    put({ x: 1530, y: 830, scale: 1.56 }, polished),
    put({ x: 1712, y: 830, scale: 1.56 }, halberd, polished),
    flowerBox(5, 192, 320, 84),
    flowerBox(6, 438, 320, 80),
    // The cats of Feline sit where they like.
    put({ x: 408, y: 520, scale: 0.5, stretch: -1 }, sheet(CAT, '#c8763c', { lift: 8, edge: 0.7 })),
    bunting([520, 176], [1420, 150], 30, 44),
    house(15, {
      x: -230,
      y: 60,
      width: 430,
      height: 800,
      wall: '#cdb598',
      roof: terracotta,
      gable: 300,
      windows: [3, 3],
      timber: '#7d5c4a',
    }),
    house(16, {
      x: 1740,
      y: 40,
      width: 430,
      height: 840,
      wall: '#b99f88',
      roof: '#8c4432',
      gable: 300,
      windows: [3, 3],
    }),
    bunting([196, 60], [1760, 20], 84, 78),
    lamp(900, 260, 1500, '#fff2d0', 1),
    lamp(1360, 420, 1000, '#ffeac4', 0.9),
    fallOfLight(poly('-20,700 420,690 760,1100 -20,1100'), '#4a3c6a', 0.5),
    lamp(420, 420, 620, '#ffe6b4', 0.8),
    // Noon leans between the houses: their shadows are slanting and blue.
    fallOfLight(poly('-20,-20 176,-20 176,150 330,420 330,760 -20,760'), '#6a68b0', 0.42),
    fallOfLight(poly('540,300 590,300 660,470 660,690 540,690'), '#6a68b0', 0.42),
    dust(7, 940, 420, 460, 60, '#fff4d0'),
  ],
});
