import { darker, mix } from '../../kit/colour';
import { cut, poly, rect } from '../../kit/cut';
import { archedWall, moulding, stones } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { runningDust } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';

// A long way past pedestals on which nothing stands. The candles give up first.

const END = { x: 1130, y: 366 };
const stone = '#7d6078';
/** Sizes of the arches, from the farthest to the nearest. */
const arches = [0.085, 0.135, 0.21, 0.32, 0.49, 0.75, 1.15, 1.8];

const bay = (size: number, i: number): Piece => {
  const [foot, high, wide] = [END.y + 262 * size, 610 * size, 520 * size];
  const x = END.x - (1 - size) * 14;
  const tone = mix('#1c1230', stone, Math.min(1, 0.1 + i * 0.15));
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
    i > 3 && i < 7 && put({ x: x - wide * 0.6, y: foot - high * 0.44, scale: size * 1.5 }, sconce(i > 4)),
    i > 4 && i < 7 && put({ x: x + wide * 0.6, y: foot - high * 0.44, scale: size * 1.5 }, sconce(i === 5)),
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
    sheet(rect(END.x - 60, END.y - 60, 120, 82), '#7ab0f0', { lift: 1, edge: 0 }),
    glow(END.x, END.y, 60, '#dceeff', 1),
    arches.map(bay),
    glow(END.x, END.y - 6, 170, '#6f9cf0', 0.8),
    fallOfLight(
      poly(`${END.x - 20},${END.y + 24} ${END.x + 20},${END.y + 24} ${END.x + 130},600 ${END.x - 110},600`),
      '#8ab4f0',
      0.35,
    ),
    lamp(840, 300, 620, '#ffc88a', 1),
    lamp(1380, 300, 330, '#ffc88a', 0.8),
    dust(5, 860, 380, 420, 60, '#ffdcb0'),
    // What little there is comes out of the walls, and is very fine.
    runningDust(
      6,
      [
        [596, 40, 560],
        [1490, 66, 530],
        [980, 180, 330],
        [1322, 130, 400],
      ],
      '#e6c4f2',
    ),
    runningDust(
      9,
      [
        [1064, 250, 150],
        [1210, 240, 160],
      ],
      '#b8b0f0',
    ),
  ],
  front: [print(cut('-20,-20! 150,-20! 100,420 130,1100! -20,1100!'), '#120a18')],
});
