import { tremolo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The streets of Feline: two who have known each other too long. He (the mandolin) makes a claim that ends on A, a little before
// the beat, for he is sure of it. She (the oboe) says it was B, explains it at length, and ends on A without noticing; when he
// explains it, he ends on B. When the street is empty it turns out to have been neither, so nobody may play a B flat before that.
// Their other tune is the grey sky: a look upwards that stays there, a fourth at first, and at last the octave. It is theirs
// together, and it alone is sung to its end.

const reasons = (b: string) => `d2 e2 | f4 a2 d2 | ${b} g2 z2 | a3 g f c3 | .c2 .c2 f2 g2 | a2 b c'3 e2 | ; b2 a g5`;
const besides = "a2 g2 f2 e2 | d2 d'4 c'2 | b4 g2 z2 | f2 g2 a2 f2 | g3 f e2 ^c2";
const feet =
  '~ D . . k T . . . | D . k . T . . k | D . . k T . . . | D . . . T . k . | D . . k T . . . | D . k . T . . k | D . . k . . k . | D . k . T . . .';
// The same feet in no hurry.
const strolling =
  ' | D . . . T . . . | D . . . T . . k | D . . . . . k . | D . . . T . . . | D . . k T . . . | D . . . T . . k | D . k . T . . . | D . . . T . k k';

export const score: Score = {
  title: 'Dark Times',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.03, 0, 0.03],
  bow: 4,
  form: [
    {
      loud: 'f mf',
      chords: 'Dm | Dm/F | Dm | A7/E',
      mandolin: 'f3 e d A3 | .A2 .A2 z4 | a3 g f e d2 | .A2 .A2 .A2 z2',
      bass: 'D4 A,4 | F2 E2 D2 E2 | D4 F4 | E2 G2 A,2 ^C2',
      drum: '~ . | . . . . T . . k | D . . k T . . . | D . k . T . . k',
    },
    {
      loud: 'mp mf',
      chords: 'Dm | G | F/A | G | F | C/E | Dm7 | G | Am | F | G/B | Em/G | Dm/F | A7/C# | Dm | Dm/F',
      oboe: `f3 e d B3 | .B2 .B2 ${reasons('b4')} | z2 c'4 b2 | ${besides} | f3 e d A3 | .A2 .A2 z4`,
      bass: 'D2 E2 F2 D2 | G,2 A,2 B,2 G,2 | A,2 C2 F2 A,2 | G,2 D2 B,2 G,2 | F,4 A,2 C2 | E,4 G,2 C2 | D2 E2 F2 D2 | G,2 A,2 B,2 G,2 | A,4 E4 | F4 C4 | B,4 G4 | G,4 E4 | F,4 D4 | E4 ^C4 | D4 F4 | F4 D2 E2',
      viola:
        'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 .B,2 .D2 | E6 D2 | C8 | D8 | B,8 | A,6 D2 | ^C4 G,4 | z8 | z4 A2 B2',
      drum: feet + strolling,
      tune: 'oboe',
    },
    // They look up, each time a little further, and for once nobody says anything. The seventh is her B, and it hurts.
    {
      loud: 'mp mf',
      pace: 0.97,
      bow: 16,
      chords: 'F | Am/E | C/E | Dm | F/A | C/G | Cmaj7/E | Am/C | F/A | G/B | Dm7/F | C/G | F/A | G7/B | C/E G | Am',
      viola:
        "c2 f6 | e2 c2 A4 | c2 g6 | f2 g f3 d2 | c2 a6 | g2 e2 c4 | c2 b6 | a4 e2 c2 | c2 c'6 | b4 a2 g2 | a2 b a3 f2 | e4 g2 c'2 | a6 g2 | f2 b4 a2 | g3 e d2 B2 | c6 z2",
      cello:
        'F4 G2 A2 | E4 C4 | E4 G2 E2 | D4 F4 | A,6 C2 | G,4 C4 | E6 G2 | C4 E4 | A,4 F4 | B,4 D4 | F,4 A,4 | G,4 E4 | A,6 C2 | B,4 G4 | E4 G,4 | A,4 C2 E2',
      lute: '~C, . . . . 2 . 3 . | . . . . 3 . . . | . . . . 2 . 3 . | . . 2 . . . . . | . . . . 2 . 3 . | . . . . 3 . . . | . . 2 . 3 . 4 . | . . . . 2 . . . | . . 2 . 3 . . . | . . 2 . . . 3 . | . . 2 . 3 . 4 . | . . 3 . 2 . . . | . . 2 . 3 . . . | . . 2 . . . 3 . | . . 2 . 3 . . . | . . 2 . 3 . 4 .',
      tune: 'viola',
    },
    // He explains it to her, in her own words, and she looks out of the window.
    {
      loud: 'mf',
      chords: 'Dm | A/C# | F/C | G/B | F/C | C/E | Dm7/F | G',
      mandolin: `f3 e d A3 | .A2 .A2 ${reasons(tremolo('b', 4))}`,
      oboe: 'D2 A6 | A4 z4 | C2 A6 | G4 z4 | C2 c6 | G4 z4 | z8 | z8',
      bass: '~ 0 . . . 0 . . . | 0 . . . . . 0 . | 0 . . . 0 . . . | 0 . . . 0 . 0 .',
      drum: feet + strolling,
      tune: 'mandolin',
    },
    // Until she can't bear it, and takes them back.
    {
      loud: 'mf f',
      chords: 'C/E | Dm/F | Em/G | G/B | Am | F | G/B | Em/G | Dm/F | A7/C# | Dm | G',
      oboe: `g f .e2 z4 | a g .f2 z4 | b a .g2 b a .g2 | .b2 z2 .b2 z2 | c'6 b2 | ${besides} | f3 e d B3 | .B2 .B2 z4`,
      mandolin:
        'z4 G F .E2 | z4 A G .F2 | z8 | z2 .A2 z2 .A2 | z4 .E2 .E2 | z8 | z8 | z4 .B2 .B2 | z8 | z8 | z8 | z4 .A2 .A2',
      viola: 'z8 | z8 | z8 | z8 | E6 D2 | C8 | D8 | B,8 | A,6 D2 | ^C4 G,4 | z8 | z8',
      bass: 'E2 G2 C2 E2 | F2 A2 D2 F2 | G2 E2 B,2 E2 | B,2 D2 G2 B,2 | A,2 C2 E2 C2 | F2 E2 D2 C2 | B,2 D2 G2 B,2 | G,2 B,2 E2 G,2 | F,2 A,2 D2 F,2 | E2 ^C2 A,2 ^C2 | D2 C2 B,2 A,2 | G,2 A,2 B,2 G,2',
      drum: feet + strolling,
      tune: 'oboe',
    },
    // The street is empty. He begins again, for something to say, and the last note is one that neither of them had thought of.
    {
      loud: 'mf mp',
      pace: 0.94,
      chords: 'Dm | Bb/D | Bb/D | Gm/Bb',
      mandolin: 'f3 e d4 | z4 d _B3 | _B2 _B2 z4 | z8',
      viola: 'A,8 | z8 | z4 D4- | D4 G4',
      bass: 'D4 A,4 | D4 F4 | D4 _B,4 | _B,2 D2 G2 _B,2',
      tune: 'mandolin',
    },
    {
      loud: 'mp',
      pace: 0.94,
      chords: 'Bb/D | Bb | Gm/Bb | C7',
      oboe: 'f3 e d _B3 | ._B2 ._B2 d2 f2 | g4 d2 _B2 | c6 z2',
      viola: 'F8 | D8 | _B,4 D4 | E6 G2',
      lute: '~C, . . 2 . 3 . . . | . . 2 . 3 . 4 . | . . 2 . 3 . . . | . . 2 . 3 . 4 .',
      bass: 'D4 F4 | _B,4 D4 | _B,4 G,4 | C2 D2 E2 G2',
      tune: 'oboe',
    },
    // The sky once more, with that note in it, and his claim under it fits as if it had been made for that. It is the only time that
    // both of them are in the right at once, and so it can come to an end. One bar later he has thought of something.
    {
      loud: 'mf f',
      bow: 8,
      chords:
        'F | Am/E | C/E | Dm | F/A | C/G | C7/E | F | F/A | Bb/D | Gm | C7 | F/A | Bb | Gm7 C7 | F | Dm/F | G | Asus4 | A7',
      oboe: "c2 f6 | e2 c2 A4 | c2 g6 | f2 g f3 d2 | c2 a6 | g2 e2 c4 | c2 _b6 | a4 g2 f2 | c2 c'6 | d'4 c'2 _b2 | a2 _b a3 g2 | e4 g2 c'2 | a6 g2 | f2 _b4 a2 | g3 a g2 e2 | f8- | f6 z2 | z4 .B2 .B2 | z2 .B2 z4 | z8",
      mandolin:
        'A3 G F C3 | .C2 .C2 z4 | G3 F E C3 | .D2 .D2 z4 | A3 G F C3 | .E2 .E2 z4 | _B3 A G C3 | .C2 .C2 z4 | A3 G F C3 | F3 _B F2 D2 | z8 | z8 | F3 E F2 C2 | D4 F4 | z8 | C2 F2 A4 | z4 .A2 .A2 | z8 | z4 .A2 .A2 | A2 B ^c e2 g2',
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | F8 | F8 | D8 | E6 C2 | C8 | D8 | D4 E4 | C8 | D8 | D8 | D8 | ^C8',
      bass: 'F,4 C4 | E,4 A,4 | E4 G2 E2 | D4 A,4 | A,4 C4 | G,4 C4 | E4 C4 | F4 C4 | A,4 C4 | D4 F4 | G,4 D4 | C4 E4 | A,4 F4 | _B,4 D4 | G,4 C4 | F4 C2 E2 | F2 E2 D2 F2 | G2 D2 B,2 G,2 | A,4 E4 | A,2 B,2 ^C2 A,2',
      drum: feet + strolling,
      tune: 'oboe',
    },
  ],
};

export default play(score);
