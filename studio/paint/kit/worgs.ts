/*
 * Builds a worg in three poses, standing, walking and leaping, and a scatter of mud, out of
 * layered shapes with fixed coordinates, where y grows downwards. A pose takes a `Look`, mixes the
 * shades of its body from the one coat colour, and lists its parts from back to front, so that
 * later parts cover the seams of earlier ones. Furred outlines are made by `fur` as text for
 * `cut`. The poses share one head, which passes through `narrowed` to be squeezed as it tilts.
 * Tufts and spots roll a `Dice` seeded anew in each call.
 */
import { type Colour, darker, lighter } from './colour';
import { cut, oval, places, poly, ribbon } from './cut';
import { Dice } from './dice';
import { glow } from './light';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from './sheet';

// Worgs that are on their feet. All of them look at us.

const BONE = '#f3edcf';
const GUM = '#4a1a26';

/** Points along "x,y x,y", clockwise, with tufts up to `long` between them that lie back by `comb`: for `cut`. */
function fur(seed: number, line: string, long: number, comb = 0.7): string {
  // One `Dice` serves the whole line, with a roll for each tuft in order. A change that alters the
  // number of tufts in one stretch therefore shifts the rolls of the stretches after it.
  const dice = new Dice(seed);
  const points = places(line);
  // A stretch gives its first point but not its last, which the next stretch gives as its own
  // first. The end of the line is therefore left out, and what the caller writes after it must
  // carry the outline on: in the skull, '112,40' is not given and '96,66' follows.
  return points
    .slice(1)
    .flatMap(([bx, by], i) => {
      // `slice(1)` shifts the index by one, so `points[i]` is the point before [bx, by]. Two
      // neighbours must differ: with a length of 0, `out` would be infinite and the coordinates
      // would not be numbers.
      const [ax, ay] = points[i]!;
      const [dx, dy] = [bx - ax, by - ay];
      const length = Math.hypot(dx, dy);
      // A tuft takes about 1.15 times `long` of the edge, and a short stretch still gets one. With
      // `long` at 20, the skull's stretch from 62,-64 to 100,-14 is 62.8 long; 62.8 / 23 is 2.7,
      // so it has 3 tufts.
      const count = Math.max(1, Math.round(length / (long * 1.15)));
      return Array.from({ length: count }, (_, k) => {
        const [root, tip] = [k / count, (k + 0.6) / count];
        // A share of the stretch and not a distance, because dx and dy are multiplied by it below.
        // With `long` at 20, a roll of 1 makes a tuft 20 high however long the stretch is.
        const out = (long * dice.roll(0.5, 1.15)) / length;
        // The tip goes out along (dy, -dx), which is the outer side as long as the line runs
        // clockwise: going right, it moves up. `comb` pushes it on along the line, or back where
        // it is negative. The skull's left side is walked upwards with -0.9 and its right side
        // downwards with 0.9, so the hair hangs down on both.
        return `${ax + dx * root},${ay + dy * root}! ${ax + dx * (tip + out * comb) + dy * out},${ay + dy * (tip + out * comb) - dx * out}!`;
      });
    })
    .join(' ');
}

/** Both sides of a face: `side` is -1 on the left and 1 on the right. */
const sides = (piece: (side: number) => Pieces) => [-1, 1].map(piece);
/** "x,y x,y" with its x turned over where `side` is -1. */
const mirrored = (points: string, side: number) =>
  points.replace(/(-?[\d.]+),/g, (_, x: string) => `${Number(x) * side},`);

/**
 * Left is the side with negative x, on the left of the picture. `tilt` has to stay below 110
 * either way, since the head is stretched by 1 - |tilt| / 110: 22 degrees leave 0.8 of it, and 110
 * would leave nothing.
 */
export interface Look {
  fur: Colour;
  /** How far the jaws are open, 0 to 1. */
  gape?: number;
  /**
   * Colours the glow and the eye alike; the socket and the pupil stay dark whatever it is.
   */
  eyes?: Colour;
  /** It holds its head to one side, by so many degrees, and turns away as far. */
  tilt?: number;
  /** Half of its left ear is gone. */
  torn?: boolean;
}

/** Its head from the front, the eyes around 0: 240 wide, from -130 down to 190, or 300 with the jaws open. */
function worgHead({ fur: coat, gape = 0.1, eyes = '#f6ffa0', torn }: Look): Piece {
  // `open` is how much further down a point lies with the jaws wide open, not where it lies then.
  // The chin, drop(190, 112), is at 190 when shut, at about 201 with the default of 0.1, and at
  // 302 with 1.
  const drop = (shut: number, open: number) => shut + gape * open;
  // Drawn twice, first in the coat's colour with 62 and 190, then dark with 51 and 172, so that a
  // rim of the lower jaw stays around the mouth. Both hang from corners fixed at y 66 and use the
  // same `gape`, which keeps the rim 18 deep at the chin however far they open.
  const jaw = (wide: number, low: number) =>
    cut(
      `${-wide},66! ${-wide - 2},${drop(108, 66)} ${-wide * 0.58},${drop(low - 14, 106)} 0,${drop(low, 112)} ${wide * 0.58},${drop(low - 14, 106)} ${wide + 2},${drop(108, 66)} ${wide},66!`,
      0.9,
    );
  // `wide` is half the width at the root. The tip leans towards the middle by 0.3 of it: the big
  // upper tooth at 43 reaches 11 to each side and ends at 39.7. A negative `long` points up, as in
  // the lower teeth, whose large pair also grows from 34 to 54 with `gape`.
  const fang = (x: number, y: number, wide: number, long: number) =>
    poly(`${x - wide},${y} ${x + wide},${y} ${x + (x > 0 ? -wide : wide) * 0.3},${y + long}`);
  // The order makes the mouth work. The jaw comes before the skull, which hides its hinge, and the
  // upper teeth come before the muzzle, whose lower edge covers their roots. The tongue is put in
  // above a `gape` of 0.4; otherwise the list holds `false` in its place.
  return group(
    sides((side) => {
      // Both ears are written as the right one, and `mirrored` turns the left one over. The torn
      // outline is shorter, with a notch, and replaces the left ear alone.
      const ear =
        torn && side < 0
          ? '40,-62! 74,-96! 80,-82! 102,-92! 104,-60 84,-34!'
          : '40,-62! 88,-116 142,-132! 126,-80 88,-30!';
      // The right ear is darker than the left, 0.34 against 0.1, as if light came from the left;
      // brows, muzzle and trunk are shaded the same way. The lining of a torn ear gets 0 as its
      // last argument, because it reaches out to x 118 while the torn outline ends at 104.
      return [
        sheet(cut(mirrored(ear, side), 0.6), darker(coat, side < 0 ? 0.1 : 0.34), { lift: 8, edge: 0.8 }),
        print(
          cut(mirrored('62,-62! 92,-92 118,-104! 106,-74 84,-46!', side), 0.6),
          '#2a2028',
          torn && side < 0 ? 0 : 0.75,
        ),
      ];
    }),
    sheet(jaw(62, 190), darker(coat, 0.2), { lift: 8, edge: 0.5 }),
    print(jaw(51, 172), { colours: ['#1c0d18', GUM] }),
    gape > 0.4 && [
      sheet(
        cut(
          `-30,${drop(110, 40)} 0,${drop(104, 34)} 30,${drop(110, 40)} 24,${drop(142, 98)} 0,${drop(150, 104)} -24,${drop(142, 98)}`,
          0.9,
        ),
        '#a8494f',
        { lift: 4 },
      ),
      pen(`M0 ${drop(112, 44)}V${drop(140, 92)}`, '#742f3c', 4),
    ],
    sheet(
      [-38, 38].map((x) => fang(x, drop(154, 86), 9, -34 - gape * 20)).join('') +
        [-20, -7, 7, 20].map((x) => fang(x, drop(166, 102), 6, -15)).join(''),
      darker(BONE, 0.08),
      { lift: 3 },
    ),
    // The skull: broad above, and hollow in the cheeks.
    sheet(
      cut(
        `-46,-76! -20,-88 0,-80 20,-88 46,-76! ${fur(3, '62,-64 100,-14 112,40', 20, 0.9)} 96,66! 72,58 60,92! 0,100! -60,92! -72,58 -96,66! ${fur(5, '-112,40 -100,-14 -62,-64', 20, -0.9)}`,
        0.8,
      ),
      coat,
      { lift: 12, edge: 0.8 },
    ),
    print(cut('4,-80! 46,-76 100,-14! 112,40 72,58 60,92! 20,60 24,0!', 0.8), darker(coat, 0.36), 0.85),
    print(poly('-46,-74 -18,-86 -6,-52 -20,-26 -58,-46'), lighter(coat, 0.24)),
    print(poly('-96,6 -70,18 -58,60 -92,58'), lighter(coat, 0.16)),
    // Eyes lie deep, below bone.
    sides((side) => [
      print(cut(mirrored('12,-8! 34,-32 82,-40! 92,-10 66,16 30,18!', side), 0.7), '#171019'),
      glow(side * 50, -6, 52, eyes, 0.55),
      print(cut(mirrored('24,10! 42,-9 78,-18! 70,1 48,11!', side), 0.8), eyes),
      print(oval(side * 52, -3, 4.6, 6.4), '#171019'),
      sheet(
        cut(mirrored('4,4! 18,-30 60,-56 100,-46! 86,-27 56,-17 30,2 14,20!', side), 0.7),
        side < 0 ? lighter(coat, 0.2) : darker(coat, 0.08),
        { lift: 7, edge: 0.8 },
      ),
    ]),
    // Upper teeth, and the muzzle drawn up off them.
    sheet(
      [-43, 43].map((x) => fang(x, 92, 11, 62)).join('') + [-25, -9, 9, 25].map((x) => fang(x, 100, 8, 25)).join(''),
      BONE,
      { lift: 5, edge: 0.8 },
    ),
    sheet(
      cut(
        '-18,-34 18,-34! 32,20 56,62 72,92! 50,104 30,96 14,112 0,116 -14,112 -30,96 -50,104 -72,92! -56,62 -32,20',
        0.8,
      ),
      lighter(coat, 0.07),
      { lift: 10, edge: 0.8 },
    ),
    print(cut('12,-30! 32,20 56,62 72,92! 50,104 30,96 16,110! 22,50', 0.8), darker(coat, 0.32), 0.85),
    print(poly('-15,-30 10,-30 18,66 -20,66'), lighter(coat, 0.26)),
    pen('M-50 66L-26 50M-42 46L-22 34M-58 84L-32 70M52 66L28 50M42 46L24 34M60 84L34 70', '#1d141e', 5, 0.75),
    sheet(cut('-27,70! 0,62 27,70! 22,94 8,104 -8,104 -22,94', 0.8), '#1b1520', { lift: 5, edge: 0.5 }),
    print(cut('-16,72! 0,68 10,72! -2,78', 0.9), '#8b958c', 0.8),
  );
}

/** A paw on the ground, 96 wide. */
const paw = (coat: Colour) =>
  group(
    sheet(
      [-36, -12, 12, 36].map((x) => poly(`${x - 7},-8 ${x + 7},-8 ${x - 3},${16 - Math.abs(x) * 0.12}`)).join(''),
      BONE,
      { lift: 3, edge: 0.6 },
    ),
    sheet(
      cut(
        '-46,2! -48,-20 -30,-38 0,-44 30,-38 48,-20 46,2! 24,7 23,-2! 20,8 1,8! 0,-2! -2,8 -22,8! -23,-2! -26,7',
        0.8,
      ),
      coat,
      {
        lift: 7,
        edge: 0.7,
      },
    ),
  );

/** A paw in the air, its pads towards us, 190 wide: the toes point up. */
const grasp = (coat: Colour) =>
  group(
    [
      [-66, -34, -34],
      [-25, -66, -10],
      [25, -66, 12],
      [66, -32, 36],
    ].map(([x, y, turn]) =>
      put(
        { x, y, turn },
        sheet(cut('-13,-22! -12,-60 6,-92! 16,-56 13,-22!', 0.8), BONE, { lift: 6, edge: 0.8 }),
        sheet(cut('-28,24! -30,-14 0,-40 30,-14 28,24!', 0.9), coat, { lift: 7, edge: 0.8 }),
        print(cut('-16,10 -14,-12 0,-24 14,-12 16,10 0,16', 0.9), '#64524f'),
      ),
    ),
    sheet(cut('-74,-10 -40,-44 0,-52 40,-44 74,-10 64,50 20,78 -20,78 -64,50', 0.9), coat, { lift: 8, edge: 0.7 }),
    print(cut('-42,20 -26,-18 0,-26 26,-18 42,20 22,34 0,26 -22,34', 0.9), '#64524f'),
    print(cut('8,-24 26,-18 42,20 22,34 10,28!', 0.9), '#463a40'),
  );

/**
 * `widths` has one number for each point of `way`, from the body outwards. '120 84 36 40' is thick
 * at the top, thinnest above the foot and a little wider at the end, where a paw is put over it.
 */
const limb = (way: string, widths: string, coat: Colour) => sheet(ribbon(way, widths), coat, { lift: 8, edge: 0.7 });

/** The long hair round its neck, 260 wide around 0. */
const ruff = (seed: number, coat: Colour) =>
  group(
    sheet(
      cut(fur(seed, '-96,70 -118,-10 -78,-84 0,-112 78,-84 118,-10 96,70 46,130 0,148 -46,130 -96,70', 38, 0.3)),
      darker(coat, 0.16),
      { lift: 12, edge: 0.7 },
    ),
    print(cut(`10,-110! 78,-84 112,-10 92,70 46,126 0,140! 50,20`), darker(coat, 0.45), 0.6),
  );

/** Its head, and less of it where it is turned away. */
const narrowed = (look: Look) => put({ stretch: 1 - Math.abs(look.tilt ?? 0) / 110 }, worgHead(look));

/** From the front, its head lower than its shoulders: 420 wide, 400 high, standing on 0. */
export function facingWorg(look: Look): Piece {
  const coat = look.fur;
  // Four runs of fur make one outline, so each has to start at the point where the one before
  // ended, as at -118,-346. `comb` is 0.2 on the way up and -0.2 on the way down, which leans the
  // tufts upwards on both flanks. The outline is kept because it serves twice, as the body and as
  // the bounds of its shading, whose corners lie outside it.
  const trunk = cut(
    `-140,-110! ${fur(4, '-158,-160 -162,-262 -118,-346', 18, 0.2)} ${fur(5, '-118,-346 -76,-392 -30,-362 0,-350', 26, 0.2)} ${fur(6, '0,-350 34,-364 78,-390 120,-344', 26, -0.2)} ${fur(7, '120,-344 164,-260 158,-160', 18, -0.2)} 140,-110! 70,-70 -70,-70`,
    0.7,
  );
  // What lies behind the trunk comes first and is darker than it; a paw follows its limb, so that
  // it covers the end. Each degree of tilt also moves the head 2 sideways: a tilt of 11 puts it at
  // x 22, turned by 11 and stretched to 0.9.
  return group(
    print(oval(20, 4, 240, 24), '#1d2a1c', 0.4),
    sheet(
      cut(`120,-220! ${fur(8, '150,-270 230,-250 292,-170 320,-60', 22)} 290,-110 230,-170!`, 0.8),
      darker(coat, 0.34),
      { lift: 6 },
    ),
    limb('120,-240 196,-170 158,-90 176,-14', '120 84 36 40', darker(coat, 0.42)),
    put({ x: 180, y: -4, scale: 0.8 }, paw(darker(coat, 0.36))),
    limb('-90,-240 -70,-150 -56,-70 -50,-20', '100 64 36 38', darker(coat, 0.48)),
    put({ x: -50, y: -10, scale: 0.72 }, paw(darker(coat, 0.44))),
    sheet(
      cut(`-40,-300! ${fur(9, '-30,-352 40,-412 130,-396 196,-310 204,-210', 24)} 180,-160!`, 0.8),
      darker(coat, 0.26),
      { lift: 9, edge: 0.7 },
    ),
    sheet(trunk, coat, { lift: 14, edge: 0.9 }),
    within(
      trunk,
      print(cut('20,-400! 180,-400! 190,-60! 0,-60! 50,-200'), darker(coat, 0.38), 0.7),
      // The shoulder blades stand up like two doors.
      print(poly('-128,-318 -78,-380 -44,-346 -66,-262 -128,-214'), lighter(coat, 0.22)),
      print(poly('66,-366 112,-334 134,-232 84,-270'), lighter(coat, 0.08), 0.8),
    ),
    limb('108,-230 142,-146 112,-80 120,-22', '110 78 44 52', darker(coat, 0.24)),
    put({ x: 122, y: -4, scale: 1.04 }, paw(darker(coat, 0.16))),
    limb('-116,-236 -152,-142 -118,-66 -132,-2', '116 82 48 58', lighter(coat, 0.05)),
    pen('M-128-120L-114-70L-122-20M-104-116L-98-80', darker(coat, 0.4), 5, 0.7),
    put({ x: -134, y: 18, scale: 1.2 }, paw(lighter(coat, 0.08))),
    put({ y: -216 }, ruff(11, coat)),
    put({ x: (look.tilt ?? 0) * 2, y: -212, scale: 0.94, turn: look.tilt }, narrowed(look)),
  );
}

/** It walks to the left and has turned its head to us: 640 wide, 370 high, standing on 0. Hunger has drawn its ribs. */
export function prowlingWorg(look: Look): Piece {
  const coat = look.fur;
  // The line runs from the chest over the back to the rump, so a positive `comb` lays the hair
  // towards the tail. The runs of fur share their end points: whoever moves one must move the
  // start of the next as well.
  const trunk = cut(
    `-210,-110! -236,-190 ${fur(14, '-220,-250 -170,-320 -118,-366', 24)} ${fur(15, '-118,-366 -56,-330 50,-306 120,-322', 26, 1)} ${fur(16, '120,-322 180,-336 240,-280 256,-200', 16, 0.9)} 220,-150! 140,-178 60,-150 -60,-98 -150,-84`,
    0.8,
  );
  // The ribs are ribbons that taper to 0 at both ends, and `i` makes each shorter than the last:
  // the first runs from -268 to -146, the fifth from -256 to -174. The head is turned by 7 even
  // without a tilt, which is added to that but, unlike in `facingWorg`, does not move it sideways.
  return group(
    print(oval(0, 2, 290, 24), '#1d2a1c', 0.4),
    sheet(
      cut(`226,-290! ${fur(17, '250,-290 330,-246 372,-150 376,-60', 24)} 336,-130 290,-200 226,-230!`, 0.8),
      darker(coat, 0.2),
      { lift: 6, edge: 0.6 },
    ),
    limb('150,-230 130,-140 178,-84 140,-14', '110 70 34 38', darker(coat, 0.44)),
    put({ x: 134, y: -8, scale: 0.76 }, paw(darker(coat, 0.4))),
    limb('-90,-190 -60,-110 -84,-60 -62,-14', '100 60 36 40', darker(coat, 0.44)),
    put({ x: -66, y: -8, scale: 0.8 }, paw(darker(coat, 0.4))),
    sheet(trunk, coat, { lift: 14, edge: 0.9 }),
    within(
      trunk,
      print(cut('-240,-80! -120,-190 0,-200 110,-230 200,-230 270,-250! 270,-60!'), darker(coat, 0.36), 0.75),
      [-36, 0, 36, 70, 102].map((x, i) =>
        print(
          ribbon(`${x},${-268 + i * 3} ${x + 24},-210 ${x + 6},${-146 - i * 7}`, '0 13 0'),
          lighter(coat, 0.2),
          0.85,
        ),
      ),
      print(poly('-176,-304 -118,-356 -76,-318 -96,-220 -160,-186'), lighter(coat, 0.2)),
      print(poly('130,-312 186,-322 214,-270 176,-232 140,-262'), lighter(coat, 0.16)),
    ),
    limb('178,-236 158,-150 232,-92 196,-10', '132 86 38 44', darker(coat, 0.06)),
    put({ x: 188, y: 4, scale: 0.94 }, paw(coat)),
    limb('-136,-220 -166,-130 -146,-70 -190,-8', '118 76 44 50', lighter(coat, 0.04)),
    put({ x: -196, y: 10, scale: 1.06 }, paw(lighter(coat, 0.06))),
    put({ x: -214, y: -216 }, ruff(12, coat)),
    put({ x: -232, y: -206, scale: 0.88, turn: 7 + (look.tilt ?? 0) }, narrowed(look)),
  );
}

/**
 * In the air and coming down on us, its eyes around 0. The body trails away to the right, some 700 long, or where `trail`
 * turns it, in degrees; `long` below 1 shortens it.
 */
export function leapingWorg(look: Look, trail = 0, long = 1): Piece {
  const coat = look.fur;
  const trunk = cut(
    `-60,-150! ${fur(21, '-40,-170 90,-236 250,-246 400,-206 476,-120', 34, 0.9)} 470,-30! 400,20 300,-6 190,70 90,190 -40,200!`,
    0.8,
  );
  // `trail` and `long` act on the inner `put` alone, which holds the tail, the hind legs and the
  // trunk. Forelegs, ruff and head lie outside it, so the eyes keep their place however the body
  // swings. `gape` is 1 unless the look brings its own, which wins because it is spread in later.
  return group(
    put(
      { turn: trail, stretch: long },
      sheet(
        cut(`420,-200! ${fur(24, '450,-210 560,-300 680,-330 790,-300', 30)} 690,-262 580,-210 470,-120!`, 0.8),
        darker(coat, 0.3),
        { lift: 6, edge: 0.6 },
      ),
      limb('380,-130 520,-130 590,-190 700,-160', '130 78 36 40', darker(coat, 0.42)),
      put({ x: 716, y: -156, turn: 104, scale: 0.8 }, paw(darker(coat, 0.4))),
      sheet(trunk, darker(coat, 0.08), { lift: 14, edge: 0.9 }),
      within(
        trunk,
        print(cut('-60,210! 0,40 160,-60 300,-110 480,-110! 500,220!'), darker(coat, 0.4), 0.75),
        [170, 210, 250, 290, 328].map((x, i) =>
          print(
            ribbon(`${x},${-176 + i * 2} ${x + 24},-100 ${x - 8},${-8 - i * 5}`, '0 15 0'),
            lighter(coat, 0.2),
            0.85,
          ),
        ),
        print(poly('60,-210 150,-226 176,-150 110,-70 50,-100'), lighter(coat, 0.2)),
        print(poly('368,-196 420,-176 440,-120 400,-90 360,-130'), lighter(coat, 0.16)),
      ),
      limb('400,-110 500,0 590,-50 690,20', '150 90 40 46', darker(coat, 0.1)),
      put({ x: 706, y: 32, turn: 124, scale: 0.96 }, paw(coat)),
    ),
    limb('90,70 190,170 240,290', '140 104 108', darker(coat, 0.26)),
    put({ x: 258, y: 300, turn: 24, scale: 1.06 }, grasp(darker(coat, 0.2))),
    put({ y: 30, scale: 1.42 }, ruff(13, coat)),
    limb('-100,90 -220,150 -290,120', '140 112 118', lighter(coat, 0.05)),
    put({ x: -318, y: 92, turn: -40, scale: 1.26 }, grasp(lighter(coat, 0.06))),
    put({ scale: 1.3, turn: 5 + (look.tilt ?? 0) }, narrowed({ gape: 1, ...look })),
  );
}

/** Dark spots of mud that fly, around 0. */
export function spatter(seed: number, reach: number, count: number, colour: Colour): Piece {
  const dice = new Dice(seed);
  return sheet(
    Array.from({ length: count }, () => {
      // Angles from pi to two pi have a sine of 0 or less, so the spots fly upwards and sideways.
      // Angle, distance and size are rolled in this order, and swapping them would change the
      // picture that a seed gives.
      const [angle, away] = [dice.roll(Math.PI, Math.PI * 2), dice.roll(0.3, 1) * reach];
      // `away / reach` is the rolled share again, 0.3 to 1, so a spot shrinks from about 1.01
      // times its roll close by to 0.575 at the edge. `reach` must not be 0, which would make this
      // 0 / 0.
      const size = dice.roll(3, 11) * (1.2 - away / reach / 1.6);
      return oval(Math.cos(angle) * away, Math.sin(angle) * away * 0.7, size, size * 0.8);
    }).join(''),
    colour,
    { lift: 4 },
  );
}
