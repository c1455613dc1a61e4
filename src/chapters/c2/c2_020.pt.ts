/*
 * Holds the Portuguese wording of the army camp conversation, and nothing of how it runs. Lines
 * are found by number: `npc` gives narration and speech as arrays of strings, `pc` gives the
 * player's replies as plain strings. Which line follows which, the conditions, the counters,
 * pictures, music and voice clips stay in the `c2_020` definition, so a change to the route of the
 * story is made there. Both imports are types, erased on compiling, so loading this text doesn't
 * load the conversation through them. They serve the `satisfies` check at the end, which measures
 * the object against that definition without widening its type.
 */
import type { Translation } from '../words';
import type { c2_020 } from './c2_020';

/**
 * Keep a number when moving or rewording a line, since links name numbers: reply 0 leads to npc
 * 11, then 12, whatever order they're written in. JavaScript lists integer keys in ascending order
 * anyway. Npc 2 has no entry because its text is empty; it only starts the exploring. Equal
 * wordings aren't spare copies. Replies 3 and 4 read alike, but `RazDisrespect` at 1 or more shows
 * 3, which raises it again, and below 1 shows 4, which doesn't. Npc 12 and 20 are one sentence on
 * two routes, after waiting and after running, so reword such pairs together.
 */
export default {
  npc: {
    // A battle
    0: ['A guerra parecia uma matança do porco, e cheirava a guisado. Eu não comia desde a véspera.'],
    1: ['Rose tinha voltado para o meio das árvores, mas não para longe. Via-se-lhe a capa branca. Estava a ver se eu fugia.'],

    // Looking around
    3: ['As tendas estavam em filas, com as mantas atiradas para trás. Alguém tinha dormido ali.'],
    10: ['Cabiam lá duas dúzias de homens.'],
    9: ['Em cima de uma das mantas tinha ficado uma carta, parada a meio de uma palavra.'],

    // What now?
    8: ['Ao pé do lume havia uma tigela para cada homem, com o nome riscado. Nenhuma dizia Bright. Os gritos não paravam.'],

    // Jasper
    11: ['Fiquei ao pé da panela, a ouvir os gritos. Depois alguém veio a coxear por entre as tendas, e eu conhecia-o.'],
    12: ['Era Jasper, o melhor amigo de Mark. Tinham-no mandado para ali antes da morte de Orchid, e por isso faltou à minha.'],
    19: ['Bright! Perdoaram-te! A tua mãe deve estar tão... Eu não vou a fugir, já agora. Vou buscar unguento.'],
    18: ['Sobre a minha mãe não disse mais nada. Olhei-lhe para a perna. Tinha-a atado com o cachecol, e pingava.'],

    // A remark in her head
    21: ['Isto é um dos heróis? Tem um buraco na perna, e pede desculpa por ele!'],

    // His leg
    23: ['Orchid já o teria sentado, e já lhe teria tirado a bota. Eu até sabia a que frasco ela ia deitar a mão.'],

    // How it stands
    30: ['Estamos a ganhar, acho eu, só não vás para a barricada até aquilo sossegar, e depois fala com o Mark, que te espera.'],
    42: ['Espera, Bright. Há uma coisa que devias saber antes de falares com ele.'],

    // Flora and Mark
    38: ['Ele está noivo outra vez, foi enquanto estiveste na... enquanto estiveste fora, e é a Flora.'],
    43: ['O pai dela era alguém, na guarda. O Mark dá importância a isso. E ela é simpática.'],
    44: ['Ficou mais um momento, para o caso de eu precisar de alguém. O sangue escorria-lhe para dentro da bota.'],
    48: ['Bem, é melhor eu... Emagreceste, Bright, és só olhos.'],
    47: ['...'],

    // Fisher
    56: ['Tinha sido eu a apresentá-los. Depois lembrei-me de uma coisa. Eram todos de Feline. Algum podia levar a minha carta.'],
    55: ['O primeiro que encontrei foi um velho com uma bota só. Era magro e grisalho, e o arco era mais alto do que ele.'],
    54: ['E ninguém me acordou! Há quarenta anos que fico onde me põem, e hoje deixam dormir o cão velho!'],
    53: ['Viu que eu não tinha arco e trouxe-me o de reserva. Peguei nele como tinha visto Flora pegar no dela.'],
    52: ['Depois os gritos pararam. Alguém deu vivas, e outra pessoa continuava a chamar por um nome.'],
    51: ['Pronto, era o último, e foi sem nós. Chamam-me Fisher, filha.'],
    50: ['E tu deves ser a rapariga do tal recado secreto. Há dias que não se fala de outra coisa.'],
    57: ['A mim também ninguém me disse nada. Não gosto disto, mas de perto quase tudo parece mais pequeno.'],
    58: ['Se alguém neste acampamento te der chatices, vens ter comigo.'],
    67: ['Amanhã podem estar todos mortos, filha, e há rapazes que com isso se esquecem das maneiras.'],
    68: ['São quase todos bons rapazes. Mas há uns poucos que são uns bodes. Dás-lhes os bons-dias, e não paras de andar.'],

    // Goats
    66: ['O que é um bode?'],
    71: ['Dentro da minha cabeça alguém riu até me zunirem os ouvidos.'],
    72: ['Obrigado! Nunca mais olho para um soldado da mesma maneira.'],
    70: ['...'],
    69: ['Despedi-me de Fisher e fui até onde tinha sido o barulho. Mark havia de saber quem levava cartas para Feline.'],

    // The barricade
    77: ['Agora tinha um arco, e já não havia a que atirar.'],
    79: ['A barricada era de carroças e de portas da rua. Uma ainda tinha o batente. À frente jaziam worgs do tamanho de póneis.'],
    86: ['Do lado nascente, dois guardas tapavam uma abertura nas rochas. Para lá deles começava a floresta, e essa era dos worgs.'],
    85: ['Um rapaz arrastava flechas pelo sangue, dois caixotes de cada vez. Era Pebble. Olhou-me para o pescoço, e depois não.'],
    84: ['E no meio de tudo estava Mark, a dizer a homens com o dobro da idade dele o que levar, e para onde. Eles levavam.'],
    83: ['Então viu-me. Desta vez não havia ali parede com quem falar.'],

    // Mark
    82: ['A armadura estava polida. Ele estava por barbear e tinha emagrecido.'],
    80: ['Bright! Na prisão havia gente a ouvir. Os meus homens julgam-te perdoada. Quem viu tem ordens para julgar o mesmo.'],
    88: ['Agora sou cavaleiro, o único de Feline, e devo-o a ti e à Orchid.'],
    87: ['E depois apareceu morta. Já li a sentença tantas vezes, e de cada vez espero que acabe de outra maneira.'],

    // At the front
    90: ['Olhou para a armadura e para o arco, e mais do que tudo para a minha gola.'],
    94: ['Não te quero na frente, Bright. À tua volta morre gente, e quem escreve às mães sou eu.'],

    // How Orchid died
    96: ['E como é que tu sabes? O que é que descobriste?'],
    101: ['A Orchid? Eu levei-lhe flores, Bright. Tinha dado por isso. Em tanto tempo, não arranjaste desculpa melhor?'],
    102: ['E nem uma palavra disso aos meus homens. Já têm tão pouco em que acreditar, e metade é ela.'],
    100: ['Levou-lhe flores! E é a <strong>esse</strong> que vais contar? Para quem se chama Bright, escolhes companhia bem apagada.'],
    99: ['Foste condenada. Está assente, e eu <strong>não posso</strong> passar por isso tudo outra vez.'],
    103: ['A mim prometeu-me trinta homens. Ainda era Verão.'],
    109: ['Contas-lhe a <strong>ele</strong>? Àquele cabide? A esse nem o dia da semana eu dizia!'],
    110: ['É uma bela peça. Há-de ser obra da Orchid. Mas é um colar, Bright, e tu estás a ser tonta.'],
    108: ['Tonta! Chamou-te tonta! Retiro o cabide, o homem tem olhos na cara!'],
    107: ['E escusas de fazer essa cara. Não podes sair da sala, que eu vou contigo.'],
    106: ['Tinha muito mais a dizer, e não digo, porque <strong>gosto</strong> de ti. Devias experimentar um dia.'],
    105: ['Chega disso. Esta noite tenho outra vez de escrever às mães, Bright, e nunca sei como se começa.'],

    // Rivera
    98: ['Precisamos da tua ajuda para acabar com esta guerra. Pode ser que as pessoas passem a pensar melhor de ti.'],
    112: ['Os worgs não se revezam, Bright. Estes sim. Uns não nos deixam dormir, e os outros vêm de madrugada. Alguém os manda.'],
    116: ['É uma bruxa, a Rivera. Naquela floresta, não há worg que não se levante quando ela manda.'],
    115: ['A Orchid alguma vez te falou de uma Rivera?'],
    114: ['Aprendeu com a velha Alonda, em Scarcewall. Quando a Alonda morreu, foi viver para uma ruína na floresta.'],
    113: ['Alonda! Era com esse nome que as mães nos metiam na cama. De Rivera nenhuma eu tinha ouvido falar.'],
    117: ['Então sabes porque se foi embora. Dizem que, desde que a velha morreu, não teve uma palavra boa para ninguém.'],
    118: ['Mandei-lhe lá um homem, a perguntar o que queria, e ela mandou-me de volta o cavalo.'],
    121: ['O que ela quer é Feline, casa a casa. Eu deito-me e fico a pensar, para quê? O que é que nós lá temos?'],
    120: ['Vêm todas as noites, e agora também de dia, e até à neve não nos aguentamos, por isso a bruxa tem de morrer.'],
    119: ['E é para isso que precisamos de ti.'],

    // The plan
    124: ['Serias só a reserva. Se tudo correr bem, nem tens de fazer nada.'],
    125: ['À frente vão dois dos meus melhores homens, e vai um cavaleiro, e eu trato de que te dêem uma manta.'],
    123: ['Mas se ela os matar, e a ti também, tu levantas-te outra vez, nas costas dela. Com isso é que ela não pode contar.'],

    // Which knight?
    122: ['<em>E a ti também!</em> Diz aquilo como quem encomenda pão! O plano só funciona se à ceia já estiveres morta!'],
    126: ['Mark tinha corado. E tinha escondido aquele cavaleiro entre os melhores homens e a manta.'],
    127: ['Muita graça. Continuo a ser o único que temos.'],
    128: ['É de Scarcewall.'],
    132: ['Cumpre as ordens que tem. Lá cumprem todos, digam o que disserem deles.'],
    133: ['E o lorde dele precisa desta aliança, por isso há-de portar-se bem, Bright, não tem outro remédio.'],

    // Sir Brash
    137: ['É melhor ires já apresentar-te a ele, chama-se Sir Brash.'],
    138: ['Não há que enganar. É louro, uma cabeça mais alto do que os outros, de manto branco, e tem a cara toda em cicatrizes.'],
    136: ['E manda-o vir ter comigo antes de partirem. Tenho uma coisa a dizer-lhe.'],
    135: ['Também há um baixo, o Sir Jarlan. Onde estiver um, está o outro.'],
    134: ['Faltava-lhe um botão na gola. Dantes era eu que lhos cosia.'],

    // Mark is afraid for her
    139: ['Bright... Eu sei que não podes morrer. Tenho medo por ti na mesma.'],
    140: ['Desde que te levava a casa. Íamos a discutir o caminho todo, e eu ia na mesma pelo mais comprido.'],
    141: ['Por mim, dizia-te que fugisses, e olhava para o lado. Mas atrás destas portas está Feline, e está a tua mãe.'],

    // Looking for a knight
    143: ['Chamaram-no. As cartas dele às mães estavam numa carroça. Estendi a minha, vi Rose a olhar, e guardei-a outra vez.'],
    144: ['Era então Sir Brash quem nos ia levar. Era cavaleiro, como Mark. Mas ninguém baixava a voz para dizer «Mark».'],
    146: ['De Scarcewall eu conhecia um homem, às escuras, com um queque. Com a fome que tinha, tomei isso por bom sinal.'],
    148: ['Arrancavam as flechas aos worgs e limpavam-nas na erva.'],
    149: ['Andavam todos de verde e bronze. Um deles apontou para a floresta, com a flecha que estava a limpar.'],
    147: ['Onde mais?'],
    151: ['Os recrutas já estavam outra vez a bater nos homens de palha. Um deles trazia um tacho na cabeça, com uma amolgadela.'],
    152: ['Os sete cavaleiros de Scarcewall eram os melhores do Sul, dizia-se. Tinham tanto que ensinar àqueles rapazes.'],
    150: ['Tinham passado por ali. Um homem de palha estava cortado de um só golpe, e as pegadas iam até à abertura nas rochas.'],
    153: ['Os homens estavam à volta da panela, de tigela estendida. Na erva havia uma tigela virada, e todos se desviavam dela.'],
    154: ['Fisher viu-me a olhar. Estendeu-me a tigela dele, com duas colheradas lá dentro.'],
    156: ['Pôs a mão por cima dos olhos e correu o acampamento todo, tenda a tenda.'],
    157: ['Daqui conto eu as penas a um corvo, filha, mas a ele não o vejo.'],
    155: ['Então está para lá da abertura. Se vires ali um manto branco, filha, eu cá dava a volta.'],

    // Mark again
    158: ['Outra vez tu? Há alguma coisa que te preocupe?'],
    159: ['Virou-me as costas e gritou que lhe trouxessem uma pá.'],
    160: ['Esteve aqui antes da luta, com esse Jarlan. Depois de ela começar, não vi nem um nem outro.'],
    161: ['Correu as rochas com os olhos, até à abertura, e aquilo pareceu preocupá-lo.'],
    162: ['Não. Nem sequer dou com ela. Esta manhã estava na barricada.'],
    163: ['Abanou a cabeça.'],
    164: ['Não podes, Bright. Quem me dera que fosse diferente. Tens de te apresentar àquele cavaleiro.'],
    145: ['Era então Sir Brash quem nos ia levar, e ali ninguém tinha patente para lhe dizer como.'],
    142: ['Deuses, Bright. Dantes, quando falavas assim, era a brincar.'],
    131: ['Não o queria atrás de mim numa escada, mas não tenho o direito de dizer isto, é nosso aliado.'],
    129: ['Ninguém ficou com ele. Este já trazia o seu.'],
    130: ['É um dos de Scarcewall, mandaram-nos dois.'],
    111: ['Eu sei o que fizemos. Se houvesse mais alguém, era a esse que eu pedia.'],
    104: ['Acreditava. Continuei a acreditar enquanto pude, e isso ia dando cabo de mim.'],
    97: ['Como queiras. Nunca me soubeste mentir, por isso talvez seja melhor nem tentares.'],
    95: ['Estava a falar da Orchid. Foi uma coisa baixa de se dizer, não tenho dormido.'],
    89: ['Sete. São sempre sete. Lá, as pessoas descem do passeio para eles passarem. Aqui vêm pedir-me meias.'],
    81: ['Aqui já te posso conhecer outra vez. Os meus homens julgam-te perdoada. Quem viu tem ordens para julgar o mesmo.'],
    92: ['Comando isto tudo, e continuo a ser recruta, Bright. Dou ordens a homens que me ensinaram a marchar.'],
    91: ['Bastava uma palavra da Orchid, e tu vivias em casa dela! E o nosso lorde deu-me o trabalho, e ficou com a patente.'],
    93: ['A Orchid não era justa com toda a gente. Mas dava de comer à tua família, Bright! E foi assim que lhe pagaste.'],
    78: ['Já não havia perigo. Via-se, porque as pessoas começavam a sentar-se.'],
    73: ['Uma pergunta! Faço uma só pergunta, com bons modos, e ela bufa-me como um ganso. Gansos conheço eu.'],
    74: ['...'],
    75: ['Hei-de descobrir o que é. E nessa altura pagas-mas.'],
    76: ['...'],
    59: ['Então ainda bem. Não tenho dormido descansado, a pensar numa rapariguinha lá fora, às escuras.'],
    60: ['Se bem que também não fico descansado por te ver aqui.'],
    61: ['Tens razão. É um mau costume, isto de perguntar.'],
    62: ['Ora, ora. Vai uma pessoa buscar-lhe um arco, e ela nem uma palavra tem para gastar.'],
    63: ['Deixei-o às voltas com a outra bota e fui à procura de Mark. Ele havia de saber quem levava cartas para Feline.'],
    64: ['Isso volta. Tenho uma filha que também responde torto quando está com medo, e nunca lho levei a mal.'],
    65: ['Devias estar em casa, a descascar ervilhas com a tua mãe, e metem-te uma guerra nas mãos.'],
    45: ['Não, muito não esperou. Andavam os dois a chorar, sabes, a toda a hora, e acho que foi assim que calhou.'],
    46: ['Eu também queria que mo dissessem. Não é que alguém alguma vez... Bem. Adeus. E come qualquer coisa, Bright.'],
    49: ['Acenou com a cabeça, como se fosse justo, e foi a coxear para a tenda dele.'],
    34: ['De manhã chegávamos, só morreu um dos batedores, e há três feridos, bem, quatro, contando comigo.'],
    35: ['Baixou a voz, apesar de só lá estar eu para o ouvir.'],
    33: ['E temos dois homens de Scarcewall, e eles são assim um bocado... quer dizer, numa luta dá jeito tê-los, quase sempre.'],
    36: ['Abriu a boca e afinal só coçou o pescoço.'],
    37: ['Quando o deixei, estava! Estava a gritar a alguém que tapasse a brecha, e alguém tapou.'],
    41: ['Um traidor! E tem amigos, e uma tenda, e sopa! Eu é que tenho feito tudo ao contrário.'],
    39: ['Não! Não, claro que não! A minha senhora vai aonde a minha senhora... bem, aonde lhe apetecer.'],
    40: ['Só que há uma coisa sobre o Mark, e eu preferia que a soubesses por mim.'],
    27: ['Não, eu... Sou o Jasper! Fazia o turno do Mark, quando ele te ia levar a... Oh.'],
    28: ['Ah. Era mesmo comigo.'],
    31: ['Tu? Contra aquilo? E o que fazias, ralhavas com eles?'],
    32: ['É muito bonito da tua parte, mas estás com um ar... quer dizer, mal chegaste, por isso deixa estar, nós tratamos disso.'],
    29: ['Desculpa! Mas não vais para ali, pois não? Ainda não morreram todos. Os worgs, quero eu dizer. Bem, uns e outros.'],
    22: ['Dez como eu já tinham ganhado, e sem ninguém a coxear.'],
    25: ['Então trata tu disso! Tens uma faca, ele só tem uma perna, e os outros estão todos ocupados!'],
    26: ['Aparece sempre alguém à esquina. E eu sabia a quem iam perguntar primeiro.'],
    24: ['Jasper continuava ali, a segurar a perna, à espera de que eu dissesse olá.'],
    14: ['Achei uma lança sem ponta e uma espada que nem o guisado cortava.'],
    15: ['A faca de Rose era melhor do que qualquer das duas. Mas para isso tinha de me chegar tão perto.'],
    13: ['Ainda estava a experimentar a lança quando alguém veio a coxear por entre as tendas, e eu conhecia-o.'],
    16: ['Corri. Por trás da última tenda alguém veio a coxear ao meu encontro, e eu conhecia-o.'],
    17: ['Bright! Perdoaram-te! A tua mãe deve estar tão... Eu não vou a fugir, já agora. Vou buscar unguento.'],
    20: ['Era Jasper, o melhor amigo de Mark. Tinham-no mandado para ali antes da morte de Orchid, e por isso faltou à minha.'],
    4: ['Pelo chão havia colheres, dados, botas sem par e espadas de pau.'],
    5: ['À entrada havia homens de palha para os recrutas lhes baterem. Alguém lhes tinha pintado caras, todas preocupadas.'],
    6: ['Deste lado, o acampamento tinha a guardá-lo um penhasco, umas rochas e uma fila de estacas ainda com a casca.'],
    7: ['Tinham chamado alguém a meio de mexer a panela, e aquilo queimava-se, por isso raspei eu o fundo.'],
  },

  pc: {
    // What now?
    0: '<em>[Esperar aqui até aquilo acabar.]</em>',

    // A battle
    1: '<em>[Procurar uma arma.]</em>',
    2: '<em>[Correr a ajudá-los.]</em>',

    // A remark in her head
    3: 'Cala-te, tu.',
    4: 'Cala-te, tu.',
    5: 'Ele vale dez como tu.',
    6: 'Antes lhe tivessem mordido o pescoço.',
    7: '...',

    // His leg
    8: 'Vai buscar o teu unguento. E senta-te, enquanto o pões.',

    // Looking around
    9: 'Conheço-te? Ah. O cãozinho do traidor.',
    10: 'Eu também devia ir lutar.',

    // His leg
    11: 'Eu também devia ir lutar.',

    // Jasper
    12: 'Sai da frente. Estás a pingar.',

    // Mark again
    13: 'Que esperto.',
    14: 'Era, sim.',
    15: 'Esquece. Vai tratar dessa perna.',

    // How it stands
    16: '<em>[Acenar com a cabeça.]</em>',
    17: 'E vocês chegam para eles?',

    // Jasper
    18: 'O Mark está bem?',
    19: 'Óptimo. Tenho umas coisas a dizer a esse traidor.',

    // How it stands
    20: 'Não me digas o que hei-de fazer.',

    // Jasper
    21: 'São assim um bocado quê?',

    // Mark again
    22: 'Então pergunto ao Mark, esse traidor.',
    23: 'Está bem. Não digas.',

    // Flora and Mark
    24: 'A Flora? Porquê ela?',
    25: 'Essa vaca! Não podia esperar, pois não?',
    26: 'Obrigada por me dizeres, Jasper.',
    27: 'Que lhes faça bom proveito.',
    28: 'É só isso? Então vai sangrar para outro lado.',

    // Fisher
    29: 'Sim... acho que sim. Ninguém me disse o que é.',
    30: 'Nem eu própria sei bem.',
    31: 'Não. Não sou eu.',
    32: 'Meta-se na sua vida.',
    33: '<em>[Não lhe ligar.]</em>',

    // Mark again
    34: '<em>[Seguir caminho.]</em>',
    35: 'Desculpe. Já não sei como se fala com as pessoas.',
    36: '<em>[Acenar com a cabeça.]</em>',
    37: '<em>[Mexer na corda do arco, sem jeito.]</em>',

    // How it stands
    38: 'Pois. Sou só uma rapariga simples.',

    // Fisher
    39: 'Obrigada, senhor Fisher.',
    40: 'Vou lembrar-me disso.',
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
    48: 'Quantos cavaleiros tem Scarcewall?',

    // Mark
    49: 'Não tens de quê, Sir Mark.',

    // Fisher
    50: 'Cuidado. Ainda te vêem a falar com uma assassina.',
    51: 'Querias ser importante. Isso dá trabalho.',
    52: '<em>[Mentir.]</em> Eu pedi-lhe, Mark. Ela disse que não.',
    53: 'Então vive com isso, seu choramingas. A mim nem viver me deixaram.',
    54: '...',
    55: 'Posso contar-te como a Orchid morreu.',

    // Flora and Mark
    56: 'À minha volta? Quem?',

    // At the front
    57: 'O que queres de mim, Mark?',

    // Fisher
    58: '...',

    // How Orchid died
    59: 'Estava de esperanças. Era um demonspawn.',
    60: 'Trazia na barriga um filho de demónio. Ele matou-a.',
    61: 'Adorava demónios, e um deles matou-a.',
    62: 'Nada. Esquece.',
    63: 'Não está nada. O Lorde Segundo prometeu-me um julgamento.',
    64: 'Dantes acreditavas em mim.',
    65: 'É verdade! Ele fala comigo, por este amuleto!',

    // Fisher
    66: 'Acredita, por favor! Ele fala comigo, por aqui!',

    // Rivera
    67: 'E como é que eu ajudo?',

    // Fisher
    68: 'Ajudar? Depois do que vocês todos me fizeram?',

    // Goats
    69: 'Da mestra dela já ouvi falar.',
    70: 'Não. Nunca ouvi falar de Rivera nenhuma.',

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
    77: 'E julgam mesmo que eu faço o que me mandam!',
    78: 'Que cavaleiro? O nosso lorde agora arma qualquer um?',

    // The barricade
    79: 'Que cavaleiro? O nosso lorde agora arma qualquer um?',

    // Which knight?
    80: 'Um cavaleiro? Então deram o teu título a outro?',
    81: 'Um cavaleiro? Então deram o teu título a outro?',

    // The barricade
    82: 'É um dos amigos da Rose?',
    83: 'Um cavaleiro? Isso preocupa-me, Mark.',
    84: 'Ai, não. Esses ganham a vida a partir gente!',
    85: 'Espero que os teus homens me protejam dele.',
    86: 'É boa pessoa?',

    // Mark
    87: 'E tu confias nele?',
    88: 'Oxalá tenhas razão.',

    // Which knight?
    89: 'Então farei por sobreviver ao teu aliado.',
    90: 'Está bem. Mas diz-lhe isso a ele.',
    91: '<em>[Acenar com a cabeça.]</em>',

    // Sir Brash
    92: 'Alto, louro, cicatrizes. Espero que só haja um.',
    93: '<em>[Acenar com a cabeça.]</em>',

    // At the front
    94: 'Desde quando?',

    // Mark is afraid for her
    95: 'Sim, Mark.',
    96: 'Então já tens mais medo do que eu.',
    97: 'Antes te tivessem cortado a cabeça a <strong>ti</strong>.',

    // How Orchid died
    98: 'Pára, Mark. Por favor.',
    99: 'Tu tens uma noiva, Mark.',
    100: 'Eu volto, Mark. Volto sempre.',

    // Mark is afraid for her
    101: 'Então deixa-me ir agora.',

    // How Orchid died
    102: 'Eu também gosto de ti, sabes?',

    // Mark again
    103: 'Grrr!',
    104: 'Vai para o Inferno, Mark.',

    // How Orchid died
    105: '<em>[Ver na barricada. Um cavaleiro quer-se à frente.]</em>',
    106: '<em>[Ver nos homens de palha. Talvez goste de público.]</em>',
    107: '<em>[Ver ao pé da panela. De qualquer maneira, vou para lá.]</em>',
    108: 'Viu o Sir Brash?',

    // Looking for a knight
    109: '<em>[Devolver a tigela, e seguir caminho.]</em>',

    // How Orchid died
    110: '<em>[Ver na barricada. Um cavaleiro quer-se à frente.]</em>',

    // Looking for a knight
    111: '<em>[Ver nos homens de palha. Talvez goste de público.]</em>',
    112: '<em>[Ver ao pé da panela. De qualquer maneira, vou para lá.]</em>',

    // Rivera
    113: '<em>[Ver na floresta, onde só vai quem não tem juízo.]</em>',
    114: '<em>[Voltar atrás e falar com Mark.]</em>',
    115: 'És um idiota, Mark.',
    116: 'Não encontro esse teu Sir Brash.',

    // Mark again
    117: 'Há. Chama-se Flora. Podes ajudar-me com isso?',

    // Rivera
    118: 'Não. Pela primeira vez em meses, posso ir aonde quero.',
  },

} satisfies Translation<typeof c2_020>;
