import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// The camp at the edge of the forest: farm boys in borrowed helmets. They have two songs. The fiddle's is for marching, seven bars and
// five, and the drum counts in fours, so that they are never in step. The flute's is for mowing: one swing of the scythe (three notes
// upwards), and one stands. Both fit together, and in their last three bars they are the same song, which nobody has told them. At
// the fire somebody hums the tune of home ("Thunderbird").

const march =
  'A2 d {e}d2 e | {g}f3 d2 A | c2 d {f}e2 c | A3 z2 A | d2 e f2 g | {b}a3 f2 d | d3 z f g | a4 f2 | e2 g c3 | f4 e d | e2 c A2 c | d5 z';
const bright =
  "c2 f {g}f2 g | {b}a3 f2 c | e2 f {a}g2 e | c3 z2 c | f2 g a2 b | {d'}c'3 a2 f | f3 z a b | c'4 a2 | g2 b e3 | a4 g f | g2 e c2 e | f5 z";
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
      cello: 'z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | G3 E3 | D3 F3 | E5 z | D5 z',
      bass: `~ ${road} | ${road} | ${hill}`,
      drum: `~ ${tramp} | ${tramp} | ${tired}`,
      tune: 'fiddle',
    },
    // Nobody keeps time, for the scythe does, and nobody has anything to add. The ground lies still under it for eight bars.
    {
      loud: 'mp mf',
      bow: 12,
      chords: 'F | Bbmaj7/F | C/F | F | Bb/F | F | G/F | F | C/E | Bbmaj7/D | C6 | G/B',
      flute: mowing,
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . 0 . .',
      harmonium: '~C, 12 | 12 | 12 | 12 | 12 | 12 | 12 | 12 | 2 | 2 | 1 | 1',
      tune: 'flute',
    },
    // They have marched this far and nobody has told them why. Both songs at once, and from the sixth bar the road climbs under them.
    {
      loud: 'mf',
      chords: 'F | Bbmaj7/D | C/E | F | Bb | F/A | G/B | Am/C | C | Bbmaj7/D | C6 | Dm',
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
      fiddle: 'z6 | z6 | z6 | z6 | z6 | z6 | d3 e f2 | a4 z2 | z6 | z6 | z6 | z6 | z6 | z6 | z6 | z6',
      bass: '~ 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . 2 . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . . . . | 0 . . 3 . . | 0 . . 3 . . | 0 . . 3 . . | 0 . . . 2 . | 0 . . . . . | 0 . . . . . | 0 . . . 2 . | 0 . . . . .',
      harmonium: '~C, 12 | 12 | 12 | 12 | 12 | 12 | 12 | 1 | 12 | 12 | 12 | 1 | 12 | 12 | 12 | 1',
      tune: 'cello',
    },
    // By evening they know the march so well that it turns bright, each note a third higher, and still the scythe swings under it.
    // It climbs as far as it can; then it remembers how it goes.
    {
      loud: 'mf f',
      chords:
        'F | Dm | C/E | F | Dm | F/A | G7/B | F/C | C/E | Dm/F | C/G | Bb | F/A | G | C | F/A | G | Am | Bb/D | G | Dm | F | Am | Dm',
      fiddle: `${bright} | f4 a c' | b3 g d g | e2 g c'3 | a4 z a | b2 c' d'2 b | c'2 d' e'3 | f'4 d' a | b2 d' g3 | d2 e f2 g | {b}a3 f2 d | e2 c A2 c | d5 z`,
      cello: `${lower(mowing)} | A3 F3 | G5 z | z2 E G2 c | f5 z | G3 B3 | c5 z | _B2 F D3 | G2 =B d3 | A3 F3 | c5 z | E3 C3 | D5 z`,
      bass: `~ ${road} | ${hill} | ${road} | ${hill} | ${hill} | ${road}`,
      drum: `~ ${tramp} | ${tramp} | ${tired} | ${tired} | ${tramp} | ${tramp}`,
      tune: 'fiddle',
    },
    // The drum is round the bend already. One of them is still mowing, to the end of the field, in the key of home; whoever sang at
    // the fire hums what belongs there. The last note is the one from which the fiddle tunes.
    {
      loud: 'mp',
      pace: 0.94,
      bow: 12,
      chords: 'C | C/G | G/B | C | Am | Em | D/F# | C/E | Am/C | C/G | Em | Am',
      flute:
        "c e g e3 | e2 d c3 | B d g4 | e3 z2 G | c e g c'3 | b2 g e3 | d ^f a4 | g3 e2 z | A c e a3 | g2 e c2 d | B3 G3 | A4 z2",
      cello:
        'C3 D E2 | G4 E2 | D4 G2 | E4 z2 | C3 D E2 | G4 E2 | ^F3 E D2 | C4 E2 | C3 D E2 | G4 E2 | B,4 G,2 | A,4 z2',
      bass: '~ 0 . . . . . | 0 . . . . 2 | 0 . . . . . | 0 . . 3 . 2 | 0 . . . . . | 0 . . . . 2 | 0 . . . . . | 0 . . 3 . . | 0 . . 3 . . | 0 . . 3 . . | 0 . . . . . | 0 . . . . .',
      tune: 'flute',
    },
  ],
};

export default play(score);
