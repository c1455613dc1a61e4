import { mix } from '../../kit/colour';
import { arm } from '../../kit/figure/arm';
import { standing } from '../../kit/figure/figure';
import { glow, lamp, rimmed } from '../../kit/light';
import { brash, looks } from '../../kit/people/brash';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { type Pieces, put } from '../../kit/sheet';
import { retoned } from '../../kit/swamp';
import { tombCeiling } from '../../kit/tomb';

const shaded = (part: number, piece: Pieces) => retoned((colour) => mix(colour, '#0e1c28', part), piece);
const angry = brash(looks.frown);

/** It comes for her before he does. */
const hand = put(
  { x: 960, y: 300, scale: 2 },
  arm('-190,250 -320,330 -236,200', 'curse', {
    skin: '#c49478',
    sleeve: '#4c4440',
    glove: '#5c4a48',
    covers: 0.8,
    thick: 1.6,
    bend: -14,
  }),
);

/** The light is behind him, and he is between her and it. */
export const ruin_ceiling_bra_blur = rush(
  backdrop({
    dark: '#50646c',
    stage: [
      tombCeiling(),
      glow(960, 330, 700, '#f4fff0', 1),
      rimmed(
        '#c4dcd0',
        { x: 3, y: -5 },
        shaded(0.36, put({ x: 1010, y: 330, scale: 1.6 }, angry.hair.behind)),
        shaded(0.6, put({ x: 1010, y: 192, scale: 1.62 }, angry.body)),
        shaded(
          0.36,
          put(
            { x: 1010, y: 330, scale: 1.5 },
            standing({ ...angry, body: [], hair: { before: angry.hair.before } }, looks.frown.mood),
          ),
        ),
        shaded(0.2, hand),
      ),
      lamp(960, 300, 900, '#e4f4e4', 0.5),
    ],
  }),
  [960, 356],
  420,
  undefined,
  0.13,
);
