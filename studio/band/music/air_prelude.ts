import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house: drawers, a journal, a wheel of signs. Whoever reads here has company. The reader is the oboe; one
// finds her at the end of a sentence, and the bass goes down the stairs under her first page and up again under the second. The
// voice in the amulet bows to her ("Vanishing"), and reads on where she has turned away. The music box on the shelf plays the
// gavotte of the lady of the house ("Ice Demon"). When the lamp burns brighter she reads the page again, to its last word, and that
// word is a friendlier one than the first time. Then she bows too.

const page = "A4 d2 | f3 g a2 | g2 f2 e2 | f c'4 a | d4 g2 | a3 _b c'2 | _b2 a2 g2 | e3 z e g";
const lastWords = "^c'3 b a g | f4 e2";
const overleaf = `a4 d2 | _b3 a g2 | a2 _b2 c'2 | c'2 e'3 d' | d'2 b3 z | ${lastWords} | d4 z2`;

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '3/4',
  tempo: 84,
  room: 'cellar',
  form: [
    { loud: 'mp', chords: 'A | Dm/F . A7', oboe: lastWords, lute: 'A,,2 E, A, ^C E | F,,2 A, D A,, G,' },
    {
      loud: 'mp',
      chords: 'Dm | Dm/C | C7/Bb | F/A | Gm | F | C7/E | A7/C# | Dm | C7/E | F | C/G | G#dim7 | A/G | Dm/F . A7 | Dm',
      oboe: `${page} | ${overleaf}`,
      viola:
        'z6 | z6 | z2 C2 E2 | F5 z | D4 E2 | F4 C2 | _B,4 C2 | ^C4 E2 | F3 E D2 | E4 C2 | F4 A2 | G4 E2 | D4 F2 | E4 ^C2 | D4 ^C2 | z2 A,2 D2',
      bass: 'D6 | C6 | _B,6 | A,6 | G,6 | F,6 | E,6 | ^C,4 E,2 | D,6 | E,6 | F,6 | G,6 | ^G,6 | G,6 | F,4 A,2 | D,6',
      lute: '~D, . . 2 . . . | . . . . 3 . | . . 2 . 3 . | . . . . 2 3 | . . 3 . . . | . . 2 . . 3 | . . . . 3 . | . . 2 . . . | . . 2 . 3 . | . . 3 . 2 . | . . 2 3 . . | . . 2 . 3 4 | . . 3 . . . | . . 2 . . . | . . 2 . . . | . . 2 3 4 .',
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
    // Now the voice reads, and it is her page. The wheel has not stopped: it turns on above him, and he doesn't mind it.
    {
      loud: 'mp',
      chords: 'Dm | Dm/C | C/E | F | Gm | F | C7/E | A7/C#',
      cello: page,
      celesta: "z6 | f2 .a .a g a | z6 | a2 .f .f g a | z6 | c'2 .a .a _b c' | z6 | g2 .e z .^c z",
      bass: '~ 0 . . 0 . .',
      viola: '~C, 12 | 12 | 12 | 1',
      tune: 'cello',
    },
    // He turns it over, and the story goes on as it doesn't in the book. It ends well.
    {
      loud: 'mf',
      chords: 'F/A | Gm/Bb | C7 | F | Gm/Bb | F/C | C7 | F',
      cello: "c'2 a f3 | d'2 _b g3 | e'3 d' c' _b | a f c'3 a | d'4 c' _b | a2 f2 c'2 | _b2 g e3 | f5 z",
      oboe: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z2 c' a f2",
      viola: 'C4 F2 | D4 G2 | E4 G2 | F4 C2 | D4 G2 | F4 C2 | E4 _B,2 | A,2 C2 A,2',
      lute: '~C, . . 2 . 3 . | . . 2 . 3 . | . . 3 . 4 . | . . 2 3 4 . | . . 2 . 3 . | . . 2 . 3 . | . . 3 . . . | . . 2 3 4 .',
      bass: '~ 0 . . . . . | 0 . . . 0 .',
      tune: 'cello',
    },
    // One looks up, and thinks of something that isn't in any book.
    {
      loud: 'mf mp',
      chords: 'F | C/E | Dm | Gm/Bb | F/A | Bb | C7/E | F | Dm | G7/B | E7/B | Am',
      viola: lower(
        "c2 f3 e | e d c4 | A2 d3 c | _B2 d g a _b | c'3 a3 | d'3 c' _b a | g2 _b3 a | a f c4 | d2 a3 g | f d B4 | d2 B3 ^G | A5 z",
      ),
      oboe: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z2 f' c' a2 | z6 | z6 | z6 | z2 e' c' a2",
      cello: 'F4 C2 | E4 C2 | D4 A,2 | _B,4 D2 | A,4 C2 | _B,4 D2 | E4 C2 | F4 C2 | D4 F2 | B,4 D2 | B,4 E2 | A,6',
      lute: '~C, . . 2 . . . | . . . . 2 . | . . 2 . . . | . . 2 . 3 . | . . 2 3 4 . | . . 2 . 3 . | . . 2 . 3 2 | . . 2 . 3 . | . . 1 . 2 . | . . . . 1 . | . . 2 . . . | . . . . . .',
      tune: 'viola',
    },
    // The spring runs out before the tune does.
    {
      loud: 'mf',
      chords: 'Am | G#dim7 | Am/C | A7',
      slowing: true,
      celesta: 'c3 {c}B A2 | f2 ^G2 {c}B2 | A B c2 d2 | e4 .e2',
      lute: '~E, 0 . . . . .',
    },
    // Somebody has turned up the lamp. It is the same page, and the room is friendlier than one had thought.
    {
      loud: 'mp mf',
      chords: 'F | Dm | C | F/A | Gm | Dm/F | C7/E | A7/C# | D7/F# | Gm | F/C | Am/C | E7/B | A/G | Dm/F . A7 | D',
      oboe: `${page} | ${overleaf}`,
      cello:
        'F4 A2 | d3 c F2 | G4 E2 | z2 A3 c | _B4 d2 | A4 F2 | z2 G3 _B | A4 ^c2 | z2 d3 c | _B4 d2 | c4 A2 | c6 | B4 ^G2 | A4 ^c2 | d4 ^c2 | A6',
      celesta: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z2 ^f a d'2",
      bass: '~ 0 . . . . . | 0 . . . 0 . | 0 . . . . . | 0 . 0 . 0 . | 0 . . . . . | 0 . . . 0 . | 0 . . . . . | 0 . 0 . 0 . | 0 . . . 0 . | 0 . . . . . | 0 . . . 0 . | 0 . 0 . 0 . | 0 . . . . . | 0 . . . 0 . | 0 . . . 0 . | 0 . . . . .',
      lute: '~D, . . 2 . 3 . | . . 2 3 4 . | . . 2 . . 3 | . . 2 . 4 . | . . 2 . 3 . | . . 2 3 4 . | . . 2 . . 3 | . . 2 . 4 . | . 2 . 3 . 2 | . 2 . 3 4 . | . 2 3 4 . 3 | . 2 3 4 . . | . . 3 . 4 . | . 2 . 3 4 . | . . 2 . . . | . 2 3 4 5 .',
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
