/*
 * Paints the evening heath three times: in colour, drained of it, and later on from the beast's
 * other side. Leaf shapes are built once around their own origin and then put into place, with
 * seeds settling how the leaves fall. The first two pictures come from one builder that takes the
 * treatment of the colours as an argument. The third reuses the beast's outline and eyes but has
 * its own sky, tones and hideout. What stands later in a list is laid over what stands before it,
 * so the order of the pieces is the depth of the scene.
 */
import { cut, oval, rect } from '../../kit/cut';
import { foliage, grass, hedge } from '../../kit/garden';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { arrow, drained, firs, turf } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, print, put, sheet, within } from '../../kit/sheet';
import { apple, beastCut, beastEyes, berries, leafEdge, leaves } from '../../kit/wood';

// Evening on the heath. A bush watches the path; and there is somebody who knows it from behind.

const bush = (seed: number, wide: number, high: number) =>
  cut(
    `${-wide / 2},20! ${leafEdge(seed, `${-wide / 2},0 ${-wide * 0.46},${-high * 0.6} ${-wide * 0.2},${-high * 0.94} ${wide * 0.12},${-high} ${wide * 0.42},${-high * 0.66} ${wide / 2},0`, 18)} ${wide / 2},20!`,
  );

type Tones = readonly [string, string, string];
/**
 * The origin is the middle of the foot: shrub 12, 420 wide and 270 high at 1660,622, has its leaf
 * box from 1450 to 1870 and from 352 down to 622. The outline itself runs 20 further down, so the
 * foot reaches into the ground.
 */
const shrub = (seed: number, x: number, y: number, wide: number, high: number, tones: Tones) =>
  put({ x, y }, leaves(seed, bush(seed, wide, high), { x: -wide / 2, y: -high, width: wide, height: high }, tones, 46));

/**
 * Shared by the beast and the three shrubs beside it; a change here recolours all four together.
 */
const dusk: Tones = ['#4c3048', '#6a3e4c', '#8a5048'];

/** Leaves, berries and dead twigs. Nothing else. */
const beast = group(
  leaves(15, beastCut, { x: -280, y: -470, width: 560, height: 480 }, dusk, 52),
  sheet(
    cut(
      `-120,0! ${leafEdge(5, '-120,-10 -116,-70 -74,-140 -44,-204 0,-216 44,-204 74,-140 116,-70 120,-10', 14)} 120,0!`,
    ),
    '#84504c',
    {
      lift: 14,
    },
  ),
  sheet(cut('-46,-150! -20,-166 20,-166 46,-150! 30,-118 0,-104 -30,-118', 0.9), '#2a1830', { lift: 8 }),
  print(
    cut(
      '-106,-74! -84,-62 -66,-70! -52,-44! -36,-62! 0,-66 34,-62! 50,-42! 66,-70! 86,-62 108,-78! 92,-44 60,-26 0,-34 -60,-24 -92,-42',
      0.8,
    ),
    '#2a1830',
  ),
  berries(4, -190, -70, 50, 40, 5, '#d8402c'),
  berries(6, 190, -80, 50, 40, 5, '#d8402c'),
);

/** The sun stands behind it, and comes through. */
const eyes = group(
  [-90, 90].map((x) => glow(x, -236, 120, '#ffb040', 0.75)),
  print(beastEyes, { colours: ['#fff2b0', '#ffb636'] }),
);

/** Drawn with the beast on the left and shown with it on the right, where nobody stands before its face. */
const turned = (...pieces: Pieces[]) => put({ x: 1920, stretch: -1 }, ...pieces);

/**
 * The eyes stand outside both fades, so they keep their fire when the rest is drained, and between
 * them, so grass, dust and lamps still come over them. Beast and eyes are put at 292,618
 * separately and must be moved together. Since the scene is turned, a drawn x appears at 1920
 * minus x: the beast at 292 is seen at 1628.
 */
const heath = (fade: (...pieces: Pieces[]) => Piece) =>
  backdrop({
    dark: '#a08ca0',
    back: turned(
      fade(
        print(rect(0, 0, 1920, 1080), { colours: ['#5f5486', '#b8708a', '#f0a070', '#ffd08c', '#e09070'] }),
        glow(380, 380, 900, '#ffe0a0', 0.8),
        sheet(firs(4, 1180, 1980, 540, 170), '#b8707c', { lift: 4 }),
        sheet(ground(8, 520, 16), '#b06a74', { lift: 5 }),
        mist(520, 70, '#ffc890', 0.5),
      ),
    ),
    stage: turned(
      fade(
        sheet(`${hedge(31, 560, 1960, 560, 50, 16)}M500 570H1960V700H500Z`, '#8e5266', { lift: 6 }),
        sheet(ground(9, 590, 8), '#a0685c', { lift: 8 }),
        sheet(
          cut('1120,584! 1190,584! 1150,640 1010,700 1120,860 1260,1090! 700,1090! 780,840 860,700 1060,640', 0.9),
          '#e0a47c',
          {
            lift: 2,
          },
        ),
        shrub(12, 1660, 622, 420, 270, dusk),
        shrub(13, 1400, 622, 240, 130, dusk),
        shrub(14, 700, 622, 420, 170, dusk),
        put({ x: 292, y: 618 }, beast),
      ),
      put({ x: 292, y: 618 }, eyes),
      fade(
        put({ x: 234, y: 318 }, arrow),
        berries(5, 1640, 500, 150, 80, 14, '#d8402c'),
        turf(8, { x: 20, y: 680, width: 1880, height: 380 }, 90, '#b87c5c'),
        grass(5, -20, 900, 638, 44, '#8a5450'),
        grass(6, 1240, 1940, 638, 44, '#8a5450'),
        lamp(380, 360, 1300, '#ffe0b0', 1),
        lamp(1200, 700, 1100, '#ffc890', 0.7),
        dust(2, 600, 420, 500, 60, '#ffe0b0'),
      ),
    ),
  });

/**
 * Both versions share shapes, seeds and places, and differ only in what is done to the faded
 * pieces.
 */
export const forest_bushes = heath(group);
export const forest_bushes_grey = heath(drained);

const lit: Tones = ['#5a6a48', '#8c8a4c', '#c89a50'];
/**
 * Used twice: printed as the dark hollow, then as the edge that trims whatever lies inside. The
 * bowl is left outside that trimming, because it reaches to about 62 + 118 × 1.25 = 209, past the
 * den's foot at 176.
 */
const den = cut(
  `-176,20! ${leafEdge(8, '-170,10 -182,-120 -160,-230 -90,-290 0,-306 90,-290 160,-230 182,-120 170,10', 15)} 176,20!`,
);

/** Whoever sat here had time, and two holes to look through. */
const hideout = group(
  print(den, { colours: ['#2c2340', '#4a3448'] }),
  within(
    den,
    sheet(foliage(71, -150, -290, 110, 70, 18) + foliage(72, 150, -290, 110, 70, 18), '#42384a', { lift: 6 }),
    [-89, 89].map((x) => glow(x, -236, 90, '#ffc070', 0.5)),
    print(beastEyes, { colours: ['#fff0c0', '#ffc468'] }),
    sheet(cut('-190,20! -150,-24 -40,-40 70,-34 190,10!', 0.9), '#c0a05c', { lift: 5 }),
    put({ x: -100, y: -58, turn: -14 }, apple('#d8402c', true)),
    put({ x: 34, y: -30 }, apple('#d8402c', true)),
    put({ x: -20, y: -66, turn: 20 }, apple('#d8402c', true)),
  ),
  // One for each of them.
  put(
    { x: 62, y: 18, scale: 1.25 },
    [
      [34, -66],
      [62, -74],
      [84, -60],
    ].map(([x, y]) => put({ x, y }, apple('#d8402c'))),
    sheet(cut('2,-44! 30,-52 60,-44 92,-52 118,-46! 108,-14 84,0 36,0 12,-14', 0.9), '#4c7cb0', { lift: 8, edge: 0.8 }),
    [
      [34, -30],
      [62, -26],
      [90, -32],
      [48, -12],
      [76, -12],
    ].map(([x, y]) => print(oval(x!, y!, 5), '#d8e4f0')),
  ),
);

/**
 * Nothing is turned as a whole here, so places are those on the screen; only the beast is
 * mirrored, about its own 1540. Its leaves take the same seed, box and count as on the heath,
 * which keeps it the same beast in other tones. The hideout shares its placement and comes after
 * the leaves, or they would cover it.
 */
export const forest_bushes_2 = backdrop({
  dark: '#8c8cae',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#3f5288', '#6c7cae', '#b09cc0', '#e8b4b0', '#c09aa0'] }),
    print(oval(330, 220, 46), '#fff4e0', 0.85),
    glow(330, 220, 240, '#fff4e0', 0.4),
    sheet(firs(7, -40, 1980, 540, 200), '#8c8cb4', { lift: 4 }),
    mist(520, 70, '#e8c0c0', 0.5),
  ],
  stage: [
    sheet(`${hedge(33, -40, 1960, 550, 50, 16)}M-40 550H1960V700H-40Z`, '#a88a68', { lift: 6 }),
    sheet(ground(9, 585, 8), '#a89a60', { lift: 8 }),
    shrub(22, 170, 616, 420, 190, lit),
    shrub(23, 1120, 612, 420, 130, lit),
    put(
      { x: 1540, y: 610, scale: 1.04, stretch: -1 },
      leaves(15, beastCut, { x: -280, y: -470, width: 560, height: 480 }, lit, 52),
      berries(4, 0, -340, 120, 30, 6, '#d8402c'),
      hideout,
    ),
    turf(8, { x: 20, y: 660, width: 1880, height: 380 }, 90, '#c0b068'),
    grass(5, -20, 1900, 636, 40, '#a09a58'),
    lamp(900, 500, 1300, '#ffe0b8', 1),
    lamp(1560, 500, 700, '#ffd8a0', 0.8),
    dust(2, 900, 420, 500, 50, '#ffe8c8'),
  ],
});
