import { darker, lighter } from '../../kit/colour';
import { cut } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { type Figure, portrait } from '../../kit/figure/figure';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { brashTurned, gold, leather, looks, pelt } from '../../kit/people/brash';

// Sir Brash and the other one who does his talking.

const skin = '#c48c68';
const steel = '#aeb6c4';

/** Upright, its guard at 0: the grip is 190 long and hangs down. */
const hilt = group(
  sheet(cut('-12,0! -14,90 -11,176! 11,176! 14,90 12,0!'), '#5e3a34', { lift: 8 }),
  [18, 44, 70, 96, 122, 148].map((y) => pen(`M-12 ${y + 8}L12 ${y - 4}`, '#c09468', 4, 0.9)),
  sheet(cut('0,168! 26,184! 26,210! 0,228! -26,210! -26,184!', 0.4), gold, { lift: 7, edge: 0.9 }),
  print(cut('0,198! 26,184! 26,210! 0,228!'), darker(gold, 0.35), 0.7),
  sheet(cut('-112,-12! -30,-10! 0,-18! 30,-10! 112,-12! 112,12! 30,11! 0,20! -30,11! -112,12!', 0.3), gold, {
    lift: 9,
    edge: 0.9,
  }),
  print(cut('0,2! 112,2! 112,12! 30,11! 0,20!'), darker(gold, 0.35), 0.6),
);
/** 670 long, or `part` of that for whoever it points past. */
export function greatsword(part = 1) {
  const at = (x: number, y: number) => `${x},${y * part}!`;
  const edge = cut(
    `-30,-8! ${at(-29, -300)} ${at(-25, -560)} ${at(0, -670)} ${at(25, -560)} ${at(29, -300)} 30,-150! 24,-140! 30,-128! 30,-8!`,
    0.3,
  );
  return group(
    sheet(edge, steel, { lift: 18, edge: 0.9 }),
    within(
      edge,
      print(cut('0,0! 0,-670! 60,-670! 60,0!'), darker(steel, 0.36)),
      print(cut(`-8,-10! ${at(-7, -430)} ${at(0, -500)} ${at(7, -430)} 8,-10!`), darker(steel, 0.55)),
      print(cut('-40,-190! 0,-250! 0,-320! -40,-260!') + cut('-40,-350! 0,-410! 0,-430! -40,-370!'), '#ffffff', 0.6),
    ),
    hilt,
  );
}

/** A forearm of leather with a strap of gold, from the wrist at 0 down to the elbow. */
export function forearm() {
  return group(
    cloth(cut('-44,0! -62,90 -78,200 -92,330! 80,330! 74,200 60,90 44,0!', 0.7), lighter(leather, 0.06), {
      folds: ['-10,60 -30,170 -20,330', '40,90 44,190 60,320'],
      lights: ['-44,40 -60,150 -70,300'],
      shade: 0.3,
      edge: 0.7,
    }),
    sheet(cut('-50,-4! 0,6 50,-4! 56,34! 0,46 -56,34!', 0.6), darker(leather, 0.3), { lift: 6, edge: 0.7 }),
    sheet(cut('-71,150! 0,166 68,150! 70,166! 0,183 -73,166!', 0.6), gold, { lift: 4, edge: 0.8 }),
  );
}

/** Fur that has slid down to his elbow. */
const slid = pelt(5, -1, ['382,234 336,286 236,276', '396,292 342,346 232,334'], 1.1);

const clad = { skin, sleeve: lighter(leather, 0.06), thick: 1.4, covers: 0.86 };

/** Over his shoulder, and his hand is there already. */
const over = { y: -82, scale: 0.86 };
const reaching: Partial<Figure> = {
  behind: put({ x: -283, y: 0, turn: 158 }, put(over, greatsword())),
  before: group(
    arm('-322,330 -294,290 -256,54', 'hold', {
      ...clad,
      holds: put(over, hilt),
      lean: 158,
    }),
    slid,
  ),
};
/** Over one shoulder, in both hands, with its point still in sight: it has a long way to come down. */
const raised = group(
  put({ x: -226, y: 132, turn: -43, scale: 0.86 }, greatsword(0.71)),
  ['200,214 70,300 -98,246', '-330,350 -404,236 -226,206'].map((points) =>
    // Their fingers close over the grip.
    arm(points, 'hold', { ...clad, covers: 0.52, holds: group(), lean: -43 }),
  ),
);

export const brash_st_sword_notdrawn = portrait(brashTurned(looks.frown, { at: [736, 223], ...reaching }), {
  ...looks.frown.mood,
  gaze: [0.6, 0.1],
});
export const brash_st_sword = portrait(brashTurned(looks.frown, { at: [736, 233], before: raised }), {
  ...looks.frown.mood,
  gaze: [0.6, 0.1],
});
export const brash_st_sword_scowl = portrait(brashTurned(looks.scowl, { at: [736, 233], before: raised }), {
  ...looks.scowl.mood,
  gaze: [0.6, 0.1],
});
