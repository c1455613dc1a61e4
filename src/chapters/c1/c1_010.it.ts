import type { Translation } from '../words';
import type { c1_010 } from './c1_010';

export default {
  npc: {
    // The dream
    1: ['...'],
    11: ['Avevo in mano tre vite. Erano in buone mani, dicevano tutti.'],
    10: ['Ormai avevo parecchi incubi, e quello era il più puntuale.'],
    9: ["La donna piangeva lì, a un passo da me. Allungavo la mano, e piangeva da un'altra parte."],
    8: ['Agli altri i sogni passavano prima di colazione. I miei restavano a guardarmi mangiare.'],
    7: ['Lei parlava di cose che nessuno mi aveva mai insegnato, e al risveglio le sapevo.'],
    6: ['Quel sogno mi stava addosso come il cappotto di un altro, con la sua roba ancora in tasca.'],
    5: ['...'],
    4: ["Nella mia cella c'è posto per due pensieri. Uno è la donna che piange. L'altro è una lettera."],
    3: ['...'],

    // The house
    2: ['Quella primavera mio padre perse il lavoro, e alla sua età non ne trovò un altro. Mangiavamo di conseguenza.'],
    13: ['La casa era ancora nostra. Ogni tanto ne facevo il giro, per vedere che altro ci restava.'],
    14: ['Un letto per i miei, uno per me. Le lenzuola erano quasi tutte toppe, ma toppe pulite.'],
    15: ['Orzo per due giorni, e sale. Di sale eravamo ricchi.'],
    16: ['Mangiare era un tale avvenimento che mia madre tirava fuori la tazza buona, quella aggiustata una volta sola.'],
    20: ['Doveva succedere qualcosa, e presto. Ad aspettare avevamo già provato.'],
    17: ['Il cappotto di mio padre era in casa. Mio padre no.'],
    21: ['Era dagli amici, in fondo al vicolo. Poveri anche loro, però lì si <strong>cenava</strong>.'],
    18: ['Un piano solo, con un tetto che bagnava tutti e tre allo stesso modo. Gli volevo bene.'],

    // Mother
    19: ['Mia madre rientrava sempre senza far rumore. Al rumore pensava la tosse.'],
    24: ['I soldi per mangiare ci bastano per altri quattro giorni. Tre, se viene qualcuno.'],
    23: ['Perciò vado a servizio dai nobili. Sporcano come tutti, mi dicono.'],
    22: ['A strofinare pavimenti, alla mia età! Ma tu mangi, e non se ne parla più.'],
    25: ['Prima che rispondesse, bussarono.'],
    27: ['Restammo zitte tutte e due, finché non parlò la porta.'],
    26: ['Mia madre andò ad aprire e tornò con una lettera. Si era asciugata le mani apposta.'],
    38: ["L'ha portata un ragazzino, è per te. Si aspettava una moneta. Gli ho dato il buongiorno."],

    // The letter
    37: ['Non mi aveva mai scritto nessuno. La gente che conoscevo abitava tutta a portata di voce.'],
    36: ['La carta era più spessa delle mie suole.'],
    35: ["Cominciai dal fondo, come faceva mio padre con i conti. C'era scritto: Orchid."],
    34: ['...'],
    33: ['Orchid era la strega guaritrice di Feline. La gente faceva giorni di viaggio per star male nella sua bottega.'],
    32: ["Mezzo Shermyr del Sud le doveva la vita. L'altra metà dava il suo nome alle figlie."],
    31: ['Una boccetta costava pochi soldi. Ma a Feline tossivano tutti, e lei ormai abitava tra i nobili.'],
    30: ['...'],
    29: ['...'],
    28: ['Cara Bright, sento dire che cercate lavoro. Forse è il lavoro che cerca voi.'],
    39: ["Orchid sa che cos'ha in petto ognuno di noi. È una fortuna essere nelle sue mani."],
    40: ['Mi serve aiuto in bottega. Vorrei una persona che resti, quando le cose si fanno difficili.'],
    43: ['Venite a casa mia domani a mezzogiorno. Non sarete la sola. Non lasciatevi scoraggiare.'],
    42: ['Ti ha scelta Orchid in persona! Gli dèi ci benedicono! Non piango mica. Sono le cipolle.'],
    41: ['Cipolle non ne avevamo. Un posto da Orchid voleva dire cipolle, e vicini che salutavano per primi.'],

    // The night before
    44: ['Entro sera avevo già speso la prima paga. Mi mancava solo il posto.'],
    45: ['Non riuscivo a dormire. Chissà quante ne aveva in tasca, di lettere, quel ragazzino.'],
    46: ['Mia madre mi aveva tinto di blu il suo vestito da sposa. Quando mi avviai da Orchid era quasi asciutto.'],
  },
  pc: {
    0: 'Con quella tosse? No. Il lavoro lo cerco io.',
    1: 'Due soldi da sguattera? E a me che resta?',
    2: '<em>[Non mi viene una parola.]</em>',
    3: 'E il mio nome come lo sa?',
    4: 'Oh, mamma.',
    5: 'Lavorare. Devo proprio?',
    6: '...',
    7: '<em>[Imparerei a guarire. La mamma per prima.]</em>',
    8: '<em>[Si mangerebbe. Non chiedo altro.]</em>',
    9: '<em>[I soldi. Lo farei per i soldi.]</em>',
    10: '<em>[Dai nobili! E ai miei, tanti saluti.]</em>',
    11: '<em>[Pregare tutti e tre gli dèi, non si sa mai.]</em>',
    12: '<em>[Domani sera, cipolle.]</em>',
    13: '<em>[Scommetto che è arrivata a mezza città.]</em>',
    14: '<em>[Agli altri capiterà qualche disgrazia.]</em>',
  },
} satisfies Translation<typeof c1_010>;
