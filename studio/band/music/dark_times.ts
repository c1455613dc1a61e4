import { lower, tremolo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The streets of Feline: two who have known each other too long. He (the mandolin) makes a claim that ends on A. She (the oboe)
// says it was B, explains it at length, and ends on A without noticing; when he explains it, he ends on B. When the street is empty
// it turns out to have been neither. Their other idea is the grey sky: a look upwards, a fourth at first, and at last the octave.

const reasons = (b: string, c: string, d: string, e: string) =>
  `d2 e2 | f3 g a2 d2 | ${b} a2 g2 | a3 g f2 c2 | .c2 .c2 f2 g2 | a3 b c'2 e2 | ; b3 a g4 | z2 ${c} b2 | ; a2 g2 f2 e2 | d2 ${d} c'2 | ${e} a2 f2 | g2 a2 _b2 g2 | a3 g e2 ^c2`;
const feet = '~ D . . k T . . . | D . k . T . . k';

export const score: Score = {
  title: 'Dark Times',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.03, 0, 0.03],
  bow: 4,
  form: [
    { loud: 'mf', chords: 'Dm | Dm/F', mandolin: 'f3 e d2 A2 | .A2 .A2 z4', bass: 'D4 A,4 | F2 E2 D2 E2' },
    {
      loud: 'mp mf',
      chords: 'Dm | G | F/A | G | F | C/E | Dm7 | G | Am | F | Bb | Gm F | Em7b5 | A7/C# | Dm | Dm/F',
      oboe: `f3 e d2 B2 | .B2 .B2 ${reasons('b4', "c'4", "d'4", '_b4')} | f3 e d2 A2 | .A2 .A2 z4`,
      bass: 'D2 E2 F2 D2 | G,2 A,2 B,2 G,2 | A,2 C2 F2 A,2 | G,2 D2 B,2 G,2 | F,2 G,2 A,2 F,2 | E,2 G,2 C2 E2 | D2 E2 F2 D2 | G,2 A,2 B,2 G,2 | A,2 C2 E2 C2 | F2 E2 D2 C2 | _B,2 D2 F2 D2 | G,2 D2 F2 C2 | E2 D2 _B,2 G,2 | ^C2 E2 A,2 ^C2 | D2 E2 F2 D2 | F2 E2 D2 z2',
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | E6 D2 | C8 | D4 F4 | D4 C4 | _B,8 | A,4 G,4 | z8 | z8',
      drum: feet,
      tune: 'oboe',
    },
    { loud: 'mf', chords: 'Dm | G', mandolin: 'z4 d2 B2 | .B2 .B2 z4', bass: 'D4 z4 | G,4 z4' },
    // To quarrel properly one has to stand still.
    {
      loud: 'mf p',
      chords: 'C/E | Dm/F | Em/G | Am | G/B | C | Dm/F | C/E',
      oboe: "g f e2 z4 | a g f2 z4 | b a g2 z2 b2 | c'2 b2 a4 | g2 b4 a2 | g2 e3 d c2 | d2 A3 G F2 | G4 A2 B2",
      mandolin: 'z4 g f .e2 | z4 a g .f2 | z4 b a .g2 | z4 .a2 .a2 | z8 | z8 | z4 .A2 .A2 | z8',
      bass: '~ 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 0 . 0 .',
      tune: 'oboe',
    },
    // They look up, each time a little longer, and for once nobody says anything.
    {
      loud: 'p mp',
      pace: 0.96,
      chords: 'F | F/A | C/E | C | Dm7 | Am/C | Gm | Bb/F | C/E | D7/F# | Gm | Bb/D | F/A | Dm7 | C7/E | F',
      viola:
        "c4 f4- | f2 e2 c2 A2 | c4 g4- | g2 f e d2 e2 | c4 a4- | a2 g f e2 c2 | d4 _b4- | _b2 a g f2 d2 | c4 c'4- | c'3 a ^f2 d2 | _b3 a g2 d2 | f4 e2 d2 | c4 f4- | f2 e d c2 A2 | G3 A _B2 c2 | A6 z2",
      cello:
        'F4 G2 A2 | A4 F4 | E4 F2 G2 | C4 G,4 | D4 E2 F2 | C4 A,4 | G,4 _B,2 G,2 | F4 D4 | E4 F2 G2 | ^F4 D4 | G4 D4 | D4 _B,4 | A,4 _B,2 C2 | D4 C4 | E4 C4 | F6 C2',
      lute: '~C, . . . . 3 . . . | . . 3 . . . . .',
      tune: 'viola',
    },
    // The street is empty. He begins again, for something to say, and the last note is one that neither of them had thought of.
    {
      loud: 'mp',
      pace: 0.92,
      chords: 'Dm | Dm/C | Bb | Gm/Bb',
      mandolin: `f3 e d2 z2 | z4 f2 e2 | ${tremolo('d', 4)} ${tremolo('_B', 4)} | z2 f e d2 _B2`,
      viola: 'z8 | z4 A,4 | z8 | _B,4 z4',
      bass: 'D4 z4 | C4 z4 | _B,4 z4 | _B,4 z4',
      lute: '~D, . . . . 2 . . . | . . . . . . 2 .',
      tune: 'mandolin',
    },
    {
      loud: 'p mp',
      pace: 0.92,
      chords: 'Eb | Eb/G | Gm/Bb | A7/C#',
      oboe: 'g3 f _e2 _B2 | _B2 g4 f2 | d3 c _B2 G2 | A4 ^c2 e2',
      viola: '_B,8 | _B,8 | _B4 D4 | E8',
      bass: '~ 0 . . . . . . .',
      tune: 'oboe',
    },
    // He explains it to her, in her own words, and she looks out of the window.
    {
      loud: 'mp mf',
      chords: 'Dm | A/C# | F/C | G | F | C/E | Dm7 | G | F/A | Dm | G/B | C7 F | Gm/Bb | A7/C# | Dm | G',
      mandolin: `f3 e d2 A2 | .A2 .A2 ${reasons(tremolo('b', 4), tremolo("c'", 4), tremolo("d'", 4), tremolo('_b', 4))} | f3 e d2 B2 | .B2 .B2 z4`,
      oboe: "d4 a4- | a2 g2 e4 | c4 a4- | a2 g f d4 | c4 c'4- | c'2 b a g4 | z8 | z8 | z8 | z8 | z8 | z8 | d'4 _b4 | a4 g4 | z8 | z8",
      bass: '~ 0 . . . 0 . . . | 0 . . 0 0 . . .',
      drum: feet,
      tune: 'mandolin',
    },
    // The sky once more, and his claim under it fits as if it had been made for that. It is the only time that both of them are in
    // the right at once.
    {
      loud: 'mf f',
      chords: 'F | F/A | C/E | C/G | F/A | Dm | Bb | Gm | F/A | Bb/D | Gm C7 | F/A',
      oboe: "c4 f4- | f2 e2 c2 A2 | c4 g4- | g2 f2 e2 c2 | c4 a4- | a2 g2 f2 c2 | d4 _b4- | _b2 a2 g2 d2 | c4 c'4- | c'2 d'4 c'2 | _b2 a2 e2 g2 | f6 z2",
      mandolin:
        'A3 G F2 C2 | .C2 .C2 z4 | G3 F E2 C2 | .C2 .C2 z4 | F3 G A2 c2 | .A2 .A2 z4 | D3 F _B2 d2 | .d2 .d2 z4 | A3 G F2 C2 | F3 _B F2 D2 | z8 | z4 .A2 .A2',
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | F8 | F8 | D4 E4 | F8',
      bass: '~ 0 . . . 3 . . . | 0 . . 0 3 . 2 .',
      drum: feet,
      tune: 'oboe',
    },
    {
      loud: 'mp p',
      pace: 0.97,
      chords: 'F/A | Am/C | Dm/F | A7',
      viola: lower('c4 a4- | a2 g2 e2 c2 | A4 d4- | d2 ^c2 z4'),
      bass: '~ 0 . . . . . . .',
      lute: '~C, . . . . 3 . . . | . . 3 . . . . .',
      tune: 'viola',
    },
  ],
};

export default play(score);
