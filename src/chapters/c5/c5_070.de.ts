/*
 * Holds the German lines for c5_070, keyed by the same npc and pc numbers as the conversation.
 * Speakers, voices, conditions and links stay in c5_070.ts, so only wording can be changed here.
 * The type imports leave no trace at run time, and satisfies has the compiler check the shape.
 */
import type { Translation } from '../words';
import type { c5_070 } from './c5_070';

/**
 * Four answers lead back to npc 2, through npc 1, 3, 5 or 6, so its text has to follow any of
 * those. Npc 7 is a second meeting point, reached from 9, 11, 12 and 13. Pc 3 says "keine Arme"
 * and npc 6 replies "Ich brauche keine", which needs a plural noun before it.
 */
export default {
  npc: {
    0: ['Eure Namen, wenn ich bitten darf, und langsam. Von uns zweien bin ich es, die schreibt. Sonst muss ich euch etwas antun.'],
    1: ['Der Gebieter ist eben erst hinausgegangen, durch den anderen Tunnel. Er war größer.'],
    2: ['Ich schreibe also: Eindringlinge. Dafür ist hier eine Zeile vorgesehen. Seid ihr da, um den Gebieter zu ärgern?'],
    8: ['Dann müsste ich ihn rufen.'],
    9: ['Ich hätte ihn längst rufen müssen. Ich stelle fest, dass ich es lieber lasse.'],
    7: ['Verzeiht, aber seid Ihr eine Hexe aus uralter Zeit?'],
    15: ['Ich bin nicht alt. Ich wurde ermordet.'],
    10: ['Das ist nicht wahr. Lebende Gäste des Gebieters tragen Ketten.'],
    11: ['Und das hätte ich dir nicht sagen dürfen. Ich lasse es weg.'],
    12: ['Das freut mich ein wenig. Ich werde schreiben, du hättest nichts gesagt.'],
    13: ['Was ist das? Es ist Freude. Ich dachte nicht, dass noch welche da ist. Ich werde schreiben, du hättest nichts gesagt.'],
    3: ['Das wird Rynn gewesen sein. Hat sie euch durchgelassen? Sie vergisst, wozu sie da ist.'],
    4: ['Bright. So also siehst du aus.'],
    5: ['Der Gebieter trug dein Herz durch dieses Zimmer. Er sagte zu ihm, du seist seine Feindin und würdest ihn verachten.'],
    6: ['Ich brauche keine. Ein paar Zauber kann ich noch. Ich kannte sehr viel mehr, ehe ich dem Gebieter begegnete.'],
  },

  pc: {
    0: 'Was fällt dir ein? Ich <em>bin</em> dein Gebieter!',
    1: 'So eine wie dich haben wir schon getroffen.',
    2: 'Ich bin das Haustier vom Gebieter. Und das ist Ari.',
    3: 'Was willst du uns denn antun? Du hast ja keine Arme.',
    4: 'Nein. Ich will Frieden mit ihm schließen.',
    5: 'Nein. Er hat uns herbestellt.',
    6: 'Na ja ... schon.',
    7: 'Ich würd ihn lieber umbringen. Aber das soll ja nicht gehen. Also ja.',
  },
} satisfies Translation<typeof c5_070>;
