import { type Colour, darker, lighter, mix } from '../colour';
import { cut, oval, ribbon } from '../cut';
import { Dice } from '../dice';
import { type Piece, group, print, sheet } from '../sheet';

/** What life leaves on a face. Drawn with the hair that lies before it. */

/** A full beard, `length` pixels below the chin, that leaves the mouth free. */
export function beard(colour: Colour, length = 40): Piece {
  const low = 118 + length;
  return group(
    sheet(
      cut(
        `-72,20! -76,60 -66,96 -50,${low * 0.84} -24,${low}! -14,${low - 14} 2,${low + 6}! 14,${low - 10} 40,${low * 0.84} 62,94 76,50 82,0! 68,18 58,56 34,58! 20,66 16,92! -6,102 -28,102 -50,92! -52,66 -60,54`,
        0.8,
      ),
      colour,
      { lift: 8 },
    ),
    sheet(ribbon('-14,58 -38,60 -54,76 -62,100', '4 17 15 0'), lighter(colour, 0.1), { lift: 4 }),
    sheet(ribbon('-18,58 6,58 24,74 34,100', '4 17 15 0'), darker(colour, 0.12), { lift: 4 }),
    print(ribbon(`20,100 16,${low - 30} 2,${low}`, '0 12 0'), darker(colour, 0.3), 0.7),
    print(ribbon(`-34,108 -34,${low - 24} -22,${low - 6}`, '0 11 0'), darker(colour, 0.22), 0.7),
  );
}

export function freckles(skin: Colour, seed = 3): Piece {
  const dice = new Dice(seed);
  const ink = mix(skin, '#8a3a1c', 0.6);
  return group(
    Array.from({ length: 22 }, () => print(oval(dice.roll(-62, 46), dice.roll(16, 42), dice.roll(1.6, 3.2)), ink, 0.8)),
  );
}

/** A healed cut along "x,y x,y x,y". */
export function scar(line: string, skin: Colour, width = 6): Piece {
  return group(
    print(ribbon(line, `0 ${width + 4} ${width + 3} 0`), mix(skin, '#5a1f2f', 0.55), 0.8),
    print(ribbon(line, `0 ${width} ${width - 1} 0`), lighter(skin, 0.45)),
  );
}
