import { type Colour, darker, lighter, mix } from '../../kit/colour';
import { FLAMES, tongue } from '../../kit/blaze';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { amulet } from '../../kit/figure/jewels';
import { lamp, tinted } from '../../kit/light';
import { brightsFace } from '../../kit/people/bright';
import { toplayer } from '../../kit/scene';
import { type Piece, type Pieces, draw, flat, group, pen, print, put, sheet } from '../../kit/sheet';

// What holds her up is two ropes. They have taken everything from her except one glove.

const skin = '#dcae90';
const wood = '#6a4c3c';
const hemp = '#d8bc84';
const wool = '#7c7a7e';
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

/** Her head has fallen on her chest. */
const head = { x: -58, y: 152, turn: -23 };

/** Hair hangs as a plumb line does, whatever her head does. */
const mane = sheet(
  cut(
    '-20,16 -120,0 -186,60 -214,170 -226,300 -214,460! -180,410 -150,470! -120,400 40,390! 76,440 96,330 104,210 80,100 40,40',
    0.9,
  ),
  darker(red, 0.42),
  { lift: 9 },
);
const fallen = [
  lock('52,76 92,180 78,300 92,420', '6 56 42 0', darker(red, 0.26)),
  lock('-10,14 60,60 86,170 66,330', '4 50 42 0', darker(red, 0.12)),
  lock('-140,60 -186,170 -206,300 -196,440', '10 64 46 0', darker(red, 0.2)),
  lock('-124,30 -160,150 -172,270 -150,400', '8 54 40 0', red),
  // It hides what she would rather not show.
  lock('-100,14 -110,130 -104,240 -118,350', '6 68 46 0', lighter(red, 0.06)),
];

/** The middle of the beam is at 0, her feet at 1150. */
const hung = (behind: Pieces) =>
  group(
    sheet(rect(-56, -190, 112, 1360), wood, { lift: 12, edge: 0.6 }),
    behind,
    sheet(poly('-536,-52 536,-46 532,48 -540,44'), lighter(wood, 0.08), { lift: 14, edge: 0.7 }),
    pen('M-510-20H-300M-240 14H-20M80-16H330M380 16H510', darker(wood, 0.35), 5, 0.7),
    [30, -26].map((x, i) =>
      sheet(
        cut(
          `${x - 30},900! ${x + 30},900! ${x + 22},1060 ${x + 20},1110 ${x + 4},1176 ${x - 14},1180 ${x - 22},1110 ${x - 24},1040`,
          0.8,
        ),
        i ? skin : darker(skin, 0.2),
        { lift: 8 },
      ),
    ),
    mane,
    // Her weight hangs from one arm; the other has given up.
    arm('-140,262 -316,150 -478,0', 'hang', { skin, thick: 0.86, bend: -108 }),
    arm('116,226 300,116 478,0', 'hang', { skin, thick: 0.86, glove: wool, bend: 112 }),
    bound(-470, 4, -50),
    bound(470, 4, 54),
    sheet(cut('-80,170! -160,236 -164,290 -132,400! 100,380! 122,290 136,220 40,150!', 0.8), skin, { lift: 6 }),
    print(ribbon('74,250 54,292 30,350', '0 13 15'), mix(skin, '#4a1428', 0.8), 0.85),
    // A sheet off somebody's bed, knotted once.
    cloth(
      cut(
        '-166,304! -60,330 20,326 80,310 128,284! 150,420 160,560 134,720 70,860 52,990! 10,960 -30,1020! -80,970 -120,1000! -110,860 -90,740 -116,600 -142,460',
        0.8,
      ),
      '#8a8676',
      {
        folds: [
          '110,300 -20,420 -130,470',
          '116,310 20,520 -100,640',
          '124,320 90,560 -60,800',
          '130,340 140,560 30,860',
        ],
        lights: ['60,330 -40,390 -130,410', '110,360 60,540 -70,700'],
      },
    ),
    // Where it is knotted.
    sheet(cut('84,276! 130,262 150,300! 176,380! 140,350 128,420! 104,350 82,320', 0.7), '#a09c88', {
      lift: 9,
      edge: 0.7,
    }),
    put(
      head,
      brightsFace(
        { brows: [24, -12], knit: 1, eyes: 0.1, smile: -0.5, press: 0.2, wide: 0.9 },
        { skin, lashes: 0, lips: '#a87468' },
      ),
    ),
    fallen,
    put({ x: -10, y: 300, scale: 0.56 }, amulet()),
  );

/** What the lamp leaves of her on the linen. */
const shadowOf = (piece: Piece): Piece => {
  const shadow = flat(tinted('#1c3434', 1, piece));
  return (pass) => (pass.kind === 'colour' ? `<g opacity="0.3">${draw(pass, shadow)}</g>` : '');
};

export const cross_bri = toplayer({
  dark: '#6c848c',
  stage: [
    shadowOf(put({ x: 1276, y: 276, scale: 0.5 }, hung([]))),
    put({ x: 1250, y: 240, scale: 0.5 }, hung([])),
    lamp(1250, 40, 560, '#f4fff4', 0.9),
  ],
});

/** In the dream the linen burns with the town. */
const burning = [
  sheet(
    cut(
      '-300,-20! -100,0 100,-6 300,-16! 290,300 306,620 280,900! 180,860! 120,940! 30,870! -60,950! -140,880! -220,930! -300,860! -310,500',
      0.7,
    ),
    '#f0d4a4',
    { lift: 16, edge: 0.8 },
  ),
  [-230, -140, 150, 240].map((x) => print(ribbon(`${x},0 ${x + 10},300 ${x * 1.05},860`, '6 22 40'), '#b4784c', 0.5)),
  [-1, 1].map((side) =>
    put(
      { x: side * 310, y: 880, stretch: side },
      FLAMES.slice(1).map((colour, i) =>
        sheet(
          tongue(0, 170 - i * 40, 640 - i * 130, 40) +
            tongue(-90, 150 - i * 34, 470 - i * 110, -20) +
            tongue(80, 140 - i * 34, 420 - i * 90, 34),
          colour,
          { lift: 8, edge: 0.6 },
        ),
      ),
    ),
  ),
];

export const cross_bri_zoom = toplayer({
  dark: '#a06c8c',
  stage: [put({ x: 850, y: 230, scale: 1 }, hung(burning)), lamp(850, 200, 1200, '#ffd8a8', 1)],
});
