import type { Translation } from '../words';
import type { c2_070 } from './c2_070';

export default {
  npc: {
    // A look
    0: ['...'],
    1: ['Was guckst du mir so ins Gesicht? Verstehst du was nicht?'],

    // Ask away
    7: ['Frag ruhig, Kätzchen.'],
    38: ['Weil er mich gelassen hat. Das weißt du am besten. Was fragst du?'],
    39: ['Ich hatte ja <strong>gehofft</strong>, er will sich schlagen. Er war klüger.'],
    37: ['Na, jetzt hast du ihn erledigt. Gift! So machen es die Weiber. Aber erledigt ist er.'],
    41: ['Der hat darum gebettelt, das Würstchen.'],

    // Her protectors
    42: ['Er sah auf meine Rippen, da, wo er mich im Lager gepackt hatte.'],
    49: ['Ein Besenstiel hat mehr Speck. Das Törtchen hat nicht lange vorgehalten.'],
    47: ['Feine Beschützer hattest du. Deinen toten Kerl da und diesen Lord.'],
    52: ['Die Soldaten von deinem Lord reden lieber von Ehre. Und dich musste er sowieso füttern.'],
    60: ['Dumm von ihnen, was? Er wird sich gedacht haben, dass du noch zu was gut bist.'],
    61: ['Eure ganze Stadt kann mir gestohlen bleiben. Und damit Schluss.'],
    10: ['Dann komm. Den anderen nach.'],
    11: ['Sonst noch was?'],

    // Why he did it
    35: ['Weil er mich gelassen hat.'],
    36: ['Ich hatte ja <strong>gehofft</strong>, er will sich schlagen. Er war klüger.'],
    40: ["Mir war danach, verdammt. Wieso, hat's dich gestört?"],
    46: ['Mich geht an, was ich will. Versuch doch, mich dran zu hindern.'],
    43: ['Den soll er behalten. Er ist jedermanns Schoßhund, sein Leben lang. Das reicht.'],
    45: ['Wärst du meine, wärst du in der Küche. Was soll dir da passieren?'],

    // The eye
    12: ['Er sah auf mich herab, und jetzt erst war ich sicher: Das schwarze Auge sah mich auch.'],
    13: ['Eine Axt.'],
    14: ['Das willst du nicht wissen. Glaub mir das.'],
    15: ['Dann siehst du mich anders an.'],
    18: ['Ist lange her. Da war ich noch kein Ritter.'],
    19: ['Sagt man mir. Ich schau ja bloß heraus.'],
    20: ['Es war ein Holzfäller. Ich hatte ihm was angetan, und er kam von weit her, um\'s mir heimzuzahlen.'],
    21: ['Ich war an einem Baum eingeschlafen. Aufgewacht bin ich mit seiner Axt im Gesicht. Schön ist anders.'],
    22: ['Da wohnte irgendein Mädchen. Seine Tochter, soviel ich weiß. Nichts Besonderes.'],
    23: ['Eine Axt im Gesicht war die jedenfalls nicht wert. Ha.'],
    27: ['Ich hab dir gesagt, das willst du nicht wissen.'],
    26: ['Wenigstens hat er für mein Gesicht bezahlt. Mit seinem Leben.'],
    29: ['Hatte er. Und was hat das damit zu tun?'],
    30: ['Dir entgeht auch gar nichts, Mieze, was?'],
    31: ['Ja. Er war Bäume gewohnt. Die stehen nicht wieder auf.'],
    32: ['Im echten Kampf lernt man: weiter zuschlagen, so fest es geht. Oder man lernt gar nichts mehr.'],
    33: ['Was denkst denn du? Er war Bäume gewohnt, das war\'s. Die stehen nicht wieder auf.'],
    34: ['Du meinst, ein reicher.'],
    28: ['Er auch. Er hat mir das Gesicht versaut. Dafür musste er sterben.'],
    24: ['Was weiß ich. Er wollte mir das Gesicht versauen und dafür sterben. Hat beides geklappt.'],
    25: ['Ja. Wenigstens hat er dafür bezahlt. Mit seinem Leben.'],
    16: ['Gut. Manches weiß man besser nicht.'],
    17: ['Was für ein Krieger? Was für ein Dämon? Irgendein armer Teufel mit einer Axt. Es wird dir nicht gefallen.'],

    // The witch's lair
    63: ['Das hörst du, wenn wir da sind.'],
    65: ['Ich hab dich nicht bestellt. Durch diesen verfluchten Wald bin ich schon mal gekommen, und zwar allein.'],
    66: ['Und die Hexe? Wenn die <strong>mich</strong> umbringen kann, erledigt sie <strong>dich</strong> beim Gähnen.'],
    64: ['Aber Befehl ist Befehl, und du musst mit. Pech gehabt, Püppchen.'],
    67: ['Was weiß ich? Dein Lord zum Beispiel. Und noch ein paar von euch Katzen.'],
    71: ['Verdammt, natürlich weiß ich es! Es hilft dir bloß nichts!'],
    68: ['Wenn wir da beide lebend rauskommen, darfst du mich ans Bett binden und mit Trauben füttern.'],
    69: ['Mut brauchst du nicht. Lauf mir bloß nicht zwischen den Füßen rum.'],
    70: ['Und dann such ich deinen Arsch in jedem Graben von hier bis Ravage? So viel bist du nicht wert.'],
    72: ['Ja.'],
    53: ['Er sah mich finster an.'],
    54: ['Na gut. Vielleicht nicht.'],
    56: ['Bei dem Wort „ehrlich“ sah er aus, als hätte ihn etwas gestochen.'],
    57: ['Ich? Wer hat dir das erzählt?'],
    55: ['Na ja, neben <strong>denen</strong> vielleicht ...'],
    58: ['Dein Lord schickt dich aufs Schafott, und du legst ein gutes Wort für ihn ein! Der würde weinen, wenn er das hört.'],
    59: ['Dein Lord tut, was deinem Lord nützt. So sind alle.'],
    62: ['Na also. Du lernst dazu.'],
    48: ['Feine Beschützer hast du. Deinen Schatz und diesen Lord.'],
    51: ['Dein Schatz und seine Jungs reden lieber von Ehre. Und dein Lord wollte dich nicht länger füttern.'],
    50: ['Das glaub ich gern. Du saßt im Gefängnis, und er hatte ein kaltes Bett.'],
    44: ['Da hast du was verpasst, Kätzchen. Als es wirkte, kamen ihm die Augen raus wie gekochte Eier.'],
    9: ["Hat's dir die Sprache verschlagen?"],
    8: ['Nicht in dem Ton. Ich bin ein Ritter von Scarcewall. So redet man mit mir genau <em>einmal</em>.'],
    2: ['Ja. Den zwei Helden nach, bevor sie sich gegenseitig erschießen.'],
    5: ['Du sagst einem Ritter von Scarcewall, was er tun soll?'],
    6: ['Andere haben dafür Zähne verloren. Du siehst aus, als ob du deine brauchst. Wann gab\'s zuletzt was zu essen?'],
    4: ['Los, hinterher. Und in Ruhe lasse ich dich nicht.'],
  },

  pc: {
    // A look
    0: 'Ja, Sir. Dürfte ich Euch etwas fragen?',
    1: 'Ich verstehe <em>überhaupt</em> nichts!',
    2: 'Nein, Sir. Wollen wir weiter?',
    3: 'Lasst mich einfach in Ruhe.',

    // Ask away
    4: 'Warum habt Ihr das mit mir gemacht, vor Mark?',
    5: 'Warum habt Ihr das mit mir gemacht, vor Mark?',
    6: 'Was ist mit Eurem Auge passiert?',
    7: 'Was soll ich tun, wenn wir bei der Hexe sind?',
    8: '<em>[Nichts sagen. Ich traue mich nicht.]</em>',

    // The witch's lair
    9: '<em>[Nichts sagen. Ich traue mich nicht.]</em>',

    // Her protectors
    10: 'Nein, danke, Sir.',
    11: 'Nein. Ihr würdet ja doch nicht antworten.',

    // The eye
    12: 'Wessen Axt?',
    13: 'Wie ist das passiert?',
    14: 'Warum?',
    15: 'Will ich doch.',
    16: 'Warum nicht?',
    17: 'War es ein großer Krieger? Oder ein Dämon?',
    18: 'Dann glaube ich Euch das mal.',
    19: 'Erzählt schon!',
    20: 'Bestimmt gefällt es mir.',
    21: 'Dann erzählt es eben nicht.',
    22: 'Und es ist immer noch schwarz?',
    23: '<em>[Zuhören.]</em>',
    24: 'Was hattet Ihr ihm angetan?',
    25: 'Und dann war er zu schwach, Euch zu erledigen?',
    26: 'Ihr Armer.',
    27: '<em>[Ihn anstarren.]</em>',
    28: 'Ihr Abschaum.',
    29: 'Dann habt Ihr es verdient.',
    30: 'Der Mann hatte recht.',
    31: 'Hab ich mir gedacht.',
    32: 'Ihr habt ihn getötet? Mit gespaltenem Kopf?',
    33: 'Steckte die Axt noch drin? Die Narbe ist so tief.',
    34: 'Ein schöner Mann seid Ihr immer noch.',

    // Why he did it
    35: 'Und dafür macht Ihr ihn zum Gespött?',
    36: 'Ich fand es komisch.',

    // Ask away
    37: 'Ich hätte gern gesehen, wie Ihr ihm den Kopf abschlagt.',
    38: 'Bei Euch wäre ich sicher gewesen? War das ernst gemeint?',
    39: 'Ich fand es komisch.',
    40: 'Ich hätte gern gesehen, wie Ihr ihm den Kopf abschlagt.',

    // Why he did it
    41: 'Ja. Ihr hättet mich fragen können.',

    // Ask away
    42: 'Meine Rippen waren eine ganze Minute lang blau.',

    // Why he did it
    43: 'Das geht nur Mark und mich etwas an.',
    44: 'Nein. Ich fand es komisch.',
    45: 'Hätte ich bloß nicht gefragt.',
    46: 'Als wäre man in einer Küche sicher.',
    47: 'Dann würde ich für Euch kochen. Überlegt Euch das.',

    // The witch's lair
    48: 'Warum haben sie mich geschickt, und nicht mehr Soldaten?',

    // Her protectors
    49: 'Ihr seid auch nicht besser.',
    50: 'Dafür seid Ihr ein richtiger Mann, Sir. Und ehrlich.',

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
    58: 'Er musste an seine Zukunft denken. Mit mir hatte er keine.',
    59: 'Er hätte für mich eintreten können. Er trat für seinen Lord ein.',

    // Her protectors
    60: 'Ich war zum Tod verurteilt. Füttern mussten sie mich nicht.',
    61: 'Ich hasse sie alle.',

    // The witch's lair
    62: 'Da ist was dran.',

    // Her protectors
    63: 'Ich hasse sie alle.',
    64: 'Da ist was dran.',

    // The witch's lair
    65: 'Sagt es mir unterwegs.',
    66: 'Warum nicht jetzt?',
    67: 'Ihr wisst es selbst nicht, oder?',
    68: 'Na gut. Ich hab\'s nicht eilig.',
    69: 'Wer sagt, dass ich mitmuss?',
    70: 'Sterben kann ich, Sir. Ich bleibe bloß nie lange tot.',
    71: 'Ihr könnt einem wirklich Mut machen.',
    72: 'Wenn ich Euch nichts nütze, lasst mich doch weglaufen.',
    73: 'Ihr wisst es nicht?',
    74: 'Und ein paar Leute in Scarcewall, nehme ich an.',
  },

} satisfies Translation<typeof c2_070>;
