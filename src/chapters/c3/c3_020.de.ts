/*
 * Holds the German wording of the c3_020 conversation, keyed by npc and pc entry number. The npc
 * side mixes narration with what Fisher and Raze say, and nothing here marks the speaker, so only
 * the wording shows whose line it is. The pc side holds the player's choices as single strings,
 * with actions set in brackets inside em tags. The headings group lines for the reader and may
 * recur; the number is what identifies a line. As in the other translations, c3_020 is imported as
 * a type only, and satisfies checks the table against it when compiling.
 */
import type { Translation } from '../words';
import type { c3_020 } from './c3_020';

/**
 * Forms of address carry meaning: the player says 'Ihr' to Fisher ('Verzeiht', 'Lasst mich') but
 * 'du' to Raze, and both say 'du' back. 'Demonspawn' stays untranslated and is kept apart from
 * 'Dämonen'. Many replies are elliptical and work only with the choice they fit: npc 70, 'Das
 * wollte ich auch', picks up 'Ich will leben' in pc 45. Likewise npc 40 says 'Nimm die Hand weg'
 * to suit the hand laid on the amulet in pc 23, and npc 41 says 'Mach die Hand auf' to suit the
 * closed hand in pc 24. Reword such pairs together.
 */
export default {
  npc: {
    // Waking up
    0: ['...'],
    1: ['...'],
    5: ['Bright. Wach auf, Kind.'],
    4: ['Es war Fisher, und er sah besorgt aus. Er schälte einen Apfel, und die Schale hing in einem Stück bis ins Gras.'],
    3: ['Brash schnarchte wieder. Die Zeichen des Jungen glühten noch, aber sie gingen schon aus. Ich tastete nach meinem Buch.'],
    2: ['Du hast im Schlaf geweint. Geht es dir gut?'],
    6: ['Tu das. Der Apfel und ich, wir können warten.'],

    // In the notebook
    7: ['Ein Gehängter. Ein Fangarm. Ein Auge. Ein Horn. Eine Flamme. Beim Zeichnen spürte ich schon, wie das nächste ging.'],
    14: ['...'],
    13: ['...'],
    12: ['...'],

    // Raze
    11: ['Guten Morgen, mein kleiner Tintenklecks. Was haben wir denn da gemalt?'],
    16: ['Ein Zeichen sah ich noch, bevor du das Buch zuschlugst. Mit solchen öffnet man Portale, die Türen zwischen den Welten.'],
    17: ['Lies sie mir vor. Alle, und in der richtigen Reihenfolge. Oder macht dir das etwas aus?'],

    // What the signs looked like
    18: ['Ich habe dir gar nichts gezeigt. Ich war die ganze Nacht wach, das hätte ich gemerkt.'],
    19: ['Aber sprich weiter. Träumst du oft von mir?'],
    20: ['Ein kleiner Junge? Nein. Dann hat dein Traum sich geirrt. Das war ich nicht.'],
    21: ['Und nun die Zeichen, liebste Bright. Bitte. Siehst du, ich kann es sagen.'],
    26: ['Es gibt ein Tier, das ist wie du. Man beugt sich hinunter, und es besteht aus Stacheln.'],
    27: ['Trotzdem danke. Halt es mir hin. Ein bisschen höher.'],
    25: ['Die Männer schliefen, und Fisher hatte mit seinem Apfel zu tun. Ich schlug das Buch wieder auf.'],
    24: ['...'],
    32: ['Er schwieg, zum ersten Mal.'],
    31: ['Es ergibt keinen Sinn. Es bricht mittendrin ab, als wäre der Rest weggerissen.'],
    30: ['Solche Zeichen hatte meine Mutter im Haus. Da wirst du sie gesehen haben, und dein Traum hat sie verwürfelt.'],
    29: ['Stell ein Portal so ein, und es geht über einem Feuersee auf, und zum Schreien bleibt dir noch Zeit.'],
    28: ['Wenn wir je eins finden, fasst du es nicht an. Nicht ohne mich. Versprich mir das, Bright.'],
    38: ['Du bist ja ganz durcheinander. Ich weiß nicht, was im Schlaf zu dir kam. Aber frag mich, bevor du an so eine Tür gehst.'],
    39: ['Ich brauche dich lebend. Wir zwei gehören jetzt zusammen, und Sorgen machen kann ich mir nur um dich.'],
    40: ['Aber natürlich sorge ich mich, ich ... Bright? Es ist dunkel. Warum ist es dunkel? Nimm die Hand weg!'],

    // Was he ever tortured?
    42: ['...'],
    43: ['Ja. Woher weißt du das?'],
    44: ['Ketten. Ja. Mit Ketten fangen sie immer an.'],

    // What it is to be one of them
    45: ['Wir sterben nicht. Also muss auch keiner aufhören.'],
    69: ['Menschen haben es getan. Dämonen auch. Halt mich hoch. Ich will Licht.'],
    68: ['Und es gibt Narren, die uns beneiden.'],
    67: ['Du stehst auch wieder auf. Aber dein Verstand ist bloß menschlich.'],
    66: ['Dafür werden sie dich jagen. Gäbst du es nicht lieber zurück?'],
    74: ['Ganz klein.'],
    72: ['Sie bestraften mich für Regeln, die mir keiner gesagt hatte.'],
    77: ['Konnte ich eine, dann änderten sie sie.'],
    76: ['Ich rief immer nach meiner Mutter, obwohl ich wusste, dass sie tot war.'],
    78: ['Versucht hat sie es, das habe ich schriftlich.'],
    79: ['Ich war eine Stunde alt. Da kam einer, und der hatte ein Messer dabei.'],
    82: ['Wohin? Unter die Menschen oder ins Inferno?'],
    83: ['Jeder, der die Tür findet. Also lass Türen in Ruhe.'],
    84: ['Sie finden einen immer.'],
    88: ['Es gibt Löcher, die vergessen wurden. Da legt man sich hinein.'],
    87: ['Und man ruft nie. Wer da unten ruft, wird gefunden.'],
    90: ['Ich sprang. Und kam am falschen Ort heraus.'],
    91: ['...'],
    92: ['Frag mich etwas anderes. Bitte.'],
    93: ['Ein Fuß hinein. Horchen.'],
    98: ['Da atmete etwas. Zurück. Wieder hinein.'],
    97: ['Dann lachte einer. Die Narben habe ich noch, und ihn höre ich heute noch.'],
    96: ['Dann ein Ort, der leer war, und da legte ich mich hin und zitterte.'],
    95: ['Dann ging ich heim. Der Boden war schon gewischt.'],
    94: ['Ich nahm mit, was sie mir gelassen hatte, Briefe, und ich konnte nicht lesen.'],
    99: ['Wer denn sonst? Hätte jemand bei mir sitzen sollen?'],
    100: ['Nein. Also halt dich fern von Portalen. Und von Jungen in Träumen.'],

    // Fisher again
    101: ['...'],
    114: ['...'],
    113: ['Der Apfel war braun geworden. Fisher hatte zugesehen, wie ich im Gras saß und nichts sagte.'],
    112: ['Er rückte nicht von mir ab, und dafür war ich dankbar.'],
    111: ['Du hast wieder Farbe, das freut mich.'],
    109: ['Und wenn das gnädige Fräulein fertig ist, hat es vielleicht ein Ohr für einen alten Mann, da drüben, wo es still ist.'],
    110: ['Komm ein paar Schritte mit. Ich hab den Ritter über dich reden hören, und der schläft mit einem offenen Auge.'],
    102: ['Falls das ein Lob war, Bright: „Raze, du bist klug“ hätte auch gereicht.'],
    103: ['Ich habe <strong>dich</strong> gefunden. Das war besser. Steck mich noch nicht weg. Da sitzt ein Vogel im Baum.'],
    105: ['<strong>Ich</strong> müsste <strong>dich</strong> um Verzeihung bitten. Verurteilt haben sie dich für das, was ich getan habe.'],
    106: ['Und wärst du da gewesen, hätte ich dich vielleicht auch umgebracht.'],
    104: ['Vielleicht ist es am besten so. Jetzt hast du mich.'],
    108: ['Verzeih. Ich vergesse, wie wenig Platz in so einem kleinen Kopf ist. Dann steck mich eben weg. Es ist ja bloß dunkel.'],

    // Running away
    89: ['Indem man es falsch macht.'],
    85: ['Mit mir spielen.'],
    86: ['Bin ich auch.'],
    80: ['Ich weiß nur, wie es bei <strong>mir</strong> war.'],
    81: ['Wenn wir einander begegnen, laufen wir weg.'],
    107: ['Wie du willst. Ich habe es so lange für mich behalten, da behalte ich den Rest auch noch.'],
    75: ['Heute Morgen bin ich frei.'],

    // Growing up
    70: ['Das wollte ich auch.'],
    71: ['Gefragt hat man uns beide nicht.'],
    73: ['Sie wollte mir eine Freundin geben, die weiß, wie es sich anfühlt.'],
    46: ['Habe ich? Ich habe es nie jemandem gesagt.'],
    47: ['Ach so. Im Traum, meinst du.'],
    56: ['So ein Buch gibt es.'],
    57: ['Es gehörte meiner Mutter. Hast du alles gelesen?'],
    58: ['Hättest du es nur gelassen.'],
    59: ['Sie schrieben alles auf: wo man schneidet und wie lange es braucht, bis es zugeht. Damit es der Nächste gleich weiß.'],
    62: ['So etwas Nettes hat noch nie jemand zu mir gesagt. Allerdings ist die Auswahl klein.'],
    63: ['Ich bin im Inferno. Gut versteckt war ich beim letzten Mal auch.'],
    64: ['Was wolltest du denn daraus lernen? Wie man es macht?'],
    65: ['Nein. Du kannst es sehr gut ohne.'],
    60: ['Ich habe es verbrannt.'],
    61: ['Gut. Das war das richtige Gefühl.'],
    50: ['<strong>Aaaah!</strong>'],
    51: ['Hör auf! Hör auf damit!'],
    49: ['Sprich mir nie von anderen Demonspawn. Nie. Verstehst du mich?'],
    53: ['Ich verabscheue sie. Wir alle verabscheuen einander, das haben wir gemeinsam.'],
    54: ['Ob er frei herumläuft oder irgendwo hinter einer Wand liegt, ich will nicht hören, wie sie ihn nannten.'],
    52: ['Und ich weiß, wo du von diesem Geschöpf gelesen hast, das Buch gehörte meiner Mutter.'],
    55: ['Hast du alles gelesen?'],
    48: ['Habe ich? Du hättest es auch so erraten, es passiert uns allen.'],
    41: ['Wie dankbar sie ist! Da gibt man sich Mühe, und ... Bright? Es ist dunkel. Warum ist es dunkel? Mach die Hand auf!'],

    // Keep away from portals
    34: ['Gehängte? Fangarme? Wenn du das je auf einem Portal siehst, lass die Finger davon!'],
    35: ['Dann hat jemand die echten Zeichen ausgekratzt, und wer hindurchgeht, der kommt nicht an.'],
    33: ['Ein Portal ist keine Tür wie andere. Auf geht es immer. Die Frage ist bloß, wo.'],
    37: ['Und einem geträumten Schlüssel traut man nicht, hinter den meisten Türen brennt es. Merkst du dir das?'],
    36: ['Du verheimlichst mir etwas, und eines Tages probierst du es ganz allein an einer Tür aus, nur um zu sehen, was passiert!'],
    22: ['Meine Stimme ist echt! Kaputt sind deine Träume!'],
    23: ['Sei gut zu mir, dann zeige ich mich dir eines Tages vielleicht.'],
    15: ['Eine von deinen Blumen habe ich gesehen, Bright. Die hatte jemand gehängt.'],
    8: ['Wie das gnädige Fräulein wünscht. Ich bin gar nicht da.'],
    9: ['Das ist schön. Dann hätte ich gern ein Wort mit dir geredet, Kind, wenn du auf bist.'],
    10: ['Nein. Wie auch, hier draußen? Setz dich langsam auf. Und dann hätte ich gern ein Wort mit dir geredet, Kind.'],
  },

  pc: {
    // Waking up
    0: 'Verzeiht, Herr Fisher. Ich muss etwas aufschreiben.',
    1: 'Lasst mich. Ich hab zu tun.',
    2: 'Ja, gut.',
    3: 'N... nein.',
    4: 'Gleich, Herr Fisher. Ich muss etwas aufschreiben.',
    5: 'Worüber? <em>[Es war bloß ein Traum.]</em>',

    // Keep away from portals
    6: 'Ein Wort? Worüber? <em>[Es war bloß ein Traum. Weg damit.]</em>',

    // Waking up
    7: 'Zeichen. Vielleicht brauche ich sie mal.',

    // Raze
    8: 'Still, Raze. Ich denke nach.',
    9: 'Blümchen. Ich zeichne eben gern.',
    10: 'Halt den Mund.',

    // In the notebook
    11: 'Die kennst du doch. Du hast sie mir heute Nacht gezeigt.',
    12: 'Da liegt das verdammte Buch! Lies es selber!',
    13: '<em>[Ihm die Zeichen beschreiben, eins nach dem anderen.]</em>',
    14: 'Ein Traum. Gehängte, Fangarme. Mehr war da nicht.',

    // Raze
    15: 'Ja. Es <strong>macht</strong> mir etwas aus.',

    // What the signs looked like
    16: 'Du warst ein kleiner Junge. Du hattest furchtbare Angst.',

    // Raze
    17: 'Ja, und du piepst. Ist die tiefe Stimme verstellt?',

    // What the signs looked like
    18: 'Woher soll ich das wissen? Ich hab dich nie gesehen.',
    19: 'Nein.',
    20: 'Vielleicht hab ich welche vergessen.',
    21: 'Aber es war so echt.',
    22: 'Aber du hast im Traum gesagt, ich soll sie mir merken!',
    23: 'Danke, dass du dich sorgst. <em>[Die Hand aufs Amulett legen.]</em>',
    24: 'Ja, ja. <em>[Die Hand um das Amulett schließen.]</em>',
    25: '<em>[Ihn ins Licht halten.]</em> Raze ... hat man dich gefoltert?',
    26: '<em>[Ihn ins Licht halten und nichts mehr fragen.]</em>',
    27: 'Ich träume immer wieder, dass du in Ketten liegst.',
    28: 'Das hast du mir selbst gesagt.',
    29: 'Ich hab gelesen, wie Hexen einen Demonspawn folterten.',
    30: 'Dorius haben sie auch gefoltert. In diesem grässlichen Buch.',
    31: 'Es war nur kurz dunkel, und du hast geschrien.',
    32: 'Aber warum?',

    // Growing up
    33: 'Ist gut. Mach ich nicht.',
    34: 'J-ja!',
    35: 'Ja. Jede Seite.',
    36: 'Nein, leider nicht. Hast du es jetzt?',
    37: 'Nein. Es hat mir Angst gemacht.',
    38: 'Ich lasse nicht zu, dass dir das jemand antut.',

    // What the signs looked like
    39: 'Aber du bist doch gut versteckt, oder?',

    // Growing up
    40: 'Verbrannt? Was hätten wir daraus lernen können!',
    41: 'Um dich zu quälen, brauche ich kein Buch, du Bock.',
    42: 'Verstehe.',

    // Was he ever tortured?
    43: 'Was haben sie dir getan? Warst du da noch ganz klein?',

    // What it is to be one of them
    44: 'Ist es jetzt vorbei? Bist du frei?',

    // Was he ever tortured?
    45: 'Nein. Ich will leben.',

    // What it is to be one of them
    46: 'Ich hab nie darum gebeten.',
    47: 'Dafür wollte Orchid mich haben. Und alles ging schief.',
    48: 'Ist das bei allen Demonspawn so? Woher weißt du das?',
    49: 'Das reicht. Mehr will ich nicht hören.',
    50: 'Wer wäre denn im Inferno hinter mir her?',
    51: 'Menschen würden mich einsperren. Aber was wollen Dämonen?',
    52: 'Ich würde springen.',
    53: 'Und als Orchid tot war? Wo bist du da hin?',
    54: 'Wie hast du gelernt, dorthin zu kommen?',
    55: 'Wo war das?',
    56: 'Haben sie dich erwischt?',
    57: '<em>[Warten und ihn in die Sonne drehen.]</em>',
    58: 'Dann hast du dir das Lesen selbst beigebracht.',
    59: 'Schön, dass du einen Weg gefunden hast.',
    60: 'Es tut mir leid. Ich hätte da sein müssen.',
    61: 'Das reicht für heute. Ich will meinen Kopf für mich.',
    62: 'Ich weiß nicht. Vielleicht.',
    63: 'Das alles hast du allein gelernt. Und mich gefunden.',
  },

} satisfies Translation<typeof c3_020>;
