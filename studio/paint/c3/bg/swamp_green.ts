import { cut, oval, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { foliage } from '../../kit/garden';
import { glow, lamp, mist } from '../../kit/light';
import { drained } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, print, put, sheet, within } from '../../kit/sheet';
import { fishersRest } from './swamp_fish';
import { halfBow, heron, holedTrunk, mire, reeds, weed } from '../../kit/swamp';
import { bareTree } from '../../kit/trees';

// No way leads through it. Jasper is right about the hole: they have been past this tree before.

const hole = [500, 282] as const;
const tones = { water: '#26322e', weed: '#8f9f42', shine: '#f4f6cc' };

const sky = group(
  print(rect(0, 0, 1920, 1080), { colours: ['#7f9a72', '#b4c088', '#e2e2a8', '#c8cc90'], to: [0, 0.5] }),
  glow(...hole, 760, '#f4fac0', 0.5),
  sheet(
    [180, 330, 700, 860, 1010, 1130, 1290, 1420, 1600, 1760]
      .map((x, i) =>
        bareTree(i + 30, { x, y: 446, height: 300 + (i % 3) * 60, thick: 12, lean: (i % 5) * 4 - 8, forks: 4 }),
      )
      .join(''),
    '#aab784',
    { lift: 4 },
  ),
  mist(430, 90, '#e8e8b8', 0.75),
);

const sun = (fade: (...pieces: Pieces[]) => Piece) =>
  group(glow(...hole, 150, '#fbffd8', 0.5), fade(print(oval(hole[0] + 2, hole[1] + 14, 46), '#ffffff')));

const swamp = (before: Pieces = []) =>
  group(
    sheet(
      [
        bareTree(52, { x: 236, y: 470, height: 460, thick: 26, lean: 9, forks: 5 }),
        bareTree(57, { x: 770, y: 466, height: 400, thick: 20, lean: -10, forks: 5 }),
      ].join(''),
      '#869868',
      { lift: 7 },
    ),
    mist(462, 50, '#dfe2ac', 0.6),
    mire(4, 456, hole[0], tones),
    mist(452, 40, '#e4e8b4', 0.75),
    sheet(bareTree(61, { x: 1716, y: 540, height: 760, thick: 62, lean: -7, forks: 5 }), '#66714e', {
      lift: 14,
      edge: 0.6,
    }),
    weed(3, 1616, 1836, 556, 10, '#93a446'),
    // Moss hangs from what is left of its boughs.
    sheet(
      ribbon('500,150 620,96 700,70 790,80 860,40', '70 48 30 18 0') + ribbon('700,76 740,30 744,-20', '18 12 6'),
      '#5f6a48',
      {
        lift: 12,
        edge: 0.6,
      },
    ),
    [
      [650, 92, 70],
      [700, 80, 120],
      [760, 84, 64],
      [800, 74, 90],
    ].map(([x, y, long]) =>
      sheet(ribbon(`${x},${y} ${x! + 5},${y! + long! * 0.6} ${x! - 3},${y! + long!}`, '16 13 0'), '#8a9a50', {
        lift: 5,
      }),
    ),
    holedTrunk(6, { x: 500, y: 540, wide: 236, colour: '#767a56', lean: -26, hole: [...hole, 66, 86] }),
    weed(5, 330, 700, 566, 11, '#93a446'),
    before,
    reeds(7, { x: 1600, y: 640, width: 330, height: 250 }, 26, '#7f9146', -0.1),
    reeds(8, { x: -20, y: 640, width: 240, height: 230 }, 20, '#7f9146', 0.1),
    weed(12, -40, 260, 644, 15, '#93a446'),
    weed(13, 1570, 1960, 644, 15, '#93a446'),
    lamp(...hole, 1100, '#fbffdc', 1),
    lamp(1100, 500, 1000, '#eef4c0', 0.7),
    lamp(1500, 900, 900, '#dfe8b0', 0.4),
  );

/** They hang in the air where the heron stood. */
const drops = [
  [640, 444, 9],
  [668, 484, 13],
  [700, 436, 7],
  [716, 514, 10],
  [620, 514, 8],
  [756, 474, 12],
  [790, 544, 8],
  [580, 564, 12],
  [662, 564, 9],
  [1240, 544, 11],
  [1290, 494, 8],
  [1330, 564, 14],
];

const bushes = sheet(foliage(25, -60, 1060, 330, 150, 50) + foliage(26, 1960, 1050, 330, 170, 50), '#3c4a34');
const dark = '#8c9c80';

export const swamp_green = backdrop({ dark, back: [sky, sun(group)], stage: swamp(), front: bushes });

/** Where everything runs to when she runs. */
const end = [960, 350] as const;
/** Long thin sheets that fly past, as far from the middle as `near` to `far`. */
const streaks = (
  seed: number,
  count: number,
  near: number,
  far: number,
  wide: number,
  colours: readonly string[],
  from = 0,
  to = 1,
) => {
  const dice = new Dice(seed);
  return Array.from({ length: count }, (_, i) => {
    const angle = (from + ((i + dice.roll()) / count) * (to - from)) * Math.PI * 2;
    const [a, b] = [near * dice.roll(0.8, 1.5), far * dice.roll(0.8, 1.3)];
    const at = (out: number) => `${end[0] + Math.cos(angle) * out * 1.3},${end[1] + Math.sin(angle) * out}`;
    return sheet(
      ribbon(`${at(a)} ${at((a + b) / 2)} ${at(b)}`, `0 ${wide * dice.roll(0.4, 1)} ${wide * 1.6}`),
      dice.pick(colours),
      {
        lift: 5,
        edge: 0.4,
      },
    );
  });
};
/** The trees turn into one tree: each stands where it was, and where it is, and where it will be. */
const passing = (side: number, x: number, wide: number, colour: string) =>
  Array.from({ length: 7 }, (_, i) => {
    const at = end[0] + side * (x + (i - 6) * wide * 0.55);
    const trunk = ribbon(
      `${at + side * wide * 1.5},-60 ${at + side * wide * 0.2},240 ${at + side * wide * 0.1},${360 + x * 0.16} ${at + side * wide * 0.9},${440 + x * 0.34}`,
      `${wide * 1.1} ${wide} ${wide} ${wide * 1.9}`,
    );
    if (i < 6) return print(trunk, colour, 0.07 + i * 0.05);
    const [foot, low] = [at + side * wide * 0.9, 436 + x * 0.34];
    return group(
      within(rect(-100, -100, 2120, low + 104), sheet(trunk, colour, { lift: 16, edge: 0.6 })),
      weed(x, foot - wide * 1.7, foot + wide * 1.8, low, wide * 0.26, '#8f9f42'),
    );
  });

export const swamp_green_b = backdrop({
  dark: '#96a488',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#7f9a72', '#b4c088', '#eceeb8', '#a4ac60', '#6f7f3a'], to: [0, 0.75] }),
    glow(...end, 620, '#fbffdc', 0.9, 400),
  ],
  stage: [
    streaks(3, 46, 260, 1300, 30, ['#7f9a5c', '#9fb070', '#6a8052', '#c4cc90'], 0.5, 1),
    streaks(4, 48, 120, 1300, 60, ['#8f9f42', '#7a8c3c', '#26322e', '#a6b454', '#34443a'], 0.01, 0.49),
    passing(-1, 300, 34, '#869868'),
    passing(1, 260, 30, '#869868'),
    passing(1, 520, 70, '#6f7c56'),
    passing(-1, 640, 96, '#66714e'),
    passing(1, 900, 150, '#55603f'),
    passing(-1, 1000, 160, '#4d583c'),
    streaks(5, 16, 520, 1500, 22, ['#f4f6cc', '#dfe8b0'], 0, 1),
    // She is faster than what she startles.
    put({ x: 610, y: 312, scale: 0.95, turn: -6 }, heron),
    drops.map(([x, y, size]) =>
      sheet(
        cut(
          `${x},${y! - size! * 1.7}! ${x! + size!},${y! + size! * 0.3} ${x},${y! + size! * 1.2} ${x! - size!},${y! + size! * 0.3}`,
          0.95,
        ),
        '#eaf4dc',
        {
          lift: 8,
          edge: 1,
        },
      ),
    ),
    lamp(...end, 1100, '#fbffdc', 1),
    lamp(960, 900, 1100, '#eef4c0', 0.5),
  ],
});

/** Only the hole has kept its colour, and something looks out of it. */
export const swamp_amu = backdrop({
  dark: '#8c8c90',
  back: [
    drained(sky),
    glow(...hole, 260, '#c8f03c', 0.9),
    print(oval(...hole, 90, 110), '#b8e63a'),
    print(
      cut(
        `${hole[0]},${hole[1] - 74}! ${hole[0] + 17},${hole[1]} ${hole[0]},${hole[1] + 74}! ${hole[0] - 17},${hole[1]}`,
        0.9,
      ),
      '#26320c',
    ),
  ],
  stage: [drained(swamp()), glow(...hole, 240, '#b4e82c', 0.5)],
  front: drained(bushes),
});

/** Somebody has turned him over. */
export const swamp_green_fish = backdrop({
  dark,
  back: [sky, sun(group)],
  stage: swamp([
    put({ x: 700, y: 584, turn: -12, scale: 0.9 }, halfBow),
    reeds(11, { x: 620, y: 604, width: 190, height: 170 }, 14, '#8a9c4a', 0.14),
    fishersRest,
    weed(10, 1300, 1560, 618, 10, '#93a446'),
  ]),
  front: bushes,
});
