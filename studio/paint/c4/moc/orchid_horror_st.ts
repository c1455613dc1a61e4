/*
 * Builds a portrait of a woman sewing herself into a shroud. The dark lining and the neck go
 * behind the head, since the usual body is switched off; arm, cloth, stitches and thread go in
 * front, in that order.
 */
import { cut, oval, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { neck, portrait } from '../../kit/figure/figure';
import { moods } from '../../kit/figure/mood';
import { face, honey, strands } from '../../kit/people/orchid';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// She sews shrouds, from the feet upwards. This one is hers, and she has got as far as her chin.

const skin = '#c09cb2';
const linen = '#fbe9ea';
/**
 * Shared by the stitches and the loose end, which have to look like one thread.
 */
const thread = '#c8203c';

const lining = group(
  sheet(cut('-150,260! -132,40 -126,-80 -90,-170 4,-216 98,-170 134,-80 140,40 156,260!'), '#3d1d4b', { lift: 0 }),
  neck(skin, 250),
);
/**
 * Two halves that part at 4,186: above it they leave the face free, below it they meet down the
 * middle. The right one is darker and more deeply shaded.
 */
const shroud = group(
  cloth(
    cut(
      '8,-240! -52,-228 -84,-190 -92,-150! -134,-104 -154,-20 -152,90 -186,190 -206,320 -196,480 -214,780! 6,780! 10,420 4,186! -58,154 -100,84 -108,0 -92,-76 -50,-124 8,-146!',
    ),
    linen,
    {
      folds: [
        '-70,-190 -122,-90 -136,60 -150,200',
        '-30,-224 -60,-170 -110,-90 -122,20',
        '-126,110 -130,240 -150,420 -150,780',
        '-60,170 -80,300 -70,480 -80,780',
      ],
      shade: 0.05,
      lift: 14,
      edge: 0.9,
    },
  ),
  cloth(
    cut(
      '8,-240! 70,-226 98,-188 102,-150! 144,-104 164,-20 162,90 196,190 214,320 204,480 222,780! 0,780! 6,420 4,186! 66,154 108,84 116,0 100,-76 58,-124 8,-146!',
    ),
    '#e6cbd6',
    {
      folds: [
        '80,-190 132,-90 146,60 160,200',
        '40,-224 70,-170 118,-90 130,20',
        '136,110 140,240 160,420 160,780',
        '66,170 90,300 80,480 90,780',
      ],
      shade: 0.35,
      lift: 14,
      edge: 0.6,
    },
  ),
  // It has gone through the cloth. She hasn't noticed, or doesn't mind.
  sheet(ribbon('-86,-170 -132,-158', '6 6'), honey, { lift: 4 }),
  sheet(ribbon('96,-204 132,-214', '6 6'), honey, { lift: 4 }),
  sheet(oval(138, -216, 11), honey, { lift: 4, edge: 0.8 }),
);
/**
 * Sixteen slanting stitches, 27 apart, from 198, just below the opening, down to 613. If the
 * opening moves, they and the start of the loose thread at 6,196 must follow.
 */
const seam = Array.from({ length: 16 }, (_, i) => pen(`M-14 ${198 + i * 27}L22 ${208 + i * 27}`, thread, 8));

const needle = group(
  sheet(ribbon('0,50 0,-90', '11 9 0'), '#ffffff', { lift: 6, edge: 1 }),
  print(ribbon('0,42 0,26', '3 5 3'), '#4a2a4a'),
);
/**
 * The sleeve has the colour of the right half of the shroud, which is painted over the start of
 * the arm.
 */
const sewing = { skin, sleeve: '#e6cbd6', covers: 0.84, flare: 1.7 };

export const orchid_horror_st = portrait(
  {
    at: [690, 260],
    scale: 0.95,
    tilt: -4,
    face: { ...face, skin, iris: '#b8a4c0', lips: '#7c3f6a', lids: '#7a4a80', white: '#e6d6e2', lid: 22 },
    behind: lining,
    hair: { before: strands },
    body: false,
    before: [
      arm('150,230 352,160 296,16', 'pinch', { ...sewing, holds: put({ y: -10 }, needle), lean: 34 }),
      shroud,
      seam,
      pen('M6 196Q150 130 248 -96', thread, 6),
    ],
  },
  { ...moods.calm, eyes: 0.8, brows: [8, -5], smile: 0.25, gaze: [0.1, 0.1] },
);
