import { play } from '../score/play';
import type { Score } from '../score/score';

// Ari: "I could come with you. If you... no. Forget it." The celesta says just these words and breaks off where she does. The
// cello ends the sentence for her one way, the clarinet another; and once all three say it at the same time and are startled.

const words = "e f g3 f e2 | a2 c'4 z2 | g2 e4 z2 | d2 z6";

export const score: Score = {
  title: 'Trio',
  key: 'C',
  meter: '4/4',
  tempo: 72,
  room: 'parlour',
  form: [
    { loud: 'p mp', chords: 'C | F/A | C/G | G7', celesta: words, cello: 'z8 | z4 A4 | G8 | F6 z2', tune: 'celesta' },
    // Of course you could, says the cello, and is home at once.
    {
      loud: 'mp',
      chords: 'F | C/E | Dm G7 | C',
      cello: "a2 c'4 b2 | g2 a2 e4 | f3 e d2 B2 | c6 z2",
      clarinet: 'z8 | z4 C4 | D4 B,4 | G,6 z2',
      tune: 'cello',
    },
    { loud: 'p mp', chords: 'Am | F', celesta: "e f g2 z2 g2 | a2 c'4 z2", cello: 'A8 | A6 z2', tune: 'celesta' },
    // The clarinet thinks further: what would become of it.
    {
      loud: 'mf',
      chords: 'F | G | Am | Dm/F | C/E | Dm | E7 | F',
      clarinet: 'A2 c4 d2 | B3 A G2 B2 | c4 z2 E2 | A3 G F4 | G3 F E2 C2 | D2 E F A2 F2 | E3 ^F ^G2 B2 | A6 z2',
      cello: 'z8 | z8 | z2 c2 B2 A2 | F8 | E6 G2 | F8 | ^G6 E2 | F6 z2',
      celesta: "z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 a2 c'2",
      tune: 'clarinet',
    },
    // Both talk about her now, and neither waits for the other.
    {
      loud: 'mp mf',
      chords: 'Dm | Am/C | Bb | F/A | G7 | C/E | F | G',
      cello: "d e f3 e d2 | e4 z4 | f g a2 _b4 | a4 z4 | b2 d'2 c' b3 | c'4 e'4 | d'2 c'2 a2 f2 | b6 z2",
      clarinet: 'z8 | A B c3 B A2 | F6 z2 | z2 C2 F2 A2 | G6 z2 | z G c3 B c2 | A4 F4 | D6 z2',
      tune: 'cello',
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
      clarinet: 'z8 | z8 | z8 | z4 z2 d2',
      slowing: true,
      tune: 'celesta',
    },
    // The clarinet says it for her, without the holes, to the end.
    {
      loud: 'mp mf',
      chords: 'C | F/A | C/G | G7 | Em | Am | Dm G7 | C',
      clarinet: "e f g3 f e2 | a2 c'4 b2 | g2 a g e2 c2 | d4 z2 d2 | e2 f2 g2 b2 | c'4 a2 e2 | f2 e2 d2 B2 | c6 z2",
      cello: 'c8 | c4 A4 | G6 E2 | F2 G2 B4 | B6 G2 | A4 c4 | A4 G4 | G6 z2',
      celesta: "z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 g2 c'2",
      tune: 'clarinet',
    },
    // If you...
    {
      loud: 'mp p',
      chords: 'F | C/E | F/A | Bb',
      celesta: "a2 c'4 z2 | g2 e4 z2 | a2 c'4 z2 | d2 f4 z2",
      cello: 'c4 A2 F2 | G6 E2 | F8 | _B4 F2 G z',
      tune: 'celesta',
    },
  ],
};

export default play(score);
