/*
 * Paints three backdrops of one cage seen from inside: calm, darkened with five signs hung in it,
 * and burst into a whirl. Ring positions are projected on to the 1920 by 1080 picture by caged,
 * and the rods, hoops and floor build their outlines from the result. A Whirl, applied after that
 * projection, lets the same rods and hoop be drawn straight or twisted. Each picture is assembled
 * once, while the module loads, so whatever an export reads must be declared above it. Random
 * details come from seeded Dice, so the order of the rolls is part of the drawing.
 */
import { skull } from '../../kit/bones';
import { darker, mix, thin } from '../../kit/colour';
import { type Point, cut, oval, poly, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { chain } from '../../kit/figure/jewels';
import { dust, glow, lamp, mist, rimmed } from '../../kit/light';
import { curl } from '../../kit/magic';
import { portalSigns } from '../../kit/portal_signs';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';

// A birdcage for somebody without wings. We stand in it, and it has no door.

const rust = '#8a4038';
const bone = '#f0d6c6';

/** Where a point of the cage lies on the picture: its place on the ring, 0 being opposite, its height and its radius. */
const caged = (angle: number, high: number, radius = 3): Point => {
  // The eye stands 2 in front of the ring's centre at height 1.5, which lands on y 430. Straight
  // across, away is 5, so height 0 falls on y 700 and height 3 on y 160. With radius 3, away
  // reaches zero near 132 degrees and the division breaks down; the callers stop at 99.
  const [across, away] = [Math.sin(angle) * radius, 2 + Math.cos(angle) * radius];
  return [950 + (900 * across) / away, 430 - (900 * (high - 1.5)) / away];
};
/**
 * Gives the text that ribbon takes, one decimal each: [[1, 2], [3.456, 4]] becomes "1.0,2.0
 * 3.5,4.0".
 */
const line = (points: Point[]) => points.map((point) => point.map((value) => value.toFixed(1)).join(',')).join(' ');
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** What turns the cage when it bursts: nothing, until then. */
type Whirl = (point: Point) => Point;
const still: Whirl = (point) => point;

/**
 * Degrees from the point opposite, unevenly spaced on purpose of the drawing: the widest gap, 18,
 * is in the middle, the others are 11 to 15.
 */
const rods = [-84, -71, -58, -45, -33, -21, -9, 9, 20, 31, 42, 55, 69, 84];
const rod = (degrees: number, whirl: Whirl) => {
  const angle = radians(degrees);
  // Seven points climb the straight part and four bend inwards above it. The bend is in radians
  // and ends at 1, with radius about 1.6 and height about 4.3, so the rods never meet at the top.
  const points = [
    ...[0, 0.5, 1, 1.5, 2, 2.5, 3].map((high) => caged(angle, high)),
    ...[0.25, 0.5, 0.75, 1].map((bend) => caged(angle, 3 + Math.sin(bend) * 1.5, 3 * Math.cos(bend))),
  ].map(whirl);
  // Divided by the same distance as in caged: about 22 at 9 degrees and 48 at 84. It comes from
  // the angle alone, so a whirl moves a rod without making it thicker or thinner.
  const thick = 110 / (2 + 3 * Math.cos(angle));
  return { path: ribbon(line(points), `${thick}`.concat(` ${thick}`)), points, thick };
};

/**
 * Rods are sorted from the far side towards us, so that nearer ones overlap farther ones; toSorted
 * leaves the list itself alone. One Dice serves them all in that order, so a rod added or moved
 * changes the rust on those after it. The parameter hides the module's own whirl further down.
 */
const bars = (whirl = still, seed = 8) => {
  const dice = new Dice(seed);
  return rods
    .toSorted((a, b) => Math.abs(a) - Math.abs(b))
    .map((degrees) => {
      const { path, points, thick } = rod(degrees, whirl);
      // Reaches 1 at 60 degrees and stays there: a rod at 9 gets 0.15 and a lift of 7.8, one at 69
      // or 84 the full 18.
      const near = Math.min(1, Math.abs(degrees) / 60);
      const tone = mix('#a04a58', '#5a2638', near);
      return [
        sheet(path, tone, { lift: 6 + near * 12, edge: 0.6 }),
        within(
          path,
          // Rust has run down, and dried.
          Array.from({ length: 9 }, () => {
            // A place along the rod, counted in points: 2.25 is a quarter of the way from
            // points[2] to points[3]. With eleven points the upper bound is 8, which keeps the
            // next index inside the list and the rust off the tip.
            const at = dice.roll(1, points.length - 3);
            const [[ax, ay], [bx, by]] = [points[Math.floor(at)]!, points[Math.floor(at) + 1]!];
            const [x, y] = [ax + (bx - ax) * (at % 1), ay + (by - ay) * (at % 1)];
            const side = dice.roll(-0.5, 0.5) * thick;
            return print(
              cut(
                `${x + side - thick * 0.3},${y}! ${x + side + thick * 0.3},${y - 6}! ${x + side + thick * 0.2},${y + 40} ${x + side},${y + dice.roll(60, 130)}!`,
              ),
              dice.pick(['#d9754a', '#c25a3c', '#3a1830']),
              0.75,
            );
          }),
        ),
      ];
    });
};
const hoop = (high: number, thick: number, whirl = still) => {
  // From -96 to 96 degrees in steps of 8, so both ends run past our sides and out of the picture.
  // The widths below follow: three times as thick at the near ends as opposite.
  const points = Array.from({ length: 25 }, (_, i) => whirl(caged(radians(-96 + i * 8), high)));
  return sheet(
    ribbon(line(points), `${thick * 3} ${thick * 1.2} ${thick} ${thick * 1.2} ${thick * 3}`),
    darker(rust, 0.25),
    { lift: 9, edge: 0.7 },
  );
};

/** They stand outside, and have nothing better to do. */
const watcher = (tone: string) =>
  group(
    sheet(
      cut(
        '0,-484! -26,-462 -38,-420 -30,-372 -52,-338 -74,-250 -66,-90 -96,40! 96,40! 66,-90 72,-250 50,-338 30,-372 38,-420 26,-462',
        0.9,
      ),
      tone,
      { lift: 3, edge: 0.2 },
    ),
    print(oval(-12, -416, 5.5, 3.5) + oval(12, -416, 5.5, 3.5), '#ffe0c8'),
  );

const head = skull(bone, '#8a4a68', '#2c1028');

/** 170 long, its middle on 0. */
const thighBone = (tone = bone) =>
  sheet(
    `${ribbon('-70,0 0,-4 70,0', '18 11 18')}${oval(-76, -8, 13)}${oval(-76, 9, 12)}${oval(76, -8, 12)}${oval(76, 9, 13)}`,
    tone,
    { lift: 7, edge: 0.9 },
  );
/**
 * The minus before the third height is part of the text, so the sum behind it has to stay
 * positive. It gives 72, 80, 80, 72 and 64 for the five ribs.
 */
const ribcage = group(
  [0, 1, 2, 3, 4].map((i) =>
    sheet(
      ribbon(
        `${-70 + i * 34},10 ${-84 + i * 34},-40 ${-50 + i * 34},-${84 - Math.abs(i - 1.5) * 8} ${-18 + i * 34},-50`,
        '10 10 8 3',
      ),
      mix(bone, '#a86a80', i * 0.1),
      { lift: 7, edge: 0.9 },
    ),
  ),
  sheet(ribbon('-90,8 0,14 96,6', '14 16 12'), bone, { lift: 7, edge: 0.8 }),
);
const bones: [x: number, y: number, turn: number, scale: number][] = [
  [-70, 10, -18, 1],
  [76, 16, 24, 0.9],
  [-10, 38, 6, 1.05],
  [96, 44, -30, 0.72],
];

/** It lies in the cage as a dog does: nobody has asked it in. */
const fog = group(
  (
    [
      [-20, -70, 1.05, '#7c4078', 1],
      [50, -10, 1.1, '#5c3068', 2],
      [-40, 50, 1.25, '#432254', 3],
    ] as const
  ).map(([x, y, scale, tone, seed]) => {
    const dice = new Dice(seed);
    // Across runs from -1 to 1. The outermost puffs sit 34 lower than the middle before the dice
    // shift them, and are scaled by 0.6 instead of 1.1, so the bank thins out at both ends.
    const puffs = Array.from({ length: 11 }, (_, i) => {
      const across = (i - 5) / 5;
      return oval(
        across * 270,
        34 * across * across + dice.roll(-26, 26),
        dice.roll(58, 92) * (1.1 - Math.abs(across) * 0.5),
      );
    });
    return put(
      { x, y, scale },
      print(puffs.join(''), { colours: [tone, thin(tone, 0.92), thin(tone, 0.75), thin(tone, 0)] }),
      sheet(
        curl(dice.roll(-190, -90), dice.roll(-40, -10), 92, 190) +
          curl(dice.roll(90, 200), dice.roll(-30, 20), 78, -170),
        mix(tone, '#e89aa4', 0.14),
        { lift: 5, edge: 0.5 },
      ),
    );
  }),
);

const floor = (lit: number) => {
  // The far rim from left to right, lowest at the sides and at y 700 in the middle. The right
  // corner must therefore follow it before the left one.
  const edge = Array.from({ length: 23 }, (_, i) => caged(radians(-99 + i * 9), 0));
  const plate = poly([...edge, [2900, 1300], [-900, 1300]]);
  return group(
    sheet(plate, '#6f3656', { lift: 14, edge: 0.8 }),
    within(
      plate,
      Array.from({ length: 17 }, (_, i) => {
        // Joints 108 apart at the back and 420 apart in front, all aimed at a point near 950,520.
        // They start at 690, just above the rim, and within gets the plate to hold them.
        const far = 950 + (i - 8) * 108;
        return pen(`M${far} 690L${950 + (i - 8) * 420} 1180`, '#351532', 5, 0.7);
      }),
      glow(950, 740, 760, '#ff9aa0', lit, 190),
    ),
  );
};

/**
 * Signs do two things: they come last on the stage, and their presence alone dims the lamps, the
 * glows and the floor. The test is for truthiness, so even an empty array would darken the
 * picture.
 */
const scene = (signs?: Pieces) =>
  backdrop({
    dark: signs ? '#584070' : '#94749c',
    back: [
      print('M0 0h1920v1080h-1920Z', { colours: ['#40204e', '#7a3564', '#c2607c', '#8d4470', '#4a2350'] }),
      glow(950, 400, 860, '#ffb09a', signs ? 0.3 : 0.85, 620),
      [
        [168, 720, 1.14, 4],
        [384, 660, 0.92, 2],
        [1322, 650, 0.84, -1],
        [1472, 690, 1.04, -2],
        [1690, 740, 1.24, -4],
      ].map(([x, y, scale, turn], i) =>
        rimmed(
          '#f09aa0',
          { x: x! < 950 ? 5 : -5, y: -3 },
          put({ x, y, scale, turn }, watcher(i % 2 ? '#6a2e58' : '#4c2048')),
        ),
      ),
      mist(640, 190, '#d9788c', 0.6),
    ],
    stage: [
      lamp(950, 380, 1300, '#ffd8cc', signs ? 0.3 : 1),
      floor(signs ? 0.2 : 0.6),
      hoop(0.12, 14),
      bars(),
      hoop(3.05, 13),
      glow(950, 430, 330, '#ffb4a4', signs ? 0.15 : 0.62, 300),
      // From the ceiling to the floor, and none of them is for her.
      chain('676,-40 684,720', '#9a5660', 22),
      chain('1230,-40 1222,722', '#8a4a5a', 22),
      chain('680,104 800,184 950,216 1100,184 1226,104', '#b0656a', 19),
      [684, 1222].map((x) => sheet(oval(x, 728, 30, 9), '#4c2440', { lift: 7, edge: 0.8 })),
      put({ x: 560, y: 640, scale: 0.82 }, fog),
      lamp(1010, 830, 420, '#ffd8cc', signs ? 0.2 : 0.7),
      put(
        { x: 1192, y: 838, scale: 0.86 },
        put({ x: 6, y: -14 }, ribcage),
        bones.map(([x, y, turn, scale]) => put({ x, y, turn, scale }, thighBone())),
      ),
      put({ x: 816, y: 898, turn: -9, scale: 0.9 }, head),
      put({ x: 1012, y: 900, turn: 10, scale: 0.86 }, head),
      put({ x: 914, y: 912, turn: 2, scale: 0.96 }, head),
      mist(1010, 120, '#5a2a58', 0.6),
      dust(4, 950, 420, 560, 70, '#ffe0d0'),
      signs,
    ],
  });

/** The cage of the dream. */
export const cage = scene();

/**
 * An arch mirrored about x 950: the outer two are 620 away, the next two 344. The place in this
 * list also picks the sign, so portalSigns needs an entry for each point.
 */
const row: Point[] = [
  [330, 430],
  [606, 268],
  [950, 178],
  [1294, 268],
  [1570, 430],
];
/** A hole in the light, with soft edges. */
const gloom =
  (x: number, y: number, reach: number): Piece =>
  (pass) => {
    // Any other pass gets an empty string, so the hole exists as colour alone.
    if (pass.kind !== 'colour') return '';
    // Offsets 0, 1/3, 2/3 and 1. The last opacity is 0, or the circle would show a rim.
    const stops = [0.85, 0.7, 0.3, 0].map(
      (part, i) => `<stop offset="${i / 3}" stop-color="#1e0c30" stop-opacity="${part}"/>`,
    );
    const fill = pass.define((id) => `<radialGradient id="${id}">${stops.join('')}</radialGradient>`);
    return `<circle cx="${x}" cy="${y}" r="${reach}" fill="${fill}"/>`;
  };

/** What the child wants her to keep: it hangs in the dark and glows. He stands in the middle, and mustn't cover any. */
export const cage_with_sym = scene(
  row.map(([x, y], i) => [
    gloom(x, y, 175),
    glow(x, y, 170, '#ff8ab0', 0.55),
    lamp(x, y, 320, '#ffb0d0', 0.8),
    put(
      { x, y, scale: i === 2 ? 1.1 : 1.36 },
      pen(portalSigns[i]!, '#ff7aa8', 13, 0.55),
      pen(portalSigns[i]!, '#fff2e6', 6.5),
    ),
  ]),
);

/** The nearer to the middle, the further round. */
const whirl: Whirl = ([x, y]) => {
  const [dx, dy] = [x - 950, y - 400];
  const away = Math.hypot(dx, dy);
  // The turn is 1.9 radians at the centre, about 0.7 at 520 away, and fades further out. The point
  // 1470,400 goes to about 1388,768, because its distance also grows by a tenth, from 520 to 572.
  // The centre itself stays put.
  const angle = Math.atan2(dy, dx) + 1.9 * Math.exp(-away / 520);
  return [950 + Math.cos(angle) * away * 1.1, 400 + Math.sin(angle) * away * 1.1];
};
const flying = ([x, y, turn, scale]: readonly [number, number, number, number], ...pieces: Pieces[]) =>
  put({ x, y, turn, scale }, ...pieces);

/** Arms of light that leave the middle in a hurry, no two of one width. */
const arms = (seed: number, count: number, wide: number, colours: readonly string[]) => {
  const dice = new Dice(seed);
  return Array.from({ length: count }, (_, i) => {
    // Each arm has its own slot of the circle and strays at most 0.35 of it either way, so two
    // neighbours keep at least 0.3 of a slot between their starts.
    const start = ((i + dice.roll(-0.35, 0.35)) / count) * Math.PI * 2;
    const points = [40, 200, 380, 600, 860, 1250].map((away): Point => {
      // The farther out, the farther back: from 40 to 1250 an arm falls behind by almost 2
      // radians. Whirl also turns outer points less, so arms and rods bend the same way.
      const angle = start - away / 620;
      return [950 + Math.cos(angle) * away, 400 + Math.sin(angle) * away];
    });
    const own = wide * dice.roll(0.35, 1.3);
    return sheet(
      ribbon(line(points), `0 ${own * 0.35} ${own * 0.8} ${own} ${own * 1.3} ${own * 1.9}`),
      dice.pick(colours),
      {
        lift: 9,
        edge: 0.5,
      },
    );
  });
};

/**
 * Rods and the lower hoop go through whirl; skulls, bones and chains are placed by hand. The arms
 * are laid from the widest to the narrowest, or the broad ones would bury the thin.
 */
export const cage_dizzy = backdrop({
  dark: '#a07c9c',
  bloom: 0.7,
  back: [
    print('M0 0h1920v1080h-1920Z', '#6c2c66'),
    arms(3, 13, 170, ['#8a3a74', '#9c4078', '#552458']),
    arms(5, 17, 62, ['#c8587e', '#e07c8c', '#b44a78']),
    arms(8, 11, 24, ['#ffc4b0', '#f8a8a4']),
  ],
  stage: [
    lamp(950, 400, 1300, '#ffe4d8', 1),
    glow(950, 400, 1000, '#ff9c9c', 0.8),
    hoop(0.12, 16, whirl),
    bars(whirl),
    glow(950, 400, 560, '#ffe0cc', 1),
    flying([420, 300, -50, 1], head),
    flying([1490, 250, 70, 0.9], head),
    flying([1400, 720, 160, 1.1], head),
    flying([600, 170, 30, 1], thighBone()),
    flying([1330, 470, -60, 0.9], thighBone()),
    flying([330, 560, 100, 1.1], thighBone()),
    // The chains have let go of the ceiling.
    chain('250,250 300,330 390,390 500,410', '#8a4a5a', 24),
    chain('1560,560 1620,470 1640,370 1610,290', '#8a4a5a', 24),
    chain('1180,130 1270,110 1350,130', '#8a4a5a', 20),
    dust(4, 950, 400, 800, 160, '#fff0e0'),
  ],
});
