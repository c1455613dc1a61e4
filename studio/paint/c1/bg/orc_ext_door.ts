import { sittingCat } from '../../kit/cat';
import { darker, mix } from '../../kit/colour';
import { cut, oval, poly, rect } from '../../kit/cut';
import { climber, flowers, foliage, orchid } from '../../kit/garden';
import { arch, archedWall, beam, lattice, opening, planks, plaster, stones } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';

// Noon outside, night inside: behind Orchid's door the candles stand in line like good children.

const honey = '#dcb274';
const plum = '#6d3b5c';
const timber = '#5a3340';
const petals = ['#b65a9a', '#e0a3c4', '#8a4fa3', '#f0dfe6'] as const;

const doorway = arch(960, 636, 430, 566, 0.14);

/** Arches, one behind the other, the farthest first; candles along both walls. */
const hall = group(
  print(rect(700, 0, 520, 700), '#1c0c20'),
  glow(952, 340, 190, '#ffb45e', 1),
  sheet(rect(918, 296, 66, 92), '#c98f4a', { lift: 3 }),
  print(rect(926, 304, 50, 76), '#3a1830'),
  print(cut('940,380! 938,350 946,334 944,322 951,314 959,322 957,334 966,350 964,380!'), '#d8b8a8'),
  [0, 1, 2, 3].map((i) => {
    const [wide, high, foot] = [
      [136, 190, 436],
      [196, 276, 480],
      [274, 376, 534],
      [358, 478, 596],
    ][i]!;
    const wall = mix('#54263f', plum, i / 3);
    return [
      sheet(archedWall(952 + i * 3, foot!, wide!, high!, 0.14), wall, { lift: 14, edge: 0.5 }),
      [-1, 1].map((side) =>
        put(
          { x: 952 + i * 3 + side * (wide! / 2 + 12 + i * 5), y: foot! - high! * 0.34, scale: 0.3 + i * 0.16 },
          sheet(cut('-26,0! 26,0! 10,20 0,34! -10,20'), '#c98f4a', { lift: 4 }),
          candle(side < 0 ? 60 : 44, 260),
        ),
      ),
    ];
  }),
  planks(6, poly('770,596 1150,596 1230,700 690,700'), '#7a4a3a', { from: 596, to: 700, width: 26, lying: true }),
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
    sheet(cut('560,752! 1360,752! 1520,1100! 400,1100!', 0.4), '#d8c096', { lift: 4 }),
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
    lamp(952, 380, 430, '#ffc88a', 1),
    fallOfLight(poly('1150,640 1240,60 1940,60 1940,330 1330,760'), '#7a6a92', 0.28),
    dust(2, 900, 420, 500, 60, '#fff6d8'),
  ],
  front: [
    sheet(foliage(25, -60, 980, 330, 200, 60), '#26352f'),
    sheet(foliage(26, 1930, 60, 220, 200, 60), '#1f2c2a'),
    sheet(foliage(27, 1960, 1010, 330, 190, 60), '#26352f'),
  ],
});
