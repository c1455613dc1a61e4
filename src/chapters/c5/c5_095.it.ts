/*
 * Holds the Italian lines for c5_095, where the player's four answers are thoughts and so stand in
 * square brackets inside em tags. Narration and book quotations share the npc block, and c5_095.ts
 * says which is which through its speaker field.
 */
import type { Translation } from '../words';
import type { c5_095 } from './c5_095';

/**
 * Pc 0 to 2 answer the "Sarebbe stata giustizia?" of npc 3, and all four answers lead to npc 8. Pc
 * 0 raises G RazDisrespect and pc 1 lowers it, so the first should stay harsh and the second
 * forgiving. Npc 13 and 14 are in the witches' own "we" and keep their em tags, unlike 15 to 17,
 * which talk about the witches.
 */
export default {
  npc: {
    0: ["Dietro la porta era caldo e buio, e sentivo ancora il bambino. Molto più avanti ardeva qualcosa."],
    1: ['Era un lago di fuoco. Lo attraversava un ponte, e il ponte era la spina dorsale di qualcuno.'],
    6: ["L'impostore era passato. Potevo passare anch'io."],
    5: ["Corsi, e faceva caldo, e corsi, e le ossa scattavano sotto gli stivali, e l'altra riva restava sempre dov'era."],
    2: ['Perché aveva preso Ari? Perché voleva farmi male? O perché avevo qualcuno con cui parlare?'],
    7: ["Correvo, e pensavo, fa' che sia viva, fa' che sia ancora viva."],
    3: ["La lama mi batteva sul fianco. Sarebbe stata giustizia? Per S'yke, e per Rynn?"],
    8: ['Non doveva vedere la lama prima del tempo. Me la infilai nella cintura, dietro.'],
    4: ["Dovevo tenere da parte un po' di velocità per la fine. Lui sarebbe stato veloce, e ormai aveva ripreso fiato."],
    9: ['...'],
    20: ['Doveva esserci qualcosa che potesse fermarlo. Correvo, e mi rovesciavo la testa come una tasca.'],
    19: ['...'],
    18: ["Nella biblioteca di Orchid c'era un libro. Me l'aveva messo in mano Ari."],
    17: ["La strega S'yke e la sua apprendista Rynn, entrambe di El'shei, sono note ovunque per i loro esperimenti sui demonspawn."],
    16: ["Un anno dopo l'uscita del libro scomparvero entrambe, senza lasciare traccia."],
    15: ['Si crede che il loro pupillo sia fuggito e si sia vendicato.'],
    14: ['<em>Trovammo il neonato sotto un albero, impietrito dalla paura, ai piedi della madre morta.</em>'],
    13: ['<em>Lo chiamammo Dorius. Non tardò a odiare quel nome.</em>'],
    12: ['Dorius?'],
    11: ['Continuai a correre, con quel nome in bocca come un sasso.'],
  },

  pc: {
    0: "<em>[Sì. Se l'è cercata.]</em>",
    1: "<em>[No. Sono loro che l'hanno fatto così.]</em>",
    2: '<em>[Per il bambino sì.]</em>',
    3: '<em>[Ci penserò quando avrò fiato.]</em>',
  },
} satisfies Translation<typeof c5_095>;
