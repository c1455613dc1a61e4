/*
 * Holds the Italian text of conversation c2_010, split into what is narrated or said to the player
 * (npc) and what the player can answer (pc). Nothing here decides what comes next; c2_010.ts does,
 * and it finds its counterpart here by number. Picking pc 9, for example, leads through npc 18,
 * 19, 17 and 16 to 13, where the fight rejoins the other paths. The two maps number separately, so
 * npc 9 is Rose's apology while pc 9 is the attack on her. Moving an entry within its map changes
 * nothing, but giving it another number puts its words in another scene.
 */
import type { Translation } from '../words';
import type { c2_010 } from './c2_010';

/**
 * Npc values are lists of strings and pc values are bare strings, and the satisfies check at the
 * end compares that shape with the conversation's type while keeping the object's own exact type.
 * Italian elision makes quoting matter: in a single-quoted string an apostrophe needs a backslash,
 * as in npc 4, while double quotes take it as it is, as in npc 5. Npc 42 is reached from npc 41
 * and 43 and from pc 28 and 29, the last a silent "...", so it must not open as an answer to one
 * particular remark. Keep the em tags in pc 2 and 9 paired.
 */
export default {
  npc: {
    // The title card
    1: ['...'],

    // Daylight
    3: ['Fuori dal cancello la luce del giorno mi arrivò in faccia. Ci entrai a occhi chiusi.'],
    5: ["Quando tornai a vedere c'erano degli alberi, e dietro gli alberi nessun muro. Mi sorpresi a cercarlo."],
    4: ['Non sono un amore, queste vostre foreste? Tutta quest\'aria, e nessuno l\'ha ancora respirata!'],

    // The knife
    6: ['Rose mi sorrise, mi prese per il polso e mi piantò un coltello nel braccio.'],
    10: ['Era entrato fino al manico. Quando lo tirò fuori, il sangue gli venne dietro.'],
    11: ["Premetti l'altra mano sul buco e dentro sentii battere il cuore."],
    9: ['Scusa.'],
    8: ['Sorrideva ancora. Pulì la lama su una foglia e la rimise nel fodero, tra le spalle.'],
    7: ['Dovevo vederlo, gioia. Mi avevano detto quanto guarisci in fretta, ma io se non vedo non credo.'],

    // It closes
    12: ['Ma non si può, gioia. Potrei provare tutta la mattina. È questo il bello di te.'],
    13: ["Fa' vedere! Presto, se no ce lo perdiamo!"],
    22: ['Si avvicinò e mi tolse le dita dalla ferita, una per una.'],
    21: ['Oh, guarda come fa! Ma guarda! E senza neanche una benda!'],
    20: ["Non sanguinava più. Dove c'era stato il buco c'era una riga rosa, e mentre la guardavo sbiadì."],

    // A present
    23: ['Oh, poi niente, non volevo mica ucciderti. Dovevo essere sicura che fossi tu. Potevano darmi una rossa qualsiasi.'],
    24: ['Tieni, il coltello è tuo. Per la strada. Ormai vi conoscete.'],
    28: ['Ma te ne serve uno. Dove andiamo ci sono le belve, e non puoi mica star lì a guarirgli in faccia.'],

    // Why they need her
    29: ['E adesso dobbiamo proprio andare, gioia. In quel campo muore gente ogni giorno, e noi qui a chiacchierare.'],
    32: ['Oh, non ti ci mettere anche tu. Non si parla d\'altro. I feriti, le razioni, i feriti.'],
    33: ["E tutto per dei lupi, gioia! Io sono stata in guerra con le persone, e c'era la musica, e dopo certe cene!"],

    // The Council
    31: ['E conoscerai due miei amici, del Consiglio di Scarcewall. Cavalieri! Non sei contenta?'],
    36: ['Sono quelli di cui Lord Mace si fida. Siamo così pochi che stiamo tutti a un tavolo.'],
    37: ['E ci difendiamo sempre a vicenda. Quindi porta rispetto. Loro ci fanno caso.'],

    // Gossip
    39: ['E il comandante lo conosci già. È Mark! Tutto il campo dice che eravate fidanzati. È vero?'],
    41: ['Solo con le reclute, poverino. Ha tanti di quei funerali, e così si distrae.'],
    42: ['L\'ho conosciuto, sai. Ha un bellissimo cavallo.'],
    46: ['Ma senti come spettegolo, e laggiù hanno una guerra, e tu non hai ancora visto le tende, su, vieni, gioia!'],
    45: ['...'],
    43: ['Davanti al Consiglio non dirlo mai. Metà di loro si è sposata per i soldi, e non lo può sentire.'],
    40: ['Sir Jarlan e Sir Brash. Uno è piccolo e uno è enorme, e li sentirai prima di vederli.'],
    38: ['Oh, che tesoro. Spero proprio di esserci, quando lo farai.'],
    34: ['I worg ti mordono, e tu ti rialzi. Al mio signore è venuto in mente a colazione, e fino a sera era così contento!'],
    35: ['Su, su. Qualcuno è davvero simpatico. Uno o due.'],
    30: ['Sei tu che dovresti aver paura di me. Ho vinto due volte la Coppa dei Cavalieri, e non ero nemmeno cavaliere.'],
    25: ['Ma no, una volta basta. E poi, povera camicia!'],
    26: ['Dovevo solo essere sicura che fossi tu. Potevano darmi una ragazza qualsiasi coi capelli rossi.'],
    27: ['Mica sei tu, fa tutto il braccio. Ce ne sono altri come te, ma non si lasciano mai guardare così da vicino.'],
    14: ['Come si chiude, gioia! Dicono che per te un buco così non sia peggio di una scheggia.'],
    15: ['Ma lo sono, gioia. A chi resta il segno non lo farei mai.'],
    18: ["Tirai un pugno, e un altro, e un altro, e ogni volta il suo braccio era già lì."],
    19: ['Il coltello non lo toccò nemmeno. Con una mano parava, con l\'altra si teneva su il mantello.'],
    17: ['Adesso smettila, gioia. Così si riapre, e ci tocca aspettare tutto da capo.'],
    16: ['Indietreggiai fin dove non arrivava più e mi strinsi il braccio al petto.'],
    2: ['...'],
  },

  pc: {
    // Daylight
    0: 'Sono belle. A casa tua non ce ne sono?',
    1: 'Perché, le vostre le avete bruciate?',
    2: '<em>[Fare un respiro profondo.]</em>',

    // The title card
    3: 'Aaah!',

    // Daylight
    4: 'Maledizione! Ma sei pazza?',
    5: 'Ho solo chiesto delle vostre foreste!',

    // The knife
    6: 'Volevi uccidermi!',
    7: "Vedere cosa? Che c'è da vedere?",
    8: 'E io che ti credevo gentile.',
    9: '<em>[Saltarle addosso a mani nude.]</em>',

    // It closes
    10: 'Prima la testa, adesso il braccio. Poi cosa?',

    // The knife
    11: 'Non farlo mai più.',

    // It closes
    12: 'Ma... come ci riesco?',
    13: 'Preferirei non toccarlo.',

    // A present
    14: 'Sì. Ci hanno presentati.',
    15: 'Grazie. Credo.',
    16: 'Non hai paura che lo usi su di te?',

    // Why they need her
    17: 'Muoiono, e tu ne parli così?',
    18: 'E come dovrei impedirlo, io?',
    19: 'Ma che volete tutti da me?',

    // It closes
    20: 'Potrei aiutarli a morire più in fretta.',
    21: "Che cos'è il Consiglio di Scarcewall?",
    22: 'Mi va bene chiunque. Per mesi ho visto solo il carceriere.',

    // The Council
    23: 'Quali amici?',

    // A present
    24: 'No. Di amiche così me ne basta una.',

    // The Council
    25: 'Li tratto come mi pare.',

    // Gossip
    26: 'Mark comanda quel campo? E si vanta di me?',
    27: 'Aveva un avvenire. Per questo gli ho detto di sì.',
    28: 'Fidanzati? Mi accompagnava a casa, tutto qui.',

    // A present
    29: '...',
  },

} satisfies Translation<typeof c2_010>;
