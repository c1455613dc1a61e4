import type { Translation } from '../words';
import type { c2_020 } from './c2_020';

export default {
  npc: {
    // A battle
    0: ['Irgendwo hinter den Zelten schrien Menschen, und Tiere auch. So klang eine Schlacht.'],
    1: ['Rose ging zurück in den Wald, aber nicht weit. Zwischen den Stämmen blieb ihr weißer Umhang stehen.'],

    // Looking around
    3: ['Ein Dutzend Zelte stand da, überall geflickt und trotzdem klamm.'],
    10: ['Zwei Mann pro Zelt, das machte ungefähr zwei Dutzend Soldaten.'],
    9: ['Alle Planen waren offen, und die Decken waren noch warm.'],

    // What now?
    8: ['Das Geschrei kam von der Nordseite, und es hörte nicht auf.'],

    // Jasper
    11: ['Ich hockte mich hinter ein Fass und horchte. Dann kam jemand zwischen den Zelten angehumpelt, und ich kannte ihn.'],
    12: ['Es war Jasper, Marks bester Freund. Er war schon hier oben, als Orchid starb. Meine Hinrichtung hatte er verpasst.'],
    19: ['Bright! Es stimmt, sie haben dich begnadigt! Ich laufe nicht weg, ich hole nur schnell Salbe.'],
    18: ['Ein Hosenbein war zerrissen. Er hatte seinen Schal darumgebunden, und das Blut kam durch.'],

    // A remark in her head
    21: ['Schau ihn dir an. Er hat gegen einen Hund verloren, und jetzt will er dir davon erzählen.'],

    // His leg
    23: ['Das war eine Wunde für Orchid. Sie hätte ihn längst auf einen Stuhl gesetzt.'],

    // How it stands
    30: ['Wir gewinnen gerade. Bleib nur bitte weg von der Barrikade. Und geh danach zu Mark, er erwartet dich.'],
    42: ['Du solltest etwas wissen, bevor du zu Mark gehst.'],

    // Flora and Mark
    38: ['Er hat sich wieder verlobt, als du im ... als du weg warst. Mit Flora.'],
    43: ['Sie stellt was dar, glaube ich. Ihr Vater war jemand. So was gefällt Mark.'],
    44: ['Er sah mich an, und dann das nächste Zelt, als hätte es ihn gerufen.'],
    48: ['Tja ... ich muss dann mal.'],
    47: ['...'],

    // Fisher
    56: ['Flora. Ich hatte sie ihm selbst vorgestellt. Den langen Heimweg ging er jetzt wohl mit ihr.'],
    55: ['Ich fiel fast über einen alten Mann ohne Stiefel. Sein Bogen war größer als er, und er horchte zum Lärm hinüber.'],
    54: ['Keiner hat mich geweckt! Da ist eine Schlacht, und den alten Hund lassen sie schlafen!'],
    53: ['Er sah, dass ich keinen Bogen hatte, und holte mir seinen zweiten. Ich hielt ihn so, wie Flora immer ihren hielt.'],
    52: ['Dann wurde es still im Norden, und jemand jubelte. Die Bestien waren tot.'],
    51: ["Na, das war's. Ohne uns. Fisher heiße ich, Kind."],
    50: ['Du bist wohl die mit dem geheimen Auftrag?'],
    57: ['Dann bist du das. Recht ist es mir nicht, Kind. Aber meistens kommt es besser, als man fürchtet.'],
    58: ['Wenn dir hier im Lager einer Ärger macht, dann kommst du zu mir.'],
    67: ['Ich rechne bloß, Kind: zwei Mädchen, zwei Dutzend Männer. Und rechnen können die auch.'],
    68: ['Manche von den Burschen hier sind richtige Böcke. Denen sagt man Guten Tag, und dann geht man weiter.'],

    // Goats
    66: ['Was ist ein Bock?'],
    71: ['In meinem Kopf lachte jemand, bis mir die Ohren klangen.'],
    72: ['Danke! Nun sehe ich jeden Soldaten mit anderen Augen.'],
    70: ['...'],
    69: ['Ich verabschiedete mich von Fisher und ging dahin, wo der Lärm gewesen war.'],

    // The barricade
    77: ['Jetzt hatte ich einen Bogen, und nichts mehr zum Draufschießen.'],
    79: ['Die Barrikade bestand aus Karren und Türen. Davor lagen Worgs, Wölfe groß wie Kälber, dahinter Männer unter Decken.'],
    86: ['Im Osten standen zwei Wachen in einer Felslücke. Alles dahinter gehörte den Worgs.'],
    85: ['Ein Junge schleifte Pfeile durch das Blut, zwei Kisten auf einmal. Es war Pebble. Er sah auf meinen Hals, dann weg.'],
    84: ['Und mittendrin stand Mark in seiner Rüstung und sagte allen, wo was hinsollte.'],
    83: ['Dann sah er mich. Diesmal war keine Wand da, mit der er reden konnte.'],

    // Mark
    82: ['Die Rüstung glänzte. Das Gesicht darüber war unrasiert und schmal geworden.'],
    80: ['Bright! Das im Gefängnis ... Da hörten welche zu. Meine Männer waren nicht am Richtplatz. Für sie bist du begnadigt.'],
    88: ['Ich bin der einzige Ritter von Feline, wusstest du das? Das verdanke ich dir. Dir und Orchid.'],
    87: ['Und dann bringst du sie um. So steht es im Urteil. Ich musste erst lernen, das zu glauben.'],

    // At the front
    90: ['Er sah mich von oben bis unten an, wie einen Zaun, der halten muss.'],
    94: ['Mir ist nicht wohl dabei, dass du hier bist, zwischen all den Toten. Aber eine hast du ja schon gesehen.'],

    // How Orchid died
    96: ['Ich habe das Urteil gelesen, Bright. Na, erzähl.'],
    101: ['Weißt du, wie viele ich schon verhaftet habe, bei denen es ein Dämon war?'],
    102: ['Und kein Wort davon zu meinen Männern, bitte. Die müssen hier schlafen.'],
    100: ['Du hast ihm die Wahrheit gesagt? Ins Gesicht? Kein Wunder, dass sie dich köpfen.'],
    99: ['Das ist <strong>erledigt</strong>, Bright. Es gibt ein Urteil. Alle haben sich daran gewöhnt.'],
    103: ['Darauf würde ich nicht bauen. Lord Second hat uns schon gesagt, wie der Prozess ausgeht.'],
    109: ['<em>Dem</em> sagst du das? Von allen Männern in zwei Welten erzählst du es <strong>dem da</strong>?'],
    110: ['Ein schönes Stück. Ist es von Orchid? Aber ein Dämon in einer Halskette! Sei nicht albern, Bright.'],
    108: ['Endlich sagt es dir jemand! Dafür nehme ich die Hälfte von dem zurück, was ich über ihn denke.'],
    107: ['Und du kannst mir nicht mal weglaufen. Ich kann dich albern nennen, wo du gehst und stehst.'],
    106: ['Dabei halte ich mich noch zurück, weil mir etwas an dir liegt. Stell dir vor, es wäre anders.'],
    105: ['Genug davon. Heute Abend muss ich noch an die Mütter der Toten schreiben. Ich weiß nie, wie man anfängt.'],

    // Rivera
    98: ['Willst du, dass man besser von dir denkt? Dann hilf uns, diesen Krieg zu beenden.'],
    112: ['Es sind nicht nur die Bestien. Hinter denen steht jemand.'],
    116: ['Hat dir diese Rose nichts gesagt? Eine Hexe. Rivera heißt sie, und jeder Worg in diesem Wald gehorcht ihr.'],
    115: ['Früher lebte sie in Scarcewall, bei der alten Hexe Alonda. Seit die tot ist, haust sie in einer Ruine im Wald.'],
    114: ['Hat Orchid je von Rivera gesprochen?'],
    113: ['Alonda! Mit der hatte Mutter mich ins Bett gescheucht. Und Ari, die Diebin mit der Kapuze, diente irgendeiner Hexe.'],
    117: ['Über deren Tod ist Rivera nie hinweggekommen, heißt es. Darum hat sie sich in der Ruine verkrochen.'],
    118: ['Hier hat sie noch keiner getroffen. Wer sie getroffen hat, ist nicht mehr hier.'],
    121: ['Jetzt will sie Feline, und wir wissen nicht einmal, warum.'],
    120: ['Ihre Worgs kommen jede Nacht, und jetzt auch bei Tag. Wir halten das nicht durch. Die Hexe muss sterben.'],
    119: ['Und dafür brauchen wir dich.'],

    // The plan
    124: ['Du bist nur die Reserve. Wenn alles gut geht, musst du gar nichts tun.'],
    125: ['Zwei meiner besten Männer gehen voraus, und ein Ritter kommt auch mit.'],
    123: ['Wenn die fallen und die Hexe auch dich tötet, stehst du hinter ihr wieder auf. Meine Männer wissen nichts davon.'],

    // Which knight?
    122: ['Was für ein Plan! Er klappt nur, wenn du stirbst.'],
    126: ['Ein Ritter. Darüber war Mark einfach hinweggegangen.'],
    127: ['Sehr witzig. Er ist keiner von unseren.'],
    128: ['Er ist ein Ritter von Scarcewall.'],
    132: ['Die Ritter von Scarcewall haben Disziplin, egal, was man redet. Befehl ist bei denen Befehl.'],
    133: ['Und Lord Mace liegt viel an diesem Bündnis. Seine Ritter werden sich benehmen.'],

    // Sir Brash
    137: ['Am besten gehst du gleich zu ihm. Er heißt Sir Brash.'],
    138: ['Du kannst ihn nicht verfehlen. Sehr groß, blond, weißer Umhang. Das Gesicht voller Narben.'],
    136: ['Und schick ihn zu mir. Ich will mit ihm reden, bevor ihr aufbrecht.'],
    135: ['Ein Sir Jarlan läuft auch noch herum. Wo der eine ist, ist der andere nicht weit.'],
    134: ['Er sah sich nach ihnen um, bei den Karren, bei den Felsen, bei den Zelten. Dann gab er es auf.'],

    // Mark is afraid for her
    139: ['Bright ... Ich weiß, dass du nicht sterben kannst. Ich habe trotzdem Angst um dich.'],
    140: ['Ich hatte immer Angst um dich. Darum habe ich dich heimgebracht. Der lange Weg, der war für mich. Weißt du noch?'],
    141: ['Ja. Am liebsten würde ich sagen: Lauf, ich schaue weg. Aber hinter diesen Karren liegt ganz Feline.'],

    // Looking for a knight
    143: ['Er machte den Mund auf, da riefen sie ihn zum Totenzählen. Ich wartete nicht. Ich ging den Ritter suchen.'],
    144: ['Er würde uns wohl anführen. Mark hatte mir sein Gesicht beschrieben, und sonst lieber nichts.'],
    146: ['Ich hatte noch nie einen Ritter gesucht. Wo stellte sich so einer hin?'],
    148: ['An der Barrikade zogen sie die Pfeile aus den Worgs und wischten sie ab. Heute Nacht brauchten sie jeden.'],
    149: ['Ich fragte nach den Rittern. Ein Mann zeigte mit dem Pfeil in den Wald und wischte dann weiter.'],
    147: ['Kein weißer Umhang.'],
    151: ['Die Rekruten droschen schon wieder mit Stöcken auf die Strohpuppen ein. Einer hatte einen Kochtopf als Helm.'],
    152: ['Scarcewalls sieben Ritter galten als die besten im Süden.'],
    150: ['Zwei von den sieben sollten hier im Lager sein. Wie man einen Stock hält, hatte diesen Jungen keiner gezeigt.'],
    153: ['Um den Topf standen die, die gekämpft hatten, und hielten ihre Schüsseln hin.'],
    154: ['Fisher saß auch da. Sein Fleisch hatte er dem Mann neben sich gegeben, der nur noch eine Hand zum Essen hatte.'],
    156: ['Fisher stellte seine Schüssel ab und ging mit den Augen das ganze Lager durch, Zelt für Zelt.'],
    157: ['Nein. Und ich unterscheide eine Krähe auf zweihundert Schritt von einer Dohle.'],
    155: ['Auf die weißen Umhänge musst du achten, Kind. Und wenn du einen siehst, mach einen Bogen darum.'],

    // Mark again
    158: ['Ich bin beim Zählen, Bright. Ist noch etwas?'],
    159: ['Mark drehte sich weg und fing mit den Toten noch mal von vorn an.'],
    160: ['Vor dem Kampf war er hier, mit Jarlan. Im Kampf habe ich keinen von beiden gesehen.'],
    161: ['Er sagte es leise, damit seine Männer es nicht hörten.'],
    162: ['Nein. Ich finde sie ja selbst nicht. Heute früh stand sie noch an der Barrikade.'],
    163: ['Mark schüttelte den Kopf.'],
    164: ['Dann genieß sie, solange Sir Brash nicht da ist. Es tut mir leid, Bright.'],
    145: ['Er würde uns wohl anführen. Mark blieb hier, und einem Ritter hatte er nichts zu befehlen.'],
    142: ['Götter, Bright. Du klingst wie ein Dämon. Früher klang es wenigstens wie ein Witz.'],
    131: ['Ich hätte so einen nicht gern im Dunkeln hinter mir. Aber nein. Nein, das geht schon gut.'],
    129: ['Ja, lach nur. Er ist nicht mal einer von unseren.'],
    130: ['Einer von den beiden aus Scarcewall, ja. Ihr Lord bestand darauf.'],
    111: ['Ja, du. Dich zu holen war nicht meine Idee. Ich war dagegen.'],
    104: ['Ja. Du ahnst nicht, wie schwer es war, mir das abzugewöhnen.'],
    97: ['Wie du meinst. Lügen konntest du noch nie.'],
    95: ['Orchid. Wen sonst?'],
    89: ['Sieben. Immer sieben. So halten die da drüben Ordnung. Hier hat man mich.'],
    81: ['Meine Männer waren nicht am Richtplatz. Sie denken, du bist begnadigt. Hier oben darf ich dich also wieder kennen.'],
    92: ['Sieh dir das an! Ich befehlige einen Außenposten und habe nicht mal einen Rang. Das verdanke ich dir.'],
    91: ['Ein gutes Wort bei Orchid, mehr wollte ich nicht! Ohne ihren Brief bekam ich den Posten, den sonst keiner wollte.'],
    93: ['Vergiss den Brief. Orchid hat deine Familie satt gemacht! Manche Nacht weiß ich, dass du es nicht warst. Manche nicht.'],
    78: ['Es war still. Auf diesen Teil der Schlacht hatte ich gewartet.'],
    73: ['Eine einzige höfliche Frage, und sie zischt mich an wie eine Gans! Gänse kenne ich.'],
    74: ['...'],
    75: ['Das finde ich noch heraus. Und dann wirst du dafür bezahlen.'],
    76: ['...'],
    59: ['Wenn du es sagst, Kind. Wenn du es sagst.'],
    60: ['Ein junges Mädchen schicken sie da, heißt es. Die ganze Woche sorge ich mich schon um sie.'],
    61: ['Schon gut, schon gut. Hör nicht auf mich.'],
    62: ['Da hat man den Dank, in meinem Alter.'],
    63: ['Ich nahm den Bogen und ging dahin, wo der Lärm gewesen war.'],
    64: ['Weiß ich doch, Kind. Ich sorge mich halt.'],
    65: ['So ein Mädchen gehört in die Beeren. Und dich stecken sie in einen Krieg.'],
    45: ['Nein. Sehr lange hat sie nicht gewartet.'],
    46: ['Nichts zu danken. Ich meine, schön ist es ja nicht. Leb wohl, Bright.'],
    49: ['Er wurde rot, sah auf sein Bein und humpelte davon.'],
    34: ["Heute früh waren wir's noch. Ein Späher ist tot. Drei sind verletzt. Na ja, vier."],
    35: ['Er sah über die eine Schulter, dann über die andere, und sprach leiser.'],
    33: ['Und dann sind da zwei aus Scarcewall. Tollkühn sind die. Aber wenn es losgeht, ist man froh, dass man sie hat.'],
    36: ['Jasper rückte seinen Kragen zurecht. Dann rückte er ihn noch einmal zurecht.'],
    37: ['Als ich ihn zuletzt gesehen habe, ging es ihm gut. Er hat gebrüllt.'],
    41: ['Ein Verräter, und du gehst trotzdem hin? Nimm wenigstens das Messer mit.'],
    39: ['Nein. Nein, natürlich nicht. Wie die Dame wünscht.'],
    40: ['Nur möchte ich dir vorher noch etwas sagen. Es geht um Mark.'],
    27: ['Du verwechselst mich. Ich bin Jasper. Ich habe dir mal den Korb getragen.'],
    28: ['Oh. Du hast doch mich gemeint.'],
    31: ['Du? Gegen die da? Was willst du machen, mit ihnen schimpfen?'],
    32: ['Das ist sehr lieb von dir! Aber ich glaube, sie schaffen es. Wirklich.'],
    29: ['Da lang? Aber da sind die Bestien! Du willst doch nicht gegen <strong>Worgs</strong> kämpfen?'],
    22: ['Und der Hund, der ihn gebissen hat? Was ist der dann erst wert?'],
    25: ['Dann hilf nach. Du hast ein Messer, und er kann nicht weglaufen.'],
    26: ['Das Messer war schon in meiner Hand. Ich steckte es weg.'],
    24: ['Jasper wartete darauf, dass ich etwas sagte, eine Hand auf dem Bein.'],
    14: ['Ich fand einen Speer ohne Spitze und ein paar Schwerter, die der Regen vor mir gefunden hatte.'],
    15: ['Roses Messer war besser als alle zusammen. Aber ich wollte etwas Längeres zwischen mir und diesem Lärm.'],
    13: ['Ich suchte noch, als jemand zwischen den Zelten angehumpelt kam. Ich kannte ihn.'],
    16: ['Ich rannte los, auf den Lärm zu. Am Feuer kam mir Jasper entgegengehumpelt.'],
    17: ['Bright! Es stimmt, sie haben dich begnadigt! Ich laufe nicht weg, ich hole nur schnell Salbe.'],
    20: ['Er war Marks bester Freund. Als Orchid starb, war er schon hier oben. Meine Hinrichtung hatte er verpasst.'],
    4: ['Löffel, Stiefel und Holzschwerter lagen da, wo sie jemand beim Alarm hatte fallen lassen.'],
    5: ['Am Eingang standen Strohpuppen mit gemalten, besorgten Gesichtern. Daran übten die Rekruten.'],
    6: ['Auf dieser Seite hatte das Lager eine Felswand, ein paar Brocken und eine Reihe Pfähle, an denen noch die Rinde hing.'],
    7: ['Über dem Feuer hing ein Topf, und der Löffel stand drin. Wer gerührt hatte, war kämpfen gerannt.'],
  },

  pc: {
    // What now?
    0: '<em>[Hierbleiben, bis es vorbei ist.]</em>',

    // A battle
    1: '<em>[Eine Waffe suchen.]</em>',
    2: '<em>[Hinrennen und helfen.]</em>',

    // A remark in her head
    3: 'Sei still, du.',
    4: 'Sei still, du.',
    5: 'Er ist mehr wert als zehn von dir.',
    6: 'Er ist Marks Freund, nicht meiner. Soll er bluten.',
    7: '...',

    // His leg
    8: 'Ich will dich nicht aufhalten. Hol deine Salbe.',

    // Looking around
    9: 'Kenne ich dich? Ach ja. Das Schoßhündchen vom Verräter.',
    10: 'Ich sollte auch kämpfen.',

    // His leg
    11: 'Ich sollte auch kämpfen.',

    // Jasper
    12: 'Aus dem Weg. Du tropfst.',

    // Mark again
    13: 'Genie.',
    14: 'Ja. Das mit dem Hündchen nehme ich zurück.',
    15: 'Vergiss es.',

    // How it stands
    16: '<em>[Nicken.]</em>',
    17: 'Seid ihr denn genug?',

    // Jasper
    18: 'Geht es Mark gut?',
    19: 'Auf den Verräter freue ich mich schon.',

    // How it stands
    20: 'Du hast mir gar nichts zu sagen.',

    // Jasper
    21: 'Was heißt tollkühn?',

    // Mark again
    22: 'Feine Gesellschaft. Die zwei, und ein Verräter.',
    23: 'Schon gut. Behalt es für dich.',

    // Flora and Mark
    24: 'Mit Flora? Warum die?',
    25: 'Die Kuh! Konnte sie nicht warten?',
    26: 'Danke, dass du es mir sagst, Jasper.',
    27: 'Schön für sie.',
    28: "War's das? Dann geh woanders bluten.",

    // Fisher
    29: 'Ja. Und mir ist nicht wohl dabei.',
    30: 'Er ist so geheim, dass ich ihn selbst nicht kenne.',
    31: 'Nein. Ich bin wegen der Suppe hier.',
    32: 'Das geht Euch nichts an.',
    33: '<em>[Ihn nicht beachten.]</em>',

    // Mark again
    34: '<em>[Weitergehen.]</em>',
    35: 'Verzeihung. Es war so ein Tag, und ich ...',
    36: '<em>[Nicken.]</em>',
    37: '<em>[Am Bogen herumnesteln.]</em>',

    // How it stands
    38: 'Ja. Ich bin nur ein einfaches Mädchen.',

    // Fisher
    39: 'Danke, Herr Fisher.',
    40: 'Soll er nur kommen, der Ärger.',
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
    48: 'Ich streite nicht. Wie viele Ritter hat Scarcewall?',

    // Mark
    49: 'Gern geschehen, Sir Mark.',

    // Fisher
    50: 'Vorsicht. Man sieht dich mit einer Mörderin reden.',
    51: 'Du wolltest wichtig sein. Dazu gehört Arbeit.',
    52: 'Ich hab sie gefragt, Mark. Sie hat Nein gesagt.',
    53: 'Dann leb damit. Das ist mehr, als ich durfte.',
    54: '...',
    55: 'Ich kann dir sagen, wie Orchid wirklich starb.',

    // Flora and Mark
    56: 'Eine Tote? Welche?',

    // At the front
    57: 'Was willst du von mir, Mark?',

    // Fisher
    58: '...',

    // How Orchid died
    59: 'Sie war schwanger. Mit einem Demonspawn.',
    60: 'Sie trug einen Dämon. Er hat sie getötet.',
    61: 'Sie hat Dämonen angebetet. Einer hat sie getötet.',
    62: 'Ach, vergiss es.',
    63: 'Nein! Lord Second hat mir einen Prozess versprochen.',
    64: 'Früher hast du mir geglaubt.',
    65: 'Ich schwöre es! Der Dämon redet mit mir, durch dieses Amulett!',

    // Fisher
    66: 'Bitte glaub mir! Der Dämon redet mit mir, hier drin!',

    // Rivera
    67: 'Wie denn? Mit Hustensaft?',

    // Fisher
    68: 'Ich? Ihr habt mich geköpft.',

    // Goats
    69: 'Von ihrer Lehrerin hab ich gehört.',
    70: 'Nein. Von einer Rivera nie.',

    // Rivera
    71: '<em>[Mit den Schultern zucken.]</em>',

    // Goats
    72: 'Ich bin keine Mörderin.',

    // Rivera
    73: 'Und dazu braucht ihr eine halb verhungerte Gefangene?',
    74: 'Dann helfe ich. Meine Eltern wohnen in Feline.',

    // Which knight?
    75: 'Den Plan hasse ich jetzt schon.',
    76: 'Wenn es die Bestien von Feline fernhält, gehe ich.',
    77: 'Bloß sterben? Darin hab ich Übung.',
    78: 'Welcher Ritter? Schlägt unser Lord jetzt jeden dazu?',

    // The barricade
    79: 'Welcher Ritter? Schlägt unser Lord jetzt jeden dazu?',

    // Which knight?
    80: 'Welcher Ritter? Hat ein anderer deinen Titel?',
    81: 'Welcher Ritter? Hat ein anderer deinen Titel?',

    // The barricade
    82: 'Ist es einer von Roses Freunden?',
    83: 'Das Wort „Ritter“ hast du sehr schnell gesagt, Mark.',
    84: 'O nein. Die brechen Leuten doch die Knochen, von Beruf!',
    85: 'Deine Männer beschützen mich hoffentlich vor ihm.',
    86: 'Ist er nett?',

    // Mark
    87: 'Und dem traust du?',
    88: 'Hoffentlich hast du recht.',

    // Which knight?
    89: 'Gut, dann versuche ich, deinen Verbündeten zu überleben.',
    90: 'Na schön. Aber sag das <em>ihm</em>.',
    91: '<em>[Nicken.]</em>',

    // Sir Brash
    92: 'Ich geh einfach dem Gebrüll nach.',
    93: '<em>[Nicken.]</em>',

    // At the front
    94: 'Seit wann?',

    // Mark is afraid for her
    95: 'Ich weiß, Mark.',
    96: 'Dann bist du der Einzige.',
    97: 'Stirb lieber <strong>du</strong>.',

    // How Orchid died
    98: 'Hör auf. Nicht jetzt.',
    99: 'Du hast eine Verlobte, Mark.',
    100: 'Ich komme zurück, Mark. Wie immer.',

    // Mark is afraid for her
    101: 'Dann lass es mich hinter mich bringen.',

    // How Orchid died
    102: 'Ich liebe dich trotzdem.',

    // Mark again
    103: 'Grrr!',
    104: 'Dann sei verflucht.',

    // How Orchid died
    105: '<em>[An der Barrikade. Ein Ritter steht doch vorn.]</em>',
    106: '<em>[Bei den Strohpuppen. Er mag wohl Publikum.]</em>',
    107: '<em>[Beim Kochtopf. Auch Ritter haben Hunger.]</em>',
    108: 'Habt Ihr Sir Brash gesehen?',

    // Looking for a knight
    109: '<em>[Weitergehen.]</em>',

    // How Orchid died
    110: '<em>[An der Barrikade. Ein Ritter steht doch vorn.]</em>',

    // Looking for a knight
    111: '<em>[Bei den Strohpuppen. Er mag wohl Publikum.]</em>',
    112: '<em>[Beim Kochtopf. Auch Ritter haben Hunger.]</em>',

    // Rivera
    113: '<em>[Im Wald, wo kein Vernünftiger hingeht.]</em>',
    114: '<em>[Noch mal mit Mark reden.]</em>',
    115: 'Du bist ein Idiot, Mark.',
    116: 'Wo steckt dieser Sir Brash?',

    // Mark again
    117: 'Ja. Es heißt Flora. Kannst du mir da helfen?',

    // Rivera
    118: 'Nein. Ich genieße nur die frische Luft.',
  },

} satisfies Translation<typeof c2_020>;
