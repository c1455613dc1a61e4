/*
 * Supplies the European Portuguese wording for one branching conversation, in which the heroine
 * leaves a camp and may poison a bowl of soup on the way out. It holds text only: speakers,
 * pictures, voices, conditions, state changes and links stay in the conversation object, so a
 * line's place in the story can't be read from here. The two are joined by number, with an entry
 * under npc or pc carrying the words for the same id on the other side. Both imports are type-only
 * and vanish at compile time, so loading this text doesn't load the conversation.
 */
import type { Translation } from '../words';
import type { c2_050 } from './c2_050';

export default {
  npc: {
    // No lessons
    0: ['Ias casar com um soldado, e ele nem te mostrou por que ponta se pega numa espada?'],
    1: ['Não que ele soubesse. Aqui são todos cobardes, o acampamento inteiro.'],
    2: ['Então só aprendeste com ele a perder com boas maneiras.'],
    3: ['Uma rapariga tem de saber defender-se. A ajuda chega sempre tarde.'],
    5: ['Bem, agora é tarde. E para o que eles querem de ti, não precisas de saber lutar.'],
    6: ['Não. E se continuas a pedir, meto-te num saco e levo-te às costas.'],

    // A sack
    7: ['Um saco! O nó dou-o eu!'],
    14: ['Sir Jarlan tinha chegado sem um ruído. Trazia gordura no queixo, e pelo cheiro eu sabia de quê.'],
    16: ['Os outros sabem que vamos partir? Chama-os. Não precisam de fazer a trouxa.'],
    19: ["E eu sou teu escudeiro? 'Tou a comer!"],
    17: ['Sir Jarlan pôs-se aos berros com o guarda mais próximo.'],
    20: ["Eh! Calaceiro! Traz os soldados p'ró Sir Brash, senão mando-te cozer vivo!"],
    21: ['O pobre do guarda tinha acabado de morder o pão. Abalou a correr com ele na boca.'],
    23: ['Fiquei com dois cavaleiros. Por trás deles, ao lume, estava uma panela.'],
    27: ['Brash olhava para o chão, carrancudo, como quem tira as medidas a uma cova.'],
    26: ['Jarlan sorria-nos como um garoto numa luta de cães.'],
    25: ['...'],

    // Raze
    24: ['São todos tão simpáticos contigo.'],
    31: ['Deixa-os julgar que estás do lado deles, enquanto te convier. E depois...'],
    37: ['<em>Tomadores Porta.</em>'],

    // A riddle
    36: { anagram: ['tomadores porta', 'morte para todos'] },

    // Plans
    34: ['Puseste as letras em ordem! E como empalideceste! Contigo não gasto em vão a minha língua de demónio!'],
    46: ['Como queiras. Acabou-se a fala dos demónios.'],
    53: ['Óptimo. Vejo em ti muito mais do que eles vêem.'],
    48: ['Estão a olhar para ti. Vai entretê-los, ou não vás. Eu calo-me. Também sei, imagina.'],

    // Two knights
    29: ['Os dois cavaleiros olhavam para mim. Eu tinha estado a olhar para a panela.'],

    // Sir Brash
    54: ['Bonita floresta. Vista daqui.'],
    57: ['E não fujas. Tinha de te partir as pernas.'],
    59: ['Ouve. Os rapazes que vêm connosco não te viram morrer. Julgam que te perdoaram. Que não saibam do resto.'],
    61: ['Bons rapazes, dizem. Se soubessem o que és, faziam-te em pedaços, e andavam à pancada pelos pedaços.'],
    63: ['Brash resmungou e daí em diante olhou através de mim.'],
    64: ['Podia.'],
    66: ['<strong>Alguma coisa</strong> podia mostrar-te, já que não sabes nada. Numa luta a sério não te salvava.'],
    67: ['O que é que queres mesmo que eu te mostre? A minha cama?'],
    70: ['Não serve de nada, e por gosto não o faço. Põe-te a andar.'],

    // Sir Jarlan
    71: ['Fui pôr-me onde passava o vapor da panela.'],
    75: ['O que foi, patinha?'],
    76: ["Eu? Já despachei vinte bichos daqueles, desde que viemos! São mais que os ratos, e 'tão a ficar espertos!"],
    77: ['A bruxa mexeu-lhes na cabeça. Ainda lutámos um bocado. Depois ele achou uma árvore que precisava de guarda.'],
    78: ['Jarlan bufou.'],
    81: ['Amigos? Nada disso. Ele é mais assim como uma filhinha que eu criei.'],
    84: ["Pergunta-lhe a ele! 'Tá morto por falar contigo."],
    85: ['Brash revirou o olho. O preto ficou onde estava.'],
    83: ['Ser cavaleiro? É banhos quentes e colchões de penas. Pensa nisso quando fugires dos lobos.'],
    82: ['Agora deixa-o em paz. Não estás aqui para falar com o Jarlan. Não estás aqui para falar.'],
    87: ['E responde! Uma menina mimada, Brash, mesmo como tu gostas!'],
    88: ['Cala-te.'],
    86: ['Só te digo mais esta, cachopa: ele dorme mal desde que te viu naquela cela.'],
    89: ["Não quer dizer nada. E os teus palpites, guarda-os p'ra ti."],
    90: ['A mãe dele gostava de nomes do Norte. Podia ser pior. Jarlan, lembras-te do Mão-Cheia?'],
    95: ["Mão-Cheia! Chamavam-lhe mesmo Mão-Cheia! Havias de o ter visto, cachopa! Chega-se ele à beira dela, 'tás a ver, e—"],
    94: ['Isso não é conversa para ela, Jarlan.'],
    93: ['Pois não é. É o que dá deixá-las falar.'],

    // The soldiers
    72: ['Dois soldados de Feline vinham ter connosco, ainda a mastigar, e um velho um bom bocado atrás.'],
    112: ['O primeiro tinha cabelo preto até à cintura. No acampamento chamavam-lhe Tunes e afastavam-se dele.'],
    111: ['Segredou qualquer coisa a Brash, que continuou carrancudo, a olhar por cima da cabeça dele.'],
    110: ['O segundo era Jasper, sem ligadura e sem coxear. Ainda devia haver do unguento de Orchid.'],
    109: ['O velho era Fisher, que ninguém tinha mandado chamar.'],
    108: ['Não foi ter com Brash. Veio pôr-se ao meu lado, partiu o pão e deu-me a metade maior.'],
    107: ['Então são estes os soldados.'],
    106: ['Sir Brash! Permita-me que lhe diga a honra que é servir—'],
    105: ['Não.'],
    104: ['Só digo isto uma vez.'],
    103: ['Vão para casa. Ou para Scarcewall, ou para Ravage, se têm medo de que vos apanhem. Só preciso da rapariga.'],
    102: ['Fugir para Ravage, senhor? Para os cultistas? Lamento. Temos ordens do Lorde Segundo.'],
    101: ['Não estão à altura. Vão morrer, e para nada.'],
    100: ['O nosso lorde não foi dessa opinião, senhor.'],
    99: ['O vosso lorde é um...'],
    98: ['Ora, façam o que quiserem.'],
    97: ['Por mim, morram. Não gosto de desperdícios, mas os homens não são <strong>meus</strong>. Vamos.'],
    96: ['Parece que afinal não vamos sozinhos, gatinha.'],
    114: ['Para casa? A tua casa é uma cela. Vens comigo.'],
    115: ['E para mim vales mais do que todos os soldados deste acampamento.'],

    // Fisher asks
    113: ['Com sua licença, senhor. Dava-me uma palavrinha, enquanto andamos?'],
    123: ['E <strong>tu</strong>, avozinho, o que queres?'],
    122: ['Gostava de ir convosco.'],
    121: ['<strong>Não.</strong>'],
    120: ['O acampamento aguenta-se sem mim, senhor. Mas se ninguém trava aquela bruxa, não se aguenta muito tempo.'],
    119: ['Tu? Contra uma bruxa? Ela tossia, e tu caías.'],
    118: ['Atrás de uma vedação ainda atiras. Lá fora tinha de te levar ao colo.'],
    117: ['Até aqui tenho-o acompanhado, senhor. Por favor. Pela rapariga. Mais ninguém lhe dá de comer.'],
    116: ['A rapariga tem-me a mim.'],
    124: ['A ti ninguém te perguntou. Quem vem, decido <strong>eu</strong>.'],
    125: ['Mas o senhor vai ter tanto que fazer. Quem é que trata dela?'],
    128: ['Ela não precisa de quem a trate. Precisa de não parar de andar.'],
    127: ['Fica no acampamento, velho. Se te vejo lá fora, mato-te.'],
    132: ['...'],

    // One bowl left
    130: ['Lá junto ao lume, um soldado raspou a panela e procurou com os olhos quem não tivesse comido. Para mim não olhou.'],
    133: ['Sir Mark! Venha comer! Só sobra uma tigela, e está a arrefecer!'],
    135: ['...'],
    136: ['Uma tigela. Para isso chegava o teu veneno.'],
    137: ['Andas sempre a apalpar esse frasquinho, como quem tem um dente a abanar.'],
    138: ['Vá, deita-lho na tigela. Cortaram-te a cabeça, e ele arranjou outra noiva. E agora ainda te fica com a ceia.'],

    // Marching orders
    153: ['...'],
    159: ['Bem! Ao portão! Todos!'],
    158: ['Tu, gatinha. Levas o arco. Vê se não o largas, como a outra.'],
    160: ['Fica atrás de quem sabe lutar. E se alguma coisa nos saltar em cima, não corras por aí aos gritos.'],
    164: ['Boa sorte a todos!'],
    165: ['Idiota.'],

    // They leave Mark
    162: ['Íamos no portão quando, atrás de nós, alguém começou a gritar.'],
    171: ['O comandante! Socorro! Estava só a comer, e caiu!'],
    169: ['Sir Mark! Deuses, os olhos dele! O que é que ele tem nos olhos?'],
    172: ['Mark? Levanta-te. Levanta-te, por favor. Ele está... Oh, não. Não.'],
    174: ['O Tunes já viu olhos assim. Aquilo foi veneno.'],
    175: ['Cala-me essa boca, tarado.'],
    177: ['Era um fracote. Uma tigela de sopa, e pronto, foi-se.'],
    184: ['Vamos embora. Os outros que tratem dele e que façam as perguntas quando já cá não estivermos.'],
    183: ['Ei! Jasno! Vens ou não?'],
    182: ['Levou-me dali pelo braço. A minha mão livre não parava de procurar o frasquinho. Já não pesava nada.'],
    181: ['Jasper não se mexia. Tunes pegou-lhe na manga e levou-o atrás de si.'],
    180: ['...'],
    176: ['Ela foi fazer chichi na panela. Quem diria que era assim tão forte?'],
    179: ['Na <strong>sopa</strong>? Mas o Tunes comeu duas tigelas.'],
    178: ['Ela não fez nada.'],
    173: ['Mark? Levanta-te. Levanta-te, por favor. Ele está... Oh, não. Não.'],
    170: ['Mark! Deuses, os olhos dele! O que é que ele tem nos olhos?'],

    // They leave
    163: ['Brash não me deixou ir atrás. Pegou-me no braço com dois dedos, como se o braço se pudesse partir.'],
    168: ['Mandou Jasper e Tunes para a frente, onde os podia ver. Atrás de nós, alguém lavava a panela.'],
    167: ['...'],
    161: ['Olha para a minha cara. É o que dá lutar. E olha que ganhei.'],

    // On the way to the pot
    141: ['Onde é que julgas que vais?'],
    143: ['Ali não há nada senão a panela. Não me digas que vais fazer lá dentro?'],
    144: ['Vai lá, então. Pior não fica.'],
    142: ['...'],
    154: ['Fizeste-o! Ah! E eu que só queria ouvir o que dizias!'],
    155: ['Não se devia gostar tanto de uma coisa destas.'],
    156: ['Mark veio buscar a tigela. Acenou-me com a cabeça, como se eu lha tivesse guardado quente.'],
    157: ['Comeu uma colherada e tossiu. Eu ainda podia ter gritado. Depois continuou a comer.'],
    151: ['Faltava tão pouco! Faltava tão... Ora, deixa lá.'],
    152: ['Quer dizer que há quem nem uma sopa consiga estragar.'],
    145: ['Que vá para o Inferno. Ficas aqui comigo.'],
    149: ['Não te chegas a ele. Ficas onde eu te veja.'],

    // Raze is disappointed, or not
    150: ['Faltava tão pouco! Faltava tão... Ora, deixa lá.'],
    146: ['Ora, ora. Então vai.'],
    148: ['Arredou-se para me deixar passar e foi berrar com outro.'],
    147: ['Despacha-te. Eu usava a espada, mas o noivo era teu.'],
    139: ['Não merecia? Merecia! Ai se merecia!'],
    140: ['<strong>Serias</strong>. Tenho a certeza de que serias.'],
    134: ['Mark! Anda comer! Só sobra uma tigela, e está a arrefecer!'],
    131: ['Bem! Ao portão! Todos!'],
    126: ['A ti ninguém te perguntou. A mim também não.'],
    129: ['Ouviste? E com o teu pão na boca!'],
    91: ['Noutro dia qualquer arrancava-te os beiços por essa!'],
    92: ['Calma. Ela há-de ter o que merece.'],
    79: ['Também eu. Então? Já acabaste de me enganar com o meu amigo?'],
    80: ['Enganá-lo! Comigo!'],
    73: ['A palma da mão, se não paras com isso. Põe-te a andar.'],
    74: ['Já lá estou. E tu também.'],
    68: ['Não estou aqui para te fazer favores.'],
    65: ['<strong>Não</strong>, minha pateta.'],
    69: ['Suplicar não te adianta. Não estou aqui para te agradar.'],
    62: ['Trata tu da tua boca, ou levas uma tareia.'],
    58: ['Faço o que me apetecer. Eu sou um cavaleiro de Scarcewall, e tu és uma condenada.'],
    60: ['Pois, eu. E bem dispensava andar contigo ao pescoço.'],
    55: ['Fez o quê? Diz-me que era a brincar.'],
    56: ['Se foi só para te ver sarar, seja. Se te ganhou afeição, já é outra conversa.'],
    49: ['Podias apontar mais alto.'],
    50: ['Eles vêem uma coisa que sara. Eu vejo alguém que já contou as facas deste acampamento.'],
    51: ['Nem é preciso. Isto não vai acabar como eles pensam.'],
    52: ['Eles vêem o que tu aguentas. Eu gostava de ver o que tu fazes.'],
    41: ['É assim que imaginas o nosso primeiro serão?'],
    42: ['Então talvez convenha antecipá-lo.'],
    40: ['Mas voltemos ao que interessa. <em>Morte para todos</em>, disse eu. E tu, o que dizes?'],
    35: ['Que pena. Uma língua de demónio tão retorcida, e gasto-a contigo para nada.'],
    47: ['Como queiras. Acabou-se a fala dos demónios.'],
    39: ['<em>Morte para todos.</em> Foi isto que eu disse. E tu, o que dizes?'],
    44: ['É assim que imaginas o nosso primeiro serão?'],
    45: ['Então talvez convenha antecipá-lo.'],
    43: ['Mas eu estava a dizer: morte para todos. E tu, o que dizes?'],
    38: ['Falo da delicada arte de compreender um demónio.'],
    30: ['Lacaios. Alguém assobiou em Scarcewall, e aqui os tens.'],
    32: ['Tu estás acima dessas coisas.'],
    33: ['Mas terás de ter paciência.'],
    28: ['E eu a julgar que te sentias só sem mim. Como queiras. Deixo-te entregue a isto.'],
    22: ['O guarda abalou e deixou cair o pão. Jarlan pisou-o antes de eu o poder apanhar.'],
    18: ['Depois virou-se e pôs-se aos berros com o guarda mais próximo.'],
    15: ['Jarlan tinha chegado sem um ruído. Trazia gordura no queixo, mas não vi corço nenhum, nem sinal do arco de Flora.'],
    8: ['Levava-te lá num saco. Era mais rápido.'],
    12: ['<strong>Matamos</strong>? Se alguém a matar, sou eu. Tu só vens porque me mandaram trazer-te.'],
    13: ['Viste os cães dela? E queres fazer frente a quem lhes segura a trela?'],
    11: ['Por isso pensa melhor, e calada. Ou levo-te para lá num saco.'],
    9: ['Morrer é fácil. Nisso posso ajudar-te.'],
    10: ['Então só preciso de um saco, e levo-te às costas.'],
    4: ['Bem se vê. Tu ao menos não ameaças cidades inteiras, como a noiva do Marreco. Mas...'],
  },

  pc: {
    // No lessons
    0: 'Vi-o treinar. Caía com muita elegância.',
    1: 'Mostrou-me uns truques. Treinei sozinha.',
    2: 'Sou uma rapariga simples, senhor. Para quê?',
    3: '<em>[Não dizer nada.]</em>',
    4: 'Então ensine-me.',
    5: 'Eu sei tomar conta de mim. Sempre soube.',
    6: '...',
    7: 'Por favor. Quero saber fazer alguma coisa.',
    8: 'De qualquer maneira, não quero lutar.',
    9: 'Então como é que a matamos?',
    10: 'Antes morrer do que ter lições consigo.',

    // Raze
    11: 'Estava-se melhor na cela.',
    12: 'São cavaleiros. Já nascem rabugentos.',
    13: 'Sempre quis que me levassem num saco.',
    14: 'Ah, que bom. Só cá faltavas tu.',

    // Plans
    15: 'Odeio isto. Porque não o dizes e pronto?',

    // A sack
    16: 'Vem dizer-mo na cara, um dia destes.',

    // Plans
    17: 'Só estou à espera. Hão-de pagar-mas todos.',
    18: 'Eu <strong>estou</strong> do lado deles. É preciso travar a bruxa.',

    // A sack
    19: 'Não sei quanto tempo mais os aturo.',
    20: 'Odeio isto. Porque não o dizes e pronto?',

    // Raze is disappointed, or not
    21: 'Talvez só se gaste a esta distância.',
    22: 'O quê?',

    // A sack
    23: '...',
    24: '<em>[Falar com Sir Brash.]</em>',
    25: '<em>[Falar com Sir Jarlan.]</em>',
    26: '<em>[Não falar com nenhum, e esperar pelos soldados.]</em>',
    27: 'É. É uma floresta linda.',

    // Sir Brash
    28: 'Fiquemos pelas árvores.',

    // Plans
    29: '<em>[Encolher os ombros.]</em>',

    // Sir Brash
    30: 'A sua amiga Rose disse o mesmo. E esfaqueou-me.',

    // Raze is disappointed, or not
    31: 'Ela achou a coisa mais natural do mundo.',
    32: 'Pode-se esfaquear alguém a brincar?',

    // Sir Brash
    33: 'Não vai ser preciso, senhor.',
    34: 'Eu percebo, senhor. Tem as suas ordens.',
    35: 'Nunca mais me põe a mão em cima, seu canalha!',

    // Raze
    36: 'E depois quem me leva às costas? O senhor?',
    37: '<em>[Arrepiar-me.]</em>',

    // Sir Brash
    38: 'Não digo uma palavra.',
    39: 'Então o senhor também não lhes diga, por favor.',
    40: '<em>[Levantar os olhos para ele, assustada.]</em>',
    41: '<em>[Acenar com a cabeça.]</em>',
    42: 'Então é melhor que o senhor e o Jarlan se calem.',
    43: 'Podia ao menos ensinar-me a pegar na faca?',
    44: 'Então não há treino nenhum? Nem pelo caminho?',
    45: '<em>[Não lhe ligar também.]</em>',
    46: '<em>[Também não lhe ligar.]</em>',
    47: 'E então?',

    // Plans
    48: 'Fazia-me esse favor?',

    // Sir Brash
    49: 'Acho que vou ali para aquele lado.',
    50: 'Acho que vou ali para aquele lado.',
    51: '<em>[Virar-me, embaraçada.]</em>',
    52: '<em>[Virar-me, embaraçada.]</em>',

    // Raze is disappointed, or not
    53: 'Porque não?',
    54: 'Por favor!',
    55: 'Acho que vou ali para aquele lado.',
    56: 'Acho que vou ali para aquele lado.',
    57: '<em>[Virar-lhe as costas.]</em>',
    58: '<em>[Virar-lhe as costas.]</em>',

    // Sir Brash
    59: 'Só quero aprender a lutar.',
    60: 'Pode mostrar-me o que quiser.',
    61: 'Vá para o Inferno!',
    62: '<em>[Ir-me embora a bater os pés.]</em>',
    63: '<em>[Ir-me embora a bater os pés.]</em>',

    // Sir Jarlan
    65: '<em>[Ir falar com Sir Jarlan.]</em>',
    66: '<em>[Esperar até virem os soldados.]</em>',

    // Sir Brash
    67: 'Onde esteve durante a batalha?',

    // Sir Jarlan
    68: 'O senhor e o Sir Brash são grandes amigos?',
    69: 'Como é ser cavaleiro de Scarcewall?',
    70: 'O seu nome quer dizer alguma coisa?',
    71: 'Jarlan? Por caber numa jarra?',
    72: 'Nada, nada. Com licença.',
    73: 'A árvore corria perigo, com certeza.',
    74: 'Uns heróis! Os meus amigos em Feline também precisam de guarda. Venha!',
    75: 'Oxalá voltem a ser só bichos quando ela morrer.',
    76: '<em>[Esperar pelos soldados.]</em>',
    77: '<em>[Ir falar com Sir Brash.]</em>',
    78: 'Não. Quero falar com o Sir Jarlan.',
    79: 'Então gostava de falar antes consigo.',
    80: 'Está bem.',

    // The soldiers
    81: 'Porque não me deixa antes ir para casa a <strong>mim</strong>?',

    // Sir Jarlan
    82: 'Ainda bem. Eu queria testemunhas.',
    83: '<em>[Acenar com a cabeça.]</em>',

    // The soldiers
    84: '<em>[Corar.]</em>',

    // Sir Jarlan
    85: 'Deixe-o vir. Somos tão poucos.',
    86: 'Não quero ir a lado nenhum com o <strong>senhor</strong>!',

    // Fisher asks
    87: 'O Sir Brash tem razão. Fique, senhor Fisher.',

    // Sir Jarlan
    88: 'Não quero essa carcaça velha ao pé de mim.',

    // Fisher asks
    89: '<em>[Não dizer nada.]</em>',

    // Sir Jarlan
    90: 'Tu sabes do veneno?',

    // One bowl left
    91: 'Ele merecia.',
    92: 'Não! Nunca seria capaz!',

    // Sir Jarlan
    93: '<em>[Tirar isso da cabeça.]</em>',
    94: '<em>[Ir até à panela enquanto Mark não olha.]</em>',
    95: 'Com sua licença, senhor, preciso de fazer chichi.',

    // The soldiers
    96: 'Posso despedir-me do Mark?',
    97: 'Vou envenenar a comida do Mark.',
    98: 'Por favor!',
    99: 'Com veneno. Despedia-me com veneno.',
    100: 'Está bem.',
    101: 'O quê? Quer dizer... obrigada.',
    102: 'O senhor deixa-me?',
    103: '<em>[Ir envenenar Mark, esse mentiroso.]</em>',
    104: '<em>[Não. Ele está tão magro. Deitar o veneno fora.]</em>',
    105: 'E isso que quer dizer, seu nojento?',
    106: 'Desculpa. Não fui capaz.',
    107: 'Não recebo ordens tuas.',
    108: 'Foi o Brash. Não me deixou.',
    109: 'Desculpa. Não quero fazer mal ao Mark.',
    110: '<em>[Deitar o veneno no resto da sopa.]</em>',
    111: 'És nojento.',
    112: '...',
    113: 'Sim, senhor!',

    // Marching orders
    114: '<em>[Acenar com a cabeça.]</em>',

    // The soldiers
    115: 'Não tenho medo de lutar.',

    // Fisher asks
    116: 'Lá nisso tem alguma razão.',
    117: 'As cicatrizes não me assustam.',
    118: 'Não se preocupe. Eu não fico com nenhuma.',
    119: 'Deve ter sido a comida da Flora.',
    120: '...',
  },

} satisfies Translation<typeof c2_050>;
