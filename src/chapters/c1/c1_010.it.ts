/*
 * Supplies the Italian text for the scene c1_010, told by Bright in the first person. Each string
 * replaces the English one under the same number in c1_010.ts, which keeps the order, the
 * conditions and the effects of the choices. Text can therefore be reworded freely here, but a
 * line moved to another number would appear with the wrong picture, voice or speaker. The wording
 * isn't literal: in npc 44 she pays for the bread, where the English has nobles in to supper.
 */
import type { Translation } from '../words';
import type { c1_010 } from './c1_010';

/**
 * Some lines are reached by more than one path and must fit each of them. npc 40 follows pc 4, 5
 * and 6 directly, but comes after Mother's npc 39 when pc 3 was chosen, so it can't refer back to
 * her remark. npc 39 answers only the question in pc 3, and the two should be reworded together.
 * npc 25 and 27 both end with the knock because either one leads to 26; only 25, after a spoken
 * reply, has the cough. The letter (28, 40, 43) addresses Bright formally with voi, while Mother
 * says tu.
 */
export default {
  npc: {
    // The dream
    1: ['...'],
    11: ['Tre vite dipendevano da me. Erano in mani sicure, dicevano tutti.'],
    10: ['Ho diciott\'anni, sto in una cella, e mia madre mi crede morta. Dalla prima notte sogno una donna che piange.'],
    9: ['Piange a un passo da me, e non le vedo mai il viso. Se allungo la mano, piange da un\'altra parte.'],
    8: ['Una di quelle tre vite era la mia. Lei non lo dice mai, ma io lo so, come si riconosce un passo per le scale.'],
    7: ['Mi sveglio e so una ninna nanna, fino all\'ultima parola. Mia madre non me l\'ha mai cantata.'],
    6: ['Ogni notte le chiedo di chi sono le altre due vite. Lei smette di piangere, prende fiato, e io mi sveglio.'],
    5: ['...'],
    4: ['Nella mia cella c\'è posto per due pensieri. Uno è la donna che piange. L\'altro è la lettera che mi ha portata qui.'],
    3: ['...'],

    // The house
    2: ['La lettera arrivò all\'inizio dell\'estate, nei vicoli di Feline. Mio padre era senza lavoro, noi quasi senza cena.'],
    13: ['Ci restavano la casa, due letti e la tazza buona, quella aggiustata una volta sola.'],
    14: ['In un letto dormivano i miei, nell\'altro io. Le lenzuola erano più toppe che tela, ma pulite.'],
    15: ["Nel primo vasetto c'era un resto d'orzo. L'ultimo era pieno fino all'orlo, di sale."],
    16: ['Mangiare era ormai una festa, e per le feste mia madre tirava fuori la tazza buona.'],
    20: ["Quella mattina c'era acqua calda. Mio padre, prima di uscire, bevve, disse «buona» e la passò."],
    17: ['Al gancio era appeso il cappotto con cui mio padre era andato al lavoro per trent\'anni.'],
    21: ["Lui era dagli amici, in fondo al vicolo. Poveri anche loro, però da loro a cena si mangiava."],
    18: ['Il tetto faceva acqua. Quando pioveva accostavamo i letti e dormivamo in tre, nell\'angolo asciutto.'],

    // Mother
    19: ['Mia madre entrò tossendo e si tenne alla porta finché non le passò.'],
    24: ['Da mangiare ce n\'è per altri due giorni. Per uno, se viene qualcuno.'],
    23: ['Perciò vado a pulire. Tre case al giorno, quattro soldi l\'una, e la spazzola ce la metto io!'],
    22: ['A strofinare pavimenti, alla mia età! Ma tu mangi, e non se ne parla più.'],
    25: ['Voleva aggiungere qualcosa, ma le uscì solo la tosse. Poi bussarono.'],
    27: ['Aspettava che dicessi qualcosa. Poi bussarono.'],
    26: ['Mia madre andò alla porta, si asciugò le mani nel grembiule e tornò con una lettera.'],
    38: ['L\'ha portata un ragazzino, è per te! Stava lì con la mano tesa, e io non avevo niente da metterci!'],

    // The letter
    37: ['Era la prima lettera della mia vita, e la prima volta che vedevo il mio nome scritto a inchiostro.'],
    36: ['La carta era più spessa delle mie suole.'],
    35: ["Cominciai dal fondo, come faceva mio padre con i conti. C'era scritto: Orchid."],
    34: ['...'],
    33: ['Orchid era la nostra guaritrice, ed era una strega. La gente faceva giorni di viaggio per sedersi nella sua bottega.'],
    32: ['Mezzo Sud le doveva la vita. L\'altra metà dava il suo nome alle figlie.'],
    31: ['Il suo sciroppo costava pochi soldi, ma a Feline tossivano tutti. Così lei era finita ad abitare tra i nobili.'],
    30: ['...'],
    29: ['...'],
    28: ['Cara Bright, mi dicono che cercate lavoro. Forse è il lavoro che cerca voi.'],
    39: ['Orchid ha ascoltato il cuore a tutta Feline! Credevi che il tuo le fosse sfuggito?'],
    40: ['Mi serve un\'aiutante in bottega. Una che resti, quando le cose si fanno difficili.'],
    43: ['Venite a casa mia domani a mezzogiorno. Non sarete la sola, ma non fatevi scoraggiare.'],
    42: ['Ti ha scelta Orchid in persona! Gli dèi ci vogliono bene! Non piango mica. Sono le cipolle.'],
    41: ['Cipolle non ne avevamo. Un posto da Orchid voleva dire cipolle, e vicini che salutavano per primi.'],

    // The night before
    44: ['Prima di sera, nella mia testa, lavoravo da Orchid da un anno. Non tossiva più nessuno, e il pane lo pagavo io.'],
    45: ['Restai sveglia a chiedermi quante lettere avesse portato, quel ragazzino.'],
    46: ["Il primo gallo mi trovò ancora sveglia. Mia madre mi aveva tinto di blu il suo vestito da sposa, ed era quasi asciutto."],
  },
  pc: {
    0: 'Con quella tosse? No. Il lavoro lo cerco io.',
    1: 'In ginocchio, in casa d\'altri? Che vergogna.',
    2: '<em>[Non mi esce una parola.]</em>',
    3: 'E chi gliel\'ha detto, che cerco lavoro?',
    4: 'Sembra una minaccia.',
    5: 'Il lavoro cerca me? E io che mi nascondevo.',
    6: '...',
    7: '<em>[Imparerei a curare la gente. Prima la mamma.]</em>',
    8: '<em>[Si mangerebbe. Non chiedo altro.]</em>',
    9: '<em>[Soldi miei. Non ne ho mai avuti.]</em>',
    10: '<em>[Tutto il giorno tra i nobili. Via da qui.]</em>',
    11: '<em>[Pregare tutti e tre gli dèi, non si sa mai.]</em>',
    12: '<em>[Domani si mangia fino a star male.]</em>',
    13: '<em>[Ci sarà la fila. Meglio arrivare per prima.]</em>',
    14: '<em>[Agli altri può sempre capitare una disgrazia.]</em>',
  },
} satisfies Translation<typeof c1_010>;
