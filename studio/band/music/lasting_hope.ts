import { play } from '../score/play';
import type { Score } from '../score/score';

// The cell. One lute, a few notes, long walls, and a thing round her neck that falls three notes when she breathes. It begins
// in the dark key; in the middle the cello remembers the tune of home ("Thunderbird") as one hums it when nobody must hear.

const hope = 'A3 B c2 B2 | B2 A2 G4 | A3 B c2 d2 | e3 d e2 z2 | f3 g e2 d2 | e2 d2 c4 | d2 c2 B2 ^G2 | A6 z2';
const chords = 'Am | Em/G | F | C/E | F/A | C/G | Dm/F E | Am';
const light = 'A4 c2 B2 | B4 G4 | A4 c2 d2 | e4 d2 e2 | f4 e2 d2 | e4 c4 | d2 c2 B2 d2 | c6 z2';
const lightChords = 'Am | Em/G | F | C/E | F/A | C/G | Dm/F G7 | C';
const home = 'A3 B c4 | e4 c4 | f3 e c4 | B4 c2 B2 | A3 B c4 | f4 e4 | d2 c2 B2 ^G2 | A8';
const homeChords = 'Am | Am/C | F | E/G# | Am | Dm/F | Dm E7 | Am';

export const score: Score = {
  title: 'Lasting Hope',
  key: 'C',
  meter: '4/4',
  tempo: 60,
  room: 'cellar',
  form: [
    { loud: 'pp p', chords: 'Am | E', lute: 'A,,2 E, A, C4 | E,,2 B,, E, ^G,4', celesta: "z2 e'2 d' c'3 | z4 b4" },
    { loud: 'mp', chords, lute: `${hope} & ~C, 0 . . 2 . 3 . 2` },
    { loud: 'p mp', chords: homeChords, cello: home, lute: '~A,, 0 . 2 . 3 . . . | 0 . . 2 . 3 . 2' },
    // One counts the stones, and then counts them again.
    {
      loud: 'p mp',
      chords: 'Dm | Am/C | Bb | E',
      lute: 'D,2 A,2 D2 F2 | C,2 A,2 C2 E2 | _B,,2 F,2 _B,2 D2 | E,,2 B,,2 E,2 ^G,2',
    },
    {
      loud: 'mp',
      chords: lightChords,
      viola: light,
      cello: 'C8 | B,8 | A,8 | G,8 | A,8 | G,8 | F,4 G,4 | C8',
      lute: '~C, 0 . 2 3 . . 3 .',
    },
    // If they come tonight: what she would still have said.
    {
      loud: 'p mf',
      chords: 'F | C/E | Dm | E7 | F/A | D/F# | G | E/G#',
      cello: 'c4 A4 | G6 c2 | f4 d4 | B6 z2 | c4 f4 | a4 ^f4 | g4 d4 | e6 z2',
      viola: 'F,8 | E,8 | D,4 F,4 | E,8 | A,8 | A,8 | B,8 | B,8',
      lute: '~C, 0 . 2 3 . 2 3 .',
      tune: 'cello',
    },
    {
      loud: 'mp',
      chords: 'Am | Am/C | F | E/G# | Am | Dm/F | Dm G7 | C',
      lute: `${home.replace('^G2 | A8', 'd2 | c8')} & ~C, 0 . . . 2 . 3 .`,
      celesta: "z8 | z8 | z8 | z4 e'2 d' c' | z8 | z8 | z8 | z8",
      tune: 'lute',
    },
    {
      loud: 'mp p',
      chords: 'F | C/E | Dm | E',
      viola: 'A4 c4 | G6 E2 | F4 A2 d2 | B6 z2',
      lute: '~C, 0 . 2 3 . . 2 . | 0 . . 2 . . . .',
    },
  ],
};

export default play(score);
