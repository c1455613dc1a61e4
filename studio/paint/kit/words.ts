import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { Font } from 'opentype.js';
import type { Colour } from './colour';
import { Dice } from './dice';
import { type Piece, pen, sheet } from './sheet';

/** Words are cut along the outlines of a font, so that they look the same on every machine. */

const load = createRequire(import.meta.url);
const { parse } = load('opentype.js') as typeof import('opentype.js'); // it offers Node no import by name
const HANDS = {
  title: [
    '@fontsource/alegreya/files/alegreya-latin-700-normal.woff',
    '@fontsource/alegreya/files/alegreya-cyrillic-700-normal.woff',
  ],
  heavy: [
    '@fontsource/alegreya/files/alegreya-latin-900-normal.woff',
    '@fontsource/alegreya/files/alegreya-cyrillic-900-normal.woff',
  ],
  quill: ['@fontsource/almendra/files/almendra-latin-700-normal.woff'],
};
const fonts = new Map<string, Font>();

export interface Line {
  x: number;
  /** The line that the letters stand on. */
  y: number;
  size: number;
  align?: 'left' | 'middle' | 'right';
  /** Between letters, in parts of their size. */
  space?: number;
  /** Whose letters: those of the title cards unless said. The quill knows no Russian. */
  hand?: keyof typeof HANDS;
}

/** The outline of a line of words in any of the game's languages. */
export function words(text: string, { x, y, size, align = 'middle', space = 0.02, hand = 'title' }: Line): string {
  const letters = [...text].map((letter) => ({ letter, font: fontOf(letter, hand) }));
  const widths = letters.map(({ letter, font }) => font.getAdvanceWidth(letter, size) + size * space);
  const width = widths.reduce((sum, wide) => sum + wide, -size * space);
  let at = align === 'left' ? x : align === 'right' ? x - width : x - width / 2;
  return letters
    .map(({ letter, font }, i) => {
      const path = outline(font, letter, at, y, size);
      at += widths[i]!;
      return path;
    })
    .join('');
}

/** How far a path reaches from left to right. */
export function across(path: string): [low: number, high: number] {
  const numbers = path.match(/-?[\d.]+/g)!.map(Number);
  const xs = numbers.filter((_, i) => i % 2 === 0);
  return [Math.min(...xs), Math.max(...xs)];
}

/** Written here, since the package turns numbers very close to 0 into no number. */
function outline(font: Font, letter: string, x: number, y: number, size: number): string {
  const { commands } = font.getPath(letter, x, y, size);
  return commands
    .map((to) => {
      const numbers = [to.x1, to.y1, to.x2, to.y2, to.x, to.y].filter((value) => value !== undefined);
      return to.type + numbers.map((value) => value.toFixed(1)).join(' ');
    })
    .join('');
}

function fontOf(letter: string, hand: keyof typeof HANDS): Font {
  const font = HANDS[hand].map(fontAt).find((one) => one.charToGlyphIndex(letter) > 0);
  if (!font) throw new Error(`No font has the letter "${letter}"`);
  return font;
}

function fontAt(file: string): Font {
  const known = fonts.get(file);
  if (known) return known;
  const font = parse(new Uint8Array(readFileSync(load.resolve(file))).buffer);
  fonts.set(file, font);
  return font;
}

/** Letters cut from thick paper. */
export function lettering(text: string, line: Line, colour: Colour): Piece {
  return sheet(words(text, line), colour, { lift: 14, edge: 0.6 });
}

/** Lines of handwriting that nobody can read, from `x`, `y` down. */
export function handwriting(
  seed: number,
  x: number,
  y: number,
  width: number,
  lines: number,
  ink: Colour,
  size = 30,
): Piece {
  const dice = new Dice(seed);
  const rows: string[] = [];
  for (let row = 0; row < lines; row++) {
    const end = x + width * (row === lines - 1 ? dice.roll(0.3, 0.7) : dice.roll(0.88, 1));
    for (let at = x; at < end;) {
      const letters = Math.round(dice.roll(2, 9));
      let path = `M${at} ${y + row * size * 1.7}`;
      for (let i = 0; i < letters; i++) {
        const tall = dice.roll() < 0.28 ? dice.roll(0.7, 1) * (dice.roll() < 0.7 ? -1 : 0.8) : -dice.roll(0.28, 0.42);
        const wide = size * dice.roll(0.24, 0.42);
        path += `q${wide * 0.5} ${tall * size} ${wide * 0.35} ${dice.roll(-0.05, 0.05) * size}t${wide * 0.65} 0`;
        at += wide;
      }
      rows.push(path);
      at += size * 0.45;
    }
  }
  return pen(rows.join(''), ink, size * 0.085, 0.9);
}
