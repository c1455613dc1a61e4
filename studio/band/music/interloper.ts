import { play } from '../score/play';
import type { Score } from '../score/score';

// Something with claws is behind you. The fiddle runs, breaks off and listens; whatever runs on then is not an echo. It is the same
// tune in the cello, at first two bars behind, later one, and at last in the same step.

const flight = "e2 e f b2 g2 | a2 g f e2 d2 | b6 z2 | .a2 z2 e2 f2 | g2 g a b2 a2 | c'2 b a g4 | d'4 b4";
const run = '~ 0 0 . 0 . 0 0 . | 0 0 . 0 . 0 3 0';
const drums = '~ D . k T . k . k | D . k T . . k k';

export const score: Score = {
  title: 'Interloper',
  key: 'Em',
  meter: '4/4',
  tempo: 148,
  room: 'field',
  form: [
    { loud: 'mf', chords: 'Em | F/E', bass: run, mandolin: '~ 23 . . 23 . . 23 .', drum: drums },
    // Where she stops, the feet take a step too many.
    {
      loud: 'mf',
      chords: 'Em | Am/C | Em/G | Am | G/B | C/E | G | F/A',
      fiddle: `${flight} | c'2 b a f4`,
      bass: `${run} | 0 . . 0 . . 0 . | 0 . . 0 0 . . . | 0 0 . 0 . 0 0 . | 0 0 . 0 . 0 3 0 | 0 0 . 0 . 0 0 . | 0 . . 0 0 . . .`,
      mandolin:
        '~ 23 . . 23 . . 23 . | 23 . . 23 . . 23 . | . . . . . . . . | . . . . . . . . | 23 . . 23 . . 23 . | 23 . . 23 . . 23 . | 23 . . 23 . . 23 . | 23 . . 23 . . . .',
      drum: `${drums} | . . k . . k . . | D . . k k . . . | D . k T . k . k | D . k T . . k k | D . k T . k . k | D . . k k . . .`,
    },
    // Listen.
    {
      loud: 'mp',
      chords: 'F | F | E | E',
      viola: 'f8 | f4 a4 | ^g8 | b4 z4',
      bass: '.F2 .F2 z4 | z8 | .E2 .E2 .E2 z2 | z8',
      drum: '~ . . . . . . . . | . . . . s . . .',
    },
    // Two bars behind.
    {
      loud: 'mf',
      chords: 'Em | Am/C | Em/G | Am | G/B | C/E | G | Am',
      fiddle: `${flight} | c'6 z2`,
      cello: "z8 | z8 | e2 e f b2 g2 | a2 g f e2 d2 | b6 a2 | a4 g4 | g2 g a b2 a2 | c'2 b a e4",
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 e2 g2',
      bass: '~ 0 . . 0 . . 0 .',
      drum: drums,
      tune: 'fiddle',
    },
    // Open ground, and a light at the other end of it.
    {
      loud: 'mf f',
      chords: 'F | G | C/E | Am | Dm | G7/B | C | C/E | F | Bb | E7/B | E7',
      viola:
        "a6 g2 | b4 g4 | c'6 b2 | a4 e4 | f3 g a2 f2 | b4 g4 | c'8- | c'4 z2 g2 | a6 c'2 | _b6 a2 | ^g4 b4- | b6 z2",
      fiddle: 'z8 | z8 | z8 | z8 | z8 | z8 | z4 .g2 .e2 | .g2 .e2 z4 | z8 | z8 | z8 | z8',
      cello: 'z8 | z8 | z8 | z8 | d2 d e f4 | d4 B4 | e2 e f g2 f2 | e4 z4 | z8 | z8 | e2 e ^f ^g2 ^f2 | e4 z4',
      bass: `${run} | 0 . . 0 . . 0 . | 0 0 . 0 . 0 0 .`,
      mandolin: '~ . . 2 . 3 . 2 .',
      drum: drums,
      tune: 'viola',
    },
    // Behind a trunk. It sniffs, and tries the tune.
    {
      loud: 'p',
      chords: 'Am | Dm/A | F/A | E7/G#',
      cello: 'e2 e f e4 | z4 d4 | c2 c d c4 | B4 z4',
      viola: 'A,8 | A,8 | A,8 | ^G,6 z2',
      drum: '~ . . . . . . . . | . . . . s . . .',
      tune: 'cello',
    },
    // One bar behind; and then no longer behind.
    {
      loud: 'mf f',
      chords: 'Em | Am/C | F/A | F/C | Am | Am/C | Bb F/A | E7/G#',
      fiddle:
        "e2 e f {a}g2 f2 | a6 z2 | f2 f g {b}a2 g2 | c'6 z2 | a2 a b {d'}c'2 b2 | e'6 e'2 | d'2 c' _b a2 f2 | e2 e ^f ^g4",
      cello: "z8 | e2 e f g2 f2 | a6 z2 | f2 f g a2 g2 | c'6 z2 | a2 a b c'2 b2 | _b2 a g f2 d2 | e2 e ^f ^g4",
      bass: run,
      drum: '~ D . k T . k D k | D . k T . k . k',
      tune: 'fiddle',
    },
    // It has gone by. Or it has gone round.
    {
      loud: 'mp',
      chords: 'Em | Am/C | Em/G | F',
      viola: 'e8 | a8 | b8 | a6 z2',
      cello: 'z8 | z8 | z8 | z2 c2 c d c2',
      bass: 'E2 z6 | z8 | z8 | .F2 .F2 .F2 z2',
      drum: '~ D . . . . . . . | . . . . s . . .',
    },
  ],
};

export default play(score);
