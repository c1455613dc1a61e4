import { blaze, embers, flame } from '../../kit/blaze';
import { cut, oval, ribbon } from '../../kit/cut';
import { face } from '../../kit/figure/face';
import { skull } from '../../kit/demons';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { crown, face as features } from '../../kit/people/raze_child';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';

/** She weeps into her hands, 290 high on 0, and her dress ends where the mist begins. */
const weeping = group(
  glow(0, -160, 220, '#ffd8d0', 0.55),
  print(cut('-30,-204! -52,-166 -46,-116 -58,-50 -96,24! 74,24! 40,-60 26,-110 30,-150 22,-196!', 0.9), {
    colours: ['#fff0e4', '#f8cfc6', '#f0a8a800'],
  }),
  print(ribbon('-20,-180 -30,-90 -50,10', '0 13 6') + ribbon('6,-130 10,-70 30,10', '0 13 6'), '#b8687c', 0.45),
  sheet(
    cut('4,-270! -24,-264 -46,-224 -58,-166 -48,-104 -58,-70! -32,-104 -26,-160 -8,-204 14,-232!', 0.95),
    '#8d4a62',
    {
      lift: 6,
      edge: 0.7,
    },
  ),
  sheet(cut('2,-256 18,-274 40,-262 49,-240 36,-222 12,-222', 0.95), '#f0c0ae', { lift: 4, edge: 0.7 }),
  sheet(ribbon('-16,-188 6,-160 32,-150', '30 27 20') + ribbon('26,-150 44,-176 48,-218', '21 17 12'), '#fff0e4', {
    lift: 6,
    edge: 0.9,
  }),
  sheet(cut('34,-216! 32,-240 44,-256 60,-248 62,-228 54,-210!', 0.9), '#ffdccb', { lift: 5, edge: 0.9 }),
  pen('M41-250L45-220M48-253L52-220M55-250L57-224', '#b87a70', 2.5, 0.8),
  sheet(
    cut('0,-274! 24,-290 48,-274 54,-254! 40,-264 28,-250 20,-210 26,-168 14,-128! 2,-176 2,-230!', 0.95),
    '#a85a70',
    {
      lift: 7,
      edge: 0.8,
    },
  ),
);

/** The wood of her nightmares, and what burns in it. */
const wood = (burning?: Pieces) =>
  backdrop({
    dark: burning ? '#5c3e6c' : '#8a6a94',
    back: [
      print('M0 0h1920v1080h-1920Z', { colours: ['#2b1436', '#5d2450', '#a8455f', '#d9776a', '#8d3f5c'] }),
      glow(1290, 330, 900, '#ffb07a', 0.7),
      print(oval(1290, 330, 118), '#ffe9cf'),
      sheet(ground(3, 610, 26), '#a54c63', { lift: 6 }),
      sheet(
        [0, 1, 2, 3, 4, 5, 6]
          .map((i) => bareTree(40 + i, { x: 90 + i * 290, y: 640, height: 420, thick: 15, spread: 0.8 }))
          .join(''),
        '#9a4661',
        { lift: 5 },
      ),
      mist(640, 120, '#e08a7c', 0.55),
    ],
    stage: [
      lamp(1290, 330, 1500, '#ffd9b8', burning ? 0.3 : 1),
      sheet(ground(5, 690, 26), '#6f2f50', { lift: 12 }),
      sheet(
        [
          [170, 1],
          [560, 2],
          [980, 3],
          [1500, 4],
          [1830, 5],
        ]
          .map(([x, i]) => bareTree(60 + i, { x: x, y: 720, height: 640, thick: 34, spread: 0.9 }))
          .join(''),
        '#5b2547',
        { lift: 14 },
      ),
      // She is always somewhere else.
      !burning && [
        put({ x: 1378, y: 600, scale: 0.4 }, weeping),
        put({ x: 1044, y: 612, scale: 0.6, stretch: -1 }, weeping),
        put({ x: 676, y: 650, scale: 1.14 }, weeping),
      ],
      mist(745, 110, '#b75a6d', 0.5),
      burning,
      sheet(ground(6, 800, 26), '#3f1b3b', { lift: 18 }),
      sheet(
        [
          [330, 1],
          [1190, 2],
          [1700, 3],
        ]
          .map(([x, i]) => bareTree(80 + i, { x: x, y: 830, height: 900, thick: 58 }))
          .join(''),
        '#2f1431',
        { lift: 24 },
      ),
      mist(880, 90, '#7a3558', 0.45),
      sheet(ground(9, 940, 30), '#1c0c22', { lift: 26 }),
      dust(4, 1200, 500, 600, 90, '#ffe0c0'),
    ],
    front: [print(bareTree(104, { x: 40, y: 1120, height: 1500, thick: 130, lean: 5 }), '#120818')],
  });

/** The recurring nightmare: dead trees, a moon too close, and somebody weeping between them. */
export const dream_trees = wood();

/** Orchid's boy, and a fire that will not let go of him. His tears are paper, too. */
const child = group(
  face(features, { brows: [15, -10], eyes: 1.3, smile: -0.25, open: 0.22, wide: 0.66, gaze: [0.1, 0] }),
  // Lit from below, as one is who stands in a fire.
  print(cut('-78,30! -70,56 -52,76 -24,95 6,96 36,76 62,46! 40,66 8,85 -22,84 -48,66 -66,44', 0.9), '#ffb45a', 0.75),
  [-62, 40].map((x) =>
    sheet(cut(`${x},18! ${x + 9},40 ${x + 4},50 ${x - 5},50 ${x - 9},40`, 0.9), '#ffe9b0', { lift: 3, edge: 0.8 }),
  ),
  crown,
);
const row = (colour: string, lift: number, list: readonly (readonly [number, number, number, number])[]) =>
  sheet(list.map(([x, wide, high, lean]) => flame(x, wide * 0.8, high * 1.08, lean)).join(''), colour, { lift });

export const dream_trees_r1 = wood(
  put(
    { x: 900, y: 806 },
    blaze(4, 640, 620),
    embers(6, 0, -260, 520, 480),
    put({ x: -4, y: -352, scale: 1.36, turn: -6 }, child),
    row('#f5862a', 8, [
      [-236, 110, 290, 60],
      [-140, 120, 206, -24],
      [-20, 130, 160, 30],
      [110, 130, 190, 30],
      [216, 110, 300, -50],
    ]),
    row('#ffc654', 6, [
      [-190, 100, 150, 24],
      [-74, 110, 110, -16],
      [50, 110, 104, 20],
      [170, 100, 160, -20],
    ]),
  ),
);

/** What one sees first: something large that looks past her. */
const shape = group(
  sheet(cut('-70,40! -150,60 -230,150 -260,300! 260,300! 236,150 160,60 74,36!', 0.9), '#2c0818', {
    lift: 12,
    edge: 0.5,
  }),
  put({ y: -60, scale: 2.9 }, skull('#3a0c1c', '#ffc04a')),
  print(cut('-58,60! -40,128 0,150 42,128 62,60! 40,100 0,116 -38,100', 0.9), '#ff8a3a', 0.6),
);

export const dream_trees_r2 = wood(
  put(
    { x: 930, y: 800, scale: 0.9 },
    blaze(9, 980, 760),
    embers(3, 0, -300, 860, 520, 90),
    put({ y: -270 }, shape),
    row('#d2431f', 9, [
      [-330, 150, 380, 70],
      [-216, 140, 250, -30],
      [-96, 140, 150, 20],
      [30, 150, 120, -20],
      [150, 140, 170, 40],
      [270, 140, 270, -40],
      [360, 130, 370, -80],
    ]),
    row('#f5862a', 7, [
      [-280, 130, 210, 40],
      [-160, 130, 130, -20],
      [-30, 140, 96, 20],
      [100, 130, 104, 20],
      [220, 130, 170, -30],
      [320, 110, 230, -50],
    ]),
    row('#ffc654', 5, [
      [-220, 120, 110, 20],
      [-90, 130, 76, -14],
      [50, 130, 70, 16],
      [190, 120, 104, -20],
    ]),
  ),
);
