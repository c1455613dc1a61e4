/*
 * Gives the worg scene its Portuguese wording, in the European form of the language. Each text is
 * tied to the script in c3_030.ts by number alone, and who speaks it or what follows it can be
 * learnt there and not here. The two imports exist for the compiler and leave no trace at run
 * time. What remains is one plain object, exported as the default and measured against the
 * script's type by the satisfies check.
 */
import type { Translation } from '../words';
import type { c3_030 } from './c3_030';

/**
 * Under npc a value is a list of strings, under pc a single string, just as the script writes its
 * text fields. Answers in square brackets with emphasis tags are things she does; 0 and 5 are
 * spoken aloud and go without. Tunes has an article when people talk, as in 11 and 23, and none
 * when the heroine narrates, as in 9 and 27. Text 39 names no subject: Atirou leans on 17, which
 * Brash speaks just before it. The feminine sozinha in answer 6 is the heroine.
 */
export default {
  npc: {
    // Noises
    0: ['A terra foi ficando mole, e o barulho cresceu. Havia coisas que zumbiam, que cantavam, que caíam à água.'],
    1: ['E, por baixo disso tudo, uns roncos.'],
    4: ['Se não me engano, é ali que começa o pântano.'],
    5: ['Já aqui passei dezenas de vezes. Isto só mete medo a quem tem medo de rãs.'],
    3: ['E ela tem. Coitada da gatinha.'],

    // The worgs
    2: ['Então os roncos pararam. No trilho estava um worg.'],
    12: ['Esperem.'],
    11: ['Um worg! Matem-no! Antes que coma o Tunes!'],
    10: ['Do mato saíram mais dois.'],
    9: ['Tunes disparou, e os três worgs atiraram-se a nós.'],
    8: ['...'],
    7: ['Jasper correu para eles atrás do escudo. Tunes recuava e disparava. Atrás de mim ouvi o arco de Fisher.'],
    6: ['Brash veio em último. Brandiu a espada uma vez, e o worg mais perto ficou com três patas.'],
    13: ['Acertei num. A flecha ficou-lhe espetada nas costelas, e ele continuou a avançar.'],
    14: ['Não serviu de nada. Da floresta saíram mais, e agora tínhamo-los de todos os lados.'],

    // Run
    17: ['Merda! Corram! Todos!'],
    39: ['Atirou um worg para o lado. Ficou uma aberta, mais ou menos da largura de um homem.'],
    38: ['Brash foi o primeiro a passar. Jasper e Tunes foram atrás dele. «Corre!», gritou-me Fisher. «Corre!»'],
    37: ['Corri.'],
    36: ['Ouvia os worgs a respirar, e a mim já não me sobrava fôlego nenhum, e mesmo assim o deles vinha cada vez mais perto.'],
    35: ['Umas garras desceram-me pelas costas. O remendo da armadura aguentou.'],
    34: ['Mais depressa.'],
    33: ['Ficaram para trás dois borrões: Tunes, Jasper. Fisher devia vir ainda mais atrás.'],
    32: ['Alcancei Brash. À frente havia uma ponte.'],
    31: ['Virei a cabeça, para lhe perguntar o caminho. Estava atrás de mim. Estavam todos atrás de mim.'],
    30: ['...'],
    29: ['...'],
    28: ['Já muito para lá da ponte, olhei para trás. Só então os homens lá chegavam.'],
    27: ['Tunes ainda tinha um pé na ponte quando Brash cortou as cordas. Os worgs caíram, e com eles o caminho para casa.'],
    26: ['Então começou a doer. Doía-me tudo, e eu estava de gatas.'],
    25: ['O chão andava à roda. As vozes deles chegavam-me de muito longe.'],
    24: ['Obrigado, senhor! Foi mesmo a tempo.'],
    23: ['O Tunes ainda estava em cima da ponte. Chegou a pensar que o corte era para ele.'],
    22: ['Brash não ligou nem a um nem a outro.'],
    21: ['O senhor Fisher corre que se farta! Para um velho. Sem ofensa.'],
    20: ['A menina. Alguém viu a menina?'],
    19: ['...'],
    16: ['O cavaleiro também os tinha visto.'],
    15: ['Os homens acertavam-lhes, uma vez e outra. Os worgs sangravam e continuavam a avançar.'],
  },

  pc: {
    // Noises
    0: 'Isto são rãs? De que tamanho?',
    1: '<em>[Não dizer nada.]</em>',
    2: '<em>[Disparar.]</em>',
    3: '<em>[Ficar para trás.]</em>',

    // The worgs
    4: '<em>[Fugir para a floresta. Para longe de todos.]</em>',

    // Noises
    5: 'Há mais! Atrás de nós!',

    // The worgs
    6: '<em>[Não dizer nada, e procurar por onde fugir sozinha.]</em>',
  },

} satisfies Translation<typeof c3_030>;
