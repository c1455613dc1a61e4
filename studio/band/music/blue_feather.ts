import { play } from '../score/play';
import type { Score } from '../score/score';

// He is there in the flesh, and he can dance. The bow of "Vanishing" (a long note and a turn) over a habanera: charm with a
// hand already on the door. The tune is his, the cello's; the viola only follows, half a step behind, and in the end the
// flute repeats it after him.

// Once he leaves out the long note, and waits until somebody misses it.
const charm = "a4 f e f2 | d6 g2 | b4 g f g2 | e8 | z4 f e f2 | c'6 a2 | a2 f2 e2 ^c2 | d6 z2";
const flourish = "a4 f e f2 | d5 f g2 | b4 g f g2 | e5 f g2 | a2 d'4 f2 | c'4 a g a b | a2 f2 e d ^c2 | d6 z2";
const chords = 'Dm | Dm/F | G | Am/C | Dm | F/A | Dm/A A | Dm';
const habanera = '~ 0 . . 2 3 . 2 .';
const drums = '~ D . . k T . k . | D . . k T . . .';

export const score: Score = {
  title: 'Blue Feather',
  key: 'Dm',
  meter: '4/4',
  tempo: 100,
  room: 'cellar',
  form: [
    { loud: 'p', chords: 'Dm | A', bass: habanera, mandolin: '~G 23 . . 23 34 . 23 .', drum: drums },
    {
      loud: 'mp',
      chords,
      cello: charm.replace('d6 z2', 'd4 z2 e2'),
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 A4',
      mandolin: '~G . . . 2 3 . 2 .',
      bass: habanera,
      drum: drums,
    },
    {
      loud: 'mp mf',
      chords: 'Bb | F/A | Gm | Dm | Bb | F/A | E7/G# | A',
      cello: "f4 d c d2 | c6 f2 | _b4 g f g2 | a4 f2 e2 | f2 d2 f2 _b2 | c'4 a g a2 | b2 ^g2 e2 d2 | ^c6 z2",
      viola: 'z4 F4 | z2 A4 c2 | z4 _B4 | z2 F4 A2 | z4 F4 | z2 A4 F2 | z4 B4 | z2 A4 E2',
      bass: habanera,
      drum: drums,
    },
    // He lets go, and asks what she would like.
    {
      loud: 'p',
      chords: 'F | Am/E | Bb/D | C/E | Bdim/D | Am/C | Em/B | Am',
      flute: 'c4 A G A2 | c6 z2 | d4 _B A _B2 | c4 G2 E2 | F4 D C D2 | E4 A4 | G4 B4 | A8',
      lute: '~A,, 0 . 2 3 . 2 . .',
    },
    // Two steps, a turn, and the wall is nearer than it was.
    {
      loud: 'p mf',
      chords: 'Dm | Dm/C | Bb | A | Dm | Dm/C | Bb | A7',
      viola: "A2 d2 f2 d2 | A2 d2 a4 | _B2 d2 f2 _b2 | e8 | f2 a2 f2 d2 | d2 f2 c'4 | _b2 f2 d2 _B2 | ^c8",
      cello: 'D4 D4 | C4 C4 | _B,4 _B,4 | A,8 | D4 D4 | C4 C4 | D4 _B,4 | A,8',
      drum: '~ . . . k . . k . | . . . k T . k .',
      lute: '~D, . . 2 . . 3 . .',
    },
    {
      loud: 'mf f',
      chords,
      cello: flourish,
      viola: 'F6 D2 | A,6 B,2 | D6 D2 | C6 z2 | D6 F2 | F6 C2 | D4 E4 | F8',
      bass: habanera,
      drum: '~ D . . k T . k k | D . . k T . k .',
    },
    { loud: 'p', chords: 'Dm | Gm/D | Dm | A', bass: habanera, lute: '~A, . . 23 . . 23 . . | . . 23 . 3 . 2 .' },
    {
      loud: 'mp',
      chords,
      flute: charm,
      cello: 'F4 A4 | A4 F4 | G4 B4 | c4 E4 | F4 D4 | A4 F4 | D4 E4 | F8',
      lute: '~D, 0 . . 2 0 . 2 .',
    },
    {
      loud: 'mp p',
      chords: 'Dm | F/A | Gm | A',
      cello: "a4 f e f2 | c'4 a g a2 | _b2 g2 d4 | ^c6 z2",
      bass: habanera,
      drum: drums,
    },
  ],
};

export default play(score);
