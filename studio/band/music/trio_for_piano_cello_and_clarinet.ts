import { play } from '../score/play';
import type { Score } from '../score/score';

// Ari: "I could come with you. If you... no. Forget it." Three players who let each other finish. The celesta starts a thought
// and breaks off, and in the end somebody answers.

const thought = 'e2 d2 c2 z2 | e2 d2 A2 z2 | f2 e2 c2 A2 | B6 z2 | e2 d2 c2 z2 | a2 g2 f4 | f2 d2 B2 d2 | c6 z2';
const chords = 'C | Am | F | G | C/E | F | Dm G7 | C';

export const score: Score = {
  title: 'Trio',
  key: 'C',
  meter: '4/4',
  tempo: 72,
  room: 'parlour',
  form: [
    { loud: 'p', chords, celesta: `${thought.replace(/[A-Ga-g]/g, "$&'")} & ~c 1 . 3 . 2 . . .` },
    {
      loud: 'mp',
      chords,
      clarinet: thought,
      cello: 'C6 G2 | A6 E2 | F6 z2 | D4 G4 | E6 G2 | F4 A4 | D4 F4 | E6 z2',
      celesta: '~c . . . . . . 2 3 | . . . . . . 3 2',
    },
    {
      loud: 'p mp',
      chords: 'Am | Em/G | F | C/E | Dm | Am/C | F | G',
      cello: 'c4 B2 A2 | B6 z2 | A4 G2 F2 | G6 z2 | F4 A2 d2 | c6 z2 | A4 c4 | B6 z2',
      clarinet: 'z6 e2 | g6 e2 | c6 z2 | z6 c2 | d6 f2 | e6 c2 | f4 e4 | d6 z2',
      celesta: '~c . . 1 . . . 2 .',
    },
    {
      loud: 'mf p',
      slowing: true,
      chords,
      clarinet: thought,
      cello: 'z4 z2 e2 | z6 c2 | A6 c2 | d4 B4 | G6 z2 | c4 A4 | A4 F4 | E6 z2',
      celesta: '~c 1 . 3 . 2 . 4 .',
    },
  ],
};

export default play(score);
