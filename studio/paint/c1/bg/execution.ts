/*
 * Paints the execution as four backdrops: the square from afar, the scaffold from close by, the
 * blade from below, and the blade again in a dream. The far view hangs on shared geometry, since
 * the fences, the crowd and the orchids all take their places from edge, which follows the sides
 * of way. The two views from below share beneath, which sets sky, blade, reflection and posts in
 * order and tilts the frame. Pieces are listed from back to front, and much relies on a later one
 * hiding the foot or the end of an earlier one. Most are constants built at load, so they have to
 * stand above their first use.
 */
import { type Colour, darker, lighter } from '../../kit/colour';
import { blaze, embers } from '../../kit/blaze';
import { CAT } from '../../kit/cat';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { laid, masonry, plane } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { dust, fallOfLight, glow, lamp, mist, rimmed, tinted } from '../../kit/light';
import { mob, rank } from '../../kit/mob';
import { backdrop } from '../../kit/scene';
import { brightsFace, brightsHair } from '../../kit/people/bright';
import { guillotine } from '../../kit/scaffold';
import { type Piece, type Pieces, flat, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { skyline } from '../../kit/town';
import { bareTree } from '../../kit/trees';

// The square of Feline, early in the day. The sun has got up to watch, and stands where her neck will be.

const SUN = [842, 296] as const;
/**
 * The one timber tone of the far view: platform, guillotine and fences are shaded from it, so they
 * change together. The views from below bring their own wood.
 */
const wood = '#7a5a48';

/**
 * Each skyline is followed by a mist, so the roofs sink into haze before the next, darker row is
 * laid over them. The glows, the disc and the lamp take their place from SUN, and the guillotine
 * takes its x. The platform's boards are plain numbers from 560 to 1124, centred on the same 842,
 * so moving SUN means moving them by hand.
 */
const sky = group(
  print(rect(0, 0, 1920, 1080), {
    colours: ['#4e3450', '#9a5258', '#e79a6c', '#ffdca4', '#f6c890'],
    from: [0, 0],
    to: [0, 0.6],
  }),
  glow(SUN[0], SUN[1], 1000, '#ffe2a8', 0.8),
  glow(SUN[0], SUN[1], 300, '#fff2cc', 0.9),
  print(oval(SUN[0], SUN[1], 66), '#fffaea'),
  sheet(skyline(5, 472, 84), '#e0a078', { lift: 5 }),
  mist(480, 90, '#ffd49a', 0.7),
  sheet(skyline(9, 540, 120), '#b4705c', { lift: 6 }),
  mist(580, 90, '#f0b480', 0.6),
);

/** The wall around the square. */
const wall = (y: number, size: number, from: number, to: number) => {
  const stone = '#c48a70';
  // A tooth is one size wide and the step is 1.7 sizes, which leaves gaps of 0.7. For size 17 from
  // -20 to 1940 the step is 28.9, and 1960 / 28.9 rounds up to 68 teeth. The last one starts
  // before the end of the wall but may reach past it by less than one size.
  const teeth = Array.from({ length: Math.ceil((to - from) / (size * 1.7)) }, (_, i) =>
    rect(from + i * size * 1.7, y - size * 0.8, size, size),
  );
  // The teeth start 0.8 of a size above the wall and are a full size high, so they dip 0.2 into
  // it. Joined in one path, they and the wall are cut as a single sheet with no seam.
  const path = rect(from, y, to - from, 400) + teeth.join('');
  // The length of a stone is given as a part of the wall's width: 25.5 / 1960, about 0.013, in the
  // far view. Dividing by the width keeps the stones in proportion to the teeth, however long the
  // wall is.
  return group(
    sheet(path, stone, { lift: 10, edge: 0.6 }),
    masonry(6, plane(`${from},${y} ${to},${y} ${to},${y + size * 6} ${from},${y + size * 6}`), {
      colour: stone,
      rows: 7,
      long: (size * 1.5) / (to - from),
      lift: 2,
      spots: [[(from + to) / 2, y + size, to - from]],
    }),
  );
};

/** Her way to it, between two fences; all eyes are as high as hers, on 515. */
const way = plane('690,640 1010,640 1560,1100 60,1100');
/**
 * Finds a point on one side of the way. A part of 0 is the far end and 1 lies well below the
 * picture, and tall is the height of somebody whose feet are there and whose eyes are on 515.
 */
const edge = (side: -1 | 1, part: number) => {
  // Equal steps in part become growing steps on the ground, as perspective asks. Part 0 gives 640,
  // 0.5 gives 640 + 700 * 2 / 8 = 815, and 1 gives 1340.
  const y = 640 + 700 * ((9 ** part - 1) / 8);
  // The slopes are those of way: its left side moves 630 over 460, about 1.37, and its right side
  // 550 over 460, about 1.196. If way changes without them, fences and crowd leave the road. At
  // part 0 tall is 125, at part 1 it is 825.
  return { x: side < 0 ? 690 - (y - 640) * 1.37 : 1010 + (y - 640) * 1.196, y, tall: y - 515 };
};

const fence = (side: -1 | 1) => {
  // Nine posts from far to near. The order matters twice: the rails take neighbours by index, and
  // nearer posts have to be drawn over farther ones.
  const posts = Array.from({ length: 9 }, (_, i) => edge(side, i / 8));
  // One rail as eight pieces, each from a post to the next nearer one. The height is a part of
  // tall and not a fixed number, so the rail runs with the perspective.
  const rail = (high: number) =>
    posts.slice(1).map((post, i) => {
      // The first post was sliced off, so index i in the shortened list points to the post before
      // this one in the full list. It is there for each i, which is why the exclamation mark
      // holds.
      const far = posts[i]!;
      // The rail is 0.07 of tall thick at either end: 8.75 at the farthest post, where tall is
      // 125, and 57.75 at the nearest, where it is 825.
      return sheet(
        poly([
          [far.x, far.y - high * far.tall],
          [post.x, post.y - high * post.tall],
          [post.x, post.y - (high - 0.07) * post.tall],
          [far.x, far.y - (high - 0.07) * far.tall],
        ]),
        darker(wood, 0.3),
        { lift: 8, edge: 0.6 },
      );
    });
  // Posts follow the rails so that they cover the joints between the pieces.
  return group(
    rail(0.5),
    rail(0.26),
    posts.map(({ x, y, tall }, i) => {
      // Every third post, beginning with the first, is a little higher, at 0.68 of tall instead of
      // 0.62. Both stand clear of the upper rail at 0.5.
      const [half, top] = [tall * 0.045, tall * (i % 3 ? 0.62 : 0.68)];
      return sheet(
        cut(
          `${x - half},${y + 4}! ${x - half * 1.1},${y - top * 0.93}! ${x + half * 0.2},${y - top}! ${x + half},${y - top * 0.9}! ${x + half},${y + 4}!`,
          0.5,
        ),
        darker(wood, 0.2),
        { lift: 12, edge: 0.6 },
      );
    }),
  );
};

const orchids = (seed: number, x: number, y: number, size: number): Piece => {
  // All seven flowers draw from this one dice, two rolls each, across and then down. A roll added
  // in between would shift every flower that follows.
  const dice = new Dice(seed);
  return group(
    Array.from({ length: 7 }, (_, i) => {
      const [dx, dy] = [dice.roll(-1, 1) * 26 * size, dice.roll(-1, 1) * 18 * size];
      // Five petals, 1.257 apart, which is a fifth of a full turn in radians, and i turns each
      // flower a little further than the last. The petals sit 8 sizes from the middle with a
      // radius of 6.5, so neighbours, some 9.4 apart, overlap and close the flower.
      return [0, 1, 2, 3, 4].map((k) =>
        sheet(
          oval(x + dx + Math.cos(k * 1.257 + i) * 8 * size, y + dy + Math.sin(k * 1.257 + i) * 8 * size, 6.5 * size),
          i % 2 ? '#a35cc0' : '#c58ad8',
          { lift: 3 },
        ),
      );
    }),
  );
};

/**
 * The guillotine stands on 476 and the deck, drawn after it, begins at 474, so its foot is hidden.
 * The ramp comes after the uprights because it leans in front of them.
 */
const platform = group(
  // Lord Second's soldiers.
  put({ x: SUN[0], y: 476, scale: 0.575 }, guillotine(darker(wood, 0.3), '#cfd6dc')),
  sheet(poly('560,474 1124,474 1140,492 544,492'), darker(wood, 0.1), { lift: 10, edge: 0.7 }),
  sheet(rect(560, 490, 564, 170), '#3a2030', { lift: 4 }),
  [0, 1, 2, 3, 4, 5, 6].map((i) => sheet(rect(556 + i * 92, 490, 15, 170), darker(wood, 0.35), { lift: 6, edge: 0.5 })),
  sheet(poly('800,484 900,484 930,668 750,668'), lighter(wood, 0.1), { lift: 12, edge: 0.6 }),
  [0, 1, 2, 3, 4, 5, 6].map((i) => {
    // The middle of each seventh, from about 0.07 to 0.93, so no tread falls on the ramp's upper
    // or lower end.
    const part = (i + 0.5) / 7;
    // The ends follow the ramp's sides: at part 1 they would be its lower corners, 750 and 930 on
    // 668. The lines thicken from 3 to 6 as they come nearer.
    return pen(`M${800 - part * 50} ${484 + part * 184}H${900 + part * 30}`, darker(wood, 0.45), 3 + i * 0.5);
  }),
);

/**
 * The spear stands far above the helmet for a reason. At the scale of 0.5 used here the helmet
 * ends at 503 and the spear's tip at 420, while the platform is drawn later and covers from 474
 * down. What rises above the boards is the spears.
 */
const soldier = (x: number, size: number, dark: Colour) =>
  put(
    { x, y: 520, scale: size },
    sheet(ribbon('34,150 30,-150', '6'), darker(dark, 0.3), { lift: 4 }),
    sheet(cut('20,-146! 30,-200! 40,-146! 30,-134'), '#d8c8b8', { lift: 4, edge: 0.8 }),
    sheet(cut('-40,150! -38,44 -14,24! 14,24! 38,44 40,150!'), dark, { lift: 6, edge: 0.5 }),
    sheet(cut('-24,10! -20,-20 0,-34 20,-20 24,10! 16,30 -16,30'), lighter(dark, 0.15), { lift: 5, edge: 0.7 }),
  );

const far = ['#8a4e50', '#7c4450', '#94584e'];
const nearCoats = ['#4a2438', '#55303c', '#3c1e34', '#5c3440'];

/**
 * The people on one side of the way, in a back row and a front row. The right-hand call asks for
 * fewer in front and ends sooner, with 8 and 0.82 instead of 11 and 0.93.
 */
const crowd = (side: -1 | 1, seed: number, near = 11, until = 0.93) => {
  const facing = side < 0 ? 'right' : 'left';
  const line = (back: number, size: number, lift: number, count: number, s: number) => {
    const [from, to] = [edge(side, 0.06), edge(side, until)];
    // Both ends are x, height of the eyes and size. The row stands outside the fence by 0.3 of
    // back at the far end and by all of it at the near end, so the gap widens with the
    // perspective. For the left back row the far end comes to about 574, 500 and 27.
    return rank(
      s,
      [from.x + side * back * 0.3, 515 - lift * 0.2, from.tall * size],
      [to.x + side * back, 515 - lift, to.tall * size],
      count,
    );
  };
  // The back row goes first and is lifted by up to 74, the front row by up to 4, so the heads
  // behind show above those that cover their bodies. The seeds differ so that the rows do not
  // repeat each other.
  return group(
    mob(seed, {
      people: line(330, 0.2, 74, 15, seed),
      facing,
      coats: far,
      held: ['fist', 'fork', 'flower'],
      skin: '#b8765c',
    }),
    mob(seed + 1, {
      people: line(90, 0.26, 4, near, seed + 2),
      facing,
      coats: nearCoats,
      held: ['fist', 'bottle', 'flower'],
      skin: '#8a4e48',
    }),
  );
};

/**
 * The road is laid after the crowds and covers whoever spills onto it, and the fences come after
 * the road so that their posts stand on its border. The orchids are placed through edge at half of
 * tall, which is the height of the upper rail, so they stay on the left fence if its geometry
 * moves.
 */
export const guil_far = backdrop({
  dark: '#75506c',
  back: sky,
  stage: [
    wall(486, 17, -20, 1940),
    [600, 650, 700, 990, 1044, 1098].map((x, i) => soldier(x, 0.5, i % 2 ? '#5c3a4a' : '#6a4450')),
    platform,
    lamp(SUN[0], SUN[1], 1250, '#ffdcae', 1),
    crowd(-1, 3),
    crowd(1, 40, 8, 0.82),
    print(poly(laid(way, '0,0 1,0 1,1 0,1')), { colours: ['#c08468', '#8a5a54'] }),
    masonry(4, way, { colour: '#d09a78', rows: 12, long: 0.1, lift: 2 }),
    fence(-1),
    fence(1),
    orchids(2, edge(-1, 0.62).x, edge(-1, 0.62).y - edge(-1, 0.62).tall * 0.5, 1.6),
    fallOfLight(poly('790,668 806,668 640,1100 520,1100'), '#5a3a5c', 0.7),
    fallOfLight(poly('884,668 900,668 1010,1100 890,1100'), '#5a3a5c', 0.7),
    fallOfLight(poly('668,930 970,930 1000,1010 622,1010'), '#5a3a5c', 0.7),
    fallOfLight(poly('700,850 906,850 936,930 660,930 '), '#5a3a5c', 0.35),
    dust(3, 842, 330, 420, 60, '#fff0cc'),
  ],
});

// From the last step of the ramp: boots, and men who are all looking at something else.

/** A head from the side, 130 high, its mouth shut. */
const PROFILE = cut(
  '-28,112! -30,62 -44,36 -44,0 -28,-34 4,-46 34,-36 42,-10! 44,4 60,22! 48,29 50,40! 45,48! 49,56 44,74 30,84 12,84! 20,112!',
  0.8,
);
/**
 * The clerk and the watcher share this bare head. It looks to the right, and each of them scales
 * it, turns it and lays a covering of his own over it.
 */
const profile = group(
  sheet(PROFILE, '#a0705e', { lift: 6, edge: 0.6 }),
  print(cut('-28,112! -30,62 -44,36 -44,0! -20,10 -10,50 0,84! 20,112!', 0.8), '#5a3038', 0.5),
  print(cut('12,2! 24,-5 36,1! 24,8'), '#f2dcc4', 0.9),
  print(oval(29, 2, 3.8), '#1c0e18'),
  print(ribbon('8,-14 24,-17 40,-10', '4 7 4'), '#4a2c30'),
  pen('M30 50L46 48M-16 6q-10-14-16 0q2 14 12 16', '#5a3038', 3.5),
);
/**
 * Both toes point right and the soles are on 0, so a figure's origin is the ground between its
 * feet. Figures start with the boots so that the clothes drawn next cover the shafts.
 */
const boots = (leather: Colour, apart = 20) =>
  [-apart, apart].map((x) =>
    sheet(cut(`${x - 17},-92! ${x + 15},-92! ${x + 14},-30 ${x + 38},-14! ${x + 40},0! ${x - 18},0!`, 0.6), leather, {
      lift: 7,
      edge: 0.5,
    }),
  );

/**
 * The hand is the last piece, laid over the paper and its lines so that it seems to hold them. The
 * lines differ in start and length by i % 2 and i % 3, which is enough to look written.
 */
const clerk = group(
  boots('#2a1a26', 15),
  sheet(cut('-52,-16! -56,-120 -42,-230 -34,-312 0,-330! 26,-318 40,-230 46,-120 58,-18! 10,-8', 0.7), '#5a4258', {
    lift: 10,
    edge: 0.6,
  }),
  print(cut('6,-320! 26,-318 40,-230 46,-120 58,-18! 30,-14 18,-150'), '#2e1e34', 0.6),
  put(
    { x: 0, y: -368, scale: 0.52, turn: 7 },
    profile,
    sheet(cut('-46,16! -54,-14 -40,-54 6,-66 40,-50 42,-26!'), '#3a2438', { lift: 5 }),
  ),
  sheet(ribbon('-6,-300 26,-246 74,-296', '34 28 17'), '#6a5068', { lift: 8, edge: 0.6 }),
  sheet(cut('66,-420! 104,-428! 110,-330 100,-240 112,-170! 82,-160! 72,-250 78,-330', 0.8), '#e8d2a8', {
    lift: 7,
    edge: 0.8,
  }),
  [0, 1, 2, 3, 4, 5, 6].map((i) => pen(`M${80 + (i % 2)} ${-404 + i * 30}l${18 + (i % 3) * 3} -3`, '#6a4a48', 3, 0.7)),
  sheet(oval(80, -296, 11), '#a0705e', { lift: 4 }),
);

/**
 * The shaft comes before the coat and the sleeve after it, so the weapon leans behind the body
 * while the arm reaches round to it.
 */
const watcher = group(
  boots('#2a1a26'),
  sheet(ribbon('74,6 66,-560', '10'), '#6a4a3c', { lift: 8, edge: 0.6 }),
  sheet(cut('62,-560! 70,-640! 80,-560! 118,-540 112,-492! 78,-510! 62,-506! 40,-524! 60,-540'), '#c8c4c4', {
    lift: 8,
    edge: 0.9,
  }),
  sheet(cut('-64,-90! -74,-200 -58,-306 -26,-330! 30,-330! 60,-304 72,-200 62,-90! 0,-76', 0.7), '#70404c', {
    lift: 10,
    edge: 0.6,
  }),
  [-30, 4, 34].map((x) => print(ribbon(`${x * 0.5},-310 ${x},-200 ${x * 1.2},-84`, '0 14 10'), '#47263a', 0.7)),
  // He studies the sky.
  put(
    { x: 4, y: -366, scale: 0.54, turn: -34 },
    profile,
    sheet(cut('-52,48! -56,0 -34,-50 8,-62 48,-44 52,-14! 8,-6 -10,40!'), '#8f8a96', { lift: 6, edge: 0.9 }),
  ),
  sheet(ribbon('44,-298 76,-250 70,-214', '32 26 16'), '#7c4a54', { lift: 8, edge: 0.6 }),
);

/**
 * The rope is drawn between the body and the arm, so the fist at (-174, -430) closes over it. It
 * runs up to -900, which at a scale of 0.8 from 628 is 92 above the picture. Set the figure much
 * lower or smaller, and the rope's loose end comes into view.
 */
const executioner = group(
  boots('#1e1420', 38),
  sheet(cut('-60,-78! -76,-170 -60,-250! 66,-250! 82,-170 60,-78! 18,-78! 4,-180 -16,-78!', 0.6), '#3a2634', {
    lift: 9,
  }),
  sheet(
    cut('-64,-242! -78,-330 -104,-420 -78,-470 -20,-486! 36,-486! 88,-468 106,-414 84,-330 72,-242!', 0.7),
    '#a06a56',
    { lift: 10, edge: 0.6 },
  ),
  print(cut('20,-480! 88,-468 106,-414 84,-330 72,-242! 34,-242 44,-350'), '#5a3038', 0.6),
  print(cut('-84,-404! -40,-376 0,-384 44,-376 90,-404! 70,-358 4,-366 -62,-358!', 0.8), '#6a3a3c', 0.6),
  pen('M2-366V-256M-34-322H34M-30-286H32', '#6a3a3c', 4, 0.45),
  sheet(cut('-66,-262! 74,-262! 78,-226! -70,-226!'), '#2a1a22', { lift: 6, edge: 0.5 }),
  sheet(ribbon('-72,-440 10,-350 70,-256', '20'), '#4a2c30', { lift: 6, edge: 0.5 }),
  // His head is turned to the crowd.
  sheet(cut('-44,-456! -50,-530 -36,-584 6,-610! 42,-582 54,-530! 64,-512 50,-490! 52,-452! 4,-430', 0.8), '#2c1a2a', {
    lift: 9,
    edge: 0.6,
  }),
  print(cut('30,-540! 50,-546 46,-528! 32,-526'), '#a06a56'),
  // And his hand on the rope.
  pen('M-190-900L-176-430Q-170-330-196-262Q-214-226-190-214', '#a08458', 7),
  sheet(ribbon('-92,-430 -150,-340 -172,-420', '46 38 24'), '#b07862', { lift: 9, edge: 0.6 }),
  sheet(oval(-174, -430, 18, 20), '#a06a56', { lift: 6, edge: 0.6 }),
);

/** Somebody has thought of everything. It is low, and so is the basket: whoever comes to the front hides them. */
const coffin = group(
  sheet(poly('-180,-62 -84,-44 176,-54 170,0 -84,2 -170,-4'), '#5c3a3c', { lift: 10, edge: 0.7 }),
  sheet(poly('-184,-66 -96,-94 166,-84 180,-58 -84,-42'), '#a8745a', { lift: 8, edge: 0.9 }),
  pen('M-150-66L-90-84L150-76L160-64L-82-52Z', '#5c3a3c', 3, 0.7),
  print(poly('-84,-42 -84,2 -170,-4 -180,-62'), '#2e1426', 0.45),
);
/**
 * The opening goes first and the front wall over it, so one looks slightly into the basket.
 */
const basket = group(
  sheet(cut('-62,-50! -30,-66 30,-66 62,-50! 20,-38 -20,-38'), '#d8a85c', { lift: 4, edge: 0.8 }),
  sheet(cut('-64,-50! 0,-40 64,-50! 50,0! -50,0!', 0.7), '#8a5c3c', { lift: 10, edge: 0.8 }),
  pen('M-60-32Q0-22 60-32M-55-16Q0-8 55-16M-32-44L-26-2M0-42V-2M32-44L26-2', '#4a3038', 3, 0.6),
);

/** Whoever stands against the sun: hardly a colour left, and light along the side that is turned to it. */
const againstLight = (side: -1 | 1, ...people: Piece[]) =>
  rimmed('#ffb460', { x: side * 6, y: -3 }, tinted('#2a1028', 0.72, people));

/** The platform's edge, on a level with her eyes, and the ramp. */
const ramp = plane('640,640 1250,640 1720,1150 180,1150');
/**
 * The front plank from 614 to 654 is drawn after the uprights and the ramp, so it hides the line
 * on 640 where they begin. Each of the eleven treads gives up 0.006 of the ramp's depth at both
 * ends, which leaves a dark gap between neighbours.
 */
const boards = group(
  print(rect(-20, 640, 1960, 480), '#2c1826'),
  Array.from({ length: 13 }, (_, i) =>
    sheet(
      poly([
        [-30 + i * 152, 640],
        [-30 + i * 152, 1100],
        [-14 + i * 152, 1100],
        [-14 + i * 152, 640],
      ]),
      '#4a2c36',
      { lift: 4 },
    ),
  ),
  Array.from({ length: 11 }, (_, i) =>
    sheet(
      poly(laid(ramp, `0,${i / 11 + 0.006} 1,${i / 11 + 0.006} 1,${(i + 1) / 11 - 0.006} 0,${(i + 1) / 11 - 0.006}`)),
      darker('#8a6050', (i % 3) * 0.08),
      { lift: 8, edge: 0.5 },
    ),
  ),
  sheet(poly('-20,614 1940,614 1940,654 -20,654'), '#8a5f4e', { lift: 14, edge: 0.7 }),
  Array.from({ length: 24 }, (_, i) => pen(`M${30 + i * 83 + (i % 3) * 9} 618V652`, '#4a2c36', 4, 0.8)),
);

/** What the crowd behind the scaffold holds up. */
const hands = mob(21, {
  people: [40, 110, 300, 420, 520, 610, 700, 788, 1060, 1140, 1226, 1320, 1410, 1500, 1700, 1790, 1890].map(
    (x, i) => [x, 588 + (i % 3) * 12, 46] as const,
  ),
  facing: 'right',
  coats: ['#5c2a40', '#6c3446'],
  held: ['fist', 'bottle', 'flower'],
  skin: '#7a3c48',
});

// What is high stands where no figure will: at the sides, and the blade between two heads.
const NEAR_SUN = [928, 482] as const;

/**
 * Whoever stands on the scaffold has his feet between 622 and 630, and the boards, drawn after
 * them, begin at 614 and hide the soles. The people left of the sun get 1 and the man to its right
 * gets -1, so each is lit on the side that faces it.
 */
export const guil_near = backdrop({
  dark: '#967290',
  back: [
    print(rect(0, 0, 1920, 1080), {
      colours: ['#9a4c62', '#e07c58', '#ffb470', '#ffe4ac'],
      from: [0, 0],
      to: [0, 0.56],
    }),
    glow(NEAR_SUN[0], NEAR_SUN[1], 1000, '#ffe2a8', 0.85),
    print(oval(NEAR_SUN[0], NEAR_SUN[1], 60), '#fffaea'),
    sheet(skyline(14, 590, 90), '#d88a64', { lift: 5 }),
    mist(590, 80, '#ffd49a', 0.6),
  ],
  stage: [
    hands,
    put({ x: 1280, y: 622 }, coffin),
    againstLight(1, put({ x: 168, y: 622, scale: 0.96 }, clerk), put({ x: 384, y: 626, stretch: -1 }, watcher)),
    againstLight(-1, put({ x: 1600, y: 628, scale: 0.8, stretch: -1 }, executioner)),
    put({ x: NEAR_SUN[0], y: 628, scale: 1.3 }, guillotine('#4c2c34', '#9dbbe0', 0.48)),
    put({ x: 928, y: 630 }, basket),
    boards,
    lamp(NEAR_SUN[0], NEAR_SUN[1], 1300, '#ffdcae', 1),
  ],
});

// From below. Somebody has polished the blade so well that it shows who kneels before it.

/** The heroine as the steel shows her, in the blue dress. */
const reflected = group(
  brightsHair,
  sheet(cut('-48,80! -44,130 -130,186! -170,420! 170,420! 130,186 48,130 46,80!'), '#d39c7e', { lift: 3 }),
  print(cut('-40,108! 0,150 46,90! 52,132 130,186! 60,240 10,190'), '#9a5a5c', 0.7),
  sheet(cut('-124,184! -70,210 0,250 70,210 128,184! 200,230 240,520! -240,520! -196,230'), '#5a6f98', { lift: 5 }),
  print(cut('70,210! 128,184! 200,230 240,520! 90,520! 60,300'), '#33405f', 0.7),
  brightsFace({ brows: [15, 6], eyes: 1.3, open: 0.3, smile: -0.4, wide: 0.8, gaze: [0, -0.5] }),
);

/**
 * What differs between the two views from below. Coordinates are those of the whole picture,
 * before the tilt. The names sky, wood and edge are also taken at the top of the module, so
 * beneath renames them as it unpacks them.
 */
interface Beneath {
  /**
   * Drawn first and left out of the tilt. Whatever in it should lean with the frame has to be
   * turned by the caller.
   */
  sky: Pieces;
  /**
   * The two ends of the blade's gradient. The first, lightened, also makes the bevel, and the
   * second, darkened, the line along it.
   */
  steel: readonly [Colour, Colour];
  wood: Colour;
  /**
   * Clipped to the blade, so it may be larger than the steel. The streaks of light and the bevel
   * are laid over it.
   */
  shown: Pieces;
  /**
   * Not clipped, so it can hang below the blade, but the posts are drawn later and cover it where
   * they meet.
   */
  edge?: Pieces;
  tilt: number;
}

/** Posts that lean together far above, and the blade between them. */
const beneath = ({ sky: behind, steel, wood: tone, shown, edge: onEdge, tilt }: Beneath) => {
  const blade = poly('604,-60 1318,-60 1362,318 520,574');
  // A strip along the slanting cutting edge, 54 high at the left and 48 at the right. It shares
  // its lower corners with the blade, so the two have to be changed together.
  const bevel = poly('1357,270 1362,318 520,574 526,520');
  const post = (points: string, dark: number, grain: string) => {
    const path = poly(points);
    // The grain lines are separated by a bar and clipped to the same path the post is cut from, so
    // a stroke that runs too far does not show.
    return group(
      sheet(path, darker(tone, dark), { lift: 40, edge: 0.5 }),
      within(
        path,
        grain.split('|').map((line) => pen(line, darker(tone, dark + 0.3), 5, 0.6)),
      ),
    );
  };
  // The inner shift undoes the outer one, so pieces keep their picture coordinates while the whole
  // turns about (960, 400). That point stays where it is at any tilt.
  return group(
    behind,
    put(
      { x: 960, y: 400, turn: tilt },
      put(
        { x: -960, y: -400 },
        sheet(blade, { colours: [...steel], from: [0, 0], to: [0.8, 1] }, { lift: 34, edge: 0.9 }),
        within(
          blade,
          flat(shown),
          // Light slides over it.
          print(poly('640,-60 800,-60 620,600 470,600'), '#ffffff', 0.13),
          print(poly('850,-60 890,-60 730,600 690,600'), '#ffffff', 0.1),
          print(poly('1180,-60 1300,-60 1130,500 1040,500'), '#ffffff', 0.08),
          print(bevel, lighter(steel[0], 0.6), 0.85),
          pen('M526 520L1357 270', darker(steel[1], 0.3), 3, 0.7),
        ),
        onEdge,
        post('604,-120 520,-120 250,1300 446,1300', 0, 'M560-100L330 1300|M580 100L420 1000'),
        post('1318,-120 1402,-120 1690,1300 1480,1300', 0.25, 'M1360-100L1600 1300|M1340 200L1480 1100'),
      ),
    ),
  );
};

/**
 * The two ranks shrink from 60 to 50 towards the middle and face each other, leaving a space
 * between 830 and 1130. The reflected woman is laid over this part, at 930.
 */
const square = group(
  // The mob upside up, bent by the steel.
  print(rect(400, -80, 1100, 700), { colours: ['#b8909a', '#e8b890', '#c88a78'] }),
  put({ x: 0, y: 40, scale: 1 }, sheet(skyline(31, 250, 60, 420, 1460), '#a87070', { lift: 0 })),
  mob(31, {
    people: rank(4, [520, 350, 60], [830, 330, 50], 7),
    facing: 'right',
    coats: ['#6a4050', '#7a4a50'],
    held: ['fist', 'fork', 'flower'],
    skin: '#a8705e',
  }),
  mob(35, {
    people: rank(7, [1130, 300, 50], [1400, 320, 60], 7),
    facing: 'left',
    coats: ['#6a4050', '#7a4a50'],
    held: ['fist', 'bottle'],
    skin: '#a8705e',
  }),
);

/** Lord Second's colours, and the spears of his hundred soldiers. */
const below = group(
  sheet(skyline(41, 600, 110, -200, 2100), '#c47a64', { lift: 8 }),
  mist(640, 90, '#ffc890', 0.5),
  mob(52, {
    people: rank(12, [-60, 640, 84], [860, 690, 64], 13),
    facing: 'right',
    coats: ['#7a3e44', '#6a3440', '#8a4a48'],
    held: ['fist', 'fork', 'flower', 'fist'],
    skin: '#a8665a',
  }),
  mob(57, {
    people: rank(17, [960, 690, 64], [1900, 700, 88], 12),
    facing: 'left',
    coats: ['#7a3e44', '#5e2c3c', '#8a4a48'],
    held: ['fist', 'bottle', 'fist'],
    skin: '#a8665a',
  }),
  [1512, 1566, 1630, 1684, 1742, 1800, 1868, 1930].map((x, i) =>
    group(
      sheet(ribbon(`${x},1200 ${x - 12},${420 + ((i * 53) % 90)}`, '11 9'), '#5a3440', { lift: 8, edge: 0.5 }),
      put(
        { x: x - 12, y: 424 + ((i * 53) % 90) },
        sheet(cut('-12,0! 0,-66! 12,0! 0,14'), '#d8ccc4', { lift: 8, edge: 0.9 }),
      ),
    ),
  ),
  sheet(ribbon('1452,1200 1436,190', '13 11'), '#4a2c38', { lift: 10, edge: 0.5 }),
  sheet(cut('1440,212! 1530,226 1620,204 1730,226! 1700,300 1722,392! 1620,372 1530,396 1444,380!', 0.8), '#7c2f3c', {
    lift: 14,
    edge: 0.6,
  }),
  put({ x: 1574, y: 372, scale: 0.34 }, print(CAT, '#e8c890')),
  [
    [120, 300, 1],
    [210, 250, 0.7],
    [66, 214, 0.6],
    [300, 330, 0.8],
  ].map(([x, y, scale]) =>
    put({ x, y, scale, turn: -14 }, print(cut('0,0! -22,-16 -48,-10! -24,-4 0,14! 20,-8 46,-18! 20,-20'), '#3a1e30')),
  ),
);

/**
 * The crowd below belongs to the sky, which beneath does not tilt, so it is turned here by the
 * same -7 about the same point. The two numbers have to change together. The drop hangs from the
 * blade's lowest corner at (520, 574), which is why it is passed as edge and not as something
 * shown.
 */
export const guil_closeup = backdrop({
  dark: '#7a5a78',
  stage: [
    beneath({
      tilt: -7,
      wood: '#7a5546',
      steel: ['#c3ccd6', '#7e8798'],
      sky: [
        print(rect(-20, -20, 1960, 1120), {
          colours: ['#6a4058', '#c87860', '#ffd098', '#e09a70'],
          from: [0, 0],
          to: [0, 0.8],
        }),
        glow(900, 640, 760, '#fff0c8', 0.9),
        // The square begins to turn.
        [250, 360, 480, 620, 780, 960].map((r, i) =>
          [0, 1, 2].map((k) => {
            // Three arcs to a ring, 2.1 apart, which is about a third of a turn. Each spans 1.2,
            // so gaps of some 0.9 remain, and the 1.3 per ring keeps the gaps from lining up.
            const from = i * 1.3 + k * 2.1;
            // A point on a flattened ring about (900, 560): a radius of 250 gives 312.5 across and
            // 200 down. Rounding keeps the path short.
            const at = (angle: number) =>
              `${(900 + Math.cos(angle) * r * 1.25).toFixed(0)},${(560 + Math.sin(angle) * r * 0.8).toFixed(0)}`;
            return print(
              ribbon([0, 0.3, 0.6, 0.9, 1.2].map((more) => at(from + more)).join(' '), `0 ${6 + i * 2} 0`),
              '#fff0c8',
              0.3,
            );
          }),
        ),
        put({ x: 960, y: 400, turn: -7 }, put({ x: -960, y: -400 }, below)),
      ],
      shown: [
        square,
        put({ x: 930, y: 274, scale: 1.02, turn: 4 }, reflected),
        print(rect(400, -80, 1100, 800), '#aab4c4', 0.24),
      ],
      edge: group(print(cut('520,566! 508,592 520,606 532,592'), '#f0d48a'), print(oval(516, 594, 3), '#ffffff')),
    }),
    lamp(900, 560, 1200, '#ffe0b0', 1),
  ],
});

/** Blood is red paper: it lies over the edge, runs down, and one strip of it will not stop. */
const red = '#b01f2e';
/**
 * Eleven turns of the falling strip, 52 apart, from 520 down to 1040. They drift left by 5 each,
 * sway by up to 12 and widen from 30 to 64. Both sides of the strip are cut from this list, so
 * they cannot come apart.
 */
const curls = Array.from({ length: 11 }, (_, i) => ({
  x: 774 - i * 5 + Math.sin(i * 0.9) * 12,
  y: 520 + i * 52,
  wide: 30 + i * 3.4,
}));
/**
 * The dark pieces are the back of the strip: each runs from the right end of one red turn to the
 * left start of the next. All of them come before the red ones so that no back lies over a front.
 * The large sheet follows and hides where the strip begins, and its upper outline keeps to the
 * upper line of the bevel, as at (960, 390).
 */
const blood = group(
  curls.map(({ x, y, wide }) =>
    sheet(
      ribbon(`${x + wide},${y + 22} ${x + 4},${y + 46} ${x - wide - 4},${y + 50}`, '6 20 24 8'),
      darker(red, 0.45),
      { lift: 6 },
    ),
  ),
  curls.map(({ x, y, wide }) =>
    sheet(ribbon(`${x - wide},${y - 4} ${x - 6},${y + 16} ${x + wide + 2},${y + 20}`, '8 25 26 6'), red, {
      lift: 14,
      edge: 0.6,
    }),
  ),
  sheet(
    cut(
      '560,514! 720,462 830,430 960,390 1090,350 1240,303 1352,262! 1290,300 1226,328 1214,352! 1196,470 1178,486! 1160,470 1150,372 1128,360! 1112,362 1050,392! 1040,520 1018,552! 998,520 996,420 980,406! 930,430 918,470! 902,484 884,440 840,456! 812,470 802,500 796,546! 752,548! 754,520 744,494! 690,510 678,550! 662,560 650,524 640,520! 600,534 556,540!',
      0.7,
    ),
    red,
    { lift: 12, edge: 0.5 },
  ),
  print(cut('600,520! 760,474 960,408 1240,314! 1240,322 960,421 760,487 602,532!'), '#e8606a', 0.6),
);

/**
 * The blood is passed as edge, in the blade's own coordinates, so it tilts by 6 with the steel.
 * The trees belong to the sky and keep their own lean. The two blazes come after beneath and
 * therefore burn in front of the posts.
 */
export const dream_guillo = backdrop({
  dark: '#83608c',
  stage: [
    beneath({
      tilt: 6,
      wood: '#4a2444',
      steel: ['#fbeef0', '#c8a0b8'],
      sky: [
        print(rect(-20, -20, 1960, 1120), {
          colours: ['#1c0c28', '#3a1838', '#74304c', '#b8504c'],
          from: [0, 0],
          to: [0, 0.75],
        }),
        glow(1000, 760, 640, '#ff9a60', 0.7),
        sheet(bareTree(41, { x: 1730, y: 1180, height: 1240, thick: 78, lean: -8 }), '#3f1b3b', { lift: 16 }),
        sheet(bareTree(47, { x: 150, y: 1160, height: 1150, thick: 66, lean: 9 }), '#4a2042', { lift: 16 }),
        sheet(bareTree(52, { x: 960, y: 1180, height: 620, thick: 30, spread: 0.8 }), '#8a3a58', { lift: 6 }),
      ],
      // There is nobody in it now.
      shown: [print(rect(400, -80, 1100, 700), { colours: ['#8a6a8c', '#d8b4c4', '#fff0ec'] })],
      edge: blood,
    }),
    // It burns, and doesn't burn down.
    put({ x: 250, y: 760, turn: 8 }, blaze(61, 300, 440)),
    put({ x: 1640, y: 760, turn: -6 }, blaze(64, 300, 470)),
    embers(66, 960, 620, 1300, 620, 70),
    lamp(960, 360, 1000, '#ffe4d0', 1),
    dust(4, 1100, 500, 600, 90, '#ffe0c0'),
  ],
});
