import { play } from '../score/play';
import type { Score } from '../score/score';

// Rooms that should not exist: a hospital in a fever, a house inside something that breathes. A cradle song for a child who is
// not asleep, over a heartbeat.

const cradle = 'B3 c2 B | A5 z | G3 A2 G | E5 z | c3 d2 c | B3 G3 | F3 G2 F | E5 z';
const chords = 'Em | F | C | Em | F/A | G/B | Dm | Em';
const heart = '~ D k . . . . | D k . . . .';

export const score: Score = {
  title: 'Inner Sanctum',
  key: 'Em',
  meter: '6/8',
  tempo: 46,
  room: 'cave',
  form: [
    { loud: 'pp', chords: 'Em | F/E', harmonium: '~ 023', drum: heart },
    { loud: 'p', chords, celesta: cradle.replace(/[A-Ga-g]/g, "$&'"), harmonium: '~ 023', drum: heart },
    {
      loud: 'p mp',
      chords,
      alto: cradle,
      celesta: "z3 e' b e' | z6 | z3 e' c' g | z6 | z3 c' a f | z6 | z3 a f d | z6",
      harmonium: '~ 023',
    },
    {
      loud: 'pp mp',
      chords: 'Am | F | Dm | E | Am | F | Bdim/D | E',
      tenor: 'C3 E3 | C5 z | F3 D3 | E5 z | E3 C3 | A,5 z | F3 D3 | E5 z',
      bells: 'z3 e3 | z6 | z3 a3 | z6 | z3 c3 | z6 | z3 f3 | z6',
      cello: 'A,6 | F,6 | D,6 | E,6 | A,6 | F,6 | D,6 | E,6',
      drum: heart,
    },
    {
      loud: 'mp pp',
      chords,
      alto: cradle,
      tenor: 'G,3 E,3 | F,5 z | G,3 C3 | B,5 z | A,3 F,3 | D3 B,3 | A,6 | B,5 z',
      harmonium: '~ 023',
      drum: heart,
    },
  ],
};

export default play(score);
