import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has just saved everybody, and explains how badly they did it. The bassoon is he: it struts, forgets what it was
// going to say, and says it louder. The others answer as little as they can.

const strut = "d3 f2 z g2 | a2 z f2 d3 | d3 f2 z g2 | c'2 a2 z4 | d3 f2 z _b2 | c'2 z a2 f3 | d2 B2 c2 A2 | d4 z4";
const chords = 'Dm | F | Dm/F | F/A | Bb | F | G Am | Dm';
const drums = '~ D . . k T . k . | D . k . T . . .';
const nod = '~ . . 23 . . . . . | . . 23 . . 2 . .';

export const score: Score = {
  title: 'Smoking Gun',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.06, 0, 0.06],
  form: [
    { loud: 'mp', chords: 'Dm | A', lute: '~D 0 . . 23 . . 2 .', drum: drums },
    { loud: 'mf', chords, bassoon: lower(strut), mandolin: nod, drum: drums },
    {
      loud: 'mf',
      chords: 'Bb | F/A | G | Dm/F | Bb | C | E7 | A',
      bassoon: 'f2 .d2 .f2 _b2 | a6 z2 | b2 .g2 .d2 .g2 | a6 z2 | _b2 a2 g2 f2 | g2 f2 e2 c2 | .e2 z2 .e2 z2 | ^c4 z4',
      mandolin: "z8 | z4 .c'2 .a2 | z8 | z4 .f2 .a2 | z8 | z8 | z2 .b2 z2 .^g2 | z4 .a2 .e2",
      lute: '~D, 0 . . 2 . . . .',
      drum: '~ D . . . T . . k',
      tune: 'bassoon',
    },
    // What the others think, as long as he breathes in.
    {
      loud: 'p mp',
      chords: 'F | Em | Dm | A | F | C/E | Bb | A',
      viola: "a4 f4 | g6 e2 | f4 d4 | e6 z2 | a4 c'4 | g4 e4 | d2 f2 _b2 a2 | e6 z2",
      lute: '~C, 0 . . 2 . . 3 .',
    },
    {
      loud: 'f',
      chords,
      bassoon: strut,
      viola: "z4 .a4 | z4 .f4 | z4 .a4 | .c'4 z4 | z4 .d4 | z4 .a4 | .b4 .e4 | .f4 z4",
      lute: '~D, 0 . . 23 . 0 . 3',
      drum: '~ D . k k T . k . | D . k . T . k k',
      tune: 'bassoon',
    },
    {
      loud: 'mf mp',
      chords: 'Dm | F/A | G | A7',
      bassoon: "d3 f2 z g2 | a2 z c'2 f3 | g2 d2 B2 G2 | .A2 z6",
      mandolin: 'z8 | z8 | z8 | z4 .e2 .^c2',
      drum: drums,
    },
  ],
};

export default play(score);
