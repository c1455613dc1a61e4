import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long; a whisper that has the answer to everything. Five beats to the bar, so that one foot is
// always missing. The whisper comes from a low flute, close to the ear,
// until it no longer needs to whisper.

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
    { loud: 'mp', chords: 'Em | F/E', bass: limp, mandolin: '~G . . 23 . . . . 23 . .', drum: drums },
    { loud: 'mp', chords, flute: whisper, bass: limp, drum: drums },
    // It rains harder. The tune shelters in doorways.
    {
      loud: 'mp mf',
      chords: 'Am | G | F | E | Am | G | Bb | E7',
      viola: "a3 g e2 c2 d2 | d4 B6 | A2 c2 f4 e2 | ^g4 a2 b4 | c'3 b a2 e2 c2 | b6 g4 | f2 d2 _b4 a2 | ^g10",
      mandolin: '~G . 2 . . 3 . . 2 . .',
      bass: limp,
      drum: drums,
    },
    {
      loud: 'pp p',
      chords: 'Am | G | F | E | Am | G | F | E',
      cello: 'E4 F2 E4 | D8 z2 | C4 D2 C4 | B,10 | c3 d/e/ d2 c4 | B8 z2 | A6 c4 | ^G10',
      mandolin: '~ . . . . . . 3 2 . .',
    },
    // Of course you can go back, it says. Look.
    {
      loud: 'p mp',
      chords: 'F | C/E | Dm | Am/C | F | D/F# | Gsus4 | E7/G#',
      flute: "a4 c'6 | g4 e6 | f3 g a2 f4 | e6 f2 g2 | a4 c'2 a4 | ^f4 a6 | c'4 d'2 c'4 | b8 z2",
      lute: '~C, 0 . 2 . 3 . . 2 . .',
      cello: 'z10 | z10 | z10 | z10 | z10 | z10 | z10 | z4 E6',
    },
    {
      loud: 'mf f',
      chords,
      flute: higher(whisper),
      cello: 'E6 G4 | F6 C4 | B,4 E6 | G10 | A4 C6 | F6 A4 | A4 F6 | B10',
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
