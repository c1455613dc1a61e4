/*
 * Supplies the German words for conversation c2_010 as two maps: npc for narration and spoken
 * lines, pc for the replies the player picks. The number is the join: entry 23 here is the text of
 * node 23 in c2_010.ts, which keeps the links, conditions, pictures and music. Play follows that
 * graph and not the order written here: npc 3 leads to 5, then to 4, which offers pc 0, 1 and 2,
 * and each of those goes to npc 6. Both imports are type-only, so loading this module does not
 * load the English conversation.
 */
import type { Translation } from '../words';
import type { c2_010 } from './c2_010';

/**
 * An answer must fit the reply that links to it: npc 23 opens with "Gar nichts" because pc 10 asks
 * "Was kommt als Nächstes?", so reword the two together. Where paths meet, the line must fit each
 * way in: npc 13 follows 12, 14, 15 and 16, and pc 22 is offered at both npc 31 and npc 37. Reply
 * pc 5 needs L BurnYours == 1, which pc 1 sets, so it can refer back to the question about the
 * woods. Npc 0 has no entry, as its text in c2_010.ts is an empty list.
 */
export default {
  npc: {
    // The title card
    1: ['...'],

    // Daylight
    3: ['Vor dem Tor schlug mir das Tageslicht ins Gesicht. Ich ging mit geschlossenen Augen weiter.'],
    5: ['Als ich wieder sehen konnte, waren da Bäume, und dahinter keine Wand. Ich hatte schon nach ihr gesucht.'],
    4: ['Sind die Wälder hier oben nicht herrlich? So viel Luft, und noch keiner hat sie geatmet.'],

    // The knife
    6: ['Rose lächelte mich an, nahm mein Handgelenk und stieß mir ihr Messer in den Arm.'],
    10: ['Es steckte bis zum Griff. Als sie es herauszog, kam das Blut hinterher.'],
    11: ['Ich drückte die andere Hand auf das Loch und spürte darin mein Herz schlagen.'],
    9: ["'tschuldige, Herzchen!"],
    8: ['Sie lächelte immer noch. Sie wischte die Klinge an einem Blatt ab und schob sie in die Scheide auf ihrem Rücken.'],
    7: ['Das musste ich sehen. Man hat mir erzählt, wie schnell du heilst, und ich glaube ja nie was unbesehen.'],

    // It closes
    12: ['Aber das geht doch gar nicht, Herzchen. Ich könnte es den ganzen Vormittag versuchen. Das ist ja das Schöne an dir.'],
    13: ["Zeig mal! Schnell, sonst verpassen wir's!"],
    22: ['Sie war schon bei mir und nahm mir die Finger von der Wunde, einen nach dem anderen.'],
    21: ['Nein, schau doch, wie das geht! Schau dir das an! Und ganz ohne Verband!'],
    20: ['Es blutete nicht mehr. Wo das Loch gewesen war, lief ein rosa Strich, und während ich hinsah, verblasste er.'],

    // A present
    23: ['Gar nichts, Herzchen, ich musste nur wissen, dass du es bist, Rothaarige gibt es ja genug.'],
    24: ['Da, nimm das Messer, für unterwegs, ihr kennt euch ja jetzt.'],
    28: ['Aber du brauchst eins. Wo wir hingehen, gibt es Bestien, und die laufen nicht weg, bloß weil du schnell heilst.'],

    // Why they need her
    29: ['Jetzt müssen wir aber wirklich los, Herzchen. In dem Lager sterben jeden Tag welche, und wir stehen hier und plaudern.'],
    32: ['Ach, nicht du auch noch. Man hört ja nichts anderes mehr. Die Verwundeten, der Proviant, die Verwundeten.'],
    33: ['Und das alles wegen Wölfen, dabei hab ich schon so schöne Kriege erlebt, mit Menschen drin und mit Musik und Post!'],

    // The Council
    31: ['Und du lernst zwei Freunde von mir kennen. Ritter, aus dem Rat von Scarcewall! Freust du dich schon?'],
    36: ['Das sind die Leute, denen Lord Mace traut. Wir sind so wenige, wir passen alle um einen Tisch.'],
    37: ['Und wir halten immer zusammen, also sei schön höflich zu ihnen, die merken sich so was.'],

    // Gossip
    39: ['Und den Kommandanten kennst du ja schon. Es ist Mark! Das ganze Lager sagt, ihr wart verlobt. Stimmt das?'],
    41: ['Nur vor den Rekruten, der Arme. Er hat so viele Begräbnisse, und das lenkt ihn ab.'],
    42: ['Kennengelernt hab ich ihn jedenfalls, und er hat ein sehr schönes Pferd.'],
    46: ['Komm, Herzchen, komm, sonst ist der Krieg vorbei, und du hast ihn gar nicht gesehen, und das wär doch zu schade!'],
    45: ['...'],
    43: ['Sag das bloß nie vor dem Rat. Die halbe Runde hat selber Geld geheiratet und hört es gar nicht gern.'],
    40: ['Sir Jarlan und Sir Brash. Du hörst sie, bevor du sie siehst.'],
    38: ['Ach, du süßes Ding. Hoffentlich bin ich dabei.'],
    34: ['Die Bestien beißen dich, und du stehst wieder auf. Das ist meinem Lord beim Frühstück eingefallen. Gestrahlt hat er!'],
    35: ['Na, na. Ein paar davon sind wirklich ganz nett. Einer oder zwei.'],
    30: ['Vor <strong>mir</strong> solltest du Angst haben. Ich hab zweimal das Ritterturnier gewonnen und war nicht mal Ritter.'],
    25: ['Wo denkst du hin. Das gute Hemd!'],
    26: ['Ich musste nur wissen, dass du es bist. Die hätten mir ja irgendein Mädchen mit roten Haaren mitgeben können.'],
    27: ['Gar nicht, das geht von allein. Ein paar gibt es noch, bei denen das so ist, aber die lassen einen ja nie so nah ran.'],
    14: ['Na, wie die Wunde zugeht, Herzchen! So ein Loch ist für dich nicht schlimmer als ein Splitter, heißt es.'],
    15: ['Bin ich doch auch. Ich würde das nie mit jemandem machen, der lange was davon hat.'],
    18: ['Ich schlug nach ihr, wieder und wieder, und jedes Mal war ihr Arm schon da.'],
    19: ['Das Messer blieb auf ihrem Rücken. Eine Hand wehrte mich ab, die andere hielt den Umhang aus dem Blut.'],
    17: ['Jetzt lass das doch. Sonst geht die Wunde wieder auf, und wir müssen noch mal von vorn warten.'],
    16: ['Ich wich zurück, bis sie mich nicht mehr erreichte, und hielt mir den Arm vor die Brust.'],
    2: ['...'],
  },

  pc: {
    // Daylight
    0: 'Schon schön. Wo sind wir hier eigentlich?',
    1: 'Schöner als euer Wald? Oder habt ihr den verheizt?',
    2: '<em>[Tief einatmen.]</em>',

    // The title card
    3: 'Aaah!',

    // Daylight
    4: 'Verdammt! Bist du irre?',
    5: 'Ich hab doch nur nach euren Wäldern gefragt!',

    // The knife
    6: 'Du wolltest mich umbringen!',
    7: "Was sehen? Was gibt's da zu sehen?",
    8: 'Und ich dachte, du wärst nett.',
    9: '<em>[Mit bloßen Händen auf sie losgehen.]</em>',

    // It closes
    10: 'Erst der Kopf, jetzt der Arm. Was kommt als Nächstes?',

    // The knife
    11: 'Mach das nie wieder.',

    // It closes
    12: 'Aber ... wie mache ich das?',
    13: 'Ich möchte es lieber nicht anfassen.',

    // A present
    14: 'Ja. Wir hatten das Vergnügen.',
    15: 'Äh ... danke.',
    16: 'Hast du keine Angst, dass ich es dir reinramme?',

    // Why they need her
    17: 'Da sterben Leute, und so redest du darüber?',
    18: 'Und wie soll ausgerechnet ich das verhindern?',
    19: 'Was wollt ihr eigentlich alle von mir?',

    // It closes
    20: 'Ich könnte nachhelfen. Dann geht es schneller.',
    21: 'Was ist der Rat von Scarcewall?',
    22: 'Ich bin um jeden froh, der kein Wärter ist.',

    // The Council
    23: 'Welche Freunde denn?',

    // A present
    24: 'Nein. Eine Freundin von der Sorte reicht mir.',

    // The Council
    25: 'Ich bin so höflich, wie es mir passt.',

    // Gossip
    26: 'Er gibt mit mir an? Mich kann er doch nicht mehr kennen!',
    27: 'Er hatte Aussichten. Darum hab ich Ja gesagt.',
    28: 'Verlobt? Mit dem? Nein.',

    // A present
    29: '...',
  },

} satisfies Translation<typeof c2_010>;
