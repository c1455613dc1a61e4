/*
 * Builds three backdrops of the same parlour: a rainy evening, a night with fire in the sky, and
 * the moment when the door stands open. What stays the same is made once and shared, such as the
 * shell, the second curtains and the doorframe; what changes between scenes is a function, such as
 * the window, the bed, the table and the door. Some pieces are given in room measures and
 * projected through the parlour, others directly in picture coordinates. The second kind doesn't
 * follow when the room's measures change and has to be moved by hand.
 */
import { type Colour, darker, lighter } from '../../kit/colour';
import { drapedWindow, lying } from '../../kit/chamber';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { boards, box, laid, room, side, standing } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { tiedCurtain } from '../../kit/drapery';
import { plaster } from '../../kit/house';
import { goodCup, ragRug } from '../../kit/keepsakes';
import { dust, fallOfLight, glow, lamp, shaft } from '../../kit/light';
import { sparks } from '../../kit/magic';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { candle, hangingCoat } from '../../kit/things';

// The new house is no bigger than the old one. But it has curtains: two pairs, for one window. So the second pair hangs
// where a window ought to be, and somebody has drawn one. The blue paint ran out halfway along the last wall.

const burgundy = '#85213c';
const gold = '#d8a04c';
const wood = '#7d5a42';
const wall = '#cdb48a';
/**
 * Left wall and back wall are blue up to the rail along their whole length. The right one is blue
 * only from the depth in painted to the back.
 */
const blue = '#5f7096';

const parlour = room([900, 390], 1.55, 990);
/**
 * In order: two x positions, two depths, two heights. The dark strips in front of the first and
 * third scene repeat -1.9, 2.3 and 2.85 as plain numbers, so they must be changed along with
 * these.
 */
const [LEFT, RIGHT, BACK, NEAR, HIGH, RAIL] = [-1.9, 2.3, 4.7, 1.1, 2.85, 0.95];
/**
 * For flat shapes whose corners are already known as x, height, depth. Where boards or fractions
 * have to be laid on a surface, side is used instead.
 */
const surface = (points: string) => poly(standing(parlour, points));

/**
 * The order of the corners decides how laid reads its fractions: 0,0 is the near upper corner, the
 * first number runs into the depth and the second downwards. On the window opening, 0,0 is height
 * 2.3 at depth 2.95, and 1,1 is height 1.1 at depth 4.1. Another order would turn whatever is laid
 * on it.
 */
const flank = (x: number, [low, high]: [number, number], [near, far]: [number, number]) =>
  side(parlour, `${x},${high},${near} ${x},${high},${far} ${x},${low},${far} ${x},${low},${near}`);
const upright = { long: 4, lift: 2 };
/**
 * The depth where bare boards give way to blue ones. The rail on the right and the ragged edge of
 * paint stop here as well. The row counts are fitted to it: 14 over 2.25 and 9 over 1.35, about
 * 0.16 and 0.15 a board. Move it, and the counts need sharing out again.
 */
const painted = 3.35;
/**
 * Upper walls come first, then the boards below the rail, then the rails over their upper edge,
 * and the floor last over their feet. The ceiling beams go from far to near, so that a nearer one
 * covers a farther one. The call to turned works above its definition because function
 * declarations are hoisted; as a const it would throw when the module loads.
 */
const shell = group(
  print(rect(-20, -20, 1960, 1120), '#2c2226'),
  boards(
    5,
    side(parlour, `${LEFT},${HIGH},${NEAR} ${LEFT},${HIGH},${BACK} ${RIGHT},${HIGH},${BACK} ${RIGHT},${HIGH},${NEAR}`),
    {
      colour: '#6b5443',
      rows: 13,
      long: 0.7,
    },
  ),
  [4.1, 3.1, 2.2].map((away) => box(parlour, [LEFT, HIGH - 0.15, away], [RIGHT, HIGH, away + 0.16], '#7a5f48', 10)),
  sheet(poly(laid(flank(LEFT, [RAIL, HIGH], [NEAR, BACK]), '0,0 1,0 1,1 0,1')), darker(wall, 0.14), { lift: 2 }),
  sheet(poly(laid(flank(RIGHT, [RAIL, HIGH], [NEAR, BACK]), '0,0 1,0 1,1 0,1')), darker(wall, 0.1), { lift: 2 }),
  plaster(
    14,
    surface(`${LEFT},${HIGH},${BACK} ${RIGHT},${HIGH},${BACK} ${RIGHT},0,${BACK} ${LEFT},0,${BACK}`),
    wall,
    [],
  ),
  boards(4, turned(LEFT, NEAR, BACK), { colour: darker(blue, 0.1), rows: 26, ...upright }),
  boards(8, side(parlour, `${LEFT},0,${BACK} ${LEFT},${RAIL},${BACK} ${RIGHT},${RAIL},${BACK} ${RIGHT},0,${BACK}`), {
    colour: blue,
    rows: 24,
    ...upright,
  }),
  boards(6, turned(RIGHT, NEAR, painted), { colour: '#8f7152', rows: 14, ...upright }),
  boards(7, turned(RIGHT, painted, BACK), { colour: blue, rows: 9, ...upright }),
  // The last of the paint.
  sheet(
    cut(
      laid(
        flank(RIGHT, [0, RAIL], [2.9, painted]),
        '1.02,0.02! 0.3,0.05 0.2,0.12! 0.7,0.16! 0.1,0.22 0.04,0.3! 0.62,0.34! 0.4,0.42 0.5,0.5! 0.8,0.54! 0.5,0.62 0.64,0.7! 1.02,0.74!',
      ),
      0.5,
    ),
    blue,
    { lift: 1, edge: 0.1 },
  ),
  box(parlour, [LEFT, RAIL - 0.03, BACK - 0.04], [RIGHT, RAIL + 0.03, BACK], lighter(blue, 0.16), 5),
  box(parlour, [LEFT, RAIL - 0.03, NEAR], [LEFT + 0.04, RAIL + 0.03, BACK], lighter(blue, 0.12), 5),
  box(parlour, [RIGHT - 0.04, RAIL - 0.03, painted], [RIGHT, RAIL + 0.03, BACK], lighter(blue, 0.12), 5),
  boards(11, side(parlour, `${LEFT},0,${NEAR} ${LEFT},0,${BACK} ${RIGHT},0,${BACK} ${RIGHT},0,${NEAR}`), {
    colour: '#96744f',
    rows: 17,
    long: 0.5,
  }),
);

/** The lower part of a side wall, for boards that stand. */
function turned(x: number, near: number, far: number) {
  // The first edge climbs from floor to rail, where flank's first edge runs into the depth. That
  // is what makes the boards stand instead of lie.
  return side(parlour, `${x},0,${near} ${x},${RAIL},${near} ${x},${RAIL},${far} ${x},0,${far}`);
}

/**
 * Drops start inside the rectangle but may run up to 40 below it and a little to its left, so the
 * caller has to clip them, as the first scene does with the pane.
 */
const rain = (seed: number, x: number, y: number, width: number, height: number): Piece => {
  const dice = new Dice(seed);
  // One drop for every 900 of area: 220 by 330 gives 72600, so 81 drops. An area below 450 rounds
  // to none and leaves an empty path.
  const drops = Array.from({ length: Math.round((width * height) / 900) }, () => {
    // Each drop takes three rolls, in this order. Swapping them or adding one gives the later
    // drops other numbers, and the rain looks different with the same seed.
    const [left, top, long] = [dice.roll(x, x + width), dice.roll(y, y + height), dice.roll(14, 40)];
    return `M${left} ${top}l${-long * 0.22} ${long}`;
  });
  // Each drop begins with an absolute move, so they can be joined into one path and drawn with a
  // single stroke setting.
  return pen(drops.join(''), '#c8d8f0', 2, 0.5);
};

/**
 * The hole in the left wall, as a surface and not a finished shape. The pane, the smoke and the
 * shadows outside are laid on it in fractions, so they move with the window.
 */
const opening = flank(LEFT, [1.1, 2.3], [2.95, 4.1]);
/** What the curtains leave of it. */
const pane = poly(laid(opening, '0.21,0 0.17,0.35 0.05,0.7 0.05,1 0.98,1 0.98,0.7 0.89,0.36 0.84,0'));
/**
 * Sky and town change with the scene; wood, cloth and rod don't. Whatever is seen outside is drawn
 * after this, so it has to be clipped to the pane or it would lie over the curtains.
 */
const window = (sky: Colour[], town: Colour) => drapedWindow(opening, { sky, town, wood, cloth: burgundy, rod: gold });

/**
 * Drawn larger than it is used. At scale 0.6 from x 374, the rod runs from about 546 to 889, which
 * matches the outer edges of the curtain pair, 546 and 890. The tassels hang at the five high
 * points between the swags, and the rod comes late so that it hides the cloth's upper edge.
 */
const valance = group(
  sheet(
    cut(
      '312,92! 832,92! 836,150! 800,190 752,158! 706,204 650,162! 610,210 552,164! 506,204 446,160! 398,194 346,156! 306,150!',
      0.9,
    ),
    lighter(burgundy, 0.06),
    { lift: 20, edge: 0.5 },
  ),
  [346, 446, 552, 650, 752].map((x) => [
    sheet(oval(x, 158, 8), gold, { lift: 5, edge: 0.7 }),
    sheet(cut(`${x - 8},164! ${x + 8},164! ${x + 12},200! ${x - 12},200!`), gold, { lift: 6, edge: 0.6 }),
  ]),
  sheet(rect(286, 80, 572, 18), gold, { lift: 12, edge: 0.7 }),
  [282, 862].map((x) => sheet(oval(x, 89, 19), gold, { lift: 10, edge: 0.7 })),
);
/** The window that isn't one, in chalk: it looks at the sea. */
const chalk = pen(
  'M628 270L806 266L810 452L630 456ZM718 268L720 454M629 362L808 358M632 420q22-12 44 0t44 0t44 0t44-2M744 418l8 16h34l10-18zM768 416v-44l22 36h-22M660 306a17 17 0 1 0 1 0M660 292v-10M682 312l10-4M640 316l-8 4M676 336l6 8M648 338l-6 8',
  '#fbf4e4',
  4.5,
  0.95,
);
/**
 * The chalk lies under the curtains, which cover parts of it, and the valance goes over their
 * upper ends. Chalk and valance are placed by hand to suit the curtains' x and width, so the three
 * have to be shifted together.
 */
const secondPair = group(
  chalk,
  tiedCurtain(3, { x: 546, y: 176, width: 160, height: 500 }, burgundy, 'left', gold),
  tiedCurtain(4, { x: 730, y: 176, width: 160, height: 504 }, darker(burgundy, 0.08), 'right', gold),
  put({ x: 374, y: 112, scale: 0.6 }, valance),
);

/** In the side wall, where nobody's head is before it. */
const DOOR = { near: 2.72, far: 4.05, high: 2.1 };
/**
 * The opening between the posts. The third scene uses it twice, first as a ground of glowing
 * colour and then as the clip for the figures outside.
 */
const doorway = poly(laid(flank(RIGHT, [0, DOOR.high], [DOOR.near, DOOR.far]), '0,0 1,0 1,1 0,1'));
/**
 * The posts stand just outside the opening, at depths 2.62 to 2.72 and 4.05 to 4.15, the far one
 * first. The lintel runs from 2.58 to 4.19, so it juts 0.04 past each of them.
 */
const doorframe = group(
  [DOOR.far, DOOR.near - 0.1].map((away) =>
    box(parlour, [RIGHT - 0.06, 0, away], [RIGHT, DOOR.high, away + 0.1], lighter(wood, 0.06)),
  ),
  box(
    parlour,
    [RIGHT - 0.07, DOOR.high, DOOR.near - 0.14],
    [RIGHT, DOOR.high + 0.11, DOOR.far + 0.14],
    lighter(wood, 0.1),
  ),
);
/** The door, from its hinges on the near side to where its other edge is now. */
const door = (x: number, away: number) => {
  // The hinge sits 0.02 inside the wall, so the leaf hangs a little in front of it. The width of
  // the leaf isn't checked: shut it spans 1.33 of depth, and the open one ends at 1.4, which makes
  // about 1.32. An end point at another distance would stretch the door.
  const [hinge, high] = [RIGHT - 0.02, DOOR.high];
  // The first edge climbs the hinge side, so in fractions of the leaf the first number is height
  // and the second is distance from the hinge. The irons thus lie at 0.16 and 0.78 of the height
  // and reach 0.86 across, and the gold handle sits just beyond them, halfway up.
  const leaf = side(
    parlour,
    `${hinge},0,${DOOR.near} ${hinge},${high},${DOOR.near} ${x},${high},${away} ${x},0,${away}`,
  );
  return group(
    boards(9, leaf, { colour: darker(wood, 0.06), rows: 5, long: 4, lift: 5 }),
    ['0.16,0 0.2,0 0.2,0.86 0.16,0.86', '0.78,0 0.82,0 0.82,0.86 0.78,0.86'].map((iron) =>
      sheet(poly(laid(leaf, iron)), '#3a3038', { lift: 4 }),
    ),
    sheet(poly(laid(leaf, '0.47,0.86 0.53,0.86 0.53,0.93 0.47,0.93')), gold, { lift: 5 }),
  );
};
const shut = door(RIGHT - 0.02, DOOR.far);

/** One hat for the street and one for being seen in. */
const hats = group(
  sheet(rect(-20, 0, 330, 14), wood, { lift: 12, edge: 0.5 }),
  [40, 240].map((x) => sheet(rect(x - 4, -50, 8, 50), darker(wood, 0.2), { lift: 4 })),
  put(
    { x: 40, y: -40 },
    sheet(cut('-66,0! -30,-14 30,-14 66,0! 30,12 -30,12'), '#55627a', { lift: 8, edge: 0.5 }),
    sheet(cut('-34,-6! -36,-44 0,-58 36,-44 34,-6!'), '#6a7a94', { lift: 8 }),
    sheet(ribbon('24,-30 62,-70 104,-66', '4 22 0'), '#e8dcc8', { lift: 6 }),
  ),
  put(
    { x: 240, y: -40 },
    sheet(cut('-84,4! -40,-20 40,-20 84,4! 40,18 -40,18'), darker(burgundy, 0.1), { lift: 8, edge: 0.5 }),
    sheet(cut('-40,-8! -30,-60 34,-56 40,-8!'), burgundy, { lift: 8 }),
    sheet(ribbon('-20,-40 -50,-100 -10,-140 34,-128', '5 26 22 0'), gold, { lift: 6, edge: 0.6 }),
    sheet(ribbon('-10,-40 -20,-90 20,-108', '4 20 0'), '#e8dcc8', { lift: 6 }),
  ),
);

/** They have onions now. */
const onions = group(
  pen('M0-26V4', '#3a2c26', 5),
  [0, 1, 2, 3, 4, 5].map((row) =>
    [-1, 1, 0].map((hand) =>
      put(
        { x: hand * (24 - row * 1.5), y: 20 + row * 42 + (hand ? 0 : 20), turn: hand * -22, scale: 0.9 - row * 0.03 },
        sheet(
          cut('-4,-26! -8,-14 -26,0 -18,22 0,28 18,22 26,0 8,-14 4,-26!', 0.9),
          ['#d8935a', '#c8804a', '#e0a468'][(row + hand + 3) % 3] as Colour,
          { lift: 6, edge: 0.6 },
        ),
        pen('M-10-10Q-18 6-8 24M8-10Q16 6 8 24M0-14V26', '#9a5a30', 1.6, 0.6),
      ),
    ),
  ),
);

/**
 * The stack grows upwards from y 0, 8 to a plate, so the y given to put is where it stands. Plate
 * 2 lies between -16 and -24. A count of 0 gives an empty list.
 */
const plates = (count: number) =>
  Array.from({ length: count }, (_, i) =>
    sheet(cut(`-46,${-i * 8 - 8}! 46,${-i * 8 - 8}! 30,${-i * 8} -30,${-i * 8}`), i % 2 ? '#d8d0cc' : '#c4bcc0', {
      lift: 3,
      edge: 0.7,
    }),
  );

/** Laid for the guests who will surely come. */
const TABLE = { left: 1.15, right: 1.95, near: 3.7, far: 4.3, high: 0.8 };
/**
 * Legs come first, the far pair before the near one, then the top over their ends, then whatever
 * is passed in. Those things bring their own picture coordinates, so they stay behind if TABLE is
 * moved.
 */
const table = (...onTop: Piece[]) =>
  group(
    [TABLE.far - 0.1, TABLE.near + 0.03].map((z) =>
      [TABLE.left + 0.04, TABLE.right - 0.12].map((x) =>
        box(parlour, [x, 0, z], [x + 0.08, TABLE.high, z + 0.07], '#7d6044'),
      ),
    ),
    box(parlour, [TABLE.left, TABLE.high - 0.07, TABLE.near], [TABLE.right, TABLE.high, TABLE.far], '#a07c52', 10),
    ...onTop,
  );
/**
 * The stacks are 17, 11 and 5 plates high. The first stands on 584 and rises 17 times 8 times
 * 0.56, about 76, to 508.
 */
const service = group(
  put({ x: 1274, y: 584, scale: 0.56 }, plates(17)),
  put({ x: 1334, y: 574, scale: 0.56 }, plates(11)),
  put({ x: 1236, y: 574, scale: 0.5 }, plates(5)),
);

/** One of the two beds, along the wall under the window. */
const bed = (sleeper = false) => {
  const [left, right, near, far] = [-1.84, -0.98, 2.35, 4.2];
  // Fractions start at the far left corner, run across the bed and then towards the foot. So the
  // pillow lies round 0 to 0.26, and the blanket covers 0.3 to 1. The piece hanging down the side
  // has its own surface, and it also begins at 0.3 to meet the blanket.
  const top = side(parlour, `${left},0.5,${far} ${right},0.5,${far} ${right},0.5,${near} ${left},0.5,${near}`);
  // Built from the head to the foot, as the foot is nearest and has to cover the rest. With a
  // sleeper, her head comes before the blanket, which is drawn up over it; that blanket and the
  // head are in picture coordinates and won't follow the bed if it is moved. Without one, the
  // condition leaves false in the list, and nothing is added.
  return group(
    box(parlour, [left, 0, far], [right, 0.95, far + 0.06], '#7d6044'),
    box(parlour, [left, 0.14, near], [right, 0.5, far], '#8d6a4a'),
    sheet(cut(laid(top, '0.1,0.2! 0.12,-0.02 0.5,-0.08 0.88,-0.02 0.92,0.2! 0.5,0.26')), '#d6cab4', { lift: 8 }),
    // Mother sleeps in her good cap.
    sleeper && [
      sheet(cut('510,632! 516,596 552,578 592,594 604,632! 560,646'), '#a8606a', { lift: 8, edge: 0.6 }),
      sheet(cut('506,630! 552,616 608,630! 604,646 510,646!'), '#d8cfd4', { lift: 5, edge: 0.6 }),
    ],
    sheet(
      cut(
        sleeper
          ? '470,664! 520,640 600,634 660,654! 560,860! 500,900 100,900! 200,770 330,690'
          : laid(top, '0,0.3! 0.5,0.26 1,0.3! 1.02,1! 0,1!'),
        0.7,
      ),
      '#9a7452',
      { lift: 9 },
    ),
    [
      '0.1,0.44 0.36,0.44 0.36,0.62 0.1,0.62',
      '0.56,0.4 0.84,0.4 0.84,0.56 0.56,0.56',
      '0.3,0.7 0.6,0.7 0.6,0.9 0.3,0.9',
    ].map((patch, i) => sheet(poly(laid(top, patch)), ['#7f8b96', '#b89a62', '#84584c'][i]!, { lift: 2 })),
    sheet(
      cut(
        laid(
          side(parlour, `${right},0.5,${far} ${right},0.5,${near} ${right},0,${near} ${right},0,${far}`),
          '0.3,0! 1,0! 1,0.6! 0.9,0.52 0.78,0.64 0.66,0.52 0.54,0.66 0.42,0.54 0.3,0.62!',
        ),
        0.8,
      ),
      '#755640',
      { lift: 7 },
    ),
    [left, right - 0.07].map((x) => box(parlour, [x, 0, near - 0.07], [x + 0.07, 0.68, near], '#86694a')),
    box(parlour, [left, 0.2, near - 0.05], [right, 0.52, near], '#7d6044'),
  );
};

/**
 * Placed in picture coordinates and shared by the three scenes. The coat comes after the hats, so
 * where they meet it hangs in front of the shelf.
 */
const belongings = group(
  put({ x: 1206, y: 244, scale: 0.58 }, hats),
  put({ x: 1290, y: 304, scale: 0.92 }, hangingCoat('#66748a')),
  put({ x: 1419, y: 190, scale: 0.6 }, onions),
);

/**
 * The three ovals are joined into one path, so the 0.6 tint isn't laid twice where they overlap.
 * Everything is measured from wide: at 56 the large oval is 56 by 8.4, and the second sits about
 * 39 to its right. The calls grow from 56 to 110 as the puddles come nearer.
 */
const wet = (x: number, y: number, wide: number): Piece =>
  group(
    print(
      oval(x, y, wide, wide * 0.15) +
        oval(x + wide * 0.7, y + wide * 0.12, wide * 0.5, wide * 0.09) +
        oval(x - wide * 1.2, y + wide * 0.06, wide * 0.14, wide * 0.03),
      '#33344e',
      0.6,
    ),
    print(
      ribbon(
        `${x - wide * 0.1},${y - wide * 0.07} ${x + wide * 0.4},${y - wide * 0.08} ${x + wide * 0.8},${y - wide * 0.02}`,
        '0 6 0',
      ),
      '#ffd8a0',
      0.7,
    ),
  );

/**
 * The lamp and the glow at x 1372 belong to the candle on the table, which stands at the same x.
 * If the candle is moved, they have to go with it. The rain follows the window directly, before
 * anything that stands in the room.
 */
export const home_rich = backdrop({
  dark: '#574a68',
  stage: [
    shell,
    window(['#1c2648', '#3c4a78'], '#141a34'),
    within(pane, rain(4, 250, 150, 220, 330)),
    secondPair,
    doorframe,
    shut,
    belongings,
    ragRug(parlour, [0, 3.2]),
    bed(),
    table(
      service,
      put({ x: 1400, y: 588, scale: 0.8 }, goodCup),
      put({ x: 1372, y: 570, scale: 0.7 }, candle(80, 260)),
    ),
    wet(1440, 770, 56),
    wet(1290, 840, 84),
    wet(1060, 930, 110),
    lamp(1372, 480, 1250, '#ffd49a', 1),
    lamp(720, 380, 640, '#ffd8a8', 0.55),
    glow(1372, 490, 300, '#ffc070', 0.25),
    dust(6, 1200, 380, 420, 60, '#ffe2b4'),
  ],
  front: [print(surface('-1.9,2.85,1.7 2.3,2.85,1.7 2.3,2.6,1.7 -1.9,2.6,1.7'), '#1d1620')],
});

// She lies awake. Somewhere beyond the window a chimney is busier than it should be at this hour, and what comes out of
// it stands between the other curtains for a moment, with its hair up.

/** Where the fire on the sky throws the panes of the window. */
const thrown = [
  '588,196 716,186 718,340 590,346',
  '730,185 862,176 864,332 732,339',
  '590,360 718,354 720,506 592,508',
  '732,353 864,346 866,502 734,505',
];
/**
 * Drawn round 0,0 and placed later at 0.74 of its size. From y 300 it then reaches from about 192
 * down to 544, below the lit squares, so the scene's clip cuts off the lower part.
 */
const smokeOnTheWall = [
  cut('-32,-62 -37,-20 -24,20 0,42 24,20 37,-20 34,-62 0,-82', 0.95),
  cut('-26,-56! -44,-100 -24,-140 14,-146 44,-116 26,-56!', 0.95),
  ribbon('-62,-88 58,-136', '6'),
  ribbon('30,-50 50,-4 38,44 56,84', '12 11 8 0'),
  ribbon('-30,-40 -46,4 -38,50', '12 9 0'),
  cut(
    '-13,24! -15,62 -64,84 -112,128 -126,200 -196,236! -120,244 -70,330! 60,330 120,270! 190,290 146,220 122,160 98,112 60,82 15,62 13,24!',
    0.95,
  ),
].map((path) => print(path, '#2e1a3a'));
/**
 * The squares of light are laid twice: once as flat colour under the smoke figure, and again as
 * light over it. The figure is clipped to the outline round all four, so a change to those squares
 * needs the same change there. The table has no cup here, because it stands on the crate beside
 * her, with a lamp at the same x.
 */
export const home_rich_dark = backdrop({
  dark: '#3c4070',
  stage: [
    shell,
    window(['#28305c', '#6a4068', '#e0704a'], '#141228'),
    within(
      pane,
      print(ribbon(laid(opening, '0.53,0.56 0.46,0.4 0.62,0.24 0.5,0.1 0.6,-0.1'), '12 20 26 34 44'), {
        colours: ['#54406a', '#f09068'],
      }),
    ),
    secondPair,
    doorframe,
    shut,
    belongings,
    table(service),
    thrown.map((square) => print(poly(square), '#e88078', 0.42)),
    within(poly('588,196 862,176 866,502 592,508'), put({ x: 728, y: 300, scale: 0.74, turn: 3 }, smokeOnTheWall)),
    thrown.map((square) => fallOfLight(poly(square), '#f09080', 0.62)),
    bed(true),
    // Hers: the crate that was the larder, the good cup, and the end of the blanket.
    box(parlour, [0.1, 0, 2.3], [0.56, 1.05, 2.6], '#83684a'),
    put({ x: 1036, y: 596, scale: 1.45 }, goodCup),
    sheet(cut('-20,760! 300,700 700,730 1100,680 1500,710 1940,660! 1940,1100! -20,1100!', 0.9), '#7a5a58', {
      lift: 26,
      edge: 0.4,
    }),
    [
      '240,710 200,840 260,1100',
      '620,730 700,880 640,1100',
      '1040,690 980,870 1060,1100',
      '1440,710 1520,890 1460,1100',
    ].map((fold) => print(ribbon(fold, '0 34 60'), '#3a2c44', 0.5)),
    lamp(360, 330, 460, '#ffb088', 0.8),
    shaft(poly('330,200 440,470 866,502 862,176'), '#ffb890', 0.2, [1, 0.6]),
    lamp(1036, 540, 330, '#ffd8c0', 1),
    dust(6, 640, 400, 260, 50, '#ffd8c0'),
  ],
});

/** A guard as a shadow, his halberd beside him; feet at 0, 300 high. */
const guard = (halberd: number) =>
  cut('-78,0! -84,-110 -70,-176 -28,-198! -26,-214! -30,-240! 30,-240! 26,-214! 28,-198! 70,-176 84,-110 78,0!', 0.7) +
  cut('-58,-232! -34,-246 -30,-282 0,-300! 30,-282 34,-246 58,-232! 0,-240', 0.8) +
  ribbon(`${halberd * 1.1},0 ${halberd},-350`, '10 9') +
  cut(`${halberd - 6},-345! ${halberd},-404! ${halberd + 7},-345!`) +
  cut(
    `${halberd},-338! ${halberd + Math.sign(halberd) * 40},-352! ${halberd + Math.sign(halberd) * 50},-316 ${halberd + Math.sign(halberd) * 36},-284! ${halberd},-302!`,
    0.7,
  );

/**
 * The rectangle carries the coat 298 further down, so no lower edge of the figure shows in the
 * doorway, and it starts at -2 to overlap it without a seam. The sign of the halberd puts the
 * weapon to the right or left and turns its blade outwards; at 0 the blade would fold up into the
 * shaft.
 */
const man = (x: number, y: number, halberd: number, coat: Colour) =>
  put({ x, y, scale: 0.74 }, print(guard(halberd), coat), print(rect(-78, -2, 156, 300), coat));

/**
 * The figures are clipped to the doorway and come before the frame, which then covers their edge.
 * The chalk is drawn again because the glow has just been laid over the first one. Instead of the
 * shut door, an open leaf comes after the table, since it swings towards the viewer. The light on
 * the floor starts from the door's own depths, so it follows the doorway, but the lamps and the
 * figures are placed by hand.
 */
export const home_rich_door = backdrop({
  dark: '#3a3454',
  stage: [
    shell,
    window(['#ff9a50', '#ffc070'], '#c8603a'),
    within(
      pane,
      [0.24, 0.76].map((x) => print(lying(opening, guard(88), x, 1.12, 0.28, 0.27), '#3a0f22', 0.9)),
    ),
    secondPair,
    // By this light one sees best what isn't there.
    glow(718, 362, 190, '#e8a878', 0.3),
    chalk,
    print(doorway, { colours: ['#7a3448', '#e07a40', '#ffc070'], to: [0, 0.6] }),
    within(
      doorway,
      glow(1580, 400, 300, '#ffd890', 1),
      sparks(5, 1590, 290, 260, 280, '#ffe8b0'),
      man(1506, 566, 44, '#5a1e2c'),
      put({ x: 1640, y: 590, scale: 1.16 }, man(0, 0, -64, '#1e0c1e')),
    ),
    doorframe,
    belongings,
    ragRug(parlour, [0, 3.2]),
    bed(),
    // Her pillow still stands where she sat up.
    sheet(cut('494,640! 484,566! 560,572 642,556! 654,640!', 0.4), '#c8bca6', { lift: 10, edge: 0.7 }),
    print(poly('488,586 646,574 647,582 489,594'), '#7f5a6a', 0.7),
    table(service),
    // The door has hit the wall.
    door(RIGHT - 0.06, 1.4),
    // What was left of the good cup.
    put(
      { x: 1120, y: 800 },
      sheet(cut('-30,0! -20,-30! 4,-14! 10,2!'), '#f6ecd6', { lift: 5 }),
      sheet(cut('24,6! 40,-18! 62,0! 50,12!'), '#d8ccb8', { lift: 5 }),
      sheet(cut('-70,14! -52,4! -44,18!'), '#5b79a8', { lift: 3 }),
    ),
    lamp(1560, 430, 1150, '#ffb878', 1),
    lamp(370, 330, 460, '#ff9a60', 0.7),
    lamp(718, 362, 330, '#ffe0c0', 0.9),
    lamp(420, 640, 360, '#ffc090', 0.9),
    glow(1590, 400, 330, '#ffb060', 0.35),
    fallOfLight(surface(`${RIGHT},0,${DOOR.far} ${RIGHT},0,${DOOR.near} -0.4,0,1.7 0,0,3.4`), '#ffb070', 0.6),
    dust(6, 1340, 400, 420, 60, '#ffc890'),
  ],
  front: [print(surface('-1.9,2.85,1.7 2.3,2.85,1.7 2.3,2.6,1.7 -1.9,2.6,1.7'), '#140f1c')],
});
