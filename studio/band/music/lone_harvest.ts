import { play } from '../score/play';
import type { Score } from '../score/score';

// The camp at the edge of the forest: farm boys in borrowed helmets. A marching tune from the fields, over a drone, and when
// the drum falls silent one hears how far from home they are.

const march = 'A2 d d2 e | f2 e d2 A | c2 d e2 c | A5 z | A2 d d2 e | f2 g a2 f | e2 c A2 c | d5 z';
const piper = 'A2 d {e}d2 e | f2 e d2 A | c2 d {f}e2 c | A5 z | A2 d {e}d2 e | f g a {b}a2 f | e2 c A2 c | d5 z';
const chords = 'Dm | Dm/F | C/E | Am | Dm | F/A | C Am | Dm';
const drums = '~ D . k T . k | D . k T k k';

export const score: Score = {
  title: 'Lone Harvest',
  key: 'Dm',
  meter: '6/8',
  tempo: 78,
  room: 'field',
  form: [
    { loud: 'p mp', chords: 'Dm | Dm | Dm | Dm', drum: drums, harmonium: '[D,A,]6 | [D,A,]6 | [D,A,]6 | [D,A,]6' },
    { loud: 'mp', chords, clarinet: march, harmonium: '~D 013', drum: drums },
    {
      loud: 'mf',
      chords,
      mandolin: march,
      clarinet: 'F3 A3 | A3 F3 | G3 G3 | E5 z | F3 A3 | A3 c3 | G3 E3 | F5 z',
      harmonium: '~D 013',
      bass: '~ 0 . . 3 . .',
      drum: drums,
    },
    {
      loud: 'p',
      pace: 0.92,
      chords: 'F | C/E | Dm | Am | G/B | Dm | Em | Am',
      cello: 'c3 A3 | G5 z | F2 A d3 | c2 B A3 | B2 d g3 | f2 e d3 | e2 d B3 | A5 z',
      lute: '~ 0 . 2 3 . 2',
    },
    {
      loud: 'mp mf',
      chords: 'F | C/E | Dm | Am | G/B | Dm | Em | Am',
      cello: 'c3 A3 | G5 z | F2 A d3 | c2 B A3 | B2 d g3 | f2 e d3 | e2 d B3 | A5 z',
      clarinet: 'z3 f3 | e3 c3 | d5 z | z3 c3 | d3 b3 | a3 f3 | g3 e3 | c5 z',
      lute: '~ 0 . 2 3 . 2',
      slowing: true,
    },
    {
      loud: 'mf',
      chords,
      clarinet: piper,
      mandolin: '~ . 23 . . 23 3 | . 23 . 23 . 3',
      harmonium: '~D 013',
      bass: '~ 0 . . 3 . .',
      drum: drums,
    },
    {
      loud: 'mp pp',
      chords: 'Dm | F/A | C Am | Dm | Dm | F/A | C Am | Dm',
      clarinet: 'A2 d d2 e | f2 g a2 f | e2 c A2 c | d5 z | A2 d d2 e | f2 g a2 f | e2 c A2 c | d5 z',
      harmonium: '~D 013',
      drum: '~ D . . k . . | D . . . . .',
    },
  ],
};

export default play(score);
