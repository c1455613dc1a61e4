import { cut, oval, poly, ribbon } from '../kit/cut';
import { cutout, sheer } from '../kit/cutout';
import { Dice } from '../kit/dice';
import { glow } from '../kit/light';
import { wheelSigns } from '../kit/portal_signs';
import { type Piece, group, pen, print, put, sheet, within } from '../kit/sheet';
import { signs } from '../kit/signs';

// Demon letters lie on a ribbon that repeats itself sideways: what leaves it on the right comes in on the left.

const [WIDE, HIGH] = [1200, 480];

/** A torn edge along `y` from left to right that ends as it began. */
function torn(seed: number, y: number): string {
  const dice = new Dice(seed);
  const heights = Array.from({ length: 12 }, () => y + dice.roll(-9, 9));
  return Array.from({ length: 15 }, (_, i) => `${(i - 1) * 100},${heights[(i + 11) % 12]}`).join(' ');
}
const strip = (seed: number, top: number, low: number) =>
  poly(
    `${torn(seed, top)} ${torn(seed + 1, low)
      .split(' ')
      .toReversed()
      .join(' ')}`,
  );

export const ana_bg = cutout(
  [
    sheet(strip(3, 12, HIGH - 12), '#7a3a3c', { lift: 4, edge: 0.5 }),
    sheet(strip(5, 30, HIGH - 30), { colours: ['#3a2140', '#1d1026'] }, { lift: 6, edge: 0.45 }),
    signs.map((sign, i) =>
      put({ x: 75 + i * 150, y: i % 2 ? 150 : 338, scale: 1.2, turn: i * 7 - 20 }, print(sign, '#5a3450', 0.16)),
    ),
  ],
  { size: { width: WIDE, height: HIGH }, flat: true },
);

/** A stone of the portal's wheel, its sign glowing like a flame that is cold. */
const onWheel = (number: number) =>
  cutout(
    put(
      { x: 176, y: 180 },
      sheet(oval(0, 0, 156, 160), { colours: ['#46557c', '#222a4c'], to: [1, 1] }, { lift: 10, edge: 0.6 }),
      pen(oval(0, 0, 138, 142), '#161c38', 7, 0.7),
      put({ scale: 1.84 }, pen(wheelSigns[number - 1]!, '#10163a', 15), pen(wheelSigns[number - 1]!, '#cfe8ff', 8.5)),
    ),
    { size: { width: 352, height: 360 }, kept: 0.5, flat: true },
  );
export const portal_1 = onWheel(1);
export const portal_2 = onWheel(2);
export const portal_3 = onWheel(3);
export const portal_4 = onWheel(4);
export const portal_5 = onWheel(5);
export const portal_6 = onWheel(6);
export const portal_7 = onWheel(7);
export const portal_8 = onWheel(8);

/** A glass that finds things: dark behind, so that it is seen on every ground. */
function magnifier(isPressed: boolean): Piece {
  const [brass, deep] = isPressed ? ['#fff0c8', '#d8743c'] : ['#f2c47a', '#8a5632'];
  const lens = oval(0, 0, 84);
  return group(
    glow(0, 0, 190, isPressed ? '#ffb45a' : '#ffd9a0', isPressed ? 0.9 : 0.5),
    sheet(ribbon('66,66 146,146', '40 50'), deep, { lift: 10, edge: 0.5 }),
    sheet(ribbon('58,58 84,84', '26 30'), brass, { lift: 6, edge: 0.6 }),
    print(lens, isPressed ? '#ffcf8a' : '#2a1a3a', isPressed ? 0.65 : 0.42),
    within(lens, print(cut('-90,-20! 10,-96! 60,-80! -70,50!'), '#fff4dc', 0.28)),
    pen(lens, '#1c0f20', 38, 0.65),
    sheet(`${oval(0, 0, 98)}M-72 0a72 72 0 1 0 144 0a72 72 0 1 0 -144 0Z`, brass, { lift: 10, edge: 0.7 }),
  );
}
const glass = (isPressed: boolean) =>
  cutout(put({ x: 176, y: 176 }, magnifier(isPressed)), { size: { width: 400, height: 400 }, kept: 0.5 });
export const magnifying_glass = glass(false);
export const magnifying_glass_a = glass(true);

/**
 * The lantern's light while she looks around: so many thin sheets that nobody sees their edges, and the picture's own lie
 * in the dark. The lower edge stays clear, since a line of text lies below.
 */
export const exploration_overlay = sheer(
  Array.from({ length: 48 }, (_, layer) => {
    const i = layer / 5;
    const [left, top, right] = [8 + i * 14, 2 + i * 12, 952 - i * 14];
    const clear = cut(
      `${40 - i * 4},600! ${30 - i},500 ${left},400 ${left},${top + 110} ${left + 70 + i * 6},${top + 20} 480,${top} ${right - 70 - i * 6},${top + 20} ${right},${top + 110} ${right},400 ${910 + i * 3},500 ${905 + i * 3},600!`,
      1,
    );
    return print(`M-40-40V700H1000V-40Z${clear}`, '#120818', 0.021);
  }),
  { width: 960, height: 540 },
);
