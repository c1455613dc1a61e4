/*
 * Draws one boy, ready to fight, as a single portrait. Clothes, head and arms are separate groups,
 * each built from back to front, and the portrait stacks them: body, then face, then freckles and
 * cap, then the two arms. The arms come last because the fists are held up in front of him. A
 * small helper makes the stitched elbow patch that both sleeves wear.
 */
import { cut, oval, ribbon } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import { neck, portrait } from '../../kit/figure/figure';
import { raisedFist } from '../../kit/figure/hands';
import { freckles } from '../../kit/figure/marks';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// A bantam cock: mostly elbows, and ready for anybody up to twice his size.

const skin = '#dba27a';
/**
 * Three of the four tufts use this; the one in the middle of the forehead has a lighter brown of
 * its own.
 */
const hair = '#8a4a22';
/**
 * Body and sleeves are cut apart, and this keeps them one shirt. Only the elbow of the farther arm
 * has a different green.
 */
const shirt = '#a9b87c';
const waistcoat = '#5f5138';

/**
 * The tufts come first and the peak last, so the cap hides where they start: they begin between y
 * -66 and -44, under the peak, and hang out below it.
 */
const cap = group(
  sheet(ribbon('-64,-44 -84,-26 -92,-2', '22 16 0'), hair, { lift: 5 }),
  sheet(ribbon('-40,-60 -48,-38 -38,-20', '26 18 0'), hair, { lift: 5 }),
  sheet(ribbon('-8,-66 -12,-44 4,-26', '26 18 0'), '#9c5a2c', { lift: 5 }),
  sheet(ribbon('66,-44 92,-22 84,6', '24 18 0'), hair, { lift: 5 }),
  cloth(cut('-92,-58! -112,-96 -84,-146 -14,-172 58,-162 108,-118 104,-62 84,-42! 0,-74'), '#6d7a4c', {
    folds: ['-10,-170 -50,-130 -88,-66', '10,-170 50,-130 90,-50', '0,-172 4,-130 10,-70'],
    lights: ['-40,-160 -80,-120 -96,-70'],
    shade: 0.35,
  }),
  put({ x: 46, y: -116, turn: 14 }, sheet(cut('-22,-20! 24,-17! 20,22! -24,18!', 0.4), '#b5763c', { lift: 4 })),
  pen('M30-140l2 8M44-137l2 8M58-133l2 8M24-96l-1 8M38-93l-1 8M52-90l-1 8', '#3a2a1c', 3),
  sheet(oval(-6, -172, 11, 8), '#6d7a4c', { lift: 5 }),
  sheet(cut('-96,-66! -124,-44 -126,-28! -70,-50 0,-56 66,-38! 84,-44 60,-66 0,-82'), '#55603c', { lift: 8 }),
);

/**
 * The stitches are drawn around the same origin as the patch and inside the same put, so they move
 * and turn with it. Each one straddles the edge: the upper ones run from about y -29 to -20, where
 * the cloth begins near -21.
 */
const patch = (x: number, y: number, turn: number) =>
  put(
    { x, y, turn },
    sheet(cut('-21,-23! 19,-20! 22,20! -18,23!', 0.4), '#b5763c', { lift: 4 }),
    pen('M-13-29l1 9M0-29l1 9M12-28v9M-12 15l1 9M2 14v9M13 13l1 9', '#3a2a1c', 3),
  );

// One fist before the other, as somebody has shown him. That somebody has a crooked nose.
const leading = group(
  cloth(ribbon('-84,184 -146,218 -214,226', '76 70 58'), shirt, {
    folds: ['-100,214 -150,228 -214,238'],
    lights: ['-96,166 -150,194 -206,202'],
    shade: 0.1,
  }),
  sheet(ribbon('-222,224 -196,202 -150,186', '50 48 40'), skin, { lift: 10 }),
  cloth(ribbon('-236,234 -214,214 -192,200', '52 66 58'), shirt, { shade: 0.1, lift: 6 }),
  patch(-216, 212, 36),
  put({ x: -136, y: 208, turn: 12, stretch: -1, scale: 1.3 }, raisedFist(skin)),
);
/**
 * The sleeve goes out from the shoulder to x 210 and the forearm comes back from 218 to 140, so
 * the arm is folded double. A second piece of sleeve then covers the bend, and the patch sits on
 * that. The fist has scale 1.06 against 1.3 for the leading one, which makes it look farther off.
 */
const cocked = group(
  cloth(ribbon('84,186 146,212 210,212', '78 70 58'), shirt, {
    folds: ['100,214 160,222 216,224'],
    lights: ['96,166 150,188 204,188'],
    shade: 0.4,
  }),
  sheet(ribbon('218,212 190,190 140,170', '46 46 36'), '#c58a66', { lift: 10 }),
  cloth(ribbon('232,218 212,200 186,186', '50 62 54'), '#94a36a', { shade: 0.3, lift: 6 }),
  patch(216, 198, -36),
  put({ x: 126, y: 186, turn: -14, scale: 1.06 }, raisedFist('#cc9470')),
);

/**
 * The ears are listed here, at head height, so that the face lies over their inner edges. The
 * waistcoat follows the string and covers its ends, leaving it visible between about x -48 and 56.
 * The neckerchief comes last, over the tops of both waistcoat halves.
 */
const body = group(
  sheet(cut('-74,-2! -98,-16 -104,8 -92,34 -72,36!'), '#cf946e', { lift: 4 }),
  sheet(cut('74,-6! 100,-22 108,4 96,32 72,34!'), '#bd8260', { lift: 4 }),
  print(cut('80,0! 92,-8 96,6 86,20!'), '#8a4c3c'),
  put({ y: -36 }, neck(skin, 210, 0.72)),
  cloth(cut('-60,130! -112,150 -112,270 -88,420 -100,470! 100,470! 90,420 114,270 112,150 60,130! 0,190'), shirt, {
    folds: ['-30,220 -20,320 -50,460', '40,230 30,330 50,460'],
  }),
  // His father's trousers, held up by string.
  cloth(cut('-98,452! 0,470 100,450! 132,760! 20,760! 6,560 -16,760! -136,760!'), '#6b5a4a', {
    folds: ['-60,470 -84,600 -96,780', '56,470 84,600 90,780', '-10,480 0,540 6,590'],
  }),
  sheet(ribbon('-100,456 -30,474 40,472 102,454', '11 11 11 11'), '#c9ab74', { lift: 5 }),
  sheet(ribbon('-4,472 -20,500 -12,540', '9 8 5') + ribbon('2,472 16,500 12,526', '9 8 5'), '#c9ab74', { lift: 5 }),
  cloth(cut('-70,132! -112,146 -118,270 -96,410 -108,456! -48,444! -30,330 -22,230'), waistcoat, {
    folds: ['-80,160 -66,300 -80,450'],
    lights: ['-100,180 -104,290 -88,420'],
    shade: 0.1,
  }),
  cloth(cut('70,132! 112,146 118,270 98,410 112,466! 56,452! 40,330 34,230'), waistcoat, {
    folds: ['84,160 70,300 84,450'],
  }),
  sheet(cut('-58,118! -10,160 50,116! 70,130 44,168 20,180! 34,240 6,226 -4,186! -50,166 -72,136'), '#b5533a', {
    lift: 7,
  }),
);

/**
 * Handed over as hair in front, ahead of the cap, which places it on top of the finished face. The
 * gap has fixed coordinates, y 67 to 75, and takes nothing from the expression, so a change to the
 * mouth means placing it again.
 */
const mouthful = group(
  freckles(skin, 5),
  // The tooth that he lost to somebody, who lost two.
  print(cut('-22,67! -12,67! -13,75! -21,75!', 0.4), '#2a0c18'),
);

/**
 * The cocked arm is listed before the leading one, so the nearer fist wins where they cross.
 */
export const pebble_st = portrait(
  {
    at: [546, 312],
    scale: 0.86,
    tilt: -6,
    face: {
      skin,
      brow: '#6d3818',
      bushy: 1.2,
      eyes: 1.18,
      iris: '#4f6a3a',
      lashes: -0.7,
      long: 0.9,
      nose: 0.78,
      lips: '#c07a5e',
      outline: cut(
        '-72,-62 -77,-24 -74,4! -82,32 -74,64 -48,92 -20,106! 2,107! 28,101 56,82 74,50 78,6 78,-40 62,-96 0,-118 -52,-100',
      ),
      noseCut: cut('-12,-6! -18,10 -32,20! -36,30 -24,38! -8,38 2,28! -8,18 -8,8'),
    },
    hair: { before: [mouthful, cap] },
    body,
    before: [cocked, leading],
  },
  { brows: [-8, 4], eyes: 1.05, squint: 0.2, smile: 0.35, skew: 0.7, open: 0.55, wide: 1.05, gaze: [0.2, -0.2] },
);
