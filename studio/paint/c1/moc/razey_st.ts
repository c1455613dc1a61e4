/*
 * A seated portrait is built here from cut shapes. Chest, wings, irons and tear are each assembled
 * once as a constant around the figure's own origin, and the last call hands them to the portrait,
 * which also takes the head and its expression. One function draws a wing, and the second wing is
 * the same drawing in another tone, mirrored. Within a group, what is listed later lies over what
 * came earlier, so the order of the lists is part of the picture.
 */
import { mix } from '../../kit/colour';
import { cut, oval, ribbon } from '../../kit/cut';
import { portrait } from '../../kit/figure/figure';
import { chain } from '../../kit/figure/jewels';
import { grippingHand } from '../../kit/figure/hands';
import { lamp } from '../../kit/light';
import { crown, face, shade, skin } from '../../kit/people/raze_child';
import { type Piece, group, print, put, sheet, within } from '../../kit/sheet';

// Folded up in his own wings, like something that was put away wet.

const wet = '#8a3548';
/**
 * The struts take their colour from the membrane they cross, so two wings in different tones each
 * get bones to match.
 */
const bone = (tone: string) => mix(tone, '#f0a890', 0.26);

/** The left wing, wrapped around him: it hangs like a leaf in November. */
const wrap = (tone: string): Piece => {
  // This outline does two jobs: it is the sheet itself, and the bound that keeps shadow, veins and
  // bones on the wing. Some bones run on to y 820, past the wing's end at 800, and rely on that.
  const blade = cut(
    '-40,150! -80,60 -128,-6 -172,-30! -214,50 -236,190 -224,340 -176,500 -110,640 -30,800! 70,800! 78,640! 56,560! 70,500! 40,420! 34,360! 0,300 -30,240!',
  );
  return group(
    sheet(blade, tone, { lift: 15, edge: 0.6 }),
    within(
      blade,
      print(cut('-172,-30! -120,120 -30,330 60,560! 90,300! 0,0!'), '#1e0a1c', 0.28),
      print(ribbon('-190,40 -200,190 -170,360 -110,520', '0 26 22 0'), '#ffd0c0', 0.3),
      print(ribbon('-130,110 -100,260 -40,420', '0 18 0'), '#ffd0c0', 0.2),
      [
        '-172,-30 -206,160 -170,400 -80,640 0,820',
        '-172,-30 -160,160 -96,380 20,600',
        '-172,-30 -110,130 -40,290 50,430',
      ].map((line) => sheet(ribbon(line, '12 11 9 7 3'), bone(tone), { lift: 4 })),
    ),
    sheet(ribbon('-40,150 -84,56 -130,-4 -176,-34', '30 25 19 12'), bone(tone), { lift: 7 }),
    sheet(cut('-186,-30! -184,-66! -166,-36!'), '#e6cda6', { lift: 4 }),
  );
};

/**
 * The three ribs step down by 26, with their middles at 206, 232 and 258. Widths of 0 6 0 let each
 * run out at both ends.
 */
const chest = group(
  sheet(
    cut('-34,70! -40,108 -92,116 -138,150 -150,230 -120,420! 120,420! 154,230 142,150 96,116 44,108 38,70!'),
    mix(skin, shade, 0.2),
    {
      lift: 7,
    },
  ),
  print(cut('-30,96! 10,120 40,84! 44,108 96,116 142,150 154,230! 60,220 30,150'), shade, 0.6),
  // One could count his ribs.
  [0, 1, 2].map((i) =>
    print(ribbon(`-70,${196 + i * 26} -34,${206 + i * 26} -6,${200 + i * 26}`, '0 6 0'), shade, 0.7),
  ),
);
/**
 * The hand comes between the wings, so it lies on the first and under the second wherever they
 * meet. A stretch of -1 mirrors: the tip at -172,-30 lands near 178,14 before the small turn.
 */
const wings = group(
  put({ turn: 3 }, wrap(wet)),
  // A hand that holds it shut, no bigger than a child's.
  put({ x: -26, y: 214, turn: -6, scale: 0.62 }, grippingHand(mix(skin, '#f4945c', 0.42))),
  put({ stretch: -1, x: 6, y: 44, turn: -4 }, wrap('#6d2a40')),
);

/** They are fastened somewhere above him, on both sides. */
const irons = group(
  chain('-150,330 -196,180 -250,40 -330,-240', '#8a5a62', 17),
  chain('150,340 204,190 262,50 340,-240', '#7a4c58', 17),
  put({ x: 0, y: 112 }, sheet(cut('-52,-14! 0,2 52,-16! 56,14! 0,32 -56,16!', 0.7), '#6a4450', { lift: 8, edge: 0.8 })),
);

/**
 * Track first, then the drop, then its glint, each over the last.
 */
const tear = group(
  print(ribbon('34,22 38,36 36,50', '3 5 7'), '#bfe4ff', 0.55),
  print(cut('36,40! 46,60 43,71 36,75 29,71 27,60'), '#cfeaff'),
  print(oval(33, 62, 3, 5), '#ffffff'),
);

/**
 * Chest and wings are raised separately, by 44 and 40, while the irons stay where they were drawn.
 * Moving the body therefore means moving three things.
 */
export const razey_st = portrait(
  {
    at: [598, 282],
    scale: 1.04,
    tilt: 8,
    face,
    hair: { before: [tear, crown] },
    body: put({ y: -44 }, chest),
    before: [put({ y: -40 }, wings), irons, lamp(-300, -200, 1000, '#ffe0d0'), lamp(0, 0, 300, '#ffe8d0', 0.5)],
    dark: '#8a6a96',
  },
  { brows: [12, -9], eyes: 1.25, smile: -0.4, wide: 0.66, gaze: [0, -0.2] },
);
