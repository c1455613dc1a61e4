import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Nightfall, for travellers who count the day's harm and find that they are still here. The harp sings it: up a fourth, and a long way
// down. The sixth step is a major one, for the day had something good in it. Somewhere over the water a horn is awake, too.

const evening = "e4 a4 g2 e2 | ^f6 e2 d4 | e4 g4 d4 | c4 B2 ;A4 B2 | c4 f4 g2 a2 | c'6 b2 a2 g2 | a4 f2 e2 d2 f2 ";
const water = '0 . 2 . 34 . 5 . 34 . 2 . | . . 2 . 34 . 5 . . . 3 .';

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '6/4',
  tempo: 80,
  room: 'hall',
  form: [
    {
      loud: 'mf',
      chords: 'Am | D/F# | Em/G | Am | F/A | C/G | Dm/F | Em Am',
      harp: `${evening} | e2 B4 A4 E2 & ~E, 0 . 23 4 . 3 . 2 3 4 . 3 | 0 . 23 4 . 3 . 2 3 . 4 .`,
      cello: '~C 0',
      tune: 'harp',
    },
    // Nobody says anything. The light goes.
    {
      loud: 'mf',
      chords: 'Fmaj7 | C/E | Dm7 | Am/C',
      harp: "A,2 C2 A2 e2 c'2 a2 | G,2 C2 G2 e2 g4 | A,2 D2 F2 c2 a2 f2 | A,2 C2 E2 c4 B2",
      cello: '~C 0',
    },
    // The horn calls across, a sixth, a fifth, and the harp lets the end of each call fall into the water.
    {
      loud: 'mp mf',
      chords: 'F/A | C/G | Dm/F | G | Am/C | F | Dm7 | E7',
      horn: 'C4 A6 G2 | G4 E2 z6 | D4 A4 c4 | B4 A2 G4 B2 | c6 B2 A2 E2 | A4 G2 F6 | F4 A2 D4 F2 | E8 z4',
      harp: `z12 | z6 g2 e'2 c'2 | z12 | z12 | z12 | z6 a2 c'2 f'2 | z12 | z4 e2 ^g2 b2 e'2 & ~G, ${water}`,
      cello: '~C 0',
      tune: 'horn',
    },
    // It knows the evening by heart, and somebody beside it hums.
    {
      loud: 'mp',
      chords: 'Am | D/F# | Em/G | Am | F/A | C/G | Dm/F | Em Am',
      horn: `${lower(evening)} | E4 B,2 C6`,
      harp: `~G, ${water}`,
      clarinet: '~G, 1',
      cello: '~C 0',
      tune: 'horn',
    },
    // There are two of them over there. They go on, up to the one good hour of the day, and come home from it together.
    {
      loud: 'mf',
      chords: 'C/G | D/F# | Dm7/F | Em Am',
      clarinet: "e4 g4 c'4 | d'8 a4 | c'4 a2 f2 e2 d2 | e4 B2 A6",
      horn: 'C4 E4 E4 | A8 ^F4 | A4 F2 D2 C2 B,2 | G,4 G,2 E,6',
      harp: `~G, ${water}`,
      cello: '~C 0',
      tune: 'clarinet',
    },
    {
      loud: 'f mf',
      chords: 'Am | D/F# | F | Em',
      harp: 'E,2 A,2 c2 e2 a2 e2 | A,2 D2 A2 d2 ^f4 | A,2 C2 A2 c2 f2 c2 | G,2 B,2 G4 B4',
      cello: '~C 0 | 0 | 0 | 0 .',
      tune: 'harp',
    },
  ],
};

export default play(score);
