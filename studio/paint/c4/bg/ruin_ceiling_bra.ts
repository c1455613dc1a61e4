import { mix } from '../../kit/colour';
import { ribbon } from '../../kit/cut';
import { standing } from '../../kit/figure/figure';
import { glow, lamp, rimmed } from '../../kit/light';
import { brash, looks } from '../../kit/people/brash';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { type Pieces, put, sheet } from '../../kit/sheet';
import { retoned } from '../../kit/swamp';
import { tombCeiling } from '../../kit/tomb';

const shaded = (part: number, piece: Pieces) => retoned((colour) => mix(colour, '#0e1c28', part), piece);
const heavy = brash(looks.grave);

/** Both hands are on her shoulders, below what she sees. */
const held = put(
  { x: 1010, y: 230, scale: 1.7 },
  [
    ['-206,170 -300,226 -330,330 -262,470', '90 150 140 120'],
    ['212,170 306,226 336,330 268,470', '90 150 140 120'],
  ].map(([line, wide], i) => [
    sheet(ribbon(line!, wide!), i ? '#3c3638' : '#4c4440', { lift: 20, edge: 0.8 }),
    sheet(
      ribbon(i ? '352,290 322,372 268,470' : '-346,290 -316,372 -262,470', '120 128 116'),
      i ? '#54382c' : '#6c4a38',
      { lift: 12, edge: 0.8 },
    ),
  ]),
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
        shaded(0.36, put({ x: 1010, y: 330, scale: 1.6 }, heavy.hair.behind)),
        shaded(0.5, held),
        shaded(0.6, put({ x: 1010, y: 192, scale: 1.62 }, heavy.body)),
        shaded(
          0.36,
          put(
            { x: 1010, y: 330, scale: 1.5 },
            standing(
              { ...heavy, body: [], hair: { before: heavy.hair.before } },
              { ...looks.grave.mood, gaze: [0, 0.5] },
            ),
          ),
        ),
      ),
      lamp(960, 300, 900, '#e4f4e4', 0.5),
    ],
  }),
  [960, 356],
  420,
  undefined,
  0.13,
);
