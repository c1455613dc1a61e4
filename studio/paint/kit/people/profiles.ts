/*
 * Paints three heads in profile and gives the bare shapes of a fourth. The three painters work in
 * the same order: the outline in skin colour with a rim of light, then shine, lips and shadow
 * printed on it, then the eye, and the hair near the end, where it covers the back of the skull.
 * Coordinates are fixed around the lips at 0,0, so a head is moved by placing the finished piece
 * and not by changing its points. Only the last painter takes an expression; the other two have
 * their eyes shut for good.
 */
import { type Colour, darker, lighter, mix } from '../colour';
import { cut, oval, ribbon } from '../cut';
import { glow, rimmed } from '../light';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../sheet';
import { earring } from './ari';

/** Heads from the side, looking to the right, around the point where lips would meet: 560 high from chin to crown. */

const ink = '#35182c';

/**
 * The two colours are required, and the painters derive shine, shadow and strands from them.
 * Without a rim, Bright and Ari get '#ffe2c8' and Raze the deeper '#ffd0a0'.
 */
interface Light {
  /**
   * Lightened for the shine down brow and nose, by 0.4 to 0.5, and mixed with a dark tone for the
   * shadow under the jaw, so one new value recolours the whole face.
   */
  skin: Colour;
  /**
   * Colours the brows as well: Ari's and Raze's as it is, Bright's darkened by 0.35.
   */
  hair: Colour;
  /** The light before the face, seen along its edge. */
  rim?: Colour;
}

/**
 * The lines given to it here have one width for each point, with 0 at both ends, so that a strand
 * starts and ends in a tip. Add a point and a width has to be added with it.
 */
const lock = (line: string, widths: string, colour: string): Piece =>
  sheet(ribbon(line, widths), colour, { lift: 6, edge: 0.6 });

/**
 * The lips come forward to x 0, at y -8 and 6, while the nose goes on to x 7. Two heads set lip to
 * lip at 0 therefore overlap at the nose. The points from x -140 back are only a rough skull,
 * since the hair is laid over them.
 */
export const brightsOutline = cut(
  '-120,-262 -74,-236 -50,-196 -45,-152 -51,-126 -38,-96 -10,-62 7,-46 2,-33 -22,-27! -12,-17 0,-8 0,6 -6,20 -24,28! -20,42 -23,62 -44,78 -84,72 -140,44! -190,60 -260,60 -330,-20 -320,-180 -230,-270',
  0.9,
);

/** Bright, her eye shut. */
export const brightsProfile = ({ skin, hair, rim = '#ffe2c8' }: Light): Piece =>
  group(
    rimmed(rim, { x: 5, y: -3 }, sheet(brightsOutline, skin, { lift: 12, edge: 0.9 })),
    // What shines is before her, from her brow to the tip of her nose.
    print(
      cut(
        '-92,-226! -74,-222 -54,-190 -50,-152 -55,-126 -42,-94 -14,-62 2,-48! -22,-50 -50,-76 -74,-112 -76,-170',
        0.9,
      ),
      lighter(skin, 0.42),
      0.7,
    ),
    // Her lips lie against another's and leave no light between them.
    print(cut('-20,-22! -9,-17 4,-13 8,-5 8,7 3,17 -6,21 -20,22! -32,8 -36,0! -30,-9', 0.9), '#a04c58'),
    pen('M-40 2Q-20-4 4-1', ink, 3.2, 0.75),
    pen('M6-13Q11-2 8 9Q6 16 0 20', ink, 2.6, 0.6),
    print(cut('-23,62! -44,78 -84,72 -140,44! -150,10! -110,48 -70,58', 0.9), mix(skin, ink, 0.5), 0.6),
    glow(-96, -30, 62, '#e0605c', 0.4),
    pen('M-134-118Q-108-96-74-112', ink, 7),
    pen('M-124-109l-9 13M-106-103l-5 15M-88-105l0 14', ink, 4),
    pen('M-140-156Q-104-176-68-160', darker(hair, 0.35), 8),
    sheet(
      cut(
        '-90,-262! -136,-226 -164,-160 -166,-80 -190,-10 -196,70 -236,150 -240,260! -290,220 -340,300! -380,190 -420,170! -404,40 -416,-80 -380,-210 -296,-300 -180,-318!',
        0.9,
      ),
      hair,
      { lift: 14, edge: 0.8 },
    ),
    lock('-92,-276 -176,-232 -216,-130 -232,-10 -256,130', '0 40 48 36 0', lighter(hair, 0.2)),
    lock('-120,-296 -260,-242 -316,-110 -326,40 -350,220', '0 46 54 40 0', darker(hair, 0.2)),
    lock('-150,-306 -300,-266 -370,-130 -372,0 -396,120', '0 34 40 30 0', lighter(hair, 0.08)),
    lock('-132,-232 -176,-150 -180,-60 -206,20', '0 20 20 0', lighter(hair, 0.42)),
  );

/** Brash, and what hangs round his face. */
export const brashsOutline = cut(
  '-120,-276 -70,-246 -46,-204 -34,-162 -44,-138 -30,-108 -2,-78 10,-50 0,-36 -22,-30! -10,-18 2,-6 2,8 -6,24 -24,32! -8,52 -10,80 -36,102 -90,98 -158,62! -200,70 -270,60 -340,-20 -330,-190 -240,-290',
  0.9,
);
/**
 * Drawn in the same coordinates as brashsOutline, so the two need the same placing and scale. Its
 * front edge starts at -76,-262, just behind the forehead at -70,-246, and leaves the face free.
 * Colour and layering are up to whoever draws him.
 */
export const brashsHair = cut(
  '-76,-262! -130,-230 -156,-176 -154,-110 -176,-50 -174,30 -200,120! -236,90 -262,180! -310,130 -350,200! -392,110 -420,60! -408,-60 -396,-170 -340,-272 -230,-326 -140,-316!',
  0.9,
);

/**
 * A shorter nose than the others, to x 2, and a chin that ends at y 72. The lips still stop at x
 * 0, which keeps her in step with the other heads.
 */
const arisOutline = cut(
  '-122,-250 -78,-228 -54,-190 -48,-150 -54,-122 -42,-96 -18,-66 -2,-54! 2,-44 -6,-34 -22,-28! -10,-18 0,-8 0,6 -6,18 -22,26! -20,40 -28,58 -52,72 -90,62 -146,30! -190,50 -260,50 -320,-20 -310,-170 -226,-258',
  0.9,
);

/** Ari, her hood down, her eye shut and laughing. One star hangs from the ear that we see. */
export const arisProfile = ({ skin, hair, rim = '#ffe2c8' }: Light): Piece =>
  group(
    // What is long on the far side shows below her chin.
    rimmed(rim, { x: 5, y: -3 }, sheet(arisOutline, skin, { lift: 12, edge: 0.9 })),
    print(
      cut(
        '-96,-218! -78,-214 -58,-184 -54,-150 -58,-122 -46,-94 -20,-62 -6,-50! -26,-50 -54,-76 -78,-112 -80,-170',
        0.9,
      ),
      lighter(skin, 0.5),
      0.7,
    ),
    print(cut('-18,-22! -8,-17 4,-12 8,-5 8,7 3,16 -6,20 -18,21! -34,6 -46,-10! -30,-10', 0.9), '#b85c66'),
    pen('M-52-12Q-26 2 4-1', ink, 3.2, 0.75),
    print(cut('-28,56! -52,72 -90,62 -146,30! -150,4! -112,38 -70,50', 0.9), mix(skin, ink, 0.5), 0.6),
    glow(-104, -34, 66, '#f0707a', 0.6),
    // A laughing eye bends upwards.
    pen('M-142-98Q-112-126-76-104', ink, 8),
    pen('M-140-100l-14 4M-130-108l-12-4', ink, 4),
    pen('M-148-160Q-112-184-72-164', hair, 7),
    sheet(cut('-186,-120! -160,-132 -142,-110 -150,-72 -170,-44 -186,-50!', 0.8), mix(skin, ink, 0.14), { lift: 5 }),
    print(cut('-176,-104! -160,-112 -154,-96 -164,-68!', 0.8), mix(skin, ink, 0.45), 0.8),
    sheet(
      cut(
        '-84,-262! -118,-214 -140,-150 -176,-128 -186,-60 -180,20! -220,40 -230,110! -280,60 -320,90! -372,10 -396,-90 -366,-214 -280,-296 -170,-306!',
        0.9,
      ),
      hair,
      { lift: 14, edge: 0.8 },
    ),
    lock('-88,-270 -160,-214 -196,-140 -206,-60 -226,70', '0 40 44 32 0', lighter(hair, 0.14)),
    lock('-120,-290 -250,-236 -300,-120 -296,-10 -300,60', '0 44 50 34 0', lighter(hair, 0.07)),
    lock('-80,-262 -100,-210 -96,-160 -112,-110', '0 26 22 0', lighter(hair, 0.1)),
    lock('-100,-272 -160,-230 -190,-176', '0 12 0', lighter(hair, 0.34)),
    put({ x: -166, y: -46, scale: 1.5 }, earring),
  );

/**
 * The heaviest of the four: the nose reaches x 16, the lips x 2 and the chin y 110. The jaw shadow
 * in razesProfile follows the points from -30,110 to -156,70, so a new jaw needs a new shadow.
 */
const razesOutline = cut(
  '-124,-274 -76,-248 -50,-206 -38,-166! -46,-142 -26,-108 2,-74 16,-44! 12,-34 -2,-30 -24,-28! -10,-18 2,-6 2,8 -6,22 -26,30! -6,50 -2,84 -30,110 -82,104 -156,70! -200,80 -270,70 -340,-20 -330,-190 -240,-290',
  0.7,
);

/**
 * Each field moves its own part. open lifts the upper lid and the shade above it but leaves the
 * lower lid where it is, and brow doesn't follow open, so a startled look has to raise both.
 */
interface Eye {
  /** 1 is open, 1.3 wide. */
  open: number;
  /** How wide the slit is: 4. */
  slit: number;
  /** How far the brow rises. */
  brow: number;
}

/** Raze, his eye open. */
export function razesProfile({ skin, hair, rim = '#ffd0a0' }: Light, { open, slit, brow }: Eye, lips?: Pieces): Piece {
  // Mixed once, for the jaw, the nostril and the inside of the ear. The gold is for the ring in
  // his ear and the two on his horn.
  const [shade, gold] = [mix(skin, '#3a1024', 0.5), '#e0aa50'];
  // The lid's two upper points rise by 12 and 16 for each 1 of open: at 1 they lie at y -124 and
  // -128, at 1.3 at -127.6 and -132.8. The shape is painted as the eyeball and then used as the
  // frame for iris and slit, so the iris, whose top is at -131, is cut off by the lid at 1.
  const ball = cut(
    `-134,-100! -116,${-112 - 12 * open} -84,${-112 - 16 * open} -64,-112! -70,-98 -90,-88 -116,-90`,
    0.9,
  );
  // Order matters here. Given lips replace the three default strokes, and an empty list leaves him
  // without any. The ear goes under the hair, the horn over it because its root at -150,-270
  // stands in the hair, and the rings last. The second ring is the first moved back and up along
  // the horn: its first point goes from -206,-352 to -246,-372. With brow at 10, the brow's middle
  // rises by 10, its front end by 9 and its back end by 4.
  return group(
    rimmed(rim, { x: 5, y: -3 }, sheet(razesOutline, skin, { lift: 12, edge: 0.9 })),
    print(cut('-150,-50! -112,-30 -80,-16 -64,10 -70,46 -92,76 -134,80! -176,70! -190,-40!', 0.7), shade, 0.45),
    print(cut('-8,84! -30,110 -82,104 -156,70! -166,0! -120,54 -66,72', 0.9), shade, 0.8),
    print(
      cut(
        '-104,-244! -70,-240 -52,-204 -42,-166! -50,-142 -32,-108 -4,-74 10,-46! -18,-50 -40,-74 -62,-120 -84,-160!',
        0.7,
      ),
      lighter(skin, 0.4),
      0.7,
    ),
    print(cut('-46,-80! -90,-84 -150,-62! -108,-44 -72,-24 -40,-42!', 0.8), lighter(skin, 0.35), 0.5),
    pen('M-20-38Q-36-40-34-56', shade, 4.5, 0.9),
    lips ?? [
      print(cut('-16,-22! -2,-12 2,0! -24,1 -42,4! -30,-10', 0.9), '#863c3c'),
      print(cut('2,0! 2,10 -6,20 -20,23! -34,16 -42,4! -24,1', 0.9), '#a04a40'),
      pen('M-46 5Q-26-1 0 0', ink, 3, 0.7),
    ],
    print(ribbon(`-150,-96 -116,${-120 - 14 * open} -60,${-118 - 8 * open}`, '4 26 10'), '#5a2434', 0.7),
    print(ball, '#f7dfb4'),
    within(
      ball,
      print(oval(-82, -112, 14, 19), '#8e1a1c'),
      print(oval(-81, -112, 11, 16), '#f0a02a'),
      print(oval(-80, -112, slit, 15), '#1a0612'),
      print(oval(-85, -121, 3.5, 4), '#fff6e6'),
    ),
    pen(`M-140-97Q-112${-126 - 14 * open} -62-114`, ink, 8),
    pen('M-134-98Q-100-80-70-98', ink, 3.5, 0.8),
    print(ribbon(`-156,${-138 - brow * 0.4} -104,${-156 - brow} -48,${-140 - brow * 0.9}`, '3 17 14'), hair),
    // Ear, horn, and what he has done with his hair.
    sheet(cut('-176,-70! -160,-128 -178,-170 -238,-226! -226,-160 -214,-90 -190,-46!', 0.7), mix(skin, ink, 0.12), {
      lift: 8,
    }),
    print(cut('-182,-84! -172,-126 -186,-160 -220,-200! -212,-150 -202,-96!', 0.7), shade, 0.7),
    pen('M-190-52Q-206-22-190-14Q-172-22-180-54', gold, 6),
    sheet(
      cut(
        '-84,-270! -136,-230 -164,-180! -186,-170 -236,-226! -226,-160 -210,-70 -196,-40 -210,60 -236,170 -230,300! -290,240 -340,340! -390,200 -440,210! -410,60 -418,-80 -386,-212 -300,-306 -176,-326!',
        0.9,
      ),
      hair,
      { lift: 14, edge: 0.8 },
    ),
    lock('-90,-282 -190,-250 -262,-170 -262,-20 -290,170', '0 36 46 36 0', lighter(hair, 0.14)),
    lock('-130,-304 -280,-250 -340,-110 -336,50 -370,230', '0 44 50 38 0', lighter(hair, 0.07)),
    lock('-104,-284 -210,-262 -284,-170 -290,-60', '0 10 12 0', lighter(hair, 0.36)),
    sheet(ribbon('-150,-270 -196,-330 -270,-372 -350,-366 -398,-316 -404,-262', '64 58 46 34 20 0'), '#ecd8ae', {
      lift: 10,
      edge: 0.7,
    }),
    print(ribbon('-174,-262 -216,-310 -276,-342 -346,-338 -386,-300', '24 22 18 12 0'), '#8a5a5a', 0.6),
    [0, 1].map((i) =>
      sheet(
        ribbon(
          `${-206 - i * 40},${-352 - i * 20} ${-196 - i * 30},${-318 - i * 18} ${-170 - i * 26},${-294 - i * 22}`,
          '12 13 12',
        ),
        gold,
        { lift: 4, edge: 0.9 },
      ),
    ),
  );
}
