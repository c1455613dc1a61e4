import type { Recipe } from '../../order';
import type { Colour } from './colour';
import { cut } from './cut';
import { Dice } from './dice';
import { lamp } from './light';
import { backdrop } from './scene';
import { type Pieces, pen, sheet } from './sheet';
import { type Line, lettering, words } from './words';

export interface Card {
  /** "Chapter 1", or nothing. */
  above?: string;
  title: string;
  /** Sheets with a hole, from the nearest to the farthest. */
  frames: readonly Colour[];
  /** Seen through the hole, behind the words; the words stand between 15 and 38 % down. */
  heart: Pieces;
  /** Before the frames. */
  near?: Pieces;
  dark?: Colour;
}

/** A title card: words before a hole through many sheets of paper, with something at its bottom. */
export function titleCard({ above, title, frames, heart, near, dark = '#8a7a94' }: Card): Recipe {
  const size = Math.min(190, 1900 / title.length);
  const small: Line = { x: 960, y: 212, size: 62, space: 0.16 };
  const large: Line = { x: 960, y: 226 + size, size, space: 0.04 };
  return backdrop({
    dark,
    stage: [
      heart,
      frames
        .toReversed()
        .map((colour, i) => sheet(holed(40 + i, 600 + i * 84, 350 + i * 54), colour, { lift: 34, edge: 0.3 })),
      near,
      lamp(960, 300, 900, '#ffffff', 0.8),
      above && [pen(words(above, small), frames[0], 12, 0.5), lettering(above, small, '#f0d9b4')],
      [26, 12].map((width) => pen(words(title, large), frames[0], width, 0.4)),
      lettering(title, large, '#fff0d2'),
    ],
  });
}

/** A sheet over the whole picture with a torn hole in the middle. */
function holed(seed: number, rx: number, ry: number): string {
  const dice = new Dice(seed);
  const edge = Array.from({ length: 17 }, (_, i) => {
    const away = dice.roll(0.9, 1.1);
    return `${960 + Math.cos(-i * 0.37) * rx * away},${570 + Math.sin(-i * 0.37) * ry * away}${dice.roll() < 0.3 ? '!' : ''}`;
  });
  return `M-40-40H1960V1120H-40Z${cut(edge.join(' '), 1)}`;
}
