/*
 * Draws the scenery of a camp beside a wood as cut-paper pieces: trees, tents, a fire, beasts and
 * litter. Some functions return bare outline strings, which can be joined end to end and handed to
 * `sheet`, `print` or `within`; others return finished pieces that a caller puts in place. Entries
 * in a group run from back to front, so their order is the depth. Chance comes from a `Dice` made
 * from the seed in the call and shared within it, so an extra roll in the middle shifts the later
 * ones.
 */
import { type Colour, darker, lighter, mix, thin } from './colour';
import { type Point, cut, oval, places, poly, rect, ribbon } from './cut';
import { Dice } from './dice';
import type { Box } from './house';
import { type Pass, type Piece, type Pieces, draw, group, pen, print, put, sheet, within } from './sheet';
import { glow, mist } from './light';
import { fire } from './things';

// A poor camp at the edge of a wood, and what comes out of the wood at night.

/** A fir as one sheet, its foot at `x`, `y`: boughs that droop, shorter from tier to tier. */
export function fir(seed: number, x: number, y: number, height: number, wide = height * 0.2): string {
  const dice = new Dice(seed);
  const tiers = Math.max(5, Math.round(height / 52));
  const flank = (side: number) =>
    Array.from({ length: tiers }, (_, i) => {
      const part = (i + 1) / tiers;
      // The power below 1 fills out the upper tiers: halfway down, a bough already has 0.55 of the
      // full width instead of 0.5, before chance changes it.
      const out = side * wide * part ** 0.85 * dice.roll(0.8, 1.15);
      // The lowest tier lies 0.93 of the way down, so a fir 300 high shows its trunk for the last
      // 21, less the 6.6 by which the tips droop.
      const low = y - height + height * 0.93 * part;
      return [
        `${x + out * 0.62},${low - height * 0.025}`,
        `${x + out},${low + height * 0.022}!`,
        `${x + out * 0.42},${low}!`,
      ];
    });
  // The outline goes down the right side and comes back up the left, so the tiers and the points
  // in each are both turned round. This side takes its rolls first, as `flank(1)` runs only in the
  // template below.
  const left = flank(-1)
    .map((tier) => tier.toReversed())
    .toReversed();
  const trunk = height * 0.018;
  return cut(
    `${x},${y - height}! ${flank(1).flat().join(' ')} ${x + trunk},${y}! ${x - trunk},${y}! ${left.flat().join(' ')}`,
    0.9,
  );
}

/** Firs side by side as one sheet, from far enough away. */
export function firs(seed: number, from: number, to: number, y: number, height: number, gap = 0.24): string {
  const dice = new Dice(seed);
  let path = '';
  // `height * gap` must be above 0, or `x` never gets to `to`. The factor 50 keeps rows with
  // neighbouring whole seeds from sharing a tree, up to 50 trees: at 300 high and the default gap
  // a step is at least 43, so a width of 2020 takes no more than 47.
  for (let x = from, i = 0; x < to; x += height * gap * dice.roll(0.6, 1.4), i++)
    path += fir(seed * 50 + i, x, y + dice.roll(0, 0.05) * height, height * dice.roll(0.7, 1.15));
  return path;
}

/** The wood beyond the camp and a pale sun in the smoke over it: three rows of firs, the nearest with its foot at `y`. */
export function coldMorning(seed: number, sun: Point, y: number): Piece {
  return group(
    print(rect(0, 0, 1920, 1080), { colours: ['#9dbab8', '#cdd9c4', '#f0e4c0', '#dcd6b4'] }),
    glow(...sun, 760, '#fff4d0', 0.85),
    print(oval(...sun, 54), '#fffbe8', 0.9),
    sheet(firs(seed, -40, 1980, y - 60, 300), '#a9bfae', { lift: 4 }),
    mist(y - 90, 110, '#f0e8cc', 0.6),
    sheet(firs(seed + 1, -40, 1980, y - 20, 340, 0.3), '#86a392', { lift: 6 }),
    mist(y - 40, 90, '#e6e4c8', 0.6),
  );
}

/** Smoke that climbs from 0 and leans to the right, `height` high: three sheets as thin as it is. */
export function smoke(height: number, colour: Colour, strength = 0.4, lean = 1): Piece {
  const plume = cut(
    '0,0! -22,-90 16,-180 -34,-290 -6,-400 74,-470 70,-600! 176,-560 196,-450 112,-370 84,-280 104,-170 34,-80!',
    1,
  );
  // The first stop appends the alpha `00` to the text of the colour, so `colour` has to be written
  // as #rrggbb.
  const fill = {
    colours: [`${colour}00`, thin(colour, strength), thin(colour, strength), thin(colour, strength * 0.6)],
  };
  // The outline is 600 high in its own units, so a height of 300 gives a scale of 0.5. The stretch
  // works sideways: a negative `lean` tips the smoke to the left, and the last copy is mirrored by
  // its own -0.6.
  return put(
    { scale: height / 600, stretch: lean },
    put({ stretch: 1.5, scale: 1.04 }, print(plume, fill, 0.6)),
    print(plume, fill),
    put({ x: 4, stretch: -0.6, scale: 0.72 }, print(plume, fill, 0.7)),
  );
}

/** Tufts of grass here and there, larger the nearer they are. */
export function turf(seed: number, { x, y, width, height }: Box, count: number, colour: Colour): Piece {
  const dice = new Dice(seed);
  // Sorted by depth, so the nearer tufts are drawn over those behind them. All places are rolled
  // before the first blade is.
  const tufts = Array.from({ length: count }, () => [dice.roll(), dice.roll()] as const).toSorted(
    (a, b) => a[1] - b[1],
  );
  return group(
    tufts.map(([across, down]) => {
      // The size follows the foot's height on the picture, not its place in the box: 14 at 560, 29
      // at 770, 44 at 980. It falls to 0 at 364, so the box has to stay below that.
      const [at, foot, size] = [x + across * width, y + down * height, 14 + ((y + down * height - 560) / 420) * 30];
      const blades = [-0.9, -0.45, 0, 0.4, 0.8].map((way) => {
        const high = size * dice.roll(0.8, 1.5) * (1 - Math.abs(way) * 0.4);
        return ribbon(
          `${at + way * size * 0.3},${foot} ${at + way * size * 0.5},${foot - high * 0.6} ${at + way * size},${foot - high}`,
          `${size * 0.2} ${size * 0.15} 0`,
        );
      });
      return sheet(blades.join(''), dice.roll() < 0.5 ? colour : lighter(colour, 0.12), { lift: 3 });
    }),
  );
}

/** Prints of paws that came this way, wider than a man's boot: each "x,y" with its size. */
export function tracks(colour: Colour, steps: readonly (readonly [x: number, y: number, size: number])[]): Piece {
  // Toes and claws stand on an arc, as what raises them shrinks away from the middle: the toes at
  // 11 have their centres at -27.5, those at 30 at -18. For the claws at 35 it turns negative and
  // sets them 2 lower.
  const paw =
    cut('-24,10 -16,-8 0,-14 16,-8 24,10 10,18 -10,18', 0.9) +
    [-30, -11, 11, 30].map((x) => oval(x, -18 - (30 - Math.abs(x)) * 0.5, 8, 10)).join('') +
    [-35, -12, 12, 35]
      .map((x) =>
        poly(
          `${x - 4},${-36 - (30 - Math.abs(x)) * 0.4} ${x},${-52 - (30 - Math.abs(x)) * 0.4} ${x + 4},${-36 - (30 - Math.abs(x)) * 0.4}`,
        ),
      )
      .join('');
  return group(
    steps.map(([x, y, scale], i) =>
      put({ x, y, scale, turn: i % 2 ? 8 : -6 }, put({ stretch: 1.5 }, print(paw, colour, 0.75))),
    ),
  );
}

/** Points along "x,y x,y" with tufts of fur between them, up to `jag` long and combed back by `comb`. */
function shaggy(seed: number, line: string, jag: number, comb = 0.8): string {
  const dice = new Dice(seed);
  const points = places(line);
  const edge: string[] = [];
  // The last point of the line is not written. A closed line therefore repeats its first point at
  // the end, as in `pelt`, and after an open one the caller has to go on from there, as `worg`
  // does.
  for (let i = 0; i < points.length - 1; i++) {
    const [[ax, ay], [bx, by]] = [points[i]!, points[i + 1]!];
    // Neighbouring points must differ: a length of 0 would make the direction below 0/0 and put
    // NaN in the path.
    const long = Math.hypot(bx - ax, by - ay);
    // One tuft for each 1.3 `jag`, and at least one: a stretch of 100 with a `jag` of 11 gives
    // 6.99, so 7.
    const steps = Math.max(1, Math.round(long / (jag * 1.3)));
    const [ux, uy] = [(bx - ax) / long, (by - ay) / long];
    for (let k = 0; k < steps; k++) {
      const part = (k + 0.75) / steps;
      const out = jag * dice.roll(0.45, 1.1);
      // A notch on the line, then a tip pushed off it. Outwards is `uy, -ux`: going right, tufts
      // point up. So an outline has to run clockwise, or its fur grows inwards. With a `jag` of
      // 10, a roll of 1 and a `comb` of 0.8 the tip lands 10 out and 8 further along.
      edge.push(
        `${ax + (bx - ax) * (k / steps)},${ay + (by - ay) * (k / steps)}!`,
        `${ax + (bx - ax) * part + uy * out + ux * out * comb},${ay + (by - ay) * part - ux * out + uy * out * comb}!`,
      );
    }
  }
  return edge.join(' ');
}

/** The hide of a worg, spread out, 560 high and 420 wide around 0. */
export const pelt = cut(
  shaggy(
    5,
    '-46,-216 0,-196 46,-216 74,-166 122,-158 174,-206 198,-168 148,-100 112,-70 104,0 116,84 170,122 204,176 168,198 106,158 54,152 34,190 40,250 8,310 -22,250 -16,190 -44,152 -98,164 -150,202 -188,182 -158,124 -112,84 -100,0 -112,-70 -156,-104 -200,-160 -178,-204 -118,-158 -68,-164 -46,-216',
    11,
    0.5,
  ),
  0.9,
);

/**
 * How one tent differs from the next. `torn` wins over `patches`: a tent with claw marks shows
 * none of them. `blanket` also tints the heap on the floor inside, which is shaded from the canvas
 * when there is none.
 */
interface Bivouac {
  canvas: Colour;
  /** What it was mended with. */
  patches?: readonly Colour[];
  /** The blanket that hangs out of it. */
  blanket?: Colour;
  /** Four claws went down its side. */
  torn?: boolean;
  /** Whoever lies in it. */
  inside?: Pieces;
}

/** A tent for two, its mouth around 0, open to us; it runs back to the right. 430 wide, 240 high. */
export function bivouac({ canvas, patches = [], blanket, torn, inside }: Bivouac): Piece {
  // It shares the ridge at 0,-232 and the corner at 116,2 with `front`, which is laid over it;
  // move these points in both, or the tent comes apart.
  const flank = cut('0,-232! 110,-206 214,-204! 262,-96 330,-4! 220,4 116,2! 62,-104', 0.5);
  const front = poly('0,-232 116,2 -116,2');
  const mouth = cut('0,-196! 30,-90 66,2! -66,2! -34,-90', 0.6);
  // Centre and turn of each patch. The slice below stops at three, so a fourth colour is ignored.
  const spots = [
    [150, -120, 8],
    [232, -54, -12],
    [96, -172, -6],
  ] as const;
  // Whoever is `inside` comes after the dark mouth and before the two flaps, so the canvas
  // overlaps them, and the blanket spills over the rest.
  return group(
    pen('M0-228L-176 10M214-200L392 8M330-4L364 12', darker(canvas, 0.55), 3),
    sheet(ribbon('4,-200 -4,-264', '9 7'), '#6b5138', { lift: 4 }),
    sheet(flank, mix(canvas, '#5d6c64', 0.3), { lift: 12 }),
    within(
      flank,
      print(rect(-20, -70, 380, 90), { colours: ['#4c5a4400', '#4c5a44a0'] }),
      print(ribbon('214,-204 150,-110 150,6', '4 20 8'), '#3f4c48', 0.25),
      patches.slice(0, torn ? 0 : 3).map((patch, i) => {
        const [x, y, turn] = spots[i % spots.length];
        return put(
          { x, y, turn },
          sheet(poly('-30,-24 28,-27 32,22 -27,26'), patch, { lift: 3 }),
          pen('M-24-20h44M-22 20h46M-24-16v32M24-20v36', lighter(patch, 0.45), 2.5, 0.8),
        );
      }),
      torn &&
        [0, 1, 2, 3].map((i) =>
          print(
            ribbon(`${112 + i * 30},${-176 + i * 5} ${132 + i * 31},-110 ${138 + i * 36},${-40 + i * 6}`, '0 13 0'),
            '#2a2a2c',
          ),
        ),
    ),
    sheet(front, canvas, { lift: 9, edge: 0.6 }),
    print(mouth, { colours: ['#43483c', '#2c2e30'] }),
    within(mouth, print(cut('-90,4! -60,-30 10,-40 80,-24 90,4!'), darker(blanket ?? canvas, 0.4)), inside),
    sheet(cut('0,-214! -26,-120 -100,-16! -120,-2 -92,4! -66,2 -46,-70', 0.7), lighter(canvas, 0.16), {
      lift: 7,
      edge: 0.7,
    }),
    sheet(cut('0,-214! 18,-120 78,-26! 108,0 82,4! 66,2 40,-70', 0.7), darker(canvas, 0.12), { lift: 7 }),
    blanket &&
      sheet(cut('-34,-26! -6,-34 34,-22! 44,4 76,26 60,42! 22,34 -12,46 -52,34! -40,4', 0.9), blanket, { lift: 6 }),
    blanket && pen('M-22-16Q-10 8-30 30M10-18Q14 8 30 28', darker(blanket, 0.3), 4, 0.7),
  );
}

/** How a straw man takes it. */
export type Worry = 'dread' | 'doubt' | 'alarm';

/**
 * Brows, eyes and mouth as one stroke path in the frame of the head, its middle on 0. The record
 * needs an entry for each `Worry`, so a new one does not compile until it has a face.
 */
const WORRIES: Record<Worry, string> = {
  dread: 'M-30-8L-10-18M12-18L32-8M-22 2v9M22 2v9M-20 34Q-10 24 0 32T22 30',
  doubt: 'M-32-14L-10-12M10-22L32-10M-21 2v8M23 2v8M-14 32L20 26',
  alarm: 'M-32-6L-12-20M12-20L32-6M-20 2v6M22 2v6M-9 30a9 10 0 1 0 18 0a9 10 0 1 0-18 0',
};

/** A straw man on his pole, standing on 0, 400 high. Recruits hit him, and one of them gave him a face. */
export function strawMan(seed: number, worry: Worry, straw: Colour = '#d9b768', ...more: Pieces[]): Piece {
  const dice = new Dice(seed);
  // Angles are in degrees with y pointing down: 90 hangs, 176 sticks out to the left and -4 to the
  // right. Each of the nine straws strays by up to 26 and has 0.6 to 1.1 of `long`.
  const tuft = (x: number, y: number, angle: number, long: number) =>
    Array.from({ length: 9 }, () => {
      const turn = ((angle + dice.roll(-26, 26)) * Math.PI) / 180;
      const reach = long * dice.roll(0.6, 1.1);
      return ribbon(`${x},${y} ${x + Math.cos(turn) * reach},${y + Math.sin(turn) * reach}`, '9 7 1');
    }).join('');
  const trunk = cut(
    '-58,-262! 0,-274 60,-260! 54,-200 40,-172! 62,-130 66,-76! 0,-64 -64,-78! -60,-130 -42,-172! -58,-210',
    0.8,
  );
  // The tuft at the neck comes before the head, which hides its upper end. The rolls follow the
  // order of this list too, so moving a tuft changes the ones after it.
  return group(
    sheet(ribbon('0,-270 3,6', '20 22'), '#6d4f36', { lift: 9 }),
    sheet(tuft(-46, -80, 96, 62) + tuft(0, -74, 90, 70) + tuft(44, -80, 84, 62), darker(straw, 0.18), { lift: 5 }),
    sheet(tuft(-136, -238, 176, 52) + tuft(138, -248, -4, 52), straw, { lift: 5 }),
    sheet(ribbon('-150,-238 0,-246 152,-250', '18 20 16'), '#7c5c3e', { lift: 6 }),
    sheet(ribbon('-140,-238 -90,-244 -40,-240', '34 42 50') + ribbon('40,-244 92,-250 142,-248', '50 42 34'), straw, {
      lift: 7,
    }),
    sheet(trunk, straw, { lift: 10, edge: 0.6 }),
    within(
      trunk,
      print(cut('16,-280! 70,-270! 74,-60! 30,-64! 30,-172'), darker(straw, 0.3), 0.55),
      Array.from({ length: 22 }, () => {
        // Strokes may start 56 from the middle while the waist is only 40 wide to a side, so
        // `within` has to hold them to the trunk.
        const [x, y] = [dice.roll(-56, 56), dice.roll(-262, -100)];
        return pen(`M${x} ${y}l${dice.roll(-5, 5)} ${dice.roll(18, 44)}`, darker(straw, 0.35), 2.5, 0.6);
      }),
    ),
    pen('M-42-174Q0-160 41-174M-43-166Q0-150 43-166M-118-260l-4 42M116-270l4 42', '#6a4a32', 6),
    sheet(tuft(0, -276, 90, 40), straw, { lift: 4 }),
    put(
      { y: -324, turn: dice.roll(-9, 9) },
      sheet(cut('-10,-64! 4,-78! 12,-62! 42,-50 52,-8 46,30 22,52! -22,52! -48,28 -52,-10 -40,-48', 0.9), '#e6d8b4', {
        lift: 9,
        edge: 0.7,
      }),
      print(cut('20,-56! 42,-50 52,-8 46,30 22,52! 30,10'), '#a08c68', 0.5),
      pen('M-22 52Q0 58 22 52', '#6a4a32', 7),
      pen(WORRIES[worry], '#33292c', 6.5),
    ),
    more,
  );
}

/** Stakes with the bark still on, sharpened towards whoever comes, from 0 to the right. */
export function stakes(seed: number, count: number, gap: number, height: number, bark: Colour = '#6f523c'): Piece {
  const dice = new Dice(seed);
  const rail = (count - 1) * gap;
  return group(
    sheet(
      ribbon(`-30,${-height * 0.36} ${rail / 2},${-height * 0.41} ${rail + 34},${-height * 0.35}`, `${height * 0.1}`),
      darker(bark, 0.25),
      { lift: 6 },
    ),
    Array.from({ length: count }, (_, i) => {
      const [x, high, lean, wide] = [
        i * gap,
        height * dice.roll(0.88, 1.14),
        dice.roll(-0.3, -0.1) * height,
        height * dice.roll(0.13, 0.17),
      ];
      // Where bark ends and bare wood begins, 0.78 of the way from foot to point on one straight
      // line: at 200 high and a lean of -40 that is 31.2 to the left and 156 up. In the ribbon the
      // pair turns into the text "x,y" by itself.
      const neck = [x + lean * 0.78, -high * 0.78] as const;
      // The foot goes 8 below the ground line. Some of the path texts write a minus sign in front
      // of a number, which needs `height` above 0.
      return group(
        sheet(ribbon(`${x},8 ${neck}`, `${wide} ${wide * 0.9}`), i % 2 ? bark : lighter(bark, 0.08), {
          lift: 9,
          edge: 0.5,
        }),
        pen(
          `M${x + wide * 0.16} 0L${neck[0] + wide * 0.2} ${neck[1] + 6}M${x - wide * 0.1}-${high * 0.2}L${x + lean * 0.5 - wide * 0.06}-${high * 0.5}`,
          darker(bark, 0.45),
          3,
          0.7,
        ),
        sheet(
          poly([
            [neck[0] - wide * 0.47, neck[1] + 4],
            [x + lean, -high],
            [neck[0] + wide * 0.47, neck[1] - 2],
            [neck[0] + wide * 0.1, neck[1] + wide * 0.4],
          ]),
          '#dcc191',
          { lift: 4, edge: 0.7 },
        ),
        pen(
          `M${x - wide * 0.5 + lean * 0.3} ${-high * 0.32}l${wide} ${wide * 0.3}M${x - wide * 0.5 + lean * 0.32} ${-high * 0.38}l${wide} ${wide * 0.3}`,
          '#b89a6a',
          4,
        ),
      );
    }),
  );
}

/** A rock with a lit and a dark side, standing on `y`. */
export function boulder(seed: number, x: number, y: number, width: number, height: number, stone: Colour): Piece {
  const dice = new Dice(seed);
  // `u` counts from the middle in widths, `v` up from the foot in heights. With 100 by 50,
  // `at(-0.14, 0.96)` gives 14 to the left and 48 up, give or take 4 and 2.5.
  const at = (u: number, v: number): [number, number] => [
    x + (u + dice.roll(-0.04, 0.04)) * width,
    y - (v + dice.roll(-0.05, 0.05)) * height,
  ];
  // Each corner is rolled once and kept, since neighbouring facets share it; calling `at` again
  // for the same corner would give another place and open a crack.
  const [a, b, c, d, e, f] = [at(-0.5, 0), at(-0.42, 0.56), at(-0.14, 0.96), at(0.2, 0.9), at(0.44, 0.5), at(0.5, 0)];
  const [m, n] = [at(-0.12, 0.5), at(0.14, 0.44)];
  const foot = at(0.06, 0);
  // The facets cover all but the face between `a`, `b`, `m` and `foot`, which shows the plain
  // stone.
  return group(
    sheet(poly([a, b, c, d, e, f]), stone, { lift: 12, edge: 0.5 }),
    print(poly([b, c, m]), lighter(stone, 0.3)),
    print(poly([c, d, n, m]), lighter(stone, 0.16)),
    print(poly([d, e, f, foot, n]), darker(stone, 0.26)),
    print(poly([m, n, foot]), darker(stone, 0.1)),
  );
}

/** Dinner: a pot on its tripod over the fire, the spoon still in it; 230 high, standing on 0. `fade` spares the fire. */
export function kettle(seed: number, reach = 170, fade: (...pieces: Pieces[]) => Piece = group): Piece {
  const pole = (points: string) => sheet(ribbon(points, '9 12'), '#5c4433', { lift: 6 });
  // `fade` is called twice because the fire lies between what is behind it and what hangs before
  // it; one call around everything would take in the fire too.
  return group(
    fade(
      pole('6,-226 62,-8'),
      [-62, -34, 30, 60].map((x, i) => boulder(seed + i, x, -6, 36, 24, '#8b8d84')),
      sheet(ribbon('-66,-4 50,-16', '18 15') + ribbon('64,-2 -48,-20', '17 14'), '#4c3630', { lift: 5 }),
    ),
    put({ y: -14 }, fire(seed, 104, reach)),
    fade(
      pen('M0-214V-150M-44-120Q0-176 44-120', '#33302f', 4),
      sheet(ribbon('16,-110 40,-160 52,-196', '8 8 8') + oval(54, -202, 9, 14), '#c79f68', { lift: 4 }),
      sheet(cut('-52,-124! 52,-124! 62,-92 44,-54 0,-44 -44,-54 -62,-92', 0.9), '#45474b', { lift: 9, edge: 0.7 }),
      print(cut('14,-122! 50,-122! 60,-92 44,-54 6,-46! 34,-80'), '#2c2c33', 0.7),
      print(cut('-40,-64 0,-54 40,-64 30,-52 0,-44 -30,-52'), '#ff9a4a', 0.7),
      sheet(cut('-58,-126 0,-134 58,-126 0,-116', 0.9), '#696c6c', { lift: 3 }),
      print(cut('-44,-126 0,-131 44,-126 0,-120', 0.9), '#a56a3a'),
      pole('-4,-230 -70,2'),
      pole('0,-228 14,8'),
      pen('M-9-214L10-204M-9-206L10-212', '#c9aa78', 5),
      boulder(seed + 7, -76, 12, 40, 26, '#a2a397'),
      boulder(seed + 8, 72, 12, 44, 26, '#7d8079'),
    ),
  );
}

/** What recruits leave lying about: each some 120 long, around 0. */
export const woodenSword = group(
  sheet(ribbon('-34,0 74,0', '15 14') + poly('73,-7 92,0 73,7'), '#d2ab72', { lift: 5, edge: 0.7 }),
  pen('M-20 1L70 1', '#9c7748', 2.5),
  sheet(ribbon('-34,-24 -34,24', '11'), '#8e6844', { lift: 4 }),
  sheet(ribbon('-36,0 -66,0', '11 13'), '#6f4c36', { lift: 4 }),
);
/**
 * The lower edge of the sole steps up to 3 between -8 and 8, which leaves an arch before a heel
 * that goes down to 9, 2 lower than the toe.
 */
export const boot = group(
  sheet(cut('-24,-62! 14,-64! 16,-26 50,-14 62,0! -26,0! -22,-30', 0.8), '#7a5138', { lift: 7, edge: 0.6 }),
  sheet(poly('-28,-2 64,-2 64,7 8,7 8,3 -8,3 -8,9 -28,9'), '#3f2d2b', { lift: 3 }),
  sheet(cut('-30,-66! 18,-68! 20,-50! -28,-46!'), '#a57a52', { lift: 3 }),
);
export const woodenShield = group(
  sheet(oval(0, 0, 58, 30), '#8a6a46', { lift: 7, edge: 0.7 }),
  print(cut('-58,0! 0,0! 0,-30! -40,-22') + cut('58,0! 0,0! 0,30! 40,22'), '#5f7f58'),
  sheet(oval(0, 0, 14, 8), '#c08a48', { lift: 4 }),
);
/**
 * Handle and bowl are one path in one sheet, so they are lifted as a single piece of paper.
 */
export const spoon = sheet(ribbon('-34,6 22,-4', '6 6') + oval(32, -6, 15, 9), '#d8b47c', { lift: 4 });

/** An arrow of Feline's archers, its tip in 0, the feathers up and to the right. */
export const arrow = group(
  sheet(ribbon('0,0 74,-92', '5 5'), '#d9bd8c', { lift: 5 }),
  sheet(poly('56,-82 60,-66 84,-94 80,-112') + poly('62,-64 74,-66 98,-96 84,-94'), '#5f8a58', { lift: 3 }),
);

/** A worg as large as a calf, lying on 0 with its head to the left: 560 long, 200 high. It won't get up. */
export function worg(fur: Colour, ...more: Pieces[]): Piece {
  // Three runs of fur with shorter tufts towards the rump: 26, 20, then 9. Each run starts at the
  // point where the one before stopped, because `shaggy` leaves its own last point out, and goes
  // left to right so that the fur stands up.
  const back = cut(
    `-170,-4! ${shaggy(8, '-178,-70 -146,-130 -84,-168', 26)} ${shaggy(9, '-84,-168 0,-170 66,-150', 20)} ${shaggy(4, '66,-150 138,-154 196,-116 212,-60', 9)} 206,-4!`,
    0.9,
  );
  return group(
    sheet(cut(`${shaggy(3, '186,-76 232,-52 290,-34 350,-6', 14)} 290,6! 190,0!`, 0.7), darker(fur, 0.2), {
      lift: 6,
    }),
    sheet(back, fur, { lift: 14, edge: 0.7 }),
    within(
      back,
      print(cut('-170,0! -120,-50 0,-44 90,-60 130,-100 180,-110 230,-80! 230,10!'), darker(fur, 0.32), 0.75),
      [-96, -60, -20, 22, 60].map((x, i) =>
        print(
          poly(`${x},${-140 + i * 4} ${x + 18},${-112 + i * 4} ${x + 24},${-138 + i * 4}`),
          lighter(fur, 0.22),
          0.7,
        ),
      ),
    ),
    sheet(cut('92,-96! 150,-120 200,-80 196,-24! 150,-10 60,-2! 44,-18! 100,-36 118,-56', 0.9), lighter(fur, 0.05), {
      lift: 7,
    }),
    sheet(cut('62,-26! 8,-24 -6,-10! -2,2! 70,2!', 0.8), fur, { lift: 4 }),
    sheet(ribbon('-80,-60 -96,-16 -150,-4 -208,-2', '64 42 30 26'), lighter(fur, 0.06), { lift: 7 }),
    [-222, -212, -202].map((x, i) =>
      sheet(poly(`${x},${-12 + i * 5} ${x - 17},${-2 + i * 4} ${x + 2},${-4 + i * 5}`), '#e9e2cc', { lift: 2 }),
    ),
    put(
      { x: -176, y: -66, turn: -7 },
      sheet(cut('20,-42! 14,-92! 50,-58! 46,-30'), darker(fur, 0.25), { lift: 5 }),
      sheet(
        cut('66,46! 80,0! 56,-18! 60,-44! 26,-46 -10,-36 -40,-8! -96,8 -118,20 -118,34! -60,44 -20,56! 20,66!', 0.8),
        lighter(fur, 0.1),
        { lift: 9, edge: 0.8 },
      ),
      print(cut('-118,34! -60,44 -20,56! 20,66! 66,46! 30,40 -30,28'), darker(fur, 0.3), 0.6),
      sheet(cut('2,-36! -8,-88! 34,-52! 28,-30'), lighter(fur, 0.04), { lift: 5 }),
      print(cut('4,-44! 0,-74! 22,-50!'), '#8a5a58', 0.8),
      print(cut('-120,18! -100,10 -96,24 -112,30!'), '#1e1a22'),
      pen('M-108 36Q-66 30-26 36', '#1e1a22', 4),
      [-96, -74, -50].map((x, i) => print(poly(`${x},${33 - i} ${x + 6},${50 - i} ${x + 12},${32 - i}`), '#f4eeda')),
      pen('M-32-4L-8 2', '#1e1a22', 6),
    ),
    more,
  );
}

/** A barrel standing on 0, 130 high. */
export function barrel(wood: Colour): Piece {
  // Also the bound for the hoops and the shadow, which are drawn wider than the barrel: a hoop
  // runs from -60 to 60, the belly only from -52 to 52.
  const body = cut('-40,-122! 40,-122! 52,-62 42,0! -42,0! -52,-62', 0.9);
  return group(
    sheet(body, wood, { lift: 10, edge: 0.6 }),
    within(
      body,
      print(rect(14, -130, 50, 140), darker(wood, 0.3), 0.6),
      pen('M-22-124Q-30-62-22 2M0-124V2M22-124Q30-62 22 2', darker(wood, 0.4), 3),
      [-96, -30].map((y) => print(ribbon(`-60,${y} 0,${y + 9} 60,${y}`, '10'), '#4a4a50')),
    ),
    sheet(oval(0, -122, 40, 9), darker(wood, 0.25), { lift: 3 }),
  );
}

/** A cartwheel around 0. */
export function wheel(radius: number, wood: Colour): Piece {
  // The rim takes the outer 0.22 of the radius; the spokes end at 0.85, so it covers their tips.
  const inner = radius * 0.78;
  // The inner circle is two half arcs, because an SVG arc that ends where it starts draws nothing.
  // Its sweep flags of 0 take it anticlockwise; under the usual nonzero fill a hole needs the two
  // circles to run opposite ways.
  const ring = `${oval(0, 0, radius)}M${-inner} 0a${inner} ${inner} 0 1 0 ${inner * 2} 0a${inner} ${inner} 0 1 0 ${-inner * 2} 0Z`;
  const spokes = Array.from({ length: 8 }, (_, i) => {
    const angle = (i * Math.PI) / 4 + 0.2;
    return ribbon(
      `0,0 ${Math.cos(angle) * radius * 0.85},${Math.sin(angle) * radius * 0.85}`,
      `${radius * 0.12} ${radius * 0.08}`,
    );
  });
  return group(
    sheet(spokes.join(''), darker(wood, 0.12), { lift: 8 }),
    sheet(ring, wood, { lift: 10, edge: 0.6 }),
    sheet(oval(0, 0, radius * 0.2), lighter(wood, 0.12), { lift: 6 }),
    print(oval(0, 0, radius * 0.08), '#33282a'),
  );
}

/** Blood as red paper: a blot around 0, some 90 across, that ran down and flew to the right. */
export function splash(seed: number, colour: Colour = '#a8302e'): Piece {
  const dice = new Dice(seed);
  const blot = Array.from({ length: 9 }, (_, i) => {
    const [angle, out] = [(i / 9) * Math.PI * 2, dice.roll(24, 44)];
    return `${Math.cos(angle) * out * 1.2},${Math.sin(angle) * out * 0.8}`;
  });
  const runs = [-26, -6, 20].map((x) => {
    const long = dice.roll(46, 120);
    return ribbon(`${x},0 ${x + 2},${long * 0.6} ${x},${long}`, '17 7 10') + oval(x, long, 6, 9);
  });
  // Drops shrink with distance: 6.6 by 5.3 at 48 away, 2.5 by 2.45 at 130. Past 180 the first
  // radius would be below 0, so keep the roll under that.
  const drops = Array.from({ length: 9 }, () => {
    const away = dice.roll(48, 130);
    return oval(away, -away * dice.roll(0.1, 0.6), 9 - away * 0.05, 7 - away * 0.035);
  });
  return sheet(cut(blot.join(' '), 1) + runs.join('') + drops.join(''), colour, { lift: 2, edge: 0.3 });
}

/** What the amulet shows: pieces without their colours, and as little of them in the light that they give. */
export function drained(...pieces: Pieces[]): Piece {
  // Touches only a colour that fills a quoted value on its own as # and six digits; shorter,
  // longer or named ones pass through unchanged.
  const grey = (svg: string) =>
    svg.replace(/(?<=")#[\da-f]{6}(?=")/gi, (colour) => {
      const [r, g, b] = [1, 3, 5].map((i) => parseInt(colour.slice(i, i + 2), 16));
      // #d9963c has 217, 150 and 60, which gives 160.2, rounded to 160, and so #a0a0a0. The
      // weights add up to 1, so the tone stays within 255; the padding serves tones below 16,
      // which have one digit.
      const tone = Math.round(r * 0.3 + g * 0.59 + b * 0.11)
        .toString(16)
        .padStart(2, '0');
      return `#${tone}${tone}${tone}`;
    });
  return (pass: Pass) => {
    if (pass.kind === 'relief') return draw(pass, pieces);
    // Drawing may add definitions to `pass.defs`. What earlier pieces put there is set aside, so
    // that only the ones these pieces add lose their colour.
    const before = pass.defs;
    pass.defs = '';
    const inside = grey(draw(pass, pieces));
    // Has to come after `draw`, which may fill `pass.defs`; the earlier definitions go back in
    // front, untouched.
    pass.defs = before + grey(pass.defs);
    return inside;
  };
}

/** A guard of Feline from behind, leaning on his spear, 200 high. */
export const guard = group(
  sheet(ribbon('44,4 34,-262', '7 6') + poly('26,-258 33,-304 44,-258'), '#8b6a48', { lift: 4 }),
  sheet(ribbon('-12,-80 -16,2', '24 16') + ribbon('14,-80 18,2', '24 16'), '#4c4038', { lift: 4 }),
  sheet(cut('-26,-156! 0,-164 26,-156! 32,-110 36,-58! 0,-50 -36,-58! -32,-110', 0.8), '#5f8558', {
    lift: 7,
    edge: 0.6,
  }),
  print(cut('8,-160! 26,-156! 36,-58! 12,-54!'), '#3c5c44', 0.6),
  sheet(ribbon('-34,-98 0,-92 34,-98', '9'), '#b07c40', { lift: 3 }),
  sheet(ribbon('22,-150 42,-128 40,-104', '17 14 10'), '#6f9564', { lift: 5 }),
  sheet(ribbon('-24,-150 -38,-118 -30,-84', '17 14 10'), '#6f9564', { lift: 5 }),
  sheet(cut('-22,-166! -20,-196 0,-210 20,-196 22,-166! 28,-160! -28,-160!', 0.9), '#c08c48', { lift: 6, edge: 0.8 }),
);

/** Bracken around 0, its fronds some 200 long. */
export function bracken(seed: number, colour: Colour): Piece {
  const dice = new Dice(seed);
  // Outermost fronds first, then inwards from side to side, so the upright one at 0 lies on top.
  return group(
    [-78, 76, -52, 50, -26, 24, 0].map((angle, i) => {
      const long = dice.roll(150, 220);
      const leaves = Array.from({ length: 11 }, (_, k) => {
        const part = (k + 1) / 12;
        // The square bends the row of leaves along `spine`: halfway up both are 0.08 of `long` to
        // the side, and at the tip it would be 0.32. Change the two together, or the leaves come
        // off the stalk.
        const [x, y] = [part * part * long * 0.32, -part * long];
        const wide = (1 - part) * 62 + 9;
        return (
          ribbon(`${x},${y} ${x - wide},${y - wide * 0.3}`, '13 11 0') +
          ribbon(`${x},${y} ${x + wide},${y + wide * 0.12}`, '13 11 0')
        );
      });
      const spine = ribbon(`0,0 ${long * 0.08},${-long * 0.5} ${long * 0.32},${-long}`, '7 5 0');
      // Fronds with a negative angle are mirrored, so that those on the left droop to the left.
      return put(
        { turn: angle + dice.roll(-8, 8), stretch: angle < 0 ? -1 : 1 },
        sheet(spine + leaves.join(''), i % 2 ? colour : darker(colour, 0.14), { lift: 5, edge: 0.4 }),
      );
    }),
  );
}

/**
 * A white fawn that has lifted its head and looks to the right, 270 high, its feet on 0. Somebody has tied a green ribbon
 * round its neck.
 */
export const fawn = group(
  // The legs on the far side.
  sheet(
    ribbon('-66,-116 -92,-66 -76,-40 -84,2', '38 18 11 10') + ribbon('44,-110 62,-54 58,2', '24 13 10'),
    '#cfc8b2',
    {
      lift: 5,
    },
  ),
  sheet(cut('-88,-150! -116,-166 -124,-142 -100,-118!', 0.9), '#fffdf0', { lift: 4 }),
  sheet(
    cut(
      '-104,-124 -92,-154 -50,-164 0,-156 34,-166 52,-196 62,-224! 100,-208! 92,-168 84,-128 62,-100 20,-88 -30,-88 -62,-78 -94,-90',
      0.9,
    ),
    '#f6f1e0',
    { lift: 9, edge: 0.9 },
  ),
  print(cut('-98,-104! -40,-106 30,-108 76,-128! 62,-100 20,-88 -30,-88 -62,-78 -94,-90', 0.9), '#b9b8a8', 0.6),
  [-76, -50, -24, 2, 26, -62, -36, -10].map((x, i) => print(oval(x, i < 5 ? -146 : -130, 5, 4), '#dcc898')),
  sheet(
    ribbon('-78,-118 -58,-70 -80,-42 -64,4', '50 22 12 11') + ribbon('62,-116 46,-56 40,4', '32 15 11'),
    '#f6f1e0',
    { lift: 6, edge: 0.9 },
  ),
  print(cut('-70,-6! -58,-6! -56,5! -72,5!') + cut('34,-6! 46,-6! 48,5! 32,5!'), '#4a3a40'),
  sheet(ribbon('48,-182 72,-170 98,-176', '13'), '#5f9a4c', { lift: 4 }),
  sheet(cut('50,-180! 22,-196 20,-164!') + cut('50,-180! 44,-146 24,-140!'), '#6fae58', { lift: 4, edge: 0.7 }),
  // Both ears have heard something.
  sheet(cut('66,-244! 74,-290 98,-304! 104,-272 86,-240!', 0.9), '#d8cdb6', { lift: 4 }),
  sheet(
    cut('56,-226 62,-250 86,-258 108,-248 134,-228 152,-218 154,-204 140,-198 112,-200 88,-196 66,-204', 0.9),
    '#fbf7e8',
    { lift: 7, edge: 0.9 },
  ),
  print(cut('66,-204! 92,-208 120,-208 148,-206! 140,-198 112,-200 88,-196', 0.9), '#cfc8b4', 0.7),
  sheet(cut('70,-240! 34,-266 22,-296! 54,-290 80,-266 82,-246!', 0.9), '#efe7d2', { lift: 6, edge: 0.9 }),
  print(cut('70,-246! 44,-266 34,-284! 56,-278 74,-260!', 0.9), '#dfa99a'),
  print(oval(102, -229, 8, 9), '#2c2630'),
  print(oval(105, -232, 2.6), '#ffffff'),
  print(cut('144,-219 154,-217 155,-206 147,-207', 0.9), '#4a3a40'),
);
