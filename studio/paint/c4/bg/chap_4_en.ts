/*
 * Paints the title card of chapter 4 once and writes the words on it in five languages. Everything
 * in the picture hangs from one place, x 1330: the glow, the ribs, the cord, the heart and the
 * dust around it. Whoever moves one of them has to move the others too.
 */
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
      print('M0 0h1920v720H0Z', { colours: ['#3c1220', '#8a2c2a', '#c8502e'] }),
      glow(1330, 360, 560, '#ff9a4a', 0.7),
      lamp(1280, 360, 1100, '#ffd0a0'),
      put({ x: 1330, y: 330 }, ribs('#d88a62', 11)),
      sheet(ground(8, 566, 8), '#4a1822', { lift: 12 }),
      pen('M1330 0V300', '#2a1020', 5),
      put({ x: 1330, y: 340, scale: 0.94 }, heartLamp),
      put({ x: 1450, y: 582, scale: 0.76 }, littleBright),
      dust(3, 1330, 360, 340, 80, '#ffc890'),
    ],
  });

/**
 * The languages differ in their two strings alone, so a change to the picture inside card reaches
 * all five.
 */
export const chap_4_en = card('Chapter 4', 'Inferno');
export const chap_4_de = card('Kapitel 4', 'Inferno');
export const chap_4_ru = card('Глава 4', 'Преисподняя');
export const chap_4_pt = card('Capítulo 4', 'Inferno');
export const chap_4_it = card('Capitolo 4', 'Inferno');
