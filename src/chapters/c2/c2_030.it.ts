import type { Translation } from '../words';
import type { c2_030 } from './c2_030';

export default {
  npc: {
    // Alone into the forest
    0: ['Entrare nella foresta da sola non era una grande idea. Le due guardie si scambiarono un\'occhiata e mi fecero passare.'],
    1: ['Era fitta fino a terra. Ci si poteva accucciare un intero branco di worg.'],
    38: ['Poi tra i tronchi vidi due mantelli bianchi. Erano i cavalieri di Lord Mace.'],
    37: ['In mezzo a loro c\'era Flora, con la schiena contro un tronco. Stringeva l\'arco del padre con tutte e due le mani.'],
    36: ['Mi avvicinai, finché non li sentii. Più vicino i piedi non vollero andare.'],

    // The bow
    35: ["Avanti, dillo! A chi l'hai fregato, 'st'arco?"],
    34: ['Lo sai che facciamo a quelle che rubano? A Scarcewall?'],
    33: ['Dalle segrete le senti fino in piazza! Tutta la notte, se il vento è buono!'],
    32: ["Non l'ho rubato. È di mio padre."],
    31: ["E che se ne fa una donna di un'arma?"],
    30: ['Non mi dire che la sai pure usare.'],
    29: ['Secondo voi che ci faccio qui? Vado a spasso per un <strong>campo di battaglia</strong> con un arco rubato?'],
    28: ['Sono un\'arciera. Della guardia. Mi hanno addestrata.'],
    27: ['Addestrata a che, eh? Se te lo levo, che fai?'],
    26: ['Statemi lontano!'],
    25: ['Quello basso le strappò l\'arco di mano. Flora non l\'aveva mai fatto toccare a nessuno, neanche a me.'],
    24: ['Ah ah! A mollarlo, l\'hanno addestrata!'],
    23: ['O te lo leva lui, o te lo leva il nemico. Che differenza fa?'],
    22: ['Alla prima neve metà di voi è sottoterra. Tu, con quel coso, pure prima.'],
    21: ['Ridatemelo! Vi prego! Stanotte sono di guardia! Se non ho l\'arco, quelli che dormono muoiono!'],
    20: ['Quello alto rise, e lo riconobbi. L\'ultima volta fra noi c\'erano delle sbarre, e una tortina.'],
    19: ['E tu li salveresti con <strong>questo</strong>?'],
    18: ["Mi piace. Bel legno secco. Stasera brucia ch'è 'na meraviglia."],
    17: ['Vi denuncio! Siamo in guerra! Non potete disarmare una dei vostri!'],
    16: ["Se c'è un fuoco, ci si potrebbe arrostire qualcosa. Che c'è di buono, da queste parti?"],
    15: ['Eh?'],
    14: ['Là dietro ho visto un cerbiatto. Bianco. Non è neanche scappato.'],
    13: ['No! Fiocco no!'],
    12: ['Ammazza! C\'ha pure un nome!'],
    11: ['Hai sentito? La bistecca si chiama Fiocco.'],
    10: ['Corri dal tuo innamorato, a denunciarci. Io penso al pranzo.'],
    9: ['Vi prego. È addomesticato. Se lo chiamate, viene. Vi prego, no.'],
    8: ['Bene. Una freccia risparmiata.'],

    // He turns round
    7: ['Si girò a cercare il cerbiatto, e trovò me.'],
    6: ['Mark mi aveva parlato delle cicatrici, ma non dell\'occhio sinistro. Era nero da un angolo all\'altro.'],
    5: ['Ma guarda. Sa stare in piedi.'],
    4: ["'N'altra che gioca al soldato! Ma crescono sugli alberi?"],
    2: ['Tu? E io che ti ho pianta! Sei venuta a insultarmi di nuovo? Fa\' pure. Oggi mi hanno già detto di peggio.'],

    // What Sir Brash makes of her
    43: ['E tu mo\' chi saresti? Il resto dell\'esercito?'],
    39: ['Macché soldato. È la mia criminale pericolosa. Formato piccolo.'],
    46: ['Ha una bocca che è una fogna, e nient\'altro di cui vantarsi.'],
    45: ['E smettila di trafiggermi con gli occhi. Ci hanno già provato coi pugnali.'],

    // He answers back
    49: ['Tu non mi correggi. È la prima cosa che impari.'],
    50: ['Jarlan, devo parlare con la ragazza.'],

    // War
    63: ["Il cerbiatto te lo ammazzi da solo. Un arco adesso ce l'hai."],
    62: ['Se toccate Fiocco, si solleva tutto il campo! E se Scarcewall vuole una guerra per questo, l\'avrà!'],
    61: ['Risero finché gli uccelli non volarono via dall\'albero.'],
    60: ['La guerra! Pe\' un cerbiatto! E le cosce a chi vanno?'],
    59: ['E tu? Dichiari guerra a Scarcewall anche <strong>tu</strong>?'],
    58: ['Flora doveva essere impazzita. Scarcewall non la minacciava nessuno. Si sperava che avesse altro da fare.'],
    57: ['L\'esercito di Scarcewall bastava per tutto il confine sud. Feline aveva cento uomini in tutto, e ogni settimana di meno.'],
    55: ['Flora si portò la mano alla spalla, a cercare l\'arco. L\'arco ce l\'aveva Jarlan.'],
    64: ['Allora? Due contro due. Cominciamo?'],
    65: ["Du' gattine di Feline contro du' cavalieri di Scarcewall! Pagherei, pe' vederlo!"],
    71: ['Hai più sale in zucca della tua amica. Quella vuol far ammazzare tutta la vostra città.'],

    // An apology
    72: ["Scusa? <em>Scusate se mi avete preso l'arco di mio padre.</em> <em>Scusate se volete mangiarvi il mio amico.</em>"],
    76: ["E allora in ginocchio! E mica c'è fretta d'alzarsi!"],
    77: ['Basta. La bestiola resta viva. La galeotta ha giorni duri davanti, e non la voglio già in lacrime.'],
    75: ['E così ti piacciono i cerbiatti, eh, galeotta?'],

    // Flora cooks
    89: ["Senti qua. Se 'st'arciera scema cucina pe' me, Fiocco io non l'ho mai sentito nominare."],
    90: ['E l\'arco lo riavrà quando ce la fa a levarmelo.'],
    88: ['...'],
    87: ["E se c'è del veleno, tu sei morta prima di me."],
    86: ['Va bene. Cucino io.'],
    85: ['È lì che sta bene una donna! Assaggia quello che cucinano qui. Ho pestato roba migliore.'],
    84: ["Sir Jarlan se ne andò verso il campo a passi pesanti, con l'arco di lei in spalla."],
    83: ['Bright... Grazie.'],
    82: ['E pensare che mi tocca sopportare dei...'],
    81: ['Guardò Sir Brash, e si scordò di chiudere la bocca.'],
    80: ['Continua. Dei che?'],
    79: ['Della gente così... così <em>decisa</em>.'],
    78: ['Vuol dire che cucinerò, e chiederò pure scusa. Avevi ragione tu, Bright. Fiocco è vivo.'],
    94: ['Flora annuì, e si asciugò la faccia con la manica.'],
    95: ['Sei buona, anche se fai finta di no. Con Orchid... non capisco come sia potuto succedere.'],
    93: ['Meglio che vada. Pare che oggi cucini io.'],
    92: ['...'],
    91: ["Ma com'è buona. Ha appena salvato la nuova ragazza del suo innamorato."],
    113: ['Quel cerbiatto era il mio pranzo. E in prigione la cena te l\'avevo portata io.'],

    // The muffin
    111: ["Allora. Com'era la tortina?"],
    124: ['Visto? Mi hai mangiato dalla mano. Alle ragazze piacciono le cose dolci.'],
    125: ["Continua a darmi ragione così, e ce la spasseremo. Dunque, che cos'era..."],

    // What is he called?
    126: ['Ti ha mandata lui a prendermi, eh? Il soldatino dei gatti. Come si chiama? Ma... Mar... Marmotta.'],
    130: ['<em>Sir!</em> Tu un cavaliere non lo riconosci neanche se ci inciampi.'],
    132: ["Mark, Marmotta. C'ero quasi."],
    127: ["Davvero, perché lo dico io. Ma c'era dell'altro."],
    128: ["E chi odierebbe una bella ragazza come te? Quel carceriere dev'essere cieco. Ma c'era dell'altro."],
    129: ['Ecco la gratitudine. La prossima volta me la mangio io.'],
    123: ['E chi, se no? Credevi che il carceriere facesse le tortine?'],
    122: ['A Scarcewall gli bastano gli stivali. Li sentono, e cambiano strada.'],
    96: ["Flora annuì, e si guardò la spalla, dove prima c'era l'arco."],
    97: ['...'],
    73: ['Scoppiarono di nuovo a ridere.'],
    74: ['E l\'arco me lo tengo! Che fate, mo\', piangete?'],

    // On the knights' side
    115: ['Sir Jarlan andò a occuparsi del pranzo, con l\'arco di Flora. Lei gli corse dietro. Un tempo sarei corsa con lei.'],
    116: ['Non sei sciocca come pensavo, micetta. In cella mi davi del tu. Per oggi te lo lascio fare.'],
    114: ['Di noi ha paura chiunque abbia un po\' di testa. Perché litigare per quella che ti ha preso l\'innamorato?'],
    119: ['Vero.'],
    120: ['Così mi piaci.'],
    117: ['La missione è mia. Tu vieni dietro e basta. Non c\'è niente da dire.'],
    118: ['Ti chiamo come voglio, zuccherino.'],
    99: ["Buffa, questa! Di così matte da noi non ce n'è. Qualcuno le avrà accoppate tutte."],

    // Led aside
    100: ['Le due guardie stavano nel loro varco. Guardavano il cielo con molta attenzione.'],
    101: ['Sir Brash mi prese per il polso e mi tirò via dagli altri due.'],
    103: ['Chi ha un po\' di testa ha paura di noi da subito. Si risparmia un sacco di guai.'],
    105: ['Sir Jarlan andò a occuparsi del pranzo, con l\'arco di Flora. Lei gli corse dietro. Un tempo sarei corsa con lei.'],
    104: ["Su con la vita. Quando ci siamo mangiati il cerbiatto, a te e alla tua amica tocca l'osso."],
    106: ['Sì che lo mangiamo.'],

    // Who came to her cell
    107: ['E chi ti ha portato da mangiare in prigione? Un giorno intero a cavallo, ho fatto. Quel cerbiatto me lo dovete.'],
    121: ["Si puliva i denti con un'unghia. Non credo che mi avesse sentita."],
    108: ['Fa\' come ti pare. Ne resta di più per me.'],
    109: ['E dire che in prigione sono venuto a trovarti. Pensavo che ti facessero fare la fame.'],
    110: ['Può darsi. E non ti riguardano.'],
    112: ['Oh no. Oh no, oh no. Adesso è commossa. Ah!'],
    102: ['Brash mi prese il pugno prima che arrivasse, mi portò via sotto un braccio e mi rimise giù dieci passi più in là.'],

    // The bow again
    98: ['E se no?'],
    66: ['Se noi torniamo a casa, la vostra gente muore. È questo che volete, tutte e due?'],

    // Armour
    69: ['Chiedila al tuo signore. Quella che hai addosso non è neanche tua.'],
    70: ['In tutta la sua città non ha una corazza decente.'],
    68: ['Città? Quello è un <strong>villaggio</strong>.'],
    67: ['Belle donne, però.'],
    56: ['Ma alla parola bistecca Flora era sbiancata. Io una l\'avevo mangiata, e non avevo mai chiesto di chi fosse.'],
    52: ['Sono più pulito di qualunque gatta uscita oggi da una prigione.'],
    53: ["'N'altra che se le cerca!"],
    51: ["A quella bocca ci pensiamo. C'è tempo."],
    54: ['Lo so, bambolina.'],
    40: ['Macché soldato. È la gattina cattiva che mi hanno prestato.'],
    47: ['Dicono che ha ammazzato la loro guaritrice. Guardala. Su, guardala.'],
    41: ['Un soldato, quella? È la mia gattina. Qualcuno l\'ha fatta uscire dalla cesta.'],
    42: ['Quello non è un soldato. È la mia gattina.'],
    48: ['Che morbida. Tutta pelo e niente artigli. Noi due ci divertiremo.'],
    3: ['Bright? Dicevano che tu... Io ti ho pianta. Stanne fuori, ti prego. O dopo tocca a te.'],
    44: ["E tu che vuoi, allora? Pure tu freghi le armi e fai finta di sape' combatte'?"],
  },

  pc: {
    // What Sir Brash makes of her
    0: 'Io <strong>sono</strong> un soldato. E Flora anche.',

    // Alone into the forest
    1: "E tu saresti un cavaliere? Va' a lavarti.",

    // What Sir Brash makes of her
    2: 'Signore, ho l\'ordine di presentarmi a rapporto.',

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
    12: 'Sono qui per presentarmi a te. Il cerbiatto se lo difenda Flora.',
    13: 'Non voglio che muoia nessuno. Men che meno per Flora.',
    14: 'Aspettate. Io... Aspettate e basta.',
    15: 'No. Di essere stata maleducata coi superiori. Dillo.',
    16: 'Per gli dèi, chiedi pietà finché sei in tempo!',
    17: 'Quel pezzetto di carne è un tuo <strong>amico</strong>?',
    18: 'Lascia perdere, Flora.',
    19: 'Sì. Da vivi.',
    20: 'Mi piace tutto quello che è piccolo e peloso.',
    21: 'Non particolarmente, solo che...',
    22: 'Basta che non combini guai.',
    23: "L'ho fatto per Fiocco. Non per te.",
    24: 'Ho salvato te e il cerbiatto. Non per questo siamo amiche.',
    25: 'Se no te la vedi con me, prepotente.',
    26: '<em>[Chiamare le guardie.]</em> Perché non ci aiuta nessuno?',
    27: '<em>[Saltargli addosso.]</em> Molla quell\'arco!',
    28: '<em>[Mettermi a piangere.]</em> Ti prego...',
    29: 'Se no, niente. Per favore.',
    30: 'E allora tientelo.',
    31: 'Un giorno avrai quello che ti meriti, prepotente.',
    32: "Le ridaresti l'arco, per cortesia?",
    33: 'E allora tientelo.',
    34: 'Ridaglielo e basta. Ti prego.',

    // Alone into the forest
    35: 'Voi non lo mangiate!',
    36: 'Siete dei mostri, tutti e due.',
    37: 'Non disturbarti.',
    38: 'E poi te ne sei andato.',

    // Who came to her cell
    39: 'Solo per quello? Avrai avuto anche altri motivi.',
    40: 'Hai fatto tutta quella strada solo per sfamarmi?',

    // Flora cooks
    41: 'Lo so. Ti ho riconosciuto dalla risata.',
    42: 'Flora può cucinare anche per te. Ma non selvaggina.',

    // He turns round
    43: 'Mi dispiace, signore.',

    // Who came to her cell
    44: 'Non serve mica ammazzare il povero Fiocco.',

    // What Sir Brash makes of her
    45: "Be'... non hai tutti i torti.",
    46: 'Appunto. O per una stupida bestia.',

    // On the knights' side
    47: 'Li odio tutti e due.',
    48: 'Signore, sono venuta a parlare della nostra missione.',
    49: 'Non chiamarmi <em>micetta</em>.',

    // He answers back
    50: 'Deliziosa. Ho mangiato anche le briciole.',

    // The muffin
    51: 'Disgustosa. L\'ho finita solo per dispetto.',
    52: 'Non avrai pensato che la mangiassi?',
    53: 'Quale tortina? Ah, quella. Credevo che fosse per i topi.',
    54: 'Eri tu, lo sapevo. Al buio sembravi più simpatico.',

    // What is he called?
    55: "Be'... era deliziosa.",
    56: 'La tua tortina era disgustosa.',

    // War
    57: 'Credevi che avrei mangiato qualcosa di tuo?',
    58: 'Sì. Ne hai ancora?',
    59: 'Davvero?',
    60: 'Mi piaceva solo che qualcuno non mi odiasse.',
    61: "Dalla mano? Non l'avrei mai fatto.",
    62: 'Fai venire i brividi.',

    // He answers back
    63: 'Mi dispiace, signore.',

    // War
    64: 'Fai venire i brividi.',
    65: 'La tortina era una compagnia migliore.',

    // What is he called?
    66: '...',
    67: 'Mark. E per te è <em>Sir</em> Mark.',
    68: 'Mark... È Mark...',
    69: 'Marmotta. Gli sta bene.',
    70: '...',
  },

} satisfies Translation<typeof c2_030>;
