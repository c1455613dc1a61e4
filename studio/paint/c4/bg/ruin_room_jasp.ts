import { darker, lighter, mix } from '../../kit/colour';
import { cut, poly, ribbon } from '../../kit/cut';
import { arm, hand } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { standing } from '../../kit/figure/figure';
import type { Mood } from '../../kit/figure/mood';
import { lamp, rimmed, tinted } from '../../kit/light';
import { jasperFigure } from '../../kit/people/jasper';
import { backdrop } from '../../kit/scene';
import { group, print, put, sheet } from '../../kit/sheet';
import { tombRoom } from '../../kit/tomb';

// The mourners have waited for somebody for a thousand years. He has come in boots that are one size too large.

const skin = '#d8b8a0';
const hose = '#6c6456';
const hide = '#6a4430';
const green = '#4f7a4c';
const blue = '#7394ac';
const bronze = '#c08c46';
const steel = '#c6ced6';

/** Nobody has shut his eyes. */
const gone: Mood = {
  brows: [15, -4],
  eyes: 0.42,
  lids: [0, 3],
  gaze: [0.1, -0.5],
  smile: -0.35,
  open: 0.45,
  wide: 0.85,
};
const { face, ...him } = jasperFigure();

/** The top of the slab is at 0, his crown at -450, his heels at 420. His chest looks up, and his face at us. */
const jasper = group(
  // The far leg, its knee still up; the near one has rolled outwards.
  sheet(ribbon('30,-52 116,-112 186,-152 218,-146 244,-96 276,-34', '88 80 70 58 52 40'), darker(hose, 0.3), {
    lift: 6,
    edge: 0.6,
  }),
  sheet(cut('232,-92! 290,-110! 306,-58 352,-40 376,-18! 374,0! 262,0!', 0.6), darker(hide, 0.3), { lift: 6 }),
  sheet(ribbon('-190,-90 -130,-142 -84,-142 -40,-104', '50 46 44 36'), darker(blue, 0.24), { lift: 6, edge: 0.6 }),
  sheet(ribbon('20,-42 130,-46 230,-40', '88 76 56'), hose, { lift: 8, edge: 0.7 }),
  sheet(ribbon('216,-42 290,-40 350,-28', '56 58 38'), hose, { lift: 5, edge: 0.7 }),
  sheet(cut('306,-62! 372,-60! 392,-70 404,-116 424,-134! 448,-122 446,-70 436,-20 424,0! 312,0!', 0.7), hide, {
    lift: 9,
    edge: 0.8,
  }),
  sheet(poly('300,-68 324,-68 328,4 302,4'), lighter(hide, 0.2), { lift: 5, edge: 0.8 }),
  sheet(poly('440,-132 454,-124 452,-10 432,4 424,4'), '#2c1c18', { lift: 4, edge: 0.6 }),
  // A neck that goes one way and a head that goes another.
  sheet(ribbon('-350,-40 -262,-56', '52 62'), mix(skin, '#4a2838', 0.36), { lift: 3 }),
  // Ribs, the dip of the belly, and a hip.
  cloth(
    cut('-292,-70! -272,-112 -216,-134 -150,-124 -84,-92 -20,-90 36,-102 84,-88 112,-52! 108,0! -270,2! -296,-30', 0.8),
    green,
    {
      folds: ['-120,-118 -84,-70 -90,-4', '-30,-92 10,-60 60,-6', '40,-100 66,-56 108,-30'],
      lights: ['-262,-104 -216,-126 -140,-116', '0,-92 36,-98 76,-84'],
      edge: 0.9,
      shade: 0.15,
    },
  ),
  print(cut('-290,-36! -150,-40 0,-30 110,-40! 108,0! -270,2!', 0.8), '#16302c', 0.45),
  sheet(cut('-44,-94! -18,-94! -8,-46 -14,2! -42,2! -34,-46', 0.6), '#6a4630', { lift: 6 }),
  // The far hand has found the place where it hurts.
  put({ x: -46, y: -116, turn: 168, scale: 0.5 }, hand('lay', darker(skin, 0.08))),
  // A collar to hold up a chin.
  sheet(cut('-300,-88! -264,-120! -248,-60 -256,2! -292,0! -288,-44', 0.7), steel, { lift: 7, edge: 0.9 }),
  put(
    { x: -376, y: -44, turn: -100, scale: 0.56 },
    standing({ ...him, face, scale: 1, tilt: 0, body: [], before: [] }, gone),
  ),
  // The near arm has slid off the stone.
  put(
    { scale: 0.74 },
    arm('-296,-92 -176,-4 -162,90', 'hang', { skin, sleeve: blue, covers: 0.84, thick: 1.05, bend: 8 }),
  ),
  [0, 1].map((i) =>
    cloth(
      cut(
        `${-262 + i * 22},${-112 + i * 10}! -206,${-122 + i * 18} ${-168 + i * 18},${-92 + i * 16}! ${-160 + i * 18},${-40 + i * 14}! -206,${-58 + i * 16} ${-256 + i * 22},${-44 + i * 8}!`,
        0.8,
      ),
      bronze,
      { edge: 0.9 },
    ),
  ),
);

const size = 1.36;
export const ruin_room_jasp = backdrop({
  dark: '#4c6068',
  stage: [
    put({ x: 960, y: 462, scale: size }, put({ x: -960, y: -494 }, tombRoom())),
    put(
      { x: 948, y: 472 },
      print(cut('-440,-6! 0,-14 440,-8! 460,10 0,18 -450,10', 0.8), '#1c3034', 0.55),
      rimmed('#ffe8c0', { x: 2, y: -4 }, tinted('#8aa4a0', 0.1, jasper)),
    ),
    lamp(760, 400, 620, '#fff4dc', 1),
    lamp(1200, 380, 500, '#ffe0b0', 0.5),
  ],
});
