import { arm } from '../../kit/figure/arm';
import { ribbon } from '../../kit/cut';
import { lighter } from '../../kit/colour';
import { portrait } from '../../kit/figure/figure';
import { brash, brashTurned, gold, leather, looks, lunging, sideways } from '../../kit/people/brash';
import { group, put, sheet } from '../../kit/sheet';

/** He has nothing to fear here: one hand lies at the back of his head. */
const atEase = group(
  arm('-236,250 -346,30 -100,-10', 'rest', {
    skin: '#c48c68',
    sleeve: lighter(leather, 0.14),
    thick: 1.6,
    covers: 0.86,
  }),
  sheet(ribbon('-196,-30 -184,6 -190,48', '13 15 13') + ribbon('-244,-30 -230,14 -236,58', '13 15 13'), gold, {
    lift: 4,
  }),
);

/** He mostly stands on the right, and looks at the others. */
const toTheLeft = { body: put({ scale: 1.11, stretch: -1 }, sideways) };
export const brash_st = portrait(brash(looks.grin, { at: [674, 223], ...toTheLeft }), {
  ...looks.grin.mood,
  gaze: [-0.7, 0],
});
export const brash_st_smile = portrait(brashTurned(looks.smile, { behind: atEase }), {
  ...looks.smile.mood,
  gaze: [0.6, 0],
});
export const brash_st_frown = portrait(brash(looks.grave, { at: [670, 232], ...toTheLeft }), {
  ...looks.grave.mood,
  gaze: [-0.7, 0.1],
});
export const brash_st_scowl = portrait(
  brash(looks.scowl, { at: [650, 252], scale: 1.1, tilt: -7, body: put({ scale: 1.11 }, lunging) }),
  { ...looks.scowl.mood, gaze: [-0.5, 0.1] },
);
