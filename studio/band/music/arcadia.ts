import { play } from '../score/play';
import type { Score } from '../score/score';

// Orchid receives: a sarabande that leans on its second beat, gracious, unhurried, a little too sweet. Her tune comes back
// in "Halls of the Undead" and in "Inner Sanctum", where nobody says whose it is. Where it should come to rest, a door behind
// her stands open that was closed before: one cold chord under the last note. She catches her breath, talks on, and goes a
// long way round. Then she says the same words again, and they end at home.

const sentence = 'A B c2 e2 | d4 ^F2 | B2 c B A2';

export const score: Score = {
  title: 'Arcadia',
  key: 'G',
  meter: '3/4',
  tempo: 76,
  room: 'hall',
  form: [
    // Strings are heard from the cold chord on. The bass climbs to her highest note, and comes down with her.
    {
      loud: 'mf',
      chords:
        'Gmaj7 | Em7/G | Cmaj7/G | G | Am7/C | D7/F# | G/D . D7 | C#m7b5 | F#7/A# | Bm | Am7/C | D7sus4 D7 . | Em | Em7 | C | G/B | Am7 | Bm7 | Cmaj7 . D7 | G',
      clarinet: `B2 d3 c | B2 G4 | c d e3 d | d2 B2 G2 | ${sentence} | G6 | z2 ^c2 ^f2 | e d B4 | A c e4 | g2 ^f4 | g2 b3 a | a2 g4 | ^f3 e3 | e2 d3 c | ${sentence} | G4 z2`,
      viola: `${'z6 | '.repeat(7)}E6- | E6 | D2 ^F4 | E6 | C6 | B,6- | B,6 | C4 E2 | D6 | C6 | A,2 D4 | E4 C2 | B,4 z2`,
      cello: `${'z6 | '.repeat(7)}^C6 | ^A,6 | B,6 | C6 | D6 | E6- | E6 | C6 | B,6 | A,6 | B,6 | C4 D2 | G,4 z2`,
      harp: '~G, 013 . 2 3 4 3 | 0 . 2 3 2 . | 01 . . 2 4 2 | 0 . 3 . 1 . | 0 . 2 . 3 . | 0 . 1 2 3 2 | 0 . 2 . 024 . | 024 . . . . . | 04 . . . . . | 0 . . 1 2 3 | 0 . . 3 4 3 | 0 . 1 2 3 4 | 0 . . . 2 3 | 0 . . 2 3 2 | 0 . . 2 3 . | 0 . . 3 . 1 | 0 . . 3 4 . | 0 . 1 3 . 3 | 0 . 4 . 024 . | 0 . 2 3 4 .',
    },
    // She lets one look round. Each room lies a third below the last, and in the third one looks up.
    {
      loud: 'mp',
      chords: 'Cmaj7 | Am7 | Fmaj7 | Dm7 | G/B | Cmaj7 | Am7 | D7',
      viola: 'G2 B2 e2- | e4 d c | e2 a4- | a g f e d2 | B2 g4 | ^f2 e4 | d2 c3 A | ^F4 z2',
      harp: '~G, 0 . 1 . 4 . | 0 . 1 3 . . | 0 . . 1 2 1 | 0 . . . 2 . | 01 . . 3 4 3 | 04 . . 3 . . | 0 . 3 . . . | 0 . 1 2 3 2',
      cello: '~G, 0',
      tune: 'viola',
    },
    // Was the road long, my dear? What would you like? The guest says two notes each time, and with the very last it is another room.
    {
      loud: 'mf',
      chords: 'G/B | C | Am7 | D7 | C | G/B | Am7 . D7 | G . G7',
      flute: "d2 g3 ^f | e2 c4 | c2 a3 g | ^f4 z2 | g2 c'3 b | g2 d4 | e2 d c A2 | B4 z2",
      viola: 'z6 | z6 | z6 | z2 A2 d2 | z6 | z6 | z6 | z2 D2 F2',
      harp: '~G, 0 . 23 . . 3 | 0 . 23 . . . | 0 . 23 . . 3 | 0 . 24 . . . | 0 . 23 . . 3 | 0 . 13 . . . | 0 . 23 . 024 . | 0 . 23 . . .',
      tune: 'flute',
    },
    // The tune again, meant for somebody else. For once it comes to its end.
    {
      loud: 'mp mf',
      chords: 'C/E | Am7 | F/A | Cmaj7/E | Dm7 | G7/B | C/G . G7 | C',
      cello: "e2 g3 f | e2 c4 | a2 {d'}c'3 b | b2 g4 | f g a2 f2 | d4 g2 | e2 f e d2 | c5 z",
      clarinet: `${'z6 | '.repeat(7)}G5 z`,
      harp: '~G, 0 . 1 2 . 1 | 0 . . 2 1 . | 0 . 1 2 . 1 | 0 . . 1 2 . | 0 . 1 . . . | 0 . 1 2 3 2 | 0 . 1 . 01 . | 0 . . 3 4 3',
      tune: 'cello',
    },
    // The smile gone, and the harp with it. The floor goes down in small steps, and on the fourth lies the chord from the door.
    // Then it takes one step more, and the same notes above it are warm.
    {
      loud: 'p mp',
      pace: 0.94,
      chords: 'Em | B7/D# | G/D . D7 | C#m7b5 | Cmaj7 | G/B | F#7/A# | B',
      viola: 'B4 e2 | A4 ^F2 | B2 A3 ^F | G6 | g4 e2 | d4 B2 | ^c2 e3 ^c | B6',
      cello: 'E6 | ^D6 | D6 | ^C6 | C6 | B,6 | ^A,6 | B,6',
      clarinet: 'z2 G4 | z2 B,4 | D6 | E6- | E6 | z2 G4 | E6 | ^D6',
      harp: '~G, . | . | . | 024 . . . . . | . | . | . | . . . 1 2 3',
      tune: 'viola',
    },
    // She looks for the cups. Nobody has to say anything, and the floor stands still, as it did when she began.
    {
      loud: 'mf',
      chords: 'G | C/G | Cm/G | G',
      harp: '~D 0 . 123 . 2 3',
      celesta: '~a . | . . . 1 2 . | . | . . . 1 2 .',
    },
    // Her tune, and the guest's two notes under it, again and again. There is no bass, and when it comes it is not the one of home.
    {
      loud: 'mf f',
      chords: 'Em7 | C | Am7 | Em | F#m7b5 | B7 | C | D7',
      flute: 'B2 {e}d3 c | B A G4 | c2 e3 d | d c B2 G2 | A2 c2 e2 | g2 ^f4 | e ^f g4 | ^f g a4',
      viola: 'z2 B,2 E2 | z2 G,2 C2 | z2 E2 A2 | z2 B,2 E2 | C6 | ^D6 | E6 | D6',
      clarinet: `${'z6 | '.repeat(5)}A6 | G4 c2 | c4 A2`,
      cello: `${'z6 | '.repeat(4)}^F6 | B,6 | C6 | D6`,
      harp: '~B, 1 . 3 4 . 3 | 1 . . 2 3 2 | 1 . 2 4 . 2 | 1 . . . 2 . | 0 . 1 . 2 . | 0 . . 1 2 3 | 0 . 1 2 3 2 | 0 1 2 3 4 3',
      tune: 'flute',
    },
    // There it is, and at the height of it the door is open. One F sharp stays where it was, under her G, and then there are only
    // the cello and two drops from the harp. She takes up the F sharp as if it had been hers, and shuts the door.
    {
      loud: 'ff mp',
      chords: 'G | Em7 | G/D . D7 | Emadd9/C# | Emadd9/C# | Cmaj7 | G/B | E7/G#',
      flute: "b2 {e'}d'3 c' | b a g4 | b2 d' c' a2 | g6 | z6 | ^f2 e4 | g3 e d2 | e d B4",
      clarinet: 'z6 | z6 | z6 | z6 | z6 | z2 G4 | G6 | z6',
      viola: 'D6 | E6 | G4 ^F2- | ^F6 | z6 | E4 C2 | D6- | D6',
      cello: 'G,6 | E6 | D6 | ^C6- | ^C6 | C6 | B,6 | ^G,6',
      harp: '~G, 013 . . . 2 3 | 0 . . 2 3 2 | 0 . 2 . 02 . | 023 . . . . . | . . 3 . 2 . | 0 . . 3 4 3 | 0 . . 1 3 1 | 0 . . 2 3 2',
      tune: 'flute',
    },
    // And finishes her sentence.
    {
      loud: 'mp',
      chords: 'Am7 | Bm7 | Cmaj7 . D7 | G',
      clarinet: 'A B c2 e2 | d2 e d ^F2 | B2 {d}c B A2 | G6',
      viola: 'C6 | A,2 D4 | E4 C2 | B,4 z2',
      cello: 'A,6 | B,6 | C4 D2 | G,4 z2',
      harp: '~G, 0 . . . 3 . | 0 . 1 3 . 3 | 0 . 4 . 024 . | 0 . 2 3 4 .',
      tune: 'clarinet',
    },
    // The harp leans on the second beat, as she will again.
    { loud: 'p', chords: 'G', harp: '~D 0 . 124 . 2 .' },
  ],
};

export default play(score);
