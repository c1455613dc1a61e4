import type { Translation } from '../words';
import type { c3_020 } from './c3_020';

export default {
  npc: {
    // Waking up
    0: ['...'],
    1: ['...'],
    5: ['Filha. Acorda, filha.'],
    4: ['Fisher estava ao pé de mim, a descascar uma maçã. A casca ia até à erva, inteira. Ressonava-se outra vez.'],
    3: ['Ainda via os sinais. Iam-se apagando, como o bafo num vidro. Tinha de os passar para o papel.'],
    2: ['Como é que te sentes, filha?'],
    6: ['Escreve. Eu espero.'],

    // In the notebook
    7: ['Desenhei no meu livro os sinais que ainda não se tinham apagado.'],
    14: ['...'],
    13: ['...'],
    12: ['...'],

    // Raze
    11: ['Bom dia, pequenina. Estivemos a fazer desenhos no diário?'],
    16: ['Vi aí um sinal de portal, dos que abrem caminho entre os mundos. E tu fechas-me o livro na cara!'],
    17: ['Importavas-te de me dizer o que desenhaste?'],

    // What the signs looked like
    18: ['Não fiz nada disso.'],
    19: ['Então sonhas comigo?'],
    20: ['Então tens os sonhos avariados. Devias mandá-los ver.'],
    21: ['E agora, querida Bright, que aspecto tinham esses sinais?'],
    26: ['Há um bicho que é como tu. Uma pessoa baixa-se para lhe fazer uma festa, e fica com a mão cheia de picos.'],
    27: ['Obrigado na mesma. Abre lá.'],
    25: ['Olhei em volta. Fisher estava entretido com a maçã. Abri outra vez o livro.'],
    24: ['...'],
    32: ['Raze calou-se, e continuou calado. Era a primeira vez.'],
    31: ['Não faz sentido. É como se faltasse metade.'],
    30: ['Talvez tenhas visto sinais destes em casa da minha mãe. Mas, por esta ordem, matavam-te.'],
    29: ['Escreve isso num portal, e ele abre por cima de um lago de fogo.'],
    28: ['Se achares um portal, não lhe toques. Por nada deste mundo. No Inferno só te esperam sarilhos.'],
    38: ['Foi um sonho, Bright, não foi um mapa. Se te aparecer um portal, pergunta-me primeiro.'],
    39: ['Tu és minha. Preciso de ti viva.'],
    40: ['De nada. Vês? Não custou.'],

    // Was he ever tortured?
    42: ['...'],
    43: ['Sim. Como é que soubeste?'],
    44: ['Correntes. São sempre correntes. Os sonhos têm tão pouca imaginação.'],

    // What it is to be one of them
    45: ['Nós não morremos. Por isso ninguém tem de parar.'],
    69: ['As <strong>pessoas</strong> trazem forquilhas. Os <strong>demónios</strong> trazem tempo. Outras coisas nem nome trazem.'],
    68: ['E ainda há tolos que nos invejam. Gostavas de sofrer sem fim?'],
    67: ['Tu também voltas sempre, enquanto o juízo aguentar. Mas o teu é humano, e esses partem-se.'],
    66: ['E vão caçar-te por causa desse dom. Um dia ainda perguntas se o podes devolver.'],
    74: ['Aconteceu-me muita coisa.'],
    72: ['A infância de um demonspawn é dor, e loucura, e regras que ninguém explica. Dá gosto quando aquilo acaba.'],
    77: ['Dizem que aprender é um prazer. E é, assim que deixam de nos pegar fogo.'],
    76: ['Põe-te no meu lugar: és pequeno, tens a mãe morta, uma besta por pai, e dois mundos para aprender.'],
    78: ['Ela esperava de mais. Achava que um demonspawn se cria com sopa e paciência. Mas tentou.'],
    79: ['Onde nasce um de nós, vem logo alguém a correr, e traz uma faca.'],
    82: ['Tens uma hora de vida, não sabes magia, e tens de escolher: escondes-te entre os homens ou foges para o Inferno.'],
    83: ['Todo o caçador do teu mundo que dê com o caminho. E os demónios.'],
    84: ['O Inferno não esconde ninguém para sempre. A alguns só os encontra mais tarde.'],
    88: ['Tem uma vantagem. Quase ninguém lá mora. Há masmorras e covis de que alguém se esqueceu.'],
    87: ['E no Inferno não nos sentimos uns aos outros. Quem vier à procura tem de fazer barulho.'],
    90: ['Mal comecei a pensar, saltei para o Inferno. Escapei. Só que fui cair no sítio errado.'],
    91: ['...'],
    92: ['Isso não te digo.'],
    93: ['Prefiro contar-te como se entra no Inferno. Um pé lá dentro, o outro cá fora, e à escuta.'],
    98: ['Se alguma coisa mexe, saltas para trás. Se alguma coisa respira, saltas para trás.'],
    97: ['É preciso sangue-frio, e eu não tinha nenhum. Fui de encontro a alguém que se riu. Ainda o oiço.'],
    96: ['Depois achei um sítio que estava vazio, e fiquei lá até deixar de tremer.'],
    95: ['E depois voltei para casa, a da minha mãe. A cidade teve sorte. Não foi preciso morrer ninguém.'],
    94: ['Levei tudo o que ela me deixou, e mais alguma coisa. Quase tudo eram cartas, e eu não sabia ler.'],
    99: ['Aprendi. Ou alguém me devia ter ensinado?'],
    100: ['Não. Estava sozinho. Desculpa, peço de mais a uma cabecinha tão pequena.'],

    // Fisher again
    101: ['...'],
    114: ['...'],
    113: ['Fisher continuava ali. Devia ter estado aquele tempo todo a ver-me sentada na erva, sem dizer nada.'],
    112: ['Não me tomava por maluca: esse olhar já eu conhecia. Tinha cara de quem traz más notícias.'],
    111: ['Já ganhaste cor, filha. Ainda bem.'],
    109: ['Se a senhora já acabou, um velho tem uma coisa a dizer-lhe.'],
    110: ['Anda daí comigo. Aqui não se pode falar. O cavaleiro dorme com um olho aberto.'],
    102: ['Para mim foi uma juventude inteira. Se era um elogio, Bright, bastava dizeres <em>Raze, és esperto</em>.'],
    103: ['Melhor ainda: achei-te a <strong>ti</strong>.'],
    105: ['<strong>Eu</strong> é que te devia pedir perdão. Condenaram-te pelo que eu fiz.'],
    106: ['E se lá estivesses, talvez te tivesse matado também.'],
    104: ['Talvez seja melhor assim. Agora tens-me a mim.'],
    108: ['Desculpa. É muita desgraça para quem acabou de acordar.'],

    // Running away
    89: ['A fazê-lo mal.'],
    85: ['Para se divertirem. Os serões lá são compridos.'],
    86: ['Há. Só que nunca dura.'],
    80: ['Só posso falar por <strong>mim</strong>. Não conheci outra criança.'],
    81: ['E sei como nos tratam, no teu mundo e no outro.'],
    107: ['E eu mal tinha começado a ser sincero.'],
    75: ['Por agora.'],

    // Growing up
    70: ['Fazes bem. Com bons modos, também ninguém to vai pedir.'],
    71: ['A minha mãe deu-to por bem. Fazia tudo por bem.'],
    73: ['Queria que tivesses o que eu tenho. Só que a dor vem agarrada.'],
    46: ['Disse?'],
    47: ['Ah. Nos teus sonhos. Lá, pelos vistos, falo muito.'],
    56: ['Conheço um livro desses.'],
    57: ['Era da minha mãe. Leste-o todo?'],
    58: ['É pena.'],
    59: ['Alguém se sentou a escrever como se tortura um de nós, passo a passo, para quem souber ler. Imagina.'],
    62: ['Nunca ninguém me disse nada tão simpático. Também não há muito por onde escolher.'],
    63: ['Estou no Inferno. Lá não se está a salvo. Só se escolhe o perigo.'],
    64: ['O mundo já tem ideias que cheguem sobre o que fazer comigo.'],
    65: ['Pois não. Já tinha dado por isso.'],
    60: ['Queimei-o.'],
    61: ['Ainda bem.'],
    50: ['<strong>Aaaah!</strong>'],
    51: ['Pára! Nem mais uma palavra!'],
    49: ['Nunca me fales de outros demonspawn. Nunca.'],
    53: ['Detesto-os. Detestamo-nos todos uns aos outros. É o que temos em comum.'],
    54: ['Ande ele à solta ou atrás de uma parede, não quero ouvir-lhe o nome. Nem o de mais nenhum.'],
    52: ['Eu sei onde leste sobre essa criatura. Era o livro da minha mãe.'],
    55: ['Leste-o todo?'],
    48: ['Não era difícil. Acontece a todos nós.'],
    41: ['E que agradecida que ela é.'],

    // Keep away from portals
    34: ['Enforcados? Tentáculos? Se os vires num portal, não lhe toques.'],
    35: ['São falsos. Há quem os grave por cima dos verdadeiros, e quem lá passar não chega a lado nenhum.'],
    33: ['A um portal tanto lhe faz quem tu és. Só lhe interessa o que lá está escrito.'],
    37: ['E se alguém te der de graça a chave de um portal, não a uses. Quase todas abrem para o meio do fogo.'],
    36: ['O que me escondes só te pode prejudicar. Conheço-te. Ainda fazes um disparate.'],
    22: ['A minha voz é minha! Os teus sonhos é que estão avariados!'],
    23: ['Se te portares bem, pode ser que um dia me vejas.'],
    15: ['Claro. Florinhas, presumo.'],
    8: ['Às ordens da senhora. Eu nem aqui estou.'],
    9: ['Ainda bem. Então queria dar-te uma palavrinha.'],
    10: ['Pronto, pronto. Era um sonho, e já passou. Quando puderes, queria dar-te uma palavrinha.'],
  },

  pc: {
    // Waking up
    0: 'Desculpe, senhor Fisher. Tenho de escrever uma coisa.',
    1: 'Deixe-me. Estou ocupada.',
    2: 'Estou bem.',
    3: 'Mal. Tenho medo.',
    4: 'Um momento, por favor. Quero só apontar uma coisa.',
    5: 'Sobre quê? <em>[Foi só um sonho. Deixá-lo.]</em>',

    // Keep away from portals
    6: 'Está bem. Sobre quê? <em>[Foi só um sonho.]</em>',

    // Waking up
    7: 'Estivemos. Pode vir a dar jeito.',

    // Raze
    8: 'Chiu. Agora não.',
    9: 'Gosto de desenhar, mais nada.',
    10: 'Cala-te.',

    // In the notebook
    11: 'Foste tu que me mostraste isto. No sonho.',
    12: 'Queres que abra a porcaria do livro, para veres?',
    13: '<em>[Descrever-lhe os sinais.]</em>',
    14: 'Foi um sonho. Enforcados, tentáculos. Só isso.',

    // Raze
    15: '<strong>Importava-me</strong>, sim.',

    // What the signs looked like
    16: 'Eras um menino pequeno. Tinhas medo.',

    // Raze
    17: 'Eras uma criança. Essa voz de homem é a fingir.',

    // What the signs looked like
    18: 'Sei lá. Nunca te vi.',
    19: 'Não.',
    20: 'Posso ter-me esquecido de metade.',
    21: 'Tens a certeza? Parecia tão real.',
    22: 'No sonho disseste que a tua mãe morreu por eles!',
    23: 'Obrigada por tomares conta de mim.',
    24: 'Pois, pois.',
    25: 'Raze... alguma vez te torturaram?',
    26: '<em>[Não lhe perguntar mais nada.]</em>',
    27: 'Estou sempre a sonhar contigo acorrentado.',
    28: 'Foste tu que mo disseste.',
    29: 'Li que umas bruxas torturaram um demonspawn.',
    30: 'Há um rapaz num livro, o Dorius. Não me sai da cabeça.',
    31: 'Adivinhei.',
    32: 'Porquê?',

    // Growing up
    33: 'Está bem. Não falo.',
    34: 'Ui.',
    35: 'Li. Página a página.',
    36: 'Não, e tenho pena. És tu que o tens agora?',
    37: 'Não. Meteu-me medo.',
    38: 'Não vou deixar que ninguém te faça isso.',

    // What the signs looked like
    39: 'Mas aí onde estás, estás a salvo de nós?',

    // Growing up
    40: 'Queimaste-o? Com tudo o que lá vinha!',
    41: 'Para te atormentar não preciso de livro, monstro.',
    42: 'Um livro desses, só no lume.',

    // Was he ever tortured?
    43: 'Aconteceu-te alguma coisa em pequenino?',

    // What it is to be one of them
    44: 'E agora estás livre? Isso acabou?',

    // Was he ever tortured?
    45: 'Eu não o devolvia. Sem ele, morria.',

    // What it is to be one of them
    46: 'Eu nunca pedi isto.',
    47: 'Era para isso que a Orchid me queria. E correu mal.',
    48: 'E como sabes o que acontece aos outros?',
    49: 'Já te ouvi que chegue.',
    50: 'E quem te caça no Inferno?',
    51: 'As pessoas têm medo de vocês. Mas os demónios, para que vos caçam?',
    52: 'Então não há sítio nenhum onde estejas a salvo.',
    53: 'E na noite em que ela morreu? Como é que saíste de lá?',
    54: 'Como é que aprendeste a ir lá ter?',
    55: 'Onde é que foste parar?',
    56: 'Apanharam-te?',
    57: '<em>[Esperar.]</em>',
    58: 'E depois aprendeste a ler sozinho.',
    59: 'Ainda bem que achaste maneira.',
    60: 'Tenho pena de não ter estado lá.',
    61: 'Por agora, já chega da tua voz.',
    62: 'Não sei. Houve alguém?',
    63: 'Aprendeste isso tudo num Verão, e ainda me achaste?',
  },

} satisfies Translation<typeof c3_020>;
