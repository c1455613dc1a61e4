/*
 * Holds the Italian text of the scene as two number-keyed tables, one for what the player reads
 * from others and from the narrator, one for the replies she can pick. It has no logic and no
 * state: whoever reads the default export looks a text up by table and number. The closing
 * satisfies clause compares the object with the shape derived from c3_025 at compile time, and the
 * type-only imports exist for that alone. A changed key is therefore a change of meaning, while a
 * changed string alters just what is displayed.
 */
import type { Translation } from '../words';
import type { c3_025 } from './c3_025';

/**
 * Strings holding an apostrophe are either double-quoted or escape it, as in npc 1; both give the
 * same text, but a bare apostrophe inside single quotes would end the string early. The strong and
 * em tags are part of the text and need their closing halves. Square brackets inside em mark
 * replies that are actions, such as pc 68. Agreement runs across keys: "ripeterli" in npc 24 is
 * plural because of "nomi" in pc 13, and npc 69 "lo sono" takes up "non lo sei" from pc 39.
 * Repeated texts, like pc 28 and 29 or 53 and 54, are separate entries, so edit both.
 */
export default {
  npc: {
    // Fisher's notebook question
    0: ['...'],
    1: ['Gli altri non si erano mossi. L\'occhio nero di Brash era aperto, ma lo era sempre.'],
    4: ['Dare retta al vecchio non costava niente. Mi alzai e lo seguii fino alle rocce.'],
    2: ['Quel tuo libretto. Ci scrivi i sogni?'],
    6: ['Mia moglie credeva che i sogni volessero dire qualcosa.'],
    10: ["Per trent'anni ha sognato il mare. Non ci siamo mai arrivati."],
    11: ['Lei sognava, e poi si alzava lo stesso. Come te, dopo tutto quello che ti hanno fatto.'],
    3: ['Tieni, metà della mia mela. È come te, figliola: sana fino al torsolo, dicano quello che vogliono.'],

    // That man
    13: ["E adesso in fretta, finché dorme. Con <strong>quell'uomo</strong> ho paura che tu non duri molto."],
    14: ['Col cavaliere, no? Quello di Scarcewall.'],
    15: ['Prima che arrivassi tu, l\'ho sentito parlare con Sir Jarlan. «La uso finché dura», diceva. Il resto non era meglio.'],
    18: ["Ti dava certi nomi. Sono quarant'anni che sto fra i soldati, e mi sono alzato dal fuoco perfino io."],
    17: ['Ma voi due non vi eravate mai visti, no?'],
    19: ['Non so proprio che cosa hai fatto per meritartelo.'],
    20: ['Ha detto che era un peccato, per una ragazza tanto carina, visto quello che vuole farne.'],
    27: ['Le donne non le può vedere, nessuna.'],
    29: ['Niente sentinelle, ha detto ieri sera. Non mi piaceva, così sono rimasto sveglio.'],
    28: ["E poi ha smesso di russare. Stava lì al buio, e quell'occhio non ti ha mai lasciata."],
    30: ["Non così forte. Ancora un giorno con lui, e vedi da te che uomo è. Sta' attenta, non ti chiedo altro."],
    31: ['Ho visto come ti guarda. Così, d\'autunno, si guarda un vitello.'],

    // What he sees in Brash's eyes
    33: ['E non è amore.'],
    37: ['Sono quarant\'anni che divido il fuoco con gente d\'ogni sorta, e una cosa così non l\'ho mai vista.'],
    40: ['È come se gli piacesse quello che vede, e ti odiasse per questo.'],
    41: ['Avevo un cane che voleva tanto bene alle galline, figliola. Le galline sono durate poco.'],
    42: ['Sono tutti così, quei cavalieri. Zitta. Si è mosso?'],
    43: ['Delle donne sono andate da Lord Mace, a dire che Sir Brash le aveva prese con la forza. Lui le ha rimandate a casa.'],
    44: ['Senza i cavalieri, i worg ci avrebbero presi tutti.'],
    45: ["Quell'uomo è matto. E non ha fatto prendere i bagagli a nessuno. Un soldato li prende, per il ritorno."],

    // Brash
    65: ['Scappa. Scappa, finché puoi.'],
    64: ['Non aspettare che... Sir Brash! Siete già in piedi.'],
    63: ['Non badare a me, vecchio. Io dormo.'],
    62: ['Non è come pensate, signore.'],
    61: ["Ah, penso male. Mi dai dello stupido?"],
    60: ["No, signore! Le ho solo detto di correre un po' di più. Se no coi soldati non tiene il passo."],
    59: ['Il cavaliere tirò un lungo respiro.'],
    58: ['Via di qui. Ho un paio di cose da spiegare alla ragazza.'],
    57: ['Fisher chinò la testa e se ne andò.'],
    56: ['Brash mi tolse la mela di mano e la mangiò, torsolo e tutto. Poi mi mise un dito sotto il mento, e lo alzò.'],
    52: ['Così non mi piaci abbastanza. Ma guarda. Abbastanza per che cosa?'],

    // Kitten
    66: ['Volevi scappare da me, gattina?'],
    73: ['Il tuo signor Fisher parla tanto che ci lascia la pelle. Di un cavaliere di Scarcewall non si raccontano storie così.'],
    75: ["Ah sì? C'eri?"],
    76: ["<strong>Io</strong>, prendere le donne con la forza! Se l'è inventato per avvicinarsi a te."],

    // The eye
    83: ["E l'occhio? Ti ha detto che è colpa dell'occhio se il raccolto è andato male?"],
    84: ['E lui non piace a me, quel vecchio rottame.'],
    85: ['Ti fidi perché è vecchio. Credi che sia un nonno buono, che sta in pena per te.'],

    // What the old man wants
    89: ['Il vecchio vuole solo infilarsi nel tuo letto.'],
    91: ["Qui sono tutti uomini. Di notte sta' lontana, o ti svegli sotto uno di loro."],
    93: ['A quel vecchio avevo detto di stare a casa. Si è nascosto in un cespuglio e ti è venuto dietro. Chiediti per che cosa.'],
    94: ['Che tu ci creda o no, io voglio solo che tu arrivi tutta intera.'],

    // A hairbrush
    104: ["Se ne andò a passi pesanti, ma non tanto da non vedermi più. Uno mi aveva dato una mela, e l'altro l'aveva mangiata."],
    103: ['Ormai era in piedi anche Jasper. Lui e Brash guardavano il sentiero, come se nella notte si fosse spostato.'],
    102: ["Quando tornai alle mie cose, in mezzo c'era una spazzola per capelli. Non era mia."],
    101: ["Al risveglio non c'era. Ero stata via giusto il tempo di farmi mettere in guardia due volte."],
    100: ["Era d'oro, e non c'era scritto nessun nome. Qualcuno mi aveva guardato i capelli, e non aveva riso."],
    105: ['Per una volta i miei capelli ubbidivano. Avevo il sole in faccia, e nessuno voleva niente da me.'],
    106: ['...'],

    // Tunes
    109: ['Poi i cespugli accanto a me si aprirono, e ne uscì Tunes, carponi.'],
    108: ["Tunes guarda l'armatura."],
    107: ['È meglio della sua.'],
    110: ["E quel gioiello, che ha al collo. Respira. Tunes l'ha osservato."],
    116: ['E un\'armatura così, una ragazza demone dove la trova? Tunes per la sua ha lavorato un anno. A rubare non è bravo.'],
    120: ['Scarcewall. Merce ottima, e la gente è come le serpi.'],
    117: ["Aspetta. Serpi! Ce n'è una sulla sua fibbia. Tunes quella fibbia l'ha già vista."],
    121: ["La ragazza demone porta l'armatura della Gilda delle Serpi."],
    125: ['È brutto uccidere la gente per soldi? Tunes non lo sa.'],
    126: ['Forse no.'],
    122: ['Per favore, non uccidere Tunes.'],
    128: ["Sulla mia fibbia c'era una serpe, e sorrideva, come Rose. Brash mi chiamò con un cenno. Con lui c'erano gli altri due."],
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
    97: ['Con me sì.'],
    98: ['Finché ti vedo.'],
    95: ['Una cosa così non la dici, a un uomo, qua fuori. A nessuno di noi.'],
    96: ['Dico sul serio. Quel vecchio scemo magari ti prende in parola.'],
    99: ['È la verità. Non deve piacerti per forza.'],
    90: ['Tutti quelli che ho impiccato erano innocui. Me lo dicevano le madri.'],
    92: ['E anche se fosse? Mi faresti posto?'],
    86: ['Non sarai così stupida da credere che sia in pena per la tua anima.'],
    87: ['È così perché per poco non lo perdevo.'],
    88: ['No. Se la fa sotto e basta, appena lo guardo con quello.'],
    77: ["Allora sta' zitta, o fai la stessa fine."],
    79: ['E lo difendi pure! Non hai idea di quanto è stupido.'],
    81: ['Dalla mia parte.'],
    82: ['Va bene. Me lo prendo.'],
    80: ['Agli uomini basta vederti, e ti vogliono <em>proteggere</em>. E poi gli serve un mostro da cui proteggerti.'],
    78: ["Non posso. Ho l'ordine di starti vicino. Lui no. E allora che ci fa, qui?"],
    74: ['Brava. Allora non ti serve che il vecchio ti bisbigli nelle orecchie dietro le rocce.'],
    72: ["Ah, questa te l'ha già raccontata. E tu credi a quel vecchio scemo."],
    53: ['E allora? Non dovevi sventrarmi come un maiale?'],
    67: ['Su una cosa il vecchio aveva ragione: ti conveniva scappare.'],
    54: ['Così, secondo te, sarei innocente. Mi si scalda il cuore.'],
    68: ['Bene. Allora siamo in due ad avere un cervello.'],
    69: ['Certo che lo sono.'],
    70: ['La prossima volta, il forse lascialo a casa.'],
    71: ['Dunque.'],
    55: ['Così preferiresti fare a meno di Scarcewall. Fortuna per la tua città che non comandi tu.'],
    46: ['Non pensarci nemmeno! Perché credi che sia ancora vivo?'],
    47: ['Uccidi uno dei loro cavalieri, e gli altri sei vengono a cercarti.'],
    49: ['...'],
    50: ['Mi guardò sorpreso e scosse la testa.'],
    48: ['Tu daresti ragione anche al lupo, e qua fuori è pericoloso.'],
    51: ['Questo non ha mai fermato nessuno.'],
    36: ['Perché gli basta vederti, e gli si scurisce tutta la faccia.'],
    34: ['Non lo so. Se è così, sei in pericolo.'],
    35: ["Stanotte ti sei girata una volta, nel sonno, e lui ti ha coperta d'insulti."],
    38: ['Di giorno, forse. Stanotte era un\'altra cosa.'],
    39: ['L\'ho fatto io per te. E non mi è piaciuto.'],
    32: ["Anch'io, per te."],
    21: ['Ha detto che cattiva ti ci <strong>credi</strong> e basta. E che di te poteva fare quello che voleva.'],
    22: ['Ha detto che cercavi i suoi soldi. Poi ha detto che cosa ti dava invece, e ha riso.'],
    23: ['E allora perché parlare così di una che non aveva mai visto?'],
    24: ['Preferisco non ripeterli. Ha detto che tu... che vai con gli uomini.'],
    25: ['Lo so che è una bugia, ogni parola.'],
    26: ['Sì, figliola. Quello, e altro dello stesso genere.'],
    16: ['Contro un cavaliere? Poco. Posso solo dirti quello che so.'],
    9: ['È quello che le dicevo io.'],
    7: ["Lei... Be'. Adesso è morta."],
    8: ['Hai passato una brutta notte, e non hai svegliato nessuno. Ho conosciuto soldati che non ci riuscivano.'],
    5: ['Fiori! Meglio così. La mattina dopo ci sono ancora.'],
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
    16: "L'occhio è il meno, di quello che ha di storto.",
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
    33: '<strong>Così</strong> tanto non gli piaccio. Hai detto che mi odia.',

    // Tunes
    34: '...',
    35: 'No! Non so ammazzare nemmeno una gallina.',
    36: 'Solo se ci provi.',
    37: 'Sì, maiale!',
    38: 'Sono sicura di sì, signore.',
    39: 'Perché, non lo sei?',

    // What he sees in Brash's eyes
    40: 'Ho detto <strong>forse</strong>.',

    // Tunes
    41: '...',

    // What he sees in Brash's eyes
    42: 'Il signor Fisher non mi chiama gattina, porco.',
    43: 'No, signore! E dove andrei?',

    // Kitten
    44: 'Da voi, signore? Ma se non riesco neanche a starvi dietro.',

    // What he sees in Brash's eyes
    45: 'Dipende. È vera, la storia delle donne?',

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
    74: 'È di Rose Jayden. Lo stesso giorno mi ha accoltellata.',
    75: '<em>[Allontanarmi da questo matto.]</em>',

    // Kitten
    76: 'È una brutta cosa?',

    // Tunes
    77: 'Sei sicuro?',
    78: 'Ma era un\'inviata! Sorrideva sempre!',
    79: '<em>[Alzare le spalle.]</em>',
  },

} satisfies Translation<typeof c3_025>;
