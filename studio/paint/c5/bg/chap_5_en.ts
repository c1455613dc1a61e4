/*
 * Paints a single title card and letters it in five languages. The two strings that card receives
 * are the sole difference between the exports, so a change to the frames or the heart reaches
 * every language at once. The calls run while the module loads, and each builds its own card.
 */
import { titleCard } from '../../kit/cards';
import { dust, glow, lamp } from '../../kit/light';
import { littleBright } from '../../kit/little';
import { reaching } from '../../kit/motifs';
import { print, put } from '../../kit/sheet';

// Chapter 5: she has a light of her own at last, and everybody reaches for it.

const card = (above: string, title: string) =>
  titleCard({
    above,
    title,
    frames: ['#160c1e', '#2a1430', '#4a1c3e', '#742a48', '#a8444a'],
    heart: [
      print('M0 0h1920v720H0Z', { colours: ['#5a2048', '#b04a52', '#f0a868'] }),
      glow(1330, 400, 560, '#ffe2a0', 0.8),
      lamp(1280, 380, 1200, '#ffe8c8'),
      put({ x: 1330, y: 330, scale: 0.78 }, reaching()),
      put({ x: 1330, y: 520, scale: 0.9 }, littleBright),
      dust(9, 1330, 360, 360, 110, '#fff0c0'),
    ],
  });

export const chap_5_en = card('Chapter 5', 'Devotion');
export const chap_5_de = card('Kapitel 5', 'Ergebenheit');
export const chap_5_ru = card('Глава 5', 'Верность');
export const chap_5_pt = card('Capítulo 5', 'Devoção');
export const chap_5_it = card('Capitolo 5', 'Devozione');
