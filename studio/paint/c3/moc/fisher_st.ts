import { cut, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import type { Mood } from '../../kit/figure/face';
import { type Figure, portrait } from '../../kit/figure/figure';
import { fisher, knife, slungBow } from '../../kit/people/fisher';
import { type Pieces, group, print, put, sheet } from '../../kit/sheet';

// The same man, the same coat. He has only stopped waiting.

const old = fisher();
const { skin } = old.face;
const moss = '#66704a';

/** He holds out one hand. */
const givenHand = arm('-136,208 -290,222 -372,120', 'open', { skin, sleeve: moss, covers: 0.9, bend: -34 });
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
/** There is nothing behind him, and nothing in his hands yet: what comes next stands right before him. */
const withHidden: Figure = { ...close, at: [612, 274], scale: 1.04, tilt: -4, behind: undefined, before: hiddenHand };
/** He smiles at her. He looks at what he came for. */
export const fisher_st_2_smile = portrait(withHidden, {
  brows: [12, 4],
  eyes: 1.08,
  squint: 0,
  smile: 1.25,
  wide: 1.25,
  press: 0.5,
  gaze: [0.15, 0.95],
});

/** Raised beside his face: one sees the whole arm, and where it will go. */
const knifeArm = arm('-136,206 -330,196 -252,70', 'hold', {
  skin,
  sleeve: moss,
  covers: 0.9,
  holds: put({ y: -50, scale: 0.94 }, knife),
  lean: 8,
});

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
    at: [600, 272],
    scale: 1.13,
    tilt: -5,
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
    before: knifeArm,
  },
  joy,
);
