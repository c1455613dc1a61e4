import { play } from '../score/play';
import type { Score } from '../score/score';

// Rivera enters. A gavotte like clockwork, each key falling into the next, played on the rims of glasses: perfect manners, and
// nothing warm anywhere.

const gavotte = 'a2 e2 c2 e2 | f4 d4 | g2 d2 B2 d2 | e4 c4 | f2 c2 A2 c2 | d4 B4 | e2 B2 ^G2 B2 | A6 z2';
const chords = 'Am | Dm | G/B | C | F/A | Bdim/D | E7/G# | Am';
const clockwork = '~ 0 2 3 2 1 2 3 2';

export const score: Score = {
  title: 'Ice Demon',
  key: 'Am',
  meter: '4/4',
  tempo: 100,
  room: 'hall',
  form: [
    { loud: 'mp', chords: 'Am | Am | E7/B | E7', mandolin: clockwork, bells: 'a8 | z8 | ^g8 | z8' },
    { loud: 'mp', chords, glasses: gavotte, mandolin: clockwork },
    {
      loud: 'mf',
      chords,
      glasses: gavotte,
      mandolin: clockwork,
      cello: 'c4 A4 | A4 F4 | B4 G4 | G4 E4 | A4 F4 | F4 D4 | ^G4 E4 | C6 z2',
      bass: '~ 0 . . . 0 . . .',
    },
    {
      loud: 'p',
      pace: 0.92,
      chords: 'F | E | F | E | Dm | Am/C | Bdim/D | E',
      cello: 'A4 c4 | B6 z2 | A4 c4 | e6 z2 | f4 d4 | e4 c4 | d4 B4 | B6 z2',
      bells: "z4 c'4 | z4 b4 | z4 c'4 | z4 b4 | z4 a4 | z4 a4 | z4 f4 | z4 e4",
      harmonium: '~ 023',
    },
    {
      loud: 'mf f',
      chords,
      cello: gavotte,
      glasses: 'c4 a4 | a4 f4 | b4 g4 | g4 e4 | a4 f4 | f4 d4 | ^g4 e4 | c6 z2',
      mandolin: clockwork,
      bass: '~ 0 . . . 0 . . .',
    },
    {
      loud: 'mp pp',
      chords: 'F/A | Bdim/D | E7/G# | Am',
      glasses: 'f2 c2 A2 c2 | d4 B4 | e2 B2 ^G2 B2 | A8',
      mandolin: clockwork,
      bells: 'z8 | z8 | z8 | a8',
    },
  ],
};

export default play(score);
