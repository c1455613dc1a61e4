/*
 * Builds one backdrop of belongings spread on a cloth in frosty grass, looked at from straight
 * above. Shared shapes such as `star` and `bootprint` are drawn round their own 0,0 and get their
 * place, size and turn from `put`. Everything ends in a single `stage` list whose order is the
 * order of the layers: grass, leaves, bootprints, cloth, belongings, glints, and the light over
 * them. A piece moved up that list goes under its neighbours.
 */
import { goldenBrush, roseKnife } from '../../kit/belongings';
import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { dust, glow, lamp } from '../../kit/light';
import { turf } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { apple } from '../../kit/wood';

// Hers are the sack, the bag, the knife and the apple. The brush is somebody's who has very large boots.

const star = (x: number, y: number, size: number) =>
  put(
    { x, y, scale: size },
    glow(0, 0, 70, '#fff6d0', 0.9),
    print(cut('0,-60! 6,-6 60,0! 6,6 0,60! -6,6 -60,0! -6,-6', 0), '#ffffff'),
  );

/** Pressed through the frost by somebody heavy. */
const bootprint = group(
  // The rim of frost that it has pushed up.
  put(
    { x: 4, y: 5 },
    print(
      cut('-52,-150 -30,-196 14,-204 50,-170 58,-100 44,-20! -40,-14! -58,-90', 0.9) +
        cut('-38,8! 42,2! 46,60 26,92 -18,94 -40,66', 0.9),
      '#eef6ee',
    ),
  ),
  print(cut('-52,-150 -30,-196 14,-204 50,-170 58,-100 44,-20! -40,-14! -58,-90', 0.9), '#86ac7c'),
  print(cut('-38,8! 42,2! 46,60 26,92 -18,94 -40,66', 0.9), '#86ac7c'),
  // Nails, so that the soles last.
  [
    [-30, -170],
    [6, -184],
    [34, -150],
    [-38, -128],
    [0, -140],
    [42, -108],
    [-36, -84],
    [4, -94],
    [38, -64],
    [-30, -42],
    [6, -50],
    [-24, 26],
    [24, 22],
    [-24, 62],
    [20, 62],
    [0, 44],
  ].map(([x, y]) => print(oval(x!, y!, 4.6), '#b4d0a8')),
);

/**
 * The leaves keep clear of the cloth, whose points run from x 190 to 1350 and y 120 to 840,
 * because the cloth is laid afterwards and would hide them. The leaf at 560,900 measures 34 × 1.4,
 * about 48, from its middle to its farthest tip, so it stops near y 852.
 */
const leaves: [x: number, y: number, scale: number, turn: number, colour: Colour][] = [
  [130, 170, 1.2, 40, '#e8a83c'],
  [96, 480, 1, -70, '#d4783c'],
  [1420, 90, 1, 110, '#e8a83c'],
  [1660, 420, 1.3, 20, '#d4783c'],
  [1440, 560, 1.1, -30, '#e8c04c'],
  [1800, 200, 1.2, 150, '#e8a83c'],
  [980, 60, 0.9, 70, '#d4783c'],
  [560, 900, 1.4, 30, '#e8a83c'],
  [1500, 860, 1.5, -50, '#d4783c'],
];

/**
 * Seam and folds take their tones from this one, so a new cloth colour carries them along. Each
 * fold is two ribbons on the same line: a dark one up to 26 wide, then a light one up to 9 wide,
 * moved by -5,-9 to light its upper left edge.
 */
const linen = '#dcae70';
/**
 * The ground reaches 20 past the picture on each side: -20 + 1960 is 1940 for a width of 1920. The
 * second bootprint is the first mirrored by `stretch: -1`, so one shape serves both feet.
 */
export const forest_rest_brush = backdrop({
  dark: '#b4bcc4',
  stage: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#c0d8a8', '#a8c890'] }),
    turf(21, { x: -20, y: 20, width: 1960, height: 1080 }, 150, '#dcecd0'),
    leaves.map(([x, y, scale, turn, colour]) =>
      put(
        { x, y, scale, turn },
        sheet(cut('0,-30! 20,-8 14,16 0,34! -14,16 -20,-8', 0.9), colour, { lift: 5, edge: 0.7 }),
        pen('M0-24V44', darker(colour, 0.3), 3),
      ),
    ),
    put({ x: 1500, y: 250, turn: 24, scale: 1.15 }, bootprint),
    put({ x: 1730, y: 560, turn: 18, scale: 1.15, stretch: -1 }, bootprint),
    sheet(
      cut(
        '240,190! 420,130 700,170 960,120 1240,180 1330,230! 1300,420 1350,640 1290,800! 1000,830 700,790 420,840 200,780! 250,600 190,400',
        0.8,
      ),
      linen,
      { lift: 16, edge: 0.8 },
    ),
    // Onions, once.
    pen('M262 214Q430 152 700 192T1240 202L1306 246', darker(linen, 0.34), 5, 0.8),
    put(
      { x: 1080, y: 660, turn: 8 },
      sheet(poly('-70,-56 66,-60 72,54 -66,60'), '#c0603c', { lift: 4 }),
      pen('M-58-42L58 42M54-46L-54 46', '#f0d8a8', 7),
    ),
    // It is heavy.
    [
      '560,320 440,220 260,196',
      '620,540 540,680 470,810',
      '1060,330 1200,300 1316,330',
      '860,480 920,660 940,800',
      '500,480 360,620 230,650',
      '1000,420 1130,560 1290,700',
    ].map((fold) => [
      print(ribbon(fold, '0 26 20 0'), darker(linen, 0.3), 0.5),
      put({ x: -5, y: -9 }, print(ribbon(fold, '0 9 0'), lighter(linen, 0.4), 0.6)),
    ]),
    put({ x: 330, y: 560, turn: -24, scale: 1.2 }, roseKnife),
    put({ x: 1240, y: 500, scale: 2.5 }, apple('#d8402c', true)),
    put({ x: 800, y: 390, turn: -16, scale: 1.02 }, goldenBrush),
    star(470, 330, 0.8),
    star(1262, 256, 0.6),
    lamp(600, 200, 1300, '#fff0cc', 1),
    lamp(900, 420, 800, '#fff8e4', 0.8),
    dust(6, 800, 300, 600, 60, '#fffbe6'),
  ],
});
