/*
 * Builds the edge of the forest from the back forwards: pale trunks, a deeper tree, the clearing
 * with its path, the near trees, and leaves over their tops. One carved face, drawn around its own
 * origin, serves two trees, small on the far one and at full size on the near one. The axe is
 * added only to the near face and shares its placement, so it stays in the wood when the face is
 * moved. Shadows on the face are trimmed to its panel, but the beard lies outside that trimming
 * and hangs below the edge.
 */
import { cut, oval, rect, ribbon } from '../../kit/cut';
import { foliage, grass, hedge } from '../../kit/garden';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { turf } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { trunk, trunkCut } from '../../kit/wood';

// The last of the sun lies on the grass. Somebody once carved a guardian into the first tree, and somebody else
// answered him.

const panel = cut(
  '0,-150! 44,-138 74,-96 82,-30 74,50 52,112 20,150 0,158! -24,148 -54,110 -76,48 -82,-30 -72,-98 -42,-138',
  0.9,
);

/** A face as long as an arm, cut out of the bark; 300 high around 0. */
const guardian = group(
  sheet(panel, '#b98452', { lift: 3, edge: 0.1 }),
  within(
    panel,
    print(cut('14,-160! 90,-160! 90,170! 0,170! 30,90 40,0'), '#8a5c3c', 0.75),
    pen('M-50-128Q0-146 52-122M-56-108Q0-126 58-102', '#7a4e34', 5),
    print(cut('-72,-40! -20,-48 -16,-4 -30,16 -66,4', 0.9) + cut('72,-40! 20,-48 16,-4 30,16 66,4', 0.9), '#6e4430'),
    print(cut('-76,20! -40,28 -34,56 -60,70!', 0.9), '#8a5c3c', 0.8),
  ),
  // He is all beard, as such people are.
  [
    ['-58,44 -66,96 -40,146', '#c8935c'],
    ['56,44 62,96 36,146', '#96663f'],
    ['-34,62 -42,120 -18,172', '#d9a468'],
    ['34,62 38,120 16,172', '#a87448'],
    ['-10,76 -8,130 2,186', '#c8935c'],
  ].map(([lock, wood]) => sheet(ribbon(lock!, '20 34 24 0'), wood!, { lift: 6, edge: 0.6 })),
  sheet(cut('-34,66! -14,58 0,62 14,58 36,68! 18,78 -16,78', 0.9), '#4a2a24', { lift: 0 }),
  sheet(cut('-58,56! -30,38 0,46 30,38 60,56! 30,60 0,56 -30,62', 0.9), '#dcaa6e', { lift: 7, edge: 0.8 }),
  // Brow and nose are one piece of wood.
  sheet(
    cut(
      '-80,-62! -44,-88 -12,-68 0,-62 12,-68 46,-90 80,-64! 72,-42 42,-56 20,-40! 18,8 30,34! 14,48 -14,48 -30,34! -18,8 -20,-40! -42,-54 -72,-40!',
      0.8,
    ),
    '#e2b076',
    { lift: 9, edge: 0.9 },
  ),
  print(cut('2,-62! 12,-68 46,-90 80,-64! 72,-42 42,-56 20,-40! 18,8 30,34! 14,48 2,48!', 0.8), '#a06e46', 0.65),
  sheet(cut('-62,-20! -44,-34 -24,-20! -44,-8', 0.9), '#f0d8a0', { lift: 2 }),
  print(oval(-41, -21, 8), '#2c1c1c'),
);

/** It has been there for years: resin has run down from it. */
const axe = group(
  sheet(
    ribbon('40,-16 44,40 36,88 40,132', '24 13 10 13') + oval(40, 134, 9, 12) + ribbon('26,-10 22,20 26,50', '12 7 8'),
    '#b23a26',
    { lift: 3, edge: 0.8 },
  ),
  sheet(ribbon('86,-62 104,0 148,118', '17 17 23'), '#8c6038', { lift: 16, edge: 0.8 }),
  pen('M92-30Q108 22 140 104', '#c79a62', 3, 0.8),
  sheet(cut('20,-76! 60,-54 114,-62! 122,-26! 72,-20 34,14! 24,-30', 0.7), '#7f8c96', { lift: 14, edge: 0.9 }),
  print(cut('20,-76! 36,-66 44,-28 46,2! 34,14! 24,-30', 0.7), '#d4dee0'),
);

/**
 * Returns one outline for each place; the callers join them into a single sheet. Height, width and
 * lean follow from the position in the list and not from chance: with y 556 and width 36, the
 * second trunk stands at 562, is 46.8 wide and has no lean. Putting a new place in the middle
 * therefore changes every trunk after it. Both lists leave the middle open, where the path goes
 * in.
 */
const far = (y: number, wide: number, places: readonly number[]) =>
  places.map((x, i) => trunkCut({ x, y: y + (i % 3) * 6, wide: wide * (1 + (i % 2) * 0.3), lean: (i % 3) * 14 - 14 }));

/**
 * The path is two pieces with the near ground between them. The far piece runs down to 604, the
 * ground at about 596 covers its end, and the near piece starts at 592 on top of that ground with
 * almost the same width, 938 to 1042 against 940 to 1040. Change one of these heights and the path
 * may break. The mist comes after the deeper tree and its face and veils them, but before the near
 * trees, which stay clear. Each face has to follow its trunk: 164 wide, it fits the near trunk's
 * 240, and at 0.52 it is about 85 on one of 116.
 */
export const forest_start = backdrop({
  dark: '#8f9ab0',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#2f6670', '#4c8a88', '#8fb8a0', '#7aa08c'] }),
    glow(960, 520, 620, '#d8e6b8', 0.5, 260),
    sheet(far(520, 17, [490, 560, 690, 1250, 1310, 1420, 1490]).join(''), '#5b9490', { lift: 4 }),
    mist(500, 90, '#b8d4b4', 0.5),
  ],
  stage: [
    sheet(far(556, 36, [470, 640, 1210, 1490]).join(''), '#3f7a7c', { lift: 7 }),
    // Further in there is another one, and nobody has answered him yet.
    trunk(8, { x: 1350, y: 560, wide: 116, colour: '#5f8074', lean: -8 }),
    put({ x: 1350, y: 330, scale: 0.52 }, guardian),
    mist(440, 240, '#6f9c90', 0.3),
    sheet(ground(3, 550, 6), '#4f8676', { lift: 6 }),
    grass(2, 380, 1560, 566, 26, '#5b9480'),
    print(cut('912,528! 944,528! 960,556 940,604! 1040,604! 1010,560 968,528!', 0.8), '#a8c4a0', 0.7),
    sheet(ground(4, 596, 8), '#c9a850', { lift: 8 }),
    // The way goes in.
    sheet(cut('938,592! 1042,590! 1050,640 1090,760 1200,1090! 640,1090! 800,800 890,660', 0.9), '#ecd59a', {
      lift: 2,
    }),
    trunk(5, { x: 1640, y: 640, wide: 170, colour: '#7a5c4c', lean: -30 }),
    trunk(6, { x: 1850, y: 700, wide: 120, colour: '#6a5048', lean: 20 }),
    trunk(7, { x: 318, y: 650, wide: 240, colour: '#8a6a4e', lean: 16 }),
    put({ x: 322, y: 350 }, guardian, axe),
    sheet(foliage(61, 960, -80, 700, 150, 26), '#945a2c', { lift: 18 }),
    sheet(foliage(62, 1560, 0, 420, 150, 28), '#d08a38', { lift: 18 }),
    sheet(foliage(63, 240, -30, 400, 150, 28), '#e8b04a', { lift: 18 }),
    sheet(foliage(64, 1840, 60, 220, 190, 28), '#b0682e', { lift: 18 }),
    sheet(foliage(65, 40, 60, 160, 170, 28), '#d89a40', { lift: 18 }),
    turf(8, { x: 20, y: 640, width: 1880, height: 380 }, 90, '#d8b85c'),
    grass(5, -20, 620, 680, 60, '#e0c062'),
    grass(6, 1360, 1940, 690, 60, '#c8a24c'),
    lamp(300, 380, 1000, '#fff0c8', 1),
    lamp(960, 800, 1100, '#ffe8b0', 0.8),
    lamp(1640, 400, 600, '#ffdca0', 0.6),
    dust(2, 600, 420, 500, 60, '#fff0c0'),
  ],
  front: [sheet(hedge(24, 1700, 1990, 1010, 120, 40), '#5a4a34')],
});
