/*
 * Supplies the Italian text of one branching scene as a plain object with no logic of its own:
 * spoken and narrated lines sit under `npc`, the replies and bracketed actions of the heroine
 * under `pc`. Both tables are keyed by number, and those numbers are the sole link between a text
 * and its place in the scene, since no order of play or branching is stored here. Both imports are
 * type-only and vanish at compile time, so the scene's own module is not loaded through them. They
 * serve the closing `satisfies` check, which measures this object against the type of `c2_050`.
 */
import type { Translation } from '../words';
import type { c2_050 } from './c2_050';

export default {
  npc: {
    // No lessons
    0: ['Ti sposavi un soldato, e lui non ti ha mai mostrato da che parte si tiene una spada?'],
    1: ["E tanto, lui che ne sa? Qui sono vigliacchi, tutto il campo."],
    2: ['E da lui hai imparato solo a perdere con educazione.'],
    3: ["Una ragazza deve badare a se stessa. L'aiuto arriva sempre tardi."],
    5: ['È tardi, per insegnarti. E per quello che vogliono da te, non serve saper combattere.'],
    6: ['No. E se continui a chiedere, ti metto in un sacco e ti ci porto di peso.'],

    // A sack
    7: ['Un sacco! Il nodo lo faccio io!'],
    14: ["Sir Jarlan ci era arrivato alle spalle. Aveva il mento unto, e dall'odore capii di che cosa."],
    16: ['Gli altri lo sanno, che partiamo? Chiamali qui. Bagagli non ne servono.'],
    19: ["E che sono, il tuo scudiero? Sto mangiando!"],
    17: ['Poi Sir Jarlan si mise a sbraitare contro la guardia più vicina.'],
    20: ['Ehi! Scansafatiche! Porta i soldati a Sir Brash, o ti faccio bollire!'],
    21: ['La povera guardia aveva appena addentato il pane. Corse via con quello in bocca.'],
    23: ["Rimasi con due cavalieri. Dietro di loro, sul fuoco, c'era una pentola."],
    27: ['Brash guardava per terra, accigliato, come se ci prendesse le misure per qualcuno.'],
    26: ["Jarlan sogghignava, come un ragazzino a una zuffa di cani."],
    25: ['...'],

    // Raze
    24: ['Come sono carini tutti, con te.'],
    31: ['Lasciagli credere che stai dalla loro parte, finché ti fa comodo. E poi...'],
    37: ['<em>Cuciti Duttili.</em>'],

    // A riddle
    36: { anagram: ['cuciti duttili', 'uccidili tutti'] },

    // Plans
    34: ['Hai rimesso in ordine le lettere! E come sei impallidita! Con te la mia lingua demoniaca non è sprecata per niente!'],
    46: ['Come vuoi. Basta con la lingua dei demoni, allora.'],
    53: ['Bene. Io in te vedo molto più di quello che vedono loro.'],
    48: ["Ti stanno guardando. Va' a intrattenerli, oppure no. Io starò zitto. Ne sono capace, sai."],

    // Two knights
    29: ["I due cavalieri guardavano me. Io avevo guardato la pentola."],

    // Sir Brash
    54: ['Bella foresta, quella là. Quella dove andiamo.'],
    57: ['E non scappare. Dovrei spezzarti le gambe.'],
    59: ['Senti. I ragazzi che vengono con noi non c\'erano, alla tua esecuzione. Ti credono graziata. Non una parola.'],
    61: ['Bravi ragazzi, mi dicono. Se sapessero che cosa sei ti farebbero a pezzi, e si picchierebbero per i pezzi.'],
    63: ['Brash grugnì e tornò a guardare per terra.'],
    64: ['Potrei.'],
    66: ['Qualcosa potrei mostrarti, visto che non sai niente. In una battaglia vera non ti salverebbe.'],
    67: ['Di\' la verità, che cosa vorresti vedere? Il mio letto?'],
    70: ['Non ha senso, e per divertimento non lo faccio. Fila.'],

    // Sir Jarlan
    71: ["Andai a mettermi dove passava il vapore della pentola."],
    75: ["Che c'è, paperella?"],
    76: ["Io? Di 'ste bestie ne ho già fatte fuori venti! Fanno figli come i topi, e mi diventano pure furbe!"],
    77: ['Le ha fatte furbe la strega. Un po\' ci siamo battuti. Poi lui ha trovato un albero da sorvegliare.'],
    78: ['Jarlan sbuffò.'],
    81: ['Amici? Macché. Per me è come una figlioletta che mi sono preso in casa.'],
    84: ['Chiedilo a lui! Muore dalla voglia di parlarti, quello.'],
    85: ["Brash alzò l'occhio al cielo. Quello nero restò dov'era."],
    83: ['Un cavaliere? Bagni caldi e letti di piume. Pensaci, mentre scappi dai lupi.'],
    82: ['E adesso lascialo in pace. Non sei qui per parlare con Jarlan. Non sei qui per parlare.'],
    87: ['E risponde pure! Una mocciosa viziata, Brash, proprio come piacciono a te!'],
    88: ['Chiudi il becco.'],
    86: ['E lo sai che mi dorme male, da quando ti ha vista in quella cella?'],
    89: ['Non vuol dire un bel niente. E quello che pensi, tientelo per te.'],
    90: ['A sua madre piacevano i nomi del nord. Poteva andare peggio. Ti ricordi quello che si chiamava Manciata?'],
    95: ['Manciata! Si chiamava proprio Manciata! Dovevate vederlo, ragazzi! Va da quella, no, e le—'],
    94: ['Lei non è uno dei ragazzi, Jarlan.'],
    93: ['È vero. Ecco cosa capita, a lasciarle parlare.'],

    // The soldiers
    72: ["Due soldati di Feline ci venivano incontro, masticando ancora, e un bel pezzo più indietro un vecchio."],
    112: ["Il primo aveva capelli neri fino alla vita. Al campo lo chiamavano Tunes, e gli giravano al largo."],
    111: ["Sussurrò qualcosa a Brash, che continuò a guardare storto sopra la sua testa."],
    110: ["Il secondo era Jasper, senza benda e senza zoppicare. Doveva essere avanzato un po' dell'unguento di Orchid."],
    109: ["Il vecchio era Fisher. Nessuno l'aveva mandato a chiamare."],
    108: ["Non andò da Brash. Venne a mettersi accanto a me, spezzò il suo pane e mi diede il pezzo più grosso."],
    107: ['E questi sarebbero i soldati.'],
    106: ["Sir Brash! Posso dire che onore è, servire sotto—"],
    105: ['No.'],
    104: ['Lo dico una volta sola.'],
    103: ['Andatevene a casa. O a Scarcewall. O a Ravage, se avete paura che vi prendano. A me serve solo la ragazza.'],
    102: ['Disertare, signore? E scappare a Ravage, dai <em>cultisti</em>? Mi dispiace. Abbiamo degli ordini, di Lord Secondo.'],
    101: ["Non ne siete all'altezza. Morirete, e per niente."],
    100: ['Il nostro signore non la pensava così, signore.'],
    99: ['Il vostro signore è un...'],
    98: ['Oh, fate quello che volete.'],
    97: ["E crepate, per quel che me ne importa. Lo spreco non mi piace, ma non siete uomini miei. Andiamo."],
    96: ['Pare che alla fine non saremo soli, gattina.'],
    114: ['A casa? Casa, per te, è una cella. Tu vieni con me.'],
    115: ['E per me tu vali più di tutti i soldati di questo campo.'],

    // Fisher asks
    113: ["Chiedo scusa, signore. Potrei dire una parola, strada facendo?"],
    123: ['E tu che vuoi, nonno?'],
    122: ['Vorrei venire con voi.'],
    121: ['No.'],
    120: ['Il campo sta in piedi anche senza di me, signore. Ma se quella strega non la ferma nessuno, non ci starà a lungo.'],
    119: ['Tu? Contro una strega? Lei tossisce, e tu caschi.'],
    118: ['Da dietro uno steccato puoi tirare. Là fuori ti dovrei portare in braccio.'],
    117: ["Finora ho tenuto il passo, signore. Per favore. Per la ragazza. Nessun altro le dà da mangiare."],
    116: ['La ragazza ha me.'],
    124: ['A te non l\'ha chiesto nessuno. Chi viene lo decido io.'],
    125: ['Ma avrete così tanto da fare, signore. Chi baderà a lei?'],
    128: ["A lei non serve una balia. Le servono le gambe, e quelle le ha."],
    127: ["Resta al campo, vecchio. Se ti vedo là fuori, ti ammazzo."],
    132: ['...'],

    // One bowl left
    130: ["Vicino al fuoco un soldato raschiava la pentola, e cercava qualcuno che non avesse mangiato. Non guardò me."],
    133: ['Sir Mark! Venite a mangiare! È rimasta una scodella, e si raffredda!'],
    135: ['...'],
    136: ['Una scodella. Il tuo veleno basterebbe.'],
    137: ['Continui a toccare quella boccetta, come si fa con un dente che balla.'],
    138: ["Fallo. A te hanno tagliato la testa, e lui si è fidanzato. E adesso gli tocca pure la tua cena."],

    // Marching orders
    153: ['...'],
    159: ["Bene! Al cancello! Tutti quanti!"],
    158: ["Tu, gattina. Un arco ce l'hai. Non mollarlo, come quell'altra."],
    160: ["Sta' dietro a quelli che sanno combattere. E se ci salta addosso qualcosa, non correre in giro a strillare."],
    164: ['Buona fortuna a tutti!'],
    165: ['Idiota.'],

    // They leave Mark
    162: ["Eravamo al cancello, quando alle nostre spalle qualcuno cominciò a gridare."],
    171: ['Il comandante! Aiuto! Stava solo mangiando, ed è caduto!'],
    169: ["Sir Mark! Per gli dèi, gli occhi! Che cos'ha agli occhi?"],
    172: ['Mark? Alzati. Ti prego, alzati. È... Oh no. No.'],
    174: ['Tunes li ha già visti, occhi così. Era veleno.'],
    175: ['Chiudi il becco, matto.'],
    177: ['Era uno smidollato. Una scodella di zuppa, e ci resta.'],
    184: ['Noi andiamo. A lui ci pensano gli altri, e le domande le fanno quando non ci siamo più.'],
    183: ['Ehi! Jasino! Vieni o no?'],
    182: ["Mi portò via per un braccio. La mano libera continuava a cercare la boccetta, che non pesava più niente."],
    181: ['Jasper non si muoveva. Tunes lo prese per la manica e se lo tirò dietro.'],
    180: ['...'],
    176: ["È andata a farla nella pentola. Chi se l'immaginava, che fosse così forte?"],
    179: ['Nella zuppa? Ma Tunes ne ha mangiate due scodelle.'],
    178: ['Lei non ha fatto niente.'],
    173: ['Mark? Alzati. Ti prego, alzati. È... Oh no. No.'],
    170: ["Mark! Per gli dèi, gli occhi! Che cos'ha agli occhi?"],

    // They leave
    163: ['Brash non mi lasciò camminare dietro. Mi prese il braccio con due dita, come se potesse rompersi.'],
    168: ["Jasper e Tunes li mandò avanti, dove poteva vederli. Alle nostre spalle qualcuno lavava la pentola."],
    167: ['...'],
    161: ['Guarda la mia faccia. Ecco che cosa ti lascia, combattere. Sulla tua sarebbe un peccato, anche per un\'ora.'],

    // On the way to the pot
    141: ['E dove credi di andare?'],
    143: ["Là c'è solo la pentola. Non la farai mica lì <em>dentro</em>?"],
    144: ['Va\', va\'. Può solo migliorare.'],
    142: ['...'],
    154: ["L'hai fatto! Ah! E io che volevo solo sentire che cosa dicevi!"],
    155: ['Non ci si dovrebbe divertire tanto.'],
    156: ['Mark venne a prendere la sua scodella. Mi fece un cenno, come se gliel\'avessi tenuta in caldo.'],
    157: ["Ne mangiò una cucchiaiata, e tossì. Potevo ancora gridare, e lui continuò a mangiare."],
    151: ['Ci mancava così poco! Così <em>poco</em>... Oh, lasciamo stare.'],
    152: ['Vuol dire che certa gente non sa rovinare nemmeno una zuppa.'],
    145: ['Che vada al diavolo. Tu stai qui con me.'],
    149: ['Da lui non ci vai. Resti dove ti vedo.'],

    // Raze is disappointed, or not
    150: ['Ci mancava così poco! Così <em>poco</em>... Oh, lasciamo stare.'],
    146: ["Ma guarda. E allora va'."],
    148: ['Si fece da parte e mi lasciò andare. Poi si voltò a sbraitare contro qualcun altro.'],
    147: ['Sbrigati. Io avrei usato la spada, ma il fidanzato era tuo.'],
    139: ['Vero? Se lo meriterebbe eccome!'],
    140: ["E invece potresti. Ne sono sicurissimo."],
    134: ['Mark! Vieni a mangiare! È rimasta una scodella, e si raffredda!'],
    131: ["Bene! Al cancello! Tutti quanti!"],
    126: ['A te non l\'ha chiesto nessuno. Neanche a me.'],
    129: ["Sentito? E ha ancora in bocca il tuo pane!"],
    91: ['Un altro giorno, per una roba così, le labbra te le staccavo!'],
    92: ['Calma. Avrà quello che le spetta.'],
    79: ["Lo spero anch'io. Allora? Hai finito di tradirmi col mio amico?"],
    80: ['Tradirlo! Con me!'],
    73: ['Il palmo della mano, se non la smetti. Fila.'],
    74: ['Ci sono già. E ci ho trovato te.'],
    68: ['Non sono qui per essere gentile con te.'],
    65: ['No, ochetta.'],
    69: ['Pregare non ti serve. Non sono qui per farti contenta.'],
    62: ['Tu pensa alla tua, o le prendi.'],
    58: ['Faccio quello che voglio. Io sono un cavaliere di Scarcewall, e tu una galeotta.'],
    60: ['E io non so che farmene di te tra i piedi.'],
    55: ['Che cosa ha <em>fatto</em>? Dimmi che scherzava.'],
    56: ['Se era solo per vederti guarire, bene. Se le sei simpatica, è un altro discorso.'],
    49: ['Potresti puntare più in alto.'],
    50: ["Loro vedono una cosa che guarisce. Io vedo una che ha contato i coltelli di questo campo."],
    51: ['Non dovrai reggere a lungo. Non finirà come credono loro.'],
    52: ['Loro guardano quanto resisti. Io vorrei vedere che cosa sai fare.'],
    41: ['È così che ti immagini la nostra prima serata?'],
    42: ['Allora forse dovremmo anticiparla.'],
    40: ['Ma torniamo al campo. Uccidili tutti, ho detto io. E tu che dici?'],
    35: ['Che peccato. Pare che la mia contorta lingua demoniaca con te sia sprecata.'],
    47: ['Come vuoi. Basta con la lingua dei demoni, allora.'],
    39: ['<em>Uccidili tutti.</em> È questo che ho detto. E tu che ne dici?'],
    44: ['È così che ti immagini la nostra prima serata?'],
    45: ['Allora forse dovremmo anticiparla.'],
    43: ['Ma stavo dicendo: uccidili tutti. E tu che ne dici?'],
    38: ['Parlo della delicata arte di capire un demone.'],
    30: ['Servitori. A Scarcewall qualcuno ha fischiato, ed eccoli qua.'],
    32: ['Tu sei al di sopra di queste cose.'],
    33: ['Ma dovrai avere pazienza.'],
    28: ['E io che pensavo che senza di me ti sentissi sola. Come vuoi. Ti lascio alla tua festa.'],
    22: ["La guardia corse via, e le cadde il pane. Jarlan lo pestò prima che potessi raccoglierlo."],
    18: ['Poi si voltò e si mise a sbraitare contro la guardia più vicina.'],
    15: ["Jarlan ci era arrivato alle spalle. Aveva il mento unto, ma di cerbiatti non ne vidi, e neanche l'arco di Flora."],
    8: ['Potrei portartici in un sacco. Si farebbe prima.'],
    12: ['Ammazz<strong>iamo</strong>? Se la ammazza qualcuno, sono io. Tu vieni solo perché mi hanno detto di portarti.'],
    13: ['Hai visto i suoi cani? E vuoi affrontare chi tiene il guinzaglio?'],
    11: ['Quindi basta domande. Se no ti ci porto in un sacco.'],
    9: ['Morire è facile. Per quello una mano te la do.'],
    10: ['E a me servirebbe solo un sacco per portarti.'],
    4: ['Si vede. Almeno non minacci città intere, come l\'altra innamorata di Marmotta. Però...'],
  },

  pc: {
    // No lessons
    0: 'Gli tenevo il mantello mentre si allenava.',
    1: 'Mi ha mostrato qualche trucco. Mi esercitavo da sola.',
    2: 'Perché avrebbe dovuto? Io portavo casse.',
    3: '<em>[Non dire niente.]</em>',
    4: 'Allora insegnami.',
    5: "So badare a me stessa. L'ho sempre fatto.",
    6: '...',
    7: 'Ti prego. Voglio saper fare qualcosa.',
    8: 'Tanto io combattere non voglio.',
    9: 'E allora come la ammazziamo?',
    10: 'Lezioni da te? Piuttosto muoio.',

    // Raze
    11: 'In cella si stava meglio.',
    12: 'Sono cavalieri. Nascono di cattivo umore.',
    13: 'Ho sempre sognato di viaggiare in un sacco.',
    14: 'Oh, bene. Mancavi solo tu.',

    // Plans
    15: 'Odio questa cosa. Non puoi dirlo e basta?',

    // A sack
    16: 'Allora vieni a dirmelo di persona, un giorno.',

    // Plans
    17: 'Sto solo aspettando. La pagheranno tutti.',
    18: "No. Sono qui per quella strega, non per loro.",

    // A sack
    19: 'Non so per quanto li reggo ancora.',
    20: 'Odio questa cosa. Non puoi dirlo e basta?',

    // Raze is disappointed, or not
    21: 'Magari non sarebbe sprecata, se ci incontrassimo.',
    22: 'Che cosa? Parla come mangi.',

    // A sack
    23: '...',
    24: '<em>[Parlare con Sir Brash.]</em>',
    25: '<em>[Parlare con Sir Jarlan.]</em>',
    26: '<em>[Con nessuno dei due, e aspettare i soldati.]</em>',
    27: 'Sì. È una foresta incantevole.',

    // Sir Brash
    28: 'Possiamo parlare d\'altro?',

    // Plans
    29: '<em>[Alzare le spalle.]</em>',

    // Sir Brash
    30: "L'ha detto anche la tua amica Rose. Poi mi ha accoltellata.",

    // Raze is disappointed, or not
    31: "L'ha fatto così, come niente.",
    32: 'Si può accoltellare qualcuno per scherzo?',

    // Sir Brash
    33: 'Non ce ne sarà bisogno, signore.',
    34: 'Capisco. Anche tu hai i tuoi ordini.',
    35: 'Tu non mi tocchi mai più, bastardo!',

    // Raze
    36: 'Delle tue minacce non so che farmene.',
    37: '<em>[Rabbrividire.]</em>',

    // Sir Brash
    38: 'Non dirò una parola.',
    39: 'Ti prego, non dirglielo neanche tu.',
    40: '<em>[Guardarlo dal basso, spaventata.]</em>',
    41: '<em>[Annuire.]</em>',
    42: 'Chiudetela voi, la bocca, tu e Jarlan.',
    43: 'Mi insegneresti qualcosa, a combattere?',
    44: 'Niente addestramento? Neanche per strada?',
    45: "<em>[Ignorarlo anch'io.]</em>",
    46: "<em>[Ignorarlo anch'io.]</em>",
    47: 'E allora?',

    // Plans
    48: 'Saresti così gentile?',

    // Sir Brash
    49: 'Credo che andrò a mettermi laggiù.',
    50: 'Credo che andrò a mettermi laggiù.',
    51: '<em>[Voltarmi, imbarazzata.]</em>',
    52: '<em>[Voltarmi, imbarazzata.]</em>',

    // Raze is disappointed, or not
    53: 'Perché no?',
    54: 'Ti prego!',
    55: 'Credo che andrò a mettermi laggiù.',
    56: 'Credo che andrò a mettermi laggiù.',
    57: '<em>[Voltarmi.]</em>',
    58: '<em>[Voltarmi.]</em>',

    // Sir Brash
    59: 'Voglio solo imparare a combattere.',
    60: 'Puoi mostrarmi quello che vuoi.',
    61: "Va' all'inferno!",
    62: '<em>[Andarmene pestando i piedi.]</em>',
    63: '<em>[Andarmene pestando i piedi.]</em>',

    // Sir Jarlan
    65: '<em>[Andare a parlare con Sir Jarlan.]</em>',
    66: '<em>[Aspettare che arrivino i soldati.]</em>',

    // Sir Brash
    67: "Dov'eri durante la battaglia?",

    // Sir Jarlan
    68: 'Tu e Sir Brash siete amici per la pelle?',
    69: 'Com\'è, fare il cavaliere a Scarcewall?',
    70: 'Ma il tuo nome che vuol dire?',
    71: 'Jarlan? Come una giara con le gambe?',
    72: 'Oh, niente. Scusa.',
    73: "Di certo l'albero era in pericolo.",
    74: 'Che eroi! A Feline ho degli amici da proteggere. Venite!',
    75: 'Spero che, morta lei, tornino bestie e basta.',
    76: '<em>[Aspettare i soldati.]</em>',
    77: '<em>[Andare a parlare con Sir Brash.]</em>',
    78: 'No. Voglio parlare con Sir Jarlan.',
    79: 'Posso parlare con te, invece?',
    80: 'Va bene. Aspetto e sto zitta.',

    // The soldiers
    81: "Perché a casa, invece, non ci mandi me?",

    // Sir Jarlan
    82: 'Bene. Speravo in qualche testimone.',
    83: '<em>[Annuire.]</em>',

    // The soldiers
    84: '<em>[Arrossire.]</em>',

    // Sir Jarlan
    85: 'Lascialo venire. Siamo così pochi.',
    86: 'Con te non voglio andare da nessuna parte!',

    // Fisher asks
    87: 'Sir Brash ha ragione, Fisher. Resta qui.',

    // Sir Jarlan
    88: 'Quel vecchio rottame vicino a me non ce lo voglio.',

    // Fisher asks
    89: '<em>[Non dire niente.]</em>',

    // Sir Jarlan
    90: 'E tu del veleno come lo sai?',

    // One bowl left
    91: 'Se lo meriterebbe.',
    92: 'No! Non potrei mai!',

    // Sir Jarlan
    93: '<em>[Togliermelo dalla testa.]</em>',
    94: '<em>[Andare alla pentola mentre Mark non guarda.]</em>',
    95: 'Con permesso, signore, devo fare pipì.',

    // The soldiers
    96: 'Posso salutare Mark?',
    97: 'Vado ad avvelenare il pranzo di Mark.',
    98: 'Ti prego!',
    99: 'Col veleno. Lo saluterei col veleno.',
    100: 'Va bene. Forse è meglio così.',
    101: 'Che cosa? Cioè... grazie.',
    102: 'Me lo lasci fare?',
    103: '<em>[Andare ad avvelenare Mark, il bugiardo.]</em>',
    104: '<em>[Versarlo per terra. Mark è così dimagrito.]</em>',
    105: 'E questo che vorrebbe dire, verme?',
    106: "Mi dispiace. Non ce l'ho fatta.",
    107: 'Io da te non prendo ordini.',
    108: 'È stato Brash. Mi ha fermata.',
    109: 'Mi dispiace. Non voglio fare del male a Mark.',
    110: '<em>[Versare il veleno in quel che resta della zuppa.]</em>',
    111: 'Sei disgustoso.',
    112: '...',
    113: 'Sissignore!',

    // Marching orders
    114: '<em>[Annuire.]</em>',

    // The soldiers
    115: 'Una battaglia non mi fa paura.',

    // Fisher asks
    116: 'Ci tengo anch\'io, alla mia faccia.',
    117: "Delle cicatrici non m'importa.",
    118: "Sta' tranquillo. A me non ne restano.",
    119: 'Sarà stata la cucina di Flora.',
    120: '...',
  },

} satisfies Translation<typeof c2_050>;
