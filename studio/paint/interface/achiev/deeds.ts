/*
 * Paints seven square badges about deeds, each a stack of paper shapes listed from back to front.
 * The order carries the story in several: the bars come after the hand and key and so shut them
 * in, the flower follows the dark hole in the armour, and the ropes cross over both wrists.
 * Repeated parts such as petals, armour bands, ropes and board squares are worked out from an
 * index. The jar's outline is written twice, once for the glass and once as the window for its
 * contents, so both copies have to change together.
 */
import { hand } from '../../kit/figure/arm';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { emblem, rays } from '../../kit/emblem';
import { handwriting } from '../../kit/words';
import { glow } from '../../kit/light';
import { heartLamp } from '../../kit/motifs';
import { group, pen, print, put, sheet, within } from '../../kit/sheet';
import { bottle } from '../../kit/things';

// What she did, and to whom.

/** Murderer: eat while it is hot. */
const skull = cut(
  '-66,-60 -58,-118 0,-150 58,-118 66,-60 54,-20 36,-6! 34,34! 14,26 0,36 -14,26 -34,34! -36,-6! -54,-20',
  0.9,
);
/**
 * The skull is a bare outline, printed half see-through over the pale steam so that it seems to
 * form out of it. Its eyes and nose are one joined path in the same placement, so they stay in
 * their sockets when the head is moved or scaled. The bowl comes afterwards and covers the lower
 * end of the steam, and the green surface must follow the bowl or it would vanish behind it.
 */
export const murderer = emblem(
  ['#1c2420', '#3c5440', '#a8a060'],
  glow(0, -70, 230, '#d8f0a0', 0.5),
  print(cut('-70,70! -120,10 -60,-30 -30,0! 30,0! 70,-30 124,10 70,70!'), '#dcecb0', 0.4),
  put(
    { y: -52, scale: 1.12 },
    print(skull, '#e8f4c8', 0.85),
    print(oval(-27, -64, 17, 20) + oval(27, -64, 17, 20) + poly('0,-36 -9,-14 9,-14'), '#2a3a2c'),
  ),
  sheet(
    cut('-160,60! 160,60! 140,150 70,204! -70,204! -140,150'),
    { colours: ['#9a6a4a', '#5a342c'], to: [1, 1] },
    { lift: 16, edge: 0.6 },
  ),
  sheet(cut('-166,58! 0,36 166,58! 0,84'), '#6a8a3a', { lift: 6, edge: 0.4 }),
  put({ x: 120, y: 232, turn: 84, scale: 1.2 }, bottle('tall', '#8ab04a', 0.1)),
);

/** Science macabre: the notes are very neat. */
export const science = emblem(
  ['#122432', '#24566a', '#5a9aa0'],
  put(
    { x: -90, y: 30, turn: -12 },
    sheet(rect(-120, -170, 230, 330), '#e0e0d0', { lift: 12, edge: 0.6 }),
    handwriting(4, -96, -130, 180, 6, '#24465a', 26),
  ),
  pen('M20-256V-120M90-256Q80-180 96-130', '#1a2a34', 16),
  sheet(cut('-70,-110! 170,-110! 190,-70 190,190 170,214! -70,214! -90,190 -90,-70'), '#6fb4bc', {
    lift: 16,
    edge: 0.7,
  }),
  within(
    cut('-70,-110! 170,-110! 190,-70 190,190 170,214! -70,214! -90,190 -90,-70'),
    print(rect(-100, -60, 300, 300), '#2f7480'),
    put({ x: 50, y: 70, scale: 1.02 }, heartLamp),
    print(cut('-74,-90! -50,-100 -50,190! -74,180'), '#ffffff', 0.35),
    [
      [-20, 10],
      [120, -20],
      [140, 120],
      [-30, 140],
    ].map(([x, y], i) => print(oval(x, y, 6 + i * 2), '#d8f4f4', 0.6)),
  ),
  sheet(poly('-92,-140 192,-140 196,-100 -96,-100'), '#3a4a58', { lift: 12, edge: 0.6 }),
);

/** Resourceful: ask nicely, and keep the knife where it can be seen. */
export const resourceful = emblem(
  ['#1e1a30', '#443a5c', '#7a6488'],
  glow(10, 20, 260, '#ffd090', 0.5),
  put(
    { x: -6, y: -20, turn: 40, scale: 1.15 },
    sheet(`${oval(0, -74, 52)}M-26-74a26 26 0 1 0 52 0a26 26 0 1 0 -52 0Z`, '#f2c46a', { lift: 12, edge: 0.8 }),
    sheet(
      `${poly('-11,-26 11,-26 11,130 -11,130')}${poly('9,70 48,70 48,90 9,90')}${poly('9,104 40,104 40,124 9,124')}`,
      '#f2c46a',
      { lift: 12, edge: 0.8 },
    ),
  ),
  put(
    { x: 4, y: 240, scale: 1.35, turn: 6 },
    sheet(cut('-30,0! -44,120! 50,120! 30,0!'), '#9a74a6', { lift: 10 }),
    hand('pinch', '#a884b4'),
    sheet(poly('-40,0 38,-4 42,26 -42,32'), '#b893c0', { lift: 6, edge: 0.6 }),
  ),
  [-190, -64, 64, 190].map((x) => sheet(rect(x - 15, -300, 30, 620), '#1a1626', { lift: 22, edge: 0.5 })),
  sheet(rect(-300, -216, 600, 28), '#1a1626', { lift: 16, edge: 0.5 }),
);

/** Soft hearted: something grows where his heart was. */
export const softheart = emblem(
  ['#2c1c44', '#6a4484', '#b084b4'],
  glow(0, 0, 280, '#f0c8ff', 0.4),
  [-1, 1].map((side) =>
    put(
      { x: side * 150, y: -92, stretch: side },
      sheet(cut('-30,-50! 40,-60 86,-10 80,70! 40,50 -30,60!'), '#8a92a6', { lift: 10, edge: 0.7 }),
      sheet(cut('-34,-66! 34,-66 72,-22 70,20! 30,4 -34,10!'), '#aab2c4', { lift: 8, edge: 0.7 }),
    ),
  ),
  sheet(
    cut(
      '-130,-150! -84,-176! -40,-128 40,-128 84,-176! 130,-150! 150,-60 138,40 96,130! 110,236! -110,236! -96,130! -138,40 -150,-60',
    ),
    { colours: ['#dfe4ee', '#7a8498'], to: [1, 0.8] },
    { lift: 16, edge: 0.7 },
  ),
  print(cut('0,-128! 40,-128 84,-176! 130,-150! 150,-60 138,40 96,130! 0,150!'), '#6a7288', 0.4),
  [130, 166, 202].map((y, i) =>
    sheet(
      cut(
        `${-98 - i * 6},${y}! 0,${y + 14} ${98 + i * 6},${y}! ${104 + i * 6},${y + 34}! 0,${y + 50} ${-104 - i * 6},${y + 34}!`,
      ),
      '#a4acbe',
      { lift: 6, edge: 0.7 },
    ),
  ),
  sheet(cut('-84,-176! -40,-128 40,-128 84,-176! 70,-196 0,-160 -70,-196!'), '#c89a4a', { lift: 8, edge: 0.7 }),
  print(cut('-4,-70 40,-96 92,-70 100,-16 70,26 20,20 -10,-20'), '#1a1024'),
  sheet(ribbon('46,10 50,-60 36,-120', '12 11 9'), '#5f8a4a', { lift: 8, edge: 0.5 }),
  sheet(ribbon('48,-30 96,-60 120,-50', '6 28 0') + ribbon('46,-6 8,-30 -14,-22', '6 22 0'), '#7aa85a', {
    lift: 8,
    edge: 0.5,
  }),
  put(
    { x: 34, y: -134 },
    [0, 72, 144, 216, 288].map((turn) =>
      put({ turn }, sheet(cut('0,0! -22,-24 -16,-58 0,-64 18,-56 22,-22'), '#f2705a', { lift: 6, edge: 0.6 })),
    ),
    sheet(oval(0, 0, 14), '#ffd86a', { lift: 5, edge: 0.7 }),
  ),
);

/** Retribution: he sees her coming in the blade. */
export const retri = emblem(
  ['#1c0c20', '#4a1c3c', '#8a2c3c'],
  [-190, -110, 120, 196].map((x, i) =>
    print(
      ribbon(
        `${x},270 ${x + 44},150 ${x - 30},30 ${x + 30},-90 ${x - 10},-${170 + i * 16}`,
        `${60 - i * 4} 50 40 24 0`,
      ),
      i % 2 ? '#a86ac0' : '#c890d8',
      0.42,
    ),
  ),
  put(
    { turn: 8 },
    sheet(
      poly('-58,-110 58,-110 50,90 0,236 -50,90'),
      { colours: ['#f4f6fc', '#8e98ac'], to: [1, 0] },
      { lift: 16, edge: 0.8 },
    ),
    print(poly('0,-110 58,-110 50,90 0,236'), '#7a8498', 0.55),
    sheet(cut('-46,-10! -14,-40 20,-40 48,-14! 18,16 -16,16'), '#f4e4d0', { lift: 0 }),
    print(oval(2, -14, 23), '#120a14'),
    print(oval(-6, -22, 6), '#ffffff'),
    pen('M-50-18Q0-62 52-20M-30-70L34 52', '#8a3a3c', 7),
    sheet(poly('-110,-136 110,-136 104,-106 -104,-106'), '#c89a4a', { lift: 10, edge: 0.7 }),
    sheet(rect(-17, -230, 34, 96), '#5a1c2c', { lift: 8 }),
    pen('M-15-210L15-196M-15-184L15-170M-15-158L15-144', '#c89a4a', 6),
    sheet(oval(0, -236, 24), '#c89a4a', { lift: 8, edge: 0.7 }),
  ),
);

/** No mercy: check, and mate. */
const queen = group(
  sheet(cut('-62,0! -50,-30! 50,-30! 62,0!'), '#2c5a9a', { lift: 10, edge: 0.6 }),
  sheet(cut('-40,-30! -22,-110 -26,-180! 26,-180! 22,-110 40,-30!'), '#3a6cae', { lift: 10, edge: 0.6 }),
  print(cut('8,-30! 6,-110 8,-180! 26,-180! 22,-110 40,-30!'), '#1e3e70', 0.7),
  sheet(poly('-40,-196 40,-196 36,-176 -36,-176'), '#2c5a9a', { lift: 6, edge: 0.6 }),
  sheet(poly('-36,-196 -54,-266 -26,-234 -14,-280 0,-238 14,-280 26,-234 54,-266 36,-196'), '#e8ecf4', {
    lift: 8,
    edge: 0.7,
  }),
);
/**
 * Both chess pieces are drawn standing on 0,0 and growing upwards into negative y, the pawn to
 * -174 and the queen to -280. That lets a placement name the spot where the foot stands, and a
 * turn tips the piece over its own base.
 */
const pawn = group(
  sheet(cut('-50,0! -40,-28! 40,-28! 50,0!'), '#b8432a', { lift: 10, edge: 0.6 }),
  sheet(cut('-32,-28! -15,-98! 15,-98! 32,-28!'), '#d0562f', { lift: 8, edge: 0.6 }),
  sheet(cut('-28,-104! 28,-104! 22,-90! -22,-90!'), '#b8432a', { lift: 5, edge: 0.6 }),
  sheet(oval(0, -136, 38), '#e0683c', { lift: 8, edge: 0.6 }),
);
/**
 * The table goes down first, then the light squares, the standing pawn, the red pool and last the
 * fallen queen, who must lie on top of the pool. Her turn of -80 tips her to the left about her
 * foot at 190,176: at scale 1.36 the middle point of the height, 280 up, ends near -185,110,
 * almost across the board. Changing her turn or scale therefore moves the crown far more than the
 * base.
 */
export const no_mercy = emblem(
  ['#3a1420', '#7a2430', '#b8504a'],
  rays(14, 120, 380, '#ff9a7a', 0.16),
  sheet(poly('-300,70 300,70 300,300 -300,300'), '#5a2c2c', { lift: 12, edge: 0.5 }),
  [0, 1, 2].flatMap((row) =>
    [-4, -3, -2, -1, 0, 1, 2, 3].map((i) => {
      // Widths of one square along its lower and upper edges. The lower is larger, which makes the
      // board seem to recede, and both grow with the row: 74 and 60 in the first, 118 and 100 in
      // the third. Columns run from -4 to 3, so the eight of them lie evenly about x 0, from -296
      // to 296 on the first row's lower edge.
      const [near, far] = [74 + row * 22, 60 + row * 20];
      // Rows are 60 high and meet without a gap, since one ends where the next begins: 74 to 134,
      // 134 to 194, 194 to 254.
      const [top, low] = [74 + row * 60, 134 + row * 60];
      // Squares whose column and row add up to an even number are printed, four in each row, and
      // the table shows through between them. Negative columns are no trouble: -4 % 2 gives -0,
      // which still equals 0, and -3 % 2 gives -1, which doesn't. A skipped square leaves false in
      // the list, so whatever receives the list has to accept that. Square 0 of the first row has
      // its corners at 0,74 60,74 74,134 and 0,134.
      return (
        (i + row) % 2 === 0 &&
        print(
          poly([
            [i * far, top],
            [(i + 1) * far, top],
            [(i + 1) * near, low],
            [i * near, low],
          ]),
          '#e0c8a0',
          0.8,
        )
      );
    }),
  ),
  put({ x: 0, y: 92, scale: 1.32 }, pawn),
  sheet(cut('-150,206 -214,190 -236,214 -180,240 -60,246 10,232 0,208 -60,196'), '#b8202a', { lift: 3, edge: 0.5 }),
  put({ x: 190, y: 176, turn: -80, scale: 1.36 }, queen),
);

/** Lawful justice: bound, gagged, and still giving orders. */
export const l_justice = emblem(
  ['#24344c', '#5a7490', '#d0c4a8'],
  rays(12, 100, 360, '#fff0d0', 0.25),
  put(
    { x: -70, y: 110, turn: -12, scale: 1.5 },
    sheet(cut('-34,0! -50,130! 54,130! 34,0!'), '#e8ecf4', { lift: 8 }),
    hand('ward', '#4a80c4'),
  ),
  put(
    { x: 70, y: 110, turn: 12, scale: 1.5, stretch: -1 },
    sheet(cut('-34,0! -50,130! 54,130! 34,0!'), '#e8ecf4', { lift: 8 }),
    hand('ward', '#4a80c4'),
  ),
  [0, 1, 2, 3].map((i) =>
    sheet(
      ribbon(`-122,${108 + i * 24} 0,${120 + i * 24} 122,${104 + i * 24}`, '24 25 24'),
      i % 2 ? '#b8905a' : '#d0a86c',
      { lift: 8, edge: 0.6 },
    ),
  ),
  sheet(ribbon('10,176 70,220 64,290', '22 20 16') + ribbon('0,180 -24,236 -64,270', '22 20 14'), '#c09a60', {
    lift: 8,
    edge: 0.6,
  }),
);
