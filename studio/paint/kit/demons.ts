import { type Colour, darker, lighter } from './colour';
import { cut, oval, ribbon } from './cut';
import { glow } from './light';
import { type Piece, group, pen, print, put, sheet, within } from './sheet';

/** Grown demons before a fire, on 0 and some 520 high: long in the bone, in no hurry, and thorough. */

const limb = (points: string, widths: string, skin: Colour, lift = 8) =>
  sheet(ribbon(points, widths), skin, { lift, edge: 0.6 });

const hoof = (x: number, y: number, skin: Colour, turn = 0) =>
  put({ x, y, turn }, sheet(cut('-12,-26! 11,-26! 22,0! -16,0!'), darker(skin, 0.5), { lift: 6, edge: 0.6 }));

/** A goat's skull with skin on it, the nose down at 62, the tips of the horns at -168. */
export const skull = (skin: Colour, eyes?: Colour) =>
  group(
    sheet(ribbon('-18,-30 -52,-66 -58,-120 -22,-168', '23 20 13 0'), lighter(skin, 0.2), { lift: 7, edge: 0.7 }),
    sheet(ribbon('18,-30 54,-64 62,-116 30,-164', '23 20 13 0'), lighter(skin, 0.12), { lift: 7, edge: 0.7 }),
    sheet(cut('-26,-22! -54,-26 -86,-4! -58,6 -26,2!') + cut('26,-22! 54,-24 84,0! 56,8 26,2!'), darker(skin, 0.1), {
      lift: 6,
      edge: 0.6,
    }),
    sheet(cut('-34,-36 -32,-4 -20,26! -14,58 0,66 14,58! 21,26 33,-4 35,-36 18,-50 -16,-50', 0.85), skin, {
      lift: 9,
      edge: 0.6,
    }),
    sheet(cut('-9,60! 0,64 9,60! 4,92 -2,104!', 0.9), darker(skin, 0.25), { lift: 4 }),
    eyes && [
      [-17, 17].map((x) => glow(x, -8, 40, eyes, 0.6)),
      print(cut('-28,-18! -12,-8 -8,2! -20,0') + cut('28,-18! 12,-8 8,2! 20,0'), eyes),
    ],
  );

/** A wing that hangs, its shoulder on 0 and its tips on the ground: it points to the right. */
const folded = (skin: Colour) => {
  const sail = cut(
    '-6,10! 20,-70 70,-130! 104,-60 122,60 112,190! 96,170 78,176! 74,250 56,320! 46,250 30,232! 26,280 8,330! 0,220 -10,120',
    0.9,
  );
  return group(
    sheet(sail, skin, { lift: 12, edge: 0.6 }),
    within(
      sail,
      ['70,-130 92,40 110,190', '70,-130 68,80 56,320', '70,-130 40,90 8,330'].map((bone) =>
        print(ribbon(bone, '9 6 2'), lighter(skin, 0.16)),
      ),
    ),
    sheet(cut('58,-122! 74,-176! 84,-120!'), lighter(skin, 0.25), { lift: 5, edge: 0.7 }),
  );
};

/** He walks towards us, one hand behind his back and a cane in the other, and looks at us as one looks at a wall. */
export function strollingDemon(skin: Colour, eyes?: Colour): Piece {
  const trunk = cut(
    '-18,-402! -66,-388 -88,-356 -70,-300 -44,-240 -46,-204! 0,-186 46,-204! 44,-240 70,-300 88,-356 66,-388 18,-402!',
    0.85,
  );
  return group(
    put({ x: -52, y: -366, stretch: -1.1, scale: 1.08 }, folded(darker(skin, 0.2))),
    put({ x: 52, y: -366, stretch: 1.1, scale: 1.08 }, folded(darker(skin, 0.36))),
    limb('38,-212 96,-150 92,-70 142,-44', '13 11 8 5', darker(skin, 0.2), 6),
    sheet(cut('132,-58! 176,-56! 150,-22!'), darker(skin, 0.2), { lift: 5 }),
    // The leg that stands, and the one that comes.
    limb('24,-220 50,-146 26,-84 44,-46', '54 52 26 17', darker(skin, 0.25)),
    hoof(44, -26, darker(skin, 0.2), 10),
    limb('-24,-220 -52,-138 -22,-66 -34,-20', '58 56 28 18', skin, 10),
    hoof(-34, 0, skin),
    limb('-80,-366 -112,-290 -62,-232', '36 30 20', darker(skin, 0.15), 6),
    sheet(trunk, skin, { lift: 11, edge: 0.7 }),
    within(
      trunk,
      print(cut('-80,-340! -40,-318 0,-330 40,-318 80,-340! 60,-296 0,-306 -60,-296!', 0.8), darker(skin, 0.4), 0.7),
      print(cut('0,-330! 10,-260 0,-180! 60,-180! 100,-380! 40,-380!', 0.8), darker(skin, 0.4), 0.6),
      pen('M0-318V-214M-30-276H28M-26-248H24', darker(skin, 0.5), 4, 0.6),
    ),
    limb('80,-366 118,-286 104,-214', '36 31 19', darker(skin, 0.08), 9),
    limb('100,-226 112,-110 126,0', '8 7 6', lighter(skin, 0.3), 7),
    sheet(oval(99, -226, 13), lighter(skin, 0.35), { lift: 6, edge: 0.8 }),
    sheet(oval(104, -212, 14, 12), darker(skin, 0.05), { lift: 6, edge: 0.7 }),
    limb('0,-410 0,-384', '44 54', skin, 6),
    put({ y: -440, turn: -4 }, skull(lighter(skin, 0.05), eyes)),
  );
}

/** He bends down to the right, to see what is under something. */
export function stoopingDemon(skin: Colour, eyes?: Colour): Piece {
  return group(
    put({ x: -44, y: -300, stretch: -1, scale: 0.9, turn: 38 }, folded(darker(skin, 0.3))),
    limb('-96,-214 -170,-170 -196,-90 -262,-104', '14 11 8 4', darker(skin, 0.2), 6),
    sheet(cut('-256,-118! -300,-120! -274,-86!'), darker(skin, 0.2), { lift: 5 }),
    limb('-92,-216 -120,-140 -152,-76 -140,-22', '58 50 24 17', darker(skin, 0.25)),
    hoof(-140, 0, darker(skin, 0.2)),
    limb('-70,-216 -26,-150 -52,-74 -34,-22', '62 56 26 18', skin, 10),
    hoof(-34, 0, skin),
    // A back like a drawn bow, and every bone of it.
    sheet(
      cut('-122,-206! -124,-270 -80,-326 -10,-338 60,-306 100,-256! 96,-214 60,-210 10,-246 -40,-230 -54,-190!', 0.9),
      skin,
      { lift: 12, edge: 0.7 },
    ),
    [
      [-104, -292],
      [-72, -324],
      [-32, -338],
      [10, -334],
      [48, -314],
    ].map(([x, y], i) =>
      put({ x, y, turn: -50 + i * 24 }, sheet(cut('-9,4! 0,-18! 9,4!'), lighter(skin, 0.15), { lift: 4, edge: 0.7 })),
    ),
    limb('86,-268 116,-226 128,-196', '50 44 36', skin, 7),
    put({ x: 140, y: -168, turn: 28 }, skull(lighter(skin, 0.05), eyes)),
    // One hand on his knee, the other on what he bends for.
    limb('36,-292 24,-206 -30,-148', '36 27 16', darker(skin, 0.1), 9),
    limb('70,-290 168,-306 224,-250', '36 28 15', lighter(skin, 0.05), 12),
    [-14, 2, 18].map((turn) => put({ x: 222, y: -252, turn }, limb('0,0 8,20 4,44', '9 8 2', lighter(skin, 0.05), 5))),
  );
}

/** He leans to the left and calls, a hand beside his mouth. */
export function callingDemon(skin: Colour, eyes?: Colour): Piece {
  return group(
    put({ x: 60, y: -330, scale: 0.98, turn: -14 }, folded(darker(skin, 0.3))),
    limb('70,-200 140,-160 146,-80 206,-70', '14 11 8 4', darker(skin, 0.2), 6),
    limb('62,-212 106,-140 78,-72 98,-22', '58 52 25 17', darker(skin, 0.25)),
    hoof(98, 0, darker(skin, 0.2)),
    limb('34,-212 -8,-140 24,-70 4,-22', '62 56 26 18', skin, 10),
    hoof(4, 0, skin),
    sheet(cut('86,-196! 98,-270 70,-344 0,-380 -56,-364 -76,-326! -60,-292 -16,-276 10,-236 8,-190!', 0.9), skin, {
      lift: 12,
      edge: 0.7,
    }),
    [
      [84, -312],
      [58, -352],
      [20, -376],
      [-20, -380],
    ].map(([x, y], i) =>
      put({ x, y, turn: 50 - i * 24 }, sheet(cut('-9,4! 0,-18! 9,4!'), lighter(skin, 0.15), { lift: 4, edge: 0.7 })),
    ),
    limb('-56,-346 -84,-330 -100,-316', '48 42 34', skin, 7),
    put({ x: -118, y: -290, turn: 34 }, skull(lighter(skin, 0.05), eyes)),
    limb('-8,-338 -20,-246 -104,-220', '36 28 16', lighter(skin, 0.03), 12),
    [-40, -18, 4].map((turn) =>
      put({ x: -106, y: -222, turn }, limb('0,0 -22,-8 -42,-2', '9 8 2', lighter(skin, 0.05), 5)),
    ),
  );
}
