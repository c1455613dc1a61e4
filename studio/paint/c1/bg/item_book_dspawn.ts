/*
 * Paints one open book in front of bookcases, twice: with a hooded girl beside it, and with a
 * strip of blue light where she stood. The book is put together once from its page outlines,
 * drawings and thumb, and both pictures use it unchanged. The scene function takes only what
 * differs, the figure or light at the back and the lamp that goes with it. Drawings on a page are
 * held inside that page's outline, so they may run past its edge without spilling onto the cover.
 */
import { darker } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { horn } from '../../kit/figure/demon';
import { bookcase } from '../../kit/library';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { signs } from '../../kit/signs';
import { bareTree } from '../../kit/trees';
import { handwriting } from '../../kit/words';
import { hoodedAri } from '../moc/ari_st';

// A book with horns. On the left page somebody has drawn a child, and left his eyes white.

const leather = '#7a2430';
/**
 * Also the colour of the child's eyes, which are printed over the inked head, so they look like
 * bare page. The page edges underneath are darkened from it.
 */
const paper = '#e9d5ab';
/**
 * One ink for the tree, the child, the wing and the writing. Depth comes from the opacity beside
 * it: 0.24 for the skin of the wing, 0.92 for its bones.
 */
const ink = '#4c2428';

/**
 * Starts at -30,-296 and ends at -20,372, exactly as rightPage does, so the two meet in the fold
 * without a gap. Move one of these points in both outlines or in neither. The same path also makes
 * the lower page edges, the shading and the limit for the drawings.
 */
const leftPage = cut('-30,-296! -160,-340 -380,-338 -560,-300! -590,-60 -606,360! -400,318 -180,322 -20,372!', 0.7);
const rightPage = cut('-30,-296! 120,-340 340,-336 520,-296! 548,-60 566,362! 380,318 160,320 -20,372!', 0.7);

/**
 * The wings go down first and thinner, at 0.62, so that body and head stand out against them in
 * full ink. The pupils sit at y -95 in eyes centred on -92, and those three units make him look
 * up.
 */
const child = group(
  // Folded into himself, his wings about him.
  print(
    cut('-6,-78! -44,-104 -78,-92! -74,-58 -90,-14! -62,-22 -44,2! -10,-6') +
      cut('12,-78! 48,-102 80,-86! 76,-54 88,-10! 60,-20 42,2! 10,-6'),
    ink,
    0.62,
  ),
  print(cut('-30,0! -38,-36 -18,-66 10,-68 36,-44 38,-10 30,0!'), ink),
  print(cut('-34,-74! -42,-104 -20,-126 12,-126 34,-104 30,-74! 14,-56 -18,-56', 0.9), ink),
  print(ribbon('-26,-112 -40,-128 -36,-148', '10 8 0') + ribbon('18,-116 32,-130 30,-150', '10 8 0'), ink),
  print(oval(-16, -92, 11, 12) + oval(12, -92, 11, 12), paper),
  print(oval(-16, -95, 3.4) + oval(12, -95, 3.4), ink),
);
/**
 * The child is enlarged by 1.5 here and the whole drawing is reduced to 0.68 on the page, so he
 * ends up at 1.02, nearly the size he is drawn at. His y of 8 sets him on the pen lines of the
 * ground.
 */
const drawing = group(
  print(bareTree(23, { x: 0, y: 0, height: 470, thick: 36, lean: 6, forks: 4 }), ink, 0.9),
  // Something still hangs in the boughs: a shawl.
  print(
    cut(
      '60,-318! 96,-330 122,-312! 130,-240 118,-170 128,-96! 112,-104 104,-90! 98,-104 84,-92! 92,-180 88,-250 74,-210 76,-160! 64,-168 54,-156! 56,-240',
      0.7,
    ),
    '#a03a3a',
    0.9,
  ),
  pen('M96-318Q112-220 104-110M70-310Q74-240 66-176', '#6a2028', 2.5, 0.7),
  pen('M-330 8Q-60-8 40 6T290 4M-250 24Q-20 14 170 24', ink, 4, 0.7),
  put({ x: -130, y: 8, scale: 1.5 }, child),
);

/**
 * The notches of the pale skin are pinned to the tips of the bones: 330,-20, then 262,60, 178,116
 * and 92,120. Shift a tip in one path and it has to shift in the other. The long bones spread from
 * the joint at 90,-130 and taper to 2.
 */
const wingBones = group(
  print(
    cut('0,40! 30,-50 90,-128! 230,-96 330,-20! 280,0 262,60! 216,44 178,116! 140,76 92,120! 70,70 0,40!', 0.9),
    ink,
    0.24,
  ),
  print(
    ribbon('0,40 34,-50 90,-130', '17 13 10') +
      ribbon('90,-130 220,-104 330,-20', '9 7 2') +
      ribbon('90,-130 200,-40 262,60', '9 6 2') +
      ribbon('90,-130 150,0 178,116', '9 6 2') +
      ribbon('90,-130 96,10 92,120', '8 5 2') +
      ribbon('90,-130 76,-160 84,-186', '9 7 0'),
    ink,
    0.92,
  ),
  pen('M0 40L-40 92M330-20L366-66M178 116L206 158M84-186L130-206', ink, 2, 0.7),
);

/**
 * The blue stain is drawn wider than the thumb, from -50 to 50, and this outline trims it. The
 * nail comes after the trimmed part, so the stain doesn't cover it.
 */
const thumb = cut('-34,150! -38,40 -28,-30 -30,-80 -18,-118 0,-126 18,-118 30,-80 30,-30 40,40 42,150!', 0.9);
/**
 * The horns come first so that the cover hides their roots. The cover isn't centred on 0, hence
 * the -16 in the brass corners: side -1 gives -600 and side 1 gives 568, close to the cover's own
 * corners at -600 and 562. Of the lower page edges, the one pushed down by 10 is laid before the
 * one at 5, so each shows as a thin rim under the next.
 */
const book = group(
  // The cover reaches out around the pages; its corners are horns.
  put({ x: -500, y: -316, stretch: -1, scale: 1.3, turn: 10 }, horn('#e0c89c')),
  put({ x: 456, y: -312, scale: 1.3, turn: -10 }, horn('#d8c096')),
  sheet(
    cut('-600,-338! -300,-356 -30,-318! 270,-356 562,-334! 612,400! 300,372 -20,412! -360,372 -654,398!', 0.5),
    leather,
    { lift: 34, edge: 0.6 },
  ),
  [-1, 1].map((side) => [
    sheet(cut(`${side * 584 - 16},-346! ${side * 584 - 16 - side * 92},-338! ${side * 590 - 16},-238!`), '#c8964e', {
      lift: 6,
      edge: 0.7,
    }),
    [0, 1, 2].map((i) =>
      sheet(
        ribbon(
          `${side * (602 + i * 8) - 18},${-130 + i * 150} ${side * (566 + i * 8) - 18},${-122 + i * 150} ${side * (516 + i * 8) - 18},${-100 + i * 150}`,
          '30 26 0',
        ),
        '#d8c096',
        { lift: 12, edge: 0.6 },
      ),
    ),
  ]),
  [10, 5].map((out) =>
    put(
      { y: out },
      sheet(leftPage, darker(paper, 0.2), { lift: 2 }),
      sheet(rightPage, darker(paper, 0.26), { lift: 2 }),
    ),
  ),
  sheet(leftPage, paper, { lift: 7, edge: 0.6 }),
  within(
    leftPage,
    print(leftPage, { colours: ['#3a141800', '#3a141800', '#3a141866'], from: [0, 0], to: [1, 0.1] }),
    put({ x: -270, y: -22, scale: 0.68 }, drawing),
    handwriting(4, -520, 54, 420, 7, ink, 26),
    print(cut('-560,-300! -470,-310 -500,-240 -540,-200 -586,-180!'), '#7a4a2a', 0.2),
  ),
  sheet(rightPage, paper, { lift: 7, edge: 0.6 }),
  within(
    rightPage,
    print(rightPage, { colours: ['#3a141877', '#3a141800', '#3a141818'], from: [0, 0], to: [0.9, 0.1] }),
    put({ x: 70, y: -92, scale: 0.86 }, wingBones),
    handwriting(12, 60, 56, 430, 7, ink, 26),
    [0, 1, 2].map((i) => put({ x: 462, y: -230 + i * 74, scale: 0.46 }, print(signs[[2, 6, 4][i]!]!, '#a03a3a', 0.8))),
    put(
      { x: -40, y: 330 },
      print(
        cut('330,-150! 352,-170 380,-160 384,-138 362,-126 340,-130') + oval(396, -112, 6) + oval(330, -112, 4),
        '#8a1f2c',
        0.8,
      ),
    ),
  ),
  // Her thumb, and what the brew has done to it.
  put(
    { x: -640, y: 120, turn: 76, scale: 1.1 },
    sheet(thumb, '#dfae8c', { lift: 16, edge: 0.5 }),
    within(
      thumb,
      print(cut('10,150! 18,20 10,-60 20,-130! 60,-130! 60,150!'), '#a8645a', 0.4),
      pen('M-22-20Q0-12 22-22M-20-8Q0 0 22-10', '#a8645a', 3, 0.6),
      print(cut('-50,-130! 50,-130! 50,-44! 20,-34 0,-46 -22,-32 -50,-46!'), '#3a5fb0', 0.55),
    ),
    sheet(cut('-17,-92! -12,-110 0,-116 12,-110 17,-92! 15,-68 0,-62 -15,-68'), '#b8c4dc', { lift: 2, edge: 0.8 }),
  ),
);

const shelves = () => {
  // Made anew on each call, so the rolls for one picture don't use up those of the other. Every
  // glow takes three rolls in turn, for across, down and size; a roll added in between would move
  // all the lights after it.
  const dice = new Dice(6);
  const covers = ['#6a2c3a', '#74502f', '#5f3a48', '#5a3858', '#8a6c36'] as const;
  // The cases are 350 wide and stand 370 apart, except the last, which starts at 1490 instead of
  // 1440. That leaves a gap from 1420 to 1490, and the strip of light in item_book_dspawn_noari,
  // from 1426 to 1490, fits into it.
  return group(
    print(rect(-20, -20, 1960, 1140), '#2c1830'),
    [-40, 330, 700, 1070, 1490].map((x, i) =>
      bookcase(80 + i, { x, y: -60, width: 350, height: 900 }, '#6a3c34', covers),
    ),
    Array.from({ length: 16 }, () => glow(dice.roll(40, 1300), dice.roll(20, 420), dice.roll(26, 60), '#ffcf8a', 0.5)),
  );
};

/**
 * The figure goes into the back with the shelves, so the book and the common lamp are laid over
 * it. The light that belongs to the figure comes after the shadow in the corner and before the
 * dust.
 */
const scene = (who: Pieces, light: Pieces) =>
  backdrop({
    dark: '#5a4460',
    back: [shelves(), who],
    stage: [
      put({ x: 730, y: 596, turn: -4, scale: 0.98 }, book),
      lamp(700, 260, 1100, '#ffe6c0', 1),
      fallOfLight(poly('-20,-20 260,-20 -20,420'), '#5a4460', 0.5),
      light,
      dust(3, 800, 330, 460, 60, '#ffe8c4'),
    ],
  });

/** The girl who recommends it. */
const ari = put(
  { x: 1510, y: 312, scale: 1.22 },
  sheet(cut('-110,260! -110,-40 0,-170 110,-40 120,260!'), '#2a1730', { lift: 2 }),
  hoodedAri({ smile: 0.2, gaze: [-0.6, 0.5], brows: [1, 3] }),
);

export const item_book_dspawn = scene(ari, lamp(1490, 300, 520, '#ffe0d0', 1));
/**
 * The strip is tied to the gap between the last two bookcases, and its glow at 1456 sits almost on
 * its middle, 1458. Move the cases and all three positions here have to follow.
 */
export const item_book_dspawn_noari = scene(
  [sheet(rect(1426, -20, 64, 1100), '#9ccbf4', { lift: 1, edge: 0 }), glow(1456, 330, 240, '#d4f0ff', 0.8, 620)],
  lamp(1480, 360, 700, '#a8dcff', 0.9),
);
