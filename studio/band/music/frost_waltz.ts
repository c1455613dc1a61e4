import { play } from '../score/play';
import type { Score } from '../score/score';

// Others dance; Bright brews alone. Falling thirds like frost on a pane, and in the middle the cello remembers home. The
// dancers behind the window never look out.

const frost =
  "e'4 c'2 | a4 e'2 | f'4 d'2 | a4 f'2 | e'2 ^d'2 e'2 | ^g4 b2 | a4 b2 | c'4 z2 | f'3 e' d' e' | e'4 c'2 | d'3 c' b c' | c'4 a2 | b4 d'2 | c'2 b2 ^g2 | a6 | a4 z2";
// Ice has a fine grain when one looks closely.
const crystals =
  "e'2 d' c' b c' | a4 e'2 | f'2 e' d' c' d' | a4 f'2 | e' ^d' e' b c' e' | ^g4 b2 | a2 b c' d' b | c'4 z2 | f'2 e' f' e' d' | e'2 d' e' c'2 | d'2 c' d' c' b | c'4 a2 | b2 c' d' e' d' | c' b a b ^g2 | a6 | a4 z2";
const chords = 'Am | Am | Dm | Dm | E | E | Am | Am | Dm | C | G/B | Am | Bdim/D | E7 | Am | Am';
const waltz = '~G, 0 . 23 . 2 . | 0 . 3 . 23 .';

export const score: Score = {
  title: 'Frost Waltz',
  key: 'Am',
  meter: '3/4',
  tempo: 132,
  room: 'hall',
  lilt: [0, -0.07, 0.02],
  form: [
    { loud: 'mp', chords: 'Am | E7/B | Am/C | E7', harp: waltz, celesta: 'z6 | z4 b2 | z6 | z4 b2' },
    { loud: 'mp', chords, celesta: frost, harp: waltz },
    {
      loud: 'mp mf',
      chords: 'F | F | C/E | C/E | Dm | Dm | Am | Am | Bb | Bb | F/A | F/A | E7/G# | E7/G# | E7 | E7',
      flute:
        "c'6 | a4 f2 | g6 | e4 c2 | f3 e f2 | a4 d'2 | c'6 | a4 z2 | d'6 | _b4 f2 | c'3 _b a2 | f4 c'2 | b6 | d'4 b2 | ^g3 a b2 | e'4 z2",
      harp: waltz,
      cello: 'A6 | c6 | G6 | c6 | A6 | F6 | E6 | c6 | F6 | d6 | F6 | A6 | B6 | E6 | d6 | B6',
    },
    {
      loud: 'p',
      pace: 0.9,
      slowing: true,
      chords: 'Am | Am/C | F/A | E | Am | Dm | E7 | Am | F | Am/C | Dm | Am | Dm | Am | E | E',
      cello:
        'A3 B c2 | e4 c2 | f2 e2 c2 | B4 E2 | A3 B c2 | f4 e2 | d2 B2 ^G2 | A6 | A3 B c2 | e4 c2 | d4 A2 | c4 A2 | F4 A2 | c4 A2 | B6 | B4 z2',
      harp: '~C, 0 . . . 2 . | 0 . . . 3 .',
    },
    {
      loud: 'mf f',
      chords,
      celesta: crystals,
      harp: waltz,
      cello:
        'A4 E2 | c6 | A4 F2 | d6 | ^G4 B2 | e6 | c4 E2 | A6 | F4 A2 | G4 E2 | B4 G2 | c4 E2 | F4 A2 | ^G4 B2 | c6 | A4 z2',
    },
    {
      loud: 'p pp',
      chords: 'Am | F | E7 | E7',
      celesta: "e'4 c'2 | a4 c'2 | b2 a2 ^g2 | b4 z2",
      harp: '~G, 0 . 2 . 3 . | 0 . 2 . . .',
    },
  ],
};

export default play(score);
