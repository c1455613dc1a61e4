import { lastWords } from '../../kit/cards';
import { darker } from '../../kit/colour';
import { cut, oval, rect } from '../../kit/cut';
import { plane, masonry } from '../../kit/depth';
import { arm } from '../../kit/figure/arm';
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
const wall = (light: string) => [
  sheet(cut('640,580! 1000,566 1400,572 1960,560! 1960,860! 640,860!', 0.5), darker(light, 0.3), {
    lift: 16,
    edge: 0.8,
  }),
  masonry(6, plane('640,574 1980,562 1980,860 640,860'), { colour: light, rows: 5, long: 0.1, lift: 4 }),
  grass(5, -40, 1960, 880, 110, '#7c8c4c'),
  sheet(ground(8, 870, 16), '#94984c', { lift: 10 }),
];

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
    wall('#b8a8a4'),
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
    put(
      { x: 480, y: 306, scale: 1.12 },
      standing(
        bright(
          {
            tilt: 10,
            before: [
              arm('-118,232 -190,410 -150,600', 'hang', { skin: brightsSkin, sleeve: brightsCoat, covers: 0.86 }),
              arm('118,232 286,252 96,176', 'hold', {
                skin: brightsSkin,
                sleeve: darker(brightsCoat, 0.08),
                covers: 0.86,
                bend: 30,
              }),
            ],
          },
          { turned: 'right', lamp: 'right' },
        ),
        { ...moods.kind, gaze: [0.8, 0.1] },
      ),
    ),
    lamp(1230, 330, 1500, '#fff4d4', 1),
    lamp(560, 330, 700, '#fff0dc', 0.7),
    lamp(1030, 250, 300, '#ffe0c0', 0.7),
  ],
});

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

const night = (above: string, title: string) =>
  backdrop({
    dark: '#747ab0',
    back: [
      print(rect(0, 0, 1920, 1080), { colours: ['#28306c', '#5c68a4', '#a4a0c8', '#a4a0c8'] }),
      glow(1490, 210, 600, '#e8ecff', 0.9),
    ],
    stage: [
      stars,
      print(oval(1490, 200, 128), '#fffdf0'),
      print(oval(1450, 170, 26, 20) + oval(1530, 236, 34, 26) + oval(1500, 130, 14, 11), '#dcdce8'),
      sheet(ground(4, 500, 40), '#5c68a0', { lift: 6 }),
      wall('#9c98b8'),
      put({ x: 1560, y: 570, scale: 0.92 }, goat),
      put(
        { x: 1150, y: 254, scale: 0.49 },
        boyInRobe({
          colour: sack,
          mood: { ...moods.worship, eyes: 1.3, gaze: [0.7, -0.7] },
          turned: 'right',
          near: arm('110,236 270,200 336,20', 'point', { ...robed(sack), bend: 16 }),
        }),
      ),
      lamp(1490, 220, 1000, '#f4f4ff', 1),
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
