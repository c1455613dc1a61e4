import { play } from '../score/play';
import type { Score } from '../score/score';

// The nightmare. Somebody dear sits among dead trees and sings a child to sleep, and there is no child. It is the gracious tune of
// "Arcadia", leaning on its second beat as ever, and here it rocks a cradle. His name is in it, two notes, the second lower. Where she
// reaches highest she stands in the light, in D, and sees the cradle: the F sharp goes out, and is an F.

const home = 'e2 B3 A | G4 E2 | ^F2 A3 G | E6';

export const score: Score = {
  title: 'Halls of the Undead',
  key: 'Em',
  meter: '3/4',
  tempo: 76,
  room: 'cave',
  form: [
    // His name, and the cradle begins to rock.
    {
      loud: 'f',
      chords: 'Em | F/E',
      celesta: 'g2 e4 | z6',
      clarinet: 'z6 | z4 E F',
      lute: '~A, 0 . 1 . 2 1 | 0 . 12 . . .',
    },
    // The floor goes down under her for four bars, and the walls say his name after her. When the light has gone out the floor
    // climbs, while she comes down.
    {
      loud: 'mf',
      chords: 'Em | Em7/D | Am/C | B7 | Em | C | Am . F#m7b5 | B | G | Cmaj7 | D | F | Em/G | C/A | B7 | Em',
      clarinet: `G2 B3 A | G2 E4 | A2 c3 B | A2 ^F4 | G2 B2 d2 | e6- | e2 c2 A2 | B6 | B2 d3 c | B3 A G2 | A2 d2 ^f2 | a2 f4 | ${home}`,
      celesta: `z6 | z6 | z6 | z2 a2 ^f2 | ${'z6 | '.repeat(11)}z2 g2 e2`,
      viola: `${'z6 | '.repeat(7)}^D2 ^F3 ^D | D6 | E6 | ^F6 | F4 A,2 | B,4 G,2 | C4 G,2 | B,6 | B,2 G,4`,
      horn: `${'z6 | '.repeat(7)}.^F,2 ^F,4${' | z6'.repeat(8)}`,
      bass: 'E6 | D6 | C6 | B,6 | E4 B,2 | C6 | A,4 ^F,2 | B,4 A,2 | G,6 | C4 E2 | D4 A,2 | F,6 | G,4 B,2 | A,4 C2 | B,6 | E6',
      lute: '~A, . 1 2 . 1 . | . . 1 . . 1 | . 1 3 . 2 . | . 2 . 3 . . | . 1 2 . 3 . | . . 1 2 3 2 | . 2 . 3 . 2 | . . 2 . 3 . | . 2 . 3 . 2 | . . 2 . 3 . | . 1 . 2 . 3 | 123 . . . . . | . . 2 . 1 . | . . 1 . 2 . | . . 2 . 1 . | . 1 . 2 . .',
      tune: 'clarinet',
    },
    // What she would have told him, in the key of that F.
    {
      loud: 'mf',
      chords: 'F | F | Bb | F/A',
      cello: 'A3 _B c2 | f4 c2 | d3 c _B2 | c2 A4',
      bass: 'F,6 | F,4 A,2 | _B,6 | A,4 C2',
      harp: '~G . . 2 . 1 . | . . 3 . 2 . | . . 1 . 2 . | . . 1 2 3 2',
      tune: 'cello',
    },
    // She has almost reached him when it goes out here too: a D, and a D flat. She says his name, and somebody knocks, on one note.
    {
      loud: 'mf f',
      slowing: true,
      chords: 'F | F/A | Gm/Bb | F/C | Bb | Bbm | F/A | F/A',
      oboe: 'A3 _B c2 | f4 c2 | d3 e f2 | a4 f2 | g3 f d2 | _d6 | c2 A4 | z6',
      cello: 'c6 | c4 A2 | G4 _B2 | A6 | _B4 F2 | F6- | F6 | z6',
      bass: 'F,6 | A,6 | _B,6 | C6 | _B,6- | _B,6 | A,6 | z6',
      horn: `${'z6 | '.repeat(7)}.A,2 A,4`,
      harp: '~C . 2 1 . 2 . | . 1 2 . 3 . | . . 2 . 3 . | . 1 2 3 . 2 | . 1 2 . 1 . | . . 1 . 2 . | . . 2 . . . | .',
      tune: 'oboe',
    },
    // The tune as it was in "Arcadia", on glasses, and the celesta gives them an edge. She breaks off, tries the next
    // line, and it ends on his name.
    {
      loud: 'mf',
      chords: 'Cmaj7 | Am | Em/B | Em/B | F/A | Em/G | F | B7/F#',
      glasses: 'e2 g3 f | e2 c4 | z6 | z6 | f g a3 g | g2 e4 | z6 | z6',
      celesta: 'e2 g3 f | e2 c4 | z6 | g2 e4 | f g a3 g | g2 e4 | a2 f4 | a2 ^f4',
      alto: 'z6 | z6 | B6- | B6 | z6 | z6 | A6- | A6',
      harp: '~B, 0 . 2 . 4 . | 0 . 12 . . . | 0 . 1 . 2 . | . | 0 1 . 2 . . | 0 . 12 . . . | 0 . 1 2 . . | 0 . . . 2 .',
      tune: 'glasses',
    },
    // Another one sings it now, over a floor that climbs, and under it goes what she would have told him. Then she
    // goes on into the light.
    {
      loud: 'mf ff',
      slowing: true,
      chords: 'Em/G | Em/B | Am/C | B7/D# | Em | Em7/D | Am/C | B | G | Bm . Em | D | D',
      fiddle:
        'G2 B3 A | G2 E2 ^F G | A2 c3 B | A2 ^F4 | G A B2 d2 | e6- | e d c2 A2 | B6 | B2 d3 e | d2 B2 G2 | A2 d2 ^f2 | a4 b2',
      clarinet:
        'E,3 ^F, G,2 | B,4 z2 | A,3 G, ^F,2 | ^F,2 B,4 | B,3 A, G,2 | B,4 D2 | C3 D E2 | z6 | z6 | z6 | z2 A2 d2 | ^f6',
      alto: `${'z6 | '.repeat(9)}z4 E2 | ^F4 A2 | d6`,
      bass: 'G,4 A,2 | B,6 | C4 A,2 | ^D4 B,2 | E6 | D4 B,2 | C6 | B,4 A,2 | G,6 | B,4 E2 | D6 | D4 A,2',
      lute: '~A, . . 1 . 2 . | . . 1 . . 1 | . . 2 . 3 . | . 2 . 3 . 2 | . 1 2 . 3 . | . 1 2 3 2 1 | . 1 2 . 3 . | . 1 2 . 3 . | . | . | . | .',
      harp: `~A, ${'. | '.repeat(8)}0 1 2 3 2 1 | 0 1 2 . 2 1 | 0 1 2 3 2 1 | 0 1 2 3 4 3`,
      tune: 'fiddle',
    },
    // Her voice is at its highest when it goes out.
    {
      loud: 'ff',
      chords: 'F | F',
      fiddle: "c'4 a2 | f6",
      alto: 'c6 | A6',
      bass: 'F,2 F4 | F,6',
      harp: '~A, 01 . . . . . | .',
    },
    // Nothing is left but the knocking, softer now and lower, and the first singer begins again.
    {
      loud: 'mp mf',
      chords: 'B7 | B7/D#',
      horn: '.B,,2 B,,4 | z6',
      clarinet: 'z6 | ^F2 A2 ^d2',
      harp: '~A, . | 0 . 2 . 3 .',
    },
    // The floor goes down again, to the very end, and there is no rest under her last note.
    {
      loud: 'mf',
      chords: 'Cmaj7 | Em/B | B7/A | Em/G',
      clarinet: home,
      fiddle: 'z6 | z6 | z6 | G3 A B2',
      bass: 'C6 | B,6 | A,6 | G,6',
      lute: '~A, . . 23 . . . | . . 1 . 2 . | . . 23 . . . | . 1 . 2 . .',
      tune: 'clarinet',
    },
    // A small voice has the end of it, in even notes, and there the light stays on. Then it goes out after all. There
    // is one more knock, the softest and the lowest, and the cave rings.
    {
      loud: 'mf',
      chords: 'G | Em | D/F# | D | C | C/A | B7 | Em | F | F | F | F',
      recorder: 'B2 d2 c2 | B4 G2 | A2 d2 ^f2 | a6- | a2 g2 e2 | g4 e2 | b2 a2 ^f2 | e6 | a2 f4- | f6 | z6 | z6',
      celesta: `${'z6 | '.repeat(7)}g2 e4 | a2 f4 | z6 | z6 | z6`,
      viola: 'D6 | G,4 B,2 | A,6 | ^F6 | E6 | C6 | B,6- | B,6 | z6 | z6 | z6 | z6',
      horn: `${'z6 | '.repeat(10)}.A,,2 A,,4 | z6`,
      bass: 'G6 | E4 G2 | ^F4 A2 | D6 | C4 E2 | A6 | B,6 | E6 | F6- | F6 | z6 | z6',
      harp: '~B, . 2 . 3 . 2 | . 1 . 2 . . | . 1 . 2 . 1 | . 1 2 3 4 3 | . 1 . 2 . 1 | . 1 . 2 . . | . 1 . 2 . 1 | . 1 2 3 . . | . 1 2 3 2 1 | . 1 . 2 . . | . | .',
      tune: 'recorder',
    },
  ],
};

export default play(score);
