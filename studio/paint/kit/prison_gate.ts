import { type Colour, darker, lighter } from './colour';
import { cut, oval, poly, rect, ribbon } from './cut';
import { masonry, plane } from './depth';
import { arch, moulding } from './house';
import { ground } from './land';
import { dust, glow, lamp, mist } from './light';
import { pitchTorch } from './prison';
import { boulder, fir, firs, turf } from './outpost';
import { type Piece, group, pen, print, put, sheet, within } from './sheet';

// The prison from outside: a wall without an end, a wood that begins right behind it, and the morning.

const slate = '#b4ada2';
const way = arch(560, 596, 250, 390, 0.12);

/** Against demons: an eye in a ring of nails. One is let into the wall every few steps. */
function ward(iron: Colour = '#59626e'): Piece {
  return group(
    sheet(oval(0, 0, 62), darker(slate, 0.16), { lift: 6, edge: 0.6 }),
    sheet(`${oval(0, 0, 52)}M-42 0a42 42 0 1 0 84 0a42 42 0 1 0 -84 0Z`, iron, { lift: 5, edge: 0.7 }),
    Array.from({ length: 8 }, (_, i) =>
      put({ turn: i * 45 + 22 }, sheet(poly('-5,-46 5,-46 0,-24'), iron, { lift: 3, edge: 0.7 })),
    ),
    sheet(cut('-30,0! 0,-18 30,0! 0,18', 0.9), '#d8cda8', { lift: 4, edge: 0.7 }),
    print(oval(0, 0, 11), iron),
    print(oval(0, 0, 4), '#20222c'),
  );
}

/** Dug for somebody who didn't come. */
const grave = group(
  sheet(cut('70,4! 92,-34 132,-62 176,-58 216,-28 236,6! 150,16', 0.9), '#7b5a40', { lift: 10, edge: 0.5 }),
  print(cut('132,-62! 176,-58 216,-28 236,6! 160,14 180,-20', 0.9), '#553c34', 0.6),
  sheet(ribbon('146,-36 166,-176', '11 10') + ribbon('148,-181 185,-173', '11'), '#b98c56', { lift: 7, edge: 0.7 }),
  sheet(cut('-140,18! -108,-18 60,-22 88,14! 60,44 -120,46', 0.5), '#8a6a4a', { lift: 6 }),
  print(cut('-122,18! -96,-8 52,-12 72,14! 52,36 -106,38', 0.5), '#2c2228'),
  print(cut('-122,18! -96,-8 52,-12 72,14! 50,6 -92,10', 0.5), '#59403a'),
  // The board was ready, too. Only the name is missing.
  sheet(ribbon('-120,10 -124,-70', '20 18'), '#86654a', { lift: 7 }),
  sheet(cut('-184,-40! -186,-130 -126,-166 -66,-132 -66,-44!', 0.9), '#c29a6c', { lift: 10, edge: 0.8 }),
  print(cut('-100,-42! -96,-110 -120,-150! -76,-136 -68,-100 -68,-46!', 0.8), '#946c4c', 0.6),
  pen('M-172-66Q-126-58-78-68M-172-112Q-128-104-80-114', '#8a6446', 3, 0.8),
  within(
    cut('-184,-40! -186,-130 -126,-166 -66,-132 -66,-44!', 0.9),
    sheet(poly('-126,-190 -96,-190 -40,-96 -40,-50'), '#2f2a38', { lift: 4, edge: 0.5 }),
  ),
);

const gate = group(
  print(way, { colours: ['#2a3350', '#3c4868', '#5c5c70'] }),
  within(
    way,
    // The passage, and the torch that nobody has put out.
    print(rect(420, 190, 290, 420), '#2c3654'),
    sheet(`M400 150V620H720V150Z${arch(566, 592, 196, 316, 0.12)}`, '#6a7490', { lift: 14, edge: 0.7 }),
    sheet(`M400 190V620H720V190Z${arch(572, 578, 120, 226, 0.12)}`, '#4e5a7c', { lift: 12, edge: 0.6 }),
    print(poly('430,600 512,576 632,576 690,600'), '#8a8890'),
    put({ x: 570, y: 470, scale: 0.3 }, pitchTorch(420)),
    // Drawn up, as far as it goes.
    [450, 494, 538, 582, 626, 670].map((x) =>
      sheet(`${rect(x - 6, 170, 12, 108)}${poly(`${x - 9},276 ${x + 9},276 ${x},304`)}`, '#46505e', {
        lift: 9,
        edge: 0.5,
      }),
    ),
    sheet(rect(420, 232, 290, 12), '#525c6a', { lift: 6, edge: 0.6 }),
  ),
  sheet(moulding(560, 598, 250, 390, 0.12, 34), lighter(slate, 0.12), { lift: 12, edge: 0.6 }),
  Array.from({ length: 9 }, (_, i) => {
    const angle = Math.PI * (1 + (i + 0.5) / 9);
    return pen(
      `M${560 + Math.cos(angle) * 128} ${334 + Math.sin(angle) * 128}L${560 + Math.cos(angle) * 158} ${334 + Math.sin(angle) * 158}`,
      darker(slate, 0.35),
      4,
      0.7,
    );
  }),
);

/** One leaf of it stands open against the wall. */
const leaf = group(
  sheet(poly('712,268 850,300 850,618 712,600'), '#7c5c44', { lift: 16, edge: 0.5 }),
  [740, 768, 796, 824].map((x) => pen(`M${x} ${268 + (x - 712) * 0.23}V${600 + (x - 712) * 0.13}`, '#4c3830', 4)),
  sheet(poly('712,330 850,356 850,380 712,356') + poly('712,510 850,526 850,550 712,536'), '#4c5664', {
    lift: 6,
    edge: 0.6,
  }),
);

/** Whoever is still in there has heard the gate. */
const cell = (x: number, y: number) =>
  put(
    { x, y },
    sheet(poly('-66,-80 66,-80 66,72 -66,72'), lighter(slate, 0.08), { lift: 7, edge: 0.6 }),
    print(poly('-48,-62 48,-62 48,56 -48,56'), { colours: ['#28304a', '#3c4460'] }),
    print(oval(-14, 4, 9, 7) + oval(16, 4, 9, 7), '#f4ecc8'),
    print(oval(-18, 6, 4) + oval(12, 6, 4), '#1c1c28'),
    [-30, 0, 30].map((at) => sheet(rect(at - 5, -64, 10, 122), '#56606c', { lift: 7, edge: 0.6 })),
    sheet(poly('-76,56 76,56 80,76 -80,76'), lighter(slate, 0.18), { lift: 8, edge: 0.7 }),
  );

/** The wood, and a sun that nobody in there has seen for a while. */
export const morning = group(
  print(rect(0, 0, 2000, 1080), { colours: ['#86bccc', '#d2e6d0', '#fbf0c4', '#e4dfb6'] }),
  glow(230, 210, 900, '#fffbe0', 1),
  Array.from({ length: 15 }, (_, i) =>
    put({ x: 230, y: 210, turn: i * 24 + 5 }, print(poly('70,-5 520,-34 520,34 70,5'), '#fffdf0', i % 2 ? 0.3 : 0.5)),
  ),
  print(oval(230, 210, 62), '#fffef2'),
  sheet(firs(3, -40, 700, 440, 300), '#a8c4ac', { lift: 4 }),
  mist(420, 110, '#fbf4cc', 0.7),
);

export const prisonGate = group(
  sheet(fir(7, 40, 510, 470) + fir(8, 140, 505, 250) + fir(9, 286, 500, 200), '#5f9474', { lift: 9 }),
  mist(480, 60, '#fbf4cc', 0.5),
  // The wall goes on for as long as the sentences.
  sheet(poly('372,-40 2060,-40 2060,532 372,502'), darker(slate, 0.3), { lift: 24, edge: 0.8 }),
  masonry(7, plane('372,-60 2060,-60 2060,533 372,502'), { colour: slate, rows: 9, long: 0.1 }),
  put({ y: -96 }, gate, leaf),
  put({ x: 782, y: 348, scale: 0.8, stretch: 0.86 }, ward()),
  sheet(poly('322,-40 410,-40 410,504 322,510'), darker(slate, 0.2), { lift: 14, edge: 0.9 }),
  masonry(8, plane('322,-60 410,-60 410,504 322,510'), { colour: lighter(slate, 0.16), rows: 9, long: 0.9 }),
  cell(1660, 236),
  // Where the sun gets in.
  print(poly('436,504 690,504 640,446 486,446'), '#fff0c0', 0.5),
  // The wood stands on this side, too.
  within(
    poly('850,-40 2060,-40 2060,510 850,510'),
    print(fir(32, 1550, 600, 470, 110) + fir(33, 1890, 700, 800, 170), '#4c4a50', 0.3),
  ),
  sheet(ground(4, 508, 6, -60, 2080), '#9cb068', { lift: 10 }),
  sheet(cut('436,506! 560,500 690,504! 760,580 1000,760 1300,1100! 260,1100! 400,760 440,600', 0.9), '#e2d2a4', {
    lift: 3,
  }),
  turf(3, { x: -20, y: 560, width: 400, height: 420 }, 24, '#7d9454'),
  turf(5, { x: 1120, y: 540, width: 840, height: 440 }, 44, '#7d9454'),
  boulder(4, 300, 560, 110, 70, '#a9aca2'),
  put({ x: 1530, y: 572, scale: 1.12 }, grave),
);

/** Light enough to hurt. */
export const dazzle = group(
  glow(230, 210, 700, '#fff0b8', 0.45),
  lamp(230, 210, 1900, '#fff0cc', 1),
  lamp(500, 300, 900, '#ffe8b8', 0.7),
  lamp(1500, 420, 800, '#fff4d8', 0.5),
  dust(2, 800, 380, 600, 70, '#fffbe6'),
);
