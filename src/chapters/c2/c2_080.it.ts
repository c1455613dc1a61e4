/*
 * Holds the Italian wording of one scene in two tables: npc for the narration and the other
 * characters' speech, pc for the choices offered to the heroine. There is no logic here, and a
 * text is tied to its place in the scene by its number alone, so a right sentence under a wrong
 * number is a wrong line in the story. Both imports are type-only and vanish when compiled, so
 * loading the Italian text does not load the scene through them. The closing satisfies compares
 * the tables with the scene's own type, so a mismatch in shape surfaces while type checking and
 * not during play.
 */
import type { Translation } from '../words';
import type { c2_080 } from './c2_080';

/**
 * The keys follow the flow of the talk and not the count, as in 1, 9, 8, 7. Moving a line changes
 * nothing, because integer keys are enumerated in ascending order anyway, but renumbering it does.
 * The tables count separately: npc 24 is a threat, pc 24 a smile at Fisher. Equal texts such as
 * npc 51 and 52, or pc 35 and 36, are separate entries, so reword both. Near twins need care: npc
 * 77 has "Crede", about somebody else, while 81 has "Credi", said to the heroine. "Primo" in 11 is
 * taken up by "Secondo" in 10, so edit those two together.
 */
export default {
  npc: {
    // His sister
    0: ['...'],
    1: ['Via libera, signore. Signore... voi avete una sorella? Un mio amico le faceva la corte.'],
    9: ['La <em>corte</em>?'],
    8: ['Sarà stato uno di quei bruti che la menavano. Quelli lei li fiuta da lontano.'],
    7: ['Lui... non sembrava il tipo, signore.'],
    6: ["Sicuro? Ogni mese quell'oca si mette nei guai con uno, e poi me la trovo alla porta che ulula."],
    5: ['Un grido, e io arrivo. E poi lui lo devo pestare, ma metterlo dentro no! Spiegamelo tu.'],
    4: ['Magari a Feline troverebbe un uomo migliore, cioè, non migliore, signore, ma più vicino.'],
    3: ['Gli rovinerebbe solo la vita.'],
    2: ["D'altra parte... Non è una cattiva idea. Glielo dico."],
    11: ['Primo: nessuno chiama brutta mia sorella.'],
    12: ['Anche se, vicino a te, non c\'è gara. Questo è vero.'],
    10: ['Secondo: voleva lavorare per una strega? La concio per le feste. Non l\'hanno cresciuta così.'],
    17: ['E che diavolo ci voleva fare, là?'],
    32: ["Gliel'avevo detto, che le streghe sono pazze, dalla prima all'ultima. Macché, è dovuta andare a vedere."],

    // Something in the bushes
    21: ['Jasper e Tunes erano di nuovo avanti, quando nei cespugli si mosse qualcosa, proprio accanto a me.'],
    47: ['Brash sguainò la spada senza un rumore. Non credevo che sapesse fare qualcosa senza rumore.'],
    46: ['Poi si gettò sul cespuglio e ne buttò giù metà.'],
    45: ['Dietro l\'altra metà qualcuno gridò, con una voce d\'uomo.'],
    44: ['No, signore! Sono io! Sono solo io!'],
    43: ['Ci sei venuto dietro. Che vuoi, vecchio?'],
    42: ['Mi dispiace, signore. Starmene lì seduto ad aspettare non mi riusciva. Ci ho provato.'],
    41: ['Avevo detto che ti ammazzavo. Vale ancora. Se vuoi venire a morire, vieni.'],
    40: ["Se c'è da correre, quello che lasciamo indietro sei tu. Te l'avevo detto, di stare a casa."],
    39: ['Grazie, signore! Grazie.'],
    48: ["Fisher annuì e sorrise anche lui. Ma teneva d'occhio quella spada e non disse niente."],

    // Apples
    49: ['Presto raggiungemmo gli altri. Avevano sentito il grido, e Tunes puntava la freccia su Fisher.'],
    56: ['Finalmente il sottobosco ha una faccia.'],
    55: ['Fisher! Meno male, sei tu. Ma al campo chi resta di guardia, stanotte?'],
    54: ['E io sono contento di esserci, ragazzo. Se la caveranno. Guarda, ho portato delle mele, una per ciascuno.'],
    51: ['Brash camminava davanti. Sembrava che la voglia di pestare qualcuno gli fosse passata.'],
    60: ['Alle sue spalle gli uomini accostarono le teste.'],
    59: ['Ma che gli ha preso, prima, e perché voleva pestare proprio <em>me</em>?'],
    58: ["La ragazza demone dice un nome, e il cavaliere azzanna. C'è qualcosa dell'Inferno in tutti e due."],
    57: ['...'],
    65: ['Dopo non mi guardarono più. In tutto il giorno non avevamo incontrato un solo worg, e nessuno lo diceva.'],
    64: ['Adesso che c\'era Fisher, Jasper aveva qualcuno a cui camminare accanto.'],
    67: ['Tunes mirava ancora ai cespugli. Brash mangiò due delle mele e restò di pessimo umore.'],

    // Which one do you trust?
    69: ['...'],
    70: ['Quel vecchio ha qualcosa che non mi va. E il barbaro non lo sopporto.'],
    71: ['In persona, o in quel che ne resta. Continua a camminare. Quando parlo, fai sempre una smorfia.'],
    72: ['Vorrei dire due parole sulla compagnia che frequenti.'],
    75: ['Con <strong>me</strong> non devi fingere. Se dovessi fidarti di uno di quegli uomini, chi sceglieresti?'],

    // Fisher?
    76: ['E la vita ce l\'ha ancora. Questo glielo riconosco.'],
    77: ['<em>Una brava persona!</em> Crede davvero che in tutti ci sia del buono. Quanto si può essere ingenue?'],
    78: ["Io non mi fiderei di nessuno. Ma fa' come credi."],

    // The clearing
    83: ['...'],
    105: ["Quando fece buio, Brash alzò la mano. Eravamo arrivati a una radura, con delle rocce tutt'intorno."],
    104: ['Ci fermiamo qui per la notte. Niente sentinelle. Ho il sonno leggero.'],
    103: ['Gli altri avevano solo i mantelli. A me Brash gettò un sacco. Sapeva di cipolla. Ci entrai da sola.'],

    // The day once more
    102: ['La seconda frase per la mamma: <em>oggi mi hanno accoltellata una volta sola, e ho un sacco per dormire.</em> La cancellai.'],
    101: ["Faceva sempre più freddo. Soltanto l'amuleto, sulla gola, restava com'era."],
    100: ['Mark era così dimagrito. Ero preparata a tutto, ma non a quello.'],
    99: ['Flora aveva pianto, quando le avevano detto che ero morta. Oggi aveva detto «vi prego», con la schiena contro un albero.'],
    97: ["Ce l'avevo ancora con lei. Ma a quei due cavalieri non aveva fatto niente."],
    106: ["Brash russava, steso tra me e gli alberi. L'occhio verde era chiuso, e quello nero mi guardava."],
    107: ["Avevo ripagato Mark, e quella notte Flora avrebbe pianto di nuovo."],
    110: ['Mi avevano tagliato la testa per Orchid, mai toccata. Per Mark, Jasper guardava i mantelli bianchi, e io non fiatavo.'],
    109: ['E Brash dava la colpa a Mark. Una scodella di zuppa, aveva detto, e ci resta.'],
    108: ['...'],
    114: ['«Non c\'è bisogno di usare», aveva detto Mark, e basta. Provai a finire la frase. «Un\'esca» ci stava. «Bright» anche.'],
    113: ['Per la prima volta da mesi sentivo respirare delle persone. Più forte di tutte sentivo Brash.'],
    111: ['Mi avevano lasciato il posto più asciutto. Niente bagagli, aveva detto Brash. Quanti di noi ne aspettava a colazione?'],

    // How she sleeps
    115: ['Mi vergognai di aver dubitato. Ma tenni in mano il coltello di Rose. Poi Brash smise di russare.'],
    117: ['...'],
    116: ["Presi in mano l'amuleto. Avrei giurato che fosse lui a tenersi a me. Poi Brash smise di russare."],
    118: ['Dormivo quasi, e rimpiangevo la mia cella, e perfino la donna che piange. Poi Brash smise di russare.'],
    112: ['Ognuno aveva in mano qualcosa di tagliente. Niente bagagli, aveva detto Brash. Quanti di noi ne aspettava a colazione?'],
    98: ["Non se lo meritava, e odiarla sarebbe stato più comodo."],
    79: ['<em>Una brava persona!</em> Allora è uno sciocco, e nemmeno questa è una raccomandazione.'],
    80: ['Ma non sei figlia sua. Perché mai dovrebbe volertene?'],
    81: ['Credi davvero che in tutti ci sia del buono. Quanto si può essere ingenue?'],
    82: ['Ma non sei figlia sua. Perché dovrebbe volertene? Sarebbe una grossa sciocchezza, da parte sua.'],
    96: ['Stai imparando.'],

    // Sir Brash?
    84: ['È vero. E di che altro ti fideresti? Di come sta a tavola?'],
    85: ['Gente. E non ti è passato per la testa che la gente potresti essere tu?'],
    86: ["Dunque è pericoloso, e su questo siamo d'accordo. Il resto lo lascio a te."],
    87: ['Ah sì? E a che cosa ti dovrebbe servire?'],
    89: ['Tu... lui... <em>quello</em>?'],
    90: ['E allora fidati! Prego! Accomodati! Finirà male, e io me ne lavo le mani!'],
    88: ["Trasalii. L'avevo ferito?"],
    92: ['Oh. Capisco. Vuoi <em>usarlo</em>.'],
    93: ['E io che per un momento ho pensato che lo trovassi attraente. Ah! Che cosa si va a pensare!'],
    91: ["Solo, sta' attenta. Sarà stupido, ma è fedele, e non sappiamo a chi."],
    94: ["Allora sta' attenta. Sarà stupido, ma è fedele, e non sappiamo a chi."],
    95: ["Mmm. Dillo un'altra volta. Vorrei prenderne nota."],
    73: ['Ma che maniere, le mie! Buonasera, tesoro mio.'],
    74: ['Quello grosso. Pessimo carattere, un occhio, urla. Ne hai diversi?'],
    68: ['Tunes camminava da solo. Brash continuava a guardare il vecchio, come se gli tenesse da parte qualcosa.'],
    52: ['Brash camminava davanti. Sembrava che la voglia di pestare qualcuno gli fosse passata.'],
    63: ['Alle sue spalle Tunes borbottò qualcosa.'],
    62: ['Di Tunes, il più virtuoso dei cavalieri stava per fare una pozzanghera.'],
    61: ["La ragazza demone dice un nome, e il cavaliere azzanna. C'è qualcosa dell'Inferno in tutti e due."],
    53: ['...'],
    66: ['Da quando eravamo partiti non avevamo visto un solo worg, e nessuno voleva dirlo per primo.'],
    50: ['Fisher non se ne accorse. Era occupato a ringraziare il cavaliere.'],
    33: ['Che scema. Una strega non si truffa. Le si sta alla larga.'],
    34: ['Ah! È vero! Mi piacerebbe vederla dietro un bancone.'],
    18: ["Quanto loro ne vogliono a me. Fino all'ultimo soldo."],
    19: ['Per lei li ho pestati tutti, quei tipi. Lei per me non alzerebbe un dito.'],
    20: ['Volentieri. Quale dei due?'],

    // Whom shall he thrash?
    22: ['Tunes ha... Tunes stava solo...'],
    23: ['Vieni qua, mucchio di letame!'],
    25: ['Ehi! Jasino!'],
    26: ['Sì, signore?'],
    24: ['Vieni qua. Adesso le prendi.'],
    35: ['È venuta a lamentarsi da te? Non si farà mica mantenere da me.'],
    36: ['Fa comodo, sì.'],
    37: ['Zitta. È più di quanto si meritano.'],
    27: ["Altro che, se sa! Metà di loro l'ha menata solo perché <strong>lei</strong> li aveva menati <strong>per prima</strong>!"],
    28: ['Troppo tardi. Una strega! Ma da dove le vengono, certe idee?'],
    13: ['Chance.'],
    14: ["Per una <em>strega</em>? Le concio la pelle! Non l'hanno cresciuta così."],
    15: ['Nessuno chiama brutta mia sorella.'],
    16: ['Anche se, vicino a te, non c\'è gara. Questo è vero.'],
    30: ['Non so proprio dove potrebbe incontrarla, una dolce come te.'],
    31: ['Nello stesso bordello, immagino. Ah!'],
    29: ['Certo che no. Dovresti bere dove beve lei.'],
    38: ['...'],
  },

  pc: {
    // His sister
    0: 'È alta e brutta? Voleva il mio posto da Orchid.',
    1: 'Come si chiama tua sorella?',
    2: '<em>[Restarne fuori.]</em>',
    3: 'Dopo, su Orchid, ha cambiato idea.',
    4: 'Alla tua famiglia non vuoi bene?',
    5: "Fa' conto che non abbia detto niente.",
    6: "L'ho conosciuta! Anche lei voleva lavorare da Orchid.",
    7: 'Quella alta e brutta che impreca come te?',
    8: 'Mai sentita nominare.',
    9: 'Anche lei voleva lavorare da Orchid.',
    10: 'Devo averla già incontrata. Non ricordo dove.',

    // Whom shall he thrash?
    11: 'Devo averla già incontrata. Non ricordo dove.',

    // His sister
    12: 'Credeva che Orchid fosse innocua. Poi ha capito.',
    13: 'Magari voleva truffare Orchid.',
    14: 'Non lo so. Avrebbe fatto scappare tutti i clienti.',
    15: 'È tornata in sé. Orchid le pareva troppo losca.',

    // Sir Brash?
    16: 'E per me, pesteresti qualcuno?',
    17: 'Le mandi mai dei soldi?',
    18: 'Vorrei avere un fratello.',
    19: 'E per la tua famiglia non hai fatto altro? È triste.',
    20: 'Se solo sapesse difendersi da sé.',

    // His sister
    21: 'Tunes.',

    // Sir Brash?
    22: 'Jasper.',
    23: 'No! Non volevo dire questo.',

    // Something in the bushes
    24: '<em>[Sorridere a Fisher. Benvenuto.]</em>',
    25: '<em>[Non badare al vecchio.]</em>',
    26: '<em>[Aggrottare la fronte. Perché ci è venuto dietro?]</em>',

    // Which one do you trust?
    27: 'Oh, no. Di nuovo tu.',
    28: 'Eccoti, tesoro.',
    29: 'Quale barbaro?',
    30: '...',
    31: 'Fisher. È stato soldato tutta la vita.',
    32: 'Sir Brash. Fanno tutti quello che dice lui.',
    33: 'Nessuno. A fidarmi ci ho già provato.',
    34: 'Di nessuno di loro. Solo di te.',

    // Fisher?
    35: 'Ed è una brava persona.',
    36: 'Ed è una brava persona.',
    37: 'Credo che mi voglia bene. Come un padre.',
    38: 'Credo che mi voglia bene. Come un padre.',

    // Something in the bushes
    39: 'Vuoi dire che a morire mandava gli altri?',
    40: 'È bravo a uccidere. Gente e belve.',
    41: 'Gli piaccio.',
    42: 'È bello. Da un lato.',
    43: 'Hai ragione. Di lui non ci si può fidare.',
    44: 'Intendevo i nostri nemici.',
    45: 'Non lo farebbe mai. Mi vuole bene.',
    46: 'Anche lui piace a me.',
    47: 'Tu non sai che cosa vuol dire essere innamorati.',

    // Sir Brash?
    48: 'Mi potrebbe servire. Posso lavorarmelo.',

    // Something in the bushes
    49: 'Non lo so. Mi ci devo ancora abituare.',

    // The day once more
    50: '<em>[Sono miei amici. Qualcuno di loro.]</em>',
    51: '<em>[Solo Raze sta dalla mia parte. L\'ha detto lui.]</em>',
    52: '<em>[Non ho amici. Né umani, né demoni.]</em>',

    // How she sleeps
    53: '<em>[Sdraiarmi vicino a Sir Brash. È sveglio anche lui.]</em>',

    // Apples
    54: '<em>[Dormire schiena contro schiena con Fisher.]</em>',
    55: '<em>[Sdraiarmi vicino a Jasper. Mi fa posto.]</em>',
    56: '<em>[Appoggiarmi a Tunes e chiudere gli occhi.]</em>',
  },

} satisfies Translation<typeof c2_080>;
