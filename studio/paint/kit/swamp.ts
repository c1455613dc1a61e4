import { type Colour, darker, lighter, mix } from './colour';
import { cut, poly, ribbon } from './cut';
import { Dice } from './dice';
import { type Pass, type Piece, type Pieces, draw, group, pen, print, sheet, within } from './sheet';
import { trunk, trunkCut } from './wood';

// Black water with a green skin on it, and what stands and lies in it.

/** A flat lump of weed on the water, soft at its edge. */
function pad(dice: Dice, x: number, y: number, rx: number, ry: number): string {
  const count = Math.max(9, Math.round(rx / ry) * 3);
  const edge = Array.from({ length: count }, (_, i) => {
    const [angle, out] = [((i + dice.roll(-0.25, 0.25)) / count) * Math.PI * 2, dice.roll(0.72, 1.12)];
    return `${x + Math.cos(angle) * rx * (out * 0.3 + 0.7)},${y + Math.sin(angle) * ry * out}`;
  });
  return cut(edge.join(' '), 1);
}

/** Still water from `y` down: black where the skin of weed is torn, and `shine` where the sun at `sunX` lies in it. */
export function mire(
  seed: number,
  y: number,
  sunX: number,
  tones: { water: Colour; weed: Colour; shine: Colour },
): Piece {
  const dice = new Dice(seed);
  const { water, weed: skin, shine } = tones;
  const pieces: Piece[] = [
    print(`M-20 ${y}H1940V1100H-20Z`, { colours: [mix(water, shine, 0.55), mix(water, skin, 0.2), water, water] }),
  ];
  for (let top = y + 8, high = 9, row = 0; top < 1130; top += high * 1.55, high *= 1.24, row++) {
    for (let i = 0; i < 5; i++) {
      const [x, long] = [sunX + dice.roll(-1, 1) * (30 + row * 14), high * dice.roll(2, 5)];
      const at = top - high * dice.roll(0.2, 0.9);
      pieces.push(
        print(ribbon(`${x - long},${at} ${x},${at + 1} ${x + long},${at}`, `0 ${high * 0.34} 0`), shine, 0.9),
      );
    }
    for (let x = -80 - dice.roll(0, high * 14); x < 1990;) {
      const long = high * dice.roll(3, 13);
      const tone = dice.roll() < 0.4 ? lighter(skin, dice.roll(0.05, 0.16)) : darker(skin, dice.roll(0, 0.16));
      pieces.push(
        sheet(pad(dice, x + long, top + dice.roll(-0.2, 0.3) * high, long, high * dice.roll(0.5, 0.8)), tone, {
          lift: Math.min(7, 2 + row * 0.6),
          edge: 0.5,
        }),
      );
      x += long * 2 + high * dice.roll(-1, 7);
      if (dice.roll() < 0.7)
        pieces.push(
          sheet(pad(dice, x - high, top + high * 0.3, high * dice.roll(0.4, 1), high * 0.24), tone, { lift: 2 }),
        );
    }
  }
  return group(pieces);
}

/** Reeds and bulrushes standing on `y`, up to `height` high. */
export function reeds(
  seed: number,
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
  count: number,
  colour: Colour,
  lean = 0.1,
): Piece {
  const dice = new Dice(seed);
  return group(
    Array.from({ length: count }, (_, i) => {
      const foot = x + ((i + dice.roll()) / count) * width;
      const [high, way] = [height * dice.roll(0.5, 1), height * (lean + dice.roll(-0.16, 0.16))];
      const thick = 5 + height * 0.022;
      const tone = dice.roll() < 0.5 ? colour : dice.roll() < 0.5 ? lighter(colour, 0.14) : darker(colour, 0.16);
      const [tipX, tipY] = [foot + way, y - high];
      const blade = ribbon(
        `${foot},${y + 6} ${foot + way * 0.3},${y - high * 0.55} ${tipX},${tipY}`,
        `${thick} ${thick * 0.8} 0`,
      );
      if (dice.roll() > 0.28) return sheet(blade, tone, { lift: 5, edge: 0.4 });
      return group(
        sheet(
          ribbon(`${foot},${y + 6} ${foot + way * 0.3},${y - high * 0.55} ${tipX},${tipY}`, `${thick * 0.5}`),
          tone,
          { lift: 4 },
        ),
        sheet(
          ribbon(
            `${tipX - way * 0.12},${tipY + high * 0.2} ${tipX - way * 0.02},${tipY + high * 0.04}`,
            `${thick * 1.2} ${thick * 1.6} ${thick * 1.2}`,
          ),
          '#6e4a30',
          { lift: 5, edge: 0.5 },
        ),
      );
    }),
  );
}

interface Hollow {
  x: number;
  y: number;
  wide: number;
  colour: Colour;
  lean?: number;
  /** Where the hole is, and half its size. */
  hole: [x: number, y: number, rx: number, ry: number];
}

/** A dead trunk with a hole that one sees through, its lips grown thick. */
export function holedTrunk(seed: number, { hole: [x, y, rx, ry], ...tree }: Hollow): Piece {
  const around = (size: number) =>
    `${[
      [0.1, -1.05],
      [0.72, -0.72],
      [1, 0.02],
      [0.74, 0.7],
      [0.06, 1.04],
      [-0.66, 0.76],
      [-1, 0.1],
      [-0.78, -0.66],
    ]
      .map(([u, v]) => `${x + u! * rx * size},${y + v! * ry * size}`)
      .join(' ')}`;
  // Points that run the other way round leave a hole.
  const back = (size: number) => around(size).split(' ').toReversed().join(' ');
  const gap = cut(around(1), 0.95);
  return group(
    within(trunkCut(tree) + gap, trunk(seed, tree)),
    [1.46, 1.3, 1.15].map((size, i) =>
      sheet(
        cut(around(size), 0.95) + cut(back(1), 0.95),
        i === 1 ? darker(tree.colour, 0.14) : lighter(tree.colour, i * 0.08),
        {
          lift: 7,
          edge: 0.6,
        },
      ),
    ),
  );
}

const yew = '#9a5c30';

/** Half a longbow, 330 long, standing on 0 where it broke; its string hangs down. */
export const halfBow = group(
  pen('M50 -322Q66 -200 40 -120T74 0', '#efe3c6', 3.5),
  sheet(`${ribbon('0,0 -12,-90 -4,-200 44,-318', '25 25 19 8')}${poly('-13,2 -9,20 -3,6 2,26 6,4 11,14 13,0')}`, yew, {
    lift: 8,
    edge: 0.7,
  }),
  print(ribbon('-5,-20 -15,-90 -8,-196 40,-306', '4 7 6 2'), lighter(yew, 0.45), 0.8),
  sheet(ribbon('-3,-34 -9,-86', '29 28'), '#5a3424', { lift: 3 }),
  sheet(ribbon('38,-296 52,-336', '11 5'), '#efe0c0', { lift: 4, edge: 0.8 }),
);

/** Weed that closes over the foot of something in the water: flat lumps from `x` to `to` on `y`. */
export function weed(seed: number, x: number, to: number, y: number, high: number, colour: Colour): Piece {
  const dice = new Dice(seed);
  const lumps: Piece[] = [];
  for (let at = x; at < to; at += high * dice.roll(2.4, 4.4))
    lumps.push(
      sheet(
        pad(dice, at, y + dice.roll(-0.2, 0.5) * high, high * dice.roll(2, 4), high * dice.roll(0.5, 0.8)),
        dice.roll() < 0.5 ? colour : lighter(colour, 0.12),
        {
          lift: 4,
          edge: 0.4,
        },
      ),
    );
  return group(lumps);
}

/** Pieces in other colours than their own: `tone` says which. */
export function retoned(tone: (colour: Colour) => Colour, ...pieces: Pieces[]): Piece {
  const swap = (svg: string) => svg.replace(/(?<=")#[\da-f]{6}(?=")/gi, tone);
  return (pass: Pass) => {
    if (pass.kind !== 'colour') return draw(pass, pieces);
    const before = pass.defs;
    pass.defs = '';
    const inside = swap(draw(pass, pieces));
    pass.defs = before + swap(pass.defs);
    return inside;
  };
}
