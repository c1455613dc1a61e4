/*
 * Paints the portrait of a small winged boy in a shirt far too big for him, in two versions: one
 * with a hand over his ear, one wearing an amulet. Wings, hair, shirt and sleeves are made once,
 * and `boy` puts them together, leaving two openings for what differs. `portrait` then joins that
 * figure with a mood, and both moods start from `solemn`.
 */
import { mix } from '../../kit/colour';
import { cut, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { horn } from '../../kit/figure/demon';
import { type Figure, portrait } from '../../kit/figure/figure';
import { amulet, chain } from '../../kit/figure/jewels';
import type { Mood } from '../../kit/figure/mood';
import { glow, lamp } from '../../kit/light';
import { face, shade, skin } from '../../kit/people/raze_child';
import { type Piece, type Pieces, group, print, put, sheet, within } from '../../kit/sheet';

// Washed, combed, and put into the first shirt that was found. It would fit three of him.

const linen = '#efe2cc';
const dim = '#d3bfae';
const hair = '#2a121e';
const leaf = '#94404c';

/** The left wing, hung out to dry. */
const wing = (tone: string): Piece => {
  // The outline is kept because it is used twice, as the wing itself and as the limit for the
  // shadow and the veins inside it.
  const blade = cut(
    '-60,190! -120,96 -196,40 -262,30! -300,110 -330,220 -318,330! -276,300 -262,380! -214,330 -196,420! -150,350 -110,420! -80,320',
    0.9,
  );
  // Mixed from the wing's own tone, so that each of the two wings gets veins to match.
  const vein = mix(tone, '#f0a890', 0.3);
  // The drop stays outside `within`: it begins at y 386, just below the wing's tip at 380, and
  // would be lost if it were held inside the outline.
  return group(
    sheet(blade, tone, { lift: 12, edge: 0.6 }),
    within(
      blade,
      print(cut('-262,30! -180,160 -120,420! -40,420! -40,160!'), '#1e0a1c', 0.25),
      [
        '-258,34 -300,190 -316,326',
        '-258,34 -256,200 -262,372',
        '-258,34 -200,200 -196,412',
        '-258,34 -140,190 -112,410',
      ].map((line) => sheet(ribbon(line, '12 9 4'), vein, { lift: 3 })),
    ),
    sheet(ribbon('-60,200 -130,96 -200,44 -266,28', '26 24 18 10'), vein, { lift: 6 }),
    sheet(cut('-276,34! -276,-2! -254,26!'), '#e6cda6', { lift: 4 }),
    // It still drips.
    print(cut('-262,386! -254,402 -262,412 -270,402'), '#cfe4f0', 0.9),
  );
};

/** Parted with great care, by somebody who has never done it before. */
const combed = group(
  put({ x: -50, y: -92, stretch: -1, turn: -16, scale: 0.42 }, horn('#ecd6ac')),
  put({ x: 54, y: -94, turn: 16, scale: 0.42 }, horn('#d6bd92')),
  sheet(
    cut(
      '-90,-6! -100,-60 -76,-116 -20,-142 40,-140 84,-108 100,-50 92,-4! 84,-30 72,-52! 44,-58 22,-86! -4,-54 -44,-42 -78,-34!',
    ),
    hair,
    { lift: 7 },
  ),
  print(
    ribbon('16,-112 -30,-92 -72,-70 -92,-36', '0 6 5 0') +
      ribbon('20,-124 -34,-112 -84,-72', '0 5 0') +
      ribbon('28,-114 64,-90 90,-44', '0 6 0'),
    '#80505f',
    0.9,
  ),
  // One lock has its own opinion.
  sheet(ribbon('16,-134 22,-160 42,-172 62,-166', '20 15 9 0'), hair, { lift: 5 }),
);

/**
 * The dark piece comes first and shows through the neckline. The opening goes down to y 224 and
 * the dark piece to 262, so the linen overlaps it and no gap appears. The two halves of the collar
 * come last and cover the edge.
 */
const shirt = group(
  sheet(cut('-60,60! 60,60! 90,200! 0,262! -90,200!'), mix(shade, '#3a1020', 0.25), { lift: 0 }),
  cloth(
    cut(
      '-66,116! -112,146 -146,196 -170,300 -196,480 -230,860! 240,860! 206,480 180,300 154,196 120,146 74,116! 52,196 8,224 -40,196',
    ),
    linen,
    {
      folds: [
        '-100,170 -120,320 -150,500 -150,880',
        '106,170 128,320 150,500 160,880',
        '-40,230 -60,400 -60,880',
        '60,230 74,400 76,880',
      ],
      lights: ['-136,210 -160,330 -180,520'],
      shade: 0.3,
      edge: 0.7,
    },
  ),
  sheet(cut('-66,104! -26,160 6,218! -20,240 -76,200 -98,136!', 0.7), '#fbf2e0', { lift: 6, edge: 0.8 }),
  sheet(cut('74,104! 38,160 8,218! 36,240 92,200 108,136!', 0.7), dim, { lift: 6, edge: 0.6 }),
);

/** One hand is still over his ear, in case it begins again. The sleeve has slid down to the elbow. */
const listening = arm('-88,158 -222,262 -122,106', 'lay', {
  skin,
  sleeve: linen,
  covers: 0.72,
  flare: 2,
  thick: 0.7,
  bend: -27,
  turned: true,
});
/**
 * Drawn for the side where x is positive. `boy` puts it on in both portraits, and the amulet
 * version adds a mirrored copy for the other side, where no arm is raised.
 */
const restingSleeve = cloth(cut('92,140! 140,160 180,240 206,360 214,500! 170,530 128,510! 120,360 104,250!'), dim, {
  folds: ['124,180 160,320 170,510'],
  shade: 0.4,
});

/**
 * `arms` goes into the body and is shrunk to 0.78 along with the shirt; `before` stays in the
 * figure's own measure. A sleeve passed as `before` would come out too large for the shirt. The
 * second wing is the first one mirrored, darker and a little lower.
 */
const boy = (arms: Pieces, before: Pieces): Figure => ({
  at: [654, 296],
  tilt: 4,
  face: { ...face, lashes: -1.6, round: 1.2, full: 0.6, arch: 3, lid: 9 },
  behind: put({ scale: 0.86 }, wing(leaf), put({ stretch: -1, x: 8, y: 14, turn: -4 }, wing('#7c3242'))),
  hair: { before: combed },
  body: put({ scale: 0.78, y: -6 }, shirt, restingSleeve, arms),
  before,
});

/**
 * The face that both portraits share. Each spreads it and then sets its own value, so a change
 * here is seen in both.
 */
const solemn: Mood = { brows: [9, -2], eyes: 1.12, smile: -0.1, wide: 0.66, press: 0.2 };

/**
 * No second sleeve here, as the raised arm brings its own. The gaze of -0.8 goes to the side of
 * that arm.
 */
export const razey_2_st = portrait(boy([], listening), { ...solemn, gaze: [-0.8, 0.1] });
/**
 * The two chains come down from either side and end at x 0 and 4, so the amulet at x 2 hides the
 * place where they meet. The glow is listed before it and the lamp after it. `smile` overrides the
 * -0.1 from `solemn`.
 */
export const razey_2_st_amu = portrait(
  boy(put({ stretch: -1, x: 6 }, restingSleeve), [
    chain('-52,96 -30,130 0,146', '#d8a044', 10),
    chain('58,96 36,130 4,146', '#d8a044', 10),
    glow(2, 180, 150, '#d070ff', 0.7),
    put({ x: 2, y: 134, scale: 0.86 }, amulet()),
    lamp(2, 180, 320, '#e0a0ff', 0.7),
  ]),
  { ...solemn, smile: 0.35 },
);
