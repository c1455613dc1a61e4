/**
 * What a hand can do. It points up from its wrist at 0, 170 long, its thumb on the left. Fingers are given from the
 * little one to the first, by their joints.
 */
export interface Hand {
  palm: string;
  fingers: [little: string, ring: string, middle: string, first: string];
  thumb: string;
  /** Fingers that lie apart are one sheet with the palm; others lie behind it, or before it and what it holds. */
  lie: 'apart' | 'behind' | 'before';
  /** The thumb lies across the hand. */
  tucked?: boolean;
  /** We see its back. */
  back?: boolean;
  /** The middle of what it holds. */
  grip?: [x: number, y: number];
}

const flat = '-18,10! -24,-14 -37,-42 -34,-76! -10,-86 18,-82 37,-66! 36,-30 18,10!';
const side = '-18,10! -25,-20 -32,-50 -26,-80! -4,-90 18,-82! 28,-46 18,10!';

export const gestures = {
  /** Around a hilt, a bow, a rope or a cup. Empty, it is a fist. */
  hold: {
    palm: '-18,10! -34,-20 -42,-50 -40,-80! -20,-88 22,-88 40,-78! 40,-30 18,10!',
    fingers: [
      '33,-82 36,-70 35,-56 32,-42',
      '13,-92 15,-74 14,-54 12,-35',
      '-9,-94 -8,-74 -8,-54 -9,-32',
      '-31,-90 -31,-72 -30,-54 -29,-37',
    ],
    thumb: '-24,-10 -39,-30 -27,-48 2,-52',
    lie: 'before',
    tucked: true,
    grip: [0, -66],
  },
  /** Out with the first finger. */
  point: {
    palm: flat,
    fingers: [
      '26,-52 34,-72 34,-82 32,-90',
      '13,-62 20,-84 20,-96 18,-104',
      '-5,-64 0,-90 1,-102 0,-112',
      '-22,-70 -26,-116 -27,-146 -28,-178',
    ],
    thumb: '-22,-12 -39,-36 -30,-56 -4,-62',
    lie: 'behind',
    tucked: true,
    back: true,
  },
  /** Longing: the first finger is nearly there. */
  reach: {
    palm: flat,
    fingers: [
      '27,-60 48,-84 62,-92 78,-92',
      '13,-72 32,-108 48,-126 66,-134',
      '-5,-76 4,-120 15,-146 32,-164',
      '-23,-70 -26,-114 -24,-146 -16,-178',
    ],
    thumb: '-12,-12 -40,-46 -52,-74 -56,-98',
    lie: 'apart',
    back: true,
  },
  /** A palm against what comes. */
  ward: {
    palm: flat,
    fingers: [
      '28,-58 44,-90 54,-112 62,-130',
      '13,-70 24,-112 30,-138 35,-160',
      '-6,-74 -6,-120 -7,-148 -8,-174',
      '-25,-68 -38,-108 -47,-134 -55,-156',
    ],
    thumb: '-8,-10 -48,-38 -72,-58 -92,-80',
    lie: 'apart',
  },
  /** Raised against somebody, crooked, as witches and demons do. */
  curse: {
    palm: flat,
    fingers: [
      '29,-56 70,-80 84,-108 78,-132',
      '15,-70 38,-114 42,-144 32,-166',
      '-6,-74 -16,-124 -14,-156 0,-176',
      '-26,-66 -60,-104 -66,-136 -52,-158',
    ],
    thumb: '-8,-10 -58,-30 -94,-54 -98,-86',
    lie: 'apart',
  },
  /** Palm up: it gives, begs or carries. */
  open: {
    palm: side,
    fingers: [
      '24,-66 40,-98 38,-126 22,-146',
      '16,-76 32,-114 28,-144 10,-164',
      '4,-80 14,-122 8,-152 -12,-170',
      '-10,-78 -6,-118 -16,-146 -38,-160',
    ],
    thumb: '-8,-12 -46,-38 -72,-54 -96,-78',
    lie: 'behind',
    grip: [-24, -96],
  },
  /** A roof over something small. */
  shelter: {
    palm: '-18,10! -28,-46 -20,-84! 4,-92 26,-80! 32,-50 25,-20 18,10!',
    fingers: [
      '-10,-78 -6,-126 10,-156 34,-178',
      '-2,-78 6,-122 24,-148 50,-166',
      '8,-78 18,-116 36,-136 62,-148',
      '16,-74 28,-104 46,-120 68,-126',
    ],
    thumb: '10,-14 42,-40 60,-58 80,-70',
    lie: 'behind',
    back: true,
  },
  /** Another hand: draw that before it. */
  take: {
    palm: flat,
    fingers: [
      '27,-56 44,-82 56,-94 68,-98',
      '13,-70 33,-104 50,-117 66,-119',
      '-5,-74 18,-118 38,-134 58,-136',
      '-22,-70 0,-118 20,-140 43,-146',
    ],
    thumb: '-10,-12 -42,-44 -50,-72 -40,-100',
    lie: 'behind',
    back: true,
  },
  /** On a shoulder, a heart, a face, around somebody. */
  lay: {
    palm: flat,
    fingers: [
      '27,-56 39,-86 43,-106 45,-122',
      '13,-68 21,-108 23,-131 22,-150',
      '-5,-72 -3,-118 -4,-142 -9,-162',
      '-23,-68 -29,-108 -34,-131 -41,-148',
    ],
    thumb: '-8,-10 -44,-46 -60,-70 -70,-94',
    lie: 'apart',
    back: true,
  },
  /** On a belt, a hip, the other hand: its fingers together. */
  rest: {
    palm: flat,
    fingers: [
      '27,-58 36,-86 37,-104 34,-118',
      '13,-66 19,-100 18,-122 14,-138',
      '-4,-70 -3,-108 -5,-130 -9,-146',
      '-22,-66 -25,-100 -29,-120 -35,-134',
    ],
    thumb: '-10,-12 -38,-44 -50,-68 -56,-88',
    lie: 'behind',
    back: true,
  },
  /** Hanging down, or tied. */
  hang: {
    palm: side,
    fingers: [
      '16,-68 20,-98 6,-116 -12,-120',
      '10,-74 17,-110 4,-133 -14,-142',
      '4,-76 10,-118 -2,-145 -21,-156',
      '-10,-76 -9,-116 -21,-141 -38,-151',
    ],
    thumb: '-10,-12 -38,-50 -46,-76 -48,-102',
    lie: 'behind',
    back: true,
  },
  /** Something thin between thumb and finger: a pen, a key, a thread. */
  pinch: {
    palm: flat,
    fingers: [
      '27,-60 52,-88 62,-110 64,-132',
      '13,-72 32,-110 36,-136 32,-158',
      '-5,-74 8,-118 4,-146 -8,-166',
      '-21,-68 -14,-110 -32,-132 -54,-140',
    ],
    thumb: '-8,-10 -52,-44 -70,-84 -62,-126',
    lie: 'apart',
    grip: [-58, -134],
  },
} satisfies Record<string, Hand>;

/** A hold on what stands up along the arm, seen from the front. */
export const upright: Hand = {
  palm: '-18,10! -28,-16 -34,-40 -30,-88! -8,-98 26,-96 40,-82! 40,-30 18,10!',
  fingers: [
    '36,-25 20,-27 0,-26 -18,-23',
    '42,-45 22,-47 -2,-46 -23,-43',
    '44,-65 22,-68 -4,-67 -26,-63',
    '40,-85 20,-89 -4,-88 -25,-83',
  ],
  thumb: '-16,-16 -46,-42 -48,-72 -22,-84',
  lie: 'before',
  tucked: true,
  grip: [4, -56],
};

export type Gesture = keyof typeof gestures;
