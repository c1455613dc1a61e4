/*
 * Holds the German text of one story chapter as plain data, with no logic of its own. The default
 * export has two tables: npc carries narration and the lines other characters speak, pc carries
 * the replies and bracketed actions offered to the heroine, Bright. Both are keyed by number, so a
 * number means something only together with its table: npc 8 and pc 8 are unrelated texts. The
 * closing satisfies clause ties the object to the type of the c2_020 chapter, so a mismatch with
 * what Translation requires shows up at type checking rather than at run time. Both imports are
 * type-only and vanish from the emitted JavaScript.
 */
import type { Translation } from '../words';
import type { c2_020 } from './c2_020';

/**
 * The number is an entry's identity, not its place, so translate in place and never renumber.
 * Entries are grouped for reading, as in npc 3, 10, 9, but JavaScript enumerates integer keys in
 * ascending order, giving 9 before 10, so source order carries no meaning at run time. Equal texts
 * under different numbers, such as pc 3 and 4 or npc 12 and 20, are separate entries; merging them
 * would drop a key. An npc value is an array holding one string, a pc value a bare string. Keep em
 * and strong tags paired inside their string, and use double quotes where the text contains an
 * apostrophe, as in npc 34.
 */
export default {
  npc: {
    // A battle
    0: ['Der Krieg klang wie ein Schlachtfest, und er roch nach Eintopf. Ich hatte seit gestern nichts gegessen.'],
    1: ['Rose ging zurück in den Wald, aber nicht weit. Ich sah ihren weißen Umhang, und sie passte auf, ob ich weglief.'],

    // Looking around
    3: ['Die Zelte standen in Reihen. Die Decken lagen noch so da, wie die Männer sie zurückgeschlagen hatten.'],
    10: ['Platz war darin für zwei Dutzend Mann.'],
    9: ['Auf einer Decke lag ein Brief. Er hörte mitten im Wort auf.'],

    // What now?
    8: ['Am Feuer stand für jeden Mann eine Schüssel, mit eingeritztem Namen. Bright hieß keine. Das Geschrei ging weiter.'],

    // Jasper
    11: ['Also wartete ich beim Topf und hörte sie schreien. Dann kam jemand zwischen den Zelten angehumpelt. Ich kannte ihn.'],
    12: ['Es war Jasper, Marks bester Freund. Er war schon hier oben, als Orchid starb. Meinen Tod hatte er auch verpasst.'],
    19: ['Bright! Du bist begnadigt! Deine Mutter muss ja ... Ich laufe übrigens nicht weg, ich hole nur schnell Salbe.'],
    18: ['Über Mutter wollte ich nicht reden, also sah ich auf sein Bein. Er hatte seinen Schal darumgebunden, und der tropfte.'],

    // A remark in her head
    21: ['Ist das einer von den Helden? Er hat ein Loch im Bein und entschuldigt sich dafür!'],

    // His leg
    23: ['Bei Orchid säße er jetzt auf einem Stuhl, ohne Stiefel. Ich wusste sogar, nach welchem Glas sie gegriffen hätte.'],

    // How it stands
    30: ['Wir gewinnen, glaube ich, bleib bitte nur weg von der Barrikade, bis es still ist, und geh dann zu Mark, er wartet.'],
    42: ['Warte, Bright. Du solltest etwas wissen, bevor du zu ihm gehst.'],

    // Flora and Mark
    38: ['Er ist wieder verlobt, das war, als du im ... als du weg warst, und es ist Flora.'],
    43: ['Ihr Vater war jemand, bei der Wache, und auf so etwas gibt Mark viel. Und nett ist sie ja auch.'],
    44: ['Er blieb noch einen Moment, falls ich jemanden brauchte. Das Blut lief ihm in den Stiefel.'],
    48: ['Also, ich muss dann ... Du bist dünn geworden, Bright, du bestehst ja nur noch aus Augen.'],
    47: ['...'],

    // Fisher
    56: ['Ich hatte sie ihm selbst vorgestellt. Ich dachte lieber an meinen Brief. Vielleicht nahm ihn einer mit nach Feline.'],
    55: ['Als Erstes traf ich einen alten Mann mit einem Stiefel. Er war mager und grau, und sein Bogen war größer als er.'],
    54: ['Keiner hat mich geweckt! Vierzig Jahre steh ich, wo man mich hinstellt, und heute lassen sie den alten Hund schlafen!'],
    53: ['Er sah, dass ich keinen Bogen hatte, und holte mir seinen zweiten. Ich hielt ihn so, wie Flora immer ihren hielt.'],
    52: ['Dann hörte das Geschrei auf. Einer jubelte, und ein anderer rief immer weiter einen Namen.'],
    51: ['So, das war der letzte, und sie haben es ohne uns geschafft. Fisher heiß ich, Kind.'],
    50: ['Und du bist wohl die mit dem geheimen Auftrag? Die reden hier seit Tagen von nichts anderem.'],
    57: ['Mir hat auch keiner was gesagt. Recht ist es mir nicht. Aber wenn man erst danebensteht, sind die meisten Dinge kleiner.'],
    58: ['Wenn dir hier im Lager einer Ärger macht, dann kommst du zu mir.'],
    67: ['Morgen sind die vielleicht alle tot, Kind, und darüber vergisst mancher von den Burschen sein Benehmen.'],
    68: ['Die meisten sind gute Jungen. Aber ein paar sind richtige Böcke. Denen sagt man Guten Tag, und dann geht man weiter.'],

    // Goats
    66: ['Was ist ein Bock?'],
    71: ['In meinem Kopf lachte jemand, bis mir die Ohren klangen.'],
    72: ['Danke! Nun sehe ich jeden Soldaten mit anderen Augen.'],
    70: ['...'],
    69: ['Ich verabschiedete mich und ging dahin, wo der Lärm gewesen war. Mark wusste bestimmt, wer Briefe nach Feline mitnahm.'],

    // The barricade
    77: ['Jetzt hatte ich einen Bogen, und nichts mehr zum Draufschießen.'],
    79: ['Die Barrikade bestand aus Karren und Haustüren. An einer war noch der Klopfer. Davor lagen Worgs, groß wie Ponys.'],
    86: ['Im Osten standen zwei Wachen in einer Felslücke. Dahinter fing der Wald an, und der gehörte den Worgs.'],
    85: ['Ein Junge schleifte Pfeile durch das Blut, zwei Kisten auf einmal. Es war Pebble. Er sah auf meinen Hals, dann weg.'],
    84: ['Und mittendrin stand Mark und sagte Männern, die doppelt so alt waren wie er, was wohin sollte, und sie trugen es hin.'],
    83: ['Dann sah er mich. Diesmal war keine Wand da, mit der er reden konnte.'],

    // Mark
    82: ['Die Rüstung war poliert. Er hatte sich nicht rasiert, und er war dünn geworden.'],
    80: ['Bright! Im Gefängnis hörten welche zu, da konnte ich nicht reden. Du bist begnadigt. Das glauben hier alle, auf Befehl.'],
    88: ['Ich bin jetzt Ritter, der einzige in Feline, und das verdanke ich dir und Orchid.'],
    87: ['Und dann war sie tot. Ich hab das Urteil so oft gelesen, und jedes Mal hoffe ich, es geht anders aus.'],

    // At the front
    90: ['Er sah sich die Rüstung an, dann den Bogen, und am längsten meinen Kragen.'],
    94: ['Ich will dich nicht vorn haben, Bright. Um dich herum sterben Leute, und ich schreibe dann an ihre Mütter.'],

    // How Orchid died
    96: ['Woher willst du das wissen? Was hast du herausgefunden?'],
    101: ['Orchid? Der hab ich Blumen gebracht, Bright. Das hätte ich gesehen. Ist dir in all der Zeit nichts Besseres eingefallen?'],
    102: ['Und kein Wort davon zu meinen Männern. Viel haben die nicht mehr, woran sie glauben, und die Hälfte davon ist sie.'],
    100: ['Er hat ihr Blumen gebracht! Und <strong>dem</strong> sagst du es? Für eine, die so hell heißt, hast du sehr trübe Bekannte.'],
    99: ['Man hat dich schuldig gesprochen. Das ist erledigt, und ich <strong>kann</strong> das nicht alles noch mal durchmachen.'],
    103: ['Mir hat er dreißig Mann versprochen. Die sind seit dem Hochsommer unterwegs.'],
    109: ['<strong>Dem</strong> sagst du das? Diesem Kleiderständer? Dem würde ich nicht mal sagen, welcher Tag heute ist!'],
    110: ['Ein schönes Stück. Bestimmt hat Orchid es gemacht. Aber es ist eine Halskette, Bright, und du bist albern.'],
    108: ['Albern! Er hat dich albern genannt! Ich nehme den Kleiderständer zurück, der Mann hat Augen im Kopf!'],
    107: ['Und das Gesicht kannst du dir sparen. Du kannst nicht aus dem Zimmer gehen, ich komme ja mit.'],
    106: ['Ich hätte noch viel mehr zu sagen und tue es nicht, weil mir etwas an dir <strong>liegt</strong>. Versuch das auch mal.'],
    105: ['Genug davon. Heute Abend muss ich wieder an die Mütter schreiben, Bright, und ich weiß nie, wie man anfängt.'],

    // Rivera
    98: ['Wir brauchen deine Hilfe, damit dieser Krieg aufhört. Vielleicht denkt man dann besser von dir.'],
    112: ['Worgs lösen sich nicht ab, Bright. Die hier schon, nachts die einen, im Morgengrauen die nächsten. Jemand schickt sie.'],
    116: ['Eine Hexe. Rivera heißt sie. Wenn sie sagt, steh auf, dann steht in diesem Wald jeder Worg auf.'],
    115: ['Hat Orchid je von einer Rivera gesprochen?'],
    114: ['Gelernt hat sie bei der alten Alonda, in Scarcewall. Seit die tot ist, haust sie in einer Ruine im Wald.'],
    113: ['Alonda! Mit dem Namen scheuchten uns unsere Mütter ins Bett. Von einer Rivera hatte ich nie gehört.'],
    117: ['Dann weißt du, warum sie fortging. Seit die Alte tot ist, sagt man, hat sie für keinen mehr ein gutes Wort.'],
    118: ['Ich habe einen Mann hingeschickt und fragen lassen, was sie will. Das Pferd hat sie uns zurückgeschickt.'],
    121: ['Feline will sie, Haus für Haus. Ich liege wach und denke: wozu? Was haben wir denn schon?'],
    120: ['Sie kommen jede Nacht und jetzt auch bei Tag, und bis zum Schnee halten wir nicht durch, also muss die Hexe sterben.'],
    119: ['Und dafür brauchen wir dich.'],

    // The plan
    124: ['Du wärst nur die Reserve. Wenn alles gut geht, musst du gar nichts tun.'],
    125: ['Zwei meiner besten Männer gehen voraus, ein Ritter ist dabei, und ich sorge dafür, dass du eine Decke bekommst.'],
    123: ['Aber wenn sie die tötet und dich dazu, dann stehst du hinter ihr wieder auf. Damit kann sie nicht rechnen.'],

    // Which knight?
    122: ['<em>Und dich dazu!</em> Er sagt das, als kaufte er Brot! Der ganze Plan klappt nur, wenn du vor dem Abendessen tot bist!'],
    126: ['Mark war rot geworden. Und den Ritter hatte er zwischen den besten Männern und der Decke versteckt.'],
    127: ['Sehr witzig. Ich bin immer noch der einzige, den wir haben.'],
    128: ['Er ist aus Scarcewall.'],
    132: ['Er hält sich an seine Befehle. Das tun sie da drüben alle, ganz gleich, was man sonst über sie hört.'],
    133: ['Und sein Lord braucht dieses Bündnis, also wird er sich benehmen, Bright, er muss ja.'],

    // Sir Brash
    137: ['Am besten meldest du dich gleich bei ihm, er heißt Sir Brash.'],
    138: ['Du kannst ihn nicht verfehlen. Blond, einen Kopf größer als alle anderen, weißer Umhang, und das Gesicht voller Narben.'],
    136: ['Und schick ihn zu mir, bevor ihr aufbrecht. Ich habe ihm etwas zu sagen.'],
    135: ['Einen Kleinen gibt es auch noch, Sir Jarlan. Wo der eine ist, ist der andere nicht weit.'],
    134: ['An seinem Kragen fehlte ein Knopf. Die hatte früher ich ihm angenäht.'],

    // Mark is afraid for her
    139: ['Bright ... Ich weiß, dass du nicht sterben kannst, und ich habe trotzdem Angst um dich.'],
    140: ['Seit ich dich heimgebracht habe. Gestritten haben wir den ganzen Weg, und trotzdem nahm ich immer den langen.'],
    141: ['Am liebsten würde ich sagen: Lauf, ich schaue weg. Aber hinter diesen Türen liegt Feline, und deine Mutter ist darin.'],

    // Looking for a knight
    143: ['Sie riefen ihn weg. Auf einem Karren lagen seine Briefe an die Mütter. Ich hielt meinen darüber, und da sah Rose her.'],
    144: ['Sir Brash würde uns also anführen. Er war Ritter, wie Mark. Aber bei „Mark“ senkte keiner die Stimme.'],
    146: ['Einen Mann aus Scarcewall kannte ich, aus dem Dunkeln, mit Törtchen. Vor Hunger hielt ich das für ein gutes Zeichen.'],
    148: ['Sie zogen die Pfeile aus den Worgs und wischten sie im Gras ab.'],
    149: ['Alle trugen Grün und Bronze. Einer zeigte in den Wald, mit dem Pfeil, den er gerade abwischte.'],
    147: ['Wo noch?'],
    151: ['Die Rekruten droschen schon wieder auf die Strohpuppen ein. Einer trug einen Kochtopf als Helm, mit einer Beule darin.'],
    152: ['Scarcewalls sieben Ritter galten als die besten im Süden. Was hätten sie diesen Jungen alles zeigen können.'],
    150: ['Hier waren sie gewesen. Eine Puppe war mit einem Hieb durch, und die Stiefelspuren führten zu der Felslücke.'],
    153: ['Um den Topf standen die Männer und hielten ihre Schüsseln hin. Eine lag verkehrt im Gras, und alle gingen um sie herum.'],
    154: ['Fisher sah, wie ich schaute, und gab mir seine Schüssel. Zwei Löffel voll waren noch drin.'],
    156: ['Er hielt sich die Hand über die Augen und ging das ganze Lager durch, Zelt für Zelt.'],
    157: ['Auf die Entfernung zähl ich dir die Federn an einer Krähe, Kind, aber den seh ich nicht.'],
    155: ['Dann ist er draußen, hinter der Lücke. Wenn du da einen weißen Umhang siehst, mach einen Bogen darum.'],

    // Mark again
    158: ['Du schon wieder? Bedrückt dich etwas?'],
    159: ['Er drehte mir den Rücken zu und brüllte nach einer Schaufel.'],
    160: ['Vor dem Kampf war er hier, mit diesem Jarlan. Als es losging, habe ich keinen von beiden mehr gesehen.'],
    161: ['Er sah die Felsen entlang bis zu der Lücke, und es schien ihm Sorgen zu machen.'],
    162: ['Nein. Ich finde sie ja selbst nicht. Heute früh stand sie noch an der Barrikade.'],
    163: ['Er schüttelte den Kopf.'],
    164: ['Darfst du nicht, Bright. Ich wünschte, es wäre anders. Du musst dich bei dem Ritter melden.'],
    145: ['Sir Brash würde uns also anführen, und hier hatte keiner den Rang, ihm dabei etwas zu sagen.'],
    142: ['Götter, Bright. Früher war es ein Witz, wenn du so geredet hast.'],
    131: ['Auf der Treppe hätte ich ihn nicht gern hinter mir, aber so darf ich nicht reden, er ist unser Verbündeter.'],
    129: ['Den hat keiner bekommen. Der hier hat seinen mitgebracht.'],
    130: ['Einer von denen aus Scarcewall, zwei haben sie uns geschickt.'],
    111: ['Ich weiß, was wir getan haben. Wenn es sonst jemanden gäbe, würde ich den fragen.'],
    104: ['Habe ich. Ich habe damit weitergemacht, so lange ich konnte, und es hat mich fast erledigt.'],
    97: ['Wie du willst. Mich anlügen konntest du noch nie, also lass es vielleicht lieber.'],
    95: ['Orchid. Das war billig von mir, ich habe nicht geschlafen.'],
    89: ['Sieben. Immer sieben. Dort machen ihnen die Leute Platz. Hier kommen sie zu mir und wollen Socken.'],
    81: ['Hier oben darf ich dich wieder kennen. Meine Männer glauben, du bist begnadigt. Wer dabei war, glaubt es auf Befehl.'],
    92: ['Ich hab das Kommando und bin immer noch Rekrut, Bright. Ich befehle Männern, von denen ich das Marschieren gelernt hab.'],
    91: ['Ein Wort von Orchid hätte gereicht, und du hast bei ihr gewohnt! So gab mir unser Lord die Arbeit und behielt den Rang.'],
    93: ['Gerecht war Orchid nicht zu jedem. Aber sie hat deine Familie satt gemacht, Bright! Und das war dein Dank.'],
    78: ['Jetzt war es sicher. Das merkte man daran, dass die Leute sich hinsetzten.'],
    73: ['Eine Frage! Eine einzige höfliche Frage, und sie zischt mich an wie eine Gans! Gänse kenne ich.'],
    74: ['...'],
    75: ['Das finde ich noch heraus. Und dann wirst du dafür bezahlen.'],
    76: ['...'],
    59: ['Da bin ich froh. Ich hab schlecht geschlafen, weil ich an so ein junges Ding da draußen im Dunkeln dachte.'],
    60: ['Aber dass du überhaupt hier bist, ist mir auch nicht recht.'],
    61: ['Hast recht. Das viele Fragen ist eine schlechte Angewohnheit.'],
    62: ['Soso. Da holt man dem Mädchen einen Bogen, und kein Wort ist er ihr wert.'],
    63: ['Ich ließ ihn mit seinem einen Stiefel stehen und suchte Mark. Der wusste bestimmt, wer Briefe nach Feline mitnahm.'],
    64: ['Das kommt wieder. Ich hab selber ein Mädel, das schnappt, wenn es Angst hat, und mir hat das nie was ausgemacht.'],
    65: ['Daheim solltest du sitzen und mit deiner Mutter Erbsen auspulen, und dir drücken sie einen Krieg in die Hand.'],
    45: ['Nein, sehr lange nicht. Sie haben eben beide geweint, weißt du, immerzu, und ich glaube, so ist es gekommen.'],
    46: ['Ich würde es auch wissen wollen. Nicht, dass mich je eine ... Also. Leb wohl. Und iss etwas, Bright.'],
    49: ['Er nickte, als wäre das nur gerecht, und humpelte zu seinem Zelt.'],
    34: ["Heute früh waren wir's noch, nur ist ein Späher tot, und drei sind verletzt, na ja, vier, wenn man mich mitzählt."],
    35: ['Er sprach leiser, obwohl ihn außer mir keiner hörte.'],
    33: ['Und dann haben wir zwei aus Scarcewall, und die sind ziemlich ... Also, im Kampf ist man froh über sie, meistens.'],
    36: ['Er machte den Mund auf, und dann kratzte er sich lieber am Hals.'],
    37: ['Vorhin noch! Er hat gebrüllt, jemand soll die Lücke schließen, und jemand hat sie geschlossen.'],
    41: ['Ein Verräter! Und er hat Freunde, ein Zelt und Suppe! Ich habe das immer falsch angestellt.'],
    39: ['Nein! Nein, natürlich nicht! Die Dame geht, wohin die Dame ... also, wohin sie möchte.'],
    40: ['Nur ist da etwas mit Mark, und mir wäre lieber, du hörst es von mir.'],
    27: ['Nein, das ist ... Ich bin Jasper! Ich habe immer Marks Wache übernommen, wenn er dich heim... Oh.'],
    28: ['Oh. Du hast doch mich gemeint.'],
    31: ['Du? Gegen die da? Was willst du machen, mit ihnen schimpfen?'],
    32: ['Das ist lieb von dir, aber du siehst aus, als ob ... Ich meine, du bist ja gerade erst gekommen, lass ruhig uns machen.'],
    29: ['Verzeihung! Aber du gehst doch nicht da hinüber? Die sind noch nicht alle tot, die Worgs, meine ich, also, beide nicht.'],
    22: ['Zehn von mir hätten längst gewonnen, und keiner würde humpeln.'],
    25: ['Dann hilf nach! Du hast ein Messer, er hat ein Bein, und alle anderen sind beschäftigt!'],
    26: ['Irgendwer kommt immer um die Ecke. Und ich wusste, wen sie als Erste fragen würden.'],
    24: ['Jasper stand immer noch da, hielt sein Bein zusammen und wartete auf ein Guten Tag.'],
    14: ['Ich fand einen Speer ohne Spitze und ein Schwert, das schon am Eintopf gescheitert wäre.'],
    15: ['Roses Messer war besser als beides. Aber damit musste man so nah heran.'],
    13: ['Ich probierte noch den Speer, da kam jemand zwischen den Zelten angehumpelt. Ich kannte ihn.'],
    16: ['Ich rannte los. Hinter dem letzten Zelt kam mir jemand entgegengehumpelt. Ich kannte ihn.'],
    17: ['Bright! Du bist begnadigt! Deine Mutter muss ja ... Ich laufe übrigens nicht weg, ich hole nur schnell Salbe.'],
    20: ['Es war Jasper, Marks bester Freund. Er war schon hier oben, als Orchid starb. Meinen Tod hatte er auch verpasst.'],
    4: ['Überall lagen Löffel, Würfel, einzelne Stiefel und Schwerter aus Holz.'],
    5: ['Am Eingang standen Strohpuppen, an denen die Rekruten übten. Jemand hatte ihnen Gesichter gemalt, lauter besorgte.'],
    6: ['Auf dieser Seite schützten das Lager eine Felswand, ein paar Brocken und eine Reihe Pfähle, noch mit der Rinde dran.'],
    7: ['Da hatte jemand mitten im Rühren weggemusst, und unten brannte es schon an, also kratzte ich den Boden frei.'],
  },

  pc: {
    // What now?
    0: '<em>[Hier warten, bis es vorbei ist.]</em>',

    // A battle
    1: '<em>[Eine Waffe suchen.]</em>',
    2: '<em>[Hinrennen und helfen.]</em>',

    // A remark in her head
    3: 'Sei still, du.',
    4: 'Sei still, du.',
    5: 'Er ist mehr wert als zehn von dir.',
    6: 'Hätten sie ihn bloß in den Hals gebissen.',
    7: '...',

    // His leg
    8: 'Hol deine Salbe. Und setz dich dabei hin.',

    // Looking around
    9: 'Kenne ich dich? Ach ja. Das Schoßhündchen vom Verräter.',
    10: 'Ich sollte auch kämpfen.',

    // His leg
    11: 'Ich sollte auch kämpfen.',

    // Jasper
    12: 'Aus dem Weg. Du tropfst.',

    // Mark again
    13: 'Schlau.',
    14: 'Ja. Hab ich.',
    15: 'Vergiss es. Kümmere dich um dein Bein.',

    // How it stands
    16: '<em>[Nicken.]</em>',
    17: 'Seid ihr denn genug?',

    // Jasper
    18: 'Geht es Mark gut?',
    19: 'Auf den Verräter freue ich mich schon.',

    // How it stands
    20: 'Du hast mir gar nichts zu sagen.',

    // Jasper
    21: 'Ziemlich was?',

    // Mark again
    22: 'Dann frag ich eben Mark, den Verräter.',
    23: 'Schon gut. Dann sag es nicht.',

    // Flora and Mark
    24: 'Flora? Warum die?',
    25: 'Die Kuh! Konnte sie nicht warten?',
    26: 'Danke, dass du es mir sagst, Jasper.',
    27: 'Schön für die beiden.',
    28: "War's das? Dann geh woanders bluten.",

    // Fisher
    29: 'Ja ... glaube ich. Mir hat ja keiner was gesagt.',
    30: 'Das weiß ich selber nicht so genau.',
    31: 'Nein. Ich nicht.',
    32: 'Das geht Euch nichts an.',
    33: '<em>[Ihn nicht beachten.]</em>',

    // Mark again
    34: '<em>[Weitergehen.]</em>',
    35: 'Verzeihung. Ich hab verlernt, wie man mit Leuten redet.',
    36: '<em>[Nicken.]</em>',
    37: '<em>[An der Bogensehne zupfen.]</em>',

    // How it stands
    38: 'Ja. Ich bin nur ein einfaches Mädchen.',

    // Fisher
    39: 'Danke, Herr Fisher.',
    40: 'Das merke ich mir.',
    41: 'Ich brauche keinen, der mich beschützt.',
    42: 'Was für Ärger?',

    // Goats
    43: 'Hat Hörner und einen Bart und frisst Hemden.',

    // Flora and Mark
    44: 'Nicht jetzt!',

    // Goats
    45: 'Du bist einer.',

    // Mark
    46: 'Ich hab ihr nie was getan.',

    // Flora and Mark
    47: 'Ein Ritter? Für ganz Feline?',
    48: 'Wie viele Ritter hat Scarcewall?',

    // Mark
    49: 'Gern geschehen, Sir Mark.',

    // Fisher
    50: 'Vorsicht. Deine Männer sehen dich mit einer Mörderin reden.',
    51: 'Du wolltest wichtig sein. Das macht eben Arbeit.',
    52: '<em>[Lügen.]</em> Ich hab sie gefragt, Mark. Sie hat Nein gesagt.',
    53: 'Dann leb damit, du Heulsuse. Ich durfte nicht.',
    54: '...',
    55: 'Ich kann dir sagen, wie Orchid wirklich starb.',

    // Flora and Mark
    56: 'Um mich herum? Wer denn?',

    // At the front
    57: 'Was willst du von mir, Mark?',

    // Fisher
    58: '...',

    // How Orchid died
    59: 'Sie war schwanger. Mit einem Demonspawn.',
    60: 'Sie trug ein Dämonenkind. Daran ist sie gestorben.',
    61: 'Sie hat Dämonen angebetet. Einer hat sie getötet.',
    62: 'Nichts. Vergiss es.',
    63: 'Nein! Lord Second hat mir einen Prozess versprochen.',
    64: 'Früher hast du mir geglaubt.',
    65: 'Es ist wahr! Er redet mit mir, durch dieses Amulett!',

    // Fisher
    66: 'Bitte glaub mir! Er redet mit mir, hier drin!',

    // Rivera
    67: 'Wie soll ich denn helfen?',

    // Fisher
    68: 'Euch helfen? Nach dem, was ihr mir angetan habt?',

    // Goats
    69: 'Von ihrer Lehrerin hab ich gehört.',
    70: 'Nein. Von einer Rivera nie.',

    // Rivera
    71: '<em>[Mit den Schultern zucken.]</em>',

    // Goats
    72: 'Ich bin keine Mörderin.',

    // Rivera
    73: 'Und dazu braucht ihr eine halb verhungerte Gefangene?',
    74: 'Dann helfe ich euch.',

    // Which knight?
    75: 'Den Plan hasse ich jetzt schon.',
    76: 'Wenn es die Bestien von Feline fernhält, gehe ich.',
    77: 'Und ihr glaubt, ich tue, was man mir sagt!',
    78: 'Welcher Ritter? Schlägt unser Lord jetzt jeden dazu?',

    // The barricade
    79: 'Welcher Ritter? Schlägt unser Lord jetzt jeden dazu?',

    // Which knight?
    80: 'Ein Ritter? Dann hat ein anderer deinen Titel?',
    81: 'Ein Ritter? Dann hat ein anderer deinen Titel?',

    // The barricade
    82: 'Ist es einer von Roses Freunden?',
    83: 'Ein Ritter? Das macht mir Sorgen, Mark.',
    84: 'O nein. Die brechen Leuten die Knochen, von Beruf!',
    85: 'Deine Männer beschützen mich hoffentlich vor ihm.',
    86: 'Ist er nett?',

    // Mark
    87: 'Und dem traust du?',
    88: 'Hoffentlich hast du recht.',

    // Which knight?
    89: 'Dann versuche ich mal, deinen Verbündeten zu überleben.',
    90: 'Na schön. Aber sag das <em>ihm</em>.',
    91: '<em>[Nicken.]</em>',

    // Sir Brash
    92: 'Groß, blond, vernarbt. Hoffentlich gibt es davon nur einen.',
    93: '<em>[Nicken.]</em>',

    // At the front
    94: 'Seit wann?',

    // Mark is afraid for her
    95: 'Ja, Mark.',
    96: 'Dann bist du der Einzige.',
    97: 'Hätte es doch <strong>dich</strong> erwischt.',

    // How Orchid died
    98: 'Nicht, Mark. Bitte.',
    99: 'Du hast eine Verlobte, Mark.',
    100: 'Ich komme zurück, Mark. Wie immer.',

    // Mark is afraid for her
    101: 'Dann lass mich jetzt gehen.',

    // How Orchid died
    102: 'Ich liebe dich trotzdem.',

    // Mark again
    103: 'Grrr!',
    104: 'Fahr zur Hölle, Mark.',

    // How Orchid died
    105: '<em>[An der Barrikade. Ein Ritter steht doch vorn.]</em>',
    106: '<em>[Bei den Strohpuppen. Vielleicht gibt er an.]</em>',
    107: '<em>[Beim Kochtopf. Da will ich sowieso hin.]</em>',
    108: 'Habt Ihr Sir Brash gesehen?',

    // Looking for a knight
    109: '<em>[Die Schüssel zurückgeben und weitergehen.]</em>',

    // How Orchid died
    110: '<em>[An der Barrikade. Ein Ritter steht doch vorn.]</em>',

    // Looking for a knight
    111: '<em>[Bei den Strohpuppen. Vielleicht gibt er an.]</em>',
    112: '<em>[Beim Kochtopf. Da will ich sowieso hin.]</em>',

    // Rivera
    113: '<em>[Im Wald, wo kein Vernünftiger hingeht.]</em>',
    114: '<em>[Noch mal zu Mark gehen.]</em>',
    115: 'Du bist ein Idiot, Mark.',
    116: 'Ich finde deinen Sir Brash nicht.',

    // Mark again
    117: 'Ja. Es heißt Flora. Kannst du mir da helfen?',

    // Rivera
    118: 'Nein. Ich darf bloß endlich hingehen, wo ich will.',
  },

} satisfies Translation<typeof c2_020>;
