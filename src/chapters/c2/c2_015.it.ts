/*
 * Supplies the Italian text of one scene as plain data, with no logic of its own. The default
 * export holds two separate tables: `npc` mixes first-person narration with lines spoken to the
 * narrator, and `pc` holds her short replies and bracketed actions. A string is reached by table
 * and number, so the numbers are the link to the scene and the wording is the part that can change
 * freely. Both imports are type-only and vanish when compiled, so `c2_015` serves here just as the
 * shape that the closing `satisfies` checks the tables against, and loading this module does not
 * load the scene.
 */
import type { Translation } from '../words';
import type { c2_015 } from './c2_015';

/**
 * Keys are identifiers, not positions: entries can be moved, but renumbering one attaches its text
 * to another number. The two tables count independently, so `npc[46][0]` is 'Si chiamerà Raze.'
 * while `pc[46]` is "Chi te l'ha raccontato?". Each `npc` value is an array holding one string,
 * whereas each `pc` value is a bare string. Entries reading '...' still occupy their number, so
 * keep them. Strings may carry inline `<em>` tags, which must stay paired, and an Italian
 * apostrophe needs a backslash inside single quotes. `satisfies` checks the object at compile time
 * while the export keeps its own inferred type.
 */
export default {
  npc: {
    // The Golden Forest
    0: ["Prima di mezzogiorno attraversammo la Strada del Re. Verso sud portava a casa."],
    1: ['La nostra strada era stretta e così vecchia che sopra di lei gli alberi si erano dati la mano.'],
    10: ["A Feline, a quell'ora, mia madre apparecchiava. Per due, o per sbaglio ancora per tre."],
    9: ['Conoscevo il margine di questo bosco. Da bambini ci venivamo per le rovine, e se ne trovavamo una scappavamo.'],
    8: ["Tra i tronchi c'era qualche casa di boscaioli. Una porta era inchiodata, da fuori."],
    7: ['La Foresta Dorata cominciava appena a ingiallire. Tesi l\'orecchio per sentire gli uccelli, e sentii Rose.'],

    // Somebody speaks
    6: ['Aria! Aria vera! E neanche un sigillo contro i demoni, per miglia e miglia!'],
    5: ['Mi girò la testa. Mi voltai, e le foglie erano grigie. Dietro di noi non c\'era nessuno, solo un albero caduto.'],
    4: ["Rose mi aveva solo vista sobbalzare. Mi spiegò che lì c'erano gli scoiattoli."],
    3: ['Buongiorno. Puoi anche rispondere, sai. Credo che si usi.'],
    2: ['Rose continuava con gli scoiattoli. Non aveva sentito niente. La voce era dentro la mia testa.'],

    // Her other self
    11: ['Non ne ho idea. Forse sono te.'],
    12: ["Hai l'aria inorridita. Dovrei offendermi?"],
    13: ['Non puoi fare la difficile. Chi altro hai? Quella che ti accoltella? Quelli che ti hanno decapitata?'],
    17: ['In te c\'è della vera malvagità. Ma nessuno stile! La rovesci addosso al primo che capita.'],
    21: ['Aspetta. Mi si è mosso qualcosa, sotto le costole. Non sarà compassione? No. È passata.'],

    // The amulet
    22: ['Sotto il colletto, contro la cicatrice, c\'era una luce. Era l\'amuleto. La voce veniva da lì.'],
    26: ['Rose era arrivata a una cugina con uno scoiattolo in casa. Io non avevo aperto bocca, e la voce mi sentiva lo stesso.'],
    25: ['Finalmente guardi in giù! In quella prigione ho parlato e parlato, e tu non hai sentito una parola!'],
    24: ['Era costruita apposta. Ogni pietra stava lì per tenere separati quelli come te da quelli come me.'],
    27: ['Tu e io, e nessun altro. Bello, no?'],
    28: ['Hai un amico solo in due mondi, e lo porti al collo.'],
    31: ['E io ho te. All\'Inferno, tra i demoni, non si hanno amici. E nel tuo mondo verrebbero a prendermi coi forconi.'],
    30: ['Non ne morirei. Farebbe solo male.'],

    // Two worlds
    32: ["Il tuo, quello con gli scoiattoli. E lì accanto l'Inferno, da dove vengono i demoni."],
    33: ['Diciotto anni porta a porta, e non ha mai guardato oltre la siepe. E io parlo con una <em>così</em>.'],
    34: ['Le offro un secondo mondo intero, e lei cavilla sul numero.'],
    35: ['Con me stesso. Ci si fa l\'abitudine. Devi avere pazienza.'],
    40: ['Domanda legittima. Dovrei presentarmi.'],

    // Letters
    41: ['Cominciamo da te. Ho letto tutto: sei la ragazza che porta tre casse alla volta.'],
    43: ['Sta tutto in certe lettere, una cassa intera. Sono tornato a prenderle in casa di chi le ha scritte.'],
    44: ['Sono di Orchid. Scriveva ogni notte, a lume di candela. C\'è dentro perfino che cos\'è la pioggia.'],
    42: ['E chi sei tu. Non ha tralasciato niente. So perfino di che colore hai la biancheria. Blu.'],
    50: ['Me lo sono inventato. Volevo vedere che faccia facevi.'],
    51: ['Io biancheria non ne porto. No. Scusami. Sto prendendo tempo.'],
    49: ['Ho rimandato anche troppo.'],
    48: ["Il mio nome lo sai già. L'hai sentito prima di me. Pensaci bene."],

    // Orchid's table
    47: ['...'],
    46: ['Si chiamerà Raze.'],
    45: ['...'],

    // His name
    53: ['No, no. Sono un ladro. Sono entrato di nascosto e le ho rubato le lettere, e il suo amuleto più bello.'],
    54: ['E tu ci hai creduto! Certo che sono suo figlio. Raze, per servirti.'],

    // What he did
    52: ['Allora sai chi è che ti parla. Mi dispiace, Bright. È una frase che provo da anni, e mi viene ancora male.'],
    64: ["I tuoi mesi di prigione, all'Inferno, sono vent'anni. Quando ti hanno tagliato la testa ero troppo piccolo per aiutarti."],
    63: ['Ti hanno condannata per una cosa che ho fatto io.'],
    62: ['Quelli come me nascono squarciando la madre. Poi ho pianto, e mi è uscito fuoco.'],
    61: ['Ti sei fermata. Respira, Bright. Sapeva quanto le sarei costato, e mi ha voluto lo stesso.'],
    60: ['Ma sono arrivato in anticipo. L\'ultima lettera dice: «Bright è andata a casa. Domani le dirò il resto.» E poi niente.'],
    59: ['Dovevi crescermi tu. <em>Sii buono con Bright</em>, scriveva. Come si fa, lo so solo dalle lettere.'],
    58: ["Non ha mai voluto che dessero la colpa a te, voleva che tu restassi con me."],

    // Questions about Orchid
    65: ['Quello che ho detto. Sono nato, e lei ne è morta.'],
    66: ['Ha dato la vita per me. Prima mi aveva cucito una cuffia, coi buchi per le corna. Cerco di meritarle tutte e due.'],
    69: ["Aveva i suoi motivi, e uno ero io."],
    70: ['Il resto te lo leggerò un giorno, lettera per lettera. Ma prima devo chiederti una cosa.'],

    // Forgiveness
    73: ['Puoi perdonarmi? Nascendo ti ho tolto la casa, il buon nome e la testa. No. Immagino di no.'],
    77: ["In nessuna delle sue lettere c'è scritto che cosa si risponde. Sei stata ingenua, Bright, e te ne ringrazio."],
    78: ['Ma sta\' attenta a chi fai vedere tanta bontà. C\'è gente che ne approfitterebbe.'],
    76: ["In cambio sarò il tuo Custode Infernale. Vuol dire che mi preoccupo io per te, e scopro che mi piace."],

    // The onion sack
    84: ['...'],
    88: ['Adesso taceva. Forse mentiva. Ma i lacci del grembiule li avevo visti: prima di cena due giri, dopo neanche uno.'],
    87: ['Orchid voleva una che restasse. L\'unica notte che contava mi aveva mandata a casa, e io c\'ero andata di corsa.'],
    86: ['...e allora tu eri lì, in due pezzi, in un sacco da cipolle, avevano solo quello, e lo portano via, e quello si muove!'],
    85: ['Figurati i due che lo portavano! Oh, avrei dato un mese di paga per vedergli la faccia!'],
    89: ['Ma tu sei qui, quindi dev\'essere vero.'],
    92: ['Sapere le cose è il mio mestiere, gioia. Alla gente non sempre piace, ma a me le dice.'],

    // Bandits
    93: ["Il tuo signore ci crede tutti banditi, gioia, e appena entro portano via l'argenteria, zitti zitti, in punta di piedi!"],
    94: ["Mi passano davanti con i vassoi, quegli sciocconi, e io gli tengo sempre aperta la porta, perché c'è uno scalino!"],
    95: ['Li abbiamo. E lavorano, e chi lavora meglio vive meglio. Dovresti vedere dove vivo io!'],
    96: ['E prima che mi dimentichi, gioia: ho un altro ordine per te.'],

    // No letters
    102: ['Niente lettere. A nessuno, finché dura la missione.'],
    100: ['È proprio come dice il tuo signore nella lettera, nell\'ultima ri... Oh. Tu non l\'hai letta.'],
    103: ['Be\', lasciamo stare la lettera. È tutto segretissimo, il succo è questo.'],
    104: ["Ma certo che lo sanno! Cioè, il tuo signore ha promesso di dirglielo. È un uomo d'onore, lo dice anche lui!"],
    105: ['Ma da te neanche una parola, gioia, finché non sei libera ufficialmente. È una regola di Feline, non nostra.'],
    106: ['Spettavi alla famiglia del re. Fanno collezione, di gente come te. E il tuo signore ti nascondeva in cantina!'],
    107: ['Quindi è meglio che nessuno ti noti. Meglio per lui, intendo, ma anche per te.'],

    // Uphill
    109: ['...'],
    114: ['La mia lettera era una riga su una pagina rubata: «Non spaventarti.» Se la mamma mi sapeva viva, veniva. Con le cipolle.'],
    113: ["Quando ero morta un bambino con le corna mi aveva tenuta per mano, e aveva paura di tutto. Questo non ne aveva."],
    112: ['Poi mi girò di nuovo la testa, e dalle foglie colarono via i colori.'],
    111: ['Un-duè, un-duè, passo! Va in guerra, e non riempie nemmeno l\'armatura!'],
    110: ['Dimmi, ti ci vedi, un giorno, a fare il soldato?'],

    // A soldier?
    117: ['Che sollievo. Ti vedevo già con un collo da bue, a sbraitare contro la gente.'],
    118: ['Il collo che hai ne ha già passate abbastanza.'],
    122: ['Ma continuo a chiedermi che cosa vogliano da te.'],

    // What they want
    124: ['Lo dice Rose. Rose ha detto anche scusa.'],
    125: ["Tu ti rialzi sempre, e una così non la si spreca coi lupi. E allora a che cosa gli servi davvero?"],
    130: ['Potrebbero mandarti a morire ogni giorno, per sempre. O cavarti il cuore, e col cuore il dono.'],
    129: ['...'],
    128: ['Se qualcosa ti turba, Bright, vieni da me. Vieni prima da me.'],
    133: ["E che ci guadagnerei, a farti del male? Il tuo dono non mi serve. Sono un demonspawn, non muoio nemmeno io."],
    138: ['Agli umani invece servirebbe. Ti ci vuole qualcuno dalla tua parte, e io ho qualcosa da offrirti.'],
    137: ['Un\'alleanza. Ti proteggo comunque, te lo devo. Ma potrei fare di più, se te lo meriti.'],
    134: ['Dalla cella sei uscita. Adesso stupiscimi. Io sto a guardare.'],
    139: ['Me lo ricorderò. Ho un\'ottima memoria, Bright, e tutto il giorno niente da fare.'],

    // The camp
    140: ["Tornarono i colori, e con loro arrivarono fumo e urla. Le impronte degli stivali entravano nel campo, e nessuna usciva."],
    145: ['...'],
    144: ['Bene, gioia, qui ci salutiamo.'],
    143: ['Dovevo portarti solo fin qui. E che il posto è quello giusto, si sente.'],
    149: ['E io di aver conosciuto te, gioia. Sei stata così brava, col braccio.'],
    146: ['Divertiti. E mangia qualcosa.'],
    147: ["Oh! Ho un'ammiratrice?"],
    148: ['Può darsi, sai. Quando torni dalla missione. Qualcuno torna.'],
    150: ['Ah ah! Oh, come mi mancherai.'],
    141: ['Sei gentile a chiederlo.'],
    142: ["Non pretendo molto. Torna intera, e bada che nessuno ti venda."],

    // An ally
    131: ['Con una faccia andrebbe meglio? Guarda che resterei maligno lo stesso.'],
    132: ['La vedrai, un giorno. Non oggi, e non per educazione.'],
    135: ['Questa sì che è una ragazza sveglia. Non muoio nemmeno io, e del tuo dono non ho bisogno. Ti voglio come alleata.'],
    136: ['Un\'alleata, però, deve saper fare qualcosa. Finora ti ho vista solo farti accoltellare.'],
    126: ['Fai bene ad averne.'],
    127: ['Quella è stata una morte svelta. Ce ne sono di lente, e c\'è gente che te le proverebbe addosso una dopo l\'altra.'],
    119: ['Magnifico! Presto avrai un collo da bue e sbraiterai contro la gente!'],
    120: ["Agli umani fa bene, che gli si sbraiti contro. Sono così deboli, così penosi, così... Ah, esclusi i presenti."],
    121: ['Che maleducazione! In caserma ti adoreranno.'],
    123: ['Decido io per te: no. Ai soldati viene un collo da bue, e poi si mettono a sbraitare.'],
    115: ['Sst. I tuoi nemici sono là davanti, in quel campo. Io sono solo una cattiva compagnia.'],
    116: ['Che cosa credi che vogliano da te?'],
    108: ['Rose scosse la testa, pianissimo, e continuò a sorridere.'],
    101: ['Il tuo signore vuole che resti tutto segreto. Lo sai com\'è fatto.'],
    97: ["Altroché! Ho una stanza sopra le stalle, e i cavalli fanno tanta compagnia, e l'argenteria è lontanissima!"],
    98: ['Proprio così, e come la dice bene, gioia, anche due o tre volte di fila!'],
    99: ['Oh, ma devi venirci! Ho delle stanze nel Palazzo dei Cavalieri, una vasca coi piedi, e un servo per gli asciugamani.'],
    90: ['Be\', seppellirti non potevano. Scalciavi! Che paura devono aver avuto.'],
    91: ['Io sì, me la sarei fatta. E poi avrei slegato il sacco e dato un\'occhiata.'],
    81: ['Lo capisco. Solo una sciocca lo perdonerebbe in una mattina.'],
    80: ['Per il momento sarò il tuo Custode Infernale. Vuol dire che mi preoccupo io per te. Non serve ringraziare.'],
    79: ['Buffo. Stavo per chiedere a te la stessa cosa.'],
    82: ['È prudente da parte tua. Ti do tempo fino alla prima neve.'],
    83: ["Sarò lo stesso il tuo Custode Infernale. Vuol dire che a preoccuparmi penso io. Non l'hanno chiesto neanche a me."],
    71: ['Sì. E lo sapeva prima. Ha scritto che non dovevo farmene una colpa. È la lettera che ho riletto più spesso.'],
    72: ['Tutto quanto. Ha sbagliato solo la data.'],
    74: ['Nessuno l\'ha costretta. Scriveva che era stanca di apparecchiare per una.'],
    75: ['Appunto. Lascia il piccolo senza madre, e in cambio gli regala una ragazza per giocare!'],
    67: ["Perché lei non avrebbe mai fatto una cosa simile? Allora non la conoscevi, perché lei è morta per me."],
    68: ["Lo ero. Sono cresciuto. Lei ha dato la vita perché potessi farlo."],
    55: ["Dillo un'altra volta. Sembra qualcosa che capita di notte a una città."],
    56: ["Neanche una parola? La mia voce fa quest'effetto. È già successo."],
    57: ['O Orchid non ti ha mai parlato di me?'],
    36: ["Non esattamente. C'era di mezzo una madre."],
    37: ['Ma facciamo le cose per bene.'],
    38: ['Sì! Ha capito qualcosa!'],
    39: ['Ah, Bright vuol dire sveglia! Me lo stavo chiedendo.'],
    29: ['Qualcuno! Quindi andrebbe bene chiunque? Il primo che passa per questa strada?'],
    18: ["Non avevi fatto niente, e ti hanno tagliato la testa. Figurati se fossi cattiva sul serio."],
    19: ['Volevo guarirti da tutta quella bontà. Ma adesso ti guardo, e non te lo meriti.'],
    23: ['Non fare quella faccia commossa. Non era compassione.'],
    20: ['Volevo insegnarti a essere cattiva. Ma guardati! Prima ti ci vuole un pasto come si deve.'],
    15: ['Allora sono il tuo contrario, in tutto. Tu sei una donna. Tu sei timida. Tu porti i calzoni.'],
    14: ["Tipico di te. Finalmente una visita, e dev'essere proprio la tua."],
    16: ["Anni senza un'anima viva con cui parlare, e <em>così</em> mi saluta!"],
  },

  pc: {
    // Somebody speaks
    0: 'Chi sei? Che <em>cosa</em> sei?',

    // The Golden Forest
    1: 'Fuori! Qui dentro c\'è posto a malapena per me!',

    // Somebody speaks
    2: '<em>[Non rispondere. Qualunque cosa sia, non rispondere.]</em>',
    3: 'Me?!',
    4: 'Con quella voce? Tu sei chiaramente un uomo.',
    5: 'No. Io sono più educata.',

    // The Golden Forest
    6: 'È gentile da parte mia, parlarmi.',
    7: '...',
    8: 'Te e me? Siamo amici, noi due?',
    9: 'Sono solo contenta che qualcuno mi parli.',
    10: '...',

    // The amulet
    11: 'Due mondi? Quali due?',
    12: 'Chi sei, esattamente?',

    // Her other self
    13: 'Sei un demone?',

    // The amulet
    14: 'Sei un demonspawn?',

    // Two worlds
    15: "Dell'Inferno ho sentito parlare. Di due mondi no.",
    16: 'Con chi stai parlando?',

    // Letters
    17: "Dove l'hai letto?",
    18: 'Di me? Io non sto in nessun libro.',
    19: '...',
    20: 'Ha scritto anche questo?',

    // Her other self
    21: 'Se lo dici tu...',
    22: 'E Orchid come faceva a saperlo?',

    // Orchid's table
    23: 'Sei il figlio di Orchid?',

    // The amulet
    24: 'Raze.',
    25: '...',
    26: 'Me ne ha parlato, sì.',

    // An ally
    27: 'Sì. Tu sei Raze.',

    // The amulet
    28: 'Che cosa le hai <em>fatto</em>?',

    // What he did
    29: 'Oh, Orchid. Che cosa avete fatto?',

    // The amulet
    30: 'Tu non puoi essere il figlio di Orchid.',
    31: 'Chiedevo a tutti di un bambino. Eri tu.',

    // Questions about Orchid
    32: "Ma perché mai l'avrebbe voluto?",

    // Two worlds
    33: 'Ha sofferto?',

    // Questions about Orchid
    34: "L'ha scelto lei, tutto questo?",
    35: 'Povera Orchid. E tuo padre? L\'ha costretta lui?',
    36: 'Era fuori di testa, la vecchia strega.',

    // Forgiveness
    37: 'Ti perdono.',
    38: 'Stavi nascendo. Non lo si fa mica apposta.',
    39: 'Non ancora. Chiedimelo più avanti.',
    40: 'Dipende. Che cosa puoi fare per me?',

    // Two worlds
    41: 'Perché dovrei perdonarti?',

    // Letters
    42: 'Mai. Né te, né lei.',

    // The onion sack
    43: 'Io non mi ricordo niente.',

    // Letters
    44: 'E così sono finita in prigione?',

    // Orchid's table
    45: 'Bene. Spero che se la siano fatta addosso.',
    46: "Chi te l'ha raccontato?",

    // Letters
    47: '<em>[Annuire.]</em>',
    48: "<em>[Guardare da un'altra parte.]</em>",
    49: "Ma tu non c'eri nemmeno. Chi te l'ha raccontato?",

    // Bandits
    50: 'Uno o due contadini onesti li avrete di certo.',

    // Letters
    51: 'Perché, non lo siete? Eppure con voi si è alleato.',

    // His name
    52: "Una buona parola ce l'ha solo per sé.",

    // Bandits
    53: 'Non saprei. A Scarcewall non ci sono mai stata.',

    // His name
    54: 'I miei sanno che sono viva?',

    // No letters
    55: 'Segreto per chi?',
    56: 'Va bene. Tanto la carta costa.',
    57: 'A mia madre scrivo lo stesso.',

    // What he did
    58: 'Ma perché non devo dirlo a nessuno?',
    59: 'No. Io vendo sciroppo.',
    60: 'Sì! Un soldato mangia tre volte al giorno.',
    61: 'Non lo so. Mi danno un elmo?',
    62: 'Vattene. Di nemici ne ho già abbastanza.',
    63: 'Attento a come parli.',
    64: 'Parla lui, che si nasconde e spaventa la gente.',

    // An ally
    65: '...',

    // Questions about Orchid
    66: 'Rose dice che servo perché non posso morire.',

    // A soldier?
    67: 'Non lo so. E mi fa paura.',
    68: 'Sia quel che sia, non mi spaventa. Mi hanno già decapitata.',

    // What they want
    69: 'E chi mi dice che tu non mi farai del male?',

    // Questions about Orchid
    70: 'E dovrei fidarmi di un mostro senza faccia?',

    // What they want
    71: 'Mi dispiace. Non mi fido di nessuno.',
    72: "Be'... va bene. Ci proverò.",

    // Questions about Orchid
    73: 'No. La voce mi basta e avanza.',

    // An ally
    74: 'Almeno saresti meno codardo.',
    75: 'Sì. Senza, non potrei mai fidarmi di te.',

    // Forgiveness
    76: 'Vattene. Stupirti non mi interessa.',

    // What they want
    77: 'Che cosa vuoi che faccia?',

    // Forgiveness
    78: 'E che cosa ti stupirebbe?',

    // What they want
    79: '...',

    // The camp
    80: 'Sono contenta di averti conosciuta. Il braccio meno.',
    81: 'Ti rivedrò mai?',
    82: 'Bene. Vai pure.',
    83: '...',
  },

} satisfies Translation<typeof c2_015>;
