import { type Colour, darker, lighter } from './colour';
import { cut, oval, ribbon } from './cut';
import { glow } from './light';
import { type Piece, group, pen, print, put, sheet } from './sheet';

/** Grown demons before a fire, on 0 and some 470 high: dark, in no hurry, and thorough. */

const hornPair = (tone: Colour, size = 1) =>
  put(
    { scale: size },
    sheet(ribbon('-16,-22 -44,-48 -52,-88 -34,-124', '20 17 11 0'), tone, { lift: 6, edge: 0.6 }),
    sheet(ribbon('16,-22 44,-48 54,-86 38,-122', '20 17 11 0'), darker(tone, 0.15), { lift: 6, edge: 0.6 }),
  );
const head = (skin: Colour) =>
  sheet(
    cut(
      '-29,-8! -46,-20 -62,-52! -36,-42 -29,-38! -24,-62 0,-70 24,-62 30,-40! 38,-44 62,-54! 48,-20 30,-6! 24,24 8,46! -6,46! -23,24',
      0.9,
    ),
    skin,
    { lift: 8, edge: 0.5 },
  );

/** Hoof, hock and knee: from the hip at "x, y" to the ground, the toe pointing to `side`. */
const leg = (x: number, y: number, foot: number, side: 1 | -1, skin: Colour) =>
  group(
    sheet(
      ribbon(
        `${x},${y} ${x + side * 26},${y * 0.62} ${x + (foot - x) * 0.5 - side * 18},${y * 0.3} ${foot},-14`,
        '50 44 19 15',
      ),
      skin,
      { lift: 8, edge: 0.5 },
    ),
    sheet(
      cut(`${foot - 13},-24! ${foot + 13},-24! ${foot + 15 + side * 9},0! ${foot - 15 + side * 5},0!`),
      darker(skin, 0.4),
      { lift: 6, edge: 0.5 },
    ),
  );

/** He walks towards us, his hands behind his back, and looks at us as one looks at a wall. */
export function strollingDemon(skin: Colour, eyes?: Colour): Piece {
  return group(
    [-1, 1].map((side) =>
      sheet(
        cut(
          `${side * 20},-300! ${side * 74},-400 ${side * 96},-486! ${side * 136},-400 ${side * 150},-240 ${side * 112},-60! ${side * 100},-130 ${side * 76},-100! ${side * 60},-170 ${side * 34},-150!`,
          0.9,
        ),
        darker(skin, side < 0 ? 0.2 : 0.36),
        { lift: 12, edge: 0.6 },
      ),
    ),
    pen('M34-160C90-110 70-40 118-30', darker(skin, 0.2), 9),
    leg(26, -176, 34, 1, darker(skin, 0.25)),
    leg(-26, -176, -44, -1, skin),
    sheet(
      ribbon('-58,-312 -92,-236 -40,-186', '34 28 20') + ribbon('58,-312 92,-236 40,-186', '34 28 20'),
      darker(skin, 0.12),
      { lift: 7, edge: 0.5 },
    ),
    sheet(
      cut('-16,-352! -60,-330 -70,-300 -48,-226 -50,-160! 0,-136 50,-160! 48,-226 70,-300 60,-330 16,-352!', 0.8),
      skin,
      { lift: 10, edge: 0.6 },
    ),
    put(
      { y: -378, turn: -3 },
      hornPair(lighter(skin, 0.2)),
      head(lighter(skin, 0.04)),
      eyes && [
        [-13, 13].map((x) => glow(x, -22, 34, eyes, 0.6)),
        print(cut('-24,-26! -12,-32 -4,-18! -14,-16') + cut('24,-26! 12,-32 4,-18! 14,-16'), eyes),
        pen('M-9 18Q0 15 10 19', darker(skin, 0.6), 3),
      ],
    ),
  );
}

/** He bends down to the right, to see what is under something. */
export function stoopingDemon(skin: Colour): Piece {
  return group(
    sheet(
      cut('-40,-206! -130,-300 -196,-320! -170,-220 -190,-120! -140,-160 -110,-110! -70,-160', 0.9),
      darker(skin, 0.3),
      { lift: 12, edge: 0.6 },
    ),
    sheet(ribbon('-90,-170 -150,-110 -210,-120 -240,-170', '12 10 8 3'), darker(skin, 0.2), { lift: 6 }),
    leg(-96, -190, -130, -1, darker(skin, 0.2)),
    leg(-60, -190, -30, 1, skin),
    sheet(
      cut('-112,-170! -110,-250 -50,-306 30,-300 92,-240 116,-190! 84,-160 30,-206 -20,-200 -50,-160!', 0.9),
      skin,
      { lift: 11, edge: 0.6 },
    ),
    put({ x: 128, y: -158, turn: 58 }, hornPair(lighter(skin, 0.2), 0.9), head(lighter(skin, 0.04))),
    // One hand on his knee, the other on what he bends for.
    sheet(ribbon('40,-270 20,-190 -4,-126', '34 25 15'), darker(skin, 0.1), { lift: 8, edge: 0.5 }),
    sheet(ribbon('66,-270 150,-290 196,-244', '34 25 14'), lighter(skin, 0.05), { lift: 10, edge: 0.6 }),
  );
}

/** He leans to the left and calls, a hand beside his mouth. */
export function callingDemon(skin: Colour): Piece {
  return group(
    sheet(cut('40,-280! 110,-380 176,-420! 170,-300 200,-180! 150,-210 130,-140! 90,-200', 0.9), darker(skin, 0.3), {
      lift: 12,
      edge: 0.6,
    }),
    leg(60, -180, 96, 1, darker(skin, 0.25)),
    leg(30, -180, 10, -1, skin),
    sheet(cut('84,-170! 92,-250 50,-330 -30,-350 -76,-320! -70,-280 -20,-262 10,-210 14,-160!', 0.9), skin, {
      lift: 11,
      edge: 0.6,
    }),
    put({ x: -96, y: -320, turn: -52 }, hornPair(lighter(skin, 0.2), 0.9), head(lighter(skin, 0.04))),
    sheet(ribbon('-20,-320 -40,-240 -110,-262', '32 25 15'), lighter(skin, 0.03), { lift: 9, edge: 0.5 }),
    sheet(oval(-120, -268, 15, 12), lighter(skin, 0.06), { lift: 6, edge: 0.5 }),
  );
}
