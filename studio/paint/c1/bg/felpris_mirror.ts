/*
 * Paints a broken mirror in which every shard shows the same girl and room, each from a slightly
 * different place. The portrait is built once per shard, moved, turned or enlarged about a fixed
 * point, and then clipped to the shard's outline. A tint and a pale edge finish each piece of
 * glass. One shard gets a second picture on top, a figure at a gate, clipped to the same outline,
 * so that outline is written in two places and both must agree.
 */
import { mix } from '../../kit/colour';
import { cut, poly, rect, ribbon } from '../../kit/cut';
import { masonry, plane } from '../../kit/depth';
import { amulet, chain } from '../../kit/figure/jewels';
import { arch } from '../../kit/house';
import type { Mood } from '../../kit/figure/face';
import { arm } from '../../kit/figure/arm';
import { neck, standing } from '../../kit/figure/figure';
import { dust, glow, lamp } from '../../kit/light';
import { brightsFace, brightsHair } from '../../kit/people/bright';
import { amused, rose } from '../../kit/people/rose';
import { hook, pincers } from '../../kit/prison';
import { backdrop } from '../../kit/scene';
import { type Pieces, flat, group, pen, print, put, sheet, within } from '../../kit/sheet';

// The first time that she sees herself since the scaffold. The glass has broken where she has.

const skin = '#f3e4da';
const black = '#140b14';

/**
 * All seven shards share this one expression, since the portrait reads it directly.
 */
const mood: Mood = {
  brows: [3, -3],
  lifted: 5,
  eyes: 0.95,
  squint: 0.15,
  gaze: [0.2, 0],
  smile: -0.1,
  skew: 0.6,
  wide: 0.94,
};

/** It runs all the way round, like the crack in a good cup. */
const throat = cut('-46,100! -40,128 -62,157 -124,196! 124,196! 66,156 46,128 46,90!', 0.7);
/**
 * Turns a list of points into one open line: '5,160 9,143' becomes 'M5,160L9,143'. Points need
 * exactly one space between them, because a double one would leave two L's in a row.
 */
const crack = (points: string, width: number) => pen(`M${points.replaceAll(' ', 'L')}`, black, width);
/**
 * Clipped to the throat, so the bruise and the jagged band can be drawn too wide and still end at
 * its edges. The bruise lies lowest, then the band; the cracks begin on the band and run up or
 * down from it.
 */
const scar = within(
  throat,
  print(ribbon('-70,146 -20,157 14,158 76,144', '26 30 30 26'), mix(skin, '#6a3a6a', 0.5), 0.35),
  print(
    poly(
      '-72,140 -50,143 -37,150 -28,146 -17,156 -6,151 5,158 17,152 27,155 35,147 48,148 74,138 74,148 50,159 38,156 30,166 16,162 4,170 -8,162 -20,168 -31,157 -39,161 -52,154 -72,151',
    ),
    black,
  ),
  crack('-30,152 -36,136 -31,124', 3),
  crack('-19,164 -24,178 -17,190', 3.4),
  crack('5,160 9,143 4,132', 2.6),
  crack('16,160 22,176 17,186 23,194', 3),
  crack('36,150 39,136 34,126', 2.6),
  crack('50,156 60,168 74,172', 2.6),
);

/**
 * Painted from back to front: the hair has to be under neck and clothes, and the scar over the
 * neck. The two chains meet at 4,200, where the amulet covers the join. Extra pieces would land on
 * top of the face.
 */
const girl = (...more: Pieces[]) =>
  group(
    brightsHair,
    sheet(cut('-112,212! 112,212! 100,290 0,330 -100,290'), skin, { lift: 0 }),
    neck(skin, 300, 0.92),
    // Whatever she wears, it is dark and too large for her.
    sheet(
      cut(
        '-138,206! -104,226 -60,280 0,302 66,280 112,222 142,208! 196,236 232,300 262,430 290,760! -290,760! -262,430 -230,300 -190,232',
        0.8,
      ),
      '#4a3a3a',
      { lift: 10, edge: 0.5 },
    ),
    sheet(
      cut(
        '-138,206! -104,226 -60,280 0,302 66,280 112,222 142,208! 152,222! 120,244 74,302 0,326 -70,302 -114,248 -150,222!',
        0.8,
      ),
      '#66504a',
      { lift: 5, edge: 0.5 },
    ),
    ['-150,240 -176,330 -150,480', '-70,310 -86,390 -40,500', '76,310 100,390 70,500', '170,246 186,340 150,500'].map(
      (fold) => sheet(ribbon(fold, '0 20 16 0'), '#33262a', { lift: 4, edge: 0.1 }),
    ),
    scar,
    chain('-78,172 -40,192 -4,200', '#d8a044', 5),
    chain('90,170 46,192 4,200', '#b88838', 5),
    put({ x: 0, y: 196, scale: 0.62 }, amulet()),
    brightsFace(mood, { skin, lips: '#c4756c' }),
    more,
  );

/** What hangs behind her: the rest of the room. */
const room = group(
  print(rect(0, -500, 2000, 2000), { colours: ['#42547a', '#33436a', '#1c2440', '#131830'] }),
  glow(640, 260, 460, '#ff9a50', 0.5),
  [
    [640, -150, 1.6, 3],
    [560, 112, 1.5, -4],
    [1250, -170, 1.6, 4],
    [1470, -120, 1.7, -4],
  ].map(([x, y, scale, turn]) => put({ x, y, scale, turn }, hook('#1a2136'))),
  [
    [500, -170, 1.6, -4],
    [1360, -160, 1.6, 2],
  ].map(([x, y, scale, turn]) => put({ x, y, scale, turn }, pincers('#1d2540'))),
);

/**
 * Read it from the inside: the point 950,330 is moved to the origin, the turn and scale happen
 * there, and then it is put back with the shift added. With x 262, y 44 and scale 2.1 that point
 * lands on 1212,374 and everything around it grows away from it. Room and girl sit in the same
 * group, so they never slide apart.
 */
const reflection = (shift: { x?: number; y?: number; turn?: number; scale?: number }) =>
  put(
    { x: 950 + (shift.x ?? 0), y: 330 + (shift.y ?? 0) },
    put(
      { turn: shift.turn, scale: shift.scale },
      put({ x: -950, y: -330 }, room, put({ x: 950, y: 300, scale: 1.3 }, girl())),
    ),
  );

/** And whoever has the keys waits behind her at the gate, with one hand on it. The other one is behind her back. */
const gate = group(
  sheet(arch(20, 400, 300, 620, 0.1), '#d8884a', { lift: 4, edge: 0.8 }),
  glow(10, -20, 230, '#ffd490', 0.7),
  sheet([-142, -116, -90].map((x) => rect(x, -240, 10, 640)).join('') + rect(-148, -120, 74, 11), '#1c2238', {
    lift: 6,
  }),
  put(
    { x: 14, y: -6, scale: 0.56 },
    standing(
      rose(
        [],
        arm('-134,214 -270,300 -214,66', 'hold', { skin: '#e6bd9f', sleeve: '#4c7690', covers: 0.92, thick: 0.9 }),
      ),
      amused,
    ),
  ),
);

/** Each shard shows her from where it hangs. */
const shards: [points: string, shift: Parameters<typeof reflection>[0], tint: number][] = [
  ['700,-30 1180,-30 1130,250 1172,420 1006,474 740,440 722,236', {}, 0],
  ['1180,-30 1520,-30 1512,232 1130,250', { x: 30, y: 34, turn: 4 }, 0.14],
  // Here she looks past herself.
  ['1130,250 1512,232 1508,524 1172,420', { x: 262, y: 44, turn: 6, scale: 2.1 }, 0.16],
  ['384,-30 700,-30 722,236 382,300', { x: -34, y: 26, turn: -5 }, 0.05],
  ['382,300 722,236 740,440 380,640', { x: -44, y: -28, turn: 7 }, 0.12],
  ['740,440 1006,474 1050,1100 378,1100 380,640', { x: -24, y: 12, turn: -2 }, 0.05],
  ['1006,474 1172,420 1508,524 1516,900 1040,960', { x: 14, y: 30, turn: 2.5 }, 0.1],
];

/**
 * Neighbouring shards share corners, such as 722,236, so a corner has to be moved in each outline
 * that names it. The near-black plate underneath stays bare below the last shard, where no glass
 * covers it. The pale outline comes after picture and tint, or they would hide its inner half.
 */
export const felpris_mirror = backdrop({
  dark: '#6a78a0',
  stage: [
    print(rect(-20, -20, 1960, 1120), '#4a4a56'),
    masonry(3, plane('-40,-60 1960,-60 1960,1120 -40,1120'), { colour: '#64646e', rows: 7, long: 0.16 }),
    sheet(poly('330,-40 1570,-40 1580,1120 320,1120'), '#4d3830', { lift: 30, edge: 0.6 }),
    print(poly('384,-40 1516,-40 1520,1120 378,1120'), '#0c0e16'),
    shards.map(([points, shift, tint]) => [
      sheet(poly(points), '#2a3450', { lift: 5, edge: 0.9 }),
      within(poly(points), flat(reflection(shift)), print(poly(points), '#8fb0d8', tint)),
      pen(poly(points), '#dcecff', 2.2, 0.75),
    ]),
    lamp(860, 260, 1000, '#ffe6cc', 1),
    lamp(250, 200, 700, '#ffb070', 0.5),
    within(poly('382,300 722,236 740,440 380,640'), put({ x: 560, y: 410, turn: 4 }, gate)),
    dust(5, 900, 300, 400, 40, '#fff0dc'),
  ],
});
