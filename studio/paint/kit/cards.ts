import type { Recipe } from '../../order';
import type { Colour } from './colour';
import { cut } from './cut';
import { Dice } from './dice';
import { lamp } from './light';
import { backdrop } from './scene';
import { type Piece, type Pieces, group, pen, sheet } from './sheet';
import { type Line, across, lettering, words } from './words';

export interface Card {
  /** "Chapter 1", or nothing. */
  above?: string;
  title: string;
  /** Sheets with a hole, from the nearest to the farthest. */
  frames: readonly Colour[];
  /**
   * Seen through the hole, from 8 to 58 % down: the panel of the game covers the rest. The words stand on the left, so
   * what matters stands around 1330, 370.
   */
  heart: Pieces;
}

/** A title card: words before a wide hole through many sheets of paper, and beside them what the chapter is about. */
export function titleCard({ above, title, frames, heart }: Card): Recipe {
  return backdrop({
    dark: '#8a7a94',
    stage: [
      heart,
      frames
        .toReversed()
        .map((colour, i) => sheet(holed(40 + i, 740 + i * 62, 236 + i * 46), colour, { lift: 34, edge: 0.3 })),
      lamp(900, 340, 1000, '#ffffff', 0.8),
      titling(above, title, {
        x: 662,
        y: 300,
        size: Math.min(180, 1430 / title.length, 0.91 * fitting(title)),
        shade: frames[0],
      }),
    ],
  });
}

interface Titled {
  /** The middle, and where the small line ends and the large one begins. */
  x: number;
  y: number;
  size: number;
  /** Behind the letters. */
  shade: Colour;
}

/** A small line above a large one, cut from thick paper. */
function titling(above: string | undefined, title: string, { x, y, size, shade }: Titled): Piece {
  const small: Line = { x, y: y - 10, size: 56, space: 0.16 };
  const large: Line = { x, y: y + size, size, space: 0.03 };
  return group(
    above && [pen(words(above, small), shade, 12, 0.5), lettering(above, small, '#f0d9b4')],
    [26, 12].map((width) => pen(words(title, large), shade, width, 0.4)),
    lettering(title, large, '#fff0d2'),
  );
}

/**
 * What a last card says, on the left of its picture and as large as there is room: "The End", and what else there is to
 * say, in two lines if it is long.
 */
export function lastWords(above: string, title: string, y: number, shade: Colour): Piece {
  const whole = fitting(title);
  const lines = whole < 88 ? halves(title) : [title];
  const size = Math.min(lines.length > 1 ? 104 : 124, ...lines.map(fitting));
  return group(
    lines.map((line, i) => titling(i ? undefined : above, line, { x: 650, y: y + i * size * 1.02, size, shade })),
  );
}

/** The size in which a line is 790 pixels wide. */
function fitting(line: string): number {
  const [from, to] = across(words(line, { x: 0, y: 0, size: 100, space: 0.03 }));
  return (100 * 790) / (to - from);
}

/** Parted at the space that is nearest to its middle. */
function halves(title: string): [string, string] {
  const off = (at: number) => Math.abs(at - title.length / 2);
  const spaces = [...title.matchAll(/ /g)].map(({ index }) => index);
  const at = spaces.reduce((best, space) => (off(space) < off(best) ? space : best));
  return [title.slice(0, at), title.slice(at + 1)];
}

/** A sheet over the whole picture with a torn hole in its upper half, as wide as a stage. */
function holed(seed: number, rx: number, ry: number): string {
  const dice = new Dice(seed);
  const flat = (part: number) => Math.sign(part) * Math.abs(part) ** 0.62;
  const edge = Array.from({ length: 17 }, (_, i) => {
    const away = dice.roll(0.93, 1.07);
    const [x, y] = [flat(Math.cos(-i * 0.37)) * rx * away, flat(Math.sin(-i * 0.37)) * ry * away];
    return `${960 + x},${352 + y}${dice.roll() < 0.3 ? '!' : ''}`;
  });
  return `M-40-40H1960V1120H-40Z${cut(edge.join(' '), 1)}`;
}
