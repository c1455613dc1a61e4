import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long; a whisper that has the answer to everything. Five beats to the bar, so that one foot is
// always missing. The whisper comes from a low flute, close to the ear.

const whisper = 'e4 f2 e4 | c6 A4 | B4 c2 B4 | G6 A2 B2 | c4 d2 e4 | f6 c4 | d4 e2 f4 | e8 z2';
const chords = 'Em | F | Em/G | C | Am | F/A | Dm/F | Em';
const limp = '~ 0 . 3 . 0 . 0 . 3 .';
const drums = '~ D . . . . D . k . . | D . k . . D . . . k';

export const score: Score = {
  title: 'A Singular Perversion',
  key: 'Em',
  meter: '5/4',
  tempo: 132,
  room: 'cellar',
  form: [
    { loud: 'p mp', chords: 'Em | F/E', bass: limp, drum: drums },
    { loud: 'mp', chords, flute: whisper, bass: limp, drum: drums },
    // It rains harder. The tune shelters in doorways.
    {
      loud: 'mp mf',
      chords: 'Am | G | F | E | Am | G | Bb | E7',
      viola: "a3 g e2 c2 d2 | d4 B6 | A2 c2 f4 e2 | ^g4 a2 b4 | c'3 b a2 e2 c2 | b6 g4 | f2 d2 _b4 a2 | ^g8 z2",
      mandolin: '~G . 2 . . 3 . . 2 . .',
      bass: limp,
      drum: drums,
    },
    {
      loud: 'pp p',
      chords: 'Am | G | F | E | Am | G | F | E',
      cello: 'E4 F2 E4 | D8 z2 | C4 D2 C4 | B,8 z2 | c3 d/e/ d2 c4 | B8 z2 | A6 c4 | ^G8 z2',
      mandolin: '~ . . . . . . 3 2 . .',
    },
    // Of course you can go back, it says. Look.
    {
      loud: 'p mp',
      chords: 'F | C/E | Dm | Am/C | F | D/F# | Gsus4 | E7/G#',
      flute: "a4 c'6 | g4 e6 | f3 g a2 f4 | e6 f2 g2 | a4 c'2 a4 | ^f4 a6 | c'4 d'2 c'4 | b8 z2",
      lute: '~C, 0 . 2 . 3 . . 2 . .',
    },
    {
      loud: 'mf f',
      chords,
      flute: "b4 c'2 b4 | a6 f4 | g4 a2 g4 | e8 z2 | e4 f2 g4 | a6 f4 | a4 b2 d'4 | b8 z2",
      cello: 'E6 G4 | F6 C4 | B,4 E6 | G8 z2 | A4 E6 | F6 A4 | A4 F6 | B8 z2',
      mandolin: '~G . 2 . . 3 . . 2 3 .',
      bass: limp,
      drum: '~ D . k . . D . k . k',
    },
    {
      loud: 'mp p',
      chords: 'Am | F/A | Dm/F | F/E',
      flute: 'c4 d2 e4 | f6 c4 | d4 e2 f4 | c8 z2',
      bass: limp,
      drum: drums,
    },
  ],
};

export default play(score);
