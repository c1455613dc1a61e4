/*
 * Holds the Italian wording of the worg scene, keyed by the same numbers as the script in
 * c3_030.ts. The script decides which number comes next, so a text moved to another number would
 * turn up at another moment, under another speaker and picture. Nothing here runs beyond building
 * one object, and the imports are erased when compiled. The closing satisfies check compares that
 * object with the script's type, yet leaves its own type as written.
 */
import type { Translation } from '../words';
import type { c3_030 } from './c3_030';

/**
 * Some texts are reached by more than one way and have to make sense after each. Text 14 follows
 * 13 if she shoots, 15 if she stands back, and answer 4 directly if she runs into the forest, so
 * Non servì a niente must suit all three. Text 1 does not name the frogs, because answer 0 asks
 * whether they are frogs and text 4 replies. Strings with an apostrophe are mostly in double
 * quotes; in single quotes, as in 2 and 35, it needs a backslash.
 */
export default {
  npc: {
    // Noises
    0: ["Più andavamo avanti, più c'era chiasso. Cose che ronzavano, che cantavano, che cadevano in acqua."],
    1: ['Poi qualcosa cominciò a cigolare, da tutte le parti, come cento porte.'],
    4: ["Rane normali, credo, perché lì comincia la palude, se non sbaglio, o magari un po' più in là."],
    5: ["Di qui ci sono passato decine di volte. Non c'è niente da temere, a parte le rane."],
    3: ['E lei delle rane ha paura, povera gattina.'],

    // The worgs
    2: ['Di colpo smise tutto. Sul sentiero c\'era un worg.'],
    12: ['Fermi.'],
    11: ['Un worg! Uccidetelo! Prima che mangi Tunes!'],
    10: ['Dalla macchia ne uscirono altri due.'],
    9: ['Tunes tirò, e tutti e tre si lanciarono su di noi.'],
    8: ['...'],
    7: ["Jasper corse incontro ai worg dietro lo scudo. Tunes indietreggiava e tirava. Alle mie spalle sentii l'arco di Fisher."],
    6: ['Brash arrivò per ultimo. Menò la spada una volta, e al worg più vicino restarono tre zampe.'],
    13: ["Ne colpii uno, e la freccia gli restò nel fianco, e lui non rallentò."],
    14: ['Non servì a niente. Dagli alberi ne uscivano altri, e adesso li avevamo da tutte le parti.'],

    // Run
    17: ['Merda! Correte! Tutti!'],
    39: ['Scaraventò da parte un worg. Si aprì un varco, largo più o meno quanto un uomo.'],
    38: ['Il primo a passare fu Brash. Jasper e Tunes gli corsero dietro. «Corri!» mi gridò Fisher. «Corri!»'],
    37: ['Corsi.'],
    36: ['Sentivo i worg respirare, e io di fiato non ne avevo più, e il loro era sempre più vicino.'],
    35: ['Degli artigli mi scesero lungo la schiena. La toppa nell\'armatura di Rose tenne.'],
    34: ['Più forte.'],
    33: ['Due macchie restarono indietro: Tunes, Jasper. Fisher doveva essere ancora più lontano.'],
    32: ["Ero accanto a Brash. Davanti c'era un ponte."],
    31: ['Girai la testa, per chiedergli la strada. Era dietro di me. Erano tutti dietro di me.'],
    30: ['...'],
    29: ['...'],
    28: ['Ben oltre il ponte mi voltai. Gli uomini ci arrivavano solo allora.'],
    27: ['Tunes aveva ancora un piede sul ponte, quando Brash tagliò le corde. I worg caddero, e con loro la strada di casa.'],
    26: ['Poi arrivò il dolore. Mi faceva male dappertutto, ed ero carponi.'],
    25: ['La terra girava. Le loro voci mi arrivavano da molto lontano.'],
    24: ["Grazie, signore, appena in tempo, be', per quasi tutti."],
    23: ['Tunes era ancora sul ponte. Tunes si chiede se il cavaliere volesse tagliare anche lui.'],
    22: ["Brash non badò né all'uno né all'altro."],
    21: ['Sai correre, Fisher, per un vecchio, cioè, per chiunque, senza offesa.'],
    20: ['La ragazza. Qualcuno ha visto la ragazza?'],
    19: ['...'],
    16: ['Li aveva visti anche il cavaliere.'],
    15: ['Gli uomini colpivano e colpivano. I worg sanguinavano e non si fermavano.'],
  },

  pc: {
    // Noises
    0: 'Sono rane? E quanto sono grosse?',
    1: '<em>[Non dire niente.]</em>',
    2: '<em>[Tirare.]</em>',
    3: '<em>[Restare indietro.]</em>',

    // The worgs
    4: '<em>[Correre nella foresta. Lontano da tutti.]</em>',

    // Noises
    5: 'Ce ne sono altri! Dietro di noi!',

    // The worgs
    6: '<em>[Non dire niente. Via, lontano da tutti.]</em>',
  },

} satisfies Translation<typeof c3_030>;
