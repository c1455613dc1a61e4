import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The nightmare. The gracious tune of "Arcadia" walks here among dead trees, slowly, over the wrong chords. Somebody weeps
// close enough to touch, and the story never says who: the music does. Twice the tune forgets how it goes on.

const weeping = 'E2 G3 F | E2 C4 | F2 A3 G | G2 E4 | D2 F3 E | D2 B,4 | C2 E2 F2 | E5 z';

export const score: Score = {
  title: 'Halls of the Undead',
  key: 'Em',
  meter: '3/4',
  tempo: 54,
  room: 'cave',
  form: [
    { loud: 'pp p', chords: 'Em | F/E', harmonium: '[E,B,E]6 | [E,CA]6', bells: 'e6 | z2 f4' },
    // Two bars are wrong at first, and one may have misheard.
    {
      loud: 'p',
      chords: 'Em | Am/C | Bb/F | Em | Dm | G/B | F/A | Em',
      alto: weeping.replace(/B,/g, 'G'),
      harmonium: '[E,B,]6 | [C,A,]6 | [F,_B,]6 | [E,B,]6 | [D,A,]6 | [B,,G,]6 | [A,,F,]6 | [E,B,]6',
    },
    {
      loud: 'mp',
      chords: 'Am | Em/G | F | E | F | C/E | Bb/D | Em',
      cello: "a3 g f e | g4 e2 | f3 e d c | e5 z | f3 g a b | c'4 g2 | _b3 a f2 | e5 z",
      bells: "z4 e2 | z6 | z4 c'2 | z6 | z4 f2 | z6 | z4 f2 | z6",
      glasses: 'z6 | B6 | z6 | ^g6 | z6 | g6 | z6 | g6',
      drum: '~ D . . . . . | . . . . k .',
      tune: 'cello',
    },
    // It begins as it did in the warm room, and breaks off.
    {
      loud: 'pp mp',
      chords: 'C | Am | F | F | Dm | G#dim | Am | B7',
      clarinet: 'e2 g3 f | e2 c4 | f2 a3 z | z6 | d2 f3 e | d2 B4 | c2 e3 z | ^d5 z',
      harmonium: '[C,G,]6 | [A,,E,]6 | [F,,C,]6 | [F,,C,]6 | [D,A,]6 | [B,,^G,]6 | [A,,E,]6 | [B,,^F,]6',
    },
    {
      loud: 'mp mf',
      chords: 'Em | Am/C | Bb/F | Em | Bb/D | G#dim/B | F/A | Em',
      clarinet: higher(weeping),
      tenor: 'B,6 | A,6 | _B,6 | B,6 | _B,6 | B,6 | C6 | B,6',
      cello: 'z4 e2 | z6 | z4 f2 | z6 | z4 d2 | z6 | z4 c2 | B6',
      harmonium: '[E,B,]6 | [C,A,]6 | [F,_B,]6 | [E,B,]6 | [D,_B,]6 | [B,,^G,]6 | [A,,F,]6 | [E,B,]6',
      drum: '~ D . . . . .',
      tune: 'clarinet',
    },
    // Only the trees, and something that walks when one walks.
    {
      loud: 'pp',
      chords: 'Em | F/E | Dm/E | Em',
      bells: 'e6 | z2 f4 | z4 d2 | z6',
      harmonium: '[E,B,]6 | [E,C]6 | [E,A,]6 | [E,B,]6',
      bass: 'E2 z2 z2 | E2 z2 z2 | E2 z2 E2 | E2 z2 z2',
    },
    {
      loud: 'p mp',
      chords: 'Am | F | Dm | Em | Am | F | Bb | Em',
      cello: 'e2 a3 g | f2 c4 | f2 a3 g | g2 e4 | c2 e3 d | c2 A4 | _B2 d2 f2 | g5 z',
      alto: 'z6 | z2 A4 | z6 | z2 B4 | z6 | z2 F4 | D6 | E5 z',
      harmonium: '[A,,E,]6 | [F,,C,]6 | [D,A,]6 | [E,B,]6 | [A,,E,]6 | [F,,C,]6 | [_B,,F,]6 | [E,B,]5 z',
      tune: 'cello',
    },
  ],
};

export default play(score);
