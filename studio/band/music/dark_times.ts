import { tremolo } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The streets of Feline under a grey sky, and two who have known each other too long. The sky is a look upwards that stays there: a
// fourth at first, and at last the octave. It is theirs together. Under it they quarrel: she (the oboe) says it was B, he (the
// mandolin) says it was A, and each tells the whole story to the end. In the empty street it turns out to have been neither, so
// nobody may play a B flat before that.

const story = (claim: string) =>
  `${claim} d2 e2 | f4 a2 d2 | b4 g2 z2 | a3 g f c3 | .c2 .c2 f2 g2 | a2 b c'3 e2 | ; b2 a g5`;
const feet = 'D . . k T . . . | D . k . T . . k | D . . k T . . . | D . . . T . k .';
// The same feet in no hurry.
const strolling = 'D . . . T . . . | D . . . T . . k | D . . . . . k . | D . . . T . . .';

export const score: Score = {
  title: 'Dark Times',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.03, 0, 0.03],
  bow: 4,
  form: [
    // They look up, each time a little further, and nobody says anything. The seventh is her B, and it hurts.
    {
      loud: 'mp mf',
      pace: 0.97,
      bow: 16,
      chords: 'F | Am/E | C/E | Dm | F/A | C/G | Cmaj7/E | Am/C | F/A | G/B | Dm7/F | C/G | F/A | G7/B | C/E G | C',
      viola:
        "c2 f6 | e2 c2 A4 | c2 g6 | f2 g f3 d2 | c2 a6 | g2 e2 c4 | c2 b6 | a4 e2 c2 | c2 c'6 | b4 a2 g2 | a2 b a3 f2 | e4 g2 c'2 | a6 g2 | f2 b4 a2 | g3 e d2 B2 | c6 z2",
      cello:
        'F4 G2 A2 | E4 C4 | E4 G2 E2 | D4 F4 | A,6 C2 | G,4 C4 | E6 G2 | C4 E4 | A,4 F4 | B,4 D4 | F,4 A,4 | G,4 E4 | A,6 C2 | B,4 G4 | E4 G,4 | C4 E4',
      lute: '~C, . . . . 2 . 3 . | . . . . 3 . . . | . . . . 2 . 3 . | . . 2 . . . . . | . . . . 2 . 3 . | . . . . 3 . . . | . . 2 . 3 . 4 . | . . . . 2 . . . | . . 2 . 3 . . . | . . 2 . . . 3 . | . . 2 . 3 . 4 . | . . 3 . 2 . . . | . . 2 . 3 . . . | . . 2 . . . 3 . | . . 2 . 3 . . . | . . 2 . 3 . 4 .',
      tune: 'viola',
    },
    // Her story.
    {
      loud: 'mp mf',
      chords: 'Dm | G | F/A | G | F | C/E | Dm7 | G | Am | F | G/B | Em/G | Dm/F | A7/C# | Dm | Dm',
      oboe: `${story('f3 e d B3 | .B2 .B2')} | z2 c'4 b2 | a2 g2 f2 e2 | d2 d'4 c'2 | b4 g2 z2 | f2 g2 a2 f2 | g3 f e2 ^c2 | d8 | z8`,
      bass: 'D2 E2 F2 D2 | G,2 A,2 B,2 G,2 | A,2 C2 F2 A,2 | G,2 D2 B,2 G,2 | F,4 A,2 C2 | E,4 G,2 C2 | D2 E2 F2 D2 | G,2 A,2 B,2 G,2 | A,4 E4 | F4 C4 | B,4 G4 | G,4 E4 | F,4 D4 | E4 ^C4 | D4 A,4 | D4 z4',
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | E6 D2 | C8 | D8 | B,8 | A,6 D2 | ^C4 G,4 | A,8- | A,8',
      drum: `~ ${feet} | ${feet} | ${strolling} | D . . . T . . . | D . . . . . k . | D . . . . . . . | .`,
      tune: 'oboe',
    },
    // The street is empty. He begins, for something to say, and the last note is one that neither of them had thought of.
    {
      loud: 'f mf',
      pace: 0.9,
      chords: 'Dm | Dm | Bb/D | Gm/Bb',
      mandolin: 'f3 e d4 | z8 | f3 e d _B3 | _B4 z4',
      bass: 'D8 | z4 A,4 | D8 | _B,8',
      tune: 'mandolin',
    },
    // The sky by night, and one voice under it.
    {
      loud: 'mp mf',
      pace: 0.92,
      bow: 16,
      chords: 'Bbadd9 | Am/C | Cm/Eb | Bb/D | F/A | C7/Bb | Gm | A7',
      cello: 'c2 f6 | e2 c2 A4 | c2 g4 _e2 | f2 g f3 d2 | c2 a4 f2 | g2 e2 c4 | d2 _b6 | a6 z2',
      lute: '~C, . . . . 2 . . . | . | . . . . 2 . . . | . . . . . . 2 . | . . . . 2 . 3 . | . . . . 2 . . . | . . . . 2 . 3 . | . . 2 . 3 . . .',
      bass: '_B,8 | C8 | _E8 | D8 | A,8 | _B,8 | G,8 | A,4 z4',
      tune: 'cello',
    },
    // His story. It is hers, but for one note, and she tells the end of it with him.
    {
      loud: 'mf f',
      chords: 'Dm | A/C# | F/C | G/B | F/C | C/E | Dm7/F | G | Am | F | G/B | Em/G | Dm/F | Bb/D | C7/G | C7',
      mandolin: `${story('f3 e d A3 | .A2 .A2').replace('b4', tremolo('b', 4))} | e2 c'4 b2 | a2 g2 f2 e2 | d2 d'4 c'2 | b4 g2 d2 | f2 g2 a2 f2 | g3 a _b2 d'2 | c'2 _b2 g2 e2 | c6 z2`,
      oboe: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | c2 a4 g2 | f2 e2 d2 c2 | B2 b4 a2 | g4 e2 z2 | d2 e2 f2 d2 | d3 f g2 f2 | e2 g2 e2 c2 | E6 z2',
      bass: '~ 0 . . . 0 . . . | 0 . . . . . 0 . | 0 . . . 0 . . . | 0 . . . 0 . 0 .',
      drum: `~ ${feet} | ${feet} | ${feet} | D . . k T . . . | D . k . T . . k | D . . . T . . . | D . . . . . . .`,
      tune: 'mandolin',
    },
    // The sky once more, with the note from the empty street in it. Where it opens to the octave he sings it with her, and it can come
    // to an end.
    {
      loud: 'mf f',
      bow: 8,
      chords: 'F | Am/E | C/E | Dm | F/A | C/G | C7/E | F | F/A | Bb/D | Gm | C7 | F/A | Bb | Gm7 C7 | F',
      oboe: "c2 f6 | e2 c2 A4 | c2 g4 a g | f2 g f3 d2 | c2 a4 _b a | g2 e2 c4 | c2 _b4 c' _b | a4 g2 f2 | c2 c'6 | d'4 c'2 _b2 | a2 _b a3 g2 | e4 g2 c'2 | a6 g2 | f2 _b4 a2 | g3 a g2 e2 | f6 z2",
      mandolin: `z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | C2 ${tremolo('c', 6)} | ${tremolo('d', 4)} c2 _B2 | A2 _B A3 G2 | E4 G2 c2 | ${tremolo('A', 6)} G2 | F2 ${tremolo('_B', 4)} A2 | G3 A G2 E2 | F6 z2`,
      viola: 'A,8 | A,8 | G,8 | A,8 | C8 | C8 | _B,8 | C8 | F8 | F8 | D8 | E6 C2 | C8 | D8 | D4 E4 | C4 z4',
      bass: 'F,4 C4 | E,4 A,4 | E4 G2 E2 | D4 A,4 | A,4 C4 | G,4 C4 | E4 C4 | F4 C4 | A,4 C4 | D4 F4 | G,4 D4 | C4 E4 | A,4 F4 | _B,4 D4 | G,4 C4 | F,4 z4',
      drum: `~ ${strolling} | ${strolling} | ${feet} | D . . k T . . . | D . k . T . . k | D . . . T . . . | D . . . . . . .`,
      tune: 'oboe',
    },
  ],
};

export default play(score);
