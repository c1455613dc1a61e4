import { play } from '../score/play';
import type { Score } from '../score/score';

// Something with claws is behind you. Eighths in threes and twos, so that the feet never find the ground where they expect it;
// and when one stands still, the other feet take a step too many.

const chase = 'e3 f3 e2 | f3 a3 f2 | e d B2 d3 B | e6 z2';
const chords = 'Em | F/A | G/B | Em';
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
    { loud: 'mf', chords, fiddle: chase, bass: run, drum: drums },
    { loud: 'mf f', chords: 'Em | F/A', fiddle: 'g3 b3 a2 | .f2 z6', bass: run, drum: drums },
    // Listen.
    {
      loud: 'p',
      chords: 'F | E',
      bass: '.F2 .F2 z4 | z8',
      drum: '~ D . k . . . . . | . . . . s . . .',
      viola: 'z8 | z4 e4',
    },
    {
      loud: 'mf f',
      chords: 'Am | F/A | Bb | E7/B | Am/C | Dm | E7 | Am',
      fiddle:
        "a2 e a c'2 b a | c'3 a3 f2 | d' c' _b a f2 d2 | e4 z4 | a2 e a c'2 b a | d'3 a3 f2 | e f ^g b d'3 b | c'4 z4",
      viola: 'z8 | z8 | z8 | z2 ^G3 B3 | A8 | F8 | ^G8 | z2 A3 c3',
      bass: run,
      drum: drums,
      tune: 'fiddle',
    },
    // Behind a trunk. It sniffs.
    {
      loud: 'pp p',
      chords: 'Am | Dm/A | F/A | E7/G#',
      viola: 'e8- | e4 f4 | f6 d2 | e6 z2',
      bass: 'A,2 z6 | z8 | A,2 A,2 z4 | ^G,2 z6',
      drum: '~ . . . . . . . . | . . . . s . . .',
      tune: 'viola',
    },
    // It has the tune now, and it is climbing.
    {
      loud: 'mp mf',
      chords: 'Em | F/A | G/B | Am/C | Am | Dm | D7/F# | Em/G',
      cello: "e3 f3 e2 | f3 a3 f2 | g3 b3 g2 | c'6 z2 | c'2 b2 c'2 d'2 | d'4 a4 | c'4 ^f4 | e6 z2",
      fiddle: 'z8 | z8 | z8 | z4 .e2 .c2 | z8 | z8 | z8 | z4 .b2 .g2',
      bass: '~ 0 . . 0 . . . . | 0 . . 0 . . 0 .',
      drum: '~ . . k . . . k . | . . k . . k k .',
      tune: 'cello',
    },
    {
      loud: 'f',
      chords: 'Em | F/A | G/B | Em | Am/C | Bb | F | F/A',
      fiddle: `${chase} | c'2 e' d' c'2 e'2 | d'2 _b d' f'2 d' _b | a2 c' a f2 c'2 | .f2 z6`,
      viola: 'z8 | z8 | z8 | z2 G3 B3 | A3 E3 A2 | F3 D3 F2 | F3 A3 F2 | .A2 z6',
      bass: run,
      drum: '~ D . k T . k D k | D . k T . k . k',
      tune: 'fiddle',
    },
    { loud: 'mp', chords: 'F | F/E', bass: '.F2 .F2 .F2 z2 | z4 .E2 .E2', drum: '~ D . k . k . . . | . . . . s . . .' },
    // It has gone by. Or it has gone round.
    {
      loud: 'p mp',
      chords: 'Em | F/A | Am | F',
      viola: 'e8- | e4 f4 | e6 c2 | f6 z2',
      bass: 'E2 z6 | z4 A,2 z2 | A,2 z6 | F2 z2 F2 F2',
      drum: '~ . . . . . . . . | . . . . s . . .',
      tune: 'viola',
    },
    { loud: 'mf', chords: 'Em | F/E', fiddle: 'z4 .e2 .f2 | z4 .e2 .f2', bass: run, drum: drums },
  ],
};

export default play(score);
