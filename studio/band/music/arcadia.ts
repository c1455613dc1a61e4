import { play } from '../score/play';
import type { Score } from '../score/score';

// Orchid receives: a sarabande that leans on its second beat, gracious, unhurried, a little too sweet. Her tune comes back
// in "Halls of the Undead", where nobody says whose it is.

const orchid = 'E2 G3 F | E2 C4 | F2 A3 G | G2 E4 | D2 F3 E | D2 B,4 | C2 E2 D2 | C5 z';
const high = 'e2 g3 f | e d c4 | f2 a3 b/a/ | g f e4 | d2 f3 e | d c B4 | c2 e f d2 | c5 z';
const chords = 'Cmaj7 | Am7 | Fmaj7 | C/E | Dm7 | G7/B | C/G . G7 | C';
const harp = '~ 0 2 3 4 5 4 | 0 3 2 4 3 . | 0 2 3 4 0 3 | 0 3 4 . 0 .';

export const score: Score = {
  title: 'Arcadia',
  key: 'C',
  meter: '3/4',
  tempo: 76,
  room: 'hall',
  form: [
    { loud: 'p', chords: 'Cmaj7 | Fmaj7 | Cmaj7 | G7', harp: '~ 0 2 3 4 5 6' },
    { loud: 'mp', chords, clarinet: orchid, harp },
    {
      loud: 'mp mf',
      chords,
      clarinet: high,
      alto: 'G6 | A6 | A6 | G6 | F6 | F6 | E4 D2 | E5 z',
      harp,
    },
    {
      loud: 'p',
      chords: 'Am | Em/G | F | E | Dm | Am/C | Dm/F | E',
      clarinet: 'A2 c3 B | B2 G4 | A2 c3 A | ^G4 E2 | F2 A3 G | E2 C4 | D2 F3 D | E5 z',
      harp: '~ 0 . 3 . 4 .',
      cello: 'A5 z | G5 z | F5 z | E5 z | D5 z | C5 z | F,5 z | E,5 z',
    },
    {
      loud: 'mf p',
      slowing: true,
      chords,
      clarinet: orchid,
      alto: 'c2 e4 | c2 A4 | A2 c4 | c6 | A6 | B6 | G4 F2 | E5 z',
      cello: 'C5 z | A,5 z | F,5 z | E,5 z | D,5 z | B,5 z | G,5 z | C,5 z',
      harp,
    },
  ],
};

export default play(score);
