/*
 * Supplies the German text for one dialogue scene as plain data, with no logic of its own. The
 * text sits in two tables keyed by number: one holds narration and other characters' lines as
 * arrays of strings, the other holds the heroine's replies and bracketed actions as single
 * strings. Both imports are type-only and vanish when compiled, so at run time this module loads
 * neither the scene it translates nor the shared types. The link to the scene exists only in the
 * type check at the end, which compares the object's shape with the scene's while leaving the
 * German wording unchecked.
 */
import type { Translation } from '../words';
import type { c2_060 } from './c2_060';

/**
 * The numbers are the identity of each line, so reword the text freely but never renumber to tidy
 * the sequence. The two tables count separately: npc 4 is about Tunes aiming at bushes, pc 4 is a
 * retort. Source order carries no weight, since JavaScript lists integer keys ascending: 1, 5, 4,
 * 2 is enumerated as 1, 2, 4, 5. Some lines depend on each other's wording: pc 4 throws back
 * "finsteren Seele" from npc 9, so change both together. Sir Brash is addressed with Ihr and Euch,
 * Jasper with du. Keep em and strong tags paired inside their string.
 */
export default {
  npc: {
    // North
    0: ['...'],
    1: ['Wir machten einen Bogen nach Norden. Für eine tote Hexe hatte man mich geköpft, und jetzt sollte ich eine töten.'],
    5: ['Der Wald wurde licht, und Brash war zufrieden. Wo wir uns nicht verstecken konnten, konnten es die Worgs auch nicht.'],
    4: ['Tunes war nicht zufrieden. Er zielte auf jeden Busch, an dem wir vorbeikamen.'],
    2: ['Jasper hielt mit nassen Augen Ausschau. Die anderen zwei gingen, als wäre keiner gestorben.'],
    7: ['Brash sagte, er kenne den Weg. Jasper schwieg. Weiter nördlich stehe ein Wachturm, sagte Tunes.'],
    6: ['Keinem war nach Reden. So hörte ich, wie hinter uns zweimal ein Zweig knackte. „Dachs“, sagte Brash und ging weiter.'],
    12: ['...'],

    // Tunes asks
    11: ['Tunes drehte sich zu mir um. Er sah aus, als hätte er zuletzt im Frühling geschlafen.'],
    10: ['Das Dämonenmädchen ist bekümmert.'],
    9: ['Was nagt an ihrer finsteren Seele?'],
    14: ['Behalt deine Dämonen für dich, du Hund! Sie hat schon vor den Bäumen Angst genug.'],
    20: ['Der Ritter der Finsternis tritt für das Dämonenmädchen ein. Tunes fragt sich, warum.'],
    19: ['Bist du blind, Arschloch? Ich trage <strong>Weiß</strong>!'],
    18: ['Tunes ging ein gutes Stück weg von uns. Dämonenmädchen. Wusste er etwas, oder redete er mit allen so?'],
    17: ['...'],

    // Jasper asks
    16: ['Nach einer Weile ließ Jasper sich zurückfallen und ging neben mir.'],
    23: ['Bright? Ich wollte dich schon seit dem Sommer etwas fragen, es war nur nie ... na ja, du warst ja auch nicht da.'],
    21: ['Erst Orchid, und da hieß es, du warst es, und jetzt Mark, und er hat nur gehustet und weitergegessen, und dann ...'],
    27: ['Von uns war es keiner, die kenne ich alle, und alle mochten ihn, und dann bleibt ja nur ... nein, ich sage gar nichts.'],
    24: ['Du bist nicht immer nett zu mir, das macht auch nichts, aber von da bis zu einem Mord ist es doch ein weites Stück.'],
    28: ['Und da dachte ich, ich frage dich einfach, du musst nichts sagen, aber was war denn in der Nacht, als Orchid starb?'],
    29: ['Schau sie dir an. Sie wird die Hexe totgekuschelt haben.'],

    // A hug, perhaps
    30: ['Du warst es nicht. Willst du das sagen?'],
    31: ['Ich glaube ihr, Sir!'],
    42: ['Hexen werden nun mal umgebracht, auch nützliche. Lord Mace hat sogar seine eigene hinrichten lassen.'],
    45: ['Von der hört man so einiges, Sir. Nichts Gutes.'],
    44: ['Du weißt gar nichts, Junge. Die alte Alonda war durchtrieben. Mehr nicht. Neben Rivera war sie ein Lamm.'],
    43: ['Die meisten sind Ungeziefer. Lieber seh ich sie alle tot, als dass ich sie sortiere.'],

    // She was executed
    47: ['Sie haben dich hingerichtet? Richtig ... hingerichtet?'],
    48: ['Kannst du nicht den Mund halten, Mädchen? Und du, Junge, hast nichts gehört. Das ist ein Befehl.'],
    46: ['...'],
    53: ['Ich war hier oben. Geredet wurde ja, aber ich hielt es für erfunden. Hat es ... hat es wehgetan?'],
    54: ["Jetzt wisst ihr's. Sie hat eine Gabe. Darum ist sie dabei."],
    52: ['Tunes hat es immer gewusst.'],
    51: ['Ja, du hast es mir gesagt, und ich habe gelacht, und es tut mir leid.'],
    50: ['Das macht nichts. Haltet jetzt lieber nach Bestien Ausschau. Nach denen da draußen.'],

    // Alone with Sir Brash
    49: ['Mach das. Geh voraus, du und der Irre, und schaut, was da ist.'],
    66: ['Ja, Sir.'],
    65: ['...'],
    64: ['Die beiden gingen voraus. Wenn Scarcewall Hexen tötete, warum kamen Riveras Worgs dann nach Feline?'],
    63: ['Brash drehte sich zu mir um und sah weit hinunter.'],
    62: ['Es hieß, hier oben kennt dich kaum einer. Und der Erste, den ich mitnehme, ist ein alter Freund.'],
    61: ['Kein Wunder. In so einem Kuhdorf kennt ja jeder jeden.'],
    67: ['Die kommen wegen dem Blut. Das Gesicht merkt sich keiner.'],
    68: ['Dein Murks ließ dich fallen, als es brenzlig wurde. Und du hast es ihm zurückgezahlt. In Suppe.'],
    73: ['Dumm von dir, dich mit so einem Feigling einzulassen. Aber Rache mag ich, und auf deine hattest du ein Recht.'],
    74: ['Da stehe ich für dich ein, und du widersprichst. Halt den Mund.'],
    75: ['Ich hatte es eilig, weiter nichts.'],
    76: ['Macht nichts. Den Frühling hätte der eh nicht erlebt.'],
    77: ['Vorsicht.'],
    70: ['Dann ist er der Nächste? Ich bin gespannt, wie du den loswirst.'],
    71: ['Dann hofft er, dass er bei dir der Nächste ist.'],
    72: ['Bei mir? Ha! Da schläft keiner gut, Kätzchen.'],
    56: ['Orchid hat nie jemandem etwas getan! Sie hat Leute geheilt! Auch Eure, Sir, die kamen jeden Tag in den Laden!'],
    60: ['Ich hab noch nie eine Heilerin gebraucht.'],
    59: ['Aber ... Euer Gesicht, Sir.'],
    58: ['Was ist mit meinem Gesicht?'],
    57: ['Nichts, Sir. Ich behalte wohl lieber den Weg im Auge.'],

    // Who needs a healer?
    55: ['Aber ...!'],

    // Witches
    40: ['Einer muss immer schuld sein. Sonst holt sich der Pöbel den Lord. Also hat er ihnen dich gegeben.'],
    41: ['Wenn du es nicht warst, hast du eben Pech.'],
    39: ['Der Ritter zuckte mit den Schultern. So viel Prozess hatte mir Feline nicht gegönnt.'],
    32: ['Warum nicht? Komm her.'],
    33: ['Er breitete die Arme aus, und sein Gesicht machte nicht mit.'],
    37: ['Es tat weh. Entweder hatte ihn noch nie jemand umarmt, oder so war es gedacht.'],
    38: ['Als Mörderin taugst du nichts.'],
    36: ['Eine Hand lag in meinem Haar. Er nahm sie erst weg, als Jasper sich laut räusperte.'],
    35: ['Sir, ich bin sicher, dass sie Orchid nicht getötet hat!'],
    34: ['Na gut. Dann eben heute Nacht.'],
    25: ['Du warst immer das netteste Mädchen in Feline, zu mir jedenfalls, und ich verstehe nicht, wie man das glauben konnte.'],
    26: ['Ich wusste nie so recht, ob du mich magst, das musst du ja auch nicht, aber Orchid mochtest du doch, das sah man.'],
    22: ['Es hieß, du hättest Orchid umgebracht, und ich war hier oben und dachte, nein, die meinen bestimmt eine andere.'],
    13: ['Sind es ihre Freunde?'],
    15: ['Vielleicht noch ein Dämon?'],
    3: ['Brash sagte, er kenne den Weg. Woher, das sagte er nicht.'],
    8: ['Jasper und Tunes waren sich nicht so sicher. Sie kannten den Wald nur bis zu einem alten Wachturm.'],
  },

  pc: {
    // Tunes asks
    0: 'Du. Ich muss den ganzen Tag mit dir laufen.',

    // North
    1: 'Ich glaube, uns folgen Bestien.',

    // Tunes asks
    2: 'Ich glaube, da hinten versteckt sich jemand.',
    3: 'Nichts. An der ist ja nichts dran.',

    // North
    4: 'An meiner <em>finsteren Seele</em>?',
    5: 'Als ich ging, lebte sie. Ich hätte bleiben sollen.',
    6: 'Niemand hat sie umgebracht. Aber wer glaubt mir das?',
    7: 'Erwischt. Wollt Ihr auch mal? Aber denkt an meine Rippen.',

    // A hug, perhaps
    8: 'Sie war zu allen gut. Ich hätte ihr nie etwas getan.',

    // Tunes asks
    9: 'Warum hätte ich das tun sollen?',
    10: 'Danke, Jasper. Mit Mutter sind das schon zwei.',

    // North
    11: 'Ich bin eine irre Mörderin. Ich brauche keinen Grund.',
    12: 'Bitte, lassen wir das. Erst starb sie, dann kamen sie mich holen.',

    // Witches
    13: '<em>[Ihn trotzdem umarmen.]</em>',
    14: 'Keine Angst vor dem Tod? Euer Fehler. <em>[Ihn umarmen.]</em>',
    15: 'Nein. Die letzte Umarmung hat mir gereicht.',

    // Tunes asks
    16: 'Sollten wir hier nicht die Augen offen halten?',
    17: 'Wie könnt Ihr das sagen? Mich hat <strong>eine</strong> tote Hexe den Kopf gekostet!',
    18: 'Orchid war kein Ungeziefer.',
    19: 'Auch die guten?',
    20: '<em>[Nichts sagen.]</em>',

    // She was executed
    21: 'Wieso, warst du nicht da? Alle anderen schon.',
    22: 'Ich dachte, du weißt es.',

    // Jasper asks
    23: "Ich hab's überlebt, wie du siehst. Und <strong>er</strong> will noch mehr tote Hexen.",

    // Alone with Sir Brash
    24: 'Mich auf jeden Fall. Die halbe Stadt war bei meiner Hinrichtung.',
    25: 'Er war Marks bester Freund.',
    26: 'Er ist Marks bester Freund.',

    // Jasper asks
    27: 'Dann lebe ich lieber in Scarcewall. Bei Euch.',
    28: 'Das hatte er nicht verdient.',
    29: 'Danke, dass Ihr mich gedeckt habt.',

    // Alone with Sir Brash
    30: 'Ich weiß nicht, warum ich es getan hab.',

    // A hug, perhaps
    31: 'Seid still.',
  },

} satisfies Translation<typeof c2_060>;
