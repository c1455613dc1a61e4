import { skull } from '../../kit/bones';
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { wing } from '../../kit/figure/demon';
import { face, moods } from '../../kit/figure/face';
import { standing } from '../../kit/figure/figure';
import { limb } from '../../kit/figure/limb';
import { glow, lamp, rimmed, tinted } from '../../kit/light';
import { raze, razeLooks } from '../../kit/people/raze';
import { crown, face as features, shade, skin } from '../../kit/people/raze_child';
import { wholeRaze } from '../../kit/people/raze_whole';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { group, pen, print, put, sheet } from '../../kit/sheet';
import { SHOCK, trap, trapChamber } from '../../kit/trap';

// A child in a light that never goes out.

const wet = '#8a3548';
const thin = { skin, thick: 0.66 };
/** It has not stopped for months. */
const scream = group(
  print(cut('-40,34! -36,-10 -14,-26 10,-26 34,-12 42,32! 30,50 4,58 -24,52', 0.9), '#8a2c34'),
  print(cut('-32,32! -28,-6 -10,-18 8,-18 26,-8 34,30! 22,42 2,48 -20,44', 0.9), '#25060f'),
  print(cut('-22,-8! -10,-16 8,-16 21,-8! 0,-2', 0.7), '#f4e0c4'),
  print(cut('-20,38! -8,22 12,22 24,36! 2,46', 0.9), '#a83c44'),
);

/** He holds his ears against his own voice. His eyes are at 0, his hooves at 470. */
const boy = group(
  [-1, 1].map((side) =>
    put(
      { x: side * 40, y: 190, stretch: side * 0.62, turn: side * 34, scale: 0.98 },
      wing(side < 0 ? wet : darker(wet, 0.2), 0.1),
    ),
  ),
  sheet(cut('-40,60! -56,120 -104,150 -120,230 -90,400! 96,400! 124,230 108,150 60,120 44,60!'), skin, { lift: 7 }),
  print(cut('-30,96! 10,124 44,80! 60,120 108,150 124,230 96,400! 20,400! 40,230 10,160', 0.8), shade, 0.55),
  // Knees up, as far as they go, and hooves that find no floor.
  sheet(
    limb(
      [
        [70, 400],
        [128, 250],
        [74, 470],
      ],
      1,
      [120, 92, 42],
    ),
    '#4c222c',
    { lift: 8 },
  ),
  sheet(
    limb(
      [
        [-50, 410],
        [-96, 240],
        [-60, 490],
      ],
      1,
      [124, 96, 44],
    ),
    '#6c3036',
    { lift: 9 },
  ),
  sheet(poly('50,458 100,462 108,514 36,510') + poly('-84,478 -34,480 -26,534 -98,530'), '#241018', { lift: 5 }),
  put(
    { y: 6, turn: -13 },
    face(features, { ...moods.terror, eyes: 1.35, gaze: [0.2, -0.9], open: 1.9, wide: 1.1, weep: 1, tilt: 0 }),
    put({ x: -16, y: 66 }, scream),
    crown,
  ),
  arm('-96,180 -230,250 -142,92', 'lay', { ...thin, bend: -14 }),
  arm('98,180 240,236 136,74', 'lay', { ...thin, bend: 16 }),
);
const small = put({ y: -90, scale: 0.74 }, tinted('#2c0824', 0.35, boy));

export const trap_razey = backdrop({
  dark: '#74506c',
  stage: trapChamber(1, small),
});

/** For a moment the whole room is a streak, and he is a hole in the light of the door. */
export const trap_razey_b = rush(
  backdrop({
    dark: '#7c4c60',
    stage: [
      trapChamber(1, small, true),
      put(
        { x: 500, y: 330, scale: 0.36, turn: -8 },
        wholeRaze({
          skin: '#3a1020',
          left: ['-180,230 -320,300 -400,160', 'reach'],
          right: ['180,240 330,380 380,540', 'hang'],
          wings: [0.8, -14],
          step: 110,
        }),
      ),
    ],
  }),
  [490, 400],
  190,
  undefined,
  0.3,
);

/** His arm has done something, and it comes nearer. */
export const trap_razey_b2 = rush(
  backdrop({
    dark: '#7c5064',
    stage: [
      trapChamber(1, small),
      put(
        { x: 520, y: 300, scale: 0.92, turn: -10 },
        standing(
          {
            ...raze(razeLooks.evil),
            before: arm('-150,260 130,420 400,200', 'open', { skin: '#c4704e', claws: '#f4e0b8', thick: 1.5 }),
          },
          {},
        ),
      ),
      lamp(560, 300, 700, '#ffe0d0', 0.9),
    ],
  }),
  [620, 300],
  260,
  undefined,
  0.24,
);

export const trap_razey_zoom = backdrop({
  dark: '#7c5880',
  stage: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#2c1024', '#4c1c34'] }),
    put(
      { x: 960, y: 470, scale: 1.95 },
      trap(1, put({ y: -80, scale: 0.86 }, rimmed('#ffffff', { x: -3, y: -4 }, boy))),
    ),
  ],
});

/** He has wrapped himself up, as the boy did in her dreams. Two eyes are left. */
const crouched = group(
  sheet(
    ribbon('-40,-190 -92,-210 -140,-250 -146,-310 -118,-344', '42 38 30 18 0') +
      ribbon('40,-190 92,-210 136,-248 142,-304 116,-338', '42 38 30 18 0'),
    '#e0c498',
    { lift: 7, edge: 0.8 },
  ),
  sheet(cut('0,-240 -70,-220 -100,-150 -104,-40 -60,60! 60,60! 104,-40 100,-150 70,-220', 0.9), '#241622', { lift: 6 }),
  sheet(cut('-62,-160 -64,-100 -40,-40 0,-10 40,-40 64,-100 62,-160 0,-190', 0.9), '#7a3c38', { lift: 4 }),
  print(cut('-46,-116! -30,-128 -12,-112! -28,-106') + cut('46,-116! 30,-128 12,-112! 28,-106'), '#ffb43c'),
  sheet(cut('30,-70! 90,-190 150,-220! 220,-120 250,40 220,190 120,270! -60,270! 0,120', 0.9), '#54202f', {
    lift: 12,
    edge: 0.7,
  }),
  sheet(
    cut('20,-20! -60,-90 -110,-190 -160,-226! -230,-120 -256,40 -226,196 -120,270! 90,270! 80,120', 0.9),
    '#7c2c3a',
    { lift: 14, edge: 0.8 },
  ),
  ['-160,-226 -210,0 -170,180 -100,264', '-160,-226 -120,0 -70,150 -10,264', '-160,-226 -60,-40 20,100 66,250'].map(
    (line) => sheet(ribbon(line, '14 11 8 3'), '#a04a50', { lift: 4 }),
  ),
);

export const trap_raze = backdrop({
  dark: '#74506c',
  stage: trapChamber(0.85, put({ y: 20, scale: 0.92 }, tinted('#2a0c20', 0.25, crouched))),
});

const steel = '#c81e30';
/** 900 long from the pommel to the tip on the right; the guard is at 0. */
const blade = group(
  sheet(cut('0,-44! 140,-70 300,-40 460,-64 600,-30! 700,0! 560,30 420,10 280,44 130,20 0,44!', 0.8), steel, {
    lift: 16,
    edge: 0.9,
  }),
  print(cut('0,0! 130,-24 290,2 440,-26 700,0! 560,30 420,10 280,44 130,20 0,44!', 0.8), darker(steel, 0.45), 0.8),
  pen('M20-30Q140-56 300-28T590-20', lighter(steel, 0.6), 5, 0.9),
  sheet(cut('-10,-120! 20,-90 26,0 20,90 -10,120! -40,60 -44,0 -40,-60', 0.8), '#e4d0b0', { lift: 12, edge: 0.9 }),
  sheet(ribbon('-40,0 -130,8 -230,0', '44 54 40'), '#3c2030', { lift: 10, edge: 0.7 }),
  [-70, -110, -150, -190].map((x) => pen(`M${x - 8}-24L${x + 8} 28`, '#c8a070', 6)),
  sheet(oval(-246, 0, 30), '#e4d0b0', { lift: 10, edge: 0.9 }),
);

/** What a witch carries under her robe who has no arms. */
export const cere_blade = backdrop({
  dark: '#6c5080',
  stage: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#1c1030', '#3c2458', '#1c1030'], to: [1, 0], from: [0, 0] }),
    glow(960, 360, 900, '#a888f0', 0.9),
    glow(960, 360, 460, SHOCK, 0.9),
    [0, 1, 2].map((i) => [
      sheet(
        cut(
          `-60,-60! ${790 - i * 150},-60! ${560 - i * 150},330 ${500 - i * 160},700 ${600 - i * 200},1140! -60,1140!`,
          0.8,
        ),
        ['#4c3c74', '#3a2c5c', '#281c44'][i]!,
        { lift: 22, edge: 0.7 },
      ),
      sheet(
        cut(
          `1980,-60! ${1130 + i * 150},-60! ${1370 + i * 150},330 ${1430 + i * 160},700 ${1320 + i * 200},1140! 1980,1140!`,
          0.8,
        ),
        ['#42346a', '#322450', '#22163a'][i]!,
        { lift: 22, edge: 0.7 },
      ),
    ]),
    // She is watching whether it is taken.
    put(
      { x: 900, y: 250, scale: 1.5, turn: 5 },
      skull('#b8a8c8', '#5c4878', '#1c1030'),
      [-1, 1].map((side) => glow(side * 28, -62, 40, SHOCK, 1)),
    ),
    arm('1720,1340 1520,1000 1360,610', 'reach', {
      skin: '#e6b896',
      sleeve: '#6c5a4c',
      thick: 1.9,
      covers: 0.7,
      bend: -24,
    }),
    put({ x: 1160, y: 420, stretch: -1, turn: 7, scale: 1.06 }, blade),
    lamp(960, 340, 1000, '#f0e4ff', 1),
  ],
});
