import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune takes three wide steps up and stays on a long note, to
// hear how high the room is; only the harp goes on climbing. Under one of its long notes a chord opens that was not in the plan of
// the house (E flat, under the G), like a door one passes. Later somebody stops before that door again, and this time they go in.

const ascent = "G3 c3 e3 | b7 z2 | a4 g f3 c | d5 G A2 B | c3 e2 a4 | c'7 z2 | b4 a g3 e | f4 e d3 B";
const arrival = "G3 c3 e3 | g9 | a5 g f3 | g3 b2 d'4 | e'6 c'3 | a4 g f3 e | d3 f2 e d2 B | c7 z2";
const floor = 'C | Em/G | F | G/B | Am | F | Em/G | Dm/F G7 .';
const landing = 'd2 f a3 B2 d | c6 z3';
const down = `g'5 f' e'2 c' | a3 c'2 a f3 | d3 e f g3 z | e2 g a2 b c'3 | a6 g f e | ${landing}`;
const top = "c'2 d' e'2 d' e'2 f'";

export const score: Score = {
  title: 'Soaring',
  key: 'C',
  meter: '9/8',
  tempo: 69,
  room: 'chapel',
  form: [
    {
      loud: 'mp',
      chords: 'C | G7sus4',
      harp: "C E G c e g c' e' g' | f' d' c' g f d c G2",
      viola: 'z9 | z3 F3 D3',
      tune: 'harp',
    },
    // Up, and look. Where the tune waits the harp climbs on, and nobody hurries it.
    {
      loud: 'mf',
      bow: 18,
      chords: `${floor} | C/E | Eb | Dm7/F | G | Am7/C | F | Dm7/F . G7 | C`,
      flute: `${ascent} | ${arrival}`,
      viola: 'z9 | z9 | C9 | D9 | E9 | F9 | G9 | A6 B3 | C6 G3 | _B9 | A6 F3 | B6 D3 | E9 | C6 F3 | A6 G3 | G9',
      cello:
        'C9 | G,9 | F,9 | B,9 | A,9 | F,9 | G,9 | F,3 G,6 | E6 C3 | _E9 | F6 D3 | G6 D3 | C6 E3 | F6 C3 | F,6 G,3 | C,9',
      harp: '~G, 0 . . 2 . . 3 . . | . . . 2 . 3 4 5 6 | . . . 2 . . 3 . . | . . . . 2 . 3 4 5 | 0 . . 2 . . 3 . . | . . . 2 . 3 4 5 6 | . . 2 . . 3 . . . | . . . 2 . . 3 4 .',
      tune: 'flute',
    },
    // One stands still and reads what is written along the wall. For once the harp doesn't climb.
    {
      loud: 'mf f',
      chords: 'Am | Em/G | F | C/E | Dm | Am/C | Bb | C7',
      harp: '~C 123 . . . . . . . . | 123 . . . . . 4 . . | 123 . . . . . . . . | 123 . . . . . 2 . 4 | 123 . . . . . . . . | 123 . . . . . 4 . . | 123 . . . . . . . . | 123 . . 2 . . 4 . .',
      viola: 'E9- | E9 | C9- | C9 | A,6 D3 | E6 C3 | D9 | E9',
      cello: 'A9 | G9 | F9 | E9 | D9 | C9 | _B,9 | C9',
      tune: 'harp',
    },
    // Two people, close. One of them speaks in half sentences; the other knows the answer before the question is over. The last
    // sentence is a whole one.
    {
      loud: 'mf',
      bow: 9,
      pace: 1.04,
      chords: 'F | C/E | Bb/D | Am/C | F | G/F | C/E | G',
      viola: "a3 g2 a c'3 | g5 z4 | f3 e2 f a3 | e5 z4 | c2 f g2 a c'2 a | b5 g d2 g | c'4 b g2 e2 | d5 B G3",
      flute: "z9 | z5 e' d'2 c' | z9 | z5 c' b2 a | z9 | z9 | z9 | z3 b2 d' g'3",
      cello: '~ 0 . 0 | 0 . . | 0 . 0 | 0 | 0 . . | 0 . 0 | 0 . . | 0',
      harp: '~C, . . . 23 . . 4 . . | . . . 2 . 3 4 . . | . . . 23 . . 4 . 3 | . . . 2 . . . . . | . . . 2 . . 34 . . | . . . 23 . . 4 . . | . . . . . 2 3 . . | . . . 2 . 3 . . .',
      tune: 'viola',
    },
    // Somebody sings it, alone, and stops before the door.
    {
      loud: 'mp mf',
      bow: 18,
      chords: 'C | Em/G | C/G | Eb/G',
      alto: 'G,3 C3 E3 | B6 A3 | G9- | G9',
      harp: "~c' . . . . . . . . . | . . . . . 2 . 3 . | . . . 2 . 3 . 4 . | . . 1 . 2 . 3 . . & ~G, 0 . . 2 . . 3 . . | 0 . . . 2 . 3 . . | 0 . . 2 . . 3 . . | 0 . 2 3 . 4 5 . 6",
      cello: 'z9 | G,9 | G,9- | G,9',
      tune: 'alto',
    },
    // They go in. It is the same tune in another light, and the room has no end at all.
    {
      loud: 'mf',
      bow: 18,
      chords: 'Eb | Gm/Bb | Ab | Eb/G | Fm | Ab/C | G/D | G7/B',
      flute: "_B3 _e3 g3 | d'9 | c'5 _b _a3 | _b3 _a g2 _b3 | _a3 c'2 f'4 | _e'6 c'3 | d'6 b3 | g3 b2 d'4",
      alto: '_B,3 _E3 G3 | d9 | c5 _B _A3 | _B6 G3 | _A3 c3 _A3 | c6 _A3 | B9 | G9',
      viola: '_E9 | G9 | _E9 | G9 | F9 | _E9 | G9 | F9',
      cello: '_E9 | _B,9 | _A,9 | G,9 | F,9 | C9 | D9 | B,9',
      harp: '~C, 0 . 2 3 . 4 5 . 6 | 0 . 2 3 . 4 5 6 7 | 0 . . 2 . 4 5 . 6 | 0 . 2 3 . 4 . . .',
      bells: '~ 2 . . | . . . | 2 . . | . . .',
      tune: 'flute',
    },
    // The top, and the whole way down, together.
    {
      loud: 'f mf',
      chords: 'C/E | C/G | F/A | Dm/F . G | Am/C | F | Dm7 . G7 | C',
      viola: lower(`${top} | ${down}`),
      flute: `${top} | g'5 f' e'2 c' | f'3 e'2 c' a3 | f3 g a b3 z | z9 | z9 | f2 a c'3 d'2 b | g6 z3`,
      cello: 'E6 C3 | G3 E3 G3 | A6 F3 | F,3 A,3 G,3 | C6 A,3 | F,3 A,3 C3 | D6 G,3 | C,9',
      harp: '~C, 0 . . 2 . . 3 . . | 0 . . 2 . . 3 . . | 0 . . 2 . . 4 . . | . . . 2 . 3 . . . | . . 2 . . . 4 . . | . . . . . . 3 . 4 | . . . 2 . . . . . | 0 . . 2 . 3 4 . .',
      tune: 'viola',
    },
    // They have sat down, and look up. The one who sang hums it once more, and the room gives
    // back the last notes, late, from very high up.
    {
      loud: 'mf',
      chords: 'C/E | Em/G | Fmaj7/A | G7/B | Am/C | F/A | Em/G | Dm/F G7 . | Am7/C | Fmaj7 | Dm7 | G7',
      alto: 'G,3 C3 E3 | B6 z3 | A5 G F C2 | D3 B,2 D3 z | E3 G2 A4 | c6 A3 | B4 A G3 E | F3 D5 z | z9 | z9 | z9 | z9',
      flute: 'z9 | z9 | z9 | z9 | z9 | z9 | z9 | z9 | g5 e d2 c | A6 c2 A | F2 A d3 c2 A | G5 A B2 z',
      glasses: "z9 | z6 g2 b | e'9 | z6 g2 b | e'9 | z6 a2 c' | g'9 | z9 | z9 | z9 | z9 | z9",
      viola: 'z9 | z9 | z9 | z9 | C9 | C9 | B,9 | A,3 B,6 | E9 | E9 | D6 A,3 | D6 F2 z',
      cello: 'E,9 | G,9 | A,9 | B,9 | C9 | A,9 | G,9 | F,3 G,6 | C6 E3 | F,6 C3 | D6 F3 | G,6 z3',
      harp: '~G, . . . 2 . 3 . . . | . . . . 2 . 3 4 5 | . . . 2 . 3 . . . | . . . . 2 . 3 4 5 | . . . 2 . 3 . . . | . . . 2 . . . . . | . . . 2 . 3 . . . | . . . 2 . . . . .',
      tune: 'alto',
    },
  ],
};

export default play(score);
