import type { Translation } from '../words';
import type { c2_040 } from './c2_040';

export default {
  npc: {
    // What Mark is afraid of
    0: ['Il tuo soldatino ha paura di quello che faccio con te, appena non ci vedono più. È di questo che vuole parlarmi.'],
    1: ['Lascia stare. Eravate fidanzati, mi dicono. Ci sei mai andata a letto? Con quel cosino?'],
    2: ['È questo che teme <em>lui</em>.'],
    4: ['Mh. Adesso vediamo che vuole lo smidollato.'],
    13: ['Vieni pure. E resta dove ti vedo. Non ho voglia di venirti a cercare.'],

    // Among the tents
    14: ['...'],
    18: ['Mark stava tra le tende con una lista in mano. Flora si allontanava da lui e si asciugava la faccia.'],
    16: ['Sir Marmotta! Eccoti qui!'],

    // About Flora
    21: ['Sir Brash.'],
    38: ['Flora mi ha detto che cosa pensate delle donne che combattono. E che cosa avete fatto.'],
    37: ['E allora?'],
    36: ['Una che non sa tenersi il suo arco, in un campo non ci deve stare. I lupi saranno meno gentili di noi.'],
    35: ['A proposito di lupi: dov\'eravate durante la battaglia?'],
    34: ['A pisciare.'],
    33: ['Per tutta la battaglia?'],
    32: ['E la tua seconda innamorata? Non c\'era neanche lei. È corsa dalla parte sbagliata, dritta addosso a noi.'],
    31: ['Io volevo rimandartela. È <strong>Jarlan</strong> che le ha voluto dare una lezione.'],
    30: ["È stata fortunata. A lui piaceva l'arco."],
    29: ['Allora è vero, quello che si dice di voi e delle donne. Non lo nascondete neppure.'],
    28: ['Ho tolto Flora dalla guardia. Resta vicino a me, finché siete qui voi e il vostro amico.'],
    27: ['Mi sta bene. Mi piace di più questa.'],
    26: ['Mi guardò, prima con l\'occhio verde, e poi con quello nero.'],
    25: ['Mi chiesi se quello nero ci vedesse.'],
    24: ['Mi dispiace tanto, Bright. Questo non posso risparmiartelo.'],
    23: ['Ci andrei io al posto tuo. Ma potrei farlo una volta sola.'],
    22: ['Sir Brash. Per il vostro onore, o per i vostri dèi, o solo per dormire la notte: rispettatela. Vi supplico.'],
    40: ['Non ha bisogno di te, Marmotta. Con lei sarò uno zucchero.'],
    41: ['Lo disse a Mark. Ma guardava il davanti della mia armatura.'],
    42: ['Mark vide dove guardava, e accartocciò la lista nel pugno.'],
    50: ['Poi Brash mi prese per la vita e mi tirò contro di sé, così forte che gridai.'],
    49: ['Sentii il suo fiato sul collo, appena sopra il colletto. Sapeva che cosa c\'era sotto.'],
    48: ['Oh, è tutta costole. Povera piccola.'],
    46: ['Dovevi tenerla fuori dai guai, signor cavaliere. Fosse stata mia, una prigione non l\'avrebbe mai vista.'],
    52: ['Mark tremava. La mano gli era andata alla spada, e lì si fermò.'],

    // Orders
    72: ['Per favore, Sir Brash. Siate ragionevole.'],
    71: ["<em>Per favore</em>, dice. Be', se me lo chiede così bene."],
    70: ['Mi lasciò. Solo allora mi accorsi che ero rimasta in punta di piedi.'],
    69: ["Confido che vi atterrete agli ordini del mio signore, alla lettera. Lei viene con voi come riserva. Nient'altro."],
    68: ['E ditemi che avete un piano, e che lei non ci va di mezzo.'],
    67: ['Un piano? <strong>Tu</strong> mandi una ragazza contro una strega, e io riporto a casa gli avanzi. Ecco il piano.'],
    66: ['Avete sentito che cosa ho detto? Sono ordini di Lord Secondo.'],
    65: ['Sono ordini <strong>tuoi</strong>. Io ho già i miei. Farò quello che devo.'],
    64: ["Ma dovete solo eliminare la strega! Non c'è bisogno di <strong>usare</strong>..."],
    63: ['Credi che mi diverta?'],
    62: ['Che a Scarcewall si faccia la fila, per portare una ragazza a morire?'],
    61: ['Allora non lasciatela morire, signore. Fate quello che potete, e riportatela indietro.'],
    60: ['Partite appena siete pronti. Vi do due dei miei uomini.'],
    59: ['Bright, da adesso fai parte della spedizione di Sir Brash.'],
    58: ['Di Scarcewall verrà lui solo. Lord Mace vuole che uno dei suoi veda la strega morta.'],
    57: ['E che si dice, quando qualcuno ti aiuta, vermiciattolo?'],
    56: ['Si dice addio, Sir Brash. Prendete i miei uomini e andate.'],
    55: ['Va\' a mangiare qualcosa, Marmotta. Sei ridotto peggio di lei.'],
    54: ['Mark se ne andò e non si voltò. Le costole non mi facevano già più male, ed ero sola con Brash.'],
    51: ['Il suo braccio cedette, quel tanto che bastava per un respiro.'],
    47: ["Dovevi tenerla fuori dai guai, soldato. Fosse stata mia, una prigione non l'avrebbe mai vista."],
    43: ['Mi guardò da dietro. Sentivo dove.'],
    44: ['Come potrei essere cattivo con una che ci tiene tanto a farmi vedere tutto?'],
    45: ['Alzò un sopracciglio e mi guardò da cima a fondo, come si fa alla fiera dei cavalli.'],

    // In front of Mark
    39: ['Sveglia, la ragazza.'],
    17: ['Marmotta! Eccoti qui!'],
    19: ['...'],
    20: ['Mark stava tra le tende con una lista in mano, e non lo vide arrivare.'],
    3: ['Non hai capito, gattina. Quello che vuoi <strong>tu</strong> non importa.'],
    6: ['Non hai capito. Se ti volessi <strong>io</strong>, non ti chiederebbe nessuno che cosa preferisci.'],
    7: ['Per tua fortuna, non ti voglio.'],
    5: ['Vado a vedere che vuole.'],
    8: ['La testa non gli si mosse nemmeno. Poi mi mostrò i denti.'],
    9: ['Lo vedrò da solo. Da come ti guarda.'],
    10: ['E già che ci sono, sento che vuole.'],
    15: ['Vedo più io quando dormo che tu a occhi spalancati.'],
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
    8: 'No. Volevamo aspettare le nozze.',
    9: 'Sì. E lo rifarei, piuttosto che toccare te.',
    10: 'È finita. Possiamo lasciar perdere, per favore?',
    11: 'Con Mark non sono mai andata a letto.',
    12: 'Fa bene ad aver paura. Sei così bello.',
    13: 'Può stare tranquillo. Morirei, piuttosto che toccarti.',
    14: '...',
    15: 'Vengo anch\'io. È di me che parlerete.',

    // In front of Mark
    16: 'Non vedresti niente. Sei troppo stupido.',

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
    31: "<em>[Abbracciarlo anch'io, solo per far rabbia a Mark.]</em>",
  },

} satisfies Translation<typeof c2_040>;
