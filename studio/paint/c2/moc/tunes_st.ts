import { darker, lighter, mix } from '../../kit/colour';
import { cut, oval, ribbon } from '../../kit/cut';
import { arm } from '../../kit/figure/arm';
import { cloth } from '../../kit/figure/cloth';
import type { Mood } from '../../kit/figure/face';
import { type Figure, neck, portrait } from '../../kit/figure/figure';
import { group, pen, print, put, sheet } from '../../kit/sheet';

// His bow has one string for the beasts and four for himself. He listens to all five.

const skin = '#dcc0b2';
const hair = '#221c30';
const gleam = '#4c4468';
const violet = '#77588c';
const plum = '#4a3a5e';
const bone = '#eadfc8';
const wood = '#6c3f3a';

const lock = (line: string, widths: string, colour: string, lift = 5) => sheet(ribbon(line, widths), colour, { lift });

const behind = group(
  sheet(
    cut(
      '-84,60 -98,-40 -70,-116 0,-142 70,-122 104,-50 116,60 150,200 158,360 140,520! 100,480! 70,540! 20,490! -40,530! -70,470! -120,510! -138,360 -128,190',
    ),
    darker(hair, 0.3),
    { lift: 8 },
  ),
);
const curtain = group(
  // Parted by a finger; one half of him is mostly away.
  lock('-14,-134 -70,-104 -96,-20 -98,90 -116,220 -104,360', '0 46 50 54 46 0', hair, 8),
  lock('-10,-132 -56,-110 -84,-30 -82,70 -96,180 -84,300', '0 22 26 30 24 0', mix(hair, gleam, 0.45), 5),
  lock('-20,-124 -78,-90 -104,0 -112,130', '0 13 15 0', gleam, 4),
  sheet(
    cut(
      '-16,-140! 30,-150 84,-116 110,-50 118,40 140,180 150,330 128,480! 112,400! 90,450! 76,330 64,200 62,90 66,10! 56,-40 30,-84 -14,-116!',
    ),
    hair,
    { lift: 10 },
  ),
  lock('0,-134 60,-100 84,-20 86,90 104,240 104,400', '0 26 30 34 30 0', mix(hair, gleam, 0.5), 5),
  lock('20,-136 84,-84 104,10 112,140 130,300', '0 18 20 22 0', gleam, 4),
  lock('-12,-122 24,-84 50,-30 54,30 46,84', '0 20 20 14 0', hair, 6),
);

/** Nights without sleep, and a beard that hasn't been told yet. */
const shadows = group(
  print(
    cut('-58,92! -30,104 -8,104 20,104 50,92! 30,114 8,131! -24,130! -40,116') + cut('-46,70! -20,60 8,66! -18,67'),
    '#5a4a68',
    0.22,
  ),
  print(
    cut('-72,8! -56,16 -38,16 -24,8! -30,26 -48,32 -66,24') + cut('-2,10! 18,18 36,16 52,4! 48,24 26,34 6,28'),
    '#6a4a70',
    0.42,
  ),
  pen('M-62 25Q-48 33 -32 26M6 28Q24 36 42 24', '#5a3058', 2.2, 0.6),
);

/** 640 high, its grip at 0: the arrows' string on the right, and the others inside the curve. */
const limb = '64,-330 -10,-250 -66,-130 -76,0 -66,130 -10,250 64,330';
const strings = [
  [-46, -190, -46, 190],
  [-24, -226, -24, 226],
  [2, -262, 2, 262],
  [30, -294, 30, 294],
] as const;
const harp = group(
  strings.map(([x, top, , low]) => pen(`M${x} ${top}L${x} ${low}`, '#e4cfe0', 2.6)),
  pen('M64 -326L64 326', bone, 5),
  sheet(ribbon(limb, '8 24 30 32 30 24 8'), wood, { lift: 10, edge: 0.6 }),
  print(ribbon('50,-312 -14,-238 -66,-124 -76,0 -66,124', '0 7 9 9 0'), lighter(wood, 0.4), 0.7),
  strings.map(([x, top]) => [
    put(
      { x: x - 10, y: top - 2, turn: -54 },
      sheet(cut('-6,-22! 6,-22! 4,12! -4,12!', 0.3), bone, { lift: 5, edge: 0.8 }),
    ),
  ]),
  // Its head bends over him like a bird's.
  sheet(cut('48,-318! 50,-352 78,-372 108,-356! 130,-336! 102,-336 84,-330 74,-312!'), wood, { lift: 8, edge: 0.6 }),
  print(oval(82, -350, 5), bone),
);
const bell = (x: number, y: number) =>
  put(
    { x, y },
    pen('M0 -30L0 -8', '#b9a070', 3),
    sheet(cut('-5,-10! 5,-10! 12,12 17,18! -17,18! -12,12'), '#c9a054', { lift: 5, edge: 0.8 }),
    print(oval(0, 20, 4), '#5a3c24'),
  );

const body = group(
  neck(skin, 210, 0.98),
  print(cut('-16,146! -6,136 6,146! 4,160 -8,162'), mix(skin, '#5a3058', 0.45), 0.7),
  // Shoulders up to his ears: that's where the cold comes in.
  cloth(
    cut(
      '-60,150! -130,140 -176,190 -196,320 -170,480 -186,760! 190,760! 170,480 198,320 184,190 136,140 64,148! 4,220',
    ),
    violet,
    {
      folds: ['-80,230 -110,360 -90,480', '90,230 116,360 96,480', '-60,500 -80,620 -90,760', '60,500 80,620 90,760'],
      lights: ['-140,180 -160,300 -140,450'],
    },
  ),
  cloth(
    cut(
      '-74,118! -130,128 -172,176 -186,236! -120,222! -90,268! -40,240! 0,296! 44,240! 96,264! 124,218! 190,232! 176,172 134,126 78,116! 40,170 -30,172',
    ),
    plum,
    {
      folds: ['-90,150 -120,190 -110,250', '90,150 124,190 116,250', '-40,180 -30,220 -34,250'],
      lights: ['-110,144 -150,186 -164,220'],
    },
  ),
);
const robe = { skin, sleeve: violet, flare: 1.3, covers: 0.9, thick: 0.95 };
const withHarp = arm('-140,206 -330,272 -262,170', 'hold', {
  ...robe,
  holds: put({ x: 70, y: -10 }, harp, put({ x: 64, y: 326, turn: -8 }, bell(0, 30))),
  lean: 8,
});
/** The other hand lies behind that ear: somebody has answered. */
const hearing = [withHarp, arm('150,216 296,290 192,108', 'lay', { ...robe, bend: -4 })];

export function tunesFigure(more: Partial<Figure> = {}): Figure {
  return {
    at: [720, 262],
    scale: 0.95,
    tilt: -9,
    face: {
      skin,
      // All eyes and cheekbones.
      outline: cut(
        '-70,-62 -75,-24 -71,4! -77,26 -69,44! -60,84! -40,116 -24,130! 8,131! 30,114 52,84! 64,44! 73,20 73,-4 75,-40 60,-96 0,-118 -52,-100',
        0.7,
      ),
      noseCut: cut('-9,-24! -18,-6 -25,8! -33,38! -37,50 -30,57! -10,58 2,48! -5,30 -7,6', 0.6),
      noseLight: cut('-13,-20! -21,-2 -27,10! -35,40! -34,48 -28,46! -15,14', 0.6),
      long: 1.08,
      jaw: 1.12,
      eyes: 1.16,
      round: 1.02,
      heavy: 0.5,
      lid: 15,
      lids: '#b08c96',
      lashes: -0.2,
      iris: '#8a62b0',
      brow: '#2a2238',
      bushy: 1.35,
      arch: 2,
      browLong: 1.1,
      mouth: 1.05,
      full: 0.65,
      lips: '#a8776f',
    },
    hair: { behind, before: [shadows, curtain] },
    body,
    before: withHarp,
    ...more,
  };
}
const tunes = (mood: Mood, more?: Partial<Figure>) => portrait(tunesFigure(more), mood);

/** Something in the wood is out of tune. */
export const tunes_st = tunes(
  { brows: [13, -3], eyes: 1.12, gaze: [0.8, 0], smile: -0.25, press: 0.3 },
  { tilt: 8, before: hearing },
);
/** The catalogue's name for it: this is his smile, as rare and as reassuring as an owl by day. */
export const tunes_st_frown = tunes(
  { brows: [3, 6], lifted: 6, eyes: 0.85, gaze: [0.7, 0], squint: 0.5, smile: 0.95, skew: 0.3, wide: 1.2 },
  { at: [716, 274], scale: 1.03, tilt: -13 },
);
