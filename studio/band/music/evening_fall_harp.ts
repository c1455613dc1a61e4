import { play } from '../score/play';
import type { Score } from '../score/score';

// One harp at nightfall, for travellers who count the day's harm and find that they are still here. Every phrase sinks.

const dusk = 'e4 d2 c2 | B4 G4 | c4 B2 A2 | G6 z2 | a4 g2 f2 | e4 c4 | d4 B4 | A6 z2';
const chords = 'Am | Em/G | F | C/E | F | C/G | Dm/F E | Am';

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '4/4',
  tempo: 66,
  room: 'hall',
  form: [
    { loud: 'p', chords: 'Am | Em', harp: '~ 0 1 2 3 4 5 4 3' },
    { loud: 'mp', chords, harp: `${dusk} & ~A, 0 . 2 . 3 . 2 . | 0 . 2 3 4 . 3 .` },
    {
      loud: 'p',
      pace: 0.95,
      chords: 'F | C/E | Dm | Am/C | G/B | Am | F | E',
      harp: "c'2 a2 f4 | g2 e2 c4 | a2 f2 d4 | e6 z2 | d2 g2 b4 | c'2 b2 a4 | f2 a2 c4 | B6 z2 & ~A, 0 . 2 . 3 . 4 . | 0 . 3 . 2 . 3 .",
    },
    { loud: 'mf mp', chords, harp: `${dusk} & ~A, 0 2 3 4 3 4 3 2 | 0 2 3 5 4 3 . 2` },
    { loud: 'p pp', chords: 'F | C/G | Dm/F E | Am', harp: 'a4 g2 f2 | e4 c4 | d4 B4 | A8 & ~A, 0 . 2 . 3 . 2 .' },
  ],
};

export default play(score);
