/*
 * Holds the Italian lines for c5_085, keyed by node number, with the strong and em tags kept
 * inside the strings.
 */
import type { Translation } from '../words';
import type { c5_085 } from './c5_085';

/**
 * Pc 4 says "È successo qualcos'altro" and leads to npc 7, "Sono successo io", so both need the
 * same verb. Pc 2 and npc 6 share "incidente" in the same way. "Tuo?" in pc 9 agrees with "errore"
 * in npc 6 and 8, the two lines that offer it.
 */
export default {
  npc: {
    0: ['Orchid sapeva che cosa portava in grembo. Aveva letto ogni parola mai scritta in proposito.'],
    1: ["Doveva sapere l'<strong>ora</strong>. E un attimo prima ti manda a casa, e poi vengono a prenderti."],
    2: ['Dovevi crescerle il figlio, e ti hanno messa su un patibolo. Più forte, Bright, lui fa chiasso. Era questo il piano?'],
    3: ["<em>Lei</em> sì. L'aveva scritto, e sottolineato."],
    4: ["L'errore non l'ha fatto lei. L'ho fatto io."],
    9: ['No.'],
    5: ["No. Non era questo. Ma l'errore non l'ha fatto lei. L'ho fatto io."],
    6: ["Quella notte non c'è stato nessun incidente. C'è stato un errore, ed era mio."],
    7: ['Sì. Sono successo <strong>io</strong>.'],
    8: ["L'errore era mio. Non è mai stato suo."],
  },

  pc: {
    0: 'Il momento esatto non lo può calcolare nessuno.',
    1: 'Se la metti così... no. Non era questo.',
    2: 'È stato un incidente!',
    3: 'Dove vuoi arrivare?',
    4: "È successo qualcos'altro. Vero?",
    5: '<em>Tu?</em>',
    6: 'Che vuoi dire?',
    7: 'Ma tu eri appena nato.',
    8: '...',
    9: 'Tuo?',
  },
} satisfies Translation<typeof c5_085>;
