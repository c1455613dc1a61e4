/*
 * A huge tree in a green wood is painted here, with the shadows of two figures thrown on its
 * trunk. The bark is computed as columns of strips that widen with the roots, while the shadows
 * are drawn flat, cut into upright slices and shifted so that they seem to bend round the wood.
 * Trunk, bark and shadows meet in the backdrop, where the trunk's outline bounds the other two.
 * The outline, the curve of the bark and the centre of the slices are separate numbers that
 * describe the same trunk, so they have to be changed together.
 */
import { lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { foliage, hedge } from '../../kit/garden';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist, shaft } from '../../kit/light';
import { bracken, fawn } from '../../kit/outpost';
import { brashsHair, brashsOutline, brightsOutline } from '../../kit/people/profiles';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, print, put, sheet, within } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';

// Green down to the ground. Whoever hides here should not be white.

const trunk = cut(
  '700,-40! 716,120 728,300 716,440 660,560 560,650 430,716! 640,700 760,690! 860,730 980,690! 1130,720 1330,740! 1250,660 1180,580 1136,440 1130,300 1150,120 1180,-40!',
  0.9,
);
/**
 * All columns throw the same dice one after another, so one more roll in an early column changes
 * the strips that come later.
 */
const dice = new Dice(12);

/** Bark in long strips that follow the trunk, mossy where the light comes from. */
const bark = Array.from({ length: 13 }, (_, i) => {
  // Runs from 0 at the left edge of the trunk to exactly 1 at the right, since the last of the 13
  // columns has i = 12.
  const part = i / 12;
  // Gives the x of this column at a height y. The middle column, with part 0.5, stays at 934 all
  // the way down; the others lean outwards from it.
  const at = (y: number) => {
    // Above 430 the trunk doesn't spread. The test is needed as well as handy, because a negative
    // number raised to 1.7 is NaN. At 730 the flare reaches 1.
    const flare = y < 430 ? 0 : ((y - 430) / 300) ** 1.7;
    // At y 0 the columns stand between 722 and 1146. At 730 the outer two have moved to about 399
    // and 1469, following the roots. The sine adds a slow sway, strongest at the edges.
    return 722 + part * 424 + (part - 0.5) * (flare * 620 - 26 * Math.sin(y / 150));
  };
  // From left to right this gives two mossy columns, three light ones, four darker and four
  // darkest.
  const tone = part < 0.16 ? '#98a45e' : part < 0.4 ? '#9a845e' : part < 0.7 ? '#836d50' : '#6a5943';
  const strips: Piece[] = [];
  // Each column starts somewhere between 60 and 220 above the canvas, so that the joints of
  // neighbours don't line up. The step is at the end of the body.
  for (let y = -60 - dice.roll(0, 160); y < 760;) {
    const long = dice.roll(130, 330);
    const end = Math.min(y + long, 780);
    const middle = (y + end) / 2;
    // A strip is 29 wide down to 430 and then widens with the roots, to 58 when its middle lies at
    // 730.
    const wide = 29 * (1 + Math.max(0, (middle - 430) / 300));
    strips.push(
      sheet(
        ribbon(
          `${at(y)},${y} ${at(middle) + dice.roll(-4, 4)},${middle} ${at(end)},${end}`,
          `5 ${wide} ${wide * 1.05} 6`,
        ),
        dice.roll() < 0.3 ? lighter(tone, 0.1) : tone,
        {
          lift: 6,
          edge: 0.4,
        },
      ),
    );
    // The next strip starts 14 higher than this one ends and covers the joint. A step is at least
    // 116, and a strip cut off at 780 leaves y at 766, which ends the loop.
    y = end - 14;
  }
  return group(strips);
});

/** Light enough that what looks out behind a figure is still bark. */
const shade = '#5c4a3c';

/** Sir Brash, on the bark. The sun is low, and makes him larger still. */
const knight = group(
  put({ x: 896, y: 226, scale: 0.33, turn: 10 }, print(brashsOutline, shade), print(brashsHair, shade)),
  print(
    cut(
      '850,200! 822,220 812,300 790,312! 780,326! 756,318! 752,350! 724,346! 726,380! 700,384! 708,416! 668,436! 672,470! 600,500! 600,800! 960,800! 946,600 940,470 952,420! 926,414! 932,384! 904,380! 908,350! 884,344! 862,326 856,290 856,220!',
      0.5,
    ),
    shade,
  ),
  // What he lifts over her.
  print(ribbon('850,370 930,372 992,330 1004,250 1012,180', '84 66 50 42 32'), shade),
  print(cut('990,186! 986,150 1004,134 1030,136 1040,160 1034,190!', 0.8), shade),
  print(ribbon('1001,112 1016,160 1026,204', '13') + ribbon('992,216 1062,190', '12') + oval(999, 106, 10), shade),
  print(poly('1014,204 1040,194 1076,312 1076,342 1056,320'), shade),
);

/** And Flora, by her ribbon, with an arm before her face. */
const archer = group(
  put(
    { x: 1040, y: 478, scale: 0.235, turn: 14 },
    put(
      { stretch: -1 },
      print(brightsOutline, shade),
      print(cut('-90,-262! -170,-120 -190,40 -300,60 -370,-40 -370,-200 -280,-300 -170,-312!', 0.9), shade),
      print(
        cut('-210,-280! -300,-300 -440,-430 -470,-330 -440,-240!', 0.8) +
          cut('-210,-280! -230,-350 -180,-480 -90,-450 -70,-370!', 0.8),
        shade,
      ),
    ),
  ),
  print(ribbon('1112,470 1142,530 1136,600 1146,650', '24 30 26 8'), shade),
  print(cut('1056,490! 1040,540 1010,560 1022,620 990,800! 1180,800! 1166,600 1130,540 1096,500!', 0.7), shade),
  print(ribbon('1050,560 984,560 972,470', '44 34 22'), shade),
  print(
    ribbon('972,480 954,440 944,418', '18 11 6') +
      ribbon('974,476 966,430 964,402', '18 11 6') +
      ribbon('976,476 982,430 986,406', '18 11 6') +
      ribbon('980,482 998,452 1006,436', '18 11 6'),
    shade,
  ),
);

/** A shadow bends round the trunk, and breaks in every furrow. */
const wrapped = (...pieces: Pieces[]) =>
  Array.from({ length: 16 }, (_, i) => {
    // Sixteen slices stand side by side from 613 to 1205.5. Each is half a unit wider than the
    // step of 37, so no hairline opens between them.
    const x = 613 + i * 37;
    // The curve: slices sink with the square of their distance from 926. The first one drops by
    // about 36, the ninth, close to the middle, by about 4. The five small numbers repeat across
    // the trunk and break the outline from slice to slice.
    const off = 26 * ((x + 18 - 926) / 250) ** 2 + [0, 5, -3, 4, -5][i % 5]!;
    // The window stays and the picture behind it moves. Every slice holds the complete figures, so
    // whatever is passed in gets drawn sixteen times.
    return within(rect(x, -40, 37.5, 900), put({ y: off }, ...pieces));
  });

/**
 * Colours go from the far row to the near one. With a size of 90 the rows stand 67.5 apart, and
 * the rectangle added to each path fills it solidly from 54 below its line down to 1100. Without
 * it one would see between the leaves to whatever is behind.
 */
const thicket = (seed: number, y: number, colours: readonly string[], size: number) =>
  colours.map((colour, i) =>
    sheet(
      `${hedge(seed + i * 31, -40, 1960, y + i * size * 0.75, size, 26)}M-40 ${y + size * (0.75 * i + 0.6)}H1960V1100H-40Z`,
      colour,
      {
        lift: 9,
        edge: 0.25,
      },
    ),
  );

/**
 * The trunk is widened by 1.18 around x 926: the shift of -0.18 * 926 keeps that line in place.
 * Bark and glow widen with it, but the shadows go through the inverse first, so the figures keep
 * their proportions: x 1000 becomes about 988.7 inside and 1000 again outside. Changing the factor
 * or the centre in one of the two puts alone would push the shadows aside.
 */
export const camp_tree = backdrop({
  dark: '#93a692',
  back: [
    print('M0 0h1920v1080H0Z', { colours: ['#b9cf9c', '#e6ebb8', '#b5cc92'] }),
    glow(430, 180, 700, '#fdfbd0', 0.9),
    sheet(
      [150, 330, 520, 1330, 1480, 1700, 1860]
        .map((x, i) => bareTree(i + 4, { x, y: 620, height: 900, thick: 34, forks: 3, spread: 0.6 }))
        .join(''),
      '#a3ba86',
      { lift: 5 },
    ),
    sheet(hedge(5, -40, 1960, 470, 120), '#a5c088', { lift: 5 }),
    mist(470, 160, '#eef0c4', 0.6),
  ],
  stage: [
    sheet(
      [80, 420, 1420, 1640]
        .map((x, i) => bareTree(i + 14, { x, y: 640, height: 1100, thick: 62, forks: 3, spread: 0.7 }))
        .join(''),
      '#7c9468',
      { lift: 10 },
    ),
    thicket(7, 500, ['#86a865', '#76995c'], 90),
    mist(560, 90, '#dfe8b0', 0.4),
    [0, 1, 2].map((i) =>
      shaft(
        poly(`${180 + i * 210},-20 ${290 + i * 230},-20 ${760 + i * 260},760 ${560 + i * 240},760`),
        '#fdfbd0',
        0.3,
      ),
    ),
    put(
      { x: -0.18 * 926, stretch: 1.18 },
      sheet(trunk, '#5c4c3a', { lift: 26, edge: 0.7 }),
      within(
        trunk,
        bark,
        glow(900, 300, 420, '#ffe7a0', 0.75),
        put({ x: (0.18 * 926) / 1.18, stretch: 1 / 1.18 }, wrapped(put({ y: 22 }, knight), put({ y: 10 }, archer))),
      ),
    ),
    sheet(foliage(61, 700, 10, 330, 110, 26), '#6d9654', { lift: 16 }),
    sheet(foliage(62, 1240, -10, 360, 130, 26), '#5d8650', { lift: 18 }),
    sheet(foliage(63, 300, -20, 300, 130, 26), '#86ab5e', { lift: 16 }),
    sheet(foliage(64, 1660, 10, 300, 160, 26), '#537a4c', { lift: 18 }),
    put({ x: 330, y: 632, scale: 1.2, stretch: -1 }, fawn),
    sheet(ground(4, 690, 14), '#6f8e50', { lift: 10 }),
    [
      [180, 690, 1.2, 1],
      [470, 700, 1, 2],
      [300, 740, 1.1, 3],
      [1480, 700, 1.3, 4],
      [1660, 690, 1.1, 5],
      [1300, 740, 0.9, 6],
      [620, 760, 1, 7],
      [800, 738, 0.5, 8],
      [1140, 742, 0.55, 10],
      [960, 746, 0.42, 9],
    ].map(([x, y, scale, seed]) => put({ x, y, scale }, bracken(seed!, seed! % 2 ? '#7fa653' : '#6b9450'))),
    thicket(90, 800, ['#5c8048', '#537846', '#4a6e42', '#426540'], 90),
    lamp(430, 240, 1500, '#fffbe0', 1),
    lamp(1500, 400, 700, '#f4fbd0', 0.5),
    dust(2, 700, 380, 600, 80, '#fffbe6'),
  ],
  front: [
    sheet(foliage(25, -60, 160, 210, 260, 60), '#3c5c3c'),
    sheet(foliage(26, 1960, 260, 190, 330, 60), '#34523a'),
  ],
});
