import { type Colour, darker, lighter, mix } from '../colour';
import { cut, poly, ribbon } from '../cut';
import { hand } from '../figure/arm';
import { standing } from '../figure/figure';
import { lamp } from '../light';
import { group, print, put, sheet } from '../sheet';
import { reeds, retoned } from '../swamp';
import { apple } from '../wood';
import { fisher } from './fisher';

// An old archer who had an apple to give.

const moss = '#66704a';
const skin = '#cf9872';

const wool = '#a8814e';
/** Half a leg's boot, its ankle at 0, the shin above it and the toes on the left. */
const boot = (leather: Colour) =>
  group(
    sheet(cut('-34,-136! 34,-136! 30,-50 38,8 34,34! -96,34! -104,12 -78,-8 -40,-22 -30,-60', 0.6), leather, {
      lift: 9,
      edge: 0.8,
    }),
    print(cut('6,-136! 34,-136! 30,-50 38,8 34,34! -20,34! 8,0', 0.6), darker(leather, 0.35), 0.7),
    sheet(cut('-103,26! 37,26! 38,46! 4,46! 2,38! -98,42!', 0.3), '#2c1e1c', { lift: 4, edge: 0.6 }),
    sheet(poly('-40,-140 40,-140 38,-112 -38,-112'), lighter(leather, 0.16), { lift: 5, edge: 0.8 }),
    sheet(ribbon('-40,-30 0,-16 38,-22', '12'), darker(leather, 0.3), { lift: 3 }),
  );
const leg = (way: string, wide: string, tone: Colour) => sheet(ribbon(way, wide), tone, { lift: 11, edge: 0.8 });

/** Nothing looks out of them any more. */
const dim = {
  ...fisher().face,
  skin: '#c3a08a',
  iris: '#9fb0b2',
  white: '#d4d6cc',
  lids: '#a5806e',
  lashes: -1,
  lips: '#8f6a66',
};
/** On his side, his cheek in the moss and his face to us. Nobody has closed his eyes. */
const archer = retoned(
  (colour) => mix(colour, '#6f8f8c', 0.18),
  leg('990,540 1180,586 1330,598', '100 82 60', '#4a463f'),
  put({ x: 1420, y: 612, turn: -84, stretch: -1, scale: 0.86 }, boot('#4a3228')),
  leg('980,492 1216,474 1340,540', '124 100 64', '#67635a'),
  print(ribbon('1010,520 1200,510 1320,560', '30 40 20'), '#45423e', 0.7),
  put({ x: 1420, y: 574, turn: -66, stretch: -1, scale: 0.92 }, boot('#6a4432')),
  // His coat has drunk the swamp, and sinks.
  sheet(
    cut(
      '530,590! 548,440 590,372 660,334 740,340 820,380 890,410! 960,404 1040,416 1116,440! 1150,500 1126,552 1150,604! 1080,592 1010,612 930,598! 880,592 800,612 660,612',
      0.8,
    ),
    wool,
    { lift: 16, edge: 0.9 },
  ),
  print(
    cut(
      '560,600! 640,520 800,500 890,510! 1000,500 1140,520! 1126,552 1150,604! 1080,592 1010,612 930,598! 800,612',
      0.8,
    ),
    darker(wool, 0.36),
    0.7,
  ),
  ['960,420 1000,480 980,590', '1040,430 1080,500 1070,580', '930,420 940,500 920,580'].map((fold) =>
    print(ribbon(fold, '0 14 6'), darker(wool, 0.42), 0.7),
  ),
  sheet(ribbon('892,402 872,470 888,596', '30 32 32'), '#4f3526', { lift: 5 }),
  put(
    { x: 428, y: 440, turn: -80, stretch: -1, scale: 0.92 },
    standing(fisher({ before: [], behind: [], body: [], tilt: 0, face: dim }), {
      brows: [4, -10],
      smile: -0.15,
      open: 0.5,
      wide: 0.85,
      eyes: 0.3,
      gaze: [0.2, -0.5],
    }),
  ),
  // The fur has closed round his neck.
  sheet(
    cut(
      '584,366! 620,352 656,368 676,410 672,470 652,520 612,560! 600,536! 576,546! 580,516! 552,512! 566,484! 544,466! 566,448! 552,420! 576,412! 566,384!',
      0.7,
    ),
    '#4a3026',
    { lift: 10, edge: 0.8 },
  ),
  print(ribbon('590,380 612,440 596,510', '0 20 0'), lighter('#4a3026', 0.2), 0.8),
  // A sword went in below his ribs. The wool has drunk what it could.
  print(cut('780,450 806,424 842,420 868,440 872,468 858,488 846,520 826,500 800,516 782,490', 0.9), '#74322c', 0.85),
  print(ribbon('826,450 818,490 828,530 816,570 830,618', '10 20 13 17 15 26 60'), '#a8262c'),
  print(ribbon('848,440 856,476 850,510 856,540', '4 8 10 0'), '#a8262c'),
  print(ribbon('800,458 830,446 862,430', '0 9 0'), '#2c0812'),
  // His hand had something to give.
  sheet(cut('640,380! 690,346 756,364 792,430 790,520 752,590 690,604! 660,560! 700,500 690,440', 0.9), moss, {
    lift: 13,
    edge: 0.9,
  }),
  print(ribbon('700,372 752,440 742,530', '0 17 4') + ribbon('670,390 716,440 716,500', '0 12 3'), '#465038', 0.6),
  sheet(cut('724,540! 760,566 740,606 690,614 604,612! 600,560! 660,560', 0.9), lighter(moss, 0.08), {
    lift: 9,
    edge: 0.8,
  }),
);

const givingHand = retoned(
  (colour) => mix(colour, '#6f8f8c', 0.18),
  put({ x: 612, y: 586, turn: -94, scale: 0.8 }, hand('ward', skin)),
  sheet(poly('598,554 640,554 644,616 600,616'), '#7a5236', { lift: 6, edge: 0.7 }),
);

/** What has come out of him lies on the water, and is in no hurry. */
const pool = group(
  sheet(
    cut(
      '640,626 720,608 800,602 900,602 1000,610 1100,604 1180,616 1150,630 1060,634 980,650 860,644 760,656 690,644',
      1,
    ),
    '#9a2029',
    { lift: 3, edge: 0.5 },
  ),
  print(cut('760,626 850,616 960,622 1040,618 980,632 870,634', 1), '#dc6a58', 0.6),
);

/** On moss, his face free between those who stand at his sides. */
export const fishersRest = put(
  { x: 556, y: 66, scale: 0.86 },
  // Moss, as soft as a pillow.
  sheet(cut('210,640! 232,566 290,512 390,486 500,496 580,540 660,590 700,640!', 0.9), '#66783e', {
    lift: 9,
    edge: 0.6,
  }),
  archer,
  sheet(cut('214,640! 240,570 300,520 350,510 410,518 470,512 520,530 560,566 520,600 560,640!', 0.9), '#7b8d48', {
    lift: 7,
    edge: 0.8,
  }),
  pool,
  reeds(62, { x: 210, y: 620, width: 80, height: 190 }, 7, '#8d9f50', -0.1),
  givingHand,
  put({ x: 440, y: 604, scale: 1.7, turn: -24 }, apple('#d8402c')),
  lamp(440, 430, 560, '#fff0c8', 0.9),
);
