import { thin } from '../../kit/colour';
import { type Point, poly } from '../../kit/cut';
import { sheer } from '../../kit/cutout';
import { Dice } from '../../kit/dice';
import { pen, print } from '../../kit/sheet';

// One looks out of the stone: its facets stand round whatever there is to see.

const dice = new Dice(17);
const tones = ['#6a1c94', '#8a2cb0', '#a442cc', '#4c1478', '#b45cd8'];
const centre: Point = [960, 470];

/** Points on a ring around the middle, wider than high, a little out of line. */
const ring = (count: number, rx: number, ry: number, shift: number): Point[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = ((i + shift) / count) * Math.PI * 2;
    const out = dice.roll(0.94, 1.06);
    return [centre[0] + Math.cos(angle) * rx * out, centre[1] + Math.sin(angle) * ry * out];
  });
const [inner, middle, outer] = [ring(14, 800, 420, 0), ring(14, 960, 540, 0.5), ring(14, 1500, 1000, 0)];

const facets = inner.flatMap((point, i) => {
  const next = (i + 1) % inner.length;
  return [
    [[point, inner[next]!, middle[i]!], 0.16],
    [[middle[i]!, inner[next]!, middle[next]!], 0.3],
    [[middle[i]!, middle[next]!, outer[next]!], 0.44],
    [[middle[i]!, outer[next]!, outer[i]!], 0.5],
  ] as [Point[], number][];
});

export const amu_overlay = sheer(
  [
    facets.map(([corners, strength]) => [
      print(poly(corners), thin(dice.pick(tones), strength * dice.roll(0.7, 1.15))),
      pen(poly(corners), '#f0c8ff', 2, strength * 0.9),
    ]),
  ],
  { width: 1920, height: 1080 },
);
