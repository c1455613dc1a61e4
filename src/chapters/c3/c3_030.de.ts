/*
 * Supplies the German wording of the worg scene and nothing else: speakers, pictures, sounds,
 * links and actions stay in the script, c3_030.ts. A text finds its place by its number, under npc
 * for what is told or spoken and under pc for the player's answers. Both imports are type-only and
 * vanish when compiled, so loading this module does not load the script. The script's type is
 * needed just for the satisfies check at the end, which compares the two while compiling.
 */
import type { Translation } from '../words';
import type { c3_030 } from './c3_030';

/**
 * The texts stand in the order of reading, not of counting: 0, 1, 4, 5, 3, 2, 12 is the way
 * through the script's links if the player asks about the frogs. JavaScript lists whole-number
 * keys in ascending order whatever the source says, so this order helps readers and nothing else.
 * Texts 11 and 23 are spoken by Tunes, who calls himself Tunes and er; turned into ich, they would
 * lose his voice. Text 2 can follow text 1 directly, so its Quaken must keep answering quakte.
 */
export default {
  npc: {
    // Noises
    0: ['Je näher wir dem Sumpf kamen, desto lauter wurde er. Es summte und sang, und ständig plumpste etwas ins Wasser.'],
    1: ['Irgendetwas quakte.'],
    4: ['Das wird der Sumpf sein, der fängt hier ungefähr an, glaube ich, oder ein Stück weiter.'],
    5: ['Da bin ich schon zigmal durch. Fürchten muss man sich bloß vor den Fröschen.'],
    3: ['Schaut, jetzt wird sie blass. Armes Kätzchen.'],

    // The worgs
    2: ['Dann hörte das Quaken auf. Auf dem Pfad stand ein Worg.'],
    12: ['Nicht schießen.'],
    11: ['Ein Worg! Macht ihn tot! Bevor er Tunes frisst!'],
    10: ['Noch zwei kamen aus dem Unterholz.'],
    9: ['Tunes schoss, und alle drei kamen auf uns zu.'],
    8: ['...'],
    7: ['Jasper rannte ihnen hinter seinem Schild entgegen. Tunes schoss und wich zurück. Hinter mir hörte ich Fishers Bogen.'],
    6: ['Als Letzter kam Brash. Er schwang sein Schwert ein Mal, und der nächste Worg hatte nur noch drei Beine.'],
    13: ['Ich traf einen. Der Pfeil steckte ihm in der Seite, und er kam trotzdem näher.'],
    14: ['Es half nichts. Hinter uns kamen noch mehr aus dem Wald. Wohin ich auch sah, da stand schon einer.'],

    // Run
    17: ['Scheiße! Lauft! Alle!'],
    39: ['Einen Worg schlug er beiseite. Das gab eine Lücke, etwa so breit wie ein Mann.'],
    38: ['Als Erster war Brash hindurch, dann Jasper und Tunes. „Lauf!“, schrie Fisher mir zu. „Lauf!“'],
    37: ['Ich lief.'],
    36: ['Ich hörte die Worgs atmen.'],
    35: ['Krallen fuhren mir über den Rücken, und der alte Flicken hielt.'],
    34: ['Schneller.'],
    33: ['Zwei Schemen blieben hinter mir zurück: Tunes, Jasper. Fisher musste noch weiter hinten sein.'],
    32: ['Ich war neben Brash. Vor uns lag eine Brücke.'],
    31: ['Ich drehte den Kopf, um ihn nach dem Weg zu fragen. Er war hinter mir. Sie waren alle hinter mir.'],
    30: ['...'],
    29: ['...'],
    28: ['Weit hinter der Brücke sah ich mich um. Erst jetzt kamen die Männer, Brash voran.'],
    27: ['Tunes hatte noch einen Fuß darauf, als Brash die Brücke kappte. Die Worgs fielen, und mit ihnen der Weg nach Hause.'],
    26: ['Dann fing es an wehzutun. Es tat überall weh, und ich war auf allen vieren.'],
    25: ['Der Boden drehte sich. Ihre Stimmen kamen von weit her.'],
    24: ['Danke, Sir, das war knapp, also, für die meisten von uns.'],
    23: ['Tunes stand noch auf der Brücke. Er könnte fast meinen, das hat ihm gegolten.'],
    22: ['Brash beachtete keinen von beiden.'],
    21: ['Du kannst ja rennen, Fisher, für dein Alter, ich meine, für jedes Alter, nichts für ungut.'],
    20: ['Das Mädchen. Hat jemand das Mädchen gesehen?'],
    19: ['...'],
    16: ['Der Ritter hatte sie auch gesehen.'],
    15: ['Die Männer trafen immer wieder. Die Worgs bluteten, und sie kamen trotzdem näher.'],
  },

  pc: {
    // Noises
    0: 'Sind das Frösche? Wie groß werden die?',
    1: '<em>[Nichts sagen.]</em>',
    2: '<em>[Schießen.]</em>',
    3: '<em>[Zurückbleiben.]</em>',

    // The worgs
    4: '<em>[In den Wald rennen. Weg von allen.]</em>',

    // Noises
    5: 'Da sind noch mehr! Hinter uns!',

    // The worgs
    6: '<em>[Nichts sagen. Einen Ausweg suchen.]</em>',
  },

} satisfies Translation<typeof c3_030>;
