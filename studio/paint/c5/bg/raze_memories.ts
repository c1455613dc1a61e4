import { lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { masonry, plane } from '../../kit/depth';
import { armchair } from '../../kit/den';
import { fallOfLight, glow, lamp } from '../../kit/light';
import { portalSigns } from '../../kit/portal_signs';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// A cosy dungeon. Somebody small has written on the wall, as high as he could reach. The amulet hangs in the middle.

const stone = '#6c4070';

/** Scratched five times over, and light comes out of it. */
const scratched = (sign: string, x: number, y: number, turn: number) => [
  glow(x, y, 170, '#ff9ab8', 0.5),
  put(
    { x, y, turn, scale: 1.6 },
    put({ x: 3, y: 3 }, pen(sign, '#1c0c28', 12)),
    pen(sign, '#ff8ab0', 9),
    pen(sign, '#fff4ec', 5.4),
  ),
];

/** What is behind it has been locked three times. There is light under it, and something looks out. */
const hatch = group(
  sheet(cut('-104,0! -104,-170 -60,-236 0,-252 60,-236 104,-170 104,0!', 0.9), lighter(stone, 0.12), {
    lift: 14,
    edge: 0.8,
  }),
  sheet(cut('-80,0! -80,-164 -46,-214 0,-226 46,-214 80,-164 80,0!', 0.9), '#3c2038', { lift: 6, edge: 0.5 }),
  [-50, -100, -150].map((y) => sheet(rect(-88, y - 8, 176, 16), '#8c7080', { lift: 8, edge: 0.8 })),
  [-50, -100, -150].map((y) =>
    sheet(cut(`40,${y - 16}! 70,${y - 16}! 72,${y + 18} 55,${y + 26} 38,${y + 18}!`, 0.6), '#f0c070', {
      lift: 8,
      edge: 0.9,
    }),
  ),
  print(rect(-80, -7, 160, 9), '#ffe8c0'),
  glow(0, 0, 210, '#ffc890', 0.9, 60),
);

const floor = plane('300,600 1620,600 2500,1120 -580,1120');
export const raze_memories = backdrop({
  dark: '#5c4470',
  stage: [
    print(rect(-20, -20, 1960, 1120), '#1c0c28'),
    masonry(5, plane('-60,-40 1980,-40 1980,612 -60,612'), {
      colour: stone,
      rows: 6,
      long: 0.13,
      spots: [
        [420, 260, 620],
        [1500, 260, 620],
        [960, 200, 500],
      ],
    }),
    print(poly('-60,606 1980,606 1980,1120 -60,1120'), { colours: ['#5c3458', '#1c0c28'] }),
    masonry(8, floor, { colour: mix(stone, '#3c2040', 0.4), rows: 6, long: 0.16, lift: 2 }),
    portalSigns.map((sign, i) =>
      scratched(sign, [270, 486, 716, 1204, 1440][i]!, [220, 196, 224, 204, 220][i]!, [-5, 3, -2, 4, -3][i]!),
    ),
    // He has pushed a stool to the wall.
    put({ x: 1300, y: 612 }, hatch),
    fallOfLight(poly('1220,612 1380,612 1520,800 1080,800'), '#ffd8a8', 0.6),
    put({ x: 470, y: 660, scale: 1 }, armchair),
    put(
      { x: 706, y: 660 },
      sheet(ribbon('-34,0 -26,-84', '11 9') + ribbon('34,0 26,-84', '11 9'), '#6c4438', { lift: 8, edge: 0.7 }),
      sheet(oval(0, -88, 54, 13), '#a8704c', { lift: 9, edge: 0.9 }),
    ),
    lamp(480, 220, 640, '#ffd4dc', 0.9),
    lamp(1330, 260, 620, '#ffd4dc', 0.9),
    lamp(960, 260, 460, '#ffe4e4', 0.5),
  ],
});
