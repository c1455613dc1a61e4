import { lower } from '../score/notation';
import { play } from '../score/play';
import type { Score } from '../score/score';

// Wonder: a library without a ceiling, a wound that closes, a kiss. The tune climbs by a lilting step, and where one expects it to
// sit down it goes on to the next branch. The first time the floor slips before the top, and a chord opens that was not in the plan
// of the house (E flat, under the G); it comes down safely all the same. The last time it goes all the way up and the floor holds,
// and two of them come down together.

const climb = 'G2 c d2 e g3 | b5 a g2 e | a3 f e f c2 z | d3 B2 d g3';
const branch = "A2 c d2 e a3 | c'5 b a2 f | g3 e d e c2 z | f3 d2 f b3";
const high = "B2 d g2 a b3 | c'2 b a3 e3 | f2 a c'3 d'2 z | d'5 b g2 b";
const top = "c'2 d' e'2 d' e'2 f'";
const landing = 'd2 f a3 B2 d | c6 z3';
const down = `g'5 f' e'2 c' | a3 c'2 a f3 | d3 e f g3 z | e2 g a2 b c'3 | a6 g f e | ${landing}`;

export const score: Score = {
  title: 'Soaring',
  key: 'C',
  meter: '9/8',
  tempo: 69,
  room: 'chapel',
  form: [
    {
      loud: 'pp mp',
      chords: 'C | G7sus4',
      harp: "C E G c e g c' e' g' | f' d' c' g f d c G2",
      viola: 'z9 | z3 F3 D3',
      tune: 'harp',
    },
    {
      loud: 'mp mf',
      chords: 'C | Em/G | F | G | Am/C | F/A | C/E | Dm/F G7 . | C/E | Eb | Dm7/F | G | Am7/C | F | Dm7/F . G7 | C',
      flute: `${climb} | ${branch} | c'2 d' e'2 d' c'2 b | g6 _b2 _e' | d'2 c' a3 f2 z | g3 a2 b d'3 | e'6 c' b a | f2 a g2 f c2 z | ${landing}`,
      viola: 'z9 | z9 | z9 | z9 | z9 | z9 | G,9 | A,6 B,3 | C6 G3 | _B9 | A6 F3 | B6 D3 | z9 | C6 F,3 | A,6 G,3 | G,9',
      cello:
        'C6 C3 | G,6 B,3 | F,6 F,3 | G,6 B,3 | C6 E3 | A,6 F,3 | E,6 C,3 | F,3 G,6 | E6 C3 | _E9 | F6 D3 | G6 D3 | C6 E3 | F6 C3 | F,6 G,3 | C,9',
      harp: '~G, 0 . . 2 . 3 . . . | . . . 2 . . 3 . . | 0 . . . . 2 . . . | 0 . 2 3 . 4 . . . | . . . 2 . . . . . | 0 . . 2 . 3 4 . . | . . . . . 2 . . 3',
      tune: 'flute',
    },
    // The room has kept the first branch, and gives it back late, from very high up.
    {
      loud: 'mp',
      chords: 'Am7 | F | C/E | G',
      glasses: "g2 c' d'2 e' g'3 | a'6 f'3 | e'3 g'6 | d'6 b3",
      harp: "~C 0 . . 2 . 3 4 . 3 & ~c' . . . . . . . . . | . . . . . . . . 2 | . . . . . . . . . | . . . . . 3 . . 1",
      cello: '~ 0',
      tune: 'glasses',
    },
    // Two people, close. One of them speaks in half sentences; the other knows the answer before the question is over. The last
    // sentence is a whole one, and it is the climb.
    {
      loud: 'mf',
      bow: 9,
      pace: 1.04,
      chords: 'F | C/E | Bb/D | Am/C | F | G | Em | Am/C | F | G/F | C/E | G',
      viola:
        "a3 g2 a c'3 | g5 z4 | f3 e2 f a3 | e5 z4 | f2 a c'5 a | b3 g3 d3 | e g b4 a g2 | a5 z4 | c2 f g2 a c'2 a | b5 g d2 g | c'4 b g2 e2 | d5 B G3",
      flute: "z9 | z5 e' d'2 c' | z9 | z5 c' b2 a | z9 | z9 | z9 | z5 b c'2 e' | z9 | z9 | z9 | z3 b2 d' g'3",
      cello: '~ 0 . 0 | 0 . . | 0 . 0 | 0 | 0 . . | 0 . 0 | 0 . . | 0',
      harp: '~C, . . . 23 . . 4 . . | . . . 2 . 3 4 . . | . . . 23 . . 4 . 3 | . . . 2 . . . . . | . . . 2 . . 34 . . | . . . 23 . . 4 . . | . . . . . 2 3 . . | . . . 2 . 3 . . .',
      tune: 'viola',
    },
    // Somebody sings it, slowly, to hear how high the room is. On the last long note the chord opens again that was not in the plan.
    {
      loud: 'p mp',
      pace: 1.04,
      bow: 18,
      chords: 'C | Em/G | F | G/B | Am/C | F/A | C/G | Eb/G',
      alto: 'G,3 C3 E3 | B6 G3 | A6 F3 | D3 E3 G3 | E3 G3 A3 | c6 A3 | G9- | G9',
      harp: "~c' . . . . . . . . . | . . . . . 2 . 3 . | . . . . . 3 . . . | . . . . . . . . . | . . . . . . . . . | . . . . 2 . 3 . . | . . . 2 . 3 . 4 . | . . 1 . 2 . 3 . . & ~C, 0 . . 2 . . . . . | 0 . . 2 . . 3 . . | 0 . . 2 . . . . . | 0 . . 2 . . . . . | 0 . . 2 . . 3 . . | 0 . . 2 . . . . . | 0 . . 2 . . 3 . . | 0 . . 2 . . . . .",
      cello: 'z9 | z9 | F,9 | B,6 G,3 | C9 | A,6 F,3 | G,9- | G,9',
      tune: 'alto',
    },
    // The one who has listened has it now, and the flute only points upwards. At the top it is there too.
    {
      loud: 'mp mf',
      chords: 'C/E | Em/G | F/A | G/B | Am/C | F/A | C/E | Dm/F G . | G | Am | F | G/B',
      viola: lower(`${climb.replace('d g3', 'd B3')} | ${branch.replace('f b3', 'f d2 z')} | ${high}`),
      flute: `z9 | z9 | z9 | z3 b c' d' g'3 | z9 | z9 | z9 | z3 a2 c' d'3 | z9 | z9 | z9 | z3 b d' g' z3`,
      cello:
        'E6 C3 | G,6 B,3 | A,9 | B,6 G,3 | C6 E3 | A,6 F,3 | E,6 C,3 | F,3 G,6 | G,3 B,3 D3 | A,6 C3 | F,3 A,3 C3 | B,6 G,3',
      harp: '~C, . . 2 . . 4 . . . | . . . 2 . 3 . . . | . . 2 . . . 4 . . | . . . . . . 3 . 4 | . . . 2 . . 4 . . | . . 2 . . 3 . . .',
      tune: 'viola',
    },
    // The top, and the whole way down, together.
    {
      loud: 'mf',
      chords: 'C/E | C/G | F/A | Dm/F . G | Am/C | F | Dm7 . G7 | C',
      viola: lower(`${top} | ${down}`),
      flute: `${top} | g'5 f' e'2 c' | f'3 e'2 c' a3 | f3 g a b3 z | z9 | z9 | f2 a c'3 d'2 b | g6 z3`,
      cello: 'E6 C3 | G3 E3 G3 | A6 F3 | F,3 A,3 G,3 | C6 A,3 | F,3 A,3 C3 | D6 G,3 | C,9',
      harp: '~C, 0 . . 2 . . 3 . . | 0 . . 2 . . 3 . . | 0 . . 2 . . 4 . . | . . . 2 . 3 . . . | . . 2 . . . 4 . . | . . . . . . 3 . 4 | . . . 2 . . . . . | 0 . . 2 . 3 4 . .',
      tune: 'viola',
    },
    // They have sat down, and look up. The one who sang hums the first branch once more, and it is enough.
    {
      loud: 'mp',
      chords: 'C/E | F | Dm7/F G7 . | C',
      alto: 'G,2 C D2 E G3 | A6 F3 | D3 F5 D | C6 z3',
      harp: "~c' . . . . . . . . . | . . . 2 . 3 . . .",
      viola: 'z9 | z9 | A,3 B,6 | G,9',
      cello: 'E,9 | F,6 A,3 | F,3 G,6 | C,9',
      tune: 'alto',
    },
    // What climbs can fall, and somebody is there to catch it.
    {
      loud: 'mf mp',
      chords: 'Am7 | Fmaj7 | Dm7 | G7',
      flute: 'g5 e d2 c | A3 e d c A2 G | F2 A d3 c2 A | G5 A B3',
      viola: 'z9 | z9 | A,6 D3 | D6 F3',
      cello: 'A,6 E3 | F,6 C3 | D6 F3 | G,6 z3',
      harp: '~G, . . . 2 . 3 . . . | . . . 2 . . . . . | . . . 2 . 3 . . . | . . . 2 . . . . .',
      tune: 'flute',
    },
  ],
};

export default play(score);
