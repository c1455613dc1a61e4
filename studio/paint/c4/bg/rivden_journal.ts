/*
 * Paints the den as four backdrops: the whole room, a nearer look at the passage and two domes, a
 * rushing view of bread in the air, and the open book. Strings of points become outlines through
 * cut, ribbon and oval; sheet, print and pen give those their paint, and group and put build them
 * into larger pieces. Small things are drawn around their own 0, so one drawing serves several
 * scenes at different places and scales. Within a list, what comes later lies on top. The pieces
 * are built as the module loads, so each constant must stand above whatever uses it.
 */
import { type Colour, darker, lighter } from '../../kit/colour';
import { type Point, cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { BONE, denFloor, denWall, lantern } from '../../kit/den';
import { plane } from '../../kit/depth';
import { dust, glow, lamp } from '../../kit/light';
import { rush } from '../../kit/rush';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { handwriting } from '../../kit/words';

// Rivera has something that holds the book for her. It keeps her reading glasses, too.

const paper = '#f6e8c4';
/**
 * Shared by the lines in the small book, the handwriting, and the outlines of the people and the
 * heart on the big pages, so one change recolours all the writing.
 */
const ink = '#3c2c3c';
/**
 * The cushion and the ribbon in the small book share this, and the hollow and the shine on the
 * cushion are mixed from it, so they follow when it changes.
 */
const velvet = '#b83444';
/**
 * The darkest holes take this colour: the sockets behind the glasses, the owl's pupils, the crack
 * in the egg and one end of the passage's shading.
 */
const night = '#12242c';

/**
 * The two lists need not be equally long: the wing's fingers give three points and four widths,
 * and the big finger bones two points and three widths. Widths run in the order of the points, so
 * a small last one, such as 0 or 2, makes a tip.
 */
const bone = (points: string, widths: string, tone: Colour = BONE) =>
  sheet(ribbon(points, widths), tone, { lift: 9, edge: 0.9 });

/** A wing without its skin, to the right: its shoulder on 0, 60. */
const wing = (tone: Colour) =>
  group(
    ['258,-182 336,-90 352,70', '258,-182 300,0 282,190', '258,-182 240,10 196,236', '258,-182 180,20 104,214'].map(
      (finger) => bone(finger, '13 11 8 2', darker(tone, 0.08)),
    ),
    bone('40,50 96,-10 150,-30', '24 15 22', tone),
    bone('150,-30 200,-110 258,-182', '20 13 19', tone),
    bone('258,-182 276,-214 268,-244', '14 11 0', tone),
    [
      [150, -30, 14],
      [258, -182, 13],
    ].map(([x, y, r]) => sheet(oval(x!, y!, r!), lighter(tone, 0.2), { lift: 6, edge: 0.9 })),
  );

/**
 * Cover, left page, right page, writing, ribbon: each lies on the one before. The pages share the
 * corners 0,-46 and 0,60, so they meet without a gap, and the cover reaches 190 to each side to
 * show around them. The right page has three lines to the left's four, and its last stops at 60
 * instead of 24, so the writing ends partway.
 */
const book = group(
  sheet(cut('-176,-44! -80,-60 0,-40! 80,-60 176,-44! 190,66! 90,50 0,72! -90,50 -190,66!', 0.6), '#7c2c3c', {
    lift: 12,
    edge: 0.7,
  }),
  sheet(cut('-164,-50! -80,-68 0,-46! 0,60! -84,40 -176,54!', 0.6), paper, { lift: 6, edge: 0.9 }),
  sheet(cut('164,-50! 80,-68 0,-46! 0,60! 84,40 176,54!', 0.6), darker(paper, 0.08), { lift: 6, edge: 0.9 }),
  pen(
    'M-140-34Q-80-46-24-30M-144-14Q-82-26-24-10M-148 8Q-84-6-24 12M-152 30Q-90 16-24 32M140-34Q80-46 24-30M144-14Q82-26 24-10M148 8Q84-6 60 2',
    ink,
    4,
    0.55,
  ),
  sheet(ribbon('10,56 16,90 8,124', '13 13 15'), velvet, { lift: 7, edge: 0.8 }),
);

/** Its head is a beast's, long and mild. */
const reader = group(
  put({ stretch: -1 }, wing(BONE)),
  wing(darker(BONE, 0.1)),
  bone('0,20 0,120 2,240', '22 19 17', darker(BONE, 0.2)),
  [0, 1, 2, 3, 4].map((i) =>
    [-1, 1].map((side) => {
      // Ribs sit 30 apart, from 48 down to 168, and the list of widths needs one entry for each i.
      // For i = 2 on the right, y is 108 and wide is 80, so the rib runs 0,108 to 60,102 to 80,130
      // and curls back to 36.8,150. Multiplying by side mirrors it.
      const [y, wide] = [48 + i * 30, [62, 76, 80, 74, 60][i]!];
      return bone(
        `0,${y} ${side * wide * 0.75},${y - 6} ${side * wide},${y + 22} ${side * wide * 0.46},${y + 42}`,
        '12 13 12 5',
        side < 0 ? BONE : darker(BONE, 0.14),
      );
    }),
  ),
  bone('-66,38 0,28 66,38', '15 12 15'),
  // Claws that have learnt to be careful.
  [-1, 1].map((side) => [
    bone(`${side * 62},44 ${side * 128},140 ${side * 150},206`, '17 12 18', darker(BONE, 0.04)),
    bone(`${side * 150},206 ${side * 164},258 ${side * 176},296`, '15 10 15', BONE),
  ]),
  put({ y: 300 }, book),
  [-1, 1].map((side) =>
    [0, 1, 2].map((i) =>
      bone(
        `${side * 184},${282 + i * 17} ${side * 162},${278 + i * 19} ${side * 134},${284 + i * 19}`,
        '13 11 3',
        i ? darker(BONE, 0.05) : BONE,
      ),
    ),
  ),
  sheet(
    ribbon('-34,-78 -70,-104 -66,-152', '24 19 0') + ribbon('34,-78 70,-104 66,-152', '24 19 0'),
    darker(BONE, 0.12),
    { lift: 7, edge: 0.9 },
  ),
  sheet(cut('-44,-78 -50,-40 -34,-8 -24,44! -14,70 14,70 24,44! 34,-8 50,-40 44,-78 0,-100', 0.9), BONE, {
    lift: 12,
    edge: 0.9,
  }),
  print(cut('14,-96! 44,-78 50,-40 34,-8 24,44! 14,70 4,71! 14,20', 0.9), darker(BONE, 0.4), 0.5),
  print(cut('-40,-36 -22,-46 -10,-28 -20,-10 -36,-16', 0.9) + cut('40,-36 22,-46 10,-28 20,-10 36,-16', 0.9), night),
  print(cut('-10,44 -3,40 -4,58! -11,54') + cut('10,44 3,40 4,58! 11,54'), night),
  [-26, 26].map((x) => [print(oval(x, -22, 24, 20), '#c8fff0', 0.3), pen(oval(x, -22, 24, 20), '#e8b040', 6)]),
  pen('M-4-26Q0-32 4-26M-50-26L-62-40M50-26L62-40', '#e8b040', 6),
);

/** A glass dome on its foot, 250 high on 0, with something in it, drawn on 0 too. */
const dome = (...inside: Pieces[]): Piece => {
  // One outline does three jobs: a faint tint behind the contents, a sheen over them, and the
  // drawn rim. The contents go between the first two, which puts them inside the glass. They are
  // raised by 26 because the foot's top edge is at -26, so a thing drawn standing on 0 stands on
  // the foot. Nothing clips them: a piece much wider than 70 to each side would stick out through
  // the glass.
  const glass = cut('-74,-24! -76,-150 -60,-220 0,-252 60,-220 76,-150 74,-24!', 0.9);
  return group(
    sheet(cut('-92,0! -86,-26! 86,-26! 92,0!', 0.5), '#5c3c34', { lift: 10, edge: 0.8 }),
    print(glass, '#a8e4dc', 0.16),
    put({ y: -26 }, inside),
    print(glass, { colours: ['#e8fffa55', '#e8fffa08', '#e8fffa22'], to: [1, 0.3] }),
    pen(glass, '#dcfff6', 4, 0.75),
    print(ribbon('-52,-60 -56,-150 -40,-206', '0 13 0'), '#ffffff', 0.75),
    sheet(oval(0, -258, 11), '#e8b040', { lift: 4, edge: 0.9 }),
  );
};

/** Something the size of a fist has lain on it. It is kept ready for the next. */
const cushion = group(
  sheet(cut('-62,-6! -66,-44 -50,-62 0,-52 50,-62 66,-44 62,-6! 0,0', 0.9), velvet, { lift: 8, edge: 0.8 }),
  print(cut('-32,-46 -16,-56 0,-48 16,-56 32,-46 22,-32 0,-22 -22,-32', 0.9), darker(velvet, 0.6)),
  print(ribbon('-56,-40 -44,-54 -24,-54', '0 7 0'), lighter(velvet, 0.5), 0.8),
  [-62, 62].map((x) => sheet(oval(x, -10, 8), '#e8b040', { lift: 4, edge: 0.9 })),
);

/** The same for somebody who doesn't matter as much. */
const rag = group(
  sheet(cut('-54,-4! -60,-26 -52,-44 -20,-36 0,-32 24,-38 52,-46 62,-24 54,-2! 0,2', 0.8), '#9c9c94', {
    lift: 7,
    edge: 0.8,
  }),
  print(cut('-28,-36 0,-44 28,-38 20,-24 0,-16 -20,-24', 0.9), '#4c5458'),
  pen('M-52-20Q-30-10-6-12M20-14Q40-12 54-22', '#5c6468', 4),
);

/** An owl with the antlers of a fawn: somebody has been practising. */
const owl = group(
  sheet(
    ribbon('-14,-138 -34,-164 -30,-190', '8 6 0') +
      ribbon('-26,-156 -48,-170', '6 0') +
      ribbon('14,-138 34,-164 30,-190', '8 6 0') +
      ribbon('26,-156 48,-170', '6 0'),
    BONE,
    { lift: 5, edge: 0.8 },
  ),
  sheet(cut('-40,-20 -48,-70 -38,-126 -30,-146! 0,-134 30,-146! 38,-126 48,-70 40,-20 0,-4', 0.9), '#8a6448', {
    lift: 8,
    edge: 0.8,
  }),
  [-16, 16].map((x) => [print(oval(x, -112, 15), '#f0d8a0'), print(oval(x, -112, 7), night)]),
  print(cut('-6,-102! 6,-102! 0,-86!'), '#e8b040'),
);

/**
 * The glow comes after the dark crack and before the small pupil, so the light fills the crack and
 * the pupil still stands out on it. Both are centred near 4,-80, inside the crack, and have to
 * move with it.
 */
const egg = group(
  sheet(cut('-46,-56 -34,-120 0,-150 34,-120 46,-56 30,-12 0,-4 -30,-12', 0.9), '#c8dcc0', { lift: 8, edge: 0.9 }),
  print(cut('-20,-96! -4,-108 8,-92! 26,-98 16,-74! 22,-58 0,-66! -16,-54 -14,-76!', 0.4), night),
  glow(4, -80, 16, '#ffd040', 0.9),
  print(oval(3, -80, 5, 8), '#ffd84c'),
);

/**
 * The top of the board is at y, so anything put at the same y stands on it. A bracket is 16 wide,
 * so 46 from the right end leaves the same 30 as on the left: shelf(1440, 390, 300) has brackets
 * at 1470 and 1784, the second ending at 1800 on a board that ends at 1830. They start 2 above the
 * board's underside, which leaves no gap.
 */
const shelf = (x: number, wide: number, y: number) => [
  sheet(rect(x, y, wide, 20), '#7c5440', { lift: 12, edge: 0.8 }),
  [x + 30, x + wide - 46].map((at) =>
    sheet(cut(`${at},${y + 18}! ${at + 16},${y + 18}! ${at + 14},${y + 66} ${at},${y + 74}!`, 0.6), '#5c3c34', {
      lift: 8,
      edge: 0.6,
    }),
  ),
];

/**
 * An arch around x, where wide is half its width: niche(960, 440, -40, 650) runs from 520 to 1400.
 * The curve takes up a fixed 210 below top, whatever the width, so low has to lie well beneath
 * that. Frames are made by drawing a larger arch first and a smaller one on it with the same low,
 * which leaves a border at the sides and top and none at the foot.
 */
const niche = (x: number, wide: number, top: number, low: number) =>
  cut(
    `${x - wide},${low}! ${x - wide},${top + 210} ${x - wide * 0.7},${top + 60} ${x},${top} ${x + wide * 0.7},${top + 60} ${x + wide},${top + 210} ${x + wide},${low}!`,
    0.8,
  );

/**
 * Wall and floor meet at y 640, so the two planes must be changed together. The blur uses this
 * room again, moved by -960,-420 inside a put at 960,420, so that it turns and grows around that
 * point instead of around the corner.
 */
const room = group(
  denWall(41, plane('-80,-60 2000,-60 2000,640 -80,640'), 26, 0.54),
  denFloor(42, plane('-200,640 2120,640 3000,1140 -1080,1140')),
);

/**
 * Painted from the back forward: room, passage, reader, shelves, domes. The lantern is placed in
 * the reader's own measure, so 262,-124 at scale 0.8 comes to about 500,151 in the room, and it
 * follows if the reader is moved. Each pair of domes shares its y, 300 or 570, with a shelf. At
 * 0.74 a foot is 68 to each side, so the feet cover 1472 to 1608 and 1662 to 1798, on a board from
 * 1440 to 1830.
 */
const study = group(
  room,
  sheet(niche(960, 440, -40, 650), darker(BONE, 0.2), { lift: 14, edge: 0.8 }),
  print(niche(960, 408, -10, 650), { colours: ['#16343c', night] }),
  // Beside the passage, where nobody stands in front of it.
  put(
    { x: 290, y: 250, scale: 0.8 },
    sheet(cut('-22,336! 22,336! 18,470 112,526! -112,526! -18,470', 0.6), '#b8843c', { lift: 9, edge: 0.8 }),
    reader,
    // From its thumb.
    put({ x: 262, y: -124 }, lantern(620)),
  ),
  [300, 570].map((y) => shelf(1440, 390, y)),
  [owl, egg].map((kept, i) => put({ x: 1540 + i * 190, y: 300, scale: 0.74 }, dome(kept))),
  [cushion, rag].map((kept, i) => put({ x: 1540 + i * 190, y: 570, scale: 0.74 }, dome(kept))),
);

/**
 * The lamp shares the reader's x of 290, so moving the reader means moving the light as well. Lamp
 * and dust come after the study to lie over everything in it.
 */
export const rivden_journal_room = backdrop({
  dark: '#7c9ca0',
  stage: [study, lamp(290, 400, 620, '#fff4d8', 0.9), dust(4, 500, 330, 420, 60, '#ffeec8')],
});

/** The way out, and who waits there. */
const corridor = (x: number, wide: number, top: number) => {
  // This outline is both the dark opening and the edge that cuts off whoever stands in it. With x
  // 960 and wide 330 the opening starts at 630 and the figure's middle is at 735.6; its body
  // reaches 106.6 to each side, to 629, so the edge just trims it and it seems to stand behind the
  // frame. Its height is fixed at 268 and doesn't follow top.
  const way = niche(x, wide, top, 800);
  return group(
    sheet(niche(x, wide + 36, top - 40, 800), darker(BONE, 0.16), { lift: 14, edge: 0.8 }),
    print(way, { colours: ['#060c12', '#0e2028'] }),
    within(
      way,
      put(
        { x: x - wide * 0.68, y: 268, scale: 0.82 },
        print(ribbon('-26,-40 -66,-70 -76,-130 -40,-176', '30 27 17 0'), '#241420'),
        print(ribbon('26,-40 66,-70 76,-130 40,-176', '30 27 17 0'), '#241420'),
        print(cut('-50,-30 -56,40 -130,150! -130,600! 130,600! 130,150! 56,40 50,-30 0,-62', 0.9), '#241420'),
        [-20, 20].map((at) => [
          glow(at, 0, 40, '#ff9a30', 0.7),
          print(cut(`${at - 13},0! ${at},-8 ${at + 13},0! ${at},7`, 0.9), '#ffc840'),
        ]),
      ),
    ),
  );
};

/**
 * The wall ends at 800 because the corridor's arch does. Its frame covers 594 to 1326, so the
 * shelves, ending at 580 and starting at 1340, clear it by 14. At scale 1.7 a dome's foot is 156.4
 * to each side: 263.6 to 576.4 on the left and 1343.6 to 1656.4 on the right. That leaves under 4
 * at the inner end of each board, so a larger dome would hang over.
 */
const closer = group(
  denWall(43, plane('-200,-160 2120,-160 2120,800 -200,800'), 18, 0.52),
  denFloor(45, plane('-300,800 2220,800 3200,1400 -1280,1400')),
  corridor(960, 330, 40),
  shelf(206, 374, 575),
  shelf(1340, 374, 575),
  put({ x: 420, y: 575, scale: 1.7 }, dome(cushion)),
  put({ x: 1500, y: 575, scale: 1.7 }, dome(rag)),
  lamp(420, 380, 560, '#fff0cc', 1),
  lamp(1500, 380, 560, '#fff0cc', 0.9),
);

/** Two places are free. */
export const rivden_journal_room_zoom = backdrop({ dark: '#64848c', stage: closer });

/**
 * Used for the loaf itself, as the edge that trims the dark underside and the slashes, and for the
 * three outlines trailing above it in the blur. Those grow stronger towards the loaf, 0.25, 0.45,
 * 0.65, which gives the fall its direction.
 */
const crust = cut('-210,40! -226,-30 -170,-96 -60,-122 70,-112 176,-64 214,10! 190,62 90,86 -90,88 -186,70', 0.9);
const bread = group(
  sheet(crust, '#c07c3c', { lift: 22, edge: 0.8 }),
  within(
    crust,
    print(cut('-230,40! -120,66 60,62 220,10! 220,120! -230,120!', 0.9), '#7c4828', 0.8),
    [-126, -36, 56, 138].map((x) => [
      print(cut(`${x - 34},-130! ${x + 6},-60 ${x + 30},-6! ${x + 34},-66 ${x + 12},-130!`, 0.8), '#f4d494'),
      pen(`M${x - 34}-130Q${x + 2}-60 ${x + 30}-6`, '#8c5028', 7),
    ]),
  ),
);

/** She sees nothing but the bread, and it hasn't touched the floor yet. */
export const rivden_journal_room_blur = rush(
  backdrop({
    dark: '#64848c',
    stage: [
      put({ x: 960, y: 420, turn: 9, scale: 1.2 }, put({ x: -960, y: -420 }, room, corridor(560, 300, 60))),
      [0, 1, 2].map((i) =>
        put({ x: 1404 + i * 12, y: 20 + i * 62, turn: -34 + i * 12 }, pen(crust, '#ffe2ac', 5, 0.25 + i * 0.2)),
      ),
      glow(1440, 300, 420, '#ffe8b8', 0.5),
      put({ x: 1440, y: 290, turn: 12, scale: 1.12 }, bread),
      [
        [1300, 120, 15],
        [1590, 130, 11],
        [1650, 214, 17],
        [1226, 226, 10],
        [1480, 74, 9],
      ].map(([x, y, size]) =>
        sheet(
          cut(`${x! - size!},${y}! ${x},${y! - size!} ${x! + size!},${y! + 3}! ${x! + 2},${y! + size!}`, 0.6),
          '#f4d494',
          { lift: 8 },
        ),
      ),
      lamp(1440, 260, 900, '#fff0cc', 1),
    ],
  }),
  [1440, 290],
  330,
  undefined,
  0.12,
);

/** A person as she draws them: to be cut out, with no face. */
const subject = (outline: string, ...more: Pieces[]) => group(print(outline, '#e0bc90'), pen(outline, ink, 7), more);

/**
 * Points are taken in pairs, a move and then a line, so the stretch between two pairs stays open.
 * Four points along a row, at 0, 5, 10 and 15, give strokes from 0 to 5 and from 10 to 15. An odd
 * count would end in a move that draws nothing.
 */
const dashes = (points: readonly Point[], colour: Colour, wide = 6) =>
  pen(points.map(([x, y], i) => `${i % 2 ? 'L' : 'M'}${x} ${y}`).join(''), colour, wide);
/**
 * Twice count points, half a turn divided by count apart, go once around, which gives dashes as
 * many strokes as gaps. With count 9 there are 18 points 20 degrees apart: a stroke from 0 to 20,
 * a gap to 40, and the last gap, from 340, closes the ring.
 */
const circle = (x: number, y: number, r: number, count: number): Point[] =>
  Array.from({ length: count * 2 }, (_, i) => [
    x + Math.cos((i / count) * Math.PI) * r,
    y + Math.sin((i / count) * Math.PI) * r,
  ]);

/**
 * The right half repeats the left in reverse order with the sign of x turned, so a change on one
 * side needs its twin on the other. The hole in him is centred at 34,96 with radius 47 and must
 * stay inside the chest.
 */
const MAN = cut(
  '-34,-150 -44,-100 -36,-52 -34,-26! -100,0 -164,24 -190,90 -206,220 -214,330! -150,336! -140,230 -126,140! -118,250 -122,420! 122,420! 118,250 126,140! 140,230 150,336! 214,330! 206,220 190,90 164,24 100,0 34,-26! 36,-52 44,-100 34,-150 0,-170',
  0.8,
);
/**
 * Mirrored like the man, and slighter. Both outlines end at 420 and both are put at -146 on their
 * pages, so the two stand on one level across the book.
 */
const GIRL = cut(
  '-32,-140 -38,-100 -28,-56 -20,-40 -20,-14! -64,4 -100,22 -116,80 -128,190 -150,310! -108,318! -86,200 -76,120! -64,210 -92,420! 92,420! 64,210 76,120! 86,200 108,318! 150,310! 128,190 116,80 100,22 64,4 20,-14! 20,-40 28,-56 38,-100 32,-140 0,-156',
  0.8,
);
/**
 * A single closed band: over the crown, down one side, back up around the face and down the other.
 * The face stays open, so the mouth and its stitches can be drawn after it.
 */
const HAIR = cut(
  '0,-178 -48,-160 -62,-100 -66,-20 -84,60 -70,110! -46,70 -34,0 -36,-80 -26,-120 0,-132 26,-120 36,-80 34,0 50,80 74,104! 82,50 64,-20 62,-100 48,-160',
  0.9,
);

/** The page has a hole where he had a heart; what was cut out hangs by a strip. */
const three = subject(
  MAN,
  print(oval(34, 96, 47), darker(paper, 0.5)),
  print(oval(37, 99, 45), '#0c1218'),
  put(
    { x: 92, y: 84, turn: 24 },
    sheet(cut('-8,-14! 20,-46 60,-44 88,-10 78,32 40,44 6,22!', 0.9), '#f0cc9c', { lift: 14, edge: 0.9 }),
    pen('M30-14Q40-28 50-14Q60-28 68-12Q62 8 48 18Q34 6 30-14', '#a82c3c', 5),
  ),
);

/** The ink is fresh. */
const four = subject(
  GIRL,
  print(HAIR, '#a8482c', 0.85),
  pen(HAIR, ink, 5),
  pen('M-22-28Q0-18 22-28', '#a82c3c', 7),
  pen('M-14-34V-12M0-30V-8M14-34V-12', '#a82c3c', 4),
  dashes(circle(22, 84, 36, 9), '#a82c3c', 7),
);

/**
 * Side is -1 or 1 and mirrors everything around the fold at x 0. The same call gives the sheet,
 * its shading and the edge that trims the drawings, so those three agree as long as they use the
 * same side.
 */
const page = (side: number) =>
  cut(
    `0,-330! ${side * 200},-372 ${side * 500},-366 ${side * 740},-330! ${side * 760},60 ${side * 780},560! ${side * 400},520 0,560!`,
    0.6,
  );

/** Three of its fingers, over the edge of the page. */
const fingers = (side: number) =>
  [0, 1, 2].map((i) => {
    // The fingers lie 106 apart, at -118, -12 and 94. Each is 0.03 darker than the one above, and
    // the right hand starts at 0.1, so its lightest finger is still darker than the left hand's
    // darkest, at 0.06.
    const [y, tone] = [-118 + i * 106, darker(BONE, side < 0 ? 0.03 * i : 0.1 + 0.03 * i)];
    // Here up is an offset from the finger's y, positive downwards, matching the ends of the bones
    // it covers.
    const joint = (x: number, up: number, r: number) =>
      sheet(oval(side * x, y + up, r, r * 0.92), lighter(tone, 0.2), { lift: 12, edge: 0.9 });
    // From beyond the page inwards, with the joints last: they hide the breaks between the bones
    // at about 868 and 750. The tip reaches 640 while the page's edge is at 740 or more, so the
    // finger lies at least 100 over the paper.
    return [
      bone(`${side * 1010},${y + 40} ${side * 870},${y - 6}`, '56 40 54', tone),
      bone(`${side * 868},${y - 6} ${side * 752},${y + 4}`, '50 35 46', tone),
      bone(`${side * 750},${y + 4} ${side * 690},${y + 22} ${side * 640},${y + 56}`, '44 36 2', darker(tone, 0.1)),
      joint(868, -6, 31),
      joint(750, 4, 27),
    ];
  });

/** She has drawn a heart, and taken her time over it. */
const HEART = cut('0,-30! 16,-58 50,-60 66,-30 52,8 0,58! -52,8 -66,-30 -50,-60 -16,-58', 0.9);
/**
 * The seven slanting strokes run past the heart at both ends and are trimmed to it. The outline is
 * drawn outside that trimming, or the inner half of its line would be all that remained.
 */
const coloured = put(
  { x: -104, y: -236, turn: 8, scale: 1.05 },
  within(
    HEART,
    print(HEART, '#d8606c', 0.75),
    [-60, -40, -20, 0, 20, 40, 60].map((x) => pen(`M${x - 30} 60L${x + 34}-64`, '#b02c40', 7, 0.7)),
  ),
  pen(HEART, ink, 6),
);

/** And later she has had tea. */
const cupRing = put(
  { x: -100, y: 64 },
  pen(oval(0, 0, 82, 80), '#8a5428', 11, 0.42),
  pen(oval(2, 2, 78, 77), '#6c3c1c', 4, 0.45),
  print(oval(70, 92, 9, 8) + oval(88, 70, 5), '#8a5428', 0.5),
);

/**
 * Everything but the wall and the lamp is measured from the fold, put at 960,440. Under the pages
 * lie two darker copies, 14 and then 7 lower, whose edges show as a thickness of paper. Drawings
 * and writing are trimmed to their own page; the torn strip and the fingers come later and are
 * free to cross the edges.
 */
export const rivden_journal_item = backdrop({
  dark: '#94a09c',
  back: [denWall(44, plane('-300,-260 2220,-260 2220,1200 -300,1200'), 12, 0.5)],
  stage: [
    put(
      { x: 960, y: 440 },
      sheet(cut('-800,-350! -300,-400 0,-350! 300,-400 800,-350! 850,620! -850,620!', 0.4), '#7c2c3c', {
        lift: 30,
        edge: 0.7,
      }),
      [14, 7].map((out) =>
        put(
          { x: 0, y: out },
          sheet(page(-1), darker(paper, 0.24), { lift: 2 }),
          sheet(page(1), darker(paper, 0.28), { lift: 2 }),
        ),
      ),
      sheet(page(-1), paper, { lift: 7, edge: 0.8 }),
      within(
        page(-1),
        print(page(-1), { colours: ['#5c2c1c00', '#5c2c1c00', '#5c2c1c70'], to: [1, 0] }),
        put({ x: -330, y: -146 }, three),
        handwriting(5, -706, -290, 130, 3, ink, 46),
        coloured,
        cupRing,
      ),
      sheet(page(1), darker(paper, 0.03), { lift: 7, edge: 0.8 }),
      within(
        page(1),
        print(page(1), { colours: ['#5c2c1c80', '#5c2c1c10', '#5c2c1c00'], to: [1, 0] }),
        put({ x: 330, y: -146 }, four),
        handwriting(8, 540, -290, 150, 3, ink, 46),
      ),
      // What is left of a page.
      sheet(poly('-4,-338 44,-330 30,-250 52,-180 26,-100 46,-20 22,70 44,160 28,260 40,400 -4,560'), '#fff6dc', {
        lift: 9,
        edge: 0.9,
      }),
      fingers(-1),
      fingers(1),
    ),
    lamp(960, 330, 1100, '#fff4dc', 1),
  ],
});
