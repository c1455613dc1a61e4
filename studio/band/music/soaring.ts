import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune climbs by fifths and takes its time up there; and
// each time one thinks one has seen it all, a chord opens that was not in the plan of the house.

const flight = "G2 c2 g4- | g2 f e d4 | A2 e2 a4- | a2 g f c4 | f2 a2 c'3 b | b a g2 e4 | f2 e2 d2 B2 | c6 z2";
const higherStill = "G2 c2 g4- | g a f e d4 | A2 e2 a4- | a b g f c4 | f2 a2 c'3 d' | b a g2 e4 | f2 e2 d c B2 | c6 z2";
const chords = 'C | G/B | Am7 | F | F/A | Em/G | Dm7 G7 | C';
const harp = '~G, 0 . 2 3 4 3 2 . | 0 . 2 . 3 . 2 .';

export const score: Score = {
  title: 'Soaring',
  key: 'C',
  meter: '4/4',
  tempo: 88,
  room: 'chapel',
  form: [
    { loud: 'p mp', chords: 'C | Am | F | G', harp: '~ 0 1 2 3 4 5 6 7', bells: "z4 g4 | z4 e4 | z4 c'4 | z4 d4" },
    { loud: 'mp', chords, flute: flight, viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 c2 d2', harp },
    {
      loud: 'p mp',
      pace: 0.96,
      chords: 'Am | Em | D7/F# | G | Dm | Am | F | G',
      viola: 'e6 c2 | B6 G2 | A4 ^f4 | g4 d2 e2 | f6 d2 | c4 e4 | a4 f4 | d8',
      harp: '~G, 0 . 2 . 3 . . . | 0 . 2 . 3 . 2 .',
    },
    {
      loud: 'mp mf',
      chords: 'C | G/B | Bb | F/A | F | C/E | Dm7 | G7',
      flute: "g2 c'2 e'4 | d'2 b2 g4 | f2 _b2 d'4 | c'2 a2 f4 | a2 c'2 f'4 | e'2 c'2 g4 | f2 a2 c'2 a2 | b6 z2",
      viola: 'E4 G4 | G4 D4 | F4 D4 | F4 A4 | F4 A4 | G4 E4 | F4 A4 | G6 z2',
      harp,
    },
    // One stands still and listens how high it is.
    {
      loud: 'mp',
      chords: 'Fmaj7 | Em7 | Dm7 | Gsus4 G',
      harp: '~G, 0 . 2 . 3 . 4 .',
      bells: "a4 e'4 | z4 d'4 | z4 c'4 | z4 b4",
    },
    {
      loud: 'mf f',
      chords,
      flute: higherStill,
      viola: 'z8 | G4 B4 | z8 | A4 F4 | z8 | G4 B4 | A4 F4 | G8',
      cello: 'c8 | B8 | A8 | F6 z2 | A8 | G8 | F4 G4 | c6 z2',
      harp,
    },
    {
      loud: 'f mp',
      chords: 'F | D/F# | G | E7/G# | Am | F | Dm7 | G',
      cello: "c'3 b a4 | d'3 c' a4 | b3 a g4 | e'3 d' b4 | c'2 b2 a2 e2 | a3 g f4 | c'2 d' c' a2 f2 | b6 z2",
      tenor: 'A,8 | A,8 | G,8 | ^G,8 | A,8 | A,8 | F,8 | D,6 z2',
      harp: '~C, 0 . 2 3 . 2 3 .',
      tune: 'cello',
    },
    {
      loud: 'mp p',
      chords: 'F/A | Em/G | Dm7 | G7',
      flute: "f2 a2 c'4 | b2 g2 e4 | f2 e2 d4 | B6 z2",
      viola: 'c4 A4 | G4 B4 | A4 F4 | F6 z2',
      harp,
    },
  ],
};

export default play(score);
