import { tremolo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The streets of Feline: two who have known each other too long. He (the mandolin) makes a claim that ends on A; she (the oboe)
// says it was B. Later they have changed sides and don't notice. When the street is empty it turns out to have been neither.
// Their other idea is the grey sky: a look upwards, a fourth at first, then a fifth, a sixth, and at last the octave.

const steps = '~ 0 . . . 3 . . . | 0 . . 0 3 . 2 .';
const stroll = { bass: steps, drum: '~ D . . k T . . . | D . k . T . . k' };
const chops = '~E, . . 23 . . . 23 . | . . 23 . . 3 2 .';
const proofChords = 'Dm | F/A | G | C';

export const score: Score = {
  title: 'Dark Times',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.03, 0, 0.03],
  form: [
    { loud: 'mf', chords: 'Dm | Dm/F', mandolin: 'f3 e d2 A2 | .A2 .A2 z4', bass: 'D4 A,4 | F4 z2 E2' },
    { loud: 'mp', chords: 'Dm | G/B', oboe: 'f3 e d2 B2 | .B2 .B2 z4', bass: 'D4 A,4 | B,4 z2 C2', lute: chops },
    // He proves it: the claim again, from the bottom up.
    {
      loud: 'mp mf',
      chords: proofChords,
      mandolin: `A2 d3 e f2 | a2 ${tremolo('f', 4)} e2 | d2 ${tremolo('b', 4)} a2 | g2 e2 z4`,
      oboe: 'z8 | z8 | z8 | z6 g2',
      lute: '~D, . . 2 . . . . . | . . 23 . . . 2 .',
      ...stroll,
    },
    {
      loud: 'mf mp',
      chords: 'Am/E | F/A | G Am | Dm',
      oboe: "c'4 b2 a2 | .f2 .f2 a2 c'2 | b2 a g e2 c2 | d6 z2",
      mandolin: 'z8 | z4 .f2 .c2 | z8 | z4 A2 c2',
      lute: chops,
      ...stroll,
      tune: 'oboe',
    },
    // They look up, each time a little longer. The third look comes down as if nothing were wrong.
    {
      loud: 'p mp',
      pace: 0.96,
      chords: 'F | F/A | C/E | C/G | Dm/F | F | Bb | F',
      viola: 'c4 f4- | f2 e2 c2 A2 | c4 g4- | g3 f e2 c2 | d4 z4 | c2 a6- | a2 g f d2 _B2 | A6 z2',
      lute: '~C, 0 . . 2 . 3 . . | 0 . . 2 3 . . . | 0 . . 2 . 3 . . | 0 . . . 2 . 3 . | 0 . . . . . . . | 0 . 2 3 4 . 3 . | 0 . 2 3 . . 2 . | 0 . . . 2 . . .',
      oboe: 'z8 | z8 | z8 | z8 | z4 A2 B2 | c6 z2 | z8 | z8',
      tune: 'viola',
    },
    // All right, A, she says. But he has thought about it, and can't wait until she has done.
    {
      loud: 'mp mf',
      chords: 'Dm | Dm/F',
      oboe: 'z4 d2 A2 | .A2 .A2 z4',
      mandolin: 'z8 | z4 {e}d2 B2',
      lute: chops,
      ...stroll,
      tune: 'oboe',
    },
    { loud: 'mf', chords: 'G/B', mandolin: '.B2 .B2 z4', ...stroll },
    // To quarrel properly one has to stand still.
    {
      loud: 'mf',
      chords: 'C/E | Dm/F | Em/G | Am/C',
      oboe: "g f e2 z4 | a g f2 z4 | b a g2 z2 b2 | c'2 b2 a4",
      mandolin: 'z4 g f .e2 | z4 a g .f2 | z4 b a .g2 | z4 .a2 .a2',
      bass: '~ 0 . . . . . . . | 0 . . . . . . . | 0 . . . 0 . . . | 0 . . . 0 . 0 .',
      tune: 'oboe',
    },
    {
      loud: 'mf p',
      chords: 'G/B | C | Dm/F | C/E',
      oboe: 'g2 b4 a2 | g2 e3 d c2 | d2 A3 G F2 | G6 z2',
      mandolin: 'z8 | z8 | z4 .A2 .A2 | z4 .G2 .G2',
      bass: steps,
      lute: '~E, . . 23 . . . . . | . . 23 . . . 2 .',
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
      chords: 'Eb | Eb/G | Gm/D | A7/C#',
      oboe: 'g3 f _e2 _B2 | _B2 g4 f2 | d3 c _B2 G2 | A6 z2',
      lute: '~D, 0 . 2 . 3 . . . | 0 . . 2 . . . .',
      viola: '_B,8 | _B,8 | _B4 D4 | E8',
      tune: 'oboe',
    },
    // The feet take it up and make it even, and before they know it they are going uphill.
    {
      loud: 'mp mf',
      chords: 'Dm | Dm | G | G/B | C | Dm/F | Em/G | C7',
      cello: "f2 e2 d2 A2 | .A2 .A2 z4 | B2 d2 g2 b2 | .b2 .b2 z4 | c2 e2 g2 c'2 | d'4 a2 f2 | b2 e'4 d'2 | c'4 z4",
      mandolin: 'z8 | z4 .a2 .f2 | z8 | z4 .b2 .g2 | z8 | z4 .a2 .f2 | z8 | z2 g2 _b2 g2',
      bass: 'z8 | z8 | z8 | z8 | C4 z2 E2 | F4 z2 F2 | G4 z2 E2 | C4 G,4',
      drum: stroll.drum,
      tune: 'cello',
    },
    // The sky once more, and his claim under it fits as if it had been made for that. It is the only time that all of them are
    // in the right at once.
    {
      loud: 'mf f',
      chords: 'F | F/A | C/E | C/G | F/A | Dm | Bb | Gm | F/C | Bb/D | Gm C7 | F',
      oboe: "c4 f4- | f2 e2 c2 A2 | c4 g4- | g2 f2 e2 c2 | c4 a4- | a2 g2 f2 c2 | d4 _b4- | _b2 a2 g2 d2 | c4 c'4- | c'2 d'4 c'2 | _b2 a2 e2 g2 | f6 z2",
      mandolin:
        'A3 G F2 C2 | .C2 .C2 z4 | G3 F E2 C2 | .C2 .C2 z4 | F3 G A2 c2 | .A2 .A2 z4 | D3 F _B2 d2 | .d2 .d2 z4 | A3 G F2 C2 | F3 _B F2 D2 | z8 | z4 .A2 .A2',
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | F8 | F8 | D4 E4 | F8',
      ...stroll,
      tune: 'oboe',
    },
    // Down again, each look a little shorter than the last, and he waits until it is over.
    {
      loud: 'mp p',
      pace: 0.97,
      chords: 'F/A | Am | C/E | G/B | F/A | Am/C | Dm/F | A7',
      viola: 'c4 a4- | a2 g2 e2 c2 | c4 g4- | g2 f2 d2 B2 | c4 f4- | f2 e2 c2 A2 | A4 d4- | d2 ^c2 z4',
      lute: '~C, 0 . . 2 . 3 . . | 0 . . 2 . . . . | 0 . . 2 . 3 . . | 0 . . . 2 . 3 .',
      mandolin: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 .A2 .A2',
      tune: 'viola',
    },
    // She explains it to him, in his own words.
    {
      loud: 'mp mf',
      chords: proofChords,
      oboe: 'a3 {a}g f2 d2 | c2 {g}f4 e2 | d2 b4 a2 | {a}g2 e2 z4',
      mandolin: 'z8 | z8 | z8 | z4 .E2 .C2',
      viola: 'A4 d4- | d2 c2 A2 F2 | G4 d4- | d2 c2 G2 E2',
      ...stroll,
      tune: 'oboe',
    },
    // Then it was B, says he. The last word is hers, and it is A.
    { loud: 'mf', chords: 'Dm | G/B', mandolin: 'f3 e d2 B2 | d2 b3 a f2', bass: steps, drum: stroll.drum },
    {
      loud: 'mf mp',
      chords: 'Am/C | Am',
      oboe: 'e3 d c2 B2 | A6 z2',
      mandolin: 'z8 | z4 .A2 .A2',
      bass: steps,
      lute: chops,
      drum: '~ D . . . T . . .',
      tune: 'oboe',
    },
  ],
};

export default play(score);
