/*
 * Builds one portrait of a woman in a layered cape with a raised finger. Hair, collar, neck, cape
 * and arm are made as separate groups, because they go in at different depths: crest behind the
 * head, swept hair over it, scolding in front of the body. The two hair groups are drawn the other
 * way round and flipped when they are handed to portrait, while body and arm are used as drawn.
 */
import { cut, oval, ribbon } from '../../kit/cut';
import { cloth } from '../../kit/figure/cloth';
import { portrait } from '../../kit/figure/figure';
import { raisedFinger } from '../../kit/figure/hands';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// A heron: grey blue, all neck and beak, a crest that trails behind her, and loud.

const skin = '#e0ab88';
const hair = '#d8b25c';
const gold = '#ecd08a';
const coat = '#8799ac';
/**
 * Shared by the hair band, the standing collar, the seam of the dress and the cuff, so a change
 * here shows in all four.
 */
const lining = '#44506a';
const linen = '#e9e2d2';

/**
 * The strands trail off to the left here, but portrait receives the group through stretch: -1, so
 * a tip at x -306 ends up at 306, on the side away from the raised arm. Edit it in these unflipped
 * numbers.
 */
const crest = group(
  sheet(ribbon('-60,-100 -150,-150 -240,-132 -306,-70', '40 30 17 0'), '#b58e42', { lift: 6 }),
  sheet(ribbon('-60,-84 -150,-112 -222,-76 -262,0', '46 32 18 0'), hair, { lift: 6 }),
  sheet(cut('-80,60 -98,0 -92,-70 -50,-124 10,-140 66,-112 84,-60 60,0! 0,40'), '#b58e42', { lift: 6 }),
  sheet(cut('-66,-118! -128,-138 -160,-104 -150,-58 -106,-40 -66,-54!'), '#c79f4c', { lift: 7 }),
  sheet(ribbon('-70,-108 -122,-116 -140,-84 -104,-62', '0 22 22 0'), gold, { lift: 3 }),
  sheet(ribbon('-102,-138 -94,-92 -104,-40', '15 17 14'), lining, { lift: 5 }),
);
/**
 * Flipped like the crest; both must turn together or the hair no longer meets round the head. The
 * first sheet is an arch that is open below, which keeps the face clear.
 */
const swept = group(
  sheet(
    cut(
      '76,-40! 84,-84 64,-124 20,-148 -40,-144 -88,-104 -104,-48 -92,16! -78,34 -72,0! -66,-40 -34,-74 20,-86 58,-72',
    ),
    hair,
    {
      lift: 9,
    },
  ),
  sheet(ribbon('64,-70 30,-112 -40,-112 -110,-96', '0 28 30 0'), gold, { lift: 4 }),
  sheet(ribbon('72,-62 20,-136 -60,-134 -140,-132', '0 22 26 0'), '#e0bd6c', { lift: 4 }),
  sheet(ribbon('30,-84 -30,-78 -72,-50 -110,-50', '0 22 22 0'), '#c79f4c', { lift: 4 }),
  sheet(ribbon('70,-66 92,-88 120,-84', '18 12 0'), hair, { lift: 5 }),
);

/**
 * The neck starts at y 60, well above the chin at 137, so the overlap hides the join when the head
 * tilts.
 */
const neck = group(
  sheet(cut('-42,60! -36,150 -42,214 -90,262! 0,330! 96,262! 46,214 38,150 44,60!'), skin, { lift: 0 }),
  print(cut('-30,112! 10,136 46,92! 40,160 48,214 96,262! 40,300 10,270! 26,210 14,160'), '#a9705c', 0.85),
  pen('M-22 150Q-16 200-4 236', '#8a5148', 4, 0.5),
);
const collar = group(
  // The standing collar behind her, then its two points like raised wings.
  sheet(cut('-70,262! -128,150 -142,78! -80,124 0,134 84,112 156,44! 138,150 78,262!'), lining, { lift: 8 }),
);
/**
 * The tips at -146,78 and 160,42 nearly match the collar's -142,78 and 156,44, so that front and
 * back read as one collar. Move them in pairs.
 */
const wings = group(
  cloth(cut('-40,330! -96,286 -132,190 -146,78! -100,150 -66,220 -14,300!'), coat, { shade: 0.1, edge: 0.7 }),
  cloth(cut('34,330! 98,284 144,186 160,42! 104,146 66,220 6,300!'), '#76889e', { shade: 0.5, edge: 0.6 }),
);
/**
 * Three falls of linen, the longest first so that the shorter ones lie on top. For -16, 380, 40
 * the lower corners come out at 24,366, then -16,380, then -56,362: the two sides hang unevenly by
 * four units.
 */
const jabot = group(
  sheet(cut('-44,232! 0,252 46,230! 50,256 0,276 -48,258!'), linen, { lift: 6 }),
  [
    [-16, 380, 40],
    [18, 360, 36],
    [0, 336, 34],
  ].map(([x, low, wide]) =>
    sheet(cut(`-10,262! 12,262! ${x + wide},${low - 14}! ${x},${low} ${x - wide},${low - 18}!`), linen, { lift: 5 }),
  ),
);

/**
 * Both layers of the cape get the same highlight down the left side; outline, colour and folds are
 * what the caller varies.
 */
const feathered = (path: string, colour: string, folds: string[]) =>
  cloth(cut(path, 0.5), colour, { folds, lights: ['-80,276 -140,340 -170,420'] });

/**
 * The order is the order of dressing. The lower cape layer reaches to about y 506 and the upper
 * one to 416, so a jagged strip of the lower shows beneath it. The capes start near y 260 and
 * cover the foot of the neck, which runs on to 330. The wings come last, over cape and jabot.
 */
const body = group(
  collar,
  neck,
  cloth(cut('-120,330! -168,430 -176,560 -190,760! 196,760! 180,560 172,430 124,330!'), coat, {
    folds: ['-100,440 -110,580 -126,760', '100,440 110,580 126,760', '-20,480 -26,600 -30,760'],
  }),
  pen('M10 400L14 760', lining, 5),
  [470, 530, 590, 650].map((y) => sheet(oval(-14, y, 8), '#c9b07a', { lift: 3 })),
  feathered(
    '-90,262! 94,262! 170,300 212,374! 190,420! 160,408! 128,462! 84,440! 40,498! 2,462! -44,506! -78,450! -126,470! -152,414! -190,424! -208,370! -164,296',
    '#7b8da1',
    ['-60,280 -100,360 -116,480', '70,280 116,360 124,470', '110,280 170,350 196,430', '-20,300 -30,400 -40,510'],
  ),
  feathered(
    '-84,254! 88,254! 146,278 184,330! 166,372! 132,352! 104,400! 62,372! 20,414! -12,380! -56,416! -84,366! -124,388! -150,340! -182,346! -142,276',
    coat,
    ['-60,270 -96,320 -104,396', '70,270 100,320 110,400', '-90,268 -140,310 -166,350'],
  ),
  jabot,
  wings,
);

/** The arm comes out from under the cape, elbow first, and the finger tells heaven to listen. */
const scolding = group(
  cloth(cut('-112,268! -160,262 -232,306 -282,372! -262,420 -206,430 -150,400!', 0.7), '#76889e', { shade: 0.2 }),
  put({ x: -206, y: 212, turn: -10, scale: 0.98 }, raisedFinger(skin)),
  cloth(cut('-242,226! -172,206! -164,290 -184,384! -222,430 -272,416 -296,366! -276,290', 0.7), coat, {
    folds: ['-196,230 -200,310 -230,410', '-222,240 -240,310 -270,390'],
    lights: ['-238,240 -262,300 -282,356'],
    shade: 0.15,
  }),
  sheet(cut('-250,212! -168,190! -160,222! -242,248!'), lining, { lift: 5 }),
);

/**
 * The tip of the nose, -75,46, lies right at the edge of the face outline at that height.
 * noseLight starts from nearly the same point, -77,46, so the two paths have to move together.
 */
export const chance_st = portrait(
  {
    // A step out of her place: whoever stands in the middle needs room for two hands.
    at: [574, 238],
    scale: 0.87,
    tilt: 4,
    face: {
      skin,
      turned: 'right',
      // All cheekbone and chin.
      outline: cut(
        '-72,-62 -77,-24 -74,6! -78,30! -66,66 -48,100! -24,132 -10,137! 12,137! 28,128 50,98! 66,60 76,28! 73,4 77,-40 62,-96 0,-118 -52,-100',
        0.7,
      ),
      long: 1.12,
      brow: '#7d5220',
      bushy: 1.15,
      browLong: 1.1,
      arch: 4,
      iris: '#4f86b4',
      eyes: 0.98,
      round: 0.9,
      slant: 4,
      lashes: 0.1,
      heavy: 0.5,
      lid: 17,
      lids: '#c08468',
      lips: '#b3443f',
      mouth: 1.42,
      full: 1.15,
      age: 0.45,
      // It comes round the corner before she does.
      noseCut: cut('-75,46! -60,56 -38,57! -19,57 -14,47! -19,37! -25,46 -40,49', 0.6),
      noseLight: cut('-13,-26! -28,-4 -46,20 -77,46! -60,50 -42,49! -30,26 -18,4', 0.5),
    },
    hair: { behind: put({ stretch: -1 }, crest), before: put({ stretch: -1 }, swept) },
    body,
    before: scolding,
  },
  // She has drawn breath, and somebody is going to hear about it.
  { brows: [-7, 1], lifted: 9, knit: 0.8, eyes: 0.95, squint: 0.4, smile: 0.2, skew: -2.6, open: 0.7 },
);
