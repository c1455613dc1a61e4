/*
 * Gives the European Portuguese text for the same scene between the knight and the woman, as
 * static data read by number. The npc table wraps each text in an array, even where there is one
 * string, and pc does not, so copying an entry from one table to the other means adding or
 * dropping the brackets. Source order follows topics for the reader's sake; JavaScript enumerates
 * integer-like keys in ascending order whatever the layout, so moving entries changes nothing,
 * while changing a number does. The check against c2_070 happens purely in the type system and
 * leaves no import behind at run time.
 */
import type { Translation } from '../words';
import type { c2_070 } from './c2_070';

/**
 * Portuguese often answers by repeating the verb, which ties replies to questions: npc 19 'Está.'
 * fits pc 22 'E está preto desde então?', and npc 31 'Matei.' fits pc 32 'Matou-o com a cabeça
 * aberta?'. A new verb in the question needs a new one in the answer. He uses tu; she keeps to
 * third-person forms such as 'lhe' and 'o senhor', even in insults. Spellings like 'protectores'
 * and 'Óptimo' set the orthography to follow. Ids 4 and 5 share one text but are separate entries,
 * so edit both; 37 and 40 differ, as only 40 says the two men never fought.
 */
export default {
  npc: {
    // A look
    0: ['...'],
    1: ['Paramos até eu ter comido. Estás a olhar para quê? Para a minha cara, ou para o pão?'],

    // Ask away
    7: ['Pergunta, gatinha. Toma, vai mastigando enquanto eu falo.'],
    38: ['Perguntas-me a mim? Quem o conhecia eras tu. Era um cobarde, e não me podia impedir.'],
    39: ['Tinha a mão naquela espada. Eu estava com <strong>esperança</strong> de que a puxasse. Agora já não puxa.'],
    37: ['Tu fizeste-o com sopa. É como as mulheres matam. Resultou, não digo que não. Mas o pão, corto-o eu.'],
    41: ['Estava a pedi-las, o fedelho.'],

    // Her protectors
    42: ['Olhou-me para o lado, para onde me tinha agarrado no acampamento.'],
    49: ['Partes-te com pouco. Eu devia saber. Acabadinha de sair de uma cela. Toma, come o queijo.'],
    47: ['Belos protectores tinhas tu. Esse querido, e o teu lorde.'],
    52: ['Porque aqueles soldados são uns cobardes, e depois rezam por ti. E o teu lorde estava farto de te dar de comer.'],
    60: ['Também achei estúpido. Mas um lorde que dá de comer a uma morta durante meses já sabe para que a quer.'],
    61: ['São uns cobardes, a cidade inteira. E não se fala mais nisso.'],
    10: ['Anda. Atrás dos outros. Podes comer a andar.'],
    11: ['Que mais?'],

    // Why he did it
    35: ['Porque é um cobarde, e não me podia impedir.'],
    36: ['Tinha a mão naquela espada. Eu estava com <strong>esperança</strong> de que a puxasse. Foi mais esperto.'],
    40: ['Apeteceu-me, raios. Porquê, incomodou-te?'],
    46: ['Eu vejo o que vejo. Impede-me, se puderes.'],
    43: ['Para quê? Todas as manhãs tem de se levantar e ser o cãozinho de toda a gente. Pior do que isso não lhe fazia eu.'],
    45: ['Se fosses minha, estavas sentada numa cozinha, a descascar coisas. Numa cozinha ninguém perde a cabeça.'],

    // The eye
    12: ['Baixou os olhos para mim, e só então tive a certeza de que o preto também me via.'],
    13: ['Um machado.'],
    14: ['Não queiras saber. A sério. Estás a comer.'],
    15: ['Não vais gostar.'],
    18: ['Já lá vai muito tempo. Ainda não era cavaleiro.'],
    19: ['Está. Julguei que passasse.'],
    20: ['Era um lenhador. Eu tinha acabado de lhe fazer uma coisa, e ele veio cobrar-ma.'],
    21: ['Estava a dormir, encostado a uma árvore. Quando acordei, tinha um machado na cara.'],
    22: ['Morava lá uma rapariga. Filha dele, calculo. Não perguntei.'],
    23: ['Não valia um machado na cara.'],
    27: ['Eu disse-te que não ias gostar.'],
    26: ['Pagou por isso. Nessa noite não chegou a casa.'],
    29: ['Tinha razão. E está morto. É assim que as coisas são.'],
    30: ['Estúpida não és, gatinha.'],
    31: ['Matei. Ele estava habituado a árvores. Essas não se mexem.'],
    32: ['Acertou-me uma vez, e parou a ver. Nunca se pára. Bate-se com toda a força até acabar, ou até se estar morto.'],
    33: ['Não. Tirei-o primeiro. Ele estava habituado a árvores. Essas não se mexem.'],
    34: ['Rico, queres tu dizer.'],
    28: ['Pois mereci. E ele também. Tinha-me estragado a cara, e teve de morrer por isso.'],
    24: ['Quis estragar-me a cara, e morreu disso. É tudo o que sei dele.'],
    25: ['Pois. Bem. Pagou por isso. Nessa noite não chegou a casa.'],
    16: ['Óptimo. Há coisas que mais vale não saber.'],
    17: ['Um monstro! Foi um pobre diabo qualquer, com mulher e tosse. Não vais gostar.'],

    // The witch's lair
    63: ['Sabes quando lá chegarmos.'],
    65: ['Eu não pedi que viesses. Já atravessei esta maldita floresta sozinho, mais de uma vez.'],
    66: ['O que me possa matar a <strong>mim</strong> mata-te a <strong>ti</strong> primeiro. E aquela bruxa vai tratar disso.'],
    64: ['Mas tens de lá estar. De outra maneira não querem. Azar o teu, boneca.'],
    67: ['Sei lá eu. O teu lorde. Mais uns quantos gatos.'],
    71: ['Claro que sei, raios! Só que não te adianta nada!'],
    68: ['Se sairmos de lá os dois com vida, gatinha, danço para ti em cima de uma mesa.'],
    69: ['Não assobies. Abre os olhos e não me andes debaixo dos pés.'],
    70: ['E tinha eu de te ir apanhar. Merda, não. Não vales a corrida.'],
    72: ['Sim.'],
    53: ['Deitou-me um olhar de poucos amigos, e eu parei de mastigar.'],
    54: ['Não. Não sou.'],
    56: ['Pousou a faca. Uma bofetada não fazia mais.'],
    57: ['Sincero? Quem é que te disse isso?'],
    55: ['Ao pé <strong>deles</strong>, talvez. Ao pé deles, até eu passava por sincero...'],
    58: ['Manda-te para o cadafalso, e tu metes uma cunha por ele! Havia de ouvir isso.'],
    59: ['O teu lorde faz o que é bom para o teu lorde. São todos assim. Eu também.'],
    62: ['Ora aí está. Vai aprendendo.'],
    48: ['Belos protectores tens tu. O teu querido, e esse lorde.'],
    51: ['Porque os do teu querido são uns cobardes, e depois rezam por ti. E o teu lorde estava farto de te dar de comer.'],
    50: ['Ah, sim? Arranjou quem lhe aquecesse a cama, enquanto tu dormias na palha. Foi só o que aconteceu.'],
    44: ['Dizem que os olhos quase lhe saltaram da cara. Se eu soubesse, tinha ficado para ver.'],
    9: ['Primeiro fica-se a olhar, e depois não tem nada para dizer.'],
    8: ['Nesse tom, não. Sou um cavaleiro de Scarcewall, e assim só me falam uma vez. Toma, come. Depois pergunta com modos.'],
    2: ['Óptimo. Antes que aqueles dois heróis se matem um ao outro. Toma, acaba o pão. Nesta estrada nunca consigo comer.'],
    5: ['Não és tu que dizes a um cavaleiro de Scarcewall o que há-de deixar em paz.'],
    6: ['Já parti dentes por menos. Guarda os teus. Fazem-te falta para o pão.'],
    4: ['Agora anda. E em paz não te deixo. Toma, leva o pão. Nesta estrada nunca consigo comer.'],
  },

  pc: {
    // A look
    0: 'Para ambos, senhor. Posso fazer-lhe umas perguntas?',
    1: 'Eu não percebo nada disto!',
    2: 'Para nenhum deles, senhor. Seguimos?',
    3: 'Deixe-me em paz, só isso.',

    // Ask away
    4: 'Porque é que me fez aquilo, à frente do Mark?',
    5: 'Porque é que me fez aquilo, à frente do Mark?',
    6: 'O que foi que lhe aconteceu ao olho?',
    7: 'Para que precisam de mim, quando chegarmos à bruxa?',
    8: '<em>[Não dizer nada. Não me atrevo.]</em>',

    // The witch's lair
    9: '<em>[Não dizer nada. Não me atrevo.]</em>',

    // Her protectors
    10: 'Mais nada, senhor, obrigada.',
    11: 'Mais nada.',

    // The eye
    12: 'De quem?',
    13: 'Como é que isso foi?',
    14: 'Porquê?',
    15: 'Quero, sim.',
    16: 'Porque não havia de querer?',
    17: 'Foi um grande guerreiro? Ou um monstro?',
    18: 'Então prefiro não saber.',
    19: 'Conte lá.',
    20: 'Vou gostar, de certeza.',
    21: 'Então não conte.',
    22: 'E está preto desde então?',
    23: '<em>[Continuar a ouvir.]</em>',
    24: 'O que é que lhe tinha feito?',
    25: 'E nem foi capaz de acabar consigo? Que fracote.',
    26: 'Coitado de si.',
    27: '<em>[Ficar a olhar para ele.]</em>',
    28: 'Sua escumalha.',
    29: 'Então mereceu-o.',
    30: 'Mas ele tinha razão! Era a filha dele!',
    31: 'Isso é mesmo seu.',
    32: 'Matou-o com a cabeça aberta?',
    33: 'Lutou com o machado ainda lá dentro? É tão funda, a cicatriz.',
    34: 'Ainda é um homem bonito.',

    // Why he did it
    35: 'E para isso fez pouco dele?',
    36: 'Eu achei graça.',

    // Ask away
    37: 'Que pena. Gostava de lhe ter visto saltar a cabeça.',
    38: 'Se eu fosse sua, estava segura? Disse aquilo a sério?',
    39: 'Eu achei graça ao que lhe fez.',
    40: 'Pena nunca terem lutado. Gostava de lhe ver saltar a cabeça.',

    // Why he did it
    41: 'Partiu-me uma costela para ver o Mark a contorcer-se.',

    // Ask away
    42: 'Aquilo doeu, seu bruto.',

    // Why he did it
    43: 'O que há entre mim e o Mark não é da sua conta.',
    44: 'Não. Achei graça.',
    45: 'Antes não tivesse perguntado.',
    46: 'A Orchid morreu na dela.',
    47: 'O senhor é um porco, sabia?',

    // The witch's lair
    48: 'Porque é que me mandaram a mim, e não mais soldados?',

    // Her protectors
    49: 'O senhor não é melhor.',
    50: 'Ao menos o senhor é sincero.',

    // The witch's lair
    51: 'Fazem o que podem por Feline.',

    // Her protectors
    52: 'Tem razão.',

    // The witch's lair
    53: 'Não é meu querido. Acabou-se.',

    // Her protectors
    54: 'Porque é que me mandaram a mim, e não mais soldados?',
    55: 'O Lorde Segundo faz o que pode por Feline.',

    // The witch's lair
    56: 'O Mark não é assim.',
    57: 'O senhor não sabe nada disso.',
    58: 'Ele tinha medo. Quem me tivesse conhecido estava perdido.',
    59: 'Entregou-me para agradar ao lorde. Nunca disse uma palavra por mim.',

    // Her protectors
    60: 'Mas nem tinha de me dar de comer. Eu estava morta.',
    61: 'Odeio-os a todos.',

    // The witch's lair
    62: 'Lá nisso tem alguma razão.',

    // Her protectors
    63: 'Odeio-os a todos.',
    64: 'Lá nisso tem alguma razão.',

    // The witch's lair
    65: 'Podia dizer-mo pelo caminho.',
    66: 'Porque não agora?',
    67: 'O senhor também não sabe, pois não?',
    68: 'Está bem.',
    69: 'E quem é que diz que tenho?',
    70: 'Ninguém vai morrer, senhor. De vez, pelo menos.',
    71: 'Até o senhor acha isso? E eu vou andando, a assobiar?',
    72: 'Se não sirvo para nada, deixe-me fugir.',
    73: 'Não sabe?',
    74: 'E alguma gente de Scarcewall, suponho.',
  },

} satisfies Translation<typeof c2_070>;
