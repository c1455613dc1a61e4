import { blaze } from '../../kit/blaze';
import { cut, rect, ribbon } from '../../kit/cut';
import { plane } from '../../kit/depth';
import { lakeOfFire, slab } from '../../kit/lair';
import { lamp } from '../../kit/light';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { group, print, put, sheet } from '../../kit/sheet';

// Nothing but fire. He comes here to sit.

const wood = '#2c1420';
const chair = group(
  print(cut('-70,6! 60,0! 180,150! 40,170!', 0.4), '#1c0818', 0.5),
  sheet(ribbon('-44,-100 -56,26', '13 10') + ribbon('48,-100 58,20', '13 10'), wood, { lift: 10, edge: 0.9 }),
  sheet(cut('-58,-112! 60,-112! 66,-92! -66,-92!', 0.4), wood, { lift: 8, edge: 0.9 }),
  sheet(ribbon('-46,-100 -54,-262', '14 12') + ribbon('48,-100 54,-262', '14 12'), wood, { lift: 10, edge: 0.9 }),
  [-250, -204, -158].map((y) => sheet(rect(-54, y, 108, 24), wood, { lift: 8, edge: 0.9 })),
);

export const raze_inferno_platform = backdrop({
  dark: '#7c5068',
  stage: [
    lakeOfFire(380),
    put({ x: 180, y: 690, scale: 1.2 }, blaze(3, 760, 400)),
    put({ x: 1760, y: 690, scale: 1.2 }, blaze(6, 760, 440)),
    put({ x: 960, y: 520 }, blaze(9, 900, 110)),
    slab(540, plane('300,540 1620,540 2900,1120 -980,1120')),
    put({ x: 1330, y: 600 }, chair),
    lamp(960, 480, 1100, '#ffe0b0', 0.9),
  ],
});

export const raze_inferno_platform_b = rush(raze_inferno_platform, [960, 430], 130, undefined, 0.26);
