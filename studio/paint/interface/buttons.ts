/*
 * Cuts the paper plates that words stand on, in pairs of equal size: one raised at rest and one
 * flat in the `lit` colours. `plate` lays down the sheet, shades it, draws a double line inside
 * its edge and adds the rivets. `rivets` is declared below `plate`, which works because the first
 * call comes later still; an export moved above it would fail on load.
 */
import type { Recipe } from '../../order';
import { type Colour, darker, lighter } from '../kit/colour';
import { poly } from '../kit/cut';
import { cutout } from '../kit/cutout';
import { type Piece, group, pen, print, put, sheet, within } from '../kit/sheet';

// Plates of paper for words. The screens cut them in nine: the 40 pixels at each edge keep their shape and the middle is
// stretched to whatever the longest word needs, so nothing stands there.

interface Plate {
  width: number;
  height: number;
  colours: [top: Colour, bottom: Colour];
  /** Pressed plates lie flat. */
  flat?: boolean;
}

/** Drawn at twice its size. */
function plate({ width, height, colours, flat }: Plate): Recipe {
  // The right and lower ends of the paper, not its size: a plate of 800 by 190 is drawn on 1600 by
  // 380 and ends at 1576 and 350, which leaves room for a flat one to shift by 4.
  const [w, h] = [width * 2 - 24, height * 2 - 30];
  const outline = (by: number) =>
    poly([
      [8 + by, 40],
      [30 + by * 0.6, 34 + by * 0.4],
      [38 + by * 0.4, 10 + by],
      [w * 0.5, 13 + by],
      [w - 30 - by * 0.4, 8 + by],
      [w - 24 - by * 0.6, 32 + by * 0.4],
      [w - by, 40],
      [w - 3 - by, h - 36],
      [w - 22 - by * 0.6, h - 30 - by * 0.4],
      [w - 32 - by * 0.4, h - by],
      [w * 0.5, h - 3 - by],
      [40 + by * 0.4, h - 2 - by],
      [32 + by * 0.6, h - 28 - by * 0.4],
      [10 + by, h - 36],
    ]);
  const [top, bottom] = colours;
  return cutout(
    put(
      flat ? { x: 4, y: 4 } : {},
      sheet(outline(0), { colours: [lighter(top, 0.08), bottom], to: [0.25, 1] }, { lift: flat ? 4 : 12, edge: 0.5 }),
      within(
        outline(0),
        print(outline(0), { colours: ['#ffd9a022', '#ffd9a000', '#12081800', '#12081844'], to: [1, 1] }),
      ),
      pen(outline(13), darker(bottom, 0.35), 3, 0.7),
      put({ x: 1.6, y: 1.6 }, pen(outline(13), lighter(top, 0.3), 2, 0.35)),
      rivets(w, h, lighter(top, 0.45)),
    ),
    { size: { width: width * 2, height: height * 2 }, kept: 0.5 },
  );
}

/**
 * The middle is stretched sideways, so rivets must keep to the outer 80 drawn pixels: the left one
 * ends at 31, the right one begins 47 before the edge.
 */
const rivets = (w: number, h: number, colour: Colour): Piece =>
  group(
    [
      [24, h / 2],
      [w - 16, h / 2],
    ].map(([x, y]) =>
      sheet(
        poly([
          [x - 7, y],
          [x, y - 7],
          [x + 7, y],
          [x, y + 7],
        ]),
        colour,
        { lift: 3, edge: 0.6 },
      ),
    ),
  );

const plum: [Colour, Colour] = ['#84495a', '#4b2841'];
const lit: [Colour, Colour] = ['#b8603c', '#70303a'];
export const button_299 = plate({ width: 800, height: 190, colours: plum });
export const button_299_a = plate({ width: 800, height: 190, colours: lit, flat: true });
export const chapters_button_single = plate({ width: 500, height: 170, colours: plum });
export const chapters_button_single_a = plate({ width: 500, height: 170, colours: lit, flat: true });
export const pc_line_bg = plate({ width: 1200, height: 150, colours: ['#4e2f50', '#2c1a33'] });
export const pc_line_bg_selected = plate({ width: 1200, height: 150, colours: lit, flat: true });
