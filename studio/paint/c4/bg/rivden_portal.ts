import { type Colour, lighter, mix } from '../../kit/colour';
import { cut, oval, poly } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { denFloor, denWall, lantern } from '../../kit/den';
import { plane } from '../../kit/depth';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Pieces, flat, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { GATE_STONE, WATER, lateHand, lever, ripples, stoneGate } from '../../kit/stone_gate';
import { bottle } from '../../kit/things';

// In the gate is a wall, and in the wall is somebody. Rivera hangs her lantern on him.

const gate = { x: 960, y: 430, radius: 238 };
const WRIST = [984, 520] as const;

const chamber = group(
  denWall(51, plane('-80,-60 2000,-60 2000,690 -80,690'), 26, 0.56),
  denFloor(52, plane('-200,690 2120,690 3000,1140 -1080,1140')),
);

/** What opens the gate is mixed from these. */
const shelf = group(
  sheet(poly('250,452 590,452 590,470 250,470'), '#7c5440', { lift: 12, edge: 0.8 }),
  [280, 546].map((x) => sheet(poly(`${x},470 ${x + 14},470 ${x + 12},520 ${x},528`), '#5c3c34', { lift: 8 })),
  ['#b05cd8', '#f4f0dc', '#7cc0a0', '#f4f0dc', '#e8b040'].map((powder, i) =>
    put({ x: 296 + i * 62, y: 452, scale: i % 2 ? 1.1 : 0.92 }, bottle('jar', powder, 0.5 + (i % 3) * 0.16)),
  ),
);

const hand = (tone: Colour) => put({ x: WRIST[0], y: WRIST[1], turn: -6, scale: 1.16 }, lateHand(tone));
const hung = put({ x: 858, y: 450, scale: 1.4 }, lantern(460));

const scene = (down: boolean, inside: Pieces, light: Pieces) =>
  backdrop({
    dark: '#5c7c88',
    stage: [
      chamber,
      shelf,
      down && glow(gate.x, gate.y, 760, WATER, 0.7),
      stoneGate({ ...gate, awake: down }, inside),
      put({ x: 1500, y: 400 }, lever(down)),
      hung,
      light,
    ],
  });

export const rivden_portal = scene(
  false,
  [
    print(oval(gate.x, gate.y, gate.radius), { colours: ['#34484c', '#2c3c44'] }),
    hand(lighter(GATE_STONE, 0.35)),
    // The wall has closed around his arm.
    sheet(cut('904,700! 924,618 964,596! 990,616 1014,600! 1054,590 1090,640 1104,700!', 0.5), '#445a5c', {
      lift: 8,
      edge: 0.9,
    }),
    pen('M964 596L934 560L874 566M1054 590L1098 552L1150 566M924 618L854 640M1090 640L1134 650', '#141c24', 7),
  ],
  [lamp(960, 450, 760, '#ffe8c0', 1), dust(3, 930, 420, 330, 50, '#ffeec8')],
);

export const rivden_portal_active = scene(
  true,
  [put({ x: gate.x, y: gate.y }, ripples(gate.radius, [WRIST[0] - gate.x, WRIST[1] - gate.y + 80])), hand('#1c3440')],
  [
    lamp(gate.x, gate.y, 1250, '#d4fff4', 0.9),
    lamp(1500, 400, 360, '#e0fff8', 0.5),
    fallOfLight(poly('780,700 1140,700 1420,1100 500,1100'), WATER, 0.5),
  ],
);

/** Where his palm meets the water, seen from so near that the hand has an owner. */
const PALM = [836, 340] as const;

/** He leans against it with his right hand, and has done so for a long time: shoulder, elbow, wrist. */
const leaning = (tone: Colour) =>
  put({ scale: 1.7 }, arm('716,286 588,352 500,262', 'ward', { skin: tone, thick: 1.35, bend: 34 }));
const shade = '#24505c';
const owner = [
  [18, 9, 0].map((soft, i) =>
    print(
      cut(
        `1330,${96 - soft}! ${1400 + soft},130 ${1428 + soft},220 ${1406 + soft},310 1380,350! 1400,400 1530,440 ${1610 + soft},560 ${1640 + soft},1120! ${1090 - soft},1120! ${1110 - soft},760 ${1120 - soft},560 1150,470 1260,400! 1280,350 ${1254 - soft},300 ${1234 - soft},220 ${1262 - soft},130`,
        0.8,
      ),
      shade,
      [0.25, 0.35, 1][i],
    ),
  ),
  flat(leaning(shade)),
];
/** Nearer to us, the colour comes back into him. */
const through = [330, 312, 294, 276, 258, 240, 222].map((reach, i) =>
  within(oval(PALM[0], PALM[1] - 10, reach, reach), flat(leaning(mix(shade, '#d8d8b8', (i + 1) / 7)))),
);

export const rivden_portal_zoom = backdrop({
  dark: '#a4bcbc',
  stage: [
    stoneGate(
      { x: 960, y: 420, radius: 800, awake: true },
      put({ x: 960, y: 420 }, ripples(800, [PALM[0] - 960, PALM[1] - 420], 1.7, put({ x: -960, y: -420 }, owner))),
    ),
    through,
    glow(PALM[0], PALM[1], 300, '#fffbe0', 0.3),
  ],
});
