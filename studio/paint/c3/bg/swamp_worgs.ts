/*
 * Builds the pictures of a forest edge where worgs break out of a thicket. land makes the shared
 * scene from back to front and takes what happens as middle; burst fills that with torn bushes and
 * whatever worgs it is given. The jump is split: swamp_worgs_4 is the scene left behind,
 * swamp_worgs_over the leaping pack, and swamp_worgs_merged renders both with the same order and
 * lays the second over the first. swamp_worgs_3 is composed without land.
 */
import sharp from 'sharp';
import type { Recipe } from '../../../order';
import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { grass } from '../../kit/garden';
import { ground } from '../../kit/land';
import { glow, lamp, mist } from '../../kit/light';
import { firs, tracks, turf } from '../../kit/outpost';
import { backdrop, toplayer } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';
import { leafEdge, leaves } from '../../kit/wood';
import { facingWorg, leapingWorg, prowlingWorg, spatter } from '../../kit/worgs';

// Where the forest ends and the swamp begins. The path goes into the bushes, and something has gone in before us.

type Tones = readonly [Colour, Colour, Colour];
const sick: Tones = ['#44603c', '#5f7f42', '#8ba650'];
const dark = '#a4b08e';
const mud = '#4b4c38';

const sun = group(
  print(rect(0, 0, 1920, 1080), { colours: ['#84a262', '#b4c882', '#eef3c6', '#dbe5ae', '#b0c080'] }),
  glow(600, 260, 860, '#fcffe4', 0.9),
  print(oval(560, 222, 48), '#ffffff'),
);

/** Reeds along `y`, some with their brown heads. Where something ran through them, they hang. */
function reeds(seed: number, from: number, to: number, y: number, height: number, colour: Colour, broken = 0): Piece {
  const dice = new Dice(seed);
  const stems: Pieces[] = [];
  // The step is a share of height, 6.5 to 15.6 for reeds 130 high, so height must be above 0 or
  // the loop would not end.
  for (let x = from; x < to; x += dice.roll(0.05, 0.12) * height) {
    const [high, lean] = [height * dice.roll(0.6, 1.1), height * dice.roll(-0.12, 0.16)];
    const [wide, tone] = [height * 0.032, dice.roll() < 0.5 ? colour : darker(colour, 0.16)];
    // This roll is made even when broken is 0. A snapped stem then takes three more rolls and an
    // upright one a single roll, so changing broken also rearranges the stems that follow.
    if (dice.roll() < broken) {
      // The stem snaps at 0.3 to 0.5 of its height and the rest falls to one side. With high at
      // 200 the tip lands 84 to the side, between 12 above and 48 below the knee.
      const [kx, ky] = [x + lean * 0.5, y - high * dice.roll(0.3, 0.5)];
      const way = dice.roll() < 0.5 ? -1 : 1;
      const low = ky + high * dice.roll(-0.06, 0.24);
      stems.push(
        sheet(
          ribbon(`${x},${y} ${kx},${ky}`, `${wide} ${wide}`) +
            poly(`${kx - wide / 2},${ky} ${kx + wide / 2},${ky - wide} ${kx + way * high * 0.42},${low}`),
          lighter(tone, 0.1),
          { lift: 4, edge: 0.5 },
        ),
      );
      continue;
    }
    stems.push(
      sheet(
        ribbon(`${x},${y} ${x + lean * 0.4},${y - high * 0.5} ${x + lean},${y - high}`, `${wide} ${wide} 0`),
        tone,
        {
          lift: 4,
          edge: 0.4,
        },
      ),
      dice.roll() < 0.22 &&
        sheet(ribbon(`${x + lean * 0.72},${y - high * 0.76} ${x + lean},${y - high}`, `${wide * 2.6}`), '#6b4a34', {
          lift: 4,
          edge: 0.6,
        }),
    );
  }
  return group(stems);
}

/** A dead tree, its moss hanging straight down. */
function deadTree(seed: number, x: number, y: number, height: number, thick: number, bark: Colour, lean = 0): Piece {
  const dice = new Dice(seed);
  return group(
    sheet(bareTree(seed, { x, y, height, thick, lean, spread: 1.1, forks: 5 }), bark, { lift: 12, edge: 0.7 }),
    Array.from({ length: 9 }, () => {
      // The strands are scattered without regard to where the branches are. One may start at 0.5
      // of the height and hang 0.24, so they all end at least 0.26 above the foot, about 224 on a
      // tree of 860.
      const [mx, my, long] = [
        x + dice.roll(-0.26, 0.26) * height,
        y - height * dice.roll(0.5, 0.86),
        height * dice.roll(0.1, 0.24),
      ];
      return sheet(
        ribbon(`${mx},${my} ${mx + 3},${my + long * 0.5} ${mx - 2},${my + long}`, `${thick * 0.3} ${thick * 0.24} 0`),
        dice.roll() < 0.5 ? '#7d9250' : '#93a65e',
        { lift: 4 },
      );
    }),
  );
}

/**
 * lean moves only the upper points; the feet stay where they are. The leaf box is 40 wider on each
 * side to hold that shift, which suits the -40 and 44 used in torn. The outline runs 20 beneath y
 * so that the ground laid on later overlaps it.
 */
const bush = (seed: number, x: number, y: number, wide: number, high: number, tones = sick, lean = 0) =>
  put(
    { x, y },
    leaves(
      seed,
      cut(
        `${-wide / 2},20! ${leafEdge(seed, `${-wide / 2},0 ${-wide * 0.48 + lean},${-high * 0.6} ${-wide * 0.2 + lean},${-high * 0.94} ${wide * 0.12 + lean},${-high} ${wide * 0.42 + lean},${-high * 0.66} ${wide / 2},0`, 20)} ${wide / 2},20!`,
      ),
      { x: -wide / 2 - 40, y: -high, width: wide + 80, height: high },
      tones,
      50,
    ),
  );

/** A hole in the bushes as high as a calf. Something breathes in there. */
const hole = cut(`-96,16! ${leafEdge(8, '-96,10 -112,-90 -84,-170 0,-204 84,-170 112,-90 96,10', 20)} 96,16!`);
/** It breathes out, and the air is cold. */
const breath = (() => {
  const dice = new Dice(7);
  return group(
    Array.from({ length: 34 }, (_, i) => {
      // Dividing by 33 lets the last of the 34 puffs reach exactly 1: from -30, -74 the breath
      // drifts to 240, -204, while size grows from 12 to 46 and the last argument of print falls
      // from 0.3 to 0.08.
      const part = i / 33;
      const [x, y] = [-30 + part * 270, -74 - part ** 1.3 * 130];
      const size = 12 + part * 34;
      return print(
        oval(x + dice.roll(-0.4, 0.4) * size, y + dice.roll(-0.5, 0.5) * size, size * 1.5, size * 0.7),
        '#eef6da',
        0.3 - part * 0.22,
      );
    }),
  );
})();
/**
 * Only the twigs are clipped to the hole; the breath comes after them, unclipped, so that it can
 * drift out over the leaves.
 */
const thicket = group(
  bush(31, 960, 604, 620, 330),
  put(
    { x: 968, y: 600 },
    print(hole, { colours: ['#1b2320', '#121417'] }),
    within(hole, pen('M-110-150L-20-96L10-20M110-170L50-120L34-50M-90-40L-40-60', '#36452f', 7)),
    breath,
  ),
);

/** What is left of them. */
const torn = group(
  bush(32, 700, 606, 260, 250, sick, -40),
  bush(33, 1236, 606, 270, 230, sick, 44),
  sheet(
    ribbon('800,606 830,520 900,470', '15 11 0') +
      ribbon('824,540 800,470 826,420', '10 7 0') +
      ribbon('1130,606 1108,530 1060,494', '14 10 0') +
      ribbon('1116,556 1150,490 1130,440', '10 7 0'),
    '#55583c',
    { lift: 6, edge: 0.7 },
  ),
);
const flying = (seed: number, count: number) => {
  const dice = new Dice(seed);
  return Array.from({ length: count }, () => {
    // With y growing downwards, 0.95π to 2.05π is the upper half and 9° below the level on either
    // side. The distance starts at 210, which leaves room in the middle for the worg.
    const [angle, away] = [dice.roll(Math.PI * 0.95, Math.PI * 2.05), dice.roll(210, 500)];
    return put(
      {
        x: 966 + Math.cos(angle) * away * 1.25,
        y: 540 + Math.sin(angle) * away * 0.86,
        turn: dice.roll(0, 360),
        scale: dice.roll(0.7, 1.5),
      },
      sheet(cut('0,-16! 9,-4 7,8 0,18! -7,8 -9,-4', 0.9), dice.pick(sick), { lift: 6, edge: 0.7 }),
    );
  });
};

/** A frog that has stopped croaking and looks to the right, 110 long. */
const frog = group(
  print(oval(0, 4, 62, 8), '#1d2a1c', 0.4),
  sheet(
    cut('-52,2! -58,-26 -30,-50 8,-66! 12,-80 28,-84 40,-74 42,-64! 58,-56 60,-48! 44,-34 34,-16 30,0!', 0.9),
    '#a9c244',
    {
      lift: 6,
      edge: 0.9,
    },
  ),
  print(cut('60,-48! 44,-34 34,-16 30,0! 6,-2 20,-28 34,-42', 0.9), '#e6e8a8'),
  sheet(cut('-58,2! -64,-24 -40,-40 -12,-28 -16,-10 4,-2! 12,5 -50,6!', 0.9), '#7f9c34', { lift: 5, edge: 0.8 }),
  sheet(ribbon('22,-26 30,-10 26,2 42,4', '13 9 8 5'), '#7f9c34', { lift: 4, edge: 0.7 }),
  print(oval(27, -72, 8, 9), '#f6f0b0'),
  print(oval(30, -72, 4, 6), '#15181a'),
  pen('M58-50Q44-46 34-52', '#4d6420', 3),
);

/** Green skin on black water, in rows that come towards us. */
const bog = (() => {
  const dice = new Dice(11);
  const rows: Pieces[] = [sheet(ground(9, 606, 5), '#33483c', { lift: 5 })];
  // y moves on before high grows, so each step uses the height of the row just laid: 622 at 20,
  // 646 at 24.4, about 675 at 29.8, nine rows in all. Nearer rows come later and overlap the ones
  // behind.
  for (let y = 622, high = 20; y < 1100; y += high * 1.2, high *= 1.22) {
    for (let x = -120 - dice.roll(0, 200); x < 1960;) {
      const long = high * dice.roll(9, 19);
      rows.push(
        sheet(
          cut(
            `${leafEdge(Math.round(x + y * 7), `${x},${y} ${x + long * 0.2},${y - high * 0.36} ${x + long * 0.8},${y - high * 0.3} ${x + long},${y}`, high * 0.3)} ${x + long},${y}! ${x + long * 0.7},${y + high * 0.6} ${x + long * 0.3},${y + high * 0.5}`,
          ),
          dice.pick(['#7d963c', '#8ca446', '#6f8a3a']),
          { lift: 4, edge: 0.5 },
        ),
        dice.roll() < 0.3 &&
          print(
            ribbon(
              `${x + long},${y + high * 0.2} ${x + long + high * 2},${y + high * 0.16} ${x + long + high * 4},${y + high * 0.24}`,
              `0 ${high * 0.16} 0`,
            ),
            '#e6f0c4',
            0.8,
          ),
      );
      // The loop head has no step, so this line alone moves x on. The gap of 0.4 to 3 times high
      // is where the black water shows.
      x += long + high * dice.roll(0.4, 3);
    }
  }
  return group(rows);
})();
/**
 * The lamps stand after the reeds so that they light them too. swamp_worgs_over and swamp_worgs_3
 * repeat the same two, so a change to them belongs in all three places.
 */
const near = (broken: number) => [
  reeds(16, -20, 230, 740, 250, '#93a64e', broken),
  reeds(17, 1620, 1940, 740, 250, '#7c9044', broken),
  lamp(680, 330, 1250, '#fbffe6', 1),
  lamp(960, 800, 1000, '#eef6c8', 0.6),
];
/** `broken` of the near reeds are. What happens does so left of the middle: the knight stands on the right. */
const land = (broken: number, ...middle: Pieces[]) => ({
  dark,
  back: [
    sun,
    sheet(
      [260, 470, 660, 1080, 1290, 1500, 1720]
        .map((x, i) => bareTree(i + 60, { x, y: 540, height: 330 + (i % 3) * 70, thick: 15, forks: 4 }))
        .join(''),
      '#b3c68c',
      { lift: 3 },
    ),
    mist(500, 130, '#f0f5cc', 0.8),
  ],
  stage: [
    sheet(
      [150, 400, 1180, 1420, 1600]
        .map((x, i) => bareTree(i + 80, { x, y: 560, height: 400 + (i % 2) * 90, thick: 22, forks: 4 }))
        .join(''),
      '#8aa26a',
      { lift: 5 },
    ),
    mist(530, 90, '#e6eec0', 0.7),
    sheet(ground(3, 556, 6), '#8fa458', { lift: 5 }),
    bog,
    deadTree(12, 150, 640, 860, 66, '#5c684c', 6),
    deadTree(15, 1800, 640, 880, 70, '#56624a', -8),
    reeds(6, 60, 600, 584, 130, '#7f964a'),
    reeds(7, 1330, 1900, 584, 130, '#7f964a'),
    put({ x: -260 }, middle),
    near(broken),
  ],
});

/**
 * Coordinates here are 260 to the right of where they end up, since land shifts all of middle: the
 * far end, 890 to 1040, is seen at 630 to 780. The width grows from 150 there to 650 at y 1090,
 * which gives the path its depth.
 */
const path = sheet(
  cut(
    '890,600! 1040,600! 1056,640 1130,690 1290,770 1310,880 1230,980 1270,1090! 620,1090! 690,980 800,880 830,780 810,700 862,644',
    1,
  ),
  '#bdb884',
  {
    lift: 3,
  },
);

const earth = sheet(
  cut('300,600! 640,590 960,588 1300,590 1620,600! 1500,618 1200,626 1110,640! 860,640! 700,626 420,618', 0.9),
  '#8a9a50',
  { lift: 7 },
);

/**
 * Nothing has happened yet, so no near reed is broken. The tracks grow from 0.36 to 0.72 as they
 * come nearer, and the second frog is flipped so that both face the hole between them.
 */
export const swamp_worgs_0 = backdrop(
  land(
    0,
    bush(21, 560, 604, 330, 190),
    bush(22, 1390, 604, 330, 170),
    thicket,
    earth,
    path,
    tracks(mud, [
      [988, 634, 0.36],
      [944, 664, 0.46],
      [1000, 706, 0.58],
      [930, 760, 0.72],
    ]),
    grass(5, 300, 880, 618, 34, '#788c46'),
    grass(6, 1060, 1620, 618, 34, '#788c46'),
    put({ x: 800, y: 634, scale: 1.05 }, frog),
    put({ x: 1150, y: 630, scale: 0.85, stretch: -1 }, frog),
  ),
);

/**
 * Compared with the quiet picture, torn replaces thicket and the outer bushes stand further apart.
 * worgs come last and so in front of bushes, earth and path.
 */
const burst = (...worgs: Pieces[]) =>
  land(
    0.3,
    bush(21, 500, 604, 300, 190),
    bush(22, 1440, 604, 300, 170),
    torn,
    earth,
    path,
    grass(5, 300, 820, 618, 34, '#788c46'),
    grass(6, 1120, 1620, 618, 34, '#788c46'),
    worgs,
  );

/**
 * first and the middle jumper in pack share this fur, so that they read as the same animal.
 */
const grey = '#56605c';
/**
 * Both pictures use this piece at the same place, and in the second it comes last, in front of the
 * two that join it. Its x is also the centre from which flying scatters leaves.
 */
const first = put({ x: 966, y: 640, scale: 1.06 }, facingWorg({ fur: grey }));
export const swamp_worgs_1 = backdrop(burst(flying(3, 26), first));
export const swamp_worgs_2 = backdrop(
  burst(
    put({ x: 566, y: 624, scale: 0.84, stretch: -1 }, facingWorg({ fur: '#6a6456', torn: true, gape: 0, tilt: -20 })),
    put({ x: 1340, y: 630, scale: 0.94, stretch: -1 }, prowlingWorg({ fur: '#4c5560', gape: 1, tilt: 22 })),
    first,
  ),
);

/** Dust that they have kicked up: 400 wide, standing on 0. */
const cloud = (x: number, y: number, size: number, way: number) => {
  // Gives one path for the whole cloud. Two shifted copies, each paler, are clipped to the
  // unshifted one, so the base tone stays as a rim at the top and right; a way of -1 moves that
  // rim to the left.
  const puffs = (dx: number, dy: number) =>
    [
      [-176, -14, 34],
      [-126, -30, 52],
      [-66, -60, 66],
      [10, -84, 78],
      [92, -56, 62],
      [150, -22, 44],
      [74, -140, 50],
      [134, -176, 34],
      [182, -214, 20],
    ]
      .map(([px, py, r]) => oval(px! + dx, py! + dy, r!, r! * 0.8))
      .join('');
  return put(
    { x, y, scale: size, stretch: way },
    sheet(puffs(0, 0), '#a9ab7a', { lift: 8, edge: 0.6 }),
    within(puffs(0, 0), print(puffs(-16, 20), '#bfc08c'), print(puffs(-36, 48), '#d3d3a2')),
  );
};
/**
 * No worg is in it, as they are already in the air in swamp_worgs_over. Dust, prints, mud and
 * reeds, about nine in ten of them broken, show where they pushed off.
 */
const left = burst(
  cloud(650, 640, 0.86, -1),
  cloud(1280, 644, 0.92, 1),
  cloud(960, 634, 0.62, 1),
  put(
    { x: 966, y: 690, turn: 180 },
    tracks(mud, [
      [-60, 10, 0.8],
      [62, 22, 0.84],
    ]),
  ),
  put({ x: 960, y: 640 }, spatter(4, 330, 40, mud)),
  reeds(18, 640, 850, 660, 150, '#a3b055', 0.9),
  reeds(19, 1100, 1330, 664, 150, '#93a450', 0.9),
  flying(5, 30),
);
export const swamp_worgs_4 = backdrop(left);

/**
 * These places are final, without the shift of 260 from land, because pack goes straight into the
 * top layer: 1006 here is 300 to the right of first, which is seen at 706.
 */
const pack = [
  put(
    { x: 356, y: 424, scale: 0.82, stretch: -1 },
    leapingWorg({ fur: '#7a6a54', torn: true, gape: 0.35, tilt: 24 }, 6, 0.8),
  ),
  put({ x: 1540, y: 410, scale: 0.84 }, leapingWorg({ fur: '#465468', gape: 0.7, tilt: 20 }, -4, 0.8)),
  put({ x: 1006, y: 330, scale: 1.14 }, leapingWorg({ fur: grey }, -52, 0.7)),
];
/**
 * dark and both lamps repeat those of the scene underneath, so that the pack looks lit by the same
 * light once the two are merged.
 */
export const swamp_worgs_over = toplayer({
  dark,
  stage: [pack, lamp(680, 330, 1250, '#fbffe6', 1), lamp(960, 800, 1000, '#eef6c8', 0.6)],
});
/** The same two pictures, for the fight that follows the jump. */
export const swamp_worgs_merged: Recipe = async (...order) =>
  await sharp(await swamp_worgs_4(...order))
    .composite([{ input: Buffer.from(await swamp_worgs_over(...order)) }])
    .jpeg({ quality: 80 })
    .toBuffer();

// The way back into the forest. There are more of them than one sees.
const eyes = (x: number, y: number, size: number) =>
  put(
    { x, y, scale: size },
    glow(0, 0, 80, '#f6ffa0', 0.6),
    print(cut('-34,-8! -20,-6 -8,6! -24,6', 0.8) + cut('34,-8! 20,-6 8,6! 24,6', 0.8), '#f6ffa0'),
  );
/**
 * The eyes come after the bushes, or the leaves would cover them. Pairs in the two small front
 * bushes are 0.9 in size, those in the tall ones 1.1.
 */
const undergrowth = group(
  bush(41, 250, 590, 760, 330, ['#34503a', '#40603f', '#567846']),
  bush(42, 1640, 590, 760, 360, ['#34503a', '#40603f', '#567846']),
  bush(43, 740, 588, 330, 180, ['#3c5a3e', '#4a6a44', '#5f824a']),
  bush(44, 1280, 588, 330, 200, ['#3c5a3e', '#4a6a44', '#5f824a']),
  [
    [690, 446, 0.9],
    [1240, 436, 0.9],
    [1376, 352, 1.1],
    [170, 372, 1.1],
    [452, 350, 1.1],
    [1800, 330, 1.1],
  ].map(([x, y, size]) => eyes(x!, y!, size!)),
);
/**
 * Coordinates are final here too. The nearer firs leave 700 to 1330 open for the path and the
 * glow, and the worgs grow with y, from 0.56 at 596 to 1.16 at 656.
 */
export const swamp_worgs_3 = backdrop({
  dark,
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#7f9c68', '#b6c88c', '#e6eec0', '#c8d69c'] }),
    glow(1060, 420, 760, '#f8fcdc', 0.7),
    sheet(firs(4, -40, 1980, 560, 420, 0.2), '#a3b884', { lift: 4 }),
    mist(520, 120, '#eef4cc', 0.8),
  ],
  stage: [
    sheet(firs(6, -40, 700, 590, 560, 0.24) + firs(7, 1330, 1980, 590, 560, 0.24), '#6f8c5c', { lift: 7 }),
    mist(560, 70, '#e6eec0', 0.7),
    undergrowth,
    sheet(ground(3, 570, 6), '#7f9350', { lift: 5 }),
    sheet(
      cut(
        '980,566! 1080,566! 1090,640 1230,740 1290,860 1220,980 1260,1090! 600,1090! 690,980 800,860 850,740 950,650',
        1,
      ),
      '#bdb884',
      {
        lift: 3,
      },
    ),
    put({ x: 850, y: 596, scale: 0.56 }, facingWorg({ fur: '#66705f', gape: 0, tilt: 16 })),
    // Its back is behind the knight, who stands on the left.
    put({ x: 440, y: 640, scale: 0.94 }, prowlingWorg({ fur: '#5f665c', gape: 0.1, tilt: -14 })),
    put({ x: 1150, y: 630, scale: 0.74 }, facingWorg({ fur: '#7a6a54', torn: true, gape: 0.35, tilt: -22 })),
    put({ x: 1560, y: 656, scale: 1.16 }, facingWorg({ fur: '#4c5560', gape: 0.6 })),
    turf(8, { x: 20, y: 690, width: 1880, height: 360 }, 60, '#8fa04c'),
    lamp(680, 330, 1250, '#fbffe6', 1),
    lamp(960, 800, 1000, '#eef6c8', 0.6),
  ],
});
