import { type Colour, darker, lighter, mix } from '../../kit/colour';
import { cut, poly, rect } from '../../kit/cut';
import { type Plane, boards, laid, room, side, standing } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { chandelier, ladder, pile } from '../../kit/library';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { runningDust, scrolls } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';

// More books than one life has evenings. One way on is black, and behind the shelves something hums and shines.

const wood = '#8a5440';
const covers = ['#8a3c4c', '#96623c', '#6a4052', '#74486e', '#ac8844', '#7c4e38', '#984c3c', '#545e80'] as const;
const light = '#9cd4f6';

const hall = room([690, 420], 1.6, 1000);
const [NEAR, FAR, WIDE, HIGH] = [1.5, 7.4, 3.1, 7.6];

/** Shelves over a whole wall: `across` bookcases, as many rows up, and a gallery at every fourth. */
const stacks = (seed: number, on: Plane, across: number, rows: number): Piece => {
  const dice = new Dice(seed);
  const strip = (a: number, b: number, top: number, low: number) =>
    poly([on(a, top), on(b, top), on(b, low), on(a, low)]);
  const shelves: Pieces[] = [];
  for (let row = 0; row < rows; row++) {
    const [top, low] = [row / rows, (row + 1) / rows];
    for (let at = 0.004; at < 0.996;) {
      const wide = (dice.roll(0.5, 1.3) / across) * 0.085;
      const high = dice.roll(0.62, 0.9) / rows;
      const colour = dice.pick(covers);
      if (dice.roll() > 0.04) {
        const book = strip(at, Math.min(1, at + wide * 0.94), low - high, low);
        shelves.push(print(book, dice.roll() < 0.5 ? colour : darker(colour, 0.2)));
        if (dice.roll() < 0.4)
          shelves.push(print(strip(at, at + wide * 0.94, low - high * 0.8, low - high * 0.72), '#e0b870', 0.7));
      }
      at += wide;
    }
    const gallery = (rows - row) % 4 === 0 && row > 0;
    shelves.push(
      sheet(strip(0, 1, low - 0.012 / (rows / 8), low + 0.008), darker(wood, 0.12), { lift: 4, edge: 0.5 }),
      gallery && sheet(strip(0, 1, top - 0.02, top + 0.014), lighter(wood, 0.16), { lift: 12, edge: 0.7 }),
    );
  }
  return group(
    print(strip(0, 1, 0, 1), '#3a2030'),
    shelves,
    Array.from({ length: across + 1 }, (_, i) =>
      sheet(strip(i / across - 0.008, i / across + 0.008, 0, 1), wood, { lift: 8, edge: 0.5 }),
    ),
  );
};

const left = side(hall, `${-WIDE},${HIGH},${NEAR} ${-WIDE},${HIGH},${FAR} ${-WIDE},0,${FAR} ${-WIDE},0,${NEAR}`);
const back = side(hall, `${-WIDE},${HIGH},${FAR} ${WIDE},${HIGH},${FAR} ${WIDE},0,${FAR} ${-WIDE},0,${FAR}`);
const right = side(hall, `${WIDE},${HIGH},${FAR} ${WIDE},${HIGH},${NEAR} ${WIDE},0,${NEAR} ${WIDE},0,${FAR}`);
const floor = side(hall, `${-WIDE},0,${FAR} ${WIDE},0,${FAR} ${WIDE},0,${NEAR} ${-WIDE},0,${NEAR}`);

/** The hallway is a hole in the books, and the candles do not reach into it. */
const doorway = (more: number, tone: Colour, lift: number) => {
  const [[x0], [x1], [, top], [, foot]] = standing(
    hall,
    `${-0.95 - more},0,${FAR} ${0.95 + more},0,${FAR} 0,${2.75 + more},${FAR} 0,0,${FAR}`,
  ) as [[number, number], [number, number], [number, number], [number, number]];
  const middle = (x0 + x1) / 2;
  return sheet(
    cut(
      `${x0},${foot}! ${x0},${top + 110} ${x0 + 26},${top + 46} ${middle},${top}! ${x1 - 26},${top + 46} ${x1},${top + 110} ${x1},${foot}!`,
      0.8,
    ),
    tone,
    { lift, edge: 0.6 },
  );
};

/** A bookcase has been left ajar, and what it hides pours out. */
const gap = poly(standing(hall, `${WIDE},5.2,7.2 ${WIDE},5.2,3.1 ${WIDE},0,3.1 ${WIDE},0,7.2`));
const ajar = side(hall, `${WIDE},5.2,3.1 2.36,5.2,2.75 2.36,0,2.75 ${WIDE},0,3.1`);

export const orc_bas_library = backdrop({
  dark: '#7a5c78',
  stage: [
    print(rect(-20, -20, 1960, 1140), '#3a1f3a'),
    stacks(3, back, 5, 16),
    stacks(4, left, 7, 16),
    stacks(5, right, 7, 16),
    doorway(0.16, '#c09a80', 10),
    doorway(0, '#251532', 0),
    doorway(-0.14, '#1b0f26', 0),
    doorway(-0.34, '#0e0716', 0),
    boards(6, floor, { colour: '#8a5a50', rows: 12, long: 0.5 }),
    sheet(poly(laid(floor, '0.34,0 0.66,0 0.66,1 0.34,1')), '#8d3c54', { lift: 3 }),
    sheet(gap, { colours: ['#d8f2ff', light, '#6fb4ec'] }, { lift: 1, edge: 0 }),
    within(gap, scrolls(4, { x: 1080, y: 60, width: 560, height: 760 }, ['#a8dcfa', '#c8ecff'], 104)),
    glow(1300, 330, 400, '#f4fcff', 1, 480),
    pen(gap, '#e8f8ff', 7, 0.9),
    group(stacks(9, ajar, 1, 11)),
    put({ x: 800, y: -20 }, chandelier(330, 14, '#c2924c', 150)),
    ladder([380, 720], [270, -60], 74, '#b9845a'),
    put({ x: 470, y: 640 }, pile(3, 6, covers)),
    put({ x: 470, y: 520, scale: 0.9 }, candle(46, 220)),
    put({ x: 940, y: 612, scale: 0.7 }, pile(5, 4, covers)),
    lamp(1300, 400, 800, '#c4e8ff', 1),
    lamp(760, 240, 1100, '#ffd9a0', 1),
    fallOfLight(poly(standing(hall, `${WIDE},0,6.7 ${WIDE},0,3.35 0,0,2.6 0.6,0,6`)), '#d4f0ff', 0.6),
    dust(8, 1040, 360, 260, 60, '#ffe2b4'),
    // It has always come out of the walls a little.
    runningDust(5, [[1010, 120, 470]], '#eccff6'),
  ],
  front: [print(cut('-20,-20! 90,-20! 70,300 96,700 60,1100! -20,1100!', 0.4), mix('#1c0f20', '#4a2c40', 0.4))],
});
