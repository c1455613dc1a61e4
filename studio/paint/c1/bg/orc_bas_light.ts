/*
 * Paints the view straight up from the floor, with everything arranged around the one point UP.
 * Three rings of bookcases are turned about it, rays spread out from it, and flakes grow larger
 * the farther they are from it. The rings are listed from the smallest to the largest, so a nearer
 * storey covers the outer ends of the one above. Moving UP takes all of these along, but not the
 * onlooker, who is placed by hand.
 */
import { mix } from '../../kit/colour';
import { cut, oval, poly, rect } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { bookcase } from '../../kit/library';
import { dust, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// Flat on her back: the shelves lean together high above her, and the light has a shape.

const wood = '#7a4638';
const covers = ['#7a3344', '#8a5a3a', '#5f3a48', '#6a4066', '#a3803f', '#744a36', '#8f4438', '#4c5570'] as const;
const UP = { x: 980, y: 300 };

/** Storeys of shelves that stand around her, the highest the smallest, drawing together above her. */
const leaning = [
  [0.34, 300, 15],
  [0.6, 430, 13],
  [1.05, 660, 11],
].map(([scale, away, count], storey) =>
  Array.from({ length: count! }, (_, i) => {
    // Beyond the even share of the circle, each storey is turned by 13 more and the cases by 0, 3
    // or 6, so that no joints line up.
    const turn = (i / count!) * 360 + storey * 13 + (i % 3) * 3;
    // Both width and distance are divided by the scale that put applies afterwards. In the first
    // ring a case is about 451 wide here and 153 in the picture, 1.22 times its share of the
    // circle, so neighbours overlap at the inner edge.
    const wide = (2 * Math.PI * away! * 1.22) / count! / scale!;
    return put(
      { x: UP.x, y: UP.y, turn, scale: scale! },
      bookcase(
        70 + i + storey * 20,
        { x: -wide / 2, y: away! / scale! + (i % 2) * 16, width: wide, height: storey === 2 ? 800 : 500 },
        mix(wood, '#5a3048', (i % 3) * 0.12),
        covers,
      ),
    );
  }),
);

const rays = () => {
  const dice = new Dice(8);
  return Array.from({ length: 26 }, (_, i) => {
    // The rays are spaced evenly and then shifted a little; those that overlap add up to a
    // brighter streak.
    const angle = (i / 26) * Math.PI * 2 + dice.roll(-0.1, 0.1);
    const [wide, far] = [dice.roll(0.02, 0.075), dice.roll(620, 1250)];
    // wide is half the ray's angle, since a tip is set on either side of the middle.
    const tip = (turn: number) => [UP.x + Math.cos(turn) * far, UP.y + Math.sin(turn) * far] as const;
    return print(poly([[UP.x, UP.y], tip(angle - wide), tip(angle + wide)]), '#ffe9bd', dice.roll(0.05, 0.13));
  });
};

/** What came out of the walls sinks down on her. */
const flakes = () => {
  const dice = new Dice(21);
  return group(
    Array.from({ length: 90 }, () => {
      // The power pushes flakes outward: the lowest roll, 0.15, becomes about 0.27, which leaves
      // the middle of the light open.
      const [angle, away] = [dice.roll(0, 6.3), dice.roll(0.15, 1) ** 0.7];
      // The shape is about 20 wide at scale 1, so size divided by 10 makes a flake roughly twice
      // size across, from under 5 to 34.
      const size = 2 + away * away * dice.roll(4, 15);
      return put(
        {
          x: UP.x + Math.cos(angle) * away * 1050,
          y: UP.y + Math.sin(angle) * away * 720,
          turn: dice.roll(0, 180),
          scale: size / 10,
        },
        sheet(cut('-10,0! -3,-6 9,-3! 4,6 -6,5', 0.6), mix('#e8c48a', '#fff4dc', dice.roll()), { lift: 3, edge: 0.6 }),
      );
    }),
  );
};

/** Somebody looks down from the highest gallery, ears first. */
const onlooker = group(
  sheet(cut('-62,44! -58,0 -46,-32! -54,-86! -18,-58 18,-58! 54,-86! 46,-32! 58,0 62,44!', 0.7), '#a8602c', {
    lift: 9,
    edge: 0.5,
  }),
  print(cut('-45,-40! -47,-70! -24,-54!') + cut('45,-40! 47,-70! 24,-54!'), '#6a3026'),
  pen('M-11-55v20M0-57v25M11-55v20M-52-4l16 3M52-4l-16 3', '#6a3020', 7),
  [-22, 22].map((x) => [print(oval(x, -14, 12, 10), '#ffdc4a'), print(oval(x, -14, 3, 8.5), '#2a1020')]),
  print(cut('-7,6! 7,6! 0,14!'), '#5a2420'),
  [-46, 46].map((x) =>
    sheet(cut(`${x - 20},52! ${x - 19},28 ${x},18 ${x + 19},28 ${x + 20},52!`), '#c07838', { lift: 8 }),
  ),
);

/**
 * The onlooker sits about 300 from UP, on the inner edge of the highest ring, turned so that the
 * ears point to the middle.
 */
export const orc_bas_light = backdrop({
  dark: '#6a4e70',
  bloom: 0.8,
  stage: [
    print(rect(-20, -20, 1960, 1140), '#2a1730'),
    print(oval(UP.x, UP.y, 360), '#f2b468'),
    glow(UP.x, UP.y, 400, '#fff0c8', 1),
    leaning,
    glow(UP.x, UP.y + 30, 700, '#ffd48a', 0.85, 560),
    glow(UP.x, UP.y + 30, 400, '#fff4d8', 1, 360),
    rays(),
    lamp(UP.x, UP.y + 40, 1500, '#ffdca4', 1),
    flakes(),
    put({ x: 1252, y: 172, turn: -122, scale: 0.9 }, onlooker),
    dust(12, UP.x, UP.y + 120, 620, 140, '#fff4dc'),
  ],
});
