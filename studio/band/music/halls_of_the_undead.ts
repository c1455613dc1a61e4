import { onTheRimToo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The nightmare. Somebody dear sits among dead trees and sings a child to sleep, and there is no child. It is the gracious tune of
// "Arcadia", leaning on its second beat as ever, and here it rocks a cradle. His name is in it, two notes, the second lower. Where she
// reaches highest she stands in the light, in D, and sees the cradle: the F sharp goes out, and is an F.
// Somebody knocks, five times in all, each time half a step lower and with one stroke fewer: he is coming down to her.
// The cradle creaks: two strings half a step apart, on the second beat.

const arcadia = 'e2 g3 f | e2 c4 | f g a3 g | g2 e4 | d e f2 a2 | g4 e2';

export const score: Score = {
  title: 'Halls of the Undead',
  key: 'Em',
  meter: '3/4',
  tempo: 76,
  room: 'cave',
  form: [
    // He knocks before anybody sings, and on a note that does not belong here. Then the cradle moves.
    {
      loud: 'mf f',
      chords: 'E/G# | Emadd9',
      horn: '.^G, .^G, .^G, .^G, ^G,2 | z6',
      drum: onTheRimToo('~ D D D D D . | .'),
      bass: '.^G, .^G, .^G, .^G, ^G,2 | E6',
      viola: 'z6 | ^F,6',
      lute: '~A, . | . . 34 . . 2',
      harp: '~A, . | 25 . . . 5 .',
      tune: 'horn',
    },
    // She sings low, and the floor goes down under her until there is none. The walls say his name after her. At the second knocking
    // she breaks off and listens.
    {
      loud: 'f',
      chords: 'Emadd9 | Emadd9/D | Amadd9/C | B7 | Emadd9 | Cmaj7 | Am . F#m7b5 | B',
      clarinet: 'G,2 B,3 A, | G,2 E,4 | A,2 C3 B, | A,2 ^F,4 | G,2 B,2 D2 | E3 z3 | z2 C2 A,2 | B,4 z2',
      celesta: 'z6 | z2 g2 e2 | z6 | z2 a2 ^f2 | z6 | z6 | z6 | z6',
      viola: '^F,6- | ^F,6 | E,6 | ^D,6 | z6 | z6 | z6 | z6',
      horn: 'z6 | z6 | z6 | z6 | z6 | z .G, .G, .G, G,2 | z6 | z6',
      drum: onTheRimToo('~ . | . | . | . | . | . D D D D . | . | .'),
      bass: 'E6 | D6 | C6 | B,6 | z6 | z6 | z6 | z6',
      lute: '~A, . . 34 . . 2 | . . 34 . . 2 | . . 23 . . 4 | . 2 . 3 . 2 | 2 . 34 . . 2 | 12 . . . . . | . 2 3 . 14 . | . 1 2 3 2 1',
      tune: 'clarinet',
    },
    // An octave higher there is a floor again, and for a bar the light goes out.
    {
      loud: 'mf',
      chords: 'G | Cmaj7 | D | F | Em/G | C/A | B7 | Em',
      clarinet: 'B2 d3 c | B3 A G2 | A2 d2 ^f2 | a2 f4 | e2 B3 A | G4 E2 | ^F2 A3 G | E6',
      celesta: `${'z6 | '.repeat(7)}z2 g2 e2`,
      viola: 'D6 | E6 | ^F6 | F4 A,2 | B,4 G,2 | C4 G,2 | B,6 | B,2 G,4',
      bass: 'G,6 | C4 E2 | D4 A,2 | F,6 | G,4 B,2 | A,4 C2 | B,6 | E6',
      lute: '~A, 23 . . 2 3 . | . 3 . . 3 . | . 1 . 2 . 3 | 123 . . . . . | . . 12 . . 1 | . 1 2 . 1 . | . . 23 . . . | . 1 2 . 3 .',
      tune: 'clarinet',
    },
    // What she would have told him, in the key of that F, and for once the floor stands still. It begins with his name.
    {
      loud: 'mf',
      chords: 'F | Am/F | Bbmaj7/F | C/F | F/A | Bb | Gm7 . C7 | F',
      cello: "a4 f2 | c6 | d2 f2 a2 | g4 z2 | c'4 a2 | d'6- | d' c' _b2 g2 | f6",
      oboe: `${'z6 | '.repeat(7)}z4 c2`,
      viola: 'C6 | A,6 | _B,6 | C6 | F6- | F6- | F4 E2 | C4 A,2',
      bass: 'F,6- | F,6 | F,6- | F,6 | A,6 | _B,6 | G,4 C2 | F,4 A,2',
      harp: '~F . . 3 4 . . | . 1 2 . 3 . | 1 . . . . . | . 1 2 3 . 2 | . . 1 2 . . | . 1 2 . 1 . | 2 . . . . . | . 2 3 . . .',
      tune: 'cello',
    },
    // She calls him, and stops after the first of the two notes. Somebody knocks the other, and it is the F sharp.
    {
      loud: 'mf f',
      slowing: true,
      chords: 'Dm | Am/C | Bb | F/A | Gm | C7 | F | B7/F#',
      oboe: 'f3 e d2 | e2 c4 | d3 c _B2 | c2 A4 | _B c d4 | e f g2 _b2 | a6 | z6',
      cello: 'A6 | A2 c2 e2 | d6 | f2 c2 A2 | d6 | c6- | c6 | z6',
      horn: `${'z6 | '.repeat(7)}z2 .^F, .^F, ^F,2`,
      drum: onTheRimToo(`~ ${'. | '.repeat(7)}. . D D D .`),
      bass: 'D6 | C4 A,2 | _B,4 D2 | A,4 F,2 | G,6 | C4 G,2 | F,6 | z2 .^F, .^F, ^F,2',
      harp: '~F . . 1 . 2 . | 1 . . . . . | . . 1 . 2 . | 1 . . . . . | . . . 1 2 3 | . . . 1 . 3 | . 2 3 . . . | .',
      tune: 'oboe',
    },
    // Nobody sings. The cradle rocks by itself, its creak is sweet now and opens into a third, and something in it says his name.
    {
      loud: 'mf',
      chords: 'Cmaj7/G | G6',
      celesta: 'z6 | z2 g2 e2',
      harp: '~B 0 . 12 . 3 . | 0 . 12 . . .',
    },
    // The tune as it was in "Arcadia", on glass, as if nobody had knocked. It stops beside its last note.
    {
      loud: 'mp mf',
      chords: 'C/G | Am | F | C/E | Dm | Em | Dm/F | E7',
      glasses: `${arcadia} | f2 e2 d2 | B4 z2`,
      celesta: `${arcadia} | f2 e2 d2 | z6`,
      harp: '~C 0 . 1 . 3 . | 0 . 2 3 2 1 | 0 . 1 . 2 . | 0 . 1 3 1 . | 0 . 3 . 2 . | 0 . 1 2 3 2 | 0 . . . 3 . | 0 . 2 3 4 3',
      tune: 'glasses',
    },
    // Another one sings the cradle song, from higher up, and goes on into the light. There she says his name, and reaches for one
    // note more, and it goes out. Nothing is left but the knocking.
    {
      loud: 'mf ff',
      slowing: true,
      chords: 'Amadd9 | Amadd9/C | Dm/F | Em7 | G | Bm . Em | D | D/F# | D | F | F | F',
      fiddle:
        "c2 {f}e3 d | c2 A2 B c | d3 e {g}f2 | d2 B4 | B2 {e}d3 e | d2 B2 G2 | A2 d2 ^f2 | a4 ^f2 | a4 b2 | c'4 a2 | f6 | z6",
      clarinet: 'E6- | E6 | A4 F2 | E2 ^F2 G2 | G6 | ^F4 E2 | ^F4 D2 | A2 d4 | ^f6 | z6 | z6 | z6',
      horn: `${'z6 | '.repeat(11)}F,2 F,2 z2`,
      drum: onTheRimToo(`~ ${'. | '.repeat(11)}D . D . . .`),
      bass: 'A,6 | C6 | F4 D2 | E6 | G,6 | B,4 E2 | D6 | ^F4 A2 | D4 A,2 | F,2 F4 | F,6 | F,2 F,2 z2',
      lute: '~A, 1 . 23 . . 4 | . . 23 . . 4 | . 1 . . 3 . | . 1 . 3 . 1 | 23 . . 2 3 . | . 1 . . 2 . | . | . | . | 123 . . . . . | . | .',
      harp: `~A, ${'. | '.repeat(6)}0 . 1 2 . 3 | 0 1 2 3 2 1 | 0 1 2 3 4 3 | 0 . . . . . | . | .`,
      tune: 'fiddle',
    },
    // She holds her breath.
    { loud: 'p', chords: 'F' },
    // The first singer is left with the end of it, and with his name. The floor goes down again, and before her last note is over a
    // small voice begins.
    {
      loud: 'mp mf',
      chords: 'Cmaj7 | Em/B | B7/A | Em/G . A7',
      clarinet: 'e4 B2 | A2 G4 | z2 A2 ^F2 | G2 E4',
      recorder: 'z6 | z6 | z6 | z4 A2',
      viola: 'E6 | B,6 | B,6 | B,4 ^C2',
      bass: 'C6 | B,6 | A,6 | G,4 A,2',
      lute: '~A, . 3 . 3 . . | . . . 1 2 1 | 23 . . . . . | . . 1 2 . .',
      tune: 'clarinet',
    },
    // It says to her what she would have told him, and in D: there the light stays on. He knocks once more, on its last note.
    {
      loud: 'mf',
      chords: 'D | D/F# | Gmaj7 | A | D/F# | G | Em/G . B7 | Em',
      recorder: '^f4 e d | A6 | B2 d2 ^f2 | e6 | {b}a4 ^f2 | b6- | b a g3/2 a/ ^f2 | e6',
      viola: 'D6- | D6 | D4 B,2 | ^C6 | D6- | D6 | E4 ^D2 | B,6',
      horn: `${'z6 | '.repeat(7)}z2 E,4`,
      drum: onTheRimToo(`~ ${'. | '.repeat(7)}. . D . . .`),
      bass: 'D6 | ^F6 | G6 | A4 G2 | ^F4 D2 | G4 D2 | G,4 B,2 | E6',
      harp: '~B, . . 2 3 . . | . 1 2 4 2 1 | 2 . . . . . | . 1 2 3 2 1 | . . 2 3 . . | . 2 3 4 3 2 | 2 . . . . . | 1 . . . . .',
      tune: 'recorder',
    },
    // It goes out after all. The first singer has nothing left but his name,
    {
      loud: 'f',
      chords: 'F',
      clarinet: 'A,2 F,4',
      bass: 'F,6',
      lute: '~A, 123 . . . . .',
    },
    // and is at home with it, and the cradle still moves.
    {
      loud: 'f mf',
      slowing: true,
      chords: 'Emadd9 | .',
      clarinet: 'G,2 E,4 | z6',
      bass: 'E,6- | E,6',
      lute: '~A, . . 34 . . . | .',
    },
  ],
};

export default play(score);
