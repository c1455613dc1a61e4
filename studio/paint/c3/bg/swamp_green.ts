/*
 * Paints a swamp around a tree with a hole in its trunk, and the rush through that swamp. The
 * still pictures share `sky`, `swamp` and `bushes`, either as they are or sent through `drained`,
 * and are lined up on `hole`: what lies there in `back` shows through the trunk in `stage`.
 * `swamp` also takes pieces of its own for one picture and sets them between the trunk and the
 * front reeds. The running picture is built separately around `end`, from streaks, smeared trunks,
 * a startled bird and a splash.
 */
import { mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { foliage } from '../../kit/garden';
import { glow, lamp, mist } from '../../kit/light';
import { drained } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { fishersRest } from '../../kit/people/fishers_rest';
import { halfBow, holedTrunk, mire, reeds, weed } from '../../kit/swamp';
import { bareTree } from '../../kit/trees';

// No way leads through it. Jasper is right about the hole: they have been past this tree before.

const hole = [500, 282] as const;
/**
 * Water and weed have the same colours as `day` in swamp_fish.ts, so a change here parts the two
 * places.
 */
const tones = { water: '#26322e', weed: '#8f9f42', shine: '#f4f6cc' };

/**
 * The far trees take their variety from the index: heights of 300, 360 and 420, and leans from -8
 * to 8 in steps of 4. Their feet at 446 disappear in the mist that is laid last.
 */
const sky = group(
  print(rect(0, 0, 1920, 1080), { colours: ['#7f9a72', '#b4c088', '#e2e2a8', '#c8cc90'], to: [0, 0.5] }),
  glow(...hole, 760, '#f4fac0', 0.5),
  sheet(
    [180, 330, 700, 860, 1010, 1130, 1290, 1420, 1600, 1760]
      .map((x, i) =>
        bareTree(i + 30, { x, y: 446, height: 300 + (i % 3) * 60, thick: 12, lean: (i % 5) * 4 - 8, forks: 4 }),
      )
      .join(''),
    '#aab784',
    { lift: 4 },
  ),
  mist(430, 90, '#e8e8b8', 0.75),
);

/**
 * The disc has a radius of 46 and sits 2 right of and 14 below the middle of a hole of 66 by 86,
 * so it shows whole: 46 + 14 is 60, less than 86. It belongs in `back`, since on the stage it
 * would lie on the bark instead of behind it.
 */
const sun = (fade: (...pieces: Pieces[]) => Piece) =>
  group(glow(...hole, 150, '#fbffd8', 0.5), fade(print(oval(hole[0] + 2, hole[1] + 14, 46), '#ffffff')));

/**
 * Runs from far to near, with mist before and after the water to soften its far edge. Tufts of
 * weed follow the two big trunks and cover their feet. `before` comes after the holed trunk but
 * ahead of the nearest reeds, so whatever is passed in stands among the plants. The lamps close
 * the list and light all of it.
 */
const swamp = (before: Pieces = []) =>
  group(
    sheet(
      [
        bareTree(52, { x: 236, y: 470, height: 460, thick: 26, lean: 9, forks: 5 }),
        bareTree(57, { x: 770, y: 466, height: 400, thick: 20, lean: -10, forks: 5 }),
      ].join(''),
      '#869868',
      { lift: 7 },
    ),
    mist(462, 50, '#dfe2ac', 0.6),
    mire(4, 456, hole[0], tones),
    mist(452, 40, '#e4e8b4', 0.75),
    sheet(bareTree(61, { x: 1716, y: 540, height: 760, thick: 62, lean: -7, forks: 5 }), '#66714e', {
      lift: 14,
      edge: 0.6,
    }),
    weed(3, 1616, 1836, 556, 10, '#93a446'),
    // Moss hangs from what is left of its boughs.
    sheet(
      ribbon('500,150 620,96 700,70 790,80 860,40', '70 48 30 18 0') + ribbon('700,76 740,30 744,-20', '18 12 6'),
      '#5f6a48',
      {
        lift: 12,
        edge: 0.6,
      },
    ),
    [
      [650, 92, 70],
      [700, 80, 120],
      [760, 84, 64],
      [800, 74, 90],
    ].map(([x, y, long]) =>
      sheet(ribbon(`${x},${y} ${x! + 5},${y! + long! * 0.6} ${x! - 3},${y! + long!}`, '16 13 0'), '#8a9a50', {
        lift: 5,
      }),
    ),
    holedTrunk(6, { x: 500, y: 540, wide: 236, colour: '#767a56', lean: -26, hole: [...hole, 66, 86] }),
    weed(5, 330, 700, 566, 11, '#93a446'),
    before,
    reeds(7, { x: 1600, y: 640, width: 330, height: 250 }, 26, '#7f9146', -0.1),
    reeds(8, { x: -20, y: 640, width: 240, height: 230 }, 20, '#7f9146', 0.1),
    weed(12, -40, 260, 644, 15, '#93a446'),
    weed(13, 1570, 1960, 644, 15, '#93a446'),
    lamp(...hole, 1100, '#fbffdc', 1),
    lamp(1100, 500, 1000, '#eef4c0', 0.7),
    lamp(1500, 900, 900, '#dfe8b0', 0.4),
  );

/**
 * Two clumps rooted near the lower corners, beyond the left and right edges, so that they frame
 * the picture without covering the tree.
 */
const bushes = sheet(foliage(25, -60, 1060, 330, 150, 50) + foliage(26, 1960, 1050, 330, 170, 50), '#3c4a34');
const dark = '#8c9c80';

/**
 * Passes nothing to `swamp`; the picture at the end of the file is this one with the bow, the
 * fisher and a few plants added.
 */
export const swamp_green = backdrop({ dark, back: [sky, sun(group)], stage: swamp(), front: bushes });

/** Where everything runs to when she runs. */
const end = [960, 350] as const;
/** Long thin sheets that fly past, as far from the middle as `near` to `far`. */
const streaks = (
  seed: number,
  count: number,
  near: number,
  far: number,
  wide: number,
  colours: readonly string[],
  from = 0,
  to = 1,
) => {
  // A single `Dice` serves all the streaks, and each takes its angle, distances, width and colour
  // from it in turn.
  const dice = new Dice(seed);
  return Array.from({ length: count }, (_, i) => {
    // `from` and `to` are parts of a full turn, and each streak gets its own slice, so they can't
    // all bunch on one side. With 0.01, 0.49 and 40 streaks, number 20 starts its slice at 0.25, a
    // quarter turn. As y grows downwards that is straight down, and the whole range stays below
    // `end`.
    const angle = (from + ((i + dice.roll()) / count) * (to - from)) * Math.PI * 2;
    // With 200 and 1300 a streak begins between 160 and 300 from the middle and ends between 1040
    // and 1690.
    const [a, b] = [near * dice.roll(0.8, 1.5), far * dice.roll(0.8, 1.3)];
    // Sideways distances are stretched by 1.3, because the picture is wider than it is high.
    const at = (out: number) => `${end[0] + Math.cos(angle) * out * 1.3},${end[1] + Math.sin(angle) * out}`;
    // From nothing at the inner end to 1.6 times `wide` at the outer one, 96 for a `wide` of 60:
    // this makes the streak seem to come closer.
    return sheet(
      ribbon(`${at(a)} ${at((a + b) / 2)} ${at(b)}`, `0 ${wide * dice.roll(0.4, 1)} ${wide * 1.6}`),
      dice.pick(colours),
      {
        lift: 5,
        edge: 0.4,
      },
    );
  });
};
/** The trees turn into one tree: each stands where it was, and where it is, and where it will be. */
const passing = (side: number, x: number, wide: number, colour: string) =>
  Array.from({ length: 7 }, (_, i) => {
    // Only the seventh trunk stands at `x`; the others lag towards the middle by 0.55 of a width
    // each. For 520 and 70 the first one is 231 short, at 289.
    const at = end[0] + side * (x + (i - 6) * wide * 0.55);
    // The lower points sink as `x` grows, so a trunk farther from the middle stands nearer to us:
    // its foot is at about 617 for 520 and at about 766 for 960.
    const trunk = ribbon(
      `${at + side * wide * 1.5},-60 ${at + side * wide * 0.2},240 ${at + side * wide * 0.1},${360 + x * 0.16} ${at + side * wide * 0.9},${440 + x * 0.34}`,
      `${wide * 1.1} ${wide} ${wide} ${wide * 1.9}`,
    );
    // The six copies grow from 0.07 to 0.32 in opacity and end here; the last trunk alone is solid
    // and gets weed.
    if (i < 6) return print(trunk, colour, 0.07 + i * 0.05);
    // `low` is 4 above the end of the trunk's line. The clip below starts at -100 and is `low +
    // 104` high, so it cuts at `low + 4`, exactly that end, and the weed laid on `low` hides the
    // cut.
    const [foot, low] = [at + side * wide * 0.9, 436 + x * 0.34];
    return group(
      within(rect(-100, -100, 2120, low + 104), sheet(trunk, colour, { lift: 16, edge: 0.6 })),
      weed(x, foot - wide * 1.7, foot + wide * 1.8, low, wide * 0.26, '#8f9f42'),
    );
  });

/** A wing from below, its shoulder on 0 and 640 long to the right. */
const wing = (dice: Dice) => {
  // The line of the arm: `part` 0 is the shoulder at 0,0 and 1 is the outer end at about 560,-172.
  // It climbs highest at roughly two thirds of the way.
  const bone = (part: number) => [part * 560, -150 * Math.sin(part * 2.3) - part * 60] as const;
  const quills = Array.from({ length: 17 }, (_, i) => {
    // Counts from the outer end inwards, from 1 to about 0.03, so each feather overlaps the one
    // farther out.
    const part = 1 - i / 16.5;
    const [x, y] = bone(part);
    // Fans the feathers out. At the outer end the angle is -0.3, slightly upwards, with a length
    // of about 280; at the shoulder it is about 1.6, almost straight down, with about 193.
    const [turn, long] = [0.15 + (1 - part) ** 0.8 * 1.5 - part * 0.45, (190 + part * 90) * dice.roll(0.94, 1.06)];
    const at = (out: number, bent = 0) =>
      `${x + Math.cos(turn + bent) * long * out},${y + Math.sin(turn + bent) * long * out}`;
    // The step of three keeps neighbours from having the same tone, and the last term darkens the
    // feathers towards the body.
    const tone = mix('#ffffff', '#a4b494', 0.1 + (i % 3) * 0.1 + (1 - part) * 0.32);
    return sheet(ribbon(`${x},${y} ${at(0.5, -0.05)} ${at(1, 0.06)}`, '30 46 44 8'), tone, { lift: 8, edge: 0.9 });
  });
  // Both rows of short feathers follow the arm along these six points; the wider, darker one lies
  // 26 lower and covers the roots of the quills.
  const cover = [0, 0.2, 0.4, 0.6, 0.8, 1].map((part) => bone(part).join(',')).join(' ');
  return group(
    quills,
    put({ y: 26 }, sheet(ribbon(cover, '120 104 84 64 44 14'), '#dfe6cc', { lift: 8, edge: 0.8 })),
    sheet(ribbon(cover, '60 50 44 38 30 10'), '#fdfdf2', { lift: 9, edge: 0.9 }),
  );
};

/** It stood in our way, and has just seen it. */
const startled = group(
  pen('M-20 90L-54 190L-30 290M-30 290l-34 22M-30 290l4 38M-30 290l30 20', '#3c4636', 13),
  pen('M24 90L66 170L60 262M60 262l-26 30M60 262l14 34M60 262l40 12', '#3c4636', 13),
  put({ x: 30, y: -10, turn: -7 }, wing(new Dice(3))),
  put({ x: -30, y: -10, turn: 4, stretch: -1 }, wing(new Dice(5))),
  sheet(ribbon('-10,40 74,-50 52,-120 -14,-150 -22,-206', '66 46 34 32 40'), '#ffffff', { lift: 12, edge: 0.9 }),
  sheet(cut('-62,-30 -70,50 -34,120 0,170! 34,120 70,50 62,-30 0,-66', 0.9), '#f8f8ea', { lift: 14, edge: 0.9 }),
  print(cut('0,170! 34,120 70,50 62,-30! 30,30 20,100', 0.9), '#b8c4a0', 0.7),
  sheet(poly('-40,-236 -190,-262 -46,-214'), '#f0a83c', { lift: 8, edge: 0.9 }),
  sheet(poly('-44,-212 -168,-186 -36,-196'), '#cc7c2c', { lift: 6 }),
  sheet(cut('-58,-214 -36,-250 4,-252 26,-226! 70,-250! 40,-210! 62,-200! 6,-184 -40,-188', 0.8), '#ffffff', {
    lift: 10,
    edge: 0.9,
  }),
  print(oval(-22, -224, 13), '#f4c83c'),
  print(oval(-24, -224, 6.5), '#22281e'),
);

/** The water goes up with it. */
const splash = (dice: Dice) =>
  Array.from({ length: 15 }, (_, i) => {
    // From -1 on the left to 1 on the right, with 0 for the eighth jet. The middle one rises
    // straight up and the others lean outwards.
    const way = (i - 7) / 7;
    // Before the roll the middle jet is 170 high and the outer ones 110, on feet between 710 and
    // 1210.
    const [x, long] = [960 + way * 250, (170 - Math.abs(way) * 60) * dice.roll(0.6, 1.2)];
    const tip = [x + way * 170, 590 - long] as const;
    // The drop flies on past the tip, 24 higher and up to 40 further out.
    return [
      sheet(
        ribbon(`${x},640 ${x + way * 60},${600 - long * 0.5} ${tip.join(',')}`, '46 22 0'),
        dice.pick(['#dcebc4', '#b4cc94', '#f4fae0']),
        { lift: 7, edge: 0.9 },
      ),
      sheet(oval(tip[0] + way * 40, tip[1] - 24, dice.roll(6, 15)), '#eef8d8', { lift: 8, edge: 1 }),
    ];
  });

/** She is faster than what she startles. */
export const swamp_green_b = backdrop({
  dark: '#96a488',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#53703f', '#7c9858', '#a4b86c', '#7c8c46', '#5c6c32'], to: [0, 0.75] }),
    glow(...end, 620, '#e4f4a8', 0.4, 400),
  ],
  stage: [
    streaks(4, 40, 200, 1300, 60, ['#7c8c3c', '#6a7c36', '#2c3a30', '#8c9c48', '#34443a'], 0.01, 0.49),
    passing(-1, 520, 70, '#5c6c48'),
    passing(1, 560, 76, '#5c6c48'),
    passing(1, 900, 150, '#3c4a34'),
    passing(-1, 960, 160, '#3c4a34'),
    splash(new Dice(8)),
    put({ x: 960, y: 392, scale: 0.98, turn: -4 }, startled),
    lamp(...end, 1200, '#fbffdc', 1),
    lamp(960, 900, 1100, '#eef4c0', 0.5),
  ],
});

/** Only the hole has kept its colour, and something looks out of it. */
export const swamp_amu = backdrop({
  dark: '#8c8c90',
  back: [
    drained(sky),
    glow(...hole, 260, '#c8f03c', 0.9),
    print(oval(...hole, 90, 110), '#b8e63a'),
    print(
      cut(
        `${hole[0]},${hole[1] - 74}! ${hole[0] + 17},${hole[1]} ${hole[0]},${hole[1] + 74}! ${hole[0] - 17},${hole[1]}`,
        0.9,
      ),
      '#26320c',
    ),
  ],
  stage: [drained(swamp()), glow(...hole, 240, '#b4e82c', 0.5)],
  front: drained(bushes),
});

/** Somebody has turned him over. */
export const swamp_green_fish = backdrop({
  dark,
  back: [sky, sun(group)],
  stage: swamp([
    put({ x: 700, y: 584, turn: -12, scale: 0.9 }, halfBow),
    reeds(11, { x: 620, y: 604, width: 190, height: 170 }, 14, '#8a9c4a', 0.14),
    fishersRest,
    weed(10, 1300, 1560, 618, 10, '#93a446'),
  ]),
  front: bushes,
});
