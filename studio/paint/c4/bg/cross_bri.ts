import { type Colour, darker, lighter, mix } from '../../kit/colour';
import { FLAMES, tongue } from '../../kit/blaze';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { amulet } from '../../kit/figure/jewels';
import { lamp, rimmed, tinted } from '../../kit/light';
import type { Mood } from '../../kit/figure/mood';
import { brightsFace } from '../../kit/people/bright';
import { toplayer } from '../../kit/scene';
import { type Piece, type Pieces, draw, flat, group, pen, print, put, sheet } from '../../kit/sheet';

// What holds her up is two ropes. They have taken everything from her except one glove.

const skin = '#dcae90';
const wood = '#6a4c3c';
const hemp = '#d8bc84';
const wool = '#7c7a7e';
const linen = '#a8a08c';
const red = '#b83a22';

/** A rope around a wrist and the beam behind it. */
const bound = (x: number, y: number, turn: number) =>
  put(
    { x, y, turn },
    [-30, -10, 10, 30].map((up, i) =>
      sheet(ribbon(`-44,${up - 7} 0,${up + 5} 44,${up - 5}`, '17 20 17'), darker(hemp, i % 2 ? 0.12 : 0), {
        lift: 7,
        edge: 0.7,
      }),
    ),
  );

const lock = (line: string, widths: string, colour: Colour) =>
  sheet(ribbon(line, widths), colour, { lift: 7, edge: 0.5 });

/** Her head has sunk between her shoulders. */
const head = { x: -40, y: 214, turn: -13, scale: 1.08 };

/** Hair hangs as a plumb line does, whatever her head does. */
const mane = sheet(
  cut(
    '-40,62 -112,76 -150,150 -156,260 -140,360 -150,440! -112,404 -90,452! -60,400 60,400! 104,470 120,400! 142,420 130,300 118,190 84,100 30,64',
    0.9,
  ),
  darker(red, 0.45),
  { lift: 9 },
);
const fallen = [
  lock('10,66 74,110 98,220 88,330 110,440', '4 46 52 38 0', darker(red, 0.24)),
  lock('-10,62 46,90 74,180 66,290 76,380', '4 50 42 30 0', darker(red, 0.06)),
  lock('-30,66 -96,100 -132,190 -134,300 -150,400', '8 40 34 26 0', lighter(red, 0.06)),
  // It hides what she would rather not show.
  lock('-16,64 6,120 24,190 20,270 38,350', '6 44 34 26 0', red),
];

/** The middle of the beam is at 0, her feet at 1150. */
const hung = (behind: Pieces, mood: Mood) =>
  group(
    sheet(rect(-52, -150, 104, 1320), wood, { lift: 12, edge: 0.6 }),
    behind,
    sheet(poly('-462,-46 464,-40 460,46 -466,42'), lighter(wood, 0.08), { lift: 14, edge: 0.7 }),
    pen('M-430-18H-250M-200 14H-20M80-14H270M320 14H430', darker(wood, 0.35), 5, 0.7),
    [44, 2].map((x, i) =>
      sheet(
        cut(
          `${x - 30},920! ${x + 30},920! ${x + 18},1060 ${x + 16},1110 ${x},1176 ${x - 18},1180 ${x - 26},1110 ${x - 24},1040`,
          0.8,
        ),
        i ? skin : darker(skin, 0.2),
        { lift: 8 },
      ),
    ),
    mane,
    // Her weight hangs from her wrists.
    arm('-116,352 -262,196 -362,34', 'hang', { skin, thick: 0.94, bend: -128 }),
    arm('108,340 256,190 362,34', 'hang', { skin, thick: 0.94, glove: wool, bend: 130 }),
    bound(-358, 30, -32),
    bound(358, 30, 32),
    // From one raised shoulder to the other, and down to where the linen begins.
    sheet(
      cut('-146,318! -70,322 -10,330 60,320 138,312! 146,360 134,420 128,520! -120,540! -128,430 -152,360', 0.8),
      skin,
      { lift: 5, edge: 0.5 },
    ),
    print(cut('84,350! 112,380 128,420 126,540! 60,540! 80,430', 0.7), mix(skin, '#4a1428', 0.42), 0.85),
    print(
      ribbon('-120,372 -60,392 -16,386', '0 9 3') + ribbon('112,364 60,388 14,386', '0 9 3'),
      mix(skin, '#4a1428', 0.5),
      0.8,
    ),
    // A sheet off somebody's bed, knotted once. Her knees have given way to one side.
    cloth(
      cut(
        '-140,448! -60,476 20,470 80,450 140,424! 142,520 128,600 156,700 176,800 120,930 76,1010! 30,980 0,1030! -40,980 -76,1010! -70,900 -56,800 -100,690 -122,590',
        0.8,
      ),
      linen,
      {
        folds: [
          '120,440 0,540 -110,590',
          '126,456 40,640 -80,700',
          '130,470 110,680 -30,840',
          '134,480 160,700 70,960',
        ],
        lights: ['70,470 -30,520 -116,540', '116,500 60,640 -50,760'],
      },
    ),
    sheet(cut('96,414! 142,400 160,436! 190,530! 150,486 138,560! 112,486 92,456', 0.7), lighter(linen, 0.2), {
      lift: 9,
      edge: 0.7,
    }),
    put(head, brightsFace(mood, { skin, lashes: 0.3, lips: '#a06058' })),
    fallen,
    put({ x: -22, y: 400, scale: 0.6 }, amulet()),
  );

/** What the lamp leaves of her on the linen. */
const shadowOf = (piece: Piece): Piece => {
  const shadow = flat(tinted('#1c3434', 1, piece));
  return (pass) => (pass.kind === 'colour' ? `<g opacity="0.3">${draw(pass, shadow)}</g>` : '');
};

/** Whoever sits in the armchair is looked at. */
const watching: Mood = {
  brows: [8, -8],
  knit: 0.7,
  eyes: 0.6,
  lids: [2, 6],
  gaze: [-0.9, 0.2],
  smile: -0.5,
  press: 0.5,
};

export const cross_bri = toplayer({
  dark: '#5c747c',
  stage: [
    shadowOf(put({ x: 1440, y: 236, scale: 0.68 }, hung([], watching))),
    put({ x: 1400, y: 190, scale: 0.68 }, hung([], watching)),
    lamp(1380, 190, 620, '#f4fff4', 1),
  ],
});

/** In the dream the linen burns with the town, and she is what stands before the light. */
const burning = [
  sheet(
    cut(
      '-360,-20! -100,0 100,-6 360,-16! 350,300 366,620 340,900! 180,860! 120,940! 30,870! -60,950! -140,880! -220,930! -360,860! -370,500',
      0.7,
    ),
    { colours: ['#ffb45c', '#fff0b8', '#ffd070', '#e8642c'] },
    { lift: 16, edge: 0.8 },
  ),
];
const aflame = [-1, 1].map((side) =>
  put(
    { x: side * 400, y: 900, stretch: side },
    FLAMES.slice(1).map((colour, i) =>
      sheet(
        tongue(0, 150 - i * 36, 560 - i * 130, 40) +
          tongue(-90, 130 - i * 30, 400 - i * 100, -20) +
          tongue(84, 120 - i * 30, 470 - i * 100, 34),
        colour,
        { lift: 8, edge: 0.6 },
      ),
    ),
  ),
);
/** They have all come to see it. */
const seeing: Mood = { brows: [26, -6], knit: 1, eyes: 1.12, gaze: [-0.7, 0.8], smile: -0.9, open: 0.45, weep: 0.6 };

export const cross_bri_zoom = toplayer({
  dark: '#ffffff',
  stage: [
    put(
      { x: 850, y: 170 },
      burning,
      rimmed('#ffc870', { x: -4, y: 3 }, tinted('#4a1430', 0.45, hung([], seeing))),
      aflame,
    ),
  ],
});
