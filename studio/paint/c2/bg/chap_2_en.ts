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

const card = (above: string, title: string) =>
  titleCard({
    above,
    title,
    frames: ['#1d1024', '#3a1c34', '#5f2b3c', '#8a4340', '#b86a42'],
    heart: [
      print('M0 0h1920v1080H0Z', { colours: ['#8a4a4a', '#e0914a', '#ffd88a'] }),
      glow(960, 600, 620, '#fff0b8', 0.9),
      lamp(960, 600, 1300, '#ffe8c0'),
      sheet(row(20, [420, 560, 690, 1230, 1360, 1500], 640, 460, 16), '#d08a48', { lift: 5 }),
      mist(630, 90, '#ffe0a0', 0.8),
      sheet(ground(5, 640, 12), '#c07a40', { lift: 8 }),
      sheet(row(40, [360, 610, 1330, 1560], 690, 640, 30), '#8f4c38', { lift: 12 }),
      sheet(cut('925,640! 995,640! 1180,800 1330,1100! 560,1100! 760,800'), '#f0c078', { lift: 4 }),
      put({ x: 960, y: 668 }, shadowWithWings),
      dust(3, 960, 560, 460, 90, '#fff2c8'),
    ],
  });

export const chap_2_en = card('Chapter 2', 'Reverie');
export const chap_2_de = card('Kapitel 2', 'Träumerei');
export const chap_2_ru = card('Глава 2', 'Осмысление');
export const chap_2_pt = card('Capítulo 2', 'Reverie');
export const chap_2_it = card('Capitolo 2', 'Reverie');
