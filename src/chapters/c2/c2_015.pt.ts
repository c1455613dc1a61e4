/*
 * Supplies the Portuguese wording for the forest-road conversation, as plain data with no logic of
 * its own. Speakers, voices, pictures, music, links, conditions and actions stay in c2_015.ts, and
 * the numeric ids are what tie a sentence here to its node there. Control therefore runs through
 * the conversation's links: npc 2 offers replies 0, 1 and 2, and choosing reply 0 leads to npc 11,
 * whose answer here is "Não faço ideia. Talvez eu seja tu." Both imports are type-only and vanish
 * when compiled, so loading the translation does not load the conversation, while the closing
 * satisfies clause still checks the object against its type.
 */
import type { Translation } from '../words';
import type { c2_015 } from './c2_015';

/**
 * The npc and pc ids are separate number ranges, so npc 0 and pc 0 are unrelated lines, and
 * renumbering a node in the conversation means renumbering it here too. Entry order has no effect
 * on play, since JavaScript enumerates integer keys in ascending order; it follows the story for
 * the reader, with side branches after the camp. Check the links before rewording, because one
 * line can serve several places: reply 46 is offered after npc 85, 89 and 90, and must fit all
 * three. Headings in pc are a weak guide: reply 33 sits under Two worlds, but npc 66, 67 and 68
 * offer it.
 */
export default {
  npc: {
    // The Golden Forest
    0: ['Antes do meio-dia atravessámos a Estrada Real. Para sul, ia dar a casa.'],
    1: ['A nossa estrada era estreita e tão velha que as árvores dos dois lados já se tinham encontrado por cima dela.'],
    10: ['Em Feline, àquela hora, a mãe estava a pôr a mesa. Para dois, se se lembrasse.'],
    9: ['Eu conhecia a orla daquela floresta. Em crianças íamos lá procurar ruínas, e quando achávamos uma, fugíamos.'],
    8: ['Entre os troncos havia umas casas de lenhadores. Uma porta estava pregada por fora.'],
    7: ['A Floresta Dourada mal tinha começado a mudar de cor. Pus-me à escuta dos pássaros e só ouvi Rose.'],

    // Somebody speaks
    6: ['Ar! Ar fresco, do mais banal, e nem um selo contra demónios à vista!'],
    5: ['Fiquei tonta. Virei-me, e as folhas estavam cinzentas. Atrás de nós só havia uma árvore caída.'],
    4: ['Rose só me viu dar um salto. Disse-me que eram esquilos.'],
    3: ['Bom dia. Podes responder, sabes? Creio que é costume.'],
    2: ['Rose continuava nos esquilos. Não tinha ouvido nada. A voz estava dentro da minha cabeça.'],

    // Her other self
    11: ['Não faço ideia. Talvez eu seja tu.'],
    12: ['Pareces horrorizada. Devo sentir-me ofendido?'],
    13: ['Não estás em condições de escolher. Quem mais tens? A mulher da faca? Os homens que te cortaram a cabeça?'],
    17: ['Tens uma língua tão má, e só a gastas com humanos. Eles não têm ouvido para isso.'],
    21: ['Espera. Mexeu-se-me qualquer coisa debaixo das costelas. Compaixão não pode ser. Não. Já passou.'],

    // The amulet
    22: ['Havia luz por baixo da minha gola. Era o amuleto. Então era dali que ele falava.'],
    26: ['Rose já ia numa prima que tinha um esquilo em casa. Eu nem tinha aberto a boca, e a voz ouviu-me na mesma.'],
    25: ['Até que enfim olhas para baixo! Naquela prisão eu falava, falava, e tu não ouvias uma palavra!'],
    24: ['Foi construída para isso. Cada pedra estava lá para separar gente como tu de gente como eu.'],
    27: ['Tu e eu, e mais ninguém. Não soa bem?'],
    28: ['Tens um só amigo em dois mundos, e é esse que trazes ao pescoço.'],
    31: ['E eu só te tenho a ti. No Inferno, entre demónios, não há amigos. No teu mundo recebiam-me à forquilhada.'],
    30: ['Matar, não me matavam. Só doía.'],

    // Two worlds
    32: ['O teu, com os esquilos. E mesmo ao lado o Inferno, de onde vêm os demónios.'],
    33: ['Dezoito anos a morar ao lado, e nunca espreitou por cima do muro. E é com isto que eu converso.'],
    34: ['Ofereço-lhe um segundo mundo inteiro, e ela implica com o número.'],
    35: ['Comigo. Ganha-se o hábito. Tens de ter paciência.'],
    40: ['Boa pergunta. Está na altura de me apresentar.'],

    // Letters
    41: ['A ti já te conheço bastante bem. Li coisas sobre ti. És a rapariga que leva três caixotes.'],
    43: ['Em cartas. Fui buscá-las à casa onde nasci. Um caixote cheio.'],
    44: ['São da Orchid. Escreveu-as antes de eu nascer, para eu um dia saber o que era a chuva.'],
    42: ['E quem eras tu. Não deixou nada de fora. Sei até de que cor é a tua roupa interior. Azul.'],
    50: ['Essa inventei eu. Queria ver a cara que fazias.'],
    51: ['Eu cá não uso. Não. Desculpa. Estou a adiar uma coisa.'],
    49: ['Já a adiei que chegue.'],
    48: ['Tu sabes o meu nome. Ouviste-o antes de mim. Lembra-te.'],

    // Orchid's table
    47: ['...'],
    46: ['Vai chamar-se Raze.'],
    45: ['...'],

    // His name
    53: ['Não, não. Sou um ladrão. Entrei-lhe em casa e roubei-lhe as cartas, e o melhor amuleto que tinha.'],
    54: ['E tu acreditaste! Claro que sou filho dela. Raze, às tuas ordens.'],

    // What he did
    52: ['Então sabes quem to está a dizer. Peço-te desculpa, Bright. Treinei isto durante anos, e ainda me sai mal.'],
    64: ['Os teus poucos meses de prisão foram vinte anos no Inferno. Quando te decapitaram, eu era pequeno de mais para te valer.'],
    63: ['Condenaram-te por uma coisa que fiz eu.'],
    62: ['Os da minha espécie nascem a rasgar a mãe. Depois chorei, e saiu-me fogo.'],
    61: ['Paraste de andar. Respira, Bright. Ela sabia o que eu lhe ia custar, e quis-me na mesma.'],
    60: ['Só que eu vim cedo de mais. A última carta dela diz: «A Bright foi para casa. Amanhã conto-lhe o resto.» E mais nada.'],
    59: ['Eras tu quem me ia criar. <em>Sê bom para a Bright</em>, escreveu ela. Como isso se faz, só o sei por cartas.'],
    58: ['A Orchid nunca quis que te culpassem, queria que ficasses.'],

    // Questions about Orchid
    65: ['O que eu disse. Eu nasci, e ela morreu disso.'],
    66: ['Coseu-me um gorro, com buracos para os chifres, e depois deu a vida por mim. Faço por merecer as duas coisas.'],
    69: ['Tinha as suas razões, e uma delas era eu.'],
    70: ['O resto hei-de ler-to um dia, carta por carta. Mas primeiro tenho de te perguntar uma coisa.'],

    // Forgiveness
    73: ['Consegues perdoar-me? Custei-te a casa, o bom nome e a cabeça. Não. Calculo que não.'],
    77: ['Nenhuma das cartas dela dizia o que se responde a isso. Foi ingénuo da tua parte, Bright. Obrigado.'],
    78: ['Que boa que tu és. Cuidado com quem vê isso. Há gente que se aproveita.'],
    76: ['Em troca, passo a ser o teu Patrono Infernal. De agora em diante, quem se rala contigo sou eu.'],

    // The onion sack
    84: ['...'],
    88: ['Calou-se. Podia estar a mentir. Mas eu tinha visto as fitas do avental. Antes do jantar, duas voltas. Depois, nem uma.'],
    87: ['Orchid escolheu-me porque eu fico. Na única noite que contava, mandou-me para casa, e eu corri o caminho todo.'],
    86: ['...e lá estavas tu, em duas partes, num saco de cebolas, não tinham outro, e eles a levá-lo, e o saco mexe-se!'],
    85: ['Imagina aqueles dois brutamontes! Dava um mês de soldo para lhes ver a cara.'],
    89: ['Mas estás aqui, por isso deve ser verdade.'],
    92: ['Saber tudo é o meu ofício, riqueza. Nem toda a gente gosta, mas contar, contam-me.'],

    // Bandits
    93: ['E o teu lorde acha que somos todos bandidos, riqueza, e quando eu entro mandam levar as pratas, tão caladinhos!'],
    94: ['Passam-me à frente com os tabuleiros, coitados, e eu seguro-lhes sempre a porta, porque há lá um degrau!'],
    95: ['Temos, sim. E trabalham, e quem trabalha melhor vive melhor. Havias de ver como eu vivo!'],
    96: ['Ah, e antes que me esqueça: tenho mais uma ordem para ti.'],

    // No letters
    102: ['Nada de cartas. A ninguém, enquanto a missão durar.'],
    100: ['É como diz o teu lorde na carta, mesmo ali onde... Ah. Tu não a leste.'],
    103: ['Deixa lá a carta. O que interessa é que isto é tudo segredíssimo!'],
    104: ['Claro que sabem! Quer dizer, o teu lorde prometeu contar-lhes. É um homem de honra, é ele próprio que o diz!'],
    105: ['Mas nem uma palavra tua até teres a liberdade no papel. Essa regra é dos teus, riqueza, não é nossa.'],
    106: ['Quem te devia ter era a família do rei. Coleccionam gente como tu. E o teu lorde escondeu-te numa cave!'],
    107: ['Por isso é melhor ninguém reparar em ti. Melhor para ele, quero eu dizer. Mas para ti também.'],

    // Uphill
    109: ['...'],
    114: ['A minha carta era uma linha numa folha roubada: «Não se assuste.» Se a mãe me soubesse viva, já cá estava, com cebolas.'],
    113: ['Quando eu estava morta, um menino de chifres deu-me a mão. Esse tinha medo de tudo. Este não tinha.'],
    112: ['Fiquei tonta outra vez. A cor escorreu das folhas.'],
    111: ['Esquerda, direita, esquerda, direita. Para a guerra, com duas agulhas de tricô a fazer de pernas!'],
    110: ['Diz-me uma coisa: vês-te a fazer de soldado?'],

    // A soldier?
    117: ['Que alívio. Já te via com pescoço de touro, a berrar com as pessoas.'],
    118: ['Esse pescoço já passou por muito.'],
    122: ['Mas há uma coisa que não me larga: o que querem eles de ti?'],

    // What they want
    124: ['É o que diz a Rose. A Rose também disse desculpa.'],
    125: ['Tu voltas sempre a levantar-te, e ninguém gasta isso com lobos. Então para que te querem?'],
    130: ['Podem sacrificar-te todos os dias, para sempre. Ou arrancar-te o coração, e com ele o teu dom.'],
    129: ['...'],
    128: ['Se alguma coisa te afligir, Bright, vem ter comigo. Vem ter comigo <strong>primeiro</strong>.'],
    133: ['E para que havia eu de te fazer mal? O teu dom não me serve de nada. Sou um demonspawn, não morro nem que queira.'],
    138: ['Mas há quem matasse por um dom desses. Precisas de alguém do teu lado, e eu tenho uma proposta.'],
    137: ['Uma aliança. Olhar por ti é o que te devo. O resto, tens de o merecer.'],
    134: ['Já saíste da tua cela. Agora impressiona-me. Fico a ver.'],
    139: ['Vou lembrar-me disso. Tenho uma excelente memória, Bright, e o dia inteiro sem nada que fazer.'],

    // The camp
    140: ['Voltaram as cores, e com elas vieram fumo e gritos. As pegadas entravam todas no acampamento, e nenhuma saía.'],
    145: ['...'],
    144: ['Pois é aqui que nos separamos, riqueza.'],
    143: ['Era só para te trazer até cá. E pelos gritos, o sítio é este.'],
    149: ['Também gostei, riqueza. E o braço portou-se tão bem.'],
    146: ['Diverte-te! E come qualquer coisa.'],
    147: ['Oh! Tenho uma admiradora?'],
    148: ['Pode ser que sim, quando voltares da missão. Há quem volte.'],
    150: ['Ah ah! Ai, que saudades vou ter disto.'],
    141: ['Quanta boa vontade!'],
    142: ['Não peço muito. Não morras mais do que o necessário, e vê se ninguém te vende.'],

    // An ally
    131: ['Uma cara ajudava? Olha que com cara eu era mau na mesma.'],
    132: ['Hás-de ver-me um dia. Hoje não, e muito menos por delicadeza.'],
    135: ['<strong>Isso</strong> é que é esperteza. Eu também não morro, não preciso de nada teu. Quero-te como aliada.'],
    136: ['Mas uma aliada tem de saber fazer alguma coisa. Até agora só te vi levar uma facada.'],
    126: ['Fazes bem em ter medo.'],
    127: ['Essa foi uma morte rápida. Há outras lentas, e há quem as quisesse experimentar todas em ti, uma a uma.'],
    119: ['Maravilha! Daqui a pouco tens pescoço de touro e berras com as pessoas!'],
    120: ['E elas precisam que lhes berrem. São umas criaturinhas tão fracas, tão patéticas... Ah. Exceptuando os presentes.'],
    121: ['Que malcriada! Vão adorar-te na caserna.'],
    123: ['Então decido eu por ti: não. Aos soldados cresce-lhes um pescoço de touro, e depois desatam aos berros.'],
    115: ['Chiu. Os teus inimigos são os outros todos. Eu sou apenas má companhia.'],
    116: ['O que achas que eles querem de ti?'],
    108: ['Rose abanou a cabeça, muito devagar, sem deixar de sorrir.'],
    101: ['O teu lorde quer tudo em segredo. Sabes como ele é.'],
    97: ['Se dá! Tenho um quarto por cima da estrebaria, e os cavalos são tão boa companhia, e as pratas ficam longíssimo!'],
    98: ['Exactamente!'],
    99: ['Ai, mas tens de vir! Tenho aposentos no Palácio dos Cavaleiros, uma banheira com pés, e um homem só para as toalhas.'],
    90: ['Bem, enterrar-te não podiam. Tu esperneavas. O susto que eles devem ter apanhado, coitados.'],
    91: ['Eu cá, era certinho. E depois desatava o saco, para espreitar.'],
    81: ['Compreendo. Só um tolo perdoava aquilo numa manhã.'],
    80: ['Então, por enquanto, sou o teu Patrono Infernal. Quem se rala contigo sou eu. Não precisas de agradecer.'],
    79: ['Tem graça. Ia perguntar-te o mesmo.'],
    82: ['É prudente da tua parte. Dou-te até à primeira neve.'],
    83: ['Vou ser o teu Patrono Infernal na mesma. Quem se rala sou eu, quer tu queiras, quer não.'],
    71: ['Doeu. Ela sabia que ia doer. Escreveu que eu não me ralasse. É a carta que mais vezes li.'],
    72: ['Tudo. Só se enganou na noite.'],
    74: ['Ninguém a obrigou. Escreveu que estava farta de pôr a mesa para uma.'],
    75: ['É possível. Deixa o rapaz sem mãe, e dá-lhe uma rapariga para brincar!'],
    67: ['Porque ela nunca faria uma coisa dessas? Então não a conhecias, porque ela morreu por mim.'],
    68: ['Era. Cresci. Ela deu a vida para isso.'],
    55: ['Diz outra vez. Soa a <em>arrasar</em>. É o que acontece às cidades durante a noite.'],
    56: ['Nem uma palavra? É da minha voz. Não é a primeira vez.'],
    57: ['Ou a Orchid nunca te falou de mim?'],
    36: ['Não exactamente. Houve uma mãe metida no assunto.'],
    37: ['Mas façamos as apresentações como deve ser.'],
    38: ['Sim! Ela percebeu alguma coisa!'],
    39: ['Então é por isso que te chamas Bright, brilhante. Eu andava intrigado.'],
    29: ['Alguém! Então servia qualquer um? O primeiro que passasse nesta estrada?'],
    18: ['Umas palavras feias, e puseram-te no cadafalso. Imagina o que te faziam se fosses mesmo má.'],
    19: ['Tinha pensado curar-te dessa bondade toda. Mas olho agora para ti, e tu não mereces isso.'],
    23: ['Escusas de ficar comovida. Não foi por compaixão.'],
    20: ['Tinha planeado fazer de ti um monstro. Mas olho para ti, e do que precisas primeiro é de uma boa refeição.'],
    15: ['Então sou o teu contrário em tudo. Tu és mulher. És tímida. Usas calças.'],
    14: ['É mesmo coisa tua. Até que enfim uma visita, e tinhas de ser tu.'],
    16: ['Anos sem uma alma com quem falar, e é assim que ela me recebe!'],
  },

  pc: {
    // Somebody speaks
    0: 'Quem és tu? O que és tu?',

    // The Golden Forest
    1: 'Sai! Aqui dentro mal caibo eu!',

    // Somebody speaks
    2: '<em>[Não responder. Seja o que for, não responder.]</em>',
    3: 'Eu?!',
    4: 'Com essa voz? És um homem, está visto.',
    5: 'Não. Tu não és eu.',

    // The Golden Forest
    6: 'Então é simpático da minha parte falar comigo.',
    7: '...',
    8: 'Tu e eu? Então somos amigos?',
    9: 'Já me contento com alguém que fale comigo.',
    10: '...',

    // The amulet
    11: 'Dois mundos? Quais dois?',
    12: 'Mas quem és tu, afinal?',

    // Her other self
    13: 'És um demónio?',

    // The amulet
    14: 'És um demonspawn?',

    // Two worlds
    15: 'Do Inferno já ouvi falar. De dois mundos, não.',
    16: 'Com quem estás a falar?',

    // Letters
    17: 'Onde é que leste isso?',
    18: 'Sobre mim? Eu não venho em livro nenhum.',
    19: '...',
    20: 'Ela escreveu isso?',

    // Her other self
    21: 'Se tu o dizes...',
    22: 'E como é que a Orchid sabia?',

    // Orchid's table
    23: 'És o filho da Orchid?',

    // The amulet
    24: 'Raze.',
    25: '...',
    26: 'Falou.',

    // An ally
    27: 'Falou. Tu és o Raze.',

    // The amulet
    28: 'O que é que lhe fizeste?',

    // What he did
    29: 'Ai, Orchid. O que é que a senhora fez?',

    // The amulet
    30: 'Tu não podes ser filho da Orchid.',
    31: 'Perguntei a todos por uma criança. És tu.',

    // Questions about Orchid
    32: 'Mas porque havia ela de querer isso?',

    // Two worlds
    33: 'Doeu-lhe?',

    // Questions about Orchid
    34: 'Foi ela que escolheu isto tudo?',
    35: 'Pobre Orchid, tão corajosa. E o teu pai é um porco.',
    36: 'Não regulava bem, aquela bruxa velha.',

    // Forgiveness
    37: 'Perdoo-te.',
    38: 'Estavas a nascer. Ninguém faz isso por mal.',
    39: 'Ainda não. Torna a perguntar.',
    40: 'Depende. O que podes fazer por mim?',

    // Two worlds
    41: 'E porque havia eu de te perdoar?',

    // Letters
    42: 'Nunca. Nem a ti, nem a ela.',

    // The onion sack
    43: 'Não me lembro de nada disso.',

    // Letters
    44: 'E então levaram-me para a prisão?',

    // Orchid's table
    45: 'Bem feito. Oxalá se tenham mijado.',
    46: 'Quem te contou isso tudo?',

    // Letters
    47: '<em>[Acenar com a cabeça.]</em>',
    48: '<em>[Desviar os olhos.]</em>',
    49: 'Mas tu nem lá estavas. Quem te contou?',

    // Bandits
    50: 'Devem lá ter um ou dois camponeses honestos.',

    // Letters
    51: 'Mas ele dá valor à aliança, não dá?',

    // His name
    52: 'Ele só diz bem de si próprio.',

    // Bandits
    53: 'Não sei dizer. Nunca fui a Scarcewall.',

    // His name
    54: 'Os meus pais sabem que estou viva?',

    // No letters
    55: 'Mas escondem-me de quem?',
    56: 'Está bem. Nada de cartas.',
    57: 'À minha mãe escrevo na mesma.',

    // What he did
    58: 'Mas porque não posso contar a ninguém?',
    59: 'Não. Eu vendo xarope.',
    60: 'Sim! Porque não?',
    61: 'Não sei. Dão-me um elmo?',
    62: 'Vai-te embora.',
    63: 'Vê lá o que dizes.',
    64: 'Diz o cobarde que se esconde e assusta as pessoas.',

    // An ally
    65: '...',

    // Questions about Orchid
    66: 'A Rose diz que precisam de mim por eu não morrer.',

    // A soldier?
    67: 'Não sei. E isso mete-me medo.',
    68: 'Seja o que for, já me cortaram a cabeça. Medo não tenho.',

    // What they want
    69: 'E quem diz que tu não me fazes mal?',

    // Questions about Orchid
    70: 'Contigo? És mau, és doido e nem cara tens!',

    // What they want
    71: 'Desculpa. Não me fio em <em>ninguém</em>.',
    72: 'Bem... está bem. Vou tentar.',

    // Questions about Orchid
    73: 'Não.',

    // An ally
    74: 'Pelo menos eras menos cobarde.',
    75: 'Sim. Não me fio em quem não vejo.',

    // Forgiveness
    76: 'Vai-te embora. Não me interessa o que te impressiona.',

    // What they want
    77: 'O que queres que eu faça?',

    // Forgiveness
    78: 'E o que é que te impressionava?',

    // What they want
    79: '...',

    // The camp
    80: 'Gostei de te conhecer. O meu braço é que não.',
    81: 'Torno a ver-te?',
    82: 'Ainda bem. Então põe-te a andar.',
    83: '...',
  },

} satisfies Translation<typeof c2_015>;
