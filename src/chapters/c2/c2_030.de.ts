import type { Translation } from '../words';
import type { c2_030 } from './c2_030';

export default {
  npc: {
    // Alone into the forest
    0: ['Es war wohl nicht klug, allein in diesen Wald zu gehen. Die zwei Wachen sahen auf ihre Stiefel und ließen mich durch.'],
    1: ['Der Wald war dicht bis zum Boden. Ein ganzes Rudel Worgs hätte darin liegen können.'],
    38: ['Zwischen den Stämmen war etwas Weißes, aber nicht Rose. Es waren die zwei Ritter, die uns Lord Mace geschickt hatte.'],
    37: ['Zwischen ihnen stand Flora, mit dem Rücken an einem Baum.'],
    36: ['Ich ging näher, bis ich sie hören konnte. Weiter wollten meine Füße nicht.'],

    // The bow
    35: ['Na los, sach schon! Wem haste den Bogen geklaut?'],
    34: ['Weißt du, was wir mit Frauen machen, die stehlen? In Scarcewall?'],
    33: ['Die hörste noch vorm Kerker! Die ganze Nacht, wenn der Wind richtich steht!'],
    32: ['Ich habe ihn nicht gestohlen. Er gehört meinem Vater.'],
    31: ["Un was will 'ne Frau mit 'ner Waffe?"],
    30: ['Erzähl mir nicht, dass du damit umgehen kannst.'],
    29: ['Was glaubt Ihr denn, was ich hier tue? Auf einem <strong>Schlachtfeld</strong> mit einem gestohlenen Bogen spazieren gehen?'],
    28: ['Ich bin ausgebildete Bogenschützin. Sonst wäre ich nicht hier.'],
    27: ['Ausgebildet! Un wenn ich dir den wegnehm, was machste dann?'],
    26: ['Bleibt mir vom Leib!'],
    25: ['Der Kleine wand ihr den Bogen aus den Händen. Den hatte sie nie jemanden anfassen lassen, nicht einmal mich.'],
    24: ['Har har! Ausgebildet im Loslassen!'],
    23: ['Ob er ihn dir wegnimmt oder der Feind, wo ist da der Unterschied?'],
    22: ['Unbrauchbar, alle miteinander. Die ganze Stadt.'],
    21: ['Gebt ihn her! Bitte! Ich habe heute Nacht Wache! Ohne Bogen kann ich die anderen nicht schützen!'],
    20: ['Der Große lachte, und ich erkannte die Stimme. Zuletzt waren ein Gitter und ein Törtchen zwischen uns gewesen.'],
    19: ['Und <strong>damit</strong> willst du sie retten?'],
    18: ['Gefällt mir. Schön trocknes Holz. Das brennt heut Abend wie nix.'],
    17: ['Ich melde Euch! Wir haben Krieg! Ihr könnt doch nicht die eigenen Leute entwaffnen!'],
    16: ["Wenn schon ein Feuer brennt, könnten wir was drüber braten. Was gibt's hier denn?"],
    15: ['Hä?'],
    14: ['Da hinten hab ich ein Rehkitz gesehen. Weiß. Ist nicht mal weggelaufen vor mir.'],
    13: ['Nein! Nicht Schneeflocke!'],
    12: ["Har! Das hat 'nen <em>Namen</em>!"],
    11: ['Hörst du das? Der Braten heißt Schneeflocke.'],
    10: ['Lauf du und melde uns deinem Schatz. Ich besorge das Mittagessen.'],
    9: ['Bitte. Sie ist zahm. Sie kommt, wenn man sie ruft. Bitte nicht.'],
    8: ['Gut. Spart einen Pfeil.'],

    // He turns round
    7: ['Er drehte sich nach dem Kitz um und fand mich.'],
    6: ['Die Narben hatte Mark erwähnt. Das linke Auge nicht. Es war schwarz, von einem Winkel zum anderen.'],
    5: ['Sieh an. Die kann ja stehen.'],
    4: ["Noch so'n Mädel, was Soldat spielt! Die wachsen hier auf Bäumen!"],
    2: ['Du? Und ich hab um dich geweint! Willst du mich wieder beschimpfen? Nur zu. Heute hab ich schon Schlimmeres gehört.'],

    // What Sir Brash makes of her
    43: ['Un was willst du? Auch Waffen klaun un so tun, als ob de kämpfen kannst?'],
    39: ['Die ist kein Soldat. Die ist meine gefährliche kleine Verbrecherin.'],
    46: ['Ein Mundwerk wie ein Fuhrknecht, und sonst nichts zum Vorzeigen.'],
    45: ['Und hör auf, mich mit Blicken zu erdolchen. In mir haben schon echte Dolche gesteckt.'],

    // He answers back
    49: ['Du verbesserst mich nicht. Das lernst du als Erstes.'],
    50: ['Jarlan, ich hab mit dem Mädchen was zu bereden.'],

    // War
    63: ['Das Kitz musst du allein erlegen. Einen Bogen hast du ja jetzt.'],
    62: ['Wenn Ihr Schneeflocke anrührt, habt Ihr das ganze Lager gegen Euch! Will Scarcewall deswegen Krieg? Dann kriegt es ihn!'],
    61: ['Die beiden Ritter brüllten vor Lachen.'],
    60: ['Krieg! Wegen \'nem Kitz! Un wer kriegt die Keulen?'],
    59: ['Und du? Erklärst <strong>du</strong> Scarcewall auch den Krieg?'],
    58: ['Flora musste verrückt sein. Scarcewall drohte man nicht mit Krieg. Man hoffte, dass es anderswo zu tun hatte.'],
    57: ['Scarcewalls Heer konnte die ganze Südgrenze des Königreichs halten. Wir hatten hundert Mann, und jede Woche weniger.'],
    55: ['Flora griff sich an die Schulter, nach dem Bogen. Da war keiner.'],
    64: ['Na? Zwei von euch, zwei von uns. Wollen wir?'],
    65: ['Zwei Kätzchen aus Feline gegen zwei Ritter von Scarcewall! Da zahl ich Eintritt!'],
    71: ['Dann bist du klüger als deine Freundin. Die bringt noch eure ganze Stadt ins Grab.'],

    // An apology
    72: ['Entschuldigen? <em>Verzeiht, dass Ihr meinem Vater den Bogen wegnehmt.</em> <em>Verzeiht, dass Ihr meine Freundin essen wollt.</em>'],
    76: ["Dann ma auf die Knie! Un mit'm Aufstehn hat's keine Eile!"],
    77: ['Schluss. Das Vieh darf leben, der Gefangenen zuliebe. Die hat harte Tage vor sich. Geheult wird später.'],
    75: ['Haste kleine Kitze gern, Sträfling?'],

    // Flora cooks
    89: ["Ich sach dir was. Wenn die dusslige Schützin für mich kocht, hab ich nie was von 'ner Schneeflocke gehört."],
    90: ['Un den Bogen kriegtse wieder, wenn se\'n mir abnehm kann.'],
    88: ['...'],
    87: ['Und wenn Gift drin ist, bist du vor mir tot.'],
    86: ['Na gut. Ich koche.'],
    85: ['Da gehörn Weiber hin! Probier ma, was die Jungs da kochen. Ich bin schon in Bessres getreten.'],
    84: ['Sir Jarlan stapfte zum Lager davon, ihren Bogen über der Schulter.'],
    83: ['Bright ... Danke.'],
    82: ['Dass ich mich mit solchen ...'],
    81: ['Sie sah Sir Brash an und vergaß, den Mund zuzumachen.'],
    80: ['Na los. Mit was für welchen?'],
    79: ['Mit so ... so <em>zupackenden</em> Leuten.'],
    78: ['Dann koche ich eben für ihn, und um Verzeihung bitte ich auch noch. Du hattest recht, Bright. Schneeflocke lebt.'],
    94: ['Flora nickte und wischte sich mit dem Ärmel übers Gesicht.'],
    95: ['Du bist gut, egal, was du sagst. Ich begreife nicht, wie das mit Orchid passieren konnte.'],
    93: ['Ich gehe besser. Sieht aus, als hätte ich heute Küchendienst.'],
    92: ['...'],
    91: ['Wie gütig. Rettet ihrem Schatz die neue Freundin.'],
    113: ['Das war mein Braten. Und ich hab dir noch was zu essen gebracht, ins Gefängnis.'],

    // The muffin
    111: ['Und? Wie war das Törtchen?'],
    124: ['Siehst du? Du hast mir aus der Hand gefressen. Alle Mädchen mögen Süßes.'],
    125: ['Sag nur weiter so brav Ja, dann kommen wir zwei gut aus. Aber da war noch was.'],

    // What is he called?
    126: ['Zur Sache. Du solltest mich holen, stimmt\'s? Für diesen kleinen Katzensoldaten. Wie heißt der? Ma... Mur... Murks.'],
    130: ['Sir! Du würdest einen Ritter nicht mal erkennen, wenn du über ihn stolperst.'],
    132: ['Mark, Murks. Ich war nah dran.'],
    127: ['Ich. Aber da war noch was.'],
    128: ['Wer hasst denn so ein hübsches Mädchen? Dein Wärter muss blind sein. Aber da war noch was.'],
    129: ['Das ist der Dank. Nächstes Mal ess ich\'s selber.'],
    123: ['Wer sonst? Dachtest du, der Wärter backt?'],
    122: ['Wer sonst? Dachtest du, der Wärter backt?'],
    96: ['Flora nickte und sah auf die Stelle an ihrer Schulter, wo der Bogen gewesen war.'],
    97: ['...'],
    73: ['Sie brüllten wieder vor Lachen.'],
    74: ['So! Un was machste jetz wegen dem Bogen von der Kleinen?'],

    // On the knights' side
    115: ['Sir Jarlan zog mit Floras Bogen los, das Mittagessen holen. Sie rannte hinterher. Früher wäre ich mit ihr gerannt.'],
    116: ['Du bist ja gar nicht so dumm, Mieze.'],
    114: ['Wer bei Verstand ist, hat Angst vor uns. Und warum Streit anfangen für eine, die dir den Schatz ausgespannt hat?'],
    119: ['Stimmt. Du bist ja mehr für Süßes.'],
    120: ['So gefällst du mir.'],
    117: ['Es ist mein Auftrag. Du läufst nur mit. Da gibt es nichts zu besprechen.'],
    118: ['Ich nenne dich, wie ich will, Zuckerschnäuzchen.'],
    99: ['Die is ja drollich! So Irre ham wir bei uns gar keine. Die muss wer umgebracht ham.'],

    // Led aside
    100: ['Die zwei Wachen standen in ihrer Lücke. Sie sahen sehr angestrengt in den Himmel.'],
    101: ['Sir Brash nahm mich am Handgelenk und zog mich von den beiden weg.'],
    103: ['Wer bei Verstand ist, hat erst mal Angst vor uns. Das spart eine Menge Ärger.'],
    105: ['Sir Jarlan zog mit Floras Bogen los, das Mittagessen holen. Sie rannte hinterher. Früher wäre ich mit ihr gerannt.'],
    104: ['Kopf hoch. Wenn wir das Kitz gegessen haben, kriegt ihr zwei die Knochen.'],
    106: ['Doch.'],

    // Who came to her cell
    107: ['Ich bin mal einen ganzen Tag geritten, bloß um dir was zu essen ins Gefängnis zu bringen. Das Kitz steht mir zu.'],
    121: ['Er stocherte in seinen Zähnen. Ich glaube, er hatte mich nicht gehört.'],
    108: ['Wie du willst. Bleibt mehr für mich.'],
    109: ['Gefüttert hab ich dich ja schon mal, im Gefängnis. Ich dachte mir, die lassen dich hungern.'],
    110: ['Kann sein. Die gehen dich nichts an.'],
    112: ['Ach je. Ach je, ach je. Jetzt ist sie gerührt. Ha!'],
    102: ['Brash fing meine Faust ab, trug mich unter einem Arm davon und stellte mich hin, als ich ausgestrampelt hatte.'],

    // The bow again
    98: ['Un wenn ich nich will?'],
    66: ['Wenn wir heimreiten, sterben eure Leute. Wollt ihr das, alle beide?'],

    // Armour
    69: ['Dann frag deinen Lord danach. Was du anhast, gehört ja nicht mal dir.'],
    70: ['Der findet in seiner ganzen Stadt keinen anständigen Harnisch.'],
    68: ["Stadt? 'n <strong>Dorf</strong> is das."],
    67: ['Hübsche Frauen allerdings.'],
    56: ['Aber Flora war weiß geworden, als er „Braten“ sagte. Ich hatte einmal einen gegessen und nie gefragt, wer das war.'],
    52: ['Du bist heute Morgen aus einem Kerker gekrochen, und <strong>ich</strong> bin dreckig?'],
    53: ["Noch eine, die's nich anders will!"],
    51: ['Um ihr Mundwerk kümmern wir uns noch. Wir haben Zeit.'],
    54: ['Weiß ich, Püppchen.'],
    40: ['Die ist kein Soldat. Die ist das böse kleine Kätzchen, das sie mir geliehen haben.'],
    47: ['Die soll ihre Heilerin umgebracht haben. Schaut sie euch an. Na los, schaut.'],
    41: ['Die ist kein Soldat. Sie <strong>möchte</strong> vielleicht einer sein. Aber sie ist bloß mein kleines Kätzchen.'],
    42: ['Das ist kein Soldat. Das ist mein kleines Kätzchen.'],
    48: ['So weich. Nichts als Flaum. Wir zwei werden es schön haben.'],
    3: ['Bright? Es stimmt also, du lebst. Ich hab um dich geweint. Halt dich da raus, bitte. Sonst bist du die Nächste.'],
    44: ["Was willst'n du hier? Auch Waffen klaun un so tun, als ob de kämpfen kannst?"],
  },

  pc: {
    // What Sir Brash makes of her
    0: 'Ich <strong>bin</strong> Soldat. Und sie auch.',

    // Alone into the forest
    1: 'Ihr wollt ein Ritter sein? Wascht Euch erst mal.',

    // What Sir Brash makes of her
    2: 'Sir, ich soll mich bei Euch melden.',

    // Armour
    3: '<em>[Ihn wütend anstarren.]</em>',

    // He turns round
    4: '<em>[Dastehen und zittern.]</em>',
    5: 'Ihr wollt ein Ritter sein, Ihr dreckiger Mistkerl?',
    6: 'Nein, Sir. Gegen Euch will hier keiner kämpfen.',

    // The bow
    7: 'Feline braucht Eure Hilfe nicht.',
    8: 'Gebt mir so eine Rüstung, dann nehm ich\'s mit Euch beiden auf.',
    9: 'Flora, sag den Herren, dass es dir leidtut.',
    10: 'Gebt ihr den Bogen zurück. Sofort.',
    11: 'Macht mit ihrem blöden Kitz, was Ihr wollt. Was will sie denn tun?',
    12: 'Ich soll mich bei Euch melden. Die Kuh ist mir egal.',
    13: 'Ich will keine Toten. Flora ist mir egal.',
    14: 'Moment. Ich ... Moment noch.',
    15: 'Nein. Dafür, dass du zwei Rittern den Krieg erklärst.',
    16: 'Um der Götter willen, bitte um Gnade, solange es geht!',
    17: 'Der kleine Fleischkloß ist deine <strong>Freundin</strong>?',
    18: 'Lass es gut sein, Flora.',
    19: 'Ja. Lieber als Ritter.',
    20: 'Ich mag alles, was klein ist und Fell hat.',
    21: 'Nicht besonders, nur ...',
    22: 'Mach nur keinen Ärger, Flora.',
    23: 'Das war für Schneeflocke. Nicht für dich.',
    24: 'Ich hab euch gerettet. Freundinnen sind wir deshalb nicht.',
    25: 'Dann kriegt Ihr, was Ihr verdient, Ihr Schinder.',
    26: '<em>[Nach den Wachen schreien.]</em> Warum hilft uns denn keiner?',
    27: '<em>[Auf sie losgehen.]</em> Her damit!',
    28: '<em>[Zu weinen anfangen.]</em> Bitte ...',
    29: 'Bitte.',
    30: 'Dann behaltet ihn.',
    31: 'Eines Tages kriegt Ihr, was Ihr verdient, Ihr Schinder.',
    32: 'Würdet Ihr ihn ihr bitte zurückgeben?',
    33: 'Dann behaltet ihn.',
    34: 'Gebt ihn ihr einfach zurück. Bitte.',

    // Alone into the forest
    35: 'Ihr esst sie nicht!',
    36: 'Ihr seid Ungeheuer, alle beide.',
    37: 'Macht Euch keine Umstände.',
    38: 'Haben sie auch.',

    // Who came to her cell
    39: 'Ihr hattet bestimmt auch andere Gründe.',
    40: 'Den ganzen Weg, nur damit ich was zu essen hab?',

    // Flora cooks
    41: 'Das wart wirklich Ihr? Ich kannte das Lachen.',
    42: 'Flora kann ja für Euch mitkochen. Nur kein Wild.',

    // He turns round
    43: 'Es tut mir leid, Sir.',

    // Who came to her cell
    44: 'Dafür müsst Ihr doch die arme Schneeflocke nicht töten.',

    // What Sir Brash makes of her
    45: 'Na ja ... da ist was dran.',
    46: 'Eben. Oder wegen irgendeinem dummen Vieh.',

    // On the knights' side
    47: 'Ich hasse sie beide.',
    48: 'Sir, ich bin wegen unseres Auftrags hier.',
    49: 'Nennt mich nicht <em>Mieze</em>.',

    // He answers back
    50: 'Köstlich. Ich hab einen Tag davon gelebt.',

    // The muffin
    51: 'Trocken. Und es hat nach Pferd geschmeckt.',
    52: 'Ihr dachtet doch nicht, dass ich das esse?',
    53: 'Was für ein Törtchen? Ach ... <em>das</em> Törtchen.',
    54: 'Das wart wirklich Ihr, an meiner Zelle?',

    // What is he called?
    55: 'Na ja ... es war köstlich.',
    56: 'Euer Törtchen war widerlich.',

    // War
    57: 'Ihr dachtet, dass ich etwas von <em>Euch</em> esse?',
    58: 'Ja, Sir. Ich auch.',
    59: 'Alle? Wer sagt das?',
    60: 'Es war nur schön, dass mich mal einer nicht hasste.',
    61: 'Aus Eurer Hand? Niemals.',
    62: 'Mir läuft es kalt den Rücken runter.',

    // He answers back
    63: 'Es tut mir leid, Sir.',

    // War
    64: 'Es soll ein nächstes Mal geben?',
    65: 'Das Törtchen war die bessere Gesellschaft.',

    // What is he called?
    66: '...',
    67: 'Mark. Für Euch heißt er <em>Sir</em> Mark.',
    68: 'Mark ... er heißt Mark ...',
    69: 'Murks. Das passt zu ihm.',
    70: '...',
  },

} satisfies Translation<typeof c2_030>;
