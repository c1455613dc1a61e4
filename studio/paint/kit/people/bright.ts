/*
 * Draws a red-haired woman in two forms: a loose face with its fringe, and a whole figure in a
 * coat. Both start from the same features and the same fringe, which are built once when the
 * module loads. In the whole figure the caller's fields are spread last and replace entire
 * entries: a hair given there drops both the back hair and the fringe, and a face given there
 * drops the separate feature overrides as well.
 */
import { darker, lighter } from '../colour';
import { cut, poly, ribbon } from '../cut';
import { cloth } from '../figure/cloth';
import { type Features, type Mood, face } from '../figure/face';
import { type Figure, neck } from '../figure/figure';
import { scar } from '../figure/marks';
import { type Piece, group, print, sheet } from '../sheet';

/** The heroine, who is seldom seen but in what reflects her. */

const brightRed = '#b83a22';

/**
 * The neck, the scar and brightsSkin take their skin from here once, at load. A skin passed later
 * as an override therefore changes the face alone.
 */
const features: Features = {
  skin: '#e6b896',
  lips: '#c4605a',
  iris: '#4f8a78',
  brow: '#7a2a1c',
  eyes: 1.1,
  lashes: 0.5,
  nose: 0.92,
  jaw: 0.94,
  lamp: 'left',
};

/**
 * The sign of tone picks the direction: -0.1 gives brightRed lightened by 0.1, 0.25 gives it
 * darkened by 0.25, and 0 goes through darker with nothing to add.
 */
const lock = (points: string, widths: string, tone = 0): Piece =>
  group(
    sheet(ribbon(points, widths), tone < 0 ? lighter(brightRed, -tone) : darker(brightRed, tone), {
      lift: 6,
      edge: 0.4,
    }),
  );

/**
 * The mass is darkened by 0.42, more than either lock on it, so that the locks stand out. The
 * right one is darker than the left, 0.36 against 0.25, in keeping with the lamp on the left.
 */
export const brightsHair = group(
  sheet(
    cut(
      '-84,40! -112,-20 -104,-100 -50,-150 20,-156 84,-122 112,-50 108,20 126,90 120,170 134,236! 96,214 84,248! 62,196 -50,190 -72,250! -92,206 -128,226! -112,150 -122,90',
      0.9,
    ),
    darker(brightRed, 0.42),
    { lift: 10 },
  ),
  lock('-78,-60 -108,10 -100,90 -122,170 -104,232', '30 44 40 30 0', 0.25),
  lock('84,-60 112,10 100,100 122,170 106,244', '30 44 42 30 0', 0.36),
);

/** Cut with a guard's knife, and grown since without asking. */
const fringe = group(
  lock('60,-112 92,-60 88,10 96,70 80,132', '20 40 34 24 0', 0.14),
  lock('-40,-118 -80,-70 -78,-6 -90,56 -76,112', '18 36 28 20 0', -0.05),
  sheet(
    cut(
      '-84,-30! -92,-90 -56,-142 10,-152 66,-130 92,-80 88,-20! 72,-58 54,-84! 20,-100 -8,-104! -44,-92 -66,-62!',
      0.9,
    ),
    brightRed,
    { lift: 9, edge: 0.5 },
  ),
  // Ends that nobody has combed.
  lock('96,40 112,96 104,150 122,196', '18 22 13 0', 0.2),
  lock('-88,30 -106,90 -96,140 -112,190', '16 20 12 0', 0.02),
  lock('4,-146 -38,-112 -62,-66 -84,-44', '10 34 26 0', -0.1),
  lock('2,-144 44,-112 62,-72 84,-34', '10 36 28 0', 0.1),
  lock('-4,-142 -22,-104 -16,-70 -30,-48', '8 24 18 0', -0.03),
  print(
    ribbon('-20,-138 -54,-106 -72,-62', '0 7 0') + ribbon('22,-138 56,-104 70,-66', '0 6 0'),
    lighter(brightRed, 0.35),
    0.7,
  ),
);

/** Her face and the hair before it. */
export function brightsFace(mood: Mood, more: Partial<Features> = {}): Piece {
  // The fringe comes second because it has to lie over the forehead. brightsHair isn't part of the
  // result, so a caller who wants the full head lays it behind this piece.
  return group(face({ ...features, ...more }, mood), fringe);
}

/**
 * Both halves of the collar are derived from this, 0.16 lighter on the left and 0.16 darker on the
 * right, and follow any change. Belt, strap and patches keep colours of their own.
 */
export const brightsCoat = '#6c7896';

/** A coat that she has bought herself, and above it the line that everybody looks at. */
const dressed = group(
  neck(features.skin, 230, 0.9),
  scar('-44,146 -4,158 46,144', features.skin, 7),
  cloth(
    cut(
      '-58,184! -112,204 -146,250 -150,400 -136,480 -166,780! 176,780! 140,480 156,400 152,250 118,204 62,184! 4,290',
    ),
    brightsCoat,
    {
      folds: ['-96,250 -70,380 -90,560', '104,250 84,380 100,560', '-70,500 -96,640 -100,790', '70,500 96,640 104,790'],
      lights: ['-128,260 -126,390 -112,470'],
    },
  ),
  sheet(cut('-58,176! -92,200 -70,262 4,330! 0,276 -30,236!', 0.6), lighter(brightsCoat, 0.16), { lift: 8, edge: 0.6 }),
  sheet(cut('62,176! 96,200 76,262 4,330! 8,276 36,236!', 0.6), darker(brightsCoat, 0.16), { lift: 8 }),
  sheet(cut('-140,466! 0,486 144,464! 146,500! 0,522 -142,502!'), '#5a3c30', { lift: 6, edge: 0.5 }),
  // A strap across it, and a patch that doesn't match.
  sheet(ribbon('-104,206 -20,340 80,440 150,520', '26 25 26'), '#8c5c40', { lift: 7, edge: 0.6 }),
  sheet(poly('26,352 66,386 42,414 2,378'), '#e0aa50', { lift: 5, edge: 0.9 }),
  print(poly('30,366 50,384 38,398 18,380'), '#8c5c40'),
  sheet(poly('-104,560 -40,552 -34,616 -98,626'), '#a8607c', { lift: 4, edge: 0.4 }),
);

/** Bright as others see her, on the road. */
export const bright = (more: Partial<Figure> = {}, own: Partial<Features> = {}): Figure => ({
  at: [600, 290],
  face: { ...features, ...own },
  hair: { behind: brightsHair, before: fringe },
  body: dressed,
  ...more,
});
export const brightsSkin = features.skin;
