import type { Translation } from '../words';
import type { c2_050 } from './c2_050';

export default {
  npc: {
    // No lessons
    0: ['Du wolltest einen Soldaten heiraten, und er hat dir nie gezeigt, an welchem Ende man ein Schwert anfasst?'],
    1: ["Was soll der einem auch beibringen? Er hat's ja selber nie gelernt."],
    2: ['Dann hast du von ihm nur gelernt, wie man höflich verliert.'],
    3: ['Ein Mädchen muss selber auf sich aufpassen. Hilfe kommt immer zu spät.'],
    5: ["Kämpfen lernst du nicht mehr, bis wir da sind. Und für das, was du da sollst, musst du's auch nicht können."],
    6: ['Nein. Und wenn du weiterfragst, steck ich dich in einen Sack und trag dich hin.'],

    // A sack
    7: ["'n Sack! Ich mach den Knoten!"],
    14: ['Sir Jarlan hatte sich irgendwie herangeschlichen.'],
    16: ['Wissen die anderen, dass wir gehen? Ruf sie her. Packen müssen sie nicht.'],
    19: ['Bin ich jetz dein Knappe, oder was?'],
    17: ['Dann brüllte Sir Jarlan die nächstbeste Wache an.'],
    20: ['He! Fauler Sack! Hol Sir Brash seine Soldaten, oder ich lass dich kochen!'],
    21: ['Der arme Mann hatte gerade in sein Brot gebissen. Er rannte los, das Brot noch im Mund.'],
    23: ['Da stand ich nun mit zwei Rittern. Ich stellte mich so hin, dass keiner von beiden an mich herankam.'],
    27: ['Brash sah finster auf den Boden, als suchte er Platz für ein Grab.'],
    26: ['Jarlan grinste von ihm zu mir und wieder zurück. Einer von uns sollte wohl anfangen.'],
    25: ['...'],

    // Raze
    24: ['Wie nett sie alle zu dir sind.'],
    31: ['Lass sie glauben, du bist auf ihrer Seite, solange es dir nützt. Und dann ...'],
    37: ['<em>Oelsteine Alte.</em>'],

    // A riddle
    36: { anagram: ['oelsteine alte', 'sie alle toeten'] },

    // Plans
    34: ['Du hast es verstanden! Und wie blass du bist! An dich ist meine Dämonenzunge nicht verschwendet, kein einziges Wort!'],
    46: ['Wie du wünschst. Also keine Dämonensprache mehr.'],
    53: ['Gut. Ich sehe in dir so viel mehr als die.'],
    48: ['Sie schauen dich an. Unterhalte sie, oder lass es. Ich bin jetzt still. Das kann ich nämlich.'],

    // Two knights
    29: ['Beide Ritter sahen mich an. Jarlan hatte sich dafür hingesetzt.'],

    // Sir Brash
    54: ['Schöner Wald. Der, in den wir reingehen.'],
    57: ['Und lauf nicht weg. Sonst muss ich dir die Beine brechen.'],
    59: ['Hör zu. Die Burschen, die mitgehen, waren nicht bei deiner Hinrichtung. Sie glauben an eine Begnadigung. Kein Wort!'],
    61: ['Nette Burschen, heißt es. Wenn die wissen, was du bist, reißen sie dich in Stücke und prügeln sich um die Stücke.'],
    63: ['Brash brummte, und von da an sah er durch mich hindurch.'],
    64: ['Könnte ich.'],
    66: ['<strong>Irgendwas</strong> könnte ich dir schon zeigen, du kannst ja nichts. In einem echten Kampf rettet dich das nicht.'],
    67: ['Was soll ich dir denn wirklich zeigen? Mein Bett?'],
    70: ['Hat keinen Zweck, und zum Spaß tu ich es nicht. Ab mit dir.'],

    // Sir Jarlan
    71: ['Ich stellte mich zwischen zwei Zelte. Da war es auch nicht besser.'],
    75: ["Was gibt's, Schnuckelchen?"],
    76: ['Ich? Zwanzig von den Viechern hab ich, seit wir da sind! Die werfen wie die Mäuse, un schlauer werden se auch!'],
    77: ['Das macht die Hexe. Und gekämpft haben wir. Dann fand er einen Baum, der bewacht werden musste.'],
    78: ['Jarlan schnaubte.'],
    81: ['Freunde? Nee. Der is eher so meine kleine Pflegetochter.'],
    84: ['Frag ihn! Der will unbedingt mit dir reden.'],
    85: ['Brash verdrehte das grüne Auge. Das schwarze blieb, wo es war.'],
    83: ['Ritter? Das sind heiße Bäder und Federbetten. Denk dran, wenn dir die Wölfe auf den Fersen sind.'],
    82: ['Und jetzt lass ihn. Du bist nicht hier, um mit Jarlan zu reden. Du bist nicht hier, um zu reden.'],
    87: ["Die gibt Widerworte! 'ne verzogne Göre, Brash, genau dein Fall!"],
    88: ['Halt den Mund.'],
    86: ['Ich sag ja nix. Bloß, dass er schlecht schläft, seit er dich in der Zelle gesehn hat.'],
    89: ['Der bedeutet nix. Un was du dir dabei denkst, behältste für dich.'],
    90: ['Den Namen hat er aus dem Norden. Bei uns bedeutet jeder was. Jarlan, weißt du noch, die eine, die Vorbau hieß?'],
    95: ['Vorbau! So hieß die, Vorbau! Das hättste sehn solln, Mädel! Geht der zu ihr hin, ja, un –'],
    94: ['Die ist kein Kumpel von uns, Jarlan.'],
    93: ['Stimmt auch wieder. Das kommt davon, wenn man se reden lässt.'],

    // The soldiers
    72: ['Zwei Soldaten aus Feline kamen auf uns zu, und ein Stück dahinter ein alter Mann.'],
    112: ['Der erste war jung, mit schwarzem Haar bis zur Hüfte. Die Wache nannte ihn Tunes und hielt Abstand.'],
    111: ['Er flüsterte Brash etwas zu. Brash tat, als wäre da nur der Wind.'],
    110: ['Dann kam Jasper, ohne Verband und ohne zu humpeln. Es musste noch Salbe von Orchid da gewesen sein.'],
    109: ['Der alte Mann war Fisher. Nach ihm hatte keiner geschickt.'],
    108: ['Er ging nicht zu Brash. Er kam und stellte sich neben mich.'],
    107: ['Das sollen die Soldaten sein?'],
    106: ['Sir Brash! Darf ich sagen, was für eine Ehre es ist, an Eurer Seite –'],
    105: ['Nein.'],
    104: ['Ich sage das einmal.'],
    103: ['Geht nach Hause. Oder nach Scarcewall. Oder nach Ravage, wenn ihr Angst habt, dass man euch schnappt. Ich brauche nur das Mädchen.'],
    102: ['Es tut mir leid, Sir. Wir laufen nicht nach Ravage davon, zu den Kultisten. Wir haben unsere Befehle, von Lord Second.'],
    101: ['Ihr seid dem nicht gewachsen. Ihr sterbt da, und für nichts.'],
    100: ['Unser Lord war anderer Meinung, Sir.'],
    99: ['Euer Lord ist ein ...'],
    98: ['Ach, macht doch, was ihr wollt.'],
    97: ['Sterbt meinetwegen. Schade um euch, weiter nichts. <strong>Meine</strong> Männer seid ihr ja nicht.'],
    96: ['Sieht aus, als wären wir doch nicht allein, Kätzchen.'],
    114: ['Nach Hause? Dein Zuhause ist eine Zelle. Du kommst mit mir.'],
    115: ['Und du bist mir mehr wert als alle Soldaten in diesem Lager.'],

    // Fisher asks
    113: ['Mit Verlaub, Sir. Auf ein Wort?'],
    123: ['Was willst <strong>du</strong> denn, Opa?'],
    122: ['Ich möchte mitgehen.'],
    121: ['<strong>Nein.</strong>'],
    120: ['Das Lager steht auch ohne mich, Sir. Aber wenn die Hexe keiner aufhält, steht es nicht mehr lange.'],
    119: ['Du? Gegen eine Hexe? Die hustet, und du fällst um.'],
    118: ['Hinter einem Zaun kannst du schießen. Da draußen müsste ich dich tragen.'],
    117: ['Auf den Beinen bin ich noch gut, Sir. Bitte. Dem Mädchen zuliebe.'],
    116: ['Das Mädchen hat <strong>mich</strong>.'],
    124: ['Dich hat keiner gefragt. Wer mitkommt, entscheide <strong>ich</strong>.'],
    125: ['Ihr habt da draußen den Kopf voll, Sir. Wer denkt an sie?'],
    128: ['An die muss keiner denken. Die muss laufen.'],
    127: ['Geh zurück ins Lager, Alter. Wenn ich dich da draußen sehe, bring ich dich um.'],
    132: ['...'],

    // One bowl left
    130: ['Drüben beim Feuer kratzte ein Soldat den Topf aus und sah sich um, wer noch nichts gegessen hatte.'],
    133: ['Sir Mark! Kommt essen! Eine Schüssel ist noch da, und die wird kalt!'],
    135: ['...'],
    136: ['Eine Schüssel. Dafür würde dein Gift reichen.'],
    137: ['Du tastest ständig nach dem Fläschchen, wie nach einem lockeren Zahn.'],
    138: ['Tu es. Dir haben sie den Kopf abgeschlagen, und er hat sich verlobt. Jetzt bekommt er auch noch die letzte Schüssel.'],

    // Marching orders
    153: ['...'],
    159: ['So! Abmarsch! Alle!'],
    158: ['Und einen Bogen hast du auch, Kätzchen. Lass ihn dir nicht abnehmen wie die andere.'],
    160: ['Bleib hinter denen, die kämpfen können. Und wenn was kommt, renn nicht schreiend herum.'],
    164: ['Viel Glück uns allen!'],
    165: ['Idiot.'],

    // They leave Mark
    162: ['Hinter uns fing jemand an zu schreien.'],
    171: ['Der Kommandant! Hilfe! Er hat doch nur gegessen, und jetzt liegt er da!'],
    169: ['Sir Mark! Götter, seine Augen! Was ist mit seinen Augen?'],
    172: ['Mark? Steh auf. Bitte steh auf. Er ist ... O nein. Nein.'],
    174: ['Solche Augen hat Tunes schon gesehen. Das war Gift.'],
    175: ['Halt die Klappe, du Irrer.'],
    177: ['Er war ein Schwächling. Eine Schüssel Suppe, und er ist hin.'],
    184: ['Wir gehen. Die anderen können sich um ihn kümmern, und fragen können sie, wenn wir weg sind.'],
    183: ['He! Jammerlappen! Kommst du?'],
    182: ['Er führte mich mit zwei Fingern am Arm davon. Ich tastete immer wieder nach dem Fläschchen. Es wog nichts mehr.'],
    181: ['Jasper rührte sich nicht. Tunes nahm ihn am Ärmel und zog ihn mit.'],
    180: ['...'],
    176: ['Sie hat in den Topf gepinkelt. Wer hätte gedacht, dass das so stark ist?'],
    179: ['In die <strong>Suppe</strong>? Aber Tunes hatte zwei Schüsseln.'],
    178: ['Sie hat gar nichts getan.'],
    173: ['Mark? Steh auf. Bitte steh auf. Er ist ... O nein. Nein.'],
    170: ['Mark! Götter, seine Augen! Was ist mit seinen Augen?'],

    // They leave
    163: ['Brash ließ mich nicht hinterherlaufen. Er nahm mich mit zwei Fingern am Arm, als könnte der brechen.'],
    168: ['Jasper und Tunes gingen voraus.'],
    167: ['...'],
    161: ['Sieh dir mein Gesicht an. Das kommt vom Kämpfen. Und ich hab <strong>gewonnen</strong>.'],

    // On the way to the pot
    141: ['Wo willst du denn hin?'],
    143: ['Da drüben ist nur der Topf. Du wirst doch nicht in <em>den</em>?'],
    144: ['Na, geh schon. Schlechter wird er davon nicht.'],
    142: ['...'],
    154: ['Du hast es getan! Ha! Dabei wollte ich nur hören, was du sagst!'],
    155: ['So sehr sollte man sich darüber nicht freuen.'],
    156: ['Mark holte sich seine Schüssel. Er nickte mir zu, als hätte ich sie ihm warm gehalten.'],
    157: ['Er aß einen Löffel und hustete. Ich hätte noch rufen können. Dann aß er weiter.'],
    151: ['So knapp! Es gibt wirklich Leute, die ... Ach, lassen wir das.'],
    152: ['Dass manche nicht einmal eine Suppe verderben können.'],
    145: ['Zum Teufel mit ihm. Du bleibst hier bei mir.'],
    149: ['Du gehst nicht in seine Nähe. Du bleibst, wo ich dich sehe.'],

    // Raze is disappointed, or not
    150: ['So knapp! Es gibt wirklich Leute, die ... Ach, lassen wir das.'],
    146: ['Sieh an. Na, dann geh.'],
    148: ['Er trat beiseite, ließ mich vorbei und brüllte jemand anderen an.'],
    147: ['Mach schon. Ich hätte ein Schwert genommen, aber es war ja dein Verlobter.'],
    139: ['Nicht wahr? Und wie er es verdient hätte!'],
    140: ['Du <strong>könntest</strong>. Ich bin ganz sicher, dass du könntest.'],
    134: ['Mark! Komm essen! Eine Schüssel ist noch da, und die wird kalt!'],
    131: ['So! Abmarsch! Alle!'],
    126: ['Dich hat keiner gefragt. Mich auch nicht.'],
    129: ['Hörst du? Sie hat Augen im Kopf.'],
    91: ['An jedem andern Tag würd ich dir dafür die Lippen abschneiden lassen!'],
    92: ['Ruhig. Die kriegt noch, was sie verdient.'],
    79: ['Hoffe ich auch. Na? Bist du fertig damit, mich mit meinem Freund zu betrügen?'],
    80: ['Betrügen! Dich! Mit mir!'],
    73: ['Meine flache Hand, wenn du so weitermachst. Ab mit dir.'],
    74: ['Da bin ich. Du stehst mittendrin.'],
    68: ['Ich bin nicht hier, um freundlich zu sein.'],
    65: ['<strong>Nein</strong>, du dumme Gans.'],
    69: ['Betteln hilft nicht. Ich bin nicht hier, um dir eine Freude zu machen.'],
    62: ['Kümmere dich um deinen eigenen, sonst setzt es was.'],
    58: ['Ich tue, was ich will. Ich bin ein Ritter von Scarcewall, und du bist eine Verbrecherin.'],
    60: ['Dich tragen, wenn du nicht mehr laufen kannst. Und dazu hab ich keine Lust.'],
    55: ['Sie hat <em>was</em>? Sag, dass das ein Scherz war.'],
    56: ['Wenn sie nur sehen wollte, wie du heilst, gut. Wenn sie an dir einen Narren gefressen hat, ist das was anderes.'],
    49: ['Du könntest dir etwas Höheres vornehmen.'],
    50: ['Sie sehen etwas, das heilt. Ich sehe das Mädchen, das drei Kisten tragen konnte.'],
    51: ['Musst du nicht. Es geht nicht so aus, wie die denken.'],
    52: ['Die sehen, was du überlebst. Ich möchte sehen, was du kannst.'],
    41: ['So stellst du dir unseren ersten Abend vor?'],
    42: ['Dann sollten wir ihn vielleicht vorverlegen.'],
    40: ['Aber zurück zu den beiden. <em>Sie alle töten</em>, habe ich gesagt. Und was sagst du?'],
    35: ['Wie schade. An dich ist meine verdrehte Dämonenzunge wohl verschwendet.'],
    47: ['Wie du wünschst. Also keine Dämonensprache mehr.'],
    39: ['<em>Sie alle töten.</em> Das habe ich gesagt. Und was sagst du?'],
    44: ['So stellst du dir unseren ersten Abend vor?'],
    45: ['Dann sollten wir ihn vielleicht vorverlegen.'],
    43: ['Aber ich sagte gerade: Töte sie alle. Und was sagst du?'],
    38: ['Ich spreche von der feinen Kunst, einen Dämon zu verstehen.'],
    30: ['Lakaien. In Scarcewall hat jemand gepfiffen, und da sind sie.'],
    32: ['So etwas ist unter deiner Würde.'],
    33: ['Aber du wirst Geduld haben müssen.'],
    28: ['Und ich dachte, ohne mich wärst du einsam. Wie du wünschst. Dann überlasse ich dich den Herren.'],
    22: ['Die Wache rannte ins Lager davon.'],
    18: ['Dann drehte er sich um und brüllte die nächstbeste Wache an.'],
    15: ['Jarlan hatte sich herangeschlichen. Ein Kitz hatte er nicht dabei, und Floras Bogen war er auch wieder los.'],
    8: ['Ich könnt dich im Sack hintragen. Ginge schneller.'],
    12: ['<strong>Wir</strong>? Wenn sie einer umbringt, dann ich. Du kommst nur mit, weil man es mir befohlen hat.'],
    13: ['Hast du ihre Hunde gesehen? Und du willst dich mit der anlegen, die sie an der Leine hat?'],
    11: ['Denk noch mal nach, und zwar leise. Sonst trag ich dich im Sack hin.'],
    9: ['Sterben ist leicht. Dabei helfe ich dir gern.'],
    10: ['Hinterher brauch ich bloß noch einen Sack, um dich zu tragen.'],
    4: ['Das seh ich. Du musst ja nicht gleich ganzen Städten drohen, wie seine andere. Aber ...'],
  },

  pc: {
    // No lessons
    0: 'Ich hab ihm beim Üben zugesehen.',
    1: 'Er hat mir ein paar Griffe gezeigt. Geübt hab ich allein.',
    2: 'Ich bin ein einfaches Mädchen, Sir. Wozu denn?',
    3: '<em>[Nichts sagen.]</em>',
    4: 'Dann bringt es mir bei.',
    5: 'Ich brauche keinen, der auf mich aufpasst.',
    6: '...',
    7: 'Bitte. Irgendwas will ich können.',
    8: 'Ich will sowieso nicht kämpfen.',
    9: 'Und wie bringen wir die Hexe dann um?',
    10: 'Von Euch lernen? Da sterb ich lieber.',

    // Raze
    11: 'In meiner Zelle war es netter.',
    12: 'Das sind Ritter. Die kommen mürrisch zur Welt.',
    13: 'Ich wollte schon immer im Sack getragen werden.',
    14: 'Na wunderbar. Du hast mir gerade noch gefehlt.',

    // Plans
    15: 'Ich hasse das. Warum sagst du es nicht einfach?',

    // A sack
    16: 'Komm her, dann findet sich für deine Zunge schon was.',

    // Plans
    17: 'Ich warte nur ab. Sie werden alle dafür bezahlen.',
    18: 'Ich tue <strong>nicht</strong> nur so. Die Hexe muss weg.',

    // A sack
    19: 'Ich halte die nicht mehr lange aus.',
    20: 'Ich hasse das. Warum sagst du es nicht einfach?',

    // Raze is disappointed, or not
    21: 'Komm mal vorbei, dann weiß ich was für deine Zunge.',
    22: 'Wovon redest du?',

    // A sack
    23: '...',
    24: '<em>[Mit Sir Brash reden.]</em>',
    25: '<em>[Mit Sir Jarlan reden.]</em>',
    26: '<em>[Mit keinem reden und auf die Soldaten warten.]</em>',
    27: 'Ja. Ein sehr schöner Wald.',

    // Sir Brash
    28: 'Bleiben wir lieber bei den Bäumen.',

    // Plans
    29: '<em>[Mit den Schultern zucken.]</em>',

    // Sir Brash
    30: 'Das hat Eure Freundin Rose auch gesagt. Dann hat sie zugestochen.',

    // Raze is disappointed, or not
    31: 'Sie hat dabei die ganze Zeit gelächelt.',
    32: 'Kann man zum Scherz zustechen?',

    // Sir Brash
    33: 'Das wird nicht nötig sein, Sir.',
    34: 'Verstehe, Sir. Ihr habt Eure Befehle.',
    35: 'Ihr rührt mich nie wieder an, Ihr Mistkerl!',

    // Raze
    36: 'Drohen könnt Ihr. Und was könnt Ihr noch?',
    37: '<em>[Schaudern.]</em>',

    // Sir Brash
    38: 'Ich sage kein Wort.',
    39: 'Bitte sagt es ihnen auch nicht.',
    40: '<em>[Ihn ängstlich ansehen.]</em>',
    41: '<em>[Nicken.]</em>',
    42: 'Dann haltet Ihr und Jarlan besser auch den Mund.',
    43: 'Würdet Ihr mir etwas vom Kämpfen beibringen?',
    44: 'Gar kein Unterricht? Nicht mal unterwegs?',
    45: '<em>[Ihn auch nicht beachten.]</em>',
    46: '<em>[Ihn auch nicht beachten.]</em>',
    47: 'Und?',

    // Plans
    48: 'Wärt Ihr so freundlich?',

    // Sir Brash
    49: 'Ich stelle mich lieber da drüben hin.',
    50: 'Ich stelle mich lieber da drüben hin.',
    51: '<em>[Mich verlegen wegdrehen.]</em>',
    52: '<em>[Mich verlegen wegdrehen.]</em>',

    // Raze is disappointed, or not
    53: 'Warum nicht?',
    54: 'Bitte!',
    55: 'Ich stelle mich lieber da drüben hin.',
    56: 'Ich stelle mich lieber da drüben hin.',
    57: '<em>[Mich wegdrehen.]</em>',
    58: '<em>[Mich wegdrehen.]</em>',

    // Sir Brash
    59: 'Ich will nur kämpfen lernen.',
    60: 'Zeigt mir, was Ihr wollt.',
    61: 'Fahrt zur Hölle!',
    62: '<em>[Davonstapfen.]</em>',
    63: '<em>[Davonstapfen.]</em>',

    // Sir Jarlan
    65: '<em>[Zu Sir Jarlan gehen und mit ihm reden.]</em>',
    66: '<em>[Warten, bis die Soldaten kommen.]</em>',

    // Sir Brash
    67: 'Wo wart Ihr eigentlich bei der Schlacht?',

    // Sir Jarlan
    68: 'Seid Ihr und Sir Brash beste Freunde?',
    69: 'Wie ist das so, Ritter von Scarcewall zu sein?',
    70: 'Was bedeutet eigentlich Euer Name?',
    71: 'Jarlan? Klingt, als hätte sich wer verschluckt.',
    72: 'Ach, nichts. Entschuldigt mich.',
    73: 'Der Baum war sicher in Gefahr.',
    74: 'Held! Bewacht doch mal meine Freunde in Feline!',
    75: 'Hoffentlich werden sie dann wieder gewöhnliche Wölfe.',
    76: '<em>[Auf die Soldaten warten.]</em>',
    77: '<em>[Mit Sir Brash reden gehen.]</em>',
    78: 'Nein. Ich will mit Sir Jarlan reden.',
    79: 'Dann rede ich eben mit Euch.',
    80: 'Na gut. Dann warte ich eben still.',

    // The soldiers
    81: 'Warum lasst Ihr nicht <strong>mich</strong> nach Hause gehen?',

    // Sir Jarlan
    82: 'Gut. Ich hatte auf Zeugen gehofft.',
    83: '<em>[Nicken.]</em>',

    // The soldiers
    84: '<em>[Rot werden.]</em>',

    // Sir Jarlan
    85: 'Lasst ihn mitkommen. Wir sind so wenige.',
    86: 'Ich will mit <strong>Euch</strong> nirgendwo hingehen!',

    // Fisher asks
    87: 'Sir Brash hat recht. Bleibt hier, Herr Fisher.',

    // Sir Jarlan
    88: 'Das alte Wrack kommt mir nicht in die Nähe.',

    // Fisher asks
    89: '<em>[Nichts sagen.]</em>',

    // Sir Jarlan
    90: 'Du weißt von dem Gift?',

    // One bowl left
    91: 'Verdient hätte er es.',
    92: 'Nein! Das könnte ich nie!',

    // Sir Jarlan
    93: '<em>[Es mir aus dem Kopf schlagen.]</em>',
    94: '<em>[Zum Topf gehen, solange Mark nicht hersieht.]</em>',
    95: 'Wenn es beliebt, Sir: Ich muss mal.',

    // The soldiers
    96: 'Darf ich mich von Mark verabschieden?',
    97: 'Ich will Marks Essen vergiften.',
    98: 'Bitte!',
    99: 'Mit Gift. Ich wollte mich mit Gift verabschieden.',
    100: 'Na gut. Dann eben kein Abschied.',
    101: 'Was? Ich meine ... danke.',
    102: 'Ihr lasst mich das tun?',
    103: '<em>[Mark vergiften, den Lügner.]</em>',
    104: '<em>[Nein. Mark ist so dünn geworden. Das Gift weggießen.]</em>',
    105: 'Was soll das heißen, du Ekel?',
    106: 'Tut mir leid. Ich konnte nicht.',
    107: 'Ich nehme von dir keine Befehle an.',
    108: "Brash war's. Er hat mich aufgehalten.",
    109: 'Tut mir leid. Ich will Mark nichts tun.',
    110: '<em>[Das Gift in den letzten Rest Suppe gießen.]</em>',
    111: 'Du bist widerlich.',
    112: '...',
    113: 'Jawohl, Sir!',

    // Marching orders
    114: '<em>[Nicken.]</em>',

    // The soldiers
    115: 'Ich hab keine Angst vor einem Kampf.',

    // Fisher asks
    116: 'Überzeugt. Ich bleibe hinten.',
    117: 'Narben sind mir egal.',
    118: 'Keine Sorge. Ich krieg keine.',
    119: 'Das wird Floras Küche gewesen sein.',
    120: '...',
  },

} satisfies Translation<typeof c2_050>;
