import { lower, tremolo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Home: one room, little in the larder, and everybody in it. Whatever happens later, this is the tune one hums on the way. The
// viola has it first, for that is Mother; the others take it out of her hands before she has done. It comes to rest only once,
// near the end, when all are in.

const home = 'c3 d e2 | g4 e2 | a2 g2 e2 | d4 G2';

export const score: Score = {
  title: 'Thunderbird',
  key: 'C',
  meter: '3/4',
  tempo: 92,
  room: 'parlour',
  form: [
    { loud: 'p', chords: 'C | G7', lute: 'C2 G c e d | G,2 D G B G', viola: 'z6 | z4 G,2' },
    {
      loud: 'mp',
      chords: 'C | C/E | F | Gsus4 . G | Am | Dm7 | F/A | C/E | Dm | Am/C | Dm7/F . G | Am',
      viola: lower(`${home} | c3 d e2 | a4 g2 | c'4 b a | g4 e2 | f2 e d f2 | e4 c2 | d2 c2 B2 | c4 z2`),
      flute: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 G2',
      lute: '~G,, 0 . 2 3 0 . | 0 . 3 . 2 . | 0 . 2 3 0 . | 0 2 3 4 3 2',
    },
    // The children know it too, and climb where she went down.
    {
      loud: 'mp mf',
      chords: 'C | Em/B | Am | G | F/A | C/E | Dm | G7',
      flute: "c3 d e2 | g4 e2 | a2 b2 {d'}c'2 | d'4 b2 | c'2 d' c' a2 | g5 c | f2 g a f2 | d4 z2",
      viola: 'G6 | z2 B2 G2 | E4 A2 | z2 G2 B2 | A4 F2 | E4 G2 | A4 F2 | B,6',
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 G2',
      lute: '~G,, 0 . . 23 . 2 | 0 . 23 . . .',
    },
    {
      loud: 'mp',
      chords: 'Am | Dm7 | G7 | C',
      cello: 'c3 d e2 | a4 g2 | f2 e d B2 | c4 z2',
      mandolin: 'z6 | z6 | z6 | z3 c d e',
      lute: '~G,, 0 . 2 . 3 .',
    },
    // Somebody dances the first steps of home, in two, whatever the others count, and a spoon answers.
    {
      loud: 'mf',
      chords: 'F | F | C/E | C | Dm | Bb | G | G',
      mandolin: "f g a c'2 a | c'2 a z3 | c d e g2 e | g2 e z3 | d e f a2 f | d' c' _b f2 _b | b2 g d' b g | a2 b z3",
      lute: '~G,, 0 . 23 0 . 2 | 0 . 23 . . 2',
      drum: '~ . . . k . . | . . . k k k | . . . k . . | . . . k . k',
    },
    {
      loud: 'mf',
      chords: 'F | G7',
      mandolin: "a2 f g a c' | b2 g z3",
      lute: '~G,, 0 . 23 0 . 2 | 0 . 23 . . .',
      drum: '~ . . . k . . | . . . k k k',
    },
    // The coins are counted: the tune with holes in it. There is one less than yesterday, and nobody says so.
    {
      loud: 'mf mp',
      pace: 0.94,
      chords: 'Am | Em/G | F | G | Am | F | Fm | C/E',
      mandolin: `c3 z e2 | g2 z2 e2 | a2 z4 | d2 z2 G2 | c3 z e2 | a4 z2 | _a2 ${tremolo('_a', 2)} z2 | g4 z2`,
      lute: 'z2 E2 C2 | z2 B,2 D2 | z2 C2 E2 | z2 D2 B,2 | z2 E2 C2 | z2 C2 F2 | F4 C2 | E2 G2 z2 & A,,6 | G,,6 | F,,6 | G,,6 | A,,6 | F,,6 | F,,6 | E,,6',
      viola: 'z6 | z6 | z6 | z6 | z6 | z6 | _A4 F2 | G4 z2',
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 G2',
    },
    // One begins to plan, another has already understood; for two bars they live in a better house.
    {
      loud: 'p mp',
      chords: 'F | C/E | Dm/F | F/C | E/G# | E | Am | G/B',
      cello: "A3 B c2 | e6 | d3 e f2 | a5 f | e3 ^f ^g2 | b4 ^g2 | c'3 b a2 | g4 z2",
      flute: 'z6 | E3 F G2 | A4 z2 | z6 | z6 | e4 B2 | z6 | z4 G2',
      lute: '~G,, 0 . 23 . 23 . | 0 . . 23 . 2',
      tune: 'cello',
    },
    {
      loud: 'mp mf',
      chords: 'C | C/E | F | G | Am | Dm7 | C/G | Fm | C/E | Dm7 | G7 | C',
      flute:
        "c3 d e2 | g4 e2 | a2 b2 c'2 | d'4 b2 | c'3 d' e'2 | d'4 c' d' | e'2 d' b c'2 | c'4 _a2 | g5 e | f2 e2 d2 | d c d2 B2 | c4 z2",
      viola: 'z6 | z2 B2 G2 | z6 | z2 d2 G2 | A6 | z2 A2 d2 | c4 G2 | _A3 G F2 | G6 | z6 | G2 F2 D2 | E6',
      cello: '~ 0',
      mandolin: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 c d',
      lute: '~G,, 0 2 3 4 3 2 | 0 . 3 4 3 .',
    },
    // The spoon again, and the cello hums home under it as if it had always been its bass.
    {
      loud: 'mp',
      chords: 'C | Em/G | F/A | G | Am/C | F/A | Dm/F | E7',
      mandolin:
        "e f g [c'g]2 g | [bg]2 g z3 | f g a [c'a]2 a | [d'b]2 b z3 | a c' e' [e'c']2 c' | [c'a]2 a z3 | [d'a]2 a f2 a | [b^g]3 z3",
      viola: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 B,2',
      cello: 'C3 D E2 | G4 E2 | A2 G2 F2 | G4 G,2 | C3 D E2 | A4 G2 | F4 A2 | ^G6',
      lute: '~C, . . 23 . . .',
      drum: '~ . . . k . . | . . . k k k | . . . k . . | . . . k . k',
      tune: 'mandolin',
    },
    // The candle is put out. She hums on, and doesn't reach the end.
    {
      loud: 'mp p',
      chords: 'Am | Em/B | F | G | Am | Dm | F/A | G7',
      viola: lower(`${home.replace('d4 G2', 'd6')} | c3 d e2 | f5 d | c2 d2 c2 | B4 z2`),
      flute: 'z6 | z6 | z6 | z2 b2 g2 | z6 | z6 | z6 | z6',
      lute: '~G,, 0 . . . 23 . | 0 . . 2 . .',
    },
  ],
};

export default play(score);
