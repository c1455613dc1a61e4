import { play } from '../score/play';
import type { Score } from '../score/score';

// Something with claws is behind you. Eighths in threes and twos, so that the feet never find the ground where they expect it;
// and twice one stands still, holds one's breath, and hears that it has stopped, too.

const chase = 'e3 f3 e2 | f3 a3 f2 | d3 f3 d2 | e3 B2 z e2 | b3 a3 g2 | a2 g f2 e d2 | f3 e3 d2 | e6 z2';
const chords = 'Em | F/A | Dm/F | Em | Em/G | F | Dm | Em';
const run = '~ 0 0 . 0 . 0 0 . | 0 0 . 0 . 0 3 0';
const drums = '~ D . k T . k . k | D . k T . . k k';

export const score: Score = {
  title: 'Interloper',
  key: 'Em',
  meter: '4/4',
  tempo: 148,
  room: 'field',
  form: [
    { loud: 'mf', chords: 'Em | Em | F/E | F/E', bass: run, mandolin: '~ 23 . . 23 . . 23 .', drum: drums },
    { loud: 'mf', chords, fiddle: chase, bass: run, drum: drums },
    {
      loud: 'mf f',
      chords: 'Am | F | Bb | E7/B | Am/C | Dm | E7 | E7',
      fiddle: "a3 c'3 a2 | c'3 a2 f2 c' | d'3 _b3 f2 | e'6 z2 | c'2 a e'2 c' a2 | f'3 d'3 a2 | b2 ^g e2 ^g b2 | e'6 z2",
      viola: 'A3 E3 A2 | A3 F3 A2 | F3 D3 F2 | ^G6 z2 | A3 E3 A2 | A3 F3 A2 | ^G3 B3 e2 | B6 z2',
      bass: run,
      drum: drums,
    },
    // Behind a trunk. It sniffs.
    {
      loud: 'pp',
      chords: 'Am | Bb/A | Am | Bb/A | Am | Bb/A | E7/G# | E7',
      bass: 'A,2 z6 | z8 | A,2 z2 A,2 z2 | z8 | A,2 z6 | _B,2 A,2 z4 | ^G,2 z6 | z8',
      drum: '~ . . . . . . . . | . . . . s . . .',
      viola: 'e8 | f8 | e8 | d8 | c8 | f6 d2 | e8 | e8',
    },
    {
      loud: 'f',
      chords,
      fiddle: chase,
      mandolin: '~ 23 . . 23 . . 23 .',
      bass: run,
      drum: '~ D . k T . k D k | D . k T . k . k',
      tune: 'fiddle',
    },
    {
      loud: 'p mf',
      chords: 'Am | Em/G | F | Em | Am | C | D7/F# | F',
      cello: "A4 c4 | B6 z2 | A4 c4 | B8 | c4 e4 | g6 z2 | ^f4 a4 | c'8",
      bass: '~ 0 . . . . . . . | 0 . . . 0 . . .',
      drum: '~ . . k . . . k . | . . . . . . k k',
    },
    {
      loud: 'f ff',
      chords: 'Em | F/A | Dm/F | Em | Em/G | Bb | F | F',
      fiddle: "e'3 f'3 e'2 | f'3 a'3 f'2 | d'3 f'3 d'2 | e'6 z2 | b3 c'3 d'2 | f'2 d' _b2 d' f'2 | a'3 f'3 c'2 | a6 z2",
      viola: 'B3 c3 B2 | c3 A3 c2 | A3 F3 A2 | B6 z2 | B3 e3 B2 | d3 F3 d2 | c3 A3 F2 | c6 z2',
      bass: run,
      drum: '~ D . k T . k D k | D . T k . k D k',
    },
    {
      loud: 'mf mp',
      chords: 'Em | F/E | Em | F/E',
      fiddle: 'z4 .e2 .f2 | z8 | z4 .e2 .f2 | c6 z2',
      bass: run,
      drum: drums,
    },
  ],
};

export default play(score);
