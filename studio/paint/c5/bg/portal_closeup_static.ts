/*
 * Paints a stretch of a huge stone ring with five wheels set into it. One curve, bend, lowers
 * everything that belongs to the ring the further it lies from the middle at 960, so stones,
 * wheels and lower edge stay in line with each other. The signs above do not follow it; they hang
 * in a level row and come after the lamp.
 */
import { darker } from '../../kit/colour';
import { cut, oval, poly } from '../../kit/cut';
import { glow, lamp } from '../../kit/light';
import { portalSigns } from '../../kit/portal_signs';
import { backdrop } from '../../kit/scene';
import { pen, print, put, sheet } from '../../kit/sheet';
import { GATE_STONE, wheel } from '../../kit/stone_gate';

// Five wheels, and all are set wrong. Above them hangs what she sees whenever she shuts her eyes.

const places = [330, 645, 960, 1275, 1590];
/** The ring is so large that its top is nearly straight. */
const bend = (x: number) => ((x - 960) / 960) ** 2 * 96;
/**
 * Gives the curve as points for an outline, one under each wheel: edge(700) starts at about
 * 330,741 and is highest at 960,700.
 */
const edge = (y: number) => places.map((x) => `${x},${y + bend(x)}`);
/**
 * Eight edges make seven stones. The five inner ones each hold a wheel near their middle, as 802
 * and 1118 do for 960, and the outer two run off the picture. The torn cuff hangs at 1118, on a
 * joint.
 */
const blocks = [-40, 172, 488, 802, 1118, 1432, 1748, 1960];

export const portal_closeup_static = backdrop({
  dark: '#607c84',
  stage: [
    print('M-20-20h1960v1120h-1960Z', { colours: ['#101c28', '#1c343c', '#2c4c54'] }),
    blocks.slice(1).map((right, i) => {
      // slice(1) has dropped the first edge, so the same index in blocks is the left neighbour:
      // for i = 0 the stone runs from -40 to 172.
      const left = blocks[i]!;
      // Tops differ a little so the stones look hewn. This list and the one of shades below need a
      // number for each stone. The 5 on either side leaves a joint of 10, and the lower corners
      // are drawn towards 960 by a tenth of their distance, so the joints fan like spokes: a right
      // edge of 1432 ends near 1380.
      const [up, down] = [[228, 236, 220, 232, 222, 238, 226][i]!, 690];
      return sheet(
        poly([
          [left + 5, up + bend(left)],
          [right - 5, up + bend(right)],
          [right - 5 - (right - 960) * 0.1, down + bend(right)],
          [left + 5 - (left - 960) * 0.1, down + bend(left)],
        ]),
        darker(GATE_STONE, [0.2, 0.12, 0.22, 0.14, 0.2, 0.1, 0.24][i]!),
        { lift: 16, edge: 0.7 },
      );
    }),
    sheet(cut(`-60,800! ${edge(700).join(' ')} 1980,800! 1980,1140! -60,1140!`, 0.9), '#182c34', {
      lift: 2,
      edge: 0.5,
    }),
    // Somebody was in a hurry, and has left a cuff between two of them.
    places.map((x, i) => put({ x, y: 446 + bend(x), scale: 2.3, turn: (x - 960) * 0.008 }, wheel([3, 0, 7, 1, 6][i]!))),
    put(
      { x: 1118, y: 560, turn: 7, scale: 1.3 },
      sheet(
        cut('-34,-80! 0,-70 34,-84! 40,0 46,72! 30,60 22,96! 8,70 -4,104! -16,74 -30,90! -34,64 -48,70! -42,0', 0.5),
        '#a8443c',
        {
          lift: 16,
          edge: 0.9,
        },
      ),
      sheet(cut('-38,-84! 0,-74 38,-88! 40,-50 0,-38 -40,-48!', 0.6), '#e0b060', { lift: 6, edge: 0.9 }),
      [-16, 14].map((y) => sheet(oval(20, y, 8), '#f0d080', { lift: 4, edge: 0.9 })),
    ),
    lamp(960, 430, 1150, '#ffeccc', 1),
    portalSigns.map((sign, i) => {
      // Signs stand 200 apart from 560 on. Each is drawn twice on the same spot, broad and faint,
      // then half as wide and nearly solid, which makes it look lit from within.
      const at = { x: 560 + i * 200, y: 146 };
      return [
        glow(at.x, at.y, 120, '#ff8ab0', 0.35),
        put({ ...at, scale: 0.86 }, pen(sign, '#ff7aa8', 13, 0.45), pen(sign, '#ffdce4', 6.5, 0.95)),
      ];
    }),
  ],
});
