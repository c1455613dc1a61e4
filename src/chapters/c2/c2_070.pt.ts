import type { Translation } from '../words';
import type { c2_070 } from './c2_070';

export default {
  npc: {
    // A look
    0: ['...'],
    1: ['Porque é que estás a olhar assim para mim? Há alguma coisa que não percebas?'],

    // Ask away
    7: ['Pergunta lá, gatinha.'],
    38: ['Porque ele era cobarde e não me podia impedir. Sabes isso melhor do que ninguém. Para que perguntas?'],
    39: ['Eu até estava com <strong>esperança</strong> de que desse luta. Foi mais esperto.'],
    37: ['Bom, agora trataste tu dele. Veneno! É como as mulheres fazem. Mas está feito.'],
    41: ['Estava a pedi-las, o fedelho.'],

    // Her protectors
    42: ['Olhou para a minha cintura, onde me tinha agarrado no acampamento.'],
    49: ['Não tens carne nenhuma. Aquele queque não durou muito.'],
    47: ['Belos protectores tinhas tu. Esse teu morto e esse lorde.'],
    52: ['Os soldados dele são uns cobardes que falam de honra. Mandaram a rapariga, pois.'],
    60: ['Que parvoíce, não foi? O teu lorde deve ter pensado que ainda servias para alguma coisa.'],
    61: ['São todos iguais, lá na tua terra. E não se fala mais nisso.'],
    10: ['Então anda. Atrás dos outros.'],
    11: ['Mais alguma coisa?'],

    // Why he did it
    35: ['Porque é um cobarde, e não me podia impedir.'],
    36: ['Eu até estava com <strong>esperança</strong> de que desse luta. Foi mais esperto.'],
    40: ['Apeteceu-me, raios. Porquê, incomodou-te?'],
    46: ['Eu olho para onde quero. Experimenta impedir-me.'],
    43: ['Que fique com ela. É o cãozinho de toda a gente, e há-de sê-lo até morrer. Já chega.'],
    45: ['Se fosses minha, estavas na cozinha. Segura de quê?'],

    // The eye
    12: ['Baixou os olhos para mim, e só então tive a certeza. O olho preto também me via.'],
    13: ['Um machado.'],
    14: ['Isso não queres tu saber. Acredita que não.'],
    15: ['Vais passar a olhar para mim de outra maneira.'],
    18: ['Já lá vai muito tempo. Ainda não era cavaleiro.'],
    19: ['É o que me dizem. Eu só espreito lá de dentro.'],
    20: ['Foi um lenhador. Eu tinha-lhe feito uma das minhas, e ele veio de longe cobrar-ma.'],
    21: ['Adormeci encostado a uma árvore. Acordei com o machado dele na cara. Não é maneira de acordar.'],
    22: ['Havia lá uma rapariga em casa. Filha dele, que eu saiba. Nada de especial.'],
    23: ['Uma machadada na cara não valia ela, isso te garanto. Ah.'],
    27: ['Eu disse-te que não ias gostar.'],
    26: ['Ao menos pagou-me a cara. Com a vida.'],
    29: ['Tinha. E que é que isso interessa?'],
    30: ['Não te escapa nada, pois não, bichaninha?'],
    31: ['Matei. Estava habituado a árvores. Essas não se levantam.'],
    32: ['Numa luta a sério aprende-se a continuar a bater, com toda a força. Ou já não se aprende mais nada.'],
    33: ['Credo, não! Tirei-o primeiro. Ele estava habituado a árvores, e essas não se levantam.'],
    34: ['Rico, queres tu dizer.'],
    28: ['Também ele. Estragou-me a cara. Tinha de morrer por isso.'],
    24: ['Sei lá o que ele era. Quis estragar-me a cara e morrer por isso. Conseguiu as duas coisas.'],
    25: ['Pois. Ao menos pagou por isso. Com a vida.'],
    16: ['Ainda bem. Há coisas que mais vale não saber.'],
    17: ['Qual guerreiro? Qual demónio? Foi um pobre diabo com um machado. Não vais gostar.'],

    // The witch's lair
    63: ['Isso digo-to quando lá chegarmos.'],
    65: ['Não fui eu que pedi companhia. Já atravessei esta maldita floresta, e foi sozinho.'],
    66: ['Quanto à bruxa: se ela me matar a <strong>mim</strong>, a <strong>ti</strong> mata-te a bocejar.'],
    64: ['Mas eles dizem que tens de ir, por isso vais. Azar o teu, boneca.'],
    67: ['Sei lá eu. O teu lorde, para começar. E mais uns quantos gatos lá dos teus.'],
    71: ['Raios, claro que sei! Só que não te adianta nada!'],
    68: ['Se sairmos de lá os dois com vida, podes atar-me a uma cama e dar-me uvas à boca.'],
    69: ['Não tens de andar animada. Tens é de não me andar debaixo dos pés.'],
    70: ['E ir procurar-te o cu em cada vala daqui até Ravage? Não vales o trabalho.'],
    72: ['Sim.'],
    53: ['Deitou-me um olhar de poucos amigos.'],
    54: ['Está bem. Talvez não.'],
    56: ['Quando eu disse sincero, fez cara de quem foi picado por uma vespa.'],
    57: ['Eu? Quem é que te disse isso?'],
    55: ['Bom, ao pé <strong>deles</strong>, se calhar...'],
    58: ['Manda-te para o cadafalso, e tu ainda dizes bem dele! Se ouvisse isso, chorava.'],
    59: ['O teu lorde faz o que é bom para o teu lorde. São todos assim.'],
    62: ['Estás a ver? Vais aprendendo.'],
    48: ['Belos protectores tens tu. O teu querido e esse lorde.'],
    51: ['O teu querido e os rapazes dele são uns cobardes que falam de honra. E o teu lorde estava farto de te dar de comer.'],
    50: ['Acredito. Tu na prisão, e ele com a cama fria.'],
    44: ['Perdeste uma boa, gatinha. Quando aquilo lhe chegou, saltaram-lhe os olhos como ovos cozidos.'],
    9: ['O gato comeu-te a língua?'],
    8: ['Nesse tom, não. Sou um cavaleiro de Scarcewall. Assim só me falam <em>uma</em> vez.'],
    2: ['Sim. Antes que aqueles dois heróis se matem um ao outro à flechada. Atrás deles.'],
    5: ['Estás a dizer a um cavaleiro de Scarcewall o que há-de fazer?'],
    6: ['Outros ficaram sem dentes por menos. Tu pareces precisar dos teus. Quando é que te deram de comer?'],
    4: ['Anda, atrás deles. E em paz não te deixo.'],
  },

  pc: {
    // A look
    0: 'Há, senhor. Posso perguntar-lhe umas coisas?',
    1: 'Eu não percebo <em>nada</em> disto!',
    2: 'Não, senhor. Seguimos?',
    3: 'Deixe-me em paz, só isso.',

    // Ask away
    4: 'Porque é que me fez aquilo, à frente do Mark?',
    5: 'Porque é que me fez aquilo, à frente do Mark?',
    6: 'O que foi que lhe aconteceu ao olho?',
    7: 'Que tenho eu de fazer quando chegarmos à bruxa?',
    8: '<em>[Não dizer nada. Não me atrevo.]</em>',

    // The witch's lair
    9: '<em>[Não dizer nada. Não me atrevo.]</em>',

    // Her protectors
    10: 'Não, obrigada, senhor.',
    11: 'Não. Também não me respondia.',

    // The eye
    12: 'De quem?',
    13: 'Como é que isso foi?',
    14: 'Porquê?',
    15: 'Quero, sim.',
    16: 'Porque não havia de querer?',
    17: 'Foi um grande guerreiro? Ou um demónio?',
    18: 'Está bem. Se o senhor o diz.',
    19: 'Conte lá!',
    20: 'Vou gostar, de certeza.',
    21: 'Então não conte.',
    22: 'E ainda está preto?',
    23: '<em>[Ouvir.]</em>',
    24: 'O que lhe tinha feito?',
    25: 'E nem forças teve para acabar consigo?',
    26: 'Coitado de si.',
    27: '<em>[Ficar a olhar para ele.]</em>',
    28: 'Sua escumalha.',
    29: 'Então mereceu-a.',
    30: 'O homem tinha razão.',
    31: 'Já calculava.',
    32: 'Matou-o? Com a cabeça aberta?',
    33: 'Ainda tinha o machado espetado? É tão funda, a cicatriz.',
    34: 'Ainda é um homem bonito.',

    // Why he did it
    35: 'E para isso fez pouco dele à frente de todos?',
    36: 'Eu achei graça.',

    // Ask away
    37: 'Pena o senhor não lhe ter cortado a cabeça.',
    38: 'Se eu fosse sua, estava segura? Disse aquilo a sério?',
    39: 'Eu achei graça.',
    40: 'Pena o senhor não lhe ter cortado a cabeça.',

    // Why he did it
    41: 'Incomodou. Não sou um recado para o Mark.',

    // Ask away
    42: 'As minhas costelas estiveram negras um minuto inteiro.',

    // Why he did it
    43: 'Isso é cá entre mim e o Mark.',
    44: 'Não. O Mark mereceu.',
    45: 'Antes não tivesse perguntado.',
    46: 'Como se alguém estivesse seguro numa cozinha.',
    47: 'Seu porco.',

    // The witch's lair
    48: 'Porque é que me mandaram a mim, e não mais soldados?',

    // Her protectors
    49: 'O senhor não é melhor.',
    50: 'Mas o senhor é um homem a sério. E é sincero.',

    // The witch's lair
    51: 'Fazem o que podem por Feline.',

    // Her protectors
    52: 'Tem razão.',

    // The witch's lair
    53: 'Não é meu querido. Acabou-se.',

    // Her protectors
    54: 'Porque é que me mandaram a mim, e não mais soldados?',
    55: 'O Lorde Segundo faz o que pode por Feline.',

    // The witch's lair
    56: 'O Mark não é assim.',
    57: 'O senhor não sabe nada disso.',
    58: 'Ele tinha de pensar no futuro. Eu estragava-lho.',
    59: 'Podia ter-me defendido. Defendeu o lorde dele.',

    // Her protectors
    60: 'Estava condenada à morte. Nem tinham de me dar de comer.',
    61: 'Odeio-os a todos.',

    // The witch's lair
    62: 'Não deixa de ser verdade.',

    // Her protectors
    63: 'Odeio-os a todos.',
    64: 'Não deixa de ser verdade.',

    // The witch's lair
    65: 'Diga-mo pelo caminho.',
    66: 'Porque não agora?',
    67: 'O senhor também não sabe, pois não?',
    68: 'Está bem.',
    69: 'Quem é que diz que tenho de ir?',
    70: 'Havemos de sair de lá, senhor. Eu saio sempre.',
    71: 'O senhor sabe mesmo animar uma pessoa.',
    72: 'Se não lhe sirvo para nada, deixe-me fugir.',
    73: 'Não sabe?',
    74: 'E alguma gente de Scarcewall, suponho.',
  },

} satisfies Translation<typeof c2_070>;
