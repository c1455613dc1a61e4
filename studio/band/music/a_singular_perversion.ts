import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long; a whisper that has the answer to everything. Five beats to the bar, so that one foot is
// always missing. The viola asks, and the low flute answers, close to the ear, sooner each time. Then it shows her home, and
// under the last note lies a chord that belongs to no house. In the end she says its words by herself.

const whisper = '{^d}e4 f2 e4 | c6 A2 B2 | c4 d2 e2 f2 | B8 z2';
const louder = '{^g}a4 _b2 a4 | f6 d2 e2 | f4 g2 a2 _b2 | e8 z2';
const chords = 'Em | F/A | Am | Em/G';
const limp = '~ 0 . 3 . 0 . 0 . 3 . | 0 . 3 . 0 . . . 2 .';
const drums = '~ D . . . . D . k . . | D . k . . D . . . k';
const doorways = '~G . . 23 . . . . 23 . . | . . 23 . . . 3 . 2 .';
const alone = '~ 0 . . . . . . . . .';

export const score: Score = {
  title: 'A Singular Perversion',
  key: 'Em',
  meter: '5/4',
  tempo: 132,
  room: 'cellar',
  form: [
    { loud: 'mf', chords: 'Em | F/E', flute: 'z10 | z6 c4', bass: limp, mandolin: doorways, drum: drums },
    { loud: 'mp', chords, flute: lower(whisper), bass: limp, mandolin: doorways, drum: drums },
    { loud: 'mp mf', chords: 'Am | F', viola: 'A3 B c2 e4 | f8 z2', bass: limp, mandolin: doorways, drum: drums },
    {
      loud: 'mp',
      chords: 'Dm/F | Em',
      flute: 'F4 E2 D4 | B,8 z2',
      viola: 'A,10 | G,8 z2',
      bass: alone,
      drum: '~ D . . . . . . k . .',
    },
    // She asks again, and for three bars nothing is missing from her step.
    {
      loud: 'mp mf',
      chords: 'G/B | C | F | G',
      viola: "B3 c d2 f4 | e6 g4 | a3 b c'2 a4 | b4 z6",
      flute: "z10 | z10 | z10 | z4 d'6",
      mandolin: '~G . . 23 . . . 3 . 2 .',
      bass: '~ 0 . 3 . 0 . 3 . 0 . | 0 . 3 . 0 . 3 . 0 . | 0 . 3 . 0 . 3 . 0 . | 0 . . . . . . . . .',
      drum: '~ D . k . D . k . k . | D . k . D . k . k . | D . k . D . k . k . | D . . . . . . . . .',
      tune: 'viola',
    },
    {
      loud: 'mp',
      chords: 'F/A | Em',
      flute: "c'2 b2 a2 g2 f2 | e8 z2",
      viola: 'C10 | B,8 z2',
      bass: alone,
      drum: '~ . . . . . . . k . .',
    },
    // It rains harder, and she walks faster.
    {
      loud: 'mf',
      chords: 'Am/C | G | F | E | Am/C | Bb | E7/B | F/A',
      viola: "a3 g e2 c2 d2 | d4 B6 | A2 c2 f4 e2 | ^g4 a2 b4 | c'3 b a2 e4 | f2 d2 _b4 a2 | ^g4 a2 b4 | a8 z2",
      mandolin: '~G . 2 . . 3 . . 2 . . | . 2 . 3 . . 2 . 3 .',
      bass: limp,
      drum: drums,
      tune: 'viola',
    },
    // Of course you can go back, it says. Look.
    {
      loud: 'p mp',
      pace: 0.95,
      chords: 'C | C/E | Am/C | G/B | F/A | Am | G7/B | Ab/C',
      flute: "c3 d e2 g4 | e8 z2 | a4 g2 e4 | d6 G4 | c3 d e2 a4 | c'4 b2 a4 | g2 f2 e2 d4 | c8 z2",
      lute: '~C, 0 . 2 . 3 . . 2 . . | 0 . . 2 . . 3 . . .',
      cello: 'z10 | z6 G4 | A10 | B6 z4 | z10 | A6 c4 | B10 | c8 z2',
      tune: 'flute',
    },
    // It needn't whisper any more. She still asks, but nobody waits for it.
    {
      loud: 'mf f',
      chords: 'Am | Bb/D | Dm | Am/E | F | Dm | Bb/D | Em',
      flute: `${louder} | a4 b2 c'4 | d'6 c'4 | _b4 a2 f4 | e8 z2`,
      viola: 'z10 | z2 F4 D4 | z10 | z2 A2 B2 c4 | z10 | z2 F2 G2 A4 | d10 | B10',
      mandolin: '~G . 2 . . 3 . . 2 3 .',
      bass: limp,
      drum: '~ D . k . . D . k . k',
      tune: 'flute',
    },
    {
      loud: 'mp p',
      chords: 'Em | F/A | Am | Em',
      viola: whisper,
      bass: `${limp} | 0 . . . 0 . . . . . | 0 . . . . . . . . .`,
      mandolin: `${doorways} | . . 23 . . . . 23 . . | . . 23 . . . . . . .`,
      drum: `${drums} | D . . . . . . k . . | . . . . . . . k . .`,
    },
  ],
};

export default play(score);
