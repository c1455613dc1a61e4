import { tremolo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The streets of Feline: two who have known each other too long. He (the mandolin) makes a claim that ends on A. She (the oboe)
// says it was B, explains it at length, and ends on A without noticing; when he explains it, he ends on B. When the street is empty
// it turns out to have been neither, so nobody may play a B flat before that. Their other idea is the grey sky: a look upwards that
// stays there, a fourth at first, and at last the octave.

const reasons = (b: string) => `d2 e2 | f3 g a2 d2 | ${b} g2 z2 | a3 g f2 c2 | .c2 .c2 f2 g2 | a3 b c'2 e2 | ; b3 a g4`;
const besides = "a2 g2 f2 e2 | d2 d'4 c'2 | b4 g2 z2 | f2 g2 a2 f2 | g3 f e2 ^c2";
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
    { loud: 'f', chords: 'Dm | Dm/F', mandolin: 'f3 e d2 A2 | .A2 .A2 z4', bass: 'D4 A,4 | F2 E2 D2 E2' },
    {
      loud: 'mp mf',
      chords: 'Dm | G | F/A | G | F | C/E | Dm7 | G | Am | F | G/B | Em/G | Dm/F | A7/C# | Dm | Dm/F',
      oboe: `f3 e d2 B2 | .B2 .B2 ${reasons('b4')} | z2 c'4 b2 | ${besides} | f3 e d2 A2 | .A2 .A2 z4`,
      bass: 'D2 E2 F2 D2 | G,2 A,2 B,2 G,2 | A,2 C2 F2 A,2 | G,2 D2 B,2 G,2 | F,4 A,2 C2 | E,4 G,2 C2 | D2 E2 F2 D2 | G,2 .G,2 z4 | A,4 E4 | F2 E2 D2 C2 | B,2 D2 G2 B,2 | G,2 B,2 E2 G,2 | F,2 A,2 D2 F,2 | E2 ^C2 A,2 ^C2 | D2 E2 F2 D2 | F2 E2 D2 z2',
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 .B,2 .D2 | E6 D2 | C8 | D8 | B,8 | A,6 D2 | ^C4 G,4 | z8 | z8',
      drum: feet,
      tune: 'oboe',
    },
    { loud: 'mf', chords: 'Dm | G', mandolin: 'z4 d2 B2 | .B2 .B2 z4', bass: 'D4 z4 | G,4 z4' },
    // To quarrel properly one has to stand still.
    {
      loud: 'mf p',
      chords: 'C/E | Dm/F | Em/G | Am | G/B | C | Dm/F | C6/E',
      oboe: "g f .e2 z4 | a g .f2 z4 | b a .g2 z2 .b2 | c'2 b2 a4 | g2 b4 a2 | g2 e3 d c2 | d2 A3 G F2 | G2 z6",
      mandolin: 'z4 g f .e2 | z4 a g .f2 | z4 b a .g2 | z4 .a2 .a2 | z8 | z8 | z4 .A2 .A2 | z4 .A2 z2',
      bass: '~ 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 0 . 0 .',
      tune: 'oboe',
    },
    // They look up, each time a little further, and for once nobody says anything. The seventh is her B, and it hurts.
    {
      loud: 'p mp',
      pace: 0.96,
      bow: 16,
      chords: 'F | Am/E | C/E | G/D | F | C/E | Dm7 | Cmaj7/E | Am | Dm7/F | Fmaj7/A | G/B | Am/C | Dm7 | G7/B | F/A',
      viola:
        "c2 f6 | e2 c2 A4 | c2 g6 | f3 e d2 B2 | c2 a6 | g f e2 c4 | d4 z4 | c2 b6 | a3 g e2 c2 | d e f2 a4 | c2 c'6 | b a g2 d2 f2 | e4 a2 g2 | f3 e d2 c2 | d3 e B2 d2 | c6 z2",
      cello:
        'F4 G2 A2 | E4 C4 | E4 G2 E2 | D4 G4 | F4 C2 F2 | E6 C2 | D2 F2 A2 F2 | E8 | A4 E4 | F6 G2 | A4 F4 | B4 G4 | c4 E4 | D4 F4 | B,4 G,4 | A,6 C2',
      lute: '~C, . . . . 2 . 3 . | . . . . . . . . | . . . . 2 . 3 . | . . 2 . . . . . | . . . . 2 . 3 . | . . . . 3 . . . | . . 2 . 3 . 4 . | . . . . . . . .',
      tune: 'viola',
    },
    // He explains it to her, in her own words, and she looks out of the window.
    {
      loud: 'mp mf',
      chords: 'Dm | A/C# | F/C | G/B | F/C | C/E | Dm7/F | G',
      mandolin: `f3 e d2 A2 | .A2 .A2 ${reasons(tremolo('b', 4))}`,
      oboe: 'D2 A6 | A4 z4 | C2 A6 | G4 z4 | C2 c6 | G4 z4 | z8 | z8',
      bass: '~ 0 . . . 0 . . . | 0 . . . . . 0 . | 0 . . . 0 . . . | 0 . . . 0 . 0 .',
      drum: feet,
      tune: 'mandolin',
    },
    // Until she can't bear it and takes them back.
    {
      loud: 'mf f',
      chords: 'Am | F | G/B | Em/G | Dm/F | A7/C# | Dm | G',
      oboe: `c'6 b2 | ${besides} | f3 e d2 B2 | .B2 .B2 z4`,
      mandolin: 'z4 .e2 .e2 | z8 | z8 | z4 .B2 .B2 | z4 .A2 .A2 | z8 | z4 .A2 .A2 | z4 .A2 .A2',
      viola: 'E6 D2 | C8 | D8 | B,8 | A,6 D2 | ^C4 G,4 | z8 | z8',
      bass: 'A,2 C2 E2 C2 | F2 E2 D2 C2 | B,2 D2 G2 B,2 | G,2 B,2 E2 G,2 | F,2 A,2 D2 F,2 | E2 ^C2 A,2 ^C2 | D4 z4 | G,4 z4',
      drum: `${feet} | D . . k T . . . | D . k . T . . k | D . . k T . . . | D . k . T . . k | D . . . . . . . | D . . . . . . .`,
      tune: 'oboe',
    },
    // The street is empty. He begins again, for something to say, and the last note is one that neither of them had thought of.
    {
      loud: 'mp',
      pace: 0.9,
      chords: 'Dm | Bb/D | Bb/D | Gm/Bb',
      mandolin: 'f3 e d2 z2 | z4 d2 _B2 | ._B2 ._B2 z4 | z8',
      viola: 'z8 | z8 | D8- | D8',
      bass: 'D4 A,4 | D4 F4 | D4 _B,4 | _B,4 D4',
      tune: 'mandolin',
    },
    {
      loud: 'p mp',
      pace: 0.92,
      chords: 'Bb/D | Bb | Gm/Bb | C7',
      oboe: 'f3 e d2 _B2 | ._B2 ._B2 z2 d2 | g3 f d2 _B2 | c4 z4',
      viola: 'z8 | z8 | _B,4 D4 | E6 G2',
      lute: '~C, . . . . . . . . | . . . . 123 . . . | . . . . . . . . | . . 1 . 2 . 3 .',
      bass: '~ 0 . . . . . . .',
      tune: 'oboe',
    },
    // The sky once more, with that note in it, and his claim under it fits as if it had been made for that. It is the only time that
    // both of them are in the right at once.
    {
      loud: 'mf f',
      bow: 8,
      chords: 'F | Am/E | C/E | Dm | F/A | C/G | C7/E | F | F/A | Bb/D | Gm C7 | F/A',
      oboe: "c2 f6 | e2 c2 A4 | c2 g6 | f3 e d2 z2 | c2 a6 | g f e2 c4 | c2 _b6 | a g f2 z4 | c2 c'6 | c'2 d'4 c'2 | _b2 a2 e2 g2 | f6 z2",
      mandolin:
        'A3 G F2 C2 | .C2 .C2 z4 | G3 F E2 D2 | .D2 .D2 z4 | A3 G F2 E2 | .E2 .E2 z4 | _B3 A G2 C2 | .C2 .C2 z4 | A3 G F2 C2 | F3 _B F2 D2 | z8 | z4 .A2 .A2',
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | F8 | F8 | D4 E4 | F8',
      bass: '~ 0 . . . 3 . . . | 0 . . . 3 . 2 . | 0 . . . 3 . . . | 0 . . 0 3 . 2 .',
      drum: feet,
      tune: 'oboe',
    },
    // Then both begin to speak at the same moment.
    {
      loud: 'mf f',
      chords: 'Dm | Asus2 | Asus2/E | Asus2',
      oboe: 'f3 e d2 B2 | .B2 .B2 z4 | .B2 z2 .B2 z2 | .B2 z6',
      mandolin: 'F3 E D2 A2 | .A2 .A2 z4 | z2 .A2 z2 .A2 | z2 .A2 z4',
      bass: 'D4 z4 | A,4 z4 | E4 z4 | A,2 z2 E,2 A,2',
      drum: '~ D . . k T . . . | D . k . T . . . | D . k . T . k . | D . k . . . . .',
      tune: 'oboe',
    },
  ],
};

export default play(score);
