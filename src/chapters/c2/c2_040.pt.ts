/*
 * Holds the Portuguese text of the scene in which Brash eats Mark's stew, provokes him by grabbing
 * the narrator, and leaves with her under his orders. The default export pairs an npc table,
 * mixing speech with the narrator's account, with a pc table of her replies and gestures. Nothing
 * is computed: a number selects a text, and the comments inside only group numbers by moment in
 * the scene. Because those groups interleave in pc, the same heading comes up more than once.
 * Type-only imports supply the shape that the object is checked against.
 */
import type { Translation } from '../words';
import type { c2_040 } from './c2_040';

/**
 * Inline tags are part of the text: strong and em mark stress, and a pc entry wholly inside em and
 * square brackets is an action rather than speech, such as 7, the slap. Keep each tag closed
 * within its own string. The narrator and Mark address Brash formally, with o senhor and
 * third-person verbs (pc 2, npc 35), but she says tu to Mark (pc 18). Marreco is the nickname in
 * npc 16, 17, 40 and 55. Entry 16 puts Sir before it and 17 does not, so the two are not
 * interchangeable. A number repeated within one table is a compile error.
 */
export default {
  npc: {
    // What Mark is afraid of
    0: ['Ele tem medo do que eu te faça quando ninguém nos vir. É por isso que quer falar comigo.'],
    1: ['Deixa lá isso. Ouvi dizer que foram noivos. Chegaste a ir para a cama com ele? Com aquele fedelho?'],
    2: ['É disso que ele tem medo. Eu perguntei por ele.'],
    4: ['Ora, ora. Então vamos lá ouvir o que quer o fracote.'],
    13: ['Então anda. E não te percas por aí.'],

    // Among the tents
    14: ['...'],
    18: ['Mark estava entre as tendas, a soprar uma tigela de guisado. Tinha lá dentro uma segunda colher. Não nos viu chegar.'],
    16: ['Sir Marreco! Cá está ele!'],

    // About Flora
    21: ['Sir Brash.'],
    38: ['A Flora contou-me o que o senhor e o seu amigo pensam das mulheres que lutam. E como trataram do assunto.'],
    37: ['Isso é guisado?'],
    36: ['Se uma rapariga não segura o próprio arco, não tem nada que fazer aqui. Os lobos não são nem metade tão simpáticos.'],
    35: ['Já que fala em lobos, onde se meteram quando eles vieram?'],
    34: ['A mijar.'],
    33: ['O tempo todo? Os meus homens estavam a morrer!'],
    32: ['A tua segunda querida também lá não estava. Fugiu para o lado errado, direitinha a nós.'],
    31: ['Eu mandava-ta de volta. O <strong>Jarlan</strong> é que achou que lhe fazia bem uma lição.'],
    30: ['Teve sorte. Foi do arco que ele se agradou.'],
    29: ['Então é verdade o que dizem de Scarcewall e das mulheres. Nem se dá ao trabalho de o negar.'],
    28: ['Tirei a Flora das vigias, e não sai de ao pé de mim enquanto o senhor e o seu amigo estiverem neste acampamento.'],
    27: ['Fica com ela. Gosto mais desta.'],
    26: ['Tirou a tigela das mãos de Mark e pôs-se a comer. Por cima da colher olhava para mim, com o olho verde e com o preto.'],
    25: ['Perguntei-me se o preto via alguma coisa. Depois voltei a olhar para a colher.'],
    24: ['Desculpa, Bright. Tinha-te guardado aquilo. Desculpa isto tudo.'],
    23: ['Eu ia em teu lugar. Mas só podia ir uma vez.'],
    22: ['Sir Brash. Pela sua honra, pelos seus deuses, ou só para poder dormir: trate-a com respeito. Suplico-lhe.'],
    40: ['Vou ser simpático com ela, Marreco. Porque não havia de ser?'],
    41: ['Rapou a tigela e olhou-me para o peito da armadura.'],
    42: ['Mark viu. Continuava de mãos estendidas, como se a tigela ainda lá estivesse.'],
    50: ['Então Brash pegou-me pela cintura e puxou-me para si. Estalou-me uma costela, e eu gritei.'],
    49: ['Senti-lhe o bafo no pescoço, mesmo por cima da gola. Ele sabia o que ela tapava.'],
    48: ['É só costelas. Coitadinha.'],
    46: ['Devias tê-la afastado dos sarilhos, Senhor Cavaleiro. Se fosse minha, nunca tinha visto uma prisão.'],
    52: ['Brash não me largou. Mark tremia. Levou a mão à espada, e a mão não fez mais nada.'],

    // Orders
    72: ['Por favor, Sir Brash. Seja razoável.'],
    71: ['<em>Por favor</em>, diz ele. Bem, já que suplica com tão bons modos.'],
    70: ['Largou-me. Eu tinha estado em bicos de pés. Olhei para Mark, e Mark olhava para a mão.'],
    69: ['Conto que cumpra as ordens do Lorde Segundo, senhor, à letra. Ela vai convosco como reserva, e é só.'],
    68: ['E gostava que me dissesse que tem um plano, e que o plano não é <strong>ela</strong>.'],
    67: ['Um plano? Tu mandas uma rapariga contra uma bruxa, e eu trago para casa o que sobrar. É esse o plano.'],
    66: ['Ouviu o que eu disse? São ordens do Lorde Segundo.'],
    65: ['São ordens para <strong>ti</strong>. Eu já tenho as minhas, e chegam-me. Faço o que tiver de fazer.'],
    64: ['Mas basta acabar com a bruxa! Não é preciso <strong>usar</strong>—'],
    63: ['Julgas que isto me dá gosto?'],
    62: ['Tomas-me por um bruto de Scarcewall, sem coração, que gosta de levar raparigas à morte?'],
    61: ['Não sei por quem o tomo, senhor. Mas faça por ela o que puder, e traga-a de volta.'],
    60: ['Partem assim que o senhor e os homens estiverem prontos.'],
    59: ['Bright, a partir de agora estás às ordens do Sir Brash.'],
    58: ['De Scarcewall só vai ele. O Lorde Mace quer lá um homem dos seus, para ver a coisa feita.'],
    57: ['E o que é que se diz a quem nos ajuda, ó lombriga?'],
    56: ['Digo que estou ansioso por vê-lo pelas costas, <em>Sir</em> Brash. Vá buscar os seus homens e parta.'],
    55: ['Toma lá a tua tigela. Vai comer qualquer coisa, Marreco. Estás com pior cara do que ela.'],
    54: ['Mark foi-se embora e não olhou para trás. A costela partida já me tinha sarado, e eu estava sozinha com Brash.'],
    51: ['O braço dele afrouxou, coisa de um fôlego.'],
    47: ['Devias tê-la afastado dos sarilhos, soldado. Se fosse minha, nunca tinha visto uma prisão.'],
    43: ['Agora sentia-o a olhar-me para as costas.'],
    44: ['Está-me a mostrar tudo o que tem! Como é que eu havia de ser mau para isto?'],
    45: ['Olhou-me de alto a baixo, sem pressa. Eu tinha querido ser atrevida, e só tive vergonha.'],

    // In front of Mark
    39: ['Vês? Tem mais juízo do que tu.'],
    17: ['Marreco! Cá está ele!'],
    19: ['...'],
    20: ['Mark estava entre as tendas, a soprar uma tigela de guisado. Tinha lá dentro uma segunda colher. Não viu chegar Brash.'],
    3: ['Percebeste mal, gatinha. O que <strong>tu</strong> queres não conta.'],
    6: ['Percebeste mal. Se <strong>eu</strong> te quisesse, ninguém te perguntava o que preferias.'],
    7: ['Tens sorte. Não quero.'],
    5: ['Vamos lá ouvir o que ele quer.'],
    8: ['Ele nem mexeu a cabeça. A mim é que me ficou a doer a mão.'],
    9: ['Escusas de mo dizer. Vejo-o eu, pela maneira como ele olhar para ti.'],
    10: ['E já que lá vou, oiço o que ele quer.'],
    15: ['Vejo mais do que tu gostavas. Anda.'],
    12: ['Ergueu uma sobrancelha. O olho por baixo era verde-azeitona e não acreditava em mim.'],
    11: ['Então sempre há qualquer coisa dentro daquelas calças. Vamos lá ouvir o que ele me quer.'],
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
    9: 'Cheguei. E ia outra vez, antes de tocar em si.',
    10: 'Isso acabou. Podemos mudar de assunto, por favor?',
    11: 'Nunca fui para a cama com o Mark.',
    12: 'E tem razão para ter medo. O senhor é tão bonito.',
    13: 'Não precisa. Antes morrer do que tocar em si.',
    14: '...',
    15: 'Também vou. É de mim que vão falar.',

    // In front of Mark
    16: 'O senhor? Nem que lhe mordesse.',

    // What Mark is afraid of
    17: '<em>[Segui-lo de longe.]</em>',

    // Among the tents
    18: 'Pára, Mark. Isto é humilhante.',

    // About Flora
    19: 'Toma tu conta da Flora, Mark. Eu cá me arranjo.',
    20: 'Não te preocupes, Mark. Ele não me incomoda.',

    // Among the tents
    21: 'Agora é que falas por mim? Chegas uma execução atrasado.',

    // About Flora
    22: '<em>[Baixar os olhos.]</em>',
    23: '<em>[Tentar não lhe ligar.]</em>',
    24: '<em>[Virar-lhe as costas.]</em>',
    25: '<em>[Pôr-me em pose para ele.]</em>',
    26: 'É assim que trata os aliados?',
    27: 'Mark!',
    28: 'Está a magoar-me.',
    29: 'Largue-me!',
    30: '<em>[Fulminá-lo com o olhar.]</em>',
    31: '<em>[Abraçá-lo também. Mark que veja.]</em>',
  },

} satisfies Translation<typeof c2_040>;
