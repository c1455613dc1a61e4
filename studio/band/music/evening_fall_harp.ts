import { play } from '../score/play';
import type { Score } from '../score/score';

// One harp at nightfall, for travellers who count the day's harm and find that they are still here. Every phrase sinks; the
// left hand walks, then rows, then only touches the strings, and once the day comes back in another light.

const dusk = 'e4 d2 c2 | B4 G4 | c4 B2 A2 | G4 B2 e2 | a4 g2 f2 | e4 c4 | d4 B4 | A6 z2';
const chords = 'C | G/B | Am | Em | F | Am | Bdim/D E | Am';

export const score: Score = {
  title: 'Evening Fall',
  key: 'Am',
  meter: '4/4',
  tempo: 66,
  room: 'hall',
  form: [
    { loud: 'p', chords: 'Am | Em', harp: '~ 0 1 2 3 4 5 4 3' },
    { loud: 'mp', chords, harp: `${dusk} & ~A, 0 . 2 . 3 . 2 . | 0 . 2 . . . 3 .` },
    {
      loud: 'p mp',
      chords: 'F | C/E | Dm/F | Em/G | Bb | F/A | Dm | E',
      harp: "c'2 a2 f4 | g2 e2 c4 | a3 f d4 | e4 g2 e2 | f2 _b2 d'4 | c'3 a f4 | f2 a2 d4 | B6 z2 & ~A, 0 . 2 . 3 . 2 .",
    },
    // The fire has burnt down. Somebody counts the others' breaths.
    {
      loud: 'pp',
      pace: 0.94,
      chords: 'Am | F | Dm | E7 | Am | F | Bb | E',
      harp: "A,,2 E,2 A,4 | F,4 a2 e2 | D,2 A,2 F4 | E,4 ^g2 e2 | A,,2 E,2 C4 | F,4 c'2 a2 | _B,,2 F,2 D4 | E,4 b2 ^g2",
    },
    {
      loud: 'mp',
      chords: 'F | C/E | Dm | Am/C | F | C/G | Bdim/D E | Am',
      harp: "a4 g2 f2 | e4 c4 | f4 e2 d2 | c6 e2 | c'4 b2 a2 | g4 e4 | f4 B4 | A6 z2 & ~A, 0 2 3 2 . 3 2 . | 0 . 2 3 . . 2 .",
    },
    {
      loud: 'p',
      chords: 'Am | G/B | F | E | Am | G | F | E',
      harp: "e'3 d'/c'/ b2 a2 | d'6 b2 | c'3 b/a/ g2 f2 | ^g6 b2 | c'4 e'4 | b4 d'4 | a4 c'4 | ^g4 e2 B2 & ~A, 0 . . 2 . . 3 .",
    },
    {
      loud: 'mp',
      chords,
      harp: `${dusk.replace('e4 d2 c2 | B4 G4', 'e3 d/e/ d2 c2 | B3 A G4')} & ~A, 0 . 2 3 . 3 2 . | 0 . 2 . 3 . . 2`,
    },
    {
      loud: 'p pp',
      chords: 'F | C/G | Dm/F | E',
      harp: 'a4 g2 f2 | e4 c4 | d4 f4 | e6 z2 & ~A, 0 . 2 . 3 . 2 . | 0 . 2 . . . . .',
    },
  ],
};

export default play(score);
