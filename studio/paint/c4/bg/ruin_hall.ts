/*
 * Paints views of a ruined passage, laying the pieces from far to near so that later ones cover
 * earlier ones. One function builds the hall with or without the chained couple and moves the
 * torch between the two, while the glow and lamps stay in place. Another scene throws the shadow
 * of two people on a wall. The last lays the same floor plane in pale greens and hands its
 * finished backdrop to rush.
 */
import { skeleton } from '../../kit/bones';
import { darker } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { laid, masonry, plane } from '../../kit/depth';
import { arm } from '../../kit/figure/arm';
import { chain } from '../../kit/figure/jewels';
import { dust, glow, lamp, mist, rimmed } from '../../kit/light';
import { pitchTorch } from '../../kit/prison';
import { bay } from '../../kit/ruin';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, print, put, sheet } from '../../kit/sheet';

// They were chained to two pillars. It was a mistake to let them sit so close.

const stone = '#75806a';
const iron = '#3a3c40';
const bone = '#f6e6c0';
/**
 * The far edge is 220 wide at 560 and the near one 3480 wide at 1180, both centred on 960, so the
 * near corners lie well outside the picture. The corners 0,0 to 1,1 that go through laid cover the
 * whole of it. The hall and the run share it, so a change here shifts both.
 */
const floor = plane('850,560 1070,560 2700,1180 -780,1180');

/**
 * The points of the chains are counted from the middle of the group, those of the arms from their
 * own skeleton. The raised left hand at -132,-270 is moved by -84, which gives -216,-270, where
 * the first chain begins; on the other side 130 and 88 make 218. The two lowered hands both come
 * to 0,-40 and so meet. Whoever moves a skeleton must work these sums out again.
 */
const couple = group(
  put(
    { x: -84, y: 0 },
    skeleton(bone, {
      left: '-104,-196 -132,-270',
      right: '88,-96 84,-40',
      legs: ['-70,-60 -96,44', '44,-62 30,46'],
      nod: 17,
    }),
  ),
  put(
    { x: 88, y: 0 },
    skeleton(bone, {
      left: '-88,-92 -88,-40',
      right: '104,-200 130,-276',
      legs: ['-44,-60 -34,46', '70,-58 96,44'],
      nod: -19,
    }),
  ),
  chain('-216,-270 -250,-330 -292,-396', iron, 15),
  chain('218,-276 252,-336 292,-396', iron, 15),
);

/** `torch` says where it hangs, from the left. */
const hall = (torch: number, ...prisoners: Pieces[]) => ({
  dark: '#46546c',
  stage: [
    print(rect(-20, -20, 1960, 1120), '#3c3630'),
    masonry(8, plane('600,-40 1320,-40 1320,560 600,560'), { colour: '#6c5a44', rows: 9, long: 0.16 }),
    glow(960, 190, 330, '#ffb050', 0.75),
    print(poly(laid(floor, '0,0 1,0 1,1 0,1')), { colours: ['#b08c60', '#5e5c50'] }),
    masonry(4, floor, { colour: '#988460', rows: 12, long: 0.1, lift: 2 }),
    put({ x: torch, y: 196, scale: 0.72 }, pitchTorch(480)),
    bay({ x: 960, y: 556, size: 0.64, stone: '#8a7452', rim: '#ffc474' }),
    prisoners,
    mist(560, 60, '#ffb860', 0.2),
    bay({ x: 960, y: 650, size: 0.98, stone, rim: '#f0a050' }),
    bay({ x: 960, y: 880, size: 1.62, stone: darker(stone, 0.3), rim: '#c07840' }),
    lamp(960, 200, 1150, '#ffc080', 1),
    lamp(960, 440, 500, '#ffd8a8', 0.7),
    dust(5, 960, 330, 380, 70, '#ffd0a0'),
  ],
});
/**
 * The couple goes in behind the mist and the two nearer bays. At 0.9 the chains end at 540 - 396 *
 * 0.9, about 184 down.
 */
export const ruin_hall = backdrop(hall(960, put({ x: 960, y: 540, scale: 0.9 }, couple)));
/** Where a witch stands in front of the two, nothing of them may look out behind her. */
export const ruin_hall_barrier = backdrop(hall(800));

/**
 * One colour for three layers of the same shadow. The two faint ones, at 0.2 and 0.3, lie about 8
 * and 5 to the left of the full one and go down first, so they show as a blurred rim on that side.
 */
const night = '#1c1626';
/** What the torch makes of a knight and of whom he drags along by the wrist; on 0, 470 high. */
const dragged = [
  // He.
  oval(52, -420, 38, 44),
  cut('18,-400! 8,-450 34,-474 66,-474 92,-446! 60,-448 40,-420', 0.9),
  ribbon('44,-390 34,-350', '50 70'),
  cut(
    '-62,-350! -20,-372 44,-380 104,-356 128,-300! 110,-230 96,-150! 30,-120 -50,-110 -120,-76! -96,-170 -84,-270',
    0.9,
  ),
  ribbon('46,-160 108,-92 116,4', '62 46 30') + cut('98,-14! 160,-8 170,8! 98,8!'),
  ribbon('-4,-160 -52,-82 -126,-22', '62 44 28') + cut('-144,-40! -112,-8 -96,6! -128,10!'),
  ribbon('100,-340 150,-270 128,-200', '42 34 26'),
  // His sword, over the shoulder.
  ribbon('60,-150 -62,-452', '18 18'),
  ribbon('-104,-402 -6,-442', '13 13'),
  ribbon('-62,-452 -78,-492', '15 15'),
  ribbon('-40,-338 -130,-290 -214,-246', '44 34 24'),
  // She.
  ribbon('-204,-246 -270,-262 -336,-258', '17 18 21'),
  oval(-382, -312, 27, 31),
  cut(
    '-364,-340! -392,-352 -420,-330 -452,-330 -490,-300! -462,-300 -484,-262! -444,-272 -440,-240! -412,-280 -396,-290',
    0.9,
  ),
  cut('-386,-288! -352,-282 -332,-250! -318,-190 -296,-136! -330,-128 -372,-140! -376,-200 -392,-250', 0.9),
  ribbon('-326,-150 -282,-92 -238,-16', '34 26 16') + cut('-250,-26! -206,-18 -196,0! -246,6!'),
  ribbon('-356,-150 -330,-74 -322,-2', '34 26 16') + cut('-334,-12! -290,-6 -284,8! -334,8!'),
  ribbon('-372,-262 -424,-214 -460,-236', '20 17 13'),
];

/** Somebody who has seen others go this way. */
const witness = skeleton(bone, {
  left: '-92,-60 -70,18',
  right: '96,-74 60,-2',
  legs: ['-64,-70 -60,48', '70,-58 104,46'],
  nod: 12,
});

/**
 * The shadow stands at 596, exactly where the floor begins, and the floor is painted after it, so
 * whatever reaches below 0 in the figures, such as the soles of the shoes, is covered. The chain
 * isn't part of the witness: it starts at 410,515 because the first point of his right arm,
 * 96,-74, comes to about 414,515 at a scale of 1.02. If he moves, it must be moved too.
 */
export const ruin_hall_2 = backdrop({
  dark: '#4a4c6c',
  stage: [
    print(rect(-20, -20, 1960, 1120), '#5a4a3c'),
    masonry(11, plane('-60,-60 1980,-60 1980,600 -60,600'), { colour: '#b8925e', rows: 7, long: 0.13 }),
    glow(760, 330, 1000, '#ffb050', 0.45, 560),
    // Its edges are soft, since fire is.
    [14, 8, 0].map((soft, i) =>
      put(
        { x: 1010 - soft * 0.6, y: 596, scale: 1.03 },
        dragged.map((part) => print(part, night, [0.2, 0.3, 1][i])),
      ),
    ),
    print(rect(-20, 596, 1960, 520), { colours: ['#6c5844', '#2a2430'] }),
    masonry(12, plane('-100,600 2020,600 2900,1120 -980,1120'), { colour: '#84694c', rows: 5, long: 0.09, lift: 2 }),
    put({ x: 316, y: 590, scale: 1.02 }, witness),
    chain('410,515 440,400 432,180 428,-20', iron, 15),
    bay({ x: 960, y: 800, size: 2.6, stone: darker(stone, 0.34), rim: '#c88848' }),
    lamp(700, 420, 1150, '#ffc488', 1),
    lamp(1100, 330, 700, '#ffd8a8', 0.5),
    dust(7, 900, 330, 500, 60, '#ffd0a0'),
  ],
});

/**
 * Drawn around 0,0, since it is handed to the arm as its wrist and not placed in the picture. Both
 * arms share it, and it grows with the scale of each.
 */
const shackle = sheet(cut('-27,-20! 0,-14 27,-20! 30,10! 0,17 -30,10!', 0.8), '#2a3032', { lift: 10, edge: 0.9 });
/** Whoever is chained here reaches for whoever isn't. */
const grasp = (x: number, y: number, scale: number, points: string, colour: string, bend: number) =>
  put(
    { x, y, scale },
    rimmed(
      '#d4ecbc',
      { x: 0, y: -3 },
      arm(points, 'curse', { skin: colour, bones: true, thick: 1, bend, wrist: shackle }),
    ),
  );

/**
 * Glow, lamp and rush take their centre from here. Being a constant pair, it can be spread into
 * two separate arguments. The area given to rush further down writes the same 960,330 out again,
 * so the two have to be changed together.
 */
const END = [960, 330] as const;
/**
 * Both arms end at 0,0, so the place given to them is where the hand is, and they begin outside
 * the picture: the left one at 610 - 700 * 2.2 = -930, the right one at 1330 + 520 * 2.5 = 2630. A
 * smaller scale or shorter points could bring the cut end of an arm into view.
 */
export const ruin_run = rush(
  backdrop({
    dark: '#4c6070',
    stage: [
      print(rect(-20, -20, 1960, 1120), '#d8e4b8'),
      glow(...END, 420, '#fbffe0', 1),
      print(poly(laid(floor, '0,0 1,0 1,1 0,1')), { colours: ['#b8c49c', '#46544c'] }),
      masonry(4, floor, { colour: '#8c987c', rows: 12, long: 0.1, lift: 2 }),
      bay({ x: 960, y: 540, size: 0.6, stone: '#8c9a7c', rim: '#f4ffd8' }),
      bay({ x: 960, y: 690, size: 1, stone: '#64725f', rim: '#b8cc9c' }),
      bay({ x: 960, y: 900, size: 1.6, stone: '#3e4a46', rim: '#6c8070' }),
      grasp(610, 270, 2.2, '-700,-200 -330,30 0,0', '#1c2a2c', 16),
      grasp(1330, 440, 2.5, '520,240 250,80 0,0', '#121c20', 12),
      lamp(...END, 1100, '#f4ffdc', 1),
      lamp(960, 420, 1000, '#e4f4d0', 0.6),
    ],
  }),
  END,
  190,
  { at: [960, 330], wide: 1100, high: 360 },
  0.16,
);
