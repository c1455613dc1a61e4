/*
 * Compares what the score asks for with what the made file holds, one strip per track, stacked in
 * the order of the tracks. Each strip is drawn from two sources: the score, performed anew for the
 * notes, and the unpacked audio for waveform, spectrogram and measured facts. The upper half
 * becomes an SVG and the spectrogram raw pixels, and both are laid on one canvas at the strip's
 * offset. Everything runs on import, so the made files must exist beforehand.
 */
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { tracks } from './orders';
import { perform } from './score/performance';
import type { Score } from './score/score';
import { fourier } from './sound/fft';
import { RATE } from './sound/filters';
import { heard, unpack } from './sound/finish';
import { truePeak } from './sound/measure';

// Draws every track on one sheet, for eyes that check what nobody can listen to: its notes (a colour for each player), its
// waveform and its spectrogram. `npx tsx studio/band/sheet.ts` after `npm run make`; a part of a name picks some.

const WIDTH = 1000;
const [ROLL, WAVE, SPECTRUM, GAP] = [110, 30, 110, 22];
const HEIGHT = ROLL + WAVE + SPECTRUM + GAP;
const COLOURS =
  '#ff8c42 #5bc0eb #9bc53d #fde74c #e55381 #b39ddb #ffffff #4dd0a8 #c08552 #8ecae6 #f28482 #adb5bd #ffafcc'.split(' ');

const root = join(import.meta.dirname, '..', '..');
/**
 * Without an argument the empty string matches each name; tracks not made yet are left out.
 */
const chosen = tracks.filter(({ out }) => out.includes(process.argv[2] ?? '') && existsSync(join(root, 'made', out)));
const rows = await Promise.all(chosen.map(async (order, i) => ({ ...(await draw(order)), top: i * HEIGHT })));
mkdirSync(join(root, '.cache'), { recursive: true });
const sheet = join(root, '.cache', 'tracks.png');
await sharp({ create: { width: WIDTH, height: rows.length * HEIGHT, channels: 3, background: '#101014' } })
  .composite(
    rows.flatMap(({ notes, spectrum, top }) => [
      { input: notes, left: 0, top },
      {
        input: spectrum,
        raw: { width: WIDTH, height: SPECTRUM, channels: 3 as const },
        left: 0,
        top: top + GAP + ROLL + WAVE,
      },
    ]),
  )
  .png()
  .toFile(sheet);
console.log(sheet);

async function draw({ out, recipe }: (typeof tracks)[number]) {
  const { score } = (await import(`../${recipe}`)) as { score: Score };
  const sound = await unpack(readFileSync(join(root, 'made', out)));
  const length = sound[0]!.length / RATE;
  const { parts } = perform(score);
  const x = (time: number) => (time / length) * WIDTH;
  // Pitch 28 lies on the bottom edge, 100 on the top: 64 gives 132 - 36 / 72 * 110 = 77. Lower
  // pitches are held at the bottom.
  const y = (pitch: number) => GAP + ROLL - ((Math.max(28, pitch) - 28) / 72) * ROLL;
  const bars = [...parts].flatMap(([, notes], player) =>
    notes.map(
      ({ at, length: long, pitch, loud }) =>
        `<rect x="${x(at).toFixed(1)}" y="${y(pitch).toFixed(1)}" width="${Math.max(1, x(long)).toFixed(1)}" height="1.8" fill="${COLOURS[player]}" opacity="${(0.25 + loud).toFixed(2)}"/>`,
    ),
  );
  // Neighbouring columns share the same bound, so no sample is skipped between them.
  const wave = Array.from({ length: WIDTH }, (_, i) => {
    const part = sound[0]!.subarray((i * sound[0]!.length) / WIDTH, ((i + 1) * sound[0]!.length) / WIDTH);
    const peak = part.reduce((a, b) => Math.max(a, Math.abs(b)), 0) * WAVE;
    return `<rect x="${i}" y="${GAP + ROLL + WAVE / 2 - peak / 2}" width="1" height="${Math.max(0.5, peak)}" fill="#8fb"/>`;
  });
  const players = [...parts.keys()].map((name, i) => `<tspan fill="${COLOURS[i]}"> ${name}</tspan>`).join('');
  const facts = `${score.key} ${score.meter} ${score.tempo}, ${length.toFixed(0)} s, ${heard(sound, 'music').value.toFixed(1)} LUFS, ${truePeak(sound).toFixed(1)} dB`;
  const notes = Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${GAP + ROLL + WAVE}"><text x="4" y="15" font-size="13" font-family="sans-serif" fill="#fff">${score.title}: ${facts} ${players}</text>${bars.join('')}${wave.join('')}</svg>`,
  );
  return { notes, spectrum: spectrogram(sound[0]!) };
}

/** Time to the right, pitch upwards from 40 to 14,000 hertz, loudness as brightness. */
function spectrogram(sound: Float32Array): Buffer {
  const size = 4096;
  const transform = fourier(size);
  const image = Buffer.alloc(WIDTH * SPECTRUM * 3);
  for (let column = 0; column < WIDTH; column++) {
    const [re, im] = [new Float64Array(size), new Float64Array(size)];
    // The window is centred on its column, so the first begins at -2048; samples beyond either end
    // count as silence.
    const start = Math.floor((column * sound.length) / WIDTH - size / 2);
    for (let i = 0; i < size; i++) re[i] = (sound[start + i] ?? 0) * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / size));
    transform(re, im);
    for (let row = 0; row < SPECTRUM; row++) {
      // Rows are even steps in pitch: the bottom row starts at 40 hertz, and the top one ends at
      // 40 * 350 = 14,000.
      const bin = (edge: number) => (40 * 350 ** ((SPECTRUM - row - 1 + edge) / SPECTRUM) * size) / RATE;
      let power = 0;
      // Low rows are narrower than a bin; rounding down still gives them one to read.
      for (let i = Math.floor(bin(0)); i <= bin(1); i++) power = Math.max(power, re[i]! ** 2 + im[i]! ** 2);
      // The transform is unscaled forwards, hence the division by size squared. -95 dB is black,
      // -25 full light, -60 gives 0.5; the tiny addend keeps silence from yielding minus infinity.
      const light = Math.min(1, Math.max(0, (10 * Math.log10(power / (size * size) + 1e-12) + 95) / 70));
      const at = (row * WIDTH + column) * 3;
      image[at] = 255 * Math.min(1, light * 1.7);
      image[at + 1] = 255 * Math.max(0, light * 1.8 - 0.8);
      // Both branches meet at 0.5; blue then dips to 0.38 at light 0.6 before rising again towards
      // pale yellow.
      image[at + 2] = 255 * (light < 0.5 ? light : 1.2 * Math.abs(light - 0.6) + 0.38);
    }
  }
  return image;
}
