import type { Translation } from '../words';
import type { c2_040 } from './c2_040';

export default {
  npc: {
    // What Mark is afraid of
    0: ['Dein Murks hat Angst davor, was ich mit dir mache, wenn uns keiner sieht. Darum will er mich sprechen.'],
    1: ['Immer mit der Ruhe. Ihr wart verlobt, höre ich. Hast du je mit ihm geschlafen? Mit dem Würstchen?'],
    2: ['Davor hat <em>er</em> Angst.'],
    4: ['Gut. Schauen wir mal, was der Schwächling will.'],
    13: ['Dann komm mit. Und bleib, wo ich dich sehe. Suchen gehe ich nicht.'],

    // Among the tents
    14: ['...'],
    18: ['Mark stand mit einer Liste zwischen den Zelten. Flora ging von ihm weg und wischte sich das Gesicht ab.'],
    16: ['Sir Murks! Da bist du ja!'],

    // About Flora
    21: ['Sir Brash.'],
    38: ['Flora hat mir erzählt, was Ihr von Frauen haltet, die kämpfen. Und was Ihr dagegen unternommen habt.'],
    37: ['Und?'],
    36: ['Wenn ein Mädel nicht mal ihren Bogen festhält, hat sie im Lager nichts verloren. Die Wölfe sind nicht halb so nett.'],
    35: ['Da Ihr von Wölfen sprecht: Wo wart Ihr während der Schlacht?'],
    34: ['Pissen.'],
    33: ['Während der <em>ganzen</em> Schlacht?'],
    32: ['Und dein neuer Schatz? Die war auch nicht da. Die ist falsch abgebogen, uns direkt vor die Füße.'],
    31: ['Wir wollten sie dir zurückschicken. Aber <strong>Jarlan</strong> fand, eine Lektion täte ihr gut.'],
    30: ['Glück gehabt. Ihm hat bloß der Bogen gefallen.'],
    29: ['Dann stimmt es, was man über Euch und Frauen sagt. Und Ihr gebt es auch noch zu.'],
    28: ['Flora hat dienstfrei, solange Ihr und Euer Freund hier seid.'],
    27: ['Soll mir recht sein. Die hier gefällt mir besser.'],
    26: ['Er sah mich an, erst mit dem grünen Auge und dann mit dem schwarzen.'],
    25: ['Ich fragte mich, ob das schwarze sehen konnte.'],
    24: ['Es tut mir so leid, Bright. Ich kann dich da nicht heraushalten.'],
    23: ['Ich ginge an deiner Stelle. Aber ich könnte es nur einmal.'],
    22: ['Sir Brash. Bei Eurer Ritterehre: Lasst die Hände von ihr. Ich bitte Euch.'],
    40: ['Gib dir keine Mühe, Murks. Ich werd ganz lieb zu ihr sein.'],
    41: ['Das sagte er zu Mark. Dabei sah er mir vorn auf die Rüstung.'],
    42: ['Mark sah, wohin er schaute, und zerknüllte die Liste in der Faust.'],
    50: ['Da packte Brash mich um die Taille und zog mich an sich, so fest, dass ich aufschrie.'],
    49: ['Ich spürte seinen Atem am Hals, knapp über dem Kragen. Er wusste, was darunter war.'],
    48: ['Oh, an der ist ja nichts dran. Armes kleines Ding.'],
    46: ['Du hättest auf sie aufpassen sollen, Herr Ritter. Wäre sie meine gewesen, sie hätte nie ein Gefängnis gesehen.'],
    52: ['Mark zitterte. Seine Hand lag am Gürtel, wo das Schwert war, und dort blieb sie.'],

    // Orders
    72: ['Bitte, Sir Brash. Seid vernünftig.'],
    71: ['<em>Bitte</em>, sagt er. Na, wenn er so schön bettelt.'],
    70: ['Er ließ mich los. Erst da merkte ich, dass ich auf Zehenspitzen gestanden hatte.'],
    69: ['Sie geht als Reserve mit. Mehr nicht. So will es mein Lord, und darauf verlasse ich mich.'],
    68: ['Sagt mir wenigstens, dass Ihr einen Plan habt und dass sie nicht mittendrin steht.'],
    67: ['<strong>Ihr</strong> schickt ein Mädchen gegen eine Hexe, und ich darf heimtragen, was übrig ist. Das ist der Plan.'],
    66: ['Habt Ihr gehört, was ich gesagt habe? Das sind Lord Seconds Befehle.'],
    65: ['Das sind <strong>deine</strong> Befehle. Ich hab selber genug. Ich tue, was ich muss.'],
    64: ['Aber es geht doch nur um die Hexe! Ihr könnt Bright doch nicht <strong>benutzen</strong> als –'],
    63: ['Glaubst du, mir macht das hier Spaß?'],
    62: ['Hältst du mich für ein herzloses Vieh aus Scarcewall, das gern Mädchen in den Tod schickt?'],
    61: ['Dann stellt Euch vor sie, Sir. Tut für sie, was Ihr könnt, und bringt sie zurück.'],
    60: ['Ihr brecht auf, sobald Ihr und die Männer fertig seid.'],
    59: ['Bright, du gehörst ab jetzt zu Sir Brashs Trupp.'],
    58: ['Aus Scarcewall geht nur er mit. Lord Mace will einen eigenen Mann dabeihaben, der sieht, dass die Hexe stirbt.'],
    57: ['Und was sagt man, wenn einem geholfen wird, du kleiner Wurm?'],
    56: ['Ich sage, dass ich Euch am liebsten von hinten sehe, Sir Brash. Holt die Männer und geht.'],
    55: ['Iss was, Murks. Du siehst schlimmer aus als sie.'],
    54: ['Mark ging davon und drehte sich nicht um. Die Rippen taten mir schon nicht mehr weh, und ich war mit Brash allein.'],
    51: ['Sein Arm gab nach, gerade genug für einen Atemzug.'],
    47: ['Du hättest auf sie aufpassen sollen, Soldat. Wäre sie meine gewesen, sie hätte nie ein Gefängnis gesehen.'],
    43: ['Jetzt sah er mir hinten auf die Rüstung. Ich spürte, wohin.'],
    44: ['Wie könnte ich gemein zu einem Mädchen sein, das mir unbedingt alles zeigen will?'],
    45: ['Er zog eine Braue hoch und besah mich in Ruhe. Auf dem Pferdemarkt wären jetzt die Zähne drangekommen.'],

    // In front of Mark
    39: ['Kluges Mädchen.'],
    17: ['Murks! Da bist du ja!'],
    19: ['...'],
    20: ['Mark stand mit einer Liste in der Hand zwischen den Zelten und sah ihn nicht kommen.'],
    3: ['Das hast du falsch verstanden, Kätzchen. Was <strong>du</strong> willst, spielt keine Rolle.'],
    6: ['Das hast du falsch verstanden. Wenn <strong>ich</strong> dich wollte, würde keiner fragen, was dir lieber ist.'],
    7: ['Du hast Glück. Ich will dich nicht.'],
    5: ['Ich geh mal schauen, was er will.'],
    8: ['Er drehte nicht mal den Kopf dabei. Dann zeigte er mir die Zähne.'],
    9: ['Das seh ich dann schon selbst. Daran, wie er dich ansieht.'],
    10: ['Und wenn ich schon da bin, höre ich mir an, was er will.'],
    15: ['Ich seh im Schlaf mehr als du mit beiden Augen.'],
    12: ['Er zog eine Braue hoch. Das Auge darunter war grün, und es glaubte mir nicht.'],
    11: ['Dann ist in der Hose ja <em>doch</em> was drin. Hören wir mal, was er von mir will.'],
  },

  pc: {
    // What Mark is afraid of
    0: 'Ich dachte, es geht um den Auftrag.',
    1: 'Was würdet Ihr denn mit mir machen?',
    2: 'Versucht es, und ich bringe Euch um.',
    3: '<em>[Zu zittern anfangen.]</em>',
    4: '<em>[Rot werden.]</em>',
    5: 'Habt Ihr das etwa mit mir vor?',
    6: 'Was fällt Euch ein, so was zu fragen!',
    7: '<em>[Ihn ohrfeigen.]</em>',
    8: 'Nein. Er wollte warten.',
    9: 'Ja. Und lieber noch mal mit ihm, als dass ich Euch anfasse.',
    10: 'Das ist vorbei. Könnten wir das bitte lassen?',
    11: 'Ich hab nie mit Mark geschlafen.',
    12: 'Mit Recht. Ihr seht so gut aus.',
    13: 'Muss er nicht. Eher sterbe ich, als dass ich Euch anfasse.',
    14: '...',
    15: 'Da will ich dabei sein. Es geht um mich.',

    // In front of Mark
    16: 'Ihr werdet gar nichts sehen. Ihr seid zu dumm.',

    // What Mark is afraid of
    17: '<em>[Ihm mit Abstand folgen.]</em>',

    // Among the tents
    18: 'Mark, hör auf. Das ist erniedrigend.',

    // About Flora
    19: 'Kümmere dich um Flora, Mark. Ich komme zurecht.',
    20: 'Keine Sorge, Mark. Er stört mich nicht.',

    // Among the tents
    21: '<em>Jetzt</em> machst du den Mund auf? Du kommst eine Hinrichtung zu spät.',

    // About Flora
    22: '<em>[Zu Boden sehen.]</em>',
    23: '<em>[Versuchen, ihn nicht zu beachten.]</em>',
    24: '<em>[Ihm den Rücken zudrehen.]</em>',
    25: '<em>[Mich für ihn in Pose werfen.]</em>',
    26: 'So geht Ihr mit Verbündeten um?',
    27: 'Mark!',
    28: 'Ihr tut mir weh.',
    29: 'Lasst mich los!',
    30: '<em>[Ihn empört ansehen.]</em>',
    31: '<em>[Ihn umarmen, nur um Mark zu ärgern.]</em>',
  },

} satisfies Translation<typeof c2_040>;
