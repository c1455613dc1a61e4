/*
 * Paints four square badges about companions, built from layered paper shapes around a shared
 * origin in the middle. Depth comes from the order of the pieces: what is listed first lies
 * behind, so a figure can sit between two halves of a hand or stand under a wing. The small bright
 * figure is borrowed ready-made and placed in three of the scenes, while the fourth builds a
 * playing card from one half-portrait used twice. Shapes needed more than once are made by small
 * local helpers, which have to be defined above the badge that uses them, since the badges are
 * built as the module loads.
 */
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { emblem } from '../../kit/emblem';
import { ground } from '../../kit/land';
import { glow } from '../../kit/light';
import { littleBright } from '../../kit/little';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';

// Who stands by her, and on which side.

/** Infernal patron: a seat is a seat. */
const claw = (points: string, widths: string, colour: string) =>
  sheet(ribbon(points, widths), colour, { lift: 9, edge: 0.5 });
/**
 * Two darker fingers come before the seated figure and two lighter ones after the palm, so the
 * hand closes around her from both sides. Moving the figure to either end of the list would put
 * her behind the hand or on top of it. Each finger has one width per point, and the final 0 brings
 * it to a sharp tip.
 */
export const patron = emblem(
  ['#1a0814', '#5a1420', '#c04a2c'],
  glow(0, -10, 260, '#ffb070', 0.6),
  claw('60,130 150,60 176,-30 150,-90', '50 44 34 0', '#8a2c2c'),
  claw('20,120 70,40 80,-30', '44 38 0', '#7a2428'),
  put({ x: -20, y: 128, scale: 1.1 }, littleBright),
  sheet(
    cut('-190,110! -100,124 0,118 100,110 176,80! 190,140 130,210 60,240! 60,300! -80,300! -80,240 -160,190'),
    '#b8443a',
    { lift: 16, edge: 0.6 },
  ),
  print(cut('60,120! 176,80! 190,140 130,210 60,240! 60,300! 0,300! 40,220'), '#6a1c28', 0.6),
  claw('-150,160 -204,60 -196,-30 -160,-80', '60 50 36 0', '#c8503f'),
  claw('-90,170 -128,90 -110,20 -84,-10', '54 46 32 0', '#d05a44'),
  pen('M-130 176Q-20 200 96 160M-60 226Q10 232 60 214', '#7a2428', 6, 0.7),
);

/** True ally: it keeps the rain off. */
export const tru_ally = emblem(
  ['#1c2440', '#3c4a70', '#6a7a94'],
  Array.from({ length: 26 }, (_, i) => {
    // Multiplying by a step and taking the remainder scatters the drops without chance, so the
    // picture comes out the same on each run. The left value stays within -270 to 269 and the
    // upper one within -256 to 213; drop 6, for example, starts at -228,110. As 97 and 540 share
    // no factor, no two of the 26 drops start at the same x.
    const [x, y] = [((i * 97) % 540) - 270, ((i * 61) % 470) - 256];
    // A drop slants 16 to the left over a fall of 58, thin at both ends and 5 wide in the middle.
    // The rain comes before the ground and the wing, which therefore cover it.
    return print(ribbon(`${x},${y} ${x - 16},${y + 58}`, '0 5 0'), '#b8d0e8', 0.6);
  }),
  sheet(ground(4, 200, 8, -300, 300, 300), '#1c2030', { lift: 12, edge: 0.4 }),
  glow(-20, 110, 170, '#ffc890', 0.6),
  put({ x: -40, y: 232, scale: 0.94 }, littleBright),
  sheet(
    cut('150,50! 84,-146! -210,-84! -164,-20 -144,28! -90,-16 -60,14! -4,-16 30,40! 80,24 124,96!', 0.9),
    { colours: ['#b8443a', '#7a2430'] },
    { lift: 18, edge: 0.6 },
  ),
  ['84,-146 -30,-84 -144,28', '84,-146 20,-74 -60,14', '84,-146 70,-50 30,40'].map((bone) =>
    sheet(ribbon(bone, '13 9 0'), '#d8705a', { lift: 5, edge: 0.5 }),
  ),
  sheet(ribbon('156,60 130,-50 84,-146', '34 26 18') + ribbon('84,-146 -60,-136 -210,-84', '18 13 3'), '#c8503f', {
    lift: 8,
    edge: 0.6,
  }),
  put(
    { x: 150, y: 232 },
    sheet(cut('-30,0! -34,-130 -20,-196! 30,-200! 52,-130 46,0!'), '#8a2f30', { lift: 12, edge: 0.5 }),
    sheet(cut('-26,-190! -34,-240 -8,-268 28,-260 42,-222 46,-130! 8,-150 -16,-140!'), '#1f1420', {
      lift: 10,
      edge: 0.4,
    }),
    sheet(ribbon('-12,-262 -34,-290 -32,-330', '15 12 0') + ribbon('22,-262 44,-290 44,-328', '15 12 0'), '#e2cda0', {
      lift: 6,
      edge: 0.6,
    }),
  ),
);

/** Witch companion: north, more or less. */
const hooded = group(
  sheet(cut('-26,-146! 26,-146! 44,-70 52,0! 20,-8 -20,-6 -52,2! -42,-70'), '#5c3a6c', { lift: 8 }),
  print(cut('6,-146! 26,-146! 44,-70 52,0! 20,-8! 16,-80'), '#4a3058', 0.7),
  sheet(cut('-34,-140! -36,-180 0,-222! 36,-180 34,-140! 0,-128'), '#6e4880', { lift: 8, edge: 0.6 }),
  print(poly('0,-118 5,-104 20,-104 8,-95 13,-80 0,-89 -13,-80 -8,-95 -20,-104 -5,-104'), '#f0c870'),
  sheet(ribbon('58,-170 62,4', '8 9'), '#6a4a34', { lift: 6 }),
);
/**
 * The landscape is stacked from far to near: sun, hills, meadow, path, and then the two walkers.
 * The hooded one is drawn with her feet near 0,0, so the y of her placement is where she stands.
 * The brown piece shares a placement with the bright figure and so keeps its fit when she is
 * scaled.
 */
export const witch_comp = emblem(
  ['#3a4a8a', '#c07a90', '#f8c080'],
  glow(0, 40, 280, '#fff0c0', 0.9),
  print(oval(0, 50, 74), '#fff4d0'),
  sheet(cut('-300,80! -190,-10 -120,40! -40,0 40,60! 130,-20 300,70! 300,300! -300,300!'), '#8a6a90', {
    lift: 8,
    edge: 0.5,
  }),
  sheet(cut('-300,120! -60,104 80,110 300,130! 300,300! -300,300!'), '#6a7a5a', { lift: 10, edge: 0.5 }),
  sheet(cut('-14,106! 22,106! 110,190 170,300! -170,300! -90,200'), '#e0b888', { lift: 4 }),
  put(
    { x: -62, y: 236, scale: 1.06 },
    littleBright,
    sheet(cut('-20,-92! 20,-92! 24,-50 -24,-50!'), '#8a5a3c', { lift: 7 }),
  ),
  put({ x: 62, y: 232, scale: 1.04 }, hooded),
);

/** Alternate universe: the same card, the other way up. */
const court = (dress: string, ground_: string, light: string): Piece =>
  group(
    print(rect(-150, -210, 300, 210), ground_),
    print(oval(0, -92, 92), light),
    sheet(cut('-110,10! -96,-30 -40,-56 40,-56 96,-30 110,10!'), dress, { lift: 8 }),
    sheet(cut('-62,10! -58,-80 -46,-140 0,-166 46,-140 58,-80 62,10!'), '#b8432a', { lift: 8 }),
    sheet(cut('-34,-120 0,-134 34,-120 36,-80 18,-48 0,-38 -18,-48 -36,-80'), '#f0c4a2', { lift: 5 }),
    pen('M-22-86q8 6 16 0M6-86q8 6 16 0M-9-58q9 5 18 0', '#3a1420', 4),
    sheet(ribbon('0,-140 -44,-108 -42,-40', '4 22 10') + ribbon('0,-140 44,-108 42,-40', '4 22 10'), '#c9502f', {
      lift: 5,
    }),
    sheet(poly('-42,-146 -50,-196 -22,-172 0,-206 22,-172 50,-196 42,-146'), '#f0c050', { lift: 7, edge: 0.7 }),
  );
/**
 * The corners are clipped and the outline is centred on 0,0, so a turn swings the card about its
 * middle. Back and front both use it.
 */
const card = cut('-150,-220! 150,-220! 160,-208! 160,208! 150,220! -150,220! -160,208! -160,-208!', 0.4);
/**
 * One court fills the half above the middle line, and the second, in other colours, is turned 180
 * degrees about 0,0 to fill the half below. They are 300 wide against a window of 276, so 12 on
 * either side is trimmed and the red or cream rim stays clear. The slanted gold band comes last
 * because it has to cross the seam where the halves meet.
 */
export const alternate = emblem(
  ['#1c3a3c', '#2e5c58', '#4a7a6a'],
  put({ turn: 14, x: 24 }, sheet(card, '#8a2c38', { lift: 10, edge: 0.6 })),
  put(
    { turn: -6, x: -8 },
    sheet(card, '#f4e8d0', { lift: 16, edge: 0.7 }),
    within(
      rect(-138, -198, 276, 396),
      court('#f0ece4', '#8ab0d8', '#fff0b8'),
      put({ turn: 180 }, court('#2a1020', '#a82a2c', '#2a0c18')),
      sheet(poly('-150,-14 150,6 150,16 -150,-4'), '#f0c050', { lift: 5, edge: 0.6 }),
    ),
  ),
);
