import { play } from '../score/play';
import { lower } from '../score/notation';
import type { Score } from '../score/score';

// Two big men in white cloaks who find this funny. The tune lumbers, winks, and stands closer than it should.

const lumber =
  '.E2 .A2 ^G2 A2 | c2 B2 A4 | .D2 .F2 E2 F2 | ^G2 F2 E4 | .E2 .A2 ^G2 A2 | c2 d2 c2 A2 | B2 c2 B2 ^G2 | A6 z2';
const chords = 'Am | Am/C | Dm | E7 | Am | F | E7/B E7 | Am';
const tread = '~ 0 . . 3 0 . . . | 0 . . 3 0 . 2 .';
const drums = '~ D . . s . . k . | D . . s . k k .';

export const score: Score = {
  title: 'Dark Fog',
  key: 'Am',
  meter: '4/4',
  tempo: 84,
  room: 'field',
  lilt: [0, 0.05, 0, 0.05],
  form: [
    { loud: 'p', chords: 'Am | Am | F | E7', bass: tread, drum: drums },
    { loud: 'mp', chords, clarinet: lumber, bass: tread, drum: drums },
    {
      loud: 'mf',
      chords,
      cello: lower(lumber),
      clarinet: 'z4 .c2 .c2 | z4 c4 | z4 .A2 .A2 | z4 B4 | z4 .c2 .c2 | z4 f4 | z4 d4 | c6 z2',
      bass: tread,
      drum: drums,
    },
    {
      loud: 'pp p',
      chords: 'F | C/E | Dm | Am | Bdim/D | Am/C | F | E',
      clarinet: 'F6 A2 | G6 E2 | F6 D2 | E6 z2 | D6 F2 | E6 A2 | c4 A4 | ^G6 z2',
      harmonium: '~ 023',
      drum: '~ . . . . s . . . | . . . . . . . .',
    },
    { loud: 'mf', chords, clarinet: lumber, cello: '~ . . 23 . . . 23 .', bass: tread, drum: drums },
    {
      loud: 'mp p',
      chords: 'F/A | Dm | E7/B E7 | Am',
      clarinet: '.c2 .d2 c2 A2 | .A2 .F2 E2 D2 | B2 c2 B2 ^G2 | A6 z2',
      bass: tread,
      drum: drums,
    },
  ],
};

export default play(score);
