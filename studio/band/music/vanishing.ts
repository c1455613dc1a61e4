import { play } from '../score/play';
import type { Score } from '../score/score';

// The voice in the amulet, and the first thing one hears of the game: courteous, close, and not to be trusted. Each phrase
// bows (a long note and a turn) and asks for a little more than the last one. The cello has it, for that is his voice; the
// three falling notes of the celesta are the amulet itself.

const voice = 'e3 c3/2 B/2 c | A5 c | f3 d3/2 c/2 d | B5 d | e3 c3/2 B/2 c | a3 f e f | e2 c B2 ^G | A5 z';
const chords = 'Am | F | Dm | E7 | Am/C | Dm/F | Am/E E7 | Am';
// Somebody has listened, and he asks for more.
const more = "e3 c3/2 B/2 c | A5 e | f2 g a2 f | g5 e | c'3 a3/2 g/2 a | b2 a g2 e | a2 f e2 d | e5 z";
const moreChords = 'Am | F | Dm | C/E | F/A | Em/G | F | E';
const persuasion = 'e3 c3/2 B/2 c | A5 c | f3 d3/2 c/2 d | B3- B c d | e3 d c d | a3 f3/2 e/2 f | e d c B2 ^G | A5 z';
const harp = '~G, 0 2 3 4 3 2 | 0 2 3 4 . 3 | 0 2 4 3 4 2 | 0 2 3 4 . 3';

export const score: Score = {
  title: 'Vanishing',
  key: 'Am',
  meter: '6/8',
  tempo: 56,
  room: 'chapel',
  form: [
    { loud: 'pp p', chords: 'Am | E7', harp, celesta: "e'2 d' c'3 | z6", cello: 'z6 | z5 d' },
    {
      loud: 'mp',
      chords,
      cello: voice,
      flute: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z5 d',
      harp: '~E, 0 . 2 0 . 2 | 0 2 3 2 . 3',
    },
    {
      loud: 'mp mf',
      chords: moreChords,
      flute: more,
      cello: 'A5 B | c6 | F3 A3 | G5 c | A6 | E6 | F3 A3 | ^G6',
      harp,
    },
    // What he is when nobody contradicts him.
    {
      loud: 'p f',
      chords: 'Dm | Gm/Bb | A7/C# | Dm | Bb | Gm/Bb | E7/B | E7',
      cello: 'f3 d3/2 ^c/2 d | _B5 d | e3 ^c3/2 B/2 ^c | A5 z | d3 _B3/2 A/2 _B | d3 g3 | e3 d3/2 c/2 B | ^G3 z2 d',
      tenor: 'A,6 | G,6 | G,6 | F,6- | F,6 | G,6 | ^G,6 | B,6',
      bass: '~ 0 . . 0 . . | 0 . . . . .',
    },
    {
      loud: 'mp mf',
      chords,
      cello: persuasion,
      tenor: 'z6 | C3 A,3 | z6 | z3 ^G,3 | z6 | D3 A,3 | A,3 B,3 | C6',
      harp: '~A,, 0 2 3 2 3 2 | 0 2 3 . 3 2',
      bells: 'e6 | z6 | z6 | z6 | e6 | z6 | z6 | A6',
    },
    {
      loud: 'p',
      pace: 0.96,
      chords: 'C | G/B | Am | F | Dm | Am/C | Bdim/D F | E',
      flute: 'g4 e2 | B3 d3 | e2 d c3 | A5 z | f4 a2 | e2 c A3 | d2 f a3 | ^g5 z',
      alto: 'E6 | D6 | C6 | C5 D- | D6 | E6 | F6 | E6',
      harp: '~G, 0 . 2 . 3 . | 0 . 3 . 2 .',
    },
    {
      loud: 'pp p',
      slowing: true,
      chords: 'F/E | E | F/E | E7',
      celesta: "c'3 a3/2 g/2 a | ^g5 z | c'3 a3/2 b/2 c' | b5 z",
      cello: 'E6- | E6 | E6- | E6',
      bass: 'E6 | E6 | E6 | E6',
    },
    // He smiles again; the harp goes on as if nothing had been said.
    { loud: 'p', chords: 'Am | Fmaj7 | Dm | E7', harp, celesta: "z6 | z6 | e'2 d' c'3 | b5 z" },
    {
      loud: 'mp mf',
      chords,
      flute: voice,
      cello: 'A3 c3 | F5 A | F3 A3 | ^G5 B | c3 A3 | d3 A3 | c3 d3 | c6',
      harp,
    },
    {
      loud: 'p pp',
      chords: 'F | Am/E | Dm | E7',
      celesta: 'a3 f3/2 e/2 f | e5 c | f3 a3 | ^g6',
      cello: 'F6 | c6 | A3 F3 | B6',
      harp: '~G, 0 2 3 4 3 2 | 0 2 3 4 3 2 | 0 2 3 4 . . | 0 . 2 . 3 .',
    },
  ],
};

export default play(score);
