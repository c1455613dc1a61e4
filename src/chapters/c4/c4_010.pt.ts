/*
 * Supplies the Portuguese text for the scene at Fisher's body, with numbers that must match those
 * in c4_010. The numbers don't give the reading order: the scene runs 3, 6, 5, 4 before the
 * heroine answers.
 */
import type { Translation } from '../words';
import type { c4_010 } from './c4_010';

/**
 * With FisherAttack at 1 the heroine's answers are 0, 1, 3 and 5, and with it at 0 they are 2, 4
 * and 5, so 1 and 2 belong to different stories and must not be blended.
 */
export default {
  npc: {
    1: ['...'],
    3: ['Chamaram-me pelo nome. Brash e eu olhámos ambos para o morto. Mas era Jasper, a correr, com Tunes atrás.'],
    6: ['Fisher? Ai, não... Não, tem os olhos abertos, deixe-me fechar-lhos, senhor, ao menos isso.'],
    5: ['Os olhos ainda fecham. O resto dele já não.'],
    4: ['Eu disse ao velho que ficasse em casa. Disse-lho duas vezes. Aí têm o resultado.'],
    8: ['O Fisher, não. Ele trouxe-nos maçãs. Havia uma para cada um.'],
    9: ['O sangue na minha armadura era meu. Ele julgou que era de Fisher, e quis limpá-lo com a luva.'],
    7: ['Deixa lá, rapariga. A esses dois não tens de dar contas.'],
    12: ['Anda. E tu, rapaz, deixa-lhe os olhos em paz! O velho sempre gostou de estar de vigia.'],
    10: ['O Fisher, não. Ele trouxe-nos maçãs. Havia uma para cada um.'],
    13: ['Que bicho mais ingrato. Devia ter deixado que ele ficasse contigo.'],
    14: ['...'],
    16: ['O Tunes não viu nada, senhor. O Jasper também não viu nada. Os soldados são leais.'],
    15: ['Toca a andar. Levanta-te, rapaz, e deixa-lhe os olhos em paz! O velho sempre gostou de estar de vigia.'],
    2: ['...'],
  },

  pc: {
    0: 'Atacou-me, Jasper. Com a faca das maçãs.',
    1: 'Chamava-me filha e abriu-me o peito.',
    2: 'Quis levar-me à força. Eu não queria ir.',
    3: 'O Sir Brash assassinou-o! O Fisher nem me tocou!',
    4: 'Ele estava de joelhos, e o Sir Brash matou-o.',
    5: '...',
  },
} satisfies Translation<typeof c4_010>;
