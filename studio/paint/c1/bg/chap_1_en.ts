import { titleCard } from '../../kit/cards';
import { poly } from '../../kit/cut';
import { dust, glow, lamp } from '../../kit/light';
import { littleBright } from '../../kit/little';
import { print, put, sheet } from '../../kit/sheet';

// Chapter 1: somebody small with red hair, at the top of a stair that goes down into the glow.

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
      put({ x: 566, y: 674, scale: 1.1 }, littleBright),
      dust(3, 1000, 640, 420, 90, '#ffe6b0'),
    ],
  });

export const chap_1_en = card('Chapter 1', 'Descension');
export const chap_1_de = card('Kapitel 1', 'Abstieg');
export const chap_1_ru = card('Глава 1', 'Падение');
export const chap_1_pt = card('Capítulo 1', 'Descensão');
export const chap_1_it = card('Capitolo 1', 'Discesa');
