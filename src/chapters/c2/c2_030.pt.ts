/*
 * Holds the European Portuguese wording of the same scene, keyed by the same numbers as the
 * Italian, so a given key carries the same moment in both languages. Nothing runs here beyond
 * building one object, whose npc and pc tables are matched to c2_030 by the type check on the
 * closing line. That check concerns types and cannot tell whether a sentence sits under the right
 * number: two swapped strings would still compile and give a character the wrong line. The
 * type-only imports leave no runtime dependency on the scene.
 */
import type { Translation } from '../words';
import type { c2_030 } from './c2_030';

/**
 * Forms of address carry meaning here. The heroine speaks to a knight in the third person ("Dê-me
 * uma armadura como a sua", pc 8) but says tu to Flora (pc 9), while the knights say tu to her;
 * the Italian pc 8 uses tu instead, so wording can't be carried across mechanically. Clipped forms
 * such as "p'ra" and "c'o" mark Jarlan's speech, as in npc 76, and spellings like "Óptimo" and
 * "pêlo" follow the older European norm. Identical texts, such as npc 122 and 123 or pc 30 and 33,
 * are separate entries: editing one leaves the other unchanged. Keep strong and em tags paired
 * inside their string.
 */
export default {
  npc: {
    // Alone into the forest
    0: ['Não era sensato entrar ali sozinha. Os dois guardas da abertura também achavam que não e deixaram-me passar.'],
    1: ['O mato era cerrado. Podia estar ali deitada uma matilha inteira de worgs.'],
    38: ['Então vi dois mantos brancos ao pé de uma árvore. Eram, pois, aqueles os cavaleiros que Lorde Mace mandou para ajudar.'],
    37: ['Entre os dois estava Flora, que devia estar na barricada. Não a estavam a ajudar.'],
    36: ['Pus uma flecha no arco de Fisher e fui-me chegando, até os conseguir ouvir.'],

    // The bow
    35: ['Vá, desembucha! A quem é que gamaste esse arco?'],
    34: ['Sabes o que fazemos às mulheres que roubam?'],
    33: ['Ouvem-se das masmorras! A noite toda!'],
    32: ['Não o roubei. É do meu pai.'],
    31: ["E p'ra que é que uma mulher quer uma arma?"],
    30: ['Não me digas que sabes usá-la.'],
    29: ['Estamos em <strong>guerra</strong>! Eu estou na lista das vigias! Lá diz... diz «com arco»!'],
    28: ['Sou arqueira, e treinada! Há um mês que passo as noites naquela barricada!'],
    27: ["E s'eu to tirar, o que é que fazes?"],
    26: ['Não se chegue a mim!'],
    25: ['O baixo arrancou-lhe o arco das mãos. O meu já estava armado. Apontava para o chão.'],
    24: ["Treinada p'ra largar, é o que ela é!"],
    23: ['Um worg tinha-lho levado mais depressa. E o braço também.'],
    22: ['Metade deste acampamento não chega à primeira neve.'],
    21: ['Por favor! Hoje à noite estou de vigia, e se eu lá não estiver, eles passam as carroças, e... Por favor!'],
    20: ['O alto riu-se, e eu conhecia aquele riso. Tinha-o ouvido uma vez, às escuras, e tinha gostado de o ouvir.'],
    19: ['E tu é que os travavas? Com <strong>isto</strong>?'],
    18: ['Madeirinha seca. Logo à noite arde que é um regalo.'],
    17: ['Vou fazer queixa! Não se pode desarmar um aliado! Há... há regras!'],
    16: ['Uma fogueira não é má ideia. Tenho fome.'],
    15: ['Hã?'],
    14: ['Há ali atrás um corcinho branco. Veio cheirar-me a luva.'],
    13: ['Não! O Floco não!'],
    12: ['E tem nome!'],
    11: ['Então é isso que se almoça. Floco.'],
    10: ['Vai lá fazer queixa. Eu trato do almoço.'],
    9: ['Por favor. Fui eu que o criei, a leite, às colheres. Se o chamarem, ele vem. Não façam isso, por favor.'],
    8: ['Óptimo. Poupa-se uma flecha.'],

    // He turns round
    7: ['Roncou-me a barriga, só de pensar, e tive vergonha. Ele virou-se e deu comigo, de flecha na corda.'],
    6: ['Mark tinha falado das cicatrizes. Do olho esquerdo, não. Era preto de um canto ao outro.'],
    5: ['Olha-me esta. Afinal aguenta-se de pé.'],
    4: ['Outra cachopa a brincar ós soldados! Devem nascer nas árvores!'],
    2: ['Então é verdade que te perdoaram. E eu que chorei por ti! Vens insultar-me? Hoje já eles me chamaram pior.'],

    // What Sir Brash makes of her
    43: ['E tu, quem és? O resto da tropa?'],
    39: ['Não é soldado nenhum. É a minha criminosazinha perigosa.'],
    46: ['Tem má língua e mais nada. Eu vi-lhe a tigela.'],
    45: ['E não me espetes assim os olhos. Já me espetaram facas a sério.'],

    // He answers back
    49: ['Tu és o que eu disser que és. Aprende isso primeiro.'],
    50: ['Jarlan, tenho coisas a tratar com a rapariga.'],

    // War
    63: ['Vais ter de matar o corço sozinho. Arco já tens.'],
    62: ['Se lhe tocam, levanta-se o acampamento todo! Enforcam-vos aos dois! E depois é a guerra, e quero lá saber!'],
    61: ['Riram-se. Atrás deles, uma coisa pequena e branca ergueu a cabeça dos fetos, a ver quem estava tão contente.'],
    60: ["Guerra! Por um corço! E quem ganha fica c'as pernas?"],
    59: ['E tu? <strong>Tu</strong> também declaras guerra a Scarcewall?'],
    58: ['Flora devia ter enlouquecido. Não se ameaçava Scarcewall com uma guerra. Rezava-se para que andasse ocupada.'],
    57: ['Eles tinham um exército para toda a fronteira sul do reino. Nós tínhamos Mark, e Pebble com os seus dois caixotes.'],
    55: ['Era um corço e um pedaço de pau, e por causa disso íamos morrer todos.'],
    64: ['Então? Querem lutar connosco, as duas, ou posso almoçar?'],
    65: ["Duas gatinhas de Feline contra dois cavaleiros! P'ra ver isso eu pagava, e eu nunca pago!"],
    71: ['Então tens mais juízo do que a tua amiga. Essa quer ver morta a vossa terra inteira.'],

    // An apology
    72: ['Desculpa? <em>Desculpem, senhores, ficarem-me com o arco, e matarem-me o amigo com ele?</em> É isso que tenho de dizer?'],
    76: ["E de joelhos! E depois dá-me lustro às botas c'o cabelo!"],
    77: ['Deixa, Jarlan. O bicho fica vivo. A rapariga tem mau caminho pela frente, e não a quero a chorar antes de lá chegarmos.'],
    75: ['Quem, a presa? Gostas de corcinhos, é?'],

    // Flora cooks
    89: ['Pois eu gosto do meu jantar! A arqueira que mo cozinhe, e eu nunca ouvi falar em Floco nenhum.'],
    90: ["Mas o arco é meu. S'ela o quiser, que mo venha tirar."],
    88: ['...'],
    87: ['E se lá puseres alguma coisa dentro, rapariga, morres.'],
    86: ['Eu... Sim. Eu cozinho para o senhor.'],
    85: ["Ora aí 'tá! É aí que se quer uma mulher! No que aqueles rapazes cozinham, nem o cavalo eu lavava!"],
    84: ['Pôs o arco ao ombro e abalou para o acampamento, a bater os pés, e o corço ficou a vê-lo ir.'],
    83: ['Bright... Obrigada.'],
    82: ['É só que, com gente assim...'],
    81: ['Olhou para Sir Brash e perdeu o resto.'],
    80: ['Continua. Assim como?'],
    79: ['Assim... assim cavaleiros, senhor. É preciso saber dizer as coisas.'],
    78: ['Peço desculpa a quem me ficou com o arco do meu pai, e ainda lhe dou de comer. Mas tinhas razão, o Floco está vivo.'],
    94: ['Flora acenou com a cabeça. O corço tinha voltado para ela, e meteu-lhe o focinho debaixo da mão.'],
    95: ['Nunca consegui acreditar naquilo da Orchid. Quem se mete à frente por um corço...'],
    93: ['É melhor ir andando, parece que hoje cozinho eu.'],
    92: ['...'],
    91: ['Então salvaste a nova do teu querido. Tens bom coração. Não te vai servir de nada.'],
    113: ['E eu fiquei sem almoço. Andei um dia inteiro a cavalo para te levar o teu, e é assim que me agradecem.'],

    // The muffin
    111: ['Então? Que tal estava o queque?'],
    124: ['Vês? Comeste-me da mão. Todas as raparigas gostam de doces.'],
    125: ['Continua a dizer que sim, e entendemo-nos às mil maravilhas. Agora, outra coisa.'],

    // What is he called?
    126: ['O teu soldadinho dos gatos quer falar comigo, não é? Como é que ele se chama? Ma... Mar... Marreco.'],
    130: ['Sir! Tu não reconhecias um cavaleiro nem que tropeçasses nele.'],
    132: ['Andei lá perto.'],
    127: ['Se eu o digo. Agora, outra coisa.'],
    128: ['Odiar-te? Com essa cara? O teu carcereiro deve ser cego. Agora, outra coisa.'],
    129: ['Um dia inteiro no meu alforge, e nem uma dentada lhe dei. Belo agradecimento.'],
    123: ['Quem havia de ser? Em Scarcewall ninguém precisava de perguntar. Conhecem-me pelas botas.'],
    122: ['Quem havia de ser? Em Scarcewall ninguém precisava de perguntar. Conhecem-me pelas botas.'],
    96: ['Flora acenou com a cabeça, afastou-se e chamou o corço, e ele veio logo.'],
    97: ['...'],
    73: ['Os cavaleiros riram-se outra vez. Flora olhou para mim como se tivesse sido eu a tirar-lhe o arco.'],
    74: ['E o arco da cachopa? O que é que vais fazer a isso?'],

    // On the knights' side
    115: ['Jarlan foi-se embora com o arco. Flora correu atrás dele, e o corço atrás de Flora.'],
    116: ['Não és tão tonta como eu pensava, bichaninha.'],
    114: ['Quem tem juízo tem medo de nós. Para que hás-de apanhar pela nova do teu querido?'],
    119: ['Lá isso é verdade.'],
    120: ['Óptimo. Sempre te aquece.'],
    117: ['A missão é minha. Tu vens atrás. Pronto, já falámos dela.'],
    118: ['Chamo-te o que me apetecer, bichana.'],
    99: ['Ouviste-me esta? Lá em casa não há nenhuma tão maluca! Não duram!'],

    // Led aside
    100: ['Os dois guardas continuavam na abertura. Olhavam para o céu com toda a atenção.'],
    101: ['Jarlan só levantou mais o arco. Então Brash agarrou-me pelo pulso e puxou-me para longe deles.'],
    103: ['Quem tem juízo tem medo de nós. O que é que julgavas que acontecia, sua tonta?'],
    105: ['Jarlan foi-se embora com o arco. Flora correu atrás dele, e o corço atrás de Flora.'],
    104: ['Anima-te. Quando tivermos comido o corço, tu e a tua amiga ficam com os ossos.'],
    106: ['Vamos, pois.'],

    // Who came to her cell
    107: ['Uma vez andei um dia inteiro a cavalo até uma prisão, só para te levar de comer. Devem-me esse corço.'],
    121: ['Não respondeu. Estava a olhar para o meu cinto, que me dava duas voltas.'],
    108: ['Dali já eu te ouvia a barriga.'],
    109: ['Foi por isso que te fui ver à prisão. Pensei, hão-de estar a matá-la à fome. E estavam.'],
    110: ['Tinha. E não são da tua conta.'],
    112: ['Oh, não olhes assim para mim, rapariga. Ainda me fazes chorar.'],
    102: ['Brash apanhou-me o punho e o arco, levou-me dali debaixo de um braço e pousou-me quando acabei de espernear.'],

    // The bow again
    98: ["E s'eu não o devolver?"],
    66: ['Se nós voltarmos para casa, a vossa gente morre. É isso que as duas querem?'],

    // Armour
    69: ['Pede-a ao teu lorde. Nem o que trazes vestido é teu.'],
    70: ['Só que ele não tem. Podias virar a cidade inteira de pernas para o ar, e só caíam colheres.'],
    68: ['Cidade? Aquilo é uma <strong>aldeia</strong>! O meu tio tem mais porcos!'],
    67: ['Mas as raparigas são bonitas.'],
    56: ['Mas eu sabia porque é que ela o tinha dito. Pelo Sr. Edgardo, eu dizia o mesmo.'],
    52: ['Eu lavo-me. Tu é que tens vivido ao pé de um balde.'],
    53: ['Olha outra a pedi-las!'],
    51: ['Deixa-a. O caminho é comprido, e ainda vou ouvir muito essa boca.'],
    54: ['Eu sei que mandaram, boneca. Demoraste.'],
    40: ['Não é soldado nenhum. É a gatinha malvada que me emprestaram.'],
    47: ['Dizem que matou uma bruxa. Olha para ela. Nem uma galinha matava.'],
    41: ['Soldado <strong>queria</strong> ela ser. É a minha gatinha.'],
    42: ['Não é soldado nenhum. É a minha gatinha.'],
    48: ['É só pêlo, e carne nenhuma por baixo. Vamos divertir-nos muito, os dois.'],
    3: ['Então é verdade que te perdoaram. Eu chorei por ti, Bright. Não te metas nisto, por favor, ou a seguir és tu.'],
    44: ['E esta, ao que é que vem? Também gama armas, e faz de conta que sabe lutar?'],
  },

  pc: {
    // What Sir Brash makes of her
    0: '<strong>Sou</strong> soldado, sim. E ela também.',

    // Alone into the forest
    1: 'O senhor diz-se cavaleiro? Vá-se lavar.',

    // What Sir Brash makes of her
    2: 'Senhor, mandaram-me vir ter consigo.',

    // Armour
    3: '<em>[Fulminá-lo com o olhar.]</em>',

    // He turns round
    4: '<em>[Ficar ali a tremer.]</em>',
    5: 'E diz-se cavaleiro, seu sacana imundo?',
    6: 'Não, senhor. Aqui ninguém quer lutar convosco.',

    // The bow
    7: 'Feline não precisa da vossa ajuda para nada.',
    8: 'Dê-me uma armadura como a sua, e eu bato-me com os dois.',
    9: 'Flora, pede desculpa aos senhores.',
    10: 'Devolva-lhe o arco. Já.',
    11: 'Façam o que quiserem ao corço parvo. Ela não vos impede.',
    12: 'Vim apresentar-me. Que me importa a mim essa vaca?',
    13: 'Não quero que morra ninguém. Muito menos por causa da Flora.',
    14: 'Espere. Eu... Espere só um bocadinho.',
    15: 'É. Foste malcriada com dois cavaleiros. Diz.',
    16: 'Pelos deuses, pede piedade enquanto podes!',
    17: 'Esse pedacinho de carne é teu <strong>amigo</strong>?',
    18: 'Deixa lá isso, Flora.',
    19: 'Gosto.',
    20: 'Gosto de tudo o que é pequeno e tem pêlo.',
    21: 'Nem por isso, só que...',
    22: 'Só te peço que não arranjes sarilhos.',
    23: 'Fi-lo pelo Floco. Não por ti.',
    24: 'Sim, salvei-vos aos dois. Isso não faz de nós amigas.',
    25: 'Então vou buscá-lo. Alguma hora há-de dormir.',
    26: '<em>[Chamar os guardas.]</em> Socorro! Aqui!',
    27: '<em>[Atirar-me a eles.]</em> Largue isso!',
    28: '<em>[Desatar a chorar.]</em> Por favor...',
    29: 'Por favor.',
    30: 'Então fique com ele.',
    31: 'Um dia há-de ter o que merece, seu bruto.',
    32: 'Não lho quer devolver, se faz favor?',
    33: 'Então fique com ele.',
    34: 'Devolva-lho e pronto. Por favor.',

    // Alone into the forest
    35: 'Não o vão comer!',
    36: 'São uns monstros, os dois.',
    37: 'Não se incomode.',
    38: 'Estou a ver.',

    // Who came to her cell
    39: 'De certeza que também tinha outras razões.',
    40: 'Fez esse caminho todo só para me dar de comer?',

    // Flora cooks
    41: 'Então era o senhor. Eu conhecia essa voz.',
    42: 'A Flora podia cozinhar também para si. Corço é que não.',

    // He turns round
    43: 'Peço desculpa, senhor.',

    // Who came to her cell
    44: 'Mas não precisa de matar o Floco por isso!',

    // What Sir Brash makes of her
    45: 'Bem... lá nisso tem alguma razão.',
    46: 'É isso mesmo. Nem por um bicho parvo.',

    // On the knights' side
    47: 'Odeio-os aos dois.',
    48: 'Senhor, vim falar da nossa missão.',
    49: 'Não me chame <em>bichaninha</em>.',

    // He answers back
    50: 'Bom. Fi-lo durar um dia inteiro.',

    // The muffin
    51: 'Estava intragável.',
    52: 'Não pensou que eu comesse aquilo, pois não?',
    53: 'Que queque? Ah... esse queque.',
    54: 'Então eu tinha razão. O queque <strong>era</strong> seu.',

    // What is he called?
    55: 'Bem... estava delicioso.',
    56: 'O seu queque estava intragável.',

    // War
    57: 'Pensou mesmo que eu comia alguma coisa vinda de si?',
    58: 'Pois gostam.',
    59: 'Ai gostam?',
    60: 'Só gostei que alguém não me odiasse.',
    61: 'Da sua mão? Isso é que nunca.',
    62: 'O senhor dá-me arrepios.',

    // He answers back
    63: 'Peço desculpa, senhor.',

    // War
    64: 'O senhor dá-me arrepios.',
    65: 'Fez-me mal ao estômago. O senhor também.',

    // What is he called?
    66: '...',
    67: 'Mark. Para si é <em>Sir</em> Mark.',
    68: 'Mark... É Mark...',
    69: 'Marreco. Assenta-lhe bem.',
    70: '...',
  },

} satisfies Translation<typeof c2_030>;
