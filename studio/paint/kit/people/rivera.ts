/*
 * Builds one woman as a Figure in two states. The pieces are made once, when the module loads, and
 * both states share them. The standing one frames her head with hair and collar behind and before;
 * the kneeling one spreads the standing record, then swaps hair, collar and place while keeping
 * face and gown. Arms come from the caller, through before when she stands and through arms when
 * she kneels.
 */
import { cut, oval, ribbon } from '../cut';
import { cloth } from '../figure/cloth';
import { type Figure, neck } from '../figure/figure';
import { type Pieces, group, pen, print, put, sheet } from '../sheet';

// A blade in blue, and the only one here who washes her gloves.

const skin = '#dccdd0';
const hair = '#eef0f4';
const blue = '#3f6f9c';
/**
 * The darker half of either collar; the half at negative x takes blue and the highlights, so the
 * light stays on one side in both poses.
 */
const deep = '#27476e';
const night = '#1d2f50';
const glove = '#8fc0d8';
const bone = '#e8dcc0';

/** Brushed back to an edge that one could cut oneself on. */
const crest = sheet(cut('-78,10! -96,-80 -80,-140! 0,-180! 120,-232! 112,-90 92,50!', 0.4), '#8e9cba', { lift: 6 });
/**
 * The paler, nearer half comes second so that it overlaps the first, and the strokes come last to
 * lie on both. Widths in a ribbon pair off with its points: four points take '0 8 7 0', three take
 * '0 8 0'.
 */
const swept = group(
  sheet(cut('-6,-106! 32,-98 62,-66 76,-6! 92,-40 106,-100 108,-150! 132,-246!', 0.5), '#bcc7dc', { lift: 7 }),
  sheet(cut('-6,-106! -36,-94 -62,-64 -76,-10! -96,-60 -98,-110 -80,-150! -30,-188! 132,-246! 70,-180!', 0.5), hair, {
    lift: 8,
    edge: 0.7,
  }),
  ['-78,-50 -70,-120 -20,-172 124,-242', '-52,-82 -38,-128 10,-166 124,-242'].map((line) =>
    print(ribbon(line, '0 8 7 0'), '#a3b0ca', 0.9),
  ),
  ['46,-86 74,-140 128,-238', '72,-40 92,-120 128,-234'].map((line) => print(ribbon(line, '0 8 0'), '#8c9abb', 0.9)),
);

/** It stands by itself. So does she. */
const collarBehind = sheet(
  cut('-60,200! -104,120 -132,0 -148,-92! -84,-10 -40,90! 40,90! 92,-14 160,-104! 144,0 112,120 64,200!'),
  night,
  { lift: 10 },
);
/**
 * The halves share the edge from 6,182 to 6,226, and their tips at -148,-92 and 160,-104 are also
 * those of collarBehind. Move one of these points and its twin must follow, or a gap opens.
 */
const collar = group(
  cloth(cut('-62,206! -98,140 -126,40 -148,-92! -104,10 -72,96 -34,150 6,182! 6,226!'), blue, {
    lights: ['-136,-50 -108,60 -60,160'],
    shade: 0.05,
    lift: 12,
    edge: 0.7,
  }),
  cloth(cut('66,206! 104,140 136,40 160,-104! 112,10 78,96 42,150 6,182! 6,226!'), deep, {
    shade: 0.2,
    lift: 12,
    edge: 0.5,
  }),
);

/**
 * The seam starts at 4,214, the lowest point of the neckline, and the buttons sit on it at x 4, 50
 * apart from 262 to 412.
 */
const gown = group(
  neck(skin, 200, 0.82),
  cloth(
    cut('-58,146! -136,190 -132,240 -108,360 -88,480 -104,780! 116,780! 96,480 114,360 136,240 142,192 62,146! 4,214'),
    blue,
    {
      folds: ['-84,220 -56,360 -60,480 -66,780', '86,220 58,360 60,480 70,780'],
      lights: ['-106,230 -90,360 -76,480 -88,760'],
      shade: 0.5,
    },
  ),
  pen('M4 214V780', night, 5),
  [262, 312, 362, 412].map((y) => sheet(oval(4, y, 7), bone, { lift: 3, edge: 0.8 })),
);

/**
 * Options of the kind that rose.ts spreads into arm, with a glove colour added.
 */
export const dressed = { skin, sleeve: blue, glove, covers: 0.8, thick: 0.82 };
/**
 * One point in the form arm paths use, just inside the gown's edge, which runs there from 142,192
 * to 136,240.
 */
export const right = '112,222';
export const left = '-106,222';
export const rivera = (before: Pieces): Figure => ({
  at: [752, 250],
  scale: 0.95,
  face: {
    skin,
    outline: cut(
      '-70,-62 -74,-24 -72,0! -78,20 -72,44! -54,84 -34,118! -14,136 2,136! 24,116 48,82 66,42! 74,14 74,-40 60,-96 0,-118 -52,-100',
      0.6,
    ),
    long: 1.1,
    noseCut: cut('-9,-30! -17,-6 -27,20 -33,46! -30,54 -21,55! -8,53 0,46! -8,26 -9,0', 0.5),
    noseLight: cut('-11,-26! -19,-4 -30,40! -28,48 -23,46! -14,12', 0.5),
    iris: '#5fa8d8',
    lips: '#7a5a80',
    full: 0.7,
    mouth: 1.1,
    brow: '#8f9ab4',
    bushy: 0.55,
    arch: 12,
    browLong: 1.2,
    round: 0.74,
    slant: 8,
    heavy: 0.5,
    lid: 18,
    lids: '#8ea6c8',
    lashes: 0.3,
  },
  behind: collarBehind,
  hair: { behind: crest, before: swept },
  body: [gown, collar],
  before,
});

/** It took her an hour this morning. */
const undone = sheet(
  cut(
    '-60,-90! -96,-40 -104,60 -126,160 -120,300! -92,250 -70,330! -40,200 60,200! 84,320! 104,240 136,290! 128,150 112,40 104,-60 70,-124 10,-142!',
  ),
  '#a9b4cc',
  { lift: 8 },
);
const fallen = group(
  sheet(cut('14,-122! -20,-104 -52,-70 -66,-20! -84,10 -88,-60 -62,-120 0,-146 30,-142!'), hair, { lift: 7 }),
  sheet(cut('14,-122! 44,-88 66,-46 74,6! 98,-20 96,-84 60,-134 6,-146!'), '#cfd7e6', { lift: 7 }),
  sheet(ribbon('20,-134 -34,-108 -62,-50 -52,20 -70,90 -60,170', '10 30 34 28 18 0'), hair, { lift: 8 }),
  sheet(ribbon('24,-132 58,-90 84,-20 92,70 80,150 96,220', '8 24 30 26 16 0'), '#dfe5ef', { lift: 7 }),
  print(ribbon('6,-126 -40,-90 -58,-30 -52,60', '0 7 6 0'), '#aebad2', 0.8),
);
/** One side of it has given in. */
const bentCollar = group(
  cloth(cut('-62,206! -110,170 -170,150 -232,160! -180,196 -120,226 6,232! 6,182! -34,176!'), blue, {
    lights: ['-210,162 -140,176 -60,206'],
    shade: 0.05,
    lift: 12,
    edge: 0.7,
  }),
  cloth(cut('66,206! 104,140 136,40 160,-104! 112,10 78,96 42,150 6,182! 6,226!'), deep, { shade: 0.2, lift: 12 }),
);
/**
 * The overrides must follow the spread, or the upright collar and swept hair would come back. Arms
 * lie between gown and bentCollar, so the collar covers their tops, and extra goes under the
 * fallen locks. A sunk of 5 turns the body by 5 and shifts it by 10; the head keeps its own tilt
 * of 9.
 */
export const kneeling = (arms: Pieces, extra: Pieces = [], sunk = 0): Figure => ({
  ...rivera(false),
  at: [752, 304],
  tilt: 9,
  behind: undefined,
  hair: { behind: undone, before: [extra, fallen] },
  body: put({ turn: sunk, x: sunk * 2 }, gown, arms, bentCollar),
});
