/*
 * Draws jewellery out of small metal and stone sheets. A chain is laid along a line of points with
 * links seen from the front and from the edge in turn, while the amulet is a fixed shape built up
 * in layers from its setting to its gleam.
 */
import { type Colour, darker, lighter } from '../colour';
import { cut, oval, places } from '../cut';
import { type Piece, group, print, put, sheet } from '../sheet';

/** A chain along "x,y x,y", link by link. */
export function chain(points: string, metal: Colour, size = 13): Piece {
  const links: Piece[] = [];
  const line = places(points);
  line.slice(1).forEach(([x, y], i) => {
    const [fromX, fromY] = line[i];
    const length = Math.hypot(x - fromX, y - fromY);
    // At size 13 links are about 16.25 apart, so a stretch of 100 gets 6.
    const count = Math.max(1, Math.round(length / (size * 1.25)));
    for (let k = 0; k < count; k++) {
      // Each link sits in the middle of its share, which keeps links off the joints: with 6 on
      // 100, the first is at 8.3.
      const part = (k + 0.5) / count;
      const turn = (Math.atan2(y - fromY, x - fromX) * 180) / Math.PI;
      links.push(
        put(
          { x: fromX + (x - fromX) * part, y: fromY + (y - fromY) * part, turn },
          (links.length % 2 ? edgeOfLink : link)(metal, size),
        ),
      );
    }
  });
  return group(...links);
}

function link(metal: Colour, size: number): Piece {
  return sheet(`${oval(0, 0, size, size * 0.62)}${hole(size * 0.55, size * 0.25)}`, metal, { lift: 3, edge: 0.6 });
}

function edgeOfLink(metal: Colour, size: number): Piece {
  return sheet(oval(0, 0, size, size * 0.24), lighter(metal, 0.15), { lift: 3, edge: 0.6 });
}

function hole(rx: number, ry: number): string {
  // Two half arcs, because SVG draws nothing for an arc that ends where it starts.
  return `M${-rx} 0a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;
}

/** Orchid's amulet, 110 pixels high, hanging from 0: a violet stone that seems to look back. */
export function amulet(gold: Colour = '#d8a044', stone: Colour = '#9a3fb0'): Piece {
  return group(
    sheet(cut('0,-6! 12,10 34,22 44,50! 30,82 0,110! -30,82 -44,50! -34,22 -12,10'), gold, { lift: 8, edge: 0.7 }),
    sheet(cut('0,18! 26,34 31,54 20,76 0,92! -20,76 -31,54 -26,34'), darker(stone, 0.45), { lift: 3 }),
    print(cut('0,22! 22,38 20,56! 0,52 -20,58! -23,38'), stone),
    print(cut('-14,34! 2,28 8,38 -8,48!'), lighter(stone, 0.65), 0.9),
    print(cut('0,44! 6,56 0,74! -6,56'), '#ffd9f0', 0.9),
    [-1, 1].map((side) =>
      sheet(cut(`${side * 40},48! ${side * 22},40 ${side * 24},60!`), gold, { lift: 3, edge: 0.7 }),
    ),
  );
}
