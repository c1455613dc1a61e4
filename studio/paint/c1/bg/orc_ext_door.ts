/*
 * Paints a house door from close by, with a lit hall seen through it. The hall is built around one
 * far point, cut to the doorway and laid down first; the wall, which has a hole of the same shape,
 * goes over it. Shutters, steps, lawn, path, ivy and flowers follow from back to front, and then
 * light and leaf shadows tint what is already there.
 */
import { sittingCat } from '../../kit/cat';
import { darker, mix } from '../../kit/colour';
import { cut, oval, poly, rect } from '../../kit/cut';
import { climber, flowers, foliage } from '../../kit/garden';
import { arch, archedWall, beam, lattice, moulding, opening, plaster } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';
import { cobbles, lantern } from '../../kit/town';

// Noon outside, night inside: behind Orchid's door the candles stand in line like good children.

const honey = '#b07c50';
const plum = '#6d3b5c';
const timber = '#5a3340';
const petals = ['#b65a9a', '#e0a3c4', '#8a4fa3', '#f0dfe6'] as const;

/**
 * Spans 808 to 1144 and 34 to 640. The same five numbers are written out again for the wall and
 * for both mouldings; change one without the others and the hall no longer fits its hole.
 */
const doorway = arch(976, 640, 336, 606, 0.14);

/**
 * Floor, arches and candles shrink towards this point. A thing at fraction f of full size stands
 * on the floor at y + 270 * f.
 */
const END = { x: 976, y: 330 };
/** The hall runs away from the door, arch after arch, to the portrait at its end. */
const hall = group(
  print(rect(700, 0, 560, 700), '#f2bf74'),
  print(rect(700, END.y, 560, 400), { colours: ['#f6cf8c', '#c47c48'] }),
  // A floor of plum and honey.
  [0.3, 0.42, 0.58, 0.8, 1.1].map((near, row) =>
    [-3, -2, -1, 0, 1, 2].map((i) => {
      // The far edge of a row is the near edge of the row behind it, so the tiles meet without a
      // gap. The two lists need equal length, or the lookup comes back undefined.
      const far = [0.22, 0.3, 0.42, 0.58, 0.8][row]!;
      // Row 0 runs from 389.4 to 411 and row 4 from 546 to 627: the rows grow deeper as they come
      // nearer.
      const [top, low] = [END.y + 270 * far, END.y + 270 * near];
      // Every other tile is left out and yields false in place of a piece. Comparing with 0
      // matters, since -3 % 2 is -1 here and a test for 1 would miss the odd tiles on the left.
      return (
        (row + i) % 2 === 0 &&
        print(
          poly([
            [END.x + i * 90 * far, top],
            [END.x + (i + 1) * 90 * far, top],
            [END.x + (i + 1) * 90 * near, low],
            [END.x + i * 90 * near, low],
          ]),
          '#8a3f48',
          0.6,
        )
      );
    }),
  ),
  glow(END.x, 290, 230, '#fff0c4', 1),
  put(
    { x: END.x, y: 270, scale: 0.29 },
    sheet(rect(-172, -200, 344, 430), '#b9702e', { lift: 6, edge: 0.7 }),
    print(rect(-142, -170, 284, 370), '#26302e'),
    print(cut('-110,200! -120,-40 -60,-140 10,-150 90,-120 126,-20 120,200!'), '#15121c'),
    print(cut('-130,200! -90,130 0,110 100,134 130,200!'), '#1f4a40'),
    print(cut('-54,-70! -20,-104 30,-100! 44,-30 20,60 -10,70 -40,40 -58,-10!'), '#d0a080'),
    print(cut('30,-100! 44,-30 20,60 -10,70! 14,0 8,-60'), '#8a5a54', 0.7),
    print(oval(-30, -24, 8, 6) + oval(12, -24, 8, 6), '#2a1624'),
    pen('M-44-42L-18-46M2-46L28-40M-22 34Q-6 42 8 32', '#2a1624', 6),
  ),
  [0, 1, 2, 3].map((i) => {
    // Sizes go from far to near, so that each nearer arch is laid over the one behind it.
    const size = [0.42, 0.54, 0.68, 0.84][i]!;
    // For 0.84 this gives 336 wide, 520.8 high and a foot at 556.8, exactly the width of the
    // doorway. For 0.42 it is 168, 260.4 and 443.4.
    const [wide, high, foot] = [400 * size, 620 * size, END.y + 270 * size];
    return [
      sheet(archedWall(END.x, foot, wide, high, 0.14, foot), mix('#f0b868', '#b4643c', i / 3), { lift: 9, edge: 0.6 }),
      sheet(moulding(END.x, foot, wide, high, 0.14, 11 * size), mix('#fff0c8', '#f0b468', i / 3), { lift: 3 }),
      [-1, 1].map((side) =>
        put(
          { x: END.x + side * (wide / 2 + 22 * size), y: foot - high * 0.42, scale: size * 0.7 },
          sheet(cut('-26,0! 26,0! 10,20 0,34! -10,20'), '#8f5430', { lift: 4 }),
          candle(side < 0 ? 66 : 48, 200, '#fff0cc'),
        ),
      ),
    ];
  }),
);

/**
 * Its bounds, 1510 to 1726 and 220 to 520, are those of the lattice below, so the two have to move
 * together.
 */
const catsWindow = arch(1618, 520, 216, 300, 0.06);
/**
 * In the window the candle comes before the lattice and the cat after it, which puts the flame
 * behind the bars and the cat in front. The wide plum moulding goes before the narrow gilt one, or
 * it would bury it.
 */
const house = group(
  plaster(3, archedWall(976, 640, 336, 606, 0.14), honey, [
    [40, 470, 50],
    [420, 590, 40],
  ]),
  // The jambs, painted plum once a year.
  sheet(moulding(976, 640, 336, 606, 0.14, 84), darker(plum, 0.28), { lift: 16, edge: 0.4 }),
  sheet(moulding(976, 640, 336, 606, 0.14, 14), '#d9a45f', { lift: 5, edge: 0.8 }),
  beam(-20, 40, 800, 34, 44, timber, 10),
  beam(1160, 34, 1940, 40, 44, timber, 10),
  beam(96, 44, 100, 660, 34, timber, 8),
  beam(1764, 44, 1764, 660, 36, timber, 8),
  // A lamp that burns at noon.
  pen('M100 176H220M110 176Q150 246 100 258', '#3a2630', 9),
  put({ x: 206, y: 182, scale: 2 }, lantern('#ffd890')),
  opening(
    catsWindow,
    honey,
    [print(rect(1480, 190, 290, 360), { colours: ['#3a1c36', '#7a3c3c'] }), glow(1560, 420, 200, '#ffb45e', 0.6)],
    18,
  ),
  within(
    catsWindow,
    put({ x: 1548, y: 526 }, candle(100, 130)),
    lattice({ x: 1510, y: 220, width: 216, height: 300 }, 3, 3, timber, 6),
    put({ x: 1640, y: 524, scale: 1.12 }, sittingCat()),
  ),
  sheet(rect(1486, 518, 266, 26), timber, { lift: 14 }),
);

/** One window has its bar on the outside, and light in every crack. */
const shutters = group(
  sheet(rect(282, 232, 228, 284), darker(timber, 0.1), { lift: 8 }),
  glow(396, 380, 190, '#ffb45e', 0.5),
  print(rect(296, 246, 200, 258), { colours: ['#ffd98e', '#ffb45e'] }),
  [0, 1, 2, 3].map((i) => [
    sheet(rect(299 + i * 50 + (i > 1 ? 4 : 0), 249, 43, 252), mix(plum, '#a0566a', (i % 2) * 0.3), { lift: 7 }),
    // A hole for the air, high up.
    i % 3 > 0 && print(oval(i === 1 ? 370 : 424, 326, 9, 13), '#ffe9b4'),
  ]),
  [290, 452].map((y) => sheet(rect(290, y, 212, 13), '#3a2432', { lift: 5 })),
  [272, 500].map((x) => sheet(rect(x, 354, 20, 56), '#2f2430', { lift: 12, edge: 0.6 })),
  sheet(cut('252,368! 540,360! 542,388! 254,396!', 0.3), '#6a5c68', { lift: 16, edge: 0.8 }),
  put(
    { x: 396, y: 392 },
    pen('M-15 6V-12Q-15-28 0-28Q15-28 15-12V6', '#d9a45f', 7),
    sheet(cut('-25,2! 25,2! 23,40 0,48 -23,40', 0.5), '#d9a45f', { lift: 9, edge: 0.8 }),
    print(oval(0, 20, 5) + rect(-2.5, 20, 5, 14), '#3a2432'),
  ),
);

/** Leaves as deep as a curtain, and blossoms only where they look at the sun. */
const ivy = group(
  [
    [1420, 600, 120, '#31523f'],
    [1330, 560, 150, '#3a5f45'],
    [1400, 420, 128, '#345740'],
    [1290, 420, 110, '#42684a'],
    [1380, 270, 130, '#3a5f45'],
    [1270, 250, 100, '#31523f'],
    [1300, 130, 130, '#42684a'],
    [1180, 70, 100, '#3a5f45'],
    [1440, 110, 110, '#4c7350'],
  ].map(([x, y, reach, tone], i) =>
    sheet(foliage(31 + i, x as number, y as number, reach as number, (reach as number) * 0.9, 22), tone as string, {
      lift: 8,
      edge: 0.3,
    }),
  ),
  climber(
    52,
    [
      [1130, 66, 60],
      [1230, 92, 62],
      [1500, 120, 56],
      [1060, 40, 46],
    ],
    '#56794f',
    petals,
  ),
);

/**
 * The hall has to come before the house, and the steps after it to cover the threshold. The
 * shutters are shifted by -44, so a board drawn at 299 shows at 255; their bar, lock and light
 * move along. One lamp stands at 976, 330, the hall's far point, and has to follow if that moves.
 */
export const orc_ext_door = backdrop({
  dark: '#a698ae',
  stage: [
    within(doorway, hall),
    house,
    put({ x: -44 }, shutters),
    sheet(cut('690,632! 820,640 960,646 1100,640 1230,632! 1260,690! 660,690!', 0.6), '#c9b4a0', { lift: 12 }),
    sheet(cut('620,684! 1300,684! 1350,760! 570,760!', 0.4), '#b9a290', { lift: 14 }),
    print(rect(-20, 740, 1960, 400), '#8a9c5c'),
    within(cut('560,752! 1360,752! 1520,1100! 400,1100!', 0.4), cobbles(5, 752, '#d0b494')),
    ivy,
    flowers(8, { x: -20, y: 760, width: 660, height: 170, colours: petals, leaf: '#6c8a55', size: 1.5 }),
    flowers(9, { x: 1330, y: 770, width: 620, height: 180, colours: petals, leaf: '#6c8a55', size: 1.5 }),
    lamp(520, 120, 1700, '#fff6de', 1),
    fallOfLight(doorway, '#fff0d4', 0.9),
    lamp(976, 330, 420, '#ffe0a8', 0.6),
    // The trees across the garden lie on the wall.
    [
      [1800, 190, 170],
      [30, 300, 190],
      [640, 560, 130],
    ].map(([x, y, reach], i) => fallOfLight(foliage(40 + i, x!, y!, reach!, reach! * 0.8, 50), '#7a6a92', 0.3)),
    dust(2, 900, 420, 500, 60, '#fff6d8'),
  ],
  front: [
    sheet(foliage(25, -60, 980, 330, 200, 60), '#26352f'),
    sheet(foliage(26, 1930, 60, 220, 200, 60), '#1f2c2a'),
    sheet(foliage(27, 1960, 1010, 330, 190, 60), '#26352f'),
  ],
});
