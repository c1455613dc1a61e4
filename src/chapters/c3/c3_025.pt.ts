/*
 * Gives the scene its European Portuguese wording, as a constant object with one table for
 * narration and other people's speech and another for the heroine's answers. The two tables number
 * their entries independently, so npc 8 and pc 8 have nothing to do with each other. No code here
 * joins a question to its answer; that link shows just in the sense of the texts. The object is
 * checked against the type taken from c3_025 during compilation, and the imports leave no trace at
 * run time.
 */
import type { Translation } from '../words';
import type { c3_025 } from './c3_025';

/**
 * Many short answers repeat the verb of the line they reply to, as Portuguese does instead of a
 * plain yes, so rewording one side can break the other. "Tínhamos" in pc 11 fits "tinham visto" in
 * npc 17, "Chamou" in npc 26 fits pc 14, "Ia" in pc 37 fits "Ias" in npc 53, and "Estás" in npc 97
 * fits pc 62. She addresses Fisher and Brash in the third person with "o senhor", but Tunes as tu.
 * Spelling follows the norm before the 1990 agreement, as in "Óptimo" and "jóia". Section headings
 * recur within pc, so find a line by its number.
 */
export default {
  npc: {
    // Fisher's notebook question
    0: ['...'],
    1: ['Os outros não se tinham mexido. O olho preto de Brash estava aberto, mas esse estava sempre.'],
    4: ['Ouvir o velho não fazia mal a ninguém. Levantei-me e fui com ele até às rochas.'],
    2: ['Esse teu livrinho. É aí que escreves os sonhos?'],
    6: ['A minha mulher acreditava que os sonhos querem dizer alguma coisa.'],
    10: ['Trinta anos a sonhar com o mar. Nunca lá chegámos.'],
    11: ['Mas todas as manhãs se levantava na mesma. Tu também, depois de tudo o que te fizeram.'],
    3: ['Toma metade da minha maçã. É como tu, filha: sã até ao caroço, digam o que disserem.'],

    // That man
    13: ['E agora depressa, enquanto ele dorme. Tenho medo de que não dures muito com <strong>aquele homem</strong>.'],
    14: ['Com o cavaleiro, ora. O de Scarcewall.'],
    15: ['Antes de tu chegares, ouvi-o a falar com o Sir Jarlan. «Gastá-la», disse ele. O resto não era melhor.'],
    18: ['Tinha nomes para ti. Ando há quarenta anos entre soldados, e até eu me levantei e saí da fogueira.'],
    17: ['Mas vocês os dois ainda não se tinham visto, pois não?'],
    19: ['Não imagino o que tenhas feito para merecer aquilo.'],
    20: ['Disse que era uma pena seres tão boa rapariga, atendendo ao que te quer fazer.'],
    27: ['Não suporta as mulheres, nenhuma delas.'],
    29: ['Sem sentinelas, disse ele ontem à noite. Não gostei daquilo, e por isso fiquei acordado.'],
    28: ['E então ele deixou de ressonar. Estava ali deitado, às escuras, e aquele olho não te largou uma única vez.'],
    30: ['Fala baixo. Mais um dia com ele, e vês quem ele é. Tem cuidado, só te peço isso.'],
    31: ['Tenho visto como ele olha para ti. No Outono, há quem olhe assim para um vitelo.'],

    // What he sees in Brash's eyes
    33: ['E não é amor.'],
    37: ['Há quarenta anos que partilho fogueiras com toda a espécie de gente, e nunca vi coisa assim.'],
    40: ['É como se gostasse do que vê e te odiasse por isso.'],
    41: ['Tive um cão que gostava muito das galinhas, filha. As galinhas duraram pouco.'],
    42: ['São todos assim, aqueles cavaleiros. Chiu. Ele mexeu-se?'],
    43: ['Foram mulheres ter com o Lorde Mace, a dizer que o Sir Brash as tinha forçado. Ele mandou-as para casa.'],
    44: ['Sem os cavaleiros, os worgs já nos tinham levado a todos.'],
    45: ['O homem é louco. E não deixou ninguém fazer a trouxa. Um soldado leva sempre trouxa para a volta.'],

    // Brash
    65: ['Foge. Foge, enquanto podes.'],
    64: ['Não esperes até que ele... Sir Brash! Já está a pé.'],
    63: ['Não te incomodes por mim, velho. Estou a dormir.'],
    62: ['Não é o que está a pensar, senhor.'],
    61: ['Então penso mal. Estás a chamar-me estúpido?'],
    60: ['Não, senhor! Só lhe disse que corresse mais. Senão nunca acompanha os soldados.'],
    59: ['O cavaleiro bufou.'],
    58: ['Desaparece. Tenho umas coisas a explicar à rapariga.'],
    57: ['Fisher baixou a cabeça e foi.'],
    56: ['Brash tirou-me a maçã da mão e comeu-a, com caroço e tudo. Depois pôs-me um dedo debaixo do queixo e levantou-mo.'],
    52: ['Então não gosto <strong>tanto</strong> de ti. Estou chocado. Tanto como quem?'],

    // Kitten
    66: ['Ias fugir de mim, gatinha?'],
    73: ['O teu senhor Fisher, de tanto falar, ainda vai parar à cova. De um cavaleiro de Scarcewall não se contam coisas dessas.'],
    75: ['Tu não estavas lá. E ele também não.'],
    76: ['<strong>Eu</strong>, a forçar mulheres! Inventou isso para se chegar a ti.'],

    // The eye
    83: ['E o olho? Disse-te que a má colheita foi culpa do olho?'],
    84: ['E eu não gosto dele, daquele caco velho.'],
    85: ['Fias-te nele porque é velho. Achas que é um avozinho simpático, e que se rala contigo.'],

    // What the old man wants
    89: ['O que o velho quer é meter-se na tua cama.'],
    91: ['Aqui são todos homens. À noite não te chegues a eles, ou acordas debaixo de um.'],
    93: ['Eu disse àquele velho que ficasse em casa. Meteu-se num arbusto e veio atrás de ti. Pergunta-te para quê.'],
    94: ['Acredites ou não, quero-te inteira até lá chegarmos.'],

    // A hairbrush
    104: ['Afastou-se a passos pesados, mas não tanto que deixasse de me ver. Um tinha-me dado uma maçã, e o outro tinha-a comido.'],
    103: ['Jasper já estava a pé. Ele e Brash olhavam para o trilho, como se o trilho se pudesse ter mexido durante a noite.'],
    102: ['Quando voltei às minhas coisas, havia no meio delas uma escova de cabelo. Não era minha.'],
    101: ['Ao acordar não estava lá. Eu só me tinha afastado o tempo que leva a ser avisada duas vezes.'],
    100: ['Era de ouro, sem nome nenhum. Alguém tinha olhado para o meu cabelo e não se tinha rido.'],
    105: ['Por uma vez, o meu cabelo obedeceu. Tinha o sol na cara, e ninguém queria nada de mim.'],
    106: ['...'],

    // Tunes
    109: ['Então os arbustos ao meu lado abriram-se, e Tunes saiu de lá de gatas.'],
    108: ['O Tunes está a ver a armadura.'],
    107: ['É melhor do que a dele.'],
    110: ['E aquela jóia, ao pescoço dela. Respira. O Tunes esteve a ver.'],
    116: ['E onde é que ela arranja aquela armadura? O Tunes trabalhou um ano para ter a dele. Para roubar, o Tunes não tem jeito.'],
    120: ['Scarcewall. Do melhor que há, e as pessoas são como serpentes.'],
    117: ['Espera. Serpentes! Há uma na fivela dela. O Tunes já viu essa fivela.'],
    121: ['A rapariga-demónio traz a armadura da Guilda das Serpentes.'],
    125: ['Matar gente por dinheiro é mau? O Tunes não sabe.'],
    126: ['Talvez não seja.'],
    122: ['Por favor, não mate o Tunes.'],
    128: ['Na minha fivela sorria uma serpente, como Rose. Brash fez-me sinal. Jasper e Fisher estavam com ele.'],
    130: ['...'],
    127: ['O Tunes tem a certeza. Matam por dinheiro. Mas quem é a assassina: a rapariga-demónio, ou quem a vestiu?'],
    123: ['Matam por dinheiro. Quem disse que não sorriem? A rapariga-demónio é uma delas?'],
    124: ['Ou tirou-a a uma <strong>morta</strong>?'],
    118: ['O nome, o Tunes não o conhece. Os demónios chamam-se outra coisa.'],
    119: ['E quem é que primeiro dá, e depois morde? Uma serpente.'],
    114: ['É uma cabeça de demónio, ou de gente? O coração, esse, é preto. Preto como breu.'],
    115: ['O Tunes ainda não se transformou em mulher.'],
    112: ['O Tunes não precisa de escova. O cabelo dele não se embaraça, e é escuro como o coração da rapariga-demónio.'],
    113: ['Com pedras dessas, só pode ser do cavaleiro. Ou a rapariga-demónio roubou-a. Então é dela.'],
    111: ['Tem tantas coisas boas.'],
    97: ['Estás.'],
    98: ['Enquanto eu te vir.'],
    95: ['Isso não se diz a um homem, aqui fora, a nenhum de nós.'],
    96: ['Estou a falar a sério. O velho tonto ainda aceitava.'],
    99: ['É a verdade. Não tens de gostar.'],
    90: ['Já enforquei muito velhote simpático. Foi sempre uma surpresa para a família.'],
    92: ['E se quisesse? O que é que fazias?'],
    86: ['Não podes ser tão estúpida que julgues que é a tua alma que o preocupa.'],
    87: ['Tem este aspecto porque quase o perdi.'],
    88: ['Pois não. Molha é as calças, de cada vez que olho para ele com este.'],
    77: ['Então cala essa boca, ou vais pelo mesmo caminho.'],
    79: ['Ainda o defendes! Nem sabes como isso é estúpido.'],
    81: ['Do meu lado.'],
    82: ['Está bem. Aceito.'],
    80: ['Os homens, é só verem-te, e querem logo <em>proteger-te</em>. E depois precisam de um monstro de quem te proteger.'],
    78: ['Não posso. Tenho ordens para andar ao pé de ti. Ele não. Então o que é que está cá a fazer?'],
    74: ['Linda menina. Então não precisas daquele velho a segredar-te coisas atrás das rochas.'],
    72: ['Ah, essa já ele te contou. E tu acreditas no velho tonto.'],
    53: ['Então? Ias abrir-me como a um porco.'],
    67: ['Numa coisa o velho tinha razão: fazias melhor em fugir.'],
    54: ['Então achas que eu estava inocente. Até me aquece o coração.'],
    68: ['Óptimo. Então já somos dois com miolos.'],
    69: ['Claro que estava.'],
    70: ['Para a próxima, deixa o talvez em casa.'],
    71: ['Adiante.'],
    55: ['Então passavas bem sem a ajuda de Scarcewall. A sorte da tua terra é não seres tu a mandar.'],
    46: ['Nem penses nisso! Porque julgas tu que ele ainda está vivo?'],
    47: ['Quem mata um cavaleiro deles fica com os outros seis à perna.'],
    49: ['...'],
    50: ['Olhou para mim, admirado, e abanou a cabeça.'],
    48: ['Tu até a um lobo davas o benefício da dúvida, e aqui fora isso é perigoso.'],
    51: ['Isso nunca impediu homem nenhum.'],
    36: ['Porque lhe basta ver-te, e fecha-se-lhe logo a cara toda.'],
    34: ['Não sei. Se te deseja, estás em perigo.'],
    35: ['Esta noite viraste-te uma vez, ferrada no sono, e ele rogou-te uma praga por isso.'],
    38: ['De dia, talvez. Esta noite era outra coisa.'],
    39: ['Então olhei eu por ti, e não gostei.'],
    32: ['Também eu, por ti.'],
    21: ['Disse que tu só <strong>julgas</strong> que és má. E que podia fazer de ti o que quisesse.'],
    22: ['Disse que havias de querer o dinheiro dele. Depois disse o que te dava em vez disso, e riu-se.'],
    23: ['Então porque é que um homem roga pragas a uma rapariga que nunca viu? Já dei muitas voltas a isso.'],
    24: ['Prefiro não os repetir. Disse que tu... que andas com homens.'],
    25: ['Eu sei que é mentira, palavra por palavra.'],
    26: ['Chamou, filha. Isso, e mais do mesmo.'],
    16: ['Contra um cavaleiro? Pouco. Só te posso dizer o que sei.'],
    9: ['Era o que eu lhe dizia.'],
    7: ['Ela... Pois. Já morreu.'],
    8: ['Tiveste uma noite má e não acordaste ninguém. Há soldados que não conseguem tanto.'],
    5: ['Flores! Antes isso. De manhã ainda lá estão.'],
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
    7: 'Bem, uma camponesa tem de acreditar nalguma coisa.',

    // That man
    8: 'Com que homem?',
    9: 'Porque é que diz isso?',
    10: 'E o que é que um velho pode fazer?',

    // Fisher's notebook question
    11: 'Tínhamos. Uma vez, de passagem.',

    // That man
    12: 'Não. Nunca.',

    // Fisher's notebook question
    13: 'Que nomes?',

    // That man
    14: 'Chamou-me galdéria?',
    15: 'Não! A sério?',
    16: 'Naquele homem, o olho é o menos.',
    17: 'O que é que quer dizer?',
    18: 'É só um olho. Acho que, no fundo, é boa pessoa.',
    19: 'Tenho tanto medo, senhor Fisher.',
    20: 'Há coisas piores no mundo do que o Sir Brash.',

    // What he sees in Brash's eyes
    21: 'Isso também eu lhe podia ter dito.',
    22: 'Não? Porquê?',
    23: 'Quer dizer que ele me deseja?',
    24: 'Anda só a pensar para que é que eu sirvo.',
    25: 'Eu tento não olhar para ele.',
    26: 'Odeia-me por isso? Porquê?',

    // That man
    27: 'Ele odeia tudo o que vê. Não é só a mim.',
    28: 'Quero lá saber do que ele sente.',
    29: 'Quero lá saber do que ele sente.',

    // What he sees in Brash's eyes
    30: 'Deuses! Antes irmos à bruxa sem ele!',

    // That man
    31: 'Ele que tente. Abro-o como a um porco.',

    // What he sees in Brash's eyes
    32: 'Talvez estivesse inocente.',

    // That man
    33: 'Ele não gosta <strong>tanto</strong> de mim. O senhor disse que me odeia.',

    // Tunes
    34: '...',
    35: 'Não! Nem uma galinha sou capaz de matar.',
    36: 'Só se tentar alguma coisa.',
    37: 'Ia, seu porco!',
    38: 'Com certeza que estava, senhor.',
    39: 'E não estava?',

    // What he sees in Brash's eyes
    40: 'Eu disse <strong>talvez</strong>.',

    // Tunes
    41: '...',

    // What he sees in Brash's eyes
    42: 'O senhor Fisher não me chama gatinha, seu porco.',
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
    52: 'Do olho não gosta lá muito.',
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
    73: 'A armadura foi uma mulher de Scarcewall que ma deu.',
    74: 'É da Rose Jayden. No mesmo dia, deu-me uma facada.',
    75: '<em>[Afastar-me deste doido.]</em>',

    // Kitten
    76: 'Isso é mau?',

    // Tunes
    77: 'Tens a certeza?',
    78: 'Mas ela era uma enviada! Estava sempre a sorrir!',
    79: '<em>[Encolher os ombros.]</em>',
  },

} satisfies Translation<typeof c3_025>;
