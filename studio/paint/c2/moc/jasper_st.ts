import type { Mood } from '../../kit/figure/face';
import { portrait } from '../../kit/figure/figure';
import { jasperFigure } from '../../kit/people/jasper';

const jasper = (mood: Mood) => portrait(jasperFigure(), mood);

/** Attentive: something is about to be asked of him. */
export const jasper_st = jasper({ brows: [7, 1], eyes: 1.05, smile: -0.08, press: 0.3 });
export const jasper_st_smile = jasper({
  brows: [9, 6],
  eyes: 0.95,
  squint: 0.6,
  smile: 1.05,
  open: 0.4,
  wide: 1.25,
  blush: 0.7,
});
export const jasper_st_sad = jasper({
  brows: [21, -12],
  knit: 0.9,
  eyes: 0.7,
  gaze: [0, 1],
  smile: -1.2,
  open: 0.25,
  tear: true,
  blush: 0.8,
});
