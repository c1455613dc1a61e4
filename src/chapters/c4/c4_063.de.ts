/*
 * Gives the German wording of the cage dream, with a letter puzzle of its own, for the steps laid
 * out in c4_063.
 */
import type { Translation } from '../words';
import type { c4_063 } from './c4_063';

export default {
  npc: {
    0: ['...'],
    3: ['<em>Besitz ewig...</em>'],
    4: { anagram: ['besitz ewig', 'es gibt zwei'] },
    1: ['<em>Es gibt zwei.</em> Das hatte der Junge in seinen Wörtern versteckt. Er meinte wohl sich und mich.'],
    5: ['Sie haben dich wieder gefangen. So wie mich. Jetzt kannst du meine Hand nicht halten.'],
    13: ['Wir müssen kämpfen! Wir beide! Dann kommen wir raus!'],
    12: ['...'],
    11: ['...'],
    10: ['Du stehst ganz allein einem Demonspawn gegenüber. Was tust du?'],
    9: ['Ihr fiele bestimmt etwas ein, wenn sie nicht gerade an einem Kreuz hinge.'],
    8: ['Das war keine Kinderstimme. Ein Kreuz? Was für ein Kreuz?'],
    7: ['Ich wollte die Hand ausstrecken, und sie war angebunden.'],
    2: ['Vielleicht hieß das, was der Junge da sagte, gar nichts. Vielleicht hatte er nur Angst.'],
  },

  pc: {
    0: 'Raze? Du bist wieder ein Kind!',
    1: 'Wo bist du?',
    2: 'O nein. Nicht schon wieder.',
  },
} satisfies Translation<typeof c4_063>;
