import type { Translation } from '../words';
import type { c4_010 } from './c4_010';

/**
 * The heroine's answers carry her gender, as in 'aggredita', and Sir Brash calls her 'ingrata', so
 * a reworded line must keep the feminine.
 */
export default {
  npc: {
    1: ['...'],
    3: ['Qualcuno mi chiamò per nome. Brash e io guardammo tutti e due il morto. Ma era Jasper, di corsa, con Tunes dietro.'],
    6: ["Fisher? Oh, no... No, ha gli occhi aperti, signore, lasciate che glieli chiuda, lasciatemi fare almeno questo."],
    5: ['Gli occhi si chiudono. Il resto di Fisher no.'],
    4: ["Gliel'avevo detto, al vecchio, di starsene a casa. Due volte gliel'ho detto. Ecco come va a finire."],
    8: ['Proprio Fisher? Ma se ci aveva portato le mele. Una per ciascuno.'],
    9: ["Il sangue sulla mia armatura era mio. Lui credeva che fosse di Fisher, e provò a pulirlo col guanto."],
    7: ['Lascia stare, ragazza. A quei due non devi spiegare niente.'],
    12: ['Andiamo. E tu, ragazzo, lasciagli stare gli occhi! Al vecchio è sempre piaciuto fare la guardia.'],
    10: ['Proprio Fisher? Ma se ci aveva portato le mele. Una per ciascuno.'],
    13: ['Ingrata che non sei altro. Dovevo lasciarti a lui.'],
    14: ['...'],
    16: ['Tunes non ha visto niente, signore. Nemmeno Jasper ha visto niente. I soldati sono fedeli.'],
    15: ['E allora in marcia. In piedi, ragazzo, e lasciagli stare gli occhi! Al vecchio è sempre piaciuto fare la guardia.'],
    2: ['...'],
  },

  pc: {
    0: 'Mi ha aggredita, Jasper. Col coltello delle mele.',
    1: 'Mi chiamava figliola, e mi ha aperto il petto.',
    2: 'Voleva trascinarmi via. Io non volevo.',
    3: "Sir Brash l'ha assassinato! Fisher non mi ha mai toccata!",
    4: "Era in ginocchio, e Brash l'ha ammazzato.",
    5: '...',
  },
} satisfies Translation<typeof c4_010>;
