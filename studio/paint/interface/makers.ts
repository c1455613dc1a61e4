/*
 * Draws the sign of the makers, a wide picture for them, and a sheer layer of stars. Both pictures
 * share `blackbird`, whose feet are at 0, so `put` sets it down on a branch by the branch's own
 * coordinates. Their pieces are laid from the far sky to the near bird, and both are drawn at
 * twice their size.
 */
import { cut, oval, poly, rect, ribbon } from '../kit/cut';
import { sheer } from '../kit/cutout';
import { Dice } from '../kit/dice';
import { ground } from '../kit/land';
import { glow, lamp, mist } from '../kit/light';
import { board } from '../kit/scene';
import { group, pen, print, put, sheet, within } from '../kit/sheet';
import { bareTree } from '../kit/trees';

// The makers' sign: a blackbird that sings before it is light.

/** On a twig at 0, looking to the left, 200 high. */
const blackbird = group(
  sheet(ribbon('46,-60 110,-24 168,34', '34 40 26'), '#1d1424', { lift: 6, edge: 0.5 }),
  pen('M-14-22L-18 2M14-20L16 2', '#c98a3a', 7),
  sheet(
    cut('-64,-168 -44,-196 -10,-198 12,-176! 34,-136 66,-94 76,-50! 40,-20 -8,-16 -46,-40 -58,-84 -50,-124!', 0.85),
    '#2a1d36',
    { lift: 9, edge: 0.6 },
  ),
  sheet(cut('-6,-124! 40,-108 84,-62 132,-12! 84,-20 30,-38 0,-74', 0.85), '#3a2948', { lift: 6, edge: 0.5 }),
  pen('M14-96Q54-72 92-34M10-76Q44-54 70-36', '#1d1424', 5),
  sheet(poly('-58,-176 -112,-196 -62,-160'), '#f2a83a', { lift: 4, edge: 0.6 }),
  sheet(poly('-58,-162 -100,-152 -52,-148'), '#d8842c', { lift: 4, edge: 0.6 }),
  print(oval(-30, -172, 10), '#f2a83a'),
  print(oval(-31, -172, 6), '#120a18'),
);

/**
 * The same circle is first a sheet and then the mask for sky and hills. The branch and the bird
 * come after the mask, so they may leave the circle: the branch begins at x 1000, while the circle
 * ends at 932.
 */
export const tamsel = board({
  size: { width: 1024, height: 1024 },
  kept: 0.5,
  dark: '#ffffff',
  stage: [
    print(rect(0, 0, 1024, 1024), '#000000'),
    sheet(oval(512, 512, 420), '#4a2440', { lift: 20, edge: 0.6 }),
    within(
      oval(512, 512, 420),
      print(rect(0, 0, 1024, 1024), { colours: ['#2c1a44', '#7a3350', '#e2854a', '#f6c27a'] }),
      glow(300, 640, 460, '#ffdf9a', 0.8),
      sheet(ground(4, 800, 30), '#6a2c46', { lift: 12 }),
      sheet(ground(9, 870, 30), '#331838', { lift: 18 }),
    ),
    sheet(
      ribbon('1000,600 760,668 560,652 330,700', '40 30 22 6') + ribbon('640,656 560,720 520,790', '16 11 0'),
      '#241230',
      { lift: 14, edge: 0.5 },
    ),
    put({ x: 540, y: 650, scale: 1.8 }, blackbird),
  ],
});

/**
 * The finished size of `dev_ad`, 1600 by 600 halved, so the stars match it pixel for pixel without
 * any scaling.
 */
const SIZE = { width: 800, height: 300 };
export const dev_ad = board({
  size: { width: 1600, height: 600 },
  kept: 0.5,
  dark: '#a890b0',
  back: [
    print(rect(0, 0, 1600, 600), { colours: ['#1d1438', '#4c2a58', '#b5584e', '#f0a860'] }),
    glow(1180, 470, 560, '#ffd890', 0.8),
  ],
  stage: [
    lamp(1150, 420, 1100, '#ffe0b8'),
    sheet(ground(3, 430, 40), '#8a3f50', { lift: 10 }),
    mist(470, 70, '#ffb878', 0.5),
    sheet(ground(6, 500, 30), '#4c2444', { lift: 14 }),
    sheet(bareTree(44, { x: 240, y: 620, height: 760, thick: 46, lean: 8 }), '#1c1028', { lift: 18 }),
    sheet(ribbon('200,330 420,300 640,322', '26 18 4'), '#1c1028', { lift: 14 }),
    put({ x: 520, y: 306, scale: 0.95, stretch: -1 }, blackbird),
  ],
});

/** The stars over it, which come and go. */
const dice = new Dice(12);
export const chapters_star_overlay = sheer(
  Array.from({ length: 17 }, (_, i) => {
    // Stars stand 45 apart and are nudged by -16 to 20, so they spread over the width without
    // changing places: the first lies between 14 and 50, the next between 59 and 95. All rolls
    // come from one `dice`, so one more or one fewer changes the stars after it.
    const [x, y, r] = [30 + i * 45 + dice.roll(-16, 20), dice.roll(12, 130), dice.roll(4, 11)];
    return put(
      { x, y, turn: dice.roll(-12, 12) },
      glow(0, 0, r * 2.6, '#ffe6b0', 0.6),
      print(
        poly([
          [0, -r * 1.5],
          [r * 0.3, -r * 0.3],
          [r * 1.2, 0],
          [r * 0.3, r * 0.3],
          [0, r * 1.5],
          [-r * 0.3, r * 0.3],
          [-r * 1.2, 0],
          [-r * 0.3, -r * 0.3],
        ]),
        '#fff2cf',
      ),
    );
  }),
  SIZE,
);
