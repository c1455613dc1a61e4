/*
 * Paints a boy swung through the air by two grown-ups on a forest path, and five closing cards
 * where he has left their hands and hangs before the moon. `flying` makes the boy for both
 * pictures: by day it gets no argument, at night it is handed a pair of wings to put behind him.
 * `boots` gives the two grown-ups their feet in both, and `canopy` hangs the leaves over the path.
 * The three figures are placed apart, each with a scale of its own, so hands that should touch do
 * so by arithmetic alone.
 */
import { lastWords } from '../../kit/cards';
import { darker } from '../../kit/colour';
import { cut, oval, rect } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { wing } from '../../kit/figure/demon';
import { standing } from '../../kit/figure/figure';
import { moods } from '../../kit/figure/mood';
import { foliage } from '../../kit/garden';
import { ground } from '../../kit/land';
import { glow, lamp, mist, rimmed } from '../../kit/light';
import { pentagram, skin as arisSkin } from '../../kit/people/ari';
import { ari } from '../../kit/people/ari_bare';
import { boyInRobe, goatLeg, robed } from '../../kit/people/boy_in_robe';
import { bright, brightsCoat, brightsSkin } from '../../kit/people/bright';
import { backdrop } from '../../kit/scene';
import { type Pieces, print, put, sheet } from '../../kit/sheet';
import { trunk } from '../../kit/wood';

// Ari's second-best robe, taken in. It hides everything, as long as nobody swings him.

const velvet = '#98648a';
/**
 * Bright's arms, in the day picture and at night, all take these settings unchanged; the pose and
 * the points of the line are what differ.
 */
const steel = { skin: brightsSkin, sleeve: brightsCoat, covers: 0.86 };
/**
 * The same for Ari's arms. The sleeve is the very `velvet` that the boy's robe is cut from, so
 * changing that one colour changes both of them together.
 */
const hers = { skin: arisSkin, sleeve: velvet, covers: 0.88, flare: 1.5, thick: 0.8 };

/** Two boots that walk to the right, the nearer one's sole on `y`. */
const boots = (y: number, colour: string) =>
  [
    [-66, y - 40, 0.25],
    [44, y, 0],
  ].map(([x, low, dark]) =>
    put(
      { x, y: low },
      sheet(cut('-40,-330! -34,-80 -42,-24 -42,0! 74,0! 72,-30 36,-58 34,-90! 40,-330!', 0.7), darker(colour, dark!), {
        lift: 6,
        edge: 0.5,
      }),
      sheet(cut('-42,-16! 74,-16! 76,4! -44,4!', 0.4), '#2c1c28', { lift: 3 }),
    ),
  );

/**
 * Five stars for the robe, in the boy's own coordinates. They mirror each other around x 0, in
 * place and in turn, so a star that is shifted on one side needs its partner shifted too.
 */
const stars = [
  [-124, 476, 8],
  [-62, 490, 30],
  [0, 480, 0],
  [62, 490, -30],
  [124, 476, -8],
].map(([x, y, turn]) => put({ x, y, turn }, pentagram(15, '#f0dcec', 4)));

/** In the air, his hooves first. */
const flying = (behind?: Pieces) =>
  boyInRobe({
    colour: velvet,
    mood: { ...moods.joy, eyes: 1.35, squint: 0, gaze: [0, -0.2] },
    behind,
    pattern: stars,
    legs: [
      put({ x: -120, y: 640, turn: 26, scale: 1.35 }, goatLeg('#6c383a')),
      put({ x: 120, y: 640, turn: -22, stretch: -1, scale: 1.35 }, goatLeg('#7c4440')),
    ],
    far: arm('100,232 190,180 236,40', 'hold', robed(darker(velvet, 0.1))),
    near: arm('-100,232 -190,180 -236,40', 'hold', robed(velvet)),
  });

/** Leaves that hang into the picture, lower at its sides. */
const canopy = (colour: string, low: number, seed: number) =>
  Array.from({ length: 11 }, (_, i) => {
    // Eleven clumps, 196 apart, run from x -20 to 1940, so the row goes past both edges of a
    // picture 1920 wide and leaves no bare corner.
    const x = i * 196 - 20;
    // A parabola around the middle, with a small step of 0, 18 or 36 so that the row isn't too
    // even. With `low` at 78, the middle clump (i = 5, x = 960) gets 78 + 0 - 110 + 36 = 4, and
    // the first one (x = -20) about 78 + 135 - 110 = 103, some hundred units lower.
    const y = low + ((x - 960) / 960) ** 2 * 130 - 110 + (i % 3) * 18;
    // Every clump gets its own seed within the row, and every second one is darker, so that
    // neighbours can be told apart.
    return sheet(foliage(seed + i, x, y, 170, 120, 26), i % 2 ? darker(colour, 0.12) : colour, { lift: 10, edge: 0.5 });
  });

/**
 * The hands meet by calculation. Ari's hand ends at 1330 - 357 × 0.66, about 1094, and the boy's
 * at 965 + 236 × 0.55, about 1095; change a position or a scale and the arm's end point has to be
 * worked out again. On the other side Bright's 330 × 0.62 brings her close to his other hand in
 * the same way. The soft oval at y 770 shares his x of 965: it is his shadow on the path, and the
 * gap above it is what lifts him off the ground. Ari's boots are mirrored with `stretch: -1`, so
 * that she faces him.
 */
export const traveling_ari_razey = backdrop({
  dark: '#a08cb0',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#98c4a0', '#f8e8a8', '#ffeeb4', '#fff4c8'] }),
    glow(960, 360, 800, '#fffdf0', 1),
  ],
  stage: [
    [
      [420, 60],
      [600, 40],
      [1330, 44],
      [1530, 64],
    ].map(([x, wide], i) => trunk(i + 3, { x: x!, y: 640, wide: wide!, colour: '#b8b890' })),
    print(oval(965, 400, 250), '#fffef4'),
    mist(520, 160, '#fff4c8', 0.7),
    sheet(ground(5, 640, 18), '#b8b064', { lift: 8 }),
    sheet(cut('900,636! 1030,636! 1500,1120! 420,1120!', 0.6), '#f0dca4', { lift: 3 }),
    [
      [170, 130],
      [1770, 150],
    ].map(([x, wide], i) => trunk(i + 12, { x: x!, y: 860, wide: wide!, colour: '#7c6450' })),
    canopy('#c8b048', 78, 3),
    canopy('#98a048', 22, 8),
    print(oval(965, 770, 110, 14), '#a88a6c', 0.8),
    put({ x: 965, y: 225, scale: 0.55 }, rimmed('#fffbe0', { x: 0, y: -8 }, flying())),
    put(
      { x: 600, y: 240, scale: 0.62 },
      rimmed(
        '#fffbe0',
        { x: 7, y: -3 },
        boots(970, '#6c4c44'),
        standing(
          bright(
            {
              tilt: -4,
              before: [arm('-118,232 -200,410 -170,600', 'hang', steel), arm('118,232 330,53', 'hold', steel)],
            },
            { turned: 'right' },
          ),
          moods.joy,
        ),
      ),
    ),
    put(
      { x: 1330, y: 262, scale: 0.66 },
      rimmed(
        '#fffbe0',
        { x: -7, y: -3 },
        put({ stretch: -1 }, boots(900, '#5c4460')),
        standing(ari([arm('112,228 190,400 150,580', 'hang', hers), arm('-112,228 -357,10', 'hold', hers)]), {
          ...moods.joy,
          tilt: 5,
        }),
      ),
    ),
    lamp(960, 360, 1400, '#fff4d4', 1),
    lamp(960, 300, 700, '#fff4e4', 0.8),
  ],
});

/**
 * Moon, glow, first lamp and boy all share x 1345, which keeps him and his wings in front of the
 * bright disc. The left wing is the mirrored one, with the opposite turn. Here the hands must not
 * meet: his ends near y 190 + 40 × 0.4 = 206, Bright's reaching one near 424 + 20 × 0.34, about
 * 431, and that distance says that he flies by himself. The dark shape on the ground joins three
 * figures in one outline, so it has to be redrawn if one of them moves.
 */
const up = (above: string, title: string) =>
  backdrop({
    dark: '#8480b8',
    back: [
      print(rect(0, 0, 1920, 1080), { colours: ['#2c2c68', '#6c5c9c', '#c08ca8', '#c08ca8'] }),
      glow(1345, 300, 700, '#fff0e0', 0.9),
    ],
    stage: [
      print(oval(1345, 300, 212), '#fffcec'),
      sheet(ground(3, 560, 30), '#6c548c', { lift: 6 }),
      sheet(ground(6, 660, 16), '#4c3c6c', { lift: 10 }),
      put(
        { x: -55 },
        print(
          cut(
            '1400,800! 1440,812! 1540,784 1680,800 1760,850! 1680,850 1640,880! 1560,862 1500,886! 1450,872 1440,910! 1400,916 1360,910! 1350,872 1300,886! 1240,862 1160,880! 1120,850 1040,850! 1120,800 1260,784 1360,812!',
            0.7,
          ),
          '#241c48',
          0.8,
        ),
      ),
      put(
        { x: 1345, y: 190, scale: 0.4 },
        flying([
          put({ x: -70, y: 260, stretch: -1, turn: 10, scale: 1.15 }, wing('#b04c58', 0.02)),
          put({ x: 70, y: 260, turn: -10, scale: 1.15 }, wing('#b04c58', 0.1)),
        ]),
      ),
      put(
        { x: 1078, y: 424, scale: 0.34 },
        boots(970, '#6c4c44'),
        standing(
          bright(
            { tilt: -8, before: [arm('-118,232 -230,60', 'open', steel), arm('118,232 300,20', 'reach', steel)] },
            { turned: 'right' },
          ),
          { ...moods.startled, gaze: [0.6, -1] },
        ),
      ),
      put(
        { x: 1612, y: 438, scale: 0.37 },
        put({ stretch: -1 }, boots(900, '#5c4460')),
        standing(ari([arm('112,228 250,40', 'open', hers), arm('-112,228 -290,10', 'reach', hers)]), {
          ...moods.worship,
          open: 1,
          smile: 1,
        }),
      ),
      lamp(1345, 300, 1100, '#fff4e4', 1),
      lamp(560, 340, 900, '#ffffff', 0.9),
      lastWords(above, title, 250, '#20184c'),
    ],
  });
/**
 * The titles are what people call out when they swing a child, and not translations of one
 * another: the German one doesn't count to three. They are better left uneven.
 */
export const traveling_ari_razey_end = up('The End', 'One, two, three, fly!');
export const traveling_ari_razey_end_de = up('Ende', 'Engelchen, flieg!');
export const traveling_ari_razey_end_ru = up('Конец', 'Раз, два, три, лети!');
export const traveling_ari_razey_end_pt = up('Fim', 'Um, dois, três, voa!');
export const traveling_ari_razey_end_it = up('Fine', 'Uno, due, tre, vola!');
