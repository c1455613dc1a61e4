import type { Translation } from '../words';
import type { c1_010 } from './c1_010';

export default {
  npc: {
    // The dream
    1: ['...'],
    11: ['Estavam três vidas nas minhas mãos. Em boas mãos, dizia toda a gente.'],
    10: ['Por essa altura eu já tinha vários pesadelos, mas este não falhava uma noite.'],
    9: ['Ela chorava à distância de um braço, e quando eu o estendia já chorava mais longe.'],
    8: ['Aos outros, os sonhos passavam antes do pequeno-almoço. Os meus ficavam a ver-me comer.'],
    7: ['A mulher falava de coisas que ninguém me tinha ensinado, e eu acordava a sabê-las.'],
    6: ['Aquele sonho assentava-me como o casaco de outra pessoa. Ainda trazia coisas nos bolsos.'],
    5: ['...'],
    4: ['Na minha cela só cabem dois pensamentos. Um é a mulher que chora. O outro é uma carta.'],
    3: ['...'],

    // Home
    2: ['Na Primavera da carta o pai ficou sem trabalho, e já não tinha idade para arranjar outro. Comíamos a condizer.'],
    13: ['A casa ainda era nossa, e de vez em quando eu dava-lhe a volta, a ver se tínhamos mais alguma coisa.'],
    14: ['Uma cama era dos meus pais, a outra era minha. Os lençóis eram quase só remendos. Mas lavados.'],
    15: ['Cevada para dois dias, e sal. Em sal éramos ricos.'],
    16: ['Comer era um acontecimento. A mãe até ia buscar a chávena boa, a que só tinha sido colada uma vez.'],
    20: ['Tinha de acontecer alguma coisa, e depressa. Esperar já nós tínhamos experimentado.'],
    17: ['O casaco do pai estava em casa. O pai não.'],
    21: ['Estava com os amigos, ao fundo da viela. Também eram pobres, mas a pobreza <strong>deles</strong> incluía jantar.'],
    18: ['A casa era um quarto só, rente às telhas. Chovia em todos por igual. Eu gostava dela.'],

    // Mother
    19: ['A mãe subia as escadas sem fazer barulho, tirando a tosse.'],
    24: ['O dinheiro da comida dá para mais quatro dias. Três, se vier alguém de visita.'],
    23: ['Por isso vou trabalhar a dias. Os nobres sujam como a outra gente, ao que me dizem.'],
    22: ['A esfregar chão, com a minha idade! Mas tu comes, e não se fala mais nisso.'],
    25: ['Antes que ela respondesse, bateram à porta. Ainda bem.'],
    27: ['Ficámos as duas caladas até baterem à porta.'],

    // The letter
    26: ['A mãe foi ver e voltou com uma carta. Até tinha limpado as mãos para lhe pegar.'],
    38: ['Foi um rapazito que trouxe isto para ti. Estava à espera de uma moeda. Dei-lhe os bons-dias.'],
    37: ['Nunca ninguém me tinha escrito. Toda a gente que eu conhecia morava à distância de um berro.'],
    36: ['O papel era mais grosso do que a sola dos meus sapatos.'],
    35: ['Comecei pelo fim, como o pai fazia com as contas. Dizia: Orchid.'],
    34: ['...'],
    33: ['Orchid era a bruxa curandeira de Feline. Havia quem viajasse dias inteiros só para estar doente na loja dela.'],
    32: ['Metade do Sul de Shermyr devia-lhe a vida. A outra metade dava o nome dela às filhas.'],
    31: ['Um frasco custava uns cobres. Mas Feline inteira tossia, e ela já morava entre os nobres.'],
    30: ['...'],
    29: ['...'],
    28: ['Cara Bright, soube que a menina anda à procura de trabalho. Talvez o trabalho ande à sua procura.'],
    39: ['A Orchid sabe o que cada um de nós traz no peito. É uma sorte estarmos nas mãos dela.'],
    40: ['Preciso de ajuda na loja. De alguém que não se vá embora quando as coisas se complicarem.'],
    43: ['Venha a minha casa amanhã, ao meio-dia. Haverá mais gente. Não deixe que isso a desanime.'],
    42: ['Foi a Orchid que te escolheu! Os deuses abençoaram-nos! Não estou a chorar. São as cebolas.'],
    41: ['Não havia cebolas. Trabalhar para Orchid era ter cebolas, e vizinhos a cumprimentar-nos primeiro.'],
    44: ['À noite já tinha gasto o primeiro ordenado. Só me faltava o lugar.'],
    45: ['Fiquei acordada a fazer contas: quantas cartas teria entregado aquele rapazito?'],
    46: ['A mãe tingiu-me de azul o vestido de noiva dela. Estava quase seco quando saí para casa de Orchid.'],
  },
  pc: {
    0: 'Com essa tosse? A mãe não vai. Trabalho eu.',
    1: 'E desses cobres, o que é que sobra para mim?',
    2: '<em>[Não me sai uma palavra.]</em>',

    3: 'E como é que ela sabe o meu nome?',
    4: 'Aqui há gato.',
    5: 'Trabalhar. Tem mesmo de ser?',
    6: '...',

    7: '<em>[Vou aprender a curar gente. A mãe primeiro.]</em>',
    8: '<em>[Vamos comer. Não peço mais nada.]</em>',
    9: '<em>[O dinheiro. É só pelo dinheiro.]</em>',
    10: '<em>[Vou para os nobres! Os pais que acenem.]</em>',

    11: '<em>[Rezar aos três deuses, pelo sim, pelo não.]</em>',
    12: '<em>[Amanhã à noite há cebolas.]</em>',
    13: '<em>[Aposto que meia cidade recebeu uma.]</em>',
    14: '<em>[Os outros vão ter muito azar.]</em>',
  },
} satisfies Translation<typeof c1_010>;
