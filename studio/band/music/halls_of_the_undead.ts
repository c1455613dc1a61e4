import { play } from '../score/play';
import type { Score } from '../score/score';

// The nightmare. Somebody dear sits among dead trees and sings a child to sleep, and there is no child. It is the gracious tune of
// "Arcadia", leaning on its second beat as ever, and here it rocks a cradle. Every second bar says his name: two notes, and down.
// Where she reaches highest she stands in the light, in D, and sees the cradle: the F sharp goes out, and is an F.

const home = 'e2 B3 A | G2 E4 | ^F2 A3 G | E6';

export const score: Score = {
  title: 'Halls of the Undead',
  key: 'Em',
  meter: '3/4',
  tempo: 76,
  room: 'cave',
  form: [
    // Someone knocks, one note again and again, at first only where she is silent.
    {
      loud: 'mf f',
      chords: 'Em | Em',
      celesta: 'g2 e4 | z6',
      horn: 'z6 | z .B, .B, .B, B,2',
      lute: '~E, 0 2 4 . 3 . | 0 . 2 . 4 .',
    },
    // The floor goes down under her for four bars. After the light has gone out it climbs, while she comes down.
    {
      loud: 'mf',
      chords: 'Em | Em7/D | Am/C | B7 | Em | C | Am . F#m7b5 | B | G | Cmaj7 | D | F | Em/G | C/A | B7 | Em',
      clarinet: `G2 B3 A | G2 E4 | A2 c3 B | A2 ^F4 | G2 B3 A | G2 e4 | d2 c2 A2 | B6 | B2 d3 c | B2 G3 G | A2 d2 ^f2 | a2 f4 | ${home}`,
      viola: `${'z6 | '.repeat(7)}^D2 ^F3 ^D | D6 | E4 B,2 | D6 | C6 | B,4 G,2 | C4 G,2 | B,6 | B,2 G,4`,
      bass: 'E6 | D6 | C6 | B,6 | E4 B,2 | C4 G,2 | A,4 ^F,2 | B,4 A,2 | G,6 | C4 E2 | D4 A,2 | F,6 | G,4 B,2 | A,4 C2 | B,6 | E6',
      lute: '~E, . 2 4 . 3 . | . 2 3 . 2 3 | . 2 4 . 2 . | . 2 4 . 2 1 | . 2 4 . 3 . | . 2 3 . 4 3 | . 2 . 3 . 2 | . 1 2 . 1 2 | . 1 3 . 1 . | . 2 3 . 2 . | . 1 . 2 . 3 | 124 . . . 2 . | . 1 3 . 2 . | . 1 3 . . 2 | . . 4 . 3 . | . 2 3 . 2 3',
      tune: 'clarinet',
    },
    // What she would have told him, in the key of that F.
    {
      loud: 'mf',
      chords: 'F | C | G/B | Am | Dm/F | Dm | Am/C . F | E',
      cello: 'A3 B c2 | e4 c2 | d3 c B2 | c2 A4 | A3 B c2 | f4 e2 | d2 c2 A2 | B6',
      bass: 'F,4 A,2 | C6 | B,4 G,2 | A,4 G,2 | F,4 A,2 | D6 | C4 F2 | E6',
      harp: '~G . . . . 1 . | . . 2 . 1 . | . . 1 . 3 . | . . 3 . 2 . | . . . . 1 . | . . 1 . 2 . | . . 1 . 2 . | . . 1 2 . 1',
      tune: 'cello',
    },
    {
      loud: 'mf',
      chords: 'F | Am | Dm | Am/C | G7/F | Am | Dm | Em',
      oboe: 'A3 B c2 | e4 c2 | f3 e d2 | e2 c4 | d3 c B2 | c2 A4 | A2 G2 F2 | E6',
      cello: 'F2 A4 | c4 A2 | A4 F2 | G2 A4 | G4 F2 | E4 G2 | F4 D2 | B2 G4',
      bass: 'F,4 G,2 | A,4 C2 | D6 | C4 A,2 | F,4 G,2 | A,6 | D6 | E6',
      harp: '~C . 2 3 . 2 . | . . 2 3 . 2 | . 1 3 . 1 . | . . 2 3 . 2 | . 1 2 . 2 1 | . . 2 . 1 . | . 1 2 . 1 . | . 2 3 . 2 .',
      tune: 'oboe',
    },
    // The tune as it was in "Arcadia", on glasses. She breaks off, tries the next line, and it ends on his name.
    {
      loud: 'mp mf',
      chords: 'Cmaj7 | Am | Em/B | Em/B | F/A | Em/G | F | B7/F#',
      glasses: 'e2 g3 f | e2 c4 | z6 | z6 | f g a3 g | g2 e4 | z6 | z6',
      celesta: 'z6 | z6 | z6 | g2 e4 | z6 | z6 | a2 f4 | a2 ^f4',
      alto: 'z6 | z6 | B6- | B6 | z6 | z6 | A6- | A6',
      horn: 'z6 | z6 | z .B, .B, .B, B,2 | z6 | z6 | z6 | z6 | z6',
      harp: '~E, 0 2 3 5 3 2 | 0 1 3 4 . 3 | 0 . 2 . 4 . | 0 2 3 4 3 2 | 0 1 3 4 3 1 | 0 1 3 4 . 3 | 0 2 3 4 3 2 | 0 2 4 5 . 4',
      tune: 'glasses',
    },
    // Another one sings it now, and under it goes what she would have told him. The floor climbs at first, the knocking is in
    // the song, and where the light goes out the voice says the name.
    {
      loud: 'mf ff',
      chords: 'Em/G | Em/B | Am/C | B7/D# | Em | Em7/D | Am/C | B | G | Em7 | D | F/C',
      fiddle:
        "G2 B3 A | G2 E2 ^F G | A2 c3 B | A2 ^F4 | G A B3 A | G2 e4 | d2 c2 A2 | B6 | B2 d3 e | d2 B2 G2 | A2 d2 ^f2 | a2 c'4",
      clarinet:
        'E,3 ^F, G,2 | B,4 z2 | A,3 G, ^F,2 | ^F,2 B,4 | B,3 A, G,2 | B,4 D2 | E6 | z6 | D4 B,2 | G,4 B,2 | ^F,4 A,2 | z6',
      horn: `${'z6 | '.repeat(7)}z .^D .^D .^D ^D2 | z6 | z6 | z6 | z .A, .A, .A, A,2`,
      alto: `${'z6 | '.repeat(10)}z2 A4 | A2 F4`,
      bass: 'G,4 A,2 | B,6 | C4 A,2 | ^D4 B,2 | E6 | D4 B,2 | C6 | B,4 A,2 | G,4 B,2 | E4 B,2 | D4 A,2 | C6',
      lute: '~E, . . 3 . 1 . | . . 1 . 3 . | . . 4 . 2 . | . . 3 . 1 . | . 1 3 . 2 . | . 1 2 . 3 . | . 1 2 . 1 2 | . 1 2 . 1 . | . 1 . 3 . 1 | . 1 . 2 . 1 | . 1 . 2 . 3 | 12 . . . . .',
      tune: 'fiddle',
    },
    {
      loud: 'mf',
      chords: 'Em/B | C/A | B7 | Em',
      fiddle: home,
      clarinet: 'z6 | z6 | z6 | G3 A B2',
      alto: 'E4 z2 | z6 | z6 | z6',
      bass: 'B,4 G,2 | A,4 C2 | B,4 B,2 | E6',
      lute: '~E, . . 13 . 1 . | . . 1 . 3 . | . . 4 . . . | . . 2 . 3 .',
      tune: 'fiddle',
    },
    // A small voice has the end of it, in even notes, and there the light stays on.
    {
      loud: 'mf',
      chords: 'G | Em | D/F# | D | C | C/A | B7 | Em',
      recorder: 'B2 d2 c2 | B2 G4 | A2 d2 ^f2 | a2 ^f4 | e2 b2 a2 | g2 e4 | ^f2 a2 g2 | e6',
      celesta: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | g2 e4',
      viola: 'D6 | G,4 B,2 | A,6- | A,6 | E6 | C4 E2 | B,6- | B,6',
      bass: 'G6 | E4 G2 | ^F4 A2 | D6 | C4 E2 | A,4 C2 | B,6 | E6',
      harp: '~G, . 1 . 3 . 1 | . 2 . 3 . . | . 2 . 3 . 2 | . 2 . 3 . . | . 2 . 3 . 2 | . 2 . 3 . . | . 3 . 4 . 3 | . 2 3 4 3 2',
      tune: 'recorder',
    },
    // Then it goes out after all.
    {
      loud: 'mf f',
      chords: 'F | F',
      celesta: 'a2 f4 | z6',
      horn: 'z6 | z .A, .A, .A, A,2',
      bass: 'F6- | F6',
      harp: '~E, . 2 3 4 3 2 | . . 3 . 4 .',
    },
  ],
};

export default play(score);
