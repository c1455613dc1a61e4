import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The camp at the edge of the forest: farm boys in borrowed helmets. They have two songs. The fiddle's is for marching, and the
// drum counts four bars where the tune has seven, so that they are never in step. The flute's is for mowing: one swing of the scythe
// (three notes upwards), and one stands. Both fit together, which nobody has told them. At the fire somebody hums the tune of home
// ("Thunderbird") and forgets it. In the end they march off, and one of them is still mowing.

const march = 'A2 d {e}d2 e | {g}f3 d2 A | c2 d {f}e2 c | A3 z2 A | d2 e f2 g | {b}a3 f2 d | d5 z';
const mowing = "f a c' a3 | a2 g f2 d | e g c' g3 | a5 z | f a d' c'3 | c'2 b a2 e | g b d' b3";

export const score: Score = {
  title: 'Lone Harvest',
  key: 'Dm',
  meter: '6/8',
  tempo: 66,
  room: 'field',
  bow: 6,
  form: [
    // He tunes, and they go.
    {
      loud: 'mp',
      chords: 'Dm | Dm',
      fiddle: '[DA]3 [Ae]3 | [DA]2 z z2 A',
      drum: '~ . . . . . . | D . . T k k',
      harmonium: 'z6 | [D,A,]6',
    },
    {
      loud: 'mp mf',
      chords:
        'Dm | Dm | C/E | F | Dm | F | G | Dm/F | F/A | C/G | G7/B | F/C | Dm | F/A | C/G | Am/C | F/A | G/B | Em/G | Dm/A | C/G | G7/B | F/C | Dm/F',
      fiddle: `${march} | A2 d {e}d2 e | f g {b}a3 f | e d c g3 | f e d b3 | a2 f e2 c | d3 z2 d | f3 a2 c' | g2 e c2 d | e3 a2 b | a2 b c'2 a | d'5 c' | b2 a g2 d | f3 d2 e | e d c g3 | f e d b3 | a2 f e2 c | d5 z`,
      cello:
        'z6 | z6 | z6 | z3 c2 f | a5 z | z6 | z2 G B2 d | f5 z | z6 | z6 | z3 d3 | c5 z | z2 A d2 f | c6 | G5 z | z6 | c3 f3 | g5 z | z2 G B2 e | d5 z | z6 | d6 | c5 z | z2 d f2 a',
      bass: '~ 0 . . 0 . . | 0 . . 3 . . | 0 . . 0 . . | 0 . . 3 . 2',
      drum: '~ D . k T . . | D . k T . k | D . k T . . | D . . T k k',
      tune: 'fiddle',
    },
    // Nobody keeps time, for the scythe does. Each row is a little longer than the last.
    {
      loud: 'mp mf',
      bow: 12,
      chords: 'F | Dm | C/E | F | Dm/F | Am | G/B | C | F/A | G/B | Em/G | Am | F | C/E | G7/D | Am/C',
      flute: `${mowing} | c'2 g e2 z | c f a f3 | d g b g3 | e g b e'3 | c'2 b a2 z | a2 f c2 f | g2 e c2 d | f2 e d2 B | c5 z`,
      fiddle:
        'z6 | z6 | z6 | z2 .A .c2 .A | A5 z | z6 | z6 | z2 .G .c2 .G | A5 z | B5 z | z6 | z2 .A .E2 .A | C6 | E6 | D5 z | z2 .A .E2 .A',
      bass: '~ 0 . . . . . | 0 . . . . 2 | 0 . . . . . | 0 . . 3 . .',
      harmonium: '~C, 12 | 12 | 12 | 2',
      tune: 'flute',
    },
    // The fire. He finds the key it has at home, then the words are gone. Somebody helps out, in the key it has here.
    {
      loud: 'mp',
      pace: 0.92,
      bow: 12,
      chords: 'D/F# | D | G | A7/C# | D/F# | D/A | Dm | Dm/F | G/B | F/A | C/G | Em/G | F | G | Am | Am/C',
      cello:
        "d3 e ^f2 | a4 ^f2 | b2 a2 ^f2 | e4 A2 | d3 e ^f2 | a4 z2 | z6 | z2 f2 e2 | d3 e g2 | a4 f2 | c'4 b2 | g3 e z2 | a2 f2 c2 | d3 e g2 | a2 e2 c2 | e4 z2",
      fiddle: 'z6 | z6 | z6 | z6 | z6 | z6 | d3 e f2 | a4 z2 | z6 | z6 | z6 | z4 B2 | c6 | B5 z | z6 | z2 .A .E2 .A',
      bass: '~ 0 . . . . . | . . . . . . | 0 . . . . . | 0 . . . . .',
      harmonium: '~C, 12 | 12 | 12 | 12 | 12 | 1 | . | . | 1 | 12 | 12 | 1 | 12 | 12 | 12 | 1',
      tune: 'cello',
    },
    // They have marched this far and nobody has told them why. Both songs at once.
    {
      loud: 'mf',
      chords: 'F | Dm | C/E | F | Dm | F/A | G/B | Dm/F | F/A | C/G | G7/B | Am/C',
      flute: `${mowing.replace('a2 e |', 'a2 f |')} | a5 z | c'2 a f2 a | g c' e' c'3 | d'2 b g2 b | c'2 b a2 z`,
      fiddle: lower(`${march} | A2 d {e}d2 e | f g {b}a3 f | e d c g3 | f e d b3 | a2 e c2 A`),
      bass: '~ 0 . . 0 . . | 0 . . 3 . 2',
      drum: '~ D . k k T k | D . k T . k | D . k T . k | D . T k T k',
      tune: 'flute',
    },
    // By evening they know the march so well that the open string sings along, and the scythe swings under it.
    {
      loud: 'mf',
      chords: 'Dm/F | Dm | C/E | F | Dm | F | G | C | Am | F | G | Em/G | F/A | C/G | G7/B | Am/C',
      fiddle:
        "A2 d [Ad]2 e | {g}f2 e d2 A | c2 d {f}e d c | A3 z2 A | d2 e f2 g | {b}a3 f2 a | b2 a g2 b | c'3 z2 g | c' b a e3 | a g f c3 | d2 g b2 d' | e'5 d' | c'2 a f2 a | g3 e2 c | d2 f b2 g | a3 z3",
      cello:
        'D F A F3 | A2 G F2 D | E G c G3 | A5 z | F A d c3 | c5 z | G B d B3 | G2 E C2 z | z6 | C F A F3 | D G B G3 | E G B e3 | c5 z | G2 E C3 | D5 z | z2 A c2 e',
      bass: '~ 0 . . 0 . . | 0 . . 3 . . | 0 . . 0 . . | 0 . 2 3 . .',
      drum: '~ D . k T . . | D . k T . k | D . k T . . | D . . T k k',
      tune: 'fiddle',
    },
    // The drum is round the bend already. He swings, and listens; the last row stays standing.
    {
      loud: 'mp',
      pace: 0.94,
      bow: 12,
      chords: 'F | Dm | C/E | F | Dm/F | Am | G/B | Am/C',
      flute: "f a c' a3 | a2 g f2 d | e g c' g2 z | z6 | f a d' c'3 | c'2 b a2 z | g b d'2 z2 | z6",
      fiddle: 'z6 | z6 | z6 | z2 .A .c2 .A | A5 z | z6 | z6 | z2 .A .E2 .A',
      bass: '~ 0 . . . . .',
      tune: 'flute',
    },
  ],
};

export default play(score);
