/*
 * Paints a store of stacked chests with one standing open, and then, in four more pictures, what
 * was found inside. The wide view is a staggered pile of shut chests drawn with dice, over which
 * the open one, a trapped sleeve and the light are laid by hand. The four finds share `found`,
 * which spreads a cloth on boards and lights it, and differ in the things and the place of the
 * tag. Everything is built once, when the module is loaded.
 */
import { leatherArmour } from '../../kit/armoury';
import { closedJournal, goldenBrush, roseKnife } from '../../kit/belongings';
import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { boards, plane } from '../../kit/depth';
import { denFloor } from '../../kit/den';
import { Dice } from '../../kit/dice';
import { dust, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { glint, starEarring } from '../../kit/tower';

// One chest for everybody who has ever come here. The dust has left one of them alone.

const WOOD = '#5c6a66';
/**
 * Bands and locks have this colour on the shut chests and the bands on the open one, so that hers
 * is seen to be of the same make although its wood is warmer.
 */
const IRON = '#2c4048';
/**
 * The blue runs through all five pictures: it glows in the open chest, around the light that is
 * carried in, and from the upper edge over each find.
 */
const LIGHT = '#7cc8ff';

/** What it belongs to is written on it, in ink and in wax. */
const tag = group(
  pen('M-30-122Q-40-50 0-8', '#d8c8a0', 4),
  sheet(poly('-34,-10 -18,-26 18,-26 34,-10 34,84 -34,84'), '#f0e6c8', { lift: 9, edge: 0.9 }),
  print(oval(0, -10, 6), '#4a4450'),
  pen('M-20 14h38M-20 28h26M-20 42h34', '#4c4456', 4),
  sheet(cut('-14,62 -8,50 4,48 14,56 14,68 4,76 -10,74', 0.9), '#b8283c', { lift: 5, edge: 0.8 }),
);

/** A chest from the front, its lower middle on 0: 330 wide and 200 high. */
const chest = (wood: Colour, dusty: boolean) =>
  group(
    sheet(rect(-165, -132, 330, 132), wood, { lift: 12, edge: 0.5 }),
    [-88, -44].map((y) => pen(`M-160 ${y}H160`, darker(wood, 0.4), 4, 0.7)),
    sheet(cut('-172,-124! -168,-176 -140,-198! 140,-198! 168,-176 172,-124!', 0.6), lighter(wood, 0.06), {
      lift: 10,
      edge: 0.6,
    }),
    [-104, 104].map((x) => sheet(rect(x - 13, -196, 26, 196), IRON, { lift: 5, edge: 0.5 })),
    sheet(rect(-24, -146, 48, 52), IRON, { lift: 6, edge: 0.6 }),
    print(oval(0, -124, 7) + rect(-3, -122, 6, 16), '#0a1014'),
    dusty &&
      sheet(
        cut(
          '-150,-196! -80,-206 0,-202 90,-207 150,-196! 120,-184 96,-190 60,-178 20,-189 -30,-180 -70,-190 -110,-182',
          0.9,
        ),
        '#a8b0a8',
        { lift: 3, edge: 0.4 },
      ),
  );

/** Hers. Somebody has looked into it, and hasn't shut it well. */
const opened = group(
  glow(0, -130, 260, LIGHT, 0.5),
  sheet(rect(-160, -176, 320, 60), '#1c1418', { lift: 4 }),
  // A strap of leather, and a lace.
  sheet(cut('-96,-170! -40,-178 20,-168 40,-150! 44,-90 30,-30! 8,-26! 14,-90 0,-128 -90,-132!', 0.8), '#c06a40', {
    lift: 9,
    edge: 0.8,
  }),
  put({ y: 4 }, sheet(rect(-165, -132, 330, 132), '#b07c50', { lift: 14, edge: 0.8 })),
  [-88, -44].map((y) => pen(`M-160 ${y}H160`, darker('#b07c50', 0.4), 4, 0.7)),
  sheet(cut('14,-136! 40,-140! 46,-90 34,-34 22,-8! 6,-16! 12,-84', 0.8), '#c8744a', { lift: 8, edge: 0.9 }),
  sheet(oval(20, -30, 9), '#f0cc78', { lift: 4, edge: 0.9 }),
  put(
    { x: -165, y: -150, turn: -9 },
    sheet(cut('-7,6! -3,-46 25,-68! 305,-68! 333,-46 337,6!', 0.6), '#c08a5a', { lift: 16, edge: 0.9 }),
    [61, 269].map((x) => sheet(rect(x - 13, -66, 26, 72), IRON, { lift: 5, edge: 0.7 })),
  ),
  [-104, 104].map((x) => sheet(rect(x - 13, -128, 26, 128), IRON, { lift: 5, edge: 0.7 })),
);

/** Somebody's Sunday shirt would like to get out. */
const sleeve = group(
  sheet(cut('-34,-140! 26,-142! 40,-80 34,-10! -22,-6! -30,-70', 0.8), '#d8dcd4', { lift: 10, edge: 0.8 }),
  print(ribbon('-6,-138 6,-80 2,-10', '4 12 8') + ribbon('-24,-130 -16,-70', '8 0'), '#7c8c98', 0.7),
  sheet(cut('-28,-14! 38,-20! 40,12! -24,16!', 0.5), '#f0f0e4', { lift: 7, edge: 0.9 }),
  sheet(oval(22, 0, 5), '#8c6a4c', { lift: 3 }),
);

/**
 * Serves the whole pile, four draws for each chest: shift, turn, size, and last the wood. Another
 * draw, or another order of them, changes the look of the chests that follow.
 */
const dice = new Dice(9);
/**
 * Must stay on a place of the pile. The columns are counted from this x, but the rows are not
 * counted from this y: 400 is the middle row, 192 + 208. With another y the open chest would stand
 * between two rows.
 */
const HERS = { x: 1400, y: 400 };
/**
 * Three rows of seven, the top row first. Neighbours are 344 apart, just the width of a lid, and
 * the outer rows are shifted by half of that. The middle row runs from 24 to 2088 and has its
 * fifth chest exactly at `HERS`; the others run from -148 to 1916. So the pile goes on past the
 * edges of the picture, and no row shows an end.
 */
const pile = [0, 1, 2].flatMap((row) =>
  Array.from({ length: 7 }, (_, i) => ({ x: HERS.x + (i - 4) * 344 - (row === 1 ? 0 : 172), y: 192 + row * 208 })),
);

/**
 * The open chest isn't left out of the pile: a shut one stands in its place and is covered,
 * because hers comes later and is 1.2 times as large. The sleeve works likewise. Its upper end, at
 * about y 270, would show as a cut edge, so a strip in the colour of a lid is laid over it from
 * 254 to 281, and the cloth seems to be caught. Sleeve and strip have to be moved together.
 */
export const rivden_chests = backdrop({
  dark: '#46648a',
  stage: [
    print(rect(-20, -20, 1960, 1120), '#101c24'),
    denFloor(41, plane('-200,606 2120,606 3000,1140 -1080,1140')),
    pile.map(({ x, y }) =>
      put(
        { x: x + dice.roll(-6, 6), y, turn: dice.roll(-0.8, 0.8), scale: dice.roll(0.98, 1.02) },
        chest(dice.roll() < 0.5 ? WOOD : darker(WOOD, 0.16), true),
      ),
    ),
    put({ x: 488, y: 452, scale: 1.3, turn: 3 }, sleeve),
    // The lid has shut on it.
    sheet(cut('420,254! 554,257! 552,281! 418,279!', 0.3), lighter(WOOD, 0.06), { lift: 8, edge: 0.6 }),
    put({ ...HERS, scale: 1.2 }, opened),
    // The light that he carries needs neither wick nor oil.
    put(
      { x: 1096, y: 232, scale: 1.25 },
      glow(0, 0, 420, LIGHT, 0.75),
      print(cut('0,-58! 26,-20 30,10 14,34 -14,34 -30,10 -24,-16', 0.9), '#a4dcff'),
      print(cut('2,-28! 14,-4 12,18 0,26 -12,18 -12,-2', 0.9), '#ffffff'),
      lamp(0, 0, 1100, '#a4d8ff', 1),
    ),
    lamp(HERS.x, 330, 420, '#f4f4ff', 0.85),
    lamp(430, 380, 480, '#b4dcf8', 0.7),
    dust(7, 1180, 300, 460, 90, '#cfeaff'),
  ],
});

/** What lies in it, seen from above, and labelled: nothing gets lost here. */
const found = (label: Pieces, ...things: Pieces[]) =>
  backdrop({
    dark: '#48587c',
    stage: [
      print(rect(-20, -20, 1960, 1120), '#3a2c2c'),
      boards(5, plane('-60,-60 1980,-60 1980,1140 -60,1140'), { colour: '#7c5c48', rows: 6, long: 1.4 }),
      sheet(
        cut(
          '150,60! 420,20 760,50 1120,16 1500,48 1770,30! 1800,300 1764,560 1800,900! 1300,930 800,900 130,940! 170,600 130,320',
          0.7,
        ),
        '#37626c',
        { lift: 10, edge: 0.6 },
      ),
      ['420,20 470,240 360,520 420,900', '1500,48 1440,300 1560,560 1480,930', '900,40 760,90 640,60'].map((fold) =>
        print(ribbon(fold, '0 34 22 0'), '#1c3a46', 0.6),
      ),
      things,
      label,
      lamp(640, 120, 1300, '#bfe4ff', 1),
      lamp(940, 330, 900, '#fffaf0', 1),
      lamp(940, 330, 480, '#ffffff', 0.9),
      glow(420, -40, 560, LIGHT, 0.4),
      dust(6, 900, 300, 560, 60, '#d8f0ff'),
    ],
  });

/**
 * The label is handed over first, but `found` lays it down last, so the tag lies on the things
 * wherever they meet. The things keep their own order: the knife comes after the armour and lies
 * on top of it.
 */
export const rivden_chests_armor = found(
  put({ x: 1110, y: 440, turn: -14, scale: 1.25 }, tag),
  put({ x: 880, y: 350, turn: -7, scale: 1.56 }, leatherArmour('#b06a44')),
  put({ x: 1300, y: 470, turn: 28, scale: 1.3 }, roseKnife),
);
/**
 * The scale fits each find to the same cloth: 0.98 here, against 1.56 for the armour and 0.74 for
 * the journal.
 */
export const rivden_chests_brush = found(
  put({ x: 1416, y: 400, turn: -18, scale: 1.25 }, tag),
  put({ x: 930, y: 340, turn: -9, scale: 0.98 }, goldenBrush),
);
/**
 * The earring is made by a call, where the other finds are ready pieces. The glint has to follow
 * it, or it would lie beneath.
 */
export const rivden_chests_earring = found(
  put({ x: 1070, y: 380, turn: -24, scale: 1.3 }, tag),
  put({ x: 900, y: 140, turn: 7, scale: 1.4 }, starEarring()),
  put({ x: 806, y: 330 }, glint(80)),
);
/**
 * The tag stands to the right of the middle here, as in the other three, and leaves the book
 * itself readable as a shape.
 */
export const rivden_chests_journal = found(
  put({ x: 1226, y: 330, turn: -6, scale: 1.3 }, tag),
  put({ x: 930, y: 350, turn: 8, scale: 0.74 }, closedJournal),
);
