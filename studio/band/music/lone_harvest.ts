import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The camp at the edge of the forest: farm boys in borrowed helmets. They have two songs. The fiddle's is for marching, seven bars and
// five, and the drum counts in fours, so that they are never in step. The flute's is for mowing: one swing of the scythe (three notes
// upwards), and one stands. Both fit together, and in their last three bars they are the same song, which nobody has told them. At
// the fire somebody hums the tune of home ("Thunderbird").

const march =
  'A2 d {e}d2 e | {g}f3 d2 A | c2 d {f}e2 c | A3 z2 A | d2 e f2 g | {b}a3 f2 d | d3 z f g | a4 f2 | e2 g c3 | f4 e d | e2 c A2 c | d5 z';
const mowing =
  "f a c' a3 | a2 g f3 | e g c'4 | a3 z2 c | f a d'4 | c'2 b a3 | g b d' b3 | c'3 a2 z | g c' e'4 | f'4 d' a | e'3 c'3 | d'5 z";

// How the bass and the drum walk, four bars at a time: on the road, and where the road climbs.
const road = '0 . . 0 . . | 0 . . 3 . . | 0 . . 0 . . | 0 . . 3 . 2';
const hill = '0 . . . . 2 | 0 . 2 3 . . | 0 . . . . 2 | 0 . 2 3 . 2';
const tramp = 'D . k T . . | D . k T . k | D . k T . . | D . . T k k';
const tired = 'D . . k . . | D . . k . k | D . . k . . | D . T k k k';

export const score: Score = {
  title: 'Lone Harvest',
  key: 'Dm',
  meter: '6/8',
  tempo: 64,
  room: 'field',
  bow: 6,
  form: [
    // He tunes, and they go.
    {
      loud: 'p mp',
      chords: 'Dm | Dm',
      fiddle: '[DA]3 [Ae]3 | [DA]3 z2 A',
      drum: '~ . . . . . . | D . . T k k',
      bass: '~ 0 . . . . . | 0 . . 0 . .',
      harmonium: '[D,A,]6 | [D,A,]6',
    },
    {
      loud: 'mf',
      pace: 1.06,
      chords: 'Dm | Dm | C/E | F | Dm | F | G | F/A | C/G | Dm/F | Am | Dm',
      fiddle: march,
      cello: 'z6 | z6 | z6 | z3 c2 f | a5 z | z6 | z2 G B2 d | f5 z | z2 G E3 | D3 F3 | E5 z | z2 d f2 a',
      bass: `~ ${road} | ${road} | ${hill}`,
      drum: `~ ${tramp} | ${tramp} | ${tired}`,
      tune: 'fiddle',
    },
    // Nobody keeps time, for the scythe does.
    {
      loud: 'mp mf',
      bow: 12,
      chords: 'F | Dm | C/E | F | Dm/F | Am | G/B | F/A | C/G | Dm/F | Am | Dm',
      flute: mowing,
      fiddle: 'z6 | z6 | z6 | z2 .A .c2 .A | A5 z | z6 | z6 | z2 .c .A2 .c | E6 | F6 | E5 z | z2 .A .F2 .A',
      bass: '~ 0 . . . . . | 0 . . . . 2 | 0 . . . . . | 0 . . 3 . . | 0 . . . . . | 0 . . . . 2 | 0 . . . . . | 0 . . 3 . 2 | 0 . . 3 . . | 0 . . 3 . . | 0 . . . . 2 | 0 . . . . .',
      harmonium: '~C, 12 | 12 | 12 | 2 | 12 | 12 | 12 | 12 | 2 | 2 | 12 | 1',
      tune: 'flute',
    },
    // They have marched this far and nobody has told them why. Both songs at once.
    {
      loud: 'mf',
      chords: 'F | Dm | C/E | F | Dm | F/A | G/B | F/A | C/G | Dm/F | Am | Dm',
      flute: mowing.replace("f a c' a3 | a2 g f3 | e g c'4 | a3 z2 c", "f a c' f'3 | d'2 c' a3 | g c' e'4 | c'3 z2 c"),
      fiddle: lower(march),
      bass: `~ ${hill} | ${road} | ${hill}`,
      drum: `~ ${tired} | ${tramp} | ${tramp}`,
      tune: 'flute',
    },
    // The fire. He finds the key it has at home, then the words are gone. Somebody helps out, in the key it has here, and so he comes to
    // the end.
    {
      loud: 'mp',
      pace: 0.92,
      bow: 12,
      chords: 'D/F# | D | G | A7/C# | D/F# | D/A | Dm | Dm/F | G | G/B | Am | C/E | Dm/F | Am | F/C | Dm',
      cello:
        "d3 e ^f2 | a4 ^f2 | b2 a2 ^f2 | e4 A2 | d3 e ^f2 | a4 z2 | z6 | z2 f2 e2 | g3 a b2 | d'4 b2 | c'3 b a2 | g2 e2 c2 | d3 e f2 | a3 g e2 | f2 e2 c2 | d4 z2",
      fiddle: 'z6 | z6 | z6 | z6 | z6 | z6 | d3 e f2 | a4 z2 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z2 .A .F2 .A',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . 2 . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . 3 . . | 0 . . 3 . . | 0 . . 3 . . | 0 . . . 2 . | 0 . . . . . | 0 . . . . . | 0 . . . 2 . | 0 . . . . .',
      harmonium: '~C, 12 | 12 | 12 | 12 | 12 | 12 | 12 | 1 | 12 | 12 | 12 | 1 | 12 | 12 | 12 | 1',
      tune: 'cello',
    },
    // By evening they know the march so well that the open string sings along, and the scythe swings under it.
    {
      loud: 'mf f',
      chords:
        'Dm/F | Dm | C/E | F | Dm | F | G | F/A | C/G | Dm/F | Am | Dm | F/A | G | C | F/A | G | Am | Bb/D | G | Dm | F | Am | Dm',
      fiddle: `${march.replace('{e}d2 e', '[Ad]2 e')} | f4 a c' | b3 g d g | e2 g c'3 | a4 z a | b2 c' d'2 b | c'2 d' e'3 | f'4 d' a | b2 d' g3 | d2 e f2 g | {b}a3 f2 d | e2 c A2 c | d5 z`,
      cello: `${lower(mowing)} | A3 F3 | G5 z | z2 E G2 c | f5 z | G3 B3 | c5 z | _B2 F D3 | G2 =B d3 | A3 F3 | c5 z | E3 C3 | D5 z`,
      bass: `~ ${road} | ${hill} | ${road} | ${hill} | ${hill} | ${road}`,
      drum: `~ ${tramp} | ${tramp} | ${tired} | ${tired} | ${tramp} | ${tramp}`,
      tune: 'fiddle',
    },
    // The drum is round the bend already. One of them is still mowing, to the end of the field; whoever sang at the fire hums along.
    {
      loud: 'mp',
      pace: 0.94,
      bow: 12,
      chords: 'F | F/C | C/E | F | Dm | Am | G/B | F/A | Dm/F | F/C | Am | Dm',
      flute:
        "f a c' a3 | a2 g f3 | e g c'4 | a3 z2 c | f a c' f'3 | e'2 c' a3 | g b d'4 | c'3 a2 z | d f a d'3 | c'2 a f2 g | e3 c3 | d5 z",
      cello: 'F3 G A2 | c4 A2 | G4 c2 | A4 z2 | F3 G A2 | c4 A2 | B3 A G2 | F4 A2 | F3 G A2 | c4 A2 | E4 C2 | D4 z2',
      fiddle: `${'z6 | '.repeat(11)}z2 .A .E2 .A`,
      bass: '~ 0 . . . . . | 0 . . . . 2 | 0 . . . . . | 0 . . 3 . 2 | 0 . . . . . | 0 . . . . 2 | 0 . . . . . | 0 . . 3 . . | 0 . . 3 . . | 0 . . 3 . . | 0 . . . . 2 | 0 . . . . .',
      tune: 'flute',
    },
  ],
};

export default play(score);
