import { darker, lighter } from '../colour';
import { cut, oval, ribbon } from '../cut';
import { arm } from '../figure/arm';
import { cloth } from '../figure/cloth';
import { type Figure, ear, neck } from '../figure/figure';
import { group, pen, print, put, sheet } from '../sheet';

// Everything on him is new and one size too large. He will grow into it, if they let him.

const skin = '#c98a62';
const curls = '#4d3020';
const blue = '#7394ac';
const green = '#4f7a4c';
const bronze = '#c08c46';
const steel = '#c6ced6';

const bun = (x: number, y: number, size: number, tone: string) =>
  put(
    { x, y, scale: size },
    sheet(cut('-24,4 -20,-18 0,-26 20,-18 25,4 14,21 -12,21'), tone, { lift: 5 }),
    print(ribbon('-14,6 -12,-10 4,-16', '0 6 0'), lighter(tone, 0.22), 0.8),
  );
const back = group(
  sheet(cut('-72,20 -84,-50 -60,-112 0,-132 62,-112 84,-56 82,20 60,70! -50,70!'), darker(curls, 0.3), { lift: 6 }),
  // Ears that hear an order before it is given.
  put({ x: -14, y: -2, scale: 1.16, stretch: 1.2 }, ear(skin)),
  put({ x: 8, y: 0, scale: 1.12, stretch: -1.12 }, ear(lighter(skin, 0.1))),
);
const crop = group(
  sheet(cut('-70,-30! -82,-70 -60,-116 0,-136 60,-118 86,-70 80,-14! 70,-24! 66,-60 40,-82 -20,-80 -58,-62!'), curls, {
    lift: 7,
  }),
  bun(78, -62, 0.9, darker(curls, 0.2)),
  bun(74, -96, 1.05, darker(curls, 0.12)),
  bun(46, -126, 1.1, curls),
  bun(8, -140, 1.15, curls),
  bun(-32, -130, 1.1, lighter(curls, 0.05)),
  bun(-64, -102, 1.05, lighter(curls, 0.08)),
  bun(-74, -68, 0.8, lighter(curls, 0.08)),
  bun(50, -90, 0.95, darker(curls, 0.1)),
  bun(16, -102, 1, curls),
  bun(-22, -98, 1, lighter(curls, 0.06)),
  bun(-48, -76, 0.7, lighter(curls, 0.06)),
);

const cat = group(
  sheet(oval(0, 0, 30), bronze, { lift: 5, edge: 0.8 }),
  print(cut('-17,-16! -8,-7 8,-7 17,-16! 18,5 0,19 -18,5'), '#2f4a30'),
);
export const pauldron = (side: 1 | -1) =>
  put(
    { x: side * 150, y: 208, stretch: side },
    [1, 0].map((i) =>
      cloth(
        cut(
          `-60,${-30 + i * 50}! 0,${-52 + i * 50} 66,${-26 + i * 50} ${88 + i * 6},${36 + i * 50}! 20,${24 + i * 50} -56,${36 + i * 50}!`,
        ),
        bronze,
        {
          shade: side > 0 ? 0.45 : 0.1,
          edge: 0.9,
          lights: [`-36,${-24 + i * 50} 14,${-34 + i * 50} 66,${16 + i * 50}`],
        },
      ),
    ),
  );
const body = group(
  neck(skin, 200, 0.92),
  arm('146,226 204,420 148,590', 'hang', { skin, sleeve: blue }),
  cloth(cut('-70,170! -136,196 -140,330 -118,480 -150,760! 150,760! 120,480 142,330 138,194 72,168! 0,210'), green, {
    folds: ['-70,260 -80,370 -66,460', '80,250 90,370 72,460', '-50,500 -66,620 -74,760', '50,500 66,620 74,760'],
    lights: ['-112,220 -116,330 -100,450'],
  }),
  sheet(cut('-122,470! 0,486 122,468! 124,508! 0,526 -124,510!'), '#6a4630', { lift: 6 }),
  put({ x: 2, y: 286, scale: 1.2 }, cat),
  pauldron(1),
  // A collar to hold up a chin.
  cloth(cut('-70,112! -88,166 -104,206! -40,226 10,230 60,224 110,200! 92,160 74,108! 40,150 -34,152'), steel, {
    edge: 0.9,
    lights: ['-76,150 -40,196 20,206'],
  }),
  pen('M-98 200Q4 238 104 194', bronze, 7),
);

/** In its scabbard, upright, held below the guard at 0. The smith's ribbon is still on it. */
export const sword = group(
  sheet(cut('-21,-40! 21,-40! 18,420! 0,450! -18,420!'), '#33485c', { lift: 8 }),
  sheet(cut('-24,-52! 24,-52! 23,-22! -23,-22!'), bronze, { lift: 5, edge: 0.8 }),
  sheet(cut('-11,-70! 11,-70! 10,-170! -10,-170!'), '#8a3a34', { lift: 6 }),
  pen('M-10 -92L10 -84M-10 -112L10 -104M-10 -132L10 -124M-10 -152L10 -144', '#e0b070', 3.5),
  sheet(cut('-66,-76! -58,-54! 0,-60 58,-54! 66,-76! 0,-72', 0.5), steel, { lift: 7, edge: 0.9 }),
  sheet(oval(0, -186, 19), steel, { lift: 6, edge: 0.9 }),
  print(oval(0, -186, 9), bronze),
  sheet(ribbon('-8,-70 -44,-46 -46,0 -60,34', '9 13 13 11'), '#e8dcc0', { lift: 4 }),
  // So is its price.
  put(
    { x: -76, y: 26, turn: 8, scale: 1.5 },
    sheet(cut('-10,0! 0,-8! 24,-8! 34,0! 34,44! -10,44!', 0.2), '#f0e4c8', { lift: 5 }),
    print(oval(12, 1, 4), '#7a4a34'),
    pen('M-2 14L26 14M-2 24L26 24M-2 34L14 34', '#7a6a5a', 4),
  ),
);
const clad = { skin, sleeve: blue, covers: 0.9 };
/** He holds it as one holds a cat on a journey. It has never been out of there. */
export const hugging = group(
  pauldron(-1),
  put({ x: -98, y: 266, turn: -11 }, sword),
  arm('-150,236 -236,420 -118,276', 'hold', { ...clad, holds: group(), lean: -11 }),
);
/** With both arms, now that there is nobody else. */
export const clinging = group(
  pauldron(-1),
  put({ x: -64, y: 262, turn: -15 }, sword),
  arm('-150,236 -226,420 -92,290', 'hold', { ...clad, holds: group(), lean: -15 }),
  arm('150,236 214,306 -4,268', 'hold', { ...clad, holds: group(), lean: -15 }),
);
/** His hand explains it, too, and it is never quite the same thing. */
export const explaining = arm('150,228 306,268 262,110', 'ward', { ...clad, bend: 8 });

export function jasperFigure(more: Partial<Figure> = {}): Figure {
  return {
    at: [642, 238],
    scale: 0.95,
    tilt: 2,
    face: {
      skin,
      turned: 'right',
      jaw: 1.1,
      // Round where Mark has corners; the chin is still thinking about it.
      outline: cut(
        '-72,-62 -78,-24 -77,6 -78,40 -68,76 -46,102 -20,116 10,117 38,104 62,78 76,42 77,4 77,-40 62,-96 0,-118 -52,-100',
        0.9,
      ),
      long: 0.97,
      noseCut: cut('-10,-8! -15,14 -30,28! -37,40 -28,51! -12,50 2,44! -6,30 -8,10', 0.8),
      noseLight: cut('-12,-4! -18,16 -31,32! -33,40 -26,40! -14,20', 0.8),
      eyes: 1.12,
      round: 1.12,
      apart: 3,
      lashes: 0.2,
      iris: '#5d8aa8',
      brow: '#3c2418',
      bushy: 1.15,
      arch: 10,
      mouth: 1.02,
      full: 1.05,
      lips: '#a85a4c',
    },
    hair: { behind: back, before: crop },
    body,
    before: hugging,
    ...more,
  };
}
