/*
 * Builds a creased sheet of writing paper and a blob of sealing wax. Both take their unevenness
 * from dice made with the seed, write an outline as a string of points around 0, and turn it into
 * a path. Layers go down back to front, so what is written covers the creases.
 */
import { type Colour, darker, lighter } from './colour';
import { cut, poly } from './cut';
import { Dice } from './dice';
import { type Piece, type Pieces, group, print, put, sheet, within } from './sheet';

interface Page {
  width: number;
  height: number;
  paper?: Colour;
  /** How often it was folded across. */
  folds?: number;
}

/** A sheet of writing paper around 0, with its folds; what is written on it is drawn around 0 too. */
export function page(seed: number, { width, height, paper = '#ead9b8', folds = 2 }: Page, ...written: Pieces[]): Piece {
  const dice = new Dice(seed);
  const [half, tall] = [width / 2, height / 2];
  const rough = () => dice.roll(-4, 4);
  // The outline runs clockwise from the upper left. Each side gives its starting corner, marked
  // "!", and two points along it; the corner where it ends is the next side's first.
  const edge = [
    ...[-1, -0.3, 0.4].map((part) => `${half * part + rough()},${-tall + rough()}${part === -1 ? '!' : ''}`),
    ...[-1, -0.2, 0.5].map((part) => `${half + rough()},${tall * part + rough()}${part === -1 ? '!' : ''}`),
    ...[1, 0.3, -0.5].map((part) => `${half * part + rough()},${tall + rough()}${part === 1 ? '!' : ''}`),
    ...[1, 0.4, -0.4].map((part) => `${-half + rough()},${tall * part + rough()}${part === 1 ? '!' : ''}`),
  ];
  const path = cut(edge.join(' '), 0.6);
  // The folds part the height evenly: 300 high with 2 folds gives creases at -50 and 50, and 0
  // folds gives none.
  const creases = Array.from({ length: folds }, (_, i) => -tall + (height * (i + 1)) / (folds + 1));
  // The crease bands stick out 9 at either side, past the 4 that the edge may stray, and `within`
  // trims them to the paper.
  return group(
    sheet(path, paper, { lift: 26, edge: 0.7 }),
    within(
      path,
      creases.map((y, i) => [
        print(poly(`${-half - 9},${y - height / 8} ${half + 9},${y - height / 8} ${half + 9},${y} ${-half - 9},${y}`), {
          colours: [`${darker(paper, 0.5)}00`, `${darker(paper, 0.5)}${i % 2 ? '22' : '40'}`],
        }),
        print(
          poly(`${-half - 9},${y} ${half + 9},${y} ${half + 9},${y + 4} ${-half - 9},${y + 4}`),
          lighter(paper, 0.6),
          0.8,
        ),
      ]),
      print(path, { colours: ['#3a1a2000', '#3a1a2000', '#3a1a2038'], from: [0.2, 0], to: [1, 1] }),
      written,
    ),
  );
}

/** Sealing wax around 0, 110 across, with a sign pressed into it: a path around 0, up to 60 across. */
export function seal(seed: number, sign: string, wax: Colour = '#9a2430'): Piece {
  const dice = new Dice(seed);
  // Eleven steps of 0.571 come to 6.281, just short of a full turn, so the outline meets itself
  // without overlapping.
  const drop = (size: number) =>
    cut(
      Array.from({ length: 11 }, (_, i) => {
        const away = size * dice.roll(0.9, 1.1);
        return `${Math.cos(i * 0.571) * away},${Math.sin(i * 0.571) * away}`;
      }).join(' '),
      1,
    );
  // The light copy of the sign lies 1.5 to the right and below the dark one; the sliver that shows
  // makes it look pressed in.
  return group(
    sheet(drop(56), wax, { lift: 12, edge: 0.5 }),
    sheet(drop(42), darker(wax, 0.28), { lift: 0 }),
    put({ x: 1.5, y: 1.5 }, print(sign, lighter(wax, 0.35))),
    print(sign, darker(wax, 0.5)),
  );
}
