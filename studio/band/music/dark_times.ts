import { play } from '../score/play';
import type { Score } from '../score/score';

// The streets of Feline: banter among people who have known each other too long. A walking tune with a raised eyebrow, first
// told by one, then corrected by the other before he is done; in the middle both look up at the same grey sky.

const walk = 'd3 e f2 e2 | d2 B2 G4 | A2 d2 c2 A2 | A4 B2 c2 | d3 e f2 g2 | a2 f2 c4 | B2 d2 c2 A2 | d6 z2';
const talk =
  'd3 e f e d c | d2 B A G4 | A2 d e c2 A2 | {B}A4 G A B c | d3 e f2 g2 | a b a f c4 | B2 d e c B A2 | d6 z2';
const chords = 'Dm | G/B | Dm Am | Am/C | Dm | F | G Am | Dm';
const steps = '~ 0 . 3 . 0 . 3 . | 0 . 3 . 0 . 2 .';
const hand = '~ D . k . T . k . | D . . k T . k k';
const sky = 'c4 A2 c2 | G6 z2 | F2 A2 d4 | c2 B2 A4 | G4 B2 d2 | f4 e2 d2 | B3 c B2 G2 | A8';
const skyChords = 'F | C/E | Dm | Am | G | Dm/F | Em | Am';

export const score: Score = {
  title: 'Dark Times',
  key: 'Dm',
  meter: '4/4',
  tempo: 108,
  room: 'shop',
  lilt: [0, 0.03, 0, 0.03],
  form: [
    {
      loud: 'mp',
      chords: 'Dm | Dm | Dm | Dm',
      bass: 'D2 z2 A,2 z2 | D2 F2 A,2 z2 | D2 z2 A,2 z2 | D2 C2 A,2 C2',
      mandolin: '~G . . 234 . . . 234 .',
      drum: hand,
    },
    {
      loud: 'mp',
      chords,
      mandolin: walk,
      oboe: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z5 A B c',
      lute: 'z8 | z8 | z8 | z2 E2 C2 A,2 | D4 z4 | z8 | z8 | z2 F2 D2 F2',
      bass: steps,
      drum: hand,
    },
    {
      loud: 'mf',
      chords,
      oboe: talk,
      mandolin: '~G . 2 . 3 . 2 . . | . 2 . 3 . . 2 .',
      bass: steps,
      drum: '~ D . k . T . k .',
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 A4',
    },
    { loud: 'p', pace: 0.95, chords: skyChords, viola: sky, lute: '~D, 0 . 2 . 0 . 3 . | 0 . 2 . 0 . 3 2' },
    // She walks on by herself for a while: only the feet, and a thought that does not become a tune.
    {
      loud: 'p',
      chords: 'Dm | Bb | Gm | A7 | Dm | Bb | Gm | A7',
      bass: 'D2 z2 F2 z2 | _B,2 z2 D2 z2 | G,2 z2 _B,2 D2 | A,2 z2 ^C2 z2 | D2 z2 F2 z2 | _B,2 z2 D2 z2 | G,2 A,2 _B,2 G,2 | A,2 z2 ^C2 E2',
      lute: '~D . . 23 . . . 3 .',
      drum: '~ D . . . . . k . | . . . . T . . .',
      mandolin:
        "z4 z A d f | .f2 z2 .d2 .f2 | z4 z _B d g | .e2 z2 .e2 .^c2 | z4 z A d f | .d'2 .f2 z4 | z4 z _B d g | .a2 .e2 .^c2 .e2",
      tune: 'mandolin',
    },
    {
      loud: 'mp mf',
      chords: 'F | C/E | Dm | Am | Bb | F/A | Gm | A',
      oboe: 'a4 f2 a2 | g6 z2 | f2 a2 f4 | e2 d2 c4 | d4 f2 _b2 | a4 f2 c2 | _b3 a g2 d2 | e6 z2',
      viola: 'F4 c4 | c4 E4 | A4 A4 | A6 G2 | F4 _B,4 | C4 A4 | D4 _B4 | A8',
      bass: '~ 0 . . . 3 . . . | 0 . . . 3 . 2 .',
      drum: '~ D . . . T . . k',
    },
    {
      loud: 'mf',
      chords,
      mandolin: walk,
      oboe: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z5 A B c',
      viola: 'z8 | G4 B4 | z8 | E2 C2 E4 | z8 | c4 A4 | z8 | F8',
      bass: steps,
      drum: hand,
    },
    // The last word is always hers.
    {
      loud: 'f mf',
      chords: 'Dm | G/B | Dm Am | Am/C | Bb | F/A | G Am | Dm',
      oboe: "d3 e f e d c | d2 g2 b4 | a2 f2 e2 c2 | e6 z2 | d3 e f2 _b2 | c'2 a2 f4 | b2 g2 e2 c2 | d6 z2",
      mandolin:
        'z4 .d2 .A2 | z4 .d2 .G2 | z4 .e2 .A2 | z2 .e2 .c2 .A2 | z4 .d2 .F2 | z4 .c2 .A2 | z4 .e2 .A2 | z2 .a2 .f2 .d2',
      viola: 'z8 | z8 | z8 | C8 | D8 | z8 | z8 | F8',
      bass: steps,
      drum: hand,
      tune: 'oboe',
    },
    {
      loud: 'mp p',
      chords: 'G/B | Dm/A | Em Am | Am',
      oboe: 'd2 B2 G4 | A2 d2 F4 | G2 B2 c2 A2 | e6 z2',
      mandolin: 'z4 z b g2 | z4 z f d2 | z8 | z4 .A2 .E2',
      bass: steps,
      drum: '~ D . . . T . . .',
    },
  ],
};

export default play(score);
