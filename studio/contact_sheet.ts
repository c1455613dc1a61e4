/*
 * Draws pictures as one JPEG page of equal cells, filled row by row, each with its label below.
 * The cells are rendered first, then laid on the page at places worked out from their index.
 */
import { existsSync } from 'node:fs';
import sharp from 'sharp';
import { words } from './paint/kit/words';

interface Print {
  file: string;
  /** Written below it. */
  label: string;
  grey?: boolean;
}

const [WIDE, HIGH, LABEL] = [380, 214, 34];

/** Lays pictures out side by side on one large page. */
export async function layOut(path: string, prints: Print[], across: number) {
  const cells = await Promise.all(prints.map(cell));
  // Seven prints, three across, need three rows: 1160 by 764 pixels. The fifth lies at left 395,
  // top 258.
  const size = { width: across * WIDE + 20, height: Math.ceil(prints.length / across) * (HIGH + LABEL) + 20 };
  await sharp({ create: { ...size, channels: 3, background: '#4a4550' } })
    .composite(
      cells.map((input, i) => ({
        input,
        left: 15 + (i % across) * WIDE,
        top: 10 + Math.floor(i / across) * (HIGH + LABEL),
      })),
    )
    .jpeg({ quality: 86 })
    .toFile(path);
}

async function cell({ file, label, grey = false }: Print): Promise<Buffer> {
  const name = words(label, { x: 4, y: HIGH + 22, size: 19, align: 'left' });
  const strip = `<svg width="${WIDE - 10}" height="${HIGH + LABEL}"><path d="${name}" fill="#f6e6c8"/></svg>`;
  // A picture that isn't there leaves its place empty above the label; opening it would reject and
  // take the whole page with it.
  const picture =
    existsSync(file) &&
    (await sharp(file)
      .resize(WIDE - 10, HIGH, { fit: 'contain', background: '#8a8290' })
      .flatten({ background: '#8a8290' })
      .greyscale(grey)
      .toColourspace('srgb')
      .toBuffer());
  return await sharp(Buffer.from(strip))
    .composite(picture ? [{ input: picture, left: 0, top: 0 }] : [])
    .png()
    .toBuffer();
}
