import { play } from '../score/play';
import type { Score } from '../score/score';

// Days that resemble each other, and are good: a shop, a road, somebody who sits down beside you. The lute never hurries.

const ground = 'E4 F2 G2 | A6 G2 | A4 G2 F2 | D6 z2 | E4 F2 G2 | c6 B2 | A4 F2 D2 | C6 z2';
const path = 'E4 F G A G | A6 G2 | A3 B A2 F2 | D6 z2 | E4 F G A B | c6 B2 | A4 F E D2 | C6 z2';
const chords = 'C | Am7 | F | Gsus4 G | C/E | Am7 | Dm7 G7 | C';
const lute = '~ 0 2 3 4 3 2 3 2 | 0 3 2 4 3 2 4 3 | 0 2 3 4 2 3 4 2 | 0 3 4 3 2 . 3 .';

export const score: Score = {
  title: 'Earth Prelude',
  key: 'C',
  meter: '4/4',
  tempo: 84,
  room: 'parlour',
  form: [
    { loud: 'p', chords: 'C | Fmaj7/C | C | Gsus4', lute },
    { loud: 'mp', chords, cello: ground, lute },
    {
      loud: 'mp mf',
      chords: 'Am | Em | F | C | F | C/E | Dm | G',
      cello: 'c6 A2 | B6 G2 | A4 G2 F2 | G6 z2 | A6 c2 | G6 E2 | F4 E2 D2 | D6 z2',
      harmonium: '[CE]8 | [B,E]8 | [A,C]8 | [G,C]8 | [A,C]8 | [G,C]8 | [A,D]8 | [B,D]8',
      lute,
    },
    {
      loud: 'p',
      chords: 'Am | F | Dm | E | Am | F | Dm | G',
      lute: 'A,2 E A c2 B A | F,2 C F A2 G F | D,2 A, D F2 E D | E,2 B, E ^G4 | A,2 E A c2 d e | F,2 C F f2 e c | D,2 A, D d2 c A | G,2 D G B4',
      harmonium: 'z8 | z8 | z8 | z8 | [CE]8 | [A,F]8 | [A,F]8 | [G,D]8',
    },
    {
      loud: 'mf mp',
      chords,
      cello: path,
      lute,
      harmonium: '[G,C]8 | [A,C]8 | [A,C]8 | [G,C]4 [G,B,]4 | [G,C]8 | [A,E]8 | [A,D]4 [B,F]4 | [G,E]8',
    },
    { loud: 'p pp', chords: 'F | C/E | Dm G7 | C', cello: 'A4 G2 F2 | G6 E2 | F4 D4 | C8', lute },
  ],
};

export default play(score);
