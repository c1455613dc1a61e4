import { play } from '../score/play';
import type { Score } from '../score/score';

// Ari: "I could come with you. If you... no. Forget it." Five words, five beats; the celesta says them and breaks off. The
// clarinet says what she would have said, to its end. All of it hangs over an F that never quite becomes a home: one would have
// to leave first.

const could = 'A B e4 d2 c2 | B4 d2 G4 | G2 A2 d4 B2 | c6 B2 G2 | A2 e4 f2 g2 | a6 e4';

export const score: Score = {
  title: 'Trio',
  key: 'C',
  meter: '5/4',
  tempo: 88,
  room: 'parlour',
  form: [
    {
      loud: 'mp f',
      chords: 'Fmaj7 | G/F',
      celesta: "a b e'4 d'2 c'2 | b4 z6",
      cello: 'F10- | F10',
      clarinet: 'z10 | z4 G6',
      tune: 'celesta',
    },
    {
      loud: 'mp mf',
      chords: 'Fmaj7 | G/F | Em7 | Am | Fmaj7 | Am/E | Dm7 | F',
      clarinet: `${could} | f4 e2 d2 A2 | c8 z2`,
      cello: 'F6 C4 | F10 | E6 B,4 | A,6 E4 | F6 A4 | E10 | D6 F4 | F6 C4',
      celesta:
        '~C . . 1 . 2 . . 4 . . | . . . 1 . . . . . . | . . 2 . 3 . . 4 . . | . . . 2 . . . . . . | . . 2 . 4 . . 1 . . | . . . 2 . . . . . . | . . 1 . 2 . . 4 . . | . . . 2 . . 3 . . .',
      tune: 'clarinet',
    },
    // Suddenly all three say it at once, with one voice. The last word comes too soon, each of them has meant another one, and
    // the chord startles them. Only the cello forgets to let go.
    {
      loud: 'mp',
      chords: 'Am . . . . . . A7/C# . . | A7/C#',
      celesta: "a b e'4 d' [.a.e']3 | z10",
      clarinet: 'A B e4 d .G3 | z10',
      cello: "a b e'4 d' ^c'3- | ^c'10",
      tune: 'celesta',
    },
    // No. Forget it. Then they all look out of the window.
    {
      loud: 'mf',
      chords: 'Dm7 | C/E | F | F/A',
      celesta: '~g . 2 . . . 3 . . . 4 | . . 2 . . . . . . . | . . . 3 . . . . . 4 | . . . . 2 . . 1 . .',
      clarinet: 'z4 A6 | z4 G2 A2 c2- | c6 A4- | A6 z4',
      cello: 'D6 A4 | G6 E4 | F6 C4 | A,6 C4',
      tune: 'clarinet',
    },
    // The cello thinks of what it would be like, the two of them, in a country with other trees.
    {
      loud: 'mp mf',
      chords: 'Bb | F/C | Gm | Dm/F | Bb | C/Bb | F/A | C',
      cello: "d e a4 g2 e2 | f4 a2 c4 | _b2 c'2 d'6 | a4 f2 g2 a2 | d2 f2 _b6 | c'4 _b2 g4 | a2 f2 c'6 | g4 e4 c2",
      clarinet: 'z10 | z6 A2 c2 | d4 z6 | z10 | _B,10 | G,10 | A,10 | z4 c2 e2 g2',
      celesta: '~c . . . . 2 . . . 3 . | . . . 2 . . 3 . . .',
      bass: '~ 0',
      tune: 'cello',
    },
    // It is said, and the floor moves at last, and nothing terrible happens; not even up there, where one would have to give a
    // reason. For one bar they are all at home.
    {
      loud: 'mf',
      chords: 'Fmaj7 | Em7 | G7/D | Am/C | Fmaj7 | Am/E | Dm7 | Em7 | Fmaj7 | G/F | Dm7 . . G7 . | C',
      clarinet: `${could} | f2 g2 a4 d'2 | b6 g2 d2 | a2 e'4 d'2 c'2 | b4 d'2 g4 | a4 f2 e2 d2 | c8 z2`,
      cello:
        'F4 A2 c4 | B6 G4 | D4 G2 B4 | A6 c4 | F4 A2 c4 | e6 c4 | d4 A2 F4 | E4 G2 B4 | A6 c4 | d4 B2 G4 | F4 A2 G4 | C6 E4',
      celesta:
        '~C . . 1 . 2 . . 4 . . | . . . 2 . . 3 . . . | . . 2 . 3 . . 4 . . | . . . 2 . . 3 . . . | . 1 . 2 . . 4 . 2 . | . . 2 . 3 . . 4 . . | . 2 . 3 . . 4 . 3 . | . . 2 . 3 . . 4 . . | . 1 2 4 . . 5 . 4 . | . 2 3 4 . 3 . . 2 . | . 2 3 4 . . 4 . . . | . . 2 3 4 . . . . .',
      bass: `~ ${'0 | '.repeat(10)}0 . . 0 . | 0`,
      tune: 'clarinet',
    },
    // Nobody has asked. She says it all, and the others hold the door for her. The F comes only under her last note.
    {
      loud: 'mp mf',
      pace: 0.95,
      chords: 'Dm7 | G/D | Em7 | F/A | Dm7 | Am/C | Bb | F',
      celesta: "a b e'4 d'2 c'2 | b4 d'2 g4 | g2 a2 d'4 b2 | c'6 b2 g2 | a2 e4 f2 g2 | a6 e4 | f4 e2 d2 A2 | c8 z2",
      cello: 'D10- | D10 | E10 | A,10 | D10 | C10 | _B,10 | F10',
      clarinet: 'z10 | z10 | G,6 B,4 | C6 F4 | A,6 D4 | E6 C4 | D6 F4 | C8 z2',
      tune: 'celesta',
    },
  ],
};

export default play(score);
