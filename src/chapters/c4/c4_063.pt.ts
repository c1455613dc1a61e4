/*
 * Puts the cage dream into Portuguese under the numbers of c4_063, with an anagram pair in place
 * of text at 4.
 */
import type { Translation } from '../words';
import type { c4_063 } from './c4_063';

export default {
  npc: {
    0: ['...'],
    3: ['<em>Modos sois...</em>'],
    4: { anagram: ['modos sois', 'somos dois'] },
    1: ['<em>Somos dois.</em> O menino tinha-o escondido nas palavras. Devia estar a falar dele e de mim.'],
    5: ['Tornaram a apanhar-te, como a mim. Agora não me podes dar a mão.'],
    13: ['Temos de lutar! Os dois! Depois saímos daqui!'],
    12: ['...'],
    11: ['...'],
    10: ['Estás sozinha, frente a frente com um demonspawn. O que fazes?'],
    9: ['Alguma coisa lhe havia de ocorrer, tenho a certeza, se não estivesse pendurada numa cruz.'],
    8: ['Aquilo não era voz de criança. Uma cruz? Que cruz?'],
    7: ['A mão que eu quis estender estava atada. Ele tinha razão.'],
    2: ['Talvez as palavras do menino não quisessem dizer mais nada. Talvez ele só tivesse medo.'],
  },

  pc: {
    0: 'Raze? Voltaste a ser criança!',
    1: 'Onde é que estás?',
    2: 'Oh, não. Outra vez, não.',
  },
} satisfies Translation<typeof c4_063>;
