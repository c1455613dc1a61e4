/*
 * Gives the same scene its Portuguese wording, again as an npc table of one-element arrays and a
 * pc table of plain strings. The numbers match those of the Italian text, so a line can be
 * compared across languages by its key, though sentences are recast freely: npc 1 asks about a
 * sister in Italian and here simply mentions her. Since the scene is imported only as a type, it
 * serves the check at the end and leaves no import behind at run time. That check sees keys and
 * shapes but not meaning, so a translation put under its neighbour's number would still compile.
 */
import type { Translation } from '../words';
import type { c2_080 } from './c2_080';

/**
 * Address matters here: the heroine speaks formally to the man with the sister ("a sua irmã" in pc
 * 1, "O senhor" in pc 4) but says "tu" to the voice in pc 28 and 39, where Italian uses the
 * familiar form for both. Some lines lean on others. Npc 115, 116 and 118 all end with Brash no
 * longer snoring, which is why pc 53 can say that he is awake too. In npc 114 the quoted sentence
 * must break off right after "usar", so that both "Isco" and "A Bright" can complete it. Choices
 * in square brackets are acts or thoughts, not speech.
 */
export default {
  npc: {
    // His sister
    0: ['...'],
    1: ['Caminho livre, senhor. Bem me parecia que já tinha ouvido o seu nome. Conheci um homem que fazia a corte à sua irmã.'],
    9: ['A <em>corte</em>?'],
    8: ['Deve ter sido um dos brutos que lhe batiam. Para esses tem ela faro.'],
    7: ['Ele... não parecia desses, senhor.'],
    6: ['Tens a certeza? Todos os meses a parva se mete em sarilhos com um, e depois fica-me à porta a uivar.'],
    5: ['Dá um berro, e eu vou. Quer que eu dê uma sova ao homem, mas que o prenda já não! Explica-me lá isso.'],
    4: ['Talvez em Feline encontrasse um homem melhor.'],
    3: ['Ela só lhe dava cabo da vida.'],
    2: ['Por outro lado... Não é má ideia. Hei-de dizer-lhe.'],
    11: ['Primeiro: ninguém chama feia à minha irmã.'],
    12: ['Segundo: ao pé de ti, até pode ser que seja.'],
    10: ['Mas disseste Orchid? Queria trabalhar para uma bruxa? Esfolo-a viva. Não foi essa a educação que teve.'],
    17: ['Que diabo foi ela lá fazer?'],
    32: ['Eu tinha-lhe dito que as bruxas são doidas, todas elas. Mas não, teve de ir ver com os próprios olhos.'],

    // Something in the bushes
    21: ['Os outros já iam outra vez à frente e mais depressa. Mesmo ao meu lado, mexeu-se um arbusto.'],
    47: ['Brash desembainhou a espada e foi direito ao sítio.'],
    46: ['Depois atirou-se ao arbusto e cortou-lhe metade.'],
    45: ['Atrás da outra metade, alguém gritou. Não era um worg.'],
    44: ['Não, senhor! Sou eu! Sou só eu!'],
    43: ['Então sempre vieste atrás de nós. O que é que queres, velho?'],
    42: ['Desculpe, senhor. Não fui capaz de ficar lá sentado à espera. Eu bem tentei.'],
    41: ['Eu disse que te matava. Continua de pé. Se queres vir e morrer, anda.'],
    40: ['Se tivermos de correr, ficas tu para trás. Eu disse-te que ficasses em casa.'],
    39: ['Obrigado, senhor! Obrigado.'],
    48: ['Fisher acenou com a cabeça e sorriu também. Mas não tirava os olhos daquela espada e não disse nada.'],

    // Apples
    49: ['Depressa apanhámos os outros. Tinham ouvido o grito, e Tunes estava a fazer pontaria a Fisher.'],
    56: ['Até que enfim, o mato tem cara.'],
    55: ['Fisher! Que alívio vê-lo! Mas quem é que aguenta o acampamento esta noite?'],
    54: ['E eu estou contente por cá estar, rapaz. Eles hão-de arranjar-se. Olha, trouxe maçãs, uma para cada um.'],
    51: ['Brash ia à frente. Parecia ter perdido a vontade toda de bater em alguém.'],
    60: ['Nas costas dele, os homens puseram-se a cochichar.'],
    59: ['O que foi que lhe deu há bocado? Porque é que me queria bater a mim?'],
    58: ['A rapariga-demónio diz um nome, e o cavaleiro atira-se. Há em ambos qualquer coisa de Inferno.'],
    57: ['...'],
    65: ['Depois disso já não olharam para mim. O dia inteiro não tínhamos visto um único worg, e ninguém o dizia.'],
    64: ['Agora que Fisher ia connosco, Jasper já tinha companhia.'],
    67: ['Tunes continuava a apontar aos arbustos. Brash comeu duas das maçãs e ficou com o mesmo humor de cão.'],

    // Which one do you trust?
    69: ['...'],
    70: ['Há naquele velho qualquer coisa que não me agrada. E o bárbaro, esse, não o suporto.'],
    71: ['Em pessoa, ou no que resta dela. Continua a andar. Fazes uma careta sempre que eu falo.'],
    72: ['Queria dar-te uma palavrinha sobre as tuas companhias.'],
    75: ['<strong>Comigo</strong> não precisas de fingir. Se tivesses de confiar num daqueles homens, qual seria?'],

    // Fisher?
    76: ['E a vida, ainda a tem. Nisso tiro-lhe o chapéu.'],
    77: ['<em>Boa pessoa!</em> Acredita mesmo que há bondade em toda a gente. Como se pode ser tão ingénua?'],
    78: ['Eu cá não confiava em nenhum. Mas faz como quiseres.'],

    // The clearing
    83: ['...'],
    105: ['Ao escurecer, Brash ergueu a mão. Tínhamos chegado a uma clareira, com rochedos a toda a volta.'],
    104: ['Passamos aqui a noite. Sem sentinelas. Tenho o sono leve.'],
    103: ['Os outros só tinham as capas. A mim, Brash atirou-me uma saca. Cheirava a cebola. Meti-me lá dentro sozinha.'],

    // The day once more
    102: ['A segunda frase à mãe: «Hoje só me esfaquearam uma vez, e deram-me uma saca para dormir.» Escrevi-a e risquei-a.'],
    101: ['Arrefeceu. Só o amuleto, ao meu pescoço, é que não.'],
    100: ['Mark tinha emagrecido tanto. Eu ia preparada para tudo menos para isso.'],
    99: ['Flora tinha chorado quando soube que eu estava morta. Nessa tarde disse «por favor», com as costas contra uma árvore.'],
    97: ['Continuava a achá-la uma vaca. Mas àqueles dois cavaleiros não tinha ela feito mal nenhum.'],
    106: ['Brash estava deitado entre mim e as árvores, a ressonar. O olho verde estava fechado. O preto olhava para mim.'],
    107: ['Eu tinha-me vingado de Mark, e nessa noite Flora ia chorar outra vez.'],
    110: ['Por Orchid, em quem nunca toquei, cortaram-me a cabeça. Por Mark, Jasper olhou para os mantos brancos, e eu deixei.'],
    109: ['E Brash punha as culpas em Mark. Uma tigela de sopa, tinha ele dito, e pronto, foi-se.'],
    108: ['...'],
    114: ['«Não é preciso <em>usar</em>», tinha dito Mark a Brash, e tinha-se calado. Acabei-lhe a frase. «Isco» servia. «A Bright» também.'],
    113: ['Pela primeira vez em meses ouvia gente a respirar. Por cima de todos ouvia-se Brash.'],
    111: ['Tinham-me deixado o sítio mais seco. Brash não os deixou fazer trouxa. Com quantos contava ao pequeno-almoço?'],

    // How she sleeps
    115: ['Tive vergonha de desconfiar. Mesmo assim, não larguei a faca de Rose. Então Brash deixou de ressonar.'],
    117: ['...'],
    116: ['Agarrei-me ao amuleto. Ia jurar que ele se agarrou a mim. Então Brash deixou de ressonar.'],
    118: ['Estava quase a dormir, com saudades da minha cela e até da mulher que chora. Então Brash deixou de ressonar.'],
    112: ['Cada um dormia com a mão numa coisa afiada. Brash não os deixou fazer trouxa. Com quantos contava ao pequeno-almoço?'],
    98: ['Ela não merecia aquilo, e eu quase queria que merecesse.'],
    79: ['<em>Boa pessoa!</em> Então é parvo, e isso também não é recomendação.'],
    80: ['Mas tu não és filha dele. Porque diabo havia de te querer bem?'],
    81: ['Acreditas mesmo que há bondade em toda a gente. Como se pode ser tão ingénua?'],
    82: ['Mas tu não és filha dele. Porque havia de te querer bem? Seria da parte dele uma grande tolice.'],
    96: ['Vais aprendendo.'],

    // Sir Brash?
    84: ['Pois fazem. E que mais te agrada nele? As maneiras à mesa?'],
    85: ['Gente. E não te passou pela cabeça que também tu podes ser gente?'],
    86: ['É perigoso, portanto, e nisso estamos de acordo. O resto deixo contigo.'],
    87: ['Ah, sim? E de que é que isso te há-de valer?'],
    89: ['Tu... ele... daquilo?'],
    90: ['Então confia nele! Por favor! Força! Vai acabar mal, e eu lavo daí as minhas mãos!'],
    88: ['Estremeci. Será que o tinha magoado?'],
    92: ['Ah. Estou a ver. Queres <em>usá-lo</em>.'],
    93: ['E eu que por um momento julguei que o achavas atraente. Ah! As coisas que uma pessoa pensa!'],
    91: ['Mas tem cuidado. Pode ser estúpido, mas é leal, e não sabemos a quem.'],
    94: ['Então tem cuidado. Pode ser estúpido, mas é leal, e não sabemos a quem.'],
    95: ['Mmm. Diz isso outra vez. Queria tomar nota.'],
    73: ['Que falta de maneiras, a minha! Boa tarde, meu tesouro.'],
    74: ['O grande. Mau génio, um olho, grita. Tens mais do que um?'],
    68: ['Tunes ia sozinho. Brash olhava para o velho como se lhe estivesse a guardar alguma para mais tarde.'],
    52: ['Brash ia à frente. Parecia ter perdido a vontade toda de bater em alguém.'],
    63: ['Nas costas dele, Tunes resmungou qualquer coisa.'],
    62: ['O mais virtuoso dos cavaleiros ia fazendo do Tunes uma poça.'],
    61: ['A rapariga-demónio diz um nome, e o cavaleiro atira-se. Há em ambos qualquer coisa de Inferno.'],
    53: ['...'],
    66: ['Seguimos. Desde o acampamento não tínhamos visto um único worg, e ninguém queria ser o primeiro a dizê-lo.'],
    50: ['Fisher não reparou. Estava ocupado a agradecer ao cavaleiro.'],
    33: ['Então é parva. A uma bruxa não se engana. Sai-se-lhe do caminho.'],
    34: ['Ah! É verdade! Gostava de a ver atrás de um balcão.'],
    18: ['Gosto tanto como eles de mim. Nem um cobre a mais.'],
    19: ['Já desanquei esses homens todos por ela. Por mim não faria ela tanto.'],
    20: ['Com todo o gosto. Qual deles?'],

    // Whom shall he thrash?
    22: ['O Tunes... O Tunes só estava...'],
    23: ['Anda cá, monte de esterco!'],
    25: ['Eh! Jasno!'],
    26: ['Sim, senhor?'],
    24: ['Anda cá. Vais levar uma tareia.'],
    35: ['Foi-te fazer queixinhas? À minha custa não há-de ela viver.'],
    36: ['Lá jeito dão eles.'],
    37: ['Cala a boca. É mais do que merecem.'],
    27: ['Sabe, pois! Metade só lhe bateu porque <strong>ela</strong> lhes bateu <strong>primeiro</strong>!'],
    28: ['Tarde de mais. Uma bruxa! Onde é que ela vai buscar estas ideias?'],
    13: ['Chance.'],
    14: ['Para uma <em>bruxa</em>? Esfolo-a viva! Não foi essa a educação que teve.'],
    15: ['Ninguém chama feia à minha irmã.'],
    16: ['A mim tanto me faz. É verdade que ao pé de ti não é nada.'],
    30: ['Não faço ideia de onde é que uma doçura como tu a havia de encontrar.'],
    31: ['No mesmo bordel, calculo. Ah!'],
    29: ['Claro que não. Tinhas de beber onde ela bebe.'],
    38: ['...'],
  },

  pc: {
    // His sister
    0: 'É alta e feia? Essa queria o meu lugar na loja da Orchid.',
    1: 'Como é que se chama a sua irmã?',
    2: '<em>[Não me meter.]</em>',
    3: 'Mais tarde mudou de ideias quanto à Orchid.',
    4: 'O senhor não gosta da sua família?',
    5: 'Esqueça que eu disse alguma coisa.',
    6: 'Essa conheço eu! Também queria trabalhar para a Orchid.',
    7: 'Aquela alta e feia que pragueja como o senhor?',
    8: 'Nunca ouvi falar dela.',
    9: 'Também queria trabalhar para a Orchid.',
    10: 'Já a encontrei algures. Só não sei onde.',

    // Whom shall he thrash?
    11: 'Já a encontrei algures. Só não sei onde.',

    // His sister
    12: 'Tomou a Orchid por inofensiva. Depois percebeu.',
    13: 'Talvez quisesse enganar a Orchid.',
    14: 'Não sei. Espantava os clientes todos.',
    15: 'Ganhou juízo. Não se fiava na Orchid.',

    // Sir Brash?
    16: 'E por mim, desancava alguém?',
    17: 'Costuma mandar-lhe dinheiro?',
    18: 'Quem me dera ter um irmão.',
    19: 'Se foi só isso que fez pela sua família, é triste.',
    20: 'Se ela ao menos se soubesse defender.',

    // His sister
    21: 'O Tunes.',

    // Sir Brash?
    22: 'O Jasper.',
    23: 'Não! Não era isso que eu queria dizer.',

    // Something in the bushes
    24: '<em>[Sorrir a Fisher. Bem-vindo.]</em>',
    25: '<em>[Não fazer caso do velho.]</em>',
    26: '<em>[Franzir a testa. Só por isso é que nos seguiu?]</em>',

    // Which one do you trust?
    27: 'Outra vez tu. E logo agora.',
    28: 'Cá estás tu, querido.',
    29: 'Qual bárbaro?',
    30: '...',
    31: 'O Fisher. Foi soldado a vida inteira.',
    32: 'O Sir Brash. Todos fazem o que ele diz.',
    33: 'Nenhum.',
    34: 'Só tu.',

    // Fisher?
    35: 'E é boa pessoa.',
    36: 'E é boa pessoa.',
    37: 'Acho que me quer bem. Como um pai.',
    38: 'Acho que me quer bem. Como um pai.',

    // Something in the bushes
    39: 'Queres dizer que deixou os outros morrer por ele?',
    40: 'Sabe matar. Gente e feras.',
    41: 'Gosta de mim.',
    42: 'É bonito.',
    43: 'Tens razão. Não se pode confiar nele.',
    44: 'Eu falava dos nossos inimigos.',
    45: 'Ele nunca faria isso. Gosta de mim.',
    46: 'E eu gosto dele.',
    47: 'Tu sabes lá o que é o amor.',

    // Sir Brash?
    48: 'Podia aproveitar isso. Posso dar-lhe a volta.',

    // Something in the bushes
    49: 'Não sei.',

    // The day once more
    50: '<em>[São meus amigos. Alguns deles.]</em>',
    51: '<em>[Só Raze está do meu lado. Foi ele que o disse.]</em>',
    52: '<em>[Não tenho amigos. Nem gente, nem demónios.]</em>',

    // How she sleeps
    53: '<em>[Deitar-me ao pé de Sir Brash. Também está acordado.]</em>',

    // Apples
    54: '<em>[Deitar-me costas com costas com Fisher, e dormir.]</em>',
    55: '<em>[Deitar-me ao pé de Jasper. Chega-se para o lado.]</em>',
    56: '<em>[Encostar-me a Tunes, e fechar os olhos.]</em>',
  },

} satisfies Translation<typeof c2_080>;
