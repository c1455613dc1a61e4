import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Ari: "I could come with you. If you... no. Forget it." The celesta says just these words and breaks off where she does. The
// cello says the whole sentence for her and is home at once; the clarinet thinks further, and gets no end of it.

const could = "e f g3 f e2 | a2 c'4 b2 | g2 a g c2 e2 | d6 e f";
const withYou = "g3 a b2 g2 | c'4 e2 c'2 | a3 g f2 e2";

export const score: Score = {
  title: 'Trio',
  key: 'C',
  meter: '4/4',
  tempo: 72,
  room: 'parlour',
  form: [
    {
      loud: 'p mp',
      chords: 'C | F | C/E | G7',
      celesta: "e f g3 f e2 | a2 c'4 z2 | g2 e4 z2 | d2 z6",
      cello: 'z8 | z4 F4 | E8 | G6 z2',
      tune: 'celesta',
    },
    // The highest note is where she would have to say why. The chord under it is the one that will startle all three.
    {
      loud: 'mp mf',
      chords: 'Am | F | C/E | G/B | Em | Am | Dm | G7 | Em | F | A7/C# | Dm | Am/C | F | Dm7 G7 | C/E',
      cello: `${could} | ${withYou} | d2 f2 b4- | b2 c' b g2 e2 | a3 b c'2 d'2 | e'5 d' ^c'2 | a6 f2 | e f g3 f e2 | a2 c'4 a2 | g2 f2 B3 d | c6 z2`,
      clarinet:
        'A,6 C2 | F,4 C2 A,2 | E,8 | B,2 A,2 G,2 B,2 | E,6 G,2 | A,4 C4 | D,4 F,4 | G,6 F,2 | E,4 B,4 | F,6 A,2 | ^C4 E4 | D2 C A, F,4 | C4 A,4 | F,4 A,2 C2 | D,4 G,4 | E,2 G,2 C4',
      celesta: '~c . . 2 . . . 3 . | . . . . 2 . . .',
      tune: 'cello',
    },
    {
      loud: 'mp mf',
      chords: 'F | Em | Am/C | Dm | G7 | C/E | F | Bb/D | E7/D | Am/C | Dm/A | G',
      clarinet:
        "A2 c4 d2 | B3 A G2 B2 | e6 d c | f2 d2 A2 c2 | B3 c d2 g2- | g4 c2 e2 | a2 f2 c'4- | c'2 _b a f2 d2 | e3 ^f ^g2 b2 | a6 e2 | f3 e d2 f2 | d4 z2 d2",
      cello:
        'F6 G2 | E4 G4 | C2 D E A2 E2 | D6 F2 | G4 F4 | E2 F G E4 | F4 A4 | D6 F2 | D8 | C2 D E A4 | A,6 A,2 | G,2 B,2 D2 G2',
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
      slowing: true,
      tune: 'celesta',
    },
    // The clarinet has kept the part about why. Asked softly, it needs no strange chord; and now it dares the beginning too.
    {
      loud: 'mp',
      chords: 'Em | F | Am | F',
      clarinet: lower("b2 c' b g2 e2 | a3 b c'2 d'2 | e'5 d' c'2 | a6 f2"),
      cello: 'E6 G2 | F4 A,4 | A,4 C2 E2 | F2 G A c2 B2',
      tune: 'clarinet',
    },
    {
      loud: 'mp mf',
      chords: 'C | F | C/E | G/B | Em | Am | Dm7 | G7',
      clarinet: `${could} | ${withYou} | d6 z2`,
      cello: 'C6 G2 | F2 G A c4 | E6 G2 | B2 c d g2 f2 | e4 B4 | A2 B c A4 | D4 F4 | G2 A B d2 f2',
      tune: 'clarinet',
    },
    // If you...
    {
      loud: 'mp p',
      chords: 'F | C/E | F | Bb',
      celesta: "a2 c'4 z2 | g2 e4 z2 | a2 c'4 z2 | d2 f4 z2",
      cello: 'c4 A2 F2 | E6 G2 | F8 | _B4 F2 G z',
      tune: 'celesta',
    },
  ],
};

export default play(score);
