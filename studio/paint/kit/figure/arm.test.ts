/*
 * Draws an arm for every gesture, place and choice of bones, and fails if the colour pass contains
 * NaN or Infinity.
 */
import { expect, test } from 'vitest';
import { rect } from '../cut';
import { Pass, sheet } from '../sheet';
import { arm } from './arm';
import { type Gesture, gestures } from './gestures';

const staff = sheet(rect(-5, -200, 10, 400), '#806040');
/**
 * Upper and lower arm measure 220 + 205 = 425, so these wrists lie close by, at full stretch and
 * beyond.
 */
const places = ['0,-90', '200,-300', '424,0', '900,0', '300,200', '2,60', '0,425', '-60,300', '-300,-200'];

test('an arm can reach everywhere, whatever its hand does', () => {
  for (const gesture of Object.keys(gestures) as Gesture[]) {
    for (const place of places) {
      for (const bones of [true, false]) {
        const drawn = arm(`0,0 ${place}`, gesture, { skin: '#c09070', sleeve: '#405060', bones, holds: staff });
        expect(/NaN|Infinity/.test(drawn(new Pass('colour'))), `${gesture} at ${place}`).toBe(false);
      }
    }
  }
});
