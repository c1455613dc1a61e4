import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Days that resemble each other, and are good: a shop, a road, somebody who sits down beside you. The lute never hurries, and
// the cello sings where it need not push.

const ground = higher('E4 F2 G2 | A6 G2 | A4 G2 F2 | D4 C2 D2 | E4 F2 G2 | c6 B2 | A4 F2 D2 | C6 z2');
const path = higher('E4 F G A G | A6 G2 | A3 B A2 F2 | D3 C D4 | E4 F G A B | c6 B2 | A4 F E D2 | C6 z2');
const chords = 'C | Am7 | F | Gsus4 G | C/E | Am7 | Dm7 G7 | C';
const lute = '~G,, 0 . 2 3 . 2 3 . | 0 . 2 . 3 . 2 .';

export const score: Score = {
  title: 'Earth Prelude',
  key: 'C',
  meter: '4/4',
  tempo: 84,
  room: 'parlour',
  form: [
    { loud: 'p', chords: 'C | Fmaj7/C', lute: 'C,2 G, C E G c2 | C,2 A, C E A c2' },
    { loud: 'mp', chords, cello: ground, lute },
    {
      loud: 'mp mf',
      chords: 'Am | Em | F | C | F | D7/F# | G | G7',
      cello: "c'6 a2 | b6 g2 | a4 g2 f2 | g4 c'2 b2 | a6 c'2 | a4 ^f2 d2 | g4 b2 d'2 | b6 z2",
      viola: 'E6 C2 | G6 E2 | C6 F2 | E6 z2 | F6 A2 | A6 ^F2 | B4 G4 | F6 z2',
      lute,
    },
    {
      loud: 'p',
      chords: 'Am | F | Dm | E | Am | F | Dm | G',
      lute: 'A,2 E A c2 B A | F,2 C F A2 G F | D,2 A, D F2 E D | E,2 B, E ^G4 | A,2 E A c2 d e | F,2 C F f2 e c | D,2 A, D d2 c A | G,2 D G B4',
    },
    {
      loud: 'mp mf',
      chords,
      viola: "e4 f g a g | a6 g2 | a3 b a2 f2 | d4 c2 d2 | e4 f g a b | c'6 b2 | a4 f e d2 | c6 z2",
      cello: 'G6 c2 | c6 E2 | F4 A4 | G6 z2 | G6 c2 | E6 G2 | F4 B4 | G6 z2',
      lute,
      tune: 'viola',
    },
    // It rains a little. Nobody comes in, nobody has to.
    {
      loud: 'p',
      chords: 'F | C/E | Bb | F/A | Gm7 | Dm | F | G',
      lute: 'F,2 C F A2 c2 | E,2 C E G2 c2 | _B,,2 F, _B, D2 F2 | A,,2 F, A, C2 F2 | G,,2 D, G, _B,2 F2 | D,2 A, D F2 A2 | F,2 C F A2 c2 | G,2 D G B4',
      flute: "a4 g2 f2 | g6 e2 | f4 d2 f2 | c6 z2 | _B4 d2 f2 | a6 f2 | a4 c'2 a2 | b6 z2",
      tune: 'flute',
      harmonium: 'z8 | z8 | z8 | z8 | [D_B]8 | [DA]8 | [CF]8 | [DG]8',
    },
    {
      loud: 'mf mp',
      chords,
      cello: path,
      viola: 'G6 E2 | E6 C2 | C4 F4 | G6 z2 | G6 E2 | G6 E2 | F4 B4 | G6 z2',
      lute,
    },
    {
      loud: 'p',
      chords: 'F | C/E | Dm | G7',
      cello: 'a4 g2 f2 | g6 e2 | f4 d4 | B6 z2',
      lute,
    },
  ],
};

export default play(score);
