import { mix } from '../../kit/colour';
import { standing } from '../../kit/figure/figure';
import { glow, lamp, rimmed } from '../../kit/light';
import { brash, looks } from '../../kit/people/brash';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { type Pieces, put } from '../../kit/sheet';
import { retoned } from '../../kit/swamp';
import { tombCeiling } from '../../kit/tomb';

const shaded = (part: number, piece: Pieces) => retoned((colour) => mix(colour, '#0e1c28', part), piece);
const angry = brash(looks.scowl);

/** The light is behind him, and he is between her and it. */
export const ruin_ceiling_bra_blur = rush(
  backdrop({
    dark: '#50646c',
    stage: [
      tombCeiling(),
      glow(960, 330, 700, '#f4fff0', 1),
      rimmed(
        '#eefff0',
        { x: 5, y: -7 },
        shaded(0.36, put({ x: 960, y: 376, scale: 1.6 }, angry.hair.behind)),
        shaded(0.6, put({ x: 960, y: 238, scale: 1.62 }, angry.body)),
        shaded(
          0.36,
          put(
            { x: 960, y: 376, scale: 1.5 },
            standing({ ...angry, body: [], hair: { before: angry.hair.before } }, looks.scowl.mood),
          ),
        ),
      ),
      lamp(960, 300, 900, '#e4f4e4', 0.5),
    ],
  }),
  [960, 356],
  210,
  undefined,
  0.13,
);
