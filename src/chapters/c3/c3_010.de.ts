/*
 * Holds the German wording of the c3_010 conversation and nothing of its flow: speakers, pictures,
 * sounds, links and variable changes stay in c3_010. Each key is the number of the npc or pc entry
 * there whose words it gives, so a renumbering has to be made in both places. The conversation is
 * imported as a type only, which is erased at run time and serves to let the compiler check the
 * table's shape.
 */
import type { Translation } from '../words';
import type { c3_010 } from './c3_010';

/**
 * Entries 0 and 5 have no words in c3_010 and are left out. 18 and 33 have none either, but their
 * puzzles need German letters: the pair is scramble and solution, and both must use the same
 * letters. 'aus fasern hole es' and 'lass es aufhoeren' have fifteen each, with oe written for ö.
 * 13 and 26 speak the scrambles just before the puzzles, so change them together. 31 and 32 follow
 * the solved and the unsolved puzzle with the same words. The order written here has no effect,
 * since integer keys enumerate in ascending order and the links decide the play.
 */
export default {
  npc: {
    // The title card

    // The cage
    1: ['Das Schnarchen war weg. Ich machte die Augen auf, und es änderte nichts.'],
    4: ['Dann bekam die Dunkelheit Umrisse.'],
    2: ['Ich hatte mich dicht neben jemanden gelegt. Auf der Seite war mir jetzt kalt.'],
    6: ['Da waren Schädel, und Knochen, und Gitter auf allen Seiten.'],
    8: ['Im Käfig lag dunkler Nebel, und um den Käfig auch.'],
    14: ['Ich streckte die Hand aus, und der Nebel verschluckte sie bis zum Gelenk.'],

    // Somebody speaks
    13: ['<em>Kurs teen...</em>'],
    18: { anagram: ['kurs teen', 'kestrune'] },
    16: ['Kestrune! Du hörst! Aber du hörst nicht zu!'],
    20: ['Du kannst nichts dafür. Du bist allein. Es ist kalt. Ich bin auch allein.'],
    19: ['Sie schauen zu. Durch die Stäbe. Keiner kommt.'],
    24: ['Ich kannte ihn. Es war Raze, der meine Hand gehalten hatte, als ich tot war.'],
    23: ['Mir fuhr ein Schmerz durch den Hals. Drei Leben, hatte die weinende Frau gesagt. War seins eins davon?'],
    22: ['Beim letzten Mal hatte ich keinen Körper gehabt. Ich sah an mir hinunter, und diesmal war alles da.'],
    21: ['Er war ein wenig gewachsen. Jemand hatte ihm die Ketten ausgelassen, wie einen Saum.'],

    // The child
    25: ['Es tut weh. Was anderes gibt es nicht.'],
    26: ['<em>...aus fasern hole es...</em>'],
    33: { anagram: ['aus fasern hole es', 'lass es aufhoeren'] },
    31: ['Wo ist meine Mutter? Warum tut es so weh? <strong>Warum?</strong>'],

    // The signs
    34: ["Ich versuch's. Ich versuch's."],
    35: ['Da. Die Zeichen. Siehst du sie?'],
    42: ['Im Dunkeln glühten ein Gehängter, ein Fangarm, ein Auge, ein Horn, eine Flamme. Solche Buchstaben hatte ich nie gelernt.'],
    41: ['Merk dir die Zeichen! Sonst ist sie umsonst gestorben!'],
    40: ['...'],
    36: ['Merk dir, was du siehst! Alles!'],
    37: ['Der Schatten. Er lacht.'],
    38: ['Warum höre ich sie dann noch?'],
    32: ['Wo ist meine Mutter? Warum tut es so weh? <strong>Warum?</strong>'],
    28: ['Die, denen es gefällt. Wenn es mir wehtut, essen sie.'],
    27: ['Vorher. Nachher. Es tut beides weh.'],
    29: ['Meine Finger gingen durch seinen Arm. Er war Nebel, dick und kalt.'],
    30: ['Wo bist du? Ich spür dich nicht. Es tut nur weh.'],
    17: ['Du bist allein. Es ist kalt. Ich bin auch allein.'],
    9: ['Der Boden war voller Knochen. Entweder waren vor mir andere hier gewesen, oder ich sollte es glauben.'],
    10: ['Drei Schädel lagen nebeneinander, die Augenhöhlen alle zu mir.'],
    11: ['Von der Decke hingen Ketten, und aus dem Boden wuchsen Ketten, als reichten die Gitter nicht.'],
    15: ['Keine davon hielt mich. Trotzdem bekam ich kaum den Arm hoch.'],
    12: ['Eine Tür gab es nicht. Nur Stäbe, und der Rost war daran heruntergelaufen wie Wachs an einer Kerze.'],
    3: ['Von den anderen war keiner da und starrte mich an. Einen Atemzug lang war mir das recht.'],
    7: ['Dann sah ich, was ich stattdessen hatte: Schädel und Gitter.'],
  },

  pc: {
    // Somebody speaks
    0: 'Raze? Was passiert hier?',

    // The title card
    1: 'Wer schaut uns zu?',

    // Somebody speaks
    2: 'Ist das alles schon passiert?',
    3: '<em>[Die Hand nach ihm ausstrecken.]</em>',

    // The cage
    4: 'Scht. Ganz ruhig.',
    5: 'Sag mir, was ich tun soll.',
    6: 'Wer tut dir weh?',

    // The child
    7: 'Deine Mutter ist tot.',
  },

} satisfies Translation<typeof c3_010>;
