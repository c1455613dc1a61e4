/*
 * Draws a striped ginger cat and puts it out as a cutout, without the figure kit's portrait. Body
 * and head are two groups, so the head can be turned and scaled on its own before it is laid over
 * the body. The outlines of back, head and eyeball are kept as paths because they serve twice:
 * once as the filled shape, and once through within to trim whatever is printed on it.
 */
import { darker, lighter } from '../../kit/colour';
import { cut, oval, ribbon } from '../../kit/cut';
import { cutout } from '../../kit/cutout';
import { lamp } from '../../kit/light';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';

// He fills his place like a cushion, even in somebody's arms. What he looks at is behind us.

const ginger = '#cf7a30';
const stripe = '#93461a';
const cream = '#f0d2a0';

/**
 * Also the clip for stripes, scars and shadow in cushion. Some stripes start beyond this edge on
 * purpose of the trimming, such as the one from 360,360, so they run right up to the fur.
 */
const back = cut(
  '-270,760! -300,560 -296,400 -250,250 -160,150 -20,90 110,84 230,130 310,220! 334,226! 322,252! 350,300! 336,316! 356,400! 340,420! 352,560 340,760!',
);
/**
 * The tail comes first and so lies behind the back. Each scar is printed twice along the same
 * line, 15 wide in dark ginger and then 9 wide in a pale tone, which leaves a dark rim of about 3
 * on either side. The last print darkens the back towards the lower right, away from the lamp. The
 * paws are built from x: for -120 the claw lines stand at -146 and -104.
 */
const cushion = group(
  sheet(ribbon('300,640 420,560 440,430 400,360 360,380', '92 84 74 60 20'), darker(ginger, 0.22), { lift: 12 }),
  pen('M376 560l44 30M404 490l52 6M396 420l46-22', stripe, 26, 0.8),
  sheet(back, ginger, { lift: 14 }),
  within(
    back,
    [
      '120,70 150,130 146,220',
      '196,100 220,170 206,270',
      '262,150 276,230 250,330',
      '330,230 320,310 280,400',
      '-250,230 -210,300 -216,380',
      '-300,340 -250,400 -250,480',
      '360,360 330,420 296,500',
    ].map((line) => print(ribbon(line, '30 27 0'), stripe, 0.85)),
    // They looked old, and they hadn't been there before.
    ['150,250 196,330 216,430', '186,236 236,318 258,420', '222,228 274,306 300,404'].map((line) => [
      print(ribbon(line, '0 15 13 0'), darker(ginger, 0.45), 0.7),
      print(ribbon(line, '0 9 8 0'), '#f6dcc0'),
    ]),
    print(back, { colours: ['#2a0e1600', '#2a0e1610', '#2a0e1699'], from: [0.2, 0], to: [1, 0.6] }),
  ),
  sheet(
    cut(
      '-120,90! -160,180! -134,180! -150,250! -118,240! -112,310! -80,280! -56,350! -24,296! 14,350! 40,286! 78,310! 84,240! 120,246! 104,180! 130,170! 100,90!',
      0.9,
    ),
    cream,
    { lift: 9 },
  ),
  [-120, 60].map((x) => [
    sheet(
      cut(`${x - 70},470! ${x - 78},400 ${x - 20},366 ${x + 46},386 ${x + 76},440 ${x + 70},500! 0,520`),
      lighter(ginger, 0.12),
      { lift: 10 },
    ),
    pen(`M${x - 26} 420V462M${x + 16} 416V460`, stripe, 6),
  ]),
);

const head = cut(
  '-142,0! -176,22! -146,34! -170,64! -130,66 -92,106 -42,126 0,130 44,126 94,106 132,66! 174,62! 148,34! 178,20! 144,-2 134,-46 104,-92 50,-112 0,-116 -50,-112 -104,-92 -134,-46',
);
/**
 * Pass -1 or 1: side mirrors the shapes about the nose at x 0. The offsets of pupil and glint are
 * not multiplied by it, so both eyes look the same way: the pupils sit at -43 and 85, while a true
 * mirror would give -85 and 85.
 */
const eye = (side: number): Piece => {
  // Kept as a path because it is both the yellow fill and the clip for pupil, glint and lid
  // shadow.
  const ball = cut(
    `${side * 26},16! ${side * 40},-22 ${side * 74},-32 ${side * 106},-10! ${side * 88},22 ${side * 54},30`,
    0.9,
  );
  // The dark socket is larger than the ball and shows as a rim round it. The lid shadow is the
  // last thing inside the clip, so it falls across the pupil too. The lid line stays outside the
  // clip, since it runs past the ball to x 112.
  return group(
    print(
      cut(`${side * 18},20! ${side * 36},-32 ${side * 76},-44 ${side * 118},-16! ${side * 94},32 ${side * 54},40`, 0.9),
      '#6a2f16',
    ),
    print(ball, { colours: ['#f0b428', '#ffe56a'] }),
    within(
      ball,
      print(oval(side * 64 + 21, -2, 11, 27), '#1d1016'),
      print(oval(side * 64 + 12, -14, 5.5), '#fffbe6'),
      print(
        cut(`${side * 10},-50! ${side * 120},-50! ${side * 120},-20! ${side * 60},-20 ${side * 10},0!`),
        '#4a1f14',
        0.45,
      ),
    ),
    pen(`M${side * 22} 14Q${side * 38} -24 ${side * 76} -33T${side * 112} -12`, '#3a1812', 7),
  );
};
/**
 * Ears come before the head, which covers their roots; the muzzle comes after the eyes. The
 * whiskers are drawn last and outside within, because they reach to about 210 while the head ends
 * at 178 and would cut them off.
 */
const face = group(
  sheet(cut('-132,-40! -158,-196! -120,-176 -34,-106!'), ginger, { lift: 9 }),
  print(cut('-124,-66! -139,-162! -112,-146 -62,-104!'), '#9a4a3a'),
  // The other ear is what is left of a discussion.
  sheet(cut('34,-108! 92,-160! 96,-128! 118,-142! 112,-106! 150,-150! 136,-40!'), darker(ginger, 0.14), { lift: 9 }),
  print(cut('66,-106! 88,-128! 92,-110! 110,-94! 124,-104! 122,-66!'), '#7f3a30'),
  sheet(head, ginger, { lift: 12 }),
  within(
    head,
    print(cut('54,-120! 96,-40 80,40 40,130! 190,130! 190,-120!'), darker(ginger, 0.4), 0.42),
    ['-40,-122 -32,-88 -22,-62', '0,-124 1,-92 0,-58', '40,-122 34,-88 24,-62'].map((line) =>
      print(ribbon(line, '22 19 0'), stripe, 0.9),
    ),
    ['-180,-30 -140,-22 -112,-30', '-180,50 -140,44 -108,46', '186,-30 144,-22 116,-30', '186,50 144,44 112,46'].map(
      (line) => print(ribbon(line, '22 17 0'), stripe, 0.85),
    ),
    print(cut('-14,-50! -24,10 -20,40! 22,40! 24,10 14,-50!'), lighter(ginger, 0.3), 0.7),
  ),
  eye(-1),
  eye(1),
  sheet(cut('0,46! -24,40 -62,56 -66,90 -34,112 0,102! 36,112 68,90 64,56 26,40'), cream, { lift: 5 }),
  print(cut('-21,38! 0,34 21,38! 6,60 -6,60'), '#b05a50'),
  pen('M0 60V78M0 78Q-16 96-38 92M0 78Q18 96 40 92', '#5a2a1c', 5),
  [
    [-44, 72],
    [-34, 84],
    [46, 72],
    [36, 84],
  ].map(([x, y]) => print(oval(x!, y!, 3.4), '#a8703a')),
  pen(
    'M-56 66Q-120 50-206 64M-58 76Q-120 78-200 100M-52 86Q-110 104-176 136M58 66Q124 50 210 62M60 76Q124 78 204 98M54 86Q112 104 180 134',
    '#fdf0d6',
    3.4,
    0.9,
  ),
);

/**
 * The lamp stands at the upper left, opposite the shadow printed on the back. Moving it means
 * turning that gradient as well.
 */
export const edgardo_st = cutout(
  put(
    { x: 678, y: 268, scale: 0.98 },
    cushion,
    put({ x: -10, y: 20, turn: -4, scale: 1.06 }, face),
    lamp(-260, -160, 1000, '#ffe6c4'),
  ),
  { dark: '#a08496' },
);
