import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune climbs an octave, and from there another, and while it
// hangs up there the floor slips by a half tone and a chord opens that was not in the plan of the house. It ends in the air, as it
// began. Only the second time, lower and by somebody else, does it come down.

const flight =
  "G2 c d g4- | g2 f e d2 c2 | B2 c e a4- | a2 g f e2 d2 | a3 g a2 c'2 | b3 a g2 e2 | a2 b c' d'4- | d'2 c' b a2 g2 | g2 c' d' g'4- |";

export const score: Score = {
  title: 'Soaring',
  key: 'C',
  meter: '4/4',
  tempo: 88,
  room: 'chapel',
  form: [
    {
      loud: 'mp',
      chords: 'C | G7sus4',
      harp: '~ 0 1 2 3 4 5 6 7 | 0 1 2 3 4 5 . .',
      flute: 'z8 | z6 F2',
      viola: 'E8 | D8',
      tune: 'flute',
    },
    {
      loud: 'mp mf',
      chords: 'C | G/B | Am | Em/G | F | Em | Dm/F | G | C/E | Eb | Dm7 | A7/C# | F/C | G7/B | Am7 | Fadd9',
      flute: `${flight} g'4 f'2 _e'2 | c'4 a2 f2 | e3 f g2 a2 | a3 g f2 c2 | d3 e f2 d2 | G2 c d g4- | g6 z2`,
      viola:
        'E8 | D8 | C8 | B,8 | C8 | B,8 | A,4 D4 | D4 F4 | G4 E4 | _B4 G4 | A4 F4 | G4 E4 | F4 A4 | F8 | E8 | z2 A2 c2 A2',
      cello:
        'C4 E2 C2 | B,8 | A,4 C4 | G,8 | F,4 A,4 | E,4 G,4 | F,4 A,2 F,2 | G,8 | E4 G4 | _E8 | D8 | ^C8 | C8 | B,8 | A,4 C2 E2 | F8',
      harp: '~G, . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | 0 2 3 4 5 . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . . . . . | 0 2 3 . 4 . . .',
      tune: 'flute',
    },
    // Two people, close. One of them has a great deal to say, in half sentences at first; the other knows the answer before the
    // question is over.
    {
      loud: 'mp',
      chords: 'Dm7 | G/B | F/A | C | Dm7/F | Em7 | Am7 | G | F | E7/G# | F | C | Dm | C/E | Dm7/F | G7',
      viola: lower(
        "z2 e e f2 e2 | d3 c d2 e2 | z2 e e f2 a2 | g3 f e2 c2 | d2 e f a3 g | g2 e2 c2 d2 | e3 f g2 c'2 | b4 a2 g2 | c'4 a2 f2 | e2 ^f ^g b2 a2 | a2 c'4 b2 | g3 f e2 d2 | f4 e2 d2 | c2 d e g2 e2 | d2 e f a2 f2 | d6 z2",
      ),
      flute:
        "z8 | z8 | z8 | z8 | z8 | z8 | z8 | z2 b b c'2 b2 | a6 z2 | z8 | z8 | z8 | z2 a a b2 a2 | g6 z2 | z8 | z2 b b d'2 b2",
      cello: '~ 0 . . . 0 . . .',
      harp: '~G, . . 2 . 3 . 2 . | . . 2 . . . 3 .',
      tune: 'viola',
    },
    // One stands still and listens how high it is.
    {
      loud: 'p',
      chords: 'C | C/E | Am7 | G | Am/C | Fmaj7 | G7sus4 G7 | C',
      flute: 'G4 c2 d2 | g8- | g6 e2 | d6 z2 | A4 d2 e2 | a8- | a4 g2 f2 | e4 d2 e2',
      bells: "z8 | z8 | z4 c'4 | z8 | z8 | z4 e'4 | z8 | z4 c'4",
      viola: 'z8 | E8 | E8 | D8 | C8 | C8 | D8 | C8',
      harp: '~G, 0 . . . . . . .',
      tune: 'flute',
    },
    // The one who has only listened so far has it now, and the flute says what it saw up there.
    {
      loud: 'mp mf',
      chords: 'C/E | Dm7/F | Em/G | F | Dm | Em/G | Dm/F | G/B | C | Am7 | F | C | Dm | G7 | C/E G7 | C/E',
      viola: lower(`${flight} g'4 f'2 e'2 | c'4 a2 f2 | e3 f g2 a2 | a3 g f2 c2 | d3 e f2 a2 | g4 d2 B2 | c6 z2`),
      flute:
        "z4 c'2 b2 | a4 z4 | z4 b2 g2 | a4 z4 | z8 | z8 | z4 f'2 e'2 | d'4 z4 | z4 c'2 d'2 | e'6 d'2 | c'4 z4 | z8 | z4 d'2 c'2 | b4 d'4 | c'4 b4 | g6 z2",
      cello: '~ 0',
      harp: '~G, . . . . 2 . 3 . | . . . . . . . .',
      tune: 'viola',
    },
    // What climbs can fall, and somebody is there to catch it.
    {
      loud: 'mp p',
      chords: 'Am | Am7/G | Dm7/F | G7/D',
      flute: "c'2 g e c4- | c2 f g a4 | d2 e f a4 | g4 f2 z2",
      viola: 'G,8 | A,4 C4 | A,8 | B,6 z2',
      cello: '~ 0',
      tune: 'flute',
    },
  ],
};

export default play(score);
