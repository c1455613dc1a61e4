import { play } from '../score/play';
import type { Score } from '../score/score';

// A lamp in somebody else's house: drawers, a journal, a wheel of signs. The tune climbs step by step as one climbs a stair
// in the dark, looks round, and comes down again.

const stair = 'A2 d2 e2 | f4 d2 | e2 f2 g2 | a4 e2 | f2 g2 a2 | b4 g2 | a2 f2 e2 | d5 z';
const chords = 'Dm | Dm | C | Am | F/A | G | Am/C . A | Dm';

export const score: Score = {
  title: 'Air Prelude',
  key: 'Dm',
  meter: '3/4',
  tempo: 88,
  room: 'cellar',
  form: [
    { loud: 'p', chords: 'Dm | Em/D | Dm | C/D', celesta: '~a 1 2 3 4 3 2', bass: 'D6 | D6 | D6 | D6' },
    {
      loud: 'mp',
      chords,
      clarinet: stair,
      lute: '~ 0 2 3 4 3 2 | 0 3 2 4 3 .',
      celesta: '~a . . . . 3 4 | . . . . . .',
    },
    {
      loud: 'mp mf',
      chords,
      clarinet: stair,
      cello: 'F4 E2 | D4 F2 | G4 E2 | c4 A2 | A4 F2 | G4 B2 | E4 ^C2 | D5 z',
      lute: '~ 0 2 3 4 3 2 | 0 3 2 4 3 .',
    },
    {
      loud: 'pp p',
      pace: 0.94,
      chords: 'F | Em | F | G | Am | G/B | F | A',
      celesta: "a2 c'2 f'2 | e'4 b2 | a2 c'2 f'2 | g'4 d'2 | e'2 c'2 a2 | b4 g2 | a2 f2 c'2 | ^c'5 z",
      lute: '~ 0 . . 2 . 3',
      cello: 'F,6 | E,6 | F,6 | G,6 | A,6 | B,6 | F,6 | A,5 z',
    },
    {
      loud: 'mf',
      chords,
      cello: stair,
      clarinet: 'd4 c2 | A4 d2 | G4 c2 | c4 A2 | c4 A2 | d4 B2 | c4 ^c2 | d5 z',
      lute: '~ 0 2 3 4 3 2 | 0 3 2 4 3 .',
      celesta: '~a . . . . 3 4 | . . . . . .',
    },
    {
      loud: 'mp pp',
      chords: 'F | G | Am/C . A | Dm',
      clarinet: 'f2 g2 a2 | b4 g2 | a2 f2 e2 | d6',
      lute: '~ 0 2 3 4 3 2',
      celesta: '~a . . . . 3 4',
    },
  ],
};

export default play(score);
