import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has just saved everybody, and explains how badly they did it. The bassoon is he: it struts, forgets what it was
// going to say, is given the word by the mandolin, and says it louder.

const strut = "d3 f2 z g2 | a2 z f2 d3 | d3 f2 z g2 | c'2 a2 z4 | d3 f2 z _b2 | c'2 z a2 f3";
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
    { loud: 'mf', chords, bassoon: `${lower(strut)} | B,2 .B,2 C2 .C2 | z2 .D2 z4`, mandolin: nod, drum: drums },
    // And then I... And then...
    {
      loud: 'mf p',
      chords: 'Gm | Gm/Bb | Gm | A',
      bassoon: '_b2 .a2 .g2 .g2 | z2 .g2 z2 .g2 | z4 .g2 z2 | z8',
      mandolin: 'z8 | z8 | z8 | z2 .a2 z2 .a2',
      drum: '~ D . . . T . . . | . . . . T . . . | . . . . . . . . | .',
      tune: 'bassoon',
    },
    {
      loud: 'f mf',
      chords: 'F | Bb | C | Dm',
      bassoon: "a3 c'2 z a2 | _b2 a2 f2 d2 | .e2 .g2 .c'2 .g2 | a2 f4 z2",
      lute: '~D, 0 . . 23 . . 2 .',
      drum: drums,
    },
    // What the others think, as long as he breathes in.
    {
      loud: 'p mp',
      chords: 'F | Em | Dm | A | Bb/D | C/E | A7 | A7',
      viola: "a4 f4 | g6 e2 | f4 d4 | e6 z2 | f2 _b4 a2 | g4 c'4 | a3 g e2 ^c2 | e6 z2",
      lute: '~C, 0 . . 2 . . 3 . | 0 . 2 . . . . .',
    },
    {
      loud: 'f',
      chords,
      bassoon: `${strut} | .B2 .B2 .c2 z2 | z8`,
      mandolin: 'z8 | z8 | z8 | z4 .a2 .f2 | z8 | z8 | z8 | z2 .d2 z4',
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z2 .d2 z4',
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
