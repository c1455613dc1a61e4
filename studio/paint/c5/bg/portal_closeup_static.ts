import { darker, lighter } from '../../kit/colour';
import { cut, poly, ribbon } from '../../kit/cut';
import { glow, lamp } from '../../kit/light';
import { portalSigns } from '../../kit/portal_signs';
import { backdrop } from '../../kit/scene';
import { pen, print, put, sheet } from '../../kit/sheet';
import { GATE_STONE, wheel } from '../../kit/stone_gate';

// Five wheels, and all are set wrong. Above them hangs what she sees whenever she shuts her eyes.

const places = [330, 645, 960, 1275, 1590];
/** The ring is so large that its top is nearly straight. */
const bend = (x: number) => ((x - 960) / 960) ** 2 * 96;
const edge = (y: number) => places.map((x) => `${x},${y + bend(x)}`);
const blocks = [-40, 172, 488, 802, 1118, 1432, 1748, 1960];

export const portal_closeup_static = backdrop({
  dark: '#607c84',
  stage: [
    print('M-20-20h1960v1120h-1960Z', { colours: ['#101c28', '#1c343c', '#2c4c54'] }),
    blocks.slice(1).map((right, i) => {
      const left = blocks[i]!;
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
    sheet(cut(`-60,800! ${edge(700).join(' ')} 1980,800! 1980,1140! -60,1140!`, 0.9), '#182c34', { lift: 2, edge: 0.5 }),
    // Somebody was in a hurry, and has left a glove between two of them.
    places.map((x, i) =>
      put({ x, y: 446 + bend(x), scale: 2.3, turn: (x - 960) * 0.008 }, wheel([3, 0, 7, 1, 6][i]!)),
    ),
    put(
      { x: 1118, y: 520, turn: 12, scale: 1.25 },
      sheet(
        cut('-26,-70! 26,-66! 34,10 44,60! 36,84 24,70! 22,104 6,106 2,74! -6,112 -24,108 -22,70! -36,92 -48,76 -38,10', 0.8),
        '#a8443c',
        { lift: 16, edge: 0.9 },
      ),
      pen('M-8 20L-10 66M14 22L16 64', '#5c2028', 5),
      sheet(ribbon('-30,-66 0,-72 30,-64', '22 20 22'), lighter('#a8443c', 0.3), { lift: 5, edge: 0.9 }),
    ),
    lamp(960, 430, 1150, '#ffeccc', 1),
    portalSigns.map((sign, i) => {
      const at = { x: 560 + i * 200, y: 146 };
      return [
        glow(at.x, at.y, 120, '#ff8ab0', 0.35),
        put({ ...at, scale: 0.86 }, pen(sign, '#ff7aa8', 12, 0.3), pen(sign, '#ffc4d4', 6, 0.75)),
      ];
    }),
  ],
});
