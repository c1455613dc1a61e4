import type { Translation } from '../words';
import type { c3_025 } from './c3_025';

export default {
  npc: {
    // Fisher's notebook question
    0: ['...'],
    1: ['Os outros continuavam deitados. O olho preto de Brash estava aberto, mas esse estava sempre.'],
    4: ['Ouvir o velho não fazia mal a ninguém. Levantei-me e fui com ele uns passos, para longe dos que dormiam.'],
    2: ['Esse teu livrinho. É aí que escreves os sonhos?'],
    6: ['A minha mulher dizia que os sonhos querem dizer alguma coisa.'],
    10: ['Sonhasse ela o que sonhasse, de manhã as galinhas queriam comer.'],
    11: ['Tu és igual, filha. Depois de tudo o que te fizeram, de manhã levantas-te.'],
    3: ['Toma metade da minha maçã, filha. É como tu: sã até ao caroço, digam o que disserem.'],

    // That man
    13: ['Só não gosto de te ver viajar com <strong>aquele homem</strong>. Tenho medo de que não dures muito.'],
    14: ['Com o cavaleiro, ora. O de Scarcewall.'],
    15: ['Ouvi-o a falar com o Sir Jarlan, antes de tu chegares. «Gastá-la», ouvi eu. O resto não era melhor.'],
    18: ['Era de ti que falavam. O Sir Brash chamou-te coisas que eu não chamava a um cão.'],
    17: ['Mas vocês os dois ainda não se tinham visto, pois não?'],
    19: ['Não sei o que é que tu fizeste para merecer aquilo.'],
    20: ['Disse que era uma pena seres tão boa rapariga. Atendendo ao que te quer fazer.'],
    27: ['Ele não suporta as mulheres. Nenhuma. E tu dormes a três passos dele.'],
    29: ['«Sem sentinelas», disse ele ontem. Já percebi porquê. A sentinela era ele, e quem ele vigiava eras tu.'],
    28: ['E há aquele olho. Quando o ressonar parou, eu estava acordado, e vi-o cravado em ti.'],
    30: ['Mais um dia com ele, e vês quem ele é. Tem cuidado, filha. Só te peço isso.'],
    31: ['Tenho visto como ele olha para ti. No Outono, há quem olhe assim para um vitelo.'],

    // What he sees in Brash's eyes
    33: ['E o que lhe vejo nos olhos não é amor.'],
    37: ['Há quarenta anos que partilho fogueiras com todo o género de homens, e nunca vi coisa assim.'],
    40: ['É como se gostasse do que vê, e te odiasse por isso.'],
    41: ['Tive um cão que gostava muito das galinhas, filha. As galinhas duraram pouco.'],
    42: ['E não se fica pelos olhares, filha.'],
    43: ['Houve mulheres a acusar o Sir Brash de as ter forçado. Nada se provou. O Lorde Mace protege os dele.'],
    44: ['Sem os cavaleiros, os worgs já nos tinham comido a todos.'],
    45: ['Ele não deixou ninguém fazer a trouxa. E um soldado leva sempre trouxa para a volta.'],

    // Brash
    65: ['Corre. Foge, enquanto podes.'],
    64: ['S-Sir Brash!'],
    63: ['Não pares o motim por minha causa, velho.'],
    62: ['Não há motim nenhum, senhor.'],
    61: ['Estás a dizer que sou estúpido?'],
    60: ['Não, senhor! Só disse à menina que corresse mais. Senão nunca acompanha os soldados.'],
    59: ['O cavaleiro bufou, sem pressa.'],
    58: ['Desaparece. Tenho umas coisas a explicar à rapariga.'],
    57: ['Fisher baixou a cabeça e foi.'],
    56: ['Brash pôs-me um dedo debaixo do queixo e levantou-mo, até eu ter de o olhar nos olhos.'],
    52: ['Então não gosto assim tanto de ti. Estou chocado.'],

    // Kitten
    66: ['Ias fugir de mim, gatinha?'],
    73: ['O velho anda a contar histórias de um cavaleiro de Scarcewall. Isso ainda lhe custa a vida.'],
    75: ['Ah, é? Estavas lá?'],
    76: ['<strong>Eu</strong>, a forçar mulheres! Inventou isso para se chegar a ti.'],

    // The eye
    83: ['E o olho? Disse-te que a má colheita foi culpa do olho?'],
    84: ['E eu não gosto das pernas dele. Não o levam longe.'],
    85: ['Fias-te nele porque é velho. Achas que é o avozinho de alguém, e que se rala contigo.'],

    // What the old man wants
    89: ['O que o velho quer é meter-se na tua cama.'],
    91: ['Chamem-te o que chamarem, são todos homens. Para a próxima deita-te mais longe, ou acordas debaixo de um.'],
    93: ['Do <strong>velho</strong> é que te deves afastar. Anda atrás de ti como um cão atrás da carroça do talho. Ainda te deita a mão.'],
    94: ['Acredites ou não, eu só quero levar-te inteira até à bruxa.'],

    // A hairbrush
    104: ['Afastou-se a passos pesados, mas sem me perder de vista. Era como ter uma mão na nuca.'],
    103: ['Foi ter com Jasper. Olhavam os dois para o trilho como se ele se tivesse mexido durante a noite.'],
    102: ['Quando voltei às minhas coisas, havia no meio delas uma escova de cabelo.'],
    101: ['Não era minha, e na véspera não estava lá.'],
    100: ['Era de ouro, com pedras, e não tinha nome gravado. Quem é que dá uma coisa destas, e não diz nada?'],
    105: ['Por uma vez, o meu cabelo obedeceu. Tinha o sol na cara, e ninguém queria nada de mim.'],
    106: ['...'],

    // Tunes
    109: ['Os arbustos ao meu lado abriram-se, e Tunes saiu de lá de gatas.'],
    108: ['O Tunes está a ver a armadura.'],
    107: ['É melhor do que a do Tunes.'],
    110: ['E aquela jóia, ao pescoço dela. Respira. O Tunes esteve a ver.'],
    116: ['E onde é que ela arranja aquela armadura? O Tunes trabalhou um ano para ter a dele. Para roubar não tem jeito.'],
    120: ['Em Scarcewall as armaduras são do melhor que há. E as pessoas são como serpentes.'],
    117: ['Espera. Uma serpente! Há uma na fivela dela. O Tunes já viu essa fivela.'],
    121: ['A rapariga-demónio traz a armadura da Guilda das Serpentes.'],
    125: ['Matar gente por dinheiro é mau? O Tunes não sabe.'],
    126: ['Talvez não seja.'],
    122: ['Por favor, não mate o Tunes.'],
    128: ['Olhei para a minha fivela. Era uma serpente, e sorria como Rose. No trilho, Brash fazia-nos sinal para andar.'],
    130: ['...'],
    127: ['O Tunes tem a certeza. Matam por dinheiro. Mas a assassina é ela, ou a que lhe deu a armadura?'],
    123: ['Elas matam por dinheiro. Ninguém diz que não sorriem. A rapariga-demónio é uma delas?'],
    124: ['Ou tirou a armadura a uma <strong>morta</strong>?'],
    118: ['O nome, o Tunes não o conhece. Os demónios chamam-se outra coisa.'],
    119: ['E quem é que primeiro dá, e depois morde? Uma serpente.'],
    114: ['É uma cabeça de demónio, ou de gente? O coração, esse, é preto. Preto como breu.'],
    115: ['O Tunes ainda não se transformou em mulher.'],
    112: ['O Tunes não precisa de escova. O cabelo dele não se embaraça, e é escuro como o coração da rapariga-demónio.'],
    113: ['Com pedras dessas, só pode ser do cavaleiro. Ou a rapariga-demónio roubou-a. Então é dela.'],
    111: ['Tem tantas coisas boas.'],
    97: ['Estás.'],
    98: ['Enquanto eu te vir.'],
    95: ['Estás mesmo a pedi-las.'],
    96: ['Mas eu falava a sério. O velho tonto ainda tenta alguma.'],
    99: ['É a verdade. Não tens de gostar.'],
    90: ['Já enforquei muito velhote simpático. Foi sempre uma surpresa para a família.'],
    92: ['E se quisesse? Chegavas-te para lá?'],
    86: ['Não és assim tão estúpida. Julgas mesmo que é a tua alma que o preocupa?'],
    87: ['Tem este aspecto porque quase o perdi.'],
    88: ['Pois não. Molha é as calças, de cada vez que olho para ele com o preto.'],
    77: ['Então cala essa boca, ou enterro-te ao lado dele.'],
    79: ['Ainda o defendes! Nem sabes como isso é estúpido.'],
    81: ['Do meu lado.'],
    82: ['Está bem. Aceito.'],
    80: ['Os homens, é só verem-te, e querem logo <em>proteger-te</em>. E depois precisam de alguém de quem te proteger.'],
    78: ['Eu tenho ordens para andar ao pé de ti. Ele não. E está sempre no meu caminho.'],
    74: ['Linda menina. Então não precisas de ninguém a segredar-te coisas atrás das rochas.'],
    72: ['Ah, essa já ele te contou. E tu acreditas no velho tonto.'],
    53: ['E agora? Vais abrir-me como a um porco?'],
    67: ['Numa coisa o velho tem razão. Fazias melhor em fugir.'],
    54: ['Então achas que eu estava inocente. Até me aquece o coração.'],
    68: ['Bom. Já somos dois com miolos. Agora, tu.'],
    69: ['Claro que estava.'],
    70: ['Para a próxima, deixa o talvez em casa.'],
    71: ['Agora, tu.'],
    55: ['Então passavas bem sem Scarcewall. A sorte da tua terra é não seres tu a mandar.'],
    46: ['Nem penses nisso! Porque julgas tu que um homem daqueles ainda está vivo?'],
    47: ['Quem mata um cavaleiro deles fica com os outros seis à perna.'],
    49: ['...'],
    50: ['Olhou para mim, admirado. Depois abanou a cabeça.'],
    48: ['Tu até a um lobo davas o benefício da dúvida, filha. Aqui fora, isso é perigoso.'],
    51: ['Os deuses te oiçam, filha.'],
    36: ['Porque lhe basta ver-te, e fecha-se-lhe logo a cara.'],
    34: ['Não sei. Se te deseja, estás em perigo.'],
    35: ['Esta noite viraste-te na saca, e ele rogou-te uma praga. Estavas a dormir, filha!'],
    38: ['Há mais do que isso.'],
    39: ['Então olhei eu por ti. E não gostei.'],
    32: ['E eu, filha. Por ti.'],
    21: ['Disse que tu só <strong>fazes</strong> de boa rapariga. E que havia de fazer de ti o que quisesse.'],
    22: ['Disse que andavas atrás de dinheiro, como todas. E que ele te dava outra coisa.'],
    23: ['Então porque é que fala assim de uma pessoa que nunca viu?'],
    24: ['Prefiro não repetir. Disse que tu... que andas com homens.'],
    25: ['Eu sei que é mentira, filha. É tudo mentira.'],
    26: ['B-bem... sim. Isso, e mais do mesmo.'],
    16: ['Contra um cavaleiro? Nada. Só te posso dizer o que sei.'],
    9: ['Era o que eu lhe dizia.'],
    7: ['Ela... Pois. Já morreu.'],
    8: ['Tiveste uma noite má, e não acordaste ninguém. Há soldados que não conseguem tanto.'],
    5: ['Fazes bem. As flores não metem medo a ninguém.'],
    12: ['Desculpa. Não tinha nada que perguntar.'],
  },

  pc: {
    // Fisher's notebook question
    0: 'É. Os sonhos, e outras coisas.',
    1: 'Escrevo. Antes que me fujam.',
    2: 'Não. Desenho flores.',
    3: 'Isso é cá comigo.',
    4: 'Eu também sempre achei isso.',
    5: 'Não sei. E é verdade?',
    6: 'Quase nunca querem dizer nada.',
    7: 'Coitada. Uma camponesa tem de acreditar nalguma coisa.',

    // That man
    8: 'Com que homem?',
    9: 'Porque é que diz isso?',
    10: 'E o que é que um velho pode fazer?',

    // Fisher's notebook question
    11: 'Tínhamos. Uma vez, de passagem.',

    // That man
    12: 'Não. Nunca.',

    // Fisher's notebook question
    13: 'Que coisas?',

    // That man
    14: 'Chamou-me galdéria?',
    15: 'Não! A sério?',
    16: 'Raios, há alguma coisa naquele homem que bata certo?',
    17: 'O que é que quer dizer?',
    18: 'É só uma cicatriz. Acho que, no fundo, é boa pessoa.',
    19: 'Tenho tanto medo, senhor Fisher.',
    20: 'Há coisas piores no mundo do que o Sir Brash.',

    // What he sees in Brash's eyes
    21: 'Isso também eu lhe podia ter dito.',
    22: 'Não? Então?',
    23: 'Quer dizer que ele me deseja?',
    24: 'Anda só a pensar para que é que eu sirvo.',
    25: 'Eu tento não olhar para ele.',
    26: 'Odeia-me por isso? Porquê?',

    // That man
    27: 'Ele odeia tudo o que vê. Não é só a mim.',
    28: 'Quero lá saber do que ele sente.',
    29: 'Quero lá saber do que ele sente.',

    // What he sees in Brash's eyes
    30: 'Deuses! Antes enfrentar a bruxa sem ele!',

    // That man
    31: 'Ele que tente. Abro-o como a um porco.',

    // What he sees in Brash's eyes
    32: 'Talvez estivesse inocente.',

    // That man
    33: 'Não me parece que goste <strong>tanto</strong> de mim.',

    // Tunes
    34: '...',
    35: 'Não! Nem uma galinha sou capaz de matar.',
    36: 'Só se tentar alguma coisa.',
    37: 'Vou, seu porco!',
    38: 'Com certeza que estava, senhor.',
    39: 'E não estava?',

    // What he sees in Brash's eyes
    40: 'Eu disse <strong>talvez</strong>.',

    // Tunes
    41: '...',

    // What he sees in Brash's eyes
    42: 'O senhor Fisher não me chama gatinha, seu bruto.',
    43: 'Eu, senhor? E para onde?',

    // Kitten
    44: 'Do senhor? Se eu nem consigo acompanhá-lo!',

    // What he sees in Brash's eyes
    45: 'Depende. Vai forçar-me?',

    // Kitten
    46: '...',
    47: 'É tudo verdade, palavra por palavra.',
    48: 'Tem razão. Não se provoca um louco perigoso.',
    49: 'Ele não sabe o que diz! Perdoe-lhe, senhor.',
    50: 'Que importa o que ele diz? Eu estou do seu lado.',
    51: 'Deixem-me em paz, os dois.',

    // The eye
    52: 'Do olho também não gosta.',
    53: 'Lá que parece mau, parece.',
    54: 'Lá que parece mau, parece.',
    55: 'Da colheita não disse nada.',

    // Brash
    56: 'Qual cama? Eu tenho uma saca de cebolas.',
    57: 'Mas ele chama-me filha!',
    58: 'O senhor Fisher é um homem decente.',
    59: 'É um velho!',
    60: 'Isso é o que <strong>o senhor</strong> quer.',
    61: 'De si é que eu me vou afastar.',
    62: 'Mas ao pé de si estou segura?',
    63: 'Eu deitava-me ao pé de si na mesma.',
    64: 'O senhor é nojento.',

    // What he sees in Brash's eyes
    65: '...',

    // Brash
    66: '<em>[Usar a escova e tornar a pousá-la. Não é minha.]</em>',

    // A hairbrush
    67: '<em>[Usar a escova e escondê-la no saco.]</em>',
    68: '<em>[Deixá-la no chão.]</em>',

    // Tunes
    69: 'E então?',
    70: 'A minha cabeça também.',
    71: 'Por mim, trocávamos. Mas foi feita para uma mulher.',
    72: 'Perdeste uma escova? De ouro, com pedras?',
    73: 'Foi uma mulher de Scarcewall que ma deu.',
    74: 'Foi a Rose Jayden. No mesmo dia, deu-me uma facada.',
    75: '<em>[Afastar-me deste doido.]</em>',

    // Kitten
    76: 'Isso é mau?',

    // Tunes
    77: 'Tens a certeza?',
    78: 'Mas ela era uma enviada! Estava sempre a sorrir!',
    79: '<em>[Encolher os ombros.]</em>',
  },

} satisfies Translation<typeof c3_025>;
