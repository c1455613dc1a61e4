/*
 * Supplies the German text for the scene c1_010, in which Bright recalls her dream, her home and
 * the letter from Orchid. It holds words only: pictures, sounds, conditions and links stay in
 * c1_010.ts, and a number here has to mean the same moment as the same number there. Both imports
 * are types and vanish when compiled, so loading this wording doesn't load the scene. The default
 * export is what a bundle's glob picks up.
 */
import type { Translation } from '../words';
import type { c1_010 } from './c1_010';

/**
 * Source order follows the reading order, not the numbers: 1 leads to 11, then 10, down to 3, and
 * then to 2. That is for the reader alone, since JavaScript lists such integer keys in ascending
 * order and the links in c1_010.ts decide what comes next. Numbers 0 and 12 are absent because
 * their text is empty there. npc values are arrays and pc values plain strings, matching the
 * scene. npc and pc count separately: npc 5 is a pause, pc 5 a reply. satisfies checks the shape
 * at compile time and changes nothing at run time.
 */
export default {
  npc: {
    // Der Traum
    1: ['...'],
    11: ['Drei Leben lagen in meinen Händen. In sicheren Händen, sagten alle.'],
    10: ['Ich bin achtzehn, wohne in einer Zelle und gelte als tot. In der ersten Woche träumte ich von einer Frau, die weinte.'],
    9: ['Ich hörte sie dicht neben mir. Ich streckte die Hand aus, und da war niemand.'],
    8: ['Eins der drei Leben war meins. Sie hat es nie gesagt. Ich wusste es, so wie man hört, wer die Treppe heraufkommt.'],
    7: ['Beim Aufwachen konnte ich ein Wiegenlied. Von Mutter war es nicht.'],
    6: ['Der Traum kam immer wieder. Jedes Mal fragte ich sie, wem die anderen zwei Leben gehörten, und wachte auf.'],
    5: ['...'],
    4: ['In meine Zelle passen zwei Gedanken. Der eine ist die weinende Frau. Der andere ist der Brief, der mich hergebracht hat.'],
    3: ['...'],

    // Zu Hause
    2: ['Der Brief kam im Frühsommer, ins Armenviertel von Feline. Vater hatte keine Arbeit mehr und wir kaum noch zu essen.'],
    13: ['Das Haus gehörte uns noch, dazu zwei Betten und die gute Tasse, die nur einmal geflickt war.'],
    14: ['Meine Eltern hatten ein Bett und ich das andere. Die Laken waren mehr Flicken als Laken, aber sauber.'],
    15: ['In dem ersten Topf war noch ein Rest Gerste. Im letzten war Salz, und davon wird keiner satt.'],
    16: ['Eine Mahlzeit war bei uns inzwischen ein Feiertag, und an Feiertagen gab es die gute Tasse.'],
    20: ['An dem Morgen war heißes Wasser drin gewesen. Vater hatte getrunken, „gut“ gesagt und sie weitergereicht.'],
    17: ['Am Haken hing der Mantel, in dem Vater dreißig Jahre zur Arbeit gegangen war.'],
    21: ['Er selbst saß bei seinen Freunden, die Gasse runter. Arm waren die auch, aber bei <strong>denen</strong> gab es Abendbrot.'],
    18: ['Wenn es durchs Dach regnete, schoben wir die Betten in die trockene Ecke und schliefen alle drei darin.'],

    // Mutter hat einen Plan
    19: ['Mutter kam hustend herein und hielt sich an der Tür fest, bis es vorbei war.'],
    24: ['Das Essen reicht noch zwei Tage. Einen, wenn Besuch kommt.'],
    23: ['Also geh ich putzen. Drei Häuser am Tag, vier Kupfer das Haus, und die Bürste bring ich selber mit!'],
    22: ['Schrubben, in meinem Alter! Aber du kriegst was zu essen, und damit Schluss.'],

    // Der Brief
    25: ['Sie holte Luft für das letzte Wort, und es wurde ein Husten. Da klopfte es.'],
    27: ['Sie wartete auf meinen Widerspruch. Da klopfte es.'],
    26: ['Mutter ging hin, wischte sich die Hände an der Schürze ab und kam mit einem Brief zurück.'],
    38: ['Den hat ein Junge für dich gebracht! Stand da und hielt die Hand auf, und ich hatte nichts zum Reinlegen!'],
    37: ['Es war mein erster Brief, und zum ersten Mal sah ich meinen Namen in Tinte.'],
    36: ['Das Papier war dicker als meine Schuhsohlen.'],
    35: ['Ich fing hinten an, wie Vater bei Rechnungen. Da stand: Orchid.'],
    34: ['...'],
    33: ['Orchid war unsere Heilerin, und sie war eine Hexe. Leute reisten tagelang, nur um in ihrem Laden zu warten.'],
    32: ['Der halbe Süden verdankte ihr das Leben. Die andere Hälfte nannte ihre Töchter nach ihr.'],
    31: ['Ein Fläschchen kostete nur ein paar Kupfer. Aber ganz Feline hustete, und so wohnte sie inzwischen bei den Adligen.'],
    30: ['...'],
    29: ['...'],
    28: ['Liebe Bright, wie ich höre, sucht Ihr Arbeit. Vielleicht sucht die Arbeit auch Euch.'],
    39: ['Orchid hat jedes Herz in Feline abgehorcht, Kind. Meinst du, da hat sie deins überhört?'],
    40: ['Ich brauche eine Gehilfin für den Laden, und am liebsten eine, die bleibt, wenn es schwierig wird.'],
    43: ['Kommt morgen Mittag zu meinem Haus. Es werden noch andere da sein. Lasst Euch nicht entmutigen.'],
    42: ['Orchid selbst hat dich ausgesucht! Jetzt meinen es die Götter gut mit uns! Ich weine nicht. Das sind die Zwiebeln.'],
    41: ['Wir hatten keine Zwiebeln. Eine Stelle bei Orchid, das hieß Zwiebeln, und Nachbarn, die zuerst grüßten.'],

    // Die Nacht davor
    44: ['Abends hatte ich im Kopf schon ein Jahr für Orchid gearbeitet. Keiner hustete, alle waren dick, und ich zahlte das Brot.'],
    45: ['Ich lag wach und fragte mich, wie viele Briefe der Junge wohl ausgetragen hatte.'],
    46: ['Als der erste Hahn krähte, lag ich noch wach. Mutter hatte mir ihr Hochzeitskleid blau gefärbt, und es war fast trocken.'],
  },
  pc: {
    0: 'Mit dem Husten? Nein. Ich find schon Arbeit.',
    1: 'Auf Knien, für Kupfer? Ich würd mich schämen.',
    2: '<em>[Ich krieg kein Wort heraus.]</em>',

    3: 'Woher weiß die, dass ich Arbeit suche?',
    4: 'Das klingt wie eine Drohung.',
    5: 'Mich? Dabei hab ich mich so gut versteckt.',
    6: '...',

    7: '<em>[Ich lerne heilen. Mutter kommt zuerst dran.]</em>',
    8: '<em>[Wir hätten zu essen. Mehr will ich nicht.]</em>',
    9: '<em>[Eigenes Geld. Ich hatte noch nie welches.]</em>',
    10: '<em>[Den ganzen Tag bei Adligen. Endlich raus hier.]</em>',

    11: '<em>[Beten. Vorsichtshalber zu allen drei Göttern.]</em>',
    12: '<em>[Morgen Abend essen wir, bis es wehtut.]</em>',
    13: '<em>[Ich geh früh los. Dann bin ich die Erste.]</em>',
    14: '<em>[Den anderen könnte ja was zustoßen.]</em>',
  },
} satisfies Translation<typeof c1_010>;
