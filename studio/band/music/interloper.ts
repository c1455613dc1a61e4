import { play } from '../score/play';
import type { Score } from '../score/score';

// Something with claws is behind you. Eighths in threes and twos, so that the feet never find the ground where they expect it.

const chase = 'e3 f3 e2 | f3 a3 f2 | d3 f3 d2 | e6 z2 | b3 a3 g2 | a3 g3 f2 | f3 e3 d2 | e6 z2';
const chords = 'Em | F/A | Dm/F | Em | Em/G | F | Dm | Em';
const run = '~ 0 0 . 0 . 0 0 . | 0 0 . 0 . 0 3 0';
const drums = '~ D . k T . k D k | D . k T . k T k';

export const score: Score = {
  title: 'Interloper',
  key: 'Em',
  meter: '4/4',
  tempo: 152,
  room: 'field',
  form: [
    { loud: 'p f', chords: 'Em | Em | F/E | F/E | Em | Em | F/E | Em', bass: run, drum: drums },
    { loud: 'mf', chords, mandolin: chase, bass: run, drum: drums },
    { loud: 'f', chords, clarinet: chase, mandolin: '~ 234 . . 234 . . 234 .', bass: run, drum: drums },
    {
      loud: 'p mf',
      chords: 'Am | Em/G | F | Em | Am | C | F | F',
      cello: 'A4 c4 | B6 z2 | A4 c4 | B6 z2 | c4 e4 | g6 z2 | f4 a4 | c6 z2',
      bass: '~ 0 . . . . . . .',
      drum: '~ . . k . . . k k',
    },
    {
      loud: 'mp f',
      chords: 'Am | Em/G | F | Em | Am | C | F | F',
      cello: 'A4 c4 | B6 z2 | A4 c4 | B6 z2 | c4 e4 | g6 z2 | f4 a4 | c6 z2',
      mandolin: '~ 2 3 4 3 2 3 4 3',
      bass: '~ 0 . . 0 . . 0 .',
      drum: drums,
    },
    { loud: 'f', chords, clarinet: chase, mandolin: '~ 234 . . 234 . . 234 .', bass: run, drum: drums },
    {
      loud: 'ff mf',
      chords: 'F | Em | Dm | Em | F | Em/G | Dm | Em',
      mandolin: 'a3 g3 f2 | g3 f3 e2 | f3 e3 d2 | e6 z2 | a3 g3 f2 | g3 f3 e2 | f3 e3 d2 | .e2 z6',
      clarinet: 'c6 A2 | B6 G2 | A6 F2 | G6 z2 | c6 A2 | B6 G2 | A6 F2 | .E2 z6',
      bass: run,
      drum: drums,
    },
  ],
};

export default play(score);
