/*
 * Paints one swamp landscape and sets it on five title cards, one for each language. The card
 * function takes only the two lines of text, so colours, seeds and positions are common to all,
 * and a change to them shows on every card. The four trees take seeds 61 to 64 from their place in
 * the list.
 */
import { titleCard } from '../../kit/cards';
import { ground } from '../../kit/land';
import { dust, glow, lamp, mist } from '../../kit/light';
import { mirror } from '../../kit/motifs';
import { print, put, sheet } from '../../kit/sheet';
import { bareTree } from '../../kit/trees';

// Chapter 3: five people on the way through the swamp. The water knows what they want.

const card = (above: string, title: string) =>
  titleCard({
    above,
    title,
    frames: ['#0d1418', '#16262a', '#1f3a38', '#2e5144', '#4a6e4e'],
    heart: [
      print('M0 0h1920v720H0Z', { colours: ['#2a4a48', '#6f9060', '#c8cc8a'] }),
      glow(1400, 300, 460, '#eef0b0', 0.8),
      lamp(1300, 330, 1200, '#eef4cc'),
      sheet(
        [290, 470, 980, 1660].map((x, i) => bareTree(61 + i, { x, y: 404, height: 400, thick: 18 })).join(''),
        '#4f6e52',
        { lift: 6 },
      ),
      mist(390, 80, '#dfe6a8', 0.7),
      print('M0 420h1920v300H0Z', { colours: ['#9aa868', '#3c5a48'] }),
      sheet(ground(3, 414, 4, -60, 1980, 428), '#2c4034', { lift: 5 }),
      put({ x: 1336, y: 424, scale: 0.82 }, mirror('#7c965e')),
      dust(5, 1300, 330, 360, 60, '#f4f6c8'),
    ],
  });

/**
 * Each call builds its picture anew. The landscape leaves no room for a language of its own: only
 * the wording differs.
 */
export const chap_3_en = card('Chapter 3', 'Deception');
export const chap_3_de = card('Kapitel 3', 'Täuschung');
export const chap_3_ru = card('Глава 3', 'Обман');
export const chap_3_pt = card('Capítulo 3', 'Decepção');
export const chap_3_it = card('Capitolo 3', 'Inganno');
