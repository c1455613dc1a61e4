/*
 * Holds the Portuguese lines for c5_095 by node number. Lines containing S'yke or El'shei are in
 * double quotes, since the apostrophe would end a single-quoted string.
 */
import type { Translation } from '../words';
import type { c5_095 } from './c5_095';

/**
 * Npc 3 asks "Aquilo seria justiça?", and the "seria" in pc 0 and 2 repeats its verb, so a new
 * question needs new answers. The two "..." lines, npc 9 and 19, are real nodes: 19 carries the
 * grey effect and the change of background in c5_095.ts. In npc 11 "o nome dele" points back to
 * Dorius in npc 12, the node just before it.
 */
export default {
  npc: {
    0: ['Atrás da porta estava escuro e fazia calor, e eu ainda ouvia o menino. Muito ao longe, havia um brilho.'],
    1: ['Era um lago de fogo. Atravessava-o uma ponte, e a ponte era a espinha de alguém.'],
    6: ['O impostor tinha passado. Eu também podia passar.'],
    5: ['Corri, e fazia calor, e corri, e os ossos estalavam debaixo das botas, e o outro lado continuava no mesmo sítio.'],
    2: ['Porque é que ele tinha levado Ari? Por me querer magoar? Ou por eu ter com quem falar?'],
    7: ['Corria, e pensava: que esteja viva, que ainda esteja viva.'],
    3: ["A lâmina batia-me na anca. Aquilo seria justiça? Por S'yke, e por Rynn?"],
    8: ['Ele não podia ver a lâmina antes do tempo. Enfiei-a no cinto, atrás das costas.'],
    4: ['Tinha de guardar alguma rapidez para o fim. Ele era rápido, e por esta altura já tinha recuperado o fôlego.'],
    9: ['...'],
    20: ['Alguma coisa havia de o fazer parar. Eu corria, e ia despejando a cabeça toda à procura.'],
    19: ['...'],
    18: ['Na biblioteca de Orchid havia um livro. Ari tinha-mo posto nas mãos.'],
    17: ["A bruxa S'yke e a sua aprendiza Rynn, de El'shei, são célebres pelas suas experiências com demonspawn."],
    16: ['Um ano depois de sair o livro, desapareceram ambas sem deixar rasto.'],
    15: ['Crê-se que a cobaia fugiu e se vingou.'],
    14: ['<em>Encontrámos o recém-nascido debaixo de uma árvore, hirto de medo, aos pés da mãe morta.</em>'],
    13: ['<em>Demos-lhe o nome de Dorius. Não tardou a odiá-lo.</em>'],
    12: ['Dorius?'],
    11: ['Continuei a correr, com o nome dele na boca como uma pedra.'],
  },

  pc: {
    0: '<em>[Seria. Ele está a pedi-las.]</em>',
    1: '<em>[Não. Foram elas que o fizeram assim.]</em>',
    2: '<em>[Pelo menino, seria.]</em>',
    3: '<em>[Penso nisso quando puder respirar.]</em>',
  },
} satisfies Translation<typeof c5_095>;
