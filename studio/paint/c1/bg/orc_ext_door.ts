import { sittingCat } from '../../kit/cat';
import { darker, mix } from '../../kit/colour';
import { cut, oval, poly, rect } from '../../kit/cut';
import { climber, flowers, foliage, orchid } from '../../kit/garden';
import { arch, archedWall, beam, lattice, moulding, opening, plaster, stones } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';
import { cobbles, lantern } from '../../kit/town';

// Noon outside, night inside: behind Orchid's door the candles stand in line like good children.

const honey = '#dcb274';
const plum = '#6d3b5c';
const timber = '#5a3340';
const petals = ['#b65a9a', '#e0a3c4', '#8a4fa3', '#f0dfe6'] as const;

const doorway = arch(960, 636, 430, 566, 0.14);

const END = { x: 958, y: 330 };
/** The hall runs away from the door, arch after arch, to the portrait at its end. */
const hall = group(
  print(rect(700, 0, 520, 700), '#2a1024'),
  print(rect(700, END.y, 520, 400), { colours: ['#4a2438', '#8a5448'] }),
  // A floor of plum and honey.
  [0.3, 0.42, 0.58, 0.8, 1.1].map((near, row) =>
    [-3, -2, -1, 0, 1, 2].map((i) => {
      const far = [0.22, 0.3, 0.42, 0.58, 0.8][row]!;
      const [top, low] = [END.y + 270 * far, END.y + 270 * near];
      return (
        (row + i) % 2 === 0 &&
        print(
          poly([
            [END.x + i * 90 * far, top],
            [END.x + (i + 1) * 90 * far, top],
            [END.x + (i + 1) * 90 * near, low],
            [END.x + i * 90 * near, low],
          ]),
          '#d8a468',
          0.55,
        )
      );
    }),
  ),
  sheet(rect(END.x - 62, 196, 124, 196), '#6a3450', { lift: 2 }),
  glow(END.x, 290, 170, '#ffb45e', 0.9),
  put(
    { x: END.x, y: 276, scale: 0.26 },
    sheet(rect(-172, -200, 344, 430), '#d89a4c', { lift: 6, edge: 0.7 }),
    print(rect(-142, -170, 284, 370), '#26302e'),
    print(cut('-110,200! -120,-40 -60,-140 10,-150 90,-120 126,-20 120,200!'), '#15121c'),
    print(cut('-130,200! -90,130 0,110 100,134 130,200!'), '#1f4a40'),
    print(cut('-54,-70! -20,-104 30,-100! 44,-30 20,60 -10,70 -40,40 -58,-10!'), '#d0a080'),
    print(cut('30,-100! 44,-30 20,60 -10,70! 14,0 8,-60'), '#8a5a54', 0.7),
    print(oval(-30, -24, 8, 6) + oval(12, -24, 8, 6), '#2a1624'),
    pen('M-44-42L-18-46M2-46L28-40M-22 34Q-6 42 8 32', '#2a1624', 6),
  ),
  [0, 1, 2].map((i) => {
    const size = [0.36, 0.56, 0.84][i]!;
    const [wide, high, foot] = [420 * size, 560 * size, END.y + 270 * size];
    return [
      sheet(archedWall(END.x, foot, wide, high, 0.14, foot), mix('#5a2a46', plum, i / 2), { lift: 14, edge: 0.5 }),
      sheet(moulding(END.x, foot, wide, high, 0.14, 14 * size), '#c08a5a', { lift: 5, edge: 0.6 }),
      [-1, 1].map((side) =>
        put(
          { x: END.x + side * (wide / 2 + 30 * size), y: foot - high * 0.4, scale: size * 0.66 },
          sheet(cut('-26,0! 26,0! 10,20 0,34! -10,20'), '#c98f4a', { lift: 4 }),
          candle(side < 0 ? 66 : 48, 280),
        ),
      ),
    ];
  }),
);

/** The door has swung into the house. */
const leaf = group(
  sheet(cut('744,640! 744,300 752,214 770,160! 822,196! 822,618!', 0.5), '#7a3f54', { lift: 16, edge: 0.6 }),
  [214, 470].map((y) => sheet(poly(`744,${y} 812,${y + 14} 806,${y + 34} 744,${y + 30}`), '#d9a45f', { lift: 4 })),
  pen('M770 180V626M797 190V620', darker('#7a3f54', 0.4), 3, 0.7),
  pen(oval(806, 412, 7, 15), '#d9a45f', 5),
);

const catsWindow = arch(402, 520, 250, 330, 0.06);
const house = group(
  plaster(3, archedWall(960, 636, 430, 566, 0.14), honey, [
    [1310, 520, 52],
    [180, 250, 40],
  ]),
  // The jambs, and the step that all of Feline has worn down.
  [-1, 1].map((side) =>
    within(
      poly([
        [960 + side * 214, 90],
        [960 + side * 274, 90],
        [960 + side * 274, 640],
        [960 + side * 214, 640],
      ]),
      stones(8 + side, { x: 960 + (side < 0 ? -276 : 212), y: 240, width: 66, height: 420 }, '#b99a86', 52, 5),
    ),
  ),
  pen(doorway, timber, 26),
  sheet(cut('910,30! 1012,30! 992,104! 930,104!', 0.3), '#b99a86', { lift: 10 }),
  put({ x: 961, y: 68, scale: 0.34 }, orchid('#8a4fa3')),
  beam(-20, 26, 900, 20, 44, timber, 10),
  beam(1020, 20, 1940, 26, 44, timber, 10),
  beam(130, 30, 136, 660, 36, timber, 8),
  beam(1700, 30, 1700, 660, 36, timber, 8),
  beam(1440, 640, 1690, 270, 30, timber, 8),
  // A lamp that burns at noon.
  pen('M1600 190H1480M1590 190Q1560 250 1600 262', '#3a2630', 9),
  put({ x: 1490, y: 196, scale: 1.9 }, lantern('#ffd890')),
  opening(
    catsWindow,
    honey,
    [print(rect(240, 150, 330, 400), { colours: ['#40203a', '#8a4a3c'] }), glow(340, 400, 200, '#ffb45e', 0.5)],
    18,
  ),
  within(
    catsWindow,
    put({ x: 316, y: 526 }, candle(96, 120)),
    lattice({ x: 277, y: 190, width: 250, height: 330 }, 3, 3, timber, 7),
    put({ x: 428, y: 524, scale: 1.06 }, sittingCat()),
  ),
  sheet(rect(250, 518, 304, 26), timber, { lift: 14 }),
);

export const orc_ext_door = backdrop({
  dark: '#a698ae',
  stage: [
    within(doorway, hall, leaf),
    house,
    sheet(cut('690,632! 820,640 960,646 1100,640 1230,632! 1260,690! 660,690!', 0.6), '#c9b4a0', { lift: 12 }),
    sheet(cut('620,684! 1300,684! 1350,760! 570,760!', 0.4), '#b9a290', { lift: 14 }),
    print(rect(-20, 740, 1960, 400), '#8a9c5c'),
    within(cut('560,752! 1360,752! 1520,1100! 400,1100!', 0.4), cobbles(5, 752, '#d0b494')),
    climber(
      31,
      [
        [1226, 640, 70],
        [1262, 540, 62],
        [1240, 440, 72],
        [1262, 330, 76],
        [1220, 220, 84],
        [1130, 130, 82],
        [1030, 76, 58],
        [1330, 180, 70],
        [1420, 110, 64],
        [900, 60, 44],
      ],
      '#5f7d4d',
      petals,
    ),
    flowers(8, { x: -20, y: 760, width: 660, height: 170, colours: petals, leaf: '#6c8a55', size: 1.5 }),
    flowers(9, { x: 1330, y: 770, width: 620, height: 180, colours: petals, leaf: '#6c8a55', size: 1.5 }),
    lamp(520, 120, 1700, '#fff6de', 1),
    fallOfLight(doorway, '#7a5a74', 0.8),
    lamp(952, 340, 430, '#ffc88a', 1),
    // The trees across the garden lie on the wall.
    [
      [1700, 250, 210],
      [1560, 420, 130],
      [1830, 480, 170],
      [90, 420, 150],
      [10, 220, 170],
    ].map(([x, y, reach], i) => fallOfLight(foliage(40 + i, x!, y!, reach!, reach! * 0.8, 50), '#7a6a92', 0.34)),
    dust(2, 900, 420, 500, 60, '#fff6d8'),
  ],
  front: [
    sheet(foliage(25, -60, 980, 330, 200, 60), '#26352f'),
    sheet(foliage(26, 1930, 60, 220, 200, 60), '#1f2c2a'),
    sheet(foliage(27, 1960, 1010, 330, 190, 60), '#26352f'),
  ],
});
