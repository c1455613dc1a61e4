/*
 * Draws a town from seeded dice: house fronts, a far skyline, paving and a lantern. `house` does
 * most of the work. It derives wall, roof, windows and door from one box, then hands the parts to
 * `windowOf`, `frame`, `shingles` and `door`, and stacks them from back to front. Rolls are taken
 * in a fixed order, so an extra one changes all that follows for the same seed. `skyline` differs
 * from the rest in returning a path as text, which the caller still has to paint.
 */
import { type Colour, darker, lighter, mix } from './colour';
import { cut, poly, rect } from './cut';
import { Dice } from './dice';
import { type Box, arch, door } from './house';
import { lamp } from './light';
import { type Piece, group, pen, print, sheet, within } from './sheet';

/** Shingles in rows within a path; `slope` shifts each row to follow a leaning edge. */
export function shingles(seed: number, path: string, { x, y, width, height }: Box, colour: Colour, size = 34): Piece {
  const dice = new Dice(seed);
  const rows: Piece[] = [];
  // Rows are laid from the eaves upwards, each over the head of the one below, as on a real roof.
  // At size 34 a row is about 39 deep and the next starts 24.5 higher, which hides some 15 of it.
  // `size` must be above 0, or `top` would not move.
  for (let top = y + height - size * 0.9, row = 0; top > y - size; top -= size * 0.72, row++) {
    let edge = `M${x - size} ${top}`;
    const odd: Piece[] = [];
    // Every second row is shifted by half a shingle so that the joints don't line up. Rows start
    // and end outside the box, and the clipping at the end trims them.
    for (let left = x - size + (row % 2) * size * -0.5; left < x + width + size; left += size) {
      const sag = dice.roll(-0.07, 0.07) * size;
      // One shingle of the lower edge, with slanted corners; it stops at 0.98 of its width, which
      // leaves a fine notch before the next.
      edge += `L${left} ${top + size + sag}L${left + size * 0.16} ${top + size * 1.16 + sag}L${left + size * 0.84} ${top + size * 1.16 + sag}L${left + size * 0.98} ${top + size + sag}`;
      if (dice.roll() < 0.22)
        odd.push(
          print(
            rect(left + 2, top + size * 0.3, size - 4, size * 0.8),
            dice.roll() < 0.5 ? darker(colour, 0.3) : lighter(colour, 0.2),
            0.45,
          ),
        );
    }
    // The odd shingles follow their own row but precede the next, so the row above still overlaps
    // them.
    rows.push(
      sheet(`${edge}V${top}Z`, mix(colour, '#1a0a20', 0.05 + dice.roll(0, 0.1)), { lift: 3, edge: 0.2 }),
      ...odd,
    );
  }
  // The rows run level; leaning edges come from clipping them to `path`. The plain sheet beneath
  // fills whatever the rows leave open.
  return group(sheet(path, colour, { lift: 12 }), within(path, rows));
}

export interface House extends Box {
  wall: Colour;
  roof: Colour;
  /** Height of the roof above the wall. */
  gable?: number;
  /** Windows across and down. */
  windows?: [across: number, down: number];
  timber?: Colour;
  /** Light in the windows; none by day. */
  lit?: Colour;
  /**
   * Setting this also takes away the window in the middle of the lowest row, where the door goes.
   */
  door?: Colour;
}

/** A house front whose wall stands at `x`, `y` (upper left) and is `height` high, a steep roof above it. */
export function house(seed: number, of: House): Piece {
  // `door` is renamed because the imported function of that name is called below.
  const { x, y, width, height, wall, roof, gable = width * 0.6, windows = [3, 2], timber, lit, door: wood } = of;
  const dice = new Dice(seed);
  const [across, down] = windows;
  // Only the top of the wall moves sideways, by up to 2% of the height, while the foot stays in
  // place. Everything at the eaves has to add the same shift.
  const lean = dice.roll(-0.02, 0.02) * height;
  const front = poly([
    [x + lean, y],
    [x + width + lean, y],
    [x + width, y + height],
    [x, y + height],
  ]);
  const peak = x + width * dice.roll(0.42, 0.58);
  const over = width * 0.06;
  // The eaves reach beyond the wall and a little below its top, so no gap shows between them: at
  // width 200 by 12 to each side and 7.2 down.
  const pitch = poly([
    [peak, y - gable],
    [x + width + over + lean, y + over * 0.6],
    [x - over + lean, y + over * 0.6],
  ]);
  // A window takes a bit less than half its bay and is limited by storey and bay. A front of 300
  // by 400 with 3 across and 2 down gives 47.6 by 80, since 0.8 of the bay is less than half the
  // storey.
  const [wide, high] = [width / (across * 2.1), Math.min((height / down) * 0.5, (width / across) * 0.8)];
  const panes = Array.from({ length: across * down }, (_, i) => {
    const left = x + (width * ((i % across) + 0.5)) / across - wide / 2;
    const top = y + (height * (Math.floor(i / across) + 0.42)) / down - high / 2;
    // The door's bay, counted from 0: the second of three, and also the second of two. It leaves
    // before the rolls below, so adding a door changes the later windows and perhaps the chimney.
    if (wood && Math.floor(i / across) === down - 1 && i % across === Math.floor(across / 2)) return false;
    // Both rolls are made even if `lit` is missing, so a house keeps the same shutters by day and
    // by night.
    return windowOf(
      { x: left, y: top, width: wide, height: high },
      wall,
      dice.roll() < 0.6 ? lit : undefined,
      dice.roll() < 0.6 ? roof : undefined,
    );
  });
  const chimney = x + width * dice.pick([0.2, 0.74]);
  // The chimney comes first so that the roof hides its foot. The roof follows wall, timber,
  // windows and door, and the board along the eaves covers its lower edge.
  return group(
    sheet(rect(chimney, y - gable * 0.82, width * 0.09, gable * 0.8), darker(wall, 0.35), { lift: 8 }),
    sheet(rect(chimney - width * 0.015, y - gable * 0.86, width * 0.12, gable * 0.08), darker(wall, 0.2), { lift: 5 }),
    sheet(front, wall, { lift: 16 }),
    within(
      front,
      print(rect(x - 20, y, width + 40, over * 2.4), '#2a1228', 0.32),
      print(front, { colours: ['#1a0a2000', '#1a0a2055'], from: [0.3, 0], to: [1, 0.4] }),
    ),
    timber && within(front, frame(of, timber)),
    panes,
    wood &&
      door(
        seed,
        {
          x: x + (width * (Math.floor(across / 2) + 0.5)) / across - wide * 0.62,
          y: y + height - high * 1.75,
          width: wide * 1.24,
          height: high * 1.75,
        },
        wood,
      ),
    shingles(
      seed,
      pitch,
      { x: x - over * 2, y: y - gable, width: width + over * 4, height: gable + over },
      roof,
      Math.max(14, width * 0.07),
    ),
    sheet(
      poly([
        [x - over * 1.3 + lean, y + over * 0.4],
        [x + width + over * 1.3 + lean, y + over * 0.4],
        [x + width + over * 1.2 + lean, y + over * 1.1],
        [x - over * 1.2 + lean, y + over * 1.1],
      ]),
      darker(roof, 0.35),
      { lift: 8 },
    ),
  );
}

/**
 * Without `lit` there is no lamp and the pane takes a dark, bluish tone of the wall. The surround
 * is 12 larger both ways but set 4 lower, so it shows 6 at the sides, 8 above and 4 below.
 */
function windowOf(box: Box, wall: Colour, lit?: Colour, shutters?: Colour): Piece {
  const { x, y, width, height } = box;
  const pane = arch(x + width / 2, y + height, width, height, 0.02);
  // `at` is the left edge. The two calls leave the same gap of 0.08 of the width on either side of
  // the window.
  const shutter = (at: number, dark: number) =>
    shutters && [
      sheet(rect(at, y + height * 0.08, width * 0.42, height * 0.94), darker(shutters, dark), { lift: 5 }),
      pen(
        `M${at + 4} ${y + height * 0.4}h${width * 0.42 - 8}M${at + 4} ${y + height * 0.7}h${width * 0.42 - 8}`,
        darker(shutters, 0.5),
        2,
        0.6,
      ),
    ];
  return group(
    lit && lamp(x + width / 2, y + height / 2, width * 3, lit, 0.9),
    sheet(arch(x + width / 2, y + height + 4, width + 12, height + 12, 0.02), lighter(wall, 0.25), { lift: 3 }),
    print(
      pane,
      lit
        ? { colours: [lighter(lit, 0.5), lit] }
        : { colours: [darker(mix(wall, '#46587a', 0.7), 0.25), darker(mix(wall, '#46587a', 0.6), 0.55)] },
    ),
    within(
      pane,
      pen(
        `M${x + width / 2} ${y}v${height}M${x} ${y + height * 0.5}h${width}`,
        darker(wall, 0.45),
        Math.max(2, width * 0.07),
      ),
    ),
    shutter(x - width * 0.5, 0.05),
    shutter(x + width * 1.08, 0.3),
    sheet(rect(x - width * 0.12, y + height, width * 1.24, Math.max(4, height * 0.07)), lighter(wall, 0.15), {
      lift: 5,
    }),
  );
}

function frame({ x, y, width, height }: House, timber: Colour): Piece {
  const thick = Math.max(7, width * 0.035);
  // The ends are given as fractions of the wall. A level or slanting bar gets its thickness
  // downwards; an upright one, where `a` equals `c`, would have no area that way and is widened to
  // the right instead. That is why the right post starts one thickness before the edge.
  const bar = (a: number, b: number, c: number, d: number) =>
    sheet(
      poly([
        [x + width * a, y + height * b - thick / 2],
        [x + width * c, y + height * d - thick / 2],
        [x + width * c + (a === c ? thick : 0), y + height * d + thick / 2],
        [x + width * a + (a === c ? thick : 0), y + height * b + thick / 2],
      ]),
      timber,
      { lift: 3 },
    );
  return group(
    bar(0, 0.5, 1, 0.5),
    bar(0, 0.97, 1, 0.97),
    bar(0, 0, 0, 1),
    bar(1 - thick / width, 0, 1 - thick / width, 1),
    bar(0.02, 0.5, 0.2, 0.04),
    bar(0.8, 0.04, 0.98, 0.5),
  );
}

/** Far roofs and towers as one sheet along `y`. */
export function skyline(seed: number, y: number, size: number, from = -20, to = 1940): string {
  const dice = new Dice(seed);
  let edge = `M${from} 1100`;
  // Each pass adds one roof or tower and moves on by its width. `wide` is rolled for towers too,
  // though they are a fixed 0.35 of `size`.
  for (let x = from; x < to;) {
    const wide = size * dice.roll(0.5, 1.1);
    const top = y - size * dice.roll(0, 0.6);
    const tower = dice.roll() < 0.2;
    const peak = top - (tower ? size * dice.roll(1, 1.6) : size * dice.roll(0.3, 0.6));
    // A tower's body rises half a `size` above `top` and its roof juts out by 0.05 on both sides.
    // With size 100, `top` 470 and `peak` 350, the body ends at 420 and the tip at 320.
    edge += tower
      ? `L${x} ${top - size * 0.5}L${x - size * 0.05} ${top - size * 0.5}L${x + size * 0.17} ${peak - size * 0.3}L${x + size * 0.4} ${top - size * 0.5}L${x + size * 0.35} ${top - size * 0.5}`
      : `L${x} ${top}L${x + wide * 0.5} ${peak}L${x + wide} ${top}`;
    x += tower ? size * 0.35 : wide;
  }
  return `${edge}L${to} 1100Z`;
}

/** Paving in rows that widen towards us, from `y` down. */
export function cobbles(seed: number, y: number, colour: Colour): Piece {
  const dice = new Dice(seed);
  const stones: Piece[] = [print(rect(-20, y, 1960, 1100 - y), darker(colour, 0.35))];
  // `top` must move by the height of the row just laid before `high` grows: rows of 12, 15.36 and
  // 19.66 start at 0, 12 and 27.36 below `y`.
  for (let top = y, high = 12; top < 1090; top += high, high *= 1.28) {
    // A random start to the left of the picture keeps the joints of neighbouring rows from lining
    // up.
    for (let x = -20 - dice.roll(0, high * 2); x < 1930;) {
      const wide = high * dice.roll(2, 3.6);
      // Each stone stays 2 inside its space at the sides, so the dark bed painted first shows as a
      // joint 4 wide.
      const stone = cut(
        `${x + 2},${top + high * 0.16}! ${x + wide / 2},${top + 1} ${x + wide - 2},${top + high * 0.18}! ${x + wide - 2},${top + high - 3}! ${x + wide / 2},${top + high - 1} ${x + 2},${top + high - 3}!`,
        0.6,
      );
      stones.push(
        sheet(stone, dice.roll() < 0.6 ? darker(colour, dice.roll(0, 0.18)) : lighter(colour, dice.roll(0, 0.12)), {
          lift: 2,
          edge: 0.2,
        }),
      );
      x += wide;
    }
  }
  return group(...stones);
}

/** A lantern that hangs from 0 on an iron arm reaching to the left. */
export function lantern(lit?: Colour): Piece {
  // Without `lit` the glass is grey and casts no light. The middle bar is drawn last to lie over
  // the glass.
  return group(
    pen('M-46-26Q-20-40 0-26V-8', '#2a2230', 5),
    lit && lamp(0, 26, 260, lit),
    sheet(poly('-16,2 16,2 12,46 -12,46'), lit ?? '#7d8790', { lift: 6 }),
    sheet(poly('0,-14 22,4 -22,4'), '#2a2230', { lift: 4 }),
    sheet(rect(-14, 44, 28, 7), '#2a2230', { lift: 4 }),
    pen('M0 2V46', '#2a2230', 3),
  );
}
