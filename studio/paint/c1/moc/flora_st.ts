/*
 * Builds six portraits of one woman from a single function, flora. The fixed parts, hair, coat,
 * weapon and arms, are made once when the module loads and shared by the portraits. A variant
 * passes a mood for the face and, where needed, a pose: whether she is armed, which arm she shows,
 * and overrides for place, scale and tilt.
 */
import { cut, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { type Mood, moods } from '../../kit/figure/face';
import { type Figure, neck, portrait } from '../../kit/figure/figure';
import { bow, plait, undoneBow } from '../../kit/figure/hair';
import { type Piece, group, pen, put, sheet, within } from '../../kit/sheet';

// Square shoulders, a long sad face, and on top of it all a ribbon for a feast that was called off.

const skin = '#dcae90';
const hair = '#d3ab6c';
const green = '#5d7f48';
/**
 * Used for the ties of the plaits and for both states of the bow, so that they look cut from the
 * same ribbon.
 */
const ribbonGreen = '#7ba851';
const bronze = '#b3823f';
const wood = '#7d4f2c';

const nape = sheet(cut('-80,30 -92,-50 -64,-112 0,-138 62,-118 92,-56 88,40 60,84! 0,60'), '#a8834c', { lift: 6 });
/**
 * The halves overlap at the top, the left reaching x 2 and the right starting at -14, so no gap
 * opens along the parting.
 */
const parted = group(
  sheet(cut('-12,-116! -38,-84 -62,-40 -70,30 -76,80! -98,60 -100,-40 -74,-112 -10,-144 2,-140!'), hair, { lift: 8 }),
  sheet(cut('-14,-116! 26,-90 58,-50 70,20 78,78! 100,52 100,-44 74,-112 14,-146 -12,-142!'), '#c49c5e', { lift: 8 }),
  sheet(ribbon('-10,-130 -48,-98 -78,-40 -86,44', '0 18 17 0'), '#e6c68c', { lift: 3 }),
  sheet(ribbon('-6,-132 40,-104 74,-46 86,40', '0 17 16 0'), '#d8b476', { lift: 3 }),
);
/**
 * These start at y 30 and 34, while the hair in parted hangs down to about 80 and covers their
 * roots.
 */
const plaits = group(
  plait('-84,30 -110,150 -106,290 -96,400', 60, hair, ribbonGreen),
  plait('80,34 114,150 116,290 106,392', 58, '#c8a062', ribbonGreen),
);
const tied = put({ x: 30, y: -150, turn: 12, scale: 1.16 }, bow(ribbonGreen));
// Once somebody has shaken her, the ribbon hangs as she does.
const untied = put({ x: 10, y: -132 }, undoneBow(ribbonGreen));

// Her father's.
const weapon = group(
  pen('M206 -196L118 190', '#e6d8b8', 3.5),
  sheet(ribbon('96,260 170,120 204,0 190,-110 206,-206', '26 24 19 14 7'), wood, { lift: 9 }),
  sheet(ribbon('187,-84 190,-110 194,-132', '18 18 17'), bronze, { lift: 4 }),
  sheet(ribbon('168,126 180,92 188,66', '29 29 28'), '#3f2a20', { lift: 4 }),
);
/**
 * Kept apart from weapon because it crosses the front of the coat while the weapon lies behind
 * her. It starts at 118,190, exactly where the line in weapon ends; move both ends together or the
 * string breaks at the shoulder.
 */
const string = pen('M118 190L-130 500', '#f0e4c8', 4);

/**
 * Pass 1 or -1; side mirrors the place, the turn and the shape. The lower plate, at 34, is drawn
 * first so that the upper one overlaps it.
 */
const board = (side: number) =>
  put(
    { x: side * 132, y: 204, turn: side * 5, stretch: side },
    [34, 0].map((y) => {
      // Top and outer edge only; the cut below adds two points to close the shape. For y 34 the
      // inner corner is at 4 and the lower edge at 54 to 64, while the plate at y 0 ends at 20 to
      // 30, so a strip of the lower one stays visible.
      const plate = `-62,${y - 30}! -10,${y - 50} 50,${y - 44} 82,${y - 10} 92,${y + 34}!`;
      return [
        cloth(cut(`${plate} 40,${y + 20} -58,${y + 30}!`), side < 0 ? '#7a5436' : '#5f4230', { lift: 9, edge: 0.5 }),
        pen(`M-54 ${y + 22}Q36 ${y + 10} 84 ${y + 24}`, bronze, 5),
      ];
    }),
  );

const quilted = cut('-64,156! -136,178 -146,300 -124,420 -112,486! 112,486! 124,420 146,300 136,178 64,156! 0,214');
/**
 * The quilting is nine pairs of crossing lines, 62 apart: the first runs from -240,150 to -70,500,
 * with its mirror from 240 to 70. They overshoot the chest, so within has to trim them to quilted.
 * The shoulder boards come last and cover the tops of the sleeves.
 */
const coat = group(
  neck(skin, 216, 0.92),
  cloth(cut('-120,190! -176,214 -200,320 -236,450 -190,490! -104,440 -110,320!'), green, {
    folds: ['-156,230 -164,340 -190,440'],
    shade: 0.1,
  }),
  cloth(cut('120,190! 176,214 190,320 206,440 170,560 130,760! 60,760! 104,540 124,440 110,320!'), green, {
    folds: ['156,230 164,340 170,440', '180,440 150,470 124,560'],
    shade: 0.6,
  }),
  cloth(quilted, green, { shade: 0.35 }),
  within(
    quilted,
    Array.from({ length: 9 }, (_, i) =>
      pen(`M${-240 + i * 62} 150L${-70 + i * 62} 500M${240 - i * 62} 150L${70 - i * 62} 500`, '#33482c', 3.5, 0.6),
    ),
  ),
  cloth(cut('-114,476! 112,476! 150,760! -150,760!'), '#4f6c3e', {
    folds: ['-50,500 -64,600 -70,780', '50,500 64,600 70,780'],
  }),
  sheet(cut('-118,470! 0,484 116,468! 118,504! 0,520 -120,506!'), '#4a3426', { lift: 6 }),
  sheet(cut('-66,150! -20,204 6,212 30,204 70,150! 80,170 44,224 6,238 -30,226 -78,172!', 0.7), '#e3d6b6', { lift: 6 }),
  board(1),
  board(-1),
);

/** She holds on to a plait while she speaks. It has never let her down. */
const atHerPlait = arm('-136,222 -274,296 -174,232', 'hold', {
  skin,
  sleeve: '#678a50',
  thick: 0.9,
  holds: group(),
  lean: -8,
});

interface Gesture {
  /**
   * Left out, this counts as true. False removes weapon and string and swaps the tied bow for the
   * loose one.
   */
  armed?: boolean;
  /**
   * Left out, she holds her plait.
   */
  hand?: Piece;
}

/**
 * Shared by the three arms below. They start from the same shoulder point, -136,222, as atHerPlait
 * does, so one can replace another without shifting the coat.
 */
const clad = { skin, sleeve: '#678a50', thick: 0.9 };
/** Round whoever stands beside her; he hides the rest of it. */
const hugging = arm('-136,222 -290,292 -410,216', 'lay', clad);
/** This far, and no farther. */
const keepingOff = arm('-136,222 -306,264 -250,112', 'ward', clad);
/** Her heart has only just found its place again. */
const relieved = arm('-136,222 -290,282 -126,252', 'lay', clad);

/**
 * armed and hand are taken out first, so only real figure settings remain in more. That is spread
 * last and replaces whole entries: at or tilt can be changed freely, but a hair or body passed
 * here would throw away the one built above, not merge with it. In the body the string lies under
 * plaits and hand.
 */
const flora = (mood: Mood, { armed = true, hand = atHerPlait, ...more }: Partial<Figure> & Gesture = {}) =>
  portrait(
    {
      at: [690, 250],
      scale: 0.93,
      tilt: -5,
      face: {
        skin,
        turned: 'right',
        long: 1.17,
        outline: cut(
          '-70,-62 -73,-24 -69,6! -69,44 -64,84 -50,116 -30,136 -12,142 10,142 30,135 50,114 64,80 71,40 72,4 76,-40 62,-96 0,-118 -52,-100',
          0.8,
        ),
        noseCut: cut('-9,-20! -13,8 -24,38! -36,48 -37,60 -25,66! -6,65 5,54! -1,40 -7,8', 0.8),
        noseLight: cut('-11,-14! -16,12 -28,40! -34,50 -27,52! -14,18', 0.8),
        eyes: 0.98,
        slant: -10,
        heavy: 0.7,
        lid: 16,
        lids: '#cf9a80',
        lashes: -0.4,
        mouth: 0.88,
        full: 1.05,
        bushy: 0.9,
        arch: 4,
        brow: '#8a6230',
        iris: '#5f7f4c',
        lips: '#b96e62',
      },
      behind: armed && weapon,
      hair: { behind: [armed ? tied : untied, nape], before: parted },
      body: [coat, armed && string, plaits, hand],
      ...more,
    },
    mood,
  );

/** She hasn't seen who else is there. */
export const flora_st = flora(
  { ...moods.joy, tilt: 0, open: 0.7, wide: 1.25 },
  { at: [652, 262], tilt: -15, hand: hugging },
);
/** Caught. */
export const flora_st_frown = flora({
  smile: -0.3,
  eyes: 1.35,
  brows: [16, 9],
  gaze: [-1, -0.1],
  open: 0.5,
  wide: 0.8,
  blush: 1,
});
/** She's fine. */
export const flora_st_sad = flora({
  tilt: 4,
  bow: 5,
  brows: [25, -9],
  knit: 0.6,
  eyes: 0.85,
  lids: [0, 4],
  gaze: [-0.7, 0.7],
  smile: -0.55,
  wide: 0.82,
  press: 1,
  tear: true,
  blush: 0.6,
});
/**
 * Replaces the usual place, scale and tilt: scale 0.97 against 0.93 and tilt -9 against -5 bring
 * her a little larger and further over.
 */
export const flora_st_angry = flora(
  {
    brows: [-17, 5],
    knit: 1,
    eyes: 1.15,
    smile: -0.7,
    open: 1,
    wide: 1.2,
    blush: 0.5,
  },
  { at: [700, 256], scale: 0.97, tilt: -9, hand: keepingOff },
);
/**
 * Without a hand of its own, this one still holds the plait; only the weapon, its string and the
 * tied bow are gone.
 */
export const flora_st_nobow = flora(
  { smile: -0.6, eyes: 1.25, brows: [17, -9], open: 0.6, gaze: [0.3, 0] },
  { armed: false },
);
export const flora_st_nobow_nice = flora(
  { smile: 0.7, eyes: 0.85, squint: 0.5, brows: [14, -5], blush: 0.3 },
  { armed: false, at: [684, 256], tilt: 5, hand: relieved },
);
