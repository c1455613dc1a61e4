/*
 * Supplies the German text of one dialogue scene, a meal on the road where a woman questions the
 * knight who hurt her. The default export is plain data in two tables: npc maps a numeric id to an
 * array of strings, pc maps its own separate series of ids to single strings. Nothing here orders
 * the talk or picks a line; the ids alone tie a text to its place in the scene. Both imports are
 * type-only and vanish on compilation, so c2_070 serves purely as the shape that the closing
 * satisfies clause checks this object against.
 */
import type { Translation } from '../words';
import type { c2_070 } from './c2_070';

/**
 * Ids are keys, not positions: npc jumps from 1 to 7 to 38 and has no 3, so renumbering to tidy
 * the list would attach text to the wrong moment. The two series don't match either: pc 22 asks
 * whether the eye has been black since, and the fitting reply is npc 19, 'Ja. Ich hatte gedacht,
 * das vergeht.' Some npc lines are variants differing in tense, such as 47 'hattest du' and 48
 * 'hast du', so reword them together without levelling the tense. She says Ihr, he says du. Text
 * with an apostrophe, like "hat's", needs double quotes, or the string ends early.
 */
export default {
  npc: {
    // A look
    0: ['...'],
    1: ['Wir halten, bis ich gegessen hab. Was guckst du so? Ist es mein Gesicht oder das Brot?'],

    // Ask away
    7: ['Frag, Kätzchen. Hier, kauen kannst du, während ich rede.'],
    38: ['Das fragst du mich? Du kanntest ihn besser. Er war ein Feigling und konnte mich nicht aufhalten.'],
    39: ["Er hatte die Hand am Schwert. <strong>Gehofft</strong> hab ich, dass er's zieht. Jetzt zieht er's nie mehr."],
    37: ["Mit Suppe hast du's gemacht. So töten Weiber. Gewirkt hat es, das muss man dir lassen. Aber das Brot schneid ich selber."],
    41: ['Der hat darum gebettelt, das Würstchen.'],

    // Her protectors
    42: ['Er sah auf meine Seite, da, wo er mich im Lager gepackt hatte.'],
    49: ['Du gehst leicht kaputt. Hätt ich wissen müssen. Direkt aus der Zelle. Da, nimm den Käse.'],
    47: ['Feine Beschützer hattest du. Deinen Schatz und diesen Lord.'],
    52: ['Weil diese Soldaten feig sind und hinterher für dich beten. Und dein Lord wollte dich nicht länger füttern.'],
    60: ['Fand ich auch dumm. Aber wenn ein Lord monatelang eine Tote füttert, dann hat er sich was ausgedacht für sie.'],
    61: ['Feiglinge sind das, die ganze Stadt. Mehr ist da nicht.'],
    10: ['Komm. Den anderen nach. Essen kannst du im Gehen.'],
    11: ['Was noch?'],

    // Why he did it
    35: ['Weil er ein Feigling ist und mich nicht aufhalten konnte.'],
    36: ["Er hatte die Hand am Schwert. <strong>Gehofft</strong> hab ich, dass er's zieht. Er war klüger."],
    40: ["Mir war danach, verdammt. Wieso, hat's dich gestört?"],
    46: ['Ich seh, was ich seh. Hindere mich dran, wenn du kannst.'],
    43: ["Wozu? Der muss jeden Morgen aufstehen und wieder jedermanns Schoßhund sein. Schlimmer könnt ich's ihm nicht machen."],
    45: ['Wärst du meine gewesen, dann hättest du in der Küche was geschält. In einer Küche verliert keine den Kopf.'],

    // The eye
    12: ['Er sah auf mich herab, und jetzt erst war ich sicher: Das schwarze Auge sah mich auch.'],
    13: ['Eine Axt.'],
    14: ['Das willst du nicht wissen. Im Ernst. Du isst gerade.'],
    15: ['Es wird dir nicht gefallen.'],
    18: ['Ist lange her. Da war ich noch kein Ritter.'],
    19: ['Ja. Ich hatte gedacht, das vergeht.'],
    20: ["Es war ein Holzfäller. Ich hatte ihm gerade was angetan, und er kam, um's mir heimzuzahlen."],
    21: ['Ich schlief, mit dem Rücken an einem Baum. Als ich aufwachte, hatte ich eine Axt im Gesicht.'],
    22: ['Da wohnte irgendein Mädchen. Seine Tochter, nehm ich an. Gefragt hab ich nicht.'],
    23: ['Eine Axt im Gesicht war die nicht wert.'],
    27: ['Ich hab dir gesagt, es wird dir nicht gefallen.'],
    26: ['Er hat dafür bezahlt. Heim kam er an dem Abend nicht.'],
    29: ['Er hatte recht. Und er ist tot. So geht das.'],
    30: ['Dumm bist du nicht, Kätzchen.'],
    31: ['Ja. Er war Bäume gewohnt. Die halten still.'],
    32: ['Ein Mal hat er zugeschlagen, und dann hat er geschaut. Man schaut nicht. Man schlägt zu, bis es vorbei ist.'],
    33: ['Nein. Erst hab ich sie rausgezogen. Er war Bäume gewohnt. Die halten still.'],
    34: ['Du meinst, ein reicher.'],
    28: ['Hab ich. Und er auch. Er hat mir das Gesicht versaut, und dafür musste er sterben.'],
    24: ['Er wollte mir das Gesicht versauen, und dafür ist er gestorben, und mehr weiß ich nicht von ihm.'],
    25: ['Ja. Na ja. Er hat dafür bezahlt. Heim kam er an dem Abend nicht.'],
    16: ['Gut. Manches weiß man besser nicht.'],
    17: ["Ein Ungeheuer! Irgendein armer Teufel war's, mit Frau und Husten. Es wird dir nicht gefallen."],

    // The witch's lair
    63: ['Das hörst du, wenn wir da sind.'],
    65: ['Ich hab dich nicht bestellt. Durch diesen verfluchten Wald bin ich schon allein gegangen, und nicht bloß ein Mal.'],
    66: ['Was <strong>mich</strong> umbringen kann, bringt <strong>dich</strong> zuerst um. Und dafür wird die Hexe schon sorgen.'],
    64: ["Aber du musst dabei sein. Anders wollen sie's nicht. Dein Pech, Püppchen."],
    67: ['Was weiß ich? Dein Lord. Ein paar andere Katzen.'],
    71: ["Verdammt, natürlich weiß ich's! Es hilft dir bloß nichts!"],
    68: ['Wenn wir da beide lebend rauskommen, Kätzchen, tanz ich für dich auf einem Tisch.'],
    69: ['Pfeif nicht. Mach die Augen auf, und lauf mir nicht zwischen den Füßen rum.'],
    70: ['Und dann darf ich dich einfangen? Scheiße, nein. So weit renn ich für dich nicht.'],
    72: ['Ja.'],
    53: ['Er sah mich finster an, und ich hörte auf zu kauen.'],
    54: ['Nein. Bin ich nicht.'],
    56: ['Er legte das Messer hin. Ich hätte ihn genauso gut ohrfeigen können.'],
    57: ['Ehrlich? Wer hat dir das erzählt?'],
    55: ['Neben <strong>denen</strong> vielleicht. Neben denen geh ich am Ende noch als ehrlich durch ...'],
    58: ['Er schickt dich aufs Schafott, und du legst ein gutes Wort für ihn ein! Das sollte der mal hören.'],
    59: ['Dein Lord tut, was gut ist für deinen Lord. So sind alle, ich auch.'],
    62: ['Na also. Sie lernt dazu.'],
    48: ['Feine Beschützer hast du. Deinen Schatz und diesen Lord.'],
    51: ['Weil dein Schatz und seine Jungs feig sind und hinterher für dich beten. Und dein Lord wollte dich nicht länger füttern.'],
    50: ['So? Du lagst auf deinem Stroh, und er hat sich eine gesucht, die ihn wärmt. Mehr war da nicht.'],
    44: ["Es heißt, ihm kamen fast die Augen raus. Dafür wär ich geblieben, wenn ich's gewusst hätt."],
    9: ['Erst starrt sie, und dann hat sie nichts zu sagen.'],
    8: ['Nicht in dem Ton. So redet man mit einem Ritter von Scarcewall genau ein Mal. Da, iss. Und dann frag mich anständig.'],
    2: ['Gut. Den zwei Helden nach, bevor sie sich erschießen. Da, iss auf. Auf diesem Weg krieg ich nie was runter.'],
    5: ['Einem Ritter von Scarcewall sagst du nicht, was er lassen soll.'],
    6: ['Für weniger hab ich schon Zähne ausgeschlagen. Behalt deine. Die brauchst du fürs Brot.'],
    4: ['Und jetzt los. In Ruhe lass ich dich nicht. Nimm das Brot mit. Auf diesem Weg krieg ich nie was runter.'],
  },

  pc: {
    // A look
    0: 'Beides, Sir. Dürfte ich Euch etwas fragen?',
    1: 'Ich verstehe <em>überhaupt</em> nichts!',
    2: 'Keins von beiden, Sir. Wollen wir weiter?',
    3: 'Lasst mich einfach in Ruhe.',

    // Ask away
    4: 'Warum habt Ihr das mit mir gemacht, vor Mark?',
    5: 'Warum habt Ihr das mit mir gemacht, vor Mark?',
    6: 'Was ist mit Eurem Auge passiert?',
    7: 'Wozu braucht Ihr mich, wenn wir bei der Hexe sind?',
    8: '<em>[Nichts sagen. Ich traue mich nicht.]</em>',

    // The witch's lair
    9: '<em>[Nichts sagen. Ich traue mich nicht.]</em>',

    // Her protectors
    10: 'Nein, danke, Sir.',
    11: 'Nein.',

    // The eye
    12: 'Wessen?',
    13: 'Wie ist das passiert?',
    14: 'Warum?',
    15: 'Will ich doch.',
    16: 'Warum nicht?',
    17: 'War es ein großer Krieger? Oder ein Ungeheuer?',
    18: 'Dann lieber nicht.',
    19: 'Erzählt.',
    20: 'Bestimmt gefällt es mir.',
    21: 'Dann erzählt es eben nicht.',
    22: 'Und seitdem ist es schwarz?',
    23: '<em>[Weiter zuhören.]</em>',
    24: 'Was hattet Ihr ihm angetan?',
    25: 'Und nicht mal das hat er fertiggebracht? Der Schwächling.',
    26: 'Ihr Armer.',
    27: '<em>[Ihn anstarren.]</em>',
    28: 'Ihr Abschaum.',
    29: 'Dann habt Ihr es verdient.',
    30: 'Aber er hatte recht! Es war seine Tochter!',
    31: 'Das sieht Euch ähnlich.',
    32: 'Ihr habt ihn getötet? Mit gespaltenem Kopf?',
    33: 'Steckte die Axt da noch drin? Die Narbe ist so tief.',
    34: 'Ein schöner Mann seid Ihr immer noch.',

    // Why he did it
    35: 'Und dafür macht Ihr ihn zum Gespött?',
    36: 'Ich fand es komisch.',

    // Ask away
    37: 'Schade. Ich hätte gern gesehen, wie Ihr ihm den Kopf abschlagt.',
    38: 'Bei Euch wäre ich sicher gewesen? War das ernst gemeint?',
    39: 'Ich fand es komisch, was Ihr mit ihm gemacht habt.',
    40: 'Schade. Ich hätte gern gesehen, wie Ihr ihm den Kopf abschlagt.',

    // Why he did it
    41: 'Ihr habt mir eine Rippe gebrochen, bloß um Mark zu ärgern.',

    // Ask away
    42: 'Das hat wehgetan, Ihr Vieh.',

    // Why he did it
    43: 'Was zwischen Mark und mir ist, geht Euch nichts an.',
    44: 'Nein. Ich fand es komisch.',
    45: 'Hätte ich bloß nicht gefragt.',
    46: 'Orchid ist in ihrer gestorben.',
    47: 'Ihr seid ein Schwein, wisst Ihr das?',

    // The witch's lair
    48: 'Warum haben sie mich geschickt, und nicht mehr Soldaten?',

    // Her protectors
    49: 'Ihr seid auch nicht besser.',
    50: 'Wenigstens seid Ihr ehrlich, Sir.',

    // The witch's lair
    51: 'Sie tun für Feline, was sie können.',

    // Her protectors
    52: 'Ihr habt recht.',

    // The witch's lair
    53: 'Er ist nicht mein Schatz. Das ist vorbei.',

    // Her protectors
    54: 'Warum haben sie mich geschickt, und nicht mehr Soldaten?',
    55: 'Lord Second tut für Feline, was er kann.',

    // The witch's lair
    56: 'So ist Mark nicht.',
    57: 'Ihr habt doch keine Ahnung.',
    58: 'Er hatte Angst. Wer mich kannte, war erledigt.',
    59: 'Für seinen Lord ließ er mich fallen. Ohne ein Wort.',

    // Her protectors
    60: 'Er hätte mich gar nicht füttern müssen. Ich war tot.',
    61: 'Ich hasse sie alle.',

    // The witch's lair
    62: 'Da ist was dran.',

    // Her protectors
    63: 'Ich hasse sie alle.',
    64: 'Da ist was dran.',

    // The witch's lair
    65: 'Ihr könntet es mir unterwegs sagen.',
    66: 'Warum nicht jetzt?',
    67: 'Ihr wisst es selbst nicht, oder?',
    68: 'Na gut.',
    69: 'Wer sagt, dass ich das muss?',
    70: 'Sterben wird keiner, Sir. Jedenfalls nicht für immer.',
    71: 'Sogar Ihr glaubt das? Und da soll ich gehen und pfeifen?',
    72: 'Wenn ich Euch nichts nütze, lasst mich doch weglaufen.',
    73: 'Ihr wisst es nicht?',
    74: 'Und ein paar Leute in Scarcewall, nehme ich an.',
  },

} satisfies Translation<typeof c2_070>;
