import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Days that resemble each other, and are good: a shop, a road, somebody who sits down beside you. The lute never hurries, and
// the cello sings where it need not push.

const ground = higher('E4 G2 c2 | A6 G2 | A4 G2 F2 | D3 C D4 | E4 G2 c2 | d3 c A4 | A2 c2 B2 G2 | c6 z2');
const path = higher('E4 G A c2 | A6 G2 | A3 B A2 F2 | D3 C D4 | E4 G A B c | d3 c A2 G2 | A2 c d B2 G2 | c6 z2');
const chords = 'C | Am7 | F | Gsus4 G | C/E | Am7 | Dm7 G7 | C';
const lute = '~G,, 0 . 2 3 . 2 3 . | 0 . 2 . 3 . 2 3';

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
      viola: 'E6 C2 | G6 E2 | C6 F2 | E8 | F6 A2 | A6 ^F2 | B4 G4 | F8',
      lute,
    },
    {
      loud: 'p',
      chords: 'Am | F | Dm | E | Am | F | Dm | G',
      lute: 'A,2 E A c2 B A | F,2 C F A2 G F | D,2 A, D F2 E D | E,2 B, E ^G B ^G E | A,2 E A c2 d e | F,2 C F f2 e c | D,2 A, D d2 c A | G,2 D G B d B G',
    },
    {
      loud: 'mp mf',
      chords,
      viola: "e4 g a c'2 | a6 g2 | a3 b a2 f2 | d3 c d4 | e4 g a g b | c'3 b a2 g2 | a2 c'2 b2 g2 | c'6 z2",
      cello: 'G6 c2 | c6 E2 | F4 A4 | G8 | G6 c2 | E6 G2 | F4 B4 | G8',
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
      harmonium: 'z8 | z8 | z8 | z4 [CF]4 | [D_B]8 | [DA]8 | [CF]8 | [DG]8',
    },
    {
      loud: 'mf mp',
      chords,
      cello: path,
      viola: 'G6 E2 | E6 C2 | C4 F4 | G8 | G6 E2 | G6 E2 | F4 B4 | G8',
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
