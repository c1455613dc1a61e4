/*
 * Composes three pictures of one burning town: the market square, a lane with people in flight,
 * and a street that demons search. Each is a list of pieces painted from back to front, so the
 * order of a list decides what hides what. Whatever stands on the ground is placed by its foot,
 * and negative y goes up from there. The first and the last picture share the rows of houses and
 * the smoke; the lane has houses of another kind.
 */
import { hand } from '../../kit/figure/arm';
import { type Colour, darker, lighter, mix } from '../../kit/colour';
import { embers, flame } from '../../kit/blaze';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { masonry, plane } from '../../kit/depth';
import { callingDemon, stoopingDemon, strollingDemon } from '../../kit/demons';
import { Dice } from '../../kit/dice';
import { cloth } from '../../kit/figure/cloth';
import { face, moods } from '../../kit/figure/face';
import { crookedHouse } from '../../kit/lane';
import { glow, lamp, mist, rimmed } from '../../kit/light';
import { fleeing, runner } from '../../kit/run';
import { backdrop } from '../../kit/scene';
import { type Piece, group, pen, print, put, sheet } from '../../kit/sheet';
import { cobbles } from '../../kit/town';
import { bareTree } from '../../kit/trees';

// The nightmare has their streets, and it has set them on fire.

const sky = group(
  print(rect(0, 0, 1920, 1080), { colours: ['#2b1436', '#6a2450', '#c04a4a', '#ee8a4a'], from: [0, 0], to: [0, 0.5] }),
  print(oval(1330, 150, 84), '#ffd9b0', 0.75),
);

/** A steep house front, standing on 0 and `wide`; the fire is in some of its windows. */
const gabled = (dice: Dice, wide: number, wall: Colour): Piece => {
  // All measures are shares of the width: a house 100 wide with rolls of 1.2 and 0.9 has walls of
  // 120 and a gable of 90, so its tip is at -210. The whole row uses the same dice, so an added
  // roll here also changes the houses after this one.
  const [high, half, peak] = [wide * dice.roll(0.9, 1.5), wide / 2, wide * dice.roll(0.7, 1.05)];
  const off = dice.roll(-0.08, 0.08) * wide;
  const thick = wide * 0.1;
  // The chimney comes first, because the wall must hide its foot. In a house 100 wide, with walls
  // of 120, a gable of 90 and the tip in the middle, it reaches from -192 to -138, while the slope
  // before it falls from -178 to -154, so that just its upper end shows.
  return group(
    dice.roll() < 0.4 &&
      sheet(rect(half * 0.36, -high - peak * 0.8, wide * 0.13, peak * 0.6), darker(wall, 0.3), { lift: 5 }),
    sheet(
      poly([
        [-half, 0],
        [-half, -high],
        [off, -high - peak],
        [half, -high],
        [half, 0],
      ]),
      wall,
      { lift: 9, edge: 0.5 },
    ),
    print(
      poly([
        [off, 0],
        [off, -high - peak],
        [half, -high],
        [half, 0],
      ]),
      '#1a0a20',
      0.3,
    ),
    sheet(
      poly([
        [-half * 1.16, -high + thick],
        [off, -high - peak - thick],
        [half * 1.16, -high + thick],
        [half * 1.02, -high + thick * 1.7],
        [off, -high - peak + thick * 0.8],
        [-half * 1.02, -high + thick * 1.7],
      ]),
      lighter(wall, 0.1),
      { lift: 7, edge: 0.7 },
    ),
    [
      [-0.24, 0.92],
      [0.14, 0.92],
      [-0.05, 1.2],
      [-0.24, 0.5],
      [0.14, 0.5],
    ].map(([x, y]) =>
      print(rect(wide * x!, -high * y!, wide * 0.13, wide * 0.2), dice.roll() < 0.45 ? '#ffc25a' : darker(wall, 0.6)),
    ),
  );
};

/** All streets lead to the market, and the market is one fire. */
const ROWS = [
  { y: 226, size: 38, gap: 0, tone: '#c4605a' },
  { y: 258, size: 48, gap: 210, tone: '#a84f62' },
  { y: 304, size: 62, gap: 350, tone: '#8c4470' },
  { y: 368, size: 80, gap: 440, tone: '#743c78' },
  { y: 450, size: 102, gap: 490, tone: '#60357a' },
  { y: 556, size: 130, gap: 510, tone: '#503076' },
  { y: 690, size: 166, gap: 500, tone: '#42296c' },
  { y: 860, size: 210, gap: 460, tone: '#34205c' },
  { y: 1080, size: 270, gap: 400, tone: '#28184a' },
] as const;
/**
 * The crowd, the glow and the gaps in the rows are all measured from here. The street of the
 * demons takes its opening from x as well, so moving it changes that picture too.
 */
const MARKET = { x: 970, y: 452 };
interface Row {
  y: number;
  /**
   * Houses are 0.8 to 1.2 times as wide as this, and flames and mist follow it. It must be above
   * 0, or the walk in houses would never reach the right edge.
   */
  size: number;
  /** How far from the middle of the market the first house stands. */
  gap: number;
  tone: Colour;
}
/**
 * Sets one front after the other from left to right, past both edges of the picture. The flames of
 * the whole row are gathered by colour and go behind the fronts. A house burns with the chance
 * given in fires, and then takes six more rolls, so another chance also gives the later houses
 * other shapes.
 */
const houses = (seed: number, { y, size, gap, tone }: Row, fires = 0.22) => {
  const dice = new Dice(seed);
  const fronts: Piece[] = [];
  const flames: string[][] = [[], [], []];
  for (let x = -60; x < 1990;) {
    const wide = size * dice.roll(0.8, 1.2);
    // Keeps the square open. With size 102 and gap 490 the limit is 520.6, so no house has its
    // centre between about 449 and 1491. Each try that fails moves on by a fifth of size and rolls
    // a new width.
    if (Math.abs(x + wide / 2 - MARKET.x) < gap + size * 0.3) {
      x += size * 0.2;
      continue;
    }
    // Three flames inside one another, one for each colour. The width shrinks with part, but the
    // height with its power of 0.6, so the inner ones are slimmer: for size 100 the left flames
    // are 320, 249 and 173 high. The first of them tops even the tallest roof, which ends at 318.
    if (dice.roll() < fires)
      for (const [i, part] of [1, 0.66, 0.36].entries())
        flames[i]!.push(
          flame(x + wide * 0.3, wide * 0.9 * part, size * 3.2 * part ** 0.6, size * dice.roll(-0.3, 0.5)),
          flame(x + wide * 0.9, wide * 0.7 * part, size * 2.6 * part ** 0.6, size * dice.roll(-0.3, 0.5)),
        );
    fronts.push(put({ x: x + wide / 2, y }, gabled(dice, wide, dice.roll() < 0.5 ? tone : darker(tone, 0.14))));
    // A little less than the width, so that neighbours overlap and no slit opens between the
    // walls.
    x += wide * 0.98;
  }
  return group(
    put(
      { y },
      flames.map(
        (list, i) => list.length > 0 && sheet(list.join(''), ['#c8381f', '#f5862a', '#ffc654'][i]!, { lift: 5 }),
      ),
    ),
    fronts,
    mist(y + size * 0.1, size * 0.6, '#ff8a3a', 0.3),
  );
};

/** Everybody runs round the square, and their shadows run away from the fire. */
const crowd = () => {
  // Sets people on a flat ring round the square, drops those near its middle, where the child
  // stands, and sorts the rest by y, so that the nearer are painted later. The drop comes after
  // the rolls, so another limit than 262 moves nobody.
  const dice = new Dice(77);
  return Array.from({ length: 34 }, (_, i) => {
    // In knots, as people run who hold each other's hands.
    const [angle, away] = [Math.floor(i / 3) * 0.571 + dice.roll(-0.16, 0.16), dice.roll(0.66, 1.12)];
    // Twelve knots, 0.571 apart, go once round, as the last is at 6.28. With away at most 1.12,
    // nobody is further than 459 to the side, and y stays between 310 and 646.
    const [x, y] = [MARKET.x + Math.cos(angle) * away * 410, MARKET.y + 26 + Math.sin(angle) * away * 150];
    return { x, y, size: 0.16 + (y - 290) / 1000, who: dice.pick(['girl', 'man', 'mother', 'old'] as const) };
  })
    .filter(({ x }) => Math.abs(x - MARKET.x) > 262)
    .toSorted((a, b) => a.y - b.y)
    .map(({ x, y, size, who }) => {
      // The shadow points away from a spot 60 above the middle of the market. Somebody at 1300,
      // 500 throws it 99 to the right and 81 down; whoever stands above 392 throws it up the
      // picture.
      const [dx, dy] = [(x - MARKET.x) * 0.3, (y - MARKET.y + 60) * 0.75];
      // Runners on the near half of the ring are mirrored, so that all go round in the same
      // direction.
      return [
        print(ribbon(`${x},${y} ${x + dx},${y + dy}`, `${70 * size} ${110 * size}`), '#8f2f3c', 0.45),
        put({ x, y, scale: size, stretch: y < MARKET.y + 26 ? 1 : -1 }, runner(who, '#5a1a3c')),
      ];
    });
};

/** One of them is smaller than the others, does not run, and has horns. He is looking up at us. */
const child = group(
  print(cut('-30,-4! 30,-4! 84,230 60,330! -60,330! -84,230', 0.6), { colours: ['#7a2440b0', '#8f2f3c00'] }),
  // His wings hang like wet leaves.
  [-1, 1].map((side) =>
    put(
      // One of them still tries to cover him.
      side < 0 ? { stretch: side, y: 4 } : { x: -16, y: -4, turn: 7 },
      sheet(
        cut('10,-96! 30,-140 50,-150! 76,-118 84,-66 80,-8! 66,-32 58,-34! 54,-8 46,2! 38,-28 28,-30!', 0.7),
        side < 0 ? '#571638' : '#430f30',
        { lift: 6, edge: 0.6 },
      ),
      pen('M49-146Q58-90 57-36M48-144Q38-80 38-32', '#2c0a24', 2.5, 0.7),
    ),
  ),
  sheet(ribbon('-10,-50 -20,-22 -8,3', '17 12 15') + ribbon('10,-50 20,-26 4,0', '17 12 14'), '#7a2236', { lift: 4 }),
  sheet(cut('-22,-98! -24,-64 -18,-40! 18,-40! 24,-64 22,-98! 0,-110', 0.7), '#8a2a3a', { lift: 5, edge: 0.5 }),
  // He holds on to himself, as nobody else does.
  sheet(ribbon('-22,-94 -30,-70 2,-66 20,-78', '13 12 10 11'), '#a43a44', { lift: 6, edge: 0.6 }),
  sheet(ribbon('22,-94 30,-66 0,-56 -20,-70', '13 12 10 11'), '#96323f', { lift: 6, edge: 0.6 }),
  // His head is too heavy for him. The fire stands behind his horns.
  put(
    { x: 15, y: 8, turn: -9, scale: 1.08 },
    sheet(
      cut('-20,-164! -50,-184 -50,-228! -32,-196 -2,-178!', 0.8) +
        cut('20,-164! 50,-184 50,-228! 32,-196 2,-178!', 0.8),
      '#3c0f2c',
      { lift: 4 },
    ),
    sheet(cut('0,-180 -28,-170 -33,-142 -20,-114 0,-100 20,-114 33,-142 28,-170'), '#a83c44', { lift: 6, edge: 0.6 }),
    sheet(cut('-33,-140! -36,-172 0,-190 36,-172 33,-140! 24,-162 8,-158! 2,-168! -10,-156 -24,-162'), '#2c0d20', {
      lift: 4,
    }),
    [-13, 13].map((x) => [print(oval(x, -138, 9, 9.5), '#ffe14a'), print(oval(x, -138, 3, 4.6), '#2a0814')]),
    pen('M-7-114Q0-119 7-114', '#4a1024', 3),
  ),
);

/** The square, so bright that it has no stones left. */
const market = group(
  glow(MARKET.x, MARKET.y, 700, '#ffc864', 0.9, 380),
  glow(MARKET.x, MARKET.y - 20, 640, '#ffe9a8', 0.9, 360),
  glow(MARKET.x, MARKET.y - 30, 470, '#fff0b8', 1, 280),
);

/**
 * At size 1 it rises 460 from its foot, enough to leave the picture at the top: from 250 at size
 * 0.9 it reaches -164. It is painted before the ground and the houses, so that these can cover the
 * foot.
 */
const smoke = (x: number, y: number, size: number, tone: Colour) =>
  put(
    { x, y, scale: size },
    sheet(
      cut('-20,0! -50,-90 -16,-170 -60,-260 -10,-340 -50,-460! 60,-420 110,-300 50,-230 80,-140 34,-70 24,0!', 0.95),
      tone,
      { lift: 10, edge: 0.5 },
    ),
  );

/**
 * The market glows over the three farthest rows and behind the next two. Then come the crowd and
 * the child, and the four nearest rows frame them: the first of these keeps its house centres 549
 * from the middle, beyond the widest runner at 459. Each row has its own seed, so one can be
 * changed without moving the others.
 */
export const dream_fire = backdrop({
  dark: '#a87c9c',
  back: [
    sky,
    sheet(
      [0, 1, 2, 3, 4, 5, 6, 7, 8]
        .map((i) => bareTree(40 + i, { x: 20 + i * 236, y: 240, height: 190, thick: 10, spread: 0.8 }))
        .join(''),
      '#6a2448',
      { lift: 5 },
    ),
    mist(240, 60, '#ffa05a', 0.6),
  ],
  stage: [
    smoke(420, 250, 0.9, '#5c2444'),
    smoke(1120, 230, 0.6, '#7a3048'),
    smoke(1620, 260, 1, '#4a1c3c'),
    print(rect(-20, 216, 1960, 900), { colours: ['#ffb45e', '#f58a3a', '#d8502a'], from: [0, 0], to: [0, 0.7] }),
    ROWS.slice(0, 3).map((row, i) => houses(50 + i, row, 0.16)),
    market,
    ROWS.slice(3, 5).map((row, i) => houses(60 + i, row, 0.16)),
    crowd(),
    put({ x: MARKET.x + 14, y: 540, scale: 1.08 }, child),
    ROWS.slice(5).map((row, i) => houses(70 + i, row, 0.12)),
    lamp(MARKET.x, 420, 1300, '#ffd09a', 1),
    embers(5, 960, 640, 1700, 620, 130),
  ],
});

// The lane behind the tannery. On the wall at its end stands the shadow of whoever follows them.

/** From far to near: where a house stands, how wide and high it is, on which side, and how dark. */
const row = [
  [1330, 596, 170, 300, 1, 0],
  [628, 596, 170, 316, -1, 0.05],
  [1400, 640, 250, 430, 1, 0.25],
  [548, 644, 260, 450, -1, 0.2],
  [1530, 730, 380, 610, 1, 0.48],
  [400, 740, 390, 640, -1, 0.42],
  [1730, 900, 620, 900, 1, 0.72],
  [190, 910, 620, 920, -1, 0.68],
] as const;
/**
 * The greater part is, the more of the dark second colour goes in: 0 for the first house in row,
 * 0.72 for the darkest. The light isn't mixed, so windows glow alike near and far.
 */
const burning = (part: number) => ({
  wall: mix('#c06a5a', '#2e0f28', part),
  roof: mix('#9a3c44', '#220a22', part),
  timber: mix('#6a2a3e', '#180818', part),
  glass: mix('#5a2438', '#14081a', part),
  light: '#ffb84e',
  lit: 0.75,
});

/** Fire that looks out of a window. */
const tonguesOut = (seed: number) => {
  // Picks one of four slants; seed must be a whole number from 0 up. House 3 asks with 3, 4 and 5
  // and gets 6, 18 and -14, so its three fires lean differently.
  const lean = [18, -14, 26, 6][seed % 4]!;
  return group(
    glow(0, -50, 160, '#ff8a3a', 0.55),
    sheet(flame(-12, 40, 130, lean) + flame(16, 36, 96, lean * 0.6), '#d2431f', { lift: 6 }),
    sheet(flame(-8, 30, 86, lean * 0.7) + flame(16, 24, 60, lean * 0.4), '#f5862a', { lift: 4 }),
    sheet(flame(-2, 22, 46, lean * 0.3), '#ffd27a', { lift: 3 }),
  );
};

/** The shadow of one who has horns, 380 high, on 0. It isn't hers: it has a hand out for her. */
const hornedShadow = [
  cut(
    '-150,0! -142,-110 -104,-170 -36,-194! -32,-212 -48,-238 -44,-268! -78,-284 -98,-330 -80,-384! -68,-336 -34,-304 0,-300 34,-304 68,-336 80,-384! 98,-330 78,-284 44,-268! 48,-238 32,-212 36,-194! 104,-170 142,-110 150,0!',
    0.85,
  ),
  ribbon('-90,-130 -164,-146 -168,-232', '64 44 26'),
  ribbon('-168,-226 -196,-262 -214,-254', '20 14 0'),
  ribbon('-172,-232 -190,-286 -208,-292', '17 13 0'),
  ribbon('-164,-236 -164,-296 -176,-312', '17 13 0'),
  ribbon('-158,-230 -138,-276 -142,-298', '16 12 0'),
].join('');

/** She runs the other way, and has eyes for nothing but the cup: it needs both hands, and both elbows. */
const sleeve = (side: -1 | 1) => {
  // The shape is drawn for the left, at negative x, and mirrored for the right, hence a stretch of
  // the opposite sign to side. The right sleeve is darker, because the fire is on her left in the
  // picture.
  const [upper, lower] = side < 0 ? ['#7086ac', '#7e94b8'] : ['#4f628a', '#5c7098'];
  return put(
    { stretch: side < 0 ? 1 : -1 },
    cloth(
      cut('-84,170! -128,178 -166,206 -196,270 -236,350 -244,396 -214,420! -160,400 -124,330 -96,260!', 0.8),
      upper,
      {
        folds: ['-118,190 -150,280 -210,380', '-104,220 -128,300 -180,392'],
        shade: 0,
      },
    ),
    cloth(cut('-240,384! -246,424 -206,440 -150,432 -92,410! -100,352! -160,362 -214,362!', 0.8), lower, {
      folds: ['-236,400 -190,396 -130,384'],
      shade: 0,
    }),
    sheet(ribbon('-96,346 -88,416', '22'), '#d8c8b4', { lift: 6, edge: 0.8 }),
  );
};
/**
 * The cup comes after the body and the head, and the hands after the cup, so that they hold it.
 * Hair, face and their light are turned together as one head. The crack in the cup is the same
 * line twice, broad in orange and thin in pale yellow, so that it glows; both copies must change
 * together.
 */
const keeper = group(
  rimmed(
    '#ffb050',
    { x: -7, y: -3 },
    // The shawl and her hair are still where she was a moment ago.
    sheet(cut('-70,150! -150,170 -230,140 -300,170! -262,196 -290,236! -210,224 -140,250!', 0.8), '#93463a', {
      lift: 8,
    }),
    sheet(cut('-92,178! -150,260 -130,400 -120,700! 130,700! 136,400 156,260 96,178! 0,210', 0.8), '#3c4c70', {
      lift: 8,
    }),
    sheet(cut('-40,60! -44,130 -84,172 0,262! 88,172 46,130 42,60!'), '#b98468', { lift: 4 }),
    sheet(
      cut('-46,138! -104,164 -150,196 -100,226 0,300! 108,226 156,196 108,164 50,136! 46,190 2,250 -46,196'),
      '#93463a',
      {
        lift: 10,
        edge: 0.7,
      },
    ),
    pen('M-120 190Q-60 220 0 276M122 190Q66 222 12 272', '#5c2630', 5, 0.7),
    sleeve(-1),
    sleeve(1),
  ),
  put(
    { turn: 7, y: 14, scale: 1.06 },
    rimmed(
      '#ffb050',
      { x: -6, y: -3 },
      sheet(cut('-84,10 -100,-60 -70,-116 0,-140 62,-124 96,-70 92,10 70,80 -60,80'), '#46322a', { lift: 6 }),
      sheet(ribbon('-70,-90 -130,-96 -176,-60 -220,-74', '20 30 18 0'), '#5b4338', { lift: 5 }),
      sheet(ribbon('-80,-40 -128,-34 -160,4 -196,0', '14 20 12 0'), '#4f3930', { lift: 5 }),
    ),
    face(
      { skin: '#d6a585', lips: '#a85a50', brow: '#4a352c', heavy: 0.8, age: 1, jaw: 1.08, lamp: 'left' },
      { ...moods.worried, gaze: [0.2, 1.3], eyes: 0.42, open: 0.35 },
    ),
    // Fire on one cheek, night on the other.
    print(cut('-78,-40! -82,20 -70,74 -40,106! -58,66 -64,20 -62,-30!', 0.8), '#ffb860', 0.6),
    print(cut('78,-50! 82,20 70,74 30,112! 46,60 52,10 50,-60!', 0.8), '#5a1c48', 0.4),
    sheet(cut('-6,-108! -46,-84 -70,-36 -80,30! -100,-20 -96,-80 -40,-136 10,-134!'), '#5b4338', { lift: 7 }),
    sheet(cut('-10,-110! 34,-90 66,-40 82,40! 104,-20 92,-90 40,-138 -10,-138!'), '#4f3930', { lift: 7 }),
    sheet(ribbon('70,-70 98,-40 100,20 88,60', '0 15 12 0'), '#7a6a5e', { lift: 5 }),
    sheet(ribbon('-20,-128 -60,-96 -84,-40', '0 13 0'), '#9d8c80', { lift: 3 }),
  ),
  // Light where the pieces meet.
  put(
    { y: 322, scale: 1.42 },
    glow(0, 0, 150, '#fff0c0', 0.8),
    pen('M52-34C104-48 104 22 44 14', '#e4d8c4', 11),
    sheet(cut('-60,-56! 60,-56! 60,-14 44,26 16,44! 20,56! -20,56! -16,44! -44,26 -60,-14', 0.95), '#f4ecdc', {
      lift: 9,
      edge: 0.8,
    }),
    sheet(cut('-60,-56! -30,-45 30,-45 60,-56! 30,-67 -30,-67', 0.95), '#b8a88e', { lift: 3 }),
    pen('M-59-40Q0-22 59-40', '#4f6a9a', 6),
    pen('M-26-32L-6-12L-20 8L0 24L-6 42M-6-12L22-2L32 20M22-2L40-28M-20 8L-46 2', '#ff9a1e', 5),
    pen('M-26-32L-6-12L-20 8L0 24L-6 42M-6-12L22-2L32 20M22-2L40-28M-20 8L-46 2', '#fff0b0', 1.8),
  ),
  put({ x: -98, y: 384, turn: 62, scale: 0.78 }, hand('rest', '#e0ae8a')),
  put({ x: 98, y: 384, turn: -62, scale: 0.78, stretch: -1 }, hand('rest', '#c08c70')),
);

/**
 * The shadow is 1.3 times 380 high, so it reaches from 600 up to 106 and stays on the wall, which
 * begins at 60. Houses extend to the right of their x, and a side of -1 mirrors them, so the lane
 * is open from 628 to 1330 at its far end and from 190 to 1730 near us. Two fires go behind each
 * house and one before it. The runners aren't sorted here: their list itself must go roughly from
 * far to near.
 */
export const dream_people = backdrop({
  dark: '#946488',
  stage: [
    print(rect(-20, -20, 1960, 1120), { colours: ['#a83a48', '#f08a48', '#ffb45e'], from: [0, 0], to: [0, 0.3] }),
    sheet(rect(480, 60, 1000, 560), '#e89a68', { lift: 6 }),
    masonry(5, plane('480,60 1480,60 1480,600 480,600'), {
      colour: '#f4ac78',
      rows: 10,
      long: 0.08,
      spots: [[980, 200, 420]],
    }),
    put({ x: 1206, y: 600, scale: 1.3 }, print(hornedShadow, '#4a1238', 0.94)),
    cobbles(9, 592, '#b45c4c'),
    row.map(([x, y, width, height, side, part], i) =>
      put(
        { x, y, stretch: side },
        put({ x: width * 0.3, y: -height * 1.08, scale: width / 84 }, tonguesOut(i)),
        put({ x: width * 0.74, y: -height * 1.02, scale: width / 100 }, tonguesOut(i + 1)),
        crookedHouse(130 + i, { width, height, ...burning(part) }),
        put({ x: width * [0.2, 0.73][i % 2]!, y: -height * 0.79, scale: width / 190 }, tonguesOut(i + 2)),
      ),
    ),
    // They run until there is no more lane.
    (
      [
        ['man', 770, 612, 0.42],
        ['girl', 812, 606, 0.4],
        ['mother', 856, 616, 0.44],
        ['old', 900, 610, 0.42],
        ['girl', 1130, 610, 0.42],
        ['man', 1168, 614, 0.44],
        ['mother', 726, 648, 0.58],
        ['old', 1196, 652, 0.6],
        ['man', 806, 668, 0.66],
        ['girl', 1256, 690, 0.74],
        ['mother', 640, 716, 0.92],
        ['man', 1352, 760, 1.06],
        ['girl', 506, 800, 1.2],
      ] as const
    ).map(([who, x, y, scale], i) =>
      put({ x, y, scale }, fleeing(who, ['#4a1630', '#5a1c34', '#3a1028'][i % 3]!, who === 'mother' && '#d89a7c')),
    ),
    put({ x: 836, y: 292, scale: 0.72, turn: -3 }, keeper),
    lamp(836, 500, 330, '#ffe4b0', 0.9),
    lamp(800, 300, 240, '#ffdcb0', 0.7),
    lamp(960, 440, 1500, '#ffb878', 1),
    embers(5, 960, 800, 1800, 760, 120),
  ],
});

// They are in no hurry. They look under the carts, and they call down the well.

const cart = group(
  sheet(ribbon('150,-92 300,-40 380,-30', '13 12 9'), '#5a3038', { lift: 8, edge: 0.5 }),
  [-70, 90].map((x) => [
    sheet(oval(x, -54, 56) + `M${x - 44} -54a44 44 0 1 0 88 0a44 44 0 1 0 -88 0Z`, '#4a2630', { lift: 9, edge: 0.6 }),
    [0, 45, 90, 135].map((turn) => put({ x, y: -54, turn }, sheet(rect(-48, -4, 96, 8), '#4a2630', { lift: 5 }))),
    sheet(oval(x, -54, 11), '#6a3a40', { lift: 6 }),
  ]),
  sheet(poly('-160,-190 180,-190 164,-92 -146,-92'), '#7a4444', { lift: 12, edge: 0.6 }),
  pen('M-154-158H174M-150-124H168', '#4a2630', 4),
  sheet(cut('-130,-190! -110,-240 -60,-250 -20,-214 30,-256 90,-246 150,-190!'), '#8a5a4c', { lift: 8 }),
);
/**
 * The front comes after the dark mouth and covers its lower edge. The joints of the second course
 * are shifted by 30 against those of the first, as in a real wall.
 */
const well = group(
  sheet(cut('-124,-112! 0,-136 124,-112! 0,-90'), '#1c0a1c', { lift: 4 }),
  sheet(cut('-128,-112! 0,-88 128,-112! 122,10! 0,30 -122,10!'), '#8f5456', { lift: 12, edge: 0.6 }),
  [-80, -46].map((y, i) =>
    pen(`M-124 ${y}Q0 ${y + 24} 124 ${y}M${-60 + i * 30} ${y + 10}v34M${30 + i * 30} ${y + 12}v34`, '#5a2c3a', 4),
  ),
);

/**
 * Lighter and redder than near, as if the glowing air lay between.
 */
const far = '#6a2238';
const near = '#3a1026';
/**
 * The nearer row keeps its house centres 126 from the market's x, and the glow shines through that
 * opening. The dark patch and the two pairs of eyes are painted before the cart, whose floor ends
 * at about 529, above the eyes at 581 to 592, so that they show under it. Scale must follow y: the
 * demons go from 0.4 at 538 to about 1 from 640 on.
 */
export const dream_demons = backdrop({
  dark: '#a06c8c',
  back: [
    print(rect(0, 0, 1920, 1080), {
      colours: ['#4a1c40', '#a83c44', '#f08a48', '#ffb45e'],
      from: [0, 0],
      to: [0, 0.55],
    }),
    print(oval(1330, 150, 84), '#ffd9b0', 0.5),
  ],
  stage: [
    smoke(360, 300, 0.9, '#7a2c44'),
    smoke(1560, 320, 1, '#6a2440'),
    houses(71, { y: 414, size: 88, gap: 60, tone: '#c8644c' }, 0.4),
    houses(72, { y: 500, size: 120, gap: 90, tone: '#a84c4c' }, 0.3),
    print(rect(-20, 498, 1960, 660), { colours: ['#f08a48', '#b04a3c', '#5a2038'], from: [0, 0], to: [0, 0.8] }),
    cobbles(5, 508, '#c4604a'),
    mist(430, 190, '#ffc878', 0.55),
    glow(940, 440, 760, '#ffdc98', 1, 330),
    put({ x: 812, y: 542, scale: 0.42 }, strollingDemon(far)),
    put({ x: 1116, y: 538, scale: 0.4 }, strollingDemon(far)),
    put({ x: 1180, y: 566, scale: 0.54 }, strollingDemon(far)),
    // Somebody is under it. Two of them.
    print(poly('520,540 690,540 700,618 510,618'), '#1a0818'),
    [
      [560, 582],
      [577, 581],
      [602, 592],
      [618, 592],
    ].map(([x, y]) => print(oval(x!, y!, 5.5, 6.5), '#fff0d0')),
    put({ x: 566, y: 614, scale: 0.92 }, cart),
    put({ x: 312, y: 640, scale: 1.02 }, stoopingDemon(near)),
    put({ x: 1462, y: 672, scale: 1.08 }, callingDemon(near)),
    put({ x: 1304, y: 676 }, well),
    put({ x: 930, y: 704, scale: 0.99, turn: 1 }, strollingDemon('#2e0c20', '#ffd24a')),
    lamp(960, 420, 1300, '#ffb878', 1),
    embers(5, 960, 700, 1800, 640, 120),
  ],
});
