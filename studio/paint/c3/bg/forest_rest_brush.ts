import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { dust, glow, lamp } from '../../kit/light';
import { turf } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { apple } from '../../kit/wood';

// Hers are the sack, the bag, the knife and the apple. The brush is somebody's who has very large boots.

const gold = '#eeb43c';

/** A cut stone, 2 across. */
const gem = (x: number, y: number, size: number, colour: Colour) => {
  const at = (i: number, part: number) =>
    [Math.cos((i + 0.5) * (Math.PI / 4)) * part, Math.sin((i + 0.5) * (Math.PI / 4)) * part] as const;
  const ring = Array.from({ length: 8 }, (_, i) => i);
  return put(
    { x, y, scale: size / 50 },
    sheet(oval(0, 0, 62), darker(gold, 0.3), { lift: 5, edge: 0.9 }),
    sheet(poly(ring.map((i) => at(i, 52))), colour, { lift: 6, edge: 0.9 }),
    ring.map((i) =>
      print(
        poly([at(i, 52), at(i + 1, 52), at(i + 1, 28), at(i, 28)]),
        i > 2 && i < 6 ? lighter(colour, 0.2 + (i - 2) * 0.12) : darker(colour, i < 2 ? 0.35 : 0.14),
      ),
    ),
    print(poly('-22,-12 -8,-24 6,-22 -16,2'), '#ffffff', 0.85),
  );
};

const bristles = new Dice(4);
const back = cut(
  '-470,0 -440,-92 -330,-142 -210,-142 -96,-106 -20,-46! 60,-30 240,-24 360,-36 440,-60 500,-40 520,0 500,40 440,60 360,36 240,24 60,30 -20,46! -96,106 -210,142 -330,142 -440,92',
  0.9,
);
const brush = group(
  Array.from({ length: 44 }, (_, i) => {
    const x = -432 + i * 8.6;
    const edge = 142 * Math.sqrt(Math.max(0, 1 - ((x + 256) / 226) ** 2));
    return sheet(
      ribbon(`${x},${edge - 30} ${x + bristles.roll(-5, 5)},${edge + bristles.roll(44, 58)}`, '7 5'),
      i % 3 ? '#3a2a30' : '#5c4440',
      { lift: 3 },
    );
  }),
  // Whoever it belongs to is fair.
  pen('M-330 180Q-280 230-200 186T-60 200Q20 150 60 210T190 216', '#fff0a8', 5),
  sheet(back, gold, { lift: 26, edge: 0.95 }),
  within(
    back,
    print(cut('-470,10! -300,60 -100,40 0,10 300,4 530,10! 500,60 -20,60 -200,160 -460,130!', 0.9), '#a8641c', 0.4),
    print(ribbon('-440,-60 -330,-122 -200,-124 -100,-92', '0 16 12 0'), '#fff6cc', 0.9),
    print(ribbon('40,-16 240,-12 400,-26', '0 9 0'), '#fff6cc', 0.9),
  ),
  print(
    cut('-430,0 -396,-72 -310,-106 -200,-106 -104,-70 -66,0 -104,70 -200,106 -310,106 -396,72', 0.9),
    '#b4741c',
    0.6,
  ),
  sheet(cut('-416,0 -386,-62 -304,-94 -204,-94 -116,-60 -82,0 -116,60 -204,94 -304,94 -386,62', 0.9), '#f8cc5c', {
    lift: 4,
    edge: 0.9,
  }),
  pen(
    'M-330-70Q-380-40-372 0Q-380 40-330 70M-170-70Q-120-40-128 0Q-120 40-170 70M-300-78q50 20 100 0M-300 78q50-20 100 0',
    '#b4741c',
    5,
  ),
  gem(-250, 0, 56, '#d42a3c'),
  gem(-352, 0, 22, '#2c9c6c'),
  gem(-148, 0, 22, '#2c9c6c'),
  gem(-250, -82, 17, '#3468d0'),
  gem(-250, 82, 17, '#3468d0'),
  gem(-36, 0, 20, '#3468d0'),
  [60, 130, 200, 270].map((x) => pen(`M${x}-26Q${x + 14} 0 ${x} 26`, '#b4741c', 5)),
  gem(456, 0, 32, '#d42a3c'),
);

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

const knife = group(
  sheet(cut('-10,0! -14,-150 0,-230! 14,-150 10,0!', 0.5), '#d8e0ec', { lift: 9, edge: 0.9 }),
  print(poly('0,-226 13,-150 10,0 0,0'), '#8c9ab4', 0.8),
  sheet(ribbon('-34,0 0,6 34,0', '14'), '#7c8698', { lift: 7, edge: 0.8 }),
  sheet(cut('-11,8! 11,8! 14,70 10,120 -10,120 -14,70', 0.8), '#3c4a68', { lift: 8, edge: 0.7 }),
  pen('M-12 34L12 46M-13 56L13 68M-12 78L12 90', '#8c9ab4', 4),
);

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

const linen = '#dcae70';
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
    put({ x: 330, y: 560, turn: -24, scale: 1.2 }, knife),
    put({ x: 1240, y: 500, scale: 2.5 }, apple('#d8402c', true)),
    put({ x: 800, y: 390, turn: -16, scale: 1.02 }, brush),
    star(470, 330, 0.8),
    star(1262, 256, 0.6),
    lamp(600, 200, 1300, '#fff0cc', 1),
    lamp(900, 420, 800, '#fff8e4', 0.8),
    dust(6, 800, 300, 600, 60, '#fffbe6'),
  ],
});
