import { higher } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Rain, and a street that is too long; a whisper that has the answer to everything. Five beats to the bar, so that one foot is
// always missing. The viola asks and never gets to the end, for the low flute ends each question for her, close to the ear. At
// last she says its words by herself.

const whisper = 'e4 f2 e4 | c6 A2 B2 | c4 d2 e2 f2 | B8 z2';
const chords = 'Em | F/A | Am | Em/G';
const limp = '~ 0 . 3 . 0 . 0 . 3 . | 0 . 3 . 0 . . . 2 .';
const drums = '~ D . . . . D . k . . | D . k . . D . . . k';
const doorways = '~G . . 23 . . . . 23 . . | . . 23 . . . 3 . 2 .';

export const score: Score = {
  title: 'A Singular Perversion',
  key: 'Em',
  meter: '5/4',
  tempo: 132,
  room: 'cellar',
  form: [
    { loud: 'mp', chords: 'Em | F/E', bass: limp, mandolin: doorways, drum: drums },
    { loud: 'mp', chords, flute: whisper, bass: limp, drum: drums },
    { loud: 'mp mf', chords: 'Am | F', viola: 'A3 B c2 e4 | f8 z2', bass: limp, drum: drums },
    { loud: 'mp', chords: 'Dm/F | Em', flute: 'f4 e2 d4 | B8 z2', bass: '~ 0 . . . . . . . . .', drum: drums },
    { loud: 'mf', chords: 'G/B | Em', viola: 'B3 c d2 f4 | g8 z2', bass: limp, mandolin: doorways, drum: drums },
    { loud: 'mp', chords: 'C/E | Am', flute: 'g2 f2 e2 c4 | A8 z2', bass: '~ 0 . . . . . . . . .', drum: drums },
    // It rains harder.
    {
      loud: 'mf',
      chords: 'Am | G | F | E | Am/C | G/B | Bb | E7',
      viola: "a3 g e2 c2 d2 | d4 B6 | A2 c2 f4 e2 | ^g4 a2 b4 | c'3 b a2 e2 c2 | b6 g4 | f2 d2 _b4 a2 | ^g8 z2",
      mandolin: '~G . 2 . . 3 . . 2 . . | . 2 . 3 . . 2 . 3 .',
      bass: limp,
      drum: drums,
      tune: 'viola',
    },
    {
      loud: 'p',
      pace: 0.95,
      chords: 'Am | F/A | Dm | E',
      flute: 'e8 f2 | f4 c6 | d4 f4 e2 | B8 z2',
      cello: 'A10 | A10 | F10 | ^G10',
    },
    // Of course you can go back, it says. Look.
    {
      loud: 'p mp',
      chords: 'F | C/E | Dm | Am/C | F | D/F# | Gsus4 | E7/G#',
      flute: "a4 c'6 | g4 e6 | f3 g a2 f4 | e6 f2 g2 | a4 c'2 a4 | ^f4 a6 | c'4 d'2 c'4 | b8 z2",
      lute: '~C, 0 . 2 . 3 . . 2 . . | 0 . . 2 . . 3 . . .',
      cello: 'z10 | z10 | z10 | z10 | z10 | z10 | z10 | z4 E6',
      tune: 'flute',
    },
    // It needn't whisper any more. She still asks, but nobody waits for it.
    {
      loud: 'mf f',
      chords: 'Em | F/A | Am | Em/G | Am/C | F | Bb | Em',
      flute: `${higher(whisper)} | c'4 e'2 d'2 c'2 | a6 c'4 | d'4 _b2 f4 | e8 z2`,
      viola: 'z10 | z2 A2 c2 f4 | z10 | z2 G2 B2 e4 | z10 | z2 A2 c2 f4 | d10 | B10',
      mandolin: '~G . 2 . . 3 . . 2 3 .',
      bass: limp,
      drum: '~ D . k . . D . k . k',
      tune: 'flute',
    },
    { loud: 'mp p', chords, viola: whisper, bass: limp, drum: drums },
  ],
};

export default play(score);
