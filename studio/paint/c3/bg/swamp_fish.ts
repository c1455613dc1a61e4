import { type Colour, darker, lighter, mix } from '../../kit/colour';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { arm, hand } from '../../kit/figure/arm';
import { standing } from '../../kit/figure/figure';
import { dust, glow, lamp, mist, rimmed } from '../../kit/light';
import { fisher, knife } from '../../kit/people/fisher';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, print, put, sheet, within } from '../../kit/sheet';
import { halfBow, mire, reeds, retoned, weed } from '../../kit/swamp';
import { bareTree } from '../../kit/trees';
import { apple } from '../../kit/wood';

// Far from everybody a tree has fallen into the water long ago, and its roots close over whoever stands among them.

interface Light {
  sky: Colour[];
  /** Far roots have this colour, near ones that. */
  far: Colour;
  near: Colour;
  sun: Colour;
  water: Colour;
  weed: Colour;
  dark: Colour;
}

const centre = [960, 330] as const;

/** Two roots that come down from the trunk overhead, left and right, and close again in the water. */
const ribs = (i: number, size: number, colour: Colour) => {
  const dice = new Dice(i * 7 + 3);
  const at = (x: number, y: number) =>
    `${centre[0] + (x + dice.roll(-16, 16)) * size},${centre[1] + (y + dice.roll(-14, 14)) * size}`;
  return [-1, 1].map((side) => {
    const way = [
      at(side * 10, -300),
      at(side * 190, -312),
      at(side * 380, -170),
      at(side * 430, 40),
      at(side * 330, 236),
    ];
    const hair = [150, 230, 300].map((x) => {
      const [top, long] = [-318 + ((x - 150) / 150) ** 2 * 80, dice.roll(50, 130)];
      return ribbon(
        `${at(side * x, top)} ${at(side * (x + 6), top + long * 0.6)} ${at(side * x, top + long)}`,
        `${9 * size} ${6 * size} 0`,
      );
    });
    return group(
      sheet(
        ribbon(
          `${way[1]} ${way[2]} ${at(side * 480, -90)} ${at(side * 570, 60)} ${at(side * 550, 200)}`,
          `${20 * size} ${36 * size} ${28 * size} ${20 * size} 0`,
        ),
        darker(colour, 0.12),
        { lift: 4 + size * 5, edge: 0.5 },
      ),
      sheet(hair.join(''), darker(colour, 0.08), { lift: 4 }),
      sheet(ribbon(way.join(' '), `${74 * size} ${58 * size} ${50 * size} ${44 * size} ${20 * size}`), colour, {
        lift: 6 + size * 9,
        edge: 0.6,
      }),
      [-0.26, 0.02, 0.3].map((shift, k) => {
        const line = way.slice(k === 1 ? 0 : 1).map((point) => {
          const [x, y] = point.split(',').map(Number);
          return `${x! + shift * 46 * size * -side},${y! + Math.abs(shift) * 12 * size}`;
        });
        const tone = side * shift < 0 === side > 0 ? lighter(colour, 0.2) : darker(colour, 0.3);
        return print(ribbon(line.join(' '), `0 ${8 * size} ${4 * size} ${9 * size} 0`), tone, 0.6);
      }),
    );
  });
};

const hollow = (light: Light, before: Pieces = []) =>
  backdrop({
    dark: light.dark,
    back: [
      print(rect(0, 0, 1920, 1080), { colours: light.sky, to: [0, 0.5] }),
      glow(...centre, 620, light.sun, 0.75, 420),
      sheet(
        [700, 800, 900, 1010, 1120, 1230]
          .map((x, i) => bareTree(i + 70, { x, y: 470, height: 250 + (i % 3) * 50, thick: 10, forks: 4 }))
          .join(''),
        mix(light.far, light.sun, 0.45),
        { lift: 4 },
      ),
      mist(440, 80, light.sun, 0.6),
    ],
    stage: [
      mire(14, 462, 960, { water: light.water, weed: light.weed, shine: light.sun }),
      [0.62, 0.82, 1.08, 1.42, 1.9].map((size, i) => [
        within(rect(-200, -300, 2320, 300 + centre[1] + 232 * size), ribs(i, size, mix(light.far, light.near, i / 4))),
        weed(40 + i, centre[0] - 420 * size, centre[0] - 250 * size, centre[1] + 236 * size, 9 * size, light.weed),
        weed(50 + i, centre[0] + 250 * size, centre[0] + 430 * size, centre[1] + 236 * size, 9 * size, light.weed),
        sheet(
          cut(
            [
              [-86, -330],
              [-40, -350],
              [30, -346],
              [88, -326],
              [70, -286],
              [34, -270],
              [10, -236],
              [-14, -268],
              [-66, -282],
            ]
              .map(([x, y]) => `${centre[0] + x! * size},${centre[1] + y! * size}`)
              .join(' '),
            0.9,
          ),
          lighter(mix(light.far, light.near, i / 4), 0.08),
          { lift: 8 + size * 6, edge: 0.6 },
        ),
        i < 3 && mist(470 + i * 30, 60, light.sun, 0.16),
      ]),
      before,
      lamp(...centre, 900, light.sun, 1),
      lamp(960, 700, 900, light.sun, 0.5),
      dust(3, 960, 360, 330, 50, light.sun),
    ],
  });

const day: Light = {
  sky: ['#8fa678', '#cdd49a', '#eef0c4'],
  far: '#9aa676',
  near: '#4f5a40',
  sun: '#f8fcd4',
  water: '#26322e',
  weed: '#8f9f42',
  dark: '#8c9c80',
};
export const swamp_fish_1 = hollow(day);
export const swamp_fish_1_red = hollow({
  sky: ['#8a2430', '#d2483c', '#f7a070'],
  far: '#b0504a',
  near: '#5a2230',
  sun: '#ffc8a0',
  water: '#3a1420',
  weed: '#9a3a36',
  dark: '#a86a6c',
});

const moss = '#66704a';
const skin = '#cf9872';

const wool = '#a8814e';
/** Half a leg's boot, its ankle at 0, the shin above it and the toes on the left. */
const boot = (leather: Colour) =>
  group(
    sheet(cut('-34,-136! 34,-136! 30,-50 38,8 34,34! -96,34! -104,12 -78,-8 -40,-22 -30,-60', 0.6), leather, {
      lift: 9,
      edge: 0.8,
    }),
    print(cut('6,-136! 34,-136! 30,-50 38,8 34,34! -20,34! 8,0', 0.6), darker(leather, 0.35), 0.7),
    sheet(cut('-103,26! 37,26! 38,46! 4,46! 2,38! -98,42!', 0.3), '#2c1e1c', { lift: 4, edge: 0.6 }),
    sheet(poly('-40,-140 40,-140 38,-112 -38,-112'), lighter(leather, 0.16), { lift: 5, edge: 0.8 }),
    sheet(ribbon('-40,-30 0,-16 38,-22', '12'), darker(leather, 0.3), { lift: 3 }),
  );
const leg = (way: string, wide: string, tone: Colour) => sheet(ribbon(way, wide), tone, { lift: 11, edge: 0.8 });

/** Nothing looks out of them any more. */
const dim = {
  ...fisher().face,
  skin: '#c3a08a',
  iris: '#9fb0b2',
  white: '#d4d6cc',
  lids: '#a5806e',
  lashes: -1,
  lips: '#8f6a66',
};
/** On his side, his cheek in the moss and his face to us. Nobody has closed his eyes. */
const archer = retoned(
  (colour) => mix(colour, '#6f8f8c', 0.18),
  leg('990,540 1180,586 1330,598', '100 82 60', '#4a463f'),
  put({ x: 1420, y: 612, turn: -84, stretch: -1, scale: 0.86 }, boot('#4a3228')),
  leg('980,492 1216,474 1340,540', '124 100 64', '#67635a'),
  print(ribbon('1010,520 1200,510 1320,560', '30 40 20'), '#45423e', 0.7),
  put({ x: 1420, y: 574, turn: -66, stretch: -1, scale: 0.92 }, boot('#6a4432')),
  // His coat has drunk the swamp, and sinks.
  sheet(
    cut(
      '530,590! 548,440 590,372 660,334 740,340 820,380 890,410! 960,404 1040,416 1116,440! 1150,500 1126,552 1150,604! 1080,592 1010,612 930,598! 880,592 800,612 660,612',
      0.8,
    ),
    wool,
    { lift: 16, edge: 0.9 },
  ),
  print(
    cut(
      '560,600! 640,520 800,500 890,510! 1000,500 1140,520! 1126,552 1150,604! 1080,592 1010,612 930,598! 800,612',
      0.8,
    ),
    darker(wool, 0.36),
    0.7,
  ),
  ['960,420 1000,480 980,590', '1040,430 1080,500 1070,580', '930,420 940,500 920,580'].map((fold) =>
    print(ribbon(fold, '0 14 6'), darker(wool, 0.42), 0.7),
  ),
  sheet(ribbon('892,402 872,470 888,596', '30 32 32'), '#4f3526', { lift: 5 }),
  put(
    { x: 428, y: 440, turn: -80, stretch: -1, scale: 0.92 },
    standing(fisher({ before: [], behind: [], body: [], tilt: 0, face: dim }), {
      brows: [4, -10],
      smile: -0.15,
      open: 0.5,
      wide: 0.85,
      eyes: 0.3,
      gaze: [0.2, -0.5],
    }),
  ),
  // The fur has closed round his neck.
  sheet(
    cut(
      '584,366! 620,352 656,368 676,410 672,470 652,520 612,560! 600,536! 576,546! 580,516! 552,512! 566,484! 544,466! 566,448! 552,420! 576,412! 566,384!',
      0.7,
    ),
    '#4a3026',
    { lift: 10, edge: 0.8 },
  ),
  print(ribbon('590,380 612,440 596,510', '0 20 0'), lighter('#4a3026', 0.2), 0.8),
  // A sword went in below his ribs. The wool has drunk what it could.
  print(cut('780,450 806,424 842,420 868,440 872,468 858,488 846,520 826,500 800,516 782,490', 0.9), '#74322c', 0.85),
  print(ribbon('826,450 818,490 828,530 816,570 830,618', '10 20 13 17 15 26 60'), '#a8262c'),
  print(ribbon('848,440 856,476 850,510 856,540', '4 8 10 0'), '#a8262c'),
  print(ribbon('800,458 830,446 862,430', '0 9 0'), '#2c0812'),
  // His hand had something to give.
  sheet(cut('640,380! 690,346 756,364 792,430 790,520 752,590 690,604! 660,560! 700,500 690,440', 0.9), moss, {
    lift: 13,
    edge: 0.9,
  }),
  print(ribbon('700,372 752,440 742,530', '0 17 4') + ribbon('670,390 716,440 716,500', '0 12 3'), '#465038', 0.6),
  sheet(cut('724,540! 760,566 740,606 690,614 604,612! 600,560! 660,560', 0.9), lighter(moss, 0.08), {
    lift: 9,
    edge: 0.8,
  }),
);

const givingHand = retoned(
  (colour) => mix(colour, '#6f8f8c', 0.18),
  put({ x: 612, y: 586, turn: -94, scale: 0.8 }, hand('ward', skin)),
  sheet(poly('598,554 640,554 644,616 600,616'), '#7a5236', { lift: 6, edge: 0.7 }),
);

/** What has come out of him lies on the water, and is in no hurry. */
const pool = group(
  sheet(
    cut(
      '640,626 720,608 800,602 900,602 1000,610 1100,604 1180,616 1150,630 1060,634 980,650 860,644 760,656 690,644',
      1,
    ),
    '#9a2029',
    { lift: 3, edge: 0.5 },
  ),
  print(cut('760,626 850,616 960,622 1040,618 980,632 870,634', 1), '#dc6a58', 0.6),
);

/** On moss, his face free between those who stand at his sides. */
export const fishersRest = put(
  { x: 556, y: 66, scale: 0.86 },
  // Moss, as soft as a pillow.
  sheet(cut('210,640! 232,566 290,512 390,486 500,496 580,540 660,590 700,640!', 0.9), '#66783e', {
    lift: 9,
    edge: 0.6,
  }),
  archer,
  sheet(cut('214,640! 240,570 300,520 350,510 410,518 470,512 520,530 560,566 520,600 560,640!', 0.9), '#7b8d48', {
    lift: 7,
    edge: 0.8,
  }),
  pool,
  reeds(62, { x: 210, y: 620, width: 80, height: 190 }, 7, '#8d9f50', -0.1),
  givingHand,
  put({ x: 440, y: 604, scale: 1.7, turn: -24 }, apple('#d8402c')),
  lamp(440, 430, 560, '#fff0c8', 0.9),
);

export const swamp_fish_2 = hollow(
  {
    sky: ['#3f6a6a', '#8aa47c', '#e6dc9c'],
    far: '#7f9678',
    near: '#44584e',
    sun: '#f4e8ac',
    water: '#23343a',
    weed: '#7d9048',
    dark: '#8c9e98',
  },
  [
    put(
      { y: -34 },
      reeds(64, { x: 470, y: 590, width: 190, height: 230 }, 18, '#7d9048', 0.06),
      put({ x: 560, y: 582, turn: -10, scale: 0.86 }, halfBow),
    ),
    fishersRest,
  ],
);

/** Treetops, seen from where she lies. They go round. */
const eye = [1010, 306] as const;
const tops = (seed: number, count: number, from: number, height: number, thick: number, colour: Colour) =>
  Array.from({ length: count }, (_, i) => {
    const tree = bareTree(seed + i, { x: 0, y: from, height, thick, lean: 16, forks: 5, spread: 0.8 });
    const turn = (i / count) * 360 + seed * 5;
    return group(
      put({ x: eye[0], y: eye[1], turn: turn - 9 }, print(tree, colour, 0.28)),
      put({ x: eye[0], y: eye[1], turn: turn - 4.5 }, print(tree, colour, 0.45)),
      put({ x: eye[0], y: eye[1], turn }, sheet(tree, colour, { lift: 9, edge: 0.4 })),
    );
  });
const torn = (seed: number, size: number) => {
  const dice = new Dice(seed);
  const count = 34;
  const hole = Array.from({ length: count }, (_, i) => {
    const angle = (-i / count) * Math.PI * 2;
    const out = size * (i % 2 ? dice.roll(0.74, 0.9) : dice.roll(0.98, 1.12));
    return `${960 + Math.cos(angle) * out * 1000},${470 + Math.sin(angle) * out * 505}`;
  });
  return rect(-40, -40, 2000, 1160) + poly(hole.join(' '));
};

/** He bends over her with the sky behind him, and looks as kind as ever. */
const shaded = (part: number, ...pieces: Pieces[]) => retoned((colour) => mix(colour, '#20383e', part), ...pieces);
const sleeve = (path: string) =>
  sheet(ribbon(path, '20 136 142 120 100'), '#7c875a', {
    lift: 22,
    edge: 0.9,
  });
const pelt = cut(
  '-70,20! -130,10 -190,60! -176,84! -214,120! -184,140! -206,186! -160,190! -160,236! -112,220! -90,262! -44,236! 0,272! 40,236! 88,262! 108,220! 160,236! 158,190! 206,184! 184,140! 214,118! 178,84! 190,56! 130,10 70,20!',
  0.7,
);
const bent = [
  // His back is higher than his ears.
  shaded(
    0.62,
    sheet(
      cut('-70,10! -150,-14 -240,10 -310,90 -360,240 -390,640! 390,640! 360,240 310,90 240,4 150,-20 70,10!', 0.9),
      moss,
      { lift: 26, edge: 0.8 },
    ),
  ),
  shaded(
    0.36,
    standing(
      fisher({
        before: [],
        behind: [],
        tilt: 3,
        body: [1, 0.8, 0.6].map((size, i) =>
          put(
            { y: 16 * i, scale: size, turn: i * 7 },
            sheet(pelt, mix('#3c2c26', '#8a6448', i / 2), { lift: 12, edge: 0.8 }),
          ),
        ),
      }),
      { brows: [6, -2], smile: 0.8, wide: 1.1, eyes: 1.15, squint: 0.3, gaze: [-0.1, 0.7] },
    ),
  ),
  // One hand is where she can't see it.
  shaded(0.5, sleeve('-262,60 -290,200 -230,330 -90,480 -40,640')),
  shaded(
    0.3,
    arm('258,150 452,330 392,176', 'hold', {
      skin,
      sleeve: '#7c875a',
      covers: 0.86,
      thick: 1.5,
      holds: put({ y: -54, scale: 1.1 }, knife),
      lean: 9,
    }),
  ),
];

export const swamp_horror = backdrop({
  dark: '#a8a89c',
  back: [print(rect(0, 0, 1920, 1080), '#9db070'), glow(...eye, 900, '#fbffdc', 1)],
  stage: [
    tops(80, 9, 900, 560, 34, '#93a272'),
    tops(97, 8, 1180, 760, 78, '#5f6d4a'),
    put({ x: eye[0], y: eye[1], scale: 1.42, turn: 5 }, rimmed('#f6ffd4', { x: -5, y: -6 }, bent)),
    sheet(torn(3, 1.06), '#7c1a2a', { lift: 20, edge: 0.5 }),
    sheet(torn(5, 1.18), '#c02c30', { lift: 18, edge: 0.6 }),
    sheet(torn(8, 1.3), '#e85a44', { lift: 14, edge: 0.7 }),
    lamp(...eye, 1300, '#fffbe4', 1),
  ],
});
