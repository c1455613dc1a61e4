/*
 * Holds the European Portuguese wording of the same scene, with npc and pc keyed by the same
 * numbers as the Italian text, so one number picks the matching line in either language. Control
 * never passes through here; the object is built once when the module loads and is then simply
 * read. Some npc entries are first-person narration instead of speech, such as 4, 25 and 113, so
 * the speaker cannot be told from the group alone. The type imports serve the check at the end of
 * the object and leave nothing behind at run time.
 */
import type { Translation } from '../words';
import type { c3_020 } from './c3_020';

/**
 * With satisfies, the literal is checked against the type derived from c3_020 yet keeps its own
 * inferred type, so a mismatch is a compile error, not a run-time one. Types cannot catch broken
 * dialogue: Portuguese often answers by repeating the verb, so edit such pairs together. For
 * example, npc 17 asks "importavas-te?" and pc 15 replies "Importava-me"; pc 31 says "gritaste"
 * and npc 48 opens with "Gritei?". Forms of address matter too: Bright is formal with Fisher
 * ("Desculpe", "Deixe-me") but uses tu with Raze, and speaks of herself in the feminine
 * ("ocupada", "Obrigada").
 */
export default {
  npc: {
    // Waking up
    0: ['...'],
    1: ['...'],
    5: ['Bright. Acorda, filha.'],
    4: ['Era Fisher, com um ar preocupado. Estava a descascar uma maçã, e a casca pendia até à erva, inteira.'],
    3: ['Brash ressonava outra vez. Por trás dos olhos ainda me brilhavam os sinais do menino, já a apagar-se. Procurei o livro.'],
    2: ['Estavas a chorar a dormir. Sentes-te bem?'],
    6: ['Escreve, escreve. A maçã e eu podemos esperar.'],

    // In the notebook
    7: ['Um enforcado. Um tentáculo. Um olho. Um chifre. Uma chama. Enquanto desenhava um, sentia o seguinte a ir-se embora.'],
    14: ['...'],
    13: ['...'],
    12: ['...'],

    // Raze
    11: ['Bom dia, meu borrãozinho de tinta. Que estivemos nós a desenhar?'],
    16: ['Um sinal ainda eu vi, antes de fechares o livro. São desses que abrem os portais, as portas entre o teu mundo e o meu.'],
    17: ['Lê-mos. Todos, e pela ordem certa. Ou importavas-te?'],

    // What the signs looked like
    18: ['Eu não te mostrei nada. Passei a noite acordado, tinha dado por isso.'],
    19: ['Mas continua. Sonhas muito comigo?'],
    20: ['Um menino pequeno? Não. Então sonhaste mal. Não era eu.'],
    21: ['E agora os sinais, querida Bright. Por favor. Estás a ver, eu sei dizê-lo.'],
    26: ['Há um bicho que é como tu. Uma pessoa baixa-se para lhe fazer uma festa, e fica com a mão cheia de picos.'],
    27: ['Mas obrigado. Levanta-mo. Um bocadinho mais alto.'],
    25: ['Os homens dormiam, e Fisher estava entretido com a maçã, por isso abri outra vez o livro.'],
    24: ['...'],
    32: ['Raze calou-se, pela primeira vez.'],
    31: ['Não faz sentido. Pára a meio, como se tivessem arrancado o resto.'],
    30: ['A minha mãe tinha sinais destes em casa. Deves tê-los visto lá, e o teu sonho baralhou-os.'],
    29: ['Escreve isto num portal, e ele abre por cima de um lago de fogo, e ainda te sobra tempo para gritares.'],
    28: ['Se algum dia dermos com um, não lhe tocas. Sem mim, não. Promete-me isso, Bright.'],
    38: ['Estás toda abalada. Não sei o que te apareceu durante o sono. Mas pergunta-me, antes de te chegares a uma porta dessas.'],
    39: ['Preciso de ti viva. Agora pertencemos um ao outro, tu e eu, e só te tenho a ti por quem me ralar.'],
    40: ['Mas é claro que me ralo, eu... Bright? Está escuro. Porque é que está escuro? Tira daí a mão!'],

    // Was he ever tortured?
    42: ['...'],
    43: ['Sim. Como é que soubeste?'],
    44: ['Correntes. Sim. Começam sempre pelas correntes.'],

    // What it is to be one of them
    45: ['Nós não morremos. Por isso ninguém tem de parar.'],
    69: ['Foram pessoas. Foram demónios. Levanta-me. Quero a luz.'],
    68: ['E há tolos que nos invejam.'],
    67: ['Tu também te levantas sempre. Mas o teu juízo é humano.'],
    66: ['Vão caçar-te por causa disso. Não o devolvias?'],
    74: ['Muito pequeno.'],
    72: ['Castigavam-me por regras que não me tinham dito.'],
    77: ['Quando eu já sabia uma, mudavam-na.'],
    76: ['Chamava pela minha mãe. Eu sabia que ela estava morta.'],
    78: ['Ela bem tentou. Tenho-o por escrito.'],
    79: ['Tinha eu uma hora de vida. Veio alguém, e trazia uma faca.'],
    82: ['Esconder-se entre as pessoas, ou saltar para o Inferno?'],
    83: ['Quem achar a porta. Por isso deixa as portas em paz.'],
    84: ['Acham-te sempre.'],
    88: ['Há buracos que ficaram esquecidos. Deitas-te num.'],
    87: ['E nunca chamas. Lá em baixo, quem chama é encontrado.'],
    90: ['Saltei. Saí no sítio errado.'],
    91: ['...'],
    92: ['Pergunta-me outra coisa. Por favor.'],
    93: ['Um pé lá dentro. À escuta.'],
    98: ['Alguma coisa respirou. Para trás. Outra vez lá dentro.'],
    97: ['Depois um deles riu-se. Tenho as cicatrizes. Ainda o oiço.'],
    96: ['Depois um sítio que estava vazio. Deitei-me a tremer.'],
    95: ['Depois fui para casa. Tinham lavado o chão.'],
    94: ['Levei o que ela me deixou. Cartas. Eu não sabia ler.'],
    99: ['Quem mais lá havia? Alguém se devia ter sentado ao pé de mim?'],
    100: ['Não. Por isso não te chegues a portais. Nem a meninos em sonhos.'],

    // Fisher again
    101: ['...'],
    114: ['...'],
    113: ['A maçã tinha escurecido. Fisher só tinha visto uma rapariga calada, sentada na erva.'],
    112: ['Não se afastou de mim, e fiquei-lhe agradecida.'],
    111: ['Já ganhaste cor. Ainda bem.'],
    109: ['E se a senhora já acabou, talvez tenha um momento para um velho, ali adiante, onde está sossegado.'],
    110: ['Anda comigo uns passos. Ouvi aquele cavaleiro a falar de ti, e ele dorme com um olho aberto.'],
    102: ['Tens uma voz linda, Bright, até quando só pensas. Mas «Raze, és esperto» chegava.'],
    103: ['Achei-te a <strong>ti</strong>. Isso foi melhor. Não me guardes já. Está um pássaro naquela árvore.'],
    105: ['<strong>Eu</strong> é que te devia pedir perdão a <strong>ti</strong>. Condenaram-te pelo que eu fiz.'],
    106: ['E se lá estivesses, talvez te tivesse matado também.'],
    104: ['Talvez seja melhor assim. Agora tens-me a mim.'],
    108: ['Desculpa. Esqueço-me do pouco espaço que há numa cabecinha dessas. Guarda-me, então. É só o escuro.'],

    // Running away
    89: ['A fazê-lo mal.'],
    85: ['Brincar comigo.'],
    86: ['Também eu saltei.'],
    80: ['Só sei como foi <strong>comigo</strong>.'],
    81: ['Quando nos encontramos, fugimos.'],
    107: ['Como queiras. Há tanto tempo que o guardo para mim, que também posso guardar o resto.'],
    75: ['Esta manhã estou livre.'],

    // Growing up
    70: ['Também eu queria.'],
    71: ['Não nos perguntaram nada, nem a ti nem a mim.'],
    73: ['Ela queria que eu tivesse uma amiga que soubesse o que isto é.'],
    46: ['Disse? Nunca o contei a vivalma.'],
    47: ['Ah. No teu sonho, queres tu dizer.'],
    56: ['Há um livro desses.'],
    57: ['Era da minha mãe. Leste-o todo?'],
    58: ['Antes não o tivesses lido.'],
    59: ['Escreveram tudo: onde se corta, e quanto tempo leva a fechar. Para o próximo não ter de o descobrir sozinho.'],
    62: ['Nunca ninguém me disse nada tão simpático. Também não há muito por onde escolher.'],
    63: ['Estou no Inferno. Da última vez também estava bem escondido.'],
    64: ['E o que é que querias aprender? Como se faz?'],
    65: ['Não. Sais-te muito bem sem ele.'],
    60: ['Queimei-o.'],
    61: ['Ainda bem. Era isso que se devia sentir.'],
    50: ['<strong>Aaaah!</strong>'],
    51: ['Pára! Pára com isso!'],
    49: ['Nunca me fales de outros demonspawn. Nunca. Percebeste?'],
    53: ['Detesto-os. Detestamo-nos todos uns aos outros. É o que temos em comum.'],
    54: ['Pode andar por aí a correr, ou estar atrás de uma parede qualquer. Não quero ouvir o que lhe chamaram.'],
    52: ['E eu sei onde leste sobre essa criatura, o livro era da minha mãe.'],
    55: ['Leste-o todo?'],
    48: ['Gritei? Sem isso também adivinhavas, acontece a todos nós.'],
    41: ['E que agradecida que ela é! Faz-se o que se pode, e... Bright? Está escuro. Porque é que está escuro? Abre a mão!'],

    // Keep away from portals
    34: ['Enforcados? Tentáculos? Se algum dia vires disso num portal, tira de lá as mãos!'],
    35: ['Quer dizer que os sinais verdadeiros foram raspados, e que quem lá passar não chega a lado nenhum.'],
    33: ['Um portal não é como as outras portas. Abre sempre. Só falta saber para onde.'],
    37: ['E de uma chave que se sonhou não há que fiar, quase todas abrem para o fogo, vais lembrar-te disso?'],
    36: ['Escondes-me coisas, e um dia vais experimentá-las numa porta qualquer, sozinha, a ver o que acontece!'],
    22: ['A minha voz é minha! Os teus sonhos é que estão avariados!'],
    23: ['Sê boa para mim, e um dia talvez ta mostre.'],
    15: ['Vi uma das tuas flores, Bright. Alguém a tinha enforcado.'],
    8: ['Às ordens da senhora. Eu nem aqui estou.'],
    9: ['Ainda bem. Então gostava de falar contigo, filha, quando te levantares.'],
    10: ['Não. E como havias de estar, aqui fora? Senta-te devagar. E depois gostava de falar contigo, filha.'],
  },

  pc: {
    // Waking up
    0: 'Desculpe, senhor Fisher. Tenho de escrever uma coisa.',
    1: 'Deixe-me. Estou ocupada.',
    2: 'Estou bem.',
    3: 'N... não.',
    4: 'É só um momento, senhor Fisher. Tenho de escrever uma coisa.',
    5: 'Sobre quê? <em>[Foi só um sonho.]</em>',

    // Keep away from portals
    6: 'Falar? Sobre quê? <em>[Foi só um sonho. Deixá-lo.]</em>',

    // Waking up
    7: 'Sinais. Podem vir a dar jeito.',

    // Raze
    8: 'Está calado, Raze. Estou a pensar.',
    9: 'Flores. Gosto de desenhar.',
    10: 'Cala-te.',

    // In the notebook
    11: 'Tu conhece-los. Mostraste-mos esta noite.',
    12: 'Toma a porcaria do livro! Lê-o tu!',
    13: '<em>[Dizer-lhe o que desenhei, sinal a sinal.]</em>',
    14: 'Foi só um sonho. Enforcados, tentáculos. Mais nada.',

    // Raze
    15: '<strong>Importava-me</strong>, sim.',

    // What the signs looked like
    16: 'Eras um menino pequeno, e estavas cheio de medo.',

    // Raze
    17: 'Sonho, e guinchas. Essa voz grossa é a fingir?',

    // What the signs looked like
    18: 'Sei lá. Nunca te vi a cara.',
    19: 'Não.',
    20: 'Talvez me tenha esquecido de alguns.',
    21: 'Mas era tão real.',
    22: 'Mas no sonho foste tu que me disseste que os guardasse!',
    23: 'Obrigada por te ralares. <em>[Pousar a mão no amuleto.]</em>',
    24: 'Pois, pois. <em>[Fechar a mão à volta do amuleto.]</em>',
    25: '<em>[Erguê-lo para a luz.]</em> Raze... torturaram-te?',
    26: '<em>[Erguê-lo para a luz, e não perguntar mais nada.]</em>',
    27: 'Estou sempre a sonhar contigo acorrentado.',
    28: 'Foste tu que mo disseste.',
    29: 'Li um livro. Umas bruxas fizeram-no a um demonspawn.',
    30: 'Daquele livro horrível. Também o fizeram ao Dorius.',
    31: 'Só esteve escuro um momento, e tu gritaste.',
    32: 'Mas porquê?',

    // Growing up
    33: 'Está bem. Não falo.',
    34: 'S-sim!',
    35: 'Li. Página a página.',
    36: 'Não, e tenho pena. És tu que o tens agora?',
    37: 'Não. Meteu-me medo.',
    38: 'Não vou deixar que te façam isso.',

    // What the signs looked like
    39: 'Mas estás bem escondido, não estás?',

    // Growing up
    40: 'Queimaste-o? Podíamos ter aprendido tanto com ele!',
    41: 'Para te atormentar não preciso de livro, cara de bode.',
    42: 'Eu percebo.',

    // Was he ever tortured?
    43: 'O que é que te fizeram? Eras muito pequeno?',

    // What it is to be one of them
    44: 'E agora acabou? Estás livre?',

    // Was he ever tortured?
    45: 'Não. Quero viver.',

    // What it is to be one of them
    46: 'Eu nunca pedi isto.',
    47: 'Era para isso que a Orchid me queria lá. E correu tudo mal.',
    48: 'É assim com todos os demonspawn? Como é que sabes?',
    49: 'Chega. Não quero ouvir mais.',
    50: 'E no Inferno, quem é que me perseguia?',
    51: 'As pessoas prendiam-me. Mas os demónios, o que é que queriam?',
    52: 'Eu saltava.',
    53: 'E quando a Orchid morreu? Para onde é que foste?',
    54: 'Como é que aprendeste a lá chegar?',
    55: 'Onde é que era?',
    56: 'Apanharam-te?',
    57: '<em>[Esperar, e virá-lo para o sol.]</em>',
    58: 'E aprendeste a ler sozinho.',
    59: 'Ainda bem que achaste maneira.',
    60: 'Desculpa. Eu devia ter lá estado.',
    61: 'Por agora chega. Quero a cabeça só para mim.',
    62: 'Não sei. Talvez.',
    63: 'Quero dizer que aprendeste tudo sozinho, e até me achaste a mim.',
  },

} satisfies Translation<typeof c3_020>;
