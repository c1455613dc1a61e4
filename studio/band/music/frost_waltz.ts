import { play } from '../score/play';
import type { Score } from '../score/score';

// Others dance; Bright brews alone. Falling thirds like frost on a pane, and twice in each verse the dance trips over its own bar.
// Behind the window (the flute) they never look out. In the middle the cello remembers home.

const frost = "e'2 c'2 a2 | f'4 d'2 | b ^g e4 | c'6 | d'4 c'2- | c'2 b4 | a2 b c' d' ^d' | e'6";
const chords = 'Am | Dm/F | E | Am/C | Dm/F | E7 | F | C/E | C | Dm | G | Am | F | Bdim/D | E7 | Am';
const waltz = '~G, 0 . 23 . 2 . | 0 . 3 . 23 .';

export const score: Score = {
  title: 'Frost Waltz',
  key: 'Am',
  meter: '3/4',
  tempo: 132,
  room: 'hall',
  lilt: [0, -0.07, 0.02],
  form: [
    { loud: 'mp', chords: 'Am | E', harp: waltz, celesta: "z6 | z2 d'2 ^d'2" },
    {
      loud: 'mp',
      chords,
      celesta: `${frost} | g'2 e' c' g'2 | f'4 d'2 | b3 d' f'2 | e'4 c'2 | a4 b2- | b2 c'4 | b a ^g2 b2 | a4 z2`,
      flute: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 a2',
      harp: waltz,
    },
    // The window: warm light, a long breath, and nobody in it alone.
    {
      loud: 'mp mf',
      chords: 'F | Bb | F/A | C | C/E | F | Dm | G/B | C | Am | Dm/F | E7',
      flute:
        "c'2 f'2 e'2 | d'5 c' | a2 _b2 c'2 | g6 | g3 e g2 | a6 | a2 d'2 c'2 | b5 a | g a b2 g2 | c'4 e'2 | f'3 e' d'2 | b6",
      harp: '~G, 0 2 3 4 3 2 | 0 . 2 3 4 .',
      cello: 'A6 | F6 | F4 A2 | G2 E2 G2 | c6 | c4 A2 | F6 | G6 | E4 G2 | A4 c2 | A6 | ^G6',
      celesta: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z2 d'2 b2",
      tune: 'flute',
    },
    {
      loud: 'p',
      pace: 0.88,
      chords: 'Am | Am/C | F | E/G# | Am | Dm/F | E7 | Am | F | C/E | Bb | E/G#',
      cello:
        'A3 B c2 | e4 c2 | f2 e2 c2 | B4 E2 | A3 B c2 | f4 e2 | d2 B2 ^G2 | A6 | c3 d e2 | g4 e2 | f2 d2 _B2 | B4 z2',
      celesta: "z6 | z6 | z6 | z6 | z6 | z6 | z6 | e'2 c'2 a2 | z6 | z6 | z6 | e'2 b2 ^g2",
      harp: '~C, 0 . . . 2 . | 0 . . . 3 .',
      tune: 'cello',
    },
    // The pane has frozen over; the old step lands on another chord.
    {
      loud: 'mp mf',
      chords: chords.replace('Dm/F', 'Bb/D'),
      celesta: `${frost} | g' f' e' d' c'2 | f' e' d' c' b2 | b c' d'2 f'2 | e'4 c'2 | a4 b2- | b2 c'4 | b a ^g2 b2 | a4 z2`,
      flute: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z4 a2',
      harp: '~G, 0 . . . 23 . | 0 . 23 . . .',
      cello:
        'c4 A2 | F6 | ^G4 B2 | A2 E2 A2 | A6 | ^G6 | c4 A2 | G2 A2 G2 | c6 | A4 F2 | G4 B2 | c6 | A4 F2 | F6 | E4 d2 | c6',
      tune: 'celesta',
    },
    // For a few steps inside and outside are one dance, and theirs trips where hers does.
    {
      loud: 'mf',
      chords: 'F | Bb | F/A | C | Dm | G7 | C | F | Dm/F | Bdim/D | E7 | Am',
      flute:
        "c'2 f'2 e'2 | d'5 c' | a2 _b2 c'2 | g'5 e' | f'4 e'2- | e'2 d'4 | c'2 d' e' g'2 | c'4 f'2 | d'4 f'2- | f'2 d'4 | b2 c' d' b2 | c'4 z2",
      celesta: "z6 | z2 f'2 d'2 | z6 | z2 e'2 c'2 | z6 | z2 b2 g2 | z6 | z2 c'2 a2 | z6 | z6 | z6 | e'2 c'2 a2",
      cello: 'A6 | F6 | F4 A2 | G6 | F4 A2 | G4 B2 | G6 | A4 c2 | A6 | F6 | ^G4 B2 | A6',
      harp: waltz,
      tune: 'flute',
    },
    {
      loud: 'mp p',
      chords: 'F | C/E | Dm | E',
      celesta: "c'2 a2 f2 | g4 e2 | a2 f2 d2 | ^g4 b2",
      harp: '~G, 0 . 2 . 3 . | 0 . 2 . . .',
    },
  ],
};

export default play(score);
