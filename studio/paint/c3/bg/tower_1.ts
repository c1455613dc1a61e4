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
const day = '#f2faf6';
const high = 2.7;
const of = room([960, 450], 1.55, 1130);
const wall = roundWall(of, 2.9, 3.6);

const rim = (up: number) => Array.from({ length: 35 }, (_, i) => wall(-102 + i * 6, up));
const floor = poly([...rim(0), [2600, 1300], [-700, 1300]]);
const ceiling = poly([...rim(high), [2600, -400], [-700, -400]]);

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

/** As wide as an arrow. */
const slit = group(
  sheet(cut(curved(wall, '-20,0.3! -20,1.6 -15,1.76 -10,1.6 -10,0.3!'), 0.8), darker(stone, 0.3), {
    lift: 8,
    edge: 0.4,
  }),
  print(poly(curved(wall, '-20,0.3 -20,1.62 -16.6,1.5 -16.6,0.44')), darker(stone, 0.42)),
  print(poly(curved(wall, '-10,0.3 -10,1.62 -13.4,1.5 -13.4,0.44')), lighter(stone, 0.6)),
  print(poly(curved(wall, '-20,0.3 -10,0.3 -13.4,0.44 -16.6,0.44')), lighter(stone, 0.75)),
  glow(797, 545, 210, day, 0.9),
  print(
    poly(
      curved(
        wall,
        '-16,0.46 -16,0.94 -17.4,0.94 -17.4,1.08 -16,1.08 -16,1.5 -14,1.5 -14,1.08 -12.6,1.08 -12.6,0.94 -14,0.94 -14,0.46',
      ),
    ),
    '#fbfffc',
  ),
);

const [turnsAt, turnsAway, reach] = [0.085, 4.9, 0.66];
const around = (degrees: number, out: number, up: number) => {
  const angle = (degrees * Math.PI) / 180;
  return of(turnsAt + out * Math.sin(angle), up, turnsAway - out * Math.cos(angle));
};
/** Steps wind around their post, up to a lid that doesn't quite close. */
const stairs = () => {
  const tone = '#a8835c';
  const steps = Array.from({ length: 13 }, (_, i) => {
    const [from, up] = [-112 + i * 31, 0.2 * (i + 1)];
    const [middle, to] = [from + 17, from + 34];
    const near = Math.cos((middle * Math.PI) / 180);
    const face = (at: number) =>
      poly([
        around(from, 0.05, at),
        around(from, reach, at),
        around(middle, reach * 1.03, at),
        around(to, reach, at),
        around(to, 0.05, at),
      ]);
    const thick = 0.21;
    const rimOf = poly([
      around(from, reach, up),
      around(middle, reach * 1.03, up),
      around(to, reach, up),
      around(to, reach, up - thick),
      around(middle, reach * 1.03, up - thick),
      around(from, reach, up - thick),
    ]);
    const riser = poly([
      around(from, 0.05, up),
      around(from, reach, up),
      around(from, reach, up - 0.2),
      around(from, 0.05, up - 0.2),
    ]);
    const light = 0.5 - 0.5 * Math.sin((middle * Math.PI) / 180);
    return {
      near,
      piece: group(
        up - thick > 1.55 && sheet(face(up - thick), darker(tone, 0.5), { lift: 5, edge: 0.3 }),
        sheet(rimOf, darker(tone, (near > 0 ? 0.26 : 0.46) - light * 0.26), { lift: 8, edge: 0.8 }),
        sheet(riser, darker(tone, 0.22), { lift: 4, edge: 0.6 }),
        up < 1.55 && sheet(face(up), lighter(tone, 0.4), { lift: 5, edge: 0.8 }),
      ),
    };
  }).toSorted((a, b) => a.near - b.near);
  const [x, foot] = of(turnsAt, 0, turnsAway);
  const top = of(turnsAt, high, turnsAway)[1];
  const post = group(
    sheet(poly(`${x - 19},${top} ${x + 19},${top} ${x + 21},${foot} ${x - 21},${foot}`), '#94704e', {
      lift: 10,
      edge: 0.7,
    }),
    print(poly(`${x + 4},${top} ${x + 19},${top} ${x + 21},${foot} ${x + 4},${foot}`), '#4c3428', 0.7),
  );
  return group(
    steps.filter(({ near }) => near < 0).map(({ piece }) => piece),
    post,
    steps.filter(({ near }) => near >= 0).map(({ piece }) => piece),
  );
};
const hatch = (points: string) => poly(standing(of, points));
const trapdoor = group(
  sheet(hatch(`-0.72,${high},5.8 0.86,${high},5.8 0.86,${high},4.2 -0.72,${high},4.2`), '#5e5044', {
    lift: 6,
    edge: 0.6,
  }),
  print(hatch(`-0.56,${high},5.6 0.7,${high},5.6 0.7,${high},4.35 -0.56,${high},4.35`), '#fbfffc'),
  // The lid.
  sheet(hatch(`-0.1,${high},5.6 0.7,${high},5.6 0.7,${high},4.35 0.16,${high},4.35`), '#6e5a48', {
    lift: 5,
    edge: 0.7,
  }),
);

/** As big as a sail, and nobody at home. */
const sail = (colour: string, veil: number) =>
  group(
    cobweb(
      [1352, 372],
      '1004,214 1170,204 1352,160 1560,140 1700,118 1720,280 1672,438 1640,600 1480,640 1330,600 1190,650 1010,560 1006,390',
      colour,
      { veil, rings: 10, thread: 2.6 },
    ),
    // What has come loose.
    pen('M1240 520q14 60-4 120M1420 560q-10 30 2 74M1120 300q10 70-6 130', colour, 2.2, 0.7),
  );

const shut = group(
  towerDoor(wall, -56, -36, 1.82, '#80654e', stone),
  cobweb([262, 440], '250,760 330,770 424,740 520,640 566,520 580,440 500,372 400,352', '#f0f4ee', {
    veil: 0.3,
    open: true,
  }),
  cobweb([560, 424], '410,350 360,470 380,610 450,720 566,740', '#f0f4ee', { veil: 0.22, rings: 6, open: true }),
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
    dark: fade === drained ? '#808080' : '#74808a',
    stage: [
      fade(
        shell,
        towerDoor(wall, 58, 78, 1.82, '#80654e', stone),
        slit,
        shut,
        trapdoor,
        stairs(),
        shaft(poly('870,200 1010,200 1180,800 800,800'), day, 0.34),
        fallOfLight(poly('770,700 826,700 1480,860 1120,900'), '#ffffff', 0.6),
        bed,
      ),
      web,
      fade(
        star,
        lamp(797, 540, 620, '#f4fffa', 1),
        lamp(960, 200, 620, '#f4fffa', 0.9),
        lamp(1350, 560, 640, '#fff6e0', 0.9),
        lamp(420, 560, 420, '#eef6f2', 0.5),
        dust(3, 1080, 480, 420, 90, '#ffffff'),
      ),
    ],
  });

export const tower_1 = tower(group, sail('#f2f6f0', 0.26));

/** What the amulet sees first is what has gone from its web. */
export const tower_1_amu = tower(drained, sail('#dc7cff', 0.34));
