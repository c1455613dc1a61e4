import { play } from '../score/play';
import type { Score } from '../score/score';

// Ari: "I could come with you. If you... no. Forget it." The celesta begins, and somebody who has known her for a long time ends
// the sentence for her. It is friendly, and it isn't what she meant. All of it hangs over a C that never quite becomes a home:
// one would have to leave first.

export const score: Score = {
  title: 'Trio',
  key: 'G',
  meter: '5/4',
  tempo: 88,
  room: 'parlour',
  form: [
    {
      loud: 'mf',
      chords: 'Cmaj7',
      celesta: 'e ^f b4 a2 g2 & z2 E2 G2 B2 G2',
      cello: 'C6 G4',
      tune: 'celesta',
    },
    {
      loud: 'f',
      chords: 'D/C',
      clarinet: 'z4 A2 D4',
      celesta: '^f4 z6 & z2 D2 z6',
      cello: 'C6 ^F4',
      tune: 'clarinet',
    },
    {
      loud: 'mf',
      chords: 'Bm7 | Em',
      clarinet: 'D2 E2 A4 ^F2 | G6 ^F2 D2',
      cello: 'B,6 ^F4 | E6 B,4',
      celesta: 'z4 d ^f a4 | z2 B2 e2 b4',
      tune: 'clarinet',
    },
    {
      loud: 'mf',
      chords: 'Cmaj7 | Em/B | Am7 | C',
      clarinet: 'E2 B4 c2 d2 | e6 B4 | c4 B2 A2 E2 | G8 z2',
      cello: 'C6 E4 | B,6 G4 | A,6 E4 | C6 G,4',
      celesta: 'z4 e2 g4 | z2 g2 b4 g2 | z2 a2 g2 e4 | z2 c e g4 e2',
      tune: 'clarinet',
    },
    {
      loud: 'mf',
      chords: 'G/B | C | Am7 | D/F#',
      clarinet: 'd6 B2 d2 | e4 d2 G4 | c3 B c2 e4 | d2 A2 ^F6',
      cello: 'B,2 D2 G4 D2 | C4 G2 E4 | A,2 E2 A4 G2 | ^F4 D6',
      celesta: 'z2 B2 G2 z4 | z2 E2 G2 c4 | z2 E2 G2 z4 | z4 d2 ^f2 a2',
      tune: 'clarinet',
    },
    // The cello goes along with it for a bar, and then up where the other went down.
    {
      loud: 'mf',
      chords: 'Em7 | Cmaj7 | Am7 | D7/F#',
      cello: 'd6 {c}B2 d2 | e4 g2 b4 | a4 g ^f e4 | d8 z2',
      clarinet: 'B,6 G,4 | G,10- | G,10 | A,10',
      celesta: 'z2 g2 b2 z4 | z6 e2 g2 | z4 e2 a4 | z2 ^f2 a2 d4',
      bass: 'E,6 B,4 | C10 | A,6 E4 | ^F,10',
      tune: 'cello',
    },
    // They should be home now. Instead all three say it at once, with one voice. The last word comes too soon, each of them has
    // meant another one, and the chord startles them. Only the cello forgets to let go.
    {
      loud: 'f mp',
      chords: 'Em . . . . . . E7/G# . . | E7/G#',
      celesta: 'e ^f b4 a [.e.b]3 | z10',
      clarinet: 'E ^F B4 A .D3 | z10',
      cello: 'E ^F B4 A ^G3- | ^G10',
      tune: 'celesta',
    },
    // No. Forget it. They meet on one note and part from it, he to the G and the cello to the F sharp, and for a while neither
    // gives way.
    {
      loud: 'mp mf',
      chords: 'Am | Emadd9 | Dm/F | C7/E',
      clarinet: 'c4 B2 A2 E2 | G10 | A4 F2 D4 | G4 _B4 z2',
      cello: 'A6 e4 | ^f6 e4 | d4 A6 | c6 G4',
      celesta: 'z4 e2 a4 | z10 | z6 f2 d2 | z6 e2 g2',
      bass: 'A,10 | E,10 | F,10 | E,10',
      tune: 'clarinet',
    },
    // A country with other trees. One would only look, at first.
    {
      loud: 'mp p',
      chords: 'F | Bb/F',
      celesta: '~c 1 2 3 4 3 | 1 2 3 4 3',
      cello: '~ 0',
      bass: '~ 0',
    },
    // What it would be like there, the two of them.
    {
      loud: 'p',
      chords: 'F | Bb/F | Gm7 | C/E',
      cello: "c'6 a2 c'2 | d'4 c'2 f4 | _b3 a _b2 d'4 | c'2 g2 e6",
      clarinet: 'z10 | z10 | z10 | z4 G2 c4',
      celesta: 'z10 | z6 _b f d2 | z10 | z10',
      bass: 'F,10 | F,10 | G,6 D4 | E,10',
      tune: 'cello',
    },
    {
      loud: 'p mf',
      chords: 'Gm/Bb | D7',
      clarinet: 'd4 c2 _B4 | A4 ^F4 z2',
      cello: 'G10 | A10',
      celesta: "z10 | z4 d ^f a2 d'2",
      bass: '_B,10 | D,10',
      tune: 'clarinet',
    },
    // It is said, and nothing terrible happens; not even up there, where one would have to give a reason, and where the cello
    // says the five words again, as they were. The chord that has always led elsewhere leads home, and for one bar they are all
    // there.
    {
      loud: 'mf ff',
      chords: 'Cmaj7 | D/C | Cmaj7 | Cmaj7 | Am7 | Bm7 | Cmaj7 | Am7 | D/C | Em/B | Am7 . . D7 . | G',
      clarinet:
        'E ^F B4 A2 G2 | ^F4 A2 d4 | e2 {c}B4 c2 d2 | e4 d2 B4 | c2 d2 e4 a2 | ^f6 d2 A2 | e2 b8- | b2 a4 g4 | ^f4 a2 d4 | e6 B4 | c4 B2 A2 ^F2 | G8 z2',
      cello:
        'G6 E4 | ^F6 A4 | G6 E4 | G10 | C4 E2 G4 | B4 A2 B4 | g2 e ^f b4 a2 | g4 e2 c4 | A6 ^F4 | G6 E4 | E6 C4 | B,4 D6',
      celesta:
        'z4 e2 g4 | z6 ^f2 a2 | z4 E2 G4 | z2 G2 B2 G4 | z2 E2 G2 c2 G2 | z2 D2 ^F2 B2 D2 | z10 | z6 c2 e2 | z2 A2 ^F2 A4 | z2 E2 G2 B2 G2 | z2 E2 G2 z4 | z2 D2 G2 B2 d2',
      bass: 'C10 | C10 | C10 | C10 | A,10 | B,10 | C6 E4 | A,6 E,4 | C10 | B,10 | A,6 D,4 | G,10',
      tune: 'clarinet',
    },
    // Now she ends it herself, upwards where he went down, and the others hold the door for her.
    {
      loud: 'mp',
      pace: 0.95,
      slowing: true,
      chords: 'Am7 | D/A | Bm7 | C/E | Am7 | Em/B | C/E | G',
      celesta:
        "e ^f b4 a2 g2 | ^f4 a2 d'4 | d'2 b2 a4 ^f2 | g6 ^f2 d2 | e2 {c}B4 c2 d2 | e4 d2 B4 | c4 B2 c2 e2 | g8 z2 & z2 E2 G2 c2 G2 | z2 D2 A2 ^F4 | z2 D2 ^F2 z4 | z2 E2 G2 c2 G2 | z4 E2 G2 z2 | z2 E2 G2 z4 | z10 | z4 G2 B2 d2",
      cello: 'A,10- | A,10 | B,6 ^F4 | E6 G4 | A,6 E4 | B,10 | E6 C4 | G,10',
      clarinet: 'z10 | z10 | B,6 D4 | C6 E4 | E10- | E6 G4 | G6 E4 | D10',
      tune: 'celesta',
    },
    // Home, for as long as it rings.
    { loud: 'p', chords: 'G', celesta: '~G 4 . 3 . .', cello: '~ 01', bass: '~ 0' },
  ],
};

export default play(score);
