/*
 * Holds the Italian wording of `c5_010`, with an array of lines for each `npc` number and a bare
 * string for each `pc` choice. The numbers tie a line to its place in the conversation; the order
 * of writing does not, since JavaScript lists integer keys in ascending order anyway.
 */
import type { Translation } from '../words';
import type { c5_010 } from './c5_010';

/**
 * `npc` 5 is reached from `npc` 4, 6, 7 and 8 and straight from choice 4, so its apology must read
 * well after any of them. `npc` 6 is narrower: it follows only choice 1 and refers to "queste
 * parole", so that choice has to stay rude.
 */
export default {
  npc: {
    1: ['Raze aveva avuto ragione su una cosa. Alle spalle avevo una strega.'],
    3: ["Ari venne ad appoggiare l'orecchio alla porta, accanto al mio, e ormai era solo una porta."],
    2: ['Ma era venuto qui per te. Ti voleva così bene! Perché mai...'],
    4: ["Vorrai fargliela pagare, lo so. Ma ti prego, non ancora. Ha il tuo cuore, e gli basta un ago."],
    5: ["Mi dispiace tanto, Bright. Volevo portarti dal tuo cuore, e ci ho portato lui."],
    13: ["Da una parte c'era la mia signora, dall'altra c'era lui, e non restava un posto dove stare."],
    9: ["L'ho fatto anch'io. Ma non ti lascio da sola davanti a questa porta."],
    11: ['So leggere undici alfabeti, Bright, e non sono riuscita nemmeno ad aprire una porta.'],
    12: ['Sì. Lo dice anche la mia signora.'],
    6: ['Avrà le sue ragioni. Potresti chiedergliele. Magari non... non con queste parole.'],
    7: ['Aveva tanta paura che tu lo lasciassi. E adesso ti ha dato un motivo per farlo.'],
    8: ["Anch'<strong>io</strong>. So che cosa voleva farne lei. Ho dovuto ricopiarlo in bella."],
  },

  pc: {
    0: 'Me la paga. Ci penso io.',
    1: 'Che gli è saltato in quella testaccia di capra?',
    2: 'Crede che potrei tradirlo. <em>Io.</em>',
    3: 'Meglio in mano sua che in mano a Rivera.',
    4: '...',
    5: 'Ha ingannato anche te. La colpa non è né tua né mia.',
    6: 'Ogni volta che mi fido di qualcuno, mi derubano! Ogni volta!',
    7: 'Volevi farmi del bene. Grazie, Ari.',
    8: "Bell'aiuto che sei stata, oca buona a nulla.",
  },
} satisfies Translation<typeof c5_010>;
