/*
 * Paints one stone room in three states. Three planes, back wall, right wall and floor, fix the
 * perspective, and the furniture is cut to fit them in scene coordinates. Most pieces are
 * constants built once; the shelf and the stool are functions, because their contents change. The
 * function room takes three switches, lists the pieces from back to front, lights them, and hangs
 * dark tools in front. The exports at the end differ only in those switches.
 */
import { demonMask, leatherArmour } from '../../kit/armoury';
import { type Colour, darker, lighter } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { laid, masonry, plane } from '../../kit/depth';
import { chain } from '../../kit/figure/jewels';
import { arch, moulding } from '../../kit/house';
import { dust, fallOfLight, glow, lamp } from '../../kit/light';
import { hook, pincers, pitchTorch, shackle } from '../../kit/prison';
import { backdrop } from '../../kit/scene';
import { type Pieces, flat, group, pen, print, put, sheet, within } from '../../kit/sheet';

// Everything in this room was made for one purpose. Somebody has filled the coffin with water and laid out a clean shirt.

const slate = '#7f7c7c';
/**
 * The base tone for the metal; lighter and darker make the variations, so a change here shifts
 * bars, chains, harrow and drain together.
 */
const iron = '#3d434f';
/**
 * Coffin, lid, bed, stool and stand are all shaded from this, which keeps the lid matched to its
 * coffin.
 */
const wood = '#6d4f3c';
/**
 * Both the torch and the large warm lamp take their place from here, so flame and light cannot
 * drift apart.
 */
const FLAME = [486, 300] as const;
/**
 * The line where back wall and floor meet; cells, passage and bars stand on it. The right wall
 * repeats it as a plain 628, which has to change along with it.
 */
const FLOOR = 628;

const wall = plane(`-60,60 1400,60 1400,${FLOOR} -60,${FLOOR}`);
/**
 * The far edge is on the left, at x 1400, and the wall grows from 528 high there to 1216 at the
 * right of the picture.
 */
const side = plane('1400,100 1960,-395 1960,821 1400,628');
/**
 * The near edge lies far outside the picture, so that the joints spread towards the viewer. The
 * right edge follows the foot of the right wall: at x 1960 it has come down to about 821, the same
 * as the wall's corner.
 */
const floor = plane(`-60,${FLOOR} 1400,${FLOOR} 2771,1100 -3340,1100`);

/**
 * Spreads count bars evenly between two edges. A caller passes a top above the arch and lets the
 * clip trim the bars to its curve.
 */
const bars = (from: number, to: number, top: number, count: number, tone: Colour = iron) =>
  Array.from({ length: count }, (_, i) => {
    // Half a step is kept free at both ends: seven bars from 600 to 832 stand about 33 apart, the
    // first near 617 and the last near 815.
    const x = from + ((to - from) * (i + 0.5)) / count;
    return sheet(rect(x - 5, top, 10, FLOOR - top), tone, { lift: 9, edge: 0.7 });
  });

/**
 * Kept as one outline because it is both the dark ground and the clip. Centre 716 and width 232
 * give the edges 600 and 832 that are passed to bars.
 */
const cellWithBed = arch(716, FLOOR, 232, 300, 0.05);
/**
 * Inside the clip the bed comes before the bars, so one looks at it through them. The mouldings
 * are laid on outside the clip and cover its edge. The shadow under the arch ends in a colour with
 * alpha 00 and fades out.
 */
const cells = group(
  // Another one, as empty as the first.
  print(arch(236, FLOOR, 220, 300, 0.05), '#12151f'),
  within(arch(236, FLOOR, 220, 300, 0.05), bars(126, 346, 300, 6, darker(iron, 0.25))),
  sheet(moulding(236, FLOOR, 220, 300, 0.05, 26), darker(slate, 0.12), { lift: 9 }),
  print(cellWithBed, '#2b2c36'),
  within(
    cellWithBed,
    print(poly(`560,${FLOOR} 620,566 860,566 900,${FLOOR}`), '#45444a'),
    print(poly('640,330 840,330 840,420 640,420'), { colours: ['#14161f', '#14161f00'] }),
    // A bed, and a blanket that nobody has turned back.
    sheet(rect(618, 476, 13, 120), wood, { lift: 7, edge: 0.6 }),
    sheet(poly('626,540 804,540 804,566 626,566'), wood, { lift: 6, edge: 0.5 }),
    sheet(cut('630,504! 650,494 674,496 682,510! 680,528! 630,530!'), '#d8c8a8', { lift: 5, edge: 0.6 }),
    sheet(cut('664,512! 730,504 806,508! 812,548 806,562! 740,556 690,566 662,558!'), '#7c4a44', {
      lift: 7,
      edge: 0.5,
    }),
    pen('M690 514Q700 540 694 560M742 508Q750 534 746 556', '#4a2a30', 4, 0.7),
    sheet(rect(800, 494, 13, 104), darker(wood, 0.15), { lift: 7 }),
    bars(600, 832, 320, 7),
    sheet(rect(596, 442, 240, 13), iron, { lift: 9, edge: 0.6 }),
  ),
  sheet(moulding(716, FLOOR, 232, 300, 0.05, 28), darker(slate, 0.04), { lift: 10, edge: 0.4 }),
);

const way = arch(972, FLOOR, 150, 200, 0.1);
/**
 * The far gate stands at y 584, higher than the doorway's foot at 628, which gives the passage its
 * depth. The light starts as a bright strip under that gate, 934 to 1010, and widens to 894 to
 * 1050 at the threshold while its alpha drops from dd to 22.
 */
const passage = group(
  print(way, '#0d0f17'),
  within(
    way,
    print(poly(`890,${FLOOR} 934,584 1010,584 1056,${FLOOR}`), '#1b1f2a'),
    // Behind this gate it is day.
    sheet(arch(972, 584, 74, 104, 0.1), '#1d212c', { lift: 3 }),
    [944, 958, 972, 986, 1000].map((x) => print(rect(x - 2, 486, 3.4, 94), '#39414f')),
    print(rect(936, 518, 72, 4) + rect(936, 552, 72, 4), '#39414f'),
    glow(972, 584, 120, '#bfe0ff', 0.85, 40),
    print(poly('936,580 1008,580 1010,587 934,587'), '#f4fbff'),
    print(poly(`934,587 1010,587 1050,${FLOOR} 894,${FLOOR}`), { colours: ['#d4ecffdd', '#a8ccf022'] }),
  ),
  sheet(moulding(972, FLOOR, 150, 200, 0.1, 26), darker(slate, 0.06), { lift: 10, edge: 0.4 }),
);

/** It hangs over the middle of the room, and what it is for would need explaining. */
const harrow = group(
  [
    [806, 792],
    [1018, 1030],
  ].map(([x, top]) => chain(`${top},-20 ${x},326`, darker(iron, 0.1), 10)),
  [0, 1, 2, 3, 4].map((i) =>
    sheet(
      poly([
        [838 + i * 37, 362],
        [850 + i * 37, 362],
        [845 + i * 37, 402],
      ]),
      darker(iron, 0.2),
      { lift: 3, edge: 0.5 },
    ),
  ),
  sheet(poly('824,348 1006,348 1006,364 824,364'), '#3a2c2c', { lift: 4 }),
  [0, 1, 2, 3, 4].map((i) =>
    sheet(
      poly([
        [814 + i * 46, 352],
        [829 + i * 46, 352],
        [822 + i * 46, 412],
      ]),
      darker(iron, 0.05),
      { lift: 4, edge: 0.7 },
    ),
  ),
  sheet(poly('804,334 1022,334 1022,354 804,354'), '#4a3630', { lift: 6 }),
  [0, 1, 2, 3, 4, 5].map((i) =>
    sheet(
      poly([
        [790 + i * 45, 338],
        [808 + i * 45, 338],
        [800 + i * 45, 424 + ((i * 7) % 3) * 5],
      ]),
      lighter(iron, 0.14),
      { lift: 7, edge: 0.9 },
    ),
  ),
  sheet(poly('776,308 1048,312 1048,342 776,340'), '#6a4a3a', { lift: 14, edge: 0.6 }),
  [806, 912, 1018].map((x) => sheet(rect(x - 9, 304, 18, 42), lighter(iron, 0.05), { lift: 5, edge: 0.7 })),
);

/**
 * Lean carries a chain sideways and turns its shackle. The first, with 30, ends at 1115, 430 and
 * its shackle is turned by 12; the second leans the other way and hangs 34 lower for its index.
 * The last chain sags from one plate to the other.
 */
const irons = group(
  [
    [1106, 300, 30],
    [1176, 308, -20],
  ].map(([x, y, lean], i) => [
    sheet(oval(x!, y!, 17, 17), darker(slate, 0.3), { lift: 6 }),
    pen(oval(x!, y! + 14, 11, 14), iron, 6),
    chain(
      `${x},${y! + 28} ${x! + lean! * 0.2},${y! + 90} ${x! + lean! * 0.3},${y! + 130 + i * 34}`,
      lighter(iron, 0.12),
      9,
    ),
    put({ x: x! + lean! * 0.3, y: y! + 138 + i * 34, scale: 0.56, turn: lean! * 0.4 }, shackle(lighter(iron, 0.12))),
  ]),
  chain('1106,330 1122,392 1154,398 1176,338', iron, 8),
);

/** A broken mirror, as far as one sees it from here: it shows the ceiling, which is no better. */
const glass = poly('-58,-88 52,-92 60,84 -54,90');
/**
 * The dark glass is printed first and shows through the gaps between the shards. The shards
 * overrun its outline and the clip trims them. The cracks are drawn after the mirrored tools, so
 * they run across the reflection as well.
 */
const mirror = put(
  { x: 1334, y: 367, turn: 5 },
  pen('M-30-110L0-146L30-110', darker(iron, 0.2), 4),
  sheet(poly('-74,-106 68,-110 76,102 -70,108'), '#5a4034', { lift: 14, edge: 0.7 }),
  print(glass, '#1c2230'),
  within(
    glass,
    print(poly('-58,-90 14,-92 -6,-8 -58,16'), '#8fa6bc'),
    print(poly('18,-92 54,-92 58,10 0,-8'), '#6a8099'),
    print(poly('-56,22 -6,-2 20,88 -54,92'), '#56697f'),
    print(poly('2,-2 58,16 60,60 30,86 24,84'), '#7f96ac'),
    put({ x: -30, y: -92, scale: 0.34 }, flat(hook('#1f2634'))),
    put({ x: 36, y: -96, scale: 0.32 }, flat(pincers('#1f2634'))),
    pen('M18-92L-4-6L-58 20M-4-6L24 88M-4-6L60 14', '#e8f4ff', 2.4, 0.9),
  ),
);

/**
 * Brackets, board and jar are the same either way; full only chooses between the book and a pale
 * strip on the board where it stood. The book is drawn around its own middle, so it can lean by 9
 * degrees without leaving its place.
 */
const shelf = (full: boolean) =>
  group(
    sheet(poly('1528,356 1540,353 1540,398'), darker(iron, 0.1), { lift: 6 }),
    sheet(poly('1622,334 1634,331 1634,376'), darker(iron, 0.1), { lift: 6 }),
    sheet(poly('1490,364 1664,324 1650,344 1494,380'), '#7a5844', { lift: 14, edge: 0.7 }),
    // A skull would have been usual. Somebody kept a jar of nails.
    sheet(cut('1504,322! 1526,317! 1528,358! 1504,362!', 0.6), '#5c6a70', { lift: 6, edge: 0.7 }),
    full
      ? put(
          { x: 1580, y: 294, turn: -9 },
          sheet(poly('-34,-54 42,-50 42,54 -34,52'), '#d0bc94', { lift: 6 }),
          sheet(poly('-42,-54 34,-56 36,52 -40,56'), '#4b2a38', { lift: 8, edge: 0.8 }),
          put({ x: -3, y: 4, scale: 0.29 }, flat(demonMask('#d0a050', '#e04a30'))),
        )
      : print(poly('1546,345 1612,330 1608,340 1548,355'), '#c0a488', 0.8),
    pen('M1640 328Q1668 300 1700 250M1650 326Q1660 280 1660 240M1654 300Q1672 290 1690 268', '#b8b4b8', 1.4, 0.5),
  );

const rim = '548,712! 660,690! 1056,716! 1070,760! 656,806! 534,776!';
/**
 * Lies 14 to 20 units inside the rim at its corners and serves twice, as the dark hollow and as
 * the clip for the water. The water begins about 20 lower at the back, which leaves a strip of dry
 * wood above it.
 */
const inner = '568,718! 664,702! 1040,724! 1052,754! 660,792! 556,770!';
/**
 * The handles drop or rise with the slanting side: 0.11 per unit from x 656 puts the plate at 742
 * on y 810.5 and the one at 960 on 786.6. The rim covers the upper edge of the box, the hollow and
 * the water go inside it, and the towel comes last because it hangs over the rim.
 */
const coffin = group(
  fallOfLight(cut('540,850! 1080,800! 1160,860! 800,940! 590,930!'), '#1a2138', 0.6),
  sheet(cut('534,772! 656,800! 1070,756! 1062,846! 658,902! 544,864!', 0.2), wood, { lift: 26, edge: 0.5 }),
  print(cut('656,800! 1070,756! 1062,846! 658,902!', 0.2), {
    colours: ['#1a0a2000', '#1a0a2066'],
    from: [0, 0],
    to: [1, 0.3],
  }),
  pen('M538 806L656 838L1068 790M541 836L657 872L1064 820', darker(wood, 0.5), 3.5, 0.7),
  [742, 960].map((x) => [
    sheet(rect(x - 34, 820 - (x - 656) * 0.11, 68, 11), '#a88a58', { lift: 8, edge: 0.8 }),
    pen(`M${x - 26} ${830 - (x - 656) * 0.11}q26 34 52 -4`, '#a88a58', 6),
  ]),
  sheet(cut(rim, 0.1), lighter(wood, 0.12), { lift: 8, edge: 0.8 }),
  print(cut(inner, 0.1), '#2a1d1e'),
  within(
    cut(inner, 0.1),
    print(cut('560,738! 664,722! 1046,742! 1054,770! 660,810! 548,790!', 0.1), {
      colours: ['#33586a', '#1f3a50'],
      to: [1, 0.6],
    }),
    // The torch lies in it, in pieces.
    glow(650, 750, 150, '#ff9a4a', 0.5, 40),
    print(
      ribbon('584,748 640,742 716,748', '0 7 0') +
        ribbon('610,761 690,757 770,763', '0 10 0') +
        ribbon('640,775 700,771 752,774', '0 7 0') +
        ribbon('668,786 700,784 728,786', '0 4 0'),
      '#ffc880',
    ),
    print(ribbon('800,748 880,745 930,750', '0 4 0') + ribbon('820,768 880,764 920,767', '0 4 0'), '#a8d0e0', 0.5),
  ),
  // A towel. It is the only thing here that was bought new.
  sheet(
    cut('930,706! 1016,712! 1024,750 1012,768! 1008,836 1014,858! 972,864 926,868! 932,820 920,776! 924,740', 0.6),
    '#f0e4cc',
    {
      lift: 10,
      edge: 0.7,
    },
  ),
  pen('M948 776Q956 820 950 862M984 772Q980 820 986 858', '#b0a08c', 4, 0.7),
  print(poly('924,834 1011,826 1012,836 926,845'), '#a8483c', 0.85),
);

/** What it was before it was a bath. */
const lid = put(
  { x: 452, y: 566, turn: 5 },
  sheet(cut('-38,-158! 40,-160! 74,-92! 40,158! -36,160! -72,-90!', 0.1), lighter(wood, 0.05), { lift: 22, edge: 0.7 }),
  pen('M-36-140L-56-90L-28 144M36-142L58-92L30 142', darker(wood, 0.45), 3, 0.8),
  // No name on the plate. They were ready for anybody.
  sheet(poly('-40,-92 42,-94 43,-50 -39,-48'), '#b08e58', { lift: 5, edge: 0.8 }),
  print([-33, 35].map((x) => oval(x, -86, 3) + oval(x, -56, 3)).join(''), '#5a4028'),
  pen('M-22 40q20 40 44 -2', '#a88a58', 7),
);

/**
 * Index 0 is the one pale, broad trickle, and it starts beside the coffin; the other three are
 * dark and thin. They come before the drain, which covers their ends. The slats are taller than
 * the hole and are clipped to it, and the outline hides where they were cut.
 */
const drain = group(
  // The whole floor leans towards it.
  [
    '1070,846 1130,830 1196,806',
    '1420,700 1350,750 1290,786',
    '1560,930 1420,860 1310,812',
    '900,960 1080,880 1200,820',
  ].map((line, i) => print(ribbon(line, i ? '0 4 7' : '10 13 9'), i ? '#1c2230' : '#8fb0c4', i ? 0.7 : 0.5)),
  print(oval(1244, 796, 74, 25), '#4c4a50'),
  sheet(oval(1244, 796, 66, 21), '#0a0c12', { lift: 0 }),
  within(
    oval(1244, 796, 66, 21),
    [1196, 1214, 1232, 1250, 1268, 1286].map((x) =>
      sheet(rect(x, 770, 7, 52), lighter(iron, 0.1), { lift: 3, edge: 0.7 }),
    ),
  ),
  pen(oval(1244, 796, 66, 21), lighter(iron, 0.18), 5),
);

/**
 * A constant of its own because stool needs it in both states, at different places in the order.
 */
const STAND = group(
  sheet(rect(1516, 540, 18, 262), darker(wood, 0.2), { lift: 6 }),
  sheet(cut('1504,574! 1500,546 1512,530 1538,530 1550,546 1546,574!', 0.9), lighter(wood, 0.08), {
    lift: 8,
    edge: 0.6,
  }),
  sheet(rect(1474, 600, 104, 15), darker(wood, 0.1), { lift: 7, edge: 0.6 }),
);

/**
 * Exactly one of the two conditions yields pieces. Without the armour the stand is bare; with it
 * the pale cloths go down first, then the stand in front of them, then the armour over its pole.
 */
const stool = (armour: boolean) =>
  group(
    fallOfLight(cut('1400,880! 1680,850! 1800,900! 1500,940!'), '#1a2138', 0.6),
    sheet(poly('1420,822 1444,822 1436,930 1414,930'), darker(wood, 0.1), { lift: 12, edge: 0.6 }),
    sheet(poly('1622,818 1646,818 1656,920 1634,922'), darker(wood, 0.25), { lift: 12 }),
    sheet(poly('1396,800 1664,794 1672,826 1392,832'), lighter(wood, 0.05), { lift: 14, edge: 0.7 }),
    !armour && STAND,
    armour && [
      sheet(cut('1416,770! 1520,758 1640,766! 1650,798! 1530,806 1408,802!', 0.6), '#c8bca8', { lift: 7, edge: 0.7 }),
      sheet(cut('1422,746! 1530,738 1632,744! 1642,772! 1530,782 1414,776!', 0.6), '#f6ecd8', { lift: 8, edge: 0.8 }),
      sheet(cut('1600,752! 1640,748! 1654,800 1648,862! 1626,858 1606,866! 1610,800', 0.6), '#f6ecd8', {
        lift: 8,
        edge: 0.8,
      }),
      STAND,
      put({ x: 1524, y: 658, scale: 0.7, turn: -2 }, leatherArmour('#94583c')),
    ],
  );

/** Its shadow reaches for the drain. */
const teeth = fallOfLight(
  poly([
    [1030, 664],
    [1440, 676],
    ...[5, 4, 3, 2, 1, 0].flatMap((i): [number, number][] => [
      [1092 + i * 71, 700 + i * 2],
      [1112 + i * 74, 776 + ((i * 5) % 3) * 14],
      [1056 + i * 69, 700 + i * 2],
    ]),
  ]),
  '#1a2138',
  0.75,
);

/** Wet feet have gone from the bath to the clothes. */
const traces = group(
  [
    [1108, 872, 1],
    [1150, 908, -1],
    [1212, 874, 1],
    [1258, 908, -1],
    [1322, 870, 1],
    [1370, 900, -1],
  ].map(([x, y, foot]) =>
    put({ x, y, scale: 1.15 }, [
      print(
        oval(-24, 0, 11, 7) + ribbon('-24,1 -4,3 10,0', '10 9 14') + cut(`0,-7 14,-10 24,-5 24,6 12,10 0,7`),
        '#0f1728',
        0.75,
      ),
      print(
        [0, 1, 2, 3].map((toe) => oval(33 - toe * 2.4, foot! * (toe * 5.6 - 7), 4.4 - toe * 0.6, 3)).join(''),
        '#0f1728',
        0.75,
      ),
    ]),
  ),
  // What she wore for months lies where it fell.
  sheet(
    cut(
      '470,960! 520,916 590,926 640,898 720,916 800,906! 850,950 900,972! 846,990 850,1012! 760,1000 700,1020! 610,1002 520,1016!',
      0.8,
    ),
    '#8a7a64',
    { lift: 12, edge: 0.6 },
  ),
  sheet(cut('560,950! 630,920 700,934 770,926! 740,966 660,976! 600,972'), '#6a5a4e', { lift: 6 }),
  pen('M520 980Q570 950 620 990M760 990Q790 950 840 976M700 1000Q700 976 730 960', '#4c4040', 5, 0.8),
);

/**
 * The two flat prints fill the whole side wall and floor, corner to corner, before the stones are
 * laid on them. The coffin must follow the drain, whose trickle starts under its edge, and the
 * shadow teeth must follow the stool to fall across what is there. Anything passed as more lies
 * above lamps and dust, but behind the hanging tools.
 */
const room = (pieces: { armour: boolean; book: boolean; washed: boolean }, ...more: Pieces[]) =>
  backdrop({
    dark: '#56679c',
    stage: [
      print(rect(-20, -20, 1960, 1120), '#5d5a5c'),
      masonry(9, wall, {
        colour: slate,
        rows: 8,
        long: 0.08,
        spots: [
          [480, 260, 420],
          [1180, 300, 330],
        ],
      }),
      print(poly(laid(side, '0,0 1,0 1,1 0,1')), { colours: ['#4d4a52', '#34333e'], from: [0, 0], to: [1, 0] }),
      masonry(12, side, { colour: '#5f5a62', rows: 7, long: 0.22, spots: [[1560, 380, 330]] }),
      print(poly(laid(floor, '0,0 1,0 1,1 0,1')), { colours: ['#67625f', '#56545a'] }),
      masonry(15, floor, { colour: '#77726f', rows: 8, long: 0.06, lift: 2, spots: [[960, 780, 900]] }),
      cells,
      passage,
      irons,
      mirror,
      harrow,
      shelf(pieces.book),
      put({ x: FLAME[0], y: FLAME[1], scale: 0.92 }, pitchTorch(520)),
      lid,
      drain,
      coffin,
      pieces.washed && traces,
      stool(pieces.armour),
      teeth,
      lamp(FLAME[0], FLAME[1], 1150, '#ffb070', 0.9),
      lamp(1520, 560, 560, '#ffb880', 0.62),
      lamp(972, 600, 210, '#cfe8ff', 0.8),
      dust(8, 700, 380, 460, 70, '#ffd0a0'),
      more,
    ],
    // The ceiling is full of them.
    front: [
      put({ x: 90, y: -120, scale: 1.9, turn: 4 }, hook('#0a0d15')),
      put({ x: 236, y: -170, scale: 1.4, turn: -3 }, pincers('#0a0d15')),
      put({ x: 1812, y: -150, scale: 2, stretch: -1, turn: -5 }, hook('#070910')),
    ],
  });

/**
 * Before the bath: the floor shows no footprints.
 */
export const felpris_bath = room({ armour: true, book: true, washed: false });
/**
 * The armour leaves the stand and the footprints appear together; no export shows one change
 * without the other.
 */
export const felpris_bath_noarmor = room({ armour: false, book: true, washed: true });
/**
 * The same state again, with only the book gone from the shelf.
 */
export const felpris_bath_nobook = room({ armour: false, book: false, washed: true });
