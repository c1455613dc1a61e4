/*
 * Paints a hall with one great window and a burst reliquary, in full colour and as the amulet
 * shows it. One builder lays the room, then the warm things, then the nearest pillars and the
 * light, and passes all but the warm things through a function that may drain them. That is why
 * the room comes in several portions: the warm part has to lie in the middle of the stack and
 * still keep its colour.
 */
import { embers } from '../../kit/blaze';
import { darker, lighter } from '../../kit/colour';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { boards, plane } from '../../kit/depth';
import { arch } from '../../kit/house';
import { fallOfLight, glow, lamp } from '../../kit/light';
import { drained } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';

// One window, and no door. On a cushion under glass lay something that has just left.

const night = '#2a1430';

/** The window: fire as far as one sees, behind ribs. */
const pane = arch(1080, 600, 520, 590, 0.16);
/**
 * Drawn larger than the window, from 780 to 1400 against 820 to 1340, and cut to `pane` later, so
 * its edges need no care. The glow precedes the skyline, which therefore stands dark before the
 * fire.
 */
const horizon = group(
  print(rect(780, -20, 620, 640), { colours: ['#7c1c28', '#e0502c', '#ffb050', '#fff0b0'], to: [0, 0.86] }),
  glow(1080, 520, 420, '#fff0b0', 0.7, 200),
  sheet(
    cut(
      '780,470! 850,420 900,440! 930,330 960,300! 985,420 1040,468! 1150,470! 1210,400 1250,380! 1290,440 1400,452! 1400,620! 780,620!',
      0.5,
    ),
    '#8c2028',
    { lift: 0 },
  ),
  print(cut('780,540! 900,500 1000,520 1120,498 1260,520 1400,500! 1400,640! 780,640!', 0.9), '#3c0c1c'),
);
/**
 * It is not clipped to the pane. The side ribs run out to 1080 ± 270, that is 810 and 1350, and so
 * end on the stone frame and not in the open window. The two uprights lean inwards, from 988 and
 * 1172 at the foot to about 997 and 1163 at the top.
 */
const tracery = group(
  [-92, 92].map((x) =>
    sheet(ribbon(`${1080 + x},610 ${1080 + x},190 ${1080 + x * 0.9},60`, '22 17 12'), night, { lift: 10, edge: 0.7 }),
  ),
  [160, 290, 420].map((y, i) =>
    [-1, 1].map((side) =>
      sheet(
        ribbon(
          `${1080 + side * 92},${y - 40} ${1080 + side * (150 + i * 12)},${y - 60} ${1080 + side * (222 + i * 20)},${y + 10} ${1080 + side * 270},${y + 90}`,
          '20 17 13 8',
        ),
        night,
        { lift: 10, edge: 0.7 },
      ),
    ),
  ),
);

/**
 * Kept apart from the reliquary because the amulet's picture lays it down a second time, in red,
 * over the grey one. The two match because both are drawn from the same origin and moved by the
 * same `put`.
 */
const cushion = sheet(
  cut('-58,-264! -66,-290 -40,-306 -14,-288 0,-280 14,-288 40,-306 66,-290 58,-264!', 0.9),
  '#e83444',
  { lift: 8, edge: 0.9 },
);

/** Something has burst the glass from the inside. */
const reliquary = (warm: Pieces) =>
  group(
    sheet(cut('-66,0! -50,-30 -40,-56! -34,-210 -52,-236! 52,-236! 34,-210 40,-56! 50,-30 66,0!', 0.6), '#8c4a4c', {
      lift: 14,
      edge: 0.9,
    }),
    sheet(cut('-78,-232! 78,-232! 70,-262! -70,-262!', 0.4), '#c08058', { lift: 9, edge: 0.9 }),
    cushion,
    warm,
    print(
      cut(
        '-62,-264! -66,-360 -58,-404! -40,-372! -28,-420! -10,-340! 10,-352! 22,-318! 48,-340! 64,-330 62,-264!',
        0.3,
      ),
      '#f0e8ff',
      0.3,
    ),
    pen('M-62-264L-66-360L-58-404L-40-372L-28-420L-10-340L10-352L22-318L48-340L64-330L62-264', '#fff4f0', 4.5, 0.95),
    [
      [118, -380, 40],
      [150, -300, 100],
      [96, -450, 10],
      [196, -410, 70],
    ].map(([x, y, turn]) => put({ x, y, turn }, print(poly('-14,10 0,-20 12,12'), '#fff4f0', 0.9))),
  );

/** Pillars like the necks of something that holds the ceiling up with its jaws. */
const pillar = (x: number, wide: number, tone: string): Piece =>
  group(
    sheet(
      cut(
        `${x - wide},1120! ${x - wide * 0.74},700 ${x - wide * 0.7},300 ${x - wide},60 ${x - wide * 2.2},-60! ${x + wide * 2.2},-60! ${x + wide},60 ${x + wide * 0.7},300 ${x + wide * 0.74},700 ${x + wide},1120!`,
        0.8,
      ),
      tone,
      { lift: 20, edge: 0.5 },
    ),
    [140, 260, 380, 500, 620].map((y) =>
      sheet(ribbon(`${x - wide * 0.66},${y} ${x},${y + 16} ${x + wide * 0.66},${y}`, '16 20 16'), lighter(tone, 0.07), {
        lift: 6,
        edge: 0.6,
      }),
    ),
  );

/**
 * `warm` comes before the two pillars in front, so embers that drift to the edges pass behind
 * them. The lamps go through `fade` too: left in colour, they would tint the grey hall.
 */
const hall = (fade: (...pieces: Pieces[]) => Piece, warm: Pieces) =>
  backdrop({
    dark: '#54406c',
    stage: [
      fade(
        print(rect(-20, -20, 1960, 1120), { colours: ['#1c0c24', '#3c1830', '#1c0c20'] }),
        [260, 560, 1600, 1860].map((x) => sheet(arch(x, 604, 190, 420, 0.16), '#2c1230', { lift: 8, edge: 0.5 })),
        boards(4, plane('200,604 1760,604 2900,1130 -980,1130'), { colour: '#4c2440', rows: 7, long: 0.14 }),
        sheet(arch(1080, 612, 600, 650, 0.16), darker('#6c3450', 0.2), { lift: 14, edge: 0.8 }),
        within(pane, horizon),
        tracery,
        print(poly('830,612 1330,612 1620,1100 540,1100'), { colours: ['#ff7038aa', '#ff583000'] }),
        pillar(420, 62, '#3a1a3c'),
        pillar(1530, 62, '#341638'),
        [
          [250, 330, 1],
          [1580, 200, 0.8],
          [1716, 320, 1],
        ].map(([x, y, scale]) => put({ x, y, scale }, candle(70, 200))),
      ),
      warm,
      fade(pillar(60, 100, '#1c0c24'), pillar(1880, 100, '#1a0a22')),
      fade(
        lamp(1080, 380, 1050, '#ffb080', 1),
        fallOfLight(poly('830,612 1330,612 1620,1100 540,1100'), '#ff9060', 0.6),
      ),
    ],
  });

/**
 * Centred on the cushion, which lies between -306 and -264. In the coloured picture it goes inside
 * the reliquary, beneath the glass; in the grey one it must stay outside `drained`.
 */
const glowing = [
  glow(0, -300, 250, '#ff4058', 0.8),
  glow(0, -310, 90, '#ffe8d0', 1),
  lamp(0, -290, 420, '#ffb0a8', 0.9),
];
/**
 * Here the warm part is the whole reliquary with its embers. At 664 and a scale of 1.16 the
 * cushion comes to lie at about 309 to 358.
 */
export const raze_inferno_hall = hall(group, [
  put({ x: 640, y: 664, scale: 1.16 }, reliquary(glowing)),
  embers(4, 1080, 600, 700, 560, 50),
]);

/** What the amulet shows is grey; the place where it lay is still warm. */
export const raze_inferno_hall_amu = hall(drained, [
  put({ x: 640, y: 664, scale: 1.16 }, drained(reliquary([])), cushion, glowing),
]);
