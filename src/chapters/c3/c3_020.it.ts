/*
 * Supplies the Italian text for one scene as plain data, split into spoken or narrated lines under
 * npc and the player's replies under pc. It holds no logic: nothing here says which line follows
 * which, so a number is the only link between a text and its place in the scene. The two groups
 * count separately, npc from 0 to 114 and pc from 0 to 63, so npc 5 and pc 5 are unrelated
 * entries. Both imports are type-only and vanish when compiled, which means the scene module is
 * used for checking and is not loaded from here.
 */
import type { Translation } from '../words';
import type { c3_020 } from './c3_020';

/**
 * Change the wording freely but keep each number, since a text moved to another key shows up at
 * another point of the talk. Source order follows the conversation, not the count, and has no
 * effect at run time because integer keys enumerate in ascending order. Each npc value is an
 * array, here with one string, while a pc value is a bare string. Some lines must agree: pc 23
 * lays a hand on the amulet and npc 40 cries "Togli la mano!", whereas pc 24 closes a fist and npc
 * 41 cries "Apri la mano!". Keep strong and em tags balanced.
 */
export default {
  npc: {
    // Waking up
    0: ['...'],
    1: ['...'],
    5: ['Bright. Svegliati, figliola.'],
    4: ["Era Fisher, e aveva la faccia preoccupata. Sbucciava una mela, e la buccia scendeva fino all'erba, tutta intera."],
    3: ['Brash russava di nuovo. Dietro gli occhi vedevo ancora i segni del bambino, ma si spegnevano. Cercai il mio libretto.'],
    2: ['Piangevi nel sonno. Come stai?'],
    6: ["Fa' pure. La mela e io possiamo aspettare."],

    // In the notebook
    7: ["Un impiccato. Un tentacolo. Un occhio. Un corno. Una fiamma. Mentre ne disegnavo uno, il prossimo se ne andava già."],
    14: ['...'],
    13: ['...'],
    12: ['...'],

    // Raze
    11: ["Buongiorno, mia macchiolina d'inchiostro. Che cosa abbiamo disegnato?"],
    16: ["Un segno l'ho visto, prima che chiudessi il libro. Segni così aprono i portali, le porte fra il tuo mondo e il mio."],
    17: ["Leggimeli. Tutti, e nell'ordine giusto. O ti dispiacerebbe?"],

    // What the signs looked like
    18: ['Io non ti ho mostrato niente. Sono stato sveglio tutta la notte, e me ne sarei accorto.'],
    19: ['Ma continua. Mi sogni spesso?'],
    20: ['Un bambino? No. Allora il sogno si è sbagliato. Non ero io.'],
    21: ['E adesso i segni, cara Bright. Per favore. Vedi, lo so dire.'],
    26: ["C'è un animale che ti somiglia. Uno si china a guardarlo, e quello diventa tutto aghi."],
    27: ["Ma grazie. Tienilo su. Un po' più in alto."],
    25: ['Gli uomini dormivano e Fisher era occupato con la sua mela, così riaprii il libro.'],
    24: ['...'],
    32: ["Taceva, per la prima volta."],
    31: ["Non ha senso. Si ferma a metà, come se il resto l'avessero strappato."],
    30: ['Mia madre aveva segni così, in casa. Li avrai visti lì, e il sogno te li ha mescolati.'],
    29: ['Disponi così un portale, e si apre su un lago di fuoco, e faresti ancora in tempo a gridare.'],
    28: ['Se mai ne troviamo uno, non lo tocchi. Non senza di me. Promettimelo, Bright.'],
    38: ['Sei tutta scossa. Che cosa ti sia venuto in sogno non lo so. Ma prima di avvicinarti a una porta così, chiedi a me.'],
    39: ['Mi servi viva. Adesso siamo legati, tu e io, e ho soltanto te di cui preoccuparmi.'],
    40: ['Ma certo che mi preoccupo, io... Bright? È buio. Perché è buio? Togli la mano!'],

    // Was he ever tortured?
    42: ['...'],
    43: ['Sì. Come lo sai?'],
    44: ['Catene. Sì. Cominciano sempre con le catene.'],

    // What it is to be one of them
    45: ['Noi non moriamo. Così nessuno deve mai smettere.'],
    69: ["L'hanno fatto gli uomini. L'hanno fatto i demoni. Tienimi su. Voglio la luce."],
    68: ["E c'è chi ci invidia."],
    67: ['Anche tu ti rialzi. Ma la tua mente è umana.'],
    66: ['Per questo ti daranno la caccia. Tu non lo restituiresti?'],
    74: ['Molto piccolo.'],
    72: ['Mi punivano per regole che nessuno mi aveva detto.'],
    77: ['Appena ne sapevo una, la cambiavano.'],
    76: ['Chiamavo mia madre. Lo sapevo, che era morta.'],
    78: ["Lei ci ha provato. Ce l'ho per iscritto."],
    79: ["Avevo un'ora di vita. È arrivato qualcuno, e si era portato il coltello."],
    82: ["Nascondersi tra la gente, o saltare nell'Inferno?"],
    83: ['Chiunque trovi la porta. Perciò lasciale stare, le porte.'],
    84: ['Ti trovano sempre.'],
    88: ['Ci sono buchi dimenticati. Ti ci stendi dentro.'],
    87: ['E non chiami mai. Là sotto, chi chiama lo trovano.'],
    90: ['Sono saltato. Sono uscito nel posto sbagliato.'],
    91: ['...'],
    92: ["Chiedimi un'altra cosa. Ti prego."],
    93: ['Un piede dentro. Ascolti.'],
    98: ['Qualcosa respirava. Indietro. E di nuovo dentro.'],
    97: ['Poi uno ha riso. Ho le cicatrici. Lo sento ancora.'],
    96: ['Poi un posto vuoto. Mi sono steso, e tremavo.'],
    95: ['Poi sono tornato a casa. Avevano lavato il pavimento.'],
    94: ['Ho preso quello che mi aveva lasciato. Lettere. Non sapevo leggere.'],
    99: ["E chi altro c'era? Doveva mettersi qualcuno accanto a me?"],
    100: ["No. E tu sta' lontana dai portali. E dai bambini nei sogni."],

    // Fisher again
    101: ['...'],
    114: ['...'],
    113: ["La mela era diventata marrone. Fisher mi aveva vista star seduta nell'erba senza dire niente."],
    112: ['Non si scostò da me, e gliene fui grata.'],
    111: ['Hai ripreso colore, mi fa piacere.'],
    109: ["E se la signora ha finito, magari ha un momento per un vecchio, laggiù, dove c'è silenzio."],
    110: ['Vieni, due passi. Ho sentito il cavaliere parlare di te, e quello dorme con un occhio aperto.'],
    102: ['Hai una bella voce, Bright, anche quando pensi soltanto. Ma bastava «bravo, Raze».'],
    103: ["Ho trovato <strong>te</strong>. Quello è stato meglio. Non mettermi ancora via. C'è un uccello, su quell'albero."],
    105: ['Sono <strong>io</strong> che dovrei chiedere perdono a <strong>te</strong>. Ti hanno condannata per quello che ho fatto io.'],
    106: ['E se ci fossi stata, forse avrei ucciso anche te.'],
    104: ['Forse è meglio così. Adesso hai me.'],
    108: ["Perdonami. Dimentico quanto poco posto c'è in una testa così piccola. Mettimi via, allora. È solo buio."],

    // Running away
    89: ['Sbagliando.'],
    85: ['Giocare con me.'],
    86: ["Anch'io."],
    80: ["So solo com'è stato per <strong>me</strong>."],
    81: ['Quando ci incontriamo, scappiamo.'],
    107: ["Come vuoi. L'ho tenuto per me tanto a lungo, posso tenere anche il resto."],
    75: ['Stamattina sono libero.'],

    // Growing up
    70: ["Anch'io."],
    71: ["A noi due non l'hanno chiesto."],
    73: ["Voleva che avessi un'amica che sa come ci si sente."],
    46: ["Davvero? Non l'ho mai detto ad anima viva."],
    47: ['Oh. Nel tuo sogno, vuoi dire.'],
    56: ["Di libri così ce n'è uno."],
    57: ["Era di mia madre. L'hai letto tutto?"],
    58: ["Vorrei che non l'avessi fatto."],
    59: ['Hanno scritto tutto: dove tagliare, e quanto ci mette a chiudersi. Così chi viene dopo non deve scoprirlo da sé.'],
    62: ['È la cosa più gentile che mi abbiano mai detto. Non che ci sia molta concorrenza.'],
    63: ["Sono nell'Inferno. Ero ben nascosto anche l'ultima volta."],
    64: ['E che cosa volevi impararci? Come si fa?'],
    65: ['No. Ti riesce benissimo anche senza.'],
    60: ["L'ho bruciato."],
    61: ['Bene. Era la cosa giusta da provare.'],
    50: ['<strong>Aaaah!</strong>'],
    51: ['Basta! Smettila!'],
    49: ['Non parlarmi mai di altri demonspawn. Mai. Hai capito?'],
    53: ['Li detesto. Ci detestiamo tutti a vicenda. È quello che abbiamo in comune.'],
    54: ['Andrà a spasso, o starà dietro un muro da qualche parte. Come lo chiamavano, non voglio sentirlo.'],
    52: ['E so dove hai letto di quella creatura, il libro era di mia madre.'],
    55: ["L'hai letto tutto?"],
    48: ['Davvero? Potevi indovinarlo anche senza, succede a tutti noi.'],
    41: ["Com'è riconoscente! Uno fa quello che può, e... Bright? È buio. Perché è buio? Apri la mano!"],

    // Keep away from portals
    34: ['Impiccati? Tentacoli? Se mai li vedi su un portale, giù le mani!'],
    35: ['Vuol dire che i segni veri li hanno grattati via, e chi passa di lì non arriva.'],
    33: ['Un portale non è una porta come le altre. Si apre sempre. Bisogna solo vedere dove.'],
    37: ["E di una chiave sognata non c'è da fidarsi, quasi tutte aprono sul fuoco, te ne ricorderai?"],
    36: ['Mi nascondi le cose, e un giorno le proverai su una porta, tutta sola, per vedere che cosa succede!'],
    22: ['La mia voce è mia! Sono i tuoi sogni, che sono guasti!'],
    23: ['Sii buona con me, e un giorno forse te la mostro.'],
    15: ["Uno dei tuoi fiori l'ho visto, Bright. L'avevano impiccato."],
    8: ['Come comanda la signora. Io non ci sono.'],
    9: ['Bene. Allora, quando ti sei alzata, vorrei dirti due parole, figliola.'],
    10: ['No. E come potresti, qua fuori? Tirati su piano. E poi vorrei dirti due parole, figliola.'],
  },

  pc: {
    // Waking up
    0: 'Scusa, signor Fisher. Devo scrivere una cosa.',
    1: 'Lasciami stare. Ho da fare.',
    2: 'Sto bene.',
    3: 'N... no.',
    4: 'Un momento, signor Fisher. Devo scrivere una cosa.',
    5: 'Su che cosa? <em>[Era solo un sogno.]</em>',

    // Keep away from portals
    6: 'Due parole? Su che cosa? <em>[Era solo un sogno. Lo lascio andare.]</em>',

    // Waking up
    7: 'Dei segni. Un giorno potrebbero servirmi.',

    // Raze
    8: 'Zitto, Raze. Sto pensando.',
    9: 'Fiori. Mi piace disegnare.',
    10: "Sta' zitto.",

    // In the notebook
    11: 'Ma li conosci. Me li hai mostrati tu, stanotte.',
    12: 'Eccolo, il maledetto libro! Leggitelo da solo!',
    13: '<em>[Dirgli che cosa ho disegnato, segno per segno.]</em>',
    14: 'Era solo un sogno. Impiccati, tentacoli. Tutto qui.',

    // Raze
    15: 'Sì. Mi <strong>dispiacerebbe</strong>.',

    // What the signs looked like
    16: 'Eri un bambino piccolo, e avevi una paura terribile.',

    // Raze
    17: 'Sì, e hai una vocina. Quella grossa è finta?',

    // What the signs looked like
    18: "E che ne so? La tua faccia non l'ho mai vista.",
    19: 'No.',
    20: "Forse qualcuno l'ho dimenticato.",
    21: 'Ma sembrava così vero.',
    22: 'Ma nel sogno eri tu che mi dicevi di tenerli a mente!',
    23: "Grazie di preoccuparti. <em>[Posare la mano sull'amuleto.]</em>",
    24: "Sì, sì. <em>[Chiudere l'amuleto nel pugno.]</em>",
    25: '<em>[Alzarlo verso la luce.]</em> Raze... ti hanno torturato?',
    26: '<em>[Alzarlo verso la luce, e non chiedere altro.]</em>',
    27: 'Continuo a sognarti in catene.',
    28: "Me l'hai detto tu.",
    29: 'Ho letto un libro. Delle streghe lo facevano a un demonspawn.',
    30: "Da quel libro orribile. L'hanno fatto anche a Dorius.",
    31: 'È stato buio solo un momento, e hai gridato.',
    32: 'Ma perché?',

    // Growing up
    33: 'Va bene. Non lo farò.',
    34: 'S-sì!',
    35: 'Sì. Ogni pagina.',
    36: "No, magari. Ce l'hai tu, adesso?",
    37: 'No. Mi faceva paura.',
    38: 'Non lascerò che te lo facciano.',

    // What the signs looked like
    39: 'Ma sei ben nascosto, no?',

    // Growing up
    40: 'Bruciato? Potevamo impararci tanto!',
    41: 'Per tormentarti non mi serve un libro, faccia di capra.',
    42: 'Capisco.',

    // Was he ever tortured?
    43: 'Che cosa ti hanno fatto? Eri molto piccolo?',

    // What it is to be one of them
    44: 'Adesso è finita? Sei libero?',

    // Was he ever tortured?
    45: 'No. Io voglio vivere.',

    // What it is to be one of them
    46: "Io non l'ho mai chiesto.",
    47: 'Orchid mi voleva lì per questo. Ed è andato tutto storto.',
    48: 'È così per tutti i demonspawn? Come lo sai?',
    49: 'Basta. Non voglio sentire altro.',
    50: "E nell'Inferno chi mi cercherebbe?",
    51: 'La gente mi rinchiuderebbe. Ma i demoni, che vogliono?',
    52: 'Io salterei.',
    53: 'E quando Orchid è morta? Dove sei andato?',
    54: 'Come hai imparato ad arrivarci?',
    55: "E dov'eri?",
    56: 'Ti hanno preso?',
    57: '<em>[Aspettare, e voltarlo verso il sole.]</em>',
    58: 'Così hai imparato a leggere da solo.',
    59: 'Sono contenta che tu abbia trovato il modo.',
    60: 'Mi dispiace. Avrei dovuto esserci.',
    61: 'Per adesso basta. Voglio la testa tutta per me.',
    62: 'Non lo so. Forse.',
    63: 'Volevo dire che hai imparato tutto da solo, e hai trovato perfino me.',
  },

} satisfies Translation<typeof c3_020>;
