/*
 * Gives the German wording for the conversation over Fisher's body, keyed by the same numbers as
 * the English lines in c4_010. Speakers, pictures, links and conditions stay there, so a line's
 * number is what ties it to its place in the scene. The English script is imported as a type alone
 * and is gone at run time.
 */
import type { Translation } from '../words';
import type { c4_010 } from './c4_010';

export default {
  npc: {
    1: ['...'],
    3: ['Jemand rief meinen Namen, und Brash und ich sahen beide den Toten an. Da kam Jasper gerannt, Tunes hinter ihm.'],
    6: ['Fisher? O nein ... Nein, seine Augen sind offen, lasst mich sie ihm zumachen, Sir, wenigstens das.'],
    5: ['Die Augen gehen zu. Tunes sieht noch einiges an ihm, das nicht mehr zugeht.'],
    4: ["Bleib daheim, hab ich zu dem Alten gesagt. Zweimal hab ich's gesagt. Das hat er jetzt davon."],
    8: ['Doch nicht Fisher. Er hat uns Äpfel mitgebracht, für jeden einen.'],
    9: ['Das Blut auf meiner Rüstung war meins. Er hielt es für Fishers und wollte es mit dem Handschuh abwischen.'],
    7: ['Lass, Mädchen. Den zweien musst du gar nichts erklären.'],
    12: ['Los jetzt. Und du, Junge, Finger weg von seinen Augen! Der Alte hat immer gern Wache gehalten.'],
    10: ['Doch nicht Fisher. Er hat uns Äpfel mitgebracht, für jeden einen.'],
    13: ['Undankbares kleines Biest. Ich hätte dich ihm lassen sollen.'],
    14: ['...'],
    16: ['Tunes hat nichts gesehen, Sir. Jasper hat auch nichts gesehen. Die Soldaten sind treu.'],
    15: ['Dann marsch. Steh auf, Junge, und Finger weg von seinen Augen! Der Alte hat immer gern Wache gehalten.'],
    2: ['...'],
  },

  pc: {
    0: 'Er ist auf mich los, Jasper. Mit seinem Apfelmesser.',
    1: 'Er hat Kind zu mir gesagt und mich aufgeschnitten.',
    2: 'Er wollte mich wegzerren. Ich wollte nicht mit.',
    3: 'Sir Brash hat ihn ermordet! Fisher hat mir nie was getan!',
    4: 'Er hat gekniet, und Brash hat zugeschlagen.',
    5: '...',
  },
} satisfies Translation<typeof c4_010>;
