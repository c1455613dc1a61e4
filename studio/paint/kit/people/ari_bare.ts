import { cut, ribbon } from '../cut';
import { arm } from '../figure/arm';
import { cloth } from '../figure/cloth';
import { type Figure, ear, neck } from '../figure/figure';
import { type Pieces, group, print, put, sheet } from '../sheet';
import { earring, face, fringe, hair, pentagram, skin } from './ari';

/** Ari with her hood down. It lies round her neck like an animal that has fallen asleep there. */

const velvet = '#98648a';
const band = '#5c3a60';
const silver = '#f0dcec';
const gown = '#6e4470';

/** Pressed flat for years, and already getting up at the back. */
const nape = group(
  sheet(
    cut(
      '-70,-96! -30,-144 30,-150 64,-140 88,-168! 92,-138 122,-146! 108,-112 120,-60 112,-4 118,40 100,88! 84,70 66,104! 40,60 -40,60',
    ),
    '#1e1320',
    { lift: 6 },
  ),
  sheet(ribbon('40,-136 74,-140 96,-162', '22 18 0'), hair, { lift: 4 }),
);

/** Behind the near ear, where nothing hangs any more. */
const tucked = group(
  fringe,
  put({ x: 4, y: 18 }, ear(skin)),
  sheet(ribbon('58,-92 84,-56 98,-20 104,30 92,74', '16 26 20 16 0'), '#382539', { lift: 5 }),
);

const stars = (places: readonly (readonly [number, number, number])[]) =>
  places.map(([x, y, turn]) => put({ x, y, turn }, pentagram(12, silver, 3.2)));

/** The peak hangs down her back, and shows on one side. */
const cowlBehind = group(
  cloth(cut('60,96! 118,92 160,140 188,224 196,300! 130,290 60,230!'), '#6f4468', {
    folds: ['100,110 150,180 186,290'],
    shade: 0.4,
  }),
  sheet(cut('-70,240! -118,196 -122,130 -88,84 -30,110! 50,110! 96,78 134,120 130,196 76,240!'), band, { lift: 6 }),
);
const cowl = group(
  cloth(cut('-88,84! -122,104 -136,150 -122,196 -74,232 -6,262! 8,222! -40,190 -66,156 -74,116!'), velvet, {
    folds: ['-98,94 -120,144 -96,200 -20,246'],
    lights: ['-112,110 -128,156 -100,208'],
    shade: 0.05,
    lift: 12,
  }),
  cloth(cut('96,78! 132,100 148,148 132,196 82,236 -8,266! 4,224! 54,190 78,154 82,110!'), '#855478', {
    folds: ['108,90 130,144 104,204 30,248'],
    shade: 0.35,
    lift: 12,
  }),
  stars([
    [-100, 138, 8],
    [-78, 196, 36],
    [-24, 234, 50],
    [112, 132, -8],
    [88, 194, -36],
    [34, 236, -50],
  ]),
);

const dress = group(
  put({ y: -6 }, neck(skin, 240, 0.8)),
  cloth(
    cut(
      '-60,196! -112,214 -136,262 -122,360 -104,470 -140,760! 150,760! 112,470 130,360 142,262 118,214 64,196! 4,262',
    ),
    gown,
    {
      folds: ['-70,270 -44,380 -60,480', '70,270 50,380 70,480', '-60,480 -84,620 -90,770', '56,480 80,620 90,770'],
      lights: ['-110,250 -98,350 -84,460'],
    },
  ),
  sheet(cut('-112,452! 0,470 116,450! 118,484! 0,504 -112,486!'), band, { lift: 5 }),
  stars([
    [-70, 474, 0],
    [0, 487, 0],
    [70, 474, 0],
  ]),
);

export const sleeve = { skin, sleeve: velvet, covers: 0.9, flare: 1.5, thick: 0.78 };

const [near, far] = ['118,228', '-112,228'];
const waiting = arm(`${near} 170,420 40,450`, 'hang', sleeve);
const handkerchief = group(
  sheet(cut('-12,-6! -44,-40 -30,-66 -8,-52! 4,-84 34,-70 30,-40! 58,-30 40,0 10,6!'), '#f4e6e6', {
    lift: 6,
    edge: 0.8,
  }),
  print(ribbon('0,-10 -14,-34 -26,-50', '6 5 0') + ribbon('6,-8 18,-40 20,-62', '6 6 0'), '#b090a8', 0.8),
  sheet(cut('-14,4! -40,40 -34,90! -8,74! 14,100! 20,50 14,4!'), '#e2cdd4', { lift: 5, edge: 0.8 }),
);

interface Pose {
  /** Where her eyes are on the picture, how far her head leans, and how near she is. */
  at: [x: number, y: number];
  tilt?: number;
  scale?: number;
  /** How far she leans from the hips, in degrees: to the right, or away from it. */
  lean: number;
  hands: Pieces;
}

/** What she does with herself. Her head hardly leaves its place, so that one becomes the other. */
export const poses = {
  /** Nobody else holds her. She has turned a shoulder to whoever it is. */
  hugging: {
    at: [548, 268],
    lean: 7,
    hands: [waiting, arm(`${far} -176,420 26,390`, 'lay', { ...sleeve, bend: -16 })],
  },
  /** She comes nearer than she has ever dared, and holds her own hands, in case they do something. */
  hoping: {
    at: [536, 276],
    scale: 0.95,
    lean: -6,
    hands: [
      arm(`${near} 190,430 60,418`, 'rest', { ...sleeve, bend: 10 }),
      arm(`${far} -184,430 -50,424`, 'rest', { ...sleeve, bend: 4 }),
    ],
  },
  /** Back, and her hand has got to her cheek first. */
  caught: {
    at: [560, 258],
    lean: 7,
    hands: [
      arm(`${far} -170,420 -40,450`, 'hang', sleeve),
      arm(`${near} 264,176 116,134`, 'lay', { ...sleeve, bend: 50 }),
    ],
  },
  weeping: {
    at: [540, 292],
    lean: 9,
    hands: [
      arm(`${far} -160,420 -30,450`, 'hang', sleeve),
      arm(`${near} 258,170 116,112`, 'hold', { ...sleeve, holds: put({ scale: 1.25 }, handkerchief), lean: -24 }),
    ],
  },
} satisfies Record<string, Pose>;

const locks = [put({ x: -84, y: 66 }, earring), tucked];

export const posing = ({ at, tilt, scale = 0.9, lean, hands }: Pose): Figure => {
  const leaning = (...pieces: Pieces[]) => put({ y: 160 }, put({ turn: lean }, put({ y: -160 }, ...pieces)));
  return {
    at,
    scale,
    tilt,
    face,
    behind: leaning(cowlBehind),
    hair: { behind: nape, before: locks },
    body: leaning(dress, cowl),
    before: leaning(hands),
  };
};

export const ari = (before: Pieces): Figure => ({
  at: [545, 262],
  scale: 0.9,
  face,
  behind: cowlBehind,
  hair: { behind: nape, before: locks },
  body: [dress, cowl],
  before,
});
