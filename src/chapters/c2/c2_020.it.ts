import type { Translation } from '../words';
import type { c2_020 } from './c2_020';

export default {
  npc: {
    // A battle
    0: ['Oltre le tende urlavano uomini e bestie. Era quello, il rumore di una battaglia.'],
    1: ['Rose tornò tra gli alberi, ma non andò lontano. Vedevo il mantello bianco, fermo, voltato verso di me.'],

    // Looking around
    3: ['Intorno a me c\'era una dozzina di tende, tutte rattoppate e fradice.'],
    10: ['A due uomini per tenda, i soldati non arrivavano a trenta.'],
    9: ['Le tende erano tutte aperte. Su una coperta c\'era una lettera, ferma a metà di una parola.'],

    // What now?
    8: ['Le urla venivano da nord, e non smettevano.'],

    // Jasper
    11: ['Mi rannicchiai dietro una botte e ascoltai. Poi tra le tende arrivò qualcuno, zoppicando, e lo conoscevo.'],
    12: ['Era Jasper, il miglior amico di Mark. Stava quassù da mesi, e non mi aveva vista morire.'],
    19: ['Bright! Allora ti hanno graziata! Non sto scappando, vado solo a prendere un po\' d\'unguento.'],
    18: ['Aveva una gamba dei calzoni strappata. Ci aveva legato intorno la sciarpa, e il sangue passava.'],

    // A remark in her head
    21: ['Guardalo. Ha perso contro un cane, e adesso te lo vuole raccontare.'],

    // His leg
    23: ['Una ferita così era roba per Orchid. Lei a quest\'ora l\'avrebbe già fatto sedere.'],

    // How it stands
    30: ["Stiamo vincendo. Però, per favore, sta' lontana dalla barricata. E dopo va' da Mark, ti aspetta."],
    42: ["C'è una cosa che dovresti sapere, prima di vedere Mark."],

    // Flora and Mark
    38: ['Si è fidanzato di nuovo. È successo mentre eri in... mentre non c\'eri. Con Flora.'],
    43: ['La gente la rispetta, credo. Suo padre era qualcuno. A Mark queste cose piacciono.'],
    44: ["Guardò me, e poi la tenda più vicina, come se da lì l'avessero chiamato."],
    48: ["Be'... meglio che vada."],
    47: ['...'],

    // Fisher
    56: ['Flora. E a presentarli ero stata io. Tirai dritto, e finii addosso a un vecchio che s\'infilava gli stivali.'],
    55: ['Era magro e grigio, e il suo arco era più alto di lui. Teneva la testa voltata verso il rumore.'],
    54: ["E non mi hanno svegliato! C'è una battaglia, e loro lasciano dormire il vecchio cane!"],
    53: ['Vide che non avevo un arco, e mi portò quello di riserva. Lo presi come avevo visto Flora tenere il suo.'],
    52: ['Poi a nord si fece silenzio, e qualcuno gridò evviva. Le belve erano morte.'],
    51: ["E anche questa è fatta, e l'hanno fatta senza di noi. Mi chiamano Fisher, figliola."],
    50: ['Saresti tu, la ragazza dell\'incarico segreto?'],
    57: ['Dunque sei tu. È una faccenda che non mi piace, figliola. Ma di solito va meglio di come si teme.'],
    58: ['Se qualcuno in questo campo ti dà fastidio, vieni a cercarmi.'],
    67: ['È un conto facile, figliola: due ragazze, due dozzine di uomini. So farlo io, e sanno farlo anche loro.'],
    68: ['Qui certi ragazzi sono dei caproni. Gli dici buongiorno, e continui a camminare.'],

    // Goats
    66: ["Che cos'è un caprone?"],
    71: ['Nella mia testa qualcuno rise finché non mi fischiarono le orecchie.'],
    72: ['Grazie! Non guarderò mai più un soldato con gli stessi occhi.'],
    70: ['...'],
    69: ["Salutai Fisher, e andai dove c'era stato il rumore."],

    // The barricade
    77: ['Adesso avevo un arco, e più niente a cui tirare.'],
    79: ['La barricata era di carri e porte. Davanti, worg morti, grossi come vitelli. Dietro, uomini con la coperta sul viso.'],
    86: ['A est, tra i macigni, c\'era un varco con due guardie. Da lì in poi era tutto dei worg.'],
    85: ['Un ragazzino trascinava casse di frecce nel sangue, due alla volta. Era Pebble. Mi guardò il collo, e tirò dritto.'],
    84: ["E nel mezzo c'era Mark, in armatura, che diceva a tutti dove mettere le cose."],
    83: ['Poi mi vide.'],

    // Mark
    82: ['L\'armatura era lucida. Lui era dimagrito e aveva la barba lunga. In prigione mi aveva dato del voi.'],
    80: ['Bright! In prigione ci ascoltavano, e ho dovuto... I miei uomini non erano in piazza. Ti credono graziata.'],
    88: ["Sono l'unico cavaliere di Feline, lo sapevi? Lo devo a te. A te e a Orchid."],
    87: ['E poi l\'hai uccisa. Così dice la sentenza. Ho dovuto imparare a crederci.'],

    // At the front
    90: ['Mi squadrò da capo a piedi, come si guarda uno steccato che dovrà reggere.'],
    94: ['Non sono contento di averti al fronte. Dove vai tu, Bright, ci sono cadaveri.'],

    // How Orchid died
    96: ['Ho letto la sentenza, Bright. Su, racconta.'],
    101: ['Un demone! Lo sai quanti ne arresto, che danno la colpa a un demone?'],
    102: ['E ai miei uomini neanche una parola, per favore. Qui ci devono dormire.'],
    100: ['Gli hai detto la verità? In faccia? Per forza poi ti tagliano la testa.'],
    99: ['È <strong>deciso</strong>, Bright. Sei stata tu. Ormai ci si sono abituati tutti.'],
    103: ['Io non ci conterei. La sentenza l\'ha già dettata lui.'],
    109: ['E lo dici a <strong>lui</strong>? Fra tutti gli uomini di due mondi, lo vai a dire a <strong>quello lì</strong>?'],
    110: ['Bel gioiello. È uno di quelli di Orchid? Ma un demone in una collana! Non essere sciocca, Bright.'],
    108: ["Sciocca! L'ha detto! Ritiro metà di quello che penso di lui."],
    107: ['Da me non puoi nemmeno andartene, sai. Posso insultarti dovunque tu vada.'],
    106: ['E mi sto trattenendo, per affetto. Figurati se non ne avessi.'],
    105: ['Basta così, Bright. Stasera devo scrivere di nuovo alle madri, e non so mai come cominciare.'],

    // Rivera
    98: ['Se vuoi che la gente cambi idea su di te, aiutaci a finire questa guerra.'],
    112: ["Non sono soltanto le belve. Dietro c'è qualcuno."],
    116: ['L\'inviata non te l\'ha detto? Una strega. Si chiama Rivera, e in questa foresta le ubbidisce ogni worg.'],
    115: ['Era allieva di Alonda, la vecchia strega di Scarcewall. Morta lei, si è rintanata in una rovina, nella foresta.'],
    114: ['Orchid ne ha mai parlato?'],
    113: ['Alonda, dicevano le mamme, prende chi non dorme. Anche Ari, la ragazza col cappuccio, serviva una strega.'],
    117: ['Dicono che non abbia mai superato la morte di Alonda. Per questo si nasconde in quella rovina.'],
    118: ["Qui non l'ha mai vista nessuno. Nessuno che sia tornato."],
    121: ['Adesso vuole Feline, e non sappiamo nemmeno perché.'],
    120: ['I suoi worg vengono ogni notte, e adesso anche di giorno. Non possiamo reggere. La strega deve morire.'],
    119: ['E per questo ci servi tu.'],

    // The plan
    124: ['Sarai solo la riserva. Se va tutto bene, non dovrai fare niente.'],
    125: ['Davanti vanno due dei miei migliori, e con te viene un cavaliere.'],
    123: ['Se loro cadono, e se la strega uccide anche te, tu ti rialzi alle sue spalle. Questo tienilo per te.'],

    // Which knight?
    122: ['<em>Se lei ti uccide!</em> Che piano! Se resti viva, rovini tutto.'],
    126: ['Un cavaliere. Mark l\'aveva detto molto in fretta.'],
    127: ['Molto spiritosa. Non è uno dei nostri.'],
    128: ['È un cavaliere di Scarcewall.'],
    132: ['I cavalieri di Scarcewall sono disciplinati, checché se ne dica. Eseguono gli ordini alla lettera.'],
    133: ['E Lord Mace tiene a questa alleanza. I suoi cavalieri si comporteranno bene.'],

    // Sir Brash
    137: ['Adesso è meglio se vai a conoscerlo. Si chiama Sir Brash.'],
    138: ['Non puoi sbagliare. Altissimo, biondo, mantello bianco. In faccia è tutto cicatrici.'],
    136: ['E mandalo da me. Voglio parlargli, prima che partiate.'],
    135: ["In giro c'è anche un certo Sir Jarlan. Dove trovi uno, trovi anche l'altro."],
    134: ['Li cercò con gli occhi tra i carri, tra i macigni, tra le tende. Poi lasciò perdere.'],

    // Mark is afraid for her
    139: ['Bright... Lo so che non puoi morire. Ho paura per te lo stesso.'],
    140: ['Da quando ti accompagnavo a casa per la strada più lunga. Litigavamo, e la volta dopo l\'allungavo ancora.'],
    141: ['Fosse per me, ti lascerei scappare e guarderei altrove. Ma dietro questi carri c\'è tutta Feline.'],

    // Looking for a knight
    143: ['Aprì la bocca, e lo chiamarono a contare i morti. Non aspettai. Andai a cercare il cavaliere.'],
    144: ['A guidarci sarebbe stato lui, immaginavo. Mark mi aveva detto come trovarlo, e niente che me ne desse voglia.'],
    146: ['Alto, biondo, vestito di bianco. In mezzo a tutto quel fango, non poteva essere difficile.'],
    148: ['Alla barricata tiravano fuori le frecce dai worg e le pulivano. Per quella notte servivano tutte.'],
    149: ['Chiesi dei cavalieri. Uno indicò la foresta con la freccia che stava pulendo.'],
    147: ['Ancora nessun mantello bianco.'],
    151: ['Le reclute picchiavano i fantocci coi bastoni. Una aveva una casseruola per elmo.'],
    152: ['Scarcewall aveva sempre sette cavalieri, e si diceva che fossero i migliori del Sud.'],
    150: ['Due dei sette dovevano essere in questo campo. A questi ragazzi nessuno aveva mostrato come si tiene un bastone.'],
    153: ["Intorno alla pentola c'erano quelli che avevano combattuto, e porgevano la scodella."],
    154: ['C\'era anche Fisher. Aveva dato il suo pezzo di carne all\'uomo accanto, che per mangiare aveva una mano sola.'],
    156: ['Fisher posò la scodella e passò in rassegna il campo, tenda per tenda.'],
    157: ['No. E io a duecento passi ti distinguo un corvo da una cornacchia.'],
    155: ['Tu cerca i mantelli bianchi, figliola. E quando ne vedi uno, gira al largo.'],

    // Mark again
    158: ["Che c'è, Bright? Qualcosa non va?"],
    159: ['Mark si voltò, e ricominciò a contare i morti da capo.'],
    160: ["Era qui con Jarlan, prima che cominciasse. Nella battaglia non ho visto né l'uno né l'altro."],
    161: ['Lo disse piano, perché i suoi uomini non sentissero.'],
    162: ['No. Non la trovo nemmeno io. Stamattina era alla barricata.'],
    163: ['Mark scosse la testa.'],
    164: ['Goditela con Sir Brash. Mi dispiace, Bright.'],
    145: ['A guidarci sarebbe stato lui, immaginavo. Chi ci avrebbe riportati indietro, non l\'aveva detto nessuno.'],
    142: ['Per gli dèi, Bright. Sembri un demone. Una volta, quando parlavi così, scherzavi.'],
    131: ['Al buio, alle spalle, uno di loro non lo vorrei. Ma no. No, andrà tutto bene.'],
    129: ['Sì, ridi. Non è nemmeno uno dei nostri.'],
    130: ['Uno dei due di Scarcewall, sì. Il loro signore ci teneva.'],
    111: ['Sì, tu. Mandarti a prendere non è stata un\'idea mia. Io ero contrario.'],
    104: ['È vero. Non hai idea di quanto sia stato difficile, per me, abituarmici.'],
    97: ['Come vuoi. A mentire non sei mai stata brava.'],
    95: ['Orchid, per dirne una. E tutti quelli che campavano del suo sciroppo.'],
    89: ["Sette. Sempre sette. Così tengono l'ordine, di là. Di qua ci sono io."],
    81: ['Ti hanno fatta uscire. I miei uomini non erano in piazza, ti credono graziata. Quassù posso conoscerti di nuovo.'],
    92: ['Guarda qui! Comando un avamposto, e non ho nemmeno un grado. Devo ringraziare te.'],
    91: ['Ti avevo chiesto solo una buona parola con Orchid! Senza, non sono nessuno. E nessun altro voleva questo posto.'],
    93: ['Lasciamo stare. Orchid vi sfamava tutti, Bright! Certe notti sono sicuro che non sei stata tu. Altre notti no.'],
    78: ["C'era silenzio. Era la parte della battaglia che aspettavo."],
    73: ["Una domanda! Faccio una sola domanda educata, e mi soffia contro come un'oca. Le oche le conosco."],
    74: ['...'],
    75: ["Scoprirò che cos'è. E allora me la pagherai."],
    76: ['...'],
    59: ['Se lo dici tu, figliola. Se lo dici tu.'],
    60: ['Dicono che mandino una ragazzina. È tutta la settimana che ci sto in pena.'],
    61: ['No, no. Non fare caso a me.'],
    62: ['Bel ringraziamento, alla mia età.'],
    63: ['Con l\'arco in mano andai dove c\'era stato il rumore.'],
    64: ['Lo so, figliola. È solo che sto in pena.'],
    65: ['Una ragazza come te dovrebbe andare per more. E invece la mettono in una guerra.'],
    45: ['No. Non ha aspettato molto.'],
    46: ['Di niente. Cioè, non è che sia niente. Ciao, Bright.'],
    49: ['Diventò rosso, si guardò la gamba e se ne andò zoppicando.'],
    34: ["Stamattina eravamo abbastanza. Uno degli esploratori è morto. Tre sono feriti. Be', quattro."],
    35: ["Si guardò dietro una spalla, poi dietro l'altra, e abbassò la voce."],
    33: ['E ci sono due di Scarcewall. Sono spericolati. Ma in battaglia sei contento che stiano con te.'],
    36: ['Jasper si raddrizzò il colletto. Poi se lo raddrizzò di nuovo.'],
    37: ["L'ultima volta che l'ho visto stava bene. Gridava."],
    41: ['Un traditore? Mi è già simpatico.'],
    39: ['No. No, certo che no. Come vuoi tu.'],
    40: ['Solo che prima vorrei dirti una cosa. Riguarda Mark.'],
    27: ['Mi confondi con un altro. Sono Jasper. Una volta ti ho portato la cesta.'],
    28: ['Oh. Dicevi proprio a me.'],
    31: ['Tu? Contro quelli? E che fai, li sgridi?'],
    32: ['Sei proprio buona! Ma credo che ce la facciano. Davvero.'],
    29: ['Di là? Ma ci sono i worg! Non vorrai combattere coi <strong>worg</strong>?'],
    22: ['Dieci come me, e li batte un cane solo? Quel cane lo voglio conoscere.'],
    25: ['Allora provvedi. Hai un coltello, e lui non può correre.'],
    26: ['Mi accorsi di avere la mano sul coltello, e la tolsi.'],
    24: ['Jasper aspettava che dicessi qualcosa, con una mano sulla gamba.'],
    14: ['Trovai una lancia senza punta, e delle spade che la pioggia aveva trovato prima di me.'],
    15: ['Il coltello di Rose valeva più di tutto il mucchio. Ma tra me e quel rumore volevo qualcosa di più lungo.'],
    13: ['Stavo ancora cercando, quando tra le tende arrivò qualcuno, zoppicando. Lo conoscevo.'],
    16: ['Corsi. Vicino al fuoco mi venne incontro qualcuno, zoppicando, e lo conoscevo.'],
    17: ['Bright! Allora ti hanno graziata! Non sto scappando, vado solo a prendere un po\' d\'unguento.'],
    20: ['Era Jasper, il miglior amico di Mark. Stava quassù da mesi, e non mi aveva vista morire.'],
    4: ["Cucchiai, stivali e spade di legno stavano dove qualcuno li aveva lasciati cadere all'allarme."],
    5: ["All'ingresso c'erano dei fantocci di paglia per le reclute. Qualcuno gli aveva disegnato una faccia preoccupata."],
    6: ['Da questa parte il campo aveva una parete di roccia, dei macigni e una fila di pali ancora con la corteccia.'],
    7: ['Sul fuoco era appesa una pentola, col cucchiaio dritto dentro. Chi mescolava era corso a combattere.'],
  },

  pc: {
    // What now?
    0: '<em>[Restare qui finché non è finita.]</em>',

    // A battle
    1: "<em>[Cercare un'arma.]</em>",
    2: '<em>[Correre ad aiutarli.]</em>',

    // A remark in her head
    3: "Tu sta' zitto.",
    4: "Tu sta' zitto.",
    5: 'Vale dieci volte te.',
    6: 'È amico di Mark, non mio. Che sanguini.',
    7: '...',

    // His leg
    8: "Non voglio trattenerti. Va' a prendere l'unguento.",

    // Looking around
    9: 'Ti conosco? Ah. Il cagnolino del traditore.',
    10: "Dovrei combattere anch'io.",

    // His leg
    11: "Dovrei combattere anch'io.",

    // Jasper
    12: 'Togliti di mezzo. Sgoccioli.',

    // Mark again
    13: 'Che genio.',
    14: 'Sì, a te.',
    15: 'Lascia stare.',

    // How it stands
    16: '<em>[Annuire.]</em>',
    17: 'Ce la fate, in così pochi?',

    // Jasper
    18: 'Mark sta bene?',
    19: 'Il traditore? Non vedo l\'ora.',

    // How it stands
    20: 'Non darmi ordini.',

    // Jasper
    21: 'Spericolati in che senso?',

    // Mark again
    22: 'Bella compagnia, la vostra. Quei due, e un traditore.',
    23: 'Come vuoi. Non te lo cavo di bocca.',

    // Flora and Mark
    24: 'Flora? Perché proprio lei?',
    25: "Quella vacca! Non vedeva l'ora, eh?",
    26: 'Grazie di avermelo detto, Jasper.',
    27: 'Buon per loro.',
    28: "Tutto qui? Allora va' a sanguinare altrove.",

    // Fisher
    29: 'Sì. Che cosa sia, non me l\'ha detto nessuno.',
    30: 'Temo di sì. Speravo che ne aveste un\'altra.',
    31: 'No. Io cercavo solo la cucina.',
    32: 'Fatti gli affari tuoi.',
    33: '<em>[Ignorarlo.]</em>',

    // Mark again
    34: '<em>[Andare avanti.]</em>',
    35: 'Mi dispiace. È stata una di quelle giornate, e io...',
    36: '<em>[Annuire.]</em>',
    37: "<em>[Tormentare l'arco.]</em>",

    // How it stands
    38: 'Sì. Sono solo una ragazza semplice.',

    // Fisher
    39: 'Grazie, signor Fisher.',
    40: 'E se il fastidio sono io?',
    41: 'Non mi serve qualcuno che mi protegga.',
    42: 'Che genere di fastidio?',

    // Goats
    43: 'Ha le corna e la barba, e mangia le camicie.',

    // Flora and Mark
    44: 'Non adesso!',

    // Goats
    45: 'Lo sei tu.',

    // Mark
    46: 'Io non le ho mai fatto del male.',

    // Flora and Mark
    47: 'Un cavaliere? Per tutta Feline?',
    48: 'Non litighiamo. A Scarcewall quanti cavalieri hanno?',

    // Mark
    49: 'Di niente, Sir Mark.',

    // Fisher
    50: "Attento. Ti vedranno parlare con un'assassina.",
    51: 'Volevi comandare. Adesso comandi. Auguri.',
    52: "Gliel'avevo chiesto, Mark. Ha detto di no.",
    53: 'Tu del tuo posto ti lamenti. Io del mio sono morta.',
    54: '...',
    55: "Posso dirti com'è morta davvero Orchid.",

    // Flora and Mark
    56: 'I cadaveri?',

    // At the front
    57: 'Che cosa vuoi da me, Mark?',

    // Fisher
    58: '...',

    // How Orchid died
    59: 'Era incinta di un demonspawn.',
    60: "Portava in grembo un demone, e l'ha uccisa.",
    61: "Adorava i demoni, e uno l'ha uccisa.",
    62: 'Oh, lascia perdere.',
    63: 'No! Lord Secondo mi ha promesso un processo.',
    64: 'Una volta mi credevi.',
    65: 'Lo giuro! Lui mi parla, da questo amuleto!',

    // Fisher
    66: 'Ti prego, credimi! Lui mi parla, da qui dentro!',

    // Rivera
    67: 'Come? Ho un coltello e un arco in prestito.',

    // Fisher
    68: 'Aiutarvi io? Mi avete tagliato la testa.',

    // Goats
    69: "La sua maestra l'ho sentita nominare.",
    70: 'No. Di una Rivera mai.',

    // Rivera
    71: '<em>[Alzare le spalle.]</em>',

    // Goats
    72: "Non sono un'assassina.",

    // Rivera
    73: 'E per questo vi serve una prigioniera affamata?',
    74: 'Va bene. Vi aiuto.',

    // Which knight?
    75: 'Questo piano lo odio già.',
    76: 'Se serve a tenere quelle belve lontane da Feline, ci vado.',
    77: 'Quindi devo solo morire. Ho già fatto pratica.',
    78: 'Quale cavaliere? Il nostro signore ormai fa cavaliere chiunque?',

    // The barricade
    79: 'Quale cavaliere? Il nostro signore ormai fa cavaliere chiunque?',

    // Which knight?
    80: "Quale cavaliere? Il tuo titolo l'hanno dato a un altro?",
    81: "Quale cavaliere? Il tuo titolo l'hanno dato a un altro?",

    // The barricade
    82: 'È uno degli amici di Rose?',
    83: 'Ti sei mangiato una parola, Mark. Era «cavaliere»?',
    84: 'Oh, no. Quelli rompono ossa per mestiere!',
    85: 'Spero che i tuoi mi proteggano da lui.',
    86: 'È gentile?',

    // Mark
    87: 'E tu ti fidi?',
    88: 'Spero che tu abbia ragione.',

    // Which knight?
    89: 'Farò il possibile per sopravvivere al tuo alleato.',
    90: 'Va bene. Ma dillo a <em>lui</em>.',
    91: '<em>[Annuire.]</em>',

    // Sir Brash
    92: 'Seguirò le urla.',
    93: '<em>[Annuire.]</em>',

    // At the front
    94: 'Da quando?',

    // Mark is afraid for her
    95: 'Sì, Mark. Lo so.',
    96: 'Almeno uno di noi ce l\'ha.',
    97: 'Vorrei che al posto mio fossi morto <strong>tu</strong>.',

    // How Orchid died
    98: 'Smettila. Adesso no.',
    99: 'Tu hai una fidanzata, Mark.',
    100: 'Tornerò, Mark. Torno sempre.',

    // Mark is afraid for her
    101: 'Allora lasciami andare a finirla, questa guerra.',

    // How Orchid died
    102: "Ti amo anch'io, sai.",

    // Mark again
    103: 'Grrr!',
    104: 'Che tu sia maledetto, Mark.',

    // How Orchid died
    105: '<em>[Alla barricata. Un cavaliere sta davanti.]</em>',
    106: '<em>[Ai fantocci. Forse gli serve un pubblico.]</em>',
    107: '<em>[Alla pentola. Anche i cavalieri mangiano.]</em>',
    108: 'Avete visto Sir Brash?',

    // Looking for a knight
    109: '<em>[Andare oltre.]</em>',

    // How Orchid died
    110: '<em>[Alla barricata. Un cavaliere sta davanti.]</em>',

    // Looking for a knight
    111: '<em>[Ai fantocci. Forse gli serve un pubblico.]</em>',
    112: '<em>[Alla pentola. Anche i cavalieri mangiano.]</em>',

    // Rivera
    113: '<em>[Nella foresta, dove chi ha la testa a posto non va.]</em>',
    114: '<em>[Tornare a parlare con Mark.]</em>',
    115: 'Sei un idiota, Mark.',
    116: "Dov'è questo Sir Brash?",

    // Mark again
    117: 'Sì. Si chiama Flora. Puoi aiutarmi tu?',

    // Rivera
    118: "No. Mi godo solo l'aria fresca.",
  },

} satisfies Translation<typeof c2_020>;
