import type { Translation } from '../words';
import type { c1_010 } from './c1_010';

export default {
  npc: {
    // Der Traum
    1: ['...'],
    11: ['Drei Leben lagen in meinen Händen. In guten Händen, sagten alle.'],
    10: ['Albträume hatte ich damals mehrere. Dieser kam jede Nacht.'],
    9: ['Sie weinte zum Greifen nah, aber wenn ich hingriff, weinte sie woanders.'],
    8: ['Wenn ich aufwachte, hörte ich sie noch eine Weile.'],
    7: ['Sie sprach von Dingen, die ich nie gelernt hatte, und am Morgen wusste ich sie.'],
    6: ['Der Traum saß wie ein fremder Mantel, und in den Taschen steckte noch etwas.'],
    5: ['...'],
    4: ['In meine Zelle passen zwei Gedanken. Der eine ist die weinende Frau. Der andere ist ein Brief.'],
    3: ['...'],

    // Zu Hause
    2: ['In jenem Frühling verlor Vater die Arbeit, und für eine neue war er zu alt. Wir aßen Gerste.'],
    13: ['Das Haus gehörte uns noch. Manchmal ging ich herum und sah nach, was uns sonst noch gehörte.'],
    14: ['Ein Bett für meine Eltern, eins für mich. Die Laken waren fast nur noch Flicken. Saubere Flicken.'],
    15: ['Gerste für zwei Tage, und Salz. An Salz waren wir reich.'],
    16: ['Essen war jetzt ein Ereignis. Mutter holte dafür die gute Tasse heraus, die nur einmal geflickt war.'],
    20: ['Sie selbst hatte keinen Hunger. Das sagte sie jeden Abend.'],
    17: ['Vaters Mantel war zu Hause. Vater nicht.'],
    21: ['Er saß bei seinen Freunden, die Gasse runter. Arm waren die auch, aber bei <strong>denen</strong> gab es Abendbrot.'],
    18: ['Unten die Stube, oben unterm Dach die Betten. Es tropfte auf uns alle gleich. Ich mochte das Haus.'],

    // Mutter hat einen Plan
    19: ['Mutter kam lautlos herein, wie immer. Den Lärm machte der Husten.'],
    24: ['Das Essensgeld reicht noch vier Tage. Drei, wenn Besuch kommt.'],
    23: ['Also geh ich putzen. Die Adligen machen auch Dreck, hab ich mir sagen lassen.'],
    22: ['Schrubben, in meinem Alter! Aber du kriegst was zu essen, und damit Schluss.'],

    // Der Brief
    25: ['Bevor sie antworten konnte, klopfte es.'],
    27: ['Wir sagten beide nichts. Da klopfte es.'],
    26: ['Mutter ging hin und kam mit einem Brief zurück. Sie hatte sich extra die Hände abgewischt.'],
    38: ['Den hat ein Junge für dich gebracht. Er wollte einen Kupfer. Ich hab ihm einen guten Tag gewünscht.'],
    37: ['Mir hatte noch nie jemand geschrieben. Wer etwas von mir wollte, rief aus dem Fenster.'],
    36: ['Das Papier war dicker als meine Schuhsohlen.'],
    35: ['Ich fing hinten an, wie Vater bei Rechnungen. Da stand: Orchid.'],
    34: ['...'],
    33: ['Orchid war die Heilhexe von Feline. Fremde reisten tagelang, um in ihrem Laden krank zu sein.'],
    32: ['Der halbe Süden von Shermyr verdankte ihr das Leben. Die andere Hälfte nannte ihre Töchter nach ihr.'],
    31: ['Ein Fläschchen kostete nur ein paar Kupfer. Aber ganz Feline hustete, und sie wohnte jetzt bei den Adligen.'],
    30: ['...'],
    29: ['...'],
    28: ['Liebe Bright, wie ich höre, sucht Ihr Arbeit. Vielleicht sucht die Arbeit auch Euch.'],
    39: ['Orchid weiß von jedem in Feline, was er auf der Brust hat. Ein Glück, dass sie auf uns achtgibt.'],
    40: ['Ich brauche Hilfe im Laden. Am liebsten von jemandem, der bleibt, wenn es schwierig wird.'],
    43: ['Kommt morgen Mittag zu meinem Haus. Es werden noch andere da sein. Lasst Euch nicht entmutigen.'],
    42: ['Orchid selbst hat dich ausgesucht! Die Götter haben uns gesegnet! Ich weine nicht. Das sind die Zwiebeln.'],
    41: ['Wir hatten keine Zwiebeln. Eine Stelle bei Orchid, das hieß Zwiebeln, und Nachbarn, die zuerst grüßten.'],

    // Die Nacht davor
    44: ['Bis zum Abend hatte ich meinen ersten Lohn ausgegeben. Mir fehlte nur noch die Stelle.'],
    45: ['Ich lag wach und fragte mich, wie viele Briefe der Junge wohl ausgetragen hatte.'],
    46: ['Mutter hatte mir ihr Hochzeitskleid blau gefärbt. Es war fast trocken, als ich zu Orchid aufbrach.'],
  },
  pc: {
    0: 'Mit dem Husten? Nein. Ich suche mir was.',
    1: 'Für die paar Kupfer? Und was krieg ich?',
    2: '<em>[Mir fällt kein einziges Wort ein.]</em>',

    3: 'Woher kennt die überhaupt meinen Namen?',
    4: 'Oje.',
    5: 'Arbeit. Muss das sein?',
    6: '...',

    7: '<em>[Ich könnte heilen lernen. Mutter zuerst.]</em>',
    8: '<em>[Wir hätten zu essen. Mehr will ich nicht.]</em>',
    9: "<em>[Das Geld. Ich mach's fürs Geld.]</em>",
    10: '<em>[Ab zu den Adligen! Die Eltern dürfen winken.]</em>',

    11: '<em>[Beten. Vorsichtshalber zu allen drei Göttern.]</em>',
    12: '<em>[Morgen Abend gibt es Zwiebeln.]</em>',
    13: '<em>[Bestimmt hat die halbe Stadt einen gekriegt.]</em>',
    14: '<em>[Den anderen könnte ja was zustoßen.]</em>',
  },
} satisfies Translation<typeof c1_010>;
