/*
 * Draws a stair that leads down to a large waiting figure and makes five title cards of it, which
 * differ in nothing but their two lines of words. All of them share the same pieces, so a change
 * shows in every language.
 */
import { titleCard } from '../../kit/cards';
import { cut, poly } from '../../kit/cut';
import { dust, glow, lamp } from '../../kit/light';
import { littleBright } from '../../kit/little';
import { group, print, put, sheet } from '../../kit/sheet';

// Chapter 1: somebody small with red hair, at the top of a stair that goes down into the glow.

const stair = Array.from({ length: 9 }, (_, i) => {
  // Each step is 90 wide but starts 66 after the last, so that no gap opens between them; the
  // ninth starts at 1578, 612.
  const [x, y] = [1050 + i * 66, 388 + i * 28];
  return sheet(
    poly(`${x},${y} ${x + 90},${y} ${x + 98},${y + 500} ${x},${y + 500}`),
    ['#6a2a3c', '#7c3040', '#8f3842', '#a24342', '#b55240', '#c7633f', '#d67a45', '#e29350', '#ecab62'][i],
    { lift: 16 },
  );
});

/** Whoever waits where the stair ends is larger than it looked from above. */
const waiting = group(
  print(
    cut(
      '-330,330! -280,220 -150,166 -42,140! -38,108 -66,62 -82,14! -146,-18! -87,-36 -80,-78 -62,-92! -122,-130 -146,-204 -104,-276! -98,-206 -64,-156 -24,-136! 24,-136! 64,-156 98,-206 104,-276! 146,-204 122,-130 62,-92! 80,-78 87,-36 146,-18! 82,14! 66,62 38,108 42,140! 150,166 280,220 330,330!',
      0.9,
    ),
    { colours: ['#7a2a38', '#a8442f', '#e8a05a00'] },
    0.85,
  ),
  [-32, 32].map((x) => glow(x, -24, 54, '#ffe08a', 0.8)),
  print(cut('-52,-34! -28,-26 -14,-14! -34,-14') + cut('52,-34! 28,-26 14,-14! 34,-14'), '#fff0b8'),
);

/**
 * What stands in heart goes from back to front: the stair hides part of the waiting figure, and
 * the small one comes later to stand on its second step, whose top is at 416.
 */
const card = (above: string, title: string) =>
  titleCard({
    above,
    title,
    frames: ['#1c0f20', '#30152e', '#4a1b38', '#6b2540', '#8c3443'],
    heart: [
      print('M0 0h1920v720H0Z', { colours: ['#5a2038', '#b5503f', '#eda45a'] }),
      glow(1560, 560, 620, '#ffd890', 0.9),
      put({ x: 1490, y: 408, scale: 0.9 }, waiting),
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
