/*
 * Paints one journal on a plank shelf, first shut and dusty, then open at empty pages. The scene
 * function lays down what both pictures share, the shelf, a warm lamp and the dust, and each
 * export brings its own light and its own pieces in the order they are to be stacked. The outlines
 * of cover and pages serve twice, as the material itself and as the border that keeps stains and
 * shading from running over. The mask ties the two together: brass on the cover, and a faint
 * mirrored print of it on the left page.
 */
import { hand } from '../../kit/figure/arm';
import { demonMask } from '../../kit/armoury';
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { planks } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Pieces, flat, group, pen, print, put, sheet, within } from '../../kit/sheet';

// An old book with nothing in it. On its cover somebody looks up at whoever comes to change that.

const leather = '#5a2a3c';
/**
 * The corners, the frame line, the mask and the button of the strap are all made from this, partly
 * through lighter and darker, so one change recolours the fittings together.
 */
const brass = '#b58d50';
const paper = '#f2e4c4';

/** Hers, between clean paper and clean linen. */
const skin = '#cf9478';

const shelf = group(
  planks(14, rect(-20, -20, 1960, 1140), '#5c4a46', { from: -20, to: 1100, width: 210, lying: true }),
  pen('M240 180q80 18 180-6M1500 560q70 14 170-8', '#2c2226', 5, 0.6),
);

/**
 * The light is the first argument but is painted after the pieces, since the rest parameter has to
 * come last. Several lights must therefore be wrapped in one array, as item_journal_open does; a
 * second lamp passed loose would count as a piece and be painted before the common lamp.
 */
const scene = (light: Pieces, ...pieces: Pieces[]) =>
  backdrop({
    dark: '#36426c',
    stage: [shelf, pieces, lamp(640, 180, 1250, '#ffc890', 1), light, dust(9, 820, 320, 520, 90, '#ffe2b8')],
  });

/**
 * Its right edge, between 296 and 304, is where the strap begins and where the two brass corners
 * sit. If the book gets wider, they have to move along.
 */
const cover = cut('-300,-330! 0,-338 296,-326! 304,40 300,400! 0,408 -304,398! -298,40', 0.3);
/** Where a sleeve has wiped the dust away. */
const wiped = cut(
  '-250,-110! -180,-220 -60,-292 80,-286 190,-236 262,-150! 236,-100 250,-40! 190,30 206,70! 90,150 -40,176 -130,130! -170,140 -214,60! -196,30 -262,-30!',
  0.9,
);
/**
 * Drawn as a top left corner, with its arms running right and down from x,y. A turn of 90 makes
 * them run down and left, which suits the top right of the cover, and 180 suits the bottom right.
 */
const corner = (x: number, y: number, turn: number) =>
  put(
    { x, y, turn },
    sheet(cut('-8,-8! 112,-6! 84,22 62,34 34,62 22,84 -6,112!', 0.7), brass, { lift: 8, edge: 0.7 }),
    sheet(oval(20, 20, 8), lighter(brass, 0.3), { lift: 4, edge: 0.8 }),
    pen('M84 6Q50 24 30 44Q18 58 6 84', darker(brass, 0.5), 3.4, 0.8),
  );

/**
 * The origin lies inside the shaft, so a turn swings the nail about its middle and x,y stays where
 * it lies. The head overlaps the shaft by four units, from -60 to -56, so no gap shows between
 * them.
 */
const nail = (x: number, y: number, turn: number) =>
  put(
    { x, y, turn },
    sheet(poly('-6,-60 6,-60 1,70 -1,70'), '#6a7080', { lift: 8, edge: 0.9 }),
    sheet(cut('-17,-68! 17,-68! 15,-56! -15,-56!'), '#7c8292', { lift: 8, edge: 0.9 }),
  );

/**
 * The dust is a thin film over the whole cover, and the wiped patch is leather laid back on top of
 * it, so the film has to come first. The page edges are stacked from the farthest, 26, to the
 * nearest, 10, with only the middle one darkened to tell them apart. The two red glows belong to
 * the eyes of the mask: -20 and 57 lie evenly about its x of 18, and they must move when it does.
 */
export const item_journal = scene(
  lamp(1000, 380, 900, '#ffe0b0', 0.7),
  // What else one keeps on a shelf down here.
  nail(1478, 190, 62),
  nail(1560, 262, 18),
  nail(1440, 330, 110),
  nail(370, 420, -30),
  nail(300, 250, 74),
  // It has lain here for so long that the shelf has kept its shape.
  print(poly('510,20 1130,-34 1180,560 1190,760 560,800'), '#332830', 0.6),
  put(
    { x: 950, y: 404, turn: 5, scale: 0.94 },
    [26, 18, 10].map((out, i) =>
      sheet(
        poly(
          `${-288 + out},${-318 + out} ${296 + out},${-316 + out} ${298 + out},${396 + out} ${-292 + out},${392 + out}`,
        ),
        i % 2 ? darker(paper, 0.3) : paper,
        {
          lift: 4,
        },
      ),
    ),
    sheet(cover, leather, { lift: 26, edge: 0.6 }),
    within(
      cover,
      print(rect(-310, -340, 60, 760), darker(leather, 0.35), 0.8),
      pen('M-246-340V410M-236-340V410', darker(leather, 0.55), 4, 0.8),
      pen('M-206-290H262V362H-206Z', darker(brass, 0.2), 4, 0.7),
      // Years of dust, and one sleeve.
      print(`${rect(-320, -350, 640, 780)}${wiped}`, '#a89aa4', 0),
      print(cover, '#b4a6ac', 0.34),
      print(wiped, leather, 0.95),
      print(wiped, { colours: ['#ffb07022', '#1a0a2033'], to: [1, 1] }),
      pen('M-180-200Q-40-290 120-262M-226-60Q-180-170-120-214M180 40Q90 120-20 150', lighter(leather, 0.35), 3, 0.4),
    ),
    corner(300, -328, 90),
    corner(302, 400, 180),
    put({ x: 18, y: -52, scale: 1.42 }, demonMask(brass, '#d8402c')),
    glow(-20, -54, 60, '#ff5a30', 0.5),
    glow(57, -54, 60, '#ff5a30', 0.5),
    // The strap that kept it shut hangs loose.
    sheet(cut('296,196! 356,190 420,214 470,262! 456,300! 400,262 350,244 300,246!', 0.8), darker(leather, 0.3), {
      lift: 12,
      edge: 0.6,
    }),
    sheet(oval(448, 266, 15), brass, { lift: 6, edge: 0.8 }),
  ),
);

/**
 * Shares its first point, -16,-330, and its last, -10,430, with the right page, which closes the
 * fold between them. Change those in both paths together.
 */
const left = cut('-16,-330! -140,-364 -360,-356 -560,-328! -578,-20 -584,420! -380,392 -160,396 -10,430!', 0.7);
/**
 * The shading on it is strongest at the fold: the colour there ends in 77, which is 119 of 255 or
 * about 47 per cent, and it fades to nothing before the outer edge. The left page runs the other
 * way and reaches 66, or 40 per cent, at the same fold.
 */
const right = cut('-16,-330! 110,-364 340,-358 540,-330! 556,-20 564,420! 360,392 150,396 -10,430!', 0.7);

/** Clean paper. She has been writing on a wall. */
export const item_journal_open = scene(
  [
    lamp(900, 300, 760, '#fff0d4', 0.8),
    lamp(1340, 460, 700, '#ffdcb4', 0.8),
    fallOfLight(poly('-20,700 420,1100 -20,1100'), '#2a3458', 0.6),
  ],
  put(
    { x: 930, y: 330, turn: -4 },
    sheet(
      cut('-606,-352! -300,-372 -14,-340! 280,-374 580,-354! 606,450! 300,424 -10,458! -330,424 -626,448!', 0.4),
      leather,
      {
        lift: 32,
        edge: 0.6,
      },
    ),
    [14, 7].map((out) =>
      put({ y: out }, sheet(left, darker(paper, 0.3), { lift: 2 }), sheet(right, darker(paper, 0.34), { lift: 2 })),
    ),
    sheet(left, paper, { lift: 8, edge: 0.7 }),
    within(
      left,
      // The face on the cover has pressed itself through.
      put({ x: -300, y: -40, scale: 1.25, stretch: -1 }, (pass) => {
        // A piece can also be a function that gets the current pass and returns markup. Here the
        // flattened mask is called by hand, so that its markup can be wrapped as a whole and faded
        // once; fading its parts one by one would let the overlaps show through.
        const inside = flat(demonMask('#cbb898', '#b09a80'))(pass);
        // When the mask has nothing for this pass, that empty result is handed on as it is, and no
        // empty group gets written.
        return inside && `<g opacity="0.2">${inside}</g>`;
      }),
      print(left, { colours: ['#3a141800', '#3a141800', '#3a141866'], from: [0, 0], to: [1, 0.1] }),
      print(cut('-590,-340! -500,-350 -520,-270 -560,-230 -590,-180!'), '#8a5a34', 0.22),
    ),
    sheet(right, lighter(paper, 0.2), { lift: 8, edge: 0.7 }),
    within(right, print(right, { colours: ['#3a141877', '#3a141800', '#3a141812'], from: [0, 0], to: [0.9, 0.1] })),
    sheet(ribbon('-8,-334 10,-100 -4,160 26,420 10,560', '13 12 12 13 14'), '#a83a34', { lift: 6, edge: 0.5 }),
    glow(220, -60, 620, '#fff2cc', 0.3),
  ),
  // One finger is all the pen she has had.
  fallOfLight(cut('1108,262! 1150,250! 1310,420 1380,560 1500,760! 1380,800 1240,560'), '#4a3850', 0.8),
  put(
    { x: 1392, y: 520, turn: -50, scale: 2.1 },
    sheet(cut('-21,0! 23,0! 32,120 46,420! -44,420! -30,120', 0.7), skin, { lift: 20, edge: 0.5 }),
    hand('point', skin),
    sheet(cut('-40,60! 0,50 42,60! 56,180 66,420! -60,420! -50,180', 0.7), '#f0e6d4', { lift: 14, edge: 0.6 }),
    sheet(cut('-44,110! 0,98 46,110! 58,200 68,420! -64,420! -54,200', 0.7), '#8a4f38', { lift: 12, edge: 0.6 }),
    pen('M-26 150L34 176M34 150L-26 176M-28 200L38 228M38 200L-28 228M-32 252L42 280M42 252L-32 280', '#3c2424', 6),
  ),
);
