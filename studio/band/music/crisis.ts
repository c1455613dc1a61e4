import { play } from '../score/play';
import { lower } from '../score/notation';
import type { Score } from '../score/score';

// The scaffold, the knife, the struggle. A march with the rhythm of Bright's home in its mouth, and nobody there to help.

const march = 'A3 B c2 A2 | c4 A4 | d3 e f2 d2 | e6 z2 | a3 g f2 e2 | f3 e d4 | B2 c2 d2 B2 | A6 z2';
const blows = 'A3 B c B A2 | c2 d c A4 | d3 e f e d2 | e6 z2 | a3 g f g f e | f3 e d4 | B2 c2 d c B2 | A6 z2';
const chords = 'Am | F | Dm/F | E | F | Dm | E7 | Am';
const drums = '~ D . . k D . k k | D . . k D k T .';
const bow = '~ 0 . 0 0 0 . 0 0';

export const score: Score = {
  title: 'Crisis',
  key: 'Am',
  meter: '4/4',
  tempo: 126,
  room: 'cellar',
  form: [
    { loud: 'mp', chords: 'Am | Am | F/A | E', bass: bow, drum: drums },
    { loud: 'mf', chords, tenor: lower(march), bass: bow, drum: drums },
    {
      loud: 'f',
      chords,
      clarinet: march,
      cello: '~ 0 3 2 3 0 3 2 3',
      tenor: 'A,8 | A,8 | F,8 | ^G,6 z2 | A,8 | A,8 | ^G,4 B,4 | A,6 z2',
      bass: bow,
      drum: drums,
    },
    {
      loud: 'p mp',
      chords: 'Am | Em/G | F | E | Am | Em/G | F | E7',
      cello: 'e6 c2 | B6 z2 | A4 c4 | B6 z2 | e6 c2 | g6 e2 | f4 c4 | d6 z2',
      harmonium: '[A,E]8 | [G,E]8 | [A,C]8 | [^G,B,]8 | [A,E]8 | [B,E]8 | [A,C]8 | [^G,D]8',
      drum: '~ D . . . . . . . | . . . . D . k .',
    },
    {
      loud: 'f',
      chords,
      clarinet: blows,
      tenor: 'C8 | C8 | D8 | B,6 z2 | C8 | D8 | B,4 D4 | C6 z2',
      cello: '~ 0 3 2 3 0 3 2 3',
      bass: bow,
      drum: drums,
    },
    {
      loud: 'ff',
      chords: 'F | Dm | E7 | Am | F | Dm | E7 | Am',
      clarinet: 'a3 g f2 e2 | f3 e d4 | B2 c2 d2 B2 | c6 z2 | a3 g f2 e2 | f3 e d4 | B2 c2 d2 B2 | A6 z2',
      tenor: 'C8 | A,8 | ^G,4 B,4 | A,6 z2 | C8 | D8 | B,4 ^G,4 | A,6 z2',
      bass: bow,
      drum: drums,
    },
    {
      loud: 'mp p',
      chords: 'Am | E/G# | Am E | Am',
      cello: 'A3 B c2 A2 | B4 ^G4 | A4 B4 | A8',
      bass: '~ 0 . . . 0 . . .',
      drum: '~ D . . . . . . .',
    },
  ],
};

export default play(score);
