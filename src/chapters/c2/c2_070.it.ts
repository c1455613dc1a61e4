import type { Translation } from '../words';
import type { c2_070 } from './c2_070';

export default {
  npc: {
    // A look
    0: ['...'],
    1: ["Che hai da guardarmi così? C'è qualcosa che non capisci?"],

    // Ask away
    7: ['Chiedi pure, gattina.'],
    38: ['Perché era un codardo, e non poteva impedirmelo. Tu lo sai meglio di tutti. Che lo chiedi a fare?'],
    39: ['Io veramente <strong>speravo</strong> che si battesse. È stato più furbo.'],
    37: ["Be', adesso l'hai sistemato tu. Col veleno! Fanno così, le donne. Però è fatta."],
    41: ["Se l'è cercata, il moccioso."],

    // Her protectors
    42: ['Mi guardò il fianco, lì dove mi aveva afferrata al campo.'],
    49: ['Sei pelle e ossa. Quella tortina non è durata molto.'],
    47: ['Bei protettori che avevi. Quel tuo morto, e quel signore.'],
    52: ["I suoi soldati sono codardi che parlano d'onore. E allora hanno mandato la ragazza."],
    60: ['E invece ti ha sfamata, il tuo signore. Avrà pensato che a qualcosa gli saresti servita.'],
    61: ['È tutta così, la vostra città. E qui si chiude.'],
    10: ['Vieni, su. Dietro agli altri.'],
    11: ['C\'è altro?'],

    // Why he did it
    35: ['Perché è un codardo, e non poteva impedirmelo.'],
    36: ['Io veramente <strong>speravo</strong> che si battesse. È stato più furbo.'],
    40: ['Ne avevo voglia, maledizione. Perché, ti è dispiaciuto?'],
    46: ['Io guardo dove mi pare. Prova a impedirmelo.'],
    43: ['Che se la tenga. È il cagnolino di tutti, e lo sarà finché campa. Basta e avanza.'],
    45: ['Fossi mia, staresti in cucina. Al sicuro da che?'],

    // The eye
    12: ['Abbassò gli occhi su di me, e solo allora ne fui sicura. Anche quello nero mi vedeva.'],
    13: ["Un'ascia."],
    14: ['Non lo vuoi sapere. No. Dico sul serio.'],
    15: ['Mi guarderai in un altro modo.'],
    18: ['È passato tanto tempo. Non ero ancora cavaliere.'],
    19: ['Così mi dicono. Io ci guardo soltanto fuori.'],
    20: ['Era un taglialegna. Gliene avevo fatta una, ed è venuto da lontano a rendermela.'],
    21: ['Mi ero addormentato contro un albero. Mi sono svegliato con la sua ascia in faccia. Non è un bel risveglio.'],
    22: ["C'era una ragazza, lì in casa. Sua figlia, che io sappia. Niente di speciale."],
    23: ["Un'ascia in faccia non la valeva, te lo dico io. Ah."],
    27: ["Te l'avevo detto, che non ti sarebbe piaciuto."],
    26: ["Almeno la mia faccia l'ha pagata. Con la vita."],
    29: ["Ce l'aveva. E questo che c'entra?"],
    30: ['Non ti scappa niente, eh, micetta?'],
    31: ['Sì. Era abituato agli alberi. Quelli non si rialzano.'],
    32: ['In una lotta vera impari a picchiare finché l\'altro non si muove più. O non impari più niente.'],
    33: ['Per gli dèi, no! Mi hai preso per un ceppo? Era abituato agli alberi, tutto qui. Quelli non si rialzano.'],
    34: ['Ricco, vuoi dire.'],
    28: ['Anche lui. Mi ha rovinato la faccia. Per questo doveva morire.'],
    24: ['E chi lo sa. Voleva rovinarmi la faccia, e voleva morire. Gli sono riuscite tutte e due.'],
    25: ['La pena risparmiatela. A lasciarci la pelle è stato lui.'],
    16: ['Bene. Certe cose è meglio non saperle.'],
    17: ["Ma quale guerriero? Ma quale demone? Era un povero diavolo con un'ascia. Non ti piacerà."],

    // The witch's lair
    63: ['Te lo dico quando ci siamo.'],
    65: ['Senti, non ti ho voluta io. Questa maledetta foresta l\'ho già passata da solo, worg compresi.'],
    66: ['Quanto alla strega: se può ammazzare <strong>me</strong>, <strong>te</strong> ti fa fuori tra uno sbadiglio e l\'altro.'],
    64: ['Ma dicono che devi venire, e allora vieni. Ti è andata male, gattina.'],
    67: ['E che ne so? Il tuo signore, tanto per dirne uno. E qualche altro di voi gatti.'],
    71: ['Maledizione, certo che lo so! È a te che non serve a niente!'],
    68: ["Se usciamo vivi tutti e due, puoi legarmi a un letto e imboccarmi con l'uva."],
    69: ['Non sei qui per stare su di morale. Sei qui per non starmi tra i piedi.'],
    70: ['E poi cerco il tuo culo in ogni fosso da qui a Ravage? Non vali la fatica.'],
    72: ['Sì.'],
    53: ['Mi guardò storto.'],
    54: ['E va bene. Forse no.'],
    56: ['A sentire la parola sincero, fece la faccia di uno punto da una vespa.'],
    57: ["Io? E chi te l'ha detto?"],
    55: ["Be', vicino a <strong>loro</strong>, forse..."],
    58: ['Ti manda al patibolo, e tu ci metti una buona parola! Se lo sentisse, piangerebbe.'],
    59: ['Il tuo signore fa quello che fa comodo al tuo signore. Sono tutti così.'],
    62: ['Visto? Stai imparando.'],
    48: ['Bei protettori che hai. Il tuo innamorato, e il tuo Lord Secondo.'],
    51: ["Il tuo innamorato e i suoi sono codardi che parlano d'onore. E il tuo signore era stufo di darti da mangiare."],
    50: ['Ci credo. Tu eri in prigione, e lui aveva il letto freddo.'],
    44: ['Ti sei persa qualcosa, gattina. Quando gli è arrivato, gli sono usciti gli occhi come due uova sode.'],
    9: ['Il gatto ti ha mangiato la lingua?'],
    8: ['Non con quel tono. Sono un cavaliere di Scarcewall. Così mi si parla una volta sola.'],
    2: ['Sì. Prima che quei due eroi si infilzino a vicenda. Andiamogli dietro.'],
    5: ['Adesso sei tu che dai ordini a un cavaliere di Scarcewall?'],
    6: ['Altri, per meno, ci hanno rimesso i denti. A te servono. Da quand\'è che non mangi?'],
    4: ['Su, dietro a loro. E in pace non ti lascio.'],
  },

  pc: {
    // A look
    0: 'Sì, signore. Posso chiedere un paio di cose?',
    1: 'Io non capisco <em>niente</em> di niente!',
    2: 'No, signore. Proseguiamo?',
    3: 'Lasciami in pace e basta.',

    // Ask away
    4: 'Perché mi hai fatto quello, davanti a Mark?',
    5: 'Perché mi hai fatto quello, davanti a Mark?',
    6: "Che cosa ti è successo all'occhio?",
    7: 'Che cosa dovrò fare, quando saremo dalla strega?',
    8: '<em>[Non dire niente. Non oso.]</em>',

    // The witch's lair
    9: '<em>[Non dire niente. Non oso.]</em>',

    // Her protectors
    10: 'No, grazie, signore.',
    11: 'No. Tanto non risponderesti.',

    // The eye
    12: 'Di chi era?',
    13: 'In faccia? E sei ancora vivo?',
    14: 'Un incidente, o l\'hanno fatto apposta?',
    15: 'Invece sì.',
    16: 'Perché non dovrei?',
    17: 'Era un grande guerriero? O un demone?',
    18: 'Va bene. Ti credo sulla parola.',
    19: 'Racconta!',
    20: 'Mi piacerà di sicuro.',
    21: 'Non raccontarmelo, ti prego.',
    22: 'Ed è ancora nero?',
    23: '<em>[Ascoltare.]</em>',
    24: 'Che cosa gli avevi fatto?',
    25: 'E non ha avuto neanche la forza di finirti?',
    26: 'Poverino.',
    27: '<em>[Fissarlo.]</em>',
    28: 'Feccia.',
    29: 'Te la sei meritata.',
    30: "Quell'uomo aveva ragione.",
    31: 'Lo immaginavo.',
    32: "L'hai ammazzato? Con la testa spaccata?",
    33: "L'ascia era ancora lì? La cicatrice è così profonda.",
    34: "Sei ancora un bell'uomo.",

    // Why he did it
    35: "E per questo l'hai reso ridicolo davanti a tutti?",
    36: 'A me ha fatto ridere.',

    // Ask away
    37: 'Peccato. Speravo che gli tagliassi la testa.',
    38: 'Fossi stata tua, sarei stata al sicuro? Dicevi sul serio?',
    39: 'A me ha fatto ridere.',
    40: 'Avrei voluto vederti tagliargli la testa.',

    // Why he did it
    41: 'Sì. Non sono un dispetto da fare a Mark.',

    // Ask away
    42: 'Le mie costole sono state nere per un minuto intero.',

    // Why he did it
    43: 'Questo riguarda solo me e Mark.',
    44: 'No. A me ha fatto ridere.',
    45: 'Era meglio se non chiedevo.',
    46: 'Come se in cucina si fosse al sicuro.',
    47: 'Porco.',

    // The witch's lair
    48: 'Perché hanno mandato me, e non altri soldati?',

    // Her protectors
    49: 'Tu non sei meglio di loro.',
    50: 'Ma voi siete un uomo vero, signore. E siete sincero.',

    // The witch's lair
    51: 'Per Feline fanno quello che possono.',

    // Her protectors
    52: 'Hai ragione. Mi proteggevo meglio da sola.',

    // The witch's lair
    53: 'Non è il mio innamorato. È finita.',

    // Her protectors
    54: 'Perché hanno mandato me, e non altri soldati?',
    55: 'Lord Secondo per Feline fa quello che può.',

    // The witch's lair
    56: 'Mark non è così.',
    57: 'Tu non ne sai niente.',
    58: 'Doveva pensare al suo avvenire. E io glielo rovinavo.',
    59: 'Poteva difendermi. Ha difeso il suo signore.',

    // Her protectors
    60: 'Ero condannata a morte. Poteva anche lasciarmi a digiuno.',
    61: 'Li odio tutti.',

    // The witch's lair
    62: 'Non hai tutti i torti.',

    // Her protectors
    63: 'Li odio tutti.',
    64: 'Non hai tutti i torti.',

    // The witch's lair
    65: 'Dimmelo per strada.',
    66: 'E se prima mi mangiano i worg?',
    67: 'Non lo sai neanche tu, vero?',
    68: 'Va bene. Adoro le sorprese.',
    69: 'Chi lo dice, che devo venire?',
    70: 'Io non muoio, signore. Non per sempre, almeno.',
    71: 'Tu sì che sai tirare su una ragazza.',
    72: 'Se non ti servo a niente, lasciami scappare.',
    73: 'Non lo sai?',
    74: 'E qualcuno a Scarcewall, immagino.',
  },

} satisfies Translation<typeof c2_070>;
