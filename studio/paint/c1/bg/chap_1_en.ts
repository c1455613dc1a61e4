import { titleCard } from '../../kit/cards';
import { cut, poly, ribbon } from '../../kit/cut';
import { dust, glow, lamp } from '../../kit/light';
import { group, print, put, sheet } from '../../kit/sheet';

// Chapter 1: somebody small with red hair, at the top of a stair that goes down into the glow.

const climber = group(
  sheet(cut('-20,0! -18,-30! -4,-30! -4,0!'), '#2a1c2c', { lift: 3 }),
  sheet(cut('5,0! 4,-30! 18,-30! 20,0!'), '#2a1c2c', { lift: 3 }),
  sheet(ribbon('-20,-138 -34,-112 -30,-84 -22,-70', '12 12 10 8'), '#55627a', { lift: 4 }),
  sheet(ribbon('20,-138 38,-116 42,-90 38,-72', '12 12 10 8'), '#3d485e', { lift: 4 }),
  sheet(
    cut(
      '-22,-146! 0,-150 22,-146! 17,-104! 30,-64 40,-18! 22,-24 10,-14 -8,-24 -24,-14 -40,-20! -30,-64 -16,-104!',
      0.8,
    ),
    '#5c6a84',
    { lift: 7 },
  ),
  print(cut('4,-104! 17,-104! 30,-64 40,-18! 22,-24 14,-18'), '#3a4258', 0.7),
  sheet(
    cut(
      '-17,-176 -13,-194 2,-202 17,-194 21,-174 24,-146 32,-118! 20,-122 13,-98! 0,-112 -10,-96! -16,-118 -27,-114! -22,-146',
    ),
    '#b8432a',
    { lift: 6 },
  ),
  print(ribbon('-4,-198 -13,-168 -10,-136 -14,-110', '0 7 7 0'), '#e0703f'),
);

const stair = Array.from({ length: 9 }, (_, i) => {
  const [x, y] = [300 + i * 104, 604 + i * 34];
  return sheet(
    poly(`${x},${y} ${x + 132},${y} ${x + 148},${y + 600} ${x},${y + 600}`),
    ['#6a2a3c', '#7c3040', '#8f3842', '#a24342', '#b55240', '#c7633f', '#d67a45', '#e29350', '#ecab62'][i],
    { lift: 16 },
  );
});

const card = (above: string, title: string) =>
  titleCard({
    above,
    title,
    frames: ['#1c0f20', '#30152e', '#4a1b38', '#6b2540', '#8c3443'],
    heart: [
      print('M0 0h1920v1080H0Z', { colours: ['#7c2c40', '#b5503f', '#eda45a'] }),
      glow(1240, 860, 760, '#ffd890', 0.8),
      lamp(1160, 760, 1300, '#ffe2b8'),
      stair,
      put({ x: 566, y: 674, scale: 1.1 }, climber),
      dust(3, 1000, 640, 420, 90, '#ffe6b0'),
    ],
  });

export const chap_1_en = card('Chapter 1', 'Descension');
export const chap_1_de = card('Kapitel 1', 'Abstieg');
export const chap_1_ru = card('Глава 1', 'Падение');
export const chap_1_pt = card('Capítulo 1', 'Descensão');
export const chap_1_it = card('Capitolo 1', 'Discesa');
