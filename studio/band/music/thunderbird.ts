import { play } from '../score/play';
import { lower } from '../score/notation';
import type { Score, Section } from '../score/score';

// Home: one room, little in the larder, and everybody in it. Whatever happens later, this is the tune one hums on the way.

const home = 'c3 d e2 | g4 e2 | a2 g2 e2 | d4 G2 | c3 d e2 | a4 g2 | f2 d2 B2 | c6';
// The same with the year that has passed since: passing notes, and a step more here and there.
const again = 'c3 d e f | g3 a g e | a2 g f e2 | d4 G2 | c3 d e f | a3 b a g | f2 d c B2 | c6';
const chords = 'C | C/E | F | Gsus4 . G | Am | Dm7 | G7sus4 . G7 | C';
const lute = '~ 0 2 3 2 4 3 | 0 2 3 4 3 2';

const worry: Section = {
  loud: 'p',
  pace: 0.95,
  chords: 'Am | F | G | C/E | Dm | Am | F | G',
  cello: 'A3 B c2 | c3 B A2 | B3 c d2 | e4 z2 | f3 e d2 | e3 c A2 | A2 B2 c2 | B4 z2',
  lute: '~ 0 . 23 . 34 . | 0 . 23 . 4 3',
};

export const score: Score = {
  title: 'Thunderbird',
  key: 'C',
  meter: '3/4',
  tempo: 96,
  room: 'parlour',
  form: [
    { loud: 'p', chords: 'C | F/C | C | G7', lute: 'C2 G c e d | C2 A c f e | C2 G c e g | G,2 D G B2' },
    { loud: 'mp', chords, clarinet: lower(home), lute },
    { loud: 'mf', chords, clarinet: home, lute, cello: 'c6 | e4 c2 | f4 a2 | g4 f2 | e4 c2 | f4 a2 | g4 f2 | e6' },
    worry,
    {
      ...worry,
      loud: 'p mp',
      slowing: true,
      clarinet: 'z6 | z2 f2 e2 | d6 | z2 c2 B2 | A4 d2 | c6 | z2 f2 e2 | d4 G2',
    },
    { loud: 'mf', chords, clarinet: again, lute, cello: 'c4 B2 | c4 c2 | c4 c2 | c4 B2 | A4 c2 | d4 f2 | g4 f2 | e6' },
    {
      loud: 'mp pp',
      chords: 'F | C/E | G7 | C',
      clarinet: 'a4 g2 | g4 e2 | d2 e2 d2 | c6',
      lute,
      cello: 'f6 | e6 | g4 f2 | e6',
    },
  ],
};

export default play(score);
