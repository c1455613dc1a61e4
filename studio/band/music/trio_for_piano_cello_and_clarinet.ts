import { play } from '../score/play';
import type { Score } from '../score/score';

// Ari: "I could come with you. If you... no. Forget it." The celesta says just these words and breaks off where she does. The
// cello begins the sentence for her, and suddenly all three say it at once, and stop. Then the clarinet thinks it through (what
// it would be like, the two of them), the cello says it whole, and at last she does too, softly, with the clarinet's thought in it.

const could = "e f g3 f e2 | a2 c'4 b2 | g2 a g c2 e2 | d4 z2 e f";
const withYou = "g a b3 a g2 | c'4 e2 c'2 | a2 g e f4 | d2 f2 b2 z2";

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
    {
      loud: 'mp mf',
      chords: 'Am | F | C/E | G/B | Em | Am | Dm | G7',
      cello: `${could} | ${withYou}`,
      clarinet: 'A,6 C2 | F,4 C2 A,2 | E,6 z2 | B,2 A,2 G,2 B,2 | E,6 G,2 | A,4 C2 z2 | D,4 A,2 z2 | G,6 F,2',
      celesta:
        '~c . . 2 . . . 3 . | . . . . 2 . . . | . . 2 . . . 3 . | . . . . 2 . . . | . . 2 . 3 . . . | . . . . 2 . 3 . | . . 1 . 3 . . . | . . . . . . 2 .',
      tune: 'cello',
    },
    // The chord startles them. Only the cello forgets to let go.
    {
      loud: 'mf',
      chords: 'A7/C# | A7/C#',
      celesta: 'e f g3 f e2 | z8',
      clarinet: '^c d e3 d ^c2 | z8',
      cello: 'A B ^c3 B A2- | A8',
      tune: 'celesta',
    },
    // No. Forget it. The cello has heard her, and goes on talking softly so that nothing has happened.
    {
      loud: 'mp',
      chords: 'Dm | G7/D | Em | G7',
      celesta: 'f4 z4 | d2 e d3 z2 | B6 z2 | z8',
      cello: 'A4 F2 A2 | B4 G2 F2 | E2 G2 B2 e2 | d4 B2 G2',
      tune: 'celesta',
    },
    // What it would be like. It begins at the top and has time; she listens to it, and once she nearly says something.
    {
      loud: 'mp mf',
      chords: 'F | C/E | Dm | G | Em | Am | D7/F# | G | F/A | C/G | Dm7 G7 | C',
      clarinet:
        'c3 A F4 | G2 E2 C2 G2 | F6 A2 | D4 ;D2 E2 | G2 B4 A2 | c2 B A E4 | ^F2 A2 d2 c2 | B6 ;G A | c3 A F4 | G2 E2 c2 e2 | d4 c B A B | c6 z2',
      cello:
        'F,4 C4 | E,4 G,2 C2 | D,4 A,4 | G,6 B,2 | E,4 G,4 | A,4 C4 | ^F,4 A,4 | G,4 D4 | A,4 C2 F2 | G,4 E4 | D,4 G,4 | E,2 G,2 C2 B,2',
      celesta: "z8 | z8 | z8 | z8 | z8 | z8 | z8 | z2 e f g2 z2 | z8 | z6 g2 | a4 g4 | e'6 z2",
      tune: 'clarinet',
    },
    // The whole sentence, and the clarinet goes on thinking under it. The highest note is where one would have to say why; it is said,
    // and nothing terrible happens.
    {
      loud: 'mp mf',
      chords: 'Am | F | C/E | G/B | Em | Am | Dm | G7 | Em | F | A7/C# | Dm | Am/C | F | Dm7 G7 | C/E',
      cello: `${could} | ${withYou} | b2 c' b g2 e2 | a3 b c'2 d'2 | e'5 d' ^c'2 | a4 f2 z2 | e f g3 f e2 | a2 c'4 a2 | g2 f2 B3 d | c6 z2`,
      clarinet:
        'A,4 C2 E,2 | F,2 A,2 C2 A,2 | E,3 F, G,4 | B,4 G,2 B,2 | E,2 B,4 A,2 | C2 B, A, E,4 | D,2 F,2 A,4 | B,4 G,2 F,2 | E,4 B,2 z2 | F,6 A,2 | ^C4 E4 | D2 C A, F,2 z2 | C4 A,4 | F,4 A,2 C2 | D,4 G,4 | E,2 G,2 C2 z2',
      celesta: `${'z8 | '.repeat(15)}z4 e f g2`,
      tune: 'cello',
    },
    // Nobody has asked. She says it all, and the cello only holds the door for her.
    {
      loud: 'mp',
      pace: 0.96,
      chords: 'Am | F | C/G | G7/F | Em | Am | Dm7 G7 | C',
      celesta: `${could} | g2 b4 a2 | c'2 b a e4 | f4 d2 B2 | c5 z3`,
      cello: 'A,4 C2 E2 | F,4 C2 A,2 | G,4 E2 G2 | F4 D2 B,2 | E4 G2 B2 | A4 E2 C2 | D4 G,4 | C6 z2',
      clarinet: 'z8 | z8 | z8 | z4 G,2 B,2 | z8 | z8 | z8 | E,4 z4',
      tune: 'celesta',
    },
  ],
};

export default play(score);
