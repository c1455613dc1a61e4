/*
 * A road through a wood, with a fallen tree across it, is painted here in three versions. A mood
 * holds the colours, and one function turns a mood and a way of bundling pieces into a backdrop.
 * The heavy parts, such as the stone face, the squirrel, the trunk's strips and the wall of roots,
 * are made once when the module loads and shared by all versions. Their bark and stone colours
 * therefore don't follow the mood; leaves, grass, road, light and scattered foliage do. The
 * draining version works by wrapping the pieces, not by changing the mood.
 */
import { type Colour, darker, lighter, mix } from '../../kit/colour';
import { cut, oval, poly, ribbon } from '../../kit/cut';
import { Dice } from '../../kit/dice';
import { foliage, hedge, leafyTree } from '../../kit/garden';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist, shaft } from '../../kit/light';
import { boulder, bracken, drained, smoke, turf } from '../../kit/outpost';
import { backdrop } from '../../kit/scene';
import { type Piece, type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';

// It fell last winter, and pulled up what it had been holding for a few hundred years.

interface Mood {
  /**
   * Handed over as a whole to one print that fills the canvas behind everything else.
   */
  sky: Colour[];
  /**
   * The glow, both mists, the shafts and the two lamps all take this colour, so a small change
   * here shifts the light of the entire picture.
   */
  sun: Colour;
  /** Leaves from far to near. */
  leaves: [Colour, Colour, Colour, Colour];
  /**
   * The far ground uses it as it is; the two banks in front and their turf are darkened from it,
   * by 0.08 and 0.2.
   */
  grass: Colour;
  /**
   * Taken by the one long shape that runs from the houses to the lower edge.
   */
  road: Colour;
  /** What has already come down. */
  fallen: Colour[];
  /**
   * Passed on to the backdrop, unless the colours are being drained: then a fixed grey takes its
   * place.
   */
  dark: Colour;
}

/**
 * The later mood spreads this one and replaces sky, sun, leaves, fallen and dark. Grass and road
 * are inherited, so changing them here changes both.
 */
const green: Mood = {
  sky: ['#b6cf98', '#f4f2c0', '#cfdca0'],
  sun: '#fffbd2',
  leaves: ['#b9cb84', '#98b665', '#7ba052', '#5d8847'],
  grass: '#86a052',
  road: '#d6c48e',
  fallen: ['#e2b53c', '#c9c04e'],
  dark: '#a3b096',
};
/** An hour later, and something burns behind the houses. */
const late: Mood = {
  ...green,
  sky: ['#bcb890', '#f2dca8', '#d8c690'],
  sun: '#ffeebc',
  leaves: ['#c8c47c', '#a8b260', '#8a9c4e', '#667f42'],
  fallen: ['#e2b53c', '#d89a34'],
  dark: '#a6a294',
};

/**
 * The planes of the face are lightened or darkened from this one colour. The left half gets the
 * lighter share: the left ear is lifted by 0.2 while the right stays plain, and the left eye lies
 * in a shadow of 0.46 against 0.58 on the right.
 */
const stone = '#a9aca2';

/** Somebody carved him, and somebody else buried him. */
const face = group(
  [-1, 1].map((side) =>
    group(
      sheet(
        cut(
          `${side * 18},-96! ${side * 24},-140 ${side * 52},-166 ${side * 88},-178! ${side * 78},-150 ${side * 66},-124 ${side * 58},-84!`,
          0.9,
        ),
        side < 0 ? lighter(stone, 0.2) : stone,
        { lift: 8, edge: 0.8 },
      ),
      pen(
        `M${side * 26}-112L${side * 58}-104M${side * 32}-132L${side * 66}-126M${side * 46}-150L${side * 74}-146`,
        '#5f6062',
        4,
      ),
    ),
  ),
  sheet(poly('-62,-92 -22,-108 26,-108 64,-90 78,-30 70,36 42,88 10,112 -14,112 -44,86 -72,34 -78,-32'), stone, {
    lift: 12,
    edge: 0.8,
  }),
  print(poly('26,-108 64,-90 78,-30 70,36 42,88 10,112 18,60 34,10 24,-40'), darker(stone, 0.26)),
  print(poly('-62,-92 -22,-108 26,-108 20,-62 -20,-56 -70,-58'), lighter(stone, 0.26)),
  print(poly('-72,-44 -16,-32 -14,-8 -38,8 -66,-6'), darker(stone, 0.46)),
  print(poly('70,-44 18,-32 16,-8 38,8 62,-6'), darker(stone, 0.58)),
  // Lids of stone.
  sheet(cut('-64,-26! -42,-32 -20,-20! -28,-2 -44,2 -60,-8!', 0.8), lighter(stone, 0.06), { lift: 4, edge: 0.6 }),
  sheet(cut('62,-26! 42,-32 22,-20! 28,-2 42,2 58,-8!', 0.8), darker(stone, 0.16), { lift: 4, edge: 0.6 }),
  sheet(poly('-74,-54 -8,-40 2,-48 12,-40 74,-54 70,-68 14,-56 -12,-56 -72,-70'), lighter(stone, 0.12), {
    lift: 7,
    edge: 0.7,
  }),
  sheet(poly('-8,-44 8,-44 22,34 0,46 -20,34'), lighter(stone, 0.14), { lift: 8, edge: 0.8 }),
  print(poly('3,-44 8,-44 22,34 0,46 6,20'), darker(stone, 0.32)),
  pen('M-34 70Q-10 58 2 66Q16 58 38 66', '#3c3a40', 6),
  print(cut('-26,82! 0,76 24,80! 12,92 -12,92'), darker(stone, 0.3), 0.8),
  pen('M-40-104L-30-72L-44-60L-34-30M48 40L34 54L40 76', '#4c4a50', 3, 0.8),
  print(cut('-64,-90! -22,-106 -2,-106! -20,-92 -30,-76 -44,-84 -58,-64!', 0.9), '#7f9a4c', 0.9),
  print(cut('-70,34! -56,26 -50,48 -36,56 -40,86!', 0.9), '#7f9a4c', 0.9),
);

/** He has stopped in the middle of an acorn. */
const squirrel = group(
  sheet(
    cut('10,-4! 56,-10 76,-52 58,-92 66,-122 96,-118! 98,-148 62,-166 32,-142 26,-104 40,-66 26,-34!', 0.9),
    '#c25a26',
    { lift: 7, edge: 0.8 },
  ),
  print(cut('34,-20! 60,-46 46,-92 52,-124 78,-136! 50,-146 38,-106 50,-64!', 0.9), '#e88a44', 0.8),
  sheet(cut('-28,0! -22,-16 -32,-50 -18,-78 6,-80 24,-54 32,-20 26,0!', 0.9), '#cf642a', { lift: 6, edge: 0.8 }),
  print(cut('-26,-4! -30,-50 -18,-70 -6,-56 -6,-22!', 0.9), '#f6e4c4'),
  sheet(cut('4,0! 0,-26 16,-38 30,-22 30,0!', 0.9), '#d97236', { lift: 4 }),
  sheet(cut('-34,4! -36,-6 -14,-8 4,0! 0,5!', 0.8), '#a84a22', { lift: 3 }),
  sheet(cut('-28,-108! -34,-140 -14,-118!', 0.5) + cut('2,-116! 16,-142 18,-108!', 0.5), '#b24e22', { lift: 4 }),
  sheet(cut('-38,-92 -32,-114 -8,-122 14,-112 20,-92 8,-74 -10,-68 -28,-74', 0.9), '#d86c30', { lift: 6, edge: 0.8 }),
  print(cut('-28,-78 -10,-90 8,-78 -10,-68', 0.9), '#f6e4c4'),
  print(oval(-24, -96, 6.4, 7.4) + oval(7, -96, 6.4, 7.4), '#1c1420'),
  print(oval(-26, -99, 2.2) + oval(5, -99, 2.2), '#ffffff'),
  print(oval(-10, -84, 4, 3), '#4a2220'),
  sheet(oval(-18, -52, 10, 12), '#b08a4c', { lift: 4, edge: 0.7 }),
  sheet(cut('-30,-58 -18,-70 -6,-58 -18,-54', 0.9), '#6f5232', { lift: 3 }),
  sheet(ribbon('8,-62 -4,-50 -12,-48', '13 10 8') + ribbon('-32,-60 -32,-48 -25,-46', '9 9 7'), '#c25a26', { lift: 4 }),
);

/**
 * Trunk, strips and roots are all shaded from this, so it can be changed in one place without the
 * tree falling into two colours.
 */
const bark = '#8a6c50';
/**
 * Used twice in the scene: as a dark sheet, and on top of it as the bound for the strips, so that
 * the dark shows through between them. The curves that place the strips follow this outline by
 * their own numbers and don't read it.
 */
const trunk = cut(
  '-80,520! 200,486 520,452 900,404 1180,352 1330,300! 1380,420 1340,560! 1160,570 860,590 480,608 180,622 -80,640!',
  0.8,
);
/**
 * Nine rows share these throws, and they are thrown once, when the module loads. That is why the
 * trunk has the same bark in all versions.
 */
const dice = new Dice(5);
/**
 * Each row runs along the middle of its ninth of the trunk: the first at about 0.06 of the height,
 * the last at about 0.94.
 */
const strips = Array.from({ length: 9 }, (_, row) => {
  const part = (row + 0.5) / 9;
  const at = (x: number) => {
    // Upper and lower edge of the trunk at x. At -80 they are 522 and 640, at 1330 they are 306
    // and 564, close to the drawn outline. The power bends the upper edge, while the lower one is
    // straight. The middle row thus goes from 581 to 435.
    const [top, low] = [522 - ((x + 80) / 1410) ** 1.35 * 216, 640 - ((x + 80) / 1410) * 76];
    return top + (low - top) * part;
  };
  // Light falls from above: three rows are lightened, two keep the plain bark, and the lowest four
  // grow darker on the way down, from about 0.27 to 0.35.
  const tone = part < 0.3 ? lighter(bark, 0.16) : part < 0.6 ? bark : darker(bark, 0.14 + part * 0.22);
  const pieces: Piece[] = [];
  // Rows begin at different places left of the canvas, so their joints don't line up, and go on
  // past the end of the trunk. The header has no step; x moves at the foot of the body.
  for (let x = -120 - dice.roll(0, 150); x < 1360;) {
    const end = x + dice.roll(160, 380);
    // The trunk is thicker on the right, and the strips grow with it. At -80 a row is about 13
    // high and the strip 14.5 wide; at 1330 it is nearly 29 against 32. The slight excess closes
    // the gaps between rows.
    const wide = 13 + ((x + 200) / 1500) * 19;
    pieces.push(
      sheet(
        ribbon(
          `${x},${at(Math.max(-80, x))} ${(x + end) / 2},${at(Math.max(-80, (x + end) / 2)) + dice.roll(-3, 3)} ${end},${at(end)}`,
          `4 ${wide} ${wide} 5`,
        ),
        dice.roll() < 0.3 ? darker(tone, 0.1) : tone,
        { lift: 5, edge: 0.4 },
      ),
    );
    // Going back by 12 lays the next strip over the tapered end of this one. The shortest strip is
    // 160 long, so x still gains at least 148 each time.
    x = end - 12;
  }
  // The rows stay separate lists inside one list, and are handed to the scene like that.
  return pieces;
});

/** The roots stand up like a wall, and some of them haven't let go. */
const root = (points: string, widths: string, tone = 0) =>
  sheet(ribbon(points, widths), tone < 0 ? lighter(bark, -tone) : darker(bark, tone), { lift: 11, edge: 0.6 });
/**
 * The order builds the depth. First come the roots that stick out behind, then the disc of earth
 * that covers where they begin, then its shaded side and the hollow, and the face inside the
 * hollow. The second set of roots comes after the face so that it grips the edges, and the stones
 * are last. In that second set the third value is the tone, where a minus lightens: -0.08 gives
 * bark lightened by 0.08. Everything is drawn around 0,0 and set in place later as one piece.
 */
const roots = group(
  [
    ['-60,-120 -130,-210 -120,-290 -170,-330', '40 26 14 0'],
    ['0,-150 10,-240 -30,-310 -10,-372', '44 28 14 0'],
    ['70,-130 120,-220 110,-280 170,-330', '42 24 13 0'],
    ['120,-70 210,-120 230,-180 300,-190', '40 24 12 0'],
    ['140,20 230,10 280,40 340,10', '38 24 12 0'],
    ['130,90 210,130 270,120 320,170', '38 24 14 0'],
    ['-130,-60 -210,-110 -250,-100', '34 20 0'],
  ].map(([points, widths], i) => root(points!, widths!, i % 2 ? 0.2 : 0.1)),
  sheet(
    cut(
      '-140,-130! -90,-196 -40,-188 0,-222 60,-196 110,-178! 150,-120 176,-60 168,10 186,70 150,130 120,190! 40,216 -40,206 -110,196! -150,110 -168,40 -160,-50',
      0.9,
    ),
    '#6d4c38',
    { lift: 18, edge: 0.6 },
  ),
  print(cut('60,-196! 150,-120 176,-60 168,10 186,70 120,190! 40,216 90,100 110,0 90,-100', 0.9), '#4b3430', 0.7),
  print(
    cut('-128,-90 -110,-176 -40,-176 20,-190 90,-172 128,-110 138,0 110,110 20,160 -70,140 -128,50', 0.9),
    '#3c2a2a',
  ),
  put({ x: 0, y: -6, scale: 1.12, turn: -7 }, face),
  [
    ['-176,-70 -126,-50 -98,6 -124,70 -100,134', '20 30 26 20 0', -0.08],
    ['-20,-222 2,-180 -8,-140 8,-96', '30 24 18 0', 0],
    ['184,-60 130,-30 96,30 112,84 70,126 20,140', '26 34 30 26 18 0', 0.08],
    ['-150,190 -90,160 -58,112 -66,86', '32 28 18 0', 0.06],
    ['160,190 110,170 70,176 20,196', '26 26 18 0', 0.16],
  ].map(([points, widths, tone]) => root(points as string, widths as string, tone as number)),
  [
    [-132, 20, 22],
    [152, -120, 24],
    [-136, -130, 20],
    [140, 130, 24],
  ].map(([x, y, size], i) => boulder(i + 3, x!, y!, size! * 1.5, size!, '#9c9484')),
);

/**
 * The shape is drawn around its own origin, from -14 to 16, so that a turn spins the leaf on the
 * spot instead of swinging it across the picture.
 */
const leaf = (x: number, y: number, size: number, turn: number, colour: Colour) =>
  put({ x, y, scale: size, turn }, sheet(cut('0,-14! 9,-4 7,8 0,16! -7,8 -9,-4', 0.9), colour, { lift: 3, edge: 0.6 }));

/**
 * Leaves at random places between two heights, over the full width. The result holds one entry for
 * each try, and an entry is false where a leaf was left out; the scene's lists take that as
 * nothing.
 */
const scatter = (seed: number, count: number, mood: Mood, top: number, low: number) => {
  // Its own dice, started afresh on each call: the leaves don't depend on what else was thrown
  // before, and one seed gives the green road and its grey version the same leaves in the same
  // places.
  const luck = new Dice(seed);
  return Array.from({ length: count }, () => {
    const [x, y] = [luck.roll(0, 1920), luck.roll(top, low)];
    // The leaf is made before anyone asks whether it may stay, so a dropped leaf uses up its
    // throws too and the ones after it don't move when the limit is changed.
    const own = leaf(x, y, luck.roll(0.6, 1.3), luck.roll(0, 360), luck.pick(mood.fallen));
    // Keeps the stone face clear, as the roots are set at 1400,410. A leaf at 1400,220 is 180 away
    // and goes; one at 1400,200 is 200 away and stays. Leaves strewn below 700 are too far off to
    // be touched by this, so it matters for the few in the air.
    return Math.hypot(x - 1400, y - 400) > 190 && own;
  });
};

/** Woodcutters, or hunters who take risks. */
const houses = [
  [712, 410, 0.92],
  [786, 402, 0.66],
  [1010, 402, 0.6],
].map(([x, y, scale]) =>
  put(
    { x, y, scale },
    sheet(poly('-30,0 -30,-34 32,-34 32,0'), '#c9a878', { lift: 4 }),
    sheet(poly('-40,-30 -24,-64 28,-64 42,-30'), '#a0704e', { lift: 5, edge: 0.6 }),
    print(poly('-16,-24 -4,-24 -4,-10 -16,-10'), '#fff0b0'),
    print(poly('8,0 8,-24 20,-24 20,0'), '#5c4034'),
  ),
);

/** `fade` takes the colours from everything but one. */
const road = (mood: Mood, fade: (...pieces: Pieces[]) => Piece = group) => {
  // The order of the four is what counts here, from far to near. The last is kept for the foliage
  // that frames the picture in front.
  const [far, middle, near, close] = mood.leaves;
  // Distant trunks take on the colour of the far leaves: 0.72 goes to the row at the back, 0.4 to
  // the nearer one on the stage.
  const wood = (part: number) => mix('#7b5f4a', far, part);
  // The stage is wrapped in two runs with the squirrel between them, outside both, so he keeps his
  // colours while still sitting behind the banks and the leaves. Two tests compare identity, not
  // content. Only the very object of the later mood brings the smoke and sends the squirrel away,
  // and only the draining function itself selects the grey; a copy of the one or a wrapper around
  // the other would not be recognised.
  return backdrop({
    dark: fade === drained ? '#acacac' : mood.dark,
    back: [
      fade(
        print('M0 0h1920v1080H0Z', { colours: mood.sky }),
        glow(900, 330, 620, mood.sun, 1),
        sheet(
          [380, 560, 690, 1120, 1260, 1440, 1610]
            .map((x, i) => bareTree(i + 4, { x, y: 470, height: 700, thick: 22, forks: 3, spread: 0.6 }))
            .join(''),
          wood(0.72),
          { lift: 4 },
        ),
        sheet(hedge(5, -40, 760, 410, 70) + hedge(6, 1050, 1960, 410, 70), far, { lift: 4 }),
        mist(420, 130, mood.sun, 0.7),
      ),
    ],
    stage: [
      fade(
        sheet(
          [250, 480, 1290, 1560, 1790]
            .map((x, i) => bareTree(i + 31, { x, y: 520, height: 1000, thick: 46, forks: 3, spread: 0.6 }))
            .join(''),
          wood(0.4),
          { lift: 9 },
        ),
        // They have met above the road.
        sheet(foliage(41, 560, 60, 380, 120, 24) + foliage(42, 1240, 50, 400, 130, 24), far, { lift: 10 }),
        sheet(foliage(43, 320, 30, 360, 170, 26) + foliage(44, 1520, 20, 380, 180, 26), middle, { lift: 14 }),
        sheet(foliage(45, 900, -30, 420, 110, 26), mix(far, middle, 0.6), { lift: 12 }),
        sheet(ground(4, 402, 6), mood.grass, { lift: 6 }),
        mood === late && [
          put({ x: 700, y: 400, scale: 1.1 }, smoke(520, '#4a4440', 0.6)),
          put({ x: 1010, y: 400, scale: 0.8 }, smoke(520, '#5a5048', 0.5)),
        ],
        houses,
        sheet(
          cut(
            '590,401! 618,400! 650,424 740,470 930,570 1130,700 1460,1100! 440,1100! 660,720 690,600 580,500 556,440',
            0.9,
          ),
          mood.road,
          {
            lift: 3,
          },
        ),
        mist(402, 40, mood.sun, 0.5),
        [0, 1, 2].map((i) =>
          shaft(
            poly(`${320 + i * 230},-20 ${420 + i * 240},-20 ${860 + i * 270},760 ${680 + i * 250},760`),
            mood.sun,
            0.34,
          ),
        ),
        leafyTree(51, { x: 60, y: 640, height: 1100, colour: near, leaf: 24 }),
        // What it was when it stood.
        [
          ['200,540 180,440 110,370 100,280', '50 34 20 0'],
          ['166,450 226,390 220,330', '24 16 0'],
          ['880,440 866,360 910,310', '40 24 0'],
        ].map(([points, widths], i) => root(points!, widths!, i * 0.06)),
        sheet(trunk, darker(bark, 0.4), { lift: 26, edge: 0.6 }),
        within(trunk, strips),
        sheet(
          cut(
            '560,452! 700,428 860,408 1010,384 1160,352 1230,330! 1220,372 1160,366 1130,398 1040,396 980,428 900,420 850,446 760,438 690,466 640,450!',
            0.9,
          ),
          mix('#8ca24a', near, 0.3),
          { lift: 7, edge: 0.6 },
        ),
        [
          [420, 540, 1],
          [470, 560, 0.7],
          [980, 510, 0.9],
        ].map(([x, y, scale]) =>
          put(
            { x, y, scale },
            sheet(cut('-40,0! -30,-20 0,-28 30,-20 40,0!', 0.9), '#e6cfa0', { lift: 9, edge: 0.8 }),
            print(cut('-36,-4! 0,-12 36,-4! 40,0! -40,0!', 0.9), '#a5764a'),
          ),
        ),
        put({ x: 1400, y: 410, scale: 0.98 }, roots),
      ),
      // It has gone to where nobody screams.
      mood !== late && put({ x: 376, y: 476, scale: 1.04 }, squirrel),
      fade(
        sheet(cut('-60,690! 240,676 440,700 660,730! 580,840 440,1100! -60,1100!', 0.9), darker(mood.grass, 0.08), {
          lift: 10,
        }),
        sheet(
          cut('1130,690! 1300,676 1640,700 1980,684! 1980,1100! 1480,1100! 1240,800', 0.9),
          darker(mood.grass, 0.08),
          {
            lift: 10,
          },
        ),
        [
          [150, 690, 0.9, 1],
          [1180, 690, 0.6, 2],
          [1650, 700, 1, 4],
          [1800, 720, 1.2, 5],
          [1260, 720, 0.5, 6],
          [330, 710, 0.6, 7],
        ].map(([x, y, scale, seed]) => put({ x, y, scale }, bracken(seed!, seed! % 2 ? near : middle))),
        turf(3, { x: -20, y: 720, width: 560, height: 320 }, 26, darker(mood.grass, 0.2)),
        turf(4, { x: 1330, y: 720, width: 620, height: 320 }, 28, darker(mood.grass, 0.2)),
        scatter(8, 90, mood, 700, 1060),
        scatter(9, 16, mood, 130, 600),
        lamp(700, 200, 1500, mood.sun, 1),
        lamp(1400, 400, 600, mood.sun, 0.5),
        dust(2, 860, 340, 560, 80, '#fffbe6'),
      ),
    ],
    front: [fade(sheet(foliage(61, -40, 60, 220, 260, 50) + foliage(62, 1960, 40, 200, 280, 50), darker(close, 0.2)))],
  });
};

/**
 * Without a second argument the pieces are merely grouped and keep their colours. The squirrel is
 * there, and there is no smoke.
 */
export const fallen_tree_green = road(green);
/**
 * The later mood brings two columns of smoke behind the houses, and the trunk is left without its
 * squirrel.
 */
export const fallen_tree = road(late);

/** Through the amulet nothing has kept its colour but the squirrel, who knows it. */
export const fallen_tree_grey = road(green, drained);
