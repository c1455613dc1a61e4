/*
 * Holds the German wording of the bathroom scene: what the narrator and Rose say, and the thoughts
 * the player picks from. Nothing is decided here. Both imports are types, so they vanish on
 * compilation and this module does not load c1_140 at run time. The numbers are the link: a key
 * repeats an id from c1_140, which keeps the order of play, the tests, the pictures and the
 * actions. Lines that stand next to each other here need not follow one another in play, so read a
 * sentence against the links in c1_140 before changing it.
 */
import type { Translation } from '../words';
import type { c1_140 } from './c1_140';

/**
 * Id 1 has no entry because its text in c1_140 is empty: that step only sets the stage and
 * branches. Some ids are alternatives. 20 plays once the passage has been described and may
 * mention the daylight; 21 plays otherwise and leaves it out. In the same way 39 takes the book as
 * known, while 40 introduces it. 29 can follow 27, 28 or 30 directly, so it names the poison
 * itself and leans on neither remark. JavaScript walks whole-number keys in ascending order
 * however they are written, so the layout here, 12 before 11 for instance, serves the reader only.
 */
export default {
  npc: {
    // Das Badezimmer
    0: ['Rose nannte es das Bad. Es war ein Raum voller Ketten.'],
    2: ['Es gab noch mehr Zellen, alle leer, und in einer davon stand ein Bett.'],
    3: ['Am Ende des Gangs war ein Eisentor, und darunter lag ein Streifen Tageslicht.'],
    4: ['Jemand hatte mir ein Bad eingelassen. Die Wanne war lang und schmal und hatte sechs Griffe.'],
    6: ['Im Regal lag ein Buch. Ich wollte es sofort haben, aber Rose sah her. Also bewunderte ich das Regal.'],
    7: ['Bei all den Ketten gab es nur ein einziges Paar Schellen, und das hätte einem Kind gepasst.'],
    8: ['Da lag die Rüstung, und darunter saubere Sachen. Dass man ein Hemd lieben konnte, war mir neu.'],
    9: ['Unter der Decke hing an zwei Ketten ein Balken voller Stacheln. Man konnte ihn herunterlassen.'],
    12: ['Die Spitzen glänzten noch. Ausprobiert hatte sie keiner.'],
    11: ['In der Mitte fiel der Boden zu einem Abfluss hin ab. Da hatte jemand an alles gedacht.'],

    // Der Spiegel
    5: ['In der Ecke hing ein zerbrochener Spiegel. Er zeigte mir die Wand hinter mir, mit den Haken und Zangen.'],
    19: ['Ich trat einen Schritt zur Seite und suchte darin den Dämon. Da war nur ein Mädchen.'],
    18: ['...'],
    17: ['Meine Finger kannten die Narbe seit Monaten. Dass sie schwarz war, hatten sie mir nicht gesagt.'],
    16: ['Sie lief ganz herum, wie der Sprung in unserer guten Tasse. Auch ich war nur einmal geflickt.'],
    15: ['Ein Kragen würde sie verdecken. Ich probierte es mit den Händen und brauchte beide.'],
    13: ['...'],
    14: ['...'],

    // Im Sarg
    10: ['Rein in die Wanne, Herzchen! Gut, das war mal ein Sarg. Aber sonst ist hier nichts dicht, und du riechst nun mal.'],
    23: ['Die Rüstung ist für danach. Das war mal meine, und ich hab so viel Glück darin gehabt! Bis auf das eine Mal.'],
    22: ['Ich wart draußen. Es gibt nur einen Ausgang, da können wir uns nicht verfehlen.'],
    20: ['Sie ging den Gang hinunter, auf das Tageslicht zu, und ich zog mich für den Sarg aus.'],
    21: ['Ich wartete, bis ich ihre Schritte nicht mehr hörte, und zog mich für den Sarg aus.'],
    24: ['Das Wasser war kalt, und ich sagte laut, dass es herrlich war.'],
    26: ['Ich tauchte unter und schmeckte Honig. Etwas von einem Dämon war in mir. Und Orchid hatte mir beim Essen zugesehen.'],
    25: ['Kestrune. Das Wort des Jungen. Ich tauchte auf, sauber, und noch immer eine, der man die Tür zunagelt.'],
    36: ['...'],

    // Das Fläschchen
    37: ['Ich blieb im Wasser, bis meine Hände wieder blau waren, diesmal ohne Farbe. Dann kam die Rüstung.'],
    35: ['Es war gutes altes Leder, und es wog weniger als Mutters Kleid.'],
    34: ['Geschnitten war es für jemanden, der schnell war, und zwischen den Schultern saß ein Flicken.'],
    33: ['Unter dem Gürtel klemmte etwas.'],
    32: ['Ein Fläschchen fiel heraus und sprang über den Stein. Es war ganz geblieben. Ich hob es auf.'],
    31: ['Es hatte kein Etikett. Bei Orchid hatte sogar das Salz eins.'],
    30: ['Ich zog den Stöpsel heraus und roch nichts. So ein Fläschchen hatte Orchid auch gehabt, hinter Schloss und Riegel: Gift.'],
    27: ['Ich dachte an den Wärter und an das, was er mir in den Napf getan hatte.'],
    28: ['Das mit der Treppe hatte Rose so leidgetan. Und das hier hatte sie die ganze Zeit gehabt.'],
    29: ['Das Gift war klar wie Wasser. Ich merkte, wie vorsichtig ich es hielt.'],

    // Das leere Buch
    38: ['Dann fand ich etwas, das war noch besser als Gift.'],
    39: ['Das Buch lag noch im Regal, und Rose sah nicht mehr her.'],
    42: ['Es war alt, und vom Einband sah ein Dämonenkopf zu mir herauf.'],
    40: ['In einem staubigen Regal lag ein Buch mit einem Dämonenkopf auf dem Einband.'],
    43: ['...'],
    41: ['Ich schlug es auf. Es war leer, Seite um Seite.'],
    47: ['Sauberes Papier! Ich steckte es ein. Im Kopf begann ich einen Brief an Mutter: <em>Erschrick nicht.</em> Weiter kam ich nicht.'],
    46: ['Mit Fragen ging es leichter. Wer hat Orchid getötet? Wer hat ihr Kind? Und wem gehören die anderen zwei Leben?'],
    45: ['Das Amulett war wieder warm, nach all den Monaten. Man könnte mich erreichen, hatte Orchid gesagt. Und wer war „man“?'],
    44: ['...'],
    49: ['Das Mädchen im Spiegel hielt den Atem an. Unter dem schwarzen Strich atmete das Juwel weiter.'],
    50: ['Rose hielt mir das Tor auf und lächelte. Ihre andere Hand blieb hinter dem Rücken.'],
    48: ['...'],
  },
  pc: {
    0: '<em>[Bald bin ich zu Hause. Mutter wird sagen, ich bin zu dünn.]</em>',
    1: '<em>[Ich will meinen guten Namen zurück. Und dann heim.]</em>',
    2: '<em>[Ein Leben ist vorbei. Das nächste mach ich besser.]</em>',
    3: '<em>[Wenn ich frei bin, zahlen sie dafür. Alle.]</em>',
    4: '<em>[Weg damit. Stirbt einer, war ich es sowieso wieder.]</em>',
    5: '<em>[Ich behalte es. Entscheiden kann ich später.]</em>',
    6: '<em>[Das nehm ich mit. Jemand hat es verdient.]</em>',
    7: '<em>[Noch ein Blick in den Spiegel.]</em>',
    8: '<em>[Hinaus. Wer es auch ist, er weiß jetzt, wo ich bin.]</em>',
  },
} satisfies Translation<typeof c1_140>;
