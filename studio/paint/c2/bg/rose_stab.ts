/*
 * Makes the picture of the blow and a separate layer of blood to lie over a scene. The picture
 * tilts the prison gate, dims it with a red sheet and tears four ragged stars over it around one
 * point, with the struck arm on top. The blood layer has no background, only torn corners and
 * drops.
 */
import { hand } from '../../kit/figure/arm';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { cloth } from '../../kit/figure/cloth';
import { lamp } from '../../kit/light';
import { splash } from '../../kit/outpost';
import { morning, prisonGate } from '../../kit/prison_gate';
import { backdrop, toplayer } from '../../kit/scene';
import { group, print, put, sheet } from '../../kit/sheet';

// One stroke, and it went through the day as well.

const red = '#b3262c';
/** What it feels like: red paper, torn in all directions from one place. */
const burst = (seed: number, count: number, near: number, far: number) => {
  const dice = new Dice(seed);
  // Every round gives two corners, a tip and the notch after it, so a count of 17 makes a shape of
  // 34 corners.
  const points = Array.from({ length: count }, (_, i) => {
    const way = (part: number, out: number) => {
      // Angles are counted in steps of one count-th of the circle. A tip strays at most 0.16 of a
      // step and a notch lies between 0.38 and 0.62, so the corners keep their order and the edge
      // never crosses itself.
      const angle = ((i + part) / count) * Math.PI * 2;
      // All bursts share the centre 466,520, near the wound, and are a quarter wider than high.
      return `${466 + Math.cos(angle) * out * 1.25},${520 + Math.sin(angle) * out}`;
    };
    // The four rolls are taken in this order, so swapping them reshapes every burst. With near 330
    // and far 1120, notches fall between 264 and 396 and tips between about 694 and 1456.
    return `${way(dice.roll(-0.16, 0.16), far * dice.roll(0.62, 1.3))} ${way(0.5 + dice.roll(-0.12, 0.12), near * dice.roll(0.8, 1.2))}`;
  });
  return poly(points.join(' '));
};

const skin = '#ecc6a8';

/** My arm. It was whole a moment ago. */
const arm = group(
  put({ x: 476, y: 452, turn: 10, scale: 1.7, stretch: -1 }, hand('lay', skin)),
  cloth(cut('418,470! 470,440 534,462! 560,620 570,800 560,1120! 250,1120! 300,860 380,640', 0.8), '#e4d8bc', {
    folds: ['440,520 420,640 380,800', '530,520 520,660 500,820'],
    lights: ['410,560 370,700 330,860'],
    lift: 18,
    edge: 0.8,
  }),
  sheet(cut('408,452! 470,430 544,448! 548,494 480,486 410,504!', 0.8), '#f2e8d0', { lift: 8, edge: 0.8 }),
  put({ x: 440, y: 590, scale: 1.15, turn: 8 }, splash(6, red)),
  // Hers is round my wrist, and knows what it is doing.
  sheet(ribbon('590,478 700,520 860,640', '84 110 150'), '#5c7c9c', { lift: 16, edge: 0.8 }),
  sheet(ribbon('572,440 606,520', '34 34'), '#e8e6ee', { lift: 8, edge: 0.8 }),
  put({ x: 596, y: 478, turn: -82, scale: 1.5 }, hand('hold', '#e6b898')),
);

/**
 * The bursts go from largest to smallest; the other way round, the dark one would bury the bright
 * ones.
 */
export const rose_stab_base = backdrop({
  dark: '#b09098',
  back: morning,
  stage: [
    put({ x: -120, y: 90, turn: -7, scale: 1.12 }, prisonGate),
    print(rect(-20, -20, 1960, 1120), '#7a2c48', 0.5),
    sheet(burst(3, 17, 330, 1120), '#8c1a2c', { lift: 24, edge: 0.5 }),
    sheet(burst(8, 15, 250, 800), '#c62a30', { lift: 20, edge: 0.6 }),
    sheet(burst(5, 14, 190, 500), '#ee6a4e', { lift: 16, edge: 0.7 }),
    sheet(burst(12, 13, 140, 330), '#f7b264', { lift: 14, edge: 0.9 }),
    arm,
    lamp(300, 200, 1500, '#fff0dc', 1),
    lamp(1500, 200, 900, '#ffe0d0', 0.6),
  ],
});

/** Blood in the air, between us and whatever it comes from: large at the edges, and nothing where faces are. */
const flown = [
  [70, 210, 30, 34],
  [178, 330, 19, 48],
  [250, 196, 13, 40],
  [86, 470, 22, 66],
  [330, 420, 10, 62],
  [300, 560, 16, 74],
  [420, 250, 8, 52],
  [1850, 230, 27, -36],
  [1742, 170, 15, -44],
  [1690, 330, 20, -58],
  [1560, 214, 9, -50],
  [1590, 470, 12, -70],
  [1800, 520, 24, -78],
  [1480, 340, 7, -60],
].map(([x, y, size, turn]) =>
  put(
    { x, y, turn },
    sheet(
      cut(`0,${-size! * 2.6}! ${size! * 0.8},${size! * 0.2} 0,${size! * 1.2} ${size! * -0.8},${size! * 0.2}`, 0.9),
      red,
      {
        lift: 12,
        edge: 0.5,
      },
    ),
  ),
);

/**
 * The drops keep to x 420 and less or 1480 and more, which leaves the middle free. One of size 30
 * is 48 wide and 114 long.
 */
export const blood_overlay = toplayer({
  dark: '#f0dcd8',
  stage: [
    sheet(poly('-20,-20 300,-20 210,120 150,96 120,170 60,140 -20,300'), '#8c1a2c', { lift: 18, edge: 0.5 }),
    sheet(poly('1940,-20 1600,-20 1704,110 1770,92 1800,180 1866,140 1940,320'), '#8c1a2c', { lift: 18, edge: 0.5 }),
    flown,
    lamp(960, 300, 1400, '#fff4e8', 1),
  ],
});
