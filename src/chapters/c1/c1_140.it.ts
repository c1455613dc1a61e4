/*
 * Supplies the Italian sentences of the bathroom scene as plain data, looked up by the ids of
 * c1_140. That conversation decides when a sentence appears, under which picture and after which
 * test; no branch or state is kept here. The id is therefore the thing to protect: a sentence
 * moved to another number would turn up at the wrong moment, and the types cannot notice, since
 * one Italian string looks like another to them. The imported type of c1_140 serves the check that
 * closes the object and leaves no trace at run time.
 */
import type { Translation } from '../words';
import type { c1_140 } from './c1_140';

/**
 * The choices under pc have to agree with what c1_140 does when they are picked: 4 leaves the
 * bottle behind, while 5 and 6 set HasPoison to 1, which is why 6 puts it back in the belt. Entry
 * 37 refers to the thought just chosen, and choices 0 to 3 all reach it through 36, so it must
 * suit four different thoughts and names none of them. The narrator is a girl, so her participles
 * are feminine, as in "pulita" and "guardata". The em tags belong to the strings. In single-quoted
 * strings an Italian apostrophe needs its backslash, or the string ends there.
 */
export default {
  npc: {
    // The room
    0: ['Rose lo chiamava il bagno. Era una stanza di catene e ganci.'],
    2: ['Le altre celle erano tutte vuote. Una aveva perfino un letto.'],
    3: ['Un corridoio portava a un cancello di ferro. Da sotto passava una striscia di luce del giorno.'],
    4: ['Qualcuno mi aveva riempito una vasca. Era lunga e stretta, e aveva sei maniglie.'],
    6: ["Sulla mensola c'era un libro. Lo volli subito, ma Rose guardava, così ammirai la mensola."],
    7: ['L\'unico paio di ceppi appeso al muro sarebbe andato bene a un bambino.'],
    8: ["C'era l'armatura, e sotto c'erano dei vestiti puliti. Non sapevo che si potesse amare una camicia."],
    9: ['Da due catene pendeva una trave piena di spuntoni. Da Orchid ci avrei messo a seccare le erbe.'],
    12: ['Le punte erano lucide, mai usate. Girai al largo lo stesso, rasente al muro.'],
    11: ['Nel mezzo il pavimento scendeva verso uno scolo. Qualcuno aveva pensato a tutto.'],

    // The mirror
    5: ['Lo specchio rotto nell\'angolo mi mostrava il muro alle mie spalle, con i ganci e le tenaglie.'],
    19: ["Feci un passo di lato e cercai il demone. C'era solo una ragazza."],
    18: ['...'],
    17: ['Le mie dita conoscevano la cicatrice da mesi. Non mi avevano detto che era nera.'],
    16: ['Faceva tutto il giro, come la crepa della tazza buona, quella aggiustata una volta sola.'],
    15: ["Un colletto l'avrebbe coperta. Provai con le mani. Ci vollero tutte e due."],
    13: ['...'],
    14: ['...'],

    // The bath
    10: ['Su, nella vasca, gioia! Prima era una bara, ma tiene l\'acqua. E tu, ecco... il tuo odore arriva prima di te.'],
    23: ['L\'armatura è per dopo. Era mia, e mi ha portato tanta di quella fortuna! Tranne una volta.'],
    22: ['Aspetto fuori! L\'uscita è una sola, ci troveremo per forza.'],
    20: ['Se ne andò per il corridoio, verso la luce del giorno, e io mi spogliai per la bara.'],
    21: ['Aspettai di non sentire più i suoi passi, e mi spogliai per la bara.'],
    24: ['L\'acqua era fredda. Dissi ad alta voce che era meravigliosa.'],
    26: ['Sott\'acqua mi tornò in bocca il miele. Un po\' di demone, aveva detto Rose. E Orchid mi aveva guardata mangiare.'],
    25: ['<em>Kestrune</em>, mi aveva gridato il bambino. Aveva ragione. Riemersi pulita, ma ero di quelle a cui inchiodano la porta.'],
    36: ['...'],

    // The armour
    37: ['Me lo ripetei finché non ci credetti. Le mani erano di nuovo blu, stavolta di freddo. Poi presi l\'armatura.'],
    35: ['Cuoio vecchio e buono, che pesava meno del vestito di mia madre.'],
    34: ['Era tagliata per una che corre, e rattoppata una volta, tra le scapole.'],
    33: ["Sotto la cintura c'era infilato qualcosa."],
    32: ['Ne cadde una boccetta, e rimbalzò sulla pietra. Non si era rotta. La raccolsi.'],
    31: ['Non aveva etichetta. In bottega da Orchid ce l\'aveva perfino il sale.'],
    30: ['Tolsi il tappo. Non aveva odore. Orchid ne teneva una così sotto chiave: veleno.'],
    27: ['Mi vennero in mente due o tre persone che forse avevano sete.'],
    28: ['A Rose dispiaceva tanto per le scale. E intanto, per tutto il tempo, aveva questa.'],
    29: ['Il veleno era limpido come l\'acqua. Mi accorsi che stavo attenta a non versarne una goccia.'],

    // The book
    38: ['Ma in quella stanza c\'era qualcosa di meglio del veleno.'],
    39: ['Il libro era ancora sulla sua mensola. Rose non era più lì a guardare.'],
    42: ['Era vecchio, e dalla copertina una testa di demone mi guardava in faccia.'],
    40: ["Su una mensola polverosa c'era un libro con una testa di demone in copertina."],
    43: ['...'],
    41: ['Lo aprii. Dentro non c\'era niente, pagina dopo pagina.'],
    47: ['Carta pulita! Cominciai a mente una lettera per mia madre: «Non spaventarti». Più in là non andai.'],
    46: ['Lo rubai per scriverci le mie domande. Chi ha ucciso Orchid? Chi ha suo figlio? Di chi sono le altre due vite?'],
    45: ['L\'amuleto era rimasto freddo per mesi. Adesso era caldo. Qualcuno ti ritroverà, aveva detto Orchid. Non aveva detto chi.'],
    44: ['...'],
    49: ['La ragazza nello specchio tratteneva il fiato. Sotto la riga nera il gioiello continuava a respirare.'],
    50: ['Con una mano Rose mi apriva il cancello, e sorrideva. L\'altra la teneva dietro la schiena.'],
    48: ['...'],
  },
  pc: {
    0: '<em>[Presto a casa. Mamma dirà che sono magra.]</em>',
    1: '<em>[Proverò che sono innocente. E poi a casa.]</em>',
    2: '<em>[Quella vita è finita. La prossima la scelgo io.]</em>',
    3: '<em>[Una volta libera, la pagheranno. Tutti.]</em>',
    4: '<em>[Lo lascio qui. Direbbero che sono stata io.]</em>',
    5: '<em>[Me lo tengo. Posso decidere dopo.]</em>',
    6: '<em>[C\'è chi se lo merita. Lo rimetto nella cintura.]</em>',
    7: "<em>[Guardarmi un'ultima volta allo specchio.]</em>",
    8: '<em>[Uscire. Chiunque sia, ora sa dove sono.]</em>',
  },
} satisfies Translation<typeof c1_140>;
