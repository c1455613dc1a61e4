import { CAT } from '../../kit/cat';
import { cut, oval, poly, rect } from '../../kit/cut';
import { leafyTree } from '../../kit/garden';
import { arch, opening } from '../../kit/house';
import { dust, fallOfLight, glow, lamp, mist } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { cobbles, house, lantern, skyline } from '../../kit/town';

// The nobles' street of Feline at noon: chalk, terracotta and a cat over every gate.

const chalk = '#e4d5bd';
const terracotta = '#b4573a';

const sky = group(
  print('M0 0h1920v1080H0Z', { colours: ['#5f97a8', '#a3c4bd', '#f3dfb6', '#f3dfb6'] }),
  glow(760, 250, 700, '#fff0c4', 0.8),
  sheet(cut('1130,150! 1200,124 1260,132 1310,108 1390,118 1500,148! 1300,160', 0.8), '#f6e9d0', { lift: 4 }),
  sheet(cut('420,110! 470,92 540,98 600,112 680,116! 540,126', 0.8), '#f6e9d0', { lift: 4 }),
  sheet(skyline(5, 430, 90), '#c9b49c', { lift: 6 }),
  mist(440, 110, '#f3dfb6', 0.7),
  sheet(skyline(8, 520, 120), '#b98d72', { lift: 6 }),
  mist(560, 90, '#f3dfb6', 0.5),
);

const wall = '#d9c4a6';
const gate = group(
  [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => sheet(rect(690 + i * 64, 178, 36, 50), wall, { lift: 8 })),
  sheet(rect(700, 220, 530, 440), wall, { lift: 14 }),
  sheet(poly('680,214 1250,214 1236,240 694,240'), chalk, { lift: 10 }),
  opening(
    arch(965, 662, 270, 300, 0.02),
    wall,
    [
      print(rect(800, 340, 330, 340), { colours: ['#b9d0c6', '#f6e6c0', '#e8c996'] }),
      sheet(skyline(12, 590, 60, 800, 1140), '#c08f70', { lift: 4 }),
      mist(640, 40, '#f3dfb6', 0.8),
    ],
    22,
  ),
  sheet(oval(965, 296, 46), terracotta, { lift: 7 }),
  put({ x: 960, y: 326, scale: 0.36 }, sheet(CAT, chalk, { lift: 3 })),
);

const fountain = group(
  sheet(cut('-130,0! -150,-50! 150,-50! 130,0! 60,14 -60,14', 0.5), '#cbb79c', { lift: 12 }),
  print(cut('-140,-50! 0,-66 140,-50! 0,-38'), '#6f9fa6'),
  sheet(poly('-20,-52 20,-52 14,-150 -14,-150'), '#d8c5a8', { lift: 8 }),
  sheet(cut('-64,-150! 64,-150! 40,-124 -40,-124'), '#cbb79c', { lift: 8 }),
  put({ y: -154, scale: 0.72 }, sheet(CAT, '#a98b72', { lift: 8 })),
  [-1, 1].map((side) => pen(`M${side * 56} -146Q${side * 86} -130 ${side * 92} -58`, '#d9ecec', 4, 0.8)),
);

const awning = (colour: string) => {
  const cloth = poly('0,0 230,0 256,84 -26,84');
  return group(
    sheet(cloth, chalk, { lift: 16 }),
    within(
      cloth,
      [0, 2, 4].map((i) =>
        print(
          poly([
            [i * 46, 0],
            [i * 46 + 46, 0],
            [i * 56 + 30, 100],
            [i * 56 - 26, 100],
          ]),
          colour,
        ),
      ),
    ),
    [0, 1, 2, 3, 4].map((i) =>
      sheet(
        cut(`${i * 56 - 26},82! ${i * 56 + 30},82! ${i * 56 + 24},104 ${i * 56 + 2},112 ${i * 56 - 20},104`),
        i % 2 ? chalk : colour,
        { lift: 6 },
      ),
    ),
  );
};

export const fel_street = backdrop({
  dark: '#a797a8',
  back: sky,
  stage: [
    leafyTree(5, { x: 640, y: 660, height: 460, colour: '#8aa068' }),
    gate,
    cobbles(3, 650, '#c9b497'),
    put({ x: 965, y: 742, scale: 0.9 }, fountain),
    house(11, {
      x: 470,
      y: 300,
      width: 260,
      height: 385,
      wall: '#dcc7a8',
      roof: terracotta,
      gable: 190,
      windows: [2, 3],
      door: '#6a4038',
    }),
    house(12, {
      x: 1190,
      y: 280,
      width: 280,
      height: 405,
      wall: '#d2b898',
      roof: '#a34d36',
      gable: 200,
      windows: [2, 3],
    }),
    house(13, {
      x: 170,
      y: 190,
      width: 370,
      height: 560,
      wall: chalk,
      roof: '#9c4a34',
      gable: 300,
      windows: [3, 3],
      door: '#4c5d6c',
      timber: '#8d6a54',
    }),
    house(14, {
      x: 1400,
      y: 170,
      width: 390,
      height: 590,
      wall: '#d9c2a2',
      roof: terracotta,
      gable: 300,
      windows: [3, 3],
      door: '#7a3d38',
    }),
    put({ x: 246, y: 520, scale: 0.95 }, awning('#9d3f34')),
    put({ x: 1462, y: 330 }, lantern()),
    house(15, {
      x: -230,
      y: 60,
      width: 430,
      height: 800,
      wall: '#cdb598',
      roof: terracotta,
      gable: 300,
      windows: [3, 3],
      timber: '#7d5c4a',
    }),
    house(16, {
      x: 1740,
      y: 40,
      width: 430,
      height: 840,
      wall: '#b99f88',
      roof: '#8c4432',
      gable: 300,
      windows: [3, 3],
    }),
    lamp(800, 260, 1500, '#fff4d8', 1),
    fallOfLight(poly('-20,700 420,690 760,1100 -20,1100'), '#5d4a72', 0.45),
    dust(7, 940, 420, 460, 60, '#fff4d0'),
  ],
});
