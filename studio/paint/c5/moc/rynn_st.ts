/*
 * Paints one skeletal figure in two poses, a calm one and a shocked one, from a shared stock of
 * parts. The spine and gown are built once, when the module loads, and go into both pictures
 * unchanged; the skull is a function because its eyes and mouth differ between the poses. Both
 * pictures pass through the same framing helper, so the figure keeps its place and size. Pieces
 * are listed from back to front, and that order decides what covers what.
 */
import { lighter } from '../../kit/colour';
import { cut, oval, poly, ribbon } from '../../kit/cut';
import { cutout } from '../../kit/cutout';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { limelight } from '../../kit/figure/figure';
import { glow, lamp } from '../../kit/light';
import { livingSkull } from '../../kit/people/witches';
import { type Pieces, pen, print, put, sheet } from '../../kit/sheet';
import { signs } from '../../kit/signs';

// An alarm bell with a torn rope. She has forgotten her name, and reports everything else.

const bone = '#f2e6c6';
const soul = '#4cf08c';
const robe = '#6f8f6a';
const dim = '#46614c';
const gold = '#e8d68a';

/**
 * The light factor scales the third number of both eye lights: 1 gives 10, and the shocked pose's
 * 1.9 gives 19. The mouth opening is 0 unless a pose asks for more.
 */
const skull = (light: number, open = 0) =>
  livingSkull({
    bone,
    soul,
    // A child's forehead, and hardly any chin to hold it up.
    cranium: cut(
      '-50,60! -58,36 -86,18 -104,-24 -94,-86 -48,-126 12,-134 74,-114 106,-62 102,-8 78,26 52,42 48,62! 0,70',
      0.9,
    ),
    sockets: [
      cut('10,0 16,-36 44,-46 72,-28 72,4 46,24 22,20', 1),
      cut('-18,0 -26,-36 -52,-42 -78,-24 -76,6 -52,24 -30,18', 1),
    ],
    lights: [
      [36, -6, 10 * light],
      [-54, -6, 10 * light],
    ],
    nose: cut('-6,22! -16,40 -7,44! -4,38 0,44! 10,40', 0.7),
    jaw: cut('-44,52! -42,84 -22,98 22,98 40,84 44,52! 0,62', 0.7),
    open,
    teeth: [-40, 40, 66],
  });

/**
 * The bones shift left and widen as they go down: the first is centred at x 8 with radius 19, the
 * fifth at x 1.6 with radius 23.
 */
const spine = [104, 124, 144, 164, 184].map((y, i) =>
  sheet(oval(8 - i * 1.6, y, 19 + i, 8), lighter(bone, -0.1 + i * 0.01), { lift: 4, edge: 0.7 }),
);

/** It hangs like a bell, and no foot comes out below. */
const gown = put(
  { y: -24 },
  cloth(
    cut(
      '-60,206! -120,214 -150,260 -160,400 -196,560 -236,660! -180,640 -150,700! -100,650 -60,720! -10,660 40,730! 80,660 130,700! 160,640 230,670! 200,560 164,400 154,260 124,214 64,206! 0,240',
    ),
    robe,
    {
      folds: ['-90,250 -100,440 -170,680', '-30,270 -30,460 -60,720', '40,270 44,460 60,730', '96,250 110,440 170,690'],
      lights: ['-130,260 -140,420 -190,600'],
    },
  ),
  cloth(
    cut(
      '-70,170! -130,186 -166,230 -150,284! -70,300 0,312 80,300 156,284! 170,230 134,186 74,170! 60,214 0,236 -56,214',
    ),
    dim,
    {
      shade: 0.4,
      edge: 0.6,
    },
  ),
  [signs[1], signs[4], signs[5]].map((sign, i) =>
    put({ x: [-106, 2, 110][i], y: [232, 268, 232][i], scale: 0.5, turn: [14, 0, -14][i] }, print(sign, gold)),
  ),
);

const bones = { skin: bone, bones: true, sleeve: robe, covers: 0.62, flare: 2.4 };
/** One hand reports. The other sees to it that the head doesn't leave. */
const reporting = arm('-122,208 -250,320 -226,130', 'point', bones);
/**
 * Spreading into a new object keeps the bend out of the shared settings, which the other arms use
 * too.
 */
const holding = arm('122,208 262,250 166,66', 'lay', { ...bones, bend: -14 });

const rynn = (...pieces: Pieces[]) =>
  cutout(put({ x: 702, y: 238, scale: 0.95 }, pieces, limelight()), { dark: '#b3a9ac' });

/**
 * One arm comes before the skull and the other after it, so the head sits between the two hands.
 */
export const rynn_st = rynn(spine, gown, holding, put({ x: 6, y: -14, turn: 17 }, skull(1)), reporting);

/**
 * Cutting the last character off the outline keeps the zigzag open, which relies on poly ending
 * its path with a one-letter close. The broad coloured stroke goes first so that the thin pale one
 * lies along its middle.
 */
const bolt = (points: string) => [
  pen(poly(points).slice(0, -1), soul, 20, 0.5),
  pen(poly(points).slice(0, -1), '#f4fff0', 8),
];
const thrown = [arm('-122,208 -260,280 -250,100', 'ward', bones), arm('122,208 262,280 262,90', 'ward', bones)];
/**
 * The ribs follow the gown, or the cloth would hide them. They spread downwards: the first reaches
 * 74 to either side at its ends, the fourth 98.
 */
export const rynn_st_shock = rynn(
  glow(0, 0, 246, soul, 0.75),
  spine,
  gown,
  // One sees right through her.
  print(ribbon('0,190 0,290', '16 12'), '#f4fff0', 0.9),
  [200, 226, 252, 278].map((y, i) =>
    print(
      ribbon(
        `-${74 + i * 8},${y + 26} -${60 + i * 6},${y + 4} 0,${y} ${60 + i * 6},${y + 4} ${74 + i * 8},${y + 26}`,
        '4 11 12 11 4',
      ),
      '#f4fff0',
      0.9,
    ),
  ),
  put({ x: 4, y: -26, turn: -9 }, skull(1.9, 24)),
  thrown,
  bolt('-214,-10 -150,-60 -170,-84 -96,-120'),
  bolt('226,-20 160,-64 178,-92 110,-118'),
  bolt('-150,180 -104,130 -122,112 -70,84'),
  lamp(0, 0, 500, soul, 0.7),
);
