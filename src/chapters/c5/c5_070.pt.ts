/*
 * Holds the European Portuguese lines for c5_070 under the conversation's own numbers. Changing a
 * number would attach the text to another node, while moving a line within its block changes
 * nothing.
 */
import type { Translation } from '../words';
import type { c5_070 } from './c5_070';

/**
 * Pc 0 has no em tag here, because ending the sentence on "eu" already gives the stress. Ari's npc
 * 7 uses the formal "a senhora", while the ghost says "tu" to Bright in 4, 5, 12 and 13. Pc 3
 * mentions "braços", and the plural "Não me fazem falta" in npc 6 answers it, so the two lines
 * must be changed together.
 */
export default {
  npc: {
    0: ['Os vossos nomes, por favor, e devagar. Somos duas, e quem escreve sou eu. Senão, vejo-me obrigada a fazer-vos algum mal.'],
    1: ['O Amo saiu há um momento, pelo outro túnel. Era mais alto.'],
    2: ['Vou escrever: intrusas. Há uma linha própria para isso. Vieram cá para contrariar o Amo?'],
    8: ['Nesse caso, cabia-me chamá-lo.'],
    9: ['Já o devia ter chamado. Verifico que prefiro não o fazer.'],
    7: ['Perdoe-me, mas a senhora é uma bruxa dos tempos antigos?'],
    15: ['Eu não sou velha. Fui assassinada.'],
    10: ['Não é verdade. Os convidados vivos do Amo usam correntes.'],
    11: ['E isso não vos devia eu ter dito. Vou omiti-lo.'],
    12: ['Isso alegra-me um pouco. Vou escrever que não disseste nada.'],
    13: ['O que é isto? É alegria. Não contava ainda ter nenhuma. Vou escrever que não disseste nada.'],
    3: ['Há-de ter sido a Rynn. Ela deixou-vos passar? Esquece-se do que está lá a fazer.'],
    4: ['Bright. É, pois, esta a tua cara.'],
    5: ['O Amo passou por esta sala com o teu coração. Ia a dizer-lhe que eras inimiga dele, e que o desprezavas.'],
    6: ['Não me fazem falta. Ainda sei lançar uns feitiços. Sabia muitos mais, antes de conhecer o Amo.'],
  },

  pc: {
    0: 'Como te atreves? O teu Amo sou eu!',
    1: 'Já encontrámos outra como tu.',
    2: 'Sou o bicho de estimação do Amo. Esta é a Ari.',
    3: 'E que mal nos fazias tu? Nem braços tens.',
    4: 'Não. Quero fazer as pazes com ele.',
    5: 'Não. Estamos aqui por ordem dele.',
    6: 'Bem... sim.',
    7: 'Antes o matava. Mas dizem que não dá. Portanto, sim.',
  },
} satisfies Translation<typeof c5_070>;
