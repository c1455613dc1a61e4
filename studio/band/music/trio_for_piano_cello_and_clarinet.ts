import { play } from '../score/play';
import type { Score } from '../score/score';

// Ari: "I could come with you. If you... no. Forget it." Three players who let each other finish. The celesta starts a thought
// and breaks off; the cello ends it one way, the clarinet another; and once all three say it at the same time and are startled.

const thought = "g2 e4 z2 | a2 c'4 z2 | b2 g2 e2 d2 | d6 z2";
const chords = 'C/E | F | Em | G';

export const score: Score = {
  title: 'Trio',
  key: 'C',
  meter: '4/4',
  tempo: 72,
  room: 'parlour',
  form: [
    { loud: 'p', chords: 'C | Am7', celesta: 'g2 e4 z2 | g2 e2 c2 z2', cello: 'z8 | z6 e2', tune: 'celesta' },
    { loud: 'mp', chords: 'Dm | F', cello: 'a4 g2 f2 | f3 e c4', celesta: 'z8 | z4 z2 f2' },
    { loud: 'p mp', chords, celesta: thought, cello: 'z4 c4 | A6 z2 | z4 G4 | B6 z2', tune: 'celesta' },
    {
      loud: 'mp mf',
      chords: 'Am | C/E | G7 | Em/G | C | F/A | Dm | E',
      clarinet: "c2 e2 a4- | a2 g2 e2 c2 | d2 f2 b4- | b2 a2 g4 | e2 c'4 b2 | c'2 a4 f2 | d4 f2 a2 | ^g6 z2",
      cello: 'A8 | G6 c2 | B8 | B6 d2 | c8 | c4 A4 | F4 A4 | B6 z2',
      celesta: 'z8 | z8 | z8 | z4 e2 g2 | z8 | z8 | z8 | z4 b2 ^g2',
      tune: 'clarinet',
    },
    {
      loud: 'mp f',
      chords: 'Am | F | Bb | F/A | Dm | Am/C | F | G',
      cello: "c'4 b2 a2 | c'6 a2 | d'4 _b2 f2 | a6 z2 | a2 d'4 c'2 | c'4 e'4 | c'4 a4 | b6 z2",
      clarinet: 'z8 | z4 F4 | F8 | z2 A2 c2 f2 | F8 | E4 A4 | A4 F4 | G6 z2',
      celesta: "z8 | z8 | z8 | z8 | z8 | z4 e'2 c'2 | z8 | z4 d'2 b2",
      tune: 'cello',
    },
    {
      loud: 'f mf',
      chords: 'A7/C# | A7/C#',
      celesta: "g'2 e'4 z2 | z8",
      clarinet: 'g2 e4 z2 | z8',
      cello: '^c2 A4 z2 | z8',
      tune: 'clarinet',
    },
    // No. Forget it.
    {
      loud: 'pp p',
      chords: 'Dm | G7 | C | G',
      celesta: "f'2 d'4 z2 | z8 | e'2 c'2 g2 z2 | z8",
      cello: 'z8 | z2 A2 G2 F2 | z6 E2 | D6 z2',
      slowing: true,
      tune: 'celesta',
    },
    // The clarinet says it for her, without the holes.
    {
      loud: 'mp mf',
      chords,
      clarinet: "g2 e4 g2 | a2 c'4 a2 | b2 g2 e2 d2 | d4 g4",
      cello: 'c8 | A4 c4 | G4 E4 | B8',
      tune: 'clarinet',
    },
    {
      loud: 'mf p',
      chords: 'Am | F | Dm7 | G7',
      clarinet: "c'3 b a2 e2 | f2 a2 c4 | d2 f2 e2 d2 | B6 z2",
      cello: 'A8 | A8 | F4 A4 | F8',
      celesta: "z8 | z8 | z8 | z4 f'2 d'2",
      tune: 'clarinet',
    },
  ],
};

export default play(score);
