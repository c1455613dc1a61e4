/*
 * Paints a leaning, half-ruined round tower in a swamp, once in full colour and once drained. A
 * Plane turns a position across and down the wall into a bowed point; outlines, masonry, shading
 * and merlons are placed through such planes, so they bend together. Most pieces are built once at
 * load and shared by both pictures. swamp stacks the scene from back to front and hands its fade
 * function on to tower, while the watcher's window and its lamp stay outside fade.
 */
import { type Colour, darker, lighter } from '../../kit/colour';
import { type Point, cut, oval, poly } from '../../kit/cut';
import { type Plane, masonry } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { beards, frog, greenAir, rushes } from '../../kit/fen';
import { foliage } from '../../kit/garden';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { drained } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';
import { water } from '../../kit/water';

// Nobody has been on watch here for a few hundred years. So one is told.

const stone = '#a3a691';
const moss = '#8e9446';
const mud = '#8d8350';
const pool = '#5f6a4c';

/** A round wall around x = 0 from `top` to `low`, as wide as it is at both ends; `bow` is how far its courses bend. */
const round =
  ([topHalf, top]: Point, [lowHalf, low]: Point, bow: [number, number]): Plane =>
  (across, down) => {
    // Equal steps across are equal steps of angle, from -90° at 0 to 90° at 1, so stones crowd
    // together towards the sides: at 0.25 the sine is about -0.71, not -0.5.
    const angle = (across - 0.5) * Math.PI;
    const half = topHalf + (lowHalf - topHalf) * down;
    // y grows downwards, so a positive bow lifts the middle of a course and a negative one lets it
    // sag, while the sides stay put because the cosine is 0 there. For wall, the middle of the top
    // edge lies at -500 - 30 = -530, that of the bottom at 20 + 12 = 32.
    return [half * Math.sin(angle), top + (low - top) * down - (bow[0] + (bow[1] - bow[0]) * down) * Math.cos(angle)];
  };
const outline = (on: Plane): string => {
  const across = Array.from({ length: 13 }, (_, i) => i / 12);
  // The bottom edge is walked backwards to close one loop of 26 points; walked the same way as the
  // top, the shape would cross itself.
  return poly([...across.map((u) => on(u, 0)), ...across.toReversed().map((u) => on(u, 1))]);
};

const wall = round([152, -500], [196, 20], [30, -12]);
/**
 * Its lower edge lies 18 below the top of wall, at the sides (-482 against -500) and in the middle
 * (-512 against -530), so no gap opens between the two.
 */
const crown = round([184, -566], [178, -482], [36, 30]);

const shade = (on: Plane) => {
  const strip = (from: number, to: number) =>
    poly([...[0, 0.25, 0.5, 0.75, 1].map((v) => on(from, v)), ...[1, 0.75, 0.5, 0.25, 0].map((v) => on(to, v))]);
  // Each strip runs on to the right edge, so they overlap: at 0.6 across one lies on the wall, at
  // 0.9 all four do, and the shadow deepens in steps.
  return [
    [0.56, 0.16],
    [0.66, 0.2],
    [0.76, 0.22],
    [0.86, 0.24],
  ].map(([from, dark]) => print(strip(from!, 1), '#2c3430', dark));
};

/** An arrow slit around 0, `wide` by `high`, in a frame of long stones. */
const slit = (wide: number, high: number, ...inside: Pieces[]) => {
  const [w, h] = [wide / 2, high / 2];
  // The tip rises above half the height by a quarter of the width: 24 by 104 gives w = 12 and h =
  // 52, shoulders at -40 and the tip at -58. The side stones reach in to 0.9 w, so the hole has to
  // be printed after them to cover their ends.
  const hole = cut(`${-w},${h}! ${-w},${-h + w}! 0,${-h - w * 0.5} ${w},${-h + w}! ${w},${h}!`, 0.9);
  return group(
    [-1, 1].map((side) =>
      [-0.68, 0, 0.68].map((part, i) =>
        sheet(
          poly([
            [side * w * 0.9, part * h - h * 0.32],
            [side * (w + (i === 1 ? 17 : 26)), part * h - h * 0.3],
            [side * (w + (i === 1 ? 17 : 26)), part * h + h * 0.3],
            [side * w * 0.9, part * h + h * 0.32],
          ]),
          side < 0 ? lighter(stone, 0.14) : darker(stone, 0.12),
          { lift: 6, edge: 0.6 },
        ),
      ),
    ),
    sheet(
      poly([
        [-w - 22, -h + 2],
        [-w - 12, -h - 24],
        [w + 12, -h - 24],
        [w + 22, -h + 2],
      ]),
      lighter(stone, 0.08),
      {
        lift: 7,
        edge: 0.7,
      },
    ),
    print(hole, '#252b2a'),
    within(hole, inside),
    sheet(
      poly([
        [-w - 30, h - 2],
        [w + 30, h - 2],
        [w + 24, h + 17],
        [-w - 24, h + 17],
      ]),
      lighter(stone, 0.16),
      {
        lift: 8,
        edge: 0.8,
      },
    ),
  );
};

/** Whoever it is has heard them from afar, and has a small lamp, and no wish to be heard. */
const watcher = group(
  print('M-40-130H40V130H-40Z', { colours: ['#5c3a22', '#a8642c', '#f2a444'] }),
  glow(-14, 64, 80, '#ffe0a0', 0.8),
  sheet(cut('44,120! -8,120! -12,50 4,28! -10,6 -14,-30 4,-62 44,-70!', 0.9), '#3a2a30', { lift: 6, edge: 0.9 }),
  sheet(cut('30,120! -17,120! -18,66 -8,52 10,60!', 0.9), '#54404a', { lift: 5, edge: 0.9 }),
  print(cut('44,26! 10,24 -5,2 -4,-24 12,-42 44,-46!', 0.9), '#1f151c'),
  print(cut('44,22! 14,16 2,0 3,-18 16,-30 44,-32!', 0.9), '#d9ae8c'),
  print(cut('2,-8! 10,-17 21,-8! 10,-1', 0.9), '#fffdf0'),
  print(oval(9, -8.5, 4.4), '#1c1020'),
  pen('M2-18L22-21', '#2a1834', 4),
);
/**
 * Put at y 70, half the height of the watcher's slit, they rest on its sill. They are kept apart
 * from watcher because within would cut them off at the foot of the hole.
 */
const fingers = [-17, -6, 5].map((x, i) =>
  sheet(
    cut(
      `${x - 4},-12! ${x - 4},-16 ${x + 3},-16 ${x + 4},-12! ${x + 4},${8 + (i % 2) * 3} ${x - 4},${8 + (i % 2) * 3}`,
      0.9,
    ),
    '#e6bd9c',
    {
      lift: 4,
      edge: 0.8,
    },
  ),
);

/**
 * One Dice serves all merlons in turn, so a roll added or removed shifts the ones after it.
 */
const dice = new Dice(4);
/**
 * The wide step from 0.41 to 0.74 is the gap in the crown; the merlon after it is a stump 24 high
 * and takes no roll for its height.
 */
const merlons = [0.07, 0.24, 0.41, 0.74, 0.91].map((across, i) => {
  const [x, y] = crown(across, 0);
  // The cosine narrows merlons that turn away from us, but not below 0.45: at 0.41 across half is
  // about 28, at 0.07 it is 13 instead of 6.
  const half = 29 * Math.max(0.45, Math.cos((across - 0.5) * Math.PI));
  const high = i === 3 ? 24 : dice.roll(52, 62);
  return group(
    sheet(
      poly([
        [x - half, y + 8],
        [x - half, y - high + dice.roll(-6, 6)],
        [x + half * 0.3, y - high - dice.roll(0, 8)],
        [x + half, y - high + dice.roll(0, 14)],
        [x + half, y + 8],
      ]),
      across < 0.5 ? lighter(stone, 0.1) : darker(stone, 0.22),
      { lift: 9, edge: 0.7 },
    ),
  );
});
const patch = (seed: number, x: number, y: number, wide: number, high: number) =>
  sheet(foliage(seed, x, y, wide, high, 13), seed % 2 ? moss : darker(moss, 0.12), { lift: 4, edge: 0.4 });

const body = outline(wall);
const ring = outline(crown);
/** It stands on 0 and is 620 high. `fade` spares whoever looks out. */
const tower = (fade: (...pieces: Pieces[]) => Piece) =>
  group(
    fade(
      // Through the gap one sees the far side of the crown.
      sheet(poly('-150,-560 150,-560 140,-596 -140,-596'), darker(stone, 0.5), { lift: 3 }),
      sheet(body, darker(stone, 0.3), { lift: 24, edge: 0.6 }),
      masonry(7, wall, { colour: stone, rows: 15, long: 0.115, lift: 4 }),
      within(body, shade(wall)),
      within(
        body,
        // Where it began to give way.
        print(
          poly('-60,-500 -36,-440 -52,-396 -18,-330 -34,-280 -14,-238 -28,-276 -8,-332 -40,-396 -22,-442 -40,-500'),
          '#3c423a',
        ),
        patch(31, -150, 0, 130, 90),
        patch(32, -40, 20, 120, 60),
        patch(33, 110, 6, 150, 100),
        patch(34, -150, -300, 60, 60),
        patch(36, 70, -480, 110, 40),
      ),
      put({ x: -88, y: -330 }, slit(24, 104)),
      put({ x: -98, y: -140 }, slit(26, 100)),
      [-0.5, -0.3, -0.1, 0.1, 0.3, 0.5].map((part) => {
        // part + 0.5 runs from 0 to 1 along the crown's lower edge, so these blocks follow its
        // bow. The ring is laid on afterwards and covers their upper ends.
        const [x, y] = crown(part + 0.5, 1);
        return sheet(
          poly([
            [x - 13, y - 6],
            [x + 13, y - 6],
            [x + 7, y + 28],
            [x - 7, y + 28],
          ]),
          darker(stone, 0.16 + part * 0.3),
          {
            lift: 6,
            edge: 0.5,
          },
        );
      }),
      sheet(ring, darker(stone, 0.3), { lift: 16, edge: 0.7 }),
      masonry(9, crown, { colour: lighter(stone, 0.05), rows: 3, long: 0.13, lift: 4 }),
      within(ring, shade(crown)),
      merlons,
      patch(41, -120, -570, 70, 24),
      patch(42, 60, -606, 90, 22),
    ),
    put({ x: 66, y: -282, scale: 1.2 }, slit(42, 140, watcher), put({ x: 0, y: 70 }, fingers)),
  );

/**
 * greenAir and the large lamp both take this point, so sky and light move together.
 */
const sun: Point = [300, 250];
const lean = -8;
const trees = (colour: Colour, ...list: [seed: number, x: number, y: number, height: number, thick: number][]) =>
  list.map(([seed, x, y, height, thick]) =>
    sheet(bareTree(seed, { x, y, height, thick, lean: seed % 2 ? 6 : -6, forks: 4, spread: 0.9 }), colour, {
      lift: 10,
      edge: 0.5,
    }),
  );

/**
 * fade is compared by identity, so drained itself has to be passed; a function wrapped around it
 * would get the dark value of the coloured picture. The tower stands between two fade groups, not
 * inside one, because it fades its own parts and must keep the watcher out.
 */
const swamp = (fade: (...pieces: Pieces[]) => Piece) =>
  backdrop({
    dark: fade === drained ? '#a6a6a6' : '#a8a88a',
    back: fade(greenAir(5, sun, 470)),
    stage: [
      fade(
        trees('#8c8f5c', [31, 140, 486, 640, 44], [39, 1800, 490, 700, 50]),
        sheet(ground(5, 474, 8), '#a09f50', { lift: 6, edge: 0.5 }),
        mist(470, 60, '#dcdc9c', 0.6),
        sheet(`M-60 520H1980V1200H-60Z`, pool, { lift: 4 }),
        water(6, 526, pool, '#f2efc0', 420),
        mist(530, 40, '#dcdc9c', 0.4),
        sheet(
          cut('1050,640! 1130,596 1270,576 1440,570 1640,584 1790,612 1900,650! 1600,690 1260,690', 0.9),
          '#8f9046',
          {
            lift: 10,
            edge: 0.7,
          },
        ),
      ),
      put({ x: 1460, y: 626, turn: lean, scale: 0.81 }, tower(fade)),
      fade(
        sheet(cut('1180,650! 1240,604 1330,622 1440,606 1560,626 1660,600 1740,650! 1460,700', 0.9), '#a09f50', {
          lift: 8,
          edge: 0.7,
        }),
        rushes(5, { x: 1170, y: 650, width: 200, height: 110 }, 18, '#8c9247'),
        rushes(6, { x: 1600, y: 660, width: 220, height: 130 }, 20, '#8c9247'),
        // Stones that came down, and lie as one would lay them to keep one's feet dry.
        [
          [1120, 660, 120],
          [960, 690, 150],
          [770, 730, 190],
          [540, 790, 240],
        ].map(([x, y, wide], i) =>
          put(
            { x, y, scale: wide! / 100 },
            print(oval(0, 8, 62, 12), darker(mud, 0.3), 0.6),
            sheet(poly('-48,6 -42,-14 -10,-22 34,-18 50,4 30,14 -30,14'), darker(stone, i % 2 ? 0.08 : 0), {
              lift: 8,
              edge: 0.7,
            }),
            print(poly('-42,-14 -10,-22 34,-18 20,-6 -24,-4'), lighter(stone, 0.25)),
          ),
        ),
        put({ x: 1256, y: 640, scale: 0.66 }, frog),
        rushes(8, { x: -40, y: 800, width: 400, height: 300 }, 24, '#75803a'),
        rushes(9, { x: 1620, y: 900, width: 340, height: 300 }, 20, '#75803a'),
        beards(3, -80, 360, 220, '#8d9450'),
        beards(4, 1700, 2010, 170, '#808848'),
        lamp(...sun, 1500, '#fbffdc', 1),
        lamp(1380, 330, 800, '#f0f4c4', 0.5),
        dust(4, 900, 330, 620, 60, '#fbffe0'),
      ),
      lamp(1500, 320, 190, '#ffc060', 0.5),
    ],
  });

export const swamp_tower = swamp(group);
/** The amulet has no use for green. It keeps the one thing that is warm. */
export const swamp_tower_amu = swamp(drained);
