import { play } from '../score/play';
import type { Score } from '../score/score';

// The camp at the edge of the forest: farm boys in borrowed helmets. They have two songs. The fiddle's is for marching, and they
// are never quite in step; the flute's is for mowing, one long swing of the scythe and a step. Even the march would rather mow:
// halfway through it swings. At the fire somebody hums the tune of home ("Thunderbird") and doesn't get to its end.

const drums = '~ D . k T . . | D . k T . k | D . k T . . | D . . T k k';

export const score: Score = {
  title: 'Lone Harvest',
  key: 'Dm',
  meter: '6/8',
  tempo: 66,
  room: 'field',
  bow: 6,
  form: [
    { loud: 'p mp', chords: 'Dm | Dm', drum: drums, harmonium: '[D,A,]6 | [D,A,]6', fiddle: 'z6 | z3 [DA]2 z' },
    // At the highest step the sun comes out, and they remember what month it is.
    {
      loud: 'mp mf',
      chords:
        'Dm | Dm | C/E | F | Dm | F/A | C/G | G7/B | F/C | Bb | F | Dm | C | G7/B | F/A | D7/F# | G | Dm/A | Bb | Am/C | C7/Bb | G7/B | F/C | Dm/F',
      fiddle:
        "A2 d {e}d2 e | {g}f3 d2 A | c2 d {f}e2 c | A5 z | A2 d d2 e | f g {b}a3 f | e d c g3 | f e d b3 | a2 f e2 c | d3 ;d2 f | a6- | a2 g f2 g | e3 c2 e | f2 g a2 b | c'3 b2 a | d'5 c' | b2 a g2 a | f3 d2 e | f2 a a2 g | e3 c3 | e d c g3 | f e d b3 | a2 f e2 c | d5 z",
      cello:
        'z6 | z6 | z6 | z3 c2 f | a5 z | z6 | z6 | z3 d3 | c5 z | z3 _B3 | c2 f g2 a | f5 z | z6 | d6 | c5 z | z2 A d2 ^f | g5 z | z6 | z3 d3 | z2 A c2 e | e5 z | d6 | c5 z | z2 d f2 a',
      bass: '~ 0 . . 0 . . | 0 . . 3 . .',
      drum: drums,
      tune: 'fiddle',
    },
    // The mowing song. Nobody keeps time, for the scythe does.
    {
      loud: 'mp mf',
      chords: 'F | Dm | F/A | Gm/Bb | F/C | Dm | C/E | Bb | F/A | C/G | G7/F | Am/E | Gm/D | C7 | Bb | A7/C#',
      flute:
        "a6- | a2 g f2 d | c3 d2 f | g3 f2 g | a6- | a2 b c'2 a | g5 e | f2 e d2 f | c'6- | c'2 d' e'2 c' | d'3 b2 g | a5 z | _b6- | _b2 a g2 e | f2 g a2 f | ;e2 d ^c2 e",
      fiddle:
        'z2 c f2 e | d5 z | z3 A3 | d5 z | c2 f g2 f | d5 z | z2 e g2 c | d5 z | c2 f a2 g | e5 z | z6 | z2 c e2 a | g3 d2 g | e5 z | d5 z | z2 A ^c2 e',
      bass: '~ 0 . . . . . | 0 . . . . 2',
      harmonium: '~C, 12',
      tune: 'flute',
    },
    // The fire. He finds the key it has at home, then the words are gone, and he goes on in the one it has here.
    {
      loud: 'p mp',
      pace: 0.92,
      chords: 'D/F# | D | G | A7/C# | Bb | Dm/F | F/A | Dm | Bb | F | Am | Gm | Gm/Bb | Dm/A | C/G | F',
      cello:
        "d3 e ^f2 | a4 ^f2 | b2 a2 ^f2 | e4 A2 | d3 e f2 | a4 f2 | c'4 _b2 | a3 g f2 | d3 e f2 | a4 d'2 | c'4 a2 | _b3 a f2 | g3 f e2 | f4 d2 | c2 d2 e2 | A5 z",
      flute:
        'z6 | z6 | z6 | z2 ^c2 e2 | f5 z | z2 d2 f2 | a5 z | z6 | z6 | z4 f2 | e5 z | d6 | z6 | z2 A2 d2 | e5 z | z2 c2 f2',
      bass: '~ 0 . . . . .',
      harmonium: '~C, 12',
      tune: 'cello',
    },
    // They have marched this far and nobody has told them why. Both songs at once.
    {
      loud: 'mf',
      chords: 'Bb | F/A | C/E | F | Bb | F/A | Dm | Am | Gm | C7/E | A7/C# | Dm/F',
      flute:
        "d'6- | d'2 c' a2 f | g3 f2 g | a2 _b c'2 a | d'6- | d'2 c' a2 c' | e'3 d'2 a | c'2 b a2 g | _b6- | _b2 a g2 d | e2 g a3 | d5 z",
      fiddle:
        '_B2 d {e}d2 e | {g}f3 c2 A | c2 e {d}c2 d | c5 z | _B2 d {e}d2 e | f g a3 f | d2 f a2 f | e5 z | G2 _B _B2 d | e3 c2 G | ^c2 e e2 g | f5 z',
      bass: '~ 0 . . 0 . . | 0 . . 3 . 2',
      drum: '~ D . k k T k | D . k T . k',
      tune: 'flute',
    },
    // By evening they know the march so well that the open string sings along, and the scythe swings under it.
    {
      loud: 'mf mp',
      chords: 'Dm/F | Bb | F/A | Dm | F/A | C/G | G7/B | F/C | Am | Bb | Gm | Dm/A | C/G | F | Am/C | Am/E',
      fiddle:
        "A2 d [Ad]2 e | {g}f2 e d2 A | c2 d {f}e d c | ;A2 d d2 e | f g {b}a3 f | e d c g3 | f e d b3 | a2 f a2 b | c'3 b2 a | d'5 c' | _b2 a g2 a | f3 d2 A | c2 d {f}e2 c | A2 d d2 f | e2 d c2 B | A5 z",
      cello:
        'A6- | A2 G F2 D | C5 z | D2 F G3 | A6- | A2 G E2 C | D5 z | z2 C F2 A | c5 z | d2 f _b2 a | g5 z | d5 z | z3 e3 | c5 z | z6 | z2 A c2 e',
      bass: '~ 0 . . 0 . . | 0 . . 3 . .',
      drum: drums,
      tune: 'fiddle',
    },
  ],
};

export default play(score);
