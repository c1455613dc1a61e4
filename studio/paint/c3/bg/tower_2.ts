/*
 * Paints a side room of the tower with a door, a clay lamp and a heap of straw under a great
 * shadow, and then a close view of an open hand with an earring in it and a watchman behind.
 * `cell` and `door` take the projection as an argument, which lets the same walls be drawn again
 * through a second view. Stone, straw and sword are shared by both pictures, so a change to them
 * shows in both. Within each picture the order of the pieces decides what covers what.
 */
import { darker, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { type Room, boards, masonry, room, side, standing } from '../../kit/depth';
import { cloth } from '../../kit/figure/cloth';
import { dust, fallOfLight, glow, lamp, tinted } from '../../kit/light';
import { pelt } from '../../kit/people/brash';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { blades, glint, starInRing } from '../../kit/tower';

// One bed of straw, one door, and a man whose shadow doesn't fit under the ceiling.

const stone = '#a89c92';
const hay = '#d8ae5c';

/** Walls, floor and ceiling of the side room, `deep` metres to the wall with the door. */
function cell(of: Room, deep: number, high: number, seed: number): Piece {
  // One surface in two layers: a flat dark ground, and the stones over it, so that whatever the
  // stones leave open shows dark. Both get the same corners, once through `standing` and once
  // through `side`. The row count is added to the seed, which gives the floor (6 rows) another
  // pattern than the walls (8 rows).
  const wall = (corners: string, rows: number, long: number, tone = 0) => [
    print(poly(standing(of, corners)), darker(stone, 0.5)),
    masonry(seed + rows, side(of, corners), { colour: darker(stone, tone), rows, long }),
  ];
  // The room is 4 across, from -1.9 to 2.1, and starts at a depth of 0.9. Corners go around each
  // surface in order. The left wall is listed from near to far and the right one from far to near,
  // so that both begin at their upper left corner as seen in the picture.
  return group(
    wall(`-1.9,${high},0.9 -1.9,${high},${deep} -1.9,0,${deep} -1.9,0,0.9`, 8, 0.16, 0.14),
    wall(`2.1,${high},${deep} 2.1,${high},0.9 2.1,0,0.9 2.1,0,${deep}`, 8, 0.17, 0.06),
    wall(`-1.9,${high},${deep} 2.1,${high},${deep} 2.1,0,${deep} -1.9,0,${deep}`, 8, 0.13),
    wall(`-1.9,0,${deep} 2.1,0,${deep} 2.1,0,0.9 -1.9,0,0.9`, 6, 0.2, 0.1),
    print(poly(standing(of, `-1.9,${high},${deep} 2.1,${high},${deep} 2.1,${high},0.9 -1.9,${high},0.9`)), '#4a3a34'),
    boards(seed, side(of, `-1.9,${high},${deep} 2.1,${high},${deep} 2.1,${high},0.9 -1.9,${high},0.9`), {
      colour: '#8c6f58',
      rows: 9,
      long: 0.7,
    }),
  );
}

/** A heavy door in the far wall, its left edge `left` metres from the middle. It stands open as far as he allows. */
function door(of: Room, left: number, deep: number, high: number): Piece {
  // Takes points measured from the door's lower left corner and puts them on the far wall. With
  // `left` -0.52 and `deep` 4.2, '0.9,0' becomes '0.38,0,4.2'.
  const at = (points: string) =>
    poly(
      standing(
        of,
        points.replaceAll(/(\S+),(\S+)/g, (_, x, y) => `${left + Number(x)},${y},${deep}`),
      ),
    );
  const wood = '#94694a';
  const swing = (65 * Math.PI) / 180;
  // A point on the open leaf. `along` runs from the hinge, which sits at the right edge of the
  // opening, to the free edge, which comes towards the viewer. With `left` -0.52 and `deep` 4.2
  // the free edge (0.9) lands at about 0 across and 3.38 deep. `out` moves a point to the left and
  // gives the leaf its thickness.
  const leaf = (along: number, up: number, out = 0) =>
    of(left + 0.9 - along * Math.cos(swing) - out, up, deep - along * Math.sin(swing));
  // Corners in order around the piece, upper edge first. `from` and `to` are distances from the
  // hinge.
  const strip = (from: number, to: number, low: number, top: number) =>
    poly([leaf(from, top), leaf(to, top), leaf(to, low), leaf(from, low)]);
  // 0.9 wide, the same as the leaf, so the door would fit if it were closed. Change one and the
  // other has to change too.
  const opening = at(`0,0 0,${high} 0.9,${high} 0.9,0`);
  // Frame, opening and firelight are painted before the leaf, which swings in front of them. The
  // five planks lie 0.18 apart and are 0.166 wide: the dark sheet beneath shows through the
  // remaining 0.014 as a joint. The upper iron band is measured down from `high`, so it moves with
  // a taller door, while the lower one stays at 0.3.
  return group(
    sheet(at(`-0.14,0 -0.14,${high + 0.13} 1.04,${high + 0.13} 1.04,0`), lighter(stone, 0.1), { lift: 10, edge: 0.6 }),
    print(opening, { colours: ['#35406a', '#56658c', '#3c4468'] }),
    within(
      opening,
      // The others, or their fire.
      glow(...of(left + 0.1, 0.3, deep), 120, '#f0a060', 0.5),
    ),
    sheet(strip(0, 0.9, 0, high), darker(wood, 0.6), { lift: 14, edge: 0.4 }),
    [0, 1, 2, 3, 4].map((i) =>
      sheet(strip(i * 0.18 + 0.006, i * 0.18 + 0.172, 0.01, high - 0.01), i % 2 ? wood : lighter(wood, 0.1), {
        lift: 4,
        edge: 0.5,
      }),
    ),
    [0.3, high - 0.36].map((up) => [
      sheet(strip(0, 0.76, up - 0.06, up + 0.06), '#545968', { lift: 6, edge: 0.7 }),
      [0.1, 0.32, 0.54, 0.7].map((along) => sheet(oval(...leaf(along, up), 5, 7), '#a4abb8', { lift: 3, edge: 0.8 })),
    ]),
    pen(oval(...leaf(0.78, high * 0.5), 9, 17), '#3a3c48', 7),
    // The edge of the leaf, as thick as a wrist.
    sheet(poly([leaf(0.9, high), leaf(0.9, high, 0.07), leaf(0.9, 0, 0.07), leaf(0.9, 0)]), lighter(wood, 0.34), {
      lift: 5,
      edge: 0.8,
    }),
  );
}

/** A slit in a wall, with the night in it. */
function nightSlit(x: number, y: number, tall: number): Piece {
  // The slit is drawn around its own middle, so everything is measured half up and half down from
  // 0. For `tall` 190 the opening reaches from -95 to 95, the sill goes down to 117, and the point
  // of the arch is at -129.
  const half = tall / 2;
  // Only the sill and the right side get a bluish face of their own. On the left the dark stone of
  // the hollow stays visible.
  return put(
    { x, y },
    sheet(
      cut(`-46,${half + 22}! -46,${-half} 0,${-half - 34} 46,${-half}! 46,${half + 22}!`, 0.8),
      darker(stone, 0.3),
      { lift: 8, edge: 0.5 },
    ),
    print(poly(`-46,${half + 22} 46,${half + 22} 15,${half} -15,${half}`), mix(stone, '#a8c8ff', 0.5)),
    print(poly(`46,${half + 22} 46,${-half} 15,${-half} 15,${half}`), mix(stone, '#8cb0f0', 0.4)),
    print(rect(-15, -half, 30, tall), { colours: ['#7ea6e4', '#bcd8ff'] }),
    glow(0, 0, 150, '#9cc0ff', 0.5),
    print(oval(3, -half * 0.4, 3.4), '#ffffff'),
  );
}

/** A small lamp of clay, with its light, standing on 0. */
const oilLamp = group(
  glow(30, -52, 300, '#ffb45e', 0.6),
  sheet(cut('-52,-34! -30,-40 20,-38 56,-46! 58,-34 34,-10 10,0! -26,0! -46,-14', 0.9), '#b0643c', {
    lift: 8,
    edge: 0.8,
  }),
  pen('M-48-30q-34-8-30 10t34 8', '#8c4c30', 8),
  print(cut('42,-46 46,-72 56,-104! 68,-74 64,-48 54,-42', 0.9), '#ffae3c'),
  print(cut('49,-48 52,-68 57,-84! 61,-64 58,-46', 0.9), '#fff6cc'),
);

/**
 * `x` and `y` are the middle of the front upper edge, and `wide` is half the width. The top
 * surface rises 26 from there. That is why the lamp on the block at y 566 is put at 552: it stands
 * between the front edge and the back one at 540.
 */
const block = (x: number, y: number, wide: number, tall: number) =>
  group(
    sheet(
      poly(`${x - wide},${y} ${x + wide},${y} ${x + wide * 0.94},${y - 26} ${x - wide * 0.9},${y - 26}`),
      lighter(stone, 0.1),
      { lift: 6, edge: 0.8 },
    ),
    sheet(
      poly(`${x - wide},${y} ${x + wide},${y} ${x + wide * 0.97},${y + tall} ${x - wide * 0.98},${y + tall}`),
      darker(stone, 0.2),
      { lift: 12, edge: 0.6 },
    ),
  );

/**
 * `cell` and `door` have a parameter of the same name and use that one, so this view reaches them
 * only when it is passed in.
 */
const of = room([960, 345], 1.45, 1130);

/** He looks down at the straw. There is a hand's breadth between him and the ceiling, and he has used it up. */
const shadow = [
  cut(
    '940,1200! 980,900 1010,700 1040,560! 1022,534! 1056,516! 1054,482! 1092,480! 1106,448! 1144,452! 1176,426! 1210,410 1300,408 1340,424! 1364,452! 1400,446! 1414,478! 1450,480! 1450,512! 1484,528! 1466,558! 1500,720 1520,900 1540,1200!',
    0.7,
  ),
  // His mane, and a nose that was broken twice.
  cut(
    '1196,450! 1158,430! 1176,398! 1136,384! 1158,352! 1118,330! 1150,304! 1120,270! 1156,262! 1142,222! 1180,232! 1190,194! 1222,214! 1250,192! 1278,206! 1318,194! 1324,216! 1344,232! 1346,252 1348,268! 1362,284 1384,306! 1386,318 1364,322! 1370,334 1362,342! 1368,356 1356,364! 1362,388 1336,402 1304,402! 1300,430 1312,450!',
    0.5,
  ),
].join('');

/**
 * Some blades go down before the heap and stick out from behind it, the others lie on its surface
 * and along its ridge. The heap itself runs past the lower and right edges of the picture, so that
 * no end of it can be seen.
 */
const bedOfStraw = group(
  put({ x: 1220, y: 800, turn: -24 }, blades(5, [300, 110], 200, hay, 90, 0.6)),
  put({ x: 1130, y: 930, turn: -56 }, blades(8, [190, 50], 110, hay, 90, 0.7)),
  sheet(
    cut('1090,1100! 1120,860 1180,720 1270,620 1360,550 1470,512 1600,500 1730,508 1850,480 1960,460! 1960,1100!', 0.9),
    darker(hay, 0.24),
    { lift: 20, edge: 0.5 },
  ),
  put({ x: 1640, y: 820, turn: -8 }, blades(3, [620, 330], 1000, hay, 96, 0.5)),
  put({ x: 1270, y: 650, turn: -44 }, blades(9, [160, 30], 100, hay, 88, 0.6)),
  put({ x: 1590, y: 524, turn: -4 }, blades(4, [330, 30], 200, lighter(hay, 0.16), 88, 0.5)),
);

/**
 * Stands on its point: the edges of the blade end at 0, the tip goes 34 further down, and the hilt
 * rises to about -565. `put` therefore says where the point rests.
 */
const greatsword = group(
  sheet(poly('-15,0 -17,-420 17,-420 15,0 0,34'), '#c4ccd8', { lift: 16, edge: 0.9 }),
  print(poly('1,-420 17,-420 15,0 0,34'), '#77809a', 0.9),
  sheet(cut('-74,-420! -70,-440! 0,-446 70,-440! 74,-420! 0,-428'), '#e8c878', { lift: 8, edge: 0.9 }),
  sheet(rect(-8, -540, 16, 100), '#6b4438', { lift: 6, edge: 0.6 }),
  sheet(oval(0, -548, 17), '#e8c878', { lift: 7, edge: 0.9 }),
);

/**
 * `cell` and `door` must get the same depth, here 4.2, or the door leaves its wall. The shadow is
 * used twice: printed on the wall before the straw, which covers part of it, and laid over
 * everything again after the straw, so that it runs on across the bed without a break.
 */
export const tower_2 = backdrop({
  dark: '#707aa2',
  stage: [
    cell(of, 4.2, 2.02, 5),
    door(of, -0.52, 4.2, 1.62),
    nightSlit(1650, 330, 190),
    put({ x: 536, y: 730, turn: 4, scale: 0.94 }, greatsword),
    print(shadow, '#3a2038', 0.6),
    block(380, 566, 96, 190),
    put({ x: 370, y: 552 }, oilLamp),
    bedOfStraw,
    fallOfLight(shadow, '#6c5c80', 0.4),
    lamp(430, 480, 1500, '#ffc890', 1),
    lamp(430, 480, 800, '#ffe0b4', 0.9),
    lamp(1250, 560, 800, '#ffc890', 0.7),
    lamp(1650, 340, 420, '#a8c4ff', 0.6),
    dust(5, 640, 380, 300, 40, '#ffe0b0'),
  ],
});

/**
 * A second projection for the close view, where the back wall stands at 3.4 instead of 4.2.
 */
const low = room([960, 640], 0.4, 1130);

/** He keeps watch, or keeps her: from behind it looks the same. 800 high, his heels on 0. */
const watchman = group(
  sheet(
    cut('-196,10! -206,-240 -214,-470 -166,-590 0,-640 166,-590 214,-470 206,-240 200,10! 60,24 -60,24', 0.8),
    '#bdb4bc',
    { lift: 18, edge: 0.8 },
  ),
  [
    ['-60,-460 -120,-280 -150,20', '#9a90a2'],
    ['-20,-460 -40,-260 -62,20', '#a69cac'],
    ['40,-460 46,-240 30,20', '#867c96'],
    ['80,-460 130,-280 122,20', '#786e8c'],
  ].map(([fold, tone]) => sheet(ribbon(fold!, '0 16 30 22'), tone!, { lift: 4, edge: 0.3 })),
  ([1, -1] as const).map((half) =>
    pelt(
      3 + half,
      half,
      ['96,-604 60,-566 0,-560', '146,-578 96,-520 0,-512', '182,-536 130,-468 0,-460', '206,-478 156,-412 0,-404'],
      0.72,
    ),
  ),
  // What one sees of a cheek, a jaw and a broken nose when somebody looks the other way.
  sheet(
    cut('10,-752! 56,-750 70,-722! 72,-704 92,-684! 88,-672 74,-668! 76,-648 68,-622 40,-600! 0,-616', 0.6),
    '#b98362',
    { lift: 8, edge: 0.7 },
  ),
  print(cut('30,-650! 70,-658! 74,-648 66,-624 40,-604! 16,-616!', 0.6), '#6f4a34', 0.6),
  // Long hair, and nobody who combs it.
  sheet(
    cut(
      '30,-778 -24,-790 -72,-756 -92,-690 -96,-610 -112,-520! -84,-544! -70,-486! -46,-530! -22,-470! -2,-528! 22,-498! 34,-560 42,-640 56,-700 66,-750',
      0.8,
    ),
    '#94733f',
    { lift: 12, edge: 0.8 },
  ),
  [
    ['22,-780 -40,-764 -76,-680 -88,-600 -102,-534', '0 24 28 22 0', '#b8924e'],
    ['26,-780 -20,-750 -52,-660 -62,-580 -70,-500', '0 24 28 24 0', '#d8b470'],
    ['30,-780 4,-730 -20,-640 -22,-560 -22,-484', '0 24 28 24 0', '#c8a25c'],
    ['36,-776 34,-720 14,-640 14,-570 20,-510', '0 22 26 20 0', '#e0bf80'],
    ['42,-774 58,-730 46,-670 38,-590', '0 16 18 0', '#b08a4a'],
  ].map(([strand, widths, tone]) => sheet(ribbon(strand!, widths!), tone!, { lift: 4, edge: 0.6 })),
);

const skin = '#e6b896';
/**
 * The skin colours are mixed from `skin`, with `crease` further away from it than `shade`, so a
 * new skin tone needs only one change.
 */
const shade = mix(skin, '#4a1d3a', 0.34);
const crease = mix(skin, '#3a1430', 0.62);
const linen = '#d8ccba';

/** A finger from its root to its tip, half curled: its inside has the light. */
function curled(line: string, wide: number, tone: number, folds: string): Piece {
  // Thickness along the finger as parts of `wide`. It swells at two places, 1.05 and 1.02, where
  // the joints are, and ends at 0.3 for the tip. With `wide` 44 the list begins 43.1 44.0 45.8 and
  // ends with 13.2.
  const widths = [0.98, 1, 1.04, 1.05, 1.02, 0.98, 0.95, 0.98, 1.02, 1.02, 0.98, 0.94, 0.93, 0.94, 0.92, 0.76, 0.3]
    .map((part) => (wide * part).toFixed(1))
    .join(' ');
  const path = ribbon(line, widths);
  // The finger is laid down in a darker tone, then the same shape again in a lighter one, moved up
  // and to the left and clipped to the outline. What stays uncovered is a dark rim along the right
  // and lower side. A higher `tone` darkens both layers.
  return group(
    sheet(path, mix(skin, shade, 0.5 + tone), { lift: 12, edge: 0.6 }),
    within(path, put({ x: -10, y: -8 }, print(path, mix(skin, shade, tone)))),
    pen(folds, crease, 3, 0.5),
  );
}
/**
 * Painted after the fingers. Their lines begin at x 198 to 212, inside this outline, so the palm
 * hides the blunt roots.
 */
const palm = cut(
  '-30,-50! 10,-62 60,-100 120,-112 190,-108 226,-92! 240,-30 238,40 222,92! 170,108 100,104 40,84 0,58 -30,50!',
  0.9,
);
/**
 * Serves as sheet and as clip for its own lighter copy, the same way of shading as in `curled`. It
 * comes after the palm and lies on it.
 */
const thumb = cut(
  '-32,-51! 14,-68 52,-116 96,-166 140,-192 166,-196 178,-182 172,-164 138,-138 112,-104 98,-60 88,-16 62,26 20,46! -32,40!',
  0.9,
);
/** Her left hand, the wrist at 0 and the fingers to the right: they could still close around what lies in it. */
const hand = put(
  { x: 640, y: 520, turn: -20, scale: 1.1 },
  sheet(cut('-260,-56! -100,-50 -20,-52 20,-66! 20,66! -20,52 -100,54 -260,64!', 0.9), mix(skin, shade, 0.2), {
    lift: 10,
  }),
  curled('205,-78 276,-96 322,-140 330,-196 310,-236', 44, 0.3, 'M270-114l10 26M312-162l24 10'),
  curled('212,-34 300,-42 356,-88 370,-150 350,-200', 47, 0.18, 'M296-62l10 26M346-112l24 12'),
  curled('212,18 306,22 366,-22 384,-84 366,-136', 45, 0.08, 'M302 0l8 26M354-46l24 12'),
  curled('198,66 276,78 330,44 348,-10 334,-56', 40, 0, 'M274 58l6 24M322 22l22 10'),
  sheet(palm, skin, { lift: 8, edge: 0.7 }),
  within(
    palm,
    print(cut('60,110! 90,60 70,0 110,-50 180,-70 250,-50! 260,120!', 0.9), shade, 0.4),
    print(cut('-40,60! 0,40 60,52 120,84 200,92 240,80! 240,130! -40,130!', 0.9), shade, 0.7),
    print(cut('-30,-60! 40,-90 110,-90 120,-50 80,-10 20,14 -30,20!', 0.9), lighter(skin, 0.25), 0.7),
    pen('M226-50Q170-30 130-60', crease, 3.4, 0.5),
  ),
  // The ball of the thumb is one piece with it, from the wrist on.
  sheet(thumb, mix(skin, shade, 0.5), { lift: 9, edge: 0.7 }),
  within(thumb, put({ x: -9, y: -9 }, print(thumb, skin))),
  print(cut('-20,-44! 24,-64 66,-112 100,-138! 84,-94 56,-44 10,-10!', 0.9), lighter(skin, 0.3), 0.6),
  pen('M106-158q14 8 18 24M58-116q14 10 16 20', crease, 3, 0.5),
  // Its hook has found the way out, as it found the way through my pocket.
  put(
    { x: 148, y: -6, turn: 30, scale: 0.76 },
    pen('M0-112V-150C0-190 50-192 52-154V-140', '#7a5428', 9),
    pen('M-1-112V-150C-1-189 49-191 51-155V-142', '#ffe2a0', 5),
    starInRing(),
  ),
  cloth(
    cut('-70,-74! -60,0 -70,80! -130,112 -190,200 -330,640! -660,640! -500,160 -420,0 -320,-84 -190,-100', 0.8),
    linen,
    {
      folds: ['-80,-30 -230,-30 -350,60 -540,560', '-80,36 -190,60 -270,170 -430,600'],
      lift: 18,
      edge: 0.8,
    },
  ),
  sheet(cut('-92,-80! -50,-76! -40,0 -50,82! -92,88! -82,0', 0.8), '#f0e6d4', { lift: 10, edge: 0.8 }),
);

/**
 * `hand` brings its own place, turn and scale, so it stands here without a `put`. The watchman has
 * his heels at 850 and is scaled to 0.9, which puts the top of his hair at about 139. The sword
 * comes before him in the list and therefore stands behind him. The bright glow has to come before
 * the hand, to shine around it and not over it.
 */
export const tower_2_earring = backdrop({
  dark: '#707aa2',
  back: [
    tinted('#2c2440', 0.42, cell(low, 3.4, 2.0, 5)),
    nightSlit(1640, 330, 230),
    put({ x: 1180, y: 780, turn: 4, scale: 1.05 }, greatsword),
    put({ x: 1400, y: 850, scale: 0.9 }, watchman),
  ],
  stage: [
    put({ x: 960, y: 1010 }, blades(6, [1150, 150], 420, hay, 170, 0.7)),
    put({ x: 1640, y: 800, turn: -16 }, blades(7, [420, 60], 70, darker(hay, 0.1), 170, 0.7)),
    glow(870, 480, 320, '#ffd070', 0.45),
    hand,
    put({ x: 742, y: 400 }, glint(50)),
    lamp(420, 480, 1500, '#ffcf98', 1),
    lamp(860, 460, 800, '#ffecd0', 1),
    lamp(1420, 300, 500, '#a8c4ff', 0.7),
  ],
});
