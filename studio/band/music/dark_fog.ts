import { play } from '../score/play';
import type { Score } from '../score/score';

// Two big men in white cloaks who find this funny. The horn tells the joke, the cello has heard it before; in the middle they
// stop laughing, which is worse.

const lumber = '.E2 .A2 ^G A3 | c3 B A4 | .D2 .F2 E F3 | ^G3 F E4 | .E2 .A2 ^G A3 | c d3 c2 A2 | B c3 B2 ^G2 | A8';
const chords = 'Am | Am/C | Dm | E7 | Am | F | E7/B E7 | Am';
const tread = '~ 0 . . 3 0 . . . | 0 . . 3 0 . 2 .';
const drums = '~ D . . s . . k . | D . . s . k . .';

export const score: Score = {
  title: 'Dark Fog',
  key: 'Am',
  meter: '4/4',
  tempo: 84,
  room: 'field',
  lilt: [0, 0.05, 0, 0.05],
  form: [
    { loud: 'p', chords: 'Am | E7', bass: tread, lute: '~E . . 23 . . . 23 .', drum: drums },
    { loud: 'mp', chords, horn: lumber, bass: tread, lute: '~E . . 2 . . . 3 . | . . 2 . . . 3 2', drum: drums },
    {
      loud: 'mp mf',
      chords: 'Am | Am/C | Dm | E7 | Am | Dm/F | Bb | E7',
      cello:
        ".e2 .a2 ^g2 a2 | z2 .e2 .c2 .A2 | .d2 .f2 e2 f2 | z2 .e2 .d2 .B2 | .e2 .a2 b2 c'2 | a2 f2 d4 | f3 e d2 _B2 | ^G6 z2",
      horn: 'z6 .A2 | z8 | z6 .A2 | z4 E4 | z6 .c2 | z4 A4 | F6 z2 | E8',
      bass: tread,
      drum: drums,
    },
    {
      loud: 'pp p',
      chords: 'F/A | Em/B | Dm/F | E/B | Bdim/D | Am/C | F | E',
      viola: 'F6 A2 | G6 E2 | F6 D2 | E6 z2 | D6 F2 | E6 A2 | c4 A4 | ^G6 z2',
      harmonium: '~C, 0',
      drum: '~ . . . . s . . . | . . . . . . . .',
    },
    // One of them has stepped behind her.
    {
      loud: 'pp mf',
      chords: 'Am | Am | Bb/A | Bb/A | Am | Dm/A | E7/G# | E7',
      bass: 'A,2 z2 z4 | A,2 z2 z2 A,2 | A,2 z2 z4 | A,2 z2 _B,2 A,2 | A,2 z2 A,2 z2 | A,2 z2 A,2 C2 | ^G,2 z2 ^G,2 z2 | E2 D2 C2 B,2',
      harmonium: '[A,,E,]8 | [A,,E,]8 | [D,F,]8 | [D,F,]8 | [A,,E,]8 | [A,,F,]8 | [^G,,E,]8 | [^G,,D,]8',
      drum: '~ . . . . . . k . | . . . . s . . .',
      horn: 'z8 | z4 .E2 .E2 | F6 z2 | z8 | z4 .E2 .A2 | F6 z2 | z4 .E2 .B2 | ^G6 z2',
      tune: 'horn',
    },
    {
      loud: 'mf f',
      chords,
      horn: lumber,
      viola: 'z4 c2 .c2 | z4 e4 | z4 A2 .A2 | z4 B4 | z4 c2 .c2 | z4 f4 | d4 B4 | c8',
      cello: '~ 0 . . . 0 . . .',
      bass: tread,
      drum: '~ D . k s . . k . | D . k s . k k .',
    },
    {
      loud: 'mf p',
      chords: 'F/A | Dm | Bb | E7',
      cello: ".c'2 .d'2 c'2 a2 | .a2 .f2 e2 d2 | f3 e d2 _B2 | ^G6 z2",
      bass: tread,
      drum: drums,
    },
  ],
};

export default play(score);
