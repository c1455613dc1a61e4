/*
 * Holds the Italian lines for c5_070, matched to the conversation by number. The order of play
 * comes from the links in c5_070.ts: 8 leads to 9, then 7, then 15, which is also how the lines
 * are laid out here.
 */
import type { Translation } from '../words';
import type { c5_070 } from './c5_070';

/**
 * The ghost says voi to both visitors in npc 0, 2, 3 and 11, but tu to Bright in 4, 5, 12 and 13.
 * "Intruse", "venute" and "lasciate" are feminine because both are women. Pc 4 and 5 raise G nice
 * and pc 7 raises G rude, so their tone should keep matching those effects.
 */
export default {
  npc: {
    0: ["I vostri nomi, di grazia, o sono tenuta a farvi del male. E adagio: siamo in due, e quella che scrive sono io."],
    1: ["Il Padrone è uscito un momento fa, dall'altra galleria. Era più alto."],
    2: ["Scriverò: intruse. C'è una riga apposta. Siete venute per fare un torto al Padrone?"],
    8: ['Allora dovrei chiamarlo.'],
    9: ["A quest'ora avrei già dovuto chiamarlo. Mi accorgo di non averne voglia."],
    7: ['Perdonate, siete una strega dei tempi antichi?'],
    15: ['Non sono vecchia. Mi hanno assassinata.'],
    10: ['Non è vero. Gli ospiti vivi del Padrone portano le catene.'],
    11: ['E questo non avrei dovuto dirvelo. Lo ometterò.'],
    12: ['La cosa mi fa un certo piacere. Scriverò che non hai detto nulla.'],
    13: ["E questa che cos'è? È gioia. Non credevo che me ne fosse rimasta. Scriverò che non hai detto nulla."],
    3: ['Sarà stata Rynn. Vi ha lasciate passare? Dimentica perché sta lì.'],
    4: ['Bright. Dunque è questo il tuo aspetto.'],
    5: ['Il Padrone ha portato il tuo cuore per questa stanza. Gli diceva che eri sua nemica, e che lo disprezzavi.'],
    6: ["Non me ne servono. So ancora qualche incantesimo. Ne sapevo molti di più, prima d'incontrare il Padrone."],
  },

  pc: {
    0: 'Come osi? Sono <em>io</em> il tuo Padrone!',
    1: "Una come te l'abbiamo già incontrata.",
    2: 'Io sono la bestiola del Padrone. E lei è Ari.',
    3: 'E che vuoi farci? Non hai neanche le braccia.',
    4: 'No. Voglio fare pace con lui.',
    5: 'No. Siamo qui per ordine suo.',
    6: "Be'... sì.",
    7: 'Preferirei ucciderlo. Ma dicono che non si può. Quindi sì.',
  },
} satisfies Translation<typeof c5_070>;
