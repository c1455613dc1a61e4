/*
 * Supplies the German text for the scene c1_020, in which Bright meets her fiancé Mark on guard in
 * the nobles' quarter, Flora interrupts them, and he talks of becoming a knight. The scene's type
 * is imported to check the object and leaves no trace at run time. Narration, Mark's speech and
 * Flora's share the one npc list without naming a speaker, so a string has to keep its number to
 * stay in the right mouth. Bright's replies stand in pc, with her unspoken ones in em and square
 * brackets.
 */
import type { Translation } from '../words';
import type { c1_020 } from './c1_020';

/**
 * Several lines pick up each other's words and should be changed together. pc 29 tells Mark to
 * duck and npc 32 says a guard doesn't duck; npc 39 speaks of getting the post by looks and pc 41
 * turns that round; the hundred soldiers of npc 49 return in npc 52 and pc 46. The long way home
 * joins npc 2, pc 0 and pc 44. npc 7 and 9 look like duplicates but are separate entries: 7 starts
 * with "Und jetzt" and continues a remark, while 9 can stand first. Numbers in npc and pc are
 * independent, so npc 20 and pc 20 are unrelated keys.
 */
export default {
  npc: {
    // Mark auf Streife
    0: ['...'],
    1: ['Im Adelsviertel fegte man die Straßen und polierte die Wachen. Eine der Wachen war Mark.'],
    3: ['Er kam auch aus dem Armenviertel, aus einem der wenigen Häuser mit Gardinen.'],
    2: ['Wir waren seit über einem Jahr verlobt. Früher hatte er mich immer nach Hause gebracht, auf dem längsten Weg.'],
    4: ['Jetzt hoffte er auf eine Beförderung. Er sah die Straße hinauf und hinunter, bevor er mich anlächelte.'],
    5: ['Bright! Im Adelsviertel! Haben sie dich reingelassen, oder soll ich wegsehen?'],
    6: ['Aber ich komme doch! Zu meiner Mutter jeden Monat. Und zu dir, wenn es auf dem Weg liegt.'],
    7: ['Und jetzt lass dich mal ansehen! Ist das Kleid neu? Du siehst fast adlig aus.'],
    8: ['Hab ich was getan? Na, das erzählst du mir, wenn ich freihabe.'],
    9: ['Lass dich mal ansehen! Ist das Kleid neu? Man könnte dich für adlig halten.'],
    10: ['Hat dich jemand eingeladen? In welches Haus? Wer kommt sonst noch?'],

    // Wohin sie geht
    11: ['Ich! Wenn ich adlig wäre, stündest du ziemlich weit oben auf der Liste.'],
    14: ['Doch, ganz bestimmt! Ich würde dich sogar neben jemand Wichtigen setzen.'],
    12: ['Das ist der Plan, mein Herz. Genau das ist der Plan.'],
    13: ['Und wo willst du nun hin? Falls es kein Geheimnis ist.'],
    15: ['Verheimlichen half nichts. Bekam ich die Stelle, wusste es bis zum Abendbrot ganz Feline. Wenn nicht, schon vorher.'],
    18: ['Nicht, wenn es um die Stelle geht. Sie hat also immer noch niemanden?'],
    16: ['Ach, die Stelle! Davon hab ich gelesen.'],
    17: ['An ihrem Haus hängt ein Zettel. Ich komme zweimal am Tag daran vorbei.'],
    24: ["Ich wollte es dir wirklich sagen. Komisch, dass ich's nicht getan hab."],

    // Flora
    23: ['Da kam Flora angerannt, Schützin bei der Wache, den alten Bogen ihres Vaters auf dem Rücken.'],
    22: ['Mitten auf der Straße fiel sie Mark um den Hals.'],
    21: ['Eigentlich war Flora meine Freundin. Ich selbst hatte sie Mark vorgestellt und war stolz auf beide gewesen.'],
    20: ['Sie ließ ihn erst los, als sie mich über seine Schulter sah.'],
    19: ['Bright. Hallo. Ich hab dich ... gar nicht gesehen.'],
    25: ['Gut. Mir geht es ... gut. Danke.'],
    27: ['...'],
    26: ['Ich muss ... Die anderen warten. Ich muss los.'],
    29: ['...'],
    28: ['Na, weg ist sie! Was die bloß immer hat. Hast du je so ein Trauergesicht gesehen?'],
    30: ['Sie hat sich nichts dabei gedacht. Und werd nicht hysterisch, die Leute gucken schon.'],
    31: ['Ist ja gut, ist ja gut! Sie ist doch sowieso hässlich. So. Besser?'],
    32: ['Ein Wachmann duckt sich nicht, Bright! Wie sieht denn das aus?'],
    34: ['Ich bin bloß ehrlich. Einer muss es ja sein.'],

    // Der Ritter und die Gehilfin
    33: ['Vergiss Flora. Denk an uns zwei! Sir Mark, der erste Ritter von Feline, und du, Gehilfin der großen Orchid!'],
    36: ['Das verstehst du nicht. Gefährlich ist die Streife, Bright! Ein Ritter hat es ruhig.'],
    37: ['Er zeigte mir die Gefahr. Gegenüber goss jemand Rosen.'],
    35: ['Ein Ritter kämpft so gut wie nie. Er lässt kämpfen. Und Kriege gibt es im Süden sowieso nicht.'],
    40: ['Seit Jahren ist hier nichts passiert! Und wer uns angreift, muss erst an einer ganzen Stadt vorbei, an Scarcewall.'],
    38: ['Auf Ritter passt man auf. So läuft das, glaub mir.'],
    41: ['Die meisten bei der Wache haben das nicht gemerkt. <strong>Ich</strong> schon.'],
    42: ['Na gut, ein paar andere auch. Aber hast du die mal zu Pferd gesehen?'],
    43: ['Und wo soll sie dann hin? Tot ist sie ja nicht.'],
    44: ['Denk das bloß nicht in ihrem Haus! Sie ist eine Hexe. Die merkt das.'],
    45: ['Und Gehilfin ist doch auch schon ein Aufstieg. Für dich, meine ich.'],
    47: ['Was wären wir für ein Paar! Die Leute müssten uns ausweichen.'],
    46: ['Was hast du denn heute? Da biete ich dir einen Ritter, und du lachst ihn aus!'],

    // Abschied
    39: ['Na, dann viel Glück bei Orchid. Wenn es nach dem Gesicht geht, hast du die Stelle schon.'],
    48: ['Das war ein Kompliment! Die Frau vom Hauptmann wollte es gleich noch mal hören.'],
    49: ['Ich muss los! Die Worgs haben wieder Schafe gerissen, und Lord Second zählt seine Soldaten. Alle hundert!'],
    51: ['Da lächelte Mark nicht mehr.'],
    52: ['Er winkte mich weiter wie einen Karren und rannte los, um einer von den hundert zu sein.'],
    50: ['...'],
  },
  pc: {
    0: '<em>[Der lange Heimweg fehlt mir.]</em>',
    1: '<em>[Warum habe ich eigentlich Ja gesagt?]</em>',
    2: '<em>[Ich hab Ja gesagt, um von zu Hause wegzukommen.]</em>',

    3: 'Bei uns sieht man dich gar nicht mehr.',
    4: "Mark! Ich hab gehofft, dass du's bist.",
    5: 'Oh. Tag, Mark.',
    6: 'Mark. Du hast mir gerade noch gefehlt.',

    7: 'Nein. Wer würde mich denn einladen?',
    8: 'Nein. Ich führ bloß mein Kleid spazieren.',
    9: 'Nein. Ich will zu Orchid, wegen der Stelle.',

    10: 'Lügner.',
    11: 'Ach, Mark ...',
    12: 'Eines Tages verschicken wir die Einladungen.',
    13: 'Zu Orchid. Sie braucht eine Gehilfin.',
    14: 'Zu Orchid. Brauch ich einen Passierschein?',

    15: 'Hallo, Flora! Wie geht es dir?',
    16: 'Und mich drückt keiner?',
    17: 'Hallo, Hure. Der gehört mir.',
    18: '<em>[Durch sie hindurchsehen.]</em>',

    19: 'An deinem Hals sah sie ganz zufrieden aus.',
    20: 'Sie ist <strong>meine</strong> Freundin. Wieso umarmt sie dich?',
    21: 'Sei nicht so gemein. Sie hat dich doch gern.',
    22: 'Ha! Die könnte man für Beerdigungen mieten.',
    23: '...',

    24: 'Ich hab Augen, Mark. Halt mich nicht für blöd.',
    25: 'Hysterisch? Soll ich mal richtig laut werden?',
    26: 'Wenn du meinst.',
    27: "Ja. Jetzt, wo du's sagst.",
    28: 'Sie ist nicht hässlich.',
    29: 'Wenn dich wieder eine anspringt, duck dich.',

    30: 'Da hätt ich Angst. Ritter verlieren leicht den Kopf.',
    31: 'Wieso Gehilfin? Ich will ihren Platz.',
    32: 'Oh ja! Und Teller, die zusammenpassen!',
    33: "Ich stell's mir vor. Du fällst vom Pferd.",

    34: 'Ich weiß nicht. Und dir passiert da nichts?',
    35: '<strong>Im Moment</strong> gibt es keine.',
    36: 'Und bluten tun die anderen?',
    37: 'Du wirst berühmt und bleibst heil? Schlau!',

    38: 'Noch nicht.',
    39: 'Ich träume ja nur.',

    40: 'Danke, Mark. Das kann ich brauchen.',
    41: 'Und wenn es nicht nach dem Gesicht geht?',
    42: '...',

    43: 'Viel Glück. Stell dich hin, wo er dich sieht.',
    44: 'Bringst du mich nachher heim? Den langen Weg?',
    45: 'Lauf, sonst kriecht ihm ein anderer in den Arsch.',
    46: 'Hundert Soldaten? Wir haben mehr Katzen.',
  },
} satisfies Translation<typeof c1_020>;
