import { cut } from '../../kit/cut';
import { moods } from '../../kit/figure/face';
import { portrait } from '../../kit/figure/figure';
import { fallOfLight, glow, lamp } from '../../kit/light';
import { amused, confiding, lighting, onHerBack, rose, scabbard, writing } from '../../kit/people/rose';

/** The torch in her hand lights one half of her, and the hall keeps the other. */
const torchlight = [
  lamp(-230, 80, 520, '#ffa850'),
  lamp(-130, 40, 250, '#ffc080', 0.9),
  fallOfLight(cut('-120,-90! -34,-60 -14,-20 -34,44! -14,70 -10,140! -70,130 -120,60!'), '#ffb870', 0.85),
];
const onTheWall = glow(-196, -20, 330, '#ff9a48', 0.5);
export const rose_st = portrait(
  rose([onTheWall, scabbard, onHerBack], [lighting, torchlight], { dark: '#6a7cae' }),
  amused,
);
/** Nobody has ever been stabbed by a friendlier face. */
export const rose_st_knife = portrait(rose(scabbard, writing), {
  ...moods.smile,
  skew: -0.6,
  squint: 0.3,
  eyes: 1.1,
  wide: 1.1,
});
/** She bends over what she has done, and finds it lovely. */
export const rose_st_knifeback = portrait(rose([scabbard, onHerBack], [], { at: [596, 262], scale: 1.04, tilt: 9 }), {
  ...amused,
  open: 0.3,
  gaze: [0.3, 0.45],
});
export const rose_st_noknife = portrait(rose(scabbard, confiding, { turned: 'left', tilt: -4 }), {
  ...moods.kind,
  brows: [4, 0],
  gaze: [-0.15, 0],
});
