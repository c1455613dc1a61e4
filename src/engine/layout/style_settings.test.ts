/*
 * Resizes a real browser viewport and measures where the frame and its boxes land, so the numbers
 * test the styles together with the variables that StyleSettings sets.
 */
import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { buildPage } from '../../screens/page';
import { byId } from '../utils/utils';
import { StyleSettings } from './style_settings';

beforeEach(() => {
  buildPage();
  StyleSettings.init();
});

afterEach(() => window.removeEventListener('resize', StyleSettings.resizeAll));

describe('the frame on a screen of', () => {
  // frame is x, y, width and height; narrow is the middle box's left edge, counted from the frame,
  // and its width. 1001 by 900 is too narrow: 1001 / 1.33 gives 753, made even 752, which leaves
  // 74 above, and the 4:3 box of 1003 sticks out by 1.
  test.each([
    { window: [1024, 768], frame: [0, 0, 1024, 768], narrow: [0, 1024], convoFont: 88.1 },
    { window: [2400, 1000], frame: [30, 0, 2340, 1000], narrow: [504, 1333], convoFont: 115 },
    { window: [1001, 900], frame: [0, 74, 1001, 752], narrow: [-1, 1003], convoFont: 88 },
    { window: [844, 391], frame: [0, 0.5, 844, 390], narrow: [162, 520], convoFont: 110.3 },
    { window: [1280, 720], frame: [0, 0, 1280, 720], narrow: [160, 960], convoFont: 100 },
  ])('$window pixels', async ({ window: [width, height], frame, narrow, convoFont }) => {
    await page.viewport(width!, height!);
    // The resize event may come after the viewport call has returned, so the measuring waits for
    // the new width.
    await expect.poll(() => StyleSettings.frameW).toBe(frame[2]);

    expect(placeOf('frame')).toEqual(frame);
    expect(placeOf('bg-img-layer-front'), 'covers the frame, though it stands in the middle box').toEqual(frame);
    const [left, , boxWidth, boxHeight] = placeOf('char-model-space');
    expect([left! - frame[0]!, boxWidth, boxHeight]).toEqual([...narrow, frame[3]]);

    const baseFont = frame[3]! * 0.07;
    expect(fontSizeOf('frame')).toBeCloseTo(baseFont, 2);
    for (const id of ['convo-npc-area', 'pc-responses-space', 'in-game-message'])
      expect((fontSizeOf(id) / baseFont) * 100).toBeCloseTo(convoFont, 1);
  });
});

function placeOf(id: string) {
  const { x, y, width, height } = byId(id).getBoundingClientRect();
  return [x, y, width, height];
}

function fontSizeOf(id: string) {
  return parseFloat(getComputedStyle(byId(id)).fontSize);
}
