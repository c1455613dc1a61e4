import type { Translation } from '../words';
import type { c2_030 } from './c2_030';

export default {
  npc: {
    // Alone into the forest
    0: ['Entrar sozinha naquela floresta não era sensato. Os dois guardas olharam para as botas e deixaram-me passar.'],
    1: ['Era cerrada até ao chão. Podia estar ali deitada uma matilha inteira de worgs.'],
    38: ['Junto a uma árvore vi dois mantos brancos. Eram aqueles os cavaleiros que Lorde Mace nos tinha mandado.'],
    37: ['Entre eles estava Flora, encostada ao tronco. Na aljava não lhe faltava uma única flecha.'],
    36: ['Fui-me chegando, até os conseguir ouvir. Mais perto os pés não quiseram.'],

    // The bow
    35: ["'Tão, desembucha! A quem é que gamaste esse arco?"],
    34: ['Sabes o que fazemos às mulheres que roubam? Lá em Scarcewall?'],
    33: ["Ouvem-se das masmorras! A noite toda, quando o vento 'tá de feição!"],
    32: ['Não o roubei. É do meu pai.'],
    31: ['E p\'ra que é que uma mulher quer uma arma?'],
    30: ['Não me digas que sabes usá-la.'],
    29: ['Acha que eu venho passear para um <strong>campo de batalha</strong> com um arco roubado?'],
    28: ['Sou arqueira, e treinada. Se não fosse, não estava aqui.'],
    27: ["Treinada p'ra quê, hã? S'eu to tirar, o que é que fazes?"],
    26: ['Não se chegue a mim!'],
    25: ['O baixo arrancou-lhe o arco dos dedos. Flora nunca deixava ninguém mexer nele, nem a mim.'],
    24: ["Ah ah! Treinada p'ra largar, é o que ela é!"],
    23: ['Ou o leva ele, ou o leva o inimigo. Qual é a diferença?'],
    22: ['Metade de vocês não chega à primeira neve. E tu, com isso na mão, ainda menos.'],
    21: ['Dê-mo! Por favor! Hoje à noite estou de vigia! Se eu lá não estiver, eles morrem!'],
    20: ['O alto riu-se, e reconheci-lhe a voz. Da última vez havia grades entre nós, e um queque.'],
    19: ['E vais salvá-los com <strong>isto</strong>?'],
    18: ['Gosto dele. Madeirinha seca. Logo à noite arde que é um regalo.'],
    17: ['Vou fazer queixa! Estamos em guerra! Não se desarmam aliados!'],
    16: ['Se há fogueira, podíamos assar qualquer coisa. O que é que se caça por aqui?'],
    15: ['Hã?'],
    14: ['Vi um corço pequeno ali atrás. Branco. Nem fugiu de mim.'],
    13: ['Não! O Floco não!'],
    12: ['Ah ah! E ainda por cima tem <em>nome</em>!'],
    11: ['Ouviste? O bife chama-se Floco.'],
    10: ['Vai lá fazer queixa de nós ao teu querido. Eu trato do almoço.'],
    9: ['Por favor. É manso. Se o chamarem, vem. Não façam isso, por favor.'],
    8: ['Óptimo. Poupa-se uma flecha.'],

    // He turns round
    7: ['Virou-se à procura do corço e deu comigo.'],
    6: ['Mark tinha falado das cicatrizes. Do olho esquerdo, não. Era preto de um canto ao outro.'],
    5: ['Olha-me esta. Afinal aguenta-se de pé.'],
    4: ['Outra cachopa a brincar ós soldados! Devem nascer nas árvores!'],
    2: ['Tu? E eu que chorei por ti! Vens insultar-me outra vez? Força. Hoje já me chamaram pior.'],

    // What Sir Brash makes of her
    43: ['E tu, quem és? O resto da tropa?'],
    39: ['Isto não é soldado nenhum. É a minha criminosa perigosa.'],
    46: ['Tem uma língua de carroceiro, e mais nada de que se gabar.'],
    45: ['E não me espetes assim os olhos. Já me espetaram coisas piores.'],

    // He answers back
    49: ['A mim ninguém me corrige. É a primeira coisa que tens de aprender.'],
    50: ['Jarlan, tenho coisas a tratar com a rapariga.'],

    // War
    63: ['Vais ter de matar o corço sozinho. Arco já tens.'],
    62: ['Se tocam no Floco, o acampamento todo vem atrás de vocês! E se Scarcewall quiser uma guerra por isso, vai tê-la!'],
    61: ['Os dois cavaleiros riram-se até os pássaros largarem a árvore.'],
    60: ['Guerra! Por um corço! E quem fica com as pernas?'],
    59: ['E tu? <strong>Tu</strong> também declaras guerra a Scarcewall?'],
    58: ['Flora devia ter enlouquecido. Não se ameaçava Scarcewall com uma guerra. Rezava-se para que andasse ocupada.'],
    57: ['O exército de Scarcewall chegava para a fronteira sul inteira. Nós tínhamos cem homens, e menos a cada semana.'],
    55: ['Tinha saído da prisão nessa manhã, e já ia na segunda guerra.'],
    64: ['Então? Vocês são duas, nós somos dois. Vamos a isso?'],
    65: ["Duas gatinhas de Feline contra dois cavaleiros de Scarcewall! Eu pagava p'ra ver!"],
    71: ['Então tens mais juízo do que a tua amiga. Essa quer ver morta a vossa terra inteira.'],

    // An apology
    72: ['Desculpa? Desculpem lá o arco que me roubaram. Desculpem lá o meu amigo, que querem comer.'],
    76: ["'Tão de joelhos! E não tenhas pressa de te levantar!"],
    77: ['Chega. O bichinho fica vivo, por causa da presa. Vem aí tempo duro, e não a quero já a chorar.'],
    75: ["'Tão tu gostas de corcinhos, ó presa?"],

    // Flora cooks
    89: ["Olha, fazemos assim. A maluca da arqueira cozinha p'ra mim, e eu nunca ouvi falar em Floco nenhum."],
    90: ['E o arco, tem-no de volta quando mo tirar.'],
    88: ['...'],
    87: ['E se vier com veneno, morres tu antes de mim.'],
    86: ['Está bem. Eu cozinho.'],
    85: ['É aí que se quer uma mulher! Havias de provar o que os rapazes fazem. Já pisei coisas melhores.'],
    84: ['Sir Jarlan abalou para o acampamento, com o arco dela ao ombro.'],
    83: ['Bright... Obrigada.'],
    82: ['Ter eu de aturar uma tal...'],
    81: ['Olhou para Sir Brash, e esqueceu-se de fechar a boca.'],
    80: ['Continua. Uma tal quê?'],
    79: ['Uma tal... uma tal <em>altura</em>.'],
    78: ['Pois cozinho para ele, e até peço desculpa. Tinhas razão, Bright. O Floco está vivo.'],
    94: ['Flora acenou com a cabeça e limpou a cara à manga.'],
    95: ['Tu és boa, digas o que disseres. Não percebo como é que aquilo da Orchid pôde acontecer.'],
    93: ['É melhor ir andando. Parece que hoje cozinho eu.'],
    92: ['...'],
    91: ['Que bondosa. Acaba de salvar a que lhe ficou com o noivo.'],
    113: ['Lá se foi o meu assado. E eu que te levei o jantar à prisão.'],

    // The muffin
    111: ['Então? Que tal estava o queque?'],
    124: ['Vês? Comeste-me da mão. Todas as raparigas gostam de doces.'],
    125: ['Continua a dar-me razão assim, e vamos passar um tempo maravilhoso. O que é que era mais...'],

    // What is he called?
    126: ['Mandaram-te buscar-me, não foi? Aquele soldadinho dos gatos. Como é que se chama? Ma... Mar... Marreco.'],
    130: ['Sir! Tu não reconhecias um cavaleiro nem que tropeçasses nele.'],
    132: ['Mark, Marreco. Andei lá perto.'],
    127: ['Gostam, digo-to eu. Mas havia mais qualquer coisa.'],
    128: ['Quem é que odiava uma rapariga bonita como tu? O carcereiro é cego. Mas havia mais qualquer coisa.'],
    129: ['É este o agradecimento. Para a próxima, como-o eu.'],
    123: ['Quem havia de ser? Julgavas que o carcereiro fazia bolos?'],
    122: ['Quem havia de ser? Em Scarcewall até pelas botas me conhecem. Ouvem-nas, e mudam de rua.'],
    96: ['Flora acenou com a cabeça, e olhou para o sítio do ombro onde o arco costumava estar.'],
    97: ['...'],
    73: ['Tornaram às gargalhadas.'],
    74: ['\'Tão e o arco da cachopa? Não o vens buscar?'],

    // On the knights' side
    115: ['Sir Jarlan foi tratar do almoço, com o arco de Flora. Ela correu atrás dele. Noutros tempos, eu corria com ela.'],
    116: ['Não és tão tonta como eu pensava, bichaninha.'],
    114: ['Quem tem juízo tem medo de nós, e não arrisca o pescoço pela que lhe ficou com o noivo.'],
    119: ['Lá isso é verdade.'],
    120: ['Assim é que é falar.'],
    117: ['A missão é minha. Tu só vais atrás. Não há nada a falar.'],
    118: ['Chamo-te o que me apetecer, docinho.'],
    99: ['Tem graça, esta! Lá em casa não há nenhuma tão maluca. Alguém as há-de ter matado todas.'],

    // Led aside
    100: ['Os dois guardas continuavam na abertura. Olhavam para o céu com toda a atenção.'],
    101: ['Sir Brash agarrou-me pelo pulso e puxou-me para longe dos outros dois.'],
    103: ['Quem tem juízo começa por ter medo de nós. Poupa muitos sarilhos.'],
    105: ['Sir Jarlan foi tratar do almoço, com o arco de Flora. Ela correu atrás dele. Noutros tempos, eu corria com ela.'],
    104: ['Anima-te. Quando tivermos comido o corço, tu e a tua amiga ficam com os ossos.'],
    106: ['Somos, pois.'],

    // Who came to her cell
    107: ['Um dia inteiro a cavalo até uma prisão, só para te levar de comer. Quem é que faz isso? Devem-me esse corço.'],
    121: ['Palitava os dentes. Acho que nem me ouviu.'],
    108: ['Como queiras. Mais sobra para mim.'],
    109: ['E eu que até te fui ver à prisão. Pensei que te matavam à fome.'],
    110: ['Talvez tivesse. Não são da tua conta.'],
    112: ['Ai, ai. Ai, ai, ai. Agora está comovida. Ah!'],
    102: ['Brash apanhou-me o punho no ar e levou-me dali debaixo de um braço. Os meus pés não tocavam no chão.'],

    // The bow again
    98: ['E s\'eu num o devolver?'],
    66: ['Se nós voltarmos para casa, a vossa gente morre. É isso que as duas querem?'],

    // Armour
    69: ['Pede-a ao teu lorde. Nem o que trazes vestido é teu.'],
    70: ['Não tem um peitoral de jeito na cidade inteira.'],
    68: ['Cidade? Aquilo é uma <strong>aldeia</strong>!'],
    67: ['Mas as mulheres são bonitas.'],
    56: ['Mas eu tinha visto as mãos de Flora quando ele disse bife. O meu sabia a mel.'],
    52: ['Estou mais limpo do que uma gata acabada de sair da prisão.'],
    53: ['Olha outra a pedi-las!'],
    51: ['Dessa boca tratamos depois. Há tempo.'],
    54: ['Eu sei, boneca.'],
    40: ['Isto não é soldado nenhum. É a gatinha malvada que me emprestaram.'],
    47: ['Dizem que matou a curandeira deles. Olha para ela. Vá, olha.'],
    41: ['Soldado? Isto é a minha gatinha. Alguém a deixou sair do cesto.'],
    42: ['Aquilo não é soldado nenhum. Aquilo é a minha gatinha.'],
    48: ['Tão fofinha. É só pêlo. Vamos divertir-nos muito, tu e eu.'],
    3: ['Bright? Então é verdade, estás viva. Eu chorei por ti. Não te metas nisto, por favor, ou a seguir és tu.'],
    44: ["'Tão o que é que queres? Também gamas armas e fazes de conta que sabes lutar?"],
  },

  pc: {
    // What Sir Brash makes of her
    0: '<strong>Sou</strong> soldado, sim. E ela também.',

    // Alone into the forest
    1: 'E o senhor diz-se cavaleiro? Vá-se lavar.',

    // What Sir Brash makes of her
    2: 'Senhor, mandaram-me vir ter consigo.',

    // Armour
    3: '<em>[Fulminá-lo com o olhar.]</em>',

    // He turns round
    4: '<em>[Ficar ali a tremer.]</em>',
    5: 'E o senhor diz-se cavaleiro? Vá-se lavar.',
    6: 'Não, senhor. Aqui ninguém quer lutar convosco.',

    // The bow
    7: 'Feline não precisa da vossa ajuda para nada.',
    8: 'Dê-me uma armadura como a sua, e eu bato-me com os dois.',
    9: 'Flora, pede desculpa aos senhores.',
    10: 'Devolva-lhe o arco. Já.',
    11: 'Comam lá o corço dela. Por mim, até ajudo a pôr a mesa.',
    12: 'Vim apresentar-me. Essa vaca não me interessa.',
    13: 'Não quero que morra ninguém. Mas por essa vaca não mexo um dedo.',
    14: 'Espere. Eu... Espere só um bocadinho.',
    15: 'Não. Desculpa por seres malcriada com os teus superiores. Diz.',
    16: 'Pelos deuses, implora enquanto podes!',
    17: 'Esse pedacinho de carne é teu <strong>amigo</strong>?',
    18: 'Deixa lá isso, Flora.',
    19: 'Gosto.',
    20: 'Gosto de tudo o que é pequeno e tem pêlo.',
    21: 'Nem por isso, só que...',
    22: 'Só te peço que não arranjes sarilhos.',
    23: 'Fi-lo pelo Floco. Não por ti.',
    24: 'Salvei-te, e ao teu corço. Isso não faz de nós amigas.',
    25: 'Então vou buscá-lo. Alguma hora há-de dormir.',
    26: '<em>[Chamar os guardas aos gritos.]</em> Porque é que ninguém nos ajuda?',
    27: '<em>[Atirar-me a eles.]</em> Largue isso!',
    28: '<em>[Desatar a chorar.]</em> Por favor...',
    29: 'Por favor.',
    30: 'Então fique com ele.',
    31: 'Um dia há-de ter o que merece, seu bruto.',
    32: 'Não lho quer devolver, se faz favor?',
    33: 'Então fique com ele.',
    34: 'Devolva-lho e pronto. Por favor.',

    // Alone into the forest
    35: 'Não são capazes de o comer!',
    36: 'São uns monstros, os dois.',
    37: 'Não se incomode.',
    38: 'E matavam.',

    // Who came to her cell
    39: 'De certeza que também tinha outras razões.',
    40: 'Fez esse caminho todo só para me dar de comer?',

    // Flora cooks
    41: 'Então <em>era</em> o senhor. Eu conhecia essa voz.',
    42: 'A Flora também podia cozinhar para si. Corço é que não.',

    // He turns round
    43: 'Peço desculpa, senhor.',

    // Who came to her cell
    44: 'Não precisava de matar o pobre do Floco por isso.',

    // What Sir Brash makes of her
    45: 'Bem... lá nisso tem alguma razão.',
    46: 'Pois não. Nem por um bicho parvo.',

    // On the knights' side
    47: 'Odeio-os aos dois.',
    48: 'Senhor, vim falar da nossa missão.',
    49: 'Não me chame <em>bichaninha</em>.',

    // He answers back
    50: 'Estava delicioso.',

    // The muffin
    51: 'Estava intragável.',
    52: 'Não pensou que eu comesse aquilo, pois não?',
    53: 'Que queque? Ah... <em>esse</em> queque.',
    54: 'Bem me parecia que o queque era seu.',

    // What is he called?
    55: 'Bem... estava delicioso.',
    56: 'O seu queque estava intragável.',

    // War
    57: 'Pensou mesmo que eu comia alguma coisa vinda de si?',
    58: 'Gostam.',
    59: 'Perguntou-lhes a todas?',
    60: 'Só gostei que alguém não me odiasse.',
    61: 'Da sua mão? Isso é que nunca.',
    62: 'O senhor dá-me arrepios.',

    // He answers back
    63: 'Peço desculpa, senhor.',

    // War
    64: 'O senhor dá-me arrepios.',
    65: 'O queque fazia melhor companhia.',

    // What is he called?
    66: '...',
    67: 'Mark. Para si é <em>Sir</em> Mark.',
    68: 'Mark... É Mark...',
    69: 'Marreco. Assenta-lhe bem.',
    70: '...',
  },

} satisfies Translation<typeof c2_030>;
