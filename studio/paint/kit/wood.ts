import { type Colour, darker, lighter } from './colour';
import { type Point, cut, oval, places, poly, ribbon } from './cut';
import { Dice } from './dice';
import { foliage } from './garden';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from './sheet';

// The woods north of the camp: old trunks, and bushes that look like something else.

/** Points along "x,y x,y", clockwise, with leaves up to `leaf` long between them: for `cut`. */
export function leafEdge(seed: number, line: string, leaf: number): string {
  const dice = new Dice(seed);
  const points = places(line);
  return points
    .slice(1)
    .flatMap(([bx, by], i) => {
      const [ax, ay] = points[i]!;
      const long = Math.hypot(bx - ax, by - ay);
      const [ux, uy] = [(bx - ax) / long, (by - ay) / long];
      const steps = Math.max(1, Math.round(long / (leaf * 1.2)));
      return Array.from({ length: steps }, (_, k) => {
        const [from, tip] = [(k / steps) * long, ((k + dice.roll(0.3, 0.9)) / steps) * long];
        const out = leaf * dice.roll(0.4, 1.1);
        return `${ax + ux * from},${ay + uy * from}! ${ax + ux * tip + uy * out},${ay + uy * tip - ux * out}!`;
      });
    })
    .join(' ');
}

interface Trunk {
  x: number;
  y: number;
  wide: number;
  colour: Colour;
  /** To the right, from its foot to the upper edge of the picture. */
  lean?: number;
}

/** The outline of a trunk that leaves the picture above. */
export function trunkCut({ x, y, wide, lean = 0 }: Omit<Trunk, 'colour'>): string {
  const [half, top] = [wide / 2, x + lean];
  return cut(
    `${top - half * 0.86},-60! ${(x + top) / 2 - half * 0.9},${y * 0.45} ${x - half},${y - wide * 0.9} ${x - half * 1.25},${y - wide * 0.3} ${x - half * 2.1},${y + wide * 0.08}! ${x - half * 0.7},${y - wide * 0.02} ${x - half * 0.1},${y + wide * 0.14}! ${x + half * 0.6},${y - wide * 0.03} ${x + half * 2},${y + wide * 0.06}! ${x + half * 1.2},${y - wide * 0.34} ${x + half},${y - wide * 0.9} ${(x + top) / 2 + half * 0.9},${y * 0.45} ${top + half * 0.86},-60!`,
    0.9,
  );
}

/** A trunk in strips of bark, lit from the left. */
export function trunk(seed: number, tree: Trunk): Piece {
  const { x, y, wide, colour, lean = 0 } = tree;
  const dice = new Dice(seed);
  const outline = trunkCut(tree);
  const count = Math.max(4, Math.round(wide / 22));
  const strips = Array.from({ length: count }, (_, i) => {
    const part = (i + 0.5) / count;
    const at = (low: number) => {
      const flare = 1 + Math.max(0, (low - (y - wide * 0.9)) / wide) ** 1.6 * 0.9;
      return x + lean * (1 - low / y) + (part - 0.5) * wide * flare;
    };
    const tone = part < 0.25 ? lighter(colour, 0.22) : part < 0.6 ? colour : darker(colour, 0.08 + part * 0.22);
    const pieces: Piece[] = [];
    for (let top = -60 - dice.roll(0, 140); top < y + 20;) {
      const end = top + dice.roll(110, 260);
      const middle = (top + end) / 2;
      pieces.push(
        sheet(
          ribbon(
            `${at(top)},${top} ${at(middle) + dice.roll(-3, 3)},${middle} ${at(end)},${end}`,
            `4 ${(wide / count) * 1.2} 5`,
          ),
          dice.roll() < 0.3 ? lighter(tone, 0.09) : tone,
          { lift: 5, edge: 0.35 },
        ),
      );
      top = end - 12;
    }
    return group(pieces);
  });
  return group(sheet(outline, darker(colour, 0.34), { lift: 20, edge: 0.6 }), within(outline, strips));
}

/** Clumps of leaves inside an outline, lit from above and the left: `tones` from the dark to the lit. */
export function leaves(
  seed: number,
  outline: string,
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
  tones: readonly [Colour, Colour, Colour],
  size = 60,
): Piece {
  const dice = new Dice(seed);
  const clumps = Array.from({ length: Math.round((width * height) / (size * size * 1.1)) }, () => [
    x + dice.roll() * width,
    y + dice.roll() * height,
  ]);
  return group(
    sheet(outline, tones[0], { lift: 14, edge: 0.3 }),
    within(
      outline,
      clumps
        .toSorted((a, b) => b[1]! - a[1]!)
        .map(([cx, cy], i) => {
          const lit = 1 - ((cx! - x) / width) * 0.45 - ((cy! - y) / height) * 0.75 + dice.roll(-0.2, 0.2);
          return sheet(
            foliage(seed * 40 + i, cx!, cy!, size * dice.roll(0.6, 1), size * dice.roll(0.45, 0.7), size * 0.24),
            lit > 0.5 ? tones[2] : lit > 0.12 ? tones[1] : tones[0],
            { lift: 5, edge: 0.2 },
          );
        }),
    ),
  );
}

/** Berries strewn over a place. */
export function berries(
  seed: number,
  x: number,
  y: number,
  rx: number,
  ry: number,
  count: number,
  colour: Colour,
): Piece {
  const dice = new Dice(seed);
  return group(
    Array.from({ length: count }, () => {
      const [angle, away] = [dice.roll(0, 6.3), Math.sqrt(dice.roll())];
      const [bx, by] = [x + Math.cos(angle) * away * rx, y + Math.sin(angle) * away * ry];
      return group(
        sheet(oval(bx, by, 6.5) + oval(bx + 12, by + 5, 5.5) + oval(bx + 3, by + 12, 5.5), colour, {
          lift: 3,
          edge: 0.7,
        }),
      );
    }),
  );
}

/** The outline of a bush that has ears: 500 wide and 470 high, standing on 0. */
export const beastCut = cut(
  `-246,10! ${leafEdge(3, '-246,0 -270,-60 -268,-150 -208,-206 -168,-262 -164,-330 -158,-452', 17)} -156,-474! ${leafEdge(4, '-150,-456 -112,-400 -66,-352 0,-336 62,-350 110,-398 152,-470', 15)} 160,-490! ${leafEdge(5, '158,-468 166,-330 172,-262 212,-206 274,-150 276,-60 248,0', 17)} 248,10!`,
  0.8,
);

/** Two gaps in it, where a beast has its eyes. */
export const beastEyes =
  cut('-132,-266! -104,-264 -66,-236 -46,-206! -74,-206 -108,-226!', 0.9) +
  cut('134,-268! 106,-266 68,-238 48,-207! 76,-207 110,-228!', 0.9);

/** An apple, 40 across; `bitten` from the right. */
export function apple(colour: Colour, bitten = false): Piece {
  return group(
    sheet(
      bitten
        ? cut('0,-15 -12,-20 -22,-8 -19,10 -8,20 0,17 9,20! 14,10 6,6! 12,-2 6,-8! 14,-16! 8,-19', 0.9)
        : cut('0,-15 -12,-20 -22,-8 -19,10 -8,20 0,17 8,20 19,10 22,-8 12,-20', 0.9),
      colour,
      { lift: 5, edge: 0.8 },
    ),
    bitten && print(cut('9,20! 14,10 6,6! 12,-2 6,-8! 14,-16! 2,-10 -2,4 2,16', 0.9), '#f6e8b8'),
    print(oval(-11, -5, 4, 6), '#ffe0c0', 0.6),
    pen('M0-15Q1-24 6-27', '#5a3c28', 3.5),
    put({ x: 4, y: -23 }, print(cut('0,0! 10,-10 22,-8! 12,2', 0.9), '#7a9a48')),
  );
}

/** A rock that somebody set on end: a lit side, a dark side, and moss where it has stood longest. */
function menhir(seed: number, [x, y, wide, high, lean]: readonly number[], stone: Colour, moss: Colour): Piece {
  const dice = new Dice(seed);
  const at = (u: number, v: number): Point => [
    x! + (u + dice.roll(-0.05, 0.05)) * wide! + v * lean!,
    y! - (v + dice.roll(-0.035, 0.035)) * high!,
  ];
  const left = [at(-0.52, -0.02), at(-0.5, 0.34), at(-0.4, 0.7), at(-0.22, 0.93)];
  const right = [at(0.08, 1), at(0.3, 0.82), at(0.42, 0.45), at(0.52, -0.02)];
  const ridge = [at(-0.02, 0.78), at(0.1, 0.42), at(0.04, -0.02)];
  const outline = poly([...left, ...right]);
  const [cx, cy] = at(dice.roll(-0.3, 0), dice.roll(0.3, 0.7));
  const way = dice.roll(-0.12, 0.12) * wide!;
  return group(
    sheet(outline, stone, { lift: 14, edge: 0.7 }),
    print(poly([left[2]!, left[3]!, right[0]!, ridge[0]!]), lighter(stone, 0.3)),
    print(poly([right[0]!, ...right.slice(1), ridge[2]!, ridge[1]!, ridge[0]!]), darker(stone, 0.27)),
    print(poly([right[1]!, right[2]!, ridge[1]!]), darker(stone, 0.14)),
    pen(
      `M${cx} ${cy}l${way} ${high! * 0.09}l${way * 0.2} ${high! * 0.07}l${way} ${high! * 0.04}`,
      darker(stone, 0.3),
      3,
      0.6,
    ),
    within(
      outline,
      sheet(
        foliage(seed, x! + dice.roll(-0.4, 0.4) * wide!, y! + 4, wide! * dice.roll(0.25, 0.5), high! * 0.14, 12),
        moss,
        { lift: 3 },
      ),
      dice.roll() < 0.6 &&
        sheet(foliage(seed + 9, x! + lean! - wide! * 0.1, y! - high!, wide! * 0.3, high! * 0.08, 11), moss, {
          lift: 3,
        }),
    ),
  );
}

/** The clearing where they spend the first night: rocks all round it, open towards us. The grass begins at 440. */
export function ringOfRocks(stone: Colour, moss: Colour): Piece {
  return group(
    [
      [905, 446, 96, 92, 6],
      [1050, 446, 120, 150, -8],
      [760, 452, 130, 186, 10],
      [1200, 454, 150, 118, 0],
      [1345, 466, 130, 262, -16],
      [600, 468, 160, 150, 0],
      [1500, 492, 220, 210, -10],
      [440, 496, 170, 330, 26],
      [1668, 540, 200, 420, -30],
      [262, 548, 250, 270, 10],
      [1880, 610, 300, 400, -10],
      [60, 620, 270, 520, 24],
    ].map((rock, i) => menhir(i + 3, rock, i % 3 ? stone : darker(stone, 0.08), moss)),
  );
}

interface Sleeper {
  blanket: Colour;
  hair: Colour;
  skin?: Colour;
  /** Drawn behind an upright head around 0 that is 70 high, and before it. */
  behind?: string;
  before: string;
  /** What else such a head shows: eyes at -14,0 and 15,0. */
  marks?: Pieces;
}

/** Somebody asleep on his side with his head to the left, a hand under his cheek: 400 long and 100 high, on 0. */
export function sleeper({ blanket, hair, skin = '#dba884', behind, before, marks }: Sleeper): Piece {
  return group(
    sheet(cut('-196,12! -204,-12 -176,-26 -110,-22 -74,12!', 0.9), lighter(blanket, 0.1), { lift: 6, edge: 0.7 }),
    put(
      { x: -132, y: -46, turn: -66 },
      behind && sheet(cut(behind, 0.9), hair, { lift: 5, edge: 0.6 }),
      sheet(cut('-26,-24 0,-36 26,-24 28,4 16,28 0,36 -16,28 -28,4', 0.9), skin, { lift: 4, edge: 0.8 }),
      sheet(cut('-4,-2! 4,-2! 8,12 0,16 -8,12', 0.9), lighter(skin, 0.12), { lift: 2, edge: 0.7 }),
      pen('M-20-2q6 6 12 1M9-1q6 5 12 0M-6 23q6 3 12 0', '#4a2c34', 3.4),
      marks,
      sheet(cut(before, 0.9), hair, { lift: 5, edge: 0.7 }),
    ),
    // Nobody takes off his boots out here.
    [0, 14].map((x) =>
      sheet(
        cut(`${x + 160},12! ${x + 172},-24 ${x + 178},-46! ${x + 194},-48 ${x + 200},-30 ${x + 196},12!`, 0.8),
        '#6a4c44',
        {
          lift: 5,
          edge: 0.8,
        },
      ),
    ),
    // Shoulder, waist, hip and knees.
    sheet(
      cut(
        '-100,12! -108,-24 -94,-70! -66,-98 -34,-92! 0,-58 22,-54! 46,-84 82,-86 104,-70! 138,-38 176,-30! 180,12!',
        0.8,
      ),
      blanket,
      { lift: 13, edge: 0.9 },
    ),
    print(cut('-60,12! -34,-20 14,-18! 50,-38 86,-34! 120,-12 177,-14! 180,12!', 0.8), darker(blanket, 0.3), 0.7),
    pen('M-30-88Q-8-50-22-12M18-54Q26-34 14-16M30-64Q60-56 84-36M104-70Q112-44 98-26', darker(blanket, 0.35), 4, 0.7),
    sheet(ribbon('-62,-52 -90,-22 -116,-14', '26 22 16'), lighter(blanket, 0.16), { lift: 6, edge: 0.8 }),
    sheet(cut('-110,-26! -134,-22 -148,-10 -136,-2 -112,-4!', 0.9), skin, { lift: 4, edge: 0.8 }),
  );
}
