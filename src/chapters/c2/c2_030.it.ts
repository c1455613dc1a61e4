/*
 * Supplies the Italian text of one forest scene as a plain data object, with no logic of its own.
 * The lines sit in two tables, npc for narration and other people's speech and pc for the
 * heroine's replies, and a number is what ties a line to its counterpart in c2_030. Both imports
 * are type-only, so they vanish when compiled and the scene itself is not loaded from here. They
 * exist for the satisfies clause at the end, which checks the object against Translation of c2_030
 * at compile time while the export keeps its own inferred type.
 */
import type { Translation } from '../words';
import type { c2_030 } from './c2_030';

/**
 * Numbers, not positions, identify lines, and the two tables count separately: npc 0 is the
 * opening narration, pc 0 a retort about being a soldier. The npc entries are laid out roughly as
 * the scene reads, so 1 is followed by 38, 37, 36; JavaScript enumerates such integer keys in
 * ascending order anyway, so moving a line changes nothing but renumbering it does. Each npc value
 * is an array holding one string, each pc value a bare string. Some lines quote others: npc 126
 * stumbles through "Ma... Mar..." to "Marmotta", close to Mark, and pc 69 repeats that word, so
 * change both together.
 */
export default {
  npc: {
    // Alone into the forest
    0: ['Entrare da sola non era una grande idea. Lo pensavano anche le due guardie nel varco, e mi fecero passare.'],
    1: ['Il sottobosco era fitto. Ci si poteva accucciare un intero branco di worg.'],
    38: ['Poi tra i tronchi vidi due mantelli bianchi. Ecco i cavalieri che Lord Mace ci aveva mandato in aiuto.'],
    37: ["In mezzo a loro c'era Flora, che doveva essere alla barricata. Non la stavano aiutando."],
    36: ["Misi una freccia sull'arco di Fisher e mi avvicinai, finché non li sentii."],

    // The bow
    35: ["Avanti, dillo! A chi l'hai fregato, quest'arco?"],
    34: ['Lo sai che cosa facciamo alle ladre?'],
    33: ['Le senti gridare dalle segrete! Tutta la notte!'],
    32: ["Non l'ho rubato. È di mio padre."],
    31: ["E che se ne fa, una donna, di un'arma?"],
    30: ['Non mi dire che la sai usare.'],
    29: ["Siamo in <strong>guerra</strong>! Sono nell'elenco delle guardie! C'è scritto... c'è scritto «con arco»!"],
    28: ["Sono un'arciera addestrata! È un mese che sto su quella barricata, tutte le notti!"],
    27: ['E se te lo levo, che fai?'],
    26: ['Statemi lontano!'],
    25: ["Quello basso le torse l'arco di mano. Il mio, ormai, era teso. Puntava per terra."],
    24: ["A mollarlo, l'hanno addestrata!"],
    23: ['Un worg faceva prima. E si prendeva anche il braccio.'],
    22: ['Alla prima neve metà di questo campo è morta.'],
    21: ['Vi prego! Stanotte sono di guardia, e se io non ci sono quelli passano sopra i carri, e... Vi prego!'],
    20: ["Quello alto rise, e quella risata la conoscevo. L'avevo sentita una volta, al buio, e ne ero stata contenta."],
    19: ['E li fermavi tu? Con <strong>questo</strong>?'],
    18: ['Bel legno secco. Stasera brucia che è una meraviglia.'],
    17: ["Vi denuncio! Non si può disarmare un alleato! C'è... c'è un regolamento!"],
    16: ['Un fuoco non è una cattiva idea. Ho fame.'],
    15: ['Eh?'],
    14: ["Là dietro c'è un cerbiatto bianco. Mi ha annusato il guanto."],
    13: ['No! Fiocco no!'],
    12: ['Ha pure un <em>nome</em>!'],
    11: ['Allora mangiamo quello. Fiocco.'],
    10: ['Tu corri a denunciarci. Io penso al pranzo.'],
    9: ["Vi prego. L'ho allattato io. Viene da chiunque lo chiami, e allora vi prego, no."],
    8: ['Bene. Una freccia risparmiata.'],

    // He turns round
    7: ['A quel pensiero mi brontolò lo stomaco, e me ne vergognai. Lui si voltò e mi trovò con la freccia sulla corda.'],
    6: ["Mark mi aveva parlato delle cicatrici. Dell'occhio sinistro no. Era nero da un angolo all'altro."],
    5: ['Ma guarda. Sta in piedi.'],
    4: ["Un'altra che gioca al soldato! Ma crescono sugli alberi?"],
    2: ["Allora è vero, ti hanno graziata. Io ti ho pianta! Sei venuta a insultarmi? Oggi quelli là mi hanno già detto di peggio."],

    // What Sir Brash makes of her
    43: ["E tu chi saresti? Il resto dell'esercito?"],
    39: ['Macché soldato. È la mia piccola criminale pericolosa.'],
    46: ["Ha una gran bocca, e nient'altro. Io l'ho vista, la sua scodella."],
    45: ["E smettila di trafiggermi con gli occhi. A me l'hanno fatto sul serio."],

    // He answers back
    49: ['Tu sei quello che dico io. È la prima cosa che impari.'],
    50: ['Jarlan, devo parlare con la ragazza.'],

    // War
    63: ["Il cerbiatto te lo ammazzi da solo. Un arco adesso ce l'hai."],
    62: ['Toccatelo, e si solleva tutto il campo! Vi impiccano tutti e due! E poi è guerra, e non me ne importa niente!'],
    61: ['Risero. Dietro di loro qualcosa di piccolo e bianco alzò la testa dalle felci, per vedere chi fosse così felice.'],
    60: ['La guerra! Per un cerbiatto! E le cosce vanno a chi vince?'],
    59: ['E tu? Dichiari guerra a Scarcewall anche <strong>tu</strong>?'],
    58: ['Flora doveva essere impazzita. Scarcewall non la si minacciava. Si sperava che avesse altro da fare.'],
    57: ['Loro avevano un esercito per tutto il confine sud del regno. Noi avevamo Mark, e Pebble con le sue due casse.'],
    55: ['Un cerbiatto e un pezzo di legno, e per quello saremmo morti tutti.'],
    64: ['Allora? Volete battervi, voi due, o posso pranzare?'],
    65: ['Due gattine di Feline contro due cavalieri! Pagherei per vederlo, e io non pago mai!'],
    71: ['Allora hai più sale in zucca della tua amica. Quella vuol far ammazzare tutta la vostra città.'],

    // An apology
    72: ["Scusa? <em>Scusate, signori, se mi avete preso l'arco di mio padre e volete tirare al mio amico?</em> Devo dire così?"],
    76: ['E in ginocchio! E poi mi lucida gli stivali coi capelli!'],
    77: ['Lascia stare, Jarlan. La bestiola può vivere. La ragazza ha davanti una brutta strada, e non la voglio già in lacrime.'],
    75: ['Chi, la galeotta? Ti piacciono i cerbiatti, eh?'],

    // Flora cooks
    89: ["Be', a me piace mangiare! Cucini l'arciera, e Fiocco non l'ho mai sentito nominare."],
    90: ["Ma l'arco è mio. Se lo rivuole, venga a levarmelo."],
    88: ['...'],
    87: ['E se ci metti dentro qualcosa, ragazza, sei morta.'],
    86: ['Io... Sì. Cucino per voi.'],
    85: ['Ecco! È lì che sta bene una donna! Con la roba che fanno quelli non ci laverei il cavallo!'],
    84: ["Si mise l'arco in spalla e se ne andò verso il campo a passi pesanti, e il cerbiatto lo seguì con gli occhi."],
    83: ['Bright... Grazie.'],
    82: ['È che con della gente...'],
    81: ['Guardò Sir Brash, e il resto le andò perso.'],
    80: ['Continua. Della gente come?'],
    79: ['Come... come i cavalieri, signore. Bisogna sapere come dirle, le cose.'],
    78: ["Devo chiedere scusa a chi ha l'arco di mio padre, e poi dargli da mangiare. Ma avevi ragione tu, Fiocco è vivo."],
    94: ['Flora annuì. Il cerbiatto era tornato da lei e le spingeva la testa sotto la mano.'],
    95: ['Io non ci ho mai creduto, a quella storia di Orchid. Una che si mette in mezzo per un cerbiatto...'],
    93: ["Sarà meglio che vada, pare che oggi cucini io."],
    92: ['...'],
    91: ['Così hai salvato la nuova ragazza del tuo innamorato. Hai buon cuore. Non ti servirà a niente.'],
    113: ["E io ho perso il pranzo. Una volta il tuo te l'ho portato fino in prigione, e il ringraziamento è questo."],

    // The muffin
    111: ["Allora. Com'era la tortina?"],
    124: ['Visto? Mi hai mangiato dalla mano. Alle ragazze piacciono le cose dolci.'],
    125: ["Tu di' sempre di sì, e andremo d'accordo. E adesso un'altra cosa."],

    // What is he called?
    126: ['Il tuo soldatino dei gatti vuole parlarmi, immagino. Come si chiama? Ma... Mar... Marmotta.'],
    130: ['Sir! Tu un cavaliere non lo riconosci neanche se ci inciampi.'],
    132: ["C'ero quasi."],
    127: ["Se lo dico io. E adesso un'altra cosa."],
    128: ["Odiarti? Con quella faccia? Il tuo carceriere dev'essere cieco. E adesso un'altra cosa."],
    129: ['Tutto il giorno nella bisaccia, e io neanche un morso. Ecco la gratitudine.'],
    123: ['E chi, se no? A Scarcewall non lo chiederebbe nessuno. Mi riconoscono dagli stivali.'],
    122: ['E chi, se no? A Scarcewall non lo chiederebbe nessuno. Mi riconoscono dagli stivali.'],
    96: ["Flora annuì, si allontanò e chiamò il cerbiatto, che venne subito."],
    97: ['...'],
    73: ["I cavalieri risero di nuovo. Flora mi guardò come se l'arco gliel'avessi preso io."],
    74: ["E per l'arco della tua amica? Che pensi di fare?"],

    // On the knights' side
    115: ["Jarlan se ne andò con l'arco. Flora gli corse dietro, e il cerbiatto dietro a Flora."],
    116: ['Non sei sciocca come pensavo, micetta.'],
    114: ["Di noi ha paura chiunque abbia un po' di testa. Perché farti male per la nuova ragazza del tuo innamorato?"],
    119: ['Vero.'],
    120: ['Bene. Ti terrà calda.'],
    117: ['La missione è mia. Tu vieni. Ecco, ne abbiamo parlato.'],
    118: ['Ti chiamo come voglio, micia.'],
    99: ['Sentita? Di così matte, da noi, non ne abbiamo! Durano poco!'],

    // Led aside
    100: ['Le due guardie stavano nel loro varco. Guardavano il cielo con molta attenzione.'],
    101: ["Jarlan non fece che alzare di più l'arco. Poi Brash mi prese per il polso e mi portò via da loro."],
    103: ["Di noi ha paura chiunque abbia un po' di testa. Che cosa credevi che succedesse, sciocca?"],
    105: ["Jarlan se ne andò con l'arco. Flora gli corse dietro, e il cerbiatto dietro a Flora."],
    104: ["Su con la vita. Quando ci siamo mangiati il cerbiatto, a te e alla tua amica tocca l'osso."],
    106: ['Sì che lo mangiamo.'],

    // Who came to her cell
    107: ['Una volta ho cavalcato un giorno intero, fino a una prigione, per portarti da mangiare. Quel cerbiatto mi spetta.'],
    121: ['Non rispose. Guardava la mia cintura, che mi girava due volte intorno alla vita.'],
    108: ["Il tuo stomaco l'ho sentito da laggiù."],
    109: ['Per questo sono venuto a vederti, in prigione. Mi sono detto, la tengono a digiuno. E infatti.'],
    110: ['Sì. E non ti riguardano.'],
    112: ['Non guardarmi così, ragazza. Mi fai piangere.'],
    102: ["Brash mi prese il pugno e l'arco, mi portò via sotto un braccio e mi mise giù quando ebbi finito di scalciare."],

    // The bow again
    98: ['E se no?'],
    66: ['Se noi torniamo a casa, la vostra gente muore. È questo che volete, tutte e due?'],

    // Armour
    69: ['Chiedila al tuo signore. Quella che hai addosso non è neanche tua.'],
    70: ['Ma lui non ne ha. Se rovesci tutta quella città, cadono solo cucchiai.'],
    68: ['Città? È un <strong>villaggio</strong>! Mio zio ha più maiali!'],
    67: ['Belle ragazze, però.'],
    56: ["Ma sapevo perché l'aveva detto. Per il Signor Edgardo l'avrei detto anch'io."],
    52: ['Io mi lavo. Tu abitavi con un secchio.'],
    53: ["Un'altra che se le cerca!"],
    51: ['Lasciala. La strada è lunga, e quella bocca me la sento fino in fondo.'],
    54: ['Lo so, bambolina. Te la sei presa comoda.'],
    40: ['Macché soldato. È la gattina cattiva che mi hanno prestato.'],
    47: ['Dicono che ha ammazzato una strega. Guardala. Non ammazzerebbe una gallina.'],
    41: ['Un soldato? Le <strong>piacerebbe</strong>. È la mia gattina.'],
    42: ['Macché soldato. È la mia gattina.'],
    48: ['Tutta pelo, e sotto niente ciccia. Noi due ci divertiremo.'],
    3: ['Allora è vero, ti hanno graziata. Io ti ho pianta, Bright. Stanne fuori, ti prego, o dopo tocca a te.'],
    44: ['E questa che vuole? Ruba le armi anche lei, e fa finta di saper combattere?'],
  },

  pc: {
    // What Sir Brash makes of her
    0: 'Io <strong>sono</strong> un soldato. E lei pure.',

    // Alone into the forest
    1: "E tu saresti un cavaliere? Va' a lavarti.",

    // What Sir Brash makes of her
    2: "Signore, ho l'ordine di presentarmi a voi.",

    // Armour
    3: '<em>[Fulminarlo con lo sguardo.]</em>',

    // He turns round
    4: '<em>[Restare lì a tremare.]</em>',
    5: 'E tu saresti un cavaliere, sporco bastardo?',
    6: 'No, signore. Qui nessuno vuole battersi con voi.',

    // The bow
    7: 'A Feline il vostro aiuto non serve.',
    8: 'Dammi un\'armatura come la tua, e vi affronto tutti e due.',
    9: 'Flora, chiedi scusa ai signori.',
    10: "Ridalle quell'arco. Subito.",
    11: 'Fate quello che volete, col suo cerbiatto. Non può fermarvi.',
    12: "Di quella vacca non m'importa. Parliamo della missione.",
    13: 'Non voglio che muoia nessuno. Men che meno per Flora.',
    14: 'Aspettate. Io... Aspettate e basta.',
    15: 'Sì. Sei stata maleducata con due cavalieri. Dillo.',
    16: 'Per gli dèi, chiedi pietà finché sei in tempo!',
    17: 'Quel pezzetto di carne è un tuo <strong>amico</strong>?',
    18: 'Lascia perdere, Flora.',
    19: 'Sì. Da vivi.',
    20: 'Mi piace tutto quello che è piccolo e peloso.',
    21: 'Non particolarmente, solo che...',
    22: 'Basta che non combini guai.',
    23: "L'ho fatto per Fiocco. Non per te.",
    24: 'Ho salvato te e il cerbiatto. Non per questo siamo amiche.',
    25: 'Allora me lo prendo io. Prima o poi dovrai dormire.',
    26: '<em>[Chiamare le guardie.]</em> Aiuto! Da questa parte!',
    27: '<em>[Saltargli addosso.]</em> Molla quell\'arco!',
    28: '<em>[Mettermi a piangere.]</em> Ti prego...',
    29: 'Per favore.',
    30: 'E allora tientelo.',
    31: 'Un giorno avrai quello che ti meriti, prepotente.',
    32: "Le ridaresti l'arco, per cortesia?",
    33: 'E allora tientelo.',
    34: 'Ridaglielo e basta. Ti prego.',

    // Alone into the forest
    35: 'Voi non lo mangiate!',
    36: 'Siete dei mostri, tutti e due.',
    37: 'Non disturbarti.',
    38: 'Capisco.',

    // Who came to her cell
    39: 'Avrai avuto anche altri motivi.',
    40: 'Hai fatto tutta quella strada solo per sfamarmi?',

    // Flora cooks
    41: 'Allora eri tu. Quella voce la conoscevo.',
    42: 'Flora può cucinare anche per te. Ma non selvaggina.',

    // He turns round
    43: 'Mi dispiace, signore.',

    // Who came to her cell
    44: "Ma non c'è bisogno di ammazzare Fiocco!",

    // What Sir Brash makes of her
    45: "Be'... non hai tutti i torti.",
    46: 'Appunto. O per una stupida bestia.',

    // On the knights' side
    47: 'Li odio tutti e due.',
    48: 'Signore, sono venuta a parlare della nostra missione.',
    49: 'Non chiamarmi <em>micetta</em>.',

    // He answers back
    50: "Buona. L'ho fatta durare un giorno intero.",

    // The muffin
    51: 'Disgustosa.',
    52: 'Non avrai pensato che la mangiassi?',
    53: 'Quale tortina? Ah... <em>quella</em> tortina.',
    54: 'Allora avevo ragione. La tortina <strong>era</strong> tua.',

    // What is he called?
    55: "Be'... era deliziosa.",
    56: 'La tua tortina era disgustosa.',

    // War
    57: 'Credevi che avrei mangiato qualcosa di tuo?',
    58: 'Sì.',
    59: 'Davvero?',
    60: 'Mi piaceva solo che qualcuno non mi odiasse.',
    61: "Dalla mano? Non l'avrei mai fatto.",
    62: 'Fai venire i brividi.',

    // He answers back
    63: 'Mi dispiace, signore.',

    // War
    64: 'Fai venire i brividi.',
    65: 'Mi ha fatto venire la nausea. Come te.',

    // What is he called?
    66: '...',
    67: 'Mark. E per te è <em>Sir</em> Mark.',
    68: 'Mark... È Mark...',
    69: 'Marmotta. Gli sta bene.',
    70: '...',
  },

} satisfies Translation<typeof c2_030>;
