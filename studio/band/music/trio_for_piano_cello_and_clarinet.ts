import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Ari: "I could come with you. If you... no. Forget it." The celesta says just these words and breaks off where she does. The
// cello says the whole sentence for her and is home at once; the clarinet thinks further, and gets no end of it. Only when both
// have stopped asking does she say it all, softly, as far as the reason.

const could = "e f g3 f e2 | a2 c'4 b2 | g2 a g c2 e2 | d4 z2 e f";
const withYou = "g3 a b2 g2 | c'4 e2 c'2 | a3 g f2 e2 | d2 f2 b2 z2";
const why = "b2 c' b g2 e2 | a3 b c'2 d'2";

export const score: Score = {
  title: 'Trio',
  key: 'C',
  meter: '4/4',
  tempo: 72,
  room: 'parlour',
  form: [
    {
      loud: 'mp',
      chords: 'C | F | C/E | G7',
      celesta: "e f g3 f e2 | a2 c'4 z2 | g2 e4 z2 | d2 z6",
      cello: 'z8 | z4 F4 | E8 | G4 B2 d2',
      tune: 'celesta',
    },
    // The highest note is where she would have to say why. The chord under it startles all three, and she stops keeping time.
    {
      loud: 'mp mf',
      chords: 'Am | F | C/E | G/B | Em | Am | Dm | G7 | Em | F | A7/C# | Dm | Am/C | F | Dm7 G7 | C/E',
      cello: `${could} | ${withYou} | ${why} | e'5 d' ^c'2 | a4 f2 z2 | e f g3 f e2 | a2 c'4 a2 | g2 f2 B3 d | c6 z2`,
      clarinet:
        'A,6 C2 | F,4 C2 A,2 | E,6 z2 | B,2 A,2 G,2 B,2 | E,6 G,2 | A,4 C2 z2 | D,4 A,2 z2 | G,6 F,2 | E,4 B,2 z2 | F,6 A,2 | ^C4 E4 | D2 C A, F,2 z2 | C4 A,4 | F,4 A,2 C2 | D,4 G,4 | E,2 G,2 C2 z2',
      celesta:
        '~c . . 2 . . . 3 . | . . . . 2 . . . | . . 2 . . . 3 . | . . . . 2 . . . | . . 2 . 3 . . . | . . . . 2 . 3 . | . . 1 . 3 . . . | . . . . . . 2 . | . . . . 2 . . . | . | . | . | . . 2 . . . 3 . | . . . . 2 . . . | . . 2 . . . 2 . | . & z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 e f g2',
      tune: 'cello',
    },
    // The same step, wider each time: a third, a fifth, a sixth, an octave. Twice she nearly says something.
    {
      loud: 'mp mf',
      bow: 8,
      chords: 'F | Em | Am/C | Dm | G/B | C/E | F/A | C/G | D7/F# | G | Am/C | G7/D',
      clarinet:
        "A2 c3 B A2 | G2 B4 z2 | A2 e3 d c2 | f2 d2 A2 z2 | B2 d3 c B2 | c2 g4 z2 | c2 a3 g f2 | e2 g2 c2 z2 | d2 d'3 c' a2 | b4 g2 z2 | e2 a3 g e2 | d2 f4 z2",
      cello:
        'F4 A2 c2 | B4 G2 E2 | C4 E2 A2 | D2 F2 A4 | B,4 D2 G2 | E4 G2 c2 | A,2 C2 F4 | G,4 C2 E2 | ^F4 A2 c2 | B4 G2 B2 | c4 A2 E2 | D4 G4',
      celesta: "z8 | z6 b2 | z8 | z8 | z8 | z4 e' d' c'2 | z8 | z8 | z8 | z8 | z8 | z8",
      tune: 'clarinet',
    },
    {
      loud: 'mf',
      chords: 'A7/C# | A7/C#',
      celesta: 'e f g3 f e2 | z8',
      clarinet: '^c d e3 d ^c2 | z8',
      cello: 'A B ^c3 B A2 | z8',
      tune: 'celesta',
    },
    // No. Forget it. The cello has heard her, and goes on talking softly so that nothing has happened.
    {
      loud: 'p',
      chords: 'Dm | G7/D | Em | G7',
      celesta: 'f4 z4 | d2 e d3 z2 | B6 z2 | z8',
      cello: 'A4 F2 A2 | B4 G2 F2 | E2 G2 B2 e2 | d4 B2 G2',
      tune: 'celesta',
    },
    // The clarinet has kept the part about why. Asked softly, it needs no strange chord.
    {
      loud: 'mp',
      chords: 'Em | F | Am | G7/B',
      clarinet: lower(`${why} | e'5 d' c'2 | b4 g2 z2`),
      cello: 'E6 G2 | F4 A,4 | A,4 C2 E2 | B,4 D2 G2',
      tune: 'clarinet',
    },
    // Nobody has asked. The cello only holds the door for her, a step lower every other bar.
    {
      loud: 'mp',
      pace: 0.96,
      chords: 'Am | F | C/G | G7/F | Em | Am/E | Dm | G7/D | Em | F | Am | G',
      celesta: `${could} | ${withYou} | ${why} | e'6 z2 | z8`,
      cello:
        'A,4 C2 E2 | F,4 C2 A,2 | G,4 E2 G2 | F4 D2 B,2 | E4 G2 B2 | E4 A2 c2 | D2 F2 A2 d2 | D4 G2 B2 | E4 B2 G2 | F4 A2 c2 | A6 z2 | d4 B2 G2',
      clarinet: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 G,2 B,2 | G,8 | A,8 | C6 z2 | B,6 z2',
      tune: 'celesta',
    },
  ],
};

export default play(score);
