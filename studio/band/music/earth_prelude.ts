import { play } from '../score/play';
import type { Score } from '../score/score';

// Days that resemble each other, and are good: a shop, some rain, somebody who sits down beside you. Every day begins with the same
// tune (the cello's, for the shop is his) and none ends it in the same way: on the first a note comes out a half tone too bright,
// because somebody came in, and that is the flute; when it rains he waits for it, and it is the plain note; on the last day it is
// the plain note again, and she has the tune herself.

const morning = "e f g4 c'2 | a6 g2 | a2 b2 a2 f2 | d e d2 g2 f z | e f g2 e2 c'2 | d'6 a2";

// Where it goes from there: it climbs once, and takes its time on the way down.
const further =
  "d'4 c'2 a2 | b2 c' d' e'4- | e'2 d'2 c' b g2 | a4 e2 c2 | f2 a2 g f d2 | e3 g a g e2 | d3 e f2 B2 | c6 z2";
// On the last day it stays up there, and finds its own first three steps at the top.
const last =
  "d'4 c'2 a2 | b2 c' d' e'4- | e'2 d'2 c' b g2 | a4 c'2 g2 | a2 d'2 c' b g2 | c' d' e'4 c'2 | a3 b d'2 b2 | c'6 z2";

export const score: Score = {
  title: 'Earth Prelude',
  key: 'C',
  meter: '4/4',
  tempo: 84,
  room: 'parlour',
  form: [
    { loud: 'mp', chords: 'C | F/C', lute: 'C,2 G, C E G c2 | C,2 A, C F A c2', cello: 'z8 | z6 d2' },
    {
      loud: 'mp mf',
      chords:
        'C | Am7/C | F | Gsus4 G | C | Dm/F | Dm7 G7 | A | Dm7/F | G C/G | Am Em | F C/G | Dm G7/B | C | Dm7/F G7 | C/E',
      cello: `${morning} | a2 b c' b2 g2 | ^c'6 a2 | ${further}`,
      flute: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z2 e2 a4 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8',
      viola:
        'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z8 | A,4 C4 | D4 C4 | C4 G,4 | A,4 G,4 | A,4 G,4 | G,2 A, G, E,4 | F,4 G,4 | z2 E F G4',
      lute: '~C, 0 . 2 3 . 2 3 . | 0 . 2 . 3 . 2 3 | 0 . 2 . 3 . . . | 0 . 2 . 0 . 3 . | 0 . 2 3 . 2 3 . | 0 . 2 . 3 . . . | 0 . 2 . 0 . 3 . | 0234 . . . . . . . | 0 . . . 2 . 3 . | 0 . 2 . 0 . 3 . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . 0 . . . | 0 . . . 2 . 3 . | 0 . . . 0 . . . | 0 . . . . . . .',
      tune: 'cello',
    },
    // The shop: hands that know what they do, and some talk across the counter.
    {
      loud: 'mp mf',
      bow: 4,
      chords: 'Am7 | Em7 | F | G | F | Em7 | Am | D7/F# G',
      viola:
        '.c .c d3 c A2 | .G .G A3 G E2 | F2 A c3 d2 | e3 d B4 | .A .A c3 d f2 | e2 g4 e2 | d2 e c3 A2 | d3 c B2 z2',
      cello: 'z8 | z8 | z8 | z2 .g .g a2 g2 | f8 | z8 | z8 | z2 .d .d e2 d2',
      lute: '~E, 0 . . 23 . . 23 . | 0 . . 23 . . 3 2 | 0 . . 23 . . 23 . | 0 . 23 . 0 . . .',
      tune: 'viola',
    },
    // It rains. He has the same tune for it, in the minor, and nobody comes; the gutter keeps him company, and never in time.
    {
      loud: 'mp',
      chords: 'Am7 | Fmaj7 | Dm7 | G7/B | C/E | Am7 | Dm7 | Em7 | Em7/G | Am | Dm7 G7 | C',
      cello:
        "e f g4 c'2 | a6 e2 | f2 a2 c'3 a | b4 g4 | z2 e f g2 c'2 | a2 g e3 c2 | d e f4 a2 | g6 z2 | a2 b c' b2 g2 | c'4 a2 e2 | f2 g f d2 B2 | c6 z2",
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z2 B,2 D2 G2 | E6 z2 | z8 | z8 | z8',
      celesta:
        "~c' . . . . . 2 . 3 | 1 . . 3 . . . . | . . . 2 . . 3 . | . . 2 . . . . 1 | . . . . . 3 . . | . 2 . . . . 3 . | . . . 2 . . . . | . . 3 . 2 . 3 1 | . . . . . 2 . . | . . . 3 . . . 2 | . . . . . . 3 . | . . . 2 . . 3 .",
      lute: '~C, 0 . . . 2 . . . | 0 . . . . . 2 . | 0 . . . 2 . . . | 0 . . 2 . . . .',
      tune: 'cello',
    },
    // Whoever came in that day hums the morning too: in a key of her own, and then, to please him, in his.
    {
      loud: 'p mp',
      chords: 'A | F#m7/A | D | Bm7/D A/E | Am | F/A | Dm7 | G7',
      flute: '^c d e4 a2 | ^f6 e2 | ^f2 ^g2 ^f2 d2 | B ^c B2 e4 | z2 c d e2 a2 | f4 a2 e2 | f2 g2 f2 d2 | B4 f2 d2',
      cello: 'z8 | z8 | z8 | z8 | z8 | z8 | d6 c2 | G8',
      lute: '~E, 0 . . 2 . . 3 . | 0 . . 2 . 3 . . | 0 . . 2 . . . . | 0 . . . 0 . . .',
      tune: 'flute',
    },
    // The same day again, with everybody in it; the cello still has the shop in its hands.
    {
      loud: 'mp mf',
      chords:
        'C | Am7/C | F | Gsus4 G | C | Dm7/F | Dm7 G7 | C/E | F | G A7/C# | Dm7 G | F C/G | Dm G7/B | C | Dm7/F G7 | C/E',
      flute: `${morning.replace("e f g2 e2 c'2", "e f g2 c'2 e'2")} | a2 b c' b2 d'2 | c'6 e2 | ${last}`,
      viola: 'z8 | z8 | z8 | z8 | z8 | z8 | z8 | z4 G,2 C2 | z8 | z8 | z8 | z8 | A,4 G,4 | G,4 E4 | F,4 G,4 | G,8',
      cello:
        'z2 .G .G A2 G2 | z2 .A .A c2 A2 | A4 F2 A2 | c4 B4 | z2 .e .e g2 e2 | d4 f2 d2 | f2 e2 d2 f2 | g6 e2 | f4 c4 | d4 ^c2 e2 | f4 d4 | c4 c2 e2 | d4 f4 | c d e4 c2 | f4 d4 | e6 z2',
      lute: '~E, 0 . . . 23 . . . | 0 . . . 23 . . . | 0 . . . 23 . . . | 0 . . . 0 . . . | 0 . . 2 . . 3 . | 0 . . 2 . . 3 . | 0 . . . 0 . . . | 0 . . . . . 2 . | 0 . 2 . 3 . 2 . | 0 . 2 . 0 . 2 . | 0 . 2 . 0 . 2 . | 0 . 2 . 0 . . . | 0 . . . 0 . . . | 0 2 3 4 3 . 2 . | 0 . . . 0 . . . | 0 . . . 2 . . .',
      tune: 'flute',
    },
    {
      loud: 'mf mp',
      chords: 'F | C/E | Dm7 | G7',
      cello: "z2 a2 b2 c'2 | g3 f e4 | f2 .f .f g2 f2 | ; d2 e B2 z3",
      lute: '~C, 0 . 2 3 . 2 3 . | 0 . 2 . 3 . 2 . | 0 . 2 3 . 2 . . | 0 . . . . . . .',
    },
  ],
};

export default play(score);
