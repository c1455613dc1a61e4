/*
 * Holds the German text of one dialogue scene: Brash goes with the narrator to Mark among the
 * tents, the two men quarrel over Flora and over her, and Mark puts her under Brash's orders. The
 * default export is plain data in two tables keyed by number. npc has what others say along with
 * the narration, and pc has the narrator's own replies and actions. There is no logic here, so the
 * numbers alone tie a text to its place in the scene. Both imports are type-only and vanish when
 * compiled, so they load no scene code at run time.
 */
import type { Translation } from '../words';
import type { c2_040 } from './c2_040';

/**
 * The numbers are ids, not a reading order. The group from 38 down to 22 reads downwards, and npc
 * has no 53, so never renumber to tidy up. JavaScript lists such keys in ascending order anyway,
 * whatever their order here. Near twins are separate entries and both must stay: 46 says "Herr
 * Ritter" where 47 says "Soldat", and 20 adds that Mark did not see Brash. npc values are
 * one-string arrays, pc values bare strings. Mark and the narrator say Ihr to Brash, while he says
 * du to them. The closing satisfies checks the shape without widening the exported type.
 */
export default {
  npc: {
    // What Mark is afraid of
    0: ['Dein Murks hat Angst davor, was ich mit dir mache, wenn uns keiner sieht. Darum will er mich sprechen.'],
    1: ['Egal. Ihr wart verlobt, hör ich. Warst du mal mit ihm im Bett? Mit dem Würstchen?'],
    2: ['Davor hat <em>er</em> Angst. Ich hab nach ihm gefragt.'],
    4: ['Soso. Dann hören wir mal, was der Schwächling will.'],
    13: ['Dann komm. Und geh mir nicht verloren.'],

    // Among the tents
    14: ['...'],
    18: ['Zwischen den Zelten stand Mark mit einer Schüssel Eintopf und pustete. Zwei Löffel steckten darin.'],
    16: ['Sir Murks! Da bist du ja!'],

    // About Flora
    21: ['Sir Brash.'],
    38: ['Flora hat mir erzählt, was Ihr und Euer Freund von Frauen haltet, die kämpfen. Und was Ihr dagegen unternommen habt.'],
    37: ['Ist das Eintopf?'],
    36: ['Wenn ein Mädel nicht mal ihren Bogen festhält, hat sie hier nichts verloren. Die Wölfe sind nicht halb so nett.'],
    35: ['Da Ihr von Wölfen sprecht: Wo wart Ihr, als sie kamen?'],
    34: ['Pissen.'],
    33: ['Die ganze Zeit? Meine Männer sind <em>gestorben</em>!'],
    32: ['Dein zweiter Schatz war auch nicht da. Die ist falsch abgebogen, uns direkt vor die Füße.'],
    31: ['Ich hätte sie dir zurückgeschickt. Aber <strong>Jarlan</strong> fand, sie braucht eine Lektion.'],
    30: ['Glück gehabt. Ihm hat bloß der Bogen gefallen.'],
    29: ['Dann stimmt es, was man über Scarcewall und Frauen sagt. Ihr macht Euch nicht einmal die Mühe, es abzustreiten.'],
    28: ['Flora hat dienstfrei und bleibt in meiner Nähe, bis Ihr und Euer Freund aus diesem Lager fort seid.'],
    27: ['Behalt sie. Die hier gefällt mir besser.'],
    26: ['Er nahm Mark die Schüssel weg und aß. Über den Löffel sah er mich an, mit dem grünen Auge und mit dem schwarzen.'],
    25: ['Ich fragte mich, ob das schwarze sehen konnte. Dann sah ich wieder auf den Löffel.'],
    24: ['Es tut mir leid, Bright. Das hatte ich dir aufgehoben, und alles andere tut mir auch leid.'],
    23: ['Ich ginge an deiner Stelle, aber ich könnte es nur einmal.'],
    22: ['Sir Brash, bei Eurer Ehre, bei den Göttern, oder damit Ihr schlafen könnt, ich bitte Euch: Behandelt sie anständig.'],
    40: ['Ich werd nett zu ihr sein, Murks. Warum auch nicht?'],
    41: ['Er kratzte die Schüssel aus und sah mir vorn auf die Rüstung.'],
    42: ['Mark sah es. Er hielt die Hände immer noch so, als wäre die Schüssel darin.'],
    50: ['Da nahm Brash mich um die Taille und zog mich an sich. In meiner Seite knackte etwas, und ich schrie.'],
    49: ['Ich spürte seinen Atem am Hals, knapp über dem Kragen, und er wusste, was darunter war.'],
    48: ['Lauter Rippen. Armes kleines Ding.'],
    46: ['Du hättest auf sie aufpassen sollen, Herr Ritter. Wäre sie meine gewesen, sie hätte nie ein Gefängnis gesehen.'],
    52: ['Brash ließ nicht los. Mark zitterte. Seine Hand war zum Schwert gegangen, und dort blieb sie.'],

    // Orders
    72: ['Bitte, Sir Brash. Seid vernünftig.'],
    71: ['<em>Bitte</em>, sagt er. Na, wenn er so schön bettelt.'],
    70: ['Er ließ los. Ich hatte auf Zehenspitzen gestanden. Ich sah Mark an, und Mark sah seine Hand an.'],
    69: ['Ich verlasse mich darauf, dass Ihr Euch an Lord Seconds Befehle haltet. Sie geht als Reserve mit, als sonst nichts.'],
    68: ['Und ich würde gern hören, dass Ihr einen Plan habt und dass der Plan nicht <strong>sie</strong> ist.'],
    67: ['Ein Plan? <strong>Ihr</strong> schickt ein Mädchen gegen eine Hexe, und ich darf heimtragen, was übrig ist. Das ist der Plan.'],
    66: ['Habt Ihr gehört, was ich gesagt habe? Das sind Lord Seconds Befehle.'],
    65: ['Das sind <strong>deine</strong> Befehle. Ich hab selber genug. Ich tue, was ich muss.'],
    64: ['Aber es geht doch nur um die Hexe! Ihr könnt Bright doch nicht <strong>benutzen</strong> als –'],
    63: ['Glaubst du, mir macht das hier Spaß?'],
    62: ['Hältst du mich für ein herzloses Vieh aus Scarcewall, das gern Mädchen in den Tod schickt?'],
    61: ['Ich weiß nicht, wofür ich Euch halten soll, Sir. Aber tut für sie, was Ihr könnt, und bringt sie zurück.'],
    60: ['Ihr brecht auf, sobald Ihr und die Männer fertig seid.'],
    59: ['Bright, du stehst von jetzt an unter Sir Brashs Befehl.'],
    58: ['Aus Scarcewall geht nur er mit. Lord Mace will einen eigenen Mann dabeihaben, der sieht, dass die Hexe stirbt.'],
    57: ['Und was sagt man, wenn einem geholfen wird, du kleiner Wurm?'],
    56: ['Ich sage, dass ich Euch am liebsten von hinten sehe, <em>Sir</em> Brash. Holt Eure Männer und geht.'],
    55: ['Da hast du deine Schüssel. Iss was, Murks. Du siehst schlimmer aus als sie.'],
    54: ['Mark ging davon und drehte sich nicht um. Die gebrochene Rippe war schon wieder heil, und ich war mit Brash allein.'],
    51: ['Sein Arm gab nach, etwa um einen Atemzug.'],
    47: ['Du hättest auf sie aufpassen sollen, Soldat. Wäre sie meine gewesen, sie hätte nie ein Gefängnis gesehen.'],
    43: ['Jetzt sah er mir auf den Rücken, das spürte ich.'],
    44: ['Die zeigt mir alles, was sie hat! Wie soll ich zu so einer gemein sein?'],
    45: ['Er besah mich von oben bis unten und ließ sich Zeit. Frech hatte ich sein wollen, und nun schämte ich mich bloß.'],

    // In front of Mark
    39: ['Siehst du? Die ist klüger als du.'],
    17: ['Murks! Da bist du ja!'],
    19: ['...'],
    20: ['Zwischen den Zelten stand Mark mit einer Schüssel Eintopf und pustete. Zwei Löffel steckten darin. Brash sah er nicht.'],
    3: ['Das hast du falsch verstanden, Kätzchen. Was <strong>du</strong> willst, spielt keine Rolle.'],
    6: ['Das hast du falsch verstanden. Wenn <strong>ich</strong> dich wollte, würde keiner fragen, was dir lieber ist.'],
    7: ['Glück für dich. Ich will nicht.'],
    5: ['Hören wir uns an, was er will.'],
    8: ['Er drehte nicht mal den Kopf. Wehgetan hatte ich nur meiner Hand.'],
    9: ["Musst du mir nicht sagen. Ich seh's daran, wie er dich anschaut."],
    10: ['Und wenn ich schon da bin, hör ich mir an, was er will.'],
    15: ['Ich seh mehr, als dir lieb ist. Geh.'],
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
    8: 'Nein.',
    9: 'Ja. Und lieber noch mal mit ihm, als dass ich Euch anfasse.',
    10: 'Das ist vorbei. Könnten wir das bitte lassen?',
    11: 'Ich hab nie mit Mark geschlafen.',
    12: 'Mit Recht. Ihr seht so gut aus.',
    13: 'Muss er nicht. Eher sterbe ich, als dass ich Euch anfasse.',
    14: '...',
    15: 'Ich komme mit. Es geht ja um mich.',

    // In front of Mark
    16: "Ihr? Ihr würdet es nicht mal sehen, wenn's Euch beißt.",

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
    30: '<em>[Ihn wütend ansehen.]</em>',
    31: '<em>[Ihn umarmen. Soll Mark sich das ansehen.]</em>',
  },

} satisfies Translation<typeof c2_040>;
