/*
 * One chapter card is drawn here and exported in five languages. The picture is built inside a
 * single function that takes the two lines of text, so the cards differ in their words and nothing
 * else.
 */
import { titleCard } from '../../kit/cards';
import { cut } from '../../kit/cut';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { shadowWithWings } from '../../kit/motifs';
import { print, put, sheet } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';

// Chapter 2: the road through the Golden Forest, and company that nobody else sees.

const row = (seed: number, at: number[], y: number, height: number, thick: number) =>
  at.map((x, i) => bareTree(seed + i, { x, y, height, thick, spread: 0.8 })).join('');

/**
 * The heart is listed from the sky forwards. Mist and ground come between two rows of trees, and
 * the nearer row is taller, thicker and set lower: 480 high on 430, against 330 on 396. The road
 * goes over the ground before the shadow steps onto it.
 */
const card = (above: string, title: string) =>
  titleCard({
    above,
    title,
    frames: ['#1d1024', '#3a1c34', '#5f2b3c', '#8a4340', '#b86a42'],
    heart: [
      print('M0 0h1920v720H0Z', { colours: ['#8a4a4a', '#e0914a', '#ffe09a'] }),
      glow(1340, 350, 520, '#fff0b8', 1),
      lamp(1300, 360, 1200, '#ffe8c0'),
      sheet(row(20, [330, 520, 980, 1110, 1580, 1690], 396, 330, 13), '#d08a48', { lift: 5 }),
      mist(390, 60, '#ffe0a0', 0.8),
      sheet(ground(5, 394, 8), '#c07a40', { lift: 8 }),
      sheet(row(40, [200, 1050, 1640], 430, 480, 26), '#8f4c38', { lift: 12 }),
      sheet(cut('1316,394! 1364,394! 1480,500 1570,720! 1110,720! 1200,500'), '#f0c078', { lift: 4 }),
      put({ x: 1340, y: 418, scale: 0.86 }, shadowWithWings),
      dust(3, 1340, 340, 360, 90, '#fff2c8'),
    ],
  });

/**
 * Another language needs just another line like these.
 */
export const chap_2_en = card('Chapter 2', 'Reverie');
export const chap_2_de = card('Kapitel 2', 'Träumerei');
export const chap_2_ru = card('Глава 2', 'Осмысление');
export const chap_2_pt = card('Capítulo 2', 'Reverie');
export const chap_2_it = card('Capitolo 2', 'Reverie');
