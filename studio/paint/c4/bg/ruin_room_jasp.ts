import { jasperFigure, pauldron, sword } from '../../kit/people/jasper';
import { darker, lighter } from '../../kit/colour';
import { cut, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { standing } from '../../kit/figure/figure';
import { lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { group, put, sheet, within } from '../../kit/sheet';
import { tombRoom } from '../../kit/tomb';

// The mourners have waited for somebody for a thousand years. He has come in boots that are one size too large.

const skin = '#cdb09a';
const hose = '#5c5348';
const hide = '#5a3a2a';

/** Its ankle at 0, the toes up. */
const boot = group(
  sheet(cut('-44,-150! 44,-150! 40,-40 46,20! 40,60 10,84 -30,80 -52,40! -40,-40', 0.7), hide, { lift: 9, edge: 0.8 }),
  sheet(cut('-50,-156! 50,-156! 48,-116! -48,-116!', 0.4), lighter(hide, 0.2), { lift: 5, edge: 0.8 }),
);

const figure = jasperFigure();
const dim = { ...figure.face, skin, lips: '#8c665e', lashes: 0, iris: '#7c929c', white: '#cfcabc' };
const green = '#4f7a4c';

/** He has fallen backwards, down the side of the steps: 0 is his hip. */
const jasper = group(
  arm('-262,170 -460,262 -664,322', 'open', { skin, sleeve: '#7394ac', bend: 10 }),
  sheet(ribbon('-10,-20 220,0 430,44', '140 108 78'), darker(hose, 0.25), { lift: 9, edge: 0.6 }),
  put({ x: 506, y: 52, turn: -80 }, boot),
  sheet(ribbon('-30,40 150,44 236,150 240,300', '150 116 96 76'), hose, { lift: 11, edge: 0.7 }),
  put({ x: 244, y: 380, turn: 4 }, boot),
  put(
    { turn: -100 },
    put({ y: -520 }, within(rect(-500, 0, 1000, 540), put({ scale: figure.scale }, figure.body, pauldron(-1)))),
  ),
  // The skirt of his coat lies on his knees.
  cloth(cut('-20,-118! 90,-124 176,-96! 232,-50 226,0! 250,50 226,104 176,150! 70,140 -40,124! -60,0', 0.8), green, {
    folds: ['0,-60 90,-30 200,-40', '0,60 90,60 200,90'],
    lights: ['-10,0 90,10 190,20'],
  }),
  sheet(cut('-46,-122! -10,-124! 6,0 -10,128! -50,124! -40,0', 0.7), '#6a4630', { lift: 6 }),
  // Nobody alive can lay his head like this.
  put(
    { x: -470, y: 138, turn: -128 },
    standing(
      { ...figure, face: dim, tilt: 0, body: [], before: [] },
      { brows: [16, 4], eyes: 0.86, gaze: [0.2, -0.5], smile: -0.3, open: 0.45, wide: 0.8 },
    ),
  ),
);

export const ruin_room_jasp = backdrop({
  dark: '#50646c',
  stage: [
    put(
      { x: 960, y: 490, scale: 1.15 },
      put(
        { x: -960, y: -628 },
        tombRoom(
          // He had put it aside to talk to her. It has never been drawn.
          put({ x: 206, y: -226, scale: 0.38, turn: 13 }, sword),
          put({ x: -232, y: -118, scale: 0.43 }, jasper),
        ),
      ),
    ),
    lamp(600, 470, 420, '#fff6e0', 1),
  ],
});
