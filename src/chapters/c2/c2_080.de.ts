/*
 * Supplies the German wording for the conversation c2_080 as plain data, with no logic of its own.
 * Spoken and narrated lines sit under npc as arrays of strings, and the player's replies sit under
 * pc as single strings, both keyed by number. No speakers, links, conditions or actions appear
 * here, so the order of play can't be read from this object. Both imports are type-only and vanish
 * when compiled, so loading this module doesn't load the conversation itself. The closing
 * satisfies clause has the compiler check the object against a type derived from c2_080, without
 * widening the type that importers see.
 */
import type { Translation } from '../words';
import type { c2_080 } from './c2_080';

/**
 * The number is what identifies a line, not its position: npc runs 1, 9, 8, 7, and JavaScript
 * enumerates integer keys in ascending order however they are written. Move an entry freely, but
 * renumbering it attaches the text to another line. Equal texts still need their own entries: pc
 * 35 and 36 read the same, as do npc 51 and 52. In c2_070, replies 4 and 5 likewise share one
 * question but lead to 38 and 35. Keep the array brackets under npc even for one string, and keep
 * em and strong tags paired inside each string.
 */
export default {
  npc: {
    // His sister
    0: ['...'],
    1: ['Der Weg ist frei, Sir. Ich weiß jetzt auch, woher ich Euren Namen kenne. Ein Freund hat mal um Eure Schwester geworben.'],
    9: ['<em>Geworben?</em>'],
    8: ['Das wird einer von den Kerlen gewesen sein, die sie verprügeln. Für die hat sie einen Riecher.'],
    7: ['Er ... wirkte nicht so, Sir.'],
    6: ['Sicher? Jeden Monat hat sie Ärger mit so einem, und dann steht sie heulend vor meiner Tür.'],
    5: ['Ein Ruf von ihr, und ich komme. Und dann soll ich ihn verprügeln, aber einsperren nicht! Erklär mir das mal einer.'],
    4: ['Vielleicht fände sie in Feline einen besseren Mann.'],
    3: ['Dem würde sie bloß das Leben ruinieren.'],
    2: ['Andererseits ... Gar keine schlechte Idee. Das sag ich ihr.'],
    11: ['Erstens: Keiner nennt meine Schwester hässlich.'],
    12: ["Zweitens: Neben dir ist sie's. Das stimmt."],
    10: ['Aber hast du Orchid gesagt? Zu einer <em>Hexe</em> wollte sie? Der gerbe ich das Fell. So ist sie nicht erzogen.'],
    17: ['Was zum Teufel wollte sie da?'],
    32: ['Ich hatte ihr gesagt, dass Hexen irre sind, alle miteinander. Aber nein, sie muss selber nachschauen.'],

    // Something in the bushes
    21: ['Jasper zog Tunes am Ärmel wieder mit nach vorn. Da bewegte sich etwas im Gebüsch, gleich neben mir.'],
    47: ['Brash zog sein Schwert und ging darauf zu.'],
    46: ['Dann stürmte er auf den Busch los und schlug ihn halb weg.'],
    45: ['Hinter der anderen Hälfte schrie jemand, und es war kein Worg.'],
    44: ["Nicht, Sir! Ich bin's! Ich bin's bloß!"],
    43: ['Bist du uns also doch nachgelaufen. Was willst du, Alter?'],
    42: ["Es tut mir leid, Sir. Dasitzen und warten, das ging nicht, und ich hab's versucht."],
    41: ['Ich hab gesagt, ich bring dich um. Das gilt noch. Willst du mitkommen und sterben, dann komm.'],
    40: ['Wenn wir rennen müssen, lassen wir dich liegen. Ich hab dir gesagt, du sollst daheim bleiben.'],
    39: ['Danke, Sir! Danke.'],
    48: ['Fisher nickte und lächelte zurück. Aber das Schwert ließ er nicht aus den Augen, und er sagte nichts.'],

    // Apples
    49: ['Jasper und Tunes kamen zurückgelaufen. Sie hatten den Schrei gehört, und Tunes zielte auf Fisher.'],
    56: ['Endlich hat das Unterholz ein Gesicht.'],
    55: ['Fisher! Bin ich froh, dich zu sehen! Aber wer hält denn heute Nacht das Lager?'],
    54: ['Und ich bin froh, dass ich da bin, Junge. Die kommen zurecht. Schau, ich hab Äpfel mit, für jeden einen.'],
    51: ['Brash ging voraus. Er schien keine Lust mehr zu haben, irgendwen zu verhauen.'],
    60: ['Hinter seinem Rücken steckten die Männer die Köpfe zusammen.'],
    59: ['Was war vorhin mit ihm los? Warum wollte er <em>mich</em> schlagen?'],
    58: ['Das Dämonenmädchen nennt einen Namen, und der Ritter schnappt zu. In beiden ist etwas vom Inferno.'],
    57: ['...'],
    65: ['Danach sahen sie mich nicht mehr an. Den ganzen Tag waren wir keinem Worg begegnet, und keiner sagte es.'],
    64: ['Seit Fisher bei uns war, hatte Jasper wieder jemanden, der neben ihm ging.'],
    67: ['Tunes ging allein. Brash hatte eine Stinklaune, und das wunderte niemanden.'],

    // Which one do you trust?
    69: ['...'],
    70: ['Der Alte hat etwas, das mir nicht gefällt. Und den Barbaren ertrage ich nicht.'],
    71: ['Höchstpersönlich, soweit vorhanden. Geh weiter. Du ziehst jedes Mal ein Gesicht, wenn ich rede.'],
    72: ['Ich möchte mit dir über deinen Umgang reden.'],
    75: ['Wem von denen würdest du trauen, wenn es sein muss? Vor <strong>mir</strong> musst du dich nicht verstellen.'],

    // Fisher?
    76: ['Und er hat sein Leben noch. Das muss man ihm lassen.'],
    77: ['<em>Ein guter Mensch!</em> Sie glaubt wirklich, dass in jedem etwas Gutes steckt. Wie naiv kann man sein?'],
    78: ['Ich würde keinem von ihnen trauen. Aber mach, was du willst.'],

    // The clearing
    83: ['...'],
    105: ['Als es dunkel wurde, hob Brash die Hand. Wir waren auf eine Lichtung gekommen, rundherum standen Felsen.'],
    104: ['Hier bleiben wir über Nacht. Ohne Wache. Ich hab einen leichten Schlaf.'],
    103: ['Die anderen hatten nur ihre Umhänge. Mir warf Brash einen Sack hin. Er roch nach Zwiebeln, und ich kroch hinein.'],

    // The day once more
    102: ['Der zweite Satz an Mutter: <em>Heute nur ein Messerstich, und zum Schlafen habe ich einen Sack.</em> Den strich ich wieder.'],
    101: ['Es wurde kalt, nur an meinem Hals nicht, da lag das Amulett.'],
    100: ['Mark war so dünn geworden. Auf alles war ich gefasst gewesen, nur darauf nicht.'],
    99: ['Flora hatte geweint, als sie hörte, ich sei tot. Heute hatte sie „Bitte“ gesagt, mit dem Rücken an einem Baum.'],
    97: ['Für mich war sie immer noch eine Kuh. Aber getan hatte sie den zwei Rittern nichts.'],
    106: ['Brash lag zwischen mir und den Bäumen und schnarchte. Das grüne Auge war zu. Das schwarze sah mich an.'],
    107: ['Mark hatte mir noch zugenickt, bevor er aß, und Flora würde heute Nacht wieder weinen.'],
    110: ['Für Orchid, der ich nie etwas tat, nahmen sie mir den Kopf. Bei Mark sah Jasper die weißen Umhänge an, und ich ließ ihn.'],
    109: ['Und Brash gab Mark die Schuld. „Eine Schüssel Suppe, und er ist hin“, hatte er gesagt.'],
    108: ['...'],
    114: ['„Ihr könnt Bright doch nicht benutzen als ...“, hatte Mark gesagt. Ich probierte Wörter aus. „Köder“ passte.'],
    113: ['Zum ersten Mal seit Monaten hörte ich andere Menschen atmen.'],
    111: ['Mir hatten sie den trockensten Platz gelassen. Keiner hatte packen müssen. Mit wie vielen rechnete Brash zum Frühstück?'],

    // How she sleeps
    115: ['Ich schämte mich für mein Misstrauen. Das Messer von Rose behielt ich in der Hand. Dann hörte Brash auf zu schnarchen.'],
    117: ['...'],
    116: ['Ich nahm das Amulett in die Hand. Ich hätte geschworen, dass es mich auch festhielt. Dann hörte Brash auf zu schnarchen.'],
    118: ['Ich war fast eingeschlafen und wünschte mich in meine Zelle, sogar zur weinenden Frau. Da hörte Brash auf zu schnarchen.'],
    112: ['Jeder hatte eine Hand an etwas Scharfem. Keiner hatte packen müssen. Mit wie vielen rechnete Brash zum Frühstück?'],
    98: ['Verdient hatte sie das nicht. Leichter wäre es gewesen, wenn doch.'],
    79: ['Dann ist er ein Narr, und das spricht auch nicht für ihn.'],
    80: ['Aber du bist nicht sein Kind. Was in aller Welt geht es ihn an?'],
    81: ['Du glaubst wirklich, dass in jedem etwas Gutes steckt. Wie naiv kann man sein?'],
    82: ['Aber du bist nicht sein Kind. Was geht es ihn an? Das wäre ausgesprochen töricht von ihm.'],
    96: ['Du lernst dazu.'],

    // Sir Brash?
    84: ['Tun sie. Und was spricht sonst noch für ihn? Seine Tischmanieren?'],
    85: ['Menschen. Und dass du einer davon sein könntest, ist dir nicht eingefallen?'],
    86: ['Er ist also gefährlich, da sind wir uns einig. Den Rest überlasse ich dir.'],
    87: ['Soso. Und was soll dir das bitte nützen?'],
    89: ['Du ... er ... <em>der</em>?'],
    90: ['Dann trau ihm doch! Bitte! Nur zu! Es wird schlimm enden, und ich wasche meine Hände in Unschuld!'],
    88: ['Ich zuckte zusammen. Hatte ich ihn gekränkt?'],
    92: ['Oh. Verstehe. Du willst ihn <em>benutzen</em>.'],
    93: ['Und ich dachte einen Moment lang, er gefällt dir! Ha! Worauf man so kommt!'],
    91: ['Sei nur vorsichtig. Dumm mag er sein, aber er ist treu, und wir wissen nicht, wem.'],
    94: ['Dann sei vorsichtig. Dumm mag er sein, aber er ist treu, und wir wissen nicht, wem.'],
    95: ['Mmm. Sag das noch einmal. Ich möchte es mir aufschreiben.'],
    73: ['Wo bleiben meine Manieren! Guten Abend, mein Schatz.'],
    74: ['Den Großen. Schlechte Laune, schwarzes Auge, brüllt. Hast du mehrere?'],
    68: ['Tunes ging allein. Brash sah den Alten immer wieder an, als hebe er sich etwas für ihn auf.'],
    52: ['Brash ging voraus. Er schien keine Lust mehr zu haben, irgendwen zu verhauen.'],
    63: ['Tunes murmelte etwas hinter seinem Rücken.'],
    62: ['Dieser tugendhafteste aller Ritter hätte aus Tunes beinahe eine Pfütze gemacht.'],
    61: ['Das Dämonenmädchen nennt einen Namen, und der Ritter schnappt zu. In beiden ist etwas vom Inferno.'],
    53: ['...'],
    66: ['Wir gingen weiter. Seit dem Lager war uns kein Worg begegnet, und keiner wollte es als Erster sagen.'],
    50: ['Fisher merkte es nicht. Er war damit beschäftigt, dem Ritter zu danken.'],
    33: ['Dann ist sie blöd. Eine Hexe haut man nicht übers Ohr. Der geht man aus dem Weg.'],
    34: ['Ha! Stimmt! Die hinter einer Ladentheke, das möchte ich sehen.'],
    18: ['So lieb wie sie mich, auf den Kupfer genau.'],
    19: ['All die Kerle hab ich für sie verdroschen. Das täte sie für mich nie.'],
    20: ['Gern. Welchen denn?'],

    // Whom shall he thrash?
    22: ['Tunes hat ... Tunes wollte nur ...'],
    23: ['Komm her, du Misthaufen!'],
    25: ['He! Jammerlappen!'],
    26: ['Ja, Sir?'],
    24: ['Komm her. Du kriegst Prügel.'],
    35: ['Hat sie sich bei dir beklagt? Die soll mir nicht auf der Tasche liegen.'],
    36: ['Ja, die sind praktisch.'],
    37: ['Halt den Mund. Das ist mehr, als die verdienen.'],
    27: ['Kann sie! Die Hälfte hat doch nur zurückgehauen, weil <strong>sie</strong> <strong>zuerst</strong> gehauen hat!'],
    28: ['Zu spät. Eine Hexe! Wie kommt die auf so was?'],
    13: ['Chance.'],
    14: ['Zu einer <em>Hexe</em>? Der gerbe ich das Fell! So ist sie nicht erzogen.'],
    15: ['Keiner nennt meine Schwester hässlich.'],
    16: ['Keiner außer mir. Gegen dich kommt sie nicht an, das stimmt.'],
    30: ['Keine Ahnung, wo so was Süßes wie du der begegnen soll.'],
    31: ['Im selben Bordell, nehme ich an. Ha!'],
    29: ['Natürlich nicht. Da müsstest du schon trinken, wo sie trinkt.'],
    38: ['...'],
  },

  pc: {
    // His sister
    0: 'Ist sie groß und hässlich? Die wollte meine Stelle bei Orchid.',
    1: 'Wie heißt Eure Schwester?',
    2: '<em>[Mich heraushalten.]</em>',
    3: 'Später hat sie es sich mit Orchid anders überlegt.',
    4: 'Habt Ihr Eure Familie nicht lieb?',
    5: 'Vergesst, dass ich was gesagt hab.',
    6: 'Die kenne ich! Sie wollte auch bei Orchid arbeiten.',
    7: 'Die Große, Hässliche, die flucht wie Ihr?',
    8: 'Nie von ihr gehört.',
    9: 'Sie wollte auch bei Orchid arbeiten.',
    10: 'Wir sind uns schon mal begegnet. Sie nannte mich Rübe.',

    // Whom shall he thrash?
    11: 'Wir sind uns schon mal begegnet. Sie nannte mich Rübe.',

    // His sister
    12: 'Sie hielt Orchid für harmlos. Dann merkte sie es.',
    13: 'Vielleicht wollte sie Orchid übers Ohr hauen.',
    14: 'Ich weiß nicht. Sie hätte jeden Kunden verjagt.',
    15: 'Sie kam zur Vernunft. Orchid war ihr nicht geheuer.',

    // Sir Brash?
    16: 'Würdet Ihr auch für mich einen verdreschen?',
    17: 'Schickt Ihr ihr manchmal Geld?',
    18: 'Ich hätte gern einen Bruder.',
    19: 'Mehr ist da nicht? Das ist traurig.',
    20: 'Kann sie sich denn nicht selbst wehren?',

    // His sister
    21: 'Tunes.',

    // Sir Brash?
    22: 'Jasper.',
    23: 'Nein! So hab ich das nicht gemeint.',

    // Something in the bushes
    24: '<em>[Fisher anlächeln. Willkommen.]</em>',
    25: '<em>[Den Alten nicht beachten.]</em>',
    26: '<em>[Die Stirn runzeln. Das glaub ich ihm nicht.]</em>',

    // Which one do you trust?
    27: 'O nein. Du schon wieder.',
    28: 'Da bist du ja, Liebster.',
    29: 'Welchen Barbaren?',
    30: '...',
    31: 'Fisher. Er war sein Leben lang Soldat.',
    32: 'Sir Brash. Alle tun, was er sagt.',
    33: 'Keinem. Dir auch nicht.',
    34: 'Nur dir.',

    // Fisher?
    35: 'Und er ist ein guter Mensch.',
    36: 'Und er ist ein guter Mensch.',
    37: 'Ich glaube, er sorgt sich um mich. Wie ein Vater.',
    38: 'Ich glaube, er sorgt sich um mich. Wie ein Vater.',

    // Something in the bushes
    39: 'Du meinst, er hat andere sterben lassen?',
    40: 'Er kann gut töten. Menschen und Bestien.',
    41: 'Er hat mich gern.',
    42: 'Er sieht gut aus.',
    43: 'Du hast recht. Ihm kann man nicht trauen.',
    44: 'Ich meinte unsere Feinde.',
    45: 'Das täte er nie. Er hat mich gern.',
    46: 'Ich hab ihn auch gern.',
    47: 'Du weißt nicht, wie es ist, verliebt zu sein.',

    // Sir Brash?
    48: 'Gut für mich. Ich wickle ihn um den Finger.',

    // Something in the bushes
    49: 'Nützen? Daran hab ich nicht gedacht.',

    // The day once more
    50: '<em>[Sie sind meine Freunde. Ein paar davon.]</em>',
    51: '<em>[Nur Raze hält zu mir. Das sagt er selbst.]</em>',
    52: '<em>[Ich hab keine Freunde. Weder Menschen noch Dämonen.]</em>',

    // How she sleeps
    53: '<em>[Mich neben Sir Brash legen. Der ist auch wach.]</em>',

    // Apples
    54: '<em>[Mich Rücken an Rücken mit Fisher legen und schlafen.]</em>',
    55: '<em>[Mich neben Jasper legen. Er rückt zur Seite.]</em>',
    56: '<em>[Mich an Tunes lehnen und die Augen zumachen.]</em>',
  },

} satisfies Translation<typeof c2_080>;
