import type { Translation } from '../words';
import type { c3_025 } from './c3_025';

export default {
  npc: {
    // Fisher's notebook question
    0: ['...'],
    1: ['Die anderen lagen noch da wie am Abend. Brashs schwarzes Auge stand offen, aber das tat es immer.'],
    4: ['Zuhören kostete nichts. Ich stand auf und ging ein paar Schritte mit ihm, weg von den anderen.'],
    2: ['Das kleine Buch da. Schreibst du deine Träume hinein?'],
    6: ['Meine Frau hat immer geglaubt, dass Träume etwas bedeuten.'],
    10: ['Was sie auch träumte, morgens wollten die Hühner ihr Futter.'],
    11: ['Sie hätte dich gemocht, Kind. Was man dir auch angetan hat, morgens stehst du auf.'],
    3: ['Nimm die Hälfte von meinem Apfel. Er hat einen guten Kern. Wie du, Kind, egal, was sie reden.'],

    // That man
    13: ['Darum seh ich dich nicht gern mit <strong>diesem Mann</strong> unterwegs. Das geht nicht gut aus.'],
    14: ['Na, mit dem Ritter. Dem aus Scarcewall.'],
    15: ['Ich hab ihn und Sir Jarlan reden hören, bevor du kamst. „Aufbrauchen“, hab ich gehört. Der Rest war nicht besser.'],
    18: ['Von dir hat Sir Brash geredet, Kind. Mit Wörtern, die würde ich keinem Hund nachrufen.'],
    17: ['Dabei hattet ihr euch noch nie gesehen, oder?'],
    19: ['Ich weiß nicht, womit du das verdient hast.'],
    20: ['Schade, dass du so ein nettes Mädchen bist, hat er gesagt. Bei dem, was er mit dir vorhat.'],
    27: ['Er hat was gegen Frauen. Gegen alle. Und das ist noch nicht mal das Schlimmste.'],
    29: ['Keine Wache, hat er gesagt. Jetzt weiß ich, warum. Die Wache war er selber, und bewacht hat er dich.'],
    28: ['Heute Nacht hat er aufgehört zu schnarchen. Er lag da im Dunkeln, Kind, und das Auge hat dich nicht losgelassen.'],
    30: ['Noch ein Tag mit ihm, und du siehst selber, was das für einer ist. Gib acht auf dich, Kind. Mehr verlang ich nicht.'],
    31: ['Ich seh, wie er dich anschaut. So besieht man im Herbst ein Kalb.'],

    // What he sees in Brash's eyes
    33: ['Und nach Liebe sieht mir das nicht aus.'],
    37: ['Vierzig Jahre sitz ich mit allen möglichen Leuten am Feuer. So einer war noch nicht dabei.'],
    40: ['Er schaut, als gefiele ihm, was er sieht, und als hasste er dich dafür.'],
    41: ['Ich hatte mal einen Hund, der die Hühner liebte, Kind. Die Hühner hatten wir nicht lange.'],
    42: ['Und beim Schauen bleibt es nicht, Kind.'],
    43: ['Frauen haben Sir Brash angezeigt. Er soll sie gezwungen haben. Bewiesen wurde nichts. Lord Mace schützt seine Leute.'],
    44: ['Ohne die Ritter hätten uns die Worgs längst alle gefressen.'],
    45: ['Er hat keinen packen lassen. Und ein Soldat packt immer, für den Heimweg.'],

    // Brash
    65: ['Lauf. Lauf, solange du kannst.'],
    64: ['Sir Brash! Ihr seid ja schon auf.'],
    63: ['Lass dich bei der Meuterei nicht stören, Alter.'],
    62: ['Hier meutert keiner, Sir.'],
    61: ['Willst du sagen, ich bin dumm?'],
    60: ['Nein, Sir! Ich hab bloß gesagt, sie soll mehr laufen. Sonst kommt sie bei den Soldaten nie mit.'],
    59: ['Der Ritter atmete lange aus.'],
    58: ['Verschwinde. Ich muss dem Mädchen ein paar Dinge erklären.'],
    57: ['Fisher senkte den Kopf und ging.'],
    56: ['Brash legte mir einen Finger unters Kinn und hob es an, bis ich ihm in die Augen sehen musste.'],
    52: ['So gern hab ich dich also nicht, glaubst du. Ich bin erschüttert.'],

    // Kitten
    66: ['Wolltest du mir weglaufen, Kätzchen?'],
    73: ['Der Alte redet sich noch ins Grab. Solche Geschichten erzählt keiner über einen Ritter von Scarcewall.'],
    75: ['Ach ja? Warst du dabei?'],
    76: ['<strong>Ich</strong> und Frauen zwingen! Das hat er erfunden, damit er an dich rankommt.'],

    // The eye
    83: ['Und das Auge? Hat er dir erzählt, dass das Auge an der Missernte schuld ist?'],
    84: ['Ich mag seine Beine nicht. Die tragen ihn nicht mehr weit.'],
    85: ['Du traust ihm, weil er alt ist. Du hältst ihn für den netten Großvater, der sich um dich sorgt.'],

    // What the old man wants
    89: ['Der Alte will nur eins: in dein Bett.'],
    91: ['Hier draußen gibt\'s bloß Männer. Leg dich nächstes Mal weiter weg von denen, sonst wachst du unter einem auf.'],
    93: ['Halt dich von dem <strong>Alten</strong> fern. Der läuft dir nach wie ein Hund dem Metzger. Der kriegt dich noch in die Finger.'],
    94: ["Glaub's oder lass es. Ich will dich bloß heil zu der Hexe bringen."],

    // A hairbrush
    104: ['Er stapfte davon, aber nur so weit, dass er mich noch sah. Es war wie eine Hand im Nacken.'],
    103: ['Jasper stand auch dort drüben. Die beiden suchten den Pfad und zeigten in verschiedene Richtungen.'],
    102: ['Als ich zu meinen Sachen zurückkam, lag eine Haarbürste dabei.'],
    101: ['Es war nicht meine, und gestern Abend war sie noch nicht da gewesen.'],
    100: ['Sie war aus Gold, mit Steinen darin. Wer legt einem so etwas hin und sagt kein Wort?'],
    105: ['Meine Haare gehorchten, ausnahmsweise. Ich hatte Sonne im Gesicht, und keiner wollte etwas von mir.'],
    106: ['...'],

    // Tunes
    109: ['Dann ging neben mir das Gebüsch auf, und Tunes kroch heraus.'],
    108: ['Tunes sieht sich die Rüstung an.'],
    107: ['Sie ist besser als seine.'],
    110: ['Und der Stein an ihrem Hals. Der atmet. Tunes hat ihm zugesehen.'],
    116: ['Und woher hat ein Dämonenmädchen so eine Rüstung? Tunes hat für seine ein Jahr geschuftet. Er stiehlt nicht.'],
    120: ['Scarcewall. Die feinsten Waren, und die Leute sind wie Schlangen.'],
    117: ['Schlangen! Halt. Auf ihrer Schnalle ist auch eine. Die Schnalle hat Tunes schon einmal gesehen.'],
    121: ['Das Dämonenmädchen trägt die Rüstung der Schlangengilde.'],
    125: ['Ist es schlimm, für Geld Menschen zu töten? Tunes weiß es nicht.'],
    126: ['Vielleicht kommt es auf das Geld an.'],
    122: ['Bitte töte Tunes nicht.'],
    128: ['Ich sah an mir hinunter. Von meiner Schnalle lächelte eine Schlange herauf, wie Rose. Auf dem Pfad winkte Brash.'],
    130: ['...'],
    127: ['Ganz sicher. Die töten für Geld. Wer gehört dazu: das Dämonenmädchen oder die Frau mit dem Geschenk?'],
    123: ['Die töten für Geld. Dass sie dabei nicht lächeln, sagt keiner. Ist das Dämonenmädchen eine von ihnen?'],
    124: ['Oder hat sie die Rüstung einer <strong>toten</strong> Schlange abgenommen?'],
    118: ['Den Namen kennt Tunes nicht. Dämonen heißen anders.'],
    119: ['Und wer schenkt erst und beißt dann? Eine Schlange.'],
    114: ['Ist es ein Dämonenkopf oder ein menschlicher? Das Herz ist jedenfalls schwarz. Schwarz wie Pech.'],
    115: ['Eine Frau ist aus Tunes noch nicht geworden.'],
    112: ['Tunes braucht keine Bürste. Sein Haar verfilzt nie, und es ist so dunkel wie das Herz des Dämonenmädchens.'],
    113: ['Bei den Steinen gehört sie dem Ritter. Oder das Dämonenmädchen hat sie gestohlen. Dann ist es ihre.'],
    111: ['Sie besitzt so viele schöne Dinge.'],
    97: ['Bist du.'],
    98: ['Solange ich dich sehe.'],
    95: ['Du legst es wirklich drauf an.'],
    96: ['Aber das war ernst gemeint. Der alte Narr versucht vielleicht was.'],
    99: ['Es ist die Wahrheit. Gefallen muss sie dir nicht.'],
    90: ['Harmlos waren sie alle, die ich aufgehängt hab. Das weiß ich von ihren Müttern.'],
    92: ['Und wenn? Würdest du rücken?'],
    86: ['Du denkst doch nicht, dass sich das alte Wrack um deine Seele sorgt? So dumm bist du nicht.'],
    87: ["Es sieht so aus, weil ich's beinah verloren hätte."],
    88: ['Nicht? Er macht sich doch jedes Mal in die Hose, wenn ich ihn damit anschau.'],
    77: ['Dann halt den Mund, oder ich grab dich neben ihm ein.'],
    79: ['Du nimmst ihn auch noch in Schutz! Du ahnst nicht, wie dumm das ist.'],
    81: ['Zu mir.'],
    82: ['Gut. Ich nehm dich beim Wort.'],
    80: ['Männer müssen dich bloß sehen, schon wollen sie dich <em>beschützen</em>. Und dann brauchen sie einen, vor dem.'],
    78: ['Mir wurde befohlen, bei dir zu bleiben. Ihm nicht. Der hat nichts zu verlieren und steht mir ständig im Weg.'],
    74: ['Braves Mädchen. Und warum stellt sich dann jedes Mal einer vor dich, sobald <strong>ich</strong> komme?'],
    72: ['Hat er dir das erzählt? Und du glaubst dem alten Narren auch noch.'],
    53: ['Und? Stichst du mich jetzt ab wie ein Schwein?'],
    67: ['Dann bleibt dir nur das Laufen. Da hat der Alte recht.'],
    54: ['Du denkst also, ich war unschuldig. Da wird mir warm ums Herz.'],
    68: ['Gut. Dann haben hier schon zwei ein Hirn. So, und jetzt zu dir.'],
    69: ["Natürlich war ich's."],
    70: ['Das nächste Mal lässt du das Vielleicht weg.'],
    71: ['So, und jetzt zu dir.'],
    55: ['Ohne Scarcewalls Hilfe wär\'s dir lieber? Ein Glück für deine Stadt, dass du sie nicht regierst.'],
    46: ['Denk nicht mal dran! Was meinst du, warum so einer noch am Leben ist?'],
    47: ['Bringst du von denen einen um, dann suchen dich die anderen sechs.'],
    49: ['...'],
    50: ['Er sah mich überrascht an. Dann schüttelte er den Kopf.'],
    48: ['Du würdest noch den Wolf fragen, ob er\'s war, Kind. Hier draußen ist das gefährlich.'],
    51: ['Ich bete zu den Göttern, dass es so ist, Kind.'],
    36: ['Weil er dich bloß sehen muss, und sein ganzes Gesicht wird finster.'],
    34: ['Ich weiß es nicht. Wenn ja, bist du in Gefahr.'],
    35: ['Gestern hat er sich zwischen dich und den Wald gelegt. Das macht einer nicht, damit du gut schläfst.'],
    38: ['Es steckt mehr dahinter.'],
    39: ["Dann hab ich's für dich getan. Und es hat mir nicht gefallen."],
    32: ['Ich auch, Kind. Um dich.'],
    21: ['Er sagt, du <strong>tust</strong> bloß so gefährlich. Und mit dir kann er machen, was er will.'],
    22: ['Du wärst aufs Geld aus wie alle, hat er gesagt. Von ihm könntest du was anderes haben.'],
    23: ['Und dann redet er so über dich? Woher will er dich kennen?'],
    24: ['Das wiederhole ich lieber nicht. Er sagte, dass du ... dass du mit Männern gehst.'],
    25: ['Ich weiß, dass es gelogen ist, Kind. Jedes Wort.'],
    26: ['Ja ... Das auch. Und mehr in der Art.'],
    16: ['Gegen einen Ritter? Nichts. Ich kann dir bloß sagen, was ich weiß.'],
    9: ['Das hab ich ihr auch immer gesagt.'],
    7: ['Sie ... Na. Sie ist jetzt tot.'],
    8: ['Du hattest eine schlimme Nacht, und geweckt hast du keinen. Das kriegt mancher Soldat nicht hin.'],
    5: ['Recht so. Träume sind was für törichte Leute.'],
    12: ['Verzeih mir. Das geht mich nichts an.'],
  },

  pc: {
    // Fisher's notebook question
    0: 'Ja. Meine Träume, und was sonst so ist.',
    1: 'Ja. Bevor sie mir davonlaufen.',
    2: 'Nein. Ich male Blümchen.',
    3: 'Das geht keinen was an.',
    4: 'Das hab ich auch immer geglaubt.',
    5: 'Ich weiß nicht. Ist da was dran?',
    6: 'Meistens bedeuten sie gar nichts.',
    7: 'Na ja, eine Soldatenfrau muss an irgendwas glauben.',

    // That man
    8: 'Mit welchem Mann?',
    9: 'Wie kommt Ihr darauf?',
    10: 'Und was will ein alter Mann dagegen tun?',

    // Fisher's notebook question
    11: 'Doch. Einmal, im Vorbeigehen.',

    // That man
    12: 'Nein. Nie.',

    // Fisher's notebook question
    13: 'Mit was für Wörtern?',

    // That man
    14: 'Hat er Dirne gesagt?',
    15: 'Und Ihr lagt wach und habt ihm dabei zugesehen?',
    16: 'Darum hab ich so schlecht geträumt.',
    17: 'Wie meint Ihr das?',
    18: 'Es ist bloß ein Auge. Er hat bestimmt ein gutes Herz.',
    19: 'Ich hab solche Angst, Herr Fisher.',
    20: 'Es gibt Schlimmeres auf der Welt als Sir Brash.',

    // What he sees in Brash's eyes
    21: 'Das hätte ich Euch auch sagen können.',
    22: 'Warum nicht? Ich bin doch reizend.',
    23: 'Ihr meint, er will was von mir?',
    24: 'Er überlegt bloß, wozu ich zu gebrauchen bin.',
    25: 'Ich versuche, ihn nicht anzusehen.',
    26: 'Er hasst mich dafür? Warum denn?',

    // That man
    27: 'Er hasst alles, was er sieht. Das liegt nicht an mir.',
    28: 'Mir egal, was er fühlt.',
    29: 'Mir egal, was er fühlt.',

    // What he sees in Brash's eyes
    30: 'Ihr Götter! Wären wir doch ohne ihn losgezogen!',

    // That man
    31: "Soll er's versuchen. Ich stech ihn ab wie ein Schwein.",

    // What he sees in Brash's eyes
    32: 'Vielleicht war er unschuldig.',

    // That man
    33: '<strong>So</strong> gern hat er mich nicht, glaub ich.',

    // Tunes
    34: '...',
    35: 'Nein! Das könnte ich nie.',
    36: 'Nur, wenn Ihr etwas versucht.',
    37: 'Ja, Ihr Schwein!',
    38: 'Das wart Ihr bestimmt, Sir.',
    39: 'Wart Ihr es denn nicht?',

    // What he sees in Brash's eyes
    40: 'Ich hab <strong>vielleicht</strong> gesagt.',

    // Tunes
    41: '...',

    // What he sees in Brash's eyes
    42: 'Nennt mich nicht Kätzchen. Herr Fisher tut das auch nicht.',
    43: 'Nein, Sir. Wohin denn auch?',

    // Kitten
    44: 'Euch weglaufen, Sir? Ich komm ja nicht mal hinterher.',

    // What he sees in Brash's eyes
    45: 'Kommt drauf an. Wollt Ihr mich zwingen?',

    // Kitten
    46: '...',
    47: 'Jedes Wort davon ist wahr.',
    48: 'Ihr habt recht. Einen gefährlichen Irren soll man nicht reizen.',
    49: 'Er weiß nicht, was er redet! Bitte verzeiht ihm, Sir.',
    50: 'Was kümmert mich, was er sagt? Ich halte zu Euch.',
    51: 'Lasst mich in Ruhe, alle beide.',

    // The eye
    52: 'Gern hat er es nicht.',
    53: 'Böse sieht es schon aus.',
    54: 'Böse sieht es schon aus.',
    55: 'Von der Ernte hat er nichts gesagt.',

    // Brash
    56: 'In welches Bett? Ich hab einen Zwiebelsack.',
    57: 'Er nennt mich doch Kind!',
    58: 'Herr Fisher ist ein anständiger Mann.',
    59: 'Der ist doch froh, wenn er sitzen kann!',
    60: 'Das wollt <strong>Ihr</strong>.',
    61: 'Von Euch halte ich mich fern.',
    62: 'Aber bei Euch bin ich sicher?',
    63: 'Neben Euch würde ich mich trotzdem legen.',
    64: 'Ihr seid widerlich.',

    // What he sees in Brash's eyes
    65: '...',

    // Brash
    66: '<em>[Haare bürsten und die Bürste zurücklegen.]</em>',

    // A hairbrush
    67: '<em>[Haare bürsten und die Bürste einstecken.]</em>',
    68: '<em>[Sie liegen lassen.]</em>',

    // Tunes
    69: 'Na und?',
    70: 'Mein Kopf auch.',
    71: 'Wir könnten tauschen. Aber sie ist für eine Frau.',
    72: 'Hast du eine Bürste verloren? Aus Gold, mit Steinen?',
    73: 'Die Rüstung? Die hat mir eine Frau aus Scarcewall geschenkt.',
    74: 'Die Rüstung ist von Rose Jayden. Das Messer kam erst danach.',
    75: '<em>[Diesen Irren stehen lassen.]</em>',

    // Kitten
    76: 'Ist das schlimm?',

    // Tunes
    77: 'Bist du sicher?',
    78: 'Aber sie war Gesandte! Sie hat immer gelächelt!',
    79: '<em>[Mit den Schultern zucken.]</em>',
  },

} satisfies Translation<typeof c3_025>;
