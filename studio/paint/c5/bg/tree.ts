/*
 * Paints a bare tree at dusk with a pair of shoes beneath one bough. `shoe` draws one shoe with
 * its sole on y 0, and the picture places it twice with a slightly different turn and scale.
 */
import { cut, oval, rect, ribbon } from '../../kit/cut';
import { ground } from '../../kit/land';
import { glow, lamp, mist } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { pen, print, put, sheet } from '../../kit/sheet';

// One tree, one bough that would bear somebody, and a pair of shoes.

const shoe = (turn: number) =>
  put(
    { turn },
    sheet(cut('-26,0! -30,-20 -22,-44! 4,-40! 14,-26 44,-18 54,-4 50,0!', 0.8), '#b8383c', { lift: 8, edge: 0.9 }),
    print(oval(-9, -40, 14, 5), '#3c1018'),
    pen('M-24-26Q-6-18 8-32', '#f0b8a0', 4),
  );

/**
 * Trunk and branches are separate ribbons joined with `+` into one path, so the tree is a single
 * sheet and shows no seams where the limbs meet. The long bough passes 1080, 204, straight above
 * the first shoe at x 1080, and the pale disc hangs in the gap between them. The shoes' y of 543
 * and 554 follows the slope of the hill, which falls from 532 to 560 there.
 */
export const tree = backdrop({
  dark: '#7c708c',
  back: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#2c2444', '#6c5478', '#c89098', '#f0cdb4'], to: [0, 0.6] }),
    glow(1180, 420, 620, '#fff0dc', 0.8),
    print(oval(1190, 376, 128), '#fff6e6'),
    mist(520, 120, '#f0cdb4', 0.7),
  ],
  stage: [
    sheet(ground(3, 560, 30), '#8c6c84', { lift: 8 }),
    mist(610, 60, '#d8a8a8', 0.5),
    sheet(cut('-60,1140! -60,710 300,640 760,550 1000,532 1300,560 1660,650 1980,700! 1980,1140!', 0.9), '#33253f', {
      lift: 14,
      edge: 0.7,
    }),
    sheet(
      ribbon('820,600 836,500 812,390 850,260 830,110 870,-60', '110 66 56 46 40 30') +
        ribbon('750,606 796,560 830,490', '10 34 40') +
        ribbon('920,600 870,556 836,490', '8 30 40') +
        // This one.
        ribbon('826,290 930,226 1080,204 1240,216 1350,190', '46 40 32 24 5') +
        ribbon('1130,208 1190,154 1220,90', '16 12 2') +
        ribbon('840,250 740,170 640,150 540,90', '34 26 17 3') +
        ribbon('690,160 640,90 650,20', '16 11 2') +
        ribbon('846,150 960,70 1010,-40', '28 18 10') +
        ribbon('822,400 720,340 640,344', '28 16 2'),
      '#1e1528',
      { lift: 14, edge: 0.6 },
    ),
    put({ x: 1080, y: 543, scale: 1.5 }, shoe(2)),
    put({ x: 1170, y: 554, scale: 1.56 }, shoe(-1)),
    lamp(1180, 420, 1100, '#fff0e0', 0.9),
  ],
});
