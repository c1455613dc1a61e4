/*
 * Puts the cage dream into Italian, while the steps and their links stay in c4_063.
 */
import type { Translation } from '../words';
import type { c4_063 } from './c4_063';

/**
 * Solving the puzzle in 4 leads to 1 and failing it leads to 2, so 2 must not give 'sono in due'
 * away. Both phrases use the same nine letters, counting repeats.
 */
export default {
  npc: {
    0: ['...'],
    3: ['<em>Un nodo sei...</em>'],
    4: { anagram: ['un nodo sei', 'sono in due'] },
    1: ["<em>Sono in due.</em> Il bambino l'aveva nascosto in quelle parole. Voleva dire lui e me, immaginai."],
    5: ['Ti hanno presa di nuovo, come me. Adesso non puoi tenermi per mano.'],
    13: ['Dobbiamo lottare! Tutti e due! Così usciamo!'],
    12: ['...'],
    11: ['...'],
    10: ['Sei sola, faccia a faccia con un demonspawn. Che cosa fai?'],
    9: ['Qualcosa le verrebbe in mente, ne sono certo, se non fosse appesa a una croce.'],
    8: ['Non era la voce di un bambino. Una croce? Quale croce?'],
    7: ['Cercai di tendere la mano, ed era legata. Aveva ragione lui.'],
    2: ['Forse le parole del bambino non nascondevano niente. Forse aveva solo paura.'],
  },

  pc: {
    0: 'Raze? Sei di nuovo bambino!',
    1: 'Dove sei?',
    2: "Oh, no. Un'altra volta.",
  },
} satisfies Translation<typeof c4_063>;
