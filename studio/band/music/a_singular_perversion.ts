import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long; a whisper that has the answer to everything. Five beats to the bar, so that one foot is
// always missing.

const whisper = 'e4 f2 e4 | c6 A4 | B4 c2 B4 | G8 z2 | c4 d2 e4 | f6 c4 | d4 e2 f4 | e8 z2';
const chords = 'Em | F | Em/G | C | Am | F/A | Dm/F | Em';
const limp = '~ 0 . 3 . 0 . 0 . 3 .';
const drums = '~ D . k . . D . k . k';

export const score: Score = {
  title: 'A Singular Perversion',
  key: 'Em',
  meter: '5/4',
  tempo: 132,
  room: 'cellar',
  form: [
    { loud: 'p mp', chords: 'Em | Em | F/E | Em', bass: limp, drum: drums },
    { loud: 'mp', chords, clarinet: whisper, bass: limp, drum: drums },
    {
      loud: 'mf',
      chords,
      clarinet: whisper,
      mandolin: '~ 2 3 4 3 2 3 2 3 4 3',
      bass: limp,
      drum: drums,
    },
    {
      loud: 'pp p',
      chords: 'Am | G | F | E | Am | G | F | E',
      cello: 'E4 F2 E4 | D8 z2 | C4 D2 C4 | B,8 z2 | c4 d2 c4 | B8 z2 | A4 B2 A4 | ^G8 z2',
      mandolin: '~ . . . . . . 3 2 3 .',
      drum: '~ . . . . . D . . . .',
    },
    {
      loud: 'mf f',
      chords,
      cello: whisper,
      clarinet: 'B4 G2 B4 | A8 z2 | G4 E2 G4 | E8 z2 | e4 f2 e4 | c8 z2 | A4 B2 A4 | B8 z2',
      mandolin: '~ 2 3 4 3 2 3 2 3 4 3',
      bass: limp,
      drum: drums,
    },
    {
      loud: 'mp pp',
      chords: 'Am | F/A | Dm/F | Em',
      clarinet: 'c4 d2 e4 | f6 c4 | d4 e2 f4 | e8 z2',
      bass: limp,
      drum: drums,
    },
  ],
};

export default play(score);
