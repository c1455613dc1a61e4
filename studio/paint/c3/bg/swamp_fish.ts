/*
 * Paints a hollow under the roots of a fallen tree, and one view straight up into the treetops.
 * `hollow` makes the first kind: a `Light` gives it the colours, `ribs` gives it five rings of
 * roots that grow from far to near around `centre`, and the pieces in `before` are laid in front
 * of the rings. The view upwards doesn't use `hollow`; it turns trees around `eye`, bends a figure
 * over the middle and frames it with torn sheets. The wobble of roots and torn edges comes from
 * `Dice` given fixed numbers.
 */
import { type Colour, darker, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { apple } from '../../kit/wood';
import { Dice } from '../../kit/dice';
import { arm } from '../../kit/figure/arm';
import { standing } from '../../kit/figure/figure';
import { dust, glow, lamp, mist, rimmed } from '../../kit/light';
import { fisher, knife } from '../../kit/people/fisher';
import { fishersRest } from '../../kit/people/fishers_rest';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, print, put, sheet, within } from '../../kit/sheet';
import { halfBow, mire, reeds, retoned, weed } from '../../kit/swamp';
import { bareTree } from '../../kit/trees';

// Far from everybody a tree has fallen into the water long ago, and its roots close over whoever stands among them.

interface Light {
  /**
   * Runs down from the top and is finished at half the height, a little below where the far trees
   * stand at 470.
   */
  sky: Colour[];
  /** Far roots have this colour, near ones that. */
  far: Colour;
  /**
   * Ring i takes i / 4 of this and the rest of `far`, so the smallest ring is all `far` and the
   * largest all `near`.
   */
  near: Colour;
  /**
   * Besides the glow, lamps, mist and dust it makes up 45 percent of the far trees, which lets
   * them sink into the haze.
   */
  sun: Colour;
  water: Colour;
  /**
   * Used for the growth on the water and for the two tufts at the feet of each ring.
   */
  weed: Colour;
  dark: Colour;
}

/**
 * The rings are scaled about this point, which makes them read as a tunnel. A ring's water line
 * lies at 330 + 236 × size: about 476 for the farthest at 0.62, about 778 for the nearest at 1.9.
 */
const centre = [960, 330] as const;

/** Two roots that come down from the trunk overhead, left and right, and close again in the water. */
const ribs = (i: number, size: number, colour: Colour) => {
  const dice = new Dice(i * 7 + 3);
  // Rolls afresh on each call, so the same arguments give another point every time. A point that
  // two shapes must share has to be kept, as in `way`. The wobble is scaled with the ring: up to
  // 16 sideways becomes about 30 at size 1.9.
  const at = (x: number, y: number) =>
    `${centre[0] + (x + dice.roll(-16, 16)) * size},${centre[1] + (y + dice.roll(-14, 14)) * size}`;
  return [-1, 1].map((side) => {
    // From overhead, where left and right start only 10 from the middle and so meet, out to the
    // widest point and back in at the water.
    const way = [
      at(side * 10, -300),
      at(side * 190, -312),
      at(side * 380, -170),
      at(side * 430, 40),
      at(side * 330, 236),
    ];
    const hair = [150, 230, 300].map((x) => {
      // The rootlets start on a curve that follows the droop of the big root: -318 at x 150, about
      // -295 at 230 and -238 at 300.
      const [top, long] = [-318 + ((x - 150) / 150) ** 2 * 80, dice.roll(50, 130)];
      return ribbon(
        `${at(side * x, top)} ${at(side * (x + 6), top + long * 0.6)} ${at(side * x, top + long)}`,
        `${9 * size} ${6 * size} 0`,
      );
    });
    // The side branch starts on two points of `way`, and the rootlets start along the root; both
    // come first so that the big root covers their beginnings.
    return group(
      sheet(
        ribbon(
          `${way[1]} ${way[2]} ${at(side * 480, -90)} ${at(side * 570, 60)} ${at(side * 550, 200)}`,
          `${20 * size} ${36 * size} ${28 * size} ${20 * size} 0`,
        ),
        darker(colour, 0.12),
        { lift: 4 + size * 5, edge: 0.5 },
      ),
      sheet(hair.join(''), darker(colour, 0.08), { lift: 4 }),
      sheet(ribbon(way.join(' '), `${74 * size} ${58 * size} ${50 * size} ${44 * size} ${20 * size}`), colour, {
        lift: 6 + size * 9,
        edge: 0.6,
      }),
      [-0.26, 0.02, 0.3].map((shift, k) => {
        // The middle grain line starts overhead, the outer two one point later, so they don't
        // crowd together where the roots meet.
        const line = way.slice(k === 1 ? 0 : 1).map((point) => {
          const [x, y] = point.split(',').map(Number);
          return `${x! + shift * 46 * size * -side},${y! + Math.abs(shift) * 12 * size}`;
        });
        // Works out the same on both sides: the shift of -0.26 gets the lighter tone, the other
        // two the darker. Multiplied by `-side`, a negative shift points away from the middle, so
        // the light falls on the outer edge of either root.
        const tone = side * shift < 0 === side > 0 ? lighter(colour, 0.2) : darker(colour, 0.3);
        return print(ribbon(line.join(' '), `0 ${8 * size} ${4 * size} ${9 * size} 0`), tone, 0.6);
      }),
    );
  });
};

/**
 * Each ring is clipped at 330 + 232 × size, as if it went under the water, and its weed lies 4 ×
 * size lower to hide the straight cut. At size 1 that is 562 and 566. Mist follows only the first
 * three rings, so the near roots stay sharp.
 */
const hollow = (light: Light, before: Pieces = []) =>
  backdrop({
    dark: light.dark,
    back: [
      print(rect(0, 0, 1920, 1080), { colours: light.sky, to: [0, 0.5] }),
      glow(...centre, 620, light.sun, 0.75, 420),
      sheet(
        [700, 800, 900, 1010, 1120, 1230]
          .map((x, i) => bareTree(i + 70, { x, y: 470, height: 250 + (i % 3) * 50, thick: 10, forks: 4 }))
          .join(''),
        mix(light.far, light.sun, 0.45),
        { lift: 4 },
      ),
      mist(440, 80, light.sun, 0.6),
    ],
    stage: [
      mire(14, 462, 960, { water: light.water, weed: light.weed, shine: light.sun }),
      [0.62, 0.82, 1.08, 1.42, 1.9].map((size, i) => [
        within(rect(-200, -300, 2320, 300 + centre[1] + 232 * size), ribs(i, size, mix(light.far, light.near, i / 4))),
        weed(40 + i, centre[0] - 420 * size, centre[0] - 250 * size, centre[1] + 236 * size, 9 * size, light.weed),
        weed(50 + i, centre[0] + 250 * size, centre[0] + 430 * size, centre[1] + 236 * size, 9 * size, light.weed),
        sheet(
          cut(
            [
              [-86, -330],
              [-40, -350],
              [30, -346],
              [88, -326],
              [70, -286],
              [34, -270],
              [10, -236],
              [-14, -268],
              [-66, -282],
            ]
              .map(([x, y]) => `${centre[0] + x! * size},${centre[1] + y! * size}`)
              .join(' '),
            0.9,
          ),
          lighter(mix(light.far, light.near, i / 4), 0.08),
          { lift: 8 + size * 6, edge: 0.6 },
        ),
        i < 3 && mist(470 + i * 30, 60, light.sun, 0.16),
      ]),
      before,
      lamp(...centre, 900, light.sun, 1),
      lamp(960, 700, 900, light.sun, 0.5),
      dust(3, 960, 360, 330, 50, light.sun),
    ],
  });

const day: Light = {
  sky: ['#8fa678', '#cdd49a', '#eef0c4'],
  far: '#9aa676',
  near: '#4f5a40',
  sun: '#f8fcd4',
  water: '#26322e',
  weed: '#8f9f42',
  dark: '#8c9c80',
};
/** An apple that somebody has begun to peel, and the peel, which knows the way. */
const peeled = group(
  sheet(ribbon('20,24 70,40 104,20 150,34 190,18 236,30', '0 15 14 13 11 0'), '#d8402c', { lift: 5, edge: 0.9 }),
  put({ scale: 2.1 }, apple('#d8402c')),
  print(cut('-30,-16! 0,-26 36,-10! 40,12 6,2 -38,6!', 0.9), '#f8eab8'),
);
/**
 * One piece for both pictures of the apple, with its shadow on the water laid first.
 */
const floating = put({ x: 640, y: 566 }, print(oval(30, 38, 110, 11), '#16201c', 0.5), peeled);
export const swamp_fish_1 = hollow(day, floating);
/**
 * Only the palette differs from the picture before; rings, trees and apple have the same numbers
 * and fall in the same places.
 */
export const swamp_fish_1_red = hollow(
  {
    sky: ['#8a2430', '#d2483c', '#f7a070'],
    far: '#b0504a',
    near: '#5a2230',
    sun: '#ffc8a0',
    water: '#3a1420',
    weed: '#9a3a36',
    dark: '#a86a6c',
  },
  floating,
);

const moss = '#66704a';
const skin = '#cf9872';

/**
 * The reeds and the bow are raised together by 34, which brings the bow from 582 to 548, while the
 * fisher's piece keeps its own place.
 */
export const swamp_fish_2 = hollow(
  {
    sky: ['#3f6a6a', '#8aa47c', '#e6dc9c'],
    far: '#7f9678',
    near: '#44584e',
    sun: '#f4e8ac',
    water: '#23343a',
    weed: '#7d9048',
    dark: '#8c9e98',
  },
  [
    put(
      { y: -34 },
      reeds(64, { x: 470, y: 590, width: 190, height: 230 }, 18, '#7d9048', 0.06),
      put({ x: 560, y: 582, turn: -10, scale: 0.86 }, halfBow),
    ),
    fishersRest,
  ],
);

/** Treetops, seen from where she lies. They go round. */
const eye = [1010, 306] as const;
/**
 * Each tree stands at `from` below 0 and grows towards 0, so once turned about `eye` its crown
 * points at the middle. With 900 and a height of 560 the crowns stop about 340 short of it, which
 * leaves the sky open.
 */
const tops = (seed: number, count: number, from: number, height: number, thick: number, colour: Colour) =>
  Array.from({ length: count }, (_, i) => {
    const tree = bareTree(seed + i, { x: 0, y: from, height, thick, lean: 16, forks: 5, spread: 0.8 });
    // Spreads the trees evenly over the circle: nine of them stand 40 degrees apart. The seed adds
    // a fixed offset, so the two circles don't line up.
    const turn = (i / count) * 360 + seed * 5;
    // Two faint prints trail the solid tree by 9 and 4.5 degrees, which gives the turning. They
    // come first, so the solid tree covers them where they meet.
    return group(
      put({ x: eye[0], y: eye[1], turn: turn - 9 }, print(tree, colour, 0.28)),
      put({ x: eye[0], y: eye[1], turn: turn - 4.5 }, print(tree, colour, 0.45)),
      put({ x: eye[0], y: eye[1], turn }, sheet(tree, colour, { lift: 9, edge: 0.4 })),
    );
  });
const torn = (seed: number, size: number) => {
  const dice = new Dice(seed);
  // Has to be even: far and near points alternate, and with an odd count two far ones would meet
  // where the outline closes.
  const count = 34;
  const hole = Array.from({ length: count }, (_, i) => {
    // The minus sets which way round the hole is drawn. Under a nonzero fill a hole stays open
    // only when it runs against the outline around it.
    const angle = (-i / count) * Math.PI * 2;
    const out = size * (i % 2 ? dice.roll(0.74, 0.9) : dice.roll(0.98, 1.12));
    return `${960 + Math.cos(angle) * out * 1000},${470 + Math.sin(angle) * out * 505}`;
  });
  // Later calls use a larger `size` and so a wider hole, which leaves a rim of each earlier sheet
  // in view.
  return rect(-40, -40, 2000, 1160) + poly(hole.join(' '));
};

/** He bends over her with the sky behind him, and looks as kind as ever. */
const shaded = (part: number, ...pieces: Pieces[]) => retoned((colour) => mix(colour, '#20383e', part), ...pieces);
const sleeve = (path: string) =>
  sheet(ribbon(path, '20 136 142 120 100'), '#7c875a', {
    lift: 22,
    edge: 0.9,
  });
/**
 * Laid three times at 1, 0.8 and 0.6, each one lighter and turned 7 degrees further, so that the
 * points of the fur don't coincide.
 */
const pelt = cut(
  '-70,20! -130,10 -190,60! -176,84! -214,120! -184,140! -206,186! -160,190! -160,236! -112,220! -90,262! -44,236! 0,272! 40,236! 88,262! 108,220! 160,236! 158,190! 206,184! 184,140! 214,118! 178,84! 190,56! 130,10 70,20!',
  0.7,
);
/**
 * From back to front. The share of dark blue-green falls from 0.62 on his back to 0.3 on the arm
 * with the knife, so what is nearest to her is clearest; the hidden hand gets 0.5.
 */
const bent = [
  // His back is higher than his ears.
  shaded(
    0.62,
    sheet(
      cut('-70,10! -150,-14 -240,10 -310,90 -360,240 -390,640! 390,640! 360,240 310,90 240,4 150,-20 70,10!', 0.9),
      moss,
      { lift: 26, edge: 0.8 },
    ),
  ),
  shaded(
    0.36,
    standing(
      fisher({
        before: [],
        behind: [],
        tilt: 3,
        body: [1, 0.8, 0.6].map((size, i) =>
          put(
            { y: 16 * i, scale: size, turn: i * 7 },
            sheet(pelt, mix('#3c2c26', '#8a6448', i / 2), { lift: 12, edge: 0.8 }),
          ),
        ),
      }),
      { brows: [6, -2], smile: 0.8, wide: 1.1, eyes: 1.15, squint: 0.3, gaze: [-0.1, 0.7] },
    ),
  ),
  // One hand is where she can't see it.
  shaded(0.5, sleeve('-262,60 -290,200 -230,330 -90,480 -40,640')),
  shaded(
    0.3,
    arm('258,150 452,330 392,176', 'hold', {
      skin,
      sleeve: '#7c875a',
      covers: 0.86,
      thick: 1.5,
      holds: put({ y: -54, scale: 1.1 }, knife),
      lean: 9,
    }),
  ),
];

/**
 * The torn sheets come after the figure and frame it; laid earlier they would be covered by the
 * trees and by him.
 */
export const swamp_horror = backdrop({
  dark: '#a8a89c',
  back: [print(rect(0, 0, 1920, 1080), '#9db070'), glow(...eye, 900, '#fbffdc', 1)],
  stage: [
    tops(80, 9, 900, 560, 34, '#93a272'),
    tops(97, 8, 1180, 760, 78, '#5f6d4a'),
    put({ x: eye[0], y: eye[1], scale: 1.42, turn: 5 }, rimmed('#f6ffd4', { x: -5, y: -6 }, bent)),
    sheet(torn(3, 1.06), '#7c1a2a', { lift: 20, edge: 0.5 }),
    sheet(torn(5, 1.18), '#c02c30', { lift: 18, edge: 0.6 }),
    sheet(torn(8, 1.3), '#e85a44', { lift: 14, edge: 0.7 }),
    lamp(...eye, 1300, '#fffbe4', 1),
  ],
});
