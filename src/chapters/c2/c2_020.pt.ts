import type { Translation } from '../words';
import type { c2_020 } from './c2_020';

export default {
  npc: {
    // A battle
    0: ['Para lá das tendas havia gente aos gritos, e bichos também. Então uma batalha era aquilo.'],
    1: ['Rose voltou para o meio das árvores, mas não para longe. A capa dela era branca, e eu via-a ali parada, a vigiar-me.'],

    // Looking around
    3: ['Havia ali uma dúzia de tendas, encharcadas e cheias de remendos.'],
    10: ['A dois homens por tenda, dava umas duas dúzias de soldados.'],
    9: ['Estavam todas abertas. Numa das mantas tinha ficado uma carta, parada a meio de uma palavra.'],

    // What now?
    8: ['Os gritos vinham do lado norte, e não paravam.'],

    // Jasper
    11: ['Agachei-me atrás de um barril, à escuta. Alguém veio a coxear por entre as tendas, e eu conhecia-o.'],
    12: ['Era Jasper, o melhor amigo de Mark. Já estava ali quando Orchid morreu, e por isso tinha faltado à minha morte.'],
    19: ['Bright! Então sempre te perdoaram! Eu não vou a fugir, vou só buscar unguento.'],
    18: ['Tinha uma perna das calças rasgada e o cachecol atado à volta, e o sangue passava.'],

    // A remark in her head
    21: ['Olha para ele. Perdeu com um cão, e agora vem contar-te.'],

    // His leg
    23: ['Aquilo era trabalho para Orchid. Ela já o teria sentado numa cadeira, com o gato ao colo.'],

    // How it stands
    30: ['Estamos a ganhar. Fica longe da barricada até aquilo acabar, e depois vai ter com o Mark. Está à tua espera.'],
    42: ['Há uma coisa que devias saber antes de falares com o Mark.'],

    // Flora and Mark
    38: ['Ele está noivo outra vez. Foi enquanto estiveste na... enquanto estiveste fora. É a Flora.'],
    43: ['As pessoas respeitam-na, acho eu. O pai dela era alguém. O Mark gosta disso.'],
    44: ['Olhou para mim, e depois para a tenda mais próxima, como se ela o tivesse chamado.'],
    48: ['Bem... tenho de ir.'],
    47: ['...'],

    // Fisher
    56: ['Flora. Tinha sido eu a apresentá-los. Fui andando sem olhar, e esbarrei num velho que calçava as botas.'],
    55: ['Era magro e grisalho, e o arco era mais alto do que ele. Tinha a cabeça virada para o barulho.'],
    54: ['E ninguém me acordou! Há uma batalha, e deixam o cão velho a dormir!'],
    53: ['Viu que eu não tinha arco, e trouxe-me o de reserva. Peguei nele como tinha visto Flora pegar no dela.'],
    52: ['Do lado norte fez-se silêncio, e depois alguém deu vivas. As feras estavam mortas.'],
    51: ['Pronto, já está, e foi sem nós. Chamam-me Fisher, filha.'],
    50: ['És tu que vais na tal missão secreta, não és?'],
    57: ['Então és tu. Não gosto disto, filha. Mas o diabo nunca é tão feio como o pintam.'],
    58: ['Se alguém aqui te der chatices, vens ter comigo.'],
    67: ['É só fazer as contas, filha: duas raparigas, duas dúzias de homens. Eu sei contar, e eles também.'],
    68: ['Há aqui rapazes que são uns bodes. Diz-lhes bom dia e não pares de andar.'],

    // Goats
    66: ['O que é um bode?'],
    71: ['Dentro da minha cabeça alguém riu até me zunirem os ouvidos.'],
    72: ['Obrigado! Nunca mais olho para um soldado da mesma maneira.'],
    70: ['...'],
    69: ['Despedi-me de Fisher e fui ver onde tinha sido a luta.'],

    // The barricade
    77: ['Agora tinha um arco, e já não havia a que atirar.'],
    79: ['A barricada era de carroças e portas. À frente jaziam worgs do tamanho de vitelos, e atrás, homens debaixo de mantas.'],
    86: ['Do lado nascente, dois guardas tapavam uma abertura nas rochas. Para lá deles, a floresta era dos worgs.'],
    85: ['Um rapaz arrastava flechas, dois caixotes de cada vez. Era Pebble. Olhou para o meu pescoço, e depois para o chão.'],
    84: ['E no meio de tudo estava Mark, de armadura, a dizer a toda a gente onde pôr as coisas.'],
    83: ['Depois viu-me.'],

    // Mark
    82: ['A armadura estava polida. Ele estava por barbear, e mais magro.'],
    80: ['Bright! O que eu te disse na prisão... Havia gente a ouvir. Os daqui não estavam na praça. Julgam que te perdoaram.'],
    88: ['Sou o único cavaleiro de Feline, sabias? Devo-to a ti. A ti e à Orchid.'],
    87: ['E depois mataste-a. É o que diz a sentença. Tive de aprender a acreditar nisso.'],

    // At the front
    90: ['Mediu-me de alto a baixo, como quem olha para uma vedação que vai ter de aguentar.'],
    94: ['Não te queria na frente de combate, com mortos por todo o lado. Mas tu já viste pior.'],

    // How Orchid died
    96: ['Li a sentença, Bright. Vá, conta lá.'],
    101: ['Um demónio! Sabes quantos já prendi que me juravam que tinha sido um demónio?'],
    102: ['E nem uma palavra disso aos meus homens, por favor. Eles têm de dormir aqui.'],
    100: ['Disseste-lhe a verdade? Na cara? Não admira que te cortem a cabeça.'],
    99: ['Está <strong>assente</strong>, Bright. Foste tu. Já toda a gente se habituou.'],
    103: ['Não contes com isso. O julgamento ainda não começou, e já nos disseram como acaba.'],
    109: ['Contas-lhe a <em>ele</em>? De todos os homens de dois mundos, vais contar <strong>àquilo</strong>?'],
    110: ['É uma bela peça. É da Orchid? Mas um demónio num colar! Não sejas tonta, Bright.'],
    108: ['Tonta! Foi ele que o disse! Retiro metade do que penso dele.'],
    107: ['E olha que de mim não te livras. Vou contigo para todo o lado, com opiniões e tudo.'],
    106: ['E ainda me contenho, porque gosto de ti. Imagina se não gostasse.'],
    105: ['Chega, Bright. Esta noite tenho outra vez de escrever às mães. Nunca sei como se começa.'],

    // Rivera
    98: ['Se queres limpar o teu nome, ajuda-nos a acabar com esta guerra.'],
    112: ['Não são só as feras. Há alguém por trás delas.'],
    116: ['A enviada não te disse? É uma bruxa. Chama-se Rivera, e todos os worgs desta floresta lhe obedecem.'],
    115: ['Dantes vivia em Scarcewall, com a bruxa velha, a Alonda. Quando a Alonda morreu, foi para uma ruína na floresta.'],
    114: ['A Orchid alguma vez te falou dela?'],
    113: ['Alonda! As mães metiam-nos medo com ela. E Ari, a do capuz, servia uma bruxa. Orchid nunca me disse qual.'],
    117: ['Dizem que é por isso que se esconde. Nunca se recompôs da morte da Alonda.'],
    118: ['Aqui nunca ninguém a viu. Os que a viram já cá não estão.'],
    121: ['Agora quer Feline, e nem sabemos porquê.'],
    120: ['Os worgs dela vêm todas as noites, e agora também de dia. Não aguentamos muito mais. A bruxa tem de morrer.'],
    119: ['E é para isso que precisamos de ti.'],

    // The plan
    124: ['És só a reserva. Se correr tudo bem, nem precisas de fazer nada.'],
    125: ['À frente vão dois dos meus melhores homens, e vai um cavaleiro convosco.'],
    123: ['Os meus homens não podem saber: se ela te matar, levantas-te outra vez, por trás dela. Com isso a bruxa não conta.'],

    // Which knight?
    122: ['Se ela te matar! Que belo plano! Só funciona se tu morreres.'],
    126: ['Um cavaleiro. Mark tinha dito essa parte muito depressa.'],
    127: ['Muita graça. Não é dos nossos.'],
    128: ['É um cavaleiro de Scarcewall.'],
    132: ['Os cavaleiros de Scarcewall são disciplinados, digam o que disserem. Se têm ordens, cumprem-nas.'],
    133: ['E o Lorde Mace preza esta aliança. Os cavaleiros dele vão portar-se bem.'],

    // Sir Brash
    137: ['É melhor ires já ter com ele. Chama-se Sir Brash.'],
    138: ['Não há que enganar. Muito alto, louro, manto branco. Tem a cara cheia de cicatrizes.'],
    136: ['E manda-o vir cá. Antes de partirem, quero falar com ele.'],
    135: ['Também anda por aí um Sir Jarlan. Onde está um, está o outro.'],
    134: ['Procurou-os com os olhos, nas carroças, nas rochas, nas tendas. Depois desistiu.'],

    // Mark is afraid for her
    139: ['Bright... Eu sei que não podes morrer. Tenho medo por ti na mesma.'],
    140: ['Não tenho esse direito, eu sei. Mas dantes levava-te a casa pelo caminho mais comprido. Lembras-te?'],
    141: ['Por mim, dizia-te agora: foge, que eu olho para o lado. Mas atrás destas carroças está Feline inteira.'],

    // Looking for a knight
    143: ['Mark abriu a boca, e chamaram-no para contar os mortos. Não esperei. Fui à procura do cavaleiro.'],
    144: ['Era então Sir Brash quem nos ia comandar. Já sabia como o achar. Vontade é que não tinha.'],
    146: ['Nunca tinha procurado um cavaleiro. Julgava que davam mais nas vistas.'],
    148: ['Na barricada arrancavam as flechas aos worgs e limpavam-nas. Para essa noite faziam falta todas.'],
    149: ['Ali andavam todos de verde e bronze, até onde a lama deixava ver.'],
    147: ['Manto branco, nenhum.'],
    151: ['Recrutas desancavam os homens de palha com paus. Um deles tinha um tacho por capacete.'],
    152: ['Scarcewall tinha sempre sete cavaleiros, e diziam que eram os melhores do Sul.'],
    150: ['Dois desses sete andavam por ali, e ninguém tinha ensinado aqueles rapazes a pegar num pau.'],
    153: ['À volta da panela estavam os que tinham lutado, de tigela estendida.'],
    154: ['Fisher também lá estava. Cortava a carne ao homem do lado, que só tinha uma mão para comer.'],
    156: ['Fisher pousou a tigela e correu o acampamento com os olhos, tenda a tenda.'],
    157: ['Não. E eu distingo um corvo de uma gralha a duzentos passos.'],
    155: ['Toma atenção aos mantos brancos, filha. E quando vires um, dá a volta.'],

    // Mark again
    158: ['Estou a meio da conta, Bright. Há mais alguma coisa?'],
    159: ['Mark virou costas e recomeçou a contar os mortos.'],
    160: ['Esteve aqui com o Jarlan, antes da batalha. Na luta não vi nem um nem outro.'],
    161: ['Disse-o baixo, para os soldados não ouvirem.'],
    162: ['Agora não. Nem sei dela. Esta manhã ainda estava na barricada.'],
    163: ['Mark abanou a cabeça.'],
    164: ['Apanha-o com o Sir Brash. Lamento, Bright.'],
    145: ['Sir Brash ia levar-nos até lá. Quem nos trazia de volta, ninguém tinha dito.'],
    142: ['Deuses, Bright. Pareces um demónio. Dantes, quando falavas assim, era a brincar.'],
    131: ['Não gostava de ter um daqueles atrás de mim às escuras. Mas não. Não, vai correr bem.'],
    129: ['Ri-te, ri-te. Nem sequer é dos nossos.'],
    130: ['É um dos dois de Scarcewall. O lorde deles fez questão.'],
    111: ['Sim, ajudar-nos. Mandar-te buscar não foi ideia minha. Eu era contra.'],
    104: ['Pois acreditava. Não imaginas o que me custou desabituar-me.'],
    97: ['Como queiras. Nunca soubeste mentir.'],
    95: ['A Orchid, para começar. E todos os que precisavam do xarope dela.'],
    89: ['Sete. Sempre sete. É assim que lá mantêm a ordem. Aqui sou eu.'],
    81: ['Então soltaram-te. Os meus homens não estavam na praça, julgam que te perdoaram. Aqui já te posso conhecer outra vez.'],
    92: ['Olha para isto! Comando um posto avançado, e nem patente tenho. E devo-to a ti.'],
    91: ['Só te pedi que falasses com a Orchid! Sem a carta dela não sou ninguém. E mais ninguém quis este posto.'],
    93: ['Deixa lá a carta. A Orchid dava-vos de comer a todos, Bright! Há noites em que sei que não foste tu. Noutras, não sei.'],
    78: ['Já ninguém gritava. Era essa a parte da batalha por que eu esperava.'],
    73: ['Faz-se uma pergunta educada, e ela bufa como um ganso! Gansos conheço eu.'],
    74: ['...'],
    75: ['Hei-de descobrir o que é. E nessa altura pagas-mas.'],
    76: ['...'],
    59: ['Ah, ainda bem. Ainda bem.'],
    60: ['Dizem que mandam uma rapariga, novinha. Tenho andado a semana toda ralado com ela.'],
    61: ['Não, não. Não faças caso de mim.'],
    62: ['Com a minha idade, e ainda me meto onde não sou chamado.'],
    63: ['Deixei-o às voltas com a outra bota e fui ver onde tinha sido a luta.'],
    64: ['Eu sei, filha. É só que me ralo.'],
    65: ['Uma rapariga como tu devia andar às amoras. E metem-te numa guerra.'],
    45: ['Não. Não esperou lá muito.'],
    46: ['Não tens de quê. Quer dizer... Adeus, Bright.'],
    49: ['Corou, olhou para a perna e foi-se embora a coxear.'],
    34: ['De manhã chegávamos. Um batedor morreu. Há três feridos. Bem, quatro.'],
    35: ['Olhou por cima de um ombro, depois do outro, e baixou a voz.'],
    33: ['E há dois homens de Scarcewall. São uns temerários. Mas numa luta é bom tê-los do nosso lado.'],
    36: ['Jasper endireitou a gola. Depois endireitou-a outra vez.'],
    37: ['Quando o vi pela última vez, estava óptimo. Estava aos gritos.'],
    41: ['Um traidor? Já gosto dele.'],
    39: ['Não. Não, claro que não. Faz como quiseres.'],
    40: ['Só queria dizer-te uma coisa antes. É sobre o Mark.'],
    27: ['Deves estar a confundir-me. Sou o Jasper. Uma vez levei-te o cesto.'],
    28: ['Ah. Era mesmo comigo.'],
    31: ['Tu? Contra aquilo? E o que fazias, ralhavas com eles?'],
    32: ['É muito bonito da tua parte! Mas acho que eles dão conta do recado. A sério.'],
    29: ['Por aí? Mas é aí que estão os worgs! Não vais lutar com <strong>worgs</strong>, pois não?'],
    22: ['Um cão só, contra dez de mim? Esse cão quero eu conhecer.'],
    25: ['Então trata disso. Tens uma faca, e ele não pode fugir.'],
    26: ['Eu ainda tinha a faca na mão. Meti-a no cinto, e demorei mais do que era preciso.'],
    24: ['Jasper esperava que eu dissesse alguma coisa, com uma mão na perna.'],
    14: ['Achei uma lança sem ponta e umas espadas que a chuva tinha achado primeiro.'],
    15: ['A faca de Rose era melhor do que tudo aquilo. Mas eu queria uma coisa mais comprida entre mim e aquele barulho.'],
    13: ['Ainda andava à procura quando alguém veio a coxear por entre as tendas. Conhecia-o.'],
    16: ['Corri, de faca na mão. Junto ao lume alguém veio a coxear ao meu encontro, e eu conhecia-o.'],
    17: ['Bright! Então sempre te perdoaram! Eu não vou a fugir, vou só buscar unguento.'],
    20: ['Era Jasper, o melhor amigo de Mark. Já estava ali quando Orchid morreu, e por isso tinha faltado à minha morte.'],
    4: ['Havia colheres, botas e espadas de pau pelo chão, tal como tinham ficado ao toque de alarme.'],
    5: ['À entrada havia homens de palha para os recrutas lhes baterem. Alguém lhes tinha pintado caras, todas preocupadas.'],
    6: ['Deste lado o acampamento tinha um penhasco, umas rochas e uma fila de estacas ainda com a casca.'],
    7: ['Por cima do lume pendia uma panela, com a colher espetada. Quem a mexia tinha largado tudo para ir lutar.'],
  },

  pc: {
    // What now?
    0: '<em>[Ficar aqui até aquilo acabar.]</em>',

    // A battle
    1: '<em>[Procurar uma arma.]</em>',
    2: '<em>[Correr a ajudar.]</em>',

    // A remark in her head
    3: 'Cala-te, tu.',
    4: 'Cala-te, tu.',
    5: 'Ele vale dez como tu.',
    6: 'É amigo do Mark, não meu. Que sangre.',
    7: '...',

    // His leg
    8: 'Não te empato. Vai buscar o teu unguento.',

    // Looking around
    9: 'Conheço-te? Ah, o cãozinho do traidor.',
    10: 'Eu também devia ir lutar.',

    // His leg
    11: 'Eu também devia ir lutar.',

    // Jasper
    12: 'Sai da frente. Estás a pingar.',

    // Mark again
    13: 'Custou, mas chegaste lá.',
    14: 'Era, sim.',
    15: 'Esquece.',

    // How it stands
    16: '<em>[Acenar com a cabeça.]</em>',
    17: 'E vocês chegam para eles?',

    // Jasper
    18: 'O Mark está bem?',
    19: 'Estou morta por ver o traidor.',

    // How it stands
    20: 'Não me digas o que hei-de fazer.',

    // Jasper
    21: 'Temerários como?',

    // Mark again
    22: 'Boa companhia. Esses dois, e um traidor.',
    23: 'Deixa lá, então.',

    // Flora and Mark
    24: 'A Flora? Porquê ela?',
    25: 'Essa vaca! Não podia esperar?',
    26: 'Obrigada por me dizeres, Jasper.',
    27: 'Que lhes faça bom proveito.',
    28: 'É só isso? Então vai sangrar para outro lado.',

    // Fisher
    29: 'Sou. O que é ao certo, ninguém me disse.',
    30: 'Sou. E não fui eu que me ofereci.',
    31: 'Não. Não sou eu.',
    32: 'Meta-se na sua vida.',
    33: '<em>[Não lhe ligar.]</em>',

    // Mark again
    34: '<em>[Seguir caminho.]</em>',
    35: 'Desculpe. Tive um dia daqueles, e eu...',
    36: '<em>[Acenar com a cabeça.]</em>',
    37: '<em>[Mexer no arco, sem jeito.]</em>',

    // How it stands
    38: 'Pois. Sou só uma rapariga simples.',

    // Fisher
    39: 'Obrigada, senhor Fisher.',
    40: 'E se a chatice for eu?',
    41: 'Não preciso de quem me proteja.',
    42: 'Que chatices?',

    // Goats
    43: 'Tem cornos e barba, e come camisas.',

    // Flora and Mark
    44: 'Agora não!',

    // Goats
    45: 'És tu.',

    // Mark
    46: 'Nunca lhe fiz mal nenhum.',

    // Flora and Mark
    47: 'Um cavaleiro? Para Feline inteira?',
    48: 'Não vou discutir contigo. Quantos cavaleiros tem Scarcewall?',

    // Mark
    49: 'Não tens de quê, Sir Mark.',

    // Fisher
    50: 'Cuidado. Ainda te vêem a falar com uma assassina.',
    51: 'Querias ser importante. Isso dá trabalho.',
    52: 'Eu pedi-lhe, Mark. Ela disse que não.',
    53: 'Então vive com isso. A mim, nem viver me deixaram.',
    54: '...',
    55: 'Posso contar-te como a Orchid morreu.',

    // Flora and Mark
    56: 'Pior? O quê?',

    // At the front
    57: 'O que queres de mim, Mark?',

    // Fisher
    58: '...',

    // How Orchid died
    59: 'Estava grávida de um demonspawn. Morreu de parto.',
    60: 'Trazia um demónio na barriga. Ele matou-a.',
    61: 'Adorava demónios, e um deles matou-a.',
    62: 'Esquece.',
    63: 'Não! O Lorde Segundo prometeu-me um julgamento.',
    64: 'Dantes acreditavas em mim.',
    65: 'Juro! O demónio fala comigo, por este amuleto!',

    // Fisher
    66: 'Acredita, por favor! O demónio fala comigo, aqui!',

    // Rivera
    67: 'Como?',

    // Fisher
    68: 'Ajudar-vos? Vocês cortaram-me a cabeça.',

    // Goats
    69: 'Já ouvi falar da mestra dela.',
    70: 'Não. Nunca me falou de Rivera nenhuma.',

    // Rivera
    71: '<em>[Encolher os ombros.]</em>',

    // Goats
    72: 'Eu não sou uma assassina.',

    // Rivera
    73: 'E para isso precisam de uma presa esfomeada?',
    74: 'Então eu ajudo-vos.',

    // Which knight?
    75: 'Já detesto este plano.',
    76: 'Se isso afastar as feras de Feline, eu vou.',
    77: 'Então só tenho de morrer. Já tenho prática.',
    78: 'Que cavaleiro? O nosso lorde agora arma qualquer um?',

    // The barricade
    79: 'Que cavaleiro? O nosso lorde agora arma qualquer um?',

    // Which knight?
    80: 'Que cavaleiro? Deram o teu título a outro?',
    81: 'Que cavaleiro? Outro ficou com o teu título?',

    // The barricade
    82: 'É um dos amigos da Rose?',
    83: 'Essa do cavaleiro, Mark. Diz lá outra vez.',
    84: 'Ai, não. Esses ganham a vida a partir gente!',
    85: 'Espero que os teus homens me protejam dele.',
    86: 'É boa pessoa?',

    // Mark
    87: 'E tu confias nele?',
    88: 'Oxalá tenhas razão.',

    // Which knight?
    89: 'Farei por sobreviver ao teu aliado.',
    90: 'Está bem. Mas diz-lhe isso a <em>ele</em>.',
    91: '<em>[Acenar com a cabeça.]</em>',

    // Sir Brash
    92: 'Vou atrás dos berros.',
    93: '<em>[Acenar com a cabeça.]</em>',

    // At the front
    94: 'Desde quando?',

    // Mark is afraid for her
    95: 'Eu sei, Mark.',
    96: 'Então tu acreditas mais nisso do que eu.',
    97: 'Antes morresses <strong>tu</strong>.',

    // How Orchid died
    98: 'Pára. Agora não.',
    99: 'Tu tens uma noiva, Mark.',
    100: 'Eu volto, Mark. Volto sempre.',

    // Mark is afraid for her
    101: 'Então deixa-me acabar com isto.',

    // How Orchid died
    102: 'Eu também gosto de ti, sabes?',

    // Mark again
    103: 'Grrr!',
    104: 'Então maldito sejas.',

    // How Orchid died
    105: '<em>[Na barricada. Um cavaleiro quer-se à frente.]</em>',
    106: '<em>[Nos homens de palha. Talvez goste de público.]</em>',
    107: '<em>[Ao pé da panela. Um cavaleiro também come.]</em>',
    108: 'Viu o Sir Brash?',

    // Looking for a knight
    109: '<em>[Seguir caminho.]</em>',

    // How Orchid died
    110: '<em>[Na barricada. Um cavaleiro quer-se à frente.]</em>',

    // Looking for a knight
    111: '<em>[Nos homens de palha. Talvez goste de público.]</em>',
    112: '<em>[Ao pé da panela. Um cavaleiro também come.]</em>',

    // Rivera
    113: '<em>[Na floresta, onde só vai quem não tem juízo.]</em>',
    114: '<em>[Voltar atrás e falar com Mark.]</em>',
    115: 'És um idiota, Mark.',
    116: 'Onde está esse Sir Brash?',

    // Mark again
    117: 'Há. Chama-se Flora. Disso não falamos?',

    // Rivera
    118: 'Não. Estou só a apanhar ar fresco.',
  },

} satisfies Translation<typeof c2_020>;
