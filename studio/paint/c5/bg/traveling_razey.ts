/*
 * Paints a boy who meets a goat by a wall, and five closing cards where he points at the moon
 * instead. `wall` builds the masonry with its grass and ground for both pictures, tinted by the
 * colour it is given, and the goat is the same imported piece by day and by night. The woman
 * belongs to the day picture alone, where she is split in two: her body goes in before the wall
 * and her arms after it.
 */
import { lastWords } from '../../kit/cards';
import { darker } from '../../kit/colour';
import { cut, oval, rect, ribbon } from '../../kit/cut';
import { plane, masonry } from '../../kit/depth';
import { arm, hand } from '../../kit/figure/arm';
import { standing } from '../../kit/figure/figure';
import { moods } from '../../kit/figure/mood';
import { grass } from '../../kit/garden';
import { ground } from '../../kit/land';
import { glow, lamp, mist, rimmed } from '../../kit/light';
import { boyInRobe, goat, robed } from '../../kit/people/boy_in_robe';
import { bright, brightsCoat, brightsSkin } from '../../kit/people/bright';
import { backdrop } from '../../kit/scene';
import { print, put, sheet } from '../../kit/sheet';

// He has met somebody with the same feet.

const sack = '#b87c4c';
/**
 * Returns a list in order of depth: the dark slab, the stones on its face, then grass and ground
 * over its foot. `light` colours the stones and, 0.3 darker, the slab; the greens are fixed. The
 * seeds are fixed as well, so day and night show the same wall.
 */
const wall = (light: string) => [
  sheet(cut('250,584! 700,566 1400,572 1960,560! 1960,860! 250,860!', 0.5), darker(light, 0.3), {
    lift: 16,
    edge: 0.8,
  }),
  masonry(6, plane('250,576 1980,562 1980,860 250,860'), { colour: light, rows: 5, long: 0.1, lift: 4 }),
  grass(5, -40, 1960, 880, 110, '#7c8c4c'),
  sheet(ground(8, 870, 16), '#94984c', { lift: 10 }),
];

/**
 * Her body and her arms are two separate entries with the wall between them, and that is what
 * makes her lean on it. Both use x 640, y 366 and scale 0.74; change one and the arms come away
 * from the shoulders. Her left hand lands at 366 + 292 × 0.74, about 582, close to the top of the
 * wall.
 */
export const traveling_razey = backdrop({
  dark: '#a894b4',
  back: [
    print(rect(0, 0, 1920, 1080), { colours: ['#78b0cc', '#d8e0c8', '#fff0c0', '#fff0c0'] }),
    glow(1220, 330, 800, '#fffbe4', 1),
  ],
  stage: [
    print(oval(1230, 320, 200), '#fffef2'),
    sheet(ground(4, 500, 40), '#b4c090', { lift: 6 }),
    mist(520, 80, '#fff0c8', 0.6),
    // She leans on the wall, and has all day.
    put(
      { x: 640, y: 366, scale: 0.74 },
      rimmed(
        '#fffbe0',
        { x: 4, y: -3 },
        standing(bright({ tilt: 9 }, { turned: 'right', lamp: 'right' }), {
          ...moods.kind,
          smile: 0.9,
          gaze: [0.8, 0.1],
        }),
      ),
    ),
    wall('#b8a8a4'),
    put(
      { x: 640, y: 366, scale: 0.74 },
      sheet(ribbon('-150,214 -204,250 -212,292 -130,304 -24,292', '60 74 82 74 54'), brightsCoat, {
        lift: 8,
        edge: 0.6,
      }),
      put({ x: -30, y: 292, turn: 86, scale: 0.84, stretch: -1 }, hand('rest', brightsSkin)),
      put({ x: 128, y: 172, turn: -16, scale: 0.8 }, hand('lay', brightsSkin)),
      sheet(ribbon('206,316 172,250 130,166', '88 72 52'), darker(brightsCoat, 0.1), { lift: 8, edge: 0.6 }),
    ),
    put({ x: 1520, y: 570, scale: 1.1 }, rimmed('#fffbe0', { x: -4, y: -3 }, goat)),
    put(
      { x: 1030, y: 240, scale: 0.515 },
      rimmed(
        '#fffbe0',
        { x: 7, y: -4 },
        boyInRobe({
          colour: sack,
          mood: { ...moods.listening, eyes: 1.3, open: 0.35, gaze: [0.7, 0.3] },
          turned: 'right',
          near: arm('110,240 220,360 330,250', 'point', robed(sack)),
        }),
      ),
    ),
    lamp(1230, 330, 1500, '#fff4d4', 1),
    lamp(560, 330, 700, '#fff0dc', 0.7),
    lamp(1030, 250, 300, '#ffe0c0', 0.7),
  ],
});

/**
 * The radius goes round in threes: 3, 4.5, 6, then 3 again. All twelve places lie outside the
 * moon, which has a radius of 136 around 1396, 236.
 */
const stars = [
  [120, 90],
  [300, 150],
  [470, 60],
  [690, 120],
  [860, 50],
  [1010, 160],
  [1220, 80],
  [1760, 120],
  [1840, 260],
  [1690, 40],
  [180, 400],
  [930, 400],
].map(([x, y], i) => print(oval(x!, y!, 3 + (i % 3) * 1.5), '#fff8e0', 0.9));

/**
 * His hand ends near x 1150 + 318 × 0.49 = 1306 and y 254 + 18 × 0.49 = 263, inside the moon's
 * left edge at 1260, so the finger stands out against the light. If the moon or the boy moves,
 * that has to be worked out again.
 */
const night = (above: string, title: string) =>
  backdrop({
    dark: '#747ab0',
    back: [
      print(rect(0, 0, 1920, 1080), { colours: ['#28306c', '#5c68a4', '#a4a0c8', '#a4a0c8'] }),
      glow(1400, 230, 600, '#e8ecff', 0.9),
    ],
    stage: [
      stars,
      print(oval(1396, 236, 136), '#fffdf0'),
      print(oval(1440, 180, 26, 20) + oval(1470, 260, 30, 23) + oval(1400, 140, 14, 11), '#dcdce8'),
      sheet(ground(4, 500, 40), '#5c68a0', { lift: 6 }),
      wall('#9c98b8'),
      put({ x: 1590, y: 570, scale: 0.92 }, goat),
      put(
        { x: 1150, y: 254, scale: 0.49 },
        boyInRobe({
          colour: sack,
          mood: { ...moods.worship, eyes: 1.3, gaze: [0.7, -0.7] },
          turned: 'right',
          near: arm('96,206 230,190 318,18', 'point', { ...robed(sack), bend: 16 }),
        }),
      ),
      lamp(1396, 240, 1000, '#f4f4ff', 1),
      lamp(1150, 280, 420, '#ffe8d8', 0.9),
      lamp(560, 340, 900, '#ffffff', 0.9),
      lastWords(above, title, 270, '#1c1c44'),
    ],
  });
export const traveling_razey_end = night('The End', 'And what is that called?');
export const traveling_razey_end_de = night('Ende', 'Und wie heißt das da?');
export const traveling_razey_end_ru = night('Конец', 'А это как называется?');
export const traveling_razey_end_pt = night('Fim', 'E aquilo, como se chama?');
export const traveling_razey_end_it = night('Fine', 'E quello come si chiama?');
