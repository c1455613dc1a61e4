/*
 * Paints a walled archway beside some shelves in three states: closed by a blue barrier, open on a
 * passage with a red lantern, and, through the speaking function, closed with something written on
 * it. The scene function sets up the shelves, cobbles, wall and sign once for all of them, and the
 * callers supply what is seen in the arch, the light it throws and what floats before it. The
 * outline of the arch holds this together, since it limits the view inside and also leaves the
 * opening in the wall.
 */
import type { Recipe } from '../../../order';
import { darker } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { fan } from '../../kit/gateway';
import { arch, archedWall, beam, planks, stones } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { runningDust, scrolls, sparks } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { cobbles } from '../../kit/town';

// Behind the shelves: a way that was meant to stay shut. Whoever leans on the wall beside it covers the reason.

const brick = '#56608c';
/**
 * The glow within the barrier and its sparks. The sparks keep this colour in the open scene too.
 */
const pale = '#dcefff';
/**
 * Added to the outline of the wall, it leaves the opening there; used on its own, it keeps the
 * inside within the arch. The frame stones, the fan of rays and most of the blue lights are placed
 * by the number 1226 and not derived from this path, so moving the arch means moving them as well.
 */
const way = arch(1226, 640, 560, 560, 0.1);

/** It would say enough, if anybody could see it. */
const sign = group(
  pen('M0-92L-64-8M0-92L60-12', '#3a2c30', 4),
  sheet(oval(0, -92, 7), '#2a2028', { lift: 6 }),
  planks(3, poly('-86,-14 82,-20 88,122 -80,128'), '#8f6a4c', { from: -20, to: 130, width: 46, lying: true }),
  // Somebody's whole hand, in paint that is not dry yet.
  put(
    { x: 2, y: 100, scale: 0.72 },
    print(cut('-30,0! -34,-40 -30,-66! 30,-62! 36,-34 26,0! 0,8', 0.7), '#b0242c'),
    [
      [-24, -64, -38, -132, 17],
      [-7, -68, -11, -150, 18],
      [11, -68, 17, -146, 17],
      [27, -60, 42, -122, 15],
      [-28, -24, -66, -72, 18],
    ].map(([x, y, tipX, tipY, wide]) =>
      print(
        ribbon(
          `${x},${y! + 6} ${(x! + tipX!) / 2},${(y! + tipY!) / 2} ${tipX},${tipY}`,
          `${wide} ${wide} ${wide! * 0.8}`,
        ) + oval(tipX!, tipY!, wide! * 0.42),
        '#b0242c',
      ),
    ),
    pen('M-20 0v42M2 4v64M18 0v30', '#b0242c', 8),
  ),
);

/**
 * The candle colour is laid down first, and the two sets of planks leave 20 units free between
 * them, from 232 to 252 at the top and from 226 to 246 at the foot. That slit is the leaking
 * light. Another strip stays open on the right, up to 540, where the wall begins.
 */
const library = group(
  // The backs of the shelves, and the candlelight that leaks between them.
  print(rect(-20, -20, 560, 700), '#f0b870'),
  planks(7, poly('-20,-20 232,-20 226,690 -20,690'), '#6b4238', { from: -20, to: 240, width: 64 }),
  planks(8, poly('252,-20 506,-20 512,684 246,690'), '#744a3c', { from: 240, to: 520, width: 58 }),
  [120, 420].map((y) => beam(-20, y, 512, y + 6, 26, '#5a3530', 8)),
);

/**
 * The stones are held to the same outline as the sheet beneath, so none of them crosses the
 * opening. The side posts are blocks 65 high set every 68, which leaves joints of 3, and the last
 * one ends at 655, just below the top of the cobbles at 650.
 */
const walls = group(
  sheet(`M540-20V660H1940V-20Z${way}`, darker(brick, 0.3), { lift: 14 }),
  within(`M540-20V660H1940V-20Z${way}`, stones(15, { x: 540, y: -20, width: 1400, height: 690 }, brick, 58, 4)),
  Array.from({ length: 13 }, (_, i) => {
    // Thirteen stones have twelve steps between them, hence the 12. The first stands at 1.01 pi,
    // just above the left end of the curve, the seventh at 1.5 pi, which is the top because y
    // grows downwards, and the last at 1.99 pi.
    const angle = Math.PI * (1.01 + (i * 0.98) / 12);
    const [x, y] = [1226 + Math.cos(angle) * 312, 378 + Math.sin(angle) * 322];
    // The extra 90 degrees keep the narrow end of each stone towards the middle of the arch. At
    // the top 270 and 90 make 360, so the stone there, at 1226,56, stands upright.
    return put(
      { x, y, turn: (angle * 180) / Math.PI + 90 },
      sheet(poly('-41,-32 41,-32 33,32 -33,32'), i % 2 ? '#7e6880' : '#8a738a', { lift: 10 }),
    );
  }),
  [-1, 1].map((side) =>
    [0, 1, 2, 3].map((i) =>
      sheet(rect(1226 + side * 312 - 33, 386 + i * 68, 66, 65), i % 2 ? '#8a738a' : '#7e6880', { lift: 10 }),
    ),
  ),
  pen('M1890 80Q1760 120 1700 30M1900 160Q1740 190 1640 30M1840-10Q1800 90 1900 150', '#b8a8c0', 2, 0.35),
);

/** Red glass, 130 high. Somebody means to come back. */
const lantern = group(
  pen('M-24-108Q0-156 24-108', '#2a1018', 6),
  print(cut('-30,-14! -34,-60 -24,-92! 24,-92! 34,-60 30,-14!'), { colours: ['#e0402c', '#ff7a3c', '#d8381f'] }),
  print(cut('0,-20! -15,-38 -8,-62 2,-84! 14,-60 16,-36!'), '#ffe09a'),
  pen('M-31-14L-25-92M31-14L25-92M-11-12L-9-92M11-12L9-92', '#2a1018', 4),
  sheet(cut('-40,-90! -22,-112 22,-112 40,-90!', 0.6), '#4a2028', { lift: 5, edge: 0.9 }),
  sheet(cut('-40,0! -36,-18! 36,-18! 40,0!'), '#4a2028', { lift: 5, edge: 0.9 }),
);

/** What lies beyond: walls that close in, and at their end a light that nobody lit today. */
const passage = group(
  print(rect(880, 0, 700, 700), '#0b0710'),
  print(rect(1080, 280, 250, 300), { colours: ['#2a0c18', '#6a1c20', '#a83a28'] }),
  glow(1204, 470, 190, '#ff5a30', 0.9),
  put({ x: 1204, y: 536 }, lantern),
  sheet(rect(1120, 534, 170, 30), '#3a1a24', { lift: 6, edge: 0.8 }),
  [0, 1, 2].map((i) => {
    // Counts from the far wall to the near one, because each later wall is painted over the one
    // before. The sizes grow from 190 and 260 to 410 and 452, while the darkening falls from 0.45
    // to 0.11, so the passage gets darker with distance. The x creeps from 1204 to 1220, which
    // bends the way slightly towards the lantern.
    const wall = archedWall(1204 + i * 8, 560 + i * 28, 190 + i * 110, 260 + i * 96, 0.12);
    return [
      sheet(wall, darker('#6a4a5c', 0.45 - i * 0.17), { lift: 18, edge: 0.4 }),
      within(
        wall,
        stones(30 + i, { x: 880, y: 40, width: 700, height: 620 }, darker('#7a566a', 0.5 - i * 0.17), 30 + i * 9, 3),
      ),
    ];
  }),
);

/**
 * Strength does nothing but choose the dark tone: above 0.5 the deeper one, at 0.5 or below the
 * lighter one. The view inside has to come before the walls, whose frame stones cover its edge.
 * The last argument may be left out, and then nothing floats before the arch.
 */
const scene = (inside: Pieces, light: Pieces, strength: number, before: Pieces = []) =>
  backdrop({
    dark: strength > 0.5 ? '#5a5078' : '#86769c',
    stage: [
      within(way, inside),
      library,
      cobbles(6, 650, '#6a5670'),
      walls,
      put({ x: 742, y: 300, turn: -5 }, sign),
      light,
      lamp(500, 300, 460, '#ffc07a', 0.9),
      glow(538, 320, 120, '#ffc07a', 0.35, 420),
      before,
      dust(9, 1000, 400, 460, 60, '#e0ecff'),
    ],
    front: [
      sheet(cut('-20,-20! 70,-20! 96,400 60,1100! -20,1100!', 0.4), '#150d1c'),
      sheet(cut('1850,-20! 1940,-20! 1940,1100! 1800,1100! 1822,600', 0.4), '#150d1c'),
    ],
  });

/**
 * Ordered from dark to light, and the slices rely on that: the first two colour the deeper
 * scrolls, and leaving out the first gives the brighter ones in front and on the floor.
 */
const blues = ['#2c50a8', '#4674d0', '#6f9cf0', '#a4c6ff'] as const;
/**
 * Larger than the arch on purpose of its shape, as the scene trims it. The dark scrolls fill the
 * full height, a second glow softens them, and the bright ones are kept to the lower part, from y
 * 420 down.
 */
const filled: Pieces = [
  print(rect(880, 0, 700, 700), { colours: ['#14235a', '#2a4ea8', '#3a66c4'] }),
  glow(1226, 330, 330, pale, 0.8),
  scrolls(5, { x: 930, y: 40, width: 600, height: 620 }, blues.slice(0, 2), 150),
  glow(1226, 340, 300, pale, 0.45),
  scrolls(9, { x: 930, y: 420, width: 600, height: 240 }, blues.slice(1), 120),
];
/**
 * Passed as the light, so it isn't trimmed to the arch and can fall on wall and floor. The rays
 * alone have a border of their own, which ends at 660 and leaves out the opening, so they stay on
 * the wall and don't wash over what is seen inside.
 */
const shining: Pieces = [
  within(`M-20-20V660H1940V-20Z${way}`, fan(6, 1226, 400, 1150, '#a8ccff', 0.8)),
  lamp(1226, 370, 1200, '#c4dcff', 1),
  lamp(1226, 400, 640, '#d8e6ff', 0.8),
  fallOfLight(poly('950,652 1502,652 1800,1100 640,1100'), '#c4dcff', 0.5),
  scrolls(14, { x: 900, y: 610, width: 640, height: 90 }, blues.slice(1), 78),
  glow(1226, 650, 480, blues[2], 0.4, 90),
];

/** The barrier, dimmed where it has something to say. */
export function speaking(written: Pieces): Recipe {
  // The blue veil at 0.62 goes over the scrolls and under the writing, so only the scrolls are
  // dimmed. What is passed in uses the coordinates of the whole picture and is cut off at the edge
  // of the arch. No sparks are given here, so none drift across the words.
  return scene([filled, print(way, '#0c1a52', 0.62), written], shining, 1);
}

export const orc_bas_barrier = scene(filled, shining, 1, sparks(4, 1226, 650, 620, 420, pale));
/**
 * Both lamps stand at 1204, over the lantern, and not at the 1226 of the arch; move the lantern
 * and they have to go with it. The scrolls left on the floor are in two dull blues of their own,
 * so they don't change with the barrier's colours.
 */
export const orc_bas_barrier_gone = scene(
  passage,
  [
    lamp(1204, 480, 470, '#ff7048', 1),
    lamp(1204, 500, 240, '#ffb080', 0.8),
    scrolls(14, { x: 860, y: 620, width: 700, height: 60 }, ['#46507a', '#5f6a94'], 50),
  ],
  0,
  [
    sparks(4, 1226, 650, 560, 200, pale),
    runningDust(
      7,
      [
        [968, 190, 440],
        [1478, 180, 452],
        [1760, 120, 500],
        [640, 60, 560],
      ],
      '#e6c4f2',
    ),
  ],
);
