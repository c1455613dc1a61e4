import type { Translation } from '../words';
import type { c1_140 } from './c1_140';

export default {
  npc: {
    // The strange room
    0: ['Pelo caminho, Rose contou-me como tinha sido o Verão. Perdi um lindo.'],
    2: ['As outras celas estavam todas vazias, e uma delas tinha cama.'],
    3: ['Ao fundo de um corredor havia um portão de ferro, e por baixo dele uma risca de luz do dia.'],
    4: ['A banheira já tinha sido caixão. Cheguei um bocado tarde.'],
    6: ['Na prateleira estava um livro. Quis logo ficar com ele, mas Rose estava a ver, por isso admirei a prateleira.'],
    7: ['Correntes, grilhetas, argolas na parede. Quem mobilou aquilo só teve uma ideia.'],
    8: ['Lá estava a armadura, e por baixo roupa lavada. Não sabia que se podia amar uma camisa.'],
    9: ['Espigões, e atrás dos espigões mais espigões.'],
    12: ['Ninguém estava a usá-los. Fiquei um bocado à escuta, para ter a certeza.'],
    11: ['No meio, o chão descia para um ralo, e aí deixei de fazer suposições.'],

    // The mirror
    5: ['A um canto, um espelho partido, cheio de ganchos e tenazes.'],
    19: ['Dei um passo para o lado e procurei o demónio. Só lá estava uma rapariga.'],
    18: ['...'],
    17: ['Há meses que os meus dedos conheciam a cicatriz. Não me tinham dito que era preta.'],
    16: ['Dava a volta toda, como a racha da nossa chávena boa. Eu também só tinha sido colada uma vez.'],
    15: ['Com uma gola não se via. Experimentei com as mãos. Foram precisas as duas.'],
    13: ['...'],
    14: ['...'],

    // The coffin
    10: ['Lá para dentro! És um amor de rapariga, mas lá que cheiras, cheiras.'],
    23: ['A armadura é para depois. Era minha. Deu-me sempre muita sorte.'],
    22: ['Espero por ti lá fora. Só há uma saída, não nos desencontramos.'],
    20: ['Foi pelo corredor fora, para a luz do dia, e eu despi-me e entrei na banheira.'],
    21: ['Foi-se embora a trautear, e eu despi-me e entrei na banheira.'],
    24: ['A água estava fria. Que maravilha. Disse-o em voz alta, e ninguém cuspiu.'],
    26: ['Meti a cabeça debaixo de água. Enquanto tive fôlego, esteve tudo bem.'],
    25: ['Tinham-me cortado a cabeça por coisa nenhuma. Agora só faltava uma porta, e estava aberta.'],
    36: ['...'],

    // The armour
    37: ['Só saí quando tinha as mãos azuis. Depois sequei-as e peguei na armadura.'],
    35: ['Era couro velho, do bom, e pesava menos do que o vestido da mãe.'],
    34: ['Tinha sido feita para alguém rápido, e remendada uma vez, entre os ombros.'],
    33: ['Debaixo do cinto estava qualquer coisa presa.'],
    32: ['Caiu um frasquinho. Era dos que não se partem.'],
    31: ['Ninguém cosia xarope para a tosse a um cinto.'],
    30: ['Tirei a rolha. Os remédios de Orchid cheiravam todos a alguma coisa. Aquilo não.'],
    27: ['Então era assim que Rose fazia amigos. Lembrei-me logo de umas pessoas com cara de sede.'],
    28: ['Rose tinha-me pedido desculpa pelas escadas. E este tempo todo tinha aquilo.'],
    29: ['Era veneno, claro como água, e ia bem com qualquer prato.'],

    // The book
    38: ['Depois vi uma coisa melhor.'],
    39: ['O livro continuava na prateleira, e Rose já não estava a ver.'],
    42: ['Era velho, e da capa olhava para mim uma cabeça de demónio.'],
    40: ['Numa prateleira cheia de pó havia um livro com uma cabeça de demónio na capa.'],
    43: ['...'],
    41: ['Abri-o, e não tinha nada, página atrás de página.'],
    47: ['Papel limpo! Na cela, eu escrevia na parede, com um dedo.'],
    46: ['Só me faltava uma pena. Já sabia como começar: encontraram Orchid. Não encontraram criança nenhuma.'],
    45: ['Levei o livro. Ninguém ia dar pela falta dele. Pela do menino também ninguém deu.'],
    44: ['...'],

    // Out
    49: ['Sem a sujidade, a rapariga do espelho era branca como uma vela. Ninguém a mandaria para a guerra.'],
    50: ['Saí. Rose segurava-me o portão com uma mão. A outra, não a vi.'],
    48: ['...'],
  },
  pc: {
    0: '<em>[Não tarda, tenho a minha vida de volta.]</em>',
    1: '<em>[Limpo o meu nome e volto para casa.]</em>',
    2: '<em>[Essa vida acabou. Arranjo uma melhor.]</em>',
    3: '<em>[Mal me veja livre, pagam-mas. Todos.]</em>',
    4: '<em>[Custava-me a cabeça. Outra vez. Não.]</em>',
    5: '<em>[Fico com ele. Depois logo se vê.]</em>',
    6: '<em>[Que atenciosa! Será que há mais?]</em>',
    7: '<em>[Olhar mais uma vez para o espelho.]</em>',
    8: '<em>[Sair, para a Rose e para o céu.]</em>',
  },
} satisfies Translation<typeof c1_140>;
