/*
 * Holds the German lines for c5_095, a run told in the first person that turns into quotations
 * from a remembered book. Which lines are heard depends on conditions in c5_095.ts, so neighbours
 * here are not necessarily neighbours in play.
 */
import type { Translation } from '../words';
import type { c5_095 } from './c5_095';

/**
 * Npc 4 can follow 5, 7 or 8, so it must not assume that Ari or the blade has just been mentioned.
 * Npc 3 can likewise follow 5 or 7. The remembered part runs downwards from 20 to 11. The name in
 * npc 13 must be spelled as in npc 12, where she repeats it. "Der falsche Raze" in npc 6 is also
 * the German heading of the IMPOSTOR entry in journal.ts.
 */
export default {
  npc: {
    0: ['Hinter der Tür war es heiß und dunkel, und den Jungen hörte ich immer noch. Weit vorn glühte etwas.'],
    1: ['Es war ein See aus Feuer. Die Brücke darüber war jemandes Rückgrat.'],
    6: ['Der falsche Raze war hinübergekommen. Dann käme ich auch hinüber.'],
    5: ['Ich rannte, und es war heiß, und ich rannte, und die Knochen klackten unter mir, und das andere Ende blieb, wo es war.'],
    2: ['Warum hatte er Ari mitgenommen? Um mir wehzutun? Oder weil ich mit ihr jemanden zum Reden hatte?'],
    7: ['Ich rannte und dachte, lass sie am Leben sein, lass sie noch am Leben sein.'],
    3: ["Die Klinge schlug mir gegen die Hüfte. Wäre das gerecht? Für S'yke, und für Rynn?"],
    8: ['Er durfte die Klinge nicht sehen, ehe es so weit war. Ich schob sie hinten unter den Gürtel.'],
    4: ['Etwas Schnelligkeit musste ich mir für den Schluss aufheben. Er war auch schnell, und inzwischen hatte er wieder Luft.'],
    9: ['...'],
    20: ['Es musste etwas geben, das ihn aufhielt. Ich rannte und kramte im Kopf nach allem, was ich je über ihn gehört hatte.'],
    19: ['...'],
    18: ['In Orchids Bibliothek hatte es ein Buch gegeben. Ari selbst hatte es mir in die Hände gelegt.'],
    17: ["Die Hexe S'yke und ihre Schülerin Rynn, beide aus El'shei, sind weithin bekannt für ihre Versuche an Demonspawn."],
    16: ['Ein Jahr nachdem ihr Buch erschienen war, verschwanden beide spurlos.'],
    15: ['Es heißt, ihr Zögling sei entkommen und habe sich gerächt.'],
    14: ['<em>Wir fanden den Säugling unter einem Baum, starr vor Angst, zu Füßen seiner toten Mutter.</em>'],
    13: ['<em>Wir nannten ihn Dorius. Bald hasste er diesen Namen.</em>'],
    12: ['Dorius?'],
    11: ['Ich rannte weiter und behielt seinen Namen im Mund wie einen Stein.'],
  },

  pc: {
    0: '<em>[Ja. Er hat es verdient.]</em>',
    1: '<em>[Nein. Sie haben ihn ja so gemacht.]</em>',
    2: '<em>[Für den Jungen wäre es das.]</em>',
    3: '<em>[Das überleg ich mir, wenn ich wieder Luft kriege.]</em>',
  },
} satisfies Translation<typeof c5_095>;
