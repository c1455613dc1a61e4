import { mix } from '../../kit/colour';
import { cut, ribbon } from '../../kit/cut';
import { arm, hand } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import type { Mood } from '../../kit/figure/face';
import { type Figure, portrait } from '../../kit/figure/figure';
import { fisher, knife, slungBow } from '../../kit/people/fisher';
import { type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';

// The same man, the same coat. He has only stopped waiting.

const old = fisher();
const { skin } = old.face;
const moss = '#66704a';
const leather = '#7a5236';

/** He holds out one hand. */
const givenHand = group(
  cloth(cut('-92,214! -150,206 -196,240 -262,330! -250,420 -200,450 -130,410! -116,310!'), moss, {
    folds: ['-130,230 -170,330 -190,430'],
    lights: ['-150,216 -190,270 -210,330'],
    shade: 0.1,
  }),
  cloth(cut('-268,420! -276,300 -252,140! -178,144! -172,300 -190,440!', 0.7), moss, {
    folds: ['-226,170 -230,300 -220,430'],
    lights: ['-246,170 -260,290 -250,400'],
    shade: 0.2,
  }),
  put({ x: -216, y: 112, turn: -50, stretch: -1, scale: 1.16 }, hand('ward', skin)),
  sheet(cut('-256,92! -192,74! -170,146! -254,158!', 0.4), leather, { lift: 6 }),
  pen('M-252 114L-184 98M-252 140L-176 126', '#3f2a20', 3),
);
/** Nobody asks about the other. */
const hiddenHand = cloth(cut('104,204! 160,200 206,250 240,340 236,430! 190,470 130,460! 120,330!'), moss, {
  folds: ['140,224 190,320 200,440', '120,300 150,380 150,450'],
  shade: 0.45,
});

/** The swamp has been in his hair, and hasn't quite left. */
const wet = group(
  sheet(ribbon('-34,-98 -50,-74 -46,-46', '13 9 0') + ribbon('24,-98 34,-72 28,-50', '12 8 0'), '#c9c4b8', { lift: 4 }),
  print(cut('9,146! 15,160 9,168 3,160') + cut('-30,136! -25,148 -30,155 -35,148'), '#e4f0ec', 0.9),
  sheet(ribbon('86,-60 98,-20 92,30', '0 10 0') + ribbon('93,-30 112,-18 116,4', '0 8 0'), '#7d9448', { lift: 4 }),
);

const close: Figure = {
  ...old,
  at: [626, 268],
  scale: 1.08,
  tilt: 9,
  hair: { ...old.hair, before: [old.hair.before, wet] },
  behind: [slungBow, old.behind],
  before: [hiddenHand, givenHand],
};
export const fisher_st_2 = portrait(close, {
  brows: [12, -6],
  eyes: 1,
  squint: 0.15,
  open: 0.28,
  wide: 0.78,
  smile: -0.1,
  knit: 0.4,
  gaze: [0.5, 0],
});
/** He smiles at her. He looks at what he came for. */
export const fisher_st_2_smile = portrait(close, {
  brows: [12, 4],
  eyes: 1.08,
  squint: 0,
  smile: 1.25,
  wide: 1.25,
  press: 0.5,
  gaze: [0.15, 0.95],
});

const knifeArm = arm('-136,214 -290,340 -232,170', 'hold', {
  skin,
  sleeve: moss,
  covers: 0.9,
  holds: put({ y: -54, scale: 1.1 }, knife),
  lean: 8,
});

/** Open, and bent to close round something as large as a fist. */
const claw = group(
  (
    [
      ['28,-56 56,-86 58,-116 40,-134', 18, 0.34],
      ['14,-70 32,-112 27,-144 8,-158', 20, 0.2],
      ['-6,-74 -4,-120 -16,-148 -35,-156', 21, 0.08],
      ['-26,-66 -43,-104 -57,-124 -74,-127', 20, 0],
    ] as const
  ).map(([path, wide, tone]) =>
    sheet(ribbon(path, `${wide * 1.2} ${wide * 1.1} ${wide * 1.2} ${wide} ${wide * 0.4}`), mix(skin, '#4a1d3a', tone), {
      lift: 5,
    }),
  ),
  sheet(cut('-22,14! -26,-10 -40,-34 -38,-78! -14,-88 16,-84 38,-66! 36,-30 22,14!', 0.7), skin, { lift: 3 }),
  sheet(ribbon('-14,-14 -56,-40 -80,-68 -80,-90', '26 23 21 8'), skin, { lift: 6 }),
  pen('M-28-64Q-6-50 28-56M-16-12Q2-40-10-50', mix(skin, '#3a1430', 0.6), 2.4, 0.6),
);
/** It comes towards us: that is why it is so large. */
const greedyArm = group(
  cloth(cut('96,206! 156,198 214,240 262,330! 240,420 180,450 110,420! 110,320!'), moss, {
    folds: ['130,230 176,330 190,440', '170,230 220,300 226,400'],
    shade: 0.4,
  }),
  sheet(cut('136,250! 250,240! 262,330! 140,340!', 0.5), leather, { lift: 12 }),
  put({ x: 196, y: 268, turn: 9, scale: 1.5 }, claw),
);

const joy: Mood = {
  brows: [17, 9],
  lifted: 6,
  eyes: 1.28,
  squint: 0.55,
  smile: 1.5,
  open: 1,
  wide: 1.42,
  blush: 0.7,
  gaze: [0.1, 0.55],
};
export const fisher_st_3 = portrait(
  {
    ...old,
    at: [600, 262],
    scale: 1.04,
    tilt: -6,
    face: {
      ...old.face,
      // Where he was hollow, he is full.
      outline: cut(
        '-70,-62 -76,-24 -73,0! -80,24 -78,50! -62,84 -46,108! -24,126 -6,130 14,128! 36,112 56,82! 70,46 76,22! 73,2 76,-40 62,-96 0,-118 -52,-100',
        0.8,
      ),
      age: 0,
      heavy: 0,
      lid: 9,
      slant: 3,
      arch: 11,
      iris: '#8ac4cc',
      eyes: 1.1,
    },
    // His forehead has forgotten forty summers. The bow lies in the water: this is done by hand.
    hair: { ...old.hair, before: (old.hair.before as readonly Pieces[]).slice(1) },
    behind: undefined,
    before: [greedyArm, knifeArm],
  },
  joy,
);
