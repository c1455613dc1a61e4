/*
 * Supplies the German wording of one scene as plain data: the lines spoken or narrated to the
 * player under npc, and the heroine's possible answers under pc. Nothing here runs or decides
 * which line follows which. The numeric keys are the sole link between a text and its place in the
 * scene, so a text may be reworded freely but has to stay under its number. Both imports are
 * type-only and vanish when compiled; they serve the satisfies check at the end, which holds this
 * object against the type built from c3_025 while the export keeps its own literal type.
 */
import type { Translation } from '../words';
import type { c3_025 } from './c3_025';

/**
 * Source order carries no meaning, since JavaScript walks integer keys in ascending order; npc 4
 * standing before 2 changes nothing. Number 129 is absent from npc, while pc runs 0 to 79 without
 * a gap. Each npc value is an array holding one string, each pc value a bare string; index 0 of a
 * bare string would be just its first letter. Some wording is shared across keys: "vielleicht" in
 * pc 32 is picked up by pc 40 and npc 70, and the pig of pc 31 returns in npc 53 and pc 37. She
 * says Ihr to Fisher and Brash, du to Tunes.
 */
export default {
  npc: {
    // Fisher's notebook question
    0: ['...'],
    1: ['Die anderen rührten sich nicht. Brashs schwarzes Auge stand offen, aber das tat es immer.'],
    4: ['Anhören konnte ich den Alten ja. Ich stand auf und ging mit ihm bis zu den Felsen.'],
    2: ['Das kleine Buch da. Schreibst du deine Träume hinein?'],
    6: ['Meine Frau hat immer geglaubt, dass Träume etwas bedeuten.'],
    10: ['Vom Meer hat sie geträumt, dreißig Jahre lang, und wir sind nie hingekommen.'],
    11: ['Geträumt hat sie, und aufgestanden ist sie trotzdem. So wie du, nach allem, was sie dir angetan haben.'],
    3: ['Nimm die Hälfte von meinem Apfel. Er ist wie du, Kind: Er hat einen guten Kern, egal, was sie reden.'],

    // That man
    13: ["Und jetzt schnell, solang er schläft. Ich fürchte, mit <strong>diesem Mann</strong> machst du's nicht lange."],
    14: ['Na, mit dem Ritter. Dem aus Scarcewall.'],
    15: ['Bevor du kamst, hab ich ihn mit Sir Jarlan reden hören. „Aufbrauchen“, hat er gesagt, und der Rest war nicht besser.'],
    18: ['Namen hatte der für dich! Mein Lebtag bin ich unter Soldaten, und selbst ich bin vom Feuer aufgestanden.'],
    17: ['Dabei hattet ihr euch noch nie gesehen, oder?'],
    19: ['Ich weiß nicht, womit du das verdient hast.'],
    20: ['Schade, dass du so ein nettes Mädchen bist, hat er gesagt, bei dem, was er mit dir vorhat.'],
    27: ['Er kann Frauen nicht leiden, keine einzige.'],
    29: ['Keine Wache, hat er gestern gesagt. Das hat mir nicht gefallen, also bin ich wach geblieben.'],
    28: ['Und dann hat er aufgehört zu schnarchen. Er lag da im Dunkeln, und das Auge hat dich nicht losgelassen.'],
    30: ['Nicht so laut. Noch ein Tag mit ihm, und du siehst selber, was er ist. Gib acht auf dich, mehr verlang ich nicht.'],
    31: ['Ich seh, wie er dich anschaut. So besieht man im Herbst ein Kalb.'],

    // What he sees in Brash's eyes
    33: ['Und Liebe ist das nicht.'],
    37: ['Vierzig Jahre sitz ich mit allen möglichen Leuten am Feuer, und so einer war noch nicht dabei.'],
    40: ['Er schaut, als gefiele ihm, was er sieht, und als hasste er dich dafür.'],
    41: ['Ich hatte mal einen Hund, der die Hühner liebte, Kind. Die Hühner hatten wir nicht lange.'],
    42: ['Die sind alle so, diese Ritter. Still. Hat er sich bewegt?'],
    43: ['Frauen sind zu Lord Mace gegangen und haben gesagt, Sir Brash hat sie gezwungen, und er hat sie heimgeschickt.'],
    44: ['Gegen die Worgs haben wir die Ritter gebraucht, Kind. Den da nicht.'],
    45: ['Der Mann ist verrückt. Und packen hat er keinen lassen. Ein Soldat packt für den Heimweg.'],

    // Brash
    65: ['Lauf. Lauf, solange du kannst.'],
    64: ['Wart nicht, bis er ... Sir Brash! Ihr seid ja schon auf.'],
    63: ['Lass dich nicht stören, Alter. Ich schlafe.'],
    62: ['Es ist nicht so, wie Ihr denkt, Sir.'],
    61: ['Ich denk also falsch. Willst du sagen, ich bin dumm?'],
    60: ['Nein, Sir! Ich hab bloß gesagt, sie soll mehr laufen. Sonst kommt sie bei den Soldaten nie mit.'],
    59: ['Der Ritter atmete lange aus.'],
    58: ['Verschwinde. Ich muss dem Mädchen ein paar Dinge erklären.'],
    57: ['Fisher senkte den Kopf und ging.'],
    56: ['Brash nahm mir den Apfel aus der Hand und aß ihn, samt Kern. Dann legte er mir einen Finger unters Kinn und hob es an.'],
    52: ['So gern hab ich dich also nicht. Ich bin erschüttert. Gern genug wofür?'],

    // Kitten
    66: ['Wolltest du mir weglaufen, Kätzchen?'],
    73: ['Dein Herr Fisher redet sich noch ins Grab. Solche Geschichten erzählt keiner über einen Ritter von Scarcewall.'],
    75: ['Du warst nicht dabei. Er auch nicht.'],
    76: ['<strong>Ich</strong> und Frauen zwingen! Das hat er erfunden, damit er an dich rankommt.'],

    // The eye
    83: ['Und das Auge? Hat er dir erzählt, dass das Auge an der Missernte schuld ist?'],
    84: ['Und ich ihn nicht, das alte Wrack.'],
    85: ['Du traust ihm, weil er alt ist. Du hältst ihn für den netten Großvater, der sich um dich sorgt.'],

    // What the old man wants
    89: ['Der Alte will nur eins: in dein Bett.'],
    91: ['Das sind alles Männer hier. Leg dich nachts weiter weg von denen, sonst wachst du unter einem auf.'],
    93: ['Daheim bleiben sollte der Alte. Er kriecht in einen Busch und läuft dir nach. Frag dich mal, wozu.'],
    94: ["Glaub's oder lass es. Ich will dich an einem Stück, bis wir da sind."],

    // A hairbrush
    104: ['Er stapfte davon, so weit, dass er mich noch sah. Der eine hatte mir den Apfel geschenkt, der andere hatte ihn gegessen.'],
    103: ['Jasper war inzwischen auf. Er und Brash sahen sich den Pfad an, als wäre der über Nacht umgezogen.'],
    102: ['Als ich zu meinen Sachen zurückkam, lag eine Haarbürste dabei, und es war nicht meine.'],
    101: ['Beim Aufwachen war sie noch nicht da gewesen. So lange war ich nicht weg. Man hatte mich bloß zweimal gewarnt.'],
    100: ['Sie war aus Gold, und es stand kein Name darauf. Jemand hatte meine Haare gesehen und nicht gelacht.'],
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
    126: ['Vielleicht ist es das nicht.'],
    122: ['Bitte töte Tunes nicht.'],
    128: ['Auf meiner Schnalle war eine Schlange, und sie lächelte wie Rose. Brash winkte. Jasper und Fisher standen bei ihm.'],
    130: ['...'],
    127: ['Ganz sicher. Die töten für Geld. Wer ist nun die Mörderin: das Dämonenmädchen oder die Frau, die es angezogen hat?'],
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
    95: ['So was sagt man hier draußen zu keinem Mann, auch nicht zu uns.'],
    96: ['Im Ernst. Der alte Narr nimmt dich noch beim Wort.'],
    99: ['Es ist die Wahrheit. Gefallen muss sie dir nicht.'],
    90: ['Harmlos waren sie alle, die ich aufgehängt hab. Das weiß ich von ihren Müttern.'],
    92: ['Und wenn? Was machst du dann?'],
    86: ['So blöd bist du nicht, dass du glaubst, der sorgt sich um deine Seele.'],
    87: ["Es sieht so aus, weil ich's beinah verloren hätte."],
    88: ['Nicht? Er macht sich bloß jedes Mal in die Hose, wenn ich ihn damit anschau.'],
    77: ["Dann halt den Mund, sonst geht's dir wie ihm."],
    79: ['Du nimmst ihn auch noch in Schutz! Du ahnst nicht, wie dumm das ist.'],
    81: ['Zu mir.'],
    82: ['Gut. Das nehm ich.'],
    80: ['Männer müssen dich bloß sehen, schon wollen sie dich <em>beschützen</em>. Und dann brauchen sie ein Ungeheuer dazu.'],
    78: ['Geht nicht. Ich hab Befehl, bei dir zu bleiben. Er nicht. Was macht er also hier?'],
    74: ['Braves Mädchen. Dann brauchst du ja keinen Alten, der hinter Felsen mit dir flüstert.'],
    72: ['Hat er dir das erzählt? Und du glaubst dem alten Narren auch noch.'],
    53: ['Und? Du wolltest mich doch abstechen wie ein Schwein.'],
    67: ['In einem hat der Alte recht: Laufen wär besser für dich.'],
    54: ['Du denkst also, ich war unschuldig. Da wird mir warm ums Herz.'],
    68: ['Gut. Dann haben hier schon zwei ein Hirn. So, und jetzt zu dir.'],
    69: ["Natürlich war ich's."],
    70: ['Das nächste Mal lässt du das Vielleicht weg.'],
    71: ['So, und jetzt zu dir.'],
    55: ["Ohne Scarcewalls Hilfe wär's dir lieber? Ein Glück für deine Stadt, dass du sie nicht regierst."],
    46: ['Denk nicht mal dran! Was meinst du, warum so einer noch am Leben ist?'],
    47: ['Bringst du von denen einen um, dann suchen dich die anderen sechs.'],
    49: ['...'],
    50: ['Er machte den Mund auf, schloss ihn wieder und schüttelte den Kopf.'],
    48: ["Du würdest noch den Wolf fragen, ob er's war, und hier draußen ist das gefährlich."],
    51: ['Das hat noch keinen Mann abgehalten.'],
    36: ['Weil er dich bloß sehen muss, und sein ganzes Gesicht wird finster.'],
    34: ['Ich weiß es nicht. Wenn ja, bist du in Gefahr.'],
    35: ['Heute Nacht hast du dich einmal umgedreht, im Schlaf, und er hat dich dafür beschimpft.'],
    38: ['Bei Tag vielleicht, Kind, aber heute Nacht war es was anderes.'],
    39: ["Dann hab ich's für dich getan, und gefallen hat es mir nicht."],
    32: ['Ich auch, um dich.'],
    21: ['Er sagt, du <strong>tust</strong> bloß so gefährlich. Und mit dir kann er machen, was er will.'],
    22: ['Auf sein Geld wärst du aus, hat er gesagt. Und dann hat er gesagt, was du stattdessen kriegst, und gelacht.'],
    23: ['Warum beschimpft einer ein Mädchen, das er nie gesehen hat? Ich hab das hin und her gedreht.'],
    24: ['Das wiederhole ich lieber nicht. Er sagte, dass du ... dass du mit Männern gehst.'],
    25: ['Ich weiß, dass es gelogen ist, jedes Wort.'],
    26: ['Hat er, Kind. Und mehr in der Art.'],
    16: ['Gegen einen Ritter? Nicht viel. Ich kann dir bloß sagen, was ich weiß.'],
    9: ['Das hab ich ihr auch immer gesagt.'],
    7: ['Sie ... Na, sie ist jetzt tot.'],
    8: ['Du hattest eine schlimme Nacht, und geweckt hast du keinen. Das kriegt mancher Soldat nicht hin.'],
    5: ['Blumen! Das ist besser. Die sind am Morgen noch da.'],
    12: ['Verzeih mir, das geht mich nichts an.'],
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
    7: 'Na ja, eine Bäuerin muss an irgendwas glauben.',

    // That man
    8: 'Mit welchem Mann?',
    9: 'Wie kommt Ihr darauf?',
    10: 'Und was will ein alter Mann dagegen tun?',

    // Fisher's notebook question
    11: 'Doch. Einmal, im Vorbeigehen.',

    // That man
    12: 'Nein. Nie.',

    // Fisher's notebook question
    13: 'Was für Namen?',

    // That man
    14: 'Hat er Schlampe gesagt?',
    15: 'Nein! Wirklich?',
    16: 'Das Auge ist noch das Beste an ihm.',
    17: 'Wie meint Ihr das?',
    18: 'Es ist bloß ein Auge. Er hat bestimmt ein gutes Herz.',
    19: 'Ich hab solche Angst, Herr Fisher.',
    20: 'Es gibt Schlimmeres auf der Welt als Sir Brash.',

    // What he sees in Brash's eyes
    21: 'Das hätte ich Euch auch sagen können.',
    22: 'Nein? Warum nicht?',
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
    33: '<strong>So</strong> gern hat er mich nicht. Ihr sagt ja, er hasst mich.',

    // Tunes
    34: '...',
    35: 'Nein! Ich kann nicht mal ein Huhn schlachten.',
    36: 'Nur, wenn Ihr etwas versucht.',
    37: 'Ja, Ihr Schwein!',
    38: 'Das wart Ihr bestimmt, Sir.',
    39: 'Wart Ihr es denn nicht?',

    // What he sees in Brash's eyes
    40: 'Ich hab <strong>vielleicht</strong> gesagt.',

    // Tunes
    41: '...',

    // What he sees in Brash's eyes
    42: 'Herr Fisher nennt mich nicht Kätzchen, Ihr Schwein.',
    43: 'Nein, Sir! Wohin denn auch?',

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
    59: 'Er ist ein alter Mann!',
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
    74: 'Die ist von Rose Jayden. Zugestochen hat sie am selben Tag.',
    75: '<em>[Diesen Irren stehen lassen.]</em>',

    // Kitten
    76: 'Ist das schlimm?',

    // Tunes
    77: 'Bist du sicher?',
    78: 'Aber sie war Gesandte! Sie hat immer gelächelt!',
    79: '<em>[Mit den Schultern zucken.]</em>',
  },

} satisfies Translation<typeof c3_025>;
