import type { Translation } from '../words';
import type { c3_030 } from './c3_030';

export default {
  npc: {
    // Noises
    0: ['Je weiter wir gingen, desto lauter wurde es. Es summte und sang und fiel ins Wasser.'],
    1: ['Irgendetwas quakte.'],
    4: ['Wenn ich mich nicht irre, fängt da der Sumpf an.'],
    5: ["Ich war schon Dutzende Male hier durch. Hier gibt's nichts zu fürchten außer Fröschen."],
    3: ['Und vor Fröschen hat sie Angst. Armes Kätzchen.'],

    // The worgs
    2: ['Vor uns flog das Gebüsch auseinander, und ein Worg stand auf dem Pfad.'],
    12: ['Warte.'],
    11: ['Ein Worg! Tötet ihn! Bevor er uns frisst!'],
    10: ['Noch zwei kamen aus dem Unterholz.'],
    9: ['Tunes schoss, und alle drei kamen auf uns zu.'],
    8: ['...'],
    7: ['Jasper rannte ihnen hinter seinem Schild entgegen. Tunes schoss und wich zurück. Hinter mir hörte ich Fishers Bogen.'],
    6: ['Als Letzter kam Brash. Er schwang sein Schwert ein Mal, und einer von ihnen lief auf drei Beinen.'],
    13: ['Ich traf einen. Der Pfeil steckte in seiner Seite. Er kam trotzdem näher.'],
    14: ['Dann kamen noch mehr aus dem Wald hinter uns. Es gab nichts mehr, wohin man laufen konnte.'],

    // Run
    17: ['Scheiße! Lauft! Alle!'],
    39: ['Einen schlug er beiseite. Die Lücke reichte gerade, dass die Soldaten vorbeikamen.'],
    38: ['Brash rannte voraus, die Jungen hinterher. Lauf, schrie Fisher mir zu. Lauf!'],
    37: ['Ich lief.'],
    36: ['Ich konnte sie atmen hören.'],
    35: ['Krallen fuhren mir über den Rücken. Sie fanden den Flicken.'],
    34: ['Schneller.'],
    33: ['Zwei Schemen blieben hinter mir zurück: Tunes, Jasper. Fisher musste noch weiter hinten sein.'],
    32: ['Ich war neben Brash. Vor uns lag eine Brücke.'],
    31: ['Ich drehte den Kopf, um ihn nach dem Weg zu fragen. Er war hinter mir. Sie waren alle hinter mir.'],
    30: ['...'],
    29: ['...'],
    28: ['Ich sah zurück. Die Männer rannten über die Brücke, Brash voran, und hinter ihnen kamen die Worgs.'],
    27: ['Tunes war der Letzte. Er hatte noch einen Fuß darauf, als Brash die Seile kappte. Die Worgs fielen in den Schlamm.'],
    26: ['Dann fing es an wehzutun. Es tat überall weh, und ich war auf allen vieren.'],
    25: ['Der Boden drehte sich. Ihre Stimmen kamen von weit her.'],
    24: ['Danke, Sir! Das war keinen Moment zu früh.'],
    23: ['Tunes stand noch darauf. Fast könnte er meinen, es galt ihm.'],
    22: ['Brash beachtete keinen von beiden.'],
    21: ['Ihr könnt ja rennen, Fisher! Für Euer Alter. Nichts für ungut.'],
    20: ['Das Mädchen. Hat jemand das Mädchen gesehen?'],
    19: ['...'],
    16: ['Der Ritter hatte sie auch gesehen.'],
    15: ['Die Männer trafen sie, immer wieder. Sie bluteten, und sie kamen trotzdem näher.'],
  },

  pc: {
    // Noises
    0: 'Was ist das für ein Lärm?',
    1: '<em>[Nichts sagen.]</em>',
    2: '<em>[Schießen.]</em>',
    3: '<em>[Zurückbleiben.]</em>',

    // The worgs
    4: '<em>[In den Wald rennen. Weg von allen.]</em>',

    // Noises
    5: 'Da sind noch mehr! Hinter uns!',

    // The worgs
    6: '<em>[Nichts sagen. Nur weg von allen.]</em>',
  },

} satisfies Translation<typeof c3_030>;
