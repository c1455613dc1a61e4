import type { Translation } from '../words';
import type { c3_020 } from './c3_020';

export default {
  npc: {
    // Waking up
    0: ['...'],
    1: ['...'],
    5: ['Figliola. Svegliati, figliola.'],
    4: ['Fisher mi sedeva accanto, e il suo coltello girava intorno a una mela. La buccia scendeva intera. Gli altri dormivano.'],
    3: ['Vedevo ancora i segni. Se ne andavano come il fiato da un vetro. Dovevo scriverli.'],
    2: ['Come ti senti?'],
    6: ['Scrivi pure. Io aspetto.'],

    // In the notebook
    7: ['Copiai sul libretto i segni che ricordavo ancora.'],
    14: ['...'],
    13: ['...'],
    12: ['...'],

    // Raze
    11: ['Buongiorno, piccolina. Abbiamo fatto i disegnini nel diario?'],
    16: ['Ho visto un segno. Di quelli che aprono i portali, le porte tra i mondi. E tu mi chiudi il libro in faccia!'],
    17: ['Ti dispiacerebbe dirmi che cosa hai disegnato?'],

    // What the signs looked like
    18: ['Io? Io non ti ho mostrato un bel niente.'],
    19: ['Quindi mi sogni?'],
    20: ['Hai i sogni guasti. Dovresti farli vedere a qualcuno.'],
    21: ["E adesso, cara Bright, com'erano fatti quei segni?"],
    26: ["C'è un animale che ti somiglia. Uno si china a guardarlo, e quello diventa tutto aghi."],
    27: ['Aprilo lo stesso. Per favore.'],
    25: ['Mi guardai intorno. Fisher era occupato con la sua mela. Riaprii il libretto.'],
    24: ['...'],
    32: ['Non disse niente, e continuò a non dirlo. Non gli era mai successo.'],
    31: ['Non ha senso. È come se ne mancasse metà.'],
    30: ['Forse li hai visti in casa di mia madre. Ma messi in quest\'ordine ti ucciderebbero.'],
    29: ['Scrivili su un portale, e si apre su un lago di fuoco.'],
    28: ["Se trovi un portale, non toccarlo. Per nessuna ragione. All'Inferno ti aspettano solo guai."],
    38: ['Era un sogno, Bright, non una mappa. Prima di avvicinarti a un portale, chiedi a me.'],
    39: ['Tu sei roba mia. Mi servi viva.'],
    40: ['Prego. Ecco, vedi? Non ha fatto male.'],

    // Was he ever tortured?
    42: ['...'],
    43: ['Sì. Come lo sai?'],
    44: ['Catene. Sono sempre catene. I sogni hanno così poca fantasia.'],

    // What it is to be one of them
    45: ['Un demonspawn non muore. Così chi lo tormenta non deve mai smettere.'],
    69: ['Ci danno la caccia gli uomini, ci danno la caccia i demoni. Una volta mi ha inseguito anche una cosa senza nome.'],
    68: ['E gli sciocchi ci invidiano. Ti piacerebbe soffrire, e non poter morire?'],
    67: ['Nemmeno tu puoi morire. Le ferite si chiudono. Ma solo finché regge la mente, e la tua è umana.'],
    66: ['E per quel dono ti daranno la caccia. Un giorno chiederai se si può restituire.'],
    74: ['Mi sono successe molte cose.'],
    72: ['Da piccolo ti puniscono per regole che nessuno ti ha detto. Ti rialzi, e sono cambiate. Per fortuna si cresce.'],
    77: ['Dicono che imparare sia un piacere. E lo è, appena smettono di darti fuoco.'],
    76: ['Si nasce, e la mamma è già morta, il padre è una bestia senza cervello, e ci sono due mondi da imparare.'],
    78: ['Sperava troppo. Un demonspawn non l\'ha mai tirato su nessuno. Ma ci ha provato.'],
    79: ['Dovunque nasca uno di noi, presto arriva qualcuno di corsa, e si è portato il coltello.'],
    82: ['Sei nato da un\'ora, di magia non sai niente, e devi scegliere: nasconderti tra la gente, o scappare all\'Inferno.'],
    83: ['Ogni cacciatore del tuo mondo che trova la strada. E i demoni.'],
    84: ['All\'Inferno non ci si nasconde per sempre. Certi di noi li trovano soltanto più tardi.'],
    88: ['C\'è un vantaggio: non ci abita quasi nessuno. È pieno di segrete e di tane dimenticate.'],
    87: ['Nel tuo mondo un demonspawn fiuta l\'altro. All\'Inferno no: chi ti cerca, prima lo senti arrivare.'],
    90: ['Appena ho saputo pensare, sono saltato all\'Inferno. Ero salvo. Solo che ero finito nel posto sbagliato.'],
    91: ['...'],
    92: ['Di questo non parlo.'],
    93: ['Ti dico piuttosto come si entra nell\'Inferno. Un piede dentro, uno ancora fuori, e si ascolta.'],
    98: ['Se qualcosa si muove, salti indietro. Se qualcosa respira, salti indietro.'],
    97: ['Ci vuole anche sangue freddo, e io non ne avevo. Sono finito addosso a uno che rideva. Lo sento ancora.'],
    96: ['Poi ho trovato un posto vuoto, e ci sono rimasto finché non ho smesso di tremare.'],
    95: ['Poi sono tornato a casa di mia madre. Non mi ha visto nessuno, così nessuno è dovuto morire. La città ha avuto fortuna.'],
    94: ['Ho preso tutto quello che mi aveva lasciato, e un po\' di più. Erano quasi tutte lettere, e io non sapevo leggere.'],
    99: ['Sì. O doveva insegnarmelo qualcuno?'],
    100: ['No. Ero solo. Perdonami, chiedo troppo a una testolina così.'],

    // Fisher again
    101: ['...'],
    114: ['...'],
    113: ["Fisher era ancora lì. Doveva avermi guardata tutto quel tempo, seduta nell'erba senza dire niente."],
    112: ['Non mi guardava come si guardano i matti. Sembrava uno che porta cattive notizie.'],
    111: ['Hai ripreso colore, figliola. Mi fa piacere.'],
    109: ['Se la signora ha finito, un vecchio potrebbe dirle due parole?'],
    110: ['Vieni, due passi. Ho sentito il cavaliere parlare di te, e quello dorme con un occhio aperto.'],
    102: ['Per me è stata una giovinezza intera. Se era un complimento, Bright, bastava <em>bravo, Raze</em>.'],
    103: ['Meglio ancora: ho trovato <strong>te</strong>.'],
    105: ['Sono <strong>io</strong> che dovrei chiedere perdono a <strong>te</strong>. Ti hanno condannata per quello che ho fatto io.'],
    106: ['E se ci fossi stata, forse avrei ucciso anche te.'],
    104: ['Forse è meglio così. Adesso hai me.'],
    108: ['Perdonami. Dimentico sempre quanto poco ci sta, in una testa umana.'],

    // Running away
    89: ['Sbagliando.'],
    85: ["Il divertimento. Con uno che non muore, non c'è fretta."],
    86: ['Lo immaginavo.'],
    80: ['Posso parlare solo per <strong>me</strong>. Non conoscevo altri bambini.'],
    81: ['Ma so come ci trattano, nel tuo mondo e nell\'altro.'],
    107: ['E avevo appena cominciato a essere sincero.'],
    75: ['Per ora.'],

    // Growing up
    70: ['Già. E chi lo vuole non te lo chiederà con garbo.'],
    71: ['Mia madre l\'ha fatto a fin di bene. Faceva tutto a fin di bene.'],
    73: ['Voleva darti quello che ho io. Solo che col dono arriva anche il dolore.'],
    46: ['Davvero?'],
    47: ['Ah. Nei tuoi sogni. Lì, a quanto pare, parlo molto.'],
    56: ['Conosco un libro così.'],
    57: ["Era di mia madre. L'hai letto tutto?"],
    58: ['Peccato.'],
    59: ['Qualcuno si è messo a tavolino e ha scritto, passo per passo, come si tortura uno come me. Pensa.'],
    62: ['È la cosa più gentile che mi abbiano mai detto. Non che ci sia molta scelta.'],
    63: ["Sono all'Inferno. Al sicuro non si è in nessun posto. Si può solo scegliere il pericolo."],
    64: ['Il mondo ha già abbastanza idee per conto suo, su che cosa fare di me.'],
    65: ["Sì che puoi. L'avevo notato."],
    60: ["L'ho bruciato."],
    61: ['Bene.'],
    50: ['<strong>Aaaah!</strong>'],
    51: ['Smettila! Non una parola di più!'],
    49: ['Non parlarmi mai di altri demonspawn. Mai.'],
    53: ['Li detesto. Ci detestiamo tutti a vicenda. È quello che abbiamo in comune.'],
    54: ['Che vada a spasso o stia dietro un muro, il suo nome non voglio sentirlo. E nemmeno altri.'],
    52: ['So dove hai letto di quella creatura. Era il libro di mia madre.'],
    55: ["L'hai letto tutto?"],
    48: ['Non era difficile. Succede a tutti noi.'],
    41: ["E com'è riconoscente."],

    // Keep away from portals
    34: ['Impiccati? Tentacoli? Se li vedi su un portale, giù le mani.'],
    35: ['Vuol dire che qualcuno ha grattato via i segni veri. Chi passa di lì non arriva da nessuna parte.'],
    33: ['A un portale non importa chi sei. Gli importa solo che cosa c\'è scritto sopra.'],
    37: ['E non fidarti di un segno trovato chissà dove. Quasi tutti aprono sul fuoco.'],
    36: ['Quello che mi nascondi può solo farti del male. Ti conosco. Combinerai qualche sciocchezza.'],
    22: ['La mia voce è mia! Sono i tuoi sogni, che sono guasti!'],
    23: ['Se fai la brava, un giorno forse mi farò vedere.'],
    15: ['Ma certo. Fiorellini, suppongo.'],
    8: ['Come comanda la signora. Io non ci sono.'],
    9: ['Bene. Vorrei dirti due parole.'],
    10: ['Su, su. Era un sogno, ed è finito. Quando te la senti, vorrei dirti due parole.'],
  },

  pc: {
    // Waking up
    0: 'Scusa, Fisher. Devo scrivere una cosa.',
    1: 'Lasciami stare. Ho da fare.',
    2: 'Sto bene. Ho solo dormito su una radice.',
    3: 'Male. Ho paura.',
    4: 'Un momento, per favore. Devo solo scrivere una cosa.',
    5: 'Su che cosa? <em>[Era solo un sogno. Lo lascio andare.]</em>',

    // Keep away from portals
    6: 'Va bene. Su che cosa? <em>[Era solo un sogno.]</em>',

    // Waking up
    7: 'Sì. Potrebbe tornare utile.',

    // Raze
    8: 'Zitto. Non adesso.',
    9: 'Mi piace disegnare, tutto qui.',
    10: 'Non sono disegnini.',

    // In the notebook
    11: 'Ma se me li hai mostrati tu.',
    12: 'Che faccio, te lo riapro, così sbirci?',
    13: '<em>[Descrivergli i segni.]</em>',
    14: 'Era un sogno. Impiccati, tentacoli. Tutto qui.',

    // Raze
    15: 'Sì. Mi <strong>dispiacerebbe</strong>.',

    // What the signs looked like
    16: 'Eri un bambino piccolo. Avevi paura.',

    // Raze
    17: 'Eri un bambino. Allora questa voce è finta.',

    // What the signs looked like
    18: 'E che ne so? Da sveglia non ti ho mai visto.',
    19: 'No. I miei sogni sono miei.',
    20: 'Forse ne ho dimenticata metà.',
    21: 'Sei sicuro? Sembrava così vero.',
    22: 'Nel sogno hai detto che tua madre è morta per quei segni!',
    23: 'Grazie. Sei gentile a preoccuparti.',
    24: 'Sì, sì.',
    25: 'Raze... qualcuno ti ha mai torturato?',
    26: '<em>[Non chiedergli altro.]</em>',
    27: 'Continuo a sognarti in catene.',
    28: "Me l'hai detto tu.",
    29: 'Ho letto di streghe che torturavano un demonspawn.',
    30: 'C\'era un bambino in un libro, Dorius. Non riesco a dimenticarlo.',
    31: 'Ho tirato a indovinare.',
    32: 'Perché no?',

    // Growing up
    33: 'Va bene. Non lo farò.',
    34: 'Ehi. Non si urla nelle teste altrui.',
    35: 'Sì. Ogni pagina.',
    36: 'No, purtroppo. Ce l\'hai tu, adesso?',
    37: 'No. Mi faceva paura.',
    38: 'Non permetterò a nessuno di farti una cosa simile.',

    // What the signs looked like
    39: 'Ma lì dove sei, dagli umani sei al sicuro?',

    // Growing up
    40: "Bruciato? Con tutto quello che c'era scritto!",
    41: 'Posso tormentarti anche senza libro, bestiaccia.',
    42: 'Ci penso. Preferirei di no.',

    // Was he ever tortured?
    43: 'Ti è successo qualcosa da piccolo?',

    // What it is to be one of them
    44: 'E adesso sei libero? È finita?',

    // Was he ever tortured?
    45: 'Io non lo restituirei. Sarei morta.',

    // What it is to be one of them
    46: "Io non l'ho mai chiesto.",
    47: 'Orchid mi voleva lì per questo. Ed è andato tutto storto.',
    48: "Come fai a sapere com'è per gli altri?",
    49: 'Per oggi ti ho ascoltato abbastanza.',
    50: "E all'Inferno chi ti dà la caccia?",
    51: 'La gente ha paura di voi. Ma ai demoni, che gliene viene?',
    52: 'Io sarei scappata.',
    53: 'E la notte che è morta Orchid? Come hai fatto a scappare?',
    54: 'Come hai imparato ad arrivarci?',
    55: 'E dove sei finito?',
    56: 'Ti hanno preso?',
    57: '<em>[Aspettare.]</em>',
    58: 'E poi hai imparato a leggere da solo.',
    59: 'Sono contenta che tu abbia trovato il modo.',
    60: 'Mi dispiace di non esserci stata.',
    61: 'Per ora ne ho abbastanza della tua voce.',
    62: "Non lo so. L'ha fatto qualcuno?",
    63: 'Hai fatto tutto questo mentre ero in cella?',
  },

} satisfies Translation<typeof c3_020>;
