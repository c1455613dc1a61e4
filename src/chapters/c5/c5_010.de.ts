/*
 * Supplies the German words for the talk at the locked door. Entries correspond to those of
 * `c5_010` by number under `npc` and `pc`, while links, pictures and actions stay in the
 * conversation itself. Both imports are types only and vanish on compiling, so loading this text
 * does not load the conversation.
 */
import type { Translation } from '../words';
import type { c5_010 } from './c5_010';

/**
 * A reply has to fit the choice that leads to it. Choice 3 links to `npc` 8, so "Mir auch" must
 * complete "Lieber hat er es als Rivera"; rewording one means checking the other. `npc` 0 has an
 * empty text list in the conversation, hence no entry here.
 */
export default {
  npc: {
    1: ['In einem hatte Raze recht gehabt. Hinter mir stand eine Hexe.'],
    3: ['Ari kam und legte das Ohr an die Tür, neben meins. Jetzt war es nur noch eine Tür.'],
    2: ['Aber er war doch deinetwegen hier. Er hatte dich so lieb! Warum hat er ...'],
    4: ['Das verstehe ich. Aber bitte noch nicht. Er hat dein Herz, und mehr als eine Nadel braucht er nicht.'],
    5: ['Es tut mir so leid, Bright. Ich wollte dich zu deinem Herzen bringen, und dann habe ich <em>ihn</em> hingebracht.'],
    13: ['Auf der einen Seite war meine Meisterin und auf der anderen er. Dazwischen war nirgends mehr Platz.'],
    9: ['Beim ersten Mal habe ich dabei geholfen. Aber an dieser Tür lasse ich dich nicht allein.'],
    11: ['Ich kann elf Schriften lesen, Bright. Und diese Tür bekomme ich nicht auf.'],
    12: ['Ja. Das sagt meine Meisterin auch.'],
    6: ['Er hat bestimmt seine Gründe. Du könntest ihn danach fragen. Nur vielleicht ... nicht mit diesen Worten.'],
    7: ['Er hatte solche Angst, dass du ihn verlässt. Und jetzt hat er dir einen Grund dafür gegeben.'],
    8: ['<strong>Mir</strong> auch. Ich weiß, was sie damit vorhatte. Ich musste es ins Reine schreiben.'],
  },

  pc: {
    0: 'Das büßt er mir. Dafür sorg ich selber.',
    1: 'Was ist der blöden Ziege bloß über die Leber gelaufen?',
    2: 'Er traut mir zu, dass ich ihn verrate. <em>Mir.</em>',
    3: 'Lieber hat er es als Rivera.',
    4: '...',
    5: 'Er hat uns beide reingelegt. Du kannst nichts dafür, und ich auch nicht.',
    6: 'Jedes Mal, wenn ich einem traue, werd ich beklaut! Jedes Mal!',
    7: 'Du hast es gut gemeint. Danke, Ari.',
    8: 'Eine schöne Hilfe bist du, du dumme Gans.',
  },
} satisfies Translation<typeof c5_010>;
