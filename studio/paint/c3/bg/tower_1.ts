/*
 * Paints a round tower room with a winding stair, two doors, a bed of hay and a huge cobweb, and
 * builds it in two versions. `of` turns a place in the room (across, up, deep) into a picture
 * point, `wall` does the same for degrees around the wall and a height, and the shell, doors,
 * slit, stair and trapdoor are built on these. The small props and the webs use plain picture
 * coordinates, so they stay put when the room changes. `tower` stacks everything from back to
 * front and runs all but the big web through `fade`.
 */
import { darker, lighter, mix } from '../../kit/colour';
import { cut, poly } from '../../kit/cut';
import { boards, masonry, room, side, standing } from '../../kit/depth';
import { dust, fallOfLight, glow, lamp, shaft } from '../../kit/light';
import { drained } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import {
  cobweb,
  curved,
  dampWall,
  deadCandle,
  glint,
  roundWall,
  sleptInHay,
  stocking,
  toothlessComb,
  towerDoor,
} from '../../kit/tower';

// Nobody has been here for years, say the cobwebs. Somebody was here last night, says the hay.

const stone = '#a3aca4';
const day = '#e2eeff';
/**
 * Ceiling, stair top and trapdoor take their height from here. The doors (1.82) and the slit (up
 * to 1.9) have their own numbers and must stay below it.
 */
const high = 2.7;
const of = room([960, 450], 1.55, 1130);
const wall = roundWall(of, 2.9, 3.6);

/**
 * 35 points, 6 degrees apart, from -102 to -102 + 34 * 6 = 102. Floor, ceiling and wall use the
 * same points, so their edges meet without a seam.
 */
const rim = (up: number) => Array.from({ length: 35 }, (_, i) => wall(-102 + i * 6, up));
/**
 * The rim is closed by the lower right corner, then the lower left. Swapped, the outline would
 * cross itself.
 */
const floor = poly([...rim(0), [2600, 1300], [-700, 1300]]);
const ceiling = poly([...rim(high), [2600, -400], [-700, -400]]);

/**
 * The upper rim followed by the lower one in reverse makes the wall a closed band. Flagstones and
 * boards are laid as four-cornered patches, so they are clipped to floor and ceiling to follow the
 * curve.
 */
const shell = group(
  sheet(poly([...rim(high), ...rim(0).toReversed()]), darker(stone, 0.45), { lift: 2 }),
  dampWall(6, wall, high, stone),
  print(floor, darker(stone, 0.5)),
  within(
    floor,
    masonry(9, side(of, '-5,0,6.7 5,0,6.7 5,0,1.5 -5,0,1.5'), {
      colour: mix(stone, '#8c8a7a', 0.4),
      rows: 9,
      long: 0.1,
    }),
  ),
  print(ceiling, '#4a4440'),
  within(
    ceiling,
    boards(4, side(of, `-5,${high},6.7 5,${high},6.7 5,${high},2 -5,${high},2`), {
      colour: '#8a7c6c',
      rows: 16,
      long: 0.6,
    }),
  ),
);

/** As wide as an arrow. Its middle lies `at` degrees around the wall. */
const slitAt = (at: number) => {
  // Shifts the first number of each point by `at` and leaves the rest, marks included: at -56,
  // '-6,0.3!' becomes '-62,0.3!'.
  const spot = (points: string) =>
    curved(
      wall,
      points.replaceAll(/(\S+),/g, (_, x) => `${at + Number(x)},`),
    );
  // The glow goes on before the bright cross, so the opening keeps its hard edge.
  return group(
    sheet(cut(spot('-6,0.3! -6,1.7 0,1.9 6,1.7 6,0.3!'), 0.8), darker(stone, 0.3), { lift: 8, edge: 0.4 }),
    print(poly(spot('-6,0.3 -6,1.72 -2,1.6 -2,0.44')), darker(stone, 0.42)),
    print(poly(spot('6,0.3 6,1.72 2,1.6 2,0.44')), lighter(stone, 0.6)),
    print(poly(spot('-6,0.3 6,0.3 2,0.44 -2,0.44')), lighter(stone, 0.75)),
    glow(...wall(at, 1.05), 210, day, 0.9),
    print(
      poly(
        spot(
          '-1.2,0.46 -1.2,1.06 -3.2,1.06 -3.2,1.2 -1.2,1.2 -1.2,1.62 1.2,1.62 1.2,1.2 3.2,1.2 3.2,1.06 1.2,1.06 1.2,0.46',
        ),
      ),
      '#fbfffc',
    ),
  );
};
/**
 * The first lamp in `tower` repeats this -56 and the glow's height of 1.05 by hand. Move the slit,
 * and the lamp has to follow.
 */
const slit = slitAt(-56);

/**
 * 1.323 across at a depth of 4.9: inside the trapdoor's opening, which runs from 0.68 to 1.94
 * across and from 4.35 to 5.6 deep.
 */
const turnsAt = 0.27 * 4.9;
const [postX, foot] = of(turnsAt, 0, 4.9);
const top = of(turnsAt, high, 4.9)[1];
/** Steps wind around their post, up to a lid that doesn't quite close: seen a little from above, as one counts them. */
const stairs = () => {
  const tone = '#b08a60';
  const reach = 156;
  // A point on a circle around the post, flattened to 0.3 of its depth. 0 degrees faces the viewer
  // and 90 points right: with `out` 156 they give (postX, y + 46.8) and (postX + 156, y).
  const around = (degrees: number, out: number, y: number): [number, number] => {
    const angle = (degrees * Math.PI) / 180;
    return [postX + out * Math.sin(angle), y + out * Math.cos(angle) * 0.3];
  };
  const count = 12;
  const rise = (foot - top) / count;
  const steps = Array.from({ length: count }, (_, i) => {
    // The first step starts at -201 degrees, the twelfth at 217, its tread 12 below `top`.
    const [from, y] = [-201 + i * 38, foot - rise * (i + 1) + 12];
    // Steps begin 38 degrees apart but are 43 wide, so each reaches 5 degrees into the next and no
    // gap shows.
    const to = from + 43;
    const arc = [0, 0.25, 0.5, 0.75, 1].map((part) => from + (to - from) * part);
    const middle = (from + to) / 2;
    // 1 for a step pointing left, 0 for one pointing right.
    const light = 0.5 - 0.5 * Math.sin((middle * Math.PI) / 180);
    const thick = rise * 0.62;
    const wedge = (down: number) => [around(from, 12, y + down), ...arc.map((at) => around(at, reach, y + down))];
    // `near` is 1 straight in front of the post and -1 straight behind it. Sorting by it paints
    // the far steps first.
    return {
      near: Math.cos((middle * Math.PI) / 180),
      piece: group(
        // Its front, from the post to the rim, then the rim itself.
        sheet(
          poly([
            around(from, 12, y),
            around(from, reach, y),
            around(from, reach, y + thick),
            around(from, 12, y + thick),
          ]),
          darker(tone, 0.55),
          { lift: 8, edge: 0.4 },
        ),
        sheet(
          poly([
            ...arc.map((at) => around(at, reach, y)),
            ...arc.toReversed().map((at) => around(at, reach, y + thick)),
          ]),
          darker(tone, 0.56 - light * 0.2),
          { lift: 6, edge: 0.5 },
        ),
        sheet(poly([...wedge(0), around(to, 12, y)]), lighter(tone, 0.34 + light * 0.2), { lift: 4, edge: 0.9 }),
      ),
    };
  }).toSorted((a, b) => a.near - b.near);
  const post = group(
    sheet(poly(`${postX - 17},${top} ${postX + 17},${top} ${postX + 19},${foot} ${postX - 19},${foot}`), '#8c684a', {
      lift: 10,
      edge: 0.7,
    }),
    print(poly(`${postX + 3},${top} ${postX + 17},${top} ${postX + 19},${foot} ${postX + 3},${foot}`), '#4c3428', 0.7),
  );
  // The post has to come between the two halves. Steps 4 to 8 pass in front of it, the other seven
  // go behind.
  return group(
    steps.filter(({ near }) => near < 0).map(({ piece }) => piece),
    post,
    steps.filter(({ near }) => near >= 0).map(({ piece }) => piece),
  );
};
const hatch = (points: string) => poly(standing(of, points));
/**
 * Frame, bright opening, lid, in that order. The lid starts further right than the opening, at
 * 1.14 instead of 0.68 along the back, and the strip left over is the light that comes through.
 */
const trapdoor = group(
  sheet(hatch(`0.52,${high},5.8 2.1,${high},5.8 2.1,${high},4.2 0.52,${high},4.2`), '#5e5044', {
    lift: 6,
    edge: 0.6,
  }),
  print(hatch(`0.68,${high},5.6 1.94,${high},5.6 1.94,${high},4.35 0.68,${high},4.35`), '#fbfffc'),
  // The lid.
  sheet(hatch(`1.14,${high},5.6 1.94,${high},5.6 1.94,${high},4.35 1.4,${high},4.35`), '#6e5a48', {
    lift: 5,
    edge: 0.7,
  }),
);

/** As big as a sail, and nobody at home. */
const sail = (colour: string, veil: number) =>
  group(
    cobweb(
      [1580, 350],
      '1374,232 1450,190 1560,150 1670,136 1790,110 1826,270 1800,430 1770,600 1640,650 1520,640 1420,600 1366,480 1340,350',
      colour,
      { veil, rings: 10, thread: 2.6 },
    ),
    // What has come loose.
    pen('M1470 520q14 60-4 120M1640 520q-10 30 2 74M1420 320q10 70-6 130', colour, 2.2, 0.7),
  );

const shut = group(
  towerDoor(wall, -40, -22, 1.82, '#80654e', stone),
  cobweb([560, 430], '470,750 540,760 640,750 716,640 724,520 716,440 640,384 540,388', '#f0f4ee', {
    veil: 0.3,
    open: true,
  }),
);

const bed = group(
  put({ x: 1344, y: 786 }, sleptInHay(5, '#d9b45e')),
  put({ x: 1640, y: 838, scale: 1.3 }, deadCandle),
  put({ x: 1450, y: 872, turn: -8 }, toothlessComb),
  put({ x: 1190, y: 850, scale: 0.9, turn: -62 }, stocking),
);
const star = group(
  glow(1352, 716, 70, '#ffe9a0', 0.9),
  put({ x: 1352, y: 716 }, glint(34, '#fff6c8'), put({ turn: 45 }, glint(17, '#fff6c8'))),
);

/** `fade` takes the colours from everything but one. */
const tower = (fade: (...pieces: Pieces[]) => Piece, web: Pieces) =>
  backdrop({
    dark: fade === drained ? '#808080' : '#68789a',
    stage: [
      fade(
        shell,
        towerDoor(wall, 62, 82, 1.82, '#80654e', stone),
        slit,
        shut,
        trapdoor,
        stairs(),
        shaft(poly('1112,222 1296,222 1400,840 1010,840'), day, 0.5),
        fallOfLight(poly('230,700 320,700 1180,860 760,900'), '#ffffff', 0.6),
        bed,
      ),
      web,
      fade(
        star,
        lamp(...wall(-56, 1.05), 640, '#d4e6ff', 1),
        lamp(1250, 210, 620, '#d8e8ff', 0.9),
        lamp(1450, 560, 600, '#e8ecff', 0.75),
        lamp(800, 420, 520, '#c8dcff', 0.4),
        dust(3, 1080, 480, 420, 90, '#ffffff'),
      ),
    ],
  });

/**
 * `group` only gathers the pieces, so this one keeps its colours. `tower` picks its `dark` by
 * comparing `fade` with `drained` itself: a wrapper around `drained` would get the blue one.
 */
export const tower_1 = tower(group, sail('#f2f6f0', 0.26));

/** What the amulet sees first is what has gone from its web. */
export const tower_1_amu = tower(drained, sail('#dc7cff', 0.34));
