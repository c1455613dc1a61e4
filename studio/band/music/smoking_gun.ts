import { play } from '../score/play';
import type { Score } from '../score/score';

// Sir Brash has just saved everybody, and explains how badly they did it. A bass that struts, and a lute that talks back.

const strut = 'D3 F2 z G2 | A2 z F2 D3 | D3 F2 z G2 | c2 A2 z4 | D3 F2 z G2 | A2 z c2 d3 | f2 d2 c2 A2 | d4 z4';
const chords = 'Dm | Dm | Dm | F | Dm | F | Dm Am | Dm';
const riff = '~ 0 . . 3 . 0 . 3 | 0 . . 3 . 2 . 1';
const drums = '~ D . . k T . k . | D . k . T . . k';

export const score: Score = {
  title: 'Smoking Gun',
  key: 'Dm',
  meter: '4/4',
  tempo: 112,
  room: 'shop',
  lilt: [0, 0.06, 0, 0.06],
  form: [
    { loud: 'mp', chords: 'Dm | Dm | Dm | Dm', bass: riff, drum: drums },
    { loud: 'mf', chords, lute: strut, bass: riff, drum: drums },
    {
      loud: 'mf',
      chords,
      clarinet: strut,
      lute: '~ . . 23 . . . 23 4 | . . 23 . 24 . . .',
      bass: riff,
      drum: drums,
    },
    {
      loud: 'p mp',
      chords: 'G/B | G/B | Dm | Dm | G/B | Am | F/A | Am',
      clarinet: 'd4 B4 | G6 z2 | A4 F4 | D6 z2 | d4 g4 | e4 c4 | c2 d2 c2 A2 | e6 z2',
      lute: 'z8 | z4 .B2 .d2 | z8 | z4 .F2 .A2 | z8 | z8 | z8 | z4 .c2 .A2',
      bass: '~ 0 . . . 3 . . .',
      drum: '~ . . k . . . k .',
    },
    {
      loud: 'mf',
      chords,
      lute: strut,
      clarinet: 'z4 A4 | z4 F4 | z4 A4 | A4 z4 | z4 A4 | z4 A4 | A4 E4 | F4 z4',
      bass: riff,
      drum: drums,
    },
    {
      loud: 'mf p',
      chords: 'Dm | F | Dm Am | Dm',
      clarinet: 'D3 F2 z G2 | A2 z c2 d3 | f2 d2 c2 A2 | .d2 z6',
      lute: 'z8 | z8 | z8 | .D2 .A,2 .D,2 z2',
      bass: riff,
      drum: drums,
    },
  ],
};

export default play(score);
