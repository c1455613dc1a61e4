import type { Translation } from '../words';
import type { c3_020 } from './c3_020';

export default {
  npc: {
    // Waking up
    0: ['...'],
    1: ['...'],
    5: ['Kind. Wach auf, Kind.'],
    4: ['Fisher schälte mit besorgtem Gesicht einen Apfel. Die Schale hing in einem Stück bis ins Gras. Die anderen schliefen.'],
    3: ['Ich sah die Zeichen noch. Sie vergingen wie Hauch auf einer Scheibe. Ich musste sie aufschreiben.'],
    2: ["Wie geht's dir, Kind?"],
    6: ['Tu das, Kind. Ich warte.'],

    // In the notebook
    7: ['Ich malte die Zeichen in mein Buch, so viele ich noch hatte.'],
    14: ['...'],
    13: ['...'],
    12: ['...'],

    // Raze
    11: ['Guten Morgen, Kleines. Haben wir etwas ins Tagebuch gemalt?'],
    16: ['Das waren Portalzeichen. Damit öffnet man Türen zwischen den Welten. Und du machst mir das Buch vor der Nase zu!'],
    17: ['Ich habe nur den Rand gesehen. Würdest du mir verraten, welche es waren?'],

    // What the signs looked like
    18: ['Ich habe nichts dergleichen getan.'],
    19: ['Du träumst also von mir?'],
    20: ['Dann sind deine Träume kaputt. Du solltest sie nachsehen lassen.'],
    21: ['Und jetzt, liebste Bright, wie sahen diese Zeichen aus?'],
    26: ['Es gibt ein Tier, das ist wie du. Man beugt sich hinunter, und es besteht aus Stacheln.'],
    27: ['Trotzdem vielen Dank. Mach es nur auf.'],
    25: ['Ich sah mich um. Fisher war mit seinem Apfel beschäftigt. Ich schlug das Buch wieder auf.'],
    24: ['...'],
    32: ['Er sagte nichts, und er sagte es lange. Das war noch nie vorgekommen.'],
    31: ['Es ergibt keinen Sinn. Als fehlte die Hälfte.'],
    30: ['Vielleicht hast du so etwas im Haus meiner Mutter gesehen. Aber in dieser Reihenfolge bringt es dich um.'],
    29: ['Stell ein Portal so ein, und es geht über einem Feuersee auf.'],
    28: ['Wenn du ein Portal findest, fass es nicht an. Unter keinen Umständen. Im Inferno wartet auf dich nur Ärger.'],
    38: ['Es war ein Traum, Bright, keine Landkarte. Bevor du an ein Portal auch nur denkst, fragst du mich.'],
    39: ['Du gehörst zu mir. Ich brauche dich lebend.'],
    40: ['Gern geschehen. Na, siehst du? Das hat nicht wehgetan.'],

    // Was he ever tortured?
    42: ['...'],
    43: ['Ja. Woher weißt du das?'],
    44: ['Ketten. Immer sind es Ketten. Träume haben so wenig Fantasie.'],

    // What it is to be one of them
    45: ['Uns Demonspawn lässt keiner in Frieden.'],
    69: ['<strong>Menschen</strong> quälen uns. <strong>Dämonen</strong> auch. Und Dinge, für die ihr gar kein Wort habt.'],
    68: ['Und Narren beneiden uns, weil wir nicht sterben. Möchtest du leiden, ohne dass es je aufhört?'],
    67: ['Sterben kannst du auch nicht. Aber du heilst nur, solange dein Verstand hält. Und der ist bloß menschlich.'],
    66: ['Und für diese Gabe wird man dich jagen. Vielleicht fragst du eines Tages, ob man sie zurückgeben kann.'],
    74: ['Mir ist eine Menge passiert.'],
    72: ['Eine Kindheit bei uns, das sind Schmerzen, Wahnsinn und Regeln, die keiner erklärt. Man ist froh, wenn sie um ist.'],
    77: ['Lernen soll ja Freude machen. Macht es auch, sobald einen keiner mehr anzündet.'],
    76: ['Nur ist man erst einmal klein, die Mutter ist tot, der Vater ist ein Tier, und zwei Welten wollen gelernt sein.'],
    78: ['Sie hat zu viel gehofft. Keiner zieht mal eben einen Demonspawn groß. Aber versucht hat sie es.'],
    79: ['Kaum ist einer von uns auf der Welt, kommt jemand gerannt, und der hat ein Messer dabei.'],
    82: ['Du bist eine Stunde alt, kannst nicht zaubern und musst wählen: unter die Menschen oder ins Inferno.'],
    83: ['Jeder Jäger aus deiner Welt, der den Weg findet. Und die Dämonen.'],
    84: ['Im Inferno bleibt keiner für immer versteckt. Manche findet man nur später.'],
    88: ['Einen Vorteil hat es. Es wohnt kaum jemand da. Es gibt Kerker und Höhlen, die jemand vergessen hat.'],
    87: ['Und wir Demonspawn spüren einander dort nicht. Wer einen von uns sucht, den hört man kommen.'],
    90: ['Sobald ich denken konnte, sprang ich los, ins Inferno. Ich kam auch an. Nur am falschen Ort.'],
    91: ['...'],
    92: ['Davon rede ich nicht. Ich sage dir lieber, wie man es richtig macht.'],
    93: ['Ins Inferno springt man nie ganz. Ein Fuß bleibt draußen, und man horcht.'],
    98: ['Regt sich etwas, springst du zurück. Atmet etwas, springst du zurück.'],
    97: ['Ruhig muss man auch sein, und das war ich nicht. Ich lief jemandem in die Arme, der lachte. Ich höre ihn heute noch.'],
    96: ['Dann fand ich einen Ort, der leer war, und blieb dort, bis ich nicht mehr zitterte.'],
    95: ['Und dann ging ich heim, in das Haus meiner Mutter, ganz leise, damit in der Stadt niemand sterben musste.'],
    94: ['Ich nahm alles mit, was sie mir hinterlassen hatte, und noch manches, was mir gefiel.'],
    99: ['Wer hätte es mir denn sonst beibringen sollen?'],
    100: ['Nein. Gar keiner.'],

    // Fisher again
    101: ['...'],
    114: ['...'],
    113: ['Fisher stand immer noch da. Er musste die ganze Zeit zugesehen haben, wie ich im Gras saß und nichts sagte.'],
    112: ['Für verrückt hielt er mich nicht. Den Blick kannte ich inzwischen. Das hier war ein anderer.'],
    111: ['Du hast wieder Farbe, Kind. Das freut mich.'],
    109: ['Hätte das gnädige Fräulein jetzt ein Ohr für einen alten Mann?'],
    110: ['Komm ein paar Schritte mit. Hier können wir nicht reden. Der Ritter schläft mit einem offenen Auge.'],
    102: ['Für mich war es eine ganze Jugend. Wenn das ein Lob war, Bright: <em>Raze, du bist klug</em> hätte auch gereicht.'],
    103: ['Besser noch, ich habe <strong>dich</strong> gefunden.'],
    105: ['<strong>Ich</strong> müsste <strong>dich</strong> um Verzeihung bitten. Verurteilt haben sie dich für das, was ich getan habe.'],
    106: ['Und wärst du da gewesen, hätte ich dich vielleicht auch umgebracht.'],
    104: ['So ist es vielleicht am besten. Jetzt hast du mich.'],
    108: ['Verzeih. Ich verlange zu viel von so einem kleinen Kopf.'],

    // Running away
    89: ['Man macht es einmal falsch. Danach merkt man es sich.'],
    85: ['Spaß. Bei einem, der nicht sterben kann, hat man es nicht eilig.'],
    86: ['Das dachte ich mir.'],
    80: ['Ich kann nur von <strong>mir</strong> ausgehen. Ein anderes Kind kannte ich nicht.'],
    81: ['Und wie man uns behandelt, weiß ich. Hier wie dort.'],
    107: ['Und ich hatte gerade erst angefangen, ehrlich zu sein.'],
    75: ['Fürs Erste.'],

    // Growing up
    70: ['Eben. Und höflich fragen wird dich auch keiner.'],
    71: ['Meine Mutter hat es gut gemeint. Sie hat immer alles gut gemeint.'],
    73: ['Du solltest haben, was ich habe. Den Schmerz bekommt man dazu.'],
    46: ['Habe ich?'],
    47: ['Ah. In deinen Träumen. Da bin ich offenbar sehr gesprächig.'],
    56: ['So ein Buch kenne ich.'],
    57: ['Es gehörte meiner Mutter. Hast du alles gelesen?'],
    58: ['Schade.'],
    59: ['Da hat sich jemand hingesetzt und aufgeschrieben, wie man meinesgleichen foltert, Schritt für Schritt.'],
    62: ['So etwas Nettes hat noch nie jemand zu mir gesagt. Die meisten schreien allerdings bloß.'],
    63: ['Ich bin im Inferno. Sicher ist man nirgends. Man darf sich bloß die Gefahr aussuchen.'],
    64: ['Die Welt hat auch so genug Ideen, was man mit mir machen könnte.'],
    65: ['Das kannst du. Es ist mir aufgefallen.'],
    60: ['Ich habe es verbrannt.'],
    61: ['Gut.'],
    50: ['<strong>Aaaah!</strong>'],
    51: ['Hör auf! Kein Wort mehr!'],
    49: ['Sprich mir nie wieder von anderen Demonspawn. Nie.'],
    53: ['Ich verabscheue sie. Wir alle verabscheuen einander. Das haben wir gemeinsam.'],
    54: ['Ob er frei herumläuft oder hinter einer Wand sitzt, ich will seinen Namen nicht hören. Und auch keinen anderen.'],
    52: ['Ich weiß, wo du von diesem Geschöpf gelesen hast. In dem Buch meiner Mutter.'],
    55: ['Hast du alles gelesen?'],
    48: ['Das war nicht schwer zu erraten. Es passiert uns allen.'],
    41: ['Und wie dankbar sie ist.'],

    // Keep away from portals
    34: ['Gehängte? Fangarme? Wo das auf einem Portal steht, lässt du die Finger davon.'],
    35: ['Da hat einer die echten Zeichen ausgekratzt und diese hingesetzt. Wer dort hindurchgeht, kommt nirgends an.'],
    33: ['Mit Portalen spielt man nicht.'],
    37: ['Und Zeichen aus einem Traum traut man schon gar nicht. Hinter den meisten Türen brennt es.'],
    36: ['Was du vor mir geheim hältst, kann dir nur schaden. Ich kenne dich. Am Ende machst du etwas Dummes.'],
    22: ['Meine Stimme ist echt! Kaputt sind deine Träume!'],
    23: ['Wenn du brav bist, darfst du mich eines Tages vielleicht sehen.'],
    15: ['Natürlich. Blümchen, nehme ich an.'],
    8: ['Wie das gnädige Fräulein wünscht. Ich bin gar nicht da.'],
    9: ['Das ist schön. Dann hätte ich gern ein Wort mit dir geredet.'],
    10: ['Na, na. Es war ein Traum, und der ist aus. Ich hätte gern ein Wort mit dir geredet, wenn du so weit bist.'],
  },

  pc: {
    // Waking up
    0: 'Verzeiht, Herr Fisher. Ich muss etwas aufschreiben.',
    1: 'Lasst mich. Ich hab zu tun.',
    2: 'Gut. Besser als in der Zelle.',
    3: 'Schlecht. Ich hab Angst.',
    4: 'Moment bitte. Ich muss was aufschreiben.',
    5: 'Worüber? <em>[Es war bloß ein Traum. Weg damit.]</em>',

    // Keep away from portals
    6: 'Gut. Worüber? <em>[Es war bloß ein Traum.]</em>',

    // Waking up
    7: 'Ja. Vielleicht kann ich es brauchen.',

    // Raze
    8: 'Still. Nicht jetzt.',
    9: 'Ich zeichne eben gern.',
    10: 'Halt den Mund.',

    // In the notebook
    11: 'Du hast sie mir doch selbst gezeigt.',
    12: 'Soll ich dir das verdammte Buch hinhalten? Wohin denn?',
    13: '<em>[Ihm die Zeichen beschreiben.]</em>',
    14: 'Ein Traum. Gehängte, Fangarme. Mehr war da nicht.',

    // Raze
    15: "Ich <strong>würde</strong> schon. Ich tu's bloß nicht.",

    // What the signs looked like
    16: 'Du warst ein kleiner Junge. Du hattest Angst.',

    // Raze
    17: 'Du warst ein Kind. Verstellst du deine Stimme?',

    // What the signs looked like
    18: 'Woher soll ich das wissen? Ich hab dich nie gesehen.',
    19: 'Nein. Die gehören mir.',
    20: 'Kann sein, dass ich die Hälfte vergessen hab.',
    21: 'Bist du sicher? Es war so echt.',
    22: 'Im Traum hast du gesagt, deine Mutter ist dafür gestorben!',
    23: 'Danke, dass du auf mich aufpasst.',
    24: 'Ja, ja.',
    25: 'Raze ... hat dich mal jemand gefoltert?',
    26: '<em>[Lieber nicht fragen.]</em>',
    27: 'Ich träume immer wieder, dass du angekettet bist.',
    28: 'Das hast du mir selbst gesagt.',
    29: 'Ich hab gelesen, wie Hexen einen Demonspawn folterten.',
    30: 'In einem Buch war ein Junge, Dorius. Den vergesse ich nie.',
    31: "Ich hab's geraten.",
    32: 'Warum nicht?',

    // Growing up
    33: 'Ist gut. Mach ich nicht.',
    34: 'Uff.',
    35: 'Ja. Jede Seite.',
    36: 'Nein, leider nicht. Hast du es jetzt?',
    37: 'Nein. Es hat mir Angst gemacht.',
    38: 'Ich lasse nicht zu, dass dir jemand so was antut.',

    // What the signs looked like
    39: 'Aber wo du bist, bist du vor uns sicher?',

    // Growing up
    40: 'Verbrannt? Was da alles drinstand!',
    41: 'Quälen kann ich dich auch ohne Buch, du Ekel.',
    42: 'Verstehe.',

    // Was he ever tortured?
    43: 'Ist dir was passiert, als du ganz klein warst?',

    // What it is to be one of them
    44: 'Bist du jetzt frei? Hat es aufgehört?',

    // Was he ever tortured?
    45: 'Ich gäb sie nicht zurück. Dann wäre ich tot.',

    // What it is to be one of them
    46: 'Ich hab nicht darum gebeten.',
    47: 'Dafür wollte Orchid mich haben. Und es ging schief.',
    48: 'Woher weißt du, wie es bei den anderen ist?',
    49: 'Ich hab genug von dir gehört.',
    50: 'Wer jagt dich denn im Inferno?',
    51: 'Menschen sperren euch ein. Aber was haben Dämonen davon?',
    52: 'Ich wäre einfach gerannt.',
    53: 'Und in der Nacht, als Orchid starb? Wie kamst du da raus?',
    54: 'Und wie lernt man, dorthin zu kommen?',
    55: 'Wo bist du gelandet?',
    56: 'Haben sie dich erwischt?',
    57: '<em>[Warten.]</em>',
    58: 'Und dann hast du dir selbst das Lesen beigebracht.',
    59: 'Schön, dass du einen Weg gefunden hast.',
    60: 'Es tut mir leid, dass ich nicht da war.',
    61: 'Für heute hab ich genug von deiner Stimme.',
    62: 'Weiß ich nicht. War denn gar keiner da?',
    63: 'Alles gelernt, mich gefunden. Und ich saß im Gefängnis?',
  },

} satisfies Translation<typeof c3_020>;
