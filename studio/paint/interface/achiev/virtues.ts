import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { bust, emblem, rays } from '../../kit/emblem';
import { chain } from '../../kit/figure/jewels';
import { glow } from '../../kit/light';
import { littleBright } from '../../kit/little';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { fire } from '../../kit/things';
import { skyline } from '../../kit/town';

// The four ends of her character.

const dove = group(
  sheet(cut('-58,6! -20,-16 20,-12 46,-26! 56,-14 40,4 8,18 -20,16!'), '#f6ecd8', { lift: 6 }),
  sheet(cut('-12,-8! -30,-52 -22,-78! 10,-50 24,-12!'), '#fffaf0', { lift: 5 }),
  print(oval(42, -17, 3), '#2a1626'),
);

/** Saint: a halo that somebody might have cut out for her. */
export const lg = emblem(
  ['#26386a', '#5a6aa0', '#e0b878'],
  rays(16, 150, 330, '#ffe9b0', 0.4),
  glow(0, -50, 260, '#fff0c0', 0.9),
  sheet(`${oval(0, -56, 168)}M-138-56a138 138 0 1 0 276 0a138 138 0 1 0 -276 0Z`, '#f5cf74', { lift: 14, edge: 0.7 }),
  put({ y: 40, scale: 0.98 }, bust('#f0e8da')),
  put({ x: -180, y: 20, scale: 0.95 }, dove),
  put({ x: 182, y: -20, scale: 0.85, stretch: -1 }, dove),
);

/** Snake: it takes its tea with one lump of sugar. */
export const le = emblem(
  ['#4a2a50', '#8a4a64', '#c88a72'],
  glow(0, 0, 260, '#ffd8b0', 0.5),
  sheet(ribbon('30,60 70,-10 10,-60 -60,-80 -70,-150 0,-176 56,-152', '54 52 48 44 42 44 40'), '#5f8a4a', {
    lift: 16,
    edge: 0.5,
  }),
  print(ribbon('44,60 84,-8 22,-46 -48,-66 -56,-146', '14 14 12 10 4'), '#37562f', 0.7),
  pen('M46 20l30-10M54-18l22-14M14-44l10 24M-26-58l-4 24M-70-92l24-8M-62-126l24 6', '#c8d07a', 7, 0.8),
  sheet(cut('20,-186! 70,-190 110,-160 118,-134! 80,-120 30,-124!'), '#6f9c56', { lift: 12, edge: 0.6 }),
  print(oval(78, -158, 9), '#ffd84a'),
  print(rect(76, -166, 4, 16), '#1a0c18'),
  pen('M116-136L152-130L168-142M152-130L166-118', '#d8342e', 6),
  pen('M104 96Q182 90 170 150Q160 186 96 180', '#f4ead8', 20),
  sheet(
    cut('-130,56! 130,56! 116,150 60,206 -60,206 -116,150'),
    { colours: ['#fff6e6', '#d8c4b8'], to: [1, 0.6] },
    { lift: 14, edge: 0.6 },
  ),
  print(poly('-128,70 128,70 126,84 -126,84'), '#d8a045'),
  sheet(cut('-176,214! 176,214! 120,238 -120,238'), '#ecdcc8', { lift: 10, edge: 0.6 }),
);

/** Rebel: the fist that broke the chain. */
export const cg = emblem(
  ['#7a1c2a', '#c83e30', '#f08a3c'],
  rays(14, 60, 380, '#ffc860', 0.55),
  put(
    { x: 0, y: 20, scale: 1.15, turn: -4 },
    sheet(cut('-44,60! -56,260! 62,260! 46,60!'), '#e0a884', { lift: 10 }),
    print(cut('10,60! 46,60! 62,260! 20,260!'), '#a8645a', 0.6),
    sheet(cut('-66,30 -72,-50 -58,-100! 62,-104! 78,-48 66,34 44,76! -46,76!'), '#e0a884', { lift: 12 }),
    [-46, -14, 18, 50].map((x, i) =>
      sheet(
        cut(`${x - 17},-8 ${x - 18},-96 ${x - 8},-118 ${x + 8},-118 ${x + 18},-96 ${x + 17},-8 ${x},2`),
        ['#f0bc96', '#ecb48e', '#e2a482', '#cf8e74'][i],
        { lift: 7, edge: 0.5 },
      ),
    ),
    sheet(cut('-74,20 -82,-14 -58,-26 0,-20 32,-10 34,14 6,22 -30,26 -46,46!'), '#f0bc96', { lift: 10, edge: 0.5 }),
    sheet(poly('-58,104 60,100 64,148 -62,152'), '#8c8590', { lift: 8, edge: 0.7 }),
  ),
  chain('70,170 130,196 160,250', '#a8a0a8', 22),
  chain('-70,176 -120,120 -150,60', '#a8a0a8', 22),
  [
    [-178, 4],
    [-130, 10],
    [-196, 50],
  ].map(([x, y]) =>
    sheet(
      poly([
        [x - 14, y],
        [x, y - 12],
        [x + 12, y + 6],
      ]),
      '#c8c0c8',
      { lift: 5, edge: 0.7 },
    ),
  ),
);

/** Destroyer: warm hands, for once. */
export const ce = emblem(
  ['#1a0a1a', '#6a1a20', '#e0582a'],
  glow(0, 90, 380, '#ff9a3a', 0.8),
  put({ x: -150, y: 120, scale: 1 }, fire(3, 200, 220)),
  put({ x: 20, y: 120 }, fire(8, 280, 260)),
  put({ x: 180, y: 120 }, fire(5, 190, 200)),
  sheet(skyline(12, 130, 90, -300, 300), '#2a0e18', { lift: 10 }),
  sheet(cut('-300,190! -100,176 100,180 300,200! 300,300! -300,300!'), '#120810', { lift: 14 }),
  put({ x: 0, y: 206, scale: 1.2 }, littleBright),
);
