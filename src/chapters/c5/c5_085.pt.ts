/*
 * Holds the Portuguese lines for c5_085, whose replies often repeat a verb from the player's line.
 */
import type { Translation } from '../words';
import type { c5_085 } from './c5_085';

/**
 * Pc 0 says "Ninguém consegue" and leads to npc 3, "Ela conseguia", which makes no sense without
 * that verb. Pc 4 ends "Não foi?" and npc 7 answers "Foi." before turning "aconteceu" into
 * "Aconteci eu". Pc 1 and npc 5 both deny the "Era esse o plano?" of npc 2.
 */
export default {
  npc: {
    0: ['A Orchid sabia o que trazia na barriga. Tinha lido tudo o que alguma vez se escreveu a esse respeito.'],
    1: ['Havia de saber a <strong>hora</strong>. E, mesmo antes, manda-te para casa, e depois vão-te lá buscar.'],
    2: ['Eras tu quem lhe ia criar o filho, e puseram-te num cadafalso. Fala mais alto, Bright, que ele grita. Era esse o plano?'],
    3: ['Ela conseguia. Tinha-o apontado e sublinhado.'],
    4: ['Ela não cometeu erro nenhum. Cometi-o eu.'],
    9: ['Não.'],
    5: ['Não. Não era. Mas ela não cometeu erro nenhum. Cometi-o eu.'],
    6: ['Nessa noite não houve acidente nenhum. Houve um erro, e foi meu.'],
    7: ['Foi. Aconteci <strong>eu</strong>.'],
    8: ['O erro foi meu. Dela, nunca.'],
  },

  pc: {
    0: 'Ninguém consegue calcular o momento exacto.',
    1: 'Visto assim... não. Não era.',
    2: 'Foi um acidente!',
    3: 'Aonde é que queres chegar?',
    4: 'Aconteceu outra coisa. Não foi?',
    5: '<em>Tu?</em>',
    6: 'O que é que queres dizer?',
    7: 'Mas tu eras só um bebé.',
    8: '...',
    9: 'Teu?',
  },
} satisfies Translation<typeof c5_085>;
