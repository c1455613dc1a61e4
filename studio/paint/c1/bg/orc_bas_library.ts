/*
 * Paints a tall library in perspective: three walls of books, a dim hallway opening in them and a
 * gateway full of light. Walls and floor are planes taken from one room, and stacks works in
 * fractions of a plane, so the same code fills the back wall and both sides. The stage is listed
 * from back to front, with most of the light laid on last. Hallway, gateway and furniture have
 * fixed picture coordinates, so they must be fitted again by hand when the room's numbers change.
 */
import { darker, lighter, mix } from '../../kit/colour';
import { cut, poly, rect } from '../../kit/cut';
import { type Plane, boards, laid, room, side } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { fan, gateway } from '../../kit/gateway';
import { arch, archedWall } from '../../kit/house';
import { chandelier, ladder, pile } from '../../kit/library';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { sparks } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, print, put, sheet, within } from '../../kit/sheet';
import { candle } from '../../kit/things';

// More books than one life has evenings. One way in is full of light, and the way on is not.

const wood = '#8a5440';
const covers = ['#8a3c4c', '#96623c', '#6a4052', '#74486e', '#ac8844', '#7c4e38', '#984c3c', '#545e80'] as const;
const light = '#9cd4f6';

const hall = room([690, 420], 1.6, 1000);
/**
 * WIDE is half the width: the walls stand at -3.1 and 3.1.
 */
const [NEAR, FAR, WIDE, HIGH] = [1.5, 7.4, 3.1, 7.6];

/** Shelves over a whole wall: `across` bookcases, as many rows up, and a gallery at every fourth. */
const stacks = (seed: number, on: Plane, across: number, rows: number): Piece => {
  // Each wall has its own seed, and its rows share one dice, so a changed roll in an upper row
  // alters the books in the rows below it.
  const dice = new Dice(seed);
  // a and b run along the wall, top and low down it, all from 0 to 1.
  const strip = (a: number, b: number, top: number, low: number) =>
    poly([on(a, top), on(b, top), on(b, low), on(a, low)]);
  const shelves: Pieces[] = [];
  for (let row = 0; row < rows; row++) {
    const [top, low] = [row / rows, (row + 1) / rows];
    for (let at = 0.004; at < 0.996;) {
      // The slot is a share of the wall, narrower when there are more bookcases. With 5 across it
      // lies between 0.0085 and 0.0221.
      const wide = (dice.roll(0.5, 1.3) / across) * 0.085;
      // A book fills 62 to 90 per cent of its row and stands on the lower edge, so the uneven gap
      // is at the top.
      const high = dice.roll(0.62, 0.9) / rows;
      const colour = dice.pick(covers);
      // A few slots stay empty. The step to the next slot is made either way, which also keeps the
      // loop moving to its end.
      if (dice.roll() > 0.04) {
        // The book takes 94 per cent of its slot, so a dark line is left beside it, and it is cut
        // off at the end of the wall.
        const book = strip(at, Math.min(1, at + wide * 0.94), low - high, low);
        shelves.push(print(book, dice.roll() < 0.5 ? colour : darker(colour, 0.2)));
        if (dice.roll() < 0.4)
          shelves.push(print(strip(at, at + wide * 0.94, low - high * 0.8, low - high * 0.72), '#e0b870', 0.7));
      }
      at += wide;
    }
    // Counted from the floor up: with 16 rows the galleries fall on rows 4, 8 and 12. Row 0 would
    // fit the count too, but it is the ceiling.
    const gallery = (rows - row) % 4 === 0 && row > 0;
    shelves.push(
      sheet(strip(0, 1, low - 0.012 / (rows / 8), low + 0.008), darker(wood, 0.12), { lift: 4, edge: 0.5 }),
      gallery && sheet(strip(0, 1, top - 0.02, top + 0.014), lighter(wood, 0.16), { lift: 12, edge: 0.7 }),
    );
  }
  // The books run along the wall without regard to the bookcases. The uprights come last and cover
  // whatever crosses a division, and 5 bookcases need 6 of them.
  return group(
    print(strip(0, 1, 0, 1), '#3a2030'),
    shelves,
    Array.from({ length: across + 1 }, (_, i) =>
      sheet(strip(i / across - 0.008, i / across + 0.008, 0, 1), wood, { lift: 8, edge: 0.5 }),
    ),
  );
};

/**
 * Corners go round from the upper left as seen from inside the room, so that the first and second
 * are the top edge. On this wall 0 is the near end, on the right wall the far one.
 */
const left = side(hall, `${-WIDE},${HIGH},${NEAR} ${-WIDE},${HIGH},${FAR} ${-WIDE},0,${FAR} ${-WIDE},0,${NEAR}`);
const back = side(hall, `${-WIDE},${HIGH},${FAR} ${WIDE},${HIGH},${FAR} ${WIDE},0,${FAR} ${-WIDE},0,${FAR}`);
const right = side(hall, `${WIDE},${HIGH},${FAR} ${WIDE},${HIGH},${NEAR} ${WIDE},0,${NEAR} ${WIDE},0,${FAR}`);
/**
 * Down the floor means toward us: 0 is at the back wall and 1 at the near edge.
 */
const floor = side(hall, `${-WIDE},0,${FAR} ${WIDE},0,${FAR} ${WIDE},0,${NEAR} ${-WIDE},0,${NEAR}`);

/** The hallway is a hole in the books. One candle still burns in it, and far away there is something that doesn't. */
const HALL = { x: 580, y: 636 };
const hallway = group(
  [
    [232, 390, '#c09a80', 12],
    [204, 372, '#3a2440', 0],
  ].map(([width, height, tone, lift]) =>
    sheet(arch(HALL.x, HALL.y, Number(width), Number(height), 0.22), String(tone), { lift: Number(lift), edge: 0.6 }),
  ),
  within(
    arch(HALL.x, HALL.y, 204, 372, 0.22),
    print(rect(440, 240, 280, 420), { colours: ['#1c1230', '#3c2848'] }),
    sheet(rect(HALL.x - 20, 440, 60, 90), '#7ab0f0', { lift: 1, edge: 0 }),
    [0, 1, 2].map((i) => {
      // From the farthest arch to the nearest, each larger and lighter than the one before.
      const [size, tone] = [[0.3, 0.5, 0.78][i]!, ['#20142e', '#34223e', '#4c3048'][i]!];
      // The feet stand at 520, 564 and 608. The floor strips are 60 high and the steps 44, so the
      // strips overlap and leave no gap.
      const [x, foot] = [HALL.x + 12 - i * 4, 520 + i * 44];
      return [
        sheet(archedWall(x, foot, 204 * size, 330 * size, 0.2, foot), tone, { lift: 8, edge: 0.5 }),
        print(rect(440, foot, 280, 60), { colours: [mix(tone, '#120a18', 0.4), tone] }),
      ];
    }),
    glow(HALL.x + 12, 486, 90, '#9cc8ff', 0.9),
    put({ x: 500, y: 480, scale: 0.7 }, candle(40, 150)),
    glow(500, 440, 110, '#ffb870', 0.6),
  ),
);

/** The same light that she stepped into. */
const way = { x: 925, y: 640, width: 236, height: 480, light, reach: 1000 };

/**
 * The hallway follows the back wall because it is laid over the finished books. The floor comes
 * after both and covers their lower edges.
 */
export const orc_bas_library = backdrop({
  dark: '#7a5c78',
  stage: [
    print(rect(-20, -20, 1960, 1140), '#3a1f3a'),
    stacks(3, back, 5, 16),
    stacks(4, left, 7, 16),
    stacks(5, right, 7, 16),
    hallway,
    boards(6, floor, { colour: '#8a5a50', rows: 12, long: 0.5 }),
    sheet(poly(laid(floor, '0.34,0 0.66,0 0.66,1 0.34,1')), '#8d3c54', { lift: 3 }),
    put({ x: 580, y: -20 }, chandelier(300, 14, '#c2924c', 150)),
    ladder([380, 720], [270, -60], 74, '#b9845a'),
    put({ x: 400, y: 660 }, pile(3, 6, covers)),
    put({ x: 400, y: 540, scale: 0.9 }, candle(46, 220)),
    put({ x: 744, y: 640, scale: 0.8 }, pile(5, 5, covers)),
    fan(5, way.x, 420, 860, '#b8e4ff', 0.9),
    gateway(8, way),
    lamp(way.x + 60, 400, 760, '#c4e8ff', 1),
    lamp(560, 240, 900, '#ffd9a0', 1),
    fallOfLight(poly('800,640 1050,640 1260,1100 560,1100'), '#d4f0ff', 0.6),
    sparks(6, way.x, 640, 300, 420, '#e4f6ff'),
    dust(8, 1040, 360, 260, 60, '#ffe2b4'),
  ],
  front: [print(cut('-20,-20! 90,-20! 70,300 96,700 60,1100! -20,1100!', 0.4), mix('#1c0f20', '#4a2c40', 0.4))],
});
