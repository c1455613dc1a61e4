/*
 * Supplies the German wording for one scene as plain data: a default-exported object with no
 * functions and no state of its own. Spoken and narrated lines sit under npc, each wrapped in a
 * one-element array, while the player's replies sit under pc as bare strings. Entries carry no
 * speaker, branching or order of play; a number is the sole link between a text and its place in
 * the scene, so wording can change freely but a number cannot. Both imports are type-only and
 * vanish when compiled, so loading this module does not load the scene module; the two meet just
 * in the type check that closes the object.
 */
import type { Translation } from '../words';
import type { c2_030 } from './c2_030';

/**
 * The npc and pc numbers are separate ranges: npc 0 is narration about entering the forest, pc 0
 * is a reply about being a soldier. npc entries are written roughly in reading order, so 1 is
 * followed by 38, 37, 36, but JavaScript enumerates integer keys ascending, giving 1, 2, 3; look
 * texts up by number, never by position. Identical texts under two numbers, such as npc 105 and
 * 115 or pc 30 and 33, are separate entries, so a rewording must be made in both. Keep strong and
 * em tags paired inside a string. satisfies checks the shape while keeping the inferred type.
 */
export default {
  npc: {
    // Alone into the forest
    0: ['Klug war es nicht, allein da hineinzugehen. Das fanden die zwei Wachen in der Lücke auch und ließen mich durch.'],
    1: ['Das Unterholz war dicht. Ein ganzes Rudel Worgs hätte darin liegen können.'],
    38: ['Dann sah ich an einem Baum zwei weiße Umhänge. Das waren also die Ritter, die uns Lord Mace zu Hilfe geschickt hatte.'],
    37: ['Zwischen ihnen, den Rücken am Stamm, stand Flora. Sie gehörte an die Barrikade, und nach Hilfe sah das nicht aus.'],
    36: ['Ich legte einen Pfeil auf Fishers Bogen und ging näher, bis ich sie hören konnte.'],

    // The bow
    35: ['Na los, sag schon! Wem haste den Bogen geklaut?'],
    34: ['Weißt du, was wir mit Frauen machen, die stehlen?'],
    33: ["Die hörste aus'm Kerker! Die ganze Nacht!"],
    32: ['Ich habe ihn nicht gestohlen, er ist von meinem Vater.'],
    31: ["Un was will 'ne Frau mit 'ner Waffe?"],
    30: ['Erzähl mir nicht, dass du damit umgehen kannst.'],
    29: ['Es ist <strong>Krieg</strong>! Ich stehe auf der Wachliste! Da steht ... da steht „mit Bogen“!'],
    28: ['Ich bin ausgebildete Bogenschützin! Ich stehe seit einem Monat jede Nacht an der Barrikade!'],
    27: ['Un wenn ich dir den wegnehm, was machste dann?'],
    26: ['Bleibt mir vom Leib!'],
    25: ['Der Kleine wand ihr den Bogen aus den Händen. Meiner war inzwischen gespannt und zeigte auf den Boden.'],
    24: ['Ausgebildet im Loslassen!'],
    23: ['Ein Worg hätte ihn schneller gehabt. Und den Arm dazu.'],
    22: ['Vor dem ersten Schnee ist das halbe Lager tot.'],
    21: ['Bitte! Ich habe heute Nacht Wache, und wenn ich da nicht stehe, kommen sie über die Karren, und ... Bitte!'],
    20: ['Der Große lachte, und die Stimme kannte ich. Ich hatte sie einmal im Dunkeln gehört und war froh gewesen.'],
    19: ['Und du hättest sie aufgehalten? <strong>Damit</strong>?'],
    18: ['Schön trocknes Holz. Das brennt heut Abend wie nix.'],
    17: ['Ich melde Euch! Man darf Verbündete nicht entwaffnen! Da gibt es ... da gibt es Vorschriften!'],
    16: ['Feuer ist gar nicht schlecht. Ich hab Hunger.'],
    15: ['Hä?'],
    14: ['Da hinten ist ein weißes Kitz. Hat an meinem Handschuh geschnuppert.'],
    13: ['Nein! Nicht Schneeflocke!'],
    12: ["Das hat 'nen <em>Namen</em>!"],
    11: ["Dann gibt's heute Schneeflocke."],
    10: ['Lauf du und melde uns. Ich kümmere mich ums Mittagessen.'],
    9: ['Bitte. Ich habe sie mit der Flasche aufgezogen. Sie kommt, wenn man sie ruft, also bitte nicht.'],
    8: ['Gut. Spart einen Pfeil.'],

    // He turns round
    7: ['Dabei knurrte mir der Magen, und ich schämte mich. Er drehte sich um und fand mich, mit einem Pfeil auf der Sehne.'],
    6: ['Von den Narben hatte Mark gesprochen. Vom linken Auge nicht. Es war schwarz, von einem Winkel zum anderen.'],
    5: ['Sieh an. Die kann ja stehen.'],
    4: ["Noch so'n Mädel, was Soldat spielt! Die wachsen hier auf Bäumen!"],
    2: ['Begnadigt, es stimmt also. Und ich hab um dich geweint! Willst du schimpfen? Die da haben mich schon schlimmer genannt.'],

    // What Sir Brash makes of her
    43: ['Un wer bist du? Der Rest vom Heer?'],
    39: ['Die ist kein Soldat. Die ist meine gefährliche kleine Verbrecherin.'],
    46: ['Ein Mundwerk hat sie, sonst hat sie nichts. Ich hab ihren Napf gesehen.'],
    45: ['Und hör auf, mich mit Blicken zu erdolchen. In mir haben schon echte Dolche gesteckt.'],

    // He answers back
    49: ['Du bist, was ich sage. Das lernst du als Erstes.'],
    50: ['Jarlan, ich hab mit dem Mädchen was zu bereden.'],

    // War
    63: ['Das Kitz musst du allein erlegen. Einen Bogen hast du ja jetzt.'],
    62: ['Rührt sie an, und das ganze Lager steht auf! Dann hängen sie Euch, alle beide! Und dann ist Krieg, und mir ist es egal!'],
    61: ['Sie lachten. Hinter ihnen hob etwas Kleines, Weißes den Kopf aus dem Farn und wollte sehen, wer da so fröhlich war.'],
    60: ["Krieg! Wegen 'nem Kitz! Un kriegt der Sieger die Keulen?"],
    59: ['Und du? Erklärst <strong>du</strong> Scarcewall auch den Krieg?'],
    58: ['Flora musste verrückt sein. Scarcewall drohte man nicht mit Krieg. Man hoffte, dass es anderswo zu tun hatte.'],
    57: ['Die hatten ein Heer für die ganze Südgrenze. Wir hatten Mark, und Pebble mit seinen zwei Kisten.'],
    55: ['Es ging um ein Kitz und ein Stück Holz, und dafür sollten wir jetzt alle sterben.'],
    64: ['Na? Wollt ihr zwei euch mit uns schlagen, oder krieg ich mein Mittagessen?'],
    65: ['Zwei Kätzchen aus Feline gegen zwei Ritter! Dafür würd ich zahlen, un ich zahl nie!'],
    71: ['Dann hast du mehr Verstand als deine Freundin. Die bringt noch eure ganze Stadt ins Grab.'],

    // An apology
    72: ['Leid? <em>Verzeiht, dass Ihr meinem Vater den Bogen wegnehmt und meine Freundin essen wollt?</em> Soll ich das sagen?'],
    76: ["Aber auf'n Knien! Un dann putzt se mir die Stiefel, mit'n Haaren!"],
    77: ['Lass, Jarlan. Das Vieh darf leben. Das Mädchen hat einen schlimmen Weg vor sich, da muss sie nicht jetzt schon heulen.'],
    75: ['Was, der Sträfling? Haste kleine Kitze gern?'],

    // Flora cooks
    89: ["Un ich hab mein Abendbrot gern! Soll die Schützin kochen, dann hab ich nie was von 'ner Schneeflocke gehört."],
    90: ['Aber der Bogen is meiner. Wenn se den wiederhaben will, soll se kommen un ihn mir abnehmen.'],
    88: ['...'],
    87: ['Und wenn da was drin ist, Mädchen, bist du tot.'],
    86: ['Ich ... Ja, ich koche für Euch.'],
    85: ['Na also! Da gehörn Weiber hin! Was die Jungs da kochen, damit würd ich nich mal mein Pferd waschen!'],
    84: ['Er legte sich den Bogen über die Schulter und stapfte zum Lager, und das Kitz sah ihm nach.'],
    83: ['Bright ... Danke.'],
    82: ['Es ist nur, bei solchen ...'],
    81: ['Sie sah Sir Brash an, und der Rest kam ihr abhanden.'],
    80: ['Na los. Bei was für welchen?'],
    79: ['Bei solchen ... Rittern, Sir. Da muss man wissen, wie man etwas sagt.'],
    78: ['Ich soll mich bei dem entschuldigen, der Vaters Bogen hat, und ihn auch noch füttern. Aber du hattest recht, sie lebt.'],
    94: ['Flora nickte. Das Kitz war zurückgekommen und schob den Kopf unter ihre Hand.'],
    95: ['Das mit Orchid konnte ich nie glauben. Eine, die sich vor ein Kitz stellt ...'],
    93: ['Ich gehe wohl besser, wie es aussieht, koche ich.'],
    92: ['...'],
    91: ["Da hast du also deinem Schatz die neue Freundin gerettet. Ein gutes Herz hast du. Gut bekommen wird's dir nicht."],
    113: ['Und mein Mittagessen ist weg. Ich bin mal einen ganzen Tag geritten, um dir deins zu bringen, und das ist der Dank.'],

    // The muffin
    111: ['Und? Wie war das Törtchen?'],
    124: ['Siehst du? Du hast mir aus der Hand gefressen. Alle Mädchen mögen Süßes.'],
    125: ['Sag nur weiter Ja, dann kommen wir zwei gut miteinander aus. Jetzt was anderes.'],

    // What is he called?
    126: ['Dein kleiner Katzensoldat will mich wohl sprechen? Wie heißt der? Ma... Mur... Murks.'],
    130: ['Sir! Du würdest einen Ritter nicht mal erkennen, wenn du über ihn stolperst.'],
    132: ['Mark, Murks. Ich war nah dran.'],
    127: ['Wenn ich es sage. Jetzt was anderes.'],
    128: ['Dich hassen? Mit dem Gesicht? Dein Wärter muss blind sein. Jetzt was anderes.'],
    129: ['Den ganzen Tag hatte ich das in der Satteltasche und hab nicht ein Mal abgebissen!'],
    123: ['Wer sonst? In Scarcewall muss das keiner fragen. Die kennen mich an den Stiefeln.'],
    122: ['Wer sonst? In Scarcewall muss das keiner fragen. Die kennen mich an den Stiefeln.'],
    96: ['Flora nickte, ging und rief das Kitz, und es kam sofort.'],
    97: ['...'],
    73: ['Die Ritter lachten wieder. Flora sah mich an, als hätte ich den Bogen genommen.'],
    74: ['Un der Bogen von der Kleinen? Was machste da jetzt?'],

    // On the knights' side
    115: ['Jarlan zog mit dem Bogen los. Flora rannte ihm nach, und das Kitz rannte Flora nach.'],
    116: ['Du bist ja gar nicht so dumm, Mieze.'],
    114: ['Wer bei Verstand ist, hat Angst vor uns. Und wozu Prügel riskieren, für die Neue von deinem Schatz?'],
    119: ['Stimmt.'],
    120: ['Gut. Das hält warm.'],
    117: ['Es ist mein Auftrag. Du läufst mit. So, jetzt haben wir darüber geredet.'],
    118: ['Ich nenn dich, wie ich will, Mieze.'],
    99: ['Haste das gehört? So Irre ham wir daheim gar keine! Die halten nie lang!'],

    // Led aside
    100: ['Die zwei Wachen standen in ihrer Lücke. Sie sahen sehr angestrengt in den Himmel.'],
    101: ['Jarlan hielt den Bogen bloß höher. Da nahm Brash mich am Handgelenk und zog mich von den beiden weg.'],
    103: ['Wer bei Verstand ist, hat Angst vor uns. Was hast du denn gedacht, was passiert, du dummes Ding?'],
    105: ['Jarlan zog mit dem Bogen los. Flora rannte ihm nach, und das Kitz rannte Flora nach.'],
    104: ['Kopf hoch. Wenn wir das Kitz gegessen haben, kriegt ihr zwei die Knochen.'],
    106: ['Doch.'],

    // Who came to her cell
    107: ['Ich bin mal einen ganzen Tag zu einem Gefängnis geritten, bloß um dir was zu essen zu bringen. Das Kitz steht mir zu.'],
    121: ['Er gab keine Antwort. Er sah auf meinen Gürtel, der zweimal um mich herumging.'],
    108: ['Deinen Magen hab ich bis da drüben gehört.'],
    109: ["Darum war ich ja in dem Gefängnis. Ich dachte mir, die lassen sie hungern. Und so war's."],
    110: ['Hatte ich. Die gehen dich nichts an.'],
    112: ['Ach, schau mich nicht so an, Mädchen. Gleich heul ich.'],
    102: ['Brash fing Faust und Bogen, trug mich unter einem Arm davon und stellte mich hin, als ich ausgestrampelt hatte.'],

    // The bow again
    98: ['Un wenn ich nich will?'],
    66: ['Wenn wir heimreiten, sterben eure Leute. Wollt ihr das, alle beide?'],

    // Armour
    69: ['Die hol dir bei deinem Lord. Was du anhast, gehört ja nicht mal dir.'],
    70: ['Bloß hat der keine. Stell die ganze Stadt auf den Kopf, und raus fallen Löffel.'],
    68: ["Stadt? 'n <strong>Dorf</strong> is das! Mein Onkel hat mehr Schweine!"],
    67: ['Hübsche Mädchen allerdings.'],
    56: ['Aber ich wusste, warum sie es gesagt hatte. Für Mr. Edgardo hätte ich es auch gesagt.'],
    52: ['Ich wasch mich. Du hast neben einem Eimer gewohnt.'],
    53: ["Noch eine, die's nich anders will!"],
    51: ['Lass sie. Der Weg ist lang, und ich hör das Mundwerk noch oft genug.'],
    54: ['Weiß ich, Püppchen. Hast dir Zeit gelassen.'],
    40: ['Die ist kein Soldat. Die ist das böse kleine Kätzchen, das sie mir geliehen haben.'],
    47: ['Die soll eine Hexe umgebracht haben. Schaut sie euch an. Die bringt nicht mal ein Huhn um.'],
    41: ['Die <strong>wär</strong> gern ein Soldat. Das ist mein Kätzchen.'],
    42: ['Die ist kein Soldat. Das ist mein Kätzchen.'],
    48: ['Lauter Flaum, und kein Fleisch darunter. Wir zwei werden es schön haben.'],
    3: ['Es stimmt also, du bist begnadigt. Ich hab um dich geweint, Bright. Halt dich da raus, bitte, sonst bist du die Nächste.'],
    44: ['Un was will die hier? Auch Waffen klaun un so tun, als könnt se kämpfen?'],
  },

  pc: {
    // What Sir Brash makes of her
    0: 'Ich <strong>bin</strong> Soldat. Und sie auch.',

    // Alone into the forest
    1: 'Ihr wollt ein Ritter sein? Wascht Euch erst mal.',

    // What Sir Brash makes of her
    2: 'Sir, ich soll mich bei Euch melden.',

    // Armour
    3: '<em>[Ihn wütend anstarren.]</em>',

    // He turns round
    4: '<em>[Dastehen und zittern.]</em>',
    5: 'Ihr wollt ein Ritter sein, Ihr dreckiger Mistkerl?',
    6: 'Nein, Sir. Gegen Euch will hier keiner kämpfen.',

    // The bow
    7: 'Feline braucht Eure Hilfe nicht.',
    8: "Gebt mir so eine Rüstung, dann nehm ich's mit Euch beiden auf.",
    9: 'Flora, sag den Herren, dass es dir leidtut.',
    10: 'Gebt ihr den Bogen zurück. Sofort.',
    11: 'Macht doch mit dem dummen Kitz, was Ihr wollt.',
    12: 'Ich soll mich bei Euch melden. Was geht mich die Kuh an?',
    13: 'Ich will keine Toten. Schon gar nicht wegen Flora.',
    14: 'Moment. Ich ... Moment noch.',
    15: 'Ja. Du warst frech zu zwei Rittern. Sag es.',
    16: 'Um der Götter willen, bitte um Gnade, solange es geht!',
    17: 'Der kleine Fleischkloß ist deine <strong>Freundin</strong>?',
    18: 'Lass es gut sein, Flora.',
    19: 'Ja.',
    20: 'Ich mag alles, was klein ist und Fell hat.',
    21: 'Nicht besonders, nur ...',
    22: 'Mach bloß keinen Ärger mehr.',
    23: 'Das war für Schneeflocke. Nicht für dich.',
    24: 'Ja, ich hab euch gerettet. Freundinnen sind wir nicht.',
    25: 'Dann hol ich ihn mir. Irgendwann müsst Ihr ja schlafen.',
    26: '<em>[Nach den Wachen schreien.]</em> Hilfe! Hierher!',
    27: '<em>[Auf sie losgehen.]</em> Her damit!',
    28: '<em>[Zu weinen anfangen.]</em> Bitte ...',
    29: 'Bitte.',
    30: 'Dann behaltet ihn.',
    31: 'Eines Tages kriegt Ihr, was Ihr verdient, Ihr Schinder.',
    32: 'Würdet Ihr ihn ihr bitte zurückgeben?',
    33: 'Dann behaltet ihn.',
    34: 'Gebt ihn ihr einfach zurück. Bitte.',

    // Alone into the forest
    35: 'Ihr esst sie nicht!',
    36: 'Ihr seid Ungeheuer, alle beide.',
    37: 'Macht Euch keine Umstände.',
    38: 'Verstehe.',

    // Who came to her cell
    39: 'Ihr hattet bestimmt auch andere Gründe.',
    40: 'Den ganzen Weg, bloß damit ich was zu essen hab?',

    // Flora cooks
    41: 'Ihr wart das also. Ich kannte die Stimme.',
    42: 'Flora kann ja für Euch mitkochen. Nur kein Wild.',

    // He turns round
    43: 'Es tut mir leid, Sir.',

    // Who came to her cell
    44: 'Dafür müsst Ihr doch Schneeflocke nicht töten!',

    // What Sir Brash makes of her
    45: 'Na ja ... da ist was dran.',
    46: 'Eben. Oder wegen irgendeinem dummen Vieh.',

    // On the knights' side
    47: 'Ich hasse sie beide.',
    48: 'Sir, ich bin wegen unseres Auftrags hier.',
    49: 'Nennt mich nicht <em>Mieze</em>.',

    // He answers back
    50: 'Gut. Ich hab einen ganzen Tag davon gelebt.',

    // The muffin
    51: 'Ekelhaft war es.',
    52: 'Ihr dachtet doch nicht, dass ich das esse?',
    53: 'Was für ein Törtchen? Ach ... <em>das</em> Törtchen.',
    54: 'Dann hatte ich recht. Es <strong>war</strong> Euer Törtchen.',

    // What is he called?
    55: 'Na ja ... es war köstlich.',
    56: 'Euer Törtchen war widerlich.',

    // War
    57: 'Ihr dachtet, dass ich was von <em>Euch</em> esse?',
    58: 'Ja.',
    59: 'Tun sie das?',
    60: 'Es war nur schön, dass mich mal einer nicht hasste.',
    61: 'Aus Eurer Hand? Niemals.',
    62: 'Ihr seid mir unheimlich.',

    // He answers back
    63: 'Es tut mir leid, Sir.',

    // War
    64: 'Ihr seid mir unheimlich.',
    65: 'Mir wurde schlecht davon. Von Euch auch.',

    // What is he called?
    66: '...',
    67: 'Mark. Für Euch heißt er <em>Sir</em> Mark.',
    68: 'Mark ... er heißt Mark ...',
    69: 'Murks. Das passt zu ihm.',
    70: '...',
  },

} satisfies Translation<typeof c2_030>;
