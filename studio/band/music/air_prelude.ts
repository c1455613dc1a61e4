import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house: drawers, a journal, a wheel of signs. Whoever reads here has company. The reader is the oboe,
// and the bass goes down the stairs under her first page and up again under the second. The voice in the amulet bows to her once
// ("Vanishing"); at last she bows by herself. The music box on the shelf plays the gavotte of the lady of the house ("Ice Demon").

const page = "A4 d2 | f3 g a2 | g2 f2 e2 | f2 c'4 | _b4 a g | a2 a g f2 | g2 _b2 a g";
const overleaf = "a4 d2 | _b3 a g2 | a2 _b2 c'2 | c'2 e'3 d' | d'2 b4 | ^c'3 b a2 | g2 f2 e2";

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '3/4',
  tempo: 84,
  room: 'cellar',
  form: [
    { loud: 'mp', chords: 'Dm | A7/C#', lute: 'D,2 A, D E F | ^C,2 A, E G E' },
    {
      loud: 'mp',
      chords: 'Dm | Dm/C | C7/Bb | F/A | Gm | F | C7/E | A7/C# | Dm | C7/E | F | C/G | E7/G# | A | Gm/Bb . A7 | Gm/Bb',
      oboe: `${page} | e3 f g2 | ${overleaf} | d4 z2`,
      viola:
        'z2 F3 E | D4 F2 | C4 E2 | A,2 C2 F2 | D4 E2 | F4 C2 | _B,4 C2 | ^C4 E2 | F3 E D2 | E4 C2 | F4 A2 | G4 E2 | D4 E2 | E3 D ^C2 | D4 ^C2 | z _B, D2 G2',
      bass: 'D6 | C6 | _B,6 | A,6 | G,6 | F,6 | E,6 | ^C,4 E,2 | D,6 | E,6 | F,6 | G,6 | ^G,6 | A,4 A,2 | _B,4 A,2 | _B,6',
      lute: '~D, . . 2 . . . | . . . . 3 .',
    },
    // He asks twice, and the second time the bass gives way.
    {
      loud: 'mp',
      chords: 'Bb/A | A | Bb/D | C7/E',
      cello: 'f3 d3/2 ^c/2 d | ^c5 z | f3 d3/2 e/2 f | g3 _b2 g',
      celesta: "z6 | z2 e'2 ^c'2 | z6 | z6",
      bass: '~ 0 . . . . .',
      tune: 'cello',
    },
    // One looks up, and thinks of something that isn't in the book.
    {
      loud: 'mp mf',
      chords: 'F | C | Dm | Bb | C7 | Dm/F | G7/B | C/E | F/A | F | Gm | D7/F# | Gm/Bb | Dm/F | Am/E E7 . | Am/C',
      viola: lower(
        "c2 f3 e | e3 d c2 | A4 c2 | d2 _b3 a | g2 g a _b2 | a3 f d2 | f3 e d2 | c2 g2 e2 | f2 c'3 _b | a3 g f2 | _b2 d'3 c' | c'2 a2 ^f2 | g3 a _b2 | a3 f d2 | c2 B2 ^G2 | A5 z",
      ),
      cello:
        'F4 G2 | C4 E2 | D4 C2 | _B,4 D2 | C4 E2 | F4 D2 | B,4 D2 | E4 G2 | A4 G2 | F4 A2 | G4 _B2 | ^F4 D2 | _B,4 D2 | F4 D2 | E6 | C6',
      lute: '~F, . . 2 . 3 . | . . . . 2 .',
      tune: 'viola',
    },
    // The spring runs out before the tune does.
    {
      loud: 'p',
      chords: 'Am | G#dim7 | Am/C | A7',
      slowing: true,
      celesta: 'c3 {c}B A2 | f2 ^G2 {c}B2 | A B c2 d2 | e4 .e2',
      lute: '~E, 0 . . . . .',
    },
    // The voice reads aloud now, from the same book. He has opened it at the second page, and she looks over his shoulder.
    {
      loud: 'mp mf',
      chords: 'Dm/F | C7/E | Dm | Am | E7/G# | A7/G | Dm/F | Bb | Dm/F | Bb/D | C | F/A | Gm | F | C7/E | A7',
      cello: `${overleaf} | d3 e f2 | ${page} | e5 z`,
      oboe: "z2 f2 d2 | e4 z2 | z6 | z6 | z2 b2 ^g2 | a4 z2 | z6 | f4 z2 | z2 a3 g | f4 z2 | z6 | z2 a2 g2 | g4 _b2 | c'4 z2 | z6 | z2 e2 ^c2",
      bass: '~ 0 . . . . .',
      viola: '~D, 12',
      tune: 'cello',
    },
    // The wheel of signs turns in twos while the house counts three, until something behind it gives.
    {
      loud: 'mp',
      chords: 'Dm | G/B | C/E | F | Bdim | E7/B | Am | F/A',
      oboe: "a g a f3 | g3 b a b | c' b c' g3 | a3 f3 | f e f d3 | ^g3 b a b | c' b a2 e2 | f5 z",
      lute: '~D, 0 . 2 . 3 . | 0 2 . 3 . 2',
      celesta: "z6 | z6 | z6 | z3 c'3 | z6 | z6 | z6 | z3 c'3",
    },
    // Somebody has turned up the lamp. It is the same page, and the room is friendlier than one had thought.
    {
      loud: 'mp mf',
      chords: 'F | Dm | C | F/A | Gm | Dm/F | C7/E | A7/C# | D7/F# | Gm | F/C | C7/Bb | G7/B | A | Gm/Bb . A7 | Dm/F',
      oboe: `${page} | e3 f g2 | ${overleaf} | d4 z2`,
      cello:
        'F4 A2 | d3 c A2 | G4 E2 | z2 A3 c | _B4 G2 | A4 F2 | z2 G3 _B | A4 ^c2 | z2 d3 c | _B4 d2 | c4 A2 | G4 c2 | d4 B2 | e4 ^c2 | d4 ^c2 | z2 A3 F',
      bass: '~ 0 . . . . . | 0 . . . 0 .',
      lute: '~D, . . 2 . 3 .',
      tune: 'oboe',
    },
    { loud: 'mp', chords: 'Bb/A | A', oboe: 'f3 d3/2 ^c/2 d | e5 z', viola: 'D6 | ^C6', bass: '~ 0 . . . . .' },
  ],
};

export default play(score);
