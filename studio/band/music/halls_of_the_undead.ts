import { play } from '../score/play';
import type { Score } from '../score/score';

// The nightmare. The gracious tune of "Arcadia" walks here among dead trees, slowly, over the wrong chords. Somebody weeps
// close enough to touch, and the story never says who: the music does.

const weeping = 'E2 G3 F | E2 C4 | F2 A3 G | G2 E4 | D2 F3 E | D2 B,4 | C2 E2 F2 | E5 z';
const chords = 'Em | C | F | Em | Dm | G/B | F/A | Em';

export const score: Score = {
  title: 'Halls of the Undead',
  key: 'Em',
  meter: '3/4',
  tempo: 52,
  room: 'cave',
  form: [
    {
      loud: 'pp p',
      chords: 'Em | F/E | Em | F/E',
      harmonium: '[E,B,]6 | [E,C]6 | [E,B,]6 | [E,C]6',
      bells: 'e6 | z6 | z2 f4 | z6',
    },
    {
      loud: 'p',
      chords,
      alto: weeping,
      harmonium: '[E,B,]6 | [C,G,]6 | [F,C]6 | [E,B,]6 | [D,A,]6 | [B,,G,]6 | [A,,F,]6 | [E,B,]6',
    },
    {
      loud: 'mp',
      chords: 'Am | Em/G | F | E | F | C/E | Dm | Em',
      cello: 'A3 G F E | G4 E2 | F3 E D C | E5 z | F3 G A B | c4 G2 | A3 G F2 | E5 z',
      tenor: 'C6 | B,6 | A,6 | ^G,6 | A,6 | G,6 | A,6 | G,5 z',
      bells: 'z4 e2 | z6 | z4 c2 | z6 | z4 f2 | z6 | z4 a2 | z6',
      drum: '~ D . . . . . | . . . . k .',
    },
    {
      loud: 'mp pp',
      chords,
      alto: weeping,
      tenor: 'B,6 | G,6 | C6 | B,6 | A,6 | G,6 | A,6 | B,5 z',
      cello: 'z4 E2 | z6 | z4 F2 | z6 | z4 D2 | z6 | z4 C2 | B,5 z',
      harmonium: '[E,B,]6 | [C,G,]6 | [F,C]6 | [E,B,]6 | [D,A,]6 | [B,,G,]6 | [A,,F,]6 | [E,B,]6',
    },
  ],
};

export default play(score);
