/*
 * Builds four portraits of one man from a shared face, hair and set of clothes. The function mark
 * returns the common figure, and the exports spread it and replace what differs: arms, armour,
 * light, position. Torso and arms are separate groups, because the order in which a pose lists
 * them decides what covers what. Most coordinates belong to one space with the head at the origin,
 * so strap, sword and hands meet only as long as their numbers agree.
 */
import { hand } from '../../kit/figure/arm';
import { cut, oval, ribbon, stroke } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import type { Features, Mood } from '../../kit/figure/face';
import { type Figure, ear, neck, portrait } from '../../kit/figure/figure';
import { grippingHand } from '../../kit/figure/hands';
import { lamp } from '../../kit/light';
import { group, pen, print, put, sheet } from '../../kit/sheet';

const skin = '#d99a72';
const hair = '#5a2a18';
/**
 * Colours both the short cape and the long one worn with the armour.
 */
const cape = '#b5562a';
const leather = '#5d4436';
const steel = '#8d97a6';

/**
 * Shared by all four portraits, so a variant should spread it into a new object, as mark_dark_st
 * does, and not change it in place. The lower part of the outline, from -70,80 round the chin to
 * 76,44, is repeated point for point in stubble; reshape the jaw in both.
 */
const face: Features = {
  skin,
  jaw: 1.2,
  long: 1.04,
  // A chin to have on a coin.
  outline: cut(
    '-72,-62 -78,-24 -75,4! -76,44 -70,80! -46,110 -27,127! -8,122 12,129! 38,116 66,82! 76,44 77,4 77,-40 62,-96 0,-118 -52,-100',
    0.6,
  ),
  noseCut: cut('-13,-24! -19,0 -35,32! -42,45 -36,55 -23,59! -4,57 6,46! -4,28 -7,4', 0.6),
  noseLight: cut('-16,-18! -22,4 -36,34! -39,43 -31,45! -18,14', 0.6),
  eyes: 0.98,
  round: 0.82,
  heavy: 0.6,
  lid: 15,
  lids: '#b9785c',
  mouth: 1.12,
  arch: 5,
  bushy: 1.4,
  brow: '#3f1d12',
  iris: '#3f5a48',
  lashes: -0.2,
  lips: '#a8594a',
};

/**
 * The last print is no hair but the crease in his chin. It goes in here because this group lies
 * over the face.
 */
const waves = group(
  sheet(
    cut(
      '-66,-34! -84,-60 -84,-104 -48,-144 10,-160 66,-144 98,-104 98,-52 88,-14! 70,-6 74,-44! 58,-78 20,-90 -18,-78 -48,-66!',
    ),
    hair,
    { lift: 9 },
  ),
  sheet(ribbon('-60,-52 -62,-100 -16,-134 40,-136 84,-104', '0 24 34 26 0'), '#74391f', { lift: 4 }),
  sheet(ribbon('-30,-74 -10,-108 36,-114 72,-92 88,-50', '0 20 26 20 0'), '#683119', { lift: 4 }),
  sheet(ribbon('-46,-66 -66,-86 -72,-120 -44,-148 -10,-160', '0 16 22 16 0'), '#84462a', { lift: 4 }),
  sheet(cut('-22,-84! -44,-66 -46,-40 -34,-24! -34,-48 -12,-66 10,-78!'), '#74391f', { lift: 5 }),
  sheet(cut('70,-50! 84,-30 82,14 74,26! 68,0'), hair, { lift: 2 }),
  print(ribbon('-9,108 -7,116 -8,124', '0 5 3'), '#8a4f42', 0.8),
);

/** The cat of Feline. */
const badge = group(
  sheet(oval(0, 0, 25), '#d9a347', { lift: 5 }),
  print(cut('-14,-13! -7,-6 7,-6 14,-13! 15,4 0,15 -15,4'), '#4a2418'),
);

// One hand lies on his belt, so that everybody sees the sword beside it.
const arm = group(
  put({ x: -112, y: 506, turn: 76, scale: 1 }, hand('rest', skin)),
  cloth(
    cut('-110,186! -168,200 -206,250 -232,340 -276,430! -240,486 -140,530! -120,470! -176,424 -150,340 -116,290'),
    '#7b8594',
    {
      folds: ['-160,220 -190,330 -240,420', '-260,430 -210,440 -150,500'],
      lights: ['-180,220 -214,310 -250,400'],
      shade: 0.15,
    },
  ),
  sheet(cut('-150,468! -118,482 -134,540! -168,522'), '#3f2a22', { lift: 5 }),
);
/**
 * Scabbard, crosspiece, grip and pommel overlap one another: the grip runs down to 486 and the
 * crosspiece starts at 470. The strap ends near the same crosspiece and pommelArm reaches for the
 * pommel at 111,402, so moving the sword means moving those too.
 */
const sword = group(
  sheet(cut('112,500! 132,496 176,720! 150,720!'), '#2b2026', { lift: 8 }),
  sheet(cut('82,488! 156,470! 160,486 86,504!'), '#c99a4d', { lift: 6 }),
  sheet(cut('104,410! 122,406 132,482! 114,486!'), '#4a2a20', { lift: 5 }),
  sheet(oval(111, 402, 14), '#c99a4d', { lift: 5 }),
);
/**
 * The inner print has the colour of the belt itself, which makes the buckle look open.
 */
const belt = group(
  sheet(cut('-130,478! 0,502 134,474! 138,514 0,544 -134,520!'), '#33211d', { lift: 6 }),
  sheet(cut('-26,494! 26,494! 28,546! -24,548!'), '#c99a4d', { lift: 5 }),
  print(cut('-12,506! 13,506! 14,534! -11,535!'), '#33211d'),
);

/**
 * The torso without arms, so that poses can put different arms behind or in front of it. The studs
 * make four rows of two, at x -26 and 36 on either side of the seam, from y 270 to 420, which ends
 * them above the belt at 478.
 */
const guard = group(
  neck(skin, 230, 1.3),
  cloth(
    cut(
      '-66,158! -134,186 -168,222 -150,330 -134,480 -146,700! 160,700! 136,480 156,330 176,226 140,184 70,154! 8,232',
    ),
    leather,
    {
      folds: ['-60,540 -72,620 -80,720', '50,540 64,620 70,720', '110,240 100,350 110,470'],
      lights: ['-130,210 -110,330 -112,470'],
    },
  ),
  pen('M6 236L4 476', '#33211d', 5),
  [270, 320, 370, 420].map((y) => [-26, 36].map((x) => sheet(oval(x, y, 5.5), '#c9a060', { lift: 2 }))),
  belt,
  sword,
);
/**
 * The two lines of stitching come from one path shifted by side. At -0.4 it starts at -130,156 and
 * at 0.4 at -106,156, so they run 24 apart at the shoulder; the end point 112,485 is not shifted,
 * and they close up at the sword.
 */
const strap = group(
  sheet(cut('-138,158! -98,146! -72,204 -8,296 58,380 128,474! 96,496! 18,402 -48,322 -108,232'), '#54302a', {
    lift: 7,
  }),
  [-0.4, 0.4].map((side) =>
    pen(
      stroke(
        `${-118 + side * 30},156 ${-90 + side * 30},${218 - side * 20} ${-28 + side * 30},${309 - side * 20} 112,485`,
      ),
      '#d9a45e',
      2.5,
      0.8,
    ),
  ),
);
/** One hand hangs from the sword's strap, the other lies on the pommel. */
const pommelArm = group(
  put({ x: 178, y: 414, turn: -84, scale: 0.84 }, hand('rest', skin)),
  cloth(cut('104,186! 166,200 206,250 236,330 268,400! 250,446 170,452! 164,386! 186,376 152,320 118,280'), '#8d7a68', {
    folds: ['160,220 190,310 232,400', '254,400 220,410 176,440'],
    shade: 0.4,
  }),
  sheet(cut('160,380! 180,376! 184,456! 162,456!'), '#3f2a22', { lift: 5 }),
);
/**
 * The hand at -78,242 is placed on the strap, which is part of shortCape, so this group has to
 * follow shortCape in a body. Inside the group the sleeve and then the cuff cover the wrist.
 */
const strapArm = group(
  put({ x: -78, y: 242, turn: 8, stretch: -1, scale: 0.85 }, grippingHand(skin)),
  cloth(cut('-170,238! -238,260 -306,332! -306,390 -264,420 -210,410! -166,356 -138,314!', 0.7), '#bda384', {
    folds: ['-170,272 -222,306 -282,372', '-158,302 -196,346 -246,410'],
    lights: ['-182,250 -238,274 -292,332'],
    shade: 0.15,
  }),
  sheet(cut('-162,232! -186,246! -158,324! -132,310!', 0.5), '#3f2a22', { lift: 5 }),
);
/** Whoever doesn't want to be touched has no hands. */
const armsBehindHim = group(
  cloth(cut('-104,186! -168,204 -208,260 -232,360 -206,440! -130,480! -100,330'), '#bda384', {
    folds: ['-160,220 -190,330 -180,440'],
    lights: ['-180,230 -212,340 -206,420'],
    shade: 0.15,
  }),
  cloth(cut('104,186! 166,204 208,260 234,360 208,440! 130,480! 100,330'), '#8d7a68', {
    folds: ['160,220 192,330 184,440'],
    shade: 0.4,
  }),
);

/**
 * The strap is laid over the cape and belongs to this group, so a pose that wears the short cape
 * also gets the strap, but the sword it leads to comes from guard.
 */
const shortCape = group(
  cloth(
    cut(
      '-72,140! -136,160 -204,200 -244,276! -160,282 -70,230 20,236 110,250 180,300 236,420! 244,300 212,214 150,166 78,136! 20,196 -30,184',
    ),
    cape,
    {
      folds: [
        '-70,166 -130,196 -200,262',
        '30,200 90,220 170,290',
        '80,160 150,210 220,340',
        '-20,190 -30,210 -50,236',
      ],
      lights: ['-96,160 -160,192 -222,256', '100,160 170,206 226,300'],
      shade: 0.45,
    },
  ),
  put({ x: 34, y: 212 }, badge),
  strap,
);

/**
 * Pass 1 or -1 for the shoulder. The three plates are drawn from the lowest up, at y 294, 254 and
 * 214, so that each upper one overlaps the next. The lower they lie, the wider they are: the outer
 * corner goes from 66 at the top to 74 at the bottom. The side at positive x gets the deeper
 * shade.
 */
const plates = (side: number) =>
  [2, 1, 0].map((i) =>
    put(
      { x: side * 158, y: 214 + i * 40, stretch: side },
      cloth(cut(`-52,-34! 4,-46 50,-14 ${66 + i * 4},50! 10,34 -46,44!`), steel, {
        shade: side > 0 ? 0.45 : 0.1,
        edge: 0.7,
        lights: ['-30,-26 16,-28 52,30'],
      }),
    ),
  );
/**
 * The long cape comes first and hangs behind everything else. The plates follow the arm to cover
 * the top of its sleeve, and the neck piece follows the plates to close over the collar edge. The
 * arm is already in here, so this goes to mark on its own, without one of the other arm groups.
 */
const knight = group(
  cloth(cut('-110,170! -190,260 -230,460 -226,700! 250,700! 246,440 200,250 110,160!'), cape, {
    folds: ['-170,300 -200,480 -190,720', '190,300 220,480 210,720'],
  }),
  neck(skin, 230, 1.3),
  cloth(cut('-70,150! -140,190 -164,240 -146,360 -116,470! 120,470! 150,360 170,240 146,188 74,146! 10,200'), steel, {
    edge: 0.8,
    lights: ['-110,210 -120,320 -92,450', '-40,230 -60,330 -40,440'],
  }),
  pen('M4 214L2 470', '#5b6472', 4),
  cloth(cut('-120,462! 0,486 124,460! 150,700! -144,700!'), '#7b8594', {
    folds: ['-60,490 -74,600 -80,720', '50,490 70,600 76,720'],
  }),
  belt,
  sword,
  arm,
  plates(1),
  plates(-1),
  cloth(cut('-66,126! -78,170 -40,206 8,216 60,202 84,166 70,120! 30,160 -30,160'), steel, { edge: 0.8 }),
  put({ x: 6, y: 290, scale: 1.3 }, badge),
);

/** Weeks at the barricade, and nobody to shave for. */
const stubble = group(
  print(
    cut(
      '-76,30! -64,52 -52,64! -34,66 -14,62! 12,66 32,64! 54,50 76,18! 76,44 66,82! 38,116 12,129! -8,122 -27,127! -46,110 -70,80!',
      0.6,
    ),
    '#5a2a18',
    0.34,
  ),
  print(cut('-70,26! -58,44 -50,78! -64,66!') + cut('66,30! 46,52 36,90! 60,70!'), '#5a2338', 0.28),
  pen('M-64 24Q-48 33 -30 24M4 27Q24 36 42 23', '#6a3040', 3, 0.55),
);

/**
 * Returns a new figure on each call, so callers can spread it and override entries. The spread is
 * shallow: mark_st_armor wants only extra stubble, yet it has to give the whole hair entry again,
 * ear included.
 */
const mark = (body: Figure['body'], x = 780): Figure => ({
  at: [x, 232],
  scale: 0.97,
  tilt: 4,
  face,
  hair: { behind: ear(skin), before: waves },
  body,
});
const pleased: Mood = { brows: [-4, 1], lifted: 12, eyes: 0.86, squint: 0.4, smile: 0.8, skew: 0.95, wide: 1.1 };
/** His smile is off duty. */
const displeased: Mood = { brows: [-15, -2], knit: 1, eyes: 0.85, squint: 0.5, smile: -0.7, press: 0.6 };

/**
 * The arm on the pommel comes before the short cape, which covers its shoulder; the arm at the
 * strap comes after it, so that the hand closes over the strap.
 */
export const mark_st = portrait(mark([guard, pommelArm, shortCape, strapArm]), pleased);
/** He takes a step back, and his hands with him. */
export const mark_st_frown = portrait(
  { ...mark([armsBehindHim, guard, shortCape]), at: [794, 238], scale: 0.94, tilt: -5 },
  displeased,
);
/** The commander of an outpost: he has it all in hand, apart from the war. */
export const mark_st_armor = portrait(
  { ...mark(knight), hair: { behind: ear(skin), before: [stubble, waves] } },
  { brows: [-2, -8], knit: 1, eyes: 0.84, squint: 0.15, smile: -0.55, press: 0.7 },
);
/**
 * Stands at x 822 in place of the default 780. The face is copied with its own lamp side, which
 * must match the lamps at x -380 and -40; the shared face stays as it is for the other portraits.
 * The arms come before guard, so the torso hides their inner edges.
 */
export const mark_dark_st = portrait(
  {
    ...mark([armsBehindHim, guard, shortCape], 822),
    face: { ...face, lamp: 'left' },
    // The torch is on the wall behind him, on the left.
    before: [lamp(-380, -40, 760, '#ffa860', 0.95), lamp(-40, 0, 300, '#ffc890', 0.3)],
    dark: '#5f6890',
    backlight: '#5a6a9a',
  },
  { brows: [-5, 2], eyes: 0.75, gaze: [0.9, 0.1], smile: -0.35 },
);
