/*
 * Supplies the Portuguese text for the scene c1_010, in European spelling and usage. The scene's
 * type is imported only to check this object, so the structure in c1_010.ts remains the single
 * place where lines are joined, illustrated and given consequences. Comments group the lines by
 * episode for the translator and have no effect on play. Inline tags such as strong and em are
 * part of the strings and need closing within the same string.
 */
import type { Translation } from '../words';
import type { c1_010 } from './c1_010';

/**
 * The house lines can be read in whatever order the player explores, so 14, 15, 16, 17 and 18 each
 * have to make sense without the others. Two pairs are fixed: 20 follows 16 and 21 follows 17.
 * That is why 20 can say "passou-a" of the cup named at the end of 16, and 21 can open with "Ele"
 * for the father in 17. pc 3 and npc 39 are also tied: she asks how Orchid remembers her, and
 * Mother asks whether she thought her heart had been forgotten. Square brackets inside em mark
 * replies that are thought, not spoken.
 */
export default {
  npc: {
    // The dream
    1: ['...'],
    11: ['Eu tinha três vidas nas mãos. Em mãos seguras, dizia toda a gente.'],
    10: ['Tenho dezoito anos, vivo numa cela, e a mãe julga-me morta. Sonho com uma mulher que chora.'],
    9: ['Chora com a cara nas mãos, à distância de um braço, e quando o estendo já chora noutro sítio.'],
    8: ['Uma daquelas três vidas é a minha. Ela nunca o disse. Sei-o como se sabe de quem são os passos na escada.'],
    7: ['Acordo a saber a letra de uma canção de embalar. Não é das que a mãe cantava.'],
    6: ['O sonho volta sempre. Pergunto de quem são as outras duas vidas, e acordo antes da resposta.'],
    5: ['...'],
    4: ['Na minha cela só cabem dois pensamentos. Um é a mulher que chora. O outro é a carta que me trouxe aqui.'],
    3: ['...'],

    // Home
    2: ['A carta chegou no princípio do Verão, a um bairro pobre da cidade de Feline. O pai estava sem trabalho, e nós com fome.'],
    13: ['Ainda tínhamos a casa, duas camas e a chávena boa, que só tinha sido colada uma vez.'],
    14: ['Os meus pais dormiam numa cama, eu na outra. Os lençóis eram mais remendo do que lençol, mas lavados.'],
    15: ['No primeiro frasco havia um resto de cevada. O último estava cheio até cima, de sal.'],
    16: ['Uma refeição já era uma festa, e para as festas a mãe ia buscar a chávena boa.'],
    20: ['Naquela manhã só tinha água quente. O pai bebeu, disse «está boa» e passou-a.'],
    17: ['No gancho estava pendurado o casaco que o pai tinha levado para o trabalho durante trinta anos.'],
    21: ['Ele estava com os amigos, ao fundo da viela. Também eram pobres, mas a pobreza <strong>deles</strong> incluía jantar.'],
    18: ['O telhado metia água. Quando chovia, empurrávamos as camas para o canto seco e dormíamos os três encostados.'],

    // Mother
    19: ['A mãe entrou a tossir e ficou agarrada à porta até aquilo passar.'],
    24: ['Há comida para mais dois dias. Para um, se vier alguém de visita.'],
    23: ['Por isso vou limpar casas. Três por dia, quatro cobres cada uma, e ainda levo eu a escova!'],
    22: ['A esfregar chãos, com a minha idade! Mas tu comes, e não se fala mais nisso.'],
    25: ['A mãe encheu o peito para ter a última palavra, e saiu-lhe tosse. Então bateram à porta.'],
    27: ['A mãe ficou à espera que eu dissesse alguma coisa. Então bateram à porta.'],

    // The letter
    26: ['Ela foi abrir, limpou as mãos ao avental e voltou com uma carta.'],
    38: ['Foi um rapazito que trouxe isto para ti! Ficou de mão estendida, e eu sem nada para lá pôr!'],
    37: ['Era a primeira carta da minha vida, e a primeira vez que via o meu nome escrito a tinta.'],
    36: ['O papel era mais grosso do que a sola dos meus sapatos.'],
    35: ['Comecei pelo fim, como o pai fazia com as contas. Dizia: Orchid.'],
    34: ['...'],
    33: ['Orchid era a nossa curandeira, e bruxa. Havia quem viajasse dias inteiros só para se sentar na loja dela.'],
    32: ['Metade do Sul devia-lhe a vida. A outra metade dava o nome dela às filhas.'],
    31: ['Um frasco de xarope custava uns cobres. Mas em Feline toda a gente tossia, e ela já morava entre os nobres.'],
    30: ['...'],
    29: ['...'],
    28: ['Cara Bright, soube que em sua casa falta trabalho. Talvez o trabalho ande à sua procura.'],
    39: ['A Orchid já encostou o ouvido a todos os corações de Feline, filha. Achavas que se esquecia do teu?'],
    40: ['Preciso de ajuda na loja. Quero alguém que fique quando as coisas se complicarem.'],
    43: ['Venha a minha casa amanhã, ao meio-dia. Haverá mais gente. Não deixe que isso a desanime.'],
    42: ['A Orchid escolheu-te a ti! Os deuses abençoaram-nos! Não estou a chorar. São as cebolas.'],
    41: ['Não tínhamos cebolas. Um lugar em casa de Orchid queria dizer cebolas, e vizinhos a cumprimentar-nos primeiro.'],
    44: ['Em pensamento já trabalhava para Orchid havia um ano. Ninguém tossia, estávamos gordos, e os nobres deviam-me dinheiro.'],
    45: ['Fiquei acordada, a perguntar-me quantas cartas teria entregado aquele rapazito.'],
    46: ['Cantou o primeiro galo, e eu acordada. O vestido de noiva da mãe, tingido de azul para mim, estava quase seco.'],
  },
  pc: {
    0: 'Com essa tosse? Não. Eu arranjo trabalho.',
    1: 'De joelhos, por uns cobres? Eu morria de vergonha.',
    2: '<em>[Não me sai uma palavra.]</em>',

    3: 'E como é que ela se lembra de mim?',
    4: 'Isto soa a ameaça.',
    5: 'O trabalho anda atrás de mim? E eu tão escondida.',
    6: '...',

    7: '<em>[Vou aprender a curar gente. A mãe primeiro.]</em>',
    8: '<em>[Vamos comer. Não peço mais nada.]</em>',
    9: '<em>[Dinheiro meu. Nunca tive nenhum.]</em>',
    10: '<em>[Vou trabalhar entre nobres. Longe disto tudo.]</em>',

    11: '<em>[Rezar aos três deuses, pelo sim, pelo não.]</em>',
    12: '<em>[Amanhã à noite comemos até doer.]</em>',
    13: '<em>[Há-de haver fila. Vou cedo.]</em>',
    14: '<em>[Oxalá os outros torçam um pé pelo caminho.]</em>',
  },
} satisfies Translation<typeof c1_010>;
