import { oval } from '../../kit/cut';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { print, sheet } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';

/** The recurring nightmare: dead trees, a moon too close, and somebody weeping between them. */
export const dream_trees = backdrop({
  dark: '#8a6a94',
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
    lamp(1290, 330, 1500, '#ffd9b8'),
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
    mist(745, 110, '#b75a6d', 0.5),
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
