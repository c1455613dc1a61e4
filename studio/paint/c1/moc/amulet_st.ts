/*
 * Builds a hanging jewel with an eye in it, chain and glow included, and exports it as a cutout.
 * One list of corners gives the stone, and the iris is the same list shrunk, so the facets between
 * them close without gaps. Facets, eye and the two curls are then laid on the gold setting in
 * jewel.
 */
import { lighter, mix } from '../../kit/colour';
import { cut, oval, poly, ribbon } from '../../kit/cut';
import { cutout } from '../../kit/cutout';
import { chain } from '../../kit/figure/jewels';
import { glow } from '../../kit/light';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';

// It gets up by itself, and it looks back: later somebody speaks through it, and this is all the face he has.

const gold = '#d8a044';
const stone = '#9a3fb0';

/**
 * The corners go round clockwise from the top, mirrored left and right. The middle is y = 165,
 * halfway between 54 and 276.
 */
const STONE = [
  [0, 54],
  [52, 76],
  [84, 108],
  [92, 162],
  [62, 226],
  [0, 276],
  [-62, 226],
  [-92, 162],
  [-84, 108],
  [-52, 76],
] as const;
/**
 * Halves each corner's distance from 0,165: [92, 162] becomes [46, 163.5].
 */
const IRIS = STONE.map(([x, y]) => [x * 0.5, 165 + (y - 165) * 0.5] as const);

const facets = STONE.map(([x, y], i) => {
  // The last facet wraps round to corner 0 and closes the ring.
  const next = (i + 1) % STONE.length;
  const tone = [0.5, 0.16, 0.02, -0.2, -0.42, -0.5, -0.28, -0.06, 0.22, 0.62][i]!;
  // Above zero the tone mixes towards pink, otherwise towards dark and a fifth stronger: -0.5
  // gives 0.6. The list needs one tone for each corner.
  const colour = tone > 0 ? mix(stone, '#ffc6f2', tone) : mix(stone, '#2a0a3c', -tone * 1.2);
  return sheet(poly([[x, y], STONE[next]!, IRIS[next]!, IRIS[i]!]), colour, { lift: 2, edge: 0.5 });
});
/**
 * Fourteen rays at 25.7 degrees come to 359.8, practically a full circle.
 */
const eye = group(
  sheet(poly(IRIS), '#4c1666', { lift: 3 }),
  within(
    poly(IRIS),
    glow(0, 165, 62, '#ff9af0', 0.9),
    Array.from({ length: 14 }, (_, i) =>
      put({ y: 165, turn: i * 25.7 }, print(ribbon('0,10 0,30 0,50', '0 5 0'), '#ffb8f0', 0.4)),
    ),
  ),
  sheet(cut('0,122! 15,165 0,210! -15,165'), '#fff0fa', { lift: 3, edge: 0.9 }),
  print(cut('0,134! 6,165 0,198! -6,165'), '#e08ad8', 0.7),
);
/**
 * side is -1 or 1 and mirrors the x values.
 */
const curl = (side: number): Piece =>
  group(
    sheet(cut(`${side * 120},146! ${side * 70},122 ${side * 62},150 ${side * 74},178!`), gold, { lift: 7, edge: 0.8 }),
    pen(`M${side * 112} 147Q${side * 84} 136 ${side * 74} 156`, '#8a5a20', 3.5, 0.7),
    sheet(oval(side * 118, 148, 9), lighter(gold, 0.3), { lift: 4, edge: 0.9 }),
  );
const jewel = group(
  sheet(cut('0,-18! 34,30 102,66 132,150! 90,246 0,330! -90,246 -132,150! -102,66 -34,30'), gold, {
    lift: 16,
    edge: 0.8,
  }),
  print(cut('0,-18! 34,30 102,66 132,150! 90,246 0,330! 0,290 76,232 108,152! 84,80 26,46 0,14'), '#7a4a1c', 0.42),
  pen(
    'M0 20Q-28 50 -86 78Q-104 104 -112 150Q-80 230 0 308Q80 230 112 150Q104 104 86 78Q28 50 0 20',
    '#8a5a20',
    3.5,
    0.7,
  ),
  [
    [-62, 262],
    [-98, 210],
    [62, 262],
    [98, 210],
    [-96, 88],
    [96, 88],
  ].map(([x, y]) => sheet(oval(x! * 0.97, y! * 0.99, 7), lighter(gold, 0.35), { lift: 3, edge: 0.9 })),
  sheet(poly(STONE), '#2a0a3c', { lift: 0 }),
  facets,
  eye,
  print(cut('-44,84! -12,68 6,88! -20,104 -46,120!'), '#fff0fa', 0.75),
  curl(-1),
  curl(1),
  pen(oval(0, -26, 15), '#8a5a20', 10),
  pen(oval(-1, -27, 15), gold, 6),
);

export const amulet_st = cutout(
  put(
    { x: 780, y: 172 },
    glow(0, 160, 250, '#d060e8', 0.55),
    // No clasp, no beginning and no end.
    chain('6,-30 74,-62 132,-106 138,-132 84,-148 0,-152 -92,-146 -150,-126 -146,-98 -80,-60 -6,-30', gold, 17),
    put({ turn: 5 }, jewel),
  ),
  { flat: true },
);
