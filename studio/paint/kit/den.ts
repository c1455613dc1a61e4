import { type Colour, darker, lighter, mix } from './colour';
import { cut, oval, poly, rect, ribbon } from './cut';
import { type Plane, laid, masonry } from './depth';
import { Dice } from './dice';
import { glow, lamp } from './light';
import { torchFlame } from './prison';
import { type Piece, type Pieces, group, pen, print, sheet, within } from './sheet';

// Rivera has had the cellar of the ruin tiled, so that it can be wiped.

export const TEAL = '#4c7a80';
export const BONE = '#e6dcc0';
/** What comes out of the cell with the thickest door. */
export const FUME = '#b05cd8';

/** A wall of the den: stones above, and clean tiles from `tiled` down, as a part of its height. `wide` in tiles. */
export function denWall(seed: number, on: Plane, wide: number, tiled = 0.56, stone: Colour = TEAL): Piece {
  const dice = new Dice(seed);
  const rows = 5;
  const cell = (left: number, top: number, right: number, low: number) =>
    poly([on(left, top), on(right, top), on(right, low), on(left, low)]);
  const above: Plane = (across, down) => on(across, down * tiled);
  return group(
    print(cell(0, 0, 1, 1), darker(stone, 0.5)),
    masonry(seed, above, { colour: stone, rows: 5, long: 2.4 / wide, lift: 3 }),
    sheet(cell(0, tiled, 1, 1), darker(BONE, 0.42), { lift: 5 }),
    Array.from({ length: rows * wide }, (_, i) => {
      const [column, row] = [i % wide, Math.floor(i / wide)];
      const [x, y] = [column / wide, tiled + ((1 - tiled) * (row + 0.3)) / (rows + 0.3)];
      const [high, joint] = [(1 - tiled) / (rows + 0.3), 0.05 / wide];
      return print(
        cell(x + joint, y + high * 0.06, x + 1 / wide - joint, y + high * 0.96),
        dice.roll() < 0.2 ? darker(BONE, dice.roll(0.1, 0.2)) : darker(BONE, dice.roll(0, 0.06)),
      );
    }),
    sheet(cell(0, tiled - 0.025, 1, tiled + 0.02), mix(stone, '#1c3840', 0.5), { lift: 7, edge: 0.6 }),
  );
}

/** Slabs of a floor, with a gutter that runs along "x,y x,y" of the plane. */
export function denFloor(seed: number, on: Plane, gutter?: string): Piece {
  return group(
    print(poly(laid(on, '0,0 1,0 1,1 0,1')), { colours: ['#5c7c7c', '#22343c'] }),
    masonry(seed, on, { colour: '#6c8c88', rows: 7, long: 0.13, lift: 2 }),
    gutter && sheet(ribbon(laid(on, gutter), '8 18 36'), '#2c464c', { lift: 1 }),
  );
}

const chair = '#d09a3c';
const cushion = '#a8443c';

/** The most comfortable chair in the house, seen from the front: on 0, 330 high and 270 wide. */
export const armchair = group(
  print(oval(0, 4, 150, 18), '#0c1a20', 0.55),
  [-104, 104].map((x) => sheet(rect(x - 9, -24, 18, 26), '#4a3028', { lift: 6 })),
  sheet(cut('-92,-60! -104,-220 -90,-300 -40,-330 0,-322 40,-330 90,-300 104,-220 92,-60!', 0.9), chair, {
    lift: 14,
    edge: 0.8,
  }),
  [
    [-44, -268],
    [0, -262],
    [44, -268],
    [-22, -222],
    [22, -222],
  ].map(([x, y]) => [
    pen(`M${x} ${y}q-16 14-22 40M${x} ${y}q16 14 22 40`, darker(chair, 0.3), 4, 0.7),
    sheet(oval(x!, y!, 6), darker(chair, 0.3), { lift: 2, edge: 0.8 }),
  ]),
  sheet(cut('-92,-128! 0,-138 92,-128! 96,-74 0,-66 -96,-74!', 0.7), lighter(chair, 0.16), { lift: 8, edge: 0.8 }),
  sheet(cut('-96,-78! 0,-70 96,-78! 98,-22! -98,-22!', 0.6), darker(chair, 0.16), { lift: 6, edge: 0.6 }),
  [-1, 1].map((side) => [
    sheet(
      cut(
        `${side * 84},-22! ${side * 82},-140 ${side * 92},-176 ${side * 118},-184 ${side * 140},-168 ${side * 138},-130 ${side * 132},-20!`,
        0.9,
      ),
      side < 0 ? lighter(chair, 0.08) : darker(chair, 0.14),
      {
        lift: 12,
        edge: 0.8,
      },
    ),
    pen(
      `M${side * 98}-150q${side * 12}-14 ${side * 24} 0q0 14${side < 0 ? ' ' : ' '}${side * -12} 12`,
      darker(chair, 0.4),
      4,
      0.8,
    ),
  ]),
  // She has bad days with her back.
  sheet(cut('-50,-204! 0,-196 48,-208! 54,-160 46,-116! 0,-124 -50,-114! -58,-160', 0.8), cushion, {
    lift: 9,
    edge: 0.8,
  }),
  print(cut('-30,-180 0,-176 30,-184 34,-158 30,-138 0,-142 -32,-136 -36,-160', 0.9), lighter(cushion, 0.3), 0.5),
);

/** The same from its side, looking to the right. */
export const armchairAside = group(
  print(oval(0, 4, 140, 16), '#0c1a20', 0.55),
  [-86, 84].map((x) => sheet(rect(x - 9, -24, 18, 26), '#4a3028', { lift: 6 })),
  sheet(cut('-104,-24! -118,-140 -136,-260 -122,-312 -84,-322 -52,-296 -36,-220 -20,-130! -20,-24!', 0.9), chair, {
    lift: 14,
    edge: 0.8,
  }),
  print(ribbon('-100,-40 -110,-150 -118,-270', '8 12 6'), lighter(chair, 0.3), 0.6),
  sheet(cut('-56,-210! -28,-204 -6,-170 2,-124! -30,-118 -48,-140', 0.9), cushion, { lift: 7, edge: 0.8 }),
  sheet(cut('-50,-136! 40,-140 104,-128! 110,-84! -50,-80!', 0.7), lighter(chair, 0.16), { lift: 8, edge: 0.8 }),
  sheet(
    cut('-104,-24! -108,-150 -84,-178 -30,-178 70,-176 100,-160 98,-136 84,-126! 92,-80 98,-24!', 0.8),
    darker(chair, 0.08),
    { lift: 12, edge: 0.8 },
  ),
  pen('M84-152q-20-14-32 4q8 16 24 6', darker(chair, 0.4), 4, 0.8),
);

/** A small round table on 0, 150 high, with a cup of tea that is still hot. */
export const teaTable = group(
  print(oval(0, 3, 60, 9), '#0c1a20', 0.5),
  sheet(ribbon('0,-140 0,-10', '14 11 18') + ribbon('-40,0 0,-26 40,0', '10 14 10'), '#5c3c30', { lift: 8, edge: 0.6 }),
  sheet(oval(0, -140, 76, 15), '#8a5c40', { lift: 9, edge: 0.8 }),
  sheet(oval(4, -146, 36, 7), '#f4ecd8', { lift: 3, edge: 0.9 }),
  pen('M28-174q22-4 18 12t-24 10', '#f4ecd8', 6),
  sheet(cut('-24,-186! 30,-186! 26,-160 14,-148! -8,-148! -20,-160', 0.8), '#fbf4e2', { lift: 6, edge: 0.9 }),
  pen('M-23-176Q3-168 29-176', '#3c8c90', 4),
  print(
    ribbon('0,-196 -12,-222 10,-250 -4,-286', '3 8 8 0') + ribbon('14,-194 24,-224 8,-246', '2 6 0'),
    '#f4fff8',
    0.5,
  ),
);

/** A lamp that hangs from 0 on its chain and throws its light down, `reach` far. */
export function ceilingLamp(long: number, reach: number, light: Colour = '#c8fff0'): Piece {
  return group(
    pen(`M0-200V${long}`, '#1c2c34', 7),
    glow(0, long + 64, reach * 0.5, light, 0.75),
    lamp(0, long + 80, reach * 1.6, lighter(light, 0.3), 1),
    sheet(
      cut(`-18,${long}! 18,${long}! 40,${long + 26} 92,${long + 56}! -92,${long + 56}! -40,${long + 26}`, 0.7),
      '#2c5058',
      { lift: 12, edge: 0.8 },
    ),
    print(cut(`-70,${long + 56}! 70,${long + 56}! 40,${long + 78} 0,${long + 86} -40,${long + 78}`, 0.9), '#f8fff4'),
  );
}

interface Heavy {
  x: number;
  y: number;
  width: number;
  height: number;
}

const frame = ({ x, y, width, height }: Heavy, more: number) =>
  cut(
    `${x - width / 2 - more},${y}! ${x - width / 2 - more},${y - height * 0.72} ${x - width * 0.3},${y - height * 0.94 - more * 0.7} ${x},${y - height - more} ${x + width * 0.3},${y - height * 0.94 - more * 0.7} ${x + width / 2 + more},${y - height * 0.72} ${x + width / 2 + more},${y}!`,
    0.8,
  );

/** The frame of a cell door on `y`, and what one sees in it. */
export function cellDoorway(at: Heavy, ...inside: Pieces[]): Piece {
  const way = frame(at, 0);
  return group(
    sheet(frame(at, at.width * 0.13), mix(BONE, TEAL, 0.35), { lift: 12, edge: 0.8 }),
    print(way, '#0a1418'),
    within(way, inside),
  );
}

/** An iron door that fills such a frame, with a hatch at the height of somebody's eyes. */
export function cellDoor(at: Heavy, iron: Colour = '#3c5a64', ...behindHatch: Pieces[]): Piece {
  const { x, y, width, height } = at;
  const hatch = rect(x - width * 0.17, y - height * 0.74, width * 0.34, height * 0.1);
  const half = width / 2;
  return group(
    sheet(frame(at, 0), iron, { lift: 8, edge: 0.7 }),
    within(
      frame(at, 0),
      [0.16, 0.5, 0.86].map((part) => [
        sheet(rect(x - half, y - height * part - height * 0.035, width, height * 0.07), darker(iron, 0.22), {
          lift: 5,
          edge: 0.6,
        }),
        [-0.8, -0.4, 0, 0.4, 0.8].map((out) =>
          sheet(oval(x + half * out, y - height * part, width * 0.022), lighter(iron, 0.3), { lift: 3, edge: 0.8 }),
        ),
      ]),
    ),
    sheet(rect(x - width * 0.21, y - height * 0.76, width * 0.42, height * 0.14), lighter(iron, 0.1), {
      lift: 6,
      edge: 0.7,
    }),
    print(hatch, '#0a1216'),
    within(hatch, behindHatch),
    [-0.09, 0, 0.09].map((out) =>
      print(rect(x + width * out - 3, y - height * 0.74, 6, height * 0.1), darker(iron, 0.3)),
    ),
    pen(oval(x + width * 0.34, y - height * 0.4, width * 0.055, width * 0.07), darker(iron, 0.5), 7),
  );
}

/** An arm of bone out of the wall, which holds a torch over 0: the fire is 150 high. `stretch` -1 comes from the right. */
export function boneTorch(reach: number, burns = true): Piece {
  const arm = [
    sheet(oval(-128, 108, 34, 40), mix(TEAL, '#1c3840', 0.5), { lift: 8, edge: 0.7 }),
    sheet(ribbon('-126,112 -50,128', '22 14 20') + oval(-48, 128, 14), BONE, { lift: 10, edge: 0.9 }),
    sheet(ribbon('-48,120 -8,62', '13 9 12') + ribbon('-40,134 4,70', '12 8 11'), BONE, { lift: 10, edge: 0.9 }),
  ];
  if (!burns)
    return group(
      arm,
      sheet(oval(0, 58, 15, 14), BONE, { lift: 9, edge: 0.9 }),
      // It would like something to hold.
      ['-8,50 -26,22 -20,-6', '0,46 -4,10 8,-18', '8,48 20,16 34,-6', '14,56 38,34 54,20', '-12,62 -38,56 -46,36'].map(
        (finger) => sheet(ribbon(finger, '11 8 9 4'), BONE, { lift: 8, edge: 0.9 }),
      ),
    );
  return group(
    glow(2, -50, reach * 0.62, '#ffa04a', 0.6),
    lamp(0, -50, reach * 2, '#ffc088', 1),
    torchFlame(),
    sheet(ribbon('0,0 -2,128', '26 15'), '#5a3c2c', { lift: 9, edge: 0.6 }),
    sheet(poly('-27,-10 27,-10 20,22 -20,22'), '#3a2c2c', { lift: 8, edge: 0.7 }),
    arm,
    [38, 54, 70, 84].map((y, i) =>
      sheet(
        ribbon(`${-18 + i} ,${y} 2,${y + 5} 19,${y - 3}`.replace(' ,', ','), '10 11 8'),
        i ? darker(BONE, i * 0.05) : BONE,
        { lift: 7, edge: 0.9 },
      ),
    ),
  );
}

/** From the side, its toe on the left: what one wears who doesn't mean to go far. */
const slipper = (cloth: Colour) =>
  group(
    print(oval(0, 3, 62, 7), '#0a1418', 0.6),
    sheet(cut('6,-26! 40,-40 54,-34 56,0! 0,0!', 0.8), darker(cloth, 0.4), { lift: 4 }),
    sheet(cut('-60,0! -64,-18 -50,-34 -24,-42 4,-44! 14,-24 34,-14 56,-18! 58,0!', 0.8), cloth, { lift: 7, edge: 0.9 }),
    sheet(cut('-62,-2! 58,-2! 58,8 -60,8!', 0.5), darker(cloth, 0.55), { lift: 3, edge: 0.6 }),
    sheet(oval(-34, -40, 13), '#f8ecf4', { lift: 5, edge: 0.9 }),
  );

/** Shoes as guests put them before their doors. Each stands on 0, its toes towards us. */
export function shoe(kind: 'boot' | 'clog' | 'slipper', leather: Colour): Piece {
  if (kind === 'slipper') return slipper(leather);
  const shaft = { boot: 92, clog: 0 }[kind];
  return group(
    print(oval(0, 2, 34, 7), '#0a1418', 0.6),
    shaft > 0 && [
      sheet(
        cut(`-25,${-shaft - 20}! 0,${-shaft - 14} 25,${-shaft - 20}! 22,-50 26,-20! -26,-20! -22,-50`, 0.7),
        darker(leather, 0.14),
        { lift: 8, edge: 0.8 },
      ),
      print(oval(0, -shaft - 17, 23, 6), darker(leather, 0.7)),
      sheet(
        cut(
          `-28,${-shaft - 18}! 0,${-shaft - 8} 28,${-shaft - 18}! 26,${-shaft + 14} 0,${-shaft + 22} -26,${-shaft + 14}!`,
          0.8,
        ),
        lighter(leather, 0.12),
        { lift: 5, edge: 0.8 },
      ),
    ],
    sheet(cut('-28,0! -32,-24 -22,-46 0,-52 22,-46 32,-24 28,0!', 0.9), leather, { lift: 7, edge: 0.9 }),
    kind !== 'boot' && print(oval(0, -37, 13, 6), darker(leather, 0.7)),
    print(ribbon('-28,-3 0,-2 28,-3', '6 7 6'), darker(leather, 0.6)),
  );
}

/** A lantern that hangs from 0 on a short chain, 65 high. */
export function lantern(reach: number): Piece {
  return group(
    pen('M0-54V0', '#e8b040', 4),
    glow(0, 40, reach * 0.5, '#ffe09a', 0.8),
    lamp(0, 50, reach * 1.8, '#ffe8c0', 1),
    sheet(cut('-24,4! 0,-14 24,4!', 0.5), '#c88c34', { lift: 6, edge: 0.9 }),
    print(cut('-20,4! 20,4! 26,56! -26,56!', 0.5), '#fff4c8'),
    sheet(rect(-28, 54, 56, 11), '#c88c34', { lift: 6, edge: 0.9 }),
  );
}
