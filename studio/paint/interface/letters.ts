import { letterSheets } from '../../../src/data/letter_sheets';
import type { Colour } from '../kit/colour';
import { cutout } from '../kit/cutout';
import { type Piece, group, pen, put, sheet } from '../kit/sheet';
import { across, words } from '../kit/words';

// Demon speech, letter by letter. The game cuts each one out as a cell of this size at the place that `letterSheets`
// gives; cells overlap, so no letter may leave the middle of its own.

const CELL = { width: 136, height: 160 };
const SIZE = { width: CELL.width * 9.5, height: CELL.height * 8 };
const WIDEST = 108;

interface Skin {
  colours: Colour[];
  /** Around the letter. */
  halo: Colour;
}

const red: Skin = { colours: ['#ffe9bd', '#ffae62', '#e0492f'], halo: '#5a0f16' };
const blue: Skin = { colours: ['#f2fbff', '#a6d2ff', '#5b86e0'], halo: '#101f5c' };

function letters(places: Record<string, readonly [left: number, top: number]>, { colours, halo }: Skin) {
  const cells = Object.entries(places).map(([letter, [left, top]]): Piece => {
    const isLatin = letter < 'а';
    const path = words(letter, { x: 0, y: 0, size: isLatin ? 140 : 136, hand: isLatin ? 'quill' : 'heavy' });
    const [low, high] = across(path);
    return put(
      {
        x: (left / 100) * (SIZE.width - CELL.width) + CELL.width / 2,
        y: (top / 100) * (SIZE.height - CELL.height) + 116,
        stretch: Math.min(1, WIDEST / (high - low)),
      },
      put({ x: -(low + high) / 2 }, group(pen(path, halo, 10), sheet(path, { colours }, { lift: 6, edge: 0.5 }))),
    );
  });
  return cutout(cells, { size: SIZE, flat: true });
}

export const ana_red = letters(letterSheets.latin, red);
export const ana_red_ru = letters(letterSheets.russian, red);
export const ana_blue = letters(letterSheets.latin, blue);
export const ana_blue_ru = letters(letterSheets.russian, blue);
