/*
 * Draws one horned, winged man reaching out a hand, as a single portrait. Bare skin is modelled in
 * a fixed way: an outline is cut once, laid down as a sheet, and then used again to confine the
 * darker and lighter planes printed on it. The portrait stacks wings, back hair, body and drape,
 * head, front hair, and finally the arm, the necklace and four lamps.
 */
import { hand } from '../../kit/figure/arm';
import { darker, lighter, mix } from '../../kit/colour';
import { cut, ribbon } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import { horn, wing } from '../../kit/figure/demon';
import { neck, portrait } from '../../kit/figure/figure';
import { amulet, chain } from '../../kit/figure/jewels';
import { lamp } from '../../kit/light';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';

// He holds out a hand to whoever is small enough to need one. The chain that kept it from doing so is broken.

const skin = '#b8694a';
/**
 * The planes that turn from the light, on torso and arm alike, and mixed a little into the
 * forearm.
 */
const shade = '#843f3a';
/**
 * For the deepest planes, and mixed into the skin for the ears: 0.2 on the lit side, 0.5 on the
 * other.
 */
const deep = '#5a2434';
/**
 * Also given to the face as the brow colour, so hair and brows change together.
 */
const hair = '#1f1420';
const red = '#9c1f2a';
/**
 * Shared by the cuff and the chain, so that they look like one piece of metal.
 */
const iron = '#9a8a86';

/**
 * The two wings are close to mirror images, with stretch -1.06 against 1.04 and turns of 8 and -6,
 * but not exact ones. Their roots share y 236, behind the shoulders, and need the body in front to
 * cover them.
 */
const wings = group(
  put({ x: -70, y: 236, stretch: -1.06, turn: 8 }, wing('#7a2630', 0.05)),
  put({ x: 86, y: 236, stretch: 1.04, turn: -6 }, wing('#5f1c2c', 0.2)),
);
/**
 * Lies behind the head and spreads to x 232 and down to y 330, far past the face, so it frames
 * neck and shoulders as well. The strands start and end at width 0, which keeps them from showing
 * blunt ends.
 */
const mane = group(
  sheet(
    cut(
      '-88,-30 -84,-100 -20,-150 56,-140 100,-80 112,10 128,110 178,200 232,246! 176,246 196,308! 126,272 60,240 -60,240 -96,330! -124,268 -182,262! -138,210 -118,110 -98,30',
    ),
    hair,
    { lift: 10 },
  ),
  sheet(ribbon('-84,-20 -106,80 -118,170 -168,246', '0 34 30 0'), '#3a2434', { lift: 5 }),
  sheet(ribbon('-78,40 -96,150 -92,230 -104,312', '0 22 24 0'), '#2c1a29', { lift: 5 }),
  sheet(ribbon('92,-20 114,80 132,170 212,240', '0 34 30 0'), '#33202f', { lift: 5 }),
  sheet(ribbon('84,40 104,140 122,220 180,296', '0 22 24 0'), '#281724', { lift: 5 }),
);
/**
 * Horns and ears come before the hair, so that the hair covers their roots. The two halves overlap
 * between x -26 and 4 to close the parting, and the last strand falls across the forehead from y
 * -118 to -14.
 */
const fringe = group(
  put({ x: -46, y: -92, stretch: -1, turn: -34, scale: 0.98 }, horn('#e2cda0')),
  put({ x: 56, y: -92, turn: 32, scale: 0.98 }, horn('#c4a67c')),
  sheet(cut('-70,-14! -92,-22 -128,-44! -112,4 -86,30 -68,30!'), mix(skin, deep, 0.2), { lift: 6 }),
  sheet(cut('74,-14! 96,-22 134,-40! 116,8 90,32 72,30!'), mix(skin, deep, 0.5), { lift: 6 }),
  sheet(cut('-22,-118! -40,-84 -62,-58 -72,-14! -92,-16 -98,-60 -80,-112 -20,-148 4,-140!'), hair, { lift: 8 }),
  sheet(cut('-26,-116! 16,-92 56,-70 74,-14! 98,-16 104,-50 92,-104 44,-142 -16,-146!'), '#281924', { lift: 8 }),
  sheet(ribbon('-22,-130 -62,-96 -84,-50 -88,-10', '0 22 20 0'), '#412a3a', { lift: 4 }),
  sheet(ribbon('-20,-130 40,-106 82,-60 92,-6', '0 24 22 0'), '#3a2634', { lift: 4 }),
  sheet(ribbon('-70,16 -92,80 -86,140 -110,196', '0 20 16 0'), hair, { lift: 7 }),
  sheet(ribbon('76,14 98,84 96,150 128,214', '0 22 18 0'), '#281924', { lift: 7 }),
  sheet(ribbon('-18,-118 -2,-78 -22,-40 -12,-14', '0 15 11 0'), hair, { lift: 6 }),
);

/**
 * Kept under a name because it serves twice, as the sheet of skin and as the boundary for its
 * shading. The right side is a plain vertical edge at x 240; the drape covers it, reaching x 292
 * at y 470.
 */
const torso = cut(
  '-56,134! -128,172 -204,206 -204,300! -172,372 -154,450 -146,540 -160,700! 240,700! 240,230 150,180 62,134!',
);
/**
 * Planes may run over the outline, since within cuts them off: the flank goes out to x -180 at y
 * 500, where the torso ends near -150. Dark planes come first and light ones after. The collarbone
 * is a pale line with a dark one 10 to 12 units below it, which makes it stand out as a ridge.
 */
const chest = group(
  sheet(torso, skin, { lift: 8 }),
  within(
    torso,
    // breast, ribs and belly, as planes that turn away from the light
    print(
      cut('-190,318! -120,356 -50,352 4,322! 10,300 60,344 120,350! 120,400 60,380 8,366! -50,392 -130,392!'),
      shade,
    ),
    print(cut('4,210! 16,260 10,330! 14,440 4,560 10,700! 44,700! 34,520 40,400 60,300 40,230!', 0.7), shade, 0.75),
    print(cut('-176,376! -146,400 -126,470 -124,580 -140,700! -180,700! -180,500!'), shade, 0.6),
    print(
      cut('-118,410! -70,424 -22,410! -66,440! -108,436!') + cut('-114,470! -66,486 -18,474! -62,500! -106,496!'),
      shade,
      0.7,
    ),
    print(cut('60,170! 140,190 240,240! 240,700! 90,700! 80,520 110,360 96,240!'), deep, 0.5),
    // and those that meet it
    print(cut('-176,228! -110,214 -50,226 -10,244! -16,290 -70,316 -140,306! -176,280!'), lighter(skin, 0.2), 0.55),
    print(cut('-96,398! -50,404 -14,392! -18,408 -60,418 -98,412!'), lighter(skin, 0.2), 0.35),
    print(ribbon('-170,206 -90,198 -28,210', '0 9 0'), lighter(skin, 0.35), 0.6),
    print(ribbon('-166,216 -90,210 -26,222', '0 8 0'), deep, 0.5),
  ),
  neck(skin, 206, 1.34),
);

/**
 * Begins at x -146, well inside the torso, whose edge is at -204, so the shoulder shows no gap.
 */
const upperArm = cut(
  '-146,214! -176,198 -216,204 -252,238 -274,300 -278,380 -262,452! -214,478 -178,440! -170,380 -168,320 -158,262!',
);
/**
 * Starts at y 396 while the upper arm goes on to 478; that overlap makes the elbow.
 */
const lowerArm = cut('-268,396! -292,436 -336,498 -372,536! -350,576 -330,588! -276,556 -222,510 -184,456! -200,400!');
/**
 * The hand is listed between the upper arm and the forearm, so the forearm covers its wrist, and
 * the iron then covers the end of the forearm. The chain starts at -330,604, on the lower rim of
 * the iron, and hangs to y 716; if the iron is moved, the chain must be moved with it.
 */
const arm = group(
  sheet(upperArm, skin, { lift: 12 }),
  within(
    upperArm,
    print(cut('-160,236! -188,300 -208,380 -196,470! -150,470! -150,236!'), shade, 0.8),
    print(cut('-256,330! -226,352 -212,400! -236,392 -266,372!'), shade, 0.55),
    print(cut('-240,240! -206,222 -180,222! -204,262 -226,310 -262,320!'), lighter(skin, 0.25), 0.6),
  ),
  put({ x: -346, y: 556, turn: -118, stretch: -1, scale: 1.16 }, hand('ward', skin)),
  sheet(lowerArm, mix(skin, shade, 0.15), { lift: 10 }),
  within(
    lowerArm,
    print(cut('-190,440! -250,500 -320,560 -340,590! -300,600! -180,520!'), shade, 0.85),
    print(cut('-270,410! -300,452 -350,514! -336,524 -280,470 -250,420!'), lighter(skin, 0.25), 0.5),
  ),
  // an iron, and what is left of its chain
  sheet(cut('-366,504! -340,520 -310,560 -302,586! -330,612 -344,606! -352,574 -378,542 -392,536!', 0.6), iron, {
    lift: 8,
    edge: 0.7,
  }),
  print(cut('-326,540! -306,566 -302,586! -330,612 -344,606! -336,584!', 0.6), '#3a2a38', 0.5),
  chain('-330,604 -322,664 -334,716', iron, 17),
);

/**
 * Runs from the shoulder at the right down across the belly to x -170. No second arm is drawn, and
 * this cloth is what hides that side, so it must not be made narrower without adding one.
 */
const drape = group(
  cloth(cut('30,146! 96,140 168,166 236,226 276,330 292,470 286,700! -170,700! -160,560 -60,470 40,350 72,240!'), red, {
    folds: [
      '64,150 128,280 40,440 -80,590',
      '104,160 178,300 120,470 40,630',
      '150,180 240,330 236,580',
      '6,470 -50,580 -90,720',
      '130,520 100,620 110,720',
      '40,150 92,240 50,350 -30,450',
    ],
    lights: ['50,152 100,266 20,410 -100,540', '126,170 206,310 176,490', '200,210 262,340 266,480'],
    shade: 0.55,
  }),
  sheet(cut('22,140! 64,126 108,140! 96,176 60,190 30,176!'), '#d8a044', { lift: 8, edge: 0.7 }),
  print(cut('40,146! 64,138 90,148! 82,168 60,176 42,166!'), '#7c2c30'),
);
/**
 * The darker stroke is wider, 8 against 5, and lies 2 to 4 units lower, so a rim of it shows under
 * the gold as a shadow. Both cords end near -8,248, where the amulet covers their ends.
 */
const necklace = group(
  pen('M-60 160Q-44 220-10 250M54 180Q36 222-6 250', darker('#d8a044', 0.3), 8, 0.5),
  pen('M-60 156Q-44 216-10 248M54 176Q36 218-6 248', '#d8a044', 5),
  put({ x: -12, y: 244, scale: 0.86 }, amulet()),
);

/**
 * The necklace goes into before, as it has to lie on the drape, which belongs to the body. The
 * lamps follow the arm and the necklace. The violet one at -12,300 sits just below the amulet at
 * -12,244, and the last one at -470,520 is beyond the outstretched hand, so they should move along
 * with these.
 */
export const raze_st = portrait(
  {
    at: [684, 222],
    scale: 0.97,
    tilt: 3,
    face: { skin, iris: '#e88a1e', brow: hair, bushy: 1.25, lashes: 0.35, jaw: 1.24, lips: '#8f4638', nose: 1.06 },
    behind: wings,
    hair: { behind: mane, before: fringe },
    body: [chest, drape],
    before: [
      arm,
      necklace,
      lamp(-180, -40, 980, '#ffe4c4'),
      lamp(-60, 20, 560, '#fff0dc', 0.8),
      lamp(-12, 300, 230, '#b070ff', 0.5),
      lamp(-470, 520, 420, '#ffc070', 0.75),
    ],
    dark: '#7f5a78',
    backlight: '#ff9a50',
  },
  // A smile that stops too early: one corner goes, the eyes stay.
  { smile: 0.55, skew: 0.7, eyes: 0.84, brows: [-4, 4], lifted: 5 },
);
