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

/** Her head has sunk between her shoulders, on to one arm. */
const head = { x: -46, y: 262, turn: -17, scale: 0.86 };

/** Hair hangs as a plumb line does, whatever her head does. */
const mane = sheet(
  cut('-30,140 -104,160 -148,230 -152,320 -140,420 -146,500! -112,462 -92,516! -60,440 20,380 40,300 36,190', 0.9),
  darker(red, 0.45),
  { lift: 9 },
);
const fallen = [
  lock('-40,150 20,172 44,226 38,290 50,336', '6 40 38 24 0', darker(red, 0.2)),
  lock('-44,150 -104,190 -126,270 -122,360 -134,470', '8 40 42 32 0', lighter(red, 0.04)),
  lock('-40,150 -84,176 -104,240 -96,330 -104,420', '6 30 24 16 0', darker(red, 0.1)),
  // It hides what she would rather not show.
  lock('-46,150 -16,180 -2,220 -8,262 4,300', '8 40 24 14 0', red),
];

/** What blood steel leaves: black, and it has grown in like ink. */
const black = '#2a1424';
const scars = [
  print(cut('-64,396 -30,410 0,440 6,484! -20,500 -60,470 -76,430', 0.9), mix(skin, '#9c2434', 0.4), 0.6),
  print(
    ribbon('-70,400 -44,424 -34,450 -6,496', '0 12 16 0') +
      ribbon('-30,398 -42,424 -38,456 -56,492', '0 9 11 0') +
      ribbon('-40,442 -12,434 12,440', '10 8 0'),
    black,
  ),
];
/** Where a rope would lie, and none does. */
const ring = print(ribbon('-48,340 -12,376 40,374 86,318', '14 20 20 14'), black);

/** The middle of the beam is at 0, her feet at 1150. */
const hung = (behind: Pieces, mood: Mood) =>
  group(
    sheet(rect(-46, -130, 92, 1320), wood, { lift: 12, edge: 0.6 }),
    behind,
    sheet(poly('-452,-42 454,-36 450,42 -456,38'), lighter(wood, 0.08), { lift: 14, edge: 0.7 }),
    pen('M-420-16H-250M-200 12H-20M80-12H270M320 12H420', darker(wood, 0.35), 5, 0.7),
    // Her toes don't quite reach.
    [40, -6].map((x, i) =>
      sheet(
        cut(
          `${x - 30},960! ${x + 30},960! ${x + 18},1080 ${x + 16},1130 ${x},1196 ${x - 18},1200 ${x - 26},1130 ${x - 24},1060`,
          0.8,
        ),
        i ? skin : darker(skin, 0.2),
        { lift: 8 },
      ),
    ),
    mane,
    // Her weight hangs from her wrists, and pulls her shoulders up to her ears.
    arm('-112,392 -236,228 -352,32', 'hang', { skin, thick: 1.02, bend: -140 }),
    arm('122,370 238,206 352,32', 'hang', { skin: darker(skin, 0.08), thick: 1.02, glove: wool, bend: 142 }),
    bound(-348, 26, -32),
    bound(348, 26, 32),
    // Neck, the slopes to her shoulders, and the chest, long because it hangs.
    sheet(
      cut(
        '-44,330! 34,300 70,300! 82,336 106,336! 150,372 148,420 134,500 130,560! -124,570! -132,500 -146,440 -140,392 -100,356!',
        0.7,
      ),
      skin,
      { lift: 4, edge: 0.3 },
    ),
    print(
      cut('84,336! 110,340! 150,372 148,420 130,560! 84,560! 104,470 112,410', 0.7),
      mix(skin, '#4a1428', 0.4),
      0.75,
    ),
    print(cut('-44,340! 74,300! 84,340 50,376 8,384 -30,374', 0.8), mix(skin, '#4a1428', 0.5), 0.6),
    // Collar bones that point upwards, and what stretches from the chest to the arms.
    print(
      ribbon('-104,380 -60,394 -6,412', '0 9 4') +
        ribbon('114,360 76,384 30,410', '0 9 4') +
        ribbon('-134,432 -112,452 -104,484', '0 9 0') +
        ribbon('136,412 116,440 108,476', '0 9 0'),
      mix(skin, '#4a1428', 0.55),
      0.8,
    ),
    ring,
    scars,
    // A sheet off somebody's bed, knotted once. Her hips have given way to one side, her knees to the other.
    cloth(
      cut(
        '-134,484! -70,502 10,506 80,492 136,466! 130,540 104,620 116,690 146,770 128,870 84,960 70,1060! 30,1030 0,1080! -36,1030 -70,1060! -80,950 -70,860 -92,760 -96,690 -104,610 -128,540',
        0.8,
      ),
      linen,
      {
        folds: [
          '124,480 20,560 -116,590',
          '120,500 50,620 -96,690',
          '110,560 100,720 -60,850',
          '130,700 130,800 20,960',
        ],
        lights: ['70,500 -30,548 -120,560', '100,560 30,670 -86,740'],
      },
    ),
    sheet(cut('92,452! 136,440 152,476! 180,570! 144,526 132,600! 108,526 88,494', 0.7), lighter(linen, 0.2), {
      lift: 9,
      edge: 0.7,
    }),
    put(head, brightsFace(mood, { skin, lashes: 0.3, lips: '#a06058' })),
    fallen,
    pen('M-14 374Q22 470 50 530Q72 460 74 344', '#c8a05c', 4, 0.9),
    put({ x: 50, y: 548, scale: 0.5 }, amulet()),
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
  dark: '#84949a',
  stage: [
    shadowOf(put({ x: 1440, y: 250, scale: 0.66 }, hung([], watching))),
    put({ x: 1400, y: 200, scale: 0.66 }, hung([], watching)),
    lamp(1390, 300, 700, '#f8fff0', 1),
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
      { x: 850, y: 170, scale: 0.9 },
      burning,
      rimmed('#ffc870', { x: -4, y: 3 }, tinted('#4a1430', 0.45, hung([], seeing))),
      aflame,
    ),
  ],
});
