import type { Translation } from '../words';
import type { c1_040 } from './c1_040';

export default {
  npc: {
    // Der Keller
    0: ['Ari ging voran. Ich zählte hinter ihr die Stufen, falls ich es auf dem Rückweg eilig hatte.'],
    1: ['...'],
    3: ['Weiter ging es nur an einer Stelle, und die war voller Licht. Das Licht summte. Ich kannte das Lied nicht.'],
    4: ['Wurzeln, Pulver, Dinge mit zu vielen Füßen. Auf jedem Glas stand, was es war. Auf keinem, wozu.'],
    7: ['Dazwischen Bücher über Alchemie. Eins stützte ein Regal. Die Stelle hätte ich ausfüllen können.'],
    5: ['Töpfe, geschrubbt und leer. Einen Moment lang fühlte ich mich wie zu Hause.'],

    // Das Rezept
    6: ['Ari sah sich nicht um. Sie ging geradewegs zu einem Regal und nahm ein Blatt Papier heraus.'],
    8: ['Es war Orchids Handschrift. Mehr sah ich nicht. Ari hielt das Blatt so, dass nur Ari es lesen konnte.'],
    9: ['Ich habe keinen Grund, es zu verstecken. Du bist keine Gefahr für mich.'],
    10: ['Es ist das Rezept für ein Gegengift. Orchid verkauft davon ein Dutzend Flaschen am Tag.'],
    11: ['Wer eine Flasche davon bei sich trägt, den lässt das Licht dort durch. Wer keine hat, bleibt hier.'],
    15: ['Die Mühe kannst du dir sparen. Du solltest dich von diesem Haus fernhalten.'],
    18: ['Du wirst nicht weit kommen.'],
    13: ['Ich lese das gerade!'],
    14: ['Es macht nichts. Ich kann es auswendig.'],
    12: ['Versuche es nur. Du wirst nicht weit kommen.'],
    17: ['Dann gab sie mir das Blatt. Sie schien es nicht zu brauchen.'],
    16: ['Wermut, Holzkohle, Sumpfhonig. Und ein Daumenabdruck in Blau. Der war von mir.'],

    // Ari braut
    20: ['Ari stand schon an den Regalen. Sie nahm Gläser herunter, ohne zu lesen, was drin war.'],
    19: ['Ich hatte gerade einen Löffel gefunden, da korkte sie ihre Flasche zu. Das Zeug darin war braun und leuchtete.'],
    24: ['Sie war schon fast beim Licht, da drehte sie sich noch einmal zu mir um.'],
    23: ['Nein, das tut sie nicht. Bitte zwinge mich nicht, gegen dich zu kämpfen.'],
    21: ['Sie zuckte mit den Schultern. Ich kannte Hühner, die machten um ein Ei mehr Wirbel.'],
    22: ['Ich tue dir einen Gefallen. Wenn alles gut geht, wirst du es nie erfahren.'],
    26: ['Sie ging zu dem Licht und zeigte ihm ihre Flasche.'],
    27: ['Für sie war das Licht eine Tür. Danach war es wieder eine Wand.'],
    25: ['...'],

    // Allein mit einem Topf
    30: ['Blieben noch ich und ein Topf. In einem Topf konnte ich nur Suppe. Ohne Zwiebeln.'],
    28: ['Das Rezept hatte Ari dagelassen. Es war auch so schon schwer genug.'],
    29: ['Orchid suchte jemanden, der Tränke verkaufte. Wieso musste ich einen brauen? Und wieso konnte die das?'],
    35: ['Für sie war das ein Nachmittag. Bei uns zu Hause war es die letzte Gerste.'],
    34: ['<em>Hätte ich mir bloß keine Hoffnungen gemacht.</em> Ich rührte trotzdem weiter.'],
    33: ['Der erste Sud brannte an. Den zweiten verschüttete ich. Der dritte wurde braun, und viel später leuchtete er.'],
    31: ['Da war sie mir längst weit voraus. Ich sah mich mit vierzig, in derselben Gasse, im selben Kleid.'],
    32: ['Da war sie mir längst weit voraus. Beim Abendbrot würde Mutter wieder sagen, sie habe keinen Hunger.'],
    36: ['Endlich sah mein Trank ungefähr aus wie Aris. Ich drückte den Korken drauf, bevor er es sich anders überlegte.'],
    38: ['Dann hielt ich die Flasche vor mich hin und ging auf das Licht zu. Das Summen hörte auf.'],
  },
  pc: {
    0: '<em>[Schnell hin und mitlesen.]</em>',
    1: 'Was ist das?',
    2: '...',
    3: '<em>[Ihr das Blatt aus der Hand reißen.]</em>',
    4: 'Was steht denn da?',
    5: 'Lass mich raten: nur für reiche Mädchen.',
    6: 'Darf ich mal sehen?',
    7: 'Na gut. Ein Trank also.',
    8: 'Danke, aber ich versuche mein Glück.',
    9: 'Steck dir das unter die Kapuze, du reiche Sau.',
    10: '...',

    11: '<em>[Schnell eigene Zutaten suchen.]</em>',
    12: 'Die Flasche bleibt hier!',
    13: 'Du bist schon fertig?',
    14: 'Verreck doch, du eingebildete Ratte.',
    15: 'Sag das meinen Eltern. Die hungern.',
    16: '...',
  },
} satisfies Translation<typeof c1_040>;
