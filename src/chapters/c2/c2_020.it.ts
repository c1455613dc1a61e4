/*
 * Supplies the Italian text for one scene of a story: a heroine called Bright reaches an army camp
 * after a battle, talks with Jasper, Fisher and Mark, and sets out to find a knight. Text sits in
 * two numbered tables, `npc` for narration and other people's speech and `pc` for Bright's replies
 * and bracketed actions. It holds no logic, so nothing here decides which line follows which. Both
 * imports are type-only and vanish when compiled; they let the closing `satisfies` clause check
 * this object against the `c2_020` scene while leaving no runtime import behind.
 */
import type { Translation } from '../words';
import type { c2_020 } from './c2_020';

/**
 * The number is what identifies a text, so reword freely but keep each number with its meaning.
 * Position carries nothing: JavaScript lists integer keys in ascending order, so `npc` 3, 10, 9
 * enumerates as 3, 9, 10. The tables number separately: `npc` 8 is the bowls by the fire, `pc` 8
 * the advice about ointment. Some wording repeats under different numbers, such as `npc` 12 and
 * 20, or `pc` 80 and 81; edit such pairs together. `npc` values are one-element arrays, `pc`
 * values plain strings. `satisfies` checks the shape but not the wording, so a swapped pair of
 * texts still compiles.
 */
export default {
  npc: {
    // A battle
    0: ['La guerra faceva un rumore di maiali sgozzati e un odore di zuppa. Non mangiavo dal giorno prima.'],
    1: ["Rose era tornata tra gli alberi, ma non lontano. Vedevo il suo mantello bianco, e lei guardava se scappavo."],

    // Looking around
    3: ["Le tende stavano in fila, con le coperte buttate da parte. Qualcuno ci aveva dormito."],
    10: ["C'era posto per due dozzine di uomini."],
    9: ["Dentro non ce n'era neanche uno. Su una coperta c'era una lettera, ferma a metà di una parola."],

    // What now?
    8: ["Accanto al fuoco c'era una scodella per ciascuno, col nome inciso, e nessuna diceva Bright."],

    // Jasper
    11: ["Così aspettai accanto alla pentola e ascoltai le urla. Poi tra le tende arrivò qualcuno, zoppicando, e lo conoscevo."],
    12: ["Era Jasper, il miglior amico di Mark. L'avevano mandato quassù prima che Orchid morisse, e la mia morte se l'era persa."],
    19: ["Bright! Ti hanno graziata! Tua madre sarà così... Non sto scappando, sai, vado solo a prendere dell'unguento."],
    18: ['Su mia madre non avevo niente da dire, così gli guardai la gamba. Ci aveva legato la sciarpa, e gocciolava.'],

    // A remark in her head
    21: ['E quello sarebbe uno degli eroi? Ha un buco nella gamba, e si scusa per il disturbo!'],

    // His leg
    23: ["Orchid l'avrebbe già fatto sedere e gli avrebbe tolto lo stivale. Sapevo perfino quale vaso avrebbe preso."],

    // How it stands
    30: ["Stiamo vincendo, credo, solo sta' lontana dalla barricata finché non c'è silenzio, e poi va' da Mark, che ti aspetta."],
    42: ["Aspetta, Bright. C'è una cosa che dovresti sapere, prima di vederlo."],

    // Flora and Mark
    38: ["Si è fidanzato di nuovo, è stato mentre eri in... mentre non c'eri, con Flora."],
    43: ["Suo padre era qualcuno, nella guardia, e Mark a queste cose ci tiene. E poi è simpatica."],
    44: ['Restò ancora un momento, casomai mi servisse qualcuno. Il sangue gli colava nello stivale.'],
    48: ["Be', sarà meglio che... Sei dimagrita, Bright, sei tutta occhi."],
    47: ['...'],

    // Fisher
    56: ["A presentarli ero stata io. Poi mi venne un'idea. Venivano tutti da Feline. Uno poteva portare a casa la mia lettera."],
    55: ['Il primo che incontrai era un vecchio con uno stivale solo. Era magro e grigio, e il suo arco era più alto di lui.'],
    54: ["E non mi hanno svegliato! Quarant'anni che sto dove mi mettono, e oggi lasciano dormire il vecchio cane!"],
    53: ['Vide che non avevo un arco e mi portò quello di riserva. Lo presi come avevo visto Flora tenere il suo.'],
    52: ['Poi le urla finirono. Qualcuno gridò evviva, e qualcun altro continuò a chiamare un nome.'],
    51: ["Ecco, era l'ultimo, e ce l'hanno fatta senza di noi. Mi chiamano Fisher, figliola."],
    50: ["E tu sarai la ragazza di quell'incarico segreto? Sono giorni che non si parla d'altro."],
    57: ["Non l'hanno detto neanche a me. Non mi piace, ma a starci accanto le cose sono quasi sempre più piccole."],
    58: ['Se in questo campo qualcuno ti dà fastidio, vieni a cercarmi.'],
    67: ["Domani potrebbero essere tutti morti, figliola, e a qualcuno dei ragazzi l'educazione passa di mente."],
    68: ['Sono bravi ragazzi, quasi tutti. Ma certi sono dei caproni. Gli dici buongiorno e continui a camminare.'],

    // Goats
    66: ["Che cos'è un caprone?"],
    71: ['Nella mia testa qualcuno rise finché non mi fischiarono le orecchie.'],
    72: ['Grazie! Non guarderò mai più un soldato con gli stessi occhi.'],
    70: ['...'],
    69: ["Salutai Fisher e andai dove c'era stato il rumore. Mark sapeva di certo chi portava le lettere a Feline."],

    // The barricade
    77: ['Adesso avevo un arco, e più niente a cui tirare.'],
    79: ["La barricata era di carri e porte. Una aveva ancora il batacchio. Davanti c'erano i worg morti, grossi come vitelli."],
    86: ['A est due guardie stavano in un varco tra le rocce. Lì dietro cominciava la foresta, ed era dei worg.'],
    85: ['Un ragazzino trascinava casse di frecce nel sangue, due alla volta. Era Pebble. Mi guardò il collo, e poi altrove.'],
    84: ["E nel mezzo c'era Mark, che diceva a uomini col doppio dei suoi anni dove portare le cose, e loro ce le portavano."],
    83: ["Poi mi vide. Stavolta non c'era un muro con cui parlare."],

    // Mark
    82: ["L'armatura era lucida. Lui aveva la barba lunga, ed era dimagrito."],
    80: ['Bright! In cella parlavo per il carceriere. I miei uomini ti credono graziata. Chi ti ha vista morire crede per ordine.'],
    88: ["Adesso sono cavaliere, l'unico di Feline, e lo devo a te e a Orchid."],
    87: ["E poi è morta. Quella sentenza l'ho letta tante di quelle volte, e spero sempre che finisca in un altro modo."],

    // At the front
    90: ["Mi guardò l'armatura, e l'arco. Il colletto lo guardò più a lungo."],
    94: ['Non ti voglio al fronte, Bright. Intorno a te la gente muore, e alle madri poi devo scrivere io.'],

    // How Orchid died
    96: ['E tu come lo sai? Che cosa hai scoperto?'],
    101: ['Orchid? Le ho portato i fiori, Bright. Me ne sarei accorto. In tutti questi mesi non hai trovato una scusa migliore?'],
    102: ['E ai miei uomini neanche una parola. Gli resta così poco in cui credere, e la metà è lei.'],
    100: ["Le ha portato i fiori! E tu lo racconti a <strong>lui</strong>? Per una ragazza così sveglia, che compagnie addormentate!"],
    99: ['Ti hanno dichiarata colpevole. È deciso, Bright, e io non ce la <strong>faccio</strong> a ricominciare da capo.'],
    103: ["A me ha promesso trenta uomini. È da quest'estate che li aspetto."],
    109: ["E lo dici a lui? A quell'attaccapanni? Io a quell'uomo non direi nemmeno che giorno è!"],
    110: ["È un gioiello bellissimo. Scommetto che l'ha fatto Orchid. Ma è una collana, Bright, e tu fai la sciocca."],
    108: ["Sciocca! Ti ha dato della sciocca! Ritiro l'attaccapanni, quell'uomo ci vede benissimo!"],
    107: ['E non serve fare quella faccia. Da me non puoi neanche andartene, ti vengo dietro.'],
    106: ['Avrei molto altro da dire, e non lo dico, perché a te ci <strong>tengo</strong>. Potresti provarci anche tu, un giorno.'],
    105: ['Basta così, Bright. Stasera devo scrivere di nuovo alle madri, e non so mai come cominciare.'],

    // Rivera
    98: ['Ci serve il tuo aiuto, per finire questa guerra. Forse la gente penserebbe meglio di te.'],
    112: ["I worg non si danno il turno, Bright. Questi sì. Un branco ci tiene svegli, l'altro arriva all'alba. Li manda qualcuno."],
    116: ['Una strega, Rivera. In quella foresta ogni worg si alza quando lo dice lei.'],
    115: ['Orchid ha mai nominato una Rivera?'],
    114: ['È stata allieva della vecchia Alonda, a Scarcewall. Morta Alonda, è andata a stare in una rovina, là nella foresta.'],
    113: ['Con Alonda le nostre madri ci mandavano a letto. Di una Rivera non avevo mai sentito parlare.'],
    117: ["Allora sai perché se n'è andata. Da quando è morta la vecchia, dicono, non ha più una parola buona per nessuno."],
    118: ["Ho mandato un uomo a chiederle che cosa vuole, e lei mi ha rimandato il cavallo."],
    121: ["Vuole Feline, una casa dopo l'altra. Io la notte sto lì e penso: ma che se ne fa? Che cosa abbiamo, noi?"],
    120: ['Vengono ogni notte, e adesso anche di giorno, e fino alla neve non reggiamo, quindi la strega deve morire.'],
    119: ['E per questo ci servi tu.'],

    // The plan
    124: ['Saresti solo la riserva. Se va tutto bene, non dovrai fare niente.'],
    125: ["Davanti vanno due dei miei uomini migliori, e c'è un cavaliere, e una coperta te la procuro io."],
    123: ["Ma se lei uccide loro, e poi te, tu ti rialzi alle sue spalle. È l'unica cosa che non può aspettarsi."],

    // Which knight?
    122: ['<em>E poi te!</em> Lo dice come se ordinasse il pane! Tutto il piano funziona soltanto se per cena sei morta!'],
    126: ["Mark era diventato rosso. E quel cavaliere l'aveva nascosto tra gli uomini migliori e la coperta."],
    127: ["Molto spiritosa. L'unico che abbiamo sono ancora io."],
    128: ['È di Scarcewall.'],
    132: ['Agli ordini ubbidisce. Da quelle parti lo fanno tutti, qualunque cosa si racconti di loro.'],
    133: ["E al suo signore l'alleanza serve, quindi si comporterà bene, Bright, deve per forza."],

    // Sir Brash
    137: ['Adesso è meglio se vai a presentarti, si chiama Sir Brash.'],
    138: ['Non puoi sbagliare. È biondo, una testa più alto di tutti, col mantello bianco, e in faccia è tutto cicatrici.'],
    136: ['E prima che partiate mandalo da me. Voglio dirgli una cosa.'],
    135: ["Ce n'è anche uno piccolo, Sir Jarlan. Dove trovi l'uno, trovi l'altro."],
    134: ['Al colletto gli mancava un bottone. Una volta glieli cucivo io.'],

    // Mark is afraid for her
    139: ['Bright... Lo so che non puoi morire. Ho paura per te lo stesso.'],
    140: ['Da quando ti accompagnavo a casa. Litigavamo per tutta la strada, e io prendevo lo stesso quella più lunga.'],
    141: ["Ti direi di scappare, e guarderei altrove. Ma dietro queste porte c'è tutta Feline. C'è tua madre, Bright."],

    // Looking for a knight
    143: ['Lo chiamarono via. Le sue lettere alle madri stavano su un carro. Ci tenni sopra la mia, e vidi Rose, che guardava.'],
    144: ['Così ci avrebbe guidati Sir Brash. Era cavaliere, come Mark. Ma al nome di Mark nessuno abbassava la voce.'],
    146: ['Di Scarcewall avevo conosciuto un uomo solo, al buio, e mi aveva portato una tortina. Avevo abbastanza fame da sperare.'],
    148: ["Tiravano fuori le frecce dai worg e le pulivano nell'erba."],
    149: ['Portavano tutti il verde e il bronzo. Uno indicò la foresta, con la freccia che stava pulendo.'],
    147: ['E adesso?'],
    151: ["Le reclute picchiavano già di nuovo i fantocci. Una aveva in testa una casseruola, con un'ammaccatura."],
    152: ['I sette cavalieri di Scarcewall erano i migliori del Sud, si diceva. A questi ragazzi potevano insegnare tanto.'],
    150: ['Qui erano passati. Un fantoccio era tagliato in due, di netto, e le orme andavano verso il varco tra le rocce.'],
    153: ["Gli uomini intorno alla pentola porgevano la scodella. Una stava nell'erba, capovolta, e tutti ci giravano intorno."],
    154: ["Fisher vide che guardavo. Mi porse la sua scodella, con dentro ancora due cucchiaiate."],
    156: ['Si fece ombra con la mano e passò in rassegna il campo, tenda per tenda.'],
    157: ["Da qui a un corvo conto le penne, figliola, ma lui non lo vedo."],
    155: ['Allora sarà oltre il varco. Se là vedi un mantello bianco, figliola, io ci girerei intorno.'],

    // Mark again
    158: ["Ancora tu? C'è qualcosa che non va?"],
    159: ['Mi voltò le spalle e gridò che gli portassero una pala.'],
    160: ["Prima della battaglia era qui, con quel Jarlan. Una volta cominciata, non ho più visto né l'uno né l'altro."],
    161: ['Guardò lungo le rocce, fino al varco, e la cosa non parve piacergli.'],
    162: ['No. Non la trovo nemmeno io. Stamattina era alla barricata.'],
    163: ['Scosse la testa.'],
    164: ['Non puoi, Bright. Vorrei che fosse diverso. Devi presentarti a quel cavaliere.'],
    145: ['Così ci avrebbe guidati Sir Brash, e qui nessuno aveva il grado per dirgli come.'],
    142: ['Per gli dèi, Bright. Una volta, quando parlavi così, scherzavi.'],
    131: ['Non lo vorrei alle spalle per le scale. Ma non ho il diritto di dirlo. È un nostro alleato.'],
    129: ["Non l'hanno dato a nessuno. Questo il titolo se l'è portato da casa."],
    130: ["È uno di quelli di Scarcewall, ce ne hanno mandati due."],
    111: ['Lo so, che cosa ti abbiamo fatto. Se ci fosse qualcun altro, lo chiederei a lui.'],
    104: ['Sì. Ti ho creduta finché ho potuto, e per poco non mi è costato tutto.'],
    97: ['Come vuoi. A mentirmi non sei mai stata capace, quindi forse è meglio se non ci provi.'],
    95: ["Dicevo Orchid. Era una cattiveria, non ho dormito."],
    89: ['Sette, sempre sette. Da loro la gente si scansa per farli passare. Da me vengono a chiedere i calzini.'],
    81: ["Quassù posso conoscerti di nuovo. I miei uomini ti credono graziata. Chi ti ha vista morire ha l'ordine di crederci."],
    92: ['Comando io, e sono ancora una recluta, Bright. Do ordini a chi mi ha insegnato a marciare.'],
    91: ['Bastava una parola di Orchid, e tu vivevi in casa sua! A me hanno dato il lavoro, e il grado no.'],
    93: ["Orchid non era giusta con tutti, va bene. Ma sfamava la tua famiglia, Bright! E tu l'hai ringraziata così."],
    78: ['Il pericolo era passato. Si capiva perché la gente cominciava a sedersi.'],
    73: ["Una domanda! Faccio una sola domanda educata, e mi soffia contro come un'oca. Le oche le conosco."],
    74: ['...'],
    75: ["Scoprirò che cos'è. E allora me la pagherai."],
    76: ['...'],
    59: ['Allora sono contento. Ho dormito male, a pensare a una ragazzina là fuori, al buio.'],
    60: ['Anche se non sto tranquillo lo stesso, a vederti qui.'],
    61: ['Hai ragione. È un brutto vizio, fare domande.'],
    62: ['Ma guarda. Uno le va a prendere un arco, e lei non ha neanche una parola da spenderci.'],
    63: ["Lo lasciai lì con l'altro stivale e andai a cercare Mark. Lui sapeva di certo chi portava le lettere a Feline."],
    64: ["Torna, vedrai. Ho una figlia che morde, quando ha paura, e non me la sono mai presa."],
    65: ['Dovresti essere a casa, a sgranare piselli con tua madre, e invece ti mettono in mano una guerra.'],
    45: ['No, non molto. Piangevano sempre, tutti e due, e credo che sia cominciata così.'],
    46: ["Io vorrei che me lo dicessero. Non che a me, di solito... Be'. Ciao, Bright. Sei dimagrita, sei tutta occhi."],
    49: ['Annuì, come se fosse giusto così, e andò zoppicando verso la sua tenda.'],
    34: ["Stamattina sì, solo che uno degli esploratori è morto, e tre sono feriti, be', quattro, se conti me."],
    35: ["Abbassò la voce, anche se a sentirlo c'ero solo io."],
    33: ['E abbiamo due uomini di Scarcewall, e sono piuttosto... cioè, in battaglia uno è contento di averli, quasi sempre.'],
    36: ['Aprì la bocca, e poi invece si grattò il collo.'],
    37: ["Quando sono venuto via, sì! Gridava a qualcuno di chiudere il varco, e qualcuno l'ha chiuso."],
    41: ['Un traditore! E ha degli amici, e una tenda, e la zuppa! Ho sbagliato tutto, nella vita.'],
    39: ["No! No, certo che no! La signora può andare dove la signora... be', dove le pare."],
    40: ["Solo che c'è una cosa, su Mark, e preferirei che la sapessi da me."],
    27: ['No, ma io... Sono Jasper! Quello che faceva il turno di Mark, quando lui ti accompagnava... Oh.'],
    28: ['Oh. Dicevi proprio a me.'],
    31: ['Tu? Contro quelli? E che fai, li sgridi?'],
    32: ['È gentile da parte tua, ma hai una faccia... cioè, sei appena arrivata, quindi lascia fare a noi.'],
    29: ['Scusa! Ma non vorrai andare di là? Non sono ancora tutti morti. I worg, dico. Cioè, neanche gli altri.'],
    22: ["Dieci come me a quest'ora avrebbero vinto, e non zoppicherebbe nessuno."],
    25: ['Allora provvedi tu! Hai un coltello, lui ha una gamba sola, e gli altri sono tutti occupati!'],
    26: ['Da dietro una tenda spunta sempre qualcuno. E sapevo a chi avrebbero dato la colpa.'],
    24: ['Jasper era ancora lì, con la mano sulla gamba, e aspettava che lo salutassi.'],
    14: ['Trovai una lancia senza punta, e una spada che non avrebbe tagliato neanche la zuppa.'],
    15: ['Il coltello di Rose era meglio. Ma con un coltello bisogna andare così vicino.'],
    13: ["Stavo ancora provando la lancia, quando tra le tende arrivò qualcuno, zoppicando, e lo conoscevo."],
    16: ["Corsi. Dietro l'ultima tenda mi venne incontro qualcuno, zoppicando, e lo conoscevo."],
    17: ["Bright! Ti hanno graziata! Tua madre sarà così... Non sto scappando, sai, vado solo a prendere dell'unguento."],
    20: ["Era Jasper, il miglior amico di Mark. L'avevano mandato quassù prima che Orchid morisse, e la mia morte se l'era persa."],
    4: ["Per terra c'erano cucchiai, dadi, stivali scompagnati e spade di legno."],
    5: ["All'ingresso c'erano dei fantocci di paglia per le reclute. Qualcuno gli aveva disegnato una faccia preoccupata."],
    6: ['Da questa parte il campo aveva una parete di roccia, dei macigni e una fila di pali ancora con la corteccia.'],
    7: ["Avevano chiamato via qualcuno mentre mescolava, e si sarebbe attaccato tutto, così raschiai il fondo."],
  },

  pc: {
    // What now?
    0: '<em>[Aspettare qui finché non è finita.]</em>',

    // A battle
    1: "<em>[Cercare un'arma.]</em>",
    2: '<em>[Correre ad aiutarli.]</em>',

    // A remark in her head
    3: "Tu sta' zitto.",
    4: "Tu sta' zitto.",
    5: 'Vale dieci volte te.',
    6: "Peccato che non l'abbiano morso alla gola.",
    7: '...',

    // His leg
    8: "Va' a prendere l'unguento. E siediti, mentre te lo metti.",

    // Looking around
    9: 'Ti conosco? Ah. Il cagnolino del traditore.',
    10: "Dovrei combattere anch'io.",

    // His leg
    11: "Dovrei combattere anch'io.",

    // Jasper
    12: 'Togliti di mezzo. Sgoccioli.',

    // Mark again
    13: 'Che genio.',
    14: 'Sì, a te.',
    15: 'Lascia stare. Pensa a quella gamba.',

    // How it stands
    16: '<em>[Annuire.]</em>',
    17: 'Siete abbastanza?',

    // Jasper
    18: 'Mark sta bene?',
    19: 'Bene. A quel traditore ho due cose da dire.',

    // How it stands
    20: 'Non darmi ordini.',

    // Jasper
    21: 'Sono piuttosto cosa?',

    // Mark again
    22: 'Allora lo chiedo a Mark, il traditore.',
    23: 'Va bene. Non dirmelo.',

    // Flora and Mark
    24: 'Flora? Perché proprio lei?',
    25: "Quella vacca! Non vedeva l'ora, eh?",
    26: 'Grazie di avermelo detto, Jasper.',
    27: 'Buon per loro.',
    28: "Tutto qui? Allora va' a sanguinare altrove.",

    // Fisher
    29: "Sì... credo. Che cosa sia non me l'ha detto nessuno.",
    30: "Non lo so bene neanch'io.",
    31: 'No. Non sono io.',
    32: 'Fatti gli affari tuoi.',
    33: '<em>[Ignorarlo.]</em>',

    // Mark again
    34: '<em>[Andare avanti.]</em>',
    35: 'Mi dispiace. Non so più come si parla con la gente.',
    36: '<em>[Annuire.]</em>',
    37: "<em>[Tormentare la corda dell'arco.]</em>",

    // How it stands
    38: 'Sì. Sono solo una ragazza semplice.',

    // Fisher
    39: 'Grazie, signor Fisher.',
    40: 'Me ne ricorderò.',
    41: 'Non mi serve nessuno che mi protegga.',
    42: 'Che genere di fastidio?',

    // Goats
    43: 'Ha le corna e la barba, e mangia le camicie.',

    // Flora and Mark
    44: 'Non adesso!',

    // Goats
    45: 'Lo sei tu.',

    // Mark
    46: 'Io non le ho mai fatto del male.',

    // Flora and Mark
    47: 'Un cavaliere? Per tutta Feline?',
    48: 'Quanti cavalieri hanno, a Scarcewall?',

    // Mark
    49: 'Di niente, Sir Mark.',

    // Fisher
    50: "Attento. I tuoi ti vedono parlare con un'assassina.",
    51: 'Volevi diventare importante. È una fatica.',
    52: "<em>[Mentire.]</em> Gliel'ho chiesto, Mark. Ha detto di no.",
    53: "E tu vivici, piagnone. A me non l'hanno permesso.",
    54: '...',
    55: "Posso dirti com'è morta davvero Orchid.",

    // Flora and Mark
    56: 'Intorno a me? E chi?',

    // At the front
    57: 'Che cosa vuoi da me, Mark?',

    // Fisher
    58: '...',

    // How Orchid died
    59: 'Aspettava un bambino. Era un demonspawn.',
    60: "Portava in grembo il figlio di un demone. L'ha uccisa.",
    61: "Adorava i demoni, e uno l'ha uccisa.",
    62: 'Niente. Lascia perdere.',
    63: 'Non è deciso. Lord Secondo mi ha promesso un processo.',
    64: 'Una volta mi credevi.',
    65: 'È vero! Lui mi parla, da questo amuleto!',

    // Fisher
    66: 'Ti prego, credimi! Lui mi parla, da qui dentro!',

    // Rivera
    67: 'E come?',

    // Fisher
    68: 'Il mio aiuto? Dopo quello che mi avete fatto?',

    // Goats
    69: "La sua maestra l'ho sentita nominare.",
    70: 'No. Di una Rivera mai.',

    // Rivera
    71: '<em>[Alzare le spalle.]</em>',

    // Goats
    72: "Non sono un'assassina.",

    // Rivera
    73: 'E per questo vi serve una prigioniera affamata?',
    74: 'Allora vi aiuto.',

    // Which knight?
    75: 'Questo piano lo odio già.',
    76: 'Se tiene quelle belve lontane da Feline, ci vado.',
    77: 'E credono davvero che farò quello che mi dicono!',
    78: 'Quale cavaliere? Il nostro signore ormai fa cavaliere chiunque?',

    // The barricade
    79: 'Quale cavaliere? Il nostro signore ormai fa cavaliere chiunque?',

    // Which knight?
    80: "Un cavaliere? Allora il tuo titolo l'hanno dato a un altro?",
    81: "Un cavaliere? Allora il tuo titolo l'hanno dato a un altro?",

    // The barricade
    82: 'È uno degli amici di Rose?',
    83: 'Un cavaliere? Questo mi preoccupa, Mark.',
    84: 'Oh, no. Quelli rompono ossa per mestiere!',
    85: 'Spero che i tuoi mi proteggano da lui.',
    86: 'È gentile?',

    // Mark
    87: 'E tu ti fidi?',
    88: 'Spero che tu abbia ragione.',

    // Which knight?
    89: 'Allora cercherò di sopravvivere al tuo alleato.',
    90: 'Va bene. Ma dillo a <em>lui</em>.',
    91: '<em>[Annuire.]</em>',

    // Sir Brash
    92: 'Alto, biondo, sfregiato. Spero che ce ne sia uno solo.',
    93: '<em>[Annuire.]</em>',

    // At the front
    94: 'Da quando?',

    // Mark is afraid for her
    95: 'Sì, Mark.',
    96: 'Almeno uno di noi ce l\'ha.',
    97: 'Vorrei che fosse toccato a <strong>te</strong>.',

    // How Orchid died
    98: 'Smettila, Mark. Ti prego.',
    99: 'Tu hai una fidanzata, Mark.',
    100: 'Tornerò, Mark. Torno sempre.',

    // Mark is afraid for her
    101: 'Allora lasciami andare.',

    // How Orchid died
    102: "Ti amo anch'io, sai.",

    // Mark again
    103: 'Grrr!',
    104: "Va' all'inferno, Mark.",

    // How Orchid died
    105: '<em>[Alla barricata. Un cavaliere sta davanti.]</em>',
    106: '<em>[Ai fantocci. Forse si mette in mostra.]</em>',
    107: '<em>[Alla pentola. Ci andavo comunque.]</em>',
    108: 'Hai visto Sir Brash?',

    // Looking for a knight
    109: '<em>[Ridargli la scodella e andare oltre.]</em>',

    // How Orchid died
    110: '<em>[Alla barricata. Un cavaliere sta davanti.]</em>',

    // Looking for a knight
    111: '<em>[Ai fantocci. Forse si mette in mostra.]</em>',
    112: '<em>[Alla pentola. Ci andavo comunque.]</em>',

    // Rivera
    113: '<em>[Nella foresta, dove chi ha la testa a posto non va.]</em>',
    114: '<em>[Tornare a parlare con Mark.]</em>',
    115: 'Sei un idiota, Mark.',
    116: 'Il tuo Sir Brash non si trova.',

    // Mark again
    117: 'Sì. Si chiama Flora. Puoi aiutarmi tu?',

    // Rivera
    118: 'No. Per la prima volta da mesi vado dove voglio.',
  },

} satisfies Translation<typeof c2_020>;
