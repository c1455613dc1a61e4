/*
 * Paints one cell four times: a man strapped to an iron device, the same sight through tears, the
 * man behind torn red paper with her hands on him, and the man hanging loose while she pulls. His
 * parts are built once around a zero point above his shoulders, and the pictures share them.
 * `cell` gives wall, floor, smoke and light to all four and lays down what it is handed in the
 * order given, so later pieces cover earlier ones. Two measures meet here: his parts are scaled by
 * 0.7, while device, tubes and paper are measured on the stage itself.
 */
import { type Colour, lighter, mix, thin } from '../../kit/colour';
import { cut, oval, poly, rect, ribbon } from '../../kit/cut';
import { FUME, denFloor, denWall } from '../../kit/den';
import { plane } from '../../kit/depth';
import { Dice } from '../../kit/dice';
import { arm, hand } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import type { Mood } from '../../kit/figure/face';
import { standing } from '../../kit/figure/figure';
import { dust, glow, lamp } from '../../kit/light';
import { curl } from '../../kit/magic';
import { brash } from '../../kit/people/brash';
import { brightsFace, brightsHair } from '../../kit/people/bright';
import { backdrop } from '../../kit/scene';
import { type Pieces, group, pen, print, put, sheet, within } from '../../kit/sheet';
import { retoned } from '../../kit/swamp';

// The strongest man of the story, put away like a tool.

const skin = '#c49c8c';
const iron = '#3a4356';
const hide = '#6a4038';
/**
 * Shirt and sleeves both take this colour, so that the arms, which are separate pieces, seem to
 * belong to the shirt.
 */
const silk = '#2a2434';

/** Nothing holds his jaw. */
const slack = group(
  print(cut('-30,8! -12,-2 0,1 14,-3! 34,10! 20,24 0,28 -18,22!', 0.8), '#a8705c'),
  print(cut('-26,9! -8,7 12,7! 29,11! 14,13 0,14 -14,13!', 0.8), '#240c18'),
);

/**
 * The outline serves twice, as the sheet of skin and as the bounds of `within`; the shadows start
 * as far out as 130 and would spill past his sides without it. The five stitches step 15 right and
 * 36 down, from -72,312 to -12,456, and so keep to the seam as it slants.
 */
const chest = (() => {
  const path = cut('-76,40! -90,140 -150,200! -90,420! -10,560! 80,420! 150,200! 92,140 76,40!', 0.6);
  const shade = mix(skin, '#3a1838', 0.5);
  return group(
    sheet(path, skin, { lift: 4, edge: 0.4 }),
    within(
      path,
      print(cut('-110,40! -70,130 0,156 70,130 110,40! 120,170 20,218 -100,180', 0.7), shade, 0.9),
      print(ribbon('-130,220 -60,222 -12,246', '0 12 5') + ribbon('130,220 60,222 12,246', '0 12 5'), shade, 0.8),
      // The same hand has sewn here as on her.
      print(ribbon('-54,280 -10,370 6,480', '4 18 12'), '#5a2038', 0.9),
      [0, 1, 2, 3, 4].map((i) => pen(`M${-72 + i * 15} ${312 + i * 36}l50-16`, '#5a2038', 7, 0.9)),
    ),
  );
})();
/**
 * Both halves come from one outline, mirrored by multiplying each x by -1 or 1. The inner edges
 * stand 224 apart at y 300 and 148 at y 410, which leaves the breast bare; at y 540 each passes
 * the middle by 6, so that they overlap and no gap opens below.
 */
const shirt = [-1, 1].map((side) =>
  cloth(
    cut(
      `${side * 120},176! ${side * 190},196 ${side * 268},236! ${side * 290},340 ${side * 236},540 ${side * 240},1200! 0,1200! ${side * -6},540! ${side * 74},410 ${side * 112},300!`,
      0.7,
    ),
    silk,
    {
      folds: [
        `${side * 230},300 ${side * 190},500 ${side * 200},900`,
        `${side * 150},330 ${side * 110},520 ${side * 90},900`,
      ],
      lights: [`${side * 190},230 ${side * 160},360 ${side * 90},480`],
      edge: 0.8,
    },
  ),
);

/**
 * Both ribbons follow the same line, so the light stripe stays in the middle of the strap wherever
 * it is laid.
 */
const strap = (line: string) =>
  group(
    sheet(ribbon(line, '50 50'), hide, { lift: 10, edge: 0.8 }),
    print(ribbon(line, '5 5'), lighter(hide, 0.4), 0.7),
  );

/**
 * The bright core is about a third of the tube: for a thickness of 30 it is 10.2 wide, which
 * leaves some 10 of dark on either side.
 */
const tube = (points: string, thick: number) => [
  sheet(ribbon(points, `${thick} ${thick}`), '#16101e', { lift: 12, edge: 0.8 }),
  print(ribbon(points, `${thick * 0.34} ${thick * 0.34}`), '#d48cff', 0.95),
];

/**
 * Stands apart from `strapped` because the last picture shows both rests with his arms out of
 * them. The side turns x alone; heights are the same left and right.
 */
const armRest = (side: 1 | -1) =>
  sheet(ribbon(`${side * 180},470 ${side * 460},436 ${side * 770},384`, '40 84 96'), iron, { lift: 14, edge: 0.7 });

/** His arm on that of the device: palm up, as if he had asked for something. */
const strapped = (side: 1 | -1) => [
  armRest(side),
  arm(`${side * 232},282 ${side * 372},424 ${side * 570},384`, 'open', {
    skin,
    sleeve: silk,
    covers: 0.46,
    thick: 1.5,
    bend: side * 16,
  }),
  strap(`${side * 540},322 ${side * 556},450`),
  sheet(ribbon(`${side * 418},346 ${side * 424},486`, '84 84'), lighter(iron, 0.1), { lift: 12, edge: 0.9 }),
  [366, 466].map((y) => print(oval(side * 421, y, 8), lighter(iron, 0.5))),
];

/**
 * Takes the figure that `brash` makes, but with an empty body and no tilt of its own: chest and
 * shirt are painted here, and the lean comes from `at.turn` alone. The mood is handed on twice, to
 * `brash` and to `standing`, and has to be the same in both.
 */
const head = (mood: Mood, at: { x: number; y: number; turn: number }) =>
  put(at, standing({ ...brash({ mood, mouth: slack }), body: [], tilt: 0 }, mood));

const absent: Mood = { brows: [10, -14], eyes: 0.56, lids: [2, 6], gaze: [0.2, 0.7] };

/** Smoke as paper: rolls that lie behind and before each other. */
const rolls = (seed: number, y: number, size: number, strength: number, from = -60, to = 1980) => {
  // One set of dice serves the whole bank, in the order x, top, width for each roll; a draw put in
  // between would change all the rolls after it.
  const dice = new Dice(seed);
  // Rolls stand 0.9 of their size apart, and rounding up makes the bank reach its right end: 2040
  // / 189 is 10.8 for size 210, so there are 11.
  const count = Math.ceil((to - from) / (size * 0.9));
  const tops = Array.from({ length: count }, (_, i) => {
    const x = from + (i + 0.5) * size * 0.9 + dice.roll(-0.15, 0.15) * size;
    return { x, top: y + dice.roll(-0.35, 0.35) * size, wide: size * dice.roll(0.55, 0.8) };
  });
  // The rectangle fills all below the rolls and makes one body of them. Even the smallest and
  // highest roll ends at y - 0.35 + 1.1 = 0.75 sizes down, and the rectangle starts at 0.7, so
  // none can float free. Whoever widens the ranges above must keep that overlap.
  const path =
    tops.map(({ x, top, wide }) => oval(x, top + wide, wide)).join('') + rect(from, y + size * 0.7, to - from, 1200);
  return [
    print(path, thin(mix('#5c2488', FUME, strength), 0.5)),
    tops.map(({ x, top, wide }, i) =>
      i % 2
        ? print(curl(x, top + wide * 0.9, wide * 0.8, wide * (i % 4 ? 1.2 : -1.2)), thin('#e8b4ff', 0.4))
        : undefined,
    ),
  ];
};

/**
 * The column is 84 wide from 918, so its middle is 960, like that of the lights and of the man. It
 * is kept apart from the device because the blurred picture shows it without the rest.
 */
const pole = [
  sheet(rect(918, -20, 84, 700), iron, { lift: 12, edge: 0.7 }),
  [10, 50, 90].map((y) => [glow(960, y + 8, 130, '#e8a4ff', 0.8, 40), print(rect(930, y, 60, 14), '#fbe4ff')]),
];
/**
 * The column comes first and the plate covers its lower part. The plate begins at 136 and the
 * lowest light ends at 104, so all three stay in sight above it.
 */
const device = [
  pole,
  sheet(cut('762,136! 1158,136! 1244,1100! 676,1100!', 0.2), iron, { lift: 16, edge: 0.8 }),
  [
    [790, 164],
    [1130, 164],
  ].map(([x, y]) => sheet(oval(x!, y!, 11), lighter(iron, 0.4), { lift: 4, edge: 0.8 })),
];

/**
 * Wall and floor meet at 596, a number that stands in both planes and must change in both. One
 * bank of smoke goes down before the pieces; a bank that shall lie in front of him has to be
 * handed in last. Lamp and dust follow everything, so they also fall on the pieces.
 */
const cell = (...pieces: Pieces[]) =>
  backdrop({
    dark: '#5c5478',
    stage: [
      denWall(8, plane('-80,-60 2000,-60 2000,596 -80,596'), 26, 0.5),
      denFloor(9, plane('-200,596 2120,596 3000,1140 -1080,1140')),
      glow(960, 230, 900, FUME, 0.9, 560),
      rolls(3, 470, 210, 0.6),
      pieces,
      lamp(960, 260, 900, '#f8e4ff', 1),
      dust(4, 960, 330, 480, 50, '#f0d0ff'),
    ],
  });

/** What it breathes comes out of the walls. */
const tubes = [
  tube('-20,60 260,90 470,220 620,350 664,520', 30),
  tube('1940,20 1680,60 1450,210 1300,350 1256,520', 30),
];

/**
 * A point of his lands at 960 + 0.7x and 248 + 0.7y. The iron bands on his forearms, at x 421
 * either way, thus come to about 665 and 1255 on the stage, and there the tubes end, at 664 and
 * 1256. The tubes aren't part of his `put`: whoever moves or scales him must move their ends too.
 */
const bound = [
  put(
    { x: 960, y: 248, scale: 0.7 },
    chest,
    shirt,
    strap('-250,450 0,474 250,450'),
    strapped(-1),
    strapped(1),
    head(absent, { x: 52, y: 62, turn: 33 }),
  ),
  tubes,
];

export const rivden_bra = cell(device, bound, rolls(8, 600, 190, 0.9));

/**
 * Recolours the finished `bound`, straps and tubes included, so a change to the first picture
 * shows in the blurred one as well. The device isn't part of it.
 */
const outline = (colour: Colour, part: number) => retoned((own) => mix(own, colour, part), bound);

/**
 * With this in her eyes she sees no more than that somebody is there, and how large he is; and she sees him three times,
 * for they are streaming.
 */
export const rivden_bra_blur = cell(
  pole,
  glow(960, 300, 900, '#fbe6ff', 1, 560),
  glow(960, 260, 520, '#ffffff', 0.9, 400),
  put({ x: -58, y: -14 }, outline('#c49ae0', 0.97)),
  put({ x: 52, y: 10 }, outline('#a476cc', 0.97)),
  outline('#1c0c30', 0.89),
  lamp(960, 250, 620, '#ffffff', 1),
  rolls(8, 650, 200, 0.9),
);

/** Red paper, torn along a line that is highest over his heart; one sees how thick it is. */
const red = (seed: number, peak: number, low: number, wide: number, colour: Colour) => {
  const dice = new Dice(seed);
  // The points reach from -60 to 1999, past both sides of the stage. They are 29 apart and stray
  // by 8 at most, so x keeps growing and the tear can't fold back over itself.
  const edge = Array.from({ length: 72 }, (_, i) => {
    const x = -60 + i * 29 + dice.roll(-8, 8);
    // Is 1 at the middle, a half at `wide` to either side, and nearly 0 far out; the fourth power
    // keeps the top broad. With peak 470, low 560 and wide 420 the line runs at 470 for x 960, at
    // 515 for x 1380, and at about 557 for x 0, before the dice roughen it.
    const hill = 1 / (1 + ((x - 960) / wide) ** 4);
    return [x, low - (low - peak) * hill + dice.roll(-16, 16)] as const;
  });
  // Lowers the one torn edge by an uneven amount that follows from the index, without dice: for 12
  // it is 6, 10.8, 15.6, 8.4, 13.2, and then again from the start. The coloured face therefore
  // stays below the pale edge everywhere, and the strip between them is the thickness of the
  // paper.
  const below = (by: number) =>
    poly([...edge.map(([x, y], i) => [x, y + by * (0.5 + ((i * 7) % 5) / 5)] as const), [2000, 1140], [-60, 1140]]);
  return [sheet(below(0), lighter(colour, 0.62), { lift: 14, edge: 0.6 }), print(below(12), colour)];
};

/**
 * Paper goes over the man and the tubes, her sleeves and hands over the paper. The second sheet is
 * torn 50 to 60 lower than the first, so a band of the darker red remains above it.
 */
export const rivden_bra_blood = cell(
  device,
  put(
    { x: 960, y: 248, scale: 0.7 },
    chest,
    shirt,
    strapped(-1),
    strapped(1),
    head({ brows: [16, -10], knit: 0.6, eyes: 0.42, gaze: [0.4, -1] }, { x: 74, y: 66, turn: 47 }),
  ),
  tubes,
  red(3, 470, 560, 420, '#7c1826'),
  red(4, 530, 610, 420, '#a4222c'),
  // Hers, on his chest. There is nothing under them.
  [-1, 1].map((side) => [
    sheet(ribbon(`${960 + side * 150},640 ${960 + side * 230},900`, '92 150'), '#7a5440', { lift: 12, edge: 0.7 }),
    put({ x: 960 + side * 150, y: 664, scale: 1.6, stretch: side, turn: side * 4 }, hand('lay', '#d83c34')),
  ]),
);

/**
 * Her sleeves in the picture with the red paper have the same colour written out; change both
 * together.
 */
const leather = '#7a5440';
/** She pulls, with all that she has. 0 is the back of her head. */
const pulling = group(
  put({ x: 12, y: -6, turn: 12 }, brightsHair),
  arm('70,210 150,390 285,352', 'hold', { skin: '#e6b896', sleeve: leather, thick: 1.15 }),
  cloth(cut('-60,120! -170,170 -230,260 -290,1300! 230,1300! 150,420 130,240 60,130!', 0.8), leather, {
    folds: ['-120,260 -150,480 -170,800', '40,300 60,480 60,800'],
    edge: 0.8,
  }),
  sheet(cut('-46,20! 44,20! 50,140! 6,196 -60,150!', 0.6), '#d8a888', { lift: 4 }),
  print(cut('-44,70! 44,90! 46,124! 10,150 -40,128!', 0.8), '#8c5058', 0.55),
  put(
    { x: 12, y: -6, turn: 12 },
    brightsFace(
      {
        brows: [9, -8],
        knit: 1,
        eyes: 0.85,
        squint: 0.6,
        gaze: [0.9, 0.3],
        smile: -0.5,
        open: 0.45,
        teeth: 1,
        wide: 1.1,
      },
      { turned: 'right' },
    ),
  ),
  arm('-130,270 130,470 348,412', 'hold', { skin: '#e6b896', sleeve: leather, glove: '#b8b0a8', thick: 1.2 }),
);

/** He is twice as heavy as she is, and he doesn't help. */
export const rivden_bra_freed = cell(
  device,
  put(
    { x: 1010, y: 236, scale: 0.7 },
    armRest(-1),
    armRest(1),
    put(
      { x: -60, y: 30, turn: -15 },
      arm('232,282 330,460 300,640', 'hang', { skin, sleeve: silk, covers: 0.46, thick: 1.5 }),
      chest,
      shirt,
      head({ brows: [16, -6], eyes: 0.95, gaze: [-0.5, 0.3] }, { x: -24, y: 10, turn: -14 }),
    ),
    arm('-230,360 -420,400 -610,330', 'hang', { skin, sleeve: silk, covers: 0.46, thick: 1.5 }),
  ),
  put({ x: 262, y: 296, scale: 0.8, turn: -20 }, pulling),
  rolls(8, 700, 170, 0.7),
  lamp(240, 360, 800, '#ffd8a0', 0.8),
);
