import type { Translation } from '../words';
import type { c5_011 } from './c5_011';

export default {
  npc: {
    0: ['Wer dein Herz hat, bestimmt, wie weit du gehen darfst. Sir Brash lebt seit sieben Jahren so.'],
    1: ['Und Raze muss dir Tag und Nacht zugehört haben. So hat mich nie jemand gewollt. Es ist <strong>schrecklich</strong>.'],
    2: ['Du willst also Frieden mit ihm? Sogar jetzt noch?'],
    6: ['Er hat jetzt, was er wollte. Da muss er dich nicht mehr anlügen. Vielleicht ist er nun sogar ehrlich.'],
    7: ['Hoffen wir das Beste. Meine Meisterin hat das immer verboten. Es verfälscht die Messung.'],
    5: ['Könnten wir doch alle Freunde sein! Du bist so mutig, Bright. Und ein Demonspawn hat gefragt, ob ich mit ihm spiele!'],
    20: ['Und die ganze Zeit hat er nur auf dein Herz gewartet.'],
    19: ['So ist meine Meisterin nicht. Sie streitet mit jedem. Aber man hört sie immer kommen.'],
    18: ['Sie hat vorhin nach mir gerufen, und ich bin nicht gegangen. Wir müssen zurück, an den Zellen vorbei, und dann –'],
    17: ['Etwas ging durchs ganze Haus, wie der Luftzug, wenn jemand die Haustür aufmacht.'],
    16: ['...'],
    15: ['Das Portal! Es wacht auf! Aber ich habe es gar nicht angefasst!'],
    14: ['Auf der anderen Seite stand jemand. Ich konnte nicht erkennen, ob es einer war oder zwei.'],
    8: ['Dann sei vorsichtig. Sag es nicht laut. Ich würde es auch nicht zu deutlich denken.'],
    9: ['Aber es kann immer noch gut ausgehen. Das kommt vor. Ich habe davon gelesen.'],
    3: ['Und wenn er dich nicht lässt? Würdest du gegen ihn kämpfen?'],
    11: ['Bitte sei vorsichtig. Er war ganz außer sich, und um dich zu zerbrechen, braucht er nur eine Hand.'],
    12: ['Aber es kann immer noch gut ausgehen. Das kommt vor. Ich habe davon gelesen.'],
    10: ['Ich weiß nicht. Ich glaube, ich würde mich erst einmal bei ihm entschuldigen.'],
    4: ['Ihn aufhalten? Heißt das, du willst gegen ihn kämpfen?'],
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
