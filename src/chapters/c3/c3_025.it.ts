import type { Translation } from '../words';
import type { c3_025 } from './c3_025';

export default {
  npc: {
    // Fisher's notebook question
    0: ['...'],
    1: ['Gli altri non si erano mossi. L\'occhio nero di Brash era aperto, ma lo era sempre.'],
    4: ['Dare retta al vecchio non costava niente. Mi alzai e lo seguii per qualche passo, lontano da chi dormiva.'],
    2: ['Quel tuo libretto. Ci scrivi i sogni?'],
    6: ['Mia moglie diceva che i sogni vogliono dire qualcosa.'],
    10: ['Qualunque cosa sognasse, la mattina le galline volevano mangiare.'],
    11: ['E lei si alzava. Tu sei uguale: dopo tutto quello che ti hanno fatto, la mattina ti alzi.'],
    3: ['Tieni, metà per uno. Sei come questa mela, figliola: sana fino al torsolo, dicano quello che vogliono.'],

    // That man
    13: ['Per questo non mi piace vederti in viaggio con <strong>quell\'uomo</strong>. Ho paura che tu non duri molto.'],
    14: ['Col cavaliere, no? Quello di Scarcewall.'],
    15: ['Prima che arrivassi tu, l\'ho sentito parlare con Sir Jarlan. «La uso finché dura», diceva. Il resto non era meglio.'],
    18: ['Parlava di te, e ti dava nomi che io non darei a un cane.'],
    17: ['Ma voi due vi eravate già visti?'],
    19: ['Non so proprio che cosa hai fatto per meritartelo.'],
    20: ['Ha detto che era un peccato, per una ragazza tanto carina. Visto quello che vuole farti.'],
    27: ['Le donne non le può vedere. Nessuna. E non finisce lì.'],
    29: ['Niente sentinelle, ha detto ieri sera. Ho capito perché: la sentinella la fa lui. A te.'],
    28: ['Stanotte ha smesso di russare. Stava lì al buio, e quell\'occhio non ti ha mai lasciata.'],
    30: ['Ancora un giorno con lui, e lo vedi da te, che uomo è. Sta\' attenta, figliola. Non ti chiedo altro.'],
    31: ['Ho visto come ti guarda. Così, d\'autunno, si guarda un vitello.'],

    // What he sees in Brash's eyes
    33: ['E non è amore, quello che ci vedo.'],
    37: ['Sono quarant\'anni che divido il fuoco con gente d\'ogni sorta, e una cosa così non l\'ho mai vista.'],
    40: ['È come se gli piacesse quello che vede, e ti odiasse per questo.'],
    41: ['Avevo un cane che voleva tanto bene alle galline. Le galline sono durate poco.'],
    42: ['E non si ferma agli sguardi.'],
    43: ["Più d'una donna dice che Sir Brash l'ha presa con la forza. Niente prove. Lord Mace protegge i suoi."],
    44: ['Senza i cavalieri, i worg ci avrebbero già mangiati tutti.'],
    45: ['Non ha fatto prendere i bagagli a nessuno. Un soldato li prende sempre, per il ritorno.'],

    // Brash
    65: ['Scappa. Scappa, finché puoi.'],
    64: ['S-Sir Brash!'],
    63: ["Non interrompere l'ammutinamento per me, vecchio."],
    62: ['Nessun ammutinamento, signore.'],
    61: ['Mi stai dicendo che sono stupido?'],
    60: ['No, signore! Le ho solo detto di correre di più. Se no coi soldati non tiene il passo.'],
    59: ['Il cavaliere tirò un lungo respiro.'],
    58: ['Sparisci. Ho un paio di cose da spiegare alla ragazza.'],
    57: ['Fisher chinò la testa e se ne andò.'],
    56: ['Brash mi mise un dito sotto il mento e lo alzò, finché dovetti guardarlo negli occhi.'],
    52: ['Così, secondo te, non mi piaci abbastanza. Sono distrutto.'],

    // Kitten
    66: ['Volevi scappare da me, gattina?'],
    73: ['Di un cavaliere di Scarcewall non si parla così. E il vecchio, con le sue storie, ci lascia la pelle.'],
    75: ["Ah sì? C'eri?"],
    76: ["<strong>Io</strong>, prendere una donna con la forza! Se l'è inventato per avvicinarsi a te."],

    // The eye
    83: ["E l'occhio? Ti ha detto che è colpa dell'occhio se il raccolto è andato male?"],
    84: ['E a me non piacciono le sue gambe. Non lo porteranno lontano.'],
    85: ['Ti fidi perché è vecchio. Credi che sia il nonno buono, che sta in pena per te.'],

    // What the old man wants
    89: ['Il vecchio vuole solo infilarsi nel tuo letto.'],
    91: ['Qui fuori sono tutti uomini. La prossima volta sdraiati più lontano, o ti svegli sotto uno di loro.'],
    93: ['Sta\' lontana dal <strong>vecchio</strong>. Ti trotta dietro come un cane dietro al macellaio. Prima o poi allunga le mani.'],
    94: ['Che tu ci creda o no, io voglio solo portarti dalla strega tutta intera.'],

    // A hairbrush
    104: ['Se ne andò a passi pesanti, ma non tanto lontano da perdermi di vista. Era come avere una mano sulla nuca.'],
    103: ["C'era anche Jasper, laggiù. Guardavano il sentiero come se nella notte si fosse spostato."],
    102: ["Quando tornai alle mie cose, in mezzo c'era una spazzola per capelli."],
    101: ["Non era mia, e la sera prima non c'era."],
    100: ['Era d\'oro, con delle gemme. Chi ti regala una cosa così, senza dire una parola?'],
    105: ['Per una volta i miei capelli ubbidivano. Avevo il sole in faccia, e nessuno voleva niente da me.'],
    106: ['...'],

    // Tunes
    109: ['Poi i cespugli accanto a me si aprirono, e ne uscì Tunes, carponi.'],
    108: ["Tunes guarda l'armatura."],
    107: ['È meglio della sua.'],
    110: ['E il gioiello al collo della ragazza demone respira. Tunes l\'ha osservato.'],
    116: ['E un\'armatura così, una ragazza demone dove la trova? Tunes per la sua ha lavorato un anno. A rubare non è bravo.'],
    120: ['Scarcewall. Bella merce, venduta da serpi.'],
    117: ['Aspetta. Serpi! Tunes ricorda qualcosa. Quella fibbia l\'ha già vista.'],
    121: ["La ragazza demone porta l'armatura della Gilda delle Serpi."],
    125: ['È brutto uccidere la gente per soldi? Tunes non lo sa.'],
    126: ['Forse no.'],
    122: ['Per favore, non uccidere Tunes.'],
    128: ['Sulla fibbia della mia armatura c\'era una serpe, e sorrideva, come Rose. Dal sentiero Brash ci faceva segno di muoverci.'],
    130: ['...'],
    127: ['Sicurissimo. Uccidono per soldi. Ma l\'assassina chi è: chi porta l\'armatura, o chi l\'ha regalata?'],
    123: ['Uccidono per soldi. Che non sorridano, non l\'ha detto nessuno. L\'inviata è una di loro?'],
    124: ["O l'ha tolta a una <strong>morta</strong>?"],
    118: ['Tunes quel nome non lo conosce. I demoni si chiamano in un altro modo.'],
    119: ['E chi prima regala e poi morde? Una serpe.'],
    114: ['È una testa da demone, o da umano? Il cuore, comunque, è nero. Nero come la pece.'],
    115: ['Tunes non si è ancora trasformato in una donna.'],
    112: ['A Tunes non serve una spazzola. I suoi capelli non si annodano. Sono neri come il cuore della ragazza demone.'],
    113: ["Con pietre così, sarà del cavaliere. O l'ha rubata la ragazza demone. Allora è sua."],
    111: ['Possiede tante belle cose.'],
    97: ['Sì.'],
    98: ['Finché ti vedo.'],
    95: ['Te la vai proprio a cercare.'],
    96: ['Ma sul vecchio non scherzavo. Quello potrebbe provarci.'],
    99: ['È la verità. Non deve piacerti per forza.'],
    90: ['Tutti quelli che ho impiccato erano innocui. Me lo dicevano le madri.'],
    92: ['E anche se fosse? Mi faresti posto?'],
    86: ['Così stupida non sei. Non crederai mica che quello là stia in pena per la tua anima.'],
    87: ['È così perché per poco non lo perdevo.'],
    88: ['No, eh? Quando lo guardo con quest\'occhio, lui se la fa sotto e basta.'],
    77: ['E tu tieni chiusa quella bocca, o ti sotterro accanto a lui.'],
    79: ['E lo difendi pure! Non hai idea di quanto è stupido.'],
    81: ['Dalla mia parte.'],
    82: ['Va bene. Questa me la ricordo.'],
    80: ['Agli uomini basta vederti, e ti vogliono <em>proteggere</em>. E poi gli serve qualcuno da cui proteggerti.'],
    78: ['A me hanno ordinato di starti vicino. A lui no. Non ha niente da perdere, e mi sta sempre tra i piedi.'],
    74: ['Brava. E com\'è che c\'è sempre uno che ti fa da scudo, appena arrivo <strong>io</strong>?'],
    72: ["Ah, questa te l'ha già raccontata. E tu credi a quel vecchio scemo."],
    53: ['E allora? Adesso mi sventri come un maiale?'],
    67: ['Lasciamo stare i maiali. «Scappa», ti diceva il vecchio. L\'ho sentito.'],
    54: ['Così, secondo te, sarei innocente. Mi si scalda il cuore.'],
    68: ['Bene. Siamo già in due ad avere un cervello. E adesso a noi.'],
    69: ['Certo che lo sono.'],
    70: ['La prossima volta, il forse lascialo a casa.'],
    71: ['E adesso a noi.'],
    55: ['Così preferiresti fare a meno di Scarcewall. Fortuna per la tua città che non comandi tu.'],
    46: ['Non pensarci nemmeno! Perché credi che un uomo così sia ancora vivo?'],
    47: ['Uccidi uno dei loro cavalieri, e gli altri sei vengono a cercarti.'],
    49: ['...'],
    50: ['Mi guardò sorpreso. Poi scosse la testa.'],
    48: ['Per te sarebbe innocente anche la volpe, figliola, con le piume ancora in bocca.'],
    51: ['Prego gli dèi che sia vero, figliola.'],
    36: ['Perché gli basta vederti, e gli si scurisce tutta la faccia.'],
    34: ['Non lo so. Se è così, sei in pericolo.'],
    35: ['Una volta ti sei girata nel sonno, e lui ti ha coperta d\'insulti. Dormivi, figliola!'],
    38: ['Di giorno, forse. Stanotte era un\'altra cosa.'],
    39: ['L\'ho fatto io per te. E non mi è piaciuto.'],
    32: ["Anch'io, figliola. Per te."],
    21: ['Ha detto che la brava ragazza la <strong>fai</strong> e basta. E che di te poteva fare quello che voleva.'],
    22: ["Ha detto che cercavi i soldi, come tutte. E che lui ti avrebbe dato qualcos'altro."],
    23: ['E allora perché parlare così di una che non aveva mai visto?'],
    24: ['Preferisco non ripeterlo. Ha detto che tu... che vai con gli uomini.'],
    25: ["Lo so che è una bugia, figliola. Dalla prima all'ultima parola."],
    26: ['Be\'... sì. Quello, e altro dello stesso genere.'],
    16: ['Contro un cavaliere? Niente. Posso solo dirti quello che so.'],
    9: ['È quello che le dicevo io.'],
    7: ["Lei... Be'. Adesso è morta."],
    8: ['Hai passato una brutta notte, e non hai svegliato nessuno. Certi soldati non ci riescono.'],
    5: ['Fai bene. I fiori, la mattina, ci sono ancora.'],
    12: ['Perdonami. Non erano affari miei.'],
  },

  pc: {
    // Fisher's notebook question
    0: 'Sì. I sogni, e altre cose.',
    1: 'Sì. Prima che mi scappino.',
    2: 'No. Ci disegno i fiori.',
    3: 'È roba mia.',
    4: "L'ho sempre creduto anch'io.",
    5: 'Non lo so. È vero?',
    6: 'Quasi sempre non vogliono dire niente.',
    7: "Be', una contadina a qualcosa deve pur credere.",

    // That man
    8: 'Con quale dei quattro?',
    9: 'Perché lo dici?',
    10: 'E un vecchio che cosa può farci?',

    // Fisher's notebook question
    11: 'Sì. Una volta, di sfuggita.',

    // That man
    12: 'No. Mai. Me lo ricorderei.',

    // Fisher's notebook question
    13: 'Che nomi?',

    // That man
    14: 'Mi ha dato della sgualdrina?',
    15: 'No! Davvero?',
    16: 'Fosse solo l\'occhio! In lui non c\'è niente di dritto.',
    17: 'Che vuoi dire?',
    18: 'È solo un occhio. In fondo sarà una brava persona.',
    19: 'Ho tanta paura, signor Fisher.',
    20: "Al mondo c'è di peggio di Sir Brash.",

    // What he sees in Brash's eyes
    21: "Questo te lo potevo dire anch'io.",
    22: 'No? Perché no?',
    23: 'Vuoi dire che mi desidera?',
    24: 'Si chiede solo a che cosa gli servo.',
    25: 'Io cerco di non guardarlo.',
    26: 'Mi odia per questo? E perché?',

    // That man
    27: 'Odia tutto quello che vede. Mica solo me.',
    28: "Che cosa prova non m'interessa.",
    29: "Che cosa prova non m'interessa.",

    // What he sees in Brash's eyes
    30: 'Per gli dèi! E dalla strega non si poteva andare senza di lui?',

    // That man
    31: 'Che ci provi. Lo sventro come un maiale.',

    // What he sees in Brash's eyes
    32: 'Forse è innocente.',

    // That man
    33: 'Non credo di piacergli <strong>così</strong> tanto.',

    // Tunes
    34: '...',
    35: 'No! Non ne sarei mai capace.',
    36: 'Solo se ci provi.',
    37: 'Sì, maiale!',
    38: 'Sono sicura di sì, signore.',
    39: 'Perché, non lo sei?',

    // What he sees in Brash's eyes
    40: 'Ho detto <strong>forse</strong>.',

    // Tunes
    41: '...',

    // What he sees in Brash's eyes
    42: 'Il signor Fisher non mi chiama gattina.',
    43: 'No, signore! Da sola non saprei nemmeno tornare.',

    // Kitten
    44: 'Scappare, signore? Ma se non riesco neanche a tenere il passo.',

    // What he sees in Brash's eyes
    45: 'Dipende. Vuoi prendere con la forza anche me?',

    // Kitten
    46: '...',
    47: 'È tutto vero, parola per parola.',
    48: 'Hai ragione. Un pazzo pericoloso non va provocato.',
    49: 'È vecchio, signore! Non sa quello che dice!',
    50: 'Che importa quello che dice? Io sto dalla tua parte.',
    51: 'Lasciatemi in pace, tutti e due.',

    // The eye
    52: 'Non gli piace granché.',
    53: "Be', l'aria cattiva ce l'ha.",
    54: "Be', l'aria cattiva ce l'ha.",
    55: 'Del raccolto non ha parlato.',

    // Brash
    56: 'Quale letto? Io ho un sacco da cipolle.',
    57: 'Ma se mi chiama figliola!',
    58: 'Il signor Fisher è una brava persona.',
    59: 'È un vecchio!',
    60: 'Quello lo vuoi <strong>tu</strong>.',
    61: 'È da te che starò lontana.',
    62: 'Ma con te sono al sicuro?',
    63: 'Accanto a te mi ci sdraierei lo stesso.',
    64: 'Fai schifo.',

    // What he sees in Brash's eyes
    65: '...',

    // Brash
    66: '<em>[Spazzolarmi e rimetterla lì. Non è mia.]</em>',

    // A hairbrush
    67: '<em>[Spazzolarmi e nasconderla nel sacco.]</em>',
    68: '<em>[Lasciarla per terra.]</em>',

    // Tunes
    69: 'E allora?',
    70: 'Anche la mia testa.',
    71: 'Farei cambio. Ma è tagliata per una donna.',
    72: 'Hai perso una spazzola? D\'oro, con delle pietre?',
    73: "Me l'ha data una donna di Scarcewall.",
    74: 'È un regalo di Rose Jayden. Lo stesso giorno mi ha accoltellata.',
    75: '<em>[Allontanarmi da questo matto.]</em>',

    // Kitten
    76: 'È una brutta cosa?',

    // Tunes
    77: 'Sei sicuro?',
    78: 'Ma era un\'inviata! Sorrideva sempre!',
    79: '<em>[Alzare le spalle.]</em>',
  },

} satisfies Translation<typeof c3_025>;
