/*
 * Paints a bedroom from the wall forwards: wallpaper, floor, a picture hung back to front, the
 * bed, and a small table with a candle. The bed is built in the order in which one would make it,
 * headboard, pillows, blanket, then posts, and each part hides the unfinished edge of the one
 * before. Two lamps at the end light the whole, the wider one near the candle.
 */
import { darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { boards, plane } from '../../kit/depth';
import { damask } from '../../kit/drapery';
import { blossom } from '../../kit/garden';
import { glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { bottle, candle } from '../../kit/things';

// Two pillows. On one of them nobody has ever slept, and whoever hangs above them looks at the wall.

const wood = '#5c2c38';
/**
 * The frame of the picture and the knob of the drawer.
 */
const brass = '#e0a050';
/**
 * Blanket and ribbon are of the same cloth, and the folds are this tone darkened by 0.4.
 */
const silk = '#b02838';

/** A large picture from behind: its stretcher, its nails, and the string that was meant for this side. */
const turned = group(
  sheet(rect(-178, -128, 356, 256), brass, { lift: 20, edge: 0.8 }),
  sheet(rect(-160, -110, 320, 220), '#d8b890', { lift: 3 }),
  print(rect(-160, -110, 320, 220), { colours: ['#8c5c4c55', '#8c5c4c00', '#8c5c4c66'] }),
  [
    rect(-160, -110, 34, 220),
    rect(126, -110, 34, 220),
    rect(-160, -110, 320, 30),
    rect(-160, 80, 320, 30),
    rect(-15, -110, 30, 220),
  ].map((slat) => sheet(slat, '#a87048', { lift: 6, edge: 0.8 })),
  pen('M-140-40Q0 30 140-40', '#5c3830', 5),
  [-140, 140].map((x) => sheet(oval(x, -42, 8), '#4c3440', { lift: 4, edge: 0.9 })),
  sheet(poly('40,34 104,30 106,66 42,70'), '#f4e8d0', { lift: 3, edge: 0.8 }),
  pen('M50 46L94 43M52 57L80 55', '#7a4468', 3),
);

/**
 * slept chooses outline, tone and details together. The used pillow sinks from -86 at the side to
 * about -30 in the middle and gets creases; the other swells to -126 and gets its ribbon, with an
 * oval over the point where the loops meet. Both end at 560 + 44 = 604, and the blanket, which
 * comes later, covers that edge.
 */
const pillow = (x: number, slept: boolean): Piece =>
  put(
    { x, y: 560 },
    sheet(
      cut(
        slept
          ? '-190,44! -206,-30 -180,-86 -110,-74 -40,-34 40,-30 110,-78 176,-92 200,-36 188,44!'
          : '-186,44! -200,-40 -190,-104! -100,-122 0,-126 100,-122 190,-104! 200,-40 186,44!',
        0.9,
      ),
      slept ? '#d8a8a0' : '#f6e4d8',
      { lift: 12, edge: 0.9 },
    ),
    slept
      ? pen('M-90-58Q-40-10-10 6M90-60Q50-14 20 6M-150-20Q-110 0-90 26', '#8c4c54', 5, 0.7)
      : [
          pen('M-170-86Q0-106 170-86M-172 26Q0 36 172 26', '#d8a8a0', 5),
          // With a ribbon, as it was bought.
          sheet(ribbon('0,-126 4,-40 0,46', '26 24 26'), silk, { lift: 5, edge: 0.9 }),
          sheet(cut('0,-50! -60,-96 -74,-56 -60,-24! 0,-44! 60,-24 74,-56 60,-96!', 0.9), silk, { lift: 9, edge: 0.9 }),
          sheet(oval(0, -47, 15, 14), lighter(silk, 0.14), { lift: 6, edge: 0.9 }),
        ],
  );

/**
 * side is -1 for the left post and 1 for the right, and mirrors the shape. The left one starts at
 * 424 below the picture, leans out to 394, and at the top swings in over the bed to 534, where it
 * thins from 74 to 3. The right one goes from 1496 by way of 1526 to 1386.
 */
const post = (x: number, side: 1 | -1) =>
  sheet(
    ribbon(
      `${x},1120 ${x + side * 8},700 ${x + side * 30},380 ${x + side * 10},150 ${x - side * 110},20`,
      '74 64 52 38 3',
    ),
    side < 0 ? '#2c1628' : '#241022',
    { lift: 18, edge: 0.9 },
  );

/**
 * Used as the cloth and again as the mask for what lies on it. The turned-down sheet is drawn
 * wider than the bed, from 350 to 1580, and the mask trims it to the blanket's edge.
 */
const blanket = cut(
  '420,640! 600,596 800,610 960,594 1140,612 1320,594 1500,640! 1640,900 1700,1140! 220,1140! 280,900',
  0.9,
);

/**
 * The wallpaper ends at 680 and the floor begins at 668, so no gap can open between them. In the
 * shade over the wall the last two digits are the opacity: cc is 80 percent at the top, and 00 is
 * none. The posts follow the blanket in order to stand in front of its sides. The small table is
 * moved sideways only, so its heights can be read as those of the picture: its top is at 532 to
 * 560, and candle and flask stand at about 550.
 */
export const raze_inferno_bed = backdrop({
  dark: '#8c6478',
  stage: [
    damask(
      { x: -20, y: -20, width: 1960, height: 700 },
      '#6c2838',
      cut('50,4! 70,34 62,58 50,70 38,58 30,34', 0.9),
      110,
    ),
    print(rect(-20, -20, 1960, 700), { colours: ['#180816cc', '#18081600', '#18081600'] }),
    boards(6, plane('-60,668 1980,668 3300,1120 -1380,1120'), { colour: '#6c3438', rows: 6, long: 0.14 }),
    put({ x: 960, y: 196, turn: -1.5 }, turned),
    sheet(cut('450,700! 446,420! 520,376 700,400 960,350 1220,400 1400,376 1474,420! 1470,700!', 0.8), wood, {
      lift: 18,
      edge: 0.9,
    }),
    sheet(cut('490,700! 486,446! 700,436 960,392 1220,436 1434,446! 1430,700!', 0.8), darker(wood, 0.3), { lift: 4 }),
    pillow(730, true),
    pillow(1186, false),
    sheet(blanket, silk, { lift: 18, edge: 0.8 }),
    within(
      blanket,
      sheet(
        cut(
          '380,660! 600,616 800,630 960,614 1140,632 1320,614 1540,660! 1580,730! 1320,690 960,700 600,692 350,730!',
          0.9,
        ),
        '#f0d0c4',
        { lift: 6, edge: 0.8 },
      ),
      ['700,700 640,860 600,1100', '980,700 1010,880 980,1100', '1240,700 1300,880 1330,1100'].map((fold) =>
        print(ribbon(fold, '8 26 40'), darker(silk, 0.4), 0.6),
      ),
    ),
    post(424, -1),
    post(1496, 1),
    put(
      { x: 250, y: 0 },
      sheet(rect(-84, 560, 168, 240), darker(wood, 0.08), { lift: 12, edge: 0.7 }),
      sheet(rect(-66, 600, 132, 66), lighter(wood, 0.12), { lift: 5, edge: 0.8 }),
      sheet(oval(0, 633, 9), brass, { lift: 5, edge: 0.9 }),
      sheet(poly('-104,560 104,560 92,532 -92,532'), lighter(wood, 0.18), { lift: 12, edge: 0.9 }),
      put({ x: -34, y: 548, scale: 1.6 }, candle(70, 260)),
      put({ x: 46, y: 550, scale: 1.1 }, bottle('flask', '#8cb0c8', 0.5)),
      pen('M46 466Q50 430 62 404', '#6c8c5c', 6),
      put({ x: 64, y: 396, scale: 1.3 }, blossom('#c070d0')),
    ),
    glow(220, 400, 420, '#ffb060', 0.35),
    lamp(300, 380, 1150, '#ffd8a8', 1),
    lamp(1000, 380, 760, '#ffd8b0', 0.7),
  ],
});
