/*
 * Draws the nightmare forest as three backdrops, one with the weeping and the lying figure and two
 * with a fire among the trees. The figures are built once as constants around an origin of their
 * own, and put then shifts, scales or mirrors them into place. The scenes all go through wood, and
 * whether it is given burning pieces decides whether the figures are drawn, where some trees stand
 * and how strong the lamp is. The arrays run from far to near, so a later sheet covers an earlier
 * one. The backdrops are built as the module loads, so whatever they use has to be declared above
 * them.
 */
import { mix } from '../../kit/colour';
import { blaze, embers, flame } from '../../kit/blaze';
import { cut, oval, ribbon } from '../../kit/cut';
import { face } from '../../kit/figure/face';
import { skull } from '../../kit/demons';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { brightsProfile } from '../../kit/people/profiles';
import { crown, face as features } from '../../kit/people/raze_child';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';

/**
 * The three widths belong to the three points each caller passes, from knuckle to tip. The tip
 * keeps 70 per cent of the width: the default 9 gives about 9, 9 and 6.3, and the little finger's
 * 8 gives 8, 8 and 5.6. What comes back is a path and not yet a sheet, so callers add several
 * together and cut them as one piece, with one colour and one lift. That way no shadow falls
 * between one finger and the next.
 */
const finger = (points: string, width = 9) => ribbon(points, `${width} ${width} ${width * 0.7}`);
/** Half of her, mirrored for the other: an arm with its elbow out, and a hand that covers half her face. */
const grief = (side: number, sleeve: string, skin: string) =>
  put(
    { stretch: side },
    sheet(ribbon('34,-196 76,-150 84,-112 50,-150 28,-186', '34 36 32 24 18'), sleeve, { lift: 6, edge: 0.8 }),
    put(
      { x: -8 },
      sheet(cut('14,-184! 36,-186! 40,-214 33,-232! 4,-232! 3,-206', 0.8), skin, { lift: 5, edge: 0.8 }),
      sheet(
        finger('9,-226 8,-250 10,-268') +
          finger('18,-226 18,-254 19,-276') +
          finger('27,-226 28,-252 28,-272') +
          finger('35,-224 38,-246 37,-262', 8),
        skin,
        { lift: 4, edge: 0.9 },
      ),
    ),
  );
/** She weeps into her hands, 310 high on 0, and her dress ends where the mist begins. */
const weeping = group(
  glow(0, -170, 230, '#ffd8d0', 0.55),
  sheet(cut('-50,-236! -66,-190 -62,-140 -74,-84! -30,-120 30,-120 70,-90! 62,-140 66,-190 50,-236!', 0.9), '#74305a', {
    lift: 6,
    edge: 0.5,
  }),
  print(cut('-56,-204! -66,-172 -50,-130 -62,-60 -104,24! 104,24! 62,-60 50,-130 66,-172 56,-204! 0,-216', 0.9), {
    colours: ['#fff0e4', '#f8cfc6', '#f0a8a800'],
  }),
  print(ribbon('-24,-150 -34,-80 -54,0', '0 12 6') + ribbon('16,-140 20,-70 40,0', '0 12 6'), '#b8687c', 0.45),
  put(
    { y: 6, turn: 5 },
    // Her hair is up, as hers always was.
    sheet(cut('-24,-300! -34,-326 -14,-346 12,-346 32,-328 24,-300!', 0.95), '#74305a', { lift: 5, edge: 0.8 }),
    sheet(cut('0,-304 36,-290 50,-256 44,-214 24,-192 -24,-192 -44,-214 -50,-256 -36,-290', 0.95), '#8c3f60', {
      lift: 6,
      edge: 0.8,
    }),
    print(cut('-34,-262! -20,-282 0,-286 20,-282 34,-262! 34,-220 0,-196 -34,-220', 0.9), '#b8687c'),
    grief(-1, '#fff0e4', '#ffe2d2'),
    grief(1, '#eecac4', '#f2c4b4'),
    sheet(cut('2,-306! -40,-300 -60,-250 -52,-190 -66,-150! -40,-186 -38,-240 -22,-274!', 0.95), '#8c3f60', {
      lift: 6,
      edge: 0.8,
    }),
    sheet(cut('0,-306! 42,-298 60,-250 52,-190 64,-144! 40,-186 40,-240 24,-272!', 0.95), '#74305a', {
      lift: 6,
      edge: 0.6,
    }),
  ),
);

/**
 * The hand and its fingers take this colour whole, while the forearm behind them takes it mixed
 * into a skin tone with 0.45, so the stain weakens towards the elbow. The dress and its sleeve
 * have blues of their own, '#3c66b8' and '#4a76c8'. Whoever changes the dress has to change this
 * as well, or the hand no longer looks stained by it.
 */
const dye = '#4f78c4';
/** Whom she weeps for: a girl on her back, 620 long on 0, in a blue dress that has dyed her hands. */
const lying = group(
  print(oval(0, 6, 340, 22), '#2c0e2c', 0.5),
  // Her hair has run down from where her head lies.
  sheet(cut('120,-70! 170,-92 214,-70 226,-30 262,-6 300,16! 230,14 200,26! 150,12 110,18!', 0.9), '#a62c20', {
    lift: 6,
    edge: 0.6,
  }),
  sheet(ribbon('-230,-14 -290,-12', '22 17') + cut('-284,-4! -286,-42 -300,-48 -308,-30 -304,0!', 0.8), '#f0cdb8', {
    lift: 6,
    edge: 0.8,
  }),
  sheet(
    cut(
      '-262,8! -250,-24 -214,-54 -168,-108! -146,-108 -110,-62 -60,-52 0,-56 50,-80 92,-70 112,-40 108,0! -60,10',
      0.8,
    ),
    '#3c66b8',
    { lift: 12, edge: 0.9 },
  ),
  print(
    ribbon('-156,-100 -180,-50 -210,2', '0 13 8') +
      ribbon('-146,-98 -130,-50 -140,4', '0 15 8') +
      ribbon('-60,-48 -80,-20 -84,4', '0 11 6') +
      ribbon('40,-74 30,-40 0,-10', '0 12 0'),
    '#203a7c',
    0.7,
  ),
  // Her face to the sky.
  pen('M92 -56Q104 -38 100 -14', '#f0d0c0', 34),
  put(
    { x: 142, y: -84, turn: 84 },
    put({ stretch: -1, scale: 0.29 }, brightsProfile({ skin: '#f2d2c0', hair: '#b83a22' })),
  ),
  pen('M101 -62Q111 -44 106 -18', '#3a1020', 6),
  // One arm lies as somebody has let it go.
  sheet(ribbon('76,-36 126,-4 190,4', '40 34 28'), '#4a76c8', { lift: 9, edge: 0.9 }),
  sheet(ribbon('184,4 232,-4 262,-10', '18 16 15'), mix('#f6d8c4', dye, 0.45), { lift: 6, edge: 0.8 }),
  sheet(
    cut('252,-20! 284,-28 304,-18 302,0 270,2 252,-2!', 0.8) +
      finger('296,-20 318,-34 334,-32', 9) +
      finger('300,-14 328,-22 344,-16', 9) +
      finger('300,-6 326,-9 340,-2', 9) +
      finger('274,-22 284,-42 296,-46', 9),
    dye,
    { lift: 7, edge: 1 },
  ),
);

/** The wood of her nightmares, and what burns in it. */
const wood = (burning?: Pieces) =>
  backdrop({
    dark: burning ? '#5c3e6c' : '#8a6a94',
    back: [
      print('M0 0h1920v1080h-1920Z', { colours: ['#2b1436', '#5d2450', '#a8455f', '#d9776a', '#8d3f5c'] }),
      glow(1290, 330, 900, '#ffb07a', 0.7),
      print(oval(1290, 330, 118), '#ffe9cf'),
      sheet(ground(3, 610, 26), '#a54c63', { lift: 6 }),
      sheet(
        [0, 1, 2, 3, 4, 5, 6]
          .map((i) => bareTree(40 + i, { x: 90 + i * 290, y: 640, height: 420, thick: 15, spread: 0.8 }))
          .join(''),
        '#9a4661',
        { lift: 5 },
      ),
      mist(640, 120, '#e08a7c', 0.55),
    ],
    stage: [
      lamp(1290, 330, 1500, '#ffd9b8', burning ? 0.3 : 1),
      sheet(ground(5, 690, 26), '#6f2f50', { lift: 12 }),
      sheet(
        [[170, 1], ...(burning ? [[560, 2]] : []), [980, 3], [1500, 4], [1830, 5]]
          .map(([x, i]) => bareTree(60 + i, { x: x, y: 720, height: 640, thick: 34, spread: 0.9 }))
          .join(''),
        '#5b2547',
        { lift: 14 },
      ),
      // She is always somewhere else.
      !burning && [put({ x: 1560, y: 590, scale: 0.42 }, weeping), put({ x: 1090, y: 606, scale: 0.6 }, weeping)],
      mist(700, 90, '#b75a6d', 0.5),
      !burning && [
        put({ x: 590, y: 640, scale: 1.42 }, weeping),
        sheet(cut('-20,606! 200,594 460,594 720,600 900,616 1060,650! 1060,760! -20,760!', 0.9), '#4c1f44', {
          lift: 14,
          edge: 0.8,
        }),
        put({ x: 396, y: 600, scale: 1.02 }, lying),
      ],
      mist(745, 110, '#b75a6d', 0.5),
      burning,
      sheet(ground(6, 800, 26), '#3f1b3b', { lift: 18 }),
      sheet(
        [
          [burning ? 330 : -90, 1],
          [burning ? 1190 : 1330, 2],
          [1760, 3],
        ]
          .map(([x, i]) => bareTree(80 + i, { x: x, y: 830, height: 900, thick: 58 }))
          .join(''),
        '#2f1431',
        { lift: 24 },
      ),
      mist(880, 90, '#7a3558', 0.45),
      sheet(ground(9, 940, 30), '#1c0c22', { lift: 26 }),
      dust(4, 1200, 500, 600, 90, '#ffe0c0'),
    ],
    front: [print(bareTree(104, { x: 40, y: 1120, height: 1500, thick: 130, lean: 5 }), '#120818')],
  });

/** The recurring nightmare: dead trees, a moon too close, and somebody weeping between them. */
export const dream_trees = wood();

/** Orchid's boy, and a fire that will not let go of him. His tears are paper, too. */
const child = group(
  face(features, { brows: [15, -10], eyes: 1.3, smile: -0.25, open: 0.22, wide: 0.66, gaze: [0.1, 0] }),
  // Lit from below, as one is who stands in a fire.
  print(cut('-78,30! -70,56 -52,76 -24,95 6,96 36,76 62,46! 40,66 8,85 -22,84 -48,66 -66,44', 0.9), '#ffb45a', 0.75),
  [-62, 40].map((x) =>
    sheet(cut(`${x},18! ${x + 9},40 ${x + 4},50 ${x - 5},50 ${x - 9},40`, 0.9), '#ffe9b0', { lift: 3, edge: 0.8 }),
  ),
  crown,
);
/**
 * Joins a whole line of flames into one path, so they share one sheet, one colour and one lift.
 * Each entry is x, width, height and lean, and the first and last pass through unchanged. The
 * width shrinks to 0.8 and the height grows to 1.08, so [-236, 110, 290, 60] is drawn 88 wide and
 * about 313 high. Callers lay the tallest row first and shorter, paler ones after it, so the tips
 * behind still show above those in front.
 */
const row = (colour: string, lift: number, list: readonly (readonly [number, number, number, number])[]) =>
  sheet(list.map(([x, wide, high, lean]) => flame(x, wide * 0.8, high * 1.08, lean)).join(''), colour, { lift });

/**
 * Handing pieces to wood leaves out the weeping and lying figures, dims the lamp from 1 to 0.3,
 * adds a tree at 560 and moves two of the near trees, from -90 to 330 and from 1330 to 1190. The
 * fire's origin at 806 lies just below the 800 of the ground sheet that is drawn after it, so its
 * foot is tucked in. The child comes after the blaze but before both rows, so the flames close
 * over his lower part and leave his face free.
 */
export const dream_trees_r1 = wood(
  put(
    { x: 900, y: 806 },
    blaze(4, 640, 620),
    embers(6, 0, -260, 520, 480),
    put({ x: -4, y: -352, scale: 1.36, turn: -6 }, child),
    row('#f5862a', 8, [
      [-236, 110, 290, 60],
      [-140, 120, 206, -24],
      [-20, 130, 160, 30],
      [110, 130, 190, 30],
      [216, 110, 300, -50],
    ]),
    row('#ffc654', 6, [
      [-190, 100, 150, 24],
      [-74, 110, 110, -16],
      [50, 110, 104, 20],
      [170, 100, 160, -20],
    ]),
  ),
);

/** What one sees first: something large that looks past her. */
const shape = group(
  sheet(cut('-70,40! -150,60 -230,150 -260,300! 260,300! 236,150 160,60 74,36!', 0.9), '#2c0818', {
    lift: 12,
    edge: 0.5,
  }),
  put({ y: -60, scale: 2.9 }, skull('#3a0c1c', '#ffc04a')),
  print(cut('-58,60! -40,128 0,150 42,128 62,60! 40,100 0,116 -38,100', 0.9), '#ff8a3a', 0.6),
);

/**
 * Everything here is scaled by 0.9 about (930, 800), so the skull, 60 above the shape's origin and
 * 330 above the fire's, ends up at 800 - 297 = 503. The shape reaches 30 below the fire's origin,
 * where the rows and the ground cover its straight lower end. In the first row the heights fall
 * from 380 at the left to 120 near the middle and climb to 370 at the right. That hollow keeps the
 * skull in view, so taller flames in the middle would hide it.
 */
export const dream_trees_r2 = wood(
  put(
    { x: 930, y: 800, scale: 0.9 },
    blaze(9, 980, 760),
    embers(3, 0, -300, 860, 520, 90),
    put({ y: -270 }, shape),
    row('#d2431f', 9, [
      [-330, 150, 380, 70],
      [-216, 140, 250, -30],
      [-96, 140, 150, 20],
      [30, 150, 120, -20],
      [150, 140, 170, 40],
      [270, 140, 270, -40],
      [360, 130, 370, -80],
    ]),
    row('#f5862a', 7, [
      [-280, 130, 210, 40],
      [-160, 130, 130, -20],
      [-30, 140, 96, 20],
      [100, 130, 104, 20],
      [220, 130, 170, -30],
      [320, 110, 230, -50],
    ]),
    row('#ffc654', 5, [
      [-220, 120, 110, 20],
      [-90, 130, 76, -14],
      [50, 130, 70, 16],
      [190, 120, 104, -20],
    ]),
  ),
);
