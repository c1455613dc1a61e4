import { darker, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { archedWall, moulding, stones } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { runningDust } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';

// A long way past pedestals on which nothing stands any more, but for one. The candles give up first.

const END = { x: 1130, y: 366 };
/** Between the two pedestals in front. */
const FRONT = END.x + 2;
const stone = '#7d6078';
/** Sizes of the arches, from the farthest to the nearest. */
const arches = [0.17, 0.25, 0.36, 0.52, 0.77, 1.15, 1.8];
/** How much of the stone's colour is left: the near walls are dark, so that the far light draws. */
const seen = [0.3, 0.42, 0.52, 0.58, 0.6, 0.58, 0.42];

const bay = (size: number, i: number): Piece => {
  const [foot, high, wide] = [END.y + 262 * size, 610 * size, 520 * size];
  const x = END.x - (1 - size) * 14;
  const tone = mix('#1e1640', stone, seen[i]!);
  const wall = archedWall(x, foot, wide, high, 0.16, foot);
  return group(
    sheet(wall, darker(tone, 0.3), { lift: 10 + i * 3, edge: 0.4 }),
    within(
      wall,
      stones(
        i + 3,
        { x: x - wide * 1.6, y: foot - high * 1.5, width: wide * 3.2, height: high * 1.5 },
        tone,
        74 * size + 5,
        2 + i * 0.5,
      ),
    ),
    sheet(moulding(x, foot, wide, high, 0.16, 20 * size), mix(tone, '#c8a8b8', 0.12), { lift: 4 + i, edge: 0.5 }),
    [-1, 1].map((side) =>
      put({ x: x + side * wide * 0.385, y: foot + 34 * size, scale: size * 1.06 }, pedestal(tone, i * 2 + side)),
    ),
    (i === 3 || i === 5) && put({ x: x - wide * 0.6, y: foot - high * 0.44, scale: size * 1.5 }, sconce(i === 5)),
    i === 5 && put({ x: x + wide * 0.6, y: foot - high * 0.44, scale: size * 1.5 }, sconce(false)),
  );
};

/** 150 high. What stood on it left a clean square in the dust. */
function pedestal(tone: string, seed: number): Piece {
  return group(
    sheet(poly('-44,0 44,0 40,-18 -40,-18'), darker(tone, 0.1), { lift: 6 }),
    sheet(poly('-28,-16 28,-16 26,-128 -26,-128'), tone, { lift: 7, edge: 0.5 }),
    print(poly('6,-16 28,-16 26,-128 8,-128'), darker(tone, 0.45), 0.6),
    sheet(poly('-42,-142 42,-142 36,-126 -36,-126'), mix(tone, '#c8a8b8', 0.15), { lift: 7, edge: 0.6 }),
    print(poly('-30,-150 32,-150 42,-142 -42,-142'), mix(tone, '#c8a8b8', 0.35)),
    seed % 3 === 0 ? [] : sheet(rect(-12, -86, 20, 12), '#a9804a', { lift: 2 }),
  );
}

/** An orchid under glass, 170 high. The last petal but one has just come down. */
const keptOrchid = group(
  glow(0, -84, 130, '#e08cff', 0.55),
  sheet(cut('-50,0! 50,0! 44,-12! -44,-12!'), '#b58a4c', { lift: 6, edge: 0.7 }),
  print(cut('-44,-10! -46,-110 -30,-152 0,-166 30,-152 46,-110 44,-10!'), '#c8b8ff', 0.2),
  pen('M-4-12Q-16-70 4-104Q14-124 24-126', '#7fb070', 5),
  sheet(cut('-6,-20! -40,-44 -36,-58! -16,-48'), '#6a9a64', { lift: 3 }),
  [200, 268, 336, 44].map((turn) =>
    put({ x: 20, y: -112, turn }, sheet(cut('0,0! 8,-16 26,-16 36,0! 26,14 8,12'), '#d86cf0', { lift: 4, edge: 0.8 })),
  ),
  print(oval(20, -110, 8), '#ffe6a0'),
  sheet(cut('-34,-14! -24,-26 -4,-22 2,-14!'), '#d86cf0', { lift: 3, edge: 0.7 }),
  pen('M-44-12Q-50-112-30-150Q0-182 30-150Q50-112 44-12', '#e8dcff', 3.5, 0.8),
  print(ribbon('-32,-30 -35,-90 -22,-140', '0 8 0'), '#ffffff', 0.6),
  sheet(oval(0, -174, 8), '#e0d0ff', { lift: 4, edge: 0.8 }),
);

function sconce(burns: boolean): Piece {
  return group(
    sheet(cut('-26,0! 26,0! 10,18 0,46! -10,18'), '#a9804a', { lift: 6, edge: 0.6 }),
    burns
      ? candle(48, 230)
      : [
          sheet(rect(-9, -26, 18, 26), '#b8a488', { lift: 4 }),
          print(cut('-2,-34! -10,-60 8,-84 -4,-120! 14,-86 -2,-60'), '#a898b8', 0.5),
        ],
  );
}

const floor = group(
  print(rect(-20, END.y, 1960, 760), { colours: ['#140c20', '#4a3450', '#5f4460'], to: [0, 0.7] }),
  Array.from({ length: 21 }, (_, i) => pen(`M${END.x} ${END.y}L${END.x + (i - 10) * 330} 1120`, '#1c1026', 3, 0.6)),
  [0.1, 0.16, 0.25, 0.38, 0.56, 0.8, 1.12, 1.5, 2, 2.6].map((size) =>
    pen(`M-20 ${END.y + 262 * size}H1940`, '#1c1026', 1 + size * 2, 0.6),
  ),
);

export const orc_bas_hallway = backdrop({
  dark: '#5e5284',
  stage: [
    floor,
    // Somewhere down there it hums.
    sheet(rect(END.x - 90, END.y - 90, 180, 140), '#8cc0ff', { lift: 1, edge: 0 }),
    glow(END.x, END.y, 90, '#f0f8ff', 1),
    arches.map(bay),
    glow(END.x, END.y - 10, 330, '#6f9cf0', 0.7),
    fallOfLight(
      poly(`${END.x - 40},${END.y + 44} ${END.x + 40},${END.y + 44} ${END.x + 190},640 ${END.x - 190},640`),
      '#8ab4f0',
      0.55,
    ),
    lamp(END.x, END.y, 480, '#9cc4ff', 0.9),
    lamp(780, 300, 520, '#ffc88a', 1),
    put({ x: FRONT - 230, y: 524, scale: 0.86 }, keptOrchid),
    lamp(FRONT - 230, 450, 190, '#f0b8ff', 0.8),
    dust(5, 860, 380, 420, 60, '#ffdcb0'),
    // What little there is comes out of the walls, is very fine, and takes the empty places.
    put({ x: FRONT + 230, y: 524, scale: 0.5 }, runningDust(6, [[0, -1100, 1086]], '#e6c4f2')),
    runningDust(9, [[590, -20, 900]], '#b8b0f0'),
  ],
  front: [print(cut('-20,-20! 60,-20! 30,420 50,1100! -20,1100!'), '#1c1230')],
});
