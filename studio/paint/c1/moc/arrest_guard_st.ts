/*
 * Paints a guard in mail, helmet and tabard who holds a halberd, and exports him as one portrait.
 * The two arms share one set of armour, and the weapon is handed to the arm that grips it. His
 * shoulders are split between two layers: one plate belongs to the body, the other is added later,
 * over the raised arm.
 */
import { cut, oval, rect, ribbon } from '../../kit/cut';
import { CAT } from '../../kit/cat';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { portrait } from '../../kit/figure/figure';
import { lamp } from '../../kit/light';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';

// Orders do not need eyes.

const skin = '#b9805f';
const green = '#4f6a4c';
const rust = '#b8592a';
const bronze = '#b07a3c';
const steel = '#a7b0ba';
const mail = '#59606e';

/**
 * Both the mail's own shape and the clip for its rings, which are drawn wider than it is.
 */
const hood = cut(
  '-86,-40! -104,40 -100,130 -130,190 -150,226! -70,262 4,284 80,262 158,226! 136,190 106,130 110,40 90,-40! 0,-80',
);
/**
 * Twenty rows, 18 apart, from y = -60 to 282. Each link is 14 wide with a gap of 1, so 23 of them
 * cover 345, from -166 to 179 in the even rows. Odd rows start 7 further on, half a link, and that
 * makes the pattern interlock.
 */
const rings = Array.from(
  { length: 20 },
  (_, row) => `M${-166 + (row % 2) * 7} ${-60 + row * 18}${'q7 9 14 0m1 0'.repeat(23)}`,
);
const coif = group(
  sheet(hood, mail, { lift: 8, edge: 0.4 }),
  within(
    hood,
    rings.map((path) => pen(path, '#8b94a4', 2.6, 0.62)),
    print(cut('50,-60! 70,40 60,140 100,250! 180,250! 180,-60!'), '#1c1424', 0.45),
  ),
);
const moustache = group(
  print(cut('-70,40! -58,90 -20,122 20,124 54,92 70,40! 74,124! -74,124!'), '#5a2f26', 0.32),
  sheet(ribbon('-18,58 -44,62 -62,92 -60,124', '8 24 19 0'), '#7a3c20', { lift: 5 }),
  sheet(ribbon('-18,58 12,60 30,90 26,124', '8 24 19 0'), '#663019', { lift: 5 }),
);
/**
 * The dark band under the brim comes first, so that the metal covers its upper edge. The rivets
 * follow the bend of the brim: at x = 4 the curve lifts one by almost 10, to about -46, at x =
 * -116 only by 2, to about -38.
 */
const helmet = group(
  // Under the brim there is only shadow.
  print(cut('-100,-60! 100,-60! 100,6 60,24 0,32 -60,22 -100,8!'), '#140b18', 0.72),
  sheet(cut('-84,-44! -92,-110 -54,-176 6,-196! 62,-172 100,-108 92,-44! 0,-20'), bronze, { lift: 9, edge: 0.7 }),
  print(cut('6,-196! 62,-172 100,-108 92,-44! 50,-30! 56,-110'), '#5f3618', 0.6),
  print(ribbon('-30,-170 -66,-110 -66,-50', '0 14 12'), '#e3b777', 0.75),
  sheet(ribbon('6,-200 2,-110 2,-30', '12 15 18'), '#c9924e', { lift: 4, edge: 0.8 }),
  sheet(cut('-176,2! -150,-30 -90,-58 0,-66 92,-58 154,-30 182,4! 110,-14 0,-22 -104,-14'), '#c08844', {
    lift: 14,
    edge: 0.8,
  }),
  print(cut('40,-62! 92,-58 154,-30 182,4! 110,-14 60,-20'), '#5f3618', 0.5),
  [-116, -60, 4, 66, 122].map((x) =>
    sheet(oval(x, -36 - (1 - (x / 130) ** 2) * 10, 6), '#e3b777', { lift: 3, edge: 0.8 }),
  ),
);

const armour = { skin, sleeve: mail, glove: '#4a342a', thick: 1.15 };
/**
 * Cloth, clip and shade all use this outline, which keeps the rust half and the folds inside it
 * although the rectangle runs past the edge.
 */
const tabard = cut('-92,196! 0,228 100,196! 136,260 132,480 150,760! -144,760! -124,480 -128,260');
/**
 * The lower plate, i = 1, is painted first at y = 268, and the upper one at 222 overlaps it.
 * stretch mirrors the shape for the other side, and the side with 1 gets the deeper shade.
 */
const pauldron = (side: 1 | -1) =>
  group(
    [1, 0].map((i) =>
      put(
        { x: side * 158 + 4, y: 222 + i * 46, stretch: side, turn: side * 4 },
        cloth(cut(`-50,-34! 4,-48 54,-20 ${74 + i * 8},46! 14,32 -46,40!`), bronze, {
          shade: side > 0 ? 0.5 : 0.1,
          edge: 0.7,
          lights: ['-30,-28 20,-32 58,24'],
        }),
      ),
    ),
  );
/**
 * The hanging arm lies under the tabard, the belt over it. Only the plate for -1 is here; the
 * other has to wait for the arm that holds the halberd.
 */
const body = group(
  arm('-156,230 -212,420 -182,590', 'hang', armour),
  cloth(tabard, green, { shade: 0 }),
  within(
    tabard,
    sheet(rect(4, 180, 200, 600), rust, { lift: 3 }),
    ['-60,230 -80,400 -70,740', '70,230 84,400 80,740', '-20,480 -26,600 -30,760'].map((fold) =>
      print(ribbon(fold, '0 13 20 14 0'), '#24141e', 0.4),
    ),
    print(tabard, { colours: ['#1a0a2000', '#1a0a2000', '#1a0a2080'], from: [0, 0.3], to: [1, 0.55] }),
  ),
  put({ x: 2, y: 420, scale: 0.82 }, sheet(CAT, '#e3b45c', { lift: 4, edge: 0.6 })),
  sheet(cut('-134,484! 0,506 138,482! 140,522! 0,546 -136,524!'), '#3a2620', { lift: 6 }),
  coif,
  pauldron(-1),
);

const halberd = group(
  sheet(ribbon('252,820 232,300 214,-150', '21 21 21'), '#5a3c2c', { lift: 12 }),
  sheet(cut('206,-118! 150,-150 108,-130! 96,-60 118,6! 156,-20 212,-24!'), steel, { lift: 12, edge: 0.9 }),
  print(cut('150,-146! 108,-130! 96,-60 118,6! 128,-2! 116,-60 124,-124!'), '#e2e8ee', 0.85),
  sheet(cut('222,-108! 262,-96 296,-52! 254,-48 226,-40!'), '#8c95a2', { lift: 10, edge: 0.8 }),
  sheet(cut('200,-136! 213,-222! 228,-136! 224,-112! 204,-112!'), steel, { lift: 8, edge: 0.9 }),
  sheet(cut('200,-122! 230,-124! 236,-10! 206,-8!'), '#6a7280', { lift: 8, edge: 0.7 }),
);

/**
 * The shift belongs to the halberd alone: it takes the point 232,300 on the shaft to 0,20, close
 * to the origin, so that the pole and not the blade is at the grip.
 */
const guarding = arm('158,230 290,420 272,326', 'hold', { ...armour, holds: put({ x: -232, y: -280 }, halberd) });

/**
 * The helmet follows the moustache, and the plate for 1 follows the arm, whose upper end it hides.
 * Both lamps come after them and light metal and weapon alike.
 */
export const arrest_guard_st = portrait(
  {
    at: [580, 232],
    scale: 0.98,
    face: { skin, jaw: 1.3, long: 1.04, brow: '#3a1c14', lashes: -0.6, eyes: 0.86, lips: '#96584a', nose: 1.12 },
    hair: { before: [moustache, helmet] },
    body,
    before: [guarding, pauldron(1), lamp(-230, 40, 900, '#ffb070'), lamp(-60, 60, 420, '#ffc890', 0.6)],
    dark: '#5c4262',
    backlight: '#ff8a4a',
  },
  { smile: -0.5, eyes: 0.7, brows: [-8, 0] },
);
