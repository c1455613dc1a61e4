/*
 * Holds the German text of a longer, branching scene: the narrator waits with Brash and Jarlan,
 * hears Raze speak, meets the soldiers and Fisher, may poison the last bowl of soup meant for
 * Mark, and leaves through the gate. The default export is data only, with npc for speech and
 * narration and pc for her replies and actions. Many texts exclude one another, such as Mark
 * collapsing after his meal and a departure where someone just washes out the pot. Reading from
 * top to bottom therefore gives no single playthrough. The numbers link each text to its branch,
 * and the imported types check the shape.
 */
import type { Translation } from '../words';
import type { c2_050 } from './c2_050';

/**
 * Entry 36 is the one npc value that is not an array but an object holding an anagram pair. Both
 * phrases must use the same letters: "oelsteine alte" and "sie alle toeten" each have 13, with e
 * four times, l and t twice, and o, s, i, n and a once. That is why it spells toeten with oe,
 * while 39 and 40 write töten. Entry 37 shows the scrambled phrase, so change 36, 37, 39 and 40
 * together. Equal texts under two ids, such as npc 172 and 173, are separate entries. Ids may
 * skip, as pc does from 63 to 65.
 */
export default {
  npc: {
    // No lessons
    0: ['Du wolltest einen Soldaten heiraten, und er hat dir nie gezeigt, an welchem Ende man ein Schwert anfasst?'],
    1: ['Der weiß es ja selber nicht. Feiglinge sind das hier, das ganze Lager.'],
    2: ['Dann hast du von ihm nur gelernt, wie man höflich verliert.'],
    3: ['Ein Mädchen muss selber auf sich aufpassen. Hilfe kommt immer zu spät.'],
    5: ['Jetzt ist es zu spät, dir was beizubringen. Und für das, was du da sollst, musst du nicht kämpfen können.'],
    6: ['Nein. Und wenn du weiterfragst, steck ich dich in einen Sack und trag dich hin.'],

    // A sack
    7: ["'n Sack! Ich mach den Knoten!"],
    14: ['Sir Jarlan hatte sich herangeschlichen. Er hatte Fett am Kinn, und ich roch, wovon.'],
    16: ['Wissen die anderen, dass wir gehen? Ruf sie her. Packen müssen sie nicht.'],
    19: ['Bin ich jetz dein Knappe, oder was? Ich ess grade!'],
    17: ['Dann brüllte Sir Jarlan die nächstbeste Wache an.'],
    20: ['He! Fauler Sack! Hol Sir Brash seine Soldaten, oder ich lass dich kochen!'],
    21: ['Der arme Mann hatte gerade in sein Brot gebissen. Er rannte los, das Brot noch im Mund.'],
    23: ['Da stand ich nun mit zwei Rittern. Hinter ihnen, über dem Feuer, hing ein Topf.'],
    27: ['Brash sah finster auf den Boden, als nähme er für jemanden Maß.'],
    26: ['Jarlan grinste uns an wie ein Junge beim Hundekampf.'],
    25: ['...'],

    // Raze
    24: ['Wie nett sie alle zu dir sind.'],
    31: ['Lass sie glauben, du bist auf ihrer Seite, solange es dir nützt. Und dann ...'],
    37: ['<em>Oelsteine Alte.</em>'],

    // A riddle
    36: { anagram: ['oelsteine alte', 'sie alle toeten'] },

    // Plans
    34: ['Du hast die Buchstaben sortiert! Und wie blass du bist! An dich ist meine Dämonenzunge nicht verschwendet!'],
    46: ['Wie du wünschst. Also keine Dämonensprache mehr.'],
    53: ['Gut. Ich sehe in dir so viel mehr als die.'],
    48: ['Sie schauen dich an. Unterhalte sie, oder lass es. Ich bin jetzt still. Das kann ich nämlich.'],

    // Two knights
    29: ['Beide Ritter sahen mich an. Ich hatte den Topf angesehen.'],

    // Sir Brash
    54: ['Schöner Wald. Von außen.'],
    57: ['Und lauf nicht weg. Sonst muss ich dir die Beine brechen.'],
    59: ['Hör zu. Die Burschen, die mitgehen, waren nicht bei deiner Hinrichtung. Sie glauben an eine Begnadigung. Kein Wort!'],
    61: ['Nette Burschen, heißt es. Wenn die wissen, was du bist, reißen sie dich in Stücke und prügeln sich um die Stücke.'],
    63: ['Brash brummte, und von da an sah er durch mich hindurch.'],
    64: ['Könnte ich.'],
    66: ['<strong>Irgendwas</strong> könnte ich dir schon zeigen. In einem echten Kampf rettet dich das nicht.'],
    67: ['Oder soll ich dir was anderes zeigen? Mein Bett?'],
    70: ['Hat keinen Zweck, und zum Spaß tu ich es nicht. Ab mit dir.'],

    // Sir Jarlan
    71: ['Ich stellte mich dahin, wo der Dampf vom Topf vorbeikam.'],
    75: ["Was gibt's, Schnuckelchen?"],
    76: ['Ich? Zwanzig von den Viechern hab ich, seit wir da sind! Die werfen wie die Mäuse, un schlauer werden se auch!'],
    77: ['Die Hexe ist denen im Kopf. Eine Weile haben wir gekämpft. Dann fand er einen Baum, der bewacht werden musste.'],
    78: ['Jarlan schnaubte.'],
    81: ['Freunde? Nee. Der weiß, wo ich schlaf, un ich weiß, wo der schläft.'],
    84: ['Frag ihn! Der will unbedingt mit dir reden.'],
    85: ['Brash verdrehte das eine Auge. Das schwarze blieb, wo es war.'],
    83: ['Ritter? Das sind heiße Bäder und Federbetten. Denk dran, wenn dir die Wölfe auf den Fersen sind.'],
    82: ['Und jetzt lass ihn. Du bist nicht hier, um mit Jarlan zu reden. Du bist nicht hier, um zu reden.'],
    87: ["Die gibt Widerworte! 'ne verzogne Göre, Brash, genau dein Fall!"],
    88: ['Halt den Mund.'],
    86: ['Mehr weiß ich auch nich. Bloß, dass er schlecht schläft, seit er dich in der Zelle gesehn hat.'],
    89: ['Der bedeutet nix. Un was du dir dabei denkst, behältste für dich.'],
    90: ["Seine Mutter wollt was aus dem Norden. Aus dem Süden kann's schlimmer kommen. Weißt du noch, die eine, die Vorbau hieß?"],
    95: ['Vorbau! So hieß die, Vorbau! Das hättste sehn solln, Mädel! Geht der zu ihr hin, ja, un –'],
    94: ['Die ist kein Kumpel von uns, Jarlan.'],
    93: ['Stimmt auch wieder. Das kommt davon, wenn man se reden lässt.'],

    // The soldiers
    72: ['Zwei Soldaten aus Feline kamen auf uns zu, noch kauend, und ein Stück dahinter ein alter Mann.'],
    112: ['Der erste hatte schwarzes Haar bis zur Hüfte. Im Lager hieß er Tunes, und man ging ihm aus dem Weg.'],
    111: ['Er flüsterte Brash etwas zu, und der sah weiter finster über ihn hinweg.'],
    110: ['Der zweite war Jasper, ohne Verband und ohne zu humpeln. Es musste noch Salbe von Orchid da gewesen sein.'],
    109: ['Der alte Mann war Fisher. Nach ihm hatte keiner geschickt.'],
    108: ['Er ging nicht zu Brash. Er stellte sich neben mich, brach sein Brot durch und gab mir die größere Hälfte.'],
    107: ['Das sind also die Soldaten.'],
    106: ['Sir Brash! Darf ich sagen, was für eine Ehre es ist, an Eurer Seite –'],
    105: ['Nein.'],
    104: ['Ich sage das einmal.'],
    103: ['Geht nach Hause. Oder nach Scarcewall. Oder nach Ravage, wenn ihr Angst habt, dass man euch schnappt. Ich brauche nur das Mädchen.'],
    102: ['Nach Ravage davonlaufen, Sir? Zu den <em>Kultisten</em>? Es tut mir leid. Wir haben Befehle, von Lord Second.'],
    101: ['Ihr seid dem nicht gewachsen. Ihr sterbt da, und für nichts.'],
    100: ['Unser Lord war anderer Meinung, Sir.'],
    99: ['Euer Lord ist ein ...'],
    98: ['Ach, macht doch, was ihr wollt.'],
    97: ['Sterbt meinetwegen. Ich mag bloß keine Verschwendung. <strong>Meine</strong> Männer seid ihr ja nicht. Los jetzt.'],
    96: ['Sieht aus, als wären wir doch nicht allein, Kätzchen.'],
    114: ['Nach Hause? Dein Zuhause ist eine Zelle. Du kommst mit mir.'],
    115: ['Und du bist mir mehr wert als alle Soldaten in diesem Lager.'],

    // Fisher asks
    113: ['Mit Verlaub, Sir. Auf ein Wort, im Gehen?'],
    123: ['Was willst <strong>du</strong> denn, Opa?'],
    122: ['Ich möchte mitgehen.'],
    121: ['<strong>Nein.</strong>'],
    120: ['Das Lager steht auch ohne mich, Sir. Aber wenn die Hexe keiner aufhält, steht es nicht mehr lange.'],
    119: ['Du? Gegen eine Hexe? Die hustet, und du fällst um.'],
    118: ['Hinter einem Zaun kannst du schießen. Da draußen müsste ich dich tragen.'],
    117: ['Bis hierher hab ich mitgehalten, Sir. Bitte. Dem Mädchen zuliebe. Sonst gibt ihr ja keiner zu essen.'],
    116: ['Das Mädchen hat <strong>mich</strong>.'],
    124: ['Dich hat keiner gefragt. Wer mitkommt, entscheide <strong>ich</strong>.'],
    125: ['Aber Ihr habt da draußen den Kopf voll, Sir. Wer kümmert sich um sie?'],
    128: ['Um die muss sich keiner kümmern. Die muss laufen.'],
    127: ['Bleib im Lager, Alter. Wenn ich dich da draußen sehe, bring ich dich um.'],
    132: ['...'],

    // One bowl left
    130: ['Beim Feuer kratzte ein Soldat den Topf aus und sah sich um, wer noch nichts gegessen hatte. Mich sah er nicht an.'],
    133: ['Sir Mark! Kommt essen! Eine Schüssel ist noch da, und die wird kalt!'],
    135: ['...'],
    136: ['Eine Schüssel. Dafür würde dein Gift reichen.'],
    137: ['Du tastest ständig nach dem Fläschchen, wie nach einem lockeren Zahn.'],
    138: ['Tu es. Dir haben sie den Kopf abgeschlagen, und er hat sich verlobt. Und jetzt bekommt er auch noch dein Essen.'],

    // Marching orders
    153: ['...'],
    159: ['So! Zum Tor! Alle!'],
    158: ['Du, Kätzchen. Einen Bogen hast du auch. Lass ihn dir nicht auch noch abnehmen.'],
    160: ['Bleib hinter denen, die kämpfen können. Und wenn was kommt, renn nicht schreiend herum.'],
    164: ['Viel Glück uns allen!'],
    165: ['Idiot.'],

    // They leave Mark
    162: ['Wir waren am Tor, da fing hinter uns jemand an zu schreien.'],
    171: ['Der Kommandant! Hilfe! Er hat doch nur gegessen, und jetzt liegt er da!'],
    169: ['Sir Mark! Götter, seine Augen! Was ist mit seinen Augen?'],
    172: ['Mark? Steh auf. Bitte steh auf. Er ist ... O nein. Nein.'],
    174: ['Solche Augen hat Tunes schon gesehen. Das war Gift.'],
    175: ['Halt die Klappe, du Irrer.'],
    177: ['Er war ein Schwächling. Eine Schüssel Suppe, und er ist hin.'],
    184: ['Wir gehen. Die anderen können sich um ihn kümmern, und fragen können sie, wenn wir weg sind.'],
    183: ['He! Jammerlappen! Kommst du?'],
    182: ['Er führte mich am Arm davon. Mit der freien Hand tastete ich nach dem Fläschchen. Es wog nichts mehr.'],
    181: ['Jasper rührte sich nicht. Tunes nahm ihn am Ärmel und zog ihn mit.'],
    180: ['...'],
    176: ['Sie hat in den Topf gepinkelt. Wer hätte gedacht, dass das so stark ist?'],
    179: ['In die <strong>Suppe</strong>? Aber Tunes hatte zwei Schüsseln.'],
    178: ['Sie hat gar nichts getan.'],
    173: ['Mark? Steh auf. Bitte steh auf. Er ist ... O nein. Nein.'],
    170: ['Mark! Götter, seine Augen! Was ist mit seinen Augen?'],

    // They leave
    163: ['Brash ließ mich nicht hinterherlaufen. Er nahm mich mit zwei Fingern am Arm, als könnte der brechen.'],
    168: ['Jasper und Tunes schickte er voraus, wo er sie sehen konnte. Hinter uns wusch jemand den Topf aus.'],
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
    151: ['So knapp! Wir waren <em>so</em> ... Ach, lassen wir das.'],
    152: ['Dass manche nicht einmal eine Suppe verderben können.'],
    145: ['Zum Teufel mit ihm. Du bleibst hier bei mir.'],
    149: ['Du gehst nicht in seine Nähe. Du bleibst, wo ich dich sehe.'],

    // Raze is disappointed, or not
    150: ['So knapp! Wir waren <em>so</em> ... Ach, lassen wir das.'],
    146: ['Sieh an. Na, dann geh.'],
    148: ['Er trat beiseite, ließ mich vorbei und brüllte jemand anderen an.'],
    147: ['Mach schon. Ich hätte ein Schwert genommen, aber es war ja dein Verlobter.'],
    139: ['Hätte er das? Ja! Und wie er es verdient hätte!'],
    140: ['Du <strong>könntest</strong>. Ich bin ganz sicher, dass du könntest.'],
    134: ['Mark! Komm essen! Eine Schüssel ist noch da, und die wird kalt!'],
    131: ['So! Zum Tor! Alle!'],
    126: ['Dich hat keiner gefragt. Mich auch nicht.'],
    129: ['Hörst du? Und dabei hat sie dein Brot im Mund!'],
    91: ['An jedem andern Tag würd ich dir dafür die Lippen abschneiden lassen!'],
    92: ['Ruhig. Die kriegt noch, was sie verdient.'],
    79: ['Hoffe ich auch. Na? Bist du fertig damit, mich mit meinem Freund zu betrügen?'],
    80: ['Betrügen! Dich! Mit mir!'],
    73: ['Meine flache Hand, wenn du so weitermachst. Ab mit dir.'],
    74: ['Da bin ich. Du stehst mittendrin.'],
    68: ['Ich bin nicht hier, um freundlich zu sein.'],
    65: ['<strong>Nein.</strong> Und das sag ich nicht zweimal.'],
    69: ['Betteln hilft nicht. Ich bin nicht hier, um dir eine Freude zu machen.'],
    62: ['Kümmere dich um deinen eigenen, sonst setzt es was.'],
    58: ['Ich tue, was ich will. Wer von uns beiden ist hier verurteilt?'],
    60: ['Leider. Ich hab dich nicht gern am Hals.'],
    55: ['Sie hat <em>was</em>? Sag, dass das ein Scherz war.'],
    56: ['Wenn sie nur sehen wollte, wie du heilst, gut. Wenn sie an dir einen Narren gefressen hat, ist das was anderes.'],
    49: ['Du könntest dir etwas Höheres vornehmen.'],
    50: ['Sie sehen etwas, das heilt. Ich sehe jemanden, der die Messer in diesem Lager gezählt hat.'],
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
    43: ['Aber ich sagte gerade: Sie alle töten. Und was sagst du?'],
    38: ['Ich spreche von der feinen Kunst, einen Dämon zu verstehen.'],
    30: ['Lakaien. In Scarcewall hat jemand gepfiffen, und da sind sie.'],
    32: ['So etwas ist unter deiner Würde.'],
    33: ['Aber du wirst Geduld haben müssen.'],
    28: ['Und ich dachte, ohne mich wärst du einsam. Wie du wünschst. Dann überlasse ich dich den Herren.'],
    22: ['Die Wache rannte los und verlor ihr Brot. Jarlan trat darauf, bevor ich es aufheben konnte.'],
    18: ['Dann drehte er sich um und brüllte die nächstbeste Wache an.'],
    15: ['Jarlan hatte sich herangeschlichen. Er hatte Fett am Kinn, aber kein Kitz dabei, und Floras Bogen auch nicht.'],
    8: ['Ich könnt dich im Sack hintragen. Ginge schneller.'],
    12: ['<strong>Wir</strong>? Wenn sie einer umbringt, dann ich. Du kommst nur mit, weil man es mir befohlen hat.'],
    13: ['Hast du ihre Hunde gesehen? Und du willst dich mit der anlegen, die sie an der Leine hat?'],
    11: ['Also keine Fragen mehr. Sonst trag ich dich im Sack hin.'],
    9: ['Sterben ist leicht. Dabei helfe ich dir gern.'],
    10: ['Und leichter zu tragen wärst du auch. Da bräuchte ich bloß einen Sack.'],
    4: ['Das seh ich. Wenigstens drohst du nicht gleich ganzen Städten, wie seine andere. Aber ...'],
  },

  pc: {
    // No lessons
    0: 'Ich hab ihm beim Üben den Mantel gehalten.',
    1: 'Er hat mir ein paar Griffe gezeigt. Geübt hab ich allein.',
    2: 'Ich bin ein einfaches Mädchen, Sir. Wozu denn?',
    3: '<em>[Nichts sagen.]</em>',
    4: 'Dann bringt es mir bei.',
    5: 'Ich pass selber auf mich auf. Das war schon immer so.',
    6: '...',
    7: 'Bitte. Irgendwas will ich können.',
    8: 'Ich will sowieso nicht kämpfen.',
    9: 'Und wie bringen wir die Hexe dann um?',
    10: 'Von Euch lernen? Da sterb ich lieber.',

    // Raze
    11: 'In meiner Zelle war es netter.',
    12: 'Das sind Ritter. Und das war noch nett.',
    13: 'Ich wollte schon immer im Sack getragen werden.',
    14: 'Na wunderbar. Du hast mir gerade noch gefehlt.',

    // Plans
    15: 'Ich hasse das. Warum sagst du es nicht einfach?',

    // A sack
    16: 'Dann komm und sag es mir mal ins Gesicht.',

    // Plans
    17: 'Ich warte nur ab. Sie werden alle dafür bezahlen.',
    18: 'Ich tue <strong>nicht</strong> nur so. Die Hexe muss weg.',

    // A sack
    19: 'Ich halte die nicht mehr lange aus.',
    20: 'Ich hasse das. Warum sagst du es nicht einfach?',

    // Raze is disappointed, or not
    21: "Vielleicht liegt's bloß an der Entfernung.",
    22: 'Wovon redest du?',

    // A sack
    23: '...',
    24: '<em>[Mit Sir Brash reden.]</em>',
    25: '<em>[Mit Sir Jarlan reden.]</em>',
    26: '<em>[Mit keinem reden und auf die Soldaten warten.]</em>',
    27: 'Ja. Ein sehr schöner Wald.',

    // Sir Brash
    28: 'Können wir von was Schönerem reden?',

    // Plans
    29: '<em>[Mit den Schultern zucken.]</em>',

    // Sir Brash
    30: 'Das hat Eure Freundin Rose auch gesagt. Dann hat sie zugestochen.',

    // Raze is disappointed, or not
    31: 'Ich glaub nicht. Gelächelt hat sie aber.',
    32: 'Kann man zum Scherz zustechen?',

    // Sir Brash
    33: 'Das wird nicht nötig sein, Sir.',
    34: 'Verstehe, Sir. Ihr habt Eure Befehle.',
    35: 'Rührt mich noch mal an, und die Hand ist weg.',

    // Raze
    36: 'Spart Euch die Puste. Ich komm ja mit.',
    37: '<em>[Schaudern.]</em>',

    // Sir Brash
    38: 'Ich sage kein Wort.',
    39: 'Bitte sagt es ihnen auch nicht.',
    40: '<em>[Ihn ängstlich ansehen.]</em>',
    41: '<em>[Nicken.]</em>',
    42: 'Dann haltet Ihr und Jarlan besser auch den Mund.',
    43: 'Würdet Ihr mir wenigstens zeigen, wie man ein Messer hält?',
    44: 'Also gar kein Unterricht? Nicht mal unterwegs?',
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
    74: 'Held! Meine Freunde in Feline könnt Ihr auch mal bewachen!',
    75: 'Hoffentlich werden sie dann wieder gewöhnliche Wölfe.',
    76: '<em>[Auf die Soldaten warten.]</em>',
    77: '<em>[Mit Sir Brash reden gehen.]</em>',
    78: 'Nein. Ich will mit Sir Jarlan reden.',
    79: 'Dann rede ich eben mit Euch.',
    80: 'Na gut.',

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
    100: 'Na gut.',
    101: 'Was? Ich meine ... danke.',
    102: 'Ihr lasst mich das tun?',
    103: '<em>[Mark vergiften, den Lügner.]</em>',
    104: '<em>[Nein. Er ist so dünn geworden. Weggießen.]</em>',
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
    116: 'Da ist was dran.',
    117: 'Narben sind mir egal.',
    118: 'Keine Sorge. Ich krieg keine.',
    119: 'Das wird Floras Küche gewesen sein.',
    120: '...',
  },

} satisfies Translation<typeof c2_050>;
