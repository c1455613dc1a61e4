/*
 * Holds the Italian wording of the roadside conversation between the knight and the woman he
 * injured, as a constant object with no logic of its own. His speech and her narration sit in npc
 * as arrays, her possible replies in pc as bare strings, and each text is found by its number. The
 * satisfies clause has the compiler compare the object with Translation<typeof c2_070> while the
 * export keeps its own inferred type. A structural slip therefore shows up at compile time, but a
 * sentence placed under the wrong number still compiles, since one string is as good as another to
 * the type checker.
 */
import type { Translation } from '../words';
import type { c2_070 } from './c2_070';

/**
 * Not every npc entry is speech: 12, 42, 53 and 56 are narrated by the woman, in the passato
 * remoto ('Abbassò', 'Posò'), while he recounts his own past deeds in the passato prossimo ('Mi ha
 * colpito'). Her feminine forms, as in 'ne fui sicura', must survive rewording. In pc, 0 and 50
 * pair 'signore' with voi forms, whereas 3, 28 and 47 are blunt and 3 and 47 use tu. Replies lean
 * on her exact words: npc 50 opens 'Ah, è finita?' because pc 53 ends 'È finita.', and npc 57
 * throws back the 'sincero' of pc 50, so change such pairs together.
 */
export default {
  npc: {
    // A look
    0: ['...'],
    1: ["Ci si ferma finché non ho mangiato. Che hai da fissare? La faccia, o il pane?"],

    // Ask away
    7: ['Chiedi, gattina. Tieni, mastica mentre parlo.'],
    38: ['Lo chiedi a me? Lo conoscevi meglio tu. Era un codardo, e non poteva impedirmelo.'],
    39: ['Aveva la mano sulla spada. Io <strong>speravo</strong> che la tirasse fuori. Adesso non lo farà più.'],
    37: ["Tu l'hai fatto con la zuppa. È così che ammazzano le donne. Ha funzionato, va bene. Ma il pane lo taglio io."],
    41: ["Se l'è cercata, quel cosino."],

    // Her protectors
    42: ['Mi guardò il fianco, lì dove mi aveva afferrata al campo.'],
    49: ['Ti rompi facile. Dovevo pensarci. Eri appena uscita da una cella. Tieni, mangia anche il formaggio.'],
    47: ["Bei protettori, avevi. Quell'innamorato, e il tuo signore."],
    52: ['Perché quei soldati sono codardi, e dopo pregano per te. E il tuo signore era stufo di darti da mangiare.'],
    60: ['Sembrava stupido anche a me. Ma uno che per mesi dà da mangiare a una morta ha già in mente che cosa farne.'],
    61: ["Codardi, la città intera. Non c'è altro da dire."],
    10: ['Vieni. Dietro agli altri. Puoi mangiare camminando.'],
    11: ['E poi?'],

    // Why he did it
    35: ['Perché è un codardo, e non poteva impedirmelo.'],
    36: ['Aveva la mano sulla spada. Io <strong>speravo</strong> che la tirasse fuori. È stato più furbo.'],
    40: ['Ne avevo voglia, maledizione. Ti è dispiaciuto?'],
    46: ['Io vedo quello che vedo. Impediscimelo, se ci riesci.'],
    43: ['E perché? Tutte le mattine si alza e fa il cagnolino di tutti. Peggio di così non potevo trattarlo.'],
    45: ['Se eri mia, stavi in cucina a sbucciare roba. In cucina la testa non la perde nessuno.'],

    // The eye
    12: ['Abbassò gli occhi su di me, e solo allora ne fui sicura. Mi vedeva anche quello nero.'],
    13: ["Un'ascia."],
    14: ['Non lo vuoi sapere. Dico sul serio. Stai mangiando.'],
    15: ['Non ti piacerà.'],
    18: ['È passato tanto tempo. Non ero ancora cavaliere.'],
    19: ['Sì. Credevo che passasse.'],
    20: ['Era un taglialegna. Gliene avevo appena fatta una, ed è venuto a rendermela.'],
    21: ["Dormivo, con la schiena contro un albero. Quando mi sono svegliato avevo un'ascia in faccia."],
    22: ["C'era una ragazza, lì in casa. Sua figlia, credo. Non ho chiesto."],
    23: ["Un'ascia in faccia non la valeva."],
    27: ["Te l'avevo detto, che non ti sarebbe piaciuto."],
    26: ["L'ha pagata. Quella sera a casa non c'è tornato."],
    29: ['Aveva ragione. Ed è morto. Va così.'],
    30: ['Stupida non sei, gattina.'],
    31: ['Sì. Era abituato agli alberi. Quelli stanno fermi.'],
    32: ['Mi ha colpito una volta, e si è fermato a guardare. Non ti fermi mai. Picchi finché puoi, finché è finita, o sei morto.'],
    33: ["No. Prima l'ho tolta. Era abituato agli alberi. Quelli stanno fermi."],
    34: ['Ricco, vuoi dire.'],
    28: ['Infatti. E anche lui. Mi ha rovinato la faccia, e per questo doveva morire.'],
    24: ['Voleva rovinarmi la faccia, e ci è morto. Di lui non so altro.'],
    25: ["Già. Be'. L'ha pagata. Quella sera a casa non c'è tornato."],
    16: ['Bene. Di certe cose si può fare a meno.'],
    17: ['Un mostro! Era un povero diavolo con una moglie e la tosse. Non ti piacerà.'],

    // The witch's lair
    63: ['Lo senti quando ci siamo.'],
    65: ["Io non ti ho mai chiesta. Questa maledetta foresta l'ho passata da solo, più di una volta."],
    66: ['Quello che può ammazzare <strong>me</strong> ammazza prima <strong>te</strong>. E a quella strega non sfugge.'],
    64: ['Ma tu devi esserci. Se no non va bene a nessuno. Ti è andata male, gattina.'],
    67: ['E che ne so? Il tuo signore. Qualche altro di voi gatti.'],
    71: ['Certo che lo so, maledizione! È a te che non servirebbe!'],
    68: ['Se ne usciamo vivi tutti e due, gattina, ti ballo su un tavolo.'],
    69: ['Non fischiettare. Tieni gli occhi aperti, e non starmi tra i piedi.'],
    70: ['E poi mi tocca venire a riprenderti. Merda, no. La corsa non la vali.'],
    72: ['Sì.'],
    53: ['Mi guardò così storto che smisi di masticare.'],
    54: ['No. Non lo sono.'],
    56: ['Posò il coltello. Era come se gli avessi dato uno schiaffo.'],
    57: ["Sincero? E chi te l'ha detto?"],
    55: ['Vicino a <strong>loro</strong>, forse. Vicino a loro posso anche passare per sincero...'],
    58: ['Ti manda al patibolo, e tu ci metti una buona parola! Questa dovrebbe sentirla.'],
    59: ["Il tuo signore fa quello che fa comodo al tuo signore. Sono tutti così. Anch'io."],
    62: ['Ecco. Impara.'],
    48: ['Bei protettori, hai. Il tuo innamorato, e quel tuo signore.'],
    51: ['Perché il tuo innamorato e i suoi sono codardi, e dopo pregano per te. E il tuo signore era stufo di darti da mangiare.'],
    50: ["Ah, è finita? Tu stavi sulla paglia, e lui si è trovato un'altra che gli scalda il letto. Tutto qui."],
    44: ['Gli occhi gli sono quasi usciti dalla testa, dicono. A saperlo restavo a guardare.'],
    9: ['Prima fissa, e poi non ha niente da dire.'],
    8: ['Non con quel tono. Sono un cavaliere di Scarcewall, così mi si parla una volta sola. Tieni, mangia. E poi chiedi bene.'],
    2: ["Bene. Prima che quei due eroi si tirino addosso. Tieni, finisci tu il pane. Su questa strada non mi va mai giù niente."],
    5: ['Tu non dici a un cavaliere di Scarcewall che cosa deve lasciare in pace.'],
    6: ['Per meno ho fatto saltare dei denti. I tuoi tieniteli. Ti servono per il pane.'],
    4: ["E adesso muoviti. In pace non ti lascio. E portati quel pane. Su questa strada non mi va mai giù niente."],
  },

  pc: {
    // A look
    0: 'Tutti e due, signore. Posso chiedervi due cose?',
    1: 'Io non capisco niente di niente!',
    2: "Né l'una né l'altro, signore. Andiamo avanti?",
    3: 'Lasciami in pace e basta.',

    // Ask away
    4: "Perché quella scena, davanti a Mark?",
    5: "Perché quella scena, davanti a Mark?",
    6: "Che cosa ti è successo all'occhio?",
    7: "A che cosa servo, quando saremo dalla strega?",
    8: '<em>[Non dire niente. Non oso.]</em>',

    // The witch's lair
    9: '<em>[Non dire niente. Non oso.]</em>',

    // Her protectors
    10: 'No, grazie, signore.',
    11: 'No.',

    // The eye
    12: 'Di chi?',
    13: "Com'è successo?",
    14: 'Perché?',
    15: 'Sì che lo voglio sapere.',
    16: 'Perché non dovrei?',
    17: 'Era un grande guerriero? O un mostro?',
    18: 'Allora preferisco di no.',
    19: 'Racconta.',
    20: 'Sono sicura di sì.',
    21: 'Allora non raccontarmelo.',
    22: 'Ed è rimasto nero, da allora?',
    23: '<em>[Continuare ad ascoltare.]</em>',
    24: 'Che cosa gli avevi fatto?',
    25: 'E non è riuscito nemmeno a finirti? Che smidollato.',
    26: 'Poverino.',
    27: '<em>[Fissarlo.]</em>',
    28: 'Feccia.',
    29: 'Te la sei meritata.',
    30: 'Ma aveva ragione! Era sua figlia!',
    31: 'È proprio da te.',
    32: "L'hai ammazzato con la testa spaccata?",
    33: "E ti sei battuto con l'ascia ancora dentro?",
    34: 'Sei bello lo stesso.',

    // Why he did it
    35: "E per questo l'hai reso ridicolo?",
    36: 'A me ha fatto ridere.',

    // Ask away
    37: 'Peccato. Volevo vedergli saltare la testa.',
    38: 'Fossi stata tua, sarei stata al sicuro? Dicevi sul serio?',
    39: 'A me ha fatto ridere, quello che gli hai fatto.',
    40: 'Peccato. Volevo vedergli saltare la testa.',

    // Why he did it
    41: 'Mi hai rotto una costola per fare un dispetto a lui.',

    // Ask away
    42: 'Mi hai fatto male, bruto.',

    // Why he did it
    43: "Quello che c'è tra me e Mark non ti riguarda.",
    44: 'No. A me ha fatto ridere.',
    45: 'Era meglio se non chiedevo.',
    46: 'Orchid nella sua è morta.',
    47: 'Sei un porco, lo sai?',

    // The witch's lair
    48: 'Perché hanno mandato me, e non altri soldati?',

    // Her protectors
    49: 'Tu non sei meglio di loro.',
    50: 'Voi almeno siete sincero, signore.',

    // The witch's lair
    51: 'Per Feline fanno quello che possono.',

    // Her protectors
    52: 'Hai ragione.',

    // The witch's lair
    53: 'Non è il mio innamorato. È finita.',

    // Her protectors
    54: 'Perché hanno mandato me, e non altri soldati?',
    55: 'Lord Secondo per Feline fa quello che può.',

    // The witch's lair
    56: 'Mark non è così.',
    57: 'Tu non ne sai niente.',
    58: 'Aveva paura. Chi mi aveva conosciuta era finito.',
    59: 'Mi ha lasciata per far contento il suo signore.',

    // Her protectors
    60: 'Ma poteva anche lasciarmi a digiuno. Ero morta.',
    61: 'Li odio tutti.',

    // The witch's lair
    62: 'Non hai tutti i torti.',

    // Her protectors
    63: 'Li odio tutti.',
    64: 'Non hai tutti i torti.',

    // The witch's lair
    65: 'Potresti dirmelo per strada.',
    66: 'Perché non adesso?',
    67: 'Non lo sai neanche tu, vero?',
    68: 'Va bene.',
    69: 'Chi lo dice, che devo venire?',
    70: 'Non morirà nessuno, signore. Non per sempre, almeno.',
    71: 'Lo pensi perfino tu? E io dovrei fischiettare?',
    72: 'Se non ti servo a niente, lasciami scappare.',
    73: 'Non lo sai?',
    74: 'E qualcuno a Scarcewall, immagino.',
  },

} satisfies Translation<typeof c2_070>;
