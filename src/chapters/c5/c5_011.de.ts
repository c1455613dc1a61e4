/*
 * Carries the German text of `c5_011`, in which Ari feels Bright's pulse while they talk about how
 * to deal with the one who holds the heart. As in the other translations, numbers under `npc` and
 * `pc` place the lines, and the object contains nothing but words. The type-only imports leave no
 * trace at run time.
 */
import type { Translation } from '../words';
import type { c5_011 } from './c5_011';

/**
 * Several lines lean on the noun "Herz" in `npc` 0: "Deinem" and "Meins" in 1 and "es" in 4 and 11
 * agree with it, so a different noun there would break them. In 11, "sie" is the hand, not the
 * heart. `npc` 9 and 12 hold the same sentence under two numbers, so a change to one belongs in
 * the other too. Bright drops endings, as in "trau" and "hätt", where Ari speaks in full forms.
 * The `<strong>` tags mark the stressed word and must stay in pairs.
 */
export default {
  npc: {
    0: ['Gibst du mir dein Handgelenk? Dein Herz schlägt noch. Nur bestimmt jetzt er, wie lange, und wie weit du gehen darfst.'],
    1: ['Es ist <strong>schrecklich</strong>, was er getan hat. Deinem hat er Tag und Nacht zugehört. Meins wollte nie jemand hören.'],
    2: ['Es wird ruhiger. Du meinst es ernst! Du willst Frieden mit ihm, sogar jetzt noch?'],
    6: ['Er hat jetzt, was er wollte, und muss dich nicht mehr anlügen. Vielleicht ist er nun sogar ehrlich.'],
    7: ['Dann hoffen wir das Beste. Meine Meisterin hat es nie erlaubt. Es verfälscht die Messung, sagte sie.'],
    5: ['Könnten wir doch alle Freunde sein! Du bist so mutig. Und ich bin einem Demonspawn begegnet! Er wollte mit mir spielen!'],
    20: ['Er war so höflich zu mir. So ist man wohl zu jemandem, der einem die Tür aufhält.'],
    19: ['So ist meine Meisterin nicht. Sie streitet mit jedem. Aber man hört sie immer kommen.'],
    18: ['Sie hat vorhin nach mir gerufen, und ich bin zum ersten Mal nicht gegangen. Wir müssen an den Zellen vorbei, und dann –'],
    17: ['Aris Finger schlossen sich um mein Handgelenk. Etwas ging durchs Haus, wie der Luftzug, wenn die Haustür aufgeht.'],
    16: ['...'],
    15: ['Das Portal! Es wacht auf! Aber ich habe es gar nicht angefasst!'],
    14: ['Auf der anderen Seite bewegte sich etwas. Es konnte einer sein, oder zwei.'],
    8: ['Dann sei vorsichtig. Sag es nicht laut. Ich würde es auch nicht zu deutlich denken.'],
    9: ['Aber es kann immer noch gut ausgehen. Das kommt vor. Ich habe davon gelesen.'],
    3: ['Und wenn er dich nicht lässt? Würdest du kämpfen? Sag nichts, ich fühle es schon. Doch, sag es.'],
    11: ['Bitte sei vorsichtig. Er hat es in der Hand. Er müsste sie nur zumachen.'],
    12: ['Aber es kann immer noch gut ausgehen. Das kommt vor. Ich habe davon gelesen.'],
    10: ['Ich weiß nicht. Ich glaube, ich würde mich erst einmal bei ihm entschuldigen.'],
    4: ['Ihn aufhalten? Du meinst, gegen ihn kämpfen? Kein Wunder, dass es so rennt.'],
  },

  pc: {
    0: 'Ich trau ihm immer noch. Wir vertragen uns wieder.',
    1: 'Ich geh hin, wo ich will. Mit Herz oder ohne.',
    2: 'Das ist krank. Den muss einer aufhalten.',
    3: 'Er hat mein Herz. Also gehorch ich ihm.',
    4: 'Wenn er wieder bei Verstand ist. Ich hätt ihn gern auf meiner Seite.',
    5: 'Was denn sonst? Und er fehlt mir, der Idiot.',
    6: 'Ich hab genug Blut gesehen. Ich will lieber reden.',
    7: 'Ersticken soll er. Aber erst mal tu ich, was er sagt.',
    8: 'Nein. Ich würd mit ihm reden. Das tut er doch so gern.',
    9: 'Nur wenn er so dumm ist und mich dazu zwingt.',
    10: 'Ja. Würdest <strong>du</strong> das nicht, wenn es dein Herz wäre?',
    11: 'Wär der Feigling noch da, hätt ich schon angefangen.',
    12: 'Nur wenn es gar nicht anders geht.',
  },
} satisfies Translation<typeof c5_011>;
