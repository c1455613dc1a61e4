import type { Translation } from '../words';
import type { c2_040 } from './c2_040';

export default {
  npc: {
    // What Mark is afraid of
    0: ['O teu soldadinho tem medo do que eu te faça quando ninguém nos vir. É disso que ele quer falar.'],
    1: ['Deixa lá isso. Ouvi dizer que foram noivos. Chegaste a ir para a cama com ele? Com aquele fedelho?'],
    2: ['É disso que <em>ele</em> tem medo.'],
    4: ['Bem. Vamos lá ver o que quer o fracote.'],
    13: ['Então anda. E fica onde eu te veja. Não vou à tua procura.'],

    // Among the tents
    14: ['...'],
    18: ['Mark estava entre as tendas, de lista na mão. Flora afastava-se dele, a limpar a cara.'],
    16: ['Sir Marreco! Cá está ele!'],

    // About Flora
    21: ['Sir Brash.'],
    38: ['A Flora contou-me o que o senhor pensa das mulheres que lutam. E o que lhes faz.'],
    37: ['E então?'],
    36: ['Se uma rapariga não segura o próprio arco, não tem nada que fazer num acampamento. Os lobos não são tão meigos.'],
    35: ['Já que fala em lobos: onde estiveram durante a batalha?'],
    34: ['A mijar.'],
    33: ['Durante a batalha <em>toda</em>?'],
    32: ['E a tua segunda querida? Também não estava lá. Fugiu para o lado errado, direitinha a nós.'],
    31: ['Nós íamos mandar-ta de volta. Mas o <strong>Jarlan</strong> achou que lhe fazia bem uma lição.'],
    30: ['Teve sorte. Foi do arco que ele se agradou.'],
    29: ['Então é verdade o que dizem de vocês e das mulheres. Nem sequer o escondem.'],
    28: ['Tirei a Flora das vigias. Não sai de ao pé de mim até o senhor e o seu amigo se irem embora.'],
    27: ['Por mim, óptimo. Gosto mais desta.'],
    26: ['Olhou para mim, primeiro com o olho verde, depois com o preto.'],
    25: ['Perguntei-me se o preto via alguma coisa.'],
    24: ['Desculpa, Bright. Não te posso poupar a isto.'],
    23: ['Eu ia em teu lugar. Mas só podia ir uma vez.'],
    22: ['Sir Brash. Pela sua honra, pelos seus deuses, ou só para poder dormir: trate-a com respeito. Suplico-lhe.'],
    40: ['Ela não precisa de ti, Marreco. Vou ser um amor para ela.'],
    41: ['Disse-o a Mark. Mas estava a olhar para o peito da minha armadura.'],
    42: ['Mark viu para onde ele olhava, e amarrotou a lista na mão.'],
    50: ['Brash agarrou-me pela cintura e puxou-me para si com tanta força que gritei.'],
    49: ['Senti-lhe o bafo no pescoço, mesmo por cima da gola. Ele sabia o que ela tapava.'],
    48: ['Ah, é só costelas. Coitadinha.'],
    46: ['Devias tê-la afastado dos sarilhos, Senhor Cavaleiro. Se fosse minha, nunca tinha visto uma prisão.'],
    52: ['Mark tremia. Levou a mão à espada, e a mão não fez mais nada.'],

    // Orders
    72: ['Por favor, Sir Brash. Seja razoável.'],
    71: ['<em>Por favor</em>, diz ele. Bem, já que suplica com tão bons modos.'],
    70: ['Largou-me. Só então reparei que tinha estado em bicos de pés.'],
    69: ['Conto que cumpra à letra as ordens do meu lorde. Ela vai convosco como reserva. Mais nada.'],
    68: ['Diga-me ao menos que tem um plano, e que o plano não é ela.'],
    67: ['Um plano? <strong>Tu</strong> mandas uma rapariga contra uma bruxa, e eu trago para casa o que sobrar. É esse o plano.'],
    66: ['Ouviu o que eu disse? São ordens do Lorde Segundo.'],
    65: ['Isso são ordens para <strong>ti</strong>. Eu tenho as minhas, e já me chegam. Faço o que tiver de fazer.'],
    64: ['Mas basta acabar com a bruxa! Não é preciso <strong>usar</strong>—'],
    63: ['Julgas que isto me dá gosto?'],
    62: ['Achas que em Scarcewall fazem fila para levar uma rapariga à morte?'],
    61: ['Então leve-a atrás de si, senhor. Faça por ela o que puder, e traga-a de volta.'],
    60: ['Partem assim que o senhor e os seus homens estiverem prontos.'],
    59: ['Bright, a partir de agora fazes parte da expedição do Sir Brash.'],
    58: ['De Scarcewall só vai ele. O Lorde Mace quer lá um homem dos seus, para ver a coisa feita.'],
    57: ['E o que é que se diz a quem nos ajuda, ó lombriga?'],
    56: ['Digo que estou ansioso por vê-lo pelas costas, <em>Sir</em> Brash. Vá buscar os seus homens e parta.'],
    55: ['Vai comer qualquer coisa, Marreco. Estás com pior cara do que ela.'],
    54: ['Mark foi-se embora e não olhou para trás. As costelas já me tinham sarado, e eu estava sozinha com Brash.'],
    51: ['O braço dele afrouxou, coisa de um fôlego.'],
    47: ['Devias tê-la afastado dos sarilhos, soldado. Se fosse minha, nunca tinha visto uma prisão.'],
    43: ['Agora olhava para a parte de trás. Eu sentia bem para onde.'],
    44: ['Como é que eu havia de ser mau para uma rapariga com tanta vontade de me mostrar tudo?'],
    45: ['Brash olhou, e sem pressa nenhuma. Só lhe faltou ver-me os dentes.'],

    // In front of Mark
    39: ['Rapariga esperta.'],
    17: ['Marreco! Cá está ele!'],
    19: ['...'],
    20: ['Mark estava entre as tendas, de lista na mão, e não o viu chegar.'],
    3: ['Percebeste mal, gatinha. O que <strong>tu</strong> queres não conta.'],
    6: ['Percebeste mal. Se <strong>eu</strong> te quisesse, ninguém te perguntava o que preferias.'],
    7: ['Tens sorte. Não quero.'],
    5: ['Vou ver o que ele quer.'],
    8: ['A cara dele nem se virou com a bofetada. Depois mostrou-me os dentes.'],
    9: ['Então não digas. Eu descubro sozinho, pela maneira como ele olhar para ti.'],
    10: ['E já que o vou ver, oiço também o que ele quer.'],
    15: ['Vejo mais eu a dormir do que tu de olhos arregalados.'],
    12: ['Ergueu uma sobrancelha. O olho por baixo era verde-azeitona, e não acreditava em mim.'],
    11: ['Então <em>sempre</em> há qualquer coisa dentro daquelas calças. Vamos ouvir o que ele quer.'],
  },

  pc: {
    // What Mark is afraid of
    0: 'Pensei que ele estava preocupado com a missão.',
    1: 'E o que me fazia?',
    2: 'Experimente, e eu mato-o.',
    3: '<em>[Começar a tremer.]</em>',
    4: '<em>[Corar.]</em>',
    5: 'É isso que quer fazer comigo?',
    6: 'Como se atreve a perguntar-me isso!',
    7: '<em>[Dar-lhe uma bofetada.]</em>',
    8: 'Não.',
    9: 'Cheguei. E antes ele mais cem vezes do que o senhor uma.',
    10: 'Isso acabou. Podemos mudar de assunto, por favor?',
    11: 'Nunca fui para a cama com o Mark.',
    12: 'E tem razão para ter medo. O senhor é tão bonito.',
    13: 'Não precisa. Antes morrer do que tocar em si.',
    14: '...',
    15: 'Também vou. É de mim que vão falar.',

    // In front of Mark
    16: 'O senhor não vê nada. É estúpido de mais.',

    // What Mark is afraid of
    17: '<em>[Segui-lo de longe.]</em>',

    // Among the tents
    18: 'Pára, Mark. Isto é humilhante.',

    // About Flora
    19: 'Toma tu conta da Flora, Mark. Eu cá me arranjo.',
    20: 'Não te preocupes, Mark. Ele não me incomoda.',

    // Among the tents
    21: '<em>Agora</em> é que falas por mim? Chegas uma execução atrasado.',

    // About Flora
    22: '<em>[Baixar os olhos.]</em>',
    23: '<em>[Tentar não lhe ligar.]</em>',
    24: '<em>[Virar-lhe as costas.]</em>',
    25: '<em>[Pôr-me em pose para ele.]</em>',
    26: 'É assim que trata os aliados?',
    27: 'Mark!',
    28: 'Está a magoar-me.',
    29: 'Largue-me!',
    30: '<em>[Lançar-lhe um olhar indignado.]</em>',
    31: '<em>[Abraçá-lo também, só para irritar Mark.]</em>',
  },

} satisfies Translation<typeof c2_040>;
