import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Rooms that should not exist: a hospital in a fever, a house inside something that breathes. A cradle song for a child who is
// not asleep, over a heartbeat. It is Orchid's tune ("Arcadia"), rocked; the recorder is the child, and he knows only half.

const cradle = 'G2 B A2 G | E5 z | A2 c B2 B | G4 A G | F2 A G2 F | D5 z | E2 G F2 F | E5 z';
const chords = 'Em | C/E | F C/E | Em/G | Dm C/E | Bdim/D | C F/A | Em';
const heart = '~ D k . . . . | D k . . . .';

export const score: Score = {
  title: 'Inner Sanctum',
  key: 'Em',
  meter: '6/8',
  tempo: 48,
  room: 'cave',
  form: [
    { loud: 'pp', chords: 'Em | F/E', harmonium: '~C, 023', drum: heart },
    { loud: 'p', chords, recorder: higher(cradle), harmonium: '~C, 023', drum: heart },
    {
      loud: 'p mp',
      chords: 'Am | F | C/E | G/B | Am | F | Dm | Em',
      celesta: "c'3 e'3 | c'5 z | g2 c' e'3 | d'5 z | c'2 b a3 | c'2 a f3 | a2 f d3 | e5 z",
      alto: 'z6 | A5 z | z6 | G6 | z6 | A5 z | z6 | G6',
      harp: '~E, 0 . 2 3 . 2',
      drum: heart,
      tune: 'celesta',
    },
    // Someone hums it who has known it for long.
    {
      loud: 'mp',
      chords,
      alto: cradle,
      tenor: 'B,6 | G,6 | A,3 G,3 | G,6 | A,3 G,3 | B,6 | C3 C3 | B,6',
      celesta: "z6 | z3 e'2 b | z6 | z3 b2 g | z6 | z3 b2 f | z6 | z6",
      tune: 'alto',
    },
    {
      loud: 'pp mp',
      chords: 'Am | F | Dm | E | Am | D/F# | Bb | E',
      recorder: 'e3 c3 | A5 z | d3 f3 | B5 z | c2 B A3 | d3 ^f3 | f2 d _B3 | B5 z',
      cello: 'A6 | F6 | D6 | E6 | A6 | ^F6 | _B6 | ^G6',
      drum: heart,
      tune: 'recorder',
    },
    // The walls breathe in. They take their time.
    {
      loud: 'pp',
      chords: 'Em | F/E | Em | F/E',
      harmonium: '[E,B,]6 | [E,C]6 | [E,B,]6 | [E,C]6',
      drum: heart,
      bells: 'z6 | z3 a3 | z6 | z3 f3',
    },
    {
      loud: 'p mp',
      chords,
      recorder: higher('G2 B A2 G | E5 z | A2 c B2 B | G5 z | F2 A z3 | z6 | E2 G z3 | z6'),
      alto: 'E6 | z6 | A3 G3 | z6 | z3 G2 F | D5 z | z3 F2 F | E5 z',
      harmonium: '~C, 02 | 02 | 02 | 02 | 02 | 02 | 02 | 02 .',
      drum: heart,
      tune: 'recorder',
    },
  ],
};

export default play(score);
