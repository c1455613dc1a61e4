import { dazzle, morning, prisonGate } from '../../kit/prison_gate';
import { backdrop } from '../../kit/scene';
import { put } from '../../kit/sheet';

// She has been dead, and then she has been in there. Both are over, and it is a lovely day.

export const felpris_daylight = backdrop({
  dark: '#bcc0c6',
  back: put({ x: -64 }, morning),
  stage: put({ x: -64 }, prisonGate, dazzle),
});
