import type { Recipe } from '../../order';
import { type Colour, darker, lighter } from './colour';
import { cut, rect, ribbon } from './cut';
import { lamp } from './light';
import { backdrop } from './scene';
import { type Piece, type Pieces, group, pen, print, put, sheet } from './sheet';
import { words } from './words';

/**
 * The picture of an achievement: one thing that reads at the size of a thumbnail, before a sky of one to four colours.
 * Drawn around 0, 512 high and wide. What ends in "-g" is the same in grey, for those who haven't got there.
 */
export function emblem(sky: Colour[], ...things: Pieces[]): Recipe {
  return (args, order) =>
    backdrop({
      size: { width: 512, height: 512 },
      kept: 0.5,
      dark: '#c6bacc',
      bloom: 0.35,
      vivid: order.out.endsWith('-g.jpg') ? 0 : 1,
      stage: put(
        { x: 256, y: 256 },
        print(rect(-256, -256, 512, 512), { colours: [sky[0], ...sky] }),
        lamp(-30, -50, 460),
        things,
      ),
    })(args, order);
}

/** Rays around 0, as many as `count`, from `near` to `far`. */
export function rays(count: number, near: number, far: number, colour: Colour, strength = 0.5): Piece {
  return group(
    Array.from({ length: count }, (_, i) =>
      put(
        { turn: (i * 360) / count + 4 },
        print(ribbon(`0,${-near} 0,${-far}`, `${near * 0.09} ${far * 0.2}`), colour, strength),
      ),
    ),
  );
}

/** The heroine's head and shoulders from behind: the crown at -140, the shoulders at 130. */
export function bust(dress: Colour): Piece {
  return group(
    sheet(cut('-40,70! -130,110 -190,170 -214,300! 214,300! 190,170 130,110 40,70!'), dress, { lift: 12 }),
    print(cut('30,80! 130,110 190,170 214,300! 90,300! 110,180'), darker(dress, 0.5), 0.6),
    sheet(
      cut(
        '-70,-30 -74,-84 -46,-128 4,-142 52,-126 78,-82 74,-28 84,40 112,120! 84,112 74,178! 44,142 14,196! -14,146 -48,184! -60,128 -104,138! -84,50',
        0.95,
      ),
      '#b8432a',
      { lift: 14, edge: 0.5 },
    ),
    print(cut('40,-132! 78,-82 74,-28 84,40 112,120! 84,112 74,178! 56,90 58,-20', 0.9), '#7c2622', 0.6),
    ['-22,-132 -50,-70 -50,20 -72,110', '0,-138 -18,-50 -14,50 -34,150', '22,-132 26,-40 20,60 32,130'].map((lock, i) =>
      print(ribbon(lock, '0 12 14 0'), lighter('#d05a34', i === 1 ? 0.15 : 0), 0.85),
    ),
  );
}

/** Demon letters in the air, "letter,x,y,size letter,x,y,size". */
export function floating(letters: string, colours: Colour[] = ['#ffe9bd', '#ffae62', '#e0492f']): Piece {
  return group(
    letters.split(' ').map((one, i) => {
      const [letter, x, y, size] = one.split(',');
      const path = words(letter, { x: 0, y: +size * 0.24, size: +size, hand: 'quill' });
      return put(
        { x: +x, y: +y, turn: ((i * 37) % 34) - 17 },
        pen(path, '#2a0c18', +size * 0.12),
        sheet(path, { colours }, { lift: 6, edge: 0.5 }),
      );
    }),
  );
}
