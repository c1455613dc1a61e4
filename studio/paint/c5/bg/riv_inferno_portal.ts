/*
 * Paints the parlour with its gate as an eye, once asleep and once awake. `parlour` builds the
 * room and takes the state of the gate, what is seen inside it, and the lights, which it lays on
 * last. Everything about the eye is measured from `gate`: the ring of flesh in `socket`, the stone
 * gate itself, and the lids that `lids` draws for a given opening. Moving or resizing `gate`
 * carries those along, but the mat on the floor and the curtains have places of their own.
 */
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { boards, plane } from '../../kit/depth';
import { damask } from '../../kit/drapery';
import { FLESH, LILY, PARLOUR, bud, fold } from '../../kit/flesh';
import { glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { WATER, ripples, stoneGate } from '../../kit/stone_gate';

// The back door of the parlour is an eye, and it sleeps. Somebody has come in out of the rain.

const gate = { x: 960, y: 372, radius: 216 };

/** What the ring sits in: the wall has a socket there. */
const socket = [
  [1.98, '#7c2434', 0],
  [1.8, darker(FLESH, 0.14), 0.4],
  [1.64, '#e4705a', 0.9],
].map(([wide, tone, turn]) => {
  // Fifteen points, 24 degrees apart, joined into one outline for `cut`.
  const rim = Array.from({ length: 15 }, (_, i) => {
    const angle = (i / 15) * Math.PI * 2 + Number(turn);
    // The radius swells and shrinks by up to 5 percent. For the first point of the largest ring
    // the sine is 0, so it is 216 * 1.98, about 428, and the point lands at 1422,372 after the
    // widening by 1.08. Much more wave would push the rings through each other: 1.98 * 0.95 is
    // already about 1.8 * 1.05.
    const far = gate.radius * Number(wide) * (1 + 0.05 * Math.sin(i * 2.4 + Number(turn) * 5));
    return `${gate.x + Math.cos(angle) * far * 1.08},${gate.y + Math.sin(angle) * far}`;
  }).join(' ');
  // The rings come largest first, so each smaller one leaves only a rim of the one before.
  return sheet(cut(rim, 1), `${tone}`, { lift: 13, edge: 0.7 });
});

/** `open` 0 is asleep: the lids meet below the middle. */
const lids = (open: number) => {
  const { radius: r } = gate;
  // Asleep, both values are 66 and the two lids share one curve. At 1 the upper goes to -182 and
  // the lower to 190.
  const [top, low] = [66 - open * 248, 66 + open * 124];
  // The minus signs written before `r` are plain text, so `r` must stay positive. The lower lid
  // repeats the same two corners, and they have to agree or the eye would gape at its ends.
  const upper = `-${r + 20},${40 - open * 40}! -${r * 0.5},${top - 14} 0,${top + 4} ${r * 0.5},${top - 14} ${r + 20},${40 - open * 40}!`;
  return put(
    { x: gate.x, y: gate.y },
    sheet(
      cut(
        `-${r + 20},${40 - open * 40}! -${r * 0.5},${low - 14} 0,${low + 4} ${r * 0.5},${low - 14} ${r + 20},${40 - open * 40}! ${r + 40},${r + 60}! -${r + 40},${r + 60}!`,
        0.9,
      ),
      darker(FLESH, open ? 0.16 : 0.62),
      { lift: 8, edge: 0.8 },
    ),
    [-0.78, -0.52, -0.26, 0, 0.26, 0.52, 0.78].map((at) => {
      // The roots follow the curve of the upper lid. Asleep, the middle lash is at 62 and the
      // outermost at about 41, higher; awake, they are at -186 and about -149, lower.
      const [x, y] = [at * r, top - 4 - at * at * (open ? -60 : 34)];
      return sheet(cut(`${x - 15},${y - 14}! ${x + at * 34},${y + 54}! ${x + 15},${y - 14}!`, 0.7), '#fff4d8', {
        lift: 7,
        edge: 0.9,
      });
    }),
    sheet(cut(`${upper} ${r + 40},-${r + 60}! -${r + 40},-${r + 60}!`, 0.9), '#ec7860', { lift: 14, edge: 0.8 }),
    !open && [
      print(ribbon('-150,-70 -70,-112 10,-122 96,-104', '0 9 10 0'), '#ffe4cc', 0.8),
      pen('M-168-8Q-90-60 0-62T170-8M-130-48Q-60-90 20-92', '#8c2434', 6, 0.6),
    ],
  );
};

/** It has been raining, wherever she was. */
const umbrellas = group(
  print(cut('-96,6 -40,-6 60,-4 120,8 70,24 -50,24', 0.9), '#8cc4c8', 0.55),
  sheet(ribbon('-16,-150 -34,-300', '11 9'), '#8a5a38', { lift: 8, edge: 0.8 }),
  sheet(ribbon('-34,-296 -40,-336 -66,-338 -70,-312', '12 14 13 11'), '#e0a850', { lift: 8, edge: 0.9 }),
  sheet(cut('-34,-100! -44,-180 -30,-262! -10,-262! 20,-190 14,-100!', 0.7), '#2c8c90', { lift: 9, edge: 0.8 }),
  pen('M-24-256L-16-104M-30-240L-34-110', '#1c5c68', 5),
  sheet(cut('-52,-140! 52,-140! 44,0! -44,0!', 0.3), '#d8a04c', { lift: 14, edge: 0.8 }),
  print(rect(-50, -124, 99, 10), '#8a5830'),
  print(rect(-45, -24, 90, 9), '#8a5830'),
  print(oval(0, -140, 51, 7), '#4a2418'),
);

const parlour = (awake: boolean, inside: Pieces, light: Pieces) =>
  backdrop({
    dark: awake ? '#584a74' : '#8c5c68',
    stage: [
      damask({ x: -20, y: -20, width: 1960, height: 700 }, lighter(PARLOUR, 0.04), LILY, 150),
      boards(7, plane('-100,668 2020,668 2900,1130 -980,1130'), { colour: '#7c4438', rows: 7, long: 0.2 }),
      sheet(rect(-20, 640, 1960, 34), '#5c2c2c', { lift: 8, edge: 0.5 }),
      socket,
      stoneGate({ ...gate, awake }, inside),
      sheet(poly('720,742 1200,742 1290,860 630,860'), '#b8843c', { lift: 6, edge: 0.7 }),
      pen('M742 758H1180L1248 842H674Z', '#6c3c28', 7),
      put({ x: 1478, y: 730, scale: 1.1 }, umbrellas),
      fold(8, '230,-40 250,80 150,210 190,380 110,560 170,800 260,1120', -1),
      fold(9, '1690,-40 1640,70 1760,190 1730,380 1820,560 1780,800 1700,1120', 1),
      put({ x: 452, y: -20 }, bud(190, 520)),
      light,
    ],
  });

/**
 * The oval takes places on the picture, and `lids` moves itself to the gate, so neither is wrapped
 * in a `put` here.
 */
export const riv_inferno_portal = parlour(
  false,
  [print(oval(gate.x, gate.y, gate.radius + 9), '#8c2c38'), lids(0)],
  [lamp(900, 330, 760, '#fff0dc', 1), lamp(900, 330, 420, '#fff0dc', 0.6), lamp(1480, 600, 330, '#ffe0c0', 0.6)],
);

/**
 * `ripples` is drawn around 0 and needs the `put` to reach the gate. The lids follow it, so they
 * lie over the water.
 */
export const riv_inferno_portal_a = parlour(
  true,
  [put({ x: gate.x, y: gate.y }, ripples(gate.radius, [10, 20], 0.7)), lids(1)],
  [
    glow(gate.x, gate.y, 300, '#ffffff', 0.2),
    glow(gate.x, gate.y, 860, WATER, 0.5),
    lamp(gate.x, gate.y, 1500, '#b4fff0', 1),
  ],
);
