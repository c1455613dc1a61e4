/*
 * Holds the German lines for c5_085, where short answers lean on the exact grammar of the line
 * before them. The links that pair them are in c5_085.ts.
 */
import type { Translation } from '../words';
import type { c5_085 } from './c5_085';

/**
 * Npc 4 and 5 end in "habe ich gemacht" and offer pc 5, "Du?". Npc 6 and 8 say the mistake was
 * "meiner" and offer pc 9, "Deiner?", which is masculine to agree with "Fehler". Replacing that
 * noun with one of another gender would mean changing all of these lines.
 */
export default {
  npc: {
    0: ['Orchid wusste, was sie da trug. Sie hatte jedes Wort gelesen, das je darüber geschrieben wurde.'],
    1: ['Sie muss die <strong>Stunde</strong> gewusst haben. Und kurz davor schickt sie dich heim, und dann holt dich die Wache.'],
    2: ['Ihren Sohn solltest du aufziehen, und man stellt dich aufs Schafott. Sprich lauter, er schreit so. War das ein Plan?'],
    3: ['<em>Sie</em> schon. Sie hatte ihn aufgeschrieben und unterstrichen.'],
    4: ['Sie hat keinen Fehler gemacht. Den habe ich gemacht.'],
    9: ['Nein.'],
    5: ['Nein. War es nicht. Aber sie hat keinen Fehler gemacht. Den habe ich gemacht.'],
    6: ['In jener Nacht gab es keinen Unfall. Es gab einen Fehler, und das war meiner.'],
    7: ['Ja. <strong>Ich</strong> bin passiert.'],
    8: ['Es war mein Fehler. Ihrer war es nie.'],
  },

  pc: {
    0: 'Den genauen Moment kann keiner ausrechnen.',
    1: 'Wenn du es so sagst ... nein. War es nicht.',
    2: 'Es war ein Unfall!',
    3: 'Worauf willst du hinaus?',
    4: 'Da ist noch was passiert. Oder?',
    5: '<em>Du?</em>',
    6: 'Was meinst du damit?',
    7: 'Aber da warst du doch noch ein Säugling.',
    8: '...',
    9: 'Deiner?',
  },
} satisfies Translation<typeof c5_085>;
