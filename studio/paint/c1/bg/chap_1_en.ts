import { titleCard } from '../../kit/cards';
import { poly } from '../../kit/cut';
import { dust, glow, lamp } from '../../kit/light';
import { littleBright } from '../../kit/little';
import { print, put, sheet } from '../../kit/sheet';

// Chapter 1: somebody small with red hair, at the top of a stair that goes down into the glow.

const stair = Array.from({ length: 9 }, (_, i) => {
  const [x, y] = [1050 + i * 66, 388 + i * 28];
  return sheet(
    poly(`${x},${y} ${x + 90},${y} ${x + 98},${y + 500} ${x},${y + 500}`),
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
      print('M0 0h1920v720H0Z', { colours: ['#5a2038', '#b5503f', '#eda45a'] }),
      glow(1560, 560, 620, '#ffd890', 0.9),
      lamp(1420, 480, 1200, '#ffe2b8'),
      stair,
      put({ x: 1160, y: 420, scale: 1.12 }, littleBright),
      dust(3, 1360, 420, 320, 90, '#ffe6b0'),
    ],
  });

export const chap_1_en = card('Chapter 1', 'Descension');
export const chap_1_de = card('Kapitel 1', 'Abstieg');
export const chap_1_ru = card('Глава 1', 'Падение');
export const chap_1_pt = card('Capítulo 1', 'Descensão');
export const chap_1_it = card('Capitolo 1', 'Discesa');
