/*
 * Paints the way into the ruin twice: the stone doorway in the forest with its stakes, and the
 * stair behind it, looking down. The outside is a fixed picture, layered from sky to rain. The
 * stair is worked out: step turns a depth into a size and edges, one pass over the steps builds
 * walls and treads, and a second sets the skulls on them. Both scenes share the stone and bone
 * colours.
 */
import { skull } from '../../kit/bones';
import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { portal } from '../../kit/ruin';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { rain } from '../../kit/storm';
import { bareTree } from '../../kit/trees';

// Three stakes are new, and free. Three people come down the path.

const stone = '#7d8a80';
/**
 * The skulls on the stakes use it as it is; those on the stair are darkened from it by depth.
 */
const bone = '#ece4c8';
/**
 * Weathered wood, for the three stakes that carry something; the empty ones take the light tone
 * below.
 */
const old = '#332c30';
const fresh = '#f0d49a';

/** A stake on 0, as high as said, and what is stuck on it. */
const stake = (high: number, wood: Colour, ...head: Pieces[]) =>
  group(
    sheet(ribbon(`0,8 ${high * 0.012},${-high * 0.5} 0,${-high}`, `${16 + high * 0.02} ${14 + high * 0.015} 3`), wood, {
      lift: 10,
      edge: 0.7,
    }),
    print(ribbon(`${4 + high * 0.006},0 ${5 + high * 0.012},${-high * 0.6}`, '5 4'), darker(wood, 0.4), 0.6),
    put({ y: -high + 36 }, ...head),
  );

/** Black hair to where a waist would be, and a face that nobody wants to be near enough to know. */
const pale = '#d4d8c8';
/**
 * The long hair comes first, then the face with its shaded half, then the features, and the two
 * front locks last, so they cover the sides of the face. It is drawn around the face, not the
 * neck: stake sets its 0 at 36 below the tip, and the hair hangs about 276 further at scale 1.06.
 */
const singer = group(
  sheet(
    cut(
      '-50,-110! -66,-40 -60,60 -74,170 -52,260! -40,200 -24,250! -14,150 30,140 38,236! 52,180 66,220! 62,90 70,-30 52,-110',
      0.9,
    ),
    '#1c1820',
    {
      lift: 7,
      edge: 0.4,
    },
  ),
  sheet(cut('-44,-104 -48,-60 -40,-20 -22,14 -4,28 14,24 34,0 46,-44 46,-100 0,-130', 0.9), pale, {
    lift: 6,
    edge: 0.8,
  }),
  print(cut('8,-120! 46,-100 46,-44 34,0 14,24 -4,28! 10,0 4,-30 14,-60', 0.9), '#5c6c70', 0.75),
  print(cut('-34,-58! -20,-68 -6,-56! -18,-46', 0.9) + cut('12,-56! 26,-66 38,-56! 26,-46', 0.9), '#5c6064', 0.8),
  pen('M-34-56Q-20-44-6-54M12-54Q26-44 38-55', '#2c2830', 5),
  pen('M0-44L-8-22L2-18', '#7c8480', 4),
  pen('M-14 2Q2-4 16 2', '#54404c', 5),
  sheet(cut('0,-134! -40,-124 -58,-80 -56,0 -70,90 -58,160! -44,60 -40,-30 -26,-80 4,-112!', 0.9), '#2c2630', {
    lift: 6,
    edge: 0.5,
  }),
  sheet(cut('-2,-134! 44,-122 58,-76 54,0 64,80 52,140! 42,60 44,-30 32,-84 4,-112!', 0.9), '#1c1820', {
    lift: 6,
    edge: 0.4,
  }),
);

/**
 * The order carries the depth. The dark opening covers the inner edges of the posts, the steps lie
 * on it, and the lintel goes over the tops of both before the roots cross it. The four steps
 * shrink and fade as they rise in the picture: from 346 wide at 0.75 to 292 wide at 0.18. Stakes
 * run from far to near, each taller and lower down than the last, so a nearer one covers those
 * behind.
 */
export const ruin_entrance = backdrop({
  dark: '#6c7c84',
  back: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#5a6c70', '#a3b4a4', '#e6ecd0'], to: [0, 0.56] }),
    glow(420, 470, 760, '#f8fbe0', 0.7, 420),
    sheet(
      [0, 1, 2, 3, 4, 5]
        .map((i) => bareTree(40 + i, { x: 60 + i * 150, y: 600, height: 330 + ((i * 53) % 120), thick: 16, forks: 4 }))
        .join(''),
      '#a2b09c',
      { lift: 3, edge: 0.2 },
    ),
    mist(560, 150, '#e8eed4', 0.8),
  ],
  stage: [
    sheet(ground(5, 606, 14), '#5c6a5c', { lift: 8, edge: 0.5 }),
    // What the forest has grown over.
    sheet(
      cut('640,660! 740,470 900,300 1060,170 1300,90 1560,110 1800,190 1990,170! 1990,1120! 600,1120!', 0.9),
      '#35453e',
      {
        lift: 18,
        edge: 0.6,
      },
    ),
    sheet(bareTree(17, { x: 1560, y: 150, height: 420, thick: 44, lean: 10, forks: 4 }), '#24302e', {
      lift: 10,
      edge: 0.5,
    }),
    // One stone to each side, one above.
    sheet(poly('1010,660 1060,236 1170,236 1140,660'), stone, { lift: 16, edge: 0.7 }),
    sheet(poly('1470,660 1440,236 1550,236 1600,660'), darker(stone, 0.16), { lift: 16, edge: 0.5 }),
    print(poly('1126,660 1160,250 1450,250 1484,660'), { colours: ['#05070b', '#0b1016'] }),
    // Steps that go down, and get lost.
    [0, 1, 2, 3].map((i) => print(rect(1132 + i * 9, 640 - i * 26, 346 - i * 18, 12), '#8c9a90', 0.75 - i * 0.19)),
    sheet(poly('984,262 1010,128 1600,112 1640,258'), lighter(stone, 0.08), { lift: 22, edge: 0.8 }),
    // A tree, roots and all: this is Alliran.
    pen(
      'M1300 236V176M1300 196Q1268 186 1256 156M1300 196Q1332 186 1344 156M1300 176Q1290 160 1296 146M1300 236Q1270 232 1250 244M1300 236Q1330 232 1350 244',
      darker(stone, 0.55),
      9,
      0.85,
    ),
    ['1180,120 1160,220 1190,330 1170,420', '1420,110 1436,210 1410,300', '1580,130 1620,260 1596,420 1640,560'].map(
      (root) => sheet(ribbon(root, '30 20 12 0'), '#2c3834', { lift: 10, edge: 0.5 }),
    ),
    // The path, and who lines it.
    sheet(cut('1120,650! 1490,650! 1560,760 1600,1120! -60,1120! 240,860 700,720', 0.8), '#6e7a6c', {
      lift: 6,
      edge: 0.5,
    }),
    [
      [980, 664, 300],
      [868, 684, 330],
      [742, 706, 372],
    ].map(([x, y, high], i) => put({ x, y, turn: [2, -2, 1][i] }, stake(high!, fresh))),
    put({ x: 590, y: 740, turn: -4 }, stake(430, old, put({ scale: 0.92, turn: 8 }, skull(bone)))),
    put({ x: 418, y: 800, turn: 3 }, stake(560, old, put({ scale: 1.06 }, singer))),
    put({ x: 226, y: 880, turn: -2 }, stake(590, old, put({ scale: 1.3, turn: -7 }, skull(bone)))),
    lamp(420, 380, 1150, '#f8fbe4', 1),
    lamp(900, 560, 760, '#e8f0dc', 0.7),
    rain(4, 190, 92, '#eef4ea'),
  ],
});

/**
 * The point where all edges of the stair run together; the glow, the doorway and a lamp hang on it
 * too. The walls and treads write their middle as 960, so a new x here has to be changed there as
 * well.
 */
const STAIR = [960, 286] as const;
/** A step, so many down. */
const step = (down: number) => {
  // Things shrink with depth: 1 at step 0, 0.75 at step 1, 0.21 at step 11. The lowest depth asked
  // for is -1, which gives about 1.52; near -3 the divisor would reach zero.
  const size = 1 / (1 + down * 0.34);
  // Floor, half width and ceiling all scale from the same point, so they close in on it together.
  // Step 0 has its floor at 826 and is 760 to each side; step -1 has it at 1104, past the bottom
  // of the background.
  return { size, y: STAIR[1] + 540 * size, half: 760 * size, top: STAIR[1] - 560 * size };
};
/**
 * Counts from 11 to 0, so the farthest is painted first and nearer steps cover it.
 */
const steps = Array.from({ length: 12 }, (_, i) => 11 - i);

/**
 * The light at the bottom goes between the two passes: over the finished steps, but behind the
 * skulls. The wet edge above and its drops come after both, being nearest.
 */
export const ruin_entrance_zoom = backdrop({
  dark: '#33444e',
  stage: [
    print(rect(-20, -20, 1960, 1120), '#0c1216'),
    steps.map((down) => {
      // The far edge of one step is the near edge of the next one down, from the same sum, so
      // treads and walls join without a gap.
      const [near, far] = [step(down - 1), step(down)];
      // Darker by 0.05 a step, from 0.1 to 0.65 at step 11. The limit of 0.75 would first matter
      // at step 14.
      const tone = darker(stone, Math.min(0.75, 0.1 + down * 0.05));
      // Each wall is drawn in at the top to 0.86 of its half width, so the passage narrows
      // upwards. The light strip goes on after the tread and thins with distance.
      return [
        // Walls, vault and tread of one step.
        [-1, 1].map((side) =>
          sheet(
            poly([
              [960 + side * far.half * 0.86, far.top],
              [960 + side * near.half * 0.86, near.top],
              [960 + side * near.half, near.y],
              [960 + side * far.half, far.y],
            ]),
            side < 0 ? darker(tone, 0.1) : darker(tone, 0.25),
            { lift: 3, edge: 0.4 },
          ),
        ),
        sheet(
          poly([
            [960 - near.half, near.y],
            [960 - far.half, far.y],
            [960 + far.half, far.y],
            [960 + near.half, near.y],
          ]),
          tone,
          { lift: 4, edge: 0.6 },
        ),
        print(rect(960 - far.half, far.y, far.half * 2, 9 * far.size), lighter(tone, 0.35), 0.8),
      ];
    }),
    glow(...STAIR, 330, '#5ce0c8', 1),
    print(portal(STAIR[0], STAIR[1] + 44, 104, 128), '#d4fff0'),
    steps.map((down) => {
      // The extra 0.4 sets a skull on the tread instead of its edge. At down 1 the size is 0.68
      // and y about 652, between the edges at 689 and 607, and the left skull stands at x 548.
      // That is the one with lit eyes, turned 13 and not narrowed; the rest lean 5 and are
      // squeezed to 0.86.
      const { size, y, half } = step(down + 0.4);
      // They have all been turned to the stair. One has turned back.
      return [-1, 1].map((side) =>
        put(
          {
            x: 960 + side * half * 0.8,
            y: y - 4 * size,
            scale: size * 1.75,
            stretch: down === 1 && side < 0 ? 1 : 0.86,
            turn: down === 1 && side < 0 ? 13 : side * -5,
          },
          print(oval(0, 0, 60, 12), '#0a1014', 0.7),
          skull(darker(bone, Math.min(0.5, down * 0.06))),
          down === 1 &&
            side < 0 && [
              glow(-28, -60, 40, '#6cf0d4', 1),
              glow(28, -60, 40, '#6cf0d4', 1),
              print(oval(-28, -60, 9) + oval(28, -60, 9), '#dcfff4'),
            ],
        ),
      );
    }),
    // The last daylight, and a gutter nobody has mended.
    sheet(cut('-40,-40! 1960,-40! 1960,70! 1500,96 960,80 420,100 -40,74!', 0.6), darker(stone, 0.4), {
      lift: 22,
      edge: 0.6,
    }),
    [150, 236, 372, 500, 688, 806, 1120, 1266, 1410, 1572, 1700, 1806].map((x, i) => [
      print(ribbon(`${x},88 ${x - 2},${230 + ((i * 71) % 170)}`, '3 5 2'), '#e4f0ec', 0.6),
      print(oval(x - 2, 250 + ((i * 71) % 170), 4, 9), '#f4fffa', 0.8),
    ]),
    lamp(STAIR[0], STAIR[1] + 90, 820, '#94f8e0', 1),
    lamp(330, 640, 620, '#e8f0e8', 0.7),
    lamp(1590, 640, 560, '#e8f0e8', 0.6),
    dust(3, 960, 430, 260, 50, '#b4ffec'),
  ],
});
