/*
 * Stacks four layers into one picture and then moves in closer on it. Two recipes come from the
 * first chapter, the room and its table; the chair and the spill are painted here as top layers,
 * to go behind and onto that table. The recipe hands the same args and order to each layer, lays
 * them over one another, and cuts out and enlarges the middle as a JPEG.
 */
import sharp from 'sharp';
import type { Recipe } from '../../../order';
import { orc_int_table, orc_int_table_bg } from '../../c1/bg/orc_int_table';
import { darker } from '../../kit/colour';
import { cut, oval, rect } from '../../kit/cut';
import { ORCHID, blossom } from '../../kit/garden';
import { lamp } from '../../kit/light';
import { toplayer } from '../../kit/scene';
import { print, put, sheet } from '../../kit/sheet';

// The table of that evening, a little later. The candles are as long as they were.

const wood = '#3a1c2c';
/**
 * Shared by the pool, the loose drops and, darkened by 0.3, what is left in the glass, so that
 * they stay one liquid.
 */
const red = '#c8142c';

/** Between the table and the stove: nobody sits there now. Her petals have caught on it. */
const chair = toplayer({
  dark: '#8c6478',
  stage: [
    sheet(
      cut(
        '826,660! 812,420 800,270! 822,236 850,262! 900,232 960,220 1020,232 1070,262! 1098,236 1120,270! 1108,420 1094,660!',
        0.8,
      ),
      wood,
      { lift: 16, edge: 1 },
    ),
    put({ x: 960, y: 392, scale: 1.7 }, print(ORCHID, { colours: ['#f0803a', '#ffc060'] })),
    [862, 1058].map((x) => print(rect(x - 9, 300, 18, 260), { colours: ['#c8482c', '#ffb050'] })),
    [
      [1096, 262, 1.5, 10],
      [1128, 300, 1.2, 60],
      [1104, 338, 1, 110],
    ].map(([x, y, scale, turn]) => put({ x, y, scale, turn }, blossom('#b565c8'))),
    lamp(960, 400, 700, '#ffb080', 0.8),
  ],
});

/**
 * The pool comes first, so the plate, the glass and the blossoms lie on it. Loose drops are
 * flattened to suit a table seen at a slant: a drop of 15 becomes 21 wide by 9 high. Positions are
 * those of the whole room, before the crop.
 */
const spilt = toplayer({
  dark: '#c89aa4',
  stage: [
    sheet(
      cut(
        '690,538! 960,530 1240,538! 1290,560 1352,574 1338,598 1262,606 1238,640 1232,700 1226,770 1207,794 1188,770 1186,700 1160,668 1100,664 1078,694 1076,820 1060,850 1043,824 1040,706 1000,668 860,668 818,656 794,690 788,764 769,788 751,762 750,684 716,642 640,628 598,606 630,580 676,566',
        0.9,
      ),
      red,
      { lift: 7, edge: 0.6 },
    ),
    print(cut('760,560 900,550 1010,556 940,572 820,580 730,604', 0.9), '#ff7a70', 0.75),
    [
      [540, 600, 15],
      [1430, 634, 20],
      [1392, 560, 10],
      [500, 680, 11],
      [1420, 720, 13],
    ].map(([x, y, r]) => sheet(oval(x!, y!, r! * 1.4, r! * 0.6), red, { lift: 4, edge: 0.6 })),
    // The plate has been pushed away, and the glass has fallen.
    put(
      { x: 1010, y: 646, turn: 8 },
      sheet(oval(0, 0, 150, 54), '#ece2e4', { lift: 12, edge: 0.9 }),
      sheet(oval(0, 0, 104, 34), '#d4c4cc', { lift: 3 }),
    ),
    put(
      { x: 720, y: 626, turn: 78, scale: 1.2 },
      sheet(cut('-30,-110! 30,-110! 26,-60 6,-40! 5,-4! 26,4! -26,4! -5,-4! -6,-40! -26,-60', 0.8), '#d8c8e4', {
        lift: 8,
        edge: 1,
      }),
      print(cut('-30,-110! 30,-110! 28,-84! -26,-90!', 0.6), darker(red, 0.3), 0.7),
    ),
    [
      [860, 600, 0],
      [1180, 590, 40],
      [1240, 660, 80],
    ].map(([x, y, turn]) => put({ x, y, turn, scale: 1.1 }, blossom('#b565c8'))),
    lamp(960, 600, 900, '#ffffff', 0.7),
  ],
});

/** The room, what stands in it and the table, from nearer than before. */
export const orchid_table_blood: Recipe = async (args, order) => {
  // Promise.all returns results in the order of the list, whichever layer finishes first. The room
  // must therefore stay at the head, as the ground, and the rest run from back to front: chair,
  // table, spill. If one layer fails, the whole picture fails.
  const [room, ...layers] = await Promise.all(
    [orc_int_table_bg, chair, orc_int_table, spilt].map(async (layer) => await layer(args, order)),
  );
  // The stack is written out before it is cropped, because sharp applies composite after extract
  // and resize within one pipeline, whatever the order of the calls. PNG keeps this middle step
  // free of loss.
  const whole = await sharp(room)
    .composite(layers.map((input) => ({ input: Buffer.from(input) })))
    .png()
    .toBuffer();
  // The window reaches 222 + 1480 = 1702 across and 226 + 832 = 1058 down, and has to stay inside
  // the room, or extract fails. Enlarging is by about 1.298, so the point 960,600 lands near
  // 958,485. The window is not quite 16:9, and resize trims about a pixel of width to fill the
  // frame.
  return await sharp(whole)
    .extract({ left: 222, top: 226, width: 1480, height: 832 })
    .resize(1920, 1080)
    .jpeg({ quality: 82 })
    .toBuffer();
};
