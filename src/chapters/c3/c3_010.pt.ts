/*
 * Carries the Portuguese text of c3_010, matched to the conversation by entry number. Only words
 * belong here; a condition, a sound or a link is changed in c3_010 and then holds for the
 * translations too. Since the import is erased on compiling, the table has no run-time tie to the
 * conversation, and the numbers alone connect the two. The spelling is European Portuguese in its
 * older form, as in 'tecto' and 'hei-de', and new lines should keep to it.
 */
import type { Translation } from '../words';
import type { c3_010 } from './c3_010';

/**
 * After 4 the scene goes to 2 and 6 if G ForestRestTrustsHumans is above zero, otherwise to 3 and
 * 7. Both ways must mention the skulls and bars, because either one leads into the exploring at 5.
 * 7 runs on from 3 ('gostei', 'Até ver'), so edit them as a pair. In 38 the 'a' of 'a oiço' is the
 * mother named in pc 7, the choice that leads there. The solution in 18 stays 'kestrune', the name
 * called out in 16, and only its scramble, 'tens kure', is fitted to the language; 13 speaks that
 * scramble first.
 */
export default {
  npc: {
    // The title card

    // The cage
    1: ['O ressonar tinha parado. Abri os olhos, e não fez diferença nenhuma.'],
    4: ['Depois o escuro começou a ganhar forma.'],
    2: ['Tinha-me deitado encostada a alguém. Desse lado, agora, tinha frio.'],
    6: ['Havia caveiras e ossos. E grades, por todos os lados.'],
    8: ['Um nevoeiro escuro enchia a gaiola. Do lado de fora havia mais.'],
    14: ['Estendi a mão, e o nevoeiro tapou-ma até ao pulso. Puxei-a para trás.'],

    // Somebody speaks
    13: ['<em>Tens kure...</em>'],
    18: { anagram: ['tens kure', 'kestrune'] },
    16: ['Kestrune! Ouves! Mas não escutas!'],
    20: ['Não podes ajudar. A culpa não é tua. Estás sozinha. Está frio. Eu também estou sozinho.'],
    19: ['Estão a ver-nos. Pelas grades. Não vem ninguém.'],
    24: ['Eu conhecia-o. Tinha-me dado a mão quando eu estava morta. Era Raze.'],
    23: ['Doeu-me o pescoço, a toda a volta. Três vidas, tinha dito a mulher que chora. A dele seria uma delas?'],
    22: ['Da última vez eu tinha vindo sem corpo. Agora sentia-lhe o peso.'],
    21: ['O menino estava maior, e tinham-lhe alargado as correntes, como quem desce uma bainha.'],

    // The child
    25: ['Dói. Não há mais nada.'],
    26: ['<em>...capa feroz quem...</em>'],
    33: { anagram: ['capa feroz quem', 'faz com que pare'] },
    31: ['Onde está a minha mãe? Porque é que dói tanto? <strong>Porquê?</strong>'],

    // The signs
    34: ['Estou a tentar. Estou a tentar.'],
    35: ['Olha. Os sinais. Estás a vê-los?'],
    42: ['Do escuro pendiam sinais, a brilhar: um enforcado, um tentáculo, um olho, um chifre, uma chama. Eu não sabia lê-los.'],
    41: ['Guarda-os! Senão, ela morreu para nada!'],
    40: ['...'],
    36: ['Lembra-te do que vês! De tudo!'],
    37: ['A sombra. Está sempre a rir.'],
    38: ['Então porque é que ainda a oiço cantar?'],
    32: ['Onde está a minha mãe? Porque é que dói tanto? <strong>Porquê?</strong>'],
    28: ['Os que gostam disto. Quando dói, eles comem.'],
    27: ['Antes. Depois. Dói nos dois.'],
    29: ['Os meus dedos atravessaram-lhe o braço, que era só nevoeiro, espesso e frio.'],
    30: ['Onde estás? Não te sinto. Só dói.'],
    17: ['Estás sozinha. Está frio. Eu também estou sozinho.'],
    9: ['O chão estava coberto de ossos. Ou já ali tinham estado outros, ou queriam que eu pensasse isso.'],
    10: ['Três caveiras, lado a lado, pareciam ter pena de mim.'],
    11: ['Do tecto pendiam correntes, do chão nasciam correntes, como se as grades não chegassem.'],
    15: ['Nenhuma me prendia. Mesmo assim, mal conseguia levantar o braço.'],
    12: ['Não havia porta. Só barras, tão velhas que a ferrugem tinha escorrido e secado.'],
    3: ['Nenhum dos outros ali estava para olhar para mim. Por um instante, gostei.'],
    7: ['Até ver o que me tinham dado em troca: caveiras e grades.'],
  },

  pc: {
    // Somebody speaks
    0: 'Raze? O que é que se passa?',

    // The title card
    1: 'Quem é que nos está a ver?',

    // Somebody speaks
    2: 'Isto é o passado?',
    3: '<em>[Tentar tocar-lhe.]</em>',

    // The cage
    4: 'Chiu. Tem calma.',
    5: 'Diz-me o que hei-de fazer.',
    6: 'Quem é que te faz mal?',

    // The child
    7: 'A tua mãe morreu.',
  },

} satisfies Translation<typeof c3_010>;
