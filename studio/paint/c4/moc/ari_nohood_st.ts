/*
 * Makes four portraits of one figure by pairing a pose with a mood. Each spreads a ready mood
 * first and then sets its own values, which therefore win; put before the spread, they would be
 * lost wherever the mood has the same key.
 */
import { portrait } from '../../kit/figure/figure';
import { moods } from '../../kit/figure/mood';
import { poses, posing } from '../../kit/people/ari_bare';

// She listens for steps behind you, and then for yours.

export const ari_nohood_st = portrait(posing(poses.hugging), {
  ...moods.calm,
  tilt: 3,
  brows: [12, -4],
  knit: 0.35,
  eyes: 1.05,
  smile: -0.3,
});
export const ari_nohood_st_smile = portrait(posing(poses.hoping), {
  ...moods.kind,
  tilt: 6,
  smile: 0.8,
  skew: 0.3,
  brows: [14, -2],
  eyes: 0.9,
  blush: 0.5,
});
export const ari_nohood_st_surprise = portrait(posing(poses.caught), {
  ...moods.startled,
  open: 0.7,
  gaze: [-0.7, 0],
});
export const ari_nohood_st_crying = portrait(posing(poses.weeping), {
  ...moods.sad,
  tilt: 10,
  bow: 8,
  brows: [22, -10],
  eyes: 0.3,
  lids: [0, 4],
  smile: -0.9,
  press: 0.4,
  weep: 1,
  blush: 0.5,
});
