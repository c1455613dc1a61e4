import { play } from '../score/play';
import { lower } from '../score/notation';
import type { Score } from '../score/score';

// The end, and what came after. The tune of Bright's home ("Thunderbird") as a hymn: everybody who ever played in this pit
// comes in once more, for the dead and for those who walk on.

const hymn = 'c3 d e4 | g4 e4 | a4 g2 e2 | d6 z2 | c3 d e4 | a4 g4 | f2 e2 d2 B2 | c6 z2';
const chords = 'C | C/E | F C/E | G | Am | F C/E | Dm G7 | C';

export const score: Score = {
  title: 'For the Fallen',
  key: 'C',
  meter: '4/4',
  tempo: 63,
  room: 'chapel',
  form: [
    { loud: 'p', chords, alto: lower(hymn), harmonium: '~C, 0123' },
    {
      loud: 'mp',
      chords: 'Am | Em/G | F | C/E | Dm | Am/C | F | G',
      cello: 'A3 B c4 | B6 z2 | A4 c4 | G6 z2 | F3 G A4 | c6 z2 | A4 c4 | B6 z2',
      lute: '~ 0 . 2 3 4 . 3 .',
      bells: 'z4 e4 | z8 | z4 c4 | z8 | z4 a4 | z8 | z4 f4 | z8',
    },
    {
      loud: 'mf mp',
      chords,
      clarinet: hymn,
      alto: 'E6 G2 | G6 c2 | c4 A4 | B6 z2 | A6 c2 | c4 G4 | A4 F4 | E6 z2',
      tenor: 'G,6 C2 | C6 G,2 | A,4 C4 | D6 z2 | C6 E2 | F4 E4 | D4 B,4 | G,6 z2',
      harmonium: '~C, 0',
      cello: '~ 0 . . . 3 . . .',
      bells: 'c8 | z8 | a4 g4 | z8 | e8 | z8 | f8 | c8',
    },
    {
      loud: 'p pp',
      chords: 'F C/E | Dm G7 | F | C',
      clarinet: 'a4 g4 | f2 e2 d2 B2 | c8 | c8',
      lute: '~ 0 . 2 3 4 . 3 .',
      tenor: 'C4 C4 | D4 B,4 | A,8 | G,8',
      alto: 'F4 E4 | F4 F4 | F8 | E8',
      bells: 'z8 | z8 | z8 | c8',
    },
  ],
};

export default play(score);
