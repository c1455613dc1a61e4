import { play } from '../score/play';
import type { Score } from '../score/score';

// The cell. One lute, a few notes, long walls. It begins in the dark key, and each time the tune returns it ends a little
// nearer to the light.

const hope = 'A4 c2 B2 | B4 G4 | A4 c2 d2 | e6 z2 | f4 e2 d2 | e4 c4 | d2 c2 B2 ^G2 | A6 z2';
const chords = 'Am | Em/G | F | C/E | F/A | C/G | Dm/F E | Am';
const light = 'A4 c2 B2 | B4 G4 | A4 c2 d2 | e6 z2 | f4 e2 d2 | e4 c4 | d2 c2 B2 d2 | c6 z2';
const lightChords = 'Am | Em/G | F | C/E | F/A | C/G | Dm/F G7 | C';

export const score: Score = {
  title: 'Lasting Hope',
  key: 'C',
  meter: '4/4',
  tempo: 60,
  room: 'cellar',
  form: [
    { loud: 'pp p', chords: 'Am | E', lute: 'A,,2 E, A, z4 | E,,2 B,, ^G, z4' },
    {
      loud: 'p',
      chords,
      lute: `${hope} & ~ 0 . . 2 . 3 . 2`,
    },
    {
      loud: 'p mp',
      chords: 'F | Am/E | Dm | E | F/A | C/G | Dm/F | E',
      cello: 'c4 A4 | E6 z2 | F4 A2 d2 | B6 z2 | c4 f4 | e6 c2 | d4 A4 | B6 z2',
      lute: '~ 0 . 2 3 . 4 3 .',
    },
    {
      loud: 'mp pp',
      slowing: true,
      chords: lightChords,
      clarinet: light,
      cello: 'C8 | B,8 | A,8 | G,6 z2 | A,8 | G,8 | F,4 G,4 | C6 z2',
      lute: '~ 0 . 2 3 4 . 3 .',
    },
  ],
};

export default play(score);
