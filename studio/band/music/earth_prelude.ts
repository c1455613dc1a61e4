import { play } from '../score/play';
import type { Score } from '../score/score';

// Days that resemble each other, and are good: a shop, a road, somebody who sits down beside you. Every day begins with the same
// tune and none ends it in the same way: on the first its last note comes out a half tone too bright, because somebody came in.

export const score: Score = {
  title: 'Earth Prelude',
  key: 'C',
  meter: '4/4',
  tempo: 84,
  room: 'parlour',
  form: [
    { loud: 'p mp', chords: 'C | F/C', lute: 'C,2 G, C E G c2 | C,2 A, C F A c2', cello: 'z8 | z6 d2' },
    {
      loud: 'mp',
      chords: 'C | Am7 | F | Gsus4 G | C | Dm | Dm7 G7 | A | Dm7 | G7/B | C/E | G7sus4 G7',
      cello:
        "e4 g2 c'2 | a6 g2 | a4 g2 f2 | d3 e g4 | e4 g2 c'2 | d'3 c' a4 | a2 c'2 b2 g2 | ^c'6 a2 | d'3 c' a4 | g3 a f2 d2 | e4 c4 | d6 z2",
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 E2 A2 | F4 c4 | B4 G4 | c4 G4 | c4 B4',
      lute: '~G,, 0 . 2 3 . 2 3 . | 0 . 2 . 3 . 2 3 | 0 . 2 3 . 2 3 . | 0 . 2 . 3 . 2 .',
      tune: 'cello',
    },
    // The shop: hands that know what they do, and some talk across the counter.
    {
      loud: 'mp',
      chords: 'F | C/E | Dm7 | G | F | Em7 | Am | D7/F# G',
      viola: 'A3 B c2 A2 | G3 F E2 G2 | F3 A3 c2 | B6 z2 | A3 B c2 d2 | e3 d3 B2 | c2 B A c4 | d6 z2',
      cello: 'z8 | z8 | z8 | z4 g2 f2 | f8 | z8 | z8 | z4 g2 b2',
      lute: '~G,, 0 . . 23 . . 23 . | 0 . . 23 . . 3 2',
      tune: 'viola',
    },
    // It rains a little. Nobody comes in, nobody has to.
    {
      loud: 'mp',
      chords: 'Fmaj7 | G/F | Em7 | Am7 | Bb | Gm7 | Dm7 | G7',
      flute: "z2 a2 c'4 | b4 g2 d2 | e6 z2 | z4 c2 e2 | d3 e f4 | _b6 a2 | f2 a2 d4 | B6 z2",
      viola: 'C8 | D8 | E6 z2 | E8 | F8 | G8 | F8 | F6 z2',
      lute: '~E . . . 2 . . . 1 | . . 3 . . 1 . . | . 2 . . . . 1 . | . . . 3 . . 2 . & ~G,, 0 . . . . . . .',
      tune: 'flute',
    },
    // The road. One hums, and the other has the longer legs.
    {
      loud: 'mp',
      chords: 'Am | Em/G | F | C/E',
      lute: 'E4 A2 c2 | B6 G2 | A4 c2 f2 | e6 z2 & ~G,, 0 . . . 2 . . . | 0 . 2 . 3 . 2 . | 0 . . . 2 . . . | 0 . 2 . 3 . 2 .',
      cello: 'z8 | z8 | z8 | z4 c2 B2',
      tune: 'lute',
    },
    {
      loud: 'mp mf',
      chords: 'Dm7 | C | F | G7',
      cello: "d2 f2 a4 | e2 g2 c'4 | f2 a2 c'2 d'2 | b6 z2",
      viola: 'z8 | z8 | C4 F4 | F4 D2 F2',
      lute: '~G,, 0 . 2 . 0 . 3 .',
      tune: 'cello',
    },
    // The same day again, with everybody in it; the cello still has the shop in its hands.
    {
      loud: 'mf',
      chords: 'C | Am7 | F | Gsus4 G | C | Dm7 | Dm7 G7 | C/E | F | C/G | Dm7 G7 | C',
      flute:
        "e4 g a c'2 | a6 g2 | a3 b a2 f2 | d3 e g4 | e4 g2 c'2 | d'3 c' a4 | a2 c'2 b2 d'2 | e'6 c'2 | c'4 a2 f2 | g3 a e4 | f2 a2 g2 B2 | c6 z2",
      cello:
        'c3 e3 g2 | e3 c3 e2 | f3 c3 A2 | c4 B4 | g3 e3 c2 | f3 a3 f2 | f4 d4 | g3 e3 g2 | a3 f3 c2 | e3 c3 e2 | f4 d4 | e6 z2',
      lute: '~G,, 0 . 2 3 . 2 3 . | 0 . 2 . 3 . 2 3',
      tune: 'flute',
    },
    {
      loud: 'mp p',
      chords: 'F | C/E | Dm7 | G7',
      cello: "z2 a2 g2 f2 | e2 g2 c'4 | a2 f2 d4 | g4 f4",
      lute: '~G,, 0 . 2 3 . 2 3 . | 0 . 2 . 3 . 2 . | 0 . 2 3 . 2 . . | 0 . 2 . 3 . . .',
    },
  ],
};

export default play(score);
