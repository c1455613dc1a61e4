import { play } from '../score/play';
import type { Score } from '../score/score';

// The camp at the edge of the forest: farm boys in borrowed helmets. They have two songs. The fiddle's is for marching, and they
// are never quite in step; the flute's is for mowing, one long swing of the scythe and a step. At the fire somebody hums the
// tune of home ("Thunderbird") and doesn't get to its end.

const march =
  'A2 d {e}d2 e | {g}f3 d2 A | c2 d {f}e2 c | A5 z | A2 d d2 e | f g {b}a3 f | e d c g3 | f e d b3 | a2 f e2 c';
// By evening they know it so well that the open string sings along.
const marchHome =
  "A2 d [Ad]2 e | {g}f2 e d2 A | c2 d {f}e d c | A5 z | d2 f [da]2 b | c'2 {b}a f2 d | e d c {a}g3 | f e d {c'}b3 | a2 {g}f e2 c";
const marchChords = 'Dm | Dm | C/E | Am | Dm | F/A | C/E | G7/B | F';
const drums = '~ D . k T . . | D . k T . k | D . k T . . | D . . T k k';
const drone = '~D, 03 | 0 3 | 03 | 0 3';

export const score: Score = {
  title: 'Lone Harvest',
  key: 'Dm',
  meter: '6/8',
  tempo: 69,
  room: 'field',
  form: [
    { loud: 'p mp', chords: 'Dm | Dm', drum: drums, harmonium: '[D,A,]6 | [D,A,]6', fiddle: 'z6 | z3 [DA]2 z' },
    {
      loud: 'mp',
      chords: `${marchChords} | Dm | Dm/F | Am/C`,
      fiddle: `${march} | d5 z | z6 | z6`,
      flute: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z3 d2 e | f3 d2 f | e3 g3',
      harmonium: drone,
      drum: drums,
      tune: 'fiddle',
    },
    {
      loud: 'mp mf',
      chords: 'F | Dm | Am/C | G/B | F/A | Am | C/E | Dm | F | C | Bb | C',
      flute:
        "a6- | a2 g f2 d | c5 z | d2 f g3 | a6- | a2 b c'2 a | g5 e | f2 e d3 | c'6- | c'2 a g2 e | f2 g a3 | g2 f e2 d",
      fiddle: 'A2 c c2 d | A5 z | z6 | z6 | c2 f f2 e | c5 z | z6 | z6 | f2 a a2 g | e5 z | z6 | z6',
      bass: '~ 0 . . 3 . . | 0 . . . . 2',
      drum: '~ . . . . . . | . . . . . . | . . . . . . | . . . . . k | D . . T . . | D . . . . k | D . . T . . | D . . . . k | D . . T . . | D . . . . k | D . . T . . | D . . . . k',
      tune: 'flute',
    },
    // The last one in the row is a step late.
    {
      loud: 'mf p',
      chords: 'Am | Am/C | G | G/B | F | Dm/F | Am | Am',
      fiddle: "e2 a {b}a2 b | c'3 b a e | d3 g a b | {c'}b3 a g d | c3 f a c' | d'3 c' a g | f e c A3- | A5 z",
      flute: 'z6 | e2 a a2 b | z6 | d3 g a b | z6 | A2 d d2 e | c5 z | z3 A2 c',
      bass: '~ 0 . . 3 . .',
      drum: '~ D . k T . . | D . k T . k | D . k T . . | D . k T . . | D . . T . . | D . . . . . | D . . . . . | . . . . . .',
      tune: 'fiddle',
    },
    // The fire. The mowing song, for there is nothing here to mow.
    {
      loud: 'p',
      pace: 0.94,
      chords: 'Dm | Bb | F/A | Gm/Bb | Gm | C7/E | F/A | D',
      cello: 'a6- | a2 g f2 d | c5 z | d2 f g3 | _b6- | _b2 a g2 e | a6- | a5 z',
      lute: '~C, 0 . 2 3 . 2 | 0 . . 2 . . | 0 . 2 . 3 . | 0 . . 2 . 3 | 0 . 2 3 . 2 | 0 . . 2 . . | 0 . 2 . 3 . | 0 . 2 3 4 .',
    },
    {
      loud: 'p mp',
      pace: 0.94,
      chords: 'D | D/F# | G | Asus4',
      flute: 'd3 e ^f2 | a4 ^f2 | b2 a2 ^f2 | e5 z',
      lute: '~G,, 0 . 2 3 0 . | 0 . 3 . 2 . | 0 . 2 3 0 . | 0 2 . . . .',
      cello: 'z6 | z6 | d6 | d6',
    },
    // He tries it again, and finds the key it has at home, but no words.
    {
      loud: 'mp p',
      pace: 0.92,
      chords: 'Dm | F/A | Gm | C',
      flute: 'd3 e f2 | a4 f2 | _b2 a2 g2 | e5 z',
      cello: 'F6 | F6 | G6 | G6',
      lute: '~G,, 0 . 2 . . . | 0 . . . 2 .',
      slowing: true,
    },
    // One of them knows a faster one. It is not meant for boots.
    {
      loud: 'mp mf',
      chords: 'Dm | C | Dm/F | G/B | Dm | C/E | F | Am/C',
      fiddle:
        "d e f {b}a2 f | e d c {f}e2 c | d e f a2 c' | b a g d2 z | d e f {b}a2 f | g f e c2 e | f a c' {e'}d'2 c' | a g e c2 z",
      lute: '~D, 0 . . 2 . . | 0 . 2 . 2 3',
      drum: '~ k . k T . . | k . k T . k',
    },
    {
      loud: 'mf',
      chords: 'Dm | C/E | Am | G',
      flute: "a b c' d'2 a | c' b a g2 z | e a b c'2 a | g a b z3",
      fiddle: 'z6 | z3 .c2 .e | z6 | z3 .B2 .d',
      lute: '~D, 0 . . 2 . . | 0 . 2 . 2 3',
      bass: '~ 0 . . 3 . .',
      drum: '~ k . k T . . | k . k T k k',
      tune: 'flute',
    },
    // Boots. Somebody has called them out, and the dance stops where it was.
    {
      loud: 'mf',
      chords: 'Gm | C7',
      drum: '~ D . . D . . | D . k T k k',
      bass: 'G,3 G,3 | C3 E3',
      cello: 'z6 | z3 _b3',
      fiddle: '.d2 .d d3 | .e2 .e e3',
      tune: 'fiddle',
    },
    // They have marched this far and nobody has told them why. Both songs at once.
    {
      loud: 'f mf',
      chords: 'Bb | F/A | C/E | F | Bb | F/A | Dm | Am | Gm | C7/E | A7/C# | Dm',
      flute:
        "d'6- | d'2 c' a2 f | g5 z | a2 _b c'3 | d'6- | d'2 c' a2 c' | e'3 d'2 a | c'2 b a3 | _b6- | _b2 a g2 d | e2 g a3 | d5 z",
      fiddle:
        '_B2 d {e}d2 e | {g}f3 c2 A | c2 e {f}e2 d | c5 z | _B2 d {e}d2 e | f g a3 f | d2 f a2 f | e5 z | G2 _B _B2 d | e3 c2 G | ^c2 e e2 g | f5 z',
      bass: '~ 0 . . 0 . . | 0 . . 3 . 2',
      drum: '~ D . k k T k | D . k T . k',
      tune: 'flute',
    },
    {
      loud: 'mf mp',
      chords: `${marchChords} | Dm | F/A | C`,
      fiddle: `${marchHome} | d3 {e}d2 e | f g a2 g f | e d c G2 z`,
      cello: 'A6- | A2 G F2 D | C5 z | C2 D E3 | F6- | F2 G A2 F | G5 E | F2 D D3 | C6 | D5 z | z6 | z6',
      harmonium: drone,
      drum: '~ . . . . . . | . . . . . . | . . . . . . | . . . T k k | D . k T . . | D . k T . k | D . k T . . | D . . T k k | D . k T . . | D . k T . k | D . k T . . | D . . T k k',
      tune: 'fiddle',
    },
    // One of them is still a step late.
    {
      loud: 'mp p',
      chords: 'Dm | F/A | C | Am',
      flute: 'A2 d {e}d2 e | f g a3 f | e d c {a}g3 | e5 z',
      fiddle: 'z6 | A2 d d2 e | c5 z | z6',
      tune: 'flute',
      harmonium: drone,
      drum: '~ D . . k . . | D . k T . .',
    },
  ],
};

export default play(score);
