import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune climbs by fifths and takes its time up there.

const flight = "G2 c2 g4 | f2 e2 d4 | A2 e2 a4 | g2 f2 c4 | f2 a2 c'4 | b2 g2 e4 | f2 e2 d2 B2 | c6 z2";
const higher = "G2 c2 g3 a | f2 e2 d4 | A2 e2 a3 b | g2 f2 c4 | f2 a2 c'3 d' | b2 g2 e4 | f2 e2 d c B2 | c6 z2";
const chords = 'C | G/B | Am7 | F | F/A | Em/G | Dm7 G7 | C';
const harp = '~ 0 2 3 4 5 4 3 4 | 0 3 4 5 4 3 2 3';

export const score: Score = {
  title: 'Soaring',
  key: 'C',
  meter: '4/4',
  tempo: 92,
  room: 'chapel',
  form: [
    { loud: 'pp mp', chords: 'C | Am | F | G', harp: '~ 0 1 2 3 4 5 6 7', bells: "z4 g4 | z4 e4 | z4 c'4 | z4 d4" },
    { loud: 'mp', chords, cello: flight, harp },
    {
      loud: 'mf',
      chords,
      clarinet: flight,
      cello: 'E8 | G4 F4 | E8 | A4 F4 | C4 F4 | E4 G4 | A4 B4 | G6 z2',
      harp,
    },
    {
      loud: 'p',
      pace: 0.94,
      chords: 'Am | Em | F | C | Dm | Am | F | G',
      clarinet: 'e6 c2 | B6 G2 | A4 c4 | G6 z2 | f6 d2 | c4 e4 | a4 f4 | d6 z2',
      harp: '~ 0 . 3 . 4 . 3 .',
      alto: 'C8 | B,8 | C8 | C8 | D8 | E8 | F8 | D6 z2',
    },
    {
      loud: 'mf f',
      chords,
      cello: higher,
      clarinet: 'c4 e4 | d4 B4 | c8 | A4 f4 | c4 a4 | g4 b4 | a4 f4 | e6 z2',
      harp,
      bells: 'G8 | z8 | A8 | z8 | F8 | z8 | z8 | z8',
    },
    {
      loud: 'mf p',
      chords: 'F/A | Em/G | Dm G7 | C',
      clarinet: "f2 a2 c'4 | b2 g2 e4 | f2 e2 d2 B2 | c8",
      cello: 'F4 C4 | G4 E4 | D4 F4 | E8',
      harp,
    },
  ],
};

export default play(score);
