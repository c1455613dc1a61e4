/*
 * Lays a camp at night out of separately drawn sleepers, a sack and an onion, then lights it from
 * one moon. The four sleepers go through one shared treatment that tints them first and rims them
 * afterwards, so the pale line along their backs isn't tinted with them. The sack, the onion and
 * the amulet stay outside it and keep their own colours. Ground and shadows come before the
 * sleepers, and the lamps last.
 */
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { amulet, chain } from '../../kit/figure/jewels';
import { ground } from '../../kit/land';
import { fallOfLight, glow, lamp, mist, rimmed, tinted } from '../../kit/light';
import { firs, turf } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet } from '../../kit/sheet';
import { ringOfRocks, sleeper } from '../../kit/wood';

// Four lie under blankets. The fifth has an onion sack, and may choose where to put it.

const greatsword = group(
  sheet(cut('0,130! -11,96! -14,-150! 14,-150! 11,96!'), '#7c92c4', { lift: 8, edge: 0.9 }),
  pen('M5 90V-140', '#e8f0ff', 6),
  sheet(ribbon('-54,-146 0,-154 54,-146', '14 16 14'), '#d8b060', { lift: 6, edge: 0.8 }),
  sheet(ribbon('0,-156 0,-208', '13'), '#6a4838', { lift: 5 }),
  sheet(oval(0, -216, 13), '#d8b060', { lift: 5, edge: 0.8 }),
  // His hand lies round the grip.
  sheet(cut('-18,-164! 8,-160 20,-168 20,-192 8,-200 -18,-196!', 0.8), '#dba884', { lift: 5, edge: 0.8 }),
  pen('M-6-172H14M-6-184H14', '#8a5a4c', 2.5),
);

/**
 * The marks go on in order, socket, dark eye, white glint; turned round, the larger shapes would
 * hide the smaller. The sword is no part of this piece: it joins him at placement, where his scale
 * of 1.3 and its own 0.8 make it about 1.04.
 */
const knight = sleeper({
  blanket: '#f2eee6',
  hair: '#f0c45c',
  behind: '-34,30! -44,-10 -34,-40 0,-52 34,-40 44,-8 36,32! 0,0',
  before: '-34,4! -34,-34 -6,-50 28,-42 36,0! 24,-22 4,-26! -18,-20',
  // One eye sleeps.
  marks: [
    print(cut('2,-3! 12,-10 22,-8 29,0! 20,9 9,8', 0.9), '#b07a70'),
    print(cut('4,1! 12,-6 21,-5 27,1! 19,7 10,6', 0.9), '#0b070e'),
    print(oval(13, -1, 2.3), '#ffffff'),
    print(ribbon('17,11 14,19 13,28', '5 5 0'), '#6a1c34'),
  ],
});
/**
 * Here the front piece hangs below the origin, from 10 to 56, while on the other three it rises to
 * between -46 and -50.
 */
const archer = sleeper({
  blanket: '#b8a684',
  hair: '#dcd8d0',
  behind: '-28,26! -40,14 -42,-12 -28,-20! 0,-10 28,-20! 42,-12 40,14 28,26!',
  before: '-22,18! -10,14 0,18 10,14 22,18! 16,36 0,56 -14,36',
});
/**
 * Has no piece behind the head, so that entry can be left out. Placed mirrored, so left and right
 * in these points are swapped on the screen.
 */
const soldier = sleeper({
  blanket: '#74ac6c',
  hair: '#b4884c',
  before: '-32,2! -36,-28 -16,-46 14,-48 34,-30 33,2! 24,-18 -4,-24 -24,-16',
});
/**
 * The only sleeper who brings a skin colour. Placed mirrored as well, like the soldier.
 */
const haunted = sleeper({
  blanket: '#927ac4',
  hair: '#2a2440',
  skin: '#e4c0ac',
  behind: '-30,60! -44,10 -38,-34 0,-50 38,-34 52,10 70,70! 30,50 0,0',
  before: '-32,26! -36,-26 -6,-46! 34,-30 36,16! 24,-14 -4,-34! -20,-8',
});

/**
 * Kept apart from the sack so that it can lie beside it. At scale 1.2 its left side comes to 1112
 * - 24 = 1088, just where the sack's right corner ends, at 890 + 166 × 1.2 = 1089.
 */
const onion = group(
  sheet(cut('0,-34! -6,-20 -20,-12 -20,6 0,14 20,6 20,-12 6,-20', 0.9), '#e0964c', { lift: 6, edge: 0.9 }),
  pen('M-4-18Q-14-4-6 12M4-18Q14-4 6 12', '#a8602c', 2.5),
);

/** Her bed, with what she has taken off her neck. */
const sack = group(
  sheet(cut('-120,14! -134,-26 -112,-60 -40,-48 40,-54 120,-46 160,-54! 152,-24 166,8! 60,22 -60,22', 0.9), '#dcae70', {
    lift: 13,
    edge: 0.9,
  }),
  print(cut('-70,22! -10,-4 60,-12 154,-20! 166,8! 60,22', 0.9), '#9a6c40', 0.7),
  pen('M-34-46Q-14-18-28 16M26-52Q42-24 32 18M100-46Q114-20 104 12', '#9a6c40', 4, 0.8),
  sheet(cut('-126,16 -148,-22 -124,-62 -98,-46 -92,-14 -104,12', 0.9), '#f0c88c', { lift: 6, edge: 0.9 }),
  print(cut('-124,6 -138,-22 -122,-50 -106,-40 -102,-14 -110,4', 0.9), '#4a3040'),
  sheet(poly('40,-40 84,-44 92,-10 48,-6'), '#c0603c', { lift: 3 }),
  pen('M46-34L86-14M80-38L54-10', '#f0d8a8', 3.5),
);

/** Night takes the colours out of them, and the moon draws a line along their backs. */
const moonlit = (...pieces: Pieces[]) => rimmed('#e4f0ff', { x: 2, y: -3 }, tinted('#6c88c8', 0.28, ...pieces));

/**
 * Each shadow starts 140 wide at x,y and ends 120 wide, 210 lower and moved sideways by the third
 * number. The first runs from 370–510 at height 500 to 120–240 at 710. That number is negative
 * left of the moon at 1130 and positive right of it, so the shadows fan away from the light; move
 * the moon and they must follow. The amulet and its violet glow are placed on their own at the
 * sack's left end, and don't move with it.
 */
export const forest_rest_n = backdrop({
  dark: '#6c80b8',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#24406e', '#3f6698', '#7ca4c4', '#4f74a0'] }),
    glow(1130, 210, 560, '#d8ecff', 0.7),
    print(oval(1130, 200, 64), '#f8fbff'),
    sheet(firs(4, -40, 1980, 450, 300), '#4a709c', { lift: 4 }),
    mist(420, 100, '#a8c8e0', 0.6),
  ],
  stage: [
    sheet(ground(4, 440, 5), '#6f9c94', { lift: 6 }),
    ringOfRocks('#9cb0c8', '#6a9a84'),
    // What stands round them reaches for them.
    [
      [440, 500, -260],
      [600, 472, -160],
      [760, 456, -120],
      [1345, 470, 160],
      [1500, 496, 260],
    ].map(([x, y, way]) =>
      fallOfLight(
        poly(`${x! - 70},${y} ${x! + 70},${y} ${x! + way! + 60},${y! + 210} ${x! + way! - 60},${y! + 210}`),
        '#34487c',
        0.4,
      ),
    ),
    turf(8, { x: 20, y: 650, width: 1880, height: 380 }, 90, '#7cac9c'),
    moonlit(
      // He sleeps with one hand on it.
      put({ x: 680, y: 500, scale: 1.3 }, knight, put({ x: 78, y: -20, scale: 0.8, turn: -86 }, greatsword)),
      put({ x: 1216, y: 488, stretch: -1, scale: 1.2 }, soldier),
      put({ x: 1462, y: 588, stretch: -1, scale: 1.4 }, haunted),
      put({ x: 340, y: 594, scale: 1.5 }, archer),
    ),
    put({ x: 890, y: 588, scale: 1.2 }, sack),
    put({ x: 1112, y: 600, scale: 1.2 }, onion),
    glow(716, 566, 150, '#c070ff', 0.5),
    put({ x: 714, y: 536, scale: 0.62 }, chain('60,-40 24,-26 0,-4', '#e0b060', 7), amulet()),
    lamp(1100, 300, 900, '#c4d8ff', 0.75),
    lamp(1130, 200, 200, '#ffffff', 1),
    // The moon has found the one who isn't asleep, and the bed that nobody lies in.
    lamp(600, 470, 300, '#dce8ff', 0.7),
    lamp(950, 570, 420, '#f0f4ff', 0.9),
  ],
});
