import { play } from '../score/play';
import type { Score } from '../score/score';

// He is there in the flesh, and he can dance. The bow of "Vanishing" (a long note and a turn) over a habanera: charm with a
// hand already on the door.

const charm = "a4 f e f2 | d6 g2 | b4 g f g2 | e6 g2 | a4 f e f2 | c'4 a g a2 | a2 f2 e2 ^c2 | d6 z2";
const flourish = "a4 f e f2 | d5 f g2 | b4 g f g2 | e5 f g2 | a4 f e f2 | c'4 a g a b | a2 f2 e d ^c2 | d6 z2";
const chords = 'Dm | Dm/F | G | Am/C | Dm | F/A | Dm/A A | Dm';
const habanera = '~ 0 . . 3 4 . 3 .';
const drums = '~ D . . k T . k .';

export const score: Score = {
  title: 'Blue Feather',
  key: 'Dm',
  meter: '4/4',
  tempo: 104,
  room: 'cellar',
  form: [
    { loud: 'p', chords: 'Dm | Dm | Dm | A', bass: habanera, drum: drums },
    { loud: 'mp', chords, cello: charm, bass: habanera, drum: drums },
    {
      loud: 'mf',
      chords,
      clarinet: charm,
      lute: '~ . . 23 . 34 . 23 .',
      bass: habanera,
      drum: drums,
    },
    {
      loud: 'p',
      chords: 'F | C/E | Dm | Am | Bdim/D | Am/C | Em/B | Am',
      clarinet: 'c4 A G A2 | G6 z2 | F4 A G F2 | E6 z2 | F4 D C D2 | E4 A4 | G4 B4 | A6 z2',
      lute: '~ 0 . 2 3 . 2 4 .',
    },
    {
      loud: 'p mf',
      chords: 'F | C/E | Dm | Am | Bdim/D | Am/C | Em/B | A',
      cello: 'c4 A G A2 | G6 z2 | F4 A G F2 | E6 z2 | F4 D C D2 | E4 A4 | G4 B4 | ^c6 z2',
      clarinet: 'z4 f4 | e6 c2 | d6 f2 | c6 z2 | z4 b4 | a4 e4 | e4 g4 | e6 z2',
      lute: '~ 0 . 2 3 . 2 4 .',
      drum: '~ . . . k . . k .',
    },
    {
      loud: 'mf',
      chords,
      clarinet: flourish,
      cello: 'F6 A2 | A6 F2 | G6 B2 | c6 z2 | F6 A2 | A6 c2 | A4 G4 | F6 z2',
      lute: '~ . . 23 . 34 . 23 .',
      bass: habanera,
      drum: drums,
    },
    {
      loud: 'mp p',
      chords: 'Dm | F/A | Dm/A A | Dm',
      cello: "a4 f e f2 | c'4 a g a2 | a2 f2 e2 ^c2 | d6 z2",
      bass: habanera,
      drum: drums,
    },
  ],
};

export default play(score);
