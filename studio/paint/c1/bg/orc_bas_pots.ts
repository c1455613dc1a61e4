/*
 * Paints a cellar with stairs on the left, a cupboard, pots on the floor, a workbench on the right
 * and a gateway of light between them. The larger furnishings are built once as groups and then
 * placed on the stage, where the cupboard and the bench are shifted sideways, so the numbers
 * inside those two are not picture coordinates. Shadow and light are laid over the things they
 * fall on, and the gateway's glow, sparks and dust take their middle from way.
 */
import { darker } from '../../kit/colour';
import { poly, rect, ribbon } from '../../kit/cut';
import { shelves } from '../../kit/furniture';
import { fan, gateway } from '../../kit/gateway';
import { beam, stones } from '../../kit/house';
import { cauldron, pan } from '../../kit/kitchen';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { sparks } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { group, pen, put, sheet } from '../../kit/sheet';
import { books, bottle, bottles, herbs, mortar } from '../../kit/things';
import { cobbles } from '../../kit/town';

// Down here there is one way on, and it is full of light. Everything else in the room leans away from it.

const brick = '#525c86';
const light = '#86c8f0';
const wood = '#6b4238';
/**
 * The cupboard and the bench draw from the same colours, so their bottles look like one stock.
 */
const remedies = ['#8a5a9a', '#b98a4a', '#5f8a7a', '#94505a', '#6a6aa0'] as const;

// Whoever waits beside it has bare wall behind the head.
const way = { x: 930, y: 650, width: 336, height: 500, light, reach: 1250 };
/**
 * The wall ends at 660, a little below the 652 at which the cobbles begin, so no gap opens between
 * them.
 */
const wall = rect(-20, -20, 1960, 680);
/**
 * The stones cover the same area as the wall. The darker sheet beneath them is what shows in the
 * joints.
 */
const room = group(
  sheet(wall, darker(brick, 0.3), { lift: 12 }),
  stones(5, { x: -20, y: -20, width: 1960, height: 680 }, brick, 50, 4),
);

/**
 * Drawn upward from a foot at 0, so it can be set on a shelf at any scale. The strokes come after
 * the bottle and therefore show on the glass.
 */
const manyFeet = group(
  bottle('jar', '#7f8a5a', 0.8),
  pen('M-12-42Q8-34-6-24Q-16-14 10-10', '#2a1a24', 6),
  pen('M-16-44l-4-6M-4-40l6-6M2-34l10-2M-2-26l10 4M-10-22l-8-4M-12-14l-8 4M0-10l2 8M8-10l6 5', '#2a1a24', 2),
);
/**
 * Used on two shelves at different sizes, like the jar before it.
 */
const roots = group(
  bottle('jar', '#b99a6a', 0.7),
  pen('M-6-44Q0-20-14-4M-6-44Q6-24 14-6M-2-30Q-4-14 2-2', '#6a4a34', 5),
);
/**
 * The tilt of -1.4 lifts the right foot about 7 above the left, and the book under that corner
 * fills the space. It is listed first so that the cupboard stands on top of it. The four inner
 * lists are the shelves from top to bottom.
 */
const cupboard = group(
  // One of the books has a steady post.
  sheet(rect(738, 640, 52, 15), '#8a3a44', { lift: 5 }),
  put(
    { x: 462, y: 210, turn: -1.4 },
    shelves(
      { x: 0, y: 0, width: 300, height: 440 },
      wood,
      [
        [bottles(7, 190, remedies, 0.9), put({ x: 236, scale: 1.05 }, manyFeet)],
        [
          put({ x: 10 }, books(3, 176, ['#7a3a44', '#4f5f84', '#a3804a', '#5a4a6a'], 84)),
          put({ x: 224 }, roots),
          put({ x: 274, scale: 0.8 }, bottle('flask', '#94505a', 0.5)),
        ],
        [put({ x: 40, scale: 0.8 }, mortar('#8f8794')), put({ x: 76 }, bottles(12, 230, remedies, 0.95))],
        [
          put({ x: 44, scale: 0.9 }, roots),
          put({ x: 100, scale: 0.9 }, manyFeet),
          put({ x: 130 }, books(9, 150, ['#5a4a6a', '#8a6a3a', '#3f5a5a'], 78)),
        ],
      ],
      '#331d30',
    ),
  ),
);

/** The stairs by which one comes down, and a little of the noon that stayed behind. */
const stairs = group(
  [0, 1, 2, 3, 4, 5, 6].map((i) => {
    // Each step ends 44 farther right and begins 72 lower, from 150,150 to 414,582. The stage sets
    // the cupboard's left edge at 418, just past the last one.
    const [right, top] = [150 + i * 44, 150 + i * 72];
    // All steps reach down to 760 and each covers the lower part of the one before, so a band 72
    // high remains of it. They get lighter toward the bottom.
    return [
      sheet(poly(`-20,${top} ${right},${top} ${right},760 -20,760`), darker('#8d7080', 0.42 - i * 0.02), { lift: 9 }),
      sheet(poly(`-20,${top - 12} ${right - 8},${top - 12} ${right + 8},${top + 12} -20,${top + 12}`), '#b3949c', {
        lift: 7,
        edge: 0.6,
      }),
    ];
  }),
  sheet(ribbon('164,40 330,340 470,600', '15 15 15'), wood, { lift: 12 }),
);

/**
 * The second pan sits 62 higher than the first and follows it in the list, so it rests in it as a
 * stack.
 */
const pots = group(
  put({ x: 420, y: 846, scale: 1.05 }, pan('#a5694a')),
  put({ x: 424, y: 784, scale: 0.84, turn: 2 }, pan('#b9845a')),
  put({ x: 610, y: 850, scale: 1.12 }, cauldron('#5c5468')),
  put({ x: 820, y: 868, scale: 0.96 }, pan('#8f5a44')),
);

/**
 * Things at y 560 stand on the bench top and those at 300 on the shelf above. There is a leg at
 * the left end alone, because the right end, once shifted by 64, runs past the edge of the wall at
 * 1940.
 */
const bench = group(
  sheet(poly('1420,560 1940,560 1940,592 1420,592'), '#7d5042', { lift: 16 }),
  sheet(rect(1440, 590, 40, 200), darker(wood, 0.2), { lift: 12 }),
  put({ x: 1520, y: 560 }, bottles(21, 330, remedies, 1.1)),
  put({ x: 1476, y: 560, scale: 0.9 }, mortar('#8f8794')),
  sheet(rect(1400, 300, 520, 16), wood, { lift: 12 }),
  put({ x: 1420, y: 300 }, books(17, 130, ['#7a3a44', '#4f5f84', '#a3804a'], 86)),
  put({ x: 1570, y: 300 }, bottles(22, 330, remedies, 1)),
  sheet(poly('1462,322 1522,318 1528,402 1466,406'), '#d8c8a8', { lift: 5 }),
  pen('M1474 338h36M1475 350h40M1476 362h30M1477 374h38', '#5a3a5e', 3, 0.8),
);

/**
 * The pale patch on the floor starts at 762 and 1098, which is way.x minus and plus half of
 * way.width, written out as numbers. If the way moves or widens, that patch has to be changed with
 * it.
 */
export const orc_bas_pots = backdrop({
  dark: '#625a8c',
  stage: [
    room,
    cobbles(5, 652, '#6a6a8c'),
    stairs,
    put({ x: -44 }, cupboard),
    put({ x: 64 }, bench),
    [400, 1700].map((x, i) => put({ x, y: 100, scale: 0.95 }, herbs(i + 3, ['#6a7a5a', '#8a6a94'][i]!))),
    beam(-20, 52, 1940, 66, 58, '#4e2f36', 26),
    pots,
    // What stands in the way of the light keeps the wall behind it dark.
    fallOfLight(poly('410,214 410,640 150,700 150,120'), '#262450', 0.45),
    fallOfLight(poly('762,652 1098,652 1380,1100 420,1100'), '#d8f0ff', 0.6),
    fan(7, way.x, 430, 1150, '#a8dcff', 0.95),
    gateway(4, way),
    lamp(20, 40, 700, '#ffdca4', 1),
    lamp(400, 460, 640, '#9cd0ff', 0.8),
    glow(10, 60, 420, '#ffcf8a', 0.4),
    glow(way.x, 660, 430, light, 0.4, 60),
    sparks(4, way.x, 659, 560, 440, '#e4f6ff'),
    dust(5, way.x, 420, 420, 70, '#d4ecff'),
    lamp(1640, 420, 620, '#a8c8ff', 0.6),
  ],
});
