/*
 * An empty camp is painted here, with three straw men on the left, abandoned gear on the path and
 * a battle glowing behind the tents. Crows and cliff are prepared first as constants in canvas
 * coordinates; the backdrop then lists sky, stage and foreground from far to near. Distance is
 * done by hand: the smaller the y of a foot, the smaller the scale beside it, as a rule. Numbers
 * passed first to kit pieces such as ground, firs and boulder vary from call to call, so that
 * repeated pieces need not look alike.
 */
import { cut, poly } from '../../kit/cut';
import { foliage } from '../../kit/garden';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import {
  arrow,
  bivouac,
  boot,
  boulder,
  coldMorning,
  fir,
  firs,
  kettle,
  smoke,
  spoon,
  stakes,
  strawMan,
  tracks,
  turf,
  woodenShield,
  woodenSword,
} from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { group, print, put, sheet } from '../../kit/sheet';

// Everybody has run off to fight, and the straw men look after them.

const stone = '#a3a698';
/**
 * It grows along the top of the cliff, and is laid after the facets so that it covers their upper
 * edges.
 */
const moss = '#8b9a60';

/** Crows over whatever happens behind the tents. */
const crows = [
  [1250, 210, 1],
  [1330, 170, 0.7],
  [1392, 236, 0.85],
  [1500, 150, 0.6],
  [1190, 292, 0.6],
].map(([x, y, scale]) =>
  put({ x, y, scale }, print(cut('-44,-10! -20,-20 0,0 22,-24 46,-12! 22,-12 6,14! -2,14! -18,-8', 0.9), '#3c4448')),
);

/**
 * The whole rock is laid down first, and four facets in lighter and darker tones go over it. They
 * share corners instead of overlapping: 196,330 belongs to the outline and to two of the facets,
 * so whoever moves it must move it in all three places, or a strip of plain stone shows between
 * them. The rock starts at x -20 to run off the left edge, and no put moves it later.
 */
const cliff = group(
  sheet(poly('-20,120 90,96 150,190 196,330 190,460 250,600 240,780 -20,800'), stone, { lift: 18, edge: 0.5 }),
  print(poly('90,96 150,190 196,330 110,300 60,200'), '#c3c2aa'),
  print(poly('110,300 196,330 190,460 120,470'), '#8b9086'),
  print(poly('60,200 110,300 120,470 40,520 -20,420 -20,180'), '#b4b4a0'),
  print(poly('120,470 190,460 250,600 240,790 130,790 90,620'), '#7b827b'),
  sheet(cut('-20,100! 40,70 104,86 130,120! 100,130 84,160! 50,130 20,170! -20,150!', 0.9), moss, { lift: 8 }),
);

/**
 * The far tents go from scale 0.34 at y 584 to 0.5 at 612, and the footprints from 0.66 at 822 to
 * 0.95 at 960; anything added should keep to its neighbours' size. Rows that mix numbers with a
 * colour are typed as either, hence the casts. The straw man in the middle stands lowest and is
 * listed after the other two, so he comes in front of them, and his arrows are passed to him as
 * pieces, in his own coordinates.
 */
export const camp_dummies = backdrop({
  dark: '#a9b4b4',
  back: [
    coldMorning(11, [520, 210], 560),
    // The battle is on the other side.
    glow(1450, 520, 420, '#e0784a', 0.5),
    put({ x: 1380, y: 560 }, smoke(600, '#5d5a5c', 0.6)),
    put({ x: 1560, y: 560 }, smoke(480, '#6d605c', 0.5, -1)),
    crows,
  ],
  stage: [
    sheet(ground(4, 556, 8), '#a3ad7c', { lift: 8 }),
    [
      [840, 588, 0.36, '#c3bd98'],
      [1010, 584, 0.34, '#a2aa82'],
      [1180, 590, 0.38, '#c0a67a'],
      [1400, 600, 0.46, '#b9b892'],
      [1620, 612, 0.5, '#98a47c'],
    ].map(([x, y, scale, canvas]) =>
      put({ x: x as number, y: y as number, scale: scale as number }, bivouac({ canvas: canvas as string })),
    ),
    mist(600, 60, '#ece6c8', 0.5),
    sheet(firs(8, 1760, 1960, 660, 620, 0.2), '#5b7d66', { lift: 12 }),
    sheet(ground(6, 650, 8), '#98a56c', { lift: 8 }),
    // The way in, trodden by boots and by something larger.
    sheet(cut('760,652! 900,640 980,652! 1010,740 1180,860 1330,1100! 520,1100! 700,900 800,760', 0.9), '#c8b78c', {
      lift: 3,
    }),
    put(
      { x: 1420, y: 742, scale: 0.86 },
      bivouac({ canvas: '#b3b68c', patches: ['#c08a4c', '#6f8f62'], blanket: '#7a8fa0', torn: true }),
    ),
    put(
      { x: 1170, y: 716, scale: 0.72 },
      bivouac({ canvas: '#d6c99e', patches: ['#6f8f62', '#a86f42', '#d8d0b4'], blanket: '#a8603f' }),
    ),
    put({ x: 930, y: 752, scale: 0.88 }, smoke(620, '#f4efdc', 0.45), kettle(4)),
    cliff,
    boulder(27, 130, 812, 230, 130, '#8f968d'),
    put({ x: 232, y: 700, scale: 0.82, turn: -4 }, strawMan(3, 'doubt', '#cfae66')),
    put({ x: 546, y: 686, scale: 0.7, turn: 5 }, strawMan(5, 'alarm', '#cfae66')),
    put(
      { x: 396, y: 770, turn: 2 },
      strawMan(
        7,
        'dread',
        '#dfbf70',
        put({ x: 18, y: -200, scale: 0.8 }, arrow),
        put({ x: -24, y: -132, scale: 0.8, turn: 14 }, arrow),
      ),
    ),
    turf(3, { x: 250, y: 690, width: 520, height: 280 }, 26, '#7d8f56'),
    turf(5, { x: 1230, y: 780, width: 700, height: 180 }, 30, '#7d8f56'),
    boulder(21, 330, 850, 190, 120, stone),
    put({ x: 430, y: 836 }, stakes(5, 5, 56, 156)),
    boulder(23, 730, 862, 120, 70, '#b1b2a2'),
    boulder(24, 246, 880, 170, 90, '#949a90'),
    tracks('#8f7d58', [
      [880, 960, 0.95],
      [960, 884, 0.8],
      [852, 822, 0.66],
    ]),
    // What the recruits didn't pick up.
    put({ x: 1110, y: 772, turn: -16 }, woodenSword),
    put({ x: 1226, y: 806, scale: 0.9 }, boot),
    put({ x: 1024, y: 826, turn: 12 }, woodenShield),
    put({ x: 1150, y: 842, turn: 20 }, spoon),
    put({ x: 1290, y: 858, turn: 74, scale: 0.85 }, boot),
    put({ x: 1380, y: 826, turn: 158, scale: 0.9 }, woodenSword),
    sheet(ground(9, 990, 14), '#7f9058', { lift: 12 }),
    turf(6, { x: -20, y: 1000, width: 1960, height: 80 }, 40, '#6f8250'),
    lamp(480, 260, 1700, '#fff4dc', 1),
    lamp(1000, 800, 900, '#fff0d4', 0.4),
    dust(2, 900, 420, 600, 60, '#fffbe6'),
  ],
  front: [sheet(foliage(25, 30, -30, 260, 130, 50), '#46634f'), print(fir(31, 1960, 1240, 1500, 170), '#46684f')],
});
