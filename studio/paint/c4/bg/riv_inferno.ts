/*
 * Paints the parlour with its front door, and then the same door from close by, once quiet and
 * once just after somebody has vanished. The things in the room are built around a zero point of
 * their own and put in their places at the end, where their order decides what covers what. The
 * two close views share one parlour group, so they differ only in what is laid over it. The
 * colours of the door are shared by all three.
 */
import { darker, lighter, mix, thin } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { boards, plane } from '../../kit/depth';
import { damask } from '../../kit/drapery';
import { FLESH, LILY, PARLOUR, bud, fold, frontDoor, gums, torn } from '../../kit/flesh';
import { glow, lamp } from '../../kit/light';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { books } from '../../kit/things';

// Somebody has furnished the inside of a creature as a parlour. The creature has begun to heal.

const door = { x: 979, y: 612, width: 236, height: 566 };
/**
 * One gold for the picture frame, the bands on the vase, the fittings of the chest and the rod
 * that carries the silk.
 */
const gold = '#d8a04c';
/**
 * What burns behind the door. The door, both glows and the strip on the floor take it from here;
 * the near door isn't given it and stays dark.
 */
const heat = '#ffc860';
const paint = '#2c8c90';
const bone = '#ecdcb8';

/** He looks as if the painter had kept him waiting, and has been given less room than he paid for. */
const portrait = within(
  rect(-84, -126, 168, 252),
  print(rect(-84, -126, 168, 252), { colours: ['#24382c', '#a4a468'] }),
  put(
    { y: 62, scale: 0.6 },
    sheet(
      cut('-20,70! -60,0 -70,-80! -110,-60! -110,140!', 0.8) + cut('26,70! 62,0 66,-96! 110,-60! 110,140!', 0.8),
      '#1c1420',
      { lift: 6, edge: 0.7 },
    ),
    sheet(
      ribbon('-14,-50 -38,-72 -46,-98 -34,-122', '14 13 9 0') + ribbon('22,-52 46,-72 56,-98 46,-124', '14 13 9 0'),
      '#f4e4bc',
      { lift: 6, edge: 0.9 },
    ),
    sheet(cut('-28,-36! -40,6 -40,60 -62,112! -20,96 30,90 62,110! 50,60 46,4 34,-36! 4,-62', 0.9), '#ece6dc', {
      lift: 5,
      edge: 0.8,
    }),
    sheet(cut('-96,140! -84,84 -34,60! 2,90 36,60! 84,86 98,140!', 0.8), '#6c2c6c', { lift: 8, edge: 0.8 }),
    sheet(poly('-36,58 -8,76 -22,104 -52,74') + poly('38,58 10,76 26,104 54,74'), '#b89048', { lift: 5, edge: 0.8 }),
    // He looks down on whoever comes in, over a long nose.
    sheet(cut('-26,-26 -27,6 -18,38 -2,60 12,60 26,36 34,4 32,-28 18,-44 4,-34 -12,-44', 0.9), '#e0583c', {
      lift: 6,
      edge: 0.7,
    }),
    print(cut('10,-38! 18,-44 32,-28 34,4 26,36 12,60 4,61! 16,30 8,4', 0.9), '#8c2430', 0.75),
    pen('M-24-16Q-12-20-2-10M32-18Q20-20 10-10', '#2c0c14', 6),
    print(cut('-22,-6! -10,-10 -2,-2! -12,2') + cut('30,-8! 18,-10 10,-2! 20,2'), '#fff08a'),
    print(oval(-12, -3, 3, 4) + oval(18, -4, 3, 4), '#2c0c14'),
    pen('M4-6L0 20L10 22', '#8c2430', 4),
    pen('M-12 38Q4 32 20 40', '#3c0c18', 5),
  ),
);

/**
 * Takes whatever is to hang in it and centres on 0. The dark opening is 184 by 268 and the
 * portrait 168 by 252, so a shadow 8 wide is left all round.
 */
const frame = (...inside: Pieces[]) =>
  group(
    sheet(cut('-108,-152! -50,-158 0,-176 50,-158 108,-152! 114,0 108,152! 0,162 -108,152! -114,0', 0.7), gold, {
      lift: 14,
      edge: 0.8,
    }),
    sheet(rect(-92, -134, 184, 268), darker(gold, 0.4), { lift: 3 }),
    inside,
  );

/** The shelf has begun to rot, and the books have let themselves go. */
const shelf = group(
  sheet(rect(-124, -238, 248, 470), '#1c0c18', { lift: 12 }),
  [0, 1, 2, 3].map((row) => {
    // The board under this row. Four rows of 114 give -124, -10, 104 and 218, counted from the top
    // of the back panel.
    const y = -238 + (row + 1) * 114;
    // Books first and the board last, so that it covers their feet; its middle sags by 4, 7, 12 or
    // 2. The second row has one book that has toppled over, and in the last there is flesh from 10
    // to 112. In the other rows these conditions give false, which leaves nothing behind. The
    // uprights come after all the rows and hide the ends of the boards.
    return [
      put(
        { x: -108, y: y - 4, turn: [1, -1, 3, 0][row] },
        books(60 + row, [206, 150, 196, 120][row]!, ['#8a6a3c', '#5c3c48', '#9c8460', '#4c5c4c'], 92),
      ),
      row === 1 && put({ x: 66, y: y - 2, turn: -62 }, books(70, 30, ['#9c8460'], 88)),
      row === 3 &&
        sheet(cut(`10,${y}! 20,${y - 44} 60,${y - 60} 100,${y - 36} 112,${y}!`, 0.9), FLESH, { lift: 7, edge: 0.8 }),
      sheet(ribbon(`-124,${y} 0,${y + [4, 7, 12, 2][row]!} 124,${y}`, '13 13'), '#6a4030', { lift: 8, edge: 0.6 }),
    ];
  }),
  sheet(rect(-136, -244, 24, 484), '#7c4c38', { lift: 12, edge: 0.6 }),
  sheet(rect(112, -244, 24, 484), '#5c3428', { lift: 12, edge: 0.5 }),
  sheet(cut('-150,-240! -140,-272 0,-292 140,-272 150,-240!', 0.6), '#8a5840', { lift: 12, edge: 0.7 }),
);

/**
 * Zero is the middle of its body and it stands on 102, so at y 788 its foot is on 890. The shadow
 * goes first, under the foot.
 */
const vase = group(
  print(oval(6, 100, 62, 13), '#1c0814', 0.6),
  sheet(
    cut('-30,-104! 30,-104! 18,-74 22,-50 58,-8 50,56 28,102! -28,102! -50,56 -58,-8 -22,-50 -18,-74', 0.9),
    '#150c18',
    { lift: 14, edge: 0.7 },
  ),
  print(oval(0, -103, 29, 7), '#3c2030'),
  print(ribbon('-20,-44 -42,-4 -38,44', '0 11 0'), '#f0c8b0', 0.75),
  pen('M-51-22Q0-6 51-22M-54 8Q0 26 54 8', gold, 4),
);

/**
 * Table and chest are one piece, so they can't be moved apart. The gold bands run from -74 to 76,
 * across lid and box, and the lock sits over the seam at -8: all of these have to come after both.
 */
const chest = group(
  // On a table of its own, as one keeps what is used every day.
  sheet(
    cut(
      '-128,74! 128,74! 120,104! 96,104! 104,280! 78,280! 70,112! -70,112! -78,280! -104,280! -96,104! -120,104!',
      0.3,
    ),
    '#7c4c38',
    { lift: 14, edge: 0.6 },
  ),
  sheet(rect(-104, -10, 208, 86), '#a8643c', { lift: 12, edge: 0.7 }),
  sheet(cut('-110,-8! -106,-52 -80,-74! 80,-74! 106,-52 110,-8!', 0.7), '#c07c48', { lift: 10, edge: 0.8 }),
  [-66, 66].map((x) => sheet(rect(x - 9, -74, 18, 150), gold, { lift: 4, edge: 0.8 })),
  sheet(cut('-20,-22! 20,-22! 18,18 0,30 -18,18', 0.7), gold, { lift: 6, edge: 0.9 }),
  print(oval(0, -4, 5) + poly('-3,-4 3,-4 5,12 -5,12'), '#2c1018'),
);

/**
 * The back edge is at 612, where the front door has its foot too. Change one and the door floats
 * or sinks.
 */
const floor = plane('430,612 1590,612 2680,1120 -760,1120');

/**
 * The shade over the paper carries its transparency in the last two digits: 88 at the top, 00 from
 * the middle down. The skirting runs from 586 to 616 and so covers the line where the paper meets
 * the floor.
 */
const wall = group(
  damask({ x: 380, y: -20, width: 1260, height: 640 }, PARLOUR, LILY, 104),
  print(rect(380, -20, 1260, 640), { colours: ['#2a0c1c88', '#2a0c1c00', '#2a0c1c00'] }),
  sheet(rect(380, 586, 1260, 30), '#5c2c2c', { lift: 6, edge: 0.5 }),
);

/** Ribs, where a house has beams. */
const ribs = [0, 1, 2].map((i) => {
  // Each pair is wider and begins higher than the last: 500 and 26, then 670 and -34, then 840 and
  // -94. That is what makes the room come towards us.
  const [out, top] = [500 + i * 170, 26 - i * 60];
  // Side mirrors a rib about x 960. The feet of the first pair stand at 410 and 1510, those of the
  // last at 36 and 1884. Nearer ribs are thicker and darker and are painted later, over the ones
  // behind; the right one of a pair is a little darker than the left.
  return [-1, 1].map((side) =>
    sheet(
      ribbon(
        `${960 + side * 10},${top - 40} ${960 + side * out * 0.62},${top - 10} ${960 + side * out * 0.98},${top + 190} ${960 + side * out * 1.08},${top + 460} ${960 + side * out * 1.1},${650 + i * 90}`,
        `${34 + i * 12} ${42 + i * 16} ${44 + i * 18} ${38 + i * 14} ${46 + i * 16}`,
      ),
      mix('#f0b08c', '#7c3444', i * 0.3 + (side > 0 ? 0.16 : 0)),
      { lift: 14 + i * 4, edge: 0.7 },
    ),
  );
});

/** A strip of the paper has come off, as it does on a damp wall. */
const bare = group(
  torn(
    3,
    cut('1166,404! 1200,412 1226,398 1262,408! 1270,470 1262,530 1272,610! 1160,610! 1168,540 1158,470', 0.6),
    [
      '1140,380 1230,390 1290,420 1290,620 1150,640 1130,500',
      '1176,430 1230,420 1262,470 1250,560 1200,590 1170,530',
      '1186,450 1222,440 1240,480 1222,530 1190,520',
    ],
    ['1150,420 1190,470 1204,540 1190,620', '1280,400 1246,450 1250,520 1230,600'],
    '#e0b090',
  ),
  // It has rolled itself up on the floor.
  sheet(cut('1162,560! 1272,548! 1276,606 1158,616!', 0.5), '#e8c4a0', { lift: 8, edge: 0.9 }),
  sheet(ribbon('1146,622 1216,616 1288,614', '34 36 34'), '#d0a084', { lift: 12, edge: 0.9 }),
  sheet(oval(1288, 614, 9, 17), '#f0d4b4', { lift: 3, edge: 0.8 }),
  pen('M1288 604q7 4 5 12t-8 6', darker(PARLOUR, 0.2), 3),
);

/** Two boards have given way. */
const hole = group(
  torn(
    5,
    poly(
      '430,790 470,784 480,796 650,788 644,812 668,826 650,840 676,880 660,904 560,900 548,910 400,906 412,876 400,850 430,832',
    ),
    [
      '390,830 480,808 600,806 700,830 700,930 380,930',
      '430,856 500,826 590,828 640,860 600,890 480,896',
      '470,852 520,836 570,844 580,864 520,874',
    ],
    ['390,890 470,876 540,884 640,866 700,872', '400,830 470,846 530,838'],
    '#c88a64',
  ),
);

/** Silk, and underneath it a corner of what it hides. */
const silk = (() => {
  // Used three times: for the cloth, as the edge for its folds, and for the shade across it. Keep
  // it one path, or the folds come loose from the silk.
  const path = cut(
    '-150,-296! 150,-296! 142,-200 150,-100 146,20 156,120 150,200! 120,226 96,262 40,280! -10,296 -60,282 -110,298 -158,284! -146,150 -154,0 -144,-160',
    0.9,
  );
  // What is hidden goes first, and the silk over it, cut away at the lower right so that a corner
  // shows. The folds run past the hem on purpose, from -300 to 300, and within trims them. Each
  // has a pale stripe 24 to its left. The rod and its rings come last, over the upper edge.
  return group(
    sheet(cut('10,290! 30,236 80,190 150,180! 190,214 204,262 196,310 150,326 60,322!', 0.95), '#d85444', {
      lift: 8,
      edge: 0.8,
    }),
    sheet(cut('70,300! 84,256 120,226 160,226! 186,250 184,296 150,314 100,314!', 0.95), '#ee7a60', {
      lift: 8,
      edge: 0.8,
    }),
    print(ribbon('104,270 124,246 156,242', '0 9 0'), '#fff0dc', 0.95),
    sheet(path, '#f0dcb0', { lift: 18, edge: 0.9 }),
    within(
      path,
      [
        '-106,-300 -112,-100 -100,100 -116,300',
        '-58,-300 -50,-100 -66,100 -50,300',
        '-6,-300 -14,-60 4,120 -8,300',
        '48,-300 56,-100 44,80 20,290',
        '100,-300 96,-100 108,40 70,260',
      ].map((way, i) => [
        print(ribbon(way, '12 26 20 34'), i % 2 ? '#a87c68' : '#b88c70', 0.75),
        put({ x: -24 }, print(ribbon(way, '4 12 6 16'), '#fffaf0', 0.8)),
      ]),
      print(path, { colours: ['#40102000', '#40102000', '#40102055'], from: [0, 0], to: [1, 0.5] }),
    ),
    sheet(ribbon('-176,-304 176,-300', '14 14') + oval(-180, -304, 15) + oval(180, -300, 15), gold, {
      lift: 12,
      edge: 0.9,
    }),
    [-140, -84, -28, 28, 84, 140].map((x) => pen(oval(x, -300, 9, 13), lighter(gold, 0.3), 5)),
  );
})();

/**
 * From the back to the front. The ribs stand before the wallpaper, but the boards are laid over
 * their feet. The hole needs the boards beneath it, and the vase comes after the hole, because it
 * stands at its edge. The folds of flesh at both sides close over whatever reaches that far, and
 * only the silk and the chest are put in front of them.
 */
export const riv_inferno = backdrop({
  dark: '#80566a',
  stage: [
    print(rect(-20, -20, 1960, 1120), '#3c1220'),
    wall,
    ribs,
    boards(5, floor, { colour: '#7c4438', rows: 9, long: 0.24 }),
    frontDoor(door, paint, bone, heat),
    gums(3, door, 0.27),
    glow(door.x, 130, 300, heat, 0.6, 160),
    glow(door.x, 612, 330, heat, 0.8, 60),
    // What gets out under the door.
    print(poly('872,616 1086,616 1300,1120 560,1120'), { colours: [thin(heat, 0.75), thin(heat, 0.3), thin(heat, 0)] }),
    put({ x: 672, y: 346, turn: -1.5 }, frame(portrait)),
    put({ x: 1421, y: 389 }, shelf),
    bare,
    hole,
    put({ x: 682, y: 788 }, vase),
    fold(2, '200,-40 170,120 110,260 130,430 80,620 120,800 200,940 260,1120', -1),
    fold(3, '1700,-40 1760,100 1850,240 1830,420 1890,560 1860,760 1800,940 1720,1120', 1),
    put({ x: 332, y: 734, stretch: 0.82 }, silk),
    put({ x: 1584, y: 734 }, chest),
    lamp(door.x, 300, 900, '#ffe0a8', 1),
    lamp(door.x, 640, 760, '#ffdca0', 0.9),
    lamp(400, 740, 460, '#ffe4c0', 0.8),
    lamp(1584, 740, 320, '#ffd8b0', 0.6),
  ],
});

/**
 * The same door, about twice as wide. Its foot is on 900, and the floor of the parlour begins
 * there; these two belong together.
 */
const near = { x: 960, y: 900, width: 470, height: 880 };
/**
 * Everything that doesn't change between the two close views. The skirting hides the seam between
 * paper and boards, and the door is painted after it, so that it isn't crossed by it.
 */
const parlour = group(
  damask({ x: -20, y: -20, width: 1960, height: 1120 }, lighter(PARLOUR, 0.08), LILY, 190),
  boards(7, plane('-100,900 2020,900 2700,1120 -780,1120'), { colour: '#7c4438', rows: 4, long: 0.2 }),
  sheet(rect(-20, 866, 1960, 38), '#5c2c2c', { lift: 8, edge: 0.5 }),
  frontDoor(near, paint, bone),
  gums(3, near, 0.34),
  fold(4, '420,-40 380,60 300,110 260,230 190,330 150,560 190,800 140,1120', -1),
  fold(5, '1520,-40 1560,50 1660,90 1690,220 1780,340 1790,600 1740,860 1800,1120', 1),
);

/** Nothing burns behind it any more. */
export const riv_inferno_door = backdrop({
  dark: '#84687c',
  stage: [parlour, put({ x: 500, y: -20 }, bud(170, 620)), lamp(960, 380, 900, '#ffe8cc', 1)],
});

/** He has left, and the air claps shut where he was standing: scraps of his red cloth fly after him. */
const slit = { x: 1420, y: 360 };
/**
 * Three ribbons, one inside the other, from dark to nearly white: the first is 74 at its widest,
 * 44.4 halfway and 0 at both ends. The list mixes words and numbers, hence String and Number. Each
 * scrap is given as its distance from the slit, its turn and its size; with a size of 30 its point
 * is 54 from its own middle.
 */
const clap = group(
  glow(slit.x, slit.y, 420, '#ff8a5c', 0.8),
  glow(slit.x, slit.y, 240, '#fff0d8', 0.9, 330),
  [
    ['#5c1a34', 74],
    ['#e0603c', 46],
    ['#fff4d8', 22],
  ].map(([tone, wide]) =>
    sheet(
      ribbon(
        `${slit.x + 16},${slit.y - 310} ${slit.x - 14},${slit.y - 160} ${slit.x + 10},${slit.y} ${slit.x - 12},${slit.y + 170} ${slit.x + 8},${slit.y + 330}`,
        `0 ${Number(wide) * 0.6} ${wide} ${Number(wide) * 0.6} 0`,
      ),
      String(tone),
      { lift: 8, edge: 0.6 },
    ),
  ),
  [
    [-230, -120, 66, 30],
    [-170, 60, 100, 24],
    [-120, -230, 40, 20],
    [150, -150, -60, 24],
    [210, 40, -96, 28],
    [130, 190, -130, 20],
    [-130, 210, 130, 18],
  ].map(([x, y, turn, size]) =>
    put(
      { x: slit.x + x!, y: slit.y + y!, turn },
      sheet(
        cut(
          `0,${-size! * 1.8}! ${size! * 0.7},${-size! * 0.2} ${size! * 0.2},${size}! ${-size! * 0.7},${size! * 0.3}`,
          0.6,
        ),
        '#a8243a',
        {
          lift: 10,
          edge: 0.7,
        },
      ),
    ),
  ),
);

/**
 * The quiet view with the clap and a second lamp on the slit. The bud and the first lamp are
 * written out in both pictures: change them in both, or the room jumps when one follows the other.
 */
export const riv_inferno_door_blur = backdrop({
  dark: '#84687c',
  stage: [
    parlour,
    put({ x: 500, y: -20 }, bud(170, 620)),
    clap,
    lamp(960, 380, 900, '#ffe8cc', 1),
    lamp(slit.x, slit.y, 700, '#ffc8a0', 1),
  ],
});
