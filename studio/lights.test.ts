/*
 * Paints a plain wall with one coloured rectangle, measures that picture, and checks the strongest
 * channel of the rim light and the side it comes from; the last two cases check both tones as
 * well.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { measureLight } from './lights';

test.each([
  { place: 'a cellar with a blue door on the right', walls: '#2a2233', lamp: '#3a70ff', at: 1300, edge: 'blue -1' },
  { place: 'a cell with a torch on the left', walls: '#242430', lamp: '#ff9030', at: 300, edge: 'red 1' },
  { place: 'a street by day', walls: '#e0d4c0', lamp: '#e0d4c0', at: 300, edge: 'none', tones: 'brighter' },
  { place: 'the dark', walls: '#000000', lamp: '#000000', at: 300, edge: 'none', tones: 'darker' },
])('in $place, a figure has this light along its edge: $edge', async ({ walls, lamp, at, edge, tones }) => {
  const [left, right, , rim, side] = await measureLight(await paint(walls, lamp, at));
  const strongest = Math.max(...channels(rim));
  const colour = ['red', 'green', 'blue'][channels(rim).indexOf(strongest)];
  expect(strongest < 10 ? 'none' : `${colour} ${side}`).toBe(edge);
  if (tones)
    expect([left, right].map((tone) => (channels(tone)[1]! > 0xd8 ? 'brighter' : 'darker'))).toEqual([tones, tones]);
});

const channels = (colour: string) => [1, 3, 5].map((at) => parseInt(colour.slice(at, at + 2), 16));

/**
 * Measuring shrinks 1920 columns to 64, thirty to one, so the rectangle at 300 fills columns 10 to
 * 19, in the left half, and at 1300 about 43 to 53, in the right.
 */
function paint(walls: string, lamp: string, at: number): Promise<Buffer> {
  const input = { create: { width: 300, height: 400, channels: 3 as const, background: lamp } };
  return sharp({ create: { width: 1920, height: 1080, channels: 3, background: walls } })
    .composite([{ input, left: at, top: 150 }])
    .png()
    .toBuffer();
}
