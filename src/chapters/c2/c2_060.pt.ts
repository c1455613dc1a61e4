/*
 * Holds the European Portuguese text of the same scene, split into npc for narration and other
 * people's lines and pc for the replies the player picks. Control never passes through this
 * object: an npc entry in c2_060.ts offers replies by number, the chosen reply names the next npc
 * number, and the words are found here under those numbers. For example, npc 29 offers replies 5,
 * 6 and 7; reply 7 leads to npc 32, then 33, which offers 13 to 16. Moving a sentence to another
 * number therefore puts it in another speaker's mouth, and the type check cannot notice that.
 */
import type { Translation } from '../words';
import type { c2_060 } from './c2_060';

/**
 * Forms of address depend on who is being answered: the heroine is formal with Brash
 * ("Apanhou-me", "Consigo", "Cale-se") but says "tu" to Jasper ("como vês", "Pensei que
 * soubesses"). To find the listener, look for the npc entry whose pcLinks offer the reply, not the
 * section heading: reply 4 stands under North, yet npc 9 offers it. Replies 8 to 12 are offered by
 * both 31 and 35, so they must fit before and after the hug. Npc 68 can mention the soup because
 * 67 and 72 reach it only under PoisonedMark > 0, and 70 comes only from reply 25, which has that
 * same condition.
 */
export default {
  npc: {
    // North
    0: ['...'],
    1: ['Fomos pelo norte. Tinham-me cortado a cabeça por matar uma bruxa, e agora mandavam-me matar uma.'],
    5: ['Para nos escondermos só havia arbustos. Brash estava satisfeito. Atrás de um arbusto não cabe um worg.'],
    4: ['Tunes não estava satisfeito. Apontava a flecha a cada arbusto por que passávamos.'],
    2: ['Jasper vigiava as árvores de olhos molhados. Os outros dois andavam como se não tivesse morrido ninguém. Eu também.'],
    7: ['Brash dizia que sabia o caminho. Jasper ia calado. Tunes dizia que mais a norte havia uma torre de vigia.'],
    6: ['A ninguém apetecia falar, e assim ouvi estalar galhos atrás de nós, duas vezes. «Texugo», disse Brash, sem parar.'],
    12: ['...'],

    // Tunes asks
    11: ['Tunes virou-se para mim. Parecia ter dormido pela última vez na Primavera.'],
    10: ['A rapariga-demónio está aflita.'],
    9: ['O que lhe rói a alma sombria?'],
    14: ['Guarda os teus demónios para ti, cão! Para ela ter medo, já chegam as árvores.'],
    20: ['O cavaleiro negro sai em defesa da rapariga-demónio. O Tunes pergunta-se porquê.'],
    19: ['És cego, imbecil? Eu ando de <strong>branco</strong>!'],
    18: ['Tunes afastou-se bem de nós. Rapariga-demónio. Saberia alguma coisa, ou falava assim com toda a gente?'],
    17: ['...'],

    // Jasper asks
    16: ['Passado um bocado, Jasper veio pôr-se ao meu lado.'],
    23: ['Ando para te perguntar uma coisa desde o Verão, só que nunca calhou... bem, tu também não estavas cá, pois não?'],
    21: ['Primeiro a Orchid, e disseram que foste tu, e agora o Mark, e ele só tossiu, tossiu e continuou a comer, e depois...'],
    27: ['Dos nossos não foi ninguém, conheço-os a todos, e gostavam dele, por isso só sobra... bem, eu não digo nada, senhor.'],
    24: ['Nem sempre és muito simpática, se me permites, não que eu me importe, mas daí a matar alguém ainda vai um bocado.'],
    28: ['Por isso achei melhor perguntar, não tens de responder, mas o que é que aconteceu, na noite em que a Orchid morreu?'],
    29: ['Olha para ela. Deve ter matado a bruxa com abraços.'],

    // A hug, perhaps
    30: ['Então não foste tu. É isso que estás a dizer?'],
    31: ['Eu acredito nela, senhor!'],
    42: ['As bruxas morrem, mesmo as úteis. O Lorde Mace tinha uma que o servia bem, e mandou executá-la.'],
    45: ['Contam-se coisas dessa, senhor. Não são muito bonitas.'],
    44: ['Não sabes nada, rapaz. A velha Alonda era manhosa. Mais nada. Ao pé da Rivera, era um cordeiro.'],
    43: ['São quase todas uma praga. Antes quero vê-las mortas a todas do que pôr-me a escolher.'],

    // She was executed
    47: ['Executaram-te? Mas mesmo... executaram?'],
    48: ['Não consegues ter a língua quieta, rapariga? E tu, rapaz, não ouviste nada. É uma ordem.'],
    46: ['...'],
    53: ['Não estava. As pessoas falavam, e eu pensei que era invenção. E... doeu?'],
    54: ['Pronto, agora já sabem. Ela tem um dom. É por isso que vem connosco.'],
    52: ['O Tunes sempre soube.'],
    51: ['Pois sabias. Tu disseste-me, e eu ri-me de ti. Desculpa.'],
    50: ['Não tem importância. É melhor vigiar as feras. As cá de fora.'],

    // Alone with Sir Brash
    49: ['Vai, vai. Adiantem-se, tu e esse louco, e vejam o que há.'],
    66: ['Sim, senhor.'],
    65: ['...'],
    64: ['Os dois adiantaram-se. Se Scarcewall matava bruxas, porque é que os worgs de Rivera iam a Feline?'],
    63: ['Brash virou-se para mim. Teve de olhar muito para baixo.'],
    62: ['Disseram-me que os rapazes daqui mal te conheciam. E o primeiro que trago comigo trata-te por tu.'],
    61: ['Não admira. É um lugarejo. Uma mão-cheia de camponeses, e dois fracotes a guardá-los.'],
    67: ['Vão pelo sangue. Da cara ninguém se lembra.'],
    68: ['O teu Marreco largou-te quando a coisa aqueceu, o rato. E tu pagaste-lhe. Em sopa.'],
    73: ['Foste estúpida em te meteres com um cobarde daqueles. Mas gosto de vinganças, e a essa tinhas direito.'],
    74: ['Eu tomo o teu partido, e tu discutes. Tem tento na língua.'],
    75: ['Estava com pressa, mais nada.'],
    76: ['Tanto faz. Aquele não chegava à Primavera.'],
    77: ['Cuidado.'],
    70: ['Então é ele a seguir? Quero ver como te livras desse.'],
    71: ['Então anda a ver se tem sorte contigo.'],
    72: ['O quê? Ah! Bem, porque não?'],
    56: ['A Orchid nunca fez mal a ninguém! Curava toda a gente! Até de Scarcewall vinham à loja, senhor, todos os dias!'],
    60: ['Nunca precisei de curandeira.'],
    59: ['Mas... a sua cara, senhor.'],
    58: ['O que é que tem a minha cara?'],
    57: ['Nada, senhor. Acho melhor ir de olho no caminho.'],

    // Who needs a healer?
    55: ['Mas...!'],

    // Witches
    40: ['Alguém tinha de pagar. Sem culpado, a turba vai buscar o lorde. Por isso ele entregou-te a ti.'],
    41: ['Se não foste tu, o azar é teu.'],
    39: ['Brash encolheu os ombros. Como julgamento, sempre era mais do que tive em Feline.'],
    32: ['Porque não? Anda cá.'],
    33: ['Abriu os braços, e a cara ficou na mesma. Era como ser convidada a entrar por um cão de guarda.'],
    37: ['Doeu. Ou nunca ninguém o tinha abraçado, ou a ideia era essa.'],
    38: ['Como assassina não vales nada.'],
    36: ['Demorou a largar-me. Tinha uma mão na minha cintura e a outra no meu cabelo.'],
    35: ['Senhor, tenho a certeza de que ela não matou a Orchid!'],
    34: ['Então logo à noite.'],
    25: ['Sempre foste a melhor rapariga de Feline, bem, para mim foste, e não percebo como é que acreditaram, a sério que não.'],
    26: ['Nunca soube bem se gostavas de mim, não que tivesses de gostar, mas da Orchid gostavas, bastava ver-vos às duas.'],
    22: ['Diziam que tinhas matado a Orchid, e eu já estava cá em cima quando soube, e pensei, não, é outra pessoa, tem de ser.'],
    13: ['São amigos dela?'],
    15: ['Talvez outro demónio?'],
    3: ['Brash dizia que conhecia o caminho. Não dizia de onde.'],
    8: ['Jasper e Tunes não tinham tanta certeza. Uma vez tinham ido até uma torre de vigia. Mais longe, nunca.'],
  },

  pc: {
    // Tunes asks
    0: 'Tu. Tenho de andar o dia todo contigo.',

    // North
    1: 'Acho que vêm feras atrás de nós.',

    // Tunes asks
    2: 'Acho que há alguém escondido ali atrás.',
    3: 'Não é nada.',

    // North
    4: 'A minha <em>alma sombria</em>?',
    5: 'Estava bem quando a deixei. Mais não posso dizer.',
    6: 'Ninguém a matou. Mas quem é que acredita em mim?',
    7: 'Apanhou-me. Também quer um? Cuidado com as costelas.',

    // A hug, perhaps
    8: 'Era boa para todos. Nunca lhe faria mal.',

    // Tunes asks
    9: 'Porque é que eu havia de o ter feito?',
    10: 'Obrigada, Jasper. Com a minha mãe, já são dois.',

    // North
    11: 'Sou uma assassina louca. Não preciso de razões.',
    12: 'Deixemos isso, por favor. Não quero voltar àquela noite.',

    // Witches
    13: '<em>[Abraçá-lo na mesma.]</em>',
    14: '<em>[Abraçá-lo.]</em> O senhor devia ter mais medo de morrer.',
    15: 'Não. Ainda me lembro do último.',

    // Tunes asks
    16: 'Não devíamos estar de olhos abertos?',
    17: 'Como pode dizer isso? Por <strong>uma</strong> bruxa morta puseram-me no cepo!',
    18: 'A Orchid não era praga nenhuma.',
    19: 'As bruxas são mesmo assim?',
    20: '<em>[Não dizer nada.]</em>',

    // She was executed
    21: 'Então, não estavas lá? Estava toda a gente.',
    22: 'Pensei que soubesses.',

    // Jasper asks
    23: 'Sobrevivi, como vês. E <strong>ele</strong> quer mais.',

    // Alone with Sir Brash
    24: 'Toda a gente me conhece. Feline inteira foi ver-me morrer.',
    25: 'Era o melhor amigo do Mark.',
    26: 'É amigo do homem de quem fui noiva.',

    // Jasper asks
    27: 'Então antes quero viver em Scarcewall. Consigo.',
    28: 'Ele não merecia aquilo.',
    29: 'Obrigada por me ter encoberto.',

    // Alone with Sir Brash
    30: 'Não sei porque o fiz.',

    // A hug, perhaps
    31: 'Cale-se.',
  },

} satisfies Translation<typeof c2_060>;
