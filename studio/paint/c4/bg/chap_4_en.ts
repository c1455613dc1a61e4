import { titleCard } from '../../kit/cards';
import { dust, glow, lamp } from '../../kit/light';
import { littleBright } from '../../kit/little';
import { heartLamp, ribs } from '../../kit/motifs';
import { pen, print, put, sheet } from '../../kit/sheet';
import { ground } from '../../kit/land';

// Chapter 4: under the ribs of something huge hangs a heart, and she has come to see whose it is.

const card = (above: string, title: string) =>
  titleCard({
    above,
    title,
    frames: ['#120a16', '#24101e', '#3e1626', '#5c1e2a', '#7e2a2c'],
    heart: [
      print('M0 0h1920v1080H0Z', { colours: ['#3c1220', '#8a2c2a', '#c8502e'] }),
      glow(960, 620, 640, '#ff9a4a', 0.7),
      lamp(960, 620, 1100, '#ffd0a0'),
      put({ x: 960, y: 560 }, ribs('#d88a62')),
      sheet(ground(8, 830, 10), '#4a1822', { lift: 12 }),
      pen('M960 90V520', '#2a1020', 5),
      put({ x: 960, y: 590, scale: 0.96 }, heartLamp),
      put({ x: 1085, y: 846, scale: 0.72 }, littleBright),
      dust(3, 960, 620, 420, 80, '#ffc890'),
    ],
  });

export const chap_4_en = card('Chapter 4', 'Inferno');
export const chap_4_de = card('Kapitel 4', 'Inferno');
export const chap_4_ru = card('Глава 4', 'Преисподняя');
export const chap_4_pt = card('Capítulo 4', 'Inferno');
export const chap_4_it = card('Capitolo 4', 'Inferno');
