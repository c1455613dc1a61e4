/*
 * Paints a layer of ice that grows in from the top and both sides and leaves the middle open, with
 * a moth shut in a block of its own. Each row spreads its splinters along one edge, and a single
 * Dice decides how they differ. The draws run on from row to row, so one more splinter, or another
 * order of rows, changes the ones after it.
 */
import { type Colour, thin } from '../../kit/colour';
import { cut, oval, poly, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { lamp } from '../../kit/light';
import { toplayer } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// Air that has stopped. A moth was on its way to the torch.

const ice = '#4a94c0';

/** A splinter from an edge of the picture towards its middle: clear at its tip. */
const splinter = (x: number, y: number, turn: number, long: number, wide: number, colour: Colour) => {
  // The root is at 0 and the tip points up until put turns it. With a width of 100 and a length of
  // 300 the tip is at 6,-300 and the left shoulder at -42,-165. The base lies 60 behind the root,
  // to push the blunt end out of the picture.
  const tip = [wide * 0.06, -long] as const;
  const [left, right] = [
    [-wide * 0.42, -long * 0.55],
    [wide * 0.34, -long * 0.42],
  ] as const;
  // The first colour belongs to the tip and has less than half the strength: 0.9 gives 0.405, 0.9,
  // 0.9. The two faces get different strengths, so that the ridge between them shows.
  const fade = (strength: number) => [thin(colour, strength * 0.45), thin(colour, strength), thin(colour, strength)];
  return put(
    { x, y, turn },
    print(poly([[-wide / 2, 60], left, tip, [wide * 0.02, 60]]), { colours: fade(0.62) }),
    print(poly([[wide * 0.02, 60], tip, right, [wide / 2, 60]]), { colours: fade(0.9) }),
    pen(`M${-wide / 2} 60L${left}L${tip}L${right}L${wide / 2} 60`, '#e8faff', 3, 0.85),
    pen(`M${tip}L${wide * 0.02} 60`, '#e8faff', 2, 0.5),
  );
};

const dice = new Dice(12);
const row = (count: number, at: (part: number) => readonly [x: number, y: number, turn: number], long: number) =>
  Array.from({ length: count }, (_, i) => {
    // Each splinter keeps to the middle of its own slot: the first of 13 lands between x 30 and
    // 118 on a width of 1920, so that neighbours never share a root.
    const [x, y, turn] = at((i + dice.roll(0.2, 0.8)) / count);
    const size = long * dice.roll(0.35, 1.2);
    return splinter(
      x,
      y,
      turn + dice.roll(-20, 20),
      size,
      size * dice.roll(0.3, 0.5),
      dice.pick([ice, '#2c6c9c', '#6cb4d4']),
    );
  });

/** The block around the moth. */
const BLOCK = poly('-150,-70 -60,-140 70,-136 150,-50 136,70 40,132 -84,120 -156,30');

/**
 * Side is -1 or 1 and only mirrors x, so both wings stay alike.
 */
const wing = (side: number) => [
  sheet(
    cut(`${side * 4},-8! ${side * 40},-66 ${side * 96},-84! ${side * 104},-44 ${side * 70},-4 ${side * 8},8!`, 0.9),
    '#e8b45c',
    {
      lift: 7,
      edge: 0.9,
    },
  ),
  sheet(cut(`${side * 6},2! ${side * 60},4 ${side * 78},38! ${side * 50},66 ${side * 20},44!`, 0.9), '#d0904a', {
    lift: 6,
    edge: 0.9,
  }),
  print(oval(side * 68, -46, 13), '#5a3430'),
  print(oval(side * 66, -48, 5), '#ffe8b0'),
];
const moth = group(
  wing(-1),
  wing(1),
  sheet(ribbon('0,-26 0,10 0,52', '14 18 6'), '#6a4438', { lift: 7, edge: 0.8 }),
  pen('M-4-28Q-18-50-30-54M4-28Q18-50 30-54', '#5a3430', 3.5),
);

/**
 * Block, moth, pale face, cracks: in this order the moth is inside the ice and not on it.
 */
export const frozen_barrier = toplayer({
  dark: '#ffffff',
  stage: [
    row(13, (part) => [part * 1920, -20, 180 + (part - 0.5) * 60], 210),
    row(8, (part) => [-20, part * 760, 90 - (part - 0.5) * 60], 430),
    row(8, (part) => [1940, part * 760, -90 + (part - 0.5) * 60], 430),
    // Where the cold meets, the air has cracked.
    pen('M330 300L420 336L452 420M420 336L520 318M1600 470L1500 440L1420 470M1500 440L1470 360', '#f4fdff', 3.5, 0.7),
    put(
      { x: 1560, y: 236 },
      print(BLOCK, thin('#3c88b4', 0.72)),
      put({ turn: -24, scale: 1.05 }, moth),
      print(poly('-60,-140 70,-136 20,-60 -96,-20 -150,-70'), '#c8f0ff', 0.4),
      pen(BLOCK, '#f0fcff', 4, 0.9),
      pen('M-150-70L-96-20L20-60L70-136M-96-20L-84 120M20-60L136 70', '#ffffff', 3, 0.6),
    ),
    lamp(960, 400, 1400),
  ],
});
