import { play } from '../score/play';
import type { Score } from '../score/score';

// Two big men in white cloaks somewhere in the fog, and she is in the cage. The fog is one chord that sinks by half a step and comes
// back, over a note that doesn't move. The horn tells a joke in it, softly, for he has time; it ends with five notes straight
// down. The clarinet is she: she hums "Thunderbird", to have something in her head. They have heard that too, and in the end it is
// she who has to say the last word of the joke.

const joke = 'E2 A2 ^G A3 | c4 B A E2 | F2 A4 ^G A | B2 A ^G E2 F ^F';
const ending = 'z2 E2 D C B,2';
const boots = "c'2 .c' .c' d'2 c'2 | c'2 b2 g4 | a2 .a .a b2 a2";
const fog = '~D, 123';

export const score: Score = {
  title: 'Dark Fog',
  key: 'Am',
  meter: '4/4',
  tempo: 84,
  room: 'field',
  lilt: [0, 0.05, 0, 0.05],
  bow: 8,
  form: [
    {
      loud: 'mf',
      chords: 'Am | D#dim7/A Am',
      harmonium: fog,
      bass: '~ 0 . . . . . . .',
      drum: '~ . . . . . . . . | . . . . D . . k',
    },
    // He tells it to the end, and into his beard.
    {
      loud: 'mp mf',
      chords: 'Am | Am/E | Dm | E7 | C/E | F | Dm/F | E7/G# | Am/C | Dm | E7 | Am',
      horn: `${joke} | G2 c3 B c2 | A3 G F2 C2 | F2 d2 ^c d3 | B4 ^G2 E2 | c4 B2 A2 | A G F2 E2 D2 | ${ending} | A,6 z2`,
      harmonium: `${fog} | 123 | 123 | 123 | 12 | 12 | 12 | 12 | 1 | 1 | 1 | 1`,
      bass: '~ 0 . . . 3 . . . | 0 . . . . . 0 . | 0 . . . 3 . . . | 0 . . . 0 . . .',
      drum: '~ D . . . . . k . | . . . . D . . . | D . . . . . k . | . . . . D . k .',
      tune: 'horn',
    },
    // Nobody laughs. A boot, and another one, nearer.
    {
      loud: 'mf',
      chords: 'Am | D#dim7/A | D#dim7/A | Am',
      harmonium: fog,
      glasses: '~e . . . . 1 . . . | .',
      bass: '~ 0 . . . . . . .',
      drum: '~ . | . . . . D . . . | . | . . D . . . D k',
    },
    // She is at home, for as long as the tune lasts; when she begins again, they are there.
    {
      loud: 'mp',
      chords: 'C/E | Em/B | F/C C/E | G/F | C/E | F | Dm7 G7 | C/E',
      clarinet: 'c3 d e4 | g6 e2 | a4 g2 e2 | d4 G2 B2 | c3 d e4 | a4 g f e2 | f3 e d2 B2 | c3 d e2 z2',
      cello: 'G8 | G8 | A4 G4 | G4 B4 | c8 | c8 | A4 G4 | G8',
      bass: 'E,8 | B,8 | C4 E,4 | F,8 | E,8 | F,8 | D,4 G,4 | E,8',
      tune: 'clarinet',
    },
    // The other one remembers the boots.
    {
      loud: 'mp mf',
      bow: 4,
      chords: 'F | Em | Dm | Am/C | F/A | Bb | Dm | E7',
      cello: `${boots} | a2 g2 e2 ;a b | a2 c'4 b c' | d'4 c' _b f2 | a2 f4 a2 | ^g6 z2`,
      bass: '~ 0 . . . 0 . 3 . | 0 . . . 0 . . .',
      harmonium: '~D, 12',
      drum: '~ D . . . D . . k | D . . . D . k .',
      tune: 'cello',
    },
    {
      loud: 'mf',
      chords: 'Am | D#dim7/A | D#dim7/A | Am',
      harmonium: fog,
      glasses: '~e . . . . 1 . . . | .',
      bass: '~ 0 . . . . . . .',
      drum: '~ . . . . . . . D | .',
    },
    // The joke again, to her, and she hums against it, until there is only the ending left.
    {
      loud: 'mp mf',
      chords: 'Am/C | F | Dm | E7/G# | C/G | F | Dm/F | E7',
      horn: `${joke} | G2 c3 B c2 | A3 G F2 C2 | F2 d2 ^c d3 | B6 z2`,
      clarinet: 'c3 d e4 | f6 e2 | f4 d4 | e6 z2 | e3 f g4 | a6 g2 | f4 a4 | ^g6 z2',
      bass: '~ 0 . . . 3 . . . | 0 . . . . . 0 . | 0 . . . 3 . . . | 0 . . . 0 . . .',
      drum: '~ D . . . . . k . | . . . . D . . . | D . . . . . k . | . . . . D . k .',
      tune: 'horn',
    },
    // They wait. She knows it, of course.
    {
      loud: 'mp',
      chords: 'E7 | E7 | Am | Am',
      clarinet: 'z8 | z2 e2 d c B2 | A8- | A4 z4',
      drum: '~ . | . | . | . . . . k . k k',
      tune: 'clarinet',
    },
    // Now that it has an ending they tell it properly, both at once, and nobody interrupts.
    {
      loud: 'mf',
      chords: 'Am | F/A | Dm | E7/B | C/E | Bb | E7 | Am',
      cello: `e2 a2 ^g a3 | c'4 b a f2 | f2 a4 ^g a | b2 a ^g ;e2 f ^f | g2 c'4 b a | f2 d'2 ^c'2 d'2 | z2 e'2 d' c' b2 | a6 z2`,
      horn: 'A,4 E,4 | F,4 C2 A,2 | D,4 A,4 | ^G,4 B,4 | G,4 E,2 G,2 | F,4 _B,4 | z2 E2 D C B,2 | A,6 z2',
      bass: '~ 0 . . . . . 0 . | 0 . . . 3 . . . | 0 . . . . . 0 . | 0 . . . 0 . . .',
      drum: '~ D . . . . . k . | D . . . . . k . | D . . . . . k . | D . . . D . . . | D . . . . . k . | D . . . D . k . | . | D . . . . . k .',
      tune: 'cello',
    },
    // The boots go on into the white, and stop. They have not gone.
    {
      loud: 'mp',
      chords: 'F | C/E | Dm | E7',
      cello: `${boots} | ^g6 z2`,
      harmonium: '~D, 12 | 12 | 12 | 1',
      bass: '~ 0 . . . . . . .',
      drum: '~ D . . . D . . . | D . . . D . k . | D . . . D . . . | D . . . . . . .',
    },
  ],
};

export default play(score);
