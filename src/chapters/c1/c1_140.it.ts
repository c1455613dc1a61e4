import type { Translation } from '../words';
import type { c1_140 } from './c1_140';

export default {
  npc: {
    // The room
    0: ["Per strada Rose mi raccontò l'estate. Me n'ero persa una bellissima."],
    2: ["C'erano altre celle, tutte vuote, e in una c'era un letto."],
    3: ["In fondo a un corridoio c'era un cancello di ferro, e sotto il cancello una striscia di luce del giorno."],
    4: ["La vasca una volta era una bara. Ci arrivavo un po' in ritardo."],
    6: ["Sulla mensola c'era un libro. Lo volli subito, ma Rose guardava, così ammirai la mensola."],
    7: ["Catene, ceppi, anelli nel muro. Chi aveva arredato la stanza aveva avuto un'idea sola."],
    8: ["C'era l'armatura, e sotto c'erano dei vestiti puliti. Non sapevo che si potesse amare una camicia."],
    9: ["C'erano degli spuntoni, e dietro gli spuntoni altri spuntoni."],
    12: ["Non erano in uso. Restai un po' in ascolto, per sicurezza."],
    11: ['Nel mezzo il pavimento scendeva verso uno scolo, e lì smisi di tirare a indovinare.'],

    // The mirror
    5: ["Nell'angolo c'era uno specchio rotto, pieno di ganci e di tenaglie."],
    19: ["Feci un passo di lato e cercai il demone. C'era solo una ragazza."],
    18: ['...'],
    17: ['Le mie dita conoscevano la cicatrice da mesi. Non mi avevano detto che era nera.'],
    16: ['Faceva tutto il giro, come la crepa della nostra tazza buona. Io ero stata aggiustata una volta sola.'],
    15: ["Un colletto l'avrebbe coperta. Provai con le mani. Ci vollero tutte e due."],
    13: ['...'],
    14: ['...'],

    // The bath
    10: ['Su, dentro! Sei un amore di ragazza, ma puzzi.'],
    23: ["L'armatura è per dopo. Era mia. Mi ha sempre portato fortuna."],
    22: ["Aspetto fuori. L'uscita è una sola, ci troveremo per forza."],
    20: ['Se ne andò per il corridoio, verso la luce del giorno, e io mi spogliai per la bara.'],
    21: ['Se ne andò canticchiando, e io mi spogliai per la bara.'],
    24: ["L'acqua era fredda. Era meravigliosa. Lo dissi ad alta voce, e nessuno sputò."],
    26: ['Misi la testa sotto. Finché mi bastò il fiato, andava tutto bene.'],
    25: ['Mi avevano tagliato la testa per niente. Adesso restava una porta, ed era aperta.'],
    36: ['...'],

    // The armour
    37: ["Restai dentro finché non ebbi le mani blu. Poi me le asciugai e presi l'armatura."],
    35: ['Era cuoio vecchio e buono, e pesava meno del vestito di mia madre.'],
    34: ['Era tagliata per una svelta, e rattoppata una volta, tra le scapole.'],
    33: ["Sotto la cintura c'era infilato qualcosa."],
    32: ['Ne cadde una boccetta. Era di quelle che non si rompevano.'],
    31: ['Lo sciroppo per la tosse non si cuciva nelle cinture.'],
    30: ['Tolsi il tappo. Le medicine di Orchid sapevano tutte di qualcosa. Questa no.'],
    27: ['Ecco come se li faceva Rose, gli amici. Conoscevo un paio di persone a cui offrire da bere.'],
    28: ['A Rose dispiaceva tanto per le scale. E intanto girava con questa.'],
    29: ["Era veleno, limpido come l'acqua, e stava bene con qualsiasi piatto."],

    // The book
    38: ['Poi vidi qualcosa di meglio.'],
    39: ['Il libro era ancora sulla sua mensola, e Rose non lo guardava più.'],
    42: ['Era vecchio, e dalla copertina una testa di demone mi guardava in faccia.'],
    40: ["Su una mensola polverosa c'era un libro con una testa di demone in copertina."],
    43: ['...'],
    41: ["Lo aprii, e dentro non c'era niente, pagina dopo pagina."],
    47: ['Carta pulita! In cella scrivevo sul muro, con un dito.'],
    46: ["Mi mancava solo una penna. L'inizio lo sapevo: avevano trovato Orchid, e nessun bambino."],
    45: ['Presi il libro. Non sarebbe mancato a nessuno, come il bambino.'],
    44: ['...'],
    49: ["Senza lo sporco, la ragazza nello specchio era bianca come una candela. Non l'avrei mandata neanche a prendere il pane."],
    50: ["Uscii. Rose mi teneva aperto il cancello con una mano. L'altra non la vedevo."],
    48: ['...'],
  },
  pc: {
    0: '<em>[Presto riavrò la mia vita di prima.]</em>',
    1: '<em>[Proverò che sono innocente. E poi a casa.]</em>',
    2: '<em>[Quella vita è finita. Ora farò di meglio.]</em>',
    3: '<em>[Una volta libera, la pagheranno. Tutti.]</em>',
    4: '<em>[Ci perderei la testa. Di nuovo. No.]</em>',
    5: '<em>[Me lo tengo. Posso decidere dopo.]</em>',
    6: "<em>[Che pensiero gentile! Ce n'è ancora?]</em>",
    7: "<em>[Guardarmi un'ultima volta allo specchio.]</em>",
    8: "<em>[Uscire. Fuori c'è Rose, e c'è il cielo.]</em>",
  },
} satisfies Translation<typeof c1_140>;
