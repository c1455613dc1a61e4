/*
 * Holds the Italian text of the scene in which Mark, waiting among the tents with a bowl of soup,
 * argues with Brash and then hands the narrator over to his command. It is pure data, exported as
 * two tables: npc for spoken lines and first-person narration, pc for what the narrator can say or
 * do. Each text is found by its number, so wording can change freely while the number must stay
 * with its meaning. The scene is imported as a type only, which lets the compiler compare this
 * object with it at no run-time cost.
 */
import type { Translation } from '../words';
import type { c2_040 } from './c2_040';

/**
 * Forms of address carry the tone, so keep them when editing. Mark says voi to Brash, as in npc
 * 35, Brash says tu to both, and the narrator says tu to Brash too, as in pc 2. The nickname
 * Marmotta recurs in npc 16, 17, 40 and 55 and has to change in all four together. Italian is full
 * of apostrophes: inside single quotes each needs a backslash, as in npc 49, or the string ends
 * early; double quotes avoid that, as in npc 24. Entries 18 and 20 differ only in whom Mark fails
 * to see coming, "ci" or Brash.
 */
export default {
  npc: {
    // What Mark is afraid of
    0: ['Ha paura di quello che faccio con te, appena non ci vede più. Per questo vuole parlarmi.'],
    1: ['Lascia stare. Eravate fidanzati, mi dicono. Ci sei mai andata a letto? Con quel cosino?'],
    2: ['È di questo che ha paura. Di lui ho chiesto in giro.'],
    4: ['Bene, bene. Allora sentiamo che cosa vuole, lo smidollato.'],
    13: ['E allora vieni. E non perderti per strada.'],

    // Among the tents
    14: ['...'],
    18: ["Mark stava tra le tende e soffiava su una scodella di zuppa, con dentro due cucchiai, e non ci vide arrivare."],
    16: ['Sir Marmotta! Eccoti qui!'],

    // About Flora
    21: ['Sir Brash.'],
    38: ['Flora mi ha detto che cosa pensate, voi e il vostro amico, delle donne che combattono. E come avete rimediato.'],
    37: ['È zuppa, quella?'],
    36: ['Una che non sa tenersi il suo arco, qui non ci deve stare. I lupi saranno molto meno gentili.'],
    35: ["A proposito di lupi, dov'eravate quando sono arrivati?"],
    34: ['A pisciare.'],
    33: ['Tutto quel tempo? I miei uomini <em>morivano</em>!'],
    32: ["Non c'era neanche la tua seconda innamorata. È corsa dalla parte sbagliata, dritta addosso a noi."],
    31: ["Io te l'avrei rimandata. È Jarlan che voleva darle una lezione."],
    30: ["È stata fortunata. A lui piaceva l'arco."],
    29: ['Allora è vero, quello che si dice di Scarcewall e delle donne. Non vi date nemmeno la pena di negarlo.'],
    28: ['Ho tolto Flora dal servizio, e resterà vicino a me finché voi e il vostro amico non avrete lasciato questo campo.'],
    27: ['Tienila. Mi piace di più questa.'],
    26: ['Tolse la scodella di mano a Mark e cominciò a mangiare. Da sopra il cucchiaio mi guardava, un occhio verde e uno nero.'],
    25: ['Mi chiesi se quello nero ci vedesse. Poi tornai a guardare il cucchiaio.'],
    24: ["Mi dispiace, Bright. L'avevo tenuta da parte per te, e mi dispiace per tutto."],
    23: ['Ci andrei io al posto tuo. Ma potrei farlo una volta sola.'],
    22: ['Sir Brash. Per il vostro onore, o per i vostri dèi, o solo per dormire la notte: rispettatela. Vi supplico.'],
    40: ['Con lei sarò gentile, Marmotta. Perché non dovrei?'],
    41: ["Raschiò il fondo della scodella e guardò il davanti della mia armatura."],
    42: ['Mark se ne accorse. Aveva ancora le mani tese, come se dentro ci fosse la scodella.'],
    50: ['Poi Brash mi prese per la vita e mi tirò a sé. Qualcosa, nel fianco, fece crac, e gridai.'],
    49: ['Sentii il suo fiato sul collo, appena sopra il colletto. Sapeva che cosa c\'era sotto.'],
    48: ['È tutta costole. Povera piccola.'],
    46: ['Dovevi tenerla fuori dai guai, signor cavaliere. Fosse stata mia, una prigione non l\'avrebbe mai vista.'],
    52: ['Brash non mi lasciò. Mark tremava. La mano gli era andata alla spada, e lì restò.'],

    // Orders
    72: ['Per favore, Sir Brash. Siate ragionevole.'],
    71: ["<em>Per favore</em>, dice. Be', se me lo chiede così bene."],
    70: ['Mi lasciò. Ero rimasta in punta di piedi. Guardai Mark, e Mark si guardava la mano.'],
    69: ['Confido che vi atterrete agli ordini di Lord Secondo, signore, alla lettera. Lei viene come riserva, e basta.'],
    68: ["E vorrei sentirmi dire che un piano ce l'avete, e che il piano non è lei."],
    67: ['Un piano? Tu mandi una ragazza contro una strega, e io riporto a casa gli avanzi. Ecco il piano.'],
    66: ['Avete sentito che cosa ho detto? Sono ordini di Lord Secondo.'],
    65: ['Sono ordini tuoi. Io ho già i miei, e mi bastano. Farò quello che devo.'],
    64: ["Ma dovete solo eliminare la strega! Non c'è bisogno di <strong>usare</strong>—"],
    63: ['Credi che mi diverta?'],
    62: ['Mi hai preso per un bruto senza cuore di Scarcewall, uno che si diverte a far ammazzare le ragazze?'],
    61: ["Non lo so per che cosa vi prendo, signore. Ma fate per lei quello che potete, e riportatela indietro."],
    60: ['Partite appena siete pronti, voi e gli uomini.'],
    59: ['Bright, da adesso sei agli ordini di Sir Brash.'],
    58: ['Di Scarcewall viene lui solo. Lord Mace vuole lì uno dei suoi, che veda come va a finire.'],
    57: ['E che si dice, quando qualcuno ti aiuta, vermiciattolo?'],
    56: ["Si dice: fuori dai piedi, <em>Sir</em> Brash. Prendete i vostri uomini e andate."],
    55: ["Tieni la scodella. Va' a mangiare qualcosa, Marmotta. Sei ridotto peggio di lei."],
    54: ['Mark se ne andò e non si voltò. La costola rotta era già guarita, ed ero sola con Brash.'],
    51: ['Il suo braccio cedette, quel tanto che basta per un respiro.'],
    47: ["Dovevi tenerla fuori dai guai, soldato. Fosse stata mia, una prigione non l'avrebbe mai vista."],
    43: ["Adesso il suo sguardo ce l'avevo sulla schiena."],
    44: ['Mi fa vedere tutto quello che ha! Come faccio a trattarla male?'],
    45: ['Mi guardò da cima a fondo e se la prese comoda. Volevo fare la sfacciata, e mi vergognai soltanto.'],

    // In front of Mark
    39: ['Visto? Ha più cervello di te.'],
    17: ['Marmotta! Eccoti qui!'],
    19: ['...'],
    20: ["Mark stava tra le tende e soffiava su una scodella di zuppa, con dentro due cucchiai, e non vide arrivare Brash."],
    3: ['Non hai capito, gattina. Quello che vuoi tu non cambia niente.'],
    6: ['Non hai capito. Se ti volessi io, non ti chiederebbe nessuno che cosa preferisci.'],
    7: ['Hai fortuna. Non ti voglio.'],
    5: ['Andiamo a sentire che cosa vuole.'],
    8: ['La testa non gli si mosse nemmeno. A me faceva male la mano.'],
    9: ['Non serve dirmelo. Lo vedo da come ti guarda.'],
    10: ['E già che ci sono, sento che vuole.'],
    15: ['Vedo più di quello che vorresti. Cammina.'],
    12: ["Alzò un sopracciglio. L'occhio là sotto era verde oliva, e non mi credeva."],
    11: ["Allora in quei calzoni qualcosa <em>c'è</em>. Sentiamo che vuole da me."],
  },

  pc: {
    // What Mark is afraid of
    0: 'Credevo che fosse in pensiero per la missione.',
    1: 'E che faresti, con me?',
    2: 'Provaci, e ti ammazzo.',
    3: '<em>[Mettermi a tremare.]</em>',
    4: '<em>[Arrossire.]</em>',
    5: 'È questo che vuoi fare con me?',
    6: 'Come ti permetti di chiedermelo!',
    7: '<em>[Dargli uno schiaffo.]</em>',
    8: 'No.',
    9: 'Sì. E lo rifarei, piuttosto che toccare te.',
    10: 'È finita. Possiamo lasciar perdere, per favore?',
    11: 'Con Mark non sono mai andata a letto.',
    12: 'Fa bene ad aver paura. Sei così bello.',
    13: 'Può stare tranquillo. Morirei, piuttosto che toccarti.',
    14: '...',
    15: 'Vengo anch\'io. È di me che parlerete.',

    // In front of Mark
    16: 'Tu? Non lo vedresti neanche se ti mordesse.',

    // What Mark is afraid of
    17: '<em>[Seguirlo a distanza.]</em>',

    // Among the tents
    18: 'Mark, smettila. È umiliante.',

    // About Flora
    19: 'Tu pensa a Flora, Mark. Io me la cavo.',
    20: 'Non preoccuparti, Mark. Non mi dà fastidio.',

    // Among the tents
    21: '<em>Adesso</em> prendi le mie parti? Sei in ritardo di una decapitazione.',

    // About Flora
    22: '<em>[Guardare in basso.]</em>',
    23: '<em>[Cercare di ignorarlo.]</em>',
    24: '<em>[Voltargli le spalle.]</em>',
    25: '<em>[Mettermi in posa per lui.]</em>',
    26: 'È così che tratti un\'alleata?',
    27: 'Mark!',
    28: 'Mi fai male.',
    29: 'Lasciami!',
    30: '<em>[Guardarlo indignata.]</em>',
    31: "<em>[Abbracciarlo anch'io. Che Mark guardi pure.]</em>",
  },

} satisfies Translation<typeof c2_040>;
