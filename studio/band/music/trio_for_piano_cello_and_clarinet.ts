import { play } from '../score/play';
import type { Score } from '../score/score';

// Ari: "I could come with you. If you... no. Forget it." Three players who let each other finish. The celesta starts a thought
// and breaks off; the cello has been listening; and once, in the middle, all three say it at the same time and are startled.

const thought = "g2 e4 z2 | g2 e2 c2 z2 | a2 f2 c4 | d6 z2 | g2 e4 z2 | a2 c'2 f4 | f2 d2 B2 d2 | c6 z2";
const chords = 'C | Am7 | F | G | C/E | F | Dm G7 | C';

export const score: Score = {
  title: 'Trio',
  key: 'C',
  meter: '4/4',
  tempo: 72,
  room: 'parlour',
  form: [
    {
      loud: 'p',
      chords,
      celesta: thought,
      cello: 'z4 E2 G2 | A4 E2 A2 | z4 F2 A2 | G4 G2 B2 | z4 c2 G2 | F4 F2 A2 | F4 G4 | E8',
      tune: 'celesta',
    },
    {
      loud: 'mp',
      chords: 'Am | F | Dm | E | Am | D7/F# | G | G7',
      cello: "c'4 b2 a2 | c'6 a2 | f4 e2 d2 | ^g6 z2 | e'4 c'2 a2 | a6 c'2 | b4 d'4 | b6 z2",
      clarinet: 'E8 | F8 | D6 A2 | B8 | E8 | A8 | G6 B2 | F8',
      celesta: '~c . . . . . . . . | . . . . . . 2 3',
    },
    {
      loud: 'mp f',
      chords: 'F | C/E | Bb | F/A | Dm | Am/C | F | G',
      clarinet: "a4 c'2 f2 | g6 e2 | d2 f2 _b4 | a6 z2 | d'4 a2 f2 | e'6 c'2 | a4 c'2 f'2 | d'6 z2",
      cello: 'F4 A4 | G6 c2 | F4 d4 | c8 | F4 A4 | E6 A2 | c4 A4 | B8',
      celesta: 'z8 | z4 c2 e2 | z8 | z4 c2 f2 | z8 | z4 e2 a2 | z8 | z8',
      tune: 'clarinet',
    },
    // No. Forget it.
    {
      loud: 'pp',
      chords: 'C | Am7 | Fmaj7 | G',
      celesta: "g'2 e'4 z2 | z8 | f'2 e'2 c'2 z2 | z8",
      cello: 'z4 E4- | E8 | z4 F4 | G8',
      slowing: true,
    },
    {
      loud: 'mp mf',
      chords,
      clarinet: thought,
      cello: 'z4 z2 e2 | z6 c2 | c4 A4 | B4 G4 | G6 z2 | c4 A4 | A4 F4 | E8',
      celesta: '~c . . . . . . 2 . | . . . . . . 3 .',
    },
    {
      loud: 'mp p',
      chords: 'F | C/E | Dm7 | G7',
      cello: "a4 c'4 | g6 c'2 | a4 f4 | b6 z2",
      clarinet: 'c4 A4 | c6 z2 | F4 A4 | d6 z2',
      celesta: "z8 | z4 e'2 c'2 | z8 | z8",
    },
  ],
};

export default play(score);
