import { darker, lighter } from '../../kit/colour';
import { type Point, cut, places, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import { type Figure, neck, portrait } from '../../kit/figure/figure';
import { chain } from '../../kit/figure/jewels';
import { type Joints, limb } from '../../kit/figure/limb';
import { lamp } from '../../kit/light';
import {
  type Look,
  chest,
  clasp,
  cuff,
  drape,
  drawn,
  features,
  fringe,
  fur,
  mane,
  pearls,
  razeLooks,
  red,
  shade,
  skin,
  wisps,
} from '../../kit/people/raze';
import { type Pieces, print, put, sheet, within } from '../../kit/sheet';

// He talks with his shoulders. Whoever is in the room with him mostly stands on his left, so that he looks to the right.

const leather = '#8a2c38';

/** One wing folded behind its shoulder; the other is the same, turned over. */
function folded(tone: string): Pieces {
  const sail = cut('60,300! 90,180 132,70 172,-34! 204,60 222,180 220,300! 204,266 194,310! 178,260 150,330!', 0.9);
  const bone = lighter(tone, 0.14);
  return [
    sheet(sail, tone, { lift: 8, edge: 0.2 }),
    within(
      sail,
      print(cut('60,300! 100,150 172,-34! 176,80 170,330!', 0.8), '#1e0a1c', 0.3),
      sheet(ribbon('172,-34 188,100 198,300', '14 10 5'), bone, { lift: 4, edge: 0.1 }),
      sheet(ribbon('172,-34 162,100 150,320', '13 10 5'), darker(bone, 0.15), { lift: 4, edge: 0.1 }),
    ),
    sheet(ribbon('70,240 118,90 172,-34', '40 30 17'), bone, { lift: 6, edge: 0.2 }),
    sheet(cut('163,-30! 178,-66! 184,-26!', 0.3), '#b88a78', { lift: 4, edge: 0.2 }),
  ];
}
const wings = (y = 0, turn = 0, scale = 1) => [
  put({ y, turn: -turn, stretch: -0.94, scale }, folded(leather)),
  put({ y, turn, stretch: 0.94, scale }, folded(darker(leather, 0.22))),
];

/** His bare arm: the iron is still on it, and in the shade it is as dark as he. */
function bare(points: string, gesture: Parameters<typeof arm>[1], bend = 0, turned = false): Pieces {
  const [shoulder, elbow, wrist] = places(points);
  const joints: Joints = [shoulder, elbow, wrist];
  const inside = (([x, y]: Point) => `${x + 26},${y + 12}`) satisfies (at: Point) => string;
  return [
    arm(points, gesture, { skin, claws: '#f0dcb4', thick: 1.4, bend, turned, wrist: put({ y: 34, scale: 0.8 }, cuff) }),
    within(limb(joints, 1.4), print(ribbon(joints.map(inside).join(' '), '40 44 26'), shade, 0.5)),
  ];
}

/** Towards whoever else is in the room. */
const aside = ({ far, near, ...look }: Look): Look => ({
  ...look,
  far: { ...far, gaze: [-1, far.gaze?.[1] ?? 0] },
  near: { ...near, gaze: [-1, near.gaze?.[1] ?? 0] },
});

interface Stance {
  at?: [number, number];
  tilt?: number;
  scale?: number;
  behind: Pieces;
  body: Pieces;
  before?: Pieces;
  light?: Pieces;
  dark?: string;
  turned?: 'left';
}
const evening = [lamp(-180, -40, 980, '#ffe4cc'), lamp(-60, 20, 560, '#fff0dc', 0.85)];
/** From below. */
const embers = [lamp(0, 50, 230, '#ffd8b0', 0.95), lamp(-60, 300, 620, '#ff9a60'), lamp(0, 130, 260, '#ffc090', 0.6)];
const he = (
  look: Look,
  { at = [940, 256], tilt = 0, scale = 1.03, behind, body, before, light = evening, dark = '#8a6480', turned }: Stance,
): Figure => ({
  at,
  scale,
  tilt,
  face: { ...features, turned: turned ? undefined : 'right' },
  behind,
  hair: { behind: [put({ y: -40, stretch: turned ? 1 : -1, scale: 0.9 }, wisps), mane], before: [drawn(look), fringe] },
  body,
  before: [before, light],
  dark,
});

const frontal = [chest, fur, pearls, drape, clasp];

/** At his ease. */
const easy: Stance = { tilt: -2, behind: wings(), body: frontal, before: bare('-176,262 -226,440 -216,640', 'hang') };

/** "Here I am": an open hand, as if he had brought himself as a present. */
const welcoming: Stance = {
  at: [906, 262],
  tilt: 3,
  behind: wings(-14, 3),
  body: put({ turn: -4 }, frontal),
  before: bare('-170,226 -352,150 -416,-24', 'open', -10),
};

/** He leans on his own horn, as others lean in a doorway. */
const near: Stance = {
  at: [914, 274],
  tilt: 6,
  scale: 1.04,
  behind: wings(16, 3),
  body: put({ y: -34, turn: 7 }, frontal),
  before: bare('-178,196 -338,66 -208,-70', 'hold'),
};

/** His back, and over the shoulder what he thinks of that. */
const away: Stance = {
  at: [918, 262],
  tilt: 4,
  behind: wings(-8),
  body: [
    neck(skin, 206, 1.44),
    sheet(cut('-50,120! -110,150 -176,196 -200,290 -190,760! 60,760! 60,120!'), skin, { lift: 8 }),
    print(cut('-40,130! -60,190 -96,236 -110,300 -100,420! 40,420! 40,130!', 0.8), shade, 0.6),
    print(cut('-176,206! -130,172 -84,160! -120,196 -160,250 -184,300!', 0.8), lighter(skin, 0.25), 0.5),
    print(ribbon('-112,214 -140,270 -148,380', '0 12 0'), shade, 0.7),
    put({ x: -14, y: 26 }, chain('-150,150 -110,196 -50,206 10,190', '#a3938f', 17)),
    cloth(cut('-96,760! -100,420 -84,280 -40,206 20,140 84,92 138,84 182,118 206,200 214,340 212,760!'), red, {
      folds: ['130,90 60,180 -20,330 -60,760', '160,96 120,220 60,420 40,760', '186,124 186,280 160,480 150,760'],
      lights: ['112,92 30,190 -46,340', '150,90 108,220 40,420'],
      shade: 0.3,
    }),
  ],
};

/** Nothing left of the host. */
const looming: Stance = {
  at: [924, 284],
  scale: 1.07,
  behind: wings(-84, 2),
  body: put({ y: -52 }, frontal),
  before: bare('-180,200 -236,380 -216,640', 'hang'),
  light: embers,
  dark: '#6a4064',
};

const offering: Stance = {
  at: [940, 258],
  tilt: -3,
  turned: 'left',
  behind: wings(),
  body: put({ turn: 3 }, frontal),
  before: bare('-170,226 -346,176 -510,84', 'open'),
};

export const raze_st = portrait(he(aside(razeLooks.normal), easy), {});
export const raze_st_frown = portrait(he(aside(razeLooks.frown), away), {});
export const raze_st_smile = portrait(he(aside(razeLooks.smile), welcoming), {});
export const raze_st_naughty = portrait(he(aside(razeLooks.naughty), near), {});
export const raze_st_evil = portrait(he(razeLooks.bare, looming), {});
export const raze_st_hand = portrait(he(aside(razeLooks.intent), offering), {});
