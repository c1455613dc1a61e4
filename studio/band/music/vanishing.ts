import { play } from '../score/play';
import type { Score } from '../score/score';

// The voice in the amulet, and the first thing one hears of the game: courteous, close, and not to be trusted. Each phrase
// bows (a long note and a turn) and asks for a little more than the last one. The cello has it, for that is his voice.

const voice = 'e3 c3/2 B/2 c | A5 c | f3 d3/2 c/2 d | B5 d | e3 c3/2 B/2 c | a3 f3/2 e/2 f | e2 c B2 ^G | A5 z';
// He has noticed that one listens, and adds a little.
const persuasion =
  'e3 c3/2 B/2 c | A5 c | f3 d3/2 c/2 d | B3- B c d | e3 c3/2 B/2 c | a3 f3/2 e/2 f | e d c B2 ^G | A5 z';
const chords = 'Am | F | Dm | E7 | Am/C | Dm/F | Am/E E7 | Am';
const harp = '~ 0 2 3 4 3 2 | 0 2 3 5 4 3 | 0 2 4 3 4 2 | 0 2 3 4 . 3';

const confession = 'g3 e3/2 d/2 e | d5 B | c3/2 B/2 c e3 | A5 z | f3 d3/2 c/2 d | e3 c3 | d3/2 c/2 B A3/2 B/2 c | B5 z';
const confessionChords = 'C | G/B | Am | F | Dm | Am/C | Bdim/D F | E';

export const score: Score = {
  title: 'Vanishing',
  key: 'Am',
  meter: '6/8',
  tempo: 56,
  room: 'chapel',
  form: [
    { loud: 'pp p', chords: 'Am | Fmaj7 | Am | E7', harp, celesta: "z3 e'3 | z3 e'3/2 d'/2 c' | z3 e'3 | z3 b3" },
    { loud: 'mp', chords, cello: voice, harp },
    {
      loud: 'mf',
      chords,
      clarinet: voice,
      cello: 'A5 B | c3 A3 | F5 A | ^G3 E3 | A3 c3 | d3 A3 | c3 d3 | c5 z',
      harp,
    },
    {
      loud: 'p',
      pace: 0.96,
      chords: confessionChords,
      clarinet: confession,
      alto: 'E6 | D6 | C6 | C6 | D6 | E6 | F6 | E5 z',
      harp: '~ 0 . 3 . 4 . | 0 . 4 . 3 .',
    },
    {
      loud: 'pp p',
      slowing: true,
      chords: 'F/E | E | F/E | E7',
      celesta: "c'3 a3/2 g/2 a | ^g5 z | c'3 a3/2 b/2 c' | b5 z",
      bass: 'E6 | E6 | E6 | E5 z',
    },
    {
      loud: 'mp mf',
      chords,
      cello: persuasion,
      alto: 'z6 | c3 A3 | A6 | ^G5 z | A6 | d3 A3 | c3 B3 | A5 z',
      harp,
      bells: 'e6 | z6 | z6 | z6 | e6 | z6 | z6 | A6',
    },
    {
      loud: 'p pp',
      chords: 'F | Am/E | E7 | Am',
      celesta: 'a3 f3/2 e/2 f | e5 c | B3 ^G3 | A6',
      cello: 'A6 | c6 | d3 B3 | A6',
      harp: '~ 0 2 3 4 3 2 | 0 2 3 4 3 2 | 0 2 3 4 . . | 0 2 3 4 5 .',
    },
  ],
};

export default play(score);
