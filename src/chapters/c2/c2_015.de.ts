/*
 * Provides the German words of conversation c2_015, the walk through the forest to the camp,
 * during which a voice from the amulet talks to the heroine. Lines told or spoken to her sit under
 * npc and her possible replies under pc, each map with its own numbering, so npc 24 and pc 24 are
 * unrelated. The numbers are names and not positions: the opening is written 0, 1, 10, 9, 8, 7,
 * and engines list whole-number keys in ascending order whatever order the source uses. The result
 * is plain data, tied by type alone to the conversation it translates.
 */
import type { Translation } from '../words';
import type { c2_015 } from './c2_015';

/**
 * Several entries lean on wording elsewhere. "Infernalischer Patron" is explained anew in npc 76,
 * 80 and 83, so a new term must go into all three. Npc 49 takes up the verb of 51 (aufschieben),
 * and npc 39 explains the name Bright as "die Helle", so the name itself stays English. "Herzchen"
 * is Rose's word, here as in c2_010, and helps tell her from the voice, which says "Bright".
 * Capital "Ihr" in pc 29 politely addresses Orchid alone, while pc 51 means Rose's people. Npc 149
 * and pc 80 recall the stabbed arm from c2_010.
 */
export default {
  npc: {
    // The Golden Forest
    0: ['Am Vormittag überquerten wir die Königsstraße. Nach Süden ging es da nach Hause.'],
    1: ['Unser Weg führte nach Osten, schmal und so alt, dass die Bäume darüber zusammengewachsen waren.'],
    10: ['In Feline deckte Mutter jetzt wohl den Tisch. Für zwei, falls sie daran dachte.'],
    9: ['Den Rand dieses Waldes kannte ich. Als Kinder suchten wir hier Ruinen, und wenn wir eine fanden, rannten wir.'],
    8: ['Zwischen den Stämmen standen ein paar Häuser. Eine Tür war zugenagelt, von außen.'],
    7: ['Der Goldene Wald fing gerade erst an, sich zu färben. Für einen so großen Wald war er sehr still.'],

    // Somebody speaks
    6: ['Luft! Frische, gewöhnliche Luft, und kein einziges Siegel gegen Dämonen darin!'],
    5: ['Mir wurde schwindlig. Ich fuhr herum, und die Blätter waren grau. Hinter uns lag ein umgestürzter Baum, sonst nichts.'],
    4: ['Rose hatte nur gesehen, wie ich zusammenzuckte. Hier gebe es Eichhörnchen, sagte sie.'],
    3: ['Guten Tag. Du darfst ruhig antworten. Soviel ich weiß, ist das üblich.'],
    2: ['Rose war noch bei den Eichhörnchen und hatte nichts gehört. Die Stimme war in meinem Kopf.'],

    // Her other self
    11: ['Keine Ahnung. Vielleicht bin ich du.'],
    12: ['Du siehst entsetzt aus. Sollte ich beleidigt sein?'],
    13: ['Wählerisch kannst du später sein. Wen hast du denn? Die Frau mit dem Messer? Die Männer mit dem Fallbeil?'],
    17: ['So viel Bosheit in einem so dünnen Mädchen, und du verschwendest sie an Menschen. Denen fehlt das Gehör dafür.'],
    21: ['Moment. Da hat sich etwas geregt, unter meinen Rippen, links. Mitleid kann es nicht sein. Nein. Schon weg.'],

    // The amulet
    22: ['Aus meinem Kragen kam ein Licht. Es war Orchids Amulett. Die Stimme hing mir am Hals.'],
    26: ['Rose war bei der Cousine mit dem Eichhörnchen. Ich hatte kein Wort gesagt, und die Stimme hatte mich trotzdem gehört.'],
    25: ['Endlich schaut sie runter! Nein, ich sitze nicht drin, ich rede nur hindurch. Im Gefängnis kam davon kein Wort an!'],
    24: ['Dafür war es gebaut. Jeder Stein darin sollte solche wie dich und mich voneinander fernhalten.'],
    27: ['Dich und mich, und sonst niemanden. Klingt das nicht hübsch?'],
    28: ['Du hast in zwei Welten einen einzigen Freund, und du trägst ihn um den Hals.'],
    31: ['Und ich habe nur dich. Im Inferno, bei den Dämonen, hat man keine Freunde. Bei euch kämen die Leute mit Mistgabeln.'],
    30: ['Damit könnten sie mir nichts anhaben. Es würde nur wehtun.'],

    // Two worlds
    32: ['Deine, mit den Eichhörnchen. Und gleich daneben das Inferno, da kommen die Dämonen her.'],
    33: ['Achtzehn Jahre wohnt sie daneben und schaut kein einziges Mal über den Zaun. Und mit <em>so was</em> rede ich.'],
    34: ['Da biete ich ihr eine ganze zweite Welt an, und sie mäkelt an der Zahl.'],
    35: ['Mit mir. Das gewöhnt man sich an. Du musst Geduld mit mir haben.'],
    40: ['Eine berechtigte Frage. Ich sollte mich vorstellen.'],

    // Letters
    41: ['Dich muss mir keiner vorstellen. Ich habe über dich gelesen. Du bist die mit den drei Kisten auf einmal.'],
    43: ['In Briefen. Ich bin eigens in deine Welt zurück und habe sie geholt, eine ganze Kiste.'],
    44: ['Orchid hat sie geschrieben, damit ein gewisser Jemand einmal weiß, was Regen ist.'],
    42: ['Und wer du bist, natürlich. Sie hat nichts ausgelassen. Ich weiß sogar, welche Farbe deine Unterwäsche hat. Blau.'],
    50: ['Das war erfunden. Ich wollte dein Gesicht sehen.'],
    51: ['Ich selbst besitze gar keine. Nein. Verzeih. Ich schiebe etwas auf.'],
    49: ['Ich habe es lange genug aufgeschoben.'],
    48: ['Du kennst meinen Namen, Bright. Orchid hat ihn dir gesagt.'],

    // Orchid's table
    47: ['...'],
    46: ['Er wird Raze heißen.'],
    45: ['...'],

    // His name
    53: ['Nicht doch. Ich bin ein Dieb. Ich bin eingestiegen und habe ihre Briefe gestohlen und ihr bestes Amulett.'],
    54: ['Und du hast es geglaubt! Natürlich bin ich ihr Sohn. Raze, zu deinen Diensten.'],

    // What he did
    52: ['Dann weißt du, wer dir das sagt: Es tut mir leid, Bright. Ich habe es jahrelang geübt, und es klingt immer noch falsch.'],
    64: ['Deine paar Monate im Kerker waren im Inferno zwanzig Jahre. Als sie dich köpften, war ich zu klein, um zu helfen.'],
    63: ['Man hat dich für etwas verurteilt, das ich getan habe.'],
    62: ['Einer wie ich reißt seine Mutter auf, wenn er zur Welt kommt. Dann schrie ich, und heraus kam Feuer.'],
    61: ['Du bist stehen geblieben. Atme, Bright. Sie wusste, was ich sie koste, und sie wollte mich trotzdem.'],
    60: ['Ich kam zu früh. Ihr letzter Brief: „Bright ist bei ihren Eltern. Morgen sage ich ihr den Rest.“ Danach nichts mehr.'],
    59: ['Du solltest mich aufziehen. <em>Sei gut zu Bright</em>, schrieb sie. Wie das geht, weiß ich nur aus Briefen.'],
    58: ['Die Schuld war nie für dich bestimmt, du solltest nur bleiben.'],

    // Questions about Orchid
    65: ['Was ich gesagt habe. Ich kam zur Welt, und sie ist daran gestorben.'],
    66: ['Sie hat mir eine Mütze genäht, mit Löchern für die Hörner. Und dann hat sie ihr Leben für mich gegeben.'],
    69: ['Sie hatte ihre Gründe, und einer davon war ich.'],
    70: ['Den Rest lese ich dir eines Tages vor, Brief für Brief. Aber erst muss ich dich etwas fragen.'],

    // Forgiveness
    73: ['Kannst du mir verzeihen? Ich habe dich dein Zuhause gekostet, deinen guten Namen und den Kopf. Nein. Wohl kaum.'],
    77: ['Danke. Was man darauf sagt, stand in keinem der Briefe.'],
    78: ['Naiv war es auch. Pass auf, zu wem du so gut bist. Es gibt Leute, die nützen das aus.'],
    76: ['Dafür werde ich dein Infernalischer Patron. Das heißt, ich passe auf dich auf, und ich merke, dass es mir gefällt.'],

    // The onion sack
    84: ['...'],
    88: ['Er war still. Vielleicht log er. Aber ich hatte Orchids Schürzenband gesehen. Erst zweimal herum, dann nicht einmal.'],
    87: ['Orchid wollte eine, die bleibt. In der einen Nacht, in der sie mich brauchte, rannte ich den ganzen Weg nach Hause.'],
    86: ['... da liegst du, in zwei Teilen, in einem Zwiebelsack, sie hatten nur den, und beim Wegtragen <em>bewegt</em> er sich!'],
    85: ['Stell dir die zwei Kerle vor. Ach, einen Monatslohn hätte ich gegeben, um ihre Gesichter zu sehen!'],
    89: ['Aber du bist hier, also muss es stimmen.'],
    92: ["Alles zu wissen ist mein Beruf, Herzchen. Das mögen nicht alle, aber erzählen tun sie's mir."],

    // Bandits
    93: ['Dein Lord hält uns alle für Banditen, und wenn ich komme, tragen sie ganz leise das Silber hinaus!'],
    94: ['Auf Tabletts, direkt an mir vorbei, und ich halt ihnen noch die Tür auf, die Ärmsten haben ja keine Hand frei!'],
    95: ['Haben wir. Die arbeiten, und wer am besten arbeitet, wohnt am besten. Du müsstest mal sehen, wie ich wohne!'],
    96: ["Ach, Herzchen, ehe ich's vergesse: Ich hab noch einen Befehl für dich."],

    // No letters
    102: ['Keine Briefe. An niemanden, solange der Auftrag dauert.'],
    100: ['So steht es ja auch im Brief von deinem Lord, gleich da, wo ... Ach. Den hast du ja nie gelesen.'],
    103: ['Na, vergiss den Brief. Es ist jedenfalls alles schrecklich geheim.'],
    104: ["Aber natürlich wissen sie's! Das heißt, dein Lord wollte es ihnen sagen. Er ist ein Ehrenmann, das sagt er selbst!"],
    105: ['Aber kein Wort von dir, bis du amtlich frei bist, Herzchen. Das ist die Regel bei euch, nicht bei uns.'],
    106: ['Eigentlich stehst du der Königsfamilie zu. Die sammeln solche. Und dein Lord hat dich im Keller und sagt keinen Ton.'],
    107: ['Darum fällst du besser keinem auf. Besser für ihn, meine ich. Aber für dich auch.'],

    // Uphill
    109: ['...'],
    114: ['Mein Brief war eine Zeile auf gestohlenem Papier: <em>Erschrick nicht.</em> Wüsste Mutter von mir, wäre sie hier, mit Zwiebeln.'],
    113: ['Als ich tot war, hatte ein gehörnter Junge meine Hand gehalten. Er hatte Angst gehabt. Dieser hier hatte keine.'],
    112: ['Dann wurde mir wieder schwindlig, und aus den Blättern lief die Farbe.'],
    111: ['Links, rechts, links, rechts. In den Krieg, auf Beinen wie Stricknadeln!'],
    110: ['Sag, wird aus dir einmal eine Soldatin?'],

    // A soldier?
    117: ['Wie beruhigend. Ich sah dich schon mit einem Stiernacken Leute anbrüllen.'],
    118: ['Der Hals, den du hast, hat genug mitgemacht.'],
    122: ['Aber eins frage ich mich schon den ganzen Weg: Was wollen sie von dir?'],

    // What they want
    124: ['Sagt Rose. Rose hat auch gesagt, es tut ihr leid.'],
    125: ['Du stehst immer wieder auf, und so etwas verschwendet keiner an Wölfe. Wozu brauchen sie dich also wirklich?'],
    130: ['Sie könnten dich opfern, jeden Tag, für immer. Oder sie schneiden dir das Herz heraus, und die Gabe gleich mit.'],
    129: ['...'],
    128: ['Wenn dich etwas bedrückt, Bright, dann komm zu mir. Komm <strong>zuerst</strong> zu mir.'],
    133: ['Was hätte ich davon, dir etwas zu tun? Deine Gabe nützt mir nichts, ein Demonspawn stirbt ja ohnehin nicht.'],
    138: ['Anderen nützt deine Gabe sehr wohl. Du brauchst jemanden auf deiner Seite, und ich hätte da ein Angebot.'],
    137: ['Ein Bündnis. Auf dich aufpassen werde ich so oder so, das schulde ich dir. Mehr müsstest du dir verdienen.'],
    134: ['Aus deiner Zelle bist du ja nun heraus. Beeindrucke mich. Ich sehe dir zu.'],
    139: ['Das merke ich mir. Ich habe ein ausgezeichnetes Gedächtnis, Bright, und den ganzen Tag nichts zu tun.'],

    // The camp
    140: ['Die Farben kamen zurück, und mit ihnen Rauch und Geschrei. Alle Stiefelspuren führten ins Lager, und keine heraus.'],
    145: ['...'],
    144: ['Tja, Herzchen, hier trennen sich unsere Wege.'],
    143: ['Ich sollte dich nur herbringen. Und man hört ja, dass wir hier richtig sind.'],
    149: ['Ich auch, Herzchen. Und bei dem Arm warst du so brav.'],
    146: ['Viel Spaß! Und iss was.'],
    147: ['Oh! Hab ich eine Verehrerin?'],
    148: ['Kann schon sein, wenn du von deinem Auftrag zurückkommst, manche kommen ja zurück.'],
    150: ['Haha! Ach, das wird mir fehlen.'],
    141: ['Wie nett, dass du fragst.'],
    142: ['Ich erwarte nicht viel. Komm heil zurück, und sieh zu, dass dich keiner verkauft.'],

    // An ally
    131: ['Würde ein Gesicht helfen? Ich könnte mit einem genauso böse sein.'],
    132: ['Eines Tages siehst du es. Nicht heute, und nicht aus Höflichkeit.'],
    135: ['<strong>Das</strong> war klug. Sterben kann ich auch nicht, also muss ich dir nichts wegnehmen. Ich will dich als Verbündete.'],
    136: ['Aber eine Verbündete muss etwas können, und bisher hast du dich nur stechen lassen.'],
    126: ['Zu Recht. An deiner Stelle hätte ich auch Angst.'],
    127: ['Das war ein schneller Tod. Es gibt auch langsame, und Leute, die sie alle an dir durchprobieren, einen nach dem anderen.'],
    119: ['Wunderbar! Bald hast du einen Stiernacken und brüllst Leute an!'],
    120: ['Menschen muss man anbrüllen. Sie sind so schwache, erbärmliche kleine ... Ach, Anwesende ausgenommen.'],
    121: ['Wie unhöflich! In der Kaserne werden sie dich anbeten.'],
    123: ['Dann entscheide ich für dich: nein. Soldaten wächst ein Nacken wie einem Ochsen, und dann fangen sie an zu brüllen.'],
    115: ['Scht. Wo du hingehst, sind lauter Feinde. Ich bin nur schlechte Gesellschaft.'],
    116: ['Was, glaubst du, wollen sie von dir?'],
    108: ['Rose schüttelte den Kopf, sehr langsam, und lächelte dabei weiter.'],
    101: ['Dein Lord will, dass alles geheim bleibt, du kennst ihn ja.'],
    97: ['Und wie er uns braucht! Ich hab ein Zimmer über seinem Stall, und vom Silber ist es bis dahin eine halbe Meile!'],
    98: ['Genau!'],
    99: ['Du musst unbedingt kommen! Ich hab Zimmer im Ritterpalast, eine Wanne mit Füßen und einen Mann nur für Handtücher.'],
    90: ['Na, begraben ging ja schlecht. Du hast gestrampelt. Die müssen sich zu Tode erschreckt haben.'],
    91: ['Ich hätte. Meine Leichen sind zum Glück immer liegen geblieben.'],
    81: ['Verstehe. So etwas verzeiht nur ein Dummkopf an einem einzigen Vormittag.'],
    80: ['Dann bin ich einstweilen dein Infernalischer Patron. Das heißt, ich passe auf dich auf. Danken musst du mir nicht.'],
    79: ['Komisch. Genau das wollte ich dich auch fragen.'],
    82: ['Das ist klug von dir. Mal sehen, ob es bis zum ersten Schnee hält.'],
    83: ['Dein Infernalischer Patron werde ich trotzdem. Das heißt, ich passe auf dich auf. Mich hat auch keiner gefragt.'],
    71: ['Ja. Das wusste sie vorher. Ich soll es mir nicht zu Herzen nehmen, schrieb sie. Keinen Brief habe ich öfter gelesen.'],
    72: ['Alles. Nur die Nacht war die falsche.'],
    74: ['Gezwungen hat sie keiner. Sie schrieb, sie sei es leid, immer nur für eine zu decken.'],
    75: ['Ganz und gar nicht! Sie lässt den Jungen ohne Mutter zurück, also schenkt sie ihm ein Mädchen zum Spielen!'],
    67: ['Weil sie so etwas nie getan hätte? Dann hast du sie nicht gekannt, denn sie ist für mich gestorben.'],
    68: ['Hier bin ich, ein wenig gewachsen. Damit ich das konnte, hat sie ihr Leben gegeben.'],
    55: ['Sag den Namen noch mal. Er klingt wie etwas, das einer Stadt nachts zustößt.'],
    56: ['Kein Wort? Auf Geschrei war ich vorbereitet. Auf Stille nicht.'],
    57: ['Hat Orchid dir denn außer meinem Namen nichts von mir erzählt?'],
    36: ['Nicht direkt. Es war eine Mutter beteiligt.'],
    37: ['Aber machen wir es, wie es sich gehört.'],
    38: ['Ja! Sie hat etwas verstanden!'],
    39: ['Die Helle! Daher kommt dein Name. Ich hatte mich schon gewundert.'],
    29: ['Wäre dir da jeder recht? Auch der Nächste, der hier vorbeikommt?'],
    18: ['Ein paar freche Worte, und schon ist der Kopf ab. Was hätten sie wohl getan, wenn du richtig böse wärst?'],
    19: ['Ich hatte vor, dir das Gutsein abzugewöhnen. Aber wenn ich dich so ansehe: Das hast du nicht verdient.'],
    23: ['Schau nicht so gerührt. Das war kein Mitleid.'],
    20: ['Ich wollte dich ja zu etwas richtig Bösem verführen. Aber so, wie du aussiehst, reicht es heute nur für ein „Guten Tag“.'],
    15: ['Dann bin ich in allem dein Gegenteil. Du bist eine Frau. Du bist schüchtern. Du trägst Hosen.'],
    14: ['Das sieht dir ähnlich. Endlich kommt einmal Besuch, und dann musst du es selbst sein.'],
    16: ['Jahrelang keine Seele zum Reden, und <em>so</em> werde ich begrüßt!'],
  },

  pc: {
    // Somebody speaks
    0: 'Wer bist du? <em>Was</em> bist du?',

    // The Golden Forest
    1: 'Raus aus meinem Kopf, du böses Ding!',

    // Somebody speaks
    2: '<em>[Nicht antworten. Egal, was es ist, nicht antworten.]</em>',
    3: 'Ich?!',
    4: 'Mit der Stimme? Du bist eindeutig ein Mann.',
    5: 'Nein. Du bist nicht ich.',

    // The Golden Forest
    6: 'Dann ist es nett von mir, dass ich mit mir rede.',
    7: '...',
    8: 'Dich und mich? Sind wir denn Freunde?',
    9: 'Ich bin bloß froh, dass jemand mit mir redet.',
    10: '...',

    // The amulet
    11: 'Zwei Welten? Welche zwei?',
    12: 'Wer genau bist du?',

    // Her other self
    13: 'Bist du ein Dämon?',

    // The amulet
    14: 'Bist du ein Demonspawn?',

    // Two worlds
    15: 'Vom Inferno hab ich gehört. Von zwei Welten nicht.',
    16: 'Mit wem redest du da?',

    // Letters
    17: 'Wo hast du das gelesen?',
    18: 'Über mich? Ich stehe in keinem Buch.',
    19: '...',
    20: '<em>Das</em> hat sie geschrieben?',

    // Her other self
    21: 'Die war mal weiß. Mutter wäscht alles zusammen.',
    22: 'Woher soll Orchid das wissen?',

    // Orchid's table
    23: 'Du bist Orchids Sohn?',

    // The amulet
    24: 'Raze.',
    25: '...',
    26: 'Doch, hat sie.',

    // An ally
    27: 'Nein. Nur den Namen. Raze.',

    // The amulet
    28: 'Was hast du ihr <em>angetan</em>?',

    // What he did
    29: 'Ach, Orchid. Was habt Ihr bloß getan?',

    // The amulet
    30: 'Du kannst nicht Orchids Sohn sein.',
    31: 'Alle hab ich nach einem Kind gefragt. Nach dir.',

    // Questions about Orchid
    32: 'Aber warum wollte sie das?',

    // Two worlds
    33: 'Hat sie sehr gelitten?',

    // Questions about Orchid
    34: 'Hat sie sich das alles selbst ausgesucht?',
    35: 'Arme, tapfere Orchid. Und dein Vater ist ein Schwein.',
    36: 'Sie war nicht bei Trost, die alte Hexe.',

    // Forgiveness
    37: 'Ich verzeihe dir.',
    38: 'Du wurdest geboren. Das macht keiner mit Absicht.',
    39: 'Noch nicht. Frag mich später noch mal.',
    40: 'Kommt drauf an. Was kannst du für mich tun?',

    // Two worlds
    41: 'Warum sollte ich?',

    // Letters
    42: 'Niemals. Dir nicht, und ihr auch nicht.',

    // The onion sack
    43: 'Ich weiß nichts davon.',

    // Letters
    44: 'Und dann haben sie mich eingesperrt?',

    // Orchid's table
    45: 'Gut so. Hoffentlich haben sie sich in die Hosen gemacht.',
    46: 'Wer hat dir das alles erzählt?',

    // Letters
    47: '<em>[Nicken.]</em>',
    48: '<em>[Wegsehen.]</em>',
    49: "Du warst doch gar nicht dabei. Wer hat's dir erzählt?",

    // Bandits
    50: 'Ein, zwei ehrliche Bauern habt ihr bestimmt.',

    // Letters
    51: 'Ihr <strong>seid</strong> doch Banditen. Aber er braucht euch.',

    // His name
    52: 'Ein gutes Wort hat er nur für sich selbst.',

    // Bandits
    53: 'Kann ich nicht sagen. Ich war nie in Scarcewall.',

    // His name
    54: 'Wissen meine Eltern, dass ich lebe?',

    // No letters
    55: 'Geheim? Vor wem denn?',
    56: 'Na gut. Keine Briefe.',
    57: 'Ich schreib meiner Mutter trotzdem.',

    // What he did
    58: 'Aber warum darf ich es keinem sagen?',
    59: 'Nein. Ich verkaufe Hustensaft.',
    60: 'Ja! Soldaten kriegen jeden Tag zu essen.',
    61: 'Weiß nicht. Kriege ich einen Helm?',
    62: 'Geh weg.',
    63: 'Pass auf, was du sagst.',
    64: 'Sagt der Feigling hinter der Halskette.',

    // An ally
    65: '...',

    // Questions about Orchid
    66: 'Rose sagt, sie brauchen mich, weil ich nicht sterbe.',

    // A soldier?
    67: 'Ich weiß es nicht. Und das macht mir Angst.',
    68: 'Egal was. Ich bin schon geköpft worden. Was soll noch kommen?',

    // What they want
    69: 'Und wer sagt, dass du mir nichts tust?',

    // Questions about Orchid
    70: 'Dir trauen? Einem irren, bösen Ding ohne Gesicht?',

    // What they want
    71: 'Tut mir leid. Ich traue <em>niemandem</em>.',
    72: 'Na ja ... gut. Ich versuche es.',

    // Questions about Orchid
    73: 'Nein. Dann träume ich bloß davon.',

    // An ally
    74: 'Du wärst wenigstens weniger feige.',
    75: 'Ja. Sonst kann ich dir nie vertrauen.',

    // Forgiveness
    76: 'Mir egal, was dich beeindruckt. Geh weg.',

    // What they want
    77: 'Was soll ich denn tun?',

    // Forgiveness
    78: 'Ich bin von den Toten auferstanden. Was denn noch?',

    // What they want
    79: '...',

    // The camp
    80: 'Ich bin froh, dass ich dich kenne. Mein Arm nicht.',
    81: 'Sehe ich dich mal wieder?',
    82: 'Gut. Dann zieh Leine.',
    83: '...',
  },

} satisfies Translation<typeof c2_015>;
