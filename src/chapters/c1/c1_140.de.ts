import type { Translation } from '../words';
import type { c1_140 } from './c1_140';

export default {
  npc: {
    // Das Badezimmer
    0: ['Unterwegs erzählte mir Rose vom Sommer. Ich hatte einen schönen verpasst.'],
    2: ['Es gab noch mehr Zellen, alle leer, und in einer davon stand ein Bett.'],
    3: ['Am Ende des Gangs war ein Eisentor, und darunter lag ein Streifen Tageslicht.'],
    4: ['Die Wanne war früher ein Sarg gewesen. Ich war ein bisschen spät dran.'],
    6: ['Im Regal lag ein Buch. Ich wollte es sofort haben, aber Rose sah her. Also bewunderte ich das Regal.'],
    7: ['Ketten, Schellen, Ringe in der Wand. Wer das hier eingerichtet hatte, dem war nur eins eingefallen.'],
    8: ['Da lag die Rüstung, und darunter saubere Sachen. Dass man ein Hemd lieben konnte, war mir neu.'],
    9: ['Da waren Stacheln, und hinter den Stacheln waren noch mehr Stacheln.'],
    12: ['Sie waren nicht in Gebrauch. Ich horchte eine Weile, um sicherzugehen.'],
    11: ['In der Mitte fiel der Boden zu einem Abfluss hin ab, und da hörte ich auf zu raten.'],

    // Der Spiegel
    5: ['In der Ecke hing ein zerbrochener Spiegel voller Haken und Zangen.'],
    19: ['Ich trat zur Seite und suchte darin den Dämon. Da war nur ein Mädchen.'],
    18: ['...'],
    17: ['Meine Finger kannten die Narbe seit Monaten. Dass sie schwarz war, hatten sie mir nicht gesagt.'],
    16: ['Sie lief ganz herum, wie der Sprung in unserer guten Tasse. Ich war auch nur einmal geflickt.'],
    15: ['Ein Kragen würde sie verdecken. Ich probierte es mit den Händen. Ich brauchte beide.'],
    13: ['...'],
    14: ['...'],

    // Im Sarg
    10: ['Rein mit dir! Du bist ein reizendes Mädchen, aber du riechst.'],
    23: ['Die Rüstung ist für danach. Das war mal meine. Ich hab sehr viel Glück darin gehabt.'],
    22: ['Ich warte draußen. Es gibt nur einen Ausgang, also können wir uns nicht verfehlen.'],
    20: ['Sie ging den Gang hinunter, auf das Tageslicht zu, und ich zog mich für den Sarg aus.'],
    21: ['Sie ging summend davon, und ich zog mich für den Sarg aus.'],
    24: ['Das Wasser war kalt. Es war herrlich. Ich sagte es laut, und niemand spuckte.'],
    26: ['Ich tauchte den Kopf unter. Solange die Luft reichte, war alles gut.'],
    25: ['Sie hatten mir den Kopf für nichts abgeschlagen. Jetzt kam nur noch eine Tür, und die stand offen.'],
    36: ['...'],

    // Das Fläschchen
    37: ['Ich blieb drin, bis meine Hände blau waren. Dann trocknete ich sie ab und griff nach der Rüstung.'],
    35: ['Es war gutes altes Leder, und es wog weniger als Mutters Kleid.'],
    34: ['Geschnitten war es für jemanden, der schnell war, und einmal geflickt, zwischen den Schultern.'],
    33: ['Unter dem Gürtel klemmte etwas.'],
    32: ['Ein Fläschchen fiel heraus. Es war eins von der Sorte, die nicht zerbricht.'],
    31: ['Hustensaft versteckte man nicht im Gürtel.'],
    30: ['Ich zog den Stöpsel heraus. Orchids Mittel rochen alle nach irgendetwas. Das hier nicht.'],
    27: ['So also machte sich Rose Freunde. Mir fielen ein paar Leute ein, die durstig aussahen.'],
    28: ['Das mit der Treppe hatte Rose leidgetan. Und so etwas trug sie im Gürtel.'],
    29: ['Es war Gift, klar wie Wasser, und es passte zu jedem Essen.'],

    // Das leere Buch
    38: ['Dann sah ich etwas Besseres.'],
    39: ['Das Buch lag noch im Regal, und Rose sah nicht mehr her.'],
    42: ['Es war alt, und vom Einband sah ein Dämonenkopf zu mir herauf.'],
    40: ['In einem staubigen Regal lag ein Buch mit einem Dämonenkopf auf dem Einband.'],
    43: ['...'],
    41: ['Ich schlug es auf, und es stand nichts drin, auf keiner Seite.'],
    47: ['Sauberes Papier! In der Zelle hatte ich an die Wand geschrieben, mit einem Finger.'],
    46: ['Fehlte nur eine Feder. Den Anfang wusste ich: Sie hatten Orchid gefunden, aber kein Kind.'],
    45: ['Ich nahm das Buch mit. Niemand würde es vermissen. Das Kind hatte auch niemand vermisst.'],
    44: ['...'],
    49: ['Ohne den ganzen Dreck war das Mädchen im Spiegel weiß wie eine Kerze. In einen Krieg hätte es keiner geschickt.'],
    50: ['Ich ging hinaus. Rose hielt mir mit der einen Hand das Tor auf. Die andere konnte ich nicht sehen.'],
    48: ['...'],
  },
  pc: {
    0: '<em>[Bald hab ich mein altes Leben wieder.]</em>',
    1: '<em>[Erst mein guter Name. Dann heim, wie früher.]</em>',
    2: '<em>[Ab jetzt lebe ich anders. Besser.]</em>',
    3: '<em>[Wenn ich frei bin, zahlen sie dafür. Alle.]</em>',
    4: '<em>[Dafür verlier ich den Kopf. Noch mal. Nein.]</em>',
    5: '<em>[Ich behalte es. Entscheiden kann ich später.]</em>',
    6: '<em>[Wie aufmerksam! Gibt es noch mehr davon?]</em>',
    7: '<em>[Noch ein Blick in den Spiegel.]</em>',
    8: '<em>[Hinaus zu Rose. Und zum Himmel.]</em>',
  },
} satisfies Translation<typeof c1_140>;
