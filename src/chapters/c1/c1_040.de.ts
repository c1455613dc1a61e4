/*
 * Holds the German sentences for the basement scene in which Bright and Ari compete over a recipe.
 * The conversation in c1_040 decides which sentence comes up, by its links and tests, and looks
 * for no logic here. Narration and Ari's speech sit under npc as one-element lists, Bright's
 * replies under pc as plain strings, the same shapes that the text fields have in c1_040. The
 * satisfies clause at the end compares the object with a type built from that conversation during
 * compilation, and leaves the exported value with its own inferred type.
 */
import type { Translation } from '../words';
import type { c1_040 } from './c1_040';

export default {
  npc: {
    // Der Keller
    0: ['Ich zählte auf dem Weg hinunter die Stufen, falls es hinauf einmal schnell gehen musste.'],
    1: ['...'],
    3: ['Weiter ging es nur durch eine Wand aus Licht, und die summte wie etwas Lebendiges.'],
    4: ['Wurzeln, Pulver, Dinge mit zu vielen Füßen, alles in Gläsern, und auf jedem Glas dieselbe kleine Schrift.'],
    7: ['In den Büchern über Alchemie stand sie am Rand: Nein. Nein. Nein. Vielleicht.'],
    5: ['Die Töpfe waren alle geschrubbt. In den größten hätte ich hineingepasst.'],

    // Das Rezept
    6: ['Ari sah sich nicht um. Sie ging geradewegs zu einem Regal und nahm ein Blatt Papier heraus.'],
    8: ['Ich kam bis <em>Fleischvergiftung</em>. Dann drehte Ari das Blatt weg.'],
    9: ['Nein. Ich lese es nur zuerst. Du bist keine Gefahr für mich.'],
    10: ['Ein Rezept. Ein Mittel gegen Fleischvergiftung. Davon muss Orchid ein Dutzend Flaschen am Tag verkaufen.'],
    11: ['Und hier steht: Durch die Wand aus Licht da hinten kommt nur, wer eine volle Flasche davon hat.'],
    15: ['Das wird dir nichts nützen. Geh heim, und komm nie wieder in dieses Haus.'],
    18: ['Denk von mir, was du willst. Du wirst nicht weit kommen.'],
    13: ['Nicht so! Das reißt doch.'],
    14: ['Behalt es. Ich kann es auswendig. Durch das Licht kommst du trotzdem nur mit einer vollen Flasche.'],
    12: ['Versuch es ruhig. Du wirst nicht weit kommen.'],
    17: ['Dann gab sie mir das Blatt trotzdem.'],
    16: ['Wermut, Holzkohle, Sumpfhonig. Mutter hatte schon aus weniger Suppe gekocht.'],

    // Ari braut
    20: ['Ari stand schon an den Regalen. Sie nahm ein Glas nach dem anderen herunter, ohne auf ein Etikett zu sehen.'],
    19: ['Ich hatte noch nicht mal Feuer, da korkte sie ihre Flasche zu. Das Zeug darin war braun und leuchtete.'],
    24: ['Sie war schon fast beim Licht, da drehte sie sich noch einmal zu mir um.'],
    23: ['Doch. Und bitte stell dich mir nicht in den Weg.'],
    21: ['Sie zuckte mit den Schultern, als hätte sie bloß ein Ei gekocht.'],
    22: ['Ich tue dir einen Gefallen. Wenn alles gut geht, erfährst du nie, was es war.'],
    26: ['Sie machte den Mund auf und wieder zu.'],
    27: ['Sie hielt ihre Flasche hoch. Das Licht ließ sie durch und schloss sich hinter ihr.'],
    25: ['...'],

    // Allein mit einem Topf
    30: ['Dann war es still. Ich hatte ein Rezept, einen Topf und keinen, den ich fragen konnte.'],
    28: ['Das Rezept hatte Ari dagelassen. Schwer genug war es auch damit, aber wenigstens war es noch ganz.'],
    29: ['Verkaufen wollte ich das Zeug. Vom Brauen hatte im Brief nichts gestanden.'],
    35: ['Für Ari war das bloß ein Nachmittag. Bei mir zu Hause aßen sie die letzte Gerste.'],
    34: ['„Ich hätte mir nie Hoffnungen machen sollen“, sagte ich zu dem Topf.'],
    33: ['Der erste Sud brannte an. Den zweiten verschüttete ich. Der dritte war wirklich Suppe.'],
    31: ['Ari war längst weiter. Ich sah mich mit vierzig, in derselben Gasse, im selben Kleid.'],
    32: ['Da war Ari mir längst weit voraus. Beim Abendbrot würde Mutter wieder sagen, sie habe keinen Hunger.'],
    36: ['Der vierte Sud war braun und leuchtete, fast wie der von Ari. Ich drückte mit beiden Händen den Korken hinein.'],
    38: ['Das Licht summte. Ich hielt die Flasche vor mich hin und ging darauf zu, und das Summen hörte auf.'],
  },
  pc: {
    0: '<em>[Schnell hin und mitlesen.]</em>',
    1: 'Steht da drin, wie man gewinnt?',
    2: '...',
    3: '<em>[Ihr das Blatt aus der Hand reißen.]</em>',
    4: 'Liest du es mir vor?',
    5: 'Lass mich raten: nur für reiche Mädchen.',
    6: 'Krieg ich es, wenn du fertig bist?',
    7: "Kochen kann ich. So schwer wird's nicht sein.",
    8: 'Danke, aber zu Hause warten sie darauf, dass ich gewinne.',
    9: "Bist du zu allen so? Dann hält's ja keiner mit dir aus.",
    10: '...',

    11: '<em>[Schnell eigene Zutaten suchen.]</em>',
    12: 'Mit der Flasche gehst du hier nicht raus!',
    13: 'Schon? Ich hab erst einen Löffel!',
    14: 'Tust du deinen Freundinnen auch solche Gefallen?',
    15: 'Sag das mal meinen Eltern. Die hungern.',
    16: '...',
  },
} satisfies Translation<typeof c1_040>;
