/*
 * Paints Jasper in three moods. The mood goes straight to `portrait`, while the pose, if there is
 * one, goes through `jasperFigure`.
 */
import type { Mood } from '../../kit/figure/face';
import { type Figure, portrait } from '../../kit/figure/figure';
import { clinging, explaining, hugging, jasperFigure } from '../../kit/people/jasper';

const jasper = (mood: Mood, more?: Partial<Figure>) => portrait(jasperFigure(more), mood);

/** Attentive: something is about to be asked of him. */
export const jasper_st = jasper({ brows: [7, 1], eyes: 1.05, gaze: [0.45, 0], smile: -0.08, press: 0.3 });
/**
 * Two pieces go before him here, so `before` takes a list.
 */
export const jasper_st_smile = jasper(
  {
    brows: [9, 6],
    gaze: [0.7, 0],
    eyes: 0.95,
    squint: 0.6,
    smile: 1.05,
    open: 0.4,
    wide: 1.25,
    blush: 0.7,
  },
  { at: [650, 242], scale: 0.99, tilt: 7, before: [explaining, hugging] },
);
/**
 * His head tilts to the other side than in the smile, -9 against 7.
 */
export const jasper_st_sad = jasper(
  {
    brows: [21, -12],
    knit: 0.9,
    eyes: 0.7,
    gaze: [-0.2, 0.9],
    smile: -1.2,
    open: 0.25,
    tear: true,
    blush: 0.8,
  },
  { at: [636, 256], tilt: -9, before: clinging },
);
