import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house: drawers, a journal, a wheel of signs. Whoever reads here has company. The reader is the oboe; one
// finds her in the middle of a sentence, and the bass goes down the stairs under her first page and up again under the second. The
// voice in the amulet bows to her ("Vanishing"). The music box on the shelf plays the gavotte of the lady of the house ("Ice Demon").
// When the lamp burns brighter she reads the page again, and stops at its highest word: she isn't the only one who reads. Then she
// bows too.

const page = "A4 d2 | f3 g a2 | g2 f2 e2 | f2 c'3 z | _b4 a g | a3 g f2 | g2 a _b c'2 | e4 z2";
const overleaf = "a4 d2 | _b3 a g2 | a2 _b2 c'2 | c'2 e'3 d'";

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '3/4',
  tempo: 84,
  room: 'cellar',
  form: [
    { loud: 'mp', chords: 'A | A7/C#', oboe: "^c'3 b a2 | g2 f e z2", lute: 'A,,2 E, A, ^C E | ^C,2 A, E G E' },
    {
      loud: 'mp',
      chords: 'Dm | Dm/C | C7/Bb | F/A | Gm | F | C7/E | A7/C# | Dm | C7/E | F | C/G | G#dim7 | A | Gm/Bb . A7 | Dm',
      oboe: `${page} | ${overleaf} | d'2 b3 z | ^c'3 b a2 | g2 f2 e2 | d4 z2`,
      viola:
        'z6 | z6 | z2 C2 E2 | F5 z | D4 E2 | F4 C2 | _B,4 C2 | ^C4 E2 | F3 E D2 | E4 C2 | F4 A2 | G4 E2 | D4 F2 | E3 D ^C2 | D4 ^C2 | z2 A,2 D2',
      bass: 'D6 | C6 | _B,6 | A,6 | G,6 | F,6 | E,6 | ^C,4 E,2 | D,6 | E,6 | F,6 | G,6 | ^G,6 | A,4 A,2 | _B,4 A,2 | D,6',
      lute: '~D, . . 2 . . . | . . . . 3 . | . . 2 . 3 . | . . . . 2 3 | . . 3 . . . | . . 2 . . 3 | . . . . 3 . | . . 2 . . .',
      tune: 'oboe',
    },
    // He asks twice, and the second time the bass gives way.
    {
      loud: 'mp',
      chords: 'Bb/A | A | Dm/A | C7/E',
      cello: 'f3 d3/2 ^c/2 d | ^c5 z | f3 d3/2 e/2 f | g3 _b2 g',
      celesta: "z6 | z2 e'2 ^c'2 | z6 | z6",
      bass: '~ 0 . . . . .',
      tune: 'cello',
    },
    // One looks up, and thinks of something that isn't in the book.
    {
      loud: 'mp mf',
      chords: 'F | C | Dm | Gm | C7/E | Dm/F | G7/B | C/E | F/A | F | Gm | D7/F# | Gm/Bb | Dm/F | C/E Em . | Am/C',
      viola: lower(
        "c2 f3 e | e3 d c2 | A4 c2 | d2 _b3 a | g2 g a _b2 | a3 f d2 | f3 e d2 | c2 g2 e2 | f2 c'3 _b | a3 g f2 | _b2 d'3 c' | c'2 a2 ^f2 | g3 a _b2 | a3 f d2 | c2 B2 G2 | A5 z",
      ),
      oboe: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 c'2 | a5 z | z6 | z6 | z6 | z6 | z6 | z6 | z2 e' c' a2",
      cello:
        'F4 C2 | C4 E2 | D4 C2 | G,4 D2 | E4 C2 | F4 D2 | B,4 D2 | E4 G2 | A4 C2 | F4 A2 | G4 _B2 | ^F4 D2 | _B,4 D2 | F4 D2 | E6 | C6',
      lute: '~C, . . 2 . 3 . | . . . . 2 . | . . 2 . . 3 | . . 3 . 2 . | . . 2 3 4 . | . . . . 3 . | . . 2 . 3 2 | . . . . . .',
      tune: 'viola',
    },
    // The wheel of signs turns in twos while the house counts three, until something behind it gives.
    {
      loud: 'mp',
      bow: 3,
      pace: 1.04,
      chords: 'Dm | G/B | C/E | F | Bdim | Em/B | Am | F#m',
      oboe: "a g a f2 z | g2 .b .b a b | c' b c' g2 z | a2 .f .f g a | f e f d2 z | g2 .b .b a b | c' b a .e .e z | a5 z",
      lute: '~D, 0 . 2 . 3 . | 0 2 . 3 . 2 | 0 . 2 . 3 . | 0 2 . 3 4 .',
      celesta: "z6 | z6 | z6 | z3 c'3 | z6 | z6 | z6 | z ^f a ^c' ^f'2",
      tune: 'oboe',
    },
    // The spring runs out before the tune does.
    {
      loud: 'mp',
      chords: 'Am | G#dim7 | Am/C | A7',
      slowing: true,
      celesta: 'c3 {c}B A2 | f2 ^G2 {c}B2 | A B c2 d2 | e4 .e2',
      lute: '~E, 0 . . . . .',
    },
    // The voice reads aloud now. It is a story that she doesn't know, and the floor stands still while he begins it. She reads
    // along over his shoulder.
    {
      loud: 'mp mf',
      bow: 6,
      chords: 'Dm | Dm/C | C7/Bb | F/A | Gm | F | C7/E | A7/C# | F/A | Gm | C7/E | F | G7 | C | Dm/F | A7',
      cello: `${page} | c'3 a f2 | d'3 _b g2 | c'2 _b g e2 | f3 g a2 | b2 g z d2 | e3 d c2 | a2 f2 d2 | e4 z2`,
      oboe: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 d'2 | c'5 z | z6 | z2 e'2 ^c'2",
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . 0 .',
      viola: '~C, 12 | 12 | 12 | 1',
      tune: 'cello',
    },
    // Somebody has turned up the lamp. It is the same page, and the room is friendlier than one had thought.
    {
      loud: 'mf',
      chords: 'F | Dm | C | F/A | Gm | Dm/F | C7/E | A7/C# | D7/F# | Gm | F/C | Am/C',
      oboe: `${page} | ${overleaf}`,
      cello: 'F4 A2 | d3 c A2 | G4 E2 | z2 A3 c | _B4 G2 | A4 F2 | z2 G3 _B | A4 ^c2 | z2 d3 c | _B4 d2 | c4 A2 | c6',
      bass: '~ 0 . . . . . | 0 . . . 0 . | 0 . . . . . | 0 . 0 . 0 .',
      lute: '~D, . . 2 . 3 . | . . 2 3 4 . | . . 2 . . 3 | . . 3 . 2 .',
      tune: 'oboe',
    },
    {
      loud: 'mp',
      chords: 'Bb/A | A | Bb/A | A',
      oboe: 'z6 | z6 | f3 d3/2 ^c/2 d | e5 z',
      celesta: "d'3 _b3 | ^c'5 z | z6 | z2 e'2 ^c'2",
      viola: 'D6 | ^C6 | D6 | ^C6',
      bass: '~ 0 . . . . .',
      tune: 'oboe',
    },
  ],
};

export default play(score);
