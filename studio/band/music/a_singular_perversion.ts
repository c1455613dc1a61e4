import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long; a whisper that has the answer to everything. Five beats to the bar, so that one foot is
// always missing. The viola asks, walks faster, asks higher, and stops on a question; the low flute has been beside her all the
// time, close to the ear. It shows her home, and under the last note lies a chord that belongs to no house. In the end she says
// its words by herself.

const whisper = '{^d}e4 f2 e4 | c6 A2 B2 | c4 d2 e2 f2 | B8 z2';
const louder = '{^g}a4 _b2 a4 | f6 d2 e2 | f4 g2 a2 _b2 | e6 g2 _b2';
const limp = '~ 0 . 3 . 0 . 0 . 3 . | 0 . 3 . 0 . . . 2 .';
const drums = '~ D . . . . D . k . . | D . k . . D . . . k';
const doorways = '~G, . . 23 . . . . 23 . . | . . 23 . . . 3 . 2 .';

export const score: Score = {
  title: 'A Singular Perversion',
  key: 'Em',
  meter: '5/4',
  tempo: 132,
  room: 'cellar',
  bow: 10,
  form: [
    { loud: 'mp', chords: 'Em | F/E', viola: 'e8 z2 | f8 z2', bass: limp, mandolin: doorways, drum: drums },
    {
      loud: 'mp mf',
      chords: 'Am/C | Dm | G7/F | C/G | Am7 | F | G | Dm7 | E | F | D7/F# | G | E/G# | Am | Bb | E7',
      viola:
        "A3 B c2 e4 | f4 e2 d2 c2 | B3 c d2 f4 | e6 c2 d2 | e3 d e2 g4 | a4 g2 e2 c2 | d4 z6 | z2 d2 e2 f4 | ^g4 a2 b4 | a4 b2 a4 | c'6 a2 ^f2 | b4 g2 d4 | B4 ^G2 e4 | c4 B2 A4 | f6 d2 _B2 | ^G8 z2",
      flute:
        'z10 | z10 | z10 | z10 | z10 | z10 | z4 E2 F2 E2 | C4 z6 | z10 | z10 | z10 | z10 | z10 | z4 E2 F2 E2 | D4 z6 | z10',
      bass: limp,
      mandolin: doorways,
      drum: drums,
      tune: 'viola',
    },
    {
      loud: 'mp',
      chords: 'Em/G | F/A | Am | Em/G',
      flute: lower(whisper),
      bass: '~ 0 . . . . . . . . .',
      drum: '~ D . . . . . . k . .',
    },
    // Of course you can go back, it says. Look.
    {
      loud: 'p mp',
      pace: 0.95,
      chords: 'C/E | C/G | F | G | Am | Am/E | G7/D | Ab/Eb',
      flute: "c3 d e2 g4 | e8 z2 | a4 g2 e4 | d4 e2 d2 G2 | c3 d e2 a4 | c'4 b2 a4 | g2 f2 e2 d4 | c8 z2",
      cello: 'G10 | z2 G2 c2 B2 G2 | C10 | z2 B,2 D2 G4 | A8 z2 | E4 A2 c4 | B6 G4 | _A8 z2',
      bass: '~ 0 . . . . . 0 . . .',
      tune: 'flute',
    },
    // It needn't whisper any more. She still asks, but nobody waits for it.
    {
      loud: 'mf f',
      chords: 'Am/C | Bb/D | Dm | Am/C | F | Dm/A | Bb/D | Em/G',
      flute: `${louder} | a4 b2 c'4 | d'6 c'4 | _b4 a2 f4 | e4 d2 c2 B2`,
      viola: 'z10 | z2 F4 D4 | z10 | z2 A2 B2 c4 | z10 | z2 F2 G2 A4 | d10 | B10',
      mandolin: '~G . 2 . . 3 . . 2 3 .',
      bass: limp,
      drum: '~ D . k . . D . k . k',
      tune: 'flute',
    },
    {
      loud: 'mp p',
      chords: 'Em/G | F/A | Am | Em',
      viola: whisper,
      bass: `${limp} | 0 . . . 0 . . . . . | 0 . . . . . . . . .`,
      mandolin: `${doorways} | . . 23 . . . . 23 . . | . . 23 . . . . . . .`,
      drum: `${drums} | D . . . . . . k . . | . . . . . . . k . .`,
    },
  ],
};

export default play(score);
