import { darker } from '../../kit/colour';
import { cut, poly, rect } from '../../kit/cut';
import { arch } from '../../kit/house';
import { bookcase, chandelier, ladder, pile } from '../../kit/library';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { runningDust } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { candle } from '../../kit/things';

// More books than one life has evenings. One way on is black, and the other hums behind the shelves.

const wood = '#7a4638';
const covers = ['#7a3344', '#8a5a3a', '#5f3a48', '#6a4066', '#a3803f', '#744a36', '#8f4438', '#4c5570'] as const;
const light = '#86c8f0';

const hallway = arch(712, 596, 190, 330, 0.18);
const far = group(
  print(rect(-20, -20, 1960, 1140), '#3a1f3a'),
  // Two storeys and a gallery.
  [0, 1, 2, 3, 4, 5].map((i) =>
    put(
      { x: 356 + i * 196, y: -30, scale: 0.52 },
      bookcase(40 + i, { x: 0, y: 0, width: 344, height: 560 }, wood, covers),
    ),
  ),
  [0, 2, 3, 4, 5].map((i) =>
    put(
      { x: 356 + i * 196, y: 318, scale: 0.52 },
      bookcase(50 + i, { x: 0, y: 0, width: 344, height: 520 }, wood, covers),
    ),
  ),
  sheet(rect(300, 274, 1260, 20), '#a3704a', { lift: 14, edge: 0.6 }),
  sheet(rect(300, 222, 1260, 8), '#a3704a', { lift: 8, edge: 0.6 }),
  Array.from({ length: 46 }, (_, i) => sheet(rect(306 + i * 27, 228, 6, 48), '#8a5a40', { lift: 5 })),
  sheet(arch(712, 600, 232, 356, 0.18), '#a98a80', { lift: 10, edge: 0.6 }),
  print(hallway, { colours: ['#0c0612', '#0c0612', '#1c1024'] }),
  put({ x: 1180, y: 600 }, ladder([0, 0], [-70, -330], 54, '#a9784a')),
);

const floor = group(
  sheet(rect(-20, 596, 1960, 520), '#4d2c3c', { lift: 8 }),
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) => pen(`M-20 ${606 + i * i * 9}H1940`, '#331a2c', 2 + i * 0.5, 0.7)),
  sheet(poly('634,598 790,598 1090,1100 330,1100'), '#7a2f4a', { lift: 3 }),
  sheet(poly('650,598 774,598 1040,1100 390,1100'), '#8d3c54', { lift: 0 }),
);

export const orc_bas_library = backdrop({
  dark: '#54405e',
  stage: [
    far,
    glow(1000, 260, 760, '#ffc98a', 0.24, 420),
    floor,
    put({ x: 1076, y: -34 }, chandelier(430, 18, '#b98a4a', 190)),
    // What is hidden behind the shelves does not keep quiet.
    sheet(rect(1420, -20, 90, 630), light, { lift: 1, edge: 0 }),
    glow(1456, 400, 210, '#d4f0ff', 0.9, 380),
    lamp(1440, 430, 620, '#a8dcff', 1),
    put({ x: 1492, y: -130, scale: 0.86 }, bookcase(61, { x: 0, y: 0, width: 420, height: 880 }, wood, covers)),
    put({ x: 66, y: -120, scale: 0.82 }, bookcase(62, { x: 0, y: 0, width: 420, height: 900 }, wood, covers)),
    ladder([500, 650], [352, -40], 84, '#b9845a'),
    put({ x: 560, y: 640 }, pile(3, 5, covers)),
    put({ x: 560, y: 540, scale: 0.8 }, candle(46, 220)),
    put({ x: 1320, y: 652 }, pile(5, 3, covers)),
    put({ x: 1400, y: 690 }, pile(8, 7, covers)),
    fallOfLight(poly('1420,604 1494,604 1500,1100 1120,1100'), '#b4e2ff', 0.55),
    lamp(1040, 220, 1000, '#ffd9a0', 1),
    fallOfLight(hallway, '#54405e', 0.9),
    dust(8, 960, 400, 520, 110, '#ffe2b4'),
    // It has always come out of the walls a little.
    runningDust(
      5,
      [
        [866, 300, 296],
        [1300, 296, 300],
        [1176, -20, 250],
      ],
      '#eccff6',
    ),
  ],
  front: [
    sheet(cut('-20,-20! 120,-20! 104,300 126,700 90,1100! -20,1100!', 0.4), '#1c0f20'),
    sheet(cut('1830,-20! 1940,-20! 1940,1100! 1856,1100! 1838,620', 0.4), darker('#1c0f20', 0.2)),
  ],
});
