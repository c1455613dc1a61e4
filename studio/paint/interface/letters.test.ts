/*
 * Paints the four letter sheets, cuts out each letter at the place `letterSheets` gives, and looks
 * at the bare pixels. A cell must have an empty rim, some ink inside and a shape no other letter
 * of its sheet has.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { letterSheets } from '../../../src/data/letter_sheets';
import { ana_blue, ana_blue_ru, ana_red, ana_red_ru } from './letters';

const sheets = [
  ['latin', 'red', ana_red],
  ['latin', 'blue', ana_blue],
  ['russian', 'red', ana_red_ru],
  ['russian', 'blue', ana_blue_ru],
] as const;

test.each(sheets)(
  'cut out as a cell, every %s letter in %s is whole, alone and its own',
  async (places, _skin, paint) => {
    const { data, info } = await sharp(await paint(undefined, { out: '', recipe: '' }))
      .raw()
      .toBuffer({ resolveWithObject: true });
    const [width, height] = [info.width / 9.5, info.height / 8];
    const seen = new Map<string, string>();
    for (const [letter, [left, top]] of Object.entries(letterSheets[places])) {
      // Places are percentages of the room left beside a cell, so 100 sets it flush with the right
      // edge.
      const x = Math.round((left / 100) * (info.width - width));
      const y = Math.round((top / 100) * (info.height - height));
      // Reads the fourth channel, the alpha, and passes over anything as faint as 20 or less.
      const ink = (dx: number, dy: number) => data[((y + dy) * info.width + x + dx) * info.channels + 3]! > 20;
      const rows = Array.from({ length: height }, (_, dy) => Array.from({ length: width }, (_cell, dx) => ink(dx, dy)));
      const rim = [...rows[0]!, ...rows.at(-1)!, ...rows.map((row) => row[0]!), ...rows.map((row) => row.at(-1)!)];
      expect(rim, `${letter} or its neighbour is cut`).not.toContain(true);
      // Only the outline counts here, not the colour.
      const shape = rows.map((row) => row.map(Number).join('')).join('\n');
      expect(shape, `${letter} is there`).toContain('1');
      expect(seen.get(shape), `${letter} looks like another letter`).toBeUndefined();
      seen.set(shape, letter);
    }
  },
);
